/*
 * Holds the replies to talk of an animal at home, which treat it as one of the family, both when
 * it's funny and when it's sad.
 */
import type { ActLines } from "#/backend/texts/chat/acts/act";

/**
 * No line names a kind of animal or calls {who} "it", so the same words do for a cat or a parrot.
 * Jokes such as the two holidays a day stay in says, because they would hurt somebody whose animal
 * is ill.
 */
export const pet: ActLines = {
  says: [
    ["不管怎么说，我站{who}那边。", "Whatever happened, I'm siding with {who}."],
    [
      "要是{who}来编日历，一天有两个节：早饭和晚饭。",
      "If {who} made the calendar, there'd be two holidays a day: breakfast and dinner.",
    ],
    ["一说{who}，我就精神了。", "You had me at {who}."],
    [
      "{who}从来不管今天星期几，我有点羡慕。",
      "I bet {who} couldn't care less what day it is. I admire that.",
    ],
    [
      "我这儿有十二生肖，可哪个都不是{who}。",
      "I've got twelve zodiac animals, and not one of them is {who}.",
    ],
    ["家里谁说了算，你还是{who}？", "Who runs the house, you or {who}?"],
    ["替我跟{who}打个招呼。", "Say hi to {who} for me."],
    ["这事{who}自己怎么看，我真想知道。", "I'd love to hear what {who} would say about this."],
  ],
  heavy: [
    ["{who}也是家里的一口，不用跟我解释。", "That's family. You don't have to explain {who} to me."],
    ["{who}说不了的，你说给我听。", "{who} can't tell me, but you can."],
    ["{who}跟了你，是跟对人了。", "{who} found a good home with you."],
    ["疼{who}的人，才知道这有多难。", "Only somebody who loves {who} knows how hard this is."],
    ["跟{who}有关的，多小的事都能说。", "Nothing about {who} is too small to tell me."],
  ],
};
