/*
 * Stores the work sentences for a day, in Chinese and English, under the three tides. Strong days
 * get lines about deciding, asking for more and taking on hard jobs; middling days get lines about
 * order and finishing; weak days get lines about interruptions, smaller plans and second looks. A
 * caller turns the day's worth into a tide, opens that list and takes a pair, after which the
 * language picks the half to show. All of it is built once when the module loads and then only
 * read, so there is no order of calls beyond getting the tide first.
 */
import type { Lines } from "./tides";

/**
 * There are 12 high, 14 middle and 12 low pairs, which follows the rule on Lines that the middle
 * lists are longest. Keep that balance when adding: with 14 equally likely lines one comes up
 * about once in 14 picks, with 12 about once in 12. Numbers in the text belong to the joke and
 * need not match across languages: the English two-minute job walked past nine times has no such
 * figures in Chinese. Some advice, such as not sitting in the corner at a meeting, also appears
 * under score_career in readingTexts.ts, so a change of wording here does not reach that copy.
 */
export const workLines: Lines = {
  high: [
    [
      "工作上难开口的那件事，今天三句话就讲得清楚。",
      "The thing you've been dreading to explain at work takes about three sentences today. Say them.",
    ],
    [
      "挑最硬的那块先啃，它比看上去软。",
      "Start with the job that scares you a little; it's softer in the middle than it looks.",
    ],
    [
      "开会别坐角落，有人正等着听你怎么看。",
      "Take a seat at the table, not by the wall. Somebody wants your take on this.",
    ],
    [
      "手头的事一口气能做完，就别拆成两天。",
      "You're on a roll. If it fits in one sitting, don't spread it over two.",
    ],
    [
      "把那个“总有一天”的点子画出来，画在信封背面也行。",
      "Sketch that someday idea on the back of an envelope and show it to one person.",
    ],
    [
      "别人绕不出来的地方，你一眼就看见了门，指给他看就好。",
      "You'll spot the door in a wall others keep walking into. Point, don't gloat.",
    ],
    [
      "想多担一点，就直接开口，最坏也只是让人知道你想要。",
      "Ask for the bigger piece. Worst case, they find out that you want it.",
    ],
    [
      "手感正好，把最费眼的活排在前头。",
      "Your hands know what they're doing today, so give them the fussy part.",
    ],
    [
      "有人夸你做得好，就告诉他是怎么做到的，下次他也会。",
      "When someone praises the result, tell them how you got there. That's the part people keep.",
    ],
    [
      "旧文件里躺着一份好东西，翻出来改改就能用。",
      "Something good is sitting in an old folder. Dust it off; it's closer to done than you remember.",
    ],
    [
      "今天拿主意快，也拿得准，简单的事别再开一轮讨论。",
      "You can tell a real question from a stalling one today. Decide the small stuff on the spot.",
    ],
    [
      "有件活大家都绕着走，你去认领，一个钟头就没了。",
      "There's one job everybody steps around. Pick it up; on a day like this it takes an hour.",
    ],
  ],
  middle: [
    [
      "工作像走熟的楼梯，不用低头看，也别闭着眼。",
      "Work feels like your own stairs in the dark: you know them, but keep a hand on the rail.",
    ],
    [
      "先回最短的那条消息，手就热了。",
      "Answer the shortest message first. The others will line up behind it.",
    ],
    [
      "有人问进度，就说做到哪儿了，别说想做到哪儿。",
      "If someone asks how it's going, tell them where you are, not where you wish you were.",
    ],
    [
      "费脑子的事早点做，费手的事晚点做，顺序别反。",
      "Do the thinking early and the sorting late. Today it doesn't work the other way around.",
    ],
    [
      "清单上挑三件，第四件算白赚的。",
      "Pick three things off the list. A fourth one is a bonus, not a debt.",
    ],
    [
      "把一件事做到没人挑得出毛病，也没人注意到，这就叫顺。",
      "Do one thing so well that nobody notices it. That's what smooth looks like.",
    ],
    [
      "两件事之间那十分钟是你的，别拿来回消息。",
      "Guard the ten minutes between two appointments. They're all yours.",
    ],
    [
      "卡住了，就讲给不懂行的人听，讲到一半自己就通了。",
      "Stuck? Explain it to someone who knows nothing about it. You'll hear the answer in your own voice.",
    ],
    [
      "先不表态，把别人的话抄下两句，过几天用得上。",
      "Write down two things other people say today. One of them will matter next week.",
    ],
    [
      "做完的打个勾，勾打得再大也没人管。",
      "Cross things off with a thick pen. Nobody grades the handwriting.",
    ],
    [
      "文件名写清楚，三个月后的你会想请自己吃饭。",
      "Name your files as if a stranger will need them. In three months, that stranger is you.",
    ],
    [
      "事情不多不少，刚好够你准时收工。",
      "There's exactly enough to do to finish on time, if you let it be enough.",
    ],
    [
      "那件“顺手就能做”的，今天真的顺手做了吧。",
      "You know that two-minute job you've walked past nine times? Make it ten and stop.",
    ],
    [
      "手上的活先求完整，好看留给第二遍。",
      "Get it whole first and pretty second. Today is a good day for whole.",
    ],
  ],
  low: [
    [
      "做事会被打断几回，要紧的那段戴上耳机，不放歌也行。",
      "Expect interruptions. Put on headphones for the part that counts, even with nothing playing.",
    ],
    [
      "推不动的事，写清楚它卡在哪儿，也算往前挪了。",
      "If it won't budge, write down exactly where it sticks. That note is today's progress.",
    ],
    [
      "来了新任务，先说“我看看再回你”，这句话不花钱。",
      '"Let me check and get back to you" is a complete answer today.',
    ],
    ["点发送之前，再看一眼收件人是谁。", "Look at the name in the To: line once more before you hit send."],
    [
      "和人想不到一块儿，就问他最担心哪一点，多半不是你们在争的那点。",
      "When you disagree, ask what worries them most. It's usually not what you were arguing about.",
    ],
    [
      "做得慢不是你退步了，是今天的路有点颠。",
      "You haven't gotten slower. The road is bumpy today, so drive accordingly.",
    ],
    [
      "难的先搁着，把桌上那三张纸处理掉。",
      "Leave the hard one alone for now and deal with three pieces of paper.",
    ],
    [
      "今天不用证明什么，把一件小事收个尾就很体面。",
      "Nothing to prove today. Finishing something small is dignified enough.",
    ],
    ["计划砍掉一半，留下你舍不得的那一半。", "Cut the plan in half and keep the half you'd miss."],
    [
      "有人说话冲，多半在你进门之前就开始了。",
      "If somebody snaps at you, it probably started long before you walked in.",
    ],
    [
      "请个信得过的人帮着看一眼，省你一个钟头。",
      "Have someone look it over. Two minutes of their eyes will save an hour of yours.",
    ],
    [
      "今天的错都还小，趁小改掉就行。",
      "Today's mistakes come in small sizes. Catch them now and they stay that way.",
    ],
  ],
};
