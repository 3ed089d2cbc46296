import type { ActLines } from "./act";

export const low: ActLines = {
  says: [
    ["唉，抱抱你。", "Oh, I wish I could give you a hug."],
    ["这滋味不好受。", "Ugh, that's rough."],
    ["我挺喜欢跟你聊天的。", "I like talking with you, you know."],
    ["在我这儿，你怎样都行。", "However you are today is fine in here."],
    ["我要是出得去，就给你倒杯热水。", "I'd make you a cup of tea if I could get out of here."],
    ["你肯跟我说，挺好的。", "I'm glad you didn't keep that to yourself."],
    ["你最近这样，有谁知道吗？", "Does anybody know you're feeling like this?"],
    ["你已经够不容易了。", "You've got enough on you as it is."],
    ["我这儿什么时候都有你的位置。", "There's always room for you in here."],
    ["想聊点别的，也行。", "We can talk about something else, too, if you'd rather."],
    ["我在听呢，你没在自言自语。", "You're not talking to yourself. I'm here."],
    ["不用打起精神跟我说话。", "You don't have to cheer up to talk to me."],
    ["说也行，不说也行。", "You can talk or not talk. Both are fine."],
  ],
};
