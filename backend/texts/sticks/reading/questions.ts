import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/sticks/sign";

/** To take along into the evening. */
export const questions: Record<Theme, readonly Pair[]> = {
  wait: [
    [
      "睡前问问自己：我在等的，是它，还是一个开始的理由？",
      "Before you sleep, ask yourself: am I waiting for this, or for a reason to begin?",
    ],
    [
      "今晚想一想：这件事要是再晚一个月，我会先做什么？",
      "Tonight, think about this: if it took another month, what would I do first?",
    ],
    [
      "留一个问题给傍晚：今天有什么，是不催也自己好了的？",
      "A question for the evening: what came right today without being pushed?",
    ],
  ],
  begin: [
    [
      "睡前问问自己：今天动的那一下，比想象中难，还是容易？",
      "Before you sleep, ask yourself: was that first move harder than I'd imagined, or easier?",
    ],
    [
      "今晚想一想：明天的第一步，小到什么样，我一定会做？",
      "Tonight, think about this: how small must tomorrow's step be so that I'm sure to take it?",
    ],
    [
      "留一个问题给傍晚：我最想告诉谁，这件事开始了？",
      "A question for the evening: whom would I most like to tell that it has begun?",
    ],
  ],
  release: [
    [
      "睡前问问自己：今天放下一点以后，手里多出了什么？",
      "Before you sleep, ask yourself: having put a little down, what do I have room for?",
    ],
    [
      "今晚想一想：十年后的我，还会为这件事皱眉吗？",
      "Tonight, think about this: will I still frown over it in ten years?",
    ],
    [
      "留一个问题给傍晚：有什么是我今天没有去管，也没有变坏的？",
      "A question for the evening: what did I leave alone today that didn't get worse?",
    ],
  ],
  together: [
    [
      "睡前问问自己：今天谁让我轻松了一点，他知道吗？",
      "Before you sleep, ask yourself: who made today easier, and do they know?",
    ],
    [
      "今晚想一想：我最近一次开口求助，是什么时候？",
      "Tonight, think about this: when did I last ask for help?",
    ],
    [
      "留一个问题给傍晚：明天可以为谁留十分钟？",
      "A question for the evening: for whom could I keep ten minutes tomorrow?",
    ],
  ],
  learn: [
    [
      "睡前问问自己：今天哪一刻，我觉得自己懂了一点？",
      "Before you sleep, ask yourself: when did I understand a little more today?",
    ],
    ["今晚想一想：有谁会的，正是我想会的？", "Tonight, think about this: who can do what I'd like to do?"],
    [
      "留一个问题给傍晚：今天的错里，哪一个最有用？",
      "A question for the evening: which of today's mistakes was the most useful?",
    ],
  ],
  speak: [
    [
      "睡前问问自己：今天有哪句话，说出来以后松了一口气？",
      "Before you sleep, ask yourself: which words today came as a relief?",
    ],
    [
      "今晚想一想：那句没说的话，最该听到的人是谁？",
      "Tonight, think about this: who most needs to hear what I haven't said?",
    ],
    [
      "留一个问题给傍晚：我今天认真听完过谁的话？",
      "A question for the evening: whom did I hear out today, right to the end?",
    ],
  ],
  rest: [
    [
      "睡前问问自己：今天哪一刻，我什么也没想？",
      "Before you sleep, ask yourself: when was there nothing on my mind today?",
    ],
    [
      "今晚想一想：我累的是身子、眼睛，还是心？",
      "Tonight, think about this: is it my body that's tired, my eyes, or my heart?",
    ],
    [
      "留一个问题给傍晚：明天可以少做哪一件？",
      "A question for the evening: what could I leave out tomorrow?",
    ],
  ],
  hold: [
    [
      "睡前问问自己：今天我守住了什么，哪怕很小？",
      "Before you sleep, ask yourself: what did I keep today, however small?",
    ],
    [
      "今晚想一想：哪件事换了别人早就放下，我还在做？",
      "Tonight, think about this: what would others have dropped long ago that I'm still doing?",
    ],
    [
      "留一个问题给傍晚：我是为谁在坚持，他会希望我先歇歇吗？",
      "A question for the evening: for whom do I keep going, and would they want me to rest first?",
    ],
  ],
};

/** Children are asked to tell something. */
export const childrensQuestions: Record<Theme, Pair> = {
  wait: ["你等过最久的是什么？", "What's the longest you ever waited for something?"],
  begin: ["有什么事，你一直想试，还没试过？", "What have you always wanted to try?"],
  release: [
    "有没有一样东西，你以前天天玩，现在可以送人了？",
    "Is there something you used to play with every day and could give away now?",
  ],
  together: ["什么事要两个人做才好玩？", "What's only fun when there are two of you?"],
  learn: ["你最近学会了什么？是谁教你的？", "What did you learn lately, and who showed you how?"],
  speak: [
    "有没有一句话，你想对谁说，还没说？",
    "Is there something you'd like to tell somebody and haven't yet?",
  ],
  rest: ["累了的时候，你最喜欢待在哪里？", "Where do you like to be when you're tired?"],
  hold: ["有什么事，你从很小一直做到现在？", "What have you been doing ever since you were little?"],
};
