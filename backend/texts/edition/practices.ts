/*
 * Holds a fixed two-language table of small suggestions and no logic: a reader goes from chapter
 * to element to a list of lines, then takes one line from that list. Each chapter also carries a
 * direction that holds for all five of its lists, and an opener that can stand in front of
 * whichever line was taken. Texts are pairs with the Chinese at index 0 and the English at index
 * 1, so language is chosen last, by position. Openers contain placeholders in braces that must be
 * filled in before display, while the lines are finished text. The imports are types alone and
 * vanish at runtime, so loading this module pulls in nothing else.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ChapterKey } from "#/contract/collectorsEdition";
import type { ElementKey } from "#/contract/common";

// Small things to do, by chapter and element. "ji" calms an element that burdens, "xi" lets in one that helps.

type Practices = {
  /**
   * Set once per chapter, so all five lists must be written in the same direction; one element
   * cannot differ from its neighbors. The direction changes what an element's lines ask for. Under
   * "ji" they work against its habit: wood in personality says to finish one old thing before
   * starting something new. Under "xi" they invite it: wood in overview says to give a "someday"
   * item five minutes. Changing this value without rewriting the lists would leave the advice
   * pointing the wrong way, and the compiler would not notice. Personality and health are "ji";
   * the other chapters are "xi".
   */
  type: "ji" | "xi";
  /** Some have a day of their own, taken from the date of birth. */
  when?: Pair;
  /**
   * The Record demands a list for every element, so a lookup by a valid key finds an array, but
   * the type does not demand that the array has entries. Taking a line from an empty list would
   * give undefined. Lengths differ too: the family lists have six lines where overview has nine,
   * so an index must be bounded by the length of the list in hand, as index 7 exists in
   * overview.wood but not in family.wood. Lines carry no id, so position is their one handle, and
   * inserting in the middle shifts those after it. The readonly blocks push or sort at compile
   * time, not at runtime.
   */
  lines: Record<ElementKey, readonly Pair[]>;
};

/**
 * A new ChapterKey or ElementKey fails to compile here until its texts exist, and a misspelled key
 * is rejected. Placeholders are not checked: these are plain strings, so {weekday} stays literal
 * until replaced, and both languages must spell it alike. {monthly} and {yearly} fill a whole
 * phrase, the others a slot within one. English openers end in a space and Chinese ones in
 * full-width punctuation, so neither needs a separator before the line. A new line must make sense
 * after its opener: career's note stays up until {birthday}, so "once a week" fits there. This one
 * object is shared by all importers.
 */
