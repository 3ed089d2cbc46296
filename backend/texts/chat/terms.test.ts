/*
 * Checks that explain answers a question about what a term means, and keeps quiet when a term, or
 * a word like one, comes up otherwise.
 */
import { expect, test } from "vitest";
import type { Lang } from "#/contract/common";
import { explain } from "./terms";

/**
 * Without an earlier answer the talk has no turns at all, as with a first question.
 */
const told = (text: string, lang: Lang, answered = "") =>
  explain({ lang, text, seed: "7 1", turns: answered ? [{ asked: "", answered }] : [] })?.content;

test.each<[string, Lang, RegExp]>([
  ["偏官是什么意思", "zh", /压力.*七杀/],
  ["書裡說的傷官是什麼意思？", "zh", /才气/],
  ["「日主」", "zh", /代表你自己/],
  ["正财和偏财有什么区别", "zh", /^正财：.*稳定.*偏财：.*来得快/],
  ["What does day master mean?", "en", /^The upper character.*stands for you/],
  ["what's a rising sign", "en", /east/],
])("%j is explained", (text, lang, meaning) => {
  const answer = told(text, lang);
  expect(answer).toMatch(meaning);
  // The answer goes back in as an earlier turn, so nothing is left to tell, even where it
  // explained two terms.
  expect(told(text, lang, answer)).toBeUndefined();
});

test.each<[string, Lang]>([
  ["我的日主是什么", "zh"],
  ["解释一下我的八字", "zh"],
  ["桃花运什么时候来", "zh"],
  ["他说我格局小是什么意思", "zh"],
  ["what's my day master", "en"],
  ["what do my peers mean by that", "en"],
  ["I don't understand why he breaks promises", "en"],
])("%j asks for no explanation of a term", (text, lang) => expect(told(text, lang)).toBeUndefined());
