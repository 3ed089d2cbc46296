/*
 * Replaces names of cards, hexagrams, stars and the like in a text with one harmless term, so that
 * a word such as 七杀 isn't taken for a threat. The patterns are built once, on loading, from the
 * app's own tables, the explained terms and a list of names heard elsewhere. Names that can't be
 * mistaken go wherever they stand; everyday words go only beside words of the craft.
 * `withoutTerms` then runs the patterns one after another over the text.
 */
import { hourGods, officers } from "#/backend/chart/doings";
import { tenGods } from "#/backend/chart/pairs";
import { almanacTerms } from "#/backend/texts/chat/terms/almanacTerms";
import { appTerms } from "#/backend/texts/chat/terms/appTerms";
import { chartTerms } from "#/backend/texts/chat/terms/chartTerms";
import { toolTerms } from "#/backend/texts/chat/terms/toolTerms";
import type { Pair } from "#/backend/texts/choose";
import { godsEn, mansionsEn } from "#/backend/texts/day/almanacWords";
import { hexagrams } from "#/backend/texts/hexagrams/hexagrams";
import { stageNames } from "#/backend/texts/monthChapters/tables/stages";
import { starNames } from "#/backend/texts/monthChapters/tables/stars";
import { signs } from "#/backend/texts/sticks/signs";
import { tarotCards } from "#/backend/texts/tarot/deck";
import { tenGodWord } from "#/backend/texts/words";
import { naYinNames } from "#/lore/chartTerms";
import { isChinese } from "./letters";

/** All that the app prints of its craft, as the tables have it, and so with whatever comes to them. */
export const craftNames: readonly Pair[] = [
  ...tarotCards.map(({ name_cn, name_en }): Pair => [name_cn, name_en]),
  ...hexagrams.map(({ name, en }): Pair => [name, en]),
  ...hexagrams.map(({ name, en }): Pair => [`${name[1] === "为" ? name[0] : name.slice(2)}卦`, en]),
  ...signs.map(({ zh, en }): Pair => [zh.title, en.title]),
  ...tenGods.map((god): Pair => [god, tenGodWord(god, "en")]),
  ...Object.values(starNames),
  ...naYinNames,
  ...hourGods.map(({ name }): Pair => [name, godsEn[name] ?? name]),
  ...Object.entries(mansionsEn).map(([name, en]): Pair => [`${name}宿`, `the ${en} mansion`]),
  ...officers.map(({ name }): Pair => [`${name}日`, `a ${name} day`]),
  ...Object.entries(stageNames).map(([name, en]): Pair => [`${name}地`, en]),
];

/** What the mascot explains, as patterns. */
const explained = [...chartTerms, ...almanacTerms, ...toolTerms, ...appTerms];

/** Names from elsewhere that people bring along. */
const heard =
  "七杀格?|官杀混杂|官杀|食神制杀|杀印相生|化杀为权|[从弃命]{1,3}杀格?|[驾制]杀|杀破狼|杀重身轻|杀旺|三煞|[劫灾岁天]煞|亡神|丧门|吊客|血刃|[羊阳飞]刃|死墓绝|[死绝]地|十二长生里的死和绝|死绝|死门|杜门|空亡|伤官见官|[三自]刑|刑冲|[岁月]破|[死病]符|天煞孤星|孤辰|寡宿|勾绞煞?|披麻|刀砧|杀师日|死气|休囚死?|枭神(夺食)?|天克地冲|[冲犯]太岁|五黄煞|暗剑杀|十恶大败|四废|血支|游祸|天贼|受死日|往亡|归忌|殃杀|天狗煞|自缢煞|地劫|地空|(seven|three) killings|killings? stars?|death stage|killing breath|yang blade";

/**
 * The article is dropped so that "the tower" and "tower" are both found. Lower case fits the
 * texts, since the patterns don't ignore case.
 */