export const practices: Record<ChapterKey, Practices> = {
  overview: {
    type: "xi",
    when: ["你生在{weekday}，以后每个{weekday}，", "You were born on a {weekday}, so on every {weekday}, "],
    lines: {
      wood: [
        [
          "出门先看一棵树，看满十秒，再看手机。",
          "Look at one tree for ten seconds before you look at your phone.",
        ],
        [
          "从“以后想做”的单子里挑一件，做五分钟。",
          "Pick one thing from your “someday” list and give it five minutes.",
        ],
        [
          "给窗边的植物转个方向，顺便伸个懒腰。",
          "Turn the plant on your windowsill around, and stretch while you're there.",
        ],
        ["走一条没走过的小路，走到头再回来。", "Take a side street you don't know and follow it to the end."],
        [
          "把一件旧计划重抄一遍，抄的时候改一处。",
          "Copy out an old plan by hand, and change one thing as you go.",
        ],
        [
          "给一样刚开始的东西拍张照，看它长了多少。",
          "Take a picture of something you've just begun, and see how it grows.",
        ],
        [
          "把一件“等有空再说”的事，写上具体的日子。",
          "Take one thing you'll do “when there's time,” and give it a date.",
        ],
        ["认一棵路边的树，查出它叫什么。", "Find out the name of a tree on your street."],
        ["把袖子卷起来，再开始做第一件事。", "Roll up your sleeves before the first thing you do."],
      ],
      fire: [
        [
          "当面夸一个人，夸得具体一点。",
          "Pay somebody a compliment to their face, about something specific.",
        ],
        ["中午到太阳底下站五分钟，什么也不做。", "Stand in the sun for five minutes at noon and do nothing."],
        ["把一件高兴的事讲给人听，细节也讲。", "Tell somebody about a good moment, details included."],
        ["请一个人来吃饭，菜简单，灯要亮。", "Have one person over, with simple food and a warm light."],
        ["对出门遇见的头一个人，先开口问好。", "Say good morning first to the first person you meet."],
        [
          "挑一首让你想动的歌，做家务时放满三遍。",
          "Pick a song that makes you move, and play it three times while you do the chores.",
        ],
        [
          "给很久没见的人拨个电话，别发字。",
          "Call somebody you haven't seen in a long time, with your voice and not your thumbs.",
        ],
        ["穿一件颜色比平时亮的。", "Wear something brighter than usual."],
        ["把窗帘全拉开，再去烧水。", "Open all the curtains before you put the kettle on."],
      ],
      earth: [
        ["给一样常找不着的东西定个位置。", "Give one thing that you keep losing a place of its own."],
        ["理一个抽屉，理到自己满意为止。", "Put one drawer in order, until it pleases you."],
        ["有一顿饭坐下来慢慢吃，不看屏幕。", "Eat one meal slowly, sitting down, with no screen."],
        ["答应一件小事，当天就做完它。", "Promise one small thing, and do it the same day."],
        ["把下一周的菜想好，写在冰箱上。", "Plan the week's dinners and write them on the fridge."],
        ["把门口的鞋都摆正，再坐下。", "Set the shoes by the door side by side before you sit down."],
        ["去同一家小店，坐同一个位子。", "Go to the same little place and take the same seat."],
        [
          "亲手做一样吃的，哪怕只是拌黄瓜。",
          "Make something to eat with your own hands, even if it's only a salad.",
        ],
        ["把口袋和包里的小票清出来。", "Empty the receipts out of your pockets and your bag."],
      ],
      metal: [
        ["从包里拿出一样用不着的东西。", "Take one thing out of your bag that you don't need."],
        ["用一句话写下这一周，只写一句。", "Write down the week in one sentence, and only one."],
        ["把一件拖着的小事做到真的完了。", "Take one small thing you've put off and finish it completely."],
        [
          "留一个晚上，手机静音，门关上。",
          "Keep the evening for yourself, with the phone on silent and the door closed.",
        ],
        ["删掉十张不会再看的照片。", "Delete ten photos that you'll never look at again."],
        [
          "把要办的事念出声，念到第三件就停，先办这三件。",
          "Read your to-do list aloud, stop at three, and do those.",
        ],
        ["把一句话说短一半，再发出去。", "Cut one message in half before you send it."],
        ["擦干净一样天天用的东西。", "Clean one thing that you use every day."],
        ["对一件不想做的事，客气地说一次不。", "Say a friendly no to one thing you don't want to do."],
      ],
      water: [
        ["留十分钟不回答任何问题，自己的也不答。", "Answer no questions for ten minutes, not even your own."],
        ["去看看水，河、池子、鱼缸都算。", "Go and look at some water: a river, a pond, or a fish tank."],
        [
          "写下一个没有答案的问题，留到下一回。",
          "Write down a question without an answer, and leave it until next time.",
        ],
        ["听一个人把话讲完，一句也不插。", "Listen to one person to the very end without a word."],
        ["洗碗的时候，只听水声。", "Do the dishes and listen to the water and to nothing else."],
        ["换一扇窗往外看，看满一分钟。", "Look out of a different window for one full minute."],
        ["换一条路回家，不看导航。", "Go home another way, without directions."],
        ["睡前把今天倒着想一遍。", "Go through the day backward before you sleep."],
        ["让一条消息等到晚上再回。", "Let one message wait until evening."],
      ],
    },
  },
  personality: {
    type: "ji",
    when: ["下个{weekday}先试一回：", "Next {weekday}, try this: "],
    lines: {
      wood: [
        [
          "想开新头的时候，先给手上的一件收个尾。",
          "When you itch to start something new, finish one old thing first.",
        ],
        ["急着开口，就把那句话先在心里说一遍。", "In a hurry to speak? Say it once in your head first."],
        ["挑一件事，照别人的办法做。", "Do one thing exactly the way somebody else would."],
        [
          "一天里说了两回“马上”，就停下来系一次鞋带。",
          "When you've said “right away” twice in a day, stop and retie your shoes.",
        ],
        ["排队时不换队，看看会怎样。", "Stay in the line you picked, and see what happens."],
        [
          "别人说话时，把想插的那句先写在手心里。",
          "When you want to interrupt, write the sentence on your palm first.",
        ],
        ["手上的事没做完，先别讲下一件。", "Don't talk about the next thing until this one's done."],
        ["吃饭慢到比全桌都晚放下筷子。", "Eat so slowly that you're the last one at the table to finish."],
        ["有人走得慢，就陪他走，不催。", "Walk with somebody slow, at their speed."],
      ],
      fire: [
        [
          "回那条让你来气的消息之前，先喝完一杯茶。",
          "Before you answer the message that annoyed you, finish a cup of tea.",
        ],
        [
          "和人聊天，头十分钟只问问题，不讲自己。",
          "In your first ten minutes with somebody, only ask questions.",
        ],
        ["晚上谁也不约。", "Keep the evening free of plans with anybody."],
        ["激动的时候，用一半的音量再说一遍。", "When you're worked up, say it again at half the volume."],
        [
          "收到好消息，先自己高兴五分钟，再告诉别人。",
          "With good news, be happy by yourself for five minutes before you tell anyone.",
        ],
        ["少用三个感叹号。", "Leave out three exclamation points."],
        ["把最想讲的那个故事留到下回。", "Save your best story for another time."],
        ["听见夸奖，只说谢谢，不接着往下演。", "When you're praised, say thank you and leave it at that."],
        ["晚饭的时候，让别人先挑话题。", "Let somebody else choose what's talked about at dinner."],
      ],
      earth: [
        [
          "送走一样留着没用的东西，先谢谢它。",
          "Give away one thing that you keep for no reason. Thank it first.",
        ],
        [
          "担心到第三遍的事写下来，晚饭后再担心。",
          "If you've worried about it three times, write it down and save it for after dinner.",
        ],
        ["点一道从没吃过的菜。", "Order a dish that you've never tried."],
        [
          "说“随便”之前，先说一个自己想要的。",
          "Before you say “whatever you like,” name one thing you'd like.",
        ],
        ["换一条路回家，哪怕远一点。", "Take another way home, even if it's longer."],
        ["有一件事，当场就答应。", "Say yes to one thing without sleeping on it."],
        ["换一把椅子坐，坐满一个晚上。", "Sit in a different chair for the whole evening."],
        [
          "不问“要不要带伞”，让人自己看天。",
          "Don't remind anybody of their umbrella, and let them look at the sky.",
        ],
        [
          "把一件决定好的事，再问一遍自己愿不愿意。",
          "Take something that's long been settled, and ask if you still want it.",
        ],
      ],
      metal: [
        [
          "想纠正别人时，先数数他说对了几处。",
          "When you want to correct somebody, first count what they got right.",
        ],
        ["留一处不整齐，看着它过一天。", "Leave one thing untidy and live with it until bedtime."],
        ["把一句“我应该”换成“我想”，再说一遍。", "Take one “I should” and say it again as “I want to.”"],
        [
          "听见批评先说“我想想”，不急着改。",
          "When you're criticized, say, “Let me think about that,” and change nothing yet.",
        ],
        ["玩一局输了也不要紧的游戏。", "Play a game that you don't mind losing."],
        ["夸一样还没做完的东西。", "Praise something that isn't finished yet."],
        ["看见别人做错一处小的，放它过去。", "See a small mistake and let it go by."],
        ["夸一个人，不带“就是”。", "Praise somebody without a “but.”"],
        ["留一样东西歪着，歪到明天。", "Leave one thing crooked until tomorrow."],
      ],
      water: [
        [
          "想了三天的事，先做最小的一步。",
          "If you've been thinking about something for three days, take the smallest step.",
        ],
        [
          "下午五点，定下一件事，去还是不去。",
          "At five in the afternoon, make up your mind whether to go or not.",
        ],
        ["出门前说定几点回来，真的几点回来。", "Say when you'll be back before you leave, and be back then."],
        [
          "心里转着的话，挑一句说给当事人听。",
          "Of all the things going around in your head, say one to the person it's about.",
        ],
        ["打电话，别发消息，说完三句就够。", "Call instead of texting. Three sentences will do."],
        ["把“看情况”换成一个时间。", "Replace one “we'll see” with a time."],
        [
          "有人问你想吃什么，三秒之内答出来。",
          "When somebody asks what you'd like to eat, answer within three seconds.",
        ],
        [
          "把一件想了很久的事，讲给人听，讲不清也讲。",
          "Tell somebody what you've been turning over for weeks, however unclear it is.",
        ],
        ["约好的时间，提前五分钟到。", "Be five minutes early for once."],
      ],
    },
  },
  career: {
    type: "xi",
    when: ["写张字条，贴到{birthday}：", "Put this on a note, and leave it up until {birthday}: "],
    lines: {
      wood: [
        [
          "周一早上先做一件会长大的事，再开邮箱。",
          "On Monday morning, work on something that can grow before you open your inbox.",
        ],
        ["教同事一个你用顺了的小窍门。", "Teach a colleague one of your little tricks."],
        [
          "每个月和一位同行吃午饭，只聊他在学什么。",
          "Have lunch with someone in your field once a month, and ask only what they're learning.",
        ],
        ["把一个老流程改短一步，改完告诉大家。", "Make an old routine one step shorter, and tell everyone."],
        [
          "给手上的项目画一张树，看哪根枝该先长。",
          "Draw your project as a tree, and see which branch should grow first.",
        ],
        [
          "每周留一小时，试一个没人要求你做的点子。",
          "Keep an hour a week for an idea that nobody asked for.",
        ],
        [
          "动手前先问问自己，这件事三个月后还长不长。",
          "Before you begin, ask if it'll still be growing in three months.",
        ],
        ["每周留一小时，做一件没人交代的事。", "Keep an hour a week for something nobody asked for."],
        [
          "新人的主意，先说哪里好，再说哪里难。",
          "With a beginner's idea, say first what's good about it and then what's hard.",
        ],
      ],
      fire: [
        ["做完的东西，当天就拿给一个人看。", "Show what you've finished to one person the same day."],
        ["下次开会第一个开口，只说一句。", "Speak first at the next meeting, and say just one sentence."],
        [
          "给帮过忙的同事写几行字，写明帮了什么。",
          "Write a few lines to a colleague who helped you, and say exactly how they helped.",
        ],
        [
          "下班前，把今天最得意的一处指给自己看。",
          "Before you go home, point out to yourself the best thing you did today.",
        ],
        [
          "把进度贴到看得见的地方，每完成一格涂个颜色。",
          "Put your progress on the wall, and color in each square as you finish it.",
        ],
        [
          "下午犯困时站起来讲，讲给同事听。",
          "When you get sleepy in the afternoon, stand up and explain it to a colleague.",
        ],
        ["做完了就说一声，别等人来问。", "When it's done, say so, and don't wait to be asked."],
        ["开会先说最想说的那句。", "Begin the meeting with what you most want to say."],
        ["谁帮了忙，当着大家的面提他的名字。", "Name whoever helped, in front of everybody."],
      ],
      earth: [
        [
          "下班前五分钟，把明天要用的先摆好。",
          "Take the last five minutes of work to lay out what you need tomorrow.",
        ],
        [
          "把手上的事写成三步，让谁都接得住。",
          "Write down your job in three steps that anyone could take over.",
        ],
        ["每周有一顿午饭，和同一个人吃。", "Have lunch with the same person once a week."],
        ["最常用的那份资料，给它换个清楚的名字。", "Take the file you use most and give it a clear name."],
        [
          "给最常问你的三个问题写好答案。",
          "Write down the answers to the three questions people ask you most.",
        ],
        ["接新任务先问一句，做到什么样算完。", "With every new task, ask first, “What does done look like?”"],
        [
          "一次只摊开一件事，做完收好，再摊下一件。",
          "Have one thing on the desk at a time, and put it away before the next.",
        ],
        ["答应日期之前，先给自己多算两天。", "Before you promise a date, add two days."],
        ["午饭坐着吃，吃完再看消息。", "Sit down for lunch, and read your messages after."],
      ],
      metal: [
        [
          "上午头一个钟头不看消息，只做一件事。",
          "For the first hour of the morning, no messages and one single task.",
        ],
        [
          "开会前先写下散会时要有的结论。",
          "Before a meeting, write down what should be decided by the end of it.",
        ],
        [
          "每周推掉一件不归你的事，说得客气，也说得清楚。",
          "Turn down one thing a week that isn't yours, kindly and clearly.",
        ],
        ["要讲的话删掉三分之一，再上台。", "Cut a third of what you were going to say, and then say it."],
        [
          "邮件写完，删掉第一段，再看一遍。",
          "When the email is written, delete the first paragraph and read it again.",
        ],
        [
          "每天定一个收工的钟点，到点合上电脑。",
          "Set an hour for going home, and close the computer when it comes.",
        ],
        ["标题写清楚，正文就能短一半。", "Write a clear subject line, and the message can be half as long."],
        ["五分钟能办完的，现在就办。", "If it takes five minutes, do it now."],
        ["每天下班前，决定明天不做什么。", "Before you leave, decide what you won't do tomorrow."],
      ],
      water: [
        ["卡住的时候下楼走一圈，不带手机。", "When you're stuck, walk around the block without your phone."],
        ["每周问一个外行，换了他会怎么做。", "Once a week, ask an outsider, “What would you do?”"],
        [
          "把难题写在纸上，睡一觉，早晨再看。",
          "Write the hard problem on paper, sleep, and look at it in the morning.",
        ],
        [
          "中午换张桌子坐，听听别人在忙什么。",
          "Sit at a different table for lunch and hear what others are working on.",
        ],
        [
          "开会前五分钟什么也不看，只喝口茶。",
          "For five minutes before a meeting, read nothing and have some tea.",
        ],
        ["把别的行业的一个做法，借来用一周。", "Borrow one habit from another trade, and use it for a week."],
        ["卡住了，就去问一个不懂行的人。", "When you're stuck, ask somebody who knows nothing about it."],
        [
          "难回的信，先写给自己看，过一夜再寄。",
          "Write the difficult answer for yourself first, and send it in the morning.",
        ],
        ["两个办法都行，就挑能回头的那个。", "If both ways will do, take the one that lets you turn back."],
      ],
    },
  },
  marriage: {
    type: "xi",
    when: ["挑个{weekday}，", "Pick a {weekday}: "],
    lines: {
      wood: [
        [
          "和亲近的人一起学一样两个人都不会的东西。",
          "Learn a thing that neither of you can do, with somebody close to you.",
        ],
        [
          "散一次步，走到不认识的路口再回头。",
          "Take a walk together and turn back only at a corner neither of you knows.",
        ],
        [
          "问一句“明年这时候你想在哪儿”，听完再说自己的。",
          "Ask, “Where would you like to be a year from now?” and hear the answer before you give yours.",
        ],
        ["给在意的人带一枝路上看见的花。", "Bring someone a flower you saw on your way."],
        ["把冰箱里剩的，两个人做成一道新菜。", "Turn what's left in the fridge into a new dish, together."],
        [
          "说一件你最近改变了看法的事，也问问对方。",
          "Tell each other one thing you've recently changed your mind about.",
        ],
        ["一起种点什么，葱也行。", "Plant something together, if only scallions."],
        ["交换一首最近在听的歌。", "Trade a song that you've been listening to."],
        [
          "各写一个想去的地方，同时翻开。",
          "Each write down a place you'd like to see, and turn the papers over together.",
        ],
      ],
      fire: [
        ["见面的头一分钟先笑，再说正事。", "Spend the first minute together smiling, before any business."],
        ["当着别人的面，夸夸你最亲近的人。", "Praise the person closest to you in front of others."],
        [
          "把“我想你了”原样发出去，不加表情。",
          "Send “I miss you” just like that, with no emoji to soften it.",
        ],
        ["晚饭时关掉大灯，点一盏小的。", "Turn off the ceiling light at dinner and light a small one."],
        ["挑一张最好笑的合照，设成桌面。", "Make the silliest picture of the two of you your wallpaper."],
        [
          "听对方讲一件高兴的事，多问三句细节。",
          "Hear one piece of good news from somebody close, and ask three questions about it.",
        ],
        ["在门口等一回，人到了就挥手。", "Wait at the door for somebody, and wave when they come."],
        ["把一句谢谢说得具体：谢哪件，为什么。", "Make one thank-you specific, with what it's for and why."],
        ["放一首老歌，在厨房里转两圈。", "Put on an old song, and take two turns around the kitchen."],
      ],
      earth: [
        [
          "和想留住的人吃一顿饭，以后都照这个日子。",
          "Have dinner with somebody you want to keep, and let it be the same day from now on.",
        ],
        [
          "替亲近的人做一件他最嫌烦的家务，不提它。",
          "Do the chore that somebody close to you hates most, and don't mention it.",
        ],
        [
          "把一张合照洗出来，放在看得见的地方。",
          "Print a picture of the two of you and put it where you can see it.",
        ],
        ["进门先抱一下，再说今天的事。", "Hug first when you come home, and report later."],
        [
          "给常来的那个人备一双拖鞋、一只杯子。",
          "Get a pair of slippers and a mug for whoever comes by most.",
        ],
        ["把对方爱吃的那样学会，别等生日。", "Learn to make their favorite dish, long before any birthday."],
        ["把答应过的那件小事办了。", "Do the small thing you promised."],
        ["一起叠一回衣服，顺便聊天。", "Fold the laundry together, and talk."],
        ["给对方留最舒服的那个位子。", "Leave the most comfortable seat to somebody you love."],
      ],
      metal: [
        [
          "把攒着的几件小事列出来，一回只谈一件。",
          "List the small things you've been saving up, and talk about one of them.",
        ],
        ["补一句欠着的道歉，后面不跟“但是”。", "Deliver an apology you owe, without a “but.”"],
        ["对一对日程，各自留一个空的晚上。", "Compare calendars, and leave each of you one free evening."],
        ["约好吵架时谁都能用的暂停手势。", "Agree on a sign for “time out” that either may use in a fight."],
        [
          "一整天不说“你总是”，说“今天这一回”。",
          "Go a whole day without “you always,” and say “this time” instead.",
        ],
        ["把家里归谁管的事重新分一遍。", "Divide up the chores once more, from the top."],
        ["把最近想改的一个毛病，自己先说出来。", "Name one habit of your own that you'd like to change."],
        ["一起扔掉三样谁也不用的东西。", "Throw out three things together that neither of you uses."],
        ["说好一件事归谁，以后不再问。", "Settle who's in charge of one thing, and stop asking."],
      ],
      water: [
        [
          "睡前说一件白天没来得及说的事。",
          "Say one thing before you sleep that there was no time for today.",
        ],
        [
          "听人抱怨到底，不出主意，只问“后来呢”。",
          "Hear somebody's complaint to the end, without advice, only “And then?”",
        ],
        ["约人去水边坐坐，带吃的，不带话题。", "Sit by the water with someone, and bring food and no topic."],
        [
          "讲一件心里的难处，从“我难受”开始。",
          "Say what has been bothering you, beginning with “That hurt.”",
        ],
        ["一起听一首慢歌，中间不看手机。", "Listen to one slow song together, without a phone."],
        ["讲一个小时候的故事，长短不限。", "Tell a story from your childhood, long or short."],
        [
          "并排坐着，看同一个方向，不用说话。",
          "Sit side by side, look the same way, and say nothing if you like.",
        ],
        ["问问对方小时候怕什么。", "Ask somebody you love what they were afraid of as a child."],
        ["把手机都留在家里，出去走一圈。", "Leave the phones at home and take a walk."],
      ],
    },
  },
  family: {
    type: "xi",
    when: ["{monthly}，", "{monthly}, "],
    lines: {
      wood: [
        [
          "问家里年长的人一件他二十岁时的事。",
          "Ask somebody older in the family about one thing from when they were twenty.",
        ],
        [
          "陪晚辈看看一起种下的东西，没有，就去种一样。",
          "Look with a child at something you planted together, or plant it.",
        ],
        [
          "给好久没见的亲戚寄一张近照。",
          "Send a recent photo to a relative you haven't seen in a long time.",
        ],
        [
          "做一道家里的老菜，按自己的口味改一处。",
          "Cook an old family recipe and change one thing about it.",
        ],
        ["教晚辈一样你小时候会的游戏。", "Teach a child a game from when you were small."],
        [
          "和一位长辈走走他熟的一条路，用地图走也行。",
          "Walk down a street that an elder knows by heart, on a map if need be.",
        ],
      ],
      fire: [
        [
          "给家里打个电话，头一句就说“没什么事”。",
          "Call home for no reason, and say so in the first sentence.",
        ],
        [
          "把一张老照片发到家里的群，问当时是谁拍的。",
          "Post an old photo in the family chat and ask who took it.",
        ],
        [
          "谢谢一位帮过你的人，说出是哪一回。",
          "Thank somebody who once helped you, and tell them which time you mean.",
        ],
        ["去和最近话最少的那位坐一会儿。", "Sit for a while with whoever has been quietest lately."],
        ["让饭桌上每个人说一件好笑的事。", "Have everybody at the table tell one funny thing."],
        ["把家里谁唱得最跑调的那首歌，再唱一遍。", "Sing the song that your family always gets wrong."],
      ],
      earth: [
        [
          "记下一个长辈常讲的故事，写上日期。",
          "Write down a story that an elder keeps telling, with the date.",
        ],
        [
          "给家里修好一样小东西：灯，门把手，漏风的窗。",
          "Fix something small at home: a lamp, a doorknob, a drafty window.",
        ],
        [
          "和家里人吃一顿饭，哪怕隔着屏幕，各吃各的面。",
          "Eat with your family, even if it's through a screen, each with their own noodles.",
        ],
        ["叫一声邻居的名字，不知道，就去问。", "Greet a neighbor by name, and if you don't know it, ask."],
        ["擦一件老家具，问问它的来历。", "Polish an old piece of furniture, and ask where it came from."],
        ["多煮一碗，送到隔壁。", "Cook one bowl too many, and take it next door."],
      ],
      metal: [
        [
          "把家里要紧的电话核对一遍，贴在冰箱旁。",
          "Check the list of important family phone numbers, and put it by the fridge.",
        ],
        [
          "和家人说清一件一直含糊的事，只说一件。",
          "Clear up one thing in the family that has always been vague, and only one.",
        ],
        ["还一样借了很久的东西，附张字条。", "Return something you borrowed long ago, with a note."],
        [
          "听长辈唠叨满三分钟，再看表。",
          "Listen to an elder's worries for three full minutes before you check the time.",
        ],
        [
          "把家里人爱说的一句话写下来，攒成一本。",
          "Write down one thing that your family always says, until it makes a book.",
        ],
        [
          "跟长辈学一手活儿，记下步骤，一步不漏。",
          "Have an elder show you how they do something, and write down every step.",
        ],
      ],
      water: [
        ["问一位长辈，小时候有什么外号。", "Ask an elder what they were called as a child."],
        [
          "回老地方坐坐，什么也不帮忙，只陪着说话。",
          "Go and sit where you used to sit, without helping, just to talk.",
        ],
        ["给从前的老师写几行字，不求回信。", "Write a few lines to an old teacher and expect no answer."],
        ["写下一个只有你们家才说的词。", "Write down one word that only your family uses."],
        [
          "翻一本旧相册，只看背景里有什么。",
          "Go through an old photo album, and look only at the backgrounds.",
        ],
        [
          "想起一位好久没见的人，就告诉他你想起他了。",
          "Think of somebody you haven't seen in ages, and tell them that you did.",
        ],
      ],
    },
  },
  learning: {
    type: "xi",
    when: ["每个{weekday}晚上，", "On {weekday} evenings, "],
    lines: {
      wood: [
        ["把这周学到的，讲给一个人听。", "Tell somebody what you learned this week."],
        [
          "新书先读目录和第一页，再决定读不读。",
          "Read the contents and the first page of a new book, and then decide.",
        ],
        ["学十分钟，学完在日历上画个圈。", "Study for ten minutes, and circle the day on the calendar."],
        [
          "找个比你早学半年的人，问他走过哪条弯路。",
          "Find somebody who started six months before you, and ask about their detours.",
        ],
        ["把学过的三样东西，画一条线连起来。", "Draw a line between three things you've learned."],
        [
          "每学完一段，去外面走五分钟，再回来。",
          "After every section, go outside for five minutes and come back.",
        ],
        ["给学的东西画一棵树，今天添一片叶子。", "Draw what you're learning as a tree, and add one leaf."],
        [
          "把“我不会”改成“我还不会”，再往下学十分钟。",
          "Change “I can't” to “I can't yet,” and go on for ten minutes.",
        ],
        ["挑一个新词，用它写张便条。", "Pick a new word, and write a note with it."],
      ],
      fire: [
        [
          "把学到的录成一分钟，发给朋友。",
          "Record what you've learned in one minute and send it to a friend.",
        ],
        [
          "学累了就大声念出来，念给墙听也行。",
          "When you're tired of studying, read aloud. The wall will do as an audience.",
        ],
        ["给自己办一场只有三个听众的汇报。", "Give a talk about it to an audience of three."],
        ["最难的那一节，放在心情最好的时候学。", "Save the hardest section for your best mood."],
        ["和朋友打个小赌，看谁先学会。", "Make a small bet with a friend on who learns it first."],
        [
          "学到有意思的地方，马上用一次，别等学完。",
          "Use the interesting part right away, without waiting for the end.",
        ],
        ["把刚学会的表演给家里人看。", "Perform what you've just learned for your family."],
        ["学完一段，给自己放一首歌。", "Play yourself a song after every section."],
        [
          "找个同伴，约好同时开始，各学各的。",
          "Agree with a friend to start at the same minute, each on your own subject.",
        ],
      ],
      earth: [
        [
          "书、笔和灯放在同一个角落，别的不许进来。",
          "Keep the book, the pen, and the lamp in one corner, and let nothing else in.",
        ],
        ["把这周的笔记理成一页。", "Turn the week's notes into one page."],
        ["学会一样，就用它做一件真东西出来。", "Whatever you learn, make one real thing with it."],
        [
          "卡住的地方折个角，先往下走，周末再回来。",
          "Fold down the corner where you're stuck, go on, and come back on the weekend.",
        ],
        [
          "同一课连上三遍，第三遍只看别人怎么错。",
          "Take the same lesson three times, and the third time, watch how others go wrong.",
        ],
        ["只把工具准备齐，动手留到明天。", "Just get your tools together, and leave the work for tomorrow."],
        ["用手抄一段好的，抄慢一点。", "Copy out a good paragraph by hand, slowly."],
        [
          "把学过的头一课再做一遍，看看现在多容易。",
          "Do the very first lesson again, and see how easy it's become.",
        ],
        [
          "泡好茶，削好铅笔，坐满半小时再说。",
          "Make tea, sharpen a pencil, and stay seated for half an hour.",
        ],
      ],
      metal: [
        [
          "一次只学一章，合上书，写出三个要点。",
          "One chapter at a time. Close the book and write down three points.",
        ],
        [
          "手机放到另一间屋子，学满二十五分钟。",
          "Put the phone in another room and study for twenty-five minutes.",
        ],
        ["记一本错题，只收错过两次的。", "Keep a notebook of mistakes, but only those you've made twice."],
        ["每学一个新词，戒掉一个用滥了的。", "For every new word you learn, give up one you've worn out."],
        ["先看最后一页的结论，再倒着往前读。", "Read the conclusion first, and then go backward."],
        [
          "给每本书写一句话的评语，夹在封底。",
          "Write one sentence about each book, and tuck it into the back.",
        ],
        ["把笔记删掉一半，留下的念一遍。", "Cross out half of your notes, and read aloud what's left."],
        ["只练最弱的那一处，练五遍就停。", "Practice only your weakest spot, five times, and stop."],
        ["给今天学的，起一个四个字的标题。", "Give what you learned a title of four words."],
      ],
      water: [
        [
          "睡前翻两页难的，不求懂，早晨再看一遍。",
          "Read two hard pages before bed without trying to understand them, and again in the morning.",
        ],
        [
          "顺着一个好奇的问题查下去，记下停在哪里。",
          "Follow one curious question, and write down where you ended up.",
        ],
        [
          "走路时听一段外语，跟着哼，不管对不对。",
          "Listen to a foreign language on a walk and hum along, right or wrong.",
        ],
        [
          "把两样不相干的东西放在一起，写一条联系。",
          "Take two unrelated things and write down one connection.",
        ],
        ["学不进去的时候，换个房间，换个姿势。", "When nothing goes in, change rooms and change chairs."],
        [
          "睡前问自己：今天哪件事和昨天学的有关？",
          "Before you sleep, ask what today had to do with what you learned yesterday.",
        ],
        [
          "看一部听不懂的外国电影，猜它在说什么。",
          "Watch a movie in a language you don't know, and guess what they're saying.",
        ],
        [
          "把问题念给枕头听，明早再要答案。",
          "Ask your pillow the question, and collect the answer in the morning.",
        ],
        ["随手翻开一页，从那里读起。", "Open the book anywhere, and start there."],
      ],
    },
  },
  health: {
    type: "ji",
    when: ["每天一回，直到{birthday}：", "Every day until {birthday}, "],
    lines: {
      wood: [
        ["坐满一小时，站起来转转肩膀。", "After an hour of sitting, get up and roll your shoulders."],
        ["路上有一段故意走慢，让别人超过你。", "Walk one stretch slowly on purpose and let people pass you."],
        ["晚上九点以后，不开新的事。", "Start nothing new after nine at night."],
        [
          "发现自己咬着牙，就把嘴角往上抬一下。",
          "When you notice you're clenching your teeth, let the corners of your mouth go up.",
        ],
        ["把一杯茶喝完再站起来。", "Finish the cup of tea before you get up."],
        ["躺在地板上，看十分钟天花板。", "Lie on the floor and look at the ceiling for ten minutes."],
        ["伸懒腰时出点声，别忍着。", "Stretch with a sound, and don't hold it in."],
        ["吃到七分饱，先聊一会儿，再决定添不添。", "Talk for a while before you take a second helping."],
        ["把走路的步子放小一号，走到下个路口。", "Take smaller steps as far as the next corner."],
      ],
      fire: [
        ["睡前一小时把灯调暗，声音也调低。", "An hour before bed, turn down the lights and your voice."],
        ["热闹过后，提前一站下车，走回家。", "After a party, get off one stop early and walk home."],
        ["下午三点以后，把咖啡换成白开水。", "After three in the afternoon, trade the coffee for water."],
        [
          "话说多了的那天，晚上留半小时不出声。",
          "On a day full of talk, keep half an hour of silence in the evening.",
        ],
        ["连着说了一小时话，就去阳台站一站。", "After an hour of talking, go and stand on the balcony."],
        ["吃饭时把每一口嚼到没有声音。", "At meals, chew each bite until it's quiet."],
        ["用凉水洗洗手腕，数到十。", "Run cool water over your wrists, and count to ten."],
        ["关掉一个正在响的东西。", "Turn off one thing that's making noise."],
        ["睡前把今天的笑话讲最后一遍，然后熄灯。", "Tell today's joke one last time, and put out the light."],
      ],
      earth: [
        ["吃完饭先走十分钟，再坐下。", "Walk for ten minutes after a meal before you sit down."],
        ["爬一段楼梯，爬到刚好想笑。", "Climb some stairs, just until you feel like laughing."],
        ["早起一刻钟，下楼看看天。", "Get up fifteen minutes early, and go see what the sky is doing."],
        ["想来想去的时候，先把窗子打开。", "When your thoughts go in circles, open the window first."],
        ["打电话的时候站着，走来走去也行。", "Take your phone calls standing up, or pacing."],
        ["少坐一站车，走过去。", "Get off one stop early, and walk."],
        ["接水的时候踮十下脚尖。", "Rise on your toes ten times while the kettle fills."],
        ["把晚饭挪到离电视最远的地方吃。", "Eat dinner as far from the TV as you can get."],
        [
          "抖一抖手，抖一抖脚，像小狗出水。",
          "Shake out your hands and feet, like a dog coming out of the water.",
        ],
      ],
      metal: [
        ["笑出声一次，看笑话也算。", "Laugh out loud once. Reading a joke counts."],
        ["呼气比吸气长一点，连做五回。", "Breathe out a little longer than you breathe in, five times."],
        ["让一段喜欢的音乐叫你起床。", "Let a piece of music you like wake you up."],
        ["泡一次热热的脚，不看时间。", "Soak your feet in hot water and don't look at the clock."],
        ["肩膀往下放一寸，再开始说话。", "Drop your shoulders an inch before you start to speak."],
        [
          "找个软垫子，歪着坐一会儿，谁也不用管你的姿势。",
          "Find a soft cushion and slouch for a while. Nobody's grading your posture.",
        ],
        ["打个大大的哈欠，不用手挡，一个人的时候试。", "Yawn as wide as you can when nobody's looking."],
        ["坐在软一点的地方喝口热的。", "Have something hot in the softest chair you own."],
        ["哼一段没有词的调子，走到门口为止。", "Hum something without words on your way to the door."],
      ],
      water: [
        [
          "在同一个钟点起床，周末最多晚一小时。",
          "Get up at the same time, at most an hour later on weekends.",
        ],
        [
          "早晨先晒五分钟太阳，再坐到桌前。",
          "Get five minutes of morning sun before you sit down at your desk.",
        ],
        [
          "躺下还在想，就起来写三行，再躺回去。",
          "If you're lying awake thinking, get up, write three lines, and lie down again.",
        ],
        ["下午动一动，动到微微出汗。", "Move in the afternoon until you're just a little warm."],
        ["出门前跺两下脚，再走。", "Stamp your feet twice before you leave the house."],
        [
          "把要担心的事定在下午四点，一刻钟，过时不候。",
          "Set worrying for four in the afternoon, fifteen minutes, no extensions.",
        ],
        ["睡前把手机放到够不着的地方。", "Put your phone out of reach before you sleep."],
        ["白天把窗帘拉开，坐到亮处去。", "Open the curtains by day, and sit where it's bright."],
        [
          "给晚上定一个最后的钟点，到点就躺下。",
          "Give your evening a closing time, and lie down when it comes.",
        ],
      ],
    },
  },
  luck: {
    type: "xi",
    when: ["{yearly}，", "{yearly}, "],
    lines: {
      wood: [
        ["给明年的自己写封信，夹在书里。", "Write a letter to yourself in a year and put it in a book."],
        ["试一件头一回做的事，小事也算。", "Do something for the first time, however small."],
        [
          "看看那样要等三年的东西长到哪儿了，还没有，就种下它。",
          "Look how that thing that takes three years is growing, or plant it.",
        ],
        ["写下一个方向，先不写目标。", "Write down a direction instead of a goal."],
        ["认一种新的树，记住它的叶子。", "Learn to recognize one new tree by its leaves."],
        [
          "把五年后的一天写下来，从早饭写起。",
          "Write down one day five years from now, beginning with breakfast.",
        ],
        ["种下一样东西，把日期写在牌子上。", "Plant something, and write the date on its label."],
        [
          "量一量自己最近学会了几样，写在这页边上。",
          "Count what you've learned since last time, and write it in this margin.",
        ],
        ["去一个从没去过的地方吃早饭。", "Have breakfast somewhere you've never been."],
      ],
      fire: [
        ["在同一个地方，拍一张同样姿势的照片。", "Take the same picture of yourself in the same place."],
        [
          "把攒着没庆祝的好事，一次都庆祝了。",
          "Celebrate all the good things that you didn't get around to.",
        ],
        [
          "请三个人吃饭，谢谢他们这一年都在。",
          "Have three people over and thank them for having been there all year.",
        ],
        [
          "把最想去的地方换一张新照片，贴在门后。",
          "Pin a new picture of the place you most want to see inside your front door.",
        ],
        ["给这一天起个节日的名字，年年换一个。", "Give the day a holiday name, a new one each time."],
        ["把这一年最高兴的一天讲给人听。", "Tell somebody about the happiest day of the year behind you."],
        [
          "请几个人来，让每人讲一件跟你有关的好笑的事。",
          "Invite a few people, and have each tell one funny story with you in it.",
        ],
        [
          "点一支蜡烛，看着它，想一个愿望，不说出来。",
          "Light a candle, and make a wish that you keep to yourself.",
        ],
        ["给帮过你的人打电话，头一句就说谢谢。", "Call somebody who helped you, and begin with thank you."],
      ],
      earth: [
        ["留一样今年的小东西，放进同一个盒子。", "Keep one small thing from the year in the same box."],
        ["写下这一年守住了什么，三行就够。", "Write down in three lines what you kept up this year."],
        ["先睡个好觉，再想明年的事。", "Get a good night's sleep before you think about next year."],
        [
          "去同一个地方看看，它变了多少，你变了多少。",
          "Visit the same place, and see how much it has changed and how much you have.",
        ],
        ["在门框上量一次身高，给朋友也量。", "Measure yourself on the door frame, and your friends, too."],
        [
          "封一瓶今年的酱、今年的酒，或者今年的沙。",
          "Fill a jar with something from this year: jam, wine, or sand.",
        ],
        ["回到同一个地方，拍同一个角度的照片。", "Go back to the same spot, and take the same picture."],
        [
          "把一年里留下的票根装进一个信封，封好。",
          "Put the year's ticket stubs into an envelope, and seal it.",
        ],
        [
          "给家里换一样天天摸得到的东西，比如门把手。",
          "Replace one thing at home that you touch every day, such as a doorknob.",
        ],
      ],
      metal: [
        [
          "列一张“明年不做了”的单子，三条就够。",
          "Make a list of what you won't do next year, no longer than three lines.",
        ],
        ["送走五样不再需要的东西。", "Give away five things you no longer need."],
        [
          "把拿不定的大事写成两栏，放一夜再看。",
          "Write whatever you can't decide in two columns, and leave it overnight.",
        ],
        ["把这一年学会的本事写成一句话。", "Put what you learned this year into one sentence."],
        ["把鞋都擦一遍，想想它们走过哪里。", "Polish all your shoes, and think of where they've been."],
        [
          "记下这一年最准的一个判断，也记一个最不准的。",
          "Write down your best call of the year, and your worst.",
        ],
        [
          "划掉一个不再想要的目标，划得干干净净。",
          "Cross out one goal that you no longer want, in a single clean line.",
        ],
        ["把过去一年写成十个字。", "Write down the past year in ten words."],
        ["擦亮一样旧东西，放到看得见的地方。", "Polish something old, and put it where you can see it."],
      ],
      water: [
        ["一整天不做安排，看它把你带到哪里。", "Make no plans all day, and see where it takes you."],
        [
          "去看一条流着的河，站到不想站为止。",
          "Go and look at a river, and stand there as long as you like.",
        ],
        [
          "把这一年的心情画成一条线，不用标数字。",
          "Draw the moods of the year as one line, without numbers.",
        ],
        [
          "问问十年后的自己，会记得今年的哪件事。",
          "Ask yourself what you'll remember of this year in ten years.",
        ],
        ["给十年前的自己回一封信。", "Answer a letter from yourself ten years ago."],
        ["认识一条没见过的河，知道它流到哪里。", "Get to know a new river, and find out where it goes."],
        [
          "去看一次日出或者日落，看完再说话。",
          "Watch a sunrise or a sunset, and say nothing until it's over.",
        ],
        [
          "翻翻一年前的日记或者照片，给那时的自己回句话。",
          "Look at a photo or a diary from a year ago, and write that person a reply.",
        ],
        [
          "沿着一条河走，走到想回头的地方，记下名字。",
          "Follow a river until you feel like turning back, and write down the name of the place.",
        ],
      ],
    },
  },
};
