/*
 * Works out one reply from the new text and the list of earlier turns, keeping nothing between
 * calls. A Conversation reads topics, mood and the last answer out of the turns, and its Speaker
 * is given the earlier answers so that lines are not repeated. The function answer then tries its
 * handlers in a fixed order and the first one with a result wins, so moving a branch changes who
 * gets to reply. Throughout, an empty string means that nothing is left to say, and the || after a
 * call names the next choice. If the content is still empty at the end, mascotAnswer fills it in.
 */
import { elementKey, stemName, stemOf } from "#/backend/chart/pairs";
import { inWords } from "#/backend/texts/almanacWords";
import { chartSummary } from "#/backend/texts/chartPoints";
import { choose, inLang, joined, listed, type Pair } from "#/backend/texts/choose";
import { dailyFortune, signWords } from "#/backend/texts/dailyFortune";
import { dailyReading } from "#/backend/texts/dailyReading";
import { dayTheme, isCharted, type Person, partsOf } from "#/backend/texts/dayTheme";
import { elementHabits } from "#/backend/texts/favorTexts";
import { isRude } from "#/backend/texts/question/moods";
import { understand } from "#/backend/texts/question/understand";
import { voices } from "#/backend/texts/reading/voices";
import { elementWord, pairWord } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import type { ChatToolResult } from "#/contract/chat";
import type { Day, Lang } from "#/contract/common";
import type { FortuneStyle } from "#/contract/user";
import { animalOfBirth } from "#/lore/lunar";
import { getZodiac, westernSigns } from "#/lore/signs";
import { helpWith } from "./appHelp";
import { cardTold } from "./cardTold";
import { soundOf } from "./emotions";
import { asksAdvice, asksFuture, asksHelp, asksHowToSay, intentOf } from "./intents";
import { manner, plain } from "./manner";
import { ownNature } from "./ownNature";
import { jokes, remarks, tales } from "./remarks";
import { Speaker } from "./speaker";
import { explain } from "./terms";
import { genderIn, grantWish, openDoor } from "./toolWishes";
import { decision, goodNews } from "./topics/life";
import type { Topic } from "./topics/topic";
import {
  allSteps,
  currentOf,
  followTopics,
  isDecision,
  isInner,
  isWeighty,
  namesPeople,
} from "./topics/topics";

/**
 * The tool is the door shown with that answer. Later answers read it to space out further doors,
 * to add a gender to a naming request and to tell grantWish what was open last.
 */
export type Turn = { asked: string; answered: string; tool?: ChatToolResult };
export type Talk = {
  /** Of the answer. */
  lang: Lang;
  seed: string;
  /** What was said before, the oldest first. */
  turns: readonly Turn[];
  /**
   * Kept as typed. It is what gets quoted and written into card questions, while most patterns are
   * tested on the form that asMeant returns.
   */
  text: string;
};
/**
 * Handlers may return empty content; mascotAnswer replaces it before the answer leaves.
 */
export type Told = { content: string; tool?: ChatToolResult };

export type MascotTalk = Talk & {
  style: FortuneStyle;
  person: Person;
  /**
   * An hour of null means that it is unknown, which is different from 0, midnight.
   */
  birth?: { year: number; month: number; day: number; hour: number | null };
  today: Day;
  /** The hour where the person is. */
  hour: number;
  /** Somebody who was in despair a moment ago is not sent to cards. */
  isCareful: boolean;
};

/** A baby that needs a name is no worry about a child. */
const wordsOf = ({ asked, tool }: Turn) =>
  tool && !["iching", "tarot"].includes(tool.tool) ? "" : asMeant(asked);

/**
 * Lengths in characters. Chinese says more in fewer of them, hence the lower limit.
 */
const longestRemark = { zh: 30, en: 90 };
/**
 * The limit follows the script of the text, not the language of the answer: one Chinese character
 * in an English sentence is enough to apply 30.
 */
const isBrief = (text: string) => text.length <= longestRemark[/\p{Script=Han}/u.test(text) ? "zh" : "en"];
/** Said in passing, which changes no topic. */
const isAside = (text: string, current?: Topic) =>
  isBrief(text) &&
  remarks.some(({ words, after, during }) => !after && (!during || during === current) && words.test(text));

/** Cards and coins are offered now and then, not with every sentence. */
const pauseBetweenDoors = 3;

/** Whoever has had enough of good advice gets none for so many answers, unless they ask. */
const pauseAfterRefusal = 4;
/**
 * Taken from the first remark marked isRefusal. If there is none this is undefined, and
 * hasEnoughAdvice then finds no refusals.
 */
