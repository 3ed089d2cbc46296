import { expect, it } from "vitest";
import { textToProseBlocks } from "#/components/prose/blocks";
import type { YingqiDay } from "#/contract/extension";
import { elementPalette } from "#/lore/elements";
import { lineColor, place, type Row, relTagPos } from "./graph";
import { darkened, placeOf, polar } from "./ring";
import { readRoute } from "./rules";
import { splitChangshengBody } from "./stageBlocks";
import { starField } from "./starField";
import { dayTier, gridOf, lunarCellText, starBadge } from "./timing";

const now = new Date(2026, 11, 23);

it.each([
  [{}, { year: 2026, month: 12, chapter: "shensha" }],
  [
    { year: "2025x", month: "3x", chapter: "toString" },
    { year: 2025, month: 3, chapter: "shensha" },
  ],
  [
    { year: "", month: "0", chapter: "yingqi" },
    { year: 2026, month: 0, chapter: "yingqi" },
  ],
])("reads the address %j", (values, read) => expect(readRoute(values, now)).toEqual(read));

const share = (text: string) => Math.round(Number.parseFloat(text) * 1e4) / 1e4;
const at = ({ left, top }: { left: string; top: string }) => [share(left), share(top)];

it("places the words of the wheel", () => {
  expect([polar(138, 1.2), polar(138, 28.8)]).toEqual(["182.89 42.03", "246.48 59.07"]);
  expect(at(placeOf(156, 15))).toEqual([61.2155, 8.1432]);
  expect(at(placeOf(121, 15))).toEqual([58.6992, 17.5342]);
  expect(at(placeOf(156, 195))).toEqual([38.7845, 91.8568]);
});

it.each([
  ["wood", "#597a4b"],
  ["fire", "#994638"],
  ["earth", "#8d795e"],
  ["metal", "#917a4c"],
  ["water", "#426789"],
] as const)("darkens the color of %s", (element, color) =>
  expect(darkened(elementPalette[element].color)).toBe(color),
);

it.each([
  ["year", 46, 30.7619],
  ["day", 40, 54.7619],
  ["hour", 60, 71.9048],
  ["month", 58.3333, 51.4286],
] as const)("hangs the tags of the %s pillar on its line", (pillar, left, top) =>
  expect(at(place(relTagPos(pillar)))).toEqual([left, top]),
);

it.each([
  [["chong", "liu_he"], "#E8A04F"],
  [["ban_he"], "#85A77D"],
  [["hai", "xing"], "#C0392B"],
  [["toString"], "#C4A882"],
  [[], "#C4A882"],
])("colors a line by the gravest of %j", (kinds, color) =>
  expect(lineColor({ zhi_rels: kinds.map((kind) => ({ kind, label: "" })) } as Row)).toBe(color),
);

const day = (date: string, scores: number[] = [], yuepo = false) =>
  ({ date, yuepo, events: scores.map((score) => ({ score })) }) as YingqiDay;

it.each([
  [day("2026-02-01"), "s1"],
  [day("2026-02-01", [1, 3]), "s2"],
  [day("2026-02-01", [4.2]), "s3"],
  [day("2026-02-01", [5], true), "calm"],
])("shades a day by its best event", (one, tier) => expect(dayTier(one)).toBe(tier));

it("puts days in their order under their weekday", () => {
  const { days, before } = gridOf([day("2026-02-02"), day("2026-02-01")]);
  expect([days[0]?.date, before, gridOf([day("2026-06-01")]).before]).toEqual(["2026-02-01", 6, 0]);
});

it("names each star of a day once", () =>
  expect(starBadge({ stars: ["tao_hua", "tao_hua", "tian_yi", "new"] as YingqiDay["stars"] })).toBe("桃贵★"));

it.each([
  ["2026-02-03", "", "十六"],
  ["2026-02-17", "", "正月"],
  ["2025-07-25", "", "闰六月"],
  ["2025-08-23", "处暑", "处暑"],
  ["2026-x-01", "", ""],
])("writes below %s, with the term “%s”", (date, term, text) =>
  expect(lunarCellText({ date, term })).toBe(text),
);

it("draws the same sky for everybody", () => {
  const stars = starField();
  expect([stars[0], stars[1], stars[41]]).toEqual([
    { x: 532.3, y: 227.2, radius: 1.6, opacity: 0.42 },
    { x: 8.1, y: 228.8, radius: 1.6, opacity: 0.72 },
    { x: 665.9, y: 145.2, radius: 1.4, opacity: 0.74 },
  ]);
});

it("puts the text of the stages round their wheel", () => {
  const split = (text: string) => splitChangshengBody(textToProseBlocks(text));
  expect(split("开头\n## 小结\n正文")).toBeUndefined();
  const parts = split(
    [
      "**一句话总纲** 开头",
      "## 你的十二宫全景图",
      "长生(午) → 沐浴(巳)",
      "- 冠带 (辰)",
      "## 本月节奏建议",
      "**当前宫详解** 站在这里",
      "慢一点",
      "**为什么叫十二长生** 因为",
      "**一句话总纲** 收尾",
      "## 未来三月趋势",
      "会好",
    ].join("\n"),
  );
  expect(parts?.lead.map(({ text }) => text)).toEqual(["**一句话总纲** 开头"]);
  expect(parts?.rest.map(({ text }) => text)).toEqual([
    "**当前宫详解** 站在这里",
    "本月节奏建议",
    "慢一点",
    "未来三月趋势",
    "会好",
    "**一句话总纲** 收尾",
    "**为什么叫十二长生** 因为",
  ]);
});
