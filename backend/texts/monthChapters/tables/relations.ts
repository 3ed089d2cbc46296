/*
 * Holds the wording for what a month does to the four pillars of a chart, in Chinese and English.
 * A sentence is found by the kind of relation and the pillar, first in the table for the reader's
 * age group and then in the general one, which is written for grown-ups and covers all cases.
 * Beside the sentences stand the names of pillars and relations, the areas of life for each
 * pillar, the text for a month that touches nothing and the phrase for two stems that combine. The
 * sentences take up the areas of life, so the two should be changed together.
 */
import type { Pair } from "#/backend/texts/choose";
import type { AgeGroup } from "#/backend/texts/readers";
import type { Pillar } from "#/contract/common";
import type { BranchRelation } from "#/contract/extension";

/**
 * The English names are in lower case because they also appear in the middle of a sentence, as in
 * “This month touches your year pillar”. Where a name opens a line of the body, relations() puts
 * the capital there itself. The star page uses these names too, in “Counted from … in your day
 * pillar”. The words therefore have to fit after “your” in both places, so an article or a capital
 * added here would show up wrongly in them.
 */
export const pillarNames: Record<Pillar, Pair> = {
  year: ["年柱", "year pillar"],
  month: ["月柱", "month pillar"],
  day: ["日柱", "day pillar"],
  hour: ["时柱", "hour pillar"],
};

/**
 * One set of areas has to name all four pillars, and pillarDomains needs a set for every age
 * group. This is stricter than the tables of sentences, and with good reason: relations() reads
 * pillarDomains[ageGroup][pillar] directly and has no other table to fall back on. The areas are
 * also shown for pillars the month doesn't touch, so even a pillar that seldom matters needs its
 * text.
 */
type Domains = Record<Pillar, Pair>;
/**
 * Child and teen point to this same object, so an edit reaches both groups; to tell them apart,
 * one of them needs a set of its own. The areas match the sentences for the young further down:
 * the month pillar is school and classmates, where grown-ups have work and colleagues. A partner
 * and children of one's own, which grown-ups find under day and hour, don't occur. Within an
 * entry, Chinese separates the areas with a dot and English with commas, and the text is passed on
 * as one string.
 */
const ofYoung: Domains = {
  year: ["长辈 · 老家 · 远方的亲戚", "grandparents, home town, relatives far away"],
  month: ["学校 · 同学 · 兄弟姐妹", "school, classmates, brothers and sisters"],
  day: ["自己 · 家里人 · 好朋友", "yourself, your family, your best friends"],
  hour: ["你做的东西 · 以后想做的", "what you make, what you'd like to do"],
};
/** The areas of life that a pillar stands for. */
export const pillarDomains: Record<AgeGroup, Domains> = {
  child: ofYoung,
  teen: ofYoung,
  grown: {
    year: ["长辈 · 老家 · 远方的朋友", "elders, home town, friends far away"],
    month: ["工作 · 同事 · 兄弟姐妹", "work, colleagues, brothers and sisters"],
    day: ["自己 · 伴侣 · 身体的节奏", "yourself, your partner, your own rhythm"],
    hour: ["孩子 · 作品 · 接下来的打算", "children, what you make, plans ahead"],
  },
  old: {
    year: ["老家 · 老朋友", "home town, old friends"],
    month: ["兄弟姐妹 · 老同事", "brothers and sisters, old colleagues"],
    day: ["自己 · 身边的人 · 身体的节奏", "yourself, those closest to you, your own rhythm"],
    hour: ["晚辈 · 手上的事 · 接下来的打算", "younger people, what you make, plans ahead"],
  },
};

/**
 * These go into the label behind the two branches, the month's first and the pillar's own second.
 * For chong between a month of 子 and a pillar of 午 that makes “子午 冲”, or “子午 clash” in English,
 * where the characters stay. All relations found get a label, but only one gets a sentence, and
 * its rank comes from the list `gravest` in relations(), not from the order here. A new kind must
 * go into that list too: the compiler won't ask for it, and a pillar with that kind alone would be
 * given the liu_he sentence.
 */
