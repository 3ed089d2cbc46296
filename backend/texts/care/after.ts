import { soundOf } from "#/backend/texts/answers/momentIn";
import type { Pair } from "#/backend/texts/choose";
import { type Danger, dangers, type Meaning } from "#/backend/understanding/meaning";
import { asMeant } from "#/backend/understanding/shorthand";
import { withoutDenials } from "#/backend/understanding/words/denials";
import { namesDeath } from "#/backend/understanding/words/named";
import type { CrisisHotline } from "#/contract/chat";
import { cardFor, isCertain, toAPerson } from "./care";
import { helperIn } from "./helpers";
import type { Reader } from "./places";
import { hesitates, onlyPutsOff, replyIn } from "./replies";
import { type Next, nextSteps, type Step, special } from "./steps";
import { fill, isChoked, isOfSame, isThreatened, namesPerson, ofBaby, type Said, say, stepOf } from "./words";
import {
  isHelped,
  isNeed,
  isOfHelpers,
  isShort,
  lineFor,
  needOf,
  needsIn,
  pairOf,
  plightOf,
} from "./writingBack";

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
export const isAlarming = (step?: Step) =>
  step !== undefined && (isDanger(step) || special[step] !== undefined);

/** Said when it isn't known yet whether anything is wrong. */
const asking: readonly Step[] = ["unclear", "tired", "company", "heavier"];

/** Who speaks of these after such a question has answered it. */
const despair: readonly Step[] = ["thoughts", "farewell", "unclear"];

/** Said to a no. */
const calmed: readonly Step[] = ["tired", "believed"];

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
const byOthers: readonly Step[] = [
  "violence",
  "hurt",
  "choked",
  "leaving",
  "afraid",
  "lured",
  "rage",
  "revenge",
  "temper",
];
/** Without one of these nobody has been asked whether they think of dying. */
const asksOfDeath: readonly Step[] = [
  "thoughts",
  "farewell",
  "goodbye",
  "unclear",
  "dose",
  "call",
  "heavier",
  "company",
];
const longAgo = /以前|小时候|当年|\b(used to|when i was|growing up)\b/;
const ofFriend: readonly Step[] = ["friend", "beside", "overdose", "found", "missing"];

/** What cannot be taken back with a word. */
export const atHand: readonly Step[] = ["means", "height", "swallowed", "bleeding"];

