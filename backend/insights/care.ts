import { careInstead } from "#/backend/texts/care/care";
import type { Reader } from "#/backend/texts/care/places";
import type { Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { InsightReading } from "#/contract/insight";

/** Stands in place of any tool's reading. */
export type Undrawn = InsightReading<never>;

function careReading(said: Pick<Meaning, "text" | "who" | "danger">, reader: Reader): Undrawn | undefined {
  const { danger } = said;
  if (!danger) return undefined;
  const { text, card } = careInstead({ ...said, danger }, reader);
  return { interpretation: text, ...(card.length && { crisis_resources: card }) };
}

/**
 * What a tool answers to somebody in danger instead of a reading; nothing to everybody else. It isn't kept: the
 * next one to open the history may be somebody else.
 */
export const careFor = (question: string, reader: Reader) =>
  careReading(understand(question, reader.lang), reader);

/** When only the language model was worried. */
export const careAfterAlarm = (reader: Reader) =>
  careReading({ text: "", danger: "unclear" }, reader) as Undrawn;
