import type { CultureBlock } from "#/content/library/records";
import { table } from "#/content/library/write";

/** Term, reading and meaning; in English the reading is left out where it is the same. */
type Term = readonly [zh: string, en: string, chapters?: string];

const columns = { pinyin: ["拼音", "Pinyin"], western: ["西文", "Name at its source"] } as const;

/** A table of terms that are all treated in the same chapter, unless a row says otherwise. */
export const terms = (chapter: string, reading: keyof typeof columns, ...rows: Term[]): CultureBlock => {
  const [head, headEn] = columns[reading];
  return table(
    [`术语 | ${head} | 释义 | 章`, `Term | ${headEn} | Meaning | Chapter`],
    ...rows.map(([zh, en, chapters = chapter]): [string, string] => {
      const cells = en.split(" | ");
      if (cells.length < 3) cells.splice(1, 0, zh.split(" | ")[1] ?? "");
      return [`${zh} | ${chapters}`, `${cells.join(" | ")} | ${chapters.replaceAll("、", ", ")}`];
    }),
  );
};
