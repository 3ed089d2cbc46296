import { birthPlaceFields } from "#/components/birthPlace/cities";
import { isChosen } from "#/components/birthTime/birthDate";
import type {
  EmailLogin,
  LoginRequest,
  LoginResult,
  PhoneLogin,
  RegistrationFields,
  SocialLoginRequest,
} from "#/contract/auth";
import { limits } from "#/contract/limits";
import { type TextKey, t } from "#/locales";
import type { Launch } from "#/platform/launch";
import { acquisitionOf } from "./acquisition";
import type { Form } from "./form";

/** What is still to be done before the form can be sent; nothing when it can. */
export function findMistake(form: Form): TextKey | undefined {
  const isNew = form.mode === "register";
  if (isNew && !form.agreed) return "login.agreeRequired";
  if (isNew && !isChosen(form.date)) return "login.birthRequired";
  if (isNew && !form.gender) return "login.genderRequired";
  if (form.method === "email") {
    if (!form.email.trim()) return "login.emailRequired";
    if (!form.password) return "login.passwordRequired";
    if (form.password.length < limits.passwordAtSignUp) return "login.passwordMinLength";
  } else {
    if (!form.phone.trim()) return "login.phoneRequired";
    if (!form.code.trim()) return "login.codeRequired";
  }
  if (isNew && !form.nickname.trim()) return "login.nicknameRequired";
}

/** Until something stands in each of these fields, the button waits. */
export function hasBlanks({ mode, method, email, password, phone, code, nickname }: Form) {
  const needed = method === "email" ? [email.trim(), password] : [phone.trim(), code];
  if (mode === "register") needed.push(nickname.trim());
  return needed.includes("");
}

/** Only the register form shows these fields, so only there has anybody filled them. */
function newcomerOf({ mode, nickname, gender, date, hour, city }: Form): RegistrationFields {
  if (mode !== "register") return {};
  return {
    nickname: nickname.trim(),
    gender,
    ...(isChosen(date) && { birth_year: date.year, birth_month: date.month, birth_day: date.day }),
    birth_hour: hour ?? undefined,
    ...(city && birthPlaceFields(city)),
  };
}

/** Who invited the person and where they came from; a code they typed counts before that of the link. */
function originOf({ mode, inviteCode }: Form, launch: Launch) {
  const typed = mode === "register" ? inviteCode.trim() : "";
  const invitation = typed
    ? { invite_code: typed, is_code_typed: true }
    : { invite_code: launch.query.invite_code || undefined };
  return { ...invitation, ...acquisitionOf(launch) };
}

export const emailRequest = (form: Form, launch: Launch): LoginRequest & EmailLogin => ({
  email: form.email.trim(),
  password: form.password,
  ...newcomerOf(form),
  ...originOf(form, launch),
});

export const phoneRequest = (form: Form, launch: Launch): LoginRequest & PhoneLogin => ({
  phone: form.phone.trim(),
  code: form.code.trim(),
  ...newcomerOf(form),
  ...originOf(form, launch),
});

export const socialRequest = (form: Form, launch: Launch): Omit<SocialLoginRequest, "id_token"> => ({
  ...newcomerOf(form),
  nickname: form.nickname.trim() || t("home.sameBirthTraveler"),
  avatar: form.avatar || undefined,
  ...originOf(form, launch),
});

/** "" when the sign-in brought no points. */
export function bonusText({ beta_bonus_points: points = 0, beta_bonus_expire_days: days = 0 }: LoginResult) {
  if (points <= 0) return "";
  return days > 0 ? t("login.bonusForDays", { points, days }) : t("login.bonus", { points });
}
