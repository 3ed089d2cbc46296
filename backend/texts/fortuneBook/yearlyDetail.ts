/*
 * Builds the detail of a single year in one language, from a BookYear that has already been worked
 * out. `yearlyDetail` is the way in: it takes the scores from the book, the keyword and
 * description from the year's texts, and has the seasons, the helpful direction and the taboos
 * worked out by one function each. These functions only read the book, so their order doesn't
 * matter. Texts stay in both languages until their placeholders are filled, and `inLang` then
 * picks one.
 */
import { sideOf } from "#/backend/chart/directions";
import { fullness } from "#/backend/chart/natal";
import { branchOf, type KinGroup, kinGroups, kinship, stemOf } from "#/backend/chart/pairs";
import { dimensions, luckyThings } from "#/backend/chart/scores";
import { starsOf } from "#/backend/chart/stars";
import { tieBetween } from "#/backend/chart/ties";
import { byScore, gregorianMonth } from "#/backend/chart/year";
import { inLang, type Pair } from "#/backend/texts/choose";
import { directionsEn } from "#/backend/texts/day/almanacWords";
import { isSouthern } from "#/backend/texts/edition/reader";
import { withWords } from "#/backend/texts/passage";
import type { AgeGroup } from "#/backend/texts/readers";
import type { Lang } from "#/contract/common";
import type { Season, YearlyFortuneDetail } from "#/contract/fortune";
import { type BookMonth, type BookYear, easeFrom, easyScore } from "./bookYear";
import { chapterName } from "./calendarWords";
import { type SeasonKind, seasons, seasonsOfChildren, seasonsOfTeens } from "./tables/seasons";
import { taboos, taboosOfChildren, taboosOfTeens } from "./tables/taboos";
import { descriptionOf, textsOf } from "./yearTexts";

/**
 * The order of the keys matters as well as the names: `seasonsOf` reads them with `Object.keys`
 * and takes them as spring, summer, autumn, winter.
 */
const seasonNames: Record<Season, Pair> = {
  spring: ["春", "Spring"],
  summer: ["夏", "Summer"],
  autumn: ["秋", "Fall"],
  winter: ["冬", "Winter"],
};

/**
 * Grown and old readers share one table. `typeof seasons` holds the other tables to the same
 * shape, so the lookup by season and kind works for every reader.
 */
const seasonsFor: Record<AgeGroup, typeof seasons> = {
  child: seasonsOfChildren,
  teen: seasonsOfTeens,
  grown: seasons,
  old: seasons,
};

/**
 * Gives four seasons of three months each, in the order in which the book's year runs through
 * them. `months` must be in chapter order and hold all twelve, because the seasons are cut out by
 * position.
 */
function seasonsOf(book: BookYear, lang: Lang): YearlyFortuneDetail["seasons"] {
  const { months, reader, challenges, birth } = book;
  const texts = seasonsFor[reader];
  const [spring, summer, autumn, winter] = Object.keys(seasonNames) as [Season, Season, Season, Season];
  // The months stay where they are and only the names move. For a southern birth the first three
  // chapters are autumn, so the list begins there, and the names and texts follow.
  const inOrder = isSouthern(birth) ? [autumn, winter, spring, summer] : [spring, summer, autumn, winter];
  return inOrder.map((season, i) => {
    // For `i` = 1 this is `slice(3, 6)`, which holds chapters 4 to 6.
    const own = months.slice(3 * i, 3 * i + 3);
    // Relies on `byScore` putting the highest score first. The middle month is skipped, and the
    // cast holds only as long as the slice has three months.
    const [best, , worst] = byScore(own) as [BookMonth, BookMonth, BookMonth];
    // The plain average, rounded: 70, 64 and 59 add up to 193, and a third of that gives 64.
    const score = Math.round(own.reduce((sum, month) => sum + month.score, 0) / 3);
    // An average would hide a season with one good and one hard month, so that case is told
    // separately. The best month must reach `easyScore`, the worst must be among the year's
    // challenges, and they must lie more than 4 points apart: 66 against 62 isn't enough, 67
    // against 62 is.
    const isMixed =
      best.score >= easyScore && challenges.includes(worst.chapter) && best.score - worst.score > 4;
    // A mixed season passes over its average here, though the average is still the score that is
    // shown.
    const kind: SeasonKind = isMixed ? "mixed" : easeFrom(score, easyScore);
    const names = { best: chapterName(book, best.chapter), worst: chapterName(book, worst.chapter) };
    // `season` stays the fixed key in either language, while `season_cn` follows `lang` and holds
    // “Spring” for an English reader.
    return {
      season,
      season_cn: inLang(seasonNames[season], lang),
      score,
      desc: inLang(withWords(texts[season][kind], names), lang),
    };
  });
}

