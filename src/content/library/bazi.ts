/*
 * Assembles the chapter on the eight characters from its section modules, which hold the text, and
 * adds the number, title and introduction.
 */
import { casting } from "./bazi/casting";
import { example } from "./bazi/example";
import { history } from "./bazi/history";
import { people } from "./bazi/people";
import { summary } from "./bazi/summary";
import { theory } from "./bazi/theory";
import { whatItIs } from "./bazi/whatItIs";
import type { ChapterContent } from "./records";

/**
 * The array sets the reading order: the rules come before the casting steps, and the worked
 * example follows them. Chapter loaders are read through the export name "chapter", as
 * pointers.test.ts does.
 */
export const chapter: ChapterContent = {
  no: "02",
  title: "第二篇 · 八字四柱命理",
  subtitle:
    "**一句话导读**：出生的那一刻换成八个字，以日干为中心，看十神、旺衰、格局与用神，得到一份有条理的描述，说的是性情和境遇。**本篇要讲的**：这门学问从哪里来，经过哪些人的手，有哪些规则，怎样自己动手排一张盘，读的时候又该在哪里停下。",
  sections: [whatItIs, history, theory, casting, example, people, summary],
};
