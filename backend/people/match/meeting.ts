import { type BranchTie, branchTie, type Match, matchOf } from "#/backend/chart/match";
import { fullness, type NatalChart } from "#/backend/chart/natal";
import { branchOf, elementKey, stemOf } from "#/backend/chart/pairs";
import { readDay } from "#/backend/days";
import { chartOfFamous, type FamousPerson } from "#/backend/people/people";
import { inLang } from "#/backend/texts/choose";
import { branchWord, dateWord, elementWord, pairWord, soundWord, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { animalOfYear } from "#/lore/animals";
import { getZodiac, westernSigns } from "#/lore/signs";
import { elementManners } from "./elements";

export type Reader = { chart: NatalChart; year: number; month: number; day: number };

/** How a reader and a famous person of the same birthday stand to each other. */
export type Meeting = {
  match: Match;
  animals: BranchTie | undefined;
  isOnePillar: boolean;
  isOneSound: boolean;
  isOneFullest: boolean;
};

/** Years of the animals begin by 20 February at the latest; before that, calendars disagree about them. */
const hasAnimal = ({ month, day }: Reader) => 100 * month + day > 220;
const yearOf = ({ born }: FamousPerson) => readDay(born)?.year ?? 0;

/** Nobody is told to wish for what their own chart is already said to have most of. */
const unlessFull = (chart: NatalChart, wish?: number) => (wish === fullness(chart).most ? undefined : wish);

export function meet(reader: Reader, person: FamousPerson): Meeting {
  const [own, other] = [reader.chart, chartOfFamous(person)];
  const match = matchOf(own, other, "same");
  return {
    match: { ...match, gets: unlessFull(own, match.gets), gives: unlessFull(other, match.gives) },
    animals: hasAnimal(reader)
      ? branchTie(branchOf(own.pillars.year), branchOf(other.pillars.year))
      : undefined,
    isOnePillar: own.day === other.day,
    isOneSound: own.day >> 1 === other.day >> 1,
    isOneFullest: fullness(own).most === fullness(other).most,
  };
}

/** A foreign name is told in full once, and then by its last part, unless that is a single character. */
function shortName({ name_cn }: FamousPerson) {
  const last = name_cn.split("·").at(-1) ?? "";
  return last.length > 1 ? last : name_cn;
}

/** What lines about the two can name; what isn't known or wouldn't be true is missing. */
export function wordsOf(reader: Reader, person: FamousPerson, { match }: Meeting, lang: Lang) {
  const en = lang === "en";
  const [own, other] = [reader.chart, chartOfFamous(person)];
  const year = yearOf(person);
  const isLater = reader.year > year + 1;
  const [most, otherMost] = [fullness(own).most, fullness(other).most];
  const wish = match.gets ?? match.gives;
  const sign = westernSigns.find(({ key }) => key === getZodiac(reader.month, reader.day));
  const month = branchOf(own.pillars.month);
  const words: Record<string, string | number | undefined | false> = {
    full_name: en ? person.name_en : person.name_cn,
    name: en ? person.name_en : shortName(person),
    year,
    own_year: isLater && reader.year,
    gap: isLater && reader.year - year,
    old_date: person.born_julian && dateWord(person.born_julian, lang),
    own: stemWord(stemOf(own.day), lang),
    other: stemWord(stemOf(other.day), lang),
    own_pair: pairWord(own.day, lang),
    other_pair: pairWord(other.day, lang),
    own_sound: soundWord(own.day, lang),
    other_sound: soundWord(other.day, lang),
    own_animal: hasAnimal(reader) && animalOfYear(reader.year)[en ? "en" : "cn"],
    other_animal: hasAnimal(reader) && animalOfYear(year)[en ? "en" : "cn"],
    most: elementWord(most, lang),
    other_most: elementWord(otherMost, lang),
    manner: inLang(elementManners[elementKey(most)], lang),
    other_manner: inLang(elementManners[elementKey(otherMost)], lang),
    wish: wish !== undefined && elementWord(wish, lang),
    sign: sign && (en ? sign.en : sign.cn),
    month_branch: month === branchOf(other.pillars.month) && branchWord(month, lang),
  };
  return Object.fromEntries(
    Object.entries(words).filter((entry): entry is [string, string | number] => Boolean(entry[1])),
  );
}
