// Prints a whole book for one birth, as the app writes it, or looks for faults in many books:
//   node scripts/book.mjs edition en 1994-07-18 9 female
//   node scripts/book.mjs check 2000
import { spawnSync } from "node:child_process";
import { load } from "./run.mjs";
import { root } from "./setup.mjs";

const [kind, count = "2000"] = process.argv.slice(2);
if (kind === "check") {
  // The tests of the books take as many people of all ages as this says.
  const tests = ["edition", "fateBook", "fortuneBook", "fusion"].map((book) => `backend/texts/${book}/`);
  const env = { ...process.env, BIRTHS: count };
  const options = ["--project", "unit-service", "--testTimeout", "0"];
  const { status } = spawnSync("npx", ["vitest", "run", ...options, ...tests], {
    cwd: root,
    env,
    stdio: "inherit",
  });
  process.exit(status ?? 1);
}

const { bookOf } = await load("backend/books.ts");
console.log(bookOf(process.argv.slice(2)));
