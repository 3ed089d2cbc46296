/*
 * Supplies the short closing lines that a reader takes away, in one table for general use and two
 * for the young. The first table is picked by the traits behind each habit, such as strength, kin
 * group or the kind of period; the children's and teens' tables share one smaller shape, so the
 * same lookup works on both. Each line is a pair, Chinese first and English second, and contains
 * no placeholders, so it can be shown as it is. The two halves give the same advice but aren't
 * word-for-word translations. The Record types make a missing key a compile error.
 */
import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Study } from "#/backend/texts/edition/facts";
import type { Climate } from "#/backend/texts/edition/reader";
import type { StrengthLevel } from "#/contract/chart";

/** One line to keep for each habit that the chapters led to. */
export const lastLines: {
  /**
   * Uses all three levels, unlike `blindSpot` below, so a balanced chart has a line of its own
   * here. The advice runs from looking after oneself first (weak), through not promising too much
   * on a good day (balanced), to letting others finish what they started (strong).
   */
  strength: Record<StrengthLevel, Pair>;
  /**
   * Takes two keys, the group and then how firmly the reader stands. The second key is not a
   * StrengthLevel: "balanced" and "strong" don't exist here, so a level must be turned into "weak"
   * or "firm" before the lookup, or the result is undefined. The same group gets nearly opposite
   * advice on the two sides. For wealth, weak is told to answer a request tomorrow, which guards
   * against saying yes too fast, while firm is told to keep one afternoon free of errands. Mixing
   * up the sides would feed the habit that the line is meant to check.
   */
  blindSpot: Record<KinGroup, Record<"weak" | "firm", Pair>>;
  /**
   * What to settle before taking up an opportunity, by group. The lines set a condition and don't
   * advise against the chance itself: share a meal first, know what will be left to show, hear the
   * number, name the day, or know who will be at one's side.
   */
  chance: Record<KinGroup, Pair>;
  /**
   * How to decide whether to go when asked somewhere, by group. Each line is a test the reader can
   * apply on the spot, such as two people worth seeing, a known end time or a known way home. It
   * is kept apart from `chance`, which has the same five keys but deals with work and promises;
   * exchanging the two tables would still compile, because their types are identical.
   */
  invitation: Record<KinGroup, Pair>;
  /**
   * How to ease things with the people closest to the reader, by group. Its type is the same as
   * that of `chance` and `invitation`, so the compiler can't tell when a line lands in the wrong
   * table; only the wording shows it. Lines here speak of arguments, wishes, time together and
   * offers of help.
   */
  relief: Record<KinGroup, Pair>;
  /**
   * The finest division in this table: ten gods, each with an easy and a hard side, which makes
   * twenty lines. The keys are the Chinese names themselves, unquoted, and a lookup matches them
   * character by character. A traditional spelling such as 劫財, or 七杀 for 偏官, would find nothing.
   * The gods come in pairs that belong to one group, 比肩 and 劫财 to peers, for example, but their
   * lines differ, so a group is not enough to choose one. An easy 正财 period says to save a little
   * and spend a little; a hard one says to finish something old first.
   */
  period: Record<TenGod, Record<"easy" | "hard", Pair>>;
  /**
   * A coarser counterpart to `period`: five groups instead of ten gods, and no easy or hard side.
   * A god therefore has to be reduced to its group before the lookup, so 正财 and 偏财 both arrive at
   * wealth and its one drawer a month. The lines ask for less effort than those above: stop while
   * it's still fun, keep a day free, accept a hand.
   */
  latePeriod: Record<KinGroup, Pair>;
  /**
   * The way of learning, with three possible values. "in" is for those who take in a great deal
   * and are told to stop halfway and try it, "out" is for those who learn by passing things on,
   * and "even" is for those who lean neither way and are told to plan the ending at the start. The
   * young tables use the same keys, so one Study value works in all three tables.
   */
  study: Record<Study, Pair>;
} = {
  strength: {
    weak: [
      "累了，先喝水、吃饭、睡觉，再想事。",
      "When you're tired: water, food and sleep. Thinking comes after.",
    ],
    balanced: ["心情好的日子，话别说满。", "On a good day, don't promise what an ordinary day has to keep."],
    strong: ["有人来搭手，慢一点也让他做完。", "When somebody helps, let them finish, however slowly."],
  },
  blindSpot: {
    peers: {
      weak: ["大家都去的，先问自己想不想去。", "Before you join in, ask yourself if you'd go alone."],
      firm: ["对人好，照他喜欢的来，不照你喜欢的。", "Be nice to people their way, not yours."],
    },
    output: {
      weak: ["人家问一句，就答一句。", "If they ask for one thing, give them one thing."],
      firm: ["听完最后半句，再出主意。", "Hear the end of the sentence before you solve the problem."],
    },
    wealth: {
      weak: ["有人求你，明天回话。", "Asked for a favor? Answer tomorrow."],
      firm: ["留一个下午，什么也不办。", "Keep one afternoon free of errands."],
    },
    officer: {
      weak: ["听见“该”字，先问急不急。", "When you hear “should,” ask whether it's urgent."],
      firm: ["自己想做的事，也要约个日子。", "Your own wishes need a date, too."],
    },
    resource: {
      weak: ["问人以前，先有自己的答案。", "Before you ask for advice, have an answer of your own."],
      firm: ["先回一句“收到了”，再慢慢想。", "Write “Got it” right away, and think afterward."],
    },
  },
  chance: {
    peers: ["要一起做事的人，先一起吃顿饭。", "Have lunch with people before you work with them."],
    output: ["接一件事，先看做完能留下什么。", "Before you say yes, ask what you'll have to show for it."],
    wealth: ["人家没说数目，你就别说好。", "No number, no yes."],
    officer: ["答应一件事，连日子一起答应。", "When you promise something, name the day."],
    resource: ["机会来了，先问谁和你一起。", "When a chance comes along, ask who'd be at your side."],
  },
  invitation: {
    peers: ["有两个想见的人在，才去。", "Go where there are two people you'd like to see."],
    output: [
      "请你动手的，去；请你凑数的，不去。",
      "Go if they need your hands. Stay home if they need a crowd.",
    ],
    wealth: ["要先交钱的，过三天再说。", "If they want money first, wait three days."],
    officer: ["说得清几点到几点，才点头。", "Say yes once you know when it ends."],
    resource: ["出门以前，先问好谁来接。", "Before you go, know who'll take you home."],
  },
  relief: {
    peers: ["吵起来，先把活儿分了。", "In an argument, divide the chores first."],
    output: [
      "想挑最亲的人的错，先说你想要什么。",
      "With the people you love, wishes work better than corrections.",
    ],
    wealth: ["少办一件事，多陪十分钟。", "One errand less, ten minutes more together."],
    officer: ["难受的时候，说几分，别说没事。", "On a bad day, say “four out of ten,” not “fine.”"],
    resource: ["帮忙以前，先问人家要什么。", "Ask what's wanted before you help."],
  },
  period: {
    比肩: {
      easy: ["哪一段是你做的，跟人讲明白。", "Put your name on your part."],
      hard: ["人挤的地方，往旁边挪半步。", "Where it's crowded, move over a little."],
    },
    劫财: {
      easy: ["一起动手，先讲好怎么分。", "Before you start together, agree on who gets what."],
      hard: ["借出去的，当作送出去的。", "Think of anything you lend as a gift."],
    },
    食神: {
      easy: ["拿手的东西，多做一份送人。", "When you make something good, make two, and give one away."],
      hard: ["喜欢的事，留一样不接单。", "Of the things you love making, keep one off the menu."],
    },
    伤官: {
      easy: ["嫌它不好，就做个好的出来。", "If it's no good, make a better one."],
      hard: ["夸人当着大家，挑错关上门。", "Praise in public, correct in private."],
    },
    偏财: {
      easy: [
        "认识了有意思的人，三天里联系一回。",
        "When you meet somebody interesting, write within three days.",
      ],
      hard: ["进门以前，先定好哪天出来。", "Before you get into anything, decide when you'd get out."],
    },
    正财: {
      easy: ["每月存一点，也在当月花一点。", "Every month, save a little and spend a little on fun."],
      hard: ["旧的了结一件，新的才开一件。", "Finish something old before you begin something new."],
    },
    偏官: {
      easy: ["接难事以前，先要时间和帮手。", "Before you take on something hard, ask for time and help."],
      hard: ["谁来催，都先睡一觉再说。", "No matter who's in a hurry, sleep first."],
    },
    正官: {
      easy: ["担子接过来，名分也要过来。", "When you take on the work, take the title, too."],
      hard: ["找不到是谁定的规矩，可以不守。", "You don't have to keep a rule that nobody made."],
    },
    偏印: {
      easy: [
        "钻到有趣的地方，出来讲给人听。",
        "When you've dug up something interesting, come out and tell somebody.",
      ],
      hard: ["猜到第三遍，就去问。", "After the third guess, ask."],
    },
    正印: {
      easy: ["别人教会你的，教给下一个。", "Teach somebody what you were once taught."],
      hard: ["小事自己定，错了也不贵。", "Small things are yours to decide. A mistake there is cheap."],
    },
  },
  latePeriod: {
    peers: ["老朋友来几个，就跟几个高兴。", "If three friends come, enjoy all three."],
    output: ["做到还想做，就停。", "Stop while it's still fun."],
    wealth: ["一个月清一个抽屉。", "Empty one drawer a month."],
    officer: ["一星期有一天，谁约都不去。", "One day a week, you're busy, no matter who asks."],
    resource: ["有人要帮你，就说“好”。", "When somebody offers a hand, say yes."],
  },
  study: {
    in: ["学到一半，就做出来看看。", "When you've read half, put it down and try."],
    out: ["学会一样，讲给一个人听。", "When you've learned something, explain it to somebody."],
    even: ["开头那天，就定好怎么收尾。", "On the first day, decide how it's going to end."],
  },
};

