/*
 * Answers questions about somebody's own birth chart: its elements, Day Master, strength, pattern,
 * luck periods, pillars and signs. Each entry of chartFacts pairs a Chinese and an English cue
 * with a function that turns the asker into a finished sentence. Most answers go through ofChart,
 * which hands over the chart or, without one, tells the person where to add a birthday. An answer
 * may also be undefined, when the wording turns out not to fit after all. Elements are numbers
 * from 0 to 4 throughout, in the order wood, fire, earth, metal, water, and the same numbers index
 * chart.counts.
 */
import { type LuckPeriod, periodIn } from "#/backend/chart/luck";
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { elementKey, naYin, stemOf, type TenGod, tenGod } from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import { partsOf } from "#/backend/days";
import { elementTexts, stemTexts } from "#/backend/texts/chat/signs";
import { tenGodTexts } from "#/backend/texts/chat/tenGods";
import { inLang, joined, listed, type Pair } from "#/backend/texts/choose";
import {
  countWord,
  elementWord,
  numberWord,
  pairWord,
  soundWord,
  stemWord,
  tenGodWord,
  withArticle,
} from "#/backend/texts/words";
import type { StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac, westernSigns } from "#/lore/signs";
import type { Asker, Fact } from "./asker";

/**
 * The position of each character is its element number, so this string and the English list below
 * must keep the same order as chart.counts. elementIn turns a word into a number by looking up its
 * place here.
 */
const elementsZh = "木火土金水";
const elementsEn = ["wood", "fire", "earth", "metal", "water"];

/** Whoever hasn't told a birthday is told where to. */
const noChart: Pair = [
  "你还没有填生日，命盘排不出来。到“我的”，点昵称下面的“修改”补上，再来问我。",
  "I don't know your birthday yet, so there's no chart to look at. Add it under “Me” with “Edit”, and ask me again.",
];
/**
 * Wraps an answer that can't do without a chart, so the functions passed in needn't check for one.
 * Their undefined is passed on as it is and isn't replaced by the birthday hint.
 */
export const ofChart =
  (tell: (chart: NatalChart, asker: Asker) => string | undefined) =>
  (asker: Asker): string | undefined =>
    asker.chart ? tell(asker.chart, asker) : inLang(noChart, asker.lang);

/**
 * Gives the number of characters in the chart when fed chart.counts. The sentences use this total
 * instead of a fixed eight, since the hour pillar can be null.
 */
const sum = (counts: readonly number[]) => counts.reduce((all, count) => all + count, 0);

/** 木、火各两个，土三个: how many characters each of these elements has. */
function countsOf(chart: NatalChart, elements: readonly number[], lang: Lang) {
  // Groups elements by how many there are, so equal counts share one phrase. A Map keeps insertion
  // order, so the groups come out in the order their first element was given, not by size. With
  // counts 2, 2, 3, 0, 1 the groups are wood and fire under 2, earth under 3 and water under 1.
  const groups = new Map<number, number[]>();
  for (const element of elements) {
    const count = chart.counts[element] ?? 0;
    // Elements with a count of zero are dropped here, so callers may pass all five and name the
    // missing ones separately.
    if (count) groups.set(count, [...(groups.get(count) ?? []), element]);
  }
  const parts = [...groups].map(([count, members]) => {
    const names = listed(
      members.map((element) => elementWord(element, lang)),
      lang,
    );
    // 各 and "each of" belong to groups of two or more; with a single member they would make no
    // sense.
    if (lang === "zh") return `${names}${members.length > 1 ? "各" : ""}${countWord(count, lang)}个`;
    return `${countWord(count, lang)} ${members.length > 1 ? "each of " : ""}${names}`;
  });
  return lang === "zh" ? parts.join("，") : listed(parts, lang);
}

/**
 * Leaves one element out of the five. Given -1, which is no element, it returns them all.
 */
const others = (element: number) => [0, 1, 2, 3, 4].filter((each) => each !== element);

