import type { Visit } from "#/backend/call";
import { refuse, sessionOver } from "#/backend/failure";
import { digest, hashPassword, isPassword } from "#/backend/secrets";
import { limits } from "#/contract/limits";
import { countAttempt, forgetAttempts } from "./attempts";
import { endAllSessions, openSession } from "./sessions";
import type { User } from "./users";

export function checkNewPassword(password: string, shortest: number) {
  if (password.length >= shortest && password.length <= limits.longestPassword) return;
  refuse(
    `密码需要 ${shortest} 至 ${limits.longestPassword} 个字符`,
    `The password needs ${shortest} to ${limits.longestPassword} characters.`,
  );
}

/** Answers whether the password is right; wrong ones slow down the next tries on this account. */
export async function provePassword(visit: Visit, user: User, hash: string, password: string) {
  const account = digest(`user ${user.id}`);
  visit.db.transaction(() => countAttempt(visit, account));
  const isRight = await isPassword(password, hash);
  if (isRight) forgetAttempts(visit, account);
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
  if (!(await provePassword(visit, user, password_hash, oldPassword))) {
    refuse("原密码不正确", "The old password is not right.");
  }
  const hash = await hashPassword(newPassword, visit.settings.passwordCost);
  return visit.db.transaction(() => {
    const change = "UPDATE users SET password_hash = ? WHERE id = ? AND password_hash = ?";
    // Meanwhile somebody else has changed it, or deleted the account.
    if (!visit.db.run(change, hash, user.id, password_hash)) throw sessionOver();
    endAllSessions(visit, user.id);
    return openSession(visit, user.id);
  });
}
