import * as v from "valibot";
import { personOf } from "#/backend/accounts/births";
import { almanacDate, almanacYear, digits } from "#/backend/checks";
import { openRoute } from "#/backend/route";
import { almanacDay, almanacMonth } from "#/backend/texts/almanac";

const day = v.object({ date: almanacDate });
const month = v.object({ year: almanacYear, month: digits(1, 12) });

export const almanacRoutes = [
  openRoute("GET /almanac/today", {}, ({ db, user, today, lang }) =>
    almanacDay(today, lang, user && personOf(db, user.id)),
  ),
  openRoute("GET /almanac/month/:year/:month", { params: month }, ({ params, lang }) =>
    almanacMonth(params.year, params.month, lang),
  ),
  openRoute("GET /almanac/:date", { params: day }, ({ db, user, params, lang }) =>
    almanacDay(params.date, lang, user && personOf(db, user.id)),
  ),
];
