import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import { pictureName } from "./overview";
import type { Chapter, Reader } from "./reader";

// The eight periods as a road. Years are written out, so that the chapter stays true when a period ends.

/** The stretch from `{luckFrom}` to `{luckTo}`, by the ten god that `{luck}` is. */
const roads: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{luckFrom}年到{luckTo}年，一条并排走得下两个人的路，步子差不多大。",
      "From {luckFrom} to {luckTo}: a road wide enough for two, walking in step.",
    ],
    [
      "{luckFrom}年到{luckTo}年，岔路口多，路牌要自己写。",
      "From {luckFrom} to {luckTo}: many forks, and you paint the signs yourself.",
    ],
    [
      "{luckFrom}年到{luckTo}年，河两岸各有一条路，对岸那个人挥挥手，你也挥挥手。",
      "From {luckFrom} to {luckTo}: a road on each bank of a river, and somebody over there who waves whenever you do.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段自己修的路，石子是亲手铺的，走起来最合脚。",
      "From {luckFrom} to {luckTo}: a stretch that you paved yourself, and so it fits your feet.",
    ],
  ],
  劫财: [
    [
      "{luckFrom}年到{luckTo}年，一段赶集的路，人挤人，帽子要按住。",
      "From {luckFrom} to {luckTo}: the road to a fair, with a crowd on it. Hold on to your hat.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一辆坐满了的车，有人递吃的过来，也有人借你的肩膀睡觉。",
      "From {luckFrom} to {luckTo}: a full bus. Somebody passes you a sandwich, and somebody falls asleep on your shoulder.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一路都有人搭车，后视镜里全是笑脸，油门要自己踩。",
      "From {luckFrom} to {luckTo}: a hitchhiker at every mile, a mirror full of smiles, and your own foot on the gas.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段接力的路，棒子传过来，手心还是热的。",
      "From {luckFrom} to {luckTo}: a relay, and the baton's still warm when it reaches you.",
    ],
  ],
  食神: [
    [
      "{luckFrom}年到{luckTo}年，沿河的一段平路，走走停停，带着吃的。",
      "From {luckFrom} to {luckTo}: level ground along a river, with stops, and something to eat in your bag.",
    ],
    [
      "{luckFrom}年到{luckTo}年，路边有片果园，主人说，随便摘。",
      "From {luckFrom} to {luckTo}: an orchard by the road, and the owner waves you in.",
    ],
    [
      "{luckFrom}年到{luckTo}年，路过一座飘着饭香的小城，说好住一晚，住了很久。",
      "From {luckFrom} to {luckTo}: a small town that smells of dinner, where you meant to stay one night.",
    ],
    [
      "{luckFrom}年到{luckTo}年，下坡，顺风，车铃按着玩。",
      "From {luckFrom} to {luckTo}: downhill, the wind behind you, ringing your bell for fun.",
    ],
  ],
  伤官: [
    [
      "{luckFrom}年到{luckTo}年，一段没铺好的新路，走的人少，看见的多。",
      "From {luckFrom} to {luckTo}: a new road, not yet paved. Few people on it, and a lot to see.",
    ],
    [
      "{luckFrom}年到{luckTo}年，山路绕得厉害，每个弯都想拍张照。",
      "From {luckFrom} to {luckTo}: a winding mountain road, with a picture to take at every bend.",
    ],
    [
      "{luckFrom}年到{luckTo}年，导航说“请掉头”，你说再看看，前面有人在唱歌。",
      "From {luckFrom} to {luckTo}: the map says to turn around, and you'd like to see who's singing up ahead.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一面长长的墙，你边走边画，回头已经是条花路。",
      "From {luckFrom} to {luckTo}: a long gray wall and a pocketful of chalk, and behind you, it's all in color.",
    ],
  ],
  偏财: [
    [
      "{luckFrom}年到{luckTo}年，一段靠港口的路，每天有船来，每天有船走。",
      "From {luckFrom} to {luckTo}: the road along a harbor, with ships coming in and ships going out.",
    ],
    [
      "{luckFrom}年到{luckTo}年，八面来风的一段，帽子里总有人丢进新的地址。",
      "From {luckFrom} to {luckTo}: wind from every side, and new addresses in your pocket each week.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一个大路口，八面都有人招手，你先去有音乐的那边。",
      "From {luckFrom} to {luckTo}: a big crossroads with people waving from every side, and you begin with the one where there's music.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段跟着商队走的路，白天赶路，晚上换故事。",
      "From {luckFrom} to {luckTo}: a road with a caravan on it, miles by day, and stories by night.",
    ],
  ],
  正财: [
    [
      "{luckFrom}年到{luckTo}年，一段石板路，一块接一块，走过就算数。",
      "From {luckFrom} to {luckTo}: a road of flat stones, one after another. Each one counts.",
    ],
    [
      "{luckFrom}年到{luckTo}年，两边是整齐的田，抬头就看得见自己种下的。",
      "From {luckFrom} to {luckTo}: tidy fields on both sides. Look up, and you see what you planted.",
    ],
    [
      "{luckFrom}年到{luckTo}年，每走一里有块里程碑，你都摸一下，确认它在。",
      "From {luckFrom} to {luckTo}: a milestone at every mile, and you touch each one to make sure.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一条通往自家门口的路，灯泡换过，台阶修过，越走越熟。",
      "From {luckFrom} to {luckTo}: the path to your own front door, with a new bulb, a mended step, and your feet knowing the rest.",
    ],
  ],
  偏官: [
    [
      "{luckFrom}年到{luckTo}年，一段上坡，背包比平时沉，风景也比平时高。",
      "From {luckFrom} to {luckTo}: uphill, with a heavier pack than usual and a better view.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段风口，走得慢不丢人，站住就是本事。",
      "From {luckFrom} to {luckTo}: a windy pass. Going slowly is fine, and standing firm is a skill.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一座吊桥，走到中间有点晃，抓稳了，看得见瀑布。",
      "From {luckFrom} to {luckTo}: a rope bridge that sways in the middle, which is where you can see the waterfall.",
    ],
    [
      "{luckFrom}年到{luckTo}年，雪地里开路，走在第一个，后面的人踩着你的脚印。",
      "From {luckFrom} to {luckTo}: fresh snow, with you in front and others walking in your footprints.",
    ],
  ],
  正官: [
    [
      "{luckFrom}年到{luckTo}年，一条有路灯的大街，几点亮，几点灭，都定好了。",
      "From {luckFrom} to {luckTo}: a street with lamps on it, and set hours for when they're lit.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一座有钟楼的城，你慢慢成了被人问路的那个。",
      "From {luckFrom} to {luckTo}: a town with a clock tower, where people gradually start asking you the way.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一条划了线的路，靠右走，转弯有人替你看着灯。",
      "From {luckFrom} to {luckTo}: a road with clear lines, where everyone keeps right and the lights work.",
    ],
    [
      "{luckFrom}年到{luckTo}年，通往大门的一段长台阶，走得正，裙角裤脚都不沾灰。",
      "From {luckFrom} to {luckTo}: a long flight of steps up to a big door, taken one at a time, head up.",
    ],
  ],
  偏印: [
    [
      "{luckFrom}年到{luckTo}年，一条林子里的小路，只够一个人走，很静。",
      "From {luckFrom} to {luckTo}: a path through the woods, wide enough for one, and very quiet.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段夜路，星星比路灯多。",
      "From {luckFrom} to {luckTo}: a road by night, with more stars than streetlights.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一段隧道，外面的声音都远了，你听见了自己的脚步。",
      "From {luckFrom} to {luckTo}: a tunnel, where the noise falls away and you hear your own steps.",
    ],
    [
      "{luckFrom}年到{luckTo}年，雾里的山路，看得见三步，三步也够。",
      "From {luckFrom} to {luckTo}: a mountain path in fog, three steps of it at a time, which is enough.",
    ],
  ],
  正印: [
    [
      "{luckFrom}年到{luckTo}年，一段有树荫的路，隔不远就有张长椅。",
      "From {luckFrom} to {luckTo}: a shady road with a bench every so often.",
    ],
    [
      "{luckFrom}年到{luckTo}年，路旁有座老书院，门开着，进去坐多久都行。",
      "From {luckFrom} to {luckTo}: an old library by the road. The door's open, and you may stay as long as you like.",
    ],
    [
      "{luckFrom}年到{luckTo}年，一条放学路，有人在路口等，书包替你拎着。",
      "From {luckFrom} to {luckTo}: the way home from school, with somebody at the corner who carries your bag.",
    ],
    [
      "{luckFrom}年到{luckTo}年，沿途都有人家亮着灯，敲哪扇门，都有热水。",
      "From {luckFrom} to {luckTo}: lit windows all the way, and hot tea behind any door you knock on.",
    ],
  ],
};

