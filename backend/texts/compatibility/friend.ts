/*
 * Holds the sentences for two friends, in Chinese and English. The day stems decide which strength
 * is named, and the day branches decide where the friendship is likely to stall and which small
 * custom helps. As the two parts are looked up separately, no sentence under works may rely on one
 * under days, or the other way round.
 */
import type { Bond } from "./bond";

/**
 * In feeding and ruling the order of the placeholders carries the meaning: {a} is the one who
 * gives or restrains, and the "one" and "the other" that follow take up the same order. Swapped
 * values would turn the statement around. The days speak to both friends alike and name neither,
 * so they need no such care. Each habit is the remedy for its own rub, such as taking turns to
 * choose when every plan becomes a negotiation.
 */
export const friend: Bond = {
  works: {
    same: [
      "两个都是{a}，话不用说全，对方已经在点头。",
      "You're both {a}, and you needn't finish your sentences: the other one's already nodding.",
    ],
    sibling: [
      "{a}和{b}是同一种五行、两种脾气，一个出主意，一个让它成真。",
      "{a} and {b} are one element with two tempers. One has the idea, and the other makes it happen.",
    ],
    combining: [
      "{a}和{b}天生合得来，隔了半年没见，坐下来还能接着上次的话聊。",
      "{a} and {b} combine. After half a year apart, you'd pick up the conversation where you left it.",
    ],
    feeding: [
      "{a}养{b}：一位总先想到另一位，旅行的票多半也是这位订的。",
      "{a} feeds {b}: one always thinks of the other first, and probably books the tickets, too.",
    ],
    ruling: [
      "{a}管得住{b}：一位敢说真话，另一位听得进去，这样的朋友不多。",
      "{a} keeps {b} in check: one dares to say it, and the other can hear it. Few friends manage that.",
    ],
  },
  days: {
    same: {
      rub: [
        "脾气太像，要闹别扭也是一起闹，谁也不先开口。",
        "You're so alike that you'd sulk at the same time, each waiting for the other.",
      ],
      habit: [
        "约好谁先发消息谁就赢，输的请喝茶。",
        "Agree that whoever writes first wins, and the other buys the tea.",
      ],
    },
    joined: {
      rub: [
        "相处太顺手，容易忘了还有别的朋友想加进来。",
        "It's so easy between you that others may feel there's no room.",
      ],
      habit: ["每隔一阵，带一个新朋友一起吃饭。", "Every now and then, bring somebody new along to dinner."],
    },
    allied: {
      rub: [
        "一起做事很痛快，闲下来反而不知道聊什么。",
        "Doing things together is great. Doing nothing, you run out of things to say.",
      ],
      habit: [
        "找一件不为结果的小事，每月一起做一次。",
        "Once a month, do something together that needn't lead anywhere.",
      ],
    },
    facing: {
      rub: [
        "一个想出门，一个想在家，每次约见面都像谈判。",
        "One wants to go out, the other to stay in, and every plan turns into a negotiation.",
      ],
      habit: [
        "轮流定地方，轮到谁就听谁的，不讨论。",
        "Take turns choosing. Whoever's turn it is decides, and that's that.",
      ],
    },
    rubbing: {
      rub: [
        "开玩笑的分寸不一样，有时一句话会在对方心里多住两天。",
        "Your sense of what's funny differs, and some jokes stay with the other one for days.",
      ],
      habit: ["笑完补问一句：刚才那句没事吧？", "After the laugh, ask once: was that all right?"],
    },
    apart: {
      rub: [
        "平常各忙各的，不主动联系，就会慢慢只剩点赞。",
        "You each have your own life. Leave it to chance, and only the likes remain.",
      ],
      habit: [
        "记住对方一个重要的日子，那天打电话。",
        "Remember one date that matters to the other, and call on that day.",
      ],
    },
  },
};
