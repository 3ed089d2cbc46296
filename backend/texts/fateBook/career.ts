/*
 * Supplies the interchangeable phrases from which a reading about work is put together, Chinese
 * first and English second in each pair. The lines by ten god open the subject, and sentences
 * about the luck period, the birth year or the month pillar's sound tie it to the chart; short
 * marks and closing notes complete the set. Names in braces are slots to be filled before the text
 * is shown, and a slot has to be spelled the same in both languages. The case of the first English
 * letter and the closing stop show whether a phrase is a whole sentence or part of one, so new
 * entries must follow their own list.
 */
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
    [
      "你不怕从零做起，怕的是做到一半有人来接手",
      "You don't mind starting from nothing, only having it taken away halfway",
    ],
    [
      "你给自己排的时间表，比谁给你排的都紧",
      "The schedule you make for yourself is tighter than any boss would dare",
    ],
  ],
  劫财: [
    [
      "人多、天天不一样的地方，你反而不累",
      "Where it's crowded and no two days are alike, you don't get tired",
    ],
    ["和人搭伙你跑得快，只要谁做什么先说清楚", "You're fast in a team, as long as it's clear who does what"],
    ["有比赛你不怯场，输了还请赢的人吃饭", "You like a contest, and you'll buy the winner dinner"],
    [
      "带队伍、跑外面，你都行，就怕一个人对着表格",
      "Send you out or give you a team, just don't leave you alone with a spreadsheet",
    ],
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
    [
      "做出来的东西有人用、有人尝、有人看，你就有劲",
      "What keeps you going is seeing somebody use it, taste it or read it",
    ],
    ["赶出来的活儿，你不肯写上自己的名字", "You won't put your name on anything that was rushed"],
  ],
  伤官: [
    ["规矩能商量的地方，你才待得住", "You stay where the rules are open to discussion"],
    [
      "给你题目，别给答案，你会交出没人想到的东西",
      "Give you the question without the answer, and you'll hand in something nobody expected",
    ],
    [
      "照着模板填一天，比自己从头做一个还累",
      "A day of filling in templates tires you more than building something from scratch",
    ],
    [
      "给你三分钟上台，后排的人会放下手机",
      "Give you three minutes on stage, and the back row puts down its phones",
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
    [
      "有意思的事你总是先听说，难的是挑一件做到底",
      "You're the first to hear of anything interesting, and the hard part is to pick one thing and stay with it",
    ],
    [
      "你谈事情不用会议室，街角一碗面就够了",
      "You don't need a meeting room when there's a place for noodles around the corner",
    ],
  ],
  正财: [
    [
      "看得见进度你就有劲，哪怕只是划掉清单上的一行",
      "You need to see progress, even if it's only a line crossed off a list",
    ],
    ["项目拖得越长，大家越离不开你", "The longer a project runs, the more people depend on you"],
    ["钥匙和账本交给你，谁都不用再问第二遍", "Give you the keys and the books, and nobody has to ask twice"],
    [
      "你不怕活多，怕的是没人说清楚做到哪里算完",
      'You don\'t mind a lot of work, only when nobody says what "done" means',
    ],
  ],
  偏官: [
    ["有难度、有期限，你才真的坐直了", "You sit up straight when something's hard and has a date on it"],
    ["别人绕着走的烂摊子，最后常常归你", "The mess that everyone walks around tends to end up with you"],
    [
      "出了事大家先看你，你已经在打电话了",
      "When something goes wrong everyone looks at you, and you're already on the phone",
    ],
    [
      "样样都顺的位子，你坐半年就想换",
      "Put you where everything runs smoothly, and in six months you want to leave",
    ],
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
    ["你做事有头有尾，连收条都留着", "You see things through to the end and keep the paperwork"],
    ["头衔你在意，更在意自己配不配得上", "You care about your title, and even more about living up to it"],
  ],
  偏印: [
    ["少有人懂的东西，你钻得进去", "You can get lost in a subject that few people understand"],
    ["给你一扇能关上的门，半天顶别人一天", "With a door you can close, you get a day's work done by noon"],
    [
      "你不按钟点出活，状态好的一个下午顶一星期",
      "You don't work by the clock, and one good afternoon is worth a week",
    ],
    ["大家都挤着做的题目，你反而没了兴趣", "When everyone's working on the same thing, you lose interest"],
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
    [
      "有前辈肯教，你学得比谁都久，也比谁都深",
      "With somebody to learn from, you stay longer and go deeper than anyone",
    ],
    ["你离开一个地方，留下的笔记还有人在用", "When you leave a job, people keep using the notes you left"],
  ],
};

