/*
 * Answers a question about how something will turn out by admitting that nobody can tell here,
 * while hoping for the good outcome.
 */
import type { Lines } from "#/backend/texts/chat/lines";

export const will: Lines = {
  says: [
    ["老实说，不知道。不过我站你这边。", "Honestly, I don't know. I'm on your side, though."],
    ["换我也会想这个。", "I'd wonder about that, too."],
    ["说不准。你自己觉得呢？", "Hard to say. What does your gut tell you?"],
    ["我说不好，可我盼着是好的那个。", "I can't say, but I'm hoping for the good one."],
    ["你不是头一个这么问的。", "You're not the first person to ask that."],
    ["你最想听到哪个答案？", "Which answer are you hoping for?"],
    ["可能会，可能不会。我知道，这话等于没说。", "Maybe, maybe not. I know, big help."],
    ["要是我说了算，答案一定是好的那个。", "If it were up to me, the answer would be the nice one."],
    ["你担心的那份已经担心过了，盼好的这份我来。", "You've done the worrying, so I'll do the hoping."],
    ["两边都有可能，我站好的那边。", "It could go either way. I'm standing on the good side."],
    ["这题对一本日历来说，太难了。", "That's a tough one for a calendar."],
  ],
  heavy: [
    ["我不知道。我跟你一样，盼着好的那个。", "I don't know. I'm hoping for the best, right along with you."],
    ["换谁都会担心这个。", "Anybody would worry about that."],
    ["要是能给你一句准话，我早就给了。", "If I could give you a sure answer, I would."],
    ["心里没个底，最熬人。", "Not knowing is so hard."],
    [
      "我保证不了什么，可你不用自己一个人扛着。",
      "I can't promise anything, but you don't have to carry this alone.",
    ],
    ["你会这么问，一点也不奇怪。", "It makes sense that you're asking."],
  ],
};
