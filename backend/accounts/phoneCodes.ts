import type { Visit } from "#/backend/call";
import { Failure, refuse } from "#/backend/failure";
import { digest, newCode } from "#/backend/secrets";
import { limits } from "#/contract/limits";

/** No text message can be sent, so only whoever sits at this machine gets a code. */
export function makePhoneCode({ db, at, isSameMachine }: Visit, phone: string) {
  if (!isSameMachine) {
    throw new Failure(503, {
      zh: "本服务器无法发送短信，请使用邮箱登录",
      en: "This server cannot send text messages. Please sign in by e-mail.",
    });
  }
  const code = newCode();
  db.run(
    "INSERT OR REPLACE INTO phone_codes (phone, code_hash, until) VALUES (?, ?, ?)",
    phone,
    digest(phone + code),
    at + limits.codeMinutes * 60_000,
  );
  return code;
}

/** Counts the try for good, so it must stand in a transaction of its own. */
export function isPhoneCode({ db, at }: Visit, phone: string, code: string) {
  db.run("UPDATE phone_codes SET tries = tries + 1 WHERE phone = ?", phone);
  const found = db.get(
    "SELECT 1 FROM phone_codes WHERE phone = ? AND code_hash = ? AND until > ? AND tries <= ?",
    phone,
    digest(phone + code),
    at,
    limits.codeTries,
  );
  return found !== undefined;
}

export const refuseCode = () => refuse("验证码错误或已过期", "The code is wrong or no longer valid.");

export const forgetPhoneCode = ({ db }: Visit, phone: string) =>
  db.run("DELETE FROM phone_codes WHERE phone = ?", phone);
