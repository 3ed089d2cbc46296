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
];

/** The same when only one thing was talked about. */
export const thatOne: readonly Pair[] = [
  [
    "我没听明白，是我的问题。你说的是{one}吗？不是的话，换几个字再说一遍。",
    "I'm not following, and that's on me. Do you mean {one}? If not, try me again in other words.",
  ],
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

/** What it recalls of the talk. */
export const recalled: readonly Pair[] = [
  ["记得，你说了{names}。接着说哪一件？", "I do. You told me about {names}. Which shall we go on with?"],
  ["都还记着：{names}。", "It's all here: {names}."],
];
/** To "what did I ask you first?" */
export const wrote: readonly Pair[] = [
  ["记得，你写的是“{words}”。", "I do. You wrote, “{words}”"],
  ["这句：“{words}”", "This: “{words}”"],
];
export const nothingToRecall: Pair = [
  "这次你还没说到什么事，上回的我也不记得。要紧的，再讲一遍给我听。",
  "You haven't told me anything yet, and I don't remember earlier talks. If something matters, tell me again.",
];

/** The same answer to "and the day after?" */
export const theSame: readonly Pair[] = [["一样，", "Same answer: "]];
/** To a fact that was told before: the short form follows. */
export const asSaid: readonly Pair[] = [
  ["刚才说过：", "As I said: "],
  ["没有变：", "It hasn't changed: "],
  ["再说一遍：", "Once more: "],
  ["还是那句：", "Still the same: "],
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
/** To a question about a dose. */
export const askPharmacist: readonly Pair[] = [
  [
    "这个问药师最快，药店里就能问，不挂号。问到以前，别补两份，也别自己停。",
    "A pharmacist can tell you fastest, and a call is enough. Until then, don't double a dose, and don't stop.",
  ],
  [
    "药的事，问开药的医生或者药师，今天就能问到。",
    "Your doctor or pharmacist knows that one, and you can call today.",
  ],
];
/** To a question about health, money or law that no text fits: chance must not decide it. */
export const whoDecides: Readonly<Record<keyof typeof whoCanTell, readonly Pair[]>> = {
  doctor: [
    [
      "这个我不乱猜，问问医生或者药师，今天就能打电话。",
      "I won't guess at that one. Ask a doctor or a pharmacist, you can call today.",
    ],
    ["身体的事，医生说了算，不归我。", "That's for a doctor to say, and not for me."],
  ],
  vet: [["这个我不乱猜，打给兽医问一句。", "I won't guess at that one. Give your vet a call."]],
  money: [
    [
      "钱的事我不乱猜，先把数目拿给一个懂行、又不赚你钱的人看。",
      "I won't guess with your money. Show the figures to somebody who earns nothing from them.",
    ],
    ["今天先别定，睡一觉再算一遍。", "Don't decide today. Sleep on it and do the sums again."],
  ],
  lawyer: [
    [
      "这个我不乱猜，先问律师，免费的法律援助也行。",
      "I won't guess at that one. Ask a lawyer, or free legal aid.",
    ],
    ["这种事，问过懂法律的人再动。", "Talk to somebody who knows the law before you do anything."],
  ],
};
/** To whoever still asks when all that is known has been said. */
export const whoCanTell: Readonly<Record<"doctor" | "vet" | "money" | "lawyer", readonly Pair[]>> = {
  doctor: [
    ["再往下，得看过你的医生才说得准。", "Beyond that, only a doctor who has seen you can say."],
    ["这个也记下来，看医生的时候一起问。", "Write that one down, too, and ask at the appointment."],
  ],
  vet: [
    ["再往下，要兽医摸过它才知道。", "Beyond that, a vet has to see it."],
    ["拍一段它的视频，兽医看了更快。", "Take a short video of it. That helps the vet."],
  ],
  money: [
    [
      "再往下，问一个懂钱、又不赚你这笔钱的人。",
      "Beyond that, ask somebody who knows about money and earns nothing from you.",
    ],
    ["今天先别动这笔钱，睡一觉再看。", "Leave the money where it is today, and sleep on it."],
  ],
  lawyer: [
    ["再往下，律师看过材料才说得准。", "Beyond that, a lawyer has to see the papers."],
    ["信和合同都留着，去问的时候一起带上。", "Keep every letter, and take them all along."],
  ],
};
/** To what somebody who is ill, or expecting, asks about it. */
export const askNurse: readonly Pair[] = [
  [
    "这个护士最清楚，打个电话就能问。别的问题也写下来，一起问。",
    "A nurse would know, and a phone call is enough. Write down your other questions, too.",
  ],
  ["这个也写到要问的单子上。", "Put that one on the list for them, too."],
  ["有过同样经历的人，也能告诉你不少。", "People who've been through it can tell you a lot, too."],
];

/** To a question about the chart of somebody whose birthday nobody has told. */
export const whenBorn: Pair = [
  "告诉我生日，年月日都要，我马上看。知道几点生的更好。",
  "Tell me the birthday, with the year, and I'll look. The hour helps, too.",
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
