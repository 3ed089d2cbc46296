import { isLuckyColor, luckyColors } from "#/content/luckyColors";
import type { Day } from "#/contract/common";
import type { WeekSignCell } from "#/contract/dailySign";
import type { DivinationRecord } from "#/contract/divination";
import type { AiDailyFortune, DailyFortune } from "#/contract/fortune";
import type { BadgeCode, BadgeMilestones } from "#/contract/gamification";
import { streakBadges } from "#/contract/rewards";
import { codeText, getCurrentLanguage, type TextKey, t, textList } from "#/locales";
import { addDays, dayKey } from "#/lore/days";
import { elementEnNames, elementKeyByCn } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import { ganzhiAxis, stemRoman } from "#/lore/romanize";
import { getCurrentJieqi, getNextJieqi } from "#/lore/solarTerms";

/** Local midnight of a day. */
export function dateOf(day: Day) {
  const [year = 0, month = 1, date = 1] = day.split("-").map(Number);
  return new Date(year, month - 1, date);
}

export interface WeekDay {
  date: Day;
  status: "signed" | "missed" | "today" | "ahead";
}

/** The week of `today` from Sunday on; days that the backend says nothing about count as missed. */
export function weekOf(today: Day, cells: readonly WeekSignCell[], isDone: boolean): WeekDay[] {
  const start = dateOf(today);
  const sunday = addDays(start, -start.getDay());
  return Array.from({ length: 7 }, (_, i) => {
    const date = dayKey(addDays(sunday, i));
    const cell = cells.find((cell) => cell.date === date)?.status;
    if (cell === "signed" || cell === "repaired" || (isDone && date === today))
      return { date, status: "signed" };
    if (date === today) return { date, status: "today" };
    return { date, status: date > today || cell === "future" ? "ahead" : "missed" };
  });
}

/** What the next badge of the streak still asks for; `total` counts all check-ins ever. */
export function progressText(badges: BadgeMilestones | undefined, streak: number, total: number) {
  const ahead = streakBadges.find(({ goal }) => goal > streak);
  const next = badges ? badges.next : ahead && { code: ahead.code, need_days: ahead.goal - streak };
  if (!next) return t("home.badgeAllUnlocked", { total });
  const name = codeText("gamification.badges", `${next.code}.name`);
  return t("home.badgeProgress", { streak, days: next.need_days, name });
}

export const isStreakBadge = (code: BadgeCode) => streakBadges.some((badge) => badge.code === code);

/** The parts of the page as it calls them, by the answer that each comes with. */
const partNames: [load: string, part: string, name: TextKey][] = [
  ["main", "sign", "daily.fateBookTitle"],
  ["main", "fortune", "daily.fortuneBookTitle"],
  ["streak", "week", "daily.weekTitle"],
  ["own", "reading", "home.aiFortuneTitle"],
  ["drawn", "stick", "home.signSectionTitle"],
  ["drawn", "talisman", "home.talisman"],
  ["calendar", "almanac", "home.todayYiJi"],
];

/** What could not be asked for and isn't there from earlier either. */
export const missingParts = (loads: Record<string, { state: string; data?: object }>) =>
  partNames.flatMap(([load, part, name]) => {
    const { state, data } = loads[load] ?? {};
    const isMissing =
      state === "failed" && (data as Record<string, unknown> | undefined)?.[part] === undefined;
    return isMissing ? [name] : [];
  });

/** The solar term that rules today, and the way to the next one. */
export function termsOfToday() {
  const { zh, nameKey, icon } = getCurrentJieqi();
  const next = getNextJieqi();
  const name = t(next.nameKey);
  const isStarting = next.days === 0;
  return {
    name: zh,
    label: t(nameKey),
    icon,
    /** It begins today: the countdown says so and names it. */
    isStarting,
    countdown: isStarting
      ? t("home.jieqiToday", { name })
      : t("home.jieqiCountdown", { name, days: next.days }),
    countdownIcon: isStarting ? next.icon : "⏳",
    countdownTo: next.zh,
  };
}

