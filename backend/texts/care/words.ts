import { inLang, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import type { Meaning } from "#/backend/understanding/meaning";
import type { Helper } from "./helpers";
import { numbersOf } from "./numbers";
import type { Reader } from "./places";
import { type Step, stepTexts, variants } from "./steps";

/** What a person wrote, as far as an answer takes it up. */
export type Said = Pick<Meaning, "text" | "who"> & {
  /** Who could be with them. */
  helper?: Helper;
  /** What they could hurt themselves with is still there. */
  isArmed?: boolean;
  /** Hasn't come down yet. */
  isUp?: boolean;
};

type Words = readonly [is: RegExp, zh: string, en: Record<string, string>];

const things: readonly Words[] = [
  [/刀|\b(kni(fe|ves)|blades?|razors?|scissors)\b/, "刀", { thing: "the knife" }],
  [/绳|皮带|\b(ropes?|noose|belt|cord)\b/, "绳子", { thing: "the rope" }],
  [/枪|\b(guns?|pistol|rifle|revolver|shotgun)\b/, "枪", { thing: "the gun" }],
  [/炭|\b(charcoal|coal)\b/, "炭", { thing: "the charcoal" }],
  [
    /药|片|颗|粒|\b(pills?|tablets?|meds|medication|bottle)\b/,
    "药",
    { thing: "the pills", it: "them", use: "take" },
  ],
  [/(?:)/, "会伤到你的东西", { thing: "whatever you could hurt yourself with" }],
];
const persons: readonly Words[] = [
  [
    /他|爸|父|老公|丈夫|男|叔|舅|哥|弟|\b(he|him|his|dad|father|husband|boyfriend|uncle|brother)\b/,
    "他",
    { he: "he", him: "him", his: "his", isHe: "Is he" },
  ],
  [
    /她|妈|母|老婆|妻|女|姨|姐|妹|\b(she|her|mom|mum|mother|wife|girlfriend|aunt|sister)\b/,
    "她",
    { he: "she", him: "her", his: "her", isHe: "Is she" },
  ],
  [/(?:)/, "对方", { he: "they", him: "them", his: "their", isHe: "Are they" }],
];
const found = (list: readonly Words[], text: string) => list.find(([is]) => is.test(text)) as Words;

export const namesPerson = (text: string) => found(persons, text) !== persons.at(-1);

/** Whether a text begins with whoever was spoken of before: "he's making dinner". */
export function isOfSame(text: string, before: string) {
  const [, zh, { he = "" }] = found(persons, before);
  return new RegExp(`^(${zh}(?!们)|${he}\\b)`).test(text);
}

const isHitting =
  /打|揍|动手|踢|踹|掐|扇|推|砸|烫|\b(hit|hits|hitting|beat\w*|kick\w*|punch\w*|slap\w*|push\w*|chok\w*)\b/;
/** A child needs a grown-up, and not the one whom it fears. */
export const isYoung =
  /我(才)?(\d|1\d|十\S?)岁|爸|妈|继|叔|舅|姐夫|爷爷|哥|老师|教练|同学|学校|\b(i'm (\d|1\d)|dad|mom|mum|step\w+|uncle|brother|grandpa|teacher|coach|school|classmates?)\b/;

/** Whoever is told to leave must not leave a baby behind. */
export const ofBaby = /宝宝|婴儿|新生儿|小床|\b(baby|newborn|infant|crib)\b/;

/** A squeeze that kills, and no blow like others. */
const choked =
  /(掐|勒)(着|住|过|了)?(了)?我(的)?(脖子|喉咙|$|[,， ])|\b(chok(ed|es|ing)|strangl(ed|es|ing)) me\b|\bby (the|my) (neck|throat)\b/;
export const isChoked = (text: string) => choked.test(text);

/** Threatened for the day they go, and not at this minute. */
const leaving =
  /(离开|走|分手|离婚|跑).{0,10}(杀|弄死|打死|砍死|不放过|找到)(了)?(我|你)|(杀|弄死|打死|砍死)(了)?我.{0,10}(离开|要走|敢走|分手|离婚)|\b(kill|shoot|hurt|find) (me|us)\b.{0,24}\bif (i|we) (ever |try to )?(leave|left|go|went|break up|divorce)\b|\bif (i|we) (ever |try to )?(leave|left|go|break up)\b.{0,30}\b(kill|shoot|hurt|find) (me|us)\b/;
const isThere =
  /门外|门口|现在|正在|手里|拿着|\b(outside|at the door|at my door|now|right here|with a|has a|knife|gun|hitting|locked)\b/;
export const isThreatened = (text: string) => leaving.test(text) && !isThere.test(text);

const isHit = (text: string) => {
  const [, whom] =
    /\b(?:hit|hits|hitting|beat\w*|kick\w*|punch\w*|slap\w*|push\w*|chok\w*) my (\w+)\b/.exec(text) ?? [];
  if (/^(mom|mum|mother|sister|wife|daughter|grandma|aunt)$/.test(whom ?? "")) return "her";
  return /^(dad|father|brother|son|grandpa|uncle)$/.test(whom ?? "") ? "him" : "you";
};

/** Outside there is no door to keep shut. */
const isOutside = (text: string) =>
  /跟(着|踪)|尾随|街上|路上|车上|地铁|\b(follow\w*|street|outside a|on the (bus|train)|walking|uber|taxi)\b/.test(
    text,
  );

/** Nobody can run from a baby, and it's safe on its back. */
const apart = (text: string): Pair =>
  /宝宝|婴儿|孩子.{0,6}哭|\b(baby|newborn|infant)\b/.test(text)
    ? [
        "先把孩子平放在小床里，到隔壁房间去，哭几分钟不要紧。",
        "Lay the baby on its back in the crib and go into the next room. A few minutes of crying won't hurt.",
      ]
    : ["先走开，走到有人的地方去。", "Walk away first, and go where there are people."];

/** Whoever could be with them, by name or as "them". */
function ofHelper({ helper, isArmed, isUp }: Said, thing: string): Record<string, Pair> {
  const { name, gender, hey = ["", ""] } = helper ?? {};
  const she: Pair = gender === "she" ? ["她", "she"] : gender === "he" ? ["他", "he"] : ["对方", "they"];
  const her: Pair = [she[0], gender === "she" ? "her" : gender === "he" ? "him" : "them"];
  return {
    hey,
    she,
    her,
    helper: name ?? her,
    someone: name ?? ["有人", "somebody"],
    handOver: isArmed
      ? [`，再请${she[0]}把${thing}带走`, `, and let ${her[1]} take ${thing} away`]
      : ["", ""],
    // What no answer may take back.
    still: isUp
      ? ["只有一件：先下来，到有人的地方。", "Just one thing: come down, and go where people are. "]
      : isArmed
        ? [`只有一件：先离${thing}远一点。`, `Just one thing: keep away from ${thing}. `]
        : ["", ""],
  };
}

function filling(said: Said, reader: Reader): Record<string, string> {
  const { text, who } = said;
  const { readsTexts, ...numbers } = numbersOf(reader);
  const [, thing, thingEn] = found(things, text);
  const [, person, personEn] = found(persons, text);
  const tell: Pair = [
    "今天就告诉一个信得过的大人，老师、医生、亲戚都行。",
    "Tell a grown-up you trust today: a teacher, a doctor, an aunt. ",
  ];
  const helping = Object.fromEntries(
    Object.entries(ofHelper(said, reader.lang === "zh" ? thing : (thingEn.thing ?? ""))).map(
      ([name, pair]) => [name, inLang(pair, reader.lang)],
    ),
  );
  if (reader.lang === "zh") {
    return {
      ...numbers,
      ...helping,
      it: "它",
      apart: apart(text)[0],
      thing,
      he: person,
      him: person,
      deed: isHitting.test(text) ? "打人" : "那样对你",
      tell: isYoung.test(text) ? tell[0] : "",
      door: isOutside(text) ? "先去有人的地方，店里也行。" : "门别开。",
      meant: /没意思/.test(text) ? "你说的没意思，" : "你",
    };
  }
  const written = `text ${numbers.police}. If a reply says that it didn't go through, `;
  return {
    ...numbers,
    ...helping,
    apart: apart(text)[1],
    it: "it",
    use: "use",
    deed: isHitting.test(text) ? `Hitting ${isHit(text)} was wrong` : "What happened to you was wrong",
    tell: isYoung.test(text) ? tell[1] : "",
    ...thingEn,
    ...personEn,
    who: who?.noun ?? "your friend",
    door: isOutside(text) ? "Go where there are people, a store will do." : "Keep the door shut.",
    write: readsTexts ? written : "",
  };
}

/** Words in place of digits need no blank around them in Chinese. */
const close = (text: string) => text.replace(/ (?=\p{Script=Han})|(?<=\p{Script=Han}） ?) /gu, "");

export function fill(text: Pair, said: Said, reader: Reader) {
  const words = filling(said, reader);
  const whole = withWords(inLang(text, reader.lang), words);
  return reader.lang === "zh" ? close(whole) : whole.replace(/“[a-z]/g, (begin) => begin.toUpperCase());
}

/** What a step says to whoever wrote this. */
export const textOf = (step: Step, { text }: Said) =>
  variants.find((each) => each.step === step && each.of.test(text))?.text ?? stepTexts[step];

/** To somebody who can write back. */
export const say = (step: Step, said: Said, reader: Reader) =>
  fill(textOf(step, said), said, reader).replace(/[[\]]/g, "");

const escaped = (text: string) => text.replace(/[.*+?^$()|\\]/g, "\\$&");
/** Knows an answer again by the text that it was filled from. */
export const knows = (text: string) =>
  new RegExp(
    `^${escaped(close(text))
      .replace(/[[\]]/g, "")
      .replace(/ ?\{\w+\} ?/g, ".{0,80}?")}`,
    "i",
  );
const known = [
  ...(Object.entries(stepTexts) as [Step, Pair][]),
  ...variants.map(({ step, text }) => [step, text] as const),
].flatMap(([step, text]) => text.map((each) => ({ step, words: knows(each) })));
/** Which of them an earlier answer was, whatever its numbers. */
export const stepOf = (answer: string) => known.find(({ words }) => words.test(answer))?.step;
