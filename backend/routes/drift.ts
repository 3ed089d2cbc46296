/*
 * Takes the requests for bottles, replies, reports and gift photos and hands them to the drift
 * functions with the user who calls. A photo is uploaded first and then named by its id in a
 * bottle. Uploading stores it inside one database transaction, and viewing it goes through a route
 * built by hand.
 */
import * as v from "valibot";
import { id, text, whole } from "#/backend/checks";
import { cast, todayAtSea } from "#/backend/drift/bottles";
import { answerOfficial, answerStranger, report } from "#/backend/drift/catches";
import { findPhoto, keepPhoto, photoTooLarge, refuseMorePhotos } from "#/backend/drift/photos";
import { pick } from "#/backend/drift/picking";
import { type Route, route, uploadRoute } from "#/backend/route";
import type { DriftTemplate } from "#/contract/drift";
import { limits } from "#/contract/limits";

const byline = v.optional(text(limits.bottleByline));
/**
 * The template is typed as DriftTemplate but tested just for being a string, so cast can be given
 * one that the type does not list.
 */
const bottle = v.object({
  // Whatever is wrong with these two has a code of its own.
  template: v.custom<DriftTemplate>((value) => typeof value === "string"),
  content: v.string(),
  display_name: byline,
  show_zodiac_tags: v.boolean(),
  gift_photo_id: v.optional(whole(1, Number.MAX_SAFE_INTEGER)),
});
const letter = v.object({ content: v.string(), display_name: byline });
/**
 * The whole body may be missing, and so may the code in it. The pattern lets through word
 * characters and also an empty code.
 */
const reason = v.optional(v.object({ reason_code: v.optional(v.pipe(text(40), v.regex(/^\w*$/))) }));

/** For pictures on a page, which tell nothing of who looks at them: the name alone opens it. */
const photoRoute: Route<"GET /drift/photos/:name"> = {
  operation: "GET /drift/photos/:name",
  // Added to the api directly because the answer is raw bytes under the photo's own content type.
  // An unknown name gets a bare 404 without a message.
  add: (api, { db }) =>
    api.get("/drift/photos/:name", (context) => {
      const photo = findPhoto(db, context.req.param("name"));
      return photo ? context.body(photo.bytes, 200, { "Content-Type": photo.type }) : context.body(null, 404);
    }),
};

/**
 * The source of chance is handed to pick as an argument, so another caller can put a fixed one in
 * its place.
 */
export const driftRoutes = [
  route("GET /drift/me/today", {}, (call) => todayAtSea(call, call.user)),
  route("POST /drift/bottles", { body: bottle }, (call) => cast(call, call.user, call.body)),
  route("POST /drift/pick", {}, (call) => pick(call, call.user, Math.random)),
  route("POST /drift/bottles/:id/reply", { params: id, body: letter }, (call) =>
    answerOfficial(call, call.user, call.params.id, call.body),
  ),
  route("POST /drift/bottles/:id/reply-drift", { params: id, body: letter }, (call) =>
    answerStranger(call, call.user, call.params.id, call.body),
  ),
  route("POST /drift/bottles/:id/report", { params: id, body: reason }, (call) => {
    report(call, call.user, call.params.id, call.body?.reason_code);
    return {};
  }),
  uploadRoute(
    "POST /drift/gift-photos",
    {
      field: "file",
      largest: limits.bottlePhotoBytes,
      tooLarge: photoTooLarge,
      expect: (call) => refuseMorePhotos(call, call.user),
    },
    (call, { file }) => call.db.transaction(() => keepPhoto(call, call.user, file)),
  ),
  photoRoute,
];
