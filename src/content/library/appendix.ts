/*
 * Joins the three reference lists into one chapter; their order here matches the letters A, B and
 * C in their own titles.
 */
import { bibliography } from "./appendix/bibliography";
import { chronology } from "./appendix/chronology";
import { glossary } from "./appendix/glossary";
import type { ChapterContent } from "./records";

export const chapter: ChapterContent = {
  no: "07",
  title: "附录 · 术语总表",
  subtitle: "查术语、排人物、找原书：三份表，供读其他各篇时随手翻看。",
  sections: [glossary, chronology, bibliography],
};
