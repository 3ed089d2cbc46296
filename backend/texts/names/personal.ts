import { clamp } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { branchElement, branchOf, cycle, elementKey, mod } from "#/backend/chart/pairs";
import { inLang, listed } from "#/backend/texts/choose";
import { elementWord } from "#/backend/texts/words";
import type { ElementKey, Lang } from "#/contract/common";
import type { NamingOutput } from "#/contract/insight";
import { chineseZodiac } from "#/lore/animals";
import { elementCnNames } from "#/lore/elements";
import { seedHash } from "#/lore/seeds";
import { type Character, characters, type Leaning, leaningOf } from "./characters";
import { accented } from "./pinyin";
import { type ClassicName, classicNames } from "./quotes/quotes";
import { soundOf } from "./sounds";
import { isTurned, surnameSounds } from "./surnames";

export type Recommendation = NamingOutput["recommendations"][number];
export type Wish = { surname: string; gender: Leaning; chart: NatalChart };

const shown = 8;

export const missingIn = ({ counts }: NatalChart) => [0, 1, 2, 3, 4].filter((element) => !counts[element]);

/** What a name should bring: an element that the chart lacks, if possible one that it can bear, else a helpful one. */
export function wantedBy(chart: NatalChart) {
  const missing = missingIn(chart);
  const welcome = missing.filter((element) => !chart.favor.bad.includes(element));
  return [welcome, missing, chart.favor.good].find((elements) => elements.length > 0) ?? [];
}

export const lettersOf = (name: string) =>
  Array.from(name, (letter) => ({ letter, ...(characters.get(letter) as Character) }));

const elementsOf = (letters: readonly Character[]) => [
  ...new Set(letters.flatMap(({ element }) => (element ? [element] : []))),
];
export const elementNames = (letters: readonly Character[]) =>
  elementsOf(letters)
    .map((element) => elementCnNames[element])
    .join("");

export function meaningOf(letters: ReturnType<typeof lettersOf>, lang: Lang) {
  const parts = letters.map((own) => {
    const sound = accented(own);
    const meaning = inLang(own.meaning, lang);
    return lang === "en" ? `${own.letter} (${sound}) ${meaning}` : `${own.letter}（${sound}）：${meaning}`;
  });
  return lang === "en" ? `${parts.join("; ")}.` : `${parts.join("；")}。`;
}

/** How an element stands to that of the birth year's animal, when it is a friendly one. */
function animalTie(element: ElementKey, year: number, lang: Lang) {
  const branch = branchOf(year);
  const animal = chineseZodiac[branch];
  const own = branchElement(branch);
  const distance = mod(own - cycle.indexOf(element), 5);
  const [name, of] = [elementWord(cycle.indexOf(element), lang), elementWord(own, lang)];
  if (lang === "en") {
    const born = `Born in the year of the ${animal?.en}, whose element is ${of}`;
    if (distance === 0) return `${born}, as is that of the name.`;
    return distance === 1 ? `${born}: ${name} feeds it.` : "";
  }
  const born = `属${animal?.cn}，生肖带${of}`;
  if (distance === 0) return `${born}，名字里的${name}与它同气。`;
  return distance === 1 ? `${born}，名字里的${name}正好生${of}。` : "";
}

function judge({ name }: ClassicName, { surname, gender, chart }: Wish) {
  const letters = lettersOf(name);
  const elements = letters.flatMap(({ element }) => (element ? [cycle.indexOf(element)] : []));
  const wanted = wantedBy(chart);
  if (!elements.some((element) => wanted.includes(element))) return undefined;
  if (letters.some(({ letter }) => surname.includes(letter))) return undefined;
  const leanings = letters.map(({ letter }) => leaningOf(letter)).filter(Boolean);
  if (leanings.some((leaning) => leaning !== gender)) return undefined;
  if (isTurned(surname, name)) return undefined;
  const family = surnameSounds(surname).filter((syllable) => syllable !== undefined);
  const sound = soundOf([...family, ...letters]);
  if (sound === undefined) return undefined;
  const { good, bad } = chart.favor;
  const fit = elements.reduce(
    (sum, element) =>
      sum + (wanted.includes(element) ? 6 : good.includes(element) ? 4 : bad.includes(element) ? -4 : 1),
    0,
  );
  return { letters, fit, score: 72 + fit + sound + (leanings.length ? 2 : 0) };
}

/** “清”“源”都带水, or “知”带水、“言”带金. */
function broughtBy(letters: ReturnType<typeof lettersOf>, lang: Lang) {
  const parts = elementsOf(letters).map((element) => {
    const names = letters.filter((own) => own.element === element).map(({ letter }) => letter);
    const word = elementWord(cycle.indexOf(element), lang);
    if (lang === "en") return `${names.join(" and ")} ${names.length > 1 ? "bring" : "brings"} ${word}`;
    return `${names.map((name) => `“${name}”`).join("")}${names.length > 1 ? "都" : ""}带${word}`;
  });
  return listed(parts, lang);
}

function described(
  { name, source, quote, english }: ClassicName,
  { letters, fit, score }: NonNullable<ReturnType<typeof judge>>,
  { surname, chart }: Wish,
  lang: Lang,
): Recommendation {
  const wanted = wantedBy(chart).map(elementKey);
  const helping = letters.filter(({ element }) => element && wanted.includes(element));
  const isMissing = missingIn(chart).length > 0;
  const words = broughtBy(helping, lang);
  const reason: [zh: string, en: string] = isMissing
    ? [`${words}，补上盘里没有的。`, `${words}, which the chart lacks.`]
    : [`${words}，正是盘里受用的。`, `${words}, which does the chart good.`];
  const zodiac = helping.map(({ element }) => animalTie(element as ElementKey, chart.pillars.year, lang))[0];
  return {
    name: /\p{Script=Han}$/u.test(surname) ? surname + name : `${surname} ${name}`,
    score,
    element_cn: elementNames(letters),
    is_classic: true,
    source: "corpus",
    meaning: meaningOf(letters, lang),
    allusion: { source: lang === "en" ? `${source} (${english})` : source, quote },
    fit: { total: clamp(76 + fit + (zodiac ? 6 : 0), 60, 98) },
    fit_analysis: { bazi: inLang(reason, lang), ...(zodiac && { zodiac }) },
  };
}

/** The best names for a child, no two of which share a character or a quotation. */
export function personalNames(wish: Wish, lang: Lang): Recommendation[] {
  const { surname, chart } = wish;
  const seed = `${surname} ${Object.values(chart.pillars).join(" ")}`;
  const judged = classicNames
    .flatMap((classic) => {
      const found = judge(classic, wish);
      if (!found) return [];
      const score = clamp(found.score + (seedHash(`${seed} ${classic.name}`) % 6), 60, 98);
      return [{ classic, found: { ...found, score } }];
    })
    .sort((one, other) => other.found.score - one.found.score);
  const used = new Set<string>();
  const chosen = judged.filter(({ classic: { name, quote } }) => {
    const marks = [...name, quote];
    if (used.size >= 3 * shown || marks.some((mark) => used.has(mark))) return false;
    for (const mark of marks) used.add(mark);
    return true;
  });
  return chosen.map(({ classic, found }) => described(classic, found, wish, lang));
}
