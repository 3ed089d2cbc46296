/*
 * Gives the mascot something to ask when a remark is known only by its mood: bright, hard or even.
 * The entries have the shape of small talk without the opening cues, since the mood picks the list
 * and the turn picks the entry. Most go one step further and carry replies, tried from the top,
 * with the narrow cues first and a catch-all at the end. Those without replies end with their
 * question, and nothing here follows up on the answer. A new mood needs its own key in the Record
 * type as well as a list.
 */
import type { SmallTalk } from "./smallTalk";

/**
 * Fits whatever is said, even an empty text, because ^ matches at the start of any string. It has
 * to be the last of the replies, or the ones below it would never be reached. In hard-1, 来不及
 * contains 不 and gets the first reply, while 来得及 fits nothing there and lands here. "as const"
 * keeps it a tuple of two, Chinese and English. Without it the type would be a plain array of
 * RegExp, which cues doesn't accept. All entries share these two objects, which is harmless as
 * long as they have no g flag and so keep no position between tests.
 */
const anything = [/^/, /^/] as const;

/** To what somebody tells in passing, by how it sounds. They take turns. */
export const remarks: Readonly<Record<"bright" | "hard" | "even", readonly Omit<SmallTalk, "cues">[]>> = {
  bright: [
    {
      name: "bright-1",
      says: ["听着就高兴。跟谁一起的？", "That sounds good. Who was with you?"],
      replies: [
        {
          cues: [/自己|一个人|没谁/, /\b(alone|nobody|no one|myself|just me)\b/],
          says: ["一个人也能这么高兴，是本事。", "Being that happy on your own is a talent."],
        },
        {
          cues: anything,
          says: ["那告诉对方一声，你记着这一天。", "Then tell them you'll remember that day."],
        },
      ],
    },
    {
      name: "bright-2",
      says: ["真好！是早就想好的，还是临时起意？", "How nice! Was it planned, or on a whim?"],
      replies: [
        {
          cues: [/临时|突然|没想/, /\b(whim|sudden\w*|not planned|spontaneous)\b/],
          says: ["临时的最好，没人来得及扫兴。", "Those are the best. Nobody has time to spoil them."],
        },
        {
          cues: anything,
          says: [
            "盼了这么久还这么好，不容易。",
            "Looking forward to it, and then it's as good as that! It doesn't happen every day.",
          ],
        },
      ],
    },
    {
      name: "bright-3",
      says: ["好事。是头一回吗？", "Good news. Was it the first time?"],
      replies: [
        {
          cues: anything,
          says: [
            "记下日子，明年这天再高兴一回。",
            "Write down the date, and be happy about it again next year.",
          ],
        },
      ],
    },
    { name: "bright-4", says: ["替你高兴。最好的是哪一刻？", "I'm glad for you. What was the best moment?"] },
  ],
  hard: [
    {
      name: "hard-1",
      says: ["哎呀。还来得及补救吗？", "Oh no. Can it still be fixed?"],
      replies: [
        {
          cues: [/不|没|晚了/, /\b(no|not|too late|can't|nope)\b/],
          says: [
            "那就不管它了。今天剩下的，挑一样舒服的做。",
            "Then leave it. Pick something pleasant for what's left of the day.",
          ],
        },
        {
          cues: anything,
          says: ["那先办这件，别的往后放。", "Then do that first. Everything else can wait."],
        },
      ],
    },
    {
      name: "hard-2",
      says: ["真够倒霉的。人没事吧？", "What rotten luck. Are you all right?"],
      replies: [
        {
          cues: [/疼|痛|伤|血|有事|不太好|不好/, /\b(hurts?|pain|bleed\w*|not really|no)\b/],
          says: [
            "先顾人，东西别管。疼得厉害，或者肿起来，就去看医生。",
            "Look after yourself first, and forget the rest. If it hurts a lot or swells, see a doctor.",
          ],
        },
        { cues: anything, says: ["人没事就好，别的都有办法。", "Then the rest can be sorted out."] },
      ],
    },
    {
      name: "hard-3",
      says: ["这也太烦了。后来怎么弄的？", "How annoying. What did you do?"],
    },
    {
      name: "hard-4",
      says: [
        "谁碰上都要叹口气。现在最想做的是哪一件？",
        "Anybody would sigh at that. What would you most like to do right now?",
      ],
    },
  ],
  even: [
    {
      name: "even-1",
      says: ["是一个人，还是跟谁一起？", "On your own, or with somebody?"],
      replies: [
        {
          cues: [/一个人|自己|没人/, /\b(alone|own|myself|just me|nobody)\b/],
          says: ["一个人也好，没人催。", "That has its points. Nobody hurries you."],
        },
        {
          cues: anything,
          says: ["那别陪我聊了，去陪人家。", "Then don't let me keep you. Go and be with them."],
        },
      ],
    },
    {
      name: "even-2",
      says: ["顺利吗，还是出了点岔子？", "Did it go well, or did something come up?"],
      replies: [
        {
          cues: [/岔|不|没/, /\b(something|not|no|problem)\b/],
          says: ["是哪一处？说来听听。", "What was it?"],
        },
        { cues: anything, says: ["顺利就好，今天算你赢。", "Good. Today goes to you, then."] },
      ],
    },
    {
      name: "even-3",
      says: ["今天就这些了，还是后面还有事？", "Is that all for today, or is there more to come?"],
      replies: [
        {
          cues: [/还有|有/, /\b(more|yes|still)\b/],
          says: [
            "那中间歇一刻钟，先把水喝了。",
            "Then take fifteen minutes in between, and drink something.",
          ],
        },
        {
          cues: anything,
          says: ["那剩下的时间归你。想怎么过？", "Then the rest of it is yours. What will you do?"],
        },
      ],
    },
    {
      name: "even-4",
      says: ["这是常有的事，还是今天特别？", "Is that how it usually goes, or is today special?"],
    },
  ],
};
