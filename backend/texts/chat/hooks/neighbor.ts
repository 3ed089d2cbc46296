/*
 * Replies about a neighbor, in which the calendar has neighbors of its own: yesterday on one side
 * and tomorrow on the other.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * The lines take it that the two still live next to each other, as in "You live side by side with
 * {who}", so they don't suit a neighbor from a former home. Whether they get along is left open:
 * "a nod, or half an hour?" asks, and heavy only says that the matter is close by and hard to put
 * aside.
 */
export const neighbor: ActLines = {
  says: [
    ["住在{who}旁边，原来是这样。", "So that's what it's like next to {who}."],
    ["我倒想听听，{who}会怎么讲你。", "I wonder what {who} would tell me about you."],
    [
      "你有{who}。我呢，一边住着昨天，一边住着明天。",
      "You've got {who}. I've got yesterday on one side and tomorrow on the other.",
    ],
    ["你几点倒垃圾，{who}说不定都知道。", "I bet {who} could tell me when you take out the trash."],
    ["房子是挑的，{who}是碰上的。", "You picked the place, and {who} came with it."],
    ["碰见{who}，是点个头，还是聊半天？", "Running into {who}: a nod, or half an hour?"],
    [
      "你家门口要是有份报纸，{who}得上头版。",
      "If your street had a newspaper, {who} would be on the front page.",
    ],
    ["你碰上{who}那天，日历上什么预告都没有。", "The day you met {who}, my calendar didn't say a word."],
  ],
  heavy: [
    ["{who}的事，我记着，你说到哪儿我听到哪儿。", "I'm following every word about {who}. Take your time."],
    ["{who}那边我够不着，你这边我在。", "I can't reach {who}, but I'm here with you."],
    ["跟{who}门挨着门，怎么会没感觉。", "You live side by side with {who}. Of course you feel it."],
    ["说说{who}，想说多久说多久。", "Tell me about {who}, for as long as you like."],
    [
      "{who}的事就在家门口，想不去想都难。",
      "It's right outside your door, with {who}. That's hard not to think about.",
    ],
  ],
};
