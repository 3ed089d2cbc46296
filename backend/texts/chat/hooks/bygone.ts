import type { Lines } from "#/backend/texts/chat/lines";

/** To a year that's long over. */
export const bygone: Lines = {
  says: [
    ["{year}年！我得往回翻好几本。", "{year}! That's a few calendars back."],
    ["{year}年的事，你还记得这么清楚。", "{year}, and you remember it like that."],
  ],
  heavy: [["{year}年。有些事，过了多久都还在。", "{year}. Some things stay, however long it's been."]],
};
