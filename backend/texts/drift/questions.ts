import type { Pair } from "#/backend/texts/choose";

/** What the app itself asks whoever pulls the bottle out. */
export const officialQuestions: readonly Pair[] = [
  [
    "手机里最舍不得删的那张照片，拍的是什么？",
    "What's in the photo on your phone that you would never delete?",
  ],
  [
    "哪一种味道，你一闻到就像回到了小时候的家？",
    "Which smell takes you straight back to the home you grew up in?",
  ],
  ["最近一次笑到停不下来，是因为什么？", "What last made you laugh until you couldn't stop?"],
  [
    "有没有一家你舍不得告诉别人的小店？它好在哪里？",
    "Is there a little place you'd rather keep to yourself? What's so good about it?",
  ],
  [
    "如果明天多出两个小时，而且没人知道，你会怎么过？",
    "If tomorrow had two extra hours that nobody knew about, how would you spend them?",
  ],
  [
    "你会做的菜里，哪一道最拿得出手？是谁教你的？",
    "What's the dish you're proudest of, and who taught you to make it?",
  ],
  [
    "有哪句话，别人只是随口一说，你却记到了今天？",
    "What did somebody once say in passing that you still remember?",
  ],
  ["下雨天，你最想待在哪里？", "Where would you most like to be when it rains?"],
  [
    "你家里最旧的一样东西是什么？它怎么留到现在的？",
    "What's the oldest thing in your home, and how has it lasted this long?",
  ],
  ["你偷偷练过什么，后来真的学会了？", "What did you practice in secret until you could really do it?"],
  ["哪首歌一响，你就会想起某个人？", "Which song makes you think of one particular person?"],
  [
    "今天路上看到的东西里，哪一样值得写下来？",
    "Of everything you saw on your way today, what deserves to be written down?",
  ],
  [
    "小时候你相信过什么，长大了才知道不是真的？",
    "What did you believe as a child and only later find out wasn't true?",
  ],
  [
    "上一次买了一点用也没有、却让你很高兴的东西，是什么？",
    "What's the last completely useless thing you bought that made you happy?",
  ],
  ["你最熟的一条路，是从哪里走到哪里？", "Which walk do you know best, from where to where?"],
  [
    "半夜饿了，你打开冰箱最想看见什么？",
    "You're hungry at midnight and open the fridge. What do you hope to find?",
  ],
  [
    "有没有一位老师，你到现在还想谢谢他？为了哪件事？",
    "Is there a teacher you'd still like to thank? For what?",
  ],
  [
    "你住过的地方里，哪一扇窗的风景最好？",
    "Of all the places you've lived in, which window had the best view?",
  ],
  ["你觉得几点钟的天空最好看？", "At what time of day does the sky look best to you?"],
  [
    "如果能请十年前的自己吃顿饭，你会点什么？",
    "If you could take yourself from ten years ago out to dinner, what would you order?",
  ],
  [
    "如果养一只动物，你会给它起什么名字？为什么？",
    "If you got a pet tomorrow, what would you call it, and why?",
  ],
  ["有哪件小事，做完就觉得今天没白过？", "Which small thing makes you feel that the day wasn't wasted?"],
  [
    "你收到过最奇怪的礼物是什么？后来它去哪儿了？",
    "What's the oddest present you ever got? Where is it now?",
  ],
  ["有哪个坏习惯，你其实不打算改？", "Which bad habit do you secretly have no plans to give up?"],
  [
    "你坐过最久的一趟车，是去哪里、去见谁？",
    "What was your longest ride by train or bus, and who was waiting at the other end?",
  ],
  ["最近学会的一个新词、一道菜或一个窍门是什么？", "What's the last new word, recipe or trick you learned?"],
  ["谁的声音最能让你安静下来？", "Whose voice calms you down best?"],
  [
    "哪件衣服穿旧了你也不肯扔？它陪你去过哪里？",
    "Which worn-out piece of clothing won't you throw away? Where has it been with you?",
  ],
  [
    "如果家楼下能新开一家店，你希望它卖什么？",
    "If a new shop opened downstairs from you, what should it sell?",
  ],
  [
    "第一次一个人出远门，你带了什么根本没用上的东西？",
    "What did you pack for your first trip alone that you never needed?",
  ],
  [
    "只能用三样东西介绍你的家乡，你选哪三样？",
    "You may introduce your hometown with three things only. Which three?",
  ],
  ["有什么事，是你不再着急以后才做成的？", "What did you only manage once you stopped rushing it?"],
  ["你最喜欢的季节里，哪一天最像它自己？", "What does your favorite season look like on its best day?"],
  ["最近你原谅了自己的哪一件小事？", "What small thing have you forgiven yourself for lately?"],
  ["哪本书或哪部电影，你已经劝过好几个人去看了？", "Which book or movie do you keep telling people about?"],
  ["小时候，你最拿手的游戏是什么？", "Which game were you best at as a child?"],
  ["有个孩子没见过海，你会怎么跟他说海是什么？", "A child has never seen the sea. How would you explain it?"],
  ["上一次有陌生人帮你，是什么时候？", "When did a stranger last help you?"],
  ["你最想把哪门手艺学到可以教别人？", "Which craft would you like to learn well enough to teach?"],
  [
    "收拾屋子的时候，翻到什么你会停下来看半天？",
    "What do you find when tidying up that makes you stop and look for ages?",
  ],
  [
    "你和家人之间，有没有一个只有你们才懂的说法？",
    "Does your family have a saying that nobody else would understand?",
  ],
  ["去年这个时候，你在为什么事发愁？现在呢？", "What were you worried about this time last year? And now?"],
  ["你会为了吃什么，专门坐一个小时的车？", "What food would you travel an hour for?"],
  [
    "一天里有没有五分钟，是完全属于你的？你拿来做什么？",
    "Are there five minutes a day that are all yours? What do you do with them?",
  ],
];
