import {
  Body,
  Ecliptic,
  EclipticGeoMoon,
  e_tilt,
  GeoVector,
  MakeTime,
  SiderealTime,
  SunPosition,
} from "astronomy-engine";
import { mod } from "./pairs";

// Signs are numbers from 0, Aries, to 11, Pisces.

export const planets = ["Sun", "Moon", "Mercury", "Venus", "Mars", "Jupiter", "Saturn"] as const;
export type Planet = (typeof planets)[number];

const hour = 3_600_000;

function longitudeOf(planet: Planet, at: Date) {
  if (planet === "Sun") return SunPosition(at).elon;
  if (planet === "Moon") return EclipticGeoMoon(at).lon;
  return Ecliptic(GeoVector(Body[planet], at, true)).elon;
}

/** In whole degrees from the beginning of Aries; each sign holds thirty. */
export const placeOf = (planet: Planet, instant: number) =>
  Math.floor(mod(longitudeOf(planet, new Date(instant)), 360));

/** Seen from here, a planet runs backward now and then. */
export const isRetrograde = (planet: Planet, instant: number) =>
  mod(longitudeOf(planet, new Date(instant + hour)) - longitudeOf(planet, new Date(instant)), 360) > 180;

export const signOf = (place: number) => Math.floor(place / 30);

/** The sign that rises in the east at that moment. */
export function risingSign(
  instant: number,
  { longitude, latitude }: { longitude: number; latitude: number },
) {
  const radians = Math.PI / 180;
  const time = MakeTime(new Date(instant));
  const sky = (15 * SiderealTime(time) + longitude) * radians;
  const tilt = e_tilt(time).tobl * radians;
  const rising = Math.atan2(
    Math.cos(sky),
    -(Math.sin(sky) * Math.cos(tilt) + Math.tan(latitude * radians) * Math.sin(tilt)),
  );
  return signOf(mod(rising / radians, 360));
}
