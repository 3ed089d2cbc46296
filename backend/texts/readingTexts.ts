/*
 * Gathers the short texts of a day's reading and the rule that turns a score into a tide. For a
 * side of life, the score goes through tideOf, and the side's key plus the tide lead to a list of
 * four pairs. The other two tables skip the tide: a ten-god name opens three pairs, and an
 * officer's character leads straight to a single pair, with nothing to choose. Every pair holds
 * Chinese first and English second. The tables are constants that don't refer to each other, so
 * they can be read in any order.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { DimensionScores } from "#/contract/fortune";
import type { Pair } from "./choose";

/**
 * These three words are the inner keys of sides and the only results of tideOf, which ties the two
 * together. Adding a fourth makes the compiler ask for a new list under each of the four sides,
 * but tideOf would still compile without ever returning it, so its thresholds need changing by
 * hand. The reading folder's tides module exports a type of the same name with the same members.
 * TypeScript compares types by shape, so values pass freely between the two, and a word added to
 * just one of them breaks that in one direction.
 */
export type Tide = "high" | "middle" | "low";

/** One sentence for each side of life, by how the day treats it. */
export const sides: Record<keyof DimensionScores, Record<Tide, readonly Pair[]>> = {
  score_career: {
    high: [
      [
        "工作上思路清楚，适合拍板，也适合把话说在前面。",
        "At work your head is clear: good for deciding, and for saying things early.",
      ],
      [
        "手头的项目推得动，先做最显眼的那一步。",
        "The project in hand will move; take its most visible step first.",
      ],
      [
        "今天开会别坐角落，你的意见有人想听。",
        "Don't sit in the corner at the meeting; someone wants your opinion.",
      ],
      [
        "做事有手感，一口气能写完的就别分两天。",
        "Work feels good in the hand; what fits in one sitting, finish in one.",
      ],
    ],
    middle: [
      ["工作照着清单走，做完一项再看下一项。", "At work follow the list: one item, then the next."],
      [
        "事情不少也不难，把会议之间的十分钟留给自己。",
        "Enough to do, nothing too hard; keep the ten minutes between meetings.",
      ],
      ["上午做要动脑的，下午做要动手的。", "Morning for thinking, afternoon for doing."],
      ["有人问进度，就说做到哪儿，不必说得太满。", "Asked about progress, say where you are and no more."],
    ],
    low: [
      [
        "工作上容易被打断，重要的段落戴上耳机写。",
        "Work gets interrupted today; put on headphones for the important part.",
      ],
      [
        "事情推得慢，先把问题写清楚，也是进展。",
        "Things move slowly; writing the problem down clearly counts as progress.",
      ],
      ["今天少接新任务，先把旧的收个尾。", "Take on little that is new; tie up something old."],
      ["意见不合时，先问对方想解决什么。", "When you disagree, first ask what they are trying to solve."],
    ],
  },
  score_wealth: {
    high: [
      [
        "钱的事脑子转得快，适合对账、谈价、定预算。",
        "Money matters come easily: check bills, talk prices, set a budget.",
      ],
      [
        "眼光准，买一件用得久的，胜过三件凑合的。",
        "Your eye is good: one thing that lasts beats three that will do.",
      ],
      ["该要的报酬，今天开得了口。", "What you are owed, today you can ask for."],
      ["收支理一遍，你会发现一笔可以省的。", "Go through the sums and you will find one you can save."],
    ],
    middle: [
      ["花钱有数，看清单买菜就不会多买。", "Spending stays in hand if you shop with a list."],
      ["钱包平平稳稳，记三笔账就够了。", "The purse is steady; noting three expenses is enough."],
      ["想买的东西先问问价，明天再决定。", "Ask the price today, decide tomorrow."],
      ["请朋友喝杯东西，这钱花得舒服。", "Buy a friend a drink; that money feels well spent."],
    ],
    low: [
      ["手容易松，付款前数三个数。", "Money slips through your fingers; count to three before you pay."],
      ["大笔支出放一放，睡一觉再看。", "Let large expenses wait a night."],
      ["别人说得再急的好事，也先看合同。", "However urgent the good offer, read the paper first."],
      ["今天适合用家里已有的，冰箱里还有一顿饭。", "Use what is at home; there is a meal in the fridge."],
    ],
  },
  score_love: {
    high: [
      ["和人相处有暖意，想念谁就发条消息。", "You are warm company; if you miss someone, write."],
      [
        "话说得进心里，适合道谢，也适合和好。",
        "Words reach people today: good for thanks, and for making up.",
      ],
      ["约一顿饭，不谈正事，只聊近况。", "Share a meal without business, only news."],
      ["你笑起来的时候，气氛就松了。", "When you smile, the room loosens."],
    ],
    middle: [
      [
        "感情平平常常，一起买菜也是约会。",
        "Love is its everyday self; shopping for dinner counts as a date.",
      ],
      ["多问一句“今天怎么样”，然后听完。", 'Ask "how was your day" and listen to the end.'],
      ["给家里打个电话，十分钟就好。", "Call home; ten minutes will do."],
      ["不必把每句话都接上，安静也能相处。", "You needn't answer every line; quiet is company too."],
    ],
    low: [
      [
        "今天容易听重了话，先确认意思，再生气。",
        "Words may land heavier than meant; check the meaning before you mind.",
      ],
      ["想一个人待会儿就直说，比冷着脸好。", "If you want to be alone, say so; it beats a cold face."],
      ["旧话题先不翻，抱一下比讲理管用。", "Leave the old subject closed; a hug does more than a point."],
      ["消息回得慢不代表什么，先去做自己的事。", "A slow reply means little; go and do your own things."],
    ],
  },
  score_health: {
    high: [
      ["身体配合，适合多走几站路。", "Your body is willing; walk a few stops."],
      ["胃口和睡意都来得准时，顺着它。", "Appetite and sleep come on time; follow them."],
      ["精神好，别一口气用完，晚上留一点。", "Plenty of energy; keep some for the evening."],
      ["伸展十分钟，你会觉得高了一厘米。", "Stretch ten minutes and feel a centimetre taller."],
    ],
    middle: [
      ["多喝水，坐一小时就站起来看看窗外。", "Drink water, and look out of the window once an hour."],
      ["晚饭吃七分饱，睡得会更沉。", "A lighter dinner brings deeper sleep."],
      ["肩膀提醒你该动一动了。", "Your shoulders are asking to move."],
      ["照常作息，就是最好的保养。", "Keeping your usual hours is the best care."],
    ],
    low: [
      ["容易累，午后眯十五分钟。", "You tire easily; close your eyes for fifteen minutes after lunch."],
      ["少一杯咖啡，多一层衣服。", "One coffee less, one layer more."],
      ["眼睛辛苦了，把屏幕调暗一点。", "Your eyes have worked hard; dim the screen."],
      ["今晚早点躺下，什么都可以明天说。", "Lie down early tonight; everything can be said tomorrow."],
    ],
  },
};

