import type { Pair } from "#/backend/texts/choose";
import type { ChapterKey } from "#/contract/collectorsEdition";

/** A question that the app suggests under a chapter, named like its text in the app. */
export type ChapterQuestion = `s${Capitalize<ChapterKey>}${1 | 2 | 3}`;

/** How it is asked, and the one next step after its answer: `{best}` are months, `{habit}` is a small one. */
export const chapterQuestions: Record<ChapterQuestion, { asked: Pair; next: Pair }> = {
  sOverview1: {
    asked: ["我的命盘整体格局是怎样的？", "What is the overall pattern of my chart?"],
    next: [
      "这几样里，哪一样最像你？说出来，我讲细一点。",
      "Which part of that sounds most like you? Name it, and I'll say more.",
    ],
  },
  sOverview2: {
    asked: ["我的五行能量如何分布？", "How are my Five Elements distributed?"],
    next: [
      "想让它匀一点，从这件小事做起：{habit}",
      "If you'd like a better balance, begin with this: {habit}",
    ],
  },
  sOverview3: {
    asked: ["这份命书给我怎样的生活启示？", "What can this Fate Book teach me about my life?"],
    next: ["挑一条，先试七天。", "Pick one of these and try it for seven days."],
  },
  sPersonality1: {
    asked: ["我的性格特质是怎么形成的？", "How did my personality take shape?"],
    next: [
      "小时候，大人对你说得最多的是哪句话？现在也许是你自己在说。",
      "What did the grown-ups say to you most often? You may be saying it to yourself now.",
    ],
  },
  sPersonality2: {
    asked: ["我在人际中容易表现出什么？", "How do I tend to show up in relationships?"],
    next: [
      "问问最熟的朋友：我哪一点让你省心，哪一点让你操心？",
      "Ask your closest friend what's easy about you, and what isn't.",
    ],
  },
  sPersonality3: {
    asked: ["我有哪些需要留意的性格盲点？", "What blind spots should I watch for?"],
    next: [
      "下次再犯，先别怪自己，看看前一晚睡了几个小时。",
      "Next time it happens, don't scold yourself. Check how long you slept.",
    ],
  },
  sCareer1: {
    asked: ["我适合朝哪个方向发展事业？", "Which career direction suits me best?"],
    next: [
      "你现在做的事里，哪一部分最像这样？先多要一点过来，比换工作快。",
      "Which part of your work is already like that? Ask for more of it; that's quicker than a new job.",
    ],
  },
  sCareer2: {
    asked: ["我的财运节奏如何？", "What is the rhythm of my wealth luck?"],
    next: [
      "往后十二个月里，{best}最宽松，大件留到那时候商量。",
      "In the next twelve months, {best} look easiest. Keep the big purchases for then.",
    ],
  },
  sCareer3: {
    asked: ["事业上我该把握哪些机遇？", "Which opportunities should I seize?"],
    next: [
      "最近有谁跟你提过一件事，你没接话？先去问清楚。",
      "Did somebody mention something lately that you let pass? Go and ask what it was.",
    ],
  },
  sMarriage1: {
    asked: ["我容易吸引怎样的伴侣？", "What kind of partner do I tend to attract?"],
    next: [
      "你喜欢过的人，有没有同一个脾气？先认出来，不急着改。",
      "Do the people you've liked have a trait in common? Just notice it for now.",
    ],
  },
  sMarriage2: {
    asked: ["我的感情相处模式是怎样的？", "What is my relationship pattern?"],
    next: [
      "挑一件最近拌嘴的小事，站在对方那边讲一遍。",
      "Take your last small quarrel and tell it from the other side.",
    ],
  },
  sMarriage3: {
    asked: ["怎样经营更顺畅的关系？", "How can I build a smoother partnership?"],
    next: ["今晚先拿一件小事试试。", "Try it tonight, on something small."],
  },
  sFamily1: {
    asked: ["我的六亲缘分如何？", "How are my family ties?"],
    next: [
      "家里谁最久没联系了？今天发张照片过去。",
      "Who in the family haven't you heard from in a while? Send a photo today.",
    ],
  },
  sFamily2: {
    asked: ["家人关系对我有何影响？", "How do family relationships affect me?"],
    next: [
      "你在家常说哪一句话？那句话是跟谁学的？",
      "What do you always say at home, and who did you get it from?",
    ],
  },
  sFamily3: {
    asked: ["我该怎样与家人相处？", "How should I relate to my family?"],
    next: [
      "下次见面，先一起做件小事，再说正事。",
      "Next time, do something small together before you talk about anything big.",
    ],
  },
  sLearning1: {
    asked: ["我在学习上有什么天赋？", "What are my learning strengths?"],
    next: [
      "今天弄懂的一样东西，今晚讲给一个人听。",
      "Whatever you understood today, explain it to somebody tonight.",
    ],
  },
  sLearning2: {
    asked: ["我适合深耕什么领域？", "Which field should I explore in depth?"],
    next: [
      "要是有好几样，留下没人催你也会做的那一样。",
      "If there are several, keep the one you'd do without being told.",
    ],
  },
  sLearning3: {
    asked: ["怎样提升自己的认知与成长？", "How can I expand my awareness?"],
    next: [
      "把每周学习的那个钟头写进日历，连地点一起写。",
      "Put the weekly hour in your calendar, and write down where.",
    ],
  },
  sHealth1: {
    asked: ["我的体质有什么提醒？", "What is my constitution telling me?"],
    next: ["身上要是真有不舒服，先去看医生。", "If something actually hurts, see a doctor first."],
  },
  sHealth2: {
    asked: ["情绪与健康如何相互影响？", "How do emotions and health interact?"],
    next: [
      "这星期每天记两个数：睡了几小时，心情几分。",
      "Write down two numbers a day this week: hours slept, and your mood out of ten.",
    ],
  },
  sHealth3: {
    asked: ["日常生活中我该留意什么？", "What should I watch in daily life?"],
    next: ["先做最容易的那一样，别的下星期再说。", "Start with the easiest one. The others can wait a week."],
  },
  sLuck1: {
    asked: ["我的大运走势如何？", "What is my Major Luck trend?"],
    next: ["想看哪几年，告诉我年份。", "Tell me a year, and I'll tell you about that stretch."],
  },
  sLuck2: {
    asked: ["当下的运程在提示什么？", "What is the current phase hinting at?"],
    next: [
      "写下手上的三件事，圈出只有你能做的那一件。",
      "Write down three things you're busy with, and circle the one that only you can do.",
    ],
  },
  sLuck3: {
    asked: ["未来几年我该把握什么？", "What should I make the most of in the coming years?"],
    next: [
      "往后十二个月里，{best}最好开头。",
      "In the next twelve months, {best} are the best time to begin.",
    ],
  },
};
