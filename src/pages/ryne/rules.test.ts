import { expect, test } from "vitest";
import { termsOfDay } from "./rules";

test.each([
  [new Date(2026, 0, 1, 8), ["EatingGod", "HeavenlyYi", "Emptiness", "UsefulGod"]],
  [
    new Date(2026, 0, 2, 8),
    ["IndirectResource", "HeavenlyVirtue", "HurtingOfficerMeetsOfficer", "AnnualFortune"],
  ],
  [new Date(2025, 11, 31, 8), ["DirectWealth", "PeachBlossom", "YangBlade", "DayMaster"]],
])("%s has its own four terms", (now, terms) =>
  expect(termsOfDay(now).map(({ name }) => name)).toEqual(terms.map((term) => `ryne.dict${term}`)),
);
