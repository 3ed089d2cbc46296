/*
 * Answers a chat message by trying a fixed chain of sources and taking the first one that has
 * something to say. The helpers return undefined to pass the turn on, so their order decides who
 * speaks when several could. They share one Speaker, which starts from what memory says was
 * already said. What the last answer asked comes back through memory, so a bare "the second one"
 * or a detail a tool waits for can be understood. Side answers hand the old topic on, so the talk
 * can return to it.
 */
import {
  askNurse,
  askPharmacist,
  nothingToRecall,
  offers,
  recalled,
  thatOne,
  unknownTerm,
  whatICanDo,
  whichOne,
  wrote,
} from "#/backend/texts/chat/general";
import { nodding } from "#/backend/texts/chat/listening";
import { noDraw } from "#/backend/texts/chat/tools";
import { inLang, listed } from "#/backend/texts/choose";
import { momentNamed } from "#/backend/texts/moments/moments";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Lang } from "#/contract/common";
import type { FortuneStyle, Gender } from "#/contract/user";
import { actOf } from "./act";
import { birthdayIn } from "./birthdays";
import { excuse } from "./excuse";
import { decidingOn, isMedical } from "./expert";
import { feelingIn } from "./feelings";
import { bookAnswer, type Knowing, knownAnswer } from "./known/known";
import { condole } from "./losses";
import { Meeting } from "./meet";
import type { Memory } from "./memory";
import {
  asks,
  asksMore,
  asksRecall,
  declines,
  isVague,
  onlyDeclines,
  takesFirst,
  takesNeither,
  takesSecond,
  withoutQuestion,
} from "./questions";
import { respond, takeUp } from "./respond";
import { solvedRiddle } from "./riddles";
import { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";
import { grantWish, relationIn } from "./wishes";
import { agree, word } from "./wording";
import { withGrownUp } from "./young";

export type MascotTalk = Talk & Knowing & { style: FortuneStyle; gender?: Gender; isUnder16?: boolean };

/** What was offered, when they take it. */
function taken(talk: MascotTalk, speaker: Speaker): Told | undefined {
  const { text, memory } = talk;
  const { asked } = memory;
  if (asked?.about === "book" && asksMore(text)) return bookAnswer(talk, asked.question, speaker);
  if (asked?.about !== "offers") return undefined;
  // The second offer is tested first, so a text that seems to take both gets index 1. Index 0 also
  // needs that the text doesn't refuse the two.
  const at = takesSecond(text) ? 1 : takesFirst(text) && !takesNeither(text) ? 0 : undefined;
  // Offers are kept as the questions one would ask, so the chosen one replaces the text and is
  // looked up as if it had been typed.
  return at === undefined ? undefined : knownAnswer({ ...talk, text: asked.offers[at] }, speaker);
}

/** One of the app's tools, asked for in so many words. */
function wished(talk: MascotTalk, speaker: Speaker): Told | undefined {
  const { memory, written, text, meaning, birth, gender, turns } = talk;
  if (onlyDeclines(text)) {
    const content = speaker.say(noDraw);
    return content ? { content, topic: memory.topic } : undefined;
  }
  // Has to follow the bare refusal above, which gets an answer of its own. A refusal that says
  // more draws nothing and is left to the later steps.
  if (declines(text)) return undefined;
  const questions = turns
    .map(({ asked }) => asked)
    .filter((asked) => asked.length > 5 && asks(asked.toLowerCase()));
  // A person named now goes before the remembered one. The question is the latest earlier message
  // that asks something in more than five characters. Birthdays and years come from the last eight
  // turns, the latest winning, and the writer's own birth year is skipped so that it isn't taken
  // for somebody else's.
  const granted = grantWish(
    {
      written,
      text,
      who: meaning.who ? { ...meaning.who, relation: relationIn(text) } : memory.who,
      question: questions.at(-1) ?? "",
      birth,
      birthBefore: turns
        .slice(-8)
        .flatMap(({ asked }) => birthdayIn(asMeant(asked)) ?? [])
        .filter((date) => date.year !== birth?.year)
        .at(-1),
      yearBefore: turns
        .slice(-8)
        .flatMap(({ asked }) => /(?<!\d)(19|20)\d\d(?!\d)/.exec(asked)?.[0] ?? [])
        .map(Number)
        .filter((year) => year !== birth?.year)
        .at(-1),
      ownGender: gender,
      waiting: memory.asked?.about === "tool" ? memory.asked.tool : undefined,
      last: turns.at(-1)?.tool,
      isAfterQuarrel: /quarrel/.test(memory.topic?.moment ?? ""),
    },
    speaker,
  );
  if (!granted) return undefined;
  const { say, tool, waiting } = granted;
  // A tool that still waits for a detail is noted in asked, and on the next turn mascotAnswer
  // tries wished before the tables.
  return {
    content: say,
    tool,
    ...(waiting && { asked: { about: "tool", tool: waiting } }),
    topic: memory.topic,
  };
}

/** What they told in this conversation, as one speaks of it. */
function namesOf({ earlier = [], topic = {} }: Memory, lang: Lang) {
  const nouns = [...earlier, topic].map(({ moment }) => momentNamed(moment)?.noun);
  // Moments without a noun drop out, and a noun that comes twice counts once, at its first place.
  // The current topic is put in last.
  return [...new Set(nouns.flatMap((noun) => (noun ? [inLang(noun, lang)] : [])))];
}

function recall({ lang, text, memory, turns }: MascotTalk, speaker: Speaker): Told | undefined {
  if (!asksRecall(text)) return undefined;
  const names = namesOf(memory, lang);
  const isFirst = /第一|最(先|早|开始)|一开始|\bfirst\b/.test(text);
  const words = turns.at(isFirst ? 0 : -1)?.asked;
  // Nouns of the topics go first, unless the very first message is asked for; then it's quoted,
  // cut to 80 characters. With neither topics nor turns it says there is nothing to recall.
  const content =
    names.length && !isFirst
      ? speaker.say(recalled, { names: listed(names, lang) })
      : words
        ? speaker.say(wrote, { words: words.slice(0, 80) })
        : inLang(nothingToRecall, lang);
  return content ? { content, topic: memory.topic } : undefined;
}

const isOfCraft =
  /命(盘|格|理|里|宫|主)|八字|[年月日时四]柱|格局|七杀|正官|伤官|[正偏][印财]|比肩|劫财|(十|[喜忌]?用|食|财)神|煞|星(宿|座|盘)|卦|塔罗|(大|走|转|开|财|桃花)运|运势|五行|黄历|节气|上上签|签文|风水|干支|流年|符咒|化解|\b(charts?|stems?|branch|pillars?|stars?|tarot|hexagram|luck|fortune|elements?|almanac|talisman|feng shui|zodiac|horoscope)\b/;
/**
 * Single characters are enough here, because it's only tested on texts that already matched
 * isOfCraft.
 */
const isFrightening =
  /煞|凶|败|刃|孤|克|劫|冲|破|鬼|死|祸|伤|\b(curse\w*|bad|killing|death|doom\w*|evil|unlucky)\b/;

/** No coin decides about a second pill. */
const isOfDoses =
  /[吃喝服补停]|\b(take|taking|stop|skip|double|mix|drink|miss(ed)?|wine|beers?|alcohol|champagne)\b/;

/**
 * Matched against the whole name of a moment, not against what somebody wrote. One word may follow
 * "operation-"; a second hyphen would no longer fit.
 */
const isOfTreatment =
  /^(diagnosed|waiting-results|more-tests|living-with-it|in-treatment|operation-\w+|pregnant-\w+|pills)$/;

/** Speaks of a dose, and of medicine now or just before: "can i take two?" */
function isOfPills({ text, turns }: MascotTalk) {
  const lately = turns.slice(-2).map(({ asked }) => asked.toLowerCase());
  // The dose has to be in the present message, while the medicine may come from the two before it.
  return isOfDoses.test(text) && isMedical([...lately, text].join(" "));
}

/** What no remark may wave through. */
const isForOthers = (talk: MascotTalk) =>
  asks(talk.text) && (isOfPills(talk) || decidingOn(talk.meaning) !== undefined);

/** A question about the craft, a pill or a treatment that no table answers. */
function wondered(talk: MascotTalk, speaker: Speaker, isToKnow: boolean): Told | undefined {
  const { text, memory, meaning } = talk;
  const { topic } = memory;
  const say = (lines: Parameters<Speaker["say"]>[0]) => {
    const content = speaker.say(lines);
    return content ? { content, topic } : undefined;
  };
  // The first line of unknownTerm is kept for words that sound frightening; for others it's cut
  // off.
  if (isToKnow && isOfCraft.test(text))
    return say(isFrightening.test(text) ? unknownTerm : unknownTerm.slice(1));
  if (isOfPills(talk))
    return say(/\b(wine|beers?|alcohol|champagne)\b|酒/.test(text) ? askPharmacist.slice(1) : askPharmacist);
  const isTreated = isOfTreatment.test(topic?.moment ?? "") && isMedical(text);
  // Under treatment, a medical text goes to the nurse before decidingOn is asked.
  const deciding = isTreated ? askNurse : decidingOn(meaning);
  return deciding && say(deciding);
}

/** Says so when nothing was understood, and offers two things. */
function unclear({ lang, memory, turns }: MascotTalk, speaker: Speaker): Told {
  const [one, two] = namesOf(memory, lang).slice(-2);
  // With two nouns only whichOne is tried. If the speaker has no line for it, the offers below
  // take over.
  const which = one && two && speaker.say(whichOne, { one, two });
  const that = one && !two && speaker.say(thatOne, { one });
  if (which || that) return { content: which || that || "", topic: memory.topic };
  for (let turn = 0; turn < offers.length; turn++) {
    // The number of turns shifts the start, so the offers change as the talk goes on. With five
    // offers and seven turns, the first pair is 2 and 4, the next 3 and 0.
    const pair = [0, 2].map((next) => offers[(turns.length + turn + next) % offers.length]);
    const [can = [], asked = []] = (["can", "asked"] as const).map((part) =>
      pair.map((offer) => (offer ? inLang(offer[part], lang) : "")),
    );
    const content = speaker.say(whatICanDo, { one: can[0] ?? "", two: can[1] ?? "" });
    // The questions are stored in the order they were spoken, as taken() picks them by index.
    if (content)
      return { content, asked: { about: "offers", offers: asked as [string, string] }, topic: memory.topic };
  }
  // Something is returned in any case, so a vague text never gets past this step.
  return { content: inLang(nodding[0], lang), topic: memory.topic };
}

/** The mascot's answer without a language model: from the chart, the day and what was said. */
export function mascotAnswer(talk: MascotTalk): Told {
  const { memory, style, text } = talk;
  // Grief or a sad feeling overrides the chosen style with the warm voice.
  const hurts = memory.isMourning || /anxiety|sadness|loneliness/.test(feelingIn(text) ?? "");
  const speaker = new Speaker(talk.lang, memory.said);
  // Only the Meeting reads this shortened text; steps that are given talk see the whole message.
  const told = withoutQuestion(text, talk.lang, talk.turns.at(-1)?.answered);
  const meeting = new Meeting({ ...talk, text: told }, speaker, hurts ? "warm" : style);
  // Agreeing or taking up is skipped where the words are clear, a reply is awaited, or a pill or
  // decision is asked about, since a mere remark would then stand in for the answer. What the
  // words say themselves goes before the old topic, and respond has to answer whatever is left.
  const answer =
    condole(talk, speaker) ??
    taken(talk, speaker) ??
    (memory.asked?.about === "tool" ? wished(talk, speaker) : undefined) ??
    knownAnswer(talk, speaker) ??
    wished(talk, speaker) ??
    recall(talk, speaker) ??
    (isVague(text) ? unclear(talk, speaker) : undefined) ??
    meeting.another() ??
    solvedRiddle(talk, speaker) ??
    excuse(meeting) ??
    word(meeting) ??
    (meeting.isClear || meeting.isAwaited || isForOthers(talk)
      ? undefined
      : (agree(meeting) ?? takeUp(meeting))) ??
    meeting.answer() ??
    meeting.goOn() ??
    (asks(text) || talk.meaning.options ? wondered(talk, speaker, actOf(meeting) === "know") : undefined) ??
    respond(meeting, talk.today);
  // Wraps the finished answer, whichever step it came from.
  return talk.isUnder16 ? withGrownUp(answer, talk, speaker) : answer;
}
