/*
 * Gathers usage events in memory and posts them in batches, as soon as one is full or else half a
 * second after the first event. A batch leaves the queue before its request starts and returns to
 * the front if that fails. What failed is also stored on the device, so that a later start can
 * send it, while the end of a session empties the queue.
 */
import type { AnalyticsEvent } from "#/contract/appService";
import { limits } from "#/contract/limits";
import { sendJson } from "#/platform/network";
import { deviceStore } from "#/platform/stores";
import { after, type Stop } from "#/platform/timers";
import { apiBase } from "./api/address";
import { whenSessionEnds } from "./session/session";
import { tokens } from "./session/tokens";

/**
 * In milliseconds, counted from the first waiting event.
 */
const longestWait = 500;
const storedAtMost = 50;

let queue: AnalyticsEvent[] = [];
let stopTimer: Stop | null = null;

const hex = (digits: number) =>
  Array.from({ length: digits }, () => Math.floor(Math.random() * 16).toString(16)).join("");
/**
 * The fixed 4 and the digit out of 89ab mark a random UUID of version 4.
 */
const uuid = () =>
  `${hex(8)}-${hex(4)}-4${hex(3)}-${"89ab"[Math.floor(Math.random() * 4)]}${hex(3)}-${hex(12)}`;

/**
 * Ids already read or made in this run; they stay the same even if the store is emptied meanwhile.
 */
const ids = new Map<string, string>();

/** Made on first use and kept on the device. */
function idOf(key: "analytics_device_id" | "analytics_session_id", start: string) {
  const known = ids.get(key);
  if (known) return known;
  const kept = deviceStore.get(key);
  const id = kept || start + uuid().replace(/-/g, "");
  if (!kept) deviceStore.set(key, id);
  ids.set(key, id);
  return id;
}

function save() {
  // Only the newest are stored: of 60 queued events the oldest 10 stay in memory alone.
  if (queue.length) deviceStore.set("analytics_pending_events", queue.slice(-storedAtMost));
  else deviceStore.remove("analytics_pending_events");
}

async function flush() {
  stopTimer?.();
  stopTimer = null;
  const batch = queue.slice(0, limits.eventsPerRequest);
  if (!batch.length) return;
  // Taken out before the first await, so that events tracked during the request start a new batch
  // and none is sent by two flushes.
  queue = queue.slice(batch.length);
  save();
  const session = tokens.session();
  try {
    const token = tokens.access();
    const { status } = await sendJson(`${apiBase()}/event-track`, {
      method: "POST",
      headers: { "Content-Type": "application/json", ...(token && { Authorization: `Bearer ${token}` }) },
      body: { events: batch },
      timeout: 10_000,
    });
    // A refusal by status goes on below just like a lost connection.
    if (status < 400) return;
  } catch {}
  // What the last user did must not leave under the next one's token.
  if (session !== tokens.session()) return;
  // Back in front, since newer events may have joined the queue meanwhile. No timer is set here:
  // the next tracked event brings the next attempt.
  queue = [...batch, ...queue];
  save();
}

/** Notes what a user does. Never fails, never waits. */
export function track(event_name: string, props?: Record<string, unknown> | null) {
  queue.push({
    event_name,
    props: props ?? {},
    event_id: uuid(),
    session_id: idOf("analytics_session_id", "sid_"),
    device_id: idOf("analytics_device_id", "did_"),
    device: "h5",
    region: deviceStore.get("lang_pref") === "en" ? "en" : "zh",
    ts: new Date().toISOString(),
  });
  // With 20 to a request, 45 quick events send two batches at once and leave 5 to the timer. A
  // running timer is kept, so steady events can't put the sending off.
  if (queue.length >= limits.eventsPerRequest) void flush();
  else stopTimer ??= after(longestWait, () => void flush());
}

/** Sends what an earlier run could not. */
export function flushPending() {
  const stored = deviceStore.get("analytics_pending_events");
  if (!Array.isArray(stored) || !stored.length) return;
  // Nothing here removes duplicates, so call this at the start, before this run has stored events
  // of its own. One batch leaves now; the rest waits for a later flush.
  queue = [...(stored as AnalyticsEvent[]), ...queue];
  save();
  void flush();
}

whenSessionEnds(() => {
  stopTimer?.();
  stopTimer = null;
  queue = [];
});
