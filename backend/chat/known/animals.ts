/*
 * Answers questions about the zodiac animals from fixed tables and year arithmetic, in Chinese or
 * English. An animal is handled as an index counted from 0 for the rat, which is also what (year -
 * 4) % 12 gives, so names, natures, ties and years can be matched without conversion. A question's
 * text first meets the cues in animalFacts; the function beside them then reads the animals out of
 * the text, falls back on the asker's birth in some cases, and fills a sentence. A function that
 * returns undefined declines, and answerFrom goes on to the next entry, so the order of the
 * entries matters.
 */
import { branchOf } from "#/backend/chart/pairs";
import { isClash, isCombination, isHarm, isHarmony, isPunishment } from "#/backend/chart/relations";
import { yearPair } from "#/backend/chart/sky";
import { partsOf } from "#/backend/days";
import { inLang, joined, listed, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { capital, withArticle } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { solarToLunar } from "#/lore/lunar";
import type { Asker, Fact } from "./asker";

/**
 * A bare alternation without a group, so whoever splices it into a longer pattern has to wrap it
 * in (?:…). Without that, 属 followed by it would also match a lone 牛.
 */
export const animalsZh = chineseZodiac.map(({ cn }) => cn).join("|");
/**
 * Grouped already, with an optional plural s. "Sheep" is let in as an extra word, and animalsIn
 * turns it into "goat" before it looks up the index.
 */
export const animalsEn = `(?:${chineseZodiac.map(({ en }) => en.toLowerCase()).join("|")}|sheep)s?`;

/** The animals that a text names, in its order. */
const animalsIn = (text: string) =>
  [
    ...text.replace(/\bsheep\b/g, "goat").matchAll(new RegExp(`${animalsZh}|\\b(?:${animalsEn})\\b`, "g")),
  ].map(([name]) =>
    chineseZodiac.findIndex(({ cn, en }) => cn === name || en.toLowerCase() === name.replace(/s$/, "")),
  );

/**
 * The group keeps the alternatives together when the cues below put words before and after it.
 */
const elementsEn = "(?:wood|fire|earth|metal|water)";

/** What custom says of those born in a year, from the rat on. */
const natures: readonly Pair[] = [
  ["机灵，会打算，记得住谁帮过自己", "quick, thrifty, and good at remembering who helped"],
  ["踏实，慢一点，说到做到", "steady, a little slow, and true to their word"],
  ["胆子大，护着自己人，坐不住", "bold, protective, and bad at sitting still"],
  ["心细，怕吵，懂得让一步", "careful, gentle, and glad of a quiet room"],
  ["志气高，爱出头，也肯扛事", "proud, generous, and happy to take charge"],
  ["话不多，看得透，沉得住气", "quiet, observant, and patient"],
  ["热情，爱跑，受不了被管着", "warm, restless, and hard to tie down"],
  ["心软，念旧，有自己的审美", "soft-hearted, loyal, and full of taste"],
  ["点子多，爱逗人，学什么都快", "full of ideas, funny, and fast to learn"],
  ["准时，爱整齐，有话直说", "punctual, neat, and frank to a fault"],
  ["讲义气，守规矩，容易替人操心", "faithful, fair, and inclined to worry for others"],
  ["厚道，会享福，容易相信人", "kind, fond of good things, and quick to trust"],
];

/** "I'm a water rooster": with the element it's one year in sixty. */
function natureAsked({ lang, text, today }: Asker) {
  // The first animal named decides. The rat's index is 0, so the check below compares with
  // undefined instead of testing for a falsy value.
  const [animal] = animalsIn(text);
  const nature = animal === undefined ? undefined : natures[animal];
  if (animal === undefined || !nature) return undefined;
  const { cn, en } = chineseZodiac[animal] as (typeof chineseZodiac)[number];
  // The element counts only when it stands right before an animal, as in 水鸡. Without one, the "-"
  // isn't found in the string and the result is -1, which matches no year below.
  const zh = "木火土金水".indexOf(/[金木水火土](?=[鼠牛虎兔龙蛇马羊猴鸡狗猪])/.exec(text)?.[0] ?? "-");
  const named = /\b(wood|fire|earth|metal|water)\b/.exec(text)?.[1];
  // This list has to keep the order of 木火土金水, since both indexes are compared with the same
  // formula. An English element word wins over a Chinese one.
  const element = named ? ["wood", "fire", "earth", "metal", "water"].indexOf(named) : zh;
  const now = Number(today.slice(0, 4));
  // Stems run in tens and two neighbours share an element, hence the halving. For the water
  // rooster, 1993 gives 1989 % 12 = 9 and floor(9 / 2) = 4, which is water. The pairing returns
  // after sixty years, so a window of a hundred holds one or two such years, the latest first.
  const years = Array.from({ length: 100 }, (_, ago) => now - ago).filter(
    (year) => (year - 4) % 12 === animal && Math.floor(((year - 4) % 10) / 2) === element,
  );
  const elementZh = "木火土金水"[element];
  // Without an element no year matches, and both halves stay empty so that the answer starts
  // straight with the nature.
  const born: Pair = years.length
    ? [
        `${elementZh}${cn}年是 ${years.join(" 和 ")} 年。`,
        `${capital(named ?? "")} ${en} years are ${listed(years.map(String), "en")}. `,
      ]
    : ["", ""];
  return inLang(
    [
      `${born[0]}老话说属${cn}的人${nature[0]}。生肖只看年份，同一年的人都一样，准的那份在你自己的命盘里。`,
      `${born[1]}By custom, people of the ${en} are ${nature[1]}. Everybody born that year shares it, so your own chart says more.`,
    ],
    lang,
  );
}

/** How two animals get on by tradition, and what a year of the other one is like. The first that holds counts. */
const ties: readonly { holds: (one: number, two: number) => boolean; pair: Pair; year: Pair }[] = [
  {
    // Has to stand before the plain test for equal animals, which would otherwise catch these
    // pairs and hide the self-punishment.
    holds: (one, two) => one === two && isPunishment(one, two),
    pair: [
      "两个都属{one}：老话叫自刑，说的是容易一起犯倔，不是坏事。",
      "Two of a kind: easy to understand. By tradition they chafe, which only means being stubborn about the same things.",
    ],
    year: [
      "正是本命年。平常过就好，不用花钱化解",
      "and that's your own animal. Live as usual, and pay nobody to ward anything off",
    ],
  },
  {
    // Takes the equal pairs that the entry above left over, so the entries below see two different
    // animals.
    holds: (one, two) => one === two,
    pair: [
      "两个都属{one}：好懂，也容易一起犯倔。",
      "Two of a kind: easy to understand, and stubborn about the same things.",
    ],
    year: [
      "正是本命年。平常过就好，不用花钱化解",
      "and that's your own animal. Live as usual, and pay nobody to ward anything off",
    ],
  },
  {
    holds: isClash,
    pair: [
      "{one}和{two}相冲，在生肖里正对着：脾气常常反着来，过得好的也多的是。",
      "They clash: the {one} and the {two} face each other. That means opposite tempers, and there are plenty of happy couples.",
    ],
    year: [
      "跟{one}相冲，正对着：安排容易变，多留点空",
      "which faces the {one}. Plans may change, so leave some room",
    ],
  },
  {
    // Two relations share one answer here. A pair that also harms or punishes is told the friendly
    // part, because this entry comes before those two.
    holds: (one, two) => isCombination(one, two) || isHarmony(one, two),
    pair: [
      "{one}和{two}在生肖里是合的，商量事情容易谈拢。",
      "The {one} and the {two} get on. Things are easily agreed on.",
    ],
    year: ["跟{one}合得来，商量事情容易谈拢", "which gets on with the {one}. Things are easily agreed on"],
  },
  {
    holds: isHarm,
    pair: [
      "{one}和{two}相害，老话说容易有小别扭。把话说开就过去了，定不了合不合。",
      "By tradition the {one} and the {two} harm each other. That only means small frictions, gone once they're talked over.",
    ],
    year: [
      "跟{one}相害，老话说容易有小别扭。话说开就好，不用花钱化解",
      "which by tradition harms the {one}. That only means small frictions: talk them over, and pay nobody",
    ],
  },
  {
    holds: isPunishment,
    pair: [
      "{one}和{two}相刑，老话说容易互相较劲。各让一步就好。",
      "By tradition the {one} and the {two} punish each other. It only means that they chafe now and then.",
    ],
    year: [
      "跟{one}相刑，老话说容易跟自己较劲。别把自己逼太紧，不用花钱化解",
      "which by tradition punishes the {one}. That only means being hard on yourself, so go easy, and pay nobody",
    ],
  },
  {
    // Holds for whatever is left and so has to stay last. It's also what makes the cast in tieOf
    // true: find can't come back empty.
    holds: () => true,
    pair: [
      "{one}和{two}不冲也不合，全看两个人自己。",
      "Nothing for or against it. It's up to the two of them.",
    ],
    year: [
      "跟{one}不冲也不合，平平常常的一年",
      "which neither helps nor hinders the {one}. An ordinary year",
    ],
  },
];
const tieOf = (one: number, two: number) =>
  ties.find(({ holds }) => holds(one, two)) as (typeof ties)[number];
/**
 * An index outside the table gives an empty string, so no "undefined" gets into a sentence.
 */
const nameOf = (at: number, lang: Lang) => chineseZodiac[at]?.[lang === "zh" ? "cn" : "en"] ?? "";
const oneOfEight: Pair = [
  "属相只占八个字里的一个，想看得细，就跟我说“合盘”。",
  "The animal is one character of eight. For the other seven, say “compare our charts.”",
];
/**
 * The animal's year starts at Chinese New Year, so the birth date goes through the lunar calendar
 * first. Somebody born on 20 January 2000 still belongs to lunar 1999: 1995 % 12 = 3, the rabbit,
 * where the plain year would give 4, the dragon. The result is undefined without a birth and can
 * be 0, so callers compare with undefined.
 */
const ownOf = ({ birth }: Asker) => birth && (solarToLunar(birth.year, birth.month, birth.day).year - 4) % 12;

/**
 * Needs two animals and gets them from the text, from the word "two", or from the asker's own
 * birth, in that order. If there's still just one, it declines.
 */
function pairAsked(asker: Asker) {
  const { lang, text } = asker;
  const found = animalsIn(text);
  // "Two dragons" names one animal but means a pair, so the list is doubled to [4, 4]. When two
  // different ones were named, the doubling changes nothing, as the first two are still the same.
  const named = /\btwo\b/.test(text) ? [...found, ...found] : found;
  const own = ownOf(asker);
  // A single animal is matched with the asker's own, which goes first and so becomes {one} in the
  // text.
  const [one, two] = named.length === 1 && own !== undefined ? [own, ...named] : named;
  if (one === undefined || two === undefined) return undefined;
  const words = withWords(inLang(tieOf(one, two).pair, lang), {
    one: nameOf(one, lang),
    two: nameOf(two, lang),
  });
  return joined([words, inLang(oneOfEight, lang)], lang);
}

/** 哪个属相跟狗最合, 属龙的冲什么. */
function othersAsked(asker: Asker) {
  const { lang, text } = asker;
  // An animal in the text goes before the asker's own, which is used just when they speak of
  // themselves. The ?? matters, as || would throw away the rat's 0.
  const at = animalsIn(text)[0] ?? (/我|\b(me|i|my)\b/.test(text) ? ownOf(asker) : undefined);
  if (at === undefined) return undefined;
  // Runs the four relations in the order of the names on the left and lists the animals that stand
  // in each to this one. Changing one order without the other would swap the meanings.
  const [best, good, clash, harm] = [isCombination, isHarmony, isClash, isHarm].map((holds) =>
    listed(
      chineseZodiac.flatMap((_, other) => (holds(at, other) ? [nameOf(other, lang)] : [])),
      lang,
    ),
  );
  const own = nameOf(at, lang);
  const sides: readonly Pair[] = [
    [
      `${own}跟${best}六合，最合得来；跟${good}三合，也处得好。`,
      `The ${own} gets on best with the ${best}, and well with the ${good}.`,
    ],
    [
      `跟${own}相冲的是${clash}，相害的是${harm}，说的只是脾气。`,
      `The ${own} clashes with the ${clash}, and rubs a little with the ${harm}. That's only about tempers.`,
    ],
  ];
  // Somebody who asks about clashes gets that sentence first. The copy is needed because reverse
  // works in place.
  const isWary = /冲|害|刑|克|不合|\b(clash\w*|worst|bad|avoid)\b/.test(text);
  return joined(
    (isWary ? [...sides].reverse() : sides).map((side) => inLang(side, lang)),
    lang,
  );
}

/** 本命年: the next year of somebody's own animal. */
function ownYearAsked({ lang, birth, today }: Asker) {
  if (!birth) return undefined;
  const own = (solarToLunar(birth.year, birth.month, birth.day).year - 4) % 12;
  // Today is turned into its lunar year as well, so in January, before the New Year, the old
  // animal still counts.
  const now = solarToLunar(...partsOf(today)).year;
  // Steps forward from this year's animal to one's own. For a rooster (9) in 2026, whose index is
  // 6, that's (9 - 6 + 12) % 12 = 3, so 2029. The + 12 keeps the dragon's 4 - 6 from going
  // negative, and 0 means that it's this year.
  const next = now + ((own - ((now - 4) % 12) + 12) % 12);
  const animal = chineseZodiac[own];
  return lang === "zh"
    ? `你属${animal?.cn}，${next === now ? "今年就是本命年" : `下一个本命年是 ${next} 年`}，从春节算起。老习惯是系根红绳，图个心安，不用花钱化解什么。`
    : `You were born in ${withArticle(animal?.en ?? "")} year, and ${next === now ? "this is one, too" : `the next one is ${next}`}. By old custom people wear something red. There's nothing to pay for.`;
}

/** 属马的今年怎么样: how an animal gets on with the year. */
function yearOfAnimalAsked({ lang, text, today }: Asker) {
  // Without a year in the text this is NaN, which is falsy and lets the next line fall back on
  // today. The lookarounds keep it from cutting four digits out of a longer number.
  const named = Number(/(?<!\d)20\d\d(?!\d)/.exec(text)?.[0]);
  const year = named || Number(today.slice(0, 4)) + (/明年|\bnext year\b/.test(text) ? 1 : 0);
  const branch = branchOf(yearPair(year));
  const all = animalsIn(text);
  // The text may name the year's animal along with the person's, so the first one that isn't the
  // year's is taken as theirs. If the year's animal is the only one named, it's their own year,
  // and tieOf gets two equal indexes.
  const own = all.find((at) => at !== branch) ?? all[0];
  if (own === undefined) return undefined;
  // The year texts have just {one} to fill, because the sentence around them names the year's
  // animal.
  const tie = withWords(inLang(tieOf(own, branch).year, lang), { one: nameOf(own, lang) });
  return lang === "zh"
    ? `${year} 年是${nameOf(branch, lang)}年，${tie}。属相只占八个字里的一个，别的七个也要看。`
    : `${year} is a ${nameOf(branch, lang)} year, ${tie}. The animal is one character of eight, and the other seven count, too.`;
}

/** Why 2026 is the Horse's. */
function animalOfYearAsked({ lang, text }: Asker) {
  // The animal is worked out from the year and not read from the text: 2026 gives 2022 % 12 = 6,
  // the horse. Without a year the index is NaN, the lookup finds nothing, and the function
  // declines.
  const year = Number(/(?:19|20)\d\d/.exec(text)?.[0]);
  const animal = chineseZodiac[(year - 4) % 12];
  if (!animal) return undefined;
  return lang === "zh"
    ? `十二生肖一年一个，轮着来，${year} 年轮到${animal.cn}，从春节算起。上一回是 ${year - 12} 年。`
    : `Twelve animals take turns in the Chinese calendar, a year each, and ${year} is the ${animal.en}'s, from Chinese New Year on. The last one was ${year - 12}.`;
}

/** 属龙的是哪几年: the years around now. */
function yearsAsked({ lang, text, today }: Asker) {
  const [at] = animalsIn(text);
  if (at === undefined) return undefined;
  const animal = chineseZodiac[at];
  const now = Number(today.slice(0, 4));
  // The latest year of this animal up to now. For the dragon (4) in 2026, 2018 % 12 = 2, so 2024.
  const last = now - ((((now - 4 - at) % 12) + 12) % 12);
  const isNext = /下(一)?个|什么时候(到|开始)|还有|\b(next|when (does|will|is)|start|begin)/.test(text);
  if (isNext) {
    // If this year is already the animal's, it's the one given; otherwise it's twelve years after
    // the last, as 2036 for the dragon.
    const next = last === now ? now : last + 12;
    return lang === "zh"
      ? `${next} 年是${animal?.cn}年，从那年的春节算起。`
      : `${next} is the next ${animal?.en} year. It begins at Chinese New Year.`;
  }
  // Counts down so that the oldest year comes first: 1976, 1988, 2000, 2012, 2024 for the dragon
  // in 2026.
  const years = [48, 36, 24, 12, 0].map((back) => last - back);
  // Opposite animals are six places apart, so the dragon (4) faces the dog (10).
  const facing = chineseZodiac[(at + 6) % 12];
  return lang === "zh"
    ? `${years.join("、")}年都是${animal?.cn}年，从春节算起。跟它相冲的是${facing?.cn}，相冲只是脾气对着来，过得好的多的是。`
    : `${years.join(", ")} were ${animal?.en} years, counted from Chinese New Year. It faces the ${facing?.en}, which means opposite tempers and not bad luck.`;
}

const noneBad: Pair = [
  "没有哪个属相是不好的。它说的只是出生在哪一年。",
  "There's no bad one among the twelve. It only says which year somebody was born in.",
];

/** The twelve animals: two of them, one and a year, and one's own year. */
export const animalFacts: readonly Fact[] = [
  {
    cues: [
      new RegExp(
        `属(?:${animalsZh})的?(?:人|女生|男生)?(?:有)?(?:是|都)?(?:什么|怎么样的?|啥)(?:性格|脾气|意思|样|特点|人)|^我?(?:是|属)?[金木水火土](?:${animalsZh})(?:命)?[，,]?(?:是)?(?:什么|啥)意思`,
      ),
      new RegExp(
        `\\b(?:i'm|i am|im|being|be) (?:an? |the )?(?:${elementsEn} )?(?:${animalsEn})\\b.{0,24}\\bmean|\\bmean\\b.{0,24}\\b(?:i'm|i am|im|being|be|born) (?:in )?(?:an? |the )?(?:(?:year of )?the )?(?:${elementsEn} )?(?:${animalsEn})\\b|\\bwhat (?:is|are|does) (?:an? |the )?${elementsEn} (?:${animalsEn})\\b|\\bwhat are (?:${animalsEn}) (?:people )?like\\b.{0,24}(?:zodiac|born|year|sign)|\\bwhat are people (?:born )?in (?:an? |the )?(?:year of the )?(?:${animalsEn})\\b`,
      ),
    ],
    answer: natureAsked,
  },
  {
    cues: [
      new RegExp(`为(?:什么|何|啥).{0,10}(?:19|20)\\d\\d.{0,8}(?:${animalsZh})`),
      new RegExp(`\\bwhy\\b.{0,30}\\b(?:19|20)\\d\\d\\b.{0,24}\\b(?:${animalsEn})\\b`),
    ],
    answer: animalOfYearAsked,
  },
  {
    cues: [
      /(?:属|生肖).{0,12}(?:谁|什么|哪).{0,8}(?:合|配|冲|害|刑|克)|(?:哪|什么)(?:个|些|种)?(?:属相|生肖).{0,10}(?:合|配|冲|害|刑|克)/,
      new RegExp(
        `\\b(?:best|good|bad|worst|which|what|who)\\b.{0,24}\\b(?:match\\w*|clash\\w*|gets? along|gets? on|compatible|goe?s? with)\\b(?: for| with| together)* (?:an? |the |my )?(?:${animalsEn}|animal|sign)\\b(?!.*\\b(?:and|or) )|\\b(?:what|which|who) (?:animals?|signs?) .{0,12}\\b(?:i|me)\\b.{0,12}\\b(?:match|compatible|clash|get along|with)`,
      ),
    ],
    answer: othersAsked,
  },
  {
    cues: [
      new RegExp(`(?<!我)属(?:${animalsZh})(?!.*属).{0,6}(?:合吗|合不合|配吗|跟我|和我|冲吗|合得来)`),
      new RegExp(
        `\\b(?:i|me|my (?:animal|sign)|he|she|boss|boyfriend|girlfriend|husband|wife|friend)\\b.{0,16}\\b(?:${animalsEn})\\b.{0,24}\\b(?:match|get along|clash)\\b`,
      ),
    ],
    answer: pairAsked,
  },
  {
    cues: [
      new RegExp(`属(?:${animalsZh}).{0,4}(?:是不是不好|好不好|不好吗|坏吗)`),
      new RegExp(`\\b(?:i'm|am|is|being|be) an? (?:${animalsEn})\\b.{0,12}\\b(?:bad|unlucky|good)\\b`),
    ],
    // The answer is the same for whichever animal was named, so the text isn't read again.
    answer: ({ lang }) => inLang(noneBad, lang),
  },
  {
    cues: [
      new RegExp(
        `^(?!.*还是).*(?:(?:${animalsZh})[^，。]{0,5}(?:${animalsZh})(?!子)的?(?:相|犯|自|六|三|不|是|最|能|会)*(?:合|配|冲|害|刑|克)|(?:属|生肖)(?:${animalsZh}).{0,6}(?:${animalsZh}).{0,8}(?:吗|么|不|怎么|好|呢))|^那?属?(?:${animalsZh})的?(?:和|跟|与|配)属?(?:${animalsZh})的?(?:呢|怎么样|好吗)?[?？]*$`,
      ),
      new RegExp(
        `^(?!.*\\bmy (?:${animalsEn})\\b).*(?:\\b(?:${animalsEn})\\b(?: and| with| go(?:es)? with| marry| an?| the| people| gets? along with| for| clash(?:es)? with)+ (?:${animalsEn})\\b)|\\btwo (?:${animalsEn})\\b.{0,16}\\b(?:together|match|get along|marry)\\b`,
      ),
    ],
    answer: pairAsked,
  },
  {
    cues: [
      /(?<!什么是|什么叫)本命年(?!是什么意思|什么意思)/,
      /\b(my|own) (animal|zodiac|birth sign) year\b|\bben ?ming ?nian\b/,
    ],
    answer: ownYearAsked,
  },
  {
    cues: [
      new RegExp(
        `属(?:${animalsZh})的?.{0,6}(?:今年|明年|20\\d\\d|运)|(?:今年|明年|20\\d\\d年?).{0,4}属(?:${animalsZh})(?!吗|么|还是)`,
      ),
      new RegExp(
        `\\b(?:${animalsEn})\\b(?! years?).{0,24}\\b(?:this year|next year|20\\d\\d)\\b|\\b(?:this year|next year|20\\d\\d)\\b.{0,12}\\bfor (?:an? |the )?(?:${animalsEn})\\b`,
      ),
    ],
    answer: yearOfAnimalAsked,
  },
  {
    cues: [
      new RegExp(
        `(?:属(?:${animalsZh})|(?:${animalsZh})年|生肖(?:${animalsZh})).{0,8}(?:哪|几年|是什么时候|什么时候|多大|冲|跟谁|和谁|配)`,
      ),
      new RegExp(
        `\\b(?:which|what|when)\\b.{0,24}\\byears?\\b.{0,12}\\b(?:${animalsEn})s?\\b|\\b(?:which|what) (?:years|animal)\\b.{0,24}\\b(?:${animalsEn})\\b|^(?!happy|it's|this is).*\\byears? of the (?:${animalsEn})\\b`,
      ),
    ],
    answer: yearsAsked,
  },
];
