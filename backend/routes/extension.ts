/*
 * Gives the texts for a month and the stars for a year, both worked out from the user's birth when
 * asked. They differ when the birth is not enough for a chart: the month asks for the birth, the
 * year answers with empty lists.
 */
import * as v from "valibot";
import { chartOf, needsBirth, personOf } from "#/backend/accounts/births";
import { almanacYear, digits } from "#/backend/checks";
import { route } from "#/backend/route";
import { isCharted } from "#/backend/texts/day/dayTheme";
import { monthChapters } from "#/backend/texts/monthChapters/monthChapters";
import { starYear } from "#/backend/texts/monthChapters/stars";

/**
 * Year and month come together or not at all; a year alone is refused.
 */
const both = v.pipe(
  v.object({ year: v.optional(almanacYear), month: v.optional(digits(1, 12)) }),
  v.check(({ year, month }) => (year === undefined) === (month === undefined)),
);

export const extensionRoutes = [
  route("GET /extensions/monthly", { query: both }, ({ db, user, lang, today, query }) => {
    const person = personOf(db, user.id);
    if (!isCharted(person)) return needsBirth();
    // Without a query both are cut from today's date: "2026-03-05" gives 2026 and 3.
    const { year = Number(today.slice(0, 4)), month = Number(today.slice(5, 7)) } = query;
    return { chapters: monthChapters(person, year, month, lang, today) };
  }),
  route(
    "GET /extensions/monthly/shensha-year",
    { query: v.object({ year: almanacYear }) },
    ({ db, user, lang, query }) => {
      const chart = chartOf(db, user.id);
      return chart
        ? starYear(chart, query.year, lang)
        : { year: query.year, available: false, months: [], generated_months: [] };
    },
  ),
];
