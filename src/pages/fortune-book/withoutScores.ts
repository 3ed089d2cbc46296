// A number with all that is joined to it, as in 70-80 or 2026-02-14.
const numbers = String.raw`([-\d]*\d(?:\s*[-~—～至]\s*\d+)*)`;

const outOfHundred = new RegExp(String.raw`${numbers}\s*[/／]\s*100(?![\d%％])`, "g");
const inPoints = new RegExp(String.raw`${numbers}\s*分(?![\d月日年钟])`, "g");
// Only where the phrase ends: 15-30分钟 is no score.
const alone = new RegExp(
  String.raw`(?:(?:事业|财运|感情|健康|运势){1,2}\s*)?${numbers}(?=\s*(?:[，。；！？、：）,;:!?)]|\.(?!\d)|$))\s*[，,、]?`,
  "g",
);

const score = /^\d{1,3}(?:\s*[-~—～至]\s*\d{1,3})?$/;
const range = /^\d{2,3}\s*[-~—～至]\s*\d{2,3}$/;

/** The readings of a month without the scores that are woven into some: the page shows its own. */
export function withoutScores(text: string | undefined) {
  const cut = (pattern: RegExp) => (found: string, digits: string) => (pattern.test(digits) ? "" : found);
  const rest = (text ?? "")
    .replace(outOfHundred, cut(score))
    .replace(inPoints, cut(score))
    .replace(alone, cut(range))
    .replace(/[(（]\s*[)）]/g, "")
    .replace(/[，、；,;]\s*(?=[，、。！？；,;.!?])/g, "")
    .replace(/\s+(?=[，。；！？、）)：,;.!?])/g, "")
    .replace(/([\u4e00-\u9fa5])\s+(?=[\u4e00-\u9fa5])/g, "$1")
    .replace(/[ \t]{2,}/g, " ")
    .replace(/^[\s，、；,;]+/, "")
    .trim();
  return /[\u4e00-\u9fa5a-z\d]/i.test(rest) ? rest : "";
}
