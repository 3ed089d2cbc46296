import type { Day } from "#/contract/common";
import { dayKey, daysBetween } from "./days";
import { getLunarDateCn } from "./lunar";

// Last the month, and the day from which `beginOf` reckons.
const rows = [
  ["小寒", "Xiaohan", "🧊", 1, 5.39],
  ["大寒", "Dahan", "🧣", 1, 20.11],
  ["立春", "Lichun", "🌱", 2, 3.87],
  ["雨水", "Yushui", "🌧️", 2, 18.69],
  ["惊蛰", "Jingzhe", "⚡", 3, 5.63],
  ["春分", "Chunfen", "🌿", 3, 20.645],
  ["清明", "Qingming", "🌸", 4, 4.81],
  ["谷雨", "Guyu", "🌾", 4, 20.1],
  ["立夏", "Lixia", "☀️", 5, 5.52],
  ["小满", "Xiaoman", "🌤️", 5, 21.065],
  ["芒种", "Mangzhong", "🌾", 6, 5.675],
  ["夏至", "Xiazhi", "🔥", 6, 21.37],
  ["小暑", "Xiaoshu", "🌡️", 7, 7.127],
  ["大暑", "Dashu", "🌞", 7, 22.835],
  ["立秋", "Liqiu", "🍂", 8, 7.52],
  ["处暑", "Chushu", "🌅", 8, 23.13],
  ["白露", "Bailu", "💧", 9, 7.645],
  ["秋分", "Qiufen", "⚖️", 9, 23.045],
  ["寒露", "Hanlu", "❄️", 10, 8.315],
  ["霜降", "Shuangjiang", "🍁", 10, 23.445],
  ["立冬", "Lidong", "🧥", 11, 7.445],
  ["小雪", "Xiaoxue", "🌨️", 11, 22.36],
  ["大雪", "Daxue", "⛄", 12, 7.17],
  ["冬至", "Dongzhi", "☃️", 12, 21.9],
] as const;

export type SolarTermName = (typeof rows)[number][0];
type NameKey = `fortuneBook.jieqi${(typeof rows)[number][1]}`;

export type SolarTerm = { zh: SolarTermName; nameKey: NameKey; icon: string; month: number; from: number };
export type UpcomingSolarTerm = SolarTerm & { days: number };

export const solarTermTable: readonly SolarTerm[] = rows.map(([zh, pinyin, icon, month, from]) => ({
  zh,
  nameKey: `fortuneBook.jieqi${pinyin}`,
  icon,
  month,
  from,
}));

export const solarTermIndex: ReadonlyMap<string, Pick<SolarTerm, "nameKey" | "icon">> = new Map(
  solarTermTable.map(({ zh, nameKey, icon }) => [zh, { nameKey, icon }]),
);

/**
 * The date on which a term begins in that year, by the clock of China: the sun comes back 0.2422 days later each year,
 * and earlier after a leap day. Right for this half of the century.
 */
export function beginOf({ month, from }: SolarTerm, year: number) {
  const years = year - 2000;
  const leapDays = Math.floor((month < 3 ? years - 1 : years) / 4);
  return new Date(year, month - 1, Math.floor(from + 0.2422 * years) - leapDays);
}

/** The term that rules a day: the last one that has begun. */
export function termOf(day: Day): SolarTerm {
  const year = Number.parseInt(day, 10);
  const begun = solarTermTable.filter((term) => dayKey(beginOf(term, year)) <= day);
  return (begun.at(-1) ?? solarTermTable.at(-1)) as SolarTerm;
}

export const getCurrentJieqi = () => termOf(dayKey());

/** The next term to begin; 0 days when one begins today. */
export function getNextJieqi(): UpcomingSolarTerm {
  const today = new Date();
  const year = today.getFullYear();
  const daysTo = (term: SolarTerm, year: number) => daysBetween(today, beginOf(term, year));
  const later = solarTermTable.find((term) => daysTo(term, year) >= 0);
  const next = later ?? (solarTermTable[0] as SolarTerm);
  return { ...next, days: daysTo(next, later ? year : year + 1) };
}

export const isValidJieqiName = (name: string): name is SolarTermName => solarTermIndex.has(name);

/** The term after the given one, or after the current one when there is no such term. */
export function getNextJieqiName(name: string): SolarTermName {
  const known = isValidJieqiName(name) ? name : getCurrentJieqi().zh;
  const place = solarTermTable.findIndex((term) => term.zh === known);
  return (solarTermTable[(place + 1) % solarTermTable.length] as SolarTerm).zh;
}

/** The lunar date on which the current term has begun. */
export function getJieqiLunarDate() {
  const today = new Date();
  const term = getCurrentJieqi();
  const isLastYears = beginOf(term, today.getFullYear()) > today;
  const begin = beginOf(term, today.getFullYear() - (isLastYears ? 1 : 0));
  return `农历${getLunarDateCn(begin.getFullYear(), begin.getMonth() + 1, begin.getDate())}`;
}
