/** Of a post in the circle, before it is unfolded. */
const shortest = 60;

export const isLong = (text: string) => text.length > shortest;
export const excerpt = (text: string) =>
  // Half an English word says nothing.
  isLong(text) ? `${text.slice(0, shortest).replace(/ [a-z']+$/i, "")}…` : text;

export const entryId = (id: number) => `journal-entry-${id}`;

/** "2025-03-01T08:05:09+08:00" → "2025-03-01 08:05": by the clock of where it was written. */
export const writtenAt = (time?: string) => (time ?? "").replace("T", " ").slice(0, 16);
