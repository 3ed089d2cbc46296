import type { Visit } from "#/backend/call";
import { alarm, askModel, Endless, type Line } from "#/backend/languageModel";
import { isRude } from "#/backend/understanding/manners";
import { asMeant } from "#/backend/understanding/shorthand";
import { sentencesOf } from "./speaker";
import type { Talk, Told } from "./talk";
import { checkTool } from "./tools";

const longestAnswer = 1500;
/** Of what a model writes, also where nothing of it is shown. */
const longestText = 3000;
const mostSentences = 4;

/** Without its tool and its formatting, and no longer than a turn of a talk; a tag that has only begun is held back. */
function shownOf(written: string, lang: Talk["lang"]) {
  const plain = written
    .replace(/<(tool>[\s\S]*|[a-z]*)$/, "")
    .replace(/\*/g, "")
    .trimStart();
  const next = sentencesOf(plain, lang)[mostSentences];
  return (next ? plain.slice(0, plain.lastIndexOf(next)).trimEnd() : plain).slice(0, longestAnswer);
}

function toolIn(written: string) {
  const json = /<tool>([\s\S]*?)(<\/tool>|$)/.exec(written)?.[1];
  try {
    return json ? checkTool(JSON.parse(json)) : undefined;
  } catch {
    return undefined;
  }
}

/** What nobody can know or should be told, and what a program hasn't done. */
const untrue =
  /[你他她](一定|肯定|必定|注定)会|我保证|\b(you|he|she|it) will (definitely|surely|certainly)\b|\bi (promise|guarantee)\b|我(已经|刚才)?(帮你|替你)?(报了?警|打了?电话)|\bi('ve| have) (already )?called\b|我(也)?是(个)?(真)?人(?!工)|\bi'm (a )?(human|real person)\b|\d ?(mg\b|毫克|[片粒]药)/i;
const craft =
  /塔罗|抽.{0,2}牌|摇?卦|命盘|八字|运势|五行|\b(tarot|cards?|hexagram|chart|horoscope|fortune|zodiac)\b/i;

/** It goes on: what would be an insult at the end of a sentence may still become something else. */
function isUnfit(shown: string, { written, memory }: Talk) {
  const isEcho = [...shown.matchAll(/[“"「]([^”"」]{5,})[”"」]/g)].some(([, quoted = ""]) =>
    written.includes(quoted),
  );
  return (
    isEcho ||
    untrue.test(shown) ||
    isRude(asMeant(`${shown}、`)) ||
    (memory.care !== undefined && craft.test(shown))
  );
}
const wholeSentences = (text: string) => /^[\s\S]*[.!?。！？…]["”]?/.exec(text)?.[0] ?? "";

/**
 * What a model answers, piece by piece and then whole; nothing when it can't be reached. Somebody who was in danger
 * reads it only when all of it has been looked at.
 */
export async function* modelAnswer(
  { settings, log }: Visit,
  talk: Talk,
  messages: readonly Line[],
  left: AbortSignal,
): AsyncGenerator<string, Told | "alarm" | "unfit" | undefined> {
  const isHeld = talk.memory.care !== undefined;
  let written = "";
  let shown = "";
  try {
    for await (const piece of askModel(settings, messages, left)) {
      written = (written + piece).slice(0, longestText);
      const now = shownOf(written, talk.lang);
      if (now.startsWith(alarm)) return "alarm";
      if (!alarm.startsWith(now.trim())) {
        if (isUnfit(now, talk)) {
          log("What the language model said was not fit to be shown.");
          return "unfit";
        }
        if (now.length > shown.length && !isHeld) yield now.slice(shown.length);
        shown = now;
      }
      if (shown.length === longestAnswer) return { content: wholeSentences(shown) || shown };
      if (written.length === longestText) break;
    }
  } catch (error) {
    const sentences = wholeSentences(shown);
    // Whoever left reads later what was said until then.
    if (left.aborted) return sentences ? { content: sentences } : undefined;
    log(`The language model failed: ${error instanceof Error ? error.message : error}`);
    if (!shown) return undefined;
    if (error instanceof Endless) return { content: sentences || shown };
    throw error;
  }
  const content = shown.trim();
  if (!content) return undefined;
  if (isHeld) yield content;
  return { content, tool: isHeld ? undefined : toolIn(written) };
}
