/*
 * Supplies the fixed sentences that frame one reader's book, each as a Chinese half followed by
 * its English half. Names in braces are gaps for the caller to fill, and both halves of a pair
 * carry the same gaps, so one set of values serves either language. The Chinese closings write 日
 * after `{day}` themselves, so the value must come without it. Milestones run from the largest day
 * count down: a search from the top that stops at the first count already reached passes 1000 and
 * 365 on day 250 and lands on 200. Before day 1 no milestone applies.
 */
import type { Pair } from "#/backend/texts/choose";

// How the book begins, and what it says after so many days.

/** `{pillars}` names all pillars, as far as they are known. */
export const openings: readonly Pair[] = [
  [
    "{pillars}：你出生的那一刻，老历法就是这样写的",
    "{pillars}: this is how the old calendar writes down the moment you were born",
  ],
  [
    "你的生日翻成老历法，是{pillars}，这本书就从这几个字读起",
    "In the old calendar your birthday reads {pillars}, and this book begins with those few characters",
  ],
  [
    "身份证上写的是日期，这里写的是{pillars}，说的是同一个你",
    "Your passport has a date, this book has {pillars}, and both of them mean you",
  ],
  [
    "记得你生日的人不少，知道它还能写成{pillars}的，大概没有几个",
    "Plenty of people remember your birthday, and hardly any know that it can also be written {pillars}",
  ],
  [
    "翻到你出生的那一页，老历法写着{pillars}",
    "Turn to the page of your birth in the old calendar, and it says {pillars}",
  ],
  [
    "{pillars}，念出来像一句暗号，对上的人是你",
    "{pillars}: read aloud it sounds like a password, and you're the one it lets in",
  ],
  [
    "那天的天气也许没人记得了，老历法还记得它叫{pillars}",
    "Nobody may remember the weather that day, but the old calendar remembers that it was {pillars}",
  ],
  [
    "要是给你出生的时刻写个地址，就是{pillars}",
    "If the moment you were born had an address, it would be {pillars}",
  ],
  [
    "你过了这么多次生日，也许还没见过它的老写法：{pillars}",
    "After all those birthdays, you may never have seen how yours used to be written: {pillars}",
  ],
  [
    "先认几个字：{pillars}，它们和你同一天来的",
    "Before we start, meet {pillars}, who arrived on the same day as you",
  ],
];

/** `{most}` and `{least}` are the elements that show most and least; `{stem}` is the day stem. */
export const balances: readonly Pair[] = [
  [
    "代表你的是{stem}，命盘里{most}最多，{least}最少：多的是你做惯了的，少的是你羡慕别人的",
    "You are {stem}, in a chart with plenty of {most} and little {least}: the first is what comes easily to you, the second what you admire in others",
  ],
  [
    "{stem}是你，{most}是你随手就有的，{least}是你得写在购物单上的",
    "{stem} stands for you, {most} is what you always have in the house, and {least} is what you have to put on the shopping list",
  ],
  [
    "如果命盘是一间厨房，{stem}就是掌勺的你，{most}堆满了架子，{least}只剩罐底一点",
    "If your chart were a kitchen, {stem} would be you at the stove, with shelves full of {most} and one last spoonful of {least}",
  ],
  [
    "你是{stem}，{most}够分给一屋子人，{least}常要向朋友借，难怪你的朋友和你都不太像",
    "You are {stem}, with enough {most} for a whole room, and you borrow your {least} from friends, which may be why so few of them are like you",
  ],
  [
    "你是{stem}，一紧张就拿出更多的{most}，其实那时候差的往往是一点{least}",
    "You are {stem}, and when you get nervous you reach for more {most}, when a little {least} would do the trick",
  ],
  [
    "你是{stem}，{most}从来不缺，{least}来的时候，你会特别珍惜",
    "You're {stem}, never short of {most}, and all the happier when some {least} comes along",
  ],
  [
    "如果命盘是一支乐队，{stem}在唱，{most}最响，{least}在后排轻轻敲",
    "If your chart were a band, {stem} would be singing, {most} would be the loudest, and {least} would be tapping softly in the back",
  ],
  [
    "你是{stem}，出门{most}带了三份，{least}忘在了家里",
    "You're {stem}, and you've packed three helpings of {most} and left the {least} at home",
  ],
  [
    "你是{stem}，{most}给得大方，{least}收得小心",
    "You're {stem}, generous with your {most} and careful with your {least}",
  ],
  [
    "别人先看见你的{most}，熟了才认得{stem}，再熟一点，才知道你惦记着{least}",
    "People notice your {most} first, then get to know {stem}, and only old friends find out how fond you are of {least}",
  ],
];

