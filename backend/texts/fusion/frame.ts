import type { Pair } from "#/backend/texts/choose";

// What holds the report together. Names of stars and pillars are filled in.

export const skies: readonly Pair[] = [
  [
    "{birthday}那天，太阳走在{{gold:{sun}}}，老历书上写着{{gold:{month}}}月：西方按星座给太阳编号，东方按节气给它排班，看的是同一个。",
    "On {birthday}, the Sun was in {{gold:{sun}}}, and the old almanac had a {{gold:{month}}} month: the West gives it a sign, the East gives it a season, and it's the same Sun.",
  ],
  [
    "{birthYear}年{birthday}，有两个人抬头看天，一个记下“太阳在{{gold:{sun}}}”，一个记下“{{gold:{month}}}月”，写的是同一片天。",
    "On {birthday} of {birthYear}, two people looked up, and one wrote, “Sun in {{gold:{sun}}},” and the other, “a {{gold:{month}}} month,” about the same sky.",
  ],
  [
    "给{birthday}那片天拍张照，洗出来两张：一张用十二星座冲，太阳在{{gold:{sun}}}；一张用六十甲子冲，写着{{gold:{month}}}月。",
    "Take a picture of the sky on {birthday} and develop it twice: by the zodiac, the Sun is in {{gold:{sun}}}, and by the old calendar, it's a {{gold:{month}}} month.",
  ],
];

/** Born where two signs meet, one finds the other sign in tables of dates. */
export const cusps: readonly Pair[] = [
  [
    "按日期查，{birthday}属于{tableSign}，按那一刻太阳真正的位置，是{sun}，生在{birthYear}年那道交界上的人，两边的门都推得开。",
    "Tables of dates give {birthday} to {tableSign}, but in {birthYear} the Sun really stood in {sun}, so you have a key to both houses.",
  ],
];

export const rollCalls: readonly Pair[] = [
  [
    "别的星也各就各位：月亮在{moon}，水星在{mercury}，金星在{venus}，火星在{mars}，木星在{jupiter}，土星在{saturn}。",
    "The others were at their posts, too: the Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, and Saturn in {saturn}.",
  ],
  [
    "再点一遍名：{moon}的月亮，{mercury}的水星，{venus}的金星，{mars}的火星，{jupiter}的木星，{saturn}的土星，都到了。",
    "Call the rest of the roll: Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, Saturn in {saturn}. All present.",
  ],
];

/** Without an hour the Moon may have been in either of two signs. */
export const moonDoubts: readonly Pair[] = [
  [
    "你没有填时辰，{birthYear}年{birthday}月亮正好换座，从{earlyMoon}走到{lateMoon}，写到情感那一章，哪一段不像你，就当它说的是另一座。",
    "Your birth hour isn't filled in, and on {birthday} of {birthYear} the Moon moved from {earlyMoon} to {lateMoon}, so where the chapter on feelings doesn't sound like you, it may mean the other one.",
  ],
];

export const pillarRows: readonly Pair[] = [
  [
    "另一张图上是四柱：{pillars}，其中{stem}是你自己。",
    "The other map has your pillars, {pillars}, and the {stem} in them is you.",
  ],
  [
    "东方这边记的是{pillars}，{stem}是里面的主角。",
    "The East wrote down {pillars}, with {stem} in the leading part, which is yours.",
  ],
];

export const guides: readonly Pair[] = [
  [
    "下面四章，左手拿{stem}，右手拿{sun}，合得上的地方看一眼，合不上的地方多看两眼。",
    "In the next four chapters, hold {stem} in your left hand and {sun} in your right, and where they don't match, look twice.",
  ],
  [
    "两边各说各的，{stem}没听说过{sun}，{sun}也没听说过{stem}，所以它们碰巧说到一处的地方，最值得停下来看。",
    "The two have never met, {stem} in its calendar and {sun} in its zodiac, so the places where they happen to agree are worth a second look.",
  ],
  [
    "读的时候别当考卷，{stem}和{sun}都不打分，它们只是从两扇窗看同一个人。",
    "This isn't an exam, and neither {stem} nor {sun} gives grades: they're two windows on the same person.",
  ],
];

