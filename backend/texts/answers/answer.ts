import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Moment } from "#/backend/texts/moments/moment";
import { isOfChildren, isOfGrief } from "#/backend/texts/moments/moments";
import { capital } from "#/backend/texts/words";
import { withoutTerms } from "#/backend/understanding/craft";
import type { Meaning } from "#/backend/understanding/meaning";
import type { Lang } from "#/contract/common";
import { stems } from "#/lore/ganzhi";
import {
  type Asked,
  askedOf,
  asksForDay,
  asksIfRight,
  doubtIn,
  fearsAnger,
  givesUp,
  isFeared,
  isForDraw,
  toldBack,
  wishIn,
} from "./asked";
import { asksToDecide } from "./asking";
import type { Draw } from "./draw";
import { matterAdvice } from "./matterAdvice";
import { isHint, matterIn } from "./matterIn";
import { clearMoments, likelyMoment, momentIn, soundOf, unasked } from "./momentIn";
import { moves } from "./moves";
import { type Nouns, nounsOf, told } from "./nouns";
import { doing, isLight, stayingAt } from "./options";
import { asksForOutlook, outlookOn } from "./outlook";
import { disputed } from "./plain/expert";
import { stemHabits } from "./stemHabits";
import { actIn, questionIn } from "./subjects/acts";
import type { KnownMatter, Lean, Side, Step, Subject } from "./subjects/subject";
import { isDoubtful, subjectOf } from "./subjects/subjects";
import { type Wish, wishNamed } from "./subjects/wishes";
import { drawnBy, isOverruled, isUnwise, isWise, neither, notYet, type Question, verdictOn } from "./verdict";

export type Reader = {
  lang: Lang;
  /** The question is asked for somebody else, whose day stem it then is. */
  isOther: boolean;
  /** 0 to 9. */
  stem?: number;
  isUnder16?: boolean;
};

const stepLabels = {
  today: ["今天做一件", "Do this today"],
  tonight: ["今晚做一件", "Do this tonight"],
  week: ["这星期做一件", "Do this week"],
  first: ["先做一件", "Do this first"],
} satisfies Record<string, Pair>;

function stepTold(step: Step, nouns: Nouns, lang: Lang) {
  const label = "label" in step ? step.label : stepLabels[step.when];
  const text = told(step.text, nouns, lang);
  return inLang([`**${label[0]}**：${text}`, `**${label[1]}:** ${text}`], lang);
}

function stepOf(subject: Subject, lean: Lean, isTurned: boolean) {
  if (lean === "speak") return isTurned ? subject.no : subject.yes;
  return (lean === "go") === isTurned ? subject.no : subject.yes;
}

/** The day tool knows dates, and a draw never does. */
const dayTool: Pair = [
  "想挑个具体的日子，就用上面的“择日”。",
  "If it's a date you're looking for, ask under “Timing” above.",
];

/** Nobody under 16 is left alone with a worry. */
export const grownUp: Pair = [
  "心里还装着这件事，就找一个信得过的大人说说：爸妈、老师、姑姑，谁都行。",
  "If it stays on your mind, talk to a grown-up you trust: a parent, a teacher, an aunt.",
];

const namesGrownUp = /爸|妈|老师|大人|\b(mom|dad|parents?|family|teacher|grown-ups?)\b/i;

/** The sentence of a day stem; for somebody else it's to be passed on. */
function stemTold(side: Side, subject: Subject | undefined, { stem, isOther, lang }: Reader) {
  const habits = stem === undefined ? undefined : stemHabits[stem];
  if (!habits) return undefined;
  const text = inLang(subject?.stems?.[stems[stem as number] as string] ?? habits[side], lang);
  return isOther ? inLang([`再替我带一句话过去：“${text}”`, `And pass this on: “${text}”`], lang) : text;
}

type Answer = {
  rows: readonly string[];
  /** Which habit of a day stem belongs to it. */
  side: Side;
  /** What came up has been told. */
  isDrawTold: boolean;
};

function answerOn(subject: Subject, question: Question, draw: Draw, nouns: Nouns): Answer {
  const { meaning, lang } = question;
  const verdict = verdictOn(question, draw);
  // What the draw doesn't decide it has no say in: no verse of chance beside somebody's grief.
  const isDrawTold = !subject.howFirst && isForDraw(askedOf(meaning));
  const watch = told(subject.watch, nouns, lang);
  const rows = [
    `**${subject.howFirst ? told(subject.how, nouns, lang) : verdict.text}**`,
    joined([isDrawTold ? draw.says : undefined, told(subject.means, nouns, lang)], lang),
    inLang([`要留心：${watch}`, `Watch out for this: ${watch}`], lang),
    stepTold(stepOf(subject, verdict.lean, givesUp(subject, meaning)), nouns, lang),
  ];
  return { rows, side: subject.side, isDrawTold };
}

