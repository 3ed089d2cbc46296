import type { Lines } from "#/backend/texts/chat/lines";

/** To whoever asks for words: how to begin, what to write back. */
export const say: Lines = {
  says: [
    [
      "就说：“有件事想跟你说，你现在方便吗？”开了头，后面一句话讲完。",
      "Try: “There's something I'd like to tell you. Do you have a minute?” Then say it in one sentence.",
    ],
    [
      "短一点：一句出了什么事，一句你怎么想。说完停下来，等对方开口。",
      "Keep it short: one sentence on what happened, one on what you'd like. Then stop, and let them talk.",
    ],
    [
      "用“我”开头，别用“你”：“我一直在想这件事，想跟你聊聊。”",
      "Start with “I,” not “you”: “I've been thinking about this, and I'd like to talk.”",
    ],
    [
      "当面说不出口，就打字：“怕当面说不好，先写给你。”",
      "If it's hard to say, write it: “I'd only get this wrong out loud, so I'm writing it down.”",
    ],
  ],
  heavy: [
    [
      "先说：“有件事不好开口，你坐下来听我说。”然后一句话说完，剩下的不用今天讲。",
      "Begin with, “This is hard to say. Can we sit down?” Then one sentence. The rest doesn't have to be today.",
    ],
    [
      "不用说得好听。“我现在很难，想让你知道。”就够了。",
      "It doesn't have to come out well. “I'm having a hard time, and I want you to know” is enough.",
    ],
    [
      "说到一半停下来，也没关系。陪着的那个人，会等。",
      "You can stop in the middle. Whoever's with you will wait.",
    ],
    ["写下来，递过去，也算说了。", "Writing it down and handing it over counts as saying it."],
  ],
};
