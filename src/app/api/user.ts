/*
 * Talks to the backend about the signed-in user and, for some answers, brings the device in step:
 * a fetched profile passes on its fortune style, changed birth data clear the cache, and a new
 * password brings new tokens. The other calls add no local step.
 */
import { forgetEarlierBirth } from "#/app/birthChange";
import { adoptFortuneStyle } from "#/app/fortuneStyle";
import { checkPair, tokens } from "#/app/session/tokens";
import type { FortuneStyle, LanguageChoice, UserUpdate } from "#/contract/user";
import { call } from "./client";

export const userApi = {
  async getMe() {
    const user = await call("GET /users/me");
    adoptFortuneStyle(user.fortune_style);
    return user;
  },
  async updateMe(body: UserUpdate) {
    const answer = await call("PATCH /users/me", { body });
    // Reached only when the PATCH has succeeded. It goes by which fields were sent, not by whether
    // their values differ: sending `birth_year` clears the cache even if the year is the same.
    if (Object.keys(body).some((field) => field === "gender" || field.startsWith("birth_")))
      forgetEarlierBirth();
    return answer;
  },
  getMyCard: () => call("GET /users/me/card"),
  getMyQrcode: () => call("GET /users/me/qrcode"),
  deleteMe: () => call("DELETE /users/me"),
  getLanguage: () => call("GET /users/me/language"),
  updateLanguage: (language: LanguageChoice) => call("PUT /users/me/language", { body: { language } }),
  getFortuneStyle: () => call("GET /users/me/fortune-style"),
  updateFortuneStyle: (style: FortuneStyle) => call("PATCH /users/me/fortune-style", { body: { style } }),
  /** All other devices are signed out; this one goes on with new tokens. */
  async updatePassword(old_password: string, new_password: string) {
    // The pair is checked before it is kept, so one that `checkPair` throws on never replaces the
    // tokens in use.
    const pair = await call("PATCH /users/me/password", { body: { old_password, new_password } });
    checkPair(pair);
    tokens.keep(pair, { renewed: true });
  },
  getBirthdayGiftStatus: () => call("GET /users/birthday-gift"),
  claimBirthdayGift: () => call("POST /users/birthday-gift"),
};
