/*
 * Matches what somebody types to one of the suggested questions under the chapters, or to none.
 * chapterQuestionAsked compares the text with the app's own wordings, chapterQuestionIn tries
 * looser patterns for people's own words, and both give back a question key or undefined. The
 * patterns have no case flag and hold small letters, so chapterQuestionIn needs text that is
 * already lower case, while chapterQuestionAsked evens out case by itself. Chinese and English
 * patterns are both tried whatever the language of the chat.
 */
import { type ChapterQuestion, chapterQuestions } from "#/backend/texts/edition/questions";
import type { ChapterKey } from "#/contract/collectorsEdition";

/** How else people ask what the app suggests under each chapter, in small letters. */
const cues: Record<ChapterQuestion, readonly [zh: RegExp, en: RegExp]> = {
  sOverview1: [
    /(命盘|八字|命).{0,6}(整体|总体|格局怎么样|好在哪|像什么)|我的命(盘)?(怎么样|好吗)/,
    /\b(overall|whole|general)\b.{0,16}\bchart\b|\bwhat('s| is) my chart like\b/,
  ],
  sOverview2: [
    /五行.{0,6}(分布|比例|平衡|多少)/,
    /\b(distribut\w+|balance)\b.{0,16}\belements\b|\belements\b.{0,12}\b(distribut\w+|balanced?)\b/,
  ],
  sOverview3: [
    /(命书|这本书|命盘).{0,8}(启示|告诉我什么|教我|想说什么)|生活启示/,
    /\b(teach|tell) me about my life\b|\bwhat can (this|the) (fate )?book\b|\blearn from my (chart|book)\b/,
  ],
  sPersonality1: [
    /(性格|脾气).{0,8}(怎么(来|形成)|哪来|为什么这样)|我为什么是这种(性格|脾气)/,
    /\b(personality|character)\b.{0,16}\b(take shape|come from|form\w*)\b|\bwhy am i (like this|the way i am)\b/,
  ],
  sPersonality2: [
    /我?(在人际|跟人相处|在别人眼里|给人).{0,10}(表现|印象|什么样)|我(是|算)(个|一个)?(什么|哪种|怎样)样?的?(性格|人)|我的性格(是|怎么样|什么样)/,
    /\b(show up|come across|seem to others)\b|\bwhat (kind of|sort of) person am i\b|\bwhat('s| is) my personality\b|\bwhat am i like\b/,
  ],
  sPersonality3: [
    /(性格|我).{0,6}(盲点|弱点|缺点|短处|毛病)/,
    /\b(blind spots?|weak(ness(es)?| points?)|flaws?)\b/,
  ],
  sCareer1: [
    /(适合|该).{0,4}(朝|往|做|干|从事)?.{0,6}(方向.{0,4}(发展|事业)|什么(工作|职业|行业|事业)|哪(个|种|行)(工作|职业|行业)?)|事业(方向|适合|运)?(怎么样|如何|好吗)?[?？]*$|我(的)?(事业|工作运)/,
    /\b(what|which)\b.{0,16}\b(career|job|work|profession)\b.{0,16}\b(suits?|right|best|good|fits?)\b|\bcareer direction\b|\bhow('s| is| will) my career\b|\bwhat job should i\b/,
  ],
  sCareer2: [
    /财运|(赚|挣|存|守)(得|不)?(到|住)?钱.{0,4}(吗|运|命)|我(命里)?(有没有|有)财/,
    /\b(wealth|money) luck\b|\brhythm of my wealth\b|\bam i good with money\b|\bwill i be rich\b/,
  ],
  sCareer3: [
    /(事业|工作)(上)?.{0,8}(机遇|机会)/,
    /\bopportunit(y|ies)\b.{0,16}\b(seize|take|career|work)\b|\b(career|work) opportunit/,
  ],
  sMarriage1: [
    /(吸引|适合|会(遇到|嫁|娶)).{0,6}(怎样|什么样|哪种|什么类型)的?(伴侣|人|对象|另一半|男|女)|我的正缘(是|什么样)/,
    /\bwhat (kind|sort|type) of (partner|person|man|woman|guy|girl)\b.{0,24}\b(attract|suits?|marry|right for)\b/,
  ],
  sMarriage2: [
    /(感情|恋爱|婚姻|姻缘).{0,6}(相处)?(模式|风格|怎么样|如何|好吗)|我(在|谈)(感情|恋爱)(里|中|时)?.{0,6}(什么样|怎么样)/,
    /\brelationship pattern\b|\bhow('s| is) my love life\b|\bhow (do|am) i (love|in (love|a relationship|relationships))\b|\bwhat am i like in (love|a relationship)\b/,
  ],
  sMarriage3: [
    /(怎样|怎么|如何)(才能)?经营.{0,8}(关系|感情|婚姻)/,
    /\b(smoother|better) (partnership|relationship|marriage)\b|\bbuild a .{0,12}(partnership|relationship)\b/,
  ],
  sFamily1: [
    /六亲|(和|跟)(家人|父母|家里).{0,4}(缘分|缘)|亲人缘/,
    /\bfamily ties\b|\bhow close am i to my family\b/,
  ],
  sFamily2: [
    /(家人|家庭|原生家庭).{0,6}(对我)?.{0,4}影响/,
    /\bfamily\b.{0,20}\b(affect|influence|shape)\w* me\b/,
  ],
  sFamily3: [
    /(怎样|怎么|如何).{0,4}(和|跟|与)(家人|家里人).{0,4}(相处|处好)/,
    /\b(relate to|get along with|get on with) my family\b/,
  ],
  sLearning1: [
    /(学习|学东西).{0,6}(天赋|优势|长处)|我学什么(快|最快)/,
    /\blearning (strengths?|talents?)\b|\bhow do i learn best\b|\bwhat am i quick to learn\b/,
  ],
  sLearning2: [
    /(深耕|钻研|专攻).{0,4}(什么|哪)|适合(学|研究)什么/,
    /\b(explore|study|specialize)\b.{0,12}\b(in depth|in)\b.{0,12}\b(field|what)\b|\bwhich field\b/,
  ],
  sLearning3: [/(提升|拓展).{0,4}(认知|成长|眼界)/, /\bexpand my (awareness|mind|horizons)\b/],
  sHealth1: [
    /体质.{0,6}(提醒|怎么样|什么)|健康运|我的健康(怎么样|如何)|我的身体(要)?(注意|留意)什么/,
    /\b(my )?constitution\b/,
  ],
  sHealth2: [/情绪.{0,6}(健康|身体).{0,6}(影响|关系)/, /\bemotions?\b.{0,20}\bhealth\b/],
  sHealth3: [
    /(日常|生活|平时).{0,6}(留意|注意|保养)什么/,
    /\bwatch in daily life\b|\bdaily habits?\b.{0,12}\bshould i\b/,
  ],
  sLuck1: [
    /大运.{0,4}(走势|怎么样|如何|好不好)/,
    /\bmajor luck trend\b|\bhow (is|are) my (major luck|luck periods?)\b/,
  ],
  sLuck2: [
    /(当下|眼下|现在)的?(运程|运势|大运).{0,6}(提示|说什么|提醒)/,
    /\bcurrent phase\b|\bwhat is this (phase|period) (telling|hinting)\b/,
  ],
  sLuck3: [
    /(未来|接下来|往后)几年.{0,6}(把握|做|注意)什么/,
    /\b(coming|next few) years\b.{0,20}\b(make the most|focus|do)\b|\bmake the most of\b.{0,16}\byears\b/,
  ],
};

/**
 * Strips everything but letters and digits, spaces included, so "How's my career?" and "hows my
 * career" both become "howsmycareer". Wordings must still agree letter for letter after that.
 */
const plain = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, "");

/**
 * Keeps the order in which chapterQuestions lists its keys. Both lookups below stop at the first
 * hit, so when a text fits two questions, the one listed earlier wins.
 */
const questions = Object.keys(chapterQuestions) as ChapterQuestion[];
/**
 * Finds a chapter's questions from their keys: the leading "s" and the last character are cut off,
 * so "sCareer2" becomes "career". A key with a two-digit number would keep one digit and match no
 * chapter.
 */
export const questionsOf = (chapter: ChapterKey) =>
  questions.filter((question) => question.slice(1, -1).toLowerCase() === chapter);

/** Which of the questions under the chapters somebody asks, in the app's own words. */
export const chapterQuestionAsked = (text: string) =>
  questions.find((question) =>
    chapterQuestions[question].asked.some((asked) => plain(asked) === plain(text)),
  );

/**
 * Asking what the book or chart says about something is a weaker sign than a cue, so it is tried
 * after all cues have failed. It doesn't settle the question by itself: a topic from sides must be
 * in the text too, or the result is undefined.
 */
const asksBook =
  /(命?书|章)(里|中|上)?.{0,6}(说|写|讲)|\b(book|chapter|chart)\b.{0,12}\b(say|says|write|tell)\b/;
/**
 * The topics are tried from top to bottom, and the last row has to stay last because 我 and "me"
 * turn up in questions on other topics as well. "What does the book say about me and my work", in
 * small letters, stops at sCareer1 through "work" and doesn't get as far as sPersonality2.
 */
const sides: readonly (readonly [ChapterQuestion, RegExp])[] = [
  ["sCareer1", /事业|工作|\b(career|work|job)\b/],
  ["sCareer2", /钱|财|\b(money|wealth)\b/],
  ["sMarriage2", /感情|婚|恋|爱|\b(love|marriage|relationships?)\b/],
  ["sFamily1", /家|父母|\b(family|parents)\b/],
  ["sLearning1", /学|\b(learn\w*|stud\w+)\b/],
  ["sHealth1", /健康|身体|\bhealth\b/],
  ["sLuck1", /运|\bluck\b/],
  ["sPersonality2", /性格|我|\b(me|personality)\b/],
];

/** The same in theirs. */
export const chapterQuestionIn = (text: string) =>
  questions.find((question) => cues[question].some((cue) => cue.test(text))) ??
  (asksBook.test(text) ? sides.find(([, words]) => words.test(text))?.[0] : undefined);
