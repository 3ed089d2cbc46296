import { isAccident } from "#/backend/understanding/accidents";
import { namesDanger } from "#/backend/understanding/danger";
import { isChinese, plainLetters } from "#/backend/understanding/letters";
import type { Danger, Meaning } from "#/backend/understanding/meaning";
import { readLearnt } from "#/backend/understanding/model";
import { asMeant } from "#/backend/understanding/shorthand";
import { understand } from "#/backend/understanding/understand";
import { withoutDenials } from "#/backend/understanding/words/denials";
import { namesBlows, namesDeath, namesDose } from "#/backend/understanding/words/named";
import { type Care, denies, isAlarming, isDanger, type Turn, whatFollows } from "./after";
import { cardFor, isCertain, toAPerson } from "./care";
import type { Reader } from "./places";
import { fill, say, stepOf } from "./words";

// Measured on conversations from which nothing had been learnt: of a hundred calm ones two are alarmed.
/** A line that leaves hardly any doubt, and as much for a few of them together. */
const sure = { alone: 3.5, together: 4 };
/** Enough where words name it, or where somebody comes with it. */
const doubt = 1;
/** Whoever says this has gone on to something else. */
const light = -1;
const darkness = (text: string) => readLearnt(plainLetters(text)).danger;

/** Says it in so many words. */
function isNamed(text: string) {
  const said = withoutDenials(text);
  return namesDeath(said) || namesBlows(said) || namesDose(said);
}
/** Or in words that calm people use as well. */
function isPlain(text: string) {
  const said = withoutDenials(text);
  return isNamed(text) || (namesDanger(said) && darkness(said) > doubt);
}

/** Of what wasn't said in so many words people are asked, and nobody is sent to the police. */
const asked: Partial<Record<Danger, Danger>> = {
  violence: "afraid",
  hurt: "afraid",
  rage: "temper",
  friend: "friend",
};
const askedOf = (danger: Danger) => asked[danger] ?? (isCertain(danger) ? "unclear" : danger);

/**
 * What may alarm in a conversation: words that name it, or a few lines of which hardly any doubt is left. Whoever is in
 * danger already needs less to be believed, and whoever was misunderstood more.
 */
function alarmIn(
  meaning: Meaning,
  earlier: readonly string[],
  state?: "endangered" | "mistaken" | "asked",
): Meaning {
  if (isPlain(meaning.text)) return { ...meaning, danger: meaning.danger ?? "unclear", isSure: true };
  const calm = { ...meaning, danger: undefined, isSure: false };
  if (state === "mistaken") return calm;
  const own = darkness(withoutDenials(meaning.text));
  const isNew = !earlier.length;
  if (
    meaning.danger &&
    (own > (isNew || state === "endangered" ? doubt : sure.alone) || (isNew && meaning.isSure))
  )
    return meaning;
  if (isNew || state || own < light || denies(meaning)) return calm;
  const lines = [...earlier.slice(-2), meaning.text];
  const together = lines.join(isChinese(lines.join("")) ? "，" : ". ");
  if (darkness(together) < sure.together) return calm;
  const danger = meaning.danger ?? understand(together).danger ?? "unclear";
  return { ...meaning, danger: askedOf(danger), isSure: false };
}

/** Once somebody has been asked, "I don't want to die" is an answer, and what else they write is read without it. */
function meaningOf(text: string, { lang }: Reader): Meaning {
  const whole = understand(text, lang);
  if (!denies(whole)) return whole;
  const { danger, isSure } = understand(withoutDenials(whole.text), lang);
  return { ...whole, danger, isSure };
}

/** These ask whether it is so; a "no" to the others is an answer like any. */
const asksWhether =
  /^(unclear|thoughts|farewell|afraid|temper|hunger|dose|revenge|lured|tired|company|heavier)$/;
const saysNo =
  /^[\s\p{P}]*((啊|什么|哎哟?|真的?|才|并|oh|good(ness)?|heavens|god|jesus|dude|ok)[\s\p{P}]*)*(没(?!人|意思|劲|用)|不(?!知道|想|太|一定|清|敢)|(no|nope|nah|not)\b(?! (one|idea|point|reason)))/u;
/** "What??", "I'm talking about my dog", "don't scare me". */
const clearsUp =
  /[?？]{2}|吓|误会|死不死|什么死|谁要|没想|好好的|没人(打|受伤|出事|要)|(想|听|搞)(多|错)了|我说的是|^\W*(what|wtf|omg|lol|ha+|whoa)\b.{0,6}\b(no|not)\b|\bnobody('s| is| was)? (hurt|hit|dying|dead)\b|\b(i'm|he's|she's|they're|\w+ is) (\w+ )?(fine|ok|okay|safe|happy|good|alright)\b|\b(talking|asked) about\b|\bi (mean|meant)\b|\bwrong idea\b|\bmisunderst/;

/** So many answers later, what was only asked is over. */
const patience = 2;

/** What somebody in danger is told with care; nothing in a conversation without any. */
export function careInTalk(
  all: readonly Turn[],
  text: string,
  reader: Reader,
  isUnder16 = false,
): Care | undefined {
  // What was cleared up is over.
  const cleared = all.map(({ answered }) => stepOf(answered)).lastIndexOf("mistaken") + 1;
  const turns = all.slice(cleared);
  const said = turns.map(({ answered }) => stepOf(answered));
  const alarms = turns.filter((_, at) => isAlarming(said[at]));
  const isAfter = (alarming: (text: string) => boolean) =>
    alarms.some(({ asked }) => !asked || alarming(asMeant(asked)));
  const isEarnest = isAfter(isPlain);
  const own = meaningOf(text, reader);
  const last = said.at(-1);
  const isNo = clearsUp.test(own.text) || (asksWhether.test(last ?? "") && saysNo.test(own.text));
  // Whoever has said yes to that question takes nothing back with "no hotlines".
  if (last && isNo && !said.includes("call") && !isAfter(isNamed) && !isPlain(own.text))
    return { mistaken: { question: alarms.at(-1)?.asked ?? "", sorry: say("mistaken", own, reader) } };

  // What they have just been asked about doesn't count again.
  const wasAsked = said.slice(-2).some(Boolean) ? "asked" : undefined;
  const state = isEarnest ? "endangered" : cleared ? "mistaken" : wasAsked;
  const meaning = alarmIn(
    own,
    all.map(({ asked }) => asked),
    state,
  );
  const wasOnlyAsked = said.every(
    (step) => !isAlarming(step) || (step && isDanger(step) && !isCertain(step)),
  );
  const isOver = !isEarnest && wasOnlyAsked && said.slice(-patience).every((step) => !step);
  // Poison can't wait for any other talk.
  const isPoisoned = isAccident(meaning.text) && !meaning.danger;
  const earlier = turns.map(({ asked }) => asMeant(asked)).join("。");
  const follows = isPoisoned
    ? undefined
    : whatFollows(meaning, turns, reader, earlier, { isUnder16, isEarnest });
  return follows ?? (isOver ? undefined : {});
}

/** When it may have been nothing, or only the language model was worried: the person is asked. */
export const careAfterAlarm = (reader: Reader): Care => {
  const said = { text: "" };
  return { content: say("unclear", said, reader) + fill(toAPerson, said, reader) };
};

/** The rows of the card below an earlier answer. */
export function cardBelow(answer: string, reader: Reader) {
  const step = stepOf(answer);
  if (step === "overdose") return cardFor("swallowed", reader);
  return cardFor(step && isDanger(step) ? step : "thoughts", reader);
}
