/*
 * Holds the bilingual sentences that say how the cards of one spread bear on each other: the road
 * from first to last, two families in conversation, and what stands out on the table as a whole.
 * It is constant data without logic: the state of the cards selects a table, and a Pair from it
 * gets its braces filled. A Pair has Chinese first and English second, with the same placeholders
 * in both. Filling must go by name, since some dialogues mention {b} before {a}. Pairs listed for
 * one case are interchangeable, except in `sameNumber`, where the position stands for the number.
 */
import type { Pair } from "#/backend/texts/choose";
import type { TarotSuit } from "#/contract/insight";

/** A card's family: a suit, or the majors. */
export type Family = TarotSuit | "major";
/**
 * This order decides which card is {a} in `dialogues`, whose keys are two family names joined by
 * one space, the earlier one first. A swords card (position 3) and a wands card (position 1) use
 * "wands swords", with the wands card as {a} whichever was drawn first. Five families make ten
 * such pairs, and the ten keys cover them; two cards of one family have no entry. Moving a family
 * means renaming keys and rewriting lines that speak of "the first" and "the second". The array
 * type doesn't check completeness, so a new suit must be added here by hand.
 */
export const families: readonly Family[] = ["major", "wands", "cups", "swords", "pentacles"];

/**
 * The texts in `journeys` fix what each value means: bright has two good ends, heavy two hard
 * ones, rising goes from hard to easier, falling the other way, and mixed has no strong change. A
 * wrong choice makes the sentence false, since a falling line says outright that {first} stands
 * high and {last} low. A value added here needs its own entry there, or the Record stops
 * compiling.
 */
export type Lean = "bright" | "rising" | "mixed" | "falling" | "heavy";

/** From the first card to the last. */
export const journeys: Record<Lean, readonly Pair[]> = {
  bright: [
    [
      "从{first}到{last}都亮着灯，不用省着走，把好的分一点给别人。",
      "There is light all the way from {first} to {last}, so walk freely and share some of the good.",
    ],
    [
      "{first}开了个好头，{last}接得住，中间别自己绊自己。",
      "{first} makes a good start and {last} can carry it on, as long as you don't trip yourself in between.",
    ],
  ],
  rising: [
    [
      "从{first}到{last}是一条往上的路，力气会越走越多，先熬过开头。",
      "From {first} to {last} the road climbs, and strength grows with it, so get through the beginning first.",
    ],
    [
      "{first}还沉着脸，到了{last}已经松开，给中间的变化留点时间。",
      "{first} still frowns, and by {last} it has eased, so allow some time for the change.",
    ],
  ],
  mixed: [
    [
      "从{first}到{last}没有大起大落，变化藏在你每天的做法里。",
      "From {first} to {last} there are no great ups and downs, and what changes things is how you spend your days.",
    ],
    [
      "{first}和{last}像一副担子的两头，走稳比走快要紧。",
      "{first} and {last} hang like two loads on one pole, and a steady step matters more than a quick one.",
    ],
  ],
  falling: [
    [
      "{first}起得高，{last}落得低，趁在高处，先把要紧的安顿好。",
      "{first} stands high and {last} low, so settle what matters while you are up.",
    ],
    [
      "从{first}走到{last}，热闹会退，留下来的才是你要的。",
      "On the way from {first} to {last} the noise fades, and what remains is what you were looking for.",
    ],
  ],
  heavy: [
    [
      "{first}和{last}都不轻，别一口气扛完，一段一段来。",
      "{first} and {last} both weigh something, so carry them in stages.",
    ],
    [
      "从{first}到{last}，天一直阴着，带好伞，也记得雨会停。",
      "From {first} to {last} the sky stays gray, so take an umbrella, and remember that rain stops.",
    ],
  ],
};

