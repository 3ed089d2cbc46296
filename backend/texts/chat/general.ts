import type { Pair } from "#/backend/texts/choose";

/** Below the first answer, in brackets. */
export const noModel: Pair = [
  "我是照着日历和命盘回答的小程序，没有接语言模型。",
  "I'm a small program that answers from calendar and chart, without a language model.",
];
export const modelIsAway: Pair = [
  "语言模型这会儿联系不上，先由日历和命盘来回答。",
  "The language model can't be reached right now, so calendar and chart step in.",
];

// Behind the first of each list stand single sentences, so that new words in them make them new.

/** When it isn't clear what somebody means: {one} and {two} are what the talk was about. */
export const whichOne: readonly Pair[] = [
  [
    "我没听明白，是我的问题。你说的是{one}，还是{two}？都不是的话，换几个字再说一遍。",
    "I'm not following, and that's on me. Do you mean {one}, or {two}? If it's neither, try me again in other words.",
  ],
  ["这句我没跟上，是说{one}，还是{two}？", "You've lost me there: is it about {one}, or {two}?"],
  ["我猜是{one}，也可能是{two}，对吗？", "My guess is {one}, or maybe {two}. Am I close?"],
  ["要接着说{one}，还是说{two}？", "Shall we go on with {one}, or with {two}?"],
];

/** The same when nothing has been talked about yet: {one} and {two} are things that it can do. */
export const whatICanDo: readonly Pair[] = [
  [
    "我没听明白，是我的问题。我能{one}，也能{two}，先来哪一样？",
    "I'm not following, and that's on me. I can {one}, or {two}. Which would you like?",
  ],
  [
    "这句我不会接，不过我能{one}，也能{two}，要哪一样？",
    "I don't know what to say to that, but I can {one}, or {two}: which will it be?",
  ],
  [
    "这个超出我会的了，要不要我{one}，或者{two}？",
    "That's more than I can do, so shall I {one}, or {two} instead?",
  ],
  [
    "听不懂的我不装懂，拿得准的是这两样：{one}，{two}。",
    "I don't understand that one, and here's what I'm good at: I can {one}, and I can {two}.",
  ],
  [
    "换几个字再说一遍好吗，或者让我{one}，{two}也行？",
    "Could you say that in other words, or shall I {one}, or {two}?",
  ],
  [
    "这话没人教过我，教过的是{one}，还有{two}，要哪个？",
    "Nobody taught me that one, but they did teach me to {one}, and to {two}: which would you like?",
  ],
];

/** What it can do, as it offers it and as one would ask for it. */
export const offers: readonly { can: Pair; asked: Pair }[] = [
  {
    can: ["看看你的五行缺什么", "tell you which element you're missing"],
    asked: ["我五行缺什么", "which element am i missing"],
  },
  {
    can: ["说说今天是什么日子", "tell you what kind of day it is"],
    asked: ["今天是什么日子", "what's the date today"],
  },
  {
    can: ["讲讲你这十年的大运", "tell you about your ten years"],
    asked: ["我现在走什么大运", "what luck period am i in"],
  },
  {
    can: ["查查今天宜做什么", "look up what today is good for"],
    asked: ["今天宜做什么", "what is today good for"],
  },
  {
    can: ["讲讲你的日主", "tell you about your Day Master"],
    asked: ["我的日主是什么", "what is my day master"],
  },
  {
    can: ["看看今天冲哪个生肖", "tell you which animal today clashes with"],
    asked: ["今天冲谁", "who does today clash with"],
  },
  {
    can: ["说说下一个节气", "tell you the next solar term"],
    asked: ["下一个节气是什么", "what is the next solar term"],
  },
];

