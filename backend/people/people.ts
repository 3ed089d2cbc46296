/*
 * Loads people and events and groups both by calendar day once, when the module is loaded. Lookups
 * by day leave the year out; a person can also be found by id. Birth charts are reckoned when
 * first asked for and then kept in memory by the person's id.
 */
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import { readDay } from "#/backend/days";
import type { CelebrityTier } from "#/contract/celebrity";
import events from "./events.json";
import people from "./people.json";

type Work = { cn: string; en: string };
/** Their own words, and where these stand. */
type Quote = { cn: string; en: string; from_cn: string; from_en: string };
export type FamousPerson = {
  id: number;
  tier: CelebrityTier;
  name_cn: string;
  name_en: string;
  /** A Gregorian day. */
  born: string;
  /** As the sources tell it, where they still count by the older calendar. */
  born_julian?: string;
  died?: number | null;
  country_cn: string;
  country_en: string;
  occupation_cn: string;
  occupation_en: string;
  era: string;
  domain: string;
  /**
   * Decides the order only between people of the same tier.
   */
  fame: number;
  works: Work[];
  /**
   * Their number matters: `sameBorn` takes only people with more than one, and `firstOf` prefers
   * them.
   */
  sources: string[];
  /** What comes to mind first, in a few words. */
  known_cn: string;
  known_en: string;
  life_cn: string;
  life_en: string;
  quote?: Quote;
};

export const famousPeople = people as FamousPerson[];
const byId = new Map(famousPeople.map((person) => [person.id, person]));
export const famousPerson = (id: number) => byId.get(id);

/**
 * 4 January becomes 104 and 31 December 1231. Days stay below 100, so no two dates share a key.
 */
const dayKey = (month: number, day: number) => 100 * month + day;
const monthAndDay = (born: string) => {
  // A date that can't be read gets key 0, which no real day has: such a person is found by id
  // only.
  const { month = 0, day = 0 } = readDay(born) ?? {};
  return dayKey(month, day);
};
/**
 * Rows of one group keep the order they have in the source.
 */
function groupedBy<Row>(rows: readonly Row[], keyOf: (row: Row) => number) {
  const groups = new Map<number, Row[]>();
  for (const row of rows) groups.set(keyOf(row), [...(groups.get(keyOf(row)) ?? []), row]);
  return groups;
}
const byDay = groupedBy(famousPeople, ({ born }) => monthAndDay(born));
const eventsByDay = groupedBy(events, ({ month, day }) => dayKey(month, day));

/**
 * The order here is the ranking, as `bornOn` sorts by position. A tier missing from the list would
 * get -1 and come first.
 */
const tiers: readonly CelebrityTier[] = ["legendary", "master", "king"];
/** The most famous first. */
export const bornOn = (month: number, day: number) =>
  [...(byDay.get(dayKey(month, day)) ?? [])].sort(
    (a, b) => tiers.indexOf(a.tier) - tiers.indexOf(b.tier) || b.fame - a.fame,
  );

/**
 * Hands out the stored list itself, unlike `bornOn`, which sorts a copy: callers must not change
 * it.
 */
export const eventsOn = (month: number, day: number) => eventsByDay.get(dayKey(month, day)) ?? [];

const charts = new Map<number, NatalChart>();
/** Nobody's hour of birth is known. */
export function chartOfFamous({ id, born }: FamousPerson): NatalChart {
  const { year = 0, month = 1, day = 1 } = readDay(born) ?? {};
  const chart = charts.get(id) ?? natalChart({ year, month, day, hour: null });
  charts.set(id, chart);
  return chart;
}
