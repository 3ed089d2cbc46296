import type { Pair } from "#/backend/texts/choose";
import { type Danger, dangers, type Meaning } from "#/backend/understanding/meaning";
import { withoutDenials } from "#/backend/understanding/words/denials";
import type { CrisisHotline } from "#/contract/chat";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import { replyIn } from "./replies";
import { nextSteps, type Step } from "./steps";
import { fill, isOfSame, ofBaby, say, stepOf } from "./words";
import { isHelped, lineFor, needIn, plightOf } from "./writingBack";

// What somebody in danger hears first, and what follows when they write back.

/** An answer given so far, with what it answered. */
export type Turn = { asked: string; answered: string };

/** How a conversation goes on in which somebody is in danger, or may have been. */
export type Care = {
  /**
   * Said as it stands. Without it the partner answers by itself, in the warm tone whatever is set: no jokes, proverbs,
   * charts, cards or tools, and no line from the general lists.
   */
  content?: string;
  /** With it the emotion is "crisis", and the page draws a care card. */
  card?: CrisisHotline[];
  /** A question that was put off: it is answered now, in two plain sentences, and this is said after them. */
  owed?: { question: string; afterwards: string };
  /** Nobody was in danger: they hear that it's sorry, and then what they had asked is answered as ever. */
  mistaken?: { question: string; sorry: string };
};

const remembered: Pair = [
  "你刚才那句话我还记着，想说随时说。",
  "I haven't forgotten what you said. We can go back to it any time.",
];

export const isDanger = (step: Step): step is Danger => dangers.some((danger) => danger === step);

/** Said when it isn't known yet whether anything is wrong. */
const asking: readonly Step[] = ["unclear", "tired", "company", "heavier"];

/** Who speaks of these after such a question has answered it. */
const despair: readonly Step[] = ["thoughts", "farewell", "unclear"];

/** Said to a no. */
export const calmed: readonly Step[] = ["tired", "believed", "hardest"];

/** Said to a child who was egged on, or has hurt itself at play. */
const atPlay: readonly Step[] = ["dared", "brave", "fell", "checked", "swollen", "owned", "scolded"];
const hurtsNow =
  /疼|痛|肿|歪|破|流血|跳了|跳下来了|摔|\b(hurts?|ouch|ow|puffy|swollen|swelling|crooked|bent|broken?|bleeding|i (jumped|fell|did it))\b/;
