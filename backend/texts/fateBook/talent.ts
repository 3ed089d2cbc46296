/*
 * Supplies the Chinese and English wording that tells a reader what they are good at without
 * knowing it; it is constant data with no logic of its own. Each pair holds the Chinese first and
 * the English second, so swapping the halves would show the wrong language. The pieces are cut to
 * be combined: an opening line chosen by ten god with a closing clause, a sentence on the year
 * pillar with a clause on the gift's origin, then short labels and a note. Slots in braces are
 * plain characters here and must be filled before a reader sees the text, so both halves of a pair
 * need the same spelling.
 */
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
    [
      "别人泄了气，你照样往前走，走着走着大家又跟上了",
      "When the others lose heart you keep going, and after a while they catch up",
    ],
    ["谁和你合得来，你见一面就知道", "You can tell your kind of people after one meeting"],
  ],
  劫财: [
    [
      "三句话，你就能让一个生人过来搭把手",
      "Three sentences from you, and a stranger is helping to carry the couch",
    ],
    ["场面越乱，你越知道先抓哪一头", "The bigger the mess, the clearer you see where to start"],
    ["搬家这样的苦差事，到你手里能变成一场热闹", "You can turn moving day into a party"],
    ["分蛋糕的时候，你切得谁都没话说", "You can cut a cake so that nobody complains about their piece"],
  ],
  食神: [
    ["几样剩菜到你手里，也能像一顿正经饭", "You can turn leftovers into a proper dinner"],
    [
      "你做东西不慌，在旁边看的人也跟着静下来",
      "You work without rushing, and people calm down just watching",
    ],
    ["汤里少了什么，你尝一口就说得出来", "You can taste what's missing from a soup"],
    ["小孩子和小动物，第一眼就肯亲近你", "Children and animals take to you at first sight"],
  ],
  伤官: [
    ["别人还在点头，你已经看出哪里不对", "While everyone's still nodding, you've seen what's wrong"],
    [
      "同一件事，你总有第二种说法，往往还更好笑",
      "You always have a second way of putting things, and it's usually the funnier one",
    ],
    ["谁的口音、谁的步子，你看一遍就学得像", "You can do anybody's voice and walk after seeing them once"],
    [
      "说明书讲不清的地方，你画一张图就明白了",
      "Where the manual gives up, you draw a picture, and everyone gets it",
    ],
  ],
  偏财: [
    ["谁会修琴，谁有辆货车，你都记得", "You remember who can tune a piano and who owns a truck"],
    [
      "一件事还没有名字，你已经觉得它有意思",
      "You can tell that something's going to be interesting before it has a name",
    ],
    [
      "到一个生地方，半天你就知道哪家面好吃",
      "Half a day in a strange town, and you know where the good noodles are",
    ],
    [
      "别人要扔的东西，你看一眼就知道谁用得上",
      "You look at what people are throwing out and know who could use it",
    ],
  ],
  正财: [
    ["冰箱里还有几个鸡蛋，你不用打开也知道", "You know how many eggs are left without opening the fridge"],
    ["零零碎碎的东西，到你手里都派得上用场", "Odds and ends turn useful in your hands"],
    [
      "你说两点到，就是两点到，连下雨堵车都算进去了",
      "You say two o'clock and it's two o'clock, traffic included",
    ],
    ["同一个行李箱，你能比别人多装三样", "You can fit three more things into a suitcase than anyone else"],
  ],
  偏官: [
    ["时间越紧，你的脑子越清楚", "The closer the deadline, the clearer your head"],
    ["难开口的话，你能说得让人听进去", "You can say the hard thing in a way people can hear"],
    [
      "漏水、停电、误了车，这种时候你反而最稳",
      "When there's a leak, a blackout or a missed train, you're the calm one",
    ],
    [
      "十件急事摆在面前，你一眼看得出先做哪件",
      "Faced with ten urgent things, you see at a glance which comes first",
    ],
  ],
  正官: [
    ["规矩从你嘴里说出来，大家愿意照着做", "When you explain a rule, people actually want to follow it"],
    [
      "你一坐下，乱哄哄的一桌人就知道谁先说了",
      "You sit down, and a noisy table knows whose turn it is to talk",
    ],
    [
      "钥匙、秘密、出门时的猫，别人都放心交给你",
      "People trust you with their keys, their secrets and their cat",
    ],
    ["一份乱糟糟的名单，你理完就能用", "Give you a list in a mess, and it comes back ready to use"],
  ],
  偏印: [
    ["别人话说一半，你听得见没说的那一半", "People say half of it, and you hear the other half"],
    ["你迷上的冷门东西，过几年忽然就用上了", "The odd things you get hooked on turn out useful years later"],
    [
      "多年前走过的一条巷子，你还说得出墙的颜色",
      "You can tell the color of the walls in a street you walked down years ago",
    ],
    [
      "别人觉得不相干的两件事，你看得出是同一件",
      "Where others see two separate things, you see that they're one and the same",
    ],
  ],
  正印: [
    ["你教人的时候，没有人觉得自己笨", "When you teach, nobody feels stupid"],
    ["别人难过的时候，你知道哪会儿不用说话", "When someone's upset, you know when not to talk"],
    [
      "谁怕黑、谁怕狗，你都记着，也从不拿来说笑",
      "You remember who's afraid of what, and you never make a joke of it",
    ],
    [
      "再难懂的东西，你也能讲得让奶奶点头",
      "You can explain the hardest thing so that your grandmother would nod",
    ],
  ],
};

