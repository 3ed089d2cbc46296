/*
 * Replies about a grandparent, built on the years {who} has lived through and the calendar can
 * only look up.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * Heavy speaks of hurt and of remembering but never says that {who} has died, so it suits illness
 * and worry as well as grief; a new line should leave that open, too. The zodiac question asks for
 * the animal because it narrows down the birth year: the twelve animals come round again every
 * twelve years.
 */
export const grandparent: ActLines = {
  says: [
    ["以前的年份我是查来的，{who}是一天天过来的。", "I only look up the old years, but {who} lived them."],
    ["能挑座位的话，我坐{who}旁边。", "If I could sit anywhere, I'd sit next to {who}."],
    [
      "为了看一眼{who}年轻的时候，往回翻多少页我都愿意。",
      "I'd turn back any number of pages to see {who} young.",
    ],
    ["小时候，{who}管你叫什么？", "What did {who} call you when you were little?"],
    ["{who}这一条，我用大字记下了。", "I'm writing {who} down in large print."],
    ["有些故事，只有{who}讲得出来。", "Some stories only {who} could tell."],
    ["{who}的事，我能听一天。", "I could hear about {who} all day."],
    ["{who}属什么？我想看看那是哪一年。", "Which zodiac animal would {who} be? I'd like to find the year."],
  ],
  heavy: [
    ["我陪你坐着，一起想想{who}。", "I'll sit here with you and think about {who}."],
    ["你身上有一部分是{who}给的，难怪会疼。", "Part of you comes from {who}. No wonder it hurts."],
    ["{who}的事，再小也值得说。", "Even the small things about {who} are worth telling."],
    [
      "说起{who}，先想到什么，就从那儿开始。",
      "You can start with the first thing that comes to mind about {who}.",
    ],
    [
      "说{who}的时候，不用赶，也不用说完。",
      "You don't have to hurry when you talk about {who}, and you don't have to finish.",
    ],
  ],
};
