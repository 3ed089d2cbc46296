import { inLang, type Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import type { Season } from "#/contract/fortune";

// "What you are made of". First halves go by the day stem, second halves by its strength.

export const stemImages: Record<string, readonly Pair[]> = {
  甲: [
    [
      "你像一棵大树，认准了光在哪边就一直往上，弯腰这件事学得慢",
      "You're like a tall tree: once you know where the light is you go straight up, and bending is something you learned late",
    ],
    [
      "你像村口那棵大树，大家约在你这里碰头，很少有人问树累不累",
      "You're the big tree where everybody meets, and hardly anyone asks the tree if it's tired",
    ],
    [
      "你像一根房梁，平时没人抬头看，雷雨天大家才想起来",
      "You're like the beam in the ceiling: nobody looks up at it until there's a storm",
    ],
    [
      "你像操场边的白杨，站在哪里，哪里就有了队形",
      "You're like a poplar at the edge of the schoolyard: where you stand, a line forms",
    ],
    [
      "你像一棵果树，光好看不算数，要结得出东西才安心",
      "You're like an apple tree: being pretty doesn't count, you want something to show by fall",
    ],
  ],
  乙: [
    [
      "你像沿墙往上走的藤，正面过不去就绕一绕，别人回头一看，你已经到了窗口",
      "You're like ivy: where you can't go straight you go around, and suddenly you're at the window",
    ],
    [
      "你像石缝里开的花，给你再小的房间，你也能住得好看",
      "You're the flower in a crack in the wall: give you the smallest room, and you make it pretty",
    ],
    [
      "你像窗台上的薄荷，被掐掉一截，长得反而更密",
      "You're like mint on the windowsill: pinch off a stem, and you come back bushier",
    ],
    [
      "你像风里的柳条，谁推你你都让，一松手又回到原处",
      "You're like a willow branch: you give way to every push and then swing right back",
    ],
    [
      "你像篱笆上的牵牛花，先和左右邻居熟了，再慢慢往高处去",
      "You're like a morning glory on the fence: first you get to know the neighbors, then you climb",
    ],
  ],
  丙: [
    [
      "你像一早照进屋里的太阳，你心情好，全家都知道",
      "You're like the morning sun: when you're in a good mood, the whole house knows it",
    ],
    [
      "你像夏天的大晴天，一朵云都藏不住，不高兴的时候也一样",
      "You're like a clear summer sky that can't hide a single cloud, and that includes your bad moods",
    ],
    [
      "你像正午的广场，谁来都照得到，就是没给自己留一块阴凉",
      "You're like a town square at noon: everyone gets some sun, and you forget to leave yourself any shade",
    ],
    [
      "你像晒被子的好天，别人在你旁边坐一会儿，心情就蓬松了",
      "You're like a good day for airing the blankets: people sit beside you for a while and come away lighter",
    ],
    [
      "你像正月里的大太阳，别人还缩着脖子，你已经把外套脱了",
      "You're like the sun in January: while everyone's still shivering, you've taken off your coat",
    ],
  ],
  丁: [
    [
      "你像夜里给人留的那盏灯，不照整条街，只照晚回来的那一个",
      "You're the lamp left on in the hallway: it doesn't light the street, only the way for one person",
    ],
    [
      "你像灶上的小火，看着没什么动静，汤已经好了",
      "You're the low flame on the stove: nothing seems to happen, and then the soup is ready",
    ],
    [
      "你像蛋糕上的蜡烛，屋里越暗，大家越往你这边看",
      "You're like the candle on the cake: the darker the room, the more faces turn to you",
    ],
    [
      "你像炉子里埋着的炭，看着灰了，拨一下还是红的",
      "You're like embers under the ash: gray to look at, and still red when somebody stirs them",
    ],
    [
      "你像床头的台灯，只照得亮一页，那一页却照得清清楚楚",
      "You're like a reading lamp: you light up a single page, and you do it well",
    ],
  ],
  戊: [
    [
      "你像一座山，大家拿你认路，你自己倒不太爱动",
      "You're like a mountain: people find their way by you, and you'd rather not move",
    ],
    [
      "你像老城墙，别人慌了会靠过来，你站在那里就是安慰",
      "You're like an old city wall: people who panic come and lean on you, and it helps that you just stand there",
    ],
    [
      "你像一道堤，水涨了大家才看见你，水退了你还在那里",
      "You're like a levee: people notice you when the water's high, and you're still there when it's gone down",
    ],
    [
      "你像老家门前的大石头，哪个小孩都爬过，你一个也没赶",
      "You're like the big rock in front of the house: every kid has climbed on you, and you never chased one away",
    ],
    [
      "你像一口地窖，别人存在你这里的话，过了冬还是好的",
      "You're like a root cellar: whatever people tell you keeps all winter",
    ],
  ],
  己: [
    [
      "你像一块菜地，什么种子都肯试一试，所以大家爱把打算说给你听",
      "You're like a vegetable garden, willing to try any seed, which is why people tell you their plans",
    ],
    [
      "你像晒过太阳的田埂，走在你旁边的人，步子会慢下来",
      "You're like a path between sunny fields: people who walk beside you slow down",
    ],
    [
      "你像窗台上的一盆土，剩下的半截葱插进去，也能活",
      "You're like a pot of soil on the windowsill: stick in half an onion, and it grows",
    ],
    [
      "你像捏陶的泥，谁的手是轻是重，你都记得",
      "You're like potter's clay: you remember which hands were gentle",
    ],
    [
      "你像冬天的菜地，看着空，底下早就埋好了东西",
      "You're like a garden in winter: it looks empty, and everything's already planted",
    ],
  ],
  庚: [
    [
      "你像刚磨好的刀，一句话就切到要点，有时连招呼都忘了打",
      "You're like a freshly sharpened knife: one sentence and you're at the point, sometimes before hello",
    ],
    [
      "你像老式的门闩，开就是开，关就是关，最怕听见“再说吧”",
      "You're like a good iron bolt, open or shut, and few things bother you more than a maybe",
    ],
    [
      "你像一把老剪子，剪什么都干脆，就是不会剪花边",
      "You're like good shears: you cut anything clean, as long as nobody asks for a fancy edge",
    ],
    [
      "你像上课铃，一响，大家就知道不能再磨蹭了",
      "You're like the school bell: one ring, and everyone knows the dawdling's over",
    ],
    [
      "你像一口铁锅，冷的时候硬邦邦，热起来什么都能炒",
      "You're like a cast-iron pan: hard when it's cold, and once it's warm you can cook anything in it",
    ],
  ],
  辛: [
    [
      "你像一枚擦亮的银扣子，个头不大，少了它整件衣服都不对",
      "You're like a polished silver button: small, and without it the whole coat looks wrong",
    ],
    [
      "你像窗上的霜花，好看全在细处，最怕别人随手一抹",
      "You're like frost on a window: the beauty is in the details, and you hate to see them wiped away",
    ],
    [
      "你像一根绣花针，活儿越细，你越稳",
      "You're like a fine needle: the more delicate the work, the steadier you get",
    ],
    [
      "你像一枚旧戒指，识货的人隔着桌子也看得出来",
      "You're like an old ring: people who know about rings can tell from across the table",
    ],
    [
      "你像调好的琴弦，差一点点音，你整个人都不舒服",
      "You're like a tuned string: when something's a hair off, you feel it all over",
    ],
  ],
  壬: [
    [
      "你像一条江，和你聊天会拐好几个弯，最后还是到了海边",
      "You're like a river: a talk with you takes several bends and gets to the sea all the same",
    ],
    [
      "你像涨潮，来的时候谁都看得见，等你走了，大家才发现屋里安静了",
      "You're like the tide: everyone sees you come in, and once you've gone they notice how quiet it is",
    ],
    [
      "你像出海口，什么样的水都流得进来，所以你的朋友五花八门",
      "You're like the mouth of a river: everything flows in, which is why your friends are such a mix",
    ],
    [
      "你像渡口的水，送走一船又一船，自己也没闲着",
      "You're like the water at a ferry landing: you see off one boat after another and never stand still yourself",
    ],
    [
      "你像夏天的大雨，说来就来，下完了天也亮了",
      "You're like a summer thunderstorm: it comes out of nowhere, and afterward the sky is clear",
    ],
  ],
  癸: [
    [
      "你像屋檐下的雨，一滴一滴不起眼，第二天一早，地全湿透了",
      "You're like rain dripping from the eaves: hardly noticeable, and by morning the ground is soaked",
    ],
    [
      "你像山里的雾，远看说不清，走近的人才知道你有多细心",
      "You're like mist in the hills: hard to make out from afar, and only those who come close learn how much you notice",
    ],
    [
      "你像草叶上的露水，来的时候没声音，太阳底下却闪得好看",
      "You're like dew on the grass: you come without a sound and sparkle when the light hits you",
    ],
    [
      "你像山里的一眼泉，不宽，可是旱天也没断过",
      "You're like a spring in the hills: not wide, and it has never run dry",
    ],
    [
      "你像茶杯上的热气，绕来绕去，一屋子人都暖和了",
      "You're like the steam over a cup of tea: it wanders around, and the whole room feels warmer",
    ],
  ],
};

export const strengthEnds: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    ["定了的事，来三个人也劝不动", "once you've decided, three people can't talk you out of it"],
    [
      "给你放三天假，第二天你就开始找事做",
      "give you three days off, and by the second you're looking for work",
    ],
    [
      "重东西你习惯自己搬，搬完才想起可以叫人",
      "you carry the heavy box by yourself and remember afterward that you could have asked",
    ],
    ["别人说“你随意”，你就真的随意了", 'when people say "up to you," you take them at their word'],
    [
      "吵完架先睡着的多半是你，因为你觉得自己没错",
      "after an argument you're usually the one who can sleep, because you're sure you were right",
    ],
    ["别人还在看说明书，你已经装到第三步了", "others are reading the instructions, and you're on step three"],
    ["点菜你从不问“你们吃什么”", "you order without asking what everyone else is having"],
    [
      "走错了路，你宁可绕一大圈，也不往回走",
      "when you take a wrong turn, you'd rather go around the block than turn back",
    ],
    [
      "一个人去看电影，你从来不觉得少了什么",
      "you can go to the movies alone and not feel that anything's missing",
    ],
    ["有人说“不可能”，你就把袖子卷起来了", "tell you it can't be done, and you roll up your sleeves"],
  ],
  balanced: [
    [
      "两边的话你都听得完，再说一句谁也不生气的",
      "you can hear both sides out and then say the one thing that makes neither of them angry",
    ],
    [
      "十回里你让九回，剩下那一回谁也别想",
      "nine times out of ten you give way, and the tenth time nobody stands a chance",
    ],
    ["坐在谁旁边，你都聊得下去", "you can keep up a conversation with whoever has the next seat"],
    ["排队你不抢，也不许别人插到前面", "you never push in line, and you don't let anyone cut in either"],
    [
      "计划变了，你叹一口气，就把新的记下来了",
      "when plans change, you sigh once and write down the new ones",
    ],
    [
      "坐不到一桌的人，你能请到一桌吃饭",
      "you can get people to have dinner together who'd never share a table otherwise",
    ],
    [
      "急性子跟你走会慢下来，慢性子会快一点",
      "fast people slow down when they walk with you, and slow ones speed up",
    ],
    ["生气你也生，只是不会带到下一顿饭", "you do get angry, only never for longer than until the next meal"],
    ["新开的店你肯去试，老店你也没丢下", "you'll try the new place, and you still go to the old one"],
    ["一个主意好不好，你睡一觉起来就有数了", "after one night's sleep, you know whether it's a good idea"],
  ],
  weak: [
    ["你不爱争，可最后常常还是按你说的办", "you don't like to argue, and yet things often end up your way"],
    ["一句真心的“辛苦了”，你能记好几年", "one heartfelt thank-you can keep you going for years"],
    [
      "你这一天过得怎样，要看昨晚睡得好不好、身边是谁",
      "how your day goes depends a good deal on how you slept and who's around",
    ],
    ["你很会找对的人帮忙，功劳也肯分出去", "you know exactly whom to ask for help, and you share the credit"],
    [
      "你说话声音不大，说完了，屋里却会静一下",
      "you don't speak loudly, and when you've spoken the room goes quiet for a second",
    ],
    ["有人陪着，你能走到自己也没想到的地方", "with company, you go farther than you ever thought you would"],
    [
      "决定之前，你会先问三个人，最后听自己的",
      "before you decide you ask three people, and then you listen to yourself",
    ],
    ["谁的心情变了，你比他们自己先知道", "when someone's mood changes, you know before they do"],
    ["人多的地方，你会先找一个靠墙的位子", "in a crowd, you look for a seat by the wall"],
    [
      "朋友顺口夸过的那件衣服，你会多穿好几回",
      "if a friend says something nice about your shirt, you'll wear it all month",
    ],
  ],
};

