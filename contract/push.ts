/*
 * Devices subscribe to kinds of push here, and logs tell what became of each message; a
 * subscription covers a list of types, a log entry a single one.
 */
import type { Ok, Page, Time } from "./common";

export type PushType = "daily_sign" | "kin_match" | "weekly_fortune" | "anniversary" | "recall";

export type PushSubscribeRequest = {
  channel: string;
  device_token: string;
  push_types: PushType[];
  remaining_quota: number;
};

export type PushSubscription = {
  /**
   * Goes into the path of the DELETE that ends the subscription.
   */
  id: number;
  channel: string;
  push_types: PushType[];
  is_active: boolean;
  /** -1 is no limit. */
  remaining_quota: number;
  quiet_hours: string;
};

export type PushLog = {
  id: number;
  title: string;
  content: string;
  push_type: PushType;
  /**
   * May be missing, whatever the `status`, so check it before sorting or formatting by time.
   */
  sent_at?: Time;
  status: "pending" | "sent" | "failed" | "delivered" | "clicked";
};

export type PushApi = {
  "GET /push/subscriptions": { answer: PushSubscription[] };
  /** Once more for the same types renews. */
  "POST /push/subscribe": { body: PushSubscribeRequest; answer: Ok };
  "DELETE /push/subscribe/:id": { params: { id: number }; answer: Ok };
  "GET /push/logs": {
    query: Page & { push_type?: PushType };
    answer: { items: PushLog[]; total: number };
  };
  "POST /push/test": { body: { push_type: PushType }; answer: Ok };
};
