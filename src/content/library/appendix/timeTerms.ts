/*
 * Supplies glossary entries on time reckoning as two lists of blocks, in which each heading is
 * followed by its table. A Chinese string has three cells (term, pinyin, meaning) and its English
 * partner two; terms fills the gap with the pinyin, so "Leap month" is followed by "wú zhōng qì
 * zhì rùn" and then its meaning. An optional third string replaces the table's chapter: the leap
 * month row says "03" in a table set to "01". Several chapters are joined with "、", as in "01、02",
 * which terms turns into "01, 02" for English and on which the glossary test splits.
 */
import type { CultureBlock } from "#/content/library/records";
import { h } from "#/content/library/write";
import { terms } from "./terms";

/** Calendars, stems and branches, solar terms. */
export const calendarTerms: readonly CultureBlock[] = [
  h("", "A.1 历法", "A.1 Calendars"),
  terms(
    "01",
    "pinyin",
    [
      "阴阳合历 | yīn yáng hé lì | 月份随月亮，年份随太阳的历法",
      "Lunisolar calendar | Months follow the moon while the year is kept in step with the sun",
    ],
    [
      "回归年 | huí guī nián | 太阳两次过春分点的间隔，约 365.2422 天",
      "Tropical year | From one spring equinox to the next, about 365.2422 days",
    ],
    [
      "朔望月 | shuò wàng yuè | 新月到下一个新月，平均约 29.5306 天",
      "Synodic month | From new moon to new moon, about 29.5306 days on average",
    ],
    [
      "定朔 | dìng shuò | 以日月真正会合的一刻定初一",
      "True new moon | The month begins on the day when sun and moon really meet",
    ],
    [
      "十九年七闰 | shí jiǔ nián qī rùn | 十九年里加七个闰月，月与年大致对齐",
      "Seven leap months in nineteen years | The old rule of thumb that keeps months and seasons together",
    ],
    [
      "无中气置闰 | wú zhōng qì zhì rùn | 不含中气的月份作闰月",
      "Leap month | A lunar month without a median term takes the number of the one before",
      "03",
    ],
    [
      "岁首 | suì shǒu | 一年的第一个月；夏历用寅月",
      "First month | Which month opens the year; since the Han it has nearly always been that of Yin",
    ],
    [
      "上元积年 | shàng yuán jī nián | 从推定的历元到所求之年的总年数",
      "Years from the epoch | The count from an ideal starting point at which all cycles were thought to begin together",
    ],
    [
      "岁差 | suì chā | 春分点沿黄道缓慢西移",
      "Precession | The equinoxes drift slowly westward along the ecliptic, a degree in about 72 years",
    ],
    [
      "真太阳时 | zhēn tài yáng shí | 以太阳实际位置计的时刻",
      "True solar time | Time by where the sun really stands, as a sundial shows it",
    ],
    [
      "均时差 | jūn shí chā | 真太阳时与平太阳时之差，不出十六分钟左右",
      "Equation of time | The gap between sundial and clock, within some sixteen minutes either way",
    ],
    [
      "地方平太阳时 | dì fāng píng tài yáng shí | 按当地经度换算的平太阳时",
      "Local mean time | Clock time corrected for the longitude of a place, four minutes a degree",
    ],
  ),
  h("", "A.2 天干地支", "A.2 Stems and branches"),
  terms(
    "01",
    "pinyin",
    [
      "天干 | tiān gān | 甲乙丙丁戊己庚辛壬癸",
      "Heavenly stems | The ten signs from Jia to Gui, two for each element",
    ],
    [
      "地支 | dì zhī | 子丑寅卯辰巳午未申酉戌亥",
      "Earthly branches | The twelve signs from Zi to Hai, used for months, hours and directions",
    ],
    [
      "六十甲子 | liù shí jiǎ zǐ | 干支依次相配，六十组一轮",
      "The sixty pairs | Stems and branches paired in order, sixty to a round",
    ],
    [
      "地支藏干 | dì zhī cáng gān | 每一地支所含的一至三个天干",
      "Hidden stems | The one to three stems that each branch contains",
      "01、02",
    ],
    [
      "纳音 | nà yīn | 六十甲子两两一组，各配一种五行之象",
      "Melodic elements | Each two of the sixty pairs share an image, such as gold in the sea",
      "01、02",
    ],
    [
      "旬空 | xún kōng | 一旬十日轮不到的两个地支",
      "Empty branches (void) | The two branches left over in a ten-day round",
      "01、04",
    ],
    [
      "干支记日 | gān zhī jì rì | 以六十甲子记日，连续不断",
      "Stem-branch days | Days named by the sixty pairs, in a run unbroken for more than two thousand years",
    ],
    [
      "生肖 | shēng xiào | 与十二地支相配的十二种动物",
      "Zodiac animals | The twelve animals that go with the branches",
      "01、05",
    ],
    [
      "八字 | bā zì | 出生年月日时的四组干支，共八个字",
      "Eight characters (Bazi) | The four stem-branch pairs of a moment of birth",
      "02",
    ],
    [
      "四柱 | sì zhù | 年柱、月柱、日柱、时柱",
      "Four pillars | The pairs of year, month, day and hour, written in four columns",
      "02",
    ],
    [
      "日主 | rì zhǔ | 日柱的天干，代表命主本人",
      "Day master | The stem of the day of birth, which stands for the person",
      "02",
    ],
    [
      "月令 | yuè lìng | 月柱的地支，定五行的旺衰",
      "Month command | The branch of the month of birth, which decides what is in season",
      "02",
    ],
  ),
];

