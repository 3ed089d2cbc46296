import type { EditionChapter, FateBookX2 } from "#/contract/collectorsEdition";
import type { Lang } from "#/contract/common";

/** Readable, while some chapters are still coming. */
export const isChapterHealing = (book?: Partial<FateBookX2>) =>
  book?.gen_status === "pending" &&
  book.report_complete === false &&
  (book.tier === "standard" || book.tier === "full");

/** Where a higher edition stands that the backend writes by itself. */
export function prewarmStage(answer?: { generating: string[]; states: Record<string, string> }) {
  const job = ["x2_standard", "x2_full"].find((key) => answer?.generating.includes(key));
  return job && (answer?.states[job] === "queued" ? "queued" : "running");
}

/** The lines of the compendium are counted in the strokes of old deeds. */
export const compendiumNum = (index: number, lang?: Lang) =>
  (lang !== "en" && "壹贰叁肆伍"[index]) || `${index + 1}`;

/** What a text ends with that has nothing more to say. */
const remarks =
  /^(本解读|仅供自我觉察|This reading is for|For self-awareness|本章宜结合|本章解读见上方要点|请结合全盘综合参看)/;

/** The text of a chapter, unless it only says its summary again. */
export function bodyOf({ summary = "", detail = "" }: Pick<EditionChapter, "summary" | "detail">) {
  const lead = summary.trim();
  const body = detail.trim();
  if (!lead || !body.startsWith(lead)) return body;
  const rest = body
    .slice(lead.length)
    .replace(/^[\s,。、]+/, "")
    .trim();
  return !rest || remarks.test(rest) ? "" : body;
}

/** The days of a countdown stand out from the words around them. */
export function splitCountdown(text: string, days: number): [before: string, after: string] {
  const at = text.indexOf(`${days}`);
  return at < 0 ? [text, ""] : [text.slice(0, at), text.slice(at + `${days}`.length)];
}
