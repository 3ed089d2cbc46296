import { beforeAll, expect, test } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { summaryOf } from "./records";

beforeAll(() => setCurrentLanguage("zh"));

test.each([
  ["bazi", { birth_year: 1990, birth_month: 5, birth_day: 12, gender: "female" }, "1990年5月12日\u00a0· 女"],
  ["tarot", { question: "走吗？" }, "走吗？"],
  ["liuyao", { matter: "搬家", question: "走吗？" }, "搬家"],
  ["compatibility", { person_a_birth_year: 1990, person_b_birth_year: 1992 }, "1990年 / 1992年"],
  ["date_selection", { event: "搬家" }, "搬家"],
  ["date_selection", { event_type: "搬家", date_range_start: "2026-01-01" }, "搬家 · 2026-01-01"],
  ["date_selection", undefined, " · "],
  ["naming", { family_name: "林" }, "林姓\u00a0· 男"],
  ["company_naming", { industry: "finance" }, "金融"],
  ["runes", { question: "走吗？" }, ""],
])("%s asked with %o reads %s", (type, input, summary) => expect(summaryOf(type, input)).toBe(summary));
