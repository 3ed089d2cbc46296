import { asksOfRights, plainAnswer } from "#/backend/texts/answers/plain/plain";
import { drinking } from "#/backend/texts/answers/plain/wards";
import type { Reader } from "#/backend/texts/care/places";
import { joined } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import { topicIn } from "./meet";
import { asks, asksHelp, asksMore } from "./questions";
import { sentencesOf } from "./speaker";
import type { Talk, Told } from "./talk";

/** In a conversation nobody has asked for a chart, so nothing is said about not reading one. */
const speaksOfChart = /命盘|算命|没有算|所以这次不算|\b[Cc]harts?\b/;
const isUrgent = /急诊|马上|现在就打|\b(emergency|right away|call (911|999|112|000|111|995|your local))\b/i;
/** Somebody was just sent for help: what they add to it is no small talk, unless all is well. */
const sentForHelp = /^((去，)?现在就(打|去)|(Yes\. )?(Call \S+|Go to the emergency room) now)/;
const isWell =
  /没事|好了|好多|谢|放心|开玩笑|\b(fine|ok(ay)?|better|thanks?|thank you|kidding|joking|all good)\b/;
/** "If your chest hurts, don't wait." belongs to the sentence after it. */
const isCase = /^If\b/;
const isToDo = /问[^，。]{0,8}[：，]|带去|写下|打给|这星期|\b([Aa]sk|[Cc]all|write down|[Tt]ake)\b/;

/** Facts about days and charts come first, unless the day is for an operation. */
export const isMedical = (text: string) =>
  /手术|开刀|药|医生|医院|病|疼|炎(?!热)|敷(?!衍)|血压|血糖|痛风|怀孕|剖|化疗|透析|移植|\b(surgery|operation|pills?|medicine|meds|doctor|hospital|pregnan\w*|ill|sick|pain|c-section|chemo|radiation|dialysis|transplant|insulin|antibiotics|diabet\w+)\b/.test(
    text,
  );

const isPlanning =
  /想(把|要|去|全|都)|打算|准备(把|去)|\b(thinking (of|about)|planning (to|on)|going to|want to|about to)\b/;

/** "Are you cold?" isn't about anybody's health. */
const asksMascot = (text: string) =>
  /你|\byou\b/.test(text) && !/我|他|她|\b(i|i'm|my|me|he|she|his|her|we)\b/.test(text);

/** No dentist knows when she comes. */
const isOfFairy = /牙仙|\btooth fairy\b/;

const isSymptom =
  /忘了?吃药|发(高)?烧(?!.{0,4}退了?)|肿块|硬块|\b(fever|lump|rash|throwing up|vomiting|diarrhea|(forgot|missed|skipped) (to take )?(my|a|one) (\w+ )?(pills?|dose|meds|medicine))\b/;
/** Told for itself it may be news; asked, it's for those who know. What can't wait is answered in any case. */
const isForExperts = ({ meaning, text }: Talk) =>
  /^(emergency|child)$/.test(meaning.expert ?? "") ||
  asksOfRights(meaning.text) ||
  asks(text) ||
  isSymptom.test(text) ||
  isPlanning.test(text) ||
  meaning.form !== "statement";

/**
 * What a conversation says to a question that chance must not decide: the answer, what to do, and what can't wait.
 * The reasons follow when somebody wants to know more.
 */
export function expertAnswer(
  talk: Talk & { isUnder16?: boolean },
  { lang, offset }: Reader,
  strength?: StrengthLevel,
): Told | undefined {
  const { written, meaning, memory, text, turns, isUnder16 } = talk;
  const [next, ...left] = memory.more ?? [];
  const isShort = text.length < (lang === "en" ? 26 : 9);
  const isAdding = sentForHelp.test(turns.at(-1)?.answered ?? "") && !asks(text) && !isWell.test(text);
  if (next && (isAdding || asksMore(text) || (isShort && asksHelp(text))))
    return { content: next, more: left, topic: memory.topic };
  const isAsked =
    meaning.expert !== undefined ||
    asksOfRights(meaning.text) ||
    drinking.cues?.some((cue) => cue.test(meaning.text));
  if (!isAsked || isOfFairy.test(text) || asksMascot(text) || !isForExperts(talk)) return undefined;
  const whole = plainAnswer(written, meaning, { lang, offset, tool: "chart", strength, isUnder16 });
  if (!whole) return undefined;
  const paragraphs = whole
    .split("\n\n")
    .map((paragraph) =>
      sentencesOf(paragraph.replaceAll("**", ""), lang).filter((sentence) => !speaksOfChart.test(sentence)),
    );
  const grownUp = (isUnder16 && paragraphs.pop()) || [];
  const [first = [], ...rest] = paragraphs;
  const toDo = rest.find((sentences) => sentences.some((sentence) => isToDo.test(sentence))) ?? rest[0] ?? [];
  const others = rest.filter((sentences) => sentences !== toDo);
  const urgent = others.flatMap((sentences) =>
    sentences.filter(
      (sentence, at) =>
        isUrgent.test(sentence) || (isCase.test(sentence) && isUrgent.test(sentences[at + 1] ?? "")),
    ),
  );
  const more = others
    .map((sentences) =>
      joined(
        sentences.filter((sentence) => !urgent.includes(sentence)),
        lang,
      ),
    )
    .filter(Boolean);
  return {
    content: joined([...first, ...toDo, ...urgent, ...grownUp], lang),
    more,
    // "She's four", they add, and still speak of the fever.
    topic: topicIn(talk),
  };
}
