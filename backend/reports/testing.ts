/*
 * Supplies the report tests with made-up readers and with a way to pick the sentences out of any
 * report. The readers come from a seeded generator and a fixed time, so the same seed and count
 * give the same people on each run.
 */
import { noBirth } from "#/backend/accounts/births";
import { natalChart } from "#/backend/chart/natal";
import { mulberry32 } from "#/lore/seeds";
import type { Order, Subject } from "./desk";

const places = [
  { longitude: 121.5, latitude: 31.2, time_zone: "Asia/Shanghai" },
  { longitude: -74, latitude: 40.7, time_zone: "America/New_York" },
  { longitude: 151.2, latitude: -33.9, time_zone: "Australia/Sydney" },
  {},
];

const births = Number(process.env.BIRTHS ?? 100);

/** Readers of 3 to 95, others for each seed. Some don't know their hour or place, some gave no gender. */
export function someReaders(order: Omit<Order, "user_id">, seed: number, count = births): Subject[] {
  // Every draw advances the same generator, so adding, removing or reordering one changes the
  // readers that follow.
  const random = mulberry32(seed);
  const draw = (least: number, most: number) => least + Math.floor(random() * (most - least + 1));
  const at = Date.parse("2026-12-23T04:00:00Z");
  // One reader in eight or so has no hour, because draw(0, 7) includes both ends and only 0 gives
  // null.
  return Array.from({ length: count }, (_, i) => {
    const birth = {
      ...noBirth,
      id: i,
      year: 2026 - draw(3, 95),
      month: draw(1, 12),
      day: draw(1, 28),
      hour: draw(0, 7) ? draw(0, 23) : null,
      gender: (["female", "male", "female", "male", "other", ""] as const)[draw(0, 5)] ?? "",
      ...places[draw(0, 3)],
    };
    const chart = natalChart({ ...birth, timeZone: birth.time_zone });
    return { ...order, user_id: i + 1, nickname: `Reader ${i}`, birth, chart, at };
  });
}

/** A reader as `scripts/book.mjs` takes them. */
export const whoIs = ({ birth: { year, month, day, hour, gender }, lang }: Subject) =>
  `${lang} ${year}-${month}-${day} ${hour ?? "-"} ${gender || "-"}`;

/** Names, dates and single words are no sentences. */
export function sentencesIn(value: unknown): string[] {
  // A full stop ends a sentence only before a space or the end, so 3.5 stays whole. Chinese text
  // needs more than eight characters to count, other text more than four words.
  if (typeof value === "string")
    return value
      .split(/[。！？\n]|[.!?](?=\s|$)/)
      .map((text) => text.replace(/[*#「」“”"]/g, "").trim())
      .filter((text) => (/\p{Script=Han}/u.test(text) ? text.length > 8 : text.split(" ").length > 4));
  return value && typeof value === "object" ? Object.values(value).flatMap(sentencesIn) : [];
}
