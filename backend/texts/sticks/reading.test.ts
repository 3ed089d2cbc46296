/*
 * Renders a reading for each sign, in both languages and for ten people, and checks the Markdown's
 * shape and wording. Nine people have charts and one has none, so both ways of finding a personal
 * line run. A child's shorter reading is checked separately for each sign.
 */
import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { dailySign } from "#/backend/texts/day/dailyFortune";
import { signReading } from "./reading";
import { signs } from "./signs";

/**
 * Id 1 gives 3 February 1955 and id 9 gives 27 October 1995. The day never passes 27, so each date
 * exists in its month.
 */
const person = (id: number) => ({
  id,
  chart: natalChart({ year: 1950 + 5 * id, month: 1 + id, day: 3 * id, hour: null, gender: "" }),
});
/**
 * The tenth person has only an id, which sends the reading to the lines for people without a
 * chart.
 */
const people = [...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(person), { id: 10 }];

test.each(["zh", "en"] as const)("in %s a sign reads whole, and tells what the day asks for", (lang) => {
  for (const sign of signs) {
    // The remainder keeps the day between 10 and 29, so it needs no zero padding and exists in
    // March: sign 7 gives the 17th, sign 20 the 10th.
    const date = `2026-03-${10 + (sign.number % 20)}`;
    for (const one of people) {
      const text = signReading(sign, date, lang, one);
      // The daily fortune's text must appear word for word in the reading, so the two have to
      // agree on what the day asks for.
      expect(text).toContain(dailySign(date, lang, one).interpretation.text);
      // The text opens with a heading, so the first piece is empty and three headings make four
      // pieces.
      expect(text.split("### ")).toHaveLength(4);
      // A brace left in the text means a placeholder was not filled in.
      expect(text).not.toMatch(/[{}]|undefined/);
      // English may show Chinese characters only inside parentheses; Chinese may not contain three
      // Latin letters in a row.
      expect(text).not.toMatch(lang === "en" ? /\p{Script=Han}(?![^(]*\))/u : /[a-z]{3}/i);
    }
    // Children get the picture and a question.
    const child = signReading(sign, date, lang, { ...person(1), birthYear: 2018 });
    // The birth year makes this reader seven or eight in March 2026, although the chart is for
    // 1955. Two headings make three pieces.
    expect(child.split("### ")).toHaveLength(3);
    expect(child).toMatch(/[?？]$/);
  }
});
