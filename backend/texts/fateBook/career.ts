import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// "The track on which you run well", by the pattern of the chart; then the luck period one is in.

export const careerLines: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["你适合有自己一块地盘的工作", "You do best with a patch of work that is your own"],
    ["同级的伙伴比上级更能推动你", "A partner beside you moves you more than anybody above"],
  ],
  劫财: [
    ["你适合人多、变化也多的地方", "You belong where there are many people and many changes"],
    ["合伙的事你跑得快，只要账分得清", "You are quick in partnership, as long as the sums are clear"],
  ],
  食神: [
    ["你适合慢慢磨出来的活儿", "You are made for work that gets better with rubbing"],
    [
      "把一样手艺做成招牌，比换三份工作更合算",
      "One craft made into a name serves you better than three changes of job",
    ],
  ],
  伤官: [
    ["你适合允许你改规矩的地方", "You need a place where the rules may be changed"],
    [
      "给你题目，不给你答案，你会交出最好的东西",
      "Give you the question without the answer, and you hand in your best",
    ],
  ],
  偏财: [
    ["你适合跑在外面、见不同的人", "You are at your best out of the office, among new people"],
    ["把不相干的两头接到一起，是你的本行", "Joining two ends that never met is your real trade"],
  ],
  正财: [
    ["你适合看得见进度的工作", "You like work whose progress can be seen"],
    ["越是要细水长流的项目，越离不开你", "The longer a project runs, the less it can do without you"],
  ],
  偏官: [
    ["你适合有难度、有期限的事", "Give you something hard with a date on it"],
    ["交给你收拾的摊子，往往就是你的机会", "The mess you are asked to clear up is often your chance"],
  ],
  正官: [
    ["你适合规矩清楚、说话算数的团队", "You thrive where rules are clear and words count"],
    ["职位不必高，但名分要正", "The title need not be grand, but it should be yours"],
  ],
  偏印: [
    ["你适合钻研一门少有人懂的学问", "You suit a subject that few people know"],
    ["给你一扇能关上的门，你的产出会翻倍", "A door that closes would double what you get done"],
  ],
  正印: [
    ["你适合需要耐心和信任的位置", "You suit places that run on patience and trust"],
    [
      "带新人、编资料、定标准，这些事你做得比谁都稳",
      "Teaching beginners, keeping records, setting standards: nobody is steadier",
    ],
  ],
};

export const careerEnds: readonly Pair[] = [
  ["上午最清醒的两个小时，留给它", "keep the two clearest hours of the morning for it"],
  ["跑得久，比跑得快要紧", "lasting matters more than speed"],
  ["起步慢一点，不影响后面", "a slow start costs nothing later on"],
  ["别让会议把时间吃光", "don't let meetings eat the day"],
  ["有一个肯说真话的同事就够了", "one colleague who tells you the truth is enough"],
  ["每半年抬头看一次路标", "look up at the signposts twice a year"],
  ["写下来的计划，比记在心里的走得远", "a plan on paper goes further than one in the head"],
  ["不用学别人的跑姿", "you need nobody else's stride"],
];

/** `{from}` to `{to}` is the luck period `{luck}`. */
export const careerPeriods: readonly Pair[] = [
  [
    "{from}年到{to}年走的是{luck}运，适合把摊子收成一张桌子，先做深",
    "From {from} to {to} you are in the {luck} period: make one table out of many stalls and go deep",
  ],
  [
    "{luck}这步运从{from}年走到{to}年，头几年铺路，后几年跑车",
    "The {luck} period lasts from {from} to {to}: pave the road in the first half and drive on it in the second",
  ],
  [
    "到{to}年为止，{luck}运都在背后，换跑道可以，别换得太勤",
    "Until {to} the {luck} period is behind you; change tracks if you like, but not too often",
  ],
  [
    "{from}年起的{luck}运，像一位只提问的老师，答案要你自己写",
    "The {luck} period that began in {from} is a teacher who only asks; the answers are yours to write",
  ],
  [
    "{luck}运管着{from}到{to}这十年，最划算的投入是一起做事的人",
    "The ten years from {from} to {to} belong to {luck}, and the best thing to invest in is whom you work with",
  ],
];

