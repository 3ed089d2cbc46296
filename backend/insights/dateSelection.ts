/*
 * Answers which days suit an event that the user describes. `askerOf` gathers what is known of the
 * user, and the route turns that and the event into a reading, unless the words call for care.
 */
import * as v from "valibot";
import { birthOf, chartBirth } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { text } from "#/backend/checks";
import { route } from "#/backend/route";
import type { Asker } from "#/backend/texts/goodDays/choosing";
import { readDays } from "#/backend/texts/goodDays/reading";
import { plainLetters } from "#/backend/understanding/letters";
import { chineseZodiac } from "#/lore/animals";
import { animalOfBirth } from "#/lore/lunar";
import { careFor } from "./care";
import { keepReading } from "./record";

/**
 * In minutes, so 480. An offset other than this counts as "elsewhere".
 */
const chinaOffset = 8 * 60;

/** Whoever asks for a day: what clashes with them, and which holidays they have. */
export function askerOf({ db, today, offset }: Visit, { id }: User): Asker {
  const birth = chartBirth(birthOf(db, id));
  const place = offset === chinaOffset ? "china" : "elsewhere";
  // Without a usable birth date, chart and animal are left out and the days are read without them.
  if (!birth) return { today, place };
  const animal = chineseZodiac.indexOf(animalOfBirth(birth.year, birth.month, birth.day));
  return { today, place, chart: natalChart(birth), animal };
}

export const dateSelectionRoutes = [
  route("POST /insights/date-selection/interpret", { body: v.object({ event: text(500) }) }, (call) => {
    const { user, lang, body } = call;
    // A function, so that no days are worked out when care is given instead.
    const read = () => ({
      interpretation: readDays({ text: plainLetters(body.event) }, askerOf(call, user), lang),
    });
    // Care comes first: its answer is returned directly and doesn't go through `keepReading`.
    return careFor(body.event, call) ?? keepReading(call, "date_selection", read);
  }),
];
