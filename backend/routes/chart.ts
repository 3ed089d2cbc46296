import * as v from "valibot";
import { chartOf } from "#/backend/accounts/births";
import { openRoute } from "#/backend/route";
import { baziChart, dayunCurve } from "#/backend/texts/baziChart";

const polish = v.object({
  polish: v.optional(
    v.pipe(
      v.picklist(["0", "1"]),
      v.transform((text) => (text === "1" ? 1 : 0)),
    ),
  ),
});

export const chartRoutes = [
  openRoute("GET /bazi/chart", { query: polish }, ({ db, user, lang, today }) =>
    baziChart(user && chartOf(db, user.id), lang, today),
  ),
  openRoute("GET /bazi/dayun-curve", {}, ({ db, user, lang, today }) =>
    dayunCurve(user && chartOf(db, user.id), lang, today),
  ),
];
