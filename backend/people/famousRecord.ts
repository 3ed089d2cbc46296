import { stemOf } from "#/backend/chart/pairs";
import { chartSnapshot } from "#/backend/chart/snapshot";
import { readDay } from "#/backend/days";
import { inLang } from "#/backend/texts/choose";
import { dateWord, pairWord, stemWord, withArticle } from "#/backend/texts/words";
import type { Celebrity } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import { chartOfFamous, type FamousPerson } from "./people";

const titles = ({ works }: FamousPerson, lang: Lang) =>
  lang === "en" ? works.map(({ en }) => en).join(", ") : works.map(({ cn }) => `《${cn}》`).join("");

function tagline(person: FamousPerson, lang: Lang) {
  const [first] = person.works;
  if (lang === "en") {
    const who = `${person.occupation_en[0]?.toUpperCase()}${person.occupation_en.slice(1)}, ${person.country_en}`;
    return first ? `${who}: ${first.en}` : who;
  }
  const who = `${person.country_cn}${person.occupation_cn}`;
  return first ? `${who}，代表作《${first.cn}》` : who;
}

const homeland = ({ country_en }: FamousPerson) =>
  /^(United|Netherlands|Philippines)/.test(country_en) ? `the ${country_en}` : country_en;

function biography(person: FamousPerson, lang: Lang) {
  const chart = chartOfFamous(person);
  const own = { day: pairWord(chart.day, lang), stem: stemWord(stemOf(chart.day), lang) };
  const works = titles(person, lang);
  const paragraphs =
    lang === "en"
      ? [
          `${person.name_en}, ${withArticle(person.occupation_en)} from ${homeland(person)}, was born on ${dateWord(person.born, lang)}${person.died ? `, and died in ${person.died}` : ""}.`,
          works && `Still named today: ${works}.`,
          `The day of birth was a ${own.day} day, which makes the day stem ${own.stem}. No hour is known.`,
        ]
      : [
          `${person.name_cn}，${person.country_cn}${person.occupation_cn}，${dateWord(person.born, lang)}出生${person.died ? `，${person.died}年去世` : ""}。`,
          works && `至今常被提起的作品有${works}。`,
          `出生那天是${own.day}日，日主${own.stem}，生时不详。`,
        ];
  return paragraphs.filter(Boolean).join("\n\n");
}

const honors = ({ sources }: FamousPerson) =>
  sources.includes("nobel-prize") ? [{ type: "honor" as const, text: "诺贝尔奖" }] : [];

const noHour = [
  "生时不详，按年、月、日三柱排盘",
  "The hour of birth is unknown: the chart has three pillars",
] as const;

/** A famous person as pages read it; nobody's words are quoted whose source is not known. */
export function famousRecord(
  person: FamousPerson,
  lang: Lang,
  { isPrimary, isCollected }: { isPrimary: boolean; isCollected: boolean },
): Celebrity {
  const { four_pillars, day_master, five_elements } = chartSnapshot(chartOfFamous(person));
  return {
    id: person.id,
    name_cn: person.name_cn,
    name_en: person.name_en,
    tier: person.tier,
    image_url: "",
    is_collected: isCollected,
    is_primary: isPrimary,
    tagline_cn: tagline(person, "zh"),
    tagline_en: tagline(person, "en"),
    quote_cn: "",
    quote_en: "",
    biography_cn: biography(person, "zh"),
    biography_en: biography(person, "en"),
    desc_cn: "",
    desc_en: "",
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
