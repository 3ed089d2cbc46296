/*
 * Replies to a day that is still to come, each a Chinese and English pair, which hooks.ts gathers
 * under the key ahead, so renaming the constant changes HookName too.
 */
import type { Lines } from "#/backend/texts/chat/lines";

export const ahead: Lines = {
  says: [
    ["{when}，{left}。我在这儿等你来说。", "{when} is {left}. I'll be here, and I'll want to hear about it."],
    ["别告诉另外几天，我现在只盯着{when}。", "Don't tell the other days, but I'm only watching {when} now."],
    ["我要是有支红笔，{when}早圈上了。", "If I had a red pen, {when} would have a circle around it by now."],
    ["{when}，{left}，我数了两遍。", "{when} is {left}. I counted twice."],
    ["{when}！是你数日子，还是我来数？", "{when}! Are you counting down, or should I?"],
    ["{when}要早来还是晚来，我说了可不算。", "I can't make {when} come any sooner or later. I've tried."],
    ["{when}这一天，一下子有内容了。", "{when} just got a lot more interesting."],
    ["{left}？我从这儿都看得见了。", "{left}? I can see it from here."],
    ["{when}那一页还是白的，写什么都行。", "The page for {when} is still blank. Anything can go on it."],
    ["{when}过完了，来跟我讲讲。", "Tell me about {when} when it's over."],
    ["{when}啊，按日历的算法，就在隔壁。", "{when}? In calendar terms, that's right next door."],
  ],
  heavy: [
    ["{when}，{left}。之前之后，我都在。", "{when} is {left}. I'll be here before it and after it."],
    ["{when}还没到，今天不用都想好。", "It isn't {when} yet. You don't have to be ready today."],
    ["{left}，说近也近，说远也远。", "{left}. That's close, and it's a long way off, too."],
    ["原来是{when}。我也会想着这一天。", "So it's {when}. I'll be thinking of that day, too."],
    ["到{when}之前，想说几遍都行。", "Between now and {when}, you can tell me as often as you like."],
  ],
};
