/*
 * Pins down the advice lines for a day, the word of caution and the reading of the luck level. The
 * advice cases expect exact keys, which depend on the seeded draws; the other two tests involve no
 * chance and follow the order in which the rules are tried.
 */
import { expect, test } from "vitest";
import { type AdviceDay, buildDailyAdvice, resolveAvoidDay, resolveLuckLevel } from "./dailyAdvice";

/**
 * Part of the seed together with the user id, as in "10242026-03-05". Another date would change
 * the expected lines.
 */
const date = "2026-03-05";
/**
 * Wood is the only zero and so counts as the missing element. That adds a candidate line, though
 * it need not be among those picked.
 */
const elements = { metal: 2, wood: 0, water: 1, fire: 3, earth: 2 };
/**
 * Without params the property is undefined, which toEqual treats like a missing one.
 */
const adv = (name: string, params?: object) => ({ key: `fortuneMonthly.adv${name}`, params });

// Each line rests on the number of draws before it.
test.each<[string, AdviceDay, object[]]>([
  [
    "a fair month, with an element that is missing",
    { date, userId: 1024, monthScore: 72, elements, yi: ["祭祀", "祈福"] },
    [adv("Mid3"), adv("Yiji", { yi: "祭祀" })],
  ],
  ["nothing but the almanac", { date, luck: "吉", ganzhi: "甲子" }, [adv("LuckGood2", { ganzhi: "甲子" })]],
  [
    "a low month without a line for the mood",
    {
      date,
      monthScore: 50,
      elements: { metal: 1, wood: 1, water: 0, fire: 0, earth: 2 },
      yi: ["", "出行"],
    },
    [adv("Low5"), adv("Yiji2", { yi: "出行" }), adv("ElemWater1")],
  ],
  [
    "a low month with one",
    { date, userId: 3, monthScore: 59.9, elements, yi: ["出行"] },
    [adv("Low2"), adv("Yiji", { yi: "出行" }), adv("LowMood4")],
  ],
  ["a month that is just good", { date, userId: 7, monthScore: 80 }, [adv("High4")]],
  ["one that is not quite", { date, userId: 7, monthScore: 79.9 }, [adv("Mid4")]],
  [
    "an element by another name",
    { date, userId: 7, monthScore: 60, elements: { 木: 0 } },
    [adv("Mid4"), adv("MissingElem", { elem: "木" })],
  ],
])("advice for %s", (_, day, lines) => expect(buildDailyAdvice(day)).toEqual(lines));

// The rows follow the order of the checks. A challenge day wins even at a score of 90, and an
// opportunity wins over a score of 50. A festival decides nothing, so 64 counts as low, while 65
// is low only through the challenge flag. In the last two rows the level beats the luck word. The
// last has no score, which is taken as 100, and expects no caution at all.
test.each<[string | undefined, Omit<AdviceDay, "date">]>([
  ["avoidYuepo", { keyDate: { type: "challenge" }, monthScore: 90 }],
  ["oppKeyDate", { keyDate: { type: "opportunity", title: "天乙" }, monthScore: 50 }],
  ["avoidLowMonth", { keyDate: { type: "festival" }, monthScore: 64 }],
  ["avoidLowMonth", { isChallengeMonth: true, monthScore: 65 }],
  ["avoidBadLuck", { monthScore: 65, luckLevel: "inauspicious", luck: "平" }],
  [undefined, { luckLevel: "neutral", luck: "凶" }],
])("%s is the word of caution for %o", (name, day) =>
  expect(resolveAvoidDay({ date, ...day })?.key).toBe(name && `fortuneMonthly.${name}`),
);

test("a luck word counts where there is no known level", () => {
  // "good" and the empty string are not known levels, so the word beside them decides. as const
  // keeps each row a pair that can be spread into the two parameters.
  const cases = [
    ["neutral", "吉"],
    [undefined, "吉"],
    ["good", "inauspicious"],
    ["", "平"],
  ] as const;
  expect(cases.map((given) => resolveLuckLevel(...given))).toEqual([
    "neutral",
    "auspicious",
    "inauspicious",
    "neutral",
  ]);
});
