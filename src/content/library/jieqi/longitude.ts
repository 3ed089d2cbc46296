/*
 * Builds a bilingual chapter section that ties the solar terms to the sun's position on a 360°
 * circle. The helpers run once, when the module loads, and their results land in the `blocks`
 * array in reading order. Headings and paragraphs take the Chinese text first and the English
 * second. Table rows are two-string arrays in the same order, with cells divided by " | ". The
 * argument builds step by step: the circle is defined, cut into 15° steps, pinned to the equinoxes
 * and solstices, then used to compare equal time with equal angle.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * The first table folds the circle in half: longitude grows by 15° per row, and the right-hand
 * term stands 180° past the left one, so Grain Rain at 30° sits beside Frost's Descent at 210°.
 * Moving one term breaks both patterns. In the comparison table, 15.2 days is a year of about
 * 365.24 days divided by 24; true terms differ because the sun covers 15° faster in winter. The
 * closing example depends on the exact moment: with the boundary at 10:22 on March 5, 2024, a
 * birth at 08:00 is still Yin and one at 18:00 is Mao.
 */
export const longitude: SectionContent = {
  no: "3.2",
  zh: "太阳走到哪一度",
  blocks: [
    h("3.2.1", "黄道与黄经", "The ecliptic and solar longitude"),
    p(
      "从地球看，太阳一年在群星间绕一圈，这条路叫黄道。从春分点起，把黄道分成 360°，太阳所在的度数就是黄经。白天看不见星星，古人便看半夜正南方是哪颗星，太阳就在它对面。",
      "Seen from the earth, the sun goes once around among the stars in a year. Its path is the ecliptic, so called because eclipses happen only when the moon is close to it. Divide it into 360 degrees, beginning at the spring equinox, and the sun's place on it is its longitude. Stars can't be seen by day, so early astronomers noted which one stood due south at midnight: the sun had to be on the opposite side.",
    ),
    p(
      "**太阳黄经每增加 15°，就到下一个节气；二十四个 15°，正好一圈。**",
      "**Each time the sun's longitude grows by 15°, a new term begins. Twenty-four such steps close the circle.**",
    ),
    table(
      ["节气 | 黄经 | 节气 | 黄经", "Term | Longitude | Term | Longitude"],
      ["春分 | 0° | 秋分 | 180°", "Spring Equinox | 0° | Autumn Equinox | 180°"],
      ["清明 | 15° | 寒露 | 195°", "Pure Brightness | 15° | Cold Dew | 195°"],
      ["谷雨 | 30° | 霜降 | 210°", "Grain Rain | 30° | Frost's Descent | 210°"],
      ["立夏 | 45° | 立冬 | 225°", "Start of Summer | 45° | Start of Winter | 225°"],
      ["小满 | 60° | 小雪 | 240°", "Grain Buds | 60° | Minor Snow | 240°"],
      ["芒种 | 75° | 大雪 | 255°", "Grain in Ear | 75° | Major Snow | 255°"],
      [
        "**夏至** | **90°** | **冬至** | **270°**",
        "**Summer Solstice** | **90°** | **Winter Solstice** | **270°**",
      ],
      ["小暑 | 105° | 小寒 | 285°", "Minor Heat | 105° | Minor Cold | 285°"],
      ["大暑 | 120° | 大寒 | 300°", "Major Heat | 120° | Major Cold | 300°"],
      ["立秋 | 135° | 立春 | 315°", "Start of Autumn | 135° | Start of Spring | 315°"],
      ["处暑 | 150° | 雨水 | 330°", "End of Heat | 150° | Rain Water | 330°"],
      ["白露 | 165° | 惊蛰 | 345°", "White Dew | 165° | Awakening of Insects | 345°"],
    ),

    h("3.2.2", "两分两至", "Equinoxes and solstices"),
    table(
      [
        "节点 | 黄经 | 太阳直射 | 北半球所见",
        "Point | Longitude | Sun overhead at | In the northern hemisphere",
      ],
      [
        "春分 | 0° | 赤道 | 昼夜几乎等长，此后白天更长",
        "Spring Equinox | 0° | Equator | Day and night are nearly equal; days go on growing",
      ],
      [
        "夏至 | 90° | 北回归线 | 白昼最长，正午影子最短",
        "Summer Solstice | 90° | Tropic of Cancer | Longest day, shortest noon shadow",
      ],
      [
        "秋分 | 180° | 赤道 | 昼夜几乎等长，此后黑夜更长",
        "Autumn Equinox | 180° | Equator | Day and night are nearly equal; nights go on growing",
      ],
      [
        "冬至 | 270° | 南回归线 | 白昼最短，正午影子最长",
        "Winter Solstice | 270° | Tropic of Capricorn | Shortest day, longest noon shadow",
      ],
    ),
    quote(
      p(
        "古人把冬至看得很重。《东京梦华录》追忆北宋都城：“京师最重此节。”再穷的人家，一年里攒一点、借一点，到这天也要换新衣、备酒饭、祭祖先。",
        "The winter solstice was once a chief festival of the year. A memoir of Kaifeng, the Northern Song capital, written twenty years after the city was lost, says that no day counted for more there: even the poorest, who had saved and borrowed for it all year, put on new clothes, cooked a feast and honored their ancestors.",
      ),
    ),

    h("3.2.3", "平气与定气的差别", "Mean and true terms compared"),
    table(
      ["比较 | 平气法 | 定气法", "Question | Mean terms | True terms"],
      ["怎样分 | 按时间平分 | 按太阳黄经平分", "What is divided? | The year's time | The sun's path"],
      [
        "相隔多久 | 总是约 15.2 天 | 14.7 至 15.7 天，冬短夏长",
        "How far apart? | Always about 15.2 days | 14.7 days in winter, 15.7 in summer",
      ],
      [
        "日期稳不稳 | 间隔不变，春分、秋分却与太阳差约两天 | 公历日期前后浮动一两天，与太阳始终相符",
        "Is the date steady? | Evenly spaced, but about two days off the sun at the equinoxes | Moves by a day or two, and always agrees with the sun",
      ],
      ["通行时期 | 汉代至明末 | 清初至今", "When? | Han to the end of the Ming | From the early Qing on"],
    ),
    p(
      "节气有日期，也有时刻。惊蛰在 2023 年是 3 月 6 日清晨，2024 年是 3 月 5 日上午 10 时 22 分。同是 3 月 5 日生日，前一年整天都在寅月；后一年要看钟点，早饭时出生是寅月，晚饭时出生已是卯月。",
      "A term begins at a moment, not just on a day, and the moment moves. The Awakening of Insects came early on March 6 in 2023, and on March 5 at 10:22 in 2024, Beijing time. So a child born on March 5 belonged to the month of Yin all day long in the first year. In the second it depended on the clock: Yin at breakfast, Mao by dinner.",
    ),
  ],
};
