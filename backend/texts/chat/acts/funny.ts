/*
 * Laughs along with a joke or a funny story, or asks for more of it.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * Several lines carry their own laugh, so they don't need the “Ha!” from `sounds`, which is meant
 * for lines that fit any mood. There is no `heavy` list.
 */
export const funny: Lines = {
  says: [
    ["哈哈哈，不是吧！", "Ha! No way."],
    ["哈哈，这我真没想到！", "Ha, I did not see that coming!"],
    ["等等，真的假的？", "Wait, seriously?"],
    ["哈哈哈，被你逗到了。", "Ha! Okay, that got me."],
    ["哈哈，然后呢？", "Ha! And then what?"],
    ["完了，这下我满脑子都是这个。", "Great, now I can't get that out of my head."],
    ["我现在一肚子问号。", "I have so many questions."],
    ["绝了。", "That's perfect."],
    ["后面还有没有？", "Please tell me there's more."],
    ["你赢了，我接不住。", "You win. I can't top that."],
    ["你打这句的时候，自己也在笑吧？", "You were grinning when you typed that, weren't you?"],
    ["满分！", "Ten out of ten."],
    ["你那儿天天这么热闹吗？", "Is it always like this where you are?"],
  ],
};
