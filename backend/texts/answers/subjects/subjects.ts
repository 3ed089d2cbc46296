import type { Meaning } from "#/backend/understanding/meaning";
import { business } from "./business";
import { close } from "./close";
import { home } from "./home";
import { household } from "./household";
import { lost } from "./lost";
import { love } from "./love";
import { people } from "./people";
import { self } from "./self";
import { study } from "./study";
import type { Subject } from "./subject";
import { work } from "./work";

/** Earlier ones count first: a cue of a later one may also fit an earlier one's questions. */
export const subjects: readonly Subject[] = [
  ...close,
  ...household,
  ...study,
  ...work,
  ...business,
  ...home,
  ...lost,
  ...people,
  ...love,
  ...self,
];

/** What a question is about, where it is something that many people ask. */
export const subjectOf = ({ text }: Pick<Meaning, "text">) =>
  subjects.find(({ cues }) => cues.some((cue) => cue.test(text)));
