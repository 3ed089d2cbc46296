/*
 * Holds the bilingual map of the library: a table with one row for each of the nine chapters, 00
 * to 08, and a quoted note on how they relate. The chapter numbers and contents are typed by hand,
 * so a chapter that is added, renamed or renumbered has to be changed here as well.
 */
import type { SectionContent } from "#/content/library/records";
import { p, quote, table } from "#/content/library/write";

/**
 * Despite its name this is a single section, not the list of chapters. The title counts nine, and
 * 00, the guide itself, is one of them. Row 08 is bold in all three cells because tarot stands
 * apart from the Eastern arts, as the quote then explains. Counts inside the cells, such as seven
 * calendar makers or seven steps, repeat facts told in those chapters.
 */
export const chapters: SectionContent = {
  no: "二",
  zh: "九篇怎样排布",
  blocks: [
    table(
      ["编号 | 篇名 | 内容", "No. | Chapter | What is in it"],
      [
        "00 | 总目录与阅读指南 | 你正在读的这一篇：地图、路线和规矩",
        "00 | Contents & Reading Guide | This page: the map, the routes and the rules",
      ],
      [
        "01 | 历法基础 | 农历为什么是阴阳合历，干支从哪里来，真太阳时怎么换算，还有七位造历的人",
        "01 | Calendars | Why the Chinese calendar follows both sun and moon; stems and branches; true solar time; seven calendar makers",
      ],
      [
        "02 | 八字四柱命理 | 四柱八字的来历、十神与大运，跟着七个步骤就能自己排盘",
        "02 | Bazi | Where the four pillars come from, the ten gods and luck periods, and seven steps to a chart cast by hand",
      ],
      [
        "03 | 二十四节气 | 从立竿测影到人类非遗，二十四节气逐个讲，闰月也在这里说清",
        "03 | The 24 Solar Terms | From a shadow pole to world heritage, term by term, and where leap months come from",
      ],
      [
        "04 | 六爻与易经 | 六十四卦总表，摇卦、装卦和断卦，附一个完整的例子",
        "04 | LiuYao & the I Ching | All 64 hexagrams; casting, setting up and reading, with one example worked through",
      ],
      [
        "05 | 合盘与缘分 | 六礼、生肖、四柱与东西四命怎样比对两个人，还有它们说不了的事",
        "05 | Synastry & Affinity | How marriage rites, animals, pillars and life groups compare two people, and what they can't tell",
      ],
      [
        "06 | 文化价值与理性认知 | 为什么觉得准，哪些经得起检验，怎样读不吃亏",
        "06 | Culture & Rational Reading | Why readings feel true, what survives a test, how to read without harm",
      ],
      [
        "07 | 附录 | 术语总表、人物年表和核心书目，读到生词随时来查",
        "07 | Appendix | A glossary, the people in order of time, and the books behind the chapters",
      ],
      [
        "**08** | **西方塔罗占卜** | **七十八张牌的真实历史、牌义、牌阵，以及把它当作提问的用法**",
        "**08** | **Western Tarot** | **The true history of 78 cards, their meanings and spreads, and how to use them as questions**",
      ],
    ),
    quote(
      p(
        "01 至 05 是东方命理，前后相连；08 是西方塔罗，单独成篇。书库不拿五行解牌，也不用牌义断八字，8.5.4 说明为什么。06 谈怎样看待它们，07 供查阅。",
        "Chapters 01 to 05 cover the Eastern arts and build on each other; 08 stands alone. Cards are never read through the five elements here, nor charts through the cards. Section 8.5.4 says why. Chapter 06 tells how to regard it all, and 07 is for looking things up.",
      ),
    ),
  ],
};
