/*
 * Explains the terms that a message asks about. Two kinds of entries, the ten gods and the
 * glossary, share one list; each has a pattern for its names and a `tell` that writes the answer.
 * termAnswer replaces the names it finds with § and reads the kind of question from what is left,
 * while termIn just picks the term named last. With a chart, answers about a single term can also
 * say whether the thing is in it.
 */
import { pillarsOf } from "#/backend/chart/forces";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, mod, stemOf, type TenGod } from "#/backend/chart/pairs";
import { starsOf } from "#/backend/chart/stars";
import { tenGodTexts } from "#/backend/texts/chat/tenGods";
import { almanacTerms } from "#/backend/texts/chat/terms/almanacTerms";
import { appTerms } from "#/backend/texts/chat/terms/appTerms";
import { chartTerms } from "#/backend/texts/chat/terms/chartTerms";
import { toolTerms } from "#/backend/texts/chat/terms/toolTerms";
import { inBoth, inLang, joined, listed, type Pair } from "#/backend/texts/choose";
import { branchWord, capital, countWord, tenGodWord } from "#/backend/texts/words";
import type { StarKey } from "#/contract/extension";
import type { Asker } from "./asker";

type TermAsker = Pick<Asker, "lang" | "text" | "chart">;
type Known = {
  names: RegExp;
  /** `how` is what somebody wants to know of it. */
  tell: (asker: TermAsker, how: How) => string;
};
type How = "meaning" | "own" | "good" | "short";

/**
 * The global flag lets match and replace take each occurrence. An empty English list must leave
 * out its half, as an empty group between word boundaries would match at every word. “of” behind
 * an English name rules it out.
 */
const namesOf = (zh: string, en: string) => new RegExp(en ? `${zh}|\\b(?:${en})\\b(?! of)` : zh, "g");

const godNames = Object.keys(tenGodTexts) as TenGod[];
const otherNames: Partial<Record<TenGod, string>> = { 偏官: "七杀", 偏印: "枭神" };

function tellGod(god: TenGod, { lang, chart }: TermAsker, how: How) {
  const { meaning, many, sides, tip } = tenGodTexts[god];
  const count = chart?.tenGods[god];
  const number = count ? countWord(count, lang) : "";
  // Three or more count as many, and add the text for that case to the count.
  const isMany = count !== undefined && count > 2;
  if (how === "short") return `${capital(inLang(sides, lang))}${lang === "zh" ? "。" : "."}`;
  if (how === "good") {
    return lang === "zh"
      ? `好不好看怎么用：${sides[0]}。${count ? `你有${number}处，` : ""}${tip[0]}。`
      : `That depends on what you do with it: ${sides[1]}. ${count ? `You have ${number}, so ${tip[1]}` : capital(tip[1])}.`;
  }
  const own = !chart
    ? ""
    : lang === "zh"
      ? count
        ? `你的盘里有${number}处${isMany ? `，所以${many[0]}` : ""}。`
        : "你的盘里没有，也不要紧。"
      : count
        ? `You have ${number} of them${isMany ? `, so ${many[1]}` : ""}.`
        : "There's none in your chart, and you needn't miss it.";
  if (how === "own" && count !== undefined) {
    const name = tenGodWord(god, lang);
    const have =
      lang === "zh"
        ? `${name}，你的盘里${count ? `有${number}处` : "没有"}。`
        : `${capital(number || "no")} ${name}${count === 1 || name.endsWith("s") ? "" : "s"} in your chart.`;
    return joined([have, inLang(meaning, lang)], lang);
  }
  return joined([inLang(meaning, lang), own], lang);
}

const gods: readonly Known[] = godNames.map((god) => ({
  names: namesOf(
    `${otherNames[god] ? `${god}|${otherNames[god]}` : god}(?!格)`,
    `${tenGodWord(god, "en").toLowerCase()}s?(?! pattern)`,
  ),
  tell: (asker, how) => tellGod(god, asker, how),
}));

