import type { Visit } from "#/backend/call";
import { refuse } from "#/backend/failure";
import { sendMail } from "#/backend/outbox";
import { digest, newCode } from "#/backend/secrets";
import { limits } from "#/contract/limits";
import { countAttempt } from "./attempts";
import { findUser } from "./users";

/** Of all phones together. */
const codesKept = 10_000;

/** Who has asked for the most from one address loses the oldest, so that nobody can push out the others' codes. */
function makeRoom({ db }: Visit) {
  const { count = 0 } = db.get<{ count: number }>("SELECT count(*) AS count FROM phone_codes") ?? {};
  if (count < codesKept) return;
  db.run(
    `DELETE FROM phone_codes WHERE (phone, caller) = (
       SELECT phone, caller FROM phone_codes WHERE address = (
         SELECT address FROM phone_codes GROUP BY address ORDER BY count(*) DESC LIMIT 1
       ) ORDER BY until LIMIT 1
     )`,
  );
}

/** Each caller has a code of their own, which nobody else can use up or replace. */
const callerOf = ({ device, address }: Visit) => device || digest(address);

export function sendPhoneCode(visit: Visit, phone: string) {
  const { db, at } = visit;
  const code = newCode();
  makeRoom(visit);
  db.run(
    "INSERT OR REPLACE INTO phone_codes (phone, caller, code_hash, until, address) VALUES (?, ?, ?, ?, ?)",
    phone,
    callerOf(visit),
    digest(phone + code),
    at + limits.codeMinutes * 60_000,
    digest(visit.address),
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
export function isPhoneCode(visit: Visit, phone: string, code: string) {
  const { db, at } = visit;
  const forgetAttempts = countAttempt(visit, `phone ${phone}`, findUser(db, { by: "phone", name: phone }));
  const caller = callerOf(visit);
  db.run("UPDATE phone_codes SET tries = tries + 1 WHERE phone = ? AND caller = ?", phone, caller);
  const found = db.get(
    "SELECT 1 FROM phone_codes WHERE phone = ? AND caller = ? AND code_hash = ? AND until > ? AND tries <= ?",
    phone,
    caller,
    digest(phone + code),
    at,
    limits.codeTries,
  );
  if (found) forgetAttempts();
  return found !== undefined;
}

export const refuseCode = () => refuse("验证码错误或已过期", "The code is wrong or no longer valid.");

export const forgetPhoneCode = ({ db }: Visit, phone: string) =>
  db.run("DELETE FROM phone_codes WHERE phone = ?", phone);
