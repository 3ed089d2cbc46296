import { getReportQaChapterMeta } from "#/components/reportChapters";
import type { Read } from "#/platform/routes";

export type Partner =
  | { kind: "mascot" }
  | { kind: "book"; source: string; chapter: string; about: ReturnType<typeof getReportQaChapterMeta> }
  | { kind: "person"; id: string; name: string };

/** Whom the page's address asks for. */
export function partnerOf({ type, source, chapter = "", celeb_id = "", celeb_name = "" }: Values): Partner {
  if (type === "rerod") return { kind: "mascot" };
  if (type === "report_qa")
    return {
      kind: "book",
      source: source || "fate_book_x2",
      chapter,
      about: getReportQaChapterMeta(chapter),
    };
  return { kind: "person", id: celeb_id, name: celeb_name.trim() };
}
type Values = Read<"pages/ai-chat/index">;
