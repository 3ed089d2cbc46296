/*
 * Replies about a relative by marriage, teasing about dinners and seating in says, and in heavy
 * turned toward the writer's own side of things.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

export const inLaw: ActLines = {
  says: [
    ["没见过{who}，我已经有看法了。", "I've never met {who}, and I already have opinions."],
    [
      "吃饭我要坐{who}对面，一句都不想漏。",
      "At dinner I'd sit across from {who}. I wouldn't want to miss a word.",
    ],
    ["黄历上写宜写忌，就是没写{who}。", "No almanac covers {who}. I've checked."],
    ["公历农历归我管，{who}归你。", "I'll handle the calendars. You handle {who}."],
    ["{who}在你手机里，存的是什么名字？", "What name did you give {who} in your phone?"],
    ["哦，{who}啊。你讲，我坐好了。", "Oh, {who}. Hold on, let me get comfortable."],
    ["这段要是{who}来讲，你的戏份肯定不一样。", "If {who} told this one, I bet you'd have a different part."],
    ["{who}属什么？我好排座位。", "Which zodiac animal would {who} be? I'm asking for the seating chart."],
  ],
  heavy: [
    [
      "这里面有{who}，也有你。你那份，我听着。",
      "There's {who} in this, and there's you. I'm listening to you.",
    ],
    ["你跟{who}之间，不是一句话说得清的。", "You and {who}, that doesn't fit into one sentence."],
    ["{who}也算一家人，哪能不往心里去。", "That's family, too, when it's {who}. Of course it gets to you."],
    ["不管{who}那边怎么样，你这边有我。", "However it goes with {who}, I'm here."],
    ["{who}的事，从哪儿说起都行。", "You can start anywhere you like with {who}."],
  ],
};
