/*
 * Supplies tarot advice about love, with one saying for each theme in Chinese and in English. The
 * content is a constant table, built once when the module loads, and there are no functions:
 * whoever reads it picks a theme first and a language second. Both imports are types, which vanish
 * on compilation, so loading the table pulls in no other module at run time. Theme decides which
 * keys must be present, and Pair decides the shape of an entry. The tables for money, self, study,
 * travel and work share the same 36 keys, so one theme can be followed through all six subjects.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Index 0 holds the Chinese sentence and index 1 the English one, so loveLines.wait[1] gives "An
 * answer demanded too early tends to be a polite no." Both slots take ordinary strings, which
 * means the compiler can't notice when they are swapped, and the order has to be kept by hand. The
 * two versions share their advice but not every word, so a change of meaning in one calls for a
 * look at the other. Quotation marks inside the Chinese text, as in wait, are curly; a straight
 * double quote would end the string there unless it were escaped.
 */
export const loveLines: Record<Theme, Pair> = {
  begin: [
    "感情的新一页从一句平常话开始，不用等到备好完美的场面。",
    "A new page in love opens with an ordinary sentence, and no perfect scene is needed.",
  ],
  skill: [
    "会爱人也是手艺：记住对方随口说的小事，比买贵的礼物管用。",
    "Loving is a craft: remembering a small thing they once said does more than an expensive gift.",
  ],
  inner: [
    "你对这段感情的第一感觉很准，别急着让朋友投票。",
    "Your first feeling about this bond is accurate, so don't put it to a vote among friends.",
  ],
  nurture: [
    "感情靠喂养，一顿饭、一次早回家，都会长成信任。",
    "Love grows on what you feed it, and a meal or an early evening at home turns into trust.",
  ],
  order: [
    "先把话说定，什么可以、什么不行，爱才有地方安心坐下。",
    "Settle what is fine and what isn't, and love has somewhere safe to sit down.",
  ],
  guide: [
    "找一对过得踏实的人聊聊，他们吵过的架能替你省几场。",
    "Talk with a couple who are doing well, since the fights they have had can spare you some of yours.",
  ],
  union: [
    "并肩看同一个方向，比面对面猜心思更近。",
    "Looking the same way side by side brings two people closer than guessing at each other's thoughts.",
  ],
  drive: [
    "心里有谁，就往前走一步；迟疑太久，好意也会凉。",
    "If somebody is on your mind, take a step, because even goodwill cools when it waits too long.",
  ],
  gentle: [
    "语气软一点，对方的防备会先放下来。",
    "Soften your tone, and the other person's guard comes down first.",
  ],
  alone: [
    "先学会一个人过好周末，再来谈两个人的日子。",
    "Learn to enjoy a weekend alone before you plan a life for two.",
  ],
  turn: [
    "缘分会转弯，上个月冷掉的话题，这个月可能自己热起来。",
    "Ties take turns, and what went cold last month may warm up by itself this month.",
  ],
  fair: [
    "看看总是谁在主动、谁在道歉，这笔账摊平了，感情才长久。",
    "See who always reaches out and who always apologizes; a bond lasts when that evens out.",
  ],
  pause: [
    "暂时不给关系下定义，也是一种诚实，留几天不追问的日子。",
    "Leaving it unnamed can be honest for a while, so allow some days without questions.",
  ],
  end: [
    "有些爱到了收尾的时候，好好告别比反复试探更尊重它。",
    "Some love has run its course, and a proper goodbye honors it more than another test.",
  ],
  bound: [
    "分清是爱这个人，还是怕一个人，两种感觉穿的是同一件衣服。",
    "Tell love from the fear of being alone, since the two wear the same coat.",
  ],
  shake: [
    "突然说破的话会伤人，也把一直绕开的问题摆上了桌。",
    "A truth that bursts out hurts, and it also puts the avoided question on the table.",
  ],
  hope: [
    "受过伤还愿意相信人，这份心就是感情最好的底子。",
    "To have been hurt and still be willing to trust is the best ground love can have.",
  ],
  fog: [
    "猜出来的对方不是对方，少翻一次动态，多问一句近况。",
    "The person you guess at isn't the real one, so read their posts less and ask how they are.",
  ],
  joy: [
    "能一起笑出声的人，比条件样样合适的人更可靠。",
    "Somebody you can laugh out loud with is a safer choice than somebody who looks right on paper.",
  ],
  call: [
    "问问自己还想不想要这段感情，有了答案，就照着它改一个习惯。",
    "Ask whether you still want this bond, and once you know, change one habit to match.",
  ],
  whole: [
    "走到圆满处，把谢谢说出口，感情也爱听一句结语。",
    "Where things have come full circle, say thank you aloud, for love likes a closing line too.",
  ],
  load: [
    "爱不是一个人扛两个人的情绪，把一半还给对方。",
    "Love doesn't ask you to carry two people's feelings, so hand half of them back.",
  ],
  strife: [
    "吵架时只谈今天这一件，别把三年前的账一起搬出来。",
    "When you quarrel, keep to today's matter and leave the bill from three years ago in its drawer.",
  ],
  hurt: [
    "心口的疼要先被承认，没哭完的人听不进解释。",
    "A sore heart wants to be acknowledged first, and nobody hears explanations through unshed tears.",
  ],
  worry: [
    "回得慢不等于心冷了，夜里的推理大多没有证据。",
    "A slow reply doesn't mean a cold heart, and most reasoning done at night lacks evidence.",
  ],
  lack: [
    "觉得被冷落时，直接说想要什么，比等对方猜到更有尊严。",
    "When you feel neglected, say what you want; there is more dignity in that than in waiting to be guessed.",
  ],
  hold: [
    "抓得越紧，对方越想透口气，留一晚让彼此各见各的朋友。",
    "The tighter the grip, the more the other needs air, so keep one evening for separate friends.",
  ],
  wait: [
    "时候没到就急着要答案，往往要来一个客气的“不”。",
    "An answer demanded too early tends to be a polite no.",
  ],
  past: [
    "旧人旧事会染了你看人的眼光，先认出哪句话是说给从前听的。",
    "An old story colors the way you see people now, so notice which of your words are meant for the past.",
  ],
  choose: ["选那个让你说话不用打草稿的人。", "Choose the one with whom you need no rehearsal."],
  speak: [
    "喜欢就说喜欢，不满就说不满，绕弯子最耗感情。",
    "Say what you like and what you don't, because nothing wears love down like hints.",
  ],
  offer: [
    "一份心意递过来时先接住，别急着怀疑它的用意。",
    "When affection is held out to you, take it before you question what it wants.",
  ],
  excess: [
    "热情给得太满，对方来不及回应，慢半拍，留出想念的空当。",
    "Too much warmth at once leaves no time to answer, so slow down and leave room to be missed.",
  ],
  doubt: [
    "总觉得自己不够好，就会把别人的喜欢也打了折。",
    "Feeling not good enough puts a discount on the affection you are given.",
  ],
  heal: [
    "心在慢慢合拢，要的是稳当的陪伴，不是新的刺激。",
    "The heart is closing its wound, and steady company helps it more than new excitement.",
  ],
  steady: [
    "每天一句晚安，比一年一次的惊喜更像承诺。",
    "A good night every day is more of a promise than one surprise a year.",
  ],
};
