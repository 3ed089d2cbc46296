/*
 * Picks one row per chapter from the teen or the child table and turns each row into a finished
 * chapter. The reader's stem, groups, study, climate and luck period serve as table keys, so a
 * reader gets exactly one row for every chapter. The shared words are worked out once, put through
 * told with each row, and only then is the chapter built. Teen rows go straight to chapterOf,
 * while rows for any other age group also get a closing aside for the adult who reads aloud.
 */
import { groupOf, type KinGroup, stemName, stemOf } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import {
  type Passage,
  type Practice,
  type Summary,
  told,
  type Words,
  withWords,
} from "#/backend/texts/passage";
import type { ChapterKey } from "#/contract/collectorsEdition";
import type { Stem } from "#/lore/ganzhi";
import { numeral } from "#/lore/numerals";
import { type Chapter, chapterOf } from "./chapter";
import type { Study } from "./facts";
import { lacksPeriod } from "./luck";
import { birthMonth, type Climate, type Reader } from "./reader";
import { beforeLuck, children } from "./tables/children";
import { teens } from "./tables/teens";

export type ForTeen = Passage & Summary & Practice;
/** Read aloud: the last sentence is for whoever reads. */
export type ForChild = ForTeen & { toGrownUp: Pair };

/** One paragraph a chapter. */
export type Young<Told extends ForTeen> = {
  overview: Record<Stem, Told>;
  /** How others see one, what one loves doing, friends, home. */
  personality: Record<KinGroup, Told>;
  career: Record<KinGroup, Told>;
  marriage: Record<KinGroup, Told>;
  family: Record<KinGroup, Told>;
  learning: Record<Study, Told>;
  health: Record<Climate, Told>;
  /**
   * The noGender row stands in when there is no current period. It has no practice, so code that
   * handles a luck row can't count on one.
   */
  luck: Record<KinGroup, Told> & { noGender: Omit<Told, "practice"> };
};

/** The row of each chapter that is true of this reader. */
function rowsOf<Told extends ForTeen>(table: Young<Told>, reader: Reader) {
  const { stem, face, work, palace, elder, study, climate, road, godOf } = reader;
  return {
    overview: table.overview[stemName(stem)],
    personality: table.personality[groupOf(face)],
    career: table.career[groupOf(work)],
    marriage: table.marriage[groupOf(palace)],
    family: table.family[groupOf(elder)],
    learning: table.learning[study],
    health: table.health[climate],
    luck: table.luck[road.now ? groupOf(godOf(stemOf(road.now.pair))) : "noGender"],
  };
}

/** What only some of the rows name. */
function wordsFor(reader: Reader): Words {
  // An empty luck list gives age 0 instead of failing. A startAge of 6 becomes the pair numeral(6)
  // and "6", Chinese half first.
  const firstAge = reader.chart.luck[0]?.startAge ?? 0;
  return { month: birthMonth(reader), firstAge: [numeral(firstAge), String(firstAge)] };
}

function readAloud(row: Omit<ForChild, "practice"> & Partial<Practice>): Chapter {
  const aside = {
    text: withWords(["给大人：{told}", "For the grown-up: {told}"], { told: row.toGrownUp }),
  };
  const { answers, ...chapter } = chapterOf(row);
  // The body becomes the row followed by the aside. The first two answers stay as chapterOf made
  // them, and the third is replaced so that it opens with the aside and goes on to the row's text.
  return {
    ...chapter,
    body: [row, aside],
    answers: [answers[0], answers[1], { first: aside.text, rest: row.text }],
  };
}

const eachOf = <Row>(rows: Record<ChapterKey, Row>, write: (row: Row) => Chapter) =>
  Object.fromEntries(Object.entries(rows).map(([key, row]) => [key, write(row)])) as Record<
    ChapterKey,
    Chapter
  >;

export function youngChapters(reader: Reader): Record<ChapterKey, Chapter> {
  const words = wordsFor(reader);
  if (reader.ageGroup === "teen") return eachOf(rowsOf(teens, reader), (row) => chapterOf(told(row, words)));
  const rows = rowsOf(children, reader);
  // luck comes after the spread so that it overrides the row already chosen. Only "before"
  // switches to beforeLuck; a child without a period for another reason keeps the noGender row.
  return eachOf({ ...rows, luck: lacksPeriod(reader) === "before" ? beforeLuck : rows.luck }, (row) =>
    readAloud(told(row, words)),
  );
}
