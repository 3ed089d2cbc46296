/*
 * Holds fixed wording in Chinese and English, with no logic: encouraging lines tied to a day stem,
 * lines that fit anybody, and closing questions sorted by theme. In each pair the Chinese comes
 * first and the English second, and both say much the same, so a change to one usually needs a
 * change to the other. The stem lines are found by position and the questions by theme name, which
 * is why order matters in the first table and not in the last. Both imports are types, so loading
 * these texts runs no other module.
 */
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
    ["大树遇风也会响，响完还是站着。", "Even tall trees groan in the wind, and then they're still standing."],
    [
      "甲木答应了什么，就朝那个方向长，别人信的正是你这一点。",
      "What Jia has promised, it grows toward. That's what people trust in you.",
    ],
    [
      "树荫是一年一年攒出来的，你攒的也不少了。",
      "Shade is saved up year by year, and you have quite some of it by now.",
    ],
    [
      "再高的树也是从一颗种子开始的，别小看今天。",
      "The tallest tree began as a seed, so don't think little of today.",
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
    [
      "草被踩弯了，过一夜又直起来，你也有这个本事。",
      "Grass that's stepped on stands up again overnight. You can do that, too.",
    ],
    [
      "乙木会看人，也会看地方，总能找到让自己舒服的角落。",
      "Yi reads people and places well and always finds a corner to be comfortable in.",
    ],
    [
      "花开得小也是开，有人正因为它小才蹲下来看。",
      "A small blossom is a blossom. Some people kneel down just because it's small.",
    ],
    [
      "藤一路长一路牵着别人，有你在，人和人容易熟起来。",
      "A vine links whatever it passes. With you around, people get to know each other.",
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
    [
      "丙火的热不挑人，谁站到跟前都能暖一会儿。",
      "The warmth of Bing isn't choosy. Whoever comes near gets some.",
    ],
    ["太阳不用解释自己为什么亮，你也不用。", "The sun doesn't explain why it shines, and neither must you."],
    [
      "云挡得住光，挡不住太阳，今天阴一点也没什么。",
      "Clouds stop the light and not the sun. A gray day is no matter.",
    ],
    ["丙火一笑，难办的事就松了一半。", "When Bing laughs, hard things get half as hard."],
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
    [
      "丁火懂得看气氛，知道什么时候该亮，什么时候该暗。",
      "Ding feels the mood of a room and knows when to glow and when to dim.",
    ],
    [
      "一支蜡烛点着另一支，自己并不会变暗，你教过的人就是这样。",
      "A candle that lights another gets no darker. That's how it is with those you've taught.",
    ],
    [
      "风大的时候用手拢一拢，灯就稳了，你也值得被这样护着。",
      "In a strong wind, a hand around the flame keeps it steady. You deserve such a hand, too.",
    ],
    [
      "丁火做细活最好看，慢慢来，光都在手指上。",
      "Ding is at its best with fine work. Take your time; the light is in your fingers.",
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
    [
      "山里藏着泉水，你的温柔不在面上，亲近的人都知道。",
      "There are springs inside a mountain. Your gentleness isn't on the surface, and those close to you know it.",
    ],
    ["戊土答应得慢，可答应了就是答应了。", "Wu is slow to say yes, and then yes means yes."],
    ["云来云去，山不用跟着走。", "Clouds come and go, and a mountain needn't follow."],
    [
      "别人把心事放在你这里很放心，这是多年攒下的信用。",
      "People feel safe leaving their secrets with you. That credit took years to earn.",
    ],
  ],
  [
    ["己土是田，什么到你手里都能慢慢长好。", "Ji is a field. In your hands things slowly come right."],
    [
      "好田看着平常，一家人的饭都从这里来。",
      "A good field looks ordinary, and the whole family eats from it.",
    ],
    ["己土肯包容，也该给自己留一垄。", "Ji makes room for everyone. Keep one row for yourself."],
    [
      "己土记得住小事，谁怕冷，谁不吃香菜，你都知道。",
      "Ji remembers small things: who's always cold, who can't stand cilantro.",
    ],
    [
      "田不说话，种下什么就还你什么，你待人也是这样。",
      "A field says nothing and returns what was planted. You treat people like that.",
    ],
    [
      "雨后的田最软，也最有力气，你难过以后也会这样。",
      "After rain a field is softest and strongest. So are you, after a sad day.",
    ],
    [
      "己土会过日子，手边这点东西，到你那里就够用。",
      "Ji knows how to live. With the little that's there, you make do nicely.",
    ],
  ],
  [
    [
      "庚金是没磨完的铁，硬气是真的，潜力也是真的。",
      "Geng is iron not yet fully forged. The toughness is real, and so is what it can become.",
    ],
    ["铁经过火才成器，你走过的难处都算数。", "Iron becomes a tool by fire. What you've been through counts."],
    ["庚金遇事不躲，光这一点就解决了一半。", "Geng doesn't dodge, and that alone is half the work."],
    [
      "庚金说一是一，跟你共事的人心里踏实。",
      "With Geng, one means one. People who work with you can rely on it.",
    ],
    [
      "刀收在鞘里也还是刀，今天不出手，不等于没本事。",
      "A blade in its sheath is still a blade. Not acting today doesn't mean you couldn't.",
    ],
    [
      "庚金护着自己人，谁被你放在心上，谁就多一堵墙。",
      "Geng protects its own. Whoever you care for has one wall more.",
    ],
    [
      "敲起来响的都是实心的，你说话就是这个声音。",
      "What rings when it's struck is solid, and that's how you sound.",
    ],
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
    [
      "辛金有分寸，话到哪里该停，你心里有一把小尺。",
      "Xin has a sense of measure. You know where a sentence ought to stop.",
    ],
    [
      "珠子虽小，一盏灯照过来就亮，你也只需要一点合适的光。",
      "A pearl is small, and one lamp makes it shine. You, too, need only a little of the right light.",
    ],
    ["辛金记得别人的好，藏得很深，也藏得很久。", "Xin remembers kindness, deep down and for a long time."],
    [
      "银器要常用才亮，你的好眼光，今天用一用。",
      "Silver shines when it's used. So use that good eye of yours today.",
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
    ["壬水见过风浪，小石头只会让你唱出声来。", "Ren has seen waves. Small stones only make you sing."],
    [
      "江水不问泥沙从哪里来，带着走一段，自己就清了。",
      "A river doesn't ask where the mud is from. It carries it a while and clears.",
    ],
    [
      "壬水想得远，别人还在看脚下，你已经看见转弯。",
      "Ren thinks ahead. Others watch their feet while you already see the bend.",
    ],
    [
      "大河也有平静的一段，今天允许自己流慢一点。",
      "Even great rivers have quiet stretches. Let yourself run slower today.",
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
    [
      "露水虽小，清早整片草地都靠它发亮。",
      "Dew is small, and in the morning the whole meadow shines with it.",
    ],
    [
      "癸水会等，等到土松了才往下渗，所以你说的话人家听得进。",
      "Gui waits until the soil is loose before it sinks in. That's why people can take what you say.",
    ],
    [
      "雾散以前不用赶路，你比谁都懂得看天。",
      "No need to hurry before the fog lifts. You read the sky better than most.",
    ],
    [
      "一滴水里照得见整片天，你看小事的眼光就是这样。",
      "A single drop can hold the sky. That's how you look at little things.",
    ],
  ],
];

/**
 * These eight pairs name no stem, unlike the lists above, where nearly every line leans on an
 * image such as Jia's tree or Bing's sun. Keep it so: a line about rivers or lamps would sound odd
 * to a person of another stem. The list is flat, so an index gives a pair at once, while
 * stemStrengths needs the stem first and then the line: stemStrengths[2][0] is Bing's opening line
 * about the sun, from the third of ten stems with seven pairs each. The type fixes no length, so a
 * pair can be added here without touching the other tables.
 */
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
  [
    "你有过一个人扛过来的晚上，那份力气还在。",
    "There have been nights you got through alone, and that strength is still yours.",
  ],
  [
    "有人因为你说过的一句话，好过了一天，你未必知道。",
    "Something you once said made a day better for somebody, and you may never know.",
  ],
  [
    "你现在觉得平常的本事，是从前的你很想要的。",
    "What you can do without thinking is what you once wished you could do.",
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
