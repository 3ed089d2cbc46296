/*
 * Checks the wording of chart readings over hundreds of generated births. Each test counts an id
 * up, turns it into a birth with its chart, and holds the resulting text against a pattern or the
 * chart's own numbers. Births and the current day are fixed, so a failing id can be run again.
 */
import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { type TenGod, tenGods } from "#/backend/chart/pairs";
import type { Lang } from "#/contract/common";
import { baziChart, luckSteps } from "./baziChart";
import { chartSummary } from "./chartPoints";
import { plainReading } from "./plainReading";

const today = "2026-12-24";
/**
 * Days stop at 28 to exist in every month, and every fifth id has no known hour. Id 7 gives August
 * 22, hour 7, female.
 */
const born = (year: number, id: number) => {
  const birth = { year, month: 1 + (id % 12), day: 1 + ((11 * id) % 28), hour: id % 5 ? id % 24 : null };
  return { id, birthYear: year, chart: natalChart({ ...birth, gender: id % 2 ? "female" : "male" }) };
};

const ofGrownUps = {
  zh: /工作|同事|上司|老板|客户|合伙|工钱|花钱|借钱|的钱|投资|收工|恋|约会|伴侣|刀/,
  en: /\b(at work|jobs?|colleagues?|boss|money|loans?|invest|dating|married|blades?|knife)\b/i,
};

test.each(["zh", "en"] as Lang[])(
  "in %s no chart and no luck period speaks to the young of what isn't theirs yet",
  (lang) => {
    for (let id = 0; id < 240; id++) {
      const young = born(2011 + (id % 15), id);
      const { strength, pattern, five_elements } = baziChart(young, lang, today);
      const texts = [
        strength,
        pattern?.basis,
        five_elements?.yong_shen.desc,
        plainReading(young, lang, today),
        chartSummary(young, lang, today),
        luckSteps(young.chart, lang, today).map(({ detail }) => detail),
      ];
      // Matching first makes a failure show the offending word, with the id as its message.
      expect(JSON.stringify(texts).match(ofGrownUps[lang])?.[0], `${id}`).toBeUndefined();
    }
  },
);

test("the young are told of years to come as to come, and of these years as these", () => {
  for (let id = 0; id < 60; id++) {
    const { chart } = born(2012 + (id % 14), id);
    for (const { detail, start_year, is_current } of luckSteps(chart, "en", today)) {
      // Must move along with the year in `today`.
      if (start_year > 2026) expect(detail).toMatch(/will|'ll/);
      if (is_current) expect(detail).toMatch(/these (are )?years/i);
    }
  }
});

test("every element called the lightest is", () => {
  const elements = ["木", "火", "土", "金", "水"];
  let told = 0;
  for (let id = 0; id < 600; id++) {
    const someone = born(1940 + (id % 80), id);
    const { counts, forces } = someone.chart;
    const { desc = "" } = baziChart(someone, "zh", today).five_elements?.yong_shen ?? {};
    // With the prefix only `forces` must be lowest; without it the plain count must also be
    // lowest, with no tie.
    const [, hidden, name = ""] = /^(连藏干一起数，)?(.)是盘里最轻的一样/.exec(desc) ?? [];
    if (!name) continue;
    told++;
    const lightest = elements.indexOf(name);
    expect(Math.min(...forces.elements)).toBe(forces.elements[lightest]);
    if (!hidden) expect(counts.filter((count) => count <= (counts[lightest] ?? 0))).toHaveLength(1);
  }
  // Skipped charts prove nothing, so enough must have made the claim.
  expect(told).toBeGreaterThan(50);
});

test("no chart is told both of its pattern and of a star that is much the same", () => {
  for (let id = 0; id < 200; id++) {
    const someone = born(1950 + (id % 50), id);
    const [, god = ""] = /「(..)」/.exec(chartSummary(someone, "zh", today).points.join()) ?? [];
    // Neighbors in the list share a group: 4 and 5 both give 2. An unlisted name stays -1.
    const groupOf = (name: string) => tenGods.indexOf(name as TenGod) >> 1;
    expect(groupOf(god)).not.toBe(groupOf(someone.chart.pattern.name.slice(0, 2)));
  }
});
