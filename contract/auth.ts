import type { AvatarValue, Ok } from "./common";

export type TokenPair = { access_token: string; refresh_token: string };

/** City by its Chinese name, time zone by its IANA name. */
export type BirthPlaceFields = {
  birth_location: string;
  birth_longitude: number;
  birth_latitude: number;
  birth_tz: string;
};

export type AcquisitionFields = {
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
  referrer?: string;
};

/** The fields a new account begins with; they are ignored when the address is known already. */
export type RegistrationFields = {
  nickname?: string;
  gender?: string;
  birth_year?: number;
  birth_month?: number;
  birth_day?: number;
  birth_hour?: number;
} & Partial<BirthPlaceFields>;

export type EmailLogin = { email: string; password: string };
export type PhoneLogin = { phone: string; code: string };
/** A code that somebody typed must be right; one that came with a link may be out of date. */
export type InvitationFields = { invite_code?: string; is_code_typed?: boolean };
export type LoginRequest = (EmailLogin | PhoneLogin) &
  InvitationFields &
  AcquisitionFields &
  RegistrationFields;

export type SocialLoginRequest = {
  id_token: string;
  nickname: string;
  avatar?: AvatarValue;
} & InvitationFields &
  AcquisitionFields &
  RegistrationFields;

/** Bonus points above 0 are the only sign of a new user. */
export type LoginResult = TokenPair & { beta_bonus_points?: number; beta_bonus_expire_days?: number };

export type AuthApi = {
  /** Sign-in and registration in one: an unknown address with profile fields makes a new account. */
  "POST /auth/login": { body: LoginRequest & EmailLogin; answer: LoginResult };
  /** `dev_code` is there for tests alone: else the code waits in the outbox. */
  "POST /auth/send-code": { body: { phone: string }; answer: { dev_code?: string } };
  "POST /auth/login-phone": { body: LoginRequest & PhoneLogin; answer: LoginResult };
  "POST /auth/apple/login": { body: SocialLoginRequest; answer: LoginResult };
  "POST /auth/google/login": { body: SocialLoginRequest; answer: LoginResult };
  "POST /auth/refresh": { body: { refresh_token: string }; answer: TokenPair };
  /** Ends the session that the token belongs to. */
  "POST /auth/logout": { body: { refresh_token: string }; answer: Ok };
  "POST /auth/email/verify-request": { answer: { already_verified: boolean } };
  /** The link in the mail; leads on to the settings page. */
  "GET /auth/email/verify": { query: { token: string }; answer: Ok };
};