const seasonNames: Record<Season, Pair> = {
  spring: ["春天", "spring"],
  summer: ["夏天", "summer"],
  autumn: ["秋天", "fall"],
  winter: ["冬天", "winter"],
};
export const seasonName = (season: Season, lang: Lang) => inLang(seasonNames[season], lang);

/** `{month}` is the month pillar, which lies in `{season}`; any of the habits below can follow. */
export const monthSeasons: readonly Pair[] = [
  ["你的{month}月在{season}", "Your {month} month lies in {season}"],
  ["你生在{season}，月柱是{month}", "You were born in {season}, in a {month} month"],
  ["{season}的{month}月在你身上留了点什么", "A {month} month in {season} has left its mark on you"],
  ["{month}月有{season}的脾气，你也有", "A {month} month has the temper of {season}, and so do you"],
];

export const seasonHabits: Record<Season, readonly Pair[]> = {
  spring: [
    [
      "想到一件事，当天就想动手，第二天又想到一件",
      "you have an idea and want to start the same day, and the next day you have another",
    ],
    [
      "你总觉得还来得及，一个下午能排进四件事",
      "you always feel there's still time, and you plan four things for one afternoon",
    ],
    ["新本子的头几页，你写得特别整齐", "the first pages of your notebooks are always the neatest"],
    [
      "你开头比谁都快，桌上总摊着三本书",
      "you're quick to begin, and there are always three open books on your table",
    ],
    [
      "朋友说想学点什么，你第二天就把教程发过去了",
      "a friend mentions wanting to learn something, and the next morning you send the link",
    ],
    ["路边有什么冒了芽，你总是第一个看见", "you're the first to see what's coming up along the sidewalk"],
    ["别人说“以后吧”，你听成“明天”", 'when people say "someday," you hear "tomorrow"'],
    ["买种子、买颜料、买毛线，你都快得很", "you never need long to talk yourself into seeds, paint or yarn"],
    [
      "没做成的事你不太记得，只记得下次想怎么试",
      "you forget what went wrong and remember what you want to try next",
    ],
    [
      "一到换季，你就想剪头发、搬家具",
      "with every new season, you want to cut your hair and move the furniture",
    ],
  ],
  summer: [
    ["别人话还没说完，你已经站起来了", "before the sentence is over, you're on your feet"],
    [
      "你脸上藏不住事，瞒着人准备生日最费劲",
      "your face tells everything, so surprise parties are hard work for you",
    ],
    [
      "你把一屋子人聊热了，自己溜到阳台上透气",
      "you get the party going and then slip out to the balcony for air",
    ],
    ["你说话，手比嘴先动", "your hands start talking before you do"],
    ["好消息到你这里，留不过一顿饭", "good news never stays with you for longer than a meal"],
    ["你走路快，常常要站住等人", "you walk fast and keep having to wait for people"],
    ["一高兴，你菜做多了，人也请多了", "when you're happy, you cook too much and invite too many people"],
    ["慢悠悠的电视剧，你看十分钟就换台", "when a show starts slowly, you're gone after ten minutes"],
    [
      "你火气来得快，十分钟后已经在问大家吃什么",
      "you flare up fast, and ten minutes later you're asking what everyone wants for dinner",
    ],
    ["你答应得响亮，隔壁都听得见", "when you say yes, they can hear it next door"],
  ],
  autumn: [
    [
      "聚会散了，留下来收杯子的常常是你",
      "when the party's over, you're often the one collecting the glasses",
    ],
    [
      "你心里有一把尺，先量自己，量得还比别人严",
      "you carry a ruler, and you measure yourself first and most strictly",
    ],
    ["清掉一袋旧东西，你能高兴一整天", "one bag of old stuff out the door, and you're happy all day"],
    ["一年过去，你喜欢数一数做成了什么", "when a year is over, you like to count what got done"],
    [
      "别人夸完你，你会悄悄想哪里还能更好",
      "after a compliment, you quietly think about what could have been better",
    ],
    ["你挑水果能挑很久，挑回来的都好吃", "you take forever choosing fruit, and all of it tastes good"],
    ["旧信你按年份收着，一封都没少", "you've kept all your old letters, sorted by year"],
    ["你话不多，说出来的都挑过", "you don't say much, and what you say has been through a sieve"],
    ["约好的时间你总是先到，再绕着楼走一圈", "you get there early and walk around the block until it's time"],
    ["离开一个地方，你会回头多看一眼", "when you leave a place, you turn around once for another look"],
  ],
  winter: [
    ["开口之前，你在心里已经说过一遍了", "by the time you say something, you've said it once in your head"],
    ["最好的那句回答，你总在回家路上想到", "your best answers come to you on the way home"],
    [
      "外面越吵，你越想关上门做自己的事",
      "the noisier it gets outside, the more you want to close the door and get on with your own things",
    ],
    ["别人等急了，你还在看云", "while others get restless waiting, you're watching the clouds"],
    ["周末没有安排，你反而松一口气", "a weekend without plans is a relief to you"],
    ["你存的比用的多，书、茶、想法都是", "you store more than you use, be it books, tea or ideas"],
    ["和你熟起来要两年，熟了就是二十年", "it takes two years to get to know you, and then it's for twenty"],
    ["你喜欢夜里做事，那时候没人找你", "you like to do things late at night, when nobody needs you"],
    [
      "问你在想什么，你说“没什么”，其实想了一路",
      'asked what\'s on your mind, you say "not much" after an hour of thinking about it',
    ],
    ["人都快走光了，你才说出那句最好笑的", "you save your funniest line until almost everyone has gone"],
  ],
};

