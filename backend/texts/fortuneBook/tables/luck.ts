/*
 * Supplies the sentences that place a year inside a ten-year luck period, again as pairs of
 * Chinese and English. Some texts depend on where the year falls in the period (first, last or
 * between), others on the KinGroup of the year, of the period, or of both together. The first
 * three tables are templates with slots such as {luck}, {nth} and {tie}; the three after them are
 * finished sentences. In yearsInLuck the order of the keys matters: [peers][resource] is a peers
 * year in a resource period, about trying without your teachers, while [resource][peers] speaks of
 * being looked after along with your friends. Swapping them still compiles.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/** In the year's summary, when a luck period begins or ends with it. */
export const turnsOfLuck: Record<"grown" | "old", Record<"first" | "last" | "lastWithPlans", Pair>> = {
  grown: {
    first: [
      "这也是{luck}运的头一年，十年还长，第一步小一点没关系。",
      "It's also the first year of your {luck} period. You have ten years for it, so the first step can be a small one.",
    ],
    last: [
      "这也是{luck}运的最后一年，先把旧的收好，新的留给{nextYear}年。",
      "It's also the last year of your {luck} period: finish what's old, and leave the new for {nextYear}.",
    ],
    lastWithPlans: [
      "这也是{luck}运的最后一年，新开的事开小一点，好带进{nextYear}年。",
      "It's also the last year of your {luck} period. Keep what you begin small enough to take along into {nextYear}.",
    ],
  },
  old: {
    first: [
      "这也是{luck}运的头一年，日子换了个节奏，慢慢习惯。",
      "It's also the first year of your {luck} period. Things may move at a different pace, so take your time.",
    ],
    last: [
      "这也是{luck}运的最后一年，搁了很久的事，挑一样了了它。",
      "It's also the last year of your {luck} period, so settle one thing that's been lying around for years.",
    ],
    lastWithPlans: [
      "这也是{luck}运的最后一年，想做的小事，别等到{nextYear}年。",
      "It's also the last year of your {luck} period. If there's something small you'd like to do, don't wait for {nextYear}.",
    ],
  },
};

/** Which year of its luck period this is. */
export const placesInLuck: Record<"any" | "last" | "young", Pair> = {
  any: ["{pair}年是{luck}运的第{nth}年。", "This is the {nth} year of your {luck} period."],
  last: ["{pair}年是{luck}运的第十年。", "This is the tenth and last year of {luck}."],
  young: [
    "老历法给每十年取一个名字，你现在这十年叫{luck}，今年是第{nth}年。",
    "The old calendar gives every ten years a name. Yours is called {luck} now, and this is its {nth} year.",
  ],
};

