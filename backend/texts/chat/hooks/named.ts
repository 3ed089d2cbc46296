/*
 * Replies about somebody known by name, which therefore ask who {who} is instead of assuming a
 * relation.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The value has to be a bare name. "The {who} Show" gives "The Anna Show", but "your boss" would
 * make it "The your boss Show", and heavy speaks outright of writing "the name {who}". Lines that
 * depend on kinship or work belong with those relations, as nothing here knows them.
 */
export const named: Lines = {
  says: [
    ["我就说，{who}不一般。", "I had a feeling about {who}."],
    ["{who}，好，我对上号了。", "{who}, okay. Now I know who's who."],
    ["要是把{who}比成一个月份，是几月？", "If {who} were a month, which one would it be?"],
    ["《{who}传》，我想追。", "The {who} Show. I'd watch that."],
    ["今天这一页的边上，我写了{who}。", "I've written {who} in the margin of today."],
    ["哪本日历上都没有{who}，幸好你会讲。", "There's no {who} in any calendar. Good thing I've got you."],
    ["{who}是什么样的？三个词就行。", "What's {who} like? Three words will do."],
    ["没见过{who}，可听着听着就熟了。", "I've never met {who}, but it's starting to feel like it."],
  ],
  heavy: [
    ["{who}。我听着。", "{who}. I'm listening."],
    [
      "你和{who}之间的事，我不用都知道，也能陪着你。",
      "I don't have to know everything about you and {who} to stay here with you.",
    ],
    ["有时候，光写下{who}这个名字就不容易。", "Sometimes it's hard enough just to write the name {who}."],
    ["说{who}，说你自己，说别的，都行。", "Tell me about {who}, or about yourself, or about something else."],
    ["谢谢你把{who}的事告诉我。", "Thank you for telling me that about {who}."],
  ],
};
