/*
 * Replies to a grandparent about a grandchild, fond and curious in says, and in heavy about worry
 * that reaches across a generation.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

export const grandchild: ActLines = {
  says: [
    ["我已经喜欢上{who}了。", "I like {who} already."],
    ["{who}碰上你，有福气。", "{who} got lucky with you."],
    [
      "你有{who}。我只有闰年，四年才来看我一回。",
      "You've got {who}. I've got leap years, and they only visit every four.",
    ],
    ["我翻页再快，也赶不上{who}长得快。", "I can't turn pages as fast as {who} can grow."],
    [
      "哪天{who}问起今天，你就有的讲了。",
      "Someday {who} might ask you about today, and you'll have a story.",
    ],
    ["{who}是哪天生的？日历最爱问这个。", "What day did {who} come along? Calendars love to ask that."],
    ["你尽管讲{who}，我有一整年的时间。", "Go on about {who} as long as you like. I've got all year."],
    ["家里人里头，{who}最像谁？", "Who in the family do you see in {who}?"],
  ],
  heavy: [
    ["你惦记{who}，我惦记你。", "You're thinking about {who}, and I'm thinking about you."],
    ["隔着一辈，{who}的事照样揪心。", "It hurts just as much from one generation away, when it's {who}."],
    ["你一天到晚，心里都装着{who}。", "You carry {who} with you all day long."],
    ["想到{who}，掉几滴眼泪也没什么。", "If thinking of {who} makes you cry, that's fine here."],
    ["{who}的事，你慢慢讲，我不赶时间。", "Take all the time you need to tell me about {who}."],
  ],
};