/** What a drawn stick promises, for the look of its seal. */
export function luckOf({ poem }: DivinationRecord) {
  const level = poem?.luck_level ?? "";
  return level.includes("上") ? "good" : level.includes("下") ? "bad" : "mid";
}

export function rarityOf({ rarity, is_ill_omen }: DivinationRecord): TextKey | undefined {
  if (rarity === "天") return "divination.rarityBadgeSr";
  if (rarity === "妙") return "divination.rarityBadgeRare";
  return is_ill_omen ? "divination.rarityBadgeIllOmen" : undefined;
}

const colorNames = new Map([
  ["#C4A882", "檀棕"],
  ["#85A77D", "松绿"],
  ["#E8C547", "明黄"],
  ["#85A8C5", "天青"],
  ["#E8A04F", "暖橙"],
  ["#D4A5B5", "浅梅"],
  ["#E74C3C", "朱砂红"],
  ["#E67E22", "琥珀橙"],
  ["#F1C40F", "流金黄"],
  ["#27AE60", "翠竹绿"],
  ["#16A085", "碧波青"],
  ["#3498DB", "琉璃蓝"],
  ["#9B59B6", "紫晶"],
  ["#EC7DA8", "桃花粉"],
  ["#FFFFFF", "素白"],
  ["#2C3E50", "墨蓝"],
  ["#D4AC0D", "赤金"],
  ["#BDC3C7", "银灰"],
  ["#95A5A6", "青灰"],
  ["#8D6E63", "檀木棕"],
]);

/** The lucky color, given as a hex value or by name. Only `hex` may stand in a style. */
export function parseColor(text?: string | null) {
  const given = text?.trim();
  if (!given) return undefined;
  const hex = given.toUpperCase();
  if (isLuckyColor(hex) && isEnLang(getCurrentLanguage())) return { hex: given, name: t(luckyColors[hex]) };
  const name = colorNames.get(hex);
  if (name) return { hex: given, name };
  if (/^#([\da-f]{3}|[\da-f]{6})$/i.test(given)) return { hex: given, name: given };
  const row = [...colorNames].find(([hex, color]) => color === given || given.includes(hex));
  return { hex: row?.[0] ?? "#C4A882", name: given };
}

const dimensions = [
  { key: "career", part: "score_career", mark: "💼", label: "home.career", color: "#C4A882" },
  { key: "wealth", part: "score_wealth", mark: "💰", label: "home.wealth", color: "#E8C547" },
  { key: "love", part: "score_love", mark: "❤️", label: "home.love", color: "#D4A5B5" },
  { key: "health", part: "score_health", mark: "🌿", label: "home.health", color: "#85A77D" },
] as const;

/** The parts of life that the fortune gives a score, 0 to 100. */
export const dimensionsOf = (fortune: Partial<DailyFortune>) =>
  dimensions.flatMap(({ part, label, ...rest }) => {
    const score = fortune[part];
    return typeof score === "number" ? [{ ...rest, label: t(label), score: Math.round(20 * score) }] : [];
  });

/** "丙火 · 庚午", "Bing Fire · Geng-Wu": whose chart the reading was written for, and which day. */
export function readingTag(context: Partial<AiDailyFortune["astro_context"]>, language: string) {
  const { day_master: stem, day_master_element_cn: element = "", ganzhi_day: pair } = context;
  if (!stem) return "";
  const key = elementKeyByCn(element);
  const own = isEnLang(language) && key ? `${stemRoman(stem, "en")} ${elementEnNames[key]}` : stem + element;
  return [own, pair && ganzhiAxis(pair, language)].filter(Boolean).join("\u00a0· ");
}

export const solarDateText = (day: Day) => {
  const date = dateOf(day);
  const weekday = textList("home.weekday")[date.getDay()];
  return t("home.solarDate", { month: date.getMonth() + 1, day: date.getDate(), weekday });
};
