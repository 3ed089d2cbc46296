import { analects } from "./analects";
import { chu } from "./chu";
import { classics } from "./classics";
import { prose } from "./prose";
import { song } from "./song";
import { songs } from "./songs";
import { tang } from "./tang";

/** Where it stands, what it says, and the names that its own characters give. */
export type Row = readonly [title: string, quote: string, names: string];

const books: readonly [book: string, english: string, rows: readonly Row[]][] = [
  ["诗经", "Book of Songs", songs],
  ["楚辞", "Songs of Chu", chu],
  ["论语", "Analects", analects],
  ["", "old classic", classics],
  ["", "classical literature", prose],
  ["", "Tang poem", tang],
  ["", "Song dynasty", song],
];

export type ClassicName = { name: string; source: string; quote: string; english: string };

export const classicNames: readonly ClassicName[] = books.flatMap(([book, english, rows]) =>
  rows.flatMap(([title, quote, names]) =>
    names.split(" ").map((given) => ({
      name: given,
      source: book ? `《${book}·${title}》` : title,
      quote,
      english,
    })),
  ),
);
