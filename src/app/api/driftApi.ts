/*
 * Sends, picks, answers and reports drift bottles, each call going through the ordinary client
 * with its token renewal and default timeout.
 */
import type { Lang } from "#/contract/common";
import type { BodyOf } from "#/contract/operations";
import { call } from "./client";

type Letter = BodyOf<"POST /drift/bottles/:id/reply">;

export const driftApi = {
  meToday: () => call("GET /drift/me/today"),
  postBottle: (body: BodyOf<"POST /drift/bottles">, lang?: Lang) =>
    call("POST /drift/bottles", { query: { lang }, body }),
  pick: (lang?: Lang) => call("POST /drift/pick", { query: { lang } }),
  reply: (id: number, body: Letter, lang?: Lang) =>
    call("POST /drift/bottles/:id/reply", { params: { id }, query: { lang }, body }),
  replyDrift: (id: number, body: Letter, lang?: Lang) =>
    call("POST /drift/bottles/:id/reply-drift", { params: { id }, query: { lang }, body }),
  // The reason is optional: without one the report goes out with no body, not with an empty
  // `reason_code`.
  report: (id: number, reason_code?: string) =>
    call("POST /drift/bottles/:id/report", {
      params: { id },
      body: reason_code ? { reason_code } : undefined,
    }),
};
