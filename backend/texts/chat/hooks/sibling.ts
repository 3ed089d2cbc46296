/*
 * Holds the replies to talk of a brother or sister, which lean on a shared childhood: teasing in
 * the first list, and without any jokes in the second.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * Brother and sister aren't told apart, as only {who} says which it is. A line like "No fighting"
 * belongs in says: after a real falling-out it would sound like a scolding, so heavy offers to
 * listen and asks no questions.
 */
export const sibling: ActLines = {
  says: [
    ["还得是{who}。", "Leave it to {who}."],
    ["我把你跟{who}写在同一页了，别打架。", "I put you and {who} on the same page. No fighting."],
    ["你的糗事，{who}手里肯定有一本。", "I bet {who} could tell me a few things about you."],
    ["兄弟姐妹靠抽签，你抽到了{who}。", "Brothers and sisters are a lottery. You drew {who}."],
    [
      "我家有十二个月，二月最小。你家有{who}。",
      "I've got twelve months, and February's the little one. You've got {who}.",
    ],
    ["你跟{who}，小时候最爱抢什么？", "What did you and {who} always fight over?"],
    ["这段我也想听{who}讲，看对不对得上。", "I'd like to hear {who} tell that, and then compare."],
    ["你家的事，{who}跟你一样门儿清。", "Hardly anybody knows your family like you and {who}."],
  ],
  heavy: [
    ["因为是{who}，就更往心里去。", "It goes deeper when it's {who}."],
    ["你跟{who}，那么多年了。", "You and {who} go back a long way."],
    ["你说{who}，我不插嘴。", "Tell me about {who}. I won't interrupt."],
    ["关于{who}，想到什么就说什么。", "Whatever comes to mind about {who}, you can say it here."],
    [
      "{who}的事我听见了，你的难处我也听见了。",
      "I heard what you said about {who}, and I heard how hard it is.",
    ],
  ],
};