/** How it leads over to the cards; any of the wishes below can follow. */
export const closings: readonly Pair[] = [
  ["下面五张卡片写的是{day}日出生的你", "The five cards below are about you, born on a {day} day"],
  [
    "后面写的都是小事，{day}日的你本来就藏在小事里",
    "What follows is all small things, because that's where your {day} day shows",
  ],
  ["这是{day}日的一张速写，不是鉴定书", "This is a quick sketch of a {day} person, not a verdict"],
  [
    "{day}日出生的人不少，这样过日子的只有你一个",
    "Many people are born on a {day} day, and only one of them is you",
  ],
  [
    "五张卡片像五面小镜子，照的都是{day}日的你",
    "The cards below are five small mirrors for one {day} person",
  ],
];

/**
 * These finish a sentence that a closing has begun. Closings end without a stop, and the English
 * wishes start in lower case, so whoever joins them has to supply the mark between the two and the
 * one at the end. Any of the 5 closings can meet any of the 11 wishes, which makes 55
 * combinations, so a new wish has to read well after each closing and must not lean on one of
 * them. Wishes have no gaps to fill. One of them names the card “雷区”, minefields in English, and
 * has to change if that card is renamed.
 */
export const wishes: readonly Pair[] = [
  ["哪一句像，就在心里折个角", "when a line fits, fold down its corner in your mind"],
  ["读到不像的地方，信你自己", "where a line doesn't fit, trust yourself"],
  ["不按顺序读，先翻“雷区”也行", "read the cards in any order, minefields first if you like"],
  [
    "读完拿给最熟的朋友看看，问问像不像",
    "when you're done, ask your oldest friend if this person looks familiar",
  ],
  [
    "过半年再来翻一次，你大概会在别的句子上停下来",
    "come back in half a year, and you'll probably stop at other lines",
  ],
  ["慢慢读，一天一张也够", "take your time, one card a day is plenty"],
  ["让你笑出来的那一句，多半最准", "the line that makes you laugh is probably the truest"],
  [
    "想反驳的那一句，记下来，过两天再看",
    "if you want to object to a line, write it down and look again in two days",
  ],
  ["哪张卡片让你想起一个人，就发给那个人看", "if a card reminds you of somebody, pass it on"],
  ["带着好奇读就好，没有考试", "read on out of curiosity, there won't be a test"],
  [
    "有一句想不通就先放着，也许哪天在路上遇见",
    "if a line makes no sense, leave it, and one day you may run into it on the street",
  ],
];

/** From so many days on. */
export const milestones: readonly { days: number; line: Pair }[] = [
  {
    days: 1000,
    line: ["一千天了，这本书翻到哪一页，你心里有数", "A thousand days: you know which page it falls open at"],
  },
  { days: 365, line: ["四季一起走过了一遍", "You've been through all four seasons together"] },
  {
    days: 200,
    line: ["两百天，旧句子读出了新意思", "Two hundred days: old lines begin to say new things"],
  },
  { days: 100, line: ["一百天，藤爬过了窗台", "A hundred days: the vine has reached the windowsill"] },
  { days: 30, line: ["月亮圆过一回了", "The moon has been full once"] },
  { days: 7, line: ["一个星期，书页刚刚服帖", "One week: the pages are just starting to lie flat"] },
  { days: 1, line: ["墨还是新的", "The ink is still fresh"] },
];
