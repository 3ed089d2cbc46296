/*
 * Follows the calendar from oracle bones to the national standard in seven numbered parts, ordered
 * by date. The parts lean on one another: the quarter-day year of the six ancient calendars
 * returns in 85 CE, the uneven moon noticed at the end of the Han leads to the quarrel over true
 * new moons, and the Shoushi lives on as the Datong until its forecasts fail. Tables compare
 * calendars or reforms, lists give the points of a single work, and paragraphs carry the story
 * between them. Both languages have to tell the same events, though each adds small details of its
 * own.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, table, ul } from "#/content/library/write";

/**
 * Several figures depend on each other. Nineteen years of 365¼ days are 6939.75 days; shared among
 * 235 months, that gives 29 and 499/940, so the three points of the ancient calendars stand or
 * fall together. The first months go back one branch at a time, Yin, Chou, Zi, as the months go
 * from first to twelfth to eleventh. 360 degrees over 24 terms make 15 each, and 96 quarters over
 * 12 double-hours make 8. In the last list the English items finish the sentence that introduces
 * them, hence the small letters and semicolons, and the third refers back to the second.
 */
export const history: SectionContent = {
  no: "1.3",
  zh: "从观天到国家标准",
  blocks: [
    h(
      "1.3.1",
      "上古：先有日子，后有历法（前 11 世纪以前）",
      "Early antiquity: days before calendars (before the 11th century BCE)",
    ),
    p(
      "最早的历法没有留下书，留下的是几行字，和骨头上的刻痕。",
      "The first calendars left no books. What we have is a few lines in old texts, and scratches on bone.",
    ),
    ul(
      [
        "**《尚书·尧典》**：“期三百有六旬有六日，以闰月定四时成岁。”一年 366 天，用闰月校准四季。",
        "***Canon of Yao*:** “The year has three hundred and sixty-six days; by the leap month the four seasons are fixed and the year is made whole.”",
      ],
      [
        "**殷墟甲骨**：商代人用干支记日，有的年份出现“十三月”，多出的那个月就是闰月。",
        "**Oracle bones of Yin:** the Shang named days by stems and branches. Some years have a “thirteenth month,” which is a leap month put at the end.",
      ],
      [
        "**《夏小正》**：相传是夏代留下的物候历，按月记着何时梅开、何时雁往北飞、何时该修农具。",
        "***Lesser Annuary of Xia*:** said to come down from the dynasty of that name. Month by month it notes when the plum flowers, when the geese fly north, and when it is time to mend the plow.",
      ],
    ),
    h(
      "1.3.2",
      "战国：古六历（前 5 至前 3 世纪）",
      "Warring States: the six ancient calendars (5th to 3rd century BCE)",
    ),
    p(
      "黄帝、颛顼、夏、殷、周、鲁六部历法，名字托于远古，成书都在战国前后。它们有三处相同：",
      "Six calendars bear the names of ancient rulers and states: Huangdi, Zhuanxu, Xia, Yin, Zhou and Lu. All were made around the Warring States, and agree in three points:",
    ),
    ol(
      [
        "一年 365¼ 天，多出的四分之一天给了它们共同的名字：**四分历**。",
        "A year of 365¼ days. The quarter gave them their common name, **quarter-remainder calendars**.",
      ],
      ["一个朔望月 29 又 940 分之 499 天。", "A month of 29 and 499/940 days."],
      ["十九年七闰。", "Seven leap months in nineteen years."],
    ),
    p(
      "不同的是从哪个月过年，后人称为**三正**：",
      "They differ in the month that opens the year, the **three beginnings**:",
    ),
    table(
      ["历法 | 岁首 | 对应月支 | 说明", "Calendar | First month | Its branch | Note"],
      [
        "夏历 | 今农历正月 | 寅 | 汉武帝以后几乎一直沿用",
        "Xia | Today's first month | Yin | In use since Emperor Wu of Han, with short interruptions",
      ],
      [
        "殷历 | 今农历十二月 | 丑 | 早一个月过年",
        "Yin | Today's twelfth month | Chou | New Year a month earlier",
      ],
      [
        "周历 | 今农历十一月 | 子 | 冬至所在的月份",
        "Zhou | Today's eleventh month | Zi | The month of the winter solstice",
      ],
    ),
    p(
      "**秦与汉初用颛顼历，以十月为岁首**。翻开《史记》，那些年的记事先写冬十月，再写春正月，月份却没有改名。哪个月过年，由朝廷说了算。",
      "**Qin and early Han used the *Zhuanxu* calendar and began the year with the tenth month.** In the *Records of the Grand Historian* the years of that time run from the tenth month, in winter, to the ninth, in autumn. The year began when the throne said so.",
    ),
    h(
      "1.3.3",
      "汉代：第一部完整传世的历法（前 104 年起）",
      "Han: the first calendar that survives whole (from 104 BCE)",
    ),
    p(
      "**太初历**（前 104 年）由落下闳、邓平、司马迁等人制定。原书已佚，内容靠刘歆的**三统历**保存下来，载于《汉书·律历志》。",
      "The ***Taichu* calendar** of 104 BCE was made by Luoxia Hong, Deng Ping, Sima Qian and others. The original is lost, but its figures live on in Liu Xin's *Santong* calendar, which the *Book of Han* records in full.",
    ),
    table(
      ["贡献 | 内容", "Contribution | Details"],
      [
        "**岁首定在寅月** | 从此春节落在冬末春初",
        "**The year opens in the month of Yin** | New Year has stood at the edge of spring ever since",
      ],
      [
        "**无中气之月为闰** | 闰月不再一律放在年底",
        "**A month without a median term is a leap month** | It no longer waits for the end of the year",
      ],
      [
        "**节气编入历法** | 二十四节气有了固定位置",
        "**Solar terms join the calendar** | All twenty-four get their places",
      ],
      [
        "**交食周期** | 以 135 个月推算日月食",
        "**An eclipse cycle** | Eclipses are forecast by periods of 135 months",
      ],
    ),
    p(
      "**四分历**（85 年）：太初历用了一百八十多年，误差越积越大。历书写着初一，天上有时还看得见月亮。东汉于是改历，一年取回 365¼ 天，起点重新测定。",
      "**The *Sifen* calendar** of 85 CE: after more than 180 years the *Taichu* had drifted so far that the moon could sometimes be seen on the first of the month, when there should be none. The Eastern Han measured a new starting point and went back to a year of 365¼ days.",
    ),
    p(
      "东汉末年，刘洪发现月亮走得时快时慢，把它写进**乾象历**，朔望从此算得更准。",
      "At the end of the Han, Liu Hong noticed that the moon runs now faster, now slower, and put this into his ***Qianxiang* calendar**. From then on new and full moons were forecast far more closely.",
    ),
    h(
      "1.3.4",
      "南北朝到隋唐：算得更细（5 至 8 世纪）",
      "From the divided dynasties to the Tang: finer and finer (5th to 8th century)",
    ),
    table(
      ["历法 | 年份 | 作者 | 进步", "Calendar | Year | Author | Advance"],
      [
        "大明历 | 462 | 祖冲之 | 首次把岁差算进历法",
        "*Daming* | 462 | Zu Chongzhi | Precession enters a calendar for the first time",
      ],
      [
        "皇极历 | 604 | 刘焯 | 用内插法推算太阳的快慢",
        "*Huangji* | 604 | Liu Zhuo | Interpolates the sun's uneven pace",
      ],
      [
        "麟德历 | 665 | 李淳风 | 定朔从此通行",
        "*Linde* | 665 | Li Chunfeng | True new moons become the rule",
      ],
      [
        "大衍历 | 729 | 一行 | 依据全国实测，结构成为后世范本",
        "*Dayan* | 729 | Yi Xing | Built on surveys across the empire; its structure became the model",
      ],
    ),
    p(
      "**定朔之争**，吵了两百多年。月亮走得时快时慢，按真实的新月定初一，有时会接连四个大月。保守的人看不惯，619 年的**戊寅历**试过又退回，直到**麟德历**才算定下来。",
      "**The quarrel over true new moons** lasted more than two centuries. The moon's pace varies, so months that follow it may have thirty days four times in a row, and that looked wrong to many. The ***Wuyin* calendar** of 619 tried it and had to step back. With the *Linde* it was settled.",
    ),
    p(
      "**岁差**是晋代虞喜发现的：冬至那天太阳在星空中的位置，每过几十年就向西退一度。冬至还是冬至，背后的星却换了，所以汉代的星图今天对不上天空。",
      "**Precession** was found by Yu Xi in the fourth century. Every few decades the sun stands a degree further west among the stars on the day of the winter solstice. The solstice stays, but the stars behind it change. A star map of the Han is out of date today for this very reason.",
    ),
    h("1.3.5", "元代：授时历的高峰（1281 年）", "Yuan: the summit of the old calendars (1281)"),
    p(
      "**授时历**（1281 年）由郭守敬、王恂、许衡等人编成，明代改称大统历，前后用了三百六十多年。",
      "The ***Shoushi* calendar** of 1281 was the work of Guo Shoujing, Wang Xun, Xu Heng and others. The Ming renamed it *Datong*, and it served for more than 360 years in all.",
    ),
    ul(
      [
        "一年定为 365.2425 天，与三百年后的公历相同。",
        "A year of 365.2425 days, the figure of the Gregorian calendar three centuries later.",
      ],
      [
        "造简仪等新仪器，圭表加高到旧制的五倍，影长读得更准。",
        "New instruments, among them a simplified armillary and a gnomon five times as high as before.",
      ],
      [
        "在二十七处设点实测，南到南海，北到北海。",
        "Measurements at twenty-seven stations, from the South China Sea far into the north.",
      ],
      ["以三次内插推算日月运行。", "Interpolation of the third order for the uneven pace of sun and moon."],
      [
        "废除**上元积年**，改从实测的近时起算。",
        "No more reckoning from a mythical first conjunction; it starts from a recent, measured moment.",
      ],
    ),
    p(
      "**大统历**（明初起）几乎照搬授时历。明初严禁民间私习历法，懂的人越来越少，错了也没人会改。两百多年后，官方连日食都报不准了。",
      "**The *Datong* calendar** of the Ming was the *Shoushi* with hardly a change. The early Ming forbade private study of the calendar on heavy penalties, so fewer and fewer people understood it, and nobody could mend its errors. Two centuries later the official forecasts missed eclipses.",
    ),
    h("1.3.6", "明清：中西历法相遇（1629 至 1645 年）", "Ming and Qing: two astronomies meet (1629 to 1645)"),
    p(
      "**《崇祯历书》**（1634 年编成）：1629 年的一次日食，钦天监报错了时刻，徐光启用西法算得准。皇帝命他修历，他请来传教士，合编成一百多卷。",
      "**The *Chongzhen Calendar Books*,** finished in 1634: for the eclipse of 1629 the Bureau of Astronomy gave the wrong time, and Xu Guangqi, using European methods, the right one. Put in charge of the reform, he brought in Jesuit scholars, and together they filled more than a hundred scrolls.",
    ),
    p(
      "**时宪历**（1645 年）：书编成了，朝中争论不休，没等施行明朝就亡了。清朝入关第二年，便用它颁行新历。",
      "**The *Shixian* calendar** of 1645: the court was still arguing over the new methods when the Ming fell. The Qing put them to use a year after taking Beijing.",
    ),
    table(
      ["改革 | 意义", "Reform | What it meant"],
      [
        "**定气法** | 节气按太阳实际位置定，每 15 度一个",
        "**True terms** | A solar term for every 15 degrees of the sun's real path",
      ],
      [
        "**一日九十六刻** | 每个时辰恰好八刻，与今天的一刻钟相同",
        "**96 quarters a day** | Exactly eight to a double-hour: the quarter hour we still use",
      ],
      ["**圆周 360 度** | 取代古度 365¼，便于换算", "**A circle of 360 degrees** | It replaced the old 365¼"],
    ),
    p(
      "定气法对排盘影响最大。平气把一年均分，节气可能差一两天；**月柱换不换，有时就在这一两天里**。",
      "For charts the first mattered most. Equal division of the year could miss a term by a day or two, **and a month pillar may turn on just those days**.",
    ),
    h("1.3.7", "今天：农历有了国家标准（2017 年）", "Today: a national standard (2017)"),
    p(
      "**公历**（1912 年起）：中华民国成立那天改用公历，农历从官方历法变成民间的习惯。可是春节、中秋和生日都离不开它，算法便需要一个统一的说法。",
      "**The Gregorian calendar** came with the Republic on January 1, 1912, and the old one turned from law into custom. But New Year, Mid-Autumn and many birthdays still hang on it, so everybody has to reckon it in the same way.",
    ),
    p(
      "现行农历依据 **GB/T 33661-2017《农历的编算和颁行》**，2017 年 9 月 1 日起施行，数据由紫金山天文台计算。它规定：",
      "The calendar now follows **GB/T 33661-2017, *Calculation and promulgation of the Chinese calendar***, in force since September 1, 2017. The Purple Mountain Observatory supplies the figures. It lays down that:",
    ),
    ul(
      ["朔日为每月第一天。", "a month begins on the day of the new moon;"],
      ["冬至所在的月份为十一月。", "the month of the winter solstice is the eleventh;"],
      [
        "两个冬至月之间若有十三个月，首个没有中气的月份为闰月。",
        "if thirteen months lie between two such months, the first without a median term is the leap month;",
      ],
      ["年、日以干支循环标记。", "years and days are named by the sexagenary cycle."],
    ),
    p(
      "计算一律用**北京时间**（东经 120 度的地方平时）。同一次新月，在纽约可能还是前一天，农历仍以北京的日期为准。",
      "All of it is reckoned in **Beijing time**, the mean time of 120 degrees east. The same new moon may fall on the day before in New York; the calendar keeps Beijing's date.",
    ),
  ],
};
