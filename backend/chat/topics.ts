/*
 * Works out what a message is about and finds something new to say on it. topicOf makes a topic of
 * matter, subject and person; takeUp opens a topic, goOn stays with it by advice, company or
 * listening, and answerGenerally serves a matter of which no subject is known. Texts are filled
 * with the nouns of the talk and then checked against the speaker, so what was said before is
 * passed over. The topic and asked fields of an answer carry the thread into the next turn.
 */
import { matterAdvice } from "#/backend/texts/answers/matterAdvice";
import { type Nouns, nounsOf, told } from "#/backend/texts/answers/nouns";
import type { KnownMatter, Step } from "#/backend/texts/answers/subjects/subject";
import { subjectOf, subjects } from "#/backend/texts/answers/subjects/subjects";
import { nothingMore, unseen } from "#/backend/texts/chat/general";
import { company, matterTalk } from "#/backend/texts/chat/matterTalk";
import { alsoAbout, ownSubjects } from "#/backend/texts/chat/ownSubjects";
import { subjectTalk } from "#/backend/texts/chat/subjectTalk";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { capital } from "#/backend/texts/words";
import type { FortuneStyle } from "#/contract/user";
import { listen } from "./listen";
import { tellsOfDeath } from "./losses";
import type { Topic } from "./memory";
import { asks, asksHelp, asksUnseen, isStuck } from "./questions";
import type { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

/** What hospitals say is about illness, whatever else is named with it. */
const isDiagnosis =
  /(检查|化验|手术|活检|片子|体检|医生).{0,8}(结果|报告|说|不好|不理想)|确诊|查出|住院|病危|\b(diagnos\w+|biopsy|scan|in the hospital|test results|came back)\b/;

/**
 * The first source with a hit wins: cues of the own subjects, then the subject found by meaning,
 * then the cues in alsoAbout.
 */
const subjectNameIn = ({ meaning, text }: Talk) =>
  ownSubjects.find(({ cues }) => cues.some((cue) => cue.test(text)))?.name ??
  subjectOf(meaning)?.name ??
  alsoAbout.find(([, ...cues]) => cues.some((cue) => cue.test(text)))?.[0];

const ownNamed = (name?: string) => ownSubjects.find((subject) => subject.name === name);
const subjectNamed = (name?: string) => subjects.find((subject) => subject.name === name);

/**
 * Who it is about isn't compared, so the same subject told of a mother and of a sister is one
 * topic. Two missing topics are not the same.
 */
export const isSame = (one?: Topic, other?: Topic) =>
  one !== undefined && one.subject === other?.subject && one.matter === other?.matter;

const ofGrief =
  /死|走了|没了|不在|去世|过世|离开|忌日|天上|那边|\b(death|dead|gone|grie\w+|mourn\w*|heaven|losing|lost|at peace|watch\w* over)\b/;
/** "Do you have friends?" isn't about theirs. */
const asksOfMascot =
  /^(so |and |but )?(do|did|are|can|were) you (have|ever|like|get|eat|sleep|a|real\w*|go)\b(?!.*\b(i|i'm|my|me|we)\b)/;
/** What somebody speaks of, if it can be told. */
export function topicOf(talk: Talk): Topic | undefined {
  const { meaning, text } = talk;
  if (asksOfMascot.test(text)) return undefined;
  const who = meaning.who && { who: meaning.who.noun };
  const subject = subjectNameIn(talk);
  // Where a name is in both lists, the own subject counts, here and in the functions below.
  const named = ownNamed(subject) ?? subjectNamed(subject);
  // People are missed who are only away.
  const isGrieving = talk.memory.isMourning || tellsOfDeath(text) || ofGrief.test(text);
  // Grief without a sign of death or loss isn't returned here but goes on to the checks below,
  // which may still find another matter.
  if (named && (!isGrief(named) || isGrieving)) return { subject: named.name, matter: named.matter, ...who };
  // Not every bruise is an illness, and whatever a hospital says is one.
  const isIll = isDiagnosis.test(text);
  const { matter, expert } = meaning;
  // If no subject was returned above, somebody named beside a word like "biopsy" makes it a matter
  // of care, whatever the meaning says.
  if (who && (isIll || (matter === "care" && expert === "health" && isSick.test(text))))
    return { matter: "care", ...who };
  // For these three the meaning alone isn't enough: the text itself must speak of illness or
  // death.
  if (/^(health|care|grief)$/.test(matter) && !isIll && !isSick.test(text) && !tellsOfDeath(text))
    return undefined;
  return matter === "other" || matter === "craft" ? undefined : { matter, ...who };
}
/**
 * 病 doesn't count when 毒, 假 or 人 follows, so 病毒 alone makes nobody ill.
 */
const isSick =
  /病(?!毒|号假|房|人|历|床)|癌|瘤|中风|住院|手术|去世|过世|不在了|葬|\b(ill|sick|cancer|tumou?r|stroke|hospital|surgery|operation|died|dying|funeral|passed away)\b/;

export function nameOf({ subject, matter, who }: Topic, lang: Talk["lang"]) {
  const name = ownNamed(subject)?.noun ?? subjectTalk[subject ?? ""]?.name;
  if (name) return inLang(name, lang);
  // The noun stands in the language it was written in, which may not be that of the answer. "mom"
  // is left out of a Chinese answer, and the general name is used.
  const isReadable = who !== undefined && /\p{Script=Han}/u.test(who) === (lang === "zh");
  if (isReadable) return lang === "en" ? who : `你${who}那件事`;
  const general = matterTalk[matter]?.name ?? (/^(health|care)$/.test(matter) ? illness : undefined);
  return general && inLang(general, lang);
}
const illness: Pair = ["生病的事", "the illness"];

/** For these all voices are warm, and nobody is sent to cards. */
export const isGrave = (topic: Topic | undefined) =>
  topic !== undefined &&
  (["health", "care", "grief", "law"].includes(topic.matter) ||
    (subjectTalk[topic.subject ?? ""] !== undefined &&
      subjectTalk[topic.subject ?? ""]?.savage === undefined));

export const isGrief = ({ matter, subject }: Topic) => matter === "grief" || subject === "grief";
/**
 * A subject of its own takes a topic out of this, even under health or care; only grief stays in.
 */
export const isIllness = ({ matter, subject }: Topic) =>
  (/^(health|care|grief)$/.test(matter) && subject === undefined) || subject === "grief";

const whereToStart: Pair = ["想从哪里说起？", "Where would you like to start?"];
/** What a conversation asks about it first. */
export function questionOn({ written, meaning, lang }: Talk, { subject }: Topic) {
  // The matter isn't looked at, so a topic without a known subject gets the general question.
  const ask = (ownNamed(subject) ?? subjectNamed(subject))?.ask ?? whereToStart;
  return told(ask, nounsOf(written, meaning, "chart", lang), lang);
}

/** "Then tonight, write down just your first sentence." */
function stepTold(text: Pair, isTonight: boolean, nouns: Nouns, lang: Talk["lang"], isReply: boolean) {
  const words = told(text, nouns, lang);
  // Words that already begin with 那 or a quotation mark get no lead-in, or 那那 would come out.
  if (!isReply || /^[“那]/.test(words)) return lang === "en" ? capital(words) : words;
  if (lang === "en") return `Then ${words}`;
  return isTonight ? `那今晚${words}` : `那${words}`;
}
const isTonight = (step: Step) => "when" in step && step.when === "tonight";

/** What is still useful to say about a subject, the best first. */
export function adviceOn({ written, meaning, lang }: Talk, { subject }: Topic, isReply: boolean): string[] {
  const nouns = nounsOf(written, meaning, "chart", lang);
  const own = ownNamed(subject);
  if (own) return [stepTold(own.how, false, nouns, lang, isReply)];
  const found = subjectNamed(subject);
  if (!found) return [];
  const { yes, watch, no, means } = found;
  // The order matters, as goOn takes the first that wasn't said. The last steps come without
  // "Then", even in a reply.
  return [
    stepTold(yes.text, isTonight(yes), nouns, lang, isReply),
    inLang(["要留心一样：", "One thing to watch out for: "], lang) + told(watch, nouns, lang),
    stepTold(no.text, isTonight(no), nouns, lang, false),
    told(means, nouns, lang),
  ];
}

/** The same for a side of life. */
function generalAdviceOn({ written, meaning, lang }: Talk, { matter }: Topic): string[] {
  // The cast promises more than is known: a matter may have no advice, and then the list is empty.
  const advice = matterAdvice[matter as KnownMatter];
  const first = matterTalk[matter]?.how;
  if (!advice || !first) return [];
  const nouns = nounsOf(written, meaning, "chart", lang);
  const { speak, go, stay } = advice;
  // The entry that suits the matter leads. If it is one of the other three it stands in the list
  // twice, and goOn passes over the repeat once it was said.
  return [advice[first], speak, go, stay].map(({ means, step }) =>
    joined([told(means, nouns, lang), capital(told(step.text, nouns, lang))], lang),
  );
}

/** The one sentence with which somebody who tells something is met. */
function openingOf({ subject = "" }: Topic, voice: FortuneStyle): Pair | undefined {
  const own = ownNamed(subject);
  if (own) return own.warm;
  const talk = subjectTalk[subject];
  // A subject without a savage line has its warm one for every voice. Where there is one, zen gets
  // no opening at all.
  if (!talk?.savage) return talk?.warm;
  return voice === "zen" ? undefined : talk[voice];
}

const isQuestion = ({ text, meaning }: Talk) => asks(text) || meaning.form !== "statement";

/** Somebody names something that's on their mind. */
export function takeUp(talk: Talk, topic: Topic, voice: FortuneStyle, speaker: Speaker): Told | undefined {
  const { lang, text, written, meaning } = talk;
  const nouns = nounsOf(written, meaning, "chart", lang);
  // Lines are filled in before they are compared, because the speaker knows sentences as they were
  // said, with their nouns.
  const say = (lines: readonly (Pair | undefined)[]) =>
    lines.flatMap((line) => (line ? [told(line, nouns, lang)] : [])).find((words) => !speaker.hasSaid(words));
  const subject = ownNamed(topic.subject) ?? subjectNamed(topic.subject);
  // Illness or loss that is told and not asked about gets comfort, and no advice. A known subject
  // adds the line of grief in front and its own question behind; when no comforting line is new,
  // nothing is returned.
  if (isIllness(topic) && !asks(text)) {
    const words = say([...(subject ? [subjectTalk.grief?.warm] : []), ...company]);
    const question = subject && say([subject.ask]);
    return words ? { content: joined([words, question], lang), asked: { about: "topic" }, topic } : undefined;
  }
  if (!subject) return undefined;
  const isAsked = isQuestion(talk);
  const isUnseen = isAsked && asksUnseen(text) && !asksHelp(text);
  // What nobody can see is met with the subject's own line if it has a new one, and that line
  // replaces the advice. The general line leaves the advice in, and either of them replaces the
  // opening.
  const own = isUnseen ? say([subjectTalk[subject.name]?.unseen]) : undefined;
  const unknown = own ?? (isUnseen ? speaker.say(unseen) : undefined);
  const how = isAsked && !own ? say([subject.how]) : undefined;
  const opening = unknown ? undefined : say([openingOf(topic, voice)]);
  const ask = say([subject.ask]);
  // An opening or an unseen line alone doesn't carry an answer: there must be new advice or a new
  // question with it.
  if (!how && !ask) return undefined;
  return {
    content: joined([unknown, how && capital(how), opening, ask], lang),
    ...(ask && { asked: { about: "topic" } }),
    topic,
  };
}

/** A question about a side of life, of which no more is known. */
export function answerGenerally(talk: Talk, topic: Topic, speaker: Speaker): Told | undefined {
  // Only the first entry is tried, while goOn searches the whole list.
  const [content] = generalAdviceOn(talk, topic);
  return content && !speaker.hasSaid(content) ? { content, topic } : undefined;
}

/**
 * They go on with it: advice when they ask or have answered a question, and else another question. Nothing when all
 * has been said.
 */
export function goOn(talk: Talk, topic: Topic, speaker: Speaker): Told | undefined {
  const { lang, text, memory } = talk;
  const { asked } = memory;
  // Their message counts as a reply only if the memory says that a question about the topic was
  // asked.
  const isReply = asked?.about === "topic" && topic.subject !== undefined;
  const isTender = isIllness(topic);
  // Having replied earns advice, except on illness and grief, where they must ask or be stuck.
  if (asks(text) || isStuck(text) || (isReply && !isTender)) {
    const own = topic.subject ? adviceOn(talk, topic, isReply) : generalAdviceOn(talk, topic);
    const advice = own.find((words) => !speaker.hasSaid(words));
    if (advice) return { content: advice, topic };
  }
  // Here nothing was asked, or no advice was left for somebody stuck. The topic is set after what
  // listen returns, so the conversation stays on it.
  if (!asks(text)) {
    const content = isTender && !memory.isMourning ? speaker.say(company) : undefined;
    return content ? { content, topic } : { ...listen(talk, speaker), topic };
  }
  // Without a name the value is empty, and say leaves out the lines that want one.
  const done = speaker.say(nothingMore, { name: nameOf(topic, lang) ?? "" });
  return done ? { content: done, topic } : undefined;
}
