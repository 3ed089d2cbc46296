/*
 * Answers small requests of the app itself: advertising slots and update checks get fixed replies,
 * while tracked events go to the database. A batch is checked as a whole, then keepEvents stores
 * it event by event and trims the old rows of the same sender.
 */
import * as v from "valibot";
import type { Visit } from "#/backend/call";
import { text } from "#/backend/checks";
import { openRoute } from "#/backend/route";
import { limits } from "#/contract/limits";

const event = v.object({
  event_name: v.pipe(text(100), v.nonEmpty()),
  props: v.record(v.string(), v.unknown()),
  event_id: v.pipe(text(64), v.nonEmpty()),
  session_id: text(64),
  device_id: text(64),
  device: v.literal("h5"),
  region: v.picklist(["zh", "en"]),
  ts: text(40),
});
const events = v.object({ events: v.pipe(v.array(event), v.maxLength(limits.eventsPerRequest)) });

type Event = v.InferOutput<typeof event>;

/** Bytes of what an event tells beside its name. */
const longestDetails = 2048;
/** Of each user, and of all guests together: whoever sends more pushes out the oldest. */
const eventsKept = 10_000;

function keepEvents({ db, at }: Visit, userId: number | null, events: Event[]) {
  for (const { event_id, event_name, ...details } of events) {
    // The id and the name have columns of their own; the remaining fields are kept as JSON.
    const text = JSON.stringify(details);
    // Measured in UTF-8 bytes, where a Chinese character takes three. An event that is too long is
    // skipped without an error, and the rest of the batch is still stored.
    if (Buffer.byteLength(text) > longestDetails) continue;
    db.run(
      "INSERT OR IGNORE INTO events (event_id, user_id, name, details, received_at) VALUES (?, ?, ?, ?, ?)",
      event_id,
      userId,
      event_name,
      text,
      at,
    );
  }
  // IS also matches NULL, which = would not, so guests are trimmed too. With 10,000 rows or fewer
  // the subquery finds nothing, the comparison gives NULL and no row goes. Rows as old as the
  // boundary row stay.
  db.run(
    `DELETE FROM events WHERE user_id IS ? AND received_at <
     (SELECT received_at FROM events WHERE user_id IS ? ORDER BY received_at DESC LIMIT 1 OFFSET ?)`,
    userId,
    userId,
    eventsKept,
  );
}

export const appServiceRoutes = [
  openRoute("GET /ads/slots", {}, () => ({ slots: [] })),
  openRoute("GET /app/update/check", {}, () => ({ action_required: false })),
  openRoute("POST /event-track", { body: events }, (call) => {
    keepEvents(call, call.user?.id ?? null, call.body.events);
    return {};
  }),
];
