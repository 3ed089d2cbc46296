import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// "What you don't know you can do", by the ten god of the month stem.

export const talentLines: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["没人带头的时候，你自己就先走起来了", "When nobody takes the lead, you just start walking"],
    [
      "事情交给你，中间不用催，到日子就好了",
      "Give you a job, and it's done by the date without a single reminder",
    ],
  ],
  劫财: [
    [
      "三句话，你就能让一个生人过来搭把手",
      "Three sentences from you, and a stranger is helping to carry the couch",
    ],
    ["场面越乱，你越知道先抓哪一头", "The bigger the mess, the clearer you see where to start"],
  ],
  食神: [
    ["几样剩菜到你手里，也能像一顿正经饭", "You can turn leftovers into a proper dinner"],
    [
      "你做东西不慌，在旁边看的人也跟着静下来",
      "You work without rushing, and people calm down just watching",
    ],
  ],
  伤官: [
    ["别人还在点头，你已经看出哪里不对", "While everyone's still nodding, you've seen what's wrong"],
    [
      "同一件事，你总有第二种说法，往往还更好笑",
      "You always have a second way of putting things, and it's usually the funnier one",
    ],
  ],
  偏财: [
    ["谁会修琴，谁有辆货车，你都记得", "You remember who can tune a piano and who owns a truck"],
    [
      "一件事还没有名字，你已经觉得它有意思",
      "You can tell that something's going to be interesting before it has a name",
    ],
  ],
  正财: [
    ["冰箱里还有几个鸡蛋，你不用打开也知道", "You know how many eggs are left without opening the fridge"],
    ["零零碎碎的东西，到你手里都派得上用场", "Odds and ends turn useful in your hands"],
  ],
  偏官: [
    ["时间越紧，你的脑子越清楚", "The closer the deadline, the clearer your head"],
    ["难开口的话，你能说得让人听进去", "You can say the hard thing in a way people can hear"],
  ],
  正官: [
    ["规矩从你嘴里说出来，大家愿意照着做", "When you explain a rule, people actually want to follow it"],
    [
      "你一坐下，乱哄哄的一桌人就知道谁先说了",
      "You sit down, and a noisy table knows whose turn it is to talk",
    ],
  ],
  偏印: [
    ["别人话说一半，你听得见没说的那一半", "People say half of it, and you hear the other half"],
    ["你迷上的冷门东西，过几年忽然就用上了", "The odd things you get hooked on turn out useful years later"],
  ],
  正印: [
    ["你教人的时候，没有人觉得自己笨", "When you teach, nobody feels stupid"],
    ["别人难过的时候，你知道哪会儿不用说话", "When someone's upset, you know when not to talk"],
  ],
};

export const talentEnds: readonly Pair[] = [
  ["你还以为人人都会", "you thought everyone could do that"],
  ["没有谁教过你", "nobody ever taught you that"],
  ["写简历的时候，你从来没想到写上这一条", "it has never made it onto your résumé"],
  ["朋友早就发现了，只是没说", "your friends noticed long ago and never mentioned it"],
  ["越不当回事，做得越好", "the less you think about it, the better it works"],
  ["随便问一个家里人，都知道", "ask anyone in your family"],
  ["小时候大概就有人说过", "somebody probably told you so when you were little"],
  ["换了工作、搬了家，你还是这样", "you've been like that through every move and every new job"],
];

/** `{naYin}` is what the year pillar sounds like. */
export const talentRoots: readonly Pair[] = [
  [
    "你出生那年的纳音是{naYin}，家里多半还有一个人也这样，只是你们从没聊起过",
    "Your birth year is called {naYin}, and there's probably someone else in the family who's like that; the two of you just never talked about it",
  ],
  [
    "年柱说的是来处，你的叫{naYin}，翻翻家里的老照片，会有一个人和你神情一样",
    "The year pillar tells where you come from, and yours is called {naYin}: look through the old family photos for a face with your expression",
  ],
  [
    "你那一届的同学，年命多半也是{naYin}，同一份本事，各人用在了不同的地方",
    "Most of your classmates have {naYin} for their year as well, and each of them found another use for it",
  ],
  [
    "{naYin}是你那一年的名字，小时候做起来停不下的那件事，就是线索",
    "Your year is called {naYin}, and for a clue, think of what you couldn't stop doing as a kid",
  ],
  [
    "{naYin}写在年柱上，意思是它来得很早，早到你不记得是什么时候会的",
    "With {naYin} over your year, it came to you early, so early that you don't remember learning it",
  ],
  [
    "古人管你那一年叫{naYin}，家里长辈看见你这样，会说出你像谁",
    "The old books call your year {naYin}, and an older relative could tell you who you got it from",
  ],
];

/** Short points, by kinship: peers, output, wealth, officers, resource. */
export const talentMarks: readonly (readonly Pair[])[] = [
  [
    ["单独做事更快", "Faster alone"],
    ["有对手更精神", "Better with a rival"],
  ],
  [
    ["写比说更动人", "Better on paper"],
    ["手比脑子先会", "Hands learn first"],
  ],
  [
    ["估数很准", "Guesses amounts well"],
    ["记得住谁爱吃什么", "Remembers everyone's order"],
  ],
  [
    ["临场不乱", "Calm on the day"],
    ["分得清轻重", "Knows what comes first"],
  ],
  [
    ["一本书读三遍", "Rereads favorite books"],
    ["记得住气味", "Remembers smells"],
  ],
];

/** `{month}` is the month pillar. */
export const talentNotes: readonly Pair[] = [
  [
    "{month}月给你的这一样，每周特意用一次，看看会发生什么。",
    "Once a week, use what {month} gave you on purpose and see what happens.",
  ],
  [
    "做起来不费劲、别人却来道谢的事，就是{month}月留下的记号。",
    "If it costs you nothing and people thank you anyway, that's the mark of {month}.",
  ],
  [
    "{month}月给的本事怕吵，手机放远一点，它就出来了。",
    "What {month} gave you is shy: leave your phone in another room, and out it comes.",
  ],
  [
    "别拿它去和谁比，{month}月给的东西，一比就不好玩了。",
    "Don't measure it against anyone; what {month} gave you stops being fun once you compare.",
  ],
  [
    "挑一个人，把{month}月给你的这一手教给他，你会发现自己懂得更多。",
    "Teach one person what {month} gave you, and you'll find out how much you know.",
  ],
  [
    "忘了自己擅长什么，就翻翻别人发来的“谢谢”，{month}月都在里面。",
    "If you forget what you're good at, scroll back through the thank-yous: {month} is all over them.",
  ],
];
