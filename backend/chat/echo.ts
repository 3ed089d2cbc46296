import { capital } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";

// "With his shoes on?": whoever repeats the last words has listened, and wants to hear more.

/** In a question these would be somebody else's. */
const turned: readonly (readonly [RegExp, string])[] = [
  [/\bi'm\b/g, "you're"],
  [/\bi am\b/g, "you are"],
  [/\bi was\b/g, "you were"],
  [/\b(i|we) will\b/g, "you'll"],
  [/\bi\b/g, "you"],
  [/\b(me|us)\b/g, "you"],
  [/\b(my|our)\b/g, "your"],
  [/\bmyself\b/g, "yourself"],
  [/\bmine\b/g, "yours"],
  [/\bwe're\b/g, "you're"],
  [/\bwe\b/g, "you"],
  [/我们|咱们?|我/g, "你"],
];

const leading =
  /^((and|but|so|or|then|well|yeah|yes|no|oh|like|also|just because|because|plus|anyways?|ok(ay)?|haha|lol|hm+|um+|now|maybe|i think|i guess) +|而且|然后|后来|就是|但是?|可是?|不过|所以|因为|那|还有|反正|其实|对了|结果|嗯|哦|啊|哈+|是 *)/;
const trailing =
  /( (lol|haha\w*|tho(ugh)?|too|anyways?|now|already|again|actually|or something|and stuff))+$|[啊呀吧呢嘛哈啦哦诶]+$/;
/** Not to be said back: what's meant for the mascot, what is asked, and words that lean on others. */
const unfit =
  /你|您|什么|怎么|哪|谁|吗|呢|[“”"]|\b(you|your|what|why|who|how|when|where|please|thanks?|tell|don't|okay|it|that|this|him|her|them|do|did|is|was|to|of|and|so)$|\b(you|your|what|why|who|how|thanks?|tell|let's|dont|don't|ask|guess)\b/;

const longest = { zh: 10, en: 6 };
const shortest = { zh: 3, en: 2 };
const sizeOf = (words: string, lang: Lang) => (lang === "zh" ? words.length : words.split(" ").length);

/** The end of a long clause that says something by itself. */
const ending = {
  zh: /(?<!现|正|实)(在.{3,8}|把.{3,8}|被.{2,8})$/,
  en: /\b((?:with|without|in|on|at|under|behind|until|till|for|from|after|before|next to) (?:(?:my|his|her|their|the|a|an|two|three|\d+) )?\w+(?: \w+)?)$/,
};

/** "He sleeps in the day": whoever is interested wonders how often. */
const habit =
  /^((?:he|she|your (?:mom|dad|wife|husband|sister|brother|son|daughter|boss|roommate|grandma|grandpa|cat|dog)) )(?!always|never|just|only|still|also|is|was|has|does|lives|knows|wants|needs|means|thinks|says|likes|loves|hates|seems|looks|feels|hurts|sounds|gets|comes|leaves|starts|owns|misses|works|turns|goes|drives|teaches|sells|runs|plays)(?=[a-z]+s )/;

/** In small letters Chicago is no town. */
export function withNames(words: string, written: string) {
  const names = written.match(/(?<=[\p{L},] )\p{Lu}\p{Ll}+/gu) ?? [];
  return names.reduce((rest, name) => rest.replace(new RegExp(`\\b${name.toLowerCase()}\\b`), name), words);
}

const sayBack = (words: string) => turned.reduce((rest, [own, other]) => rest.replace(own, other), words);

const thing =
  "(?:my|the|an?|his|her|our|their) (?!lot|bit|thing|problem|joke|point|way|one|same)[a-z'-]+(?: (?!is|was|has|fell|did)[a-z'-]+)?";
const clauseEnd = "(?= (?:but|and|not|so|he|she|it|i)\\b|[.,!?]|$)";
/** "Not her dad. MY dad", 不是我考，是我儿子. */
const meant = [
  `\\bi(?:'m| am| was) (?:just |only )?(?:talking|asking) about (${thing}|(?!him|her|it|them|that|this|you|me|us|how|what|if)[a-z]+)${clauseEnd}`,
  `\\bi (?:just |only |already )*(?:meant?|asked about) (${thing})${clauseEnd}`,
  `\\bnot (?:(?!only|just|really|sure)[a-z']+ ?){1,4}[.,!]+ (?:it's |just )?(${thing})${clauseEnd}`,
  `(?:^|[.,!?] |\\b(?:no|not|don't|didn't|isn't|wasn't|never)\\b.* )(?:it's|that's(?! the)|i'm|he's|she's|they're) (?:just |only )?(${thing})${clauseEnd}`,
  "我[说讲问指]的是([^，,。?？!！ ]{1,8})(?:$|[，,。!！ ])",
  "不是[^，,。!！ ]{1,8}[，,。!！ ]+(?:我?说的)?是([^，,。?？!！ ]{2,8})(?:$|[，,。!！ ])",
].map((words) => new RegExp(words));
const isOpen = /[吗么呢]|什么|怎么|不知道/;

/** What they speak of, when they put the mascot right: "your dad". */
export function meantIn(text: string): string | undefined {
  const found = meant.flatMap((words) => words.exec(text)?.[1] ?? [])[0];
  return found && !isOpen.test(found) ? sayBack(found.replace(/[啊呀啦嘛哈]+$/, "")) : undefined;
}

const few =
  "(?!the\\b|that\\b|sure\\b|it\\b)[a-z'-]+(?: (?!i\\b|he\\b|she\\b|because\\b|if\\b|when\\b|anymore\\b|no\\b|lol\\b|to\\b)[a-z'-]+){0,2}";
/** "I'm not hungry": "not hungry". Each with how it begins when it's said back. */
const denied: readonly (readonly [RegExp, string])[] = [
  [
    new RegExp(
      `\\b(?:i'm|he's|she's|we're|they're|it's|that's) not ((?!kidding|talking|saying|asking|going|really|even|just|what|how|funny|true|right|an? answer)${few})${clauseEnd}`,
    ),
    "not ",
  ],
  [
    new RegExp(
      `\\bi (?:don't|didn't|never) (?:have|had|want|wanted|need|needed|own|order|ordered|bought) (?:an? |any |my )?((?!to\\b)${few})${clauseEnd}`,
    ),
    "no ",
  ],
  [new RegExp(`\\bthere(?:'s| is| was| are) no ((?!way|one|need|point|such)${few})${clauseEnd}`), "no "],
  [
    /\bnobody((?:'s| is| was| got)? (?:died|dead|dying|hurt|sick|mad|fighting|fought|married|crying|cried|fired))\b/,
    "nobody",
  ],
  [
    /(?:^|[^\p{Script=Han}])(?:我|他|她)?(?:又|也|还)?没(?![有说问听讲想懂错事用什关])(\p{Script=Han}{1,4})(?=$|[^\p{Script=Han}])/u,
    "没",
  ],
];

/** What they say isn't so: "no dog", "nobody died". */
export const deniedIn = (text: string): string | undefined =>
  denied.flatMap(([words, first]) => {
    const rest = words.exec(text)?.[1];
    return rest && !isOpen.test(rest) ? [first + sayBack(rest)] : [];
  })[0];

/** Their last words as a question, if they make one. Wants a text as it's meant. */
export function echoOf(written: string, lang: Lang): string | undefined {
  const text = written.replace(/\p{Extended_Pictographic}+/gu, " ").trim();
  const parts =
    lang === "zh" ? text.split(/[。,!?;…~\s]+/) : text.split(/[.,!?;…]+ *| (?:and|but|so|because) /);
  const last = parts.filter((part) => /[\p{L}\p{N}]/u.test(part)).at(-1) ?? "";
  const clause = last.trim().replace(leading, "").replace(trailing, "").trim();
  const words = sizeOf(clause, lang) > longest[lang] ? (ending[lang].exec(clause)?.[1] ?? "") : clause;
  if (sizeOf(words, lang) < shortest[lang] || unfit.test(words)) return undefined;
  return `${capital(sayBack(words).replace(habit, "$1always "))}${lang === "zh" ? "？" : "?"}`;
}
