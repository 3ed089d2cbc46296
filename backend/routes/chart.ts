import * as v from "valibot";
import { chartOf } from "#/backend/accounts/births";
import { openRoute, route } from "#/backend/route";
import { baziChart, dayunCurve } from "#/backend/texts/baziChart";
import { chartSummary } from "#/backend/texts/chartPoints";
import { plainReading } from "#/backend/texts/plainReading";

const polish = v.object({
  polish: v.optional(
    v.pipe(
      v.picklist(["0", "1"]),
      v.transform((text) => (text === "1" ? 1 : 0)),
    ),
  ),
});

const noReading = { day_master: "", elements: "", pillars: "", closing: "" };

export const chartRoutes = [
  openRoute("GET /bazi/chart", { query: polish }, ({ db, user, lang, today, query }) => {
    const chart = user && chartOf(db, user.id);
    const record = baziChart(chart, lang, today);
    return chart && query.polish !== 0 ? { ...record, summary: chartSummary(chart, lang) } : record;
  }),
  openRoute("GET /bazi/dayun-curve", {}, ({ db, user, lang, today }) =>
    dayunCurve(user && chartOf(db, user.id), lang, today),
  ),
  route("GET /bazi/plain-reading", {}, ({ db, user, lang }) => {
    const chart = chartOf(db, user.id);
    return chart ? plainReading(chart, lang) : noReading;
  }),
];
