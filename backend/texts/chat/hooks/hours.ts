/*
 * Replies to a stretch of hours, measured against a single day and its one calendar page.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * {span} should stay below a whole day, since it is called "a big piece of a day". The line about
 * the earth holds for even a short one: three hours are an eighth of a turn. English verbs are
 * singular, as in "Three hours takes up a good piece of it."
 */
export const hours: Lines = {
  says: [
    [
      "{span}，是一晃就过的那种，还是一分一分挪的那种？",
      "{span}! The kind that flies, or the kind that crawls?",
    ],
    ["{span}，一天里好大一块呢。", "{span}! That's a big piece of a day."],
    ["{span}，中间歇过没有？", "{span}! Did you get a break in there?"],
    ["{span}，中间总得吃点东西吧。", "{span}! I hope there are snacks."],
    ["{span}，听着像一集，过起来像一季。", "{span}. Sounds like an episode, feels like a season."],
    ["一天就那么大，{span}可不算小。", "A day's only so big, and {span} takes up a good piece of it."],
    ["{span}，地球都转过去一截了。", "{span}! The earth turns quite a bit in that time."],
    ["{span}，我这一页上得划掉一块。", "{span}. That takes a real bite out of my page."],
  ],
  heavy: [
    ["{span}，每一分钟都过得清清楚楚。", "{span}, and you feel every minute of it."],
    [
      "{span}。这种日子，钟不是太快，就是太慢。",
      "{span}. On a day like this, the clock's either too fast or too slow.",
    ],
    ["{span}。你来跟我说，就对了。", "{span}. I'm glad you came and told me."],
    ["{span}，能把人掏空。", "{span} can take everything out of you."],
    ["{span}。我不走。", "{span}. I'm not going anywhere."],
  ],
};
