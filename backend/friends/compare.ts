/*
 * Sets two friends' births and charts side by side and turns what meets in them into scores and
 * short texts in the reader's language. compareFriends loads both people, stops when a birth date
 * or chart is missing, and only then books a badge and experience to the reader. The overall score
 * comes from the compatibility reading, while the dimensions come from the tables here and aren't
 * averaged into it. Whether the two are friends isn't asked here, so that has to be settled before
 * the call.
 */
import { type BirthRecord, birthFields, birthOf, chartOf, needsBirth } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { type BranchTie, matchOf, type StemTie, sunTie } from "#/backend/chart/match";
import type { NatalChart } from "#/backend/chart/natal";
import { branchOf, stemOf } from "#/backend/chart/pairs";
import { type DayTie, tieBetween } from "#/backend/chart/ties";
import { refuse } from "#/backend/failure";
import { earnBadge, wornBadges } from "#/backend/rewards/badges";
import { credit } from "#/backend/rewards/ledger";
import { inLang, type Pair } from "#/backend/texts/choose";
import { readCompatibility } from "#/backend/texts/compatibility/reading";
import { withWords } from "#/backend/texts/passage";
import { branchWord, nameWord, stemWord } from "#/backend/texts/words";
import type { Resonance } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import type { FriendCompare } from "#/contract/friendship";
import { experience } from "#/contract/rewards";
import { chineseZodiac } from "#/lore/animals";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac, westernSigns } from "#/lore/signs";
import { isKin, levelOf } from "./friends";

/**
 * Ties with a direction score apart: giving is 84 and taking 86, leading 62 and led 60. The order
 * in which the charts are handed over therefore matters.
 */
const stemScores: Record<StemTie, number> = {
  combining: 94,
  giving: 84,
  taking: 86,
  same: 80,
  sibling: 78,
  leading: 62,
  led: 60,
};
const branchScores: Record<BranchTie, number> = {
  joined: 95,
  allied: 90,
  same: 82,
  apart: 70,
  rubbing: 58,
  facing: 50,
};
const sunScores = { same: 92, friends: 84, strangers: 64 };
/**
 * "none" stands for two animals without a tie, and lies between the good ties and the bad.
 */
const animalScores: Record<DayTie | "none", number> = {
  combination: 95,
  harmony: 90,
  same: 82,
  none: 70,
  friction: 58,
  clash: 50,
};

/** How alike two charts spread their elements, 50 to 98. */
function likeness({ counts: one }: NatalChart, { counts: other }: NatalChart) {
  // Counts of 3, 1, 2 against 2, 2, 2 are 2 apart, which makes 88. An element the other chart
  // lacks counts as 0.
  const apart = one.reduce((sum, count, element) => sum + Math.abs(count - (other[element] ?? 0)), 0);
  // The floor is reached at 10 apart, where 98 - 50 would give 48.
  return Math.max(50, 98 - 5 * apart);
}

type Born = { year: number; month: number; day: number };
/**
 * A date is whole or it is nothing: one missing or zero part makes it undefined, and the
 * comparison is then refused. The hour isn't needed for this.
 */
const bornOf = ({ year, month, day }: BirthRecord): Born | undefined =>
  year && month && day ? { year, month, day } : undefined;

/**
 * Keep these from the highest bound to the lowest, as the first one the score reaches is taken: 74
 * passes over 85 and 75 and stops at 65. With 0 on top, everybody would read the last text.
 */
const summaries: readonly (readonly [from: number, text: Pair])[] = [
  [
    85,
    [
      "你们很合得来，头一回一起做事就顺手。",
      "You get along very well, even the first time you do something together.",
    ],
  ],
  [75, ["你们合得来，小事不用商量。", "You get along well, and small things settle themselves."]],
  [
    65,
    [
      "你们各有各的步子，先说好几点、谁做什么。",
      "You each have your own pace. Agree on when, and on who does what.",
    ],
  ],
  [
    0,
    [
      "你们想事情的路子不一样。急事分开做，玩要一起玩。",
      "You think along different lines. Split the urgent things, and have your fun together.",
    ],
  ],
];

