/*
 * Holds the replies to talk of a teacher, spoken by somebody who never went to school and is
 * curious about it, with a second list for when the matter weighs on the person.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * The lines don't say whose teacher it is, so they fit a pupil as well as somebody who remembers
 * one from long ago. {who} has to read well between commas, too: with "your teacher" the roll call
 * becomes "Roll call: your teacher, present." Heavy lines neither grade nor press for more.
 */
export const teacher: ActLines = {
  says: [
    ["要是{who}给我打分，我有点紧张。", "I'd be nervous if {who} had to grade me."],
    ["点名：{who}，到。", "Roll call: {who}, present."],
    ["想想{who}也得排队买菜，还挺神奇。", "It's funny to think of {who} standing in line for groceries."],
    ["真想知道{who}上学的时候，哪门课最差。", "I'd love to know what {who} got bad grades in."],
    ["我没上过学。{who}的课是什么样的？", "I never went to school. What's a class with {who} like?"],
    [
      "{who}的话，有的当天就忘，有的能记三十年。",
      "Some of what {who} said is gone by Friday, and some of it lasts thirty years.",
    ],
    [
      "真想去{who}的课上旁听，坐最后一排，不出声。",
      "I'd like to sit in on a class with {who}. Back row, very quiet.",
    ],
    ["{who}什么样，我心里有数了。", "Now I've got a picture of {who}."],
  ],
  heavy: [
    ["我不打分。{who}的事，怎么说都行。", "I don't give grades. Tell me about {who} any way you like."],
    ["{who}的事，你在意，我懂。", "It matters to you, what happens with {who}. I get that."],
    ["铃响了，{who}的事也不会就这么过去。", "When it's about {who}, it doesn't stop with the bell."],
    ["{who}的事，现在说、以后说、不说，都行。", "We can talk about {who} now, or later, or not at all."],
    [
      "{who}那边我看不见，你说的，我都听着。",
      "I can't see what goes on with {who}, but I hear everything you tell me.",
    ],
  ],
};
