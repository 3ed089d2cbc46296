import { branchOf } from "#/backend/chart/pairs";
import { isClash, isCombination, isHarmony } from "#/backend/chart/relations";
import { yearPair } from "#/backend/chart/sky";
import { partsOf } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { solarToLunar } from "#/lore/lunar";
import type { Asker, Fact } from "./asker";

const animalsZh = chineseZodiac.map(({ cn }) => cn).join("|");
const animalsEn = chineseZodiac.map(({ en }) => en.toLowerCase()).join("|");

/** The animals that a text names, in its order. */
const animalsIn = (text: string) =>
  [...text.matchAll(new RegExp(`${animalsZh}|\\b(?:${animalsEn})(?=s?\\b)`, "g"))].map(([name]) =>
    chineseZodiac.findIndex(({ cn, en }) => cn === name || en.toLowerCase() === name),
  );

const ties = {
  same: [
    "两个都属{one}：好懂，也容易一起犯倔。",
    "Two of a kind: easy to understand, and stubborn about the same things.",
  ],
  clash: [
    "{one}和{two}在生肖里正对着，脾气常常反着来，过得好的也多的是。",
    "The {one} and the {two} face each other: opposite tempers, and plenty of happy couples.",
  ],
  fits: [
    "{one}和{two}在生肖里是合的，商量事情容易谈拢。",
    "The {one} and the {two} get on. Things are easily agreed on.",
  ],
  plain: [
    "{one}和{two}不冲也不合，全看两个人自己。",
    "Nothing for or against it. It's up to the two of them.",
  ],
} satisfies Record<string, Pair>;
const oneOfEight: Pair = [
  "属相只占八个字里的一个，想看得细，就跟我说“合盘”。",
  "The animal is one character of eight. For the other seven, say “compare our charts.”",
];

function pairAsked({ lang, text, birth }: Asker) {
  const named = animalsIn(text);
  const own = birth && (solarToLunar(birth.year, birth.month, birth.day).year - 4) % 12;
  const [one, two] = named.length === 1 && own !== undefined ? [own, ...named] : named;
  if (one === undefined || two === undefined) return undefined;
  const tie =
    one === two
      ? ties.same
      : isClash(one, two)
        ? ties.clash
        : isCombination(one, two) || isHarmony(one, two)
          ? ties.fits
          : ties.plain;
  const nameOf = (at: number) => (lang === "zh" ? chineseZodiac[at]?.cn : chineseZodiac[at]?.en) ?? "";
  const words = inLang(tie, lang).replaceAll("{one}", nameOf(one)).replace("{two}", nameOf(two));
  return words + (lang === "en" ? " " : "") + inLang(oneOfEight, lang);
}

/** 本命年: the next year of somebody's own animal. */
function ownYearAsked({ lang, birth, today }: Asker) {
  if (!birth) return undefined;
  const own = (solarToLunar(birth.year, birth.month, birth.day).year - 4) % 12;
  const now = solarToLunar(...partsOf(today)).year;
  const next = now + ((own - ((now - 4) % 12) + 12) % 12);
  const animal = chineseZodiac[own];
  return lang === "zh"
    ? `你属${animal?.cn}，${next === now ? "今年就是本命年" : `下一个本命年是 ${next} 年`}，从春节算起。老习惯是系根红绳，图个心安，不用花钱化解什么。`
    : `You were born in a ${animal?.en} year, and ${next === now ? "this is one, too" : `the next one is ${next}`}. By old custom people wear something red. There's nothing to pay for.`;
}

/** 属马的今年怎么样: how an animal gets on with the year. */
function yearOfAnimalAsked({ lang, text, today }: Asker) {
  const [own] = animalsIn(text);
  if (own === undefined) return undefined;
  const year = Number(today.slice(0, 4)) + (/明年|\bnext year\b/.test(text) ? 1 : 0);
  const branch = branchOf(yearPair(year));
  const animal = chineseZodiac[branch];
  const words: Pair = [`${year} 年是${animal?.cn}年`, `${year} is a ${animal?.en} year`];
  const rows: readonly (readonly [boolean, ...Pair])[] = [
    [
      own === branch,
      "正是本命年。平常过就好，不用花钱化解",
      "and that's your own animal. Live as usual, and pay nobody to ward anything off",
    ],
    [
      isClash(own, branch),
      "跟它正对着，安排容易变，多留点空",
      "which faces yours. Plans may change, so leave some room",
    ],
    [
      isCombination(own, branch) || isHarmony(own, branch),
      "跟它合得来，商量事情容易谈拢",
      "which gets on with yours. Things are easily agreed on",
    ],
    [true, "跟它不冲也不合，平平常常的一年", "which neither helps nor hinders yours. An ordinary year"],
  ];
  const [, ...tie] = rows.find(([holds]) => holds) as (typeof rows)[number];
  return lang === "zh"
    ? `${words[0]}，${tie[0]}。属相只占八个字里的一个，别的七个也要看。`
    : `${words[1]}, ${tie[1]}. The animal is one character of eight, and the other seven count, too.`;
}

