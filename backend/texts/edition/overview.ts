import { inLang, type Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";
import type { Season } from "#/contract/fortune";
import { type Chapter, lineOf, type Reader } from "./reader";

// The whole chart from afar: a landscape, what there is most of, and how this person gets things done.

/** The day stem in its season. */
const landscapes: Record<string, Record<Season, readonly Pair[]>> = {
  甲: {
    spring: [
      [
        "初春的一棵大树，枝头刚冒芽。树荫可以晚一点，根先铺开。",
        "A tall tree in early spring, just coming into bud. The shade can wait. The roots are busy.",
      ],
      [
        "春天的老树，发芽比别人晚几天，树底下已经有人摆好了棋。",
        "An old tree in spring. Its buds are a few days late, and somebody has already set up a chessboard underneath.",
      ],
      [
        "果园里的老梨树，一夜开白了头，蜜蜂比主人先到。",
        "An old pear tree in blossom, white from top to bottom, and the bees are there before the farmer.",
      ],
    ],
    summer: [
      [
        "盛夏的大树，叶子密得漏不下光。乘凉的人多，树自己也渴。",
        "A great tree at midsummer. Everybody sits in its shade, and nobody thinks to water it.",
      ],
      [
        "夏天的行道树，一边遮着整条街，一边把根往凉处伸。",
        "A tree on a summer street, shading the whole block while its roots feel their way toward the cool.",
      ],
      [
        "山口的一棵老樟树，一下雨，赶路的都往它那里跑。",
        "A broad old tree at a mountain pass, and when it rains, every traveler runs for it.",
      ],
    ],
    autumn: [
      [
        "秋天的大树，果子沉，枝子低。风来过一趟，该落的都落了。",
        "A tree in the fall, its branches low with fruit. One windy night takes care of whatever was ready to go.",
      ],
      [
        "秋天的银杏，黄透了才肯落叶，一落就是一地亮。",
        "A ginkgo in the fall. It waits until every leaf is gold, and then it lets go all at once.",
      ],
      [
        "秋天的柿子树，叶子落完了，灯笼才一盏一盏亮出来。",
        "A persimmon tree in the fall, which drops its leaves first and then lights its lanterns.",
      ],
    ],
    winter: [
      [
        "雪里的大树，看着睡了，年轮还在一圈一圈地加。",
        "A tree in the snow. It looks asleep, and inside it's adding another ring.",
      ],
      [
        "冬天的松，雪越压，枝越往上挑。",
        "A pine in winter. The more snow it carries, the more its branches lift.",
      ],
      [
        "冬天的一棵白桦，站在雪里，不细看，只看见一双双眼睛。",
        "A birch in the snow, almost invisible except for the dark marks that look like eyes.",
      ],
    ],
  },
  乙: {
    spring: [
      [
        "春天的藤，一夜能长一截。有根绳子牵着，它就知道往哪儿去。",
        "A vine in spring, an inch longer every morning. Hang it a string and it knows where to go.",
      ],
      [
        "开春的柳条，还没长叶，风已经认得它了。",
        "A willow branch in early spring. It has no leaves yet, and the wind already knows it.",
      ],
      [
        "春天的豌豆苗，卷着须，摸到什么，就跟什么做朋友。",
        "A pea shoot in spring, with a curl at the tip that makes friends with whatever it touches.",
      ],
    ],
    summer: [
      [
        "盛夏的藤，叶子铺满了墙，根却还浅。早晚浇一次，它能绿到秋后。",
        "A vine at midsummer: the wall is all leaves, and the roots are still shallow. Water it twice a day and it'll stay green into the fall.",
      ],
      [
        "夏天的葡萄架，叶子底下全是酸的，再等一个月就好。",
        "A grape arbor in summer, everything under the leaves still sour. Give it a month.",
      ],
      [
        "夏天的牵牛花，天一亮就吹喇叭，中午收工。",
        "Morning glories in summer, which blow their trumpets at dawn and quit at noon.",
      ],
    ],
    autumn: [
      [
        "秋墙上的藤，叶子红了，抓得反倒更紧。",
        "A vine in the fall, gone red, holding the wall tighter than ever.",
      ],
      [
        "秋天的菊，别的花收摊了，它才开门。",
        "Asters in the fall, opening shop when the other flowers are closing.",
      ],
      [
        "秋天的芦苇，风往哪边吹，它往哪边弯，根一步也没挪。",
        "Reeds in the fall, bowing to every wind, with roots that haven't moved an inch.",
      ],
    ],
    winter: [
      [
        "冬天的藤，枯枝贴着墙。折一下才知道，里面还是青的。",
        "A vine in winter, dry as twine against the wall. Snap a twig and it's green inside.",
      ],
      [
        "窗台上越冬的一盆草，靠着玻璃，追那一点太阳。",
        "A potted plant in a winter window, leaning on the glass after what sun there is.",
      ],
      [
        "冬天的水仙，一碟清水，几颗石子，它就开了。",
        "A paperwhite in winter, which asks for a dish of water and some pebbles and then blooms.",
      ],
    ],
  },
  丙: {
    spring: [
      [
        "春天的太阳，晒在背上刚刚好。谁都想搬把椅子坐过来。",
        "The first warm sun of spring. People carry their chairs outside for it.",
      ],
      [
        "春天的朝霞，比闹钟早，叫醒的是心情。",
        "A spring sunrise. It beats the alarm, and what it wakes up is your mood.",
      ],
      [
        "春天雨后的太阳，一出来，满街的水洼都亮了。",
        "The sun after a spring shower, and every puddle on the street has caught it.",
      ],
    ],
    summer: [
      [
        "正午的大太阳，什么都照得清清楚楚，影子也没处躲。",
        "High noon in summer. Everything is lit, and there's nowhere left for a shadow to hide.",
      ],
      [
        "伏天的烈日，柏油路都软了，卖冰的人最爱它。",
        "A heat-wave sun that softens the asphalt. The ice cream man adores it.",
      ],
      [
        "夏天的晚霞，该下班了还不走，把半个天都留着说话。",
        "A summer sunset, long past closing time and still talking to half the sky.",
      ],
    ],
    autumn: [
      ["秋天的太阳，亮还是亮，只是不再赶时间。", "Fall sun: as bright as ever, and no longer in a hurry."],
      [
        "收割时的太阳，把最后一块田也晒干了，才肯下山。",
        "The sun at harvest time. It won't set until the last field is dry.",
      ],
      [
        "秋天晒场上的太阳，把每一粒粮食都翻过来看了看。",
        "The sun over a threshing floor in the fall, looking at every grain from both sides.",
      ],
    ],
    winter: [
      [
        "冬天的太阳，出来得晚，满院子的人都在等它。",
        "The winter sun. It shows up late, and the whole yard has been waiting for it.",
      ],
      [
        "雪地上的太阳，不算热，可是满世界都跟着亮。",
        "Sun on fresh snow. It isn't warm, and the whole world lights up with it.",
      ],
      [
        "冬天早晨的第一道光，先照到最高的窗，再一层一层往下发。",
        "The first light of a winter morning, delivered to the top floor and then down, window by window.",
      ],
    ],
  },
  丁: {
    spring: [
      [
        "春夜的一盏灯。窗外下着雨，屋里有人在写信。",
        "A lamp on a spring night. It's raining outside, and somebody indoors is writing a letter.",
      ],
      [
        "春夜里的一支烛，风从门缝进来，它弯一弯，又站直。",
        "A candle on a spring night. A draft comes under the door, and it bends and straightens up again.",
      ],
      [
        "春天夜市上的一盏小灯，照着一摊旧书，翻书的人都压低了声音。",
        "A small lamp over a stall of used books on a spring night, where people lower their voices.",
      ],
    ],
    summer: [
      [
        "夏夜院子里的灯。飞虫绕着转，灯芯自己不动。",
        "A porch light in summer. The moths go round and round, and the flame sits still.",
      ],
      [
        "夏夜的萤火，一下一下地亮，像有话要说。",
        "A firefly on a summer night, on and off, as if it had something to say.",
      ],
      [
        "夏夜的一堆营火，不大，围着的人脸都亮着一半。",
        "A campfire on a summer night, not a big one, with half of every face lit up around it.",
      ],
    ],
    autumn: [
      [
        "深秋的一盏灯，点得早。桌上亮着一圈，刚好够两个人说话。",
        "A lamp in late fall, lit early. Its circle on the table is just big enough for two to talk.",
      ],
      [
        "秋收后的灶，煮着新米，小小的一团，整个屋子都香。",
        "A stove after the harvest, with new rice on it. It's a small flame, and the whole house smells good.",
      ],
      [
        "秋夜里的一扇窗，亮到很晚，赶夜路的人拿它当星星。",
        "A lit window on a fall night, which late walkers take for a star.",
      ],
    ],
    winter: [
      [
        "雪夜里的一盏灯，隔得很远，也有人朝它走。",
        "One lamp on a snowy night. Far off, somebody has started walking toward it.",
      ],
      [
        "除夕的灯笼，挂在风口，里面那点亮稳稳的。",
        "A lantern hung out in the cold for the new year, with the light inside quite steady.",
      ],
      [
        "冬天灶膛里的余火，看着暗了，吹一口气，又红起来。",
        "Embers in a winter stove, dark to look at, and one breath turns them red.",
      ],
    ],
  },
  戊: {
    spring: [
      [
        "开春的山，雪正化着往下淌。山没动，满坡都在长。",
        "A mountain in spring, with the snow running off it. It hasn't moved, and every slope is growing.",
      ],
      [
        "春天的河堤，草从每条缝里钻出来，它都由着。",
        "A riverbank in spring. Grass comes up through every crack, and the bank allows it.",
      ],
      [
        "春天的山坡，背阴处还有雪，向阳处已经有人放羊。",
        "A hillside in spring, with snow on one side and sheep on the other.",
      ],
    ],
    summer: [
      [
        "盛夏的山，石头晒得发烫。背阴的那一面，还藏着凉气。",
        "A mountain in summer, the rocks too hot to touch. Go around to the north side; it's kept some cool there.",
      ],
      [
        "夏天的城墙根，白天晒，晚上乘凉的人靠着它说话。",
        "The foot of an old wall in summer. All day it takes the sun, and all evening people lean on it and talk.",
      ],
      [
        "夏天的大坝，一边是满满的水，一边是安安稳稳的村子。",
        "A dam in summer, with a full lake on one side and a village asleep on the other.",
      ],
    ],
    autumn: [
      [
        "秋天的山，颜色一层一层，站得久的人才数得清。",
        "A mountain in the fall, in more colors than anyone counts at first glance.",
      ],
      [
        "秋天的高原，天低下来，一个人走也不觉得小。",
        "A high plain in the fall, with the sky right down on it. You can walk there alone and not feel small.",
      ],
      [
        "秋天的石头城，墙缝里开着小花，几百年了，没人搬得动它。",
        "An old stone fort in the fall, with flowers in its cracks and no plans to move.",
      ],
    ],
    winter: [
      [
        "冬天的山，叶子落光了，轮廓反而看得最真。",
        "A mountain in winter. With the leaves gone, you finally see its shape.",
      ],
      [
        "大雪封住的山口，路断了，山里的客栈还亮着窗。",
        "A mountain pass in deep snow, closed for the winter. There's still a light in the inn.",
      ],
      [
        "冬天的一座雪峰，飞机绕着它走，底下的人抬头就知道方向。",
        "A snowy peak in winter, which planes go around and people steer by.",
      ],
    ],
  },
  己: {
    spring: [
      [
        "刚翻过的春田，一脚下去是软的，撒什么都肯试。",
        "A field in spring, freshly turned and soft underfoot, willing to try any seed.",
      ],
      [
        "春天的花盆，土是新换的，种子还没拆封。",
        "A flowerpot in spring, with fresh soil in it and the seeds still in their packet.",
      ],
      [
        "春天的一畦菜地，昨天还是空的，今早冒出了一排小耳朵。",
        "A vegetable bed in spring, bare yesterday, with a row of small green ears this morning.",
      ],
    ],
    summer: [
      [
        "夏天的菜园，瓜藤豆架挤在一起。浇透了，再留几条走道，就都长得好。",
        "A vegetable garden in summer, beans climbing over squash. Water it well, leave a path between the rows, and there's room for everyone.",
      ],
      [
        "夏天的稻田，蛙声一片，谁也数不清里面住着多少。",
        "A rice paddy in summer, loud with frogs. Nobody could say how many live there.",
      ],
      [
        "夏天的河滩，脚印一串接一串，潮水来了，又是一张新纸。",
        "A muddy riverbank in summer, covered in footprints, and a fresh page after every tide.",
      ],
    ],
    autumn: [
      ["收过的秋田，看着空，粮都在仓里。", "A field after harvest. It looks empty because the barn is full."],
      [
        "晒谷场边的小路，踩得结实，家家都从这里过。",
        "A path beside the threshing floor, trodden firm. Every family comes this way.",
      ],
      [
        "秋天的花生地，上面看着没什么，一拔，拎起来一大串。",
        "A peanut field in the fall, nothing much to look at until somebody pulls.",
      ],
    ],
    winter: [
      [
        "盖着雪的田，什么也没长，什么都在准备。",
        "A field under snow: nothing growing, everything getting ready.",
      ],
      [
        "地窖里的沙，埋着萝卜和红薯，冷天才知道它好。",
        "Sand in a root cellar, with carrots buried in it. You learn to appreciate it when it's cold.",
      ],
      [
        "冬天的一只陶罐，土做的，火烧过，装什么都暖。",
        "A clay pot in winter, made of earth and fired once, and whatever's in it stays warm.",
      ],
    ],
  },
  庚: {
    spring: [
      [
        "春天的一把新斧，林子正绿。先磨快，挑好了再落手。",
        "A new ax in a green forest. Sharpen first, choose well, then swing.",
      ],
      [
        "刚开封的一套工具，在春天的院子里排成一排，等第一件活儿。",
        "A new set of tools, laid out in a spring yard and waiting for the first job.",
      ],
      [
        "春天的犁，一冬没用，下地走了一趟，又亮了。",
        "A plow in spring, dull from the winter, and bright again after one furrow.",
      ],
    ],
    summer: [
      [
        "炉边的铁，烧得通红。这时候敲的几下，能定一辈子的形。",
        "Iron by the forge, glowing red. A few blows now will shape it for good.",
      ],
      [
        "夏天码头上的铁锚，晒得烫手，船都信它。",
        "An anchor on a summer pier, too hot to touch. Every boat trusts it.",
      ],
      [
        "夏天的铁桥，晒得发胀，火车照样从它背上过。",
        "An iron bridge in summer, swollen with heat and carrying the train all the same.",
      ],
    ],
    autumn: [
      [
        "秋天的刀，刚磨过，拿起来就顺手。",
        "A knife in harvest season, fresh from the stone. It does what the hand had in mind.",
      ],
      [
        "秋风里的一面锣，还没敲，旁边的人已经站直了。",
        "A gong in the fall wind. Nobody has struck it yet, and people are already standing up straight.",
      ],
      [
        "秋收时的镰刀，弯弯一把，走过的地方都整整齐齐。",
        "A sickle at harvest time, small and curved, with neat rows wherever it's been.",
      ],
    ],
    winter: [
      [
        "冬夜的钟，敲一下，冷空气里传出好几里。",
        "A bell on a winter night. One stroke, and the cold air carries it for miles.",
      ],
      [
        "雪地里的铁轨，一直伸到看不见的地方，准点。",
        "Railroad tracks through the snow, straight on until you can't see them, and on schedule.",
      ],
      [
        "冬天湖上的冰刀，划出的每一道，都没有犹豫。",
        "A skate on a frozen lake, and not one of its lines hesitates.",
      ],
    ],
  },
  辛: {
    spring: [
      [
        "春泥里的一点银亮，得有人弯下腰，才知道那是什么。",
        "A glint of silver in the spring mud. Someone has to bend down to find out what it is.",
      ],
      [
        "春雨打湿的门环，绿锈底下，花纹清清楚楚。",
        "A door knocker in the spring rain. Under the green, the pattern is perfectly clear.",
      ],
      [
        "春天晾在窗口的一串风铃，风还小，它已经听见了。",
        "Wind chimes at a spring window, which hear the breeze before anybody feels it.",
      ],
    ],
    summer: [
      [
        "盛夏的银镯子，戴久了发烫。放进凉水里，立刻又亮。",
        "A silver bracelet in the heat of summer. Dip it in cool water and it shines like new.",
      ],
      [
        "夏天正午的一根针，在亮处反而难找，落地却听得见。",
        "A needle at noon in summer. It's hard to see in so much light, and you'd hear it drop.",
      ],
      [
        "夏夜的一颗星，不是最大的，可是你一抬头就先看见它。",
        "A star on a summer night, not the biggest one, and still the first you see.",
      ],
    ],
    autumn: [
      ["中秋月下的银器，不用擦，自己有光。", "Silver under a harvest moon. Nobody has to polish it."],
      [
        "秋夜里的一声铃，又清又短，人人都抬了头。",
        "A little bell on a fall evening, short and clear. Everybody looks up.",
      ],
      [
        "秋天的一枚旧硬币，在口袋里磨了多年，边上还有字。",
        "An old coin on a fall afternoon, rubbed smooth in many pockets, with the writing still clear along its edge.",
      ],
    ],
    winter: [
      [
        "窗上的霜花，细得像刻出来的。屋里越暖，它越要当心。",
        "Frost on a window, every line as fine as engraving. It needs a room that isn't too warm.",
      ],
      ["冬天的冰花，六个角，没有一个是马虎的。", "A snowflake with six points, not one of them careless."],
      [
        "冬天的玻璃杯，倒进热水会先轻轻响一声，像在提醒你慢一点。",
        "A thin glass in winter, which gives a little ping when the tea goes in, as if to say, slowly.",
      ],
    ],
  },
  壬: {
    spring: [
      [
        "开春的江，冰刚裂开，声音比什么都先到。",
        "A river in spring as the ice breaks. You hear it before you see it.",
      ],
      [
        "桃花汛，河面一夜宽了三尺，桥底下热闹起来。",
        "The spring flood. Overnight the river's a yard wider, and there's life under the bridge.",
      ],
      [
        "春天的瀑布，雪水赶来了，老远就听见它在招呼人。",
        "A waterfall in spring, fed by melting snow, which greets people from half a mile off.",
      ],
    ],
    summer: [
      [
        "夏天的江，两岸的人都来取水。水面低了些，脚步没停。",
        "A river in summer, with both banks drinking from it. It runs a little lower, and it runs.",
      ],
      [
        "暴雨后的大河，泥沙俱下，急着去见海。",
        "A big river after a storm, carrying everything along in its hurry to see the sea.",
      ],
      [
        "夏天的海，一浪刚退，下一浪已经想好了怎么来。",
        "The sea in summer, with one wave leaving and the next already making plans.",
      ],
    ],
    autumn: [
      [
        "秋天的江，又宽又清，载得动大船，也照得见云。",
        "A river in the fall, wide and clear: deep enough for ships, still enough for clouds.",
      ],
      [
        "秋天的大潮，远处一条白线，近了才知道多大。",
        "The great tide in the fall. Far off, it's a thin white line. Then it arrives.",
      ],
      [
        "秋天的大湖，风停了，雁群在上面飞了两遍，一遍是影子。",
        "A wide lake in the fall, so still that the geese fly over it twice.",
      ],
    ],
    winter: [
      [
        "冬天的大江，面上静静的，底下还在赶路。",
        "A big river in winter. The surface is quiet, and underneath it's still on its way.",
      ],
      [
        "冬夜的港口，船都回来了，灯影在水里一晃一晃。",
        "A harbor on a winter night. The boats are all in, and their lights rock on the water.",
      ],
      [
        "冬天的温泉河，两岸都是雪，只有它冒着白气往前走。",
        "A warm river in winter, steaming along between two banks of snow.",
      ],
    ],
  },
  癸: {
    spring: [
      [
        "下了一夜的春雨，没人听见，早晨满街是润的。",
        "Spring rain that fell all night. Nobody heard it, and in the morning the whole street smells of leaves.",
      ],
      [
        "清晨的雾，从河面走上岸，把街也走软了。",
        "Morning fog, up from the river and onto the street, where it takes the edge off everything.",
      ],
      [
        "春天的一条小溪，刚学会走路，见了石头就笑。",
        "A brook in spring, just learning to walk, and it laughs at every stone.",
      ],
    ],
    summer: [
      [
        "夏天的露，太阳一高就少。趁早，它养得活一整片叶子。",
        "Dew on a summer morning. It's gone by nine, and by then the leaf has had its drink.",
      ],
      ["井里提上来的一桶凉，西瓜在里面打转。", "A bucket of cool from the well, with a melon turning in it."],
      [
        "夏天午后的一朵云，路过干了的菜地，停下来想了想。",
        "A small cloud on a summer afternoon, which passes a dry garden and stops to think.",
      ],
    ],
    autumn: [
      [
        "秋天的雨，一场比一场凉，把整座城洗得干干净净。",
        "Rain in the fall, each shower cooler than the last, until the whole town has been washed.",
      ],
      [
        "白露那天的草尖，一粒一粒，都装着一个小太阳。",
        "Fall grass with dew on it. There's a small sun in every drop.",
      ],
      [
        "秋天的一潭水，落叶盖了半边，底下看得见每一颗石子。",
        "A pool in the fall, half covered in leaves, and clear to the last pebble below them.",
      ],
    ],
    winter: [
      [
        "冬天窗上的雾气，手指一划，就能写字。",
        "Mist on a winter window. Touch it with a finger and you can write.",
      ],
      [
        "初冬的细雪，落地就化，屋檐却悄悄白了。",
        "The first fine snow, melting as it lands. And yet the roof has quietly turned white.",
      ],
      [
        "冬天的一口老井，别处都冻住了，它还冒着热气。",
        "An old well in winter, steaming quietly while everything else is frozen.",
      ],
    ],
  },
};

const births: readonly Pair[] = [
  ["{stem}生在{month}月", "{stem}, born in a {month} month"],
  ["{month}月的{stem}", "{stem} from a {month} month"],
];

const beginnings: readonly Pair[] = [
  [
    "这幅画出自你的{signs}个字：{pillars}，{stem}是你自己，其余的是你出生那天的天气。",
    "The picture comes from the {signs} characters of your birth, {pillars}, of which {stem} is you and the rest is the weather of that day.",
  ],
  [
    "{pillars}，{signs}个字排成一行，里面的{stem}是你，别的字是你一路上的人和风景。",
    "Write {pillars} in a row, and you have the {signs} characters you were born with: {stem}, which is you, and the people and places along the way.",
  ],
  [
    "你生在{month}月的{day}日，日主是{stem}，把{pillars}连起来看，就看见了上面这幅画。",
    "You were born on a {day} day, which makes you {stem}, and {pillars}, read from one end to the other, give you the scene above.",
  ],
  [
    "先认一认你的字：{pillars}，{stem}坐在日柱上，是这本书的主角。",
    "Meet the cast: {pillars}, with {stem} in the day pillar and in the leading part.",
  ],
  [
    "翻开老历书，你那天写着{pillars}，{signs}个字里，{stem}说的是你。",
    "An old almanac would have marked your birth as {pillars}, and of those {signs} characters, {stem} is the one that means you.",
  ],
];

/** What there is most of shows in one's things. */
const belongings: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "先看{most}。数数家里开了头的东西：读到一半的书，窗台上的几棵苗，一门还没学完的课。你从来不缺开始。",
      "Take {most} first. Look around for things you've begun: half a book, three seedlings on the sill, a course you'll get back to. You've never been short of beginnings.",
    ],
    [
      "有{most}在，你手机里总存着一张想学、想去、想试的单子，比身边的人都长。",
      "A chart with {most} in it makes lists. Somewhere on your phone is one called “someday,” and it's longer than most people's.",
    ],
    [
      "再说{most}，长势正好。屋里要是有样东西是为“以后用得着”买的，那就是它的手笔。",
      "Then there's {most}. If there's something at home that you bought for the person you plan to become, that's the reason.",
    ],
    [
      "{month}月生的人，又有这样的{most}。你的日历上，下个月比这个月满，因为答应新的事总是很容易。",
      "A {month} month, and {most} like that: Next month is fuller than this one on your calendar, since saying yes to something new is so easy.",
    ],
    [
      "这张盘里，{most}说话响。你的相册里有好几张“施工中”：没刷完的墙，织到一半的围巾，刚拱出来的芽。",
      "{most} speaks up in this chart. Your photos are full of things under way: a half-painted wall, half a scarf, a sprout just breaking the soil.",
    ],
    [
      "看看{most}都长在哪里：阳台上多一盆，书单上多一行，连朋友也是老的没走，新的又来。",
      "See where all the {most} went: one more pot on the balcony, one more title on the list, and new friends before the old ones have left.",
    ],
    [
      "{most}多的人，衣柜里总有一件尺码不对的，是买给下一个季节的自己的。",
      "Where there's this much {most}, something in the closet doesn't fit yet. You bought it for next season's you.",
    ],
    [
      "你家的抽屉里有种子、铅笔头、没寄的报名表，{most}就爱这些还没发生的东西。",
      "In your drawers are seeds, pencil stubs, and a form you haven't sent. {most} loves whatever hasn't happened yet.",
    ],
    [
      "{most}一多，话里“以后”就多。数一数今天说了几个，挑一个改成“周六”。",
      "With {most} come the “somedays.” Count today's, and turn one of them into “Saturday.”",
    ],
    [
      "你的书签总夹在前三分之一，{most}看见路口就想拐进去瞧瞧。",
      "Your bookmarks sit in the first third of the book, because {most} can't pass a side street without looking in.",
    ],
    [
      "家具在你家待不住一个姿势，{most}每年春天都要它们换个方向。",
      "Furniture never settles in your home. Every spring, {most} wants it to face another way.",
    ],
    [
      "你手上的茧和墨水印常换地方，{most}隔一阵就要学点新的。",
      "The ink stains and calluses on your hands keep moving, because {most} is always learning something else.",
    ],
    [
      "{most}一长，墙上的计划表就不够贴，你又在旁边补了一张。",
      "When {most} gets going, the wall planner is too small, and there's a second one taped to its side.",
    ],
    [
      "朋友搬走时托给你的那盆花，如今分成了三盆，{most}在你家过得很好。",
      "The plant that a friend left with you is three plants now. {most} does well at your place.",
    ],
    [
      "你存着的购物车里，总有一样东西要“等学会了再用”，{most}先替你付了定金。",
      "There's something in your cart to be used once you've learned how. {most} has already paid the deposit.",
    ],
  ],
  fire: [
    [
      "先看{most}。翻翻相册，你拍的多半是人，风景里也总站着谁。",
      "Take {most} first. Scroll through your photos: mostly people, and even the sunsets have someone standing in them.",
    ],
    [
      "有{most}的地方，就热闹。看看发出去的消息，你的感叹号大概比句号多。",
      "Where there's {most}, it's lively. Check the messages you've sent. There are probably more exclamation points than periods.",
    ],
    [
      "说说{most}。你家的灯多半比邻居亮，窗帘也拉得晚。",
      "Then there's {most}. Your lights are likely the brightest on the block, and your curtains the last to close.",
    ],
    [
      "{month}月生的人，又有这样的{most}。你手机的电总是先用完，因为你打电话，别人发消息。",
      "A {month} month, and {most} like that: Your phone is the first to run down, because you call when others text.",
    ],
    [
      "这张盘里，{most}说话响。你家的椅子比住的人多，因为说不定谁会来。",
      "{most} speaks up in this chart. There are more chairs in your home than people, because you never know who'll come by.",
    ],
    [
      "{most}旺，你的杯子就爱买成套的，一个人喝水，也摆得像马上要开席。",
      "With {most} like that, you buy glasses by the dozen, and even a drink of water looks like the start of a party.",
    ],
    [
      "你家门口的鞋垫磨得最快，{most}把人引进来，又把人送到楼下。",
      "Your doormat wears out before anyone else's. {most} brings people in and walks them back down to the street.",
    ],
    [
      "看看你的日历，圈起来的多是人名，{most}记日子，记的是跟谁。",
      "Look at your calendar, where most of what's circled is a name. {most} remembers days by who was there.",
    ],
    [
      "{most}足的人讲电话会站起来走，走着走着，走到了阳台上。",
      "With so much {most}, you stand up when you're on the phone, and by the end of the call, you're out on the balcony.",
    ],
    [
      "你衣柜里有一件颜色大胆的，一年穿两回，回回有人记得，那是{most}替你挑的。",
      "There's one loud thing in your closet. You wear it twice a year, and people remember it both times. {most} picked it out.",
    ],
    [
      "你写生日卡总嫌格子小，{most}要写到边上，再画一颗星。",
      "Birthday cards are too small for you. {most} writes up the margin and adds a star.",
    ],
    [
      "{most}够旺，你家的冰箱门就看不见了，全是照片、票根和笑脸。",
      "With {most} glowing like that, nobody has seen the door of your fridge in years, only photos, tickets, and smiles.",
    ],
    [
      "你的声音比你先进门，{most}走在最前头。",
      "Your voice comes through the door before you do, with {most} leading the way.",
    ],
    [
      "翻翻你的抽屉，蜡烛、彩灯、打火机都有，{most}随时准备过节。",
      "Go through your drawers, and there are candles, fairy lights, and matches. {most} is ready for a party at any time.",
    ],
    [
      "{most}在，你泡的茶总是太烫，端给人的时候，话也正热。",
      "Thanks to {most}, your tea is always too hot, and so is the story that comes with it.",
    ],
  ],
  earth: [
    [
      "先看{most}。拉开抽屉，票根、旧钥匙、说明书都还在。东西到了你这里，很少被赶走。",
      "Take {most} first. Open a drawer: ticket stubs, old keys, the manual for a toaster you no longer own. Things that reach you get to stay.",
    ],
    [
      "有{most}垫在下面，日子过得稳。你常去的馆子就那几家，一坐下，老板已经知道你要什么。",
      "{most} makes a steady floor. You have two or three restaurants, and at each of them they start your order when you walk in.",
    ],
    [
      "说说{most}。搬家时最沉的那几箱，你好几年没打开过，也没想过不要。",
      "Then there's {most}. The heaviest boxes from your last move are still taped shut, and you wouldn't dream of giving them away.",
    ],
    [
      "{month}月生的人，又有这样的{most}。你的伞、杯子、钱包都用了好些年，旧是旧了，换掉像是对不起谁。",
      "A {month} month, and {most} like that: Your umbrella, your mug, and your wallet are all years old, and replacing them would feel like a betrayal.",
    ],
    [
      "这张盘里，{most}说话响。你的米、纸巾、灯泡都备着双份，停电那天，整栋楼都来敲你的门。",
      "{most} speaks up in this chart. You keep two of everything, from rice to light bulbs, and when the power goes out, the neighbors knock on your door.",
    ],
    [
      "{most}厚，家里的勺子就各有各的用处，谁拿错了，你不说，下一顿悄悄换回来。",
      "With this much {most}, every spoon at home has its job. If someone takes the wrong one, you say nothing and switch it back at the next meal.",
    ],
    [
      "翻翻你的通讯录，最早存进去的那几个，一个也没删，{most}不赶人走。",
      "Scroll back through your contacts, and the first few are all still there. {most} doesn't show people out.",
    ],
    [
      "你出门带的吃的，总够三个人，{most}一饿就想到别人也会饿。",
      "You pack enough food for three. When {most} gets hungry, it assumes that others will, too.",
    ],
    [
      "家里那把坐凹了的椅子，谁劝你换都没用，{most}认得它的形状。",
      "Nobody can talk you out of the chair with the dent in it. {most} knows its shape.",
    ],
    [
      "{most}多的人逛超市只走一条路线，货架一换位置，你要生半天闷气。",
      "You take one route through the supermarket, thanks to {most}, and when they move the shelves, it spoils your morning.",
    ],
    [
      "你舍不得拆好看的包装纸，叠了一沓，压在柜子底下，{most}说留着总有用。",
      "You keep pretty wrapping paper in a stack at the bottom of a drawer. {most} says it'll come in handy.",
    ],
    [
      "{most}在，你的口袋里常有一颗石子、一粒豆子，洗衣机里转过好几回了。",
      "Thanks to {most}, there's a pebble or a bean in your pocket that has been through the wash more than once.",
    ],
    [
      "你说的“附近”，是走路十五分钟以内，{most}喜欢每样东西都够得着。",
      "By “nearby” you mean fifteen minutes on foot. {most} likes everything within reach.",
    ],
    [
      "家里的药、电池、针线在哪一层，客人来过两回就记住了，{most}从不换地方。",
      "After two visits, guests know where you keep the batteries. {most} never moves them.",
    ],
    [
      "{most}够厚，朋友的秘密到你这里就睡着了，多年以后，连他自己都忘了。",
      "With {most} this thick, a friend's secret falls asleep when it reaches you. Years later, they've forgotten it themselves.",
    ],
  ],
  metal: [
    [
      "先看{most}。家里的剪刀放在哪儿，你闭着眼也拿得到；谁用完没放回去，你也马上知道。",
      "Take {most} first. You could find your scissors in the dark, and you know within the hour if somebody moved them.",
    ],
    [
      "{most}在这里排得齐齐的。看看你的手机：小红点留不过夜，图标各有各的位置。",
      "{most} here stands in neat rows. Look at your phone: no red badges left overnight, every app in its place.",
    ],
    [
      "说说{most}。衣柜里不穿的早送走了，留下的每一件，你都说得出理由。",
      "Then there's {most}. Whatever you don't wear left the closet long ago, and you could defend every piece that stayed.",
    ],
    [
      "{month}月生的人，又有这样的{most}。你买东西少，买之前却看过二十样，所以用坏的比扔掉的多。",
      "A {month} month, and {most} like that: You buy little and compare a lot, so you wear things out instead of throwing them away.",
    ],
    [
      "这张盘里，{most}说话响。你的笔只用一种，用完了再买同一种，哪天停产，你会难过半天。",
      "{most} speaks up in this chart. You use one kind of pen, and when it's empty, you buy the same again. The day they stop making it will be a sad one.",
    ],
    [
      "{most}利落，你的行李箱就比同行的人小一号，打开来，却什么都不缺。",
      "{most} packs well: your suitcase is a size smaller than everybody else's, and nothing's missing.",
    ],
    [
      "你挂毛巾会对齐两条边，自己没觉得，{most}早就顺手做完了。",
      "You hang towels with the edges lined up and don't notice. {most} had it done before you thought of it.",
    ],
    [
      "看看你的聊天记录，标点齐全，错字会再发一遍改过来，那是{most}过不去。",
      "Look at your messages: full punctuation, and every typo corrected in a second one. {most} couldn't let it go.",
    ],
    [
      "家里最老的那件东西，多半也是最好使的，{most}挑一次，管很多年。",
      "The oldest thing in your home is probably also the one that works best. When {most} chooses, it's for years.",
    ],
    [
      "{most}重的人听见水龙头滴水就睡不着，半夜起来拧紧，顺便把杯子放正了。",
      "A dripping faucet will get you out of bed, and while you're up, {most} straightens the cups.",
    ],
    [
      "你送人东西之前会先把价签揭干净，连胶印都不留，{most}看的就是那一点。",
      "Before you give a present, you peel off the price, glue and all. That last trace is what {most} looks at.",
    ],
    [
      "{most}在，你的购物单照货架的次序写，走到收银台，正好划完。",
      "Thanks to {most}, your shopping list follows the aisles, and the last item is next to the register.",
    ],
    [
      "你家的碟子少，可是每一只都没有缺口，{most}不将就。",
      "You don't own many plates, and not one of them is chipped. {most} doesn't make do.",
    ],
    [
      "别人的键盘有饼干屑，你的能照见灯，{most}路过就顺手一擦。",
      "Other people's keyboards have crumbs in them, and yours reflects the lamp. {most} gives it a wipe in passing.",
    ],
    [
      "{most}够亮，你改掉的错别字，有几个是印在别人菜单上的。",
      "With {most} this bright, a few of the typos you've corrected were on other people's menus.",
    ],
  ],
  water: [
    [
      "先看{most}。浏览器里开着的页面大概不止十个，每一个都是“等会儿看”。",
      "Take {most} first. There are probably more than ten tabs open on your computer right now, and you mean to read every one.",
    ],
    [
      "{most}汇到这里，流得远。你常常查一件小事，查着查着，就到了另一个国家。",
      "The {most} in you runs far. You look up one small thing, and forty minutes later you're reading about another century.",
    ],
    [
      "说说{most}。同一个地方，你很少连着走两次同一条路。",
      "Then there's {most}. You rarely take the same way home two days in a row.",
    ],
    [
      "{month}月生的人，又有这样的{most}。你的包里总有一样说不清为什么带着的东西，哪天偏偏就用上了。",
      "A {month} month, and {most} like that: There's always something in your bag that you can't explain, and one day it's exactly what's needed.",
    ],
    [
      "这张盘里，{most}说话响。你床头的杯子、书、充电线常常缠在一起，可你伸手就能摸到要的那样。",
      "{most} speaks up in this chart. The cup, the books, and the cables by your bed form one soft heap, and you can find what you want in it without looking.",
    ],
    [
      "{most}多，你家的雨伞就有进有出，出去三把，回来两把，其中一把不是你的。",
      "With this much {most}, umbrellas come and go. Three leave your home, two return, and one of those isn't yours.",
    ],
    [
      "翻翻你的备忘录，有半句歌词、一个地名、一道没头没尾的算式，{most}都替你留着。",
      "Your notes hold half a lyric, a place name, and a sum without a beginning. {most} kept them all for you.",
    ],
    [
      "你的歌单从不按年代走，{most}从一首老歌直接流到隔壁语言去了。",
      "Your playlists know no decades. {most} runs from an old song straight into another language.",
    ],
    [
      "你看书爱同时看四本，哪本在哪间屋，{most}心里有数。",
      "You read four books at once, one in each room, and {most} knows which is where.",
    ],
    [
      "家里的钟有两个走得不一样，你也不调，{most}自己会在中间取个数。",
      "Two clocks in your home disagree, and you leave them be. {most} takes the average.",
    ],
    [
      "{most}一足，约你几点，都要加一句“左右”，好在你来的时候，总带着一个好故事。",
      "With {most} in charge, any time you name means “around.” Luckily, you arrive with a good story.",
    ],
    [
      "{most}在，你的衣服口袋就是信箱，常摸出一张去年的字条。",
      "Thanks to {most}, your pockets work like a mailbox, and now and then there's a note from last year.",
    ],
    [
      "你家的书没有一本是从头放到尾的，{most}把它们领到了浴室、阳台和车里。",
      "None of your books stay on the shelf. {most} has led them to the bathroom, the balcony, and the car.",
    ],
    [
      "问你住得离这儿多远，你说“两首歌”，{most}是这样量路的。",
      "Asked how far away you live, you say, “Two songs.” That's how {most} measures a road.",
    ],
    [
      "{most}够深，你认得的人互相都不认识，哪天凑到一桌，你自己也吃一惊。",
      "With {most} this deep, none of your friends know each other. Put them at one table, and you'd be surprised yourself.",
    ],
  ],
};