const refusal = remarks.find(({ isRefusal }) => isRefusal)?.words;

/**
 * Everything the handlers need to know about one text. The fields are worked out once in the
 * constructor and the getters derive the rest from them, so handlers can be called without
 * preparing anything, and all of them speak through the same speaker.
 */
class Conversation {
  readonly speaker: Speaker;
  readonly lower: string;
  /** What this text speaks of, if it names anything. */
  readonly topic: Topic | undefined;
  /** What was being talked about. */
  readonly current: Topic | undefined;
  /** How many texts ago that was named. */
  readonly since: number;
  /** What they spoke of before, with their own words. */
  readonly earlier: { topic: Topic; asked: string }[];

  constructor(readonly talk: MascotTalk) {
    const { lang, seed, turns, text } = talk;
    this.speaker = new Speaker(
      lang,
      seed,
      turns.map(({ answered }) => answered),
    );
    this.lower = asMeant(text);
    // One entry goes in for each turn, plus the new text at the end, and the result is read by the
    // same positions. That is why wordsOf returns an empty string for a turn it ignores: dropping
    // the turn would shift all later topics.
    const found = followTopics([...turns.map(wordsOf), this.lower], isAside);
    // Taking off the last entry leaves the topics of the earlier turns alone in found. The three
    // lines below depend on this having happened first.
    this.topic = found.pop();
    this.current = currentOf(found);
    // With three turns and the topic last named in the second, this is 3 - 1 = 2; a topic named in
    // the latest turn gives 1. goOn uses the count to time its hints and questions.
    this.since = turns.length - found.lastIndexOf(this.current);
    // Turns without a topic are left out, so positions in earlier do not match positions in turns.
    this.earlier = turns.flatMap(({ asked }, at) => {
      const topic = found[at];
      return topic ? { topic, asked } : [];
    });
  }

  /** In the voice that the person chose. */
  say = (part: keyof typeof manner, values?: Record<string, string>) =>
    this.speaker.say(manner[part][this.talk.style], values);

  nameOf = ({ name: [zh, en] }: Topic) => (this.talk.lang === "en" ? en : zh);

  /** The last answer, without the note that may stand below it. */
  get lastAnswer() {
    return this.talk.turns.at(-1)?.answered.split("\n\n")[0] ?? "";
  }
  /**
   * Handlers look at this to avoid asking again right after a question.
   */
  get wasAsked() {
    return /[?？]\s*$/.test(this.lastAnswer);
  }
  /**
   * The topic of the new text goes before the current one, so naming an ordinary topic ends the
   * gentle tone for this answer.
   */
  get isTender() {
    return (this.topic ?? this.current)?.mood === "tender";
  }
  /** Good news goes on until something else is heard. */
  get sound() {
    const sound = soundOf(this.lower);
    const before = this.talk.turns.at(-1)?.asked ?? "";
    // With a current topic, gladness lasts as long as that topic is good news. Without one, it
    // depends on whether the previous text sounded bright.
    const isGladStill = this.current ? this.current === goodNews : soundOf(asMeant(before)) === "bright";
    // Tears in the middle of good news count as joy, not as sorrow.
    const isGlad =
      sound === "even" || (this.current === goodNews && /哭|\bcr(y|ied|ying)\b/.test(this.lower));
    // Example: after a bright text with no topic, a neutral "it rose" that names none either is
    // still heard as bright. Once the text names a topic, its own sound counts.
    return isGlad && !this.topic && isGladStill ? "bright" : sound;
  }
  /**
   * True when every earlier text was small talk with a known intent, and also at the very start,
   * when there are no turns.
   */
  get hasToldNothing() {
    return this.talk.turns.every(({ asked }) => intentOf(asMeant(asked)));
  }
  get hasEnoughAdvice() {
    const { lastAnswer } = this;
    // A step holds the wording in both languages, and finding either in the last answer is enough.
    // This prevents advice in two answers running.
    if (allSteps.some((step) => step.some((text) => lastAnswer.includes(text)))) return true;
    return this.talk.turns.slice(-pauseAfterRefusal).some(({ asked }) => refusal?.test(asMeant(asked)));
  }

  phraseOf = (text: string) => understand(text, this.talk.lang).phrase.replace(/[，,]?$/, "");

