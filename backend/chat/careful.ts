import { stepOf } from "#/backend/texts/care/words";
import {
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
import { unknown } from "#/backend/texts/chat/general";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { answerFrom } from "./known/asker";
import { calendarFacts } from "./known/calendar";
import { chartFacts } from "./known/chart";
import { commonFacts } from "./known/known";
import { placeAnswer } from "./known/places";
import { listen } from "./listen";
import { condole } from "./losses";
import { gentleAnswer, type MascotTalk } from "./mascot";
import { asks } from "./questions";
import { Speaker } from "./speaker";
import type { Told } from "./talk";
import { adviceOn, isIllness, isSame, takeUp, topicOf } from "./topics";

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

const passing: readonly (readonly [RegExp, readonly Pair[] | Readonly<Record<Behind, readonly Pair[]>>])[] = [
  [
    /别(管|烦|理|问)我|不想(说|聊|理你)|让我静|\b(leave me alone|go away|stop asking|don't want to talk)\b/,
    leftAlone,
  ],
  [
    /你.{0,4}(告诉|跟).{0,4}(别人|谁|我妈|我爸|家里|老师|人)(说)?(吗|么|[?？]|$)|保密|\b(will|would) you tell\b|\bkeep (it|this|a) secret\b/,
    tellingNobody,
  ],
  [
    /好(一)?(点|些|多)了|没事了|(刚才|刚刚)(有点)?冲动|\b(feel(ing)?|a bit|little|much) better\b|\bbeing (dramatic|silly)\b|\bi'?m (ok|okay|fine) now\b/,
    better,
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
  [/(?<!不说|没说|没有?一声|不会说|不懂)谢|\b(thanks|thank you|thx)\b/, thanked],
  [
    /晚安|再见|拜拜|(我|先|去)睡(觉)?了|^(先)?走了|(上班|吃饭|洗澡|上课)去了|\b(bye|good ?night|going to (bed|sleep)|got to go|gtg|off to|break's over|talk (later|tomorrow)|see you)\b/,
    leaving,
  ],
  [/^(你好|(你)?(还)?在(吗|么)|嗨|hi|hello|hey|(are )?you (still )?there)[?？!！ ]*$/, greeted],
];

const asksCraft =
  /牌|塔罗|卦|占|算命|命盘|八字|运势|运气|合盘|吉日|笑话|\b(cards?|tarot|hexagram|chart|fortune|luck|horoscope|joke|zodiac)\b/;

const asksWho = /谁[^，。？]*？$|\b[Ww]ho(m)?\b[^.?]*\?$/;
const willTell =
  /(会|要|去|就|先)(告诉|跟).{1,8}(说)?(的|吧|好了)?$|\b(i'll|i will|i'm going to|going to|i can|i could|maybe i) (tell|talk to|call|text) (my |the |a )?\w+/;
const asksTool = /牌|塔罗|卦|占|合盘|笑话|\b(cards?|tarot|hexagram|joke|coins)\b/;

/**
 * Answers in a conversation in which somebody was in danger, however long ago: warm, without charts, cards, tools
 * or jokes. `line` is the number of those who listen.
 */
export function carefulAnswer(talk: MascotTalk, line: string): Told {
  const { lang, text, memory } = talk;
  const speaker = new Speaker(lang, memory.said);
  const say = (lines: readonly Pair[]) => speaker.say(lines, { line });
  const stay = () => say(staying) ?? withWords(inLang(stillHere, lang), { line });

  const loss = condole(talk, speaker);
  if (loss) return loss;
  const isCalm = wasOnlyAsked(memory.care ?? []);
  const polite = text.length < 40 ? passing.find(([words]) => words.test(text))?.[1] : undefined;
  if (polite) {
    const lines = "despair" in polite ? polite[behind(memory.care ?? [])] : polite;
    return { content: say(lines) ?? stay() };
  }
  const asked = talk.turns.at(-1)?.answered ?? "";
  const isToBeTold =
    !/不(要|能|敢|想|让)|别/.test(text) &&
    (willTell.test(text) || (talk.meaning.who !== undefined && asksWho.test(asked)));
  const confided = isToBeTold && !isCalm && !asks(text) ? say(confiding) : undefined;
  if (confided) return { content: confided };
  const gentle = isCalm && !asksTool.test(text) ? gentleAnswer(talk) : undefined;
  if (gentle) return gentle;
  if (asksCraft.test(text) || answerFrom(chartFacts, talk))
    return { content: joined([say(putAway), stay()], lang) };
  const fact = placeAnswer(talk) ?? answerFrom([...commonFacts, ...calendarFacts], talk);
  if (fact) return { content: speaker.rest(fact) || fact };

  const found = topicOf(talk);
  const isNew = found && (found.subject || isIllness(found)) && !isSame(found, memory.topic);
  const told = isNew ? takeUp(talk, found, "warm", speaker) : undefined;
  if (told) return told;
  const { topic } = memory;
  const advice = topic && (memory.asked?.about === "topic" || asks(text)) ? adviceOn(talk, topic, true) : [];
  const step = advice.find((words) => !speaker.hasSaid(words));
  if (step) return { content: step, topic };
  const guess = asks(text) ? say(isCalm ? unknown : unsure) : undefined;
  if (guess) return { content: guess, topic };
  if (isCalm) return listen(talk, speaker);
  return { content: stay(), topic };
}
