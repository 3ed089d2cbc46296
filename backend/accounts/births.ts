/*
 * Keeps a user's birth data as a series of versions: a save adds a row and leaves the older ones,
 * so a reader can ask for the newest or for the one that held at some time. What is read passes
 * through one narrowing step, which yields nothing until year, month and day are all there, and a
 * chart is made only from its result. The helpers for dates and places turn request fields into
 * the record's own names, ready to be laid over a version before it is saved.
 */
import type { Birth } from "#/backend/chart/birth";
import { type NatalChart, natalChart } from "#/backend/chart/natal";
import type { Database } from "#/backend/database";
import { dayAt, dayText, isRealDate } from "#/backend/days";
import { refuse } from "#/backend/failure";
import type { Person } from "#/backend/texts/day/dayTheme";
import type { BirthPlaceFields } from "#/contract/auth";
import { limits } from "#/contract/limits";
import type { BirthDate, FortuneStyle, Gender } from "#/contract/user";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac } from "#/lore/signs";

/** One version of a user's birth data; the newest counts, and reports remember theirs. */
export type BirthRecord = {
  id: number;
  year: number | null;
  month: number | null;
  day: number | null;
  hour: number | null;
  gender: Gender | "";
  location: string | null;
  longitude: number | null;
  latitude: number | null;
  time_zone: string | null;
};

/**
 * Stands for a user without a saved row, and is what a sign-up starts from. It is one shared
 * object, so copy it before filling anything in.
 */
export const noBirth: Omit<BirthRecord, "id"> = {
  year: null,
  month: null,
  day: null,
  hour: null,
  gender: "",
  location: null,
  longitude: null,
  latitude: null,
  time_zone: null,
};

/** As it is now, or as it was at some time. */
export function birthOf(db: Database, userId: number, at = Number.MAX_SAFE_INTEGER): BirthRecord {
  // With no time given, the default lies beyond any real one and the newest row is found. The
  // order by id settles which of two versions saved in the same millisecond counts.
  const found = db.get<BirthRecord>(
    "SELECT * FROM births WHERE user_id = ? AND created_at <= ? ORDER BY id DESC LIMIT 1",
    userId,
    at,
  );
  // The id 0 marks a record that was not read from the table, so callers get blank fields instead
  // of having to handle undefined.
  return found ?? { id: 0, ...noBirth };
}

/**
 * Takes a whole record, not a change: whoever alters one field must spread the current version
 * under it, or the rest is lost to later readers. `isHourChanged` marks the rows that
 * hourChangesLeft counts.
 */
export function saveBirth(
  db: Database,
  userId: number,
  birth: Omit<BirthRecord, "id">,
  at: number,
  isHourChanged = false,
) {
  db.run(
    `INSERT INTO births (user_id, year, month, day, hour, gender, location, longitude, latitude, time_zone,
     hour_changed, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    userId,
    birth.year,
    birth.month,
    birth.day,
    birth.hour,
    birth.gender,
    birth.location,
    birth.longitude,
    birth.latitude,
    birth.time_zone,
    isHourChanged ? 1 : 0,
    at,
  );
}

/** What the chart engine needs, or nothing while no date is known. */
export function chartBirth(birth: BirthRecord): Birth | undefined {
  const { year, month, day, hour, gender, longitude, latitude, time_zone } = birth;
  // A missing hour or place doesn't stop a chart; they go on as null.
  if (!year || !month || !day) return undefined;
  return { year, month, day, hour, gender, longitude, latitude, timeZone: time_zone };
}

/** What a birth date tells others. */
export const signsOf = (year: number, month: number, day: number) => ({
  zodiac: getZodiac(month, day),
  chinese_zodiac: animalOfBirth(year, month, day).key,
  birth_year: year,
  birth_month: month,
  birth_day: day,
});

/**
 * The empty object lets callers spread the result without adding half a date.
 */
export const birthFields = ({ year, month, day }: BirthRecord) =>
  year && month && day ? signsOf(year, month, day) : {};

/** The one chart of a user: everything shown of it comes from here. */
export function chartOf(db: Database, userId: number, at?: number): NatalChart | undefined {
  const birth = chartBirth(birthOf(db, userId, at));
  return birth && natalChart(birth);
}

export const needsBirth = () => refuse("请先填写出生日期", "Please enter your birth date first.");

/** The year whose fortune is asked for, or this one. Nobody has one of the time before their birth. */
export function fortuneYear(db: Database, userId: number, today: string, asked = Number(today.slice(0, 4))) {
  const { year } = birthOf(db, userId);
  // Without a known year there is no lower bound. Born in 1990, asking for 1989 is refused and
  // 1990 itself is allowed.
  if (year && asked < year) {
    refuse(
      `${asked}年你还没有出生，最早可以看${year}年`,
      `You weren't born yet in ${asked}. Your first year is ${year}.`,
    );
  }
  return asked;
}

export function personOf(db: Database, userId: number, at?: number): Person {
  const user = db.get<{ style: FortuneStyle }>(
    "SELECT fortune_style AS style FROM users WHERE id = ?",
    userId,
  );
  const birth = chartBirth(birthOf(db, userId, at));
  // Chart and birth year appear together or not at all. If no user row was found, spreading
  // undefined adds nothing and the style is absent.
  return { id: userId, ...user, ...(birth && { chart: natalChart(birth), birthYear: birth.year }) };
}

export function checkBirthDate({ birth_year, birth_month, birth_day }: BirthDate, today: string) {
  if (!isRealDate(birth_year, birth_month, birth_day)) {
    refuse("出生日期不存在，请重新选择", "There is no such birth date. Please choose again.");
  }
  const day = dayText(birth_year, birth_month, birth_day);
  // Days are compared as text, which follows the calendar only while both have the same
  // fixed-width form with the year first. Today itself is accepted.
  if (birth_year < limits.earliestBirthYear || day > today) {
    refuse(
      `出生日期应在 ${limits.earliestBirthYear} 年至今天之间`,
      `The birth date must lie between ${limits.earliestBirthYear} and today.`,
    );
  }
  return { year: birth_year, month: birth_month, day: birth_day };
}

export function placeOf(place: BirthPlaceFields) {
  const { birth_location, birth_longitude, birth_latitude, birth_tz } = place;
  return {
    location: birth_location,
    longitude: birth_longitude,
    latitude: birth_latitude,
    time_zone: birth_tz,
  };
}

/** The two hours of a branch are one choice, stored as the first of them. */
export const branchHour = (hour: number) => (hour % 2 === 1 ? hour : (hour + 23) % 24);

export function hourChangesLeft(db: Database, userId: number, at: number, offset: number) {
  const month = dayAt(at, offset).slice(0, 7);
  // The newest rows up to the allowance are enough: older ones could not bring the count above it,
  // so the result never falls below zero.
  const changes = db.all<{ created_at: number }>(
    "SELECT created_at FROM births WHERE user_id = ? AND hour_changed = 1 ORDER BY id DESC LIMIT ?",
    userId,
    limits.birthHourChangesPerMonth,
  );
  // Months are those of the caller's offset, so a change near midnight on the last day may belong
  // to either month. With an allowance of 3 and changes in May, May and April, one is left in May.
  const used = changes.filter(({ created_at }) => dayAt(created_at, offset).startsWith(month)).length;
  return limits.birthHourChangesPerMonth - used;
}
