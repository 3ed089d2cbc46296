import type { Lang } from "#/contract/common";
import { withoutTerms } from "./craft";
import { dangerIn } from "./danger";
import { expertFor } from "./expert";
import { isChinese, plainLetters } from "./letters";
import { hasWords, isRude } from "./manners";
import type { Meaning } from "./meaning";
import { type Gravity, readLearnt } from "./model";
import { optionsIn } from "./options";
import { asMeant } from "./shorthand";
import { whoIn } from "./who";

const gravest: readonly Gravity[] = ["now", "self"];

/** In a long text one clause is easily lost among the others: the gravest counts. */
function gravityOf(text: string, whole: Gravity): Gravity {
  if (text.length <= (isChinese(text) ? 30 : 90)) return whole;
  const clauses = text.split(/[。！!？?，,；;\n]|\.\s/).map((clause) => readLearnt(clause).gravity);
  return gravest.find((each) => whole === each || clauses.includes(each)) ?? whole;
}

/** Reads what somebody wrote in Chinese or English; `lang` is that of the answer. */
export function understand(text: string, lang: Lang = "zh"): Meaning {
  const plain = plainLetters(text).trim();
  const isEmpty = !hasWords(plain);
  const calm = withoutTerms(plain);
  const learnt = readLearnt(calm);
  const gravity = isEmpty ? "none" : gravityOf(calm, learnt.gravity);
  const words = asMeant(plain);
  // Talk of the craft has to say more than others before anybody is asked how they are.
  const heard = gravity === "ask" && calm !== plain ? "none" : gravity;
  const danger = dangerIn(asMeant(calm), { ...learnt, gravity: heard });
  const options = optionsIn(text, learnt.form);
  return {
    text: words,
    isEmpty,
    isRude: isRude(words),
    ...(danger && danger !== "emergency" && { danger }),
    matter: learnt.matter,
    form: options ? "choice" : learnt.form,
    options,
    who: whoIn(words, lang),
    expert: expertFor(words, danger === "emergency" ? danger : learnt.expert),
  };
}
