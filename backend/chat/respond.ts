import { type Act, acts, sorry, sounds } from "#/backend/texts/chat/acts/acts";
import { hooks } from "#/backend/texts/chat/hooks/hooks";
import { askingAfter, gladInMourning, mourning, nodding } from "#/backend/texts/chat/listening";
import { type PhraseKind, phrasesIn } from "#/backend/texts/chat/phrases/phrases";
import { thingsIn } from "#/backend/texts/chat/things/things";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import type { Day } from "#/contract/common";
import { hooksIn, withoutNames } from "./hooks";
import type { Meeting } from "./meet";
import { asks, asksForWords, asksIfOdd, deniesDoing, objects, retells } from "./questions";
import type { Told } from "./talk";

// What is answered where nobody can tell what exactly somebody speaks of, only what they do: they tell good news, ask
// for leave, put the mascot right.

const asking: readonly Act[] = [
  "may",
  "choose",
  "how",
  "why",
  "will",
  "know",
  "you",
  "request",
  "say",
  "odd",
];
const aboutAnswer: readonly Act[] = ["lost", "scold"];
/** What a remark about a thing fits. */
const chatting: readonly Act[] = ["funny", "plan", "did", "fond", "fact", "social", "either"];
const isAct = (name: string): name is Act => name in acts;

/** How much a question mark counts, and the missing of one. */
const marked = 0.3;
/** How sure it must be: a joke on top of bad news hurts more than a plain answer. */
const least = { lost: -0.1, funny: 0.2, telling: -0.5 };
/** From here on an act is beyond doubt. */
const clear = 0;
const laughs = /哈哈|笑死|hhh|[😂🤣]|\b(ha(ha)+|lol|lmao|lmfao|rofl)\b/u;

export function actOf({ heard, talk, isInDoubt }: Meeting): Act {
  const isLast = talk.turns.length > 0;
  if (isLast && objects(talk.text)) return "lost";
  if (asksForWords(talk.text)) return "say";
  if (asksIfOdd(talk.text)) return "odd";
  const isLoud = /[!！]{2}/.test(talk.written);
  const isRetold = retells(talk.text);
  const sign = asks(talk.text) ? marked : -marked;
  const all = heard.acts.flatMap(({ name, score }) =>
    isAct(name)
      ? [{ name, score: score + (asking.includes(name) ? sign : name === "glad" && isLoud ? marked : 0) }]
      : [],
  );
  const fitting = all.filter(
    ({ name, score }) =>
      (!aboutAnswer.includes(name) ||
        (isLast && !isRetold && !deniesDoing(talk.text) && score > least.lost)) &&
      !(isRetold && asking.includes(name)) &&
      (name !== "choose" || asks(talk.text) || talk.meaning.options !== undefined),
  );
  const { name, score } = fitting.reduce((one, other) => (other.score > one.score ? other : one));
  if (asking.includes(name) || aboutAnswer.includes(name)) return name;
  const needed = name === "funny" && !laughs.test(talk.text) ? least.funny : least.telling;
  return score > needed && !(isInDoubt && score < clear) ? name : "either";
}

/** So many lines are equally good to begin with: not every conversation takes the same way. */
const varied = 6;
const inTurn = (lines: readonly Pair[], seed: number) => {
  const first = seed % Math.min(varied, lines.length);
  return [...lines.slice(first, varied), ...lines.slice(0, first), ...lines.slice(varied)];
};

/** Somebody was misunderstood: what had been taken for the subject is none. */
export function excuse(meeting: Meeting): Told | undefined {
  const { talk, speaker, found, now, isClear } = meeting;
  const act = actOf(meeting);
  if (!aboutAnswer.includes(act)) return undefined;
  const before = talk.memory.earlier?.at(-1) ?? {};
  // "Useless. Tell me a joke" wants the joke.
  const isNews = found !== undefined && found !== now && isClear && (!asks(talk.text) || !found.noun);
  const news = isNews ? meeting.answer() : undefined;
  const first = news && speaker.say(sorry);
  if (news && first) return { ...news, content: joined([first, news.content], talk.lang) };
  const lines = acts[act];
  const own = meeting.isHeavy ? (lines.heavy ?? lines.says) : lines.says;
  const content = speaker.say(inTurn(own, talk.text.length));
  return content ? { content, topic: before } : undefined;
}

