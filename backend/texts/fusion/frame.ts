/*
 * Holds the fixed prose around a reading as data: each entry is a pair with the Chinese line first
 * and the English one second, and nothing here runs. A caller takes a pair and replaces the slots
 * in single braces by name, so both languages draw on the same values though they place them
 * differently. In `{{gold:{sun}}}` only the inner slot is a value: Leo turns it into
 * `{{gold:Leo}}`, a mark still to be resolved. The year and the day are separate slots, so
 * `{birthday}` must not contain the year. Some groups are whole sentences, others openings that
 * need a continuation.
 */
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
  [
    "{birthday}那天，西边的书翻到{{gold:{sun}}}，东边的书翻到{{gold:{month}}}月，两本放在一起，才看得见整片天。",
    "On {birthday}, the western book was open at {{gold:{sun}}} and the eastern one at a {{gold:{month}}} month, and it takes both to see the whole sky.",
  ],
  [
    "太阳不知道自己有两个地址：{birthday}那天，西方说它在{{gold:{sun}}}，东方说它走进了{{gold:{month}}}月。",
    "The Sun doesn't know that it has two addresses: on {birthday}, the West had it in {{gold:{sun}}}, and the East in a {{gold:{month}}} month.",
  ],
  [
    "{birthYear}年{birthday}，天上只有一个太阳，地上有两种记法，一种写{{gold:{sun}}}，一种写{{gold:{month}}}月，写的都有你。",
    "There was one Sun on {birthday} of {birthYear} and two ways to write it down, {{gold:{sun}}} and a {{gold:{month}}} month, and you're in both.",
  ],
];

/** Born where two signs meet, one finds the other sign in tables of dates. */
export const cusps: readonly Pair[] = [
  [
    "按日期查，{birthday}属于{tableSign}，按那一刻太阳真正的位置，是{sun}，生在{birthYear}年那道交界上的人，两边的门都推得开。",
    "Tables of dates give {birthday} to {tableSign}, but in {birthYear} the Sun really stood in {sun}, so you have a key to both houses.",
  ],
];

/**
 * Each line needs all six values, since a gap would leave its slot standing in the text. The Sun
 * has no slot because these lines come after one that has placed it: "The others", "too" and "that
 * day" make no sense without that sentence and its date. `{moon}` holds a single sign, so it can't
 * express a birth without an hour on a day when the Moon changed signs; `moonDoubts` has
 * `{earlyMoon}` and `{lateMoon}` for that, such as Libra and Scorpio on October 6, 2013.
 */
export const rollCalls: readonly Pair[] = [
  [
    "别的星也各就各位：月亮在{moon}，水星在{mercury}，金星在{venus}，火星在{mars}，木星在{jupiter}，土星在{saturn}。",
    "The others were at their posts, too: the Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, and Saturn in {saturn}.",
  ],
  [
    "再点一遍名：{moon}的月亮，{mercury}的水星，{venus}的金星，{mars}的火星，{jupiter}的木星，{saturn}的土星，都到了。",
    "Call the rest of the roll: Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, Saturn in {saturn}. All present.",
  ],
  [
    "其余的座位也坐满了：月亮坐{moon}，水星坐{mercury}，金星坐{venus}，火星坐{mars}，木星坐{jupiter}，土星坐{saturn}。",
    "The others had taken their seats, too: the Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, and Saturn in {saturn}.",
  ],
  [
    "那天的太阳有伴：月亮在{moon}，水星在{mercury}，金星在{venus}，火星在{mars}，木星在{jupiter}，土星在{saturn}。",
    "The Sun had company that day: the Moon in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, and Saturn in {saturn}.",
  ],
  [
    "把那天的天空当成一条街，月亮住{moon}，水星住{mercury}，金星住{venus}，火星住{mars}，木星住{jupiter}，土星住{saturn}。",
    "If that day's sky was a street, the Moon lived in {moon}, Mercury in {mercury}, Venus in {venus}, Mars in {mars}, Jupiter in {jupiter}, and Saturn in {saturn}.",
  ],
];