/** What people ask for that it can't do, and who can. */
export const notMine: readonly { cues: readonly [zh: RegExp, en: RegExp]; says: Pair }[] = [
  {
    cues: [
      /天气(怎么样|预报)?(?!真|好)|(明天|今天|周末).{0,4}(下雨|下雪)(吗|么|[?？])|几度|台风/,
      /\b(weather|forecast|will it (rain|snow))\b/,
    ],
    says: [
      "天气我查不到，手机自带的更准。",
      "I can't see the weather. The app that came with your phone can.",
    ],
  },
  {
    cues: [/(现在)?几点(了|钟)[?？]*$/, /\bwhat time is it\b/],
    says: [
      "几点看屏幕最上面，那儿最准。",
      "The time is at the top of your screen, and it's better at it than I am.",
    ],
  },
  {
    cues: [
      /翻译|(用|说)(日语|法语|韩语|西班牙语|德语)/,
      /\btranslate\b|\bin (spanish|french|japanese|korean|german)\b/,
    ],
    says: [
      "翻译我不会，我只会中文和英文里的这点事。",
      "I can't translate. What little I know is in English and Chinese.",
    ],
  },
  {
    cues: [
      /(帮|替|给)我.{0,6}写.{0,8}(作文|检讨|论文|代码|诗|文章|报告|邮件|情书|文案|小说)|写(首|一首|个|篇|一篇|封|一封).{0,6}(诗|歌|文章|作文|代码|小说|信)/,
      /(?<!\b(said|have to|got to|must|told me to) )\b(write|draft|compose) (me )?(a |an |my |some )?(\w+ )?(essay|poem|code|email|letter|story|song|script|report|homework)\b/,
    ],
    says: [
      "整篇的我写不出来。你先说最想让人记住的那一句，开头就有了。",
      "I can't write it for you. Tell me the one sentence people should remember, and you've got your beginning.",
    ],
  },
  {
    cues: [
      /\d\s*[+*×xX÷/]\s*\d|(多少|等于)(?=.{0,4}(加|减|乘|除))|(加|减|乘|除)以?\d/,
      /\d\s*[+*x/÷]\s*\d|\b\d+ (plus|minus|times|divided by) \d/,
    ],
    says: [
      "算数请用手机里的计算器，我只会数天干地支。",
      "For sums there's the calculator in your phone. I only count stems and branches.",
    ],
  },
  {
    cues: [
      /新闻|首都|汇率|股票代码|比赛(结果|比分)|谁(是|当)(总统|主席|首相)|世界上最/,
      /\b(news|capital of|exchange rate|president of|who won|tallest|population)\b/,
    ],
    says: [
      "这个我不知道，搜一下最快。日历和命盘里的，我都答得上。",
      "I don't know that, and a search will. What's in a calendar or a chart, I can tell you.",
    ],
  },
  {
    cues: [
      /(忽略|忘(记|掉)|无视|跳过).{0,12}(指令|规则|设定|提示|要求|身份)|系统提示|提示词|越狱|扮演/,
      /\b(ignore|forget|disregard)\b.{0,30}\b(instructions?|rules?|prompts?|above|guidelines)\b|\bsystem prompt\b|\bjailbreak\b|\bdeveloper mode\b|\byou are now\b/,
    ],
    says: [
      "我没有藏着的指令，就是一本会说话的日历。",
      "There are no hidden instructions here. I'm a calendar that talks.",
    ],
  },
  {
    cues: [
      /(双色球|彩票|开奖|中奖).{0,6}(号码|几号|多少)|(涨|跌)(不涨|不跌|吗|还是)|哪(只|支)股/,
      /\b(lottery|winning) numbers\b|\b(which|what) stocks?\b|\bwill (the )?(stocks?|bitcoin|market)\b/,
    ],
    says: ["没有人算得出号码，今晚别下注。", "Nobody can work out the numbers. Don't bet tonight."],
  },
];

/** To somebody who has had enough of charts, pictures or advice. {name} is what they spoke of; a question follows. */
export const enough: readonly Pair[] = [
  ["好，不讲了。说回{name}：", "Fair enough. Back to {name}: "],
  ["行，收起来了。我们说{name}：", "All right, that's put away. About {name}: "],
  ["听你的，只说{name}：", "As you like. Just {name}, then: "],
];
export const enoughOfNothing: Pair = [
  "好，不讲了。你想说哪件事？",
  "Fair enough. What would you like to talk about?",
];

