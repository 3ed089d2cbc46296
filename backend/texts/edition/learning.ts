/*
 * Builds the chapter on how a reader learns, out of pools of sentence pairs that hold the Chinese
 * first and the English second. Some pools are keyed by a fact about the reader (study, day
 * element, strength level, ten god, least element), and Record over the key type turns a dropped
 * key into a compile error. The unkeyed pools serve every reader, so their sentences must hold
 * whatever the chart says. The one function looks up the keyed pools and hands them to the
 * Reader's own functions for wording. Names in braces are still unfilled here, so a new one needs
 * a value from the Reader's side.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";
import { type Chapter, lineOf, type Reader } from "./reader";

// How things get in, how they come out, and what is worth learning late.

/** Whether more is taken in or given out. */
const scenes: Record<Reader["study"], readonly Pair[]> = {
  in: [
    [
      "靠窗的座位，书翻到一半，手边的茶凉了两回。",
      "A seat by the window, a book half read, and tea that has gone cold twice.",
    ],
    [
      "旧书店最里面那排架子，你蹲在那里，忘了外面下雨。",
      "The last aisle of a used-book store. You're crouching there and haven't noticed the rain.",
    ],
    [
      "笔记本写满了字，页边还有小字，小字旁边画了问号。",
      "A notebook filled to the edge, with smaller writing in the margin and a question mark beside that.",
    ],
    [
      "老师讲完了，别人收包，你还坐着，等那句话落下去。",
      "The lecture is over and the others pack up. You're still sitting there, letting one sentence sink in.",
    ],
    [
      "收藏夹里排着队的文章，一篇比一篇长，你真的都打算看。",
      "A line of saved articles, each longer than the last. You really do mean to read them.",
    ],
    [
      "地图铺了一桌，人还没出门，路已经走过一遍。",
      "Maps all over the table. You haven't left home yet, and you've already walked the route once.",
    ],
    [
      "词典摊在膝盖上，查一个字，读了四页。",
      "A dictionary on your lap. You looked up one word and read four pages.",
    ],
    [
      "夜里最后一班地铁，你在读一段话，读过了站。",
      "The last train of the night. You're reading one paragraph, and you ride past your stop.",
    ],
    [
      "博物馆的长椅上，别人走马看花，你对着一块牌子坐了半小时。",
      "A bench in a museum. The others stroll by, and you've been reading one label for half an hour.",
    ],
  ],
  out: [
    [
      "白板前面，你讲到一半，自己忽然懂了。",
      "At the whiteboard, halfway through explaining it, you suddenly understand it yourself.",
    ],
    [
      "说明书还在盒子里，你已经装好了一半，多出两颗螺丝。",
      "The manual is still in the box, half of it is put together, and there are two screws left.",
    ],
    [
      "第一版很糟，第二版能看，第三版有人来要链接。",
      "The first version is terrible, the second will do, and for the third, people ask for the link.",
    ],
    [
      "厨房里一片狼藉，可是那道菜，你今天学会了。",
      "The kitchen is a mess, and as of today, you can make that dish.",
    ],
    ["刚学会三个和弦，你已经写了一首歌。", "You know three chords, and you've written a song."],
    [
      "课间的走廊，你比画着讲给同学听，比老师讲的还热闹。",
      "A hallway between classes. You're explaining it with both hands, and it's livelier than the lesson was.",
    ],
    [
      "草稿纸揉了一地，桌上那张，有点意思了。",
      "Crumpled paper all over the floor. The sheet on the desk is getting somewhere.",
    ],
    [
      "画错的那一笔，被你改成了一只鸟，大家都说鸟最好。",
      "You turned the slip of the brush into a bird, and everybody says the bird is the best part.",
    ],
    [
      "你对着镜子讲了一遍，又对着猫讲了一遍，第三遍，客户点了头。",
      "You practiced on the mirror, and then on the cat, and the third time, the client nodded.",
    ],
  ],
  even: [
    [
      "上午读，下午试，晚上把试坏的那次讲成笑话。",
      "You read in the morning, try it in the afternoon, and by evening the failure is a funny story.",
    ],
    [
      "一只手翻书，一只手拧螺丝，书上沾了点机油。",
      "One hand turns the page and the other turns the screw. There's some oil on the book.",
    ],
    [
      "教室和球场之间那条路，你来回跑，两边都留了你的外套。",
      "A path between the library and the playing field. You've left a jacket at both ends.",
    ],
    [
      "听一段，写一段，最后两本笔记合成了一本。",
      "You listen a while, you write a while, and in the end the two notebooks become one.",
    ],
    [
      "菜谱照着做了一回，第二回你改了两处，第三回是你的了。",
      "Once by the recipe, once with two changes, and the third time, it's yours.",
    ],
    [
      "学游泳的人，先在岸上划了几下，然后跳了下去。",
      "A person learning to swim: a few strokes on dry land, and then a jump.",
    ],
    [
      "讲台和座位你都坐过，所以知道哪里该停一停。",
      "You've sat on both sides of the teacher's desk, so you know where to pause.",
    ],
    [
      "左边耳机里是课，右边耳朵听着锅，两样都没糊。",
      "The lesson in your left ear, the frying pan in your right, and neither one got burned.",
    ],
    [
      "图书馆借来的那本木工书，书签是一片刨花。",
      "A library book on woodworking, with a shaving for a bookmark.",
    ],
  ],
};

/**
 * Opens the summary, and a scene follows it, so neither line closes with a full stop; joining the
 * two is left to sayOf. The scenes have no placeholders, which makes this the part of the summary
 * that ties it to the chart. The second pair does without {stem}, so the stem can't be counted on
 * to appear. In Chinese, 月 is already written after {month}, so the value must be the bare number:
 * 3 gives “3月的”, where “3月” would double the character. English needs a name in the same place, as
 * in “a March month”. {scholarMonth} further down differs, since its Chinese has no 月 after it.
 */
const students: readonly Pair[] = [
  ["{month}月的{stem}在学东西", "{stem} from a {month} month, learning something"],
  ["{month}月生的人学起东西来", "Learning, for somebody born in a {month} month"],
];

