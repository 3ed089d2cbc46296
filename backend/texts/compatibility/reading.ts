/*
 * Turns two birth dates and a relationship into a score and a Markdown reading of five paragraphs,
 * in Chinese or English. The two people are put in order first; their charts, day stems, habits
 * and names are then gathered in that order into one Facts object, from which the writer for the
 * language takes what it needs. Both writers follow the same plan: score and ties, first person,
 * second person, friction, and a question to try.
 */
import { type Match, matchOf, sunTie } from "#/backend/chart/match";
import { natalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { inLang, type Pair } from "#/backend/texts/choose";
import { capital, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { InsightReading, RelationshipType } from "#/contract/insight";
import { getZodiac } from "#/lore/signs";
import { type BornOn, type Couple, calledAs, dateNumber, type Party } from "./called";
import { type StemHabits, stemHabits } from "./stems";
import { bands, branchTies, justTheSame, quarrels, type Side, stemTies } from "./ties";

/**
 * Friends share their habits and questions with home, because habitOf and askedOf single out only
 * work. What sets the friend side apart is its quarrels and the time proposed for the talk.
 */
const sides: Record<RelationshipType, Side> = {
  friend: "friend",
  lover: "home",
  spouse: "home",
  parent_child: "home",
  partner: "work",
  colleague: "work",
};

/**
 * Each pair in here keeps the order of the couple, so index 0 is the same person throughout.
 */
type Facts = {
  match: Match;
  side: Side;
  habits: readonly [StemHabits, StemHabits];
  stems: readonly [string, string];
  isReader: boolean;
} & ReturnType<typeof calledAs>;

const possessive = (name: string) => (name === "you" ? "your" : `${name}'s`);

const isToThem = ({ isReader, areNamed }: Facts) => isReader || areNamed;

/** Fills in names and day stems, and chooses what is said to the reader, or to both, or of two others. */
function written(text: string, facts: Facts, isSaidToThem = isToThem(facts)) {
  const { a, b, heads, stems } = facts;
  const [one, other] = heads;
  const [A, B] = stems;
  // Small letters are people, capitals their day stems, and an unknown key becomes an empty
  // string. Names go in before the {x|y} alternatives are resolved, since that pattern can't match
  // across inner braces. After turned, b may be "you", and {b's} then gives "your".
  const values: Record<string, string> = { a, b, A, B, one, other, "b's": possessive(b) };
  return text
    .replace(/\{([\w']+)\}/g, (_, key: string) => values[key] ?? "")
    .replace(/\{([^{}|]*)\|([^{}|]*)\}/g, isSaidToThem ? "$1" : "$2")
    .replaceAll("的的", "的");
}

/**
 * Bands have to run from high to low, as the first bound reached wins. A score below all of them
 * gives two empty texts.
 */
const bandOf = (score: number): Pair => bands.find(([from]) => score >= from)?.[1] ?? ["", ""];
const habitOf = ({ home, work }: StemHabits, side: Side) => (side === "work" ? work : home);
const askedOf = ({ asked }: StemHabits, side: Side) => (side === "work" ? asked.work : asked.home);

/** What passes between the two, seen from the first. */
function between(facts: Facts, lang: Lang) {
  const { stems, branches } = facts.match;
  // In English "you" would be both of them where only one is meant.
  const isAboutOne = lang === "en" && facts.areNamed && stems !== "same";
  return [
    written(inLang(stemTies[stems], lang), facts, !isAboutOne && isToThem(facts)),
    written(inLang(branchTies[branches], lang), facts),
  ].map(capital);
}

/** The same facts, seen from the second. */
const turned = (facts: Facts): Facts => (isToThem(facts) ? { ...facts, a: facts.b, b: facts.a } : facts);

function inChinese(facts: Facts) {
  const { match, side, heads, a, b, habits, isReader, areNamed } = facts;
  const [one, other] = habits;
  const isWork = side === "work";
  // Equal day stems look up the same stemHabits object, so comparing references is enough. The
  // second portrait and the pair of questions then give way to shared wording.
  const isSame = one === other;
  const [quarrel] = quarrels[side][match.branches];
  // A question belongs to the one who answers it: the first person asks theirs and is asked own.
  const [own, theirs] = [askedOf(one, side)[0], askedOf(other, side)[0]];
  const when = { home: "星期天晚上", friend: "下次见面", work: "星期五下班前" }[side];
  const ask = isSame
    ? `互相问同一句：“${own}”`
    : isReader
      ? `你问${b}：“${theirs}”再换${b}问你：“${own}”`
      : areNamed
        ? `${a}先问：“${theirs}”${b}再问：“${own}”`
        : `一个先问：“${theirs}”另一个再问：“${own}”`;
  return [
    `**${match.score} 分，${bandOf(match.score)[0]}。**${between(facts, "zh").join("")}分数说的是默契来得快不快，${isWork ? "事情做不做得成" : "感情深不深"}，它量不出来。`,
    `**${heads[0]}**：${written(habitOf(one, side).zh, facts)}`,
    `**${heads[1]}**：${isSame ? justTheSame[0] : written(habitOf(other, side).zh, turned(facts))}`,
    `**会磨的地方**：${isSame ? `两个人都${one.unsaid[0]}` : `一个${one.unsaid[0]}，一个${other.unsaid[0]}`}。${isWork ? `争的是${quarrel}，卡住的` : `吵的是${quarrel}，气的`}是别的事。`,
    `**先试一件**：${when}，${ask}问的人只听，不解释。`,
  ];
}

/** "what they want", said to both. */
const toBoth = (unsaid: string) =>
  unsaid
    .replace("they're", "you're")
    .replace(/\bthey\b/, "you")
    .replace("worries them", "worries you");

function inEnglish(facts: Facts) {
  const { match, side, heads, a, b, habits, isReader, areNamed } = facts;
  const [one, other] = habits;
  const isSame = one === other;
  const [, quarrel] = quarrels[side][match.branches];
  const [own, theirs] = [askedOf(one, side)[1], askedOf(other, side)[1]];
  const when = { home: "on Sunday evening", friend: "next time", work: "before the weekend" }[side];
  // The blank belongs to the value: it gives "neither of you says" to the two themselves and
  // "neither says" about two others.
  const [you, your] = isToThem(facts) ? ["you", "of you "] : ["they", ""];
  const much = side === "work" ? `how well ${you} work together` : `how much ${you} mean to each other`;
  // The unsaid part is stored in the third person. It turns into "you" only if both share it and
  // are spoken to; after "one of you" it stays as it is.
  const unsaid = isSame
    ? `neither ${your}says ${isToThem(facts) ? toBoth(one.unsaid[1]) : one.unsaid[1]}`
    : `one ${your}doesn't say ${one.unsaid[1]}, the other doesn't say ${other.unsaid[1]}`;
  const ask = isSame
    ? `ask each other the same thing: “${own}”`
    : isReader
      ? `ask ${b}, “${theirs}” Then let ${b} ask you, “${own}”`
      : areNamed
        ? `${a} asks, “${theirs}” Then ${b} asks, “${own}”`
        : `one asks, “${theirs}” Then the other asks, “${own}”`;
  const [first, second] = [habitOf(one, side), habitOf(other, side)];
  // The bold head is the subject of the English sentence, so a reader's portrait needs the "you"
  // form, and the second person's own portrait takes "they".
  return [
    `**${match.score} points: ${written(bandOf(match.score)[1], facts)}.** ${between(facts, "en").join(" ")} The score tells how quickly ${you} fall into step. ${capital(much)}, it can't measure.`,
    `**${capital(heads[0])}** ${written(isReader ? first.you : first.they, facts)}`,
    `**${capital(heads[1])}** ${isSame ? written(justTheSame[1], facts) : written(second.they, turned(facts))}`,
    `**Where it rubs:** ${unsaid}. So ${you} ${side === "work" ? "argue" : "fight"} about ${quarrel}.`,
    `**Try this:** ${when}, ${ask} Whoever asks just listens.`,
  ];
}

const sunOf = ({ month, day }: BornOn) => getZodiac(month, day);

/** The reader comes first, or else the older one, whichever is named first. */
function inOrder(one: Party, other: Party): Couple {
  // Without a reader the earlier birth date leads: 19900705 goes before 19910102, and equal dates
  // keep the given order. A reader named second has to move to the front, because calledAs looks
  // for one only there.
  const isTurned = other.isReader ? !one.isReader : !one.isReader && dateNumber(other) < dateNumber(one);
  return isTurned ? [other, one] : [one, other];
}

/** How two people get on, in Markdown. */
export function readCompatibility(
  one: Party,
  other: Party,
  relationship: RelationshipType,
  lang: Lang,
): Required<Pick<InsightReading<{ score: number }>, "interpretation" | "output">> {
  const couple = inOrder(one, other);
  const [first, second] = couple.map(natalChart) as [
    ReturnType<typeof natalChart>,
    ReturnType<typeof natalChart>,
  ];
  const match = matchOf(first, second, sunTie(sunOf(one), sunOf(other)));
  const stems = [stemOf(first.day), stemOf(second.day)] as const;
  const facts: Facts = {
    match,
    side: sides[relationship],
    habits: stems.map((stem) => stemHabits[stem]) as unknown as Facts["habits"],
    stems: [stemWord(stems[0], lang), stemWord(stems[1], lang)],
    isReader: Boolean(couple[0].isReader),
    ...calledAs(couple, relationship, lang),
  };
  const paragraphs = lang === "en" ? inEnglish(facts) : inChinese(facts);
  return { interpretation: paragraphs.join("\n\n"), output: { score: match.score } };
}