/** `{first}` is the first period and begins at the age of `{firstAge}`. */
const starts: readonly Pair[] = [
  [
    "你{firstAge}岁起运，头一步是{first}，想想那前后家里搬过什么、换过什么，路就是从那里铺开的。",
    "Your first period, {first}, began when you were {firstAge}, and if you think of what moved or changed at home around then, that's where the road begins.",
  ],
  [
    "大运十年换一程，你的第一程叫{first}，从{firstAge}岁走起，那时你大概正为一件今天想来很小的事高兴或者难过。",
    "Luck changes its road every ten years, and yours set out at {firstAge} with {first}, when you were probably thrilled or heartbroken over something that seems tiny now.",
  ],
  [
    "路从{first}开始，那年你{firstAge}岁；那时候认识的人里，要是还有一个在联系，他记得你起步的样子。",
    "The road starts with {first}, when you were {firstAge}, and anyone who's been in touch since remembers how you set out.",
  ],
  [
    "先看来路：{firstAge}岁，{first}，从那以后每十年换一次风景，人还是同一个人。",
    "First, a look back: at {firstAge}, it was {first}, and the scenery changes every ten years.",
  ],
  [
    "翻到头一段，写着{first}，{firstAge}岁，字迹还很稚嫩，可是往哪边拐，已经看得出来了。",
    "The first leg says {first}, age {firstAge}, in a child's handwriting, and you can already see which way it's going to turn.",
  ],
  [
    "大运像换火车，你上的头一班叫{first}，那年{firstAge}岁，窗外是什么，家里大概还有人记得。",
    "Your first train was called {first}, and you got on at {firstAge}, and somebody at home may still remember what was outside the window.",
  ],
  [
    "{firstAge}岁以前的路，都是大人领着走的，{first}一到，你开始拽着他们的手往前跑。",
    "Until {firstAge}, others chose the way, and with {first}, you began to pull at their hands.",
  ],
  [
    "要找起点，就找{firstAge}岁前后的一件旧玩具，那时候走的是{first}。",
    "To find where the road begins, look for a toy from when you were about {firstAge}, the age of {first}.",
  ],
  [
    "{first}替你开了头，{firstAge}岁，问问家里人那时候你怕什么，看看今天还怕不怕。",
    "It began with {first}, at {firstAge}, so ask your family what scared you then, and see if it still does.",
  ],
];

