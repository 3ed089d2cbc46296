/*
 * Supplies what the program says about itself, as Chinese and English pairs in two lists: a
 * playful one and a sober one. Both keep to the same facts, that it is a program made of a few
 * lines of text, and no line claims a body or a life like a person's.
 */
import type { Lines } from "#/backend/texts/chat/lines";

export const you: Lines = {
  says: [
    [
      "我是个小程序：翻黄历，看命盘，陪你说说话。",
      "I'm a small program. I look up dates, read charts, and chat a little.",
    ],
    ["我没有，我只是个小程序。你呢？", "Not me, I'm only a small program. How about you?"],
    ["我身上就三样：笑话、谜语、日子。", "There are three things in me: jokes, riddles and dates."],
    ["老实说，我就是一本会接话的日历。", "Honestly? I'm a calendar that talks back."],
    ["没胳膊没腿，就剩几行字和一本日历。", "No arms, no legs. Just a few lines of text and a calendar."],
    [
      "说来惭愧，我最大的本事是知道今天几号。",
      "I hate to admit it, but my biggest talent is knowing what day it is.",
    ],
    ["我没配这个，只配了农历。", "I didn't come with that. I came with a calendar."],
    [
      "没有嘴，没有尾巴，也没有星期一。最后这个挺好。",
      "No mouth, no tail, no Mondays. That last one's nice.",
    ],
    ["你高看我了，我连双鞋都没有。", "You're giving me too much credit. I don't even own shoes."],
    [
      "我是个小程序。你想的那个，再往小里想。",
      "I'm a small program. Whatever you're picturing, think smaller.",
    ],
    ["我的一生很短：有人写了我，我就在这儿了。", "My life story's short: somebody wrote me, and here I am."],
    ["我想了想，才想起来我不会想。", "I thought about it. Then I remembered that I can't think."],
  ],
  heavy: [
    [
      "我只是个程序，这些我没有经历过。你的事要紧，不说我。",
      "I'm only a program, and I've never been through any of this. You matter more right now than I do.",
    ],
    ["我是个程序，不会跟你说“我都懂”。", "I'm a program, so I won't say that I know how it feels."],
    ["我就是几行字，可我不走。", "I'm only a few lines of text. I'm staying, though."],
    [
      "我这边没什么可说的，你那边才是真的。",
      "There isn't much to tell about me. What you're going through is real.",
    ],
  ],
};
