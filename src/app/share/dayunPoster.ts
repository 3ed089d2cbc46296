import type { CurrentDayun, DayunStep } from "#/contract/chart";
import type { DayunShareData, ShareOwner } from "./records";

interface Luck {
  steps: DayunStep[];
  /** As the page shows it. */
  dayMaster: string;
  currentDayun: CurrentDayun | null;
}

/** The luck periods as a curve; their long texts stay in the app. */
export const dayunPoster =
  ({ steps, dayMaster, currentDayun }: Luck) =>
  (owner: ShareOwner): DayunShareData => ({
    ...owner,
    type: "dayun",
    dayMaster,
    da_yun: steps.map(({ detail, ...step }) => step),
    currentDayun,
  });
