import { isBetween, noDate, readTypedDate, type TypedDate } from "#/components/birthTime/typedDate";
import type { Recipient } from "#/contract/divination";
import { t } from "#/locales";
import { HourBranches } from "#/lore/hours";

/** What is typed about the person a stick is drawn for. */
export interface OtherDraft extends TypedDate {
  hour: string;
  gender: string;
  name: string;
}
export const noDraft: OtherDraft = { ...noDate, hour: "", gender: "", name: "" };

const genderOf = (gender: string) => (gender === "male" || gender === "female" ? gender : undefined);

/** Typed as a number, or as the branch that people call the hour by: 卯, 卯时. */
function hourOf(text: string) {
  const branch = HourBranches.find(({ zhi }) => text.replace(/[时時]$/, "") === zhi);
  return branch ? branch.hours[0] : text === "" ? undefined : Number(text);
}

/** Nothing when the birth can't be right. */
export function recipientOf(draft: OtherDraft, now = new Date()): Recipient | undefined {
  const date = readTypedDate(draft, now);
  const hour = hourOf(draft.hour.trim());
  if (!date || (hour !== undefined && !(Number.isInteger(hour) && isBetween(hour, 0, 23)))) return;
  return {
    recipient_birth_year: date.year,
    recipient_birth_month: date.month,
    recipient_birth_day: date.day,
    recipient_birth_hour: hour,
    recipient_gender: genderOf(draft.gender),
    recipient_name: draft.name.trim() || undefined,
  };
}

/** "生辰：1960年3月2日 · 9时 · 女", as far as it is known. */
export function birthText(person: Partial<Recipient>) {
  const { recipient_birth_hour: hour, recipient_gender: gender } = person;
  const date = {
    y: person.recipient_birth_year ?? "",
    m: person.recipient_birth_month ?? "",
    d: person.recipient_birth_day ?? "",
  };
  return [
    t("divination.otherSignBirthLine", date),
    typeof hour === "number" && t("divination.otherSignHourSuffix", { h: hour }),
    gender === "male" && t("divination.otherSignGenderMale"),
    gender === "female" && t("divination.otherSignGenderFemale"),
  ]
    .filter(Boolean)
    .join("\u00a0· ");
}
