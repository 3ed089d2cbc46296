import { shareElements } from "#/app/share/elements";
import type { BookShareData, EnergyShareData, ShareOwner } from "#/app/share/records";
import type { ChartSnapshot } from "#/contract/chart";
import { elementMarks, elementOrder } from "#/lore/elements";
import { guardianByZodiac } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import { energyInsight, energyOf } from "./rules";
import type { Mirror } from "./useMirror";

/** The five elements of a chart, the fullest first. */
export const energyPoster =
  (chart: ChartSnapshot, language: string) =>
  (owner: ShareOwner): EnergyShareData => {
    const energy = energyOf(chart.five_elements);
    const elements = shareElements(chart.five_elements).map((element, at) => ({
      ...element,
      emoji: elementMarks[elementOrder[at] ?? "earth"],
    }));
    return {
      ...owner,
      type: "energy",
      dayMaster: chart.day_master,
      userDayMaster: chart.day_master,
      elements: elements.sort((one, other) => other.count - one.count),
      missing: energy.filter(({ count }) => !count).map(({ label }) => label),
      insight: energyInsight(energy, language),
    };
  };

/** The whole chart, with the reader's guardian and the first words of their book. */
export const bookPoster =
  (
    { user, book, edition }: Pick<Mirror, "user" | "book" | "edition">,
    chart: ChartSnapshot,
    language: string,
  ) =>
  (owner: ShareOwner): BookShareData => {
    const english = isEnLang(language);
    const guardian = user?.chinese_zodiac && guardianByZodiac[user.chinese_zodiac];
    const { year, month, day, hour } = chart.four_pillars;
    return {
      ...owner,
      type: "book",
      fourPillars: { year, month, day, hour: hour ?? "" },
      dayMaster: chart.day_master,
      elements: shareElements(chart.five_elements),
      ...(guardian && {
        patronBuddha: english ? guardian.buddhaEn : guardian.buddhaZh,
        guardianBlessing: english ? guardian.blessingEn : guardian.blessingZh,
      }),
      summary: (english ? edition?.summary : book?.summary) || undefined,
      userGanzhiYear: year || undefined,
    };
  };
