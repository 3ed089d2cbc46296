import {
  elementKey,
  groupOf,
  type KinGroup,
  stemElement,
  stemOf,
  type TenGod,
  tenGod,
} from "#/backend/chart/pairs";
import { partsOf } from "#/backend/days";
import { type Advice, contradicts } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import { easeFrom, easyScore } from "#/backend/texts/fortuneBook/bookYear";
import type { Ease } from "#/backend/texts/fortuneBook/keys";
import { type Passage, type Words, withWords } from "#/backend/texts/passage";
import { readerOn } from "#/backend/texts/readers";
import { elementWord, pairWord, stemWord } from "#/backend/texts/words";
import type { Day, ElementKey } from "#/contract/common";
import { julianDay } from "#/lore/days";
import { type Charted, type DayTheme, dayTheme, isCharted, type Person } from "./dayTheme";
import type { SidesOfDays, ToldDay } from "./keys";
import { anybodysWords } from "./tables/anybodysWords";
import { elementLines, elementTips, wishForBirthday } from "./tables/calendar";
import { childDays } from "./tables/child";
import { grownDays } from "./tables/grown/grown";
import { officerHints } from "./tables/officers";
import { oldDays } from "./tables/old";
import { childSides } from "./tables/sides/child";
import { grownSides } from "./tables/sides/grown";
import { oldSides } from "./tables/sides/old";
import { teenSides } from "./tables/sides/teen";
import { teenDays } from "./tables/teen";

/** The one thought of a day, in the parts that its places show. */
type DayThought = {
  /** How it goes, and what it's good for. */
  line: Pair;
  /** By what, and the best and the weakest side of life. */
  reading: readonly Pair[];
  /** The one thing to do. */
  deed: Pair;
  keyword: Pair;
  title: Pair;
  /** A sentence to take along. */
  note: Pair;
  advice: readonly Advice[];
};

const nth = <Text>(texts: readonly Text[], turn: number) => texts[turn % texts.length] as Text;

/** The stems come around every ten days. A round begins with 壬, so that no element's two days are parted. */
const roundOf = (date: Day) => Math.floor((julianDay(...partsOf(date)) + 41) / 10);
/** Counts the days of each element. */
const turnOf = (date: Day, stem: number) => 2 * roundOf(date) + (stem % 2);

/** The next of the texts, or another where it would say the opposite of what is said already. */
export const fitting = (texts: readonly Passage[], turn: number, advice: readonly Advice[]): Passage =>
  texts.map((_, i) => nth(texts, turn + i)).find((text) => !contradicts(text.advice ?? [], advice)) ??
  nth(texts, turn);

type Facts = {
  god: TenGod;
  ease: Ease;
  round: number;
  turn: number;
  words: Words;
  /** The almanac asks for a quiet day. */
  isStill: boolean;
};

function factsOf(date: Day, { chart }: Charted, { calendar, score }: DayTheme): Facts {
  const stem = stemOf(calendar.pairs.day);
  const element = stemElement(stem);
  const isLacking = !chart.counts[element] && chart.favor.good.includes(element);
  return {
    god: tenGod(stemOf(chart.day), stem),
    ease: easeFrom(score, easyScore),
    round: roundOf(date),
    turn: turnOf(date, stem),
    words: {
      sign: [stemWord(stem, "zh"), elementWord(element, "en")],
      lack: isLacking ? ["，也正是你的盘里缺的", ", which your chart is missing"] : "",
      how: score >= 80 ? "很顺" : "挺顺",
      very: score >= 80 ? "very " : "",
    },
    isStill: calendar.luck === "inauspicious",
  };
}

function sidesOf(sides: SidesOfDays, { god, round, isStill }: Facts, advice: readonly Advice[]) {
  const told = isStill ? ([...advice, "in"] as const) : advice;
  const { best, weakest } = sides[god];
  return [fitting(best, round, told), fitting(weakest, round, told)];
}

/** Words and titles turn at different paces: whoever collects the days finds no pair twice in a hundred. */
function cardOf({ god, ease, round }: Facts) {
  const { keywords, titles, note } = nth(grownDays[god][ease], round);
  return { keyword: nth(keywords, round >> 1), title: nth(titles, round >> 1), note };
}
function anybodysCard(group: KinGroup, ease: Ease, turn: number) {
  const { keywords, titles, notes } = anybodysWords[group];
  return { keyword: nth(keywords[ease], turn), title: nth(titles, turn), note: nth(notes, turn) };
}

/** What grown-ups of all ages read. */
function thoughtOf({ line, by, deed, advice = [] }: ToldDay, sides: SidesOfDays, facts: Facts): DayThought {
  const named = sidesOf(sides, facts, advice);
  return {
    line: withWords(line, facts.words),
    reading: [withWords(by, facts.words), ...named.map(({ text }) => text)],
    deed,
    ...cardOf(facts),
    advice: [advice, ...named.map((side) => side.advice ?? [])].flat(),
  };
}

const young = {
  child: { days: childDays, sides: childSides },
  teen: { days: teenDays, sides: teenSides },
};

function thoughtOfYoung(facts: Facts, reader: keyof typeof young): DayThought {
  const { god, ease, turn } = facts;
  const group = groupOf(god);
  const { line, deed, advice = [] } = nth(young[reader].days[group][ease], turn);
  const sides = sidesOf(young[reader].sides, facts, advice);
  return {
    line,
    reading: sides.map(({ text }) => text),
    deed,
    ...anybodysCard(group, ease, turn),
    advice: [advice, ...sides.map((side) => side.advice ?? [])].flat(),
  };
}

/** What an element's days are like to people whose chart nobody knows. */
const groupsOfElements: Record<ElementKey, KinGroup> = {
  wood: "output",
  fire: "peers",
  earth: "wealth",
  metal: "officer",
  water: "resource",
};

function thoughtOfCalendar(date: Day, { calendar, score }: DayTheme): DayThought {
  const { day } = calendar.pairs;
  const stem = stemOf(day);
  const element = elementKey(stemElement(stem));
  const turn = turnOf(date, stem);
  const [tip, tipEn] = nth(elementTips[element], turn);
  return {
    line: withWords(nth(elementLines[element], turn), { pair: [pairWord(day, "zh"), pairWord(day, "en")] }),
    reading: [nth(officerHints[calendar.officer], turn), wishForBirthday],
    deed: [
      `想添一点${elementWord(stemElement(stem), "zh")}：${tip}。`,
      `For a touch of ${elementWord(stemElement(stem), "en")}, ${tipEn}.`,
    ],
    ...anybodysCard(groupsOfElements[element], easeFrom(score, easyScore), turn),
    advice: [],
  };
}

export function dayThought(date: Day, person?: Person): DayThought {
  const theme = dayTheme(person?.chart, ...partsOf(date));
  if (!isCharted(person)) return thoughtOfCalendar(date, theme);
  const facts = factsOf(date, person, theme);
  const reader = readerOn(date, person);
  const { god, ease, round } = facts;
  if (reader === "old") return thoughtOf(nth(oldDays[god][ease], round), oldSides, facts);
  if (reader !== "grown") return thoughtOfYoung(facts, reader);
  const { advice, [person.style ?? "warm"]: told } = nth(grownDays[god][ease], round);
  return thoughtOf({ ...told, advice }, grownSides, facts);
}
