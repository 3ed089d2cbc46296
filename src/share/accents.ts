import { clampFs, closingPunct, fitFontSize, fitToBox } from "./fitting";
import { estimateTextWidth } from "./measure";

export interface AccentSegment {
  text: string;
  accent: boolean;
}

/** A line in pieces: those that stand out, and what lies between them. */
function accentSegments(line: string, accents: readonly string[]): AccentSegment[] {
  const pieces: AccentSegment[] = [];
  let from = 0;
  for (const accent of accents) {
    const at = accent ? line.indexOf(accent, from) : -1;
    if (at < 0) continue;
    pieces.push({ text: line.slice(from, at), accent: false }, { text: accent, accent: true });
    from = at + accent.length;
  }
  pieces.push({ text: line.slice(from), accent: false });
  return pieces.filter(({ text }) => text);
}

/** Lines of one shared size, each in its pieces. */
export function layoutCtaLines(lines: string[], accents: readonly string[], maxW: number, size: number) {
  const fs = fitFontSize(lines, maxW, clampFs(size));
  return { lines: lines.map((line) => accentSegments(fitToBox(line.trim(), maxW, fs), accents)), fs };
}

const breakAfterPunct = "。，；：！？、…";

/** A Chinese sentence in two halves of about the same width, broken after a punctuation mark. */
export function splitQuoteLines(text: string, maxW: number, size: number): [string, string] | null {
  if (/\s/.test(text) || estimateTextWidth(text, size) <= maxW) return null;
  const characters = [...text];
  let best: { halves: [string, string]; widest: number } | null = null;
  for (let at = 1; at < characters.length; at++) {
    if (!breakAfterPunct.includes(characters[at - 1] ?? "") || closingPunct.includes(characters[at] ?? ""))
      continue;
    const halves: [string, string] = [characters.slice(0, at).join(""), characters.slice(at).join("")];
    const widest = Math.max(...halves.map((half) => estimateTextWidth(half, size)));
    if (widest <= maxW && (!best || widest < best.widest)) best = { halves, widest };
  }
  return best?.halves ?? null;
}
