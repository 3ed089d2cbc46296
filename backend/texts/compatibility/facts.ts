/*
 * Holds the sentences that state what two charts have to do with each other: day stems, day
 * branches, a wished-for element, sun signs, birth-year animals and the score. Records are keyed
 * by the kind of tie, so a new kind in one of those types won't compile until it has its text
 * here. Where a list of pairs stands instead, its entries are different wordings for the same
 * case. The bands run from the highest bound down, and a score belongs to the first bound it
 * reaches: 72 misses 85 and falls under 70, a good match.
 */
import type { BranchTie, SunTie } from "#/backend/chart/match";
import type { DayTie } from "#/backend/chart/ties";
import type { Pair } from "#/backend/texts/choose";
import type { StemBond } from "./bond";

// {a} and {b} are what the two people have; where they differ in rank, {a} comes first.

export const stemFacts: Record<StemBond, Pair> = {
  same: ["日主都是{a}", "Day stems: both {a}"],
  sibling: ["日主{a}和{b}，同一种五行", "Day stems: {a} and {b}, of one element"],
  combining: ["日主{a}和{b}相合", "Day stems: {a} and {b} combine"],
  feeding: ["日主{a}生{b}", "Day stems: {a} feeds {b}"],
  ruling: ["日主{a}克{b}", "Day stems: {a} controls {b}"],
};

/**
 * No branch tie has a direction, unlike feeding and ruling among the stems, so these sentences
 * stay true if {a} and {b} change places. With 子 and 丑, the joined entry reads 日支子和丑六合. Equal
 * branches name {a} alone, since {b} would only repeat it.
 */
export const branchFacts: Record<BranchTie, Pair> = {
  same: ["日支都是{a}", "Day branches: both {a}"],
  joined: ["日支{a}和{b}六合", "Day branches: {a} and {b} join"],
  allied: ["日支{a}和{b}三合", "Day branches: {a} and {b} are allies"],
  facing: ["日支{a}和{b}相冲", "Day branches: {a} and {b} clash"],
  rubbing: ["日支{a}和{b}有点别扭", "Day branches: {a} and {b} rub a little"],
  apart: ["日支{a}和{b}互不牵扯", "Day branches: {a} and {b} leave each other alone"],
};

/** {who} was born then and wishes for {element}, of which the other has plenty. */
export const fillLines: readonly Pair[] = [
  [
    "{who}生的那位盘里想要{element}，另一位正好有很多，待在一起就觉得踏实。",
    "Whoever was born {who} could use some {element}, and the other has plenty. Just being together helps.",
  ],
  [
    "一位缺的，另一位有余：{who}生的那位想要的{element}，对面多得是。",
    "What one lacks, the other can spare: the one born {who} is looking for {element}, and there's plenty of it across the table.",
  ],
];

/** {a} and {b} are sun signs. */
export const sunLines: Record<SunTie, readonly Pair[]> = {
  same: [
    ["{a}和{b}同属一种元素，快慢合拍。", "{a} and {b} share an element, so you keep the same pace."],
    [
      "星座上{a}遇见{b}，元素相同，笑点也接近。",
      "{a} meets {b}: one element, and much the same sense of humor.",
    ],
  ],
  friends: [
    [
      "{a}和{b}的元素互相帮衬，一个起意，一个接话。",
      "{a} and {b} have elements that help each other: one begins, and the other joins in.",
    ],
    ["{a}遇见{b}，一起玩不容易冷场。", "{a} and {b} rarely run out of fun."],
  ],
  strangers: [
    [
      "{a}和{b}表达在意的方式不同，一个用说，一个用做。",
      "{a} and {b} show that they care in different ways, one with words and one with deeds.",
    ],
    ["{a}遇见{b}，得先学几句对方的话。", "{a} and {b} have to learn a few words of each other's language."],
  ],
};

/** Both have {a}. */
export const sunTwins: Pair = [
  "两位都是{a}，生日挨得近，蛋糕可以合着订。",
  "You're both {a}, with birthdays so close that one cake might do.",
];

/** {a} and {b} are the animals of the birth years. */
export const animalLines: Record<DayTie | "none", Pair> = {
  same: [
    "两位都属{a}，本命年赶在一起，红袜子可以一块儿买。",
    "You were both born in a year of the {a}. When the next one comes, buy the lucky red socks together.",
  ],
  combination: [
    "生肖上{a}和{b}相合，长辈见了会点头。",
    "The {a} and the {b} are a match, and the old folks would nod.",
  ],
  harmony: ["属{a}和属{b}的在生肖里是一队的。", "Among the animals, the {a} and the {b} play on one team."],
  clash: [
    "生肖上{a}和{b}隔桌相对，第一印象不一定准。",
    "The {a} and the {b} sit across the table from each other, so don't trust first impressions.",
  ],
  friction: ["属{a}和属{b}的容易在小事上较劲。", "The {a} and the {b} like to compete over little things."],
  none: [
    "属{a}和属{b}的各有各的地盘，客客气气。",
    "The {a} and the {b} each have their own ground and are polite about it.",
  ],
};

/** From this score on. */
export const bands: readonly [from: number, name: Pair][] = [
  [85, ["高度契合", "a close match"]],
  [70, ["较为契合", "a good match"]],
  [55, ["各有步调", "each at your own pace"]],
  [0, ["需要多磨合", "it takes some practice"]],
];

/**
 * These have no placeholders and mention no particular score or tie, so each can end the reading
 * of any pair; a new one should keep to that. Leave at least one entry if the list is handed to
 * choose or inTurn, which return undefined for an empty list although their type promises a text.
 */
export const closings: readonly Pair[] = [
  [
    "分数说的是默契来得快还是慢，情分有多深，它量不出来。",
    "The score tells how quickly you fall into step. How much you mean to each other, it can't measure.",
  ],
  [
    "两张命盘只是见面时的天气，伞要不要一起打，看你们。",
    "Two charts are the weather on the day you met. Sharing the umbrella is up to you.",
  ],
  ["合盘看的是起点，路是两个人一步步走出来的。", "This shows where you start. The two of you make the road."],
];