/** `{label}` is the period's theme on the luck page. */
const tides: Record<"high" | "middle" | "low", readonly Pair[]> = {
  high: [
    [
      "现在的这一程是{luck}，题目叫“{label}”，路面平，脚下轻，适合把一直说“以后再说”的那件事，放到桌上来。",
      "The present stretch is {luck}, under the heading “{label},” with a smooth road and light feet: a good time to take what you've been putting off and set it on the table.",
    ],
    [
      "{luck}，“{label}”，风从背后来；每年回头谢一个人，就不会走得太快。",
      "{luck}, “{label}”: the wind is behind you, so thank one person a year, and you won't go too fast.",
    ],
    [
      "写下这一章时，你走在{luck}里，它的题目是“{label}”，字和你合得来，想学的、想换的，可以挑一样认真试。",
      "As this is written, you're in {luck}, headed “{label},” whose signs get along with yours, so pick one thing to learn or change and give it a real try.",
    ],
    [
      "从{luckFrom}年起，路牌上写的是{luck}，“{label}”，走着走着，你会发现自己在哼歌。",
      "Since {luckFrom}, the signs have said {luck}, “{label},” and now and then you catch yourself humming.",
    ],
  ],
  middle: [
    [
      "现在的这一程是{luck}，题目叫“{label}”，有上坡，有下坡，走出个匀速最舒服，不必和谁的里程比。",
      "The present stretch is {luck}, under the heading “{label},” some of it uphill and some of it down, so find an even pace and never mind other people's mileage.",
    ],
    [
      "{luck}，“{label}”，天气多云；这样的路最适合养一个习惯，走到头，习惯会替你走下一程。",
      "{luck}, “{label}”: partly cloudy, the best weather for a habit that will carry you into the next stretch.",
    ],
    [
      "写下这一章时，你走在{luck}里，它的题目是“{label}”，大事不多，日常很满，几年后你想念的，多半是这些日常。",
      "As this is written, you're in {luck}, headed “{label}”: few big events and many full days, and it's those days that you'll miss later.",
    ],
    [
      "从{luckFrom}年起，路牌上写的是{luck}，“{label}”，一半的路熟，一半的路生，带张地图，也带点好奇。",
      "Since {luckFrom}, the signs have said {luck}, “{label},” half of it familiar and half of it new, so bring a map and some curiosity.",
    ],
  ],
  low: [
    [
      "现在的这一程是{luck}，题目叫“{label}”，路窄一点，那就少带两件行李，把剩下的带好。",
      "The present stretch is {luck}, under the heading “{label},” and the road's a little narrow, so take two bags fewer and look after the rest.",
    ],
    [
      "{luck}，“{label}”，走的是迎风的一段；慢下来不算输，许多人的好手艺，都是在这种年份里练出来的。",
      "{luck}, “{label}”: this part goes into the wind, and a good many crafts were learned in years like these.",
    ],
    [
      "写下这一章时，你走在{luck}里，它的题目是“{label}”，适合修整，适合把话说开，适合早睡，这三样都不用等人批准。",
      "As this is written, you're in {luck}, headed “{label},” a good time to mend things, clear the air, and go to bed early, none of which needs anybody's permission.",
    ],
    [
      "从{luckFrom}年起，路牌上写的是{luck}，“{label}”，走得慢，看得细，鞋底知道每一块石头。",
      "Since {luckFrom}, the signs have said {luck}, “{label},” and at this pace, you get to know every stone.",
    ],
  ],
};