/** Without an hour the Moon may have been in either of two signs. */
export const moonDoubts: readonly Pair[] = [
  [
    "你没有填时辰，{birthYear}年{birthday}月亮正好换座，从{earlyMoon}走到{lateMoon}，写到情感那一章，哪一段不像你，就当它说的是另一座。",
    "Your birth hour isn't filled in, and on {birthday} of {birthYear} the Moon moved from {earlyMoon} to {lateMoon}, so where the chapter on feelings doesn't sound like you, it may mean the other one.",
  ],
];

/**
 * `{pillars}` is the whole list as one phrase, which has to read well between commas as well as
 * straight after a verb ("reads {pillars}"). `{stem}` must be one of the items in that list,
 * because the lines say "in them" and "among them". In English it mostly follows "the" here but
 * stands bare in `guides` and `oneLiners`, so the value must come without an article, or these
 * lines would say "the the". "The other map" and "The East" also expect the western side to have
 * been told first.
 */
export const pillarRows: readonly Pair[] = [
  [
    "另一张图上是四柱：{pillars}，其中{stem}是你自己。",
    "The other map has your pillars, {pillars}, and the {stem} in them is you.",
  ],
  [
    "东方这边记的是{pillars}，{stem}是里面的主角。",
    "The East wrote down {pillars}, with {stem} in the leading part, which is yours.",
  ],
  [
    "东边的历书不画星星，写的是{pillars}，你是里面的{stem}。",
    "The eastern almanac draws no stars and writes {pillars}, where you're the {stem}.",
  ],
  [
    "换成干支来写，那一刻是{pillars}，说到你自己，看{stem}。",
    "In stems and branches, that moment reads {pillars}, and the part about you is the {stem}.",
  ],
  [
    "老历书给那天记下{pillars}，里面的{stem}，从此跟着你。",
    "The old almanac put down {pillars} for that day, and the {stem} among them has been with you since.",
  ],
];

