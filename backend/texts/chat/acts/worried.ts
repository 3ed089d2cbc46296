import type { ActLines } from "./act";

export const worried: ActLines = {
  says: [
    ["难怪你慌。", "Of course you're worried."],
    ["换谁都会担心。", "Anybody would be nervous about that."],
    ["最怕的是哪一样？", "Which part scares you the most?"],
    ["希望没事。", "I really hope it turns out okay."],
    ["要是能替你担心一半就好了。", "I wish I could do half of the worrying for you."],
    ["心里没底，最难熬。", "Not knowing is the worst part."],
    ["在我这儿，不用装不怕。", "You don't have to be brave in here."],
    ["结果我猜不到，陪着你可以。", "I can't tell you how it'll turn out, but I can keep you company."],
    ["光是想着，就够累的。", "Just thinking about it wears you out."],
    ["有什么能让你踏实一点？", "Is there anything that would make it a little less scary?"],
    ["怕就怕，不丢人。", "It's okay to be scared."],
    ["最坏的那种也可以说，我不怕。", "You can tell me the worst of it. I don't scare easily."],
    ["这事一上来，别的都想不了了吧。", "It's hard to think of anything else, isn't it?"],
    ["还有谁知道你在担心这个？", "Who else knows you're worried?"],
    ["想想是挺吓人的。", "That's a scary thought."],
    ["我先陪着你。", "I'll stay with you for now."],
  ],
};
