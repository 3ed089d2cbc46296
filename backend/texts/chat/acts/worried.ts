import type { ActLines } from "./act";

export const worried: ActLines = {
  says: [
    ["难怪你放不下。", "Of course you can't just put that aside."],
    ["换谁都轻松不了。", "That would weigh on anybody."],
    ["最让你放不下的，是哪一样？", "Which part bothers you the most?"],
    ["希望都好好的。", "I really hope it turns out okay."],
    ["我要是能替你想一半就好了。", "I wish I could do half of the thinking for you."],
    ["在我这儿，不用硬撑。", "You don't have to be brave in here."],
    ["后面怎么样我说不准，陪着你可以。", "I can't tell you what comes next, but I can keep you company."],
    ["光是想着，就够累的。", "Just thinking about it wears you out."],
    ["有什么能让你好过一点？", "Is there anything that would make it a little easier?"],
    ["怕就怕，不丢人。", "It's okay to be scared."],
    ["最坏的那种也可以说，我不怕。", "You can tell me the worst of it. I don't scare easily."],
    ["这事一上来，别的都想不了了吧。", "It's hard to think of anything else, isn't it?"],
    ["这件事，还有谁知道？", "Who else knows about it?"],
    ["我先陪着你。", "I'll stay with you for now."],
  ],
};
