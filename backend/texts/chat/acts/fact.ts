import type { ActLines } from "./act";

export const fact: ActLines = {
  says: [
    ["哦，原来差的是这一句。", "Oh, that's the part I was missing."],
    ["我喜欢听你讲事情。", "I like how you tell things."],
    ["我攒了好几个问题，不过你先说。", "I've got about ten questions now, but you go first."],
    ["又多认识你一点。", "Now I know you a little better."],
    ["这种细节，我专门收着。", "I collect details like that."],
    [
      "我在这儿什么也看不见，幸亏有你讲。",
      "I can't see a thing from in here, so I'm glad you're telling me.",
    ],
    ["我应该没听岔，岔了你就说我。", "I think I'm keeping up. If I'm not, just say so."],
    ["我今天就忙这一件事，听你讲。", "Listening to you is the only thing on my list today."],
    ["你不说，我真不知道。", "I wouldn't have known if you hadn't told me."],
    ["好，我记着。", "Okay, I'll keep that in mind."],
    ["慢慢地，我能看见一点了。", "I'm starting to see it."],
    ["这里头有故事吧？", "Is there a story behind that?"],
  ],
  heavy: [
    ["不用都说清楚，几个字也行。", "You don't have to explain it all. A few words are enough."],
    ["谢谢你连这个也告诉我。", "Thank you for telling me that, too."],
    ["我陪着你，不急。", "I'm staying right here with you."],
    ["这个我会记着。", "I'll remember that."],
    ["你慢慢讲，我一句都不漏。", "Take your time. I'm not missing a word."],
    [
      "我说不出什么好听的，可每个字我都看了。",
      "I don't have the right words, but I read every one of yours.",
    ],
    ["今天不用什么都想好。", "You don't have to figure it all out today."],
    ["难怪你一直想着。", "No wonder it's on your mind."],
    ["这些加在一起，真不少。", "All of that together is a lot for one person."],
  ],
};
