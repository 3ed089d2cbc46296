/*
 * Carries a chart forward in time, first through the ten-year luck periods and then through single
 * years. The steps for luck depend on each other: the direction decides which solar term the days
 * are counted to, and also which way the pairs run from the month pillar. The headings without a
 * number divide the numbered one, 2.3.7. A boy and a girl with the same birth serve as a paired
 * example, so their figures have to be changed together.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";

/**
 * Yang with male or yin with female goes forward; either mismatch goes backward. Three days to a
 * year makes one day four months, and a double-hour, a twelfth of a day, ten days. So 29.75 days ×
 * 4 = 119 months, or 9 years and 11 months, and 1.375 days × 4 = 5.5 months. The latter is given
 * as age 1, not the 0 that rounding to the nearest year would yield. The first pair is one step
 * away from the month pillar Geng-Shen, not Geng-Shen itself: Xin-You forward, Ji-Wei backward.
 */
export const luck: readonly CultureBlock[] = [
  h("2.3.7", "大运与流年：八字怎样走进岁月", "Luck periods and years"),
  p(
    "八字停在出生那一刻，日子却往前走。后来的岁月也用干支接着读：大运十年换一对，流年一年换一对。",
    "The eight characters stand still at the moment of birth, and life goes on. The tradition keeps reading in the same signs. A new pair arrives every ten years, the luck period, and another with every new year.",
  ),
  h("", "起大运", "The first luck period"),
  p(
    "**第一步，定方向**。看生年天干的阴阳，再看性别：",
    "**First, the direction,** from the stem of the birth year and the person's sex:",
  ),
  table(
    ["年干 | 性别 | 方向", "Year stem | Sex | Direction"],
    ["阳（甲丙戊庚壬） | 男 | 顺行", "Yang (Jia, Bing, Wu, Geng, Ren) | Male | Forward"],
    ["阴（乙丁己辛癸） | 女 | 顺行", "Yin (Yi, Ding, Ji, Xin, Gui) | Female | Forward"],
    ["阳 | 女 | 逆行", "Yang | Female | Backward"],
    ["阴 | 男 | 逆行", "Yin | Male | Backward"],
  ),
  p(
    "**口诀**：阳男阴女顺，阴男阳女逆。",
    "**To remember:** yang men and yin women go forward, the others back.",
  ),
  p(
    "**第二步，数天数**。大运从月柱起，所以数到换月的节令：",
    "**Second, count the days** to a sectional term, where the month pillar changes:",
  ),
  ul(
    ["**顺行**：从出生数到下一个节令", "**Forward:** from birth to the next one"],
    ["**逆行**：从出生倒数到上一个节令", "**Backward:** from birth to the one before"],
  ),
  table(
    ["相距 | 折合", "Distance | Stands for"],
    ["三天 | 一年", "Three days | One year"],
    ["一天 | 四个月", "One day | Four months"],
    ["一个时辰 | 十天", "One double-hour | Ten days"],
  ),
  quote(
    p(
      "奥运之夜那个孩子生在戊子年，戊是阳干。男孩顺数到白露，29.75 天，折 9 年 11 个月；女孩倒数到立秋，1 天 9 小时，折 5 个半月。本应用取整，写作 10 岁和 1 岁。",
      "Back to the child of the Olympic night, born in a year of Wu, which is yang. For a boy we count forward to White Dew: 29.75 days, or 9 years and 11 months. For a girl, back to the Start of Autumn: a day and nine hours, or five and a half months. This app gives whole years, 10 and 1.",
    ),
  ),
  p(
    "**第三步，排干支**。从月柱出发，顺行往后数，逆行往前数，每一对管十年。那个孩子的月柱是庚申：",
    "**Third, write down the pairs.** Start from the month pillar and step forward or back through the sixty, ten years to a pair. The child's month is Geng-Shen:",
  ),
  quote(
    p(
      "男孩：辛酉、壬戌、癸亥、甲子、乙丑……女孩：己未、戊午、丁巳、丙辰、乙卯……",
      "A boy: Xin-You, Ren-Xu, Gui-Hai, Jia-Zi, Yi-Chou … A girl: Ji-Wei, Wu-Wu, Ding-Si, Bing-Chen, Yi-Mao …",
    ),
  ),
  h("", "看流年", "The year at hand"),
  p(
    "流年就是当年的干支，2026 年是丙午，人人相同；不同的是它碰上谁的盘。旧法依次掂量四件事：",
    "A year's pair is the same for everybody: 2026 is Bing-Wu. What differs is the chart it meets. Four things are weighed in turn:",
  ),
  ol(
    ["流年的天干，是日主的哪个十神", "Which of the ten gods the year's stem is to the day master"],
    ["它的地支，与八字里的地支是合是冲", "Whether its branch combines or clashes with those of the chart"],
    ["它与正在走的大运，是相助还是相争", "Whether it helps or fights the current luck period"],
    ["它带来的五行，是喜神还是忌神", "Whether the element it brings is a favorable one"],
  ),
  p(
    "民间最熟的流年是**本命年**：每十二年轮到自己的属相，说是犯太岁，要系红腰带。命书倒不把它一概看坏，仍要照上面四条去掂量。",
    "The year that everybody knows is **one's own animal's year**. It comes around every twelve years, is said to offend the god of the year, and calls for a red belt. The manuals are calmer. They put it through the same four questions as any other.",
  ),
];