/**
 * These lines look ahead, so they belong before the chapters they describe. Two of them say that
 * four chapters follow, and one adds that each ends with something to try; whoever changes the
 * number or the shape of the chapters has to change these words, too. A slot may occur more than
 * once in a line: the second Chinese one has `{stem}` twice and `{sun}` twice, so filling only the
 * first match would leave braces in the report. Where `{stem}` opens an English sentence, its
 * value must already have a capital.
 */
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
  [
    "后面四章，从{stem}和{sun}讲起，先听东边，再听西边，每章末了有一件小事给你试。",
    "The next four chapters begin with {stem} and {sun}, hear the East and then the West, and each ends with one small thing to try.",
  ],
  [
    "不用一口气读完，今天先读{stem}和{sun}那一章，别的留到周末。",
    "You don't have to read it all at once: take the chapter on {stem} and {sun} today, and save the others for the weekend.",
  ],
  [
    "拿支笔吧，说中{stem}的画个圈，说中{sun}的打个勾，读完数数哪种多。",
    "Get a pencil, circle what's true of {stem}, check what's true of {sun}, and count them at the end.",
  ],
  [
    "要是{stem}那几句像你，{sun}那几句更像你最好的朋友，也别奇怪，谁身上都住着几个人。",
    "If {stem} sounds like you and {sun} more like your best friend, don't be surprised: everybody's a few people.",
  ],
  [
    "先从{stem}和{sun}读起，读到点头的地方停一停，想想最近哪天正是这样。",
    "Begin with {stem} and {sun}, and when you catch yourself nodding, stop and think of the day when it was last true.",
  ],
  [
    "{stem}是按节气看的你，{sun}是按星空看的你，读完问问家里人，他们见得多的是哪个。",
    "{stem} is you by the seasons, {sun} is you by the stars, and when you're done, ask your family which one they see more of.",
  ],
  [
    "读到不同意的地方，就替{stem}或者{sun}写一句更准的，写在旁边。",
    "Where you disagree, write down a better line for {stem} or {sun}.",
  ],
  [
    "想先读哪章都行，要是拿不准，就让{stem}翻页，{sun}喊停。",
    "You can start with any chapter, and if you can't decide, let {stem} turn the pages and {sun} say stop.",
  ],
  [
    "读到{stem}，想想平常日子里的你，读到{sun}，想想高兴时候的你。",
    "Where it says {stem}, think of yourself on an ordinary day, and where it says {sun}, of yourself on a good one.",
  ],
  [
    "跟一个熟人一起读也好，你念{stem}，他念{sun}，看谁先笑出来。",
    "It's fun to read with a friend: you take the lines about {stem}, they take the ones about {sun}, and you see who laughs first.",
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
  [
    "在你出生的那一刻，{{gold:{rising}}}刚从东边露头，它替你应门，像聚会上{guest}。",
    "{{gold:{rising}}} was just coming up in the east when you were born, and it answers the door for you, like {guest}.",
  ],
  [
    "人家认识你的头三秒，看见的是上升{{gold:{rising}}}，聚会散了，说起你，会说是{guest}。",
    "In the first three seconds, people see your rising sign, {{gold:{rising}}}, and after the party, you'll have been {guest}.",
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
    [
      "你怎么对人好，金星知道，它在{{gold:{venus}}}",
      "Venus knows how you're good to people, and she's in {{gold:{venus}}}",
    ],
    ["轮到金星说话，它在{{gold:{venus}}}", "It's Venus's turn to speak, from {{gold:{venus}}}"],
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
    ["你的干劲归火星管，它在{{gold:{mars}}}", "Mars is in charge of your drive, and he's in {{gold:{mars}}}"],
    ["再看火星，它站在{{gold:{mars}}}", "Now for Mars, which stood in {{gold:{mars}}}"],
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
    [
      "遇上难处谁来搭把手，看木星，它在{{gold:{jupiter}}}",
      "When it gets hard, Jupiter lends a hand, from {{gold:{jupiter}}}",
    ],
    ["给你鼓劲的是木星，在{{gold:{jupiter}}}", "Jupiter keeps your spirits up, from {{gold:{jupiter}}}"],
  ],
} satisfies Record<string, readonly Pair[]>;

/**
 * The keys pair up with the texts above: `rising` with `risings`, and the other three with the
 * same keys in `others`, whose images the titles pick up ("After the Talking" answers the Mars
 * line about talking and doing). A planet added there needs its heading under the same key.
 * `satisfies` checks that every value is a list of pairs yet keeps the exact keys in the type, so
 * a misspelled key fails to compile; a plain `Record<string, ...>` annotation would accept any
 * string. `rising` has one pair, so its heading doesn't vary.
 */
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

/**
 * Openings without a closing mark, to be followed by the thing to try. What joins the two has to
 * suit a time ("On a Friday when you aren't busy") as well as a full clause ("Make a date with
 * yourself for Friday"). `{weekday}` must be the weekday of birth, since the first pair says so
 * outright: for January 20, 2012, it gives "You were born on a Friday, so this Friday". A Chinese
 * opening that ended in a comma or a full stop would collide with the joining mark, and the test
 * refuses two such marks in a row.
 */
export const trialDays: readonly Pair[] = [
  ["你生在{weekday}，这个{weekday}试一次", "You were born on a {weekday}, so this {weekday}"],
  ["下个{weekday}，给自己留十分钟", "Next {weekday}, with ten minutes to spare"],
  ["挑个{weekday}的傍晚", "On a {weekday} evening of your choice"],
  ["{weekday}出门前，先做这一件", "Before you leave the house on {weekday}"],
  ["找一个不忙的{weekday}", "On a {weekday} when you aren't busy"],
  ["{weekday}吃完晚饭", "After dinner on a {weekday}"],
  ["跟自己约在{weekday}", "Make a date with yourself for {weekday}"],
];

