/*
 * Splits the twenty-four terms into two alternating groups and shows what each one governs:
 * sectional terms bound the month pillar, median terms number the lunar months. The second half
 * builds on that split to explain leap months, moving from the rule to its arithmetic, a worked
 * year and its history. Blocks are created in reading order from Chinese and English pairs.
 * Several short paragraphs end in a colon and introduce the table or list after them, so they have
 * to move together with it.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/**
 * Row order carries meaning in the month table: the mnemonic strings together the first syllables
 * of the bold column from top to bottom, so reordering rows would break it. Median terms sit at
 * multiples of 30° and sectional ones halfway between, as with Rain Water at 330° and the Start of
 * Spring at 315°. The leap rule follows from 30.44 − 29.53 = 0.91 days gained a month; 29.53 /
 * 0.91 is about 32 months, hence "two or three years". In the 2023 example one median term closes
 * a month and the next opens a later one, leaving the month between empty.
 */
export const sectionalAndMedian: SectionContent = {
  no: "3.4",
  zh: "节令、中气与闰月",
  blocks: [
    h("3.4.1", "十二个节，十二个气", "Twelve of one kind, twelve of the other"),
    p(
      "二十四节气分两组，一个隔一个排开。从立春数起，第一、三、五个叫节令，第二、四、六个叫中气，以此类推，各管一件事。",
      "The twenty-four terms fall into two groups that take turns. Counted from the Start of Spring, the odd ones are sectional terms, the even ones median terms. Each group has its own job.",
    ),
    table(
      [
        "组别 | 数目 | 在公历月 | 命理称呼 | 用途",
        "Group | Number | In the Gregorian month | In the destiny arts | Use",
      ],
      [
        "十二节令 | 12 | 上半月 | 节 | **划分月柱**",
        "Sectional terms | 12 | First half | *Jie*, node | **Bound the month pillar**",
      ],
      [
        "十二中气 | 12 | 下半月 | 气 | 定农历月份与闰月",
        "Median terms | 12 | Second half | *Qi*, breath | Fix the lunar month and the leap month",
      ],
    ),
    p("**农历各月的节与气**：", "**The two terms of each lunar month:**"),
    table(
      ["农历月 | 节令 | 中气 | 地支", "Lunar month | Sectional term | Median term | Branch"],
      ["正月 | **立春** | 雨水 | 寅", "1st | **Start of Spring** | Rain Water | Yin"],
      ["二月 | **惊蛰** | 春分 | 卯", "2nd | **Awakening of Insects** | Spring Equinox | Mao"],
      ["三月 | **清明** | 谷雨 | 辰", "3rd | **Pure Brightness** | Grain Rain | Chen"],
      ["四月 | **立夏** | 小满 | 巳", "4th | **Start of Summer** | Grain Buds | Si"],
      ["五月 | **芒种** | 夏至 | 午", "5th | **Grain in Ear** | Summer Solstice | Wu"],
      ["六月 | **小暑** | 大暑 | 未", "6th | **Minor Heat** | Major Heat | Wei"],
      ["七月 | **立秋** | 处暑 | 申", "7th | **Start of Autumn** | End of Heat | Shen"],
      ["八月 | **白露** | 秋分 | 酉", "8th | **White Dew** | Autumn Equinox | You"],
      ["九月 | **寒露** | 霜降 | 戌", "9th | **Cold Dew** | Frost's Descent | Xu"],
      ["十月 | **立冬** | 小雪 | 亥", "10th | **Start of Winter** | Minor Snow | Hai"],
      ["十一月 | **大雪** | 冬至 | 子", "11th | **Major Snow** | Winter Solstice | Zi"],
      ["十二月 | **小寒** | 大寒 | 丑", "12th | **Minor Cold** | Major Cold | Chou"],
    ),
    p(
      "**怎样轮替**：从冬至所在的十一月数起，一气一节，交替向前。中气留在本月，节令却可能早到上个月，所以立春常落在腊月。",
      "**How they alternate:** count from the month of the winter solstice: median, sectional, median, and so on. A median term stays in its month; a sectional one may come early and fall into the month before. That is why spring often “starts” before the lunar New Year.",
    ),
    p(
      "**口诀**：取十二节令的头一个字，从立春念起：立惊清立芒小，立白寒立大小。",
      "**To remember the sectional terms**, Chinese learners string together their first syllables: *li jing qing li mang xiao, li bai han li da xiao*.",
    ),

    h("3.4.2", "没有中气的月是闰月", "No median term, leap month"),
    p(
      "这条规则叫无中气置闰：哪个农历月里没有中气，就跟着前一个月的名字，叫闰几月。",
      "A lunar month that contains no median term gets no number of its own. It repeats the one before, as a leap month.",
    ),
    p("**为什么会缺**：", "**Why a month can miss one:**"),
    ul(
      ["**朔望月**：平均 29.53 天", "**Lunar month:** 29.53 days on average"],
      ["**中气间隔**：平均 30.44 天", "**From one median term to the next:** 30.44 days on average"],
      [
        "**结果**：朔望月短了近一天，两年多便有一个月轮空",
        "**So** the moon gains almost a day each month, and every two or three years a month comes up empty",
      ],
    ),
    p(
      "**例子**：2023 年春分在二月最后一天，下一个中气谷雨在三月初一。夹在中间的月没有中气，便是闰二月。",
      "**An example:** in 2023 the Spring Equinox fell on the last day of the second month, and Grain Rain on the first day of the third. The month between had no median term and became a second “second month.”",
    ),
    p("**这条规则的来历**：", "**How the rule came about:**"),
    ul(
      [
        "**商代**：甲骨文里有“十三月”，闰月放在年末",
        "**Shang:** oracle bones mention a “thirteenth month” at the end of the year",
      ],
      [
        "**公元前 104 年**：《太初历》规定，无中气的月为闰月",
        "**104 BCE:** the Taichu calendar makes the month without a median term the leap month",
      ],
      [
        "**1645 年**：改用定气后，偶尔一年有两个月没有中气，规则随之补充",
        "**1645:** with true terms, two months of a year may lack one, and the rule is refined",
      ],
      [
        "**2017 年**：国家标准写明，从冬至月到下一个冬至月若多出一个月，最先没有中气的那个是闰月",
        "**2017:** by the national standard, when thirteen months lie between two winter solstices, the first one without a median term is the leap month",
      ],
    ),
    p(
      "**四柱不受闰月影响**：月柱只看节令，闰月里出生的人照常排盘。",
      "**A leap month changes nothing in the four pillars.** They follow the sectional terms and take no notice of the moon.",
    ),
  ],
};
