/*
 * Builds the chapter on family: the childhood home, the elders, people of one's own age, helpers,
 * and those who come after. Nearly all of it is tables of sentence pairs, Chinese first and
 * English second, and each pair must carry the same meaning and slots that both languages can
 * fill. `family` takes the reader's traits, uses them as keys to pick one pool from each table,
 * and passes the pools to the reader's own `say` functions, which return the text. The tables hold
 * no logic, so a sentence can be added to a pool without touching the code. A new slot, however,
 * needs a key of the same name among the words made for the lines.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import { type Chapter, lineOf, type Reader } from "./reader";

// Where one comes from, who is like a brother or sister, who helps, and who comes after.

/** The house of the year branch, as one remembers a house. */
const houses: Record<string, readonly Pair[]> = {
  子: [
    [
      "老屋的夜里总有一点响动，有人起来给你掖被子，你装睡。",
      "An old house that creaks at night. Somebody gets up to tuck you in, and you pretend to be asleep.",
    ],
    [
      "冬天的门帘一掀，热气扑脸，有人问你冷不冷。",
      "A door opens in winter, warm air in your face, and someone asks if you're cold.",
    ],
    [
      "灶台边烤着橘子皮，满屋子的香，作业写到一半，有人往你手心塞了一瓣。",
      "Orange peel drying on the stove, the whole house smelling of it, and somebody puts a slice in your hand while you do homework.",
    ],
    [
      "后半夜的火车声，从很远的地方过来，一家人在梦里都翻了个身。",
      "A train in the small hours, a long way off, and the whole family turning over in its sleep.",
    ],
    [
      "年夜饭最后一道菜总要等很久，等的时候，大人轮着讲你小时候的笑话。",
      "The last dish of the holiday dinner always took forever, and meanwhile, they told stories about you as a baby.",
    ],
  ],
  丑: [
    [
      "院角堆着柴，屋里的话不多，饭总是热的。",
      "Firewood stacked in the corner of a yard. Few words in that house, and the food was always hot.",
    ],
    [
      "一张旧木床，换过腿，换过板，一家人还叫它新床。",
      "An old bed that has had new legs and new boards, and the family still calls it the new bed.",
    ],
    [
      "冬天的窗子糊了纸，光是黄的，谁在纸上戳过一个洞，到现在没人承认。",
      "Frost on the inside of the window and a hole that somebody breathed into it. To this day, nobody admits whose it was.",
    ],
    [
      "大人在院里修车，扳手递错了三回，你就都认全了。",
      "Someone fixing a car in the yard. You handed over the wrong wrench three times, and then you knew them all.",
    ],
    [
      "麻袋堆成的小山，你在上面当过国王，下来时裤子上全是谷壳。",
      "A hill of grain sacks where you were king, and came down covered in chaff.",
    ],
  ],
  寅: [
    [
      "天刚亮，门口已经有人在系鞋带，喊你快一点。",
      "Barely light out, and someone at the door is tying their shoes and telling you to hurry.",
    ],
    [
      "墙上一道一道的铅笔印，是谁哪年长到了哪里。",
      "Pencil marks on a door frame, showing who was how tall in which year.",
    ],
    [
      "院墙外头的树，伸进来一枝，果子算谁家的，两家笑着争了好多年。",
      "A branch from next door hanging over the wall, and two families arguing cheerfully for years about whose fruit it was.",
    ],
    [
      "书包挂在门把手上，一拉门它就掉，全家天天早上都要听这一声。",
      "A schoolbag on the doorknob that fell down whenever the door opened. It was the sound of every morning.",
    ],
    [
      "清早有人在院里劈柴，一下，一下，你在被窝里跟着数。",
      "Somebody splitting wood early in the morning, and you under the covers, counting the strokes.",
    ],
  ],
  卯: [
    [
      "窗台上的蒜苗剪了又长，谁路过都顺手浇一下。",
      "Scallions on a windowsill, cut and grown back, watered by whoever walks past.",
    ],
    [
      "晾衣绳底下钻来钻去的下午，床单有太阳的味道。",
      "An afternoon of running under the clothesline, and sheets that smell of sun.",
    ],
    [
      "阳台上养过一只兔子，名字起了三个，它一个也不理。",
      "There was a rabbit on the balcony with three names, and it answered to none of them.",
    ],
    [
      "春天晒被子，你躲在两层棉花中间，听见有人到处找你。",
      "Blankets airing in spring, and you between two of them, listening to somebody look for you.",
    ],
    [
      "门框上别着一枝柳条，谁进门都低一低头，你是不用低的那个。",
      "A branch hung so low over the door that everybody ducked, except for you.",
    ],
  ],
  辰: [
    [
      "雨天的堂屋摆着接雨的盆，叮叮当当，大人说这是下钱。",
      "A rainy day and pots on the floor to catch the drips. The grown-ups said it was raining pennies.",
    ],
    [
      "柜子顶上那只不许碰的箱子，你后来终于看过里面。",
      "A box on top of the wardrobe that no one was allowed to touch. Years later, you did get to look.",
    ],
    [
      "楼梯拐角堆着旧报纸，你在那里认了头一批字，有一半是卖家具的。",
      "Old newspapers on the landing, from which you learned your first words, half of them about furniture.",
    ],
    [
      "河水涨上来的那年，家里人把桌子架在桌子上，你坐在最高处吃饭。",
      "The year the river came up, they put one table on top of another, and you had dinner up there.",
    ],
    [
      "家里有个抽屉装满了说不出用处的零件，你在里面找到过一整个下午。",
      "A drawer full of parts that fit nothing, in which you once found a whole afternoon.",
    ],
  ],
  巳: [
    [
      "快开饭了，厨房里三个人同时在说话，都说自己的做法对。",
      "Almost dinnertime. Three people are talking in the kitchen, and each has the only right way to make it.",
    ],
    [
      "门口晒着一排鞋，数一数，就知道今天谁在家。",
      "A row of shoes drying by the door. Count them, and you know who's home.",
    ],
    [
      "墙上的挂历撕下来包书，每本课本都有半个风景。",
      "Last year's calendar made covers for your schoolbooks, and every one of them had half a landscape on it.",
    ],
    [
      "炉子上的水壶一叫，三个屋子里都有人答应“来了”，谁也没动。",
      "The kettle whistled, someone in each of three rooms shouted, “Coming!” and nobody moved.",
    ],
    [
      "饭桌上方的灯绳系着一颗扣子，只有你够不着，后来你也够着了。",
      "The lamp over the table had a button on its cord that only you couldn't reach, until one day you could.",
    ],
  ],
  午: [
    [
      "夏天的院子搬出竹床，大人摇着扇子，讲的故事每年多一点。",
      "Summer nights on the porch, somebody fanning, and a story that gets longer every year.",
    ],
    [
      "电话一响，全家抢着接，最后喊的是你的小名。",
      "The phone rings, everyone runs for it, and in the end they call you by your childhood name.",
    ],
    [
      "夏天的中午，全家分一只西瓜，最中间那一勺，转了一圈又回到你面前。",
      "A summer noon and one watermelon, and the spoonful from the very middle went around the table and came back to you.",
    ],
    [
      "屋顶上看得见放烟花，梯子只有一架，年年都是你先上。",
      "You could see the fireworks from the roof. There was one ladder, and every year you went up first.",
    ],
    [
      "午后的门帘一晃一晃，有人在门外喊卖冰棍，你已经攥着硬币跑到了街上。",
      "The ice cream man calling outside, and you in the street before the door had stopped swinging.",
    ],
  ],
  未: [
    [
      "午睡的时候，屋里只有钟在走，谁轻手轻脚地关了门。",
      "Nap time, and nothing moving but the clock. Somebody closes the door very gently.",
    ],
    [
      "果盘里最好的那个总留着，说是等人来，其实是等你。",
      "The best piece of fruit in the bowl is being saved for company. The company is you.",
    ],
    [
      "门槛磨出一个坑，刚好放得下你的小板凳。",
      "A doorstep worn hollow in the middle, just where your little stool would stand.",
    ],
    [
      "柜子里的糖锁着，钥匙在谁身上，全家只有你装作不知道。",
      "The candy was locked up, and you were the one who pretended not to know who had the key.",
    ],
    [
      "外面下着雨，屋里在择菜，你的任务是把坏叶子喂给兔子。",
      "Rain outside, vegetables being cleaned indoors, and your job was to take the bad leaves to the rabbit.",
    ],
  ],
  申: [
    [
      "家里总有人刚出门，或者正要回来，桌上留着字条。",
      "Someone in that house is always just leaving or about to come home. There's a note on the table.",
    ],
    [
      "抽屉里有一把旧锁，钥匙早丢了，没人舍得扔。",
      "A drawer with an old lock in it. The key is long gone, and nobody will throw it out.",
    ],
    [
      "家里的收音机要拍一下才响，拍哪儿，只有两个人知道，你是一个。",
      "A radio that only worked if you hit it in the right place. Two people knew where, and you were one of them.",
    ],
    [
      "搬家的卡车停在门口，你抱着一盆花坐在最前面，说是你来带路。",
      "A moving truck by the door, and you in the front seat with a plant on your lap, showing the way.",
    ],
    [
      "墙上有张旧世界地图，缺了一个角，你一直以为那里没有国家。",
      "An old map of the world with a corner missing, where for years you thought there were no countries.",
    ],
  ],
  酉: [
    [
      "傍晚的镜子前，有人替你把衣领翻好，说这样才精神。",
      "A mirror at the end of the day, and someone turning your collar down. “There. That's better.”",
    ],
    [
      "过节才拿出来的那套碗，你端的时候，全家都看着你。",
      "The good dishes, for holidays only. When it was your turn to carry them, the whole family watched.",
    ],
    [
      "冬至那天，全家围着案板包东西，你捏的那只歪的，总能被你自己吃到。",
      "Everyone around the table folding dumplings. Yours was the crooked one, and somehow it always ended up on your own plate.",
    ],
    [
      "阳台上的鸡叫得早，邻居来说过一回，第二天提着菜叶子又来了。",
      "A hen that was up before everyone. A neighbor came to complain, and the next day came back with lettuce for her.",
    ],
    [
      "有人对着窗口的光穿针，叫你来，说你眼睛好，你一下就穿过去了。",
      "Somebody holding a needle up to the window, and calling you, because your eyes were good, and you got it through at once.",
    ],
  ],
  戌: [
    [
      "天黑透了，巷口的灯下站着一个人，在等你放学。",
      "It's quite dark, and under the streetlight at the corner, somebody is waiting for you to come home from school.",
    ],
    [
      "门后头挂着旧军大衣，冬夜谁出去，谁就披上它。",
      "An old coat hangs behind the door. Whoever goes out on a winter night puts it on.",
    ],
    [
      "停电的晚上，墙上全是手影，最像狗的那只是你的。",
      "The power was out, the wall was full of shadow animals, and the best dog was yours.",
    ],
    [
      "院门的铁环响两下是家里人，响三下是客人，响个不停的是你。",
      "Two knocks meant family, three meant company, and knocking that didn't stop meant you.",
    ],
    [
      "看门的老狗认得全家的脚步，只有你走路，它连头都不抬，因为太熟。",
      "The old dog got up for everyone's footsteps but yours, which it knew too well.",
    ],
  ],
  亥: [
    [
      "夜里醒来，隔壁还有说话声，低低的，你又睡着了。",
      "You wake at night and hear voices in the next room, low and even. You fall asleep again.",
    ],
    [
      "一口大缸放在屋檐下，接满了雨，照得见你小时候的脸。",
      "A rain barrel under the eaves, full to the brim, and your own small face looking up from it.",
    ],
    [
      "澡盆里的水有点烫，有人一边搓你的背，一边讲水里住着谁。",
      "A tub with the water a bit too hot, and somebody scrubbing your back and telling you who lived in the drain.",
    ],
    [
      "窗户上的雨一道一道，你和谁打过赌，看哪一滴先到底。",
      "Rain on the window, and a bet with somebody on which drop would be first to the bottom.",
    ],
    [
      "夜里的收音机在讲鬼故事，一家人都说不怕，挤在一张床上听完。",
      "A ghost story on the radio, a family that wasn't scared, and all of you in one bed until the end.",
    ],
  ],
};