const wayHeadings: readonly Pair[] = [
  ["大事怎么做成", "Getting Things Done"],
  ["你的慢功夫", "The Long Way"],
  ["做了很多年的事", "Years of It"],
  ["一件事的来路", "How It Comes About"],
];

/** How somebody of each day stem gets a big thing done over the years. */
const ways: Record<string, readonly Pair[]> = {
  甲: [
    [
      "树不挪地方，靠每年往上添一截。你做成的大事，回头看多半也是这样：没有哪天特别了不起，只是一直没停。难的是中途转弯，所以动身之前，值得多看一会儿方向。",
      "A tree stays where it is and adds a little every year. Look back at the big things you've done: no single day was remarkable, you just didn't stop. Turning around midway is the hard part, so take your time over the direction.",
    ],
    [
      "大树长得直，绕路的法子你也想得到，只是用起来别扭。碰上非绕不可的事，找个会绕的朋友同去，你负责认门。",
      "Tall trees grow straight. You can think of the clever detour, and it feels wrong the moment you try it. When a detour is the only way, bring a friend who enjoys them.",
    ],
    [
      "盖房子的人最先挑你这种料：扛得住，不变形。你点过头的事，几年后还立在那里。偶尔也可以只当一棵树，什么都不用撑。",
      "A builder would pick you for the main beam: it carries, and it doesn't warp. What you agreed to years ago is still standing. Now and then, be just a tree. Nothing has to rest on you.",
    ],
    [
      "树苗头几年长得不起眼，力气都花在看不见的地方。你做长久的事也这样，前半段常被人催，后半段才有人来问是怎么做到的。",
      "A sapling looks like nothing for years, because it's busy underground. Your long projects are like that. In the first half, people hurry you along. In the second, they ask how you did it.",
    ],
  ],
  乙: [
    [
      "藤不靠粗壮取胜。它先找一处依靠，再一寸一寸往上走。你做成的事，多半也是这样来的：先认识了一个人，后来才摸到那扇门。",
      "A vine doesn't win by being thick. It finds something to hold and goes up an inch at a time. That's how most of your good things came about: first you met somebody, and much later there was a door.",
    ],
    [
      "石头挡在前面，藤从旁边过去，回头还在石头上开了花。你谈成的事里，有几件正是从别人说“不行”的地方开始的。",
      "When there's a rock in the way, a vine goes around it and flowers on top. At least one of your successes began at the exact spot where somebody said no.",
    ],
    [
      "割过的草，下场雨又绿了。你放下过的事，隔几年常会自己找回来，换个样子，做起来比头一回顺手。",
      "Cut the grass, and it's green again after the next rain. Things you once dropped tend to come back after a few years in a new shape, and the second time your hands know them.",
    ],
    [
      "藤会挑墙：太光的不爬，太急的不跟。你肯花工夫认人、认地方，认准了再伸手，所以很少白长一季。",
      "A vine is choosy about walls. Too smooth won't do, and neither will too steep. You take your time with people and places before you reach out, and seldom lose a season.",
    ],
  ],
  丙: [
    [
      "太阳做事没有秘密：起来，照着，落下去。你的大事也常是当着众人的面做成的，有人看着，你反而更稳。闷在屋里做，进度就慢。",
      "The sun keeps no secrets about its work: up, across, down. You do your best things in front of people, too. With somebody watching, you get steadier. Alone in a room, you slow down.",
    ],
    [
      "日头每天从头来过，不记昨天的阴天。这也是你的本事：睡一觉，重新开张。要紧的事分在几个“第二天”里做，比一口气做完更像你。",
      "Every morning the sun starts over and holds nothing against yesterday's clouds. You have that gift. Spread what matters over several fresh starts instead of one long night.",
    ],
    [
      "照得远的，难照得细。你开的路又宽又亮，路边的小石子要请人帮着捡。身边有一个细心的人，事情就成了一半。",
      "A light that reaches far misses what's by its feet. The roads you open are wide and bright, with a few loose stones. Find one careful person to walk behind you, and you're halfway there.",
    ],
    [
      "出太阳的日子，大家自己就会走出门来。你不用推人，也不用催，把自己那份做得高高兴兴，旁边的人就跟上了。",
      "On a sunny day, people come outside by themselves. You needn't push anyone. Do your own part cheerfully, and they fall in beside you.",
    ],
  ],
  丁: [
    [
      "灯只照亮一张桌子，可那张桌子上的事都做完了。你的长处在近处：一次一件，守着它，守到好为止。",
      "A lamp lights one table, and everything on that table gets done. Your strength is close range: one thing at a time, watched over until it's right.",
    ],
    [
      "砂锅里的汤急不来，也偷不了懒。你手里最拿得出的几样，都是别人等得不耐烦、你还在旁边看着的那几样。",
      "You can't rush a slow pot, and you can't leave it, either. Whatever you do best is something other people lost patience with while you stood there and stirred.",
    ],
    [
      "一盏灯能点着另一盏，自己并不少什么。你讲明白过的事、带过的人，多年后还亮着。做长远打算时，把教会别人也算进去。",
      "One lamp can light another and lose nothing. Things you once explained to somebody are still burning years later. When you make long plans, count teaching among them.",
    ],
    [
      "灯芯要常剪，亮得才匀。你做久一件事，中间得停几回，剪掉不必要的会、不必要的话，剩下的那点光刚好够用。",
      "A wick burns evenly if it's trimmed. In a long project, stop now and then and cut the needless meetings and the needless words. What's left is just enough light.",
    ],
  ],
  戊: [
    [
      "山的本事是在。别人来来去去，你还在原处，事情就慢慢朝你聚过来。与其到处找机会，不如把门口那条路修好。",
      "What a mountain does best is be there. People come and go, you stay, and after a while things gather around you. Fix the road to your own door before you go looking for other roads.",
    ],
    [
      "修一条山路要几年，走的人有几代。见效慢的事你肯做，这在哪儿都稀罕。每年给自己立块里程碑，不然连你也看不出走了多远。",
      "It takes years to cut a path up a mountain, and then generations walk on it. You're willing to do slow work, which is rare anywhere. Set up a milestone every year, or even you won't notice how far you've come.",
    ],
    [
      "山不轻易答应，答应了就是几十年。所以点头之前，你常要沉默一阵，把人等急。先说一句“让我想两天”，大家都好过。",
      "A mountain is slow to say yes, and then it's yes for decades. Before you nod you go quiet, and people start to fidget. “Give me two days” makes the wait easier on everyone.",
    ],
    [
      "搬石头的人来了一批又一批，山还是那座山。你做事讲分量，不讲花样；同一句话十年后还站得住，这就是你的招牌。",
      "People have been carrying off stones for centuries, and the mountain's still there. You go by weight and not by novelty. What you said ten years ago still stands, and that's your trademark.",
    ],
  ],
  己: [
    [
      "田里的事讲节气，早了晚了都不成。你心里有一本这样的历，知道什么时候动，什么时候等。被人催着种下去的，收成总差一点。",
      "In a field, everything depends on the week. You carry that calendar inside and know when to move and when to wait. What you planted because somebody hurried you never came up quite right.",
    ],
    [
      "一块地能同时养瓜、养豆、养几只鸡。你也能一边上班，一边惦记三件小事，都没有荒。每样留一垄就好，哪样都别铺满。",
      "One plot can feed melons, beans, and a few hens. You can hold a job and look after three small projects, and none of them withers. Give each its row, and none of them the whole field.",
    ],
    [
      "好地是养出来的：今年种这个，明年换那个，冬天歇着。你的大事也要轮作。哪天对一件事提不起劲，先当它是该歇的地。",
      "Good soil is made by changing crops and resting in winter. Your big projects need rotation, too. On a day when one of them bores you, treat it as a field that's due for a rest.",
    ],
    [
      "老农不和天气争，天晴锄草，下雨编筐。你的本事也是这样换着用，所以一年到头，手里总有一样在往前走。",
      "A good farmer doesn't argue with the weather. When it's dry, he weeds. When it rains, he mends baskets. You switch the same way, so something of yours is always moving forward.",
    ],
  ],
  庚: [
    [
      "刀要快，先得肯磨。你长进最大的几回，都在硬碰硬的时候：一个难缠的活儿，一位不客气的师傅。日子太顺，你反倒会钝。",
      "A blade gets sharp on something hard. You grew most when it was rough: a stubborn job, a teacher who didn't flatter. When life is too smooth, you go a little dull.",
    ],
    [
      "斧头落下去之前，要先看清纹理。你动手快，是因为看得准；看不准的时候，手自己会停。信那个停。",
      "Before the ax comes down, you read the grain. You're fast because you see it early, and when you don't see it, your hand stops by itself. Trust that stop.",
    ],
    [
      "铁轨铺好了，车才跑得起来。你擅长的正是这个：定一条线，几年不改，后面的人都省力。真要改线，提前说一声，车上还有人。",
      "Trains run because somebody laid the track. That's your kind of work: you set a line, keep to it for years, and everyone behind you has it easier. If the line has to change, announce it early. There are people on board.",
    ],
    [
      "桥上的铆钉，一颗管一颗的事。你答应的那一颗，从来没松过。大事交到你手里，最好先拆成许多颗，再一颗一颗敲紧。",
      "Every rivet in a bridge has its own job, and yours has never come loose. Take a big task apart into rivets first, and then drive them in one by one.",
    ],
  ],
  辛: [
    [
      "首饰匠一天只磨一个面。你的大事也是这样来的：改了又改，旁人说够了，你还看得见那一点毛边。给它定个交货的日子，它才肯离开你的手。",
      "A jeweler cuts one facet a day. That's how you work: one more pass, after everyone else has called it done, because you can still see the rough edge. Give it a delivery date, or it'll never leave your hands.",
    ],
    [
      "好东西不大声。你的名声多半是一个人告诉另一个人传开的，慢，可是牢。不用急着吆喝，把眼前这件做到肯署名就好。",
      "Good things don't shout. Your reputation travels from one person to the next, slowly, and it sticks. Don't worry about advertising. Make the piece in front of you good enough to sign.",
    ],
    [
      "一颗扣子缝正了，整件衣服就精神。你的力气用在小处最值：一个标题，一处接口，一句话的先后。大场面留给爱大场面的人。",
      "Sew one button on straight, and the whole coat looks better. Your effort pays best on small things: a title, a joint, which sentence comes first. Leave the big stage to people who like it there.",
    ],
    [
      "做印章的人，先看石头，再动刀。你开工前那段磨蹭，其实是在看石头；看够了，落刀就不改了。",
      "A seal carver studies the stone before the first cut. When you seem to be stalling, you're studying the stone. Once you've seen enough, you cut and don't look back.",
    ],
  ],
  壬: [
    [
      "江走的是低处，所以一路都有支流来投。你的大事常是汇出来的：这里认识一个人，那里听来一个主意，到某天忽然够宽了。前面那段弯路，也在给你添分量。",
      "A river takes the low road, and that's why every stream joins it. Your big things add up that way: a person here, an idea there, until one day it's wide enough for ships. The bends were part of it.",
    ],
    [
      "河道是走出来的，事先没有图。计划写得再细，上了路你也会改，改过的往往更好。把要去的地方写下来，路线就留给路。",
      "No river ever saw a map of itself. However carefully you plan, you'll change it on the way, usually for the better. Write down where you're going and let the road decide the rest.",
    ],
    [
      "船喜欢你这样的江：宽，肯载，不问来历。你能同时带着几件事、几拨人往前走。到了岔口还是得选一条，两边都去，两边都浅。",
      "Boats like a river such as you: wide, willing, no questions asked. You can carry several projects and several crowds at once. At a fork, though, choose. Whoever runs both ways runs shallow.",
    ],
    [
      "涨潮的时候，搁着的船自己就浮起来了。有些事你推不动，那就先去把别处的河面抬高，回头再看，它已经漂到门口。",
      "When the tide comes in, stranded boats float by themselves. If something won't budge, go and raise the level elsewhere. When you come back, it's drifting at your door.",
    ],
  ],
  癸: [
    [
      "雨落得细，一时看不出什么，过几天田里都绿了。你做事也这样，没有哪一步惊动人，等大家发现，已经成了。过程里留几张照片，不然功劳会算到天气头上。",
      "A fine rain doesn't look like much, and a week later everything's green. Nobody notices you working until it's done. Take a few pictures along the way, or the weather will get the credit.",
    ],
    [
      "雾从门缝里就进去了，用不着敲门。别人碰壁的地方，你多等一等，多听两句，就知道该找谁。你的路线图上画的是人，不是街。",
      "Mist comes in under the door and never has to knock. Where others hit a wall, you wait, you listen, and you find out whom to ask. Your maps are made of people.",
    ],
    [
      "檐下的雨一滴一滴，石阶也能凹下去一块。你最怕被逼着一次做完；每天做一点，你做得成别人做不成的。",
      "Rain dripping from the eaves will wear a hollow in stone. What you hate is having to do it all at once. Let you do a little every day, and you'll finish things that beat everyone else.",
    ],
    [
      "泉眼不大，可是旱年也不断。你的力气不在一时，在年年都有；给它修个小池子，攒一攒，就够浇一片园子。",
      "The spring is small, and it runs in dry years, too. Your strength isn't in one big push. It's there every year. Build it a little basin, and there'll be enough for a garden.",
    ],
  ],
};

