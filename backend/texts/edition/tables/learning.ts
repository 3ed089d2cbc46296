/*
 * Holds the wording for a reading about how somebody learns, as three constant tables with no
 * logic of their own. One is picked by whether the chart takes in more than it gives out, one by
 * the kin group it has plenty of, and one by the element it has least of. Each text is a pair,
 * Chinese first and English second, so swapping the two would show readers the wrong language.
 * Names in braces, such as {gift}, are plain characters here and have to be replaced before the
 * text is shown. The Record types demand an entry for every key, so a new union member fails type
 * checking until its text is written.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Study } from "#/backend/texts/edition/facts";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { ElementKey } from "#/contract/common";

/**
 * The keys weigh what a chart takes in against what it gives out: `in` is for more taken in, `out`
 * for more given out, `even` for about the same. The advice pulls toward the weaker side, so `in`,
 * which studies long and does little, gets "begin", and `out`, which can do it but can't say why,
 * gets "ask". `even` has no side to correct and leaves `advice` out, so readers of this table must
 * cope with its absence. These entries contain no placeholders. The two languages share a message
 * but not their examples (the bread is only in the English), so a change of meaning has to be made
 * in both.
 */
export const learners: Record<Study, Passage & Summary> = {
  in: {
    summary: [
      "你学得进，也记得牢；差的那一步，是早点动手。",
      "You take things in deeply and keep them. What's missing is an early first try.",
    ],
    text: [
      "你的长处是记得深，别人听过就忘的，一年后你还说得出前因后果。盘里往里收的多，往外给的少：书看了一摞，课听了一排，心里还是觉得没准备好。结果懂得很多，做出来的很少。学到一半就动手，头一回做得难看没关系，难看的地方会告诉你，下面该看哪一章。",
      "Your strength is a deep memory: what others forget by dinnertime, you still know a year later, reasons included. Your chart takes in a lot and gives out little. You could give a talk on bread, and you've baked it twice. Start when you're halfway through the book, and let the first try be ugly. The ugly spots will tell you which chapter to read next.",
    ],
    advice: ["begin"],
  },
  out: {
    summary: [
      "你边做边学最快；给别人讲过一遍的，你就忘不掉了。",
      "You learn fastest by doing, and what you've once explained to somebody, you never forget.",
    ],
    text: [
      "你是先动手、后弄懂的人。盘里往外给的多，往里收的少：教你怎么做，你一会儿就上手；让你坐着听两个钟头，你就想起身倒水。会用了，却说不出道理，这是你常卡住的地方。学什么都找个人带，一个肯回答你的老师，顶得上十门网课。",
      "You learn with your hands first and understand afterward. Your chart gives out a lot and takes in little: show you how, and you're doing it within the hour; make you listen for two, and you'll find a reason to get up. Where you get stuck is the why. You can do it, and you couldn't say what makes it work. Whatever you learn, find a person to learn it from. One teacher who answers your questions is worth ten online courses.",
    ],
    advice: ["ask"],
  },
  even: {
    summary: [
      "你看得懂，也做得来；定好怎样算学完，就不会停在半路。",
      "You're good with the book and good with your hands. Decide how it ends, and you'll get there.",
    ],
    text: [
      "你的长处是不偏科：书看得懂，手也跟得上。盘里收进来的和给出去的差不多，一起学的人里，常是你把老师的话翻成大白话。麻烦在于哪一头都不着急，学到七成，够用了，你就停下来。报名那天就定好怎样收场：一次演出，一桌菜，或者一场考试。",
      "You're good at both halves of learning, the book and the doing. Your chart takes in about as much as it gives out, so in any class, you're the one who tells the others what the teacher meant. But nothing pushes you, and once you can get by, you stop. On the day you sign up, decide how it ends: a concert, a dinner for six, an exam.",
    ],
  },
};

