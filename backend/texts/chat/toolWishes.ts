/*
 * Turns a chat message into a link that opens one of six tools, or into a question for whatever is
 * still missing. The message is matched against the request patterns first, and failing that
 * against the question that the last answer put, so an open question lives in the wording of that
 * answer and in no other state here. The tool so found decides which parameters are read from the
 * text: birth dates, a family name, an occasion or a question. Complete parameters give a sentence
 * and a link, incomplete ones give a question, and a message that concerns no tool gives
 * undefined.
 */
import { isRealDate } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { toSimplified } from "#/backend/texts/question/simplified";
import type { ChatTool, ChatToolResult } from "#/contract/chat";
import { HourBranches } from "#/lore/hours";
import { solarToLunar } from "#/lore/lunar";
import type { Speaker } from "./speaker";

/** Words that ask for a tool, in lower case. */
const wishes: readonly (readonly [ChatTool, RegExp])[] = [
  [
    "naming",
    /(?<!(狗|猫|宠物|仓鼠|兔子?|鱼).{0,4})(起|取)(个|一个)?(什么(样的)?|好听?的?)?名字?|宝宝.{0,6}(名字|叫什么(好|合适)?[?？]*$)|\bbaby names?\b|\bnam(e|ing) (for )?(my|our|the|a) (\w+ )?(baby|son|daughter|child|kid)\b|\bname (my|our) baby\b/,
  ],
  [
    "compatibility",
    /合盘|合不合(适)?|配不配|八字.{0,4}合|(喜欢的人|对象|男(朋)?友|女(朋)?友|老公|老婆|他|她).{0,6}\d{2,4}年\d{1,2}月\d|我(俩|们).{0,6}(合适|般配)吗|\bcompatib\w+|\b(good|are (we|they) a) match\b|(我们|他们|座).{0,4}(合适|合|配)吗|\b(crush|boyfriend|girlfriend|husband|wife|he|she|partner)( is|'s| was)? (was )?born (on )?\w+ \d|\bcompare (our|the two|two) charts?\b/,
  ],
  [
    "date-selection",
    /择日|吉日|(今天|明天)(适合|宜|适不适合)(?!.{0,3}(什么|哪|干嘛)).{2,8}(吗|么|[?？])|(挑|选|看|定|找)一?个?.{0,8}(好|吉利的?)?日子|(哪|那)(一)?天.{0,6}(适合|合适|好|宜|比较好)|\b(is (today|tomorrow) )?(a |the )?(good|best|lucky|auspicious) (day|date)s? (for|to)\b|\bis (today|tomorrow) (a )?(good|lucky|auspicious) (for|to) (?!me\b)|\b(what|which) (day|date) (is|would be|should)\b|\b(pick|choose|find) (me )?a (good |lucky )?(day|date)\b/,
  ],
  [
    "tarot",
    /抽?(一)?张?塔罗牌?|抽(一)?(张|个)?牌|(帮|给|替)我抽(一)?张|\bdraw (me )?one for me\b|\b((draw|pull|read) (me )?(a |some |the |my )?)?(tarot( cards?| reading)?|(?<!(credit|debit|bank|business|gift|birthday|christmas) )cards(?! (were|are|got)))\b|\b(draw|pull) (me )?a card\b/,
  ],
  [
    "iching",
    /六爻|(起|卜|算|摇|占)(一)?(个)?卦|占卜|易经|\bi[- ]ching\b|\bcast (the )?(coins|lines)\b|\bhexagram\b/,
  ],
];

/**
 * Tried from the top against lower-case text, and the first match wins: "a trip after the wedding"
 * becomes a wedding. The pair holds the label that goes into the link, Chinese first and English
 * second, so the person's own wording is replaced by a fixed name. Stems without a closing \b,
 * such as "propos" and "renovat", take in every ending: proposal, proposing, renovation.
 */
const events: readonly (readonly [RegExp, Pair])[] = [
  [/结婚|婚礼|领证|\bwedding\b|\bget(ting)? married\b/, ["结婚", "a wedding"]],
  [/订婚|\bengagement\b|\bpropos/, ["订婚", "an engagement"]],
  [/搬家|入宅|搬(到|去)|\bmov(e|ing)\b/, ["搬家", "moving house"]],
  [
    /开业|开张|开店|\bopen(ing)?\b.*\b(shop|store|business|cafe|café|restaurant)\b/,
    ["开业", "opening a business"],
  ],
  [/装修|动工|\brenovat/, ["装修", "renovating"]],
  [/签约|签合同|\bsign(ing)?\b.*\b(contract|lease|deal)\b/, ["签约", "signing a contract"]],
  [/提车|买车|\bcar\b/, ["提车", "picking up a car"]],
  [/旅行|出行|出门|出差|\btrip\b|\btravel/, ["出行", "a trip"]],
  [/理发|剪头发|\bhaircut\b/, ["理发", "a haircut"]],
  [/手术|\bsurgery\b/, ["手术", "surgery"]],
  [/表白|告白|约会|\bdate with\b/, ["约会", "a date"]],
];

/**
 * The first match decides, so the order ranks the relations: "my husband's boss" is a spouse,
 * because that row comes before colleague. The keys go into the link as relationship_type. The
 * English words are in lower case and there's no i flag, so the text has to be in lower case as
 * well.
 */
const relations: readonly (readonly [string, RegExp])[] = [
  ["spouse", /老公|老婆|丈夫|妻子|结婚|\b(husband|wife|spouse|marry)\b/],
  ["lover", /男(朋)?友|女(朋)?友|对象|喜欢|恋|前任|\b(boyfriend|girlfriend|crush|ex|lover|dating)\b/],
  ["parent_child", /爸|妈|父|母|孩子|儿子|女儿|\b(mom|mum|dad|mother|father|son|daughter|child|kid)\b/],
  ["partner", /合伙|\bbusiness partner\b|\bcofounder\b/],
  ["colleague", /同事|老板|上司|\b(boss|colleague|coworker)\b/],
];

/**
 * The place in this list gives the number of the month, counted from 0. The three letters must
 * stay the same as the ones the two English date patterns capture, or the lookup fails.
 */
const months = "jan feb mar apr may jun jul aug sep oct nov dec".split(" ");

/**
 * Reads in UTC what was built with Date.UTC, so the time zone of the machine can't move a date by
 * a day. JavaScript counts months from 0, hence the 1 added.
 */
const ofDay = (date: Date) => ({
  year: date.getUTCFullYear(),
  month: date.getUTCMonth() + 1,
  day: date.getUTCDate(),
});

/** The Gregorian date of one in the lunar calendar, whose year begins at the end of January or later. */
function solarOf({ year, month, day }: { year: number; month: number; day: number }) {
  // The lunar conversion goes one way, from Gregorian to lunar, so the way back is a search
  // through candidates. Date.UTC carries days past the end of a month into the next ones, and 400
  // days from January 20 reach late February of the following year. That's needed because the
  // twelfth lunar month mostly falls there, and a year with a leap month has about 384 days.
  const days = Array.from({ length: 400 }, (_, at) => ofDay(new Date(Date.UTC(year, 0, 20 + at))));
  // The year has to be compared too: the first candidates may still belong to the lunar year
  // before, and the last ones to the year after. A leap month repeats the number of the month
  // before it, and leaving it out makes the answer the ordinary month. A day that the month
  // doesn't have, such as the 30th in a month of 29, finds nothing and gives undefined.
  return days.find((date) => {
    const lunar = solarToLunar(date.year, date.month, date.day);
    return lunar.year === year && lunar.month === month && lunar.day === day && !lunar.isLeap;
  });
}

/**
 * One such word anywhere in the text makes its date a lunar one. It's asked twice for the same
 * text: when the date is checked, and again when it's converted.
 */
const isLunar = (text: string) => /农历|阴历|旧历|\blunar\b/.test(text);

/** The first real birth date in a text, however it is written. */
function dateIn(text: string) {
  // Reading and converting are separate steps. writtenDate gives the numbers as they stand, and a
  // lunar date becomes Gregorian here, so what goes into a link is Gregorian. Undefined means that
  // no date was found, that it can't exist, or that the lunar year has no such day.
  const date = writtenDate(text);
  return date && isLunar(text) ? solarOf(date) : date;
}

/**
 * Gives the date as it was written, without turning a lunar one into a Gregorian one. Three
 * notations are tried: numbers with the year first, an English month before the day, and the day
 * before an English month. The month names are matched in lower case, so the text must come in
 * lower case.
 */
function writtenDate(text: string) {
  // "92年" is how most people say it, and Taiwan counts from 1912.
  const years = text.replace(/民国(\d{1,3})年/g, (_, year) => `${1911 + Number(year)}年`);
  // Two digits above 30 belong to the 1900s, the others to the 2000s: "92年3月" becomes 1992,
  // "05年3月" becomes 2005. The lookbehind keeps the last two digits of "1992年3月" from being taken
  // for a short year. Years of the Republic have already been given four digits above, so 民国81年
  // arrives here as 1992年 and stays that way.
  const full = years.replace(/(?<!\d)(\d\d)(?=年\d)/g, (_, year) =>
    Number(year) > 30 ? `19${year}` : `20${year}`,
  );
  // Takes 1992-3-4, 1992/03/04, 1992.3.4 and 1992年3月4日, with or without spaces. It runs on the
  // text with its years written out, since it needs four digits that begin with 19 or 20.
  const numbers = /((?:19|20)\d\d)\s*[-/.年]\s*(\d{1,2})\s*[-/.月]\s*(\d{1,2})/.exec(full);
  // Month first, as in "march 4th, 1992". Three letters are captured and [a-z]* passes over the
  // rest of the name, so "mar" and "march" give the same key.
  const named =
    /\b(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\.? (\d{1,2})(?:st|nd|rd|th)?,? ((?:19|20)\d\d)\b/.exec(
      text,
    );
  // Day first, as in "4th of march 1992". The groups come out as day, month, year, a different
  // order from the pattern above.
  const british =
    /\b(\d{1,2})(?:st|nd|rd|th)? (?:of )?(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*\.?,? ((?:19|20)\d\d)\b/.exec(
      text,
    );
  // An unknown or absent name has index -1 and so becomes month 0, which is no month in either
  // calendar.
  const month = (name = "") => months.indexOf(name) + 1;
  // Brings the three notations into one order: year, month, day. A date in numbers goes before a
  // named one, even if the named one stands earlier in the text.
  const found = numbers
    ? [numbers[1], numbers[2], numbers[3]]
    : named
      ? [named[3], month(named[1]), named[2]]
      : british
        ? [british[3], month(british[2]), british[1]]
        : [];
  // The captured parts are still strings, and Number turns "03" into 3. Without a match the list
  // is empty, and the three zeros go on to the check.
  const [year = 0, mon = 0, day = 0] = found.map(Number);
  // A lunar month can have 30 days, even the second one, which a Gregorian check would refuse. So
  // a lunar date is only held to months 1 to 12 and days 1 to 30 here, and solarOf finds out later
  // whether that day exists.
  const isKnown = isLunar(text) ? mon > 0 && mon < 13 && day > 0 && day < 31 : isRealDate(year, mon, day);
  return isKnown ? { year, month: mon, day } : undefined;
}

/** The hour of birth, as people say it; nothing when they don't. */
function hourIn(text: string) {
  // A traditional double hour is looked for first, and when there is one, digits elsewhere in the
  // text aren't read as an hour.
  const branch = /([子丑寅卯辰巳午未申酉戌亥])时/.exec(text)?.[1];
  // The name covers a span of time, and the second entry of its hours stands for all of it.
  if (branch) return HourBranches.find(({ zhi }) => zhi === branch)?.hours[1];
  // The part of the day is optional and the minutes are dropped. The :\d\d form also fits English
  // times, so "8:30 pm" matches here as well as in the English pattern.
  const zh = /(凌晨|早上|早晨|上午|中午|下午|傍晚|晚上|半夜)?(\d{1,2})(点|时|:\d\d)/.exec(text);
  const en = /\b(\d{1,2})(?::\d\d)? ?(am|pm|a\.m|p\.m)\b/.exec(text);
  // The number may come from the first pattern while am or pm comes from the second: "8:30 pm"
  // gives 8 here, and the "p" makes it 20 below. When neither pattern matches, Number(undefined)
  // is NaN, which fails every comparison that follows.
  const said = Number(zh?.[2] ?? en?.[1]);
  const isLater = /下午|傍晚|晚上/.test(zh?.[1] ?? "") || en?.[2]?.startsWith("p");
  // Twelve needs its own rule, since adding 12 to it would give 24. With am, or with 半夜, 凌晨 or 晚上,
  // it's hour 0, while 12 pm and 中午12点 stay 12.
  const isMidnight = said === 12 && (en?.[2]?.startsWith("a") || /半夜|凌晨|晚上/.test(zh?.[1] ?? ""));
  // 下午3点 gives 15 and 早上8点 stays 8. An hour already told on the 24-hour clock, as in 晚上20点, is
  // left alone because it isn't below 12.
  const hour = isMidnight ? 0 : isLater && said < 12 ? said + 12 : said;
  // NaN isn't below 24 either, so this one comparison turns away both impossible hours and texts
  // without any hour.
  return hour < 24 ? hour : undefined;
}

/**
 * Has two uses: it's half of the test for somebody else's chart, and it stands in as the pattern
 * of the request when that test or a follow-up leads to the bazi tool.
 */
const charts = /八字|命盘|命格|排盘|排个盘|(看|算|测|批).{0,6}命|\bcharts?\b|\bbazi\b|\bfour pillars\b/;
/**
 * Somebody other than the writer has to stand right before the word for the chart, as in 我妈的八字 or
 * "my sister's chart". A chart mentioned without such a person still counts when the text has a
 * birth date in it. Words about matching two people rule it out, so those texts go on to the
 * compatibility patterns.
 */
const others =
  /(妈|爸|爷爷|奶奶|外公|外婆|老公|老婆|男友|女友|朋友|对象|闺蜜|儿子|女儿|孩子|宝宝|弟弟?|妹妹?|哥哥?|姐姐?|同事|老板|别人|他|她)(的|们的)?(八字|命盘|命格|命)|\b(his|her|their|(my|a) \w+'s|someone else's|somebody else's) (birth )?chart\b/;
/** The chart of anybody but the one who writes. */
const asksOthersChart = (text: string) =>
  charts.test(text) &&
  !/合不|合吗|合盘|配|\b(match|compatib\w*|compare)\b/.test(text) &&
  (writtenDate(text) !== undefined || others.test(text));

/**
 * These sentences are also the memory of what was asked: grantWish looks for them word for word in
 * the last answer to learn which tool is waiting for a reply. A sentence must therefore belong to
 * one tool alone, and must not turn up in an answer that asks nothing. Once the wording changes, a
 * question asked in the old words is no longer recognized.
 */
const questions: Partial<Record<ChatTool, readonly Pair[]>> = {
  naming: [
    ["好呀，给宝宝起名。先告诉我，姓什么？", "A name, how lovely. What's the family name?"],
    ["姓氏我还没听清，再说一遍？就说姓。", "I didn't catch the family name. Just that one word?"],
  ],
  compatibility: [
    [
      "合盘要两个人的生日。对方是哪年哪月哪日生的？",
      "I need both birthdays for that. When was the other one born? Year, month and day.",
    ],
    [
      "还差对方完整的生日，像“1992年3月4日”这样就行。",
      "I still need their whole birthday, something like March 4, 1992.",
    ],
  ],
  "date-selection": [
    [
      "挑日子做什么用？搬家、结婚、开业，还是别的？",
      "A day for what? Moving, a wedding, opening a shop, something else?",
    ],
    ["告诉我是为哪件事挑的，两个字也行。", "Tell me what it's for. One word will do."],
  ],
  bazi: [
    [
      "好，排谁的盘都行。哪年哪月哪日生的？知道几点更好。",
      "Sure. When were they born? Year, month and day, and the hour if you know it.",
    ],
    [
      "还差完整的生日，像“1992年3月4日早上8点”这样。",
      "I still need the whole date, something like March 4, 1992, 8 a.m.",
    ],
  ],
  tarot: [
    [
      "好，先想一个问题。你最想问牌的是哪一件？",
      "All right. First, a question. What would you most like to ask the cards?",
    ],
    [
      "问题越具体，牌越好读。是关于谁，关于哪件事？",
      "The clearer the question, the better they read. Whom is it about, and what?",
    ],
  ],
  iching: [
    [
      "起卦前，先把要问的事说成一句话。是什么事？",
      "Before we cast, put it into one sentence. What is it about?",
    ],
    ["一卦只问一事。你想问哪一件？", "One casting, one question. Which one is yours?"],
  ],
};

/**
 * Said together with the link, when nothing is missing any more. The sentences state that a name,
 * a birthday or a question has been taken along, so they hold only once the parameters are there.
 * The type isn't partial, unlike that of the questions, so a new tool won't compile without its
 * lines.
 */
const doors: Record<ChatTool, readonly Pair[]> = {
  naming: [
    [
      "姓氏我带过去了，名字在门后面排着队呢。",
      "I've taken the family name along. The first names are lining up behind the door.",
    ],
  ],
  compatibility: [
    [
      "两个人的生日都放好了，推门就能看。分数只是个开场白，别拿去吵架。",
      "Both birthdays are in place, just open the door. The score is only a way to start talking. Don't bring it to a fight.",
    ],
  ],
  "date-selection": [
    [
      "宜忌我都翻好了，从下面进去挑。最好的日子，是两个人都请得到假的那天。",
      "I've opened the almanac at the right page, right below. The best day is still one you can both get off work.",
    ],
  ],
  tarot: [
    [
      "牌洗好了，问题也替你写上了。牌不预言，它只让你看清自己先看哪儿。",
      "The cards are shuffled, and I've written your question in. They don't foretell. They show you where you look first.",
    ],
    [
      "再抽也行，门还开着。同一个问题，隔一天再问，牌也要歇歇。",
      "The door's still open. For the same question, give it a day. Cards get tired, too.",
    ],
  ],
  iching: [
    [
      "铜钱在桌上，你的问题我写好了。卦不替你拿主意，只问你偏向哪边。",
      "The coins are on the table, and your question's written down. They won't decide for you. They'll ask which way you lean.",
    ],
    [
      "还想换个角度，就从这儿进去。看完记得，路还是你走。",
      "If you'd like another angle, it's through here. You're still the one who does the walking.",
    ],
  ],
  bazi: [
    ["整张盘在门后面，慢慢看。", "The whole chart is behind this door. Take your time."],
    ["盘还在老地方。", "The chart is where it was."],
  ],
};

/**
 * Gives the sentence alone. The link is built by whoever calls it, as grantWish does.
 */
export const openDoor = (speaker: Speaker, tool: ChatTool) => speaker.sayNext(doors[tool]);

/** What remains of a request when the request itself is taken out. */
function subjectOf(text: string, wish: RegExp) {
  // Letter stands for letter, so what is blotted out here can be taken out of what was written.
  const blot = (found: string) => "\0".repeat(found.length);
  // The wish pattern is rebuilt with "g" and "i" because it was written for one test on lower-case
  // text, and here every occurrence has to go, in whatever case. The order of the steps matters:
  // the request goes first, then polite openings, and the last pattern passes over the blots at
  // the start to reach the words that link a request to its subject. "Draw a card about my new
  // job" loses "Draw a card", then " about ", and leaves "my new job".
  const marked = toSimplified(text)
    .replace(new RegExp(wish.source, "gi"), blot)
    .replace(/^(fine|ok(ay)?|sure|all ?right|好吧|好|行吧?|那)[\s,，]+/i, blot)
    .replace(/^(请|麻烦)?(你)?(能不能|可不可以|可以)?(帮|给|替)?(我|忙)?(想)?/, blot)
    .replace(
      /\b(please|can you|could you|would you|help me|i('d| would) (like|want)( to)?|i want( to)?|for me|a reading)\b/gi,
      blot,
    )
    .replace(
      /^[\s\0,，。.!！~、]*(吧|呗|啊|呀)?[\s\0,，。.!！~、]*(看看|看一下|算算|问问|about|on|to see|and see|for)?[\s\0,，]*/i,
      blot,
    );
  // Picks the surviving letters from the original by their position, so capitals and traditional
  // characters come back as they were typed. This works as long as marked is exactly as long as
  // text. One blot too few or too many would shift everything after it.
  const rest = Array.from({ length: text.length }, (_, at) => (marked[at] === "\0" ? " " : text[at]))
    .join("")
    .replace(/\s+/g, " ")
    .trim();
  // What's left may be a mere particle or scrap. With a Chinese character in it three letters are
  // enough, otherwise it takes four.
  const shortest = /\p{Script=Han}/u.test(rest) ? 3 : 4;
  // Punctuation and spaces don't count toward the minimum. The empty string means that the request
  // named no subject, and callers then fall back on something else or ask. Longer subjects are cut
  // at 200.
  return (rest.match(/[\p{L}\p{N}]/gu)?.length ?? 0) >= shortest ? rest.slice(0, 200) : "";
}

/**
 * What grantWish knows about one message and its surroundings. The message comes in two forms
 * because patterns are tested on the one in lower case, while names, occasions and questions are
 * taken from the one that keeps its capitals.
 */
type Wish = {
  /** As it was written. */
  text: string;
  /**
   * The same message in lower case. Most patterns here have no i flag and would miss a capital.
   */
  lower: string;
  /** What they said just before. */
  before: string;
  /** What they asked last. */
  question: string;
  /**
   * The birthday of the one who writes, which becomes person A in a compatibility link. Without it
   * the link carries the other person alone, and nobody is asked for it here.
   */
  birth?: { year: number; month: number; day: number };
  /** Opened with the answer before. */
  lastTool?: ChatTool;
};

/**
 * 女 already covers 女儿, but 儿子 has no 男 in it and needs its own entry. Female is tested first, so a
 * text with words for both gives female, and one with neither gives undefined.
 */
export const genderIn = (text: string) =>
  /女|\b(girl|daughter)\b/.test(text) ? "female" : /男|儿子|\b(boy|son)\b/.test(text) ? "male" : undefined;

/**
 * Reads what a tool needs from the message. A wish means that the person has just asked for the
 * tool, so the words of the request must not be taken for the data. No wish means that they're
 * answering a question, and the whole message may be the answer. Anything falsy, undefined or an
 * empty string, tells grantWish to ask.
 */
function paramsFor(
  tool: ChatTool,
  wish: RegExp | undefined,
  { text, lower, before, question: open, birth }: Wish,
  speaker: Speaker,
) {
  switch (tool) {
    // The date is required and the hour isn't. An unknown hour stays undefined in the object and
    // disappears when grantWish copies it.
    case "bazi": {
      const date = dateIn(lower);
      return date && { ...date, hour: hourIn(lower) };
    }
    case "naming": {
      // Tries a name after 姓, then one after "last name" and the like, and then the whole message.
      // The first pattern takes as few characters as it can up to a mark, a space, 的, 男, 女 or the
      // end: 姓李的男孩 gives 李 and 姓欧阳 gives 欧阳. The whole message is considered only as a reply, or a
      // bare 起名 would itself become the family name. It reads text and not lower, so "Smith" keeps
      // its capital.
      const named =
        /姓(?!氏|名)(?:是)?\s*(\p{Script=Han}{1,2}?)(?=[，。,.\s的男女]|$)/u.exec(text)?.[1] ??
        /\b(?:surname|last name|family name)(?: is|:)? ([\p{L}'-]+)/iu.exec(text)?.[1] ??
        (wish
          ? undefined
          : /^(?:姓|it'?s |the )?\s*(\p{Script=Han}{1,2}|[\p{L}'-]{2,20})[。.!]?$/iu.exec(text.trim())?.[1]);
      return named && { family_name: named, gender: genderIn(lower) };
    }
    case "compatibility": {
      const other = dateIn(lower);
      // The message before is searched too, since the relation is often told first and the
      // birthday after. When neither names one, a fresh request is taken to be about a lover, and
      // a reply to our question about a friend.
      const relation =
        relations.find(([, words]) => words.test(`${lower} ${before}`))?.[0] ?? (wish ? "lover" : "friend");
      // Without the other birthday this is undefined and the question follows. The writer's own
      // birthday is added in three fields if it's known, and left out altogether if it isn't.
      return (
        other && {
          person_b_birth_year: other.year,
          person_b_birth_month: other.month,
          person_b_birth_day: other.day,
          relationship_type: relation,
          ...(birth && {
            person_a_birth_year: birth.year,
            person_a_birth_month: birth.month,
            person_a_birth_day: birth.day,
          }),
        }
      );
    }
    case "date-selection": {
      // A known occasion gets its fixed label in the speaker's language: "pick a day for my
      // wedding" gives "a wedding". Otherwise a request is stripped down to its subject, and a
      // reply is taken whole, up to 200 characters. A request without any subject gives an empty
      // string, and so the question what the day is for.
      const known = events.find(([words]) => words.test(lower))?.[1];
      const event = known
        ? known[speaker.lang === "en" ? 1 : 0]
        : wish
          ? subjectOf(text, wish)
          : text.slice(0, 200);
      return event && { event };
    }
    // Tarot and iching, which both need one question. A bare "draw a card" has no subject of its
    // own and takes up what the person asked last. If there's nothing there either, they're asked
    // for a question. The cut comes last because neither the earlier question nor a reply has been
    // shortened yet.
    default: {
      const question = wish ? subjectOf(text, wish) || open : text;
      return question && { question: question.slice(0, 200) };
    }
  }
}

/** A tool that somebody asks for, or what is still missing to open it. */
export function grantWish(
  wish: Wish,
  speaker: Speaker,
  lastAnswer: string,
): { say: string; link?: ChatToolResult } | undefined {
  // Right after a chart, "那我妈的呢" or "what about my" is enough to ask for another one, though no
  // chart is mentioned. Without lastTool the same words could be about anything. Such a message
  // seldom has a date, so the usual outcome is the question for the birthday.
  const isNextChart =
    wish.lastTool === "bazi" &&
    /^(那|还有)?.{1,8}的呢|^(and|what about) (my|his|her|their)\b/.test(wish.lower);
  // Charts are tested before the list, and in the list the first match wins, so a message that
  // fits both naming and tarot is about naming. Both branches give a tool with its pattern, which
  // paramsFor needs to tell the request from its subject.
  const asked =
    isNextChart || asksOthersChart(wish.lower)
      ? (["bazi", charts] as const)
      : wishes.find(([, words]) => words.test(wish.lower));
  // Looks for a question inside the last answer and doesn't compare the whole, so other words may
  // stand around it. Both languages are searched, whichever one the speaker uses.
  const awaited = (Object.keys(questions) as ChatTool[]).find((tool) =>
    questions[tool]?.some((line) => line.some((text) => lastAnswer.includes(text))),
  );
  // A new request goes before an open question: whoever is asked for a family name and says "draw
  // a card" gets the cards. When only the open question applies, asked is undefined and paramsFor
  // treats the message as a reply.
  const tool = asked?.[0] ?? awaited;
  // Undefined here means that the message neither asks for a tool nor answers a question about
  // one.
  if (!tool) return undefined;
  const params = paramsFor(tool, asked?.[1], wish, speaker);
  if (params) {
    // Going through JSON drops the keys whose value is undefined, such as an unknown hour or
    // gender, so the link holds just what was found.
    const link = { tool, params: JSON.parse(JSON.stringify(params)) };
    return { say: openDoor(speaker, tool), link };
  }
  // Reached when something is still missing, after a first request as well as after a reply that
  // couldn't be read. The question asked here is the one that awaited finds next time, if it's
  // part of the answer. If the speaker has no sentence to give, the result is undefined, as if no
  // tool had been meant.
  const question = speaker.sayNext(questions[tool] ?? []);
  return question ? { say: question } : undefined;
}
