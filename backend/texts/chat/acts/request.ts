import type { ActLines } from "./act";

export const request: ActLines = {
  says: [
    [
      "我也想，可肚子里只有笑话、谜语和一本日历。",
      "I'd love to, but all I've got in here is jokes, riddles and a calendar.",
    ],
    ["你先来一个，我学学。", "You go first. Maybe I'll pick it up."],
    [
      "我就这几样手艺：笑话、谜语、冷知识。来哪个？",
      "My whole act is jokes, riddles and fun facts. Which would you like?",
    ],
    ["等我长大吧，我现在还是个很小的程序。", "Maybe when I grow up. Right now I'm a very small program."],
    ["你觉得我会这个？我有点得意。", "You think I can do that? I'm flattered."],
    ["用个谜语顶一下行不行？说“谜语”就出题。", "Would you settle for a riddle? Just say “riddle.”"],
    ["刚才偷偷试了一下，没成。", "I just tried it in secret. It didn't work."],
    ["答应你容易，做到就难了。我还是老实说不会吧。", "I'd say yes, but then I'd have to actually do it."],
    ["教我的时候，这一页跳过去了。", "They skipped that page when they taught me."],
    [
      "挑个好日子，我马上就行。别的还在练。",
      "If you need a good day for something, I'm ready. Everything else, I'm still practicing.",
    ],
    ["这活儿我接不了，不收你钱就是了。", "I can't take that job. I won't charge you for it, either."],
    ["这个得换个大点的程序来。笑话我倒是现成的。", "That takes a bigger program than me. Jokes I can do."],
    ["你要的我没有。冷知识要不要？有一肚子。", "I'm all out of that. Would a fun fact do? I've got plenty."],
    ["可惜，我就差一双手和一个脑子。", "So close. All I'm missing is two hands and a brain."],
  ],
  heavy: [
    ["好，都听你的。", "All right. We'll do it your way."],
    ["好，我少说两句。", "Okay. I'll keep it short."],
    ["能做的我做，做不了的我不装。", "I'll do what I can, and I won't pretend about the rest."],
    ["行，你想怎么来都可以。", "Whatever helps. I mean it."],
    ["我会的不多，可我在这儿。", "There isn't much I can do, but I'm here."],
  ],
};
