import type { Day } from "#/contract/common";
import type { YingqiDay } from "#/contract/extension";
import { lunarDayCn, lunarMonthCn, solarToLunar } from "#/lore/lunar";

export const tierColors = { s3: "#a8c8a0", s2: "#cfe0c9", s1: "#e3ece0", calm: "#f5dfda" };
export const plainColor = "#f0ede4";
export const starColors = ["", "#6F8F68", "#3C623C", "#C9A24B"];

export function starCount({ yuepo, events = [] }: YingqiDay) {
  if (yuepo) return 0;
  const best = Math.max(0, ...events.map(({ score = 0 }) => score));
  if (best >= 4) return 3;
  return best >= 2 ? 2 : 1;
}

export const dayTier = (day: YingqiDay): keyof typeof tierColors =>
  (["calm", "s1", "s2", "s3"] as const)[starCount(day)] ?? "s1";

const badges = new Map([
  ["tao_hua", "桃"],
  ["yi_ma", "马"],
  ["hua_gai", "华"],
  ["jiang_xing", "将"],
  ["tian_yi", "贵"],
  ["wen_chang", "文"],
  ["lu_shen", "禄"],
  ["hong_luan", "鸾"],
  ["tian_xi", "喜"],
]);

export const starBadge = ({ stars = [] }: Pick<YingqiDay, "stars">) =>
  [...new Set<string>(stars)].map((key) => badges.get(key) ?? "★").join("");

const partsOf = (date: Day) => [date.slice(0, 4), date.slice(5, 7), date.slice(8, 10)].map(Number);

/** Below the number of a day: its solar term, the name of a month that begins, or the lunar day. */
export function lunarCellText({ date, term }: Pick<YingqiDay, "date" | "term">) {
  if (term) return term;
  const [year = NaN, month = NaN, day = NaN] = partsOf(date);
  if (!year || !month || !day) return "";
  const lunar = solarToLunar(year, month, day);
  return lunar.day === 1 ? `${lunarMonthCn(lunar.month, lunar.isLeap)}月` : lunarDayCn(lunar.day);
}

/** The days in their order, and how many empty cells come before them when weeks begin on Monday. */
export function gridOf(list: readonly YingqiDay[]) {
  const days = [...list].sort((one, other) => (one.date < other.date ? -1 : 1));
  const [year = 0, month = 1, day = 1] = partsOf(days[0]?.date ?? "");
  return { days, before: (new Date(year, month - 1, day).getDay() + 6) % 7 };
}
