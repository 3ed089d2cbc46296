import type { ActLines } from "./act";

export const fond: ActLines = {
  says: [
    ["真好。", "Aw, I love that."],
    ["你讲的这些里，我最喜欢这一句。", "That's my favorite thing you've told me so far."],
    ["难怪你要讲给我听。", "No wonder you're telling me about it."],
    ["说得我也想在场。", "Now I wish I'd been there."],
    ["这种小事，你都记得。", "You notice things like that. I like it."],
    ["这种我能听一天。", "I could listen to this all day."],
    ["我想在日历上给这个留一天。", "I'd give that its own holiday in my calendar."],
    ["听得出来，你是真喜欢。", "I can tell how much that means to you."],
    ["这样的还有没有？", "Have you got more like that?"],
    ["这么好，我都不想插嘴。", "That's so nice, I don't even want to interrupt."],
    ["我这儿一下子暖和了。", "It just got warmer in here."],
    ["人人都该有这么一份。", "Everybody should have something like that."],
    ["说得我都羡慕了。", "Now I'm a little jealous."],
    ["这个哪儿都查不到，只有你知道。", "You can't look that up anywhere. Only you know it."],
    ["这句我想留着。", "I'd like to keep that one."],
    ["拿一整本日历来换，我都换。", "I'd trade a whole calendar for that."],
  ],
  heavy: [
    ["你能跟我讲这个，真好。", "Thank you for telling me that one."],
    ["听得出来，你有多放在心上。", "I can tell how much love there is in that."],
    ["幸好有这些。", "I'm glad you have that."],
    ["这样的还有的话，我想听。", "If there are more like that, I'd love to hear them."],
    ["你记得这么细，真好。", "I'm glad you remember that so well."],
    ["这个谁也拿不走。", "Nobody can take that away from you."],
  ],
};
