/*
 * Explains why the Chinese calendar follows both moon and sun, and gives the arithmetic that holds
 * the two together. The argument builds step by step: three kinds of calendar, then six lengths in
 * days, then the nineteen-year cycle worked out from those lengths, and last the larger cycles
 * nested on top of it. Later passages quote figures from the tables before them, so a number
 * changed in one place has to be followed through the rest. Chinese and English stand side by side
 * in each call, but they are parallel tellings, not word-for-word translations.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/**
 * The figures hang together. 365.2422 less 354.367 leaves 10.875 days a year, and nineteen times
 * that is about 206.6; seven months of 29.5306 make 206.7. Nineteen years hold 19 × 12 + 7 = 235
 * months, and 6939.688 less 6939.602 is 0.086 of a day, some two hours. The 235-month row was
 * reckoned from a longer value of the month: 235 × 29.5306 gives 6939.691. In the nested cycles,
 * years and leap months grow by the same factors: 4 × 19 = 76 and 4 × 7 = 28, then twenty times,
 * then three times.
 */
export const clocks: SectionContent = {
  no: "1.2",
  zh: "一部历法，两只钟",
  blocks: [
    h("1.2.1", "三种历法", "Three kinds of calendar"),
    table(
      ["类型 | 依据 | 例子 | 不足", "Kind | Based on | Example | Weakness"],
      [
        "阳历 | 太阳，一年约 365.24 天 | 公历 | 看不出月亮圆缺，“月”只是个名字",
        "Solar | The sun: a year of about 365.24 days | Gregorian calendar | The moon is lost: a “month” is only a name, and the 15th may be pitch dark",
      ],
      [
        "阴历 | 月亮，十二个月约 354 天 | 伊斯兰历 | 每年早 11 天左右，节日走遍四季",
        "Lunar | The moon: twelve months of about 354 days | Islamic calendar | Some 11 days short each year, so festivals wander through the seasons",
      ],
      [
        "**阴阳合历** | 太阳与月亮并用 | 农历、犹太历 | 要置闰，规则复杂",
        "**Lunisolar** | Sun and moon together | Chinese and Hebrew calendars | Needs leap months, and rules for them",
      ],
    ),
    p(
      "许多人把农历叫“阴历”。要真是阴历，春节早就过到夏天去了。它其实是阴阳合历，一半听月亮，一半听太阳：",
      "The Chinese calendar is often called lunar. If it were, New Year would have wandered into summer long ago. It is **lunisolar**, and listens to both:",
    ),
    ul(
      [
        "**听月亮的一半**：看不见月亮的那天是初一，满月总在十五、十六前后，所以中秋赏的总是圆月。",
        "**The moon's half:** a month begins on the day of the new moon, so the full moon falls around the fifteenth. That is why Mid-Autumn, on the fifteenth of the eighth month, can count on one.",
      ],
      [
        "**听太阳的一半**：二十四节气跟着太阳走，农人照着它下种，在公历上的日子几乎不变。",
        "**The sun's half:** twenty-four solar terms follow the sun, and farmers sow by them. On a Western calendar they hardly move.",
      ],
      [
        "**闰月**：两边差得多了，就添一个月，让它们重新对齐。",
        "**The leap month:** when the two have drifted far enough, an extra month brings them back together.",
      ],
    ),
    h("1.2.2", "六个关键数字", "Six numbers to know"),
    table(
      ["名称 | 数值（天） | 说明", "Name | Days | What it is"],
      [
        "回归年 | 365.2422 | 太阳从春分点出发再回到春分点",
        "Tropical year | 365.2422 | From one March equinox to the next: the year of the seasons",
      ],
      ["朔望月 | 29.5306 | 从新月到下一个新月", "Synodic month | 29.5306 | From one new moon to the next"],
      [
        "恒星月 | 27.3217 | 月亮对着同一颗星绕行一圈",
        "Sidereal month | 27.3217 | The moon's round against the stars, shorter because the earth moves on meanwhile",
      ],
      [
        "十二个朔望月 | 354.367 | 比回归年少 10.875 天",
        "Twelve synodic months | 354.367 | 10.875 days short of the year of the seasons",
      ],
      ["十九个回归年 | 6939.602 | 置闰的周期", "Nineteen tropical years | 6939.602 | One leap cycle"],
      [
        "二百三十五个朔望月 | 6939.688 | 与上一行只差两小时左右",
        "235 synodic months | 6939.688 | Only about two hours longer than the line above",
      ],
    ),
    h("1.2.3", "十九年七闰", "Seven leap months in nineteen years"),
    p(
      "每年差 10.875 天，十九年共差约 206.6 天，正好是七个朔望月。所以十九年里添七个闰月，太阳和月亮就几乎同时回到起点。不信可以翻翻日历：十九岁那年，农历生日与公历生日又碰在一起，最多差一两天。",
      "10.875 days a year make 206.6 days in nineteen years: seven synodic months, almost exactly. With seven extra months, sun and moon come back to the start together. You can test it: in the year you turn nineteen, your Chinese birthday meets your Western one again, give or take a day or two.",
    ),
    p(
      "希腊人也发现了这个周期，公元前 432 年由默冬提出，西方称为**默冬章**，复活节的日期至今还靠它推算。中国在春秋时期的历日里已能看出它的痕迹。",
      "The Greeks found it too. Meton of Athens proposed it in 432 BCE, and in the West it is called the **Metonic cycle**. The date of Easter still depends on it. In China its traces show even earlier, in the dated events of the Spring and Autumn period.",
    ),
    p(
      "**古人又把它层层套起来，找更大的公倍数**：",
      "**Calendar makers then nested it, looking for larger common multiples:**",
    ),
    table(
      ["周期 | 置闰 | 出处", "Cycle | Leap months | Source"],
      ["章：19 年 | 7 个闰月 | 《后汉书·律历志》", "Zhang: 19 years | 7 | *Book of the Later Han*"],
      ["蔀：4 章，76 年 | 28 个闰月 | 同上", "Bu: 4 zhang, 76 years | 28 | The same"],
      ["纪：20 蔀，1520 年 | 560 个闰月 | 同上", "Ji: 20 bu, 1,520 years | 560 | The same"],
      ["元：3 纪，4560 年 | 1680 个闰月 | 同上", "Yuan: 3 ji, 4,560 years | 1,680 | The same"],
    ),
  ],
};