/** How something new gets in, by the element of the day stem. */
const doors: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "{month}月的{stem}学东西要有一根主干，先弄懂一条道理，枝叶会自己长，从零碎处背起，三天就落光。",
      "{stem} born in a {month} month learns from the trunk outward: get one principle, and the leaves grow by themselves.",
    ],
    [
      "{month}月的{stem}喜欢看见自己在长，把头一个月的作业留着，半年后拿出来比，比什么奖状都管用。",
      "{stem} born in a {month} month likes to see itself grow, so keep your first month's work and compare it in half a year.",
    ],
    [
      "{month}月的{stem}开新课的时候最来劲，第三周会蔫一下，那周找个人一起上，就过去了。",
      "{stem} born in a {month} month loves the first lesson and wilts in week three, which is the week to bring a friend.",
    ],
    [
      "{month}月的{stem}在户外记得牢，边走边背的那一段，考试时连路边的树都想得起来。",
      "{stem} born in a {month} month remembers best outdoors, and what you learned on a walk comes back with the trees that stood there.",
    ],
    [
      "{month}月的{stem}爱问“那还能怎么样”，这句话写在笔记头一行，后面的就有地方挂了。",
      "{stem} born in a {month} month likes to ask what else is possible, so write that on the first line, and the rest has something to hang on.",
    ],
    [
      "{month}月的{stem}一个人学会歪，旁边放个比你早半步的人，你自己就长直了。",
      "{stem} born in a {month} month grows crooked alone, and straight next to somebody half a step ahead.",
    ],
    [
      "{month}月的{stem}不怕书厚，怕没有窗，读一章，抬头看一眼远的，再读下一章。",
      "{stem} born in a {month} month doesn't fear a thick book but a room without a window, so look out after every chapter.",
    ],
  ],
  fire: [
    [
      "{month}月的{stem}学东西靠兴头，趁热学一小时，抵得上冷着脸学一天，所以别等“正式开始”的那个周一。",
      "{stem} born in a {month} month runs on enthusiasm, and one hour while it's hot beats a whole dutiful day.",
    ],
    [
      "{month}月的{stem}要有人看，报个小展、约场演示，日子一定，缺的那些你自己就会补齐。",
      "{stem} born in a {month} month wants an audience, so promise somebody a demo, and you'll fill the gaps on your own.",
    ],
    [
      "{month}月的{stem}记得住脸、声音和笑话，把要背的东西安在一个人身上，就忘不掉了。",
      "{stem} born in a {month} month remembers faces, voices, and jokes, so attach what you have to memorize to a person.",
    ],
    [
      "{month}月的{stem}亮得快，也暗得快，每次停在正有意思的地方，第二天你会自己跑回来。",
      "{stem} born in a {month} month flares up and burns down, so stop while it's still fun, and tomorrow you'll come running back.",
    ],
    [
      "{month}月的{stem}最怕老师念稿子，换个讲得眉飞色舞的，同一课，你记得住一整年。",
      "{stem} born in a {month} month can't learn from someone who reads aloud, and a teacher who waves their arms will stay with you all year.",
    ],
    [
      "{month}月的{stem}学会一点就想试，厨房会乱，琴会响，邻居会知道，你也就真的会了。",
      "{stem} born in a {month} month tries things out at once, with a messy kitchen and informed neighbors, and that's how it sticks.",
    ],
    [
      "{month}月的{stem}比赛前学得最快，没有比赛，就跟上个月的自己比。",
      "{stem} born in a {month} month learns fastest before a contest, and if there's none, you can race last month's you.",
    ],
  ],
  earth: [
    [
      "{month}月的{stem}学得慢，忘得也慢，别和头一周就会的人比，比三年后谁还在用。",
      "{stem} born in a {month} month learns slowly and forgets slowly, and the comparison that counts is who still uses it in three years.",
    ],
    [
      "{month}月的{stem}要上手才踏实，看十遍视频，不如跟着做一遍，做坏了的那件也留着。",
      "{stem} born in a {month} month has to touch a thing, and doing it once, even badly, is worth ten videos.",
    ],
    [
      "{month}月的{stem}喜欢固定的时间、固定的桌子，每晚二十分钟，半年下来，连你自己也吓一跳。",
      "{stem} born in a {month} month likes the same hour at the same table, and twenty minutes a night will surprise you by summer.",
    ],
    [
      "{month}月的{stem}要知道学了有什么用，先找到一个等着用它的人，你就学得进去了。",
      "{stem} born in a {month} month needs to know what it's for, so find one person who's waiting to use it.",
    ],
    [
      "{month}月的{stem}爱把东西摸熟了再往上盖，别人在二楼招手，你还在夯一楼，楼一高，就看出来了。",
      "{stem} born in a {month} month is still packing down the ground floor while others wave from the second, and it shows once the house is tall.",
    ],
    [
      "{month}月的{stem}换个地方就学不进，出差带上那只旧笔袋，桌子就算搬来了。",
      "{stem} born in a {month} month can't study in strange places, so take your old pencil case along, and the desk has come with you.",
    ],
    [
      "{month}月的{stem}记事靠用，新学的词今天说三遍，说给三个人，就住下了。",
      "{stem} born in a {month} month keeps what it uses, and a new word said to three people today has moved in for good.",
    ],
  ],
  metal: [
    [
      "{month}月的{stem}学东西先要目录，给一本书，你会先看它分几章、哪章可以跳，这一步省了你很多力气。",
      "{stem} born in a {month} month wants the table of contents first, and knowing which chapters to skip saves you a lot of work.",
    ],
    [
      "{month}月的{stem}容不得糊涂，一个词没弄准，后面都听不进去，所以早点举手。",
      "{stem} born in a {month} month can't stand a blur, and with one word unclear, you don't hear the rest, so raise your hand early.",
    ],
    [
      "{month}月的{stem}适合少而精，一位好老师，一本好书，一支用惯的笔，买第二本之前，先把第一本读薄。",
      "{stem} born in a {month} month does well with little and good: one teacher, one pen, and one book, worn out before you buy the second.",
    ],
    [
      "{month}月的{stem}练基本功不嫌烦，同一个动作能磨一下午，只是别等样样完美了，才肯拿出来用。",
      "{stem} born in a {month} month doesn't mind drills and can polish one move all afternoon, as long as you don't wait for perfect before you use it.",
    ],
    [
      "{month}月的{stem}听得出哪句是废话，干脆自己做一份删过的讲义，同学会来借。",
      "{stem} born in a {month} month hears what's padding, so write your own short version of the notes, and others will ask to borrow it.",
    ],
    [
      "{month}月的{stem}要看见标准，先找一件做得最好的，摆在面前，拆开，再照着装回去。",
      "{stem} born in a {month} month needs to see how good it can get, so find the best there is, take it apart, and put it together again.",
    ],
    [
      "{month}月的{stem}学东西像开锁，试错的时候安安静静，咔的一声，就再也不用试了。",
      "{stem} born in a {month} month learns the way one opens a lock: in silence, and then there's a click.",
    ],
  ],
  water: [
    [
      "{month}月的{stem}学东西不走直线，从一首歌学到一门语言，再学到那里的菜，最后都连上了。",
      "{stem} born in a {month} month doesn't learn in a straight line: a song leads to a language and the language to its cooking.",
    ],
    [
      "{month}月的{stem}睡一觉会变聪明，晚上看一遍，别管懂不懂，早晨常常就通了。",
      "{stem} born in a {month} month gets smarter overnight, so read it once in the evening, understood or not, and look again after breakfast.",
    ],
    [
      "{month}月的{stem}听得比看得快，把难的那章录成声音，走路时放，第三遍你就会跟着说了。",
      "{stem} born in a {month} month is quicker by ear, so record the hard chapter and play it on your walks.",
    ],
    [
      "{month}月的{stem}什么都想沾一点，沾着沾着就散了，给它一个瓶子：这个月只问一个问题。",
      "{stem} born in a {month} month wants a sip of everything and ends up spilled, so give it a bottle: one question a month.",
    ],
    [
      "{month}月的{stem}爱坐最后一排，听一半，想一半，下课时手里那张乱图，比笔记管用。",
      "{stem} born in a {month} month sits in the last row, half listening and half thinking, and the doodle on your page is worth more than notes.",
    ],
    [
      "{month}月的{stem}遇见不懂的会先绕过去，绕到后面，从另一头看懂了。",
      "{stem} born in a {month} month goes around what it doesn't understand, and gets it from behind.",
    ],
    [
      "{month}月的{stem}学语言从骂人话和菜名开始，语法后来自己跟上来。",
      "{stem} born in a {month} month begins a language with the menu and the swear words, and the grammar catches up.",
    ],
  ],
};