/**
 * Expects an element whose count is zero, because the sentence says outright that none of the
 * characters is of that kind. Both elementAsked and missingAsked check this before calling.
 */
function missingOne(chart: NatalChart, element: number, lang: Lang) {
  const name = elementWord(element, lang);
  const all = sum(chart.counts);
  const rest = others(element);
  // True when the other four have the same count, which gives the English a shorter sentence.
  // Counts of 0, 2, 2, 2, 2 leave a set with the single value 2, so it says two each of the
  // others; 0, 3, 2, 2, 1 has three different values and gets the full list.
  const isEven = new Set(rest.map((each) => chart.counts[each])).size === 1;
  // Reads the count of the first of the others, which speaks for all four only if isEven holds. It
  // isn't used otherwise.
  const each = countWord(chart.counts[rest[0] as number] ?? 0, lang);
  const { use, missing } = elementTexts[elementKey(element)];
  if (lang === "zh") {
    return `你的${numberWord(all, lang)}个字里没有${name}，${countsOf(chart, rest, lang)}。${use[0]}。${missing[0]}。`;
  }
  const have = isEven ? `${each} each of the others` : countsOf(chart, rest, lang);
  return `None of your ${numberWord(all, lang)} characters is ${name}, and you have ${have}. ${use[1]}. ${missing[1]}.`;
}

/** Which element is spoken of: 水, water; not the one that somebody drinks. */
function elementIn(text: string) {
  // A bare 水 isn't enough in Chinese: a word for having, lacking or being strong must touch it,
  // before (缺水) or after (水多). The two capture groups stand for these two positions, and at most
  // one of them is filled.
  const zh =
    /(?:缺|少|多|有|几个|没有|属|补|旺)(?:不缺|没有)?(?:什么)?([木火土金水])|([木火土金水])(?:多|少|旺|弱|太|够|是不是|有|缺|属性|行)/.exec(
      text,
    );
  const name = zh?.[1] ?? zh?.[2];
  if (name) return elementsZh.indexOf(name);
  // English takes the first element word anywhere in the text, since the cue in chartFacts has
  // already looked at what surrounds it. The words are in small letters, and the text has to be
  // too.
  const en = /\b(wood|fire|earth|metal|water)\b/.exec(text)?.[1];
  return en ? elementsEn.indexOf(en) : undefined;
}

/**
 * Answers yes or no about one element and then gives the figures. It works out the element from
 * the text again, because the cue that matched doesn't pass on which one it saw.
 */
function elementAsked(chart: NatalChart, { lang, text }: Asker) {
  const element = elementIn(text);
  // Wood is 0, so the test is against undefined; a plain truth test would turn away each question
  // about wood.
  if (element === undefined) return undefined;
  const count = chart.counts[element] ?? 0;
  // Decides which way round the yes and no go. With no water in the chart, "am i missing water"
  // gets "Yes." and "do i have any water" gets "No."; with two of them, the openings are "You have
  // some:" and "Yes,".
  const asksMissing = /缺|没有|少|\b(missing|lack\w*|without|no)\b/.test(text);
  if (!count) {
    const all = missingOne(chart, element, lang);
    return joined(
      [asksMissing ? inLang(["对，", "Yes."], lang) : inLang(["没有，", "No."], lang), all],
      lang,
    );
  }
  const name = elementWord(element, lang);
  const number = numberWord(sum(chart.counts), lang);
  const { use } = elementTexts[elementKey(element)];
  if (lang === "zh") {
    return `${asksMissing ? "不缺，" : "有，"}你的${number}个字里有${countWord(count, lang)}个${name}。${use[0]}。`;
  }
  const verb = count === 1 ? "is" : "are";
  return `${asksMissing ? "You have some: " : "Yes, "}${countWord(count, lang)} of your ${number} characters ${verb} ${name}. ${use[1]}.`;
}

/**
 * Has three outcomes: nothing missing, one element missing and several missing. It reads just the
 * language from the asker, which mostAsked relies on when it calls in here with nothing else.
 */
