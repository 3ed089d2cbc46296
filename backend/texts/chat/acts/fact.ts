/*
 * Short nods to a plain piece of information, which show that it was heard and sometimes ask for
 * more.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * `acts` also uses this list under `social`, so a new line has to work as an answer to something
 * that only sounds like thanks or a greeting. The `heavy` lines ask no questions, so nobody is
 * pressed to explain, and they promise patience instead.
 */
export const fact: Lines = {
  says: [
    ["哦，明白了。", "Ah, got it."],
    ["这样啊，然后呢？", "Ah, I see. And then?"],
    ["嗯，听着呢。", "Mm-hm, I'm following."],
    ["好，我记着。", "Okay, I'll keep that in mind."],
    ["你不说，我真不知道。", "I wouldn't have known that."],
    ["哦？多说一点。", "Oh? Tell me more."],
    ["行，有数了。", "Okay, good to know."],
    ["哦，难怪。", "Oh, that explains it."],
    ["这里头有故事吧？", "Is there a story behind that?"],
    ["原来差的是这一句。", "Oh, that's the part I was missing."],
    ["嗯，我跟得上。", "Okay, with you so far."],
    ["我应该没听岔，岔了你就说我。", "I think I'm keeping up. If I'm not, just say so."],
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
