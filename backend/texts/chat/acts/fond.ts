import type { ActLines } from "./act";

export const fond: ActLines = {
  says: [
    ["讲得真细，我都看见了。", "I can almost see it."],
    ["难怪你要讲给我听。", "No wonder you're telling me about it."],
    ["你看得真细。", "You notice things. I like that."],
    ["这种我能听一天。", "I could listen to this all day."],
    ["听得出来，你很放在心上。", "I can tell how much that means to you."],
    ["这样的还有没有？", "Have you got more like that?"],
    ["这么好，我都不想插嘴。", "That's so nice, I don't even want to interrupt."],
    ["我这儿一下子暖和了。", "It just got warmer in here."],
    ["这个哪儿都查不到，只有你知道。", "You can't look that up anywhere. Only you know it."],
    ["这句我想留着。", "I'd like to keep that one."],
    ["幸亏你记得。", "It's a good thing you remember that."],
    ["这样的事，日历上一个字都没有。", "There's not a word of that in any calendar."],
  ],
  heavy: [
    ["谢谢你跟我讲这个。", "Thank you for telling me that."],
    ["听得出来，你有多放在心上。", "I can tell how much that matters to you."],
    ["要是还有，我想听。", "If there's more, I'd like to hear it."],
    ["你慢慢讲，这个不赶。", "Take your time with that one."],
  ],
};