function missingAsked(chart: NatalChart, { lang }: Asker) {
  const missing = [0, 1, 2, 3, 4].filter((element) => !chart.counts[element]);
  const [only] = missing;
  // Tells an empty list from a list that begins with wood, whose number 0 is falsy.
  if (only === undefined) {
    const counts = countsOf(chart, [0, 1, 2, 3, 4], lang);
    return lang === "zh" ? `一样都不缺：${counts}。` : `None. You have ${counts}.`;
  }
  if (missing.length === 1) {
    const name = elementWord(only, lang);
    return joined([lang === "zh" ? `缺${name}。` : `${name}.`, missingOne(chart, only, lang)], lang);
  }
  const names = listed(
    missing.map((element) => elementWord(element, lang)),
    lang,
  );
  // Passing -1 asks for all five elements, and countsOf then skips the missing ones by itself.
  // With several missing, the advice after this comes from the first of them, so that the answer
  // stays short.
  const rest = countsOf(chart, others(-1), lang);
  return lang === "zh"
    ? `缺${names}，有的是${rest}。缺了不是坏事，${elementTexts[elementKey(only)].use[0]}，这些事你得自己多留心。`
    : `${names}. What you have is ${rest}. Missing some isn't bad: ${elementTexts[elementKey(only)].use[1]}, and you just have to remember those yourself.`;
}
/**
 * Serves both "most" and "least". The element comes from fullness, which names one for each end
 * even where the plain counts are equal, and the sentences then explain it with the counts.
 */
function mostAsked(chart: NatalChart, { lang, text }: Asker) {
  const { most, least } = fullness(chart);
  const isLeast = /最少|最弱|\b(least|fewest|weakest)\b/.test(text);
  const element = isLeast ? least : most;
  const count = chart.counts[element] ?? 0;
  // If the chosen element doesn't occur at all, a sentence about its share would say nothing, so
  // the answer about missing elements takes over. The cast is sound as long as missingAsked reads
  // nothing but lang.
  if (!count) return missingAsked(chart, { lang } as Asker);
  const name = elementWord(element, lang);
  const all = numberWord(sum(chart.counts), lang);
  const { use, most: plenty } = elementTexts[elementKey(element)];
  // Holds the chosen element too, so a length of 1 means no tie. With counts 3, 3, 1, 1, 0 and
  // wood as the fullest, it holds wood and fire, and the answer says that wood weighs most though
  // by number it's a tie.
  const alike = [0, 1, 2, 3, 4].filter((each) => chart.counts[each] === count);
  if (alike.length > 1) {
    const counts = countsOf(chart, alike, lang);
    return lang === "zh"
      ? `${name}最${isLeast ? "轻" : "重"}，论个数是一样的：${counts}。${use[0]}。${isLeast ? "" : `所以${plenty[0]}。`}`
      : `${name} weighs ${isLeast ? "least" : "most"}, though by number it's a tie: ${counts}. ${use[1]}.${isLeast ? "" : ` So ${plenty[1]}.`}`;
  }
  if (lang === "zh") {
    const first = `${name}最${isLeast ? "少" : "多"}，${all}个字里有${countWord(count, lang)}个。`;
    // The closing sentence describes having plenty of an element, so it is left out when the
    // question was about the least.
    return `${first}${use[0]}。${isLeast ? "" : `所以${plenty[0]}。`}`;
  }
  const first = `${name}, with ${countWord(count, lang)} of your ${all} characters.`;
  return `${first} ${use[1]}.${isLeast ? "" : ` So ${plenty[1]}.`}`;
}

/**
 * Sums up all five elements: the ones present with their counts, the missing ones by name, and
 * then the most helpful one. The part about missing elements disappears when there are none.
 */
