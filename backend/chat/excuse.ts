import { type Act, acts, putRight, sorry, takenBack } from "#/backend/texts/chat/acts/acts";
import { joined } from "#/backend/texts/choose";
import { actOf, isAboutAnswer } from "./act";
import { deniedIn, meantIn, withNames } from "./echo";
import { Meeting } from "./meet";
import { afterObjecting } from "./questions";
import { pick, takeUp, told } from "./respond";
import type { Told } from "./talk";
import { word } from "./wording";

/** After an apology a nod would be one too many. */
const nods: readonly Act[] = ["either", "fact", "social", "plan", "did", "know", "you"];

/** "What? No. They're keeping him!" wants more than an apology. */
function answerToRest({ talk, speaker, voice }: Meeting): Told | undefined {
  const text = afterObjecting(talk.text);
  if (!text) return undefined;
  const meeting = new Meeting({ ...talk, text }, speaker, voice);
  const act = actOf(meeting);
  if (isAboutAnswer(act)) return undefined;
  const found = word(meeting) ?? takeUp(meeting) ?? (meeting.isClear ? meeting.answer() : undefined);
  const line = found || nods.includes(act) ? undefined : pick(meeting, acts[act]);
  return line ? told(meeting, line) : found;
}

/** "Not her dad. MY dad": whoever was wrong says what's right. */
function takeCorrection(meeting: Meeting): string | undefined {
  const { text, written } = meeting.talk;
  const meant = meantIn(text);
  const words = meant ?? deniedIn(text);
  if (!words) return undefined;
  return pick(meeting, { ...(meant ? putRight : takenBack), values: { it: withNames(words, written) } });
}

/** Somebody was misunderstood: what had been taken for the subject is none. */
export function excuse(meeting: Meeting): Told | undefined {
  const { talk, speaker } = meeting;
  const act = actOf(meeting);
  if (!isAboutAnswer(act) || meeting.isSparing) return undefined;
  const right = act === "lost" && takeCorrection(meeting);
  if (right) return { content: right, topic: talk.memory.earlier?.at(-1) ?? {} };
  const news = answerToRest(meeting);
  if (news) return { ...news, content: joined([speaker.say(sorry), news.content], talk.lang) };
  const content = pick(meeting, acts[act]);
  return content ? { content, topic: talk.memory.earlier?.at(-1) ?? {} } : undefined;
}