/**
 * A separate export from the list above, so that the two can be placed independently; the headings
 * here carry their own number, A.4. No row overrides the chapter, so the whole table points to 03.
 * The figures hang together: 24 terms of 15 degrees make 360, and three pentads to a term make 72,
 * each a little over five days in a year of about 365.24. The sectional and median lists alternate
 * through the year, beginning Start of Spring, Rain Water, Awakening of Insects, Spring Equinox,
 * so a name moved in one language must move in the other.
 */
export const solarTermTerms: readonly CultureBlock[] = [
  h("", "A.4 二十四节气", "A.4 Solar terms"),
  terms(
    "03",
    "pinyin",
    [
      "二十四节气 | èr shí sì jié qì | 太阳每走黄经十五度为一节气",
      "24 solar terms | One for every fifteen degrees of the sun's path",
    ],
    [
      "太阳黄经 | tài yáng huáng jīng | 太阳在黄道上的度数，春分为零",
      "Solar longitude | The sun's place on the ecliptic, counted from the spring equinox",
    ],
    [
      "黄道 | huáng dào | 太阳一年里在星空走过的圈",
      "Ecliptic | The circle that the sun seems to trace among the stars in a year",
    ],
    [
      "定气法 | dìng qì fǎ | 按太阳实际黄经定节气",
      "True terms | Each begins when the sun really reaches its mark",
    ],
    [
      "平气法 | píng qì fǎ | 把一年的时间均分为二十四段，又称恒气",
      "Mean terms | The length of the year is simply divided into twenty-four equal parts",
    ],
    [
      "十二节令 | shí èr jié lìng | 立春、惊蛰、清明、立夏、芒种、小暑、立秋、白露、寒露、立冬、大雪、小寒",
      "Sectional terms | Start of Spring, Awakening of Insects, Pure Brightness, Start of Summer, Grain in Ear, Minor Heat, Start of Autumn, White Dew, Cold Dew, Start of Winter, Major Snow, Minor Cold",
    ],
    [
      "十二中气 | shí èr zhōng qì | 雨水、春分、谷雨、小满、夏至、大暑、处暑、秋分、霜降、小雪、冬至、大寒",
      "Median terms | Rain Water, Spring Equinox, Grain Rain, Grain Buds, Summer Solstice, Major Heat, End of Heat, Autumn Equinox, Frost's Descent, Minor Snow, Winter Solstice, Major Cold",
    ],
    [
      "三候 | sān hòu | 一个节气分三段，每段约五天",
      "Three pentads | Each solar term has three parts of about five days",
    ],
    [
      "七十二候 | qī shí èr hòu | 全年七十二段，各记一种物候",
      "72 pentads | The year in five-day steps, each with a sign from nature",
    ],
    [
      "两分两至 | liǎng fēn liǎng zhì | 春分、秋分、夏至、冬至，四季的正中",
      "Equinoxes and solstices | The two days of equal light, the longest and the shortest: the middle of each season",
    ],
    [
      "圭表 | guī biǎo | 立竿量正午的影长，定冬至夏至",
      "Gnomon | An upright pole whose noon shadow is longest at the winter solstice and shortest in summer",
    ],
  ),
];