/**
 * `{roll}` is the tally of the five elements and `{signRoll}` that of the signs; both are strings,
 * so swapping them would compile and credit each map with the other's count. The values sit in the
 * middle of a sentence, so they start in lower case and carry no final punctuation: a Chinese
 * `{roll}` ending in "，" would produce "，；", which the test rejects. In Chinese a semicolon always
 * parts the two tallies, which keeps them distinct even when a tally has commas of its own.
 */
export const counts: readonly Pair[] = [
  [
    "最后把两张图各数一遍：按五行，{roll}；按四象，{signRoll}。",
    "Count up both maps, and by the five elements, there's {roll}, and by the signs, {signRoll}.",
  ],
  [
    "收尾前，数数家当：东边{roll}；西边{signRoll}。",
    "Before we close, an inventory: in the East, {roll}; in the West, {signRoll}.",
  ],
  [
    "两张图放在一起点个数：五行里，{roll}；星座里，{signRoll}。",
    "Side by side, the two maps add up like this: of the five elements, {roll}; of the signs, {signRoll}.",
  ],
  [
    "打开柜子看看有什么：东边的架子上，{roll}；西边的架子上，{signRoll}。",
    "Count what turns up on each map: in the East, {roll}; in the West, {signRoll}.",
  ],
  [
    "两边的人到齐了，数一数：东边来的，{roll}；西边来的，{signRoll}。",
    "Go through the names on both lists, and you'll find, on the eastern one, {roll}; on the western one, {signRoll}.",
  ],
];

/**
 * Openings again, and what they announce has to come right after them: "tastes like this" and "in
 * one sentence" point at the next words. Some are noun phrases and some are clauses, so a colon
 * can follow any of them, while a verb such as "is" would break "{birthYear} tastes like this".
 * The Chinese lines write 年 after the slot themselves, here and in the other groups, so
 * `{birthYear}` must be the bare number: 2012 gives "你从2012年带来的这份配方", and a value that included 年
 * would double it.
 */
export const recipes: readonly Pair[] = [
  ["你从{birthYear}年带来的这份配方", "The recipe that you brought along from {birthYear}"],
  ["{birthYear}年给你备下的这份家当", "What {birthYear} packed for you"],
  ["{birthYear}年的天空留给你的几样材料", "The ingredients that the sky of {birthYear} left you"],
  ["把它们放进一个锅里，{birthYear}年是这个味道", "Put it all in one pot, and {birthYear} tastes like this"],
  ["你从{birthYear}年用到今天的这套搭配", "The combination that you've been using since {birthYear}"],
  ["{birthYear}年的两张图，合成一句话", "The two maps of {birthYear} in one sentence"],
];