/**
 * The shape shared by the children's and the teens' lines, so that a caller can choose the table
 * by age and then read both in the same way. It isn't a subset of `lastLines`: `study` is the only
 * field the two have in common, and strength and periods play no part here. Each table holds
 * seventeen lines: five for `face`, five for `friends`, three for `study`, three for `climate` and
 * one for `everybody`. A field added here has to be filled in for both ages before the code
 * compiles.
 */
type YoungLines = {
  /**
   * How the child or teenager comes across and handles small setbacks, by group. The same key
   * meets a different situation at each age: officer tells a child to say “Oops!” when something
   * goes wrong, and a teenager to raise a hand when eighty percent sure. Both work against the
   * fear of making a mistake.
   */
  face: Record<KinGroup, Pair>;
  /**
   * Getting on with friends, by group. It has the same type as `face`, and the two may be read
   * with different groups, so a line here shouldn't rely on the reader having seen the `face` line
   * for the same key.
   */
  friends: Record<KinGroup, Pair>;
  /**
   * Takes the same three values as `study` in `lastLines`, but the advice is cut to the age. For
   * "in", a child watches three times and then tries, while a teenager covers the answer to find
   * out what has stuck. Both turn taking in into doing.
   */
  study: Record<Study, Pair>;
  /**
   * Here "neither" leads straight to a line, like "hot" and "cold". No group is needed as a second
   * key, unlike `bodies` in the health tables, where "neither" opens another table. The lines are
   * about daily rhythm: drinking and sleep for hot, getting going in the morning for cold, regular
   * hours for neither.
   */
  climate: Record<Climate, Pair>;
  /**
   * A single pair with no key, so it doesn't depend on the chart at all. Advice that no young
   * reader should miss belongs here, because a line in the other fields reaches only those whose
   * chart leads to its key.
   */
  everybody: Pair;
};
/**
 * Lines for small children, built on things a child can do at once: roll a ball, wave goodbye,
 * draw next to somebody, teach a bear. Each one names a single action and gives no reasons, and
 * none of them mentions charts or elements. The line for everybody gives the child a word to say
 * when a hug is wanted. Keep new lines just as concrete in both languages, since the Chinese and
 * the English use the same picture here, as with the bear in study.out.
 */
