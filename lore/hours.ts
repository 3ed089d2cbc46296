import type { Branch } from "./ganzhi";

export type HourBranch = { zhi: Branch; roman: string; range: string; hours: [number, number] };

/** The twelve two-hour branches; a chosen one is stored as the first of its hours. */
export const HourBranches: HourBranch[] = [
  { zhi: "子", roman: "Zi", range: "23:00-01:00", hours: [23, 0] },
  { zhi: "丑", roman: "Chou", range: "01:00-03:00", hours: [1, 2] },
  { zhi: "寅", roman: "Yin", range: "03:00-05:00", hours: [3, 4] },
  { zhi: "卯", roman: "Mao", range: "05:00-07:00", hours: [5, 6] },
  { zhi: "辰", roman: "Chen", range: "07:00-09:00", hours: [7, 8] },
  { zhi: "巳", roman: "Si", range: "09:00-11:00", hours: [9, 10] },
  { zhi: "午", roman: "Wu", range: "11:00-13:00", hours: [11, 12] },
  { zhi: "未", roman: "Wei", range: "13:00-15:00", hours: [13, 14] },
  { zhi: "申", roman: "Shen", range: "15:00-17:00", hours: [15, 16] },
  { zhi: "酉", roman: "You", range: "17:00-19:00", hours: [17, 18] },
  { zhi: "戌", roman: "Xu", range: "19:00-21:00", hours: [19, 20] },
  { zhi: "亥", roman: "Hai", range: "21:00-23:00", hours: [21, 22] },
];

/** What readers call the hour of a branch: "巳", in English "Si". */
export const hourName = (zhi: string, english: boolean) =>
  (english && HourBranches.find((branch) => branch.zhi === zhi)?.roman) || zhi;

export const hourToZhi = (hour: number | null | undefined) =>
  HourBranches.find(({ hours }) => hours.some((its) => its === hour))?.zhi ?? null;

/** A stored hour, as the reading tools take it: the even one of the same branch. */
export const toolHour = (hour: number | null) =>
  HourBranches.find(({ hours }) => hours.some((its) => its === hour))?.hours[1] ?? null;
