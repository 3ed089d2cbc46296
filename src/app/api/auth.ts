import { tokens } from "#/app/session/tokens";
import type { EmailLogin, LoginRequest, PhoneLogin, SocialLoginRequest } from "#/contract/auth";
import { call } from "./client";

const guest = { auth: false };

/** Signing in needs no session, so a refused password is a plain failure. */
export const authApi = {
  login: (body: LoginRequest & EmailLogin) => call("POST /auth/login", { ...guest, body }),
  sendCode: (phone: string) => call("POST /auth/send-code", { ...guest, body: { phone } }),
  loginPhone: (body: LoginRequest & PhoneLogin) => call("POST /auth/login-phone", { ...guest, body }),
  appleLogin: (id_token: string, more: Omit<SocialLoginRequest, "id_token">) =>
    call("POST /auth/apple/login", { ...guest, body: { id_token, ...more } }),
  googleLogin: (id_token: string, more: Omit<SocialLoginRequest, "id_token">) =>
    call("POST /auth/google/login", { ...guest, body: { id_token, ...more } }),
  /** Nobody waits for it: without a connection the session ends on this device alone. */
  logout: () =>
    void call("POST /auth/logout", { ...guest, body: { refresh_token: tokens.refresh() } }).catch(() => {}),
  verifyEmailRequest: () => call("POST /auth/email/verify-request"),
};
