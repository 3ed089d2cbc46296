import type { BirthPlaceFields } from "#/contract/auth";
import { birthCountries } from "./countries";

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

export const birthCityLabel = (city: BirthCity, english: boolean) => (english ? city.en : city.zh);

export const birthCountryLabel = (name: string, english: boolean) =>
  (english && birthCountries.find(({ zh }) => zh === name)?.en) || name;

/** Chinese names: those with most cities first, then by what the reader sees. */
export function listBirthCountries(english: boolean) {
  const label = ({ zh }: { zh: string }) => birthCountryLabel(zh, english);
  return [...birthCountries]
    .sort((a, b) => b.cities.length - a.cities.length || (label(a) < label(b) ? -1 : 1))
    .map(({ zh }) => zh);
}
