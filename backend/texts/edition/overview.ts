/*
 * Builds the chapter that opens up the chart as a whole, from a reader whose stem, strength level,
 * and most, least and wished-for elements are already worked out. Those values pick entries from
 * the tables, and `withWords` fills in the ones that need words from the chart. The body runs from
 * the one-sentence summary through the stem and its verse to the balance of elements, and ends
 * with the lesson of the wished-for element, which also supplies the practice.
 */
import { pillarsOf } from "#/backend/chart/forces";
import { elementKey, stemName, stemOf } from "#/backend/chart/pairs";
import { inOne, type Pair } from "#/backend/texts/choose";
import { type Passage, withWords } from "#/backend/texts/passage";
import { tenGodWord } from "#/backend/texts/words";
import { answerIn, type Chapter } from "./chapter";
import { countsOf } from "./counts";
import { elementPair, type Reader, stemPair } from "./reader";
import { lateRest } from "./tables/old";
import {
  patternsInShort,
  plenty,
  scarce,
  scarceHeadings,
  stems,
  strengths,
  treeIn,
  wishes,
} from "./tables/overview";

/** Patterns that rest on peers have names of their own. */
const ownPatternNames: Record<string, string> = {
  阳刃格: "Yang Blade",
  月劫格: "Monthly Rob Wealth",
  建禄格: "Establishment of Lu",
};
export const patternPair = ({ chart, work }: Reader): Pair => [
  chart.pattern.name,
  ownPatternNames[chart.pattern.name] ?? tenGodWord(work, "en"),
];

/** All of the chart in one sentence: a vine that reads people well and tires easily. */
function inShort(reader: Reader): Passage {
  const { stem, work, level } = reader;
  const { name, inShort } = strengths[level];
  const words = {
    stem: stemPair(stem),
    pattern: patternPair(reader),
    strength: name,
    picture: stems[stemName(stem)].picture,
    manner: patternsInShort[work],
    stamina: inShort,
  };
  return {
    text: withWords(
      [
        "用老书的话说，你是{stem}、{pattern}、{strength}：{picture}，{manner}，{stamina}。",
        "In the language of the old books you're {stem}, of the {pattern} pattern, and {strength}. In ours: {picture} {manner} {stamina}.",
      ],
      words,
    ),
  };
}

const [tree, vine] = [0, 1];

/** What the verse on the stem means. A vine with a tree in its own chart has something to hold on to. */
function meaningOf({ stem, chart }: Reader): Passage {
  // `find` stops at the first pillar whose stem is the tree, and `[0]` keeps that pillar's name,
  // which is the key into `treeIn`.
  const support = pillarsOf(chart.pillars).find(([, pair]) => stemOf(pair) === tree)?.[0];
  return stem === vine && support && support !== "day" ? treeIn[support] : stems[stemName(stem)].meaning;
}

function scarcity({ chart, least }: Reader): Pair {
  const { counts, forces } = chart;
  const [zh, en] = elementPair(least);
  // The order matters: a count above zero is "few", and a zero count with some force left is
  // "hidden". Only when both are zero do the other elements decide: counts of 2, 2, 2, 2, 0 give
  // "only", while 3, 3, 1, 1, 0 give "none".
  const kind = () => {
    if (counts[least]) return "few";
    if (forces.elements[least]) return "hidden";
    return counts.filter((count) => count > 1).length === 4 ? "only" : "none";
  };
  return withWords(scarceHeadings[kind()], { least: [zh, en], plainly: [zh, en.toLowerCase()] });
}

export function overview(reader: Reader): Chapter {
  const { chart, stem, level, most, least, wish, ageGroup } = reader;
  const self = stems[stemName(stem)];
  // An element with no count but some force still gets "hardly any", which keeps this wording in
  // step with the "hidden" heading.
  const few: Pair =
    chart.counts[least] || chart.forces.elements[least] ? ["没什么", "hardly any"] : ["没有", "no"];
  const balance = {
    text: inOne(countsOf(reader), plenty[elementKey(most)], withWords(scarce[elementKey(least)], { few })),
  };
  const element = elementKey(wish);
  const lesson = wishes[element];
  // Only the practice changes for old readers who wish for water; the title and text still come
  // from `lesson`.
  const { practice } = ageGroup === "old" && element === "water" ? lateRest : lesson;
  return {
    summary: strengths[level].summary,
    body: [
      inShort(reader),
      self,
      strengths[level],
      { text: self.verse },
      meaningOf(reader),
      { heading: scarcity(reader) },
      balance,
      { heading: lesson.title },
      lesson,
    ],
    practice,
    element: wish,
    answers: [{ first: inShort(reader).text, rest: self.text }, answerIn(balance), answerIn(lesson)],
  };
}
