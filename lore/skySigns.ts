import type { SunSign } from "#/contract/common";
import { julianDay } from "./days";
import { westernSignOrder } from "./signs";

const noonOf2000 = julianDay(2000, 1, 1);

const signAt = (degrees: number): SunSign =>
  westernSignOrder[Math.floor((((degrees % 360) + 360) % 360) / 30)] ?? "Aries";

/** From the moon's mean longitude at noon, so a birth near a sign's border may belong to the next one. */
export const moonSignFromDate = (year: number, month: number, day: number) =>
  signAt(218.316 + 13.176396 * (julianDay(year, month, day) - noonOf2000));

/** The hour is a clock hour at UTC+8, wherever the place lies. */
export function risingSignFromDateTime(
  year: number,
  month: number,
  day: number,
  hour: number,
  longitude = 116.4,
  latitude = 39.9,
) {
  const days = julianDay(year, month, day) + (hour - 8 - 12) / 24 - noonOf2000;
  const centuries = days / 36525;
  const greenwich =
    280.46061837 + 360.98564736629 * days + 0.000387933 * centuries ** 2 - centuries ** 3 / 38710000;
  const radians = Math.PI / 180;
  const local = ((greenwich % 360) + longitude) * radians;
  const tilt = 23.44 * radians;
  const ascendant = Math.atan2(
    Math.cos(local),
    -(Math.sin(local) * Math.cos(tilt) + Math.tan(latitude * radians) * Math.sin(tilt)),
  );
  return signAt(ascendant / radians);
}
