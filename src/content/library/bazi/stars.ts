/*
 * Lays out section 2.3.8 as fixed bilingual blocks: a caution, two lookup tables of named stars,
 * then prose on empty branches and on two extra entries beside the chart. The tables give their
 * rules as text, each row naming where to start (day stem, day branch, year branch, month or whole
 * day pillar) and which sign to look for. No star is looked up by this code, so a wrong sign in a
 * cell would raise no error. The Olympic chart runs through the closing paragraphs as the shared
 * example, and its pillars have to agree between them.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * Four rows below Peach Blossom say only "the same groups" and list their signs by position, so
 * its order of groups must stay: day branch Chen, in the first group, gives You, then Yin, Chen,
 * Si and Hai. Monthly Virtue orders its groups differently. Heavenly Virtue in English is
 * positional too, from month Yin. In "Bing, Wu: Wu" the first Wu is the stem 戊, the second the
 * branch 午. For the life palace, sums run from 2 to 24, and the two subtractions keep the result
 * within 1 to 12: Yin with Yin makes 2, leaving 12, Chou.
 */
export const stars: readonly CultureBlock[] = [
  h("2.3.8", "神煞：盘上的小标签", "Auxiliary stars: little labels"),
  p(
    "神煞是从干支查出来的名目，天上并没有这些星。它们多半比十神更老，从三柱推命的时代一路留下来，旧书里有上百种。",
    "These are names looked up from stems and branches; no telescope will find them. Most are older than the ten gods and have been handed down since the days of three pillars. Old books know more than a hundred.",
  ),
  quote(
    p(
      "**先提醒一句**：神煞是点缀，不是骨架。谁的盘上都能查出几个，吉的凶的都有。单凭一个名目下断语，是最省力、也最靠不住的读法。",
      "**A word before the tables:** stars are trimmings. Everybody has a few, good and bad. To judge a life by a single one of them is the laziest way to read a chart, and the least reliable.",
    ),
  ),
  h("", "吉神八种", "Eight auspicious ones"),
  p(
    "查法大多从日干或日支出发，看它指的地支在不在盘上。",
    "Most start from the stem or branch of the day, and ask whether the sign they point to is in the chart.",
  ),
  table(
    ["名称 | 查法 | 传统的说法", "Name | How it is found | Read as"],
    [
      "**天乙贵人** | 日干甲戊庚见丑未，乙己见子申，丙丁见亥酉，辛见午寅，壬癸见卯巳 | 有人帮忙",
      "**Heavenly Yi Noble** (*tianyi guiren*) | Day stem Jia, Wu, Geng: Chou, Wei. Yi, Ji: Zi, Shen. Bing, Ding: Hai, You. Xin: Wu, Yin. Ren, Gui: Mao, Si | Help from others",
    ],
    [
      "**文昌** | 日干甲见巳，乙见午，丙戊见申，丁己见酉，庚见亥，辛见子，壬见寅，癸见卯 | 好学能文",
      "**Wen Chang Star** (god of letters) | Jia: Si. Yi: Wu. Bing, Wu: Shen. Ding, Ji: You. Geng: Hai. Xin: Zi. Ren: Yin. Gui: Mao | A gift for study and writing",
    ],
    [
      "**禄神** | 地支是日干的临官 | 衣食安稳",
      "**Prosperity Star** (*lushen*) | A branch that is the day stem's Office | A secure living, earned by oneself",
    ],
    [
      "**将星** | 日支所在三合的中间一支，如申子辰见子 | 能带领人",
      "**General Star** (*jiangxing*) | The middle branch of the day branch's harmony, such as Zi for Shen, Zi and Chen | A gift for leading others",
    ],
    [
      "**红鸾** | 年支子见卯，丑见寅，依次倒数 | 婚恋之喜",
      "**Red Phoenix** (*hongluan*) | Year branch Zi: Mao. Chou: Yin. And so on, counting back | Good news in matters of love",
    ],
    [
      "**天喜** | 红鸾对面的一支 | 家有喜事",
      "**Heavenly Joy** (*tianxi*) | The branch opposite the Red Phoenix | A happy event in the family",
    ],
    [
      "**天德** | 看月支：寅见丁，卯见申，辰见壬，巳见辛，午见亥，未见甲，申见癸，酉见寅，戌见丙，亥见乙，子见巳，丑见庚 | 难处有转圜",
      "**Heavenly Virtue** (*tiande*) | By month, from Yin: Ding, Shen, Ren, Xin, Hai, Jia, Gui, Yin, Bing, Yi, Si, Geng | A way out of trouble",
    ],
    [
      "**月德** | 看月支：寅午戌见丙，申子辰见壬，亥卯未见甲，巳酉丑见庚 | 待人宽厚",
      "**Monthly Virtue** (*yuede*) | Month Yin, Wu, Xu: Bing. Shen, Zi, Chen: Ren. Hai, Mao, Wei: Jia. Si, You, Chou: Geng | Kindness, given and received",
    ],
  ),
  h("", "凶煞八种，各有两面", "Eight ill-omened ones, each with two sides"),
  p(
    "名字凶，多半因为旧时看重安稳：离家、独处、与众不同，都算不好。",
    "Their bad name owes much to an age that prized a settled life. To leave home, to be alone or to stand out was thought a misfortune.",
  ),
  table(
    ["名称 | 查法 | 两面", "Name | How it is found | Both sides"],
    [
      "**羊刃** | 日干甲见卯，丙戊见午，庚见酉，壬见子 | 性急；果断",
      "**Yang Blade** (*yangren*) | Day stem Jia: Mao. Bing, Wu: Wu. Geng: You. Ren: Zi | A hot head; a firm decision when one is needed",
    ],
    [
      "**桃花** | 日支申子辰见酉，寅午戌见卯，巳酉丑见午，亥卯未见子 | 易为情扰；有人缘，懂得美",
      "**Peach Blossom** (*taohua*) | Day branch Shen, Zi, Chen: You. Yin, Wu, Xu: Mao. Si, You, Chou: Wu. Hai, Mao, Wei: Zi | Romantic tangles; charm and an eye for beauty",
    ],
    [
      "**驿马** | 同上四组，见寅、申、亥、巳 | 奔波；见世面",
      "**Post Horse** (*yima*) | The same four groups: Yin, Shen, Hai, Si | No peace at home; a wide horizon",
    ],
    [
      "**华盖** | 同上四组，见辰、戌、丑、未 | 孤高；有才艺",
      "**Canopy Star** (*huagai*) | The same groups: Chen, Xu, Chou, Wei | Aloofness; artistic talent and depth",
    ],
    [
      "**劫煞** | 同上四组，见巳、亥、寅、申 | 破费；应变快",
      "**Robbery** (*jiesha*) | The same groups: Si, Hai, Yin, Shen | Sudden losses; quick reactions",
    ],
    [
      "**亡神** | 同上四组，见亥、巳、申、寅 | 心事重；有谋略",
      "**Lost Spirit** (*wangshen*) | The same groups: Hai, Si, Shen, Yin | Brooding; a head for strategy",
    ],
    [
      "**孤辰、寡宿** | 年支亥子丑见寅、戌，寅卯辰见巳、丑，巳午未见申、辰，申酉戌见亥、未 | 冷清；能独处",
      "**Solitary Stars** (*guchen, guasu*) | Year branch Hai, Zi, Chou: Yin, Xu. Yin, Mao, Chen: Si, Chou. Si, Wu, Wei: Shen, Chen. Shen, You, Xu: Hai, Wei | Loneliness; being at ease with oneself",
    ],
    [
      "**魁罡** | 日柱为庚辰、庚戌、壬辰、戊戌 | 严厉；正直",
      "**Kuigang** (chief stars) | Day pillar Geng-Chen, Geng-Xu, Ren-Chen or Wu-Xu | Severity; integrity under pressure",
    ],
  ),
  h("", "空亡就是旬空", "Emptiness"),
  p(
    "查法见 1.4.6：看日柱在哪一旬，那一旬轮不到的两个地支便是空亡。庚辰日在甲戌旬，空申、酉，所以奥运之夜那张盘，月支申正好落空。旧说空处力量减半；也有人不理会它，因为月令当权，空也空不掉。",
    "Section 1.4.6 shows how to look it up: find the decade of the day pillar, and the two branches that miss their turn in it are empty. Geng-Chen belongs to the decade of Jia-Xu, which lacks Shen and You. So the month branch of our Olympic chart, Shen, is empty. Some readers count an empty branch for half. Others say that the ruling month can't be emptied, and pass on.",
  ),
  h("", "胎元和命宫", "Two palaces beside the chart"),
  p(
    "有的盘在八个字旁边再添两样。**胎元**推算受胎的月份：月干进一位，月支进三位。奥运之夜是庚申月，胎元便是辛亥。**命宫**由生月和生时合算：寅算一，卯算二，数到丑是十二。月支、时支的数相加，不到十四用十四去减，其余用二十六去减，得数换回地支。申七戌九，合十六，余十，是亥。旧书拿它们作补充，今天多半略过。",
    "Some charts carry two more entries. The **prenatal palace** (*taiyuan*) stands for the month of conception: move the month's stem on by one and its branch by three. Our Olympic night, in Geng-Shen, gets Xin-Hai. The **life palace** (*minggong*) joins month and hour. Number the branches from Yin, 1, to Chou, 12, and add the two; take a sum below 14 from 14, any other from 26. Shen and Xu are 7 and 9, so 10 is left: Hai. Old books used both to round off a reading. Most readers today pass them over.",
  ),
];