/** The stars that a chart has or hasn't. */
const stars: readonly (readonly [StarKey, RegExp])[] = [
  ["tao_hua", /桃花|咸池|peach/],
  ["yi_ma", /驿马|post horse/],
  ["hua_gai", /华盖|canopy/],
  ["jiang_xing", /将星|general star/],
  ["tian_yi", /贵人|heavenly yi|noble/],
  ["wen_chang", /文昌|wen ?chang/],
  ["lu_shen", /禄神|prosperity star/],
  ["hong_luan", /红鸾|red phoenix/],
  ["tian_xi", /天喜|heavenly joy/],
];
/** Two of the ten gods each, by the names they share. */
const groups: readonly (readonly [RegExp, TenGod, TenGod])[] = [
  [/食伤|output|eating/, "食神", "伤官"],
  [/官杀|官星|officer|power|authority/, "正官", "偏官"],
  [/印|resource/, "正印", "偏印"],
  [/比劫|peer|companion|friend/, "比肩", "劫财"],
  [/财星|wealth/, "正财", "偏财"],
];
/**
 * Groups come first, then the void, then the stars, and the first pattern to match the name
 * decides. Undefined means that nothing can be said of the asker: there's no chart, or the name
 * belongs to none of the three.
 */
function ownOf(name: string, chart: NatalChart | undefined): Pair | undefined {
  const [, ...gods] = groups.find(([words]) => words.test(name)) ?? [];
  if (gods.length && chart) {
    // A shared name covers both gods, so their counts are added: one 正官 and two 偏官 make three. A
    // god missing from the chart counts as 0.
    const count = gods.reduce((all, god) => all + (chart.tenGods[god] ?? 0), 0);
    return count
      ? [`你的盘里有${countWord(count, "zh")}处。`, `You have ${countWord(count, "en")}.`]
      : ["你的盘里没有。", "You have none."];
  }
  if (/空|void|empty/.test(name) && chart) {
    // The round of ten to which the day belongs leaves two of the twelve branches over.
    const first = branchOf(chart.day - stemOf(chart.day)) - 2;
    // Day 25 has stem 5, so its round began at 20, whose branch is 8; the two before it, 6 and 7,
    // are left over. For days 0 to 9 `first` is -2, and mod brings the two back to 10 and 11.
    return inBoth((lang) => {
      const two = listed(
        [first, first + 1].map((branch) => branchWord(mod(branch, 12), lang)),
        lang,
      );
      return lang === "zh" ? `你的是${two}。` : `Yours are ${two}.`;
    });
  }
  const star = stars.find(([, words]) => words.test(name))?.[0];
  if (!star || !chart) return undefined;
  // A star is in the chart if one of the branches it falls on stands in a pillar.
  const branches = pillarsOf(chart.pillars).map(([, pair]) => branchOf(pair));
  return starsOf(chart.pillars)[star].some((branch) => branches.includes(branch))
    ? [`${name}，你的盘里有。`, `${capital(name)}: it's in your chart.`]
    : [`${name}，你的盘里没有。`, `${capital(name)}: it isn't in your chart.`];
}

const notInReach: Pair = ["这一样我没法替你查。", "That's one I can't look up for you."];
const neither: Pair = [
  "不好也不坏，看你怎么用。",
  "Neither good nor bad. It depends on what you make of it.",
];

const glossary: readonly Known[] = [...chartTerms, ...almanacTerms, ...toolTerms, ...appTerms].map(
  ([zhNames, enNames, ...meaning]) => ({
    names: namesOf(zhNames, enNames),
    tell: ({ lang, text, chart }, how) => {
      const own = ownOf(text.match(namesOf(zhNames, enNames))?.[0] ?? "", chart);
      if (how === "good") return joined([inLang(neither, lang), inLang(meaning, lang)], lang);
      // Nothing to tell of the asker's chart: say so, and still give the meaning.
      if (how === "own" && !own) return joined([inLang(notInReach, lang), inLang(meaning, lang)], lang);
      const sentences = [own && inLang(own, lang), inLang(meaning, lang)];
      // Asked for one's own, the chart comes first; otherwise the meaning does. The array is built
      // just above, so reversing it in place touches nothing else.
      return joined(how === "own" ? sentences : sentences.reverse(), lang);
    },
  }),
);

/**
 * The order counts: termAnswer goes through this list from the front and masks what it finds, so
 * an entry no longer sees a name that an earlier one has taken.
 */
const known = [...gods, ...glossary];

/** The term that a text names last. */
export const termIn = (text: string) =>
  known
    .flatMap(({ names }) => text.match(names)?.at(-1) ?? [])
    .sort((one, other) => text.lastIndexOf(other) - text.lastIndexOf(one) || other.length - one.length)[0];

/**
 * Only the sources are joined, so flags on the patterns passed in would be lost. Each gets a group
 * of its own to keep its bars to itself.
 */
const matching = (...patterns: readonly RegExp[]) =>
  new RegExp(patterns.map(({ source }) => `(?:${source})`).join("|"));

