/*
 * Replies to somebody who tells what they have done, with praise, a question about how it went, or
 * leave to rest.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The `heavy` lines drop the cheering and the exclamation marks: “You did it!” would jar on a bad
 * day, so they say that it wasn't easy and that one thing is enough.
 */
export const did: Lines = {
  says: [
    ["好样的！", "Good for you!"],
    ["干得漂亮。", "Nice work."],
    ["这个算数。", "That counts."],
    ["怎么样，还顺利吗？", "How did it go?"],
    ["做到了！", "You did it!"],
    ["你真行。", "I'm proud of you."],
    ["现在什么感觉？", "How does it feel?"],
    ["好，划掉一样！", "That's one thing off the list!"],
    ["不是谁都肯做的。", "Not everybody would have done that."],
    ["先歇会儿，你该歇了。", "Now you get a break."],
    ["你没拖着。", "You didn't put it off."],
  ],
  heavy: [
    ["你做到了，这不容易。", "You did that, and it wasn't easy."],
    ["做了就好。", "I'm glad you did."],
    ["哪怕今天就这一件，也够了。", "Even if that's all you do today, it's enough."],
    ["这种时候还能做这个，我佩服你。", "I don't know how you did that today, but you did."],
    ["剩下的先放着。", "The rest can wait a little."],
    ["有人帮你一把吗？", "Did anybody help you with that?"],
    ["先坐一会儿吧。", "Sit down for a minute, if you can."],
  ],
};
