/*
 * Builds the Markdown a person reads for a drawn sign. The person's age on the given date decides
 * the form first: young readers get a glimpse and a question, and the function returns there.
 * Others get two verses, a glimpse, a line on how their nature meets the sign's theme, the day's
 * deed and a closing question. The personal line follows from the sign's number and the birth
 * chart, while the varied parts are picked with seeds made from person, date and sign.
 */
import { elementKey, stemElement, stemName, stemOf } from "#/backend/chart/pairs";
import { choose, inLang, type Pair } from "#/backend/texts/choose";
import type { Person } from "#/backend/texts/day/dayTheme";
import { dayThought } from "#/backend/texts/day/thought";
import { withWords } from "#/backend/texts/passage";
import { ageGroupOn, isYoung } from "#/backend/texts/readers";
import { stemWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { anybodyLines, natureLines, signLines, stemLines } from "./reading/natures";
import { childrensQuestions, questions } from "./reading/questions";
import type { Sign } from "./sign";

/** How this person meets what the sign asks for: by the day stem, or without a chart for anybody. */
function natureOf({ number, theme }: Sign, { chart }: Person): Pair {
  // Wraps the sign's number around the list, so with two lines sign 7 takes index 1. The list must
  // not be empty: the remainder would be NaN and the cast would hide the undefined result.
  const lineIn = (lines: readonly Pair[]) => lines[number % lines.length] as Pair;
  // These lines have no {own} placeholder, so they can be returned without filling in words.
  if (!chart) return lineIn(anybodyLines[theme]);
  const own = stemOf(chart.day);
  const stem = stemName(own);
  const lines = natureLines[theme][elementKey(stemElement(own))];
  // The most specific line wins: one for this sign and stem, then one for this theme and stem,
  // then the element's general line. The middle lookup wraps by the length of the general list,
  // because its keys name positions there. For 乙 and sign 7, the index is 7 % 3 = 1: under
  // "release" that finds a stem line, but under "wait" only 0 is present, so the general Wood line
  // at 1 is used. Adding a general line shifts these positions.
  const line =
    signLines[number]?.[stem] ?? stemLines[theme]?.[stem]?.[number % lines.length] ?? lineIn(lines);
  // The words are given in the order of a Pair, Chinese before English. Lines written for a single
  // stem name it themselves and have no {own} to fill.
  return withWords(line, { own: [stemWord(own, "zh"), stemWord(own, "en")] });
}

/** What a sign says to one person on one day, as Markdown. */
export function signReading(sign: Sign, date: Day, lang: Lang, person: Person) {
  const { poem, glimpses } = sign[lang];
  // The same person, date and sign give the same seed. Each pick adds its own suffix, so glimpse,
  // verses and question don't share one seed; changing the format can change which texts people
  // see.
  const seed = `${person.id} ${date} ${sign.number}`;
  const glimpse = choose(glimpses, `${seed} glimpse`);
  const scene = lang === "en" ? "### The picture" : "### 签中一景";
  // Age is taken on the reading's date, not on the current day. This return comes before any verse
  // or personal line is looked up, and the question stays last so that the child's text ends on
  // it.
  if (isYoung(ageGroupOn(date, person))) {
    return [
      scene,
      glimpse,
      lang === "en" ? "### A question for you" : "### 问你一句",
      inLang(childrensQuestions[sign.theme], lang),
    ].join("\n\n");
  }

  // Only 0 or 2 can be picked, so the two quoted lines are the first and second or the third and
  // fourth, never the second and third. The poem needs at least four lines.
  const half = choose([0, 2], `${seed} verses`);
  // Blank lines between the parts keep headings, quotation and paragraphs as separate Markdown
  // blocks. The two verses are joined by a single line break so that they stay in one quotation.
  return [
    scene,
    `> ${poem[half]}\n> ${poem[half + 1]}`,
    glimpse,
    lang === "en" ? "### And you" : "### 对你来说",
    inLang(natureOf(sign, person), lang),
    lang === "en" ? "### Today" : "### 今天",
    inLang(dayThought(date, person).deed, lang),
    `*${inLang(choose(questions[sign.theme], `${seed} question`), lang)}*`,
  ].join("\n\n");
}