/** The period before, `{past}`, as one remembers it. */
const memories: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "刚走过的{past}，到{pastTo}年为止，是一段和人并肩的路，那几年常在一起的几张脸，你闭上眼还数得出来。",
      "The stretch behind you, {past}, lasted until {pastTo} and was walked side by side, and you can still name the faces from those years.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你学会了不抢，也学会了不让，有个名字，你至今拿它当尺子。",
      "{past}, which ended in {pastTo}, taught you neither to grab nor to give way, and there's one person by whom you still measure yourself.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，鞋磨得最快，因为总跟人比谁先到。",
      "Looking back, the stretch up to {pastTo} was called {past}, and it wore out the most shoes, since somebody was always racing you.",
    ],
  ],
  劫财: [
    [
      "刚走过的{past}，到{pastTo}年为止，热闹得很，有人留下来了，有人带着你的一把伞走了。",
      "The stretch behind you, {past}, lasted until {pastTo} and was crowded: some people stayed, and some left with your umbrella.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你的门没怎么锁过，进来的人和丢掉的东西，你都没细数。",
      "{past}, which ended in {pastTo}, were years of unlocked doors, and you never counted who came in or what went missing.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，照片上的人最多，有几位你叫不出名字，可是记得他们怎么笑。",
      "Looking back, the stretch up to {pastTo} was called {past}, and its photos are the fullest, with faces whose names are gone and whose laughs aren't.",
    ],
  ],
  食神: [
    [
      "刚走过的{past}，到{pastTo}年为止，日子有股饭香，那时候学会的一样小手艺，今天还在用。",
      "The stretch behind you, {past}, lasted until {pastTo} and smelled of cooking, and some little skill from then still serves you.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你胖过一点，也松过一口气，有道菜的味道停在那里。",
      "{past}, which ended in {pastTo}, let you put on a little weight and breathe out, and there's one dish that still tastes of it.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，事情不算多，下午很长，你常想起其中一个。",
      "Looking back, the stretch up to {pastTo} was called {past}, with long afternoons, one of which often comes back to you.",
    ],
  ],
  伤官: [
    [
      "刚走过的{past}，到{pastTo}年为止，你说过几句大话，也真做成了其中一句。",
      "The stretch behind you, {past}, lasted until {pastTo}, and you made some big announcements in it, one of which came true.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你剪过一次很短的头发，或者说过一句收不回来的话，后来都长好了。",
      "{past}, which ended in {pastTo}, had a very short haircut in it, or a sentence you couldn't take back, and both have grown out since.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，你改过许多东西，有一样改坏了，你还留着。",
      "Looking back, the stretch up to {pastTo} was called {past}, when you improved a great many things and ruined one, which you've kept.",
    ],
  ],
  偏财: [
    [
      "刚走过的{past}，到{pastTo}年为止，路跑得多，票根攒了一盒，有几个地方你还想再去。",
      "The stretch behind you, {past}, lasted until {pastTo} and covered a lot of ground, and there are places in it that you'd like to see again.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你答应过的事，比日历的格子还多，有一半成了故事。",
      "{past}, which ended in {pastTo}, held more promises than the calendar had squares, and half of them turned into stories.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，你在别人的沙发上睡过许多晚，睡得都不错。",
      "Looking back, the stretch up to {pastTo} was called {past}, with many nights on other people's couches, and you slept well on most of them.",
    ],
  ],
  正财: [
    [
      "刚走过的{past}，到{pastTo}年为止，是一件一件添置的年月，家里现在还有几样是那时候的。",
      "The stretch behind you, {past}, lasted until {pastTo} and came together piece by piece, and a few of those pieces are still in your home.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你把许多日子过成了同一天，如今想来，那一天挺好。",
      "{past}, which ended in {pastTo}, was many days made into the same one, and looking back, it was a good day.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，你修过一扇门，记过一本账，也认准了一两个人。",
      "Looking back, the stretch up to {pastTo} was called {past}, when you fixed a door, kept a notebook, and made up your mind about one or two people.",
    ],
  ],
  偏官: [
    [
      "刚走过的{past}，到{pastTo}年为止，坡陡，你喘过，也因此知道自己上得去。",
      "The stretch behind you, {past}, lasted until {pastTo} and was steep, which is how you know that you can climb.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你走路快，睡得浅，有一回你以为扛不住，结果扛住了。",
      "{past}, which ended in {pastTo}, had you walking fast and sleeping lightly, and once you thought you couldn't, and you could.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，谁在那几年陪你站过，你不说，可是都算着。",
      "Looking back, the stretch up to {pastTo} was called {past}, and though you never mention it, you know exactly who stood by you.",
    ],
  ],
  正官: [
    [
      "刚走过的{past}，到{pastTo}年为止，守过不少规矩，有一条你至今感谢，有一条你出来就扔了。",
      "The stretch behind you, {past}, lasted until {pastTo} and was full of rules, one of which you're grateful for, and one you threw out the day it was over.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你的衬衫熨得最平，有张证书还在抽屉里，边角没折。",
      "{past}, which ended in {pastTo}, had the best-ironed shirts, and there's a certificate from it in your drawer without a crease.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，你被人叫过几年头衔，后来才发现，更想听自己的名字。",
      "Looking back, the stretch up to {pastTo} was called {past}, when people used your title, and you found out that you prefer your name.",
    ],
  ],
  偏印: [
    [
      "刚走过的{past}，到{pastTo}年为止，你独自待过一阵，那时候想通的一件事，后来省了你许多弯路。",
      "The stretch behind you, {past}, lasted until {pastTo}, with some time alone in it, and one thing that you worked out then has saved you many detours.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年你读过一本没人推荐的书，它到今天还在改你的主意。",
      "{past}, which ended in {pastTo}, had a book in it that nobody recommended, and it's still changing your mind.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，外面看着没动静，里面挪过好几堵墙。",
      "Looking back, the stretch up to {pastTo} was called {past}, and while nothing showed outside, several walls were moved within.",
    ],
  ],
  正印: [
    [
      "刚走过的{past}，到{pastTo}年为止，有人教过你，护过你，哪天路过，可以上门坐坐。",
      "The stretch behind you, {past}, lasted until {pastTo}, and somebody taught you and looked out for you in it: if you're ever nearby, drop in.",
    ],
    [
      "{past}到{pastTo}年收尾，那十年有人替你留过门、留过饭，你后来也学会了给人留。",
      "{past}, which ended in {pastTo}, had a door left open for you and a plate kept warm, and you've been doing that for others since.",
    ],
    [
      "往回看，到{pastTo}年止的那段叫{past}，你问过许多傻问题，没有人笑，这件事很了不起。",
      "Looking back, the stretch up to {pastTo} was called {past}, when you asked a great many silly questions and nobody laughed.",
    ],
  ],
};

const nextHeadings: readonly Pair[] = [
  ["下一个路口", "The Next Turn"],
  ["换路的那一年", "A Change of Road"],
  ["往前看一段", "A Look Ahead"],
  ["再过去是什么", "What Comes After"],
];

