/*
 * Replies to a stretch of minutes, playing on how short it looks on paper and how long it can
 * feel.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The 1,440 is 24 hours times 60 minutes, and the Chinese spells out the same number. In that pair
 * the Chinese puts 这 straight before {span}, so the value has to start with the number, as 十分钟
 * does; a word like "about" in front would break the sentence.
 */
export const minutes: Lines = {
  says: [
    ["{span}，不看表不长，一看表就长了。", "{span} isn't long until you look at the clock."],
    ["{span}，有时候就够了。", "{span}. Sometimes that's all it takes."],
    ["{span}也归日历管，就是字小了点。", "{span} is still calendar business. It's just the small print."],
    ["{span}！看来有人盯着表呢。", "{span}! So somebody's watching the clock."],
    ["{span}，能煮碗面，也能急死个人。", "{span} can be a snack or an eternity."],
    ["一天一千四百四十分钟，就数这{span}要紧。", "A day has 1,440 minutes, and it all comes down to {span}."],
    ["{span}？我一般拿“再睡五分钟”来量。", "{span}? I usually measure that in snooze buttons."],
    ["{span}，精确到分，我爱听。", "{span}! Now you're talking my language."],
  ],
  heavy: [
    ["{span}，也可以很长。", "{span} can be very long."],
    ["{span}，在你那边，肯定不止这么久。", "{span}. I'm sure it feels longer where you are."],
    ["{span}，我要是能去，就陪你坐着。", "If I could, I'd sit through {span} with you."],
    [
      "{span}。一分钟一分钟来，下一分钟我也在。",
      "{span}. One minute at a time, and I'm here for the next one.",
    ],
    ["{span}，听着就揪心。", "{span}. I felt that from here."],
  ],
};
