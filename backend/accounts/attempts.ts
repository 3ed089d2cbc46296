import type { Visit } from "#/backend/call";
import type { Database } from "#/backend/database";
import { dayAt, dayLength } from "#/backend/days";
import { Failure } from "#/backend/failure";
import { digest } from "#/backend/secrets";
import { type User, userByInviteCode } from "./users";

type Tries = { failures: number; last_at: number };

const freeTries = 5;
const longestWait = 15 * 60_000;
/** Of one address in a day: it may be that of a whole school. */
const freeTriesOfCrowd = 50;
/** Strangers who try one account from more places than this in a day are one attacker. */
const mostPlaces = 50;

function refuseInWait({ failures, last_at }: Tries, at: number, free = freeTries) {
  const extra = failures - free;
  const wait = extra < 0 ? 0 : Math.min(longestWait, 30_000 * 2 ** extra);
  const passed = at - last_at;
  if (passed < 0 || passed >= wait) return;
  const seconds = Math.ceil((wait - passed) / 1000);
  throw new Failure(429, {
    zh: `错误次数过多，请 ${seconds} 秒后再试`,
    en: `Too many wrong tries. Please try again in ${seconds} seconds.`,
  });
}

const pastTries = (db: Database, account: string, caller: string) =>
  db.get<Tries>(
    "SELECT failures, last_at FROM failed_sign_ins WHERE account = ? AND caller = ?",
    account,
    caller,
  );

const countFailure = (db: Database, account: string, caller: string, at: number) =>
  db.run(
    `INSERT INTO failed_sign_ins (account, caller, failures, last_at) VALUES (?, ?, 1, ?)
     ON CONFLICT DO UPDATE SET failures = failures + 1, last_at = excluded.last_at`,
    account,
    caller,
    at,
  );

const crowded = () =>
  new Failure(429, {
    zh: "有人正从许多地方尝试登录这个账号。请用登录过的设备登录，或明天再试",
    en: "Somebody is trying this account from many places. Please use a device that has signed in before, or try again tomorrow.",
  });

/**
 * Counts a try before its secret is looked at, so that many at once gain nothing. After five wrong ones each
 * further one has to wait, twice as long every time. They are counted by where they come from, and on a
 * device that has signed in to the account before by themselves: no stranger can make its owner wait.
 * Answers how to forget them once one was right.
 */
export function countAttempt({ db, at, address, device }: Visit, secret: string, user: User | undefined) {
  const isKnown =
    user && device && db.get("SELECT 1 FROM devices WHERE user_id = ? AND device = ?", user.id, device);
  const account = digest(secret);
  const caller = isKnown ? device : digest(`${secret} ${address}`);
  const past = pastTries(db, account, caller);
  const lastPlace = "SELECT 1 FROM failed_sign_ins WHERE account = ? AND last_at > ? LIMIT 1 OFFSET ?";
  if (past) refuseInWait(past, at);
  else if (!isKnown && db.get(lastPlace, account, at - dayLength, mostPlaces - 1)) throw crowded();
  countFailure(db, account, caller, at);
  return () => db.run("DELETE FROM failed_sign_ins WHERE account = ? AND caller = ?", account, caller);
}

/**
 * Whoever has this invite code. Codes are short, so wrong ones slow down whoever guesses them; a right one forgives
 * none, or one's own would do. Whoever has been here for a day is counted alone; others might come in any number from
 * one address. Tries are counted for good, so this can't stand in a transaction that is refused.
 */
export function findByCode({ db, at, address }: Visit, code: string, user?: User) {
  const account = "invite code";
  const isNew = !user || at - user.created_at < dayLength;
  const callers = [
    ...(user ? [{ caller: `user ${user.id}`, free: freeTries }] : []),
    ...(isNew ? [{ caller: digest(`${address} ${dayAt(at, 0)}`), free: freeTriesOfCrowd }] : []),
  ];
  return db.transaction(() => {
    for (const { caller, free } of callers) {
      const past = pastTries(db, account, caller);
      if (past) refuseInWait(past, at, free);
    }
    const found = userByInviteCode(db, code);
    if (!found) for (const { caller } of callers) countFailure(db, account, caller, at);
    return found;
  });
}
