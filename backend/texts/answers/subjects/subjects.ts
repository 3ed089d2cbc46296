import { mournsSomebody } from "#/backend/chat/losses";
import { askingIn, isAsked } from "#/backend/texts/answers/asking";
import { clearMoments, momentIn, nearMoments } from "#/backend/texts/answers/momentIn";
import type { Meaning } from "#/backend/understanding/meaning";
import { business } from "./business";
import { close } from "./close";
import { crossroads } from "./crossroads";
import { daily } from "./daily";
import { earning } from "./earning";
import { hearts } from "./hearts";
import { home } from "./home";
import { household } from "./household";
import { kin } from "./kin";
import { lost } from "./lost";
import { love } from "./love";
import { people } from "./people";
import { self } from "./self";
import { study } from "./study";
import type { Subject } from "./subject";
import { work } from "./work";
import { young } from "./young";

/** Earlier ones count first: a cue of a later one may also fit an earlier one's questions. */
export const subjects: readonly Subject[] = [
  ...crossroads,
  ...kin,
  ...hearts,
  ...young,
  ...earning,
  ...daily,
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

/**
 * What a question is about, where it is something that many people ask. A clear moment finds it in any words, and
 * keeps out what only shares a word with it; subjects without moments are found by their cues alone.
 */
export function subjectOf({ text }: Pick<Meaning, "text">, isUnder16 = false) {
  const all = subjects.filter(({ cues }) => cues.some((cue) => cue.test(text)));
  // "Is he angry with me?" is another question when he is dead.
  if (mournsSomebody(text)) {
    return all.find(({ isAfterLoss }) => isAfterLoss) ?? subjects.find(({ name }) => name === "grief");
  }
  // A long story has words of many subjects: those of a wide one have to stand where something is asked.
  const asking = askingIn(text);
  const near = nearMoments(text, isUnder16);
  const fitting = all.filter(
    ({ cues, moments }) =>
      !moments ||
      moments.some((name) => near.includes(name)) ||
      cues.some((cue) => isAsked(cue, text, asking)),
  );
  const heard = clearMoments(text, isUnder16);
  const [best] = heard;
  if (!best) {
    const isNear = fitting.length > 1 && fitting[0]?.moments;
    return (
      (isNear && fitting.find(({ moments }) => moments?.some((name) => near.includes(name)))) || fitting[0]
    );
  }
  // Without any word of a subject the moment has to be certain.
  const certain = momentIn(text, isUnder16)?.name;
  return (
    fitting.find(({ moments }) => !moments || moments.includes(best)) ??
    fitting.find(({ moments }) => moments?.some((name) => heard.includes(name))) ??
    subjects.find(({ moments }) => certain && moments?.includes(certain))
  );
}