/**
 * `{side}` takes a bare direction: the Chinese adds 边 itself, and the English has the word in the
 * middle of a sentence, which is why `benefactor` passes it in lower case.
 */
const anybody: Pair = [
  "老历法把你的贵人放在{side}边；需要人帮忙的时候，先想想那边住着谁。",
  "The old calendar puts your helpers in the {side}, so when you need a hand, think first of who lives that way.",
];
const helpers: Record<AgeGroup, Pair> = {
  child: [
    "老历法说，帮你的人在{side}边；请大人指给你看是哪边，再想想那边住着谁。",
    "The old calendar says that your helpers are in the {side}. Ask a grown-up which way that is, and think of who lives there.",
  ],
  teen: anybody,
  grown: anybody,
  old: [
    "老历法把你的贵人放在{side}边；有事要找人，先想想那边哪位邻居好说话。",
    "The old calendar puts your helpers in the {side}, so when you need something, think first of the neighbors on that side.",
  ],
};

/** Of the two branches of the noble star the one that gets on better with the year. */
function benefactor(
  { chart, pair, reader }: BookYear,
  lang: Lang,
): YearlyFortuneDetail["benefactor_direction"] {
  // The position in this list is the rank, and lower is better. The `undefined` in the middle
  // stands for a branch without any tie to the year: rank 3, behind “same” at 2 but ahead of
  // “friction” at 4. Moving an entry changes which direction is recommended.
  const ranks = ["combination", "harmony", "same", undefined, "friction", "clash"] as const;
  const rank = (branch: number) => ranks.indexOf(tieBetween(branch, branchOf(pair)));
  // Sorts a copy, so the list that `starsOf` returned keeps its order. A branch in harmony (1)
  // wins over one that clashes (5), and with equal ranks the one listed first stays first. An
  // empty list gives branch 0.
  const [branch = 0] = [...starsOf(chart.pillars).tian_yi].sort((one, other) => rank(one) - rank(other));
  const direction = sideOf(branch);
  const english = directionsEn[direction];
  // `dir` stands alone and keeps its capital letter, while the same word inside the sentence loses
  // it.
  return {
    dir: inLang([direction, english], lang),
    desc: inLang(withWords(helpers[reader], { side: [direction, english.toLowerCase()] }), lang),
  };
}

/**
 * As with the seasons, grown and old readers share a table, and the tables for the young must
 * offer the same groups.
 */
const taboosFor: Record<AgeGroup, typeof taboos> = {
  child: taboosOfChildren,
  teen: taboosOfTeens,
  grown: taboos,
  old: taboos,
};

/** What to leave alone follows from what the chart has too much of. */
function taboosOf({ chart, reader }: BookYear, lang: Lang) {
  // The first unfavorable element counts as the burden. The default is worked out only if
  // `favor.bad` is empty, and then the fullest element of the chart takes its place.
  const [burden = fullness(chart).most] = chart.favor.bad;
  // The taboos are sorted by what the burden is to the stem of the day, so the same element can
  // lead to different taboos in two charts. The cast tells the type checker that `kinship` gives
  // an index within `kinGroups`.
  const group = kinGroups[kinship(stemOf(chart.day), burden)] as KinGroup;
  return taboosFor[reader][group].map((taboo) => inLang(taboo, lang));
}

/** The year on its own, with or without a book. */
export function yearlyDetail(book: BookYear, lang: Lang): YearlyFortuneDetail {
  const { chart, year, pair, score, months } = book;
  // `dimensions` and `luckyThings` spread several fields into the result, and a later field of the
  // same name would replace an earlier one. In `monthly_trend` the `map` makes a new array before
  // the sort, so `book.months` keeps its chapter order, which `seasonsOf` needs right afterward
  // for its slices.
  return {
    year,
    overall_score: score,
    ...dimensions(score, stemOf(chart.day), pair),
    keyword: inLang(textsOf(book).keyword, lang),
    description: inLang(descriptionOf(book), lang),
    ...luckyThings(chart.favor.good[0] ?? 0, pair),
    // The January bar stands for the last chapter, whose days lie in the January after.
    monthly_trend: months
      .map(({ chapter, score: overall_score, worths }) => ({
        month: gregorianMonth(chapter),
        overall_score,
        ...worths,
      }))
      .sort((one, other) => one.month - other.month),
    seasons: seasonsOf(book, lang),
    benefactor_direction: benefactor(book, lang),
    taboos: taboosOf(book, lang),
  };
}