/** `{sound}` is what the day pillar sounds like; then comes what one is like with nobody around. */
export const daySounds: readonly Pair[] = [
  [
    "老历法给每一天都起了名字，你那天叫{sound}，说的是没人在旁边时的你",
    "The old calendar has a name for every day, and yours is {sound}, which means you when nobody's around",
  ],
  [
    "你出生那天的纳音是{sound}，像小名一样，只有很熟的人才叫得出口",
    "The day you were born is called {sound}, a bit like a childhood nickname that only a few people may use",
  ],
  [
    "日柱的纳音叫{sound}，听着像件古董，其实说的是你回家脱了鞋以后的样子",
    "Your day is called {sound}, which sounds like something from a museum and really means you at home with your shoes off",
  ],
  [
    "你的日柱叫{sound}，初次见面的人只看得到一半",
    "Your day is called {sound}, and people who meet you once see only half of it",
  ],
  [
    "古人听你那天，听出的是{sound}，那是关上门以后的你",
    "The old scholars heard {sound} in the day you were born, and that's you behind your own front door",
  ],
];

export const soundHabits: readonly Pair[] = [
  ["你话少，主意多", "you use fewer words and have more ideas"],
  [
    "一首歌里，你先听见别人没留意的那件乐器",
    "in a song, you first hear the instrument that nobody else notices",
  ],
  ["找东西的时候，你会小声跟自己说话", "you talk to yourself when you're looking for something"],
  ["同一部老电影，你能看第五遍", "you can watch the same old movie for the fifth time"],
  ["灯只开一盏，你就自在了", "one lamp is all you need to feel at ease"],
  ["有一件旧衣服，洗到发白你也不肯丢", "there's one old sweater you'll never throw out"],
  ["吃什么都行，碗得是那一只", "you'll eat anything, as long as it's in the right bowl"],
  ["电话响了，你会先让它响两声", "you let the phone ring twice before you pick up"],
  [
    "客人一走，你要在沙发上发一会儿呆",
    "when the guests have left, you sit on the couch for a while and stare",
  ],
  ["你想通的事，多半是洗碗的时候想通的", "you work most things out while doing the dishes"],
  [
    "你做着玩的小东西，比拿给人看的还好",
    "the little things you make for fun are better than the ones you show",
  ],
  ["猫睡在你的椅子上，你就站着", "if a cat's asleep in your chair, you stand"],
  ["小说看到一半，你会先翻翻最后一页", "halfway through a novel, you peek at the last page"],
  ["对着窗外，你能坐到茶凉", "you can look out the window until your tea is cold"],
  ["你一边做饭一边唱歌，唱来唱去就那一句", "you sing while you cook, and it's always the same line"],
  ["睡前你会把明天要穿的衣服想一遍", "before you fall asleep, you go through what to wear tomorrow"],
];

