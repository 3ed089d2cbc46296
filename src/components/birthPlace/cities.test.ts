/*
 * Checks the whole table of cities against its lookup and the time zones of the runtime, and the
 * order in which countries are listed.
 */
import { expect, test } from "vitest";
import { BirthCities, birthPlaceFields, findBirthCity, listBirthCountries } from "./cities";

test("every city is found by its stored name, and its clock is known", () => {
  expect(BirthCities).toHaveLength(117);
  for (const city of BirthCities) {
    expect(findBirthCity(city.zh)).toBe(city);
    expect(() => new Intl.DateTimeFormat("en", { timeZone: city.tz })).not.toThrow();
    // A clock more than 3 hours off the sun would mean a wrong longitude or zone.
    const winter = new Date("2020-01-15T12:00:00Z");
    const hour = new Intl.DateTimeFormat("en", { timeZone: city.tz, hour: "numeric", hourCycle: "h23" });
    // Clock time minus sun time in hours, at noon UTC. Adding 36 keeps the sum positive for `%`,
    // and taking 12 off again brings the result between -12 and 12. Taipei: 20 - 12 - 8.1 + 36 =
    // 35.9, then 11.9, then -0.1.
    const offset = ((Number(hour.format(winter)) - 12 - city.lon / 15 + 36) % 24) - 12;
    expect(Math.abs(offset), city.en).toBeLessThan(3);
  }
  expect(birthPlaceFields(findBirthCity("台北") as (typeof BirthCities)[0])).toEqual({
    birth_location: "台北",
    birth_longitude: 121.5654,
    birth_latitude: 25.033,
    birth_tz: "Asia/Taipei",
  });
});

test("countries with more cities come first, the others in the reader's own order", () => {
  const chinese = listBirthCountries("zh").join(" ");
  const english = listBirthCountries("en").join(" ");
  expect(chinese).toMatch(
    /^中国 美国 澳大利亚 加拿大 德国 印度 巴西 意大利 日本 西班牙 越南 俄罗斯 南非 .* 韩国 马来西亚$/,
  );
  // India and Brazil change places between the two lists, as equal numbers of cities leave the
  // order to the name in each language.
  expect(english).toMatch(
    /^中国 美国 澳大利亚 加拿大 德国 巴西 印度 意大利 日本 西班牙 越南 阿根廷 奥地利 .* 阿联酋 英国$/,
  );
});
