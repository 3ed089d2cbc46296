/*
 * Answers for single almanac days, whole months, the list of events and the good days for one
 * event. All of it is open to guests: where a user is signed in, their birth data is looked up and
 * passed along, otherwise the null user goes in its place.
 */
import * as v from "valibot";
import { chartOf, personOf } from "#/backend/accounts/births";
import { almanacDate, almanacYear, digits, text } from "#/backend/checks";
import { openRoute } from "#/backend/route";
import { almanacDay, almanacMonth } from "#/backend/texts/day/almanac";
import { listedDays, listedEvents } from "#/backend/texts/goodDays/listed";

const day = v.object({ date: almanacDate });
const month = v.object({ year: almanacYear, month: digits(1, 12) });
const event = v.object({ key: text(40) });
/**
 * The default limit is the text "10" and not a number, because valibot runs a default through the
 * wrapped digits check like any typed value.
 */
const range = v.object({
  start: v.optional(almanacDate),
  end: v.optional(almanacDate),
  limit: v.optional(digits(1, 100), "10"),
});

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
  openRoute("GET /almanac/events/list", {}, ({ lang }) => ({ events: listedEvents(lang) })),
  openRoute("GET /almanac/auspicious/:key", { params: event, query: range }, (call) => {
    const { db, user, params, query, today, lang } = call;
    // Order matters in the spread: today stands in for a missing start, and a start from the query
    // replaces it.
    return listedDays(params.key, { start: today, ...query }, lang, user && chartOf(db, user.id));
  }),
];
