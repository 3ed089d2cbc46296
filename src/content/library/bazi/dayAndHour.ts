/*
 * Supplies the fourth and fifth steps of casting a chart, first the day pillar and then the hour
 * pillar, as bilingual blocks in reading order. The Chinese text comes first in each pair and the
 * English second, so a changed constant or time has to be changed in both. The day must be settled
 * before the hour, because the hour's stem is derived from the day's.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, pre, quote, table, ul } from "#/content/library/write";

/**
 * The formula and the remembered day agree: for October 1, 1949, B = −13, C = 2434391 and D = 336,
 * so the Julian day is 2433191. Less 11, it divides by 60 evenly, and the added 1 makes it number
 * 1, Jia-Zi; without that 1 the numbers would run from 0 to 59. The stem at Zi moves two places
 * per day, because twelve hours use up the ten stems and two more, so five rows cover all ten day
 * stems. Wu in the rhyme is the stem 戊, but in the table of hours it is the branch 午.
 */
export const dayAndHour: readonly CultureBlock[] = [
  h("", "第四步：排日柱", "Step 4: the day pillar"),
  p(
    "日柱六十天一轮，不理会年月，从古数到今。查法有三种。",
    "Days run through the sixty pairs without a thought for months or years, and have done so since antiquity. There are three ways to find one.",
  ),
  p(
    "**一、翻万年历**：最省事，日干支就印在日期旁边。",
    "**1. Open an almanac.** The pair is printed beside the date.",
  ),
  p(
    "**二、用儒略日计算**。这是天文学家给每一天编的流水号。int 表示只取整数，最后得到的是六十甲子的序号：",
    "**2. Use the Julian day,** the running number that astronomers give to every day. Here *int* means that the fraction is dropped. The last line gives the place among the sixty pairs.",
  ),
  pre(
    "一月、二月出生：年减 1，月加 12\nB = 2 − int(年 ÷ 100) + int(年 ÷ 400)\nC = int(365.25 × (年 + 4716))\nD = int(30.6001 × (月 + 1))\n儒略日 = B + C + D + 日 − 1524\n\n序号 = (儒略日 − 11) ÷ 60 的余数 + 1",
    "January, February: year − 1, month + 12\nB = 2 − int(year ÷ 100) + int(year ÷ 400)\nC = int(365.25 × (year + 4716))\nD = int(30.6001 × (month + 1))\nJulian day = B + C + D + day − 1524\n\nNumber = (Julian day − 11) mod 60 + 1",
  ),
  p(
    "**三、从记得住的一天数起**：1949 年 10 月 1 日是甲子日。往后数到要查的那天，天数除以 60，余数加 1 就是序号。",
    "**3. Count from a day you remember.** October 1, 1949, when the People's Republic was proclaimed, was a Jia-Zi day. For any later date, divide the days since then by 60 and add 1 to the remainder.",
  ),
  quote(
    p(
      "各处公式的常数不同：有的从半夜起算儒略日，带着 0.5；有的把甲子当作第 0 号。先拿一个已知的日子试算。",
      "Published constants differ. Some begin the Julian day at midnight and carry a half; some call Jia-Zi number 0. Try any formula on a day you know.",
    ),
  ),
  p("**夜里 23 点到 0 点出生，日柱有两说**：", "**Born between 11 p.m. and midnight? There are two views:**"),
  ul(
    [
      "**算第二天**：子时一到便换日，本应用从此说",
      "**The next day,** which begins with the hour of Zi. This app does so",
    ],
    ["**算当天**：到半夜零点才换日", "**The same day,** which lasts until midnight"],
  ),

  h("", "第五步：排时柱", "Step 5: the hour pillar"),
  p(
    "时支看真太阳时，时干由日干推出。子时属鼠，口诀便叫**五鼠遁**：",
    "The branch is that of the true solar time, and the stem follows from the day's. This rhyme starts from Zi, the Rat, and is called the **Five Rats**:",
  ),
  quote(
    p(
      "甲己还加甲，乙庚丙作初，丙辛从戊起，丁壬庚子居，戊癸何方发，壬子是真途。",
      "Jia and Ji begin with Jia, Yi and Geng with Bing; Bing and Xin rise from Wu, Ding and Ren dwell at Geng-Zi; and where do Wu and Gui set out? Ren-Zi is their road.",
    ),
  ),
  table(
    ["日干 | 子时的干支", "Day stem | The hour of Zi is"],
    ["甲、己 | 甲子", "Jia, Ji | Jia-Zi"],
    ["乙、庚 | 丙子", "Yi, Geng | Bing-Zi"],
    ["丙、辛 | 戊子", "Bing, Xin | Wu-Zi"],
    ["丁、壬 | 庚子", "Ding, Ren | Geng-Zi"],
    ["戊、癸 | 壬子", "Wu, Gui | Ren-Zi"],
  ),
  p("**十二时辰对照**：", "**The twelve double-hours:**"),
  table(
    ["时辰 | 钟点 | 时辰 | 钟点", "Hour | Time | Hour | Time"],
    ["子 | 23—1 | 午 | 11—13", "Zi | 23–1 | Wu | 11–13"],
    ["丑 | 1—3 | 未 | 13—15", "Chou | 1–3 | Wei | 13–15"],
    ["寅 | 3—5 | 申 | 15—17", "Yin | 3–5 | Shen | 15–17"],
    ["卯 | 5—7 | 酉 | 17—19", "Mao | 5–7 | You | 17–19"],
    ["辰 | 7—9 | 戌 | 19—21", "Chen | 7–9 | Xu | 19–21"],
    ["巳 | 9—11 | 亥 | 21—23", "Si | 9–11 | Hai | 21–23"],
  ),
];
