/*
 * Connects the requests about drawn sticks, for oneself, for somebody else and for the collection,
 * to the functions that carry them out. Nothing is kept here; the schemas settle the shape of the
 * input before a handler sees it.
 */
import * as v from "valibot";
import { flag, id, text, whole } from "#/backend/checks";
import { route, slowRoute } from "#/backend/route";
import { returnSign, signGallery } from "#/backend/sticks/gallery";
import { drawForOther, todaysSticksForOthers } from "#/backend/sticks/others";
import { drawStick, interpretStick, todaysStick } from "#/backend/sticks/own";
import { limits } from "#/contract/limits";

/**
 * Trimming comes before the limit, so spaces around a name do not count towards it. A name of
 * nothing but spaces becomes undefined, the same as one left out.
 */
const name = v.pipe(
  text(200),
  v.trim(),
  v.maxLength(limits.nickname),
  v.transform((given) => given || undefined),
);
/**
 * Each number is held to its own range and the three are not checked together as a date, so month
 * 2 with day 31 gets past this schema.
 */
const recipient = v.object({
  recipient_birth_year: whole(1900, 2100),
  recipient_birth_month: whole(1, 12),
  recipient_birth_day: whole(1, 31),
  recipient_birth_hour: v.optional(whole(0, 23)),
  recipient_gender: v.optional(v.picklist(["male", "female"])),
  recipient_name: v.optional(name),
});

export const divinationRoutes = [
  route("GET /divinations/today", {}, (call) => todaysStick(call, call.user)),
  route("POST /divinations/draw", { query: v.object({ force_redraw: flag }) }, (call) =>
    drawStick(call, call.user, call.query.force_redraw ?? false),
  ),
  slowRoute("POST /divinations/:id/interpret", { params: id }, (call) =>
    interpretStick(call, call.user, call.params.id),
  ),
  route("GET /divinations/other/today", {}, (call) => todaysSticksForOthers(call, call.user)),
  slowRoute("POST /divinations/draw-for-other", { body: recipient }, (call) =>
    drawForOther(call, call.user, call.body),
  ),
  route("GET /divinations/collection", {}, (call) => signGallery(call, call.user)),
  route("POST /divinations/rarity-card/exchange", { body: v.object({ poem_id: whole(1, 1000) }) }, (call) =>
    returnSign(call, call.user, call.body.poem_id),
  ),
];
