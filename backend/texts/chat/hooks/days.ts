/*
 * Replies to a stretch of time counted in days, which hooks.ts collects beside those for minutes,
 * hours, weeks, months and years.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * {span} opens each line and takes a singular verb in English: "Three days is longer than it
 * sounds." It has to be more than one day, since the lines speak of "every one of them" and of the
 * nights in between; three days have two such nights.
 */
export const days: Lines = {
  says: [
    ["{span}，听着短，过着长。", "{span} is longer than it sounds."],
    [
      "{span}，是难熬的那种，还是舍不得过的那种？",
      "{span}! The kind you get through, or the kind you want to keep?",
    ],
    ["{span}，一天一天的，我都记着。", "{span}. I'm keeping count, too."],
    ["{span}！头一天算不算？", "{span}! Are we counting the first day?"],
    ["{span}，个个我都叫得出名字：星期一，星期二……", "{span}! I know them all by name. Monday, Tuesday …"],
    [
      "{span}，有的天就是比别的天长，我查过。",
      "{span}. Some days really are longer than others. I've checked.",
    ],
    ["{span}，你数乱了，还有我。", "{span}. If you lose count, I won't."],
    ["{span}，一天二十四小时，一分钟都不打折。", "{span}, twenty-four hours each. No discounts."],
    ["{span}，我这儿一天一页，一页不少。", "{span}. I've got a page for every one of them."],
  ],
  heavy: [
    ["{span}，中间还有那些晚上。", "{span}, and the nights in between."],
    ["{span}。这种日子，一天不止二十四个钟头。", "{span}. Days like that have more than twenty-four hours."],
    [
      "{span}。我天天数日子，可这样的日子不一样。",
      "{span}. I count days all the time, but not days like these.",
    ],
    ["{span}，不用多长，也够难的。", "{span} doesn't have to be long to be hard."],
    ["{span}。今天这一天，有我陪着。", "{span}. For today, you've got me."],
  ],
};
