import type { BilingualText } from "#/contract/common";
import type { ChapterMeta, ChapterNumber, Family, ReadingPath } from "./records";

export const CHAPTER_META: Readonly<Record<ChapterNumber, ChapterMeta>> = {
  "00": {
    key: "guide",
    legacy: [],
    family: "rational",
    icon: "🧭",
    minutes: 5,
    source: "00-总目录与阅读指南",
    chart: "rational-layers",
    short: { zh: "总目录与阅读指南", en: "Contents & Reading Guide" },
    subtitleEn:
      "Two systems, nine chapters and six ways through them. The library tells where the arts come from and how they are worked; it passes no verdict on anybody's fate.",
    summary: {
      zh: "这座书库有什么、怎样排布，从哪一篇读起最合适。",
      en: "What the library holds, how it is arranged, and where to begin.",
    },
  },
  "01": {
    key: "calendar",
    legacy: ["Calendar"],
    family: "east",
    icon: "🗓",
    minutes: 16,
    source: "01-历法基础-阴阳合历",
    chart: "li-run",
    short: { zh: "历法基础 · 阴阳合历", en: "Calendars · Lunisolar" },
    subtitleEn:
      "How one calendar keeps step with both the moon and the sun, and how sixty pairs of signs came to name every year, month, day and hour.",
    summary: {
      zh: "一部历法如何同时追上月亮与太阳，干支又怎样为年月日时命名。",
      en: "How one calendar follows both moon and sun, and how stems and branches name the time.",
    },
  },
  "02": {
    key: "bazi",
    legacy: ["Bazi"],
    family: "east",
    icon: "🀄",
    minutes: 22,
    source: "02-八字四柱命理",
    chart: "wuxing-cycle",
    short: { zh: "八字四柱命理", en: "Bazi · Four Pillars" },
    subtitleEn:
      "Eight characters for one moment of birth: who devised them, what the tradition reads in them, and how a chart is cast by hand.",
    summary: {
      zh: "从三命到子平，八个字如何排出、如何被解读，又出自哪些人之手。",
      en: "How eight characters are cast and read, and the people who shaped the method.",
    },
  },
  "03": {
    key: "jieqi",
    legacy: ["Jieqi"],
    family: "east",
    icon: "🌤",
    minutes: 13,
    source: "03-二十四节气",
    chart: "jieqi-wheel",
    short: { zh: "二十四节气", en: "The 24 Solar Terms" },
    subtitleEn:
      "The year cut into twenty-four steps by the sun alone: measured with a pole and its shadow, sung by farmers, and still kept today.",
    summary: {
      zh: "太阳每走十五度便是一个节气：从立竿测影到今天的国家标准。",
      en: "A new term for every fifteen degrees of the sun, from shadow poles to a national standard.",
    },
  },
  "04": {
    key: "liuyao",
    legacy: ["Liuyao"],
    family: "east",
    icon: "☯",
    minutes: 21,
    source: "04-六爻与易经",
    chart: "bagua-tree",
    short: { zh: "六爻与易经", en: "LiuYao & the I Ching" },
    subtitleEn:
      "Broken and unbroken lines, six to a figure. How a Bronze Age manual of questions became a book of philosophy, and how coins came to stand in for yarrow.",
    summary: {
      zh: "从蓍草到铜钱，六十四卦怎样由问事之书长成一部哲学。",
      en: "From yarrow stalks to coins: how sixty-four hexagrams grew from oracle to philosophy.",
    },
  },
  "05": {
    key: "hepan",
    legacy: ["Hepan"],
    family: "east",
    icon: "💞",
    minutes: 13,
    source: "05-合盘与缘分",
    chart: "zodiac-matrix",
    short: { zh: "合盘与缘分", en: "Synastry & Affinity" },
    subtitleEn:
      "Why families once laid two birth dates side by side, what the old rules compare, and what they cannot say about two living people.",
    summary: {
      zh: "生肖、八字与东西四命怎样比对两个人，又为什么替代不了相处。",
      en: "How the old rules compare two birth dates, and why they can't stand in for knowing someone.",
    },
  },
  "06": {
    key: "culture",
    legacy: [],
    family: "rational",
    icon: "⚖",
    minutes: 10,
    source: "06-文化价值与理性认知",
    chart: "rational-layers",
    short: { zh: "文化价值与理性认知", en: "Culture & Rational Reading" },
    subtitleEn:
      "How to hold everything the other chapters tell: what is philosophy, what is astronomy, what is habit of mind, and what should be left behind.",
    summary: {
      zh: "这些学问里，什么经得起检验，什么值得留下，什么应当放下。",
      en: "What in these arts stands up to scrutiny, what is worth keeping, and what to leave behind.",
    },
  },
  "07": {
    key: "appendix",
    legacy: [],
    family: "appendix",
    icon: "📖",
    minutes: 12,
    source: "07-附录-术语总表与参考资料",
    chart: "term-ratio",
    short: { zh: "附录 · 术语总表", en: "Appendix · Glossary" },
    subtitleEn: "Every term in a line, the people in order of their time, and the books behind the chapters.",
    summary: {
      zh: "一行讲清一个术语，并附人物年表与核心书目。",
      en: "Each term in a line, with a chronology of people and a core bibliography.",
    },
  },
  "08": {
    key: "tarot",
    legacy: [],
    family: "west",
    icon: "🃏",
    minutes: 29,
    source: "08-塔罗占卜",
    chart: "tarot-deck",
    short: { zh: "西方塔罗占卜", en: "Western Tarot" },
    subtitleEn:
      "Seventy-eight cards that began as a game. The true history first, then the deck, the spreads, and how to use them as questions rather than answers.",
    summary: {
      zh: "先更正流传最广的起源传说，再讲牌的结构、牌阵与读法。",
      en: "First the origin legend is put right; then come the deck, the spreads and how they are read.",
    },
  },
};

