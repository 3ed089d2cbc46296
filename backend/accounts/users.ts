import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { dayLength } from "#/backend/days";
import { forgetMailsTo } from "#/backend/outbox";
import { newInviteCode } from "#/backend/secrets";
import type { Lang } from "#/contract/common";
import { limits } from "#/contract/limits";
import type { FortuneStyle, LanguageChoice } from "#/contract/user";
import { endAllSessions } from "./sessions";

export type User = {
  id: number;
  email: string | null;
  email_verified: 0 | 1;
  phone: string | null;
  password_hash: string | null;
  nickname: string;
  nickname_changed_at: number | null;
  avatar: string;
  discoverable: 0 | 1;
  fortune_style: FortuneStyle;
  language: LanguageChoice;
  invite_code: string;
  last_offset: number | null;
  last_lang: Lang | null;
  birth_window_until: number | null;
  announced_level: number;
  created_at: number;
};

/** What a person signs in with; the name is that of its column. */
export type Identity = { by: "email" | "phone" | "apple_id" | "google_id"; name: string };

/** An address however it is typed: keyboards write an accent as part of its letter or behind it. */
export const oneForm = (email: string) => email.trim().toLowerCase().normalize("NFC");

const lookUps: Record<Identity["by"], string> = {
  email: "SELECT * FROM users WHERE email = ?",
  phone: "SELECT * FROM users WHERE phone = ?",
  apple_id: "SELECT * FROM users WHERE apple_id = ?",
  google_id: "SELECT * FROM users WHERE google_id = ?",
};

export const findUser = (db: Database, { by, name }: Identity) => db.get<User>(lookUps[by], name);

export const userByInviteCode = (db: Database, code: string) =>
  db.get<User>("SELECT * FROM users WHERE invite_code = ? AND deleted_at IS NULL", code.trim().toUpperCase());

export function freeInviteCode(db: Database) {
  for (;;) {
    const code = newInviteCode();
    if (!db.get("SELECT 1 FROM users WHERE invite_code = ?", code)) return code;
  }
}

/** Signs the user out, frees the address and empties the sea at once; the rest is kept for a while. */
export function deleteUser(visit: Visit, { id, email, phone }: User) {
  const { db, at, settings } = visit;
  endAllSessions(visit, id);
  db.run("DELETE FROM devices WHERE user_id = ?", id);
  db.run("DELETE FROM report_jobs WHERE user_id = ?", id);
  db.run("DELETE FROM chats WHERE user_id = ?", id);
  // Strangers would go on reading these.
  db.run("DELETE FROM bottles WHERE user_id = ?", id);
  db.run("DELETE FROM catches WHERE user_id = ?", id);
  db.run("DELETE FROM bottle_photos WHERE user_id = ?", id);
  db.run("DELETE FROM phone_codes WHERE phone = ?", phone);
  db.run("DELETE FROM email_links WHERE user_id = ?", id);
  db.run(
    `UPDATE users SET deleted_at = ?, email = NULL, phone = NULL, apple_id = NULL, google_id = NULL,
     password_hash = NULL, discoverable = 0 WHERE id = ?`,
    at,
    id,
  );
  forgetMailsTo(settings, [email, phone]);
}

const eventsAtOnce = 1000;

/**
 * Everything that belongs to a user goes with the row. Answers whether there is more to erase: after a long pause
 * all of it at once would keep everybody waiting.
 */
export function eraseOldRows(db: Database, at: number) {
  db.run("DELETE FROM users WHERE deleted_at < ?", at - limits.deletedAccountDays * dayLength);
  db.run("DELETE FROM sessions WHERE refresh_until < ?", at);
  db.run("DELETE FROM phone_codes WHERE until < ?", at);
  db.run("DELETE FROM email_links WHERE until < ?", at);
  db.run("DELETE FROM failed_sign_ins WHERE last_at < ?", at - dayLength);
  db.run("DELETE FROM refused_invitations WHERE refused_at < ?", at - limits.daysAfterRefusal * dayLength);
  // Every visit begins one, and many say nothing. Older ones have been looked at before.
  db.run(
    `DELETE FROM chats WHERE created_at BETWEEN ? AND ?
     AND NOT EXISTS (SELECT 1 FROM chat_messages WHERE chat_id = chats.id)`,
    at - 30 * dayLength,
    at - dayLength,
  );
  db.run("DELETE FROM bottle_photos WHERE bottle_id IS NULL AND created_at < ?", at - dayLength);
  // As the privacy policy says.
  const events = db.run(
    "DELETE FROM events WHERE event_id IN (SELECT event_id FROM events WHERE received_at < ? LIMIT ?)",
    at - 180 * dayLength,
    eventsAtOnce,
  );
  return events === eventsAtOnce;
}