/** The same, by the season of birth. */
const seasonWays: Record<Season, readonly Pair[]> = {
  spring: [
    [
      "生在{month}月，你做长久的事，靠的是一次次重新开头，别人以为你在换，其实根一直是那一条。",
      "Born in a {month} month, you get long things done by beginning again and again, which only looks like switching.",
    ],
    [
      "{month}月生的人像赶早市，样样新鲜，样样想拿，只拎两样回家，两样就都吃得上。",
      "Born in a {month} month, you go through life like an early market where everything's fresh, and if you carry home only two things, you'll get to eat them both.",
    ],
    [
      "{month}月给你的是一股往外顶的劲，大事别一天做完，每天顶一下，第七天，石板常常就松了。",
      "A {month} month gave you the push of a seedling, which lifts a paving stone by trying again every morning.",
    ],
    [
      "{month}月生的人做大事，先种一排小的，哪棵抽得快，就把力气挪过去，别的也不拔掉。",
      "In a {month} month, big things start as a row of small ones, and you move your strength to whichever comes up first, without pulling out the rest.",
    ],
    [
      "你是{month}月的人，一件事有人开了口，你的脚就已经动了，路上再慢慢弄清楚要去哪儿。",
      "Somebody only has to mention it, and a {month} person is on the way, finding out in the street where it's going.",
    ],
    [
      "{month}月教你的是别等暖透，外套还穿着，头一铲土已经翻起来了。",
      "A {month} month taught you not to wait for warm weather: you still have your coat on, and the first spadeful is turned.",
    ],
    [
      "做成一件事要好几年，{month}月生的你，每年开春把它重新喜欢一遍，就这样走到了头。",
      "Some things take years, and you, from a {month} month, fall for them anew every spring until they're done.",
    ],
    [
      "{month}月的人爱在纸边上画箭头，从一件事牵到另一件，几年以后，那些箭头成了路。",
      "People from a {month} month draw arrows in the margin from one thing to the next, and some years later, the arrows are roads.",
    ],
    [
      "你手里的大事，多半是从一句“要不试试”来的，这句话{month}月的人说得最顺口。",
      "Most of your big things began with “Why don't we try?” which comes easily to anyone from a {month} month.",
    ],
    [
      "{month}月生的人不怕推倒重来，第二回搭的总比头一回快，窗子也开对了地方。",
      "A {month} person doesn't mind tearing it down, since the second one goes up faster, with the windows where they should be.",
    ],
    [
      "{month}月生的你，做大事像放养，放出去十样，天黑时认得回来的那几样，就是你的。",
      "Born in a {month} month, you let ten things out in the morning, and the ones that find their way home by dark are yours.",
    ],
    [
      "别人怕开头，{month}月的人怕的是没有开头可开，所以一件大事，最好拆成二十个早晨。",
      "Others fear beginnings, and a {month} person fears running out of them, so cut anything big into twenty mornings.",
    ],
    [
      "{month}月给了你一双快脚，路却是慢慢才认得的，走错的那几条，后来都画进了图里。",
      "A {month} month gave you quick feet, and you learned the roads by taking the wrong ones, all of which are on your map now.",
    ],
  ],
  summer: [
    [
      "生在{month}月，你做长久的事，靠的是把气氛做热，事情一热，人就来了，难的那段也有人一起抬。",
      "Born in a {month} month, you get long things done by warming them up, because warmth brings people, and people help you lift.",
    ],
    [
      "{month}月的白天长，你总以为时间还早，把最要紧的放到上午，傍晚收工，心里就不慌。",
      "The days are long in a {month} month, and you always think there's time, so put what matters into the morning.",
    ],
    [
      "{month}月生的人，大事像办一场宴席，你记得请谁，记得上什么菜，再请个朋友记得关灶，就圆满了。",
      "For anyone born in a {month} month, a big project is like a dinner party: you know whom to invite, and a friend should remember the stove.",
    ],
    [
      "{month}月生的你，做事先把人叫齐，场面热起来，难的那一段就在说笑里过去了。",
      "Born in a {month} month, you call everyone together first, and the hard part goes by while people are laughing.",
    ],
    [
      "{month}月日子长，你总以为还来得及，所以大事要在桌上摆个钟，摆在看得见的地方。",
      "The days are long in a {month} month, and you always think there's time, so put a clock where you do your serious work.",
    ],
    [
      "你做长久的事像过夏天，白天冲一阵，傍晚歇一阵，{month}月的人离了那阵歇，就冲不动了。",
      "You do long things the way one gets through a {month} month, with a rush by day and a rest at dusk, and without the rest there's no rush.",
    ],
    [
      "{month}月的人把半成品也拿出来给人看，看的人一多，它就不得不做完了。",
      "Somebody from a {month} month shows things half finished, until so many people have seen them that they have to be done.",
    ],
    [
      "别人把力气存着，你当天用光，第二天又有了，{month}月就是这样一口井。",
      "Others save their strength, while you use it up and find more in the morning, as from a well dug in a {month} month.",
    ],
    [
      "{month}月生的人，一件事最好在最热闹的时候定下收工的日子，凉下来再定，就晚了。",
      "In a {month} month, it's best to set the closing date while the party's still on, because once things cool down, it's late.",
    ],
    [
      "你做成的事里，总有一段是别人听见动静，自己走过来帮忙的，{month}月的门开得大。",
      "There's always a stretch when people hear the noise and come over to help, because the door of a {month} month stands wide open.",
    ],
    [
      "{month}月生的你，做大事要听得见回声，一个人埋头三天，第四天就得出去讲给谁听。",
      "Born in a {month} month, you need an echo, and after three days alone with your work, you have to go out and tell somebody.",
    ],
    [
      "{month}月的人一口气能跑很远，停下来才发现水壶在起点，往后把水分放在路上。",
      "A {month} person runs a long way in one breath and finds that the water's back at the start, so leave some along the road.",
    ],
    [
      "别人记得你那件大事的最后一夜，{month}月的灯全亮着，外卖盒堆到窗台，可是做完了。",
      "What people remember of your big project is the last night, with every lamp of a {month} month on, boxes from dinner up to the windowsill, and the thing done.",
    ],
  ],
  autumn: [
    [
      "生在{month}月，你做长久的事，靠的是舍得，每过一阵就减掉一样，减到最后，留下的那几件都很亮。",
      "Born in a {month} month, you get long things done by dropping one every so often, until the few that are left shine.",
    ],
    [
      "{month}月的人像收果子，等得到熟，也常常多等两天，下回觉得差不多了，就伸手。",
      "People born in a {month} month wait until the fruit is ripe and then two days more, so next time it looks about right, reach out.",
    ],
    [
      "{month}月给了你一双会挑的手，开工前先分成三堆：现在做，以后做，不做，第三堆最大的时候，你最有精神。",
      "A {month} month gave you hands that can sort things into now, later, and never, and you're at your best when the third pile is the largest.",
    ],
    [
      "{month}月生的你，做事先减，减到只剩三样，这三样往往都成了。",
      "Born in a {month} month, you begin by taking things away until three are left, and those three tend to work out.",
    ],
    [
      "大事到了{month}月的人手里，会先过一遍筛子，留下来的不多，粒粒都饱。",
      "In your hands, a big plan goes through a sieve first, and what a {month} month keeps is little and good.",
    ],
    [
      "你动手晚，收得齐，{month}月的人看的是仓里有多少，不是地里多热闹。",
      "You start late and bring it all in, for a {month} month looks at what's in the barn and not at how busy the field was.",
    ],
    [
      "{month}月教你看成色，别人说好了，你再等两天，等的那两天最值。",
      "A {month} month taught you to judge ripeness: others say it's ready, you wait two more days, and those two days make it.",
    ],
    [
      "做到一半，你会把前面的从头数一遍，{month}月的人数过才肯往下走，很少少掉什么。",
      "Halfway through, you count everything from the beginning, because a {month} person likes to count before going on, and hardly ever loses a piece.",
    ],
    [
      "你做长久的事，每年都有一回大扫除，{month}月生的人，舍得扔，才走得远。",
      "Your long projects get a yearly cleaning, and it's what you throw out that lets a {month} person go so far.",
    ],
    [
      "{month}月的人会把功劳一份一份分好，分完了，下一回大家还来。",
      "A {month} person divides the credit into fair shares, and so the same people come back next time.",
    ],
    [
      "{month}月生的你，做大事之前先问“不做会怎样”，有一半就这样省下来了。",
      "Born in a {month} month, you first ask what would happen if you didn't, and that takes care of half of it.",
    ],
    [
      "{month}月的人收尾最好看，别人散了，你把绳子卷好，灯关了，下回打开就能用。",
      "Endings are what a {month} person does best: when others have left, you coil the ropes and turn off the lights, and next time, it's all ready.",
    ],
    [
      "你给每件大事留一个抽屉，{month}月一到就拉开看看，该扔的扔，该续的续。",
      "Every big thing has its drawer with you, and when the {month} month comes around, you open it and decide what goes on.",
    ],
  ],
  winter: [
    [
      "生在{month}月，你做长久的事，靠的是不声张，别人还在宣布计划，你已经悄悄做完了头一个月。",
      "Born in a {month} month, you get long things done quietly, and while others announce their plans, you've finished the first month.",
    ],
    [
      "{month}月的人像存粮的松鼠，东埋一颗，西埋一颗，到时候自己也惊讶：原来早就准备好了。",
      "People born in a {month} month bury acorns all over the place, and when the time comes, you're surprised to find that you were prepared.",
    ],
    [
      "{month}月给了你一段长长的夜，想得透，也等得起，真要动身，跟人说一声，免得大家以为你还睡着。",
      "A {month} month gave you long nights for thinking, so when you do set out, tell somebody, or they'll believe you're still asleep.",
    ],
    [
      "{month}月生的你，做大事之前有一段没声音的日子，旁人以为忘了，你在底下铺管子。",
      "Born in a {month} month, you go silent before anything big, and while people think you've forgotten, you're laying the pipes.",
    ],
    [
      "{month}月的人不跟风，等路上的人散了再走，雪地里就一行脚印，倒好认。",
      "A {month} person waits until the crowd has gone, and then there's one line of footprints in the snow, easy to follow.",
    ],
    [
      "你做事先想最冷的那天够不够用，{month}月生的人，备得厚，所以走得安心。",
      "First you think of the coldest day and whether there'll be enough, because a {month} month packs well and travels calmly.",
    ],
    [
      "{month}月里夜长，你最好的那几页多半是别人睡了以后写的，写完自己先不看。",
      "The nights are long in a {month} month, and you wrote your best pages while others slept, and didn't reread them until morning.",
    ],
    [
      "一件事放在你这里三年，打开还是好的，{month}月的人懂得怎么存东西，也懂得什么时候拿出来。",
      "Something can lie with you for three years and still be good, as a {month} month knows how to store things and when to bring them out.",
    ],
    [
      "你不急着要回音，{month}月投进去的石子，隔年才听见响，一响就很远。",
      "You don't wait for an echo, since a stone dropped in a {month} month is heard a year later, and a long way off.",
    ],
    [
      "{month}月的人做长久的事，像守一炉火，添得少，不断，天亮时满屋子还是暖的。",
      "In a {month} month, long work is like keeping a stove in, with a little wood at a time, and at dawn the house is still warm.",
    ],
    [
      "{month}月生的你，大事多半是在路灯底下想通的，走到家，第一步已经定了。",
      "Born in a {month} month, you work things out under streetlights, and by the time you're home, the first step is settled.",
    ],
    [
      "{month}月的人经得起没人问，一年没人问，第二年照做，第三年来的人排起了队。",
      "Nobody asks what a {month} person is working on, not in the first year and not in the second, and in the third, there's a line at the door.",
    ],
    [
      "别人要看见终点才走得动，{month}月的你，手里有一小截蜡烛就够，照见一步，走一步。",
      "Others need to see the finish, while somebody from a {month} month can do with the stub of a candle and one lit step at a time.",
    ],
  ],
};

