/*
 * Checks the choice of days from two sides: through requests to a test server, and by calling
 * chooseDay directly over many combinations of plan, time and date. Answers depend on the current
 * day, so each test that goes through the server sets its clock before it asks anything. The
 * direct test passes today as an argument and needs no clock.
 */
import { afterAll, expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import { addDays } from "#/backend/days";
import { startTestServer } from "#/backend/testing";
import { whenNamed } from "#/backend/understanding/times";
import { chooseDay } from "./choosing";
import { anything, occasionMeant } from "./occasions";

/**
 * One server is shared by the tests here. Requests through join come from somebody with a birth
 * date, those through ask from nobody in particular.
 */
const { setClock, join, ask, close } = startTestServer();
afterAll(close);

/**
 * The six pairs of opposite earthly branches, written out here so that the test doesn't lean on
 * the code it checks.
 */
const clashes = ["子午", "丑未", "寅申", "卯酉", "辰戌", "巳亥"];
/**
 * A branch doesn't clash with itself: without one !== other, 子 and 子 would both be found in "子午"
 * and count as a clash.
 */
const isClash = (one = "", other = "") =>
  clashes.some((pair) => one !== other && pair.includes(one) && pair.includes(other));

test("days for a wedding hold it in their own list, best first, and none faces the one who asks", async () => {
  await setClock("2026-03-01T09:00:00+08:00");
  const me = await join();
  const search = {
    params: { key: "wedding" },
    query: { limit: 100, start: "2026-03-01", end: "2027-02-28" },
  };
  const { body: days } = await me("GET /almanac/auspicious/:key", search);
  const scores = days.map(({ score }) => score);
  // sort works in place, so a copy is sorted; otherwise the list would be compared with itself and
  // pass in any order.
  expect(scores).toEqual([...scores].sort((a, b) => b - a));
  // Born on 15 June 1990, a 辛亥 day of a 庚午 year.
  for (const { date, matched_yi } of days) {
    // The day is fetched again on its own, so the search and the page of a single day must agree
    // on what is listed.
    const { body: day } = await ask("GET /almanac/:date", { params: { date } });
    expect(matched_yi).toEqual(["嫁娶"]);
    expect(day.yi).toContain("嫁娶");
    // 午 comes from the birth year and 亥 from the birthday, so a 子 day or a 巳 day in the list
    // fails. The second character of ganzhi_day is the branch.
    expect(
      ["午", "亥"].some((own) => isClash(own, day.ganzhi_day[1])),
      date,
    ).toBe(false);
  }
  // The same search without a birth date drops no clashing days, so it must find more. This holds
  // only while the limit of 100 doesn't cut both lists to the same length.
  const { body: anybody } = await ask("GET /almanac/auspicious/:key", search);
  expect(anybody.length).toBeGreaterThan(days.length);
});

test("every event finds a day within two months, and wrong ranges are refused", async () => {
  await setClock("2026-03-01T09:00:00+08:00");
  const { events } = (await ask("GET /almanac/events/list", { lang: "en" })).body;
  expect(events).toContainEqual({ key: "wedding", label: "Wedding" });
  // An empty query leaves the range to the server's default.
  for (const { key } of events) {
    const { body } = await ask("GET /almanac/auspicious/:key", { params: { key }, query: {} });
    expect(body.length, key).toBeGreaterThan(0);
  }
  // In turn: an end before the start, a range of two years, a date that doesn't exist, and an
  // unknown key. Only the last is a 404.
  for (const [key, query, status] of [
    ["wedding", { start: "2026-03-02", end: "2026-03-01" }, 400],
    ["wedding", { start: "2026-03-01", end: "2028-03-01" }, 400],
    ["wedding", { start: "2026-02-30" }, 400],
    ["coronation", {}, 404],
  ] as const) {
    expect((await ask("GET /almanac/auspicious/:key", { params: { key }, query })).status).toBe(status);
  }
});

/** Born in a Dog year, on a Snake day. */
const reader = { birth_year: 1994, birth_month: 7, birth_day: 18, birth_hour: 9, gender: "female" } as const;

// Each row has the question, the words that open a bold part of the answer, and words that may
// stand anywhere in it. The dates count from Thursday, December 24, 2026, so "next week" begins on
// Monday the 28th and "next month" is January 2027. Some questions come in both languages and must
// lead to the same day, as the registration on January 14 does.
test.each([
  ["下个月领证", "1 月 14 日，星期四。", "11 日星期一、26 日星期二"],
  ["明年五月办婚礼", "5 月 22 日，星期六。", "最好的是 5 日"],
  ["下周面试", "能挑的话，选星期一，12 月 28 日，下午三点以后。", "照去就好"],
  ["週末搬家", "星期六，12 月 26 日，上午九点以后动手。", "星期天写着不宜出行"],
  ["6月18号开业行不行", "行。", "提前到 16 日星期三"],
  ["给爸爸下葬", "最近的是这个星期天，12 月 27 日，", "1 月 9 日，星期六"],
  ["下周搬家", "星期一没有不宜，搬就是了。", "下周没有写着宜搬家的日子"],
  ["这个周末去领证", "1 月 6 日，星期三。", "你说的日子登记处不上班"],
  ["正月初六开门做生意行不行", "行。", "2 月 11 日"],
  ["后年结婚", "后年的日子现在还早，", "明年这时候再来问"],
  ["今年结婚", "今年太赶了，", "四周"],
  ["剖腹产医生说下周一到周五都可以，选哪天", "星期二，12 月 29 日。", "听医生的"],
  ["提车选哪天？我属猪的", "星期一，12 月 28 日。", "不冲猪"],
  ["昨天搬家了好不好", "已经办了的事，那天就是好日子。", ""],
  ["剖腹产选哪天", "医生定的那天就是好日子。", ""],
  ["给我妈迁坟，清明前后哪天可以动土", "4 月 6 日，星期二。", "宜安葬"],
  ["想生个属羊的宝宝，几月怀比较好", "最晚 2027 年 5 月 4 日怀上，多半就属羊。", "2 月 6 日"],
  ["这周末或者下周末哪天请客", "1 月 2 日星期六没有不宜，办就是了。", ""],
  ["想给我妈过生日", "正日子是几号？", ""],
  ["哪天买彩票", "没有人算得出号码", ""],
  ["周六跟男朋友分手", "这件事没有吉日。", "当面说"],
  ["painting the nursery", "Any day will do.", ""],
  ["getting the flu shot", "Any day will do", "fever"],
  ["my sons first day of daycare", "If you can choose", "Keep the goodbye to one sentence"],
  ["telling my parents im pregnant", "Any day will do", ""],
  ["我想过最后一个生日", "", "12356"],
  ["Registering our marriage next month", "Thursday, January 14.", "Monday the 11th and Tuesday the 26th"],
  ["A wedding next May", "Saturday, May 22.", "Sunday the 30th"],
  ["An interview next week", "If you can choose, Monday, December 28, after three", "just go"],
  ["Moving this weekend", "Saturday, December 26, from nine", "against travel on Sunday"],
  ["can i sign the lease on new year's day", "Not that day.", "Monday the 4th"],
  ["国庆假期找老板谈加薪", "10 月", "大家多半放假"],
  ["we get the keys on the 1st, when should we move in", "Wednesday, January 6,", ""],
  ["grand reopening of my salon after the remodel in february", "", "opening a business"],
  ["Is June 18 all right for our opening?", "Yes.", "Wednesday the 16th"],
  ["My father's burial", "The nearest day is this Sunday, December 27,", "Saturday, January 9"],
])("on Christmas Eve of 2026, “%s” gets %s", async (event, first, more) => {
  await setClock("2026-12-24T09:00:00+08:00");
  const me = await join(reader);
  // A single Han character makes the question Chinese, and the answer is asked for in that
  // language.
  const lang = /\p{Script=Han}/u.test(event) ? "zh" : "en";
  const { body } = await me("POST /insights/date-selection/interpret", { body: { event }, query: { lang } });
  // The asterisks tie the expected words to the start of a bold part; finding them in the middle
  // of a sentence isn't enough.
  expect(body.interpretation).toContain(first && `**${first}`);
  expect(body.interpretation).toContain(more);
});

const plans = [
  "领证",
  "办婚礼",
  "搬家",
  "开店",
  "签合同",
  "装修",
  "面试",
  "剪头发",
  "给狗洗澡",
  "a party",
  "尽快搬家",
];
/**
 * Each time is put before each plan: 13 times and 11 plans give 143 texts, tried on six dates.
 */
const times = [
  "",
  "下周",
  "周末",
  "下个月",
  "五月",
  "月底",
  "春天",
  "年前",
  "过完年",
  "明年",
  "国庆",
  "next week",
  "in march",
];

test("no day lies outside the time that was named, nor before it can be ready", () => {
  // The same birth as the reader above, built directly because no server is involved here.
  const chart = natalChart({ year: 1994, month: 7, day: 18, hour: 9, gender: "female" });
  // Dates close to an edge: the last day of a month, the eve of Chinese New Year 2027, the eve of
  // the October holiday, and a leap day.
  for (const today of ["2026-12-24", "2027-01-31", "2027-02-05", "2027-02-28", "2027-09-30", "2028-02-29"]) {
    for (const text of plans.flatMap((plan) => times.map((time) => `${time} ${plan}`.trim()))) {
      const [occasion, when] = [occasionMeant(text) ?? anything, whenNamed(text, today)];
      // Counted from 0 for the rat, 10 is the dog, which fits the birth year 1994.
      const choice = chooseDay(occasion, when, { today, place: "china", chart, animal: 10 });
      // Must use the same default of one day as chooseDay, or the bounds below drift apart from
      // it.
      const ready = addDays(today, occasion.ready ?? 1);
      // Finding nothing is accepted only if the named time ends before anybody could be ready.
      if (choice.kind === "short" && when && when.to < ready) continue;
      // Only the kinds "listed", "plain" and "against" have others. The rest, including "short" in
      // a time that was long enough, fail here with the text and the date.
      if (!("others" in choice)) throw new Error(`${text} on ${today} finds no day`);
      const isWeekend = text.startsWith("周末");
      // Guests need notice, so an occasion with invitations starts at ready even if the named time
      // begins earlier. A single weekend is exempt, as in inTime. With no time named, ready is the
      // bound for all.
      const from = when && (!occasion.isInvited || isWeekend) ? when.from : ready;
      for (const { date } of [choice.day, ...choice.others]) {
        // Dates compare as text. Without a named end the bound is "9", which sorts after any year
        // beginning with 2.
        expect(
          date >= today && date >= from && date <= (when?.to ?? "9"),
          `${text} on ${today}: ${date}`,
        ).toBe(true);
      }
      // A listed day is drawn from the usable ones, so for an errand at an office it must be a day
      // when the office is open.
      if (choice.kind === "listed" && occasion.needs === "office") expect(choice.day.isUsable).toBe(true);
    }
  }
});
