/*
 * Offers six reading routes through the library, lettered A to F, each for a different kind of
 * reader. A route is a heading, then a preformatted line of chapters joined by arrows, and in four
 * of the six a paragraph giving the reason for the order or a tip.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre } from "#/content/library/write";

/**
 * The section numbers in the routes are plain text, so renumbering a section means correcting both
 * language strings here. Order matters as much as choice: route A visits chapter 03 before 01
 * because solar terms are the easier start, and its paragraph says so. In route F the steps 8.0,
 * 8.1 and 8.2 match the legend, the definition and the history named beneath it.
 */
export const paths: SectionContent = {
  no: "三",
  zh: "六条阅读路线",
  blocks: [
    h("", "A · 从零开始（第一次接触的人）", "A · Starting from zero (for newcomers)"),
    pre(
      "00 总目录 → 03 节气（3.1—3.3）→ 01 历法（1.1、1.2、1.4）→ 02 八字（2.1、2.3）→ 04 六爻（4.1、4.3）→ 06 文化（全篇）",
      "00 Guide → 03 Solar terms (3.1–3.3) → 01 Calendars (1.1, 1.2, 1.4) → 02 Bazi (2.1, 2.3) → 04 LiuYao (4.1, 4.3) → 06 Culture (all)",
    ),
    p(
      "节气最好懂，家里的日历上就印着，所以排在历法前面。括号里的几节先读，其余留到有兴趣时再补。",
      "The solar terms come first because they are printed on every Chinese wall calendar. Read the sections in parentheses and leave the rest for later.",
    ),
    h("", "B · 我的四柱怎么来（想自己排盘的人）", "B · Where my pillars come from (for casting your own)"),
    pre(
      "01 历法（1.4、1.5）→ 03 节气（3.4、3.5）→ 02 八字（2.4、2.5）",
      "01 Calendars (1.4, 1.5) → 03 Solar terms (3.4, 3.5) → 02 Bazi (2.4, 2.5)",
    ),
    p(
      "准备好出生的年月日时和地点，读到 2.4 拿出纸笔。排完同应用里的命盘对一对，不同的地方多半在节气或子时。",
      "Have your date, hour and place of birth ready, and pen and paper when you reach 2.4. Then compare with the chart in the app. If they differ, look at the solar term or the midnight hour first.",
    ),
    h("", "C · 文化与哲学（爱读书的人）", "C · Culture and philosophy (for readers)"),
    pre(
      "04 六爻（4.1、4.2、4.6）→ 06 文化（6.1、6.5）→ 02 八字（2.6 人物）",
      "04 LiuYao (4.1, 4.2, 4.6) → 06 Culture (6.1, 6.5) → 02 Bazi (2.6, the people)",
    ),
    h("", "D · 轻松看缘分（为两个人来的人）", "D · Affinity, taken lightly (for couples)"),
    pre("05 合盘（5.1—5.3、5.6）→ 06 文化（6.2、6.4）", "05 Synastry (5.1–5.3, 5.6) → 06 Culture (6.2, 6.4)"),
    h("", "E · 西方这一支（对塔罗好奇的人）", "E · The Western line (for the tarot-curious)"),
    pre(
      "08 塔罗（全篇）→ 06 文化（6.2）→ 04 六爻（4.5）",
      "08 Tarot (all) → 06 Culture (6.2) → 04 LiuYao (4.5)",
    ),
    p(
      "先把塔罗读完，再看铜钱怎样起卦。两边都靠随机，问法却不同：一边问“你看见什么”，一边问“规则怎么说”。",
      "Finish the tarot first, then see how coins are cast. Both rely on chance. One asks what you see in the picture, the other what the rules say.",
    ),
    h(
      "",
      "F · 三节读懂塔罗（只有一刻钟的人）",
      "F · Tarot in three sections (if you have a quarter of an hour)",
    ),
    pre("08 塔罗：8.0 → 8.1 → 8.2", "08 Tarot: 8.0 → 8.1 → 8.2"),
    p(
      "传说、定义、历史，三节就够分辨网上大半的误传。",
      "The legend, the definition and the history: enough to see through most of what is told online.",
    ),
  ],
};