/** Two cards of different families talking to each other; `{a}` is the one whose family comes first above. */
export const dialogues: Record<string, readonly Pair[]> = {
  "major wands": [
    [
      "{a}定了大方向，{b}是脚下的火：方向先不改，把火拢住。",
      "{a} sets the direction, and {b} is the fire underfoot: keep the course and shelter the flame.",
    ],
    [
      "{b}急着动身，{a}问它要去哪里。先答这一问。",
      "{b} is eager to leave, and {a} asks where to. Answer that first.",
    ],
  ],
  "major cups": [
    [
      "{a}把事情往大处看，{b}只问心里暖不暖，后面这一问更要紧。",
      "{a} looks at the whole, while {b} asks only if your heart is warm, and the second question matters more.",
    ],
    [
      "{a}讲道理，{b}讲心情，两张都听完再开口。",
      "{a} speaks of principles and {b} of feelings, so hear both before you answer.",
    ],
  ],
  "major swords": [
    [
      "{a}是一堂课，{b}是课上那句重话：听进去，别扎进去。",
      "{a} is a lesson, and {b} the hard sentence in it: take it in, but don't let it pierce you.",
    ],
    [
      "{b}想马上要个说法，{a}说，这件事的尺子更长。",
      "{b} demands an answer at once, and {a} says that this is measured with a longer ruler.",
    ],
  ],
  "major pentacles": [
    [
      "{a}站得高，{b}踩得实：先信脚下，再看远处。",
      "{a} stands high and {b} stands firm: trust the ground first, then look into the distance.",
    ],
    [
      "{b}把{a}的大道理换成了零钱，今天就花得出去。",
      "{b} changes the great truth of {a} into small coins that can be spent today.",
    ],
  ],
  "wands cups": [
    [
      "{a}想快，{b}想暖：让前一张定日子，后一张定语气。",
      "{a} wants speed and {b} wants warmth: let the first set the date and the second the tone.",
    ],
    [
      "{a}在点火，{b}在舀水，别让它们互相浇灭，先热身，再交心。",
      "{a} lights a fire and {b} draws water, so keep them from putting each other out: first get warm, then open up.",
    ],
  ],
  "wands swords": [
    [
      "{a}已经起跑，{b}还在算路线：先定方向，再给速度。",
      "{a} is already running while {b} still plans the route: settle the direction, then add the speed.",
    ],
    [
      "{a}和{b}凑在一起容易急，话出口前数三下。",
      "{a} and {b} make each other hasty, so count to three before you speak.",
    ],
  ],
  "wands pentacles": [
    [
      "{a}要飞，{b}要落地：把大主意切成这周办得完的一件。",
      "{a} wants to fly and {b} to land: cut the great idea down to one thing for this week.",
    ],
    [
      "{b}替{a}垫了底，冲劲有地方站，就不怕摔。",
      "{b} gives {a} a floor, and energy that has somewhere to stand doesn't fall.",
    ],
  ],
  "cups swords": [
    [
      "{a}在感受，{b}在分析，两边都对，先让感受说完。",
      "{a} feels and {b} analyzes, and both are right, so let the feeling finish first.",
    ],
    [
      "{b}的话太直，好在有{a}接着：真话要盛在温热的杯子里。",
      "{b} is blunt, and luckily {a} is there to catch it: truth goes down best from a warm cup.",
    ],
  ],
  "cups pentacles": [
    [
      "{a}问心，{b}问日子：把心意落成一件做得到的小事，两张就和好了。",
      "{a} asks about the heart and {b} about daily life: turn the feeling into one small deed, and they agree.",
    ],
    ["{a}会流，{b}会守，像水有了岸。", "{a} flows and {b} holds, like water that has found its banks."],
  ],
  "swords pentacles": [
    [
      "{a}看得清，{b}走得慢：想明白的事，允许自己慢慢做完。",
      "{a} sees clearly and {b} walks slowly: what you have understood may still take its time.",
    ],
    [
      "{a}要一个说法，{b}要一个结果，先要结果。",
      "{a} wants an explanation and {b} a result, so begin with the result.",
    ],
  ],
};