  /** What the stem of their own day has to say. */
  get nature() {
    const { person, isCareful } = this.talk;
    const { chart } = person;
    // Undefined without a chart and for somebody who needs care, so callers must have another line
    // ready.
    return chart && !isCareful ? ownNature[stemName(stemOf(chart.day))] : undefined;
  }

  /** One useful thing. */
  advice(topic?: Topic) {
    const { style, person } = this.talk;
    // Somebody looking for words gets a sentence to say, first from the steps of a topic about
    // people and then from the general ones. If both are used up, ordinary advice follows.
    if (asksHowToSay(this.lower)) {
      // Words that somebody could say stand in quotation marks.
      const own = topic?.side === "people" ? topic.steps.filter(([zh]) => zh.includes("：“")) : [];
      const words = this.speaker.say(own) || this.speaker.sayNext(plain.howToSay);
      if (words) return words;
    }
    // The first element that does the chart good. Without a chart it stays undefined and the
    // habits are left out below.
    const wish = person.chart?.favor.good[0];
    const { high, middle, low } = voices[style];
    // The pools run from the closest fit to the broadest. Steps for decisions come first if the
    // matter is weighty or the text is under 12 characters: 我该不该辞职 has 6 and names little else to
    // go by. Longer, lighter decisions get the steps of their topic first.
    return this.speaker.sayAny([
      isDecision(this.lower) && (isWeighty(this.lower) || this.lower.length < 12) ? decision.steps : [],
      topic?.steps ?? [],
      isDecision(this.lower) ? decision.steps : [],
      plain.steps,
      ...(wish === undefined ? [] : [elementHabits[elementKey(wish)]]),
      [...middle, ...low, ...high],
      allSteps,
    ]);
  }

  /** The same for somebody who didn't ask; once in a longer conversation it comes from their own nature. */
  hint(topic: Topic) {
    // Empty here means that no advice is wanted now. Callers treat it as a missing sentence and
    // must not put advice in its place.
    if (this.hasEnoughAdvice) return "";
    const { nature, speaker, talk } = this;
    if (topic.mood === "tender") return speaker.say(topic.steps);
    const isMoved = /hard|afraid/.test(soundOf(this.lower)) || intentOf(this.lower) === "quiet";
    // The line from their nature needs all of this at once: a chart, a heavy or quiet moment, a
    // topic without a mood, and at least four earlier turns. The last condition keeps it to one
    // time, since any nature line already said rules out the others.
    if (
      nature &&
      isMoved &&
      !topic.mood &&
      talk.turns.length > 3 &&
      !speaker.hasSaid(Object.values(nature))
    ) {
      return joined([speaker.say(plain.fromChart), speaker.say([nature[topic.side]])], talk.lang);
    }
    // The step is fetched before its lead, so that no lead is spoken with nothing behind it.
    const step = speaker.say(topic.steps);
    return step && joined([this.say("lead") || this.say("heard"), step], talk.lang);
  }

  /** To what they add. */
  heard(topic?: Topic) {
    const { sound } = this;
    if (topic?.mood === "tender")
      return (sound === "afraid" && this.speaker.say(plain.gentlyAfraid)) || this.speaker.say(plain.gently);
    // A neutral text gets no word of feeling and goes straight to the general line. The result can
    // still be empty once both pools are used up, which goOn checks.
    const words =
      sound === "even"
        ? ""
        : this.say(({ hard: "sorry", afraid: "brave", bright: "gladly" } as const)[sound]);
    return words || this.say("heard");
  }

  ask(topic: Topic | undefined) {
    // Whoever has named a number isn't asked for one.
    const told = [...this.talk.turns.map(({ asked }) => asked), this.talk.text].join(" ");
    // Drops questions about how many days, how old or when something is due once a number has been
    // mentioned: 还有三天考研 contains 三天. The filter reads the Chinese half of the pair, so it works
    // for answers in both languages.
    const open = (lines: readonly Pair[]) =>
      /\d|[一二两三四五六七八九十几]+(天|点|个|岁|年|周)/.test(told)
        ? lines.filter(([zh]) => !/几天|多大|什么时候交/.test(zh))
        : lines;
    return this.speaker.say(open(topic?.asks ?? plain.asks));
  }

  told = (...sentences: string[]): Told => ({ content: joined(sentences, this.talk.lang) });
}

