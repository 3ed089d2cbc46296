/*
 * Supplies the wording for a chart's small stars, as pairs with the Chinese first and the English
 * second. The habits are keyed by star, with three alternatives for each star listed, and the map
 * is Partial, so a lookup for another key gives undefined and has to be handled. Habits carry no
 * closing punctuation, and the English ones open in lower case unless a name comes first, so they
 * fit inside a sentence. The sentences that introduce the stars already put a full stop after
 * {stars}, and a habit ending in its own would double it. Placeholders stay as literal text until
 * a caller replaces them.
 */
import type { Pair } from "#/backend/texts/choose";
import type { StarKey } from "#/contract/extension";

// Small stars that stand in the chart, each with its one habit.

export const starHabits: Partial<Record<StarKey, readonly Pair[]>> = {
  yi_ma: [
    ["驿马让你一看见列车时刻表就抬头", "the Post Horse has you look up at every timetable"],
    ["驿马让你出门前一晚睡不着", "the Post Horse keeps you awake the night before a trip"],
    ["驿马让你总挑靠窗的位子", "the Post Horse puts you in the window seat"],
  ],
  hua_gai: [
    ["华盖让你一个人看电影也看得高兴", "the Canopy Star makes you happy alone at the movies"],
    [
      "华盖让你聚会到一半，去阳台站一会儿",
      "the Canopy Star sends you out on the balcony halfway through a party",
    ],
    ["华盖让你喜欢上没几个人懂的东西", "the Canopy Star gives you a taste for things that few people get"],
  ],
  jiang_xing: [
    ["将星让你在大家乱的时候先开口", "the General Star has you speak up when a crowd gets confused"],
    ["将星让你走路总快别人半步", "the General Star keeps you half a step ahead on any walk"],
    ["将星让你记得住谁该做什么", "the General Star helps you remember who's supposed to do what"],
  ],
  lu_shen: [
    ["禄神让你记得每一家好吃的馆子", "the Prosperity Star helps you remember every good restaurant"],
    ["禄神让你出门总带着吃的", "the Prosperity Star never lets you leave without a snack"],
    ["禄神让你总能找到最后一张空桌子", "the Prosperity Star finds you the last free table"],
  ],
  hong_luan: [
    [
      "红鸾让你一听说谁要结婚，就想好了穿什么",
      "the Red Phoenix has you planning an outfit as soon as somebody gets engaged",
    ],
    ["红鸾让你记得每一对是怎么认识的", "the Red Phoenix helps you remember how every couple met"],
    ["红鸾让你写贺卡从不照抄", "the Red Phoenix won't let you copy a line into a card"],
  ],
  tian_xi: [
    ["天喜让你老远就听得出哪一桌在笑", "Heavenly Joy draws you to whichever table is laughing"],
    ["天喜让你拍照时喊得最响", "Heavenly Joy has you shout “cheese” the loudest"],
    ["天喜让你等个车也能和人聊起来", "Heavenly Joy gets you talking to people at the bus stop"],
  ],
};

/** `{stars}` are the ones in the chart. */
export const starLines: readonly Pair[] = [
  ["小习惯归盘里的小星管：{stars}。", "Small habits are up to the small stars in a chart: {stars}."],
  [
    "你有些小脾气，是盘里的小星带来的：{stars}。",
    "For some of your quirks, thank the small stars in your chart: {stars}.",
  ],
  ["盘里的小星也各有各的主意：{stars}。", "The small stars in a chart have ideas of their own: {stars}."],
];

/**
 * Wording for a chart in which none of these stars stands. Both entries say so outright, so using
 * one beside a chart that does have a star would contradict it. There is no {stars} here, only
 * {day}, and it must appear in both languages of a pair, or one of them loses the day. The word
 * for day is already in the sentence: 日 follows the token directly in Chinese, and "day" follows
 * it in English. The value should therefore be the bare name: 甲子 gives 甲子日的盘里, while 甲子日 would
 * give 甲子日日的盘里.
 */
export const noStars: readonly Pair[] = [
  [
    "那些有名字的小星，没有一颗落在{day}日的盘里，你的故事不用跟谁重名。",
    "None of the small stars with names stands in the chart of your {day} day, so your story shares its title with nobody.",
  ],
  [
    "{day}日的盘里没有别的小星，清静，抬头看得见整片夜空。",
    "There are no small stars in the chart of your {day} day, which leaves a clear view of the whole sky.",
  ],
];