/**
 * A pool with a single entry, kept as a list because it goes to `sayOf` beside the house lines,
 * like the other lead-ins. It has no closing mark, since it opens the summary and is not a
 * sentence by itself. `{birthYear}` is the calendar year, such as 1990, and comes from the birth
 * record, not from the chart; `birthdayWords` supplies it when year, month and day are all known.
 * The slot `{year}` in the other tables is something else, the name of the year pillar.
 */
const times: readonly Pair[] = [["{birthYear}年前后", "Around {birthYear}"]];

/** `{yearStem}` is the stem of the year and the day stem's `{elder}`. */
const roots: readonly Pair[] = [
  [
    "年柱{year}是你来的地方，上面那个{yearStem}，对你来说是{elder}，说的是长辈给你留下了什么。",
    "The year pillar, {year}, is where you come from, and the {yearStem} on top, your {elder}, tells what the elders left you.",
  ],
  [
    "你的{year}年里，当家的是{yearStem}，旧书叫{elder}。",
    "In your {year} year, the head of the household is {yearStem}, your {elder}.",
  ],
  [
    "翻到最早的一页，写着{year}，{yearStem}在那里等你，它是{elder}。",
    "Turn to the earliest page, which says {year}, and there's {yearStem} waiting for you, your {elder}.",
  ],
  [
    "{year}年的门口站着{yearStem}，也就是你的{elder}，你有几样习惯，是从它那里学来的。",
    "At the door of a {year} year stands {yearStem}, your {elder}, from whom you picked up a few habits.",
  ],
];

/**
 * What the elders left, by the ten god that the year stem is to the day stem. `family` looks it up
 * with `elder`, the same god that `{elder}` names in `roots`, so the sentence that introduces the
 * god and the one that tells its effect agree. If the year stem equals the day stem, for example,
 * the god is 比肩 and the lines are about being treated as an equal. These sentences have no slots
 * and don't name the god, so each must make sense after any line of `roots`. The key type demands
 * an entry for all ten gods, and leaving one out fails the type check.
 */
