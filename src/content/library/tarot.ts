import type { ChapterContent } from "./records";
import { besideTheEast } from "./tarot/besideTheEast";
import { deck } from "./tarot/deck";
import { history } from "./tarot/history";
import { legend } from "./tarot/legend";
import { people } from "./tarot/people";
import { reading } from "./tarot/reading";
import { sensibleUse } from "./tarot/sensibleUse";
import { summary } from "./tarot/summary";
import { whatItIs } from "./tarot/whatItIs";
import { whyItFits } from "./tarot/whyItFits";

export const chapter: ChapterContent = {
  no: "08",
  title: "第八篇 · 西方塔罗占卜",
  subtitle:
    "**一句话导读**：七十八张牌，起初是意大利人打的牌，三百多年后才有了“古埃及智慧”的名声。 **怎样读**：赶时间，看 8.0 到 8.2 三节就够；想自己翻牌，从 8.3 往下读。塔罗自成一套，与东方各篇并列，互不套用。",
  sections: [
    legend,
    whatItIs,
    history,
    deck,
    reading,
    besideTheEast,
    whyItFits,
    people,
    sensibleUse,
    summary,
  ],
};
