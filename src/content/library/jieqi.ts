/*
 * Puts the chapter on the solar terms together from its section modules and adds its number, title
 * and introduction. The imports stand in alphabetical order and say nothing about the sequence;
 * the `sections` array alone sets it.
 */
import { biographies } from "./jieqi/biographies";
import { chartReading } from "./jieqi/chartReading";
import { history } from "./jieqi/history";
import { longitude } from "./jieqi/longitude";
import { memoryAids } from "./jieqi/memoryAids";
import { quickReference } from "./jieqi/quickReference";
import { sectionalAndMedian } from "./jieqi/sectionalAndMedian";
import { summary } from "./jieqi/summary";
import { terms } from "./jieqi/terms";
import type { ChapterContent } from "./records";

/**
 * The place in `sections` and the number inside a section are kept separately and have to agree:
 * `history` is first and carries 3.1, `chartReading` is fifth with 3.5, `biographies` seventh with
 * 3.7. Moving an entry means renumbering the section, its headings and the references to it
 * elsewhere. The fifteen degrees in the subtitle follow from the full circle, 360 / 24 = 15. The
 * year 2016 for the UNESCO listing is told again in 3.1.5, and the two must match.
 */
export const chapter: ChapterContent = {
  no: "03",
  title: "第三篇 · 二十四节气",
  subtitle:
    "**一句话导读**：节气量的是太阳，不是月亮：太阳每走十五度，换一个节气。农人靠它播种，命理靠它换月柱；2016 年，它列入联合国教科文组织的人类非遗名录。 **排盘为什么离不开它**：月柱从哪一刻算起，五行在哪一季当令，大运几岁开始，都要看节气。**节气算错一刻，月柱就可能错一个月。**",
  sections: [
    history,
    longitude,
    terms,
    sectionalAndMedian,
    chartReading,
    memoryAids,
    biographies,
    quickReference,
    summary,
  ],
};
