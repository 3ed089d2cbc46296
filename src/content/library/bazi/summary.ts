/*
 * Sums up the chapter as section 2.7, a single two-column table that pairs each main point with
 * one line, in both languages.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * The lines restate rules told at length in other sections, so a change there has to be carried
 * over here by hand. The order moves from the chart and its center through history and the ten
 * gods to the limits of reading. Each row is one block of text per language, with a single bar
 * between point and explanation.
 */
export const summary: SectionContent = {
  no: "2.7",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 一句话", "Point | In a line"],
      [
        "**八字** | 出生的年、月、日、时，各用一对干支来写",
        "**Eight characters** | The year, month, day and hour of a birth, with a pair of signs for each of them",
      ],
      [
        "**中心** | 日柱的天干是日主，代表本人，其余七字都从它看去",
        "**The center** | The stem of the day is the day master. It stands for the person, and all else is read from it",
      ],
      [
        "**来历** | 唐代看年、月、日三柱，宋代加上时柱，改以日干为主",
        "**Where it comes from** | Three pillars under the Tang; the Song added the hour and put the day first",
      ],
      [
        "**十神** | 由五行生克和阴阳异同推出的十种关系，不是十位神",
        "**Ten gods** | Ten ways of relating to the day master, found from element and polarity",
      ],
      [
        "**用神** | 最能调平全盘的一行，四种取法常常各说各的",
        "**Useful god** | The element that would do most to even out a chart; schools differ on how to find it",
      ],
      [
        "**大运与流年** | 十年一换，一年一换，拿来与命盘对看",
        "**Luck periods and years** | New pairs, every ten years and every year, that are held against the chart",
      ],
      [
        "**边界** | 排盘是历法，可以核对；解读是传统，没有测出过预测力",
        "**The boundary** | Casting is calendar work and can be checked. Reading is tradition, and no test has shown that it foretells anything",
      ],
    ),
  ],
};
