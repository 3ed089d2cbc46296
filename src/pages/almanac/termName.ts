import { t } from "#/locales";
import { solarTermIndex } from "#/lore/solarTerms";

/** A solar term in the reader's language, from the Chinese name that the backend sends. */
export function termName(name = "") {
  const term = solarTermIndex.get(name);
  return term ? t(term.nameKey) : name;
}
