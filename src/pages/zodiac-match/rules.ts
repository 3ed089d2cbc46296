/*
 * Turns two zodiac places into a score and the translated texts that explain it. The elements of
 * the signs pick a relation, whose base score is shifted a little by the two places, and the final
 * score picks the tier. matchSigns does this arithmetic alone; readMatch calls it and adds colors,
 * names and wording.
 */
import { signElementName } from "#/app/signNames";
import { codeText, type TextKey, t } from "#/locales";
import { zodiacSignTable } from "#/lore/signDetails";
import { westernSigns } from "#/lore/signs";

/** By how well two elements go together; color of the ring, relation and first line of the reading. */
const relations = {
  same: { base: 95, color: "#B8860B", name: "elementSame", reading: "readingSame" },
  ally: { base: 88, color: "#C0392B", name: "elementAlly", reading: "readingAlly" },
  mix: { base: 78, color: "#7A8FB8", name: "elementMix", reading: "readingMix" },
  neutral: { base: 70, color: "#A48862", name: "elementNeutral", reading: "readingNeutral" },
  clash: { base: 58, color: "#5C8FBE", name: "elementClash", reading: "readingClash" },
} as const;
type Relation = keyof typeof relations;

/**
 * Must stay symmetric, as matchSigns looks up only [yours][theirs] and promises the same result
 * either way round.
 */
const elementRelations = {
  火: { 火: "same", 土: "neutral", 风: "ally", 水: "clash" },
  土: { 火: "neutral", 土: "same", 风: "clash", 水: "ally" },
  风: { 火: "ally", 土: "clash", 风: "same", 水: "mix" },
  水: { 火: "clash", 土: "ally", 风: "mix", 水: "same" },
} as const satisfies Record<string, Record<string, Relation>>;

/**
 * `from` is the lowest score of a tier. Keep the tiers from highest to lowest, because tierOf
 * takes the first that fits: with adjust on top, a 90 would end there.
 */
const tiers = {
  perfect: {
    from: 88,
    color: "#b8860b",
    name: "tierPerfect",
    desc: "tierPerfectDesc",
    advice: "advicePerfect",
  },
  partner: {
    from: 74,
    color: "#c0392b",
    name: "tierPartner",
    desc: "tierPartnerDesc",
    advice: "advicePartner",
  },
  adjust: { from: 62, color: "#a48862", name: "tierAdjust", desc: "tierAdjustDesc", advice: "adviceAdjust" },
  challenge: {
    from: 0,
    color: "#5c8fbe",
    name: "tierChallenge",
    desc: "tierChallengeDesc",
    advice: "adviceChallenge",
  },
} as const;
type Tier = keyof typeof tiers;

const tierOf = (score: number) =>
  (Object.keys(tiers) as Tier[]).find((tier) => score >= tiers[tier].from) ?? "challenge";

/** Signs go by their place in the zodiac, from 0 for Aries. */
const signAt = (place: number) => westernSigns[place]?.key ?? "Aries";
const elementAt = (place: number) => zodiacSignTable[signAt(place)].element;
const nameAt = (place: number) => codeText("zodiac.name", signAt(place));

export interface Match {
  score: number;
  relation: Relation;
  tier: Tier;
}

/** The same whichever of the two is asked about first. */
export function matchSigns(yours: number, theirs: number): Match {
  const relation = elementRelations[elementAt(yours)][elementAt(theirs)];
  // The sum is symmetric, and its remainder of 0 to 6 becomes -3 to 3. Only ally straddles a tier
  // limit that way: 88 + 1 is perfect, 88 - 1 is partner.
  const shade = ((yours ** 2 + theirs ** 2 + yours * theirs) % 7) - 3;
  const bonus = yours === theirs ? 4 : 0;
  // Only a sign with itself can pass the cap: Taurus twice gives 95 + 0 + 4 = 99, cut to 98.
  const score = Math.min(98, relations[relation].base + shade + bonus);
  return { score, relation, tier: tierOf(score) };
}

/** All that is said about a match. */
export function readMatch(yours: number, theirs: number) {
  const { score, relation, tier } = matchSigns(yours, theirs);
  // Reads `values` only when called, so no call may come before `values` is set below. Because of
  // the cast, the compiler does not check the key.
  const say = (key: string) => t(`zodiacMatch.${key}` as TextKey, values);
  const [elemA, elemB] = [yours, theirs].map((place) => signElementName(elementAt(place)));
  const values = { a: nameAt(yours), b: nameAt(theirs), elem: elemA, elemA, elemB };
  const isSame = yours === theirs;
  return {
    score,
    isSame,
    ringColor: relations[relation].color,
    relation: say(relations[relation].name),
    tier: say(tiers[tier].name),
    tierColor: tiers[tier].color,
    reading: [
      say(relations[relation].reading),
      say(tiers[tier].desc),
      ...(isSame ? [say("sameSignBonus")] : []),
    ],
    advice: say(tiers[tier].advice),
  };
}