/** What `{next}` brings from `{nextFrom}` on, by its ten god. */
const turns: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{nextFrom}年换到{next}，是比肩运，身边会多几个和你旗鼓相当的人；先学会一起走，再谈谁在前面。",
      "In {nextFrom}, the road turns into {next}, a Peer period, with people who are your match, so learn to walk together before you settle who goes first.",
    ],
    [
      "{nextFrom}年起，走的是{next}，比肩运，你会更想按自己的做法来；现在就可以练练，哪些事不用问人。",
      "From {nextFrom} on, it's {next}, a Peer period, when you'll want to do things your own way, and you can start practicing which ones need no permission.",
    ],
    [
      "等{nextFrom}年{next}的比肩运来了，你会遇见一个和你太像的人，先别争，借他的眼睛看看自己。",
      "When the Peer period {next} arrives in {nextFrom}, you'll meet somebody much like you, so before you compete, borrow their eyes and look at yourself.",
    ],
  ],
  劫财: [
    [
      "{nextFrom}年换到{next}，是劫财运，门会开得更大，进来的人也更多；趁现在，把自己最舍不得分的那样东西认出来。",
      "In {nextFrom}, the road turns into {next}, a Rob Wealth period, when the door opens wider and more people come in, so find out now what you'd least like to share.",
    ],
    [
      "{nextFrom}年起，走的是{next}，劫财运，热闹是少不了的；先约好，哪几个晚上谁也不许来敲门。",
      "From {nextFrom} on, it's {next}, a Rob Wealth period, and there'll be plenty of company, so decide early on which evenings nobody may knock.",
    ],
    [
      "等{nextFrom}年{next}的劫财运来了，家里的椅子会不够坐，现在就可以学学，怎么客客气气地送客。",
      "When the Rob Wealth period {next} arrives in {nextFrom}, there won't be enough chairs, so practice saying good night to guests.",
    ],
  ],
  食神: [
    [
      "{nextFrom}年换到{next}，是食神运，日子会松一扣，手艺会香起来，现在练的，到那时正好端上桌。",
      "In {nextFrom}, the road turns into {next}, an Eating God period, when life loosens its belt a notch and what you practice now is ready to serve.",
    ],
    [
      "{nextFrom}年起，走的是{next}，食神运，好好吃饭会变成一件正经事；想学的那道菜，可以先记下来。",
      "From {nextFrom} on, it's {next}, an Eating God period, when a good meal counts as serious business, so write down the dish you'd like to master.",
    ],
    [
      "等{nextFrom}年{next}的食神运来了，你会想把日子过慢一拍，先挑好一个朝阳的窗台。",
      "When the Eating God period {next} arrives in {nextFrom}, you'll want life a beat slower, so pick out a sunny windowsill.",
    ],
  ],
  伤官: [
    [
      "{nextFrom}年换到{next}，是伤官运，你会更想说、更想改、更想做点没人做过的，先攒几个愿意听的人。",
      "In {nextFrom}, the road turns into {next}, a Hurting Officer period, when you'll want to speak up and change things, so gather a few people who'll listen.",
    ],
    [
      "{nextFrom}年起，走的是{next}，伤官运，点子会比时间多；先备一个大一点的抽屉，装那些还轮不到的。",
      "From {nextFrom} on, it's {next}, a Hurting Officer period, with more ideas than time, so get a big drawer for the ones that have to wait.",
    ],
    [
      "等{nextFrom}年{next}的伤官运来了，憋了好久的话会排着队出来，先学会讲前半句就停。",
      "When the Hurting Officer period {next} arrives in {nextFrom}, everything you've held back will line up to be said, so learn to stop after the first half.",
    ],
  ],
  偏财: [
    [
      "{nextFrom}年换到{next}，是偏财运，路会往外走，人会往外认，护照和鞋都早点备好。",
      "In {nextFrom}, the road turns into {next}, an Indirect Wealth period, which leads outward, to new places and people, so check your passport and your shoes.",
    ],
    [
      "{nextFrom}年起，走的是{next}，偏财运，邀请会多起来；先想好，哪一种热闹是你真喜欢的。",
      "From {nextFrom} on, it's {next}, an Indirect Wealth period, when invitations pile up, so find out which kind of company you truly like.",
    ],
    [
      "等{nextFrom}年{next}的偏财运来了，新面孔会一拨接一拨，先把老朋友的生日抄到新本子上。",
      "When the Indirect Wealth period {next} arrives in {nextFrom}, with one new face after another, you'll want your old friends' birthdays written down.",
    ],
  ],
  正财: [
    [
      "{nextFrom}年换到{next}，是正财运，想法会落到具体的事上：哪间屋，哪份工，哪张饭桌，现在就可以先列个单子。",
      "In {nextFrom}, the road turns into {next}, a Direct Wealth period, when ideas turn into particulars such as which home and which table, and you can start the list today.",
    ],
    [
      "{nextFrom}年起，走的是{next}，正财运，慢慢积攒的事会找上你；把一个小习惯先养起来，到时候就有了底。",
      "From {nextFrom} on, it's {next}, a Direct Wealth period of slow and steady things, and a small habit begun now will be the floor under it.",
    ],
    [
      "等{nextFrom}年{next}的正财运来了，你会爱上把一件事做满一百天，先从十天的试起。",
      "When the Direct Wealth period {next} arrives in {nextFrom}, you'll like doing a thing for a hundred days, so try one for ten.",
    ],
  ],
  偏官: [
    [
      "{nextFrom}年换到{next}，是偏官运，要你拿主意的事会变多，在那之前，把睡觉和朋友这两样养好，就够用了。",
      "In {nextFrom}, the road turns into {next}, a Seven Killings period, which sounds worse than it is: more will be yours to decide, so take good care of your sleep and your friends.",
    ],
    [
      "{nextFrom}年起，走的是{next}，偏官运，路陡一点，看得也远；现在先把“帮我一下”这句话说顺口。",
      "From {nextFrom} on, it's {next}, a Seven Killings period, named by somebody dramatic, a bit steeper and with a longer view, so get used to saying “Give me a hand.”",
    ],
    [
      "等{nextFrom}年{next}的偏官运来了，别人会在乱的时候找你，先练好一句：这件我管，那件你来。",
      "When {next} arrives in {nextFrom}, a Seven Killings period whose name is the worst thing about it, people will bring you their messes, so practice saying, “I'll take this, and you take that.”",
    ],
  ],
  正官: [
    [
      "{nextFrom}年换到{next}，是正官运，会有人请你担点责任，担之前，先想好哪几个晚上是自己的。",
      "In {nextFrom}, the road turns into {next}, a Direct Officer period, when people ask you to take charge of something, so decide first which evenings belong to you.",
    ],
    [
      "{nextFrom}年起，走的是{next}，正官运，别人会更当真地听你说话；想说的那几句，可以先磨一磨。",
      "From {nextFrom} on, it's {next}, a Direct Officer period, when people take your words more seriously, so polish the few that you'd like to say.",
    ],
    [
      "等{nextFrom}年{next}的正官运来了，你的名字会出现在更多的名单上，先把签名练得自己喜欢。",
      "When the Direct Officer period {next} arrives in {nextFrom}, your name will be on more lists, so work on a signature that you like.",
    ],
  ],
  偏印: [
    [
      "{nextFrom}年换到{next}，是偏印运，热闹会往后退一步，你有工夫把一件事想到底，留一间能关门的屋子。",
      "In {nextFrom}, the road turns into {next}, an Indirect Resource period, when the noise takes a step back and you can think one thing through, so keep a room with a door.",
    ],
    [
      "{nextFrom}年起，走的是{next}，偏印运，冷门的爱好会忽然有用；那几本没人借的书，先别送走。",
      "From {nextFrom} on, it's {next}, an Indirect Resource period, when an odd hobby suddenly comes in handy, so hold on to the books that nobody borrows.",
    ],
    [
      "等{nextFrom}年{next}的偏印运来了，你会忽然想弄懂一件没人问的事，先给它腾一个抽屉。",
      "When the Indirect Resource period {next} arrives in {nextFrom}, you'll want to understand something that nobody asks about, so empty a drawer for it.",
    ],
  ],
  正印: [
    [
      "{nextFrom}年换到{next}，是正印运，会有人愿意教你，也有人等着你教，书架可以先空出一格。",
      "In {nextFrom}, the road turns into {next}, a Direct Resource period, when somebody wants to teach you and somebody's waiting to be taught, so clear a shelf.",
    ],
    [
      "{nextFrom}年起，走的是{next}，正印运，累了会有地方歇；那个地方，现在就可以去认认门。",
      "From {nextFrom} on, it's {next}, a Direct Resource period, with a place to rest when you're tired, and you could find out now where it is.",
    ],
    [
      "等{nextFrom}年{next}的正印运来了，会有一位长你许多或小你许多的朋友，先学着把话讲慢。",
      "When the Direct Resource period {next} arrives in {nextFrom}, you'll have a friend much older or much younger than you, so learn to speak a little more slowly.",
    ],
  ],
};

