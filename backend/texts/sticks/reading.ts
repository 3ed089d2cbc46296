import { elementKey, stemElement, stemOf } from "#/backend/chart/pairs";
import { choose, inLang, joined } from "#/backend/texts/choose";
import { dayThought } from "#/backend/texts/day/thought";
import type { Person } from "#/backend/texts/dayTheme";
import { Pen } from "#/backend/texts/pen";
import { stemWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { anybodyLines, natureLines } from "./reading/natures";
import { anybodysStrengths, questions, stemStrengths } from "./reading/strengths";
import type { Sign } from "./sign";

/** The lines that fit whoever reads: by the day stem, or without a chart for anybody. */
function linesFor({ theme }: Sign, { chart }: Person) {
  if (!chart) return { nature: anybodyLines[theme], strength: anybodysStrengths };
  const own = stemOf(chart.day);
  return { nature: natureLines[theme][elementKey(stemElement(own))], strength: stemStrengths[own] ?? [] };
}

/** What a sign says to one person on one day, as Markdown. */
export function signReading(sign: Sign, date: Day, lang: Lang, person: Person) {
  const { poem, glimpses } = sign[lang];
  const lines = linesFor(sign, person);
  const pen = new Pen(`${person.id} ${date} ${sign.number}`, lang);
  const half = choose([0, 2], `${pen.seed} verses`);
  const names = person.chart && { own: stemWord(stemOf(person.chart.day), lang) };
  const you = [pen.say(lines.nature, "nature", names), pen.say(lines.strength, "strength")];
  return [
    lang === "en" ? "### The picture" : "### 签中一景",
    `> ${poem[half]}\n> ${poem[half + 1]}`,
    choose(glimpses, `${pen.seed} glimpse`),
    lang === "en" ? "### And you" : "### 对你来说",
    joined(you, lang),
    lang === "en" ? "### Today" : "### 今天",
    inLang(dayThought(date, person).deed, lang),
    `*${pen.say(questions[sign.theme], "question")}*`,
  ].join("\n\n");
}
