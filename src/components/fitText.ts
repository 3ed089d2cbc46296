const isHalf = (text: string, at: number) => at > 0 && /[\uDC00-\uDFFF]/.test(text.charAt(at));

/**
 * A limit in UTF-16 units that leaves no half character. The surplus goes where it was typed, before the
 * caret, so that nothing written earlier is lost at the end.
 */
export function fitText(text: string, limit = Number.POSITIVE_INFINITY, caret = text.length) {
  const surplus = text.length - limit;
  if (surplus <= 0) return { text, caret };
  let from = Math.max(0, caret - surplus);
  if (isHalf(text, from)) from -= 1;
  const kept = text.slice(0, from) + text.slice(caret);
  const end = isHalf(kept, limit) ? limit - 1 : limit;
  return { text: kept.slice(0, end), caret: Math.min(from, end) };
}
