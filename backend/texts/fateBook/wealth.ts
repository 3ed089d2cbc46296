import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";

// "How you deal with what you own": habits, never a promise or a tip. By how much of the wealth element shows.

export const wealthLines: readonly (readonly Pair[])[] = [
  [
    ["你对数目没那么上心，更在意东西用得顺不顺手", "Sums interest you less than whether a thing works well"],
    [
      "你花在体验上的，比花在东西上的更让你高兴",
      "What you spend on doing makes you happier than what you spend on having",
    ],
    [
      "你常忘了自己有什么，整理一次抽屉就像收到礼物",
      "You forget what you own, and tidying a drawer feels like getting presents",
    ],
    ["你的钱包里，票根比收据多", "There are more ticket stubs in your wallet than receipts"],
    ["别人替你心疼的钱，你早就忘了", "Others still regret what you spent long after you have forgotten it"],
  ],
  [
    [
      "你花钱之前会先想一圈，想完就不后悔",
      "You think once around the block before you pay, and then you don't look back",
    ],
    [
      "你分得清想要和需要，偶尔也允许自己要一次",
      "You know wanting from needing, and now and then you allow yourself the wanting",
    ],
    ["你喜欢把一样东西用到旧，旧了才算是你的", "You like to use a thing until it is worn and truly yours"],
    [
      "你逛一圈空手出来，心情也不会差",
      "You can walk round a shop, leave with nothing, and be in a good mood",
    ],
    ["你送的礼物都不贵，却总送到心上", "Your presents are never expensive and always hit the mark"],
  ],
  [
    [
      "你经手的东西多，所以最要紧的是记得清",
      "Many things pass through your hands, so keeping track is the main thing",
    ],
    [
      "你看见便宜会心动，隔一夜再看，多半就平静了",
      "A bargain makes your heart beat faster, and one night later it is calm again",
    ],
    [
      "你大方得很自然，只是事后会悄悄算一遍",
      "You are generous without effort and quietly do the sum afterward",
    ],
    ["一桌人吃饭，你总是先站起来的那个", "At the end of a shared meal you are the first to get up"],
    ["你家里有一箱“以后用得上”的东西", 'You own a box labeled "useful one day"'],
  ],
];

export const wealthEnds: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    ["账也自己记，心里最踏实", "keeping your own books suits you best"],
    ["你力气够，不妨把节奏放慢一格", "with your strength you can afford a slower beat"],
    ["分一份给别人的时候，你笑得最开", "you smile most when you hand a share to somebody else"],
    ["东西不必多，管得住就好", "a few things well kept are enough"],
    ["别人劝不动你，日历可以", "nobody can talk you round, but a calendar can"],
  ],
  balanced: [
    ["进出之间，你自有分寸", "you have a good sense of what comes and what goes"],
    ["不贪多，也不委屈自己", "you are neither greedy nor hard on yourself"],
    ["固定一天看一看，比天天惦记轻松", "one fixed day for it beats thinking of it daily"],
    ["日子稳了，数目自己会稳", "when the days are steady, so are the sums"],
    ["家里总有一个抽屉，装着刚好够用的东西", "there is always one drawer at home with just enough in it"],
  ],
  weak: [
    ["找个细心的人一起看，会省力很多", "a careful friend beside you makes it much lighter"],
    ["量力而行，你做得比谁都好", "nobody is better at living within their means"],
    ["答应之前，先睡一觉", "sleep on it before you say yes"],
    ["少一点，对你来说刚刚好", "for you, a little less is just right"],
    ["轻一点的行李，你走得更远", "you travel further with a lighter bag"],
  ],
};

/** By the wealth element; `{year}` is the year pillar. */
export const wealthRoots: Record<string, readonly Pair[]> = {
  wood: [
    [
      "对{year}年生的你来说，财是木：要栽，要等，不能拔着长",
      "Born in a {year} year, your goods are Wood: planted, waited for, never pulled",
    ],
    [
      "{year}年的人养东西有耐心，先养好习惯，再养别的",
      "Those of a {year} year are patient growers, and habits are the first crop",
    ],
  ],
  fire: [
    [
      "对{year}年生的你来说，财是火：旺的时候暖和，也要有人看着炉子",
      "Born in a {year} year, your goods are Fire: warm while they burn, and somebody must mind the stove",
    ],
    [
      "{year}年的人看重当下的暖意，请客和自己吃饭要分两本账",
      "Those of a {year} year love present warmth, so keep one book for guests and one for yourself",
    ],
  ],
  earth: [
    [
      "对{year}年生的你来说，财是土：一层一层铺，踩实了才算",
      "Born in a {year} year, your goods are Earth: laid in layers, and counted once they are firm",
    ],
    [
      "{year}年的人信得过摸得着的东西，箱子里的每一样都有来历",
      "Those of a {year} year trust what they can touch, and everything in the chest has a story",
    ],
  ],
  metal: [
    [
      "对{year}年生的你来说，财是金：数得清，收得好，舍得擦",
      "Born in a {year} year, your goods are Metal: counted, put away, and polished now and then",
    ],
    [
      "{year}年的人喜欢利落，三张清单就能把家里理清楚",
      "Those of a {year} year like things neat, and three lists put the house in order",
    ],
  ],
  water: [
    [
      "对{year}年生的你来说，财是水：会流来，也会流走，要紧的是修好渠",
      "Born in a {year} year, your goods are Water: they come and go, and what matters is the channel",
    ],
    [
      "{year}年的人懂得周转，留一口井不动，心里就有底",
      "Those of a {year} year know how to keep things moving; one well left untouched gives peace of mind",
    ],
  ],
};

export const wealthMarks: readonly (readonly Pair[])[] = [
  [
    ["不比排场", "No showing off"],
    ["借出去会心软", "Soft when lending"],
  ],
  [
    ["为喜欢买单", "Pays for joy"],
    ["会修旧东西", "Mends old things"],
  ],
  [
    ["心算很快", "Quick at sums"],
    ["货比三家", "Compares before buying"],
  ],
  [
    ["先付该付的", "Bills come first"],
    ["有备用的一份", "Keeps a reserve"],
  ],
  [
    ["书买得比衣服多", "More books than clothes"],
    ["不追新款", "Never chases fashion"],
  ],
];

/** `{stem}` is the day stem, such as 乙木; `{year}` is the year pillar. */
export const wealthNotes: readonly Pair[] = [
  [
    "{year}年的{stem}，够用就是富足，够用的数目由你自己定。",
    "For {stem} of a {year} year, enough is plenty, and you decide what is enough.",
  ],
  [
    "密码没有数字，是{stem}在{year}年学会的那句话：先看一眼，再伸手。",
    "The code has no digits: it is what {stem} learned in a {year} year: look first, then reach.",
  ],
  ["{year}年给{stem}的，是一双不慌的手。", "What a {year} year gave to {stem} is a pair of unhurried hands."],
  [
    "东西会旧，{stem}的眼光不会，{year}年已经替你试过了。",
    "Things grow old, the eye of {stem} does not; a {year} year has tested it.",
  ],
  [
    "{stem}不靠运气过日子，{year}年留下的是习惯。",
    "{stem} does not live on luck; what a {year} year left is habit.",
  ],
  [
    "给{year}年出生的自己写张条子：我已经有的，先用起来。",
    "Write a note to the {stem} born in a {year} year: use first what you already have.",
  ],
];
