import { expect, test } from "vitest";
import { solarTermTable } from "#/lore/solarTerms";
import {
  columnsOf,
  firstSentence,
  formatDateHintEn,
  splitSanhou,
  stripSanhouDetailPrefix,
  sunHeight,
} from "./rules";

test.each([
  ["2月3-5日", "Feb 3–5"],
  ["12月21日", "Dec 21"],
  ["13月1日", "13 1"],
  ["立春前后", "立春前后"],
])("%s is %s", (hint, english) => expect(formatDateHintEn(hint)).toBe(english));

test("a pentad stands before its sign", () => {
  expect(splitSanhou("二候蛰虫始振")).toEqual({ label: "二候", text: "蛰虫始振" });
  expect(splitSanhou("Third pentad:  fish rise")).toEqual({ label: "Third pentad", text: "fish rise" });
  expect(splitSanhou("鱼陟负冰")).toEqual({ label: "", text: "鱼陟负冰" });
});

test.each([
  ["一候东风解冻：冰开始化。", "冰开始化。"],
  ["冰：水", "冰：水"],
  ["一候无冒号", "一候无冒号"],
])("%s says %s", (detail, rest) => expect(stripSanhouDetailPrefix(detail)).toBe(rest));

test("a text opens with its first sentence", () => {
  expect(firstSentence("It thaws at 3.5 degrees! Then more.")).toBe("It thaws at 3.5 degrees!");
  expect(firstSentence("No end")).toBe("No end");
});

test("the sun stands lowest at midwinter and highest at midsummer", () => {
  const byHeight = solarTermTable.map(({ zh }, at) => ({ zh, height: sunHeight(at) }));
  byHeight.sort((one, other) => one.height - other.height);
  expect([byHeight[0]?.zh, byHeight.at(-1)?.zh]).toEqual(["冬至", "夏至"]);
});

test.each([
  [
    "床前明月光，疑是地上霜。\n举头望明月，低头思故乡。",
    ["床前明月光", "疑是地上霜", "举头望明月", "低头思故乡"],
  ],
  ["一二三四五六七八，短句。", undefined],
  ["一，二，三，四，五，六，七，八，九。", undefined],
])("%s stands upright as %j", (verse, columns) => expect(columnsOf(verse)).toEqual(columns));
