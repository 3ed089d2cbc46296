import type { NatalChart } from "#/backend/chart/natal";
import type { Sky } from "#/backend/texts/fusion/sky";
import type { Day, Lang } from "#/contract/common";

type BirthDay = { year: number; month: number; day: number; hour: number | null };

/** Who asks for something that the app's own tables know, and when. */
export type Asker = {
  id: number;
  lang: Lang;
  /** As they mean it: simplified, in small letters, with shortened words written in full. */
  text: string;
  today: Day;
  /** Of the clock where they are. */
  hour: number;
  chart?: NatalChart;
  birth?: BirthDay;
  /** The birth isn't that of their profile. */
  isFromChat?: boolean;
  /** The western signs of their birth, and whether its place is known. */
  sky?: () => Sky & { isPlaced: boolean };
};

/** A question that a table answers, as it's asked in Chinese and in English. The first that fits counts. */
export type Fact = {
  cues: readonly [zh: RegExp, en: RegExp];
  /** Nothing when it isn't this after all. */
  answer: (asker: Asker) => string | undefined;
};

export function answerFrom(facts: readonly Fact[], asker: Asker) {
  for (const { cues, answer } of facts) {
    const found = cues.some((cue) => cue.test(asker.text)) && answer(asker);
    if (found) return found;
  }
  return undefined;
}
