import { backTo } from "#/backend/texts/chat/listening";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Moment, Saying } from "#/backend/texts/moments/moment";
import { fitsAge, fitsOnlyGrief, isOfCare, isOfGrief, momentNamed } from "#/backend/texts/moments/moments";
import { withWords } from "#/backend/texts/passage";
import { withoutManners } from "#/backend/understanding/manners";
import { type Heard, hear } from "#/backend/understanding/moments";
import { asMeant } from "#/backend/understanding/shorthand";
import type { FortuneStyle } from "#/contract/user";
import type { Topic } from "./memory";
import { asks, asksAnother, asksHelp, asksIfOdd, proposes, retells } from "./questions";
import type { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

/** How sure it must be of what somebody speaks of: in the middle of a talk half a sentence fits many things. */
const least = { open: -0.15, talking: 0, unlikely: 0.25 };
/** What people do who are in trouble, and who aren't; between the two lies a good deal of doubt. */
const troubled = ["sad", "annoyed", "worried", "low"];
const untroubled = ["glad", "funny", "fond", "plan", "did", "fact", "social"];
const doubtful = 0.15;
/** How much of somebody's trouble is left in their next message. */
const lasting = 0.3;
/** "They're keeping him!!" is hardly ever bad news. */
const loud = 0.2;
/** Too little to answer it, and enough to see that somebody speaks of something else. */
const likely = -0.4;
/** A text that is understood as a whole needn't be taken apart. */
const sure = 0.1;

/** "I only read sad stories" wants none. */
const isOnRequest = /^(story|joke|riddle|poem|tell-a-fact|play-a-game)$/;

/** What is asked for by its name needs no guess. */
const requested: readonly (readonly [RegExp, string])[] = [
  [
    /(讲|说|来|会|有).{0,4}(笑话|段子)|\b(tell|know|have|got|hear|need|another|any)\b.{0,12}\bjokes?\b|^(ok(ay)? |now |so )*your turn\b/,
    "joke",
  ],
  [
    /^(?!.*(我给你|给你出|我出|我来出|考考你)).*(讲|说|来|出|有).{0,4}谜语?|\b(tell|know|have|got|need|another|any)\b.{0,12}\briddles?\b/,
    "riddle",
  ],
  [
    /(聊天|我说的|我写的).{0,6}(存|保存|记录|留着)|(存|保存|记录).{0,4}(聊天|我说|我写)|\b(do|are|will) you (save|saving|keep|keeping|store|storing|record|recording)\b.{0,12}\b(what i|everything|a file|my|this|these|all)\b/,
    "can-others-read",
  ],
  [/你最?(喜欢|爱)(什么|哪)|\bwhat's your (best|fav\w*)\b/, "your-tastes"],
  [/(讲|说|来).{0,4}故事|\b(tell|know|read)\b.{0,8}\b(a|another) story\b/, "story"],
];
/** Children say it plainly, and hear at once that it's not their fault. */
const plainlyTold: readonly (readonly [RegExp, string])[] = [
  [
    /叫我.{0,2}(肥|死胖|胖子|丑|傻|笨|猪)|把我的?(书包|鞋|本子|作业|水杯).{0,8}(扔|踢|丢进)|\b(call(s|ed|ing)?) me (fat|ugly|stupid|dumb|a (pig|loser|freak|baby|weirdo))\b|\bthrew my (bag|backpack|shoes?|lunch|hat|books?)\b/,
    "teased",
  ],
  [
    /没(有)?人(愿意|想|肯)?(跟|和|陪|理)我(坐|玩|一起|一组|说话)?$|\b(nobody|no one) (wants?|wanted|would|will) (to )?(sit|play|talk|eat|be friends|partner) with me\b/,
    "left-out",
  ],
];
const isOfMascot = /你|我要|给我|再来|\b(you|your|me)\b/;

/** Words that answer a question and say nothing by themselves. */
const answers: Readonly<Record<string, "onYes" | "onNo" | undefined>> = {
  yes: "onYes",
  "you-are-right": "onYes",
  no: "onNo",
  dunno: undefined,
  maybe: undefined,
  "so-so": undefined,
  both: undefined,
  neither: undefined,
  "a-while": undefined,
  really: undefined,
};
/** "No, she's at work" answers as a plain "no" does; whoever says more may mean something else. */
const longestReply = 24;
const saysNo = /^(no|nope|nah|not (yet|really|at all))\b(?! (one|idea|wonder|way|problem|worries))/;
const saysYes = /^(yes|yeah|yep|yup|yea|sure)\b/;
/** "Three lines done." */
const saysDone =
  /(?<!没.{0,6})((写|做|弄|搞)(好|完|出来)|(?<!(怎么|为什么).{0,6})写)了(?!吗|么|没)|^(好|完)了[。!~ ]*$|(?<!\b(not|never|isn't|aren't|nothing) (\w+ )?)\b(done|finished|written|wrote|did (it|that|them))\b(?!.*\?)/;
/** What people tell of themselves: where something hard is talked about, it belongs to that. */
const isDetail = /^my-(age|work|family|favorite|place|hobby|things)$/;
/** What a long treatment brings along belongs to it. */
const isOfTreatment =
  /^(hair-loss|bad-haircut|no-appetite|lost-weight|looks|skin|stomach|aches|tired|cant-sleep|needle|getting-older)$/;
/** Good news by itself, but no comfort to somebody who has just lost a job. */
const isAtStake =
  /^(new-home|anniversary|engaged|wedding-plans|trip-planned|new-baby|pregnant-news|moving-in|new-pet|something-new|birthday|festival-plans)$/;
/** What somebody says who wants to hear more of the same. */
const wantsMore = ["tried-that", "wont-help", "go-on", "why", "you-decide"];

/** "I lost my glasses and found them in the fridge" wants no help with looking, and no baby wants a vet. */
const isElse: Readonly<Record<string, RegExp>> = {
  "lost-thing": /\bfound (it|them|my|the|her|him)\b|找(到|着)了/,
  "pet-ate": /\b(baby|toddler|newborn|son|daughter|twins?)\b|宝宝|孩子|儿子|女儿/,
  "what-time": /^(?!.*(\btime\b|\bclock\b|几点|时间|钟))/,
};

/** Whoever is missed after that is alive. */
const hasParted = /分手|前(男|女)友|前任|离婚|甩了|\b(broke up|break ?up|divorced?|dumped|my ex)\b/;

/** "Do you want to have it out, or let it go?" */
const eitherWay = /你想.{1,20}还是.{1,16}？$|\bdo you want to [^.?]* or [^.?]*\?$/i;

type Words = Pick<Talk, "text"> & { isUnder16?: boolean; memory?: Talk["memory"]; turns?: Talk["turns"] };
export function heardIn({ text, isUnder16 = false, memory, turns = [] }: Words) {
  const isParted =
    !memory?.isMourning && [text, ...turns.map(({ asked }) => asked)].some((each) => hasParted.test(each));
  return hear(
    withoutManners(text),
    (name) =>
      !isOfCare(name) &&
      !isElse[name]?.test(text) &&
      fitsAge(name, isUnder16) &&
      !(isParted && isOfGrief(name)) &&
      (memory?.isMourning === true || !fitsOnlyGrief(name)),
  );
}

/** "Haha, what? Tell me a joke": in a text of several clauses the clearest one tells what it's about. */
function clearestIn(talk: Words): Heard {
  const whole = heardIn(talk);
  // Many Chinese put a blank where others put a comma.
  const clauses = withoutManners(talk.text)
    .split(/[。！!？?，,；;…\n]+|\.+\s|(?<=\p{Script=Han}) +(?=\p{Script=Han})/u)
    // "He says it's the alternator. Great" is no good news.
    .filter((clause) => /\p{Script=Han}{2}|\S\s+\S/u.test(clause));
  if (!clauses.length) return whole;
  const all = [whole, ...clauses.map((text) => heardIn({ ...talk, text }))];
  const scoreOf = ({ moments: [best] }: Heard) =>
    best && !best.name.startsWith("other-") && !(best.name in answers) ? best.score : -9;
  if (scoreOf(whole) > sure) return whole;
  const clearest = all.reduce((one, other) => (scoreOf(other) > scoreOf(one) ? other : one));
  return { ...whole, moments: clearest.moments, asks: whole.asks || clearest.asks };
}

/** What they speak of, where somebody else than a moment answers. */
export function topicIn(talk: Words): Topic {
  const [best] = heardIn(talk).moments;
  return best && best.score > least.open && momentNamed(best.name)?.noun ? { moment: best.name } : {};
}

const inVoice = (saying: Saying, voice: FortuneStyle): Pair => ("zen" in saying ? saying[voice] : saying);

function weightOf({ acts }: Heard) {
  const scoreOf = (wanted: readonly string[]) =>
    Math.max(...acts.flatMap(({ name, score }) => (wanted.includes(name) ? score : [])));
  return scoreOf(troubled) - scoreOf(untroubled);
}

export class Meeting {
  readonly heard: Heard;
  /** What was talked about until now. */
  readonly now?: Moment;
  /** What these words speak of, if that is clear. */
  readonly found?: Moment;
  readonly isAnswering: boolean;
  readonly #wish?: Moment;
  /** How much speaks for trouble: above 0 more than for anything else. What was just told still weighs. */
  readonly weight: number;

  constructor(
    readonly talk: Talk & { isUnder16?: boolean },
    readonly speaker: Speaker,
    readonly voice: FortuneStyle,
  ) {
    const { memory } = talk;
    this.heard = clearestIn(talk);
    const last = talk.turns.at(-1)?.asked;
    const before = last ? weightOf(heardIn({ ...talk, text: asMeant(last) })) : 0;
    this.weight = weightOf(this.heard) + lasting * Math.max(0, before) - (this.isLoud ? loud : 0);
    this.now = momentNamed(memory.topic?.moment);
    this.isAnswering = memory.asked?.about === "moment" && this.now !== undefined;
    const [best] = this.heard.moments;
    const isAnswer = best !== undefined && this.isAnswering && best.name in answers;
    const isFar = memory.isMourning && best !== undefined && !isOfGrief(best.name);
    const found = momentNamed(best?.name);
    const mayHurt = found?.sound === "bright" || (found?.sound === "hard" && this.weight < -doubtful);
    const enough = this.now?.noun || mayHurt ? least.talking : least.open;
    const isUnlikely =
      isFar || this.#clashes(found) || (isOnRequest.test(found?.name ?? "") && !asks(talk.text));
    const needed = isUnlikely ? least.unlikely : isAnswer ? least.open : enough;
    const wishes = isOfMascot.test(talk.text) && !retells(talk.text) ? requested : [];
    const plain = talk.isUnder16 ? plainlyTold : [];
    this.#wish = momentNamed([...wishes, ...plain].find(([words]) => words.test(talk.text))?.[1]);
    if (this.#wish) this.found = this.#wish;
    else if (best && best.score > needed) this.found = found;
  }

  get isLoud() {
    return /[!！]{2}/.test(this.talk.written);
  }

  get #isSure() {
    return (this.heard.moments[0]?.score ?? 0) > 0;
  }

  /** There's no doubt what they speak of. */
  get isClear() {
    return this.#wish !== undefined || (this.heard.moments[0]?.score ?? 0) > sure;
  }

  /** "Spare me the stones and rivers." */
  get isSparing() {
    return this.found?.name === "no-platitudes";
  }

  /** It could as well be good news as trouble. */
  get isInDoubt() {
    return Math.abs(this.weight) < doubtful;
  }

  /** Nobody jokes now. */
  get isHeavy() {
    const { weight, now, talk } = this;
    return (
      talk.memory.isMourning === true ||
      talk.memory.care !== undefined ||
      weight > (now?.sound === "hard" ? 0 : doubtful)
    );
  }

  /** Joy about bad news hurts, and so does pity for good ones. */
  #clashes(moment?: Moment) {
    const { sound } = this.heard;
    const isHard = moment?.sound === "hard";
    return (
      (isHard && (sound === "bright" || this.weight < -2 * doubtful)) ||
      (sound === "hard" && moment?.sound === "bright")
    );
  }

  /** They have said what they dread, or which way they'd like to go: now advice helps. */
  get #isSettled() {
    const { isAnswering, now, talk } = this;
    return isAnswering && (now?.name === "work-dread" || eitherWay.test(talk.turns.at(-1)?.answered ?? ""));
  }

  /** Whatever they tell now is for the mascot to guess at. */
  get #isAtPlay() {
    return this.isAnswering && this.now?.name === "play-a-game";
  }

  /** "Lettuce." - "Lettuce who?" */
  get #isOnDoorstep() {
    return this.isAnswering && this.now?.name === "knock-knock";
  }

  /** They say what they were asked for, and no remark may come between. */
  get isAwaited() {
    const isDone = this.isAnswering && this.now?.onDone !== undefined && saysDone.test(this.talk.text);
    return isDone || this.#isOnDoorstep || this.#isSettled || this.#isAtPlay;
  }

  /** They were asked, and tell something else at length. */
  get #isElsewhere() {
    const { heard, now, talk } = this;
    // A short answer to bad news still is one.
    const isLong = talk.text.length > (talk.lang === "en" ? 45 : now?.sound === "hard" ? 12 : 5);
    return isLong && heard.isLight && !heard.moments.some(({ name }) => name === now?.name);
  }

  /** What sounds like trouble is no part of the good news before it. */
  get hasLeft() {
    const { sound, moments } = this.heard;
    const [best] = moments;
    if (this.now?.sound !== "bright") return false;
    return sound === "hard" || (best && best.score > likely && momentNamed(best.name)?.sound === "hard");
  }

  #say(moment: Moment, lines: readonly (Saying | undefined)[]): Told | undefined {
    const { speaker, voice, talk } = this;
    const content = speaker.say(lines.flatMap((line) => (line ? [inVoice(line, voice)] : [])));
    if (!content) return undefined;
    const isQuestion = /[?？](?![”’])|说[！吧。]+$|tell me!$/i.test(content);
    const goesOn = moment.noun || (isQuestion && moment.after);
    const topic = goesOn ? { moment: moment.name } : talk.memory.topic;
    const isAsked = isQuestion && topic?.moment === moment.name;
    return {
      content,
      topic,
      moment: moment.name,
      ...(isAsked && { asked: { about: "moment" } }),
      // A guess doesn't put a whole conversation into mourning.
      ...(isOfGrief(moment.name) && this.#isSure && { isMourning: true }),
    };
  }

  /** Of what these words may speak of, the first that is trouble. */
  #hardest() {
    const likely = this.heard.moments.filter(({ score }) => score > least.open);
    return likely.map(({ name }) => momentNamed(name)).find((moment) => moment?.sound === "hard");
  }

  /** What follows a yes or no, if that was asked: later questions about the same thing have other answers. */
  #reply(now: Moment) {
    const { found, talk } = this;
    const { text, lang, turns } = talk;
    const asked = turns.at(-1)?.answered ?? "";
    if (now.onDone && saysDone.test(text)) return now.onDone;
    if (now.after?.some((line) => asked.includes(inLang(line, lang)))) return undefined;
    const isShort = text.length <= longestReply;
    const reply =
      (found && answers[found.name]) ??
      (isShort && saysNo.test(text) ? "onNo" : isShort && saysYes.test(text) ? "onYes" : undefined);
    return reply && now[reply];
  }

  /** Another joke, the next riddle. */
  another(): Told | undefined {
    const last = momentNamed(this.talk.memory.moment);
    return last && !last.noun && asksAnother(this.talk.text) ? this.#say(last, last.says) : undefined;
  }

  /** What fits the words themselves, where it is clear what they speak of. */
  answer(): Told | undefined {
    const { found, now, heard, isAnswering } = this;
    if (now && (this.#isOnDoorstep || this.#isAtPlay)) return this.#say(now, now.after ?? []);
    const isUnsure = (heard.moments[0]?.score ?? 0) < sure || found === now;
    const reply = now && isAnswering && isUnsure ? this.#reply(now) : undefined;
    const replied = now && reply && this.#say(now, [reply]);
    if (replied) return replied;
    if (!found || (now?.noun && now.sound === "hard" && isAtStake.test(found.name))) return undefined;
    const isAside =
      (isDetail.test(found.name) && (isAnswering || now?.sound === "hard")) ||
      (now?.name === "in-treatment" && isOfTreatment.test(found.name));
    if (now && now !== found && (isAside || (isAnswering && found.name in answers)))
      return this.#say(now, [this.#reply(now), ...(now.after ?? [])]);
    if (now && wantsMore.includes(found.name)) {
      const more = this.#say(now, [...(now.advice ?? []), ...(now.after ?? [])]);
      if (more) return more;
    }
    // Asked what they dread most, they have told it: now advice helps.
    const dreaded = isAnswering && now?.name === "work-dread" ? this.#hardest() : undefined;
    const help = dreaded && this.#say(dreaded, dreaded.advice ?? []);
    if (help) return help;
    // "Spare me the stones" wants what was talked about.
    const { text, lang } = this.talk;
    const line = this.isSparing && now?.noun ? this.#say(found, found.says) : undefined;
    const back = line && now && this.#say(now, now.after ?? []);
    if (line && back && now.noun) {
      const to = withWords(inLang(backTo, lang), { noun: inLang(now.noun, lang) });
      return { ...back, content: joined([line.content, to, back.content], lang) };
    }
    const advice =
      (heard.asks || asksHelp(text)) && !retells(text) ? this.#say(found, found.advice ?? []) : undefined;
    if (advice) return advice;
    // The next riddle isn't the answer to the last one.
    const isStill = found === now && !asks(text);
    return this.#say(
      found,
      isStill ? [...(found.after ?? []), ...found.says] : [...found.says, ...(found.after ?? [])],
    );
  }

  /** What fits what was talked about, when the words themselves tell too little. */
  goOn(): Told | undefined {
    const { now, heard, talk } = this;
    // Whoever mourns needs no questions.
    if (!now || (talk.memory.isMourning && !heard.asks)) return undefined;
    if (proposes(talk.text) || asksIfOdd(talk.text)) return undefined;
    if (asksHelp(talk.text) || talk.meaning.form === "how") {
      // "What should I do?" is about what was told; "how do I dry a blanket?" speaks for itself.
      const isBare = talk.text.length <= (talk.lang === "zh" ? 12 : 36);
      return isBare ? this.#say(now, now.advice ?? []) : undefined;
    }
    if (this.hasLeft || (now.sound === "hard" && heard.sound === "bright")) return undefined;
    // Whoever wasn't asked goes on to something else.
    if (!this.isAnswering || this.#isElsewhere || heard.asks) return undefined;
    if (now.sound !== "hard" && heard.sound === "hard") return undefined;
    return this.#say(now, [...(this.#isSettled ? (now.advice ?? []) : []), ...(now.after ?? [])]);
  }
}