function elementsAsked(chart: NatalChart, { lang }: Asker) {
  const counts = countsOf(chart, [0, 1, 2, 3, 4], lang);
  const missing = [0, 1, 2, 3, 4].filter((element) => !chart.counts[element]);
  const names = listed(
    missing.map((element) => elementWord(element, lang)),
    lang,
  );
  // Takes for granted that favor.good has at least one element, the most helpful one first.
  const help = elementWord(chart.favor.good[0] as number, lang);
  return lang === "zh"
    ? `你的八字里，${counts}${missing.length ? `，没有${names}` : ""}。对你最有帮助的是${help}。`
    : `You have ${counts}${missing.length ? `, and no ${names}` : ""}. What helps you most is ${help}.`;
}

function helpfulAsked(chart: NatalChart, { lang }: Asker) {
  // The second helpful element is optional, and the English verb follows it: one element "helps",
  // two "help". The explanation after the names covers the first alone.
  const [first = 0, second] = chart.favor.good;
  const { use } = elementTexts[elementKey(first)];
  const names = listed(
    [first, ...(second === undefined ? [] : [second])].map((element) => elementWord(element, lang)),
    lang,
  );
  return lang === "zh"
    ? `对你最有帮助的是${names}。${use[0]}。哪天觉得累，就先补这一样。`
    : `${names} ${second === undefined ? "helps" : "help"} you most. ${use[1]}. When you're worn out, begin with that.`;
}

/**
 * Names the Day Master from the stem of the day pillar. The answer is the same however the
 * question was put, so somebody who asks "am i yi wood" hears their real stem and not a yes or no.
 */
function stemAsked(chart: NatalChart, { lang }: Asker) {
  const stem = stemOf(chart.day);
  const { picture, nature } = stemTexts[stem] as (typeof stemTexts)[number];
  const own = stemWord(stem, lang);
  return lang === "zh"
    ? `你是${own}。老书拿它比${picture[0]}：${nature[0]}。`
    : `You're ${own}. The old books compare it to ${picture[1]}: ${nature[1]}.`;
}

/**
 * Keyed by StrengthLevel, so the type checker asks for a text as soon as a level is added. The
 * weak and strong texts bring up health because people easily take those words for a statement
 * about the body.
 */
const strengthTexts: Record<StrengthLevel, Pair> = {
  weak: [
    "偏弱。说的是盘里帮你的少，跟身体没有关系。你操心细，也累得快，找人搭把手，比硬扛走得远。",
    "Weak, which means that little in your chart backs you up. It says nothing about your health. You worry thoroughly and tire fast, so a helping hand takes you further than gritted teeth.",
  ],
  balanced: [
    "不强不弱，正好在中间。你稳得住，大家就都来靠你。隔一阵，你也找个人靠一靠。",
    "Neither: it's balanced. You're the steady one, so everybody leans on you. Now and then, lean on somebody yourself.",
  ],
  strong: [
    "偏强。说的是盘里帮你的多，跟身体没有关系。你习惯自己扛，有些事可以分出去。",
    "Strong, which means that much in your chart backs you up. It says nothing about your health. You're used to carrying things alone, and some of them you could share.",
  ],
};

/**
 * English names for patterns that aren't called after a ten god. A name not found here falls back
 * to the word for the chart's ten god in patternAsked, so a new pattern of this kind needs an
 * entry.
 */
const patternNames: Record<string, string> = {
  建禄格: "Establishment of Lu",
  月劫格: "Monthly Rob Wealth",
  阳刃格: "Yang Blade",
};

function patternAsked(chart: NatalChart, { lang }: Asker) {
  const god = workGod(chart);
  const how = inLang(tenGodTexts[god].pattern, lang);
  // The sentence has already said 做事, so the same word is cut from the start of the description to
  // keep it from being said twice.
  if (lang === "zh") return `你是${chart.pattern.name}。说的是做事的路数：${how.replace(/^做事/, "")}。`;
  return `Yours is the ${patternNames[chart.pattern.name] ?? tenGodWord(god, lang)} Pattern. It tells how you go about things: ${how}.`;
}