const turnEnds: readonly Pair[] = [
  [
    "换运不像换车，前后两三年都是过渡，不用守着{nextFrom}年的日历。",
    "It isn't like changing trains: the passage takes a few years, so there's no need to sit by the calendar in {nextFrom}.",
  ],
  [
    "{nextFrom}年的元旦，和平常的元旦不会有两样，变的是后来才看得出来的东西。",
    "New Year's Day of {nextFrom} will look like any other, and what changes shows only later.",
  ],
  [
    "到{nextFrom}年还有些日子，眼前这段{luck}，先好好走完。",
    "There's time until {nextFrom}, so walk this stretch of {luck} to its end first.",
  ],
  [
    "给{nextFrom}年的自己写张明信片，夹在这一页里。",
    "Write a postcard to yourself in {nextFrom}, and leave it between these pages.",
  ],
  [
    "{nextFrom}年还没写，铅笔在你这里，先削着。",
    "{nextFrom} hasn't been written, and the pencil's with you, so keep it sharp.",
  ],
  [
    "到了{nextFrom}年，你会带着现在养成的一两个习惯过去，挑两个好的。",
    "One or two of today's habits will come along into {nextFrom}, so choose good ones.",
  ],
  [
    "别为{nextFrom}年收拾行李，那边什么都买得到，带上人就行。",
    "Don't pack for {nextFrom}, where you can get everything you need except the people, so bring those.",
  ],
  [
    "{nextFrom}年的你，会感谢今天早睡的这一晚。",
    "Whoever you are in {nextFrom} will be glad that you went to bed early tonight.",
  ],
];

/** `{best}` scores highest of the eight. */
const heights: readonly Pair[] = [
  [
    "八程里最省力的一程是{best}，从{bestFrom}年到{bestTo}年；省力说的是路，难走的几程，常常走得更远。",
    "The easiest of the eight stretches is {best}, from {bestFrom} to {bestTo}, though one often gets further on a hard one.",
  ],
  [
    "曲线最高的地方在{bestFrom}年到{bestTo}年，{best}运，它像日历上的晴天，适合晒被子，并不替你晒。",
    "The curve is highest from {bestFrom} to {bestTo}, in {best}, which is like a sunny day on the calendar: good for laundry that still has to be hung out.",
  ],
  [
    "八步大运画成山，{best}是那个顶，{bestFrom}年到{bestTo}年，山好看，是因为有高有低。",
    "Drawn as hills, your eight periods have their summit at {best}, from {bestFrom} to {bestTo}, and it's the ups and downs that make it a view.",
  ],
  [
    "和你最合拍的十年叫{best}，{bestFrom}年到{bestTo}年，过去了，就是存着的底气；还没到，就当前面有个歇脚的亭子。",
    "The ten years most in tune with you are called {best}, from {bestFrom} to {bestTo}: savings if they're behind you, and a shelter on the way if they're ahead.",
  ],
  [
    "八段路里，{best}的风景最开阔，{bestFrom}年到{bestTo}年，别的几段有树荫，走累了，你想要的多半是树荫。",
    "Of the eight stretches, {best} has the widest view, from {bestFrom} to {bestTo}, and the others have shade, which is what you want when you're tired.",
  ],
  [
    "{bestFrom}年到{bestTo}年，{best}，八步里分数最高，分数是路给的，脚步还是你的。",
    "From {bestFrom} to {bestTo}, {best} gets the highest score of the eight, for the road, that is, since nobody grades your steps.",
  ],
  [
    "要在八步大运里挑一段放慢了走，就挑{best}，{bestFrom}年到{bestTo}年，顺的时候最容易走过头。",
    "If you want to slow down in one of the eight periods, make it {best}, from {bestFrom} to {bestTo}, because it's on easy ground that people miss their turn.",
  ],
];

