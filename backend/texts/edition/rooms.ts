/*
 * Holds the wording for a short passage about one branch of a chart, in Chinese and English. A
 * room picks the same key in both tables: `things` gives a phrase for a ten god, and `rooms` gives
 * a sentence with a `{thing}` slot for it. The sentences tie `home` to the year branch, `desk` to
 * the month, `pair` to the day and `later` to the hour, so phrase and sentence must come from the
 * same room. Nothing is filled in here; the code that uses a sentence has to replace `{in}`,
 * `{stems}` and `{thing}` in the language it chose.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// The hidden stems of a branch as things one knows: from home as a child, from work, from being close to somebody,
// and from later years.

export type Room = "home" | "desk" | "pair" | "later";

/**
 * Each phrase must fit every sentence of its room, so it is a noun phrase with no full stop, and
 * its English starts in lower case because `{thing}` never opens a sentence. With three phrases
 * per god and five sentences per room, one god can read 15 ways in a room: the second 正官 phrase of
 * `desk` in the first `desk` sentence ends "they'd have to put in a meeting that starts on time."
 * Phrases may be plural, like "friends who live elsewhere", which a new sentence has to allow for.
 * The types demand all rooms and gods, but would accept an empty list.
 */
export const things: Record<Room, Record<TenGod, readonly Pair[]>> = {
  home: {
    比肩: [
      ["一个和你抢枕头的伴", "a companion who wants the same pillow"],
      ["两双并排晾着的小鞋", "two pairs of small shoes drying side by side"],
      ["一个排队洗澡的晚上", "an evening of waiting your turn for the bathroom"],
    ],
    劫财: [
      ["一个爱翻你抽屉的人", "somebody who goes through your drawers"],
      ["一块掰成三份的糖", "a candy bar broken in three"],
      ["一场抢遥控器的混战", "a battle over the remote"],
    ],
    食神: [
      ["一碗留到很晚的饭", "a dinner kept warm until late"],
      ["一棵偷吃过果子的树", "a tree you stole fruit from"],
      ["一股从厨房飘出来的香味", "a smell drifting out of the kitchen"],
    ],
    伤官: [
      ["一句没忍住的顶嘴", "a bit of back talk that slipped out"],
      ["一面画花了的墙", "a wall somebody drew on"],
      ["一个拆开了没装回去的闹钟", "an alarm clock that was taken apart and never put back together"],
    ],
    偏财: [
      ["一位从不空手来的客人", "a visitor who never comes empty-handed"],
      ["一只装着外国硬币的盒子", "a tin of foreign coins"],
      ["一袋出远门带回来的零食", "a bag of treats from somebody's trip"],
    ],
    正财: [
      ["一本记着菜价的小本子", "a little notebook full of grocery prices"],
      ["一口擦得发亮的旧锅", "an old pot scrubbed until it shines"],
      ["一把全家共用的剪刀", "the one pair of scissors that everybody shared"],
    ],
    偏官: [
      ["一双管得严的眼睛", "a pair of strict eyes"],
      ["一段天黑不敢走的楼梯", "a staircase you didn't dare take in the dark"],
      ["一声喊着全名的“过来”", "your full name, called from the next room"],
    ],
    正官: [
      ["一张贴在墙上的奖状", "a certificate taped to the wall"],
      ["一声准时喊吃饭的嗓门", "a voice that calls dinner at six sharp"],
      ["一个雷打不动的睡觉钟点", "a bedtime with no exceptions"],
    ],
    偏印: [
      ["一间没人去的阁楼", "an attic where nobody goes"],
      ["一本撕了封面的怪书", "a strange book without a cover"],
      ["一个没人知道的藏身处", "a hiding place that nobody knew about"],
    ],
    正印: [
      ["一只摸你额头的手", "a hand on your forehead"],
      ["一件改小了给你穿的毛衣", "a sweater taken in to fit you"],
      ["一盏等你睡着才关的灯", "a light that stayed on until you were asleep"],
    ],
  },
  desk: {
    比肩: [
      ["一件自己从头做到尾的活儿", "a job that you do yourself from start to finish"],
      ["一个也在加班的背影", "another back still bent over a desk"],
      ["一套只有你用得顺手的工具", "a set of tools that fits only your hand"],
    ],
    劫财: [
      ["一杯被人端错的咖啡", "a coffee that someone took by mistake"],
      ["一张挤了五个人的会议桌", "a conference table with one chair too few"],
      ["一顿凑在一起吃的午饭", "a lunch that half the office came along to"],
    ],
    食神: [
      ["一包分着吃的点心", "a box of cookies going around"],
      ["一个哼着歌修东西的下午", "an afternoon of humming and fixing things"],
      ["一只用了很多年的杯子", "a mug that's been with you for years"],
    ],
    伤官: [
      ["一支爱改稿子的红笔", "a red pen that loves to edit"],
      ["一个还没人敢提的点子", "an idea that nobody has dared to mention"],
      ["一份改到第三版的稿子", "a third draft"],
    ],
    偏财: [
      ["一叠卷了角的名片", "a stack of business cards with bent corners"],
      ["一张明早出发的车票", "a ticket for tomorrow morning"],
      ["一通聊得很愉快的电话", "a phone call that both sides enjoyed"],
    ],
    正财: [
      ["一份从没晚过的月报", "a monthly report that has never been late"],
      ["一排贴好标签的文件夹", "a row of labeled folders"],
      ["一个从不缺东西的抽屉", "a drawer that never runs out of anything"],
    ],
    偏官: [
      ["一个响得很急的电话", "a phone that rings as if it meant it"],
      ["一行标红的截止日期", "a deadline in red"],
      ["一件今天就得做完的事", "something that has to be done today"],
    ],
    正官: [
      ["一枚盖下去就算数的章", "a stamp that makes it official"],
      ["一场准点开始的会", "a meeting that starts on time"],
      ["一句说了就算的“行”", "a “yes” that people can count on"],
    ],
    偏印: [
      ["一张只有你看得懂的草图", "a sketch that only you can read"],
      ["一副隔开吵闹的耳机", "a pair of headphones against the noise"],
      ["一条只有你走的近路", "a shortcut that only you take"],
    ],
    正印: [
      ["一本翻旧了的手册", "a manual worn soft with use"],
      ["一位肯从头教起的前辈", "an old hand who's willing to start from the beginning"],
      ["一份写给新人的笔记", "some notes that you wrote for a beginner"],
    ],
  },
  pair: {
    比肩: [
      ["两把一样的牙刷", "two identical toothbrushes"],
      ["一张谁也不让谁的棋盘", "a chessboard on which nobody gives way"],
      ["两份各点各的早餐", "two different breakfasts at one table"],
    ],
    劫财: [
      ["一床总被卷走的被子", "a blanket that always ends up on one side"],
      ["一盘最后一块还没人动的点心", "a plate with one last cookie on it"],
      ["一部看到一半争起来的电影", "a movie that turns into an argument halfway through"],
    ],
    食神: [
      ["一锅刚好两人份的汤", "a pot of soup for exactly two"],
      ["一首两个人都会跑调的歌", "a song that you both sing off-key"],
      ["一顿吃到中午的周末早饭", "a weekend breakfast that goes on until noon"],
    ],
    伤官: [
      ["一张写了又划掉的字条", "a note written and crossed out"],
      ["一个只有两个人懂的笑话", "a joke that only two people get"],
      ["一场聊到半夜的争论", "a debate that goes on past midnight"],
    ],
    偏财: [
      ["两张说走就走的车票", "two tickets bought on a whim"],
      ["一个写着“别问”的礼盒", "a present with “Don't ask” on the tag"],
      ["一个半路改掉的目的地", "a destination that was changed on the way"],
    ],
    正财: [
      ["一只存零钱的罐子", "a jar for loose change"],
      ["一把刚配好的钥匙", "a newly cut key"],
      ["一张贴在冰箱上的买菜单", "a grocery list on the fridge"],
    ],
    偏官: [
      ["一句嘴硬的“我自己来”", "a stubborn refusal to be helped"],
      ["一把在雨里往对方那边斜的伞", "an umbrella tilted toward the other side"],
      ["一只在人群里拉住你的手", "a hand that holds on to yours in a crowd"],
    ],
    正官: [
      ["一本圈着纪念日的日历", "a calendar with anniversaries circled"],
      ["一句当着众人说的“这是我家人”", "the words “this is my family,” said in company"],
      ["一个说几点就几点的约", "a date that starts when it was supposed to"],
    ],
    偏印: [
      ["一扇轻轻带上的门", "a softly closed door"],
      ["一封放了很久才寄的信", "a letter that waited a long time to be mailed"],
      ["一段谁也不觉得尴尬的沉默", "a silence that isn't awkward"],
    ],
    正印: [
      ["一条搭在肩上的毯子", "a blanket laid over somebody's shoulders"],
      ["一杯放到温了的茶", "a cup of tea left until it's just right"],
      ["一句“到家说一声”", "a reminder to text when you're home"],
    ],
  },
  later: {
    比肩: [
      ["一个下棋不让子的老友", "an old friend who won't let you win at chess"],
      ["一双还能走远路的鞋", "shoes that are still good for a long walk"],
      ["一个每周都来打牌的邻居", "a neighbor who comes over for cards every week"],
    ],
    劫财: [
      ["一桌吵吵闹闹的老同学", "a noisy table of old classmates"],
      ["一扇谁都能推开的院门", "a garden gate that anyone may push open"],
      ["一屋子不请自来的客人", "a houseful of people who didn't need an invitation"],
    ],
    食神: [
      ["一个慢慢下厨的下午", "an afternoon of slow cooking"],
      ["一门越做越香的手艺", "a craft that gets better with age"],
      ["一本写满自己菜谱的本子", "a notebook of your own recipes"],
    ],
    伤官: [
      ["一把学到一半的琴", "a half-learned instrument"],
      ["一本迟早要写的书", "a book you'll have to write sooner or later"],
      ["一个敢跟你唱反调的年轻朋友", "a young friend who dares to disagree with you"],
    ],
    偏财: [
      ["一张还有空白的地图", "a map with blanks on it"],
      ["一群住在别处的朋友", "friends who live elsewhere"],
      ["一趟没订回程的旅行", "a trip without a return ticket"],
    ],
    正财: [
      ["一块自己打理的小园子", "a small garden of your own"],
      ["一个装得整整齐齐的工具箱", "a toolbox in perfect order"],
      ["一栋慢慢修好的老房子", "an old house that you fix up bit by bit"],
    ],
    偏官: [
      ["一座想爬上去看看的山", "a mountain you've always wanted to climb"],
      ["一件别人说太难的事", "something that others say is too hard"],
      ["一场只跟自己比的赛跑", "a race against nobody but yourself"],
    ],
    正官: [
      ["一块写着你名字的牌子", "a sign with your name on it"],
      ["一群等你开口的人", "people who wait for you to speak"],
      ["一把大家替你留着的椅子", "a chair that people keep for you"],
    ],
    偏印: [
      ["一间堆满书的小屋", "a cabin full of books"],
      ["一门冷到没人争的学问", "a subject so obscure that nobody competes"],
      ["一个没人打扰的清早", "an early morning without interruptions"],
    ],
    正印: [
      ["一把晒得到太阳的躺椅", "a deck chair in the sun"],
      ["一个常来问问题的学生", "a student who keeps coming by with questions"],
      ["几个还喊你老师的人", "a few people who still call you their teacher"],
    ],
  },
};

