/*
 * Checks that facts shown by several operations agree, by asking a test server for each and
 * comparing the answers with one another rather than with stored results. Each test starts a
 * server of its own, sets its clock to a date in 2026 and joins people before it asks. Where one
 * operation names or splits a fact differently, the expected value is rebuilt from the other
 * answer first.
 */
import { expect, test } from "vitest";
import type { ExtensionChapter } from "#/contract/extension";
import { elementCnNames } from "#/lore/elements";
import { startTestServer } from "./testing";

// Pages show the answers of different operations side by side, or work one out from another.

const two = (n: number) => String(n).padStart(2, "0");
/**
 * The book test counts on a year of 365 days when it changes the year in its dates.
 */
const year = 2026;
const months = Array.from({ length: 12 }, (_, at) => at + 1);
/**
 * Day 0 of a month is the last day of the one before, and Date counts months from 0: new
 * Date(2026, 2, 0) is 28 February, so month 2 gets 28 dates.
 */
const datesOf = (month: number) =>
  Array.from(
    { length: new Date(year, month, 0).getDate() },
    (_, at) => `${year}-${two(month)}-${two(at + 1)}`,
  );

/** Forty people of all ages; some don't know their hour. */
const births = Array.from({ length: 40 }, (_, i) => ({
  birth_year: 1948 + ((i * 11) % 62),
  birth_month: 1 + ((i * 5) % 12),
  birth_day: 1 + ((i * 7) % 28),
  ...(i % 8 !== 3 && { birth_hour: (i * 7) % 24 }),
  gender: i % 2 ? ("female" as const) : ("male" as const),
}));

test("a chart is the same wherever it stands", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock(`${year}-03-05T08:00:00Z`);
  for (const birth of births) {
    // The undefined comes first so that a known hour overwrites it. For people 3, 11, 19, 27 and
    // 35 it stays, and the hour is passed as expressly unknown.
    const me = await join({ birth_hour: undefined, ...birth });
    const { body: chart } = await me("GET /bazi/chart", { query: { polish: 0 } });
    const { body: curve } = await me("GET /bazi/dayun-curve");
    const { user_bazi } = (await me("GET /celebrities/match", { query: {} })).body;
    // Inside the loop these pillars hide the outer year, which is a number.
    const { year, month, day, hour } = chart.four_pillars ?? {};
    // Both sides turn an empty hour pillar into undefined, so an unknown hour may be empty in one
    // answer and absent in the other.
    expect([year?.ganzhi, month?.ganzhi, day?.ganzhi, hour?.ganzhi || undefined]).toEqual(
      (["year", "month", "day", "hour"] as const).map((name) => user_bazi?.four_pillars[name] || undefined),
    );
    expect([curve.five_elements, user_bazi?.five_elements]).toEqual(
      Array(2).fill(chart.five_elements?.counts),
    );
    expect([curve.day_master[0], user_bazi?.day_master[0]]).toEqual(Array(2).fill(chart.day_master?.gan));
    expect(user_bazi?.pattern).toBe(chart.pattern?.name);
    const { body: stick } = await me("POST /divinations/draw");
    expect(stick.seal_tag).toContain(`·${elementCnNames[chart.day_master?.element ?? "wood"]}命`);
    // The curve's steps may carry more fields than the chart's, but there must be equally many, in
    // the same order.
    expect(curve.da_yun).toMatchObject(chart.da_yun?.steps ?? []);
    // The curve keeps these two in its list of steps and not in current_dayun, so they are split
    // off and compared with the step marked is_current.
    const { score, theme_label, ...current } = chart.da_yun?.current ?? {};
    expect(curve.current_dayun ?? {}).toEqual(current);
    expect(curve.da_yun.find(({ is_current }) => is_current) ?? {}).toMatchObject(
      chart.da_yun?.current ? { score, theme_label } : {},
    );
  }
  close();
});

/**
 * The cast gives the content the type that belongs to the name. A chapter that isn't there still
 * comes out as undefined, and the test then fails at the first property read from it.
 */
const chapterOf = <Name extends ExtensionChapter["chapter"]>(chapters: ExtensionChapter[], name: Name) =>
  chapters.find(({ chapter }) => chapter === name)?.content as Extract<
    ExtensionChapter,
    { chapter: Name }
  >["content"];

test("a day, a month and their stars are the same in the calendar and in the chapters", async () => {
  const { setClock, join, close } = startTestServer();
  await setClock(`${year}-01-01T04:00:00Z`);
  const me = await join();
  const stars = (await me("GET /extensions/monthly/shensha-year", { query: { year } })).body.months;
  for (const month of months) {
    const { body: listed } = await me("GET /almanac/month/:year/:month", { params: { year, month } });
    const { chapters } = (await me("GET /extensions/monthly", { query: { year, month } })).body;
    // Promise.all keeps the order of the dates, so days[0] is the first of the month however the
    // answers arrive.
    const days = await Promise.all(
      datesOf(month).map(async (date) => (await me("GET /almanac/:date", { params: { date } })).body),
    );
    expect(listed).toMatchObject(
      days.map(({ date, lunar_month, lunar_day, jieqi, zhi_xing }) => ({
        date,
        lunar_month: `${lunar_month}月`,
        lunar_day,
        jieqi,
        zhi_xing,
      })),
    );
    const timing = chapterOf(chapters, "yingqi");
    // The chapter has other names for the same facts, and its yuepo must be true on exactly the
    // days whose zhi_xing is 破.
    expect(timing.days).toMatchObject(
      days.map(({ date, ganzhi_day, zhi_xing, jieqi }) => ({
        date,
        ganzhi: ganzhi_day,
        zhi_xing,
        term: jieqi,
        yuepo: zhi_xing === "破",
      })),
    );
    // The pillar of the month changes at a solar term in the first third of a calendar month, so
    // the 20th surely lies in the new one. A set of one also proves that all chapters name the
    // same pillar.
    expect(new Set(chapters.map(({ content }) => content.month_ganzhi))).toEqual(
      new Set([days[19]?.ganzhi_month]),
    );
    const ofMonth = chapterOf(chapters, "shensha").stars.map(({ key }) => key);
    expect(stars[month - 1]?.stars.map(({ key }) => key)).toEqual(ofMonth);
  }
  close();
});

