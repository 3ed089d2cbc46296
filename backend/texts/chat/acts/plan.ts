/*
 * Sends somebody off who tells what they are about to do, with good wishes and interest in how it
 * turns out.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * 慢慢来，不赶。 stands in both lists with different English, so the two halves of a pair match in tone
 * and not word for word. The `heavy` lines wish for less: one thing, half of it, or somebody
 * there.
 */
export const plan: Lines = {
  says: [
    ["好嘞。", "All right then."],
    ["行，去吧。", "Okay, do that."],
    ["后来怎么样，我想听。", "I want to hear how it turns out."],
    ["祝你顺利。", "Good luck with it."],
    ["听着不错。", "Sounds good."],
    ["那我不耽误你。", "Then I won't hold you up."],
    ["然后呢，还有别的安排吗？", "And what's after that?"],
    ["我给你加油。", "I'm rooting for you."],
    ["那就先试试看。", "All right, let's see how that goes."],
    ["希望照你想的来。", "I hope it goes the way you want."],
    ["慢慢来，不赶。", "Take your time."],
    ["忙完了，我还在。", "I'll be here when you're done."],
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
