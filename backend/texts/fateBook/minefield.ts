import type { Pair } from "#/backend/texts/choose";

// "Where you step on other people's toes, and they on yours", by the branch of the day.

export const minefieldLines: Record<string, readonly Pair[]> = {
  子: [
    ["事情一多，你会忽然不回消息", "When it all gets to be too much, you stop answering texts"],
    [
      "别人的暗示你一听就懂，你的暗示也指望别人听懂",
      "You get hints right away, and you expect others to get yours",
    ],
  ],
  丑: [
    [
      "不高兴你当时不说，过了三个月，连日期都记得",
      "When you're hurt you say nothing, and three months later you still know the date",
    ],
    [
      "别人道了歉，你嘴上说没事，心里还没过去",
      "You tell people their apology is accepted while you're still not over it",
    ],
  ],
  寅: [
    [
      "别人走得慢，你已经在下一个路口等着了",
      "While others take their time, you're already waiting at the next corner",
    ],
    [
      "谁要是替你做了主，你的脸当场就沉下来",
      "The moment someone decides for you, your face shuts like a door",
    ],
  ],
  卯: [
    ["你不好意思说不，就先答应，再一直拖", "You hate to say no, so you say yes and then put it off"],
    ["一句重话，你能在心里放一整天", "One harsh word stays with you all day"],
  ],
  辰: [
    [
      "你想把每个人都照顾到，最后自己先没了力气",
      "You try to look after everyone and are the first to run out of steam",
    ],
    ["你随口说了个“下周”，别人就真的在等", 'You say "next week" without thinking, and people actually wait'],
  ],
  巳: [
    [
      "你看穿了却不说，对方反而更不安",
      "You see right through people and say nothing, which makes them more nervous",
    ],
    ["问题还没问完，你心里已经有了答案", "You have your answer ready before the question is over"],
  ],
  午: [
    ["你一急，声音就比道理先到", "When you're in a hurry, your volume arrives before your reasons"],
    [
      "聚会上你和谁都好，第二天谁的电话都不想接",
      "At the party you love everyone, and the next day you won't pick up the phone",
    ],
  ],
  未: [
    [
      "你操心得细，连别人带没带伞都要问两遍",
      "You care down to the last detail and ask twice whether people have an umbrella",
    ],
    ["你嘴上说随便，其实早就选好了", `You say "I don't mind" when you've long since decided`],
  ],
  申: [
    ["你玩笑开得快，有的人还没准备好笑", "You're quick with a joke, and not everyone's ready to laugh"],
    [
      "别人还在说他的计划，你已经在替他改了",
      "People are still explaining their plan, and you're already improving it",
    ],
  ],
  酉: [
    [
      "一桌菜端上来，你先看见的是那个缺了口的盘子",
      "Dinner is served, and what you notice is the chipped plate",
    ],
    ["别人说错一个字，你忍不住要改过来", "Someone gets one word wrong, and you can't help correcting it"],
  ],
  戌: [
    ["你认定的人，别人说一句都不行", "Nobody gets to say a word against the people you've chosen"],
    [
      "争起对错来，你会忘了对方今天很累",
      "When it's about who's right, you forget that the other person has had a long day",
    ],
  ],
  亥: [
    [
      "你心一软就答应了，回到家才觉得委屈",
      "You say yes out of kindness and feel put upon by the time you're home",
    ],
    ["你说“没事”的时候，往往就是有事", `When you say "it's nothing," it's usually something`],
  ],
};

export const minefieldEnds: readonly Pair[] = [
  [
    "老朋友早就习惯了，新朋友还得你解释一句",
    "old friends are used to it, but new ones need a word of warning",
  ],
  ["越亲近的人，碰上的越多", "the closer people are to you, the more they get of it"],
  ["你自己往往第二天才发现", "you usually don't notice until the next day"],
  ["说破了，大家笑一笑也就过去了", "once somebody says it out loud, everyone can laugh about it"],
  ["没吃饭、没睡好的时候，尤其明显", "it shows most when you're hungry or short on sleep"],
  ["当场承认，比事后解释省力", "admitting it on the spot is easier than explaining it later"],
  ["偏偏别人这样对你，你最受不了", "when others do it to you, you can't stand it"],
  ["你不是存心的，对方却不一定知道", "you don't mean anything by it, but the other person can't know that"],
];

/** `{facing}` is the day pillar that comes once in sixty days and stands against one's own. */
export const minefieldDays: readonly Pair[] = [
  [
    "每六十天有一个{facing}日，和你的日柱正好相对，那天话说短一点，误会也跟着短",
    "Every sixty days there's a {facing} day, the opposite of your own: keep your sentences short, and misunderstandings stay short, too",
  ],
  [
    "日历上写着{facing}的那天和你唱反调，难谈的事，晚一天再谈也不迟",
    "A {facing} day likes to contradict you, so the difficult talk can wait until tomorrow",
  ],
  [
    "{facing}日和你的日柱面对面，多听别人说，别急着回",
    "A {facing} day stands face to face with yours, which makes it better for listening than for answering back",
  ],
  [
    "六十天里有一个{facing}日和你拧着来，先吃饭，再讲道理",
    "One day in sixty, {facing}, pulls the other way: eat first and argue later",
  ],
  [
    "{facing}日和你相对，关心的话容易说成命令，句尾加个“好不好”就行",
    "On a {facing} day, the opposite of yours, concern can come out as an order, so put a question mark at the end",
  ],
  [
    "要是在{facing}日收到一条让你生气的消息，隔一夜再回",
    "If a text annoys you on a {facing} day, the opposite of your own, sleep on it before you answer",
  ],
];

/** Short points, by kinship of what the chart holds most of. */
export const minefieldMarks: readonly (readonly Pair[])[] = [
  [
    ["怕被比较", "Hates being compared"],
    ["不爱欠人情", "Hates owing favors"],
  ],
  [
    ["嘴比心快", "Speaks before thinking"],
    ["受不了敷衍", "Can't stand half answers"],
  ],
  [
    ["算得太清", "Keeps score"],
    ["答应得太多", "Says yes too often"],
  ],
  [
    ["对自己太严", "Hard on yourself"],
    ["把期待当要求", "Turns hopes into rules"],
  ],
  [
    ["想太久才开口", "Speaks up too late"],
    ["习惯先退一步", "Backs off first"],
  ],
];

/** `{ally}` is an animal of the year that goes well with the branch of the day. */
export const minefieldNotes: readonly Pair[] = [
  [
    "难开口的话，先找属{ally}的朋友练一遍。",
    "Practice the difficult conversation on a friend born in a Year of the {ally}.",
  ],
  [
    "老话说属{ally}的人和你合得来，想听实话，就去问他们。",
    "Tradition has it that you get along with people born in a Year of the {ally}, so ask them when you want the truth.",
  ],
  [
    "吵完架想和好，吃饭时再请一位属{ally}的朋友，有些话就不用解释了。",
    "To make up after a fight, ask a friend born in a Year of the {ally} to join you for dinner, and there'll be less to explain.",
  ],
  [
    "数一数身边属{ally}的朋友，在他们面前，你大概最不用装。",
    "Count your friends born in a Year of the {ally}: they're probably the ones you never have to pretend with.",
  ],
  [
    "你发脾气的时候，属{ally}的朋友多半会先问你吃了没有。",
    "When you lose your temper, a friend born in a Year of the {ally} is likely to ask if you've eaten.",
  ],
  [
    "有些话家里人说，你会顶回去，换成属{ally}的朋友说，你就听了。",
    "Some things make you bristle when family says them, and you'll take them from a friend born in a Year of the {ally}.",
  ],
];
