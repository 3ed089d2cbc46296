import type { ProseBlock } from "./blocks";

/** The marks that readings use at the beginning of a line; the first that fits wins. */
const marks: [pattern: RegExp, block: ProseBlock["t"], before: string][] = [
  [/^-{3,}$()/, "rule", ""],
  [/^#{1,4}\s+(.*)/, "h3", ""],
  [/^>\s?(.*)/, "quote", ""],
  [/^[-*]\s+(.*)/, "p", "- "],
];

function blockOf(line: string): ProseBlock {
  for (const [pattern, t, before] of marks) {
    const found = pattern.exec(line);
    if (found) return { t, text: before + (found[1] ?? "") };
  }
  return { t: "p", text: line };
}

/** A reading, one block a line; the lines of a quotation stay together. */
export function markdownToProseBlocks(text: string | null | undefined): ProseBlock[] {
  const blocks: ProseBlock[] = [];
  let quote: ProseBlock | undefined;
  for (const line of (text ?? "").split("\n").map((line) => line.trim())) {
    const block = line ? blockOf(line) : undefined;
    if (quote && block?.t === "quote") quote.text += `\n${block.text}`;
    else {
      if (block) blocks.push(block);
      quote = block?.t === "quote" ? block : undefined;
    }
  }
  return blocks;
}
