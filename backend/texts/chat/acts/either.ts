import type { Lines } from "#/backend/texts/chat/lines";

/** For what may be good news or bad, a joke or a detail: plain words that fit it all, by turns a question and none. */
export const either: Lines = {
  says: [
    ["真的啊？", "Wait, really?"],
    ["哎哟。", "Oh, wow."],
    ["后来呢？", "And then?"],
    ["哦，这样啊。", "Oh, okay."],
    ["怎么说？", "Oh. How come?"],
    ["嗯，你接着说。", "Okay, go on."],
    ["那现在呢？", "And now?"],
    ["天哪。", "Oh, man."],
    ["那你怎么样？", "And how are you doing?"],
    ["哎呀。", "Oh, boy."],
    ["这是好事还是坏事？我分不大清。", "Is that good or bad? I can't always tell."],
    ["换我，也得找人说说。", "I'd have told somebody, too."],
    ["我该替你高兴，还是替你担心？", "Should I be happy for you, or worried?"],
    ["嗯，我慢慢听明白了。", "Okay, I'm getting the picture."],
    ["你事先想到了吗？", "Did you see that coming?"],
    ["不知道说什么好，可我想听。", "I don't know what to say yet, but I want to hear it."],
    ["你头一个念头是什么？", "What was your first thought?"],
    ["你跟我说了，挺好的。", "I'm glad you told me."],
    ["你是想笑，还是想叹气？光看字，我分不出来。", "Is that a smile or a sigh? I only see the words."],
    ["后面的我也想听。", "I'd like to hear the rest, too."],
    ["这事你自己怎么看？", "What do you make of it?"],
    ["我可能没全懂，可我在听。", "I may not get all of it, but I'm listening."],
    ["接下来呢？", "What comes next?"],
    ["不急，我还在。", "No rush. I'm still here."],
  ],
  heavy: [
    ["哎呀。", "Oh, man."],
    ["那你怎么样？", "And how are you doing?"],
    ["嗯，你慢慢说。", "Okay. Take your time."],
    ["你跟我说了，挺好的。", "I'm glad you told me."],
    ["这事搁在心里，够沉的。", "That's a lot to have on your mind."],
    ["不知道说什么好，可我想听。", "I don't know what to say yet, but I want to hear it."],
  ],
};
