/*
 * Holds the sentences for a parent and a child, in Chinese and English. The tie of the day stems
 * selects what the two generations have in each other, and the tie of the day branches selects a
 * friction and a way around it. The sentences speak to both or of both, so the same table serves
 * whether the parent or the child is reading.
 */
import type { Bond } from "./bond";

/**
 * Where one feeds or rules the other, {a} is the stem that does so, which says nothing about who
 * is the parent. That's why those sentences speak of "one" and "the other" and never assign a
 * generation; a text that made {a} the parent would be wrong whenever the child's stem is the
 * stronger. The relationship type spells its key parent_child, and the record in bonds.ts maps it
 * to this name.
 */
export const parentChild: Bond = {
  works: {
    same: [
      "两代人都是{a}，孩子的倔，大人小时候也有过。",
      "Two generations of {a}: whatever is stubborn in the child was stubborn in the parent once.",
    ],
    sibling: [
      "{a}和{b}看着不像，根是同一条，急的时候表情一模一样。",
      "{a} and {b} don't look alike, but the root is the same, and so is the face you make in a hurry.",
    ],
    combining: [
      "{a}与{b}相合，两代人里少有的投缘，一个眼神就够。",
      "{a} and {b} combine, which is rare between generations. One look is enough.",
    ],
    feeding: [
      "{a}养{b}：一位一直在给，另一位也真的长得好。",
      "{a} feeds {b}: one keeps giving, and the other truly thrives on it.",
    ],
    ruling: [
      "{a}管着{b}：规矩立得住，知道边在哪里，两个人都睡得安稳。",
      "{a} keeps {b} in check: the rules hold, and both sleep better for knowing where the edge is.",
    ],
  },
  days: {
    same: {
      rub: [
        "两个人一样要强，谁先说软话，谁就像输了。",
        "You're equally proud, and whoever speaks softly first feels they've lost.",
      ],
      habit: [
        "写一张纸条放在饭桌上，纸条替你们先开口。",
        "Leave a note on the kitchen table, and let the paper speak first.",
      ],
    },
    joined: {
      rub: [
        "太舍不得，有些路本该自己走，也被牵着走完了。",
        "You hold on so dearly that some walks which should be taken alone are taken hand in hand.",
      ],
      habit: [
        "每个月放手一件小事，做坏了也不补。",
        "Each month, hand over one small thing, and don't fix it if it goes wrong.",
      ],
    },
    allied: {
      rub: [
        "一起做事很开心，一谈心就跑题。",
        "You love doing things together. As soon as it gets personal, somebody changes the subject.",
      ],
      habit: [
        "开车或洗碗的时候聊，不用看着对方的眼睛。",
        "Talk while driving or washing up, when nobody has to look anyone in the eye.",
      ],
    },
    facing: {
      rub: [
        "一代人说安稳，一代人说自由，两边都是怕对方受苦。",
        "One says safety, the other says freedom, and both are afraid of seeing the other hurt.",
      ],
      habit: [
        "先问“你担心的是什么”，再说自己的道理。",
        'Ask "what are you worried about?" before you give your reasons.',
      ],
    },
    rubbing: {
      rub: [
        "关心常常从挑毛病开始，听的那位只记住了毛病。",
        "Care tends to begin with a complaint, and the complaint is all that's remembered.",
      ],
      habit: ["每说一句要改的，先说两句做得好的。", "Before each thing to improve, name two that went well."],
    },
    apart: {
      rub: [
        "脾气没什么牵扯，不吵，也容易几天不说话。",
        "Your tempers hardly touch. You don't fight, and days can go by without a word.",
      ],
      habit: [
        "找一件只有你们俩做的事，比如周六的早饭。",
        "Find something only the two of you do, such as Saturday breakfast.",
      ],
    },
  },
};
