/*
 * Supplies the last eight of the 64 hexagrams, 57 to 64, as constant data. They come last in the
 * full list, where a throw finds its entry through the pattern worked out from the name. From
 * there a reading shows the picture and name of the hexagram thrown, and from the verse that
 * answers it takes the move, one of two sentences and, for Chinese readers, the old words without
 * the name of their line. Those old words are also searched for fixed phrases that decide the
 * outlook, so their exact characters count, not just their sense.
 */
import type { HexagramText } from "./verse";

/**
 * 风泽中孚 gives 110011, which is the same upside down, so its partner 雷山小过 has to be the opposite,
 * 001100; the other three pairs are plain reversals. Unless the move is go, the old words outweigh
 * it in the outlook: the judgement of 雷山小过 says stop and still counts as 1 because of its 吉, while
 * 六三 of 火水未济 has both 征凶 and 利涉 and counts as -1, since bad signs are looked for first. A line's
 * text must start with two characters and a full-width colon, because exactly that is cut off when
 * the old words are quoted.
 */
export const from57: readonly HexagramText[] = [
  {
    name: "巽为风",
    en: "Wind",
    picture: [
      "风从门缝进来，没推门，屋里每张纸都动了。",
      "Wind comes in under the door without pushing, and every sheet of paper moves.",
    ],
    judgement: [
      "小亨，利有攸往，利见大人。",
      "give",
      "同一句话，轻轻说几遍，比大声说一遍管用。",
      "Say it softly a few times. It works better than saying it once, loudly.",
    ],
    lines: [
      [
        "初六：进退，利武人之贞。",
        "go",
        "一会儿进一会儿退，定个日子，到时就走。",
        "Forward, back, forward again. Set a date, and go when it comes.",
      ],
      [
        "九二：巽在床下，用史巫纷若，吉，无咎。",
        "care",
        "问题藏在床底下，蹲下来找。",
        "The trouble is hiding under the bed. Get down and look.",
      ],
      [
        "九三：频巽，吝。",
        "hold",
        "一让再让，连自己想要什么都忘了。",
        "You've given way so often that you've forgotten what you want. Stand still for once.",
      ],
      [
        "六四：悔亡，田获三品。",
        "go",
        "出门一趟，带回三样收获。",
        "One trip out, and you bring home three good things.",
      ],
      [
        "九五：贞吉，悔亡，无不利，无初有终。先庚三日，后庚三日，吉。",
        "mend",
        "开头不好，中间改一次，结局就对了。",
        "It started badly. Change it once along the way, and it ends well.",
      ],
      [
        "上九：巽在床下，丧其资斧，贞凶。",
        "stop",
        "让到床底下了，连防身的东西都丢了，别再让。",
        "You've backed away until you're under the bed. Don't give up any more.",
      ],
    ],
  },
  {
    name: "兑为泽",
    en: "The Lake",
    picture: [
      "两个湖连着，这边少了水，那边就流过来。",
      "Two lakes are joined, and when one runs low, the other flows in.",
    ],
    judgement: [
      "亨，利贞。",
      "say",
      "找人聊一聊，高兴的事说了会变多。",
      "Talk to someone. Good things grow when you tell them.",
    ],
    lines: [
      [
        "初九：和兑，吉。",
        "say",
        "没有目的地笑一笑，人就松了。",
        "Smile for no reason at all, and everyone relaxes.",
      ],
      [
        "九二：孚兑，吉，悔亡。",
        "say",
        "说的是真话，就不用记得编过什么。",
        "If it's true, you don't have to remember what you made up.",
      ],
      [
        "六三：来兑，凶。",
        "care",
        "凑过来讨好你的，先别急着点头。",
        "Somebody is being very nice to you. Don't say yes yet.",
      ],
      [
        "九四：商兑未宁，介疾有喜。",
        "back",
        "两头都想要，心里不安，划掉一样就好了。",
        "You want both, and it keeps you awake. Cross one out.",
      ],
      [
        "九五：孚于剥，有厉。",
        "care",
        "太信一个会让你掉价的人，有点险。",
        "You're trusting someone who brings you down. Be careful.",
      ],
      [
        "上六：引兑。",
        "care",
        "被哄着高兴，想想是谁在牵线。",
        "Someone is leading you into feeling good. Look at who holds the string.",
      ],
    ],
  },
  {
    name: "风水涣",
    en: "Dispersing",
    picture: [
      "春风吹过河面，冰散成一块一块往下漂。",
      "A spring wind crosses the river, and the ice breaks up and drifts away.",
    ],
    judgement: [
      "亨。王假有庙，利涉大川，利贞。",
      "say",
      "散开的人和心，要一件共同的事才聚得回来。",
      "People have drifted apart. It takes something shared to bring them back.",
    ],
    lines: [
      [
        "初六：用拯马壮，吉。",
        "help",
        "刚开始散，骑匹快马去追，来得及。",
        "It's only beginning to fall apart. Take a fast horse, and you'll catch up.",
      ],
      [
        "九二：涣奔其机，悔亡。",
        "help",
        "乱的时候，先跑到靠得住的桌子旁边。",
        "In the confusion, get to something solid you can lean on.",
      ],
      [
        "六三：涣其躬，无悔。",
        "give",
        "先忘了自己，事情反而轻了。",
        "Forget yourself for a while, and the thing gets lighter.",
      ],
      [
        "六四：涣其群，元吉。涣有丘，匪夷所思。",
        "back",
        "小圈子散了，来的是更大的一群人。",
        "The small circle breaks up, and a bigger one forms.",
      ],
      [
        "九五：涣汗其大号，涣王居，无咎。",
        "say",
        "像出汗一样把话喊出来，一出口就痛快了。",
        "Shout it out like breaking a sweat. You'll feel better at once.",
      ],
      [
        "上九：涣其血，去逖出，无咎。",
        "back",
        "会流血的地方，离远一点，出去。",
        "People get hurt here. Get out and keep away.",
      ],
    ],
  },
  {
    name: "水泽节",
    en: "Limits",
    picture: ["杯子有沿，茶才留得住。", "A cup has a rim, and that's why it can hold tea."],
    judgement: [
      "亨。苦节不可贞。",
      "stop",
      "给时间和钱各画一条线，画得舒服，才守得住。",
      "Draw one line for your time and one for your money. Make it comfortable, or you won't keep it.",
    ],
    lines: [
      ["初九：不出户庭，无咎。", "wait", "今天不出门，没有损失。", "Stay in today. You'll miss nothing."],
      [
        "九二：不出门庭，凶。",
        "go",
        "门都开了还不出去，机会就走了。",
        "The gate is open, and you're still inside. Go before it closes.",
      ],
      [
        "六三：不节若，则嗟若，无咎。",
        "mend",
        "花过头了叹口气，从下一笔开始管。",
        "You overdid it. Sigh once, and start with the next one.",
      ],
      [
        "六四：安节，亨。",
        "hold",
        "规矩成了习惯，就不觉得紧。",
        "The rule has become a habit, and it doesn't pinch anymore.",
      ],
      [
        "九五：甘节，吉，往有尚。",
        "hold",
        "省得开心，别人也想学。",
        "You enjoy living within your limits, and others want to know how.",
      ],
      [
        "上六：苦节，贞凶，悔亡。",
        "give",
        "勒得太紧了，松一扣。",
        "The belt's too tight. Let it out a notch.",
      ],
    ],
  },
  {
    name: "风泽中孚",
    en: "Trust",
    picture: [
      "鹤在树荫里叫了一声，小鹤看不见它，也应了一声。",
      "A crane calls from the shade, and its young, out of sight, call back.",
    ],
    judgement: [
      "豚鱼吉，利涉大川，利贞。",
      "say",
      "你是真心的，话少也有人听得懂。",
      "You mean it, and even a few words will be understood.",
    ],
    lines: [
      [
        "初九：虞吉，有它不燕。",
        "hold",
        "信定了一个，就别再四处张望。",
        "You've decided whom to trust. Stop looking around.",
      ],
      [
        "九二：鸣鹤在阴，其子和之。我有好爵，吾与尔靡之。",
        "say",
        "有好酒就说一声，懂的人会来喝。",
        "You have good wine. Say so, and the right person will come to share it.",
      ],
      [
        "六三：得敌，或鼓或罢，或泣或歌。",
        "wait",
        "一会儿擂鼓一会儿哭，等心静了再决定。",
        "Drums one minute, tears the next. Decide when you're calm.",
      ],
      [
        "六四：月几望，马匹亡，无咎。",
        "back",
        "月亮快圆了，少一匹马没关系，照直走。",
        "The moon is almost full. Let the second horse go and ride on.",
      ],
      ["九五：有孚挛如，无咎。", "hold", "手牵着手，就不会走散。", "Hold hands, and nobody gets lost."],
      [
        "上九：翰音登于天，贞凶。",
        "care",
        "鸡的叫声上了天，鸡还在地上，先少许愿。",
        "The rooster's voice reaches the sky, and the rooster doesn't. Promise less.",
      ],
    ],
  },
  {
    name: "雷山小过",
    en: "Small Steps",
    picture: [
      "小鸟从头上飞过，叫声往下落，它也该找枝头了。",
      "A small bird passes overhead, its call drifting down. Time for it to find a branch.",
    ],
    judgement: [
      "亨，利贞。可小事，不可大事。飞鸟遗之音，不宜上宜下，大吉。",
      "stop",
      "小事做细，大事改天，往低处飞。",
      "Do small things well, leave the big one for another day, and fly low.",
    ],
    lines: [
      ["初六：飞鸟以凶。", "stop", "翅膀还小，先别往高处飞。", "Your wings are small. Don't fly high yet."],
      [
        "六二：过其祖，遇其妣。不及其君，遇其臣，无咎。",
        "help",
        "见不到最上面那位，见他身边的人也行。",
        "You won't get to see the top person. Someone close will do.",
      ],
      [
        "九三：弗过防之，从或戕之，凶。",
        "care",
        "别嫌麻烦，门多锁一道。",
        "Don't think it's too much trouble. Lock the door twice.",
      ],
      [
        "九四：无咎，弗过遇之，往厉必戒，勿用永贞。",
        "wait",
        "不用迎上去，它会走到你面前。",
        "You don't have to go to meet it. It will come to you.",
      ],
      [
        "六五：密云不雨，自我西郊，公弋取彼在穴。",
        "care",
        "云厚雨不下，想要的东西躲在洞里，换个法子取。",
        "Thick clouds and no rain. What you want is hiding in a hole; find another way in.",
      ],
      [
        "上六：弗遇过之，飞鸟离之，凶，是谓灾眚。",
        "stop",
        "飞过头了会撞网，该落就落。",
        "Fly too far, and you'll hit a net. Land now.",
      ],
    ],
  },
  {
    name: "水火既济",
    en: "Crossed",
    picture: [
      "水在锅里，火在锅下，刚好烧开。",
      "Water in the pot, fire under it, and it has just come to a boil.",
    ],
    judgement: [
      "亨小，利贞，初吉终乱。",
      "care",
      "事情成了，这时候最容易忘记关火。",
      "It worked. This is exactly when people forget to turn off the stove.",
    ],
    lines: [
      [
        "初九：曳其轮，濡其尾，无咎。",
        "stop",
        "过河时拉住车轮，慢一点，湿个尾巴没事。",
        "Hold the wheel as you cross. Go slow; a wet tail is nothing.",
      ],
      [
        "六二：妇丧其茀，勿逐，七日得。",
        "wait",
        "车帘丢了不用找，七天里有人送回来。",
        "The curtain fell off the carriage. Someone will bring it back within seven days.",
      ],
      [
        "九三：高宗伐鬼方，三年克之，小人勿用。",
        "hold",
        "这件事要三年的耐心，别交给急性子。",
        "This takes three years of patience. Don't give it to someone in a hurry.",
      ],
      [
        "六四：繻有衣袽，终日戒。",
        "care",
        "船会漏，破布先备在手边。",
        "Boats leak. Keep a rag within reach.",
      ],
      [
        "九五：东邻杀牛，不如西邻之禴祭，实受其福。",
        "give",
        "邻居杀了头牛，不如你那碗热汤来得真。",
        "The neighbor slaughtered an ox. Your bowl of soup means more.",
      ],
      [
        "上六：濡其首，厉。",
        "back",
        "水到头顶了，别回头看热闹，快上岸。",
        "The water is up to your head. Don't look back, just get ashore.",
      ],
    ],
  },
  {
    name: "火水未济",
    en: "Not Yet Crossed",
    picture: ["小狐狸快到对岸，尾巴沾了水。", "The little fox is almost across, and its tail gets wet."],
    judgement: [
      "亨。小狐汔济，濡其尾，无攸利。",
      "care",
      "差最后一段，把气留给这几步。",
      "Only the last stretch is left. Save your breath for it.",
    ],
    lines: [
      [
        "初六：濡其尾，吝。",
        "wait",
        "水深还没试就下脚，先探一探。",
        "You stepped in without testing the depth. Find out first.",
      ],
      [
        "九二：曳其轮，贞吉。",
        "stop",
        "拉住车，别急，站稳就是进步。",
        "Hold the cart back. Standing firm is progress.",
      ],
      ["六三：未济，征凶，利涉大川。", "help", "自己游不过去，坐船就行。", "You can't swim it. Take a boat."],
      [
        "九四：贞吉，悔亡。震用伐鬼方，三年有赏于大国。",
        "go",
        "下决心做三年，后悔就没了。",
        "Commit to it for three years, and the doubts will go.",
      ],
      [
        "六五：贞吉，无悔。君子之光，有孚，吉。",
        "say",
        "你真心做的事会发光，让人看见。",
        "Work you truly mean gives off light. Let people see it.",
      ],
      [
        "上九：有孚于饮酒，无咎。濡其首，有孚失是。",
        "stop",
        "庆祝可以，别喝到把头也弄湿。",
        "Celebrate, by all means. Just don't end up with your head in the barrel.",
      ],
    ],
  },
];
