import { useMemo, useState } from "react";
import { PickerRow } from "#/components/SmartPicker";
import { useTranslation } from "#/locales";
import {
  BirthCities,
  type BirthCity,
  birthCityLabel,
  birthCountryLabel,
  findBirthCity,
  listBirthCountries,
} from "./cities";

interface BirthPlacePickerProps {
  /** The chosen city's Chinese name, as it is stored. */
  value?: string | null;
  onSelect(city: BirthCity): void;
  /** Where the choice can be taken back, as by choosing another country. */
  onClear?(): void;
  disabled?: boolean;
}

/** Two rows of `Rows`: country, then city. A country alone is no choice yet and is not told. */
export function BirthPlacePicker({ value, onSelect, onClear, disabled }: BirthPlacePickerProps) {
  const { t, language } = useTranslation();
  const [pending, setPending] = useState("");
  const countries = useMemo(() => listBirthCountries(language), [language]);

  const chosen = findBirthCity(value);
  const country = pending || chosen?.country || countries[0] || "";
  const cities = BirthCities.filter((city) => city.country === country);
  const city = chosen?.country === country ? chosen : undefined;
  const none = onClear ? [t("birthPlace.cityUnset")] : [];

  return (
    <>
      <PickerRow
        title={t("birthPlace.countryLabel")}
        shown={birthCountryLabel(country, language)}
        range={countries.map((name) => birthCountryLabel(name, language))}
        value={Math.max(countries.indexOf(country), 0)}
        onChange={({ detail }) => {
          const next = countries[detail.value] ?? country;
          setPending(next);
          if (next !== country) onClear?.();
        }}
        disabled={disabled}
      />
      <PickerRow
        // Another country begins with a closed list.
        key={country}
        title={t("birthPlace.cityLabel")}
        shown={city ? birthCityLabel(city, language) : t("birthPlace.cityUnset")}
        unset={!city}
        range={[...none, ...cities.map((each) => birthCityLabel(each, language))]}
        value={city ? cities.indexOf(city) + none.length : -1}
        onChange={({ detail }) => {
          const picked = cities[detail.value - none.length];
          if (picked) onSelect(picked);
          else {
            setPending(country);
            onClear?.();
          }
        }}
        disabled={disabled}
      />
    </>
  );
}
