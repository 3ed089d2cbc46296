import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

export const summary: SectionContent = {
  no: "1.7",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 一句话", "Point | In a line"],
      ["**农历的性质** | 阴阳合历，不是纯阴历", "**The calendar** | Lunisolar, not lunar"],
      [
        "**十九年七闰** | 让月亮追上太阳",
        "**Seven in nineteen** | Leap months let the moon catch up with the sun",
      ],
      ["**八字的骨架** | 是节气，不是初一十五", "**A chart's skeleton** | Solar terms, not moon phases"],
      [
        "**干支** | 六十对循环，记年月日时",
        "**Stems and branches** | Sixty pairs that name years, months, days and hours",
      ],
      [
        "**定气法** | 1645 年起节气按太阳实际位置定",
        "**True solar terms** | By the sun's real place since 1645",
      ],
      ["**真太阳时** | 排时柱要先换算", "**True solar time** | The hour pillar needs it"],
      [
        "**边界** | 历法是科学；由历法推命运，是文化",
        "**The boundary** | The calendar is science. Reading fate from it is culture",
      ],
    ),
  ],
};
