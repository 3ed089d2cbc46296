/*
 * Writes one month's chapter of the book from a birth chart and a scored month. bookChapter first
 * has voiceOf settle the month's ten god, and that god picks the lines for the four sides of life,
 * while the score, turned into a tide, picks the line on the reader's self and the step in the
 * advice. Wording goes through pen.say under keys made of a purpose and the chapter number. The
 * pen's seed also decides between stem and branch and sets the order of the sides. That order
 * shows in the text, because the readings share one counter of dates.
 */
import type { NatalChart } from "#/backend/chart/natal";
import {
  branchElement,
  branchName,
  branchOf,
  elementKey,
  hiddenStems,
  pairName,
  stemName,
  stemOf,
  tenGod,
} from "#/backend/chart/pairs";
import { tieBetween, tieOf } from "#/backend/chart/ties";
import { monthBounds, type YearMonth } from "#/backend/chart/year";
import { choose, joined, type Pair } from "#/backend/texts/choose";
import type { Pen } from "#/backend/texts/pen";
import type { Tide } from "#/backend/texts/reading/tides";
import { capital, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FortuneBookMonth } from "#/contract/fateBook";
import { chineseZodiac } from "#/lore/animals";
import { elementCnNames } from "#/lore/elements";
import { mulberry32, pickDeterministic, seedHash } from "#/lore/seeds";
import { solarTermTable } from "#/lore/solar-terms";
import { careerLines } from "./career";
import { guests } from "./guests";
import { healthLines } from "./health";
import { selves, weather } from "./images";
import { loveLines } from "./love";
import { dayMeetings, noMeeting, otherMeetings } from "./meetings";
import { moments } from "./moments";
import { steps } from "./steps";
import { wealthLines } from "./wealth";

/**
 * Both bounds are inclusive and are tested from the top down, so a score exactly at the good bound
 * is already "high", and whatever fails both tests is "low". The result is used as a key into the
 * self lines and the steps, so a new tide needs lines in both.
 */
export function tideOfScore(score: number): Tide {
  if (score >= monthBounds.good) return "high";
  return score >= monthBounds.steady ? "middle" : "low";
}

/**
 * A key here does several jobs: it finds the lines, completes the `score_` key into the month's
 * worths, goes into the seed key for the pen, and becomes a field of the finished chapter.
 * Renaming one changes all of these together.
 */
const sides = { career: careerLines, wealth: wealthLines, love: loveLines, health: healthLines };
type Side = keyof typeof sides;
const sideNames = Object.keys(sides) as Side[];
/** From here on, up to 5, a side of life is doing well. */
const bright = 3.3;

/** 申月, the Monkey month. */
export const branchMonth = (branch: number, lang: Lang) =>
  lang === "en" ? `the ${chineseZodiac[branch]?.en} month` : `${branchName(branch)}月`;

/** 你的寅日, your Tiger day. */
const ownDay = (branch: number, lang: Lang) =>
  lang === "en" ? `your ${chineseZodiac[branch]?.en} day` : `你的${branchName(branch)}日`;

/**
 * A month is told either by its stem or by its branch: what that one does with the chart, and the ten god by whose
 * character all the rest is chosen. A branch that faces or joins the day's own is never passed over.
 */
function voiceOf(chart: NatalChart, { chapter, pair }: YearMonth, pen: Pen) {
  const branch = branchOf(pair);
  const own = stemOf(chart.day);
  const tie = tieOf(chart, pair);
  // For a clash or a combination the test stops early and the branch is taken without a draw.
  // Otherwise the draw is keyed by seed and chapter, so chapter 4 under seed "abc" is decided by
  // "abc 4", apart from the other months.
  const isBranch =
    tie === "clash" || tie === "combination" || choose([true, false], `${pen.seed} ${chapter}`);
  // tenGod compares two stems, so a branch has to be represented by one of its own: the first of
  // its hidden stems.
  const stem = isBranch ? (hiddenStems(branch)[0] as number) : stemOf(pair);
  const god = tenGod(own, stem);
  // Both ways of telling the month end here, so the text always travels with the god it was told
  // by; bookChapter needs that god to choose the readings.
  const say = (lines: readonly Pair[], words: Record<string, string>) => ({
    god,
    text: pen.say(lines, `voice ${chapter}`, words),
  });

  if (!isBranch) return say(guests[god], { guest: stemWord(stem, pen.lang), own: stemWord(own, pen.lang) });
  const month = branchMonth(branch, pen.lang);
  const day = ownDay(branchOf(chart.day), pen.lang);
  // Each name goes in twice, plain and capitalized, so that a line can have it in the middle of a
  // sentence or at the start.
  return say(meetings(chart, pair), { month, Month: capital(month), own: day, Own: capital(day) });
}

