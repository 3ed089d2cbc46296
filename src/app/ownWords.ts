import { forgetOwnWords, keepOwnWords } from "#/locales";
import { whenSessionEnds } from "./session/session";

whenSessionEnds(forgetOwnWords);

const fields = [
  "nickname",
  "display_name",
  "reply_display_name",
  "reply_content",
  "recipient_name",
  "family_name",
  "question",
  "event",
  // On posters.
  "userNickname",
  "recipientName",
  "birthdayName",
  "matter",
];

/** These fields hold texts of the app as well: what stands beside them tells whose they are. */
const beside: Record<string, (holder: Record<string, unknown>) => boolean> = {
  content: ({ role, is_public, bottle_code, is_official }) =>
    role === "user" || is_public !== undefined || (bottle_code !== undefined && !is_official),
  message: ({ counterpart }) => counterpart !== undefined,
  keywords: ({ industry }) => industry !== undefined,
  summary: ({ kind }) => kind === "insight",
};

/**
 * Looks through what goes to the backend or comes from it for words that people have written, so that they
 * are shown as they were written. All that is sent is the user's own.
 */
export function noticeOwnWords(data: unknown, isSent = false) {
  if (typeof data !== "object" || data === null) return;
  for (const [field, value] of Object.entries(data)) {
    if (typeof value !== "string") noticeOwnWords(value, isSent);
    else if (
      fields.includes(field) ||
      (Object.hasOwn(beside, field) && (isSent || beside[field]?.(data as Record<string, unknown>)))
    )
      keepOwnWords(value);
  }
}