/** The report in one sentence, read before it. */
export const oneLiners: readonly Pair[] = [
  [
    "要是只记一句，就记这个：{stem}和{sun}说得不一样的地方，正是你可以选的地方。",
    "If you remember one thing, let it be this: where {stem} and {sun} disagree, you get to choose.",
  ],
  [
    "同一个你，东边叫{stem}，西边叫{sun}，哪个名字喊你，你都可以答应。",
    "The East calls you {stem}, the West calls you {sun}, and you can answer to both.",
  ],
  [
    "{stem}像老朋友，{sun}像新邻居，请它们一起吃顿饭，你会听到不少自己的事。",
    "Have {stem}, the old friend, and {sun}, the new neighbor, over for dinner, and you'll hear a good deal about yourself.",
  ],
  [
    "认识{stem}要几年，认识{sun}也要几年，可以从今天开始。",
    "It takes years to get to know {stem}, and as many for {sun}, and today's a good day to begin.",
  ],
  [
    "给{stem}拍一张，给{sun}拍一张，两张叠在一起，才有点像你。",
    "Take one picture of {stem} and one of {sun}, lay them on top of each other, and it begins to look like you.",
  ],
  [
    "说你是{stem}没错，说你是{sun}也没错，只说一样，就少了一半。",
    "You're {stem}, and you're {sun}, and either one alone leaves out half.",
  ],
  [
    "走夜路的时候，{stem}是脚下的路，{sun}是手里的灯，你两样都有。",
    "On a dark road, {stem} is the ground under your feet and {sun} the lamp in your hand, and you have both.",
  ],
  [
    "{stem}知道你从哪儿来，{sun}知道你想往哪儿去，今天怎么走，听你的。",
    "{stem} knows where you come from, {sun} knows where you'd like to go, and today's route is up to you.",
  ],
  [
    "{birthYear}年的天空给了你{stem}和{sun}，没给说明书，这几页就当是朋友留的便条。",
    "The sky of {birthYear} gave you {stem} and {sun} and no manual, so take these pages as a note from a friend.",
  ],
  [
    "把{stem}的本事和{sun}的心气用在同一件事上，那一天你会记得很久。",
    "Put what {stem} can do and what {sun} dreams of into one thing, and you'll remember the day.",
  ],
  [
    "今天做一件{stem}喜欢的事，再做一件{sun}喜欢的事，这一天就算你的了。",
    "Do one thing today that {stem} likes and one that {sun} likes, and the day is yours.",
  ],
  [
    "要是{stem}会写信，{sun}会回信，那一包信读起来，大概很像你这些年。",
    "If {stem} wrote letters and {sun} answered them, the bundle would read a good deal like your life.",
  ],
  [
    "你不用在{stem}和{sun}里选一个，{birthYear}年早就两样都给了你。",
    "You don't have to choose between {stem} and {sun}, since {birthYear} gave you both.",
  ],
  [
    "哪天不太认得自己，就问两个问题：{stem}会怎么做，{sun}想怎么做。",
    "On a day when you don't quite know yourself, ask two questions: what would {stem} do, and what would {sun} like?",
  ],
];

/**
 * Spoken once the reading is over ("have said their piece", "Close this report"), so they only
 * work at the very end. The slots differ from line to line: some use only `{birthYear}`, most use
 * `{stem}` and `{sun}`, and one has `{stem}` alone, so all three values must be at hand whichever
 * line is drawn. Slots go by name and not by position, as the line about being asked your sign
 * puts `{sun}` first. Don't reuse a sentence from `oneLiners`: both groups can meet in one report,
 * and the test fails on a repeated sentence.
 */
