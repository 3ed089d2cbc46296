import type { Pair } from "#/backend/texts/choose";

/** Two pictures for each of the sixty days, and who stands in them. */
export const dayPictures: Record<string, readonly Pair[]> = {
  甲子: [
    [
      "冬夜河边的一棵树。初见的人说你冷清，熟了才知道，你满脑子都是春天的打算。",
      "A tree by a winter river at night. People find you cool at first. Later they learn that your head is full of plans for spring.",
    ],
    [
      "河面结了冰，树在岸上数年轮。你记事早，记得也牢，别人忘了的约定，你还替他留着。",
      "Ice on the river, and a tree on the bank counting its rings. You remember early things, and you keep appointments that others forgot they made.",
    ],
  ],
  乙丑: [
    [
      "冻土里等着的草籽。你不催，也不声张，日子一到，自己就冒出来了。",
      "A seed in frozen ground. You don't push and you don't announce anything. One day you're simply up.",
    ],
    [
      "冬天窗台上的一盆水仙。地方小，灯也暗，到了日子你照样开，还把花朝着别人。",
      "A pot of narcissus on a winter sill. There's little room and less light. You bloom on time and turn the flowers toward the others.",
    ],
  ],
  丙寅: [
    [
      "树林后面刚升起的太阳。你一进门，屋里的人就坐直了些。",
      "The sun coming up behind the trees. When you walk in, people sit up a little.",
    ],
    [
      "爬过山脊的头一道光。你爱当第一个：第一个到，第一个举手，第一个说走。",
      "The first light over a ridge. You like being first: first there, first to raise a hand, first to say, “Let's go.”",
    ],
  ],
  丁卯: [
    [
      "早春草屋里的灯。你说话轻，可别人会把椅子挪近了听。",
      "A lamp in a cottage, early in spring. You speak softly, and people move their chairs closer.",
    ],
    [
      "花市收摊前的一盏纸灯。你看东西总看得出好来，剩下的那把花，你会带走。",
      "A paper lantern at a flower market, just before closing. You see the good in things, and you take home the last bunch.",
    ],
  ],
  戊辰: [
    [
      "春雨里的山，满坡都在冒芽。你看着稳当，心里有十几件事正同时在长。",
      "A mountain in spring rain. You look settled, and inside a dozen things are sprouting at once.",
    ],
    [
      "水边的大堤，上面有人放风筝。你管得住大事，也容得下孩子乱跑。",
      "A great dike with people flying kites on top. You can hold back a flood and still let the children run.",
    ],
  ],
  己巳: [
    [
      "初夏晒暖了的田埂。你让人放松，所以秘密总爱往你这里放。",
      "A path between fields, warm from the first summer sun. People relax around you, which is how you ended up with everyone's secrets.",
    ],
    [
      "灶膛边的一块暖地，猫占着。你不说欢迎，可谁来了都不想走。",
      "The warm patch by the stove, with a cat on it. You never say “welcome,” and nobody wants to leave.",
    ],
  ],
  庚午: [
    [
      "炉火正旺时的铁。你脾气来得快，转眼又去帮人搬东西了。",
      "Iron in a hot forge. Your temper comes fast, and five minutes later you're helping the same person carry a couch.",
    ],
    [
      "马蹄铁，刚钉上，还带着热气。你走到哪里都听得见脚步声，来得快，走得也干脆。",
      "A horseshoe, just nailed on and still warm. People can hear you coming. You arrive fast and leave without a fuss.",
    ],
  ],
  辛未: [
    [
      "晒在院子里的首饰盒。盖子关着，可你记得里面每一件是谁给的。",
      "A jewelry box left in the sun. The lid stays shut, and you know who gave you every single thing inside.",
    ],
    [
      "沙地里淘出来的一粒光。你挑剔，先挑自己，最后才轮到别人。",
      "One bright grain, sifted out of the sand. You're particular, with yourself first and with others last.",
    ],
  ],
  壬申: [
    [
      "刚出峡谷的江。你说得高兴时拦不住，一个人开车，又能几小时不出声。",
      "A river fresh out of the gorge. Once you get talking, there's no stopping you. Alone in a car, you can go three hours without a word.",
    ],
    [
      "泉眼底下的暗流，往哪边走都通。你认识的人多，常常自己也忘了是怎么认识的。",
      "An underground stream that comes out everywhere. You know a great many people, and you've forgotten how you met half of them.",
    ],
  ],
  癸酉: [
    [
      "杯壁上的一粒水珠，清清楚楚。你听人说话，先听见的是哪个字用得不对。",
      "A single drop on a glass, perfectly clear. When someone speaks, you hear the one word that doesn't fit.",
    ],
    [
      "酒坛口结的一层露。你说话轻，后劲大，人家走到楼下才品出味来。",
      "Dew on the neck of a wine jar. You speak lightly, and it works slowly. People get your meaning on the stairs.",
    ],
  ],
  甲戌: [
    [
      "黄昏坡顶的独树。大家都拿你当记号认路，很少有人问你累不累。",
      "A lone tree on a hill at dusk. Everyone finds their way by you, and hardly anyone asks if you're tired.",
    ],
    [
      "长在城墙上的树，根抓着砖缝。给你的地方不多，你还是长成了一处风景。",
      "A tree growing out of a city wall, its roots between the bricks. You weren't given much room, and you became a landmark.",
    ],
  ],
  乙亥: [
    [
      "湖边的芦苇，风来弯腰，风停站直。你好说话，底线一寸也没挪过。",
      "Reeds by a lake: down with the wind, up again after it. You're easy to talk to, and your limits haven't moved an inch.",
    ],
    [
      "浮在湖面的菱叶，底下连着一大片。你看着轻飘飘，其实牵着好多人的心。",
      "Lily pads on a lake, all joined underneath. You seem to drift, and a lot of people are tied to you.",
    ],
  ],
  丙子: [
    [
      "冬夜水面上的一片光。你在人前是暖的，散了场，会在楼下多站一会儿。",
      "Light on dark water. You're the warm one in company, and when it's over you stand outside for a minute before going home.",
    ],
    [
      "除夕河上的一朵烟花。你把高兴的时刻办得很隆重，清冷的时刻留给自己。",
      "Fireworks over a river on New Year's Eve. You make a big occasion of joy, and keep the cold hours to yourself.",
    ],
  ],
  丁丑: [
    [
      "牛棚里的马灯，不算亮，整夜没灭。半夜有事，大家先想到你。",
      "A lantern in a barn. It isn't very bright, and it burns all night. At two in the morning, you're the one people call.",
    ],
    [
      "年夜饭后没熄的炉子。你的好脾气有存货，别人发完火，你这儿还温着。",
      "The stove still warm after a holiday dinner. You keep a supply of patience. Everyone else has lost theirs, and yours is holding out.",
    ],
  ],
  戊寅: [
    [
      "清晨的山，雾没散，鸟先叫了。你起步慢，一旦开口，大家就当事情定了。",
      "A mountain at daybreak, birds before the fog has lifted. You take a while to speak up, and once you do, people consider it settled.",
    ],
    [
      "长满野林子的山坡。外人看着乱，你心里分得清每条小路通到哪里。",
      "A hillside gone wild. To others it's a tangle, and you know where every path comes out.",
    ],
  ],
  己卯: [
    [
      "开满野花的坡地。谁来都能坐下，你只在心里记着谁踩了花。",
      "A meadow full of wildflowers. Anybody may sit down. You just remember who stepped on the flowers.",
    ],
    [
      "种着菜又种着花的一小块地。你把有用的和没用的排在一起，说这样才叫日子。",
      "A little plot with cabbages and roses in one row. You put the useful next to the useless and call it living.",
    ],
  ],
  庚辰: [
    [
      "龙潭边埋着的剑，鞘上沾着泥。你平时不露本事，急事来了，才看得出磨得多快。",
      "A sword buried near a deep pool, with mud on its sheath. You don't show what you can do until the day it's needed.",
    ],
    [
      "雨里的铜钟，声音比晴天远。你越是遇到难事，话越少，也越准。",
      "A bronze bell in the rain, which carries further than on a fine day. The harder it gets, the less you say and the better you aim.",
    ],
  ],
  辛巳: [
    [
      "炉口边的银丝，烤得发亮。场面越大，你越讲究，手心也越出汗。",
      "Silver wire held to the flame. The bigger the occasion, the more particular you get, and the damper your palms.",
    ],
    [
      "阳光底下的一根琴弦。你绷得紧，所以准；有人轻轻碰一下，就有好声音。",
      "A string in the sun. You're tightly tuned, and that's why you're true. One light touch, and there's music.",
    ],
  ],
  壬午: [
    [
      "正午的江面，满眼碎光。你看着松快，水底下一直在算路程。",
      "A river at noon, all glitter. You seem carefree, and underneath you're working out the distance.",
    ],
    [
      "夏天的游泳池，笑声最响的那一角。你把别人逗高兴了，才去找自己的毛巾。",
      "A swimming pool in July, in the corner where they laugh the loudest. You look for your own towel after everyone else is happy.",
    ],
  ],
  癸未: [
    [
      "夏末园子里的一场小雨。你来得不声不响，走了以后大家才说，刚才舒服多了。",
      "A light rain on a garden in late summer. Nobody notices you arrive. After you've gone, they say it was nicer before.",
    ],
    [
      "渗进沙地的雨，一会儿就看不见了。你帮过的忙，多半没有人知道是你。",
      "Rain that sinks into sand and is gone. Most of the help you've given, nobody ever traced to you.",
    ],
  ],
  甲申: [
    [
      "渡口的老树，底下拴着船。你自己不爱挪窝，却盼着远处来的人。",
      "An old tree at the ferry landing, with boats tied to it. You'd rather not move, and you love people who come from far away.",
    ],
    [
      "悬崖边的松树，迎着风长。你受得了严格，受不了敷衍。",
      "A pine at the edge of a cliff, growing into the wind. You can take strictness. You can't take a shrug.",
    ],
  ],
  乙酉: [
    [
      "瓷瓶里的一枝花。看着娇，剪过几回，回回都又开了。",
      "A cut flower in a china vase. You look delicate. You've been pruned more than once and bloomed every time.",
    ],
    [
      "石头缝里的兰草，香得很小声。你的品位是天生的，解释不清，也改不掉。",
      "An orchid between rocks, with a very quiet scent. You were born with taste. You can't explain it, and you can't turn it off.",
    ],
  ],
  丙戌: [
    [
      "落在山口的夕阳，最后那阵最红。快收工时你反而来劲，正经话也总在告别时说。",
      "The sun in a mountain pass, reddest at the end. You wake up when it's time to leave, and say what matters at the door.",
    ],
    [
      "入夜前的炊烟，染着一层红。你念旧，一段路走完了，还要回头挥挥手。",
      "Chimney smoke at sundown, touched with red. You're fond of old times. When a road ends, you turn around and wave.",
    ],
  ],
  丁亥: [
    [
      "夜里湖上的渔灯。你离人不远不近，谁要亮，划几下桨就到。",
      "A fishing lamp on a dark lake. You keep a little distance, and when somebody needs light, you're there in a few strokes.",
    ],
    [
      "倒映在水里的一排灯。你感受到的总比眼前多一倍，所以容易累，也容易写出好句子。",
      "A row of lamps and their reflection. You feel everything twice, which is tiring, and it makes for good sentences.",
    ],
  ],
  戊子: [
    [
      "雪夜的山，脚下有暗河。你话少，人家以为你没听，其实每一句都流进去了。",
      "A mountain on a snowy night with a river running under it. You say so little that people think you aren't listening. Not one word got lost.",
    ],
    [
      "压在泉眼上的大石头。你平时纹丝不动，真有人渴了，你自己会挪开。",
      "A boulder on top of a spring. Nothing moves you, until somebody's thirsty. Then you roll aside.",
    ],
  ],
  己丑: [
    [
      "冬歇的田。你能安安静静坐一下午，什么也不做，也不觉得对不起谁。",
      "A field in winter. You can sit through a whole afternoon doing nothing and owe nobody an apology.",
    ],
    [
      "垒得整整齐齐的田埂。你喜欢事情一格一格的，做完一格，再看下一格。",
      "Low walls around small fields, all neat. You like things in squares, one finished before you look at the next.",
    ],
  ],
  庚寅: [
    [
      "清早进山的斧子。你说干就干，同伴还在系鞋带。",
      "An ax on its way into the woods at dawn. You've already started, and the others are still tying their shoes.",
    ],
    [
      "劈开木头的那一声脆响。你不拐弯，别人先是一愣，后来就信你了。",
      "The crack of a log splitting. You don't take detours. People blink at first, and later they trust you for it.",
    ],
  ],
  辛卯: [
    [
      "草尖上的露，亮，也脆。很小的好你记得住，很小的不好也记得住。",
      "Dew on a blade of grass, bright and easily shaken. You remember tiny kindnesses for years, and tiny slights, too.",
    ],
    [
      "别在衣领上的一枚小花。你不用站到中间，也有人会注意你今天换了什么。",
      "A small flower on a lapel. You needn't stand in the middle. People notice what you changed today.",
    ],
  ],
  壬辰: [
    [
      "蓄满了的水库。你看着平静，闸一开，能说到后半夜。",
      "A reservoir, full to the top. You look calm. Open the gate, and you'll talk until two in the morning.",
    ],
    [
      "黄梅天的大江，云压得很低。你情绪来的时候阵仗大，过后，两岸都是新绿。",
      "A big river in the rainy season, the clouds right down on it. Your moods make an entrance. Afterward, both banks are green.",
    ],
  ],
  癸巳: [
    [
      "晌午石板上的雨，一落下就成了气。你生气生不久，生完自己先笑。",
      "Rain on hot flagstones, gone in a puff. You can't stay angry, and you're usually the first to laugh about it.",
    ],
    [
      "树荫里的一口小井，井边总有人。你自己觉得普通，别人觉得你凉快。",
      "A little well in the shade, never without visitors. You think you're ordinary. Others find you refreshing.",
    ],
  ],
  甲午: [
    [
      "夏天正午的大树，自己晒着，树下坐满了人。你嘴上喊烦，手里还在给人倒茶。",
      "A big tree at noon in July, with a crowd in its shade. You grumble about company while you pour everyone more tea.",
    ],
    [
      "六月的果树，一半是花，一半是果。你等不及做完再高兴，边做边高兴。",
      "A fruit tree in June, half in flower and half in fruit. You can't wait until it's done to enjoy it, so you enjoy it on the way.",
    ],
  ],
  乙未: [
    [
      "墙根下的丝瓜藤。你不争地方，一转眼，满院子都有你。",
      "A squash vine at the foot of a wall. You never fight for room, and by August you're all over the yard.",
    ],
    [
      "晒在匾里的茶叶，越干越香。你经历过的事，过几年讲出来都好笑。",
      "Tea leaves drying in a tray, more fragrant by the hour. Give your troubles a few years, and you tell them as funny stories.",
    ],
  ],
  丙申: [
    [
      "照着江船的太阳。你走到哪儿都像刚到，没几天，店家已经认得你。",
      "Sun on a riverboat. You always seem to have just arrived, and within a week the shopkeepers know your name.",
    ],
    [
      "照在铁轨上的太阳。你在路上最像自己，包里永远有一张没用完的票。",
      "Sun on a railroad track. You're most yourself on the road, and there's always half a ticket in your bag.",
    ],
  ],
  丁酉: [
    [
      "银烛台上的灯。你讲究，杯子要配碟子，话也要配场合。",
      "A candle in a silver stick. You like things to match: the cup with the saucer, the remark with the moment.",
    ],
    [
      "首饰铺橱窗里的小灯。你一开口，普通的事也显得值钱。",
      "The little light in a jeweler's window. When you tell it, even an ordinary thing looks precious.",
    ],
  ],
  戊戌: [
    [
      "并肩的两座山。你认定的事，劝是劝不动的，端杯茶来陪着坐坐，反倒有用。",
      "Two mountains, shoulder to shoulder. Arguing won't move you. Somebody who brings tea and sits down might.",
    ],
    [
      "关外的烽火台，守着一大片空。你答应看门，就真的看了一夜。",
      "A watchtower on the frontier, keeping an eye on a great deal of nothing. You said you'd stand guard, and you stood there all night.",
    ],
  ],
  己亥: [
    [
      "湖边的湿地，鸟都爱来落脚。你从不赶人，只是每天要有一阵谁也不在。",
      "A marsh at the edge of a lake, where every bird likes to land. You never send anyone away. You just need an hour a day with nobody in it.",
    ],
    [
      "退潮后的滩涂，蹲下来才看见热闹。你有许多小爱好，没有一样为了给人看。",
      "A mudflat at low tide. You have to crouch to see how busy it is. You've got a dozen small passions, and none of them is for show.",
    ],
  ],
  庚子: [
    [
      "寒潭里的剑，拿起来冰手，照得见人。你说真话，说完会多待一会儿，看人家有没有伤着。",
      "A blade in cold water, clear enough to be a mirror. You tell the truth, and then you stay a while to see if it hurt.",
    ],
    [
      "冬天早晨的一勺冰，嚼起来很响。你的幽默是冷的，懂的人笑得停不下来。",
      "A mouthful of ice on a winter morning. Your humor is dry and cold, and those who get it can't stop laughing.",
    ],
  ],
  辛丑: [
    [
      "米缸底下藏着的银元。平时没人想得起来，要紧的时候，你总拿得出来。",
      "A silver dollar at the bottom of the rice jar. Most days nobody thinks of it. In a pinch, there you are.",
    ],
    [
      "泥里的瓷片，洗一洗，花纹还在。你搁下的本事，捡起来擦擦就能用。",
      "A piece of china in the mud, with the pattern still on it. Any skill you've put down, you can pick up, wipe off, and use.",
    ],
  ],
  壬寅: [
    [
      "春天的江，带着满山的花瓣往下走。看到好东西，你先转给别人，自己倒忘了看完。",
      "A river in spring, carrying petals from every hill. You pass good things on before you've finished them yourself.",
    ],
    [
      "下山的溪，一路叫醒石头。你闲不住，你一动，旁边的人也跟着动了。",
      "A stream coming downhill, waking up the stones. You can't sit still, and once you move, so does everyone near you.",
    ],
  ],
  癸卯: [
    [
      "早晨的毛毛雨，草一下就绿了。你几句话能让人好受，却不大说自己怎么了。",
      "A drizzle at breakfast, and the lawn turns green. A few words from you help people, and about yourself you say next to nothing.",
    ],
    [
      "柳叶上的细雨，风一吹就换地方。你心思转得快，前一句还在这里，后一句已经到了河对岸。",
      "Fine rain on willow leaves, shifting with every breeze. Your mind is quick. One sentence is here, and the next has crossed the river.",
    ],
  ],
  甲辰: [
    [
      "雨后的大树，根扎在软地里。你看着高，其实好商量，就怕别人替你商量。",
      "A tall tree in soft ground after rain. You look lofty and are quite open to discussion, as long as you're in the room for it.",
    ],
    [
      "大雨过后，树上多了一个鸟窝。你不挑客人，来了就算一家。",
      "After the storm, there's a new nest in the tree. You don't choose your guests. Whoever comes is family.",
    ],
  ],
  乙巳: [
    [
      "爬到日头底下的藤。你嘴甜，脚也快，早就看好了下一处墙头。",
      "A vine that has climbed into the sun. You're charming, you're quick, and you've already picked out the next wall.",
    ],
    [
      "院墙上的凌霄，越晒越红。夸你一句，你能多开三天。",
      "A trumpet vine on a wall, redder with every hour of sun. One compliment, and you'll bloom for three more days.",
    ],
  ],
  丙午: [
    [
      "夏至的正午。你藏不住事，高兴还是不高兴，走到门口别人就知道了。",
      "Noon on the longest day. You can't hide a thing. People know your mood before you've closed the door.",
    ],
    [
      "烈日下的一匹红马。你做决定快得吓人，好在跑错了，掉头也快。",
      "A red horse under a blazing sun. You decide frighteningly fast. Luckily, you turn around just as fast.",
    ],
  ],
  丁未: [
    [
      "夏夜院里的灯，照着一桌瓜果。你爱张罗，客人走了，才想起自己没怎么吃。",
      "A lamp over a garden table full of fruit. You love to host, and when the guests have left, you notice you never ate.",
    ],
    [
      "夏末灶上的一锅糖水，小火咕嘟着。你的关心不烫人，可是一直不断。",
      "A pot of syrup on a low flame at the end of summer. Your kindness never scalds, and it never stops, either.",
    ],
  ],
  戊申: [
    [
      "产矿的山，外面看都是石头。跟你共过事的人，才知道里面有什么。",
      "A mountain with ore in it. From outside it's all rock, and only those who've worked with you know what's there.",
    ],
    [
      "采石场的山，缺了一角，反倒有名。你不怕人知道你哪里不行。",
      "A mountain with a quarry in its side, famous for the missing piece. You don't mind people knowing what you can't do.",
    ],
  ],
  己酉: [
    [
      "收完庄稼的地头，摆着一排酒缸。你为人实在，玩笑却开得细，慢一拍的人要到晚上才笑。",
      "Wine jars in a row at the edge of a harvested field. You're down-to-earth with a sly sense of humor. Some people get the joke on the way home.",
    ],
    [
      "铺着稻草的鸡窝，每天都有蛋。你不讲大话，早上去看，东西已经在那里了。",
      "A henhouse with fresh straw, and an egg in it every day. You make no speeches. In the morning, it's simply there.",
    ],
  ],
  庚戌: [
    [
      "城楼上的钟。你平时不响，响一次，全城都听见。",
      "The bell in the gate tower. Most days it hangs there. When it rings, the whole town hears.",
    ],
    [
      "武器库墙上的一面老盾。谁躲到你后面都行，你只问一句：打完没有？",
      "An old shield on an armory wall. Anyone may hide behind you. All you ask is, “Is it over?”",
    ],
  ],
  辛亥: [
    [
      "沉在溪底的银戒指。你的心事清清楚楚，只隔着一层，要人肯伸手。",
      "A silver ring on the bed of a creek. Your heart is in plain view, one reach below the surface.",
    ],
    [
      "雨夜窗上的一道光。你在热闹里走神，在安静里想得最清楚。",
      "A streak of light on a wet window. You drift off in a crowd, and do your best thinking when it's quiet.",
    ],
  ],
  壬子: [
    [
      "冬天的大海。你装得下很多人，也常一个人望着远处出神。",
      "The sea in winter. There's room in you for a great many people, and you're often off by yourself, looking at the horizon.",
    ],
    [
      "半夜涨潮的声音。你来劲的时候，天已经黑了，别人正准备收工。",
      "The tide coming in at midnight. You wake up when it's dark and the others are about to quit.",
    ],
  ],
  癸丑: [
    [
      "屋檐下的冰凌，一滴一滴地化。你心软得慢，软了就再也冻不回去。",
      "An icicle, melting drop by drop. You warm up slowly, and after that there's no freezing you again.",
    ],
    [
      "地窖里的一坛老醋。你不急着被人尝到，年头越久，越有人专门来找。",
      "A crock of old vinegar in a cellar. You're in no hurry to be tasted. The longer it takes, the further people come for it.",
    ],
  ],
  甲寅: [
    [
      "林子里最高的那棵。你不服软，也不记仇，风一过，照样招呼鸟回来。",
      "The tallest tree in the woods. You don't give in and you don't hold grudges. When the storm's over, the birds are welcome back.",
    ],
    [
      "早春的一根梁木，还带着树皮。你身上有股没打磨过的劲，正是别人喜欢你的地方。",
      "A roof beam in early spring, with the bark still on. There's something unpolished about you, and it's what people like.",
    ],
  ],
  乙卯: [
    [
      "一整片春草，踩过去，隔天又站起来。你脾气好，可没有谁真按得住你。",
      "A whole lawn of spring grass, flattened today and upright tomorrow. You're good-natured, and nobody has ever managed to hold you down.",
    ],
    [
      "两棵缠在一起长的树。你对人好，就好到分不清谁靠着谁。",
      "Two trees grown around each other. When you care for somebody, there's no telling who's leaning on whom.",
    ],
  ],
  丙辰: [
    [
      "云缝里的太阳。你的晴天说来就来，跟你出门的人要备两套衣服。",
      "Sun between the clouds. Your moods clear without warning, and people who go out with you should pack for both.",
    ],
    [
      "彩虹刚出来的那几分钟。你总在别人快要放弃的时候，说一句“你看那边”。",
      "The few minutes after a rainbow appears. Just when people are about to give up, you say, “Look over there.”",
    ],
  ],
  丁巳: [
    [
      "灶房里的火苗，照得一屋子忙。你手上总有事，一闲下来就去找锅铲。",
      "The flame under a busy kitchen. Your hands always have something to do, and when they don't, you look for a spatula.",
    ],
    [
      "舞台边上的一排脚灯。你把别人照得好看，自己也藏不住那点得意。",
      "Footlights along the edge of a stage. You make others look good, and you can't quite hide how pleased you are.",
    ],
  ],
  戊午: [
    [
      "晒了一天的山石，入夜还温着。你当面不说软话，过后会把门口的灯留给人家。",
      "A rock that has been in the sun all day, still warm after dark. You don't say sweet things. You leave the porch light on.",
    ],
    [
      "火山脚下的葡萄园。你看着敦厚，话题一对，忽然就滔滔不绝。",
      "A vineyard at the foot of a volcano. You look placid. Then somebody hits the right subject, and out it pours.",
    ],
  ],
  己未: [
    [
      "夏末的田，晒得松松的。你不挑人，也不挑活，只有一样受不了：催。",
      "A field in late summer, dry and loose. You'll work with anyone on anything. Just don't rush you.",
    ],
    [
      "晒谷场上铺开的粮食。你心里踏实，因为每样东西放在哪儿，都是你亲手放的。",
      "Grain spread out to dry. You feel secure, because you put every single thing where it is.",
    ],
  ],
  庚申: [
    [
      "刚锻成的刀，没有一处多余。三句话能讲完的事，你不会说第四句。",
      "A newly forged knife with nothing on it that doesn't cut. If it can be said in three sentences, you won't add a fourth.",
    ],
    [
      "石匠的锤子，柄磨得发亮。你不爱讲过去，可是手上的茧都记得。",
      "A mason's hammer with a handle worn smooth. You don't talk about the past. Your hands remember it.",
    ],
  ],
  辛酉: [
    [
      "匣子里的镜子。你看自己比谁都清楚，别人一夸，你先想到还差哪里。",
      "A mirror in its case. Nobody sees you as clearly as you do. Praise you, and you think of the part that isn't right yet.",
    ],
    [
      "秋夜的一轮满月，冷，也圆。你要么不做，要做就做到没有人能再加一笔。",
      "A full moon in the fall, cold and round. You leave a thing alone, or you do it until nobody could add a stroke.",
    ],
  ],
  壬戌: [
    [
      "群山中间的大湖。谁都能来岸边坐坐，湖有多深，只有你自己知道。",
      "A big lake among mountains. Anybody can sit on the shore, and only you know how deep it goes.",
    ],
    [
      "水库边的守夜人，一圈一圈地走。你嘴上说随便，其实样样都替人想过了。",
      "A watchman by the reservoir, making his rounds. “I don't mind,” you say, having thought of everything on everyone's behalf.",
    ],
  ],
  癸亥: [
    [
      "入海口的夜雨，分不清哪里是河，哪里是天。你想得远，常要人喊两声才回来。",
      "Night rain where the river meets the sea. Your thoughts go a long way out, and people have to call you twice.",
    ],
    [
      "深夜的海，没有月亮，有鱼在发光。你心里的事很多，肯说出来的那件，一定很亮。",
      "The sea at night, without a moon, and fish that glow. There's a lot in you, and the one thing you do say shines.",
    ],
  ],
};
