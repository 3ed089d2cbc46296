/*
 * Condenses the chapter into a single two-column table of points, running from what the terms are,
 * through their history, to their use in a chart. There are no headings or paragraphs, so `table`
 * is the one helper it needs.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * Figures here restate other sections and should change along with them: 15° a step comes from
 * `longitude`, while 104 BCE and 1645 also appear in `sectionalAndMedian`. The two languages agree
 * in substance but not word for word; the English cells often add an explanation, such as what
 * mean and true terms are, so neither is a literal copy of the other.
 */
export const summary: SectionContent = {
  no: "3.9",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 内容", "Point | Content"],
      [
        "**是什么** | 太阳黄经每 15° 一个节气，一年二十四个",
        "**What they are** | Twenty-four steps of the sun, each 15° of longitude, that together make up the year",
      ],
      [
        "**起源** | 立竿测影，先定冬至、夏至，再定两分和四立",
        "**Origin** | A pole and its noon shadow gave the two solstices first; the equinoxes and the four Starts of the seasons followed",
      ],
      [
        "**入历** | 公元前 104 年，写进汉武帝的《太初历》",
        "**Into the calendar** | Part of the official calendar since the Taichu reform of 104 BCE, under Emperor Wu of Han",
      ],
      [
        "**改进** | 1645 年由平气改为定气",
        "**Refinement** | In 1645 mean terms, evenly spaced in time, gave way to true terms, which follow the sun's actual place",
      ],
      [
        "**非遗** | 2016 年 11 月 30 日列入联合国教科文组织名录",
        "**Heritage** | On UNESCO's list of the intangible heritage of humanity since November 30, 2016",
      ],
      [
        "**节与气** | 节令划分月柱，中气定农历月与闰月",
        "**Two groups** | Twelve sectional terms bound the month pillar; twelve median terms fix the lunar months and show which one is doubled",
      ],
      [
        "**七十二候** | 每个节气三候，每候五天，各配一种物候",
        "**Pentads** | Three to a term, about five days each; the seventy-two of a year are named after signs such as peach blossom or the first thunder",
      ],
      [
        "**在命盘里** | 换年柱和月柱，看旺衰，推起运",
        "**In a chart** | They decide where the year and month pillars change, which element counts as strong, and at what age the luck periods begin",
      ],
    ),
  ],
};