const noGender: Pair = [
  "排大运要知道性别。到“我的”，点昵称下面的“修改”补上，我就能说了。",
  "For luck periods I need your gender. Add it under “Me” with “Edit”, and I can tell you.",
];

/**
 * Asked back when the question comes from the chat, where the person can simply reply. Elsewhere
 * noGender points to the profile instead.
 */
const whichGender: Pair = [
  "大运男女排法不同。是男是女？",
  "Luck periods, ten years each, run differently for men and women. Which is it?",
];

/**
 * Tells the present luck period and the next one. An empty list of periods is taken to mean that
 * the gender isn't known, since the direction in which the periods run depends on it.
 */
function luckAsked(chart: NatalChart, { lang, text, today, isFromChat }: Asker) {
  if (!chart.luck.length) return inLang(isFromChat ? whichGender : noGender, lang);
  const [year] = partsOf(today);
  const current = periodIn(chart.luck, year);
  // Takes the first period that starts after this year, which is the next one only because the
  // list runs from early to late. A period starting this very year counts as begun.
  const next = chart.luck.find(({ startYear }) => startYear > year);
  // The ten god of a period is the relation of its stem to the Day Master's, so the day stem goes
  // first; swapping the two would name a different god.
  const godOf = ({ pair }: LuckPeriod) => tenGod(stemOf(chart.day), stemOf(pair));
  const named = (period: LuckPeriod) =>
    lang === "zh"
      ? `${pairWord(period.pair, lang)}（${godOf(period)}）`
      : `${pairWord(period.pair, lang)}, ${tenGodWord(godOf(period), lang)}`;
  // Somebody who asks what comes next or when it changes gets that sentence alone, without the
  // present period and its theme.
  const asksNext = /下(一)?(步|个|段|次|轮)|什么时候(换|到|开始|交)|\b(next|when)\b/.test(text);
  const then = next
    ? lang === "zh"
      ? `下一步是${named(next)}，${next.startYear} 年开始，那时你 ${next.startAge} 岁。`
      : `The next one is ${named(next)}. It begins in ${next.startYear}, when you're ${next.startAge}.`
    : inLang(["这是书里排到的最后一步。", "It's the last of the eight."], lang);
  // Before the first period there is no current one, and next is then the first. This has to come
  // before the lines below, which read current.startYear.
  if (!current)
    return joined([inLang(["你还没有起运。", "Your first one hasn't begun yet."], lang), then], lang);
  // A period lasts ten years with both ends counted, hence the 9: one that starts in 2020 is told
  // as 2020 to 2029, and the next starts in 2030.
  const now =
    lang === "zh"
      ? `你现在走${named(current)}，从 ${current.startYear} 年到 ${current.startYear + 9} 年。`
      : `You're in ${named(current)}, from ${current.startYear} to ${current.startYear + 9}.`;
  const theme =
    lang === "zh"
      ? `这十年多的是${tenGodTexts[godOf(current)].decade[0]}。`
      : `These ten years are about ${tenGodTexts[godOf(current)].decade[1]}.`;
  return joined(asksNext ? [then] : [now, theme, then], lang);
}

/**
 * Gives a single pillar if the text names one, otherwise the whole set together with the Day
 * Master.
 */
export function pillarsAsked(chart: NatalChart, { lang, text }: Asker) {
  // Pairs each key with the character at the same place in 年月日时, so both lists must stay in step:
  // 日柱 matches at index 2 and gives "day". If two pillars are named, the earlier in this order is
  // answered.
  const one = (["year", "month", "day", "hour"] as const).find(
    (name, at) => new RegExp(`${"年月日时"[at]}[柱支干]`).test(text) || text.includes(`${name} pillar`),
  );
  const pillar = one && chart.pillars[one];
  // The loose comparison covers both undefined, when no pillar was named, and null, when the hour
  // isn't known. Somebody who asks for an unknown hour pillar therefore gets the pillars there
  // are.
  if (pillar != null)
    return lang === "zh" ? `你的是${pairWord(pillar, lang)}。` : `Yours is ${pairWord(pillar, lang)}.`;
  const { year, month, day, hour } = chart.pillars;
  // A null hour is left out, so the list then has three pillars instead of four.
  const pairs = [year, month, day, hour].flatMap((pair) => (pair === null ? [] : [pairWord(pair, lang)]));
  const own = stemWord(stemOf(chart.day), lang);
  return lang === "zh"
    ? `你的八字是${pairs.join("、")}，日主是${own}。`
    : `Your pillars are ${listed(pairs, lang)}. You're ${own}.`;
}