test("today's scores and pillar are the same on every page, for a year of days", async () => {
  const { setClock, join, close } = startTestServer();
  const days = months.flatMap(datesOf);
  // 365 days among 40 people round up to 10 each: the first 36 take 360 days, the next takes the
  // last 5, and the one after finds none and ends the loop.
  const stay = Math.ceil(days.length / births.length);
  for (const [at, birth] of births.entries()) {
    const own = days.slice(at * stay, (at + 1) * stay);
    if (!own.length) break;
    // Set before joining, so that the account begins on the first of its own days.
    await setClock(`${own[0]}T04:00:00Z`);
    const me = await join(birth);
    for (const date of own) {
      await setClock(`${date}T04:00:00Z`);
      const { body: fortune } = await me("GET /fortunes/daily");
      const { body: reading } = await me("GET /daily-fortune", { query: {} });
      const { body: almanac } = await me("GET /almanac/today");
      const { score_career, score_wealth, score_love, score_health, overall_score } = fortune;
      expect(reading).toMatchObject({
        score_career,
        score_wealth,
        score_love,
        score_health,
        overall_score,
        astro_context: { ganzhi_day: almanac.ganzhi_day },
      });
      // Without this, three answers that agree about a wrong day would pass.
      expect(almanac.date).toBe(date);
    }
  }
  close();
});

test("a year's book agrees with the calendar, with the year's own scores and with itself", async () => {
  const { setClock, ask, join, close } = startTestServer();
  await setClock(`${year}-03-05T08:00:00Z`);
  // From January to the February after: the last chapter ends there.
  const dates = [...months.flatMap(datesOf), ...datesOf(1), ...datesOf(2)].map((date, at) =>
    at < 365 ? date : date.replace(/^\d+/, String(year + 1)),
  );
  const days = new Map(
    await Promise.all(
      dates.map(async (date) => {
        const { ganzhi_day, ganzhi_month, jieqi, zhi_xing } = (
          await ask("GET /almanac/:date", { params: { date } })
        ).body;
        return [date, { ganzhi_day, ganzhi_month, jieqi, zhi_xing }] as const;
      }),
    ),
  );
  // An unknown or missing date has index -1 and so gives 1 January, which is no 立春: a missing
  // chapter fails the checks below.
  const after = (date = "") => dates[dates.indexOf(date) + 1];

  for (const birth of births) {
    const me = await join({ birth_hour: undefined, ...birth });
    const { body: book } = await me("POST /fate-books/fortune-book/generate", { query: { year } });
    const { monthly_trend } = (await me("GET /fortunes/yearly/detail", { query: { year } })).body;
    const { body: curve } = await me("GET /bazi/dayun-curve");
    const { monthly_data: chapters, key_dates, yearly_overview: overview } = book;
    const scoreOf = (chapter: number) => chapters[chapter - 1]?.score ?? 0;

    expect(days.get(chapters[0]?.start_date ?? "")?.jieqi).toBe("立春");
    // Each chapter starts on the day after the last one ended, so there is neither a gap nor an
    // overlap.
    expect(chapters.slice(1).map(({ start_date }) => start_date)).toEqual(
      chapters.slice(0, -1).map(({ end_date }) => after(end_date)),
    );
    expect(days.get(after(chapters[11]?.end_date) ?? "")?.jieqi).toBe("立春");
    for (const { month, month_ganzhi, start_date, end_date, score } of chapters) {
      expect([start_date, end_date].map((date) => days.get(date)?.ganzhi_month)).toEqual(
        Array(2).fill(month_ganzhi),
      );
      // Chapter 1 starts in February: it belongs to index 1 and month 2, while chapter 12 wraps
      // round to index 0 and month 1.
      expect(monthly_trend[month % 12]).toMatchObject({ month: (month % 12) + 1, overall_score: score });
    }

    const { opportunity_months: good, challenge_months: hard, lunar_calendar, dayun_liunian } = overview;
    const others = months.filter((month) => !good.includes(month) && !hard.includes(month));
    // The sizes match only if no month is listed twice or is both good and hard.
    expect(new Set([...good, ...hard]).size).toBe(good.length + hard.length);
    for (const month of good) expect(scoreOf(month)).toBeGreaterThanOrEqual(75);
    for (const month of hard) expect(scoreOf(month)).toBeLessThan(65);
    // A list shorter than three must have left out no month that qualifies; a full one may have.
    if (good.length < 3) expect(Math.max(...others.map(scoreOf))).toBeLessThan(75);
    if (hard.length < 3) expect(Math.min(...others.map(scoreOf))).toBeGreaterThanOrEqual(65);

    for (const { date, type } of key_dates) {
      // Pages call a difficult key date a month-break day.
      expect(days.get(date)?.zhi_xing === "破").toBe(type === "challenge");
    }
    for (const { date, ganzhi } of Object.values(lunar_calendar).flat()) {
      expect(days.get(date)?.ganzhi_day).toBe(ganzhi);
    }
    expect(dayun_liunian.current_dayun).toEqual(curve.current_dayun);
  }
  close();
});