/** Where no luck period is known; `{year}` is the year pillar. */
export const careerYears: readonly Pair[] = [
  [
    "{year}年生的人，三十岁以后的路往往更直",
    "For those of a {year} year the road often gets straighter after thirty",
  ],
  [
    "{year}的底子耐用，适合一份能越做越顺手的工作",
    "What {year} gave you wears well, so look for work that gets easier with the years",
  ],
  ["生在{year}年，你的口碑会比简历先到", "Born in a {year} year, your name arrives before your résumé"],
  [
    "{year}年的人换行不吃亏，只要带着旧手艺去",
    "Somebody of a {year} year loses nothing by changing fields, if the old craft comes along",
  ],
];

/** `{workSound}` is what the month pillar sounds like; the month stands for work. */
export const careerSounds: readonly Pair[] = [
  [
    "月柱管着做事的地方，纳音{workSound}，进门先看光线和桌子，合适了再谈别的",
    "The month pillar looks after work, and yours sounds as {workSound}: check the light and the desk before anything else",
  ],
  [
    "月柱念作{workSound}，你挑的不是公司大小，是身边的人怎么说话",
    "Your month reads as {workSound}: you choose by how people talk, not by how large the place is",
  ],
  [
    "{workSound}落在月柱，忙的季节你反而睡得好",
    "With {workSound} in the month pillar, you sleep better in the busy season",
  ],
  [
    "月柱里有{workSound}，手上同时留两件事，一件紧的，一件慢的",
    "With {workSound} in the month pillar, keep two things going, one urgent and one slow",
  ],
  [
    "把{workSound}当成工牌背面的字：累了翻过来看一眼，想想当初为什么来",
    "Take {workSound} as the words on the back of your badge: turn it over when you are tired and remember why you came",
  ],
];

export const careerMarks: readonly (readonly Pair[])[] = [
  [
    ["自己定节奏", "Own pace"],
    ["不怕重来", "Begins again gladly"],
  ],
  [
    ["作品会说话", "Work speaks for you"],
    ["点子先写下来", "Writes ideas down first"],
  ],
  [
    ["看得懂成本", "Sees what things cost"],
    ["消息灵通", "Hears news early"],
  ],
  [
    ["扛得住期限", "Good with deadlines"],
    ["会分先后", "Puts things in order"],
  ],
  [
    ["学得进去", "Learns deeply"],
    ["资料齐全", "Has the papers ready"],
  ],
];

/** `{hour}` is the hour pillar, or the day pillar while the hour is unknown. */
export const careerNotes: readonly Pair[] = [
  [
    "跑道不是别人画的线，是{hour}两个字下面你踩熟的那条路。",
    "A track is not somebody's chalk line; it is the path you wore in yourself, and it begins under {hour}.",
  ],
  [
    "{hour}提醒你：走得稳的人，最后都不慢。",
    "{hour} is a reminder that steady walkers are never late in the end.",
  ],
  [
    "哪天不想跑了，就带着{hour}散散步，方向不会丢。",
    "On a day without running, go for a walk with your {hour}; the direction will keep.",
  ],
  [
    "给{hour}留一件只为自己做的事，工作会跟着变好。",
    "Leave {hour} one thing you do only for yourself, and the work will follow.",
  ],
  [
    "{hour}的力气在后半程，别在第一个弯道就用完。",
    "The strength of {hour} lies in the second half, so don't spend it on the first bend.",
  ],
  [
    "有人问你忙什么，用{hour}那份耐心，把它讲成一个故事。",
    "When somebody asks what you do, tell it as a story, with the patience of {hour}.",
  ],
];
