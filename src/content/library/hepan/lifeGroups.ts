/*
 * Describes the East and West group method, which reduces each person to one trigram found from
 * birth year and sex, then compares the two. The parts build on each other: a remainder gives the
 * trigram, the trigram gives the group, and the lines that differ between two trigrams give the
 * star of the pair. The formulas are display text with a worked example, so no code evaluates
 * them. Changing a constant therefore means redoing the example and the lookup table by hand, in
 * both languages.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, quote, table } from "#/content/library/write";

/**
 * Remainders run from 0 to 8, with 0 in the last column as 9. A woman born in 1902 shows why 9 is
 * added: 2 − 4 is −2, which becomes 7, Dui. For one birth year the two remainders add up to 6 or
 * 15, as with 7 and 8 for 1984, a quick test for edits. Remainder 5 is written Kun/Gen with a
 * slash, since a pipe would open another column; both are West, so the group is unaffected.
 * “Nearly half” fits four East and five West remainders: 2 × 4/9 × 5/9 is about 49 percent.
 */
export const lifeGroups: SectionContent = {
  no: "5.5",
  zh: "东四命与西四命",
  blocks: [
    p(
      "有的长辈不问八字，只问：是东四命还是西四命？这一套出自八宅风水，本来给人配房子，后来才借去配夫妻，与四柱合婚是两回事。",
      "Some relatives skip the chart and ask only: East group or West group? The question comes from Eight Mansions feng shui, which fits people to houses. Couples came later, and the four pillars have no part in it.",
    ),
    h("5.5.1", "命卦怎么算", "Finding the life trigram"),
    p(
      "每人按生年和性别得一个命卦。坎、离、震、巽是**东四命**，乾、坤、艮、兑是**西四命**，合称东西四命。",
      "Year of birth and sex give everyone a trigram. Kan, Li, Zhen and Xun form the **East group**; Qian, Kun, Gen and Dui the **West group**.",
    ),
    p(
      "**简便公式，只适用于 1900 至 1999 年出生的人**，一年从立春算起：",
      "**A short formula, for births from 1900 to 1999 only.** YY stands for the last two digits of the year, which begins at the Start of Spring, in early February.",
    ),
    p("**男**：", "**Men:**"),
    pre("（100 − 生年后两位）÷ 9，取余数", "(100 − YY) ÷ 9, take the remainder"),
    p("**女**，不够减时先加 9：", "**Women,** adding 9 first if the result would be negative:"),
    pre("（生年后两位 − 4）÷ 9，取余数", "(YY − 4) ÷ 9, take the remainder"),
    p(
      "**拿余数查表**，余 0 就是 9。1984 年生的男子得 16，余 7，是兑；女子得 80，余 8，是艮。",
      "**Look up the remainder;** 0 stands for 9. A man born in 1984 gets 16, remainder 7: Dui. A woman gets 80, remainder 8: Gen.",
    ),
    table(
      ["余数 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 0", "Remainder | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 0"],
      [
        "**命卦** | 坎 | 坤 | 震 | 巽 | 坤/艮 | 乾 | 兑 | 艮 | 离",
        "**Trigram** | Kan | Kun | Zhen | Xun | Kun/Gen | Qian | Dui | Gen | Li",
      ],
      [
        "**组别** | 东 | 西 | 东 | 东 | 西 | 西 | 西 | 西 | 东",
        "**Group** | East | West | East | East | West | West | West | West | East",
      ],
    ),
    quote(
      p(
        "余 5 归哪一卦，各家有争议，通行的说法是男坤女艮。2000 年起出生的人，男改用 99 减，女改为加 6。",
        "Schools differ over remainder 5. The common rule gives men Kun and women Gen. For births from 2000 on, men subtract from 99 and women add 6 instead of taking 4 away.",
      ),
    ),
    h("5.5.2", "怎样算相配", "Who matches whom"),
    table(
      ["组合 | 传统说法", "Combination | Traditional verdict"],
      ["**东配东** | 吉", "**East and East** | Favorable"],
      ["**西配西** | 吉", "**West and West** | Favorable"],
      ["**东配西** | 旧说不合", "**East and West** | Held to be a poor match"],
    ),
    p(
      "道理是同组的人住得惯同样朝向的房子。照这条规则，随便挑一男一女，差不多有一半“不合”。",
      "The logic is that people of one group are comfortable in the same houses. By this rule, nearly half of all couples would be a poor match.",
    ),
    quote(
      p(
        "八宅的正用是看住宅：大门、床和灶台朝哪边。一家人有东有西，旧法只依当家的那一位。",
        "Its proper use is the home: where to put the door, the bed and the stove. Where a family has both groups under one roof, the old rule follows its head.",
      ),
    ),
    h("5.5.3", "八颗游星", "Eight wandering stars"),
    p(
      "把一个人的命卦变成另一个人的，看动了哪几爻，就得到一颗“星”。一爻不动是伏位，三爻全动是延年。",
      "Turn one person's trigram into the other's and note which lines change: that gives the “star” of the pair. No change is Fuwei; all three lines make Yannian.",
    ),
    table(
      ["游星 | 吉凶 | 含义", "Star | Held to be | Meaning"],
      ["**生气** | 大吉 | 有活力，肯进取", "**Shengqi** | Very favorable | Life and drive"],
      ["**延年** | 中吉 | 和睦长久", "**Yannian** | Favorable | Lasting accord"],
      ["**天医** | 中吉 | 互相照顾", "**Tianyi** | Favorable | Care for each other"],
      ["**伏位** | 小吉 | 平稳安静", "**Fuwei** | Mildly favorable | Peace and quiet"],
      ["**祸害** | 小凶 | 口角琐事", "**Huohai** | Mildly unfavorable | Petty quarrels"],
      ["**六煞** | 小凶 | 情绪起伏", "**Liusha** | Mildly unfavorable | Ups and downs"],
      ["**五鬼** | 凶 | 急躁猜疑", "**Wugui** | Unfavorable | Haste and suspicion"],
      [
        "**绝命** | 凶 | 名字吓人，旧指耗损",
        "**Jueming** | Unfavorable | A frightening name for loss of strength",
      ],
    ),
    p(
      "**用来配夫妻时**，看重延年、生气、天医三种。延年的两卦阴阳全反，像锁与钥匙。",
      "**For couples,** Yannian, Shengqi and Tianyi count as best. In a Yannian pair every line is the opposite of the other's, like lock and key.",
    ),
    quote(
      p(
        "没有研究表明，命卦同组的夫妻过得更好。",
        "No study has shown that couples of the same group fare any better.",
      ),
    ),
  ],
};
