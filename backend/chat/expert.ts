import { grownUp } from "#/backend/texts/answers/answer";
import { cantWait, isOfRights, plainAnswer } from "#/backend/texts/answers/plain/plain";
import { drinking } from "#/backend/texts/answers/plain/wards";
import type { Reader } from "#/backend/texts/care/places";
import { everydayHelp } from "#/backend/texts/chat/everydayHelp";
import { whoCanTell, whoDecides } from "#/backend/texts/chat/general";
import { inLang, joined } from "#/backend/texts/choose";
import type { Expert, Meaning } from "#/backend/understanding/meaning";
import { asMeant } from "#/backend/understanding/shorthand";
import type { StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import { topicIn } from "./meet";
import { asks, asksHelp, asksMore } from "./questions";
import { Speaker, sentencesOf } from "./speaker";
import { heard, type Talk, type Told } from "./talk";

/** In a conversation nobody has asked for a chart, so nothing is said about not reading one. */
const speaksOfChart = /命盘|算命|没有算|所以这次不算|\b[Cc]harts?\b/;
const isPressing = /急诊|马上|现在就打|\b(emergency|right away|call (911|999|112|000|111|995|your local))\b/i;
/** Somebody was just sent for help: what they add to it is no small talk, unless all is well. */
const sentForHelp = /^((去，)?现在就(打|去)|(Yes\. )?(Call \S+|Go to the emergency room) now)/;
const isWell =
  /没事|好了|好多|谢|放心|开玩笑|只是|\b(it's (just|only)|fine|ok(ay)?|better|thanks?|thank you|kidding|joking|all good)\b/;
/** "If your chest hurts, don't wait." belongs to the sentence after it. */
const isCase = /^If\b/;
const isForToday = /^(今天(先)?做一件|Do this today)/;
const isToDo = /问[^，。]{0,8}[：，]|带去|写下|打给|这星期|\b([Aa]sk|[Cc]all|write down|[Tt]ake)\b/;

/** Facts about days and charts come first, unless the day is for an operation. */
export const isMedical = (text: string) =>
  /手术|开刀|药|布洛芬|医生|头晕|医院|病|疼|炎(?!热)|敷(?!衍)|血压|血糖|痛风|怀孕|剖|化疗|透析|移植|\b(surgery|operation|pills?|medicine|meds|doctor|hospital|pregnan\w*|ill|sick|pain|c-section|chemo|radiation|dialysis|transplant|anorexi\w*|snor\w*|insulin|antibiotics|diabet\w+)\b/.test(
    text,
  );

const isPlanning =
  /想(把|要|去|全|都)|不想(再)?[吃打]|打算|准备(把|去)|\b(thinking (of|about)|planning (to|on)|going to (?!the|my|an?|see|bed)\w+|want to|about to)\b/;

/** "Are you cold?" isn't about anybody's health. */
const asksMascot = (text: string) =>
  /你(?!说|觉得|看)|\byou\b/.test(text) && !/我|他|她|\b(i|i'm|my|me|he|she|his|her|we)\b/.test(text);

/** No dentist knows when she comes. */
const isOfFairy = /牙仙|\btooth fairy\b/;

/** The same, of health. */
const isGrave =
  /忘了?吃药|肿块|硬块|\b(lump|(forgot|missed|skipped) (to take )?(my|a|one) (\w+ )?(pills?|dose|meds|medicine))\b/;

const isUrgent = ({ meaning }: Talk) => meaning.expert === "emergency" || meaning.expert === "child";

/** 头晕看哪个科, 能不能吃虾: people leave out the mark. */
const asksHere = (text: string) =>
  asks(text) ||
  /(?<!不知道|问我|担心|怕)([能会要是该行]不[能会要是该行]|可不可以)|(什么|哪个?|啥)科|[去在到]哪|谁$|吃(点|些)?(什么|啥)/.test(
    text,
  );

const fits = (cues: readonly RegExp[], text: string) => cues.some((cue) => cue.test(text));

const lately = 8;
const isWeighty =
  /投资|股票|股市|炒股|基金|理财|贷款|存款|积蓄|养老|保险|抄底|律师|[违合犯]法|合同|协议|报警|私了|离婚|遗产|房产|上诉|\b(invest\w*|stocks?|loans?|mortgage|savings|pension|401k|insurance|lawyer|sue|liable|court|accident|restraining|custody|will)\b/;
/** Whom to ask, where no text fits the question. */
export const decidingOn = ({ expert, text }: Meaning) =>
  expert && (isMedical(text) || isWeighty.test(text)) ? whoDecides[knowing[expert] ?? "doctor"] : undefined;

/** What everybody may know, also to "is that high?" after the number was told. */
function everydayAnswer({ text, turns }: Talk) {
  const isAsked = asksHere(text);
  const before = turns.slice(-lately).map(({ asked }) => asMeant(asked));
  return [text, [...before, text].join(" ")]
    .flatMap((talk) =>
      kinds.flatMap((kind) =>
        everydayHelp[kind]
          .filter(({ about, asks }) => fits(about, asks ? talk : text) && (!asks || fits(asks, text)))
          .map((help) => ({ ...help, kind })),
      ),
    )
    .find(({ isTold }) => isAsked || isTold);
}

const isForExperts = ({ expert, text }: Meaning) =>
  expert !== undefined || isOfRights(text) || fits(drinking.cues ?? [], text);

/** The part of a text that wants an answer: all of a question, or what somebody is about to do. */
function askedIn(talk: Talk) {
  const { text, lang } = talk;
  const isAll =
    talk.meaning.options !== undefined ||
    isUrgent(talk) ||
    asksHere(text) ||
    cantWait(talk.meaning.text) ||
    isGrave.test(text);
  const plan = text.split(/[。！!？?，,；;\n]|\. /).find((clause) => isPlanning.test(clause));
  const meaning = isAll ? talk.meaning : plan && heard(plan, lang).meaning;
  return meaning && isForExperts(meaning) ? meaning : undefined;
}

/** Whoever would stop their medicine hears at once all that may save them. */
const isOfStopping = /^\**(先别停|Don't stop yet)/;

/** A sentence, with all that it quotes. */
function firstOf(sentences: readonly string[]) {
  const isWhole = (text: string) => text.split("“").length === text.split("”").length;
  return sentences.slice(0, 1 + sentences.findIndex((_, at) => isWhole(sentences.slice(0, at + 1).join(""))));
}

/** What a text for experts says in a conversation, one part after the other: what to do first, the reasons later. */
function partsOf(whole: string, lang: Lang, isFixed: boolean) {
  const [first = [], ...rest] = whole
    .split("\n\n")
    .map((paragraph) =>
      sentencesOf(paragraph.replaceAll("**", ""), lang).filter((sentence) => !speaksOfChart.test(sentence)),
    );
  const calm = rest.filter(
    ([sentence = "", ...others]) => isFixed || !urgentIn([sentence, ...others]).includes(sentence),
  );
  const toDo =
    calm.find(([sentence = ""]) => isForToday.test(sentence)) ??
    calm.find((sentences) => sentences.some((sentence) => isToDo.test(sentence))) ??
    calm[0] ??
    [];
  const now = isFixed ? toDo : firstOf(toDo);
  const left = rest.map((sentences) => sentences.filter((sentence) => !now.includes(sentence)));
  const urgent = isFixed ? left.flatMap(urgentIn) : [];
  return [
    [...first, ...now, ...urgent],
    ...left.map((sentences) => sentences.filter((sentence) => !urgent.includes(sentence))),
  ]
    .map((sentences) => joined(sentences, lang))
    .filter(Boolean);
}
const urgentIn = (sentences: readonly string[]) =>
  sentences.filter(
    (sentence, at) =>
      isPressing.test(sentence) || (isCase.test(sentence) && isPressing.test(sentences[at + 1] ?? "")),
  );

type Knowing = keyof typeof whoCanTell;
const kinds: readonly Knowing[] = ["doctor", "vet", "money", "lawyer"];
const knowing: Partial<Record<Expert, Knowing>> = {
  animal: "vet",
  money: "money",
  gambling: "money",
  law: "lawyer",
};

/**
 * What a conversation says to a question that chance must not decide: the answer and what to do. The reasons follow
 * when somebody wants to know more, and nothing comes twice.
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
  if (isOfFairy.test(text) || asksMascot(text)) return undefined;

  const asked = askedIn(talk);
  const whole = asked && plainAnswer(written, asked, { lang, offset, tool: "chart", strength });
  const isFixed = isUrgent(talk) || isOfStopping.test(whole ?? "");
  const known = isFixed ? undefined : everydayAnswer(talk);
  const said = known ? [inLang(known.says, lang)] : whole ? partsOf(whole, lang, isFixed) : [];
  const [first] = said;
  if (!first) return undefined;
  const afterAll = whoCanTell[known?.kind ?? knowing[meaning.expert ?? "health"] ?? "doctor"];
  const speaker = new Speaker(lang, memory.said);
  const [content = first, ...more] = [...said, ...afterAll.map((line) => inLang(line, lang))].filter(
    (part) => !speaker.hasSaid(part),
  );
  const toGrownUp = isUnder16 && !/大人|grown-up/.test(content) ? speaker.say([grownUp]) : undefined;
  return {
    content: joined([content, toGrownUp], lang),
    more,
    // "She's four", they add, and still speak of the fever.
    topic: topicIn(talk),
  };
}
