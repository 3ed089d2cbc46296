/*
 * Checks what hooksIn takes up from single messages, and what it leaves alone, with a fixed day as
 * today. Each hook is written out as its name and its values.
 */
import { expect, test } from "vitest";
import { hooksIn } from "./hooks";
import { heard } from "./talk";

/**
 * A Thursday: Monday is the 28th, four days on, and 下周二 the 29th, five days on.
 */
const today = "2026-12-24";

test.each<[text: string, hooks: string]>([
  ["19 years married", "years 19 years"],
  ["it's been thirty-eight years", ""],
  ["she's 19 years old", ""],
  ["在一起两年了", "years 两年"],
  ["一个月六千", ""],
  ["今天是第四十七天", ""],
  ["the test is on monday", "ahead Monday in 4 days"],
  ["the test is tomorrow", ""],
  ["下周二考试", "ahead 星期二 还有5天"],
  ["it happened last friday", ""],
  ["3am ramen", "late 3 a.m."],
  ["my sister probably knows", ""],
  ["it took a while", ""],
])("in “%s” it takes up “%s”", (text, expected) => {
  const lang = /\p{Script=Han}/u.test(text) ? "zh" : "en";
  const found = hooksIn({ ...heard(text, lang), turns: [], memory: {} }, today);
  expect(found.map(({ name, values }) => [name, ...Object.values(values)].join(" ")).join(", ")).toBe(
    expected,
  );
});