/** Where § stands for the terms. */
const asks: readonly (readonly [How, RegExp])[] = [
  [
    "good",
    matching(
      /§.{0,6}(好不好|好吗|好还是|是好是坏|坏不坏|不好(吗|[?？]|$)|吉利|可怕|要紧|严重|危险|怎么(化解|办)|会怎么样|会怎样)/,
      /\b(is|are) .{0,16}§.{0,12}\b(good|bad|lucky|unlucky|dangerous|scary|a problem|terrible)\b|\b(good|bad) to have .{0,16}§|\bworr(y|ied) about .{0,16}§/,
    ),
  ],
  [
    "own",
    matching(
      /我.{0,8}(有没有|有|带|是不是有|几个|多少)(个|什么)?§.{0,4}(吗|么|[?？]|$)|我.{0,8}§(是(什么|哪)|多吗|多不多|旺吗|旺不旺)|我(的)?(八字|命盘|盘)?(里|中)?有.{0,3}§|我的§(在哪|是谁|呢)|§我?(八字|盘)?(里)?(有没有|有吗)/,
      /\bwhat('s| is| are) my §|\b(do i have|have i got|is there|are there|how many|how much)\b.{0,16}§/,
    ),
  ],
  [
    "meaning",
    matching(
      /^(那|那么)?[\s"'“”「」《》]*(§[\s"'“”「」?？!！。.,，、和与跟呢吗啊]*)+$/,
      /§.{0,6}(有)?(哪几|哪些)|§.{0,2}是不是.{0,2}§|\b(list|name) (all )?(the )?§|^(and |so |ok |or )*(an? |the )?§[?. ]*$/,
      /§.{0,10}((什么|哪个)意思|怎么(理解|讲|解释)|(代表|指|说明|表示)(的是)?什么|说的是什么|(是)?(不)?一样(吗|么|的|[?？]|$)|有什么(用|区别|不同|不一样)|的(意思|区别))/,
      /(什么是|什么叫|解释|说说|讲讲|科普|不懂|不明白|没听(说)?过|不知道)[^我]{0,6}§/,
      /(?<!我的?)§[」”"]?(到底|究竟)?(是|指)(个)?(什么|干什么)/,
      /\bwhat('s| is| are) (an? |the |this |these )?["“]?§/,
      /\bwhat (does|do) (.{0,30}§.{0,30}\bmean\b(?! by)|it mean (that|when|if) .{0,30}§)|§["”]? means?\b(?! by)/,
      /\b(meaning|definition) of .{0,10}§|\b(explain|define) (to me )?(what )?(an? |the |this |these )?["“]?§|\bmean(s|t)? by .{0,10}§/,
      /\b(don't|do not) (really )?(understand|get|know) (what )?(an? |the |this |these )?["“]?§|\bnever heard of .{0,10}§/,
      /\bdifference between .{0,10}§|\btell me about (the )?§/,
    ),
  ],
];

/** What the terms mean that somebody asks about, two at most. */
export function termAnswer(asker: TermAsker): string | undefined {
  let rest = asker.text;
  const found = known
    .flatMap(({ names, tell }) => {
      const [name] = rest.match(names) ?? [];
      rest = rest.replace(names, "§");
      return name ? [{ name, tell }] : [];
    })
    // "My chart has Seven Killings": what's asked about is in the chart.
    .filter(
      ({ name }, _, all) =>
        all.length === 1 ||
        !(/^(八字|四柱|命盘|bazi|ba zi|four pillars)$/.test(name) || asker.text.includes(`${name}里`)),
    )
    .sort((one, other) => asker.text.indexOf(one.name) - asker.text.indexOf(other.name))
    .slice(0, 2);
  // The kinds are tried in the order of `asks`, so a text that fits both “good” and “own” is
  // answered as “good”.
  const how = asks.find(([, words]) => words.test(rest))?.[0];
  const [first] = found;
  if (!first || !how) return undefined;
  if (found.length === 1) return first.tell(asker, how);
  // Two terms get one sentence each. Leaving out the chart keeps counts out of it, and passing the
  // name as the text lets a glossary entry find itself. The lookbehinds split after the closing
  // mark, so the sentence keeps it.
  return joined(
    found.map(({ name, tell }) => {
      // Side by side, each in its first words.
      const [meaning = ""] = tell({ ...asker, text: name, chart: undefined }, "short").split(
        asker.lang === "en" ? /(?<=[.!?]) / : /(?<=[。！？])/,
      );
      return asker.lang === "en" ? `${capital(name)}: ${meaning}` : `${name}：${meaning}`;
    }),
    asker.lang,
  );
}
