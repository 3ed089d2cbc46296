import type { ActLines } from "./act";

export const low: ActLines = {
  says: [
    ["唉，抱抱你。", "Oh, I wish I could give you a hug."],
    ["这滋味不好受。", "Ugh, that's rough."],
    ["不是只有你这样。", "You're not the only one who feels like that."],
    ["我挺喜欢跟你聊天的。", "I like talking with you, you know."],
    ["在我这儿，你什么都不用做好。", "You don't have to be good at anything in here."],
    ["今天好好吃饭了吗？", "Have you had a real meal today?"],
    ["我不会因为这个看低你。", "I don't think any less of you for that."],
    ["我要是出得去，就给你倒杯热水。", "I'd make you a cup of tea if I could get out of here."],
    ["你肯跟我说，挺好的。", "I'm glad you didn't keep that to yourself."],
    ["你最近这样，有谁知道吗？", "Does anybody know you're feeling like this?"],
    ["你已经够不容易了。", "You've got enough on you as it is."],
    ["我没有答案，可我有空。", "I don't have an answer, but I've got time."],
    ["我这儿什么时候都有你的位置。", "There's always room for you in here."],
    ["要不聊点别的，换换脑子？", "Want to talk about something completely different for a bit?"],
    ["我在听呢，你没在自言自语。", "You're not talking to yourself. I'm here."],
  ],
};