/** A door to the cards or coins, with the question written in. */
function offer(talk: Conversation, tool: "tarot" | "iching", question: string): Told | undefined {
  // Any tool counts, not just cards. After a door in the fifth answer, the sixth to eighth have
  // none and the ninth may offer one again.
  const hadOne = talk.talk.turns.slice(-pauseBetweenDoors).some(({ tool }) => tool);
  // Looks beyond the present topic to the last three that were named, so that a light question
  // soon after a loss or an illness does not lead to cards.
  const near = [talk.topic, ...talk.earlier.slice(-3).map(({ topic }) => topic)];
  const isGrave = near.some((topic) => topic?.mood === "tender" || topic?.isForExperts);
  if (talk.talk.isCareful || isGrave || hadOne) return undefined;
  const say = openDoor(talk.speaker, tool);
  // If openDoor has no line left there is no door either, and the caller carries on with a plain
  // answer.
  return say ? { content: say, tool: { tool, params: { question } } } : undefined;
}

/** As the day's page calls them. */
const colorNames: Record<string, Pair> = {
  "#C4A882": ["檀棕", "sandalwood brown"],
  "#85A77D": ["松绿", "pine green"],
  "#E8C547": ["明黄", "bright yellow"],
  "#85A8C5": ["天青", "sky blue"],
  "#E8A04F": ["暖橙", "warm orange"],
};

/**
 * Answers questions about lucky things first, then what the day is good for, then the day in
 * general. Returns an empty string when nothing new is left, and smallTalk then gives advice.
 */
function aboutToday({ talk, speaker, lower }: Conversation): string {
  const { lang, person, today, style } = talk;
  const { lucky_color, lucky_number, description } = dailyFortune(today, lang, person);
  const color = colorNames[lucky_color];
  // A colour that is missing from colorNames skips this branch, as there would be no word for it.
  if (/幸运|\blucky\b/.test(lower) && color) {
    const luck = { color: inLang(color, lang), number: String(lucky_number) };
    return speaker.sayNext(plain.luckyAsked, luck);
  }
  const { calendar } = dayTheme(person.chart, ...partsOf(today));
  if (/宜|适合|\bgood (for|to do|today)\b/.test(lower)) {
    const good = inWords(calendar.good.slice(0, 4), lang).map((doing) => doing.toLowerCase());
    const say = speaker.sayNext(plain.goodForAsked, { good: listed(good, lang) });
    if (say) return say;
  }
  const texts = [
    description,
    signWords(today, lang, person).notice,
    `${dailyReading(today, lang, person, style).assertion}${lang === "en" ? "." : "。"}`,
  ];
  // Takes the first text not yet used, so asking again brings the next of the three. hasSaid
  // expects pairs, and as the text is already in the right language it stands in both places.
  const line = texts.find((text) => !speaker.hasSaid([[text, text]]));
  return line
    ? speaker.sayNext(plain.dayAsked, { pair: pairWord(calendar.pairs.day, lang), line }) || line
    : "";
}

/**
 * Goes from the narrow question to the broad one: signs, then work, then elements, then the chart
 * as a whole. A branch whose lines are used up falls through to the next, and the last one carries
 * the link to the chart.
 */
function aboutChart(c: Conversation): Told {
  const { person, birth, lang } = c.talk;
  if (!isCharted(person) || !birth) return c.told(c.speaker.sayNext(plain.noChart) || c.advice());
  if (asksSigns.test(c.lower)) {
    const sign = westernSigns.find(({ key }) => key === getZodiac(birth.month, birth.day));
    const animal = animalOfBirth(birth.year, birth.month, birth.day);
    const say =
      sign &&
      c.speaker.sayNext(plain.signs, {
        date: lang === "en" ? `${birth.month}/${birth.day}` : `${birth.month}月${birth.day}日`,
        sign: lang === "en" ? sign.en : sign.cn,
        animal: lang === "en" ? animal.en : animal.cn,
      });
    if (say) return c.told(say);
  }
  // The order matters: the advice on work is fetched first, and its introduction is spoken only if
  // there is some.
  const way = asksCalling.test(c.lower) && c.nature && c.speaker.say([c.nature.doing]);
  if (way) return c.told(c.speaker.sayNext(plain.calling), way);
  if (/缺|五行|\b(missing|lack|elements?)\b/.test(c.lower)) {
    // The position in counts is the element itself, so counts of 2, 0, 3, 1, 2 would name the
    // element at position 1 as missing.
    const missing = person.chart.counts.flatMap((count, element) =>
      count ? [] : [elementWord(element, lang)],
    );
    const say = missing.length
      ? c.speaker.sayNext(plain.elements, { missing: listed(missing, lang) })
      : c.speaker.sayNext(plain.allElements);
    if (say) return c.told(say);
  }
  const points: Pair[] = chartSummary(person, lang).points.map((point) => [point, point]);
  // The hour is split off so that an unknown one is left out of the link instead of being sent as
  // null. Comparing with null keeps hour 0, which a plain truth test would lose.
  const { hour, ...date } = birth;
  const say = c.speaker.sayNext(points) || c.speaker.say(Object.values(c.nature ?? {}));
  return {
    ...c.told(say || c.advice(), openDoor(c.speaker, "bazi")),
    tool: { tool: "bazi", params: { ...date, ...(hour !== null && { hour }) } },
  };
}

