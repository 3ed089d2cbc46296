/*
 * Holds the English words for the almanac's Chinese terms, along with the few texts needed in both
 * languages. The Chinese term is the key, so a lookup needs no codes in between. Tables keyed by a
 * closed type must be complete to compile, while those for gods and mansions accept any string and
 * leave a missing entry to the caller.
 */
import type { Direction } from "#/backend/chart/directions";
import type { Doing, Officer } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";
import type { Lang, Luck } from "#/contract/common";

const doingsEn: Record<Doing, string> = {
  祭祀: "Honoring ancestors",
  祈福: "Prayers",
  会友: "Seeing friends",
  出行: "Travel",
  上任: "Starting a job",
  求职: "Job hunting",
  入学: "Starting studies",
  开市: "Opening a business",
  交易: "Trade",
  立券: "Signing papers",
  订盟: "Making agreements",
  纳财: "Collecting money",
  开仓: "Opening the stores",
  嫁娶: "Weddings",
  移徙: "Moving house",
  入宅: "Moving in",
  安床: "Placing a bed",
  修造: "Repairs",
  动土: "Breaking ground",
  拆卸: "Taking things down",
  扫舍: "House cleaning",
  沐浴: "Bathing",
  求医: "Checkups",
  栽种: "Planting",
  纳畜: "Taking in animals",
  掘井: "Digging a well",
  补垣: "Mending walls",
  安葬: "Burials",
  词讼: "Lawsuits",
  登高: "Climbing high",
  行船: "Boating",
};

/**
 * Gives a new array in both languages, so a caller may change the result without touching the
 * day's facts.
 */
export const inWords = (doings: readonly Doing[], lang: Lang) =>
  lang === "en" ? doings.map((doing) => doingsEn[doing]) : [...doings];

export const directionsEn: Record<Direction, string> = {
  东: "East",
  南: "South",
  西: "West",
  北: "North",
  东南: "Southeast",
  东北: "Northeast",
  西南: "Southwest",
  西北: "Northwest",
};

export const lucks: Record<Luck, Pair> = {
  auspicious: ["吉", "Good"],
  neutral: ["平", "Neutral"],
  inauspicious: ["凶", "Bad"],
};

/** The twelve names that days take in turn. */
export const officersEn: Record<Officer, string> = {
  建: "Founding",
  除: "Clearing",
  满: "Full",
  平: "Level",
  定: "Settled",
  执: "Holding",
  破: "Breaking",
  危: "Danger",
  成: "Success",
  收: "Gathering",
  开: "Opening",
  闭: "Closing",
};

/**
 * Keyed by plain strings, so a god added elsewhere isn't reported here; the English almanac then
 * shows its Chinese name.
 */
export const godsEn: Record<string, string> = {
  天德: "Heavenly Virtue",
  月德: "Monthly Virtue",
  天赦: "Heavenly Pardon",
  天恩: "Heavenly Grace",
  三合: "Three Harmonies",
  六合: "Six Harmonies",
  青龙: "Green Dragon",
  明堂: "Bright Hall",
  金匮: "Golden Chest",
  宝光: "Precious Light",
  玉堂: "Jade Hall",
  司命: "Keeper of Life",
};

/**
 * Kept apart from the officers because the names overlap: 危 is “Rooftop” as a mansion and “Danger”
 * as an officer.
 */
export const mansionsEn: Record<string, string> = {
  角: "Horn",
  亢: "Neck",
  氐: "Root",
  房: "Room",
  心: "Heart",
  尾: "Tail",
  箕: "Winnowing Basket",
  斗: "Dipper",
  牛: "Ox",
  女: "Girl",
  虚: "Emptiness",
  危: "Rooftop",
  室: "Encampment",
  壁: "Wall",
  奎: "Legs",
  娄: "Bond",
  胃: "Stomach",
  昴: "Hairy Head",
  毕: "Net",
  觜: "Turtle Beak",
  参: "Three Stars",
  井: "Well",
  鬼: "Ghosts",
  柳: "Willow",
  星: "Star",
  张: "Extended Net",
  翼: "Wings",
  轸: "Chariot",
};

/** For those born in the year of the animal that faces the day. */
export const clashText: Pair = [
  "属{animal}的人，照老例不在今天办大事",
  "By custom, {animal} people leave big events for another day",
];
