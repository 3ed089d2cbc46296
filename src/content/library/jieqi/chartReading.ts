/*
 * Explains how the solar terms enter a birth chart: they set the month pillar, the strength of the
 * elements and the age at which the luck periods begin. The rule comes first, then a table or an
 * example puts it to work, so later parts can rely on the sectional terms defined in 3.5.1. The
 * 2024 example shows both sides of one boundary. Births at 10:00 and 18:00 lie before and after
 * 16:27, and year and month pillar both move on by one step, because the Start of Spring opens the
 * year and its first month together.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, table, ul } from "#/content/library/write";

/**
 * The figures can be checked against each other. Earth's eighteen days per season make 4 × 18 =
 * 72, and a season of 90 days keeps 90 − 18 = 72 for its own element, so the five share a round
 * year of 360 equally. For the luck periods three days count as twelve months: one day is four
 * months, a double hour, a twelfth of that, ten days, and twelve days are four years. The text
 * also says that this app rounds to whole years, so it has to follow the chart code if that
 * changes.
 */
export const chartReading: SectionContent = {
  no: "3.5",
  zh: "节气怎样进入命盘",
  blocks: [
    h("3.5.1", "月柱从哪里换", "Where the month pillar changes"),
    p(
      "**命盘上的月，是从一个节令到下一个节令，不看农历初几。**",
      "**The month in a chart runs from one sectional term to the next. The day of the lunar month plays no part in it.**",
    ),
    table(
      ["比较 | 农历月 | 节令月", "Question | Lunar month | Sectional-term month"],
      [
        "从何时起 | 初一 | 交节的时刻",
        "Where does it begin? | On the day of the new moon | At the moment of the term",
      ],
      ["依据 | 月亮 | 太阳", "What does it follow? | The moon | The sun"],
      [
        "多长 | 29 或 30 天 | 约 29.5 至 31.4 天",
        "How long is it? | 29 or 30 days | About 29.5 to 31.4 days",
      ],
      ["闰月 | 有 | 没有", "Are there leap months? | Yes | No"],
    ),
    p(
      "**以 2024 年立春（2 月 4 日 16:27）为例**：",
      "**Take the Start of Spring in 2024, February 4 at 16:27:**",
    ),
    ul(
      [
        "**当天 10:00 出生**：还在立春前，癸卯年、乙丑月",
        "**Born that day at 10:00:** still before the term, so the year is 癸卯 (Guimao) and the month 乙丑 (Yichou)",
      ],
      [
        "**当天 18:00 出生**：立春已过，甲辰年、丙寅月",
        "**Born that day at 18:00:** the term has begun, and it is 甲辰 (Jiachen) and 丙寅 (Bingyin)",
      ],
      [
        "**2 月 10 日春节出生**：仍是甲辰年、丙寅月；通行的排法以立春换年，过年不换柱",
        "**Born on New Year's Day, February 10:** the same two pillars. By the usual rule the year turns at the Start of Spring, and the festival changes nothing",
      ],
    ),
    p(
      "**生在交节那天，出生时刻要精确到分钟；生在海外，先换算成北京时间再比。**",
      "**For a birth on the day of a sectional term, minutes matter. Published times are Beijing time, so the time of a birth abroad has to be converted before the two are compared.**",
    ),

    h("3.5.2", "五行强弱与调候", "Element strength and climate"),
    p(
      "传统用季节判断五行的强弱：当令的一行最旺，被它克的一行最弱。土没有自己的季节，分到的是每季末尾的十八天。五档强弱的全表见第二篇 2.3.3。",
      "The tradition judges an element by the season of birth. The one in season is strongest, and the one it controls is weakest: in spring, when wood rules, that is earth. Earth has no season of its own and is given the last eighteen days of each. Section 2.3.3 of chapter 02 has the full table.",
    ),
    table(
      ["季节 | 月支 | 当令 | 传统的看法", "Season | Month branches | In command | The traditional view"],
      ["春 | 寅卯辰 | 木 | 木旺，土弱", "Spring | Yin, Mao, Chen | Wood | Wood strong, earth weak"],
      ["夏 | 巳午未 | 火 | 火旺，金弱", "Summer | Si, Wu, Wei | Fire | Fire strong, metal weak"],
      ["秋 | 申酉戌 | 金 | 金旺，木弱", "Autumn | Shen, You, Xu | Metal | Metal strong, wood weak"],
      ["冬 | 亥子丑 | 水 | 水旺，火弱", "Winter | Hai, Zi, Chou | Water | Water strong, fire weak"],
    ),
    p(
      "**调候**是另一层考虑。《穷通宝鉴》按月份讲冷暖燥湿：冬天生的盘喜火来暖，夏天生的盘喜水来润。这里的冷暖是比喻，冬天出生的人未必怕冷。",
      "**Adjusting the climate** is a separate question. The *Qiongtong baojian*, a manual arranged by months, wants fire to warm a winter chart and water to cool a summer one. Warm and cold are figures of speech here: people born in January don't feel the frost more than others.",
    ),
    table(
      ["出生于 | 气候 | 常取", "Born between | Climate | Often called for"],
      ["大雪至大寒 | 寒冷 | 火", "Major Snow and Major Cold | Freezing | Fire"],
      ["芒种至大暑 | 炎热 | 水", "Grain in Ear and Major Heat | Hot | Water"],
      ["立春至雨水 | 余寒未退 | 火", "Start of Spring and Rain Water | Still chilly | Fire"],
      ["白露至秋分 | 干燥 | 水", "White Dew and Autumn Equinox | Dry | Water"],
    ),

    h("3.5.3", "大运几岁开始", "When the luck periods begin"),
    p(
      "大运十年一换。头一步从几岁起，看出生离节令有多远：阳年生的男子和阴年生的女子往后数，其余往前数；三天折一岁，相距十二天便是四岁起运。",
      "A luck period lasts ten years. When the first begins depends on how far the birth lies from a sectional term. Men born in yang years and women born in yin years count forward, everyone else back. Three days stand for a year, so a distance of twelve days means a start at the age of four.",
    ),
    pre(
      "顺数：出生到下一个节令的天数 ÷ 3 = 起运年龄\n逆数：上一个节令到出生的天数 ÷ 3 = 起运年龄",
      "Forward:  age = days to next term ÷ 3\nBackward: age = days since last ÷ 3",
    ),
    p(
      "**交运的时刻**：按这个折法，一天合四个月，一个时辰合十天，古人由此推到某月某日交运。许多软件只取整岁，本应用也是这样。",
      "**The handover:** at that rate a day of distance makes four months of life, and a double hour ten days. Old manuals could therefore name the very day on which one period gives way to the next. Many programs, this app among them, round to whole years.",
    ),
    p(
      "**流年里的节气**：看流年运势，也从立春起算；年中再按十二节令分成十二个月来看。节气的时刻算得准；由它推出的运势是传统的读法，预告不了谁的日子。",
      "**Within a year:** yearly fortune is counted from the Start of Spring too, and split into twelve months at the sectional terms. The moments of the terms are exact. The fortunes read from them are a tradition, and can't tell anyone what a year will bring.",
    ),

    h("3.5.4", "四种用法", "Four traditional uses"),
    table(
      ["领域 | 用法", "Field | Use"],
      [
        "农事 | “清明前后，种瓜点豆”",
        "Farming | “Around Pure Brightness, plant melons and sow beans,” says the proverb",
      ],
      [
        "养生 | 三伏从夏至后第三个庚日算起，宜避暑、吃得清淡",
        "Health | The dog days, a time for shade and light food, begin on the third Geng day after the Summer Solstice",
      ],
      [
        "节俗 | 清明扫墓，冬至吃饺子或汤圆",
        "Festivals | Graves are swept at Pure Brightness; dumplings or sweet rice balls are eaten at the Winter Solstice",
      ],
      [
        "命理 | 换月柱，看旺衰，推起运",
        "Destiny arts | Month pillar, element strength, start of the luck periods",
      ],
    ),
  ],
};
