/*
 * Turns one month of a reader's BookYear into the finished record for one language. monthChapter
 * takes the dates, score and signs from the month itself and spreads in the texts from
 * textsOfMonth. Those start as passages in both languages, picked for four sides of life and for
 * the advice; they are joined, filled with the words from wordsOf, and reduced to one language
 * last. The advice tags on the same passages decide what goes into rules_out.
 */
import {
  branchElement,
  branchName,
  branchOf,
  elementKey,
  pairName,
  stemName,
  stemOf,
} from "#/backend/chart/pairs";
import { gregorianMonth } from "#/backend/chart/year";
import { addDays } from "#/backend/days";
import { opposedTo } from "#/backend/texts/advice";
import { inBoth, inLang, inOne, type Pair } from "#/backend/texts/choose";
import { elementPair } from "#/backend/texts/edition/reader";
import { type Words, withWords } from "#/backend/texts/passage";
import { monthWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { FortuneBookMonth } from "#/contract/fateBook";
import { elementCnNames } from "#/lore/elements";
import { solarTermTable } from "#/lore/solarTerms";
import { type BookMonth, type BookYear, easeFrom, easyScore, elementsOf } from "./bookYear";
import { dayName } from "./calendarWords";
import { counselPassages } from "./monthCounsel";
import { isRain, sidePassages } from "./monthSides";
import { shelfOf } from "./shelves";
import { grownThemes, hardestTheme, winterThemes } from "./tables/grown/months";
import { rain } from "./tables/grown/winter";

/**
 * The first check that holds wins. Readers with a shelf get a theme by the month's weather,
 * whatever the score. Without a shelf the hardest month comes next, but one that still reaches
 * easyScore is told like the others. Months are compared by identity, so the month must be the
 * very object held in the book.
 */
function themeOf(book: BookYear, month: BookMonth): Pair {
  const { weather, score, isWinter, god, group } = month;
  const shelf = shelfOf(book);
  if (shelf) return shelf.themes[weather];
  if (month === book.hardest && score < easyScore) return hardestTheme;
  const ease = easeFrom(score, easyScore);
  if (!isWinter) return grownThemes[god][ease];
  // Rain needs both tests: a rain month whose ease is not "easy" takes the winter theme of its
  // group.
  return ease === "easy" && isRain(book, month) ? rain.theme : winterThemes[group][ease];
}

/** The names of the month's two solar terms. */
const termsOf = ({ chapter }: BookMonth) =>
  [0, 1].map((next) => solarTermTable[(2 * chapter + next) % 24]?.zh ?? "");

/** What the texts of a month can name. */
function wordsOf(month: BookMonth): Words {
  const { pair, chapter, last } = month;
  // Chapter 1 reads entries 2 and 3 of the term table; chapter 12 reaches 24 and 25, which the
  // remainder brings back to 0 and 1.
  const terms = termsOf(month);
  const [stem, branch] = elementsOf(pair);
  const [stemElement, branchElement] = [elementPair(stem), elementPair(branch)];
  // With equal elements this would name the same one twice, so signs takes the single name then.
  const both: Pair = [`${stemElement[0]}和${branchElement[0]}`, `${stemElement[1]} and ${branchElement[1]}`];
  return {
    stem: stemName(stemOf(pair)),
    branch: branchName(branchOf(pair)),
    stemElement,
    branchElement,
    signs: stem === branch ? stemElement : both,
    term: terms[0] ?? "",
    terms: terms.join("到"),
    end: dayName(last),
    nextDay: dayName(addDays(last, 1)),
    next: inBoth((lang) => monthWord(gregorianMonth(chapter + 1), lang)),
  };
}

/** All that a month says, with what would contradict it. */
function textsOfMonth(book: BookYear, month: BookMonth, lang: Lang) {
  const words = wordsOf(month);
  const passages = {
    career: sidePassages(book, month, "career"),
    wealth: sidePassages(book, month, "wealth"),
    love: sidePassages(book, month, "love"),
    health: sidePassages(book, month, "health"),
    advice: counselPassages(book, month),
  };
  const written = (of: keyof typeof passages) =>
    inLang(withWords(inOne(...passages[of].map(({ text }) => text)), words), lang);
  // Some passages carry no advice tags, hence the empty default. Tags come from the four sides as
  // well as from the advice, and the Set below drops opposites that several of them share.
  const advised = Object.values(passages).flatMap((list) => list.flatMap(({ advice = [] }) => advice));
  return {
    theme: inLang(themeOf(book, month), lang),
    career: written("career"),
    wealth: written("wealth"),
    love: written("love"),
    health: written("health"),
    advice: written("advice"),
    rules_out: [...new Set(opposedTo(advised))],
  };
}

export function monthChapter(book: BookYear, month: BookMonth, lang: Lang): FortuneBookMonth {
  const { chapter, pair, branch, score, first, last } = month;
  const element = elementKey(branchElement(branchOf(pair)));
  return {
    month: chapter,
    month_branch: branch,
    month_ganzhi: pairName(pair),
    score,
    solar_term: termsOf(month).join("—"),
    command_element: element,
    command_element_cn: elementCnNames[element],
    start_date: first,
    end_date: last,
    solar_term_start: first,
    ...textsOfMonth(book, month, lang),
  };
}
