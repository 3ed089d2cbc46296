import { isEnLang } from "./language";

export const stemRomanTable: Readonly<Record<string, string>> = {
  甲: "Jia",
  乙: "Yi",
  丙: "Bing",
  丁: "Ding",
  戊: "Wu",
  己: "Ji",
  庚: "Geng",
  辛: "Xin",
  壬: "Ren",
  癸: "Gui",
};

export const branchRomanTable: Readonly<Record<string, string>> = {
  子: "Zi",
  丑: "Chou",
  寅: "Yin",
  卯: "Mao",
  辰: "Chen",
  巳: "Si",
  午: "Wu",
  未: "Wei",
  申: "Shen",
  酉: "You",
  戌: "Xu",
  亥: "Hai",
};

const isEnglish = (language: string | null | undefined) => isEnLang((language ?? "").toLowerCase());

/** Jia-Zi for 甲子; nothing for a text that isn't a stem followed by a branch. */
function ganzhiRoman(text: string) {
  const [stem, branch, more] = text.trim();
  const roman = [stemRomanTable[stem ?? ""], branchRomanTable[branch ?? ""]];
  return roman[0] && roman[1] && !more ? roman.join("-") : undefined;
}

// What can't be romanized, and every text in a Chinese interface, comes back exactly as it was passed.

/** For reading text: Jia-Zi (甲子). */
export function culturalGanzhi(text: string, language?: string | null) {
  const roman = isEnglish(language) && ganzhiRoman(text);
  return roman ? `${roman} (${text.trim()})` : text;
}

/** For chart axes, chips and narrow cells: Jia-Zi. */
export const ganzhiAxis = (text: string, language?: string | null) =>
  (isEnglish(language) && ganzhiRoman(text)) || text;

export const stemRoman = (text: string, language?: string | null) =>
  (isEnglish(language) && stemRomanTable[text.trim()]) || text;

/** For several pairs in one line. */
export function ganzhiSeries(text: string, language?: string | null) {
  if (!text || !isEnglish(language)) return text;
  const pieces = text.trim().split(/\s+/);
  return pieces.map((piece) => ganzhiRoman(piece) ?? piece).join(" ");
}

const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

/** Empty in a Chinese interface. */
export const gregorianMonthShort = (month: number, language?: string | null) =>
  (isEnglish(language) && months[Math.trunc(month) - 1]) || "";
