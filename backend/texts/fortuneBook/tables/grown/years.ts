/*
 * Supplies the Chinese and English wording for a grown reader's year as plain data; nothing is
 * computed here. A text is reached in two steps, first by the year's TenGod and then by whether
 * that year is easy or hard, and each pair holds Chinese at index 0 and English at index 1.
 * Summaries and cautions are templates with slots in braces to be filled before printing, while
 * keywords, themes, descriptions and counsels are finished sentences. The habits stand apart,
 * keyed by element. The last constant rewords the counsel under 食神, hard, with months named; both
 * open with the same two big things, so edit them together.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Ease, YearTexts } from "#/backend/texts/fortuneBook/keys";
import type { ElementKey } from "#/contract/common";

/**
 * The two languages use different slots. Chinese summaries need {those} to point back at the good
 * months, where English just says "then"; English cautions need {heavy} as their verb, where
 * Chinese has 最费力 written out. In English {best} and {hard} open a sentence, so their fillings
 * need a capital, and {bring} must complete a clause because a comma follows it; in Chinese a
 * phrase such as 最好走 comes straight after {bring}. {signs} has to bring its own full stop. The
 * advice list is optional: 比肩 hard and 偏印 easy have none, so readers of this table must accept its
 * absence.
 */
export const grownYears: Record<TenGod, Record<Ease, YearTexts>> = {
  比肩: {
    easy: {
      keyword: ["同行", "Side by side"],
      theme: ["有人同路的一年，一起做更快", "A year for doing things together"],
      description: [
        "拿这一年找人搭伴：一起学一样东西，一起跑步，把走散的老同学约出来。",
        "Use the year for whatever's better in twos: a class, a morning run, an old classmate you've lost touch with.",
      ],
      summary: [
        "{year}年是有人同路的一年，一起做，比一个人快。{signs}{best}{bring}最好走，要找人搭伙的，放在{those}开头。",
        "{year} is a year with company, and most things go faster in twos. {signs} {best} {bring}, so start your shared plans then.",
      ],
      caution: [
        "{hard}最费力，管好自己那一份就行。",
        "{hard} {heavy}: do your own part, and leave the rest.",
      ],
      counsel: [
        "找一个和你想做同一件事的人，定好每月碰一次头。合不来，做完头一段就散，朋友还是朋友。",
        "Find one person who wants the same thing you do, and meet once a month. If it doesn't work, stop after the first part and stay friends.",
      ],
      advice: ["begin", "out", "ask"],
    },
    hard: {
      keyword: ["从容", "Own pace"],
      theme: ["少和人比的一年，照自己的步子走", "A year to stop comparing and keep your own pace"],
      description: [
        "拿这一年做几件没人评比的事：把屋子理成自己喜欢的样子，练自己的身体，走自己的路线。",
        "Use the year for things that nobody gives a prize for: a room the way you like it, your own kind of exercise, a road that only you would take.",
      ],
      summary: [
        "{year}年是容易和人比的一年，越比越累，照自己的步子走就好。{signs}{best}{bring}最好走，只有你自己在意的那件事，排在{those}。",
        "{year} is a year to keep your own pace, because comparing yourself with others is tiring. {signs} {best} {bring}, so do something then that matters only to you.",
      ],
      caution: [
        "{hard}最费力，少打听别人在忙什么。",
        "{hard} {heavy}: look less at what everybody else is up to.",
      ],
      counsel: [
        "挑一个只和去年的自己比的数：存了多少，读完几本，走了几步。别人的数，少看一回是一回。",
        "Choose one number to compare with last year's, and only with your own: money saved, books finished, miles walked. Other people's numbers are their business.",
      ],
    },
  },
  劫财: {
    easy: {
      keyword: ["合力", "Team up"],
      theme: ["合力的一年，分着做，也分着得", "A year to join forces and share what comes of it"],
      description: [
        "拿这一年办人多才办得成的事：组一支队，摆几桌酒，几家合买一样贵的。",
        "Use the year for what takes a crowd: a team, a big party, something expensive that several people share.",
      ],
      summary: [
        "{year}年是人多好办事的一年，事分着做，好处也分着拿。{signs}{best}{bring}最好走，一个人搬不动的，约齐了人在{those}搬。",
        "{year} is a year to join forces: share the effort, and share what comes of it. {signs} {best} {bring}, so get people together for whatever you can't lift alone.",
      ],
      caution: [
        "{hard}最费力，做完自己的，再去帮忙。",
        "{hard} {heavy}: finish your own part before you help with theirs.",
      ],
      counsel: [
        "人约齐的头一天，就写清楚谁做什么、好处怎么分。出力最多的那位，让他先挑。",
        "Before you start anything together, write down who does what and who gets what. Whoever does the most chooses first.",
      ],
      advice: ["out", "speak"],
    },
    hard: {
      keyword: ["分清", "Your share"],
      theme: ["来分的人多，留好自己的一份", "Everybody wants some: keep your own share first"],
      description: [
        "拿这一年把界线说清楚：哪几个晚上有空，哪些东西不外借，谁还欠着谁。",
        "Use the year for drawing lines: which evenings are yours, what you don't lend, and who still owes whom.",
      ],
      summary: [
        "{year}年是人人都来找你要一点的一年，要时间，也要东西，自己那份得留好。{signs}{best}{bring}最宽松，想大方，就在{those}大方。",
        "{year} is a year when everybody wants a little of your time and a little of your money, so put your own share aside. {signs} {best} {bring}, so be generous then.",
      ],
      caution: [
        "{hard}最费力，谁开口，都隔一夜再答应。",
        "{hard} {heavy}: sleep on it before you say yes to anyone.",
      ],
      counsel: [
        "每个月先把自己的留出来：一笔不动的钱，两个不约人的晚上。剩下的，谁来要都好商量。",
        "Every month, put your own share aside first: some money you don't touch, and two evenings that nobody gets. After that, you can afford to be generous.",
      ],
      advice: ["keep"],
    },
  },
  食神: {
    easy: {
      keyword: ["手艺", "Craft"],
      theme: ["养一门手艺的一年，慢慢做，做得好", "A year to make something, slowly and well"],
      description: [
        "拿这一年做慢工细活：学一道费功夫的菜，写点东西，侍弄一块地。",
        "Use the year for slow things: a dish that takes all day, a few pages of writing, a garden.",
      ],
      summary: [
        "{year}年是做得高兴就做得好的一年，适合养一门手艺。{signs}{best}{bring}最好走，要慢工的那件，留给{those}。",
        "{year} is a good year for anything you enjoy making. {signs} {best} {bring}, so save the piece that needs time for then.",
      ],
      caution: [
        "{hard}最费力，桌上一次只摆一样。",
        "{hard} {heavy}: have one thing on the table, and no more.",
      ],
      counsel: [
        "挑一样做多少遍也不烦的，一周给它两个钟头。先做到自己喜欢，再想能不能卖钱。",
        "Choose something you could repeat forever, and give it two hours a week. Get it to where you like it before you think about selling it.",
      ],
      advice: ["begin"],
    },
    hard: {
      keyword: ["收尾", "Wrap up"],
      theme: ["收尾的一年，先减再加", "A year for finishing: first less, then more"],
      description: [
        "拿这一年把旧事做完：上了一半的课，理了一半的屋子，答应了一半的忙。",
        "Use the year for second halves: the course you dropped, the room you half cleared, the favor you half promised.",
      ],
      summary: [
        "{year}年是要省着用力的一年。{signs}{best}{bring}最好走，要谈的、要定的往{those}排。",
        "{year} is a year to go easy on yourself. {signs} {best} {bring}, so put your talks and decisions there.",
      ],
      caution: ["{hard}最费力，少接一件是一件。", "{hard} {heavy}, and every job you turn down then counts."],
      counsel: [
        "只留两件大事，别的都算小事。拖着的，做完一件交一件；新的想法先写下来，到年底再挑。",
        "Keep two big things, and call everything else small. Hand over what's been dragging on, one job at a time, and save your new ideas for the end of the year.",
      ],
      advice: ["finish", "wait"],
    },
  },
  伤官: {
    easy: {
      keyword: ["亮相", "Show it"],
      theme: ["把本事拿出来的一年，让人看见", "A year for people to see what you can do"],
      description: [
        "拿这一年站到前面去：讲一堂课，办个小展览，把写好的发出来。",
        "Use the year to step forward: give a talk, hang your pictures, publish what you've written.",
      ],
      summary: [
        "{year}年是把本事拿出来的一年，藏着，别人就看不见。{signs}{best}{bring}最好走，要上台的、要发表的、要请人看的，都放在{those}。",
        "{year} is a year to show what you can do, because nobody can guess it. {signs} {best} {bring}, so perform, publish or invite people then.",
      ],
      caution: ["{hard}最费力，话先讲给一个朋友听。", "{hard} {heavy}: try your words on a friend first."],
      counsel: [
        "拿三样东西出来给人看，做到八成就拿。有人夸，说声谢谢；有人挑刺，只改说得对的。",
        "Show people three things, and show them when they're nearly done. Say thank you for the praise, and fix only what the critics got right.",
      ],
      advice: ["speak"],
    },
    hard: {
      keyword: ["少争", "Pick one"],
      theme: ["看不惯的事多，只争要紧的那件", "A year to pick one battle and let the others go"],
      description: [
        "拿这一年关起门来打磨：一首曲子，一篇稿子，一个你自己也不喜欢的老毛病。",
        "Use the year for polishing behind a closed door: a piece of music, a text, a habit you've never liked.",
      ],
      summary: [
        "{year}年是看不惯的事特别多的一年，件件去争，争不过来，挑一件。{signs}{best}{bring}最好说话，要紧的那件，留到{those}提。",
        "{year} gives you plenty to object to, more than anybody can argue about. {signs} {best} {bring}, so save the one thing that really matters for then.",
      ],
      caution: [
        "{hard}最费力，话到嘴边，喝口水再说。",
        "{hard} {heavy}: have a glass of water before you answer.",
      ],
      counsel: [
        "看不惯的都记在一页纸上，每个季度看一遍，多半你自己就划掉了。剩下那件，去找能改它的人说。",
        "Keep a page for everything you object to, and read it every three months. You'll cross out most of it yourself. Take what's left to somebody who can change it.",
      ],
      advice: ["hold"],
    },
  },
  偏财: {
    easy: {
      keyword: ["出门", "Out and about"],
      theme: ["多出门的一年，机会在人那里", "A year for going out: chances come with people"],
      description: [
        "拿这一年多出几趟门：展会，别人家的饭桌，一座没去过的城市。",
        "Use the year for being on the move: trade fairs, other people's dinner tables, a city you've never seen.",
      ],
      summary: [
        "{year}年是机会跟着人来的一年，待在家里碰不上。{signs}{best}{bring}最好走，想见的人、想去的地方，排进{those}。",
        "{year} is a year when chances come with people, so go where the people are. {signs} {best} {bring}, so plan your trips and visits for then.",
      ],
      caution: ["{hard}最费力，远的不去，见见住得近的。", "{hard} {heavy}: see the friends who live nearby."],
      counsel: [
        "每个月见一个新认识的人。聊得来的，三天以内再联系一回，不然两边都忘了。",
        "Meet one new person a month. If you liked them, write within three days, before you've both forgotten.",
      ],
      advice: ["out"],
    },
    hard: {
      keyword: ["取舍", "Choose"],
      theme: ["机会太多的一年，挑一件做到底", "Too many chances: take one and see it through"],
      description: [
        "拿这一年做减法：五个爱好留两个，开着的事关掉一半，没去过几次的会员卡退掉。",
        "Use the year for subtraction: two hobbies out of five, half of what you've started, and no more gym you don't go to.",
      ],
      summary: [
        "{year}年是机会多得接不过来的一年，挑一件，做到底。{signs}{best}{bring}最好走，认准的那件，趁{those}往前推。",
        "{year} has more chances in it than you have hands, so take one and see it through. {signs} {best} {bring}, so that's when to get the big part of it done.",
      ],
      caution: [
        "{hard}最费力，新来的记在本子上，一件不接。",
        "{hard} {heavy}: write down whatever's new, and leave it on the page.",
      ],
      counsel: [
        "手上的事排个队，头一件做完，才轮到第二件。再好的机会来了，也请它排到队尾。",
        "Put everything you've started in line, and finish the first before you touch the second. New chances go to the end of the line, however good they look.",
      ],
      advice: ["finish", "wait"],
    },
  },
  正财: {
    easy: {
      keyword: ["积攒", "Build"],
      theme: ["一点一点攒的一年，做一分得一分", "A year to build something up, bit by bit"],
      description: [
        "拿这一年养几样天天见长的：存款，腿力，一门说得出口的外语。",
        "Use the year for what grows a little every day: savings, stronger legs, a language you can speak.",
      ],
      summary: [
        "{year}年是做多少得多少的一年，适合一点一点攒。{signs}{best}{bring}最宽松，早就想好的大件和长远的事，在{those}定。",
        "{year} is a year when you get out what you put in, so build something up bit by bit. {signs} {best} {bring}, so settle big purchases and long plans then.",
      ],
      caution: [
        "{hard}最费力，把平常的日子过好就够。",
        "{hard} {heavy}, and an ordinary week is good enough.",
      ],
      counsel: [
        "定一个小得不好意思说的数，每个月存它，一个月也别断。学东西、练身体，也照这个办法。",
        "Choose a sum so small that it's embarrassing, and save it every single month. Do the same with exercise, or with a language.",
      ],
      advice: ["begin", "keep"],
    },
    hard: {
      keyword: ["轻装", "Hand over"],
      theme: ["要照管的事多，交出去几样", "A lot to look after: hand some of it over"],
      description: [
        "拿这一年给日子减重：清一遍柜子，家务重新分一分，三张账单并成一张。",
        "Use the year to travel lighter: clear the closets, share out the chores, and turn three bills into one.",
      ],
      summary: [
        "{year}年是样样要你照管的一年，件件都实在，加起来就重。{signs}{best}{bring}最轻松，趁{those}，把几样杂事教给别人。",
        "{year} gives you a lot to look after, all of it sensible, and together it's heavy. {signs} {best} {bring}, so teach somebody a few of your chores then.",
      ],
      caution: ["{hard}最费力，能晚一个月的，都晚一个月。", "{hard} {heavy}: let everything wait that can."],
      counsel: [
        "把一个星期里归你管的事写满一页，挑三样：一样教给别人，一样花钱请人，一样不做了。",
        "Write down everything you look after in a week. Teach somebody one of those things, pay somebody for another, and drop a third.",
      ],
      advice: ["wait", "finish"],
    },
  },
  偏官: {
    easy: {
      keyword: ["迎难", "One hard thing"],
      theme: ["适合做一件难事的一年，一件就够", "A year for one hard thing, done well"],
      description: [
        "拿这一年碰一碰平时绕着走的：一个难考的证，一次长跑，一个没人敢接的活。",
        "Use the year for something you usually avoid: a tough exam, a long race, the job that nobody dares to take.",
      ],
      summary: [
        "{year}年是越有压力越清醒的一年，适合做一件难事，一件就够。{signs}{best}{bring}最有劲，那件难事，在{those}动手。",
        "{year} is a good year for one hard thing, because pressure clears your head. {signs} {best} {bring}, so begin the hard thing then.",
      ],
      caution: [
        "{hard}最费力，每星期留一天，什么也不赶。",
        "{hard} {heavy}: keep one day a week with no deadline in it.",
      ],
      counsel: [
        "难事只挑一件，先说好做到哪一步算成。别的日子照旧过，力气都留给它。",
        "Choose just one hard thing, and decide first what counts as done. Leave the rest of your life as it is, because this will need the energy.",
      ],
      advice: ["begin"],
    },
    hard: {
      keyword: ["缓急", "What's first"],
      theme: ["件件都说急，分清哪件真急", "Everything's urgent: find out what really is"],
      description: [
        "拿这一年学着留余地：要紧的事早两天动手，日程少排一成，备用钥匙放一把在邻居家。",
        "Use the year to keep something in reserve: two extra days, an empty evening, a spare key with a neighbor.",
      ],
      summary: [
        "{year}年是谁都来催你的一年，件件说急，真急的没几件。{signs}{best}{bring}最松快，要紧的，趁{those}办掉。",
        "{year} is a year when everybody's in a hurry, and very little is really urgent. {signs} {best} {bring}, so get the important things done then.",
      ],
      caution: ["{hard}最费力，晚上的时间只留给睡觉。", "{hard} {heavy}: keep the evenings for sleep."],
      counsel: [
        "每个星期一，给催你的事各写一个真正的期限。没有期限的，一律排到星期四以后。",
        "On Mondays, write the real deadline next to everything that's pushing you. Whatever doesn't have one can wait until Thursday.",
      ],
      advice: ["finish", "rest", "wait"],
    },
  },
  正官: {
    easy: {
      keyword: ["担当", "Step up"],
      theme: ["担得起事的一年，走正门", "A year to take something on, by the front door"],
      description: [
        "拿这一年办几样带章的：考个资格，签份正式的合同，把挂了很久的“代理”两个字去掉。",
        "Use the year for anything official: an exam, a license, a proper title for what you do already.",
      ],
      summary: [
        "{year}年是担得起事、也有人认的一年，走正门最近。{signs}{best}{bring}最好走，要申请的、要盖章的，都在{those}交。",
        "{year} is a year to take something on and get the credit for it. {signs} {best} {bring}, so hand in your papers and applications then.",
      ],
      caution: ["{hard}最费力，照老办法做，不出新花样。", "{hard} {heavy}: do things the usual way."],
      counsel: [
        "想要的位子，别等人来请，自己去问条件。接下以前再问两句：谁帮我，做到哪天？",
        "If there's a position you'd like, don't wait to be asked. Find out what it takes. Before you accept, ask who'll help you, and until when.",
      ],
      advice: ["accept", "begin", "ask"],
    },
    hard: {
      keyword: ["照章", "By the book"],
      theme: ["规矩多的一年，慢一步反而快", "Many rules this year: slower is faster"],
      description: [
        "拿这一年把手续补齐：快过期的证件，没签完的字，一直没读懂的那份保险。",
        "Use the year for loose ends on paper: the passport that's about to expire, the missing signature, the insurance you never understood.",
      ],
      summary: [
        "{year}年是规矩多的一年，漏一步就得重来，慢一点反而快。{signs}{best}{bring}最好走，拖着的手续，趁{those}办齐。",
        "{year} comes with a lot of rules, and if you skip a step, you start over. {signs} {best} {bring}, so do your paperwork then.",
      ],
      caution: ["{hard}最费力，每件事多留一个星期。", "{hard} {heavy}: allow an extra week for everything."],
      counsel: [
        "证件、合同、保险收进一个文件夹，封面上写好哪天到期。哪条规矩看不懂，就去问定规矩的人。",
        "Keep your papers in one folder, with the dates they expire on the cover. If you don't understand a rule, ask the people who made it.",
      ],
      advice: ["finish", "wait", "ask"],
    },
  },
  偏印: {
    easy: {
      keyword: ["钻研", "Dig deep"],
      theme: ["钻进去的一年，弄懂一件难懂的", "A year to understand one difficult thing"],
      description: [
        "拿这一年往深里走一回：一套大部头，一门编程语言，家里三代人的来历。",
        "Use the year to go in deep, alone: a very long book, a programming language, three generations of family history.",
      ],
      summary: [
        "{year}年是适合钻进一件事的一年，别人没弄懂的，你弄得懂。{signs}{best}{bring}最好走，最难啃的那一段，留给{those}。",
        "{year} is a good year to dig deep into one thing that others gave up on. {signs} {best} {bring}, so save the hardest part for then.",
      ],
      caution: [
        "{hard}最费力，想不通就放下，出去走走。",
        "{hard} {heavy}: when you're stuck, go for a walk.",
      ],
      counsel: [
        "一年只钻一个问题。每个月讲给一个外行听，对方听懂了，你才算懂。",
        "Stay with one question all year. Once a month, explain it to somebody who knows nothing about it. When they understand, you do.",
      ],
    },
    hard: {
      keyword: ["开口", "Say it"],
      theme: ["想得多的一年，多说给人听", "A year of thinking too much: say it out loud"],
      description: [
        "拿这一年把闷着的话倒出来：写日记，写信，和信得过的人散步，找咨询师谈一次。",
        "Use the year to get things off your chest: a diary, a letter, a walk with a friend, an hour with a counselor.",
      ],
      summary: [
        "{year}年是想得多、说得少的一年，闷久了就重。{signs}{best}{bring}最好开口，想了很久的那件事，在{those}说给一个人听。",
        "{year} is a year when you think a lot and say little, and that gets heavy. {signs} {best} {bring}, so tell somebody then what's been on your mind.",
      ],
      caution: [
        "{hard}最费力，每星期约人吃顿饭，别一个人闷着。",
        "{hard} {heavy}: have dinner with someone once a week.",
      ],
      counsel: [
        "找一个听得住话的人，隔一周见一回，风雨不改。想了三天还没想通的，留到那天说。",
        "Find somebody who listens well, and meet every other week, whatever happens. If you've turned a thing over for three days, bring it along.",
      ],
      advice: ["speak", "out"],
    },
  },
  正印: {
    easy: {
      keyword: ["求教", "Learn"],
      theme: ["有人肯教的一年，学一样正经本事", "A year with good teachers: learn something"],
      description: [
        "拿这一年好好学、好好养：认一位老师，上完一门课，把落下的觉补回来。",
        "Use the year to learn and to get stronger: a good teacher, a whole course, and the sleep you've missed.",
      ],
      summary: [
        "{year}年是有人肯教你、也肯照应你的一年，适合学一样正经本事。{signs}{best}{bring}最好走，报名、拜师，都在{those}。",
        "{year} is a year with good people behind you, so learn something from them. {signs} {best} {bring}, so sign up or find your teacher then.",
      ],
      caution: ["{hard}最费力，把会的再温一遍。", "{hard} {heavy}: go over what you know already."],
      counsel: [
        "学什么都找真人教，屏幕替不了。每学完一段，就做一件用得上它的东西。",
        "Whatever you learn, learn it from a person and not from a screen. After each part, make something that uses it.",
      ],
      advice: ["ask", "begin"],
    },
    hard: {
      keyword: ["做主", "Decide"],
      theme: ["少等人点头的一年，小事自己定", "A year to stop waiting for a nod"],
      description: [
        "拿这一年练着自己拿主意：一个人定一次旅行，一个人管一笔钱，做完了再给人看。",
        "Use the year for making up your own mind: plan a trip alone, manage a sum of money, and show people when it's done.",
      ],
      summary: [
        "{year}年是容易等的一年：等人教，等人帮，等人点头。小事自己定，就走起来了。{signs}{best}{bring}最好走，想自己做主的那件，从{those}开始。",
        "{year} is a year when it's easy to wait: for help, for advice, for a nod. {signs} {best} {bring}, so begin something then that you decide all by yourself.",
      ],
      caution: ["{hard}最费力，一天做一件，做完就歇。", "{hard} {heavy}, and one thing a day is enough."],
      counsel: [
        "花不了一顿饭钱、第二天改得回来的事，都自己定，不问人。年底算算，定错过几回。",
        "Anything that costs less than a dinner and can be undone tomorrow, decide by yourself. At the end of the year, count how often you were wrong.",
      ],
      advice: ["begin"],
    },
  },
};

