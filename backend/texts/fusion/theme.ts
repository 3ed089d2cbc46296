import type { Pair } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import type { SunSign } from "#/contract/common";
import type { FusionReport } from "#/contract/fusionReport";

export type Resonance = FusionReport["fusion_themes"][number]["resonance"];

/** What one system says to the question of a theme, and which of two marks that comes to. */
export type Answer<Mark extends string> = { mark: Mark; text: Pair };

/** What follows from both answers: the chapter of the theme. */
export type Joined = {
  resonance: Resonance;
  opening: Passage;
  /** How it shows with friends and at work. */
  people: Passage;
  heading: Pair;
  cost: Passage;
  /** In place of the same paragraphs above. */
  old: { opening?: Passage; people: Passage };
  /** Young readers have a single paragraph. */
  teen: Passage;
  child: Passage;
};

/** One question to both systems. */
export type Theme<Fact extends string, Mark extends string> = {
  /** What the others call it, where they say that both agree on it. */
  subject: Pair;
  title: Pair;
  question: Pair;
  childsQuestion: Pair;
  east: Record<Fact, Answer<Mark>>;
  west: Record<SunSign, Answer<Mark>>;
  /** Where the answers above hold words that children don't know. */
  forChildren?: Record<"east" | "west", Record<Mark, Pair>>;
  joined: Record<`${Mark}+${Mark}`, Joined>;
};

/** How much of a chart stands for speaking out. */
export type Voice = "light" | "even" | "heavy";
