import { everydayTalk } from "#/backend/texts/chat/everydayTalk";
import {
  enough,
  enoughOfNothing,
  nothingToRecall,
  notMine,
  offers,
  recalled,
  rude,
  silence,
  toTheCards,
  toTheCoins,
  unknown,
  unknownTerm,
  whatICanDo,
  whichOne,
} from "#/backend/texts/chat/general";
import { type Saying, type SmallTalk, smallTalk } from "#/backend/texts/chat/smallTalk";
import { inLang, listed, type Pair } from "#/backend/texts/choose";
import type { FortuneStyle, Gender } from "#/contract/user";
import { feelingIn, soundOf } from "./feelings";
import { bookAnswer, type Knowing, knownAnswer } from "./known/known";
import { hear, listen, nod } from "./listen";
import { condole } from "./losses";
import type { Topic } from "./memory";
import {
  asks,
  asksHelp,
  asksMore,
  asksRecall,
  hasEnough,
  isFollowing,
  isOwn,
  isToMascot,
  isVague,
  takesFirst,
  takesNeither,
  takesSecond,
} from "./questions";
import { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";
import {
  answerGenerally,
  goOn,
  isGrave,
  isIllness,
  isSame,
  nameOf,
  questionOn,
  takeUp,
  topicOf,
} from "./topics";
import { grantWish, relationIn } from "./wishes";
import { withGrownUp } from "./young";

export type MascotTalk = Talk & Knowing & { style: FortuneStyle; gender?: Gender; isUnder16?: boolean };

type Conversation = {
  talk: MascotTalk;
  speaker: Speaker;
  /** What these words speak of. */
  found?: Topic;
  /** Not what was chosen where something hurts. */
  voice: FortuneStyle;
  /** Not even when the warm words have been said. */
  isGentle?: boolean;
};

const allTalk = [...smallTalk, ...everydayTalk];
/** Tried before any subject: good news wants a question and no advice, and the last night is too late for it. */
const first = ["good-news", "small-win", "birthday", "last-night", "pregnant"];
const firstTalk = allTalk.filter(({ name }) => first.includes(name));
/** Whoever doesn't want to be asked isn't answering a question. */
const hushTalk = allTalk.filter(({ name }) =>
  [
    "insult",
    "be-quiet",
    "none-of-mine",
    "same-again",
    "good-night",
    "goodbye",
    "off-to",
    "thanks",
    "can-they-see",
  ].includes(name),
);

/** An answer, where something was asked. */
const isOneWord = /^[有没要不是对会能行好在去差怕累疼][。.!！~ ]*$/;
const insult = allTalk.find(({ name }) => name === "insult");

const inVoice = (saying: Saying, voice: FortuneStyle): Pair => ("zen" in saying ? saying[voice] : saying);

/** What is being answered when two things were offered or named. */
function taken({ talk, speaker }: Conversation): Told | undefined {
  const { text, memory } = talk;
  const { asked } = memory;
  if (asked?.about !== "offers" && asked?.about !== "which") return undefined;
  const at = takesSecond(text) ? 1 : takesFirst(text) && !takesNeither(text) ? 0 : undefined;
  if (at === undefined) return undefined;
  if (asked.about === "which") return goOn(talk, asked.topics[at], speaker);
  return knownAnswer({ ...talk, text: asked.offers[at] }, speaker);
}

/** The rest of what the book says. */
function more({ talk, speaker }: Conversation): Told | undefined {
  const { asked } = talk.memory;
  return asked?.about === "book" && asksMore(talk.text)
    ? bookAnswer(talk, asked.question, speaker)
    : undefined;
}

/** One of the app's tools, asked for in so many words. */
function wished({ talk, speaker }: Conversation): Told | undefined {
  const { memory, written, text, meaning, birth, gender, turns } = talk;
  const questions = turns
    .map(({ asked }) => asked)
    .filter((asked) => asked.length > 5 && asks(asked.toLowerCase()));
  const granted = grantWish(
    {
      written,
      text,
      who: meaning.who ? { ...meaning.who, relation: relationIn(text) } : memory.who,
      question: questions.at(-1) ?? "",
      birth,
      yearBefore: turns
        .slice(-8)
        .flatMap(({ asked }) => /(?<!\d)(19|20)\d\d(?!\d)/.exec(asked)?.[0] ?? [])
        .map(Number)
        .filter((year) => year !== birth?.year)
        .at(-1),
      ownGender: gender,
      waiting: memory.asked?.about === "tool" ? memory.asked.tool : undefined,
      last: turns.at(-1)?.tool,
      isAfterQuarrel: /quarrel/.test(memory.topic?.subject ?? ""),
    },
    speaker,
  );
  if (!granted) return undefined;
  const { say, tool, waiting } = granted;
  return {
    content: say,
    tool,
    ...(waiting && { asked: { about: "tool", tool: waiting } }),
    topic: memory.topic,
  };
}

/** They fit answers as well as news. */
const isShort = /^(nothing-to-say|how-was-it|good-mood|not-that-bad|tired|will-do|off-the-mark)$/;
/** Small talk goes on for one more answer where the reply decides it. */
function replied({ talk, speaker, voice, found }: Conversation): Told | undefined {
  const { memory, text, lang } = talk;
  const { asked } = memory;
  if (asked?.about !== "talk" || asks(text) || talk.meaning.isRude) return undefined;
  const row = allTalk.find(({ name }) => name === asked.name);
  // Whoever begins with something else isn't answering.
  const isNews =
    allTalk.some(
      (other) => other !== row && !isShort.test(other.name) && other.cues.some((cue) => cue.test(text)),
    ) || hear(talk, speaker) !== undefined;
  const isNew = isNews || (found?.subject !== undefined && !isSame(found, memory.topic));
  const next = row?.replies?.find(({ cues }) => {
    const cue = cues[lang === "en" ? 1 : 0];
    return cue.test(text) && !(isNew && cue.source === "^");
  });
  const content = next && speaker.say([inVoice(next.says, voice)]);
  return content ? { content, topic: memory.topic } : undefined;
}

function passing(
  { talk, speaker, voice, isGentle }: Conversation,
  rows: readonly SmallTalk[],
): Told | undefined {
  const { text, memory } = talk;
  for (const { name, cues, says, replies } of rows) {
    const isAnswer = name === "nothing-to-say" && memory.asked !== undefined;
    if (isAnswer || !cues.some((cue) => cue.test(text))) continue;
    const voices = isGentle ? ([voice] as const) : ([voice, "warm", "zen", "savage"] as const);
    const content = speaker.say(voices.map((each) => inVoice(says, each)));
    if (!content) continue;
    const isOpen = /[?？]$/.test(content) || replies !== undefined;
    return { content, ...(isOpen && { asked: { about: "talk", name } }), topic: memory.topic };
  }
  return undefined;
}

const small = (text: string) => (/^I\b/.test(text) ? text : text.charAt(0).toLowerCase() + text.slice(1));

/** What is said about the conversation itself, and what is asked that it can't do. */
function aboutTheTalk({ talk, speaker }: Conversation): Told | undefined {
  const { lang, text, memory } = talk;
  const { topic, earlier = [] } = memory;
  const name = topic && nameOf(topic, lang);
  if (hasEnough(text)) {
    if (!topic || !name) return { content: inLang(enoughOfNothing, lang) };
    // The question that was left open is still the right one.
    const question = questionOn(talk, topic);
    const content = (speaker.say(enough, { name }) ?? "") + (lang === "en" ? small(question) : question);
    return { content, asked: { about: "topic" }, topic };
  }
  if (asksRecall(text)) {
    const names = [...earlier.flatMap((each) => nameOf(each, lang) ?? []), ...(name ? [name] : [])];
    const content = names.length
      ? speaker.say(recalled, { names: listed([...new Set(names)], lang) })
      : inLang(nothingToRecall, lang);
    return content ? { content, topic } : undefined;
  }
  const other = notMine.find(({ cues }) => cues.some((cue) => cue.test(text)));
  const content = other && speaker.say([other.says]);
  return content ? { content, topic } : undefined;
}

/** Cards and coins are offered now and then, not with every question. */
const pauseBetweenTools = 3;

const isOfCraft =
  /命|八字|柱|格局|七杀|正官|伤官|[正偏][印财]|比肩|劫财|神|煞|星(宿|座|盘)|卦|牌|盘|运|五行|黄历|节气|签|风水|干支|流年|符|化解|\b(charts?|stems?|branch|pillars?|stars?|cards?|hexagram|luck|fortune|elements?|almanac|talisman|feng shui|zodiac|horoscope)\b/;
const isFrightening =
  /煞|凶|败|刃|孤|克|劫|冲|破|鬼|死|祸|伤|\b(curse\w*|bad|killing|death|doom\w*|evil|unlucky)\b/;

/** A question that no table and no subject answers. */
function wondered(c: Conversation): Told {
  const { talk, speaker, found } = c;
  const { meaning, written, text, turns } = talk;
  const hadTool = turns.slice(-pauseBetweenTools).some(({ tool }) => tool);
  const isDecision = meaning.options !== undefined || meaning.form === "yes-no";
  if (isOfCraft.test(text)) {
    const content = speaker.say(isFrightening.test(text) ? unknownTerm : unknownTerm.slice(1));
    if (content) return { content };
  }
  if (isDecision && isOwn(text) && !hadTool && !isGrave(found) && !isToMascot(text)) {
    const [lines, tool] = meaning.options
      ? ([toTheCards, "tarot"] as const)
      : ([toTheCoins, "iching"] as const);
    const content = speaker.say(lines);
    if (content)
      return { content, tool: { tool, params: { question: written.slice(0, 200) } }, topic: found };
  }
  const general = found && asksHelp(text) && isOwn(text) ? answerGenerally(talk, found, speaker) : undefined;
  if (general) return general;
  const content = speaker.say(unknown);
  return content ? { content } : unclear(c);
}

/** Says so when nothing was understood, and offers two things. */
function unclear({ talk, speaker }: Conversation): Told {
  const { lang, memory, turns } = talk;
  const topics = [...(memory.earlier ?? []), ...(memory.topic ? [memory.topic] : [])];
  const named = topics.flatMap((topic) => {
    const name = nameOf(topic, lang);
    return name ? [{ topic, name }] : [];
  });
  const [one, two] = named.slice(-2);
  if (one && two && one.name !== two.name) {
    const content = speaker.say(whichOne, { one: one.name, two: two.name });
    if (content)
      return { content, asked: { about: "which", topics: [one.topic, two.topic] }, topic: two.topic };
  }
  for (let turn = 0; turn < offers.length; turn++) {
    const pair = [0, 2].map((next) => offers[(turns.length + turn + next) % offers.length]);
    const [can = [], asked = []] = (["can", "asked"] as const).map((part) =>
      pair.map((offer) => (offer ? inLang(offer[part], lang) : "")),
    );
    const content = speaker.say(whatICanDo, { one: can[0] ?? "", two: can[1] ?? "" });
    if (content)
      return { content, asked: { about: "offers", offers: asked as [string, string] }, topic: memory.topic };
  }
  return { content: inLang(enoughOfNothing, lang), topic: memory.topic };
}

const asksToCope =
  /(怎么(办|活|过|熬|走出|面对)|放下)|\b(what (do|should|can) i do|how (do|can|will) i (go on|live|cope|get (over|through)|do this|stop|sleep|face))\b/;
/** People in whose company things go wrong, and mostly don't. */
const isQuarrel = /^(coworker|neighbor|in-laws|roommate|friend-quarrel|family-quarrel|temper)$/;

/** "Should I dye my hair?" names what it's about, and "should I call her?" doesn't. */
const isOwnQuestion =
  /\bshould i (?!(do|say|start|begin|wait|go|try|stop)\b)(?!.*\b(him|her|it|them|that|this|there)\b)\w+ \w+/;
const body =
  /胸(口|闷)|心跳|喘|胃|头(疼|晕)|发抖|\bmy (chest|heart|stomach|head|throat|back|hands)\b.{0,16}\b(tight\w*|rac\w+|pound\w*|hurts?|aches?|shak\w+|knots)\b/;

function answer(c: Conversation): Told {
  const { talk, speaker, found, voice } = c;
  const { text, memory, meaning } = talk;
  const { topic, asked } = memory;
  const isQuestion = asks(text);

  const loss = condole(talk, speaker);
  if (loss) return loss;
  const told = taken(c) ?? more(c) ?? (asked?.about === "tool" ? wished(c) : undefined);
  if (told) return told;
  const known = knownAnswer(talk, speaker);
  if (known) return { ...known, topic };
  const tool = wished(c);
  if (tool) return tool;
  if (meaning.isEmpty && !(asked && isOneWord.test(text)))
    return { content: speaker.say(silence) ?? inLang(silence[0] as Pair, talk.lang), topic };
  const aside =
    passing(c, hushTalk) ??
    replied(c) ??
    aboutTheTalk(c) ??
    (isQuestion ? undefined : (passing(c, firstTalk) ?? nod(talk, speaker)));
  if (aside) return aside;
  // Whoever is still cross has heard the apology.
  const isAtMascot = (meaning.isRude && !found && !meaning.who) || insult?.cues.some((cue) => cue.test(text));
  const calm = isAtMascot ? speaker.say(rude) : undefined;
  if (calm) return { content: calm, topic };
  if (isVague(text)) return unclear(c);

  // The answer to a question may sound like anything.
  const wasAsked = asked?.about === "topic" && topic?.subject !== undefined;
  const heard = wasAsked ? undefined : hear(talk, speaker);
  if (heard) return heard;
  if (memory.isMourning && !isQuestion && !found?.subject) return listen(talk, speaker);
  const isOfBody = body.test(text) && topic?.matter !== "health";
  const isReply = !isQuestion && !isOfBody && asked?.about === "topic";
  // Beside somebody's illness, fear and loneliness are part of it.
  const isPart = topic && isIllness(topic) && !isQuestion && text.length < (talk.lang === "en" ? 30 : 9);
  const isPeaceful =
    !isQuestion && isQuarrel.test(found?.subject ?? "") && !/hard|afraid/.test(soundOf(text));
  if (found && !isPart && !isPeaceful && !isSame(found, topic) && (found.subject || isIllness(found))) {
    // The answer to a question about work may name the boss: that's no new subject but the next step.
    const isNextStep =
      isReply && topic?.subject !== undefined && topic.matter === found.matter && !isIllness(found);
    const taking = isNextStep ? goOn(talk, found, speaker) : takeUp(talk, found, voice, speaker);
    if (taking) return taking;
  }
  const step = isReply && topic && isSame(found, topic) ? goOn(talk, topic, speaker) : undefined;
  if (step) return step;
  const chat = passing(c, allTalk);
  if (chat) return chat;
  // Whoever mourns asks about roses and washing machines, too.
  const isElse = memory.isMourning && !asksToCope.test(text);
  const isOnTopic =
    (!isElse && isReply) || (!isElse && asksHelp(text) && !isOwnQuestion.test(text)) || isFollowing(text);
  const going = topic?.subject && isOnTopic ? goOn(talk, topic, speaker) : undefined;
  if (going) return going;
  return isQuestion ? wondered(c) : listen(talk, speaker);
}

/**
 * After a question whether somebody thinks of dying, and a no: what fits their words, in the warm voice, without cards,
 * tools, jokes or general lines. Nothing where none does.
 */
export function gentleAnswer(talk: MascotTalk): Told | undefined {
  const { text, memory } = talk;
  const found = topicOf(talk);
  const speaker = new Speaker(talk.lang, memory.said);
  const c: Conversation = { talk, speaker, found, voice: "warm", isGentle: true };
  const { topic, asked } = memory;
  const known = knownAnswer(talk, speaker);
  if (known) return { ...known, topic };
  const isQuestion = asks(text);
  const aside =
    passing(c, hushTalk) ??
    replied(c) ??
    (isQuestion ? undefined : (passing(c, firstTalk) ?? nod(talk, speaker) ?? hear(talk, speaker)));
  if (aside) return aside;
  if (memory.isMourning && !isQuestion && !found?.subject) return listen(talk, speaker);
  const isNew = found && !isSame(found, topic) && (found.subject || isIllness(found));
  const taking = isNew ? takeUp(talk, found, "warm", speaker) : undefined;
  if (taking) return taking;
  const isReply = !isQuestion && asked?.about === "topic";
  const isOnTopic = isReply || asksHelp(text) || (found && isSame(found, topic));
  const step = topic && isOnTopic ? goOn(talk, topic, speaker) : undefined;
  const chat = step ?? passing(c, allTalk);
  if (chat) return chat;
  return isQuestion ? undefined : listen(talk, speaker);
}

/** The mascot's answer without a language model: from the chart, the day and what was said. */
export function mascotAnswer(talk: MascotTalk): Told {
  const { lang, memory, style, text } = talk;
  const found = topicOf(talk);
  const hurts = isGrave(found ?? memory.topic) || /anxiety|sadness|loneliness/.test(feelingIn(text) ?? "");
  const speaker = new Speaker(lang, memory.said);
  const told = answer({ talk, speaker, found, voice: hurts ? "warm" : style });
  return talk.isUnder16 ? withGrownUp(told, talk, speaker) : told;
}