/**
 * Looks for the nearest tie of the month's branch. What tieOf finds comes first, then the month,
 * year and hour pillars in that order, and the first hit ends the search.
 */
function meetings(chart: NatalChart, pair: number) {
  const tie = tieOf(chart, pair);
  if (tie) return dayMeetings[tie];
  for (const pillar of ["month", "year", "hour"] as const) {
    const own = chart.pillars[pillar];
    // A pillar can be null, and then it counts as having no tie and the search moves on.
    const other = own === null ? undefined : tieBetween(branchOf(pair), branchOf(own));
    // Clash and friction are rough, and any other tie is easy. With a friction to the month pillar
    // and a combination to the year pillar, the result is the rough line for the month, and the
    // year is never looked at.
    if (other) return otherMeetings[pillar][other === "clash" || other === "friction" ? "rough" : "easy"];
  }
  return noMeeting;
}

/**
 * Chapters count from 1, while the lists by month start at index 0, hence the `chapter - 1` in the
 * lookups. A chapter without an entry there hands the pen an empty list.
 */
export function bookChapter(
  chart: NatalChart,
  month: YearMonth,
  pen: Pen,
  lastWord?: string,
): FortuneBookMonth {
  const { chapter, pair, score, worths, first, last } = month;
  const { lang } = pen;
  const element = elementKey(branchElement(branchOf(pair)));
  const tide = tideOfScore(score);
  const voice = voiceOf(chart, month, pen);

  // The place is part of the key, so the same month's moments are drawn separately for a side of
  // life and for the step in the advice.
  const when = (place: string) =>
    pen.say(moments[chapter - 1] ?? [], `moment ${chapter} ${place}`) + (lang === "en" ? ", " : "，");
  // Shared by all calls of reading below, so what a side gets depends on how many dated sides came
  // before it.
  let dates = 0;
  const reading = (side: Side) => {
    const mood = worths[`score_${side}`] >= bright ? "bright" : "careful";
    // The marker is filled in with itself, so it survives the pen and the line can be cut there.
    // The date is then drawn only if it's wanted. What stands before the marker is dropped, so a
    // line that uses it has to begin with it.
    const [before, text] = pen
      .say(sides[side][voice.god][mood], `${side} ${chapter}`, { when: "{when}" })
      .split("{when}");
    // A line without the marker comes back from split in one piece. It is returned whole and
    // doesn't use up a date.
    if (text === undefined) return before as string;
    // More than two dates would read like a timetable.
    return dates++ < 2 ? when(side) + text : capital(text);
  };
  // In an order of their own, so that it isn't always the first ones that are dated.
  const order = pickDeterministic(sideNames, mulberry32(seedHash(`${pen.seed} order ${chapter}`)), 4);
  // The map runs in the shuffled order, and that is what hands out the dates. If the sides come as
  // love, health, career, wealth and all their lines have the marker, love and health are dated,
  // and the other two begin with a capital instead.
  const readings = Object.fromEntries(order.map((side) => [side, reading(side)])) as Record<Side, string>;
  // Two terms belong to a chapter, and the remainder wraps the last one around the table: chapter
  // 1 reads entries 2 and 3, chapter 11 reads 22 and 23, and chapter 12 reads 0 and 1.
  const termOf = (next: number) => solarTermTable[(2 * chapter + next) % 24]?.zh ?? "";

  return {
    month: chapter,
    month_branch: branchName(branchOf(pair)),
    month_ganzhi: pairName(pair),
    score,
    theme: [
      pen.say(weather[chapter - 1] ?? [], `weather ${chapter}`),
      pen.say(selves[stemName(stemOf(chart.day))]?.[tide] ?? [], `self ${chapter}`),
    ].join(lang === "en" ? "; " : "，"),
    solar_term: `${termOf(0)}—${termOf(1)}`,
    command_element: element,
    command_element_cn: elementCnNames[element],
    start_date: first,
    end_date: last,
    solar_term_start: first,
    ...readings,
    advice: joined([voice.text, when("step") + pen.say(steps[tide], `step ${chapter}`), lastWord], lang),
  };
}