/** `{in}` holds `{stems}`, and one of them shows as `{thing}`. */
export const rooms: Record<Room, readonly Pair[]> = {
  home: [
    [
      "年支{in}里藏着{stems}，说起小时候的家，你先想起的也许是{thing}。",
      "The year branch {in} holds {stems}, and when you think of home as a child, what comes first may be {thing}.",
    ],
    [
      "问问家里人，还记不记得{thing}，年支{in}里的{stems}，就藏在这样的小事里。",
      "Ask your family if they remember {thing}: that's the kind of place where the year branch {in} keeps its {stems}.",
    ],
    [
      "年支{in}装着{stems}，离家久了，你想念的不是什么大事，是{thing}。",
      "With {stems} packed into the year branch {in}, what you miss after a long time away isn't anything big, but {thing}.",
    ],
    [
      "有些东西不在相册里，比如{thing}，年支{in}替你收着，和{stems}放在一起。",
      "Some things aren't in any photo album, such as {thing}, and the year branch {in} has kept them for you, next to {stems}.",
    ],
    [
      "年支{in}有{stems}守着，家里讲过很多遍的老故事，总会讲到{thing}。",
      "With {stems} in the year branch {in}, the stories that your family likes to repeat always get around to {thing}.",
    ],
  ],
  desk: [
    [
      "月支{in}里有{stems}，要是有人画你做事的样子，少不了{thing}。",
      "The month branch {in} holds {stems}, and if somebody drew you at work, they'd have to put in {thing}.",
    ],
    [
      "月支{in}装着{stems}，回头看看你的一星期，多半有{thing}。",
      "With {stems} in the month branch {in}, look back at your week, and you'll probably find {thing}.",
    ],
    [
      "月支{in}带着{stems}，一起做过事的人说起你，常会说到{thing}。",
      "The month branch {in} comes with {stems}, and when people who've worked with you tell stories, one of them is about {thing}.",
    ],
    [
      "月支{in}排了{stems}的班，你忙起来的那几天，总离不开{thing}。",
      "With {stems} on duty in the month branch {in}, no busy week of yours goes by without {thing}.",
    ],
    [
      "换过几个地方做事，身边还是有{thing}，月支{in}里的{stems}一直跟着你。",
      "You can change jobs, and before long there's {thing} again, since the month branch {in} takes its {stems} along.",
    ],
  ],
  pair: [
    [
      "{in}里有{stems}，两个人合不合得来，看一件小事就知道：{thing}。",
      "The day branch {in} holds {stems}, and whether two people suit each other shows in small things, such as {thing}.",
    ],
    [
      "{in}带着{stems}，对你来说，亲近的样子就是{thing}。",
      "With {stems} in the day branch {in}, what closeness looks like to you is {thing}.",
    ],
    [
      "{in}里住着{stems}，哪天有了{thing}，你就知道这回是认真的。",
      "The day branch {in} is home to {stems}, and it takes no more than {thing} to tell you that it's serious.",
    ],
    [
      "电影里的大场面，你看过就忘，{in}里的{stems}记得住的，是{thing}。",
      "You forget the grand scenes in movies, and with {stems} in the day branch {in}, what stays with you is {thing}.",
    ],
    [
      "{in}装着{stems}，你想念一个人，想念的往往不是哪个大日子，是{thing}。",
      "The day branch {in} is filled with {stems}, and when you miss somebody, it's seldom for a big day and more often for {thing}.",
    ],
  ],
  later: [
    [
      "时支{in}里有{stems}，往后的日子，记得给{thing}留个位置。",
      "The hour branch {in} holds {stems}, and in later years, there should be room for {thing}.",
    ],
    [
      "问问自己，过几年的星期六想怎么过，时支{in}带着{stems}，答案里多半有{thing}。",
      "Ask yourself how you'd like to spend a Saturday a few years from now: with {stems} in the hour branch {in}, the answer probably has {thing} in it.",
    ],
    [
      "时支{in}替以后的你收着{stems}，让日子一直有意思的，会是{thing}。",
      "The hour branch {in} is saving {stems} for later, and what will keep life interesting then is {thing}.",
    ],
    [
      "时支{in}把{stems}留到你有工夫的那一天，那天会有{thing}。",
      "The hour branch {in} keeps {stems} for a time when you're less busy, and one of the good things about it will be {thing}.",
    ],
    [
      "时支{in}说的是以后，里面有{stems}，哪天觉得空落落的，就想想{thing}。",
      "The hour branch {in}, with {stems} in it, is about later on, and on a day that feels empty, you can think of {thing}.",
    ],
  ],
};
