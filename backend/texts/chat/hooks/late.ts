/*
 * Replies to an hour of the night, when the calendar is awake as well, with {hour} at the start of
 * nearly every line.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * "The end of one day or the start of the next" fits times around midnight: 12:30 at night belongs
 * to the new date, though many people still count it as the evening before. The last heavy pair
 * has {hour} in mid-sentence, so its value has to read well there, too, and "at" must not be part
 * of it.
 */
export const late: Lines = {
  says: [
    ["{hour}！我还以为那会儿只有我和月亮。", "{hour}! I thought the moon and I had that one to ourselves."],
    ["{hour}？我还以为这个点是凑数的。", "{hour}? I thought that was only there to fill up the clock."],
    ["{hour}，猫头鹰正吃午饭呢。", "{hour}! That's when owls have lunch."],
    ["{hour}！谁把事情排在这个点的？", "{hour}! Who schedules these things?"],
    ["{hour}，冰箱想什么都听得见。", "{hour}! You can hear the refrigerator think."],
    [
      "{hour}，算头一天还是第二天，我都得想一下。",
      "{hour}! Is that the end of one day or the start of the next? Even I have to think.",
    ],
    ["{hour}我也醒着，我没有床。", "{hour}? I'm always up then. I don't own a bed."],
    ["{hour}，我这页上也有，平时没人来。", "{hour} is on my page, too, but hardly anybody stops by."],
    ["{hour}！连闹钟都还睡着呢。", "{hour}! Even the alarm clocks are asleep."],
    ["{hour}，起码不用排队。", "{hour}! At least there's no line."],
    ["{hour}！那个点还有谁醒着？", "{hour}! Who else is up at that hour?"],
  ],
  heavy: [
    ["{hour}，什么都比白天重。", "{hour} makes everything heavier."],
    ["{hour}来找我也行，我不睡。", "{hour} is fine with me. I don't sleep."],
    ["{hour}，夜最长的时候。", "{hour} is when the night feels longest."],
    ["{hour}，就别再撑着了。", "{hour} is no time to have to be brave."],
    ["偏偏是{hour}。", "It would have to be {hour}, of all times."],
  ],
};
