/*
 * Supplies the bilingual wording for a reading about a person's social rough edges, as plain
 * constants with no logic. Each entry pairs Chinese at index 0 with English at index 1, so an edit
 * to one side usually needs its match on the other. Two tables depend on lookup: `minefieldLines`
 * by branch character, four lines apiece, and `minefieldMarks` by position alone, so reordering
 * its five groups reassigns their meaning without a type error. `{facing}` and `{ally}` stay
 * literal until a caller replaces them, and both languages carry the same token. The `Pair` import
 * is type-only and leaves nothing at run time.
 */
import type { Pair } from "#/backend/texts/choose";

// "Where you step on other people's toes, and they on yours", by the branch of the day.

export const minefieldLines: Record<string, readonly Pair[]> = {
  子: [
    ["事情一多，你会忽然不回消息", "When it all gets to be too much, you stop answering texts"],
    [
      "别人的暗示你一听就懂，你的暗示也指望别人听懂",
      "You get hints right away, and you expect others to get yours",
    ],
    [
      "谁说过什么你都记得，吵架的时候就一句句搬出来",
      "You remember who said what, and in a fight you quote it",
    ],
    ["别人说得慢，你就替人家把话说完", "When people talk slowly, you finish their sentences"],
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
    [
      "你认准了一种做法，别人的好意也听不进去",
      "Once you have your way of doing it, even good advice bounces off",
    ],
    [
      "你闷头做完一大堆事，再怪别人没来帮",
      "You do all the work without a word and then resent that nobody helped",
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
    [
      "你看不惯就当场说，桌上有客人也一样",
      "When something's wrong you say so on the spot, guests or no guests",
    ],
    ["你替朋友出头，朋友其实只想算了", "You stand up for friends who'd rather let it go"],
  ],
  卯: [
    ["你不好意思说不，就先答应，再一直拖", "You hate to say no, so you say yes and then put it off"],
    ["一句重话，你能在心里放一整天", "One harsh word stays with you all day"],
    ["有意见你不当面说，转头告诉了第三个人", "You don't say it to the person's face, you tell somebody else"],
    [
      "闹了别扭你就躲着，一躲就是两个星期",
      "After a quarrel you keep out of sight, and that can last two weeks",
    ],
  ],
  辰: [
    [
      "你想把每个人都照顾到，最后自己先没了力气",
      "You try to look after everyone and are the first to run out of steam",
    ],
    ["你随口说了个“下周”，别人就真的在等", 'You say "next week" without thinking, and people actually wait'],
    [
      "你把小事讲得很大，听的人白紧张一场",
      "You make a small thing sound big and get everyone worried for nothing",
    ],
    [
      "你喜欢替大家安排，连中午吃什么都排好了",
      "You like to plan for everybody, right down to what's for lunch",
    ],
  ],
  巳: [
    [
      "你看穿了却不说，对方反而更不安",
      "You see right through people and say nothing, which makes them more nervous",
    ],
    ["问题还没问完，你心里已经有了答案", "You have your answer ready before the question is over"],
    [
      "你话里有话，听的人回到家还在猜",
      "You say one thing and mean two, and people are still guessing when they get home",
    ],
    ["你吃醋不承认，只是话忽然变少了", "You never admit to being jealous, you just go quiet"],
  ],
  午: [
    ["你一急，声音就比道理先到", "When you're in a hurry, your volume arrives before your reasons"],
    [
      "聚会上你和谁都好，第二天谁的电话都不想接",
      "At the party you love everyone, and the next day you won't pick up the phone",
    ],
    ["你说到兴头上，别人插不进一句", "Once you get going, nobody else gets a word in"],
    [
      "你热得快，凉得也快，别人还在原地等",
      "You're all for it and then you're not, and the others are still waiting where you left them",
    ],
  ],
  未: [
    [
      "你操心得细，连别人带没带伞都要问两遍",
      "You care down to the last detail and ask twice whether people have an umbrella",
    ],
    ["你嘴上说随便，其实早就选好了", `You say "I don't mind" when you've long since decided`],
    [
      "你帮忙不图谢，可真没人谢，你又难过",
      "You help without asking for thanks, and it hurts when none comes",
    ],
    [
      "两个人不说话，你替他们传话，越传越乱",
      "You carry messages between people who aren't speaking, and it only gets messier",
    ],
  ],
  申: [
    ["你玩笑开得快，有的人还没准备好笑", "You're quick with a joke, and not everyone's ready to laugh"],
    [
      "别人还在说他的计划，你已经在替他改了",
      "People are still explaining their plan, and you're already improving it",
    ],
    [
      "你什么都想试，约好的事常常临时改",
      "You want to try everything, so plans with you change at the last minute",
    ],
    [
      "别人来诉苦，你马上给出三个办法，人家其实只想有人听",
      "People pour out their hearts, and you hand them three solutions",
    ],
  ],
  酉: [
    [
      "一桌菜端上来，你先看见的是那个缺了口的盘子",
      "Dinner is served, and what you notice is the chipped plate",
    ],
    ["别人说错一个字，你忍不住要改过来", "Someone gets one word wrong, and you can't help correcting it"],
    ["你把话说得太准，准得别人没处躲", "You put things so precisely that there's nowhere to hide"],
    ["你夸人，后面总跟着一个“不过”", 'Your compliments come with a "but"'],
  ],
  戌: [
    ["你认定的人，别人说一句都不行", "Nobody gets to say a word against the people you've chosen"],
    [
      "争起对错来，你会忘了对方今天很累",
      "When it's about who's right, you forget that the other person has had a long day",
    ],
    ["你替人担心，担心着担心着就变成了教训", "You start out worried about people and end up lecturing them"],
    [
      "你把人分成自己人和外人，分好了就很难改",
      "You sort people into yours and the rest, and you're slow to revise the list",
    ],
  ],
  亥: [
    [
      "你心一软就答应了，回到家才觉得委屈",
      "You say yes out of kindness and feel put upon by the time you're home",
    ],
    ["你说“没事”的时候，往往就是有事", `When you say "it's nothing," it's usually something`],
    ["你把真话说得太软，对方根本没听出来", "You put the truth so gently that nobody gets it"],
    [
      "你一高兴约了三拨人，最后哪一拨都没陪好",
      "You make plans with three groups at once and don't do right by any of them",
    ],
  ],
};

/**
 * Tails for a sentence already begun: the English starts in lower case and neither language has
 * closing punctuation, so whoever joins the pieces adds the comma or full stop. No entry names a
 * habit; "it" and "this" point back to whatever was said before. For example, "When people talk
 * slowly, you finish their sentences" can be followed by "old friends are used to it, but new ones
 * need a word of warning". A new entry should stay just as general, since a tail that mentions
 * texting or jokes would clash with lines on other subjects. Printed alone, these have nothing to
 * refer to.
 */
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
  ["道歉你会，只是总要绕一个弯", "you do apologize, only in a roundabout way"],
  ["家里人已经学会先数到三", "your family has learned to count to three"],
  ["第二回碰上，大家心里就有数了", "the second time around, people know what's going on"],
  ["朋友拿这个打趣你，是因为喜欢你", "when friends tease you about it, it's because they like you"],
  ["真正在意你的人，早就看懂了", "the people who matter figured it out long ago"],
  ["到了新地方，头一个月最明显", "it shows most in your first month at a new place"],
];

