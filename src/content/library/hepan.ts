/*
 * Assembles the chapter on matching couples by putting eight separately written sections behind
 * one number, title and introduction.
 */
import { affinity } from "./hepan/affinity";
import { animals } from "./hepan/animals";
import { fourPillars } from "./hepan/fourPillars";
import { lifeGroups } from "./hepan/lifeGroups";
import { origins } from "./hepan/origins";
import { phrasing } from "./hepan/phrasing";
import { summary } from "./hepan/summary";
import { whatItIs } from "./hepan/whatItIs";
import type { ChapterContent } from "./records";

/**
 * Array order sets the sequence: `animals` stands third and calls itself 5.3, `affinity` sixth as
 * 5.6. Moving one means renumbering its headings by hand.
 */
export const chapter: ChapterContent = {
  no: "05",
  title: "第五篇 · 合盘与缘分",
  subtitle:
    "**一句话导读**：合盘是旧日婚俗里影响最深的一种推算。它曾是六礼中的正式一步，左右过许多人的终身；如今更像一个话题，两个人借它聊聊彼此。 **先说在前面**：本篇讲旧说的来历和算法，**没有一条可以拿来决定婚事**。日子过得好不好，看的是**两个人**，不是两张盘。",
  sections: [whatItIs, origins, animals, fourPillars, lifeGroups, affinity, phrasing, summary],
};
