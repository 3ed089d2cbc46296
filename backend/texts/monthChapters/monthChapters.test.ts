/*
 * Runs the whole path from natal chart to finished chapters for a fixed set of made-up people, and
 * checks the result against the calendar, the star tables and the wording rules. The people are
 * computed from their index, so each run sees the same charts. Most checks work on the finished
 * text or content, so a change of wording in the tables can break them.
 */
import { expect, test } from "vitest";
import { calendarDay } from "#/backend/chart/calendar";
import { natalChart } from "#/backend/chart/natal";
import type { Charted } from "#/backend/texts/day/dayTheme";
import type { Day, Lang } from "#/contract/common";
import type { ExtensionChapter } from "#/contract/extension";
import { monthChapters } from "./monthChapters";
import { starYear } from "./stars";

/**
 * Every value follows from the index: person 10 is born in 1950 + 70 % 60 = 1960. Days stop at 28,
 * so they exist in any month. Indexes divisible by 5 have no birth hour, which puts six charts
 * without one in the set.
 */
const people = Array.from({ length: 30 }, (_, id) => {
  const birthYear = 1950 + ((7 * id) % 60);
  const birth = { year: birthYear, month: 1 + (id % 12), day: 1 + ((5 * id) % 28) };
  return { id, chart: natalChart({ ...birth, hour: id % 5 ? id % 24 : null }), birthYear };
});

/**
 * The default today lies before 2026, so no day counts as over unless a test passes a later date.
 */
const chaptersOf = (person: Charted, month: number, lang: Lang, today: Day = "2025-12-24") =>
  monthChapters(person, 2026, month, lang, today);

const chapter = <Kind extends ExtensionChapter["chapter"]>(chapters: ExtensionChapter[], kind: Kind) =>
  chapters.find((each) => each.chapter === kind) as Extract<ExtensionChapter, { chapter: Kind }>;

test.each(["zh", "en"] as Lang[])(
  "a year of chapters in %s is whole and agrees with the calendar",
  (lang) => {
    let strong = 0;
    let months = 0;
    for (const [i, person] of people.entries()) {
      const stars = starYear(person.chart, 2026, lang);
      // The starting month rotates: person 0 gets months 1, 4, 7 and 10, person 1 gets 2, 5, 8 and
      // 11. Thirty people thus cover all twelve months with 120 sets of chapters per language.
      for (let month = 1 + (i % 3); month <= 12; month += 3) {
        const chapters = chaptersOf(person, month, lang);
        const text = JSON.stringify(chapters);
        // Catches missing values, placeholders such as {month} that nobody filled, and empty
        // bodies.
        expect(text, `${i} ${month}`).not.toMatch(/undefined|\{\w+\}|"body":""/);

        const shensha = chapter(chapters, "shensha");
        expect(shensha.content.stars.map(({ key }) => key)).toEqual(
          stars.months[month - 1]?.stars.map(({ key }) => key),
        );
        expect(shensha.free).toBe(shensha.content.stars.length === 0);

        const wheel = chapter(chapters, "changsheng").content;
        expect(wheel.sequence.filter(({ current }) => current).map(({ zhi }) => zhi)).toEqual([
          wheel.month_ganzhi[1],
        ]);
        expect(new Set(wheel.sequence.map(({ zhi }) => zhi)).size).toBe(12);

        const { days } = chapter(chapters, "yingqi").content;
        for (const { date, yuepo, zhi_xing } of days) {
          const facts = calendarDay(2026, month, Number(date.slice(8)));
          expect([yuepo, zhi_xing]).toEqual([facts.isMonthBreak, facts.officer]);
        }
        // Spells out the threshold of 4 and the month-break rule again, so a change to either in
        // the day chapter has to be made here too.
        strong += days.filter(({ yuepo, events }) => !yuepo && events.some(({ score }) => score >= 4)).length;
        months++;
      }
    }
    // Rare enough to mean something.
    expect(strong / months).toBeGreaterThan(2.5);
    // Over 120 months the total must lie above 300 and below 720 strong days.
    expect(strong / months).toBeLessThan(6);
  },
);

test("the text of the stages can be cut where the page cuts it", () => {
  const bodies = (["zh", "en"] as const).map(
    (lang) => chapter(chaptersOf(people[1] as (typeof people)[number], 2, lang), "changsheng").content,
  );
  expect(bodies.map(({ month_ganzhi }) => month_ganzhi)).toEqual(["庚寅", "庚寅"]);
  const marks = [
    [/^## .*全景图$/m, /→/, /^\*\*当前宫详解\*\*/m, /^## 未来三月趋势$/m, /^\*\*为什么叫十二长生\*\*/m],
    [
      /^## .*twelve-stage wheel$/m,
      /→/,
      /^\*\*Where you stand\*\*/m,
      /^## The next three months$/m,
      /^\*\*Why twelve stages\*\*/m,
    ],
  ];
  for (const [at, row] of marks.entries()) {
    // A missing mark gives -1. It needs its own check, because a -1 in first place would still
    // pass the comparison of order below.
    const places = row.map((mark) => bodies[at]?.body.search(mark) ?? -1);
    expect(places.includes(-1)).toBe(false);
    expect([...places].sort((a, b) => a - b)).toEqual(places);
  }
});

const ofGrownUps = {
  zh: /工作|同事|上司|签约|合同|付钱|约会|单身|心动|喜欢谁|伴侣|刀/,
  en: /\b(at work|jobs?|colleagues?|contracts?|signatures?|money|a date|dating|single|partner|knife)\b/i,
};

test.each(["zh", "en"] as const)("no month speaks to a child of work, money or love in %s", (lang) => {
  for (const { id, chart } of people) {
    // Replaces just the birth year and keeps the chart, so the same charts are read for someone
    // who turns 6 or 14 in 2026.
    for (const birthYear of [2020, 2012]) {
      for (let month = 1 + (id % 3); month <= 12; month += 3) {
        const text = JSON.stringify(chaptersOf({ id, chart, birthYear }, month, lang));
        expect(text.match(ofGrownUps[lang])?.[0]).toBeUndefined();
      }
    }
  }
});

test("nobody is sent to a day that is over", () => {
  const days = (text: string) => (text.match(/\d+(?=日)/g) ?? []).map(Number);
  for (const person of people) {
    const { body } = chapter(chaptersOf(person, 12, "zh", "2026-12-20"), "yingqi").content;
    // The split keeps each 。 with its sentence. The first sentence may name days that are over;
    // those after it may not.
    const [best = "", ...rest] = body.split(/(?<=。)/);
    expect(days(rest.join("")).every((day) => day >= 20)).toBe(true);
    if (days(best).length && Math.max(...days(best)) < 20) expect(rest[0]).toContain("已经过了");
  }
});

test("whatever lights up in the figure is told below it", () => {
  for (const person of people) {
    for (let month = 1; month <= 12; month++) {
      const { content, free } = chapter(chaptersOf(person, month, "zh"), "xingchong");
      const lit = content.relations.filter(({ activated }) => activated).map(({ pillar }) => pillar);
      const names = { year: "年柱", month: "月柱", day: "日柱", hour: "时柱" };
      // Collects the bold opening of each line, so the pillars must match in order as well as in
      // number.
      expect(content.body.match(/(?<=^\*\*).*?(?=\*\*)/gm) ?? []).toEqual(lit.map((pillar) => names[pillar]));
      expect(free).toBe(!lit.length);
    }
  }
});
