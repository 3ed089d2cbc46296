/*
 * Follows the combined reading from request to result on a test server. Writing goes on in the
 * background, so the tests ask for the status until it is no longer "generating" and then read.
 * One test changes birth and language, the other leaves out the birth hour.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

const done = (ms: number) => new Promise((end) => setTimeout(end, ms));

test("the combined reading is written in the background, and anew when birth or language change", async () => {
  const { join, close } = startTestServer();
  const me = await join();
  expect((await me("GET /fusion-report")).status).toBe(404);
  // Gives back the first status and the last one, which shows whether a writing was started:
  // "generating" then "ready" for a new one, "ready" twice when the held one will do.
  const write = async (lang?: "en") => {
    const started = await me("POST /fusion-report/generate-async", { query: { ...(lang && { lang }) } });
    let state = started.body.status;
    while (state === "generating") {
      // The pause lets the server's work go on between two questions; a loop without waiting for
      // anything could starve it.
      await done(1);
      state = (await me("GET /fusion-report/status")).body.status;
    }
    return [started.body.status, state];
  };
  expect(await write()).toEqual(["generating", "ready"]);
  // Same birth and same language, so the second request starts nothing.
  expect(await write()).toEqual(["ready", "ready"]);
  const { body: first } = await me("GET /fusion-report");
  expect(first).toMatchObject({ lang: "zh", lang_mismatch: false, can_generate_en: true, stale: false });
  // 15 June 1990, 11 o'clock
  expect(first.western_facts).toMatchObject({
    ascendant_available: true,
    planets: [
      { name: "Sun", sign: "双子座" },
      { name: "Moon", sign: "双鱼座" },
      { name: "Ascendant", sign: "处女座" },
      { name: "Mercury" },
      { name: "Venus", sign: "金牛座" },
      { name: "Mars", sign: "白羊座" },
      { name: "Jupiter", sign: "巨蟹座" },
      { name: "Saturn", sign: "摩羯座" },
    ],
  });

  await me("PATCH /users/me", {
    body: { birth_location: "北京", birth_longitude: 116.4, birth_latitude: 39.9, birth_tz: "Asia/Shanghai" },
  });
  // Adding a place to the birth is enough to put the reading out of date.
  expect((await me("GET /fusion-report")).body.stale).toBe(true);
  expect(await write("en")).toEqual(["generating", "ready"]);
  const { body: english } = await me("GET /fusion-report");
  // The reading was asked for in English, but this request names no language and counts as
  // Chinese, hence the mismatch.
  expect(english).toMatchObject({ lang: "en", lang_mismatch: true, can_generate_en: false, stale: false });
  // Index 2 is the third entry, the same place the Ascendant had in the Chinese list above.
  expect(english.western_facts.planets[2]).toEqual({ name: "Ascendant", sign: "Virgo" });
  // Their page of signs says the same.
  const signs = { moon_sign: "Pisces", rising_sign: "Virgo" };
  expect((await me("GET /users/me")).body).toMatchObject(signs);
  close();
});

test("without an hour nobody knows what was rising", async () => {
  const { join, close } = startTestServer();
  // The hour is set to undefined to take it out of the birth that join would otherwise give.
  const me = await join({ birth_hour: undefined });
  await me("POST /fusion-report/generate-async", { query: {} });
  while ((await me("GET /fusion-report/status")).body.status === "generating") await done(1);
  const { western_facts } = (await me("GET /fusion-report")).body;
  expect(western_facts.ascendant_available).toBe(false);
  // The flag and the list have to agree: an unknown Ascendant is left out, not listed without a
  // sign.
  expect(western_facts.planets.map(({ name }) => name)).not.toContain("Ascendant");
  close();
});
