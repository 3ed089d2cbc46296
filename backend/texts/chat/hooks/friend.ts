/*
 * Replies about a friend, where the two halves of a pair share a thought but not always the same
 * image.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * Somebody who is talked about sneezes in the Chinese and has burning ears in the English, so a
 * change to one half needn't be carried over word for word. "Those ears" also avoids "his" or
 * "her". That line starts with {who} in English, so a value like "your friend" needs a capital
 * there.
 */
export const friend: ActLines = {
  says: [
    ["{who}这样的，编都编不出来。", "You couldn't make {who} up."],
    ["家里人是分来的，{who}是你自己挑的。", "Family gets handed to you, but {who}, you picked."],
    ["{who}这会儿该打喷嚏了。", "{who} must be wondering why those ears are burning."],
    ["你跟{who}认识多久了？", "How long have you known {who}?"],
    ["有{who}的那几页，我夹了书签。", "I'm putting a bookmark on the pages with {who}."],
    ["你跟{who}凑一块儿的样子，我想得出来。", "I can just see you and {who} together."],
    ["这段我想听{who}讲一遍，要带动作的。", "I'd like to hear {who} tell that one, with all the gestures."],
    ["你跟{who}，谁话多？", "Who talks more, you or {who}?"],
  ],
  heavy: [
    ["不是亲人，可{who}的分量一点不轻。", "You don't have to be related to {who} for it to hurt this much."],
    ["跟{who}一起的那些日子，都算数。", "All the days you've had with {who} count."],
    ["{who}的事，我想听。你的事，我也想听。", "I want to hear about {who}, and I want to hear about you."],
    ["在这儿说{who}，不用挑词。", "You don't have to pick your words about {who} here."],
    ["心里一直搁着{who}，人会累的。", "Having {who} on your mind like that wears a person out."],
  ],
};
