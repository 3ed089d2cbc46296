import { expect, test } from "vitest";
import { noBirth } from "#/backend/accounts/births";
import { natalChart } from "#/backend/chart/natal";
import type { Lang } from "#/contract/common";
import type { ReportKind, Subject } from "./desk";
import { writers } from "./writers";

/** Forty people of all ages; some don't know their hour. */
const readers = (kind: ReportKind, lang: Lang): Subject[] =>
  Array.from({ length: 40 }, (_, i) => {
    const birth = {
      ...noBirth,
      id: i,
      year: 1948 + ((i * 11) % 62),
      month: 1 + ((i * 5) % 12),
      day: 1 + ((i * 7) % 28),
      hour: i % 8 === 3 ? null : (i * 7) % 24,
      gender: i % 2 ? ("female" as const) : ("male" as const),
    };
    return {
      user_id: i + 1,
      kind,
      year: kind === "fortune" ? 2027 : 0,
      lang,
      tier: kind === "edition" ? "full" : "",
      nickname: `Reader ${i}`,
      birth,
      chart: natalChart({ ...birth, timeZone: null }),
      at: Date.parse("2026-12-23T04:00:00Z"),
    };
  });

/** Names, dates and single words are no sentences. */
function sentencesIn(value: unknown): string[] {
  if (typeof value === "string")
    return value
      .split(/[。！？\n]|[.!?](?=\s|$)/)
      .map((text) => text.replace(/[*#「」“”"]/g, "").trim())
      .filter((text) => (/\p{Script=Han}/u.test(text) ? text.length > 8 : text.split(" ").length > 4));
  return value && typeof value === "object" ? Object.values(value).flatMap(sentencesIn) : [];
}

const kinds = Object.entries(writers) as [ReportKind, NonNullable<(typeof writers)[ReportKind]>][];

test.each(kinds.flatMap(([kind, write]) => (["zh", "en"] as const).map((lang) => ({ kind, lang, write }))))(
  "$kind in $lang: nobody reads a sentence twice",
  ({ kind, lang, write }) => {
    const books = readers(kind, lang).map((reader) => sentencesIn(write(reader).at(-1)));
    for (const book of books) {
      expect(book.length).toBeGreaterThan(10);
      expect(book.filter((sentence, at) => book.indexOf(sentence) !== at)).toEqual([]);
    }
  },
);
