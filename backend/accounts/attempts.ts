import type { Visit } from "#/backend/call";
import { Failure } from "#/backend/failure";

const freeTries = 5;
const longestWait = 15 * 60_000;

/**
 * Counts a try before its password is looked at, so that many at once gain nothing. After five wrong ones
 * each further one has to wait, twice as long every time.
 */
export function countAttempt({ db, at }: Visit, account: string) {
  const past = db.get<{ failures: number; last_at: number }>(
    "SELECT failures, last_at FROM failed_sign_ins WHERE account = ?",
    account,
  );
  const extra = (past?.failures ?? 0) - freeTries;
  const wait = extra < 0 ? 0 : Math.min(longestWait, 30_000 * 2 ** extra);
  const passed = at - (past?.last_at ?? 0);
  if (passed >= 0 && passed < wait) {
    const seconds = Math.ceil((wait - passed) / 1000);
    throw new Failure(429, {
      zh: `密码错误次数过多，请 ${seconds} 秒后再试`,
      en: `Too many wrong passwords. Please try again in ${seconds} seconds.`,
    });
  }
  db.run(
    `INSERT INTO failed_sign_ins (account, failures, last_at) VALUES (?, 1, ?)
     ON CONFLICT DO UPDATE SET failures = failures + 1, last_at = excluded.last_at`,
    account,
    at,
  );
}

export const forgetAttempts = ({ db }: Visit, account: string) =>
  db.run("DELETE FROM failed_sign_ins WHERE account = ?", account);