/**
 * The two strained ties have no text, and resonance leaves them out before it looks here. The
 * words in braces are filled in by point.
 */
const stemMeetings: Record<Exclude<StemTie, "leading" | "led">, Pair> = {
  same: ["你们都是{own}，开场白都差不多。", "You're both {own}, and you begin things the same way."],
  sibling: [
    "{me}是{own}，{friend}是{other}：同一家的两种脾气。",
    "{me} is {own}, and {friend} is {other}: two tempers of one family.",
  ],
  combining: [
    "{me}是{own}，{friend}是{other}：合得来的一对。",
    "{me} is {own}, and {friend} is {other}: a pair that belongs together.",
  ],
  giving: [
    "{me}是{own}，{friend}是{other}：{me}养着{friend}的劲头。",
    "{me} is {own}, and {friend} is {other}: {me} feeds {friend}'s drive.",
  ],
  taking: [
    "{me}是{own}，{friend}是{other}：{me}没劲的时候，{friend}来添一把。",
    "{me} is {own}, and {friend} is {other}: when {me} runs low, {friend} is there to help.",
  ],
};

/** What meets in the two charts, said plainly. */
function resonance(
  charts: [NatalChart, NatalChart],
  born: [Born, Born],
  [me, friend]: [string, string],
  lang: Lang,
): Resonance[] {
  // Only stems and branches are read from this match, so the sun tie is a fixed word; sun signs
  // are compared on their own below.
  const { stems, branches } = matchOf(...charts, "same");
  // Names that aren't given become empty, so a text that uses {own} alone can do with one.
  const point = (icon: string, title: Pair, desc: Pair, [own = "", other = ""]: string[]): Resonance => ({
    icon,
    title: inLang(title, lang),
    desc: withWords(inLang(desc, lang), {
      own,
      other,
      me: nameWord(me, lang),
      friend: nameWord(friend, lang),
    }),
  });
  const points: Resonance[] = [];

  // Besides skipping the strained ties, this narrows the type to the keys stemMeetings has.
  if (stems !== "leading" && stems !== "led") {
    const names = charts.map(({ day }) => stemWord(stemOf(day), lang));
    points.push(point("☯️", ["日主相见", "Day stems"], stemMeetings[stems], names));
  }
  // The other branch ties go unmentioned here, but still lower the score for emotion.
  if (branches === "joined" || branches === "allied" || branches === "same") {
    const close: Pair = [
      "日支{own}与{other}走得近，相处久了反而更自在。",
      "{own} and {other} are close: the longer you know each other, the easier it gets.",
    ];
    const same: Pair = [
      "日支都是{own}，累了都往同一种地方躲。",
      "You share the branch {own}: when you're tired, you hide in the same sort of place.",
    ];
    const names = charts.map(({ day }) => branchWord(branchOf(day), lang));
    points.push(point("🏠", ["日支相合", "Day branches"], branches === "same" ? same : close, names));
  }
  // The whole date is needed, because the animal's year doesn't begin on the first of January.
  const animals = born.map(({ year, month, day }) => animalOfBirth(year, month, day));
  const [animal] = animals;
  // indexOf compares by identity, so animalOfBirth has to return the very entries of
  // chineseZodiac. The cast restores the pair that map turns into a plain array.
  const tie = tieBetween(...(animals.map((one) => chineseZodiac.indexOf(one)) as [number, number]));
  if (animal && (tie === "combination" || tie === "harmony" || tie === "same")) {
    const close: Pair = [
      "{own}与{other}，老黄历里一向算作合得来。",
      "The {own} and the {other} have always been counted as good company.",
    ];
    const same: Pair = [
      "你们都属{own}，十二生肖里站在同一格。",
      "You're both of the {own}: one square of the zodiac for two.",
    ];
    const names = animals.map(({ cn, en }) => (lang === "en" ? en : cn));
    points.push(point(animal.symbol, ["生肖投缘", "Animals"], tie === "same" ? same : close, names));
  }
  // Month and day settle the sign, so friends born years apart can share it.
  const [sign, theirs] = born.map(({ month, day }) => getZodiac(month, day));
  const name = westernSigns.find(({ key }) => key === sign);
  if (name && sign === theirs) {
    const both: Pair = [
      "你们都是{own}。把这个星座的那一页一起读一遍，看看哪几句两个人都认。",
      "Both of you are {own}. Read that sign's page together, and see which lines fit you both.",
    ];
    points.push(point("✨", ["同一个星座", "One sun sign"], both, [lang === "en" ? name.en : name.cn]));
  }
  return points;
}

