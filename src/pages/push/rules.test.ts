/*
 * Checks how subscriptions, times and unknown names turn into what the push page shows.
 */
import { beforeAll, expect, test } from "vitest";
import type { PushSubscription } from "#/contract/push";
import { setCurrentLanguage } from "#/locales";
import { formatTime, statusName, termsOf, typeName, typesOf } from "./rules";

beforeAll(() => setCurrentLanguage("zh"));

/**
 * A valid active subscription; each test names only the fields it is about.
 */
const subscription = (changes: Partial<PushSubscription>): PushSubscription => ({
  id: 1,
  channel: "wechat_subscribe",
  push_types: ["daily_sign"],
  is_active: true,
  remaining_quota: 1,
  quiet_hours: "",
  ...changes,
});

// The inactive kin_match is left out, and the second daily_sign adds nothing because the first one
// has already set its place.
test("the switches follow the active subscriptions, each type once", () => {
  const found = typesOf([
    subscription({ push_types: ["recall", "daily_sign"] }),
    subscription({ push_types: ["kin_match"], is_active: false }),
    subscription({ push_types: ["daily_sign", "anniversary"] }),
  ]);
  expect(found).toEqual(["recall", "daily_sign", "anniversary"]);
});

test.each([
  [{ remaining_quota: -1, quiet_hours: "22:00-08:00" }, "剩余 ∞ 次\u00a0· 勿扰 22:00-08:00"],
  [{ remaining_quota: 0 }, "剩余 0 次"],
])("%j reads %s", (changes, text) => expect(termsOf(subscription(changes))).toBe(text));

// The inputs are built from local parts and then turned into ISO text, so the expected clock times
// hold in whatever time zone the tests run.
test.each([
  [new Date(2026, 2, 5, 8, 7).toISOString(), "03-05 08:07"],
  [new Date(2026, 11, 23, 0, 40).toISOString(), "12-23 00:40"],
  [undefined, ""],
  ["soon", ""],
])("the time %s shows as %j", (time, text) => expect(formatTime(time)).toBe(text));

// "constructor" exists on every plain object by inheritance, so a lookup without an own-key check
// would find it.
test("what this version doesn't know shows as it came", () => {
  expect([typeName("daily_sign"), statusName("sent")]).toEqual(["每日签提醒", "已发送"]);
  expect([typeName("tea_time"), statusName("constructor")]).toEqual(["tea_time", "constructor"]);
});
