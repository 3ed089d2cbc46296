/*
 * Recommends personal names for a child from its surname, gender and birth chart. The surname is
 * checked before the chart is worked out, and names and text are made only inside the callback
 * given to `keepReading`.
 */
import * as v from "valibot";
import { checkBirthDate } from "#/backend/accounts/births";
import { natalChart } from "#/backend/chart/natal";
import { text, whole } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import { keepReading } from "#/backend/insights/record";
import { route } from "#/backend/route";
import { personalNames } from "#/backend/texts/names/personal";
import { personalReading } from "#/backend/texts/names/personalReading";
import { limits } from "#/contract/limits";

const child = v.object({
  birth_year: whole(1, 9999),
  birth_month: whole(1, 12),
  birth_day: whole(1, 31),
  birth_hour: v.nullable(whole(0, 23)),
  gender: v.picklist(["male", "female"]),
  family_name: text(limits.familyName),
});

export const namingRoutes = [
  route("POST /insights/naming", { body: child }, (call) => {
    const { body, today, lang } = call;
    // Trimmed first, because the pattern wants a letter at the very start: " Li" would otherwise
    // be refused.
    const surname = body.family_name.trim();
    // It may be one of any script, but nothing that would turn into formatting.
    if (!/^\p{L}[\p{L}\p{M}'’·\s-]*$/u.test(surname)) refuse("请输入姓氏", "Please enter a surname.");
    // The schema bounds year, month and day one by one, so 31 February gets past it;
    // `checkBirthDate` sees them together.
    const chart = natalChart({
      ...checkBirthDate(body, today),
      hour: body.birth_hour,
      gender: body.gender,
    });
    return keepReading(call, "naming", () => {
      const wish = { surname, gender: body.gender, chart };
      const recommendations = personalNames(wish, lang);
      return { interpretation: personalReading(wish, recommendations, lang), output: { recommendations } };
    });
  }),
];
