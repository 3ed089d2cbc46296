/*
 * Replies that repeat a number of things the message mentioned, with {count} opening every line in
 * both languages.
 */
import type { Lines } from "#/backend/texts/chat/lines";

export const count: Lines = {
  says: [
    ["{count}！正好比我多{count}。", "{count}! That's exactly {count} more than I've got."],
    ["{count}！都能开个会了。", "{count}! They could hold a meeting."],
    ["{count}，里头肯定有一个最不省心。", "{count}! One of them is trouble, I just know it."],
    ["{count}！我正在想那个画面。", "{count}! I'm trying to picture it."],
    ["{count}，数得这么清楚，你也能当日历。", "{count}. You'd make a good calendar, you know that?"],
    ["{count}！我这一页画不下了。", "{count}! I'm going to need a bigger page."],
    ["{count}，不多不少？", "{count}, exactly? Not one more?"],
    ["{count}。我念了两遍，一个也没少。", "{count}. I read that twice, and it's still {count}."],
    ["{count}！黄历上可没写这个。", "{count}! There's nothing about that in the almanac."],
    ["{count}！数数这活，以后归你。", "{count}! From now on, you do the counting around here."],
  ],
  heavy: [
    ["{count}，我好像看见了。", "{count}. I can picture that."],
    ["{count}，别人听着是个数，在你这儿不是。", "{count}. To anybody else, that's just a number."],
    ["{count}，都在你心上。", "{count}, and all of it's on your mind."],
    ["{count}，我记住了。", "{count}. I won't forget that."],
    ["{count}。你不用一口气说完。", "{count}. You don't have to tell me everything at once."],
  ],
};
