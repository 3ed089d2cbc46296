import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/** What the calendar alone says of a day, by the element of its stem. */
export const elementLines: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "今天是{pair}日，属木，适合开头、学新东西、见见绿色。",
      "Today is {pair}, a Wood day: good for beginnings, for learning, and for looking at something green.",
    ],
    [
      "{pair}日属木，事情有往上长的意思，给它一点地方就好。",
      "{pair} belongs to Wood. Things want to grow; just give them a little room.",
    ],
    [
      "{pair}日属木，晚一点也不算晚，今天种下的都算。",
      "{pair} belongs to Wood. Late isn't too late; whatever you plant today counts.",
    ],
  ],
  fire: [
    [
      "今天是{pair}日，属火，适合见人、说话、把事情摊到亮处。",
      "Today is {pair}, a Fire day: good for seeing people, for talking, and for putting things in the light.",
    ],
    [
      "{pair}日属火，人容易热心，也容易急，慢半拍正合适。",
      "{pair} belongs to Fire. Hearts warm up fast, and tempers too; half a beat slower is about right.",
    ],
    [
      "今天{pair}，属火，把想念的人约出来，坐在亮一点的地方。",
      "{pair} is a Fire day. Ask out somebody you miss, and sit where it's bright.",
    ],
  ],
  earth: [
    [
      "今天是{pair}日，属土，适合收拾、做饭、把答应的事做完。",
      "Today is {pair}, an Earth day: good for tidying, cooking, and doing what you promised.",
    ],
    [
      "{pair}日属土，急不来，也塌不了，一件一件放稳就行。",
      "{pair} belongs to Earth. Nothing will hurry, and nothing will collapse. Set things down one by one.",
    ],
    [
      "今天{pair}，属土，吃饱，坐稳，再谈别的。",
      "{pair} is an Earth day. Eat well and sit comfortably before you discuss anything else.",
    ],
  ],
  metal: [
    [
      "今天是{pair}日，属金，适合做决定、算清楚、把多余的去掉。",
      "Today is {pair}, a Metal day: good for deciding, for counting, and for removing what's too much.",
    ],
    [
      "{pair}日属金，话和事都宜短，说到点子上就停。",
      "{pair} belongs to Metal. Keep words and tasks short, and stop when the point is made.",
    ],
    [
      "今天{pair}，属金，挑一件拖着的小事，干干净净地了结它。",
      "{pair} is a Metal day. Take one small thing that drags on, and finish it cleanly.",
    ],
  ],
  water: [
    [
      "今天是{pair}日，属水，适合想一想、问一问、早点睡。",
      "Today is {pair}, a Water day: good for thinking, for asking, and for an early night.",
    ],
    [
      "{pair}日属水，直走不通就绕一绕，绕路也会到。",
      "{pair} belongs to Water. If straight ahead is blocked, go around; you'll still get there.",
    ],
    [
      "今天{pair}，属水，先听别人说完，再决定自己要不要说。",
      "{pair} is a Water day. Hear the others out before you decide to speak.",
    ],
  ],
};

/** Small things to do that bring a little of an element. */
export const elementTips: Record<ElementKey, readonly Pair[]> = {
  wood: [
    ["想学的那样东西，学它五分钟", "give five minutes to something you want to learn"],
    ["换一条有行道树的路走", "take the street with the trees"],
    ["吃一口当季的菜", "eat something that's in season"],
    ["给植物浇浇水，顺便夸它两句", "water a plant and say something nice to it"],
    ["伸个懒腰，伸到指尖", "stretch all the way to your fingertips"],
    ["翻开一本新书，只看第一页", "open a new book and read only page one"],
    ["穿一点绿，袜子也算", "wear something green; socks count"],
    ["写一个只有开头的计划", "write a plan that has only a beginning"],
    ["摸摸桌子的木纹，看它往哪儿走", "follow the grain of a wooden table with your finger"],
  ],
  fire: [
    ["给朋友发一张今天的天空", "send a friend a picture of today's sky"],
    ["中午出去走走，让脸晒到一点光", "step outside at noon and get some light on your face"],
    ["放一首能跟着哼的歌", "put on a song you can hum along to"],
    ["夸一个人，夸得具体些", "praise someone, and be specific"],
    ["喝口热汤，讲个笑话", "have some hot soup and tell a joke"],
    ["屋里多开一盏灯", "turn on one more lamp"],
    ["动到微微出汗", "move until you break a light sweat"],
    ["穿一点红，或者吃一点辣", "wear something red, or eat something spicy"],
    ["先对镜子里那位笑一个", "give your first smile to the one in the mirror"],
  ],
  earth: [
    ["买点实在的，米、鸡蛋、一把葱", "buy something plain, like rice, eggs or a bunch of scallions"],
    ["坐下来，喝完一整杯水", "sit down for a whole glass of water"],
    ["今晚就叠好明天要穿的衣服", "lay out tomorrow's clothes tonight"],
    ["脱了鞋，在地板上站一会儿", "take off your shoes and feel the floor"],
    ["收拾一个角落，只收拾一个", "tidy one corner, just the one"],
    ["煮一锅粥，等它自己变稠", "make a pot of oatmeal and let it thicken by itself"],
    ["到点就吃饭，哪怕只是一碗面", "eat on time, even if it's only noodles"],
    ["走路慢一点，脚跟先着地", "walk slower, heel first"],
  ],
  metal: [
    ["删掉一个从来不打开的软件", "delete one app you never open"],
    ["给拖着的那件事定个日子", "set a date for the thing you keep putting off"],
    ["擦一面镜子", "wipe a mirror"],
    ["把一句话改短，再发出去", "shorten one sentence before you send it"],
    ["听一会儿没有歌词的曲子", "listen to something without words"],
    ["站直一点，像有根线提着头顶", "stand tall, as if a thread held you by the crown"],
    ["开窗，深深吸一口气", "open the window and take one deep breath"],
    ["把写不出字的笔都扔掉", "throw out every pen that doesn't write"],
  ],
  water: [
    ["洗个热水澡，什么也别带进去想", "take a warm shower and leave your thoughts outside"],
    ["把想不通的事带到另一个房间去想", "take the problem to another room and think there"],
    ["晚上把灯调暗一格", "dim the lights a notch tonight"],
    ["泡泡脚，或者泡壶茶", "soak your feet, or some tea"],
    ["写三行心事，合上本子", "write three lines about what's on your mind and close the notebook"],
    ["问问自己渴不渴，再问累不累", "ask yourself if you're thirsty, then if you're tired"],
    ["有件事先放着，让它沉一沉", "leave one thing alone until it settles"],
  ],
};

/** Ends a reading that the calendar alone has written. */
export const wishForBirthday: Pair = [
  "填上你的生日，这里就会写今天对你是什么日子。",
  "Tell the app when you were born, and it'll say here what today means to you.",
];
