/*
 * Tells how elements, stems and branches relate, from the names in the question. Three finders
 * turn those names into indexes in the order of the text, and the answer functions do arithmetic
 * on them or ask the chart helpers, then fill a sentence in the asker's language. Only godAsked
 * looks at the asker's chart, and only when a second stem isn't named. tieFacts holds the cues
 * that lead to each function; where an answer needs names that aren't there, it is undefined.
 */
import {
  branchElement,
  hiddenStems,
  mod,
  pairNamed,
  stemElement,
  stemOf,
  tenGod,
} from "#/backend/chart/pairs";
import { doStemsCombine, isHarmony, isPunishment, relationsOf } from "#/backend/chart/relations";
import { lifeStage } from "#/backend/chart/stars";
import { tenGodTexts } from "#/backend/texts/chat/tenGods";
import { inLang, joined, listed, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { branchWord, elementWord, pairWord, soundWord, stemWord, tenGodWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { BranchRelation } from "#/contract/extension";
import { branches, stems } from "#/lore/ganzhi";
import { branchRomanTable, stemRomanTable } from "#/lore/romanize";
import type { Asker, Fact } from "./asker";

// How elements, stems and branches get on with each other, in whomever's chart.

const finder = (names: readonly string[], romanOf: (name: string) => string | undefined) => {
  // Has to stay in step with `names`, since a position in either list is used as the same index.
  const romans = names.map((name) => romanOf(name)?.toLowerCase() ?? "");
  const words = new RegExp(`[${names.join("")}]|\\b(?:${romans.join("|")})\\b`, "g");
  return {
    roman: romans.join("|"),
    // A match is in one of the two lists and gives -1 in the other, so the larger number is its
    // index: 丙 and “bing” both give 2. Repeats are kept, and matchAll needs the pattern to be
    // global.
    in: (text: string) =>
      [...text.matchAll(words)].map(([name]) => Math.max(names.indexOf(name), romans.indexOf(name))),
  };
};
const stemWords = finder(stems, (name) => stemRomanTable[name]);
const branchWords = finder(branches, (name) => branchRomanTable[name]);
const elementWords = finder([..."木火土金水"], (name) => elementWord("木火土金水".indexOf(name), "en"));

const elementPairs: Record<"same" | "feeds" | "keeps", Pair> = {
  same: [
    "都是{one}，是同类：互相帮忙，也互相争。",
    "Both are {one}: they help each other, and they compete.",
  ],
  feeds: [
    "{one}生{two}：{one}养着{two}，给得多的是{one}。",
    "{one} feeds {two}, so {one} is the one that gives.",
  ],
  keeps: [
    "{one}克{two}：{one}管着{two}。克不是害，是有人管。",
    "{one} keeps {two} in check. That's no harm: somebody minds the limits.",
  ],
};
const oneElement: Pair = [
  "{mother}生{one}，{one}生{child}；{keeper}克{one}，{one}克{kept}。生是养着，克是管着。",
  "{mother} feeds {one}, and {one} feeds {child}. {keeper} keeps {one} in check, and {one} does the same to {kept}.",
];
const allElements: Pair = [
  "木生火，火生土，土生金，金生水，水生木，转一圈。隔一个就是克：木克土，土克水，水克火，火克金，金克木。",
  "Wood feeds Fire, Fire feeds Earth, Earth feeds Metal, Metal feeds Water, and Water feeds Wood. Each also keeps the one after next in check, as Water does with Fire.",
];

function elementsTied(
  one: number,
  two: number,
  lang: Lang,
  names = [one, two].map((each) => elementWord(each, lang)),
) {
  // Steps forward in the feeding cycle. 1 is feeds and 2 is keeps; 4 and 3 are the same ties seen
  // from the other end, so the names swap to put the giver or keeper first. Wood 0 and Metal 3
  // give 3: swapped, Metal keeps Wood in check.
  const step = mod(two - one, 5);
  const [first = "", second = ""] = step > 2 ? [...names].reverse() : names;
  const kind = step === 0 ? "same" : step === 1 || step === 4 ? "feeds" : "keeps";
  return withWords(inLang(elementPairs[kind], lang), { one: first, two: second });
}

function elementsAsked({ lang, text }: Asker) {
  // Doubles are dropped first, so an element named twice is answered like one named once, with its
  // four neighbours. None at all gives the whole cycle.
  const [one, two] = [...new Set(elementWords.in(text))];
  if (one === undefined) return inLang(allElements, lang);
  if (two !== undefined) return elementsTied(one, two, lang);
  const name = (step: number) => elementWord(mod(one + step, 5), lang);
  // For Fire, 1, that makes Earth the child, Metal the kept, Water the keeper and Wood the mother.
  const words = { one: name(0), child: name(1), kept: name(2), keeper: name(3), mother: name(4) };
  return withWords(inLang(oneElement, lang), words);
}

const stemPair: Pair = [
  "{one}和{two}相合，合成{element}：两样东西互相吸引，容易走到一起。",
  "{one} and {two} combine, into {element}: they're drawn to each other.",
];

function stemsAsked({ lang, text }: Asker) {
  const named = stemWords.in(text);
  const [one] = named;
  if (one === undefined) return undefined;
  // With no second stem, the partner it combines with is taken, five places on: 庚 is 6, and (6 +
  // 5) % 10 is 1, 乙.
  const two = named.find((stem) => stem !== one) ?? (one + 5) % 10;
  const words = { one: stemWord(one, lang), two: stemWord(two, lang) };
  // Pairs that don't combine still have a tie between their elements, told here with the names of
  // the stems in place of the elements' own.
  if (!doStemsCombine(one, two))
    return elementsTied(stemElement(one), stemElement(two), lang, [words.one, words.two]);
  // The lower stem of the pair settles it: 甲 and 己 are 0 and 5, which gives 2, Earth; 丁 and 壬 are
  // 3 and 8, which gives 0, Wood.
  const element = elementWord((Math.min(one, two) + 2) % 5, lang);
  return withWords(inLang(stemPair, lang), { ...words, element });
}

/** 庚金是乙木的什么: a stem as the Day Master sees it. */
function godAsked({ lang, text, chart }: Asker) {
  const [stem, named] = stemWords.in(text);
  // The second stem is the one looking on; failing that, it's the asker's own day stem. tenGod
  // takes the one who looks as its first argument, so for 庚金 and 乙木 the call is tenGod(1, 6).
  const own = named ?? (chart && stemOf(chart.day));
  if (stem === undefined || own === undefined) return undefined;
  const god = tenGod(own, stem);
  const first =
    lang === "zh"
      ? `${stemWord(stem, lang)}是${stemWord(own, lang)}的${god}。`
      : `To ${stemWord(own, lang)}, ${stemWord(stem, lang)} is the ${tenGodWord(god, lang)}.`;
  return joined([first, inLang(tenGodTexts[god].meaning, lang)], lang);
}

/** What 子丑, 寅亥, 卯戌, 辰酉, 巳申 and 午未 become, by the lower of the two. */
const combined: Readonly<Record<number, number>> = { 0: 2, 2: 0, 3: 1, 4: 3, 5: 4, 6: 2 };

const branchPairs: Record<BranchRelation, Pair> = {
  liu_he: [
    "六合，合成{element}：彼此亲近，事情容易商量",
    "combine, into {element}: they're drawn to each other",
  ],
  ban_he: ["半合：同属一组三合，处得来", "belong to one harmony: they pull together"],
  gong_he: ["拱合：同属一组三合，处得来", "belong to one harmony: they pull together"],
  chong: ["相冲：正对着，容易有变动", "clash: they face each other, which stands for change"],
  xing: ["相刑：容易较劲", "punish each other: they chafe a little"],
  hai: ["相害：容易有小别扭", "harm each other: small frictions, no more"],
};

/** What stands behind a branch. */
function hiddenAsked({ lang, text }: Asker) {
  const [branch] = branchWords.in(text);
  if (branch === undefined) return undefined;
  const hidden = listed(
    hiddenStems(branch).map((stem) => stemWord(stem, lang)),
    lang,
  );
  return lang === "zh"
    ? `${branchWord(branch, lang)}里藏着${hidden}，第一个最有分量。`
    : `${branchWord(branch, lang)} holds ${hidden}. The first counts most.`;
}

/** 申子辰 or 寅巳申. */
function threeAsked(three: readonly number[], lang: Lang) {
  const [one = 0, two = 0, last = 0] = three;
  const named = three.map((branch) => branchWord(branch, lang)).join(lang === "zh" ? "" : ", ");
  if (isHarmony(one, two) && isHarmony(two, last)) {
    // Each harmony has one branch whose index divides by 3 (子, 卯, 午 or 酉), and that one gives the
    // element: 申子辰 is 8, 0, 4, so 子 and Water.
    const middle = three.find((branch) => branch % 3 === 0) ?? one;
    const element = elementWord(branchElement(middle), lang);
    return lang === "zh" ? `${named}三合，合成${element}局。` : `${named}: a harmony of ${element}.`;
  }
  // 寅卯辰, 巳午未, 申酉戌, 亥子丑: a season each.
  const first = three.find((branch) => branch % 3 === 2) ?? 0;
  // The order they were named in doesn't matter. % 12 carries a season over the end of the cycle:
  // 亥 is 11, and 12 and 13 become 子 and 丑. When `first` fell back to 0 this can't hold, since 寅,
  // 2, would have been found.
  if ([first, first + 1, first + 2].every((branch) => three.includes(branch % 12))) {
    const element = elementWord(branchElement(first), lang);
    return lang === "zh" ? `${named}三会，会成${element}方。` : `${named}: a whole season of ${element}.`;
  }
  if (!isPunishment(one, two) || !isPunishment(two, last)) return undefined;
  return lang === "zh"
    ? `${named}是三刑，说的是互相较劲，多半是跟自己过不去。`
    : `${named}: a punishment, which mostly means being hard on oneself.`;
}

function branchesAsked({ lang, text }: Asker) {
  const named = [...new Set(branchWords.in(text))];
  const [one, two] = named;
  if (named.length === 3) return threeAsked(named, lang);
  // The same branch twice leaves just one after the Set, and then there's no answer.
  if (one === undefined || two === undefined) return undefined;
  const [a, b] = [branchWord(one, lang), branchWord(two, lang)];
  // Only the 六合 text has a place for {element}, so what this gives for other pairs never shows. 巳
  // and 申 are 5 and 8: the lower, 5, gives 4, Water.
  const element = elementWord(combined[Math.min(one, two)] ?? 0, lang);
  const ties = relationsOf(one, two).map((kind) => withWords(inLang(branchPairs[kind], lang), { element }));
  if (lang === "zh")
    return ties.length ? `${a}和${b}${ties.join("；也")}。` : `${a}和${b}不合，也不冲不刑不害。`;
  return ties.length
    ? `${a} and ${b} ${ties.join("; they also ")}.`
    : `${a} and ${b} leave each other alone: no clash, and no harmony.`;
}

/** 甲子纳音是什么, 丁火坐巳: a stem with a branch below it. */
function pairAsked({ lang, text }: Asker) {
  const [stem] = stemWords.in(text);
  const branch = branchWords.in(text).at(-1);
  if (stem === undefined || branch === undefined) return undefined;
  // Without 纳音 the question is how strong the stem is on that branch, and this is answered in
  // Chinese only.
  if (!/纳音|\bna ?yin\b/.test(text)) {
    return lang === "zh"
      ? `${stemWord(stem, lang)}到了${branchWord(branch, lang)}是${lifeStage(stem, branch)}，十二长生里的一站，说的是它这时有多少劲。`
      : undefined;
  }
  // The sixty pairs join stems and branches of the same parity: 甲, 0, goes with 子, 0, but not with
  // 丑, 1.
  if (stem % 2 !== branch % 2) return undefined;
  const pair = pairNamed(`${stems[stem]}${branches[branch]}`);
  return lang === "zh"
    ? `${pairWord(pair, lang)}的纳音是${soundWord(pair, lang)}，六十对干支里每两对合用一个名字。`
    : `${pairWord(pair, lang)} is ${soundWord(pair, lang)}. The sixty pairs share thirty such names.`;
}

const notByStem: Pair = [
  "光看日主说不准，要看整张八字：同一个日主，有人怕冷，有人怕热。想知道自己的，就问我“我的喜用神”。",
  "The Day Master alone doesn't tell, the whole chart does. For yours, ask me which element helps you.",
];

/**
 * A bare alternation, so each pattern that uses it wraps it in a group.
 */
const feeds = "feeds?|controls?|generates?|produces?|creates?|destroys?|weakens?|melts?|burns?|beats?";
/**
 * The lookbehind keeps the 己 in 自己 and 知己 from passing for a stem.
 */
const stemZh = `(?<![自知])[${stems.join("")}][木火土金水]?`;
const branchZh = `[${branches.join("")}]`;
const stemEn = `(?:${stemWords.roman})(?: (?:${elementWords.roman}))?`;

export const tieFacts: readonly Fact[] = [
  {
    cues: [
      new RegExp(
        `(?:${stemZh}.{0,4}纳音|纳音.{0,6}${stemZh}${branchZh})|${stemZh}(?:坐|到|在|见)${branchZh}`,
      ),
      new RegExp(`\\bna ?yin\\b.{0,12}\\b(?:${stemWords.roman})[ -](?:${branchWords.roman})\\b`),
    ],
    answer: pairAsked,
  },
  {
    cues: [
      new RegExp(`${stemZh}(?:是|对|在|见)(?:我|${stemZh}).{0,6}(?:什么|哪个)(?:十?神)?|${stemZh}.{0,8}十神`),
      new RegExp(`\\bten god\\b.{0,16}\\b${stemEn}\\b|\\b${stemEn}\\b.{0,24}\\bten god\\b`),
    ],
    answer: godAsked,
  },
  {
    cues: [
      new RegExp(`${branchZh}(?:里|中|土|木|火|金|水)*(?:面)?藏(?:什么|干|哪|了)|${branchZh}的藏干`),
      new RegExp(`\\bhidden\\b.{0,16}\\b(?:in|of) (?!you)(?:${branchWords.roman})\\b`),
    ],
    answer: hiddenAsked,
  },
  {
    cues: [
      new RegExp(
        `^那?${stemZh}(?:今年|明年)?(?:都|最|应该)*(?:忌|喜欢?|怕|需要|缺|宜)(?:什么|哪|谁|不|火|水|木|金|土)`,
      ),
      new RegExp(
        `\\bwhat (?:does|do|should) (?:an? )?${stemEn}(?: person| people| day master)?s? (?:need|like|avoid|want|fear)`,
      ),
    ],
    // The text isn't read: whichever stem was named, the answer is the same.
    answer: ({ lang }) => inLang(notByStem, lang),
  },
  {
    cues: [
      new RegExp(
        `^那?${branchZh}(?:和|跟|与)?${branchZh}${branchZh}?(?:是不是|是|会|能|不|相|六|半|化)*(?:什么|三)*(?:合|冲|刑|害|破|局|会)`,
      ),
      new RegExp(
        `\\b(?:${branchWords.roman}) (?:and |clash(?:es)? with |harms? |combines? with |punish(?:es)? )(?:${branchWords.roman})\\b`,
      ),
    ],
    answer: branchesAsked,
  },
  {
    cues: [
      new RegExp(
        `^那?${stemZh}(?:和|跟|与)?${stemZh}(?:是|能|会|相|怎么)*(?:合|冲|克|生|配|什么关系|呢|好)|^那?${stemZh}(?:和|跟|与|配|合)(?:什么|谁|${stemZh})`,
      ),
      new RegExp(
        `\\b${stemEn}\\b.{0,16}\\b${stemEn}\\b.{0,20}\\b(?:combine|clash|match|get along|together|good|bad|good or bad)\\b|\\b${stemEn} (?:combines?|goe?s?|match(?:es)?) with\\b|\\b(?:combin\\w+|clash|get along)\\b.{0,12}\\b${stemEn}\\b`,
      ),
    ],
    answer: stemsAsked,
  },
  {
    cues: [
      /^(那|五行)?[木火土金水](是|能|会)?(生|克)(什么|谁|哪|不|[木火土金水])|(什么|谁)(能|会)?(生|克)[木火土金水]([?？]|$)|^那?[木火土金水](和|跟|与)[木火土金水].{0,8}(合|关系|生|克|处|呢|好)|五行(的)?(相)?(生|克|顺序)|相(生|克).{0,4}(顺序|怎么|是什么)/,
      new RegExp(
        `\\b(?:${elementWords.roman}) (?:${feeds}|and|with|or) (?:${elementWords.roman})\\b|\\b(?:what|which element|who) (?:${feeds}) (?:${elementWords.roman})\\b|\\bwhat does (?:${elementWords.roman}) (?:${feeds})\\b|\\b(?:cycle|order) of (?:the )?(?:five )?elements\\b|\\belements? cycle\\b`,
      ),
    ],
    answer: elementsAsked,
  },
];
