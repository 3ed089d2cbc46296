import type { Lines } from "#/backend/texts/chat/lines";

/** {one} and {two} are the options as they were written. */
export const choose: Lines = {
  says: [
    ["{one}。别想了。", "I'd say {one}. Done."],
    ["{two}，没得商量。", "Definitely {two}."],
    ["我押{one}。", "My money's on {one}."],
    ["你心里盼着我说哪个，就是哪个。", "The one you were hoping I'd say."],
    ["我偏{two}，不服来辩。", "I'm leaning toward {two}. Talk me out of it."],
    ["就{one}，选错了算我的。", "Let's go with {one}. If it's wrong, blame me."],
    ["想到哪个会笑，就选哪个。", "Whichever makes you smile when you picture it."],
    ["不能都要吗？不能，就{two}。", "Can't it be both? If not, {two}."],
    ["你先说的{one}，那就是它。", "You said {one} first, so that's the winner."],
    ["哪个省事选哪个。", "Whichever's less work."],
    ["我想了整整一秒：{two}。", "I thought about it for a whole second: {two}."],
    ["没人看着的时候，你会挑的那个。", "The one you'd pick if nobody was watching."],
    ["连日历都知道：{one}。", "Even a calendar knows this one: {one}."],
    ["{two}，我投一票。你呢？", "One vote for {two}. What's yours?"],
    ["你头一个想到的那个。", "The first one that came to mind."],
    ["没选上哪一个，你会更可惜？", "Which one would you be sad to miss out on?"],
  ],
  heavy: [
    [
      "这个我不替你选。哪一边，你夜里睡得着？",
      "I won't pick for you on this one. Which would let you sleep at night?",
    ],
    ["拿不准的时候，先顾安全的那边。", "When you can't tell, the safer one comes first."],
    ["两边都不轻松，难怪你定不下来。", "Neither one's easy. No wonder you're torn."],
    ["找个跟你一起担着这件事的人，商量商量。", "I'd talk it over with somebody who's in this with you."],
    ["能晚一天定，就晚一天定。", "If it can wait a day, let it wait."],
    [
      "轻重你比我清楚，我不乱插嘴。",
      "You know what's at stake better than I do, so I won't push you either way.",
    ],
  ],
};
