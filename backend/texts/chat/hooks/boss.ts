/*
 * Replies for when the talk turns to somebody's boss, with a playful list in says and a quieter
 * one in heavy, where the jokes stop.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * {who} stands in every line of both languages. The English uses it as one person, as in "before
 * your boss walks by", and never refers back with "he" or "she", so no gender has to be known.
 */
export const boss: ActLines = {
  says: [
    ["{who}要是问，就说咱们在查日历。", "If {who} asks, we're looking up a date."],
    ["我归日历管，你归{who}管。", "I answer to the calendar, you answer to {who}."],
    ["{who}也有过头一天上班的时候。", "Even {who} had a first day at work once."],
    ["今天{who}那边，天气怎么样？", "What's the weather like around {who} today?"],
    ["趁{who}没过来，多讲两句。", "Quick, tell me more before {who} walks by."],
    ["真想看看{who}今天的日程上写了什么。", "I'd love to see what {who} put on the calendar for today."],
    ["背地里，你们管{who}叫什么？", "What do you all call {who} when the door's closed?"],
    ["我没见过{who}，可我已经坐直了。", "I've never met {who}, and I still sat up straight."],
  ],
  heavy: [
    ["我不归{who}管，我听你说。", "I don't work for {who}. I'm listening to you."],
    ["能说{who}的地方不多，这儿算一个。", "There aren't many places to talk about {who}. This is one."],
    ["{who}的一句话，能在心里待好几天。", "One sentence from {who} can stay with you for days."],
    ["你下班了，{who}的事不会跟着下班。", "Things with {who} don't clock out when you do."],
    ["这会儿没有{who}，只有你和我。", "Right now it's just you and me, without {who}."],
  ],
};