/** Short points, by the strongest element. */
export const baseMarks: Record<string, readonly Pair[]> = {
  wood: [
    ["爱开新头", "Loves a fresh start"],
    ["说话留余地", "Leaves room for others"],
    ["见不得浪费", "Can't stand waste"],
    ["见什么都想学", "Wants to learn it all"],
    ["问题特别多", "Full of questions"],
  ],
  fire: [
    ["高兴会写在脸上", "Shows every feeling"],
    ["守时，也爱催人", "Punctual, and impatient"],
    ["一夸就更起劲", "Runs on praise"],
    ["笑声先到", "Laughs first"],
    ["坐不住", "Can't sit still"],
  ],
  earth: [
    ["答应了就算数", "Keeps every promise"],
    ["舍不得扔旧东西", "Hangs on to things"],
    ["慢热，但长久", "Slow to warm up"],
    ["吃饭准时", "Eats on time"],
    ["问三遍才放心", "Checks everything twice"],
  ],
  metal: [
    ["说一不二", "Says things once"],
    ["画歪了要扶正", "Straightens crooked pictures"],
    ["吃软不吃硬", "Won't be pushed"],
    ["话少而准", "Few words, well chosen"],
    ["线头见了就剪", "Trims loose threads"],
  ],
  water: [
    ["总有第二个办法", "Always has plan B"],
    ["睡前想得多", "Thinks at bedtime"],
    ["听得出弦外之音", "Hears what's unsaid"],
    ["话题换得快", "Changes the subject"],
    ["爱走没走过的路", "Takes new routes"],
  ],
};

