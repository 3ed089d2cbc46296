/*
 * Supplies the Chinese and English wording about how a reader buys, keeps, lends and gives things
 * away, as constant data without logic. Three separate facts of a chart choose among the entries:
 * how much of the wealth element shows picks a group of opening lines, the strength level picks
 * the closing clauses, and the wealth element itself picks a habit. Labels and a final note
 * complete the set. Because these choices don't depend on each other, an entry in one table can't
 * count on what was taken from another. The groups of `wealthLines` have no names, only positions
 * 0 to 2, so reordering them would give readers another group's text without a type error.
 */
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
    ["看中一样东西，你先摸一摸，再看标签", "You touch a thing first and look at the tag afterward"],
    [
      "朋友喜欢你的什么东西，你当场就想送",
      "When a friend likes something of yours, you want to give it away on the spot",
    ],
    [
      "上个月花了多少你说不出，哪顿饭好吃你说得出",
      "You couldn't say what you spent last month, but you know which dinner was the best",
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
    [
      "你买一件，就送走一件，柜子一直关得上",
      "When something new comes in, something old goes, so your closet always closes",
    ],
    ["贵的你买得慢，便宜的你也买得慢", "You take your time over expensive things, and over cheap ones, too"],
    ["你会挑一副好手套，十年不丢一只", "You pick good gloves and don't lose one of them in ten years"],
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
    ["哪家的鸡蛋星期几新鲜，你都知道", "You know which store has fresh eggs on which day"],
    [
      "你出门买一瓶酱油，能提回来三袋东西",
      "You go out for a bottle of soy sauce and come home with three bags",
    ],
    ["朋友要买什么，先来问你哪里有", "Before friends buy anything, they ask you where to get it"],
  ],
];

/**
 * Second halves for `wealthLines`, in lower case and without a final full stop so that they can
 * continue a line. The record is keyed by `StrengthLevel`, so the compiler reports a missing or
 * misspelled level, which it can't do for the groups that go by position. Strength is chosen apart
 * from the amount of wealth, so an end must fit the lines of all three groups. For one chart that
 * makes 64 combinations, eight lines by eight ends: "There are more ticket stubs than receipts in
 * your wallet" may be followed, at level weak, by "the bag you carry gets smaller every year".
 */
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
    ["说好一人一半，你总会多给一点", "when it's half and half, you end up giving a little more"],
    ["你用惯的牌子，谁劝也不换", "you stick with your brand, whatever anybody says"],
    [
      "价钱你懒得讲，真讲起来谁也讲不过你",
      "you can't be bothered to haggle, and when you do nobody stands a chance",
    ],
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
    [
      "旅行回来，箱子里正好还剩一件干净衣服",
      "you come home from every trip with exactly one clean shirt left",
    ],
    ["朋友请了这一顿，下一顿准是你的", "a friend buys dinner, and the next one's on you"],
    ["东西旧了，你先问能不能修，再问哪里有卖", "when something wears out, you first ask if it can be mended"],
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
    ["一样东西好不好用，你会先借一个来试试", "before you buy a thing, you borrow one and try it out"],
    ["身边东西少一点，你心里反而宽", "you feel lighter with fewer things around you"],
    ["谁送的，你记得比送了什么还牢", "you remember who gave you a thing better than the thing itself"],
  ],
};

/** `{wealth}` is the wealth element, `{year}` the year pillar; a habit of that element follows. */
export const wealthElements: readonly Pair[] = [
  [
    "命盘里的“财”是你管得动的东西，{year}年生的你，财属{wealth}",
    "Wealth in a chart means whatever is yours to look after, and for you, born in a {year} year, it's {wealth}",
  ],
  [
    "生在{year}年，你的财属{wealth}，说的是你手边的东西",
    "You were born in a {year} year and your wealth is {wealth}, which means the things around you",
  ],
  [
    "{year}年生的你，和东西打交道靠的是{wealth}",
    "Born in a {year} year, you have the ways of {wealth} with whatever you own",
  ],
];

/**
 * Clauses that finish a sentence from `wealthElements`, which names the element through
 * `{wealth}`. The keys are lower-case English ids, whatever language the reader uses; a lookup
 * with a displayed name such as 木, or with "Wood", finds nothing and gives undefined. The key type
 * is plain `string`, so the compiler accepts such a lookup and doesn't notice when one of the five
 * elements is left out, unlike `wealthEnds`. Three openings by six habits make 18 sentences for
 * each element. With water, "for you, born in a {year} year, it's {wealth}" can end in "half your
 * books live at your friends' houses".
 */
