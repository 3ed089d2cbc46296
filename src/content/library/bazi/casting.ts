/*
 * Holds the section that teaches a reader to cast a chart by hand, as a flat list of bilingual
 * blocks. The steps build on one another: the corrected birth time comes first, the year stem from
 * step 2 is needed for the month stem in step 3, and the finished pillars feed the reading in step
 * 7. Part of the list is spread in from dayAndHour between the month pillar and the luck periods,
 * so the headings for steps 4 and 5 have to come from there. References such as 2.3.7 are plain
 * text and do not follow a renumbering.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, pre, quote, table, ul } from "#/content/library/write";
import { dayAndHour } from "./dayAndHour";

/**
 * The examples depend on each other, so change them together. For 2026 the remainders of 2022 are
 * 2 and 6, giving Bing-Wu; a birth before the Start of Spring uses 2025, where 2021 leaves 1 and
 * 5, giving Yi-Si, as the quoted example says. Bing then opens the months at Geng-Yin, and eleven
 * steps on lies Xin-Chou. Five rows serve ten year stems because twelve months move the stem on by
 * two each year, which comes round again after five years. At 116° E the longitude correction is 4
 * × 4 = 16 minutes, subtracted.
 */
export const casting: SectionContent = {
  no: "2.4",
  zh: "七步排一张盘",
  blocks: [
    quote(
      p(
        "备好纸笔、出生的时间地点和一本万年历，二十分钟能排完。每条规则背后的历法，第一篇都讲过，这里只管动手。",
        "You need pen and paper, the time and place of birth, an almanac and twenty minutes. Why each rule is as it is, chapter 01 tells. Here we simply do it.",
      ),
    ),
    h("", "第一步：校准出生时刻", "Step 1: the true time of birth"),
    p(
      "出生证上写的是钟表时间，时柱要的是真太阳时：",
      "A birth certificate gives the time of the clock. The hour pillar wants that of the sun. West of 120° E the sun is behind Beijing time, east of it ahead:",
    ),
    pre(
      "钟表时间（北京时间）\n  ↓ 离东经 120° 每度 4 分钟，西减东加\n地方平太阳时\n  ↓ 加上当天的均时差\n真太阳时",
      "Clock time (Beijing)\n  ↓ 4 min per degree west or east of 120°\nLocal mean solar time\n  ↓ plus that day's equation of time\nTrue solar time",
    ),
    p("**动笔前先问清四件事**：", "**Settle four things before you start:**"),
    ul(
      ["**历**：报的生日是公历还是农历", "**The calendar:** is the birthday Gregorian or lunar?"],
      ["**地**：在哪个市县出生", "**The place:** the town is enough"],
      ["**源**：时刻来自出生证，还是家人的记忆", "**The source:** a certificate, or somebody's memory?"],
      [
        "**界**：离时辰交界有多远，差几分钟就要细算",
        "**The margin:** how close is it to the change of a double-hour?",
      ],
    ),
    quote(
      p(
        "中国在 1986 至 1991 年实行过夏令时：1986 年从 5 月 4 日起，其余各年从四月中旬起，都到九月中旬止。这段日子出生，先减一小时。",
        "China kept daylight saving time from 1986 to 1991: from May 4 in the first year, from the middle of April in the others, and always until the middle of September. For a birth in those months, first take off an hour.",
      ),
    ),

    h("", "第二步：排年柱", "Step 2: the year pillar"),
    p(
      "年柱在**立春**那一刻换，不在元旦，也不在春节：",
      "The year pillar changes at the **Start of Spring**, and neither on January 1 nor at Chinese New Year:",
    ),
    ul(
      ["**立春以后出生**：用当年的干支", "**Born after it:** take the pair of that year"],
      ["**立春以前出生**：用上一年的干支", "**Born before it:** take the pair of the year before"],
    ),
    quote(
      p(
        "2026 年立春在 2 月 4 日 4:02。凌晨三点出生是乙巳年，五点出生便是丙午年。",
        "In 2026 it fell on February 4 at 4:02. A child born at three that morning belongs to Yi-Si, a child born at five to Bing-Wu.",
      ),
    ),
    p(
      "**手边没有历书，用余数也能算**：",
      "**Without an almanac, remainders will do** (*mod* is the remainder of a division):",
    ),
    pre(
      "天干 = (年份 − 4) ÷ 10 的余数，0 为甲\n地支 = (年份 − 4) ÷ 12 的余数，0 为子",
      "Stem:   (year − 4) mod 10, 0 is Jia\nBranch: (year − 4) mod 12, 0 is Zi",
    ),
    quote(
      p(
        "验算 2026：减 4 得 2022，除以 10 余 2，是丙；除以 12 余 6，是午。",
        "Try 2026: less 4 is 2022. By 10 that leaves 2, Bing; by 12 it leaves 6, Wu.",
      ),
    ),

    h("", "第三步：排月柱", "Step 3: the month pillar"),
    p(
      "月支看出生前刚过了哪个节令。农历月份只是大致对应：",
      "The branch follows from the last sectional term before the birth. The lunar month is only a rough match:",
    ),
    table(
      ["节令 | 月支 | 约当农历", "From | Month branch | Lunar month, roughly"],
      ["立春 | 寅 | 正月", "Start of Spring | Yin | 1st"],
      ["惊蛰 | 卯 | 二月", "Awakening of Insects | Mao | 2nd"],
      ["清明 | 辰 | 三月", "Pure Brightness | Chen | 3rd"],
      ["立夏 | 巳 | 四月", "Start of Summer | Si | 4th"],
      ["芒种 | 午 | 五月", "Grain in Ear | Wu | 5th"],
      ["小暑 | 未 | 六月", "Minor Heat | Wei | 6th"],
      ["立秋 | 申 | 七月", "Start of Autumn | Shen | 7th"],
      ["白露 | 酉 | 八月", "White Dew | You | 8th"],
      ["寒露 | 戌 | 九月", "Cold Dew | Xu | 9th"],
      ["立冬 | 亥 | 十月", "Start of Winter | Hai | 10th"],
      ["大雪 | 子 | 十一月", "Major Snow | Zi | 11th"],
      ["小寒 | 丑 | 十二月", "Minor Cold | Chou | 12th"],
    ),
    p(
      "月干由年干推出。寅月属虎，所以这首口诀叫**五虎遁**：",
      "The stem follows from the stem of the year. The rhyme for it is called the **Five Tigers**, since it starts from Yin, the month of the Tiger:",
    ),
    quote(
      p(
        "甲己之年丙作首，乙庚之岁戊为头，丙辛必定寻庚起，丁壬壬位顺行流，若问戊癸何方发，甲寅之上好追求。",
        "In years of Jia and Ji, Bing comes first; in Yi and Geng, Wu leads the way; for Bing and Xin look to Geng; Ding and Ren set out from Ren; and if you ask after Wu and Gui, seek them at Jia-Yin.",
      ),
    ),
    table(
      ["年干 | 寅月的干支", "Year stem | The month of Yin is"],
      ["甲、己 | 丙寅", "Jia, Ji | Bing-Yin"],
      ["乙、庚 | 戊寅", "Yi, Geng | Wu-Yin"],
      ["丙、辛 | 庚寅", "Bing, Xin | Geng-Yin"],
      ["丁、壬 | 壬寅", "Ding, Ren | Ren-Yin"],
      ["戊、癸 | 甲寅", "Wu, Gui | Jia-Yin"],
    ),
    quote(
      p(
        "2026 年是丙午年，寅月为庚寅。往下数：卯月辛卯，辰月壬辰，直到丑月辛丑。",
        "2026 is a Bing year, so it opens with Geng-Yin. Then count on: Xin-Mao, Ren-Chen, and so forth to Xin-Chou.",
      ),
    ),
    ...dayAndHour,

    h("", "第六步：排大运", "Step 6: the luck periods"),
    p(
      "方向、岁数和干支，照 2.3.7 的三步来。要用到生日前后两个节令的准确时刻，翻历书时一并抄下。",
      "Direction, starting age and pairs follow the three steps of 2.3.7. They need the exact moments of the sectional terms before and after the birth, so note them down while the almanac is open.",
    ),

    h("", "第七步：读盘", "Step 7: reading"),
    p(
      "八个字齐了。照这个次序读，从日主往外看，最后才说到哪一年：",
      "The eight characters are there. Read them in this order, from the day master outward, and come to single years last:",
    ),
    ol(
      ["**标十神**：天干和藏干都标上", "**Name the ten gods** of all stems, hidden ones too"],
      ["**断旺衰**：月令、根气、帮手，三样合看", "**Judge the strength** by season, ground and company"],
      ["**取用神**：找出最能调平全盘的一行", "**Choose the useful god,** which evens things out"],
      ["**定格局**：看月令给这张盘归到哪一类", "**Fix the pattern** by the month"],
      ["**看大运流年**：外来的干支怎样碰上它", "**Read luck periods and years** as they meet the chart"],
    ),
    p(
      "前六步有对错：规则相同，谁排都该一样。第七步没有标准答案。",
      "The first six steps are either right or wrong: by the same rules everybody gets the same result. For the seventh there is no answer in the back of the book.",
    ),
  ],
};
