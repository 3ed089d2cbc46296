/*
 * Keeps what a user wants to be notified of on which device, and lists the messages logged for
 * them. A subscription is stored as one row per channel and device, with its types joined by
 * commas, and is split up again when listed. Log entries hold their time as a number, which is put
 * into the caller's time zone on the way out.
 */
import * as v from "valibot";
import { id, text, whole } from "#/backend/checks";
import { timeAt } from "#/backend/days";
import { pageOf, pageQuery } from "#/backend/paging";
import { route } from "#/backend/route";
import type { BilingualText } from "#/contract/common";
import type { PushLog, PushSubscription, PushType } from "#/contract/push";

const pushTypes = ["daily_sign", "kin_match", "weekly_fortune", "anniversary", "recall"] as const;
/**
 * A quota of 0 is listed as inactive, while -1 counts as active like any positive number. At least
 * one type is required, because an empty list would be stored as "" and split into one empty type.
 */
const subscription = v.object({
  channel: v.pipe(text(50), v.nonEmpty()),
  device_token: text(500),
  push_types: v.pipe(v.array(v.picklist(pushTypes)), v.minLength(1), v.maxLength(pushTypes.length)),
  remaining_quota: whole(-1, 1_000_000),
});

/**
 * Keyed by `PushType`, so a new type needs a title in both languages before this compiles.
 */
const titles: Record<PushType, BilingualText> = {
  daily_sign: { zh: "今日签到提醒", en: "Time for today's check-in" },
  kin_match: { zh: "有新的契宿缘分", en: "Someone shares your stars" },
  weekly_fortune: { zh: "本周运势已更新", en: "Your week is ready" },
  anniversary: { zh: "纪念日提醒", en: "A day to remember" },
  recall: { zh: "好久不见", en: "It has been a while" },
};
const testText = { zh: "这是一条测试推送。", en: "This is a test message." };

/**
 * The row as stored, where the types are still one string.
 */
type SubscriptionRow = Omit<PushSubscription, "push_types"> & { push_types: string };

export const pushRoutes = [
  route("GET /push/subscriptions", {}, ({ db, user }) =>
    db
      .all<SubscriptionRow>("SELECT * FROM push_subscriptions WHERE user_id = ? ORDER BY id", user.id)
      .map(({ id, channel, push_types, remaining_quota }) => ({
        id,
        channel,
        push_types: push_types.split(",") as PushType[],
        is_active: remaining_quota !== 0,
        remaining_quota,
        quiet_hours: "22:00-08:00",
      })),
  ),
  route("POST /push/subscribe", { body: subscription }, ({ db, user, body }) => {
    // Or what has been switched off would stay on.
    db.run(
      "DELETE FROM push_subscriptions WHERE user_id = ? AND channel = ? AND device_token = ?",
      user.id,
      body.channel,
      body.device_token,
    );
    // Types are stored once each and sorted: recall, anniversary, recall becomes
    // "anniversary,recall". No type may contain a comma, as reading splits there.
    db.run(
      `INSERT INTO push_subscriptions (user_id, channel, device_token, push_types, remaining_quota)
       VALUES (?, ?, ?, ?, ?)`,
      user.id,
      body.channel,
      body.device_token,
      [...new Set(body.push_types)].sort().join(),
      body.remaining_quota,
    );
    return {};
  }),
  route("DELETE /push/subscribe/:id", { params: id }, ({ db, user, params }) => {
    // The user is part of the condition, so the id of somebody else's row deletes nothing. The
    // reply is the same either way.
    db.run("DELETE FROM push_subscriptions WHERE id = ? AND user_id = ?", params.id, user.id);
    return {};
  }),

  route(
    "GET /push/logs",
    { query: v.object({ ...pageQuery, push_type: v.optional(v.picklist(pushTypes)) }) },
    (call) => {
      // Null means no filter: `coalesce` then compares `push_type` with itself, which holds for
      // each row that has one.
      const type = call.query.push_type ?? null;
      const { list, total } = pageOf<Omit<PushLog, "sent_at"> & { sent_at: number }>(
        call,
        `SELECT id, title, content, push_type, status, sent_at FROM push_log
         WHERE user_id = ? AND push_type = coalesce(?, push_type) ORDER BY id DESC`,
        call.user.id,
        type,
      );
      return { items: list.map((item) => ({ ...item, sent_at: timeAt(item.sent_at, call.offset) })), total };
    },
  ),
  route(
    "POST /push/test",
    { body: v.object({ push_type: v.picklist(pushTypes) }) },
    ({ db, user, body, lang, at }) => {
      // Title and text are stored in the language of this request, so a later change of language
      // leaves old entries as they are.
      db.run(
        `INSERT INTO push_log (user_id, push_type, title, content, status, sent_at)
         VALUES (?, ?, ?, ?, 'sent', ?)`,
        user.id,
        body.push_type,
        titles[body.push_type][lang],
        testText[lang],
        at,
      );
      return {};
    },
  ),
];
