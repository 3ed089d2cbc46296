import { julianDay } from "#/lore/days";

const dayLength = 86_400_000;
const unixEpoch = julianDay(1970, 1, 1);

/** Midnight UTC of a Gregorian date in milliseconds; `Date.UTC` would take the year 88 for 1988. */
export const utc = (year: number, month: number, day: number) =>
  (julianDay(year, month, day) - unixEpoch) * dayLength;

const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(zone: string) {
  const known = formats.get(zone);
  if (known) return known;
  const format = new Intl.DateTimeFormat("en-US", { timeZone: zone, timeZoneName: "longOffset" });
  // Zone names count in any case, so that their spellings have no end.
  if (formats.size > 1000) formats.clear();
  formats.set(zone, format);
  return format;
}

export function isTimeZone(zone: string) {
  try {
    return Boolean(formatOf(zone));
  } catch {
    return false;
  }
}

/** How far the zone's clocks were ahead of UTC at that instant, in milliseconds. */
function offsetAt(zone: string, instant: number) {
  const [, sign, hours, minutes, seconds] =
    /GMT([+-])(\d+):(\d+)(?::(\d+))?/.exec(formatOf(zone).format(instant)) ?? [];
  const length = Number(hours ?? 0) * 3600 + Number(minutes ?? 0) * 60 + Number(seconds ?? 0);
  return (sign === "-" ? -1000 : 1000) * length;
}

/** The instant at which the zone's clocks showed a time; `clock` is that time written as if it were UTC. */
export function instantOf(clock: number, zone: string) {
  const guess = clock - offsetAt(zone, clock);
  return clock - offsetAt(zone, guess);
}
