/*
 * Picks the bilingual passages for one year of the book and fills in their placeholders. A year
 * arrives as a BookYear, `textsOf` finds the table entry that fits its reader, god and ease, and
 * the summary, description and counsel each take their own field from that entry. The summary does
 * the most work: it fills a sentence about the year's two signs, words the good and hard months to
 * suit it, and joins the parts. Texts travel as a Pair, Chinese at index 0 and English at index 1,
 * and nothing is kept between calls.
 */
import { branchName, branchOf, elementKey, groupOf, stemName, stemOf } from "#/backend/chart/pairs";
import { inOne, type Pair } from "#/backend/texts/choose";
import { elementPair } from "#/backend/texts/edition/reader";
import { type Words, withWords } from "#/backend/texts/passage";
import { countWord, numberWord } from "#/backend/texts/words";
import { animalOfYear } from "#/lore/animals";
import { type BookYear, elementsOf, tasteOf } from "./bookYear";
import { chapterNames } from "./calendarWords";
import type { YearTexts } from "./keys";
import { turnOfLuck } from "./luckOfYear";
import { childYears, yearOfBirth } from "./tables/child/years";
import { counselAfterSummer, grownHabits, grownYears } from "./tables/grown/years";
import { oldHabits, oldYears } from "./tables/old/years";
import { teenYears } from "./tables/teen/years";
import { type TwoTastes, tasteOrder, yearSign, yearSigns } from "./tables/yearSigns";

/** What is written for a year like this and a reader of this age. */
export function textsOf({ reader, god, ease }: BookYear): YearTexts {
  // Only the grown table is keyed by the god itself. The others are keyed by the group the god
  // belongs to, so gods of one group share their texts there.
  const group = groupOf(god);
  if (reader === "grown") return grownYears[god][ease];
  if (reader === "old") return oldYears[group][ease];
  const years = reader === "teen" ? teenYears : childYears;
  // The group holds shared fields next to its entries for each ease. The chosen ease is spread
  // last, so a field written there replaces the shared one of the same name.
  return { ...years[group], ...years[group][ease] };
}

/** The year's two elements in the order in which they are told, with what the chart makes of them. */
const signsInOrder = ({ chart, pair }: BookYear) =>
  elementsOf(pair)
    .map((element) => ({ element, taste: tasteOf(chart, element) }))
    .sort((one, other) => tasteOrder.indexOf(one.taste) - tasteOrder.indexOf(other.taste));

/**
 * Returns the template with its placeholders still in it. `monthsToKnow` depends on that, because
 * it looks for `{wish}` at the end of the English text.
 */
function signsText(book: BookYear): Pair {
  const [first, second] = signsInOrder(book);
  // The check also narrows both values for the type checker, which can't tell that the sorted list
  // holds two entries.
  if (!first || !second) throw new Error("A year has two signs");
  // One element twice needs a single taste as its key. Two different elements make a key of two
  // tastes, and since they come sorted by `tasteOrder`, the table needs only one order of each
  // combination.
  return first.element === second.element
    ? yearSign[first.taste]
    : yearSigns[`${first.taste} ${second.taste}` as TwoTastes];
}

/**
 * The words that a template from `signsText` may ask for. `stem` and `branch` follow the pair
 * itself, while `first` and `second` follow the order of tastes, so `first` may well be the
 * element of the branch.
 */
function signsWords(book: BookYear): Words {
  const { chart, pair } = book;
  const [stemElement, branchElement] = elementsOf(pair);
  // This must be the same ordering that `signsText` uses, or `{first}` and `{second}` would name
  // the elements the wrong way around for the chosen sentence.
  const [first, second] = signsInOrder(book);
  // The first favored element is the one the chart wishes for. An empty list falls back to element
  // 0.
  const [wish = 0] = chart.favor.good;
  const [zh, en] = elementPair(wish);
  // In `wish`, the Chinese verb depends on the chart: with a count of 0 the element is missing
  // (缺), with 1 or more it is merely wanted (要). The English gives the bare element in both cases,
  // so the English template has to bring its own verb.
  return {
    stem: stemName(stemOf(pair)),
    branch: branchName(branchOf(pair)),
    stemElement: elementPair(stemElement),
    branchElement: elementPair(branchElement),
    first: elementPair(first?.element ?? 0),
    second: elementPair(second?.element ?? 0),
    wish: [`${chart.counts[wish] ? "要" : "缺"}的是${zh}`, en],
  };
}

/** English verbs agree with the number of months. */
const inNumber = (chapters: readonly number[], one: string, more: string) =>
  chapters.length === 1 ? one : more;

