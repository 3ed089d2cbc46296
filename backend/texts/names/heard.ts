/*
 * Finds a pleasant word that the first two syllables of a full name happen to sound like. The rows
 * are parsed once into a map keyed by both syllables with their tones, and each lookup builds the
 * same kind of key.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Syllable } from "./surnames";

/** What a surname and the first character after it sound like, tones included. */
const rows = `
liu2 xing1 流星/a shooting star
jin1 xing1 金星/the planet Venus
jiang1 nan2 江南/the land south of the Yangtze
xin1 chun1 新春/the new spring
chang2 chun1 长春/a long spring
zhong1 qiu1 中秋/the Mid-Autumn Festival
xia4 yu3 下雨/“it's raining”
xia4 tian1 夏天/summer
jin1 tian1 今天/today
bai2 tian1 白天/the daytime
jin1 ye4 今夜/tonight
he2 ye4 荷叶/a lotus leaf
ye4 wan3 夜晚/the evening
jin1 wan3 今晚/this evening
gao1 shan1 高山/a high mountain
jiang1 shan1 江山/rivers and mountains
huang2 shan1 黄山/Mount Huang
lu2 shan1 庐山/Mount Lu
huang2 he2 黄河/the Yellow River
huang2 hai3 黄海/the Yellow Sea
shang4 hai3 上海/Shanghai
shen1 hai3 深海/the deep sea
bai2 yun2 白云/a white cloud
wen2 ming2 文明/“civilized”
chen2 si1 沉思/“deep in thought”
shen1 si1 深思/deep thought
an1 xin1 安心/peace of mind
tong2 xin1 童心/a child's heart
liang2 xin1 良心/a good conscience
an1 ning2 安宁/peace
qin2 sheng1 琴声/the sound of a zither
yin1 yue4 音乐/music
xin1 yue4 新月/the new moon
wu3 cai3 五彩/“many-colored”
cheng2 qing1 澄清/“clear as water”
bai2 lu4 白鹭/an egret
`;

/**
 * Only sounds are stored, so any characters read liu2 and xing1 lead to 流星.
 */
const heard = new Map<string, Pair>(
  rows
    .trim()
    .split("\n")
    .map((row): [string, Pair] => {
      // The key keeps the single space between the syllables, exactly as heardIn writes it; any
      // other spacing would never be found.
      const [, sounds = "", zh = "", en = ""] = /^(\S+ \S+) (.+)\/(.+)$/u.exec(row) ?? [];
      return [sounds, [zh, en]];
    }),
);

/**
 * Sound liu with tone 2 becomes liu2.
 */
const toned = ({ sound, tone }: Syllable) => `${sound}${tone}`;

/** The word that surname and name make together, when it's a pleasant one. */
export const heardIn = ([first, second]: readonly Syllable[]) =>
  first && second && heard.get(`${toned(first)} ${toned(second)}`);