export const farewells: readonly Pair[] = [
  [
    "两套说法都不知道你今晚吃什么，{birthYear}年那片天只写了个开头，往后的句子，是你写的。",
    "Neither map knows what you're having for dinner: the sky of {birthYear} wrote the first line, and the rest has been yours.",
  ],
  [
    "哪天{stem}和{sun}意见不合，给它们倒杯茶，听完，再做你本来要做的事。",
    "When {stem} and {sun} disagree, pour them some tea, hear them out, and then do what you were going to do.",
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
    "下回有人问你的星座，说完{sun}，再添一句{stem}，看看他的表情。",
    "Next time somebody asks your sign, say {sun}, add {stem}, and watch their face.",
  ],
  [
    "{stem}和{sun}的话都说完了，轮到你了。",
    "{stem} and {sun} have said their piece, and now it's your turn.",
  ],
  [
    "像你的那几句抄下来，不像的就留在这里，{stem}和{sun}都不会介意。",
    "Copy out the lines that sound like you, and leave the others here: neither {stem} nor {sun} will mind.",
  ],
  [
    "从{birthYear}年到现在，天上的星走了很多圈，你也走了很多路，今晚早点睡。",
    "The stars have gone around many times since {birthYear}, and you've come a long way, too, so get some sleep tonight.",
  ],
  [
    "找个认识你很久的人，把写{stem}的那几行念给他听，他摇头的地方，最值得聊。",
    "Read the lines about {stem} to somebody who has known you for years, and talk about the ones where they shake their head.",
  ],
  [
    "明天早上，{stem}和{sun}照样跟你一起出门，带上钥匙，带上你自己的主意。",
    "Tomorrow morning, {stem} and {sun} will leave the house with you as usual, so bring your keys and a mind of your own.",
  ],
  [
    "这几页讲的是{birthYear}年的天空，今天的，推开窗就看得见。",
    "These pages were about the sky of {birthYear}, and for today's, you only have to open a window.",
  ],
  [
    "关于{stem}和{sun}，就说到这里，去喝口水，看看窗外，你坐了有一会儿了。",
    "So much for {stem} and {sun}: have some water and look outside, since you've been sitting for a while.",
  ],
  [
    "今天先读到这里，过三个月再翻开，看看{stem}和{sun}，哪一个又长大了一点。",
    "That's all for today: look in again in three months, and see whether {stem} or {sun} has grown.",
  ],
  [
    "谢谢你听{stem}和{sun}把话说完，它们绕了一大圈，其实是想说喜欢你。",
    "Thank you for hearing out {stem} and {sun}, who took the long way to say that they like you.",
  ],
  [
    "找张{birthYear}年的老照片看看，照片里的人，头上也是这片天。",
    "Find an old picture from {birthYear}, and remember that the people in it were under this same sky.",
  ],
];

/**
 * Each line ties Saturn's sign to one item from the pillars. The sign's slot is `{saturnName}`,
 * not the `{saturn}` of `rollCalls`, so a value given under one name doesn't fill the other.
 * English always writes "the {work}" and uses it with singular verbs, so the value must be a
 * singular noun without an article. Saturn takes about 29 years to go around, or some two and a
 * half years for each of twelve signs, so people of nearly the same age mostly share that half of
 * the sentence, and `{work}` has to tell them apart.
 */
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
  [
    "把{work}的长处用在{saturnName}的土星最较真的地方，难事还在，只是会变得有意思。",
    "Use what the {work} does well where Saturn in {saturnName} is strictest, and hard things will still be there, only more interesting.",
  ],
  [
    "{saturnName}的土星像一位话少的老师，{work}像你从小用惯的那支笔，这几页想看看，它们一起写得出什么。",
    "Saturn in {saturnName} is a teacher of few words, the {work} is the pen you've always used, and these pages look at what they can write together.",
  ],
  [
    "命盘里的{work}告诉你从哪儿下手，{saturnName}的土星告诉你哪儿急不得，先读这两处，别的就好懂了。",
    "The {work} in your pillars shows where to begin, Saturn in {saturnName} shows what can't be rushed, and once you've read about these two, the rest is easy.",
  ],
  [
    "有些事你一学就会，那是{work}，有些事学了又学，那是{saturnName}的土星，两种都值得你花时间。",
    "Some things you learn at once, thanks to the {work}, some you learn over and over, thanks to Saturn in {saturnName}, and both are worth your time.",
  ],
];

/**
 * Titles stand alone, so they carry no final punctuation. Most have no slots, but "The Sky of
 * {birthday}" does, so titles must go through the same filling as the text; the test reads titles
 * along with the content and would find the braces. It also looks for repeats across the whole
 * report, so no two chapters should be able to draw the same title. With four choices for `sky`
 * and two for each of the other five keys, independent draws give 4 × 32 = 128 sets of titles.
 */
export const chapterTitles = {
  sky: [
    ["同一片天", "One Sky, Two Calendars"],
    ["{birthday}的天空", "The Sky of {birthday}"],
    ["抬头看一眼", "Look Up Once"],
    ["那天的星星", "Where Everything Stood"],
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
