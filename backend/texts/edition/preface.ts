import type { Pair } from "#/backend/texts/choose";
import { lineOf, type Reader } from "./reader";

// What stands on the cover, below the name of the year's sound.

const sounds: Record<string, readonly Pair[]> = {
  海中金: [
    [
      "沉在海底的金子，不发光，也不生锈。",
      "Gold on the floor of the sea: it doesn't shine, and it doesn't rust.",
    ],
    [
      "海底有一块金子，谁也没见过，潮水天天替它擦。",
      "There's gold on the sea floor that nobody has seen, and the tide polishes it daily.",
    ],
  ],
  炉中火: [
    [
      "炉膛里的火，门关着，屋子照样暖。",
      "A fire in the furnace. The door is shut, and the whole house is warm.",
    ],
    [
      "炉火最懂分寸：烤得熟饼，烧不着屋。",
      "A furnace fire knows its measure: it bakes the bread and spares the house.",
    ],
  ],
  大林木: [
    ["一整片林子，说不清是哪棵先绿的。", "A whole forest, and no telling which tree turned green first."],
    [
      "林子里的树肩并着肩，风来了，一起响。",
      "Trees in a forest stand shoulder to shoulder and rustle all at once.",
    ],
  ],
  路旁土: [
    [
      "路边的土，谁都踩过，谁也都靠它认路。",
      "Earth by the roadside. Everyone has walked on it, and that's how there came to be a road.",
    ],
    [
      "路旁的土最见过世面，谁赶着去哪儿，它都知道。",
      "Roadside earth has seen the world, and knows who's hurrying where.",
    ],
  ],
  剑锋金: [
    [
      "剑锋上的一线亮，大半辈子收在鞘里。",
      "The bright line along a sword's edge, which spends most of its life in the sheath.",
    ],
    [
      "剑刃薄得几乎看不见，可是谁都绕着它走。",
      "The edge of a sword is almost too thin to see, and everyone walks around it.",
    ],
  ],
  山头火: [
    ["山顶上的一堆火，隔几座山也看得见。", "A fire on a mountaintop. You can see it three valleys away."],
    [
      "山头点起火来，山下的人就知道，有人醒着。",
      "When there's a fire on the peak, the people below know that somebody's awake.",
    ],
  ],
  涧下水: [
    [
      "山涧底下的水，绕着石头走，不吵架。",
      "Water at the bottom of a ravine. It goes around every stone without an argument.",
    ],
    [
      "山涧在石头底下说话，蹲下来的人才听得清。",
      "A mountain brook talks under the stones, for anyone who crouches down to listen.",
    ],
  ],
  城头土: [
    [
      "城墙上的土，一层一层夯出来，风吹不散。",
      "The earth of a city wall, pounded down layer by layer. No wind will move it.",
    ],
    [
      "城头的土站得高，下雨先知道，出太阳也先知道。",
      "The top of a city wall is the first to know about rain, and the first to know about sun.",
    ],
  ],
  白蜡金: [
    [
      "刚出炉的银亮，还软着，留得下指印。",
      "Metal fresh from the mold, still soft enough to take a fingerprint.",
    ],
    [
      "像一截刚化开的白蜡，给它什么模子，它就成什么样子。",
      "Like freshly melted wax, it takes the shape of whatever holds it.",
    ],
  ],
  杨柳木: [
    [
      "河边的杨柳，风来一回，它写一行字。",
      "A willow by the river. Every breeze is another line of handwriting.",
    ],
    [
      "折一枝柳插在哪里，哪里明年就有阴凉。",
      "Stick a willow branch in the ground anywhere, and next year there's shade.",
    ],
  ],
  泉中水: [
    ["石缝里的泉，舀走一瓢，又满一瓢。", "A spring between rocks. Take out a cupful, and there's another."],
    [
      "泉眼不大，走路的人都记得它在第几道弯。",
      "It's a small spring, and every hiker knows at which bend to find it.",
    ],
  ],
  屋上土: [
    [
      "屋顶的瓦，自己淋着，底下是干的。",
      "Tiles on a roof. They get rained on, and everyone underneath stays dry.",
    ],
    [
      "屋顶上长着两棵草，底下的人一辈子不知道。",
      "There's grass growing on the roof, and the people below never find out.",
    ],
  ],
  霹雳火: [
    [
      "夏夜的一道闪电，只亮一下，整条路都看清了。",
      "Lightning on a summer night. One flash, and you've seen the whole road.",
    ],
    [
      "一声响雷，狗跳起来，睡着的种子也醒了。",
      "One clap of thunder, and the dog jumps up, and so do the seeds.",
    ],
  ],
  松柏木: [
    ["雪地里的松柏，别的树睡了，它还醒着。", "Pines in the snow, awake while the other trees sleep."],
    [
      "松柏不赶花期，它赶的是一百年后的那场雪。",
      "A pine isn't in time for any blossom season, but for a snowfall a century away.",
    ],
  ],
  长流水: [
    ["一条不急的长河，问它去哪儿，它只管走。", "A long, slow river. Ask where it's going, and it just goes."],
    [
      "长河不回头，可是两岸的村子都叫它的名字。",
      "A long river never turns back, and all the villages along it carry its name.",
    ],
  ],
  砂石金: [
    ["河滩砂里的金粒，蹲下来才看得见。", "Gold dust in a riverbed. You have to crouch down to see it."],
    [
      "金粒混在砂里，太阳斜着照的时候，才露一露脸。",
      "The gold hides among the sand and shows its face when the sun is low.",
    ],
  ],
  山下火: [
    [
      "山脚人家的灯火，晚归的人朝它走。",
      "A lit window at the foot of a mountain. People who are out late walk toward it.",
    ],
    [
      "山脚生着一堆火，讲故事的人刚坐下来。",
      "There's a campfire at the foot of the mountain, and the storyteller has just sat down.",
    ],
  ],
  平地木: [
    [
      "平原上的一棵树，走了半天的人都在它底下歇过。",
      "One tree on a plain. Everybody who has crossed it has rested there.",
    ],
    [
      "平原上风大，那棵树就学会了跟风说话。",
      "The plain is windy, so the tree learned to talk with the wind.",
    ],
  ],
  壁上土: [
    ["墙上的泥，抹得平平的，风就进不了屋。", "Plaster on a wall, smoothed by hand. It keeps the wind out."],
    [
      "一面刷白的墙，孩子第一张画就画在上面。",
      "It's a whitewashed wall, on which some child made a first drawing.",
    ],
  ],
  金箔金: [
    [
      "薄薄一层金箔，贴在哪里，哪里就亮。",
      "Gold leaf, thinner than paper. Whatever it touches begins to glow.",
    ],
    [
      "工匠吹一口气，金箔就飞起来，所以他做这一行，说话都轻。",
      "One breath sends gold leaf flying, so those who work with it speak softly.",
    ],
  ],
  覆灯火: [
    ["罩子里的灯，风大的晚上也不晃。", "A lamp under its glass, steady on a windy night."],
    [
      "灯罩上画着几根竹子，点亮以后，影子比竹子还好看。",
      "There's bamboo painted on the lampshade, and lit up, the shadow is better than the painting.",
    ],
  ],
  天河水: [
    ["天上落下来的雨，不挑田，都浇。", "Rain from the river of stars. It doesn't choose its fields."],
    [
      "七月的晚上抬头看，天上有条河，凉意就是从那里来的。",
      "Look up on a July night, and there's a river in the sky, which is where the cool air comes from.",
    ],
  ],
  大驿土: [
    [
      "驿站前的大路，南来北往的，都在这里歇脚。",
      "The ground before an old inn, where every traveler has stopped to rest.",
    ],
    [
      "驿站的院子，马蹄印叠着马蹄印，谁也没有白来。",
      "The yard of the old inn is all hoofprints, one on top of another, and none of them came for nothing.",
    ],
  ],
  钗钏金: [
    [
      "首饰匣里的旧钗，隔了几代，还能戴。",
      "An old hairpin in a jewelry box. Three generations on, you could still wear it.",
    ],
    [
      "一只镯子，碰在桌沿上，叮的一声，满屋子都知道她来了。",
      "A bracelet touches the edge of a table, and the whole room knows who's here.",
    ],
  ],
  桑柘木: [
    [
      "屋后的桑树，叶子给了蚕，转身又长。",
      "The mulberry behind the house. It gives its leaves to the silkworms and grows more.",
    ],
    [
      "桑树底下，大人在摘叶子，孩子在吃桑葚，手都是紫的。",
      "Under the mulberry, the grown-ups pick leaves and the children pick berries, and everybody's hands are purple.",
    ],
  ],
  大溪水: [
    [
      "出了山的大溪，走得快，也带得动船。",
      "A mountain stream that has reached the plain, fast and strong enough for boats.",
    ],
    ["大溪到了平地，才发现自己力气这么大。", "Only on the plain does the stream find out how strong it is."],
  ],
  沙中土: [
    [
      "河湾里慢慢积起来的沙洲，一年比一年大。",
      "A sandbar in the bend of a river, a little bigger every year.",
    ],
    [
      "沙洲上先来了一只鸟，后来有了草，再后来有了人家。",
      "First a bird came to the sandbar, then grass, and then a house with a light on.",
    ],
  ],
  天上火: [
    ["头顶的太阳，用不着谁替它介绍。", "The sun overhead. It needs no introduction."],
    [
      "日头底下，晾衣服的、晒书的、等人的，都沾了光。",
      "Under one sun, there's laundry drying, books airing, and somebody waiting for a friend.",
    ],
  ],
  石榴木: [
    ["五月的石榴树，花开得晚，开得最红。", "A pomegranate tree in May, the last to bloom and the reddest."],
    [
      "石榴一开口，里面满满当当，都是攒了一个夏天的话。",
      "When a pomegranate opens, it's packed with everything it saved up over the summer.",
    ],
  ],
  大海水: [
    ["大海，什么河来了，都收下。", "The sea. Whatever river turns up, it's welcome."],
    [
      "大海不挑日子，每天都有船从它那里回来。",
      "The sea has no special days, and boats come home from it on every one of them.",
    ],
  ],
};