const sayings: readonly Pair[] = [
  [
    "《道德经》云：知人者智，自知者明。",
    "《道德经》, the Tao Te Ching: “Whoever knows others is clever; whoever knows oneself is clear-sighted.”",
  ],
  [
    "《道德经》云：千里之行，始于足下。",
    "《道德经》, the Tao Te Ching: “A journey of a thousand miles begins under your feet.”",
  ],
  [
    "《道德经》云：合抱之木，生于毫末。",
    "《道德经》, the Tao Te Ching: “A tree as thick as your embrace grew from the tiniest shoot.”",
  ],
  [
    "《道德经》云：胜人者有力，自胜者强。",
    "《道德经》, the Tao Te Ching: “To overcome others takes force; to overcome yourself takes strength.”",
  ],
  [
    "《周易》云：穷则变，变则通，通则久。",
    "《周易》, the Book of Changes: “When a thing has run its course, it changes; changing, it gets through; getting through, it lasts.”",
  ],
  [
    "《周易》云：天行健，君子以自强不息。",
    "《周易》, the Book of Changes: “The sky keeps moving with vigor; so the wise never stop growing stronger.”",
  ],
  [
    "《周易》云：地势坤，君子以厚德载物。",
    "《周易》, the Book of Changes: “The earth lies open and bears; so the wise carry everything with a generous heart.”",
  ],
  [
    "《论语》云：知者乐水，仁者乐山。",
    "《论语》, the Analects: “The wise delight in water, and the kind delight in mountains.”",
  ],
  [
    "《论语》云：见贤思齐焉，见不贤而内自省也。",
    "《论语》, the Analects: “When you meet somebody good, think of becoming like them; when you don't, look into yourself.”",
  ],
  [
    "《滴天髓》云：天道有寒暖，发育万物，人道得之，不可过也。",
    "《滴天髓》, an old manual: “Heaven has its cold and its warmth, by which all things grow; people need both, and neither in excess.”",
  ],
  [
    "《滴天髓》云：地道有燥湿，生成品汇，人道得之，不可偏也。",
    "《滴天髓》, an old manual: “Earth has its dry and its moist, from which all kinds arise; people need both, and not one alone.”",
  ],
  [
    "《庄子》云：吾生也有涯，而知也无涯。",
    "《庄子》, Zhuangzi: “My life has a shore, and knowledge has none.”",
  ],
  [
    "《诗经》云：如切如磋，如琢如磨。",
    "《诗经》, the Book of Songs: “As if cut and filed, as if carved and polished.”",
  ],
];

