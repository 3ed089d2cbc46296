/*
 * Supplies the wording about one year for readers of school age, with homework, allowance and
 * teachers as its subjects. Each group has a description and counsel that hold whatever the year
 * is like, and two versions, easy and hard, for how it goes. The texts come in pairs, Chinese
 * first and English second, and are templates: the code that reads them has to put values in for
 * the names in braces before anyone sees them. Nothing is computed here and nothing is shared or
 * changed, so the order of the groups has no effect on a lookup by key.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { YearsOfGroup } from "#/backend/texts/fortuneBook/keys";

/**
 * The two languages need different fillers: {those} stands only in the Chinese summaries, where
 * the English says "then", and {heavy} only in the English cautions. {signs} has no punctuation
 * after it, so its text must be a whole sentence with its own stop, and {hard} opens its sentence,
 * so the English filler needs a capital. Chinese writes 年 after {year} itself: 2031 gives
 * "2031年是…" and "2031 is a year…", while a filler of "2031年" would double the 年. The hard versions
 * of peers and wealth have no advice, so a reader must allow for its absence.
 */
export const teenYears: Record<KinGroup, YearsOfGroup> = {
  peers: {
    description: [
      "拿这一年交两个能说真话的朋友，比认得二十个人管用。",
      "Use the year to find two friends you can be honest with. They're worth more than twenty you only know.",
    ],
    counsel: [
      "每个星期和朋友做一件不看手机的事。有人起哄叫你干你不想干的，说家里在等你，就走。",
      "Do one thing a week with your friends that doesn't need a phone. If they push you to do something you don't want to, say that you're expected at home, and go.",
    ],
    easy: {
      keyword: ["组队", "Team up"],
      theme: ["找到队友的一年", "A year to find your team"],
      summary: [
        "{year}年是有人一起就来劲的一年，练什么都找个伴。{signs}{best}{bring}最好走，想进的队、想办的活动，放在{those}。",
        "{year} is a year when everything's easier with somebody next to you. {signs} {best} {bring}, so try out for the team or plan the party then.",
      ],
      caution: ["{hard}容易累，少去一场，早睡一晚。", "{hard} {heavy}: skip one outing, and sleep."],
      advice: ["out"],
    },
    hard: {
      keyword: ["不比", "Your own pace"],
      theme: ["少看别人的分数，数自己的", "Your own score is the one that counts"],
      summary: [
        "{year}年是容易跟人比的一年：分数，个子，谁先被叫上。只跟上学期的自己比，就轻松多了。{signs}{best}{bring}最好走，你一个人喜欢的那件事，放在{those}练。",
        "{year} makes it easy to compare: grades, height, who gets picked first. Compare yourself with last year's you, and it gets lighter. {signs} {best} {bring}, so practice something then that you like for yourself.",
      ],
      caution: ["{hard}容易烦，少刷别人的动态。", "{hard} {heavy}: look less at what others post."],
    },
  },
  output: {
    description: [
      "拿这一年做一样带着自己名字的东西：一首歌，一段视频，一本漫画。",
      "Use the year to make something with your name on it: a song, a short film, a comic.",
    ],
    counsel: [
      "每个月做完一样，做得不好也算完。发到网上以前，先给一个你信得过的人看。",
      "Finish one thing a month, even if it isn't good. Before you put it online, show it to somebody you trust.",
    ],
    easy: {
      keyword: ["出手", "Make it"],
      theme: ["把想法做出来的一年", "A year to turn ideas into things"],
      summary: [
        "{year}年是点子多、手也快的一年，做出来才算数。{signs}{best}{bring}最好走，要演的、要拍的、要参赛的，都排在{those}。",
        "{year} is full of ideas, and your hands are quick enough for them. {signs} {best} {bring}, so perform, film or enter the contest then.",
      ],
      caution: ["{hard}容易累，一次只做一样。", "{hard} {heavy}: make one thing at a time."],
      advice: ["begin"],
    },
    hard: {
      keyword: ["一样", "One thing"],
      theme: ["好玩的太多，一次一样", "So much to do: one thing at a time"],
      summary: [
        "{year}年是样样想试的一年，试到晚上，作业还没打开。先挑两样留着，别的排队。{signs}{best}{bring}最好走，想玩个大的，就在{those}。",
        "{year} is a year when you'd like to try everything, and at nine in the evening the homework is still in your bag. Keep two things, and let the others wait. {signs} {best} {bring}, so save the big fun for then.",
      ],
      caution: ["{hard}最费力，睡够了再说。", "{hard} {heavy}: get your sleep first."],
      advice: ["wait"],
    },
  },
  wealth: {
    description: [
      "拿这一年学会管一样东西：零花钱，一辆自行车，或者一缸鱼。",
      "Use the year to learn to look after something: your allowance, a bike, a tank of fish.",
    ],
    counsel: [
      "零花钱到手，先分成三份：这星期花的，攒着的，送人的。",
      "When you get your allowance, make three piles: for this week, for later, and for somebody else.",
    ],
    easy: {
      keyword: ["攒着", "Save up"],
      theme: ["一点一点攒出一样大的", "Bit by bit, until it's something big"],
      summary: [
        "{year}年是做一点就多一点的一年：零花钱，单词，跑步的圈数。{signs}{best}{bring}最好走，想好要攒什么，从{those}攒起。",
        "{year} is a year when small things add up: allowance, vocabulary, laps. {signs} {best} {bring}, so decide what you're saving for, and begin then.",
      ],
      caution: ["{hard}容易断，断了第二天接着来。", "{hard} {heavy}: if you miss a day, go on the next."],
      advice: ["begin"],
    },
    hard: {
      keyword: ["理清", "Sort it out"],
      theme: ["要带的、要交的太多，先理书包", "Too much to carry: sort your bag first"],
      summary: [
        "{year}年是要记的事特别多的一年，哪件都不大，加起来就乱。{signs}{best}{bring}最轻松，趁{those}，给每样东西找个固定的地方。",
        "{year} comes with a lot to remember. None of it is big, and together it's a mess. {signs} {best} {bring}, so find a place for everything then.",
      ],
      caution: ["{hard}最乱，头天晚上收好书包。", "{hard} {heavy}: pack your bag the night before."],
    },
  },
  officer: {
    description: [
      "拿这一年练一样有台阶的本事，一级一级上，上一级歇一歇。",
      "Use the year for something that has levels. Take them one at a time, with a rest in between.",
    ],
    counsel: [
      "每个星期天看看下一周，最满的那天划掉一件。划不掉的，去问老师能不能晚两天交。",
      "On Sundays, look at the week ahead, and take one thing off the fullest day. If you can't, ask the teacher for two more days.",
    ],
    easy: {
      keyword: ["上场", "Step up"],
      theme: ["敢试难事的一年", "A year to try something hard"],
      summary: [
        "{year}年是一紧张反而清醒的一年，适合碰一件难的。{signs}{best}{bring}最好走，要考的级、要上的台，放在{those}。",
        "{year} is a year when nerves wake you up, so try one hard thing. {signs} {best} {bring}, so take the test or go on stage then.",
      ],
      caution: ["{hard}容易累，考完一场，歇一天。", "{hard} {heavy}: after each exam, take a day off."],
      advice: ["begin"],
    },
    hard: {
      keyword: ["先后", "What's first"],
      theme: ["作业和考试挤在一起，分个先后", "Homework and tests all at once: choose what's first"],
      summary: [
        "{year}年是要求多的一年，老师、家里、队里，都说自己那件最急。列出来，问一问哪件能晚。{signs}{best}{bring}最松快，要紧的，趁{those}弄完。",
        "{year} asks a lot of you, and everybody says that theirs comes first. Ask which of it can wait. {signs} {best} {bring}, so get the important things done then.",
      ],
      caution: [
        "{hard}最费力，愁得睡不着，就告诉一个大人。",
        "{hard} {heavy}: if you can't sleep for worry, tell an adult.",
      ],
      advice: ["ask"],
    },
  },
  resource: {
    description: [
      "拿这一年把一个题目弄懂，弄到能讲给全班听。",
      "Use the year to understand one subject so well that you could explain it to the class.",
    ],
    counsel: [
      "不懂的当天问，问老师、问同学都行，攒到考试前就多了。",
      "If you don't understand something, ask the same day, a teacher or a friend. By exam time, there'd be too much of it.",
    ],
    easy: {
      keyword: ["求教", "Ask"],
      theme: ["有人肯教的一年，多问一句", "A year with good teachers: ask one more question"],
      summary: [
        "{year}年是有人肯教你的一年，问得多，学得快。{signs}{best}{bring}最好走，想学的新东西，在{those}找人带。",
        "{year} is a year with good teachers in it, and you learn by asking. {signs} {best} {bring}, so find somebody then who can show you something new.",
      ],
      caution: ["{hard}容易困，把学过的再看一遍就好。", "{hard} {heavy}: just go over what you know."],
      advice: ["ask"],
    },
    hard: {
      keyword: ["动手", "Try it"],
      theme: ["少等人帮，先试一次", "Don't wait for help: try it once"],
      summary: [
        "{year}年是容易等的一年：等人讲，等人催，等人陪。先自己试一次，卡住了再问。{signs}{best}{bring}最好走，想一个人完成的那件事，从{those}开始。",
        "{year} makes it easy to wait: for help, for a push, for company. Try it alone once, and ask when you're stuck. {signs} {best} {bring}, so begin something then that's all yours.",
      ],
      caution: [
        "{hard}没劲的时候，出门走十分钟。",
        "{hard} {heavy}: go out for ten minutes when you're low.",
      ],
      advice: ["begin"],
    },
  },
};
