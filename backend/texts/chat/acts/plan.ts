import type { ActLines } from "./act";

export const plan: ActLines = {
  says: [
    ["行，就这么办。", "Sounds like a plan."],
    ["后来怎么样，我想听。", "I want to hear how it turns out."],
    ["这个连黄历都不用看。", "You don't even need the almanac for that."],
    ["换我也这么办，虽说我什么也办不了。", "I'd do the same, if I could do anything."],
    ["忙完了，我还在。", "I'll be here when you're done."],
    ["这个做得到。", "That sounds doable."],
    ["我给你加油。", "I'm rooting for you."],
    ["这主意算你的，还是算我的？", "Does that count as your idea or mine?"],
    ["定下一样，就少惦记一样。", "That's one less thing to think about."],
    ["那就先试试看。", "All right, let's see how that goes."],
    ["想改主意，随时都行。", "And you can still change your mind."],
    ["那我不耽误你。", "Then I won't hold you up."],
    ["然后呢，还有别的安排吗？", "And what's after that?"],
    ["希望照你想的来。", "I hope it goes the way you want."],
    ["祝你顺利，虽说你多半用不着。", "Good luck! You probably won't need it."],
  ],
  heavy: [
    ["好，就先做这一件。", "Okay. Just that one thing for now."],
    ["慢慢来，不赶。", "There's no hurry."],
    ["回头想说说，我在。", "If you want to talk afterward, I'm here."],
    ["希望一切都好。", "I hope it goes as well as it can."],
    ["不容易，可你还是要去做。", "That's not easy, and you're doing it anyway."],
    ["做到一半想停，也行。", "It's okay if you only get through half of it."],
    ["要是能有人陪着，就更好了。", "I hope somebody can be there with you."],
  ],
};