function answerOnMatter(matter: KnownMatter, question: Question, draw: Draw, nouns: Nouns): Answer {
  const { meaning, lang } = question;
  const asked = askedOf(meaning);
  const verdict = verdictOn(question, draw);
  // Nobody who asks how to do a thing is told to leave it: those who know that part of life can help.
  const isOpen = asked === "how" || !isForDraw(asked);
  const { side, how, means, step } = matterAdvice[matter][isOpen ? "speak" : verdict.lean];
  if (isOpen && !how) {
    const first = capital(told(step.text, nouns, lang));
    return { rows: [`**${first}**`, told(means, nouns, lang)], side, isDrawTold: false };
  }
  const rows = [
    `**${how ? inLang(how, lang) : verdict.text}**`,
    joined([how ? undefined : draw.says, told(means, nouns, lang)], lang),
    stepTold(step, nouns, lang),
  ];
  return { rows, side, isDrawTold: !how };
}

/** Of two ways, the one that the draw leans to; and saying what has to be said comes before everything else. */
const damage =
  /(撞|摔|弄|打)(坏|碎|丢)|闯祸|\bi (\w+ )?(crashed|broke|wrecked|dented|lost|spilled|damaged|scratched|ruined|totaled)\b/;

function chosenOf(question: Question, draw: Draw) {
  const { options } = question.meaning;
  if (askedOf(question.meaning) !== "choice" || !options || isLight(question.meaning)) return undefined;
  const { option } = verdictOn(question, draw);
  const owns = damage.test(question.meaning.text) ? /^(call|tell|text|告诉|打给|跟.{1,4}说)/i : undefined;
  const told = options.findIndex((one) => owns?.test(one) || isWise({ text: one.toLowerCase() }));
  if (owns && told >= 0) return told;
  return option ?? (told < 0 ? undefined : told);
}

function answerOnChoice(question: Question, draw: Draw, nouns: Nouns): Answer | undefined {
  const { meaning, lang } = question;
  const at = chosenOf(question, draw);
  const option = at === undefined ? undefined : meaning.options?.[at];
  const wish = option && wishNamed(option.replace(/^(just|really|maybe) /i, ""), meaning.text, lang);
  if (!wish) return undefined;
  const { text, option: leaning } = verdictOn(question, draw);
  const isOpen = leaning !== at;
  const speak: Pair = ["先把话说出来，另一条路还在。", "Speak first. The other way stays open."];
  const say = (pair: Pair) => told(pair, nouns, lang);
  const watch = say(wish.watch);
  const rows = [
    `**${joined([isOpen ? inLang(speak, lang) : text, say(wish.how)], lang)}**`,
    say(wish.means),
    inLang([`要留心：${watch}`, `Watch out for this: ${watch}`], lang),
    stepTold(wish.yes, nouns, lang),
  ];
  return { rows, side: wish.side, isDrawTold: false };
}

/** Chance has a say in what somebody would like to do, and not in whom they forgive. */
function wishOf(words: string, meaning: Meaning, lang: Lang) {
  const asked = askedOf(meaning);
  const wish = asked === "should" || doubtIn(meaning) ? wishIn(words, meaning, lang) : undefined;
  return wish ? wishNamed(wish, meaning.text, lang) : undefined;
}

/** Whom a wish is about: his mother may stand in the same story. */
const genderIn = (wish: string) =>
  /她|\b(her|wife|daughter|sister|mother|mom|girlfriend|grandma|aunt)\b/i.test(wish)
    ? "female"
    : /他(?!们)|\b(him|his|husband|son|brother|father|dad|boyfriend|grandpa|uncle)\b/i.test(wish)
      ? "male"
      : undefined;

const mustI = /\bdo (i|we) (really |still )?have to\b|非.{1,8}不可(吗|么)|(必须|一定要|非得).{1,10}(吗|么)/;
/** Nobody who would rather not is told by a coin to go. */
const mayDecline: readonly Pair[] = [
  [
    "不是非去做不可。早点说，一句就够，不用编理由。",
    "No, you don't have to. Say so early, in one sentence, and without an excuse.",
  ],
  [
    "清楚的“不”，比拖到最后的“不”好听得多。对方多半比你怕的看得开。",
    "A clear no is easier to hear than a late one, and most people take it better than you fear.",
  ],
  [
    "要留心：牵涉到合同、规定或者孩子的，先问清楚不做会怎么样。",
    "Watch out for this: where a contract, a rule or a child is concerned, find out first what happens if you don't.",
  ],
  [
    "**可以这样说**：“谢谢你想着我，这次我就不了。”",
    "**You could say:** “Thank you for thinking of me. I'll pass this time.”",
  ],
];

