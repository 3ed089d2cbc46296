import { beforeAll, expect, test } from "vitest";
import type { InsightRecord } from "#/contract/insight";
import { setCurrentLanguage } from "#/locales";
import { matterOf, readingText } from "./rules";

beforeAll(() => setCurrentLanguage("zh"));

test("a question is trimmed and cut without halving a character", () => {
  expect(matterOf("  ")).toBe("");
  expect(matterOf(` ${"🌙".repeat(31)}`)).toBe("🌙".repeat(30));
});

const now = Date.parse("2026-12-19T12:00:00Z");
test.each([
  [
    {
      type: "date_selection",
      input: { event: "搬家到海边去住一整个夏天吧" },
      created_at: "2026-12-19T09:00Z",
    },
    "择日参考\u00a0· 搬家到海边去住一整个夏天\u00a0· 3 小时前",
  ],
  [
    {
      type: "bazi",
      input: { birth_year: 1994, birth_month: 7, birth_day: 8 },
      created_at: "2026-12-01T09:00Z",
    },
    "先天能量\u00a0· 1994-7-8\u00a0· 18 天前",
  ],
  [{ type: "naming", input: null, created_at: "" }, "个人取名"],
  [
    { type: "toString", input: { question: "要不要换工作" }, created_at: "2026-12-20T09:00Z" },
    "要不要换工作\u00a0· 刚刚",
  ],
])("the reading %j", (record, text) => expect(readingText(record as InsightRecord, now)).toBe(text));