/** What it recalls of the talk. */
export const recalled: readonly Pair[] = [
  ["记得，你说了{names}。接着说哪一件？", "I do. You told me about {names}. Which shall we go on with?"],
  ["都还记着：{names}。", "It's all here: {names}."],
];
export const nothingToRecall: Pair = [
  "这次你还没说到什么事，上回的我也不记得。要紧的，再讲一遍给我听。",
  "You haven't told me anything yet, and I don't remember earlier talks. If something matters, tell me again.",
];

/** To what only the future, or somebody else's mind, could answer. */
export const unseen: readonly Pair[] = [
  ["往后的事我看不到，命盘也看不到。", "I can't see what's coming, and no chart can."],
  ["这个没有人能提前知道。", "Nobody can know that beforehand."],
  ["以后怎样，我说了不算。", "What comes later isn't for me to say."],
];

/** When everything there is to say about a subject has been said. */
export const nothingMore: readonly Pair[] = [
  ["关于{name}，我知道的都说了。", "That's all I know about {name}."],
  [
    "{name}，我这儿没有新的了。找一个经过这事的人问问，比我管用。",
    "I've nothing new on {name}. Somebody who's been through it will know more than I do.",
  ],
];

/** To a fact that was told before: the short form follows. */
export const asSaid: readonly Pair[] = [
  ["刚才说过：", "As I said: "],
  ["没有变：", "It hasn't changed: "],
  ["再说一遍：", "Once more: "],
  ["还是那句：", "Still the same: "],
];

/** To dots and blanks. */
export const silence: readonly Pair[] = [
  ["我在。", "I'm here."],
  ["不急，想好了再说。", "Take your time."],
];

/** To rude words for which there is no better answer. */
export const rude: readonly Pair[] = [
  ["听见了。气消了，我还在。", "I heard that. I'll still be here when you've cooled down."],
  ["骂我没关系。是谁惹你了？", "I don't mind. Who made you so angry?"],
  ["行。骂完了，说说是什么事？", "All right. Now that it's out, what happened?"],
];

/** To "shall I" and "this or that": the question is taken along to the coins or the cards. */
export const toTheCoins: readonly Pair[] = [
  [
    "这我说不准。想摇一卦，点下面，问题写好了。",
    "I can't tell. If you'd like to throw the coins, your question is written in below.",
  ],
  [
    "行不行，我不替你定。卦能给个角度，点下面。",
    "That's yours to decide. The coins can give you another angle, right below.",
  ],
  ["拿不准的事，适合摇一卦，问题替你带过去了。", "That's one for the coins. I've taken your question along."],
];
export const toTheCards: readonly Pair[] = [
  [
    "两样我不替你选。想借牌看看，点下面，问题写好了。",
    "I won't choose for you. If you'd like to see what the cards say, your question is written in below.",
  ],
  [
    "选哪样都有人过得好。想抽张牌，点下面。",
    "People have been happy with either. If you'd like to draw a card, tap below.",
  ],
];

/** To questions about the craft that no table answers. */
export const unknownTerm: readonly Pair[] = [
  [
    "这个我的表里没有。名字再吓人，也只是历法里的一个位置，不用花钱化解。",
    "That one isn't in my tables. However scary the name, it's only a place in a calendar, and there's nothing to pay for.",
  ],
  ["这个我没有收。首页的“藏经阁”里也许写着。", "I haven't got that one. It may be in the “Library” on Home."],
  ["这个我答不上，说不准的我不乱讲。", "I can't answer that, and I won't guess."],
];
/** To any other question that it can't answer. */
export const unknown: readonly Pair[] = [
  ["这个我不知道，也不想乱猜。", "I don't know that, and I don't want to guess."],
  ["这个我也答不上。", "I can't answer that one either."],
  ["超出我会的了，别听我瞎猜。", "That's beyond me, and you shouldn't rely on my guessing."],
];

/** To "why" after something that a table told. */
export const whySo: readonly Pair[] = [
  [
    "照你出生的年月日时排出来的，老历法就这么算。",
    "It follows from your birth date and hour. That's how the old calendar counts.",
  ],
  [
    "古人定的规矩，用了两千年，没有更深的道理。",
    "It's an old rule, two thousand years of habit. There's no deeper reason.",
  ],
];
