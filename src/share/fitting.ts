import { estimateTextLines, wrap } from "./measure";

/** Nothing on a poster is smaller. */
export const posterMinFs = 16;

export const clampFs = (size: number) => Math.max(posterMinFs, size);
/** Steps of half a pixel without drift. */
const smaller = (size: number) => Math.max(posterMinFs, Math.round((size - 0.5) * 10) / 10);

type Text = string | null | undefined;
const sentenceEnds = "。；！？.;!?";
const openingPunct = "「『（【《〈〔｛“‘(";
export const closingPunct = "」』）】》〉〕｝”’，。！？；：、…·";
const isWordPart = (character: string) => /[\p{Script=Latin}\d'’.,;:!?)%-]/u.test(character);

/** One line, cut after a sentence or before a word where one ends not too far from the limit. */
export function fitToBox(text: Text, maxW: number, size: number) {
  const characters = [...(text ?? "")];
  const { fitting } = wrap(text ?? "", size, maxW, 1);
  if (fitting === characters.length) return characters.join("");
  const least = Math.max(1, Math.floor(0.4 * fitting));
  const lastWhere = (test: (character: string) => boolean) => {
    for (let at = fitting - 1; at >= least; at--) if (test(characters[at] ?? "")) return at;
    return -1;
  };
  let cut = lastWhere((character) => sentenceEnds.includes(character)) + 1 || fitting;
  if (cut === fitting) {
    const blank = lastWhere((character) => character === " ");
    if (blank >= 0) cut = blank;
  }
  return `${characters.slice(0, cut).join("")}…`;
}

/** The largest size, from `startSize` down, at which every text fits into a line. */
export function fitFontSize(texts: Text[], maxW: number, startSize: number) {
  const words = texts.filter((text): text is string => Boolean(text));
  if (!words.length || maxW <= 0) return startSize;
  let size = startSize;
  while (size > posterMinFs && words.some((text) => estimateTextLines(text, size, maxW) > 1))
    size = smaller(size);
  return size;
}

/** The lines of a paragraph; the last one ends in "…" when text was left over. */
export function wrapMeasured(text: Text, maxW: number, maxLines: number, widthOf: (line: string) => number) {
  const lines: string[] = [];
  let rest = [...(text ?? "").trim()];
  while (rest.length && lines.length < maxLines) {
    const start = tooWide(rest, maxW, widthOf);
    const end = start ? breakBefore(start) : rest.length;
    lines.push(rest.slice(0, end).join("").trimEnd());
    rest = [...rest.slice(end).join("").trimStart()];
  }
  if (rest.length && lines.length) lines.push(withEllipsis(lines.pop() ?? "", maxW, widthOf));
  return lines;
}

/** The shortest start of a text that is too wide, if any. Measuring is slow, so it is closed in on by halves. */
function tooWide(characters: string[], maxW: number, widthOf: (line: string) => number) {
  const fits = (count: number) => widthOf(characters.slice(0, count).join("").trimEnd()) <= maxW;
  let [low, high] = [1, 2];
  while (high < characters.length && fits(high)) [low, high] = [high, 2 * high];
  high = Math.min(high, characters.length);
  if (high < 2 || fits(high)) return;
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (fits(middle)) low = middle;
    else high = middle;
  }
  return characters.slice(0, high);
}

/** For lines that stand in the middle: as even as they get, with a break after a mark where one is. */
export function wrapEvenly(text: Text, maxW: number, maxLines: number, widthOf: (line: string) => number) {
  const lines = wrapMeasured(text, maxW, maxLines, widthOf);
  if (lines.length < 2 || lines.at(-1)?.endsWith("…")) return lines;
  let best = lines;
  for (let [low, high] = [maxW / 2, maxW]; high - low > 4; ) {
    const width = (low + high) / 2;
    const narrower = wrapMeasured(text, width, lines.length + 1, widthOf);
    if (narrower.length > lines.length) low = width;
    else [best, high] = [narrower, width];
  }
  return best;
}

/** Before the rest of a term such as (戊辰). */
const insideTerm = /\(\p{Script=Han}{1,3}$/u;

/** Where a line that has grown too long ends: not inside a word, nor between a word and its punctuation. */
function breakBefore(line: string[]) {
  for (let at = line.length - 1; at > 0; at--) {
    const [before = "", after = ""] = [line[at - 1], line[at]];
    const insideWord =
      (isWordPart(before) && isWordPart(after)) ||
      `${before}${after}`.includes("\u00a0") ||
      insideTerm.test(line.slice(0, at).join(""));
    // A blank stays with the word before it, and so does a dot that follows.
    if (!insideWord && after !== " " && !closingPunct.includes(after) && !openingPunct.includes(before))
      return at;
  }
  return line.length - 1;
}

function withEllipsis(line: string, maxW: number, widthOf: (line: string) => number) {
  const characters = [...line];
  let count = characters.length;
  while (count && widthOf(`${characters.slice(0, count).join("")}…`) > maxW) count -= 1;
  let end = count;
  while (end && isWordPart(characters[end - 1] ?? "") && isWordPart(characters[end] ?? "")) end -= 1;
  // A word that fills most of the line is cut all the same.
  const kept = characters.slice(0, end > 0.4 * count ? end : count).join("");
  return `${kept.replace(/[\s.,;:，、；：]+$/, "")}…`;
}
