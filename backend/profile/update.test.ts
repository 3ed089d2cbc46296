/*
 * Sends each kind of profile change in a request of its own and then reads everything back at
 * once. One joined user is enough, as the changes touch different fields.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import type { UserUpdates } from "#/contract/user";

const { join, db, close } = startTestServer();
afterAll(close);

/** All different from what somebody joins with. */
const updates: UserUpdates = {
  avatar: { avatar: "preset:03" },
  nickname: { nickname: "惊蛰" },
  gender: { gender: "female" },
  birthHour: { birth_hour: 5 },
  birthDate: { birth_year: 1991, birth_month: 2, birth_day: 3 },
  birthPlace: {
    birth_location: "上海",
    birth_longitude: 121.47,
    birth_latitude: 31.23,
    birth_tz: "Asia/Shanghai",
  },
  discoverable: { discoverable: false },
};

test("whatever can be changed in a profile is kept", async () => {
  const me = await join();
  // Once a birth year is known, the date can be changed only while this window is open.
  db.run("UPDATE users SET birth_window_until = ?", Date.now() + 60_000);
  for (const body of Object.values(updates)) {
    expect((await me("PATCH /users/me", { body })).status, JSON.stringify(body)).toBe(200);
  }
  const { body: shown } = await me("GET /users/me");
  // The profile doesn't show latitude and time zone, so they are read from the newest birth
  // record.
  const notShown = db.get<object>(
    "SELECT latitude AS birth_latitude, time_zone AS birth_tz FROM births ORDER BY id DESC LIMIT 1",
  );
  // Merges all changes into one object; further fields of the profile are ignored.
  expect({ ...shown, ...notShown }).toMatchObject(Object.assign({}, ...Object.values(updates)));
});
