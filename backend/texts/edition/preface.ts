/*
 * Builds the three passages of a preface, in order: the year, the person, and an invitation to
 * read on. The first two are picked by key, the year's sound choosing a list in one table and the
 * stem choosing a list in another, while the invitation comes from one list shared by all readers.
 * Each passage is a pair with the Chinese text first and the English second, and names in braces
 * mark the places where a reader's own details belong. The tables are constants and hold no state;
 * the wording is settled through the functions that the Reader brings along.
 */
import type { Pair } from "#/backend/texts/choose";
import { lineOf, type Reader } from "./reader";

// What stands on the cover, below the name of the year's sound.

const sounds: Record<string, readonly Pair[]> = {
  海中金: [
    [
      "沉在海底的金子，不发光，也不生锈。",
      "Gold on the floor of the sea, which doesn't shine, and doesn't rust.",
    ],
    [
      "海底有一块金子，谁也没见过，潮水天天替它擦。",
      "There's gold on the sea floor that nobody has seen, and the tide polishes it daily.",
    ],
    [
      "渔船的网里，偶尔捞起一点亮，打鱼的人看了看，又放了回去。",
      "Now and then, something bright comes up in a fishing net, and the fisherman looks at it and lets it go back.",
    ],
  ],
  炉中火: [
    [
      "炉膛里的火，门关着，屋子照样暖。",
      "A fire in the furnace. The door is shut, and the whole house is warm.",
    ],
    ["炉火有分寸，烤得熟饼，烧不着屋。", "A furnace fire that bakes the bread and spares the house."],
    [
      "铁匠歇了，炉子还红着，猫挑了最近的那块砖。",
      "The smith has gone home, the furnace still glows, and the cat has chosen the nearest brick.",
    ],
  ],
  大林木: [
    ["一整片林子，说不清是哪棵先绿的。", "A whole forest, and no telling which tree turned green first."],
    [
      "林子里的树肩并着肩，风来了，一起响。",
      "Trees in a forest stand shoulder to shoulder and rustle all at once.",
    ],
    [
      "走进大林子的人，声音会先小下来，再慢慢大方起来。",
      "People who walk into a great forest go quiet first, and then grow easy.",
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
    [
      "路边的土上有一行小脚印，走着走着，变成了大脚印。",
      "In the earth by the road, there's a line of small footprints that gradually turn into large ones.",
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
    [
      "剑锋照见过月亮，从那以后，它更愿意待在桌上裁信。",
      "A sword's edge once caught the moon, and ever since, it would rather open letters.",
    ],
  ],
  山头火: [
    ["山顶上的一堆火，隔几座山也看得见。", "A fire on a mountaintop. You can see it three valleys away."],
    [
      "山头点起火来，山下的人就知道，有人醒着。",
      "When there's a fire on the peak, the people below know that somebody's awake.",
    ],
    [
      "山顶的火堆边，总有人多带了一把椅子。",
      "Beside a fire on a mountaintop, there's always one chair too many, in case.",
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
    [
      "涧水流到平地，才想起回头看看那座山有多高。",
      "The mountain brook reaches level ground before it thinks of looking back at how high that was.",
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
    [
      "城头的土里长了一棵枣树，守城的换了几代，枣年年分。",
      "A date tree grows from the city wall, and generations of guards have shared the fruit.",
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
    [
      "刚浇出来的一只银勺，还没有人用过，已经照见了一屋子的人。",
      "It's a spoon fresh from the mold, never used, with a whole room reflected in it.",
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
    ["柳枝垂到水面，鱼以为下雨了。", "The willow's branches touch the river, and the fish take it for rain."],
  ],
  泉中水: [
    ["石缝里的泉，舀走一瓢，又满一瓢。", "A spring between rocks. Take out a cupful, and there's another."],
    [
      "泉眼不大，走路的人都记得它在第几道弯。",
      "It's a small spring, and every hiker knows at which bend to find it.",
    ],
    [
      "泉水边放着一只公用的瓢，缺了个口，谁也舍不得换。",
      "By the spring hangs a cup for everybody, chipped at the rim, which nobody will replace.",
    ],
  ],
  屋上土: [
    [
      "屋顶的瓦，自己淋着，底下是干的。",
      "Tiles on a roof. They get rained on, and everyone underneath stays dry.",
    ],
    [
      "一层土铺在屋顶上，冬天暖，夏天凉，住在底下的人很少想起它。",
      "Earth on a roof keeps the house warm in winter and cool in summer, and the people below hardly ever think of it.",
    ],
    [
      "瓦缝里长出一棵小草，底下的人抬头笑了笑，由它去。",
      "A blade of grass has come up between the roof tiles, and the people below smile and let it be.",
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
    [
      "闪电走了很久，墙上的人影还记得自己刚才的姿势。",
      "The lightning's long gone, and everyone still remembers how they stood.",
    ],
  ],
  松柏木: [
    ["雪地里的松柏，别的树睡了，它还醒着。", "Pines in the snow, awake while the other trees sleep."],
    [
      "松柏不赶花期，它赶的是一百年后的那场雪。",
      "A pine isn't in time for any blossom season, but for a snowfall a century away.",
    ],
    [
      "松针落了厚厚一层，走上去没有声音，像走在很老的故事里。",
      "Pine needles lie so thick that a step makes no noise, as in a very old story.",
    ],
  ],
  长流水: [
    ["一条不急的长河，问它去哪儿，它只管走。", "A long, slow river. Ask where it's going, and it just goes."],
    [
      "长河不回头，可是两岸的村子都叫它的名字。",
      "A long river never turns back, and all the villages along it carry its name.",
    ],
    [
      "长河边有人洗衣，有人写诗，它给两边的都是同一种凉。",
      "By the long river, some wash clothes and some write poems, and the water's equally cool for both.",
    ],
  ],
  砂石金: [
    ["河滩砂里的金粒，蹲下来才看得见。", "Gold dust in a riverbed. You have to crouch down to see it."],
    [
      "金粒混在砂里，太阳斜着照的时候，才露一露脸。",
      "The gold hides among the sand and shows its face when the sun is low.",
    ],
    [
      "河水退了，孩子捡到一粒亮的，攥了一路，手心都热了。",
      "The river has gone down, and a child carries one shining grain home in a warm fist.",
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
    [
      "山脚的灶刚生起来，炊烟比人先到了半山腰。",
      "Somebody has just lit the stove at the foot of the mountain, and the smoke's halfway up already.",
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
    [
      "平原上的树，影子拉得长，傍晚能一直伸到邻村。",
      "A tree on the plain casts such a long shadow that by evening it's visiting the next village.",
    ],
  ],
  壁上土: [
    ["墙上的泥，抹得平平的，风就进不了屋。", "Plaster on a wall, smoothed by hand. It keeps the wind out."],
    [
      "一面刷白的墙，孩子第一张画就画在上面。",
      "It's a whitewashed wall, on which some child made a first drawing.",
    ],
    [
      "土墙晒了一天，晚上靠上去，它还在往外还太阳。",
      "An earthen wall stands in the sun all day and gives it back at night to whoever leans there.",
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
    [
      "旧书的边上刷着一道金，合起来才看得见。",
      "There's gold on the edges of an old book, and one sees it only when the book is closed.",
    ],
  ],
  覆灯火: [
    ["罩子里的灯，风大的晚上也不晃。", "A lamp under its glass, steady on a windy night."],
    [
      "灯罩上画着几根竹子，点亮以后，影子比竹子还好看。",
      "There's bamboo painted on the lampshade, and lit up, the shadow is better than the painting.",
    ],
    [
      "走廊尽头留着一盏灯，罩子擦得干净，晚归的人不用摸墙。",
      "At the end of the hall, a lamp's been left on, and nobody who's late has to feel along the wall.",
    ],
  ],
  天河水: [
    ["天上落下来的雨，不挑田，都浇。", "Rain from the river of stars. It doesn't choose its fields."],
    [
      "七月的晚上抬头看，天上有条河，凉意就是从那里来的。",
      "Look up on a July night, and there's a river in the sky, which is where the cool air comes from.",
    ],
    [
      "七月的雨从很高的地方来，落到荷叶上，才第一次坐下。",
      "July rain comes from very high up and sits down for the first time on a lotus leaf.",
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
    [
      "沙洲上插着一根竹竿，是谁小时候量水用的，水退了，它还站着。",
      "On the sandbar stands a stick with which some child once measured the river.",
    ],
  ],
  天上火: [
    ["头顶的太阳，用不着谁替它介绍。", "The sun overhead. It needs no introduction."],
    [
      "日头底下，晾衣服的、晒书的、等人的，都沾了光。",
      "Under one sun, there's laundry drying, books airing, and somebody waiting for a friend.",
    ],
    [
      "太阳从不迟到，可是每天早上，都有人为它高兴一回。",
      "The sun has never been late, and still, somebody's glad of it every morning.",
    ],
  ],
  石榴木: [
    ["五月的石榴树，花开得晚，开得最红。", "A pomegranate tree in May, the last to bloom and the reddest."],
    [
      "石榴一开口，里面满满当当，都是攒了一个夏天的话。",
      "When a pomegranate opens, it's packed with everything it saved up over the summer.",
    ],
    [
      "石榴树下的桌子，夏天吃饭，秋天算账，算着算着，掉下来一个。",
      "There's a table under the pomegranate tree, and while people do their sums there in the fall, one drops.",
    ],
  ],
  大海水: [
    ["大海，什么河来了，都收下。", "The sea. Whatever river turns up, it's welcome."],
    [
      "大海不挑日子，每天都有船从它那里回来。",
      "The sea has no special days, and boats come home from it on every one of them.",
    ],
    [
      "海边的人说话声音大，因为从小就跟浪说话。",
      "People by the sea have loud voices, because they grew up talking with the waves.",
    ],
  ],
};

/**
 * One list for each of the ten heavenly stems, six pairs in each. The six follow the same pattern
 * under every stem: the first opens with “Into such a year”, the second with “Its {month} month”,
 * the sixth with “Like”. Several lean on the passage before them, since “such a year” and “its”
 * have nothing to point to unless a year has just been described. Both halves of every pair carry
 * {month}, in Chinese directly before 月 and in English before the word “month”, so the value must
 * be the bare name or number without either word. The type accepts any string as a key, so a
 * mistyped stem still compiles.
 */
const shapes: Record<string, readonly Pair[]> = {
  甲: [
    [
      "这样的年份里，{month}月的你是一棵树，认准了光，就往那边长。",
      "Into such a year, a {month} month brought you, a tree that has seen the light and grows that way.",
    ],
    [
      "你生在这一年的{month}月，像一截直直的树干，谁累了都能靠一靠。",
      "Its {month} month brought you, a good straight trunk for anyone who needs to lean.",
    ],
    [
      "到了{month}月，添了一棵树，就是你，底下常有人坐着说话。",
      "In its {month} month, one more tree came up, which is you, and people like to sit under it and talk.",
    ],
    [
      "那一年的{month}月里，山坡上多出一道影子，原来是你站直了。",
      "There was a new shadow on the hillside that {month} month, and it was you, standing up.",
    ],
    [
      "{month}月递过来一颗种子，不大，里面叠着一整根房梁，那是你。",
      "The {month} month handed over a seed with a whole roof beam folded up in it, and that was you.",
    ],
    [
      "像门前新栽的一棵小树，你在{month}月落了地，头一件事是抬头。",
      "Like a young tree planted by the door, you arrived in the {month} month and began by looking up.",
    ],
  ],
  乙: [
    [
      "这样的年份里，{month}月的你是一根藤，墙再高，也只是每天再往上一点。",
      "Into such a year, a {month} month brought you, a vine that goes up the highest wall a little every day.",
    ],
    [
      "你生在这一年的{month}月，像一根软软的藤，不跟谁抢，一直在长。",
      "Its {month} month brought you, a soft vine that fights with nobody and never stops growing.",
    ],
    [
      "到了{month}月，多了一道花篱，就是你，看着柔，谁也推不倒。",
      "In its {month} month, a flowering hedge took root, which is you, soft to look at and hard to push over.",
    ],
    [
      "那一年的{month}月里，有根细细的须探出来，碰了碰这个世界，那是你。",
      "A thin green curl reached out that {month} month and touched the world, and that was you.",
    ],
    [
      "{month}月路过一处墙角，留下一点绿，谁也没种，你就长出来了。",
      "The {month} month passed a corner of the wall and left some green there, which nobody had planted: you.",
    ],
    [
      "像窗台上的一盆小花，你在{month}月落了地，先朝着有人说话的那边开。",
      "Like a flower on a windowsill, you arrived in the {month} month and opened toward the voices.",
    ],
  ],
  丙: [
    [
      "这样的年份里，{month}月的你是一个大晴天，出门的人都不用带伞。",
      "Into such a year, a {month} month brought you, a clear day, when people leave their umbrellas at home.",
    ],
    [
      "你生在这一年的{month}月，像早晨的太阳，一露面，半条街都亮了。",
      "Its {month} month brought you, a morning sun that lights up half the street by turning up.",
    ],
    [
      "到了{month}月，有人生起一堆火，就是你，谁路过都能烤烤手。",
      "In its {month} month, a fire was lit, which is you, and anyone may warm their hands at it.",
    ],
    [
      "那一年的{month}月里，有间屋子忽然亮堂起来，没人去开灯，是你来了。",
      "One room grew bright that {month} month, though nobody had touched the lamp, because you'd come.",
    ],
    [
      "{month}月把云拨开一道缝，你从那里照进来，挑了最大的一扇窗。",
      "The {month} month parted the clouds, and you came in through the largest window.",
    ],
    [
      "像早市上的头一声吆喝，你在{month}月落了地，整条街都听见了。",
      "Like the first call at a morning market, you arrived in the {month} month, and the whole street heard.",
    ],
  ],
  丁: [
    [
      "这样的年份里，{month}月的你是一盏灯，有人在灯下把信写完了。",
      "Into such a year, a {month} month brought you, a lamp by which somebody finished a letter.",
    ],
    [
      "你生在这一年的{month}月，像手心里护着的一点亮，走了很远也没灭。",
      "Its {month} month brought you, a small flame that has come a long way without going out.",
    ],
    [
      "到了{month}月，点起了一盏灯，就是你，不大，刚好照得见一页字。",
      "In its {month} month, a lamp was lit, which is you, not a large one, and just right to read by.",
    ],
    [
      "那一年的{month}月里，有人擦亮一根火柴，拿手护着，那点火就是你。",
      "Somebody struck a match that {month} month and held a hand around it, and the flame was you.",
    ],
    [
      "{month}月的夜里多了一颗星，不抢眼，看见的人都记住了方向。",
      "There was one more star in the nights of that {month} month, not a bright one, and whoever saw it remembered where.",
    ],
    [
      "像书页里夹着的一点光，你在{month}月落了地，翻到的人放慢了手。",
      "Like a bit of light between two pages, you arrived in the {month} month, and people turned them more slowly.",
    ],
  ],
  戊: [
    [
      "这样的年份里，{month}月的你是一座山，站在那里，就是答复。",
      "Into such a year, a {month} month brought you, a mountain whose answer is to stand there.",
    ],
    [
      "你生在这一年的{month}月，像村口的一座小山，人人拿你认路。",
      "Its {month} month brought you, a hill at the edge of town by which everyone finds the way.",
    ],
    [
      "到了{month}月，垒起了一道堤，就是你，站在旁边的人都觉得踏实。",
      "In its {month} month, a dike was built, which is you, and people feel safe standing near it.",
    ],
    [
      "那一年的{month}月里，地图上添了一个小三角，标的是你这座山。",
      "A small triangle was added to the map that {month} month, for a mountain, which was you.",
    ],
    [
      "{month}月搬来一块大石头，放在岔路口，后来人人都说“在那儿等我”。",
      "The {month} month set down a boulder at a fork in the road, and people have been saying “Meet me there” ever since.",
    ],
    [
      "像打好的地基，你在{month}月落了地，还没盖什么，已经让人安心。",
      "Like a foundation, you arrived in the {month} month, with nothing built on it yet, and people already felt better.",
    ],
  ],
  己: [
    [
      "这样的年份里，{month}月的你是一块田，谁带种子来，都愿意试试。",
      "Into such a year, a {month} month brought you, a field that'll try whatever seed people bring.",
    ],
    [
      "你生在这一年的{month}月，像一片园子，篱笆很矮，谁都能进来坐坐。",
      "Its {month} month brought you, a garden with a low fence, where anyone may come in and sit.",
    ],
    [
      "到了{month}月，翻松了一块地，就是你，种下去的东西，过些日子都有回音。",
      "In its {month} month, a patch of soil was turned, which is you, and whatever's planted there comes up in time.",
    ],
    [
      "那一年的{month}月里，有捧土被人带回家，装进花盆，那是你。",
      "Somebody took home a handful of soil that {month} month and put it in a flowerpot, and that was you.",
    ],
    [
      "{month}月下过一场透雨，地松了，你就在那块最软的地方。",
      "It rained right through in that {month} month, the ground grew soft, and the softest spot was you.",
    ],
    [
      "像灶边的一块暖砖，你在{month}月落了地，谁冷了都来挨一挨。",
      "Like a warm brick by the stove, you arrived in the {month} month, and whoever was cold came closer.",
    ],
  ],
  庚: [
    [
      "这样的年份里，{month}月的你是一把好刀，用得多，收得也稳。",
      "Into such a year, a {month} month brought you, a good knife, used often and always put back.",
    ],
    [
      "你生在这一年的{month}月，像一块炼过的钢，说话落地有声。",
      "Its {month} month brought you, a piece of tempered steel whose word has a ring to it.",
    ],
    [
      "到了{month}月，挂起了一口钟，就是你，不轻易响，响了就算数。",
      "In its {month} month, a bell was hung, which is you, seldom heard and always meant.",
    ],
    [
      "那一年的{month}月里，铁砧上落下头一锤，火星溅开，是你在说话。",
      "The first hammer fell that {month} month, sparks flew, and that was you, speaking up.",
    ],
    [
      "{month}月磨好了一把斧子，靠在门边，那股利索劲就是你。",
      "The {month} month sharpened an ax and leaned it by the door, ready, like you.",
    ],
    [
      "像一枚新钉子，你在{month}月落了地，扎进哪里，就把哪里钉牢。",
      "Like a new nail, you arrived in the {month} month and held fast wherever you went in.",
    ],
  ],
  辛: [
    [
      "这样的年份里，{month}月的你是一件银器，越擦越亮，越看越细。",
      "Into such a year, a {month} month brought you, a piece of silver that gets brighter with every polish.",
    ],
    [
      "你生在这一年的{month}月，像一面磨亮的镜子，细小的地方也照得见。",
      "Its {month} month brought you, a polished mirror in which small things show.",
    ],
    [
      "到了{month}月，打成了一件首饰，就是你，磨了又磨，到今天还说差一点。",
      "In its {month} month, a piece of jewelry was made, which is you, and you still say that it needs another polish.",
    ],
    [
      "那一年的{month}月里，雪地上有一点闪，走近了看，是你。",
      "Something glittered in the grass that {month} month, and from close up, it was you.",
    ],
    [
      "{month}月穿好了一根针，线还没有颜色，等你来挑。",
      "The {month} month threaded a needle and left the color to you.",
    ],
    [
      "像一只小铃铛，你在{month}月落了地，声音不大，满屋子都静下来听。",
      "Like a small bell, you arrived in the {month} month, not loud, and the whole room went quiet to listen.",
    ],
  ],
  壬: [
    [
      "这样的年份里，{month}月的你是一条江，拐了许多弯，还认得海。",
      "Into such a year, a {month} month brought you, a river that still knows the way to the sea after all those bends.",
    ],
    [
      "你生在这一年的{month}月，像一条大河，越走越宽。",
      "Its {month} month brought you, a river that gets wider as it goes.",
    ],
    [
      "到了{month}月，涨了一回水，就是你，走到哪儿，都带着上游的故事。",
      "In its {month} month, the water rose, which is you, and wherever you go, you bring stories from upstream.",
    ],
    [
      "那一年的{month}月里，上游开了闸，头一个浪就是你。",
      "They opened a gate upstream that {month} month, and the first wave was you.",
    ],
    [
      "{month}月的海图上多了一条线，弯弯的，一直画到纸外面去。",
      "The charts of that {month} month show a new line, which curves along and runs off the paper: you.",
    ],
    [
      "像靠岸的一条船，你在{month}月落了地，缆绳还湿着，已经在问下一站。",
      "Like a boat coming in, you arrived in the {month} month and asked about the next port with the rope still wet.",
    ],
  ],
  癸: [
    [
      "这样的年份里，{month}月的你是一场细雨，听不见下，出门才知道湿了。",
      "Into such a year, a {month} month brought you, a fine rain: no noise, and everything's soaked.",
    ],
    [
      "你生在这一年的{month}月，像清早的一滴露，不声不响，叶子先知道。",
      "Its {month} month brought you, a drop of dew that makes no noise and does the leaf good.",
    ],
    [
      "到了{month}月，打了一口井，就是你，不起眼，谁渴了都想得起来。",
      "In its {month} month, a well was dug, which is you, easy to overlook until somebody's thirsty.",
    ],
    [
      "那一年的{month}月里，屋檐滴下一滴水，底下的石头记住了，那是你。",
      "A drop fell from the eaves that {month} month, and the stone below remembered it, and that was you.",
    ],
    [
      "{month}月的清晨起了雾，雾散了，每片叶子上都留着一点你。",
      "There was fog on a morning of that {month} month, and when it lifted, there was a little of you on every leaf.",
    ],
    [
      "像墨落进清水，你在{month}月落了地，慢慢地，整碗都有了颜色。",
      "Like ink in clear water, you arrived in the {month} month, and slowly the whole bowl took on color.",
    ],
  ],
};

/**
 * These depend on neither the sound nor the stem, so any of the ten must suit every reader and
 * follow any of the shapes. Each pair uses exactly one placeholder, {birthday} or {birthYear}, and
 * the same one in both languages; a new pair with another name would need a value that the others
 * don't ask for. In Chinese, 年 is already written after {birthYear}, so the value is the year
 * alone, while {birthday} has to read well after “on” in English and before 出生 in Chinese. The
 * second pair gives the number of chapters as plain words, so it has to be edited by hand if that
 * number changes.
 */
const invitations: readonly Pair[] = [
  [
    "这一卷写给{birthday}出生的人：哪里站得稳，累了靠什么，什么时候最像自己。",
    "This volume is for somebody born on {birthday}, and tells where you stand firm, what you lean on, and when you're most yourself.",
  ],
  [
    "后面八章，从一幅远景，走到你每天走的路上，写的都是{birthday}出生的那个人。",
    "Eight chapters lead from a distant view to the street you walk every day, and all of them are about somebody born on {birthday}.",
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
    "随便从哪一章开始都行，每一章说的都是{birthYear}年出生的那个人。",
    "Start with any chapter you like, since every one of them is about the same person, born in {birthYear}.",
  ],
  [
    "读的时候带支笔，哪一句不像{birthday}的那个人，就划掉，写上自己的。",
    "Keep a pencil at hand, and where a line isn't the person of {birthday}, cross it out and write your own.",
  ],
  [
    "这本书认得一个人，生在{birthday}，别的它都不知道，要你边读边告诉它。",
    "All this book knows is somebody born on {birthday}, and the rest you'll have to tell it as you read.",
  ],
  [
    "从{birthYear}年到今天，你听过许多关于自己的话，再多听几句，信不信由你。",
    "You've been told a good deal about yourself since {birthYear}, so here's a little more, to believe or not.",
  ],
  [
    "先翻到哪页算哪页，{birthday}那天的人和事，在每一页都留了门。",
    "Open it anywhere, since there's a door to {birthday} on every page.",
  ],
  [
    "把它当成一封寄晚了的信，收信人生在{birthYear}年，地址没有变。",
    "Take it as a letter that's late, addressed to somebody born in {birthYear}, who's still at the same address.",
  ],
];

/**
 * A list of one, because sayOf is called with a list of pairs here just as it is with the sounds.
 * It is the only text that uses {year}; the sound lines themselves contain no placeholders. The
 * value goes in without 年 or the word “year”, since both are already in the text, and the English
 * article also stands outside the braces. Another pair added here would have to go before every
 * line of every sound, because the list is passed along whatever yearSound is.
 */
const years: readonly Pair[] = [["{year}年", "A {year} year"]];

/**
 * The order of the array matters: the shape lines say “such a year” or “its”, which refer back to
 * the first passage, and the invitation closes. For yearSound 海中金 and stem 甲, lineOf is given
 * those keys with the two tables, whose entries hold three and six pairs, and the last call gets
 * all ten invitations without a lookup. Some sounds have only two pairs, so nothing here may count
 * on a third. Each call passes a label of its own, “sound”, “shape” or “invitation”. say and sayOf
 * are taken out of the Reader and called bare, so neither can rely on “this” being the Reader.
 */
export const preface = ({ yearSound, stem, say, sayOf }: Reader) => [
  sayOf(years, lineOf(sounds, yearSound), "sound"),
  say(lineOf(shapes, stem), "shape"),
  say(invitations, "invitation"),
];
