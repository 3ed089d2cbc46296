/*
 * Gathers the sections of part six, each kept in its own module, into one chapter with its title
 * and lead-in.
 */
import { audit } from "./culture/audit";
import { coda } from "./culture/coda";
import { foundations } from "./culture/foundations";
import { limits } from "./culture/limits";
import { rationalUse } from "./culture/rationalUse";
import { summary } from "./culture/summary";
import { worth } from "./culture/worth";
import type { ChapterContent } from "./records";

/**
 * The loader type in chapters.ts expects an export named chapter, so the name can't change alone.
 * Reading order is set by the sections array, not by the alphabetical imports.
 */
export const chapter: ChapterContent = {
  no: "06",
  title: "第六篇 · 文化价值与理性认知",
  subtitle:
    "**一句话导读**：前五篇讲这些学问是什么，这一篇讲该怎么看它们：哪些是哲学，哪些是天文，哪些只是人心的习惯。整座书库若只读一篇，请读这一篇。",
  sections: [foundations, audit, worth, rationalUse, limits, coda, summary],
};
