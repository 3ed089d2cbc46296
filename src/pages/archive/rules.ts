import type { ChartArchive } from "#/contract/chart";
import type { TextKey } from "#/locales";
import { t } from "#/locales";
import { addDays, dayKey } from "#/lore/days";

type Entry = ChartArchive["timeline"][number];

const types = new Map<string, { mark: string; label: TextKey }>([
  ["bazi", { mark: "🏛", label: "insight.labelBazi" }],
  ["iching", { mark: "🎯", label: "insight.labelIching" }],
  ["liuyao", { mark: "📜", label: "insight.labelLiuyao" }],
  ["tarot", { mark: "🃏", label: "insight.labelTarot" }],
  ["compatibility", { mark: "💞", label: "insight.labelCompatibility" }],
  ["date_selection", { mark: "📅", label: "insight.labelDateSelection" }],
  ["naming", { mark: "✒️", label: "insight.labelNaming" }],
  ["company_naming", { mark: "🏢", label: "insight.labelCompanyNaming" }],
  ["divination", { mark: "🎋", label: "archive.divinationLabel" }],
]);

/** The pictograph and name of a reading; one of a kind that came later keeps its own name. */
export function typeOf(type: string) {
  const known = types.get(type);
  return known ? { mark: known.mark, label: t(known.label) } : { mark: "📜", label: type };
}

export const isLocalToday = (time: string, now = new Date()) => dayKey(new Date(time)) === dayKey(now);

const groups = {
  today: "archive.timelineToday",
  week: "archive.timelineThisWeek",
  earlier: "archive.timelineEarlier",
} as const satisfies Record<string, TextKey>;

/** Weeks begin on Monday. */
export function groupOf(time: string, now = new Date()): keyof typeof groups {
  if (isLocalToday(time, now)) return "today";
  return new Date(time) >= addDays(now, -((now.getDay() + 6) % 7)) ? "week" : "earlier";
}

/** The groups that have entries, each in the order given. */
export const groupsOf = (entries: Entry[]) =>
  (Object.keys(groups) as (keyof typeof groups)[])
    .map((name) => ({
      name,
      title: groups[name],
      entries: entries.filter(({ created_at }) => groupOf(created_at) === name),
    }))
    .filter((group) => group.entries.length > 0);

/** "今天 08:07" or "3/5 08:07", by the clock of the device. */
export function formatTime(time?: string, now = new Date()) {
  if (!time) return "";
  const date = new Date(time);
  const clock = [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, "0")).join(":");
  if (isLocalToday(time, now)) return t("insight.today", { time: clock });
  return `${date.getMonth() + 1}/${date.getDate()} ${clock}`;
}

/** What the shelf holds; the edition tells more than the short book, so its summary goes first. */
export function shelfOf({ lite, x2, annual }: ChartArchive["fate_books"]) {
  const hasNatal = lite.exists || x2.exists;
  return {
    hasNatal,
    natalSummary: (x2.exists && x2.summary) || lite.summary,
    volumes: Number(hasNatal) + Number(annual?.exists ?? false),
  };
}
