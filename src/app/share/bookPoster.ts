/*
 * Turns a chart into the record of a book poster in two calls: the first takes the chart, the
 * language and the summary, the second the owner, whose animal picks the guardian. Nothing is
 * fetched or stored here.
 */
import type { ChartSnapshot } from "#/contract/chart";
import { guardianByZodiac } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import { shareElements } from "./elements";
import type { BookShareData, ShareOwner } from "./records";

/** The whole chart, with its owner's guardian and the first words of their book. */
export const bookPoster =
  (chart: ChartSnapshot, language: string, summary?: string) =>
  (owner: ShareOwner): BookShareData => {
    const english = isEnLang(language);
    // Where the lookup finds nothing, the spread below adds neither of the two guardian fields.
    const guardian = guardianByZodiac[owner.userChineseZodiac ?? ""];
    const { year = "", month = "", day = "", hour } = chart.four_pillars;
    // The owner comes first, so the chart's year pillar replaces one that the owner brought, even
    // with undefined.
    return {
      ...owner,
      type: "book",
      fourPillars: { year, month, day, hour: hour ?? "" },
      dayMaster: chart.day_master,
      elements: shareElements(chart.five_elements),
      favored: chart.favored,
      strength: chart.strength,
      ...(guardian && {
        patronBuddha: english ? guardian.buddhaEn : guardian.buddhaZh,
        guardianBlessing: english ? guardian.blessingEn : guardian.blessingZh,
      }),
      summary: summary || undefined,
      userGanzhiYear: year || undefined,
    };
  };