/** The same when one is in it. */
const heightsNow: readonly Pair[] = [
  [
    "八程里最省力的就是眼下这一程，到{bestTo}年为止。省力的时候，最该学点费力的东西。",
    "The easiest of the eight stretches is this very one, until {bestTo}. When the going's easy, learn something hard.",
  ],
  [
    "曲线最高的地方正是现在，{bestFrom}年到{bestTo}年。晴天适合晒被子，被子还得自己抱出去。",
    "The curve is highest right now, from {bestFrom} to {bestTo}. It's a sunny day, good for laundry, which still has to be hung out.",
  ],
  [
    "八步大运画成山，你正走在最高的那段，到{bestTo}年才转弯。停下来看看，风景也是走路的一部分。",
    "Drawn as hills, your eight periods are at their highest here, until the bend in {bestTo}. Stop and look around. The view is part of the walk.",
  ],
];

const endings: readonly Pair[] = [
  [
    "路是{birthYear}年铺下的，怎么走，是你每天早晨的事。",
    "The road was laid in {birthYear}, and how to walk it is decided every morning.",
  ],
  [
    "这本书到这里合上，{birthYear}年出发的那个人，接着走。",
    "Here the book closes, and whoever set out in {birthYear} walks on.",
  ],
  [
    "把书放在够得着的地方，哪年的{birthday}再翻，你会在别的句子底下画线。",
    "Keep the book where you can reach it, for on some later {birthday}, you'll underline other sentences.",
  ],
  [
    "大运讲的是天气，伞从{birthYear}年起就在你手里。",
    "Luck is the weather, and you've been holding the umbrella since {birthYear}.",
  ],
  [
    "最后一页留给你写，从{birthday}开头的故事，还没有人讲完过。",
    "The last page is left for you, since nobody has finished the story that began on {birthday}.",
  ],
  [
    "{birthYear}年的鞋早就穿不下了，走路的样子，还是那一个。",
    "The shoes of {birthYear} stopped fitting long ago, and the walk's still the same.",
  ],
  [
    "下一个{birthday}，找个高一点的地方，看看自己走到了哪里。",
    "On your next {birthday}, find some high ground, and see how far you've come.",
  ],
  [
    "路书写完了，{birthYear}年买的那张票，没有写终点站。",
    "That's the guidebook, and the ticket you got in {birthYear} doesn't name a last stop.",
  ],
  [
    "要谢就谢{birthYear}年的那个早晨或者夜晚，它把你放到了路上。",
    "If you'd like to thank anything, thank that morning or night in {birthYear} that set you on the road.",
  ],
];

/** Back to the first page. `{picture}` is the one of the first chapter. */
const returns: readonly Pair[] = [
  [
    "这本书从{picture}讲起，你走到哪一程，都带着它。",
    "This book began with {picture}, and you take that along on every stretch of the road.",
  ],
  [
    "过几年再翻回第一章，{picture}还在那里，看的人会看见从前没留意的地方。",
    "Turn back to the first chapter in a few years: there will still be {picture}, and you'll notice something that you missed.",
  ],
  [
    "要是只记得住一样，就记住{picture}，那是你，别的都是路。",
    "If you remember only one thing, let it be {picture}, because that's you, and the rest is the road.",
  ],
  [
    "路上换的是风景，{picture}，你到哪儿都认得出来。",
    "The scenery changes along the way, and you'd know {picture} anywhere.",
  ],
  [
    "哪天走累了，就回到开头那幅画里歇一歇：{picture}。",
    "On a day when the road seems long, go back in your mind to the first picture: {picture}.",
  ],
  [
    "{picture}，你出门时是它，回来时也是它，只是看过的地方多了。",
    "It was {picture} when you set out and will be when you return, with more miles in it.",
  ],
  [
    "把{picture}记成自己的小名，路上有人喊，就知道是在叫你。",
    "Keep {picture} as a kind of nickname, so that you'll know when the road is calling you.",
  ],
  [
    "走了这么远，再看开头的{picture}，有没有一处，是你后来添上去的？",
    "After all this way, look again at {picture}, and see if there's something in it that you've added since.",
  ],
  [
    "别人的路上有别人的风景，你这条，起点立着{picture}。",
    "Other people's roads have other sights, and yours begins with {picture}.",
  ],
];

const lastPeriods: readonly Pair[] = [
  [
    "八程里你已经走到了最后一程，后面的路老历书没有再写，那是留给你自己起名字的。",
    "You've come to the last of the eight stretches. The old books stop here, and what follows is yours to name.",
  ],
  [
    "往后不再换路牌了，走惯的这条，你闭着眼也认得。",
    "There are no more signs to change. You could walk this road with your eyes closed.",
  ],
  [
    "第八程没有下一站的预告。把想见的人排个次序，从最近的见起。",
    "The eighth stretch announces no next stop. Make a list of people you'd like to see, and start with whoever's closest.",
  ],
];

