import type { Pair } from "#/backend/texts/choose";
import type { Mood } from "#/backend/texts/question/understand";
import type { Lean } from "./interplay";

/** The first sentences, which take up the question. */
export const openings: Record<Exclude<Mood, "desperate">, readonly Pair[]> = {
  plain: [
    [
      "关于{matter}，你问的是{phrase}。牌不替你拿主意，只把灯移近一点。",
      "{phrase} is what you want to know about {matter}. The cards won't decide for you; they only move the lamp closer.",
    ],
    [
      "先把{phrase}放在桌子中间。牌围着{matter}说话，有直有弯。",
      "Let us put {phrase} in the middle of the table. The cards gather around and talk about {matter}, some plainly and some not.",
    ],
    [
      "能问出{phrase}，多半已经为{matter}想了不止一晚。下面慢慢看。",
      "To ask {phrase} you have most likely thought about {matter} for more than one evening. Let us go slowly.",
    ],
    ["你想知道{phrase}，那就从{matter}说起。", "Your question {phrase} takes us straight to {matter}."],
    [
      "{phrase}：关于{matter}的几个线头，都在这句话里，一根一根来。",
      "From {phrase} hang several threads about {matter}, so let us pull them one at a time.",
    ],
    [
      "带着{phrase}来翻牌，要看清的是{matter}。先看牌，再看路。",
      "You brought {phrase} to the cards to see more clearly about {matter}. First the cards, then the road.",
    ],
    [
      "牌听见了{phrase}。说到{matter}，它们有几句实在话。",
      "The cards have heard {phrase} and have a few honest words on {matter}.",
    ],
  ],
  empty: [
    [
      "你没有写下问题，就当是在问{phrase}。",
      "You wrote no question, so let us take it that you are asking {phrase}.",
    ],
    [
      "空着的问题也是问题。牌就从{phrase}说起。",
      "An empty question is a question too. The cards begin with {phrase}.",
    ],
  ],
  rude: [
    [
      "火气放在门口就好，牌照样替你翻。要看的是{phrase}。",
      "Leave the anger at the door, and the cards will be turned for you all the same. Let us look at {phrase}.",
    ],
    [
      "话说得重，多半是事情逼得紧。我们不吵，来看{phrase}。",
      "Strong words mostly mean that things are pressing hard. There's no need to quarrel, so let us look at {phrase}.",
    ],
  ],
};

/** What the cards lean to as a whole. */
export const leans: Record<Lean, readonly Pair[]> = {
  bright: [
    [
      "风是顺的，可以往前走，只别因为顺就走得太急。",
      "The wind is fair, so go ahead, only not too fast because of it.",
    ],
    [
      "整体偏向“可以”，剩下的是挑个日子。",
      "On the whole they lean toward yes, and what remains is to pick a day.",
    ],
    [
      "牌面亮堂，放心迈步，留个心眼就够。",
      "The cards are bright. Step out with confidence and one open eye.",
    ],
  ],
  rising: [
    [
      "先沉后起，难的在前头，别在半路退票。",
      "It dips before it rises, so don't hand back your ticket halfway.",
    ],
    ["越往后越亮，眼前的别扭是暂时的。", "It brightens toward the end, and the awkward part is passing."],
    ["答案靠近“行，但要有耐心”。", "The answer comes close to “yes, with patience.”"],
  ],
  mixed: [
    ["好坏各半，决定权还在你手里。", "It is half and half, and the decision is still yours."],
    ["答案不在“行不行”，在“怎么做”。", "The answer lies less in whether than in how."],
    [
      "路是通的，只是有弯，看清第一个弯再加速。",
      "The road is open but winding. See the first bend before you speed up.",
    ],
  ],
  falling: [
    ["起头热闹，后面要当心，先把退路留好。", "It starts lively and needs care later on, so keep a way back."],
    [
      "答案偏向“再等等”，把该补的补上再动。",
      "They lean toward “not yet.” Mend what needs mending, then move.",
    ],
    [
      "势头会慢下来，在高处收一收，就不会摔着。",
      "The pace will slacken, and whoever slows down at the top doesn't fall.",
    ],
  ],
  heavy: [
    [
      "牌面偏沉，现在不是硬闯的时候，先把自己照顾好。",
      "The cards are heavy. This is no time to force things, so look after yourself first.",
    ],
    [
      "答案靠近“先别”：不是永远不行，是这一步还缺东西。",
      "They lean toward “not now,” which isn't “never”: this step still lacks something.",
    ],
    ["几处都在提醒你慢下来，慢不是退。", "Several cards ask you to slow down, and slow isn't backward."],
  ],
};
/** Where a yes or no of the cards could do harm. */
export const carefulLeans: Partial<Record<string, readonly Pair[]>> = {
  health: [
    [
      "身体的事以医生的话为准，牌只帮你把心定下来。",
      "For your health, the doctor's word counts; the cards only help to calm the mind.",
    ],
    [
      "牌看得见心情，看不见病情，该检查就去检查。",
      "Cards can see a mood but no illness, so have looked at what needs looking at.",
    ],
  ],
  money: [
    [
      "牌看得见心思，看不见行情，只动亏得起的那一份。",
      "Cards can see a mind but no market, so touch only what you can afford to lose.",
    ],
    [
      "钱上的决定，拿数字再核一遍，牌只提醒你别急。",
      "Check any decision about money against the figures; the cards only ask you not to hurry.",
    ],
  ],
};

/** For two roads: which one the cards like better. */
export const roadLeans: Record<"first" | "other" | "even", readonly Pair[]> = {
  first: [
    ["两条路比起来，第一条更亮。", "Of the two roads, the first one has more light."],
    ["天平往第一条路偏了一点。", "The scales tip a little toward the first road."],
  ],
  other: [
    ["两条路比起来，另一条走得更顺。", "Of the two roads, the other one runs more smoothly."],
    ["天平往另一条路偏了一点。", "The scales tip a little toward the other road."],
  ],
  even: [
    [
      "两条路不分高下，选哪条，看你愿意为哪条吃苦。",
      "Neither road is better, so choose the one whose hardships you would accept.",
    ],
    [
      "两边一样重，差别在你怎么走，不在走哪边。",
      "Both weigh the same, and it matters more how you walk than where.",
    ],
  ],
};
