import * as v from "valibot";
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

export const appServiceRoutes = [
  openRoute("GET /ads/slots", {}, () => ({ slots: [] })),
  openRoute("GET /app/update/check", {}, () => ({ action_required: false })),
  openRoute("POST /event-track", { body: events }, ({ db, user, body, at }) => {
    for (const { event_id, event_name, ...details } of body.events) {
      db.run(
        "INSERT OR IGNORE INTO events (event_id, user_id, name, details, received_at) VALUES (?, ?, ?, ?, ?)",
        event_id,
        user?.id ?? null,
        event_name,
        JSON.stringify(details),
        at,
      );
    }
    return {};
  }),
];
