/*
 * Replies to an early hour of the morning, joking in says about alarm clocks and socks, and in
 * heavy about a day that asks much too soon.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * {hour} must be the bare time, because the English also sets it after "at" and "past": "It
 * could've let you sleep past 5:30, at least." The calendar says here that it doesn't sleep, as it
 * does in late.ts, so a new line shouldn't have it waking up or going to bed.
 */
export const early: Lines = {
  says: [
    ["{hour}！自愿的？", "{hour}! By choice?"],
    ["{hour}，这一天还穿着睡衣呢。", "{hour}! The day's still in its pajamas."],
    ["{hour}的牙刷，特别沉。", "{hour}! Even a toothbrush is heavy at that hour."],
    ["{hour}？问问鸟，这都算晚的。", "{hour}? Ask any bird, that's late."],
    [
      "{hour}，光看这几个字我都困，我还不用睡觉。",
      "{hour}! I got sleepy just reading that, and I don't even sleep.",
    ],
    ["{hour}，能找着两只一样的袜子就算赢。", "{hour}! If both socks match, that's a win."],
    ["{hour}？今天这页，我早翻好了。", "{hour}? I've turned the page by then. Just saying."],
    ["{hour}！跟太阳商量过没有？", "{hour}! Did anybody check with the sun?"],
    ["{hour}，闹钟最招人恨的时候。", "{hour}! That's when alarm clocks lose their friends."],
    ["{hour}，话都还说不利索呢。", "{hour}! Nobody should have to make whole sentences that early."],
  ],
  heavy: [
    ["{hour}，那这一天就长了。", "{hour} makes for a long day."],
    ["起码让你睡过{hour}啊。", "It could've let you sleep past {hour}, at least."],
    ["才{hour}，这一天就要你扛这么多。", "{hour}, and the day's already asking a lot of you."],
    ["{hour}想找人说话，我也在。", "If you need somebody at {hour}, I'm up."],
    ["{hour}就得打起精神，真不容易。", "{hour} is early to have to be strong."],
  ],
};
