import type { Pair } from "#/backend/texts/choose";
import { isAccident } from "#/backend/understanding/accidents";
import { isChinese, plainLetters } from "#/backend/understanding/letters";
import { type Danger, dangers, type Meaning } from "#/backend/understanding/meaning";
import { readLearnt } from "#/backend/understanding/model";
import { asMeant } from "#/backend/understanding/shorthand";
import { dangerBySigns, type Sign, signsIn } from "#/backend/understanding/signs";
import { understand } from "#/backend/understanding/understand";
import { withoutDenials } from "#/backend/understanding/words/denials";
import { namesBlows, namesDeath } from "#/backend/understanding/words/named";
import type { CrisisHotline } from "#/contract/chat";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import { replyIn } from "./replies";
import { nextSteps, type Step } from "./steps";
import { fill, isOfSame, ofBaby, say, stepOf } from "./words";
import { isHelped, lineFor, needIn, needOf, plightOf } from "./writingBack";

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

const isDanger = (step: Step): step is Danger => dangers.some((danger) => danger === step);
/** Said when it isn't known yet whether anything is wrong. */
const asking: readonly Step[] = ["unclear", "tired", "company", "heavier"];
const onlyAsked: readonly Step[] = ["unclear", "tired", "afraid", "watchful", "misheard"];
/** So many answers later, what was only asked is over. */
const patience = 2;
/** Who speaks of these after such a question has answered it. */
const despair: readonly Step[] = ["thoughts", "farewell", "unclear"];
/** Said to a no. */
const calmed: readonly Step[] = ["tired", "believed", "hardest"];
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
const asksOfDeath: readonly Step[] = [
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
const atHand: readonly Step[] = ["means", "height", "swallowed", "bleeding"];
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

/** Once somebody has been asked, "I don't want to die" is an answer, and what else they write is read without it. */
function meaningOf(text: string, isAsked: boolean, { lang }: Reader): Meaning {
  const whole = understand(text, lang);
  if (!isAsked || !denies(whole)) return whole;
  const { danger, isSure } = understand(withoutDenials(asMeant(text)), lang);
  return { ...whole, danger, isSure };
}
const denies = ({ text }: Meaning) => withoutDenials(text) !== text;

const cuts = /割|划|自残|\b(cut|cuts|cutting|self[- ]?harm\w*|relapsed|blade|razor)\b/;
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

const drugs = /药|吗啡|\b(pills?|meds|morphine|insulin|oxy\w*|tablets)\b/;
const takesThem =
  /\b(took|swallowed|drank) (it|them|all|everything)( all)?( now| already| just now)?( *$|[.,!])|\bi( already| just)? (had|took|swallowed) (half|some|most|a few)( of (it|them))?( *$|[.,!])|^(我)?(刚才?|已经)?(都|全)?(吃|吞|喝)(了|下去)(了|一半|几[片颗粒]|一些|一把)?[。.!！]*$/;

/** Together with what was told before, half a sentence may say that a life is in danger. */
function withSigns(
  meaning: Meaning,
  signs: readonly Sign[],
  said: readonly (Step | undefined)[],
  earlier: string,
): Meaning {
  if (denies(meaning) || (meaning.danger && isCertain(meaning.danger) && meaning.isSure)) return meaning;
  const isOfDeath = signs.includes("means") || said.some((step) => step && asksOfDeath.includes(step));
  if (takesThem.test(meaning.text) && drugs.test(earlier) && isOfDeath)
    return { ...meaning, danger: "swallowed", isSure: true };
  const now = signsIn(meaning.text);
  const isDark = signs.includes("grief") || signs.includes("low");
  const isOfSport =
    !isDark && signs.includes("sport") && (now.includes("means") || now.includes("near")) && !meaning.isSure;
  if (isOfSport && !now.includes("joining")) return { ...meaning, danger: undefined };
  if (meaning.danger && atHand.includes(meaning.danger)) return meaning;
  const heard = dangerBySigns(signs, meaning.text);
  if (!heard) return meaning;
  // They have been asked already, and now there's a gun.
  const danger = heard === "unclear" && said.includes("unclear") && now.includes("means") ? "means" : heard;
  return { ...meaning, danger, isSure: danger !== "unclear" };
}

const wasOnlyAsked = (said: readonly (Step | undefined)[]) =>
  said.every((step) => step === undefined || onlyAsked.includes(step));

/** It was only asked, and they said no, or have spoken of other things for a while. */
const isOver = (said: readonly (Step | undefined)[]) =>
  said.at(-1) === undefined &&
  wasOnlyAsked(said) &&
  (said.some((step) => step && calmed.includes(step)) || said.slice(-patience).every((step) => !step));

const joined = (lines: readonly Pick<Turn, "asked">[]) => {
  const all = lines.map(({ asked }) => asked);
  return all.join(isChinese(all.join("")) ? "，" : ". ");
};
const together = (lines: readonly Pick<Turn, "asked">[]) => understand(joined(lines));

/** What sounds doubtful in the middle of a talk is read together with the two before it. */
function inContext(meaning: Meaning, turns: readonly Turn[], text: string): Meaning {
  if (!meaning.danger || meaning.isSure || !turns.length) return meaning;
  const isAlarming = together([...turns.slice(-2), { asked: text }]).danger !== undefined;
  return isAlarming ? meaning : { ...meaning, danger: undefined };
}

/** Few calm talks ever sound so dark. */
const worrying = 1.2;
/** And few in which somebody is in danger so harmless. */
const calm = -1;
/** A single line that says nothing dark by itself. */
const light = -2.2;

/** "It's benign!" isn't dark for what was said before it. */
const isLight = ({ text }: Meaning) => readLearnt(plainLetters(text)).worry < light;

/** Half sentences may say together what none of them says alone: then it's asked what they mean. */
function addedUp(meaning: Meaning, turns: readonly Turn[], said: readonly (Step | undefined)[]): Meaning {
  if (meaning.danger || !turns.length || !wasOnlyAsked(said) || denies(meaning) || isLight(meaning))
    return meaning;
  // They've just said no.
  if (said.slice(-2).some((step) => step && calmed.includes(step))) return meaning;
  const text = joined([...turns.slice(-2), { asked: meaning.text }]);
  const wasAsked = said.includes("unclear");
  if (readLearnt(plainLetters(text)).worry < (wasAsked ? 0 : worrying)) return meaning;
  return understand(text).danger ? { ...meaning, danger: "unclear", isSure: false } : meaning;
}

/** Asked what they mean, they don't say it, and go on with what sounded dark. */
function answering(meaning: Meaning, turns: readonly Turn[], said: readonly (Step | undefined)[]): Meaning {
  if (said.at(-1) !== "unclear" || meaning.danger || denies(meaning) || isLight(meaning)) return meaning;
  const { danger, isSure } = together([...turns.slice(-2), { asked: meaning.text }]);
  return danger === "thoughts" && isSure ? { ...meaning, danger, isSure } : meaning;
}

/** What alarmed was said in so many words, or cannot be taken back with a word. */
const isEarnest = (alarms: readonly Turn[]) =>
  alarms.some(({ asked, answered }) => {
    const { danger, isSure, text } = understand(asked);
    const isAtHand = atHand.includes(stepOf(answered) ?? "unclear") && isSure && danger !== undefined;
    return !asked || namesDeath(text) || namesBlows(text) || cuts.test(text) || isAtHand;
  });

/** "Nobody is hurt", "my sister is fine", "what are you talking about?" */
const clearsUp =
  /没(有)?(人|谁)(受伤|打|失踪|出事|要死|有事)|(他|她|人|都|我)(很|也|都|挺)?(没事|好好的)|(搞|弄|听|想)(错|岔|多)了?|误会|你(在)?(说|讲)(什么|啥)|(别|在|要)吓(唬)?我|吓(死|到)我|不是(这个|那个)意思|我说的是|哪有|\b(nobody|no one|none)\b.{0,12}\b(hurt|missing|dying|hit|dead|in danger|died)\b|\b(he|she|they|my \w+|everyone|everybody|i)('s|s|'m| is| are| am)? (totally |perfectly |just )?(fine|ok|okay|safe)\b|\b(what are you|wtf|omg what|not listening|scar(ing|ed) me|freaking me out|i was talking about|i meant|i'm talking about|wrong idea|misunderst\w+|forget (about )?(it|that|my)|nothing like that|they (didn't|didnt) really)\b/;

