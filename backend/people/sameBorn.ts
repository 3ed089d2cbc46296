import type { BirthRecord } from "#/backend/accounts/births";
import type { FortuneBook } from "#/contract/fateBook";
import { bornOn, type FamousPerson } from "./people";

type SameBorn = FortuneBook["same_born_celebs"][number];

function record({ id, born, works: [work], ...person }: FamousPerson): SameBorn {
  const year = Number(born.slice(0, 4));
  return {
    id,
    name_cn: person.name_cn,
    name_en: person.name_en,
    occupation_str: person.occupation_cn,
    occupation_str_en: person.occupation_en,
    quote_cn: "",
    tagline_cn: `${person.country_cn}，${year}年生${work ? `，代表作《${work.cn}》` : ""}`,
    tagline_en: `${person.country_en}, born in ${year}${work ? `, known for ${work.en}` : ""}`,
  };
}

/** The most famous three of a reader's birthday, of whose date more than one source is sure. */
export const sameBorn = ({ month, day }: BirthRecord) =>
  bornOn(month ?? 0, day ?? 0)
    .filter(({ sources }) => sources.length > 1)
    .slice(0, 3)
    .map(record);
