/*
 * Collects the Chinese letters that stand in the patterns of several backend folders and checks
 * them against a list of letter pairs. Patterns are written in simplified letters, so a
 * traditional letter that `toSimplified` leaves alone would keep them from matching.
 */
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { toSimplified } from "./letters";

const root = fileURLToPath(new URL("../../", import.meta.url));
const { pairs } = JSON.parse(readFileSync(`${root}src/locales/characters.json`, "utf8"));

test("words that people are searched for are found in traditional letters, too", () => {
  const files = ["texts/chat", "chat", "texts/care", "understanding", "drift"].flatMap((name) => {
    const folder = `${root}backend/${name}/`;
    const found = readdirSync(folder, { recursive: true, encoding: "utf8" });
    return found.filter((file) => /(?<!test)\.ts$/.test(file)).map((file) => folder + file);
  });
  // What is left without comments and texts are patterns.
  const patterns = files.map((file) =>
    readFileSync(file, "utf8").replace(/\/\/.*|\/\*[\s\S]*?\*\/|"(?:[^"\\\n]|\\.)*"/g, ""),
  );
  const letters = new Set(patterns.join("").match(/\p{Script=Han}/gu));
  const forms: string[][] = pairs.split(" ").map((pair: string) => [...pair]);
  // Entries with more than two forms are passed over. A pair counts as missed when a pattern uses
  // its first letter and the second comes back unchanged.
  const missed = forms.filter(
    ([simple = "", traditional = "", ...more]) =>
      !more.length && letters.has(simple) && toSimplified(traditional) === traditional,
  );
  expect(missed.map(([, traditional]) => traditional).join("")).toBe("");
});
