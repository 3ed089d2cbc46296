/** In percent; a narrow column keeps room for a word, so together they may be more than the whole. */
export function colWidths(head: readonly string[], rows: readonly (readonly string[])[]) {
  const weights = head.map((cell, column) =>
    Math.sqrt(Math.max(2, cell.length, ...rows.map((row) => row[column]?.length ?? 0))),
  );
  const whole = weights.reduce((sum, weight) => sum + weight, 0) || 1;
  return weights.map((weight) => Math.max(13, Math.round((weight / whole) * 100)));
}

/** How wide a table is at least, in design pixels, by its columns. */
export const tableWidth = (columns: number) =>
  columns < 4 ? undefined : columns === 4 ? 1000 : columns === 5 ? 1250 : 1560;
