import { call } from "./client";

export const baziChartApi = {
  /** 0 is quick; the summary that comes with 1, or without a choice, takes its time. */
  get: (polish?: 0 | 1) =>
    call("GET /bazi/chart", { query: { polish }, timeout: polish === 0 ? undefined : 45_000 }),
};

export const dayunCurveApi = { get: () => call("GET /bazi/dayun-curve") };
export const plainReadingApi = { get: () => call("GET /bazi/plain-reading", { timeout: 30_000 }) };
export const archiveApi = { getArchive: () => call("GET /users/me/archive") };
