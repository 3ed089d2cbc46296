import type { Pair } from "#/backend/texts/choose";

// "Where you step on other people's toes, and they on yours", by the branch of the day.

export const minefieldLines: Record<string, readonly Pair[]> = {
  子: [
    ["事情一多，你会忽然不回消息", "When there is too much going on, you stop answering messages"],
    ["你听得懂暗示，就以为别人也该听得懂", "You understand a hint and expect others to do the same"],
  ],
  丑: [
    [
      "你把不高兴收进抽屉，过三个月才拿出来",
      "You put a grievance in a drawer and take it out three months later",
    ],
    [
      "别人道了歉，你嘴上说好，脚还站在原地",
      "You accept an apology with words while your feet stay where they were",
    ],
  ],
  寅: [
    ["你嫌人慢的时候，脚会先走出去", "When someone is slow, your feet leave before you do"],
    ["被人安排的那一刻，你的脸就先关上了", "The moment somebody arranges things for you, your face closes"],
  ],
  卯: [
    ["你不爱说不，于是答应了又拖着", "You don't like to say no, so you say yes and put it off"],
    ["一句重话，你能在心里放一整天", "One harsh word can stay with you all day"],
  ],
  辰: [
    ["你想把每个人都照顾到，结果自己先累倒", "You want to look after everyone and are the first to wear out"],
    ["你把话说得很大，别人却只记住了那个时间", "You promise in broad strokes, and people remember the date"],
  ],
  巳: [
    ["你看穿了不说，对方反而更不安", "You see through people and say nothing, which worries them more"],
    ["问题还没问完，你已经在心里给了答案", "You have answered in your head before the question is over"],
  ],
  午: [
    ["你急起来，声音会比道理先到", "When you are in a hurry, your voice arrives before your reasons"],
    [
      "热闹时你谁都好，散场后谁都不想见",
      "At the party you like everyone, and afterward you want to see nobody",
    ],
  ],
  未: [
    ["你操心太细，被照顾的人有时会喘不过气", "You care in such detail that it can be hard to breathe"],
    ["你嘴上说随便，其实早就选好了", "You say you don't mind and have long since chosen"],
  ],
  申: [
    ["你玩笑开得快，有的人还没准备好笑", "Your jokes are quick, and not everybody is ready to laugh"],
    ["你一边听人说话，一边在想更好的办法", "While people talk, you are already improving their plan"],
  ],
  酉: [
    ["你一眼看见的总是那点瑕疵", "The first thing you see is the flaw"],
    ["你改别人的句子，改得对，但人家没请你改", "You correct a sentence, and rightly, but nobody had asked"],
  ],
  戌: [
    ["你认定的人，别人说一句都不行", "Once you are loyal to someone, nobody may say a word against them"],
    [
      "讲到对错，你会忘了对方今天很累",
      "When it comes to right and wrong, you forget that the other one had a long day",
    ],
  ],
  亥: [
    ["你心软答应下来，回头又觉得委屈", "Kindness says yes for you, and later you feel put upon"],
    ["你说没事的时候，往往就是有事", "When you say it's nothing, it is usually something"],
  ],
};

export const minefieldEnds: readonly Pair[] = [
  ["先说一句“等我一会儿”，就过去了", 'a simple "give me a minute" gets you past it'],
  ["熟人都懂，新认识的人会吓一跳", "old friends know it, new ones are startled"],
  ["发现的那一刻停一停，味道就变了", "notice it, pause, and the taste of the moment changes"],
  ["这种话写在便条上，比当面说容易", "such things are easier on a note than face to face"],
  ["换个时间再谈，两个人都好说话", "at another hour both sides are easier to talk to"],
  ["坦白讲出来，反而显得可爱", "admitted openly, it is almost charming"],
  ["笑一笑承认了，多半没人会怪你", "admit it with a smile, and hardly anyone will mind"],
  ["知道的人，会在门口等你一下", "those who know will wait for you at the door"],
];

/** `{facing}` is the day pillar that comes once in sixty days and stands against one's own. */
export const minefieldDays: readonly Pair[] = [
  [
    "每六十天会轮到一个{facing}日，那天把话说短一点，少走一圈弯路",
    "Once in sixty days comes a {facing} day: shorter sentences save a detour",
  ],
  [
    "日历上看到{facing}，就把难谈的事往后挪一天",
    "When the calendar says {facing}, move the hard talk to the day after",
  ],
  [
    "{facing}日和你的日柱正面相对，适合听，不急着回",
    "A {facing} day looks your own straight in the eye: good for listening, less so for answering back",
  ],
  ["碰上{facing}日，先吃饭，再讲道理", "On a {facing} day, eat first and argue later"],
  [
    "{facing}日容易把关心说成命令，留意一下句尾",
    "On a {facing} day care can come out as an order, so listen to the end of your sentences",
  ],
  [
    "等{facing}日过去，再看一遍那条让你生气的消息",
    "Let the {facing} day pass and then read that annoying message again",
  ],
];

/** Short points, by kinship of what the chart holds most of. */
export const minefieldMarks: readonly (readonly Pair[])[] = [
  [
    ["怕被比较", "Dislikes comparisons"],
    ["不爱欠人情", "Hates owing favors"],
  ],
  [
    ["嘴比心快", "Tongue before heart"],
    ["受不了敷衍", "Can't bear half answers"],
  ],
  [
    ["算得太清", "Counts too exactly"],
    ["答应得太多", "Says yes too often"],
  ],
  [
    ["对自己太严", "Too strict with yourself"],
    ["把期待当要求", "Turns hopes into rules"],
  ],
  [
    ["想太久才开口", "Speaks too late"],
    ["习惯先退一步", "Steps back first"],
  ],
];

/** `{ally}` is an animal of the year that goes well with the branch of the day. */
export const minefieldNotes: readonly Pair[] = [
  [
    "身边若有属{ally}的朋友，难开口时先跟他们练一遍。",
    "If you have a friend born in a year of the {ally}, rehearse the hard talk there.",
  ],
  [
    "属{ally}的人多半不往心里去，可以放心说实话。",
    "People of the {ally} rarely take offense, so you can be frank.",
  ],
  [
    "雷区不是墙，是路牌，属{ally}的朋友会替你念出来。",
    "A sore point is a road sign, not a wall, and a friend of the {ally} will read it out to you.",
  ],
  [
    "吵完架想和好，找个属{ally}的人坐中间。",
    "To make up after a quarrel, seat somebody of the {ally} in the middle.",
  ],
  [
    "你让着别人的地方，属{ally}的人会让着你。",
    "Where you give way to others, people of the {ally} give way to you.",
  ],
  [
    "和属{ally}的人说话，你的声音会自己低下来。",
    "Your voice drops by itself when you talk to somebody of the {ally}.",
  ],
];
