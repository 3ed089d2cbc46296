import type { ActLines } from "./act";

/** {one} and {two} are the options as they were written. */
export const choose: ActLines = {
  says: [
    ["{one}。别想了。", "I'd say {one}. Done."],
    ["{two}，没得商量。", "Definitely {two}."],
    ["我押{one}。", "My money's on {one}."],
    ["我偏{two}，不服来辩。", "I'm leaning toward {two}. Talk me out of it."],
    ["你心里盼着我说哪个，就是哪个。", "The one you were hoping I'd say."],
    ["就{one}，选错了算我的。", "Let's go with {one}. If it's wrong, blame me."],
    ["不能都要吗？不能，就{two}。", "Can't it be both? If not, {two}."],
    ["你先说的{one}，那就是它。", "You said {one} first, so that's the winner."],
    ["后一个。别问我为什么。", "The second one. I can't explain it."],
    ["连日历都知道：{one}。", "Even a calendar knows this one: {one}."],
    ["两个都念一遍，念到哪个先笑，就选哪个。", "Say both out loud. Whichever makes you smile wins."],
    ["{two}，我投一票。你呢？", "One vote for {two}. What's yours?"],
    ["头一个。先想到的，多半就是它。", "The first one. It came to mind first for a reason."],
    ["哪个省事选哪个。", "Whichever's less work."],
    ["少了哪一个，你会更可惜？", "Which one would you be sorrier to lose?"],
    ["我想了整整一秒：{two}。", "I thought about it for a whole second: {two}."],
  ],
  heavy: [
    [
      "这个我不替你选。哪一边，你夜里睡得着？",
      "I won't pick for you on this one. Which would let you sleep at night?",
    ],
    ["两边都不轻松，难怪你定不下来。", "Neither one's easy. No wonder you're torn."],
    ["能晚一天定，就晚一天定。", "If it can wait a day, let it wait."],
    ["找个也担着这件事的人，一起商量。", "I'd talk it over with somebody who's in this with you."],
    [
      "这里头也许没有全对的那个，选哪个都不怪你。",
      "There may be no right one here. Nobody could blame you for either.",
    ],
    [
      "轻重你比我清楚，我不乱插嘴。",
      "You know what's at stake better than I do, so I won't push you either way.",
    ],
  ],
};