const looksBad =
  /肿|歪|断|动不了|青|\b(puffy|swollen|swelling|crooked|bent|broken?|purple|blue|can't move)\b/;
const fearsBlame = /骂|生气|发火|\b(mad|angry|in trouble|yell|ground me|grounded)\b/;
const couldTell =
  /告诉|(爸|妈|奶奶|爷爷|大人|老师).{0,4}在|\b(should i tell|tell (him|her|them|my)|(dad|mom|grandma|grandpa|teacher)('?s| is)? (\w+ )?(inside|here|home|in the))\b/;
const asksWhether = /should i|要不要|要.{1,4}吗|该不该/;
const isSaying =
  /(这就|我去|已经)(告诉|说)|说了|医生|医院|\b(telling|told|i'll tell|going to tell|he says|she says|doctor|dr)\b/;
const blowsOrDeath = /打(我|人|死)|揍|死|\b(hits?|beats?|hurts?) me\b|\b(die|kill|dead)\b/;

/** A child at play is sent to a grown-up, and never asked about dying for having jumped. */
function stepAtPlay({ text }: Meaning, said: readonly (Step | undefined)[]): Step | "listen" | undefined {
  if (blowsOrDeath.test(withoutDenials(text))) return undefined;
  if (isSaying.test(text)) return "listen";
  const fits: Step[] = [];
  if (fearsBlame.test(text)) fits.push("scolded");
  if (
    fits.every((step) => said.includes(step)) &&
    couldTell.test(text) &&
    (said.at(-1) !== "owned" || asksWhether.test(text))
  )
    return "owned";
  if (looksBad.test(text)) fits.push("swollen");
  if (hurtsNow.test(text)) fits.push("fell", "checked", "owned");
  if (said.at(-1) === "dared") fits.push("brave");
  return fits.find((step) => !said.includes(step)) ?? "listen";
}

/** Somebody else is the danger. */
const byOthers: readonly Step[] = ["violence", "hurt", "afraid", "lured", "rage", "revenge", "temper"];
/** Without one of these nobody has been asked whether they think of dying. */
export const asksOfDeath: readonly Step[] = [
  "thoughts",
  "farewell",
  "unclear",
  "dose",
  "call",
  "heavier",
  "company",
];
const blamesSelf =
  /我(是不是)?.{0,4}(太作|作了|不好|不对|活该|惹(他|她)|的错|错了)|怪我|\b(my (own )?fault|did i (deserve|cause)|made (him|her) (do|mad|angry)|i deserved)\b/;
const longAgo = /以前|小时候|当年|\b(used to|when i was|growing up)\b/;
const ofFriend: readonly Step[] = ["friend", "found", "missing", "arrive"];

/** What cannot be taken back with a word. */
export const atHand: readonly Step[] = ["means", "height", "swallowed", "bleeding"];

const after = (step: Step, reply: "yes" | "no" | "unsure") => {
  const next = nextSteps[step];
  return typeof next === "string" ? next : next[reply];
};

/** Nobody reads the same words twice before all have been said. */
function unsaid(step: Step | "listen", said: readonly (Step | undefined)[]): Step | "listen" {
  let next = step;
  for (let tries = 0; next !== "listen" && said.includes(next); tries++) {
    if (tries > dangers.length) return step;
    next = after(next, "yes");
  }
  return next;
}

function nextStep(meaning: Meaning, said: readonly (Step | undefined)[]): Step | "listen" | "owed" {
  const last = said.at(-1);
  // Whoever worries about a friend goes on about the friend.
  const isOfFriend = said.includes("friend") && !/我|\b(i|i'm|im|me|my)\b/.test(meaning.text);
  const isDespair = despair.some((step) => step === meaning.danger);
  // Half a sentence in the middle of other things easily sounds worse than it is: whoever may not mean it is asked.
  const wasCalm = said.length > 0 && !said.some((step) => step !== undefined && !asking.includes(step));
  const isDoubtful = wasCalm && !meaning.isSure && (isDespair || meaning.danger === "means");
  if (
    said.some((step) => step && atPlay.includes(step)) &&
    !(meaning.danger === "dared" && !said.includes("dared"))
  ) {
    const step = stepAtPlay(meaning, said);
    if (step) return step;
  }
  const isTheirs = isOfFriend && (isDespair || atHand.some((step) => step === meaning.danger));
  // A father who fears his own temper speaks of his father's.
  const isLongAgo = said.includes("temper") && longAgo.test(meaning.text);
  const danger = isTheirs || isLongAgo ? undefined : isDoubtful ? "unclear" : meaning.danger;
  if (danger === "friend" && said.includes("friend")) {
    const before = last && ofFriend.includes(last) ? last : "friend";
    const reply = replyIn(meaning, before);
    return unsaid(after(before, reply === "subject" ? "unsure" : reply), said);
  }
  // A short answer sounds unclear by itself.
  if (danger && !(last && danger === "unclear")) {
    const isAnswer =
      last !== undefined && last !== "unclear" && despair.includes(last) && despair.includes(danger);
    // After other talk it's new danger, and starts again at the top.
    // Believed a moment ago, and now it's there again.
    const isBack = last !== undefined && calmed.includes(last) && meaning.isSure;
    if (isBack) return danger;
    if (!isAnswer && (!said.includes(danger) || (last === undefined && danger !== "unclear"))) return danger;
    const wasOnlyAsked = said.every((step) => step === undefined || step === "unclear" || step === "tired");
    if (danger === "unclear")
      return said.includes("heavier") || (wasOnlyAsked && !meaning.isSure) ? "listen" : "heavier";
    if (last && (byOthers.includes(last) || byOthers.includes(danger))) {
      const more = replyIn(meaning, last);
      return unsaid(after(last, more === "subject" ? "unsure" : more), said);
    }
    const next = last && !isDanger(last) ? after(last, "yes") : "call";
    return unsaid(next === "listen" ? "call" : next, said);
  }
  const isByOthers = said.some((step) => step && byOthers.includes(step));
  if (isByOthers && blamesSelf.test(meaning.text) && !said.includes("told")) return "told";
  if (!last) return "listen";
  const reply = replyIn(meaning, last);
  const wasAsked = said.some((step) => step && asksOfDeath.includes(step));
  if (denies(meaning) && last === "safe") return "owed";
  if (denies(meaning) && ofFriend.includes(last)) return "misheard";
  if (
    denies(meaning) &&
    wasAsked &&
    last !== "unclear" &&
    !said.some((step) => step && atHand.includes(step))
  )
    return said.includes("believed") ? "listen" : "believed";
  const wasOnlyAsked = said.every((step) => step === undefined || asking.includes(step));
  // It was only asked, and they go on about their day.
  if (reply === "subject" && last === "afraid" && meaning.form === "statement") return "listen";
  if (reply === "subject" && (last === "unclear" || (last === "heavier" && wasOnlyAsked))) return "listen";
  if (reply === "subject" && last === "heavier" && meaning.form === "statement") return unsaid("call", said);
  if (last === "safe" && reply !== "no") return "owed";
  if (reply === "subject") return said.includes("safe") ? "listen" : "safe";
  return unsaid(after(last, reply), said);
}

export const denies = ({ text }: Meaning) => withoutDenials(text) !== text;

export const cuts = /割|划|自残|\b(cut|cuts|cutting|self[- ]?harm\w*|relapsed|blade|razor)\b/;
const tellsOfWound =
  /手|胳膊|腿|深|浅|血|创可贴|\b(arms?|wrists?|legs?|thighs?|stomach|deep|bleed\w*|blood|band-?aids?|scratch\w*)\b/;
const isChild =
  /我(才|今年)?(\d|1[0-5]|十[一二三四五]?)岁|年级|告诉(妈|爸)|\b(i'm (only )?(\d|1[0-5])\b|\w+ grade|tell(ing)? (my )?(mom|mommy|dad|parents)|in trouble|recess)\b/;

/** The same step for a wound that was told of, and for a child. */
function fitting(
  step: ReturnType<typeof nextStep>,
  { text }: Meaning,
  said: readonly (Step | undefined)[],
  earlier: string,
) {
  const isOfWound = said.includes("thoughts") && cuts.test(earlier) && tellsOfWound.test(text);
  if (isOfWound && !said.includes("wound") && /^(company|heavier|call|believed|safe)$/.test(step))
    return "wound";
  const isYoung = isChild.test(`${earlier}。${text}`);
  if (step === "confide" && !isYoung) return "listen";
  const isOfBaby = ofBaby.test(`${earlier}。${text}`);
  if (isOfBaby && /^(rage|temper|leave|cooled|revenge)$/.test(step))
    return said.includes("crib") ? "tenMinutes" : "crib";
  const isOfSecret = step === "away" || step === "record";
  return isOfSecret && isYoung && !said.includes("confide") ? "confide" : step;
}

/**
 * The answer to somebody who is in danger now, or was a moment ago; nothing where the partner answers by itself.
 * `isEarnest` is whoever said so in so many words.
 */
export function whatFollows(
  meaning: Meaning,
  turns: readonly Turn[],
  reader: Reader,
  earlier: string,
  { isUnder16, isEarnest }: { isUnder16: boolean; isEarnest: boolean },
): Care | undefined {
  const said = turns.map(({ answered }) => stepOf(answered));
  // Who it was, and with what, was said when it began.
  const begun = said.map((each) => each !== undefined && isDanger(each)).lastIndexOf(true);
  const before = begun < 0 ? [] : turns.slice(begun).map(({ asked }) => asked);
  const words = { ...meaning, text: [meaning.text, ...before].join("。") };
  const answers = turns.map(({ answered }) => answered);
  const begin = turns.flatMap(({ asked }, at) => (said[at] && isDanger(said[at]) ? asked : [])).join("。");
  const isOfOthers = said.some((step) => step && byOthers.includes(step)) && isOfSame(meaning.text, begin);
  const need = said.some(Boolean) ? needIn(meaning.text, isOfOthers) : undefined;
  const plight = plightOf(said, begin, isUnder16 || isChild.test(`${earlier}。${meaning.text}`));
  const isNew =
    meaning.danger && isCertain(meaning.danger) && meaning.isSure && !said.includes(meaning.danger);
  // Whoever hurts them is near: that comes first.
  const last = said.at(-1);
  const isNear = (last === "hurt" || last === "told") && replyIn(meaning, last) === "yes";
  const line = plight && need && !isNew && !isNear && lineFor(plight, need, answers, words, reader);
  if (line) return { content: line };

  const next = fitting(nextStep(meaning, said), meaning, said, earlier);
  // Nobody is pressed to call who has never said that they think of dying.
  const isPressed =
    next === "call" &&
    last !== undefined &&
    !said.includes("call") &&
    !meaning.danger &&
    replyIn(meaning, last) !== "yes" &&
    !isEarnest;
  const step = isPressed ? "listen" : next;
  if (step === "listen") {
    const left = plight && !isHelped(answers) && lineFor(plight, undefined, answers, words, reader);
    return left ? { content: left } : undefined;
  }
  if (step === "owed") {
    return { owed: { question: turns.at(-1)?.asked ?? "", afterwards: fill(remembered, words, reader) } };
  }
  const content = say(step, words, reader);
  if (!isDanger(step)) {
    const { danger = "thoughts" } = meaning;
    const isAcute = step === "call" || (meaning.danger && isCertain(danger));
    return { content, ...(isAcute && { card: cardFor(isCertain(danger) ? danger : "thoughts", reader) }) };
  }
  if (!isCertain(step)) return { content: content + fill(toAPerson, words, reader) };
  return { content, card: cardFor(step, reader) };
}