/** `{scholar}` is the branch of the scholar's star and `{scholarMonth}` the month that begins in it. */
const stars: readonly Pair[] = [
  [
    "文昌星管读书，{stem}的落在{scholar}，对着每年{scholarMonth}，要开一门新课，可以挑那时候。",
    "The scholar's star looks after studies, and for {stem} it stands in {scholar}, the month that begins in early {scholarMonth}: a nice time to start a class.",
  ],
  [
    "老历书说，{stem}的文昌在{scholar}；{scholarMonth}一到，就把书桌收拾出来，当成自己的开学日。",
    "By the old almanac, the scholar's star of {stem} is in {scholar}, so when {scholarMonth} comes, clear your desk and call it the first day of school.",
  ],
  [
    "你的文昌在{scholar}，也就是{scholarMonth}前后，给那个月留一本一直想读的书。",
    "You have the scholar's star in {scholar}, around {scholarMonth}, so save that month for the book you keep meaning to read.",
  ],
  [
    "{scholar}是你的文昌位，逢{scholarMonth}当值，平常偷懒没关系，那几周记得露个面。",
    "{scholar} seats your scholar's star, and it's on duty in {scholarMonth}: be lazy at other times, and show up for those few weeks.",
  ],
  [
    "给{stem}当老师的星叫文昌，住在{scholar}，每年{scholarMonth}来看你一回。",
    "The star that tutors {stem} lives in {scholar} and drops by every {scholarMonth}.",
  ],
  [
    "{scholarMonth}是{scholar}月，文昌星轮到你家，把灯修亮一点，别的它会安排。",
    "{scholarMonth} belongs to {scholar}, when the scholar's star is at your house: see that there's a good lamp, and it'll do the rest.",
  ],
  [
    "文昌星在{scholar}给{stem}占了个座，{scholarMonth}去坐一坐，哪怕只翻翻目录。",
    "The scholar's star has saved {stem} a seat in {scholar}, so sit in it for a while in {scholarMonth}, if only to read a table of contents.",
  ],
  [
    "别人一月立计划，{stem}可以等到{scholarMonth}，那时{scholar}当令，文昌也在。",
    "Others make their resolutions in January, and {stem} may wait until {scholarMonth}, when {scholar} is in season and the scholar's star at home.",
  ],
  [
    "{scholar}是文昌给{stem}的书签，每年夹在{scholarMonth}那一页。",
    "{scholar} is the bookmark that the scholar's star gave to {stem}, and it sits at {scholarMonth}.",
  ],
  [
    "要见你的文昌，不用去庙里，{scholarMonth}去一趟图书馆，它在{scholar}等着。",
    "You can meet your scholar's star at any library, best of all in {scholarMonth}, since it waits in {scholar}.",
  ],
  [
    "老话说文昌到{scholar}，笔下就顺，你不妨把一封难写的信，留到{scholarMonth}。",
    "With the scholar's star in {scholar}, the pen is said to run smoothly, so save a difficult letter for {scholarMonth}.",
  ],
  [
    "{stem}的书桌朝哪边都行，要紧的是{scholarMonth}别让它空着，那个月归{scholar}，也归文昌。",
    "The desk of {stem} may face any way it likes, as long as somebody sits at it in {scholarMonth}, the month of {scholar} and of the scholar's star.",
  ],
  [
    "管读书的文昌，一年来{stem}家一回，{scholarMonth}进门，坐的是{scholar}那把椅子，爱听你讲刚学会的。",
    "Once a year, in {scholarMonth}, the scholar's star takes the chair called {scholar} in the house of {stem} and wants to hear what you've just learned.",
  ],
];

