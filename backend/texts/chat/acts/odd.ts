import type { Lines } from "#/backend/texts/chat/lines";

/** To "is that weird?" and "am I being silly?". */
export const odd: Lines = {
  says: [
    ["我不觉得。", "Not to me."],
    ["不会。换我，可能也一样。", "Nah. I'd probably do the same."],
    ["不会，这么想的人多着呢。", "Not at all. You're in good company there."],
    ["就算有一点，也没碍着谁。", "Maybe a tiny bit, and it doesn't hurt anybody."],
    ["不会。真那样的人，才不会来问。", "No. People who really are don't stop to ask."],
  ],
  heavy: [
    ["不会，一点都不。", "No. Not one bit."],
    ["这种时候，怎么样都不算怪。", "Not at a time like this."],
    ["不会，换谁都可能这样。", "No. Anybody might."],
  ],
};
