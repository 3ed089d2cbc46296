/*
 * Chooses the advice passages of a month. counselPassages takes the counsel from the reader's
 * shelf by weather, or ranks the month among those of its kind when there is no shelf. Children
 * get that one passage; other readers may also get a reason before it and a date after it. Months
 * are told apart by object identity, so callers must pass one taken from book.months.
 */
import { branchOf, pairName, stemElement, stemOf } from "#/backend/chart/pairs";
import { starsOf } from "#/backend/chart/stars";
import { byScore, daysBetween, keyDays } from "#/backend/chart/year";
import { birthdayIn } from "#/backend/days";
import type { Pair } from "#/backend/texts/choose";
import { type Passage, told } from "#/backend/texts/passage";
import { type BookMonth, type BookYear, easyScore, elementsOf, tasteOf } from "./bookYear";
import { dayName } from "./calendarWords";
import type { MonthKind, Taste } from "./keys";
import { shelfOf } from "./shelves";
import { dryJuly } from "./tables/child/months";
import { grownCounsels } from "./tables/grown/months";
import { bestReason, datesToName, doubleReasons, reasons, stretchReasons } from "./tables/reasons";

const isHeavy = (taste: Taste) => taste === "much" || taste === "load";

/**
 * The mixed cases must come first: a heavy stem with a wanted branch is "inside", and would
 * otherwise fall under the heavy test below.
 */
function kindOf({ chart }: BookYear, { pair, score }: BookMonth): MonthKind {
  const [stem, branch] = elementsOf(pair).map((element) => tasteOf(chart, element)) as [Taste, Taste];
  if (isHeavy(stem) && branch === "wanted") return "inside";
  if (stem === "wanted" && isHeavy(branch)) return "outside";
  // A good year can carry a month whose own signs would make it heavy.
  if (isHeavy(stem) || isHeavy(branch)) return score < easyScore ? "heavy" : "plain";
  return stem === "wanted" || branch === "wanted" ? "good" : "plain";
}

/** Grown-ups get the first counsel of each kind in the month that is most like it. */
function counselFor(book: BookYear, month: BookMonth): Passage {
  const kind = kindOf(book, month);
  const alike = byScore(book.months.filter((other) => kindOf(book, other) === kind));
  // Heavy months are ranked from the other end, so the lowest score gets the first counsel.
  // Reversing in place is harmless because filter has already made a new array. With three
  // counsels, the month at place 3 starts again at counsel 0.
  const place = (kind === "heavy" ? alike.reverse() : alike).indexOf(month);
  const counsels = grownCounsels[kind];
  return counsels[place % counsels.length] as Passage;
}

const isTurning = ({ opportunities, challenges }: BookYear, { chapter }: BookMonth) =>
  opportunities.includes(chapter) || challenges.includes(chapter);

function reasonsFor({ chart }: BookYear, { pair }: BookMonth) {
  const [stem, branch] = elementsOf(pair);
  const taste = tasteOf(chart, stem);
  return stem === branch ? doubleReasons[taste] : reasons[taste][tasteOf(chart, branch)];
}

/** Why the month is one of the year's best or hardest. The others go without. */
function reasonFor(book: BookYear, month: BookMonth): Pair | undefined {
  const { chart, months, opportunities } = book;
  if (!isTurning(book, month)) return undefined;
  const elements = elementsOf(month.pair);
  const earlier = months.filter((other) => other.chapter < month.chapter && isTurning(book, other));
  const last = earlier.at(-1);
  // Two turning months in a row with the same elements would give the same reason twice, so the
  // second is told as a stretch. String compares the contents, since two arrays are not equal by
  // ===.
  if (last?.chapter === month.chapter - 1 && String(elementsOf(last.pair)) === String(elements))
    return stretchReasons[opportunities.includes(month.chapter) ? "good" : "hard"];
  // A tie for the highest score leaves no month alone at the top.
  const isAloneAtTheTop = months.every((other) => other === month || other.score < month.score);
  if (isAloneAtTheTop && elements.every((element) => element === chart.favor.good[0])) return bestReason;
  const texts = reasonsFor(book, month);
  // Counts the earlier turning months that lead to the same list, so the first takes text 0 and
  // the second text 1. Past the end of the list the month gets no reason.
  return texts[earlier.filter((other) => reasonsFor(book, other) === texts).length];
}

/** In the best month a day on which the reader is easily helped. */
function dayToAsk({ chart, months, best }: BookYear) {
  const { tian_yi: nobles } = starsOf(chart.pillars);
  const days = daysBetween(best.first, best.last).filter(
    ({ calendar: { pairs, isMonthBreak } }) =>
      !isMonthBreak &&
      nobles.includes(branchOf(pairs.day)) &&
      chart.favor.good.includes(stemElement(stemOf(pairs.day))),
  );
  const known = keyDays(chart, months).map(({ date }) => date);
  // A day that is also among the key days is preferred; failing that the first match serves, and
  // without a match there is none.
  return days.find(({ date }) => known.includes(date)) ?? days[0];
}

/** The one date that the month names. */
function dateFor(book: BookYear, month: BookMonth): Passage | undefined {
  const { birth, year, months, best } = book;
  // In the best month a day to ask for help comes before the birthday, which is then left out.
  const day = month === best ? dayToAsk(book) : undefined;
  if (day) {
    const pair = pairName(day.calendar.pairs.day);
    return told(datesToName.ask, { date: dayName(day.date), pair });
  }
  // The book runs from its first month into the next year. For a birthday on 10 January and a book
  // that opens in February, this year's date is too early, so next year's counts.
  const [first = month] = months;
  // A book can hold 3 February twice.
  const birthday = [year, year + 1]
    .map((each) => birthdayIn(each, birth.month, birth.day))
    .find((date) => date >= first.first);
  return birthday && month.first <= birthday && birthday <= month.last
    ? told(datesToName.birthday, { date: dayName(birthday) })
    : undefined;
}

/** The month's advice: a reason, something to do, perhaps a date. */
export function counselPassages(book: BookYear, month: BookMonth): Passage[] {
  const { reader, chart } = book;
  const shelf = shelfOf(book);
  // This has to come before the shelf's counsel, which would otherwise answer for a child's chart
  // without water too.
  if (reader === "child" && month.weather === "未" && !chart.counts[4]) return [dryJuly];
  const counsel = shelf?.counsels[month.weather] ?? counselFor(book, month);
  if (reader === "child") return [counsel];
  const reason = reasonFor(book, month);
  const date = dateFor(book, month);
  // The reason is wrapped without advice tags, so it adds nothing to rules_out.
  return [...(reason ? [{ text: reason }] : []), counsel, ...(date ? [date] : [])];
}
