/*
 * Holds the sentences for a married couple, in Chinese and English, set in the household: chores,
 * budgets, bedtimes, children. The tie of the day stems selects what holds the home together, and
 * the tie of the day branches selects an everyday friction with a custom to ease it. Lovers have a
 * table of their own, so a change here doesn't reach them.
 */
import type { Bond } from "./bond";

/**
 * Each rub and its habit form one thought: two people who both overlook the full trash can are
 * told to alternate the chore they hate by the week. Replacing only one half would leave advice
 * for a problem nobody mentioned. Under works, {a} and {b} stand for day stems and not for names,
 * and {a} is the one that feeds or rules. Some days entries mention children, so they read best
 * for couples who have them.
 */
export const spouse: Bond = {
  works: {
    same: [
      "两个{a}过日子，柴米油盐的排法都差不多，家里少很多解释。",
      "Two of {a} keep house in much the same way, which saves a lot of explaining.",
    ],
    sibling: [
      "{a}和{b}，同一个方向，两种走法，一个管大件，一个管细处。",
      "{a} and {b} head the same way at different speeds. One sees to the big things, the other to the details.",
    ],
    combining: [
      "{a}与{b}相合，古书拿这样的一对比夫妻，平常日子最见功夫。",
      "{a} and {b} combine, and the old books call such a pair husband and wife. It shows best on ordinary days.",
    ],
    feeding: [
      "{a}养{b}：家里总有一盏灯，是为另一位留的。",
      "{a} feeds {b}: there's always a light left on for the other one.",
    ],
    ruling: [
      "{a}管得住{b}：要紧关头有人定调，家里就不乱。",
      "{a} keeps {b} in check: when it matters, someone sets the tone, and the house stays calm.",
    ],
  },
  days: {
    same: {
      rub: [
        "家务的盲区也一样，垃圾满了，两个人都没看见。",
        "You have the same blind spots, and neither of you sees the full trash can.",
      ],
      habit: [
        "把两个人都讨厌的那件家务，按周轮着做。",
        "Take the one chore you both hate, and alternate by the week.",
      ],
    },
    joined: {
      rub: [
        "配合得太默契，谢谢就说得少了。",
        'You work together so smoothly that "thank you" has gone missing.',
      ],
      habit: [
        "睡前说一件对方今天做的好事，一句就够。",
        "Before you sleep, name one good thing the other did today.",
      ],
    },
    allied: {
      rub: [
        "一起管家管孩子，像两个好同事，忘了还是夫妻。",
        "You run the household like two good colleagues and forget that you're a couple.",
      ],
      habit: [
        "每月请人带一次孩子或推一次事，只过你们俩的半天。",
        "Once a month, take half a day off from everything, for just the two of you.",
      ],
    },
    facing: {
      rub: [
        "作息和花钱的想法隔着一张桌子，谁都觉得自己更合理。",
        "Bedtimes and budgets face each other across the table, and each of you feels more reasonable.",
      ],
      habit: [
        "各有一笔不用解释的零花钱，大件再一起商量。",
        "Each of you gets some money that needs no explaining. Decide together on the big things.",
      ],
    },
    rubbing: {
      rub: [
        "小事上容易较真，杯子放哪儿也能说上十分钟。",
        "You both take small things seriously. Where the cups belong can fill ten minutes.",
      ],
      habit: [
        "把家分成两块地盘，谁的地盘听谁的。",
        "Divide the house into two territories, and let each rule one.",
      ],
    },
    apart: {
      rub: [
        "各有各的忙，话越来越短，只剩“吃了吗”。",
        'You\'re each busy, and talk shrinks to "did you eat?"',
      ],
      habit: [
        "晚饭后一起走二十分钟，不带孩子，也不谈钱。",
        "Walk twenty minutes together after dinner, without the kids, and without talking money.",
      ],
    },
  },
};
