/*
 * Holds the replies to a stretch of time long enough to be counted in years, and leaves it to the
 * person whether those years were good.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * {span} counts as one thing, as in "Ten years is a big piece of anybody's life." Most English
 * lines open with it, but "Does {span} feel long to you" has it in the middle, so its first letter
 * can't be a capital in every line.
 */
export const years: Lines = {
  says: [
    ["{span}，能装下好多事。", "{span}! A lot fits into that."],
    ["{span}，过得快还是慢？", "{span}. Did it go by fast, or slowly?"],
    ["{span}，可不短了。", "{span}. That's a long time."],
    ["{span}，换我也会数着。", "{span}. I'd keep count, too."],
    ["{span}的日子我这儿都有，故事在你那儿。", "I've got the dates for {span}. You've got the story."],
    ["{span}，你一句话就讲完了。", "{span}, and you got it into one line."],
    ["{span}？等等，我算算是多少天。", "{span}? Hang on, I'm working out the days."],
    ["{span}，在日历这行也算大数目。", "{span} is a big number, even in the calendar business."],
    ["{span}？那我得坐下来听。", "{span}? Then I'd better sit down for this."],
    ["你觉得{span}长，还是短？", "Does {span} feel long to you, or short?"],
  ],
  heavy: [
    ["{span}，我不会一翻就翻过去。", "{span}. I won't just turn the page on that."],
    ["{span}，也是一天一天过的。", "{span}. One day after the other."],
    ["{span}，就这几个字，真沉。", "{span}. Such small words, and so heavy."],
    ["{span}，说长也长，说短也短。", "{span} can be long and short at the same time."],
    ["{span}，想讲多少就讲多少。", "{span}. Tell me as much or as little as you like."],
    ["{span}，是人生里好大一段。", "{span} is a big piece of anybody's life."],
  ],
};
