/*
 * Holds the short replies, in Chinese and English, for when somebody speaks of a parent, with a
 * lighter set and a gentler one for hard talk.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * No English verb has to agree with {who}, and no he or she points back to it, so a line fits one
 * parent or both: "What year did {who} come into the world?" avoids choosing between "was born"
 * and "were born".
 */
export const parent: ActLines = {
  says: [
    ["真想看看{who}像你这么大的时候。", "I'd love to see {who} at your age."],
    ["{who}认识你的时候，你还不会说话呢。", "{who} knew you before you could talk."],
    ["说起{who}，你能讲上三天吧。", "I bet you could talk about {who} for days."],
    ["你身上哪一点最像{who}？", "In what way are you just like {who}?"],
    ["我给{who}单独留了一页。", "I'm giving {who} a whole page."],
    ["这段我也想听{who}讲一遍。", "I'd like to hear {who} tell that, too."],
    ["只要说到{who}，我就竖起耳朵。", "When it's about {who}, I listen twice as hard."],
    [
      "{who}是哪一年生的？我想翻到那儿看看。",
      "What year did {who} come into the world? I'd like to turn back and look.",
    ],
  ],
  heavy: [
    ["不管你多大，那都是{who}。", "However old you get, that's still {who}."],
    ["先说{who}，先说你自己，都行。", "Start with {who} or start with yourself. I'm listening."],
    ["对{who}，心里同时有好几种滋味，很正常。", "You can feel three things about {who} at once."],
    ["{who}的事，说多少遍我都听。", "You can tell me about {who} as often as you need to."],
    ["谢谢你跟我说起{who}。", "Thank you for telling me about {who}."],
  ],
};
