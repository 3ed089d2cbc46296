/*
 * Supplies the opening section of the chapter as plain data, put together once on import. The
 * calls pair a Chinese text with its English counterpart, Chinese first, and a table row packs its
 * cells into one string per language, separated by bars. The section title is the exception and
 * has Chinese only. The argument runs from the book's rank among the classics to its three layers,
 * and closes by setting tradition against present research.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * The table names four traditional authors, yet the text below speaks of three sages. That is no
 * slip: heading 4.7.3 in ancients explains that the Duke of Zhou is counted with his father. The
 * English is a retelling, not a literal version, so a changed fact has to be carried over by hand
 * into both. A table row needs four cells in each language here, and a literal bar inside a cell
 * would shift the columns.
 */
export const bookLayers: SectionContent = {
  no: "4.1",
  zh: "一部经典，三层文字",
  blocks: [
    h("4.1.1", "为什么排在群经之首", "Why it comes first among the classics"),
    p(
      "东汉班固编《汉书·艺文志》，给天下的书排次序，**《易》排在第一**。他的理由是，另外五经像五行那样轮流当令，《易》讲的变化却与天地相始终。",
      "In the first century the historian Ban Gu drew up a catalog of every book in the imperial library, and **the *Changes* came first**. The other classics, he explained, take turns like the five elements: each has its age, and then gives way to the next. Change itself lasts as long as heaven and earth.",
    ),
    p(
      "它也是少数逃过秦火的书。公元前 213 年禁书，卜筮、医药、种树之书不在其列，《易》当时正算作**卜筮之书**，于是一直有人传习。",
      "It was also one of the few to escape the Qin burning of books in 213 BCE. Works on medicine, farming and divination were spared, and the *Changes* counted as **a manual of divination**. So people simply went on using it, and the text came through in better shape than most.",
    ),
    h("4.1.2", "象、经、传三层", "Images, text, commentary"),
    table(
      ["层次 | 内容 | 传统所说的作者 | 成形时期", "Layer | Content | Traditional author | Composed"],
      [
        "象 | 八卦与六十四卦的卦画 | 伏羲画卦，文王重卦 | 早于文字，年代不详",
        "Images | The trigrams and hexagrams as drawn | Fuxi for the trigrams, King Wen for the hexagrams | Before the text, date unknown",
      ],
      [
        "经 | 卦辞与爻辞 | 文王、周公 | 约西周",
        "Text | A judgment for each hexagram, a text for each line | King Wen and the Duke of Zhou | Around the Western Zhou",
      ],
      [
        "传 | 《十翼》，解经的文字 | 孔子 | 约战国至汉初",
        "Commentary | The Ten Wings, which explain the text | Confucius | From the Warring States to the early Han",
      ],
    ),
    p(
      "《汉书》把成书的过程说成八个字：**“人更三圣，世历三古。”**先有卦画，再有文字，最后有解说文字的文章。",
      "The *Book of Han* sums up the making of the book in a single line: **it passed through three sages and three ages of antiquity**. First came the figures, then words for each of them, then essays on the words.",
    ),
    quote(
      p(
        "三圣之说是传统的归名。今天的研究者多认为，经与传都出自多人之手，历时很久才编定。《系辞》里一再出现“子曰”，语气就像学生在记老师的话。",
        "The three sages are what tradition tells. Most scholars today see many hands in both text and commentary, at work over several centuries. The *Great Commentary*, for one, keeps saying “the Master said,” which is how pupils write, not how a master does.",
      ),
    ),
  ],
};