const legacies: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "你很早就被当成大人商量事情，所以现在遇到谁，都愿意平着说话。",
      "You were asked for your opinion early on, and to this day you talk with everyone eye to eye.",
    ],
    [
      "家里教你的是“自己的事自己做”。请人帮忙这一课，是你后来补的。",
      "What you were taught is “Do it yourself.” Asking for help was a class you took later.",
    ],
    [
      "家里吃饭不分主次，谁饿谁先动筷子，你后来到哪儿都坐不惯“上座”。",
      "At home, whoever was hungry started first, and you've never gotten used to the head of the table.",
    ],
    [
      "你们家没有“替你做主”这回事，你第一次选错，是自己把它改回来的。",
      "Nobody in your family decided things for you. The first time you chose wrong, you were also the one who put it right.",
    ],
    [
      "门后的两把雨伞一样大，谁也不用让谁，你因此一直觉得，平分才叫亲。",
      "The two umbrellas behind the door were the same size. To you, fair shares still mean affection.",
    ],
  ],
  劫财: [
    [
      "饭桌上人多，你学会了夹菜要快，也学会了给晚到的人留一碗。",
      "There were many hands at the table. You learned to be quick, and to save a plate for whoever was late.",
    ],
    [
      "你的东西小时候常被拿去分，所以今天你大方，也护着自己的抽屉。",
      "Your things were often shared around. That made you generous, with one drawer nobody may open.",
    ],
    [
      "小时候最好的玩具总是大家的，你因此学会两件事：修，和藏。",
      "The best toys belonged to everybody, and so you learned two things: how to fix them, and how to hide them.",
    ],
    [
      "你的旧衣服传给过谁，又从谁那里传来，说不清，你到现在也不大分彼此。",
      "Clothes came to you from somebody and went on to somebody else. You still don't care much what belongs to whom.",
    ],
    [
      "一家人打牌，输赢都用瓜子算，你的胆子和笑声，就是在那张桌上练的。",
      "The family played cards for peanuts. That's where you got your nerve and your laugh.",
    ],
  ],
  食神: [
    [
      "长辈留给你的是一张好胃口，还有几道写不下来的菜。",
      "What came down to you is a good appetite, and a few dishes that nobody ever wrote down.",
    ],
    [
      "有人曾经由着你慢慢吃、慢慢长，你待人的耐心就是这么来的。",
      "Somebody once let you take your time, at the table and in general. That's where your patience comes from.",
    ],
    [
      "厨房里有人边做边哼，你不会那首歌的词，可是一着急就会哼起来。",
      "Somebody hummed in the kitchen. You never learned the words, but when you're nervous, you hum it, too.",
    ],
    [
      "有位长辈做什么都不慌，锅糊了也先尝一口，你后来的好脾气，有一半是那口糊饭。",
      "One of your elders never panicked and would taste even a burned dinner first. Half of your good temper comes from that taste.",
    ],
    [
      "院子里的果子熟了，家里先让你挑，你学会的是：好吃的要当天吃。",
      "When the fruit was ripe, you got to choose first. It taught you to eat what's good today.",
    ],
  ],
  伤官: [
    [
      "你小时候爱问“为什么非得这样”，有人嫌烦，有人偷偷笑了。笑的那位，你至今最亲。",
      "As a child, you asked why it had to be that way. Some found it tiresome, and one of them hid a smile. You're still close to that one.",
    ],
    [
      "家里有个人，手巧嘴快，不大守规矩。你照镜子时，偶尔会看见他。",
      "There was somebody in the family with clever hands, a quick tongue, and no respect for rules. Now and then you see them in the mirror.",
    ],
    [
      "你第一次说出那句大实话时，满桌都静了，有一位长辈给你夹了块肉。",
      "The first time you blurted out the truth, the whole table went quiet, and one of your elders gave you an extra piece of chicken.",
    ],
    [
      "家里有人爱改歌词，改得比原来的好笑，你写贺卡的本事，是从那儿来的。",
      "Somebody at home used to change the words to songs. That's where your birthday cards come from.",
    ],
    [
      "你把收音机拆开过，装不回去，挨了顿说，后来全家的东西都归你修。",
      "You once took the radio apart and couldn't put it back. There was a scolding, and then you became the one who fixes things.",
    ],
  ],
  偏财: [
    [
      "你记得有人出门回来，总从口袋里变出点什么。现在空着手上门，你也会不自在。",
      "You remember somebody who came back from trips with something in their pocket. You can't visit empty-handed, either.",
    ],
    [
      "长辈里有一位见过世面，讲的地名你后来真去了几个。",
      "One of your elders had been around. A few of the places in those stories you later went to see.",
    ],
    [
      "家里总有客人，你很小就会倒茶、会插话、会看出谁要走了。",
      "There were always visitors, and quite early you could pour tea, join a conversation, and tell who was about to leave.",
    ],
    [
      "有人带你去赶过集，让你自己讲价，你讲下来一只风车，高兴到今天。",
      "Somebody took you to a fair and let you do the haggling. You won a pinwheel, and you're still pleased.",
    ],
    [
      "家里人出远门，会在地图上按一颗图钉，你后来按的，比他们还多。",
      "When anyone went on a trip, a pin went into the map. By now, you have more pins than they had.",
    ],
  ],
  正财: [
    [
      "家里教你把灯关好，把绳子留着。你笑过他们，现在自己也留着绳子。",
      "You were taught to turn off lights and save string. You used to laugh about it, and now you have a drawer of string.",
    ],
    [
      "有人一年一年，把日子过得不声不响。你后来才明白，那也是本事。",
      "Somebody kept things going year after year without a word about it. It took you a while to see how much skill that was.",
    ],
    [
      "抽屉里有个本子，一页一页记着菜价，你后来也有了自己的本子，记的是别的。",
      "There was a notebook in a drawer with the price of everything. You keep a notebook now, too, about other things.",
    ],
    [
      "全家的鞋，礼拜天一起擦，你到今天一闻见鞋油，就觉得明天有准备了。",
      "All the shoes were polished on Sunday. The smell of shoe polish still makes you feel ready for Monday.",
    ],
    [
      "有人教你把剩饭做成新菜，你后来对付难题，用的也是这个办法。",
      "Somebody taught you to turn leftovers into dinner, and that's how you solve most things.",
    ],
  ],
  偏官: [
    [
      "家里有个人说话像下命令，你早早学会了先站稳，再回嘴。",
      "Someone in the family talked in orders. You learned to stand firm first and talk back second.",
    ],
    [
      "你小时候扛过一件比年纪重的事，后来遇到急的，手反而不抖。",
      "As a child, you carried something heavier than your age. It's why your hands are steady in an emergency.",
    ],
    [
      "你很早就听得懂脚步声：哪种是没事，哪种是要检查作业。",
      "You learned early to read footsteps: which ones meant nothing, and which meant homework.",
    ],
    [
      "家里遇过一回难处，大人照样给你扎好了小辫、系好了扣子，你的镇定是那天学的。",
      "There was a hard time once, and your coat was buttoned as carefully as ever. That's where you learned to keep calm.",
    ],
    [
      "有人考你胆量，让你夜里去关院门，你跑着去，走着回来。",
      "Somebody sent you out in the dark to close the gate. You ran there, and you walked back.",
    ],
  ],
  正官: [
    [
      "“吃饭不许说话”“见人要叫人”，这些你嫌过，现在也这样要求自己。",
      "“Elbows off the table.” “Say hello.” You hated the rules, and here you are, keeping them.",
    ],
    [
      "长辈看重名声，你也因此知道，答应一件事要付多少。",
      "A good name mattered in your family, so you know what it costs to say yes.",
    ],
    [
      "家里的钟快五分钟，全家因此从不迟到，你的表到今天也快五分钟。",
      "The clock at home ran five minutes fast, so nobody was ever late. Your watch still does.",
    ],
    [
      "墙上贴着一张分工表，你的那格是倒垃圾，你倒得很认真，后来管什么都像在管那只桶。",
      "There was a chore list on the wall, and yours was the trash. You took it seriously, and you've run everything that way since.",
    ],
    [
      "长辈写信要打草稿，你站在旁边看，学会了话出口以前，先在心里誊一遍。",
      "One of your elders wrote a draft of every letter. Watching that, you learned to copy out a sentence in your head before you say it.",
    ],
  ],
  偏印: [
    [
      "家里有一个旁人觉得怪的长辈，偏偏和你谈得来。你的几样冷门爱好，头一个点头的是他。",
      "There was one odd relative whom others didn't understand. You did. That's who first approved of your strange hobbies.",
    ],
    [
      "你小时候常一个人待着，靠编故事打发时间。这门手艺一直没丢。",
      "You spent a lot of time alone as a child and made up stories. You never lost the knack.",
    ],
    [
      "有间屋子堆着没人要的东西，你在里面待过许多下午，那是你的头一座图书馆。",
      "There was a room full of things that nobody wanted, where you spent whole afternoons. It was your first library.",
    ],
    [
      "有人跟你讲过许多没头没尾的往事，你一直想补全它们，补着补着，就爱上了琢磨。",
      "Somebody told you stories with the ends missing. You've been filling them in ever since, and it made a thinker of you.",
    ],
    [
      "家里人都睡了，你在被子里开着手电看书，其实他们知道，换过两回电池。",
      "You read under the blanket with a flashlight. They knew. They changed the batteries twice.",
    ],
  ],
  正印: [
    [
      "有人给你念过书，念到自己先睡着。你现在一闻到旧书的味道，还会安静下来。",
      "Somebody read to you until they fell asleep themselves. The smell of old books still calms you down.",
    ],
    [
      "小时候你摔了跤，总有人先问疼不疼。这句话，你后来又问过很多人。",
      "When you fell, somebody asked first if it hurt. You've asked a good many people the same thing since.",
    ],
    [
      "有人把你的画贴了很多年，颜色都褪了也不揭，你做事不怕慢，大概是从那面墙学的。",
      "Somebody kept your drawing on the wall until the colors were gone. Perhaps that's where you learned not to fear taking your time.",
    ],
    [
      "你上学第一天，有人在校门外站了很久，你没回头，可是背上一直是暖的。",
      "On your first day of school, somebody stood outside the gate for a long time. You didn't turn around, and your back stayed warm.",
    ],
    [
      "家里的旧字典，第一页写着三代人的名字，你也写了，写得最歪。",
      "There are three generations of names in the family dictionary. Yours is the crooked one.",
    ],
  ],
};

