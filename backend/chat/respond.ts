import { type Act, acts, sounds } from "#/backend/texts/chat/acts/acts";
import { hooks } from "#/backend/texts/chat/hooks/hooks";
import type { Lines } from "#/backend/texts/chat/lines";
import { answered, askingAfter, gladInMourning, mourning, nodding } from "#/backend/texts/chat/listening";
import { type PhraseKind, phrasesIn } from "#/backend/texts/chat/phrases/phrases";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Day } from "#/contract/common";
import { actOf, clear, isAsking } from "./act";
import { echoOf, withNames } from "./echo";
import { hooksIn } from "./hooks";
import type { Meeting } from "./meet";
import { asks } from "./questions";
import type { Talk, Told } from "./talk";

// What is answered where nobody can tell what exactly somebody speaks of, only what they do: they tell good news, ask
// for leave, put the mascot right.

/** So many are equally good to begin with: not every conversation takes the same way. */
const varied = 6;
/** "How big is it?", and not "Why does nobody ever call the police in that house?" */
const isInterested =
  /^(?!why|has |is there|how (does|do|can)\b|who (hates|names)).{1,36}\?$|^(?!.*(它|自己|怎么)).{1,12}？$/i;

/** The first line of these that is new. A short question shows interest, unless there was one just now. */
export function pick({ talk, speaker, isHeavy }: Meeting, ...sources: readonly Lines[]) {
  const wasAsked = /[?？]$/.test(talk.turns.at(-1)?.answered ?? "");
  const isNext = (line: Pair) => isHeavy || isInterested.test(inLang(line, talk.lang)) !== wasAsked;
  for (const { says, heavy = says, values } of sources) {
    const own = isHeavy ? heavy : says;
    const from = talk.text.length % Math.min(varied, own.length);
    const inTurn = [...own.slice(from, varied), ...own.slice(0, from), ...own.slice(varied)];
    const line = speaker.say([...inTurn.filter(isNext), ...inTurn.filter((line) => !isNext(line))], values);
    if (line) return capital(line);
  }
  return undefined;
}

/** What is talked about stays so, unless they have left it. */
export const told = ({ talk, hasLeft }: Meeting, content: string): Told => ({
  content,
  topic: hasLeft ? {} : talk.memory.topic,
});

/** "Oh no.": a word on how it sounds, before a line that fits any mood. Never twice in a row. */
function inMood({ heard, talk }: Meeting, act: Act, line: string) {
  const isClear = heard.acts.some(({ name, score }) => name === act && score > clear);
  const sound = isClear ? sounds[act] : undefined;
  const first = sound && inLang(sound, talk.lang);
  return first && !talk.turns.at(-1)?.answered.startsWith(first) ? joined([first, line], talk.lang) : line;
}

/** Nobody who hears that it has spread is asked what they said to it. */
const ofIllness = /^(family-health|family-bad-results|diagnosed|waiting-results|in-treatment|operation-\w+)$/;

/** "Every time" is no joke when it's a headache. */
const isAilment = /疼|痛(?!快)|头晕|发烧|\b(\w+aches?|hurts?|fever|dizzy|in pain)\b/;

/** An answer to what they did or asked, if the message says that clearly. */
export function takeUp(meeting: Meeting): Told | undefined {
  const { talk } = meeting;
  const act = actOf(meeting);
  const isAsked = isAsking(act);
  const isOfIllness =
    !isAsked && (isAilment.test(talk.text) || ofIllness.test(talk.memory.topic?.moment ?? ""));
  // "Friday or Saturday" wants one of the two.
  const isGrieving = talk.memory.isMourning === true && meeting.weight >= 0;
  if (isGrieving || isOfIllness || act === "choose") return undefined;
  // "He called to ask what he should bring" only sounds like a question.
  const kinds: readonly PhraseKind[] = [
    ...(isAsked ? (["questions"] as const) : []),
    ...(isAsked && asks(talk.text) ? [] : (["happenings"] as const)),
  ];
  const line = pick(meeting, ...kinds.flatMap((kind) => phrasesIn(talk.text, talk.lang, kind)));
  return line ? told(meeting, inMood(meeting, act, line)) : undefined;
}