/** English headings of the sections, by section key. */
export const SECTION_TITLES_EN: Readonly<Record<string, string>> = {
  "calendar.1.1": "Why it all starts with the calendar",
  "calendar.1.2": "Two clocks in one calendar",
  "calendar.1.3": "From watching the sky to a standard",
  "calendar.1.4": "Stems and branches in full",
  "calendar.1.5": "True solar time and local time",
  "calendar.1.6": "Seven people who kept the time",
  "calendar.1.7": "The chapter in brief",
  "bazi.2.1": "What a chart is",
  "bazi.2.2": "How the art grew",
  "bazi.2.3": "The core theory",
  "bazi.2.4": "Casting a chart in seven steps",
  "bazi.2.5": "One chart, worked through",
  "bazi.2.6": "Ten authors and practitioners",
  "bazi.2.7": "The chapter in brief",
  "jieqi.3.1": "From a shadow pole to world heritage",
  "jieqi.3.2": "The sun's path in degrees",
  "jieqi.3.3": "All twenty-four terms",
  "jieqi.3.4": "Sectional terms, median terms, leap months",
  "jieqi.3.5": "Solar terms in chart reading",
  "jieqi.3.6": "Songs and memory aids",
  "jieqi.3.7": "Six people behind the terms",
  "jieqi.3.8": "Quick reference",
  "jieqi.3.9": "The chapter in brief",
  "liuyao.4.1": "One classic, three layers",
  "liuyao.4.2": "How the Changes came about",
  "liuyao.4.3": "Lines, trigrams and what they stand for",
  "liuyao.4.4": "The sixty-four hexagrams",
  "liuyao.4.5": "Six-line divination in practice",
  "liuyao.4.6": "The ideas behind the lines",
  "liuyao.4.7": "Nine people of the Changes",
  "liuyao.4.8": "The chapter in brief",
  "hepan.5.1": "What compatibility reading is",
  "hepan.5.2": "From six rites to the marriage letter",
  "hepan.5.3": "Matching by zodiac animal",
  "hepan.5.4": "Matching by four pillars",
  "hepan.5.5": "East and West life groups",
  "hepan.5.6": "What affinity means today",
  "hepan.5.7": "How this library speaks of couples",
  "hepan.5.8": "The chapter in brief",
  "culture.6.1": "The philosophical foundations",
  "culture.6.2": "A modern scientific audit",
  "culture.6.3": "What the arts are worth today",
  "culture.6.4": "A guide to rational use",
  "culture.6.5": "The limits of their age",
  "culture.6.6": "Coda: the arts in their place",
  "culture.6.7": "The chapter in brief",
  "appendix.s1": "Appendix A: Glossary",
  "appendix.s2": "Appendix B: Chronology of people",
  "appendix.s3": "Appendix C: Core bibliography",
  "tarot.8.0": "First, a legend to put right",
  "tarot.8.1": "What tarot is",
  "tarot.8.2": "From card game to occult tool",
  "tarot.8.3": "The deck and its meanings",
  "tarot.8.4": "How the cards are used",
  "tarot.8.5": "Tarot beside the Eastern arts",
  "tarot.8.6": "Why tarot feels accurate",
  "tarot.8.7": "People of the tarot",
  "tarot.8.8": "Using it sensibly",
  "tarot.8.9": "The chapter in brief",
  "guide.一": "What this library is",
  "guide.二": "The nine chapters",
  "guide.三": "Six ways to read",
  "guide.四": "Principles and disclaimer",
  "guide.五": "Terms by field",
};

