/*
 * Lets users see and change their own account: profile, language, style, password, card,
 * invitation code and birthday gift. A profile change covers one group of fields at a time, and
 * `update` finds the schema for it by the first field sent. Small settings are written here
 * directly, while the rest is left to the functions called.
 */
import * as v from "valibot";
import { changePassword } from "#/backend/accounts/passwords";
import { deleteUser } from "#/backend/accounts/users";
import { avatar, degrees, text, timeZone, whole } from "#/backend/checks";
import { cardOf, profileOf } from "#/backend/profile/profile";
import { updateProfile } from "#/backend/profile/update";
import { qrPicture } from "#/backend/qrPicture";
import { isGiftTaken, takeGift } from "#/backend/rewards/birthdayGift";
import { route, slowRoute } from "#/backend/route";
import { limits } from "#/contract/limits";
import type { UserUpdate, UserUpdates } from "#/contract/user";

/**
 * Groups are strict, so fields of two groups can't be mixed: nickname and gender together are
 * refused. Fields that make sense only together, like the parts of a birth date, share a group and
 * must all be sent. The mapped type asks for a schema for every group in `UserUpdates`.
 */
const groups: {
  [Group in keyof UserUpdates]: v.GenericSchema<unknown, UserUpdates[Group]> & { entries: object };
} = {
  avatar: v.strictObject({ avatar }),
  nickname: v.strictObject({ nickname: v.string() }),
  gender: v.strictObject({ gender: v.picklist(["male", "female", "other"]) }),
  birthHour: v.strictObject({ birth_hour: whole(0, 23) }),
  birthDate: v.strictObject({
    birth_year: whole(1, 9999),
    birth_month: whole(1, 12),
    birth_day: whole(1, 31),
  }),
  birthPlace: v.strictObject({
    birth_location: v.pipe(text(100), v.nonEmpty()),
    birth_longitude: degrees(180),
    birth_latitude: degrees(90),
    birth_tz: timeZone,
  }),
  discoverable: v.strictObject({ discoverable: v.boolean() }),
};
/** The group of the first field, so that a refusal can name what is wrong. */
const update = v.lazy((body): v.GenericSchema<unknown, UserUpdate> => {
  // `Object` turns null into an empty object, so a missing body has no first field, matches no
  // group and is refused by `v.never()`. A lone `birth_year` picks the birth date, and the refusal
  // is then about the missing month and day.
  const [field = ""] = Object.keys(Object(body));
  // `hasOwn` looks at the listed fields only; with `in`, a field called "toString" would match the
  // first group.
  return Object.values(groups).find(({ entries }) => Object.hasOwn(entries, field)) ?? v.never();
});
const language = v.object({ language: v.picklist(["zh", "en", "auto"]) });
const style = v.object({ style: v.picklist(["zen", "warm", "savage"]) });
const passwords = v.object({ old_password: text(limits.longestPassword), new_password: v.string() });

export const userRoutes = [
  route("GET /users/me", {}, (call) => profileOf(call, call.user)),
  route("PATCH /users/me", { body: update }, (call) => {
    updateProfile(call, call.user, call.body);
    return {};
  }),
  route("DELETE /users/me", {}, (call) => {
    deleteUser(call, call.user);
    return {};
  }),
  route("GET /users/me/card", {}, (call) => cardOf(call, call.user)),
  route("GET /users/me/qrcode", {}, ({ origin, user }) => ({
    qrcode: qrPicture(`${origin}/?invite_code=${user.invite_code}`),
  })),

  route("GET /users/me/language", {}, ({ user }) => ({ language: user.language })),
  route("PUT /users/me/language", { body: language }, ({ db, user, body }) => {
    db.run("UPDATE users SET language = ? WHERE id = ?", body.language, user.id);
    // The checked body has the very shape that the GET route replies with.
    return body;
  }),
  route("GET /users/me/fortune-style", {}, ({ user }) => ({ fortune_style: user.fortune_style })),
  route("PATCH /users/me/fortune-style", { body: style }, ({ db, user, body }) => {
    // Sent as `style`, but stored and returned as `fortune_style`.
    db.run("UPDATE users SET fortune_style = ? WHERE id = ?", body.style, user.id);
    return { fortune_style: body.style };
  }),
  slowRoute("PATCH /users/me/password", { body: passwords }, (call) =>
    changePassword(call, call.user, call.body.old_password, call.body.new_password),
  ),

  route("GET /users/birthday-gift", {}, (call) => ({ claimed_this_year: isGiftTaken(call, call.user.id) })),
  route("POST /users/birthday-gift", {}, (call) => takeGift(call, call.user)),
];