/** `{guest}` is somebody at a party. */
export const risings: readonly Pair[] = [
  [
    "你出生时，东边地平线上升起的是{{gold:{rising}}}，那是别人看你的头一眼，像聚会上{guest}。",
    "As you were born, {{gold:{rising}}} was rising in the east, and it's your first impression: at a party, you'd be {guest}.",
  ],
  [
    "生人先见到的，是你的上升{{gold:{rising}}}，要是在聚会上，你就是{guest}。",
    "Strangers first meet {{gold:{rising}}}, your rising sign, and take you for {guest}.",
  ],
];

/** Where the other stars stand. A colon and what it means follow. */
export const others = {
  venus: [
    ["管喜欢的金星在{{gold:{venus}}}", "Venus looks after affection, and yours is in {{gold:{venus}}}"],
    ["你的金星落在{{gold:{venus}}}", "Your Venus is in {{gold:{venus}}}"],
    [
      "喜欢一个人是什么样，要看金星，你的在{{gold:{venus}}}",
      "How you like people is up to Venus, which stood in {{gold:{venus}}}",
    ],
    [
      "动心的事归金星管，它在{{gold:{venus}}}",
      "Falling for somebody is Venus's business, and she's in {{gold:{venus}}}",
    ],
  ],
  mars: [
    [
      "替话添力气的是火星，在{{gold:{mars}}}",
      "Mars puts the force behind your words, and yours is in {{gold:{mars}}}",
    ],
    ["你的火星落在{{gold:{mars}}}", "Your Mars is in {{gold:{mars}}}"],
    [
      "话说完了要动手，动手归火星管，它在{{gold:{mars}}}",
      "After the talking comes the doing, which is up to Mars, in {{gold:{mars}}}",
    ],
    [
      "急起来是什么样，要看火星，你的在{{gold:{mars}}}",
      "How you are in a hurry is up to Mars, which stood in {{gold:{mars}}}",
    ],
  ],
  jupiter: [
    [
      "陪你做功课的是木星，在{{gold:{jupiter}}}",
      "Jupiter keeps you company over the homework, in {{gold:{jupiter}}}",
    ],
    ["你的木星落在{{gold:{jupiter}}}", "Your Jupiter is in {{gold:{jupiter}}}"],
    [
      "难题里的那点乐趣归木星管，它在{{gold:{jupiter}}}",
      "The fun in a hard task is up to Jupiter, which stood in {{gold:{jupiter}}}",
    ],
    ["让你宽心的是木星，在{{gold:{jupiter}}}", "What makes it easier is Jupiter, in {{gold:{jupiter}}}"],
  ],
} satisfies Record<string, readonly Pair[]>;

export const headings = {
  rising: [["推门进来的那一刻", "The Moment You Walk In"]],
  venus: [
    ["动心的时候", "When You're Taken"],
    ["喜欢的样子", "How You Like"],
  ],
  mars: [
    ["话里的力气", "The Force Behind It"],
    ["说完以后", "After the Talking"],
  ],
  jupiter: [
    ["题目旁边的糖", "Candy With the Homework"],
    ["谁来作伴", "Good Company"],
  ],
} satisfies Record<string, readonly Pair[]>;

export const trialDays: readonly Pair[] = [
  ["你生在{weekday}，这个{weekday}试一次", "You were born on a {weekday}, so this {weekday}"],
  ["下个{weekday}，给自己留十分钟", "Next {weekday}, with ten minutes to spare"],
  ["挑个{weekday}的傍晚", "On a {weekday} evening of your choice"],
  ["{weekday}出门前，先做这一件", "Before you leave the house on {weekday}"],
];

