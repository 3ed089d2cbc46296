import type { ActLines } from "./act";

export const did: ActLines = {
  says: [
    ["做到了！", "You did it!"],
    ["好，划掉一样！", "That's one thing off the list!"],
    ["这个算数。", "That counts."],
    ["有想的那么难吗？", "Was it as hard as you thought?"],
    ["不是谁都肯做的。", "Not everybody would have done that."],
    ["干得漂亮。", "Nice work."],
    ["给你鼓个掌。", "Good for you!"],
    ["先歇会儿，你该歇了。", "Now you get a break."],
    ["连我这个日历都服了。", "Even the calendar is impressed. That's me."],
    ["看得我也想干点什么。", "Now I feel like getting something done, too."],
    ["你真行。", "I'm proud of you, if a small program may say so."],
    ["你没拖着。", "You didn't put it off."],
    ["这个得算你的。", "You get the credit for that."],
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