export const relationNames: Record<BranchRelation, Pair> = {
  xing: ["刑", "punish"],
  chong: ["冲", "clash"],
  hai: ["害", "harm"],
  liu_he: ["六合", "harmony"],
  ban_he: ["半合", "half harmony"],
  gong_he: ["拱合", "arched harmony"],
};

/** What the month does to a pillar, told by the areas of life it stands for. */
export const relationLines: Record<BranchRelation, Record<Pillar, Pair>> = {
  xing: {
    year: [
      "和长辈或老家那边，同一件事可能又争一遍。先不分对错，问一句：“这回要我做什么？”",
      "An old argument with older relatives may come up again. Leave aside who's right, and ask what they'd like you to do this time.",
    ],
    month: [
      "工作上容易为分工磕碰。一件事只定一个人负责，名字写在大家看得到的地方。",
      "Expect some friction at work over who does what. Give each job one name, and put the list where everybody can see it.",
    ],
    day: [
      "你容易挑自己的毛病，也容易挑身边人的。话出口以前，先吃点东西，走十分钟。",
      "You find fault more easily this month, with yourself and whoever is closest. Before you say it, have something to eat and walk for ten minutes.",
    ],
    hour: [
      "做到一半的东西，你会越看越不满意，想推倒重来。只改一处，放两天再看。",
      "Whatever you're halfway through begins to look all wrong. Fix one spot, and look again in two days.",
    ],
  },
  chong: {
    year: [
      "家里的安排、远路的行程容易改期。票买能退的，出发前一天再打个电话。",
      "Family plans and long trips are easily moved this month. Buy a ticket you can return, and call the day before you leave.",
    ],
    month: [
      "工作上的人手和日期容易变。把这个月要交的列出来，先做不等别人的那几样。",
      "People and dates may change at work. List what's due this month, and start with whatever doesn't depend on anybody else.",
    ],
    day: [
      "你会坐不住，什么都想换一换。家具可以搬，路可以换一条；退不回来的决定，隔一个星期再定。",
      "You're restless and would like to change everything. Go ahead and move the furniture. If something can't be undone, give it a week.",
    ],
    hour: [
      "往后的打算可能要换个方向。给原来的计划配一个备用的，写明到哪天还不行就换。",
      "Your plans may have to take another direction. Write down a second way to get there, and the date on which you'd switch.",
    ],
  },
  hai: {
    year: [
      "和长辈说话容易听岔，关心听着像责备。少发文字，打电话，挂断前把说定的事重复一遍。",
      "With older relatives, concern can sound like blame this month. Call instead of texting, and before you hang up, repeat what you've agreed on.",
    ],
    month: [
      "工作上容易误会。口头讲定的事，当天补一句文字：谁做，哪天交。",
      "Misunderstandings at work are likely. Whatever you agree on in person, put it in one line the same day: who, and by when.",
    ],
    day: [
      "你累的时候，亲近的人可能当你在生气。直接告诉他们：“我累了，想安静一小时。”",
      "When you're tired, the people close to you may think you're angry. Tell them: “I'm worn out, and I need an hour of quiet.”",
    ],
    hour: [
      "你心里想的和别人听到的，容易是两样东西。先画个草图，或者做出一小块，再请人帮忙。",
      "What you have in mind and what others hear can be two different things. Make a sketch or a small sample before you ask for help.",
    ],
  },
  liu_he: {
    year: [
      "长辈和老朋友这个月好说话。有想请教、想托付的事，这个星期打电话过去。",
      "Older relatives and old friends are easy to talk to this month. If you need advice or a favor, call this week.",
    ],
    month: [
      "工作上容易谈拢。要是有没通过的提议，缩成一页，再交一次。",
      "It's easy to reach agreement at work. If you have a proposal that didn't get through, cut it to one page and hand it in again.",
    ],
    day: [
      "你和亲近的人步子合得上，商量事情不费劲。家里要是有件事一直没定，吃饭时提出来。",
      "You and the people close to you are in step, so it's easy to settle things. If something at home has been left open, bring it up over dinner.",
    ],
    hour: [
      "你做的东西，这个月容易遇到喜欢它的人。挑一样做完的，拿给两个人看。",
      "What you make finds friendly eyes this month. Choose something finished and show it to two people.",
    ],
  },
  ban_he: {
    year: [
      "家里商量的事容易谈成一半，剩下的多半卡在一个人身上。去问问他担心什么。",
      "A family matter may get halfway and then hang on one person. Go and ask what the worry is.",
    ],
    month: [
      "工作上可能有人愿意和你搭手，只是还没说定。给他一件具体的活，再给一个日期。",
      "Somebody at work would probably like to team up with you, but nothing's been settled. Offer one specific task, with a date.",
    ],
    day: [
      "有个决定，你心里多半已经有数了。写下还缺哪个答案，这个星期去问到它。",
      "There's probably a decision you've half made. Write down the one answer you still need, and get it this week.",
    ],
    hour: [
      "往后想做的事有了样子，还缺一个开始的日子。在日历上定一天，那天只做一个小时。",
      "A plan of yours has taken shape, but it has no starting date. Put one on the calendar, and do just one hour that day.",
    ],
  },
  gong_he: {
    year: [
      "亲戚朋友可能都想聚一聚，只缺一个牵头的。你来定日子和地方。",
      "Family or old friends may want to get together, with nobody to organize it. Suggest a day and a place.",
    ],
    month: [
      "工作上可能有两边在忙同一件事，中间没人传话。把两边约到一起，坐二十分钟。",
      "Two people at work may be busy with the same thing and not know it. Get them together for twenty minutes.",
    ],
    day: [
      "你和亲近的人可能想到了一处，只是都在等对方开口。这一回你先说。",
      "You and somebody close to you may want the same thing, each waiting for the other to say so. Go first this time.",
    ],
    hour: [
      "一个想法单做不成，和另一个合起来也许就行。把两个写在一张纸上，中间缺什么，去问懂的人。",
      "An idea that won't work alone may work together with another one. Write both on one sheet, and ask somebody about whatever's missing in between.",
    ],
  },
};

