import { type Match, matchOf, sunTie } from "#/backend/chart/match";
import { natalChart } from "#/backend/chart/natal";
import { branchOf, stemOf } from "#/backend/chart/pairs";
import { tieBetween } from "#/backend/chart/ties";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { branchWord, elementWord, monthNames, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { InsightReading, RelationshipType } from "#/contract/insight";
import { chineseZodiac } from "#/lore/animals";
import { animalOfBirth } from "#/lore/lunar";
import { westernSigns } from "#/lore/signs";
import { zodiacKeyFromDate } from "#/lore/sky-signs";
import type { StemBond } from "./bond";
import { bonds } from "./bonds";
import { animalLines, bands, branchFacts, closings, fillLines, stemFacts, sunLines, sunTwins } from "./facts";

export type BornOn = { year: number; month: number; day: number };
type Couple = readonly [BornOn, BornOn];
/** Something about two people that either brings them together or rubs. */
type Touch = { text: string; isRub: boolean };

const signOf = ({ month, day }: BornOn) => zodiacKeyFromDate(month, day);

function sunTouch(pen: Pen, [one, other]: Couple): Touch {
  const name = (person: BornOn) => {
    const sign = westernSigns.find(({ key }) => key === signOf(person));
    return (pen.lang === "en" ? sign?.en : sign?.cn) ?? "";
  };
  const tie = sunTie(signOf(one), signOf(other));
  return {
    text: pen.say(signOf(one) === signOf(other) ? [sunTwins] : sunLines[tie], "sun", {
      a: name(one),
      b: name(other),
    }),
    isRub: tie === "strangers",
  };
}

function animalTouch(pen: Pen, couple: Couple): Touch {
  const [one, other] = couple.map(({ year, month, day }) => animalOfBirth(year, month, day));
  if (!one || !other) throw new Error("Every birth has an animal");
  const tie = tieBetween(chineseZodiac.indexOf(one), chineseZodiac.indexOf(other)) ?? "none";
  const key = pen.lang === "en" ? "en" : "cn";
  const text = pen.say([animalLines[tie]], "animals", { a: one[key], b: other[key] });
  return { text, isRub: tie === "clash" || tie === "friction" };
}

/** What tells one of the two from the other: 1990年, in 1990. */
function bornWhen(one: BornOn, other: BornOn, lang: Lang) {
  if (one.year !== other.year) return inLang([`${one.year}年`, `in ${one.year}`], lang);
  if (one.month !== other.month) return inLang([`${one.month}月`, `in ${monthNames[one.month - 1]}`], lang);
  return inLang([`${one.day}日`, `on day ${one.day} of the month`], lang);
}

/** What one wishes for and the other has in plenty. */
function fills(pen: Pen, [one, other]: Couple, { gets, gives }: Match) {
  const { lang } = pen;
  const say = (element: number | undefined, who: string) =>
    element === undefined
      ? undefined
      : pen.say(fillLines, "fill", { who, element: elementWord(element, lang) });
  return [say(gets, bornWhen(one, other, lang)), say(gives, bornWhen(other, one, lang))];
}

/** Whoever feeds or rules the other comes first. */
function stemBond({ stems }: Match): { bond: StemBond; isTurned: boolean } {
  if (stems === "giving" || stems === "taking") return { bond: "feeding", isTurned: stems === "taking" };
  if (stems === "leading" || stems === "led") return { bond: "ruling", isTurned: stems === "led" };
  return { bond: stems, isTurned: false };
}

/** The same whichever of the two is named first. */
export function readCompatibility(
  first: BornOn,
  second: BornOn,
  relationship: RelationshipType,
  lang: Lang,
): InsightReading<{ score: number }> {
  const age = ({ year, month, day }: BornOn) => 10_000 * year + 100 * month + day;
  const couple: Couple = age(first) <= age(second) ? [first, second] : [second, first];
  const [one, other] = [natalChart(couple[0]), natalChart(couple[1])];
  const match = matchOf(one, other, sunTie(signOf(first), signOf(second)));
  const { score } = match;
  const pen = new Pen(`${relationship} ${couple.map(age).join()}`, lang);

  const { bond, isTurned } = stemBond(match);
  const [a, b] = (isTurned ? [other, one] : [one, other]).map(({ day }) => stemWord(stemOf(day), lang));
  const stems = { a: a ?? "", b: b ?? "" };
  const branches = { a: branchWord(branchOf(one.day), lang), b: branchWord(branchOf(other.day), lang) };
  const touches = [sunTouch(pen, couple), animalTouch(pen, couple)];
  const told = (isRub: boolean) => touches.filter((touch) => touch.isRub === isRub).map(({ text }) => text);

  const { works, days } = bonds[relationship];
  const { rub, habit } = days[match.branches];
  const sections: [title: Pair, texts: (string | undefined)[]][] = [
    [
      ["合得来的地方", "What works"],
      [pen.say([works[bond]], "works", stems), ...fills(pen, couple, match), ...told(false)],
    ],
    [
      ["会磨的地方", "Where it rubs"],
      [inLang(rub, lang), ...told(true)],
    ],
    [["一个有用的习惯", "One habit that helps"], [inLang(habit, lang)]],
  ];
  const band = inLang(bands.find(([from]) => score >= from)?.[1] ?? ["", ""], lang);
  return {
    interpretation: `${inLang([`**契合度 ${score} · ${band}**`, `**${score} points: ${band}**`], lang)}

- ${pen.say([stemFacts[bond]], "stem fact", stems)}
- ${pen.say([branchFacts[match.branches]], "branch fact", branches)}`,
    llm_interpretation: [
      ...sections.map(([title, texts]) => `### ${inLang(title, lang)}\n\n${joined(texts, lang)}`),
      pen.say(closings, "closing"),
    ].join("\n\n"),
    output: { score },
  };
}
