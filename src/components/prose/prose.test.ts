import { expect, test } from "vitest";
import { textToProseBlocks } from "./blocks";
import { markdownToProseBlocks } from "./markdown";
import { proseRuns, type Run } from "./runs";

const short = (runs: Run[]) => runs.map(({ text, kind }) => (kind === "plain" ? text : `${kind}:${text}`));

test.each([
  ["大运流年", ["term:大运", "term:流年"]],
  ["看二十四节气的黄经", ["看", "term:二十四节气", "的", "term:黄经"]],
  ["**大运**", ["bold:大运"]],
  ["***a*** 与 *b*", ["boldItalic:a", " 与 ", "italic:b"]],
  ["**读*易经*吧**", ["bold:读", "boldItalic:易经", "bold:吧"]],
  ["**读*易经***", ["bold:读", "boldItalic:易经"]],
  ["***易经*可读**", ["boldItalic:易经", "bold:可读"]],
  ["**a** **b**", ["bold:a", " ", "bold:b"]],
  ["**“重点”**内容", ["bold:“重点”", "内容"]],
  ["**没有合上", ["**没有合上"]],
  ["`大运 *x*`", ["code:大运 *x*"]],
  ["*`x`*", ["italic:`x`"]],
  ["~~旧~~新", ["strike:旧", "新"]],
])("%s", (text, runs) => {
  expect(short(proseRuns(text, true))).toEqual(runs);
});

test("elements take the place of terms, and English marks neither", () => {
  expect(short(proseRuns("甲木生丙火，大运甲", true, "element"))).toEqual([
    "wood:甲木",
    "生",
    "fire:丙火",
    "，大运甲",
  ]);
  expect(short(proseRuns("金木", true, "element"))).toEqual(["metal:金", "wood:木"]);
  expect(short(proseRuns("缺水，木生火", true, "element"))).toEqual([
    "缺",
    "water:水",
    "，",
    "wood:木",
    "生",
    "fire:火",
  ]);
  expect(short(proseRuns("土三个，水一直流", true, "element"))).toEqual([
    "earth:土",
    "三个，",
    "水",
    "一直流",
  ]);
  expect(proseRuns("雨水修水管，火气大", true, "element").every(({ kind }) => kind === "plain")).toBe(true);
  expect(short(proseRuns("大运 **Luck** 金", false, "element"))).toEqual(["大运 ", "bold:Luck", " 金"]);
});

test.each([
  ["## 小结 ##", "h3", "小结"],
  ["######小结", "h3", "小结"],
  ["# 小结", "p", "# 小结"],
  ["####### 小结", "p", "####### 小结"],
  ["####", "p", "####"],
  ["《易》曰：天行健", "quote", "《易》曰：天行健"],
  ["参看《书名》一书", "p", "参看《书名》一书"],
  ["《书名》在手，古人云", "quote", "《书名》在手，古人云"],
  [`《${"长".repeat(31)}》`, "p", `《${"长".repeat(31)}》`],
])("the line %s is a block of its own kind", (line, t, text) => {
  expect(textToProseBlocks(`引子\r\n\r ${line} `)).toEqual([
    { t: "p", text: "引子" },
    { t, text },
  ]);
});

test("the marks of a reading become blocks, and a quotation stays whole", () => {
  const text = "# 一\n##### 二\n\n> 甲\n>乙\n\n> 丙\n* 丁\n- 戊\n---\n-- 己";
  expect(markdownToProseBlocks(text).map(({ t, text }) => `${t}:${text}`)).toEqual([
    "h3:一",
    "p:##### 二",
    "quote:甲\n乙",
    "quote:丙",
    "p:- 丁",
    "p:- 戊",
    "rule:",
    "p:-- 己",
  ]);
});
