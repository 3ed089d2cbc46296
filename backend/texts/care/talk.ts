import { isAccident } from "#/backend/understanding/accidents";
import { isChinese, plainLetters } from "#/backend/understanding/letters";
import type { Meaning } from "#/backend/understanding/meaning";
import { readLearnt } from "#/backend/understanding/model";
import { asMeant } from "#/backend/understanding/shorthand";
import { dangerBySigns, type Sign, signsIn } from "#/backend/understanding/signs";
import { understand } from "#/backend/understanding/understand";
import { withoutDenials } from "#/backend/understanding/words/denials";
import { namesBlows, namesDeath } from "#/backend/understanding/words/named";
import {
  asksOfDeath,
  atHand,
  type Care,
  calmed,
  cuts,
  denies,
  isDanger,
  type Turn,
  whatFollows,
} from "./after";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import type { Step } from "./steps";
import { fill, say, stepOf } from "./words";
import { needIn, needOf } from "./writingBack";

const onlyAsked: readonly Step[] = ["unclear", "tired", "afraid", "watchful", "misheard"];
/** So many answers later, what was only asked is over. */
const patience = 2;

/** Once somebody has been asked, "I don't want to die" is an answer, and what else they write is read without it. */
function meaningOf(text: string, isAsked: boolean, { lang }: Reader): Meaning {
  const whole = understand(text, lang);
  if (!isAsked || !denies(whole)) return whole;
  const { danger, isSure } = understand(withoutDenials(asMeant(text)), lang);
  return { ...whole, danger, isSure };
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

  const follows = whatFollows(meaning, turns, reader, earlier, { isUnder16, isEarnest: isEarnest(alarms) });
  if (follows) return follows;
  return isCared && !(isOver(said) && !turns.some(({ answered }) => needOf(answered))) ? {} : undefined;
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
