/*
 * Gives each lunar year its animal by its place in a cycle of twelve, with names, symbol and
 * element.
 */
import type { Animal, ElementKey } from "#/contract/common";

export type ZodiacAnimal = { key: Animal; cn: string; en: Animal; symbol: string; element: ElementKey };

const animal = (key: Animal, cn: string, symbol: string, element: ElementKey): ZodiacAnimal => ({
  key,
  cn,
  en: key,
  symbol,
  element,
});

/**
 * The order is the rule: `animalOfYear` takes the remainder of year minus 4 as the index, so 2024
 * gives 2020 % 12 = 4, the Dragon.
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

/** Of a lunar year, which begins in January or February: `animalOfBirth` knows when. */
export const animalOfYear = (year: number) => chineseZodiac[(((year - 4) % 12) + 12) % 12] as ZodiacAnimal;
