/*
 * Serves the day's fortune, a reading for a chosen date, and the detail of a year, all worked out
 * on request. The daily fortune is open to visitors without an account; the other two need a user.
 */
import * as v from "valibot";
import { birthOf, chartBirth, fortuneYear, needsBirth, personOf } from "#/backend/accounts/births";
import { almanacDate, almanacYear, text } from "#/backend/checks";
import { credit } from "#/backend/rewards/ledger";
import { openRoute, route } from "#/backend/route";
import { dailyFortune } from "#/backend/texts/day/dailyFortune";
import { dailyReading } from "#/backend/texts/day/dailyReading";
import { bookYear } from "#/backend/texts/fortuneBook/bookYear";
import { yearlyDetail } from "#/backend/texts/fortuneBook/yearlyDetail";
import { experience } from "#/contract/rewards";

const reading = v.object({ date: v.optional(almanacDate), focus_area: v.optional(text(50)) });

export const fortuneRoutes = [
  openRoute("GET /fortunes/daily", {}, (call) => {
    const { db, user, today, lang } = call;
    // A visitor gets the general fortune of the day, without a person and without credit.
    if (!user) return dailyFortune(today, lang);
    // Reading earns a signed-in user experience, so this GET also writes. The entry carries
    // today's date.
    credit(call, user.id, "experience", "daily_fortune", today, experience.dailyFortune);
    return dailyFortune(today, lang, personOf(db, user.id));
  }),
  route("GET /daily-fortune", { query: reading }, ({ db, user, today, lang, query }) =>
    dailyReading(query.date ?? today, lang, personOf(db, user.id)),
  ),
  route(
    "GET /fortunes/yearly/detail",
    { query: v.object({ year: v.optional(almanacYear) }) },
    ({ db, user, today, lang, query }) => {
      // No birth, or one that gives no chart, ends in a refusal before the year is looked at.
      const birth = chartBirth(birthOf(db, user.id)) ?? needsBirth();
      return yearlyDetail(bookYear(birth, fortuneYear(db, user.id, today, query.year)), lang);
    },
  ),
];
