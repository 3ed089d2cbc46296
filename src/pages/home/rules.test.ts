import { beforeEach, expect, test } from "vitest";
import type { AlmanacDay } from "#/contract/almanac";
import type { Celebrity } from "#/contract/celebrity";
import type { Badge } from "#/contract/gamification";
import { setCurrentLanguage } from "#/locales";
import { ago, authorsOf } from "./kinPlanet";
import { badgesToShow, stepOf } from "./path";
import { almanacLines, celebrityNote, greeting, isLongHint, lunarDate } from "./rules";

beforeEach(() => setCurrentLanguage("zh"));

test.each([
  [4, "", "晚安，星主"],
  [5, " ", "早安，星主"],
  [10, "阿澈", "早上好，星主阿澈"],
  [11, "阿澈", "午安，星主阿澈"],
  [17, " {{name}} ", "晚安，星主{{name}}"],
])("at %i o'clock %j is greeted with %s", (hour, name, text) => expect(greeting(hour, name)).toBe(text));

const day = { date: "2026-12-22", ganzhi_year: "丙午", lunar_month: "冬", lunar_day: "十四" } as AlmanacDay;

test.each([
  ["zh", { date: "2027-02-05", ganzhi_year: "丁未", lunar_month: "腊", lunar_day: "廿九" }, "丙午 腊月廿九"],
  ["zh-Hant", { date: "2027-02-01", lunar_month: "腊", lunar_day: "廿五" }, "丙午 臘月廿五"],
  ["zh", { lunar_month: undefined, lunar_day: undefined }, "丙午"],
  ["en", {}, "Bing-Wu · 11/14"],
] as const)("the lunar date in %s of %j", async (language, change, text) => {
  await setCurrentLanguage(language);
  expect(lunarDate({ ...day, ...change } as AlmanacDay)).toBe(text);
});

test("an almanac is cut to what one reads at a glance; an empty one is none", () => {
  const yi = ["祭祀", "", "沐浴", "扫舍", "会友", "求医"];
  expect(almanacLines({ yi, ji_shen: ["", "月德", "天恩", "司命", "青龙"] })).toEqual({
    good: "祭祀\u00a0· 沐浴\u00a0· 扫舍\u00a0· 会友",
    bad: "",
    clash: "",
    hint: "吉神宜趋 · 月德 天恩 司命",
  });
  expect(almanacLines({ ji: ["开市"], personal_hint: " 慢 " })?.hint).toBe("慢");
  expect(almanacLines({ yi: [""], chong_desc: " ", personal_hint: "慢" })).toBeUndefined();
  expect([60, 61].map((length) => isLongHint("慢".repeat(length)))).toEqual([false, true]);
});

test.each([
  [{ birth_year: 1823, death_year: 1915, occupation_str: "昆虫学家" }, "1823–1915\u00a0· 昆虫学家"],
  [{ birth_year: 1823, occupation_str: "" }, "1823\u00a0· 契宿中人"],
  [{ occupation_str: "昆虫学家" }, "昆虫学家"],
])("of the famous person %j stands %s", (person, text) =>
  expect(celebrityNote(person as Celebrity)).toBe(text),
);

test("each author stands once, at the newest entry, with the face that friends know", () => {
  const feed = [1, undefined, 2, 1, ...Array.from({ length: 20 }, (_, i) => 10 + i)].map((user_id) => ({
    user_id,
    created_at: "",
  }));
  const authors = authorsOf(feed, [{ counterpart: { id: 2, avatar: "preset:rat" } }] as never);
  expect(authors).toHaveLength(12);
  expect(authors.slice(0, 3).map(({ id, avatar }) => [id, avatar])).toEqual([
    [1, undefined],
    [2, "preset:rat"],
    [10, undefined],
  ]);
  expect(authors[0]?.nickname).not.toBe("");
});

const now = Date.parse("2026-12-19T12:00:00Z");
test.each([
  ["2026-12-19 11:59:30", "刚刚"],
  ["2026-12-19T19:01:00+08:00", "59 分钟前"],
  ["2026-12-19T11:00:00z", "1 小时前"],
  ["2026-12-13 11:00:00", "6 天前"],
  ["2026-12-11 12:00:00", "12/11"],
  ["", ""],
  ["soon", ""],
])("written at %j is %j", (time, text) => expect(ago(time, now)).toBe(text));

test.each([
  ["zh", { realm_code: "realm_02", level: 7, xp_progress: 0.01 }, "【第二阶】", 4, "realm_03"],
  ["en", { realm_code: "realm_02", level: 7, xp_progress: 0.5 }, "LV.2", 50, "realm_03"],
  ["zh", { realm_code: "realm_12", level: 60, xp_progress: 1.7 }, "【第一阶】", 100, undefined],
  ["zh", { realm_code: "realm_05", level: 3 }, "【第一阶】", 4, "realm_06"],
] as const)("in %s %j is %s", async (language, summary, stage, width, next) => {
  await setCurrentLanguage(language);
  expect(stepOf(summary)).toEqual({ stage, width, next });
});

test("badges that are worn come first, then the nearest; two are no collection", () => {
  const badge = (code: string, more: Partial<Badge>) => ({ code, earned: true, ...more }) as Badge;
  const badges = [
    badge("far", { goal: 9, progress: 1 }),
    badge("unknown", {}),
    badge("near", { goal: 9, progress: 8 }),
    badge("missing", { earned: false, equipped: true }),
    badge("worn", { equipped: true }),
  ];
  expect(badgesToShow(badges).map(({ code }) => code)).toEqual(["worn", "near", "far", "unknown"]);
  expect(badgesToShow(badges.slice(0, 2))).toEqual([]);
});
