import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/sticks/sign";

/** What people of each day stem can rely on, from 甲 to 癸. */
export const stemStrengths: readonly (readonly Pair[])[] = [
  [
    [
      "甲木是大树，站得住，这一点你从来不缺。",
      "Jia is a tall tree. Standing firm is one thing you've never lacked.",
    ],
    [
      "大树不必天天证明自己高，有人在你树荫下歇脚就够了。",
      "A tall tree needn't prove its height. It's enough that people rest in its shade.",
    ],
    [
      "甲木长得慢也长得直，今天偏一点没关系。",
      "Jia grows slowly and straight; leaning a little today does no harm.",
    ],
  ],
  [
    [
      "乙木是藤和花，哪怕只有一道缝，你也找得到光。",
      "Yi is vine and flower. Give you a crack, and you'll find the light.",
    ],
    [
      "藤的本事是转弯，你一向比自己以为的更有韧劲。",
      "A vine's gift is turning corners. You've always been tougher than you think.",
    ],
    [
      "乙木看着柔，风过了还在那里，你也是。",
      "Yi looks soft and is still there when the wind has passed. So are you.",
    ],
  ],
  [
    [
      "丙火是太阳，你一进屋，屋里就亮一点。",
      "Bing is the sun. When you come in, the room gets a little brighter.",
    ],
    ["太阳也有落山的时候，第二天照样升起来。", "Even the sun goes down, and it's up again the next morning."],
    [
      "丙火的好处是坦荡，藏不住事，也用不着藏。",
      "Bing's gift is openness. You can't hide much, and you needn't.",
    ],
  ],
  [
    [
      "丁火是灯，照得不远，却能让一个人看清脚下。",
      "Ding is a lamp. It doesn't reach far, but it shows one person where to step.",
    ],
    [
      "小灯最耐夜，越到静处，你越看得清楚。",
      "A small lamp lasts the night. The quieter it gets, the more clearly you see.",
    ],
    [
      "丁火的暖不声张，受过你照顾的人都记得。",
      "Ding's warmth makes no noise. Those you've looked after remember it.",
    ],
  ],
  [
    [
      "戊土是山，别人慌的时候，看你一眼就定了。",
      "Wu is a mountain. When others panic, one look at you steadies them.",
    ],
    ["山不赶路，路会绕到山前来。", "Mountains don't hurry, and the roads come round to them."],
    [
      "戊土扛得住事，也别忘了山上要有花。",
      "Wu can bear a great deal. Remember that mountains need flowers too.",
    ],
  ],
  [
    ["己土是田，什么到你手里都能慢慢长好。", "Ji is a field. In your hands things slowly come right."],
    [
      "好田看着平常，一家人的饭都从这里来。",
      "A good field looks ordinary, and the whole family eats from it.",
    ],
    ["己土肯包容，也该给自己留一垄。", "Ji makes room for everyone. Keep one row for yourself."],
  ],
  [
    [
      "庚金是没磨完的铁，硬气是真的，潜力也是真的。",
      "Geng is iron not yet fully forged. The toughness is real, and so is what it can become.",
    ],
    ["铁经过火才成器，你走过的难处都算数。", "Iron becomes a tool by fire. What you've been through counts."],
    ["庚金遇事不躲，光这一点就解决了一半。", "Geng doesn't dodge, and that alone is half the work."],
  ],
  [
    [
      "辛金是珠玉，细处看得准，这双眼睛很值钱。",
      "Xin is a jewel, with an eye for detail that's worth a lot.",
    ],
    [
      "玉不怕慢慢磨，怕的是拿去和石头比硬。",
      "Jade doesn't mind slow polishing. It minds being tested against rocks.",
    ],
    [
      "辛金要的是干净，把一个角落理清，心就跟着亮。",
      "Xin wants things clean. Clear one corner, and your mind gets brighter as well.",
    ],
  ],
  [
    [
      "壬水是江河，拐过多少弯，你也没忘了往前。",
      "Ren is a great river. However many bends, you've never forgotten the way on.",
    ],
    [
      "江河装得下很多船，你的心比自己想的宽。",
      "A river carries many boats, and your heart is wider than you think.",
    ],
    [
      "壬水有大力气，先定好河岸，才不会漫开。",
      "Ren has great strength. Set the banks first, and it won't spill.",
    ],
  ],
  [
    [
      "癸水是细雨，来得不响，却什么都润得到。",
      "Gui is fine rain. It makes no sound, and it reaches everything.",
    ],
    [
      "细雨不求人抬头看，第二天草就绿了。",
      "Fine rain asks nobody to look up, and the next day the grass is green.",
    ],
    ["癸水心细，别人没说完的，你已经懂了。", "Gui notices. Before others have finished, you've understood."],
  ],
];

