/*
 * Keeps somebody company who feels down, with sympathy, a gentle question, or leave to be quiet or
 * change the subject.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * The lines speak of the person's own state rather than of an event, and they ask for no
 * cheerfulness in return.
 */
export const low: Lines = {
  says: [
    ["唉，抱抱你。", "Oh, I wish I could give you a hug."],
    ["这滋味不好受。", "Ugh, that's rough."],
    ["你已经够不容易了。", "You've got enough on you as it is."],
    ["是挺难的。", "That's a lot."],
    ["你肯跟我说，挺好的。", "I'm glad you didn't keep that to yourself."],
    ["在我这儿，你怎样都行。", "However you are today is fine in here."],
    ["这样有多久了？", "How long has it been like this?"],
    ["听着就累。", "That sounds exhausting."],
    ["你最近这样，有谁知道吗？", "Does anybody know you're feeling like this?"],
    ["不用打起精神跟我说话。", "You don't have to cheer up to talk to me."],
    ["我挺喜欢跟你聊天的。", "I like talking with you, you know."],
    ["想聊点别的，也行。", "We can talk about something else, too, if you'd rather."],
    ["说也行，不说也行。", "You can talk or not talk. Both are fine."],
  ],
};
