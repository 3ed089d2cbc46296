/** Longer chapters open with their first section only. */
const foldedFrom = 12_000;

export const foldedAtFirst = (charCount: number, sections: readonly { key: string }[]) =>
  new Set(charCount > foldedFrom ? sections.slice(1).map(({ key }) => key) : []);

export const anchorOf = (key: string) => `sec-${key.replace(/[^0-9A-Za-z\u4E00-\u9FFF]/g, "-")}`;

/** 12345 characters are 12.3 thousand. */
export const thousands = (count: number) => Math.round(count / 100) / 10;

/** Verses are written in bold type side by side, and read one below the other. */
export const linesOf = (text: string) =>
  text.replaceAll("** **", "**\n**").replaceAll(" ·", "\u00a0·").split("\n");
