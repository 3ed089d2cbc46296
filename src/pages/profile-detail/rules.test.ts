/*
 * Checks the profile rules with fixed inputs: waiting time for the nickname, the window for the
 * birth date, remaining hour changes and password problems.
 */
import { beforeAll, expect, test } from "vitest";
import { setCurrentLanguage } from "#/locales";
import { birthWindowText, hourChangesLeft, nicknameDaysLeft, passwordProblem } from "./rules";

// The expected texts below are Chinese, so the language has to be set before any of them is built.
beforeAll(() => setCurrentLanguage("zh"));

// Only whole days count. On 5 March at 12:00, a change on 23 February at 08:00 is 10 days and 4
// hours old, so 30 - 10 = 20 remain.
test.each([
  ["2026-03-05 08:07:00", 30],
  ["2026-03-05 23:00:00", 30],
  ["2026-02-23 08:00:00", 20],
  ["2026-02-23T08:00:00", 20],
  ["2026-02-03 12:00:01", 1],
  ["2026-02-03 12:00:00", 0],
  ["yesterday", 0],
  [undefined, 0],
])("a nickname changed at %s has to wait %i days", (last_nickname_updated_at, days) => {
  expect(nicknameDaysLeft({ last_nickname_updated_at }, new Date(2026, 2, 5, 12))).toBe(days);
});

test.each([
  [90_000, "修改窗口剩余 1 天"],
  [86_399, "修改窗口剩余 23 小时"],
  [1800, "修改窗口剩余不足 1 小时"],
  [0, ""],
  [undefined, ""],
])("with %s seconds left for the birth date the row says so", (birth_edit_remaining_seconds, text) => {
  expect(birthWindowText({ birth_edit_remaining_seconds })).toBe(text);
});

test("hour changes that are used up are not taken for unknown ones", () => {
  expect([0, 2, undefined].map((left) => hourChangesLeft({ birth_hour_edit_remaining: left }))).toEqual([
    0, 2, 3,
  ]);
});

// The spaces in " 234567 " count towards its 8 characters and aren't trimmed, hence a mismatch
// rather than "too short".
test.each([
  ["", "", "", "passwordOldRequired"],
  ["secret12", "", "", "passwordNewRequired"],
  ["secret12", "1234567", "1234567", "passwordTooShort"],
  ["secret12", "secret12", "secret12", "passwordSameAsOld"],
  ["secret12", "12345678", "", "passwordMismatch"],
  ["secret12", " 234567 ", "234567", "passwordMismatch"],
  ["secret12", "12345678", "12345678", undefined],
])("changing the password from '%s' to '%s', then '%s': %s", (old, fresh, again, problem) => {
  expect(passwordProblem({ old, fresh, again })).toBe(problem && `profileDetail.${problem}`);
});
