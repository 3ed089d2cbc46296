/*
 * Tells a reader, in Chinese and English, how today's animal gets on with the animal of the day
 * they were born, in one general table and one worded for children. Both tables are keyed by
 * DayTie, so the compiler wants a list under each tie in either of them, and a new tie needs
 * passages in both. A text holds Chinese at index 0 and English at index 1, and a placeholder has
 * to be spelled the same in both. The optional advice marks what a sentence recommends, in the
 * form that fitting in thought.ts compares to keep texts from contradicting each other.
 */
import type { DayTie } from "#/backend/chart/ties";
import type { Passage } from "#/backend/texts/passage";

/** How the day meets the one on which somebody was born. `{animal}` is of today, `{own}` of that day. */
export const tieHints: Record<DayTie, readonly Passage[]> = {
  clash: [
    {
      text: [
        "今天属{animal}，你出生那天属{own}，两个正相对，计划容易变。路上多留半小时。",
        "Today is the day of the {animal}, and you were born on the day of the {own}. The two are opposites, and plans tend to change. Allow an extra half hour.",
      ],
    },
    {
      text: [
        "今天和你出生的那天相冲，意思是坐不住。要久坐的事，分两段做。",
        "By the old rule, today clashes with the day you were born on: it's hard to sit still. Split long tasks in two.",
      ],
    },
  ],
  combination: [
    {
      text: [
        "今天属{animal}，你出生那天属{own}，老历书把它们配成一对。要两个人做的事，排在今天。",
        "The old almanac pairs today's {animal} with the {own} of your birthday. If something takes two people, do it today.",
      ],
      advice: ["out"],
    },
    {
      text: [
        "今天和你出生的那天相合，事情凑得到一起。两件小事一趟办完。",
        "Today and the day you were born on make a pair, and things fit together. Do two small errands in one trip.",
      ],
    },
  ],
  harmony: [
    {
      text: [
        "今天属{animal}，和你出生那天的{own}是一伙的，借得到力。手边缺什么，开口借。",
        "Today's {animal} and the {own} of your birthday are old allies, and help is close by. If you're missing something, ask to borrow it.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "今天和你出生的那天合得来，步子一致。从上回停下的地方接着做，最快。",
        "Today keeps the same pace as the day you were born on. Pick up where you left off last time.",
      ],
    },
  ],
  friction: [
    {
      text: [
        "今天属{animal}，和你出生那天的{own}有点别扭，话容易听岔。要紧的事，请对方复述一遍。",
        "Today's {animal} and the {own} of your birthday don't quite get along, and things are easily misheard. Have the important part repeated.",
      ],
    },
    {
      text: [
        "今天和你出生的那天不大合拍，小差错多半出在时间和数字上，写下来再核一遍。",
        "Today is slightly out of step with the day you were born on. Slips mostly happen with times and numbers, so write them down.",
      ],
    },
    {
      text: [
        "今天属{animal}，和你出生那天的{own}磕磕碰碰，东西容易放错地方。出门前看一眼桌上。",
        "Today's {animal} keeps bumping into the {own} of your birthday, and things end up in the wrong place. Look over the table before you leave.",
      ],
    },
  ],
  same: [
    {
      text: [
        "今天属{animal}，你出生那天也属{own}。照老办法做，今天最省事。",
        "Today is the day of the {animal}, and so was the day you were born. Do things your usual way; it's the least trouble.",
      ],
      advice: ["usual"],
    },
    {
      text: [
        "今天和你出生的那天同一个属相，你的主意也更硬。晚上吃什么，让别人定。",
        "Today has the same animal as the day you were born on, and you're more set in your ways. Let somebody else choose dinner.",
      ],
    },
  ],
};

/**
 * The lists are as long as those of tieHints, three passages for friction and two for the other
 * ties, so one index is valid in both tables. Advice belongs to the sentence, not to the tie: the
 * first friction passage has "ask" here and no advice there, and the first combination passage the
 * reverse with "out". Copying tags across would mark advice the text doesn't give. Animals return
 * every twelve days, so a clash picked by a plain day number would repeat itself: 100 % 2 and 112
 * % 2 are both 0. A count of the clashes reaches both passages.
 */
export const childTieHints: Record<DayTie, readonly Passage[]> = {
  clash: [
    {
      text: [
        "今天属{animal}，你出生那天属{own}，这两个爱玩捉迷藏，说好的事会变。变了别急，问问大人换成什么。",
        "Today is the day of the {animal}, and you were born on the day of the {own}. Those two like to play tag, so plans may change. If they do, ask what comes instead.",
      ],
    },
    {
      text: [
        "今天和你出生的那天对着走，你会坐不住。坐一会儿，就起来跳两下。",
        "Today and the day you were born on run in opposite directions, so it's hard to sit still. Sit for a while, and then get up and hop.",
      ],
    },
  ],
  combination: [
    {
      text: [
        "今天属{animal}，它和你的{own}是一对好朋友。想一想，你的好朋友今天在做什么？",
        "Today's {animal} and your {own} are best friends. What do you think your best friend is doing right now?",
      ],
    },
    {
      text: [
        "今天和你出生的那天手拉着手。袜子、鞋子、手套，都配成一对。",
        "Today and the day you were born on hold hands. Find the pairs at home: socks, shoes, mittens.",
      ],
    },
  ],
  harmony: [
    {
      text: [
        "今天属{animal}，它和你的{own}是一队的。要人帮忙，就喊一声。",
        "Today's {animal} is on the same team as your {own}. If you need help, call.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "今天和你出生的那天走得一样快。上次没玩完的，接着玩。",
        "Today walks as fast as the day you were born on. Go on with the game you didn't finish.",
      ],
    },
  ],
  friction: [
    {
      text: [
        "今天属{animal}，它和你的{own}有时候听不清对方说什么。没听懂，就请人再说一遍。",
        "Today's {animal} and your {own} don't always hear each other. If you didn't understand, ask to hear it again.",
      ],
      advice: ["ask"],
    },
    {
      text: [
        "今天和你出生的那天有点绊脚。鞋带系紧，走路看路。",
        "Today and the day you were born on trip over each other a little. Tie your shoes, and watch where you're going.",
      ],
    },
    {
      text: [
        "今天属{animal}，它和你的{own}老是拿错东西。你拿之前，先看看是谁的。",
        "Today's {animal} and your {own} keep mixing up their things. Before you take something, see whose it is.",
      ],
    },
  ],
  same: [
    {
      text: [
        "今天属{animal}，你出生那天也属{own}。学一学它怎么走路，让家里人猜。",
        "Today is the day of the {animal}, and so was the day you were born. Walk the way it walks, and let them guess.",
      ],
      advice: ["usual"],
    },
    {
      text: [
        "今天和你出生的那天是同一个动物，你会特别想自己来。那就自己来，做好了给大人看。",
        "Today has the same animal as the day you were born on, and you want to do everything yourself. Do it, and show a grown-up when it's done.",
      ],
    },
  ],
};
