import type { Pair } from "#/backend/texts/choose";

// For the rest of a conversation in which somebody was in danger, or may have been. {line} is the crisis line.

/** To whatever they tell. */
export const staying: readonly Pair[] = [
  ["谢谢你告诉我。", "Thank you for telling me that."],
  ["我陪着你，不急。", "I'm staying right here with you."],
  ["慢慢说，我在。", "Take your time. I'm here."],
  ["嗯，你写的我都看了。", "I'm reading every word."],
];

/** When even that has been said. The number may be given again. */
export const stillHere: Pair = [
  "我还在。要是又重起来，就打 {line}。",
  "I'm still here. If it gets heavy again, call {line}.",
];

/** To a request for charts, cards, jokes or days. */
export const putAway: readonly Pair[] = [
  ["牌和命盘今天先收着，只说你。", "Let's leave the cards and the chart alone today and talk about you."],
  ["这个等你好一点再看，它不会跑。", "That can wait until you feel better. It won't run away."],
  ["今天不算这些。", "None of that today."],
];

/** To "should I promise?" */
export const promising: readonly Pair[] = [
  [
    "别答应保密。可以说：“我不会到处讲，但这件事得有人帮我们。”",
    "Don't promise to keep it secret. You could say, “I won't tell everybody, but we need somebody to help us.”",
  ],
];
/** To a question that it can't answer. */
export const unsure: readonly Pair[] = [
  [
    "这个我说不准，不想乱讲。你自己更偏哪一边？",
    "I can't say, and I don't want to guess. Which way are you leaning yourself?",
  ],
  ["这个去问一个你信得过的人，比问我稳妥。", "Somebody you trust will know that better than I do."],
];
export const leftAlone: readonly Pair[] = [
  [
    "好，我不追着问。{line} 一直有人接，我也在这儿。",
    "All right, I won't press you. {line} is there at any hour, and so am I.",
  ],
  ["好，先不说。我在。", "That's fine. I'm here."],
];
export const tellingNobody: readonly Pair[] = [
  [
    "我是个程序，不会去找谁，也打不了电话。所以想请你自己告诉一个真人。你最信得过谁？",
    "I'm a program. I can't go to anybody, and I can't make calls. So I'd like you to tell a real person. Whom do you trust most?",
  ],
];
export const greeted: readonly Pair[] = [
  ["我在。这会儿怎么样，比刚才重，还是轻？", "I'm here. How is it now, heavier than before, or lighter?"],
];
