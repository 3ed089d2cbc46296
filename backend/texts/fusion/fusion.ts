/*
 * Turns one birth into the texts of a fusion report in the subject's language. For each of four
 * questions, a fact from the birth chart meets the sign of one star. The marks those two carry
 * pick a joined text, which is then cut to the reader's age group. The teaser comes last because
 * it counts how many themes agree. Texts travel as Chinese and English pairs until fusionText
 * settles on one language.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { groupOf, stemName } from "#/backend/chart/pairs";
import { planets } from "#/backend/chart/planets";
import type { Subject } from "#/backend/reports/desk";
import { mostFrequent } from "#/backend/texts/chart/chartPoints";
import { inLang, type Pair, seriesOf } from "#/backend/texts/choose";
import { detailOf } from "#/backend/texts/edition/edition";
import { type Reader, readerOf } from "#/backend/texts/edition/reader";
import { type Passage, withWords } from "#/backend/texts/passage";
import type { FusionReport } from "#/contract/fusionReport";
import { type Sign, type Sky, skyOf } from "./sky";
import { emotion } from "./tables/emotion";
import { expression } from "./tables/expression";
import { lifeTask } from "./tables/lifeTask";
import { personality } from "./tables/personality";
import { childsSummary, type Teaser, teasers } from "./tables/teaser";
import type { Joined, Theme, Voice } from "./theme";

/**
 * Picked from the contract, so a change to one of these four fields there shows up here as a type
 * error.
 */
export type FusionText = Pick<FusionReport, "western_facts" | "fusion_themes" | "teaser" | "chapters">;

/**
 * Chinese first, English second, the order of the literal pairs below. Swapping them would still
 * compile and put the wrong language on the page.
 */
const signPair = ({ cn, en }: Sign): Pair => [cn, en];

/** The planets that answer the questions. */
const starNames = {
  Sun: ["太阳", "the Sun"],
  Moon: ["月亮", "the Moon"],
  Mercury: ["水星", "Mercury"],
  Saturn: ["土星", "Saturn"],
} as const satisfies Record<string, Pair>;
/**
 * The const assertion keeps the four names as literals, so a star without a name pair can't be
 * passed to answered.
 */
type Star = keyof typeof starNames;

/** Why a sign may be another one than the reader knows. */
function doubtOf({ signs, moveOf, tableSign }: Sky, star: Star): Passage[] {
  // Both texts below need these two words. The English star names carry their own article where
  // they need one, so the sentences must not add another.
  const words = { star: starNames[star], sign: signPair(signs[star]) };
  // A change of sign on the day of birth comes first and returns at once, so a reader gets at most
  // one of the two explanations.
  const move = moveOf(star);
  if (move) {
    const text: Pair = [
      "想知道是{from}还是{to}，就填上出生的时辰：{star}那天正好换座，这里先按{sign}讲。",
      "To know if it's {from} or {to}, add your hour of birth: {star} moved from one to the other that day, and this report goes by {sign}.",
    ];
    return [{ text: withWords(text, { ...words, from: signPair(move.from), to: signPair(move.to) }) }];
  }
  // The table of dates concerns the Sun alone. Signs are compared by reference, so a copy with the
  // same names would count as a different sign.
  if (star !== "Sun" || !tableSign || tableSign === signs.Sun) return [];
  const text: Pair = [
    "按日期查，你的生日算{table}；你出生的那一刻，太阳其实在{sign}，这里按{sign}讲。",
    "By the date alone, your sign is {table}. At the moment you were born, the Sun was really in {sign}, so this report says {sign}.",
  ];
  return [{ text: withWords(text, { ...words, table: signPair(tableSign) }) }];
}

/**
 * Children and teens get one passage each, while the others get an opening, a part about people, a
 * heading and the cost, in that order.
 */
function chapterOf(
  { ageGroup }: Reader,
  { opening, people, heading, cost, old, teen, child }: Joined,
): readonly (Passage | { heading: Pair })[] {
  if (ageGroup === "child") return [child];
  if (ageGroup === "teen") return [teen];
  // The spread comes second, so an opening in old replaces the general one, and without it the
  // general one stays. The part about people then comes from old alone.
  const own = ageGroup === "old" ? { opening, ...old } : { opening, people };
  return [own.opening, own.people, { heading }, cost];
}

/** What both systems say to one question, and what follows. */
function answered<Fact extends string, Mark extends string>(
  reader: Reader,
  sky: Sky,
  theme: Theme<Fact, Mark>,
  fact: Fact,
  star: Star,
) {
  // The east side is looked up by the chart's fact, the west side by the key of the star's sign.
  // From here on only their marks decide how the two combine.
  const [east, west] = [theme.east[fact], theme.west[sky.signs[star].key]];
  // East goes first in the key: marks a and b look up "a+b", never "b+a". A new mark on one side
  // therefore needs an entry with each mark of the other.
  const joined: Joined = theme.joined[`${east.mark}+${west.mark}`];
  const isChild = reader.ageGroup === "child";
  // Children's wordings are filed by mark, not by fact, so facts with the same mark share one. A
  // theme or a mark without such a wording falls back to the regular text.
  const plain = isChild ? theme.forChildren : undefined;
  // Agreement means equal marks and feeds the teaser, while resonance is read from the joined
  // entry. Any doubt about the sign closes the body, after the chapter itself.
  return {
    subject: theme.subject,
    title: theme.title,
    question: isChild ? theme.childsQuestion : theme.question,
    east: plain?.east[east.mark] ?? east.text,
    west: plain?.west[west.mark] ?? west.text,
    isAgreed: east.mark === west.mark,
    resonance: joined.resonance,
    body: [...chapterOf(reader, joined), ...doubtOf(sky, star)],
  };
}

