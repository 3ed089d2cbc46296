/*
 * Draws up a reading from a birth date, an hour and a gender. The route gives keepMasterReading a
 * callback, in which chartAsked checks the date and makes a single chart. The short text, the long
 * text and the figures of outputOf are all taken from that chart, so they speak of the same
 * pillars.
 */
import * as v from "valibot";
import { birthOf, checkBirthDate } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import { pairName } from "#/backend/chart/pairs";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { whole } from "#/backend/checks";
import { keepMasterReading } from "#/backend/insights/record";
import { slowRoute } from "#/backend/route";
import { chartInBrief, chartReading } from "#/backend/texts/chart/chartReading";
import type { BaziOutput, BaziRequest } from "#/contract/insight";

/**
 * The hour is null or an even number from 0 to 22. The day may be 31 in any month here; whether
 * the date exists is left to checkBirthDate.
 */
const birth = v.object({
  birth_year: whole(1, 9999),
  birth_month: whole(1, 12),
  birth_day: whole(1, 31),
  birth_hour: v.nullable(v.pipe(whole(0, 22), v.multipleOf(2))),
  gender: v.picklist(["male", "female"]),
  include_detailed: v.boolean(),
});

/** For one's own birthday the place of birth counts, too: the rest of the app shows the same chart. */
function chartAsked({ db, user, today }: Visit & { user: User }, asked: BaziRequest) {
  const { birth_hour: hour, gender } = asked;
  const date = checkBirthDate(asked, today);
  const own = birthOf(db, user.id);
  // Only the date is compared, not the hour or the gender. For any other date, longitude and time
  // zone stay out of the call to natalChart.
  const isOwn = own.year === date.year && own.month === date.month && own.day === date.day;
  const place = isOwn ? { longitude: own.longitude, timeZone: own.time_zone } : {};
  return natalChart({ ...date, hour, gender, ...place });
}

/**
 * Renames the snapshot's fields to those of the contract. A luck period covers ten years with both
 * ends counted: one that starts at 17 ends at 26.
 */
function outputOf(chart: NatalChart): BaziOutput {
  const { day_master, four_pillars, ten_gods, na_yin, hidden_gans, five_elements } = chartSnapshot(chart);
  return {
    day_master,
    four_pillars,
    facts: { stem_ten_gods: ten_gods, na_yin, hidden_stems: hidden_gans, five_elements },
    luck_periods: chart.luck.map(({ order, pair, startAge, startYear }) => ({
      order,
      ganzhi: pairName(pair),
      start_age: startAge,
      end_age: startAge + 9,
      start_year: startYear,
    })),
  };
}

export const baziRoutes = [
  slowRoute("POST /insights/bazi", { body: birth }, (call) =>
    keepMasterReading(call, "bazi", () => {
      const { lang, today, body } = call;
      const chart = chartAsked(call, body);
      const person = { id: call.user.id, chart, birthYear: body.birth_year };
      return {
        interpretation: chartInBrief(person, lang, today),
        llm_interpretation: chartReading(person, lang, today, body.include_detailed),
        output: outputOf(chart),
      };
    }),
  ),
];
