import { mournsSomebody } from "#/backend/chat/losses";
import { askingIn, asksToDecide, isAsked, saysMuch } from "#/backend/texts/answers/asking";
import { clearMoments, momentIn, nearMoments } from "#/backend/texts/answers/momentIn";
import type { Matter, Meaning } from "#/backend/understanding/meaning";
import { between } from "./between";
import { business } from "./business";
import { close } from "./close";
import { courtship } from "./courtship";
import { crossroads } from "./crossroads";
import { daily } from "./daily";
import { earning } from "./earning";
import { hearts } from "./hearts";
import { home } from "./home";
import { household } from "./household";
import { kin } from "./kin";
import { laterLife } from "./laterLife";
import { leisure } from "./leisure";
import { lost } from "./lost";
import { love } from "./love";
import { manners } from "./manners";
import { people } from "./people";
import { self } from "./self";
import { study } from "./study";
import type { Subject } from "./subject";
import { turns } from "./turns";
import { upbringing } from "./upbringing";
import { work } from "./work";
import { workdays } from "./workdays";
import { young } from "./young";

/** Earlier ones count first: a cue of a later one may also fit an earlier one's questions. */
export const subjects: readonly Subject[] = [
  ...manners,
  ...between,
  ...upbringing,
  ...courtship,
  ...workdays,
  ...leisure,
  ...turns,
  ...crossroads,
  ...laterLife,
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

/** Matters that are easily taken for each other. */
const related: readonly (readonly Matter[])[] = [
  ["love", "family", "children", "friends", "grief"],
  ["work", "business", "money", "study"],
  ["children", "study"],
  ["home", "money", "travel"],
  ["home", "family"],
  ["lost", "animals"],
  ["self", "habits", "health", "care"],
];
const isNear = (one: Matter, other: Matter) =>
  one === other ||
  [one, other].includes("other") ||
  related.some((matters) => matters.includes(one) && matters.includes(other));

/** 孩子他爸 is nobody's child. */
const withPartners = (text: string) =>
  text.replace(/(?:孩子|娃)[他她]?(爸|妈)/g, (_, parent: string) => (parent === "爸" ? "老公" : "老婆"));

/**
 * What a question is about, where it is something that many people ask. A clear moment finds it in any words, and
 * keeps out what only shares a word with it; subjects without moments are found by their cues alone.
 */
export function subjectOf(
  { text: written, matter }: Pick<Meaning, "text"> & Partial<Meaning>,
  isUnder16 = false,
) {
  const text = withPartners(written);
  const all = subjects.filter(({ cues }) => cues.some((cue) => cue.test(text)));
  // "Is he angry with me?" is another question when he is dead.
  if (mournsSomebody(text)) {
    const afterwards = all.find(({ isAfterLoss }) => isAfterLoss);
    if (afterwards || !asksToDecide(text)) return afterwards ?? subjects.find(({ name }) => name === "grief");
  }
  // A long story has words of many subjects: those that stand where something is asked come first, and others have
  // to belong to what it is about.
  const asking = askingIn(text);
  const near = nearMoments(text, isUnder16);
  const asked = all.filter(({ cues }) => cues.some((cue) => isAsked(cue, text, asking)));
  const told = all.filter(
    (subject) =>
      !asked.includes(subject) &&
      (subject.moments
        ? subject.moments.some((name) => near.includes(name))
        : !matter ||
          subject.isOfPeople ||
          isNear(subject.matter, matter) ||
          subject.cues.some((cue) => saysMuch(cue, text))),
  );
  // Subjects with moments have wide cues, and those of the others fit little else.
  const fitting = [...asked, ...told].sort((one, other) => Number(!!one.moments) - Number(!!other.moments));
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

/** Only a few words of the story speak of it, and none of those that ask. */
export function isDoubtful({ cues, isOfPeople, isAfterLoss }: Subject, text: string) {
  const asking = askingIn(text);
  return (
    !isOfPeople && !isAfterLoss && !cues.some((cue) => isAsked(cue, text, asking) || saysMuch(cue, text))
  );
}