/** "My mother doesn't know yet" isn't about her. */
const isOnlyNamed =
  /^[是跟和给]?我(们|家)*的?\p{Script=Han}{1,3}[。~ ]*$|^((it's|it was|just|and|me and|with|for|from) )*my (\w+ )?\w+[.! ]*$/u;

const rarely = 2;
/** What they said last, once in a while: nobody wants a parrot. */
function echo({ talk, isLoud }: Meeting): readonly Lines[] {
  const { lang, text, turns } = talk;
  // "I passed!!" asks for joy, and not for "You passed?"
  if (isLoud) return [];
  const words = echoOf(text, lang);
  const wasSaid = turns.slice(-rarely).some(({ asked, answered }) => {
    const before = echoOf(asMeant(asked), lang);
    return before !== undefined && answered.includes(before);
  });
  const echo = words && withNames(words, talk.written);
  return echo && !wasSaid ? [{ says: [[echo, echo]], heavy: [] }] : [];
}

/** What people do who just talk. */
const chatting: readonly Act[] = ["plan", "did", "fond", "fact", "social", "either"];

/** Whoever mourns has quiet company: no jokes, and no questions. */
const inMourning = (act: Act, isLight: boolean): readonly Pair[] => {
  const isChat = chatting.includes(act);
  if (act === "glad" || act === "funny" || (isLight && isChat)) return [...gladInMourning, ...mourning];
  if (isChat) return mourning;
  const { heavy = [] } = acts[act];
  return [...heavy.filter(([line]) => !line.includes("？")), ...mourning];
};

const isOpen = /\b(what|which|who|where|how (many|much|long))\b[^.?!]*\?$|(什么|哪|谁|多少|几)[^。？！]*？$/i;
/** Nobody's fear is a good answer. */
const isGrave = /scar|worr|worst|hard|hurt|dread|afraid|miss\b|\bif\b|怕|难|担心|疼|累|想念/;
const longestAnswer = { zh: 7, en: 24 };
/** A few words that say what was asked for. */
function isReply({ text, lang, turns }: Talk) {
  const asked = turns.at(-1)?.answered ?? "";
  const isShort = text.length <= longestAnswer[lang] && !/不|没|\b(no|not|nothing|don't)\b/.test(text);
  return isShort && isOpen.test(asked) && !isGrave.test(asked);
}

export function respond(meeting: Meeting, today: Day): Told {
  const { talk, heard } = meeting;
  const { memory, lang, text, meaning, turns } = talk;
  const act = actOf(meeting);
  const isTold = !isAsking(act);
  const who = heard.isLight && isOnlyNamed.test(text) ? meaning.who?.noun : undefined;
  const asked = who && askingAfter.find(([words]) => words.test(who))?.[1];
  const [one = "", two = ""] = meaning.options ?? [];
  const isNamed = one && two && one.length + two.length < (lang === "zh" ? 16 : 40);
  const line = memory.isMourning
    ? pick(meeting, { says: inMourning(act, meeting.weight < 0 && !meeting.isInDoubt) })
    : pick(
        meeting,
        ...(asked ? [{ says: [asked], values: { who } }] : []),
        ...(isTold && isReply(talk) ? [{ says: answered, heavy: [] }] : []),
        ...(isTold ? [...phrasesIn(text, lang, "signs"), ...echo(meeting)] : []),
        ...(isTold ? hooksIn(talk, today).map(({ name, values }) => ({ ...hooks[name], values })) : []),
        { ...acts[act], ...(isNamed && { values: { one, two } }) },
        ...(isTold ? [acts.either] : []),
      );
  return told(meeting, line ?? inLang(nodding[turns.length % nodding.length] as Pair, lang));
}
