import type { Pair } from "#/backend/texts/choose";
import { analects } from "./analects";
import { chu } from "./chu";
import { classics } from "./classics";
import { prose } from "./prose";
import { song } from "./song";
import { songs } from "./songs";
import { tang } from "./tang";

export type Quotation = { source: Pair; quote: Pair };
export type ClassicName = {
  name: string;
  /** Whom it suits; anybody when it is missing. */
  gender?: "male" | "female";
  /** What both characters say together, and what else there is to know. */
  sense: Pair;
  from: Quotation;
};

const books: readonly [book: string, english: string, texts: string][] = [
  ["诗经", "Book of Songs", songs],
  ["楚辞", "Songs of Chu", chu],
  ["论语", "Analects", analects],
  ["", "", classics],
  ["", "", prose],
  ["", "Tang dynasty", tang],
  ["", "Song dynasty", song],
];

const genders: Record<string, "male" | "female"> = { m: "male", f: "female" };

/** A text holds quotations parted by empty lines: `# title | Chinese | English | author`, then one name a line. */
export const classicNames: readonly ClassicName[] = books.flatMap(([book, english, texts]) =>
  texts
    .trim()
    .split("\n\n")
    .flatMap((text) => {
      const [head = "", ...rows] = text.split("\n").map((row) => row.split(" | "));
      const [title = "", zh = "", en = "", author = ""] = head;
      const place = title.replace("# ", "");
      const source: Pair = [
        book ? `《${book}·${place}》` : place,
        [author, english].filter(Boolean).join(", "),
      ];
      const from: Quotation = { source, quote: [zh, en] };
      return rows.map(([own = "", sense = "", senseEn = ""]) => {
        const [name = "", mark] = own.split(" ");
        return { name, ...(mark && { gender: genders[mark] }), sense: [sense, senseEn] as const, from };
      });
    }),
);
