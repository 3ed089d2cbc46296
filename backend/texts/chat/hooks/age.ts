import type { Lines } from "#/backend/texts/chat/lines";

/** To somebody's great age. */
export const age: Lines = {
  says: [
    ["{age}岁！那得吹多少蜡烛。", "{age}! That's a lot of birthdays."],
    ["{age}岁，见过的事可真不少。", "{age}! Just think of everything that fits in there."],
  ],
  heavy: [["{age}岁，是长长的一辈子。", "{age}. That's a long life, and it's still never long enough."]],
};
