/*
 * Runs the text builders on invented births and checks their answers against each other and
 * against the chart code itself. Births go through `natalChart` into the small object that the
 * builders take, and `textsIn` flattens an answer into paths and strings, so the language test can
 * judge any answer without knowing its shape. The people follow from their ids, so a failure comes
 * back the same on the next run.
 */
import { expect, test } from "vitest";
import type { Birth } from "#/backend/chart/birth";
import { natalChart } from "#/backend/chart/natal";
import { pairName } from "#/backend/chart/pairs";
import type { Day, Lang } from "#/contract/common";
import { baziChart, dayunCurve } from "./chart/baziChart";
import { chartSummary } from "./chart/chartPoints";
import { plainReading } from "./chart/plainReading";
import { almanacDay, almanacMonth } from "./day/almanac";
import { dailyFortune, dailySign } from "./day/dailyFortune";
import { dailyReading } from "./day/dailyReading";

/**
 * A date without a time is parsed as UTC, where every day has 86,400,000 ms, so no clock change
 * can skip or repeat a day.
 */
const days = (first: Day, count: number) =>
  Array.from({ length: count }, (_, i) =>
    new Date(Date.parse(first) + i * 86_400_000).toISOString().slice(0, 10),
  );

const someoneBorn = (birth: Birth, id = 0) => ({ id, chart: natalChart(birth), birthYear: birth.year });
/**
 * The id decides everything: 3 gives a woman born 16 April 1971 at hour 3. Days stop at 28 so that
 * every month has them. Every fifth id lacks the hour and every seventh the gender, so 35 lacks
 * both.
 */
const person = (id: number) =>
  someoneBorn(
    {
      year: 1950 + ((7 * id) % 60),
      month: 1 + (id % 12),
      day: 1 + ((5 * id) % 28),
      hour: id % 5 ? id % 24 : null,
      gender: id % 7 ? "female" : "",
    },
    id,
  );

/** Every text of an answer with its path. */
function textsIn(value: unknown, path = ""): [string, string][] {
  if (typeof value === "string") return [[path, value]];
  if (typeof value !== "object" || value === null) return [];
  // Arrays come through here too, with the index as key, so a path may hold numbers between the
  // field names.
  return Object.entries(value).flatMap(([key, inside]) => textsIn(inside, `${path}/${key}`));
}

// These are Chinese in every language.
const alwaysChinese =
  /ganzhi|gan$|zhi$|gan\/|ten_god|na_yin|pattern\/name|pillar$|lunar_|jieqi|day_master|yong_shen\/(?!desc)|element_cn/;

test.each(["zh", "en"] as Lang[])("answers in %s are whole and keep to their language", (lang) => {
  for (const date of days("2026-01-01", 120)) {
    // 1 January gives id 32 and 30 April, the last of the 120 days, gives 154; no two dates share
    // a person.
    const someone = person(Number(date.slice(5, 7)) * 31 + Number(date.slice(8)));
    const answers = [
      baziChart(someone, lang, date),
      dayunCurve(someone, lang, date),
      plainReading(someone, lang, date),
      chartSummary(someone, lang, date),
      almanacDay(date, lang, someone),
      dailyFortune(date, lang, someone),
      dailySign(date, lang, someone),
      dailyReading(date, lang, someone),
    ];
    for (const [path, text] of answers.flatMap((answer) => textsIn(answer))) {
      // A missing value that was glued into a sentence shows up as one of these words. This stands
      // before the exemptions, so texts that stay Chinese are checked for it as well.
      if (/undefined|NaN|null|[{}]/.test(text)) throw new Error(`${date} ${path}: ${text}`);
      if (alwaysChinese.test(path) || (path === "/jieqi" && !text)) continue;
      // English may show Chinese characters only in brackets, as in "Yin (寅)". Chinese may not
      // hold three Latin letters in a row, unless the whole text is one key such as
      // "missing_gender".
      const isWrong =
        lang === "en"
          ? /\p{Script=Han}/u.test(text.replace(/\(.*?\)/g, ""))
          : /[a-z]{3}/i.test(text) && !/^[\w-]+$/.test(text);
      if (isWrong || !text) throw new Error(`${date} ${path}: "${text}"`);
    }
  }
});

