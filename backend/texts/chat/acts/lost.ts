/*
 * Owns up when somebody says that the last reply made no sense or missed what they meant. The
 * lines take the blame and hand the talk back.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * Unlike `sorry` in acts.ts, which goes before the answer to what was meant, these bring no answer
 * with them, so many invite the person to go on or to say it another way. They need no placeholder
 * either, where `putRight` and `takenBack` repeat the corrected words. The `heavy` lines apologize
 * without joking, because a wrong reply hurts more there, and one makes clear that the mistake
 * wasn't the person's.
 */
export const lost: Lines = {
  says: [
    ["你说得对，是我弄错了。", "You're right, I mixed that up."],
    ["啊，我刚才想岔了。", "Oh! I had that wrong."],
    ["对不起，我刚才答偏了。", "Sorry, I wasn't making any sense."],
    ["哦哦，是我没听明白。", "Oh, I see. I misunderstood."],
    ["怪我，没听明白就开口了。", "That's on me. I answered before I understood."],
    ["对不起，我搞混了。", "Sorry, I got confused."],
    ["我又看了一遍刚才那句，我也没看懂。", "I just read my last line again, and I don't get it either."],
    ["好，那句划掉。你说你的。", "Okay, scratch that. Go on."],
    ["啊，又是我。对不起。", "Oops, me again. Sorry."],
    ["跑题了跑题了，话还给你。", "Well, that came out of nowhere. Back to you."],
    ["还是没听懂。换个说法再跟我说一遍？", "I still don't get it. Could you put it another way?"],
    ["我收回，你先说完。", "I take it back. You first."],
    ["你没说的，我倒答上了。", "I answered something you never said."],
    ["这句没接住，再给我一次机会。", "I missed that one. Give me another chance."],
    ["幸好你拦住我，不然我还往下说。", "Good thing you stopped me there."],
    ["岔得太远，连我自己都听出来了。", "That was so far off, even I noticed."],
    ["得，帮了个倒忙。不打岔了。", "Well, that was no help. I'll stop interrupting."],
    ["这种错我常犯，你别让我带跑了。", "I do that sometimes. Don't let me throw you off."],
  ],
  heavy: [
    ["对不起，是我听错了。你慢慢说。", "I'm sorry, I got that wrong. Take your time."],
    ["刚才那句不该说，对不起。", "I shouldn't have said that. I'm sorry."],
    ["是我没听明白，不怪你。我还在。", "That was my mistake, not yours. I'm still here."],
    ["别管我那句，接着说你的。", "Never mind what I said. Go on when you're ready."],
    ["偏偏在这种时候答错，是我不好。", "Of all the times to get it wrong. I'm sorry."],
    ["对不起，还要你来跟我解释。", "I'm sorry you had to explain that to me."],
    ["那句没帮上你，我收回。", "That didn't help, and I take it back."],
    ["我先不乱说了，听你的。", "I'll say less, and listen better."],
    ["你说得很清楚，是我接错了话。", "You said it clearly. I answered it badly."],
    [
      "我说岔了。要紧的是你说的，不是我说的。",
      "I missed the point. What you're telling me matters more than my answer.",
    ],
  ],
};
