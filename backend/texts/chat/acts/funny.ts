import type { ActLines } from "./act";

export const funny: ActLines = {
  says: [
    ["哈哈哈，被你逗到了。", "Ha! Okay, that got me."],
    ["哈哈，这我真没想到！", "Ha, I did not see that coming!"],
    ["我现在一肚子问号。", "I have so many questions."],
    ["完了，这下我满脑子都是这个。", "Great, now I can't get that out of my head."],
    ["别逗我，我可是正经日历。", "Stop it, I'm supposed to be a serious calendar."],
    ["这比我会的笑话好笑。", "That's funnier than any of my jokes."],
    ["哎呀不行了，哈哈哈。", "Oh no. Ha, oh no."],
    ["等等，真的假的？", "Wait, seriously?"],
    ["哈哈，我又看了一遍。", "Ha, I had to read that twice."],
    ["这个黄历上真没写，我翻过了。", "The almanac has nothing on that. I checked."],
    ["你赢了，我接不住。", "You win. I can't top that."],
    ["你那儿天天这么热闹吗？", "Is it always like this where you are?"],
    ["这个我愿意买票看，可惜我没钱。", "I'd buy a ticket for that, if I had any money."],
    ["我本来想说句正经的，忘了。", "I was going to say something smart, and now it's gone."],
    ["满分！", "Ten out of ten."],
    ["行，今天的笑话有了。", "Well, that's today's joke taken care of."],
    ["后面还有没有？我还没笑够。", "Please tell me there's more."],
  ],
};
