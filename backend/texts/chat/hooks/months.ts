/*
 * Replies to a stretch of months, which the calendar pictures as pages to be turned.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The pages are counted in two ways: says has "a thick stack", heavy only "a few pages". Both can
 * hold, as three months are three pages with a month on each, or about ninety with a day on each.
 * "Some months fly" needs more than one month.
 */
export const months: Lines = {
  says: [
    ["{span}，感觉有那么长吗？", "{span}. Does it feel that long?"],
    ["{span}，这可不是一天两天。", "{span}. That's not just a day or two."],
    ["{span}，里头肯定有不少事。", "{span}! A lot can happen in that time."],
    ["{span}，有的月走得快，有的月赖着不走。", "{span}! Some months fly, and some just won't leave."],
    ["你一说{span}，我已经在翻了。", "You say {span}, and I'm already turning pages."],
    ["{span}，在我这儿是厚厚一沓。", "{span} makes a thick stack of pages over here."],
    ["{span}，换成天数更吓人。", "{span}. It sounds like even more in days."],
    ["{span}里头，故事肯定不止一个。", "There's got to be more than one story in {span}."],
    ["{span}，说短不短，说长也不算长。", "{span}. Not forever, but not nothing."],
  ],
  heavy: [
    ["{span}，哪一天都跳不过去。", "{span}, and you can't skip a single day."],
    ["{span}，在我这儿是几页纸，在你那儿不是。", "{span} is a few pages to me. It's a lot more to you."],
    ["数着日子过{span}，不容易。", "{span}. It's hard when you're counting."],
    ["{span}，我陪你一页一页翻。", "{span}. I'll turn the pages with you."],
    ["{span}很长。我天天数日子，我知道。", "{span} is long. I count them, so I'd know."],
  ],
};
