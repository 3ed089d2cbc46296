/*
 * Works out where a year falls inside its ten-year luck period and writes about it. Both exported
 * functions start from placeOf, which yields the period and the year's number in it, or undefined
 * when no period covers the year. turnOfLuck turns that place into a summary line for the first
 * and last year only, while luckOfYear returns the period's record together with a passage on how
 * year and period relate. The wording comes from tables chosen by the reader's age group and
 * filled with names as Chinese and English pairs; luckOfYear picks one language only at the very
 * end.
 */
import { periodIn } from "#/backend/chart/luck";
import { groupOf, mod, pairName, stemElement, stemOf, tenGod } from "#/backend/chart/pairs";
import type { Advice } from "#/backend/texts/advice";
import { currentPeriod } from "#/backend/texts/chart/baziChart";
import { inLang, inOne, type Pair } from "#/backend/texts/choose";
import { elementPair } from "#/backend/texts/edition/reader";
import { withWords } from "#/backend/texts/passage";
import { numberWord, tenGodWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FortuneBook } from "#/contract/fateBook";
import { ganzhiAxis } from "#/lore/romanize";
import type { BookYear } from "./bookYear";
import {
  lastYearOfLuck,
  luckOfTheOld,
  luckOfTheYoung,
  placesInLuck,
  turnsOfLuck,
  yearsInLuck,
} from "./tables/luck";

/**
 * A year's position in its period: pair is the index that the stem is later taken from, name holds
 * its Chinese and romanized forms, and nth counts from 1, not 0.
 */
type Place = { pair: number; name: Pair; nth: number };

/** The luck period that the year lies in, and which of its ten years this is. */
function placeOf({ chart, year }: BookYear): Place | undefined {
  const period = periodIn(chart.luck, year);
  // Years outside the periods in the chart end here, so callers must handle undefined before
  // reading nth or name.
  if (!period) return undefined;
  const name = pairName(period.pair);
  // The + 1 makes the starting year itself number 1: with a period that starts in 2020, 2020 gives
  // 1, 2024 gives 5 and 2029 gives 10.
  return { pair: period.pair, name: [name, ganzhiAxis(name, "en")], nth: year - period.startYear + 1 };
}

/** In a period's first and last year the summary says so. In a year for new things nobody is told to wait. */
export function turnOfLuck(book: BookYear, advice: readonly Advice[] = []): Pair[] {
  const { reader, year, ease } = book;
  const place = placeOf(book);
  // Years 2 to 9 yield an empty list, as do children and years without a period. Past this line
  // nth marks an edge of the period, which is why the choice of turn below needs to test only for
  // 1.
  if (!place || reader === "child" || (place.nth > 1 && place.nth < 10)) return [];
  // Either signal is enough: an easy year, or "begin" among the advice passed in. With the default
  // empty advice, ease alone decides.
  const isPlanning = ease === "easy" || advice.includes("begin");
  // Planning matters only at the end of a period. A first year gets "first" whatever the advice; a
  // tenth year gets "lastWithPlans" when isPlanning holds and "last" otherwise.
  const turn = place.nth === 1 ? "first" : isPlanning ? "lastWithPlans" : "last";
  // Only old readers have their own set here, so a teen gets the grown wording, unlike in
  // relationOf, where teens share the texts for the young.
  const texts = turnsOfLuck[reader === "old" ? "old" : "grown"];
  // nextYear is the year the following period begins when nth is 10: a last year of 2029 gives
  // 2030.
  return [withWords(texts[turn], { luck: place.name, nextYear: year + 1 })];
}

/** How the element of the year meets that of the period. */
function tieOfElements(year: number, luck: number): Pair {
  const [[zh, en], [otherZh, otherEn]] = [elementPair(year), elementPair(luck)];
  // The order of the rows is the lookup key and must not change. Row n describes a period element
  // that lies n steps after the year's element in the feeding cycle: same, fed by the year, held
  // back by the year, holding the year back, feeding the year.
  const ties: readonly Pair[] = [
    [`两个都是${zh}`, `Both are ${en}`],
    [`${zh}生${otherZh}`, `${en} feeds ${otherEn}`],
    [`${zh}克${otherZh}`, `${en} holds back ${otherEn}`],
    [`${otherZh}克${zh}`, `${otherEn} holds back ${en}`],
    [`${otherZh}生${zh}`, `${otherEn} feeds ${en}`],
  ];
  // The difference is wrapped into 0 to 4 because it can be negative. With year 3 and luck 1 it is
  // -2, which wraps to 3, so the period's element holds back the year's. Swapping the operands
  // would reverse who feeds or holds back whom.
  return ties[mod(luck - year, 5)] as Pair;
}

/**
 * English ordinals for nth 1 to 10, read at nth - 1. A longer period would need more words here,
 * since the cast at the lookup hides an undefined result from the type checker.
 */
const ordinals = "first second third fourth fifth sixth seventh eighth ninth tenth".split(" ");

/**
 * Builds the passage from two or three texts that share one set of words, then joins them into a
 * single pair. The first text says where in the period the year stands, the second what the period
 * means for this reader, and a third is added only for a tenth year of an adult or old reader.
 */
function relationOf(book: BookYear, { pair, name, nth }: Place): Pair {
  const { chart, god, reader } = book;
  // The period's stem is judged against the stem of the day, and the resulting group is the key
  // into the luck tables below.
  const group = groupOf(tenGod(stemOf(chart.day), stemOf(pair)));
  // One set of words serves all the texts. The tie passes the year's element first and the
  // period's second, the order tieOfElements depends on.
  const words = {
    pair: pairName(book.pair),
    luck: name,
    nth: [numberWord(nth, "zh"), ordinals[nth - 1] as string],
    tie: tieOfElements(stemElement(stemOf(book.pair)), stemElement(stemOf(pair))),
  } as const;
  const isLast = nth === 10;
  // Young readers get the same two texts in any year, with no mention of a last year. For grown
  // readers yearsInLuck is keyed first by the group of the book's god and then by the period's
  // group, so the two keys are not interchangeable; old readers use a table keyed by the period's
  // group alone.
  const texts =
    reader === "child" || reader === "teen"
      ? [placesInLuck.young, luckOfTheYoung[group]]
      : [
          placesInLuck[isLast ? "last" : "any"],
          reader === "old" ? luckOfTheOld[group] : yearsInLuck[groupOf(god)][group],
          ...(isLast ? [lastYearOfLuck[group]] : []),
        ];
  return inOne(...texts.map((text) => withWords(text, words)));
}

/**
 * Looks the period up twice, by year for the wording and by date for the record shown to the
 * reader, and gives a filled result only when both lookups succeed.
 */
export function luckOfYear(book: BookYear, lang: Lang): FortuneBook["yearly_overview"]["dayun_liunian"] {
  const { chart, year } = book;
  const place = placeOf(book);
  // The lookup takes a full date, so a day in the middle of the year stands for the whole of it.
  // For 2026 the date is 2026-07-01.
  const record = currentPeriod(chart, lang, `${year}-07-01`);
  // The shape stays the same when there is nothing to tell: a null period and an empty relation,
  // never a half-filled answer.
  if (!place || !record) return { current_dayun: null, liunian_dayun_relation: "" };
  // ten_god comes after the spread so that it replaces any value of that name in the record. It is
  // worked out from the day's stem and the period's stem, then worded in the requested language.
  return {
    current_dayun: { ...record, ten_god: tenGodWord(tenGod(stemOf(chart.day), stemOf(place.pair)), lang) },
    liunian_dayun_relation: inLang(relationOf(book, place), lang),
  };
}
