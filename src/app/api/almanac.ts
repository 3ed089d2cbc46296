/*
 * Looks up almanac days, months and events through the shared client, which takes its types from
 * the route named in each call.
 */
import type { Day, Lang } from "#/contract/common";
import type { ParamsOf } from "#/contract/operations";
import { call } from "./client";

type Range = { start?: Day; end?: Day; limit?: number };
/**
 * Taken from the contract, so a key added there is accepted here without a change.
 */
type EventKey = ParamsOf<"GET /almanac/auspicious/:key">["key"];

export const almanacApi = {
  today: (lang?: Lang) => call("GET /almanac/today", { query: { lang } }),
  byDate: (date: Day) => call("GET /almanac/:date", { params: { date } }),
  month: (year: number, month: number) =>
    call("GET /almanac/month/:year/:month", { params: { year, month } }),
  events: () => call("GET /almanac/events/list"),
  auspicious: (key: EventKey, range: Range) =>
    call("GET /almanac/auspicious/:key", { params: { key }, query: range }),
};