/** What to go deep in. */
export const subjects: Record<KinGroup, Passage> = {
  peers: {
    text: [
      "有对手、有搭档的东西，你学得最深：下棋、打球、合唱、跳舞、急救、外语对练。你的盘里{gift}多，说的是和你差不多的人，有他们在旁边，同一段你肯练到第五遍；光靠自己，练到第二遍就算会了。找搭档不必找最强的，要找每周都来的。",
      "You go deepest where there's a partner or an opponent: chess, ball games, a choir, dancing, first aid, a language with somebody who speaks it. Your chart has plenty of {gift}, the sign of people who are your match, and with one of them beside you, you'll practice the hard part again. Alone, you skip it. Your partner doesn't have to be the best. Look for the one who comes every time.",
    ],
  },
  output: {
    text: [
      "学最后能端出来给人看的东西：写作、乐器、画画、剪片子、烘焙、讲课。你的盘里{gift}多，说的是爱做东西、爱讲东西；心里有个观众，你学得最起劲。光背条文、考完就算的那种，你分数再高也提不起劲。别从大部头做起，一个月做成一件小的，一年就有十二件。",
      "Learn something that ends with a thing you can show: writing, an instrument, drawing, video, baking, teaching. Your chart has plenty of {gift}, the joy of making and telling, and you learn best with an audience in mind. Rules to memorize for a test leave you cold, however good your grade is. Don't start with the great novel. Make one small thing a month, and by next year you'll have twelve.",
    ],
  },
  wealth: {
    text: [
      "挑看得见成果、当月就用得上的：一门外语的口语、设计、摄影、做菜、手艺、写文案、看懂账本。你的盘里{gift}多，{gift}是{skill}，学了没处用的东西，你很难坚持。选一样，给它两年；别的先当爱好，不用交作业。",
      "Choose something you can see and use within a month: speaking a language, design, photography, cooking, a craft, writing that sells, reading a balance sheet. Your chart has plenty of {gift}, the sign of {skill}, and you won't stay long with anything you can't use. Pick one and give it two years. The others can be hobbies, without homework.",
    ],
  },
  officer: {
    text: [
      "适合你的，是有章法、能一级一级考上去的：书法、外语、乐器的考级，法律、会计、护理的证书，都算。你的盘里{gift}多，它认的是要求和期限：有大纲、有日期，你天天都会翻几页；没人验收，你总疑心自己学歪了。只为证书学的，考完就还给了老师。报名以前想一想，学成了要帮谁的忙。",
      "Choose something with levels, and with somebody who tests you and signs the paper: law, accounting, nursing, a language with exams, or the next belt in judo. Your chart has plenty of {gift}, which does best with a standard to meet. With a syllabus and a date, you open the book every day. Alone with a pile of videos, you wonder if you're doing it all wrong. What's learned only for the certificate is gone a month later, so have somebody in mind who could use your help.",
    ],
  },
  resource: {
    text: [
      "找一样没有最后一页的：历史、心理学、哲学、数学、天文，或者一门古老的语言。你的盘里{gift}多，说的是爱读、爱琢磨，学问越深，你越放不下。三天速成的课，上完只觉得受了骗。入门的书别买五本，找一位你服气的作者，从他的头一本看到最后一本。",
      "Find a subject without a last page: history, psychology, philosophy, math, the stars, an old language. Your chart has plenty of {gift}, the sign of reading and thinking, and the deeper it gets, the more you like it. A three-day crash course leaves you feeling cheated. Don't buy five introductions. Find one author you trust, and read them from the first book to the last.",
    ],
  },
};

