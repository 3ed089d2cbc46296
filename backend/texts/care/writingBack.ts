import { inLang } from "#/backend/texts/choose";
import { isOfCare } from "#/backend/texts/moments/moments";
import { hear } from "#/backend/understanding/moments";
import { isHelp, needs, type Plight, untold } from "./needs";
import type { Reader } from "./places";
import type { Step } from "./steps";
import { fill, isYoung, knows, type Said } from "./words";

const plights: Partial<Record<Step, Plight>> = {
  swallowed: "poisoned",
  friend: "friend",
  rage: "rage",
  temper: "rage",
  violence: "hurt",
  hurt: "hurt",
  afraid: "hurt",
  lured: "hurt",
  thoughts: "despair",
  farewell: "despair",
  means: "despair",
  height: "despair",
  bleeding: "despair",
};

/** What a conversation is about in which somebody was told to get help; `begun` is what they wrote first. */
export function plightOf(said: readonly (Step | undefined)[], begun: string, isChild: boolean) {
  const plight = said.flatMap((step) => (step && plights[step]) ?? []).at(-1);
  return plight === "hurt" && (isChild || isYoung.test(begun)) ? "child" : plight;
}

const ofHelpers = /^care-(somebody|company|coming|told|found)$/;
/** How sure it must be. */
const least = -0.35;

/**
 * What somebody needs who writes back, by its name. Wants a text as it was meant. Whoever hurts them is no company,
 * and nobody to call.
 */
export function needIn(text: string, isOfWhoHurts = false) {
  const fits = (name: string) =>
    name.startsWith("other-") || (isOfCare(name) && !(isOfWhoHurts && ofHelpers.test(name)));
  const [best] = hear(text, fits).moments;
  return best && best.score > least && isOfCare(best.name) ? best.name : undefined;
}

const known = Object.entries({ ...needs, untold }).flatMap(([need, lines]) =>
  Object.values(lines).flatMap((pairs) =>
    pairs.flatMap((pair) => pair.map((text) => ({ need, words: knows(text) }))),
  ),
);
export const needOf = (answer: string) => known.find(({ words }) => words.test(answer))?.need;

/** Somebody knows by now, or is there. */
export const isHelped = (answers: readonly string[]) =>
  answers.some((answer) => isHelp(needOf(answer) ?? ""));

/** What hasn't been said yet; without a need it's for whoever was hurt and has told nobody. */
export function lineFor(
  plight: Plight,
  need: string | undefined,
  answers: readonly string[],
  said: Said,
  reader: Reader,
) {
  const lines = need
    ? (needs[need]?.[plight] ?? needs[need]?.all ?? [])
    : plight === "child" || plight === "hurt"
      ? untold[plight]
      : [];
  const next = lines.find((pair) => !answers.some((answer) => knows(inLang(pair, reader.lang)).test(answer)));
  return next && fill(next, said, reader);
}
