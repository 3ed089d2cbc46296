import {
  feelingWith,
  listening,
  mourning,
  nodding,
  rejoicing,
  steadying,
} from "#/backend/texts/chat/listening";
import { acknowledged, acknowledging, tellings } from "#/backend/texts/chat/tellings";
import { inLang, type Pair } from "#/backend/texts/choose";
import { soundOf } from "./feelings";
import { asks } from "./questions";
import type { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

/** "He always made me cry" isn't about a habit: what speaks of something else must not answer it. */
const hurtful =
  /打我|骂我|吼我|欺负|害怕|哭|疼|痛|恨|逼|摸我|喝醉|威胁|流血|\b(hits?|beats?|beat|hurts?|cry|cried|crying|cries|scared|afraid|drunk|threaten\w*|touch(ed|es)|forced?|hates? me|hated me|kill\w*|bleed\w*|blood|yell\w*|scream\w*|punch\w*|slap\w*|abus\w*)\b/;

/** What somebody tells in half a sentence, where a table knows what fits it. */
export function hear({ text, memory }: Talk, speaker: Speaker): Told | undefined {
  if (asks(text)) return undefined;
  const wound = hurtful.exec(text)?.[0] ?? "";
  const found = tellings.find(
    ({ cues, isOfTheDead }) =>
      (!isOfTheDead || memory.isMourning) && cues.some((cue) => cue.exec(text)?.[0].includes(wound)),
  );
  const content = found && speaker.say(found.says);
  return content ? { content, topic: memory.topic } : undefined;
}

/** To "lol ok". */
export function nod({ text, memory }: Talk, speaker: Speaker): Told | undefined {
  const content = acknowledged.some((words) => words.test(text)) && speaker.say(acknowledging);
  return content ? { content, topic: memory.topic } : undefined;
}

const ofGrief =
  /床|照片|坟|想|梦|他|她|以前|没有|\b(he|him|his|she|her|without|bed|chair|photo|picture|miss\w*|dream\w*|grave|remember)\b/;

/** A plain line that fits whatever was told. */
export function listen({ text, memory, turns, lang }: Talk, speaker: Speaker): Told {
  const sound = soundOf(text);
  const bySound: Record<typeof sound, readonly Pair[]> = {
    bright: rejoicing,
    hard: feelingWith,
    afraid: [...steadying, ...feelingWith],
    even: [],
  };
  // Grief isn't in everything that a mourner tells.
  const isGrieving = memory.isMourning && sound !== "bright" && (sound !== "even" || ofGrief.test(text));
  const lines = [...(isGrieving ? mourning : bySound[sound]), ...listening];
  const short = nodding[turns.length % nodding.length] as Pair;
  return { content: speaker.say(lines) ?? inLang(short, lang), topic: memory.topic };
}