/** Home and the world outside, by how the branch of the year, `{yearBranch}`, meets that of the month, `{monthBranch}`. */
const thresholds: Record<Reader["threshold"], readonly Pair[]> = {
  clash: [
    [
      "年支{yearBranch}和月支{monthBranch}对着冲，家里一套，外面一套，你从小就会在门口换鞋，也换口气。",
      "The year branch {yearBranch} and the month branch {monthBranch} clash: one set of ways at home and another outside, and at the door you change your shoes and your tone.",
    ],
    [
      "{yearBranch}年生在{monthBranch}月，两个字隔着门喊话，你离家远一点的那几年，和家里人反而最谈得来。",
      "A {yearBranch} year and a {monthBranch} month shout at each other through the door, and you got along best with your family in the years when you lived further away.",
    ],
    [
      "年支{yearBranch}朝东，月支{monthBranch}朝西，你回家讲外面的事，先挑好笑的讲，剩下的等饭后。",
      "The year branch {yearBranch} faces east and the month branch {monthBranch} west, so at home you tell the funny part first and keep the rest for after dinner.",
    ],
    [
      "{yearBranch}年的规矩碰上{monthBranch}月的路，响过几声，响完了，两边各让出半步，刚好够你转身。",
      "The rules of a {yearBranch} year ran into the road of a {monthBranch} month with a bang or two, and since then, each has given way enough for you to turn around.",
    ],
  ],
  combination: [
    [
      "年支{yearBranch}和月支{monthBranch}相合，你在外面认的朋友，带回家就能多摆一双筷子。",
      "The year branch {yearBranch} and the month branch {monthBranch} are a pair, so any friend you bring home gets a place at the table.",
    ],
    [
      "{yearBranch}年生在{monthBranch}月，里外拉着手，家里的事你会拿到外面问，外面的好吃的，你会带回家。",
      "A {yearBranch} year and a {monthBranch} month hold hands: you take questions from home out into the world, and good food from the world back home.",
    ],
    [
      "年支{yearBranch}牵着月支{monthBranch}，你第一份工作，多半是家里谁的一句话引出来的。",
      "The year branch {yearBranch} leads the month branch {monthBranch} by the hand, and your first job probably began with something a relative said.",
    ],
    [
      "{yearBranch}年配着{monthBranch}月，你的单位和你的老家，口味差不多，连笑话都通用。",
      "A {yearBranch} year matches a {monthBranch} month, and your workplace and your hometown laugh at the same jokes.",
    ],
  ],
  harmony: [
    [
      "年支{yearBranch}和月支{monthBranch}是一伙的，你走到哪儿都能找到老乡，聊三句，就聊到了同一条街。",
      "The year branch {yearBranch} and the month branch {monthBranch} belong together, and wherever you go, you meet somebody from the same street.",
    ],
    [
      "{yearBranch}年生在{monthBranch}月，老家和外面唱一个调，你的口音，一高兴就回来了。",
      "A {yearBranch} year and a {monthBranch} month sing in one key, and your old accent comes back as soon as you're happy.",
    ],
    [
      "年支{yearBranch}和月支{monthBranch}搭着伙，你请外人回家，家里人不出十分钟就开始翻你的旧照片。",
      "The year branch {yearBranch} and the month branch {monthBranch} are in league, and when you bring people home, the old photos are out within ten minutes.",
    ],
    [
      "{yearBranch}年的锅，{monthBranch}月的火，你在外头学会的菜，端回家没人嫌，还要加一碗。",
      "A {yearBranch} pot on a {monthBranch} fire: what you learned to cook out there goes over well at home, and people want seconds.",
    ],
  ],
  friction: [
    [
      "年支{yearBranch}和月支{monthBranch}有点磨，长辈的叮嘱到了外面常常不合用，你还是会留着，像留着一把旧钥匙。",
      "The year branch {yearBranch} and the month branch {monthBranch} rub a little: what the elders told you rarely fits out there, and you keep it anyway, like an old key.",
    ],
    [
      "{yearBranch}年生在{monthBranch}月，两个字爱拌嘴，过年回家，头两天最香，第三天就该出门走走。",
      "A {yearBranch} year and a {monthBranch} month like to bicker, and on visits home, the first two days are the best, and on the third it's time for a walk.",
    ],
    [
      "年支{yearBranch}说早睡，月支{monthBranch}说再坐会儿，你夹在中间长大，学会了轻轻关门。",
      "The year branch {yearBranch} says bed, the month branch {monthBranch} says stay, and between the two, you learned to close a door without a sound.",
    ],
    [
      "{yearBranch}年和{monthBranch}月之间隔着一道小坎，进门别急着纠正谁，先把带回来的东西分了。",
      "There's a small step between a {yearBranch} year and a {monthBranch} month, so don't correct anybody on arrival, and hand out what you brought.",
    ],
  ],
  same: [
    [
      "年支和月支都是{yearBranch}，家里什么样，你在外面就什么样，同事见过你家里人，都说难怪。",
      "The year and the month are both {yearBranch}, so you're the same out there as at home, and colleagues who meet your family say, “Now I see.”",
    ],
    [
      "年、月两支同是{yearBranch}，你换过几个城市，窗台上摆的还是小时候那几样。",
      "With {yearBranch} in both the year and the month, you've changed cities, and your windowsill still looks the way it did when you were ten.",
    ],
    [
      "年月两支都叫{yearBranch}，你在外面夸人的那句话，原来是家里谁的口头禅。",
      "The year and the month are both called {yearBranch}, and the phrase with which you praise people turns out to be somebody's at home.",
    ],
    [
      "{yearBranch}年又逢{yearBranch}月，你走进陌生人家的厨房，也找得到放盐的地方。",
      "A {yearBranch} year and a {yearBranch} month: in a stranger's kitchen, you know where the salt is.",
    ],
  ],
  none: [
    [
      "年支{yearBranch}和月支{monthBranch}各忙各的，家里人不大懂你在外面做什么，只问你吃得好不好。",
      "The year branch {yearBranch} and the month branch {monthBranch} mind their own business: your family doesn't quite know what you do, and asks if you're eating well.",
    ],
    [
      "{yearBranch}年生在{monthBranch}月，两个字客客气气，你回家当客人，过一夜，就又变回了自己人。",
      "A {yearBranch} year and a {monthBranch} month are polite to each other, and you come home as a guest and by morning are family again.",
    ],
    [
      "年支{yearBranch}在家看门，月支{monthBranch}在外面跑，一年通几回电话，都挑吃饭的时候。",
      "The year branch {yearBranch} stays home and the month branch {monthBranch} goes out, and when they call each other, it's always at dinnertime.",
    ],
    [
      "{yearBranch}年的家和{monthBranch}月的路互不打扰，你的房间还是原来的样子，只多了一台跑步机。",
      "A {yearBranch} home and a {monthBranch} road leave each other alone, and your old room is just as you left it, plus a treadmill.",
    ],
    [
      "年支{yearBranch}守着旧电话号码，月支{monthBranch}换过好几个，你两个都背得出。",
      "The year branch {yearBranch} has kept its old phone number and the month branch {monthBranch} has had several, and you know them all by heart.",
    ],
    [
      "{yearBranch}年的人和{monthBranch}月的人坐到一桌，聊天气，聊菜价，聊着聊着，都在聊你。",
      "Put the people of your {yearBranch} year and of your {monthBranch} month at one table, and they talk about the weather, about prices, and then about you.",
    ],
  ],
};

/** People like brothers and sisters, by how many there are of one's own kind. */
const siblings: Record<Reader["peers"], readonly Pair[]> = {
  light: [
    [
      "盘里和你同类的字少，像兄弟姐妹的人要自己去认。有那么一两个朋友，过年也会叫你回家吃饭。",
      "There are few of your own kind in the chart, so you choose your brothers and sisters. One or two friends would set a place for you on any holiday.",
    ],
    [
      "同辈里你常是落单的那个，也就练出了跟大人、跟孩子都聊得来的本事。",
      "Among people your age, you were often the odd one out. It taught you to talk with both grown-ups and kids.",
    ],
    [
      "你不习惯什么都和同辈分享，可是分给谁一次，就一直算他一份。",
      "You don't share everything with your peers. But once you've shared with someone, they're in for good.",
    ],
    [
      "兄弟姐妹也好，老同学也好，你联系得少，记得牢。打个电话去，对方会以为出了什么事，然后聊一个小时。",
      "Siblings or old classmates, you rarely call and never forget. If you phoned tonight, they'd think something had happened, and then you'd talk for an hour.",
    ],
    [
      "像兄弟姐妹那样吵过又和好的人，你有，只是不多；你把他们的号码背得下来。",
      "You do have people with whom you've fought and made up like family. There aren't many, and you know their numbers by heart.",
    ],
    [
      "聚会上有人喊你“自己人”，你会愣一下，然后高兴很久。",
      "When somebody at a party calls you “one of us,” you blink, and then it makes your week.",
    ],
    [
      "你没有一大群人可以喊，但有一个人，半夜打电话，响两声就接。",
      "You don't have a crowd to call. You have one person who picks up at midnight on the second ring.",
    ],
    [
      "从小你就习惯把心事讲给比你大十岁的人，到现在，你的好朋友里还有一位快退休了。",
      "Even as a kid, you told your troubles to people ten years older, and one of your best friends is about to retire.",
    ],
    [
      "你有过一个想象里的哥哥或者妹妹，后来在现实里遇见了，是同事。",
      "You once had an imaginary brother or sister. Later on, you met them for real, at work.",
    ],
    [
      "别人家兄弟拌嘴，你在旁边听得津津有味，像看一出没演过的戏。",
      "When other people's brothers and sisters bicker, you listen with delight, as if to a play you were never in.",
    ],
    [
      "你把表亲、邻居、室友的生日都记在一页上，那一页就是你的族谱。",
      "The birthdays of your cousins, neighbors, and old roommates are on one page, and that page is your family tree.",
    ],
    [
      "有人愿意跟你抢最后一块，你会觉得，这算自家人了。",
      "When somebody fights you for the last piece, you feel that you've been adopted.",
    ],
  ],
  even: [
    [
      "同辈和你，时远时近。有事的时候谁都在，没事的时候各过各的，这样正好。",
      "You and your peers drift apart and back together. When something's up, everyone's there. When nothing is, everyone gets on with life. It works.",
    ],
    [
      "你在同辈里像个中间人：姐姐的话你传给弟弟，传的时候顺手磨掉了棱角。",
      "You're the go-between of your generation. You carry messages, and sand off the edges on the way.",
    ],
    [
      "家族群里你不是话最多的，红白喜事却都到场，还记得谁坐哪桌。",
      "You aren't the loudest in the family chat. You come to every wedding and funeral, though, and you know who should sit where.",
    ],
    [
      "和你像兄弟姐妹的那几个人，凑在一起就会变回十岁，连嗓门都回去了。",
      "You have a few people who are like family. Put them in one room, and everyone's ten years old again.",
    ],
    [
      "你和同辈之间有一本谁也没写过的账，谁帮过谁，大家都记得，谁也不提。",
      "Between you and your peers, there's an account that nobody ever wrote down. Everyone remembers who helped whom, and no one mentions it.",
    ],
    [
      "小时候跟你争遥控器的人，现在会发消息问你，那部动画片叫什么名字。",
      "The person who fought you for the remote now texts you to ask what that cartoon was called.",
    ],
    [
      "谁结婚、谁搬家、谁换了工作，你都是第二个知道的，这个位子正好，不用保密太久。",
      "You're always the second to know who's getting married or moving away. It's a good position, since you needn't keep the secret long.",
    ],
    [
      "同辈借你的东西，你不催，你只是每次见面都穿那件同款的外套。",
      "When your peers borrow something, you never ask for it back. You just mention, fondly, how well it used to fit.",
    ],
    [
      "你和同辈最好的谈话，都发生在一起洗碗的时候，因为谁也不用看着谁。",
      "Your best talks with people your age happen over the dishes, when nobody has to look at anybody.",
    ],
    [
      "有件往事，你们几个人讲出来有四个版本，你那版最短，也最接近。",
      "There's an old story that exists in four versions among you, and yours is the shortest and the closest.",
    ],
    [
      "你们一年见两回，一见面就比谁的膝盖响。",
      "You see each other twice a year and start by comparing knees.",
    ],
    [
      "他们有事会先问你“别人怎么说”，你知道，其实是想听你怎么说。",
      "They ask you what the others think, and you know that it's your opinion they're after.",
    ],
  ],
  heavy: [
    [
      "盘里尽是你的同类，身边从来不缺称兄道弟的人。要紧的是分得清：哪几个能借钱，哪几个能说心事。",
      "The chart is full of your own kind, and you've never lacked people who call you brother or sister. What matters is knowing who's for fun and who's for three in the morning.",
    ],
    [
      "同辈之间你争过，也替人挨过骂。现在聚在一起，那些事讲出来，谁都不承认是自己干的。",
      "You've fought with your peers and taken the blame for them. Tell those stories now, and nobody admits to a thing.",
    ],
    [
      "你从小就会分东西：一个切，另一个先挑。后来和人合伙做事，你还是用这个办法。",
      "You grew up with the rule “One cuts, the other chooses.” You still run your partnerships that way.",
    ],
    [
      "人多的家里，最难得的是有人单独问问你。你也可以先这样做：一次只约一个。",
      "In a big crowd, what's rare is being asked how you are, by yourself. You could start: see them one at a time.",
    ],
    [
      "你的旧同学、老邻居、前同事，每一拨都当你是自己人，所以周末常要赶两场。",
      "Old classmates, old neighbors, and old colleagues all think you belong to them, which is why you have two parties every Saturday.",
    ],
    [
      "同辈有事，你是群里头一个回“在”的。有一天你有事，也记得在群里喊一声。",
      "When one of your peers is in trouble, you're the first to answer “I'm here.” If it's you one day, remember to say so, too.",
    ],
    [
      "你和同辈之间，夸人用骂的，骂人用笑的，外人听不懂，还以为要打起来。",
      "You and your peers praise by insult and scold by laughing. Strangers think there's about to be a fight.",
    ],
    [
      "人人都说和你最好，这话你也对好几个人说过，难得的是，每一句都是真的。",
      "Several people call you their best friend, and you've said the same to several of them. The odd thing is that it's true every time.",
    ],
    [
      "你的东西上从小就写着名字，到今天，你的饭盒还写着。",
      "As a kid, you wrote your name on everything you owned, and it's still on your lunch box.",
    ],
    [
      "同辈聚会，你负责把吵架的两个安排在桌子两头，中间放你自己。",
      "At gatherings, you put the two who aren't speaking at opposite ends of the table and yourself in the middle.",
    ],
    [
      "你们合过一回伙，赔过一顿饭钱，这个笑话用到现在还没用完。",
      "You all went into business together once and lost the price of a dinner, and the joke has lasted ever since.",
    ],
    [
      "谁有了新朋友，都要带来让你们这伙人看看，看完，他就多了十个朋友。",
      "Anyone's new friend has to meet the whole gang, and goes home with ten new friends.",
    ],
  ],
};

