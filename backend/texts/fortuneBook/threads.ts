/*
 * Provides small tasks and questions that run through a whole year, each told in three steps that
 * belong together. The middle and end texts speak of the thing that the beginning introduced, such
 * as the shoes by the door or the jar, so all three have to be taken from the same entry; mixed
 * entries would ask after something the reader never heard of. The texts are finished sentences
 * with no names in braces, so they need no filling in, only a choice of language. Entries carry no
 * key, and only their position in the list tells them apart.
 */
import type { Pair } from "#/backend/texts/choose";

/** Something to watch all year. The book begins with it, asks after it in summer, and ends on it. */
export type Thread = { begin: Pair; middle: Pair; end: Pair };

/**
 * Numbers and seasons inside an entry have to agree with when it's read. The notebook gets one
 * line a month, so the middle expects six and the beginning promises twelve; giving things away
 * counts six and twelve too, and the hill speaks of summer heat in the middle. Changing a pace in
 * one text means changing the others. Each language must also agree with itself, as the two may
 * differ: the Chinese offers a comb or an umbrella and later says only "the thing you weren't to
 * lose", while the English has just the umbrella and can go on naming it.
 */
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
  {
    begin: [
      "今年留意门铃响的时候，你盼着是谁。",
      "When the doorbell rings this year, notice who you hope it is.",
    ],
    middle: [
      "门铃响的时候，你盼过的是同一个人吗？",
      "Is it still the same person you hope for when the doorbell rings?",
    ],
    end: [
      "门铃响时你总盼着的那个人，今天换你去按他家的。",
      "You know who you hope for when the doorbell rings; go and ring theirs.",
    ],
  },
  {
    begin: [
      "给自己选一首今年的歌，只在走路的时候听。",
      "Choose a song for this year, and play it only when you're walking.",
    ],
    middle: [
      "今年那首歌，哪一句你总是跟着唱？",
      "Which line of this year's song do you always sing along with?",
    ],
    end: [
      "把今年那首歌放给别人听，讲讲它陪你走过哪几条街。",
      "Play this year's song for somebody, and tell them which streets it has been down.",
    ],
  },
  {
    begin: [
      "准备一支只写好消息的笔，看它这一年用掉多少墨水。",
      "Keep one pen for good news only, and see how much ink it uses this year.",
    ],
    middle: ["写好消息的那支笔，上回用是什么时候？", "When did you last use the good-news pen?"],
    end: [
      "拿起写好消息的那支笔，给明年的自己写两行。",
      "Take the good-news pen, and write two lines to whoever you'll be next year.",
    ],
  },
  {
    begin: [
      "找一棵天天路过的树，这一年，给它拍四张照片。",
      "Pick a tree that you pass every day, and take its picture four times this year.",
    ],
    middle: [
      "你那棵树，现在是什么颜色？站一会儿再拍。",
      "What color is your tree right now? Stand there a moment before you take the picture.",
    ],
    end: [
      "把那棵树的四张照片排成一排，看看它和你，谁变得多。",
      "Lay out the four pictures of your tree, and see which of you has changed more.",
    ],
  },
  {
    begin: [
      "今年每回说“没时间”，都在心里补上一句：给什么的时间。",
      'Whenever you say "I have no time" this year, finish the sentence: for what?',
    ],
    middle: [
      "最近一回“没时间”，省下来的时间去了哪儿？",
      "The last time you had no time, where did it go instead?",
    ],
    end: [
      "被你说过最多回“没时间”的那件事，给它一个上午。",
      "Whatever you most often had no time for this year, give it a morning.",
    ],
  },
  {
    begin: [
      "这一年，学会叫出十种鸟或者十种花的名字。",
      "Learn the names of ten birds this year, or of ten flowers.",
    ],
    middle: [
      "十个名字认得几个了？今天出门，再认一个。",
      "How many of your ten names do you know? Go out and get one more.",
    ],
    end: [
      "把今年学会的那些名字，在路上念给一个孩子听。",
      "Take a child for a walk, and pass on the names you've learned.",
    ],
  },
  {
    begin: [
      "在厨房墙上留一块地方，贴今年好吃的那几顿。",
      "Keep a spot on the kitchen wall for the best meals of this year.",
    ],
    middle: [
      "厨房墙上贴了几顿？最好的那顿，旁边坐着谁？",
      "How many meals are up on the kitchen wall, and who sat next to you at the best one?",
    ],
    end: [
      "照着厨房墙上最好的那一顿，再请一回当时的人。",
      "Pick the best meal on the kitchen wall, and invite the same people again.",
    ],
  },
  {
    begin: [
      "挑一个字当今年的名字，别告诉别人，看谁先猜出来。",
      "Give this year a name, one word, and tell nobody; see who guesses.",
    ],
    middle: [
      "给这一年起的名字，还合身吗？紧了就改改。",
      "Does the name you gave this year still fit? You can let it out a little.",
    ],
    end: [
      "把这一年的名字讲给一个人听，问问他，换了他会叫什么。",
      "Tell somebody what you named this year, and ask what they'd have called it.",
    ],
  },
  {
    begin: [
      "这一年，每个月给一个人写一张明信片，近处的人也算。",
      "Send one postcard a month this year; people around the corner count, too.",
    ],
    middle: [
      "明信片寄出去几张了？有没有哪一张，有了回音？",
      "How many postcards have you sent, and has one of them been answered?",
    ],
    end: [
      "最后一张明信片，寄给自己，写上今年最远的那一趟。",
      "Send the last postcard to yourself, and write on it how far you got this year.",
    ],
  },
  {
    begin: [
      "今年学一样手上的小把戏，打结、折纸、转硬币都行。",
      "Learn one small trick with your hands this year: a knot, a paper bird, a coin that vanishes.",
    ],
    middle: [
      "手上那个小把戏，练到闭着眼也行了吗？",
      "Can you do your little trick with your eyes closed yet?",
    ],
    end: [
      "把那个小把戏变给一桌人看，再教会其中一个。",
      "Show the whole table your little trick, and teach it to one of them.",
    ],
  },
  {
    begin: [
      "这一年看看，谁的消息一来，你会先放下手里的东西。",
      "Notice this year whose messages make you put down what you're holding.",
    ],
    middle: [
      "最近一回放下手里的东西，是为了看谁的消息？",
      "Whose message last made you put everything down?",
    ],
    end: [
      "让你总是放下手里东西的那个人，别发消息了，见一面。",
      "You know whose messages you drop everything for; don't write this time, go see them.",
    ],
  },
  {
    begin: [
      "把今年头一个怕迟到的早晨记下来，看看后来是为了什么赶。",
      "Notice what you hurry for this year, and whether it was there when you arrived.",
    ],
    middle: [
      "这半年，你赶得最急的是哪一趟？值不值？",
      "What have you hurried for most in these six months, and was it worth it?",
    ],
    end: [
      "想想今年哪一趟根本不用赶，明年，就从那一趟慢起。",
      "Think of one thing you needn't have hurried for, and start the new year by walking there.",
    ],
  },
  {
    begin: [
      "选一个窗口，这一年常去站一站，看看对面的人怎么过。",
      "Choose one window this year, stand at it often, and get to know what's across the way.",
    ],
    middle: ["从你那个窗口看出去，多了什么，少了什么？", "What's new in your window, and what's gone?"],
    end: [
      "再去你那个窗口站一站，跟对面的灯说声明年见。",
      "Stand at your window once more, and say good night to the lights across the way.",
    ],
  },
  {
    begin: [
      "今年攒一样不要钱的东西，石子、票根、笑话，都行。",
      "Collect something this year that costs nothing: pebbles, ticket stubs, jokes.",
    ],
    middle: [
      "不要钱的那样收藏，最得意的一件是哪来的？",
      "Where did you get the best piece in your free collection?",
    ],
    end: [
      "给你那份不要钱的收藏办个展览，观众一个就够。",
      "Open your free collection to the public; one visitor is enough.",
    ],
  },
  {
    begin: [
      "给今年留一个“再试一次”的名额，想好给哪件事。",
      "You have one second try to give away this year; think about what should get it.",
    ],
    middle: ["“再试一次”的名额，用了没有？不急。", "Have you used your second try yet? There's no hurry."],
    end: [
      "要是“再试一次”还没用掉，这几天就用；用过了，就再给自己一个。",
      "If you still have your second try, use it now; if you don't, give yourself another.",
    ],
  },
  {
    begin: [
      "今年每逢下雨，想一件让你高兴的小事，别重样。",
      "Every time it rains this year, think of one small thing you like, and never the same one twice.",
    ],
    middle: [
      "下了半年的雨，你想到第几件了？",
      "After half a year of rain, how long is your list of things you like?",
    ],
    end: [
      "下雨天想起来的那些小事，挑三件，晴天也做一做。",
      "Take three of the things you thought of in the rain, and do them in good weather.",
    ],
  },
  {
    begin: [
      "跟一个人约好，这一年每个季节，一起看一回日落。",
      "Make a deal with someone: one sunset together in each season of this year.",
    ],
    middle: [
      "约好的日落，看了几回？少一回就补一回。",
      "How many of your sunsets have you seen? If you've missed one, there's another tonight.",
    ],
    end: [
      "今年最后一回日落，早点到，带上热的喝的。",
      "For the last sunset on your list, come early and bring something hot to drink.",
    ],
  },
  {
    begin: [
      "留意这一年，你在谁面前，肯把话说到一半就停。",
      "Notice this year with whom you can stop in the middle of a sentence.",
    ],
    middle: [
      "说到一半就能停的那个人，你们最近停在了哪一句？",
      "With the one you needn't finish sentences for: where did you stop last time?",
    ],
    end: [
      "找到那个懂你半句话的人，把今年没说完的，说完。",
      "Find the one who understands half your sentences, and tell them the other halves.",
    ],
  },
  {
    begin: [
      "买一把好梳子，或者一把好伞，这一年别弄丢。",
      "Get yourself one good umbrella, and try not to lose it all year.",
    ],
    middle: [
      "那样说好不弄丢的东西，现在在哪儿？去看一眼。",
      "Where's the good umbrella right now? Go and check.",
    ],
    end: [
      "说好不弄丢的那样东西，要是还在，你们俩都了不起；要是丢了，祝捡到的人好运。",
      "If you still have the good umbrella, well done, both of you; if you don't, here's to whoever found it.",
    ],
  },
  {
    begin: [
      "今年每认一次错，就吃一颗糖，看看袋子什么时候空。",
      "Buy a bag of candy, and have one each time you admit you were wrong this year.",
    ],
    middle: ["那袋认错吃的糖，还剩多少？", "How much is left of the candy you get for being wrong?"],
    end: [
      "把认错剩下的糖分给大家，顺便把最后一个错也认了。",
      "Hand out what's left of the candy, and admit to one last thing while you're at it.",
    ],
  },
];