export const childrensLastLines: YoungLines = {
  face: {
    peers: ["两只手不够，就再借两只。", "If two hands aren't enough, borrow two more."],
    output: ["好玩的话，看一眼人家的脸再说。", "Before you say something funny, look at their face."],
    wealth: ["挑好了一个，就跟另一个挥挥手。", "When you've picked one, wave goodbye to the other."],
    officer: ["做错了，就喊一声“哎呀”。", "When it goes wrong, say “Oops!”"],
    resource: ["一天问一个怪问题。", "Ask one strange question every day."],
  },
  friends: {
    peers: ["吵完架，滚一个球过去。", "After a fight, roll them a ball."],
    output: ["朋友想的游戏，也玩一回。", "Play your friend's game, too."],
    wealth: ["要走开，先跟朋友说一声。", "Tell your friend before you run off."],
    officer: ["轮到你了，就大声说出来。", "When it's your turn, say so. Loudly."],
    resource: ["想认识谁，就去谁旁边画画。", "If you like somebody, go and draw next to them."],
  },
  study: {
    in: ["看够三遍，就试一遍。", "Watch three times, then try."],
    out: ["今天学会的，晚上教给小熊。", "Tonight, teach your bear what you learned today."],
    even: ["卡住了，换个办法再来。", "When you're stuck, try another way."],
  },
  climate: {
    hot: ["玩一会儿，喝两口水。", "Play a little, then drink some water."],
    cold: ["早上起来，先跳十下。", "In the morning, jump up and down ten times."],
    neither: ["听完故事，就关灯。", "After the story, lights out."],
  },
  everybody: ["想要抱抱，就说“抱抱”。", "When you want a hug, say “Hug!”"],
};

