/*
 * Checks requests about talismans and charms and hands them on with the user; drawing, sharing and
 * looking back happen in the functions called.
 */
import * as v from "valibot";
import { digits, id, text, whole } from "#/backend/checks";
import { ownedCharms } from "#/backend/drift/keepsakes";
import { route } from "#/backend/route";
import { charmCollection } from "#/backend/talismans/charms";
import {
  drawTalisman,
  drawTalismanForOther,
  earlierTalismans,
  shareTalisman,
  todaysTalisman,
  todaysTalismanForOther,
} from "#/backend/talismans/talismans";

/**
 * The body may be missing altogether, and so may either field.
 */
const wish = v.optional(
  v.object({
    pattern_type: v.optional(v.picklist(["peace", "wealth", "health", "love", "career", "fortune"])),
    replace: v.optional(v.boolean()),
  }),
);
/**
 * The name is measured twice: up to 200 as sent, then 1 to 30 once trimmed. Thirty letters with
 * spaces around them pass, spaces alone don't. The birth fields are optional one by one, so a year
 * without a month passes here.
 */
const recipient = v.object({
  recipient_name: v.pipe(text(200), v.trim(), v.nonEmpty(), v.maxLength(30)),
  recipient_birth_year: v.optional(whole(1900, 2100)),
  recipient_birth_month: v.optional(whole(1, 12)),
  recipient_birth_day: v.optional(whole(1, 31)),
});
/**
 * Query values arrive as text, so the defaults are text too and go through `digits` like the rest.
 */
const part = v.object({
  limit: v.optional(digits(1, 100), "20"),
  offset: v.optional(digits(0, 1_000_000), "0"),
});

export const talismanRoutes = [
  route("GET /talismans/today", {}, (call) => todaysTalisman(call, call.user)),
  route("GET /talismans/today-for-other", {}, (call) => todaysTalismanForOther(call, call.user)),
  route("POST /talismans/draw", { body: wish }, (call) => drawTalisman(call, call.user, call.body)),
  route("POST /talismans/draw-for-other", { body: recipient }, (call) =>
    drawTalismanForOther(call, call.user, call.body),
  ),
  route("GET /talismans/history", { query: part }, (call) =>
    earlierTalismans(call, call.user, call.query.limit, call.query.offset),
  ),
  route("POST /talismans/:id/share", { params: id }, (call) =>
    shareTalisman(call, call.user, call.params.id),
  ),
  route("GET /charms/collection", {}, ({ db, user, lang }) =>
    charmCollection(ownedCharms(db, user.id), lang),
  ),
];
