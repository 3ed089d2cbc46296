import type { BirthRecord } from "#/backend/accounts/births";
import type { FortuneBook } from "#/contract/fateBook";
import { bornOn, type FamousPerson } from "./people";

type SameBorn = FortuneBook["same_born_celebs"][number];

function record({ quote, ...person }: FamousPerson): SameBorn {
  return {
    id: person.id,
    name_cn: person.name_cn,
    name_en: person.name_en,
    occupation_str: person.occupation_cn,
    occupation_str_en: person.occupation_en,
    quote_cn: quote ? `${quote.cn} —— ${quote.from_cn}` : "",
    quote_en: quote ? `${quote.en} — ${quote.from_en}` : "",
    tagline_cn: person.known_cn,
    tagline_en: person.known_en,
  };
}

/** The most famous three of a reader's birthday, of whose date more than one source is sure. */
export const sameBorn = ({ month, day }: BirthRecord) =>
  bornOn(month ?? 0, day ?? 0)
    .filter(({ sources }) => sources.length > 1)
    .slice(0, 3)
    .map(record);