/**
 * The higher bound has to be tested first: if 3 came first, a score of 4 would stop there and
 * count as middle. Nothing is rounded, so 3.9 fails the first test, passes the second and gives
 * "middle", while 2.9 gives "low". There is no range check either: a score above 5 is "high", a
 * negative one is "low", and NaN is "low" because both comparisons are false. A score_love of 2
 * thus opens sides.score_love.low. The tides module has its own tideOf with the same bounds, so
 * moving a threshold here alone would sort equal numbers differently in the two places.
 */
export const tideOf = (score: number): Tide => (score >= 4 ? "high" : score >= 3 ? "middle" : "low");

/** The day in one sentence. */
export const assertions: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["走自己的路，也给同行的人让半步", "Walk your own way, and leave half a step for company"],
    ["先和自己站在一边", "Be on your own side first"],
    ["你不必比谁快，只要还在走", "No need to be faster, only to keep walking"],
  ],
  劫财: [
    ["分得清你我，才谈得上我们", 'Know yours and mine, and "ours" comes easy'],
    ["热闹散场时，给自己留一盏灯", "When the party ends, keep one lamp for yourself"],
    ["大方有度，才能一直大方", "Generosity lasts when it knows its measure"],
  ],
  食神: [
    ["好好吃饭的人，日子不会太差", "Whoever eats well is not doing badly"],
    ["慢慢做，滋味在后头", "Take your time; the flavour comes later"],
    ["把喜欢的事做得久一点", "Stay a little longer with what you like"],
  ],
  伤官: [
    ["话可以真，语气可以软", "The words may be true and the voice soft"],
    ["灵感来了先记下，再打磨", "Catch the idea first, polish it later"],
    ["不照搬，也不为了不同而不同", "No copying, and no being different for its own sake"],
  ],
  偏财: [
    ["出门一步，就多一种可能", "One step outside is one more possibility"],
    ["机会来时，先看清，再伸手", "When a chance comes, look first, then reach"],
    ["人情记在心里，不必记在账上", "Keep kindness in mind, not in the books"],
  ],
  正财: [
    ["小事做实，大事自稳", "Small things done well steady the large ones"],
    ["一天攒一点，是最牢靠的浪漫", "A little saved each day is the sturdiest romance"],
    ["把答应的事做完，就是今天的收成", "What you promised and did is today's harvest"],
  ],
  偏官: [
    ["难的事，拆开了都不大", "Taken apart, hard things are small"],
    ["先松开肩膀，再扛起担子", "Loosen the shoulders, then lift"],
    ["勇气有时就是把电话打出去", "Courage is sometimes making the call"],
  ],
  正官: [
    ["守时守信，心里就宽敞", "Keep time and word, and the heart has room"],
    ["有分寸的人，走到哪里都有座位", "Good measure finds a seat anywhere"],
    ["规矩是扶手，不是围墙", "Rules make a handrail, never a wall"],
  ],
  偏印: [
    ["安静下来，答案自己会走近", "Grow quiet and the answer walks up by itself"],
    ["看不懂的，先放在心上养着", "What you don't understand, keep and feed a while"],
    ["独处一会儿，再回到人群里", "Be alone for a bit, then go back to people"],
  ],
  正印: [
    ["允许自己被照顾", "Let yourself be looked after"],
    ["歇一歇，根才往下长", "Roots go down while you rest"],
    ["多问一句，少绕三里", "One question saves three miles"],
  ],
};

