/*
 * Answers a question about how to do something without knowing the subject. The lines offer
 * general ways to start, point to people who have done it, or admit to having no idea.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * Since no line knows what was asked, none may give real instructions: “whatever's simplest” fits
 * a shelf as well as a cake. The `heavy` lines leave out the jokes, cut the task down to the next
 * step and suggest having somebody there.
 */
export const how: Lines = {
  says: [
    ["我也说不好。", "I'm not sure, either."],
    ["这个我不太懂，身边谁做过？", "I'm not much help there. Who do you know who's done it?"],
    ["怎么简单怎么来，不行再换。", "Whatever's simplest. You can always get fancy later."],
    [
      "照上回成了的来。没有上回，就找个做过的人问问。",
      "The way it worked last time. If there was no last time, ask somebody who's done it.",
    ],
    ["别等想周全了，边弄边改。", "You don't need the whole plan. Start, and fix it as you go."],
    ["我没主意，倒是想听听后来怎么样。", "I've got nothing, but I'd love to hear how it turns out."],
    ["你自己想到了什么办法？", "What have you come up with so far?"],
    ["先试最省劲的那个办法。", "I'd try the laziest way first."],
    [
      "网上肯定有人为这个吵过架，去看看谁赢了。",
      "Somebody online has argued about exactly that. I'd see who won.",
    ],
    ["我只会翻日历。你弄明白了，也教教我。", "All I know is calendars. If you figure it out, teach me."],
    [
      "问朋友，问邻居，问我，前两个靠谱。",
      "Ask a friend, ask a neighbor, ask me. The first two are better at it.",
    ],
  ],
  heavy: [
    ["不用多周全，也不用一次到位。", "It doesn't have to be perfect, and it doesn't have to be all at once."],
    ["我也不知道。要是有个好办法，我一定告诉你。", "I don't know, and I wish I did."],
    [
      "叫一个人来跟你一起，会好办一点。",
      "It's easier with somebody next to you. Is there anyone you could ask?",
    ],
    ["先顾眼前这一步，后面的后面再说。", "Just the next step for now. The rest can come after."],
    ["用最平常的办法就好，不用周全。", "The plain way is good enough."],
    [
      "经历过的人知道难在哪儿，可以问问他们。",
      "People who've been through it know the hard parts. I'd ask one of them.",
    ],
    ["这种事谁都不会，没有人是练过的。", "Nobody knows how to do this. Nobody's had any practice."],
  ],
};
