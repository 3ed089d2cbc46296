import { elementKey, kinship, stemElement, stemOf } from "#/backend/chart/pairs";
import { inLang, inTurn, joined } from "#/backend/texts/choose";
import { dayTheme, type Person, partsOf, turnsOn } from "#/backend/texts/dayTheme";
import { dayTips } from "#/backend/texts/fateLines";
import { Pen } from "#/backend/texts/pen";
import { elementWord, pairWord, stemWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import { closings, dayLines, elementDayLines, tipLines } from "./reading/days";
import { anybodyLines, natureLines } from "./reading/natures";
import { pictureLines } from "./reading/pictures";
import { type Sign, signScores } from "./sign";

const luckOf = ({ level }: Sign) => {
  if (signScores[level] >= 5) return "good";
  return signScores[level] >= 3 ? "middling" : "poor";
};

/** What a sign says to one person on one day, as Markdown. */
export function signReading(sign: Sign, date: Day, lang: Lang, person: Person) {
  const { id, chart } = person;
  const { theme } = sign;
  const { poem, picture } = sign[lang];
  const { calendar, own, marks } = dayTheme(chart, ...partsOf(date));
  const pair = calendar.pairs.day;
  const ownElement = elementKey(stemElement(own));
  const dayStem = stemOf(pair);
  const pen = new Pen(`${id} ${date} ${sign.number}`, lang);

  const verses =
    pen.pick(
      [
        ["0", "0"],
        ["2", "2"],
      ],
      "verses",
    )[0] === "0"
      ? poem.slice(0, 2)
      : poem.slice(2);
  // The day's check-in takes this turn; the next one keeps them apart.
  const turn = turnsOn(date, chart).element + 1;
  const tip = inLang(inTurn(dayTips[elementKey(marks.element)], `${id} tip`, turn), lang);
  const names = { own: stemWord(own, lang), pair: pairWord(pair, lang) };
  const today = [
    pen.say(
      chart
        ? (dayLines[kinship(own, stemElement(dayStem))] ?? [])
        : elementDayLines[elementKey(stemElement(dayStem))],
      "day",
      names,
    ),
    pen.say(tipLines, "tip", { element: elementWord(marks.element, lang), tip }),
    pen.say(closings[luckOf(sign)], "closing"),
  ];
  return [
    lang === "en" ? "### The picture" : "### 签中一景",
    verses.map((verse) => `> ${verse}`).join("\n"),
    pen.say(pictureLines[theme], "picture", { picture }),
    lang === "en" ? "### And you" : "### 对你来说",
    pen.say(chart ? natureLines[theme][ownElement] : anybodyLines[theme], "nature", names),
    lang === "en" ? "### Today" : "### 今天",
    joined(today, lang),
  ].join("\n\n");
}