/** The year's group, then that of the luck period. */
export const yearsInLuck: Record<KinGroup, Record<KinGroup, Pair>> = {
  peers: {
    peers: [
      "{tie}：身边的人越来越像你，主意也像。要紧的事，找一个和你不一样的人问问。",
      "{tie}, and the people around you think more and more like you. For anything important, ask somebody who doesn't.",
    ],
    output: [
      "{tie}：这十年练的手艺，有人陪着长得快。找个伴，一起做一件。",
      "{tie}: the skill these ten years are about grows faster in company. Make one thing together with somebody.",
    ],
    wealth: [
      "{tie}：这十年适合攒东西，今年有人想分一点。先把自己的那份放好，再大方。",
      "{tie}: these ten years are for building something up, and this year somebody would like a share. Put your own part somewhere safe, and then be generous.",
    ],
    officer: [
      "{tie}：这十年对你要求高，好在今年有人一起扛。派到你头上的，分一半出去。",
      "{tie}. These ten years ask a lot of you, and this year you have company. Pass on half of what lands on your desk.",
    ],
    resource: [
      "{tie}：这十年有人教你，今年可以离了人自己试。挑一样会了的，从头到尾做一回。",
      "{tie}. In these ten years people teach you, and this year you can try without them. Take one thing you know, and do it from beginning to end.",
    ],
  },
  output: {
    peers: [
      "{tie}：这十年身边不缺人，今年他们愿意看你做的东西。做好一件，先拿给他们看。",
      "{tie}: these ten years bring company, and this year your friends would like to see what you make. Show them first.",
    ],
    output: [
      "{tie}：主意加倍，一天还是那么长。留一个做完，别的记在本子上。",
      "{tie}. You have twice the ideas, and the day hasn't grown. Finish one of them, and keep the others in a notebook.",
    ],
    wealth: [
      "{tie}：这十年要办的实事多，今年你有主意。挑最费劲的那件，换个省力的做法。",
      "{tie}. These ten years are full of practical things, and this year you have ideas. Take the most tiresome one, and find an easier way to do it.",
    ],
    officer: [
      "{tie}：这十年规矩多，今年你看得出哪条该改。带着改法去说，别只带着气。",
      "{tie}. These ten years come with a lot of rules, and this year you can see which one is silly. Bring a better one along when you say so.",
    ],
    resource: [
      "{tie}：这十年听得多、看得多，今年手痒了。先照学来的做一遍，再改成自己的。",
      "{tie}. In these ten years you take in a lot, and this year you'd like to make something. Do it the way you were taught, once, and then do it your way.",
    ],
  },
  wealth: {
    peers: [
      "{tie}：今年的机会，身边的人也看见了。先说好怎么分，再一起动手。",
      "{tie}: this year's chances are there for your friends to see, too. Agree on the shares, and then go after one together.",
    ],
    output: [
      "{tie}：这十年适合练手艺，今年有人肯为它付钱。有人问价，就说一个数。",
      "{tie}: these ten years are for a skill, and this year people are ready to pay for it. When they ask what it costs, name a price.",
    ],
    wealth: [
      "{tie}：要照管的又多一层。进来一件新的，就交出去一件旧的。",
      "{tie}, which makes one more layer of things to look after. For each new one that comes in, let an old one go.",
    ],
    officer: [
      "{tie}：今年做成的事，会变成明年的责任。接下以前问清楚：加了活，加不加人手？",
      "{tie}: whatever you do well this year, you'll be asked to do again. Find out first if there'll be somebody to help.",
    ],
    resource: [
      "{tie}：今年事情多，最先被挤掉的是读书和休息，这十年最养你的偏偏是它们。每周先把这两样排进去。",
      "{tie}. You're busy this year, and the first things to go are reading and rest, which is what these ten years live on. Put them in the calendar before anything else.",
    ],
  },
  officer: {
    peers: [
      "{tie}：这十年多半你自己说了算，今年有人来管。先照着做一个月，再说哪里不行。",
      "{tie}. In these ten years you're mostly your own boss, and this year somebody has rules. Try them for a month before you argue.",
    ],
    output: [
      "{tie}：今年要求多，你手上的本事正好挡一挡。做得出来的，就少解释。",
      "{tie}: people want a lot this year, and your skill is the best answer. Show them, and explain less.",
    ],
    wealth: [
      "{tie}：这十年归你管的事，今年有人来问结果。账目和进度，先理出一页来。",
      "{tie}: somebody will want to know how things stand with all you look after. Have one page ready, with the numbers on it.",
    ],
    officer: [
      "{tie}：期限挨着期限。一次只答应一件，日子往后多要三天。",
      "{tie}, and one deadline sits on top of the other. Promise one thing at a time, and ask for three days more.",
    ],
    resource: [
      "{tie}：今年的难处，会逼着你学会一样本事。学会了记下来，后面几年用得着。",
      "{tie}: what's hard this year makes you learn something. Write down how you did it, because you'll need it again.",
    ],
  },
  resource: {
    peers: [
      "{tie}：今年有人照应你，也照应你身边的人。得了好处，分一点出去。",
      "{tie}, and somebody is looking after you and your friends as well. When something good comes of it, pass some on.",
    ],
    output: [
      "{tie}：你有一套自己摸出来的做法，今年请内行看一遍。改一两处，后面省好多力气。",
      "{tie}: you have your own way of doing things. Let an expert look at it once this year. One or two changes will save you a lot of work.",
    ],
    wealth: [
      "{tie}：你想学点东西，这十年的杂事却不让路。每周砍掉一件，换两个钟头。",
      "{tie}. You'd like to learn something, and these ten years keep you busy with other things. Cut one chore a week, and you have two hours.",
    ],
    officer: [
      "{tie}：对你最严的那个人，今年也许肯教你。想问很久的那句话，去问。",
      "{tie}: whoever's strictest with you may turn out to be a good teacher this year. Ask the question you've been carrying around.",
    ],
    resource: [
      "{tie}：人人肯教你，听多了反而不动。听完一位，先做一步，再听下一位。",
      "{tie}, so there's more advice than you can use. Listen to one person, take one step, and then listen to the next.",
    ],
  },
};

