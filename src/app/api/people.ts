/*
 * Covers what users write and share: growth journals can be listed, created, changed and removed,
 * while the other objects mostly read one thing each. The functions only shape query, params and
 * body and hand back the client's promise.
 */
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

/**
 * Creating and updating share this type, so an update must carry whatever a new entry requires,
 * although it goes out as PATCH.
 */
type Entry = BodyOf<"POST /growth-journals">;

export const growthJournalApi = {
  list: (page = 1, page_size = 20) => call("GET /growth-journals", { query: { page, page_size } }),
  create: (body: Entry) => call("POST /growth-journals", { body }),
  update: (id: number, body: Entry) => call("PATCH /growth-journals/:id", { params: { id }, body }),
  remove: (id: number) => call("DELETE /growth-journals/:id", { params: { id } }),
  getPublic: (page = 1, page_size = 20) =>
    call("GET /growth-journals/public", { query: { page, page_size } }),
};

export const circleApi = {
  // Fixed to the first five posts; callers cannot page.
  list: () => call("GET /circle/posts", { query: { page: 1, page_size: 5 } }),
};

export const starDailyApi = { today: () => call("GET /star-daily/today") };

export const shareLogApi = {
  report: (share_type: BodyOf<"POST /share-logs">["share_type"]) =>
    call("POST /share-logs", { body: { share_type } }),
  getStats: () => call("GET /share-logs/stats"),
};

export const invitationApi = { getStats: () => call("GET /invitations/stats") };