/**
 * Lead-ins for the sentences in `siblings`, handed to `sayOf` together with them. Unlike `roots`,
 * whose entries are full sentences with a full stop, these end without a mark in both languages,
 * and a new one should do the same. `{own}` is the element of the day stem: for someone whose day
 * stem is 丁 it is fire. The pool is shared by the light, even and heavy charts, so a lead-in may
 * say that the element should be counted, but not whether there is much or little of it, or it
 * would contradict some of the sentences that can follow.
 */
const peerage: readonly Pair[] = [
  ["说到同辈，要看盘里的{own}", "For people of your own generation, look at the {own} in the chart"],
  [
    "{own}和你是同类，管的是兄弟姐妹，也管像兄弟姐妹的人",
    "{own} is your own kind and stands for brothers and sisters, born or chosen",
  ],
  [
    "数一数盘里的{own}，就知道你和同辈怎么相处",
    "Count the {own} in the chart, and you know how you are with people your age",
  ],
  ["{own}见{own}，像院子里的孩子头一回碰面", "{own} meets {own} like two kids in a yard"],
  [
    "旧书里，同辈和你同一行，在你这里就是{own}",
    "The old books put siblings in one's own element, which for you is {own}",
  ],
];

/**
 * Titles for the second half of the chapter. `family` puts the `## ` in front, so the entries are
 * bare text, without markup or a final stop, and the English ones are in title case. They have no
 * slots, and the same four serve all readers, whatever their noble branches or their helpful
 * element. The paragraph right below holds a noble star line and a helper line, so a title has to
 * suit both; the paragraphs on the young and the ending come under it as well, since no further
 * heading follows.
 */
const helperHeadings: readonly Pair[] = [
  ["谁会拉你一把", "Who Lends a Hand"],
  ["路上遇到的贵人", "People Who Turn Up"],
  ["帮你的人", "What Help Looks Like"],
  ["伸过来的那只手", "A Hand Reaches Over"],
];

/** `{animals}` stand for the branches of the noble star. */
const nobles: readonly Pair[] = [
  [
    "{stem}的天乙贵人在{nobles}两支，属{animals}的人，常在不经意间帮上你；想一想，通讯录里有没有这样一位。",
    "For {stem}, the noble star stands in {nobles}, so people born in the year of {animals} tend to help you without making a fuss.",
  ],
  [
    "古人给{stem}找的贵人在{nobles}，也就是属{animals}的人；找不着也不要紧，就当是个由头，去谢谢帮过你的人。",
    "The old books place the helpers of {stem} in {nobles}, the year of {animals}, and if you know none, it's an excuse to thank somebody who did help.",
  ],
  [
    "{nobles}是{stem}的贵人位，照生肖说是{animals}，下回遇上这样的人，多聊两句，不吃亏。",
    "{nobles} are the seats of your noble star: by animal, {animals}, so next time you meet one, stay for another minute.",
  ],
  [
    "按老规矩，{stem}遇见属{animals}的容易投缘，因为贵人住在{nobles}。",
    "By the old rule, {stem} gets along with people born in the year of {animals}, since the noble star lives in {nobles}.",
  ],
  [
    "你的贵人星落在{nobles}，属相是{animals}，它更像一句提醒：该开口的时候，别一个人硬撑。",
    "Your noble star falls on {nobles}, the year of {animals}, and is best read as a reminder: when it's time to ask, ask.",
  ],
  [
    "贵人星有两把椅子，{stem}的摆在{nobles}，坐着属{animals}的人，他们帮了忙，多半自己都忘了。",
    "The noble star has two chairs, which for {stem} stand in {nobles}, and the people on them, born in the year of {animals}, forget that they ever helped.",
  ],
  [
    "{stem}的贵人星守着{nobles}，认识新同事的时候，顺口问问属相，遇上属{animals}的，中午就有伴了。",
    "The noble star of {stem} watches over {nobles}, so ask a new colleague their birth year, and if it's the year of {animals}, you have company for lunch.",
  ],
  [
    "要给{stem}画一张求助地图，图钉先按在{nobles}上，属{animals}的人就住在那附近。",
    "On a map of where {stem} can go for help, the first pins belong in {nobles}, and people born in the year of {animals} live close by.",
  ],
  [
    "{nobles}里住着你的贵人，回想一下，头一份工作、头一次搬家，搭把手的人里有没有属{animals}的。",
    "Your helpers live in {nobles}, so think back to your first job or your first move, and whether somebody born in the year of {animals} was there.",
  ],
  [
    "属{animals}的人在旁边，{stem}说话会大胆一点，书上管这叫贵人，落在{nobles}。",
    "With somebody born in the year of {animals} nearby, {stem} speaks up more freely, which the books call a noble star, in {nobles}.",
  ],
  [
    "天乙贵人给{stem}留了两个号码，{nobles}，平常不用打，生日那天问候一声就好。",
    "The noble star left {stem} two numbers, {nobles}, which you needn't call for help, only to say happy birthday.",
  ],
  [
    "{nobles}两支对{stem}最客气，属{animals}的人看你，总比你看自己多看见一样好处。",
    "{nobles} are kind to {stem}, and people born in the year of {animals} see one good thing in you more than you do.",
  ],
  [
    "你要是忽然被人请了杯茶，看看他是不是属{animals}的，{stem}的贵人在{nobles}，来的时候多半空着手。",
    "If somebody buys you a coffee for no reason, they may be of the year of {animals}, since the helpers of {stem}, in {nobles}, tend to turn up like that.",
  ],
  [
    "书上说{stem}的贵人在{nobles}，属{animals}，这话反过来也灵：你也是别人书上的那一位。",
    "The books say that {stem} is helped by {nobles}, the year of {animals}, and in somebody else's book, the helper is you.",
  ],
  [
    "找人帮忙拿不准先问谁，就从属{animals}的问起，{stem}的贵人星，一半在{nobles}，一半在你肯不肯开口。",
    "If you don't know whom to ask, begin with the year of {animals}: half of the noble star lies in {nobles} and the other half in asking.",
  ],
];

