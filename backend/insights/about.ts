import * as v from "valibot";
import { birthOf, chartBirth, checkBirthDate } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import { stemElement, stemOf } from "#/backend/chart/pairs";
import { whole } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import type { Subject } from "#/contract/insight";
import type { Gender } from "#/contract/user";

/** The person a reading is for. Whoever has told no birth date has neither chart nor elements. */
export type About = {
  /** Somebody else than the user, who is then not to be called "you". */
  isOther: boolean;
  gender: Gender | "";
  chart?: NatalChart;
  /** The element of the day stem, 0 to 4. */
  element?: number;
  /** Favorable elements, the most helpful first. */
  good: number[];
};

export const subjectChecks = {
  subject_birth_year: v.optional(whole(1, 9999)),
  subject_birth_month: v.optional(whole(1, 12)),
  subject_birth_day: v.optional(whole(1, 31)),
  subject_birth_gender: v.optional(v.picklist(["male", "female"])),
};

const seenIn = (chart: NatalChart) => ({
  chart,
  element: stemElement(stemOf(chart.day)),
  good: chart.favor.good,
});

/** The person named in the request, else the user. */
export function aboutWhom({ db, user, today }: Visit & { user: User }, subject: Subject = {}): About {
  const { subject_birth_year: year, subject_birth_month: month, subject_birth_day: day } = subject;
  if (year === undefined && month === undefined && day === undefined) {
    const record = birthOf(db, user.id);
    const birth = chartBirth(record);
    return { isOther: false, gender: record.gender, good: [], ...(birth && seenIn(natalChart(birth))) };
  }
  if (!year || !month || !day) refuse("请选择完整的出生日期", "Please choose the whole birth date.");
  const date = checkBirthDate({ birth_year: year, birth_month: month, birth_day: day }, today);
  const gender = subject.subject_birth_gender ?? "";
  return { isOther: true, gender, ...seenIn(natalChart({ ...date, gender })) };
}
