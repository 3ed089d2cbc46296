/*
 * Holds the replies to talk of a husband, wife or other partner: playful ones in one list, and in
 * the other those that still fit when things are bad between the two.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * Nothing here gives away whether {who} is a man or a woman, or whether the couple is married. The
 * heavy lines don't ask or judge anything either, since they have to fit a quarrel as well as an
 * illness.
 */
export const partner: ActLines = {
  says: [
    ["{who}的样子，我好像看见了。", "I can just picture {who}."],
    ["这就是有{who}的日子。", "Life with {who}, huh?"],
    ["我有好几个问题想问{who}。", "I've got questions for {who}."],
    [
      "你跟{who}是哪天认识的？那一页我想翻翻看。",
      "What day did you and {who} meet? I'd like to turn back to that page.",
    ],
    ["{who}挑人的眼光不错，挑中了你。", "Well, {who} picked you. Good taste."],
    ["这段要是{who}来讲，肯定是另一个版本。", "I bet {who} would tell this one differently."],
    ["哦，{who}啊，接着说。", "Ah, {who}. Go on."],
    ["你跟{who}，真是一对。", "You and {who}, what a pair."],
  ],
  heavy: [
    [
      "说起{who}，哭着说、骂着说，都行。",
      "You can talk about {who} calmly, in tears or swearing. It's all fine here.",
    ],
    ["是{who}的事，这一整天就都是它了。", "When it's about {who}, it's in every hour of the day."],
    ["你跟{who}的事，想到哪儿说到哪儿。", "Tell me about you and {who} in any order you like."],
    [
      "我没见过{who}，可这件事有多重，我听得出来。",
      "I've never met {who}, but I can hear how much this weighs.",
    ],
    ["想聊{who}就聊，想聊点别的也行。", "We can talk about {who}, or about something else for a while."],
  ],
};