/** How help tends to come, by the element that does one good. */
const helpers: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "真帮到你的人，多半带点{wish}气：爱说“试试看”，自己也总在学新东西。",
      "The people who truly help you have something of {wish}: they say “Give it a try,” and are always learning something themselves.",
    ],
    [
      "{wish}对你有益，所以能拉你一把的，往往是肯教你一步、再放手让你走的人。",
      "{wish} does you good. The right helper shows you one step and then lets go of your hand.",
    ],
    [
      "你的好运气常穿着{wish}的衣裳来：一位年轻的同事，一句“我正好也想做这个”。",
      "Luck comes to you dressed in {wish}: a younger colleague, or somebody who says, “I was just thinking of doing that, too.”",
    ],
    [
      "帮你的人常常年纪比你小，他问的问题太简单，简单得把你问醒了，那就是{wish}的好处。",
      "The person who helps may well be younger than you, with a question so simple that it wakes you up. That's {wish} for you.",
    ],
    [
      "你缺的那一点{wish}，常由一个正在改行的人带来：他自己还没站稳，已经回头来拉你。",
      "The bit of {wish} you need is often brought by somebody who's changing jobs. They aren't steady yet themselves, and already they're reaching back for you.",
    ],
    [
      "和有{wish}的人吃顿饭，你回家会想把旧计划翻出来，看看哪一页还绿着。",
      "After dinner with somebody who has {wish}, you go home and dig out an old plan, to see which page is still green.",
    ],
    [
      "带着{wish}来的人不替你解题，他把题目抄小一点，小到你今晚就做得完。",
      "People who bring {wish} don't solve it for you. They make the problem smaller, until you can do it tonight.",
    ],
    [
      "你的帮手像{wish}，开头不起眼，几年后你回头看，半条路都有他的荫。",
      "Your helpers are like {wish}: hardly noticeable at first, and years later, half your road lies in their shade.",
    ],
    [
      "说“这事我也没做过，一起查查”的人，身上就有你要的{wish}，那晚你们查出来的，后来一直在用。",
      "Somebody who says, “I've never done this, either, let's look it up,” has the {wish} you need, and you're still using what you found that night.",
    ],
    [
      "{wish}来帮忙，不带礼物，带一本翻旧了的书，还说不用还。",
      "When {wish} comes to help, it brings a worn-out book and says to keep it.",
    ],
    [
      "你的贵人身上有{wish}，他夸的不是你做成的那件，是你刚开始、还很难看的那件。",
      "Your helpers have {wish} in them, and what they praise isn't the thing you finished but the ugly one you've just begun.",
    ],
  ],
  fire: [
    [
      "真帮到你的人，多半带点{wish}气：先把你夸暖了，再告诉你哪里要改。",
      "The people who truly help you have something of {wish}: first they warm you up with praise, and then they tell you what to fix.",
    ],
    [
      "{wish}对你有益。你低落的时候，去找那个爱笑的人，他会硬把你拉出门。",
      "{wish} does you good. When you're low, look for the friend who laughs a lot, who'll drag you outside.",
    ],
    [
      "你的好运气常穿着{wish}的衣裳来：有人当众提了你的名字，事情就动了。",
      "Luck comes to you dressed in {wish}: someone says your name in front of others, and things begin to move.",
    ],
    [
      "有{wish}的人一进门，你的事就有了声音：他会替你去问，去喊，去敲那扇你不好意思敲的门。",
      "When somebody with {wish} walks in, your cause gets a voice. They'll ask, they'll call, and they'll knock on the door you were too shy to try.",
    ],
    [
      "你缺的那一点{wish}，常由一个嗓门大的人带来，他在走廊那头喊你的名字，全楼都认识了你。",
      "The bit of {wish} you need comes from somebody loud, who calls your name down the hall until the whole floor knows you.",
    ],
    [
      "和有{wish}的人待一个下午，你会忘了自己原来在担心什么，晚上想起来，它也小了。",
      "Spend an afternoon with somebody who has {wish}, and you forget what you were worried about. By evening it has shrunk.",
    ],
    [
      "带着{wish}来的人会催你，催得你有点烦，然后你发现事情已经做完了。",
      "People who bring {wish} push you until you're a little annoyed, and then you notice that it's done.",
    ],
    [
      "你的帮手像{wish}，看得见，摸得着热，最好在他旺的时候就说谢谢。",
      "Your helpers are like {wish}: you can see them and feel the warmth. Say thank you while they're glowing.",
    ],
    [
      "说“走，现在就去”的人，身上就有你要的{wish}，你的鞋还没系好，事情已经办了一半。",
      "Somebody who says, “Let's go, right now,” has the {wish} you need, and before your shoes are tied, half of it's done.",
    ],
    [
      "{wish}来帮忙，先开灯，再开窗，再问你想吃什么辣的。",
      "When {wish} comes to help, it turns on the light, opens the window, and asks how spicy you'd like it.",
    ],
    [
      "你的贵人身上有{wish}，他把你推到台前，自己在第一排鼓掌，鼓得最早。",
      "Your helpers have {wish} in them, and they push you onto the stage and are the first to clap.",
    ],
  ],
  earth: [
    [
      "真帮到你的人，多半带点{wish}气：话不多，说来就来，走的时候顺手带走了垃圾。",
      "The people who truly help you have something of {wish}: few words, there when they said, and they take the trash out on their way.",
    ],
    [
      "{wish}对你有益，所以你该留住那些十年不变的人，他们的号码都没换过。",
      "{wish} does you good. Hold on to people who stay the same for ten years, down to the phone number.",
    ],
    [
      "你的好运气常穿着{wish}的衣裳来：一顿家常饭，一间空着的客房，一句“先住下再说”。",
      "Luck comes to you dressed in {wish}: a plain dinner, a spare room, and “Stay here first, then we'll see.”",
    ],
    [
      "{wish}样的贵人不写长信，他只问一句“吃了没有”，然后你就什么都说了。",
      "A helper made of {wish} doesn't write long letters. They ask if you've eaten, and then you tell them everything.",
    ],
    [
      "你缺的那一点{wish}，常由一个从不缺席的人带来，他没说过什么了不起的话，只是每回都在。",
      "The bit of {wish} you need comes from somebody who never misses a day. They've never said anything remarkable, and they've always been there.",
    ],
    [
      "和有{wish}的人坐一会儿，你的呼吸会跟着他慢下来，连茶都变得好喝。",
      "Sit for a while with somebody who has {wish}, and your breath slows down to theirs. Even the coffee improves.",
    ],
    [
      "带着{wish}来的人先问你睡得怎么样，再问事情怎么样，这个次序就是他的帮忙。",
      "People who bring {wish} ask how you slept before they ask how it's going. The order is the help.",
    ],
    [
      "你的帮手像{wish}，你踩着他站高了一截，他还问你鞋底湿不湿。",
      "Your helpers are like {wish}: you stand on them to see further, and they ask if your feet are dry.",
    ],
    [
      "说“放我这儿吧”的人，身上就有你要的{wish}，你存在他那里的箱子，一只也没少。",
      "Somebody who says, “Leave it with me,” has the {wish} you need, and not one of the boxes you left there has gone missing.",
    ],
    [
      "{wish}来帮忙，不赶时间，先把你的桌子收出一角，再坐下来慢慢听。",
      "When {wish} comes to help, it isn't in a hurry, and it clears a corner of your table before it sits down to listen.",
    ],
    [
      "你的贵人身上有{wish}，他记得你上次说到哪儿，从那儿接着问。",
      "Your helpers have {wish} in them, and they remember where you stopped last time and ask from there.",
    ],
  ],
  metal: [
    [
      "真帮到你的人，多半带点{wish}气：不哄你，只把那句最难听也最有用的话说清楚。",
      "The people who truly help you have something of {wish}: they don't flatter, and they tell you the one hard thing you needed to hear.",
    ],
    [
      "{wish}对你有益。替你把事情排出一二三的那位，值得请一顿好的。",
      "{wish} does you good. Whoever puts your troubles in order, one, two, three, deserves a nice dinner.",
    ],
    [
      "你的好运气常穿着{wish}的衣裳来：一份写明白的约定，一个准时的人。",
      "Luck comes to you dressed in {wish}: a clear agreement, or a person who's on time.",
    ],
    [
      "{wish}样的贵人会把你的长篇大论听完，划掉一半，还给你，剩下的那半就能用了。",
      "A helper made of {wish} hears you out, crosses out half of it, and hands it back. The other half works.",
    ],
    [
      "你缺的那一点{wish}，常由一个爱挑刺的人带来，他挑出来的那根，正好扎了你半年。",
      "The bit of {wish} you need comes from somebody who finds fault, and what they find is the splinter that's been bothering you for months.",
    ],
    [
      "和有{wish}的人谈二十分钟，你会带着一张写了日期的纸离开。",
      "Talk with somebody who has {wish} for twenty minutes, and you leave with a date on a piece of paper.",
    ],
    [
      "带着{wish}来的人不说“加油”，他说“周四给我看”，这句话比加油管用。",
      "People who bring {wish} don't say, “You can do it.” They say, “Show me on Thursday,” which works better.",
    ],
    [
      "你的帮手像{wish}，碰着有点凉，可是靠得住，多冷的天也不缩水。",
      "Your helpers are like {wish}, a little cool to the touch, and they don't shrink in any weather.",
    ],
    [
      "说“先别急，哪三件最要紧”的人，身上就有你要的{wish}，说完第三件，你自己也不慌了。",
      "Somebody who says, “Wait, which three matter most?” has the {wish} you need, and by the third, you aren't panicking anymore.",
    ],
    [
      "{wish}来帮忙，带着尺子和胶带，一个下午，你家的门就都关得上了。",
      "When {wish} comes to help, it brings a ruler and some tape, and by evening, all your doors close.",
    ],
    [
      "你的贵人身上有{wish}，他替你把那封信退回来两遍，第三遍寄出去，对方当天就回了。",
      "Your helpers have {wish} in them, and they send your letter back twice, and the third version gets an answer the same day.",
    ],
  ],
  water: [
    [
      "真帮到你的人，多半带点{wish}气：先听你说完，过两天发来一个你没想过的门路。",
      "The people who truly help you have something of {wish}: they hear you out, and two days later they send you an idea you'd never have had.",
    ],
    [
      "{wish}对你有益，所以多跟走过远路的人喝茶，他们一句闲话，能省你半年。",
      "{wish} does you good, so have coffee with people who've traveled. One idle remark of theirs can save you half a year.",
    ],
    [
      "你的好运气常穿着{wish}的衣裳来：朋友的朋友，转了三道弯的消息。",
      "Luck comes to you dressed in {wish}: a friend of a friend, and news that took three turns to reach you.",
    ],
    [
      "{wish}样的贵人不催你。他陪你坐到问题自己松开，然后说，走，吃饭去。",
      "A helper made of {wish} never hurries you. They sit with you until the knot loosens by itself, and then they say, “Come on, let's eat.”",
    ],
    [
      "你缺的那一点{wish}，常由一个路过的人带来：火车上的邻座，排队时前面那位，一句话说完就下了车。",
      "The bit of {wish} you need comes from people passing through, such as the stranger on the train who says one thing and gets off.",
    ],
    [
      "和有{wish}的人散步，话题会拐好几个弯，拐到最后，正好停在你的难题门口。",
      "Go for a walk with somebody who has {wish}, and the talk takes five turns and stops right at your problem's door.",
    ],
    [
      "带着{wish}来的人听完会说“我也有过一回”，他那一回讲完，你就知道下一步了。",
      "People who bring {wish} say, “That happened to me once.” By the end of their story, you know your next step.",
    ],
    [
      "你的帮手像{wish}，没有固定的样子，今天是一本书，明天是一个打错的电话。",
      "Your helpers are like {wish} and have no fixed shape: a book today, and a wrong number tomorrow.",
    ],
    [
      "说“你先说，我不急”的人，身上就有你要的{wish}，你说着说着，自己拐过了那道弯。",
      "Somebody who says, “Go ahead, I've got time,” has the {wish} you need, and as you talk, you find your own way around the bend.",
    ],
    [
      "{wish}来帮忙，常常晚到一会儿，带来的消息却刚刚好。",
      "When {wish} comes to help, it's a little late, and the news it brings is just in time.",
    ],
    [
      "你的贵人身上有{wish}，他不劝你别哭，他讲自己哭过的那回，讲得两个人都笑了。",
      "Your helpers have {wish} in them, and they don't tell you not to cry but about the time when they did, until you're both laughing.",
    ],
  ],
};

