import { elementKey, kinship, stemElement, stemOf } from "#/backend/chart/pairs";
import { choose, inLang, inTurn, joined } from "#/backend/texts/choose";
import { tieText } from "#/backend/texts/dailyFortune";
import { dayTheme, type Person, partsOf, turnsOn } from "#/backend/texts/dayTheme";
import { dayTips } from "#/backend/texts/fateLines";
import { Pen } from "#/backend/texts/pen";
import { elementWord, pairWord, stemWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { julianDay } from "#/lore/days";
import { closings, dayLines, elementDayLines, tipLines } from "./reading/days";
import { anybodyLines, natureLines } from "./reading/natures";
import { anybodysStrengths, questions, stemStrengths } from "./reading/strengths";
import { type Sign, signScores } from "./sign";

const luckOf = ({ level }: Sign) => {
  if (signScores[level] >= 5) return "good";
  return signScores[level] >= 3 ? "middling" : "poor";
};

/** The lines that fit whoever reads: by the day stem, or without a chart for anybody. */
function linesFor({ theme }: Sign, { chart }: Person, dayElement: number) {
  if (!chart) {
    const day = elementDayLines[elementKey(dayElement)];
    return { nature: anybodyLines[theme], strength: anybodysStrengths, day };
  }
  const own = stemOf(chart.day);
  return {
    nature: natureLines[theme][elementKey(stemElement(own))],
    strength: stemStrengths[own] ?? [],
    day: dayLines[kinship(own, dayElement)] ?? [],
  };
}

/** What a sign says to one person on one day, as Markdown. */
export function signReading(sign: Sign, date: Day, lang: Lang, person: Person) {
  const { poem, glimpses } = sign[lang];
  const { calendar, own, marks } = dayTheme(person.chart, ...partsOf(date));
  const dayPair = calendar.pairs.day;
  const lines = linesFor(sign, person, stemElement(stemOf(dayPair)));
  const pen = new Pen(`${person.id} ${date} ${sign.number}`, lang);
  const half = choose([0, 2], `${pen.seed} verses`);
  const tips = dayTips[elementKey(marks.element)];
  // The day's check-in gives the tip whose turn it is: here any other may stand.
  const turn = turnsOn(date, person.chart).element + 1 + (sign.number % (tips.length - 1));
  const tip = inLang(inTurn(tips, `${person.id} tip`, turn), lang);
  const names = { own: stemWord(own, lang), pair: pairWord(dayPair, lang) };

  const you = [pen.say(lines.nature, "nature", names), pen.say(lines.strength, "strength")];
  // The almanac and the check-in take the two turns before.
  const tie = person.chart && tieText(person.chart, julianDay(...partsOf(date)), dayPair, person.id, 2);
  const today = [
    pen.say(lines.day, "day", names),
    tie && inLang(tie, lang),
    pen.say(tipLines, "tip", { element: elementWord(marks.element, lang), tip }),
    pen.say(closings[luckOf(sign)], "closing"),
  ];
  return [
    lang === "en" ? "### The picture" : "### 签中一景",
    `> ${poem[half]}\n> ${poem[half + 1]}`,
    choose(glimpses, `${pen.seed} glimpse`),
    lang === "en" ? "### And you" : "### 对你来说",
    joined(you, lang),
    lang === "en" ? "### Today" : "### 今天",
    joined(today, lang),
    `*${pen.say(questions[sign.theme], "question")}*`,
  ].join("\n\n");
}
