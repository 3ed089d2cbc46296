import { signElementName } from "#/app/signNames";
import type { Celebrity, CelebrityTier } from "#/contract/celebrity";
import type { Animal, SunSign } from "#/contract/common";
import type { UserProfile } from "#/contract/user";
import { getCurrentLanguage, type TextKey, t } from "#/locales";
import { isEnLang } from "#/lore/language";
import { animalOfBirth } from "#/lore/lunar";
import { zodiacSignTable } from "#/lore/signDetails";
import { getZodiac } from "#/lore/signs";

const filled = (text?: string | null) => (text?.trim() ? text : undefined);

/** In one's own language or not at all: nobody's words are shown in a foreign one. */
export const quoteOf = ({ quote_cn, quote_en }: Celebrity, english: boolean) =>
  filled(english ? quote_en : quote_cn);
export const quoteSourceOf = ({ quote_from_cn, quote_from_en }: Celebrity, english: boolean) =>
  filled(english ? quote_from_en : quote_from_cn);

/** The longer of life story and short description, in paragraphs. */
export function storyOf(person: Celebrity, english: boolean): string[] {
  const life = filled(english ? person.biography_en : person.biography_cn);
  const short = filled(english ? person.desc_en : person.desc_cn);
  if (life && life.length >= (short?.length ?? 0)) return life.split("\n\n").filter((text) => text.trim());
  return short ? [short] : [];
}

export const nameOf = ({ name_cn, name_en }: Celebrity, english: boolean) => (english && name_en) || name_cn;
/** The same person in the other language. */
export const otherNameOf = ({ name_cn, name_en }: Celebrity, english: boolean) =>
  english && name_en ? name_cn : name_en;
export const taglineOf = ({ tagline_cn, tagline_en }: Celebrity, english: boolean) =>
  (english && tagline_en) || tagline_cn;
export const occupationOf = (person: Celebrity, english: boolean) =>
  (english && person.occupation_str_en) || person.occupation_str;
export const nationalityOf = ({ nationality, nationality_en }: Celebrity, english: boolean) =>
  (english && nationality_en) || nationality;

/** "1990-03-14" and "0314" both give 03 and 14; whatever holds no date gives question marks. */
export function birthdayOf(date?: string | null) {
  const [, month = "?", day = "?"] = /(\d\d)(\d\d)$/.exec((date ?? "").replace(/\D/g, "")) ?? [];
  return { month, day };
}

/** "1811 – 1863"; "" when the year of birth is not known. */
export function yearsOf({ birth_year: birth, death_year: death }: Celebrity) {
  if (!birth) return "";
  return death ? t("kin.lifeYears", { birth, death }) : t("kin.lifeYearsAlive", { birth });
}

export interface Signs {
  sun?: SunSign;
  animal?: Animal;
  /** Of the sun sign, by name. */
  element?: string;
}

const elementOf = (sign?: SunSign) =>
  sign && Object.hasOwn(zodiacSignTable, sign) ? signElementName(zodiacSignTable[sign].element) : undefined;

export function signsOf({ birth_date, birth_year }: Celebrity): Signs {
  const { month, day } = birthdayOf(birth_date);
  const date = month === "?" ? undefined : ([Number(month), Number(day)] as const);
  const sun = date && getZodiac(...date);
  const animal = date && birth_year ? animalOfBirth(birth_year, ...date).key : undefined;
  return { sun, animal, element: elementOf(sun) };
}

export const signsOfUser = (user?: UserProfile): Signs => ({
  sun: user?.zodiac,
  animal: user?.chinese_zodiac,
  element: elementOf(user?.zodiac),
});

/** 30 for everybody, 40 more for the same element, 30 for the same animal; nobody reaches 100. */
export function resonanceIndex(one: Signs, other: Signs) {
  const sameElement = one.element !== undefined && one.element === other.element;
  const sameAnimal = Boolean(one.animal) && one.animal === other.animal;
  return Math.min(30 + (sameElement ? 40 : 0) + (sameAnimal ? 30 : 0), 99);
}

/** "同元素共鸣 · 水水", "Element blend · Fire + Air"; undefined when one of the two is not known. */
export function elementsTogether(one: Signs, other: Signs) {
  if (!one.element || !other.element) return;
  const pair = [one.element, other.element].join(isEnLang(getCurrentLanguage()) ? " + " : "");
  return t(one.element === other.element ? "kin.compareSameElement" : "kin.compareMixElement", { pair });
}

const tierKeys = {
  legendary: "kin.tierLegendary",
  master: "kin.tierMaster",
  king: "kin.tierKing",
} as const satisfies Record<CelebrityTier, TextKey>;
export const tiers = Object.keys(tierKeys) as CelebrityTier[];

/** A tier unheard of is shown as it comes. */
export const tierLabel = (tier: CelebrityTier) => (Object.hasOwn(tierKeys, tier) ? t(tierKeys[tier]) : tier);
export const tierDesc = (tier: CelebrityTier) => t(`${tierKeys[tier]}Desc`);
export const tierExamples = (tier: CelebrityTier) => t(`${tierKeys[tier]}Examples`);