/** `{facing}` is the day pillar that comes once in sixty days and stands against one's own. */
export const minefieldDays: readonly Pair[] = [
  [
    "每六十天有一个{facing}日，和你的日柱正好相对",
    "Every sixty days there's a {facing} day, the opposite of your own",
  ],
  ["日历上写着{facing}的那天，爱和你唱反调", "A {facing} day, one in sixty, likes to contradict you"],
  [
    "{facing}日和你的日柱面对面，六十天才碰上一回",
    "A {facing} day stands face to face with yours, once every sixty days",
  ],
  ["六十天里有一个{facing}日和你拧着来", "One day in sixty, {facing}, pulls the other way"],
];

/**
 * Advice written as fragments, with a lower-case English opening and no final stop in either
 * language, unlike `minefieldNotes`, whose entries bring their own period. Text placed in front
 * has to suit more than commands: "eat first and argue later" is an instruction, but "the
 * difficult talk can wait until tomorrow" is a statement, so a lead-in such as "remember to" would
 * break the second. Nothing here holds a placeholder, so entries can be used as they stand. The
 * two sides match in sense, not word for word: the Chinese counts to the third sentence of a
 * quarrel where the English counts to the third "but".
 */
export const minefieldCautions: readonly Pair[] = [
  ["话说短一点，误会也跟着短", "keep your sentences short, and misunderstandings stay short, too"],
  ["难谈的事，晚一天再谈也不迟", "the difficult talk can wait until tomorrow"],
  ["多听别人说，别急着回", "listen first and answer later"],
  ["先吃饭，再讲道理", "eat first and argue later"],
  [
    "关心的话容易说成命令，句尾加个“好不好”就行",
    "concern can come out as an order, so put a question mark at the end",
  ],
  ["收到让你生气的消息，隔一夜再回", "if a text annoys you, sleep on it before you answer"],
  ["早十分钟出门，省下一句抱歉", "leave ten minutes early and save yourself an apology"],
  ["玩笑先在心里讲一遍，再讲出来", "try out your jokes in your head first"],
  ["谁的语气不好，多半和你没关系", "if somebody snaps at you, it probably has nothing to do with you"],
  ["想劝别人改主意，先问问这主意是怎么来的", "before you change somebody's mind, ask what's in it"],
  ["能见面说的，就别打字", "what you can say in person, don't type"],
  ["谁先低头不要紧，先倒两杯水", "never mind who gives in first, just pour two glasses of water"],
  ["争到第三句，就去阳台上站一会儿", 'by the third "but," go and stand on the balcony for a minute'],
  ["答应别人之前，先翻一下日程", "check your calendar before you say yes"],
];

