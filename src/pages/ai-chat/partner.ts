import { aiChatApi } from "#/app/api/chat";
import { getReportQaChapterMeta } from "#/components/reportChapters";
import type { Read } from "#/platform/routes";

export type Partner =
  | { kind: "mascot" }
  | { kind: "book"; source: string; chapter: string; about: ReturnType<typeof getReportQaChapterMeta> }
  | { kind: "person"; id: string; name: string };

type Values = Read<"pages/ai-chat/index">;

/** Whom the page's address asks for, or the mascot when that is nobody. */
export function partnerOf({ type, source, chapter = "", session_id, ...person }: Values): Partner {
  const { celeb_id = "", celeb_name = "" } = person;
  if (type === "report_qa")
    return {
      kind: "book",
      source: source || "fate_book_x2",
      chapter,
      about: getReportQaChapterMeta(chapter),
    };
  if (type === "rerod" || !(Number(session_id) || celeb_id)) return { kind: "mascot" };
  return { kind: "person", id: celeb_id, name: celeb_name.trim() };
}

export const newSession = (partner: Partner) => {
  if (partner.kind === "mascot") return aiChatApi.createSession({ type: "rerod" });
  if (partner.kind === "person") return aiChatApi.createSession({ celeb_id: partner.id });
  const { source, chapter } = partner;
  return aiChatApi.createSession({ type: "report_qa", source, chapter: chapter || undefined });
};