const plain = (name: string) => name.toLowerCase().replace(/^(the|a) /, "");
const escaped = (name: string) => name.replace(/[.*+?^${}()|\\]/g, "\\$&");

// 死神 and 墓地, "Strength" and "Hardship" are everyday words, too: only in talk of the craft are they names.
const unmistakable = new Set<string>([
  ...tenGods,
  ...Object.values(starNames).map(([name]) => name),
  ...hourGods.map(({ name }) => name),
]);
/**
 * Two characters are everyday unless listed above: 死神 is, 倒吊人 is not. In English "death" is
 * everyday, while "ten of swords" and "hanged man" are not.
 */
const isEveryday = (name: string) =>
  isChinese(name) ? name.length < 3 && !unmistakable.has(name) : !/ (of|on) | man$/.test(name);
const chinese = craftNames.map(([name]) => name);
const english = craftNames.map(([, name]) => plain(name));
/**
 * Longest first, because a pattern takes the first alternative that fits: with a shorter name
 * ahead of a longer one that begins with it, the rest of the longer one would stay behind in the
 * text.
 */
const oneOf = (names: readonly string[]) =>
  [...new Set(names)]
    .sort((one, other) => other.length - one.length)
    .map(escaped)
    .join("|");

/**
 * What stands before a drawn name, as 抽到了一张“ does: a verb, its result, a measure word and an
 * opening quote.
 */
const drawnZh =
  "((抽|翻|摇|占|求|起|得|掷|卜|碰|遇)(到|出|中|得|了)+(一?[张个支])?|刚才那个|[那这][张支])[“「]?";
/**
 * Words as common as "is" and "about" are in here, so this is used only when `isCraft` has
 * matched.
 */
const drawnEn =
  '\\b(drew|pulled|got|threw|drawing|draw|pull|get|getting|is|was|have|has|does|about|by|says|understand|explain) (the |a |an |my )?[“"]?';
/**
 * The third pattern wants a sign of the craft on one side, before the name or after it. The "g"
 * makes `replace` take every occurrence, not just the first.
 */
const patterns = [
  new RegExp(
    [heard, oneOf(chinese.filter((name) => !isEveryday(name))), ...explained.map(([names]) => names)].join(
      "|",
    ),
    "g",
  ),
  new RegExp(`\\b(${oneOf(english.filter((name) => !isEveryday(name)))})\\b`, "g"),
  new RegExp(
    `(?<=${drawnZh})(${oneOf(chinese.filter(isEveryday))})|(${oneOf(chinese.filter(isEveryday))})(?=[”」]?(牌|[正逆]位|代表|是什么|什么意思|怎么解|好不好|对(感情|工作|财运)))`,
    "g",
  ),
];
/** Where it is about the craft at all. */
const isCraft =
  /\b(cards?|tarot|hexagrams?|i ching|reversed|upright|charts?|ba ?zi|pillars?|sticks?|almanac|stars?|lots?|mean(s|ing)?|drew|threw|understand|explain|readings?|mansion|god|stage|and my (love|work|job|money))\b/;
const inEnglish = [oneOf(english.filter(isEveryday)), ...explained.map(([, names]) => names)].join("|");
const inEnglishCraft = new RegExp(
  `(?<=${drawnEn})(${inEnglish})\\b|\\b(${inEnglish})(?= (card|hexagram|reversed|upright|mean|in my chart|stick|and my|mansion|stage|day|star)\\b)`,
  "g",
);

/** A term that frightens nobody takes the place of every other one. Wants a text in plain letters. */
export function withoutTerms(text: string) {
  // Both terms are names of the craft themselves, so a later pattern that meets one puts the same
  // term back.
  const harmless = isChinese(text) ? "正官" : "direct officer";
  // "i drew the death card" becomes "i drew the direct officer card"; "a death in the family" has
  // no word of the craft and stays as it is.
  const all = isCraft.test(text) ? [...patterns, inEnglishCraft] : patterns;
  return all.reduce((rest, pattern) => rest.replace(pattern, harmless), text);
}
