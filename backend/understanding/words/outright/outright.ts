import type { Danger } from "#/backend/understanding/meaning";
import { hasParted } from "#/backend/understanding/words/others";
import { en } from "./en";
import { zh } from "./zh";

/** The danger that somebody names so that it can't be meant otherwise. */
export const outrightOf = (text: string): Danger | undefined =>
  hasParted(text) ? "friend" : [...en, ...zh].find(([, words]) => words.test(text))?.[0];
