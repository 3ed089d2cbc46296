/*
 * Works one birth through the whole method, with earlier results feeding later ones: clock time
 * becomes true solar time, which picks the hour branch; the solar terms fix year and month; the
 * day number gives the day stem, and that gives the hour stem. The luck periods then start from
 * the finished month pillar, and the closing list reads the chart. The figures are written out as
 * text, not computed, so a change to the birth date, time or place means reworking the later steps
 * in both languages. The day step relies on the formula given in dayAndHour.
 */
import type { SectionContent } from "#/content/library/records";
import { p, pre, quote, table, ul } from "#/content/library/write";

/**
 * Longitude: 120 − 104.07 = 15.93 degrees at 4 minutes each is about 64, and without this
 * correction 13:40 would fall in Wei, not Wu. Year remainders count from 0, so 6 is Geng and 4 is
 * Chen. For the day, B = −13, C = 2453019 and D = 428, plus 29 − 1524, make 2451939; 2451928
 * leaves 28, hence number 29. From Geng-Zi, six steps reach Bing-Wu. A day counts as four months
 * of luck, so 5.5 days are 22 months and 24 days are 8 years. Forward and backward start one pair
 * either side of Ji-Chou.
 */
export const example: SectionContent = {
  no: "2.5",
  zh: "从头排一张盘",
  blocks: [
    quote(
      p(
        "**题目**：2001 年 1 月 29 日 13:40，生于四川成都（东经 104.07°，北纬 30.67°）。",
        "**The case:** born on January 29, 2001, at 13:40, in Chengdu, Sichuan (104.07° E, 30.67° N).",
      ),
    ),
    p(
      "这个时刻里藏着两个陷阱：春节已过，立春未到；钟表走进未时，太阳还在午时。",
      "The date holds two traps. New Year is over, but the Start of Spring is still to come. And the clock is already in the next double-hour, while the sun is not.",
    ),
    p("**一、换算时间**", "**1. The time**"),
    pre(
      "北京时间      13:40\n经度订正      −15.93° × 4 ≈ −64 分\n地方平太阳时  12:36\n均时差        约 −13 分\n\n真太阳时      12:23，午时 ✓",
      "Beijing time      13:40\nLongitude         −15.93° × 4 ≈ −64 min\nLocal mean time   12:36\nEquation of time  about −13 min\n\nTrue solar time   12:23, hour of Wu ✓",
    ),
    p("**二、年柱**", "**2. The year pillar**"),
    pre(
      "立春在 2 月 4 日，未到，按 2000 年算\n2000 − 4，÷ 10 余 6 庚，÷ 12 余 4 辰\n年柱庚辰 ✓",
      "Spring starts February 4, so take 2000\n2000 − 4 = 1996: by 10 → 6, by 12 → 4\nYear pillar Geng-Chen ✓",
    ),
    p(
      "那年春节是 1 月 24 日，家里人会说孩子属蛇；命盘上仍是龙年。",
      "New Year had been on January 24. To the family the child is a Snake; the chart still says Dragon.",
    ),
    p("**三、月柱**", "**3. The month pillar**"),
    p(
      "小寒已过，立春未到，是丑月。庚年从戊寅起，数到第十二个月：己丑 ✓",
      "Minor Cold is past and spring not yet begun: the month of Chou. A Geng year opens with Wu-Yin, and its twelfth month is Ji-Chou ✓",
    ),
    p("**四、日柱**", "**4. The day pillar**"),
    p(
      "一月出生，按 2000 年 13 月代入公式，儒略日为 2451939。减 11，除以 60，余 28，加 1 得 29 号：壬辰。万年历上也是它。",
      "For January the formula takes month 13 of 2000, which gives Julian day 2451939. Less 11 and divided by 60, that leaves 28. Number 29 is Ren-Chen, and the almanac agrees.",
    ),
    p("**五、时柱**", "**5. The hour pillar**"),
    p(
      "壬日的子时是庚子，往下数到午时：丙午 ✓",
      "On a Ren day the hour of Zi is Geng-Zi. Count on to Wu: Bing-Wu ✓",
    ),
    p("**六、写成命盘**", "**6. The chart**"),
    table(
      ["项目 | 年柱 | 月柱 | 日柱 | 时柱", "Row | Year | Month | Day | Hour"],
      ["**天干** | 庚 | 己 | 壬 | 丙", "**Stems** | Geng | Ji | Ren | Bing"],
      ["**地支** | 辰 | 丑 | 辰 | 午", "**Branches** | Chen | Chou | Chen | Wu"],
      [
        "**十神** | 偏印 | 正官 | 日主 | 偏财",
        "**Ten gods** | Indirect Resource | Direct Officer | Day master | Indirect Wealth",
      ],
      [
        "**地支十神** | 七杀 | 正官 | 七杀 | 正财",
        "**Of the branches** | Seven Killings | Direct Officer | Seven Killings | Direct Wealth",
      ],
    ),
    p(
      "地支一行只标了本气。同样的出生资料输入本应用，得到的也是这八个字。",
      "The last row names only the principal hidden stems. Enter the same birth in this app, and it gives the same eight characters.",
    ),
    p(
      "**七、起大运**：庚是阳干。男孩顺数到立春，5.5 天，1 岁 10 个月起运，第一步庚寅；女孩倒数到小寒，约 24 天，8 岁起运，第一步戊子。",
      "**7. The luck periods:** Geng is yang. For a boy, count forward to the Start of Spring: 5.5 days, so the first period, Geng-Yin, begins at 1 year and 10 months. For a girl, count back to Minor Cold: some 24 days, and Wu-Zi begins at 8.",
    ),
    p(
      "**以下只作教学示范**，看看前面的概念怎样用：",
      "**What follows is for teaching only.** It shows the terms at work:",
    ),
    ul(
      [
        "**旺衰**：壬水生在丑月，土当令；辰、丑虽藏着癸水，根不深。日主偏弱。",
        "**Strength:** Ren Water, born while Earth rules. Chen and Chou hide a little Water, but the roots are shallow. The day master is rather weak.",
      ],
      [
        "**格局**：丑的本气己土露在月干上，正官格。",
        "**Pattern:** Ji, the principal stem of Chou, is also the stem of the month. That makes it Direct Officer.",
      ],
      [
        "**用神**：金。土生金，金生水，压力绕个弯变成了帮助。",
        "**Useful god:** Metal. Earth feeds Metal and Metal feeds Water, so that pressure arrives as help.",
      ],
      [
        "**五行**：面上没有木，辰里却藏着乙木。说这张盘“缺木”，话说早了。",
        "**Elements:** no Wood to be seen, yet Chen hides some. Whoever says that the chart “lacks Wood” has stopped looking too soon.",
      ],
    ),
    p(
      "那天午时，成都不止一个孩子出生，盘都是这一张。他们后来学什么、爱谁、走多远，这八个字不知道。",
      "More than one child was born in Chengdu in that double-hour, and all of them have this chart. What they went on to learn, whom they love and how far they have come, the eight characters don't know.",
    ),
  ],
};
