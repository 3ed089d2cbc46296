import type { SignLevel, SignRarity } from "#/contract/divination";

/** What a sign asks of the person who draws it. */
export type Theme = "wait" | "begin" | "release" | "together" | "learn" | "speak" | "rest" | "hold";

type SignText = {
  /** The allusion's name alone. */
  title: string;
  poem: readonly [string, string, string, string];
  /** What it says to a person today. */
  interpretation: string;
  /** The allusion, as history or literature tells it. */
  story: string;
  /** What its picture shows to a person who looks longer; each reading takes one. */
  glimpses: readonly [string, string];
};

export type Sign = {
  number: number;
  rarity: SignRarity;
  level: SignLevel;
  theme: Theme;
  zh: SignText;
  en: SignText;
};

export const signScores: Record<SignLevel, number> = {
  上上: 7,
  上: 6,
  中上: 5,
  中: 4,
  中下: 3,
  下: 2,
  下下: 1,
};
