/** In percent; a narrow column keeps room for a word, so together they may be more than the whole. */
export function colWidths(head: readonly string[], rows: readonly (readonly string[])[]) {
  const weights = head.map((cell, column) =>
    Math.sqrt(Math.max(2, cell.length, ...rows.map((row) => row[column]?.length ?? 0))),
  );
  const whole = weights.reduce((sum, weight) => sum + weight, 0) || 1;
  const least = Math.min(13, Math.floor(100 / head.length));
  return weights.map((weight) => Math.max(least, Math.round((weight / whole) * 100)));
}

/** How wide a table is at least, in design pixels. Many columns of single words need less than others. */
export function tableWidth(head: readonly string[], rows: readonly (readonly string[])[], letter: number) {
  if (head.length < 4) return;
  if (head.length < 6) return head.length === 4 ? 1000 : 1250;
  const letters = [head, ...rows].flat().map((text) => text.replaceAll("*", "").length);
  return Math.min(Math.max(1000, head.length * (36 + Math.max(...letters) * letter)), 1560);
}
