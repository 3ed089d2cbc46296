/*
 * Holds study advice for the tarot texts, a finished sentence in two languages under each theme.
 * Unlike the openings, these sentences contain no {matter} or {phrase} slots, so they can be shown
 * exactly as stored, whatever the question was. That also sets a limit on new wording: a slot
 * added here would appear as raw braces unless the code reading the table filled it. Since the
 * user's own words are never woven in, each saying has to make sense to a pupil, a student or an
 * adult learner alike, and has to stand without a sentence before it.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Several sayings rest on a ratio that both languages must state alike. In alone, one hour counts
 * for three; in excess, two hours won at night cost four the next day, a net loss of two. The
 * Chinese in speak says the gap grows by 一倍, which means by its own size: a gap of 1 becomes 2, so
 * "doubled" is right and "grown twice over" would be too much. Small liberties are fine where no
 * sum depends on them, as in guide, where three sets of exercises become three books. The pair
 * order is Chinese, then English, here as in the sister tables.
 */
export const studyLines: Record<Theme, Pair> = {
  begin: [
    "学新东西先翻目录，头一天学十分钟，就算开张。",
    "With a new subject, read the table of contents first; ten minutes on the first day count as a start.",
  ],
  skill: [
    "学业的底子够用，差的是把会的题做稳。",
    "Your grounding in the subject is sound, and what remains is getting the easy questions right every time.",
  ],
  inner: [
    "哪一科翻开就心虚，该从哪里补，你已经知道了。",
    "The subject that makes you uneasy when you open it tells you where to begin.",
  ],
  nurture: [
    "睡够觉、吃早饭，脑子才肯替你记书。",
    "Sleep enough and eat breakfast, and your brain will agree to remember the book.",
  ],
  order: [
    "把复习排成格子，每格只写一件学得完的事。",
    "Lay your study plan out in boxes, each with one thing that can be finished.",
  ],
  guide: [
    "一位肯批评你的老师，抵得上三套习题。",
    "A teacher willing to criticize you is worth three books of exercises.",
  ],
  union: [
    "找个同伴互相讲题，讲得出来，才算真会。",
    "Explain problems to a study partner, because what you can explain you really know.",
  ],
  drive: ["趁劲头在，先攻课本里最难的那一章。", "While the energy lasts, take on the hardest chapter first."],
  gentle: [
    "错题不是罪证，心平气和再做一遍，它就变成分数。",
    "Mistakes aren't evidence against you; redo them calmly, and they turn into points.",
  ],
  alone: [
    "换个没人的角落读书，手机留在外面，一小时顶三小时。",
    "Study in an empty corner with the phone outside, and one hour is worth three.",
  ],
  turn: [
    "成绩有起有落，看三个月的线，别看一次的点。",
    "Grades rise and fall, so look at the line over three months and not at a single dot.",
  ],
  fair: [
    "下的功夫最后会和分数对上账，偷过的懒也会。",
    "In the end study hours and grades balance out, and so do the hours you skipped.",
  ],
  pause: [
    "卡住的题先放一放，洗把脸，换条思路再回来。",
    "Leave the problem you are stuck on, wash your face, and return to it from another side.",
  ],
  end: [
    "不适合的科目方向早些放下，时间比学费贵。",
    "Drop an unsuitable field of study early, since time costs more than tuition.",
  ],
  bound: [
    "排名最会绑人，先问自己到底想学会什么。",
    "Rankings can tie you down, so ask first what you really want to learn.",
  ],
  shake: [
    "一次没考好会把漏洞照亮，趁亮堂赶紧补。",
    "A bad exam lights up the gaps, so fill them while you can see.",
  ],
  hope: [
    "学习的进步先发生在看不见的地方，再过一轮才到分数上。",
    "Progress in learning happens out of sight first and needs another round to reach your grades.",
  ],
  fog: [
    "资料越囤越糊涂，桌上留一本书，其余收进柜子。",
    "The more material you hoard, the less you see, so keep one book out and shelve the rest.",
  ],
  joy: [
    "学会一个难点就奖自己一下，脑子喜欢有甜头的路。",
    "Reward yourself for each hard point you master, because the brain likes a road with sweets.",
  ],
  call: [
    "想一想当初为什么要学这个，把那句话贴在书桌前。",
    "Recall why you wanted to study this, and pin that sentence above your desk.",
  ],
  whole: [
    "把整本书从头讲给自己听一遍，零散的知识就成了网。",
    "Tell yourself the whole book once from the beginning, and scattered knowledge becomes a net.",
  ],
  load: ["报的课太多，等于都没报，砍掉一门。", "Too many courses amount to none, so drop one."],
  strife: [
    "别跟同学比快，跟昨天的自己比准。",
    "Don't race your classmates for speed; compete with yesterday's self for accuracy.",
  ],
  hurt: [
    "落榜和被拒的滋味，允许自己尝完，再翻下一页书。",
    "Let yourself feel the rejection or the bad grade to the end, then turn the next page.",
  ],
  worry: [
    "考前的慌是力气没处去，做一套旧题，它就有地方去了。",
    "Exam nerves are energy with nowhere to go, and an old test paper gives them somewhere.",
  ],
  lack: [
    "缺老师、缺资料、缺时间，先用最便宜的办法：开口问。",
    "Short of teachers, books, or time, begin with the cheapest remedy: ask.",
  ],
  hold: [
    "背旧笔记很安心，分数却藏在没碰过的题里。",
    "Old notes feel safe, but the points hide in questions you haven't touched.",
  ],
  wait: [
    "还没到见成绩的时候，先把手边这一章吃透。",
    "It is too early for results, so digest the chapter in front of you.",
  ],
  past: [
    "从前学过的东西会回来帮忙，把旧课本找出来。",
    "What you learned long ago comes back to help, so dig out the old textbook.",
  ],
  choose: ["选你周末也愿意翻两页的那门课。", "Choose the subject you would open on a weekend."],
  speak: [
    "课上不懂就举手，拖到考前，它会长大一倍。",
    "Raise your hand in class when you are lost, because by exam time the gap will have doubled.",
  ],
  offer: [
    "有人肯借你笔记、给你讲题，大方收下，回头也帮别人。",
    "If a classmate lends notes or explains a problem, accept gladly and help another in turn.",
  ],
  excess: ["熬夜多读的两小时，第二天要还四小时。", "Two hours of study won at night cost four the next day."],
  doubt: [
    "别人说这门课难，不等于你学不会，先做最简单的一道。",
    "That others call the course hard doesn't mean you can't pass it, so start with the easiest question.",
  ],
  heal: [
    "学习的状态正在回来，先恢复每天的节奏，再谈冲刺。",
    "Your concentration is returning, so restore the daily rhythm before you sprint.",
  ],
  steady: [
    "每天四十分钟雷打不动，比考前突击可靠。",
    "Forty minutes every day, whatever happens, beat any cramming before the exam.",
  ],
};
