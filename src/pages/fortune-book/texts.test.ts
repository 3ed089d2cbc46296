/*
 * Checks the wording of the year book: scores cut out of prose, relations between stems, the
 * monthly lines of advice, and month names and dates in both languages. Expected values are
 * written out in full, so a change in a table, a seed or the order of random draws shows up as a
 * different text. The language is a shared setting, put back to Chinese before each test because
 * one of them switches it.
 */
import { beforeEach, expect, test } from "vitest";
import type { DayMark, FortuneBookMonth } from "#/contract/fateBook";
import { setCurrentLanguage } from "#/locales";
import { guardAdvice } from "./guardAdvice";
import {
  markedDays,
  monthLabel,
  monthName,
  monthShort,
  monthSpan,
  rulingElement,
  sheetFigure,
  shortDate,
  termText,
} from "./monthTexts";
import { relationKey, tenGodOf } from "./pillars";
import { withoutScores } from "./withoutScores";

beforeEach(() => setCurrentLanguage("zh"));

// Scores go, while numbers that measure something else stay: minutes, months, money, cups and
// dates. 分 alone does not mark a score, since 10分钟 is a length of time. A missing text reads as an
// empty one.
test.each([
  ["综合评分 85/100，整体向好", "综合评分，整体向好"],
  ["事业运 78分，宜稳", "事业运，宜稳"],
  ["感情 70-80，温和", "温和"],
  ["运势 80～90 分。宜远行", "运势。宜远行"],
  ["（85/100）", ""],
  ["10分钟冥想", "10分钟冥想"],
  ["10-12月", "10-12月"],
  ["散步15-30分钟", "散步15-30分钟"],
  ["存10-20万元，不借", "存10-20万元，不借"],
  ["喝水 10—12 杯", "喝水 10—12 杯"],
  ["100-120月", "100-120月"],
  ["2026-02-14，宜静", "2026-02-14，宜静"],
  ["Energy 85/100, steady", "Energy, steady"],
  [undefined, ""],
])("%s is read as %s", (text, read) => {
  expect(withoutScores(text)).toBe(read);
});

test("what each stem is to 甲, and how the year's element stands to it", () => {
  const gods = [..."甲乙丙丁戊己庚辛壬癸"].map((stem) => tenGodOf("甲", stem));
  expect(gods.join(" ")).toBe("比肩 劫财 食神 伤官 偏财 正财 七杀 正官 偏印 正印");
  // 乙 and 甲 are both wood but differ in polarity, and earth 戊 controls water 癸. 子 is a branch and
  // no stem, so it gives nothing.
  expect([tenGodOf("乙", "甲"), tenGodOf("癸", "戊"), tenGodOf("甲", "子"), tenGodOf("", "甲")]).toEqual([
    "劫财",
    "正官",
    "",
    "",
  ]);
  // Cuts off "fortuneBook.relation", which is 20 characters long.
  expect(["庚", "戊", "壬", "丁", "乙", "?"].map((stem) => relationKey("甲", stem)?.slice(20))).toEqual([
    "Officer",
    "Wealth",
    "Resource",
    "Output",
    "Peer",
    undefined,
  ]);
});

// Reckoned apart from this code: they must stay the same at every visit.
test.each([
  [{ score: 59 }, "A8 A2 A3"],
  [{ score: 64 }, "B8 B2 B3"],
  [{ score: 70, isChallenge: true, isOpportunity: true }, "B8 B2 B3 Opp3"],
  [{ score: 80, isOpportunity: true }, "Opp3"],
  [{ score: 80 }, ""],
  [{ userId: undefined, month: 12 }, "A1 A4 A5"],
  // What contradicts the chapter's own texts gives way to the next one.
  [{ userId: undefined, month: 12, ruledOut: ["hold", "wait"] }, "A1 A6 A8"],
  [{ score: 80, isOpportunity: true, ruledOut: ["out"] }, "Opp4"],
] as const)("what to mind in a month with %j", (month, lines) => {
  // The row is spread last and so overrides the defaults. A row with userId set to undefined
  // therefore draws from the seed for "anon" and not from 42.
  const keys = guardAdvice({
    userId: 42,
    year: 2026,
    month: 3,
    isChallenge: false,
    isOpportunity: false,
    ...month,
  });
  // The order of the lines counts too. With "hold" and "wait" ruled out, A4 and A5 drop out before
  // the list is cut to length, so A6 and A8 move up.
  expect(keys.map((key) => key.replace("fortuneBook.guard", "")).join(" ")).toBe(lines);
});

const yin = {
  month: 1,
  month_branch: "寅",
  month_ganzhi: "庚寅",
  command_element: "wood",
  start_date: "2026-02-04",
  end_date: "2026-03-05",
} as FortuneBookMonth;
/**
 * The empty strings are deliberate input: they must give way to the chapter number and the solar
 * term just as missing fields do.
 */
const bare = {
  month: 1,
  month_branch: "",
  start_date: "",
  solar_term_start: "2026-02-04",
} as FortuneBookMonth;

test("a chapter names its month in Chinese", () => {
  expect([1, 11, 12, 13].map((number) => monthLabel(number, "zh"))).toEqual(["寅月", "子月", "丑月", "13月"]);
  expect([monthName(yin, "zh"), monthSpan(yin, "zh"), monthShort(yin, "zh"), sheetFigure(yin)]).toEqual([
    "寅月\u00a0· 庚寅",
    "[2月4日-3月5日]",
    "2月",
    2,
  ]);
  // The span and the short name fall back to the solar term's month, but the calendar sheet reads
  // start_date alone and shows its dot.
  expect([monthName(bare, "zh"), monthSpan(bare, "zh"), monthShort(bare, "zh"), sheetFigure(bare)]).toEqual([
    "寅月",
    "[二月]",
    "2月",
    "·",
  ]);
  expect([termText("立春—雨水", "zh"), rulingElement(yin, "zh"), shortDate("2026-02-14")]).toEqual([
    "立春—雨水",
    "木",
    "2月14日",
  ]);
});

test("a chapter names its month in English", async () => {
  // The language argument is not enough: termText and shortDate take words from t(), which follows
  // the current language.
  await setCurrentLanguage("en");
  expect([monthLabel(1, "en"), monthName(yin, "en")]).toEqual([
    "Yin month",
    "Yin month\u00a0· Geng-Yin (庚寅)",
  ]);
  expect([monthSpan(yin, "en"), monthSpan(bare, "en"), monthShort(yin, "en")]).toEqual([
    "[Feb 4 - Mar 5]",
    "[Feb]",
    "Feb",
  ]);
  expect([termText("立春 — 雨水", "en"), rulingElement(yin, "en"), shortDate("2026-02-14")]).toEqual([
    "Start of Spring–Rain Water",
    "Wood",
    "2/14",
  ]);
});

test("a long list of days is cut, and counted whole", () => {
  // fill repeats one and the same object, which is fine as long as markedDays does not alter its
  // days.
  const days = (count: number): DayMark[] => Array(count).fill({ date: "2026-02-14", ganzhi: "甲子" });
  const [chinese, english] = ["02-14(甲子)", "02-14(Jia-Zi)"];
  expect(markedDays(days(7), "zh")).toBe(`${Array(5).fill(chinese).join(" ")} 等7天`);
  expect(markedDays(days(8), "en")).toBe(`${Array(5).fill(english).join(", ")} +8 days`);
  expect([markedDays(days(1), "zh"), markedDays([], "zh")]).toEqual([chinese, ""]);
});