export const counts: readonly Pair[] = [
  [
    "最后把两张图各数一遍：按五行，{roll}；按四象，{signRoll}。",
    "Count up both maps, and by the five elements, there's {roll}, and by the signs, {signRoll}.",
  ],
  [
    "收尾前，数数家当：东边{roll}；西边{signRoll}。",
    "Before we close, an inventory: in the East, {roll}; in the West, {signRoll}.",
  ],
];

export const recipes: readonly Pair[] = [
  ["你从{birthYear}年带来的这份配方", "The recipe that you brought along from {birthYear}"],
  ["{birthYear}年给你备下的这份家当", "What {birthYear} packed for you"],
];

export const farewells: readonly Pair[] = [
  [
    "两套说法都不知道你今晚吃什么，{birthYear}年那片天只写了个开头，往后的句子，是你写的。",
    "Neither map knows what you're having for dinner: the sky of {birthYear} wrote the first line, and the rest has been yours.",
  ],
  [
    "哪天{stem}和{sun}又吵起来，给它们倒杯茶，听完，再做你本来要做的事。",
    "When {stem} and {sun} start arguing again, pour them some tea, hear them out, and then do what you were going to do.",
  ],
  [
    "合上这份报告，抬头看看今晚的天，它和{birthYear}年那晚不一样了，你也是。",
    "Close this report and look at tonight's sky, which isn't the one of {birthYear} anymore, any more than you are.",
  ],
  [
    "把这一页折个角，明年再看，{stem}和{sun}没变，你画线的地方会变。",
    "Fold down the corner of this page for next year, when {stem} and {sun} will be the same, and you'll underline something else.",
  ],
  [
    "要是只记一句，就记这个：{stem}和{sun}说得不一样的地方，正是你可以选的地方。",
    "If you remember one thing, let it be this: where {stem} and {sun} disagree, you get to choose.",
  ],
];

export const summaries: readonly Pair[] = [
  [
    "{saturnName}的土星和你命盘里的{work}，从两头说着同一门课，不用急着学完，它陪你的时间，比任何一位老师都长。",
    "Saturn in {saturnName} and the {work} in your pillars teach one subject from two sides, and there's no hurry, since they'll stay with you longer than any teacher.",
  ],
  [
    "西边的星盘把土星放在{saturnName}，东边的八字把担子交给{work}，你这些年忙的许多事，绕来绕去，都绕回这里。",
    "The western chart puts Saturn in {saturnName}, your pillars hand the load to the {work}, and a good deal of what you've been busy with comes back to these two.",
  ],
  [
    "{work}是你带来的本事，{saturnName}的土星是你要慢慢学的，难的那一半，正好用拿手的那一半去学。",
    "The {work} is what you brought along, Saturn in {saturnName} is what you learn slowly, and the first is a good tool for the second.",
  ],
  [
    "今年要是只想练一样，就练{saturnName}的土星出的那道题，{work}会在旁边帮你。",
    "If you practice only one thing this year, take the task that Saturn set in {saturnName}, with the {work} to help you.",
  ],
  [
    "你拿手的归{work}，你发怵的归{saturnName}的土星，这份报告讲的，多半是它们怎么合作。",
    "What you do well belongs to the {work}, what makes you nervous belongs to Saturn in {saturnName}, and most of this report is about how they get along.",
  ],
];

export const chapterTitles = {
  sky: [
    ["同一片天", "One Sky, Two Calendars"],
    ["{birthday}的天空", "The Sky of {birthday}"],
  ],
  personality: [
    ["你是谁", "Who You Are"],
    ["镜子里的人", "The Face You Know"],
  ],
  emotion: [
    ["心里的天气", "The Weather Inside"],
    ["夜里的那一面", "Your Night Side"],
  ],
  expression: [
    ["开口的时候", "How You Speak"],
    ["话从哪里来", "Where Words Begin"],
  ],
  life_task: [
    ["慢慢学的一课", "The Long Lesson"],
    ["陪你很久的题", "An Old Question"],
  ],
  both: [
    ["合起来过日子", "Living With Both"],
    ["两张图，一个人", "Two Maps, One Person"],
  ],
} satisfies Record<string, readonly Pair[]>;
