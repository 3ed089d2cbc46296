import { lunarText } from "#/locales";
import { hourToZhi } from "#/lore/hours";
import { getLunarPartsCn } from "#/lore/lunar";
import { chartEmptyMark } from "./columns";

export interface ChartBirth {
  year?: number | null;
  month?: number | null;
  day?: number | null;
  /** 0 to 23. */
  hour?: number | null;
}

/** Year, month, day and hour as the table shows them; undefined for an incomplete date. */
export function solarCellsOf({ year, month, day, hour }: ChartBirth) {
  if (!year || !month || !day) return;
  const clock = hour == null ? chartEmptyMark : String(hour).padStart(2, "0");
  return [String(year), String(month), String(day), clock];
}

/** Undefined also for a year outside of the lunar table. */
export function lunarCellsOf({ year, month, day, hour }: ChartBirth) {
  const parts = getLunarPartsCn(year, month, day);
  return parts
    ? [parts.year, lunarText(parts.month), parts.day, hourToZhi(hour) ?? chartEmptyMark]
    : undefined;
}
