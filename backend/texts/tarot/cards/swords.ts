import type { CardText } from "./card";

/** From the ace to the king. */
export const swords: readonly CardText[] = [
  {
    image: ["一把剑立起来，雾从中间分开。", "One sword rises, and the fog parts."],
    upright: [
      "清醒、真话、突破",
      "a clear head, truth, a breakthrough",
      "一句准确的话，顶得上三个月的解释。想好了就说。",
      "One exact sentence is worth three months of explaining. Think it over, then say it.",
      "speak begin",
    ],
    reversed: [
      "话伤人、想不清、误判",
      "sharp words, muddle, misjudgment",
      "剑拿反了会割到自己。重要的话先写下来，隔一夜再发。",
      "A sword held the wrong way cuts its owner. Write important words down and send them tomorrow.",
      "fog excess",
    ],
  },
  {
    image: [
      "两把剑交叉在胸前，眼睛蒙着。",
      "Two swords are crossed over the chest, and the eyes are covered.",
    ],
    upright: [
      "僵持、不想选、脆弱的平静",
      "a stalemate, a refused choice, a fragile peace",
      "不看也是一种选择，只是由别人替你选。先摘下布，看一眼就好。",
      "Not looking is a choice too, only others make it for you. Take off the cloth for a single glance.",
      "pause choose",
    ],
    reversed: [
      "睁开眼、僵局松动、非选不可",
      "open eyes, a thaw, a choice that must be made",
      "布掉下来了。你早知道的那件事，现在可以承认了。",
      "The cloth has fallen. You may now admit what you have known for long.",
      "speak choose",
    ],
  },
  {
    image: ["三把剑穿过同一个地方。", "Three swords pass through the same spot."],
    upright: [
      "心碎、真话的疼、分离",
      "heartbreak, painful truth, separation",
      "疼是真的，别急着讲道理。先包扎，再想谁对谁错。",
      "The pain is real, so leave the arguments for later. Dress the wound first, then ask who was right.",
      "hurt speak",
    ],
    reversed: [
      "伤口在收、说开、旧痛",
      "a closing wound, clearing the air, old pain",
      "结的痂会痒，别去抠。再说起来时，声音已经稳了。",
      "The scab itches, but don't pick at it. When you speak of it again, your voice will be steady.",
      "heal past",
    ],
  },
  {
    image: [
      "三把剑挂在墙上，一把压在枕下。",
      "Three swords hang on the wall, and one lies under the sleeper.",
    ],
    upright: [
      "休整、静养、停战",
      "rest, recovery, truce",
      "仗没打完也可以睡觉。躺下不是认输，是保管体力。",
      "You may sleep before the battle is over. Lying down is no surrender; it keeps your strength safe.",
      "alone gentle",
    ],
    reversed: [
      "歇不下来、硬撑、重新出发",
      "restlessness, pushing through, setting out again",
      "身体躺着，脑子还在站岗。把闹钟和消息都关掉一小时。",
      "The body lies down while the mind stands guard. Turn off alarms and messages for an hour.",
      "load worry",
    ],
  },
  {
    image: ["地上丢着两把剑，赢的人抱着三把。", "Two swords lie on the ground, and the winner holds three."],
    upright: [
      "赢了理输了人、争执、代价",
      "a hollow victory, a quarrel, its price",
      "这一局可以赢，但算算赢完以后，还剩谁愿意跟你吃饭。",
      "You can win this round, but count who will still want to have dinner with you.",
      "strife hurt",
    ],
    reversed: [
      "收手、和解、咽不下的气",
      "backing off, making up, lingering resentment",
      "剑可以还给人家了。先开口的那个，其实更有力气。",
      "The swords can go back to their owners. Whoever speaks first is the stronger one.",
      "heal strife",
    ],
  },
  {
    image: ["六把剑立在船头，船离开了急水。", "Six swords stand in the bow as the boat leaves rough water."],
    upright: [
      "离开难处、过渡、慢慢平静",
      "leaving trouble, a crossing, calmer water",
      "行李带着伤也能走。别回头数浪，看对岸。",
      "One can travel with wounds in the luggage. Stop counting the waves behind you and look at the far shore.",
      "heal end",
    ],
    reversed: [
      "脱不了身、旧事跟来、行程受阻",
      "no way off, old baggage, a blocked passage",
      "船没动，是绳子还系在岸上。找找那根绳子叫什么名字。",
      "The boat doesn't move because a rope still holds it. Find out what that rope is called.",
      "bound past",
    ],
  },
  {
    image: ["抱走了五把剑，身后还留着两把。", "Five swords are carried off, and two stay behind."],
    upright: [
      "心计、绕道、瞒着",
      "cunning, a detour, secrecy",
      "聪明可以，偷着来却总要回头张望。能明说的那部分，先明说。",
      "Be clever if you like, but stealth keeps you looking over your shoulder. Say openly what can be said.",
      "fog fair",
    ],
    reversed: [
      "坦白、露馅、良心不安",
      "confession, exposure, a bad conscience",
      "藏着的比丢了的更重。放回去，或者说出来。",
      "What you hide weighs more than what you lose. Put it back, or speak up.",
      "speak fair",
    ],
  },
  {
    image: ["八把剑围成圈，脚上却没有绳子。", "Eight swords make a ring, but the feet are free."],
    upright: [
      "受困、自我设限、不敢动",
      "a trap, self-made limits, fear of moving",
      "出口一直在身后。问问自己，是谁说过你不可以。",
      "The way out has been behind you all along. Ask yourself who said that you may not.",
      "bound doubt",
    ],
    reversed: [
      "松绑、找到出口、敢动了",
      "release, a way out, the first move",
      "布松了，脚动了。先走三步，别回头看围栏。",
      "The cloth is loose, and the feet are moving. Take three steps without looking back at the fence.",
      "heal drive",
    ],
  },
  {
    image: ["半夜坐起来，九把剑挂在墙上。", "Awake at midnight, with nine swords on the wall."],
    upright: [
      "焦虑、失眠、自责",
      "anxiety, a sleepless night, self-blame",
      "凌晨三点的念头最会吓人。写在纸上，留给早上的你判。",
      "Thoughts at three in the morning are the scariest. Put them on paper and let your morning self judge.",
      "worry alone",
    ],
    reversed: [
      "天快亮、说出来、放过自己",
      "the approach of dawn, speaking up, going easy on yourself",
      "最怕的那件事，说出来就小了。找一个不急着给建议的人听。",
      "What you fear most shrinks when it is told. Find a listener who is in no hurry to advise.",
      "heal speak",
    ],
  },
  {
    image: ["十把剑落定，天边已经发白。", "Ten swords have fallen, and the horizon turns pale."],
    upright: [
      "谷底、结束、精疲力尽",
      "rock bottom, an ending, exhaustion",
      "再坏也就是这样，剩下的方向只有往上。今天只做一件事：歇着。",
      "It won't get worse than this, and the only way left is up. Do one thing today: rest.",
      "end hope",
    ],
    reversed: [
      "缓过来、最坏已过、慢慢起身",
      "recovery, the worst behind you, getting up",
      "一把一把地拔，不用一天拔完。",
      "Pull them out one by one; it needn't all happen today.",
      "heal steady",
    ],
  },
  {
    image: [
      "侍从举着剑四处张望，风声都听得见。",
      "The Page looks about, sword raised, and hears every rustle.",
    ],
    upright: [
      "机警、爱问、消息灵通",
      "alertness, questions, news",
      "多问一句“为什么”，能省下一个月的弯路。",
      "One more “why” can spare you a month of detours.",
      "speak guide",
    ],
    reversed: [
      "嘴快、多疑、纸上谈兵",
      "a quick tongue, suspicion, theory without practice",
      "话比脑子快半拍。听完再问，问完再说。",
      "The tongue is half a beat ahead of the mind. Listen, then ask, and only then speak.",
      "excess fog",
    ],
  },
  {
    image: ["骑士伏在马上，剑尖比风还快。", "The Knight leans low, and his sword outruns the wind."],
    upright: [
      "果断、直奔目标、快人快语",
      "decisiveness, a straight line, plain speech",
      "认准了就去，只是把门推开，别把门撞坏。",
      "Once you are sure, go, but open the door and don't break it down.",
      "drive speak",
    ],
    reversed: [
      "冲动、伤人的话、蛮干",
      "impulse, cutting words, brute force",
      "速度赢了，方向输了。今天先道一个歉。",
      "The speed was right and the direction wrong. Begin today with an apology.",
      "excess strife",
    ],
  },
  {
    image: ["王后举着剑，另一只手却伸出来。", "The Queen raises her sword and holds out the other hand."],
    upright: [
      "清醒、独立、话说得准",
      "clear sight, independence, exact words",
      "心软和看得清可以同时有。温和地说不，也是不。",
      "A soft heart and a clear eye go together. A gentle no is still a no.",
      "speak order",
    ],
    reversed: [
      "刻薄、防备、旧伤当铠甲",
      "bitterness, guardedness, old wounds for armor",
      "话说得再漂亮，也是在挡人。放一个人进来坐坐。",
      "However well you put it, the words keep people out. Let one person in to sit down.",
      "hold hurt",
    ],
  },
  {
    image: [
      "国王竖着剑，两边的话都听完才落下。",
      "The King keeps his sword upright until both sides have spoken.",
    ],
    upright: [
      "理性、裁断、专业",
      "reason, judgment, a trained eye",
      "把情绪和事实分成两栏，再下笔。该请懂行的人，就请。",
      "Put feelings and facts in two columns before you decide. If it takes an expert, ask one.",
      "fair guide",
    ],
    reversed: [
      "冷酷、强词夺理、仗势",
      "coldness, twisted logic, abused power",
      "理都在一边，人却都走了。别跟刀比快，留好证据。",
      "All the arguments are on one side, and the people have left. Don't race a blade; keep your evidence.",
      "excess fair",
    ],
  },
];