/** Somebody's own wish, said back to them with one condition. */
function answerOnWish(wish: Wish, question: Question, draw: Draw, nouns: Nouns): Answer {
  const { meaning, words, lang } = question;
  const own = wishIn(words, meaning, lang) ?? "";
  if (mustI.test(meaning.text) && !isWise(meaning)) {
    const [first = "", ...rest] = mayDecline.map((text) => inLang(text, lang));
    return { rows: [`**${first}**`, ...rest], side: "people", isDrawTold: false };
  }
  const say = (text: Pair) => told(text, { ...nouns, gender: genderIn(own) }, lang);
  const isLeft =
    wish.wait &&
    [undefined, meaning.matter].includes(wish.waitsIn) &&
    !isWise(meaning) &&
    askedOf(meaning) === "should";
  const isNotYet = isLeft && moves[draw.move].lean === "stay";
  const doubt = doubtIn(meaning);
  const first: Pair = isNotYet
    ? notYet(own, meaning)
    : doubt
      ? [`可以${own}。`, `No, it isn't ${doubt}. Go ahead and ${own}.`]
      : [`可以${own}。`, /^say (yes|no)\b/.test(own) ? capital(`${own}.`) : `Yes, ${own}.`];
  const watch = say(wish.watch);
  const rows = [
    `**${joined([inLang(first, lang), say(isNotYet && wish.wait ? wish.wait : wish.how)], lang)}**`,
    say(wish.means),
    inLang([`要留心：${watch}`, `Watch out for this: ${watch}`], lang),
    stepTold((isNotYet && wish.no) || wish.yes, nouns, lang),
  ];
  return { rows, side: wish.side, isDrawTold: false };
}

/** The first sentence where nobody may be told to do or to leave a thing: only which way the draw leans. */
function leaningOn(question: Question, draw: Draw) {
  const [zh, en] = drawnBy[draw.tool];
  const asked = askedOf(question.meaning);
  const { text, lean } = verdictOn(question, draw);
  const wish = wishIn(question.words, question.meaning, question.lang);
  const leaning: Record<Lean, Pair> = {
    go: wish
      ? [`${zh}偏向${wish}。`, `${en} lean toward ${doing(wish)}.`]
      : [`${zh}偏向“可以”。`, `${en} lean toward yes.`],
    speak: wish
      ? [
          `${zh}偏向先问清楚，再${wish.replace(/^再/, "")}。`,
          `${en} lean toward asking around before you ${wish}.`,
        ]
      : [`${zh}偏向“先问清楚”。`, `${en} lean toward “ask first.”`],
    stay: wish
      ? [`${zh}偏向先别${wish}。`, `${en} lean toward not ${doing(wish)} yet.`]
      : [`${zh}偏向“先别”。`, `${en} lean toward “not this time.”`],
  };
  if (asked === "should" && !isWise(question.meaning) && !isUnwise(question.meaning))
    return inLang(leaning[lean], question.lang);
  return asked === "will" && lean === "speak" ? inLang(neither([zh, en]), question.lang) : text;
}

/** The first sentence, which says what to do, and the others. Somebody's words in quotation marks stay whole. */
function parted(text: string): [string, string] {
  const [first = text] =
    /^([^“。.!?！？]*“[^”]*[。.!?！？]”(?=$| [A-Z]|[^ ，,。])|(“[^”]*”|[^“。.!?！？])*[。.!?！？])/.exec(
      text,
    ) ?? [];
  return [first, text.slice(first.length).trim()];
}

/** Questions to which the moment itself has the answer. */
const isAnswered = (name: string) =>
  /^(ghosts-real|santa-real|where-babies-come-from|why-question|what-to-\w+)$/.test(name);
/** Money in danger, and what only a doctor or a court knows. */
const beyondLuck =
  /^(scammed|never-met|lost-investing|debts|gambling|legal-trouble|diagnosed|waiting-results|operation-ahead|pills|family-health|pet-ill)$/;
/** No coin says whether somebody in trouble may do something about it. */
const isLeftToDraw = ({ name, sound }: Moment, asked: Asked) =>
  asked !== "how" && isForDraw(asked) && sound !== "hard" && !beyondLuck.test(name) && !isOfGrief(name);

