/*
 * Runs every writer in both languages for the same made-up readers and looks for repeated
 * sentences in the finished text.
 */
import { expect, test } from "vitest";
import type { ReportKind } from "./desk";
import { sentencesIn, someReaders } from "./testing";
import { writers } from "./writers";

const kinds = Object.entries(writers) as [ReportKind, NonNullable<(typeof writers)[ReportKind]>][];

test.each(kinds.flatMap(([kind, write]) => (["zh", "en"] as const).map((lang) => ({ kind, lang, write }))))(
  "$kind in $lang: nobody reads a sentence twice",
  ({ kind, lang, write }) => {
    const year = kind === "fortune" ? 2027 : 0;
    const order = { kind, lang, year, tier: kind === "edition" ? "full" : "" } as const;
    const books = someReaders(order, 7).map((reader) => sentencesIn(write(reader).at(-1)));
    for (const book of books) {
      // Without this, a book in which no sentences were found would pass.
      expect(book.length).toBeGreaterThan(10);
      // indexOf finds the first occurrence, so whatever stands at a later place is a repeat.
      expect(book.filter((sentence, at) => book.indexOf(sentence) !== at)).toEqual([]);
    }
  },
);
