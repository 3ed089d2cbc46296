/*
 * Answers a question about the reason for something, often what another person meant by it,
 * without claiming to know.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * No line states a cause, as a wrong guess about somebody's motives could do harm. The `says`
 * lines often turn the question back to the person, who knows more. The `heavy` lines ask nothing:
 * they allow the question to stay open, and one says that it may not be the person's fault.
 */
export const why: Lines = {
  says: [
    ["我也说不准。你觉得呢？", "Hard to say. What do you think?"],
    ["光凭这个，我看不出来。", "I couldn't tell from just that."],
    ["你离得近，你猜是怎么回事？", "You're closer to it than I am. What's your guess?"],
    ["人嘛，有时候自己都说不清。", "People don't always know that themselves."],
    ["问一句就清楚了。我知道，难就难在问。", "Asking would settle it. I know, that's the hard part."],
    ["也许没你想的那么复杂。", "It may be simpler than you think."],
    ["你希望是哪一种？", "What are you hoping it is?"],
    ["可能有意思，也可能什么意思都没有。", "It might mean something. It might mean nothing at all."],
    ["接下来几天怎么样，比我猜的准。", "The next few days will tell you more than I can."],
    [
      "我猜人的意思，老猜错，这回就不猜了。",
      "I'm often wrong when I guess what people mean, so I'll sit this one out.",
    ],
  ],
  heavy: [
    ["我不知道。换谁都会一直想这个。", "I don't know. Anybody would keep thinking about it."],
    [
      "不是每件事都有原因，也不一定是因为你。",
      "There isn't always a reason, and it may have nothing to do with you.",
    ],
    ["我答不上来，也不想随便编一个给你。", "I can't answer that, and I won't make something up."],
    ["想不通就先放一放，不用非得今天想明白。", "You don't have to figure it out today."],
    [
      "要是有个说得过去的理由，也许会好受一点。可我没有。",
      "A good reason might make it easier. I wish I had one for you.",
    ],
    ["这个问题很难放下，我明白。", "That's a hard question to put down."],
  ],
};
