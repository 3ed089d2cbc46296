/*
 * Holds the sentences for two people who run a business together, in Chinese and English. It isn't
 * about couples, although called.ts has "your partner" in English for a lover or spouse and "your
 * business partner" for this type. The tie of the day stems selects a strength of the venture, and
 * the tie of the day branches selects a risk with a working rule against it.
 */
import type { Bond } from "./bond";

/**
 * The rules name their own rhythm, and both languages have to agree on it: a three-line note on
 * the same day, a switch each quarter, a revision every half year, which the English calls twice a
 * year. Each rule answers the rub above it, so spoken agreements lead to the note and blurred
 * duties to the written division. Equal stems need {a} alone, the other four ties both
 * placeholders.
 */
export const partner: Bond = {
  works: {
    same: [
      "两个{a}合伙，看的是同一张图纸，开工前不用吵方向。",
      "Two of {a} read from the same blueprint, and there's no argument about direction.",
    ],
    sibling: [
      "{a}和{b}目标一样，手法两样，一位开路，一位铺砖。",
      "{a} and {b} share a goal and not a method: one clears the road, and the other paves it.",
    ],
    combining: [
      "{a}与{b}相合，谈判桌上一唱一和，别人插不进来。",
      "{a} and {b} combine. At the negotiating table, nobody gets between you.",
    ],
    feeding: [
      "{a}养{b}：一位供料，一位出活，两份力用在一条线上。",
      "{a} feeds {b}: one supplies, the other produces, and it's all one line of work.",
    ],
    ruling: [
      "{a}管得住{b}：一位踩刹车，一位踩油门，车才敢开快。",
      "{a} keeps {b} in check: one has the brake and the other the gas, so you can afford to drive fast.",
    ],
  },
  days: {
    same: {
      rub: [
        "长处重叠，短处也重叠，账目这类事两个人都想躲。",
        "Your strengths overlap, and so do your weak spots. You'd both rather not do the books.",
      ],
      habit: ["把两个人都不爱做的那块，花钱请人做。", "Pay somebody to do the part you both avoid."],
    },
    joined: {
      rub: [
        "信得过，所以很多事只有口头一句，日后记法会不同。",
        "You trust each other, so a lot is only spoken. Later you'll remember it differently.",
      ],
      habit: [
        "每次说定一件事，当天发一条三行的记录。",
        "Whenever you settle something, send a three-line note the same day.",
      ],
    },
    allied: {
      rub: [
        "冲得快，两个人都在前面，后面没人看家。",
        "You both charge ahead, and nobody's minding the shop.",
      ],
      habit: [
        "每季度换一次，一个跑外面，一个守里面。",
        "Each quarter, one of you works outside and one inside. Then switch.",
      ],
    },
    facing: {
      rub: [
        "一个看三年，一个看这个月，开会像在说两家公司。",
        "One thinks in years and the other in weeks, and your meetings sound like two companies.",
      ],
      habit: [
        "会前各写一页，先读对方的，再开口。",
        "Each write one page before the meeting, and read the other's first.",
      ],
    },
    rubbing: {
      rub: [
        "分工的边界有点糊，做多的那位会在心里记账。",
        "The line between your jobs is blurred, and whoever does more keeps a silent tally.",
      ],
      habit: [
        "写清谁定什么、谁做什么，每半年改一次。",
        "Write down who decides what and who does what. Revise it twice a year.",
      ],
    },
    apart: {
      rub: [
        "各有各的圈子，优势没有碰到一起。",
        "You move in different circles, and your advantages never meet.",
      ],
      habit: [
        "每月互相介绍一个人，让两边的路接上。",
        "Introduce each other to one person a month, and let the roads connect.",
      ],
    },
  },
};