/** Short points, by kinship of what the chart holds most of. */
export const minefieldMarks: readonly (readonly Pair[])[] = [
  [
    ["怕被比较", "Hates being compared"],
    ["不爱欠人情", "Hates owing favors"],
    ["认错慢半拍", "Slow to apologize"],
    ["讨厌被安排", "Hates being managed"],
    ["输了不说话", "Goes quiet after losing"],
  ],
  [
    ["嘴比心快", "Speaks before thinking"],
    ["受不了敷衍", "Can't stand half answers"],
    ["玩笑收不住", "Jokes too long"],
    ["忍不住纠正", "Corrects people"],
    ["热得快，凉得快", "Loses interest fast"],
  ],
  [
    ["算得太清", "Keeps score"],
    ["答应得太多", "Says yes too often"],
    ["总想帮到底", "Helps too much"],
    ["催得太紧", "Rushes people"],
    ["爱替人做主", "Decides for others"],
  ],
  [
    ["对自己太严", "Hard on yourself"],
    ["把期待当要求", "Turns hopes into rules"],
    ["不肯喊累", 'Never says "I\'m tired"'],
    ["太在意评价", "Minds what people think"],
    ["规矩太多", "Has too many rules"],
  ],
  [
    ["想太久才开口", "Speaks up too late"],
    ["习惯先退一步", "Backs off first"],
    ["爱猜别人心思", "Guesses at motives"],
    ["回消息太慢", "Slow to text back"],
    ["旧话记得太牢", "Remembers old remarks"],
  ],
];

/** Moments in which one of the notes below helps. */
export const minefieldMoments: readonly Pair[] = [
  ["有话难开口的时候", "When there's something you find hard to say"],
  ["吵完架想和好的时候", "When you'd like to make up after a fight"],
  ["想听一句实话的时候", "When you want to hear the truth"],
  ["话说重了，心里过不去的时候", "When you've been too harsh and can't let it go"],
  ["分不清是谁不对的时候", "When you can't tell who was in the wrong"],
  ["家里人说什么你都想顶回去的时候", "When everything your family says makes you bristle"],
  ["等一个人的回音，等得心烦的时候", "When you're waiting for an answer and it's getting to you"],
  ["心里委屈又说不清楚的时候", "When you're hurt and can't explain why"],
  ["又想一个人扛着的时候", "When you're about to deal with it all by yourself again"],
  ["越解释越乱的时候", "When every explanation only makes it worse"],
  ["不想再装没事的时候", "When you're tired of pretending that it's nothing"],
];

/** `{ally}` is an animal of the year that goes well with the branch of the day. */
export const minefieldNotes: readonly Pair[] = [
  ["找个属{ally}的朋友走一段路。", "go for a walk with a friend born in a Year of the {ally}."],
  ["从头到尾说给属{ally}的朋友听。", "talk it through with a friend born in a Year of the {ally}."],
  [
    "和属{ally}的朋友吃顿饭，道理留到最后再讲。",
    "have dinner with a friend born in a Year of the {ally} and leave the arguments for dessert.",
  ],
  [
    "给属{ally}的朋友打个电话，先聊点别的。",
    "call a friend born in a Year of the {ally} and talk about something else first.",
  ],
  [
    "想想属{ally}的朋友会怎么说，多半说在点子上。",
    "imagine what a friend born in a Year of the {ally} would say, and you'll be close.",
  ],
  [
    "找属{ally}的人聊聊，老话说你们合得来。",
    "talk to somebody born in a Year of the {ally}, since tradition has it that you two get along.",
  ],
  [
    "去属{ally}的朋友家坐坐，人家多半会先问你吃了没有。",
    "drop in on a friend born in a Year of the {ally}, who'll probably ask first if you've eaten.",
  ],
  [
    "属{ally}的朋友一句话，顶你想一晚上。",
    "one sentence from a friend born in a Year of the {ally} is worth a whole night of thinking.",
  ],
  [
    "坐到属{ally}的朋友旁边去，不说话也行。",
    "go and sit with a friend born in a Year of the {ally}, even if neither of you talks.",
  ],
  [
    "给属{ally}的朋友写一条长消息，写完也许就不用发了。",
    "write a long message to a friend born in a Year of the {ally}, and maybe you won't need to send it.",
  ],
];