/** 山头火命: by old custom, named after the sound of the birth year. */
function soundAsked(chart: NatalChart, { lang }: Asker) {
  // The sound depends on the year pillar alone. The Chinese sentence doesn't use this word but
  // builds its own from naYin, so that 命 can follow directly.
  const sound = soundWord(chart.pillars.year, lang);
  return lang === "zh"
    ? `按出生那年的纳音，你是${naYin(chart.pillars.year)}命。这个名字同岁的人都一样，说到你自己，要看日主：${stemWord(stemOf(chart.day), lang)}。`
    : `By the old name of your birth year, you're ${sound}. Everybody your age shares it. What's your own is your Day Master, ${stemWord(stemOf(chart.day), lang)}.`;
}

/**
 * Needs the birth date but no chart, so it isn't wrapped in ofChart and checks for a missing
 * birthday by itself. A four-digit year from 1900 to 2099 in the text makes it step aside with
 * undefined.
 */
function signsAsked({ birth, lang, text }: Asker) {
  // "I was born in 2001, what am I?" is a question about that year.
  if (/(?<!\d)(19|20)\d\d(?!\d)/.test(text)) return undefined;
  if (!birth) return inLang(noChart, lang);
  // Month and day matter as well as the year, because the lunar year begins in January or
  // February: somebody born early in January still belongs to the animal of the year before.
  const animal = animalOfBirth(birth.year, birth.month, birth.day);
  const sign = westernSigns.find(({ key }) => key === getZodiac(birth.month, birth.day));
  return lang === "zh"
    ? `你属${animal.cn}，${sign?.cn}。`
    : `You were born in ${withArticle(animal.en)} year, and your star sign is ${sign?.en}.`;
}

/**
 * Goes into a RegExp as a string, so it brings its own brackets; without them its alternatives
 * would split the whole pattern.
 */
const zhMine = "(我|自己|本人|命盘|八字|五行)";

const isNoIllness: Pair = [
  "不是。身弱说的是盘里帮日主的字少，跟身体没有关系。",
  "No. It only means that few characters back up your Day Master. It has nothing to do with your health.",
];

