export interface ProseBlock {
  t: "h3" | "quote" | "p" | "rule";
  text: string;
}

const heading = /^#{2,6}(?!#)\s*(.*[^\s#].*?)[\s#]*$/;
const opensWithBook = /^《[^》]{1,30}》/;
const namesBook = /《[^》]{1,30}》/;

/** A text as it is stored, one block a line. */
export function textToProseBlocks(text: string | null | undefined): ProseBlock[] {
  return (text ?? "")
    .split(/\r\n|\r|\n/)
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => {
      const title = heading.exec(line)?.[1];
      if (title) return { t: "h3", text: title };
      const quotes = opensWithBook.test(line) || (namesBook.test(line) && /[曰云]/.test(line));
      return { t: quotes ? "quote" : "p", text: line };
    });
}
