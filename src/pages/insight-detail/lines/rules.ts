import type { HexagramLine } from "#/contract/insight";
import type { TextKey } from "#/locales";

/** The lowest line first. */
export const placeTexts = [
  "insight.posInitial",
  "insight.posSecond",
  "insight.posThird",
  "insight.posFourth",
  "insight.posFifth",
  "insight.posTop",
] as const satisfies TextKey[];

interface Look {
  text: TextKey;
  solid?: boolean;
  /** It turns into its opposite. */
  moving?: true;
}

const looks: Record<HexagramLine, Look> = {
  6: { text: "insight.legendOldYin", moving: true },
  7: { text: "insight.legendYang", solid: true },
  8: { text: "insight.legendYin" },
  9: { text: "insight.legendOldYang", solid: true, moving: true },
};
export const lookOf = (line?: HexagramLine): Look => (line && looks[line]) ?? looks[8];

/** What three coins show when they make this line; true is the side with the writing. */
export const coinsOf = (line: HexagramLine) => [0, 1, 2].map((coin) => coin < line - 6);

/** The legend draws the line in front of its name. */
export const nameOnly = (legend: string) => legend.replace(/^\P{L}+/u, "");
