import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";

// "How you deal with what you own": habits, never a promise or a tip. By how much of the wealth element shows.

export const wealthLines: readonly (readonly Pair[])[] = [
  [
    ["你买东西先看顺不顺手，价钱转头就忘了", "You buy what feels good to use and forget what it cost"],
    ["出去玩花掉的，你从来不心疼", "You never regret what you spent on a trip"],
    [
      "你常忘了自己有什么，收拾一次抽屉，像收到一堆礼物",
      "You forget what you own, and cleaning out a drawer feels like getting presents",
    ],
    ["你的钱包里，票根比收据多", "There are more ticket stubs than receipts in your wallet"],
    [
      "别人还在替你心疼那笔钱，你早忘了",
      "Other people are still upset about what you spent when you've long forgotten it",
    ],
  ],
  [
    [
      "付钱之前你会先绕一圈，绕完再买就不后悔",
      "You walk once around the store before you pay, and then you don't look back",
    ],
    [
      "想要和需要你分得很清，偶尔假装分不清",
      "You can tell wanting from needing, and now and then you pretend you can't",
    ],
    [
      "你喜欢把一样东西用到旧，旧了才算自己的",
      "You like to use things until they're worn, and only then are they really yours",
    ],
    [
      "你能逛一下午，空着手回来，心情还很好",
      "You can shop all afternoon, come home with nothing and be perfectly happy",
    ],
    ["你送的礼物不贵，别人却一留很多年", "Your presents aren't expensive, and people keep them for years"],
  ],
  [
    [
      "你家里有一箱“以后用得上”的东西，偶尔还真用上了",
      'You own a box labeled "might need this," and once in a while you do',
    ],
    [
      "看见打折你会心跳，隔一夜多半就平静了",
      "A sale makes your heart beat faster, and by morning you've mostly calmed down",
    ],
    [
      "请客的时候你很爽快，回家路上才悄悄算一遍",
      "You're quick to treat everyone, and you do the math on the way home",
    ],
    ["一桌人吃完饭，先站起来的常常是你", "When the check comes, you're usually the first to reach for it"],
    ["家里什么东西放在哪儿，全家都来问你", "You're the one everybody at home asks where things are"],
  ],
];

export const wealthEnds: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    ["东西坏了，你总要先自己修一修", "when something breaks, you try to fix it yourself first"],
    ["借出去的你不好意思催，也没真的忘", "you never ask for what you lent, and you never quite forget it"],
    [
      "那件一个人扛回家的大家伙，你说起来还很得意",
      "you're still proud of that big thing you carried home all by yourself",
    ],
    ["谁要替你付账，你会抢回来", "when somebody wants to pay for you, you won't have it"],
    ["别人给的优惠券，多半在你抽屉里过了期", "the coupons people give you mostly expire in a drawer"],
  ],
  balanced: [
    ["和朋友分账，你算得谁也不别扭", "when you split a bill, nobody ends up feeling awkward"],
    ["好东西你会留一半，等人来了再拿出来", "you save half of anything good for when company comes"],
    ["家里总有一个抽屉，备着刚好够用的电池", "there's a drawer at home with just enough batteries in it"],
    [
      "哪里该省、哪里不该，你不用列表也知道",
      "you know where to save and where not to, without making a list",
    ],
    ["别人送的小东西，你真的都在用", "the little things people give you actually get used"],
  ],
  weak: [
    ["买大件的时候，你喜欢拉个朋友一起去挑", "for anything big, you like to take a friend along"],
    ["出门背的包，一年比一年小", "the bag you carry gets smaller every year"],
    ["店员太热情，你反而想走", "an eager salesperson only makes you want to leave"],
    [
      "别人用过的东西你不嫌，还爱听它的来历",
      "you don't mind secondhand, and you like to hear the story that comes with it",
    ],
    [
      "要你当场决定，你会说“我再想想”",
      'you say "let me think about it" whenever you\'re asked to decide on the spot',
    ],
  ],
};

