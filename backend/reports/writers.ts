import { editionStages } from "#/backend/texts/edition/edition";
import { fateBookText } from "#/backend/texts/fateBook/fateBook";
import { fortuneBookText } from "#/backend/texts/fortuneBook/fortuneBook";
import { fusionText } from "#/backend/texts/fusion/fusion";
import type { Writers, Writings } from "./desk";

/** Who writes which report. */
export const writers: Partial<Writers> = {
  // Read in the language of each request.
  fate: (subject) => [{ zh: fateBookText(subject, "zh"), en: fateBookText(subject, "en") }],
  edition: editionStages,
  fusion: (subject) => [fusionText(subject)],
  fortune: (subject) => [fortuneBookText(subject)],
};

/** With one more, all reports of a kind are written anew, each when it is next read. */
export const writings: Writings = { fate: 3, edition: 2, fortune: 3, fusion: 2 };