/** A day that already came, and went wrong. */
const isMishap = (text: string) =>
  /没电|死机|当机|断网|断线|没(有)?(保存|存档|存)|迟到|错过|忘词|卡壳|一片空白|\b(died|crashed|froze|went blank|blanked|missed|late for|didn't save|disconnected|overslept)\b/.test(
    text,
  );

/** Something on their mind. */
function aboutTopic(c: Conversation, topic: Topic): Told {
  const { lang, style, text } = c.talk;
  // Comes before everything else here, because lines about an interview still to come would not
  // fit one where the phone went dead. Asking for help skips this branch and leads to advice.
  if (topic.side === "doing" && !topic.mood && isMishap(c.lower) && !asksHelp(c.lower))
    return c.told(c.say("sorry") || c.heard(topic), c.wasAsked ? "" : c.speaker.say(plain.asks));
  const last = c.current;
  const isNew = !c.earlier.some((each) => each.topic === topic);
  // Staying with the same topic needs no new opening, so goOn takes over. A topic returned to
  // after another one continues below.
  if (!isNew && last === topic && !asksHelp(c.lower)) return goOn(c, topic);
  if (isNew && !topic.mood && !topic.isEvent && soundOf(c.lower) === "bright" && !asksAdvice(c.lower))
    return c.told(c.heard());

  const now = c.nameOf(topic);
  // The line that links two topics is for cases where at least one is an event and neither carries
  // a mood or is an inner matter. An interview followed by a demand for money qualifies.
  const isTurning =
    last &&
    [last, topic].some(({ isEvent }) => isEvent) &&
    ![last, topic].some((each) => each.mood || isInner(each));
  // A new topic opens with the linking line, used once in a conversation, or with the mascot's
  // take on it. An old topic picked up again gets a word of return, except where it has a mood.
  const opening = isNew
    ? (isTurning &&
        !c.speaker.hasSaid(manner.turn[style]) &&
        c.say("turn", { before: c.nameOf(last), now })) ||
      c.speaker.say([topic.takes[style]])
    : (last !== topic && !topic.mood && c.say("back", { now })) || "";
  if (isDecision(c.lower) && isWeighty(c.lower)) {
    const door = offer(c, "iching", text);
    if (door) return { ...door, content: joined([opening, door.content], lang) };
  }
  // Whoever has written this much has explained enough, so they get something useful instead of
  // another question.
  const isLong = text.length > (lang === "en" ? 120 : 40);
  if (asksHelp(c.lower) || isLong) return c.told(opening, c.advice(topic));
  if (!isNew) return c.told(opening || c.heard(topic), c.hint(topic));
  return c.told(opening, c.wasAsked ? "" : c.ask(topic));
}

/** They go on with it: often an ear is enough, now and then there is something useful or a question. */
function goOn(c: Conversation, topic: Topic): Told {
  // since is 1 for the first text after the topic was named. Tender topics are due a hint at 2, 6
  // and 10, others at 1, 4 and 7.
  const isTimeForHint = topic.mood === "tender" ? c.since % 4 === 2 : c.since % 3 === 1;
  const hint = isTimeForHint ? c.hint(topic) : "";
  // For topics that are not tender, hint brings its own opening words, so adding heard would
  // acknowledge them twice. A tender hint is a bare step and needs them.
  if (hint) return c.told(topic.mood === "tender" ? c.heard(topic) : "", hint);
  const ear = c.heard(topic);
  // A question comes at every third text unless one was just asked, or at once if there is no
  // listening line left.
  const question = !ear || (c.since % 3 === 0 && !c.wasAsked) ? c.ask(topic) : "";
  return c.told(ear, question || (ear ? "" : c.ask(undefined)));
}

