/*
 * Holds the wording for a month's passage on good timing, with each text as a pair of Chinese
 * first and English second. One table ties a kind of plan to almanac entries, and no entry stands
 * under two kinds, so it counts toward one at most. The other three are lists of interchangeable
 * sentences for the opening, the middle and the close. Whatever fills {month} must leave out the
 * word for month, since both languages already write it after the placeholder.
 */
import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

/** What a day can be good for, and which entries of the almanac count toward it. */
export const timingEvents: readonly { key: string; label: Pair; doings: readonly Doing[] }[] = [
  { key: "talk", label: ["谈事 · 签约", "Talks and contracts"], doings: ["交易", "立券", "订盟"] },
  { key: "start", label: ["开头 · 上手", "New starts"], doings: ["开市", "上任", "求职"] },
  { key: "study", label: ["学习 · 考试", "Study and exams"], doings: ["入学"] },
  { key: "meet", label: ["见人 · 和好", "Meeting and making up"], doings: ["会友", "嫁娶"] },
  { key: "travel", label: ["出门 · 远行", "Going out and far"], doings: ["出行"] },
  {
    key: "home",
    label: ["安家 · 收拾", "Home and moving"],
    doings: ["移徙", "入宅", "安床", "修造", "扫舍"],
  },
];

/** `{strong}` counts the days with three stars. */
export const timingLead: readonly Pair[] = [
  [
    "日历上标三颗星的日子，和你特别合拍，{month}月有{strong}。要紧的事，往那边靠一靠。",
    "Three stars on the calendar mark a day that's in step with you, and the {month} month has {strong} like that. If something matters, move it there.",
  ],
  [
    "先找三颗星：{month}月有{strong}。谈事、出门、见重要的人，放在那时候。",
    "Look for three stars first: the {month} month has {strong} like that. It's the time to have the talk, take the trip, or see someone who matters.",
  ],
  [
    "{month}月，三颗星的日子有{strong}。别的日子不差，只是那时候更省力。",
    "In the {month} month you get {strong} with three stars. The others aren't bad; things just go a little easier then.",
  ],
];
/**
 * Advice for days marked 破. The English keeps the sign itself, so that a reader can match it with
 * the mark. These sentences have no placeholders.
 */
export const timingRest: readonly Pair[] = [
  [
    "标着“破”的日子不用躲，适合拆包裹、清冰箱、碎旧文件。",
    "There's no need to hide on days marked 破: open parcels, clean out the fridge, shred old papers.",
  ],
  [
    "“破”是拆开的意思，那天别开新头，把坏了的、旧了的收拾掉。",
    "The sign 破 means breaking up: start nothing new on such a day, and clear out what's old or broken.",
  ],
  [
    "碰上标“破”的日子就歇一歇，能等的决定，留到第二天。",
    "On days marked 破, take it easy and leave decisions that can wait for the day after.",
  ],
];
/**
 * Closing reassurance for days with few stars. It has no placeholders either, so each sentence
 * must hold true whatever the month's count is.
 */
export const timingEnd: readonly Pair[] = [
  [
    "一两颗星的日子占了大半个月，平常的事，本来就在平常的日子里做。",
    "Most days have one star or two, and ordinary things belong on ordinary days.",
  ],
  [
    "星少的日子也是好日子，买菜、洗衣、回消息，样样合适。",
    "Days with fewer stars are good days, too: for groceries, laundry and answering messages.",
  ],
  [
    "要是重要的日子早就定了，别为几颗星去改，那天早点出门就好。",
    "If an important date is already set, don't move it for a few stars; just leave a little earlier that day.",
  ],
];