/** The months that the year's summary sends its reader to. */
function monthsToKnow(book: BookYear): Words {
  const { chart, months, opportunities, challenges, best, reader } = book;
  // Without opportunities the best month stands in, so `good` has at least one chapter. That keeps
  // the `every` below from being true of an empty list.
  const good = opportunities.length ? opportunities : [best.chapter];
  const [wish = 0] = chart.favor.good;
  // Looks at the raw English template, since the placeholder is gone once `withWords` has run.
  // Only a sentence that closes on the wished element lets the months go on to “bring some” of it,
  // so rewording the end of a table entry also changes the summary's month clause.
  const isWishNamed = reader !== "child" && signsText(book)[1].endsWith("{wish}.");
  // Chapters count from 1 and the array from 0, so chapter 11 is `months[10]`. Each good month
  // must carry the wished element in its stem or branch: if two of three do, the wording falls
  // back to “the easiest months”.
  const bringWish =
    isWishNamed && good.every((chapter) => elementsOf(months[chapter - 1]?.pair ?? 0).includes(wish));
  // Used in the English of `heavy` alone: a child reads “is the harder month”, everybody else “is
  // the heavy month”.
  const harder = reader === "child" ? "harder" : "heavy";
  // One good month gives 那个月 and “is the easiest month”, while three give a counted phrase and
  // “are the easiest months”. Without the wished element the Chinese half of `bring` is empty, but
  // the English half still supplies a verb, because its sentence can't do without one. With no
  // challenges, `heavy` comes out in the plural, which goes unread since `summaryOf` then drops
  // the caution.
  return {
    best: chapterNames(book, good),
    hard: chapterNames(book, challenges),
    those: good.length === 1 ? "那个月" : `这${countWord(good.length, "zh")}个月`,
    bring: bringWish
      ? [`带着${elementPair(wish)[0]}来，`, inNumber(good, "brings some", "bring some")]
      : ["", inNumber(good, "is the easiest month", "are the easiest months")],
    heavy: inNumber(challenges, `is the ${harder} month`, `are the ${harder} months`),
  };
}

/**
 * Joins the summary, the caution about hard months if there are any, and the turn of luck, in that
 * order.
 */
export function summaryOf(book: BookYear): Pair {
  const { year, challenges } = book;
  const { summary, caution, advice } = textsOf(book);
  // The sentence about the signs is filled with its own words first and then goes into the summary
  // as a finished word, so its placeholders needn't be known to the outer template.
  const words = { year, signs: withWords(signsText(book), signsWords(book)), ...monthsToKnow(book) };
  const good = withWords(summary, words);
  const hard = withWords(caution, words);
  // In Chinese the summary's closing 。 becomes ； and the caution follows in the same sentence,
  // while English simply adds a second sentence after a space. The Chinese summary must end in 。,
  // because the caution comes in through that replacement: without a match the text stays as it
  // was and the caution is missing.
  const months: Pair = [good[0].replace(/。$/, `；${hard[0]}`), `${good[1]} ${hard[1]}`];
  // The caution has been filled in either case, but it is used only if the year has challenges.
  return inOne(challenges.length ? months : good, ...turnOfLuck(book, advice));
}

/**
 * Age 0 is the year of birth and has a text of its own, so the reader's table is consulted from
 * age 1 on.
 */
export function descriptionOf(book: BookYear): Pair {
  const { year, age } = book;
  const { cn, en } = animalOfYear(year);
  const text = age ? textsOf(book).description : yearOfBirth;
  // English spells out ages 1 to 10 through `numberWord` and writes 11 and up in digits. Chinese
  // has digits at any age, so a child of 7 gets “7” there.
  const ageEn = age && age < 11 ? numberWord(age, "en") : String(age);
  return withWords(text, { year, animal: [cn, en], age: [String(age), ageEn] });
}

/**
 * The counsel comes from the reader's table with one exception, and for some readers a habit that
 * suits the chart's favored element is added.
 */
export function counselOf(book: BookYear): Pair {
  const { chart, god, ease, challenges, opportunities, reader } = book;
  const wish = elementKey(chart.favor.good[0] ?? 0);
  // Teens and children have no habits. Their `undefined` is what makes the last line return the
  // counsel alone, and the full set of keys makes the type checker ask for an entry if a reader
  // group is added.
  const habits = { grown: grownHabits, old: oldHabits, teen: undefined, child: undefined }[reader];
  // Both chapters 5 and 6 have to be challenges, and chapter 11 an opportunity. With 5 alone, or
  // without 11, the ordinary counsel stays.
  const isSummerHeavy = [5, 6].every((chapter) => challenges.includes(chapter)) && opportunities.includes(11);
  // All four conditions must hold, since the special text replaces the table's counsel completely.
  // The habit is still added after it.
  const counsel =
    reader === "grown" && god === "食神" && ease === "hard" && isSummerHeavy
      ? counselAfterSummer
      : textsOf(book).counsel;
  return habits ? inOne(counsel, habits[wish]) : counsel;
}
