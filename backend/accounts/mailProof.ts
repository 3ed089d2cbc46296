/*
 * Proves that a user can read mail at their address, by a link that carries a random token. Asking
 * stores the token's digest with the user and the address and mails the token itself; opening the
 * link looks the digest up and marks the address as verified.
 */
import type { Visit } from "#/backend/call";
import { dayLength } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { sendMail } from "#/backend/outbox";
import { digest, newToken } from "#/backend/secrets";
import type { User } from "./users";

/** Sends a link, and answers whether none was needed. */
export function askForMailProof(visit: Visit, user: User) {
  const { db, at, origin } = visit;
  if (!user.email) refuse("此账号没有邮箱", "This account has no email address.");
  if (user.email_verified) return true;
  const token = newToken();
  // Leaves one link for each user: asking again ends the earlier one, even if its mail arrives
  // later.
  db.run("DELETE FROM email_links WHERE user_id = ?", user.id);
  db.run(
    "INSERT INTO email_links (token_hash, user_id, email, until) VALUES (?, ?, ?, ?)",
    digest(token),
    user.id,
    user.email,
    at + dayLength,
  );
  const link = `${origin}/api/v1/auth/email/verify?token=${token}`;
  sendMail(
    visit,
    user.email,
    { zh: "验证你的云篆观星邮箱", en: "Verify your email address for Lumivar" },
    {
      zh: `请在 24 小时内打开此链接完成验证：\n${link}`,
      en: `Please open this link within 24 hours to verify your address:\n${link}`,
    },
  );
  return false;
}

/** Good until its day is over: a second tap, or a mail program that looks first, must not spoil it. */
export function useMailLink({ db, at }: Visit, token: string) {
  const link = db.get<{ user_id: number; email: string }>(
    "SELECT user_id, email FROM email_links WHERE token_hash = ? AND until > ?",
    digest(token),
    at,
  );
  // The address must still be the one the link was sent to, so a link for a former address changes
  // no row and answers false. The update doesn't ask whether the flag is set already, so a second
  // use succeeds too.
  return (
    link !== undefined &&
    db.run("UPDATE users SET email_verified = 1 WHERE id = ? AND email = ?", link.user_id, link.email) > 0
  );
}
