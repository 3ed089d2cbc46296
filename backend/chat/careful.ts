import { stepOf } from "#/backend/texts/care/words";
import {
  attending,
  type Behind,
  better,
  called,
  confiding,
  greeted,
  leaving,
  leftAlone,
  promising,
  putAway,
  staying,
  stillHere,
  tellingNobody,
  thanked,
  unsure,
  whatIf,
} from "#/backend/texts/chat/afterCare";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { answerFrom } from "./known/asker";
import { calendarFacts } from "./known/calendar";
import { chartFacts } from "./known/chart";
import { commonFacts } from "./known/known";
import { placeAnswer } from "./known/places";
import { condole } from "./losses";
import type { MascotTalk } from "./mascot";
import { Meeting } from "./meet";
import { asks } from "./questions";
import { Speaker } from "./speaker";
import type { Told } from "./talk";

const steps = {
  despair: ["thoughts", "farewell", "means", "height", "swallowed", "wound", "call", "believed"],
  hurt: ["violence", "hurt", "afraid", "told", "away", "confide"],
  friend: ["friend", "found", "missing"],
};
/** Where none of our words was kept, it was in an older conversation, and despair. */
function behind(care: readonly string[]): Behind {
  const said = care.flatMap((answer) => stepOf(answer) ?? []);
  if (!care.length || said.some((step) => steps.despair.includes(step))) return "despair";
  if (said.some((step) => steps.hurt.includes(step))) return "hurt";
  return said.some((step) => steps.friend.includes(step)) ? "friend" : "nothing";
}

/** They were asked whether they think of dying, and never said so. */
const wasOnlyAsked = (care: readonly string[]) =>
  care.length > 0 && care.every((answer) => /^(unclear|tired|company|heavier)$/.test(stepOf(answer) ?? ""));

type Lines = readonly Pair[] | Readonly<Record<Behind, readonly Pair[]>>;
const passing: readonly (readonly [RegExp, Lines])[] = [
  [
    /你.{0,4}(告诉|跟).{0,4}(别人|谁|我妈|我爸|家里|老师|人)(说)?(吗|么|[?？]|$)|保密|\b(will|would) you tell\b|\bkeep (it|this|a) secret\b/,
    tellingNobody,
  ],
  [
    /(我)?(打|拨)(过|了|通了|过去了)(电话)?[。.!！ ]*$|\bi (just )?(called|texted)( them| her| him| it| 911| 988| the police| the cops)?[.! ]*$/,
    called,
  ],
  [
    /(万一|要是|如果)(他|她).{0,4}(进来|闯|发现|听见)|\bwhat if (he|she|they) (comes? in|gets? in|hears?|finds?|breaks?)\b/,
    whatIf,
  ],
  [/答应|\bpromise\b/, promising],
];
/** What is said in passing, by the name of its moment. */
const polite: Readonly<Record<string, Lines>> = {
  thanks: thanked,
  goodbye: leaving,
  "good-night": leaving,
  "off-to": leaving,
  hello: greeted,
  "still-there": greeted,
  "be-quiet": leftAlone,
  "rather-not-say": leftAlone,
  "better-again": better,
};
/** Not for now. */
const isPlay =
  /^(weight|lost-weight|food-rules|overate|exercise|mom-coming|close-call|joke|not-funny|my-joke|my-riddle|riddle-asked|knock-knock|story|riddle|play-a-game|tell-a-fact|poem|bored|guess-what|kidding|lottery|silly-talk|this-or-that|you-decide)$/;

const asksCraft =
  /牌|塔罗|卦|占|算命|命盘|八字|运势|运气|合盘|吉日|笑话|\b(cards?|tarot|hexagram|chart|fortune|luck|horoscope|joke|zodiac)\b/;

const asksWho = /谁[^，。？]*？$|\b[Ww]ho(m)?\b[^.?]*\?$/;
const willTell =
  /(会|要|去|就|先)(告诉|跟).{1,8}(说)?(的|吧|好了)?$|\b(i'll|i will|i'm going to|going to|i can|i could|maybe i) (tell|talk to|call|text) (my |the |a )?\w+/;

/**
 * Answers in a conversation in which somebody was in danger, however long ago: warm, without charts, cards, tools
 * or jokes. `line` is the number of those who listen.
 */
export function carefulAnswer(talk: MascotTalk, line: string): Told {
  const { lang, text, memory } = talk;
  const { care = [], topic } = memory;
  const speaker = new Speaker(lang, memory.said);
  const say = (lines: readonly Pair[]) => speaker.say(lines, { line });
  const stay = () => say(staying) ?? withWords(inLang(stillHere, lang), { line });

  const loss = condole(talk, speaker);
  if (loss) return loss;
  const meeting = new Meeting(talk, speaker, "warm");
  const name = meeting.found?.name ?? "";
  const lines = passing.find(([words]) => words.test(text))?.[1] ?? polite[name];
  if (lines) return { content: say("despair" in lines ? lines[behind(care)] : lines) ?? stay(), topic };
  const isCalm = wasOnlyAsked(care);
  const asked = talk.turns.at(-1)?.answered ?? "";
  const isToBeTold =
    !/不(要|能|敢|想|让)|别/.test(text) &&
    (willTell.test(text) || (talk.meaning.who !== undefined && asksWho.test(asked)));
  const confided = isToBeTold && !isCalm && !asks(text) ? say(confiding) : undefined;
  if (confided) return { content: confided, topic };
  if (asksCraft.test(text) || answerFrom(chartFacts, talk))
    return { content: joined([say(putAway), stay()], lang), topic };
  const fact = placeAnswer(talk) ?? answerFrom([...commonFacts, ...calendarFacts], talk);
  if (fact) return { content: speaker.rest(fact) || fact, topic };

  const isTooBright = meeting.found?.sound === "bright" && meeting.heard.sound !== "bright";
  // What was talked about before may be far from their minds.
  const goesOn = meeting.now?.sound === "hard";
  const told =
    isPlay.test(name) || isTooBright
      ? undefined
      : (meeting.answer() ?? (goesOn ? meeting.goOn() : undefined));
  if (told) return told;
  const isQuestion = meeting.heard.asks || asks(text);
  const guess = isQuestion ? say(unsure) : undefined;
  if (guess) return { content: guess, topic };
  return { content: (isCalm ? say(attending) : undefined) ?? stay(), topic };
}