const beforeRoads: readonly Pair[] = [
  [
    "大路先不急，门口这条小路，够玩一个下午。",
    "Never mind the highway. The path by the front door is good for a whole afternoon.",
  ],
  ["行李还在门厅里，鞋带正系到一半。", "The bags are still in the hall, and one shoe is tied."],
];
const before: readonly Pair[] = [
  [
    "你的第一步大运{first}从{firstAge}岁开始，现在还没上路。起运之前的年纪，归家里人、归玩耍、归睡觉。",
    "Your first period, {first}, begins at {firstAge}, so you haven't set out yet. The years before belong to family, to play, and to sleep.",
  ],
  [
    "{first}要到{firstAge}岁才来接你。眼下的每一天都不算分数。",
    "{first} won't come for you until you're {firstAge}. Until then, nobody keeps score.",
  ],
];

const afterRoads: readonly Pair[] = [
  [
    "走过了八程，你坐在路边的亭子里，看别人赶路。",
    "Eight stretches behind you. You're sitting in the shade by the road and watching others hurry.",
  ],
  ["路走完了，剩下的叫散步。", "The road is done. What's left is called a walk."],
];
const after: readonly Pair[] = [
  [
    "从{firstAge}岁的{first}算起，八步大运你都走过了。老历书写到这里就停笔，往后的日子不归它管。",
    "Counting from {first}, at {firstAge}, you've walked all eight periods. The old books put down the pen here. The days that follow are none of their business.",
  ],
  [
    "{first}是你{firstAge}岁那年的起点，八程下来，书里的路已经用完，脚下的还在。",
    "{first} was your starting point at {firstAge}. Eight stretches later, the road in the books has run out, and the one under your feet goes on.",
  ],
];

/** The direction of the periods depends on the gender. `{thisYear}` is the pair of the year of writing. */
const unknownRoads: readonly Pair[] = [
  [
    "一张地图铺开了，指南针还没放上去。",
    "A map is spread out on the table, and the compass isn't on it yet.",
  ],
  [
    "站在路中间，两头都看得见远山。",
    "You're standing in the middle of a road, with mountains in sight at both ends.",
  ],
  [
    "渡口有两条船，朝着两个方向，都还没解缆。",
    "Two boats at a landing, pointing opposite ways, both still tied up.",
  ],
];
const unknownWays: readonly Pair[] = [
  [
    "大运从{month}月起步，往前数还是往后数，老规矩要看性别。你没有填，这八程就先不排；补上以后刷新一下，这一章会重写。",
    "Luck periods set out from your month, {month}, and by the old rule, the gender decides which way they run. Yours isn't filled in, so the eight stretches have to wait. Add it, refresh the book, and this chapter will be written anew.",
  ],
  [
    "八步大运的头一步紧挨着{month}，在它前面还是后面，要知道性别才定得下来。这一格空着也不妨碍读别的章。",
    "The first of the eight periods lies right next to {month}. Whether before it or after it depends on the gender, which isn't filled in. The other chapters don't need it.",
  ],
];
const unknownYears: readonly Pair[] = [
  [
    "没有大运，流年照样走。写下这一章的是{thisYear}年，对{stem}来说，天干上来的是{yearGod}。",
    "The years go by with or without periods. This chapter was written in a {thisYear} year, which brings {stem} the {yearGod}.",
  ],
  [
    "先看脚下这一年：{thisYear}，天干对{stem}是{yearGod}。",
    "Look at the year under your feet instead: {thisYear}. To {stem}, its stem is the {yearGod}.",
  ],
];
const unknownAdvice: readonly Pair[] = [
  [
    "每年生日翻开日历，写三行：今年认识了谁，放下了什么，还想再试什么。几年下来，你就有了自己排的大运。",
    "Every birthday, write three lines: whom you met, what you let go, what you'd like to try again. After a few years, you'll have worked out your own periods.",
  ],
  [
    "拿一张纸，把过去十年每年写一个词。写完连起来看，哪几年是上坡，你比谁都清楚。",
    "Take a sheet of paper and write one word for each of the last ten years. Read them in a row. Nobody knows better than you which ones went uphill.",
  ],
  [
    "想知道自己在哪一段路上，问三个老朋友：“我和五年前有什么不一样？”答案凑起来，就是路标。",
    "To find out where on the road you are, ask three old friends how you've changed in five years. Put the answers together, and you have a signpost.",
  ],
];
const unknownHeadings: readonly Pair[] = [
  ["自己排一回", "Work It Out Yourself"],
  ["先看眼前这一年", "This Year First"],
];

export function luck(reader: Reader): Chapter {
  const { road, say } = reader;
  const end = [say(returns, "return", { picture: pictureName(reader) }), say(endings, "luck end")];
  if (road.kind === "unknown") {
    return {
      summary: say(unknownRoads, "road"),
      detail: [
        [say(unknownWays, "way")],
        [`## ${say(unknownHeadings, "luck heading")}`],
        [say(unknownYears, "this year"), say(unknownAdvice, "advice")],
        end,
      ],
    };
  }
  if (road.kind !== "now") {
    const [scenes, lines] = road.kind === "before" ? [beforeRoads, before] : [afterRoads, after];
    return { summary: say(scenes, "road"), detail: [[say(lines, "outside"), say(heights, "height")], end] };
  }
  const ahead = road.next
    ? [say(turns[road.next], "turn"), say(turnEnds, "turn end")]
    : [say(lastPeriods, "last period")];
  return {
    summary: say(roads[road.god], "road"),
    detail: [
      [say(starts, "start"), ...(road.past ? [say(memories[road.past], "memory")] : [])],
      [say(tides[road.tide], "tide")],
      [`## ${say(nextHeadings, "luck heading")}`],
      ahead,
      [say(road.isBest ? heightsNow : heights, "height")],
      end,
    ],
  };
}
