import { limits } from "#/contract/limits";
import type { UserProfile } from "#/contract/user";
import { type TextKey, t } from "#/locales";

const dayMs = 86_400_000;

/** "2026-03-05 08:07:00" as local time. By hand: not every phone's browser reads this form. */
function readLocalTime(text: string) {
  const parts = /^(\d{4})-(\d\d?)-(\d\d?)[ T](\d\d?):(\d\d):(\d\d)/.exec(text)?.slice(1).map(Number);
  if (!parts) return;
  const [year = 0, month = 1, day, hour, minute, second] = parts;
  return new Date(year, month - 1, day, hour, minute, second);
}

/** Until the nickname can be changed again; 0 when it can be now. */
export function nicknameDaysLeft(
  { last_nickname_updated_at: changed }: Partial<UserProfile>,
  now = new Date(),
) {
  const moment = changed && readLocalTime(changed);
  if (!moment) return 0;
  const passed = Math.max(0, Math.floor((now.getTime() - moment.getTime()) / dayMs));
  return Math.max(limits.nicknameChangeDays - passed, 0);
}

/** How long the birth date can still be changed; "" when no end is known. */
export function birthWindowText({ birth_edit_remaining_seconds: seconds = 0 }: Partial<UserProfile>) {
  if (seconds <= 0) return "";
  if (seconds >= 86_400) return t("profileDetail.birthWindowDays", { days: Math.floor(seconds / 86_400) });
  if (seconds >= 3600) return t("profileDetail.birthWindowHours", { hours: Math.floor(seconds / 3600) });
  return t("profileDetail.birthWindowHoursLess");
}

export const hourChangesLeft = ({ birth_hour_edit_remaining: left }: Partial<UserProfile>) =>
  left ?? limits.birthHourChangesPerMonth;

export interface Passwords {
  old: string;
  fresh: string;
  again: string;
}

/** The first thing that is wrong with a change of password. */
export function passwordProblem({ old, fresh, again }: Passwords): TextKey | undefined {
  if (!old) return "profileDetail.passwordOldRequired";
  if (!fresh) return "profileDetail.passwordNewRequired";
  if (fresh.length < limits.changedPassword) return "profileDetail.passwordTooShort";
  if (fresh === old) return "profileDetail.passwordSameAsOld";
  if (again !== fresh) return "profileDetail.passwordMismatch";
}
