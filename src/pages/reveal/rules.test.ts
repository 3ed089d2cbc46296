import { expect, test } from "vitest";
import type { BaziChart } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";
import { bookPoster, elementsOf, weakestElements } from "./rules";

const chart = (missing: ElementKey[] = []) =>
  ({
    has_birth: true,
    day_master: { gan: "甲", element: "wood" },
    four_pillars: { year: { ganzhi: "甲戌" } },
    five_elements: { counts: { metal: 1, wood: 3, water: 1, fire: 3, earth: 2 }, missing },
  }) as unknown as BaziChart;

test("elements stand in the order of their weight, equal ones in their own", () => {
  expect(elementsOf(chart()).map(({ key }) => key)).toEqual(["wood", "fire", "earth", "metal", "water"]);
  expect(weakestElements(chart())).toEqual([{ key: "water", isMissing: false }]);
  expect(weakestElements(chart(["fire", "metal"]))).toEqual([
    { key: "fire", isMissing: true },
    { key: "metal", isMissing: true },
  ]);
});

test("the poster holds what is known of the chart", () => {
  const poster = bookPoster(chart())?.({ userNickname: "阿澈" });
  expect(poster).toMatchObject({
    type: "book",
    userNickname: "阿澈",
    userGanzhiYear: "甲戌",
    fourPillars: { year: "甲戌", month: "", day: "", hour: "" },
  });
  expect(poster?.elements.map(({ cn, percent }) => cn + percent)).toEqual([
    "木30",
    "火30",
    "土20",
    "金10",
    "水10",
  ]);
  expect(bookPoster({ has_birth: false })).toBeUndefined();
});
