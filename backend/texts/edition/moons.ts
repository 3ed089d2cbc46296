import type { Pair } from "#/backend/texts/choose";

/** The moon of the night of birth, by the day of its month, `{lunar}`: up to each of these days. */
export const moons: readonly { until: number; lines: readonly Pair[] }[] = [
  {
    until: 2,
    lines: [
      [
        "你出生那晚是{lunar}，天上几乎没有月亮，所以你关了灯反而踏实，窗帘要挑厚一点的。",
        "On the night you were born, {lunar}, there was next to no moon, which may be why you sleep best with thick curtains.",
      ],
      [
        "{lunar}，月亮还没出来，你就来了；夜里醒了不用开灯，你认得路。",
        "You arrived on {lunar}, ahead of the moon, and when you wake at night, you find your way without a light.",
      ],
      [
        "生在{lunar}，那晚的天是一张没写过的纸，你睡前也别急着写，空着，躺下。",
        "Since {lunar}, the sky of your first night, was a blank sheet, leave your last half hour blank as well.",
      ],
      [
        "{lunar}的月亮藏着不见人，你也需要每个月有一晚，谁也找不到你。",
        "The moon of {lunar} kept out of sight, and you need one night a month when nobody can find you.",
      ],
      [
        "生你的那晚，{lunar}，全靠星星和灯，你后来就爱一盏小灯，开着它，话也轻了。",
        "That night, {lunar}, there were only stars and lamps, and to this day, one small light makes you speak more softly.",
      ],
    ],
  },
  {
    until: 6,
    lines: [
      [
        "你出生那晚是{lunar}，细细一弯月牙，早早就落了，你也适合早一点离席。",
        "On the night you were born, {lunar}, a thin new moon went down early, and leaving early suits you, too.",
      ],
      [
        "{lunar}的月牙只亮一小会儿，你晚上的精神也是，要说的话，趁晚饭时说。",
        "The crescent of {lunar} shines for just a while, like your energy in the evening, so say what you have to say over dinner.",
      ],
      [
        "生在{lunar}，月牙刚学着亮，你晚上做的事，起个头就好，圆满留给后面几天。",
        "On {lunar}, the moon was just learning to shine, so in the evening, begin things, and let another day finish them.",
      ],
      [
        "{lunar}的月亮像一道浅浅的笑，你睡前想一件好笑的，脸松了，肩膀也松。",
        "The moon of {lunar} was a thin smile, and if you think of something funny before bed, your shoulders smile, too.",
      ],
      [
        "生你的那晚，{lunar}，月亮收工早，天黑得透，你的卧室也该黑得透。",
        "That night, {lunar}, the moon quit early and left a proper dark, which is what your bedroom needs.",
      ],
    ],
  },
  {
    until: 9,
    lines: [
      [
        "你出生那晚是{lunar}，半个月亮，一半亮，一半歇着，你的晚上也可以这样分。",
        "On the night you were born, {lunar}, the moon was half lit and half at rest, which is a good way to divide an evening.",
      ],
      [
        "{lunar}，上弦月，午夜才下山，你到那时也该困了。",
        "On {lunar}, the half moon set at midnight, which is about when you should be yawning.",
      ],
      [
        "生在{lunar}，月亮一半在明处，一半在心里，你晚上也留一半的话，不必当天说完。",
        "On {lunar}, half the moon kept to itself, and you may keep half of what you think until morning, too.",
      ],
      [
        "{lunar}的月亮刚好照得见路，你饭后出去走走，走到影子陪着你就回来。",
        "The moon of {lunar} was just enough to walk by, so after dinner, go out until your shadow joins you, and turn back.",
      ],
      [
        "生你的那晚，{lunar}，月亮像切开的瓜，你也别一个人熬夜，叫人来分一半。",
        "That night, {lunar}, the moon was half a melon, and a late evening, like a melon, is better shared.",
      ],
    ],
  },
  {
    until: 13,
    lines: [
      [
        "你出生那晚是{lunar}，月亮还差一点就圆，你睡前也总想再做完一点，那一点，留到明天。",
        "On the night you were born, {lunar}, the moon was almost full, and at bedtime you're always almost done, so leave the last bit for tomorrow.",
      ],
      [
        "{lunar}的月亮一天比一天大，你高兴的时候也收不住，睡前先让灯小下来。",
        "The moon of {lunar} was getting bigger every night, and you find it hard to wind down, so let the lamps go first.",
      ],
      [
        "生在{lunar}，月亮天天添一点，你一到晚上就想添菜、添茶、添客人，九点以后别再添了。",
        "On {lunar}, the moon was adding a little every night, and in the evening, you add guests and dishes, so stop adding at nine.",
      ],
      [
        "{lunar}的月亮鼓鼓的，像有话要说，你睡不着，多半是还有一句没说，说了就好。",
        "The moon of {lunar} looked about to speak, and when you can't sleep, there's usually one sentence left to say.",
      ],
      [
        "生你的那晚，{lunar}，前半夜很亮，你的好精神也在前半夜，后半夜还给枕头。",
        "That night, {lunar}, was bright until the small hours, so enjoy the first half of yours, and give the second to your pillow.",
      ],
    ],
  },
  {
    until: 17,
    lines: [
      [
        "你出生那晚是{lunar}，月亮正圆，满街是亮的，难怪你有时三更天还精神。",
        "On the night you were born, {lunar}, the moon was full and the streets were bright, and no wonder you're sometimes wide awake at two.",
      ],
      [
        "{lunar}，大月亮；月圆的那几晚，你不妨早点关手机，出去走一圈。",
        "On {lunar}, there was a great big moon, and on nights like that, you might turn off the phone and take a walk.",
      ],
      [
        "生在{lunar}，那晚谁家都不用点灯，你的房间却要遮得住光，哪怕只遮住那个充电的小绿点。",
        "On {lunar}, nobody needed a lamp, but your room needs darkness, down to the little green dot on the charger.",
      ],
      [
        "{lunar}的月亮什么都照见了，你夜里也爱把白天看清楚，看清一件就够，合上眼。",
        "The moon of {lunar} showed everything, and at night, you like to see the day clearly, so look at one thing, and close your eyes.",
      ],
      [
        "生你的那晚，{lunar}，狗和诗人都睡不着，碰上那样的夜，你就起来坐坐，不算失眠。",
        "That night, {lunar}, kept dogs and poets awake, and on such nights, get up and sit by the window without calling it a problem.",
      ],
    ],
  },
  {
    until: 21,
    lines: [
      [
        "你出生那晚是{lunar}，月亮刚过圆，晚一点才升起来，你也是热闹过后，才真正醒着。",
        "On the night you were born, {lunar}, the moon was just past full and rose late, and you, too, come awake after the party.",
      ],
      [
        "{lunar}的月亮起得晚，夜里陪着人，你熬夜的本事大概是跟它学的，补觉的本事，也学一学。",
        "The moon of {lunar} rises late and keeps people company, which is where you learned to stay up, and now learn from it to sleep in.",
      ],
      [
        "生在{lunar}，月亮来的时候大家刚睡下，你也喜欢那段没人的时间，留半小时，别留三小时。",
        "On {lunar}, the moon arrived as people went to bed, and you love those empty hours, so keep half of one and not three.",
      ],
      [
        "{lunar}的月亮慢慢瘦下来，你睡前也减一样：一个窗口，一盏灯，一句辩解。",
        "The moon of {lunar} was getting thinner, so before bed, take something away: a screen, a lamp, or an excuse.",
      ],
      [
        "生你的那晚，{lunar}，天先黑了一阵才亮，你难过的时候也是，先等一等。",
        "That night, {lunar}, was dark for a while before the moon came, and your sad evenings go the same way, so wait a little.",
      ],
    ],
  },
  {
    until: 25,
    lines: [
      [
        "你出生那晚是{lunar}，半个月亮，过了午夜才来，你想通一件事，也常在那个钟点。",
        "On the night you were born, {lunar}, half a moon came up after midnight, which is when things tend to make sense to you.",
      ],
      [
        "{lunar}，下弦月，天亮了还挂在西边，你早上也要赖一会儿，才肯交班。",
        "On {lunar}, the half moon was still in the sky at breakfast, and you need a while in the morning, too.",
      ],
      [
        "生在{lunar}，月亮半夜才换班，你半夜醒来不用慌，翻个身，把班交给它。",
        "On {lunar}, the moon came on duty at midnight, so if you wake up then, turn over, and leave the watch to it.",
      ],
      [
        "{lunar}的月亮陪着送奶的、扫街的，你早起的那几天，会觉得街上都是自己人。",
        "The moon of {lunar} keeps company with bakers and street sweepers, and on days when you're up early, you feel like one of them.",
      ],
      [
        "生你的那晚，{lunar}，前半夜漆黑，适合早睡，你攒下的觉，都在那前半夜里。",
        "That night, {lunar}, was pitch-dark until midnight, and the sleep that does you good is the kind before twelve.",
      ],
    ],
  },
  {
    until: 30,
    lines: [
      [
        "你出生那晚是{lunar}，月亮只剩一线，天快亮了才露面，你的一天，从安静开始最好。",
        "On the night you were born, {lunar}, only a sliver of moon was left, just before dawn, and your day is best begun quietly.",
      ],
      [
        "{lunar}的夜最黑，星星最多，你睡不着的时候，数星星比数事情好。",
        "The night of {lunar} was the darkest and had the most stars, and when you can't sleep, count those instead of your chores.",
      ],
      [
        "生在{lunar}，月亮把力气都收回去了，你到了月底也该收一收，挑一晚，什么都不约。",
        "On {lunar}, the moon had taken its strength back in, so toward the end of a month, keep one evening free of everything.",
      ],
      [
        "{lunar}的月牙和太阳一前一后，差一点碰面，你醒来别急着起，也等一等那点光。",
        "The sliver of {lunar} just missed the sun, so don't jump out of bed, and wait for the light to catch up.",
      ],
      [
        "生你的那晚，{lunar}，村里的路全靠记，你闭着眼也摸得到水杯，那就别开灯了。",
        "That night, {lunar}, people walked home from memory, and you can find your glass of water the same way, with the lamp off.",
      ],
    ],
  },
];
