import { clocks } from "./calendar/clocks";
import { history } from "./calendar/history";
import { people } from "./calendar/people";
import { solarTime } from "./calendar/solarTime";
import { stemsAndBranches } from "./calendar/stemsAndBranches";
import { summary } from "./calendar/summary";
import { why } from "./calendar/why";
import type { ChapterContent } from "./records";

export const chapter: ChapterContent = {
  no: "01",
  title: "第一篇 · 历法基础：阴阳合历",
  subtitle:
    "**一句话导读**：命盘是把出生那一刻翻译成干支，翻译要靠一部准确的天文历法。没有历法，节气无从定起，月柱落在哪里也就说不清。",
  sections: [why, clocks, history, stemsAndBranches, solarTime, people, summary],
};
