/*
 * Provides day texts in two parts, a remark about how the day feels and a concrete thing to do
 * about it. The table is constant data: a lookup picks one of five groups, then easy or hard, then
 * one of three entries. Inside an entry, line holds the remark and deed the action, each as a pair
 * with Chinese at index 0 and English at index 1. An optional advice tag condenses the action into
 * one word. The three parts are written to fit each other, so an entry has to be picked, moved or
 * replaced as a whole.
 */
import type { YoungDays } from "#/backend/texts/day/keys";

/**
 * Five groups times two moods times three entries gives 30 entries, and 28 have an advice tag. The
 * exceptions are wealth.hard[1] and officer.hard[2], so advice can be undefined. Tags repeat
 * within a list, as ask does in peers.easy, and cannot identify an entry. Deed answers its own
 * line: in peers.hard[1] the line says it is hard to refuse friends, and the deed buys ten minutes
 * before deciding. Amounts agree across languages, such as twenty-five minutes in officer.easy[0],
 * so change both together. Each Chinese line opens with 今天 and no Chinese deed uses it, so the two
 * read on without repeating the word.
 */
export const teenDays: YoungDays = {
  peers: {
    easy: [
      {
        advice: ["ask"],
        line: ["今天和人合得来，适合组队。", "You get along with people today, so team up."],
        deed: [
          "作业、打球、做海报，挑一样，问一个人要不要一起。",
          "Homework, basketball, a poster: pick one, and ask somebody to do it with you.",
        ],
      },
      {
        advice: ["begin"],
        line: ["今天有人比着，你更来劲。", "A little competition does you good today."],
        deed: [
          "找个水平差不多的人，各背二十个单词，再互相考。",
          "Find somebody about as good as you are. Learn twenty words each, and then quiz each other.",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天朋友靠得住，有事可以开口。", "You can count on your friends today, so ask."],
        deed: [
          "找朋友帮忙，说清楚要帮什么、要多久，别只说“帮我一下”。",
          "When you ask a friend for help, say what you need and how long it'll take. “Help me” alone is hard to answer.",
        ],
      },
    ],
    hard: [
      {
        advice: ["rest"],
        line: ["今天老想跟别人比，越比越烦。", "Everybody seems to be ahead of you today."],
        deed: [
          "少刷一会儿别人的动态，写下自己这星期学会的一样东西。",
          "Stay off their posts for a while, and write down one thing you learned this week.",
        ],
      },
      {
        advice: ["wait"],
        line: ["今天别人一叫，你就想跟着去。", "It's hard to say no to friends today."],
        deed: [
          "朋友来叫你，先回一句“我看看时间”，过十分钟再决定。",
          "When a friend asks you along, answer, “Let me check,” and decide ten minutes later.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天一起做事，容易有人做得多，有人做得少。", "Working together can feel unfair today."],
        deed: [
          "一起做的作业，动手以前，在每一块后面写上名字。",
          "Before you start on a group project, put a name next to every part.",
        ],
      },
    ],
  },
  output: {
    easy: [
      {
        advice: ["begin"],
        line: [
          "今天灵感多，写、画、拍、弹都行。",
          "You've got ideas today, for writing, drawing, filming or music.",
        ],
        deed: [
          "你最想做的那样，先做二十分钟，难看也别停，明天再改。",
          "Give your best idea twenty minutes. If it's ugly, keep going and fix it tomorrow.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天你讲得清楚，适合当着人说话。", "You explain things well today, even in front of people."],
        deed: [
          "开口以前，把最想说的写成一句，就从这句讲起。",
          "Before you speak, write your main point in one sentence, and start with it.",
        ],
      },
      {
        advice: ["out"],
        line: ["今天兴致好，适合做点好玩的。", "You're in a good mood today, so do something fun with it."],
        deed: [
          "给家里做一样吃的，或者排一张歌单发给朋友。",
          "Cook something for your family, or make a playlist for a friend.",
        ],
      },
    ],
    hard: [
      {
        advice: ["wait"],
        line: ["今天嘴快，话会说过头。", "You say more than you mean to today."],
        deed: [
          "要发到群里的话，写好放五分钟，再看一遍。",
          "Before you post in the group chat, leave the message for five minutes and read it again.",
        ],
      },
      {
        advice: ["hold"],
        line: ["今天看规定特别不顺眼。", "Rules get on your nerves today."],
        deed: [
          "哪条规定不合理，想好你要怎么改，再找大人谈。",
          "If a rule makes no sense, work out a better one before you bring it up.",
        ],
      },
      {
        advice: ["finish"],
        line: [
          "今天样样都想做，最后样样只开个头。",
          "You want to do everything today and may finish nothing.",
        ],
        deed: [
          "想做的几样里，挑一样做到能拿给人看，别的先记在本子上。",
          "Of all you'd like to do, take one thing far enough to show somebody, and put the others on a list.",
        ],
      },
    ],
  },
  wealth: {
    easy: [
      {
        advice: ["finish"],
        line: ["今天做事有头有尾，适合收尾。", "You finish what you start today."],
        deed: [
          "找一件只差一点的事，先把它做完。",
          "Look for something that's almost done, and do the last bit first.",
        ],
      },
      {
        advice: ["keep"],
        line: ["今天适合管管零花钱。", "You're sensible with money today."],
        deed: [
          "写下这星期花在哪里，圈出最值的一样。",
          "Write down what you spent this week, and circle the thing that was most worth it.",
        ],
      },
      {
        advice: ["out"],
        line: ["今天适合出去看点新东西。", "It's a good day to go out and see something new."],
        deed: [
          "跟家里说一声，去书店、球场或者市集转一圈。",
          "Tell them at home, and visit a bookstore, a game or a market.",
        ],
      },
    ],
    hard: [
      {
        advice: ["keep"],
        line: ["今天钱花得快。", "Money goes fast today."],
        deed: [
          "游戏里、网上想买的，截个图，明天再看。",
          "If you want something online or in a game, take a screenshot and look again tomorrow.",
        ],
      },
      {
        line: ["今天记性不太好。", "You're forgetful today."],
        deed: [
          "出门前摸一遍口袋：钥匙、手机、卡。",
          "Before you leave, check your pockets for keys, phone and card.",
        ],
      },
      {
        advice: ["begin"],
        line: ["今天事情挤在一起，样样都像最急的。", "Everything seems urgent today."],
        deed: [
          "手上的事，按哪天要交排一排，从第一件做起。",
          "Put your work in order of due date, and begin at the top.",
        ],
      },
    ],
  },
  officer: {
    easy: [
      {
        advice: ["begin"],
        line: ["今天坐得住，适合啃难题。", "You can concentrate today, so take on something hard."],
        deed: [
          "手机放到另一个房间，最难的那题先做二十五分钟。",
          "Leave your phone in another room, and give the worst problem twenty-five minutes.",
        ],
      },
      {
        advice: ["finish"],
        line: ["今天你说到做到，大人看得见。", "You keep your word today, and people notice."],
        deed: [
          "答应过家里的事，挑一件，不等人催就做。",
          "Pick something you promised at home, and do it before anybody asks.",
        ],
      },
      {
        advice: ["begin"],
        line: ["今天胆子比平时大，适合报名。", "You're braver than usual today, so sign up."],
        deed: [
          "社团、比赛、演出，想了很久的那个，去问怎么报。",
          "A club, a contest, a show: find out how to get into the one you keep thinking about.",
        ],
      },
    ],
    hard: [
      {
        advice: ["ask"],
        line: [
          "今天压力有点大，别一个人扛。",
          "There's a lot of pressure today, and you don't have to carry it alone.",
        ],
        deed: [
          "把烦的事写下来，挑一件告诉家里人或老师。",
          "Write down what's bothering you, and tell a parent or a teacher about one thing on the list.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天被人管，特别容易来气。", "Being told what to do makes you angry today."],
        deed: [
          "家里人催你，先听完，再说你的打算：几点开始，几点做完。",
          "When your family wants something done, hear them out, and then say what your plan is: when you'll start, and when you'll be done.",
        ],
      },
      {
        line: [
          "今天对自己太严，错一点就想重来。",
          "You're hard on yourself today, and one mistake makes you want to start over.",
        ],
        deed: ["把错的地方圈出来，只改那一处。", "Circle what went wrong, and fix only that."],
      },
    ],
  },
  resource: {
    easy: [
      {
        advice: ["ask"],
        line: ["今天听得进去，适合请教人。", "You take things in easily today, so ask somebody who knows."],
        deed: [
          "把卡住的那一步写下来，拿去问会的人。",
          "Write down the exact step where you got stuck, and show it to somebody who knows.",
        ],
      },
      {
        advice: ["in"],
        line: ["今天适合一个人看书。", "It's a good day to read on your own."],
        deed: [
          "看完一章，合上书，用三句话讲给自己听。",
          "Finish a chapter, close the book, and tell yourself in three sentences what it said.",
        ],
      },
      {
        advice: ["speak"],
        line: [
          "今天大人肯听你说，适合商量事。",
          "The adults are ready to listen today, so bring up what you want.",
        ],
        deed: [
          "跟大人要什么，把你自己能做的那一半也说出来。",
          "When you ask for something, say which half of it you'll take care of yourself.",
        ],
      },
    ],
    hard: [
      {
        advice: ["begin"],
        line: ["今天想得多，动得少。", "You think a lot today and do little."],
        deed: [
          "先把书翻到那一页，写下第一行。",
          "Open the book at the right page, and write the first line.",
        ],
      },
      {
        advice: ["rest"],
        line: [
          "今天想一个人待着，又怕朋友多心。",
          "You'd like to be alone today, but you don't want to hurt anybody.",
        ],
        deed: [
          "想一个人待着，就直接告诉朋友：“我有点累，明天找你。”",
          "If you'd rather be alone, say so: “I'm tired. Talk tomorrow?”",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天总往坏处想。", "It's easy to imagine the worst today."],
        deed: [
          "夜里想到的先写下来，白天讲给一个信得过的人听。",
          "Write down what worries you at night, and tell somebody you trust in the daytime.",
        ],
      },
    ],
  },
};
