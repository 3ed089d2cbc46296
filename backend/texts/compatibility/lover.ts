/*
 * Holds the sentences for two people in love, in Chinese and English. One key, the tie of the day
 * stems, leads to what draws them together; another, the tie of the day branches, leads to a
 * typical quarrel and a custom against it. The texts are finished except for the stems that
 * replace {a} and {b} under works.
 */
import type { Bond } from "./bond";

/**
 * The two languages match in sense, not word for word. For equal branches the Chinese habit spells
 * out the week, three days for one, three for the other and Sunday off, which makes seven; the
 * English only says to take turns by the day. Change both when the idea changes. The days hold no
 * placeholders, so they can be shown as they are, while each sentence under works needs at least
 * {a} filled in.
 */
export const lover: Bond = {
  works: {
    same: [
      "两个{a}，喜欢的东西常常一样，连沉默都是同一种。",
      "Two of {a}: you tend to like the same things, and even your silences match.",
    ],
    sibling: [
      "{a}和{b}像一把琴上的两根弦，音高不同，合得来。",
      "{a} and {b} are two strings on one violin: different notes, one tune.",
    ],
    combining: [
      "{a}与{b}相合，书上说这样的两个人，越不一样越想靠近。",
      "{a} and {b} combine. The old books say that such people draw closer the more they differ.",
    ],
    feeding: [
      "{a}养{b}：一位会照顾人，另一位心里都记着。",
      "{a} feeds {b}: one is good at taking care, and the other remembers every bit of it.",
    ],
    ruling: [
      "{a}管着{b}：一位更会拿主意，另一位的软，刚好接住这份硬。",
      "{a} keeps {b} in check: one likes to decide, and the other is soft in just the right places.",
    ],
  },
  days: {
    same: {
      rub: [
        "想要的都一样，想被哄的时候也一样，两个人同时等对方来哄。",
        "You want the same things, comfort included, and there you sit, each waiting to be comforted.",
      ],
      habit: [
        "说好一三五你先哄，二四六我先哄，星期天休战。",
        "Take turns by the day of the week, with Sunday off.",
      ],
    },
    joined: {
      rub: [
        "太舍不得让对方不高兴，小事攒着不说，攒成了大事。",
        "You hate to upset each other, so small things pile up unsaid until they're big.",
      ],
      habit: [
        "每周挑一个晚上，各说一件小小的不满意。",
        "One evening a week, each of you names one small thing that bothered you.",
      ],
    },
    allied: {
      rub: [
        "目标一致，日程排得满，约会慢慢变成了开会。",
        "You share your goals and fill your calendars, and dates begin to feel like meetings.",
      ],
      habit: [
        "留一个不谈计划的晚上，手机放在鞋柜上。",
        "Keep one evening free of plans, with both phones by the front door.",
      ],
    },
    facing: {
      rub: [
        "吸引你们的正是那点相反，吵起来也是为了它。",
        "You fell for how different you are, and that's what you fight about, too.",
      ],
      habit: [
        "吵架时换位置坐，先替对方把理由说一遍。",
        "In a fight, switch seats, and argue the other side first.",
      ],
    },
    rubbing: {
      rub: [
        "关心说出口就变成了挑剔，两个人都觉得委屈。",
        "Care comes out as criticism, and then you both feel misunderstood.",
      ],
      habit: ["把“你怎么又”换成“我有点担心”。", 'Trade "there you go again" for "I\'m a little worried."'],
    },
    apart: {
      rub: [
        "各有各的世界，热恋过后，得有人先去敲门。",
        "You live in two worlds. After the first months, one of you has to knock.",
      ],
      habit: [
        "每周去对方的世界里做一回客，认真听介绍。",
        "Once a week, be a guest in the other's world, and let them show you around.",
      ],
    },
  },
};
