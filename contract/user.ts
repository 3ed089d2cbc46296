import type { BirthPlaceFields, TokenPair } from "./auth";
import type { Animal, AvatarValue, Ok, SunSign } from "./common";

export type Gender = "male" | "female" | "other";
export type FortuneStyle = "zen" | "warm" | "savage";
export type LanguageChoice = "zh" | "en" | "auto";

export type UserProfile = {
  id: number;
  nickname: string;
  avatar: AvatarValue;
  gender: Gender | "";
  zodiac?: SunSign;
  /** The animal of the lunar year. */
  chinese_zodiac?: Animal;
  /** Of noon while the hour is unknown. */
  moon_sign?: SunSign;
  /** Missing without an hour. */
  rising_sign?: SunSign;
  /** The three date fields are missing together, in an account made without a date. */
  birth_year?: number;
  birth_month?: number;
  birth_day?: number;
  /** First hour of the two-hour branch: 子 23, 丑 1 … 亥 21. */
  birth_hour: number | null;
  birth_zhi: string;
  birth_location?: string;
  /** Present exactly when the chart uses true solar time. */
  birth_longitude?: number;
  birth_edit_window_active: boolean;
  birth_edit_remaining_seconds: number;
  birth_hour_edit_remaining: number;
  /** "YYYY-MM-DD hh:mm:ss", local: the only time without a zone. */
  last_nickname_updated_at?: string;
  email: string | null;
  email_verified: boolean;
  discoverable: boolean;
  fortune_style: FortuneStyle;
  points: number;
  signin_streak: number;
  repair_cards: number;
  invite_code: string;
};

/** Until the year in which they reach this age, people read texts of their own. */
export const grownUpFrom = 16;
/** Until the year in which they reach this age, most go to school, and their books speak of school. */
export const atSchoolUntil = 18;

export type BirthDate = { birth_year: number; birth_month: number; birth_day: number };

/** What users change of their profile: one group of fields a request, always whole. */
export type UserUpdates = {
  avatar: { avatar: AvatarValue };
  nickname: { nickname: string };
  gender: { gender: Gender };
  birthHour: { birth_hour: number };
  birthDate: BirthDate;
  birthPlace: BirthPlaceFields;
  discoverable: { discoverable: boolean };
};
export type UserUpdate = UserUpdates[keyof UserUpdates];

export type UserCard = {
  avatar: AvatarValue;
  nickname: string;
  /** These five are missing together, in an account made without a birth date. */
  zodiac?: SunSign;
  chinese_zodiac?: Animal;
  birth_year?: number;
  birth_month?: number;
  birth_day?: number;
  birth_zhi: string;
  birth_location: string;
  collections_count: number;
  invite_code: string;
  is_admin: boolean;
};

export type UserApi = {
  "GET /users/me": { answer: UserProfile };
  "PATCH /users/me": { body: UserUpdate; answer: Ok };
  "DELETE /users/me": { answer: Ok };
  "GET /users/me/card": { answer: UserCard };
  /** A PNG as a `data:` address. */
  "GET /users/me/qrcode": { answer: { qrcode: string } };
  "GET /users/me/language": { answer: { language: LanguageChoice } };
  "PUT /users/me/language": { body: { language: LanguageChoice }; answer: { language: LanguageChoice } };
  "GET /users/me/fortune-style": { answer: { fortune_style: FortuneStyle } };
  "PATCH /users/me/fortune-style": { body: { style: FortuneStyle }; answer: { fortune_style: FortuneStyle } };
  /** Ends all sessions, that of the caller too, who goes on with the new one in the answer. */
  "PATCH /users/me/password": { body: { old_password: string; new_password: string }; answer: TokenPair };
  "GET /users/birthday-gift": { answer: { claimed_this_year: boolean } };
  "POST /users/birthday-gift": { answer: { points: number } };
};
