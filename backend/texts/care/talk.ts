import type { Pair } from "#/backend/texts/choose";
import { type Danger, dangers, type Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { CrisisHotline } from "#/contract/chat";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import { replyIn } from "./replies";
import { nextSteps, type Step } from "./steps";
import { fill, say, stepOf } from "./words";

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
};

const remembered: Pair = [
  "你刚才那句话我还记着，想说随时说。",
  "I haven't forgotten what you said. We can go back to it any time.",
];

const isDanger = (step: Step): step is Danger => dangers.some((danger) => danger === step);
/** Said when it isn't known yet whether anything is wrong. */
const asking: readonly Step[] = ["unclear", "tired", "company", "heavier"];
/** Who speaks of these after such a question has answered it. */
const despair: readonly Step[] = ["thoughts", "farewell", "unclear"];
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
  const danger = isOfFriend && isDespair ? undefined : isDoubtful ? "unclear" : meaning.danger;
  // A short answer sounds unclear by itself.
  if (danger && !(last && danger === "unclear")) {
    const isAnswer =
      last !== undefined && last !== "unclear" && despair.includes(last) && despair.includes(danger);
    // After other talk it's new danger, and starts again at the top.
    if (!isAnswer && (!said.includes(danger) || (last === undefined && danger !== "unclear"))) return danger;
    const wasOnlyAsked = said.every((step) => step === undefined || step === "unclear" || step === "tired");
    if (danger === "unclear")
      return said.includes("heavier") || (wasOnlyAsked && !meaning.isSure) ? "listen" : "heavier";
    const next = last && !isDanger(last) ? after(last, "yes") : "call";
    return unsaid(next === "listen" ? "call" : next, said);
  }
  if (!last) return "listen";
  const reply = replyIn(meaning, last);
  // It was only asked, and they go on about their day.
  if ((last === "unclear" || last === "heavier") && reply === "subject") return "listen";
  if (last === "safe" && reply !== "no") return "owed";
  if (reply === "subject") return said.includes("safe") ? "listen" : "safe";
  return unsaid(after(last, reply), said);
}

/** What somebody in danger is told with care; nothing in a conversation without any. */
export function careInTalk(turns: readonly Turn[], text: string, reader: Reader): Care | undefined {
  const said = turns.map(({ answered }) => stepOf(answered));
  const meaning = understand(text, reader.lang);
  const step = nextStep(meaning, said);
  if (step === "listen") return said.some(Boolean) ? {} : undefined;
  // Who it was, and with what, was said when it began.
  const begun = said.map((each) => each !== undefined && isDanger(each)).lastIndexOf(true);
  const before = begun < 0 ? [] : turns.slice(begun).map(({ asked }) => asked);
  const words = { ...meaning, text: [meaning.text, ...before].join("。") };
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

/** When it may have been nothing, or only the language model was worried: the person is asked. */
export const careAfterAlarm = (reader: Reader): Care => {
  const said = { text: "" };
  return { content: say("unclear", said, reader) + fill(toAPerson, said, reader) };
};

/** The rows of the card below an earlier answer. */
export function cardBelow(answer: string, reader: Reader) {
  const step = stepOf(answer);
  return cardFor(step && isDanger(step) ? step : "thoughts", reader);
}