/** From the poem on the ten stems in that book. */
const classics: Record<string, readonly Pair[]> = {
  甲: [
    [
      "《滴天髓》云：地润天和，植立千古。",
      "《滴天髓》, an old manual, says of Jia Wood: “With moist ground and mild skies, it stands a thousand years.”",
    ],
    [
      "《滴天髓》云：甲木参天，脱胎要火。",
      "《滴天髓》, an old manual: “Jia Wood reaches for the sky. To become something new, it asks for Fire.”",
    ],
  ],
  乙: [
    [
      "《滴天髓》云：藤萝系甲，可春可秋。",
      "《滴天髓》, an old manual, says of Yi Wood: “A vine that holds on to a tall tree does well in spring and in fall.”",
    ],
    [
      "《滴天髓》云：怀丁抱丙，跨凤乘猴。",
      "《滴天髓》, an old manual: “With the two Fires in its arms, Yi Wood can ride the Rooster and the Monkey.”",
    ],
  ],
  丙: [
    [
      "《滴天髓》云：丙火猛烈，欺霜侮雪。",
      "《滴天髓》, an old manual, says of Bing Fire: “It blazes, and makes light of frost and snow.”",
    ],
    [
      "《滴天髓》云：土众成慈，水猖显节。",
      "《滴天髓》, an old manual: “Among much Earth, Bing Fire turns kind. Against wild Water, it shows its backbone.”",
    ],
  ],
  丁: [
    [
      "《滴天髓》云：旺而不烈，衰而不穷。",
      "《滴天髓》, an old manual, says of Ding Fire: “At its height it doesn't scorch; when it's low it doesn't go out.”",
    ],
    [
      "《滴天髓》云：丁火柔中，内性昭融。",
      "《滴天髓》, an old manual: “Ding Fire is gentle, and bright all the way through.”",
    ],
  ],
  戊: [
    [
      "《滴天髓》云：戊土固重，既中且正。",
      "《滴天髓》, an old manual, says of Wu Earth: “Solid and heavy, it stands in the middle and stands upright.”",
    ],
    [
      "《滴天髓》云：静翕动辟，万物司命。",
      "《滴天髓》, an old manual: “At rest, Wu Earth gathers in; when it stirs, it opens. All things depend on it.”",
    ],
  ],
  己: [
    [
      "《滴天髓》云：不愁木盛，不畏水狂。",
      "《滴天髓》, an old manual, says of Ji Earth: “It doesn't worry when Wood grows thick or fear when Water runs wild.”",
    ],
    [
      "《滴天髓》云：己土卑湿，中正蓄藏。",
      "《滴天髓》, an old manual: “Ji Earth lies low and moist. Level and fair, it keeps things safe.”",
    ],
  ],
  庚: [
    [
      "《滴天髓》云：得水而清，得火而锐。",
      "《滴天髓》, an old manual, says of Geng Metal: “Water makes it clear, and Fire makes it keen.”",
    ],
    [
      "《滴天髓》云：能赢甲兄，输于乙妹。",
      "《滴天髓》, an old manual: “Geng Metal can beat the older brother, Jia, and loses to the younger sister, Yi.”",
    ],
  ],
  辛: [
    [
      "《滴天髓》云：辛金软弱，温润而清。",
      "《滴天髓》, an old manual, says of Xin Metal: “It is soft: smooth, gentle, and clear.”",
    ],
    [
      "《滴天髓》云：畏土之叠，乐水之盈。",
      "《滴天髓》, an old manual: “Xin Metal dreads being buried in Earth and delights in plenty of Water.”",
    ],
  ],
  壬: [
    [
      "《滴天髓》云：刚中之德，周流不滞。",
      "《滴天髓》, an old manual, says of Ren Water: “Firm at heart, it flows everywhere and never clogs.”",
    ],
    [
      "《滴天髓》云：通根透癸，冲天奔地。",
      "《滴天髓》, an old manual: “With deep roots and Gui beside it, Ren Water storms the sky and races over the land.”",
    ],
  ],
  癸: [
    [
      "《滴天髓》云：癸水至弱，达于天津。",
      "《滴天髓》, an old manual, says of Gui Water: “The softest of waters, it reaches as far as the river of stars.”",
    ],
    [
      "《滴天髓》云：得龙而运，功化斯神。",
      "《滴天髓》, an old manual: “When Gui Water meets the Dragon, it begins to move, and works wonders.”",
    ],
  ],
};

