import type { Lean } from "#/backend/texts/answers/subjects/subject";
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";

/** How a conversation speaks of what belongs to no subject, what it asks, and which advice it has. */
export const matterTalk: Readonly<Partial<Record<Matter, { name: Pair; how: Lean; ask: Pair }>>> = {
  work: {
    name: ["工作的事", "work"],
    how: "speak",
    ask: ["卡在人身上，还是卡在活儿上？", "Is it the people there, or the work itself?"],
  },
  business: {
    name: ["生意的事", "your business"],
    how: "speak",
    ask: ["眼下缺的是客人，还是钱？", "What are you short of right now: customers or cash?"],
  },
  money: {
    name: ["钱的事", "money"],
    how: "stay",
    ask: ["这笔钱是眼前就要用，还是放得住？", "Is it about money you need now, or can it wait?"],
  },
  study: {
    name: ["学习的事", "your studies"],
    how: "speak",
    ask: ["是听不懂，还是学不进去？", "Is it hard to understand, or hard to sit down to?"],
  },
  love: {
    name: ["感情的事", "your love life"],
    how: "speak",
    ask: ["这件事，你们俩谈过吗？", "Have the two of you talked about it?"],
  },
  family: {
    name: ["家里的事", "your family"],
    how: "speak",
    ask: ["家里有谁站在你这边？", "Who in the family is on your side?"],
  },
  children: {
    name: ["孩子的事", "your child"],
    how: "speak",
    ask: ["孩子自己怎么说？", "What does your child say about it?"],
  },
  friends: {
    name: ["朋友的事", "your friends"],
    how: "speak",
    ask: ["这话，你跟对方说过吗？", "Have you said so to them?"],
  },
  home: {
    name: ["家里那件要弄的事", "the thing at home"],
    how: "speak",
    ask: ["自己能弄好，还是得请人来？", "Can you sort it out yourself, or does it take somebody?"],
  },
  travel: {
    name: ["路上的事", "the trip"],
    how: "speak",
    ask: ["已经在路上了，还是还没出门？", "Are you on the way already, or still at home?"],
  },
  lost: {
    name: ["丢东西的事", "what you've lost"],
    how: "go",
    ask: ["最后一次见到它，是在哪儿？", "Where did you last see it?"],
  },
  animals: {
    name: ["小动物的事", "your animal"],
    how: "speak",
    ask: ["它平时也这样吗？", "Is that what it's usually like?"],
  },
  habits: {
    name: ["想改的那个习惯", "that habit"],
    how: "go",
    ask: ["一天里，什么时候最难忍？", "At what time of day is it hardest?"],
  },
  grief: {
    name: ["你想念的人", "the one you miss"],
    how: "speak",
    ask: ["最近什么时候最想？", "When do you miss them most?"],
  },
  self: {
    name: ["你自己的事", "yourself"],
    how: "speak",
    ask: ["是最近才这样，还是很久了？", "Is that new, or has it been like that for long?"],
  },
};

/** To "I'm worried about her". */
export const worryQuestion: Pair = ["是哪件事让你放心不下？", "What is it that worries you?"];

/** Asked when somebody tells of trouble that belongs to no subject. */
export const troubleQuestions: readonly Pair[] = [
  ["是一直这样，还是最近才这样？", "Has it always been like that, or is it new?"],
  ["这是头一回，还是又来了？", "Is it the first time, or here we go again?"],
  ["是小事一桩，还是压了你好几天了？", "Is it a small thing, or has it been on your mind for days?"],
  ["现在最麻烦的是哪一点？", "What's the worst of it right now?"],
];

/** To what somebody tells of themselves without a complaint. */
export const whatThen: readonly Pair[] = [
  ["后来呢？", "And then?"],
  ["说说看，是怎么回事？", "Tell me more. How did that come about?"],
];

/** Whoever goes on telling is listened to, and advice waits until they want it. */
export const listening: readonly Pair[] = [
  ["嗯，接着说。", "I'm with you. Go on."],
  ["你是想要个主意，还是想有人听着？", "Would you like an idea, or somebody to listen?"],
  ["嗯，我记下了。", "I'll keep that in mind."],
  ["我在听，不急。", "I'm listening, and there's no rush."],
  ["这里头，你最在意的是哪一点？", "What matters most to you in all this?"],
  ["明白了，你说你的。", "I follow you. Keep going."],
  ["这件事，你跟谁说过吗？", "Have you told anybody about it?"],
  ["要主意的时候，说一声就行。", "When you want an idea, just say so."],
];
/** The same to what is hard to tell. */
export const feelingWith: readonly Pair[] = [
  ["换谁都不好受。", "That would be hard for anybody."],
  ["说出来也不容易。", "That can't be easy to say."],
  ["这里头，最让你难受的是哪一点？", "Which part of it hurts most?"],
  ["难怪你放不下。", "No wonder it stays on your mind."],
  ["一个人扛着，太沉了。", "That's a lot to carry on your own."],
  [
    "上一回碰到这种事，你是怎么过来的？",
    "How did you get through it the last time something like this happened?",
  ],
];

/** For bad news about somebody's health, or about the one they've lost: company, and no advice. */
/** To those who have lost somebody. */
export const mourning: readonly Pair[] = [
  ["说多少遍都行，我在听。", "Say it as often as you like. I'm listening."],
  ["难过没有期限，别人说的不算。", "There's no date by which this has to be over, whatever people say."],
  ["最常想起的，是哪一件小事？", "Which small thing comes back to you most?"],
  [
    "头一年的节日最难熬。那天想跟谁一起过？",
    "The first year of holidays is the hardest. Who would you like to be with?",
  ],
  ["留着的东西，不用急着收起来。", "Whatever you've kept, you needn't put it away."],
  ["这几天谁陪着你？", "Who's with you these days?"],
  ["想哭就哭一会儿，想笑也可以。", "Cry if you need to. You may laugh, too."],
];
export const company: readonly Pair[] = [
  [
    "这个消息太重了。你现在一个人吗？想说说医生的话，我听着；不想说，也行。",
    "I'm so sorry. Are you on your own right now? If you want to tell me what the doctors said, I'm listening. If you don't, that's fine.",
  ],
  [
    "我在听，不用讲得有条理。这几天谁陪着你？",
    "I'm listening, and it needn't be in order. Who's with you these days?",
  ],
  [
    "这种时候，吃饭最容易忘。你今天吃过东西了吗？",
    "People forget to eat at times like this. Have you had anything today?",
  ],
  [
    "你已经在尽力了。今晚有没有一件事，能请别人替你做？",
    "You're doing what you can. Is there anything tonight that somebody else could do for you?",
  ],
  ["想到哪儿，就说到哪儿。你最放心不下的是哪一样？", "Say whatever comes to mind. What worries you most?"],
  [
    "难受就难受一会儿，不用撑着。有谁现在能给你打个电话？",
    "You needn't hold it together here. Who could call you right now?",
  ],
];
