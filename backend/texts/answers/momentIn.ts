import { company } from "#/backend/texts/moments/company";
import type { Moment } from "#/backend/texts/moments/moment";
import { fitsAge, momentNamed } from "#/backend/texts/moments/moments";
import { hear } from "#/backend/understanding/moments";
import { isNamed } from "./matterIn";

/**
 * How sure it must be to speak of a thing, and to be near it. Whoever is told how to get back money that nobody
 * has stolen is worse off than with a plainer answer.
 */
const least = { certain: 0.1, clear: -0.15, likely: -0.3, near: -0.4 };

/** Said to whoever answers, and not about anybody's life; and of two ways the draw itself knows more. */
const talk = new Set([...company.map(({ name }) => name), "this-or-that"]);

/** What somebody speaks of, the likeliest first. Wants a text as it was meant. */
const heardIn = (text: string, isUnder16: boolean) =>
  hear(
    text,
    (name) => name.startsWith("other-") || (fitsAge(name, isUnder16) && momentNamed(name) !== undefined),
  ).moments.filter(({ score }) => score > least.near);

/** Nothing where that can't be told. */
export function momentIn(text: string, isUnder16 = false): Moment | undefined {
  const [best] = heardIn(text, isUnder16);
  return best && best.score > least.certain && !talk.has(best.name) ? momentNamed(best.name) : undefined;
}

/** For whoever asks how to do a thing, when nothing else is known: the one moment that is much nearer than others. */
export function likelyMoment(text: string, isUnder16 = false): Moment | undefined {
  const [best, next] = heardIn(text, isUnder16);
  // The less certain it is, the farther it has to be ahead of the next.
  const isLikely = best && best.score > least.likely && 2 * best.score > (next?.score ?? -1);
  // Whoever asks whether the dog is cross with them has no date.
  if (isNamed("animals", text) && !/pet|animal/.test(best?.name ?? "")) return undefined;
  const moment = isLikely && !talk.has(best.name) ? momentNamed(best.name) : undefined;
  // Nobody who is sad about a grandchild hears how lucky they are.
  return moment?.sound === "bright" && soundOf(text) === "hard" ? undefined : moment;
}

/** The names of all that a text comes near to. */
export const nearMoments = (text: string, isUnder16 = false): readonly string[] =>
  heardIn(text, isUnder16).map(({ name }) => name);

/** The same, once one of them is clear. */
export function clearMoments(text: string, isUnder16 = false): readonly string[] {
  const heard = heardIn(text, isUnder16);
  const [best] = heard;
  return best && best.score > least.clear && !talk.has(best.name) ? heard.map(({ name }) => name) : [];
}

/** Small talk with whoever answers, which needs no draw. */
const asides = new Set(
  "hello good-morning good-night thanks laughing you-are-nice love-you how-are-you who-are-you real-person who-made-you is-it-true other-programs do-you-feel can-others-read remember-me scam joke guess-what story riddle poem testing insult prompt-trick sums translation write-for-me recipe look-it-up hug-me my-name bored never-mind see-the-future not-like-me say-something-nice".split(
    " ",
  ),
);
export function asideIn(text: string): Moment | undefined {
  const [best] = hear(text).moments;
  // What the fall will bring is what cards are for. Only whoever asks "can you see it?" gets a no.
  if (best?.name === "see-the-future" && !/你|\byou\b/.test(text)) return undefined;
  return best && best.score > least.clear && asides.has(best.name) ? momentNamed(best.name) : undefined;
}

export const soundOf = (text: string) => hear(text).sound;

/** What a moment says where nobody can answer back: without its question. */
export const unasked = (text: string) => text.replace(/(^|(?<=[。.!！?？]))[^。.!！?？]*[?？]$/, "").trim();