/** How much one carries, and how one asks for help. */
const loads: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    [
      "把力气称一称，帮{stem}的比耗{stem}的多。你很少喊累，别人也就忘了问；下回搬东西，先说一句“搭把手”试试。",
      "Weigh the chart, and more of it helps your {stem} than wears it down. You rarely complain, so people forget to ask. Next time something heavy has to move, try saying, “Grab the other end?”",
    ],
    [
      "{stem}生在{month}月，身边多是自己人，所以扛得久。麻烦在于东西到了你手上就不走：哪些是替别人拿着的，每个季度清一次。",
      "In a {month} month, {stem} is among its own, and you can carry things for a long time. The trouble is that they stay. Once a season, check which of them belong to somebody else.",
    ],
    [
      "{stem}在{month}月底子厚。你习惯先说“我来”，再问是什么事；把这两句换个次序，一年能省下好些周末。",
      "{stem} stands on thick ground in a {month} month. You say “I'll do it” and then ask what it is. Swap those two sentences, and you'll get back a few weekends a year.",
    ],
    [
      "{stem}不缺撑腰的。你的难处在另一头：力气没处使的时候，会去修本来没坏的东西。",
      "{stem} has plenty of backing. Your problem is the opposite one: with strength to spare, you start fixing things that weren't broken.",
    ],
    [
      "{month}月给了{stem}一副好肩膀。别人求你帮忙，总挑你最忙的那天，因为你看上去从来不忙。",
      "A {month} month gave {stem} good shoulders. People ask for favors on your busiest days, because you never look busy.",
    ],
    [
      "这张盘里，{stem}说话有回声。你要是觉得没人反对，多半是他们还没来得及开口，等三秒再往下走。",
      "In this chart, {stem} speaks with an echo. If it seems that nobody disagrees, they probably haven't had a chance. Wait three seconds before you move on.",
    ],
    [
      "{stem}在{month}月站得稳，人家推你一下，先晃的是他。你自己倒常忘了，别人没有这么重的底。",
      "{stem} stands so firmly in a {month} month that whoever pushes you is the one who wobbles. It's easy to forget that others have less ground under them.",
    ],
    [
      "你走进会议室，空气会往你那边靠一点。{stem}力气足，说完话，把椅子往后挪半尺，别人就坐得开了。",
      "When you walk into a meeting, the room leans your way a little. With so much {stem} in it, move your chair back a foot after speaking, and others will have space.",
    ],
    [
      "这张盘给{stem}的帮手多，你很少需要第二个闹钟，倒需要有人提醒你停。挑一个你肯听的人，把这件差事给他。",
      "{stem} has many hands to help it here. You seldom need a second alarm to get going, but you could use one for stopping. Give that job to somebody you listen to.",
    ],
    [
      "{stem}撑得满，袋子里总比别人多装两样。下回出门，拿掉一样，看看会不会想它。",
      "{stem} comes with a full tank, and your bag holds two things more than anyone else's. Leave one at home tomorrow, and see if you miss it.",
    ],
    [
      "{month}月替{stem}添了柴，你一个人能办的事，别人得开个小会。可是人多的那条路，沿途有人说笑。",
      "A {month} month put wood on the fire for {stem}, and you do alone what takes others a committee. The committee has more fun on the way, though.",
    ],
    [
      "{stem}在{month}月说一不二，连点菜都点得快。偶尔把菜单递给对面，会吃到从来没试过的东西。",
      "In a {month} month, {stem} knows its own mind, even with a menu. Hand it across the table now and then, and you'll eat something new.",
    ],
    [
      "你生病的时候还在回消息，因为{stem}不习惯当被照顾的那个。下一回，让人把汤端到床边，说谢谢就行。",
      "You answer messages with a fever, because {stem} isn't used to being looked after. Next time, let somebody bring the soup, and just say thanks.",
    ],
    [
      "{stem}这么足，输一局反而睡不着，要再来一盘。跟小孩下棋时，这一点最明显。",
      "With this much {stem}, losing keeps you up until there's been another round. It shows most when you play against children.",
    ],
    [
      "{stem}力气大，关抽屉、盖瓶盖都比别人紧一圈，回头打不开的人，又来找你。",
      "With all that {stem}, you close jars a turn tighter than others, and then they come to you to open them.",
    ],
    [
      "{month}月撑着{stem}，你病了也能把一屋子人逗笑，笑完了，没人记得给你倒水。",
      "A {month} month props up {stem}, and you can make a room laugh when you're ill, after which nobody thinks of bringing you water.",
    ],
    [
      "人家问路，{stem}直接带他走过去，自己倒迟到了。下回指个方向，就算帮过了。",
      "Asked for directions, {stem} walks people there and arrives late. Next time, point. It counts.",
    ],
    [
      "{stem}底气足，你说“差不多了”的时候，别人已经觉得太多。",
      "{stem} has so much behind it that when you say “almost enough,” others think it's too much.",
    ],
  ],
  balanced: [
    [
      "帮{stem}的和用{stem}的，斤两差不多。你挑得起，也放得下，只是两条路都行的时候，会在路口站很久；给自己定个钟点，到点就走一条。",
      "What helps your {stem} and what draws on it weigh about the same. You can pick things up and put them down. But when both roads are fine, you stand at the fork forever, so set a time and then take one.",
    ],
    [
      "{stem}生在{month}月，推的和拉的差不多一样多。朋友吵架爱找你评理，评完了，记得回到自己的事上来。",
      "In a {month} month, {stem} gets pushed about as much as it gets pulled. Friends who quarrel like to ask your opinion. Once you've settled it, remember what you were doing before they called.",
    ],
    [
      "{stem}在这里像一杆平着的秤，少睡一晚、多应一件事，就歪一点，好在你自己先看得出来。",
      "Your {stem} is like a scale at rest: one short night or one extra favor, and it tips. Luckily, you're the first to notice.",
    ],
    [
      "{month}月不偏不倚，{stem}坐得舒服。你能干的事很多，所以最该练的是说“这个不归我”。",
      "A {month} month is even-handed, and {stem} sits comfortably in it. You could do a lot of things, which makes “that one isn't mine” worth practicing.",
    ],
    [
      "{stem}在{month}月里既不借钱，也不放债。你和人来往，两边都轻松，只有一样要留心：太久没人欠你什么，也就太久没人来敲门。",
      "In a {month} month, {stem} neither borrows nor lends. People are at ease with you. Just notice if it's been a long time since anybody owed you anything, because that's also how long it's been since they knocked.",
    ],
    [
      "这张盘四平八稳，{stem}自己知道哪天多了，哪天少了。多的那天做事，少的那天听人做事。",
      "This chart stands on four legs. Your {stem} knows its fuller days and its emptier ones. Work on the first kind, and on the second, listen to how others do it.",
    ],
    [
      "{stem}在{month}月里不饿也不撑，别人吵着开窗关窗，你两边都坐得住。",
      "In a {month} month, {stem} is neither hungry nor full, and while others argue about the window, you're fine on either side of it.",
    ],
    [
      "你累了会歇，歇够了会起来，这件事听着简单，{stem}身边却没几个人做得到。",
      "You rest when you're tired and get up when you've rested. It sounds simple, and hardly anyone around {stem} can do it.",
    ],
    [
      "{stem}两头都够得着，所以常被请去当中间人。传话之前，先问自己一句：这话我愿不愿意听见？",
      "{stem} can reach both ends, so you're often put in the middle. Before you pass something on, ask whether you'd like to hear it yourself.",
    ],
    [
      "给{stem}的和向{stem}要的差不多，你的日程表也这样，一格忙，一格空。空的那格，别让人借走。",
      "{stem} gets about as much as it gives, and your calendar looks the same, one full square and one empty. Don't lend out the empty ones.",
    ],
    [
      "{month}月给{stem}的分寸刚刚好，你讲价讲到一半会自己停下，觉得这样就公道了。",
      "A {month} month gave {stem} a sense of measure: halfway through bargaining, you stop, because now it's fair.",
    ],
    [
      "看不出{stem}偏哪边，考你的人也拿不准你。你自己知道，空腹的时候偏急，吃饱了偏懒。",
      "Nobody can tell which way {stem} leans. You can: toward impatience before lunch, and toward laziness after it.",
    ],
    [
      "{stem}像一辆空档停在平地上的车，谁轻轻一推都会走。先看清推你的是谁，再决定松不松刹车。",
      "{stem} is like a car in neutral on level ground, and a light push will move it. See who's pushing before you take your foot off the brake.",
    ],
    [
      "你一个人能过周末，一群人也能过。{stem}不靠哪一种撑着，只是连着三个周末一样，就想换了。",
      "You can spend a weekend alone or in a crowd. {stem} doesn't depend on either, but after three of the same kind, you want the other.",
    ],
    [
      "{stem}在{month}月里，像换季的衣服，早晚都合适，所以谁出门都想叫上你。",
      "In a {month} month, {stem} is like a spring jacket, right for morning and evening, and so everyone wants to take you along.",
    ],
    [
      "你拿不准的时候会先去做饭，饭做好了，{stem}也有了主意。",
      "When you aren't sure, you cook, and by the time it's on the table, {stem} has decided.",
    ],
    [
      "{stem}受了委屈，先放两天，两天以后还在，你才开口，而且说得很公道。",
      "When {stem} has been wronged, it waits two days, and if it still hurts then, you bring it up, very fairly.",
    ],
    [
      "你的行李总是刚好合上盖，{stem}知道带多少够用，也知道什么可以路上再买。",
      "Your suitcase always just closes. {stem} knows how much is enough, and what can be bought on the way.",
    ],
  ],
  weak: [
    [
      "用{stem}的字多，帮{stem}的少，像一间门开得很大的屋子。挑两三个人、一两件事留在里面，别的先请在门口坐坐。",
      "More of the chart draws on {stem} than feeds it, like a house with its doors wide open. Choose two or three people and a project or two to let in, and have the rest wait on the porch.",
    ],
    [
      "{stem}在{month}月要靠人扶一把，这件事你早就学会了：会问路，会道谢，记得谁借过你伞。",
      "{stem} needs a hand in a {month} month, and you learned early how that's done. You ask for directions, you say thank you, and you remember who lent you an umbrella.",
    ],
    [
      "别的字都来找{stem}要东西，你给得也痛快。有时回到家里说不出地空，那是给多了；先吃点热的，别急着反省。",
      "Everyone in the chart wants something from {stem}, and you give it gladly. When you come home feeling strangely hollow, you've given too much. Eat something warm before you start analyzing.",
    ],
    [
      "{stem}在{month}月适合轻装。能寄的行李寄，能借的工具借，你走得比背着全套家当的人远。",
      "{stem} travels light in a {month} month. Ship the luggage, borrow the tools, and you'll get further than the people who carry everything they own.",
    ],
    [
      "{month}月的风对{stem}大了一点，所以你挑座位、挑同伴、挑说话的时候，都挑得很准。",
      "The wind of a {month} month is a bit strong for {stem}, so you've become very good at choosing your seat, your company, and your moment.",
    ],
    [
      "这张盘里，{stem}的分量轻。你进一间屋子，先看见谁需要什么，最后才找自己的椅子。下回先坐下。",
      "In this chart, {stem} doesn't weigh much. You walk into a room and see what everyone needs before you've found yourself a chair. Next time, sit down first.",
    ],
    [
      "{stem}的门轻，谁敲一下都开。在门上挂块牌子，写上几点以后不见客，朋友们会照办的。",
      "The door of {stem} opens at the lightest knock. Hang up a sign with your closing time. Your friends will keep to it.",
    ],
    [
      "你替别人高兴能高兴一整天，替别人难过也是。{stem}装得下的有限，回家路上绕一绕，倒掉一点。",
      "You can be happy for somebody all day, and sad for them just as long. There's only so much room in {stem}, so take the long way home and pour some out.",
    ],
    [
      "{month}月里，{stem}要靠好天气、好同伴、好枕头，这三样你都讲究，也都讲究得对。",
      "In a {month} month, {stem} depends on good weather, good company, and a good pillow. You're particular about all three, and you're right.",
    ],
    [
      "{stem}声音不大，所以你学会了挑时候开口，往往一句就够。有人抢着说完了，才发现该听的是你。",
      "{stem} hasn't got a loud voice, so you've learned to pick your moment, and one sentence does it. The others find out afterward whom they should have listened to.",
    ],
    [
      "你一个人逛超市也会替三家人想着缺什么。{stem}的力气就是这样一勺一勺舀走的，先把自己的单子买完。",
      "Alone in a supermarket, you think of what three households are out of. That's how {stem} gets spooned away, so finish your own list first.",
    ],
    [
      "{stem}单薄，靠的是会借力：顺风的时候出门，有伴的时候爬坡，下雨就改天。",
      "{stem} is slight and knows how to borrow strength: it goes out with the wind behind it, climbs in company, and puts things off when it rains.",
    ],
    [
      "别人催一声，{stem}就乱了步子，所以你喜欢早到，坐在那儿把气喘匀。",
      "One “hurry up” throws {stem} off its stride, which is why you like to arrive early and catch your breath.",
    ],
    [
      "{month}月没给{stem}留多少余粮，你因此认得每一分力气去了哪里。把那本账给亲近的人看看，他们会少要一点。",
      "A {month} month left {stem} few reserves, so you know where every bit of your strength goes. Show that account to the people close to you, and they'll ask for a little less.",
    ],
    [
      "{stem}在{month}月里走得轻，你记路靠的是哪家店有灯、哪个门口有人打招呼。",
      "In a {month} month, {stem} treads lightly, and you find your way by which shop is lit and where somebody says hello.",
    ],
    [
      "一屋子人说话，{stem}会替那个没开口的着急，其实他可能只是在嚼东西。",
      "In a room full of talk, {stem} worries about the one who's silent, who may only be chewing.",
    ],
    [
      "{stem}力气不多，都花在刀刃上，你认真办过的几件事，到今天没有人挑得出毛病。",
      "{stem} hasn't much strength and spends it where it counts. The few things you did with all your heart are still beyond criticism.",
    ],
    [
      "有人替你把门撑着，{stem}会小跑两步，怕人家累。慢慢走过去，他撑得住。",
      "When somebody holds a door, {stem} breaks into a run so as not to tire them. Walk. They can hold it.",
    ],
  ],
};

