import type { Day, Lang } from "#/contract/common";
import type { ParamsOf } from "#/contract/operations";
import { call } from "./client";

type Range = { start?: Day; end?: Day; limit?: number };
type EventKey = ParamsOf<"GET /almanac/auspicious/:key">["key"];

export const almanacApi = {
  today: (lang?: Lang) => call("GET /almanac/today", { query: { lang } }),
  byDate: (date: Day, lang?: Lang) => call("GET /almanac/:date", { params: { date }, query: { lang } }),
  month: (year: number, month: number, lang?: Lang) =>
    call("GET /almanac/month/:year/:month", { params: { year, month }, query: { lang } }),
  events: (lang?: Lang) => call("GET /almanac/events/list", { query: { lang } }),
  auspicious: (key: EventKey, range: Range = {}, lang?: Lang) =>
    call("GET /almanac/auspicious/:key", { params: { key }, query: { ...range, lang } }),
};
