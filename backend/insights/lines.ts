/*
 * Offers one route that answers a question from six lines cast by coin. The checked body goes to
 * answerQuestion together with a callback that casts the lines and has readLines compose the
 * reading.
 */
import { randomInt } from "node:crypto";
import * as v from "valibot";
import { text } from "#/backend/checks";
import { slowRoute } from "#/backend/route";
import { readLines } from "#/backend/texts/hexagrams/reading";
import type { HexagramLine } from "#/contract/insight";
import { subjectChecks } from "./about";
import { answerQuestion } from "./question";

/** Three coins for each of the six lines, the lowest first; `coin` gives 1 for its front, else 0. */
export const castLines = (coin: () => number) =>
  Array.from({ length: 6 }, () => (6 + coin() + coin() + coin()) as HexagramLine);

const asked = v.object({ question: text(500), ...subjectChecks });

/**
 * With randomInt(2) as the coin, a line is 6, 7, 8 or 9: throws of 1, 0 and 1 give 8.
 */
export const ichingRoutes = [
  slowRoute("POST /insights/iching", { body: asked }, (call) =>
    answerQuestion(call, "iching", (question, about) =>
      readLines(
        castLines(() => randomInt(2)),
        question,
        about,
        call.lang,
        `${call.user.id}`,
      ),
    ),
  ),
];