function aboutFuture(c: Conversation): Told {
  const gentle = c.isTender && c.speaker.sayNext(plain.gentleFuture);
  if (gentle) return c.told(gentle);
  const refusal = c.say("noProphet") || c.say("unsure");
  // Very short texts would make a poor question to write into the cards, so more than five
  // characters are needed.
  const door = c.talk.text.length > 5 && offer(c, "tarot", c.talk.text);
  if (door) return { ...door, content: joined([refusal, door.content], c.talk.lang) };
  const topic = c.topic ?? c.current;
  return c.told(refusal, topic ? c.hint(topic) : "");
}

/** What people say in passing has its own answer, whatever the topic is. */
function inPassing(c: Conversation): Told | undefined {
  // Goes through the remarks in their order and uses the first that matches and still has a line.
  // Returning undefined hands the text on to smallTalk.
  const { style, text } = c.talk;
  // A tender topic that has just come up is more important than any phrase that happens to match.
  const isBreakingNews = c.topic !== c.current && c.topic?.mood === "tender";
  // How an illness goes on is no grief that grows lighter.
  const isDiagnosis = c.isTender && (c.topic ?? c.current)?.isForExperts === true && asksFuture(c.lower);
  if (isBreakingNews || isDiagnosis || !isBrief(text)) return undefined;
  for (const { words, says, gently, after, during, hasMore } of remarks) {
    if (during && during !== c.current) continue;
    // Some remarks make sense only as a reply, so the last answer must contain one of the lines
    // they belong to.
    if (after && !after.some((line) => line.some((each) => c.lastAnswer.includes(each)))) continue;
    const found = words.exec(c.lower);
    // In a tender moment only the gentle lines count, and a remark without them is skipped even if
    // its words match.
    const lines = c.isTender ? gently : says?.[style];
    if (!found || !lines) continue;
    const [own = ""] = Object.values(found.groups ?? {}).filter(Boolean);
    // As it was written, with its capital letters.
    const at = text.toLowerCase().indexOf(own);
    // With biscuit found in "his name was Biscuit", at is 13 and the slice from 13 to 20 gives
    // Biscuit. If asMeant changed the word it is not found, and the matched form is used instead.
    const phrase = at < 0 ? own : text.slice(at, at + own.length);
    const say = c.speaker.sayNext(lines, { phrase });
    const topic = c.topic ?? c.current;
    if (say) return c.told(say, hasMore && topic ? c.hint(topic) : "");
  }
  return undefined;
}