/**
 * {count} is the number of major cards. The English is plural, so it reads correctly from two
 * upward: 3 gives "3 major cards lie together". A numeral suits both lines, while a spelled-out
 * word would need a capital in the second and none in the first.
 */
export const manyMajors: readonly Pair[] = [
  [
    "大牌占了{count}张，这件事牵动的不止眼前几天，值得认真对待。",
    "With {count} major cards, this reaches beyond the next few days and deserves to be taken seriously.",
  ],
  [
    "{count}张大牌摆在一起：有些部分不由你安排，能安排的是怎么迎上去。",
    "{count} major cards lie together: part of this isn't yours to arrange, only how you meet it.",
  ],
];
/**
 * Holds for exactly zero major cards, which is why there is no {count}. One major card among five
 * fits neither this list nor the plural one above.
 */
export const noMajors: readonly Pair[] = [
  [
    "没有一张大牌，事情就在手边，改一个习惯，局面就会动。",
    "There is no major card, so the matter lies within reach, and changing one habit will move it.",
  ],
  [
    "全是小牌：不必谈命运，谈谈这个星期怎么过。",
    "All of them are minor cards, so never mind fate and look at how you spend this week.",
  ],
];

/** Most of the cards are of one suit. */
export const manyOfSuit: Record<TarotSuit, readonly Pair[]> = {
  wands: [
    [
      "权杖最多：不缺想法，缺的是先做哪一样。",
      "Wands lead the table: there's no lack of ideas, only of an order to do them in.",
    ],
    [
      "桌上权杖成堆，火候够了，该添的是一口锅。",
      "Wands are piled on the table. There is fire enough, and what's missing is a pot to put on it.",
    ],
  ],
  cups: [
    [
      "圣杯最多：嘴上问的是事，底下问的是心。",
      "Cups lead the table: the words ask about facts, and the heart asks underneath.",
    ],
    [
      "圣杯挨着圣杯，情绪会传染，先安顿好自己的那一杯。",
      "Cup stands next to cup, and feelings are catching, so see to your own cup first.",
    ],
  ],
  swords: [
    [
      "宝剑最多：你想得太用力了，有些结靠手解，不靠脑子。",
      "Swords lead the table: you are thinking too hard, and some knots are for the hands to untie.",
    ],
    [
      "宝剑占了上风，话多刺也多，今天宜少解释。",
      "Swords have the upper hand, and many words have many points, so explain less today.",
    ],
  ],
  pentacles: [
    [
      "星币最多：答案在过日子里，时间、钱、身体，先理清一样。",
      "Pentacles lead the table: the answer lies in daily life, so put one thing in order first, be it time, money, or health.",
    ],
    [
      "星币铺了一桌，慢是慢，走一步算一步的数。",
      "Pentacles cover the table. It goes slowly, but each step counts.",
    ],
  ],
};
/**
 * One Pair for each suit, not a list as in `manyOfSuit`: `noneOfSuit.wands[0]` is the Chinese
 * string, while `manyOfSuit.wands[0]` is a whole Pair. Several suits can be absent at once. Three
 * cups cards leave out three suits, and each of those lines is then true by itself.
 */
export const noneOfSuit: Record<TarotSuit, Pair> = {
  wands: [
    "一根权杖也不见：计划有了，火还没点。",
    "Not a single wand is here: there is a plan, but nobody has lit the fire.",
  ],
  cups: [
    "一只圣杯也不见，别忘了问一句自己高不高兴。",
    "Not a single cup is here, so don't forget to ask whether you are happy.",
  ],
  swords: [
    "一把宝剑也不见：有一句实话还没有人说。",
    "Not a single sword is here: one honest sentence hasn't been said yet.",
  ],
  pentacles: [
    "一枚星币也不见：想法还没有落到日程和账本上。",
    "Not a single coin is here: the idea hasn't reached the calendar or the budget.",
  ],
};

/**
 * Both lines speak for the whole spread, so a single reversed card makes them false. This list and
 * the next two cover none, one and a majority; 2 reversed cards out of 7 match none of the three.
 */
