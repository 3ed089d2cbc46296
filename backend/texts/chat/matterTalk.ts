import type { Lean } from "#/backend/texts/answers/subjects/subject";
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";

/** How a conversation speaks of what belongs to no subject, and which advice answers a question about it. */
export const matterTalk: Readonly<Partial<Record<Matter, { name: Pair; how: Lean }>>> = {
  work: { name: ["工作的事", "work"], how: "speak" },
  business: { name: ["生意的事", "your business"], how: "speak" },
  money: { name: ["钱的事", "money"], how: "stay" },
  study: { name: ["学习的事", "your studies"], how: "speak" },
  love: { name: ["感情的事", "your love life"], how: "speak" },
  family: { name: ["家里的事", "your family"], how: "speak" },
  children: { name: ["孩子的事", "your child"], how: "speak" },
  friends: { name: ["朋友的事", "your friends"], how: "speak" },
  home: { name: ["家里那件要弄的事", "the thing at home"], how: "speak" },
  travel: { name: ["路上的事", "the trip"], how: "speak" },
  lost: { name: ["丢东西的事", "what you've lost"], how: "go" },
  animals: { name: ["小动物的事", "your animal"], how: "speak" },
  habits: { name: ["想改的那个习惯", "that habit"], how: "go" },
  grief: { name: ["你想念的人", "the one you miss"], how: "speak" },
  self: { name: ["你自己的事", "yourself"], how: "speak" },
};

/** Asked when somebody tells of trouble that belongs to no subject. */
export const troubleQuestions: readonly Pair[] = [
  ["是一直这样，还是最近才这样？", "Has it always been like that, or is it new?"],
  ["这是头一回，还是又来了？", "Is it the first time, or here we go again?"],
  ["是小事一桩，还是压了你好几天了？", "Is it a small thing, or has it been on your mind for days?"],
  ["现在最麻烦的是哪一点？", "What's the worst of it right now?"],
];

/** Asked when a conversation goes on about the same thing. */
export const moreQuestions: readonly Pair[] = [
  ["后来呢？", "What happened then?"],
  ["这件事，你跟谁说过吗？", "Have you told anybody about it?"],
  ["最晚哪天要有个结果？", "By what day does it have to be settled?"],
  ["这里头，哪一点是你说了算的？", "Which part of it is up to you?"],
  ["你是想要个主意，还是想有人听着？", "Would you like an idea, or somebody to listen?"],
  [
    "要是明天醒来它已经解决了，你头一件会去做什么？",
    "If it were settled by tomorrow morning, what would you do first?",
  ],
  ["还有谁也在为这件事着急？", "Who else is worried about it?"],
  [
    "上一回碰到这种事，你是怎么过来的？",
    "How did you get through it the last time something like this happened?",
  ],
];

/** For bad news about somebody's health, or about the one they've lost: company, and no advice. */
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