/** Home and the world outside, by how the stem of the year meets that of the month. */
const currents: Record<Reader["current"], readonly Pair[]> = {
  same: [
    [
      "年干{yearStem}和月干{monthStem}是一家，家里教的和外面用的是同一套，所以你很少觉得自己在演谁。",
      "The stem of your year, {yearStem}, and that of your month, {monthStem}, are family, so what you learned at home is what you use outside, and you rarely feel that you're playing a part.",
    ],
    [
      "年上的{yearStem}和月上的{monthStem}挨着站，像一条街上的两间铺子，你小时候爱干的事，今天还在干，只是有了名目。",
      "{yearStem} in your year and {monthStem} in your month stand side by side like two shops on one street, and what you loved doing as a child, you still do, now with a job title.",
    ],
    [
      "从年干{yearStem}走到月干{monthStem}，路是平的，你换过不少地方，带过去的还是那几样老习惯。",
      "From {yearStem} in the year to {monthStem} in the month, the road is level, and wherever you've moved, you brought the same few habits.",
    ],
    [
      "年干{yearStem}认得月干{monthStem}，家里饭桌上的话，搬到会议室照样用，只把碗换成了杯子。",
      "{yearStem} in your year knows {monthStem} in your month, and what was said over dinner at home works in a conference room, too, with cups for plates.",
    ],
    [
      "{yearStem}在年上，{monthStem}在月上，门里门外是同一种天气，你出门从来不用换一副表情。",
      "With {yearStem} in the year and {monthStem} in the month, it's the same weather on both sides of the door, and you needn't change your face.",
    ],
  ],
  feeds: [
    [
      "年干{yearStem}生月干{monthStem}，家里给过你的，出门都用上了：一句口头禅，一种切菜的办法，一点不服气。",
      "{yearStem} in your year feeds {monthStem} in your month, so what home gave you went to work with you: a turn of phrase, a way of chopping onions, a refusal to give in.",
    ],
    [
      "年上的{yearStem}养着月上的{monthStem}，你走得越远，越常想起某位长辈说过的话，还得承认他说得对。",
      "{yearStem} in your year nourishes {monthStem} in your month, and the further you get, the more often you remember something an elder said and have to admit that it was right.",
    ],
    [
      "年干{yearStem}在后面推，月干{monthStem}在前面走，你在外头站得住，有一半是因为背后有个地方可以回。",
      "{yearStem} in your year pushes from behind, and {monthStem} in your month walks ahead: you stand firm out there partly because there's somewhere to go back to.",
    ],
    [
      "{yearStem}在年上垫着，{monthStem}在月上长着，你做得最顺手的那件事，小时候早在厨房或者院子里练过。",
      "{yearStem} in the year is the soil, {monthStem} in the month is what grows, and whatever comes easily to you now, you practiced long ago in some kitchen or yard.",
    ],
    [
      "年干{yearStem}给月干{monthStem}备好了干粮，你走得远，兜里总摸得出一点家里的东西。",
      "{yearStem} in your year packed a lunch for {monthStem} in your month, and however far you go, there's something from home in your pocket.",
    ],
  ],
  rules: [
    [
      "年干{yearStem}管着月干{monthStem}，你出门做事，背后总像有双眼睛，站直是从那时学的，松一松要自己学。",
      "{yearStem} in your year keeps {monthStem} in your month in line, as if somebody were watching you work: standing straight you learned early, and letting go you have to teach yourself.",
    ],
    [
      "年上的{yearStem}压着月上的{monthStem}一头，家里的规矩你带到了单位，有几条早该退休了。",
      "{yearStem} in your year has the upper hand over {monthStem} in your month, so you took the rules of the house to the office, and a few of them are due for retirement.",
    ],
    [
      "年干{yearStem}说一句，月干{monthStem}记半天，你做决定前听见的那个声音，不妨问问它今年几岁。",
      "{yearStem} in your year says one word, and {monthStem} in your month thinks about it all afternoon; when you hear that voice before a decision, ask it how old it is.",
    ],
    [
      "{yearStem}在年上量尺寸，{monthStem}在月上挨剪，合身是合身，胳膊想抬高一点的时候，就自己放个边。",
      "{yearStem} in the year took the measurements and {monthStem} in the month wears the coat, which fits, and when you want to raise your arms, let out a seam.",
    ],
    [
      "年干{yearStem}给月干{monthStem}定过门禁，你早就不用守了，十点一到，脚还是会往家走。",
      "{yearStem} in your year once set a curfew for {monthStem} in your month, and though it ended long ago, your feet still turn home at ten.",
    ],
  ],
  ruled: [
    [
      "月干{monthStem}反过来管着年干{yearStem}，你在外面学到的，常带回去改家里的老办法，也真改成过几样。",
      "{monthStem} in your month overrules {yearStem} in your year, so you bring home what you learned outside, and you've actually changed a few of the old ways.",
    ],
    [
      "月上的{monthStem}比年上的{yearStem}嗓门大，你走的路，多半不是家里当初替你想的那一条。",
      "{monthStem} in your month speaks louder than {yearStem} in your year, and the road you took was probably not the one your family had in mind.",
    ],
    [
      "月干{monthStem}不大听年干{yearStem}的，你小时候顶过的嘴，有几句现在成了你做事的原则。",
      "{monthStem} in your month doesn't listen much to {yearStem} in your year, and some of what you once said in back talk has become your principles.",
    ],
    [
      "{monthStem}在月上开了新店，{yearStem}在年上起初不看好，后来天天来吃。",
      "{monthStem} in the month opened a new place, and {yearStem} in the year, who was against it, now comes to eat there daily.",
    ],
    [
      "月干{monthStem}教会了年干{yearStem}用新手机，家里谁教谁，在你这里是倒过来的。",
      "{monthStem} in your month taught {yearStem} in your year how to use the new phone, because in your family, lessons run the other way.",
    ],
  ],
  fed: [
    [
      "月干{monthStem}回头养着年干{yearStem}，你在外面得来的第一样好东西，是先拿回家的。",
      "{monthStem} in your month feeds {yearStem} in your year, and the first good thing you got out there, you took home.",
    ],
    [
      "月上的{monthStem}生年上的{yearStem}，外面越顺，你越爱往回看，电话也打得勤一点。",
      "{monthStem} in your month nourishes {yearStem} in your year: the better it goes out there, the more you look back, and the more often you call.",
    ],
    [
      "月干{monthStem}把力气往年干{yearStem}那边送，家里有事，你总是先答应，再看日历。",
      "{monthStem} in your month sends its strength toward {yearStem} in your year, so when home needs something, you say yes first and check the calendar afterward.",
    ],
    [
      "{monthStem}在月上忙，{yearStem}在年上等，你寄回家的东西，总比自己留的大一号。",
      "{monthStem} in the month works and {yearStem} in the year waits, and the box you send home is always a size larger than the one you keep.",
    ],
    [
      "月干{monthStem}往年干{yearStem}那头浇水，你见了谁都爱问一句：家里人好不好？",
      "{monthStem} in your month waters {yearStem} in your year, and you ask everyone you meet how their family is.",
    ],
  ],
};

