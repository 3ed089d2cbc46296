/*
 * Turns a chart into the data of the energy poster in two steps: the chart and language are fixed
 * first, and the returned function adds the owner later.
 */
import { shareElements } from "#/app/share/elements";
import type { EnergyShareData, ShareOwner } from "#/app/share/records";
import type { ChartSnapshot } from "#/contract/chart";
import { elementMarks, elementOrder } from "#/lore/elements";
import { energyInsight, energyOf } from "./rules";

/** The five elements of a chart, the fullest first. */
export const energyPoster =
  (chart: ChartSnapshot, language: string) =>
  (owner: ShareOwner): EnergyShareData => {
    const energy = energyOf(chart.five_elements);
    // Marks are matched by position, so shareElements has to keep the sequence of elementOrder,
    // and this step has to come before the sorting by count below.
    const elements = shareElements(chart.five_elements).map((element, at) => ({
      ...element,
      emoji: elementMarks[elementOrder[at] ?? "earth"],
    }));
    // The sort works in place, but on the new array made by map. Elements with a count of 0 also
    // appear in missing, by label.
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
