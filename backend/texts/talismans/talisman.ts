/*
 * Chooses talisman themes for a person and writes the texts of one talisman. The chart's
 * favourable elements become themes in their given order, fortune comes last, and the age then
 * strikes some out. Writing is a separate step that takes the theme as given and doesn't check the
 * age, so a caller has to do that first.
 */
import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, stemElement, stemName, stemOf } from "#/backend/chart/pairs";
import { inLang, inTurn } from "#/backend/texts/choose";
import { type AgeGroup, isYoung } from "#/backend/texts/readers";
import type { ElementKey, Lang } from "#/contract/common";
import type { TalismanPattern, TalismanRecord } from "#/contract/talisman";
import { elementBlessings, themeBlessings } from "./blessings";
import { themes } from "./themes";

const themeOfElement: Record<ElementKey, TalismanPattern> = {
  wood: "health",
  fire: "love",
  earth: "peace",
  metal: "wealth",
  water: "career",
};

/**
 * Feeds both the unasked lists and suitsAge, so a theme added here is held back from the young in
 * both. The old differ: love and career aren't suggested to them, yet suitsAge allows both unless
 * isYoung holds. Fortune must stay out of every list, since it is what keeps themesFor from coming
 * back empty.
 */
const forGrownUps: readonly TalismanPattern[] = ["wealth", "love", "career"];
/** What nobody of this age is given unasked. */
const unasked: Record<AgeGroup, readonly TalismanPattern[]> = {
  child: forGrownUps,
  teen: forGrownUps,
  grown: [],
  old: ["love", "career"],
};

export const suitsAge = (theme: TalismanPattern, age: AgeGroup) =>
  !isYoung(age) || !forGrownUps.includes(theme);

/** The themes that do a person good, the best first. Without a chart luck in general does. */
export const themesFor = (chart: NatalChart | undefined, age: AgeGroup) =>
  [
    ...(chart?.favor.good ?? []).map((element) => themeOfElement[elementKey(element)]),
    "fortune" as const,
  ].filter((theme) => !unasked[age].includes(theme));

export type Drawing = { theme: TalismanPattern; chart?: NatalChart; seed: string; turn: number };
export type TalismanTexts = Pick<TalismanRecord, "template" | "blessing_text" | "bazi_snapshot">;

/** Each turn of one seed brings another blessing, for half a year. */
export function writeTalisman({ theme, chart, seed, turn }: Drawing, lang: Lang): TalismanTexts {
  const { color, designs } = themes[theme];
  const { name, pattern, seal, meaning } = inTurn(designs, `${seed} design ${theme}`, turn);
  // Element 0 is a real element, hence ?? and not ||. Without a favourable element the turn
  // chooses: turn 7 gives 7 % 5 = 2. This needs a whole turn of zero or more.
  const helpful = elementKey(chart?.favor.good[0] ?? turn % 5);
  const stem = chart && stemOf(chart.day);
  const own = stem === undefined ? undefined : elementKey(stemElement(stem));
  // The element recorded is that of the day stem, while the second blessing line follows the
  // helpful element, and the two may differ. Without a chart the element key is left out
  // altogether and the snapshot is empty.
  return {
    template: {
      name: inLang(name, lang),
      pattern_type: theme,
      seal_text: seal,
      primary_color: color,
      svg_pattern: pattern,
      description: inLang(meaning, lang),
      ...(own && { element: own }),
    },
    blessing_text: [
      inTurn(themeBlessings[theme], `${seed} ${theme}`, turn),
      inTurn(elementBlessings[helpful], `${seed} ${helpful}`, turn),
    ]
      .map((line) => inLang(line, lang))
      .join("\n"),
    bazi_snapshot: stem === undefined ? {} : { day_master: stemName(stem), day_master_element: own },
  };
}
