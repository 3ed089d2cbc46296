/** In percent; a narrow column keeps room for a word, so together they may be more than the whole. */
export function colWidths(head: readonly string[], rows: readonly (readonly string[])[]) {
  const weights = head.map((cell, column) =>
    Math.sqrt(Math.max(2, cell.length, ...rows.map((row) => row[column]?.length ?? 0))),
  );
  const whole = weights.reduce((sum, weight) => sum + weight, 0) || 1;
  const least = Math.min(13, Math.floor(100 / head.length));
  return weights.map((weight) => Math.max(least, Math.round((weight / whole) * 100)));
}

/** What a card on the phone leaves for a table, in design pixels. */
const phoneWidth = 610;
const padding = 36;

/**
 * How wide a table is at least, in design pixels; nothing when it fits the phone. Many columns of single words need
 * less than others.
 */
export function tableWidth(head: readonly string[], rows: readonly (readonly string[])[], letter: number) {
  if (head.length < 4) return;
  const longest = head.map((_, column) =>
    Math.max(...[head, ...rows].map((row) => row[column]?.replaceAll("*", "").length ?? 0)),
  );
  if (longest.reduce((sum, letters) => sum + padding + letters * letter, 0) <= phoneWidth) return;
  if (head.length < 6) return head.length === 4 ? 1000 : 1250;
  return Math.min(Math.max(1000, head.length * (padding + Math.max(...longest) * letter)), 1560);
}
