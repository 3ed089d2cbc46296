/*
 * Checks that a sign's number appears once in its composed title, and how a seal's text is split.
 */
import { expect, test } from "vitest";
import { composeSignTitle, sealLinesOf } from "./signTitle";

test.each([
  ["第 8 签", "第八签", "第8签"],
  ["第 12 签", "第十二签 锦上添花", "第12签 锦上添花"],
  ["Stick No. 8", "Sign 8 · Rain", "Stick No. 8 Rain"],
  ["Stick No. 8", "No. 8 - Rain", "Stick No. 8 Rain"],
  ["第 8 籤", "春雷", "第 8 籤 春雷"],
  ["第 8 签", undefined, "第8签"],
])("%s and %s make %s", (label, title, whole) => expect(composeSignTitle(label, title)).toBe(whole));

// The third part, "three", is dropped, and separators with nothing between them give the fallback.
test.each([
  ["上签·火命", ["上签", "火命"]],
  ["one. two．three", ["one", "two"]],
  [" · ・ ", ["上签"]],
  ["", ["上签"]],
])("the seal %j has the lines %j", (text, lines) => expect(sealLinesOf(text)).toEqual(lines));
