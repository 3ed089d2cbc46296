/*
 * Holds the texts for eight consecutive I Ching hexagrams, numbers 25 to 32 in the traditional
 * order, as one constant array with no logic of its own. Each entry pairs Chinese with English: a
 * two-part picture, then a judgement and six lines that share one four-slot layout of classical
 * text, a one-word piece of advice, a plain Chinese reading and an English reading. The slots
 * carry no labels, so position alone tells a reader which string is which. The import is
 * type-only, so it disappears when compiled and this module loads nothing from verse at run time.
 */
import type { HexagramText } from "./verse";

/**
 * Order is the only link between an entry and its hexagram number, since no entry stores one:
 * number n sits at index n - 25, so 30 is from25[5], 离为火. Inserting, removing or sorting entries
 * would silently shift the rest. Inside an entry, lines run from the bottom of the figure to the
 * top, 初 at index 0 and 上 at index 5. The prefixes also encode the figure, 九 for a solid line and
 * 六 for a broken one. 天雷无妄 reads 九六六九九九: thunder (solid, broken, broken) below, heaven (three
 * solid) above, matching the name, which gives the upper trigram first.
 */
export const from25: readonly HexagramText[] = [
  {
    name: "天雷无妄",
    en: "Without Pretense",
    picture: [
      "打雷了，万物照自己的样子长，没有一棵草装成树。",
      "Thunder rolls and everything grows as it is. No grass pretends to be a tree.",
    ],
    judgement: [
      "元亨利贞。其匪正有眚，不利有攸往。",
      "hold",
      "按本来的意思做，多出来的小心思都收起来。",
      "Do what you honestly meant to do, and drop the clever extras.",
    ],
    lines: [
      [
        "初九：无妄，往吉。",
        "go",
        "第一个念头很干净，照它去。",
        "Your first thought was a clean one. Follow it.",
      ],
      [
        "六二：不耕获，不菑畲，则利有攸往。",
        "hold",
        "只管种，先不数能收几斤。",
        "Just plant. Don't weigh the harvest yet.",
      ],
      [
        "六三：无妄之灾，或系之牛，行人之得，邑人之灾。",
        "back",
        "牛是路人牵走的，账算到你头上，别为它耗着。",
        "A stranger took the cow, and you got the blame. Don't let it eat up your days.",
      ],
      [
        "九四：可贞，无咎。",
        "hold",
        "守着原来的样子就够，谁劝都可以不改。",
        "Staying as you are is enough, whoever tells you to change.",
      ],
      [
        "九五：无妄之疾，勿药有喜。",
        "wait",
        "这点不舒服会自己过去，别急着下猛药。",
        "This small trouble will pass by itself. Skip the strong medicine.",
      ],
      [
        "上九：无妄，行有眚，无攸利。",
        "stop",
        "心是好的，时候不对，今天先别动。",
        "You mean well, and it's the wrong moment. Not today.",
      ],
    ],
  },
  {
    name: "山天大畜",
    en: "Great Restraint",
    picture: [
      "山把整片天的力气都兜在怀里，水库还在蓄。",
      "The mountain holds back a whole sky, and the reservoir is still filling.",
    ],
    judgement: [
      "利贞，不家食吉，利涉大川。",
      "hold",
      "攒着的力气不会白攒，再多学一点就开闸。",
      "Nothing you store up is wasted. Learn a little more, then open the gates.",
    ],
    lines: [
      [
        "初九：有厉利已。",
        "stop",
        "前面有险，停下来就赚了。",
        "There's danger ahead. Stopping is already a win.",
      ],
      [
        "九二：舆说輹。",
        "wait",
        "车轴卸了，正好休息，修好再走。",
        "The axle is off. Take the rest, and drive on when it's fixed.",
      ],
      [
        "九三：良马逐，利艰贞。曰闲舆卫，利有攸往。",
        "go",
        "马是好马，每天练练驾车再上路。",
        "It's a good horse. Practice driving every day, then set out.",
      ],
      [
        "六四：童牛之牿，元吉。",
        "care",
        "小牛刚长角就套上木牌，省了以后的事。",
        "Guard the calf's horns while they're small, and you save yourself trouble later.",
      ],
      [
        "六五：豮豕之牙，吉。",
        "mend",
        "别去拔牙，从脾气的根上解决。",
        "Don't pull the tusk. Deal with what makes it angry.",
      ],
      [
        "上九：何天之衢，亨。",
        "go",
        "路四通八达了，存着的本事拿出来用。",
        "The roads are open in every direction. Use what you've stored.",
      ],
    ],
  },
  {
    name: "山雷颐",
    en: "Nourishment",
    picture: [
      "一张嘴：上面不动，下面动，吃进什么就成什么。",
      "A mouth: the top stays still, the bottom moves, and you become what goes in.",
    ],
    judgement: [
      "贞吉。观颐，自求口实。",
      "care",
      "看看这阵子喂给自己的是什么：饭、话，还是焦虑。",
      "Look at what you've been feeding yourself: food, talk, or worry.",
    ],
    lines: [
      [
        "初九：舍尔灵龟，观我朵颐，凶。",
        "care",
        "自己碗里有好的，别盯着人家的嘴。",
        "There's good food in your own bowl. Stop watching someone else eat.",
      ],
      [
        "六二：颠颐，拂经，于丘颐，征凶。",
        "stop",
        "向不该要的人要，山再高也要不来。",
        "You're asking the wrong person, and climbing higher won't help.",
      ],
      [
        "六三：拂颐，贞凶，十年勿用，无攸利。",
        "mend",
        "解馋的东西不养人，换个吃法。",
        "What satisfies the craving doesn't feed you. Change the diet.",
      ],
      [
        "六四：颠颐，吉。虎视眈眈，其欲逐逐，无咎。",
        "help",
        "为了养好大家，可以专心地去要。",
        "You're asking for everyone's sake, so ask with full attention.",
      ],
      [
        "六五：拂经，居贞吉，不可涉大川。",
        "help",
        "自己养不过来，就靠一靠能干的人，先别走远。",
        "You can't feed them all alone. Lean on someone capable, and stay near home.",
      ],
      [
        "上九：由颐，厉吉，利涉大川。",
        "give",
        "大家都靠你吃饭，担子重，走得过去。",
        "Everyone eats at your table. It's a heavy load, and you'll manage.",
      ],
    ],
  },
  {
    name: "泽风大过",
    en: "The Sagging Beam",
    picture: ["房梁中间太重，往下弯了。", "The roof beam is too heavy in the middle, and it's bending."],
    judgement: [
      "栋桡，利有攸往，亨。",
      "help",
      "担子超了，今天就卸一点，或者加根柱子。",
      "The load is too much. Take some off today, or put up a post.",
    ],
    lines: [
      [
        "初六：藉用白茅，无咎。",
        "care",
        "贵重的东西底下多垫一层草。",
        "Put an extra layer of straw under whatever is precious.",
      ],
      [
        "九二：枯杨生稊，老夫得其女妻，无不利。",
        "go",
        "老树根上冒了新芽，晚一点也行。",
        "An old tree has sprouted at the root. Late is fine.",
      ],
      [
        "九三：栋桡，凶。",
        "help",
        "梁快断了，硬撑没用，喊人。",
        "The beam is about to break. Don't grit your teeth: call for help.",
      ],
      [
        "九四：栋隆，吉。有它吝。",
        "hold",
        "梁撑起来了，别再往上面挂东西。",
        "The beam is up again. Don't hang anything else on it.",
      ],
      [
        "九五：枯杨生华，老妇得其士夫，无咎无誉。",
        "care",
        "老树开了花，好看，可不长根。",
        "The old tree is in bloom. Lovely, and it won't grow roots.",
      ],
      [
        "上六：过涉灭顶，凶，无咎。",
        "stop",
        "水没过头了，先上岸，没人怪你没过去。",
        "The water is over your head. Get to shore; nobody blames you for not crossing.",
      ],
    ],
  },
  {
    name: "坎为水",
    en: "Deep Water",
    picture: ["水流进一个坑，灌满了，再往前流。", "Water runs into a hole, fills it, and then runs on."],
    judgement: [
      "习坎，有孚，维心亨，行有尚。",
      "hold",
      "难关一道接一道，过法一样：先把眼前这个填满。",
      "One hard spot follows another. The way through is the same: fill this one first.",
    ],
    lines: [
      [
        "初六：习坎，入于坎窞，凶。",
        "stop",
        "坑里还有坑，别再往下挖。",
        "There's a hole inside the hole. Stop digging.",
      ],
      [
        "九二：坎有险，求小得。",
        "hold",
        "险还在，今天只求一小步。",
        "The danger is still there. Ask only for one small step today.",
      ],
      [
        "六三：来之坎坎，险且枕，入于坎窞，勿用。",
        "wait",
        "前后都是坑，先躺下歇一会儿。",
        "There are pits in front and behind. Lie down and rest a while.",
      ],
      [
        "六四：樽酒，簋贰，用缶，纳约自牖，终无咎。",
        "say",
        "一壶酒两碗饭，从窗口递进去，真话最顶用。",
        "A jug of wine and two bowls, passed through the window. Plain honesty works best.",
      ],
      [
        "九五：坎不盈，祗既平，无咎。",
        "wait",
        "水快平了，再等一点点。",
        "The water is nearly level. A little longer.",
      ],
      [
        "上六：系用徽纆，寘于丛棘，三岁不得，凶。",
        "help",
        "被绳子绊在荆棘里，越挣越紧，等人来剪。",
        "You're tied up in thorns, and struggling tightens the rope. Let someone cut it.",
      ],
    ],
  },
  {
    name: "离为火",
    en: "Fire",
    picture: [
      "火要附在木头上才亮，一盏灯传给下一盏。",
      "Fire needs wood to shine, and one lamp lights the next.",
    ],
    judgement: [
      "利贞，亨。畜牝牛，吉。",
      "hold",
      "看清自己靠什么发光，把那样东西养好。",
      "Know what your light burns on, and take good care of it.",
    ],
    lines: [
      [
        "初九：履错然，敬之，无咎。",
        "care",
        "天刚亮，脚步乱，慢一点就踩稳了。",
        "It's barely light, and your steps are all over the place. Slow down.",
      ],
      [
        "六二：黄离，元吉。",
        "hold",
        "中午的光最正，照平常做就好。",
        "It's clear midday light. Carry on as you are.",
      ],
      [
        "九三：日昃之离，不鼓缶而歌，则大耋之嗟，凶。",
        "give",
        "太阳偏西了，敲着盆唱首歌，比叹气强。",
        "The sun is going down. Bang on a pot and sing; it beats sighing.",
      ],
      [
        "九四：突如其来如，焚如，死如，弃如。",
        "stop",
        "来得太猛的火，烧得快，灭得也快，先离远点。",
        "A fire that flares up fast burns out fast. Keep your distance.",
      ],
      [
        "六五：出涕沱若，戚嗟若，吉。",
        "say",
        "哭出来是好事，眼泪流完，看东西就清了。",
        "Crying helps. You'll see more clearly afterward.",
      ],
      [
        "上九：王用出征，有嘉折首，获匪其丑，无咎。",
        "mend",
        "抓住根子就够了，跟着的人放他们走。",
        "Go for the root of it, and let the rest go.",
      ],
    ],
  },
  {
    name: "泽山咸",
    en: "Attraction",
    picture: [
      "山顶有一汪湖，石头和水彼此都湿了一点。",
      "There's a lake on top of the mountain, and rock and water have softened each other.",
    ],
    judgement: [
      "亨，利贞，取女吉。",
      "say",
      "感觉是双向的，空出点地方，让对方进来。",
      "Feeling goes both ways. Leave some room for the other side to come in.",
    ],
    lines: [
      [
        "初六：咸其拇。",
        "wait",
        "才动了脚趾，离走过去还早。",
        "Only a toe has moved. It's a long way from walking over.",
      ],
      [
        "六二：咸其腓，凶，居吉。",
        "wait",
        "腿想跑，心还没想好，先坐着。",
        "Your legs want to run, and your heart isn't ready. Stay seated.",
      ],
      [
        "九三：咸其股，执其随，往吝。",
        "care",
        "跟着别人迈腿，走到哪儿都不是你的地方。",
        "Walk wherever others walk, and you'll never arrive anywhere of your own.",
      ],
      [
        "九四：贞吉，悔亡。憧憧往来，朋从尔思。",
        "say",
        "心里来来回回想了很多遍，说出来就定了。",
        "You've gone back and forth in your head. Say it, and it'll settle.",
      ],
      [
        "九五：咸其脢，无悔。",
        "hold",
        "背上的那点感觉不吵，却是真的。",
        "The feeling between your shoulder blades is quiet, and it's real.",
      ],
      [
        "上六：咸其辅颊舌。",
        "care",
        "动的只有嘴，听完看看手上做了什么。",
        "Only the mouth is moving. Watch what the hands do.",
      ],
    ],
  },
  {
    name: "雷风恒",
    en: "Endurance",
    picture: [
      "雷和风总是一起来，过了几千年还是老搭档。",
      "Thunder and wind arrive together, as they have for thousands of years.",
    ],
    judgement: [
      "亨，无咎，利贞，利有攸往。",
      "hold",
      "每天做一点的那件事，比一次做很多的管用。",
      "What you do a little of each day beats what you do all at once.",
    ],
    lines: [
      [
        "初六：浚恒，贞凶，无攸利。",
        "care",
        "第一天就挖到底，井壁会塌，一层层来。",
        "Dig to the bottom on day one, and the walls cave in. Go layer by layer.",
      ],
      [
        "九二：悔亡。",
        "hold",
        "不快不慢，后悔的事就没了。",
        "Neither fast nor slow, and there's nothing to regret.",
      ],
      [
        "九三：不恒其德，或承之羞，贞吝。",
        "hold",
        "说好的事三天两头变，难堪的是自己。",
        "Keep changing your mind, and you're the one who'll be embarrassed.",
      ],
      [
        "九四：田无禽。",
        "back",
        "这片地里没有鸟，站再久也打不着，换地方。",
        "There are no birds in this field, however long you stand there. Move on.",
      ],
      [
        "六五：恒其德，贞，妇人吉，夫子凶。",
        "give",
        "顺着别人能过一时，该拿主意时还得自己来。",
        "Going along with others works for a while. Some decisions have to be yours.",
      ],
      [
        "上六：振恒，凶。",
        "stop",
        "一直抖着的弦会断，先让手停下。",
        "A string that never stops shaking will snap. Rest your hand.",
      ],
    ],
  },
];