/** `{gift}` is the ten god that appears most often. */
const gifts: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是坚持：同一套动作，别人练到烦，你练到顺。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is persistence: where others get bored, you get smooth.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会的是自己教自己，看两遍，关上门，出来就会了。",
      "With the {gift} in your chart {giftTimes}, you were born knowing how to teach yourself: you watch twice, close the door, and come out able to do it.",
    ],
    [
      "{gift}有{giftCount}个，别人学东西找老师，你找一个不相上下的对手，三个月后两个人都变了样。",
      "You have the {gift} {giftTimes}, and while others look for a teacher, you look for a match, and three months later you're both better.",
    ],
  ],
  劫财: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是凑人：一个人学不下去的东西，你能拉起一个小组。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is how to gather people: what you can't study alone, you turn into a club.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会抢答，答错了也不脸红，所以开口的机会比谁都多。",
      "With the {gift} in your chart {giftTimes}, you were born to call out answers, and since you don't blush when they're wrong, you get more practice than anyone.",
    ],
    [
      "{gift}有{giftCount}个，一本书你能读成五个人的，各读一章，晚上凑起来讲，饭也顺便吃了。",
      "You have the {gift} {giftTimes}, so you can turn one book into five people with a chapter each, and dinner on top of it.",
    ],
  ],
  食神: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是品味：哪碗汤少炖了一刻，哪句话多了两个字，你一尝就知道。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is taste: you know which soup needs ten more minutes and which sentence two words fewer.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会把枯燥的东西讲得好吃，听的人忘了自己在上课。",
      "With the {gift} in your chart {giftTimes}, you were born to make dull things delicious, and people forget they're being taught.",
    ],
    [
      "{gift}有{giftCount}个，学到的东西你要先玩一阵，玩着玩着，就比照着练的人深了一层。",
      "You have the {gift} {giftTimes}, so you play with whatever you learn, and play takes you a layer deeper than practice.",
    ],
  ],
  伤官: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是模仿，听一遍口音就像，看一遍走路也像，学语言占尽便宜。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is mimicry: one hearing, and you have the accent, which is unfair in language class.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生看得见漏洞，教材第几页印错了，多半是你先发现的。",
      "With the {gift} in your chart {giftTimes}, you were born to see the flaw, and if there's a mistake in the textbook, you're the one who finds it.",
    ],
    [
      "{gift}有{giftCount}个，老师讲一种解法，你当场想出第二种，第二种有时是错的，但是好看。",
      "You have the {gift} {giftTimes}, and when the teacher shows one way, you think of a second, which is sometimes wrong and always prettier.",
    ],
  ],
  偏财: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是打听，别人查三天资料，你问对一个人就够了。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is asking around: others do research for three days, and you find the one person who knows.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会估：多少人，多少钱，多久到，报出来的数差不了太多。",
      "With the {gift} in your chart {giftTimes}, you were born to estimate: how many people, how long, how far, and you're never off by much.",
    ],
    [
      "{gift}有{giftCount}个，你学得快的地方都不是教室：市场，车站，别人的厨房。",
      "You have the {gift} {giftTimes}, and the places where you learn fast are never classrooms but markets, stations, and other people's kitchens.",
    ],
  ],
  正财: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是把大块切小，三个月的活儿，你看一眼就知道周二该做哪一格。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is cutting things up: you look at three months of work and know which piece is Tuesday's.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生手稳，量米、画线、倒茶，都不大用看刻度。",
      "With the {gift} in your chart {giftTimes}, you were born with a steady hand: pouring, measuring, drawing a line, you hardly look at the scale.",
    ],
    [
      "{gift}有{giftCount}个，你的本事是每天都来，来到第一百天，连门卫都觉得你是行家。",
      "You have the {gift} {giftTimes}, and your talent is turning up, until on the hundredth day even the doorman takes you for an expert.",
    ],
  ],
  偏官: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是应急，灯一灭，别人找手机，你已经摸到了开关。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is what to do in an emergency: the lights go out, others look for a phone, and you've found the fuse box.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会抓要害，一本厚书到你手里，先翻到吵得最凶的那章。",
      "With the {gift} in your chart {giftTimes}, you were born to go for the heart of things: given a thick book, you open it at the chapter with the biggest fight.",
    ],
    [
      "{gift}有{giftCount}个，难的那一级你学得比容易的快，因为容易的时候，你没醒。",
      "You have the {gift} {giftTimes}, and you learn the hard level faster than the easy one, since for the easy one you weren't awake.",
    ],
  ],
  正官: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是分寸，什么场合说到几分，你不用想。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is proportion: you simply know how much to say and where.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会守时，身体里有只钟，约会、考试、煮面，都靠它。",
      "With the {gift} in your chart {giftTimes}, you were born with a clock inside, and dates, exams, and soft-boiled eggs all depend on it.",
    ],
    [
      "{gift}有{giftCount}个，你学什么都先学规矩，规矩熟了，破例的时候才显得漂亮。",
      "You have the {gift} {giftTimes}, so you learn the rules first, which is why your exceptions look so good.",
    ],
  ],
  偏印: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是联想，两件隔得老远的事，你一伸手就拴到了一起。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is connection: two things from opposite ends of the library, and you tie them together.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会读弦外之音，老师没讲的那一半，你听见了。",
      "With the {gift} in your chart {giftTimes}, you were born to read between the lines, and you hear the half that the teacher left out.",
    ],
    [
      "{gift}有{giftCount}个，你常常从附录读起，正文里没写的那点意思，被你先捡走了。",
      "You have the {gift} {giftTimes}, and you tend to start with the appendix, where you pick up what the main text left out.",
    ],
  ],
  正印: [
    [
      "{gift}在盘里出现了{giftCount}回，你无师自通的是记性，几年前谁在哪儿说过什么，你还能接着往下讲。",
      "The {gift} appears {giftTimes} in your chart, and what nobody had to teach you is remembering: you can pick up a conversation from years ago where it stopped.",
    ],
    [
      "盘里有{giftCount}个{gift}，你天生会听课，人家点头是礼貌，你点头是真的装进去了。",
      "With the {gift} in your chart {giftTimes}, you were born to listen: when others nod, it's manners, and when you nod, it's in.",
    ],
    [
      "{gift}有{giftCount}个，谁教过你，你都记得，连他讲到一半咳的那一声，也记在笔记边上。",
      "You have the {gift} {giftTimes}, and you remember all your teachers, down to the cough in the middle of a sentence.",
    ],
  ],
};

/**
 * Titles for the part about the weakest element. The title is picked apart from the lesson under
 * it, so each has to suit all five elements and name none: “A Makeup Class” may stand above a
 * lesson on wood or one on water. The entries are bare text, because learning() puts the “## ” in
 * front; a mark written here as well would show up twice, as in “## ## A Makeup Class”. Keep each
 * on a single line, since a Markdown heading of this kind ends at the line break and the rest
 * would turn into body text.
 */
const lateHeadings: readonly Pair[] = [
  ["值得晚点学的事", "Worth Learning Late"],
  ["留给以后的一课", "A Class for Later"],
  ["还没学会的那样", "The One You Skipped"],
  ["补一门课", "A Makeup Class"],
];

