/*
 * Offers advice on dealing with oneself, one Chinese and English saying for each tarot theme. An
 * entry is a single Pair and not a list of them, unlike the entries in openings.ts, where a key
 * leads to several wordings. A given theme therefore yields the same sentence every time, and
 * there is nothing here to pick or shuffle. Allowing variants would mean changing the declared
 * type, every entry and the code that indexes into the table. The other tables of this folder have
 * the same form, so such a change would set this one apart unless they followed.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * The annotation ties the keys to Theme. As long as that is a union of literal names, leaving one
 * out or misspelling one stops compilation, and a new theme needs a line here and in each of the
 * five sister tables. The order of the keys carries no meaning for a lookup by name; keeping it
 * equal across the tables only makes them easier to compare. Watch the Chinese fractions when
 * editing: 两成 in excess means two tenths, and 2/10 is 1/5, hence "a fifth of your strength" in
 * English. Curly quotes in end belong to the sentence and don't close the string.
 */
export const selfLines: Record<Theme, Pair> = {
  begin: [
    "想成为的那个人，你可以先替他早起一次。",
    "Get up early once on behalf of the person you want to become.",
  ],
  skill: [
    "你习以为常的那件事，在别人眼里是本事。",
    "What you take for granted in yourself, others call a talent.",
  ],
  inner: [
    "安静五分钟，第一个浮上来的念头就是门把手。",
    "Sit quietly for five minutes, and the first thought to surface is the handle of the door.",
  ],
  nurture: [
    "拿出一天，像照顾远道来的客人那样照顾自己。",
    "For one day, care for yourself as for a guest who has come a long way.",
  ],
  order: [
    "日子乱的时候先理一个抽屉，心会跟着归位。",
    "When life is a mess, tidy one drawer, and the mind follows.",
  ],
  guide: [
    "读一本传记，看看别人怎么从同一种迷茫里走出来。",
    "Read a biography, and see how somebody else walked out of the same fog.",
  ],
  union: [
    "理性和感受是一家人，让它们同桌吃饭。",
    "Reason and feeling are one family, so let them eat at the same table.",
  ],
  drive: [
    "别再收集方法了，挑一个，做满一个星期。",
    "Stop collecting methods, choose one, and keep to it for a week.",
  ],
  gentle: [
    "跟自己说话时，用你安慰朋友的那种语气。",
    "Talk to yourself in the tone you would use to comfort a friend.",
  ],
  alone: ["给自己一个没有观众的下午。", "Give yourself an afternoon without an audience."],
  turn: [
    "这是换季，不是走错路，衣服一时不合身很正常。",
    "This is a change of season and no wrong road, so it's normal that the clothes don't fit for a while.",
  ],
  fair: ["对自己也要公平，夸和罚一样多。", "Be fair to yourself too, with as much praise as blame."],
  pause: [
    "不知道往哪里走的时候，站着也是路的一部分。",
    "When you don't know where to go, standing still is part of the way.",
  ],
  end: ["那个“应该成为的人”，可以退休了。", "The person you were supposed to become may retire."],
  bound: [
    "找找是哪句话绑着你，多半是很久以前别人随口说的。",
    "Find the sentence that ties you down, which somebody most likely said long ago without thinking.",
  ],
  shake: ["旧的样子裂开一点，光才进得来。", "The old shape has to crack a little before light gets in."],
  hope: [
    "你正在变好，只是照镜子的人总是最后知道。",
    "You are getting better, and the one in front of the mirror is always the last to know.",
  ],
  fog: [
    "看不清远处就看脚下，雾里也能走十步。",
    "If you can't see far, look at your feet, because ten steps can be walked in any fog.",
  ],
  joy: [
    "让你忘了看时间的事，每周给它留一格。",
    "Keep one square each week for whatever makes you forget the time.",
  ],
  call: [
    "心里那件一直想做的事，替它做第一个动作。",
    "Make the first move for the thing you have always wanted to do.",
  ],
  whole: [
    "回头看看，你已经走完了当年不敢想的一段。",
    "Look back, and you will see a stretch behind you that you once didn't dare imagine.",
  ],
  load: [
    "你扛着的期待里，有几份是送错了的包裹，退回去。",
    "Some of the expectations you carry were delivered to the wrong address, so send them back.",
  ],
  strife: [
    "心里两个声音在吵，请它们各说三句，然后你来拍板。",
    "Two voices quarrel inside, so give each three sentences and then decide.",
  ],
  hurt: ["难过不是软弱，是你认真过。", "Sorrow is no weakness; it means you were in earnest."],
  worry: [
    "未来还没有来，来的都是你编的，先过完这个下午。",
    "The future hasn't come, only your versions of it, so finish this afternoon first.",
  ],
  lack: [
    "觉得自己少了点什么时，先数三样已经有的。",
    "When you feel that something is missing, count three things you already have.",
  ],
  hold: [
    "手里攥着旧的自己，就接不住新的。",
    "With the old self clenched in your hand, you can't catch the new one.",
  ],
  wait: [
    "种子在土里的那段最像失败，再等一场雨。",
    "A seed in the ground looks most like failure, so wait for one more rain.",
  ],
  past: [
    "小时候最爱做的事里，藏着你的方向。",
    "What you loved doing as a child holds a clue to your direction.",
  ],
  choose: [
    "选那个让你有点怕、又忍不住去想的。",
    "Choose what scares you a little and won't leave your mind.",
  ],
  speak: [
    "有件事你一直没承认，写下来就算承认了。",
    "There is one thing you have never admitted, and writing it down counts.",
  ],
  offer: [
    "别人夸你的时候，这次只说谢谢，不要推回去。",
    "When somebody praises you, just say thank you this time, and don't hand it back.",
  ],
  excess: [
    "对自己太狠的人走不远，留两成力气给生活。",
    "Whoever drives themselves too hard doesn't get far, so keep a fifth of your strength for living.",
  ],
  doubt: [
    "怀疑自己的时候，去找证据，别去找感觉。",
    "When you doubt yourself, look for evidence and not for feelings.",
  ],
  heal: [
    "不用急着好，慢慢地、偶尔倒退地好。",
    "There's no hurry to be well, and a step back now and then is part of it.",
  ],
  steady: [
    "把你喜欢的那种生活，切成每天的十五分钟。",
    "Cut the life you would like into fifteen minutes a day.",
  ],
};