test("of elements that stand equally often, the hidden stems decide", () => {
  // Fire, earth and metal stand twice each; most of what hides in the branches is earth.
  const tied = someoneBorn({ year: 1960, month: 1, day: 9, hour: 3 });
  expect(plainReading(tied, "zh", "2026-03-05").elements).toMatch(/^连藏干一起数，盘里土最盛/);
});

test("almanac, month list, chart and fortunes agree about a day", () => {
  const someone = person(3);
  const march = almanacMonth(2026, 3, "zh");
  for (const date of days("2026-03-01", 31)) {
    const [year = 0, month = 0, day = 0] = date.split("-").map(Number);
    const almanac = almanacDay(date, "zh", someone);
    const born = natalChart({ year, month, day, hour: 11 });
    const reading = dailyReading(date, "zh", someone);
    // The list begins with the first of the month, so 1 March is at index 0.
    const listed = march[day - 1];
    expect(almanac.ganzhi_day).toBe(pairName(born.day));
    expect(reading.astro_context.ganzhi_day).toBe(almanac.ganzhi_day);
    expect(listed).toMatchObject({ date, jieqi: almanac.jieqi, zhi_xing: almanac.zhi_xing });
    expect(almanac.yi.slice(0, 3)).toEqual(listed?.yi_top3);
    // One side is asked in English and the other in Chinese: the score must not depend on the
    // language.
    expect(dailyFortune(date, "en", someone).overall_score).toBe(reading.overall_score);
    // Where a solar term begins, the year or month pillar can change within the day, so a chart
    // for hour 11 needn't match the almanac there.
    if (!almanac.jieqi) {
      expect([almanac.ganzhi_year, almanac.ganzhi_month]).toEqual(
        [born.pillars.year, born.pillars.month].map(pairName),
      );
    }
  }
});

test("the lunar date reaches back to the first day of 1900", () => {
  expect(["1900-01-01", "1900-01-30", "1900-01-31"].map((date) => almanacDay(date, "zh").lunar)).toEqual([
    "腊月初一",
    "腊月三十",
    "正月初一",
  ]);
});

test("charts without gender or hour lack only what depends on them", () => {
  const chart = baziChart(someoneBorn({ year: 1985, month: 3, day: 5 }), "zh", "2026-03-05");
  expect(chart.da_yun).toEqual({ da_yun_note: "missing_gender", steps: [] });
  // The hour's key is absent altogether, not present with an empty value.
  expect(Object.keys(chart.four_pillars ?? {})).toEqual(["year", "month", "day"]);
  expect(baziChart(undefined, "zh", "2026-03-05")).toEqual({ has_birth: false });
  const { strength } = baziChart(someoneBorn({ year: 1987, month: 2, day: 10 }), "zh", "2026-03-05");
  expect(strength?.de_di.desc).toMatch(/^已知的三个地支里没有金的根/);
});

test("the first useful element that pages can read is the most helpful one", () => {
  for (let id = 0; id < 200; id++) {
    const { yong_shen } = dayunCurve(person(id), "en", "2026-03-05");
    // An empty `tiao_hou` falls through to `fu_yi`; whichever is read must head the `xi` list.
    expect(yong_shen.tiao_hou || yong_shen.fu_yi).toBe(yong_shen.xi[0]);
  }
});

test("no chart wants more of what it has too much of", () => {
  let tagged = 0;
  for (let id = 0; id < 200; id++) {
    const { excess = [], yong_shen } = baziChart(person(id), "zh", "2026-03-05").five_elements ?? {};
    tagged += excess.length;
    expect(excess.filter((element) => yong_shen?.xi.includes(element))).toEqual([]);
  }
  // Without this the loop would also pass if `excess` were empty for all 200 people.
  expect(tagged).toBeGreaterThan(0);
});