export const READING_PATHS: readonly ReadingPath[] = [
  {
    id: "A",
    title: { zh: "从零开始", en: "Starting from zero" },
    chain: ["jieqi", "calendar", "bazi", "liuyao", "culture"],
    note: {
      zh: "从日历上的节气走进符号系统，最后退后一步，看清它的边界。",
      en: "From the solar terms on every calendar into the symbols, then a step back to see their limits.",
    },
  },
  {
    id: "B",
    title: { zh: "我的四柱怎么来", en: "Where my pillars come from" },
    chain: ["calendar", "jieqi", "bazi"],
    note: {
      zh: "年、月、日、时各由什么决定，读完可以自己排一张盘。",
      en: "What settles the year, month, day and hour. Then you can cast a chart by hand.",
    },
  },
  {
    id: "C",
    title: { zh: "文化与哲学", en: "Culture and philosophy" },
    chain: ["liuyao", "culture", "bazi"],
    note: {
      zh: "先读《易》的思想，再读今人怎么看，最后认识那些写书的人。",
      en: "The thought of the Changes first, then how to see it today, then the people who wrote the books.",
    },
  },
  {
    id: "D",
    title: { zh: "轻松看缘分", en: "Affinity, taken lightly" },
    chain: ["hepan", "culture"],
    note: {
      zh: "合盘从哪里来、怎么看，以及它说不了什么。",
      en: "Where matching came from, how it is read, and what it can't tell.",
    },
  },
  {
    id: "E",
    title: { zh: "西方这一支", en: "The Western line" },
    chain: ["tarot", "culture", "liuyao"],
    note: {
      zh: "塔罗自成一体；读完再翻六爻，看两种提问方式有何不同。",
      en: "Tarot on its own terms. Then open the six lines and compare two ways of asking.",
    },
  },
  {
    id: "F",
    title: { zh: "三节读懂塔罗", en: "Tarot in three sections" },
    chain: ["tarot"],
    note: {
      zh: "只读 8.0、8.1、8.2：传说、定义、历史。",
      en: "Read only 8.0, 8.1 and 8.2: the legend, the definition, the history.",
    },
  },
];

export const FAMILY_ORDER: readonly Family[] = ["east", "west", "rational", "appendix"];

export const FAMILY_TITLES: Readonly<Record<Family, BilingualText>> = {
  east: { zh: "东方命理", en: "Eastern Destiny Arts" },
  west: { zh: "西方塔罗", en: "Western Tarot" },
  rational: { zh: "理性与认知", en: "Rational Reading" },
  appendix: { zh: "工具与附录", en: "Reference" },
};

export const FAMILY_NOTES: Readonly<Record<Family, BilingualText>> = {
  east: {
    zh: "历法、八字、节气、六爻、合盘——同一套符号系统的五个切面。",
    en: "Calendars, Bazi, solar terms, LiuYao, synastry — five faces of one symbol system.",
  },
  west: {
    zh: "塔罗自成体系，与前五章并列呈现、不混合使用。",
    en: "Tarot stands on its own, presented alongside — never blended with — the Eastern chapters.",
  },
  rational: {
    zh: "哲学底座、科学审视与使用边界。",
    en: "Philosophical roots, a scientific audit and the boundaries of use.",
  },
  appendix: {
    zh: "术语速查、人物年表与核心书目。",
    en: "Glossary, chronology and core bibliography.",
  },
};