/**
 * These are second halves. The English starts in lower case and neither language has a closing
 * stop, so an entry can follow one of the careerLines, which start with a capital and are also
 * left open. With four lines for each ten god and 14 ends, one ten god has 4 × 14 = 56 possible
 * sentences, and each end has to make sense after all 40 lines. That is why an end brings its own
 * small subject, such as email or Monday mornings, and doesn't refer back with "this" or "it" to
 * what a line has said. None of them has a slot to fill.
 */
export const careerEnds: readonly Pair[] = [
  ["一天里最清醒的两个小时，别拿去回邮件", "don't spend the two clearest hours of your day on email"],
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
  [
    "桌上放一样和工作无关的小东西，你会做得更顺",
    "one thing on your desk that has nothing to do with work does you good",
  ],
  ["星期一早上，先做最小的那件事", "on Monday mornings, start with the smallest thing"],
  ["你需要有人在旁边说一句“可以了”", 'you need somebody beside you to say "that\'ll do"'],
  ["走路去上班的那天，你的点子特别多", "you have more ideas on the days when you walk to work"],
  ["忙起来，你的桌子只有你自己找得到东西", "when you're busy, nobody but you can find anything on your desk"],
  ["别人催得越勤，你越想关掉手机", "the more people push, the more you want to turn off your phone"],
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
  [
    "你的{from}年到{to}年写着{luck}，桌上那堆“以后再说”，挑一件先说",
    'It says {luck} over your years from {from} to {to}, so pick one thing from your "someday" pile and start there',
  ],
  [
    "{luck}运是{from}年开始的，把那年的名片或者工牌找出来，看看自己走了多远",
    "Your {luck} period began in {from}: dig out a badge or a business card from that year and see how far you've come",
  ],
  [
    "到{to}年{luck}运才走完，学一样要花三年的东西，时间是够的",
    "Your {luck} period lasts until {to}, which leaves room for learning something that takes a while",
  ],
  [
    "{from}年到{to}年这一段叫{luck}，每到年底，问问自己哪一天最想早起",
    "The stretch from {from} to {to} is called {luck}, and at the end of each year, ask yourself on which day you were glad to get up",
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
  [
    "生在{year}年，你换过的每一张桌子，都有一样东西跟着你走",
    "Born in a {year} year, you've taken one thing along from every desk to the next",
  ],
  [
    "{year}年出生的你，最好的主意常常写在信封背面",
    "People born in a {year} year write their best ideas on the backs of envelopes",
  ],
  [
    "{year}年出生的人，教别人一遍，自己才算真的会了",
    "People born in a {year} year don't feel they know a thing until they've taught it to somebody",
  ],
];

/** `{workSound}` is what the month pillar sounds like; the month stands for work, and so do the habits below. */
export const careerSounds: readonly Pair[] = [
  ["月柱管做事，你的叫{workSound}", "The month pillar is about work, and yours is called {workSound}"],
  ["管做事的那一柱，纳音是{workSound}", "The pillar for work is called {workSound} in your chart"],
  ["{workSound}落在你管做事的月柱上", "You have {workSound} in the pillar for work"],
  [
    "做事的你另有一个名字，月柱上写着{workSound}",
    "You have another name at work, and the month pillar says it's {workSound}",
  ],
];

/**
 * Second halves again, this time for careerSounds: "You have {workSound} in the pillar for work"
 * can be followed by "you like to have two things going at once, one urgent and one slow". Four
 * openings and 16 habits give 64 sentences. A habit therefore can't depend on which sound was
 * named, and it has no slot of its own. Keep the lower-case start in English and leave off the
 * final stop in both languages, or the joined sentence breaks in the middle. Some habits touch the
 * same things as careerEnds, the desk for one, so compare a new entry with that list too.
 */
export const workHabits: readonly Pair[] = [
  [
    "到一个新地方，你先看窗户和桌子，再看别的",
    "in a new place, you check the window and the desk before anything else",
  ],
  [
    "你挑工作，其实是在挑每天和谁吃午饭",
    "when you choose a job, you're really choosing whom to have lunch with",
  ],
  [
    "忙的时候你倒头就睡，闲下来才翻来覆去",
    "you sleep like a log when you're busy and toss and turn when you're not",
  ],
  [
    "你手上最好同时有两件事，一件急的，一件慢的",
    "you like to have two things going at once, one urgent and one slow",
  ],
  [
    "别人看见你做成了，你记得的是差点放弃的那个晚上",
    "others see what you finished, and you remember the night you almost gave up",
  ],
  ["开工前，你要先把桌子擦一遍", "you have to wipe the desk before you can begin"],
  [
    "你写的第一稿总是太长，第二稿才像你",
    "your first draft is always too long, and the second one sounds like you",
  ],
  ["别人问你怎么做到的，你总说不清", "when people ask how you did it, you can't really say"],
  [
    "谁帮过你，你都记得，连那天喝的什么也记得",
    "you remember everyone who ever helped you, down to what you were drinking that day",
  ],
  [
    "难的那件你总留到下午，其实早上做更快",
    "you save the hard part for the afternoon, though you'd be quicker in the morning",
  ],
  [
    "事情快做完了，你反而慢下来，舍不得收尾",
    "you slow down just before the end, because you'd rather not be done",
  ],
  [
    "有人站在背后看，你连自己的名字都会打错",
    "with someone looking over your shoulder, you can't even type your own name",
  ],
  ["屏幕上的东西，你要抄到纸上才算数", "nothing on a screen counts for you until it's on paper"],
  [
    "散会以后那五分钟，你谈成的事最多",
    "you settle more in the five minutes after a meeting than in the meeting itself",
  ],
  ["一夸你，你马上说出一个缺点", "when somebody praises your work, you point out what's wrong with it"],
  ["同一支笔，你能用到写不出字", "you use the same pen until there's nothing left in it"],
];

/**
 * Five groups of five marks. The groups have no keys, so a group is known only by its position:
 * swapping two of them gives their marks to different readers without a type error, and so does
 * inserting one in front. The type doesn't fix the number of groups either, and an index past the
 * last one yields undefined. The subjects run parallel to careerLines taken two ten gods at a
 * time; the second group, with its drafts and ideas, matches 食神 and 伤官. Marks are labels, not
 * sentences: no slots, no final stop, and short in both languages. Two different marks from one
 * group can be combined in ten ways.
 */
export const careerMarks: readonly (readonly Pair[])[] = [
  [
    ["自己定节奏", "Sets the pace"],
    ["不怕重来", "Starts over easily"],
    ["敢说不", "Can say no"],
    ["要一块自己的地", "Wants a free hand"],
    ["同事信得过", "Trusted by the team"],
  ],
  [
    ["作品会说话", "Lets work speak"],
    ["点子先写下来", "Writes ideas down"],
    ["先做个样子出来", "Builds a first draft"],
    ["讲得明白", "Explains it well"],
    ["喜欢新题目", "Likes new problems"],
  ],
  [
    ["看得懂成本", "Knows what things cost"],
    ["消息灵通", "Hears news early"],
    ["谈得拢", "Finds common ground"],
    ["记得住人名", "Remembers names"],
    ["收尾干净", "Finishes cleanly"],
  ],
  [
    ["扛得住期限", "Good with deadlines"],
    ["会分先后", "Gets the order right"],
    ["开会不跑题", "Stays on topic"],
    ["担得起责任", "Takes responsibility"],
    ["先看最坏情况", "Plans for bad days"],
  ],
  [
    ["学得进去", "Learns in depth"],
    ["资料齐全", "Has the papers ready"],
    ["先问为什么", "Asks why first"],
    ["笔记写得好", "Takes good notes"],
    ["耐得住安静", "Fine with quiet"],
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
  [
    "收工前写下明天的第一步，{hour}会替你接着想。",
    "Before you stop for the day, write down tomorrow's first step, and {hour} will keep thinking about it.",
  ],
  [
    "做完一件就划掉一件，{hour}喜欢看见那条线。",
    "Cross things off when they're done; {hour} likes to see the line.",
  ],
  [
    "一年里挑一天，什么也不做，只想想明年，{hour}也想说两句。",
    "Take one day a year just to think about the next one; {hour} has a thing or two to say.",
  ],
  [
    "别人的跑道看着平，{hour}的跑道有风景。",
    "Other people's tracks look smoother, but the one that goes with {hour} has a view.",
  ],
  [
    "有些事放一晚自己就理顺了，{hour}最懂这个。",
    "Some things sort themselves out overnight, and nobody knows that better than {hour}.",
  ],
  [
    "找个外行，讲讲你的工作，{hour}会在对方的问题里找到路标。",
    "Explain your work to somebody from another field, and {hour} will find a signpost in their questions.",
  ],
  [
    "手边留一张白纸，{hour}的主意总是忽然来。",
    "Keep a blank sheet within reach, since {hour} gets its ideas without warning.",
  ],
  [
    "有人跑在你前面，就当是替{hour}探路。",
    "If somebody's ahead of you, think of them as scouting the way for {hour}.",
  ],
  [
    "你说“不”的那一次，也算{hour}的成绩。",
    "The time you said no belongs on the list of what {hour} has achieved.",
  ],
];
