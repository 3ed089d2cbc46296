import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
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
  ],
};

/** By the season of birth; `{month}` is the month pillar. */
export const seasonLines: Record<Season, readonly Pair[]> = {
  spring: [
    [
      "你的{month}月在春天，想到一件事，当天就想动手，第二天又想到一件",
      "Your {month} month lies in spring: you have an idea and want to start the same day, and the next day you have another",
    ],
    [
      "春天的{month}月让你总觉得还来得及，所以出门常常晚五分钟",
      "A {month} month in spring makes you feel there's still time, which is why you tend to leave five minutes late",
    ],
    [
      "{month}月的春气在你身上，新本子的头几页，你写得特别整齐",
      "There's spring in your {month} month, and the first pages of your notebooks are always the neatest",
    ],
  ],
  summer: [
    [
      "你的{month}月在夏天，别人话还没说完，你已经站起来了",
      "Your {month} month lies in summer: the sentence isn't over yet, and you're already on your feet",
    ],
    [
      "夏天的{month}月给了你一张藏不住事的脸，瞒着人准备生日，你最费劲",
      "A {month} month in summer gave you a face that tells everything, so surprise parties are hard work for you",
    ],
    [
      "{month}月的暑气在你身上，你把一屋子人聊热了，自己溜到阳台上透气",
      "There's summer in your {month} month: you get the party going and then slip out to the balcony for air",
    ],
  ],
  autumn: [
    [
      "你的{month}月在秋天，聚会散了，留下来收杯子的常常是你",
      "Your {month} month lies in autumn: when the party's over, you're often the one collecting the glasses",
    ],
    [
      "秋天的{month}月给了你一把尺，你先量自己，量得还比别人严",
      "A {month} month in autumn handed you a ruler, and you measure yourself first and most strictly",
    ],
    [
      "{month}月的秋气在你身上，清掉一袋旧东西，你能高兴一整天",
      "There's autumn in your {month} month: one bag of old stuff out the door, and you're happy all day",
    ],
  ],
  winter: [
    [
      "你的{month}月在冬天，开口之前，你在心里已经说过一遍了",
      "Your {month} month lies in winter: by the time you say something, you've said it once in your head",
    ],
    [
      "冬天的{month}月让你事后才回味，最好的那句回答，总在回家路上想到",
      "A {month} month in winter makes you think back on things, and your best answers come to you on the way home",
    ],
    [
      "{month}月的冬气在你身上，外面越吵，你越想关上门做自己的事",
      "There's winter in your {month} month: the noisier it gets outside, the more you want to close the door and get on with your own things",
    ],
  ],
};

/** `{sound}` is what the day pillar sounds like. */
export const soundLines: readonly Pair[] = [
  [
    "老历法给每一天都起了名字，你那天叫{sound}，像小名一样，只有很熟的人才叫得出口",
    "The old calendar has a name for every day, and yours is {sound}: like a childhood nickname, it's for people who know you well",
  ],
  [
    "你出生那天的纳音是{sound}，说的是没人在旁边时的你，那时候你话少，主意多",
    "The day you were born is called {sound}, and that's you when nobody's around, with fewer words and more ideas",
  ],
  [
    "日柱的纳音叫{sound}，听着像件古董，其实说的是你回家脱了鞋以后的样子",
    "Your day is called {sound}, which sounds like something from a museum and really means you at home with your shoes off",
  ],
  [
    "你的日柱叫{sound}，初次见面只看得到一半，另一半要一起出过远门才知道",
    "Your day is called {sound}: people who meet you once see half of it, and the other half comes out on a long trip together",
  ],
  [
    "古人听你那天，听出的是{sound}，你听歌也是这样，先听见别人没留意的那件乐器",
    "The old scholars heard {sound} in your day, and you listen to music the same way: first the instrument that nobody else notices",
  ],
];

/** Short points, by the strongest element. */
export const baseMarks: Record<string, readonly Pair[]> = {
  wood: [
    ["爱开新头", "Loves a fresh start"],
    ["说话留余地", "Leaves room for others"],
    ["见不得浪费", "Can't stand waste"],
  ],
  fire: [
    ["高兴会写在脸上", "Shows every feeling"],
    ["守时，也爱催人", "Punctual, and impatient"],
    ["一夸就更起劲", "Runs on praise"],
  ],
  earth: [
    ["答应了就算数", "Keeps every promise"],
    ["舍不得扔旧东西", "Hangs on to things"],
    ["慢热，但长久", "Slow to warm up"],
  ],
  metal: [
    ["说一不二", "Says things once"],
    ["画歪了要扶正", "Straightens crooked pictures"],
    ["吃软不吃硬", "Won't be pushed"],
  ],
  water: [
    ["总有第二个办法", "Always has plan B"],
    ["睡前想得多", "Thinks at bedtime"],
    ["听得出弦外之音", "Hears what's unsaid"],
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
];