/** What the day's officer stands for, in everyday terms. */
export const officerTexts: Record<string, Pair> = {
  建: [
    "今天值「建」，万事起头，把第一步定下来。",
    "The officer of the day is Jian, beginnings: settle the first step.",
  ],
  除: [
    "今天值「除」，适合扔旧的、理乱的，屋里心里都算。",
    "The officer of the day is Chu, clearing: throw out the old, at home and in mind.",
  ],
  满: [
    "今天值「满」，已经有的先数一数，别急着再添。",
    "The officer of the day is Man, fullness: count what you have before adding more.",
  ],
  平: [
    "今天值「平」，照常过就是好安排。",
    "The officer of the day is Ping, evenness: the usual way is a good plan.",
  ],
  定: [
    "今天值「定」，悬着的事可以敲下来一件。",
    "The officer of the day is Ding, settling: one open question can be closed.",
  ],
  执: [
    "今天值「执」，认准一件事，做到底再换手。",
    "The officer of the day is Zhi, holding: take one thing and see it through.",
  ],
  破: [
    "今天值「破」，适合拆掉旧习惯，新约定改天再许。",
    "The officer of the day is Po, breaking: loosen an old habit, leave new vows for later.",
  ],
  危: [
    "今天值「危」，走稳一点，高处的事慢慢来。",
    "The officer of the day is Wei, high places: step carefully and take your time.",
  ],
  成: [
    "今天值「成」，差一口气的事，补上这一口。",
    "The officer of the day is Cheng, completion: give the nearly finished thing its last touch.",
  ],
  收: [
    "今天值「收」，收尾、收拾、收心，都合适。",
    "The officer of the day is Shou, gathering in: finish, tidy, come home to yourself.",
  ],
  开: [
    "今天值「开」，窗打开，话也可以说开。",
    "The officer of the day is Kai, opening: open the window, and talk openly.",
  ],
  闭: [
    "今天值「闭」，把门带上，给自己补补觉。",
    "The officer of the day is Bi, closing: shut the door and catch up on sleep.",
  ],
};