/** What one hands on, by the stem of the hour. */
const heirs: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "时柱{hour}说的是往后的人。你跟孩子或新人说话，像跟朋友说话，他们因此肯讲实话。",
      "The hour pillar, {hour}, is about those who come after. You talk to kids and beginners as friends, so they tell you the truth.",
    ],
    [
      "时柱是{hour}。你带出来的人，个个有自己的主意，你嘴上抱怨，心里得意。",
      "Your hour is {hour}. The people you've brought up all have minds of their own. You complain about it and are proud.",
    ],
    [
      "时柱是{hour}，说到晚辈，你常忘了自己大他几岁，两个人抢一局游戏，抢得很认真。",
      "Your hour is {hour}, and with the young, you forget who's older, especially in the middle of a game.",
    ],
    [
      "时柱是{hour}，晚辈叫你的名字，不加称呼，你听着挺顺耳。",
      "Your hour is {hour}, and the young call you by your first name, which suits you fine.",
    ],
    [
      "时柱是{hour}，你教人骑车，自己也骑一辆，摔的时候两个人一起摔。",
      "Your hour is {hour}. You teach people to ride by riding next to them, and now and then, you both fall off.",
    ],
  ],
  劫财: [
    [
      "时柱{hour}说的是往后的人。孩子爱围着你，因为你玩起来比他们还认真。",
      "The hour pillar, {hour}, is about those who come after. Kids flock to you because you take the game more seriously than they do.",
    ],
    [
      "时柱是{hour}。你的经验给谁都行，只是给之前，先问一句他想不想要。",
      "Your hour is {hour}. You'd give your experience to anyone. Just ask first if they want it.",
    ],
    [
      "时柱是{hour}，说到晚辈，你藏的零食他们都知道在哪儿，你也知道他们知道。",
      "Your hour is {hour}, and as for the young, they know where you hide the candy, and you know that they know.",
    ],
    [
      "时柱是{hour}，孩子堆里吵翻了天，你不当裁判，你去加入声音小的那边。",
      "Your hour is {hour}. When kids are fighting, you don't play judge. You join the smaller side.",
    ],
    [
      "时柱是{hour}，你的旧外套、旧相机、旧吉他，都已经有晚辈预订了。",
      "Your hour is {hour}, and your old jacket, camera, and guitar have all been spoken for by somebody younger.",
    ],
  ],
  食神: [
    [
      "时柱{hour}说的是往后的人。以后有人想起你，先想起的是一个味道。",
      "The hour pillar, {hour}, is about those who come after. When somebody thinks of you one day, it'll begin with a taste.",
    ],
    [
      "时柱是{hour}。你教人不用嗓门，做一遍，他看着看着就会了。",
      "Your hour is {hour}. You teach without raising your voice. You do it once, they watch, and they have it.",
    ],
    [
      "时柱是{hour}，说到晚辈，你给的从来不是压力，是一句“先吃饭”。",
      "Your hour is {hour}, and what you give the young has never been pressure, only “Eat something first.”",
    ],
    [
      "时柱是{hour}，晚辈来你这里，胖一点，笑一点，话多一点地回去。",
      "Your hour is {hour}, and the young go home from you a little fuller and a little more talkative.",
    ],
    [
      "时柱是{hour}，你的菜谱没有克数，写的是“等它香了”，学的人都学会了。",
      "Your hour is {hour}. There are no grams in your recipes, only “until it smells right,” and people do learn them.",
    ],
  ],
  伤官: [
    [
      "时柱{hour}说的是往后的人。孩子问出怪问题，别人打岔，你会认真想三天。",
      "The hour pillar, {hour}, is about those who come after. When a child asks a strange question, others change the subject. You think about it for three days.",
    ],
    [
      "时柱是{hour}。你给后来人留的，是一句“谁说非得这样”。",
      "Your hour is {hour}. What you pass on is one sentence: “Who says it has to be like that?”",
    ],
    [
      "时柱是{hour}，说到晚辈，你教他们怎么讲道理，结果头一个被讲倒的是你。",
      "Your hour is {hour}, and you taught the young how to argue, with the result that you're the first to lose.",
    ],
    [
      "时柱是{hour}，晚辈拿来的怪发型、怪音乐，你先问一句：怎么弄的？",
      "Your hour is {hour}. Faced with the strange hair and the strange music of the young, you ask how it's done.",
    ],
    [
      "时柱是{hour}，你说过的反话，他们当了真，还真做成了一回。",
      "Your hour is {hour}. Something you once said as a joke, they took seriously, and it worked.",
    ],
  ],
  偏财: [
    [
      "时柱{hour}说的是往后的人。你带孩子出门，总会多去一个计划外的地方。",
      "The hour pillar, {hour}, is about those who come after. An outing with you always includes one stop that wasn't planned.",
    ],
    [
      "时柱是{hour}。你给年轻人的不是道理，是一个电话号码，外加一句“就说我介绍的”。",
      "Your hour is {hour}. You don't give young people advice. You give them a phone number and “Tell them I sent you.”",
    ],
    [
      "时柱是{hour}，说到晚辈，你是那个会问“想不想出去走走”的大人。",
      "Your hour is {hour}, and to the young, you're the grown-up who asks, “Want to go somewhere?”",
    ],
    [
      "时柱是{hour}，你给晚辈的压岁钱旁边，总夹着一张车票的钱。",
      "Your hour is {hour}, and with every present to the young, there's a little extra for a train ticket.",
    ],
    [
      "时柱是{hour}，年轻人找你谈心，谈着谈着，多认识了三个人。",
      "Your hour is {hour}. Young people come to you for a heart-to-heart and leave having met three others.",
    ],
  ],
  正财: [
    [
      "时柱{hour}说的是往后的人。你会给他们留一样能用的东西，擦干净，写好怎么保养。",
      "The hour pillar, {hour}, is about those who come after. You'll leave them something useful, cleaned, with a note on how to take care of it.",
    ],
    [
      "时柱是{hour}。你教新人先教怎么收拾工具，几年后他会谢你。",
      "Your hour is {hour}. The first thing you teach a beginner is how to put the tools away. In a few years, they'll thank you.",
    ],
    [
      "时柱是{hour}，说到晚辈，你送的书包能背六年，拉链到最后一天还是顺的。",
      "Your hour is {hour}, and the backpack you give a child lasts six years, with a zipper that works to the final day.",
    ],
    [
      "时柱是{hour}，你陪晚辈攒过一只罐子，攒满那天，他买的是送你的东西。",
      "Your hour is {hour}. You helped a child fill a jar with coins, and on the day it was full, the child bought something for you.",
    ],
    [
      "时柱是{hour}，你教他们先看说明书，他们嘴上笑，后来都照做。",
      "Your hour is {hour}. You tell the young to read the manual, they laugh, and some years later they're reading manuals.",
    ],
  ],
  偏官: [
    [
      "时柱{hour}说的是往后的人。你对他们严，转过身去，又托人照看着。",
      "The hour pillar, {hour}, is about those who come after. You're strict with them, and behind their backs you ask someone to keep an eye out.",
    ],
    [
      "时柱是{hour}。你带的人都怕过你，也都在难的时候第一个打给你。",
      "Your hour is {hour}. Everyone you've trained was scared of you once, and you're the first one they call when it gets hard.",
    ],
    [
      "时柱是{hour}，说到晚辈，你不陪他们哭，你陪他们把事情做完，再带去吃顿好的。",
      "Your hour is {hour}, and with the young, you don't join in the crying: you help them finish it and take them out for a good dinner.",
    ],
    [
      "时柱是{hour}，你站在泳池那头，不伸手，也不走开，他就游过来了。",
      "Your hour is {hour}. You stand at the far end of the pool, not reaching out and not leaving, and so the child gets there.",
    ],
    [
      "时柱是{hour}，晚辈做错了事，宁可先告诉你，因为你问的第一句是“现在怎么办”。",
      "Your hour is {hour}, and when the young are in trouble, they tell you first, because you ask, “What now?” and not “Why?”",
    ],
  ],
  正官: [
    [
      "时柱{hour}说的是往后的人。你答应孩子的事，下雨也去，所以他们学会了守信。",
      "The hour pillar, {hour}, is about those who come after. What you promise a child happens, rain or shine. That's how they learn to keep their word.",
    ],
    [
      "时柱是{hour}。你替后来人修的是栏杆：不挡路，只防摔。",
      "Your hour is {hour}. What you build for others is a railing: it's not in the way, and nobody falls.",
    ],
    [
      "时柱是{hour}，说到晚辈，你定的规矩少，只有三条，条条自己先守。",
      "Your hour is {hour}, and you have only three rules for the young, all of which you keep yourself.",
    ],
    [
      "时柱是{hour}，晚辈的家长会，你坐第一排，笔记记得比老师的教案还齐。",
      "Your hour is {hour}. At school meetings, you sit in front and take better notes than the teacher's.",
    ],
    [
      "时柱是{hour}，你把门禁定在十点，自己九点五十在窗边假装浇花。",
      "Your hour is {hour}. You tell them to be home by ten, and at ten to, you're at the window, pretending to water plants.",
    ],
  ],
  偏印: [
    [
      "时柱{hour}说的是往后的人。角落里那个不合群的孩子，往往最先和你说话。",
      "The hour pillar, {hour}, is about those who come after. The kid in the corner who doesn't fit in is often the first to talk to you.",
    ],
    [
      "时柱是{hour}。你要传下去的那门本事，一时还没有名字，先收一个徒弟再说。",
      "Your hour is {hour}. What you know has no name yet. Find one apprentice, and a name will turn up.",
    ],
    [
      "时柱是{hour}，说到晚辈，你讲的睡前故事没有结尾，第二天他们自己编好了。",
      "Your hour is {hour}, and your bedtime stories have no ending, so the next morning the young have made one up.",
    ],
    [
      "时柱是{hour}，你送晚辈的书，他们要过十年才看懂扉页上那句话。",
      "Your hour is {hour}, and it takes the young ten years to understand what you wrote inside the book you gave them.",
    ],
    [
      "时柱是{hour}，孩子说床底下有东西，你没说没有，你趴下去问它叫什么。",
      "Your hour is {hour}. When a child says that there's something under the bed, you get down and ask its name.",
    ],
  ],
  正印: [
    [
      "时柱{hour}说的是往后的人。你身后的书架，有一天会有人一本一本地翻。",
      "The hour pillar, {hour}, is about those who come after. One day somebody will go through your bookshelf, one volume at a time.",
    ],
    [
      "时柱是{hour}。年轻人来找你，走的时候多半比来时站得直。",
      "Your hour is {hour}. Young people leave you standing a little straighter than when they came.",
    ],
    [
      "时柱是{hour}，说到晚辈，你的衣兜里总有纸巾，他们的眼泪、鼻涕、冰淇淋都归它管。",
      "Your hour is {hour}, and for the young, there's always a tissue in your pocket, in charge of tears, noses, and ice cream.",
    ],
    [
      "时柱是{hour}，晚辈的画你都写上日期收着，他们长大了来看，先笑，再不说话。",
      "Your hour is {hour}. You keep the children's drawings with dates on them. When they're grown, they look, laugh, and go quiet.",
    ],
    [
      "时柱是{hour}，谁在你旁边写作业，都会写得慢一点，工整一点。",
      "Your hour is {hour}, and whoever does homework next to you writes a little more slowly and a little better.",
    ],
  ],
};

