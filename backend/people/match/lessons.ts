/*
 * Explains, in one short text each, the ties that two charts can have, along with general facts
 * about charts. The first two tables are read by the tie between the day stems or the day
 * branches, and Record makes the compiler ask for a text for each tie; the list at the end depends
 * on no tie. Directions are told from the reader's side: for a reader of Wood, Water feeds it and
 * is taking, Earth is controlled by it and is leading, and Metal controls it and is led.
 */
import type { BranchTie, StemTie } from "#/backend/chart/match";
import type { Pair } from "#/backend/texts/choose";

/** What these two charts can teach about charts; nobody has to know a word of it before. */
export const stemLessons: Record<StemTie, Pair> = {
  same: [
    "日干是命盘里代表自己的那个字。一共十个，轮流值日，所以每十天就有一天和你同干。",
    "The day stem is the character that stands for you. There are ten of them taking turns, so every tenth day shares yours.",
  ],
  sibling: [
    "每种五行都有一阴一阳两个天干，比如甲和乙都属木：一个像树，一个像藤。",
    "Each element has two stems, one yang and one yin. Jia and Yi, for example, are both Wood: one is a tree, the other a vine.",
  ],
  combining: [
    "天干有五合：甲己、乙庚、丙辛、丁壬、戊癸。每一对都隔着五位，脾气相反，偏偏坐得到一起。",
    "Five pairs of stems combine: Jia and Ji, Yi and Geng, Bing and Xin, Ding and Ren, Wu and Gui. The two are always five places apart and opposite in temper, and they get along anyway.",
  ],
  giving: [
    "五行一个养一个：木生火，火生土，土生金，金生水，水又生木。转一圈，谁都帮过人，也都被人帮过。",
    "The elements feed each other in a circle: Wood, Fire, Earth, Metal, Water, and back to Wood. By the end of a round, each has helped and been helped.",
  ],
  taking: [
    "生我的五行叫“印”，古人拿它比老师和屋檐：路要你自己走，雨它替你挡。",
    "The element that feeds yours is called the Resource. The old books compare it to a teacher, or a roof: you do the walking, and it keeps off the rain.",
  ],
  leading: [
    "我克的五行叫“财”，说的是你能经手、能安排的东西，不一定是钱。",
    "The element that yours controls is called Wealth. It means whatever you can handle and arrange, which doesn't have to be money.",
  ],
  led: [
    "克我的五行叫“官”，它像红绿灯：有时嫌它慢，可路口靠它才走得通。",
    "The element that controls yours is called the Officer. It works like a traffic light: slow at times, and the reason anyone gets across.",
  ],
};

/**
 * The numbers can be checked by counting the branches from Zi as 0. Joined pairs add up to 1 or
 * 13, which makes them mirror images: Zi 0 and Chou 1, Wu 6 and Wei 7. Allied ones are four apart,
 * as Shen 8, Zi 0 and Chen 4, and facing ones six apart. Traditional ties can overlap, as Si and
 * Shen both join and punish, but a BranchTie is a single value, so one lesson is told.
 */
export const branchLessons: Record<BranchTie, Pair> = {
  same: [
    "日支在日干的正下方，老书叫它“坐下”的那个字，看的是家里和身边的人。",
    "The day branch stands right below the day stem. The old books call it the seat, and read home and those closest to you from it.",
  ],
  joined: [
    "地支有六合：子丑、寅亥、卯戌、辰酉、巳申、午未。把十二支画成一圈，合的两个正好左右对称。",
    "Six pairs of branches join, such as Zi and Chou or Wu and Wei. Draw all twelve in a circle, and each pair stands like a thing and its reflection.",
  ],
  allied: [
    "三合是每隔四位的三个地支，比如申子辰。画在钟面上，正好是一个等边三角形。",
    "An alliance is made of three branches, four places apart, such as Shen, Zi and Chen. On a clock face, they form a perfect triangle.",
  ],
  facing: [
    "地支两两相对叫“冲”，比如子和午。传统说它主动：搬家、出门、换个想法，都算。",
    "Branches that face each other, such as Zi and Wu, are said to clash. Tradition reads it as movement: a new home, a trip, a change of mind.",
  ],
  rubbing: [
    "地支之间还有“刑”和“害”，说的是小摩擦。老书写得吓人，其实多半是提醒你把话说明白。",
    "Some branches punish or harm each other, which sounds worse than it is. It stands for small frictions, and mostly tells you to speak plainly.",
  ],
  apart: [
    "十二地支里，大多数两两之间没有特别的关系。没有缘由，也可以做朋友。",
    "Many branches have no special tie to each other at all. One can be friends without a reason.",
  ],
};

/**
 * These hold for any two charts, but two of them need words filled in: {name} and {own_sound}. The
 * first rests on 365 = 6 × 60 + 5: a day pillar at place 58 of the sixty moves to 63, which wraps
 * round to 3, or to 4 across a leap day. The fourth agrees with isOneSound in meeting.ts, where
 * halving the place of a day pair leaves thirty names: 10 and 11 both give 5, but 12 gives 6.
 */
export const lessons: readonly Pair[] = [
  [
    "一年三百六十五天，比六个六十天多出五天，所以同一个生日，日柱每年往后挪五位，过了闰日再多挪一位。",
    "A year is six rounds of sixty days and five days more. That's why the day pillar of a birthday moves on by five places a year, and by six across a leap day.",
  ],
  [
    "{name}的出生时辰没有可靠记录，所以盘上只有三柱。八字少两个字，日主照样看得清。",
    "Nobody knows for sure at what hour {name} was born, so that chart has three pillars. Two characters are missing, and the day stem is as clear as ever.",
  ],
  [
    "天干十个，地支十二个，配来配去只有六十对，因为阳干只配阳支，阴干只配阴支。",
    "Ten stems and twelve branches make only sixty pairs, not a hundred and twenty: yang goes with yang, and yin with yin.",
  ],
  [
    "六十对干支两两一组，共用一个纳音。你的日柱叫{own_sound}，这样的名字一共三十个。",
    "The sixty pairs share thirty melodic names, two by two. The one of your day pillar is {own_sound}.",
  ],
  [
    "五行的“行”是走动的意思，所以木不只是木头，更像春天里往上长的那股劲。",
    "The word for the five elements really means five ways of moving. Wood isn't so much timber as whatever pushes up in spring.",
  ],
  [
    "命盘里的月份不从初一算起，而从节气算起：立春、惊蛰、清明，一个节换一根月柱。",
    "In a chart, months don't begin on the first. They begin with solar terms such as Start of Spring, Awakening of Insects and Clear and Bright.",
  ],
];

/** For those whose birth the sources tell by the older calendar. */
export const oldCalendarLesson: Pair = [
  "资料里，{name}的生日记作儒略历{old_date}。换算成今天用的公历，才和你同一天。",
  "The sources give {name}'s birthday as {old_date}, by the Julian calendar. In the one we use today, it's yours.",
];
