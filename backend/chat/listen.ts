import {
  asking,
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

/** What somebody tells in half a sentence, where a table knows what fits it. */
export function hear({ text, memory }: Talk, speaker: Speaker): Told | undefined {
  if (asks(text)) return undefined;
  const found = tellings.find(
    ({ cues, isOfTheDead }) => (!isOfTheDead || memory.isMourning) && cues.some((cue) => cue.test(text)),
  );
  const content = found && speaker.say(found.says);
  return content ? { content, topic: memory.topic } : undefined;
}

/** To "lol ok". */
export function nod({ text, memory }: Talk, speaker: Speaker): Told | undefined {
  const content = acknowledged.some((words) => words.test(text)) && speaker.say(acknowledging);
  return content ? { content, topic: memory.topic } : undefined;
}

const hasHappened =
  /了(?!吧|吗)|\b(got|went|had|made|said|told|took|saw|came|sat|gave|left|found|met|did|ran|fell|wrote|broke|forgot|lost|stole|\w{2,}ed)\b/;

/** A plain line that fits whatever was told. */
export function listen({ text, memory, turns, lang }: Talk, speaker: Speaker): Told {
  const sound = soundOf(text);
  const bySound: Record<typeof sound, readonly Pair[]> = {
    bright: rejoicing,
    hard: feelingWith,
    afraid: [...steadying, ...feelingWith],
    even: hasHappened.test(text) && !/[?？]$/.test(turns.at(-1)?.answered ?? "") ? asking : [],
  };
  const lines = memory.isMourning ? mourning : [...bySound[sound], ...listening];
  const short = nodding[turns.length % nodding.length] as Pair;
  return { content: speaker.say(lines) ?? inLang(short, lang), topic: memory.topic };
}
