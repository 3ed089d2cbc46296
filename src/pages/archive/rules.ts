import { isLocalToday, typeOf } from "#/app/readings/records";
import type { ChartArchive } from "#/contract/chart";
import { type TextKey, t } from "#/locales";
import { addDays } from "#/lore/days";

type Entry = ChartArchive["timeline"][number];

/** The pictograph and name of an entry: a reading, or a stick. */
export const nameOf = (type: string) =>
  type === "divination" ? { mark: "🎋", label: t("archive.divinationLabel") } : typeOf(type);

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

/** What the shelf holds; the edition tells more than the short book, so its summary goes first. */
export function shelfOf({ lite, x2, annual }: ChartArchive["fate_books"]) {
  const hasNatal = lite.exists || x2.exists;
  return {
    hasNatal,
    natalSummary: (x2.exists && x2.summary) || lite.summary,
    volumes: Number(hasNatal) + Number(annual?.exists ?? false),
  };
}
