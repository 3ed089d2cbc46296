/*
 * Defines the state of the login form, its empty value, and the way to and from the draft kept on
 * the device. `toDraft` picks the few fields that may be stored, and `fromDraft` checks each of
 * them again on the way back, since stored data can have any shape. What it refuses comes back as
 * the empty value, so the result can be laid over `emptyForm`.
 */
import { isPresetAvatar } from "#/app/avatars/lookup";
import { BirthCities, type BirthCity } from "#/components/birthPlace/cities";
import { clampDay, type DateChoice } from "#/components/birthTime/birthDate";
import type { AvatarValue } from "#/contract/common";
import { limits } from "#/contract/limits";
import type { Gender } from "#/contract/user";

/**
 * Serves both as the order of the chips and as the list of values that `fromDraft` accepts.
 */
export const genders = ["male", "female", "other"] as const satisfies Gender[];

export interface Form {
  mode: "login" | "register";
  method: "email" | "phone";
  email: string;
  password: string;
  phone: string;
  code: string;
  nickname: string;
  /** "preset:…", "" while none is picked. */
  avatar: AvatarValue;
  /**
   * Its parts may be missing one by one; a registration is refused until the date is chosen.
   */
  date: DateChoice;
  /** First hour of the two-hour branch; null when it is unknown. */
  hour: number | null;
  city?: BirthCity;
  /**
   * "" until one is chosen, which `findMistake` refuses for a new account.
   */
  gender: Gender | "";
  inviteCode: string;
  agreed: boolean;
}

export const emptyForm: Form = {
  mode: "login",
  method: "email",
  email: "",
  password: "",
  phone: "",
  code: "",
  nickname: "",
  avatar: "",
  date: {},
  hour: null,
  gender: "",
  inviteCode: "",
  agreed: false,
};

/**
 * Heads the list of years and also bounds the year of a draft, so a stored year is one that the
 * list offers.
 */
const lastYear = 2024;
/** The newest first. */
export const birthYears = Array.from(
  { length: lastYear - limits.earliestBirthYear + 1 },
  (_, index) => lastYear - index,
);

/** What the device remembers of a form, without anything secret. */
export const toDraft = ({ date, gender, avatar, nickname, city }: Form) => ({
  birthYear: date.year,
  birthMonth: date.month,
  birthDay: date.day,
  gender,
  avatarChoice: avatar,
  nicknameInput: nickname,
  birthCityIdx: city ? BirthCities.indexOf(city) : -1,
});

/** Whatever an older version or another hand has stored: only what the form could hold comes back. */
export function fromDraft(draft: Record<string, unknown> = {}): Partial<Form> {
  // Takes whole numbers within both bounds and nothing else: "1990" as a string, 7.5 or a month of
  // 13 all become undefined.
  const whole = (value: unknown, first: number, last: number) =>
    Number.isInteger(value) && (value as number) >= first && (value as number) <= last
      ? (value as number)
      : undefined;
  const { avatarChoice, nicknameInput, birthCityIdx } = draft;
  // A draft without a city holds -1, which finds nothing in `BirthCities`. The index names the
  // same city only while the order of that list stays as it was.
  return {
    date: clampDay({
      year: whole(draft.birthYear, limits.earliestBirthYear, lastYear),
      month: whole(draft.birthMonth, 1, 12),
      day: whole(draft.birthDay, 1, 31),
    }),
    gender: genders.find((gender) => gender === draft.gender) ?? "",
    avatar: typeof avatarChoice === "string" && isPresetAvatar(avatarChoice) ? avatarChoice : "",
    nickname: typeof nicknameInput === "string" ? nicknameInput.slice(0, limits.nicknameAtSignUp) : "",
    city: typeof birthCityIdx === "number" ? BirthCities[birthCityIdx] : undefined,
  };
}