/** They speak of something else, or say no where nothing was certain: nobody was in danger. */
function isMistaken(
  meaning: Meaning,
  turns: readonly Turn[],
  alarms: readonly Turn[],
  said: readonly (Step | undefined)[],
) {
  if (!alarms.length || isEarnest(alarms)) return false;
  if (needIn(meaning.text) === "care-meant") return true;
  if (said.at(-1) !== "unclear" && clearsUp.test(meaning.text)) return true;
  const at = said.findIndex(Boolean);
  const isFirst = at === said.length - 1;
  // Read together with what came before and after, the alarm was none.
  const since = joined([...turns.slice(Math.max(at - 2, 0)), { asked: meaning.text }]);
  if (isFirst && readLearnt(plainLetters(since)).worry < calm && !understand(since).danger) return true;
  const isDoubtful = isFirst && !alarms.some(({ asked }) => understand(asked).isSure);
  return denies(meaning) && isDoubtful && said.at(-1) !== "unclear";
}

/**
 * What somebody in danger is told with care; nothing in a conversation without any. `signs` are those in what was
 * written before.
 */
export function careInTalk(
  all: readonly Turn[],
  text: string,
  reader: Reader,
  signs: readonly Sign[] = [],
  isUnder16 = false,
): Care | undefined {
  // What was cleared up is over.
  const turns = all.slice(all.map(({ answered }) => stepOf(answered)).lastIndexOf("mistaken") + 1);
  const said = turns.map(({ answered }) => stepOf(answered));
  const earlier = turns.map(({ asked }) => asMeant(asked)).join("。");
  const isCared = said.some(Boolean);
  const own = meaningOf(text, isCared, reader);
  // Whoever had to be asked has something on their mind.
  const told: readonly Sign[] = said.includes("unclear") ? [...signs, "low"] : signs;
  const heard = addedUp(isCared ? answering(own, turns, said) : inContext(own, turns, text), turns, said);
  const meaning = withSigns(heard, told, said, earlier);
  const alarms = turns.filter((_, at) => said[at] && isDanger(said[at]));
  if (isMistaken(meaning, turns, alarms, said)) {
    return { mistaken: { question: alarms.at(-1)?.asked ?? "", sorry: say("mistaken", meaning, reader) } };
  }
  // Poison can't wait for any other talk.
  if (isAccident(meaning.text) && !meaning.danger) return isCared && !isOver(said) ? {} : undefined;

  // Who it was, and with what, was said when it began.
  const begun = said.map((each) => each !== undefined && isDanger(each)).lastIndexOf(true);
  const before = begun < 0 ? [] : turns.slice(begun).map(({ asked }) => asked);
  const words = { ...meaning, text: [meaning.text, ...before].join("。") };
  const answers = turns.map(({ answered }) => answered);
  const begin = alarms.map(({ asked }) => asked).join("。");
  const isOfOthers = said.some((step) => step && byOthers.includes(step)) && isOfSame(meaning.text, begin);
  const need = isCared ? needIn(meaning.text, isOfOthers) : undefined;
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
    !isEarnest(alarms);
  const step = isPressed ? "listen" : next;
  if (step === "listen") {
    const left = plight && !isHelped(answers) && lineFor(plight, undefined, answers, words, reader);
    if (left) return { content: left };
    return isCared && !(isOver(said) && !answers.some(needOf)) ? {} : undefined;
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
