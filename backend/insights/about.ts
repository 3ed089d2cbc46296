import * as v from "valibot";
import { birthOf, chartBirth, checkBirthDate } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { whole } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import type { Reader } from "#/backend/texts/answers/answer";
import { ageGroupOn, isYoung } from "#/backend/texts/readers";
import type { Subject } from "#/contract/insight";

/** The person a reading is for. Whoever has told no birth date has no chart. */
export type About = {
  /** Somebody else than the user, who is then not to be called "you". */
  isOther: boolean;
  chart?: NatalChart;
};

export const subjectChecks = {
  subject_birth_year: v.optional(whole(1, 9999)),
  subject_birth_month: v.optional(whole(1, 12)),
  subject_birth_day: v.optional(whole(1, 31)),
  subject_birth_gender: v.optional(v.picklist(["male", "female"])),
};

/** The person named in the request, else the user. */
export function aboutWhom({ db, user, today }: Visit & { user: User }, subject: Subject = {}): About {
  const { subject_birth_year: year, subject_birth_month: month, subject_birth_day: day } = subject;
  if (year === undefined && month === undefined && day === undefined) {
    const birth = chartBirth(birthOf(db, user.id));
    return { isOther: false, ...(birth && { chart: natalChart(birth) }) };
  }
  if (!year || !month || !day) refuse("请选择完整的出生日期", "Please choose the whole birth date.");
  const date = checkBirthDate({ birth_year: year, birth_month: month, birth_day: day }, today);
  const gender = subject.subject_birth_gender ?? "";
  return { isOther: true, chart: natalChart({ ...date, gender }) };
}

/** Whoever holds the phone, not the person the question is asked for. */
export const isUnder16 = ({ db, user, today }: Visit & { user: User }) =>
  isYoung(ageGroupOn(today, { birthYear: birthOf(db, user.id).year ?? undefined }));

export const readerOf = (call: Visit & { user: User }, { isOther, chart }: About): Reader => ({
  lang: call.lang,
  isOther,
  isUnder16: isUnder16(call),
  ...(chart && { stem: stemOf(chart.day) }),
});