/** `{least}` is the element that shows least. */
const lateLessons: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "{most}说得响，{least}说得轻，你不大习惯做看不到头的事。种一棵要等三年的果树，每次路过都看看，这就是练习。",
      "{least} is the lightest thing in your chart, so you don't like beginning what has no end in sight. Plant a fruit tree that takes three years. Looking at it is the exercise.",
    ],
    [
      "{least}少，改主意对你来说有点像认输。允许自己把一个计划写成铅笔字，你会轻松很多。",
      "With so little {least}, changing your mind feels like losing. Write one plan in pencil, and see how much lighter it is.",
    ],
    [
      "缺的是{least}，也就是舒展。跳舞也好，唱歌也好，学一样会让你手脚张开的。",
      "What's short is {least}, the art of stretching out. Learn something that opens your arms, like dancing or singing.",
    ],
    [
      "{least}排在末尾，你很少问自己“还想长成什么样”。这个问题一年问一次，就够了。",
      "{least} comes last, and you rarely ask what you'd still like to become. Once a year is enough.",
    ],
    [
      "{least}少的人，衣柜里一个颜色，歌单里一个年代。这个月各添一样新的，添错了也算学过。",
      "With little {least}, your closet is one color and your playlist one decade. Add one new thing to each this month. A mistake counts as a lesson.",
    ],
    [
      "{most}厚，{least}薄，你做事爱等条件齐了再开始。今天拿缺了一样的材料先做，看看会长成什么。",
      "{most} is thick in your chart and {least} is thin, and you like to wait until everything's ready. Start today with one thing missing, and see what grows.",
    ],
    [
      "{least}这一课，教的是抬头。今天走路，看看二楼以上的窗子，你会发现住了多年的街很陌生。",
      "The lesson of {least} is to look up. On your way today, see what's above the ground floor, and you won't know your own street.",
    ],
    [
      "{most}把日子排满了，{least}没处发芽。每个月留一个空着的晚上，不许提前想好做什么。",
      "{most} has filled every bed, and {least} has nowhere to sprout. Keep one evening a month empty, and don't decide beforehand what it's for.",
    ],
    [
      "补{least}，可以从问“然后呢”开始。别人讲新鲜事，你多问一句，自己也会跟着长一截。",
      "You can make up for {least} with two words: “What then?” Ask them when somebody tells you something new, and you'll grow a little along with the story.",
    ],
    [
      "{least}轻的人，很少把没做好的东西拿出来。找一位嘴软的朋友，给他看看你的草稿。",
      "With so little {least}, you hide whatever isn't finished. Find a kind friend, and show them a draft.",
    ],
    [
      "你认识的树大概不到十种，这就是{least}留给你的作业。一个季节认一种，认到能给别人指。",
      "You can probably name fewer than ten trees, and that's the homework {least} left you. Learn one a season, well enough to point it out.",
    ],
    [
      "{least}稀，你的假期总去同一个地方，住同一间房。今年换一扇窗，别的都照旧。",
      "With {least} so scarce, you spend every vacation in the same room of the same place. Keep all that this year, and change the window.",
    ],
    [
      "{most}教你把事做对，{least}想教你把事做着玩。拿一样你很在行的，故意换只手来。",
      "{most} taught you to do things right, and {least} would like you to play. Take something you're good at, and do it with the other hand.",
    ],
    [
      "给{least}补课，从原谅一次迟到开始。别人正长着，你等他那五分钟，也是在浇水。",
      "Study {least} by forgiving one late arrival. People are still growing, and waiting five minutes is a way of watering them.",
    ],
    [
      "你少的是{least}，所以怕被问“你的梦想是什么”。换个小一点的问法：这个月想会什么？",
      "What you have little of is {least}, and “What's your dream?” makes you nervous. Ask something smaller: What would you like to be able to do by the end of the month?",
    ],
    [
      "{least}像院子里没人管的一角。随便撒一把种子进去，别查是什么，夏天再看。",
      "{least} is the corner of the yard that nobody tends. Throw in a handful of seeds without reading the packet, and look again in summer.",
    ],
  ],
  fire: [
    [
      "{most}说得响，{least}说得轻，你做好了事，常忘了让人知道。学着说一句“这个是我做的”，说完别急着补“没什么”。",
      "{most} speaks up in your chart and {least} whispers, so you forget to let people know what you've done. Practice “I made this,” and don't add “It's nothing.”",
    ],
    [
      "{least}少，热闹对你是件费电的事。挑一种你受得了的热闹，比如四个人的晚饭，把它学会。",
      "With so little {least}, crowds run down your battery. Pick one kind you can stand, such as dinner for four, and get good at it.",
    ],
    [
      "缺的是{least}，也就是当场高兴。收到礼物先别想着回礼，先笑。",
      "What's short is {least}, being happy on the spot. When you get a present, don't plan the thank-you gift. Smile first.",
    ],
    [
      "{least}排在末尾，你的喜欢常常隔天才到嘴边。当天说，对方会记一辈子。",
      "{least} comes last, so your “I love it” arrives the next day. Say it the same evening, and they'll remember.",
    ],
    [
      "{least}少的人拍照爱站边上。下一次站到中间去，不用摆姿势，站着就行。",
      "People with little {least} stand at the edge of photos. Next time, stand in the middle. You needn't pose.",
    ],
    [
      "{most}厚，{least}薄，你夸别人常夸在心里。挑一句，让它出声，对方的表情就是你的课本。",
      "{most} is thick in your chart and {least} is thin, and most of your compliments stay in your head. Let one of them out. The other person's face is the textbook.",
    ],
    [
      "{least}这一课，教的是先开口。电梯里说一句“今天真冷”，就算及格。",
      "The lesson of {least} is to speak first. “Cold today,” in an elevator, is a passing grade.",
    ],
    [
      "{most}替你把声音压低了，{least}想唱一句也不好意思。关上车窗，唱完整首。",
      "{most} keeps your voice down, and {least} is too shy to sing. Roll up the car windows, and do the whole song.",
    ],
    [
      "补{least}，可以从穿一件显眼的开始。别人看你的时候，你会发现那一眼多半是暖的。",
      "You can make up for {least} with one bright piece of clothing. People will look, and most of those looks are warm.",
    ],
    [
      "{least}轻的人庆祝起来很省，一件事做成了，紧接着做下一件。下回中间插一块蛋糕。",
      "With so little {least}, you don't celebrate. You finish one thing and start the next. Put a piece of cake in between.",
    ],
    [
      "大笑这件事，{least}没有教你，要自己找老师。挑一个最会讲笑话的朋友，坐到他对面。",
      "{least} never taught you to laugh out loud, so find a teacher. Sit across from the funniest person you know.",
    ],
    [
      "{least}稀，你拍照总拍别人。把手机递出去一次，请人拍你，笑到他说好为止。",
      "With {least} so scarce, you take all the pictures and are in none. Hand over the phone, and keep smiling until they say it's done.",
    ],
    [
      "{most}教你把话想清楚再说，{least}想教你先笑再想。下一个冷笑话，别分析，笑完它。",
      "{most} taught you to think before you speak, and {least} would like you to laugh before you think. Don't analyze the next bad joke.",
    ],
    [
      "给{least}补课，从敲一扇门开始。带一盘吃的去邻居家，站着说五分钟，就可以回来。",
      "Study {least} by knocking on a door. Take a plate of something to a neighbor, talk for five minutes, and go home.",
    ],
    [
      "你少的是{least}，生日常常悄悄过掉。今年插一根蜡烛，请一个人看你吹。",
      "What you have little of is {least}, and your birthdays slip by. Light one candle this year, and ask one person to watch you blow it out.",
    ],
    [
      "{least}像冬天的引擎，要多打两次才着。约人的消息，第一条没回，再发一条就是了。",
      "{least} is like an engine in winter and takes a second try. If your invitation gets no answer, send another.",
    ],
  ],
  earth: [
    [
      "{most}说得响，{least}说得轻，你的日子容易飘。学一样要等它发、等它晾的手艺，比如做面包，它会教你站稳。",
      "{most} speaks up in your chart and {least} whispers, so your days tend to float. Learn a craft that makes you wait, such as baking bread. It'll keep your feet on the floor.",
    ],
    [
      "{least}少，你搬过的家、换过的号码比别人多。把一件小事固定下来，哪怕只是周三的早饭。",
      "With so little {least}, you've had more addresses than most. Pin down one small thing, even if it's only Wednesday's breakfast.",
    ],
    [
      "缺的是{least}，也就是留下来。散场以后，试着多待十分钟，帮忙收椅子的人，常聊得最久。",
      "What's short is {least}, the art of staying. Hang around ten minutes after the party. The best talk happens while stacking chairs.",
    ],
    [
      "{least}排在末尾，你做完的事少了一个“收好”。学会归档，像学一门外语那样学。",
      "{least} comes last, so what you finish never quite gets put away. Learn filing the way you'd learn a language.",
    ],
    [
      "{least}少的人，箱子比柜子好找。学一学怎么住下来：在墙上钉一颗钉子，挂一样只属于这间屋的东西。",
      "People with little {least} can always find a suitcase and never a shelf. Learn to settle: put one nail in the wall, and hang something that belongs to this room only.",
    ],
    [
      "{most}厚，{least}薄，你的东西常换地方，人也是。给自己认一张固定的桌子，坐到店员不用问你喝什么。",
      "{most} is thick in your chart and {least} is thin, and your things keep moving, as do you. Adopt one table somewhere, and sit there until they stop asking what you'll have.",
    ],
    [
      "{least}这一课，教的是重复。把同一道菜连做五个星期天，第五回你会尝出前四回的自己。",
      "The lesson of {least} is doing it again. Cook one dish five Sundays in a row, and the fifth will taste of the other four.",
    ],
    [
      "{most}总在催，{least}蹲在路边系鞋带。哪天你也蹲一会儿，看看蚂蚁搬的是什么。",
      "{most} is always in a hurry, and {least} is crouching to tie its shoe. Crouch down, too, one day, and see what the ants are carrying.",
    ],
    [
      "补{least}，可以从记住邻居的名字开始。叫得出三个，你住的地方就有了地基。",
      "You can make up for {least} by learning your neighbors' names. With three of them, the place has a foundation.",
    ],
    [
      "{least}轻的人，吃饭常常站着、走着、看着屏幕。一天里有一顿，坐下，只吃饭。",
      "With so little {least}, you eat standing up, walking, or in front of a screen. Sit down for one meal a day, and only eat.",
    ],
    [
      "借出去的书还回来了吗，{least}从不追问。学着列一张单子，东西和人情，都会重一点。",
      "Did that book ever come back? {least} never asks. Start a list, and your things will weigh a little more.",
    ],
    [
      "{least}稀，你的钥匙一天要找三回。在门边钉个钩子，这一课就上了一半。",
      "With {least} so scarce, you look for your keys three times a day. Put a hook by the door, and that's half the lesson.",
    ],
    [
      "{most}教你往前看，{least}想教你低头看看脚下。站着不动一分钟，数数有几种声音。",
      "{most} taught you to look ahead, and {least} would like you to see where you're standing. Stay there for a minute, and count the sounds.",
    ],
    [
      "给{least}补课，从养一样东西开始，别养会跑的。一盆葱剪三茬，你就毕业了。",
      "Study {least} by keeping something alive that can't run away. Cut your scallions three times, and you've graduated.",
    ],
    [
      "你少的是{least}，承诺说得快，也化得快。今天只答应一件，写在手背上，洗手前做完。",
      "What you have little of is {least}, and your promises melt. Make only one today, write it on your hand, and keep it before you wash.",
    ],
    [
      "{least}像一张没放稳的桌子，垫张纸就好了。你的那张纸，是每天同一个钟点吃晚饭。",
      "{least} is like a table that wobbles until somebody folds a piece of paper. Yours is dinner at the same time every day.",
    ],
  ],
  metal: [
    [
      "{most}说得响，{least}说得轻，“不”字你说得太软，人家听成了“也行”。对着镜子练三遍，先从推销电话用起。",
      "{most} speaks up in your chart and {least} whispers, so your “no” is so soft that people hear “maybe.” Practice in the mirror, and try it on telemarketers first.",
    ],
    [
      "{least}少，你舍不得删：照片，草稿，没穿过的鞋。学一学怎么选，留下的会更亮。",
      "With so little {least}, you can't delete things: photos, drafts, shoes you never wore. Learn to choose, and whatever stays will shine.",
    ],
    [
      "缺的是{least}，也就是收尾。把最后那百分之五单独当一门课来学，它值。",
      "What's short is {least}, the art of finishing. Treat the last five percent as a subject of its own. It's worth it.",
    ],
    [
      "{least}排在末尾，你讲事情爱从头讲起。试着先说最后一句，听的人会眼睛一亮。",
      "{least} comes last, so you tell everything from the beginning. Try starting with the last sentence and watch people's eyes.",
    ],
    [
      "{least}少的人，讲话爱用“大概”“可能”“也许”。今天挑一句，把这三个词都拿掉，听听自己的声音。",
      "People with little {least} say “sort of,” “maybe,” and “I guess.” Take all three out of one sentence today, and hear what you sound like.",
    ],
    [
      "{most}厚，{least}薄，你说“快好了”的时候，离好还有一阵。下回改说一个日子，说出口，它就真了一半。",
      "{most} is thick in your chart and {least} is thin, and when you say “almost done,” it isn't. Name a date next time. Said aloud, it's half true already.",
    ],
    [
      "{least}这一课，教的是关门。会开到点就起身，话说到头就停，门轻轻带上就行。",
      "The lesson of {least} is closing doors. When the hour's up, stand, and when it's said, stop. A gentle click will do.",
    ],
    [
      "{most}什么都想要，{least}替你挑，可惜它声音小。去餐馆只看一页菜单，练的就是这个。",
      "{most} wants everything, and {least}, which would choose for you, is hard to hear. Read only one page of the menu, for practice.",
    ],
    [
      "补{least}，可以从磨一把刀开始。刀快了，切菜会慢下来，你也会。",
      "You can make up for {least} by sharpening a knife. With a good edge, you cut more calmly, and you're calmer, too.",
    ],
    [
      "{least}轻的人，别人占了便宜，要到晚上才想明白。下一次当场先说“等等，我算一下”。",
      "With so little {least}, you only see at night that somebody got the better of you. Next time, say, “Wait, let me think,” while they're still there.",
    ],
    [
      "你夸人一长串，批评人一个字也没有，这是{least}没来上课。试着说一句准的，不加糖，也不加盐。",
      "You praise at length and never criticize, because {least} skipped that class. Try one exact sentence, without sugar and without salt.",
    ],
    [
      "{least}稀，你的行李总是最重的。下次出门，装好以后，拿掉三样，拉链会谢你。",
      "With {least} so scarce, yours is always the heaviest bag. Pack it, and take out three things, and the zipper will thank you.",
    ],
    [
      "{most}教你什么都留一手，{least}想教你痛快一回。把一件旧事今天了结，连回头看都省了。",
      "{most} taught you to keep your options, and {least} would like you to be done with one. Settle something old today, and don't look back at it.",
    ],
    [
      "给{least}补课，从说出价钱开始。别人问你要多少，先说数字，再闭上嘴，数到五。",
      "Study {least} by naming your price. When somebody asks, say the figure, close your mouth, and count to five.",
    ],
    [
      "你少的是{least}，所以同一个闹钟要响四遍。今晚只设一个，放到要走三步才够得着的地方。",
      "What you have little of is {least}, and so your alarm goes off four times. Set one tonight, three steps from the bed.",
    ],
    [
      "{least}像一把没开刃的剪子，剪得动，只是费劲。先从剪掉一个每周都不想去的约开始磨。",
      "{least} is a dull pair of scissors, which cuts if you work at it. Sharpen it on the one weekly appointment you never want to keep.",
    ],
  ],
  water: [
    [
      "{most}说得响，{least}说得轻，你不大会闲着。学一样没有成绩的事，比如看云，一开始会有点痒。",
      "{most} speaks up in your chart and {least} whispers, so you aren't good at being idle. Study something without grades, such as clouds. It itches at first.",
    ],
    [
      "{least}少，你问路会先自己绕三圈。学着早一点问，陌生人比你想的乐意说话。",
      "With so little {least}, you go around the block three times before you ask the way. Ask sooner. Strangers like it more than you'd think.",
    ],
    [
      "缺的是{least}，也就是随它去。哪天计划被打乱了，就当是上了一堂免费的课。",
      "What's short is {least}, the art of letting it run. When a plan falls apart, count it as a free lesson.",
    ],
    [
      "{least}排在末尾，你的感受常比事情晚到两天。写日记是条近路，三行就行。",
      "{least} comes last, so your feelings arrive two days after the event. A diary is a shortcut, and three lines will do.",
    ],
    [
      "{least}少的人，答案来得快，问题走得也快。学着在一个问题旁边多坐一会儿，它后面常常还站着一个。",
      "With little {least}, answers come fast, and the question's gone. Learn to sit beside one for a while. There's often another standing behind it.",
    ],
    [
      "{most}厚，{least}薄，你休息也要有个名目。试一次没有名目的：躺下，不读，不听，不算。",
      "{most} is thick in your chart and {least} is thin, and you need a reason to rest. Try it once without: lie down, and don't read, listen, or plan.",
    ],
    [
      "{least}这一课，教的是绕路。回家试试最远的那条，看看多出来的二十分钟里有什么。",
      "The lesson of {least} is the detour. Go home by the longest way, and see what's in the extra twenty minutes.",
    ],
    [
      "{most}把话说满了，{least}没地方流。聊天时留一个空，数到三，对方会把真正的那句放进来。",
      "{most} fills up every conversation, and {least} has no room to run. Leave a gap, count to three, and the other person will put the real sentence there.",
    ],
    [
      "补{least}，可以从承认“我不知道”开始。说完以后坐着别动，答案常会自己漂过来。",
      "You can make up for {least} with “I don't know.” Say it, stay in your chair, and the answer often drifts over.",
    ],
    [
      "{least}轻的人，很少把一个梦讲给人听。明天早上讲一个，讲得乱也没关系。",
      "With so little {least}, you never tell your dreams. Tell one tomorrow at breakfast, however muddled.",
    ],
    [
      "计划写得太密，{least}就渗不进去。下一趟出门，只订去的票和头一晚的床。",
      "Where plans are packed this tight, {least} can't seep in. On your next trip, book the way there and the first night, and leave the rest.",
    ],
    [
      "{least}稀，你吵完架当晚就要个结果。放它过一夜，水清了，底下的石头自己会露出来。",
      "With {least} so scarce, you want a fight settled by bedtime. Leave it overnight, and when the water clears, you'll see the stones.",
    ],
    [
      "{most}教你把手握紧，{least}想教你把手张开。试着弄丢一样小东西，不去找。",
      "{most} taught you to hold tight, and {least} would like you to open your hand. Lose something small, and don't go looking.",
    ],
    [
      "给{least}补课，从听不懂的音乐开始。坐满一首，不问好不好听，只看它带你去了哪儿。",
      "Study {least} with music you don't understand. Sit through one piece, and don't ask if it's good, only where it took you.",
    ],
    [
      "你少的是{least}，改个座位都要想半天。今天吃饭换到桌子对面，看看那边的墙上有什么。",
      "What you have little of is {least}, and even a different chair takes some thought. Sit on the other side of the table today, and see what's on that wall.",
    ],
    [
      "{least}像杯子里最后一口，你总急着倒掉。谈话快完的时候多坐两分钟，好话常在杯底。",
      "{least} is the last sip in the cup, which you tend to pour away. Stay two minutes after the talk is over, because that's where the best of it is.",
    ],
  ],
};

