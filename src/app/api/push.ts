/*
 * Manages push subscriptions, sends test pushes and reads the push log.
 */
import type { PushSubscribeRequest, PushType } from "#/contract/push";
import { call } from "./client";

export const pushApi = {
  listSubscriptions: () => call("GET /push/subscriptions"),
  subscribe: (body: PushSubscribeRequest) => call("POST /push/subscribe", { body }),
  unsubscribe: (id: number) => call("DELETE /push/subscribe/:id", { params: { id } }),
  // Each filter may be left out by itself; without an argument the query is an empty object.
  logs: (query: { push_type?: PushType; page?: number; page_size?: number } = {}) =>
    call("GET /push/logs", { query }),
  test: (push_type: PushType) => call("POST /push/test", { body: { push_type } }),
};
