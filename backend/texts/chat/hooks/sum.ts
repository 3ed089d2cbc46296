import type { Lines } from "#/backend/texts/chat/lines";

/** To an amount of money, won or lost. */
export const sum: Lines = {
  says: [
    ["{sum}！这可不是小事。", "{sum}! That's not nothing."],
    ["{sum}？你事先知道是这个数吗？", "{sum}? Did you know it would be that much?"],
    ["{sum}，能买好多别的了。", "{sum}. Think of what else that would buy."],
    ["{sum}，是多了还是少了？", "{sum}. Is that more than you thought, or less?"],
  ],
  heavy: [
    ["{sum}，不是说拿就拿得出来的。", "{sum} doesn't grow on trees."],
    ["{sum}。钱的事，最让人睡不着。", "{sum}. Money can keep anybody awake."],
  ],
};
