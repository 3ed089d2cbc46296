/*
 * Offers the same calendar facts as two lookup tables, one entered by Gregorian month and the
 * other by branch month. Rows are Chinese and English string pairs whose cells are split by " | ",
 * with the column titles in the first pair. The tables start at different points: January opens
 * the first, while the second opens with Yin at the Start of Spring, so Chou comes first in one
 * and last in the other.
 */
import type { SectionContent } from "#/content/library/records";
import { h, table } from "#/content/library/write";

/**
 * The date ranges repeat those in `terms`, so a change to one belongs in both. In the second table
 * the months form a closed ring: each ends the day before the next begins, as Yin ends on March 5
 * and Mao starts on March 6, and Chou ends on February 3, just before Yin. These are typical
 * dates, taken from inside the ranges above: the Awakening of Insects may fall on March 5–7, and 6
 * is used. A birth near a boundary therefore needs the exact moment of that year, not this table.
 */
export const quickReference: SectionContent = {
  no: "3.8",
  zh: "速查表",
  blocks: [
    h("3.8.1", "按公历月份查", "By Gregorian month"),
    table(
      ["公历 | 第一个节气 | 第二个节气 | 月支变化", "Month | First term | Second term | Month branch"],
      [
        "1 月 | 小寒 5-7日 | 大寒 20-21日 | 小寒起为丑月",
        "January | Minor Cold, 5–7 | Major Cold, 20–21 | Chou month from Minor Cold",
      ],
      [
        "2 月 | 立春 3-5日 | 雨水 18-20日 | **立春起为寅月**",
        "February | Start of Spring, 3–5 | Rain Water, 18–20 | **Yin month from Start of Spring**",
      ],
      [
        "3 月 | 惊蛰 5-7日 | 春分 20-22日 | 惊蛰起为卯月",
        "March | Awakening of Insects, 5–7 | Spring Equinox, 20–22 | Mao month from Awakening of Insects",
      ],
      [
        "4 月 | 清明 4-6日 | 谷雨 19-21日 | 清明起为辰月",
        "April | Pure Brightness, 4–6 | Grain Rain, 19–21 | Chen month from Pure Brightness",
      ],
      [
        "5 月 | 立夏 5-7日 | 小满 20-22日 | 立夏起为巳月",
        "May | Start of Summer, 5–7 | Grain Buds, 20–22 | Si month from Start of Summer",
      ],
      [
        "6 月 | 芒种 5-7日 | 夏至 21-22日 | 芒种起为午月",
        "June | Grain in Ear, 5–7 | Summer Solstice, 21–22 | Wu month from Grain in Ear",
      ],
      [
        "7 月 | 小暑 6-8日 | 大暑 22-24日 | 小暑起为未月",
        "July | Minor Heat, 6–8 | Major Heat, 22–24 | Wei month from Minor Heat",
      ],
      [
        "8 月 | 立秋 7-9日 | 处暑 22-24日 | 立秋起为申月",
        "August | Start of Autumn, 7–9 | End of Heat, 22–24 | Shen month from Start of Autumn",
      ],
      [
        "9 月 | 白露 7-9日 | 秋分 22-24日 | 白露起为酉月",
        "September | White Dew, 7–9 | Autumn Equinox, 22–24 | You month from White Dew",
      ],
      [
        "10 月 | 寒露 8-9日 | 霜降 23-24日 | 寒露起为戌月",
        "October | Cold Dew, 8–9 | Frost's Descent, 23–24 | Xu month from Cold Dew",
      ],
      [
        "11 月 | 立冬 7-8日 | 小雪 22-23日 | 立冬起为亥月",
        "November | Start of Winter, 7–8 | Minor Snow, 22–23 | Hai month from Start of Winter",
      ],
      [
        "12 月 | 大雪 6-8日 | 冬至 21-23日 | 大雪起为子月",
        "December | Major Snow, 6–8 | Winter Solstice, 21–23 | Zi month from Major Snow",
      ],
    ),

    h("3.8.2", "按月支查", "By month branch"),
    table(
      ["月支 | 起于 | 公历大约 | 生肖", "Branch month | Begins with | Approximate dates | Animal"],
      ["寅月 | 立春 | 2月4日至3月5日 | 虎", "Yin | Start of Spring | Feb 4–Mar 5 | Tiger"],
      ["卯月 | 惊蛰 | 3月6日至4月4日 | 兔", "Mao | Awakening of Insects | Mar 6–Apr 4 | Rabbit"],
      ["辰月 | 清明 | 4月5日至5月5日 | 龙", "Chen | Pure Brightness | Apr 5–May 5 | Dragon"],
      ["巳月 | 立夏 | 5月6日至6月5日 | 蛇", "Si | Start of Summer | May 6–Jun 5 | Snake"],
      ["午月 | 芒种 | 6月6日至7月6日 | 马", "Wu | Grain in Ear | Jun 6–Jul 6 | Horse"],
      ["未月 | 小暑 | 7月7日至8月7日 | 羊", "Wei | Minor Heat | Jul 7–Aug 7 | Goat"],
      ["申月 | 立秋 | 8月8日至9月7日 | 猴", "Shen | Start of Autumn | Aug 8–Sep 7 | Monkey"],
      ["酉月 | 白露 | 9月8日至10月7日 | 鸡", "You | White Dew | Sep 8–Oct 7 | Rooster"],
      ["戌月 | 寒露 | 10月8日至11月6日 | 狗", "Xu | Cold Dew | Oct 8–Nov 6 | Dog"],
      ["亥月 | 立冬 | 11月7日至12月6日 | 猪", "Hai | Start of Winter | Nov 7–Dec 6 | Pig"],
      ["子月 | 大雪 | 12月7日至1月5日 | 鼠", "Zi | Major Snow | Dec 7–Jan 5 | Rat"],
      ["丑月 | 小寒 | 1月6日至2月3日 | 牛", "Chou | Minor Cold | Jan 6–Feb 3 | Ox"],
    ),
  ],
};