/**
 * Second halves for `talentLines`: the English starts in lower case and neither language has a
 * closing full stop, because an end continues a sentence already begun. For example, "You can turn
 * leftovers into a proper dinner" can go on with "nobody ever taught you that". The list isn't
 * keyed by ten god, so a new end has to make sense after all forty lines, ten gods with four each.
 * That is why the entries say "it" or "that" and don't name a skill. An end about cooking would
 * suit the leftovers and clash with the line about keeping secrets.
 */
export const talentEnds: readonly Pair[] = [
  ["你还以为人人都会", "you thought everyone could do that"],
  ["没有谁教过你", "nobody ever taught you that"],
  ["写简历的时候，你从来没想到写上这一条", "it has never made it onto your résumé"],
  ["朋友早就发现了，只是没说", "your friends noticed long ago and never mentioned it"],
  ["越不当回事，做得越好", "the less you think about it, the better it works"],
  ["随便问一个家里人，都知道", "ask anyone in your family"],
  ["小时候大概就有人说过", "somebody probably told you so when you were little"],
  ["换了工作、搬了家，你还是这样", "you've been like that through every move and every new job"],
  ["累的时候你也做得到", "you can do it even when you're tired"],
  ["你管这叫“顺手”", "you'd call it no trouble at all"],
  ["一有这种事，大家先想到你", "when it's called for, people think of you first"],
  ["谁要是当面夸你这一点，你会不好意思", "if anyone mentions it, you get embarrassed"],
  ["你靠这个交到过不止一个朋友", "it has made you more than one friend"],
];

/** `{naYin}` is what the year pillar sounds like; then comes where the talent is from. */
export const yearSounds: readonly Pair[] = [
  ["你出生那年的纳音是{naYin}", "Your birth year is called {naYin}"],
  ["年柱说的是来处，你的叫{naYin}", "The year pillar tells where you come from, and yours is called {naYin}"],
  ["古人管你那一年叫{naYin}", "The old books call your year {naYin}"],
  [
    "{naYin}写在你的年柱上，年柱管的是早年",
    "You have {naYin} in the year pillar, which is about your early days",
  ],
];

/**
 * Second halves for `yearSounds`, which opens the sentence and carries the `{naYin}` slot; there
 * is no slot in this list. The clauses look back to family, classmates and childhood, in keeping
 * with a year pillar that stands for origins and early days. So "Your birth year is called
 * {naYin}" can lead to "an older relative could tell you who you got this from". Four openings and
 * twelve traces give 48 combinations, and each has to read well. Keep the English in lower case
 * and leave off the final full stop: Chinese has no capitals, so a slip shows only in the English
 * half.
 */
