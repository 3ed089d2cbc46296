/*
 * Holds sentence templates, Chinese first and English second, that compare two charts by element,
 * melodic name and birthday. The words in braces match the keys that wordsOf in meeting.ts builds,
 * so a placeholder must be spelled like its key there. wordsOf also looks up the manners below and
 * hands them on as {manner} and {other_manner}. Its single {wish} is match.gets if there is one
 * and match.gives otherwise, so the lines under gives are true just when gets is undefined.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/** What the fullest element of a chart does there; it ends a sentence or stands in its middle. */
export const elementManners: Record<ElementKey, Pair> = {
  wood: ["先往高处看一眼", "looking up"],
  fire: ["先把灯点上", "lighting a lamp"],
  earth: ["先把脚下踩实", "testing the ground"],
  metal: ["先把话说清楚", "getting things clear"],
  water: ["先往深处想一层", "going a layer deeper"],
};

/**
 * The split follows isOneFullest of a Meeting. Lines under same name one element for both charts
 * and mustn't use {other_most}; lines under different name both, and would contradict themselves
 * if the two were equal. If the reader has most wood and the other chart most fire, the third of
 * them sets "looking up" against "lighting a lamp". Each English line puts its manner after "by",
 * which is why the English manners are -ing forms, while the Chinese ones are verb phrases that
 * follow words such as 会 or 遇事.
 */
export const fullestLines: Record<"same" | "different", readonly Pair[]> = {
  same: [
    [
      "两张盘里最多的都是{most}，遇到事情，都会{manner}。",
      "{most} is the fullest element in both charts, and it starts everything by {manner}.",
    ],
    [
      "把五行数一数，两张盘都是{most}最多，难怪有些地方一看就眼熟。",
      "Count the elements, and {most} comes first in both charts. No wonder some things look familiar.",
    ],
    [
      "你和{name}的盘里，{most}都占了大头，两个人大概都习惯{manner}。",
      "{most} takes up the most room in your chart and in theirs, so you probably both begin by {manner}.",
    ],
    [
      "要是把两张盘叠在一起看，{most}的地方几乎重合，那是你们最像的一处。",
      "Lay one chart over the other, and the {most} lines up: that's where you're most alike.",
    ],
  ],
  different: [
    [
      "你盘里{most}最多，遇事{manner}；{name}盘里{other_most}最多，遇事{other_manner}。",
      "Your fullest element is {most}, which starts by {manner}. Theirs is {other_most}, which starts by {other_manner}.",
    ],
    [
      "论五行，你多的是{most}，{name}多的是{other_most}，两张盘凑在一起，比各自单看热闹。",
      "You have plenty of {most}, they have plenty of {other_most}, and the two charts are livelier together than apart.",
    ],
    [
      "遇到同一件事，你的{most}会{manner}，{name}的{other_most}会{other_manner}。",
      "Give both charts the same problem: your {most} starts by {manner}, their {other_most} by {other_manner}.",
    ],
    [
      "你的底色是{most}，{name}的是{other_most}，同一个故事，你们会从不同的地方讲起。",
      "Your chart is mostly {most}, theirs mostly {other_most}: you'd tell the same story from different ends.",
    ],
    [
      "{most}在你盘里说了算，{other_most}在{name}盘里说了算，真坐到一起，话题不会少。",
      "{most} has the say in your chart, {other_most} in theirs, and you'd hardly run out of things to discuss.",
    ],
  ],
};

