import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// "The track on which you run well", by the pattern of the chart; then the luck period one is in.

export const careerLines: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["有一块自己说了算的地盘，你做得最好", "You do your best work on a patch that's yours alone"],
    [
      "旁边坐个旗鼓相当的同伴，比上面有人盯着管用",
      "An equal beside you gets more out of you than a boss above you",
    ],
  ],
  劫财: [
    [
      "人多、天天不一样的地方，你反而不累",
      "Where it's crowded and no two days are alike, you don't get tired",
    ],
    ["和人搭伙你跑得快，只要谁做什么先说清楚", "You're fast in a team, as long as it's clear who does what"],
  ],
  食神: [
    [
      "你的活儿是磨出来的，第三遍总比第一遍好",
      "Your work gets better with every pass, and the third is the good one",
    ],
    [
      "一样手艺做熟了，比换三次工作更让你踏实",
      "One craft you know inside out suits you better than three new jobs",
    ],
  ],
  伤官: [
    ["规矩能商量的地方，你才待得住", "You stay where the rules are open to discussion"],
    [
      "给你题目，别给答案，你会交出没人想到的东西",
      "Give you the question without the answer, and you'll hand in something nobody expected",
    ],
  ],
  偏财: [
    [
      "在外面跑一天，比在办公室坐半天有精神",
      "A day out and about leaves you fresher than half a day at a desk",
    ],
    [
      "把两个早该认识的人凑到一起，是你最拿手的活",
      "Introducing two people who should have met long ago is what you do best",
    ],
  ],
  正财: [
    [
      "看得见进度你就有劲，哪怕只是划掉清单上的一行",
      "You need to see progress, even if it's only a line crossed off a list",
    ],
    ["项目拖得越长，大家越离不开你", "The longer a project runs, the more people depend on you"],
  ],
  偏官: [
    ["有难度、有期限，你才真的坐直了", "You sit up straight when something's hard and has a date on it"],
    ["别人绕着走的烂摊子，最后常常归你", "The mess that everyone walks around tends to end up with you"],
  ],
  正官: [
    [
      "规矩清楚、说话算数的地方，你做得安心",
      "You're at ease where the rules are clear and people keep their word",
    ],
    [
      "该你管的事，要先说明白是你管，你才放得开手",
      "If something's yours to run, you want that said out loud before you get going",
    ],
  ],
  偏印: [
    ["少有人懂的东西，你钻得进去", "You can get lost in a subject that few people understand"],
    ["给你一扇能关上的门，半天顶别人一天", "With a door you can close, you get a day's work done by noon"],
  ],
  正印: [
    [
      "带新人、理资料、定标准，你比谁都有耐心",
      "Teaching the new ones, sorting the files, setting the standard: nobody has more patience",
    ],
    [
      "你的位子不一定显眼，大家有事却先来问你",
      "Yours may not be the most visible job, but you're the one people come to with questions",
    ],
  ],
};

export const careerEnds: readonly Pair[] = [
  ["一天里最清醒的两个小时，别拿去回邮件", "don't spend the two clearest hours of your day on e-mail"],
  [
    "有一个肯说真话的同事，你就能做很久",
    "with one colleague who tells you the truth, you can go on for years",
  ],
  ["会一开多，你眼里的光就暗了", "too many meetings, and the light goes out of your eyes"],
  [
    "刚上手的头三个月，你总觉得自己不行",
    "in the first three months of anything new, you always think you're not up to it",
  ],
  ["写在纸上的计划，你真的会去做", "a plan you've put on paper is one you'll actually carry out"],
  ["忙完一阵，记得给自己放半天假", "after a busy stretch, give yourself an afternoon off"],
  ["有人问进度，你会先说还差什么", "asked how it's going, you start with what's missing"],
  ["下班路上，你还会在心里再过一遍", "on the way home you go over it all once more"],
];

/** `{from}` to `{to}` is the luck period `{luck}`. */
export const careerPeriods: readonly Pair[] = [
  [
    "{from}年到{to}年，你走在{luck}运里，与其开五个头，不如把一件事做透",
    "From {from} to {to} you're in your {luck} period, a time for doing one thing thoroughly rather than five by halves",
  ],
  [
    "{luck}运从{from}年走到{to}年，每年拍一张工作时的自己，十年后连起来看",
    "Your {luck} period runs from {from} to {to}: take one picture of yourself at work every year, and look at all ten in the end",
  ],
  [
    "到{to}年为止，你都在{luck}运里，想换跑道可以，别和搬家挤在同一个月",
    "You're in your {luck} period until {to}; change tracks if you like, only not in the same month as you move house",
  ],
  [
    "{from}年你进了{luck}运，想想那年前后，你做事的方式是不是变了一点",
    "Your {luck} period began in {from}; think back to that year and see if the way you work has changed a little",
  ],
  [
    "{from}年到{to}年归{luck}运管，和谁一起做，比做什么更要紧",
    "The years from {from} to {to} belong to {luck}, and whom you work with matters more than what you work on",
  ],
];

