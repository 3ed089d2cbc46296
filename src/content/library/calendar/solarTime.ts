/*
 * Holds section 1.5, on turning clock time into true solar time, as one constant of bilingual
 * text. Nothing is calculated here: the formulas are strings for the reader, laid out by the block
 * builders. The Chinese comes first and the English second throughout, either as two arguments or
 * as a two-element array for a list item or table row. Both languages must therefore be edited
 * together, or a reader of one gets different rules from a reader of the other.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, pre, quote, table } from "#/content/library/write";

/**
 * The worked figures have to agree with the formulas beside them. For Ürümqi, (87.6 − 120) × 4 =
 * −129.6, rounded to −130 minutes, which takes 10:00 back to 7:50. In the approximation, N = 81
 * makes B zero, so both sine terms vanish and the result is −7.53 minutes. Section 1.4 points to
 * heading 1.5.3 by number in its prose, so renumbering the headings means changing that text too.
 * The 11 p.m. day change is only described here, so this sentence must follow any change to the
 * app's rule.
 */
export const solarTime: SectionContent = {
  no: "1.5",
  zh: "真太阳时与地方时",
  blocks: [
    h("1.5.1", "钟表的正午，不是太阳的正午", "Noon on the clock and noon in the sky"),
    p(
      "中国只有一个钟点，太阳却照着经度走。乌鲁木齐的钟敲十二下时，太阳还要两个多小时才到最高处，当地人下午两点才吃午饭。时柱跟的是太阳，所以要换算。差别来自两处：",
      "China keeps one clock, but the sun goes by longitude. When it strikes twelve in Ürümqi, the sun still needs two hours to reach its height, and people have lunch at two. The hour pillar follows the sun, so clock time has to be converted. The difference has two causes:",
    ),
    ol(
      [
        "**经度**：每偏离时区中线一度，差 4 分钟。",
        "**Longitude:** 4 minutes for every degree from the meridian of the time zone.",
      ],
      [
        "**均时差**：地球轨道是椭圆，地轴又是斜的，太阳一年里时快时慢，最多差 16 分钟左右。",
        "**The equation of time:** the orbit is an ellipse and the axis tilted, so the sun runs fast or slow in the course of a year, by up to some 16 minutes.",
      ],
    ),
    h("1.5.2", "三步换算", "Three steps"),
    p("**第一步，求地方平太阳时**：", "**First, local mean solar time:**"),
    pre(
      "地方平太阳时 = 北京时间 +（当地经度 − 120°）× 4 分钟",
      "Local mean time = Beijing time + (longitude − 120°) × 4 minutes",
    ),
    quote(
      p(
        "乌鲁木齐约在东经 87.6 度：（87.6 − 120）× 4 ≈ −130 分钟。钟表 10:00，当地平太阳时约 7:50。",
        "Ürümqi lies near 87.6° E: (87.6 − 120) × 4 ≈ −130 minutes. At 10:00 on the clock it is about 7:50 by the mean sun.",
      ),
    ),
    p("**第二步，加上均时差，得真太阳时**：", "**Second, add the equation of time:**"),
    pre("真太阳时 = 地方平太阳时 + 均时差", "True solar time = local mean time + equation of time"),
    p(
      "**第三步，均时差可以查表，也可以近似计算**（N 是一年中的第几天，结果以分钟计）：",
      "**Third, look the equation up, or take this approximation** (N is the day of the year, the result in minutes):",
    ),
    pre(
      "B = 360° ×（N − 81）÷ 364\n均时差 ≈ 9.87 sin 2B − 7.53 cos B − 1.5 sin B",
      "B = 360° × (N − 81) ÷ 364\nequation ≈ 9.87 sin 2B − 7.53 cos B − 1.5 sin B",
    ),
    p(
      "换算完，多数人的时柱并不会变。要留心的是两种情形：出生地离东经 120 度很远，或者出生时刻挨着两个时辰的交界。1986 至 1991 年夏天中国用过夏令时，那几年夏天出生的人，还要先减去一小时。",
      "For most people the hour pillar stays the same. Take care if the place of birth lies far from 120° E, or the time close to the change of a double-hour. And in the summers of 1986 to 1991 China kept daylight saving time: take off an hour first.",
    ),
    h("1.5.3", "子时算哪一天", "To which day midnight belongs"),
    p(
      "夜里 23 点到 0 点已是子时，日历却还没有翻页。这一小时归哪一天，有两派：",
      "At 11 p.m. the hour of Zi has begun, and the date is still the old one. To which day does that hour belong? There are two schools:",
    ),
    table(
      ["流派 | 做法 | 理由", "School | Practice | Reason"],
      [
        "子初换日 | 23 点起算第二天 | 子是十二时辰之首，一天从它开始",
        "Day changes at 11 p.m. | From 11 p.m. on it is the next day | Zi is the first of the twelve hours, so the day opens with it",
      ],
      [
        "早晚子时 | 0 点换日，23 点后仍属当天 | 与民用日期一致",
        "Early and late Zi | Day changes at midnight; after 11 p.m. it is still the old one | It agrees with the civil date",
      ],
    ),
    p(
      "没有哪一派能被证明是对的。生在这一小时的人，不妨两张盘都看看；本应用按 23 点换日，所以填资料时，日期请写第二天。",
      "Neither can be proved right. If you were born in that hour, look at both charts. This app changes the day at 11 p.m., so enter the date of the next day.",
    ),
  ],
};
