/*
 * Answers a question by casting six lines and having `readLines` read them. `answerFirst` has its
 * say before that, and whatever it gives is sent instead of a reading.
 */
import { randomInt } from "node:crypto";
import * as v from "valibot";
import { text } from "#/backend/checks";
import { aboutWhom, readerOf, subjectChecks } from "#/backend/insights/about";
import { answerFirst } from "#/backend/insights/question";
import { keepMasterReading } from "#/backend/insights/record";
import { slowRoute } from "#/backend/route";
import { readLines } from "#/backend/texts/hexagrams/reading";
import type { HexagramLine } from "#/contract/insight";

/** Three coins for each of the six lines, the lowest first; `coin` gives 1 for its front, else 0. */
export const castLines = (coin: () => number) =>
  Array.from({ length: 6 }, () => (6 + coin() + coin() + coin()) as HexagramLine);

const asked = v.object({ question: text(500), ...subjectChecks });

export const ichingRoutes = [
  slowRoute("POST /insights/iching", { body: asked }, async (call) => {
    const { question } = call.body;
    const about = aboutWhom(call, call.body);
    // The cast sits inside the function, so coins fall only when `keepMasterReading` calls it.
    // Coins of 1, 0 and 1 make a line of 8; the range is 6 to 9.
    const read = () =>
      readLines(
        castLines(() => randomInt(2)),
        question,
        readerOf(call, about),
      );
    return answerFirst(call, question, "iching", about) ?? keepMasterReading(call, "iching", read);
  }),
];
