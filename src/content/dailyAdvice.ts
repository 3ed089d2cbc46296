import type { Day, Luck } from "#/contract/common";
import { elementOrder } from "#/lore/elements";
import { pickDeterministic, seededRandom } from "#/lore/seeds";

export interface AdviceDay {
  date: Day;
  /** Missing until it is known; then the lines are those of nobody in particular. */
  userId?: number;
  /** Of the fortune book's chapter that holds the day. */
  monthScore?: number;
  isChallengeMonth?: boolean;
  /** A day that the book names. */
  keyDate?: { type: string; title?: string };
  /** The person's. */
  elements?: Readonly<Record<string, number | undefined>>;
  ganzhi?: string;
  /** What the almanac says of the day: things to do, its level and its word. */
  yi?: readonly string[];
  luckLevel?: string;
  luck?: string;
}

const ten = ["", 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const three = ["", 2, 3] as const;
const four = [1, 2, 3, 4] as const;

/** Picks index into these lists: in another order everybody would get other lines. */
const keysOf = <Name extends string, Place extends string | number>(name: Name, places: readonly Place[]) =>
  places.map((place) => `fortuneMonthly.adv${name}${place}` as const);

const monthKeys = { high: keysOf("High", ten), mid: keysOf("Mid", ten), low: keysOf("Low", ten) };
const luckKeys = {
  auspicious: keysOf("LuckGood", three),
  neutral: keysOf("LuckNeutral", three),
  inauspicious: keysOf("LuckBad", three),
};
const elementKeys = {
  metal: keysOf("ElemMetal", four),
  wood: keysOf("ElemWood", four),
  water: keysOf("ElemWater", four),
  fire: keysOf("ElemFire", four),
  earth: keysOf("ElemEarth", four),
};
const yiKeys = keysOf("Yiji", three);
const moodKeys = keysOf("LowMood", [1, 2, 3, 4, 5, 6, 7]);

function monthTier(score = Number.NaN) {
  if (score >= 80) return "high";
  if (score >= 60) return "mid";
  return score < 60 ? "low" : undefined;
}

/** A known level counts before the luck word. */
export function resolveLuckLevel(level?: string, luck?: string): Luck {
  if (level === "auspicious" || level === "neutral" || level === "inauspicious") return level;
  if (luck === "吉" || luck === "auspicious") return "auspicious";
  return luck === "凶" || luck === "inauspicious" ? "inauspicious" : "neutral";
}

/**
 * One to three lines for a person's day, the same on each visit and device. They share one row of draws:
 * whoever takes one more or one less changes all that follow.
 */
export function buildDailyAdvice(day: AdviceDay) {
  const { date, userId = "anon", monthScore, elements = {}, ganzhi, yi: doings = [] } = day;
  const random = seededRandom(`${userId}${date}`);
  const draw = <Key extends string>(keys: readonly Key[], params?: Record<string, string | undefined>) =>
    pickDeterministic(keys, random, 1).map((key) => ({ key, params }));

  const tier = monthTier(monthScore);
  const luck = resolveLuckLevel(day.luckLevel, day.luck);
  const first = tier
    ? draw(monthKeys[tier])
    : draw(luckKeys[luck === "auspicious" && !ganzhi ? "neutral" : luck], { ganzhi });

  const elem = Object.keys(elements).find((key) => !elements[key]);
  const element = elementOrder.find((key) => key === elem);
  const yi = doings.find(Boolean);
  const more = [
    ...(element ? draw(elementKeys[element]) : []),
    ...(elem && !element ? [{ key: "fortuneMonthly.advMissingElem" as const, params: { elem } }] : []),
    ...(yi ? draw(yiKeys, { yi }) : []),
  ];

  const mood = tier === "low" && random() < 0.3 ? draw(moodKeys) : [];
  const places = random() < 0.5 ? 3 : 2;
  return [...first, ...pickDeterministic(more, random, places - 1 - mood.length), ...mood];
}

/** Why a day asks for care, or what it offers; most days do neither. */
export function resolveAvoidDay({ keyDate, isChallengeMonth, monthScore = 100, luckLevel, luck }: AdviceDay) {
  if (keyDate?.type === "challenge") return { key: "fortuneMonthly.avoidYuepo" } as const;
  if (keyDate?.type === "opportunity") {
    const params = { name: keyDate.title ?? "" };
    return { key: "fortuneMonthly.oppKeyDate", params, isOpportunity: true } as const;
  }
  if (isChallengeMonth || monthScore < 65) return { key: "fortuneMonthly.avoidLowMonth" } as const;
  if (resolveLuckLevel(luckLevel, luck) === "inauspicious")
    return { key: "fortuneMonthly.avoidBadLuck" } as const;
}