/** School takes the place of work. */
const linesForYoung: typeof relationLines = {
  xing: {
    year: [
      "家里的长辈，可能又说起你不爱听的那件事。先听完，再问：“那我现在要做什么？”",
      "Older people in your family may bring up that same old thing again. Hear them out, and then ask, “What should I do now?”",
    ],
    month: [
      "在学校里，容易为了谁先谁后吵起来。说好轮流，你先让一次，下次就轮到你。",
      "At school, there may be quarrels about who goes first. Agree to take turns. Let the other one start, and next time it's you.",
    ],
    day: [
      "你会有点容易生气，连自己也气。气上来的时候，先喝水，再数到十。",
      "You may get angry more easily, even at yourself. When it happens, drink some water and count to ten.",
    ],
    hour: [
      "画到一半、搭到一半的东西，你会觉得不好看。先别拆，明天再看一眼。",
      "The thing you're drawing or building may look wrong to you. Don't take it apart yet. Look again tomorrow.",
    ],
  },
  chong: {
    year: [
      "去亲戚家或者出远门的日子，可能会改。先把想带的东西写下来，改到哪天都用得上。",
      "A visit or a trip may be moved to another day. Make a list of what you'd like to take, and keep it for the new date.",
    ],
    month: [
      "学校里可能会换座位、换时间，一下子不习惯。不清楚的，去问老师一句。",
      "Seats or times may change at school, and that takes getting used to. If you're not sure about something, ask your teacher.",
    ],
    day: [
      "你会坐不住，老想动。写完一样作业，就去跳一跳、跑一跑，再写下一样。",
      "It's hard to sit still this month. After each piece of homework, go and jump around, and then do the next one.",
    ],
    hour: [
      "想好的玩法可能玩不成。再想一个，两个都带上。",
      "The game you had planned may not work out. Think of a second one, and bring both.",
    ],
  },
  hai: {
    year: [
      "家里的长辈可能听错你的意思。说慢一点，再说一遍，别急。",
      "Older people in your family may get you wrong. Say it again, a little slower.",
    ],
    month: [
      "在学校里容易听错：明天带什么，哪一页要写。放学前问清楚，记在本子上。",
      "It's easy to mishear things at school, such as what to bring or which page to do. Ask before you go home, and write it down.",
    ],
    day: [
      "你不开心，别人可能看不出来。去找一个你喜欢的大人，告诉他：“我今天不开心。”",
      "When you're sad, people may not notice. Go to a grown-up you like and say, “I'm sad today.”",
    ],
    hour: [
      "你想做的东西，光用嘴说，别人听不明白。画出来给他们看。",
      "It's hard to explain in words what you want to make. Draw it and show them.",
    ],
  },
  liu_he: {
    year: [
      "家里的长辈这个月很愿意陪你。请他们讲一件自己小时候的事。",
      "Older people in your family are happy to spend time with you. Ask them for a story from when they were little.",
    ],
    month: [
      "在学校里容易交到伴，一起做功课也快。有人叫你一起，就去试试。",
      "It's easy to find company at school, and work goes faster together. If somebody asks you to join in, try it.",
    ],
    day: [
      "你和家里人、好朋友都合得来。想一起做什么，今天就告诉他们。",
      "You get along well with your family and your friends. Tell them today what you'd like to do together.",
    ],
    hour: [
      "你做的东西，会有人喜欢看。挑一样，送给一个人。",
      "People enjoy the things you make. Choose one and give it to somebody.",
    ],
  },
  ban_he: {
    year: [
      "你想去看一个亲戚，大人也想，就差定日子。拿着日历去问：“哪天好？”",
      "If there's a relative you'd like to visit, the grown-ups probably would, too. Take them the calendar and ask which day.",
    ],
    month: [
      "学校里有样东西，你已经会了一半。请会的同学教你另一半，你教他你会的。",
      "There's something at school that you half know already. Ask a classmate to show you the other half, and teach them something back.",
    ],
    day: [
      "有件事你想做，又有一点怕。找个人陪你，先做一小会儿。",
      "There's something you'd like to do, and it scares you a little. Ask somebody to come along, and try it for a few minutes.",
    ],
    hour: [
      "你有样东西做了一半，差一点点就好了。找出来，这个星期把它做完。",
      "Something you made is almost finished. Find it, and do the last bit this week.",
    ],
  },
  gong_he: {
    year: [
      "家里有人想念另一个人，只是没打电话。你来打，让他们说说话。",
      "Somebody in your family misses somebody else. Make the phone call, and then let them talk.",
    ],
    month: [
      "学校里有两个同学，都和你好，他们俩还不熟。叫上他们，三个人一起玩。",
      "You may have two friends at school who hardly know each other. Ask them both, and play together.",
    ],
    day: [
      "你和好朋友都想和对方玩，都没先说。你先去说：“一起玩吧。”",
      "You and a friend may both be waiting for the other one to ask. Go first and say, “Let's play.”",
    ],
    hour: [
      "把你的两样玩具、两个主意放在一起，会变出新玩法。试一试，缺什么就去找。",
      "Put two of your toys or two of your ideas together, and you get a new game. Try it, and look for whatever's missing.",
    ],
  },
};