/** Where the draw leans to neither of two ways, trying one on tells more than a verse. */
function tryOne({ words, meaning: { options }, lang }: Question, draw: Draw): Answer {
  const [zh, en] = drawnBy[draw.tool];
  if (options?.some((option) => isWise({ text: option.toLowerCase() }))) {
    const speak: Pair = ["先把话说出来，另一条路还在。", "Speak first. The other way stays open."];
    const how: Pair = [
      "两句就够：出了什么事，你想要什么。",
      "Two sentences will do: what happened, and what you'd like instead.",
    ];
    return { rows: [`**${inLang(speak, lang)}**`, inLang(how, lang)], side: "people", isDrawTold: false };
  }
  if (options && stayingAt(options) !== undefined) {
    const both: Pair = [
      `${zh}没有偏哪一边。先照旧过两个星期，把另一条路问清楚。`,
      `${en} don't take sides. Leave things as they are for two weeks, and find out what the change would really take.`,
    ];
    const notice: Pair = [
      "多出这两个星期，你松了一口气，就留着。嫌长，就去换。",
      "If you're relieved to have the two weeks, stay with what you have. If they feel too long, you know that, too.",
    ];
    const call: Pair = [
      "**这星期做一件**：打一个电话，问清一样还靠猜的：多少钱，哪天，能不能反悔。",
      "**Do this week:** make one call about something you're still guessing at: the money, the date, or whether you could go back.",
    ];
    return {
      rows: [`**${inLang(both, lang)}**`, inLang(notice, lang), inLang(call, lang)],
      side: "rest",
      isDrawTold: false,
    };
  }
  const one = options && words.length < 200 ? toldBack(options[0]) : undefined;
  const first: Pair = [
    `${zh}没有偏哪一边。到今晚为止，就当已经定了${one ? `：${one}` : "前一个"}。`,
    `${en} don't take sides. Until tonight, act as if it were settled${one ? `: ${one}` : " on the first"}.`,
  ];
  const then: Pair = [
    "心里轻了，就是它。老想着另一个，就换过来。",
    "If you feel lighter, that's the one. If you keep thinking of the other, switch.",
  ];
  return { rows: [`**${inLang(first, lang)}**`, inLang(then, lang)], side: "rest", isDrawTold: false };
}

/** What helps whoever speaks of this, in whatever words. */
function answerOnMoment(moment: Moment, question: Question, draw: Draw, nouns: Nouns): Answer {
  const { meaning, lang } = question;
  const asked = askedOf(meaning);
  const say = (text: Pair) => told(text, nouns, lang);
  const lines = moment.says.map((saying) => unasked(say("zen" in saying ? saying.warm : saying)));
  const feeling = lines.find((line) => line.length > 0);
  const [advice, more] = (moment.advice ?? []).map(say);
  const side = moment.sound === "hard" ? "rest" : "people";
  if (feeling && isAnswered(moment.name)) {
    return { rows: [`**${feeling}**`, ...(advice ? [advice] : [])], side, isDrawTold: false };
  }
  if (isLeftToDraw(moment, asked) && !question.isUnder16 && !verdictOn(question, draw).isOpen) {
    const rows = [`**${leaningOn(question, draw)}**`, joined([draw.says, feeling], lang), advice];
    return { rows: rows.filter((row) => row !== undefined), side, isDrawTold: true };
  }
  if (!advice || (moment.sound === "bright" && asked === "statement")) {
    const rows = [`**${feeling}**`, draw.says, advice];
    return { rows: rows.filter((row) => row !== undefined), side, isDrawTold: true };
  }
  const [first, rest] = parted(advice);
  const rows = [`**${first}**${lang === "en" ? " " : ""}${rest}`.trim(), joined([feeling, more], lang)];
  return { rows, side, isDrawTold: false };
}

const isToStop =
  /怎么.{0,8}(改掉|戒掉|忍住|停下|停不|不再|别再)|\bhow (can|do|should|could) (i|we) (stop|quit|keep from|avoid|get out of the habit)\b/;

const doubtsSelf =
  /我(是不是|会不会|有没有)(太|有点|过于)|\bam i (being )?(too|a bad|a terrible|overly|an? (bad|awful|annoying|difficult))\b/;

