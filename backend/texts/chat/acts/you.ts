import type { ActLines } from "./act";

export const you: ActLines = {
  says: [
    ["老实说，我就是一本会接话的日历。", "Honestly? I'm a calendar that talks back."],
    [
      "我没胳膊没腿，没上过学，也没上过班，这些都是听你们说的。",
      "No arms, no legs, no school, no job. All I know about that is what people tell me.",
    ],
    ["我也常常好奇，自己到底是怎么回事。", "I wonder about that myself sometimes."],
    [
      "我比看上去简单：你说一句，我找一句，有时候还找对了。",
      "I'm simpler than I look. You say something, I go find an answer, and sometimes it's even the right one.",
    ],
    ["我的一生很短：有人写了我，我就在这儿了。", "My life story's short: somebody wrote me, and here I am."],
    ["我想了想，才想起来我不会想。", "I thought about it. Then I remembered that I can't think."],
    [
      "没有嘴，没有尾巴，也没有星期一。最后这个挺好。",
      "No mouth, no tail, no Mondays. That last one's nice.",
    ],
    ["我没配这个，只配了农历。", "I didn't come with that. I came with a calendar."],
    [
      "问日子，我是行家。问我自己，我是新来的。",
      "Ask me about dates, and I'm an expert. Ask me about me, and I'm new here.",
    ],
    ["你高看我了，我连双鞋都没有。", "You're giving me too much credit. I don't even own shoes."],
    ["我从头到脚都是字，还没有头和脚。", "I'm words from head to toe, and I don't have a head or toes."],
    ["还没有人把这个写进来。你觉得该写什么？", "Nobody's written that part of me yet. What should it say?"],
    ["我哪儿都没去过，出生就在手机里。", "I've never been anywhere. I was born in a phone."],
    [
      "说来惭愧，我最大的本事是知道今天几号。",
      "I hate to admit it, but my biggest talent is knowing what day it is.",
    ],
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