/**
 * Lead-ins for a sentence from the mistakes below, with no closing punctuation because sayOf is
 * given both halves. They know nothing of the strength level: five lead-ins and eight sentences a
 * level make 40 pairings for each, and all of them have to read well. That's why a lead-in speaks
 * of {stem} in general and leaves “you” and the actual habit to the second half. Two English ones
 * begin with “And”, which works since a sentence from doors comes first in the same group. The
 * first Chinese one has {stem} twice, so filling in only the first match would leave a raw
 * placeholder.
 */
const stumbles: readonly Pair[] = [
  ["考试和出错，{stem}有{stem}的办法", "{stem} has its own way with tests and mistakes"],
  ["学的路上摔一跤，{stem}是这样爬起来的", "And this is how {stem} gets up after a fall"],
  ["在教室里认出{stem}，不难", "It's easy to spot {stem} in a classroom"],
  ["同桌最清楚{stem}是怎么学的", "Whoever sat next to {stem} knows how it studies"],
  ["还有一样，只有教过{stem}的老师知道", "And here's something that only the teachers of {stem} know"],
];

/** Tests and mistakes. */
const mistakes: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    [
      "考砸了你会先怪题目，睡一觉，再自己把卷子翻出来，后面这一步才是你的本事。",
      "When you fail a test, you blame the questions, sleep on it, and then get out the paper and go over it, which is your real talent.",
    ],
    [
      "你不怕错，怕的是别人先发现，那就自己先讲出来，笑声会替你解围。",
      "You don't mind mistakes, only others finding them first, so tell the story yourself and let the laughter cover you.",
    ],
    [
      "同一个坑你可能跳两回，因为头一回你觉得是坑不对。",
      "You may fall into the same hole twice, since you were sure the first time that the hole was wrong.",
    ],
    [
      "你学得快，也就容易跳过第二章，后来卡住的地方，十有八九在那里。",
      "You're quick, so you skip chapter two, which is where the answer is whenever you get stuck later.",
    ],
    [
      "你最不爱听“我早说过”，所以宁可自己再试一遍，试到第三遍，它真的成了。",
      "You hate hearing “I told you so,” so you try again on your own, and the third time, it works.",
    ],
    [
      "你会把错的那版也留着，嘴上说是备份，其实是舍不得认输。",
      "You keep the version that failed and call it a backup, though it's really a refusal to lose.",
    ],
    [
      "老师讲到一半你已经动手了，做对了省半小时，做错了，你会说这样印象深。",
      "You've started before the teacher is done, which saves half an hour if you're right, and if you're wrong, you say it sticks better that way.",
    ],
    [
      "你和题较上劲，能忘了吃饭，解开以后，第一件事是找人讲一遍。",
      "A hard problem can make you forget dinner, and once it's solved, you have to tell somebody how.",
    ],
  ],
  balanced: [
    [
      "你考试的发挥和平时差不多，这在考场上是少见的好处。",
      "You do about as well on the test as you did at home, which is rarer than you'd think.",
    ],
    [
      "两种解法你都会，时间就花在了挑哪一种上；抛个硬币，抛的时候你就知道了。",
      "You know two ways to solve it and lose time choosing, so flip a coin, and while it's in the air, you'll know.",
    ],
    [
      "错了你认得爽快，改得也快，只是偶尔把对的也一起改了。",
      "You admit a mistake quickly and fix it quickly, and now and then you fix something that was right.",
    ],
    [
      "你请教人的样子很自然，所以高手都愿意多教你一手。",
      "You ask for help so naturally that experts throw in an extra trick.",
    ],
    [
      "你考完不爱对答案，题已经交了，不如去吃饭，这份洒脱别人学不来。",
      "After an exam, you don't compare answers, because it's handed in and there's lunch.",
    ],
    [
      "你学东西很少掉队，也很少冲在前面，老师常常到了期末，才发现你什么都会。",
      "You never fall behind and never rush ahead, so it isn't until June that the teacher finds out you know everything.",
    ],
    [
      "你的笔记借出去，回来时总多了几行别人的字，你也不擦，说这样更全。",
      "When you lend out your notes, they come back with lines in other people's handwriting, which you leave in.",
    ],
    [
      "题目太容易，你反而会看三遍，怀疑哪里藏着一个坑。",
      "When the question is too easy, you read it three times, looking for the trap.",
    ],
  ],
  weak: [
    [
      "考前那晚你最怕安静，给朋友讲一遍重点，比再看一遍管用。",
      "The night before an exam, you dread the silence, and explaining the main points to a friend beats reading them again.",
    ],
    [
      "一个红叉你能记很久，在旁边用铅笔写上“后来会了”，它就不疼了。",
      "You remember a red mark for a long time, until you write “learned it since” next to it in pencil.",
    ],
    [
      "好老师对你的作用，比对别人大一倍，坏老师也是，所以挑老师，要比挑课认真。",
      "A good teacher does twice as much for you as for others, and so does a bad one, so choose the teacher before the class.",
    ],
    [
      "你以为大家都会，只有你不会，问一圈就知道，他们也在等人先问。",
      "You think everyone gets it except you, when in fact they're all waiting for somebody to ask.",
    ],
    [
      "一样东西你看别人做三遍，就记住了手势，自己动手时，记得请旁边的人别出声。",
      "You watch someone do it three times and have the moves, and when it's your turn, you'd like people not to talk.",
    ],
    [
      "你交卷前总要再看一遍名字写了没有，多半写了，而且写得很好看。",
      "Before you hand it in, you check that your name's on it, and it is, in very nice handwriting.",
    ],
    [
      "有人站在背后看，你连自己的电话号码都会写错，请他走开，你就又是高手了。",
      "With somebody looking over your shoulder, you'd misspell your own name, and once they leave, you're brilliant again.",
    ],
    [
      "你答对了也会小声补一句“不确定”，下回把这三个字咽下去，看看天会不会塌。",
      "Even when you're right, you add “I'm not sure.” Swallow it next time, and see if the sky falls.",
    ],
  ],
};