/** Two friends side by side; whoever looks stands first. */
export function compareFriends(visit: Visit, user: User, friend: User): FriendCompare {
  const { db, lang, today } = visit;
  const births = [birthOf(db, user.id), birthOf(db, friend.id)] as const;
  const [own, theirs] = [bornOf(births[0]), bornOf(births[1])];
  const [chart, other] = [chartOf(db, user.id), chartOf(db, friend.id)];
  // The reader's own gap comes first: with both dates missing, they are asked for theirs and not
  // told about the friend's.
  if (!own || !chart) return needsBirth();
  if (!theirs || !other)
    return refuse("对方还没有填写生日，暂时不能合盘", "Your friend hasn't entered a birth date yet.");

  const reading = readCompatibility(
    { ...own, name: user.nickname },
    { ...theirs, name: friend.nickname },
    "friend",
    lang,
  );
  const suns = sunTie(getZodiac(own.month, own.day), getZodiac(theirs.month, theirs.day));
  // The reader's chart goes first, which settles who gives and who takes.
  const match = matchOf(chart, other, suns);
  // The interpretation names it, too.
  const { score } = reading.output;
  const [animal, theirAnimal] = [own, theirs].map(({ year, month, day }) =>
    chineseZodiac.indexOf(animalOfBirth(year, month, day)),
  );
  // Both indexes are there, since two dates went in; the zeros only satisfy the types. No tie at
  // all scores 70.
  const animalScore = animalScores[tieBetween(animal ?? 0, theirAnimal ?? 0) ?? "none"];
  // Counts the directions in which one chart has something for the other: 0, 1 or 2, which makes
  // 66, 80 or 94 for values.
  const fills = Number(match.gets !== undefined) + Number(match.gives !== undefined);

  // Stands after both refusals, so a comparison that can't be made earns nothing. The friend gets
  // neither badge nor experience.
  earnBadge(visit, user.id, "kin_compare_first");
  credit(visit, user.id, "experience", "kin", today, experience.kin);
  return {
    is_kin: isKin(...births),
    resonance_points: resonance([chart, other], [own, theirs], [user.nickname, friend.nickname], lang),
    summary: inLang(summaries.find(([from]) => score >= from)?.[1] ?? ["", ""], lang),
    friend: {
      nickname: friend.nickname,
      avatar: friend.avatar,
      ...birthFields(births[1]),
      level: levelOf(db, friend.id),
      equipped: wornBadges(db, friend.id),
    },
    compatibility: {
      overall_score: score,
      zodiac_score: sunScores[suns],
      chinese_zodiac_score: animalScore,
      interpretation: reading.interpretation,
      dimensions: {
        communication: { score: stemScores[match.stems] },
        emotion: { score: branchScores[match.branches] },
        values: { score: 66 + 14 * fills },
        energy: { score: likeness(chart, other) },
        interests: { score: Math.round((sunScores[suns] + animalScore) / 2) },
      },
    },
  };
}
