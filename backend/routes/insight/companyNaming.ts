/*
 * Suggests company names for an industry and a style, with optional keywords and an optional
 * founder. The founder's date is checked first, then the keywords are looked at for danger, and
 * only if careFor has nothing to say are names made and kept. The reading is built from the same
 * wish and the same names that go into the output.
 */
import * as v from "valibot";
import { checkBirthDate } from "#/backend/accounts/births";
import { natalChart } from "#/backend/chart/natal";
import { text, whole } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import { careFor } from "#/backend/insights/care";
import { keepReading } from "#/backend/insights/record";
import { route } from "#/backend/route";
import { companyNames, companyReading } from "#/backend/texts/names/company";
import { type IndustryName, industries, type StyleName, styles } from "#/backend/texts/names/industries";
import { readKeywords } from "#/backend/texts/names/keywords";
import { understand } from "#/backend/understanding/understand";

/**
 * The three founder fields are optional one by one, so a date with a part missing passes here and
 * is caught in the route.
 */
const company = v.object({
  industry: v.picklist(Object.keys(industries) as IndustryName[]),
  style: v.picklist(Object.keys(styles) as StyleName[]),
  name_length: v.nullable(v.picklist([2, 3, 4])),
  keywords: v.optional(text(200)),
  founder_birth_year: v.optional(whole(1, 9999)),
  founder_birth_month: v.optional(whole(1, 12)),
  founder_birth_day: v.optional(whole(1, 31)),
});

export const companyNamingRoutes = [
  route("POST /insights/company-naming", { body: company }, (call) => {
    const { body, today, lang } = call;
    const { founder_birth_year: year, founder_birth_month: month, founder_birth_day: day } = body;
    const isTold = [year, month, day].some((part) => part !== undefined);
    // Each part is at least 1, so a falsy one can only be a missing one. A year and a month
    // without a day are refused; no part at all is fine and means no founder.
    if (isTold && !(year && month && day)) {
      refuse("请填写创始人完整的出生日期", "Please enter the founder's whole birth date.");
    }
    const founder =
      year && month && day
        ? natalChart(checkBirthDate({ birth_year: year, birth_month: month, birth_day: day }, today))
        : undefined;
    const { industry, style, name_length: length, keywords = "" } = body;
    const read = () => {
      // Rude keywords are dropped rather than refused, so names are still made, just without them.
      const known = understand(keywords, lang).isRude ? [] : readKeywords(keywords);
      const wish = { industry, style, length, keywords: known, founder };
      const recommendations = companyNames(wish, lang);
      return { interpretation: companyReading(wish, recommendations, lang), output: { recommendations } };
    };
    // When careFor answers, read never runs and nothing is passed to keepReading.
    return careFor(keywords, call) ?? keepReading(call, "company_naming", read);
  }),
];
