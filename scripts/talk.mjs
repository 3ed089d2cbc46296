// Prints what the mascot and the tools answer, without a language model:
//   node scripts/talk.mjs < talks.txt
// Conversations are parted by empty lines. Each begins with a language and an age, "# en 34"; then one line for each
// message. A line that begins with "coins: ", "cards: " or "day: " is a question to that tool.
import { readFileSync } from "node:fs";
import { load } from "./run.mjs";

const { answersTo } = await load("backend/talks.ts");
console.log(await answersTo(readFileSync(0, "utf8"), process.env.NOW ?? new Date().toISOString()));
