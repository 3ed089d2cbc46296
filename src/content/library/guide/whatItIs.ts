/*
 * Builds the opening section of the guide: what the library covers, whom it serves and how its two
 * systems differ. The section is a constant, put together once when the module loads, with the
 * helpers from `write` supplying the entries of `blocks`. Each passage is handed over as a pair,
 * Chinese first and English second, and array order is reading order.
 */
import type { SectionContent } from "#/content/library/records";
import { p, table, ul } from "#/content/library/write";

/**
 * Chapter numbers such as 01, 05 and 08, and the pointer to 8.5.4, are typed into the prose of
 * both languages, so renumbering a chapter means editing both strings. The lead-in promises six
 * readers and the list holds six pairs. In the table a pipe parts the cells: the header names five
 * columns, so a row needs four pipes in each language.
 */
export const whatItIs: SectionContent = {
  no: "一",
  zh: "这是一座什么书库",
  blocks: [
    p(
      "这里把旧时的历书、命书和卦书当作文化来读：谁写的，怎么算，经不经得起问。它不是算命的教材，也不替谁断吉凶。",
      "Old almanacs, manuals of fate and books of divination are read here as culture: who wrote them, how they work, how they stand up to questions. This is no course in fortune-telling.",
    ),
    p(
      "命理是古人给时间编的一套符号。年月日时写成干支，干支配上五行，再用它们的生克来说季节、性情和处境。这套话前后说得通，至于说得准不准，是另一个问题。",
      "The destiny arts are a language of signs for time. A moment becomes stems and branches, these belong to five elements, and the play of the elements describes seasons, people and their circumstances. It is consistent in itself. Whether it is true is another question.",
    ),
    p("六种人，会在这里找到六样东西：", "Six kinds of reader will find six different things:"),
    ul(
      [
        "**天文与历法史**：一根竿子怎样量出一年（01、03）",
        "**History of astronomy:** how a pole in the ground measures a year (01, 03)",
      ],
      [
        "**符号与分类**：二十二个字、六十四个卦，怎样装下世界（02、04）",
        "**Logic of signs:** a world sorted into 22 signs and 64 figures (02, 04)",
      ],
      [
        "**农时与物候**：何时下种，何时听见第一声雷（03）",
        "**Farming and nature:** when to sow, when to expect thunder (03)",
      ],
      [
        "**谈感情的词汇**：不好直说的，借“冲”与“合”来说（05）",
        "**Words for relationships:** a gentler way to bring things up (05)",
      ],
      [
        "**民间的哲学**：阴阳与中和，怎样走进柴米油盐（04、06）",
        "**Philosophy at home:** yin and yang at the kitchen table (04, 06)",
      ],
      [
        "**照见眼下的图像**：翻一张牌，看自己先注意到什么（08 塔罗篇）",
        "**A mirror in pictures:** turn a card and see what catches your eye (08, tarot)",
      ],
    ),
    p("**两套体系，一张表看清**：", "**Two systems at a glance:**"),
    table(
      ["体系 | 篇目 | 怎样看时间 | 办法 | 长处", "System | Chapters | View of time | Method | Strength"],
      [
        "**东方命理** | 01—05 | 循环，六十年一轮 | 由出生或起卦的时刻推演 | 有历法可查，看得长远",
        "**Eastern destiny arts** | 01–05 | A cycle of sixty years | Works from a moment of birth or of asking | Checkable dates, a long view",
      ],
      [
        "**西方塔罗** | 08 | 此刻，翻牌的这一会儿 | 随机抽牌，看图联想 | 画面直观，便于理清心事",
        "**Western tarot** | 08 | The moment of the draw | Chance and pictures | Easy to see, good for sorting thoughts",
      ],
    ),
    p(
      "两套各说各的话，不混着用，理由见塔罗篇 8.5.4。06 与 07 供两边共用。",
      "They stay apart, for reasons given in section 8.5.4 of the tarot chapter. Chapters 06 and 07 serve both.",
    ),
  ],
};
