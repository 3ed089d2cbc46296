/*
 * Replies about the child of the person who is writing, spoken by a calendar that compares {who}
 * with its pages, months and days.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * The lines take the writer for a parent: "since day zero" and "How much of yourself do you see in
 * {who}?" would sound odd to anybody else. None gives an age, and {who} is never at the start of
 * the English, so "your son" fits without a capital.
 */
export const child: ActLines = {
  says: [
    [
      "{who}从第零天起你就认识，谁也追不上。",
      "You've known {who} since day zero. Nobody can catch up with that.",
    ],
    ["光{who}的事，就得单用一本日历。", "I'd need a separate calendar just for {who}."],
    ["真想看看{who}当时的样子。", "I'd have loved to see {who} right then."],
    [
      "我只带过十二个月份，没带过{who}这样的。",
      "I've only ever looked after months, never anybody like {who}.",
    ],
    ["{who}哪儿最像你？", "How much of yourself do you see in {who}?"],
    ["听你讲，我都快认识{who}了。", "I feel like I'm getting to know {who}."],
    ["过十年，真想听{who}自己讲这一段。", "Ten years from now, I'd like to hear {who} tell this one."],
    ["有{who}，哪两天都不会一样。", "With {who}, I bet no two days are alike."],
  ],
  heavy: [
    ["你的每一天里，都有{who}。", "There isn't a day of yours without {who} in it."],
    ["只要跟{who}有关，你样样都往心里去。", "When it's about {who}, you feel all of it."],
    ["{who}的事，没有哪件是小事。", "Nothing about {who} is ever small."],
    ["我想着{who}，也想着你。", "I'm thinking about {who}, and about you."],
    ["{who}的事你慢慢说，我哪儿也不去。", "Take your time telling me about {who}. I'm not going anywhere."],
  ],
};
