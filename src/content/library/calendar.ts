/*
 * Gathers the seven sections of the calendar chapter under one number, title and subtitle, in the
 * shape that build takes as its input.
 */
import { clocks } from "./calendar/clocks";
import { history } from "./calendar/history";
import { people } from "./calendar/people";
import { solarTime } from "./calendar/solarTime";
import { stemsAndBranches } from "./calendar/stemsAndBranches";
import { summary } from "./calendar/summary";
import { why } from "./calendar/why";
import type { ChapterContent } from "./records";

/**
 * The list order is the reading order: clocks, history and people, numbered 1.2, 1.3 and 1.6,
 * stand second, third and sixth. build looks up "01" in CHAPTER_META and throws if it isn't there.
 * It also cuts "第一篇 · " from the title to make the short one, so the ordinal and its dot should
 * keep that form.
 */
export const chapter: ChapterContent = {
  no: "01",
  title: "第一篇 · 历法基础：阴阳合历",
  subtitle:
    "**一句话导读**：命盘是把出生那一刻翻译成干支，翻译要靠一部准确的天文历法。没有它，节气落在哪一刻无从知道，月柱换没换也说不清，一张盘排到第二根柱子就得停笔。",
  sections: [why, clocks, history, stemsAndBranches, solarTime, people, summary],
};
