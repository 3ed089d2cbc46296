/*
 * Holds the wording for what a month's branch does to the four pillars of a chart: names, areas of
 * life, one line per relation and pillar, and the sentences that open and close the text. It is
 * data without logic, and each entry is a pair with Chinese first and English second. Some lines
 * speak of work, colleagues or a partner, words that the chapter test forbids in text for a child,
 * so they must not reach young readers unchanged.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Pillar } from "#/contract/common";
import type { BranchRelation } from "#/contract/extension";

/**
 * The chapter test spells out the same four Chinese names and expects them as the bold openings of
 * lines in the body, so a new name here has to be matched there.
 */
export const pillarNames: Record<Pillar, Pair> = {
  year: ["年柱", "year pillar"],
  month: ["月柱", "month pillar"],
  day: ["日柱", "day pillar"],
  hour: ["时柱", "hour pillar"],
};

/** The areas of life that a pillar stands for. */
export const pillarDomains: Record<Pillar, Pair> = {
  year: ["长辈 · 老家 · 远方的朋友", "elders, home town, friends far away"],
  month: ["工作 · 同事 · 兄弟姐妹", "work, colleagues, brothers and sisters"],
  day: ["自己 · 伴侣 · 身体的节奏", "yourself, your partner, your own rhythm"],
  hour: ["孩子 · 作品 · 接下来的打算", "children, what you make, plans ahead"],
};

/**
 * The first three relations are kinds of friction, the last three kinds of union. The Record type
 * demands an entry for every relation: a new one won't compile until it has a name here and four
 * lines, one per pillar, in relationLines, which now holds 6 × 4 = 24 pairs.
 */
export const relationNames: Record<BranchRelation, Pair> = {
  xing: ["刑", "punish"],
  chong: ["冲", "clash"],
  hai: ["害", "harm"],
  liu_he: ["六合", "harmony"],
  ban_he: ["半合", "half harmony"],
  gong_he: ["拱合", "arched harmony"],
};

/** What the month does to a pillar, told by the areas of life it stands for. */
export const relationLines: Record<BranchRelation, Record<Pillar, Pair>> = {
  xing: {
    year: [
      "长辈问的还是那几个问题，这个月听着格外刺耳。先答最容易的那个。",
      "Older relatives ask the questions they always ask, and this month they grate a little more. Answer the easiest one first.",
    ],
    month: [
      "工作上容易卡在谁先谁后，其实没有人错。先把小的那件交掉。",
      "At work things get stuck over who goes first, and nobody's really wrong. Hand in the small thing first.",
    ],
    day: [
      "你会和自己较劲，早上定的事，晚上又想改。改一次就够了。",
      "You argue with yourself: what you decide in the morning, you want to change at night. Change it once and leave it.",
    ],
    hour: [
      "做到一半的东西，怎么看都不顺眼。放两天，别急着推倒。",
      "Whatever you're halfway through looks wrong from every angle. Leave it for two days before you start over.",
    ],
  },
  chong: {
    year: [
      "老家或远方的安排可能会变。出发前再确认一遍，票买能改签的。",
      "Plans with family or faraway friends may change. Check once more before you leave, and get the ticket you can rebook.",
    ],
    month: [
      "工作上的日子会挪来挪去。日历用铅笔写，改起来不心烦。",
      "Dates at work get moved around. Write them in pencil, and it won't bother you.",
    ],
    day: [
      "你会坐不住，想换发型、换家具、换条路走。先换最容易换回来的那样。",
      "You're restless and want a new haircut, new furniture, a new way home. Start with whatever is easiest to undo.",
    ],
    hour: [
      "打算好的事可能要掉个头。原来的计划留着，说不定下回用得上。",
      "A plan may turn around on you. Keep the old one; it might come in handy.",
    ],
  },
  hai: {
    year: [
      "和长辈说话容易各说各的。先把听到的重复一遍，再讲你的。",
      "You and your older relatives may talk past each other. Say back what you heard before you make your point.",
    ],
    month: [
      "同事说的“差不多了”，和你想的不是一回事。多问一句，还差多少。",
      'A colleague\'s "almost done" may not be yours. Ask how much is left.',
    ],
    day: [
      "你以为身边的人看得出来，他们以为你没事。说出来就好。",
      "You think the people close to you can tell, and they think you're fine. Say it out loud.",
    ],
    hour: [
      "心里想做的东西，一说出口就走样。先做一小块给人看。",
      "What you have in mind comes out wrong in words. Make a small piece of it and show that.",
    ],
  },
  liu_he: {
    year: [
      "长辈或老朋友愿意搭把手。拖了很久的那通电话，这个月打正好。",
      "An older relative or an old friend is glad to help. It's a good month for the call you've been putting off.",
    ],
    month: [
      "有同事和你想到了一块儿，搁下的那件事可以重新提。",
      "Someone at work has been thinking along the same lines. Bring up the idea you shelved.",
    ],
    day: [
      "你和身边的人步子对上了。不用特意安排，一起买趟菜就很好。",
      "You and the people close to you are in step. No need for big plans: getting groceries together will do.",
    ],
    hour: [
      "有人想看看你在做什么。拿出来吧，别等它完美。",
      "Somebody would like to see what you're working on. Show it before it's perfect.",
    ],
  },
  ban_he: {
    year: [
      "家里的一件事已经成了一半，剩下那一半，多半差一个电话。",
      "Something in the family is half settled, and the other half probably takes one phone call.",
    ],
    month: [
      "工作上的人手齐了一半。缺的那个，你大概已经想到是谁了。",
      "At work, half of the people you need are on board. You probably know who's missing.",
    ],
    day: [
      "心里那个决定已经下了一半。把它写成一句话，看看另一半跟不跟来。",
      "You've half decided. Put it into one sentence and see if the other half follows.",
    ],
    hour: [
      "想做的事有了开头，还缺一个日子。先在日历上圈一个。",
      "The thing you want to do has a beginning but no date. Circle one on the calendar.",
    ],
  },
  gong_he: {
    year: [
      "亲戚或老友之间，差一个人把话带到。这个月，那个人可以是你。",
      "Between relatives, or old friends, somebody has to pass on a message. This month it could be you.",
    ],
    month: [
      "也许有两个同事在做同一件事，却互相不知道。把他们拉到一张桌上。",
      "Two people at work may be doing the same thing without knowing it. Get them to one table.",
    ],
    day: [
      "你旁边空着一个位子。别急着填满，先看看谁会自己坐下来。",
      "There's an empty seat next to you. Don't rush to fill it; see who sits down.",
    ],
    hour: [
      "你有两个旧点子，中间缺一座桥。翻翻去年的笔记，也许就在里面。",
      "Two old ideas of yours need a bridge. Look through last year's notes; it may be in there.",
    ],
  },
};

