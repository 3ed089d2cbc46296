/*
 * Invites, lists, answers and compares friendships through the ordinary client. Each change also
 * ends the client's brief sharing of GET answers, so a list read after `accept`, `reject` or
 * `remove` is asked for anew.
 */
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

export const friendshipApi = {
  invite: (body: BodyOf<"POST /friendships/invite">) => call("POST /friendships/invite", { body }),
  // Pages count from 1, here and in the two lists of requests.
  list: (page = 1, page_size = 20) => call("GET /friendships", { query: { page, page_size } }),
  listRequests: (page = 1, page_size = 20) =>
    call("GET /friendships/requests", { query: { page, page_size } }),
  listSent: (page = 1, page_size = 20) => call("GET /friendships/sent", { query: { page, page_size } }),
  accept: (id: number) => call("POST /friendships/:id/accept", { params: { id } }),
  reject: (id: number) => call("POST /friendships/:id/reject", { params: { id } }),
  remove: (id: number) => call("DELETE /friendships/:id", { params: { id } }),
  listKin: () => call("GET /friendships/kin"),
  getTrueKin: () => call("GET /friendships/kin-true"),
  compare: (id: number) => call("GET /friendships/:id/compare", { params: { id } }),
};
