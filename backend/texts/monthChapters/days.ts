/*
 * Rates the days of one month for one person and turns the ratings into the timing chapter: a
 * summary, a record per day, and a text naming the best days and the month-break days. Scoring
 * comes first, because the summary count, the choice of best days and the advice all read the
 * finished day records. The body is built as Chinese and English pairs and cut to the reader's
 * language at the end.
 */
import { calendarDay } from "#/backend/chart/calendar";
import { fitOf } from "#/backend/chart/fit";
import { branchOf, pairName } from "#/backend/chart/pairs";
import { starsAt } from "#/backend/chart/stars";
import { dayText } from "#/backend/days";
import { inLang, inOne, type Pair, series } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { isYoung } from "#/backend/texts/readers";
import { capital, monthNames, numberWord, ordinalWord } from "#/backend/texts/words";
import type { YingqiContent, YingqiDay } from "#/contract/extension";
import { daysInMonth } from "#/lore/days";
import { linesOf, type Page, type Written } from "./page";
import { bestDays, breakDays, eventsFor, timingEvents } from "./tables/days";

/** 0 to 5: what the almanac offers, and how well the day suits this person. */
function timingDay({ chart, ageGroup, year, month, lang }: Page, day: number): YingqiDay {
  const facts = calendarDay(year, month, day);
  const pair = facts.pairs.day;
  const stars = starsAt(chart.pillars, branchOf(pair));
  const fit = fitOf(chart, pair);
  // Gives 0 to 3 points: a fit of 80 on an auspicious day earns 1 + 1 + 1. With a noble star its
  // events score 1 + 3 + 1 = 5; a fit of 70, auspicious but without that star, stops at 3.
  const suits = (fit >= 64 ? 1 : 0) + (fit >= 75 ? 1 : 0) + (facts.luck === "auspicious" ? 1 : 0);
  const noble = stars.some((key) => key === "tian_yi" || key === "lu_shen") ? 1 : 0;
  return {
    date: dayText(year, month, day),
    ganzhi: pairName(pair),
    zhi_xing: facts.officer,
    term: facts.term,
    yuepo: facts.isMonthBreak,
    stars,
    events: timingEvents
      .filter(({ key }) => !isYoung(ageGroup) || eventsFor[ageGroup].includes(key))
      .filter(({ doings }) => doings.some((doing) => facts.good.includes(doing)))
      .map(({ key, label }) => ({ key, label: inLang(label, lang), score: 1 + suits + noble })),
  };
}

/**
 * A month-break day is worth 0 whatever its events score. The leading 0 covers days without
 * events, where Math.max would otherwise give -Infinity.
 */
const worthOf = ({ yuepo, events }: YingqiDay) =>
  yuepo ? 0 : Math.max(0, ...events.map(({ score }) => score));
/** Such a day bears three stars on the page. */
const strong = 4;
/**
 * Caps the summary's count as well as the dates in the body, so the two agree.
 */
const mostNamed = 6;

const dayOf = ({ date }: YingqiDay) => Number(date.slice(8));
const byDate = (one: YingqiDay, other: YingqiDay) => dayOf(one) - dayOf(other);

/** In this very month those that can still be used; any other month is told as a whole. */
const aheadOf = ({ year, month, today }: Page, days: readonly YingqiDay[]) =>
  today.startsWith(dayText(year, month, 1).slice(0, 7)) ? days.filter(({ date }) => date >= today) : days;

/** 2日、11日和19日; December 2, 11 and 19. */
function datesOf({ month }: Page, days: readonly YingqiDay[], last: string): Pair {
  const numbers = days.map(dayOf);
  return [
    series(
      numbers.map((day) => `${day}日`),
      last,
      "、",
    ),
    `${monthNames[month - 1]} ${series(numbers.map(String), " and ")}`,
  ];
}

/** The days that suit this person best, and what to use some of them for. */
function bestOf(page: Page, days: readonly YingqiDay[]): Pair {
  // Sorts twice: by worth, with earlier dates winning ties, to decide who stays, then by date for
  // reading. With two fives and six fours, both fives and the four earliest fours remain. The
  // filter copies the array, so the page's own day list keeps its order.
  const best = days
    .filter((day) => worthOf(day) >= strong)
    .sort((one, other) => worthOf(other) - worthOf(one) || byDate(one, other))
    .slice(0, mostNamed)
    .sort(byDate);
  // Built before the check for an empty list, hence the floor of 1 for the number word.
  const words = {
    month: page.month,
    n: [String(best.length), capital(numberWord(Math.max(1, best.length), "en"))] as const,
    days: datesOf(page, best, "、"),
  };
  if (!best.length) return withWords(bestDays.none, words);
  const named = withWords(best.length > 1 ? bestDays.many : bestDays.one, words);
  const ahead = aheadOf(page, best);
  if (!ahead.length) return inOne(named, bestDays.over);
  if (best.length === 1) return named;

  // Counts are cut to three before sorting, so events with five and four days tie, and the stable
  // sort leaves the one earlier in the table in front.
  const offers = timingEvents
    .filter(({ key }) => eventsFor[page.ageGroup].includes(key))
    .map(({ key, use }) => ({
      use,
      days: ahead.filter(({ events }) => events.some((event) => event.key === key)).slice(0, 3),
    }))
    .sort((one, other) => other.days.length - one.days.length);
  // The longest list comes first, so if it has no days, no other event has any either.
  const [offer] = offers;
  if (!offer?.days.length) return named;
  const picks = offer.days.map(dayOf);
  return inOne(
    named,
    withWords(offer.use, {
      picks: [
        series(
          picks.map((day) => `${day}日`),
          "或",
          "、",
        ),
        series(
          picks.map((day) => `the ${ordinalWord(day)}`),
          " or ",
        ),
      ],
    }),
  );
}

function breaksOf(page: Page, days: readonly YingqiDay[]): Pair {
  const broken = aheadOf(page, days).filter(({ yuepo }) => yuepo);
  // The empty pair adds no line to the body, since linesOf drops empty texts.
  if (!broken.length) return ["", ""];
  // Youth is checked before number: a young reader gets the same wording for one broken day or
  // several.
  const kind = () => {
    if (isYoung(page.ageGroup)) return "young";
    return broken.length > 1 ? "many" : "one";
  };
  return withWords(breakDays[kind()], { days: datesOf(page, broken, "和") });
}

export function days(page: Page): Written<YingqiContent> {
  const { year, month, pair, lang } = page;
  const all = Array.from({ length: daysInMonth(year, month) }, (_, i) => timingDay(page, i + 1));
  const count = Math.min(mostNamed, all.filter((day) => worthOf(day) >= strong).length);
  const summary: Pair = count
    ? [`有${count}天最合你`, `${count} ${count > 1 ? "days suit" : "day suits"} you best`]
    : ["平平常常的一个月", "A month of ordinary days"];
  return {
    summary: inLang(summary, lang),
    free: false,
    content: {
      month_ganzhi: pairName(pair),
      days: all,
      body: linesOf(inLang(bestOf(page, all), lang), inLang(breaksOf(page, all), lang)),
    },
  };
}