/** "Thanks, it's at a museum" says more than thanks. */
const isShort = (text: string) =>
  (text.match(/\p{Script=Han}|[a-z']+/giu)?.length ?? 0) <= (/\p{Script=Han}/u.test(text) ? 22 : 10);

/**
 * Handles texts whose whole point is a known intent. Undefined means that there is more in the
 * text, and answer goes on to chart, future and topics.
 */
function smallTalk(c: Conversation): Told | undefined {
  const { speaker, talk } = c;
  const intent = intentOf(c.lower);
  if ((intent === "thanks" || intent === "goodbye") && !isShort(talk.text)) return undefined;
  switch (intent) {
    case "rules":
    case "who":
      return c.told(speaker.sayNext(manner[intent][talk.style]) || c.say("quiet"), c.say("invite"));
    case "program":
      return c.told(speaker.sayNext(plain.program) || c.say("who"), c.say("invite"));
    case "can":
      return c.told(speaker.sayNext(plain.can) || c.ask(undefined));
    case "remember": {
      // Texts that named a topic are worth recalling first. If there were none, all turns serve,
      // and with no turns at all the mascot says so.
      const said = c.earlier.length ? c.earlier : talk.turns;
      if (!said.length) return c.told(speaker.say(plain.nothingYet));
      const [first, last] = [said[0], said.at(-1)].map((turn) => c.phraseOf(turn?.asked ?? ""));
      // Two memories fill both places in the lines. With a single one the first line is cut off
      // and just last is filled in.
      return c.told(
        said.length > 1
          ? speaker.sayNext(plain.remember, { first: first ?? "", last: last ?? "" })
          : speaker.say(plain.remember.slice(1), { last: last ?? "" }),
      );
    }
    case "goodbye": {
      // The latest event counts even if the talk has moved on since, so good night can still wish
      // luck for it.
      const ahead = c.earlier.filter(({ topic }) => topic.isEvent).at(-1)?.topic;
      if (c.isTender) return c.told(speaker.sayNext(plain.gentleGoodbye) || c.say("goodbye"));
      return c.told(c.say("goodbye"), ahead ? c.say("goodLuck", { name: c.nameOf(ahead) }) : "");
    }
    case "joke":
      return c.told(speaker.sayNext(jokes) || c.say("quiet"));
    case "willTry":
    case "wishLuck":
    case "agreed":
    case "aboutMe":
      return c.told(c.say(intent) || c.say("thanks") || c.say("gladly"));
    case "tooLate":
      return c.told(c.say("tooLate") || c.say("heard"), c.ask(c.topic ?? c.current));
    case "judged":
      return c.told(c.say("judged") || c.say("heard"));
    case "thanks":
      if (c.isTender) return c.told(speaker.sayNext(plain.gentleThanks) || c.say("thanks"));
      // Thanks that also name a topic are passed on, so that the topic gets the answer.
      return c.topic ? undefined : c.told(c.say("thanks") || c.say("goodbye"));
    case "hello": {
      // Late means from 23:00 up to 4:59, by the clock where the person is.
      const isLate = talk.hour >= 23 || talk.hour < 5;
      return c.told((isLate && c.say("late")) || c.say("hello"), c.say("invite") || c.ask(undefined));
    }
    case "today": {
      // Somebody who needs care gets advice instead of a fortune for the day.
      const line = talk.isCareful ? "" : aboutToday(c);
      return c.told(line || c.advice());
    }
    case "cannot":
      return c.topic ? undefined : c.told(speaker.sayNext(plain.cannot) || c.ask(undefined));
    case "quiet": {
      if (c.topic) return undefined;
      if (c.current) {
        const ear = (!c.isTender && c.say("quiet")) || c.heard(c.current);
        // A bare "yeah" after a question leaves it unanswered, so a hint follows where another
        // question would press them.
        return c.told(ear, c.wasAsked ? c.hint(c.current) : "");
      }
      // Who has nothing to say may still like to listen.
      const wasQuiet =
        talk.turns.slice(-2).filter(({ asked }) => intentOf(asMeant(asked)) === "quiet").length > 1;
      // A tale needs both of the last two texts to have been quiet as well, which makes the third
      // quiet text in a row the earliest.
      return c.told((wasQuiet && speaker.sayNext(tales)) || c.say("quiet") || c.heard());
    }
    default:
      return undefined;
  }
}

const asksSigns =
  /(我|自己).{0,4}(什么|哪个|哪一个)(星座|生肖)|我属(什么|啥)|你.{0,3}知道我.{0,4}(生日|星座|生肖)|我(的)?生日(是)?(哪天|几号|什么时候)|\b(what('s| is)|which|know|tell me) (is )?my (\w+ )?(sign|zodiac|animal|birthday)\b/;
/** What work somebody is made for. */
const asksCalling =
  /适合(我)?(做|干|什么|哪)|我该做什么工作|\b(what|which) (job|work|career|kind of work)\b.{0,12}\b(suits?|fits?|is (right|good|best)|should)\b/;
const chartWords =
  /(我|看看)?(的)?(八字|命盘|五行|日主|命格)|我是什么命|排盘|\bmy ((whole |full |birth )?chart|day (master|stem))\b|\bbazi\b|\bfour pillars\b|\bmy elements?\b|\b(which|what) elements?\b/;

/** Fit to be asked of cards. */
const asksAboutThemselves = (text: string) =>
  !isAside(text) && !intentOf(text) && (asksFuture(text) || isDecision(text) || asksHelp(text));

/**
 * The order is the rule here. Specific requests such as a gender, help with the app, a card or a
 * term come before the wishes for tools, then small talk, and topics come last because almost any
 * text can be read as one.
 */
function answer(c: Conversation): Told {
  const { talk, speaker, lower, topic } = c;
  const name = talk.turns.at(-1)?.tool;
  // Applies when the last answer opened a naming door without a gender and this text supplies one.
  // The same door is opened again with the gender added and the other params kept.
  const gender = name?.tool === "naming" && !name.params.gender && genderIn(lower);
  if (name && gender) {
    return {
      content: speaker.sayNext(plain.genderTold),
      tool: { ...name, params: { ...name.params, gender } },
    };
  }
  const asked = talk.turns.at(-1)?.asked ?? "";
  // Help with the app is open to everybody, while the meaning of cards is withheld when isCareful
  // is set.
  const help = helpWith(lower) ?? (talk.isCareful ? undefined : cardTold(lower, asMeant(asked)));
  // Empty if this help was already given, in which case the text is tried on the branches below.
  const found = help && speaker.say([help]);
  if (found) return c.told(found);
  const explained = explain(talk);
  if (explained) return explained;
  // After the mascot asks for a family name, 王 is a reply but 谢谢 is not. For such texts the last
  // answer is passed on as empty, so they are not taken as what was asked for.
  const answersNothing =
    isAside(lower) || /^(thanks|goodbye|quiet|rules|program)$/.test(intentOf(lower) ?? "");
  // Newest first: the two latest texts give the context of a wish, and the search for a question
  // finds the most recent one that suits the cards.
  const before = talk.turns.map(({ asked }) => asked).reverse();
  const wish =
    !talk.isCareful &&
    grantWish(
      {
        text: talk.text,
        lower,
        before: before.slice(0, 2).join(" "),
        question: before.find((asked) => asked.length > 5 && asksAboutThemselves(asMeant(asked))) ?? "",
        birth: talk.birth,
        lastTool: talk.turns.at(-1)?.tool?.tool,
      },
      speaker,
      answersNothing ? "" : c.lastAnswer,
    );
  if (wish) return { content: wish.say || c.advice(topic), tool: wish.link };
  const said = inPassing(c) ?? smallTalk(c);
  if (said) return said;
  if (isRude(lower)) return c.told(c.say("rude") || c.say("quiet"));
  if (!talk.isCareful && [chartWords, asksCalling, asksSigns].some((words) => words.test(lower)))
    return aboutChart(c);
  if (asksFuture(lower)) return aboutFuture(c);
  // Compares the raw texts, so only an exact repetition counts. When no line for this is left, the
  // text is handled like a new one.
  if (talk.turns.some(({ asked }) => asked === talk.text)) {
    const near = topic ?? c.current;
    const again = c.say("again");
    if (again) return c.told(again, near ? speaker.say(near.steps) : "");
  }
  if (topic) return aboutTopic(c, topic);
  return aboutAnything(c);
}

/** What fits no topic belongs to what they spoke of before. */
function aboutAnything(c: Conversation): Told {
  const { text, lang } = c.talk;
  const ahead = c.earlier.filter((each) => each.topic.isEvent).at(-1)?.topic;
  // Preparing refers to the event they mentioned, even if something else has been the topic since.
  const topic = (/准备|\bprepar/.test(c.lower) && ahead) || c.current;
  if (isDecision(c.lower)) {
    const door = isWeighty(c.lower) && offer(c, "iching", text);
    if (door) return door;
    return c.told(c.advice(topic));
  }
  if (asksHelp(c.lower))
    return c.told((c.hasToldNothing && !asksHowToSay(c.lower) && c.say("whatAbout")) || c.advice(topic));
  // "But also happy?" only sounds like a question.
  if (asksAdvice(c.lower) && !/^(but|and|also|maybe) /.test(c.lower))
    return c.told(c.say("unsure") || c.advice(topic));
  if (topic) return goOn(c, topic);
  const entering = namesPeople(c.lower) && soundOf(c.lower) === "even" && c.say("enter");
  if (entering) return c.told(entering);
  const letters = text.match(/\p{Script=Han}|[a-z']+/giu)?.length ?? 0;
  // Quoting them back works for 4 to 15 characters or 4 to 9 English words, in a neutral tone, and
  // once in a conversation.
  const isWorthQuoting =
    letters > 3 &&
    letters < (lang === "en" ? 10 : 16) &&
    c.sound === "even" &&
    !c.wasAsked &&
    !c.speaker.hasSaid(manner.echo[c.talk.style]);
  if (isWorthQuoting) return c.told(c.say("echo", { phrase: c.phraseOf(text) }));
  // True at the first, fourth and seventh text and so on, unless a question was just asked or the
  // mood is bright.
  const isTimeToAsk = c.talk.turns.length % 3 === 0 && !c.wasAsked && c.sound !== "bright";
  const ear = c.heard();
  return c.told(ear, !ear || isTimeToAsk ? c.ask(undefined) : "");
}

/** The mascot's answer without a language model: from the chart, the day and what was said. */
export function mascotAnswer(talk: MascotTalk): Told {
  const conversation = new Conversation(talk);
  const told = answer(conversation);
  // Handlers can run out of lines, so empty content is expected here and not an error.
  if (told.content) return told;
  // After hundreds of answers everything has been said.
  const content = conversation.advice() || inLang(choose(allSteps, talk.text), talk.lang);
  // Only the content is replaced; a door that was found stays. The last resort is choose, which
  // does not ask the speaker and may repeat an old step, so the answer is never left blank for
  // want of new lines.
  return { ...told, content };
}
