/*
 * Builds valibot checks for what comes in with a request, and runs them. Small builders that take
 * their bounds as arguments are put together into the larger checks. readInput() runs one check
 * for each part it is given and hands on the outputs, so callers get trimmed phone numbers and
 * real numbers instead of the raw text. The first failure ends in a refusal in both languages.
 */
import * as v from "valibot";
import { almanacYears, limits } from "#/contract/limits";
import { isTimeZone } from "./chart/clock";
import { readDay } from "./days";
import { refuse } from "./failure";

export const text = (longest: number) => v.pipe(v.string(), v.maxLength(longest));
/**
 * Both ends are allowed. A text such as "5" is refused, since nothing is converted here; digits()
 * is for those.
 */
export const whole = (least: number, most: number) =>
  v.pipe(v.number(), v.integer(), v.minValue(least), v.maxValue(most));
export const degrees = (most: number) => v.pipe(v.number(), v.minValue(-most), v.maxValue(most));

/** A preset or a path of this server. */
export const avatar = v.pipe(text(500), v.regex(/^(|preset:[\w-]+|\/[^/\\\s].*)$/));

/** One number however it is spaced. */
export const phone = v.pipe(
  v.string(),
  v.transform((number) => number.replace(/[\s()-]/g, "")),
  v.regex(/^\+?\d{4,}$/),
  v.maxLength(limits.phone),
);

export const timeZone = v.pipe(text(64), v.nonEmpty(), v.check(isTimeZone));

/** A real day of the years that the almanac covers. */
export const almanacDate = v.pipe(
  v.string(),
  v.check((text) => {
    // A day that does not exist, such as 2026-02-30, gives nothing; its year then counts as 0 and
    // goes through the same range test.
    const year = readDay(text)?.year ?? 0;
    return year >= almanacYears.first && year <= almanacYears.last;
  }),
);

/** "true" or "false" in an address. */
export const flag = v.optional(
  v.pipe(
    v.picklist(["true", "false"]),
    v.transform((word) => word === "true"),
  ),
);

/** Numbers of an address come as text. */
export const digits = (least: number, most: number) =>
  v.pipe(v.string(), v.regex(/^\d{1,15}$/), v.transform(Number), whole(least, most));
export const almanacYear = digits(almanacYears.first, almanacYears.last);
/**
 * Ids begin at 1. The 15 digits that digits() allows stay below the largest safe integer, so no id
 * is rounded.
 */
export const id = v.object({ id: digits(1, Number.MAX_SAFE_INTEGER) });

/**
 * Keys are the dot paths of fields. A path that is not listed is named in the refusal by itself,
 * in quotes.
 */
const names: Record<string, [zh: string, en: string]> = {
  email: ["邮箱", "The email address"],
  password: ["密码", "The password"],
  old_password: ["原密码", "The old password"],
  new_password: ["新密码", "The new password"],
  phone: ["手机号", "The phone number"],
  code: ["验证码", "The code"],
  content: ["内容", "The text"],
  nickname: ["昵称", "The nickname"],
  gender: ["性别", "The gender"],
  avatar: ["头像", "The avatar"],
  birth_year: ["出生年份", "The birth year"],
  birth_month: ["出生月份", "The birth month"],
  birth_day: ["出生日", "The birth day"],
  birth_hour: ["出生时辰", "The birth hour"],
  birth_location: ["出生地", "The birth place"],
  birth_longitude: ["出生地", "The birth place"],
  birth_latitude: ["出生地", "The birth place"],
  birth_tz: ["出生地时区", "The time zone of the birth place"],
  date: ["日期", "The date"],
  start: ["开始日期", "The start date"],
  end: ["结束日期", "The end date"],
  limit: ["数量", "The limit"],
};

type Part = "body" | "query" | "params";

/** Each part that has a check, as the check gives it. */
export function readInput(checks: { [P in Part]?: v.GenericSchema }, raw: Record<Part, unknown>) {
  const read = (part: Part, check: v.GenericSchema) => {
    // Stops at the first issue, because a refusal names a single field.
    const result = v.safeParse(check, raw[part], { abortEarly: true });
    if (result.success) return result.output;
    // There is no path when the part as a whole is wrong, for instance a body that is no object.
    const field = v.getDotPath(result.issues[0]);
    if (!field) refuse("请求内容无法读取", "The request could not be read.");
    const [zh, en] = names[field] ?? [`“${field}”`, `"${field}"`];
    refuse(`${zh}缺失或格式不正确`, `${en} is missing or not valid.`);
  };
  const given = Object.entries(checks) as [Part, v.GenericSchema][];
  // A part without a check is left out of the result, so a route cannot use it unchecked by
  // mistake.
  return Object.fromEntries(given.map(([part, check]) => [part, read(part, check)]));
}
