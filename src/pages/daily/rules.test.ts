import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { zodiacActivityAdvice, zodiacLuckyTips } from "#/content/signTexts";
import type { WeekSignCell } from "#/contract/dailySign";
import type { DivinationRecord } from "#/contract/divination";
import { setCurrentLanguage } from "#/locales";
import { pairOfDay } from "#/lore/ganzhi";
import { healthTip } from "./healthTip";
import {
  dimensionsOf,
  luckOf,
  parseColor,
  progressText,
  rarityOf,
  readingTag,
  termsOfToday,
  weekOf,
} from "./rules";
import { adviceOfDay, luckyTipOfDay, rangeText, signElementOf } from "./sunSign";

beforeAll(() => setCurrentLanguage("zh"));
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const cells = (...days: [day: string, status: WeekSignCell["status"]][]) =>
  days.map(([day, status]) => ({ date: `2026-03-${day}`, status }));

test.each([
  // A Sunday begins the week; 5 March is a Thursday.
  ["2026-03-08", [], false, "today ahead ahead ahead ahead ahead ahead"],
  [
    "2026-03-05",
    cells(["02", "signed"], ["03", "repaired"]),
    false,
    "missed signed signed missed today ahead ahead",
  ],
  ["2026-03-05", cells(["05", "missed"]), true, "missed missed missed missed signed ahead ahead"],
])("the week of %s", (today, week, isDone, marks) => {
  const days = weekOf(today, week, isDone);
  expect(days.map(({ status }) => status).join(" ")).toBe(marks);
  expect(days[0]?.date.slice(5)).toBe(today === "2026-03-08" ? "03-08" : "03-01");
});

const badges = { total: 0, unlocked: [] };
test.each([
  [undefined, 5, "连续签到 5 天\u00a0· 再签 2 天解锁「七日之约」"],
  [undefined, 1000, "已集齐全部徽章\u00a0· 累计签到 1200 天"],
  [{ ...badges, next: null }, 5, "已集齐全部徽章\u00a0· 累计签到 1200 天"],
  [
    { ...badges, next: { code: "streak_30", current_days: 8, goal: 30, need_days: 22 } as const },
    8,
    "连续签到 8 天\u00a0· 再签 22 天解锁「月满则盈」",
  ],
])("the way to the next badge: %j", (known, streak, text) => {
  expect(progressText(known, streak, 1200)).toBe(text);
});

test.each([
  ["2027-01-04", "冬至", "⏳ 距小寒还有 1 天", "小寒"],
  ["2027-01-05", "小寒", "🧊 今日小寒", "小寒"],
  ["2027-01-06", "小寒", "⏳ 距大寒还有 14 天", "大寒"],
])("%s lies in %s", (today, name, countdown, to) => {
  vi.setSystemTime(`${today}T08:00:00`);
  const term = termsOfToday();
  expect([term.name, `${term.countdownIcon} ${term.countdown}`, term.countdownTo]).toEqual([
    name,
    countdown,
    to,
  ]);
});

test.each([
  [{ luck_level: "中上" }, undefined, "good", undefined],
  [{ luck_level: "中" }, { rarity: "天", is_ill_omen: true }, "mid", "divination.rarityBadgeSr"],
  [{ luck_level: "下下" }, { is_ill_omen: true }, "bad", "divination.rarityBadgeIllOmen"],
])("a stick of %j", (poem, rest, luck, rarity) => {
  const stick = { poem, ...rest } as DivinationRecord;
  expect([luckOf(stick), rarityOf(stick)]).toEqual([luck, rarity]);
});

test.each([
  ["#85a77d", { hex: "#85a77d", name: "松绿" }],
  ["松绿", { hex: "#85A77D", name: "松绿" }],
  ["紫 #9B59B6", { hex: "#9B59B6", name: "紫 #9B59B6" }],
  ["red;background:url(//x)", { hex: "#C4A882", name: "red;background:url(//x)" }],
  ["#abc", { hex: "#abc", name: "#abc" }],
  [" ", undefined],
])("the lucky color %s", (given, color) => expect(parseColor(given)).toEqual(color));

test("a missing score leaves its bar out", () => {
  const rows = dimensionsOf({ score_career: 3.5, score_wealth: 0, score_health: 5 });
  expect(rows.map(({ key, score }) => [key, score])).toEqual([
    ["career", 70],
    ["wealth", 0],
    ["health", 100],
  ]);
});

test("the reading names its chart and day in the reader's language", () => {
  const context = { day_master: "丙", day_master_element_cn: "火", ganzhi_day: "庚午" };
  expect(readingTag(context, "zh")).toBe("丙火\u00a0· 庚午");
  expect(readingTag(context, "en")).toBe("Bing Fire\u00a0· Geng-Wu");
  expect(readingTag({ day_master: "丙" }, "en")).toBe("丙");
  expect(readingTag({ ganzhi_day: "庚午" }, "zh")).toBe("");
});

test.each([
  ["冬至", { metal: 2, wood: 0, water: 0, fire: 3, earth: 1 }, "zh", /；.*肝/],
  ["冬至", { metal: 2, wood: 2, water: 1, fire: 2, earth: 1 }, "zh", /；.*肺/],
  ["冬至", undefined, "zh", /^[^；]+$/],
  ["unheard of", undefined, "zh", /^春日养肝/],
  ["冬至", { wood: 0 }, "en", /; .*liver/i],
])("health in %s with %j", (term, elements, language, tip) => {
  vi.setSystemTime("2026-05-09T08:00:00");
  expect(healthTip(term, elements, language)).toMatch(tip);
});

test.each([
  ["2026-01-01", 1, 0],
  ["2026-01-02", 2, 2],
])("the lines of a sign on %s", (day, advice, tip) => {
  vi.setSystemTime(`${day}T08:00:00`);
  expect(adviceOfDay("Leo", "zh")).toBe(zodiacActivityAdvice.Leo[advice]?.zh);
  expect(luckyTipOfDay("Leo", "zh")).toBe(zodiacLuckyTips.Leo[tip]?.zh);
  expect(adviceOfDay("toString", "zh")).toBe("保持开放心态，迎接今日机遇");
});

test("a sign's dates and element", () => {
  expect(rangeText("1222-0119", "zh")).toBe("12月22日 - 1月19日");
  expect(rangeText("1222-0119", "en")).toBe("Dec 22 - Jan 19");
  expect(signElementOf("Capricorn")).toEqual({ element: "earth", color: "#A48862" });
});

test.each([
  [2000, 1, 7, "甲子"],
  [2026, 12, 23, "辛未"],
])("the pair of %i-%i-%i", (year, month, day, pair) => {
  expect(pairOfDay(new Date(year, month - 1, day))).toBe(pair);
});
