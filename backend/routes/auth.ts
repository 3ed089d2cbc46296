/*
 * Signs people in and up by email, phone, Apple or Google, and renews, ends and verifies what
 * follows from that. One login address serves both newcomers and known users: an unknown identity
 * becomes an account if the request asks for one or comes with a proven Apple or Google token.
 * Slow proofs and hashes are awaited outside the database transactions, so whatever was read
 * before them is read again inside. The code relies on refuse throwing: nothing after a refusal
 * may run.
 */
import * as v from "valibot";
import { proveIdentity } from "#/backend/accounts/identityTokens";
import { askForMailProof, useMailLink } from "#/backend/accounts/mailProof";
import { checkNewPassword, hashForNewcomer, provePassword } from "#/backend/accounts/passwords";
import { forgetPhoneCode, isPhoneCode, refuseCode, sendPhoneCode } from "#/backend/accounts/phoneCodes";
import { endSession, openSession, renewSession } from "#/backend/accounts/sessions";
import {
  checkNickname,
  checkTypedCode,
  type Newcomer,
  readBirth,
  signIn,
  signUp,
  wantsAccount,
} from "#/backend/accounts/signUp";
import { findUser, type Identity, oneForm } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { avatar, degrees, phone, text, timeZone, whole } from "#/backend/checks";
import { refuse, sessionOver } from "#/backend/failure";
import { openRoute, route, slowOpenRoute } from "#/backend/route";
import type { Provider } from "#/backend/settings";
import type { LoginResult, SocialLoginRequest } from "#/contract/auth";
import { limits } from "#/contract/limits";

/**
 * Shortens a text that is too long instead of refusing it, so a long campaign tag can't stop
 * anybody from signing up.
 */
const cut = (length: number) =>
  v.optional(
    v.pipe(
      v.string(),
      v.transform((value) => value.slice(0, length)),
    ),
  );
const date = { birth_year: v.optional(whole(1, 9999)), birth_month: v.optional(whole(1, 12)) };
/**
 * Each part is checked on its own, so 31 February fits this shape; readBirth gets the parts
 * together.
 */
const profile = {
  ...date,
  nickname: v.optional(v.string()),
  gender: v.optional(v.picklist(["male", "female", "other", ""])),
  birth_day: v.optional(whole(1, 31)),
  birth_hour: v.optional(whole(0, 23)),
  birth_location: v.optional(text(100)),
  birth_longitude: v.optional(degrees(180)),
  birth_latitude: v.optional(degrees(90)),
  birth_tz: v.optional(timeZone),
  invite_code: v.optional(v.string()),
  is_code_typed: v.optional(v.boolean()),
  utm_source: cut(limits.utm),
  utm_medium: cut(limits.utm),
  utm_campaign: cut(limits.utm),
  referrer: cut(limits.referrer),
};
/**
 * Once a check in a pipe has failed, valibot runs no later transformation, so an address over the
 * limit never reaches oneForm. The pattern wants one @ with something on both sides and no spaces
 * or control characters; it asks for no dot, so a@b passes.
 */
const emailLogin = v.object({
  ...profile,
  email: v.pipe(
    v.string(),
    v.trim(),
    // First: a long row of accents takes half a second to put in order.
    v.maxLength(limits.email),
    v.transform(oneForm),
    v.regex(/^[^\s@\p{Cc}]+@[^\s@\p{Cc}]+$/u),
  ),
  password: v.pipe(v.string(), v.nonEmpty(), v.maxLength(limits.longestPassword)),
});
const phoneLogin = v.object({
  ...profile,
  phone,
  code: v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(limits.code)),
});
/**
 * The nickname here overrides the optional one from the profile: the field must be sent.
 */
const socialLogin = v.object({
  ...profile,
  id_token: v.pipe(v.string(), v.nonEmpty()),
  nickname: v.string(),
  avatar: v.optional(avatar),
});

const session = v.object({ refresh_token: v.string() });

/**
 * Shared by sign-up through email and phone. A missing nickname reaches checkNickname as an empty
 * text, so that function decides about it.
 */
const readNewcomer = (visit: Visit, fields: Newcomer) => ({
  fields: { ...fields, nickname: checkNickname(fields.nickname ?? "", limits.nicknameAtSignUp) },
  birth: readBirth(fields, visit, true),
});

const refuseUnknown = () =>
  refuse("账号不存在，请先注册", "There is no such account yet. Please sign up first.");

async function socialSignIn(visit: Visit, provider: Provider, by: Identity["by"], body: SocialLoginRequest) {
  // Nothing is looked up until the token has proved itself; the name that comes back, not anything
  // else in the body, identifies the account.
  const name = await proveIdentity(provider, body.id_token, visit.at);
  // Concerns newcomers alone, and stands outside the transaction so that a refusal here rolls
  // nothing back.
  if (!findUser(visit.db, { by, name })) checkTypedCode(visit, body);
  return visit.db.transaction((): LoginResult => {
    // Looked up again inside the transaction, so that finding no account and creating one are a
    // single step.
    const user = findUser(visit.db, { by, name });
    if (user) return openSession(visit, user.id);
    const nickname = checkNickname(body.nickname, limits.nickname);
    return signUp(visit, { by, name }, { ...body, nickname }, readBirth(body, visit, false), null);
  });
}

