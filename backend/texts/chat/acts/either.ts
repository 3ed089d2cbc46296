import type { ActLines } from "./act";

/** For what may be good news or bad, a joke or a detail: nothing in here sounds happy, sorry or playful. */
export const either: ActLines = {
  says: [
    ["这句我看了两遍。", "I've read that twice."],
    ["今天是怎样的一天？", "What kind of day has it been?"],
    ["我要是有把椅子，就搬过来坐你旁边。", "If I had a chair, I'd pull it up next to yours."],
    [
      "我听不见你的声音。这句要是说出口，会是什么语气？",
      "I can't hear your voice from in here. What does it sound like right now?",
    ],
    [
      "日子我只会数，过得怎么样，得听你说。",
      "I only count the days. What they're like, I have to hear from you.",
    ],
    ["我要是先不插嘴，你下一句会说什么？", "If I kept quiet now, what would you say next?"],
    ["我往屏幕跟前凑了凑。", "I just moved a little closer to the screen."],
    ["要弄明白这个，我该从哪一天看起？", "Which day do I have to start with to understand that?"],
    [
      "谢谢你跟我说。别人多半只问我今天几号。",
      "Thank you for telling me. Most people only ask me for the date.",
    ],
    ["我开口之前，还该知道什么？", "What else should I know before I say anything?"],
    ["日历我先合上，先听你的。", "I've closed the calendar for a minute. This comes first."],
    ["有没有哪一句，你打了又删了？", "Did you type anything else, and delete it?"],
    ["日子我都背熟了，人我还在学。", "I know all the dates by heart. People, I'm still learning."],
    ["换成你是我，这会儿会问什么？", "If you were me, what would you ask now?"],
    ["我想弄明白，所以看得慢。", "I want to get this right, so I'm reading slowly."],
    [
      "我只看得见字。你那边现在是什么样子？",
      "All I can see is words. What's it like where you are right now?",
    ],
    ["今天早上，今天在我这儿还只是个数字。", "This morning, today was only a number in here."],
    ["这会儿，你最想听到哪句话？", "What would you most like to hear right now?"],
    ["这一页我给你开着。", "I'm keeping this page open for you."],
    ["这句话没装下的，还有什么？", "What didn't fit into that sentence?"],
    ["聪明话我没有，我就想听你往下讲。", "I don't have a clever answer. I'd rather hear how it goes on."],
    ["这里头，有没有哪一点从来没人问过？", "Is there something about this that nobody ever asks you?"],
    [
      "我没有朋友那么机灵，好在不用赶着走。",
      "I'm not as quick as a friend would be, but I never have to leave.",
    ],
    [
      "今天这一格要是只写一个词，你写什么？",
      "If you could write one word on today's page, what would it be?",
    ],
    ["不用为了我往短里说。", "You don't have to keep it short for me."],
    [
      "我这儿平常都是数字，很少有这样的话。",
      "It's mostly numbers in here. I don't get many sentences like that.",
    ],
    ["停在这儿也行，往下说也行，我都在。", "You can stop there or go on. I'll be here either way."],
    ["前面说的，有没有哪一样我没接住？", "Is there anything you told me that I missed?"],
    [
      "我还在想你说的这些。你接着说，不耽误。",
      "I'm still thinking about what you've told me. Go on, I can do both.",
    ],
    [
      "都听你的：接着说这个，还是说别的？",
      "Should we stay with this, or is there something else you'd like to tell me?",
    ],
    ["后面不管是什么，也都能跟我说。", "Whatever comes next, you can tell me that, too."],
    [
      "说了这么多，我要是只能记一样，该记哪样？",
      "If I could keep only one thing from all you've told me, which should it be?",
    ],
    ["我要是说岔了，把我拉回来就行。", "If I wander off, just pull me back to this."],
    [
      "半夜翻到新一页，我还会想着你说的这些。",
      "When I turn the page at midnight, I'll still be thinking about what you've told me.",
    ],
    ["明天要是再聊，你头一句会说什么？", "If we talked again tomorrow, what would you tell me first?"],
    ["先说哪句都行，按顺序排是日历的事。", "You can tell me things in any order. Only calendars need one."],
  ],
};
