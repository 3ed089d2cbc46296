/*
 * Holds the replies to a stretch of time that is counted in weeks, with {span} standing for the
 * stretch as it is put into words.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * {span} must cover seven days or more, or some lines turn false. Five days from Monday to Friday
 * hold no weekend, but any seven in a row hold each day of the week once, so a weekend is in there
 * and every day gets its turn.
 */
export const weeks: Lines = {
  says: [
    ["{span}，感觉有那么长吗？", "{span}. Does it feel longer, or shorter?"],
    ["{span}，好，我心里有数了。", "{span}. Okay, now I can picture it."],
    ["{span}，也够长的。", "{span} can be a good long while."],
    ["{span}，里头起码有个周末。", "{span}. At least there's a weekend in there."],
    ["{span}，在日历上就一小条。", "{span}. And it looks so small on a calendar."],
    [
      "{span}，我要是有手指头，就在日历上划给你看。",
      "{span}! I'd run my finger along the rows, if I had a finger.",
    ],
    ["{span}，肯定没有两天是一样的。", "{span}, and I bet no two days are alike."],
    ["{span}，星期几都得轮一遍。", "{span}. Every day of the week gets a turn."],
    ["{span}，够一本日历忙的。", "{span}! That'll keep a calendar busy."],
  ],
  heavy: [
    ["心里难受的时候，{span}特别长。", "{span} is a long time when it hurts."],
    ["{span}，每天早上都得重新来一遍。", "{span}, and it starts over every morning."],
    ["{span}，白天晚上都算上，真长。", "{span}, days and nights. That's long."],
    ["{span}。我不会跟你说“一晃就过去了”。", "{span}. I won't tell you that's nothing."],
    ["{span}，我记着了。", "{span}. I'll keep that in mind."],
  ],
};
