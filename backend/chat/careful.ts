import { type Act, acts } from "#/backend/texts/chat/acts/acts";
import {
  greeted,
  leftAlone,
  promising,
  putAway,
  staying,
  stillHere,
  tellingNobody,
  unsure,
} from "#/backend/texts/chat/afterCare";
import { phrasesIn } from "#/backend/texts/chat/phrases/phrases";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { actOf } from "./act";
import { answerFrom } from "./known/asker";
import { calendarFacts } from "./known/calendar";
import { chartFacts } from "./known/chart";
import { commonFacts } from "./known/known";
import { placeAnswer } from "./known/places";
import { condole } from "./losses";
import type { MascotTalk } from "./mascot";
import { Meeting } from "./meet";
import { asks } from "./questions";
import { pick } from "./respond";
import { Speaker } from "./speaker";
import type { Told } from "./talk";

const passing: readonly (readonly [RegExp, readonly Pair[]])[] = [
  [
    /你.{0,4}(告诉|跟).{0,4}(别人|谁|我妈|我爸|家里|老师|人)(说)?(吗|么|[?？]|$)|保密|\b(will|would) you tell\b|\bkeep (it|this|a) secret\b/,
    tellingNobody,
  ],
  [/答应|\bpromise\b/, promising],
];
/** What is said in passing, by the name of its moment. */
const polite: Readonly<Record<string, readonly Pair[]>> = {
  hello: greeted,
  "still-there": greeted,
  "be-quiet": leftAlone,
  "rather-not-say": leftAlone,
};
/** Not for now. */
const isPlay =
  /^(too-cold|weight|lost-weight|food-rules|overate|exercise|mom-coming|close-call|joke|not-funny|my-joke|my-riddle|riddle-asked|knock-knock|story|riddle|play-a-game|tell-a-fact|poem|bored|guess-what|kidding|lottery|silly-talk|this-or-that|you-decide)$/;

const asksCraft =
  /牌|塔罗|卦|占|算命|命盘|八字|运势|运气|合盘|吉日|笑话|\b(cards?|tarot|hexagram|chart|fortune|luck|horoscope|joke|zodiac)\b/;

/** Nobody hears "yes, do that" who may mean something else than one thinks. */
const harmless: readonly Act[] = ["sad", "low", "worried", "annoyed", "fond", "glad"];

/**
 * Answers in a conversation in which somebody was in danger, however long ago: warm, without charts, cards, tools
 * or jokes. `line` is the number of those who listen.
 */
export function carefulAnswer(talk: MascotTalk, line: string): Told {
  const { lang, text, memory } = talk;
  const { topic } = memory;
  const speaker = new Speaker(lang, memory.said);
  const say = (lines: readonly Pair[]) => speaker.say(lines, { line });

  const loss = condole(talk, speaker);
  if (loss) return loss;
  const meeting = new Meeting(talk, speaker, "warm");
  const { found, heard, isClear } = meeting;
  const name = found?.name ?? "";
  const lines = passing.find(([words]) => words.test(text))?.[1] ?? polite[name] ?? [];
  const act = actOf(meeting);
  const { heavy = [] } = harmless.includes(act) ? acts[act] : {};
  const stay = () =>
    say([...heavy, ...staying, ...(acts.fact.heavy ?? [])]) ?? withWords(inLang(stillHere, lang), { line });
  const said = say(lines);
  if (said) return { content: said, topic };
  if (asksCraft.test(text) || answerFrom(chartFacts, talk))
    return { content: joined([say(putAway), stay()], lang), topic };
  const fact = placeAnswer(talk) ?? answerFrom([...commonFacts, ...calendarFacts], talk);
  if (fact) return { content: speaker.rest(fact) || fact, topic };

  const isTooBright = found?.sound === "bright" && heard.sound !== "bright";
  const told = isClear && !isPlay.test(name) && !isTooBright ? meeting.answer() : undefined;
  if (told) return told;
  if (heard.asks || asks(text)) return { content: say(unsure) ?? stay(), topic };
  // Only what was written for hard times: of the others nobody knows how they sound now.
  const remarks = phrasesIn(text, lang, "happenings").filter(({ heavy }) => heavy?.length);
  return { content: pick(meeting, ...remarks) ?? stay(), topic };
}
