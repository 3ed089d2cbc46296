/*
 * Recognises stems, branches, elements, animals and star signs in a message and answers with what
 * they stand for, adding what the asker's own chart or birthday says when there is one. The two
 * exported lists pair cues, a Chinese pattern and then an English one, with an answer function,
 * which reads the text again to find which name was meant. These functions return undefined when
 * they can't settle on a name. Apart from the branches, English names are matched in lower case,
 * so the text has to arrive lowercased.
 */
import { pillarsOf } from "#/backend/chart/forces";
import type { NatalChart } from "#/backend/chart/natal";
import { branchElement, branchOf, elementKey, stemElement, stemOf } from "#/backend/chart/pairs";
import { elementTexts, stemTexts } from "#/backend/texts/chat/signs";
import { inLang, joined, listed } from "#/backend/texts/choose";
import { personality } from "#/backend/texts/fusion/tables/personality";
import { countWord, elementWord, monthNames, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { branches, stems } from "#/lore/ganzhi";
import { HourBranches } from "#/lore/hours";
import { numeral } from "#/lore/numerals";
import { branchRomanTable, stemRomanTable } from "#/lore/romanize";
import { getZodiac, westernSigns } from "#/lore/signs";
import type { Asker, Fact } from "./asker";

const placesEn = "first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth".split(
  " ",
);

const means = "(是|代表|指|说|什么|意思|怎么|好不好|性格|特点)";
/**
 * Two ways in: the name closes the message, alone or with a few words on its meaning, or it
 * follows a phrase such as 什么是. The lookbehind in the first drops names that are the tail of an
 * everyday word, such as 己 in 自己 or 丁 in 布丁.
 */
const asksZh = (names: string) =>
  new RegExp(
    `(?<![我自指美盔龟装园肉鸡布添艰])(?:${names})(?:呢|.{0,6}${means}.{0,8})?[?？。]*$|(?:什么是|什么叫|解释(?:一下)?|说说|讲讲)(?:${names})`,
  );
const asksEn = (names: string) =>
  new RegExp(
    `\\b(?:what|who|tell me|explain|meaning|mean|define)\\b.{0,30}\\b(?:${names})\\b(?! is the| are the)|^(?:an? |the )?(?:${names})\\??$|\\b(?:${names})\\b.{0,12}\\bmean`,
  );

export const stemsZh = stems.map((name, stem) => `${name}${"木火土金水"[stemElement(stem)]}?`).join("|");
export const stemsEn = stems
  .map(
    (name, stem) =>
      `${stemRomanTable[name]?.toLowerCase()} ${elementWord(stemElement(stem), "en").toLowerCase()}`,
  )
  .join("|");

/**
 * Stricter than stemsZh: in Chinese the stem needs its own element behind it, so 丙火 gives 2 and a
 * lone 丙 gives -1. The search runs in the order of the stems, not of the text, so with 丁火 and 丙火
 * both named, 丙火 wins.
 */
const stemNamed = (text: string) =>
  stems.findIndex(
    (name, at) =>
      new RegExp(`${name}${"木火土金水"[stemElement(at)]}`).test(text) ||
      text.includes(
        `${stemRomanTable[name]?.toLowerCase()} ${elementWord(stemElement(at), "en").toLowerCase()}`,
      ),
  );
const ofOwnStem = /日主|我的?五行|日干|\b(my|day) (day )?(master|stem|element)\b/;
/** The stem that was spoken of, as one would ask for it. */
export function stemSpokenOf(text: string, lang: Lang) {
  const stem = stemNamed(text);
  // 0 is a real stem, 甲, so the test is against -1 and not for a falsy value. Phrases like “my day
  // stem” count when no stem is named outright.
  if (stem >= 0) return stemWord(stem, lang).toLowerCase();
  return ofOwnStem.test(text) ? (lang === "zh" ? "我的日主" : "my day stem") : undefined;
}

/** 丙火: what the old books compare it to, and what the person who asks is themselves. */
function stemMeant({ lang, text, chart }: Asker) {
  // Looser than stemNamed: a lone stem counts as well when a word of asking follows it or the text
  // ends there. With no match the index is -1, stemTexts yields nothing, and the answer is
  // undefined.
  const stem = stems.findIndex(
    (name, at) =>
      new RegExp(`${name}(?=${"木火土金水"[stemElement(at)]}|[是代表指说什意怎呢?？]|$)`).test(text) ||
      text.includes(
        `${stemRomanTable[name]?.toLowerCase()} ${elementWord(stemElement(at), "en").toLowerCase()}`,
      ),
  );
  const found = stemTexts[stem];
  if (!found) return undefined;
  const { picture, nature } = found;
  const own = chart && stemOf(chart.day);
  const element = elementWord(stemElement(stem), lang);
  if (lang === "zh") {
    const first = `十天干里的第${numeral(stem + 1)}个，五行属${element}，老书拿它比${picture[0]}：${nature[0]}。`;
    if (own === undefined) return first;
    if (own === stem) return `${first}它就是你的日主。`;
    return `${first}你自己是${stemWord(own, lang)}，${stemTexts[own]?.like[0]}。你是看到谁的盘里有${stemWord(stem, lang)}？`;
  }
  const first = `The ${placesEn[stem]} of the ten stems. The old books compare it to ${picture[1]}: ${nature[1]}.`;
  if (own === undefined) return first;
  if (own === stem) return `${first} It's your own day stem.`;
  return `${first} You're ${stemWord(own, lang)} yourself, ${stemTexts[own]?.like[1]}. Whose chart were you looking at?`;
}

/** "What's Jia Wood good at?" */
function stemTraits(asker: Asker) {
  const { lang, text, chart } = asker;
  const named = stemNamed(text);
  // When no stem is named, the asker's day stem stands in; without a chart the -1 stays and the
  // lookup below ends the answer.
  const stem = named < 0 && chart ? stemOf(chart.day) : named;
  const found = stemTexts[stem];
  if (!found) return undefined;
  const { strong, weak } = found;
  const isOwn = chart !== undefined && stem === stemOf(chart.day);
  const isForMe = /对我|跟我|是不是|说我|\bfor me\b|\bsays? (that )?i\b/.test(text);
  const isWeak = /不擅长|短|缺|弱|\b(bad|weak\w*|worst)\b/.test(text);
  const mine = chart ? stemOf(chart.day) : stem;
  const own = stemTexts[mine];
  // When there is a chart, a question about oneself gets the asker's own strengths and weaknesses
  // together, whichever stem was named and whether or not isWeak holds.
  if (isForMe && own)
    return lang === "zh"
      ? `你自己是${stemWord(mine, lang)}：擅长${own.strong[0]}，不擅长${own.weak[0]}，这一样就找人搭把手。`
      : `You're ${stemWord(mine, lang)} yourself, so you're good at ${own.strong[1]}, and could do with some help when it comes to ${own.weak[1].replace("itself", "yourself")}.`;
  if (lang === "zh") {
    const who = isOwn ? "你" : stemWord(stem, lang);
    return isWeak ? `${who}不擅长${weak[0]}。` : `${who}擅长${strong[0]}。`;
  }
  if (isWeak)
    return `What comes harder to ${isOwn ? "you" : stemWord(stem, lang)} is ${isOwn ? weak[1].replace("itself", "yourself") : weak[1]}.`;
  return `${isOwn ? "You're" : `${stemWord(stem, lang)} is`} good at ${strong[1]}.`;
}

/**
 * Duplicates stay in the list, because branchMeant counts them: 子 in two pillars is reported as
 * two.
 */
const ownBranches = (chart: NatalChart) => pillarsOf(chart.pillars).map(([, pair]) => branchOf(pair));

/** 子: its animal, its hours, and whether it stands in somebody's chart. */
function branchMeant({ lang, text, chart }: Asker) {
  // A lone branch character needs a word of time, an element, a word of asking or the end of the
  // text behind it. In English either the romanised name or the animal will do, in upper or lower
  // case. Of several branches named, the earliest in the cycle is taken.
  const branch = branches.findIndex(
    (name, at) =>
      new RegExp(`${name}(?=[时年月日]|[水土木火金]|[是代表指说什意怎呢?？]|$)`).test(text) ||
      new RegExp(`\\b(${branchRomanTable[name]}|${chineseZodiac[at]?.en})\\b`, "i").test(text),
  );
  const animal = chineseZodiac[branch];
  if (!animal) return undefined;
  const element = elementWord(branchElement(branch), lang);
  const hours = HourBranches[branch]?.range.split("-") ?? [];
  const count = chart ? ownBranches(chart).filter((each) => each === branch).length : 0;
  if (lang === "zh") {
    const own = count ? `你的盘里有${countWord(count, lang)}个。` : "";
    return `十二地支里的第${numeral(branch + 1)}个，生肖是${animal.cn}，五行属${element}，管一天里的 ${hours.join(" 到 ")}。${own}`;
  }
  const own = count ? ` You have ${countWord(count, lang)} in your chart.` : "";
  return `The ${placesEn[branch]} of the twelve branches: the ${animal.en}, ${element}, and the hours from ${hours.join(" to ")}.${own}`;
}

const elementsZh = "木火土金水";
export const elementWords = "[木火土金水]|wood|fire|earth|metal|water";

function elementMeant({ lang, text, chart }: Asker) {
  // Goes through the elements in their fixed order, so “water and wood” gives 0, wood. In Chinese
  // the character must be followed by a word of asking or the end of the text.
  const element = [0, 1, 2, 3, 4].find((each) =>
    new RegExp(
      `${elementsZh[each]}(?=[是代表指说管什意怎呢?？]|$)|\\b${elementWord(each, "en").toLowerCase()}\\b`,
    ).test(text),
  );
  if (element === undefined) return undefined;
  const { use } = elementTexts[elementKey(element)];
  const name = elementWord(element, lang);
  // Three cases follow from this: undefined means no chart and nothing is added, 0 is said
  // outright, and a higher number is put in words.
  const count = chart?.counts[element];
  if (lang === "zh") {
    const own =
      count === undefined ? "" : count ? `你的八字里有${countWord(count, lang)}个。` : "你的八字里没有它。";
    return `五行之一。${use[0]}。${own}`;
  }
  const own =
    count === undefined
      ? ""
      : count
        ? ` You have ${countWord(count, lang)} in your chart.`
        : " There's none in your chart.";
  return `One of the five elements. ${use[1]}.${own}`.replace("{name}", name);
}

const animalsEn = chineseZodiac.map(({ en }) => en.toLowerCase()).join("|");

/**
 * Takes four digits, month then day: “0621” becomes 6 and 21, and month 6 reads entry 5 of
 * monthNames. Number drops the leading zero.
 */
const dateOf = (date: string, lang: Lang) => {
  const [month, day] = [Number(date.slice(0, 2)), Number(date.slice(2))];
  return lang === "zh" ? `${month} 月 ${day} 日` : `${monthNames[month - 1]} ${day}`;
};

/** Cancer, by itself or among words of doctors. */
const isIllness =
  /^cancer[.! ]*$|\b(has|have|had|got|with|beat|my|his|her|from|of|breast|lung|skin|colon|prostate|brain|blood|ovarian|stage \w+) cancer\b|\bcancer\b.*\b(appointment|doctor|oncolog\w+|chemo\w*|treat\w+|patients?|surviv\w+|scan|diagnos\w+|center|cells?|back|free|spread)\b|\b(doctor|oncolog\w+|chemo\w*|treat\w+|scan|diagnos\w+)\b.*\bcancer\b/;

const isOfAnother =
  /他|她|对象|男(朋)?友|女(朋)?友|老公|老婆|\b(he|she|they|he's|she's|they're|boyfriend|girlfriend|husband|wife|partner|crush|date|ex)\b/;

function starSignMeant(asker: Asker) {
  const { lang, text, birth } = asker;
  // Comes before the search for a sign, since “cancer” in a message about an illness would match
  // the star sign.
  if (isIllness.test(text)) return undefined;
  const sign = westernSigns.find(
    ({ cn, en }) => text.includes(cn) || new RegExp(`\\b${en.toLowerCase()}\\b`).test(text),
  );
  if (!sign) return undefined;
  // The report says it of the reader's own sign.
  const [, trait = ""] = inLang(personality.west[sign.key].text, lang).split(/：|, which /);
  const nature = lang === "zh" ? `${sign.cn}：${trait}` : `${sign.en} ${trait}`;
  const own = birth && westernSigns.find(({ key }) => key === getZodiac(birth.month, birth.day));
  if (own && own !== sign && isOfAnother.test(text)) {
    // starSignsMatched reads signs out of a text, so one is made up with both names in both
    // languages, lowercased as its English pattern expects.
    const match = starSignsMatched({
      ...asker,
      text: `${own.cn} ${own.en} ${sign.cn} ${sign.en}`.toLowerCase(),
    });
    return joined([nature, match ?? ""], lang);
  }
  const [first = "", last = ""] = sign.dateRange.split("-").map((date) => dateOf(date, lang));
  return lang === "zh"
    ? `${nature}${first}到 ${last}生的都是。今天的运势，在“今日”的“星座物语”里。`
    : `${nature} It's for birthdays from ${first} to ${last}, and its day is in “Zodiac Story” under “Today”.`;
}

/** Fire gets on with air, and earth with water: that's all there is to it. */
function starSignsMatched({ lang, text }: Asker) {
  // Yields indexes into westernSigns in table order, each once, whatever the order in the text.
  // The first two characters of the Chinese name are enough, so 巨蟹 without 座 counts.
  const named = westernSigns.flatMap(({ cn, en }, at) =>
    text.includes(cn.slice(0, 2)) || new RegExp(`\\b${en.toLowerCase()}s?\\b`).test(text) ? [at] : [],
  );
  const [one, two] = named;
  if (one === undefined) return undefined;
  const nameOf = (at: number) => westernSigns[at]?.[lang === "zh" ? "cn" : "en"] ?? "";
  if (two === undefined) {
    // The same remainder by 4 means the same element, and the other two tests add the signs two
    // places to either side. For index 0 that gives 2, 4, 8 and 10.
    const others = westernSigns.flatMap((_, at) =>
      at !== one && (at % 4 === one % 4 || (at - one + 12) % 12 === 2 || (one - at + 12) % 12 === 2)
        ? [nameOf(at)]
        : [],
    );
    return lang === "zh"
      ? `老话说${nameOf(one)}跟${listed(others, lang)}最合得来。别的也过得好，星座管不了那么多。`
      : `${nameOf(one)} is said to get on best with ${listed(others, lang)}. Plenty of others are happy together, too.`;
  }
  // Neighbours in the zodiac alternate between fire or air and earth or water, so equal parity
  // means an easy pair: 0 and 6 are one, 0 and 3 are not. If more than two signs were named, the
  // first two in the table are compared.
  const isEasy = one % 2 === two % 2;
  if (lang === "zh")
    return `${nameOf(one)}和${nameOf(two)}${isEasy ? "，按老说法合得来" : "，按老说法脾气不一样，要多说两句"}。真合不合，看你们聊不聊得下去。`;
  return `${nameOf(one)} and ${nameOf(two)} are said to ${isEasy ? "get on well" : "see things differently"}. How easily you two talk tells you more.`;
}

const signsZh = westernSigns.map(({ cn }) => cn).join("|");
const signsEn = westernSigns.map(({ en }) => en.toLowerCase()).join("|");

/**
 * What a stem is good at, and which star signs go together. Here 我的日主 and “my element” are cues
 * too, which is why stemTraits can do without a named stem.
 */
export const traitFacts: readonly Fact[] = [
  {
    cues: [
      /我的?(八字|命盘|命).{0,4}(是不是|说我).{0,4}(倔|急|懒|笨|软|敏感|内向|外向|脾气)/,
      /\bmy (chart|element|sign) says? (that )?i('m| am) (\w+ )?\w+[?. ]*$/,
    ],
    answer: stemTraits,
  },
  {
    cues: [
      new RegExp(`(?:${signsZh.replaceAll("座", "座?")}).{0,12}(?:配|合|搭)(?:吗|么|不|得来|[?？])`),
      new RegExp(
        `\\b(?:good with|match(?:es)?|compatible|get along|go with|go together|date)\\b.{0,16}\\b(?:${signsEn})\\b|\\b(?:${signsEn})s?\\b.{0,24}\\b(?:match|compatible|get along|go together|good together)\\b`,
      ),
    ],
    answer: starSignsMatched,
  },
  {
    cues: [
      new RegExp(`(?:${stemsZh}|我的日主).{0,6}(?:擅长|长处|优点|强项|短处|缺点|弱点|弱项|对我|跟我)`),
      new RegExp(
        `\\b(?:${stemsEn}|my (?:day )?(?:stem|element|master))\\b.{0,16}\\b(?:(?:good|bad|strong|weak|best|worst) at|strengths?|weakness(?:es)?|for me)\\b`,
      ),
    ],
    answer: stemTraits,
  },
];

/** Stems, branches, elements, animals and star signs by their names. */
export const signFacts: readonly Fact[] = [
  { cues: [asksZh(stemsZh), asksEn(stemsEn)], answer: stemMeant },
  {
    cues: [
      new RegExp(
        `^(?:[${branches.join("")}][时水土木火金]?)(?:呢|.{0,6}${means}.{0,8}|是?几点.{0,4})?[?？。]*$|(?:什么是|什么叫)[${branches.join("")}]时`,
      ),
      new RegExp(
        `\\b(?:what|which|when|explain|mean)\\b.{0,24}\\b(?:branch|hour|sign) (?:of )?(?:${branches.map((name) => branchRomanTable[name]?.toLowerCase()).join("|")})\\b|\\b(?:${branches.map((name) => branchRomanTable[name]?.toLowerCase()).join("|")}) (?:branch|hour)\\b|\\b(?:hours?) (?:is|are|of) (?:the )?(?:${animalsEn})\\b`,
      ),
    ],
    answer: branchMeant,
  },
  {
    cues: [
      /(?:五行(?:里|中)?的?|命里的?|八字里的?|元素)[木火土金水].{0,4}(?:是|代表|指|管|什么|意思)|^[木火土金水](?:是|代表|指|管)(?:什么|的是)|^[木火土金水](?:的意思|是什么意思)/,
      /\bwhat (?:does|is) (?:the )?(?:element )?(?:wood|fire|earth|metal|water)(?: element)? (?:mean|stand for|for|do)\b|\b(?:wood|fire|earth|metal|water) element\b|\b(?:wood|fire|earth|metal|water)\b[!?., ]{1,3}what does (?:that|it) mean\b|\bmeaning of (?:wood|fire|earth|metal|water)\b/,
    ],
    answer: elementMeant,
  },
  {
    cues: [
      new RegExp(
        `(?:${signsZh}).{0,6}(?:是|几月|哪天|什么|性格|生日)|什么是(?:${signsZh})|^(?:${signsZh})[?？呢]*$`,
      ),
      new RegExp(
        `\\b(?:what|when|tell me|dates?)\\b.{0,24}\\b(?:${signsEn})\\b(?!.{0,20}\\b(?:${signsEn})\\b)|^(?:${signsEn})\\??$|(?:\\bis|\\bam|'s|'m) an? (?:${signsEn})\\b`,
      ),
    ],
    answer: starSignMeant,
  },
];