/**
 * Lines for teenagers, with the same keys as the children's table but set among grades, group
 * work, messages and phones. Two of them are about safety and need care when reworded.
 * friends.resource says that people known only online don't need to know the reader's school, and
 * it reaches only those whose chart gives that group. The line for everybody, to tell a grown-up
 * the same day when something is too heavy to carry, doesn't hang on any key; its “same day” is
 * the point, so don't soften it to “sometime”.
 */
export const teensLastLines: YoungLines = {
  face: {
    peers: ["折起写着分数的那一角。", "Fold down the corner with the grade on it."],
    output: ["发出去以前，当他就坐在旁边。", "Type it as if they were sitting next to you."],
    wealth: ["小组的活儿，每一份都写上名字。", "Put a name on every part of the group work."],
    officer: ["有八成把握，就举手。", "Eighty percent sure is enough to raise your hand."],
    resource: ["昨天没说出口的，今天也能说。", "What you thought of later, say the next day."],
  },
  friends: {
    peers: ["三个人，也玩得好。", "Three can be a good number."],
    output: ["夸人当着大家，挑刺只对他。", "Praise out loud, and criticize in private."],
    wealth: ["空着手去见一回朋友。", "Turn up without a present now and then."],
    officer: ["“这回我不想”，说这几个字就够了。", "“Not this time” is a whole sentence."],
    resource: [
      "网上认识的人，不用知道你的学校。",
      "People you only know online don't need to know your school.",
    ],
  },
  study: {
    in: ["会没会，盖住答案就知道。", "Cover the answer, and you'll know if you know it."],
    out: ["题目先看最后一句。", "Read the last line of the question first."],
    even: ["难的题，每次多做一道。", "One hard problem more, every time."],
  },
  climate: {
    hot: ["让手机比你先睡。", "Let your phone go to bed before you do."],
    cold: ["醒了，先去见见光。", "First thing in the morning, find some light."],
    neither: ["星期六也看着点钟。", "Saturdays have a clock, too."],
  },
  everybody: [
    "扛不动的事，当天就告诉一个大人。",
    "If something's too heavy to carry, tell a grown-up the same day.",
  ],
};
