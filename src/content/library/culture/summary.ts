/*
 * Condenses the chapter into one bilingual table of seven rows, with no headings or prose around
 * it. The wording is copied by hand and not derived from the other sections, so it goes stale
 * unless it is edited along with them.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * Several rows mirror a whole section: the four values are the four headings of worth.ts in order,
 * from heritage to small talk. Each row has two cells per language, a bold label and its summary.
 */
export const summary: SectionContent = {
  no: "6.7",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 小结", "Point | In brief"],
      [
        "**哲学根基** | 阴阳、五行、天人合一、气、象数、中和",
        "**Foundations** | Yin and yang, five elements, one rhythm of heaven and humanity, qi, images, the mean",
      ],
      [
        "**科学地位** | 历法经得起检验；推命属于哲学与民俗",
        "**Scientific standing** | The calendar stands up to testing; destiny reading is philosophy and folklore",
      ],
      [
        "**为何觉得准** | 巴纳姆效应、确认偏误等六种心理机制",
        "**Why it seems accurate** | Six workings of the mind, from the Barnum effect to a shared culture",
      ],
      [
        "**三个难题** | 同时出生的人、不统一的标准、无法反驳的说法",
        "**Three problems** | People born together, schools that disagree, claims that can't be refuted",
      ],
      [
        "**真正的价值** | 文化遗产、思维训练、心理支持、日常谈资",
        "**What has value** | A heritage, training for the mind, comfort in hard times, something to talk about",
      ],
      [
        "**应当批判** | 男尊女卑、等级观念、宿命论、商业话术，还有“克夫”“克妻”之说",
        "**What to criticize** | Prejudice against women, pride of rank, fatalism, sales talk, blaming a spouse's chart",
      ],
      [
        "**核心准则** | 先描述，说两面，不恐吓，不诱导；主意由读者自己拿",
        "**Core rules** | Describe, show both sides, never frighten or sell. Decisions stay yours",
      ],
    ),
  ],
};