/** Where no luck period is known; `{year}` is the year pillar. */
export const careerYears: readonly Pair[] = [
  [
    "{year}年出生的你，第一份工作里学会的小习惯，到现在还在用",
    "You still have some small habit from your very first job, and that's typical of a {year} year",
  ],
  [
    "介绍自己的时候，{year}年出生的你总会漏掉一样本事，下次补上",
    "People born in a {year} year leave out one skill when they introduce themselves; next time, mention it",
  ],
  [
    "生在{year}年，别人提起你，先说你这个人，再说你做什么",
    "Born in a {year} year, you're someone people describe by what you're like, and only then by what you do",
  ],
  [
    "{year}年出生的人换了行，旧手艺也会跟着来",
    "When people born in a {year} year change fields, their old skills come along",
  ],
];

/** `{workSound}` is what the month pillar sounds like; the month stands for work. */
export const careerSounds: readonly Pair[] = [
  [
    "月柱管做事，你的叫{workSound}，到一个新地方，你先看窗户和桌子，再看别的",
    "The month pillar is about work, and yours is called {workSound}: in a new place you check the window and the desk before anything else",
  ],
  [
    "管做事的月柱，纳音是{workSound}，你挑工作，其实是在挑每天和谁吃午饭",
    "The pillar for work is called {workSound} in your chart, and when you choose a job you're really choosing whom to have lunch with",
  ],
  [
    "{workSound}落在管做事的月柱上，忙的时候你倒头就睡，闲下来才翻来覆去",
    "With {workSound} in the pillar for work, you sleep like a log when you're busy and toss and turn when you're not",
  ],
  [
    "月柱的纳音是{workSound}，你手上最好同时有两件事，一件急的，一件慢的",
    "Your pillar for work is called {workSound}, and it likes two things going at once, one urgent and one slow",
  ],
  [
    "月柱念作{workSound}，别人看见你做成了，你记得的是差点放弃的那个晚上",
    "Your pillar for work is called {workSound}: others see what you finished, and you remember the night you almost gave up",
  ],
];

export const careerMarks: readonly (readonly Pair[])[] = [
  [
    ["自己定节奏", "Sets the pace"],
    ["不怕重来", "Starts over easily"],
  ],
  [
    ["作品会说话", "Lets work speak"],
    ["点子先写下来", "Writes ideas down"],
  ],
  [
    ["看得懂成本", "Knows what things cost"],
    ["消息灵通", "Hears news early"],
  ],
  [
    ["扛得住期限", "Good with deadlines"],
    ["会分先后", "Gets the order right"],
  ],
  [
    ["学得进去", "Learns in depth"],
    ["资料齐全", "Has the papers ready"],
  ],
];

/** `{hour}` is the hour pillar, or the day pillar while the hour is unknown. */
export const careerNotes: readonly Pair[] = [
  [
    "跑道不用别人画，{hour}说的就是你每天走惯了的那条路。",
    "Nobody has to draw you a track: {hour} is about the path you take every day anyway.",
  ],
  [
    "{hour}提醒你一句：走得稳的人，最后都不算慢。",
    "A word from {hour}: steady people turn out not to be slow.",
  ],
  [
    "实在不想做的那天，出去走一圈，{hour}不会因此丢了方向。",
    "On a day when you can't face it, go for a walk; {hour} won't lose the way.",
  ],
  [
    "留一件只为高兴做的事，{hour}最喜欢的就是那一件。",
    "Keep one project that's only for fun; it's the one {hour} likes best.",
  ],
  [
    "{hour}的力气在后半程，第一个弯不用抢。",
    "The strength of {hour} is in the second half, so there's no need to win the first bend.",
  ],
  [
    "有人问你最近忙什么，别报进度，讲个小故事，{hour}很会讲。",
    "When someone asks what you're working on, skip the status report and tell a story; {hour} is good at them.",
  ],
];