export const noneReversed: readonly Pair[] = [
  [
    "牌全是正位，话说得直，不用猜。",
    "All the cards stand upright and speak plainly, so there's nothing to guess.",
  ],
  [
    "没有一张倒着：路上没有暗坑，只看你走不走。",
    "None of them is reversed: the road has no hidden holes and only waits for you to walk it.",
  ],
];
/**
 * {card} is the name of the one reversed card. Both lines set it against the others on the table,
 * so they need at least one upright card beside it; in a one-card reading there would be no "rest"
 * to run smoothly.
 */
export const oneReversed: readonly Pair[] = [
  [
    "只有{card}倒着，别扭就出在那里，别处都顺。",
    "Only {card} is reversed: that is where it jams, and the rest runs smoothly.",
  ],
  [
    "独独{card}是逆位，先把那一处摆正，整桌都会松动。",
    "{card} alone is reversed, and setting that one right will loosen the whole table.",
  ],
];
/**
 * The first line claims a majority, so more than half of the cards must be reversed: 3 of 5
 * qualifies, 2 of 5 doesn't. The second asks for less, but as the two are interchangeable, the
 * stricter wording sets the condition.
 */
export const manyReversed: readonly Pair[] = [
  [
    "逆位占了多数：力气在里面打转，先松开一处，别处会跟着松。",
    "Most cards are reversed: the energy is circling inside, so loosen one spot, and the others follow.",
  ],
  [
    "好几张都倒着，说明难处多半在心里，不在门外。",
    "Several cards stand on their heads, which puts the difficulty inside you and not at the door.",
  ],
];

/**
 * {count} is the number of court cards, not the size of the spread, and the plural wording needs
 * at least two. Repeated court cards have no line in `sameNumber`, which ends at the ten.
 */
export const manyCourts: readonly Pair[] = [
  [
    "桌上有{count}张人物牌，这件事绕不开人，先弄清每个人要什么。",
    "{count} court cards are at the table. This is about people, so find out what each of them wants.",
  ],
  [
    "{count}张人物牌各有脾气，别一个人替所有人想。",
    "{count} court cards, each with a temper of its own: don't do the thinking for all of them.",
  ],
];

/** The same number more than once, from the ace to the ten. */
export const sameNumber: readonly Pair[] = [
  [
    "首牌不止一张：新头绪有好几个，先接最近的。",
    "There is more than one Ace: several things want to begin, so take the nearest first.",
  ],
  [
    "“二”不止一张，都在问同一句：要哪一个？",
    "There is more than one Two, and they all ask the same thing: which one?",
  ],
  [
    "“三”不止一张：事情里还有第三个人，或者第三种办法。",
    "There is more than one Three: look for a third person in this, or a third way.",
  ],
  [
    "“四”不止一张：安稳是有了，窗子也该开一开。",
    "There is more than one Four: it is safe here, and somebody should open a window.",
  ],
  [
    "“五”不止一张，难免磕碰，先护住最要紧的那样。",
    "There is more than one Five, and some bumps come with them, so protect what matters most.",
  ],
  [
    "“六”不止一张：有来有往，受过的好意正等着回一程。",
    "There is more than one Six: things come and go, and a kindness is waiting to be returned.",
  ],
  [
    "“七”不止一张，都在停下来想，答案还差一晚。",
    "There is more than one Seven, and they have all stopped to think: the answer needs one more night.",
  ],
  [
    "“八”不止一张：事情已经在动，跟上就好，不必再推。",
    "There is more than one Eight: things are moving already, so keep up and stop pushing.",
  ],
  [
    "“九”不止一张：快到头了，最后一段最忌换路。",
    "There is more than one Nine: the end is near, and this is no time to change roads.",
  ],
  [
    "“十”不止一张，都已经满了，先收，再开。",
    "There is more than one Ten, and all are full, so close something before you open anything.",
  ],
];
