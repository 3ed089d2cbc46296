/*
 * Holds section 1.7, which closes the part on the calendar with a single two-column table, one
 * line for each point, in Chinese and English.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * These lines restate claims made at length in other sections, such as the clock conversion of 1.5
 * and the sixty-pair cycle of 1.4, so a change there has to be carried over here. The leap month
 * line stands for 19 × 12 + 7 = 235 lunar months in nineteen years.
 */
export const summary: SectionContent = {
  no: "1.7",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 一句话", "Point | In a line"],
      [
        "**农历的性质** | 阴阳合历，不是纯阴历",
        "**The calendar** | It follows the sun as well as the moon: lunisolar, not lunar",
      ],
      [
        "**十九年七闰** | 十九年里添七个闰月，让月亮追上太阳",
        "**Seven in nineteen** | Seven leap months in nineteen years let the moon catch up with the sun",
      ],
      [
        "**八字的骨架** | 是节气，不是初一十五",
        "**A chart's skeleton** | Made of solar terms; the phases of the moon play no part",
      ],
      [
        "**干支** | 六十对循环，记年月日时",
        "**Stems and branches** | Sixty pairs, always in the same order, that name years, months, days and hours",
      ],
      [
        "**定气法** | 1645 年起节气按太阳实际位置定",
        "**True terms** | Since 1645 the solar terms follow the sun's real position",
      ],
      [
        "**真太阳时** | 查时柱以前，先把钟表时间换算过来",
        "**True solar time** | Convert clock time before you look up the hour pillar",
      ],
      [
        "**边界** | 历法是科学；由历法推命运，是文化",
        "**The boundary** | The calendar is science and can be checked. Reading a fate from it is culture",
      ],
    ),
  ],
};
