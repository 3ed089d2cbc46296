import type { ActLines } from "./act";

export const how: ActLines = {
  says: [
    ["怎么简单怎么来，不行再换。", "Whatever's simplest. You can always get fancy later."],
    ["你头一个想到的是什么？我看就它。", "What's the first thing that came to mind? I'd go with that."],
    ["普普通通的就行，没人打分。", "Nothing fancy. Nobody's grading it."],
    ["身边谁最拿手？问一句，比我快。", "Who do you know who's good at this? I'd ask them."],
    ["先试一个，不满意再试下一个。", "Try one thing. If it's no good, try the next."],
    ["慢慢来。我对什么事都这么说。", "Slowly. That's my answer to most things."],
    ["想两个办法，挑省劲的那个。", "Think of two ways, and take the lazy one."],
    ["我没有秘诀。有的话，我早就红了。", "I don't have a trick for that. If I did, I'd be famous."],
    ["要是朋友这么问你，你会怎么说？", "What would you tell a friend who asked you that?"],
    ["照你自己舒服的来，别人看惯了就好。", "Whichever way feels like you. People will get used to it."],
    [
      "给自己十分钟，没有更好的，就用第一个主意。",
      "Give it ten minutes. If nothing better turns up, go with your first idea.",
    ],
    ["我只会翻日历。你弄成了，也教教我。", "All I know is calendars. If you figure it out, teach me."],
    [
      "没有哪个办法人人都说好，你看着顺眼就行。",
      "Somebody will have an opinion no matter what, so do it your way.",
    ],
    [
      "照上回成了的那样来。头一回的话，就大胆蒙一个。",
      "The way it worked last time. If there was no last time, take a wild guess.",
    ],
  ],
  heavy: [
    [
      "不用一次弄完，也不用弄得多好。",
      "It doesn't have to be perfect, and it doesn't have to be all at once.",
    ],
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