export const talentTraces: readonly Pair[] = [
  [
    "家里多半还有一个人也这样，只是你们从没聊起过",
    "there's probably someone else in the family who's like that, only the two of you never talked about it",
  ],
  [
    "翻翻家里的老照片，会有一个人和你神情一样",
    "look through the old family photos for a face with your expression",
  ],
  [
    "你那一届的同学也分到了这份本事，各人用在了不同的地方",
    "your classmates were given the same gift, and each of them found another use for it",
  ],
  ["小时候做起来停不下的那件事，就是线索", "for a clue, think of what you couldn't stop doing as a kid"],
  [
    "这份本事来得很早，早到你不记得是什么时候会的",
    "this gift came so early that you don't remember learning it",
  ],
  ["家里长辈看见你这样，会说出你像谁", "an older relative could tell you who you got this from"],
  ["你最早的那几本练习簿里，已经有它的影子", "you'd find traces of it in your first school notebooks"],
  [
    "第一次靠它帮上忙的时候，你大概还没有桌子高",
    "the first time this helped somebody, you were hardly taller than the table",
  ],
  [
    "问问一起长大的朋友，会听到一件你自己忘了的事",
    "ask someone you grew up with, and you'll hear a story you've forgotten",
  ],
  [
    "当年为它挨过的那顿说，现在听着像夸奖",
    "what you were scolded for back then sounds like a compliment today",
  ],
  ["家里人聚在一起讲故事，总有一段和它有关", "whenever your family tells stories, one of them is about this"],
  ["陪小孩子玩的时候，它会自己跑出来", "it comes out by itself when you play with children"],
];

/** Short points, by kinship: peers, output, wealth, officers, resource. */
export const talentMarks: readonly (readonly Pair[])[] = [
  [
    ["单独做事更快", "Faster alone"],
    ["有对手更精神", "Better with a rival"],
    ["自己找得到路", "Finds the way alone"],
    ["开头不用人推", "Needs no push"],
    ["说到做到", "Follows through"],
  ],
  [
    ["写比说更动人", "Better on paper"],
    ["手比脑子先会", "Hands learn first"],
    ["会起名字", "Good with names"],
    ["讲故事会停顿", "Tells a good story"],
    ["随手画得像", "Sketches well"],
  ],
  [
    ["估数很准", "Guesses amounts well"],
    ["记得住谁爱吃什么", "Remembers everyone's order"],
    ["看得出手艺", "Spots good work"],
    ["认路很快", "Learns streets fast"],
    ["会挑礼物", "Picks good presents"],
  ],
  [
    ["临场不乱", "Calm on the day"],
    ["分得清轻重", "Knows what comes first"],
    ["说得清步骤", "Explains step by step"],
    ["时间掐得准", "Right on time"],
    ["站得住场", "Steady on stage"],
  ],
  [
    ["一本书读三遍", "Rereads favorite books"],
    ["记得住气味", "Remembers smells"],
    ["听得进长故事", "Listens to the end"],
    ["会问问题", "Asks good questions"],
    ["记得住梦", "Remembers dreams"],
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
  [
    "下次有人问“你怎么做到的”，别说是运气，{month}月不爱听。",
    "Next time somebody asks how you did it, don't say it was luck; {month} doesn't like to hear that.",
  ],
  [
    "找一个下午，只做{month}月给你的这一样，不拍照，也不发出去。",
    "Keep one afternoon for what {month} gave you, and don't take a single picture of it.",
  ],
  [
    "{month}月给你的东西会打瞌睡，很久没用，就拿件小事叫醒它。",
    "What {month} gave you dozes off when it isn't used, so wake it with something small.",
  ],
  [
    "把它用在一件没有用处的事上，{month}月会玩得很开心。",
    "Use it for something completely useless, and {month} will have a wonderful time.",
  ],
  [
    "问问最近夸过你的人，夸的到底是哪一点，多半绕不开{month}月。",
    "Ask the last person who praised you what exactly they meant, and you'll probably end up at {month}.",
  ],
  [
    "写下三件让你忘了时间的事，里面总有一件是{month}月给的。",
    "Write down three things that make you forget the time; at least one of them comes from {month}.",
  ],
  [
    "做砸一次不算数，{month}月给的，第二天还在。",
    "One flop doesn't count: what {month} gave you is still there the next day.",
  ],
  [
    "{month}月给你的这一手，忙乱的时候看不见，在厨房里、在路上，倒常常露面。",
    "What {month} gave you hides when things get hectic and turns up in the kitchen or on a walk.",
  ],
  [
    "别人来求你帮的忙，十件有七件是同一类，{month}月就写在那里。",
    "Most of the favors people ask of you are of one kind, and that's where {month} shows.",
  ],
  [
    "想把它练得更好，就找个朋友一起练，{month}月喜欢有伴。",
    "To get better at it, practice with a friend; {month} likes company.",
  ],
  [
    "小孩子缠着你再来一次的那件事，大人也想看，{month}月不收门票。",
    "Whatever children beg you to do again, grown-ups would like to see, too, and {month} doesn't charge admission.",
  ],
  [
    "给它起个名字吧，{month}月的本事，叫得出名字就更好用。",
    "Give it a name: what {month} gave you is easier to use once you can call it.",
  ],
];