/** What one chart has in plenty and the other asks for. */
export const exchangeLines: Record<"gets" | "gives", readonly Pair[]> = {
  gets: [
    [
      "你的盘里喜{wish}，{name}的盘里正好有很多。",
      "{wish} does your chart good, and theirs has plenty of it.",
    ],
    [
      "你喜{wish}，{name}多{wish}，这个人的故事值得放在手边。",
      "Your chart likes {wish}, and theirs is full of it: a life story worth keeping within reach.",
    ],
    [
      "{name}盘里富余的{wish}，恰好是你盘里想添的那一样。",
      "Their chart has {wish} to spare, which is just what yours would like more of.",
    ],
  ],
  gives: [
    ["{name}的盘里喜{wish}，你这里倒有富余。", "{wish} does their chart good, and you have some to spare."],
    [
      "你盘里的{wish}多，正是{name}命盘喜欢的那一样：早生些年，你会是受欢迎的客人。",
      "You have plenty of {wish}, just what their chart likes. Born earlier, you'd have been a welcome guest.",
    ],
    [
      "{name}喜{wish}，你多{wish}，这一回是你有东西可以给名人。",
      "Their chart likes {wish}, and yours is full of it. For once, you're the one with something to offer a celebrity.",
    ],
    [
      "{name}的盘里想多一点{wish}，你正好带着。",
      "Their chart would welcome more {wish}, and you happen to carry it.",
    ],
  ],
};

/** The melodic elements of the two day pillars. */
export const soundLines: Record<"same" | "different", readonly Pair[]> = {
  same: [
    [
      "你们日柱的纳音都是{own_sound}，像同一支曲子，换了两个人唱。",
      "Every pair of characters has a melodic name, and you share yours: {own_sound}. One tune, two voices.",
    ],
    [
      "翻开纳音表，你和{name}的日柱写在同一行：{own_sound}。",
      "In the table of melodic names, your day pillars stand on the same line: {own_sound}.",
    ],
  ],
  different: [
    [
      "你的日柱纳音{own_sound}，{name}的是{other_sound}，两个名字放在一起，像半句诗。",
      "Your day pillar is called {own_sound}, theirs {other_sound}. Together, that's nearly a line of verse.",
    ],
    [
      "古人给每对干支配了一幅画：你是{own_sound}，{name}是{other_sound}，可以挂在同一面墙上。",
      "The old books give each day pillar a picture. Yours is {own_sound}, theirs {other_sound}: two frames for one wall.",
    ],
    [
      "纳音里，你是{own_sound}，{name}是{other_sound}，同一天生日，风景不同。",
      "By their melodic names, your day is {own_sound} and theirs {other_sound}: one birthday, two landscapes.",
    ],
    [
      "给日柱起个别号的话，你叫{own_sound}，{name}叫{other_sound}，都是老书里现成的。",
      "If day pillars had nicknames, yours would be {own_sound} and theirs {other_sound}. The old books chose them long ago.",
    ],
    [
      "一边是{own_sound}，一边是{other_sound}：照纳音画一张明信片，你和{name}各占一半。",
      "{own_sound} on one side, {other_sound} on the other: your two days would make a fine postcard.",
    ],
    [
      "你的日柱唱的是{own_sound}，{name}的唱的是{other_sound}，纳音本来就是拿音律起的名。",
      "Your day pillar sings of {own_sound}, theirs of {other_sound}. Such names come from an old theory of musical notes.",
    ],
  ],
};

/**
 * These lines differ in what they need. {gap} and {own_year} exist when the reader was born more
 * than one year later: 1990 against 1900 gives a gap of 90, but 1901 against 1900 gives neither
 * word. {month_branch} exists when both month pillars share their branch, which the same birthday
 * doesn't guarantee, because solar terms can shift by a day between years. The last line needs
 * {name} alone, so it still fits when the other words are absent. A new line that leans on such a
 * fact should name its placeholder, so that the absent word shows the line doesn't apply.
 */
export const birthdayLines: readonly Pair[] = [
  [
    "你们出生时，太阳都在{sign}，只是中间又绕了{gap}圈。",
    "The sun stood in {sign} for both of you. It just went around {gap} times in between.",
  ],
  [
    "{year}年和{own_year}年，太阳走到同一个地方，先后迎来了你们两位。",
    "In {year} and again in {own_year}, the sun came to the same spot, and one of you arrived.",
  ],
  [
    "月柱的地支都是{month_branch}，你们生在同一段节气里，窗外的天色大概差不多。",
    "Your month pillars share the branch {month_branch}: the same stretch of the solar year, and much the same light outside.",
  ],
  [
    "你和{name}在日历上是同一格，提醒别人记住你的生日时，多了一个说法。",
    "You and {name} share a square on the calendar, which gives people one more way to remember your birthday.",
  ],
];
