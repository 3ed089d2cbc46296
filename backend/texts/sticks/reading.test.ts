import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { signReading } from "./reading";
import { signs } from "./signs";

const person = (id: number) => ({
  id,
  chart: natalChart({ year: 1950 + 5 * id, month: 1 + id, day: 3 * id, hour: null, gender: "" }),
});
const people = [...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(person), { id: 10 }];

test.each(["zh", "en"] as const)(
  "in %s a sign reads whole, and differently for each person and day",
  (lang) => {
    for (const sign of signs) {
      const date = `2026-03-${10 + (sign.number % 20)}`;
      const readings = people.map((one) => signReading(sign, date, lang, one));
      const tomorrow = signReading(sign, "2026-04-01", lang, person(1));
      expect(new Set([...readings, tomorrow]).size, sign.en.title).toBe(people.length + 1);
      for (const text of readings) {
        expect(text.split("### ")).toHaveLength(4);
        expect(text).not.toMatch(/[{}]|undefined/);
        expect(text).not.toMatch(lang === "en" ? /\p{Script=Han}(?![^(]*\))/u : /[a-z]{3}/i);
      }
    }
  },
);
