import { expect, test } from "vitest";
import { type Birth, castPillars } from "./birth";
import { natalChart } from "./natal";
import { elementKey, pairName } from "./pairs";

const beijing = { longitude: 116.41, timeZone: "Asia/Shanghai" };
const shanghai = { longitude: 121.47, timeZone: "Asia/Shanghai" };
const chengdu = { longitude: 104.07, timeZone: "Asia/Shanghai" };
const urumqi = { longitude: 87.62, timeZone: "Asia/Shanghai" };
const harbin = { longitude: 126.53, timeZone: "Asia/Shanghai" };
const newYork = { longitude: -74.01, timeZone: "America/New_York" };

type Row = [string, number | null, Partial<Birth>, number, string, string, string, string, string, string];
// date, hour, place and gender · sun ahead · pillars · metal wood water fire earth · strength · pattern ·
// for / against · luck periods: first start, first pair, year
const charts: Row[] = [
  [
    "2000-01-01",
    11,
    { gender: "male" },
    0,
    "己卯 丙子 戊午 戊午",
    "01133",
    "51 strong 012",
    "正财格",
    "水金/火土",
    "8 乙亥 2008",
  ],
  [
    "2024-02-04",
    13,
    { ...beijing, gender: "female" },
    -28,
    "癸卯 乙丑 戊戌 己未",
    "02105",
    "53 strong 221",
    "正财格",
    "火木水/土",
    "1 丙寅 2025",
  ],
  [
    "2024-02-04",
    17,
    { ...beijing, gender: "female" },
    -28,
    "甲辰 丙寅 戊戌 辛酉",
    "22013",
    "40 balanced 021",
    "偏官格",
    "水金/木",
    "1 乙丑 2025",
  ],
  [
    "1990-06-15",
    23,
    { ...shanghai, gender: "male" },
    -54,
    "庚午 壬午 辛亥 戊子",
    "20321",
    "31 weak 002",
    "偏官格",
    "土金/火水",
    "8 癸未 1998",
  ],
  [
    "1990-06-15",
    23,
    { ...beijing, gender: "male" },
    -75,
    "庚午 壬午 庚戌 丁亥",
    "20231",
    "36 balanced 011",
    "正官格",
    "木水/火",
    "8 癸未 1998",
  ],
  [
    "1988-07-20",
    9,
    { ...chengdu, gender: "female" },
    -130,
    "戊辰 己未 丙子 壬辰",
    "00215",
    "22 weak 010",
    "伤官格",
    "木火/土水",
    "4 戊午 1992",
  ],
  [
    "1975-11-23",
    23,
    { ...urumqi, gender: "male" },
    -116,
    "乙卯 丁亥 壬申 辛亥",
    "22310",
    "58 strong 221",
    "建禄格",
    "火木/水金",
    "5 丙戌 1980",
  ],
  [
    "1985-03-05",
    null,
    { gender: "female" },
    0,
    "乙丑 戊寅 癸卯",
    "03102",
    "5 weak 010",
    "正官格",
    "金水/木土",
    "1 己卯 1986",
  ],
  [
    "1996-02-29",
    21,
    { ...newYork, gender: "female" },
    -8,
    "丙子 庚寅 丙申 己亥",
    "21221",
    "48 balanced 111",
    "偏印格",
    "土火/木",
    "9 己丑 2005",
  ],
  [
    "2003-01-15",
    15,
    { ...harbin, gender: "male" },
    17,
    "壬午 癸丑 戊子 庚申",
    "20312",
    "34 weak 220",
    "正财格",
    "火土/水金",
    "7 甲寅 2010",
  ],
];

const cn = { wood: "木", fire: "火", earth: "土", metal: "金", water: "水" };
const names = (elements: number[]) => elements.map((element) => cn[elementKey(element)]).join("");
const birthOf = (date: string, hour: number | null, rest: Partial<Birth> = {}): Birth => {
  const [year = 0, month = 0, day = 0] = date.split("-").map(Number);
  return { year, month, day, hour, ...rest };
};

test.each(charts)(
  "%s, hour %s",
  (date, hour, rest, ahead, pillars, counts, strength, pattern, favour, luck) => {
    const birth = birthOf(date, hour, rest);
    const chart = natalChart(birth);
    const { year, month, day, hour: hourPair } = chart.pillars;
    const [wood, fire, earth, metal, water] = chart.counts;
    const { score, level, season, roots, allies } = chart.strength;
    const [first] = chart.luck;
    expect({
      ahead: Math.round(castPillars(birth).sunAhead),
      pillars: [year, month, day, hourPair]
        .filter((pair) => pair !== null)
        .map(pairName)
        .join(" "),
      counts: [metal, wood, water, fire, earth].join(""),
      strength: `${score} ${level} ${season}${roots}${allies}`,
      pattern: chart.pattern.name,
      favour: `${names(chart.favour.good)}/${names(chart.favour.bad)}`,
      luck: first && `${first.startAge} ${pairName(first.pair)} ${first.startYear}`,
    }).toEqual({ ahead, pillars, counts, strength, pattern, favour, luck });
  },
);
