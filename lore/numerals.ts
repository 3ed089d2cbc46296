import { isEnLang } from "./language";

const digits = " 一二三四五六七八九";

/** 三十四; up to 99. */
export function numeral(n: number) {
  const tens = Math.floor(n / 10);
  return `${tens > 1 ? digits[tens] : ""}${tens ? "十" : ""}${digits[n % 10]}`.trim();
}

/** 十二, or 12 for readers of English. */
export const numeralIn = (n: number, language: string) => (isEnLang(language) ? String(n) : numeral(n));
