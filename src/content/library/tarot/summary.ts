/*
 * Condenses the chapter into a single table of two columns, a point and its short answer. The
 * table helper takes each row as a Chinese string and an English one, cuts both at the bar and
 * keeps the two languages as separate sets of rows. Nothing is computed from the other sections,
 * so a fact changed there has to be changed here by hand.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * The first pair is the head, the rest are rows, and each string holds exactly one bar; further
 * points within a cell are set off by semicolons or commas. The numbers have to agree with the
 * section on what tarot is: four suits of ten numbers and four courts make 4 × 14 = 56, and with
 * the 22 major cards 78. The row on the five layers follows the same order as the steps of the
 * worked example.
 */
export const summary: SectionContent = {
  no: "8.9",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 小结", "Point | In brief"],
      [
        "**起源** | 1440 年前后的意大利牌戏；埃及之说 1781 年才出现，没有证据",
        "**Origin** | An Italian card game of around 1440. The Egyptian story dates from 1781 and has no evidence behind it",
      ],
      [
        "**结构** | 22 张大牌、56 张小牌；小牌分四种花色，各有十张数字牌、四张宫廷牌",
        "**Structure** | 22 major and 56 minor cards, the latter in four suits of ten numbers and four courts",
      ],
      [
        "**大牌的线索** | 愚者之旅：启程、试炼、觉醒三幕，是二十世纪的讲法",
        "**The thread of the trumps** | The Fool's journey: departure, trial, return, as told since the twentieth century",
      ],
      [
        "**小牌的读法** | 花色乘数字，现推现用，不必死记",
        "**Reading the minors** | Suit times number; no need to memorize",
      ],
      [
        "**第一步** | 把问题写成一句话：问自己，问具体的，问能做什么",
        "**First step** | Write one sentence: about yourself, specific, with room to act",
      ],
      [
        "**五层读法** | 牌本身、位置、牌与牌、全局，最后回到问题",
        "**Five layers** | Card, place, neighbors, pattern, and back to the question",
      ],
      [
        "**为何觉得准** | 抽牌是随机的，人把自己的心事看进了画里",
        "**Why it seems accurate** | The draw is random; people see their own concerns in the pictures",
      ],
      [
        "**人物** | 传说出自库尔，职业出自埃特拉，体系出自莱维，今天的图画出自韦特与史密斯",
        "**People** | The legend is Court de Gébelin's, the trade Etteilla's, the system Lévi's, and the pictures of today Waite and Smith's",
      ],
      [
        "**界线** | 不测将来，不窥探别人，也不替谁拿主意；与东方各篇互不套用",
        "**Where it ends** | It can't foresee or look into others, and shouldn't decide. It stays apart from the Eastern arts",
      ],
    ),
  ],
};
