/*
 * Turns a collected person into the three texts of a row, with the years and the trade joined into
 * one line.
 */
import type { CollectedCelebrity } from "#/contract/celebrity";
import { t } from "#/locales";

type Life = Pick<CollectedCelebrity, "birth_year" | "death_year">;

/**
 * A missing birth year decides first, so a person with just a death year is also given as unknown.
 */
function lifeYears({ birth_year: birth, death_year: death }: Life) {
  if (!birth) return t("collection.yearsUnset");
  return death ? t("kin.lifeYears", { birth, death }) : t("kin.lifeYearsAlive", { birth });
}

/** Names and trades stay Chinese where there is no English one. */
export function factsOf(person: CollectedCelebrity, isEn: boolean) {
  // Uses || and not ??, so an empty English trade gives way to the Chinese one as well. If both
  // are empty, the filter below drops the trade and no dot is left hanging after the years.
  const occupation = (isEn && person.occupation_str_en) || person.occupation_str;
  return {
    name: (isEn && person.name_en) || person.name_cn,
    facts: [lifeYears(person), occupation].filter(Boolean).join("\u00a0· "),
    tagline: (isEn && person.tagline_en) || person.tagline_cn,
  };
}
