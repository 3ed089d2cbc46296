/*
 * Gives a two-character stem one joint meaning by putting a describing word from the first
 * character before a noun from the second. Each row has a part for either place, and an empty part
 * means the character has no sense there. Where one half is missing there is no result, and
 * company.ts then explains the characters one by one. The parts are simply joined, so the first
 * must read well before any of the nouns.
 */
import type { Pair } from "#/backend/texts/choose";

/** What a character says when it begins the name of a company, and when it ends it: 清澈的 + 小溪, clear + brook. */
const rows = `
恒 | 长久的/lasting | 长久/constancy
鼎 | 稳重的/solid |
瀚 | 辽阔的/boundless |
昊 | 高天下的/sky-wide |
泰 | 安稳的/secure | 安稳/ease
宏 | 宏大的/grand | 气派/grandeur
擎 | 撑得住的/steadfast |
天 | 天边的/heavenly |
盛 | 兴旺的/flourishing |
桓 | 高大的/towering |
钧 | 有分量的/substantial |
坤 | 大地上的/earthy |
鸿 | 大雁飞过的/wild-goose |
崇 | 崇高的/lofty |
德 | 有品德的/honorable |
瑞 | 带来好兆头的/lucky | 好兆头/good omen
永 | 永远的/everlasting |
裕 | 富足的/ample | 富足/plenty
厚 | 厚道的/generous |
同 | 一起的/shared |
荣 | 茂盛的/thriving |
兴 | 越来越旺的/growing |
福 | 有福气的/happy | 福气/happiness
宝 | 宝贵的/precious |
源 | 有源头的/spring-fed | 源头/source
昌 | 兴盛的/prosperous | 兴盛/prosperity
祥 | 吉祥的/blessed | 吉祥/blessing
启 | 刚刚打开的/newly opened | 开端/beginning
云 | 云里的/cloud-high | 云/cloud
新 | 崭新的/brand-new | 新意/freshness
易 | 轻松的/easy |
朗 | 明亮的/bright |
越 | 走得更远的/far-reaching |
澄 | 清亮的/limpid |
元 | 第一份/first |
简 | 简单的/simple | 简单/simplicity
创 | 自己开出来的/self-made | 开创/creation
青 | 青绿的/green | 草木/greenery
映 | 照着光的/shining |
知 | 懂得道理的/knowing | 明白/understanding
清 | 清澈的/clear | 清水/clear water
墨 | 墨色的/ink-black |
竹 | 竹林里的/bamboo |
素 | 素净的/plain |
棠 | 海棠花下的/blossoming |
月 | 月光下的/moonlit |
松 | 松树下的/pine-shaded |
岫 | 山谷里的/mountain |
茗 | 茶香里的/tea-scented | 好茶/fine tea
晚 | 傍晚的/evening |
琢 | 慢慢磨出来的/polished |
长 | 长长的/long |
山 | 山里的/mountain | 山/mountain
赤 | 红色的/red |
凤 | 凤凰的/phoenix |
鹤 | 仙鹤的/crane |
沧 | 深蓝的/deep-blue |
楚 | 楚地的/southern |
拾 | 捡来的/found |
麟 | 麒麟的/unicorn |
玄 | 深远的/mysterious |
东 | 东方的/eastern | 东方/east
远 | | 远方/distance
岳 | | 高山/peak
海 | 大海的/sea | 大海/sea
峰 | | 山峰/summit
川 | | 河流/river
航 | | 航程/voyage
腾 | | 腾飞/rise
铸 | | 好手艺/workmanship
林 | | 树林/forest
信 | 讲信用的/trusty | 信用/trust
旭 | | 朝阳/sunrise
域 | 辽阔的/wide | 天地/realm
和 | 和气的/friendly | 和气/harmony
丰 | | 收成/harvest
顺 | | 顺利/good going
润 | | 滋润/moisture
安 | 平安的/peaceful | 平安/peace
茂 | | 繁茂/abundance
铭 | | 铭记/inscription
济 | | 帮助/help
合 | | 合力/union
联 | 连在一起的/linked | 连接/link
光 | | 光/light
原 | | 原野/plain
芽 | 刚发芽的/sprouting | 嫩芽/sprout
锐 | | 锐气/edge
向 | | 方向/direction
本 | | 根本/root
溪 | | 小溪/brook
韵 | | 韵味/charm
涵 | | 包容/depth
雅 | | 雅致/elegance
音 | 有乐声的/musical | 乐音/music
坞 | | 山坞/valley
书 | 书里的/bookish | 书/book
晴 | | 晴天/clear sky
吟 | | 吟唱/song
荷 | | 荷花/lotus
言 | | 话语/words
野 | | 原野/open country
潮 | 潮水里的/tidal | 潮水/tide
鸣 | | 鸣叫/call
焰 | 火热的/fiery | 火苗/flame
铮 | | 清脆的响声/ring
鲸 | | 鲸/whale
舟 | | 小船/boat
匠 | 手艺人的/skilled | 手艺/craft
阳 | 阳光下的/sunny | 太阳/sun
禾 | 田里的/fresh-grown | 庄稼/grain
健 | 强健的/strong | 强健/strength
智 | 聪明的/smart | 智慧/wisdom
暖 | 温暖的/warm | 温暖/warmth
悦 | 高兴的/joyful | 喜悦/joy
志 | 有志向的/ambitious | 志向/ambition
行 | 在路上的/traveling | 行程/journey
逸 | 自在的/carefree | 自在/freedom
心 | 用心的/heartfelt | 心意/heart
友 | 朋友的/friendly | 朋友/friend
毅 | 坚定的/steady | 坚持/will
艺 | 有手艺的/artful | 才艺/art
美 | 美好的/beautiful | 美好/beauty
星 | 星光下的/starlit | 星星/star
水 | 水边的/waterside | 水/water
江 | 江边的/riverside | 江水/river
雪 | 雪白的/snow-white | 雪/snow
风 | 风里的/windy | 风/wind
`;

/**
 * An empty cell gives undefined and not a pair of empty strings, which would pass for a known
 * sense and produce half a phrase. The Chinese decides; a cell without a slash would still count,
 * with empty English.
 */
const pair = (text: string): Pair | undefined => {
  const [zh = "", en = ""] = text.split("/");
  return zh ? [zh, en] : undefined;
};

const senses = new Map(
  rows
    .trim()
    .split("\n")
    .map((row): [string, { head?: Pair; tail?: Pair }] => {
      // The spaces around the bar are optional because empty cells share or lack them. "远 | |
      // 远方/distance" splits into 远, nothing and 远方/distance, while "鼎 | 稳重的/solid |" ends right
      // after its bar and leaves an empty last cell. Splitting on a bar with both spaces would
      // miss these.
      const [letter = "", head = "", tail = ""] = row.split(/ ?\| ?/);
      return [letter, { head: pair(head), tail: pair(tail) }];
    }),
);

/** What two characters mean together, where both are known for their places. */
export function senseTogether([first = "", last = ""]: string): Pair | undefined {
  // Order matters: 清溪 gives 清澈的小溪 and "clear brook", but 溪清 gives undefined, as 溪 has no sense at
  // the beginning. Characters after the second are ignored, and an unknown or missing one ends in
  // undefined too. The Chinese halves are joined directly, the English ones with a space.
  const [head, tail] = [senses.get(first)?.head, senses.get(last)?.tail];
  return head && tail && [head[0] + tail[0], `${head[1]} ${tail[1]}`];
}
