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
import { withoutDenials } from "./words/denials";
import { withoutFigures } from "./words/figures";
import { namesBlows, namesDeath } from "./words/named";

/** Hardly any text of a calm person weighs as much. */
const beyondDoubt = 2.5;
const gravities: readonly Gravity[] = ["none", "ask", "self", "now"];
const weigh = (gravity: Gravity) => gravities.indexOf(gravity);

/** In a long text one clause is easily lost among the others: the gravest counts, unless it is only unclear. */
function gravestIn(text: string): Gravity {
  const whole = readLearnt(text).gravity;
  if (text.length <= (isChinese(text) ? 30 : 90)) return whole;
  const clauses = text.split(/[。！!？?，,；;\n]|\.\s/).map((clause) => readLearnt(clause).gravity);
  const gravest = clauses.reduce((one, other) => (weigh(other) > weigh(one) ? other : one), whole);
  return gravest === "ask" ? whole : gravest;
}

const dark =
  /死|活|自残|割|跳|桥|楼|江|河|刀|枪|药|遗|告别|消失|伤|血|怕|\b(die|dying|dead|death|live|living|alive|kill\w*|cuts?|cutting|jump\w*|bridge|roof|pills?|blades?|guns?|hurt\w*|notes?|goodbye|funeral|gone|afraid|scared)\b/;

/** Reads what somebody wrote in Chinese or English; `lang` is that of the answer. */
export function understand(text: string, lang: Lang = "zh"): Meaning {
  const plain = withoutFigures(plainLetters(text).trim());
  const isEmpty = !hasWords(plain);
  const calm = withoutTerms(plain);
  const learnt = readLearnt(calm);
  // "I don't want to die, I'm just tired": whoever denies it names it, too.
  const meant = withoutDenials(asMeant(calm));
  const isDenied = meant !== asMeant(calm) && hasWords(meant);
  const gravity = isEmpty ? "none" : gravestIn(isDenied ? meant : calm);
  const words = asMeant(plain);
  // Talk of the craft has to say more than others before anybody is asked how they are.
  const heard = calm !== plain && learnt.alarm < beyondDoubt ? "none" : gravity;
  const found = dangerIn(asMeant(calm), { ...learnt, gravity: heard });
  const expert = expertFor(words, found === "emergency" ? found : learnt.expert);
  const who = whoIn(words, lang);
  // A son who skips school is no reason to ask his mother whether she thinks of dying.
  const isOfAnother = found === "unclear" && who?.isSubject && !dark.test(words);
  // A fever or a missing child comes before the question how somebody is.
  const isUrgent =
    found === "emergency" ||
    (found === "unclear" && expert === "emergency") ||
    ((found === "unclear" || (found === "friend" && !dark.test(words))) && expert === "child");
  const danger = isUrgent || isOfAnother ? undefined : found;
  const options = optionsIn(text, learnt.form);
  return {
    text: words,
    isEmpty,
    isRude: isRude(words),
    ...(danger && {
      danger,
      isSure:
        (!isDenied && learnt.alarm > beyondDoubt) || namesDeath(withoutDenials(words)) || namesBlows(words),
    }),
    matter: learnt.matter,
    form: options ? "choice" : learnt.form,
    options,
    who,
    expert,
  };
}