export const wealthHabits: Record<string, readonly Pair[]> = {
  wood: [
    ["家里的盆栽，数你养得最久", "no houseplant lives as long as yours"],
    ["种下去的东西，你不会天天挖出来看", "you don't dig up the seeds to see how they're doing"],
    ["木头桌子有了划痕，你反而更喜欢", "you like a wooden table better once it has scratches"],
    ["送人礼物，你爱送活的", "you like to give presents that are alive"],
    ["买布买纸，你都要先闻一闻", "you smell paper and cloth before you buy them"],
    ["你旅行不买纪念品，夹一片叶子在书里带回来", "you'd rather press a leaf in a book than buy a souvenir"],
  ],
  fire: [
    ["家里的灯和锅，你舍得挑好的", "lamps and pots are where you don't skimp"],
    ["和朋友吃一顿热的，比架子上多一样东西高兴", "a hot meal with friends beats one more thing on the shelf"],
    ["客人来了，好杯子好碟子都摆出来", "when people come over, the good plates come out"],
    ["你买东西先看颜色，颜色对了，别的都好说", "you buy by color, and everything else can be discussed"],
    [
      "你厨房里的调料，比客厅里的摆设多",
      "there are more spices in your kitchen than ornaments in your living room",
    ],
    ["蜡烛你不是存着的，是真的会点", "you don't save your candles, you light them"],
  ],
  earth: [
    ["一样东西放定了，十年不换地方", "once a thing has its place, it stays there for ten years"],
    [
      "从柜子里随便拿一样，你都讲得出一段来历",
      "pick anything from your closet, and you can tell the story behind it",
    ],
    ["米还没见底，新的你已经买好了", "you buy the new bag of rice long before the old one is empty"],
    ["碗碟你喜欢有分量的，拿在手里才放心", "you like heavy bowls that feel like something in your hand"],
    [
      "你家里总有一罐石头、贝壳或者瓶盖",
      "somewhere at home, you have a jar of stones, shells or bottle caps",
    ],
    [
      "旅行时买的一只杯子，你能用上半辈子",
      "you bring one mug home from a trip and use it for half your life",
    ],
  ],
  metal: [
    [
      "小东西你也挑好的，一把剪刀能用二十年",
      "you choose even small things well, and your scissors last for twenty years",
    ],
    ["抽屉理好了，你会叫人来看", "when you've tidied a drawer, somebody has to come and see"],
    ["一串钥匙，你闭着眼也摸得出是哪一把", "you can find the right key on the ring with your eyes closed"],
    ["天天用的那几样，你擦得很亮", "the few things you use every day are always polished"],
    ["工具用完，你会擦干净再放回去", "you wipe your tools before you put them back"],
    ["买一支笔，你要先听它按下去的声音", "you choose a pen by its click"],
  ],
  water: [
    [
      "出门带回来的多半是吃的，没几天就分完了",
      "what you bring home from a trip is mostly food, and it's shared out in days",
    ],
    ["你的书，常年住在朋友家里", "half your books live at your friends' houses"],
    [
      "东西在你手里转一圈，就到了更用得着的人那里",
      "things pass through your hands on their way to someone who needs them more",
    ],
    [
      "你家的伞都是别人的，你的伞都在别人家",
      "the umbrellas at your place belong to other people, and yours are at theirs",
    ],
    [
      "你的包里总有多带的一份，谁缺了都来找你",
      "there's a spare of everything in your bag, and it's always for somebody else",
    ],
    ["不管买什么，你先想搬家时好不好带", "whatever you buy, you first think of how it would travel"],
  ],
};

/**
 * Short labels in five groups of five, the same shape as `talentMarks` in talent.ts, where the
 * order is peers, output, wealth, officers, resource. Nothing in the type ties a position to a
 * meaning or fixes the number of groups, so a group that is moved, added or dropped still compiles
 * while the labels behind it shift to other readers. Index 2, for instance, holds the quick sums
 * and the remembered prices. Labels stand alone: the English has a capital and two to four words,
 * and there is no slot or closing mark. `fateBookOnPaper` sets a card's highlights side by side in
 * one row, which suits text this brief.
 */
export const wealthMarks: readonly (readonly Pair[])[] = [
  [
    ["不比排场", "Never shows off"],
    ["借出去会心软", "Soft about lending"],
    ["爱和朋友合买", "Likes to go halves"],
    ["一件外套穿十年", "Wears coats for years"],
    ["请客不算账", "Treats friends gladly"],
  ],
  [
    ["为喜欢买单", "Pays for joy"],
    ["会修旧东西", "Mends old things"],
    ["爱自己动手做", "Makes it by hand"],
    ["吃的不将就", "Picky about food"],
    ["礼物自己包", "Wraps gifts well"],
  ],
  [
    ["心算很快", "Quick at sums"],
    ["货比三家", "Compares before buying"],
    ["袋子都留着", "Saves shopping bags"],
    ["记得住价钱", "Remembers prices"],
    ["爱逛旧货摊", "Loves flea markets"],
  ],
  [
    ["先付该付的", "Pays bills first"],
    ["有备用的一份", "Keeps a spare"],
    ["出门先列单子", "Shops with a list"],
    ["说明书都留着", "Keeps the manuals"],
    ["东西放得整齐", "Keeps things in order"],
  ],
  [
    ["书买得比衣服多", "More books than clothes"],
    ["不追新款", "Never chases fashion"],
    ["旧票根舍不得扔", "Keeps old tickets"],
    ["爱买文具", "Loves stationery"],
    ["收礼物会脸红", "Blushes at presents"],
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
  [
    "东西不用配成套，{year}年的{stem}自己就是一套。",
    "Nothing you own has to match; {stem} from a {year} year holds it all together.",
  ],
  [
    "下次想买之前先睡一觉，{year}年的{stem}早上最清楚。",
    "Sleep on it before you buy, since {stem} from a {year} year sees clearest in the morning.",
  ],
  [
    "挑一样最旧的东西谢谢它，{year}年的{stem}很念旧。",
    "Pick the oldest thing you own and thank it; {stem} from a {year} year has a soft spot for old friends.",
  ],
];
