/*
 * Assembles the four chapters of a month for one person in one language. The shared facts are
 * worked out once and put in a single page, which every chapter writer receives, so they agree on
 * age group, month pillar and today. The array's order is the order in which callers get the
 * chapters.
 */
import { dayText } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Charted } from "#/backend/texts/day/dayTheme";
import { ageGroupOn } from "#/backend/texts/readers";
import type { Day, Lang } from "#/contract/common";
import type { ExtensionChapter } from "#/contract/extension";
import { days } from "./days";
import { pairOfMonth } from "./page";
import { relations } from "./relations";
import { stages } from "./stages";
import { stars } from "./stars";

const titles: Record<ExtensionChapter["chapter"], Pair> = {
  shensha: ["神煞入命", "Lunar Stars"],
  xingchong: ["刑冲合害", "Clash & Harmony"],
  changsheng: ["长生十二宫", "Twelve Stages"],
  yingqi: ["应期推演", "Timing Calendar"],
};

export function monthChapters(
  person: Charted,
  year: number,
  month: number,
  lang: Lang,
  today: Day,
): ExtensionChapter[] {
  // The age is taken on the first of the month, so one age group holds for all four chapters, even
  // if a birthday falls later in the month.
  const ageGroup = ageGroupOn(dayText(year, month, 1), person);
  const page = { chart: person.chart, ageGroup, year, month, pair: pairOfMonth(year, month), lang, today };
  const title = (chapter: ExtensionChapter["chapter"]) => inLang(titles[chapter], lang);
  return [
    { chapter: "shensha", title: title("shensha"), ...stars(page) },
    { chapter: "xingchong", title: title("xingchong"), ...relations(page) },
    { chapter: "changsheng", title: title("changsheng"), ...stages(page) },
    { chapter: "yingqi", title: title("yingqi"), ...days(page) },
  ];
}
