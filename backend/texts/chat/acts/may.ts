/*
 * Answers somebody who asks whether they may or should do something, mostly by helping them find
 * their own answer.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * In `says`, a line either asks something back or agrees under a condition, such as nobody getting
 * hurt. A plain yes would be risky, as the lines don't know what is being asked.
 */
export const may: Lines = {
  says: [
    ["你拿不准的是哪一点？", "What's making you unsure?"],
    ["能反悔的事，就试试。", "If you can still change your mind later, I'd go for it."],
    ["要是你最好的朋友这么问，你怎么答？", "What would you say if your best friend asked you that?"],
    ["不伤着谁，也不伤着你，就行。", "As long as nobody gets hurt, and that includes you, sure."],
    ["你偏向哪边？", "Which way are you leaning?"],
    ["最坏的结果你也扛得住，那就行。", "If you could live with the worst that might happen, then yes."],
    ["明天早上想起来，你会怎么看？", "How will you feel about it tomorrow morning?"],
    ["我看行，只要明天想起来不后悔。", "I'd say yes, as long as you won't be mad at yourself tomorrow."],
  ],
  heavy: [
    ["先跟一个你信得过的人说说这个打算。", "Tell somebody you trust what you have in mind first."],
    ["不用急着今天定。", "You don't have to decide that today."],
    ["你觉得合适，就合适。", "If it feels right to you, I think so."],
    ["可以试试，做到一半停下来也行。", "You can try, and you can stop halfway."],
  ],
};