/**
 * Last words of the chapter, unkeyed, so they fit any element or level. Each pair uses either
 * {birthYear} or {birthday}, the same one in both languages. The year has to be a bare number, as
 * Chinese adds 年 itself: 1990 gives “1990年生的人”, and English reads “born in 1990”. The birthday
 * stands in the middle of a sentence and once right after “next”, so it should be a plain day with
 * no article or “next” of its own: “March 5” gives “next March 5”. A pair comes straight after the
 * text about the hour pillar, so it mustn't lean on what was said before.
 */
const endings: readonly Pair[] = [
  [
    "{birthYear}年生的人，今晚也可以从第一页开始。",
    "Somebody born in {birthYear} can still start tonight, with page one.",
  ],
  [
    "书架上留一格空的，写上下一个{birthday}。",
    "Keep one space on your shelf empty, and label it “next {birthday}.”",
  ],
  [
    "下一样学什么，你心里已经有数了，就是刚才想到的那个，学到{birthday}看看。",
    "What to learn next is the thing that just crossed your mind, so try it until {birthday}.",
  ],
  [
    "忘了也不要紧，从{birthYear}年用到今天的这双手记得住。",
    "It's all right to forget, because these hands have been yours since {birthYear}, and they remember.",
  ],
  [
    "从{birthYear}年算起，你学会的东西早就数不清了，再添一样，不难。",
    "Nobody could count what you've learned since {birthYear}, so one more thing won't be hard.",
  ],
  [
    "{birthYear}年生的你，学会过走路，那是最难的一门，别的都是选修。",
    "You learned to walk soon after {birthYear}, which was the hardest course, and all the others are electives.",
  ],
  [
    "给{birthday}的自己订一份礼物：一本看不太懂的书。",
    "Order a present for yourself for {birthday}: a book that's a little too hard.",
  ],
  [
    "学到一半停了的那样，不用从头来，{birthYear}年的人，底子还在。",
    "Whatever you dropped halfway needn't start over, since somebody from {birthYear} still has the basics.",
  ],
  [
    "老师换了好几位，{birthYear}年起一直坐在教室里的，是你的好奇。",
    "The teachers have changed, and what's been in the classroom since {birthYear} is your curiosity.",
  ],
];