/** For what nobody here knows anything about: people are wiser about the lives of others. */
function asFriend({ meaning: { text }, lang }: Question): Answer {
  if (doubtsSelf.test(text)) {
    const ask: Pair = [
      "问一个肯说实话的人：“我是吗？举个例子。”",
      "Ask somebody who's honest with you, “Am I? Give me an example.”",
    ];
    const example: Pair = [
      "一个例子，比自己想一个星期清楚。举得出来，就只改那一样；谁也举不出来，你就有答案了。会这样问的人，多半没有自己怕的那么糟。",
      "One example tells you more than a week of doubt. If there is one, change just that. If nobody can think of any, you have your answer. People who ask are seldom as bad as they fear.",
    ];
    return { rows: [`**${inLang(ask, lang)}**`, inLang(example, lang)], side: "people", isDrawTold: false };
  }
  if (isToStop.test(text)) {
    const before: Pair = [
      "先看它总在什么时候来，改掉那之前的一件小事。",
      "Notice when it happens, and change one small thing just before that.",
    ];
    const practice: Pair = [
      "记三天：几点，在哪儿，刚做完什么。光靠忍，撑不过一个累的晚上。想好拿什么来换，哪怕只是一杯水。哪天又犯了，第二天接着来。",
      "For three days, write down the hour, the place, and what came before. Willpower doesn't last through a tired evening. Have something ready to do instead, even if it's a glass of water. If you slip, go on the next morning.",
    ];
    return {
      rows: [`**${inLang(before, lang)}**`, inLang(practice, lang)],
      side: "doing",
      isDrawTold: false,
    };
  }
  const first: Pair = [
    "当成是朋友来问你的。你会怎么劝，多半就是答案。",
    "Pretend that a friend has asked you this. What you'd say is most of your answer.",
  ];
  const then: Pair = [
    "想不出来，就写三行：出了什么事，最怕哪一样，想要什么。拿给一个懂你的人看。",
    "If nothing comes to mind, write three lines: what happened, what you're afraid of, and what you'd like instead. Show them to somebody who knows you well.",
  ];
  return { rows: [`**${inLang(first, lang)}**`, inLang(then, lang)], side: "doing", isDrawTold: false };
}

/** Somebody would like something of the one who asks. */
const isAskedOfMe =
  /(让|叫|求|请|要|想让|非要)我(?!们?[的不])|\b(asked|asks|asking|wants?|expects?|begged|needs?) (me|us) to\b/;
