/** A calendar day: "2026-03-05". */
export type Day = string;
/** Local wall time with its offset and no fraction: "2026-03-05T08:07:00+08:00". */
export type Time = string;
/** A sexagenary pair: "甲子". */
export type GZ = string;

export type Lang = "zh" | "en";
export type BilingualText = { zh: string; en: string };

export type ElementKey = "metal" | "wood" | "water" | "fire" | "earth";
/** Always holds all five, in the order metal, wood, water, fire, earth. */
export type ElementCounts = Record<ElementKey, number>;
export type Pillar = "year" | "month" | "day" | "hour";
/** Without a birth hour `hour` is "" (or []). */
export type Four<T = GZ> = Record<Pillar, T>;
export type Luck = "auspicious" | "neutral" | "inauspicious";

export type SunSign =
  | "Aries"
  | "Taurus"
  | "Gemini"
  | "Cancer"
  | "Leo"
  | "Virgo"
  | "Libra"
  | "Scorpio"
  | "Sagittarius"
  | "Capricorn"
  | "Aquarius"
  | "Pisces";
export type Animal =
  | "Rat"
  | "Ox"
  | "Tiger"
  | "Rabbit"
  | "Dragon"
  | "Snake"
  | "Horse"
  | "Goat"
  | "Monkey"
  | "Rooster"
  | "Dog"
  | "Pig";

/** "", "preset:<id>" or a media path. */
export type AvatarValue = string;

/** An answer that nobody reads. */
export type Ok = Record<string, never>;
/** In place of the request's own language. */
export type Spoken = { lang?: Lang };
export type Page = { page?: number; page_size?: number };
export type Listed<T> = { list: T[]; total: number };

/** What every answer with a status of 400 or more says. */
export type Failure = { message: string; code?: number; details?: Record<string, unknown> };