const rollCalls: readonly Pair[] = [
  ["按五行点个名：{roll}。", "The roll call: {roll}."],
  ["五行都来报个数，{roll}。", "Count them off by element, and you get {roll}."],
  ["摊开来数，{roll}。", "Spread out and counted, that's {roll}."],
  ["把藏在字里的先放一边，{roll}。", "Counting only what's out in the open, there's {roll}."],
  ["五行排队进门，{roll}。", "The elements come in one by one: {roll}."],
  ["再数数行李，{roll}。", "And here's the luggage: {roll}."],
];

const endings: readonly Pair[] = [
  [
    "这是站在远处看的{day}日，下面走近一点。",
    "That's a {day} day from a distance, and now we'll walk closer.",
  ],
  [
    "远景就画到这里，{birthYear}年出生的你，每天是怎么过的，后面几章慢慢讲。",
    "So much for the distant view, and the next chapters are about how somebody born in {birthYear} spends a day.",
  ],
  [
    "像不像你，先别急着定，读完后面几章，再回{birthYear}年来看一眼。",
    "Don't decide yet whether it's you: read on, and then come back to {birthYear} for another look.",
  ],
  [
    "这幅画先挂着，{birthYear}年以后你添上去的东西，后面一章一章地看。",
    "Leave the picture on the wall, and each chapter to come looks at something you've added to it since {birthYear}.",
  ],
  [
    "{day}日的大样子就是这些，细处留给后面慢慢说。",
    "That's a {day} day in broad strokes, and the fine lines come later.",
  ],
  [
    "远处看完了，{birthday}那天的风景还有近处，翻一页就到。",
    "So far from a distance, and the closer view of {birthday} is one page on.",
  ],
  [
    "{birthYear}年的你还不知道这幅画，现在知道了，往下看就多一双眼睛。",
    "In {birthYear}, you knew nothing of this picture, and now that you do, you'll read on with another pair of eyes.",
  ],
  [
    "要是有人问{day}日的人什么样，先把这一章借给他。",
    "If somebody asks what a {day} person is like, lend them this chapter first.",
  ],
  [
    "画家退后几步看的，就是这一章，接下来走到{day}日的跟前去。",
    "This was the painter stepping back, and next we go right up to the {day} day.",
  ],
];

const pictureOf = ({ stem, season, recall }: Reader) => recall(lineOf(landscapes, stem)[season], "landscape");

/** The picture with which the book begins, in a few words: 收过的秋田, a field after harvest. */
export function pictureName(reader: Reader) {
  const [name = ""] = inLang(pictureOf(reader), reader.lang).split(/[，。,.:]/);
  return name.charAt(0).toLowerCase() + name.slice(1);
}

export function overview(reader: Reader): Chapter {
  const { stem, season, most, level, current, say, sayOf } = reader;
  return {
    summary: sayOf(births, [pictureOf(reader)], "landscape"),
    detail: [
      [say(beginnings, "beginning"), say(rollCalls, "roll")],
      [say(belongings[most], "belongings")],
      [`## ${say(wayHeadings, "way heading")}`],
      [say([...lineOf(ways, stem), ...seasonWays[season]], "way")],
      [say([...lineOf(classics, stem), ...sayings], "classic")],
      [say(currents[current], "current"), say(loads[level], "load")],
      [say(endings, "overview end")],
    ],
  };
}
