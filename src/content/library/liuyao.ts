/*
 * Joins eight separately written sections into one chapter and adds its number, title and
 * introduction, all in Chinese.
 */
import { bookLayers } from "./liuyao/bookLayers";
import { casting } from "./liuyao/casting";
import { hexagrams } from "./liuyao/hexagrams";
import { history } from "./liuyao/history";
import { ideas } from "./liuyao/ideas";
import { people } from "./liuyao/people";
import { summary } from "./liuyao/summary";
import { trigrams } from "./liuyao/trigrams";
import type { ChapterContent } from "./records";

/**
 * Sections stand in the order of their numbers, from 4.1 in bookLayers through 4.2 in history to
 * 4.4 and 4.5 in hexagrams and casting, so a new one belongs at its numbered place. The loader in
 * library.test.ts reads a chapter under the export name chapter.
 */
export const chapter: ChapterContent = {
  no: "04",
  title: "第四篇 · 六爻与易经",
  subtitle:
    "**一句话导读**：《周易》居群经之首，六爻是它流传最广的民间用法。八字看一生的格局，六爻只问一件事的来去。 **两条线索**：一条是**哲学**，看一部占问的书怎样长成讲变化的书；一条是**象数**，看六条线怎样起、怎样装、怎样读，末了附一个从头排到尾的卦例。",
  sections: [bookLayers, history, trigrams, hexagrams, casting, ideas, people, summary],
};
