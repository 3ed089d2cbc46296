/*
 * Reopens the changing of a birth date for one account, found by email address or, failing that,
 * by invitation code.
 */
import { limits } from "#/contract/limits";
import { findUser, oneForm, userByInviteCode } from "./accounts/users";
import type { Service } from "./call";
import { dayLength } from "./days";

/** What support does beside the running server, by command line. Not every account has an email address. */
export function runCommand({ db, now, log }: Service, [name, who = ""]: string[]) {
  // Sets the exit code without ending the process, so callers must return after it.
  const refuse = (reason: string) => {
    log(reason);
    process.exitCode = 1;
  };
  if (name !== "open-birth-date" || !who)
    return refuse(
      "Usage: node dist/server/main.js open-birth-date E-MAIL, or the invitation code of the account",
    );
  const user = findUser(db, { by: "email", name: oneForm(who) }) ?? userByInviteCode(db, who);
  if (!user) return refuse(`No account has the email address or invitation code ${who}.`);
  // Counted from now, so running it again moves the end rather than adding to it.
  const until = now() + limits.birthEditWindowDays * dayLength;
  db.run("UPDATE users SET birth_window_until = ? WHERE id = ?", until, user.id);
  log(`The birth date of ${user.nickname} can be changed until ${new Date(until).toISOString()}.`);
}
