/*
 * Follows the solar terms from a pole and its shadow to a national standard, in order of time. The
 * number of terms grows along the way: two solstices from the shadow, eight points in the *Zuo
 * Tradition*, and all twenty-four in the *Huainanzi*. After that the question is no longer which
 * terms there are but how to place them, by equal time or by the sun's position. That contrast,
 * set out in a table in 3.1.3, has to come before 3.1.4, whose three calendars are judged by it.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * Some numbers here are derived. The four old words stand for two terms apiece, 4 × 2 = 8. Mean
 * terms last 365.2425 / 24, or about 15.22 days, while true terms cover 15° and vary in length
 * with the sun's pace. The shadow list falls from 13.5 to 1.6 feet in twelve steps from one
 * solstice to the other, so a step is 11.9 / 12, about 0.99 feet. Mean terms end in 1644 and true
 * ones begin in 1645, a pair of years told again in 3.1.4. Only the English refers to section 3.4
 * for the leap month.
 */
export const history: SectionContent = {
  no: "3.1",
  zh: "从一根杆子到世界遗产",
  blocks: [
    h("3.1.1", "立竿测影", "A pole and its shadow"),
    p(
      "在平地上立一根直杆，每天正午量一次影子。杆子叫“表”，通常高八尺；地上的尺叫“圭”。合起来就是圭表，中国最古老的天文仪器之一。",
      "Set up a straight pole on level ground and measure its shadow every noon. The pole, usually eight feet high, is called a *biao*, and the ruler on the ground a *gui*. Together they make one of China's oldest astronomical instruments.",
    ),
    quote(
      p(
        "**正午的影子，最长那天是冬至，最短那天是夏至。**",
        "**The noon shadow is longest at the winter solstice and shortest at the summer solstice.**",
      ),
    ),
    p(
      "冬天太阳低，影子长；夏天太阳高，影子短。影子从最长回到最长，就是一年。多量几年再平均，便知道一年是 365 天多一点。找根拖把杆，自己也能验证。",
      "In winter the sun stands low and shadows are long; in summer it stands high and they shrink. From one longest shadow to the next is a year. Average several of them, and the year comes out at a little over 365 days. A broom handle and some patience are enough to check it.",
    ),
    p("**地下的证据**：", "**Evidence from the ground:**"),
    ul(
      [
        "**山西陶寺**：四千多年前的一道弧形墙基，留有一排窄缝；冬至和夏至的日出，各对着其中一条",
        "**Taosi, Shanxi:** more than four thousand years ago a curved wall stood here with a row of narrow gaps. The solstice sunrises each line up with one of them, so a watcher could read the season off the horizon",
      ],
      [
        "**河南西水坡**：六千多年前的墓里，蚌壳摆成一龙一虎；有学者认为，画的是东方和西方的星空",
        "**Xishuipo, Henan:** in a grave over six thousand years old, shells are laid out as a dragon and a tiger. Some scholars see the eastern and western sky in them",
      ],
    ),
    p("**书上的证据**：", "**Evidence from books:**"),
    ul(
      [
        "**《尚书·尧典》**：“期三百有六旬有六日”，一年 366 天；又用四颗星在黄昏的位置，定四季的正中",
        "***Book of Documents*:** the “Canon of Yao” gives the year 366 days, and names four stars whose place at dusk marks the middle of each season",
      ],
      [
        "**《周礼·大司徒》**：“日至之景，尺有五寸，谓之地中。”夏至影长一尺五寸的地方，算作大地的中心；汉人说，就在今天河南登封一带",
        "***Rites of Zhou*:** the center of the earth, it says, is the place where the noon shadow at the summer solstice measures one foot and five inches. Han scholars found it near today's Dengfeng in Henan",
      ],
    ),

    h("3.1.2", "从四个节点到八个", "From four turning points to eight"),
    p(
      "鲁僖公五年（公元前 655 年）过冬至，国君登台望天。《左传》记下这件事，又补了一句规矩：“凡分、至、启、闭，必书云物。”四个字，说的是八个节气。",
      "One winter solstice around 655 BCE the ruler of Lu climbed a terrace to watch the sky. The *Zuo Tradition* adds the rule: at every “division, extreme, opening and closing” the clouds are put on record. Four words, eight solar terms.",
    ),
    table(
      ["古称 | 节气 | 标志", "Old word | Terms | What they mark"],
      ["分 | 春分、秋分 | 昼夜等长", "Division | Spring and Autumn Equinox | Day and night are equal"],
      [
        "至 | 夏至、冬至 | 白昼最长、最短",
        "Extreme | Summer and Winter Solstice | The longest and the shortest day",
      ],
      ["启 | 立春、立夏 | 春夏开头，草木生长", "Opening | Start of Spring, Start of Summer | Growth sets in"],
      [
        "闭 | 立秋、立冬 | 秋冬开头，收割储藏",
        "Closing | Start of Autumn, Start of Winter | Harvest and storage",
      ],
    ),
    p(
      "约公元前 239 年成书的《吕氏春秋·十二纪》，逐月写明星象、物候和该做的农事。八个节点都在其中；“东风解冻”“蛰虫始振”这些话，后来编进了七十二候。",
      "The monthly records in *Master Lü's Spring and Autumn*, finished around 239 BCE, say for each month which stars to expect, what plants and animals do, and what work is due. All eight points are there. So are phrases such as “the east wind thaws the ice,” which later named the pentads, the five-day steps of the year.",
    ),

    h("3.1.3", "二十四个名字齐了", "All twenty-four names"),
    p(
      "公元前 139 年，淮南王刘安向汉武帝献上一部书，后世称为《淮南子》。现存的书里，它最早写全二十四节气。",
      "In 139 BCE Liu An, Prince of Huainan, presented a book to Emperor Wu of Han. Among the works that survive, this *Huainanzi* is the first to name all twenty-four terms.",
    ),
    quote(
      p(
        "“十五日为一节，以生二十四时之变。斗指子，则冬至……加十五日指癸，则小寒……加十五日指丑，则大寒……”",
        "“Fifteen days make one node, and so the twenty-four changes of season arise. When the Dipper points to Zi, it is the Winter Solstice… Fifteen days more and it points to Gui: Minor Cold… Fifteen days more and it points to Chou: Major Cold…”",
      ),
    ),
    p(
      "**完整的次序**：冬至、小寒、大寒、立春、雨水、惊蛰、春分、清明、谷雨、立夏、小满、芒种、夏至、小暑、大暑、立秋、处暑、白露、秋分、寒露、霜降、立冬、小雪、大雪，与今天相同。引文里的子、癸、丑是方位，子在正北。",
      "**The whole round** runs as it does today: Winter Solstice, Minor and Major Cold; Start of Spring, Rain Water, Awakening of Insects, Spring Equinox, Pure Brightness, Grain Rain; Start of Summer, Grain Buds, Grain in Ear, Summer Solstice, Minor and Major Heat; Start of Autumn, End of Heat, White Dew, Autumn Equinox, Cold Dew, Frost's Descent; Start of Winter, Minor and Major Snow. Zi, Gui and Chou in the passage are compass points; Zi is due north.",
    ),
    p(
      "**影长怎么来**：《周髀算经》给每个节气配了影长。冬至一丈三尺五寸，夏至一尺六寸，中间各节气按相等的差数推出来，不是一个个量的。",
      "**Shadows by arithmetic:** the *Zhoubi*, an early book of astronomy, lists a noon shadow for every term. Only the two ends of the list look like measurements: 13.5 feet at the winter solstice, 1.6 at the summer one. The rest is filled in by equal steps, which real shadows don't keep.",
    ),
    p(
      "**进入国家历法**：旧历误差越积越大，该没有月亮的夜里却见得到月亮。公元前 104 年，汉武帝颁行《太初历》，节气从此写进官方历法，没有中气的月份定为闰月。",
      "**Into the state calendar:** the old calendar had drifted so far that the moon showed on nights that should have been dark. Emperor Wu's Taichu reform of 104 BCE put things right and made the terms official. From then on they also decided which month was doubled, as section 3.4 explains.",
    ),
    p("**两种分法，先后通行**：", "**Two ways to divide the year, one after the other:**"),
    table(
      ["方法 | 原理 | 通行时期", "Method | Principle | In use"],
      [
        "平气法 | 把回归年平分成二十四段，每段一样长 | 汉代至 1644 年",
        "Mean terms | The solar year is cut into 24 parts of equal length | Han dynasty to 1644",
      ],
      [
        "定气法 | 太阳每走 15° 为一段 | 1645 年至今",
        "True terms | One term for every 15° of the sun's path | Since 1645",
      ],
    ),
    p(
      "两种分法对不上，因为太阳在天上走得有快有慢。六世纪的张子信在海岛上观测三十多年，看出了这一点。今天知道，地球一月初离太阳最近，跑得也最快，所以冬天的节气比夏天的短一天。",
      "The two disagree because the sun doesn't keep an even pace. Zhang Zixin noticed it in the sixth century, after thirty years of watching from an island. We know the reason now: the earth is nearest to the sun in early January, and moves fastest then. Terms in winter are therefore a day shorter than in summer.",
    ),

    h("3.1.4", "元明清三部历法", "Three calendars, Yuan to Qing"),
    ul(
      [
        "**元《授时历》**（1281 年）：郭守敬等人实测编成，一年取 365.2425 天",
        "**Yuan, the Shoushi calendar (1281):** built on new measurements by Guo Shoujing and others. Its year has 365.2425 days, the length on which Europe settled three centuries later",
      ],
      [
        "**明《大统历》**：大体沿用《授时历》，用到明亡",
        "**Ming, the Datong calendar:** largely the same calendar under a new name, kept until the dynasty fell in 1644, by which time its eclipses came at the wrong hour",
      ],
      [
        "**清《时宪历》**（1645 年）：改用定气法，节气与太阳的位置从此一致",
        "**Qing, the Shixian calendar (1645):** went over to true terms, which begin when the sun really gets there",
      ],
    ),

    h("3.1.5", "今天的节气", "The terms today"),
    ul(
      [
        "**2016 年 11 月 30 日**：列入联合国教科文组织《人类非物质文化遗产代表作名录》，称它是“通过观察太阳周年运动而形成的时间知识体系及其实践”",
        "**November 30, 2016:** UNESCO added the terms to its list of the intangible cultural heritage of humanity, as knowledge of time gained “through observation of the sun's annual motion”",
      ],
      [
        "**2017 年**：国家标准 GB/T 33661-2017《农历的编算和颁行》写明节气与闰月的算法，各家日历有了同一把尺",
        "**2017:** the national standard GB/T 33661-2017 set down how terms and leap months are computed, so that every calendar in the shops agrees",
      ],
    ),
  ],
};
