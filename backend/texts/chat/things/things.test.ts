import { expect, test } from "vitest";
import * as en from "./en";
import { thingsIn } from "./things";
import * as zh from "./zh";

// A word in two lines, too long a phrase or a stray sign would leave its remarks unsaid.
test.each([["en", en] as const, ["zh", zh] as const])(
  "every word in %s finds its own remarks",
  (lang, tables) => {
    const lines = Object.values(tables).flatMap((table: string) => table.trim().split("\n"));
    const lost = lines.flatMap((line) => {
      const [words = "", ...remarks] = line.split("|").map((part) => part.trim());
      return words
        .toLowerCase()
        .split(",")
        .map((word) => word.trim())
        .filter(
          (word) =>
            thingsIn(word, lang)[0]
              ?.says.map(([remark]) => remark)
              .join() !== remarks.join(),
        );
    });
    expect(lost).toEqual([]);
  },
);