/** How to get further, by what the chart has least of. The practice is for whom the element helps. */
export const nextSteps: Record<ElementKey, Passage & Practice> = {
  wood: {
    text: [
      "给自己找一件完全不会的事，眼界就会往外长一圈。你的盘里木最轻，在学习上，木就是当新手：不会，出错，又会了一点。熟门熟路的，你学得很好；碰见生的，一句“我不是那块料”就绕开了。找一堂全是新手的课，坐进去，头三回只管出错；三回以后，再说是不是那块料。",
      "To see further, spend some time being bad at something. Wood is what your chart has least of, and in learning, Wood is being a beginner: you can't, you get it wrong, and then you can, a little. You do well on ground you know. On new ground you say, “I'm not made for this,” and walk around it. Go to one class where everybody's new. After that, you may say it.",
    ],
    practice: [
      "报一堂体验课，学一样从没碰过的，就上一回。",
      "Sign up for one trial lesson in something you've never touched. Just the one.",
    ],
    advice: ["begin"],
  },
  fire: {
    text: [
      "不懂的地方当场问出来，你会快得多。你的盘里火最轻，在学习上，火就是亮出来：举手，念出声，把半成品给人看。有不懂的，你常常忍着不问，同一个弯，一个人绕了三天。下回心里冒出“这个问题太笨”，就问那一个，旁边多半有两个人松一口气。",
      "You'll get further if you ask on the spot. Fire is what your chart has least of, and in learning, Fire is letting people see: a raised hand, a sentence read aloud, half a drawing on the table. You'd rather not be seen getting it wrong, and so you spend three days alone with one wrong turn. The next time you think, “That's a stupid question,” ask that one. Two people next to you will be relieved.",
    ],
    practice: [
      "去听一场讲座或者音乐会，散场时跟台上的人说一句话。",
      "Go to a talk or a concert, and afterward say one sentence to the person who was on stage.",
    ],
    advice: ["ask"],
  },
  earth: {
    text: [
      "学到的东西，用在手边的一件小事上，才算你的。你的盘里土最轻，在学习上，土就是落地。看完讲营养的书，早饭照旧；听完讲收纳的课，钥匙照样找不着。每学一样，当天就在家里找个角落试一试，小到一格抽屉也行。",
      "What you learn becomes yours when you use it on something small at home. Earth is what your chart has least of, and in learning, Earth is where it touches the ground. You read a book about nutrition, and breakfast stays the same. You watch a course on decluttering, and you still can't find your keys. Whatever you learn, try it the same day in one corner of your place. A single drawer will do.",
    ],
    practice: [
      "给正在学的东西安一个固定的位子：一张桌子，一盏灯，用完不收。",
      "Give whatever you're learning a place of its own: one table and one lamp, and don't clear it away.",
    ],
  },
  metal: {
    text: [
      "想再进一步，就把学到的东西压成一句话。你的盘里金最轻，在学习上，金就是取舍。你什么都留着：收藏的文章，抄满的本子，买来没听的课，要用的时候一样也翻不到。学完一课，划到只剩一行为止。舍不得划的那一段，明天重看。",
      "To get further, boil whatever you learn down to one sentence. Metal is what your chart has least of, and in learning, Metal is the scissors. You keep everything: saved articles, full notebooks, courses you paid for and never opened, and when you need something, it's nowhere to be found. After each lesson, cross out your notes until one line is left. If there's a part you can't bear to cut, study it again tomorrow.",
    ],
    practice: [
      "把存着没看的文章和课程删掉一半，剩下的，今晚看完一篇。",
      "Delete half of the articles and courses you've been saving. Choose one from the rest, and read it tonight.",
    ],
  },
  water: {
    text: [
      "多待一会儿，就能深一层。你{lack}水，在学习上，水就是第二遍、第二天、第二个想法。一本好书读两遍，比两本各读一遍有用。学完先睡一觉，早上凭记忆写三行，写不出来的地方，就是下一课。",
      "Stay a little longer, and you'll get a layer deeper. Water is what you're short of, and in learning, Water is the second reading, the second day and the second opinion. One good book read twice does more for you than two books read once. After a lesson, sleep on it, and in the morning write three lines from memory. The line you can't write is the next lesson.",
    ],
    practice: [
      "找一件学到一半的事，约一个懂的人，定好每周哪个晚上学一小时。",
      "Take something you've half learned, find a person who knows it, and agree on one evening a week.",
    ],
    advice: ["rest"],
  },
};
