/**
 * The beginning of a reading written in Markdown, in one line and without its marks. Where words are parted by
 * blanks, twice as much is kept, and no word is cut.
 */
export function previewOf(reading: string, length: number) {
  const isSpaced = /[a-z] [a-z]/i.test(reading);
  const plain = reading
    .replace(/^[ \t]*(#{1,6}\s|>|[-*]\s|-{3,}$)/gm, "")
    .replace(/[*`]|~~/g, "")
    .trim()
    // Titles end without a sign of their own.
    .replace(/([^\s。！？：；，.!?:;,…”])\s*\n\s*/g, "$1 · ")
    .replace(/\s+/g, " ")
    .replace(/([。！？：；，…]) /g, "$1");
  const most = isSpaced ? 2 * length : length;
  if (plain.length <= most) return plain;
  const start = plain.slice(0, most);
  return `${isSpaced ? start.replace(/[\s\p{P}]+\S*$/u, "") : start}…`;
}