/** What alarms now and hasn't been answered yet. */
function alarmIn({ danger, isSure, text }: Meaning, said: readonly (Step | undefined)[]): Danger | undefined {
  if (!danger) return undefined;
  const isDespair = despair.includes(danger);
  // Whoever worries about a friend goes on about the friend.
  const isOfFriend =
    said.some((step) => step && ofFriend.includes(step)) && !/我|\b(i|i'm|im|me|my)\b/.test(text);
  if (isOfFriend) return undefined;
  // A father who fears his own temper speaks of his father's.
  if (said.includes("temper") && longAgo.test(text)) return undefined;
  // Half a sentence in the middle of other things easily sounds worse than it is: whoever may not mean it is asked.
  const wasCalm = said.length > 0 && said.every((step) => step === undefined || asking.includes(step));
  const isDoubtful = wasCalm && !isSure && (isDespair || danger === "means");
  if (isDoubtful || danger === "unclear") return said.some(Boolean) ? undefined : "unclear";
  // Believed a moment ago, and now it's there again.
  const last = said.at(-1);
  if (last && calmed.includes(last) && isSure) return danger;
  const isAnswered = said.some(
    (step) =>
      (step && special[step]) === danger ||
      step === danger ||
      (isDespair && /^(thoughts|farewell)$/.test(`${step}`)),
  );
  return isAnswered ? undefined : danger;
}

/** Asked whether they think of dying, they say it in other words. */
const saysYes = (meaning: Meaning, last: Step) =>
  /^(thoughts|farewell|goodbye)$/.test(last) &&
  meaning.danger !== undefined &&
  despair.includes(meaning.danger) &&
  replyIn(meaning, last) !== "no";

/** What comes after the answer to a question: a step, what they need, or an answer of the partner's own. */
function nextStep(
  meaning: Meaning,
  said: readonly (Step | undefined)[],
  { isAside, isPutOff }: { isAside: boolean; isPutOff: boolean },
): Next | "owed" {
  const last = said.at(-1);
  const wasAsked = said.some((step) => step && asksOfDeath.includes(step));
  if (isPutOff) return said.includes("believed") ? "care-dark" : "believed";
  if (denies(meaning) && last !== "unclear") {
    if (last === "safe") return "owed";
    if (last && ofFriend.includes(last)) return "misheard";
    const isAtHand = said.some((step) => step && atHand.includes(step));
    if (wasAsked && !isAtHand && !said.includes("believed")) return "believed";
  }
  if (!last) return "listen";
  const reply = saysYes(meaning, last) ? "yes" : isAside ? "unsure" : replyIn(meaning, last);
  if (last === "safe") return reply === "no" ? "call" : "owed";
  // "Just tired of it" names nobody who could come, and doesn't say that there is nobody.
  if (last === "believed" && reply === "unsure" && !hesitates(meaning.text)) return "care-only-thoughts";
  if (reply !== "subject") {
    const next = nextSteps[last];
    return typeof next === "string" ? next : next[reply];
  }
  const isAsked = despair.includes(last) && last !== "unclear";
  return isAsked && meaning.form !== "statement" && !said.includes("safe") ? "safe" : "listen";
}

const isAtHand =
  /桌上|床头|手边|手里|盯着|看着它|\b(looking at|staring at|right here|on the (table|desk|nightstand|counter)|next to me|in my hand)\b/;
export const denies = ({ text }: Meaning) => withoutDenials(text) !== text;

const cuts =
  /割|划|自残|(手|胳膊|腿)上.{0,3}[一两三几]道|\b(cut|cuts|cutting|self[- ]?harm\w*|relapsed|blade|razor)\b/;
const tellsOfWound =
  /手|胳膊|腿|深|浅|血|创可贴|\b(arms?|wrists?|legs?|thighs?|stomach|deep|bleed\w*|blood|band-?aids?|scratch\w*)\b/;
const isChild =
  /我(才|今年)?(\d|1[0-5]|十[一二三四五]?)岁|年级|告诉(妈|爸)|\b(i'm (only )?(\d|1[0-5])\b|\w+ grade|tell(ing)? (my )?(mom|mommy|dad|parents)|in trouble|recess)\b/;

/** "My friend took a bunch of pills." */
const isOfThem =
  /(朋友|同学|室友|同事|闺蜜|妈|爸|哥|姐|弟|妹|[他她]).{0,12}(吃|吞|喝)了|\b(friends?|roommate|sister|brother|mom|dad|wife|husband|son|daughter|he|she)\b((?!\bi\b).){0,40}\b(took|swallowed|drank|overdosed)\b/;

/** A son in his room is no friend who has to be phoned. */
const isAtHome =
  /(儿子|女儿|孩子|爸|妈|老公|老婆|弟|妹|哥|姐|室友).{0,20}(房间|屋里|浴室|厕所|卫生间|隔壁|床上|反锁|在家)|\b(son|daughter|kid|mom|dad|husband|wife|brother|sister|roommate)\b.{0,40}\b((his|her|their|the) (bed)?room|bathroom|next door|upstairs|downstairs|in bed|locked (him|her)self)\b/;
const isFar =
  /外地|微信|短信|[发没不]了?(消息|信息|回)|电话|关机|联系|\b(text\w*|message\w*|call\w*|phone|far|another (city|state))\b/;

/** The same step for a wound that was told of, for a child, and for whoever can't leave a baby. */
function fitting(
  step: Next | "owed",
  { text }: Meaning,
  said: readonly (Step | undefined)[],
  earlier: string,
) {
  const whole = `${earlier}。${text}`;
  if (step === "swallowed" && isOfThem.test(text)) return "overdose";
  if (step === "hurt" && isChoked(text)) return "choked";
  if (step === "violence" && isThreatened(text) && !said.includes("leaving")) return "leaving";
  if (step === "friend" && isAtHome.test(whole) && !isFar.test(whole)) return "beside";
  const isOfWound = said.includes("thoughts") && cuts.test(whole) && tellsOfWound.test(text);
  if (
    isOfWound &&
    !said.includes("wound") &&
    /^(company|heavier|call|believed|safe|listen|care-nobody)$/.test(step)
  )
    return "wound";
  if (ofBaby.test(whole) && /^(rage|temper|leave|cooled|revenge)$/.test(step))
    return said.includes("crib") ? "tenMinutes" : "crib";
  if (step === "away" && isChild.test(whole)) return "confide";
  return step === "confide" && !isChild.test(whole) ? "listen" : step;
}

/** These questions are answered with a yes or no, whatever else is said. */
const asksPlainly: readonly Step[] = [
  "thoughts",
  "farewell",
  "goodbye",
  "unclear",
  "dose",
  "heavier",
  "safe",
  "leaving",
];
/** Here every answer leads on. */
const leadsOn: readonly Step[] = ["lured", "unexposed", "afraid", "revenge", "hunger", "faint", "sips"];

/** It says yes or no to the last question, and hardly anything else. */
function answersLast(meaning: Meaning, last?: Step) {
  const reply = last && replyIn(meaning, last);
  if (last && saysYes(meaning, last)) return true;
  if (!last || reply === "subject") return false;
  const isPlain = reply !== "unsure";
  return (
    leadsOn.includes(last) ||
    (isPlain && isShort(meaning.text)) ||
    (asksPlainly.includes(last) && (isPlain || hesitates(meaning.text)))
  );
}

/** Who it was, and with what, was said when it began; who could be with them since then. */
function wordsOf(meaning: Meaning, turns: readonly Turn[], said: readonly (Step | undefined)[]): Said {
  const isAlarm = said.map(isAlarming);
  const asked = turns.map((turn) => asMeant(turn.asked));
  const from = (at: number) => (at < 0 ? [] : asked.slice(at));
  const isByOthers = said.some((step) => step && byOthers.includes(step));
  const since = [...from(isAlarm.indexOf(true)), meaning.text];
  const given = turns.flatMap(({ answered }) => answered.split("\n\n").map(needOf));
  return {
    ...meaning,
    text: [meaning.text, ...from(isAlarm.lastIndexOf(true))].join("。"),
    helper: helperIn(
      since.filter((text) => needsIn(text).some(isOfHelpers)),
      isByOthers ? asked.filter((_, at) => isAlarm[at]).join("。") : "",
    ),
    isArmed: (said.includes("means") || given.includes("care-near")) && !given.includes("care-gone"),
    isUp:
      said.includes("height") && !given.some((need) => /^care-(gone|safe|better|company)$/.test(`${need}`)),
  };
}

/**
 * The answer to somebody who is in danger now, or was a moment ago; nothing where the partner answers by itself.
 * `isEarnest` is whoever said so in so many words.
 */
const hasNobody = /^(没有?人(?!想)|no ?(one|body)\b)/;

/** What alarmed; the lines before it, too, where only they name who it is about. */
function begunWith(turns: readonly Turn[], said: readonly (Step | undefined)[]) {
  const lines = (before: number) =>
    turns.flatMap((_, at) => (isAlarming(said[at]) ? turns.slice(Math.max(at - before, 0), at + 1) : []));
  const text = lines(0)
    .map(({ asked }) => asked)
    .join("。");
  return namesPerson(text)
    ? text
    : lines(4)
        .map(({ asked }) => asked)
        .join("。");
}

const leaves =
  /下来|下楼|离开|[走回进到出].{0,8}了|\b(down|left|away|inside|back|home|out|off|went|walked)\b/;

/** And not until tomorrow. */
const saysGoodbye =
  /(?<!(明天|明晚|下次|下周|回头|一会儿?|待会儿?).{0,2})再见|永别|保重|来世|来生|下辈子|\b(goodbye|farewell)\b/;

/** "打了" after being told to call: it's no blow, and no yes to another question. */
const saysCalled = /^(我|已经|刚|电话)*(打|拨)(过|通|完)?(了|过去了)[\s。.!！]*$/;

/** Somebody has carried off what was at hand, and swallowed nothing. */
const takesAway =
  /^(他|她|[^我,，]{1,4})把.{1,4}(拿走|带走|收走|收起来)了|^(ok |yes |and )?(he|she|they|my \w+)('s|'ve| has| have)? (took|taken) (it|them|the (bottle|pills|tablets|gun|knife|rope|blades?))\b/;

export function whatFollows(
  meaning: Meaning,
  turns: readonly Turn[],
  reader: Reader,
  earlier: string,
  { isUnder16, isEarnest }: { isUnder16: boolean; isEarnest: boolean },
): Care | undefined {
  const { text, danger, isSure, form } = meaning;
  const said = turns.map(({ answered }) => stepOf(answered));
  const last = said.at(-1);
  const words = wordsOf(meaning, turns, said);
  const tell = (content?: string): Care | undefined => (content ? { content } : undefined);
  const begin = (step: Danger): Care => {
    const content = say(fitting(step, meaning, said, earlier) as Step, words, reader);
    return isCertain(step)
      ? { content, card: cardFor(step, reader) }
      : { content: content + fill(toAPerson, words, reader) };
  };
  const atPlayNow = said.some((step) => step && atPlay.includes(step)) && stepAtPlay(meaning, said);
  if (atPlayNow) return atPlayNow === "listen" ? undefined : tell(say(atPlayNow, words, reader));
  const answers = turns.flatMap(({ answered }) => answered.split("\n\n"));
  const isWithSomebody = isHelped(answers);
  // With somebody at their side, "she sleeps on my sofa" sounds darker than it is.
  const isCalmer =
    isWithSomebody &&
    danger !== undefined &&
    /^(thoughts|unclear|means)$/.test(danger) &&
    !namesDeath(text) &&
    // Whoever is on the way doesn't see the box of pills.
    !(danger === "means" && isAtHand.test(text));
  const isLeaving = isEarnest && !isWithSomebody && saysGoodbye.test(text) && !said.includes("goodbye");
  if (isLeaving && said.some((step) => step && asksOfDeath.includes(step)))
    return { content: say("goodbye", words, reader), card: cardFor("farewell", reader) };
  const isTaken = said.includes("means") && takesAway.test(text);
  const alarm = isCalmer || isTaken ? undefined : alarmIn(meaning, said);
  if (!said.some(Boolean)) return alarm && begin(alarm);

  const begun = begunWith(turns, said);
  const isOfOthers = said.some((step) => step && byOthers.includes(step)) && isOfSame(text, begun);
  const hasCalled = saysCalled.test(text);
  // "I'm fine", says somebody who still sits up there.
  const isStillThere = (words.isUp || words.isArmed) && !leaves.test(text);
  const isPutOff =
    onlyPutsOff(text) &&
    (isEarnest ? said : said.slice(-2)).some((step) => step && asksOfDeath.includes(step));
  const needs = hasCalled
    ? ["care-called"]
    : isPutOff
      ? ["care-only-thoughts"]
      : needsIn(text, (need) => !(isOfOthers && isOfHelpers(need))).map((need) =>
          isStillThere && need === "care-safe" ? "care-only-thoughts" : need,
        );
  // "He took the pills home with him."
  const isPutAway =
    (alarm === "means" || (alarm === "swallowed" && isWithSomebody && isOfThem.test(text))) &&
    needs.some((need) => /^care-(gone|lock)$/.test(need));
  if (alarm && isCertain(alarm) && isSure && !isPutAway) return begin(alarm);

  const whole = `${earlier}。${text}`;
  const plight = plightOf(said, begun, whole, isUnder16 || isChild.test(whole));
  const answerTo = (need: string) => lineFor(plight, need, answers, words, reader);
  if (isTaken) return tell(answerTo("care-gone"));
  // It goes on, or begins again: nothing else matters now.
  const attacked = danger === "violence" && isSure && answerTo("care-attack");
  if (attacked) return { content: attacked, card: cardFor("violence", reader) };
  // "No, my mom would freak out", and "no one", say no to nothing that was asked of death.
  const isAside =
    needs.includes("care-parents") ||
    (/^(thoughts|farewell|goodbye|unclear)$/.test(last ?? "") && hasNobody.test(text));
  const next = fitting(nextStep(meaning, said, { isAside, isPutOff }), meaning, said, earlier);
  const isNew = !said.some((step) => step === next);
  // Whoever hurts them is near, or there's a wound: that comes first.
  const isUrgent = isNew && /^(violence|believed|misheard|wound)$/.test(next);
  const isOver = needs.some((need) => /^care-(stopped|past)$/.test(need));
  const isReply = isNew && !hasCalled && !isAside && answersLast(meaning, last);
  const answerDark = (): Care | undefined => {
    if (!danger || isCalmer || isReply || ![...despair, ...atHand].includes(danger)) return undefined;
    const again = isSure && !said.includes("call") ? undefined : answerTo("care-dark");
    const content = again ?? (isSure ? say("call", words, reader) : undefined);
    if (!content) return undefined;
    return { content, ...(isSure && { card: cardFor("thoughts", reader) }) };
  };
  // First it matters where the pills are, unless somebody says good-bye.
  const isOfThings = danger !== "farewell" && needs.some((need) => /^care-(near|gone|lock)$/.test(need));
  const plainly = !isOfThings && (isSure || namesDeath(withoutDenials(text))) ? answerDark() : undefined;
  if (plainly) return plainly;
  if (!isReply && (!isUrgent || isOver)) {
    const both = pairOf(needs).flatMap((need) => answerTo(need) ?? []);
    const [line] = needs.flatMap((need) => answerTo(need) ?? []);
    if (line) return { content: both.join("\n\n") || line };
  }
  if (alarm) return begin(alarm);

  const again = answerDark();
  if (again) return again;

  if (next === "owed")
    return { owed: { question: turns.at(-1)?.asked ?? "", afterwards: fill(remembered, words, reader) } };
  if (next === "listen" || !isNew) {
    if (!isWithSomebody) return form === "statement" ? tell(answerTo("care-untold")) : undefined;
    // Whatever they do now that they have company is good news.
    return form === "statement" && soundOf(text) !== "hard" ? tell(answerTo("care-company")) : undefined;
  }
  if (isNeed(next)) return tell(answerTo(next));
  if (isDanger(next)) return begin(next);
  if (next !== "call") return tell(say(next, words, reader));
  // Nobody is pressed to call who has never said that they think of dying.
  const isPressed = !isEarnest && !danger && last !== undefined && replyIn(meaning, last) !== "yes";
  return isPressed ? undefined : { content: say(next, words, reader), card: cardFor("thoughts", reader) };
}
