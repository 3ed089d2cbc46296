/*
 * Flattens a famous person and their chart into the record that pages show. The chart comes from
 * chartOfFamous by way of chartSnapshot, the two flags come from the caller, and the rest is
 * copied from the person. Chinese and English fields are filled side by side whatever lang says;
 * it picks the language of the chart's note and nothing else.
 */
import { chartSnapshot } from "#/backend/chart/snapshot";
import { readDay } from "#/backend/days";
import { inLang } from "#/backend/texts/choose";
import type { Celebrity } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import { chartOfFamous, type FamousPerson } from "./people";

/**
 * Without the prize this is an empty array, so spreading it after the works adds nothing.
 */
const honors = ({ sources }: FamousPerson) =>
  sources.includes("nobel-prize") ? [{ type: "honor" as const, text: "诺贝尔奖" }] : [];

const noHour = [
  "生时不详，按年、月、日三柱排盘",
  "The hour of birth is unknown: the chart has three pillars",
] as const;

/** A famous person as pages read it. */
export function famousRecord(
  person: FamousPerson,
  lang: Lang,
  { isPrimary, isCollected }: { isPrimary: boolean; isCollected: boolean },
): Celebrity {
  const { four_pillars, day_master, five_elements } = chartSnapshot(chartOfFamous(person));
  // Absent facts take different forms: no quote gives four empty strings, a birth date that
  // readDay can't turn into a day gives the year 0, and no death leaves the death_year key out
  // altogether.
  return {
    id: person.id,
    name_cn: person.name_cn,
    name_en: person.name_en,
    tier: person.tier,
    image_url: "",
    is_collected: isCollected,
    is_primary: isPrimary,
    tagline_cn: person.known_cn,
    tagline_en: person.known_en,
    quote_cn: person.quote?.cn ?? "",
    quote_en: person.quote?.en ?? "",
    quote_from_cn: person.quote?.from_cn ?? "",
    quote_from_en: person.quote?.from_en ?? "",
    biography_cn: "",
    biography_en: "",
    desc_cn: person.life_cn,
    desc_en: person.life_en,
    birth_date: person.born,
    birth_year: readDay(person.born)?.year ?? 0,
    ...(person.died && { death_year: person.died }),
    nationality: person.country_cn,
    nationality_en: person.country_en,
    occupation_str: person.occupation_cn,
    occupation_str_en: person.occupation_en,
    works_cn: [
      ...person.works.map(({ cn }) => ({ type: "work" as const, text: `《${cn}》` })),
      ...honors(person),
    ],
    bazi_chart: { four_pillars, day_master, five_elements, note: inLang(noHour, lang) },
  };
}
