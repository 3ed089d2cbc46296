import type { Visit } from "#/backend/call";
import { refuse } from "#/backend/failure";
import { sendMail } from "#/backend/outbox";
import { digest, newCode } from "#/backend/secrets";
import { limits } from "#/contract/limits";

export function sendPhoneCode(visit: Visit, phone: string) {
  const { db, at } = visit;
  const code = newCode();
  db.run(
    "INSERT OR REPLACE INTO phone_codes (phone, code_hash, until) VALUES (?, ?, ?)",
    phone,
    digest(phone + code),
    at + limits.codeMinutes * 60_000,
  );
  sendMail(
    visit,
    phone,
    { zh: "云篆观星登录验证码", en: "Your sign-in code for Lumivar" },
    {
      zh: `${code}，${limits.codeMinutes} 分钟内有效`,
      en: `${code}, good for ${limits.codeMinutes} minutes`,
    },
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
