/** Longer chapters open with their first section only. */
const foldedFrom = 12_000;

export const foldedAtFirst = (charCount: number, sections: readonly { key: string }[]) =>
  new Set(charCount > foldedFrom ? sections.slice(1).map(({ key }) => key) : []);

export const anchorOf = (key: string) => `sec-${key.replace(/[^0-9A-Za-z\u4E00-\u9FFF]/g, "-")}`;

/** 12345 characters are 12.3 thousand. */
export const thousands = (count: number) => Math.round(count / 100) / 10;

/** Verses are written in bold type side by side, and read one below the other. */
export const linesOf = (text: string) => text.replaceAll("** **", "**\n**").split("\n");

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
