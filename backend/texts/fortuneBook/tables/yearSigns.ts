/*
 * Words what the two signs of a year, its stem and its branch, mean for a reader's chart. Each
 * sign's element has a taste, and the pair of tastes, put in the order of tasteOrder and joined by
 * a space, is the key into yearSigns. If stem and branch share one element there's only one taste
 * to speak of, and yearSign is used instead, so that no sentence names the same element twice.
 * Every text without a helpful sign goes on to {wish}, which tells what the reader needs; the
 * texts with a wanted sign leave it out.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Taste } from "#/backend/texts/fortuneBook/keys";

/** In the order in which they are told. */
export const tasteOrder: readonly Taste[] = ["wanted", "much", "load", "even"];
/**
 * Four tastes make sixteen ordered pairs but only ten unordered ones, and these ten are the keys,
 * so the tastes must be sorted by tasteOrder before they're joined. With a stem that's "much" and
 * a branch that's "wanted", the key is "wanted much", {first} is the branch's element and {second}
 * the stem's; "much wanted" would find nothing. Mixed keys use {first} and {second} because either
 * sign may hold either taste. Keys with the same taste twice name stem and branch directly, since
 * sorting can't tell them apart. A new taste needs its place in tasteOrder and its pairs here.
 */
export type TwoTastes =
  | "wanted wanted"
  | "wanted much"
  | "wanted load"
  | "wanted even"
  | "much much"
  | "much load"
  | "much even"
  | "load load"
  | "load even"
  | "even even";

/** {stem} and {branch} as the year has them, {first} and {second} elements in the order of the key. */
export const yearSigns: Record<TwoTastes, Pair> = {
  "wanted wanted": [
    "{stem}是{stemElement}，{branch}是{branchElement}，两样都帮得上你。",
    "Its two signs are {stemElement} and {branchElement}, and both of them help you.",
  ],
  "wanted much": [
    "这一年的两个字一半帮你：{first}帮得上忙，{second}你的盘里本来就多。",
    "Of the year's two signs, {first} helps you, and {second} is what you already have plenty of.",
  ],
  "wanted load": [
    "这一年的两个字里，{first}帮得上你，{second}和你的盘不大合。",
    "Of its two signs, {first} helps you, and {second} doesn't agree with your chart.",
  ],
  "wanted even": [
    "这一年的两个字里，{first}帮得上你，{second}不来碍事。",
    "Of its two signs, {first} helps you, and {second} stays out of your way.",
  ],
  "much much": [
    "{stem}是{stemElement}，{branch}是{branchElement}，这两样你的盘里本来就多，{wish}。",
    "Its two signs are {stemElement} and {branchElement}, which you have plenty of, and what you need is {wish}.",
  ],
  "much load": [
    "这一年的两个字，{first}你的盘里本来就多，{second}和你也不大合，{wish}。",
    "Of its two signs, {first} is what you have plenty of, {second} doesn't agree with your chart, and what you need is {wish}.",
  ],
  "much even": [
    "这一年的两个字里，{first}你的盘里本来就多，{wish}。",
    "One of its two signs is {first}, which you have plenty of, and what you need is {wish}.",
  ],
  "load load": [
    "{stem}是{stemElement}，{branch}是{branchElement}，两样都和你的盘不大合，{wish}。",
    "Its two signs are {stemElement} and {branchElement}, neither of which agrees with your chart. What you need is {wish}.",
  ],
  "load even": [
    "这一年的两个字里，{first}和你的盘不大合，{wish}。",
    "One of its two signs is {first}, which doesn't agree with your chart, and what you need is {wish}.",
  ],
  "even even": [
    "{stem}是{stemElement}，{branch}是{branchElement}，这两样不帮你，也不碍你，{wish}。",
    "Its two signs are {stemElement} and {branchElement}, which neither help you nor get in your way. What you need is {wish}.",
  ],
};

/** When both are of one element. */
export const yearSign: Record<Taste, Pair> = {
  wanted: [
    "{stem}和{branch}都是{stemElement}，正是帮得上你的那一样。",
    "Both of its signs are {stemElement}, and that's just what helps you.",
  ],
  much: [
    "{stem}和{branch}都是{stemElement}，你的盘里本来就多，{wish}。",
    "Both of its signs are {stemElement}, which you have plenty of, and what you need is {wish}.",
  ],
  load: [
    "{stem}和{branch}都是{stemElement}，和你的盘不大合，{wish}。",
    "Both of its signs are {stemElement}, which doesn't agree with your chart, and what you need is {wish}.",
  ],
  even: [
    "{stem}和{branch}都是{stemElement}，不帮你，也不碍你，{wish}。",
    "Both of its signs are {stemElement}, which neither helps you nor gets in your way. What you need is {wish}.",
  ],
};
