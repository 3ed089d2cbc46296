import { chartBirth } from "#/backend/accounts/births";
import { castPillars } from "#/backend/chart/birth";
import { type Planet, placeOf, planets, risingSign, signOf } from "#/backend/chart/planets";
import { dayLength } from "#/backend/days";
import type { Subject } from "#/backend/reports/desk";
import { getZodiac, westernSigns } from "#/lore/signs";

export type Sign = (typeof westernSigns)[number];
const signAt = (sign: number) => westernSigns[sign] as Sign;

/** Whoever names no birthplace is taken for born here. */
const beijing = { longitude: 116.4, latitude: 39.9 };

/** The signs of one birth. */
export function skyOf({ birth }: Pick<Subject, "birth">) {
  const known = chartBirth(birth);
  if (!known) throw new Error("Nobody's sky can be read without a date");
  const { instant } = castPillars(known);
  const signOn = (planet: Planet, at = instant) => signAt(signOf(placeOf(planet, at)));
  const { hour, longitude, latitude } = birth;
  const place = { longitude: longitude ?? beijing.longitude, latitude: latitude ?? beijing.latitude };
  return {
    signs: Object.fromEntries(planets.map((planet) => [planet, signOn(planet)])) as Record<Planet, Sign>,
    rising: hour === null ? undefined : signAt(risingSign(instant, place)),
    /** Where a planet went from sign to sign on a day whose hour nobody knows. */
    moveOf(planet: Planet) {
      const [from, to] = [-dayLength / 2, dayLength / 2].map((away) => signOn(planet, instant + away));
      return hour === null && from && to && from !== to ? { from, to } : undefined;
    },
    /** The one that tables of dates give. */
    tableSign: westernSigns.find(({ key }) => key === getZodiac(known.month, known.day)),
  };
}
export type Sky = ReturnType<typeof skyOf>;
