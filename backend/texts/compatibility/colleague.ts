/*
 * Holds what a reading can say about two people who work together, as fixed sentences in Chinese
 * and English. A lookup takes two steps: the tie of the day stems picks one sentence on what
 * works, and the tie of the day branches picks a friction with its remedy. The two lookups don't
 * depend on each other, so any strength may end up beside any friction.
 */
import type { Bond } from "./bond";

/**
 * Only the sentence for equal stems gets by with {a}; the others under works need {b} as well, and
 * nothing under days has a placeholder. Each habit answers the rub beside it, so change them
 * together: two who reach for the same task are told to divide the work on Monday. In each pair
 * the Chinese comes first, as inLang reads it by position.
 */
export const colleague: Bond = {
  works: {
    same: [
      "两个{a}在一个组，交接工作只要三句话。",
      "Two of {a} on one team: a handover takes three sentences.",
    ],
    sibling: [
      "{a}和{b}一个快一个细，放在同一个项目里刚好。",
      "{a} and {b}: one is quick and the other thorough, which is just what a project needs.",
    ],
    combining: [
      "{a}与{b}相合，一个起头，另一个已经在做后半段。",
      "{a} and {b} combine. One starts, and the other is already on the second half.",
    ],
    feeding: [
      "{a}养{b}：一位递得准，另一位接得稳，活儿走得快。",
      "{a} feeds {b}: one passes well, one catches well, and the work moves fast.",
    ],
    ruling: [
      "{a}管着{b}：有一位会把关，交出去的东西很少退回来。",
      "{a} keeps {b} in check: one of you checks everything, and little of your work is sent back.",
    ],
  },
  days: {
    same: {
      rub: [
        "做法太像，抢的也常是同一块活。",
        "You work so much alike that you tend to reach for the same task.",
      ],
      habit: [
        "每周一早上先分好，各挑一件对方不做的。",
        "Divide the work on Monday morning, each taking something the other won't.",
      ],
    },
    joined: {
      rub: [
        "配合得好，别人就把两个人的活都算成一个人的。",
        "You work so well together that others count it as one person's work.",
      ],
      habit: [
        "汇报时各讲自己的那一段，也点对方的名。",
        "When you report, each present your own part, and name the other.",
      ],
    },
    allied: {
      rub: [
        "埋头赶进度很合拍，午饭却从没一起吃过。",
        "You keep pace perfectly under pressure and have never had lunch together.",
      ],
      habit: [
        "忙完一个阶段，一起吃顿饭，不谈下一个。",
        "After each milestone, go and eat together, and don't discuss the next one.",
      ],
    },
    facing: {
      rub: [
        "一个要先动手，一个要先想好，开头最容易顶上。",
        "One wants to start, and the other wants to think. The first day is the hard one.",
      ],
      habit: [
        "先用半小时做个草样，再坐下来改。",
        "Spend half an hour on a rough draft, then sit down and improve it.",
      ],
    },
    rubbing: {
      rub: [
        "消息里的语气容易看重，一个句号也会多想。",
        "You read too much into each other's messages. Even a period can seem cold.",
      ],
      habit: ["超过三行就走过去当面说。", "If it takes more than three lines, walk over and say it."],
    },
    apart: {
      rub: [
        "各做各的，互不打扰，也互不知道对方在忙什么。",
        "You don't get in each other's way, and you don't know what the other's doing either.",
      ],
      habit: [
        "每周五互发一句：这周做成了什么。",
        "Every Friday, send each other one line about what got done.",
      ],
    },
  },
};