/** For the element that helps most. */
export const grownHabits: Record<ElementKey, Pair> = {
  wood: [
    "要是只改一个习惯，就改回家的路：早下一站，走回去。",
    "If you change one habit, change your way home: get off one stop early, and walk.",
  ],
  fire: [
    "要是只改一个习惯，就改早饭：坐下来，吃口热的。",
    "If you change one habit, change your breakfast: make it warm, and sit down for it.",
  ],
  earth: [
    "要是只改一个习惯，就改吃午饭的钟点，定下来，天天一样。",
    "If you change one habit, change your lunch: have it at the same time every day.",
  ],
  metal: [
    "要是只改一个习惯，就改睡前那五分钟：把桌子收空。",
    "If you change one habit, change the last five minutes of your day: clear the table.",
  ],
  water: [
    "要是只改一个习惯，就改关灯的钟点。",
    "If you change one habit, change the hour you turn off the light.",
  ],
};

/** For the year of finishing when it is heaviest in June and July, and easy in December. */
export const counselAfterSummer: Pair = [
  "今年只留两件大事，别的都算小事。五月底以前把拖着的做完、交出去，六月、七月不添新的，到十二月再谈下一步。",
  "Keep two big things this year, and call everything else small. Finish or hand over what's been dragging on by the end of May, add nothing in June and July, and talk about the next step in December.",
];
