import type { Pair } from "#/backend/texts/choose";

/** Something to watch all year. The book begins with it, asks after it in summer, and ends on it. */
export type Thread = { begin: Pair; middle: Pair; end: Pair };

export const threads: readonly Thread[] = [
  {
    begin: [
      "这一年请留意一句话：什么时候你说“我自己来”，心里是高兴的，什么时候不是。",
      "Listen for one sentence this year: when you say \"I'll do it myself,\" are you glad or aren't you?",
    ],
    middle: [
      "半年过去了，“我自己来”这句话，你说得多了，还是少了？",
      'Half the year is gone: do you say "I\'ll do it myself" more often, or less?',
    ],
    end: [
      "那句“我自己来”，哪几回是真心的，你现在清楚了；剩下的分给别人，轻轻松松过年。",
      'By now you know which times you meant "I\'ll do it myself"; hand out the rest, and walk into the new year lighter.',
    ],
  },
  {
    begin: [
      "想一个和你走得差不多快的人，这一年看看，你们在哪儿等过对方。",
      "Think of somebody who walks at your speed, and notice this year where each of you waits for the other.",
    ],
    middle: [
      "和你走得差不多快的那个人，这会儿在前面，还是在后面？",
      "That person who walks at your speed: ahead of you right now, or behind?",
    ],
    end: [
      "和你走得差不多快的那个人，还在旁边吗？发句话过去，约好新年头一次散步。",
      "Is the one who walks at your speed still beside you? Write, and set a date for the first walk of the new year.",
    ],
  },
  {
    begin: [
      "今年留一件不跟人比的事，养花也行，跑步也行，到年底再量。",
      "Keep one thing this year that you compare with nobody's, a plant or a run or a song, and don't measure it until the end.",
    ],
    middle: [
      "说好不跟人比的那件事，偷偷比过没有？",
      "The thing you weren't going to compare: have you been peeking?",
    ],
    end: [
      "说好不跟人比的那件事，现在可以量了，只跟刚开始的自己量。",
      "The one thing you compared with nobody's: measure it now, against the day you began.",
    ],
  },
  {
    begin: [
      "在门口放一双最舒服的鞋，这一年看看，它带你去得最多的是哪儿。",
      "Put your most comfortable shoes by the door, and see where they take you most this year.",
    ],
    middle: [
      "看一眼门口那双鞋，鞋底哪一边磨得多？",
      "Look at the shoes by the door: which side is wearing down?",
    ],
    end: [
      "门口那双鞋走了一整年，擦擦它，想想最值得的是哪一趟。",
      "The shoes by the door have walked a whole year; clean them, and think which trip was the best one.",
    ],
  },
  {
    begin: [
      "挑一把椅子算作你的，这一年有什么主意，坐在那里拿。",
      "Choose one chair as yours, and make this year's decisions sitting in it.",
    ],
    middle: [
      "最近几个主意，是坐在那把椅子上拿的，还是站着拿的？",
      "Your last few decisions: did you make them in your chair, or standing up?",
    ],
    end: [
      "坐回那把椅子，数数这一年在上面拿过的主意，最好的那个，你当时犹豫了多久？",
      "Sit down in your chair and count what you decided there; how long did you hesitate over the best one?",
    ],
  },
  {
    begin: [
      "这一年留意一件事：你在做什么的时候，会忘了看钟。",
      "Notice one thing this year: what are you doing when you forget to look at the clock?",
    ],
    middle: [
      "上一回忘了看钟，是在做什么？写在手边的纸上。",
      "The last time you forgot the clock, what were you doing? Write it on whatever's at hand.",
    ],
    end: [
      "让你忘了看钟的那件事，如今叫得出名字了；新的一年，给它留一个固定的下午。",
      "You can name it now, the thing that makes you forget the clock; in the new year, give it an afternoon of its own.",
    ],
  },
  {
    begin: [
      "找个小本子，每月记一句让你笑出声的话，十二句就是一本好书。",
      "Find a small notebook and write down one line a month that made you laugh out loud; twelve of them make a good book.",
    ],
    middle: [
      "小本子上该有六句了，缺一句也不要紧，先笑一回，再补上。",
      "There should be six lines in the notebook; if one is missing, laugh first and fill it in later.",
    ],
    end: [
      "把小本子上的话从头念一遍，念给当时在场的人听。",
      "Read the lines in the notebook aloud, to somebody who was there.",
    ],
  },
  {
    begin: [
      "选一道菜，这一年做它四回，一季一回，看看味道怎么变。",
      "Choose one dish and cook it four times this year, once in each season, and see how it changes.",
    ],
    middle: [
      "那道菜做到第几回了？手该比年初轻了。",
      "How often have you made that dish by now? Your hands should be getting lighter.",
    ],
    end: [
      "最后再做一回那道菜，请人来吃，别说你练过。",
      "Make the dish one last time and have company; don't tell them you practiced.",
    ],
  },
  {
    begin: [
      "有句话你一直想说，没说；今年看看，它什么时候自己走到嘴边。",
      "There's something you've been wanting to say; see this year when it walks up to your lips by itself.",
    ],
    middle: [
      "一直想说的那句话，到过几回嘴边？",
      "How many times has that sentence come as far as your lips?",
    ],
    end: [
      "那句话要是说了，很好；要是还没有，这几天的茶桌边正合适。",
      "If you've said it, good; if you haven't, these long evenings were made for it.",
    ],
  },
  {
    begin: [
      "今年半途放下的东西，都收进一个盒子，年底打开，总有一样还想接着做。",
      "Put everything you abandon this year into one box, and open it at the end; something in it will want to go on.",
    ],
    middle: [
      "盒子里攒了几样半途放下的？先别打开。",
      "How full is the box of unfinished things? Don't open it yet.",
    ],
    end: [
      "可以打开那个盒子了，挑一样接着做，其余的，谢谢它们陪过你一阵。",
      "Open the box now; pick one thing to go on with, and thank the rest for their company.",
    ],
  },
  {
    begin: [
      "这一年每个月送走一样东西，看看屋里哪个角落先亮起来。",
      "Give away one thing a month this year, and see which corner of the house lights up first.",
    ],
    middle: ["送走了六样东西，屋里哪一角最敞亮？", "With six things gone, which corner has the most air?"],
    end: [
      "送走十二样以后，留下的才是你真正的家当；摸一摸，打个招呼。",
      "Twelve things are gone, and what's left is what you really own; walk around and say hello to it.",
    ],
  },
  {
    begin: [
      "门边放个空罐子，遇见好事，就往里丢一张小纸条。",
      "Stand an empty jar by the door, and drop in a slip of paper whenever something good happens.",
    ],
    middle: [
      "把门边的罐子摇一摇，猜猜里面有几张纸条。",
      "Shake the jar by the door and guess how many slips are in it.",
    ],
    end: [
      "把罐子倒在桌上，纸条一张一张念出来，这就是你的收成。",
      "Empty the jar on the table and read the slips one by one: that's your harvest.",
    ],
  },
  {
    begin: [
      "记住今年头一个新认识的人，是在哪儿遇上的。",
      "Remember where you meet the first new person of this year.",
    ],
    middle: ["今年头一个新认识的人，现在怎么样了？", "How is the first new person you met this year?"],
    end: [
      "给今年头一个新认识的人道声新年好，讲讲你们是怎么遇上的，两边的说法多半不一样。",
      "Wish the first person you met this year a happy new one, and compare how it happened; you'll have two versions.",
    ],
  },
  {
    begin: [
      "这一年，口袋里常放一样小东西，准备送给路上遇见的谁。",
      "Keep some small thing in your pocket this year, to give to whoever you run into.",
    ],
    middle: ["口袋里那样小东西，送出去几回了？", "How many times have you emptied that pocket?"],
    end: [
      "想想从你口袋里送出去的那些小东西，都在谁手里，连起来，就是这一年的地图。",
      "Think where all those small things from your pocket ended up: there's your map of the year.",
    ],
  },
  {
    begin: [
      "找一张本地的地图贴在墙上，每去一个没去过的地方，点一个点。",
      "Hang a map of your town on the wall and put a dot on every place that's new to you.",
    ],
    middle: [
      "墙上地图的点，都挤在哪一边？换个方向走走。",
      "On which side of the map are the dots crowding? Try the other one.",
    ],
    end: [
      "把墙上的地图取下来，数数点，在背面写上年份。",
      "Take the map off the wall, count the dots, and write the year on the back.",
    ],
  },
  {
    begin: [
      "今年只给自己定一条规矩，短到写得进手心里。",
      "Make yourself just one rule this year, short enough to fit in your palm.",
    ],
    middle: [
      "手心里那条规矩，破过几回？破的时候，你在哪儿？",
      "How often have you broken the rule in your palm, and where were you at the time?",
    ],
    end: [
      "手心里的规矩守住了，算你赢；没守住，算它太长，新年改短一点。",
      "If you kept the rule in your palm, you win; if you didn't, it was too long, so make the next one shorter.",
    ],
  },
  {
    begin: [
      "留意一下，今年谁说“交给你了”的时候，你的背是直的。",
      'Notice whose "I leave it to you" makes you stand up straight this year.',
    ],
    middle: [
      "最近一回让你站直了的“交给你了”，是谁说的？",
      'Who was the last to say "I leave it to you" and have you stand up straight?',
    ],
    end: [
      "跟那个让你站直了的人说声谢谢，理由讲一半就行。",
      "Thank the one who made you stand up straight; you needn't give all the reasons.",
    ],
  },
  {
    begin: [
      "写下一件你有点怕的小事，折好，夹进今年的日历里。",
      "Write down one small thing that scares you a little, fold it, and tuck it into this year's calendar.",
    ],
    middle: [
      "夹在日历里的那张纸条，先别拆，掂掂看，是不是轻了。",
      "Don't unfold the note in your calendar yet; just feel if it's gotten lighter.",
    ],
    end: [
      "把日历里那张纸条拆开，看看你当时怕的是什么，笑完再扔。",
      "Unfold the note in your calendar and see what it was that scared you; laugh first, then throw it out.",
    ],
  },
  {
    begin: [
      "今年每答应一件事，就在日历上画个小圈，做到了，把它涂满。",
      "Draw a small circle on the calendar for every promise you make this year, and fill it in when you've kept it.",
    ],
    middle: ["日历上的圈，有几个涂满了？", "How many circles on the calendar are filled in?"],
    end: [
      "数数日历上涂满的圈，每一个，都是你说了就算的时候。",
      "Count the circles you filled in: each one is a time your word was good.",
    ],
  },
  {
    begin: [
      "给自己找座小山，土坡也行，这一年爬它三回，听听每回喘得怎么样。",
      "Find yourself a hill, a small one, and climb it three times this year; hear what your breath says each time.",
    ],
    middle: [
      "那座小山，爬过几回了？天热，挑清早去。",
      "How often have you been up your hill? In this heat, go early.",
    ],
    end: [
      "再上一趟那座小山，站在上面，把这一年指给自己看。",
      "Go up your hill once more, and point out the year to yourself from there.",
    ],
  },
  {
    begin: [
      "这一年留意一下，谁说话的时候，你会不知不觉慢下来。",
      "Notice this year whose voice slows you down without your knowing.",
    ],
    middle: [
      "让你慢下来的那个声音，最近听见过吗？",
      "Have you heard it lately, the voice that slows you down?",
    ],
    end: [
      "给那个让你慢下来的声音打个电话，什么也不为，听一会儿。",
      "Call the voice that slows you down, for no reason, and listen a while.",
    ],
  },
  {
    begin: [
      "挑一本书放在床头，让它陪你一整年，看它哪一页说中了你。",
      "Put one book by your bed and let it last all year; see which page finds you.",
    ],
    middle: ["床头那本书，书签走到哪儿了？", "How far has the bookmark traveled in the book by your bed?"],
    end: [
      "合上床头那本书，在最后一页写下，你最喜欢的那句在第几页。",
      "Close the book by your bed, and write in the back on which page your favorite sentence stands.",
    ],
  },
  {
    begin: [
      "在窗台上种点什么，别急着查怎么养，先看它要什么。",
      "Plant something on the windowsill, and before you look up how to care for it, watch what it wants.",
    ],
    middle: [
      "窗台上那一盆，往哪边歪了？替它转个身。",
      "Which way is the plant on the windowsill leaning? Turn it around.",
    ],
    end: [
      "窗台上那一盆要是活着，剪一枝送人；要是没活，你也知道它要什么了。",
      "If the plant on the windowsill is alive, give somebody a cutting; if it isn't, you know now what it wanted.",
    ],
  },
  {
    begin: [
      "找一张你十岁上下的照片，放在看得见的地方，这一年常问问那个孩子，好不好玩。",
      "Find a picture of yourself at about ten, put it where you'll see it, and ask that kid now and then if this is any fun.",
    ],
    middle: [
      "照片里那个孩子，要是坐在你旁边，这会儿会问什么？",
      "If the kid in the picture sat next to you now, what would the first question be?",
    ],
    end: [
      "跟照片里那个孩子讲讲这一年，从最好玩的那件讲起。",
      "Tell the kid in the picture about this year, and begin with the part that was fun.",
    ],
  },
  {
    begin: [
      "备一个杯子，只在歇着的时候用，看看它这一年湿几回。",
      "Set aside a cup that's only for resting, and notice how often it gets used this year.",
    ],
    middle: ["歇着才用的那个杯子，摸一摸，落灰了没有？", "Run a finger around the resting cup: any dust?"],
    end: [
      "把歇着才用的那个杯子洗干净，倒满，坐下，这一年就讲到这里。",
      "Wash the resting cup, fill it, and sit down; the year has said what it had to say.",
    ],
  },
];
