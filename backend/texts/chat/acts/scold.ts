/*
 * Takes it with good humor when somebody insults the chat or complains about its answers.
 */
import type { Lines } from "#/backend/texts/chat/lines";

/**
 * No line argues back or blames the person. In `says` the chat makes fun of itself, which keeps
 * the mood light and admits the fault at once. Somebody in a hard time may not want jokes, so the
 * `heavy` lines just apologize or agree, and one says that being angry won't drive the chat away.
 */
export const scold: Lines = {
  says: [
    ["是，刚才那句不怎么样。", "Yeah, that last one wasn't my best."],
    ["这话我认。", "Okay, I had that coming."],
    ["那你说，我刚才该怎么答？", "Okay, what should I have said?"],
    [
      "我是个很小的程序，本事不大，好在脾气不错。",
      "I'm a very small program. Not much brain, but a good temper.",
    ],
    ["哎哟。幸好我没有心，不然得疼一下。", "Ouch. Lucky for me I don't have feelings."],
    ["有道理，不顶嘴。", "No argument from me."],
    ["行，一星差评，我收下。", "One star, then. I'll take it."],
    ["聪明的都忙着呢，就剩我了。", "The smart ones were all busy, so you got me."],
    ["我会改的。好吧，得等人来改我。", "I'll do better. Well, somebody will have to make me do better."],
    ["再骂两句也行，我不记仇，明天就忘了。", "I don't hold grudges. I won't even remember this tomorrow."],
    ["今天状态不好。其实哪天都差不多。", "I'm having an off day. They're all about like this."],
    ["换我是你，早就说了。", "In your place, I'd have said it sooner."],
    ["我再试试，你别抱太大指望。", "Let me try again. Don't get your hopes up, though."],
    ["给你添堵了，对不起。", "I'm getting on your nerves, and I'm sorry."],
    ["肯跟我说实话，够意思。", "At least you're honest with me. I like that."],
  ],
  heavy: [
    [
      "对不起，你已经够难的了，我还添乱。",
      "I'm sorry. You've got enough on your mind without me getting it wrong.",
    ],
    ["你说得对，我没帮上忙。", "You're right, I haven't been any help."],
    ["想骂就骂，我不生气，也不走。", "Be as mad at me as you like. I'm not going anywhere."],
    ["是我说得不好，对不起。", "I put that badly, and I'm sorry."],
  ],
};
