import {
  CombineRotation,
  HorizonFromVector,
  MakeTime,
  Observer,
  RotateVector,
  Rotation_ECT_EQD,
  Rotation_EQD_HOR,
  Vector,
} from "astronomy-engine";
import { expect, test } from "vitest";
import { westernSignOrder } from "#/lore/signs";
import { risingSignFromDateTime } from "#/lore/skySigns";

/** The point of the ecliptic that stands on the eastern horizon, found by looking along all of it. */
function pointRisingOver(latitude: number, longitude: number, date: Date) {
  const time = MakeTime(date);
  const turn = CombineRotation(
    Rotation_ECT_EQD(time),
    Rotation_EQD_HOR(time, new Observer(latitude, longitude, 0)),
  );
  let best = { height: 90, degrees: 0 };
  for (let degrees = 0; degrees < 360; degrees += 0.1) {
    const angle = (degrees * Math.PI) / 180;
    const { lat, lon } = HorizonFromVector(
      RotateVector(turn, new Vector(Math.cos(angle), Math.sin(angle), 0, time)),
      "",
    );
    if (lon < 180 && Math.abs(lat) < best.height) best = { height: Math.abs(lat), degrees };
  }
  return best.degrees;
}

test.each([
  [1956, 2, 29, 3],
  [1968, 11, 5, 22],
  [1977, 7, 7, 7],
  [1984, 2, 2, 0],
  [1990, 6, 15, 12],
  [1994, 7, 18, 9],
  [1999, 12, 31, 23],
  [2003, 4, 1, 5],
  [2012, 9, 23, 17],
  [2024, 2, 10, 14],
])("the sign rising on %i-%i-%i at %i o'clock is the one that stands there", (year, month, day, hour) => {
  const there = pointRisingOver(39.9, 116.4, new Date(Date.UTC(year, month - 1, day, hour - 8)));
  expect(risingSignFromDateTime(year, month, day, hour)).toBe(westernSignOrder[Math.floor(there / 30)]);
});