/** `{day}` is the day pillar. */
export const baseNotes: readonly Pair[] = [
  ["{day}日的你，最像自己的时候，多半没有人在看。", "You're at your most {day} when nobody's looking."],
  [
    "别人夸你的，和你自己得意的，常常不是同一件事，{day}说的是后一件。",
    "What people praise you for and what you're secretly proud of are rarely the same, and {day} is about the second.",
  ],
  [
    "下次有人问你是个怎样的人，先别谦虚，想一想{day}这两个字。",
    "Next time someone asks what you're like, think of {day} before you get modest.",
  ],
  [
    "{day}不用改成别的样子，换个合适的地方放就好。",
    "There's nothing to fix about {day}; it only wants the right place.",
  ],
  [
    "想认识{day}日的你，看你怎么等一趟晚点的车就够了。",
    "To get to know a {day} person, it's enough to watch you wait for a late train.",
  ],
  [
    "小时候爱躲的那个角落，{day}日的你到现在还在找。",
    "As a child you had a favorite corner to hide in, and your {day} side is still looking for one like it.",
  ],
  [
    "写自己的名字不用想，{day}给你的，就是这一类事。",
    "You don't have to think to sign your name, and what {day} gave you works the same way.",
  ],
  [
    "累了先安顿自己，{day}日的你，总把这一步排在最后。",
    "When you're tired, look after yourself first; your {day} side tends to put that last.",
  ],
  [
    "菜单看了半天，点的还是老样子，那就是{day}日的你在点菜。",
    "You study the whole menu and order the same as always, and that's {day} ordering.",
  ],
  [
    "拍照别急着笑，{day}日的你，愣神那一张最像。",
    "Don't hurry to smile for the camera; the picture that looks like {day} is the one where you were miles away.",
  ],
  [
    "房间里你最舍不得换的那样东西，和{day}是一个脾气。",
    "The one thing in your room that you'd never replace has the same temper as {day}.",
  ],
  [
    "给十岁的自己讲讲今天，{day}日的那个孩子，会问你一个好问题。",
    "Tell your ten-year-old self about today: a {day} child will have one good question.",
  ],
  [
    "有人说你随和，有人说你固执，说的常是同一件事，{day}两样都认。",
    "Some call it easygoing and some call it stubborn, and {day} answers to both.",
  ],
  [
    "手机里照片存得最多的那样东西，{day}日的你能讲上半小时。",
    "Whatever you have the most pictures of on your phone, your {day} side could talk about for half an hour.",
  ],
  [
    "下雨没带伞，你是跑还是等，看得出{day}的性子。",
    "Whether you run or wait when the rain catches you says a good deal about {day}.",
  ],
  [
    "{day}日的你有两种步子，一种赶路，一种回家，后一种才是你的。",
    "A {day} person has two ways of walking, one for getting there and one for going home, and the second is the real one.",
  ],
  [
    "朋友学你说话，学得最像的那一句，就是{day}。",
    "When friends imitate you, the line they get right is pure {day}.",
  ],
  [
    "你改过很多回主意，有一样从来没变，{day}说的就是那一样。",
    "You've changed your mind about many things and never about one, and that one is {day}.",
  ],
  [
    "搬家那天你最先拆开的箱子，里面装的就是{day}。",
    "On moving day, the box you open first is the one with {day} in it.",
  ],
  [
    "旅行带回来的小东西，摆在一起，就是{day}的一张自画像。",
    "Line up the little things you've brought home from trips, and you have a self-portrait of {day}.",
  ],
  [
    "一个人吃饭，你总坐同一个位子，那是{day}替你挑的。",
    "When you eat alone you always take the same seat, and it was {day} that picked it.",
  ],
];