/** Somebody wonders about another person, and only that person can tell. */
const isWondering =
  /为什么|怎么(了|回事)|是不是|什么意思|\bwhy (is|does|did|do|are|won't|isn't|doesn't|has|hasn't|would)\b|\bwhat('s| is) (wrong|going on|up) with\b/;

const toDecideLater: readonly Pair[] = [
  [
    "今天不用答复。就说：“让我想到星期天。”",
    "You needn't answer today. Say, “Let me think about it until Sunday.”",
  ],
  [
    "当场答应的，多半是怕{他|对方}失望。过两天还愿意，那才是你自己的意思。",
    "A yes on the spot is mostly the fear of disappointing somebody. If you still want to in two days, it's your own.",
  ],
  [
    "要留心：要花钱、伤身体，或者得做上好几年的，先问清楚再想。催你马上点头的，就说不。",
    "Watch out for this: if it takes money, your health or years of your life, find out exactly what it means first. To anybody who needs a yes right now, the answer is no.",
  ],
  [
    "**可以这样说**：“你来找我，我挺感动的。我想清楚了再答你，免得答应了又做不到。”",
    "**You could say:** “I'm touched that you asked me. I'd like to be sure before I answer, so that I can keep my word.”",
  ],
];
const toAskOnce: readonly Pair[] = [
  [
    "猜不出来，问一次就知道：“你这阵子跟平时不一样，怎么了？”",
    "You can't guess that, and you can ask: “You've seemed different lately. What's going on?”",
  ],
  [
    "夜里想出来的缘由，多半比真的坏。常常是累了，或者有别的事压着，跟你没关系。",
    "The reasons we think up at night are mostly worse than the real one. Often it's a bad week, and has nothing to do with you.",
  ],
  [
    "要留心：挑个不赶时间的时候，问完就听，别接着猜。怕{他|对方}发火，就先跟一个信得过的人说。",
    "Watch out for this: ask when nobody's in a hurry, and then just listen. If you're afraid of {him|them}, talk to somebody you trust instead.",
  ],
];

const toAskHowTheyAre: readonly Pair[] = [
  [
    "先问{who|对方}一句：“这阵子你怎么样？”听完，再说你心里想的。",
    "Ask {who|them} how things have been lately. Listen first, and then say what's on your mind.",
  ],
  [
    "放在心里猜，多半越猜越坏。听到的，常常比想的简单。",
    "Guessing makes most things worse. What you hear is often simpler.",
  ],
  [
    "要留心：只说这一件，别在睡前说。怕{他|对方}发火，就先跟一个信得过的人说。",
    "Watch out for this: keep to the one thing, and not at bedtime. If you're afraid of {him|them}, talk to somebody you trust instead.",
  ],
  [
    "**可以这样说**：“有件事我想了好几天，想听听你怎么看。”",
    "**You could say:** “There's something I've been thinking about for days. I'd like to hear how you see it.”",
  ],
];

/** Where two people are in it, and nothing else is known. */
function betweenThem({ meaning, lang }: Question, nouns: Nouns): Answer {
  const { text } = meaning;
  const say = (text: Pair) => told(text, nouns, lang);
  const known = isAskedOfMe.test(text)
    ? toDecideLater
    : isWondering.test(text)
      ? toAskOnce
      : askedOf(meaning) === "statement"
        ? toAskHowTheyAre
        : undefined;
  if (known) {
    const [first = "", ...rest] = known.map(say);
    return { rows: [`**${first}**`, ...rest], side: "people", isDrawTold: false };
  }
  const first: Pair = [
    "先跟{who|对方}说你放不下哪一样，再问{他|对方}最在乎哪一样。",
    "Tell {who|them} what bothers you, and ask what matters most to {him|them} in it.",
  ];
  const means: Pair = [
    "两个人各有一个没说出口的理由。都摆出来，常常就有第三个办法。",
    "You each have a reason that the other hasn't heard yet. Once both are on the table, there's often a third way.",
  ];
  const watch: Pair = [
    "要留心：只谈这一件，别在睡前谈。怕{他|对方}发火，就先跟一个信得过的人说。",
    "Watch out for this: keep to the one thing, and not at bedtime. If you're afraid of {him|them}, talk to somebody you trust instead.",
  ];
  const words: Pair = [
    "**可以这样说**：“这件事对我挺要紧的，我看对你也是。你最在乎的是哪一样？”",
    "**You could say:** “This matters to me, and I can see that it matters to you. Which part do you care about most?”",
  ];
  return {
    rows: [`**${say(first)}**`, say(means), say(watch), say(words)],
    side: "people",
    isDrawTold: false,
  };
}

/** Where asking the other person helps with nearly anything, and the words that show that there is one. */
const withOthers: readonly (readonly [KnownMatter, RegExp])[] = [
  ["love", /他|她|对象|男友|女友|老公|老婆|\b(he|she|him|her|boyfriend|girlfriend|husband|wife|partner)\b/],
  ["work", /老板|领导|公司|主管|经理|\b(boss|manager|company|supervisor|hr)\b/],
  ["friends", /朋友|闺蜜|同学|\b(friends?|bestie|buddy)\b/],
];

/** A question about the world, such as what the bakery still has, is nobody's decision. */
const isOfSomebody = /我|你|做人|该|\b(i|me|my|we|us|our|you|should)\b/;
const asksAnyway = /[?？]|怎么|什么|吗|呢|\b(what|how|why|when|who|should)\b/;
const asksOfTerms = (text: string) => withoutTerms(text) !== text;

/** What helps with any decision. */
const firstSteps: Record<Lean, Pair> = {
  go: [
    "先想一件事：万一不合适，退回来要花多少？花得不多，就别再想了，试试看。",
    "One thing first: if it's a mistake, what does it cost to undo? If that isn't much, stop thinking and try it.",
  ],
  speak: [
    "找一个做过这件事的人，问一句：“你早知道哪一样就好了？”",
    "Find somebody who's done it, and ask, “What do you wish you'd known?”",
  ],
  stay: [
    "在日历上挑一天，到那天再看一次。看到这个答案要是有点失望，你其实已经想好了。",
    "Put a day in your calendar on which you'll look at it again. If you're a little disappointed now, you've already made up your mind.",
  ],
};

const isUpToThem = /我.{0,6}(能|会)|\b(will i|can i|am i going to|i finally|will we|can we)\b/;

/** What helps where nothing is known but how it was asked. */
function nextStep({ meaning }: Question, lean: Lean): Pair {
  const asked = askedOf(meaning);
  if (asked === "should" && isWise(meaning))
    return ["今天就做，话短一点。", "Do it today, and keep it short."];
  if (asked === "should" || asked === "choice") return firstSteps[lean];
  if (asksForDay(meaning))
    return [
      "先问清楚谁得在场、要带什么，日子就好定了。",
      "Find out who has to be there and what you need to bring. Then the day is easy to choose.",
    ];
  if (fearsAnger(meaning))
    return [
      "先说你在乎对方，再说那件事，一句说完。真生气了，也别急着解释，隔一天再聊。",
      "Begin with what they mean to you, and then say it in one sentence. If they're angry all the same, leave it for a day before you explain.",
    ];
  if (isFeared(meaning))
    return [
      "先想好一样：真是那样，你头一个打给谁。想好了，就不用一直想。",
      "Decide one thing: if it did happen, whom would you call first? After that, you needn't keep thinking about it.",
    ];
  return isUpToThem.test(meaning.text)
    ? [
        "这件事有一半在你手里。今天做最小的一份，做完在日历上画个勾，看看能连着画几天。",
        "Half of that is up to you. Do the smallest piece of it today, check it off in your calendar, and see how long a row you get.",
      ]
    : [
        "这件事不在你手里。先照“没有”来安排，真来了，就当多得的。",
        "It isn't in your hands. Plan as if it were a no, and a yes will be a bonus.",
      ];
}

/** Nobody asks a baby how things have been. */
const tooSmall = /宝宝|婴儿|个月大|\b(baby|newborn|infant)\b/;

/** Only the card or the hexagram speaks, and no advice is guessed. */
function drawAlone(question: Question, draw: Draw, nouns: Nouns): Answer {
  const { meaning, lang } = question;
  const [zh, en] = drawnBy[draw.tool];
  const { word, ask } = moves[draw.move];
  const drawn = draw.tool === "lines" ? "the hexagram" : "the cards";
  const advice = inLang([`**${zh}偏向“${word[0]}”。**`, `**${en} lean toward “${word[1]}.”**`], lang);
  const answer = (...rows: string[]): Answer => ({ rows, side: "rest", isDrawTold: true });
  if (isHint(meaning)) {
    const lead: Pair = [
      `你没说是哪件事，我就只说${zh}。`,
      `You didn't say what it is, so I'll stay with ${drawn}.`,
    ];
    const hint: Pair = [
      "把事情写进问题里，比如“周五的面试能成吗”，我能答得细一点。",
      "If you name it, as in “Will Friday's interview go well?”, I can say more.",
    ];
    return answer(
      advice,
      joined([inLang(lead, lang), draw.whole, inLang(ask, lang)], lang),
      inLang(hint, lang),
    );
  }
  if (meaning.matter === "law" && disputed.test(meaning.text)) {
    const ask: Pair = [
      "先问免费的法律援助，带上合同和来往的消息。",
      "Ask free legal aid, and take the contract and every message along.",
    ];
    const why: Pair = [
      `这要看纸上写了什么、哪天以前得办，${zh}看不见。`,
      `It depends on what's in writing, and by what day you have to act. ${en} can't see either.`,
    ];
    return { ...answer(`**${inLang(ask, lang)}**`, inLang(why, lang)), isDrawTold: false };
  }
  if (isLight(meaning)) {
    const either: Pair = [
      "两样都不会错，就让运气挑吧。看到答案要是有点失望，那就选另一样。",
      "You can't go wrong with either, so luck may pick. If you're a little disappointed right now, take the other one.",
    ];
    return { ...answer(`**${verdictOn(question, draw).text}**`, inLang(either, lang)), isDrawTold: false };
  }
  const asked = askedOf(meaning);
  if (asked === "how" || !isForDraw(asked)) {
    const thought: Pair = [
      `这个${zh}答不了，只能给你一句话想一想。`,
      `${en} can't answer that. They only have a thought to go with it.`,
    ];
    if (asksIfRight(meaning)) {
      const friend: Pair = [
        "换成你的朋友这么做，你会怪他吗？不会，就没什么不对。",
        "Would you blame a friend for it? If not, it's all right.",
      ];
      const others: Pair = [
        "要是有人会在意，就提前跟那个人说一声，一句就够。",
        "If somebody might mind, tell them beforehand. One sentence is enough.",
      ];
      return { ...answer(`**${inLang(friend, lang)}**`, inLang(others, lang)), isDrawTold: false };
    }
    const toNoQuestion: Pair = [
      `你没有问什么，${zh}就送你一句话。`,
      `You didn't ask anything, so ${en.toLowerCase()} just have a thought for you.`,
    ];
    const isAsked = asked !== "statement" || asksAnyway.test(meaning.text);
    const isFact = asked === "is" && !isOfSomebody.test(meaning.text);
    if (isFact || asksOfTerms(meaning.text) || (!isAsked && soundOf(meaning.text) === "bright"))
      return answer(`**${inLang(isAsked ? thought : toNoQuestion, lang)}**`, draw.whole);
    // Others can help with what concerns them, and somebody who is sad needs to be heard first.
    const others = withOthers.find(
      ([matter, words]) => matter === meaning.matter && words.test(meaning.text),
    );
    if (!others && !meaning.who && (isAsked || soundOf(meaning.text) !== "hard")) return asFriend(question);
    if (tooSmall.test(meaning.text)) return asFriend(question);
    if (others || meaning.who) return betweenThem(question, nouns);
    const { means, step, side } = matterAdvice.self.speak;
    const first = capital(told(step.text, nouns, lang));
    return { rows: [`**${first}**`, told(means, nouns, lang)], side, isDrawTold: false };
  }
  if (verdictOn(question, draw).isOpen) return tryOne(question, draw);
  // What somebody else would like isn't settled by a coin either.
  if (meaning.who && asked === "should" && isAskedOfMe.test(meaning.text) && !isWise(meaning))
    return betweenThem(question, nouns);
  const rest = nextStep(question, verdictOn(question, draw).lean);
  return answer(`**${leaningOn(question, draw)}**`, draw.says, inLang(rest, lang));
}

/** Both texts of a reading: the answer, and a closer look for those who like the craft. */
export function answerTo(words: string, meaning: Meaning, drawn: Draw, reader: Reader) {
  const { lang, isUnder16 } = reader;
  const draw = isOverruled(meaning, drawn) ? { ...drawn, says: "", closer: () => "" } : drawn;
  const nouns = nounsOf(words, meaning, draw.tool, lang);
  const isLightChoice = isLight(meaning);
  // A child's own worries have lines of their own.
  const own = isUnder16 ? momentIn(meaning.text, true) : undefined;
  const about = isLightChoice ? undefined : subjectOf(meaning, isUnder16);
  const known = own && isOfChildren(own.name) && !about?.isForAll ? undefined : about;
  const matter = known || isLightChoice || isHint(meaning) ? undefined : matterIn(meaning);
  const heard = known || isLightChoice ? undefined : momentIn(meaning.text, isUnder16);
  const isGrave =
    (matter === "grief" && !asksToDecide(meaning.text)) ||
    (heard && (beyondLuck.test(heard.name) || isOfGrief(heard.name)));
  const isSure = known && (known.name === "grief" || !isDoubtful(known, meaning.text));
  const isOwn = !isSure && !own && !isLightChoice && !isGrave && !isUnwise(meaning);
  const asked: Question = { words, meaning, lang, isUnder16 };
  const wish = isOwn ? wishOf(words, meaning, lang) : undefined;
  const byWish = wish
    ? answerOnWish(wish, asked, draw, nouns)
    : isOwn
      ? answerOnChoice(asked, draw, nouns)
      : undefined;
  const isElse = known || byWish || matter || own || isLightChoice || isHint(meaning) || isUnwise(meaning);
  const isVague = !isElse && !asksOfTerms(meaning.text) && !clearMoments(meaning.text, isUnder16).length;
  const named = isOwn && !byWish ? questionIn(meaning.text) : undefined;
  // Of two ways that nobody here knows, trying one on tells more than advice for something else.
  const isNear = known?.matter === meaning.matter || askedOf(meaning) !== "choice";
  const certain = isSure || isNear ? known : undefined;
  const subject = byWish ? undefined : (named ?? certain ?? (isVague ? actIn(meaning.text) : undefined));
  const question: Question = {
    ...asked,
    subject,
    how: subject && told(subject.how, nouns, lang),
    first: subject?.first && told(subject.first, nouns, lang),
  };
  // Whoever mourns isn't told about anything else.
  const isElsewhere = heard && matter === "grief" && !isOfGrief(heard.name);
  // "How lovely!" is no answer to whoever asks how.
  const isHelpful =
    heard?.advice || isAnswered(heard?.name ?? "") || !["how", "what"].includes(askedOf(meaning));
  // Nobody who fears they were cruel is congratulated.
  const isUnfit = heard?.sound === "bright" && asksIfRight(meaning);
  const moment = subject || isElsewhere || isUnfit || !isHelpful ? undefined : heard;
  const answer = (): Answer => {
    if (asksForOutlook(meaning.text)) {
      const { rows, step, side } = outlookOn(meaning.text, draw, lang);
      return { rows: [...rows, stepTold(step, nouns, lang)], side, isDrawTold: true };
    }
    if (subject) return answerOn(subject, question, draw, nouns);
    if (byWish) return byWish;
    if (moment) return answerOnMoment(moment, question, draw, nouns);
    if (matter) return answerOnMatter(matter, question, draw, nouns);
    const how = askedOf(meaning);
    const isOpen = (how === "how" || !isForDraw(how)) && !isHint(meaning) && !asksIfRight(meaning);
    const likely = isOpen && !isLightChoice ? likelyMoment(meaning.text, isUnder16) : undefined;
    return likely ? answerOnMoment(likely, question, draw, nouns) : drawAlone(question, draw, nouns);
  };
  const { rows, side, isDrawTold } = answer();
  const notes = [
    ...(asksForDay(meaning) ? [dayTool] : []),
    ...(isUnder16 && !namesGrownUp.test(rows.join()) ? [grownUp] : []),
  ];
  // Beside somebody's grief chance has nothing to say.
  const isMourning = subject?.matter === "grief" || (moment && isOfGrief(moment.name));
  const aside = isDrawTold ? draw.closer() : draw.says;
  const closer = [isMourning ? undefined : aside, stemTold(side, subject, reader)];
  return {
    interpretation: [...rows, ...notes.map((text) => inLang(text, lang))].filter(Boolean).join("\n\n"),
    llm_interpretation: capital(joined(closer, lang)),
  };
}
