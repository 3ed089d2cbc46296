/*
 * Checks three ways of picking up a speaker's own words: the last clause as a question, what they
 * meant when they put somebody right, and what they say isn't so. In each table undefined marks a
 * text that yields nothing.
 */
import { expect, test } from "vitest";
import { deniedIn, echoOf, meantIn } from "./echo";

test.each<[text: string, echo: string | undefined]>([
  ["i held it upside down", "You held it upside down?"],
  ["first time in years. i was at the orthodontist!!!", "You were at the orthodontist?"],
  ["it was on my mom's card lol", "It was on your mom's card?"],
  ["he sleeps in the day", "He always sleeps in the day?"],
  ["thanks for asking", undefined],
  ["do you like it", undefined],
  ["晚上煮了个面 加了俩蛋", "加了俩蛋？"],
  ["那得买双球鞋 我穿的是板鞋哈哈", "你穿的是板鞋？"],
  ["你喜欢看什么", undefined],
  ["嗯", undefined],
])("“%s” is said back as “%s”", (text, echo) => {
  // The language decides how echoOf splits the text and how long an echo may be.
  expect(echoOf(text, /\p{Script=Han}/u.test(text) ? "zh" : "en")).toBe(echo);
});

test.each<[text: string, meant: string | undefined]>([
  ["not her dad. my dad", "your dad"],
  ["what? i'm talking about spelling", "spelling"],
  ["i don't want a pet it's a wild mouse", "a wild mouse"],
  ["no no, it's my knee, not my teeth!", "your knee"],
  ["not me, he did it", undefined],
  ["不是我考，是我儿子", "你儿子"],
  ["？？我问的是车", "车"],
  ["不是睡不着 是起不来啊", "起不来"],
  ["不是不想去 是不知道怎么去", undefined],
])("whoever says “%s” speaks of “%s”", (text, meant) => {
  // Needs no language, as meantIn tries its patterns for both. The last row finds 不知道怎么去, which is
  // then dropped because it holds 不知道.
  expect(meantIn(text)).toBe(meant);
});

test.each<[text: string, denied: string | undefined]>([
  ["no i'm not hungry", "not hungry"],
  ["i don't have a dog, i have a cat", "no dog"],
  ["nobody died omg. laughing", "nobody died"],
  ["it's not my birthday", "not your birthday"],
  ["i'm not sure", undefined],
  ["没出车祸 我好好的 就是累", "没出车祸"],
  ["没什么事", undefined],
])("whoever says “%s” denies “%s”", (text, denied) => {
  // In the second row the pattern captures "dog" and its own beginning, "no ", is put in front.
  expect(deniedIn(text)).toBe(denied);
});
