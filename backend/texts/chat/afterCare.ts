import type { Pair } from "#/backend/texts/choose";

// For the rest of a conversation in which somebody was in danger, or may have been. {line} is the crisis line.

/** To whatever they tell: a question now and then, and else just company. */
export const staying: readonly Pair[] = [
  [
    "我在听，慢慢说。这会儿最重的是哪一件？",
    "I'm listening, so take your time. What weighs the most right now?",
  ],
  ["嗯，我听着。", "I'm with you."],
  ["这几天夜里睡得着吗？", "Have you been able to sleep these last few nights?"],
  ["你肯说出来，很好。", "It's good that you're saying it."],
  ["最近跟谁说话，会觉得轻一点？", "Who makes it a little lighter when you talk to them?"],
  ["不用讲得有条理。", "It needn't be in order."],
  ["你今天吃过东西了吗？", "Have you had anything to eat today?"],
  ["难受是早上重一点，还是晚上重一点？", "Is it worse in the morning, or at night?"],
  ["这些压在一起，是很重。", "That's a lot at once."],
  ["这件事，身边有谁知道？", "Who around you knows about this?"],
  ["想停就停，想接着说，我在。", "Stop whenever you like, and go on whenever you like."],
  [
    "明天最早的一件事是什么？我们先把它变小一点。",
    "What's the first thing you have to do tomorrow? Let's make it smaller.",
  ],
  ["今天到这里，已经不容易了。", "Getting this far today was hard enough."],
  [
    "有没有哪件事，能请别人先替你扛几天？",
    "Is there something that somebody else could carry for a few days?",
  ],
  [
    "这个星期能去看看医生吗？这种累，医生有办法。",
    "Could you see a doctor this week? There's help for being this worn out.",
  ],
];

/** To whatever follows when they were only asked, and it isn't clear yet. */
export const attending: readonly Pair[] = [
  ["我在听，你接着说。", "I'm listening. Go on."],
  ["你现在是一个人吗？", "Are you on your own right now?"],
  ["说一半也行，我都听着。", "Half of it is enough, if the rest is hard to say."],
  ["这件事，还跟谁说过？", "Have you told anybody else about this?"],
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

/** What stood behind the care: thoughts of death, somebody's hands, or only a question that was answered with no. */
export type Behind = "despair" | "hurt" | "friend" | "nothing";
export const thanked: Readonly<Record<Behind, readonly Pair[]>> = {
  despair: [
    [
      "不客气，你肯说，很好。那种念头再来，先打 {line}。",
      "You're welcome. It's good that you told me. If those thoughts come back, call {line} first.",
    ],
  ],
  hurt: [
    [
      "不客气。哪天又怕了，先去有人的地方，再告诉一个信得过的人。",
      "You're welcome. If you're afraid again, go where there are people first, then tell somebody you trust.",
    ],
  ],
  friend: [
    [
      "不客气。那边有人陪着了，你也歇一歇，找个人说说话。",
      "You're welcome. Once somebody is with them, rest a little, and talk to somebody yourself.",
    ],
  ],
  nothing: [["不客气。想说话，我都在。", "You're welcome. I'm here whenever you want to talk."]],
};
export const leaving: Readonly<Record<Behind, readonly Pair[]>> = {
  despair: [
    [
      "好。手机放在手边，夜里又重起来，几点都能打 {line}。走之前说一声：今晚有人在你旁边吗？",
      "All right. Keep your phone next to you, and call {line} at any hour if it gets heavy. Before you go: is anybody with you tonight?",
    ],
    ["晚安。", "Good night."],
  ],
  hurt: [
    [
      "好。今晚睡在门能锁、旁边有人的地方，手机和钥匙放在手边。",
      "All right. Sleep behind a door that locks tonight, near other people, with your phone and keys next to you.",
    ],
    ["晚安。", "Good night."],
  ],
  friend: [
    [
      "好，手机开着声音。有什么不对，马上再打过去。",
      "All right. Leave your phone's sound on, and call again if anything seems wrong.",
    ],
    ["晚安。", "Good night."],
  ],
  nothing: [
    ["好，早点歇着。想说话，我还在。", "All right, get some rest. I'll be here if you want to talk."],
    ["晚安。", "Good night."],
  ],
};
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
export const better: readonly Pair[] = [
  [
    "那就好。今晚还是别一个人，叫谁来陪着？",
    "I'm glad. I'd still like you to have company tonight. Who could come over?",
  ],
  ["好一点，就先吃点东西。家里有什么？", "Then have something to eat while it lasts. What's in the kitchen?"],
];
export const greeted: readonly Pair[] = [
  ["我在。这会儿怎么样，比刚才重，还是轻？", "I'm here. How is it now, heavier than before, or lighter?"],
];
/** To "what if he comes in?" */
export const whatIf: readonly Pair[] = [
  [
    "门锁好，离门远一点，电话别挂。能安全出去，就去邻居家。",
    "Lock the door, stay away from it, and keep the line open. If you can get out safely, go to a neighbor.",
  ],
];
/** To whoever has thought of somebody to tell. */
export const confiding: readonly Pair[] = [
  [
    "好，就这个人。现在就发一句：“我有件事想跟你说，你方便吗？”",
    "Good, that's the one. Send a line now: “There's something I need to tell you. Can we talk?”",
  ],
  ["好。说不出口，就把你写给我的给对方看。", "Good. If it's hard to say, show them what you wrote to me."],
];
/** To "I called them." */
export const called: readonly Pair[] = [
  ["好，最难的一步你做了。那边怎么说？", "Good. That was the hardest part. What did they say?"],
];
