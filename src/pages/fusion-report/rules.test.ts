import { expect, test } from "vitest";
import { bigThree, linesOf } from "./rules";

test.each([
  [
    ["Moon", "Mercury", "Sun", "Rising"],
    ["Sun", "Moon", "Rising"],
  ],
  [
    ["太阳", "月亮", "水星", "金星"],
    ["太阳", "月亮", "水星"],
  ],
])("of %j these stand first", (names, first) => {
  const planets = names.map((name) => ({ name, sign: "Leo" }));
  expect(bigThree({ planets }).map(({ name }) => name)).toEqual(first);
});

test("headings stand behind two to six signs", () => {
  const lines = linesOf("开头\n\n## {{gold:月}} ##\n  {{hl:火}}旺\n###三###\n# 一\n####### 七\n##");
  expect(lines.map(({ isHeading, text }) => (isHeading ? `[${text}]` : text))).toEqual([
    "开头",
    "[{{gold:月}}]",
    "  {{hl:火}}旺",
    "[三]",
    "# 一",
    "####### 七",
    "##",
  ]);
});
