/*
 * Turns the text of an event stream into calls of `onDelta` and one finished reply. Pieces gather
 * in `rest` until a blank line closes a block; `readBlock` then parses it, and its event decides
 * whether text is passed on, the reply is kept or an error is thrown.
 */
import type { ChatStreamEvent } from "#/contract/chat";
import type { Failure } from "#/contract/common";
import { t } from "#/locales";
import { ApiError } from "./ApiError";

export type ChatDone = Extract<ChatStreamEvent, { event: "done" }>["data"];

const fieldOf = (block: string, field: string) => {
  const line = block.split("\n").find((text) => text.startsWith(field));
  return line?.slice(field.length).trim();
};

function readBlock(block: string): { event: string; data: Record<string, unknown> } | null {
  const event = fieldOf(block, "event:");
  const data = fieldOf(block, "data:");
  // A block that lacks either field is passed over, as is one whose data is no JSON.
  if (event === undefined || data === undefined) return null;
  try {
    // JSON `null` becomes an empty object, so the reader can look up fields without checking.
    return { event, data: JSON.parse(data) ?? {} };
  } catch {
    return null;
  }
}

/** Takes the reply piece by piece, cut anywhere; `end()` gives the finished reply. */
export function chatStreamReader(onDelta: (text: string) => void) {
  let rest = "";
  let done: ChatDone | undefined;
  return {
    read(piece: string) {
      rest += piece;
      // One piece may close several blocks or none: "a\n\nb" hands over "a" and keeps "b" for the
      // next piece.
      for (let end = rest.indexOf("\n\n"); end >= 0; end = rest.indexOf("\n\n")) {
        const block = readBlock(rest.slice(0, end));
        rest = rest.slice(end + 2);
        if (block?.event === "delta") onDelta(String(block.data.t ?? ""));
        // The first finished reply stays; a later "done" does not replace it, and a later "error"
        // no longer throws.
        if (block?.event === "done") done ??= block.data as unknown as ChatDone;
        if (block?.event === "error" && !done) {
          const { message } = block.data as Partial<Failure>;
          throw new ApiError(message || t("common.replyBroken"));
        }
      }
    },
    done: () => done,
    end(): ChatDone {
      if (!done) throw new ApiError(t("common.connectionLost"));
      return done;
    },
  };
}
