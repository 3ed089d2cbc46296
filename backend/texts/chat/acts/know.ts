/*
 * Admits to not knowing the answer to a question of fact, and names dates, zodiac animals and
 * charts as what the chat does know.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * None of these lines offers an answer, so a misread question can't lead to a made-up fact. Keep
 * that when adding one. The `heavy` lines say the same without the jokes, and may point to
 * somebody who really knows.
 */
export const know: Lines = {
  says: [
    ["这个我不知道，搜一下比问我快。", "I don't know that one. A search would be faster than me."],
    ["对不起，这个我没学过。", "Sorry, I never learned that."],
    ["肯定有人知道，可惜不是我。", "Somebody out there knows that. It just isn't me."],
    ["你这一问，我也想知道了。", "Now I'd like to know, too."],
    [
      "考住我了。节气、生肖、命盘，我倒是拿手。",
      "You've got me there. Zodiac animals, moon dates and charts, those I can do.",
    ],
    ["要答就只能蒙，我蒙得又不准。你猜呢？", "I'd have to guess, and I'm bad at it. What would you say?"],
    ["我肚子里就一本日历，没写这个。", "All I've got in here is a calendar, and it doesn't say."],
    ["我要是瞎说一个，你又当真了，那多不好。", "I could make something up, but then you might believe me."],
    ["世上的事太多了，我只记得住日子。", "There's an awful lot to know out there. I stick to dates."],
    ["你要是查到了，也说给我听听。", "If you find out, tell me. I'm curious."],
  ],
  heavy: [
    ["这个我不知道，不想随口答你。", "I don't know, and I don't want to give you just any answer."],
    ["我要是知道，一定告诉你。", "If I knew, I'd tell you."],
    [
      "我只懂日子和命盘，这个帮不上，对不起。",
      "All I know is dates and charts. I'm sorry that's no help here.",
    ],
    ["这个值得找个真正懂的人问。", "That's worth asking somebody who really knows."],
    ["我答不上来。你会想问，我明白。", "I can't answer that. I can see why you'd want to know."],
  ],
};