const shapes: Record<string, readonly Pair[]> = {
  甲: [
    [
      "这样的年份里，{month}月的你是一棵树，认准了光，就往那边长。",
      "Into such a year, a {month} month brought you, a tree that has seen the light and grows that way.",
    ],
    [
      "{month}月的你站在这里，像一截直直的树干，谁累了都能靠一靠。",
      "And there you stand, of a {month} month, a good straight trunk for anyone who needs to lean.",
    ],
    [
      "{month}月的你在这中间长出了枝叶，好让后来的人有个地方说话。",
      "In the middle of it, a {month} month put out leaves, which is you, so that people would have a place to sit and talk.",
    ],
  ],
  乙: [
    [
      "这样的年份里，{month}月的你是一根藤，墙再高，也只是每天再往上一点。",
      "Into such a year, a {month} month brought you, a vine that goes up the highest wall a little every day.",
    ],
    [
      "{month}月的你从旁边伸过来，软软的一根，一直在走。",
      "And then there's you, of a {month} month, coming in from the side, soft and always on your way.",
    ],
    [
      "{month}月的你在边上编了一道花篱，风进得来，牛进不来。",
      "At the edge of it, you, born in a {month} month, wove a flowering hedge that lets in the wind and keeps out the cows.",
    ],
  ],
  丙: [
    [
      "这样的年份里，{month}月的你是一个大晴天，出门的人都不用带伞。",
      "Into such a year, a {month} month brought you, a clear day, when people leave their umbrellas at home.",
    ],
    [
      "{month}月的你从后面升起来，把半条街照亮了。",
      "And behind it, on a {month} morning, you rose and lit up half the street.",
    ],
    [
      "{month}月的你在大路边生了一堆火，谁路过都能烤烤手。",
      "By the side of its road, you, born in a {month} month, built a fire where anyone may warm their hands.",
    ],
  ],
  丁: [
    [
      "这样的年份里，{month}月的你是一盏灯，有人在灯下把信写完了。",
      "Into such a year, a {month} month brought you, a lamp by which somebody finished a letter.",
    ],
    [
      "{month}月的你拿手护着一点亮，从那里走了很远。",
      "And through it, you, born in a {month} month, carried one small flame a long way behind your hand.",
    ],
    [
      "{month}月的你把灯芯拨到刚好，照得见一页字。",
      "In it, you, born in a {month} month, trimmed the wick just enough to light a page.",
    ],
  ],
  戊: [
    [
      "这样的年份里，{month}月的你是一座山，站在那里，就是答复。",
      "Into such a year, a {month} month brought you, a mountain whose answer is to stand there.",
    ],
    [
      "{month}月的你在它旁边隆起来，云到了这儿也要停一停。",
      "And next to it, in a {month} month, you rose into a hill where even clouds stop for a bit.",
    ],
    [
      "{month}月的你垒得高高的，站上去，看得见来的路。",
      "In it, you, born in a {month} month, piled things up until one could see the road you came by.",
    ],
  ],
  己: [
    [
      "这样的年份里，{month}月的你是一块田，谁带种子来，都愿意试试。",
      "Into such a year, a {month} month brought you, a field that'll try whatever seed people bring.",
    ],
    [
      "{month}月的你在边上开了一片园子，篱笆很矮。",
      "And beside it, you, born in a {month} month, made a garden with a very low fence.",
    ],
    [
      "{month}月的你把地翻松了，撒下种子，不告诉别人种的是什么。",
      "In it, you, born in a {month} month, turned the soil, sowed something, and didn't tell anyone what.",
    ],
  ],
  庚: [
    [
      "这样的年份里，{month}月的你是一把好刀，用得多，收得也稳。",
      "Into such a year, a {month} month brought you, a good knife, used often and always put back.",
    ],
    [
      "{month}月的你在这中间炼成一块钢，落地有声。",
      "And out of it, a {month} month forged you, a piece of steel that rings when it's set down.",
    ],
    [
      "{month}月的你是挂在那儿的一口钟，不轻易响，响了就算数。",
      "In it hangs a bell, which is you, born in a {month} month, seldom heard and never wrong.",
    ],
  ],
  辛: [
    [
      "这样的年份里，{month}月的你是一件银器，越擦越亮，越看越细。",
      "Into such a year, a {month} month brought you, a piece of silver that gets brighter with every polish.",
    ],
    [
      "{month}月的你磨出了一个亮面，照得见人。",
      "And in it, you, born in a {month} month, polished one facet clear enough to see a face in.",
    ],
    [
      "{month}月的你把自己收在掌心，磨了又磨，到今天还说差一点。",
      "You, born in a {month} month, have been polishing yourself ever since, and you still say it isn't finished.",
    ],
  ],
  壬: [
    [
      "这样的年份里，{month}月的你是一条江，拐了许多弯，还认得海。",
      "Into such a year, a {month} month brought you, a river that still knows the way to the sea after all those bends.",
    ],
    [
      "{month}月的你从那里流出来，越走越宽。",
      "And from there, in a {month} month, you began to flow, and you've been getting wider since.",
    ],
    [
      "{month}月的你从那里上了路，每到一处，都留下半条河的故事。",
      "From there, you, born in a {month} month, set out, and left half a river's worth of stories wherever you stopped.",
    ],
  ],
  癸: [
    [
      "这样的年份里，{month}月的你是一场细雨，听不见下，出门才知道湿了。",
      "Into such a year, a {month} month brought you, a fine rain: no noise, and everything's soaked.",
    ],
    [
      "{month}月的你是清早聚起来的一滴露，叶子都认识你。",
      "And in the morning, there you were, born in a {month} month, a drop of dew that the leaves know by name.",
    ],
    [
      "{month}月的你慢慢渗下去，几年以后，那里有了一口井。",
      "You, born in a {month} month, sank in quietly, and a few years later there was a well.",
    ],
  ],
};

