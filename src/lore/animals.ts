/*
 * Lists the twelve animals with their elements and finds the one for a year by its place in the
 * list.
 */
import type { ElementKey } from "./elements";

export type AnimalKey =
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

export type ZodiacAnimal = { key: AnimalKey; cn: string; en: AnimalKey; symbol: string; element: ElementKey };

const animal = (key: AnimalKey, cn: string, symbol: string, element: ElementKey): ZodiacAnimal => ({
  key,
  cn,
  en: key,
  symbol,
  element,
});

/**
 * The order is part of the calculation in `animalOfYear`, which counts from year 4 as Rat: 2024
 * gives 2020 % 12 = 4, the Dragon. Adding 12 there keeps earlier years in range, so year 3 gives
 * 11, the Pig.
 */
export const chineseZodiac = [
  animal("Rat", "鼠", "🐭", "water"),
  animal("Ox", "牛", "🐮", "earth"),
  animal("Tiger", "虎", "🐯", "wood"),
  animal("Rabbit", "兔", "🐰", "wood"),
  animal("Dragon", "龙", "🐲", "earth"),
  animal("Snake", "蛇", "🐍", "fire"),
  animal("Horse", "马", "🐴", "fire"),
  animal("Goat", "羊", "🐑", "earth"),
  animal("Monkey", "猴", "🐵", "metal"),
  animal("Rooster", "鸡", "🐔", "metal"),
  animal("Dog", "狗", "🐶", "earth"),
  animal("Pig", "猪", "🐷", "water"),
];

/** By the Gregorian year, also for births before the lunar new year. */
export const animalOfYear = (year: number) => chineseZodiac[(((year - 4) % 12) + 12) % 12] as ZodiacAnimal;
