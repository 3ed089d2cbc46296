const chineseNumber = /^\s*第\s*[\d零〇一二三四五六七八九十百千]+\s*签\s*/;
const englishNumber = /^\s*(?:poem|sign|stick|no\.?)\s*\d+\s*[·:：.．\-–—]\s*/i;

/** "第 8 签" and "第八签 上上" → "第8签 上上": the number is said once. */
export function composeSignTitle(label?: string | null, title?: string | null) {
  const name = (title ?? "").replace(chineseNumber, "").replace(englishNumber, "").trim();
  const number = (label ?? "").replace(/第\s*\d+\s*签/, (found) => found.replace(/\s/g, "")).trim();
  return name ? `${number} ${name}` : number;
}

/** "上签·火命" stands on a seal in two lines. */
export function sealLinesOf(text?: string | null, fallback = "上签") {
  const lines = (text || fallback)
    .split(/[·・.．]/)
    .map((line) => line.trim())
    .filter(Boolean);
  return lines.length ? lines.slice(0, 2) : [fallback];
}