/** What stands in somebody's own chart. */
export const chartFacts: readonly Fact[] = [
  {
    cues: [
      /(身|日主|八字)(偏|太)?弱.{0,8}(身体|健康|生病|短命)/,
      /\bweak\b.{0,16}\b(sick|ill|unhealthy|health)\b/,
    ],
    // Explains what the term means in general, so it is answered even for somebody without a
    // birthday.
    answer: ({ lang }) => inLang(isNoIllness, lang),
  },
  {
    cues: [
      /(五行|我|八字|命).{0,6}(缺|少)(什么|哪|啥)/,
      /\b(what|which)( elements?)?( am i| do i)? (missing|lack)\b|\bwhich element (am i missing|do i lack|is missing)\b|\bmissing (an )?elements?\b/,
    ],
    answer: ofChart(missingAsked),
  },
  {
    cues: [/十神.{0,8}(最多|最旺|哪个多)/, /\bten gods?\b.{0,20}\bmost\b/],
    answer: ofChart((chart, { lang }) => {
      const gods = Object.entries(chart.tenGods) as [TenGod, number][];
      const most = Math.max(...gods.map(([, count]) => count));
      // Keeps all the gods that share the highest count. When there are several, each is named,
      // but the meaning is told for the first one only, and the Chinese sentence repeats its name
      // to show whose meaning it is.
      const names = gods.flatMap(([god, count]) => (count === most ? [god] : []));
      const all = listed(
        names.map((god) => tenGodWord(god, lang)),
        lang,
      );
      const [first = "比肩"] = names;
      return lang === "zh"
        ? `${all}，${names.length > 1 ? "各" : ""}${countWord(most, lang)}处。${names.length > 1 ? first : ""}${tenGodTexts[first].meaning[0]}`
        : `${all}, ${countWord(most, lang)}${names.length > 1 ? " each" : ""}. ${tenGodTexts[first].meaning[1]}`;
    }),
  },
  {
    cues: [
      new RegExp(
        `${zhMine}.{0,8}(什么|哪(个|样|种)?)(五行|元素)?最(多|少|旺|弱|强)|五行.{0,4}最(多|少|旺|弱|强)`,
      ),
      /\b(what|which)( element)?\b.{0,20}\b(most|least|strongest|weakest)\b.{0,24}\b(chart|i|my|me)\b|\b(most|strongest|weakest|main|dominant) element\b|\belement do i have (the )?(most|least)\b/,
    ],
    answer: ofChart(mostAsked),
  },
  {
    cues: [
      /(我|八字|命|盘|五行)(里|中)?(是不是|会不会)?(到底|真的)?(缺|少|有|没有|有没有|有几个|几个)(几个|多少|不缺)?[木火土金水](?!电|杯|果|饺|平|象)|我[木火土金水](多|少|旺|弱)(吗|不)|我?(命里|五行)(缺|多|少)[木火土金水]/,
      /\b(am i|do i|is there|how much|how many|my chart|i'm)\b.{0,20}\b(missing|lack\w*|have|got|any|much|enough|short of|low on|is)\b.{0,14}\b(wood|fire|earth|metal|water)\b(?!.{0,10}\b(bottle|bill|drink|glass)\b)|\b(wood|fire|earth|metal|water) in my chart\b|\bis (wood|fire|earth|metal|water) missing\b|\bmean if i .{0,12}\bno (wood|fire|earth|metal|water)\b|\bhow (much|many) (wood|fire|earth|metal|water)s?\b/,
    ],
    answer: ofChart(elementAsked),
  },
  {
    cues: [
      /(用神|喜神|喜用).{0,4}(是)?(什么|哪)(?!.{0,2}意思)|我(的)?(用神|喜用)|我(五行)?(喜|需要|该补|要补)(什么|哪)|什么(五行)?对我(好|有利|有帮助)/,
      /\b(my|what) (useful|favorable|lucky|helpful) (god|element)\b|\b(which|what) element\b.{0,12}\b(helps?|need|good for me)\b|\bwhat do i need more of\b/,
    ],
    answer: ofChart(helpfulAsked),
  },
  {
    cues: [
      /(我|我的|八字).{0,6}(身)?(强|弱)(还是|不强|吗|弱|强)|我.{0,4}身(强|弱)|日主(强|弱)(吗|不)|我.{0,4}(强弱|日主强弱)/,
      /\b(my (day master|chart)|am i|is my (day master|chart))\b.{0,14}\b(strong|weak|strength)\b|\bhow strong is my (chart|day master)\b/,
    ],
    answer: ofChart((chart, { lang }) => inLang(strengthTexts[chart.strength.level], lang)),
  },
  {
    cues: [
      /(我|我的|八字|命盘).{0,6}(什么|哪种|哪个)(格局|格)(?!子)|我的格局(?!太?[小大])|我.{0,3}格局(是|叫)/,
      /\b(what('s| is)?|which) (my |is my )?(chart )?pattern\b(?! (mean|in))|\bmy (chart )?pattern\b/,
    ],
    answer: ofChart(patternAsked),
  },
  {
    cues: [
      /(我|现在|目前|当前|今年).{0,6}(走|行|在)?(的)?(是)?(什么|哪个|哪步|哪一步)?大运(?!是什么意思|什么意思)|大运.{0,12}我.{0,4}(走|在)|大运.{0,6}(什么时候|几岁|哪年|到哪|换|走势)|(下(一)?(步|个)|换)大运|(什么时候|哪年|几岁)(换|交|转|起)运/,
      /\bluck (period|pillar)\b.{0,20}\bam i in\b|\bmy (present |current |next )?(major luck|luck (period|pillar|step)|life phase)\b|\b(which|what) (luck period|major luck|life phase) (am i|is)\b|\b(next|current) (luck period|major luck|life phase)\b|\bwhen do(es)? my .{0,12}(luck|phase)\b/,
    ],
    answer: ofChart(luckAsked),
  },
  {
    cues: [
      /我(的)?(日主|日元|日干)|我(是|属)(什么|哪种|哪个)(木|火|土|金|水|日主|天干)|日主(是)?(什么|哪个)$|我是[甲乙丙丁戊己庚辛壬癸][木火土金水]?(吗|么)/,
      /\b(what|how) about my element\b|\bmy day (master|stem)\b|\bwhat(('s)| is) my (stem|element|own element)\b|\b(what|which) element am i\b|\bam i (a |an )?(jia|yi|bing|ding|wu|ji|geng|xin|ren|gui) (wood|fire|earth|metal|water)\b/,
    ],
    answer: ofChart(stemAsked),
  },
  {
    cues: [
      /我.{0,3}(什么|哪种|哪个)命(?!运)|我(的)?纳音|我(是)?什么(金|木|水|火|土)命|我是[金木水火土]命(吗|么)/,
      /\bmy (melodic element|na ?yin)\b/,
    ],
    answer: ofChart(soundAsked),
  },
  {
    cues: [/我(的)?(五行|元素)(?!.{0,6}(什么意思))/, /\bmy (five )?elements\b|\belements in my chart\b/],
    answer: ofChart(elementsAsked),
  },
  {
    cues: [
      /我(的)?([年月日时]柱|[年月日时]支|[年月时]干)|我(的)?(八字|四柱)(是)?(什么|哪|几|呢|[?？]|$)|(告诉|说说|看看|讲讲|解释)(一下)?我(的)?(八字|命盘|四柱)|(给|帮|替)我.{0,2}(算|看)(个|一?下)?命|(给|帮|替)我算(算|一算|一卦)?[。.!！]*$|^算(个|一下)?命[吧。.!！]*$|我(的)?命盘(是什么样|怎么样|呢|[?？]|$)/,
      /\b(what('s| is| are)|tell me( about)?|show me|explain|read|do|check|make) my (birth )?(chart|((year|month|day|hour) )?pillars?|four pillars|bazi|eight characters)\b|\bmy (year|month|day|hour) pillar\b|^my (chart|bazi)\??$|\bwhat about my chart\b/,
    ],
    answer: ofChart(pillarsAsked),
  },
  {
    cues: [
      /我(是)?(属|是)(什么|啥)(的|生肖|属相|星座)?([?？呢呀啊嘛]|$)|^(那)?我(是)?(什么|啥)[?？呢]*$|我(的)?(属相|生肖|星座)(是)?(什么|哪)|我(是)?什么(星座|生肖|属相|座)|^我属.(还是属?.|对吧|对吗|没错吧|吗|么)/,
      /\b(what('s| is)|which|tell me) (is )?my (chinese |western |star )?(sign|zodiac|animal|sun sign|star sign)\b|\b(what|which) (animal|sign|zodiac( sign)?) am i\b|^(so )?what am i\??$|^(so |then |wait )?am i an? (rat|ox|tiger|rabbit|dragon|snake|horse|goat|sheep|monkey|rooster|dog|pig)\b|^(an? |the )?\w+ or (an? |the )?(rat|ox|tiger|rabbit|dragon|snake|horse|goat|sheep|monkey|rooster|dog|pig)\??$/,
    ],
    answer: signsAsked,
  },
];
