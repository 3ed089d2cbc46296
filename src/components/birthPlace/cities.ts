import type { BirthPlaceFields } from "#/contract/auth";
import type { InterfaceLanguage } from "#/locales";
import { birthCountries } from "./countries";
import traditionalNames from "./traditionalNames.json";

export interface BirthCity {
  /** Stored on the user, and found again by it. */
  zh: string;
  en: string;
  country: string;
  lat: number;
  lon: number;
  /** IANA name. */
  tz: string;
}

export const BirthCities: BirthCity[] = birthCountries.flatMap((country) =>
  country.cities.map(([zh, en, lat, lon, tz]) => ({ zh, en, country: country.zh, lat, lon, tz })),
);

export const findBirthCity = (name?: string | null) => BirthCities.find(({ zh }) => zh === name);

export const birthPlaceFields = ({ zh, lon, lat, tz }: BirthCity): BirthPlaceFields => ({
  birth_location: zh,
  birth_longitude: lon,
  birth_latitude: lat,
  birth_tz: tz,
});

const traditional = new Map(Object.entries(traditionalNames));

/** A name as the reader's language writes it. */
const nameIn = (language: InterfaceLanguage, { zh, en }: { zh: string; en: string }) =>
  language === "en" ? en : (language === "zh-Hant" && traditional.get(zh)) || zh;

export const birthCityLabel = (city: BirthCity, language: InterfaceLanguage) => nameIn(language, city);

export function birthCountryLabel(name: string, language: InterfaceLanguage) {
  const country = birthCountries.find(({ zh }) => zh === name);
  return country ? nameIn(language, country) : name;
}

/** Chinese names: those with most cities first, then by what the reader sees. */
export function listBirthCountries(language: InterfaceLanguage) {
  return [...birthCountries]
    .sort((a, b) => b.cities.length - a.cities.length || (nameIn(language, a) < nameIn(language, b) ? -1 : 1))
    .map(({ zh }) => zh);
}
