/*
 * Serves the comparison of two birthdays. The schema checks the numbers, `checkBirthDate` the
 * dates they make, and `readCompatibility` gets the result inside the callback handed to
 * `keepMasterReading`.
 */
import * as v from "valibot";
import { checkBirthDate } from "#/backend/accounts/births";
import { whole } from "#/backend/checks";
import { slowRoute } from "#/backend/route";
import { readCompatibility } from "#/backend/texts/compatibility/reading";
import { keepMasterReading } from "./record";

/**
 * Each part is checked by itself, so 30 February passes here and is left to `checkBirthDate`.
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
  slowRoute("POST /insights/compatibility", { body: couple }, (call) =>
    keepMasterReading(call, "compatibility", () => {
      const { body, today, lang } = call;
      const one = {
        birth_year: body.person_a_birth_year,
        birth_month: body.person_a_birth_month,
        birth_day: body.person_a_birth_day,
      };
      const other = {
        birth_year: body.person_b_birth_year,
        birth_month: body.person_b_birth_month,
        birth_day: body.person_b_birth_day,
      };
      // Both dates are checked before the reading begins, so a refused one leaves the callback
      // without a reading to keep.
      return readCompatibility(
        checkBirthDate(one, today),
        checkBirthDate(other, today),
        body.relationship_type,
        lang,
      );
    }),
  ),
];
