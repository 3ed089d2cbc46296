/*
 * Requests for the fusion report: starting its generation, asking how that stands, and fetching
 * it.
 */
import type { Lang } from "#/contract/common";
import { call } from "./client";

export const fusionReportApi = {
  get: () => call("GET /fusion-report"),
  generateAsync: (lang?: Lang) => call("POST /fusion-report/generate-async", { query: { lang } }),
  getStatus: () => call("GET /fusion-report/status"),
};
