/*
 * Picks given names for a child from the classic names, by the surname, the gender and the
 * elements of the birth chart. wantedBy settles which elements a name should bring, judge refuses
 * or scores each classic name, and personalNames sorts what is left and keeps the best that have
 * nothing in common. described then puts each into the reader's language, with a note when surname
 * and name together sound like another word.
 */
import { clamp } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { cycle } from "#/backend/chart/pairs";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import type { NamingOutput } from "#/contract/insight";
import { seedHash } from "#/lore/seeds";
import { heardIn } from "./heard";
import { elementNames, inLatin, lettersOf } from "./letters";
import { type ClassicName, classicNames } from "./quotes/quotes";
import { soundOf } from "./sounds";
import { isTurned, type Syllable, surnameSounds } from "./surnames";

export type Recommendation = NamingOutput["recommendations"][number];
export type Wish = { surname: string; gender: "male" | "female"; chart: NatalChart };

const shown = 8;

export const missingIn = ({ counts }: NatalChart) => [0, 1, 2, 3, 4].filter((element) => !counts[element]);

/** What a name should bring: what the chart lacks, as long as it helps or at least doesn't burden; else what helps. */
export function wantedBy(chart: NatalChart) {
  const { good, bad } = chart.favor;
  const missing = missingIn(chart);
  // Say 0 and 3 are missing. If only 3 is good, the wish is 3. If neither is good and 0 is bad,
  // it's still 3. If both are bad, the good ones are wanted instead.
  const wishes = [
    missing.filter((element) => good.includes(element)),
    missing.filter((element) => !bad.includes(element)),
    good,
  ];
  return wishes.find((elements) => elements.length > 0) ?? [];
}

/** The surname's syllables, where all of them are known. */
const familyOf = (surname: string) => {
  const syllables = surnameSounds(surname).filter((syllable) => syllable !== undefined);
  // One unknown syllable makes the whole surname unknown, and soundOf then judges the given name
  // alone, not a surname with a gap in it.
  return syllables.length === [...surname].length ? syllables : [];
};

function judge({ name, gender }: ClassicName, { surname, chart, ...wish }: Wish) {
  const letters = lettersOf(name);
  const elements = letters.flatMap(({ element }) => (element ? [cycle.indexOf(element)] : []));
  const wanted = wantedBy(chart);
  if (!elements.some((element) => wanted.includes(element))) return undefined;
  if (gender && gender !== wish.gender) return undefined;
  if (letters.some(({ letter }) => surname.includes(letter))) return undefined;
  if (isTurned(surname, name) || isFamous(surname, name)) return undefined;
  const sound = soundOf([...familyOf(surname), ...letters]);
  if (sound === undefined) return undefined;
  const { good, bad } = chart.favor;
  // Wanted is asked first, because a wanted element may also be a good one. A name with one wanted
  // and one bad element gets 6 - 4 = 2, so 64 before sound and gender.
  const fit = elements.reduce(
    (sum, element) =>
      sum + (wanted.includes(element) ? 6 : good.includes(element) ? 4 : bad.includes(element) ? -4 : 1),
    0,
  );
  return 62 + fit + sound + (gender ? 2 : 0);
}

/** Those whom everybody would think of. */
const famous = (
  "刘若英 吴青峰 南怀瑾 李如松 钱其琛 梁宗岱 关山月 柯文哲 马明哲 刘思齐 吕文焕 何清涟 孙海平 王若水 孟浩然 李易安 顾明远 " +
  "颜如玉 苏若兰"
).split(" ");
const isFamous = (surname: string, name: string) => famous.includes(surname + name);

const withSurname: Pair = [
  "姓和名连起来，听着像“{word}”。",
  "Together with the surname it sounds like {word}.",
];

/** Chen Zhiting 陈芷汀 for readers of English; a surname in Latin letters comes last. */
function fullName(surname: string, family: readonly Syllable[], name: string, lang: Lang) {
  const isHan = /\p{Script=Han}$/u.test(surname);
  const own = isHan ? surname + name : `${surname} ${name}`;
  if (lang === "zh") return own;
  const given = inLatin(lettersOf(name));
  if (!isHan) return `${given} ${surname} ${name}`;
  return `${family.length ? `${inLatin(family)} ` : ""}${given} ${own}`;
}

function described(
  { name, sense, from }: ClassicName,
  score: number,
  { surname }: Wish,
  lang: Lang,
): Recommendation {
  const letters = lettersOf(name);
  const family = familyOf(surname);
  // Of a surname like 欧阳, only 阳 is heard together with the given name.
  const word = heardIn([...family.slice(-1), ...letters]);
  const heard = word && inLang(withSurname, lang).replace("{word}", inLang(word, lang)).replace("”.", ".”");
  return {
    name: fullName(surname, family, name, lang),
    score,
    element_cn: elementNames(letters),
    is_classic: true,
    meaning: joined([inLang(sense, lang), heard], lang),
    allusion: { source: inLang(from.source, lang), quote: inLang(from.quote, lang) },
  };
}

/** The best names for a child, no two of which share a character or a quotation. */
export function personalNames(wish: Wish, lang: Lang): Recommendation[] {
  const { surname, chart } = wish;
  // Surname, pillars and name decide the extra points, up to 14, so the same child gets the same
  // order again, in either language.
  const seed = `${surname} ${Object.values(chart.pillars).join(" ")}`;
  const judged = classicNames
    .flatMap((classic) => {
      const found = judge(classic, wish);
      if (found === undefined) return [];
      return [{ classic, score: clamp(found + (seedHash(`${seed} ${classic.name}`) % 15), 60, 98) }];
    })
    .sort((one, other) => other.score - one.score);
  const used = new Set<string>();
  // The filter fills used as it goes, from the best score down, so of two names that share
  // something the higher one stays: 芷汀 and 汀兰 never come together.
  const chosen = judged.filter(({ classic: { name, from } }) => {
    const marks = [...name, inLang(from.quote, "zh")];
    // Each chosen name adds three new marks, two characters and a quotation, so the eighth brings
    // used to 24 and the rest are refused.
    if (used.size >= 3 * shown || marks.some((mark) => used.has(mark))) return false;
    for (const mark of marks) used.add(mark);
    return true;
  });
  return chosen.map(({ classic, score }) => described(classic, score, wish, lang));
}