const invitations: readonly Pair[] = [
  [
    "这一卷写给{birthday}出生的人：怎样扎根，怎样借力，又在什么时候开花。",
    "This volume is for somebody born on {birthday}, and tells how you take root, find support, and bloom.",
  ],
  [
    "后面八章，从一幅远景走到你每天走的路上，{birthday}是它的门牌。",
    "Eight chapters lead from a distant view to the street you walk every day, and {birthday} is the number on the door.",
  ],
  [
    "书里没有吉凶，只有一些从{birthYear}年起你就知道、还没有人说出来的事。",
    "You'll find no omens here, only a few things you've known since {birthYear} and never heard anyone say.",
  ],
  [
    "泡杯茶，把灯挪近一点，从{birthday}说起的事，要慢慢读。",
    "Make some tea and pull the lamp closer, for a story that begins on {birthday} takes its time.",
  ],
  [
    "随便从哪一章开始都行，{birthYear}年来的那个人，每一页都在。",
    "Start with any chapter you like, since whoever arrived in {birthYear} is on every page.",
  ],
  [
    "读的时候带支笔，哪一句不像{birthday}的那个人，就划掉，写上自己的。",
    "Keep a pencil at hand, and where a line isn't the person of {birthday}, cross it out and write your own.",
  ],
];

export const preface = ({ yearSound, stem, say }: Reader) => [
  say(lineOf(sounds, yearSound), "sound"),
  say(lineOf(shapes, stem), "shape"),
  say(invitations, "invitation"),
];
