import { beforeAll, expect, test } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { previewOf, summaryOf } from "./records";

beforeAll(() => setCurrentLanguage("zh"));

test.each([
  ["bazi", { birth_year: 1990, birth_month: 5, birth_day: 12, gender: "female" }, "1990年5月12日 · 女"],
  ["tarot", { question: "走吗？" }, "走吗？"],
  ["liuyao", { matter: "搬家", question: "走吗？" }, "搬家"],
  ["compatibility", { person_a_birth_year: 1990, person_b_birth_year: 1992 }, "1990年 / 1992年"],
  ["date_selection", { event: "搬家" }, "搬家"],
  ["date_selection", { event_type: "搬家", date_range_start: "2026-01-01" }, "搬家 · 2026-01-01"],
  ["date_selection", undefined, " · "],
  ["naming", { family_name: "林" }, "林姓 · 男"],
  ["company_naming", { industry: "finance" }, "金融"],
  ["runes", { question: "走吗？" }, ""],
])("%s asked with %o reads %s", (type, input, summary) => expect(summaryOf(type, input)).toBe(summary));

test("a preview keeps the words and dates of a reading, and no marks", () => {
  const text = "### 卦象\n\n- **做**：2026-01-05 去\n> 潜龙\n---\n完";
  expect(previewOf(text, 50)).toBe("卦象 · 做：2026-01-05 去 · 潜龙 · 完");
  expect(previewOf(text, 6)).toBe("卦象 · 做…");
});