export const anybodysStrengths: readonly Pair[] = [
  ["你走到今天，靠的不是签，是你自己一步一步走的。", "No sign has brought you this far. Your own steps did."],
  [
    "难的日子你都过来了，今天不会比那时更难。",
    "You've come through hard days before, and you know more now than you did then.",
  ],
  ["会停下来问一问的人，通常不会走得太偏。", "People who stop and ask seldom stray very far."],
  [
    "你对别人说过的那些宽心话，今天也对自己说一遍。",
    "All those kind things you've told others: tell yourself one of them today.",
  ],
  [
    "不必做得比昨天多，做得比昨天自在就好。",
    "You needn't do more than yesterday. Doing it more easily is enough.",
  ],
];

/** To take along into the evening. */
export const questions: Record<Theme, readonly Pair[]> = {
  wait: [
    [
      "睡前问问自己：我在等的，是它，还是一个开始的理由？",
      "Before you sleep, ask yourself: am I waiting for this, or for a reason to begin?",
    ],
    [
      "今晚想一想：这件事要是再晚一个月，我会先做什么？",
      "Tonight, think about this: if it took another month, what would I do first?",
    ],
    [
      "留一个问题给傍晚：今天有什么，是不催也自己好了的？",
      "A question for the evening: what came right today without being pushed?",
    ],
  ],
  begin: [
    [
      "睡前问问自己：今天动的那一下，比想象中难，还是容易？",
      "Before you sleep, ask yourself: was that first move harder than I'd imagined, or easier?",
    ],
    [
      "今晚想一想：明天的第一步，小到什么样，我一定会做？",
      "Tonight, think about this: how small must tomorrow's step be so that I'm sure to take it?",
    ],
    [
      "留一个问题给傍晚：我最想告诉谁，这件事开始了？",
      "A question for the evening: whom would I most like to tell that it has begun?",
    ],
  ],
  release: [
    [
      "睡前问问自己：今天放下一点以后，手里多出了什么？",
      "Before you sleep, ask yourself: having put a little down, what do I have room for?",
    ],
    [
      "今晚想一想：十年后的我，还会为这件事皱眉吗？",
      "Tonight, think about this: will I still frown over it in ten years?",
    ],
    [
      "留一个问题给傍晚：有什么是我今天没有去管，也没有变坏的？",
      "A question for the evening: what did I leave alone today that didn't get worse?",
    ],
  ],
  together: [
    [
      "睡前问问自己：今天谁让我轻松了一点，他知道吗？",
      "Before you sleep, ask yourself: who made today easier, and do they know?",
    ],
    [
      "今晚想一想：我最近一次开口求助，是什么时候？",
      "Tonight, think about this: when did I last ask for help?",
    ],
    [
      "留一个问题给傍晚：明天可以为谁留十分钟？",
      "A question for the evening: for whom could I keep ten minutes tomorrow?",
    ],
  ],
  learn: [
    [
      "睡前问问自己：今天哪一刻，我觉得自己懂了一点？",
      "Before you sleep, ask yourself: when did I understand a little more today?",
    ],
    ["今晚想一想：有谁会的，正是我想会的？", "Tonight, think about this: who can do what I'd like to do?"],
    [
      "留一个问题给傍晚：今天的错里，哪一个最有用？",
      "A question for the evening: which of today's mistakes was the most useful?",
    ],
  ],
  speak: [
    [
      "睡前问问自己：今天有哪句话，说出来以后松了一口气？",
      "Before you sleep, ask yourself: which words today came as a relief?",
    ],
    [
      "今晚想一想：那句没说的话，最该听到的人是谁？",
      "Tonight, think about this: who most needs to hear what I haven't said?",
    ],
    [
      "留一个问题给傍晚：我今天认真听完过谁的话？",
      "A question for the evening: whom did I hear out today, right to the end?",
    ],
  ],
  rest: [
    [
      "睡前问问自己：今天哪一刻，我什么也没想？",
      "Before you sleep, ask yourself: when was there nothing on my mind today?",
    ],
    [
      "今晚想一想：我累的是身子、眼睛，还是心？",
      "Tonight, think about this: is it my body that's tired, my eyes, or my heart?",
    ],
    [
      "留一个问题给傍晚：明天可以少做哪一件？",
      "A question for the evening: what could I leave out tomorrow?",
    ],
  ],
  hold: [
    [
      "睡前问问自己：今天我守住了什么，哪怕很小？",
      "Before you sleep, ask yourself: what did I keep today, however small?",
    ],
    [
      "今晚想一想：哪件事换了别人早就放下，我还在做？",
      "Tonight, think about this: what would others have dropped long ago that I'm still doing?",
    ],
    [
      "留一个问题给傍晚：我是为谁在坚持，他会希望我先歇歇吗？",
      "A question for the evening: for whom do I keep going, and would they want me to rest first?",
    ],
  ],
};
