/*
 * Picks short texts for a solar term or for today in the given language. Names that aren't solar
 * terms yield an empty string.
 */
import { dailyQuotes } from "./daily-quotes";
import { dayOfYear } from "./days";
import { pickByLang } from "./language";
import { solarTermCultureLines, solarTermHealthTips } from "./solar-term-tips";
import { isValidJieqiName } from "./solar-terms";

/** The first clause of the term's health tip. */
export function getJieqiShortTip(term: string, language: string) {
  const tip = isValidJieqiName(term) ? pickByLang(solarTermHealthTips[term], language) : "";
  // Splits at Chinese and Western commas and full stops alike; an empty tip stays empty.
  return tip.split(/[，,。.]/, 1)[0] ?? "";
}

export const getJieqiCulture = (term: string, language: string) =>
  isValidJieqiName(term) ? pickByLang(solarTermCultureLines[term], language) : "";

/**
 * The remainder starts the list again when the day's number exceeds its length.
 */
export const getDailyQuote = (language: string) =>
  pickByLang(dailyQuotes[dayOfYear() % dailyQuotes.length], language);