/** Old friends take the place of elders, and nobody goes to the office. */
const linesForOld: Record<BranchRelation, Partial<Record<Pillar, Pair>>> = {
  xing: {
    year: [
      "老朋友、老家的人，容易为一件旧事再争起来。不用分对错，问问他最近睡得好不好。",
      "An old friend, or somebody from home, may bring up an old quarrel. You don't have to settle it. Ask how they've been sleeping.",
    ],
    month: [
      "和兄弟姐妹、老同事，容易为谁出力磕碰。说好一人管一样，别的不插手。",
      "Brothers, sisters or old colleagues may disagree over who does the work. Let each take one thing, and leave the others to theirs.",
    ],
  },
  chong: {
    year: [
      "和老朋友约好的日子容易改。票买能退的，药和证件头一天收好。",
      "Visits to and from old friends are easily moved. Buy a ticket you can return, and pack your papers and medicine the day before.",
    ],
    month: [
      "约好的事容易改时间。日子写在日历上，前一天打电话问一声还去不去。",
      "Appointments are easily moved this month. Write them on the calendar, and call the day before to see if they still stand.",
    ],
  },
  hai: {
    year: [
      "和老朋友打电话容易听岔。别猜口气，请他再说一遍。",
      "On the phone, it's easy to get an old friend wrong. Don't guess at the tone. Ask them to say it again.",
    ],
    month: [
      "和人商量事情容易听岔。请对方把日子和钱数写下来，念一遍再答应。",
      "It's easy to mishear arrangements this month. Have the date and the amount written down, and read it back before you agree.",
    ],
  },
  liu_he: {
    year: [
      "老朋友和老家的人，这个月聊得来。挑一位很久没说话的，今天打过去。",
      "Old friends and people from home are good company this month. Call one you haven't talked to in a long time.",
    ],
    month: [
      "兄弟姐妹、老同事这个月好说话，也肯出力。家里有要搭把手的活，请一位过来。",
      "Brothers, sisters and old colleagues are glad to help. If something at home needs a second pair of hands, ask one of them over.",
    ],
  },
  ban_he: {
    year: [
      "可能有位老朋友想见你，只差定下日子。你说一个下午，请他来坐坐。",
      "There may be an old friend who'd like to see you, if only somebody named a day. Suggest an afternoon at your place.",
    ],
    month: [
      "有人想请你帮着出主意，只是还没开口。见面时问问他在忙什么。",
      "Somebody may want your advice and hasn't asked yet. When you meet, ask what they're working on.",
    ],
  },
  gong_he: {
    year: [
      "老朋友之间互相惦记，少一个传话的。给两位打电话，说说对方的近况。",
      "Old friends think of each other and don't call. Call two of them, and tell each how the other one is.",
    ],
    month: [
      "你认识的两个人，正好能帮上对方。把电话给他们，别的让他们自己谈。",
      "Two people you know could help each other. Ask them both, pass on the phone numbers, and let them do the rest.",
    ],
  },
};

