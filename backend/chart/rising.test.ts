/*
 * Checks `risingSign`, which uses a closed formula, against a slow search that walks the whole
 * ecliptic and looks for the point on the eastern horizon. The two share only `signOf` and the
 * astronomy library.
 */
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
import { risingSign, signOf } from "./planets";

/** The point of the ecliptic that stands on the eastern horizon, found by looking along all of it. */
function pointRisingOver(latitude: number, longitude: number, date: Date) {
  const time = MakeTime(date);
  // The order of the turns matters: first from the ecliptic to the equator, then from the equator
  // to the observer's horizon.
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
    // The ecliptic crosses the horizon twice. Azimuth runs from north through east, so values
    // below 180 keep the rising point and drop the setting one.
    if (lon < 180 && Math.abs(lat) < best.height) best = { height: Math.abs(lat), degrees };
  }
  return best.degrees;
}

/**
 * Latitude comes first; south and west are negative.
 */
const beijing = [39.9, 116.4] as const;
const chicago = [41.9, -87.6] as const;
const sydney = [-33.9, 151.2] as const;

test.each([
  ["1956-02-28T19:00Z", beijing],
  ["1968-11-05T14:00Z", beijing],
  ["1977-07-06T23:00Z", sydney],
  ["1984-02-01T16:00Z", chicago],
  ["1990-06-15T04:00Z", beijing],
  ["1994-07-18T01:00Z", chicago],
  ["1999-12-31T15:00Z", sydney],
  ["2003-03-31T21:00Z", beijing],
  ["2012-09-23T09:00Z", chicago],
  ["2024-02-10T06:00Z", beijing],
] as const)("the sign rising at %s over %j is the one that stands there", (time, [latitude, longitude]) => {
  const date = new Date(time);
  expect(risingSign(date.getTime(), { latitude, longitude })).toBe(
    signOf(pointRisingOver(latitude, longitude, date)),
  );
});
