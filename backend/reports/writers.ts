import { editionStages } from "#/backend/texts/edition/edition";
import { fateBookText } from "#/backend/texts/fateBook/fateBook";
import { fortuneBookText } from "#/backend/texts/fortuneBook/fortuneBook";
import { fusionText } from "#/backend/texts/fusion/fusion";
import type { Writers } from "./desk";

/** Who writes which report. */
export const writers: Partial<Writers> = {
  // Read in the language of each request.
  fate: (subject) => [{ zh: fateBookText(subject, "zh"), en: fateBookText(subject, "en") }],
  edition: editionStages,
  fusion: (subject) => [fusionText(subject)],
  fortune: (subject) => [fortuneBookText(subject)],
};