/** By the wealth element; `{year}` is the year pillar. */
export const wealthRoots: Record<string, readonly Pair[]> = {
  wood: [
    [
      "命盘里的“财”是你管得动的东西，{year}年生的你，财属木：家里的盆栽，数你养得最久",
      "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's Wood: no houseplant lives as long as yours",
    ],
    [
      "你的财属木，{year}年的人等得起：种下去的东西，你不会天天挖出来看",
      "Wealth is Wood in your chart, and people from a {year} year can wait: you don't dig up the seeds to see how they're doing",
    ],
  ],
  fire: [
    [
      "命盘里的“财”是你管得动的东西，{year}年生的你，财属火：家里的灯和锅，你舍得挑好的",
      "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's Fire: lamps and pots are where you don't skimp",
    ],
    [
      "你的财属火，{year}年的人爱热乎：和朋友吃一顿热的，比架子上多一样东西高兴",
      "Wealth is Fire in your chart, and people from a {year} year like it warm: a hot meal with friends beats one more thing on the shelf",
    ],
  ],
  earth: [
    [
      "命盘里的“财”是你管得动的东西，{year}年生的你，财属土：一样东西放定了，十年不换地方",
      "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's Earth: once a thing has its place, it stays there for ten years",
    ],
    [
      "你的财属土，{year}年的人信摸得着的：柜子里每一样，你都说得出来历",
      "Wealth is Earth in your chart, and people from a {year} year trust what they can touch: you know where every single thing in the closet came from",
    ],
  ],
  metal: [
    [
      "命盘里的“财”是你管得动的东西，{year}年生的你，财属金：小东西你也挑好的，一把剪刀能用二十年",
      "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's Metal: you choose even small things well, and your scissors last for twenty years",
    ],
    [
      "你的财属金，{year}年的人爱清爽：抽屉理好了，你会叫人来看",
      "Wealth is Metal in your chart, and people from a {year} year like things neat: when you've tidied a drawer, somebody has to come and see",
    ],
  ],
  water: [
    [
      "命盘里的“财”是你管得动的东西，{year}年生的你，财属水：出门带回来的多半是吃的，没几天就分完了",
      "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's Water: what you bring home from a trip is mostly food, and it's shared out in days",
    ],
    [
      "你的财属水，{year}年的人手上存不住闲东西：你的书，常年住在朋友家里",
      "Wealth is Water in your chart, and nothing sits idle with people from a {year} year: half your books live at your friends' houses",
    ],
  ],
};

export const wealthMarks: readonly (readonly Pair[])[] = [
  [
    ["不比排场", "Never shows off"],
    ["借出去会心软", "Soft about lending"],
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
    ["先付该付的", "Pays bills first"],
    ["有备用的一份", "Keeps a spare"],
  ],
  [
    ["书买得比衣服多", "More books than clothes"],
    ["不追新款", "Never chases fashion"],
  ],
];

/** `{stem}` is the day stem, such as 乙木; `{year}` is the year pillar. */
export const wealthNotes: readonly Pair[] = [
  [
    "多少算够，由你自己定，{year}年的{stem}不用抄别人的数。",
    "How much is enough is for you to say; {stem} from a {year} year needn't copy anyone's number.",
  ],
  [
    "先看一眼，再伸手，{year}年的{stem}从小就会。",
    "Look first, then reach: {stem} from a {year} year has always known that.",
  ],
  [
    "先把手边有的用起来，{year}年的{stem}会过得很自在。",
    "Use what's already in the house, and {stem} from a {year} year lives very comfortably.",
  ],
  [
    "东西会旧，眼光不会，{year}年的{stem}可以信自己的眼睛。",
    "Things wear out and taste doesn't, so trust your eye, {stem} from a {year} year.",
  ],
  [
    "密码只有八个字：喜欢的留，其余的送，{year}年的{stem}记得住。",
    "The code is short enough for {stem} from a {year} year to remember: keep what you love, give away the rest.",
  ],
  [
    "哪天觉得自己什么都没有，就打开柜子数一数，{year}年的{stem}会笑出来。",
    "On a day when you feel you have nothing, open the closet and count; {stem} from a {year} year will have to laugh.",
  ],
];