/**
 * Grown-ups have no entry, so they get relationLines throughout. The tables for child and teen are
 * complete and never fall through. The one for old readers has year and month alone: with chong,
 * their year line comes from linesForOld and their day line from relationLines. A general line for
 * day or hour must therefore suit old readers as well. The type is taken from linesForOld because
 * it is the looser one, and the full table fits it too. Each table still needs all six kinds,
 * since only the age group and the pillar may be absent in the lookup.
 */
export const ownRelationLines: Partial<Record<AgeGroup, typeof linesForOld>> = {
  child: linesForYoung,
  teen: linesForYoung,
  old: linesForOld,
};

/**
 * The keys aren't age groups: relations() picks one of the two by isYoung. The chosen text is used
 * twice, as the summary and as the only line of the body, because no pillar has anything to add.
 * It has to work alone in both places, so it says what the month is like and also what to do with
 * it. The grown wording speaks of the branch, but it appears only when the stems don't combine
 * either, as a combination of stems is enough to activate a pillar.
 */
export const noRelation = {
  grown: [
    "这个月的地支和你的四柱互不相干，家里家外照原来的安排走。",
    "This month's branch leaves your chart alone, so go on with what you had planned.",
  ],
  young: [
    "这个月家里和学校都照平常的样子。想玩什么，你来起头。",
    "Home and school go on as usual this month. If there's something you'd like to play, you can start it.",
  ],
} satisfies Record<string, Pair>;

/**
 * {stems} is filled with two characters, the lower stem first, whichever of them belongs to the
 * month. A month of 庚 and a pillar of 乙 give “乙庚相合”, and so does a month of 乙 with a pillar of 庚.
 * The characters stay as they are in English: “乙庚 combine”. The phrase goes into gan_rel and not
 * into the body; if the stems are all that meets, the body tells the liu_he sentence for that
 * pillar.
 */
export const stemUnion: Pair = ["{stems}相合", "{stems} combine"];