/**
 * Turns a Reader into the chapter by choosing pools, while the choice of a line within a pool is
 * left to the Reader's functions. With study “in”, element “wood” and level “weak”, the summary
 * draws on scenes.in, and the first group on doors.wood and mistakes.weak. say takes one pool;
 * sayOf takes two, the lead-in first and what follows it second. Each call passes a label of its
 * own, such as “study door” or “late lesson”, and no two here are alike. The functions are
 * destructured and called bare, so they can't depend on `this` being the Reader.
 */
export function learning({
  study,
  element,
  gift,
  least,
  level,
  say,
  sayOf,
  sayRoom,
  pillars,
}: Reader): Chapter {
  // The calls run in the order written, summary first and then detail from top to bottom. The
  // heading has a group to itself because Markdown takes everything on that line into the title;
  // the lesson and the closing group then fall under it. least goes through lineOf, where the
  // other keys are plain indexes. Nothing passes {most}, {scholar} or the gift's count along here,
  // so the Reader has to know them already. The gift's count needs two forms: Chinese puts its own
  // 回 or 个 after {giftCount}, while {giftTimes} must be a whole phrase, “once” or “three times”,
  // to fit “appears {giftTimes}”.
  return {
    summary: sayOf(students, scenes[study], "study scene"),
    detail: [
      [say(doors[element], "study door"), sayOf(stumbles, mistakes[level], "mistake")],
      [say(gifts[gift], "gift"), say(stars, "scholar")],
      [`## ${say(lateHeadings, "late heading")}`],
      [say(lineOf(lateLessons, least), "late lesson")],
      [sayRoom("later", pillars.hour), say(endings, "learning end")],
    ],
  };
}