/**
 * Sorts the chart by the share that the second of its kin forces has in the total. With 2 of 25
 * the share is 0.08, which is "light", unless the most frequent point belongs to the output group:
 * then it falls through to "even".
 */
function voiceOf(chart: NatalChart): Voice {
  // A missing second entry counts as zero, which leads to "light" or, by the exception below, to
  // "even".
  const [, output = 0] = chart.forces.kin;
  const share = output / chart.forces.total;
  // What a chart names most often isn't scarce, however well it hides.
  if (share < 0.1 && groupOf(mostFrequent(chart)) !== "output") return "light";
  // Shares of exactly 0.1 and 0.25 are both "even". So is zero output over a zero total, since NaN
  // fails both comparisons.
  return share > 0.25 ? "heavy" : "even";
}

/** All four, in their order on the page. */
export function themesOf(reader: Reader, sky: Sky) {
  const { chart, stem, palace, work } = reader;
  // These keys go out as theme_key, and their order sets that of the themes and the chapters, so
  // renaming or moving one changes the report.
  return {
    personality: answered(reader, sky, personality, stemName(stem), "Sun"),
    emotion: answered(reader, sky, emotion, groupOf(palace), "Moon"),
    expression: answered(reader, sky, expression, voiceOf(chart), "Mercury"),
    life_task: answered(reader, sky, lifeTask, work, "Saturn"),
  };
}
/**
 * Inferred from themesOf, so a theme added there reaches the teaser and the report without a
 * second list to update.
 */
type Themes = ReturnType<typeof themesOf>;

function teaserOf({ ageGroup }: Reader, themes: Themes): Teaser {
  const all = Object.values(themes);
  // Names the subjects of the themes that agree, or of those that don't. When all four fall on one
  // side, seriesOf gets an empty list for the other.
  const subjects = (isAgreed: boolean): Pair => {
    const found = all.filter((theme) => theme.isAgreed === isAgreed);
    return seriesOf(found.map(({ subject }) => subject));
  };
  // The count runs from 0 to 4, so teasers needs an entry for each of these five numbers; the cast
  // hides a gap from the type checker. With three agreements, teasers[3] is used, {same} names
  // three subjects and {other} names one.
  const teaser = teasers[all.filter(({ isAgreed }) => isAgreed).length] as Teaser;
  // Children get one summary whatever the count, but the title and the one-liner still come from
  // the teaser for that count.
  const summary = ageGroup === "child" ? childsSummary : teaser.summary;
  return { ...teaser, summary: withWords(summary, { same: subjects(true), other: subjects(false) }) };
}

/** Reads one birth in two systems. */
export function fusionText(subject: Subject): FusionText {
  const { lang } = subject;
  const reader = readerOf(subject);
  const sky = skyOf(subject);
  const themes = themesOf(reader, sky);
  // Object.keys is typed as plain strings, hence the cast. Themes and chapters are both mapped
  // from this one list, so the same index means the same question in both.
  const keys = Object.keys(themes) as (keyof Themes)[];
  const { title, oneLiner, summary } = teaserOf(reader, themes);
  const inSign = (name: string, sign: Sign) => ({ name, sign: inLang(signPair(sign), lang) });
  // Relies on planets beginning with the Sun and the Moon, because the Ascendant is slipped in
  // right after these two.
  const [sun, moon, ...others] = planets;
  // Without a rising sign, the Ascendant's row is left out and the flag is false, so the list is
  // one shorter. The names of planets stay as they are in either language; only the signs are
  // translated.
  return {
    western_facts: {
      planets: [
        inSign(sun, sky.signs.Sun),
        inSign(moon, sky.signs.Moon),
        ...(sky.rising ? [inSign("Ascendant", sky.rising)] : []),
        ...others.map((planet) => inSign(planet, sky.signs[planet])),
      ],
      ascendant_available: sky.rising !== undefined,
    },
    fusion_themes: keys.map((key) => ({
      theme_key: key,
      resonance: themes[key].resonance,
      east_summary: inLang(themes[key].east, lang),
      west_summary: inLang(themes[key].west, lang),
      hook: inLang(themes[key].question, lang),
    })),
    teaser: {
      title: inLang(title, lang),
      one_liner: inLang(oneLiner, lang),
      summary: inLang(summary, lang),
    },
    chapters: keys.map((key) => ({
      title: inLang(themes[key].title, lang),
      content: detailOf(themes[key], lang),
    })),
  };
}
