/*
 * Responds to a request to do something, mostly by joking that it is beyond a very small program
 * and by pointing to what it can do: jokes, riddles, fun facts and good days.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * Some lines tell the reader which word to type, such as “riddle” or “fun fact.” That is a
 * promise, so those words and the list of skills have to change together with what the chat
 * understands. The `heavy` lines offer neither jokes nor riddles and claim no more than being
 * there.
 */
export const request: Lines = {
  says: [
    [
      "都听你的，只要你点的是笑话、谜语或者冷知识。",
      "Your wish is my command, as long as it's a joke, a riddle or a fun fact.",
    ],
    [
      "我会的都在这儿了：笑话、谜语、冷知识、挑日子。",
      "Here's everything I can do: jokes, riddles, fun facts, and good days for things.",
    ],
    ["听见了。做不做得到，另说。", "I heard you. Whether I can do it is another story."],
    ["你先来一个，我学学。", "You go first. Maybe I'll pick it up."],
    ["说“冷知识”，我给你讲个怪的。", "Say “fun fact,” and I'll tell you something strange."],
    ["用个谜语顶一下行不行？说“谜语”就出题。", "Would you settle for a riddle? Just say “riddle.”"],
    ["等我长大吧，我现在还是个很小的程序。", "Maybe when I grow up. Right now I'm a very small program."],
    ["答应你容易，做到就难了。", "I'd say yes, but then I'd have to actually do it."],
    ["这个得换个大点的程序来。笑话我倒是现成的。", "That takes a bigger program than me. Jokes I can do."],
    ["教我的时候，这一页跳过去了。", "They skipped that page when they taught me."],
    [
      "要挑个好日子，你说办什么事就行。别的我还在练。",
      "If you need a good day for something, just name it. Everything else, I'm still practicing.",
    ],
    ["你觉得我会这个？我有点得意。", "You think I can do that? I'm flattered."],
    ["刚才偷偷试了一下，没成。", "I just tried it in secret. It didn't work."],
    ["可惜，我就差一双手和一个脑子。", "So close. All I'm missing is two hands and a brain."],
  ],
  heavy: [
    ["好，都听你的。", "All right. We'll do it your way."],
    ["能做的我做，做不了的我不装。", "I'll do what I can, and I won't pretend about the rest."],
    ["好，你怎样舒服就怎样来。", "Okay. Whatever makes this easier for you."],
    ["我会的不多，可我在这儿。", "There isn't much I can do, but I'm here."],
  ],
};
