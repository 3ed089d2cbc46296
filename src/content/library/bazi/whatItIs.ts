/*
 * Introduces the eight characters of a chart through one worked birth, then says what each pillar
 * is read for. Texts come in pairs, Chinese first and English second, and h puts the section
 * number before its pair. A table takes its heading row first, and the bars inside a string part
 * the cells, so both languages need the same number of bars in a row. The closing principle about
 * the day stem leans on the tables above it.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, table } from "#/content/library/write";

/**
 * The sample chart has to agree in three places: the date in the text, the table columns and the
 * one-line form below. At 20:08 the hour branch is Xu, which runs from 19:00 to 21:00. A Geng day
 * starts its hours at Bing-Zi, and ten steps on comes Bing-Xu. The month is already Shen, because
 * Start of Autumn fell on August 7 that year. By the principle at the end, the day master here is
 * Geng, the stem in the day column. Change the birth, and all of these have to be worked out
 * again.
 */
export const whatItIs: SectionContent = {
  no: "2.1",
  zh: "一张盘里有什么",
  blocks: [
    p(
      "把出生的那一刻写成年、月、日、时四组干支，每组两个字，一共八个字，所以叫**八字**。竖着排开像四根柱子，又叫**四柱**。从这八个字读人的性情和境遇，旧称子平术。",
      "Write the moment of a birth as four pairs of signs, for the year, month, day and hour, and you have eight characters: **bazi**. Written upright, the pairs stand like posts, hence the **four pillars**. Reading a person's temper and circumstances from them is an art that old books call the method of Ziping.",
    ),
    p(
      "2008 年 8 月 8 日晚上 8 点 08 分，北京奥运会正在开幕。此刻在城里出生的孩子，八字是：",
      "Take 8:08 in the evening of August 8, 2008. The Olympic Games are opening in Beijing. A child born in the city at that minute has these eight:",
    ),
    table(
      ["干支 | 年柱 | 月柱 | 日柱 | 时柱", "Signs | Year | Month | Day | Hour"],
      ["**天干** | 戊 | 庚 | 庚 | 丙", "**Stems** | Wu | Geng | Geng | Bing"],
      ["**地支** | 子 | 申 | 辰 | 戌", "**Branches** | Zi | Shen | Chen | Xu"],
    ),
    p(
      "横着写就是：戊子 庚申 庚辰 丙戌。这里只用它认认样子，不作解读。",
      "In one line: Wu-Zi, Geng-Shen, Geng-Chen, Bing-Xu. It is here to show what a chart looks like, and we leave the child in peace.",
    ),
    h("2.1.1", "四根柱子各管什么", "What each pillar stands for"),
    table(
      ["柱 | 人生阶段 | 传统看什么 | 宫位", "Pillar | Time of life | Traditionally read for | Palace"],
      [
        "**年柱** | 童年、少年 | 祖上与家世 | 祖上宫",
        "**Year** | Childhood | Ancestors and family background | Ancestors",
      ],
      [
        "**月柱** | 青年 | 父母、兄弟姐妹 | 父母宫",
        "**Month** | Youth | Parents, brothers and sisters | Parents",
      ],
      [
        "**日柱** | 中年 | 天干是自己，地支是配偶 | 配偶宫",
        "**Day** | Middle age | Oneself and one's partner | Spouse",
      ],
      ["**时柱** | 晚年 | 子女与晚辈 | 子女宫", "**Hour** | Old age | Children and the young | Children"],
    ),
    p(
      "**一条原则：日柱的天干代表本人，叫日主。其余七个字，都从它的位置去看。**",
      "**One principle rules the rest: the stem of the day is the person, the day master. The other seven signs are read from where it stands.**",
    ),
  ],
};