/**
 * Openings to choose from, each with the slots {month} and {branch}. The Chinese sentences bring
 * their own 月 and the English ones their own "the" and "month", so the values must come without
 * them. A misspelt slot would stay in the text as it is, and the chapter test rejects anything
 * that still looks like {word}.
 */
export const relationLead: readonly Pair[] = [
  [
    "{month}月的地支是{branch}。把它放进你的命盘，看它和哪根柱子有话说。",
    "The branch of the {month} month is {branch}. Put it into your chart and see which of your pillars it wants to talk to.",
  ],
  [
    "{month}月带着{branch}来做客，你的几根柱子，各有各的待客之道。",
    "The {month} month brings {branch} as a guest, and each of your pillars has its own way of receiving it.",
  ],
  [
    "每个月都有一个字路过你的命盘，{month}月路过的是{branch}。",
    "Every month one character passes through your chart, and in the {month} month it's {branch}.",
  ],
];
/**
 * Stands in for the pillar lines when the month's branch touches nothing in the chart; beside a
 * pillar line it would contradict it. The first two begin with "It", meaning the branch, so they
 * need one of the openings before them. There are no slots to fill here.
 */
export const noRelation: readonly Pair[] = [
  [
    "它和你的地支互不打扰，家里、工作、自己，都照原来的样子转。",
    "It leaves all your branches alone: home, work and you go on as they were.",
  ],
  [
    "它安安静静地走过，没有碰到谁。难得清静，可以把一本书看完。",
    "It passes quietly and bumps into no one. Enjoy the peace and finish a book.",
  ],
  [
    "没有哪个地支被碰到，这个月大事小事，都由你自己起头。",
    "None of your branches is touched, so whatever starts this month, big or small, starts with you.",
  ],
];
/**
 * A fragment rather than a sentence: it has no full stop, and whoever uses it must supply the
 * punctuation. The English verb is plural, so {stems} has to name more than one stem.
 */
export const stemUnion: Pair = ["{stems}相合", "{stems} combine"];
/**
 * Closing sentences that look back at what was said, as in "what's mentioned here" and "these
 * lines", so they belong after the pillar lines. A new variant should hold for any relation,
 * friendly or not, because the wording names none.
 */
export const relationEnd: readonly Pair[] = [
  [
    "提到的先看一眼，没提到的，照常过就好。",
    "Have a look at what's mentioned here, and let the rest go on as usual.",
  ],
  ["一次只管一处，别的先让它转着。", "See to one thing at a time and leave the others running."],
  [
    "到月底回头看看，哪一句说中了，哪一句没有。",
    "At the end of the month, look back and see which of these lines were right.",
  ],
];
