import { clamp } from "#/backend/chart/fit";
import type { NatalChart } from "#/backend/chart/natal";
import { cycle, elementKey } from "#/backend/chart/pairs";
import { inLang, listed } from "#/backend/texts/choose";
import { understand } from "#/backend/texts/question/understand";
import { elementWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { seedHash } from "#/lore/seeds";
import { characters } from "./characters";
import { type IndustryName, industries, type StyleName, styles, taken } from "./industries";
import { elementNames, lettersOf, meaningOf, type Recommendation } from "./personal";
import { soundOf } from "./sounds";

export type CompanyWish = {
  industry: IndustryName;
  style: StyleName;
  length: 2 | 3 | 4 | null;
  keywords: string;
  founder?: NatalChart;
};

const shown = 8;

/** Characters that take up the keywords: their own, or those that mean what an English word says. */
function keyLetters(keywords: string) {
  if (understand(keywords).mood !== "plain") return [];
  const own = Array.from(keywords).filter((letter) => characters.has(letter));
  const words: string[] = keywords.toLowerCase().match(/[a-z]{3,}/g) ?? [];
  const meant = [...characters].filter(([, { meaning }]) =>
    (meaning[1].match(/[a-z]+/gi) ?? []).some((word) => words.includes(word.toLowerCase())),
  );
  return [...new Set([...own, ...meant.map(([letter]) => letter)])].slice(0, 12);
}

/** Two characters, from the style's own beginnings and endings or with a keyword in one of the two places. */
function stems({ style, keywords }: CompanyWish) {
  const keys = keyLetters(keywords);
  const [first, last] = styles[style].map((letters) => [...letters]) as [string[], string[]];
  const joined = (heads: string[], ends: string[]) => heads.flatMap((head) => ends.map((end) => head + end));
  return {
    keys,
    list: [
      ...new Set([
        ...joined(keys, keys),
        ...joined(keys, last),
        ...joined(first, keys),
        ...joined(first, last),
      ]),
    ],
  };
}

export function companyNames(wish: CompanyWish, lang: Lang): Recommendation[] {
  const { industry, style, length, founder } = wish;
  const { element, ends } = industries[industry];
  const endings = ends.split(/ (?=\p{Script=Han})/u).map((end) => end.split("/") as [string, string]);
  const { keys, list } = stems(wish);
  const judged = list
    .flatMap((stem) => {
      const letters = lettersOf(stem);
      const sound = soundOf(letters);
      if (sound === undefined) return [];
      const elements = letters.flatMap((letter) => (letter.element ? [letter.element] : []));
      const helps = founder?.favor.good.some((good) => elements.includes(elementKey(good)));
      const kept = letters.filter(({ letter }) => keys.includes(letter)).length;
      const fit = (elements.includes(element) ? 8 : 0) + (helps ? 5 : 0);
      const chance = seedHash(`${industry} ${style} ${founder?.day} ${stem}`) % 6;
      const score = clamp(70 + fit + sound + 6 * kept + chance, 60, 98);
      return [{ stem, letters, fit, score, rank: score + 20 * kept }];
    })
    .sort((one, other) => other.rank - one.rank);

  const uses = new Map<string, number>();
  const names: Recommendation[] = [];
  for (const { stem, letters, fit, score } of judged) {
    const size = length ?? 2 + (names.length % 3);
    const fitting = endings.filter(([word]) => word.length === size - 2);
    const [end = "", meaning = ""] = fitting[names.length % 2] ?? [];
    const name = stem + end;
    if (taken.some((known) => name.includes(known)) || stem.includes(end.charAt(0) || "-")) continue;
    if ([...stem].some((letter) => (uses.get(letter) ?? 0) >= (keys.includes(letter) ? 4 : 2))) continue;
    for (const letter of stem) uses.set(letter, (uses.get(letter) ?? 0) + 1);
    const business = end && (lang === "en" ? ` ${end}: ${meaning}.` : `“${end}”点明行业。`);
    names.push({
      name,
      score,
      element_cn: elementNames(letters),
      is_classic: false,
      meaning: meaningOf(letters, lang) + business,
      fit: { total: clamp(78 + fit, 60, 98) },
    });
    if (names.length === shown) break;
  }
  return names.sort((one, other) => other.score - one.score);
}

export function companyReading(wish: CompanyWish, names: Recommendation[], lang: Lang) {
  const { industry, founder, keywords } = wish;
  const own = elementWord(cycle.indexOf(industries[industry].element), lang);
  const good = listed(founder?.favor.good.map((element) => elementWord(element, lang)) ?? [], lang);
  const [best] = names;
  const suiting = lettersOf(best?.name.slice(0, 2) ?? "").filter(
    ({ element }) => element === industries[industry].element,
  );
  const letters = suiting.map(({ letter }) => letter);
  const reason = !letters.length
    ? inLang(["念着顺口。", "it is easy to say."], lang)
    : lang === "en"
      ? `${letters.join(" and ")} ${letters.length > 1 ? "bring" : "brings"} ${own}, and it is easy to say.`
      : `${letters.map((letter) => `“${letter}”`).join("")}带${own}，念着也顺口。`;
  const order = inLang(
    keyLetters(keywords).length
      ? [
          `先取你给的关键词，再看五行：这一行属${own}。`,
          `Characters with your keywords come first, then those of ${own}, the element of this trade.`,
        ]
      : [
          `这一行属${own}，所以带${own}的字优先。`,
          `The trade belongs to ${own}, so characters of ${own} come first.`,
        ],
    lang,
  );
  return (
    lang === "en"
      ? [
          "### Names for your company",
          `${order}${good && ` The founder does best with ${good}, which count as well.`}`,
          best && `The first choice is **${best.name}**: ${reason}`,
          "> These names are newly composed and checked against no register. Search the trademark office, the company register and the web address before you print a sign.",
        ]
      : [
          "### 给公司想的名字",
          `${order}${good && `创始人受用的是${good}，也一并算了进去。`}`,
          best && `头一个推荐**${best.name}**：${reason}`,
          "> 这些名字是新拼出来的，没有查过重名。做招牌之前，请先查商标、企业登记和网址。",
        ]
  )
    .filter(Boolean)
    .join("\n\n");
}
