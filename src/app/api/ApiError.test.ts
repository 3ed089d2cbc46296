/*
 * Checks that a 404 status or a telling message alone means "not written yet", and that undefined
 * is no error.
 */
import { expect, test } from "vitest";
import { ApiError, isNotWritten } from "./ApiError";

test.each([
  [new ApiError("no book for this year", undefined, 404), true],
  [new ApiError("尚未生成"), true],
  [new Error("Not Found"), true],
  [new ApiError("", undefined, 500), false],
  [undefined, false],
])("%s means that there is no book yet: %s", (error, expected) => {
  expect(isNotWritten(error)).toBe(expected);
});
