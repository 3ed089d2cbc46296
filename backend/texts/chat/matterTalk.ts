import type { Lean } from "#/backend/texts/answers/subjects/subject";
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/understanding/meaning";

/** How a conversation speaks of what belongs to no subject, and which advice it has. */
export const matterTalk: Readonly<Partial<Record<Matter, { name: Pair; how: Lean }>>> = {
  work: {
    name: ["工作的事", "work"],
    how: "speak",
  },
  business: {
    name: ["生意的事", "your business"],
    how: "speak",
  },
  money: {
    name: ["钱的事", "money"],
    how: "stay",
  },
  study: {
    name: ["学习的事", "your studies"],
    how: "speak",
  },
  love: {
    name: ["感情的事", "your love life"],
    how: "speak",
  },
  family: {
    name: ["家里的事", "your family"],
    how: "speak",
  },
  children: {
    name: ["孩子的事", "your child"],
    how: "speak",
  },
  friends: {
    name: ["朋友的事", "your friends"],
    how: "speak",
  },
  home: {
    name: ["家里那件要弄的事", "the thing at home"],
    how: "speak",
  },
  travel: {
    name: ["路上的事", "the trip"],
    how: "speak",
  },
  lost: {
    name: ["丢东西的事", "what you've lost"],
    how: "go",
  },
  animals: {
    name: ["小动物的事", "your animal"],
    how: "speak",
  },
  habits: {
    name: ["想改的那个习惯", "that habit"],
    how: "go",
  },
  grief: {
    name: ["你想念的人", "the one you miss"],
    how: "speak",
  },
  self: {
    name: ["你自己的事", "yourself"],
    how: "speak",
  },
};

/** For bad news about somebody's health: company, and no advice. */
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
