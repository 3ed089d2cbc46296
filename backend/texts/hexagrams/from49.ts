/*
 * Holds the texts of hexagrams 49 to 56 as plain data, with no logic of its own. The array is
 * spread into the full list of 64, where the Chinese name is parsed into a pattern of six lines
 * and that pattern becomes the lookup key, so a name is working data as well as a label. A reading
 * takes one verse, a judgement or a line, and gets from it the move, the sentence in the reader's
 * language and, from the old words, the outlook. Changing a string here can therefore change which
 * throw finds an entry or how its answer is judged.
 */
import type { HexagramText } from "./verse";

/**
 * The order is fixed: the entries stand in pairs, and the second is the first upside down. 泽火革 has
 * 泽 (110) above 火 (101), which reads 101110 from the lowest line up, and 火风鼎 gives 011101, the
 * same string reversed. The first two characters of a line's text must fit its pattern, 九 for 1
 * and 六 for 0, so 101110 asks for 初九, 六二, 九三, 九四, 九五, 上六. A 为 in second place, as in 震为雷, doubles
 * the trigram named by the third character. Sentences are picked by position, Chinese before
 * English, so the two can't trade places.
 */
export const from49: readonly HexagramText[] = [
  {
    name: "泽火革",
    en: "Change",
    picture: [
      "蛇在石头上蹭，旧皮从头开始裂。",
      "A snake rubs against a stone, and the old skin splits at the head.",
    ],
    judgement: [
      "己日乃孚，元亨利贞，悔亡。",
      "mend",
      "该换的要换，挑对日子，先让人信得过。",
      "What has to change will change. Pick the right day, and win people's trust first.",
    ],
    lines: [
      [
        "初九：巩用黄牛之革。",
        "wait",
        "还没到换的时候，把腰带扎紧。",
        "It isn't time to change yet. Tighten your belt.",
      ],
      [
        "六二：己日乃革之，征吉，无咎。",
        "go",
        "日子到了，动手换，有人支持。",
        "The day has come. Make the change; people are behind you.",
      ],
      [
        "九三：征凶，贞厉，革言三就，有孚。",
        "say",
        "一件事说了三遍，大家才真的听懂。",
        "You'll have to say it three times before they really hear it.",
      ],
      [
        "九四：悔亡，有孚改命，吉。",
        "go",
        "大家信你，旧规矩就能改掉。",
        "They trust you, so the old rules can go.",
      ],
      [
        "九五：大人虎变，未占有孚。",
        "go",
        "像老虎换毛，一出来谁都看得见，不用解释。",
        "A tiger in its new coat needs no introduction. Go ahead.",
      ],
      [
        "上六：君子豹变，小人革面，征凶，居贞吉。",
        "stop",
        "大的已经换完，剩下的让它慢慢跟上。",
        "The big change is done. Let the rest catch up in its own time.",
      ],
    ],
  },
  {
    name: "火风鼎",
    en: "The Cauldron",
    picture: [
      "锅在火上，生的东西正慢慢变成一餐饭。",
      "The pot is on the fire, and raw things are turning into a meal.",
    ],
    judgement: [
      "元吉，亨。",
      "hold",
      "火别忽大忽小，料已经够了，看着它熟。",
      "Keep the flame even. Everything's in the pot, so let it cook.",
    ],
    lines: [
      [
        "初六：鼎颠趾，利出否，得妾以其子，无咎。",
        "mend",
        "把锅倒过来，先倒掉底下的旧渣。",
        "Turn the pot over and empty out the old scraps first.",
      ],
      [
        "九二：鼎有实，我仇有疾，不我能即，吉。",
        "hold",
        "锅里有货，眼红的人够不着，守好就行。",
        "There's food in your pot, and the jealous can't reach it. Just keep watch.",
      ],
      [
        "九三：鼎耳革，其行塞，雉膏不食，方雨亏悔，终吉。",
        "wait",
        "锅耳坏了，端不上桌，等修好菜还是香的。",
        "The handle is broken and dinner can't be served. It'll still taste good once it's fixed.",
      ],
      [
        "九四：鼎折足，覆公餗，其形渥，凶。",
        "stop",
        "锅脚太细，别再往里加东西。",
        "The legs are thin. Put nothing more in that pot.",
      ],
      [
        "六五：鼎黄耳金铉，利贞。",
        "help",
        "有了好把手，请人一起抬。",
        "It has good handles now. Ask someone to carry it with you.",
      ],
      [
        "上九：鼎玉铉，大吉，无不利。",
        "give",
        "菜熟了，端上桌分给大家。",
        "Dinner's ready. Carry it to the table and share.",
      ],
    ],
  },
  {
    name: "震为雷",
    en: "Thunder",
    picture: [
      "一声雷把人吓一跳，手里的勺子没有掉。",
      "A clap of thunder makes you jump, and you're still holding the spoon.",
    ],
    judgement: [
      "亨。震来虩虩，笑言哑哑。震惊百里，不丧匕鬯。",
      "care",
      "惊一下没关系，惊完了检查门窗，接着吃饭。",
      "Being startled is fine. Check the windows, then go on with dinner.",
    ],
    lines: [
      [
        "初九：震来虩虩，后笑言哑哑，吉。",
        "care",
        "先怕后笑，怕的时候记得看看哪里漏。",
        "First the fright, then the laugh. While you're frightened, look for the leak.",
      ],
      [
        "六二：震来厉，亿丧贝，跻于九陵，勿逐，七日得。",
        "wait",
        "东西吓丢了先别追，七天里会回来。",
        "You lost something in the panic. Don't chase it; give it seven days.",
      ],
      [
        "六三：震苏苏，震行无眚。",
        "go",
        "腿软也能走，走着走着就不抖了。",
        "You can walk on shaky legs. They'll steady as you go.",
      ],
      [
        "九四：震遂泥。",
        "back",
        "雷打进泥里，闷响一声，别陷着不出来。",
        "The thunder went into the mud with a thud. Don't stay stuck there with it.",
      ],
      [
        "六五：震往来厉，亿无丧，有事。",
        "hold",
        "雷来来回回，要紧的都没丢，手上的事接着做。",
        "It thunders back and forth, and nothing that matters is lost. Go on with your work.",
      ],
      [
        "上六：震索索，视矍矍，征凶。震不于其躬，于其邻，无咎。婚媾有言。",
        "care",
        "雷打在隔壁，你先把自家屋顶看好。",
        "It struck next door. Check your own roof.",
      ],
    ],
  },
  {
    name: "艮为山",
    en: "The Mountain",
    picture: [
      "背对着热闹坐下，院子里人来人往，你没有抬头。",
      "You sit with your back to the bustle. People cross the yard, and you don't look up.",
    ],
    judgement: [
      "艮其背，不获其身，行其庭，不见其人，无咎。",
      "stop",
      "停得住是现在最难得的本事。",
      "Knowing how to stop is the rarest skill right now.",
    ],
    lines: [
      [
        "初六：艮其趾，无咎，利永贞。",
        "stop",
        "脚还没迈出去就停，最省事。",
        "Stop before the foot leaves the ground. It's the easiest time.",
      ],
      [
        "六二：艮其腓，不拯其随，其心不快。",
        "back",
        "拉不住别人，心里闷，先停自己的腿。",
        "You can't hold them back, and it hurts. Stop your own legs at least.",
      ],
      [
        "九三：艮其限，列其夤，厉薰心。",
        "give",
        "腰绷得太直会伤，松一松。",
        "Hold your back that stiff, and something tears. Loosen up.",
      ],
      [
        "六四：艮其身，无咎。",
        "stop",
        "整个人停下来，今天什么也不决定。",
        "Let all of you stop. Decide nothing today.",
      ],
      [
        "六五：艮其辅，言有序，悔亡。",
        "say",
        "话先排好顺序再出口，后悔就少了。",
        "Put your words in order before they leave your mouth, and you'll regret fewer.",
      ],
      [
        "上九：敦艮，吉。",
        "hold",
        "停得踏实，心里就有了一座山。",
        "You've stopped for good reasons. Stand there like a mountain.",
      ],
    ],
  },
  {
    name: "风山渐",
    en: "Gradual Progress",
    picture: [
      "大雁从水边飞到石头，再到树枝，一段一段歇。",
      "A wild goose goes from the shore to a rock to a branch, resting each time.",
    ],
    judgement: [
      "女归吉，利贞。",
      "hold",
      "一步都不跳过，反而到得早。",
      "Skip no step, and you'll be there sooner.",
    ],
    lines: [
      [
        "初六：鸿渐于干，小子厉，有言，无咎。",
        "wait",
        "刚到水边，有人笑你慢，不碍事。",
        "You've only reached the shore, and someone laughs at your pace. It doesn't matter.",
      ],
      [
        "六二：鸿渐于磐，饮食衎衎，吉。",
        "hold",
        "落在大石头上，先吃饱，再飞。",
        "You've landed on solid rock. Eat well before you fly on.",
      ],
      [
        "九三：鸿渐于陆，夫征不复，妇孕不育，凶，利御寇。",
        "back",
        "飞得太干太高，没有水，先回到群里。",
        "It's too high and dry up here. Go back to the flock.",
      ],
      [
        "六四：鸿渐于木，或得其桷，无咎。",
        "care",
        "树枝不好站，挑一根平的。",
        "Branches are hard to stand on. Find a flat one.",
      ],
      [
        "九五：鸿渐于陵，妇三岁不孕，终莫之胜，吉。",
        "wait",
        "山头上等了很久，最后没人挡得住。",
        "It's been a long wait on the hill. In the end, nothing can stop you.",
      ],
      [
        "上九：鸿渐于陆，其羽可用为仪，吉。",
        "give",
        "飞过去了，留下的羽毛有人捡来做样子。",
        "You've flown on, and someone treasures the feather you left.",
      ],
    ],
  },
  {
    name: "雷泽归妹",
    en: "The Younger Bride",
    picture: [
      "嫁衣已经穿上了，还没问清去的是哪一家。",
      "The wedding dress is on, and nobody has asked which house she's going to.",
    ],
    judgement: [
      "征凶，无攸利。",
      "care",
      "急着定下来的事，先看清自己的位置。",
      "Before you commit in a hurry, be clear about where you'd stand.",
    ],
    lines: [
      [
        "初九：归妹以娣，跛能履，征吉。",
        "go",
        "不是主角也能走得好，慢一点就是。",
        "You don't have to play the lead to do well. Go, a little slower.",
      ],
      [
        "九二：眇能视，利幽人之贞。",
        "hold",
        "只用一只眼看对方的毛病，日子好过。",
        "Look at their faults with one eye closed. Life gets easier.",
      ],
      [
        "六三：归妹以须，反归以娣。",
        "wait",
        "价钱不对，先回家等。",
        "The terms aren't right. Go home and wait.",
      ],
      [
        "九四：归妹愆期，迟归有时。",
        "wait",
        "错过了日子，晚一点有晚一点的好。",
        "You missed the date. Later has its own advantages.",
      ],
      [
        "六五：帝乙归妹，其君之袂，不如其娣之袂良，月几望，吉。",
        "give",
        "穿得朴素的那位，才是主人。",
        "The one in the plain dress is the lady of the house.",
      ],
      [
        "上六：女承筐无实，士刲羊无血，无攸利。",
        "back",
        "篮子是空的，仪式再全也没用，先别办。",
        "The basket is empty, and no ceremony will fill it. Call it off for now.",
      ],
    ],
  },
  {
    name: "雷火丰",
    en: "Abundance",
    picture: [
      "正午的太阳照满院子，影子缩到脚下。",
      "Noon fills the yard with light, and the shadows shrink to your feet.",
    ],
    judgement: [
      "亨，王假之，勿忧，宜日中。",
      "say",
      "最亮的钟点别用来发愁，把要紧的事现在办了。",
      "Don't spend the brightest hour worrying. Do what matters now.",
    ],
    lines: [
      [
        "初九：遇其配主，虽旬无咎，往有尚。",
        "help",
        "碰上旗鼓相当的人，一起做十天试试。",
        "You've met your match. Try working together for ten days.",
      ],
      [
        "六二：丰其蔀，日中见斗，往得疑疾，有孚发若，吉。",
        "say",
        "大白天看见星星，是被遮住了，用真话把帘子拉开。",
        "Stars at noon mean that something blocks the light. Pull the curtain with an honest word.",
      ],
      [
        "九三：丰其沛，日中见沬，折其右肱，无咎。",
        "wait",
        "右手不好使的日子，别逞能。",
        "Your right hand is out of action. Don't try to prove anything.",
      ],
      [
        "九四：丰其蔀，日中见斗，遇其夷主，吉。",
        "help",
        "暗处也有同路人，先认出一个。",
        "Even in the dark, someone's going your way. Find that one.",
      ],
      [
        "六五：来章，有庆誉，吉。",
        "help",
        "请有本事的人来，光就多了一盏。",
        "Invite someone talented, and you'll have one more lamp.",
      ],
      [
        "上六：丰其屋，蔀其家，窥其户，阒其无人，三岁不觌，凶。",
        "mend",
        "房子盖得太大，屋里没人，先把人请回来。",
        "The house is huge, and nobody's in it. Invite people back.",
      ],
    ],
  },
  {
    name: "火山旅",
    en: "The Traveler",
    picture: [
      "山上的野火一路往前，不在一个地方过夜。",
      "A brushfire moves along the ridge and never spends two nights in one place.",
    ],
    judgement: [
      "小亨，旅贞吉。",
      "care",
      "你在别人的地方，行李轻一点，话客气一点。",
      "You're on someone else's ground. Travel light and be polite.",
    ],
    lines: [
      [
        "初六：旅琐琐，斯其所取灾。",
        "care",
        "出门在外老计较小钱，麻烦就跟来了。",
        "Haggle over pennies on the road, and trouble follows you.",
      ],
      [
        "六二：旅即次，怀其资，得童仆贞。",
        "hold",
        "有床睡，有路费，还有人搭把手，够了。",
        "You have a bed, some money, and a helping hand. That's enough.",
      ],
      [
        "九三：旅焚其次，丧其童仆，贞厉。",
        "mend",
        "脾气一上来把客店烧了，先道歉。",
        "Your temper burned the inn down. Start with an apology.",
      ],
      [
        "九四：旅于处，得其资斧，我心不快。",
        "wait",
        "有地方住了，心里还不踏实，算它是中途站。",
        "You've found a place, and it isn't home. Think of it as a stopover.",
      ],
      [
        "六五：射雉一矢亡，终以誉命。",
        "go",
        "先丢一支箭，后来得了名声，值得。",
        "You lose one arrow and gain a good name. Worth it.",
      ],
      [
        "上九：鸟焚其巢，旅人先笑后号咷，丧牛于易，凶。",
        "stop",
        "别拿自己的窝开玩笑，烧了就没处落脚。",
        "Don't play with fire near your own nest. You'd have nowhere to land.",
      ],
    ],
  },
];
