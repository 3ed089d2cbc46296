import type { Visit } from "#/backend/call";
import { refuse, sessionOver } from "#/backend/failure";
import { hashPassword, isPassword } from "#/backend/secrets";
import { Turns } from "#/backend/turns";
import { limits } from "#/contract/limits";
import { countAttempt } from "./attempts";
import { endAllSessions, openSession } from "./sessions";
import type { User } from "./users";

export function checkNewPassword(password: string, shortest: number) {
  if (password.length >= shortest && password.length <= limits.longestPassword) return;
  refuse(
    `密码需要 ${shortest} 至 ${limits.longestPassword} 个字符`,
    `The password needs ${shortest} to ${limits.longestPassword} characters.`,
  );
}

/**
 * A hash keeps one of the four threads that also read files busy for a quarter of a second, so one stays free.
 * Newcomers have a queue of their own: no number of them keeps members out.
 */
const [members, newcomers] = [new Turns(2), new Turns(1)];

export const hashForNewcomer = ({ settings, address }: Visit, password: string) =>
  newcomers.take(address, () => hashPassword(password, settings.passwordCost));

/** Answers whether it is the user's; `use` names what it is for, and each use has tries of its own. */
export async function provePassword(visit: Visit, user: User, password: string, use: "sign in" | "change") {
  members.refuseCrowd(visit.address);
  const forgetAttempts = visit.db.transaction(() => countAttempt(visit, `${use} ${user.id}`, user));
  const isRight = await members.take(visit.address, () => isPassword(password, user.password_hash ?? ""));
  if (isRight) forgetAttempts();
  return isRight;
}

export async function changePassword(visit: Visit, user: User, oldPassword: string, newPassword: string) {
  const { password_hash } = user;
  if (!password_hash) {
    refuse(
      "此账号通过手机号、Apple 或 Google 登录，没有密码",
      "This account signs in by phone, Apple or Google and has no password.",
    );
  }
  checkNewPassword(newPassword, limits.changedPassword);
  if (newPassword === oldPassword)
    refuse("新密码不能与原密码相同", "The new password must differ from the old one.");
  if (!(await provePassword(visit, user, oldPassword, "change"))) {
    refuse("原密码不正确", "The old password isn't right.");
  }
  const hash = await members.take(visit.address, () =>
    hashPassword(newPassword, visit.settings.passwordCost),
  );
  return visit.db.transaction(() => {
    const change = "UPDATE users SET password_hash = ? WHERE id = ? AND password_hash = ?";
    // Meanwhile somebody else has changed it, or deleted the account.
    if (!visit.db.run(change, hash, user.id, password_hash)) throw sessionOver();
    endAllSessions(visit, user.id);
    return openSession(visit, user.id);
  });
}
