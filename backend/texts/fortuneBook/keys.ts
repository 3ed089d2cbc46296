import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Advice } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import type { Branch } from "#/lore/ganzhi";

export const sides = ["career", "wealth", "love", "health"] as const;
/** A side of life. */
export type Side = (typeof sides)[number];

/** Which of two texts a score asks for. */
export type Ease = "easy" | "hard";

/** What a chart makes of an element: it longs for it, has plenty, can't use it, or doesn't mind. */
export type Taste = "wanted" | "much" | "load" | "even";

/** By what the chart makes of the month's stem, which shows, and of its branch, which lies below. */
export type MonthKind = "good" | "outside" | "inside" | "heavy" | "plain";

export type SidesByGod = Record<Side, Record<TenGod, Record<Ease, Passage>>>;
/** The same comes up in a year up to three times, and next year again. */
export type SidesByGroup = Record<
  Side,
  Record<KinGroup, Record<Ease, readonly [Passage, Passage, Passage, Passage]>>
>;
/** Months that some sides of life have a text of their own for. */
export type OwnMonths = Partial<Record<Branch, Partial<Record<Side, Partial<Record<Ease, Passage>>>>>>;

export type YearTexts = {
  keyword: Pair;
  theme: Pair;
  /** What the year is good for. */
  description: Pair;
  /** What kind of year it is, and what its best months are for. */
  summary: Pair;
  /** Goes on after the summary when there are hard months. */
  caution: Pair;
  counsel: Pair;
  advice?: readonly Advice[];
};
type SharedTexts = "description" | "counsel";
export type YearsOfGroup = Pick<YearTexts, SharedTexts> & Record<Ease, Omit<YearTexts, SharedTexts>>;

export type DayTexts = { title: Pair; text: Pair };
export type GoodStar = "tian_yi" | "wen_chang" | "yi_ma" | "tao_hua";
export type GoodTie = "combination" | "harmony";
/** All but 破, which breaks its month. */
export type GoodOfficer = "建" | "除" | "满" | "平" | "定" | "执" | "危" | "成" | "收" | "开" | "闭";
