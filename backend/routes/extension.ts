import * as v from "valibot";
import { chartOf } from "#/backend/accounts/births";
import { digits } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import { route } from "#/backend/route";
import { monthChapters, starYear } from "#/backend/texts/monthChapters/monthChapters";
import { almanacYears } from "#/contract/limits";

const year = digits(almanacYears.first, almanacYears.last);
const both = v.pipe(
  v.object({ year: v.optional(year), month: v.optional(digits(1, 12)) }),
  v.check(({ year, month }) => (year === undefined) === (month === undefined)),
);

const needsBirth = () => refuse("请先填写出生日期", "Please enter your birth date first.");

export const extensionRoutes = [
  route("GET /extensions/monthly", { query: both }, ({ db, user, lang, today, query }) => {
    const chart = chartOf(db, user.id) ?? needsBirth();
    const { year = Number(today.slice(0, 4)), month = Number(today.slice(5, 7)) } = query;
    return { chapters: monthChapters(user.id, chart, year, month, lang) };
  }),
  route(
    "GET /extensions/monthly/shensha-year",
    { query: v.object({ year }) },
    ({ db, user, lang, query }) => {
      const chart = chartOf(db, user.id);
      return chart
        ? starYear(chart, query.year, lang)
        : { year: query.year, available: false, months: [], generated_months: [] };
    },
  ),
];
