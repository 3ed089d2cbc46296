/*
 * Picks the note that explains whom "you" means, with `isOther` taking precedence over a relative,
 * and gives undefined when neither applies.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import { matterWords } from "./matters";
import type { Question } from "./understand";

const somebodyElse: Pair = [
  "这次是替别人问的，下文的“你”就是那个人。",
  "This reading is for somebody else, and “you” below means that person.",
];
const relative: Pair = [
  "问的是家人的{matter}，下面的话，也可以念给那位家人听。",
  "You ask for somebody in the family, and what follows can be read aloud to them too.",
];

/** Who is meant by "you" when it isn't the reader alone. */
export function forWhom({ isForRelative, matter }: Question, isOther: boolean, lang: Lang) {
  if (isOther) return inLang(somebodyElse, lang);
  // Only the Chinese text holds the placeholder, hence entry 0; the English one passes through
  // unchanged.
  return isForRelative ? inLang(relative, lang).replace("{matter}", matterWords[matter][0]) : undefined;
}
