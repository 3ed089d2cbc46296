/*
 * Compares two birthdays for a given relationship. Both dates are checked before anything is kept,
 * then each is compared with the caller's own birthday, so that readCompatibility can address the
 * caller as the reader. An impossible date therefore ends the call without a record.
 */
import * as v from "valibot";
import { birthOf, checkBirthDate } from "#/backend/accounts/births";
import { whole } from "#/backend/checks";
import { keepReading } from "#/backend/insights/record";
import { route } from "#/backend/route";
import { readCompatibility } from "#/backend/texts/compatibility/reading";

/**
 * These ranges alone would let 30 February through; checkBirthDate refuses it.
 */
const [year, month, day] = [whole(1, 9999), whole(1, 12), whole(1, 31)];
const couple = v.object({
  person_a_birth_year: year,
  person_a_birth_month: month,
  person_a_birth_day: day,
  person_b_birth_year: year,
  person_b_birth_month: month,
  person_b_birth_day: day,
  relationship_type: v.picklist(["friend", "lover", "spouse", "parent_child", "partner", "colleague"]),
});

export const compatibilityRoutes = [
  route("POST /insights/compatibility", { body: couple }, (call) => {
    const { db, user, body, today, lang } = call;
    const one = checkBirthDate(
      {
        birth_year: body.person_a_birth_year,
        birth_month: body.person_a_birth_month,
        birth_day: body.person_a_birth_day,
      },
      today,
    );
    const other = checkBirthDate(
      {
        birth_year: body.person_b_birth_year,
        birth_month: body.person_b_birth_month,
        birth_day: body.person_b_birth_day,
      },
      today,
    );
    const own = birthOf(db, user.id);
    // Nobody says in the request which of the two they are, so the date has to tell.
    const isOwn = (date: typeof one) =>
      date.year === own.year && date.month === own.month && date.day === own.day;
    const first = { ...one, isReader: isOwn(one) };
    // At most one of the two is the reader: if both were born on the caller's birthday, the first
    // one is.
    const second = { ...other, isReader: isOwn(other) && !first.isReader };
    return keepReading(call, "compatibility", () =>
      readCompatibility(first, second, body.relationship_type, lang),
    );
  }),
];
