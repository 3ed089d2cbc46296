/*
 * Finds good days for a plan that the user describes in their own words. The text is first
 * understood and sorted, because some texts get another answer instead of days. Only if there is
 * none does readDays run, with what askerOf knows about the caller, and its result is kept.
 */
import * as v from "valibot";
import { birthOf, chartBirth } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { text } from "#/backend/checks";
import { careFor } from "#/backend/insights/care";
import { answerFirst, isHarmless } from "#/backend/insights/question";
import { keepReading } from "#/backend/insights/record";
import { route } from "#/backend/route";
import type { Asker } from "#/backend/texts/goodDays/choosing";
import { isNothingElse, isPlan } from "#/backend/texts/goodDays/plans";
import { readDays } from "#/backend/texts/goodDays/reading";
import { understand } from "#/backend/understanding/understand";
import { chineseZodiac } from "#/lore/animals";
import { animalOfBirth } from "#/lore/lunar";

/**
 * In minutes, so 480, to be compared with the offset of the call.
 */
const chinaOffset = 8 * 60;

/** Whoever asks for a day: what clashes with them, and which holidays they have. */
function askerOf({ db, today, offset }: Visit, { id }: User): Asker {
  const birth = chartBirth(birthOf(db, id));
  const place = offset === chinaOffset ? "china" : "elsewhere";
  // Without a usable birth there is neither chart nor animal, and the days are chosen from the
  // date and the place alone.
  if (!birth) return { today, place };
  const animal = chineseZodiac.indexOf(animalOfBirth(birth.year, birth.month, birth.day));
  return { today, place, chart: natalChart(birth), animal };
}

export const dateSelectionRoutes = [
  route("POST /insights/date-selection/interpret", { body: v.object({ event: text(500) }) }, (call) => {
    const { user, lang, body } = call;
    const asked = understand(body.event, lang);
    // Undefined means that days may be read. A text that is no plan goes to answerFirst. A plan
    // with nothing else in it, or one whose danger is unclear but which is harmless, goes straight
    // on; any other plan is shown to careFor, which may still let it pass.
    const undrawn = !isPlan(asked.text)
      ? answerFirst(call, body.event, "date_selection")
      : isNothingElse(asked.text) || (asked.danger === "unclear" && isHarmless(asked.text))
        ? undefined
        : careFor(body.event, call);
    const read = () => ({ interpretation: readDays(asked, askerOf(call, user), lang) });
    return undrawn ?? keepReading(call, "date_selection", read);
  }),
];
