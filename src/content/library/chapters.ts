import type { Topic } from "#/platform/routes";
import type { ChapterContent } from "./records";

type Text = () => Promise<{ chapter: ChapterContent }>;

/** Each chapter is loaded when it is opened. What is missing here isn't written yet. */
export const chapterTexts: Partial<Record<Topic, Text>> = {
  guide: () => import("./guide"),
  calendar: () => import("./calendar"),
  bazi: () => import("./bazi"),
  jieqi: () => import("./jieqi"),
  liuyao: () => import("./liuyao"),
  hepan: () => import("./hepan"),
  culture: () => import("./culture"),
  appendix: () => import("./appendix"),
  tarot: () => import("./tarot"),
};
