/*
 * Teaches the solar terms by heart, first through a traditional rhyme and its explanation, then
 * through eight evenly spaced landmarks. Text passes through the helpers as Chinese and English
 * pairs, and the resulting blocks keep the order in which they are read. That order matters: the
 * line-by-line part explains the quoted song above it, and paragraphs ending in a colon lead into
 * the list or figure that follows.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, quote, ul } from "#/content/library/write";

/**
 * The song's Chinese and English match as whole paragraphs, not bold run by bold run: four Chinese
 * runs face eight English ones. In the `pre` figure, spaces and `\n` do the layout, and each
 * language has its own spacing because the names differ in width. Trimming the leading spaces
 * would shift the arrows away from their names. The degrees rise by 45 and wrap once, since 315 +
 * 45 = 360, which is written 0°. A 45° gap holds two inner terms, at 15° and 30°, so 8 + 8 × 2
 * gives all twenty-four.
 */
export const memoryAids: SectionContent = {
  no: "3.6",
  zh: "节气歌与记忆法",
  blocks: [
    h("3.6.1", "二十四节气歌", "The song of the terms"),
    quote(
      p(
        "**春雨惊春清谷天，夏满芒夏暑相连。** **秋处露秋寒霜降，冬雪雪冬小大寒。** **每月两节不变更，最多相差一两天。** **上半年来六廿一，下半年是八廿三。**",
        "**Spring, rain, insects, equinox, clear days, grain;** **summer, buds, beards, solstice, heat and heat again.** **Autumn, end of heat, dew, equinox, cold dew, frost;** **winter, snow, snow, solstice, cold and cold: a year is crossed.** **Two to every month, and that will never change;** **a day or two, no more, is all their range.** **For half the year it's six and twenty-one;** **then eight and twenty-three till the year is done.**",
      ),
    ),

    h("3.6.2", "逐句看", "Line by line"),
    p(
      "前四句各管一季，每季六个节气，大多只取一个字。“春雨惊春清谷”就是立春、雨水、惊蛰、春分、清明、谷雨；“夏满芒夏暑相连”把小暑、大暑并作一个“暑”字；秋、冬两句照样拆开。",
      "The first four lines take a season each, with a word or two for each of its six terms. “Spring, rain, insects, equinox, clear days, grain” stands for Start of Spring, Rain Water, Awakening of Insects, Spring Equinox, Pure Brightness and Grain Rain. The “beards” of summer are the bristles on ears of wheat, and its two heats are the minor and the major one. Autumn and winter unfold in the same way. Many people in China have known these lines by heart since childhood.",
    ),
    p("后四句教人记日期，说的是公历：", "The other lines are about dates in the Gregorian calendar:"),
    ul(
      ["**上半年**：每月 6 日、21 日前后", "**January to June:** around the 6th and the 21st"],
      ["**下半年**：每月 8 日、23 日前后", "**July to December:** around the 8th and the 23rd"],
      [
        "**误差**：这是约数，常差一两天，如立春多在 2 月 4 日；排盘要查准确时刻",
        "**How exact?** Within a day or two: spring usually starts on February 4. For a chart, look up the exact moment of that year",
      ],
    ),

    h("3.6.3", "先记八个节点", "Eight points first"),
    p(
      "二十四个一次记不住，先记八个：四立是四季的开头，两分两至是四季的正中，每隔 45° 一个，约一个半月。记住它们，一年里哪天都离路标不远。",
      "Twenty-four are a lot at once, so begin with eight. The four Starts open the seasons; the equinoxes and solstices mark their middles. They stand 45° apart, about six and a half weeks, so no day of the year is far from a landmark. In the figure a season's name means its Start:",
    ),
    pre(
      "立春 → 春分 → 立夏 → 夏至 → 立秋 → 秋分 → 立冬 → 冬至\n ↓      ↓      ↓      ↓      ↓      ↓      ↓      ↓\n315° →  0°  →  45° →  90° → 135° → 180° → 225° → 270°",
      "Spring → equinox → Summer → solstice → Autumn → equinox → Winter → solstice\n  ↓         ↓        ↓         ↓         ↓         ↓        ↓         ↓\n 315°  →    0°   →   45°  →    90°   →  135°  →   180°  →  225°  →   270°",
    ),
    p(
      "**每两个节点之间，还有两个节气。** 立春与春分之间是雨水、惊蛰，其余照此填满。",
      "**Two more terms lie between each pair.** Between the Start of Spring and the Spring Equinox come Rain Water and the Awakening of Insects. The rest fill in the same way, and soon you have all twenty-four.",
    ),
  ],
};