/** Without an hour pillar. */
const unknownHeirs: readonly Pair[] = [
  [
    "时柱管往后的人，你的那一格还空着。空着也好，谁会从你这里学到东西，本来就难预料。",
    "The hour pillar is about those who come after, and yours is still blank. That's all right. Nobody can say in advance who'll learn from them.",
  ],
  [
    "你没有填时辰，晚辈这一段就先不写。哪天问到了家里人，这本书可以补上。",
    "Your birth hour isn't filled in, so the part about the young has to wait. Ask your family. The book can be completed any time.",
  ],
  [
    "讲后来人的那根柱子，要知道时辰才立得起来。也许家里还有人记得，那天你出生时，窗外是亮是黑。",
    "The pillar for those who come after needs your birth hour. Perhaps somebody still remembers if it was light or dark outside.",
  ],
  [
    "缺了时辰，晚辈的一笔留白。给家里打个电话问一问，多半还能顺便听到一段你没听过的故事。",
    "Without the hour, the next generation stays a blank. Call home and ask. You may get a story you've never heard along with it.",
  ],
  [
    "时辰没填，晚辈那一页先夹张书签。你教过谁骑车、谁切菜，可以自己写上去。",
    "Without your birth hour, there's only a bookmark where the young would be. Whom did you teach to ride a bike or chop an onion? Write them in.",
  ],
  [
    "管后来人的时柱还没有字，那就看看今天：谁学了你说话的腔调，谁就是。",
    "There's nothing yet on the pillar for those who come after. Look around today, then, and see who has picked up your way of talking.",
  ],
  [
    "没有时辰，这一格不乱猜。哪天有孩子问你小时候的事，多讲一段，就算写上了。",
    "There's no guessing without an hour. When a child asks what you were like, tell one story more, and the blank is filled.",
  ],
  [
    "时柱缺着，像相册最后那几页空的。别急着贴，总会有人跑进镜头里来。",
    "The missing hour is like the blank pages at the end of an album. Don't hurry to fill them. Somebody will run into the picture.",
  ],
];

/**
 * The last words of the chapter. Each entry uses `{year}` in both languages and no other slot.
 * That is the name of the year pillar and not a number: for a birth in the summer of 1990 it is
 * about the pair 庚午, which is why the English says "a {year} year". The year pillar doesn't depend
 * on the hour of birth, so these lines can close the chapter both for readers with an hour pillar
 * and for those who got a line from `unknownHeirs`. They also follow each of the threshold kinds,
 * so they take no side on whether home is near or far.
 */
const endings: readonly Pair[] = [
  [
    "{year}年的门一直开着，回不回去，什么时候回去，由你。",
    "The door of your {year} year stays open, and when to go back is up to you.",
  ],
  [
    "家里的事没有标准答案，{year}年只记下了你从哪里开始。",
    "Families have no answer key, and a {year} year only marks where you started.",
  ],
  [
    "这一章里若有哪句让你想起一个人，就替{year}年的自己，给他发个消息。",
    "If one of these lines made you think of someone, send them a message from the child of a {year} year.",
  ],
  [
    "和家里近一点远一点都行，{year}年生的你，有自己的分寸。",
    "Close to home or far from it, someone from a {year} year knows the right distance.",
  ],
  [
    "{year}年给了你一个姓和一口乡音，其余的亲人，是你一路认来的。",
    "A {year} year gave you a name and an accent, and the rest of your family you found on the way.",
  ],
  [
    "{year}年的家里，总有一个座位是照着你的身量留的。",
    "In the house of a {year} year, one chair has always been kept at your height.",
  ],
  [
    "谁教会你系鞋带的，{year}年的你还记得，哪天跟他说一声。",
    "The child of a {year} year still knows who taught you to tie your shoes, so tell them someday.",
  ],
  [
    "亲人是{year}年发下来的，朋友是后来挑的，两样都要浇水。",
    "Your family was handed out in the {year} year and your friends were chosen later, and both need watering.",
  ],
  [
    "{year}年的故事有好几个人在讲，你那一版，也该写下来。",
    "Several people tell the story of that {year} year, and your version should be written down as well.",
  ],
];

/**
 * The reader brings two kinds of things. `yearBranch`, `elder`, `heir`, `peers`, `threshold` and
 * `wish` are keys that choose a pool, and `say`, `sayOf` and `sayRoom` turn pools into text. The
 * three functions are taken out of the object and called bare, so they must work without `this`; a
 * `Reader` that relied on it would break here. `heir` is the one key that may be missing, as it
 * comes from the hour. `threshold` needs no such check, because two branches without a tie have
 * their own entry, `none`.
 */
export function family({
  yearBranch,
  elder,
  heir,
  peers,
  threshold,
  wish,
  say,
  sayOf,
  sayRoom,
  pillars,
}: Reader): Chapter {
  // Each inner array of `detail` is one paragraph and its items are the pieces in it, so moving an
  // item changes the paragraphs. Take a reader with elder 正印, a clash, few peers, wish water and
  // no hour: the pools are `legacies.正印`, `thresholds.clash`, `siblings.light`, `helpers.water`
  // and `unknownHeirs`. Each call has a label of its own, and both heir pools share "heir" because
  // just one of them is used. `houses` is keyed by plain strings and so goes through `lineOf`,
  // while the other tables have closed key types and are indexed directly. `sayRoom` gets the
  // number of the year pair, not a pool.
  return {
    summary: sayOf(times, lineOf(houses, yearBranch), "house"),
    detail: [
      [sayOf(roots, legacies[elder], "legacy"), sayRoom("home", pillars.year)],
      [say(thresholds[threshold], "threshold"), sayOf(peerage, siblings[peers], "sibling")],
      [`## ${say(helperHeadings, "helper heading")}`],
      [say(nobles, "noble"), say(helpers[wish], "helper")],
      [say(heir ? heirs[heir] : unknownHeirs, "heir")],
      [say(endings, "family end")],
    ],
  };
}