/** Why 2026 is the Horse's. */
function animalOfYearAsked({ lang, text }: Asker) {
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
  const last = now - ((((now - 4 - at) % 12) + 12) % 12);
  const isNext = /下(一)?个|什么时候(到|开始)|还有|\b(next|when (does|will|is)|start|begin)/.test(text);
  if (isNext) {
    const next = last === now ? now : last + 12;
    return lang === "zh"
      ? `${next} 年是${animal?.cn}年，从那年的春节算起。`
      : `${next} is the next ${animal?.en} year. It begins at Chinese New Year.`;
  }
  const years = [48, 36, 24, 12, 0].map((back) => last - back);
  const facing = chineseZodiac[(at + 6) % 12];
  return lang === "zh"
    ? `${years.join("、")}年都是${animal?.cn}年，从春节算起。跟它相冲的是${facing?.cn}，相冲只是脾气对着来，过得好的多的是。`
    : `${years.join(", ")} were ${animal?.en} years, counted from Chinese New Year. It faces the ${facing?.en}, which means opposite tempers and not bad luck.`;
}

const animalOf = (lang: Lang) => (lang === "zh" ? `(?:属|生肖)?(?:${animalsZh})` : `(?:${animalsEn})s?`);

const noneBad: Pair = [
  "没有哪个属相是不好的。它说的只是出生在哪一年。",
  "There's no bad one among the twelve. It only says which year somebody was born in.",
];

/** The twelve animals: two of them, one and a year, and one's own year. */
export const animalFacts: readonly Fact[] = [
  {
    cues: [
      new RegExp(`为(?:什么|何|啥).{0,10}(?:19|20)\\d\\d.{0,8}(?:${animalsZh})`),
      new RegExp(`\\bwhy\\b.{0,30}\\b(?:19|20)\\d\\d\\b.{0,24}\\b(?:${animalsEn})\\b`),
    ],
    answer: animalOfYearAsked,
  },
  {
    cues: [
      /(?<!我)属[鼠牛虎兔龙蛇马羊猴鸡狗猪](?!.*属).{0,6}(合吗|合不合|配吗|跟我|和我|冲吗|合得来)/,
      new RegExp(
        `\\b(?:he|she|boss|boyfriend|girlfriend|husband|wife|friend)\\b.{0,16}\\b${animalOf("en")}\\b.{0,24}\\b(?:match|get along|clash)\\b`,
      ),
    ],
    answer: pairAsked,
  },
  {
    cues: [
      new RegExp(`属(?:${animalsZh}).{0,4}(?:是不是不好|好不好|不好吗|坏吗)`),
      new RegExp(`\\b(?:i'm|am|is|being|be) an? (?:${animalsEn})\\b.{0,12}\\b(?:bad|unlucky|good)\\b`),
    ],
    answer: ({ lang }) => inLang(noneBad, lang),
  },
  {
    cues: [
      new RegExp(
        `属(?:${animalsZh}).{0,4}属(?:${animalsZh}).{0,6}(?:合|配|冲|吗)|(?:属|生肖)(?:${animalsZh})的?.{0,4}(?:和|跟|与|配|对|同).{0,4}${animalOf("zh")}|^(?:${animalsZh})(?:和|跟|与|配)(?:${animalsZh}).{0,4}(?:合|配|冲|怎么样|吗)`,
      ),
      new RegExp(
        `\\b${animalOf("en")}\\b(?: and| with| go with| marry| a| an| the| people| get along with)+ ${animalOf("en")}\\b`,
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
      /属[鼠牛虎兔龙蛇马羊猴鸡狗猪]的?.{0,6}(今年|明年|运)|(今年|明年).{0,4}属[鼠牛虎兔龙蛇马羊猴鸡狗猪]/,
      new RegExp(
        `\\b${animalOf("en")}\\b.{0,24}\\b(this|next) year\\b|\\b(this|next) year\\b.{0,12}\\bfor (a |the |an )?${animalOf("en")}\\b`,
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
        `\\b(?:which|what|when)\\b.{0,24}\\byears?\\b.{0,12}\\b(?:${animalsEn})s?\\b|\\b(?:which|what) (?:years|animal)\\b.{0,24}\\b(?:${animalsEn})\\b|\\byears? of the (?:${animalsEn})\\b`,
      ),
    ],
    answer: yearsAsked,
  },
];
