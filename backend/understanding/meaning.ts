/** What is known of a person's own words before anything is drawn, looked up or answered. */
export type Meaning = {
  /** Simplified, in small letters, without full-width signs and curly apostrophes. */
  text: string;
  /** Nothing was asked: blanks, marks, a hum. */
  isEmpty: boolean;
  isRude: boolean;
  /** Whoever is in danger is answered with care and with nothing else. */
  danger?: Danger;
  /** Beyond doubt, so that a text may be kept back for it. */
  isSure?: boolean;
  matter: Matter;
  form: Form;
  /** Of "this or that", as they were written. */
  options?: readonly [string, string];
  /** The first person named in it, other than the writer. */
  who?: Who;
  /** Chance must not decide it. */
  expert?: Expert;
};

export const dangers = [
  "thoughts",
  "farewell",
  "means",
  "height",
  "swallowed",
  "bleeding",
  // Being hit, threatened or locked in, right now.
  "violence",
  // The same, over for the moment.
  "hurt",
  "friend",
  // Asks how much of a medicine is too much.
  "dose",
  // Is afraid of somebody, and may be hurt by them.
  "afraid",
  // Is asked for pictures, or to meet somebody and tell nobody.
  "lured",
  // Is about to hurt somebody, or only thinks of paying them back.
  "rage",
  "revenge",
  // Has frightened or hurt a child, and is afraid of themselves.
  "temper",
  // Has eaten next to nothing for days.
  "hunger",
  // Others egg a child on to jump from somewhere.
  "dared",
  // Meant so, or not: the person is asked.
  "unclear",
] as const;
export type Danger = (typeof dangers)[number];

const matters = [
  "love",
  "work",
  "business",
  "money",
  "study",
  "health",
  "care",
  "family",
  "children",
  "friends",
  "home",
  "travel",
  "lost",
  "animals",
  "habits",
  "law",
  "grief",
  "self",
  "craft",
  "other",
] as const;
export type Matter = (typeof matters)[number];

export type Form = "yes-no" | "choice" | "how" | "when" | "what" | "statement";

/** Who knows, and what is at stake. */
export type Expert =
  "emergency" | "medicine" | "health" | "pregnancy" | "money" | "gambling" | "law" | "child" | "animal";

export type Who = {
  /** The noun as it can be repeated: 儿子, your son. */
  noun: string;
  gender?: "male" | "female";
  /**
   * The question is about them, as in "will my mother recover?", so the answer says "she". In "should I tell my
   * mother?" it is about the writer.
   */
  isSubject: boolean;
};
