import { daysBetween } from "./days";
import { getLunarDateCn } from "./lunar";

// The dates are the same in every year; a term may truly begin a day earlier or later.
const rows = [
  ["小寒", "Xiaohan", "🧊", 1, 6],
  ["大寒", "Dahan", "🧣", 1, 20],
  ["立春", "Lichun", "🌱", 2, 4],
  ["雨水", "Yushui", "🌧️", 2, 19],
  ["惊蛰", "Jingzhe", "⚡", 3, 6],
  ["春分", "Chunfen", "🌿", 3, 21],
  ["清明", "Qingming", "🌸", 4, 5],
  ["谷雨", "Guyu", "🌾", 4, 20],
  ["立夏", "Lixia", "☀️", 5, 6],
  ["小满", "Xiaoman", "🌤️", 5, 21],
  ["芒种", "Mangzhong", "🌾", 6, 6],
  ["夏至", "Xiazhi", "🔥", 6, 21],
  ["小暑", "Xiaoshu", "🌡️", 7, 7],
  ["大暑", "Dashu", "🌞", 7, 23],
  ["立秋", "Liqiu", "🍂", 8, 8],
  ["处暑", "Chushu", "🌅", 8, 23],
  ["白露", "Bailu", "💧", 9, 8],
  ["秋分", "Qiufen", "⚖️", 9, 23],
  ["寒露", "Hanlu", "❄️", 10, 8],
  ["霜降", "Shuangjiang", "🍁", 10, 23],
  ["立冬", "Lidong", "🧥", 11, 7],
  ["小雪", "Xiaoxue", "🌨️", 11, 22],
  ["大雪", "Daxue", "⛄", 12, 7],
  ["冬至", "Dongzhi", "☃️", 12, 22],
] as const;

export type SolarTermName = (typeof rows)[number][0];
type NameKey = `fortuneBook.jieqi${(typeof rows)[number][1]}`;

export type SolarTerm = { zh: SolarTermName; nameKey: NameKey; icon: string; month: number; day: number };
export type CurrentSolarTerm = Pick<SolarTerm, "zh" | "nameKey" | "icon">;
export type UpcomingSolarTerm = Pick<SolarTerm, "nameKey" | "icon"> & { days: number };

export const solarTermTable: readonly SolarTerm[] = rows.map(([zh, pinyin, icon, month, day]) => ({
  zh,
  nameKey: `fortuneBook.jieqi${pinyin}`,
  icon,
  month,
  day,
}));

export const solarTermIndex: ReadonlyMap<string, Pick<SolarTerm, "nameKey" | "icon">> = new Map(
  solarTermTable.map(({ zh, nameKey, icon }) => [zh, { nameKey, icon }]),
);

export const monthDay = (month: number, day: number) => 100 * month + day;

const keyOf = (date: Date) => monthDay(date.getMonth() + 1, date.getDate());

/** The days before the year's first term still belong to its last one. */
const termAt = (key: number) =>
  (solarTermTable.filter((term) => monthDay(term.month, term.day) <= key).at(-1) ??
    solarTermTable.at(-1)) as SolarTerm;

/** The current term; it begins on its own date. */
export function getCurrentJieqi(): CurrentSolarTerm {
  const { zh, nameKey, icon } = termAt(keyOf(new Date()));
  return { zh, nameKey, icon };
}

/** The next term to begin; 0 days when one begins today. */
export function getNextJieqi(): UpcomingSolarTerm {
  const today = new Date();
  const later = solarTermTable.find((term) => monthDay(term.month, term.day) >= keyOf(today));
  const { nameKey, icon, month, day } = later ?? (solarTermTable[0] as SolarTerm);
  const year = today.getFullYear() + (later ? 0 : 1);
  return { nameKey, icon, days: daysBetween(today, new Date(year, month - 1, day)) };
}

/** The current term's name, where a term counts from the evening before: no term begins on the 1st. */
export const getCurrentJieqiName = () => termAt(keyOf(new Date()) + 1).zh;

export const isTodayJieqi = (name: string) => name === getCurrentJieqiName();

export const isValidJieqiName = (name: string): name is SolarTermName => solarTermIndex.has(name);

/** The term after the given one, or after the current one when there is no such term. */
export function getNextJieqiName(name: string): SolarTermName {
  const known = isValidJieqiName(name) ? name : getCurrentJieqiName();
  const place = solarTermTable.findIndex((term) => term.zh === known);
  return (solarTermTable[(place + 1) % solarTermTable.length] as SolarTerm).zh;
}

/** The lunar date on which the term begins this year, or nothing for an unknown name. */
export function getJieqiLunarDate(name: string) {
  const term = solarTermTable.find((each) => each.zh === name);
  return term ? `农历${getLunarDateCn(new Date().getFullYear(), term.month, term.day)}` : "";
}
