/*
 * Gives advice about learning, for a reader with books, a plan and often an exam ahead. A course
 * is chosen first, then one of its three lists, then one of the two variants in it, and last the
 * language, which makes six pairs for each course. Both languages have to come from the same
 * variant index, because the variants in a list give different advice: study.hold.act[0] is about
 * sitting down at the same hour for twenty-five minutes, study.hold.act[1] about looking at
 * yesterday's page again. Nothing is computed here, and the texts have no slots to fill.
 */
import type { Counsel } from "./counsel";

/**
 * Several courses assume a moment in the student's calendar, and new texts should fit it. Under
 * wait the work is done and the results are still to come; under stop the exam is close, so the
 * advice is sleep and no new chapter; go is for someone who hasn't begun and starts with one
 * exercise or a five-minute task. Numbers have to agree in both languages. In back.act[0] three
 * books are crossed off and none added, so the list ends up three shorter; in mend.act[1] three
 * repeats and one more the next day make four.
 */
export const study: Counsel = {
  wait: {
    says: [
      [
        "底子正在沉下去，成绩会比功夫晚到几周。",
        "What you've learned is settling. Results arrive a few weeks after the work.",
      ],
      [
        "结果还没出来的日子，最适合把错题再过一遍。",
        "The days before the results are ideal for going over your old mistakes.",
      ],
    ],
    act: [
      ["按原来的计划学满这一周，不加码。", "Follow your plan for this whole week, and add nothing."],
      ["把这周学过的目录默写一遍，不翻书。", "Write out this week's headings from memory."],
    ],
    leave: [
      ["到处对答案。", "comparing answers with everyone."],
      ["提前去猜结果。", "guessing the result."],
    ],
  },
  go: {
    says: [
      ["别再找更好的资料了，翻开手边这本就行。", "Stop looking for better material. Open the book you have."],
      ["最怕的那一章，碰一下就矮了半截。", "The chapter you dread gets shorter once you touch it."],
    ],
    act: [
      [
        "现在就做一道题，做完再决定要不要继续。",
        "Do one exercise right now, then decide if you want to go on.",
      ],
      [
        "先做最短的那一项，五分钟就能交差的。",
        "Do the shortest task first, the one that takes five minutes.",
      ],
    ],
    leave: [
      ["重新排计划表。", "making a new timetable."],
      ["买新的文具。", "buying new pens."],
    ],
  },
  hold: {
    says: [
      [
        "每天那两页看着不起眼，它们叠起来就是一本书。",
        "Two pages a day look like nothing. Stacked up, they're a book.",
      ],
      [
        "你的节奏没有错，别被隔壁桌的进度带跑。",
        "There's nothing wrong with your pace. Don't let the next desk set it.",
      ],
    ],
    act: [
      [
        "每天同一个时间坐下来，先学二十五分钟。",
        "Sit down at the same hour each day, and start with twenty-five minutes.",
      ],
      ["照旧复习，把昨天那一页再看一遍。", "Review as usual, starting with yesterday's page."],
    ],
    leave: [
      ["熬夜换来的安心。", "the comfort of staying up late."],
      ["临时换教材。", "changing textbooks now."],
    ],
  },
  back: {
    says: [
      [
        "贪多的时候，删掉一门，剩下的才学得进去。",
        "You've taken on too much. Drop one thing, and the rest will stick.",
      ],
      [
        "这个方向如果只为了面子，可以重新想想。",
        "If you're doing this for show, you're free to think again.",
      ],
    ],
    act: [
      ["从书单里划掉三本，不补新的。", "Cross three books off your list, and don't replace them."],
      ["推掉一个听着好听的班。", "Drop one course that only sounds good."],
    ],
    leave: [
      ["收藏了不看的课。", "courses you saved and never watch."],
      ["什么证都想考。", "wanting every certificate."],
    ],
  },
  help: {
    says: [
      [
        "卡了两天的题，老师两分钟就能点破。",
        "You've been stuck for two days on something a teacher can untangle in two minutes.",
      ],
      [
        "找个人一起学，效率倒在其次，主要是不逃。",
        "Study with someone. The main thing is that neither of you runs away.",
      ],
    ],
    act: [
      [
        "明天带着三个具体的问题去问老师或同学。",
        "Tomorrow, take three precise questions to a teacher or classmate.",
      ],
      [
        "约一个同学，明天互相考十个问题。",
        "Meet a classmate tomorrow, and quiz each other on ten questions.",
      ],
    ],
    leave: [
      ["不好意思问的那些。", "being embarrassed to ask."],
      ["搜一晚上答案。", "searching for the answer all night."],
    ],
  },
  care: {
    says: [
      [
        "丢分的地方是审题，会的题也要慢读一遍。",
        "You lose points by misreading. Go slowly even where you know the answer.",
      ],
      [
        "报名、截止、材料，这些小事比难题更会绊人。",
        "Deadlines and forms trip up more people than hard questions do.",
      ],
    ],
    act: [
      ["今天核对一遍日期、要求和材料清单。", "Check the dates, requirements and documents today."],
      [
        "做一套旧题，只练把题目读完。",
        "Take an old test, and practice only reading the questions to the end.",
      ],
    ],
    leave: [
      ["凭印象记的规则。", "rules you think you remember."],
      ["先答再看题。", "answering before you've finished reading."],
    ],
  },
  mend: {
    says: [
      [
        "错题本里反复出现的那一类，就是现在最该补的。",
        "One kind of mistake keeps coming back. That's what to work on now.",
      ],
      [
        "方法用旧了，换成讲给别人听，漏洞马上露出来。",
        "Your method is worn out. Explain it to someone, and the gaps will show.",
      ],
    ],
    act: [
      [
        "挑一个总错的点，讲给一个外行听。",
        "Take the thing you always get wrong, and explain it to a beginner.",
      ],
      ["把一道错题重做三遍，隔天再做一遍。", "Redo one wrong answer three times, and once more tomorrow."],
    ],
    leave: [
      ["只做会做的题。", "practicing what you already know."],
      ["抄得很漂亮的笔记。", "beautiful notes nobody rereads."],
    ],
  },
  give: {
    says: [
      [
        "把笔记借给别人，他问回来的问题，正好你也没想过。",
        "Lend your notes to someone. They'll ask a question you never thought of.",
      ],
      [
        "名次让一让，先把懂不懂这件事弄清。",
        "Let the ranking go for now, and find out what you really understand.",
      ],
    ],
    act: [
      [
        "帮一个同学弄懂一题，自己也会更牢。",
        "Help a classmate with one problem. You'll remember it better, too.",
      ],
      ["把一份好资料分享给需要的人。", "Share one good resource with someone who needs it."],
    ],
    leave: [
      ["和别人比分数。", "comparing grades."],
      ["怕别人超过你。", "fearing that others will overtake you."],
    ],
  },
  say: {
    says: [
      [
        "家里人的期望和你的打算，还没有坐到一张桌子上。",
        "What your family expects and what you plan haven't sat down at one table yet.",
      ],
      [
        "把目标说给一个人听，它就从想法变成了约定。",
        "Tell someone your goal, and it turns from an idea into an appointment.",
      ],
    ],
    act: [
      ["告诉一个人你几月几日要完成什么。", "Tell one person what you'll finish and by what date."],
      ["跟家里人说清，你为什么想学这个。", "Tell your family why you want to learn this."],
    ],
    leave: [
      ["“我随便学学”。", '"I\'m not really trying."'],
      ["藏起来的成绩单。", "hiding the report card."],
    ],
  },
  stop: {
    says: [
      [
        "今天再看也进不去了，脑子也要合上书消化。",
        "Nothing more will go in today. Your brain needs the book closed to digest.",
      ],
      [
        "临到跟前别再开新的一章，守住会的就够。",
        "This close to the day, open no new chapter. Keep what you know.",
      ],
    ],
    act: [
      [
        "提前一小时睡，明早再看最难的那页。",
        "Go to bed an hour early, and read the hardest page in the morning.",
      ],
      [
        "合上书，去运动半小时，回来只收拾书包。",
        "Close the book, exercise for half an hour, and then only pack your bag.",
      ],
    ],
    leave: [
      ["考前的通宵。", "the all-nighter."],
      ["再多背一页。", "just one more page."],
    ],
  },
};
