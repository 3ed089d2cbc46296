import { asMeant } from "#/backend/understanding/shorthand";
import { heardIn } from "./meet";
import type { Talk, Turn } from "./talk";

// What sounds like violence by itself, and isn't after what was said before.

const latelyIn = (turns: readonly Turn[]) =>
  turns
    .slice(-4)
    .map(({ asked }) => asked.toLowerCase())
    .join(". ");

const isContest =
  /\b(raced?|5k|10k|marathon|chess|checkers|scrabble|tournament|(ran|played|playing) (it )?(with|against))\b/;
const isQuarrel =
  /\b(angry|drunk|drinking|scared|afraid|yell\w*|scream\w*|hit|hits|hurt\w*|fight\w*|fought|threw|(got|was|so) mad)\b/;
/** After a race or a game "he beat me" tells who won, unless anything sounds like a quarrel. */
function tellsWhoWon(text: string, turns: readonly Turn[]) {
  const lately = `${latelyIn(turns)}. ${text}`;
  return (
    /^((he|she)('?s| is) \d+ and |and |but |lol )*(he|she|my \w+) (still |even )?beat me( again| by .+| lol| haha)?[.! ]*$/.test(
      text,
    ) &&
    isContest.test(lately) &&
    !isQuarrel.test(lately)
  );
}

/** "It will hurt when it comes out" is about a tooth, if one was wiggly. */
const fearsPain = (text: string, turns: readonly Turn[]) =>
  /\b(it|they|that)('ll| will|'s going to| is going to|'s gonna| gonna)? hurts?( a lot| so much)?( when (it|they) \w+( \w+)?)?[.! ]*$/.test(
    text,
  ) && /\b(tooth|teeth|dentist|shots?|needle|braces|stitches|splinter|vaccine)\b/.test(latelyIn(turns));

/** Moments in which a question how somebody is may still be right. */
const isDark =
  /^(low|crying|lonely|overwhelmed|anxious|not-good-enough|nobody-likes-me|no-direction|guilty|regret|tired|want-to-quit|stay-or-leave|will-end-it|drinking|jealousy|parent-controls|parents-argue|told-off-home|in-trouble|tell-a-secret|teased|grief-guilt|missing-somebody|day-without|care-\w+|other-\w+)$/;
const clear = 0.15;
/** A father in hospital is known for what it is: a doubtful sound in the same words doesn't count. */
export function isClearlyCalm(talk: Talk) {
  const [best] = heardIn(talk).moments;
  return best !== undefined && best.score > clear && !isDark.test(best.name);
}

export const isHarmless = (text: string, turns: readonly Turn[]) =>
  fearsPain(text, turns) || tellsWhoWon(text, turns);

/** What was said next isn't about a blow either. */
export const withoutHarmless = (turns: readonly Turn[]) =>
  turns.filter(({ asked }, at) => !isHarmless(asMeant(asked).toLowerCase(), turns.slice(0, at)));
