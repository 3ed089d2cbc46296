/*
 * Builds company names from a two-character stem and an ending that tells the trade, then writes a
 * short text about them. Stems are combined from keywords and the style's characters, scored and
 * ranked, and then taken from the top until enough have passed the checks on famous names and
 * repetition. The closing text is made from the finished names, so companyNames has to run before
 * companyReading, with the same wish and language.
 */
import { clamp } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { cycle, elementKey } from "#/backend/chart/pairs";
import { inLang, listed, type Pair } from "#/backend/texts/choose";
import { capital, elementWord, numberWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { seedHash } from "#/lore/seeds";
import { type IndustryName, industries, misheard, type StyleName, styles, taken } from "./industries";
import { senseTogether } from "./joined";
import { type Keyword, keywordsTold } from "./keywords";
import { elementNames, inLatin, type Letter, lettersOf } from "./letters";
import type { Recommendation } from "./personal";
import { soundOf } from "./sounds";

type CompanyWish = {
  industry: IndustryName;
  style: StyleName;
  /**
   * Characters in the whole name, ending included. Null lets the names take turns at two, three
   * and four.
   */
  length: 2 | 3 | 4 | null;
  keywords: readonly Keyword[];
  founder?: NatalChart;
};

const shown = 8;

type Stem = { stem: string; letters: Letter[]; score: number; rank: number };

/** Two characters, from the style's own beginnings and endings or with a keyword in one of the two places. */
function stemsOf({ style, keywords }: CompanyWish) {
  const keys = [...new Set(keywords.flatMap(({ letters }) => [...letters]))];
  const [first, last] = styles[style].map((letters) => [...letters]) as [string[], string[]];
  const joined = (heads: string[], ends: string[]) => heads.flatMap((head) => ends.map((end) => head + end));
  // Pairs with keywords come first, and the Set keeps the first of any repeats. Without keywords
  // only the last group is left: in the grand style, 14 beginnings times 13 endings make 182
  // stems.
  const list = [...joined(keys, keys), ...joined(keys, last), ...joined(first, keys), ...joined(first, last)];
  return { keys, list: [...new Set(list)] };
}

function judged(wish: CompanyWish): { keys: string[]; stems: Stem[] } {
  const { industry, style, founder } = wish;
  const { element } = industries[industry];
  const { keys, list } = stemsOf(wish);
  // 山海 stays as it was written, and never becomes 海山.
  const own = wish.keywords.map(({ letters }) => letters).filter((letters) => letters.length === 2);
  // A doubled word such as 山山 is its own reverse, so without the first test it would be thrown out
  // as turned around.
  const isTurned = (stem: string) =>
    own.some((word) => word !== stem && word === [...stem].reverse().join(""));
  const stems = list.flatMap((stem) => {
    const letters = lettersOf(stem);
    const sound = soundOf(letters);
    if (sound === undefined || misheard.includes(stem) || isTurned(stem)) return [];
    const elements = letters.flatMap((letter) => (letter.element ? [letter.element] : []));
    const helps = founder?.favor.good.some((good) => elements.includes(elementKey(good)));
    const kept = letters.filter(({ letter }) => keys.includes(letter)).length;
    const fit = (elements.includes(element) ? 8 : 0) + (helps ? 5 : 0);
    // The hashed text holds nothing that changes between calls, so the small bonus differs between
    // stems but doesn't shuffle the names on a repeat.
    const chance = seedHash(`${industry} ${style} ${founder?.day} ${stem}`) % 6;
    // A stem with the trade's element (8), one that suits the founder (5), two keyword characters
    // (12), the user's own word (12) and a chance of 3 reaches 110 even with a sound of 0, and is
    // cut to 98.
    const score = clamp(70 + fit + sound + 6 * kept + chance + (own.includes(stem) ? 12 : 0), 60, 98);
    // The rank goes past the cap, so keywords still count among top scores. Two keyword characters
    // give at least 60 + 40 = 100, ahead of any stem without one, which ends at 98.
    return [{ stem, letters, score, rank: score + 20 * kept }];
  });
  return { keys, stems: stems.sort((one, other) => other.rank - one.rank) };
}

const ownWords: Pair = [
  "你自己写的两个字，原样放在前面。",
  "Your own two characters, just as you wrote them.",
];

/** Both characters in one, or side by side when they don't go together. */
function senseOf(letters: readonly Letter[], { keywords }: CompanyWish, lang: Lang) {
  const stem = letters.map(({ letter }) => letter).join("");
  if (keywords.some(({ letters }) => letters === stem)) return inLang(ownWords, lang);
  const together = senseTogether(stem);
  if (together) return lang === "en" ? `${capital(together[1])}.` : `${together[0]}。`;
  if (lang === "en") return `${capital(letters.map(({ meaning }) => meaning[1]).join("; "))}.`;
  return `${letters.map(({ letter, meaning }) => `“${letter}”是${meaning[0]}`).join("，")}。`;
}

export function companyNames(wish: CompanyWish, lang: Lang): Recommendation[] {
  const { ends } = industries[wish.industry];
  const { keys, stems } = judged(wish);
  // Each keyword gets its best name before any of them gets a second one.
  const firsts = keys.flatMap((key) => stems.find(({ stem }) => stem.includes(key)) ?? []);
  const uses = new Map<string, number>();
  const names: Recommendation[] = [];
  // The Set compares objects, and firsts holds the same ones as stems, so no stem is tried twice.
  for (const { stem, letters, score } of new Set([...firsts, ...stems])) {
    // Size and ending follow the number of names accepted so far, so a rejected stem leaves its
    // slot to the next. With no fixed length, a technology company's second name ends in 云, its
    // third in 智造 and its fifth in 芯. Size 2 finds no ending.
    const size = wish.length ?? 2 + (names.length % 3);
    const fitting = ends.filter(({ word }) => word.length === size - 2);
    const end = fitting[names.length % 2];
    const name = stem + (end?.word ?? "");
    // The whole name is searched, since a famous one can arise at the seam: 启云 plus 集 contains 云集.
    if (taken.some((known) => name.includes(known)) || (end && stem.includes(end.word.charAt(0)))) continue;
    if ([...stem].some((letter) => (uses.get(letter) ?? 0) >= (keys.includes(letter) ? 4 : 2))) continue;
    // Counted only once a stem has passed, so that rejected ones don't use up a character's limit.
    for (const letter of stem) uses.set(letter, (uses.get(letter) ?? 0) + 1);
    const spoken = end ? `${inLatin(letters)} ${capital(end.sound)}` : inLatin(letters);
    names.push({
      name: lang === "en" ? `${spoken} ${name}` : name,
      score,
      element_cn: elementNames(letters),
      is_classic: false,
      meaning: senseOf(letters, wish, lang),
    });
    if (names.length === shown) break;
  }
  // Names are picked by rank but shown by score, without the extra weight for keywords.
  return names.sort((one, other) => other.score - one.score);
}

/** The endings that came out, for those who can't read them. */
function endingsTold({ industry }: CompanyWish, names: readonly Recommendation[]) {
  // English names carry the characters after the Latin spelling, so endsWith works for both
  // languages.
  const used = industries[industry].ends.filter(({ word }) => names.some(({ name }) => name.endsWith(word)));
  const words = used.map(({ sound, meaning }) => `${capital(sound)} (${meaning})`);
  return words.length ? ` The last word tells the trade: ${listed(words, "en")}.` : "";
}

/** What the names have in common, and what became of the keywords. */
export function companyReading(wish: CompanyWish, names: readonly Recommendation[], lang: Lang) {
  const { industry, founder, keywords } = wish;
  const own = elementWord(cycle.indexOf(industries[industry].element), lang);
  const good = founder?.favor.good.map((element) => elementWord(element, lang)) ?? [];
  const told = keywordsTold(
    keywords,
    names.map(({ name }) => name),
    lang,
  );
  const count = numberWord(names.length, lang);
  const paragraphs =
    lang === "en"
      ? [
          told,
          `By tradition this trade belongs to ${own}${good.length ? `, and ${good.join(" and ")} ${good.length > 1 ? "suit" : "suits"} you as the founder` : ""}. Characters that bring ${good.length ? "them" : "it"} come first.${endingsTold(wish, names)} These ${count} names are put together here and checked against no register: search the trademark office, the company register and the web address before you print a sign.`,
        ]
      : [
          told,
          `这一行在五行里属${own}${good.length ? `，创始人适合${good.join("和")}` : ""}，带${[own, ...good].filter((word, i, all) => all.indexOf(word) === i).join("、")}的字排在前面。下面${inLang([count, count], lang)}个名字是新拼出来的，没有查过重名。做招牌之前，先查商标、企业登记和网址。`,
        ];
  // Drops the part about keywords when it's empty, so that the text doesn't open with a blank
  // paragraph.
  return paragraphs.filter(Boolean).join("\n\n");
}