/**
 * Looks back over the whole period, so the key that fits is the group of the luck period and not
 * that of the year. Take an output year that closes a wealth period: the wealth entry speaks of
 * settling old promises before the next ten years, which suits it, while the output entry would
 * praise ten years of making things that the reader didn't have. Both groups have the same type,
 * so the compiler won't notice the wrong one. There are no slots to fill, and the wording holds
 * only in a tenth year, since it takes the decade as nearly over.
 */
export const lastYearOfLuck: Record<KinGroup, Pair> = {
  peers: [
    "十年里走散的朋友，挑一位，见一面。",
    "Choose one friend you've lost in these ten years, and go and see them.",
  ],
  output: [
    "十年里做的东西，挑最好的一件留着。",
    "Of all you've made in these ten years, keep the best piece.",
  ],
  wealth: [
    "旧事结清一件，就少带一件进下一个十年。",
    "Each old promise you settle is one less to carry into the next ten years.",
  ],
  officer: [
    "担了十年的事，给它定个交出去的日子。",
    "Whatever you've been responsible for all this time, choose the day you hand it over.",
  ],
  resource: [
    "这十年教过你的人，去道一声谢。",
    "Go and thank somebody who taught you something in these ten years.",
  ],
};

/**
 * Describes the period while it is still running, so these lines fit any of its years, unlike the
 * farewells in lastYearOfLuck. The key is again the period's own group, as "these ten years" in
 * the text shows. This table, the one before it and the one after it share one type,
 * Record<KinGroup, Pair>, and passing one for another goes unnoticed until somebody reads the
 * result: the officer entry here talks about pills, checkups and bills, which makes no sense for a
 * child. Keep the tasks small and repeatable, such as one talk a week or a few things less every
 * year.
 */
export const luckOfTheOld: Record<KinGroup, Pair> = {
  peers: [
    "这十年最要紧的是伴。老朋友、老邻居，一个星期至少和一位说上话。",
    "What matters most in these ten years is company. Talk to one old friend or neighbor at least once a week.",
  ],
  output: [
    "这十年适合做喜欢的事，说想说的话。想起什么就做一点，别攒着。",
    "These ten years are for doing what you like and saying what you think. Do a little of it today, and don't save it up.",
  ],
  wealth: [
    "这十年要打理的东西多。每年少留几样，日子就轻几分。",
    "In these ten years there's a lot to look after. Keep a few things less every year, and it gets lighter.",
  ],
  officer: [
    "这十年要守的钟点多：吃药，复查，交费。都写在一张挂历上，剩下的时间归你。",
    "These ten years come with a lot of dates: pills, checkups, bills. Put them all on one calendar, and the rest of the time is yours.",
  ],
  resource: [
    "这十年有人照应你。让他们帮一两样，他们也放心。",
    "In these ten years, people look after you. Let them do a thing or two. It puts their minds at rest.",
  ],
};

/**
 * Says "these years" and not "these ten years", because the count of ten is explained to young
 * readers in placesInLuck.young, and these lines can then stand without it. They mostly describe
 * what the period is like and set no task, where the tables for older readers tell people what to
 * do; a new entry should keep that lighter tone. The group is that of the luck period here too.
 * For officer, for instance, the grown reader in an officer year is told to ask for three days
 * more, while a child only hears that there are many rules and plenty of time.
 */
export const luckOfTheYoung: Record<KinGroup, Pair> = {
  peers: ["这几年，你和朋友在一起长得最快。", "These are years for having friends around."],
  output: [
    "这几年，你有好多东西想做、想唱、想讲。",
    "These are years for making things, and for telling everybody about them.",
  ],
  wealth: [
    "这几年，你喜欢自己管自己的东西。",
    "These are years when you like to look after your own things.",
  ],
  officer: [
    "这几年，要学的规矩有点多，慢慢来。",
    "There are a lot of rules to learn in these years, and you have plenty of time.",
  ],
  resource: [
    "这几年，有好多人疼你、教你。",
    "In these years, lots of people look after you and teach you things.",
  ],
};