export const authRoutes = [
  slowOpenRoute("POST /auth/login", { body: emailLogin }, async ({ body, ...visit }) => {
    const identity: Identity = { by: "email", name: body.email };
    const known = findUser(visit.db, identity);
    if (known) {
      const isRight = await provePassword(visit, known, body.password, "sign in");
      return visit.db.transaction(() => {
        // Proving the password takes time, and the account may change meanwhile. If the hash is no
        // longer the one that was proved, or the user is gone, the attempt counts as a wrong
        // password.
        const isSame = findUser(visit.db, identity)?.password_hash === known.password_hash;
        // Someone who fills in the sign-up form with a known address and the right password is
        // simply signed in; this message is for the wrong password.
        if ((!isRight || !isSame) && wantsAccount(body)) {
          refuse(
            "这个邮箱已经注册过了，密码不对。请填原来的密码",
            "This address already has an account, with another password. Please enter that one.",
          );
        }
        if (!isRight || !isSame) refuse("邮箱或密码不正确", "The email address or the password isn't right.");
        return signIn(visit, known, body);
      });
    }
    if (!wantsAccount(body)) refuseUnknown();
    // The quick checks come first, so a bad nickname, birth or password is refused before the
    // costly hash is made.
    const { fields, birth } = readNewcomer(visit, body);
    checkNewPassword(body.password, limits.passwordAtSignUp);
    checkTypedCode(visit, body);
    const hash = await hashForNewcomer(visit, body.password);
    return visit.db.transaction(() => {
      // Two requests may both have found the address free before hashing. The first to get here
      // creates the account, and the second is refused.
      if (findUser(visit.db, identity))
        refuse("该邮箱已注册，请直接登录", "This address is registered. Please sign in.");
      return signUp(visit, identity, fields, birth, hash);
    });
  }),

  openRoute("POST /auth/send-code", { body: v.object({ phone }) }, ({ body, ...visit }) => {
    const code = sendPhoneCode(visit, body.phone);
    // The code travels in the answer only where the settings say so; otherwise it is left out.
    return visit.settings.showsPhoneCodes ? { dev_code: code } : {};
  }),

  slowOpenRoute("POST /auth/login-phone", { body: phoneLogin }, ({ body, ...visit }) => {
    const { db } = visit;
    // The refusal waits until the transaction has ended, because throwing inside would undo
    // whatever the check had written.
    const isRight = db.transaction(() => isPhoneCode(visit, body.phone, body.code));
    if (!isRight) refuseCode();
    const identity: Identity = { by: "phone", name: body.phone };
    const known = findUser(db, identity);
    if (!known && !wantsAccount(body)) refuseUnknown();
    if (!known) checkTypedCode(visit, body);
    return db.transaction(() => {
      // Forgotten together with the sign-in or sign-up: if readNewcomer refuses the nickname, the
      // rollback brings the code back and the person can correct the form and send it again. The
      // refusals above come before this point and leave the code alone as well.
      forgetPhoneCode(visit, body.phone);
      if (known) return signIn(visit, known, body);
      const { fields, birth } = readNewcomer(visit, body);
      return signUp(visit, identity, fields, birth, null);
    });
  }),

  slowOpenRoute("POST /auth/apple/login", { body: socialLogin }, ({ body, ...visit }) =>
    socialSignIn(visit, visit.settings.apple, "apple_id", body),
  ),
  slowOpenRoute("POST /auth/google/login", { body: socialLogin }, ({ body, ...visit }) =>
    socialSignIn(visit, visit.settings.google, "google_id", body),
  ),

  slowOpenRoute("POST /auth/refresh", { body: session }, ({ body, ...visit }) => {
    // What it ends stays ended: the refusal comes after.
    const pair = visit.db.transaction(() => renewSession(visit, body.refresh_token));
    if (!pair) throw sessionOver();
    return pair;
  }),
  openRoute("POST /auth/logout", { body: session }, ({ body, ...visit }) => {
    endSession(visit, body.refresh_token);
    return {};
  }),

  route("POST /auth/email/verify-request", {}, (call) => ({
    already_verified: askForMailProof(call, call.user),
  })),
  openRoute("GET /auth/email/verify", { query: v.object({ token: v.optional(v.string(), "") }) }, (call) => {
    // A missing token is passed on as well instead of failing the query check, so whoever opens
    // the link from a mail lands on the settings page either way.
    const isVerified = useMailLink(call, call.query.token);
    const Location = `/pages/settings/index?verified=${isVerified ? 1 : 0}`;
    return new Response(null, { status: 302, headers: { Location } });
  }),
];
