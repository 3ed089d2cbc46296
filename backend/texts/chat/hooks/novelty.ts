import type { Lines } from "#/backend/texts/chat/lines";

/** To a thing or somebody that's named for the first time: "a sock", "a lawyer", 一只袜子. */
export const novelty: Lines = {
  says: [
    ["{thing}！这我可没想到。", "{thing}! I didn't see that coming."],
    ["{thing}？快讲讲。", "{thing}? I want the whole story."],
    ["{thing}。好，我看见了。", "{thing}. Okay, now I can picture it."],
    ["{thing}！你多讲点。", "{thing}! Tell me more about that."],
    ["{thing}，是吧？你接着说。", "{thing}, huh? Keep going."],
    ["{thing}！我来精神了。", "{thing}! You've got my attention."],
    ["{thing}？嗯，我听着呢。", "{thing}? Go on, I'm all ears."],
    ["{thing}，这个我记住了。", "{thing}. I'll remember that one."],
    ["{thing}！猜一百次我也猜不到。", "{thing}! I'd never have guessed."],
  ],
  heavy: [
    ["{thing}。我好像看见了。", "{thing}. I can picture that."],
    ["{thing}。想讲，就多讲点。", "{thing}. Tell me more, if you like."],
    ["{thing}，我记住了。", "{thing}. I'll remember that."],
    ["{thing}。难怪你放在心上。", "{thing}. No wonder that's on your mind."],
  ],
};