/** "My mother doesn't know yet" isn't about her. */
const isOnlyNamed =
  /^[是跟和给]?我(们|家)*的?\p{Script=Han}{1,3}[。~ ]*$|^((it's|it was|just|and|me and|with|for|from) )*my (\w+ )?\w+[.! ]*$/u;

/** Tells of somebody and what they do: "he writes me notes at lunch" isn't about lunch. */
const isOfSomeone =
  /^(?!.{0,3}(他|她)们?的).{0,4}(他|她)|\b(he|she)('s|'ll|'d)?\b|^((and|but|so|then) )*my (mom|dad|sister|brother|wife|husband|boyfriend|girlfriend|son|daughter|grandma|grandpa|boss|friend|best friend|roommate|teacher|neighbor) /;

/** "How big is it?", and not "Why does nobody ever call the police in that house?" */
const isInterested =
  /^(?!why|has |is there|how (does|do|can)\b|who (hates|names)).{1,36}\?$|^(?!.*(它|自己|怎么)).{1,12}？$/i;

/** Whoever mourns has quiet company: no jokes, and no questions. */
const inMourning = (act: Act): readonly Pair[] => {
  if (act === "glad" || act === "funny") return [...gladInMourning, ...mourning];
  const { heavy = [] } = acts[act];
  return [...heavy.filter(([line]) => !line.includes("？")), ...mourning];
};

/** "Oh no.": a word on how it sounds, before a line that fits any mood. Never twice in a row. */
function inMood({ heard, talk }: Meeting, act: Act, line: string) {
  const isClear = heard.acts.some(({ name, score }) => name === act && score > clear);
  const sound = isClear ? sounds[act] : undefined;
  const first = sound && inLang(sound, talk.lang);
  return first && !talk.turns.at(-1)?.answered.startsWith(first) ? joined([first, line], talk.lang) : line;
}

/** What an answer can take up of the message itself: a sock, two months, Friday, a sister. */
export function pickUp(meeting: Meeting, today: Day): Told | undefined {
  const { talk, speaker, isHeavy, hasLeft } = meeting;
  const act = actOf(meeting);
  if (asking.includes(act) || talk.memory.isMourning) return undefined;
  for (const { name, values } of hooksIn(talk, today)) {
    const { says, heavy = says } = hooks[name];
    const line = speaker.say(inTurn(isHeavy ? heavy : says, talk.text.length), values);
    if (line)
      return { content: inMood(meeting, act, capital(line)), topic: hasLeft ? {} : talk.memory.topic };
  }
  return undefined;
}

/** What fits a phrase of the message. */
function remarkOn({ talk, speaker, isHeavy }: Meeting, kind: PhraseKind) {
  for (const { remarks, heavy, who } of phrasesIn(talk.text, talk.lang, kind)) {
    const own = (isHeavy ? heavy : remarks).filter((line) => who || !line.includes("{who}"));
    const line = speaker.say(
      own.map((each): Pair => [each, each]),
      { who: who ?? "" },
    );
    if (line) return capital(line);
  }
  return undefined;
}

/** Nobody who hears that it has spread is asked what they said to it. */
const ofIllness = /^(family-health|diagnosed|waiting-results|in-treatment|operation-\w+)$/;

/** An answer to what they did or asked, if the message says that clearly. */
export function takeUp(meeting: Meeting): Told | undefined {
  const { memory } = meeting.talk;
  const kind = asking.includes(actOf(meeting)) ? "questions" : "happenings";
  const isOfIllness = kind === "happenings" && ofIllness.test(memory.topic?.moment ?? "");
  const content = memory.isMourning || isOfIllness ? undefined : remarkOn(meeting, kind);
  if (!content) return undefined;
  return { content: inMood(meeting, actOf(meeting), content), topic: meeting.hasLeft ? {} : memory.topic };
}

export function respond(meeting: Meeting): Told {
  const { talk, speaker, heard, isHeavy } = meeting;
  const { memory, lang, text, meaning, turns } = talk;
  const { topic } = memory;
  const act = actOf(meeting);

  const who = meaning.who?.noun;
  const after = who && isOnlyNamed.test(text) && askingAfter.find(([words]) => words.test(who))?.[1];
  const asked = after && heard.isLight && !memory.isMourning && speaker.say([after], { who });
  if (asked) return { content: asked, topic };

  const isTold = !asking.includes(act);
  const sign = isTold && !memory.isMourning ? remarkOn(meeting, "signs") : undefined;
  const isChat = sign === undefined && chatting.includes(act) && !isHeavy && meeting.weight < 0;
  const remarks = isChat && !isOfSomeone.test(text) ? thingsIn(withoutNames(talk), lang) : [];
  // A short question shows more interest than a joke, unless there was one just now.
  const wasAsked = /[?？]$/.test(turns.at(-1)?.answered ?? "");
  const remark = remarks
    .map(({ remarks }) => {
      const own = inTurn(
        remarks.map((each): Pair => [each, each]),
        text.length,
      );
      const isFirst = ([line]: Pair) => isInterested.test(line) !== wasAsked;
      return speaker.say([...own.filter(isFirst), ...own.filter((line) => !isFirst(line))]);
    })
    .find(Boolean);
  const taken = sign ?? remark;
  if (taken) return { content: taken, topic: meeting.hasLeft ? {} : topic };

  const [one, two] = meaning.options ?? [];
  const isNamed =
    one !== undefined && two !== undefined && one.length + two.length < (lang === "zh" ? 16 : 40);
  const { says, heavy = says } = acts[act];
  const own = (memory.isMourning ? inMourning(act) : isHeavy ? heavy : says).filter(
    (line) => isNamed || !line[0].includes("{one}"),
  );
  const content = speaker.say(
    [...inTurn(own, text.length), ...(!isTold || memory.isMourning ? [] : acts.either.says)],
    {
      one: one ?? "",
      two: two ?? "",
    },
  );
  return {
    content: content ?? inLang(nodding[turns.length % nodding.length] as Pair, lang),
    topic: meeting.hasLeft ? {} : topic,
  };
}
