/*
 * Supplies the texts for hexagrams 9 to 16 of the traditional sequence, from 风天小畜 to 雷地豫, as one
 * constant array. Nothing is computed: a reader picks an entry by position, then takes its
 * picture, its judgement or one of its six lines. Meaning depends on order at each of these
 * levels, since neither the hexagram number, the line's place nor the language of a string is
 * stored as a field of its own. The tag sits between the classical text and the two readings, and
 * it follows the advice those readings give, so the four strings of a tuple have to be edited
 * together.
 */
import type { HexagramText } from "./verse";

/**
 * Index 0 is hexagram 9, so number = index + 9: 地天泰 is at index 2, which gives 11. Each entry has
 * exactly six lines here, with no extra 用 item. Classical wording can't serve as a key: 泰 and 否
 * both open with 拔茅茹，以其汇, yet the first is tagged "go" and the second "back". Judgements usually
 * leave out the hexagram's name, but 履虎尾, 否之匪人 and 同人于野 keep it because it is part of the
 * sentence. The curly quotes around 不 in 谦 are ordinary characters in the string; straight double
 * quotes there would end it unless escaped.
 */
export const from09: readonly HexagramText[] = [
  {
    name: "风天小畜",
    en: "Small Restraint",
    picture: [
      "云从西边压过来，就差那么一点，雨下不来。",
      "Clouds push in from the west, and the rain is one breath short of falling.",
    ],
    judgement: [
      "亨。密云不雨，自我西郊。",
      "wait",
      "差的那一点靠小事补，别用蛮力。",
      "Small things will make up what's missing. Force won't.",
    ],
    lines: [
      [
        "初九：复自道，何其咎，吉。",
        "mend",
        "走岔了就回自己的路，没人怪你。",
        "You strayed a little. Go back to your own road; nobody minds.",
      ],
      [
        "九二：牵复，吉。",
        "help",
        "有人拉你一把往回走，跟着就是。",
        "Somebody is pulling you back onto the path. Let them.",
      ],
      [
        "九三：舆说辐，夫妻反目。",
        "stop",
        "轮子掉了还硬赶路，同车的人会翻脸。",
        "Drive on with a broken wheel, and the people in the cart will turn on each other.",
      ],
      [
        "六四：有孚，血去惕出，无咎。",
        "say",
        "把担心老实说出来，怕就去了一半。",
        "Say honestly what worries you, and half the fear is gone.",
      ],
      [
        "九五：有孚挛如，富以其邻。",
        "give",
        "手拉着手，有了就分给隔壁一份。",
        "Hold hands, and share what you get with the people next door.",
      ],
      [
        "上九：既雨既处，尚德载，妇贞厉。月几望，君子征凶。",
        "stop",
        "雨已经下了，该歇就歇，别再往前赶。",
        "The rain has come. Rest now, and don't push on.",
      ],
    ],
  },
  {
    name: "天泽履",
    en: "Treading",
    picture: [
      "跟在老虎后面走路，脚步轻，虎没有回头。",
      "You're walking behind a tiger, softly enough that it doesn't turn around.",
    ],
    judgement: [
      "履虎尾，不咥人，亨。",
      "care",
      "事情有危险，礼数和分寸就是你的护身。",
      "There's danger here. Good manners are what keep you safe.",
    ],
    lines: [
      [
        "初九：素履，往无咎。",
        "go",
        "穿平常的鞋，走平常的路，就去吧。",
        "Ordinary shoes, an ordinary road. Go ahead.",
      ],
      [
        "九二：履道坦坦，幽人贞吉。",
        "hold",
        "路是平的，不跟人比，就走得安稳。",
        "The road is level. You'll walk it well if you don't compare.",
      ],
      [
        "六三：眇能视，跛能履，履虎尾，咥人，凶。武人为于大君。",
        "stop",
        "看得不太清，先别逞强去踩那条尾巴。",
        "You can't see clearly yet. Don't step on that tail to prove a point.",
      ],
      [
        "九四：履虎尾，愬愬，终吉。",
        "care",
        "知道怕，就走得过去。",
        "You know enough to be afraid, and that will get you across.",
      ],
      [
        "九五：夬履，贞厉。",
        "care",
        "决定下得太快，回头再看一眼。",
        "That was a fast decision. Look at it once more.",
      ],
      [
        "上九：视履考祥，其旋元吉。",
        "mend",
        "回头看一遍走过的脚印，答案在里面。",
        "Look back over your own footprints. The answer is there.",
      ],
    ],
  },
  {
    name: "地天泰",
    en: "Peace",
    picture: [
      "门开着，屋里屋外的人都在来往说话。",
      "The door is open, and people inside and outside are talking.",
    ],
    judgement: [
      "小往大来，吉，亨。",
      "go",
      "顺的时候把该修的修了，该谢的谢了。",
      "Things are going well, so fix what needs fixing and thank whoever needs thanking.",
    ],
    lines: [
      [
        "初九：拔茅茹，以其汇，征吉。",
        "go",
        "拔一根草，带起一片，叫上伙伴一起走。",
        "Pull one blade of grass, and its neighbors come along. Take your friends.",
      ],
      [
        "九二：包荒，用冯河，不遐遗，朋亡，得尚于中行。",
        "give",
        "容得下粗糙的人，也别只顾自己那一圈。",
        "Make room for rough edges, and look beyond your own circle.",
      ],
      [
        "九三：无平不陂，无往不复，艰贞无咎。勿恤其孚，于食有福。",
        "hold",
        "平路后面总有坡，照样吃好每顿饭。",
        "After every level stretch comes a hill. Enjoy your meals anyway.",
      ],
      [
        "六四：翩翩，不富以其邻，不戒以孚。",
        "say",
        "放下架子去串门，话自然就通了。",
        "Drop by without any airs, and the talk will come easily.",
      ],
      [
        "六五：帝乙归妹，以祉元吉。",
        "give",
        "身份高的先低头，这门好事就成了。",
        "If the one with the higher standing bows first, it works out.",
      ],
      [
        "上六：城复于隍，勿用师。自邑告命，贞吝。",
        "stop",
        "墙开始掉土了，别逞强，先照顾自家人。",
        "The wall is crumbling. No heroics: look after your own people.",
      ],
    ],
  },
  {
    name: "天地否",
    en: "Standstill",
    picture: ["两部电话都占着线，谁也打不进来。", "Both phones are busy, and no call gets through."],
    judgement: [
      "否之匪人，不利君子贞，大往小来。",
      "wait",
      "不通的时候少花力气，把自己的东西存好。",
      "While nothing gets through, spend little and keep your own things safe.",
    ],
    lines: [
      [
        "初六：拔茅茹，以其汇，贞吉，亨。",
        "back",
        "要退就和信得过的人一起退。",
        "If you step back, do it together with people you trust.",
      ],
      [
        "六二：包承，小人吉，大人否亨。",
        "hold",
        "别人靠奉承过关，你不跟，也过得去。",
        "Others get by on flattery. You'll manage without it.",
      ],
      [
        "六三：包羞。",
        "mend",
        "心里那点不好意思是对的，顺着它改。",
        "That small shame you feel is right. Follow it and set things straight.",
      ],
      [
        "九四：有命无咎，畴离祉。",
        "go",
        "风向开始转了，叫上同伴动一动。",
        "The wind is turning. Get your friends and start moving.",
      ],
      [
        "九五：休否，大人吉。其亡其亡，系于苞桑。",
        "care",
        "快好了，仍要把绳子多系一道。",
        "It's nearly over. Tie one more knot in the rope all the same.",
      ],
      [
        "上九：倾否，先否后喜。",
        "go",
        "堵着的自己要倒了，推一把，后面是笑声。",
        "The blockage is about to fall. Give it a push; there's laughter behind it.",
      ],
    ],
  },
  {
    name: "天火同人",
    en: "Fellowship",
    picture: ["野地里生了一堆火，谁来都能坐下。", "There's a fire out in the open, and anyone may sit down."],
    judgement: [
      "同人于野，亨。利涉大川，利君子贞。",
      "say",
      "把话拿到亮处说，愿意同路的人会自己走过来。",
      "Say it in the open, and the people who are going your way will come over.",
    ],
    lines: [
      [
        "初九：同人于门，无咎。",
        "say",
        "站在门口就能聊，先从身边的人开始。",
        "You can talk right there at the door. Begin with whoever is near.",
      ],
      [
        "六二：同人于宗，吝。",
        "help",
        "只跟自己人商量，听来听去都是一个声音。",
        "Ask only your own circle, and you'll hear one voice over and over.",
      ],
      [
        "九三：伏戎于莽，升其高陵，三岁不兴。",
        "stop",
        "躲在草里防着人，三年也动不了一步。",
        "Hide in the grass watching for enemies, and you won't move for three years.",
      ],
      [
        "九四：乘其墉，弗克攻，吉。",
        "back",
        "已经爬上墙头了，想想还是下来好。",
        "You've climbed the wall already. Think again, and climb down.",
      ],
      [
        "九五：同人，先号咷而后笑，大师克相遇。",
        "hold",
        "先哭后笑，隔着的人终会碰上面。",
        "Tears first, then laughter. You'll find each other in the end.",
      ],
      [
        "上九：同人于郊，无悔。",
        "give",
        "没人同路也没关系，城外的空气很好。",
        "If nobody comes along, that's all right. The air outside town is good.",
      ],
    ],
  },
  {
    name: "火天大有",
    en: "Plenty",
    picture: [
      "太阳照在正中，仓库满了，门口有人路过。",
      "The sun stands high, the storehouse is full, and people are passing the door.",
    ],
    judgement: [
      "元亨。",
      "give",
      "东西够多了，想想先分给谁。",
      "You have plenty. Think about who gets the first share.",
    ],
    lines: [
      [
        "初九：无交害，匪咎，艰则无咎。",
        "care",
        "还没出过错，正因为这样要多看一眼。",
        "Nothing has gone wrong yet, which is a reason to look twice.",
      ],
      [
        "九二：大车以载，有攸往，无咎。",
        "go",
        "车够大，装得下，可以上路。",
        "The cart is big enough. Load it and go.",
      ],
      [
        "九三：公用亨于天子，小人弗克。",
        "give",
        "好东西拿出来给大家用，它才真算你的。",
        "Let others use the good things. That's when they're really yours.",
      ],
      [
        "九四：匪其彭，无咎。",
        "stop",
        "有了也别张扬，声音小一点更长久。",
        "You have it. Keep quiet about it, and it lasts longer.",
      ],
      [
        "六五：厥孚交如，威如，吉。",
        "say",
        "以诚待人，该严的地方也不含糊。",
        "Be open with people, and firm where it counts.",
      ],
      [
        "上九：自天祐之，吉无不利。",
        "hold",
        "一路守信，这时候什么都帮你。",
        "You've kept your word all along, and now everything helps you.",
      ],
    ],
  },
  {
    name: "地山谦",
    en: "Modesty",
    picture: [
      "一座山蹲在地底下，路过的人不知道它有多高。",
      "A mountain sits below the ground, and passersby don't know how tall it is.",
    ],
    judgement: [
      "亨，君子有终。",
      "give",
      "少说一句自己，多听一句别人，事情反而成。",
      "One sentence less about yourself, one more heard from others, and it works out.",
    ],
    lines: [
      [
        "初六：谦谦君子，用涉大川，吉。",
        "go",
        "放低身段，再宽的河也过得去。",
        "Keep a low profile, and you'll get across the widest river.",
      ],
      [
        "六二：鸣谦，贞吉。",
        "say",
        "谦和说出口也好听，因为是真的。",
        "Modesty sounds good out loud, too, when it's real.",
      ],
      [
        "九三：劳谦，君子有终，吉。",
        "hold",
        "活干完了不邀功，大家都看在眼里。",
        "You did the work and asked for no credit. People noticed.",
      ],
      [
        "六四：无不利，撝谦。",
        "give",
        "该让的地方让一步，样样都顺。",
        "Give way where it's due, and everything runs smoothly.",
      ],
      [
        "六五：不富以其邻，利用侵伐，无不利。",
        "say",
        "平时客气，该硬的时候说“不”，邻居会帮你。",
        "You're kind as a rule, so when you say no, your neighbors will back you.",
      ],
      [
        "上六：鸣谦，利用行师，征邑国。",
        "mend",
        "先管好自家院子，外面的事小。",
        "Put your own yard in order first. The rest is small.",
      ],
    ],
  },
  {
    name: "雷地豫",
    en: "Delight",
    picture: [
      "鼓声从地底下传上来，脚已经跟着打拍子。",
      "A drum sounds from under the ground, and your feet are already keeping time.",
    ],
    judgement: [
      "利建侯行师。",
      "go",
      "心里高兴的事最容易做成，先备好再起舞。",
      "What delights you is easiest to finish. Get ready first, then dance.",
    ],
    lines: [
      [
        "初六：鸣豫，凶。",
        "stop",
        "还没成就到处讲，气就漏光了。",
        "Boast before it's done, and all the air goes out of it.",
      ],
      [
        "六二：介于石，不终日，贞吉。",
        "back",
        "别人玩得正欢，你看清了就走，不等天黑。",
        "The party is at its height. You've seen enough, so leave before dark.",
      ],
      [
        "六三：盱豫，悔，迟有悔。",
        "mend",
        "看着别人脸色高兴，拖久了会后悔，早点收回来。",
        "You're happy on someone else's terms. Take that back soon.",
      ],
      [
        "九四：由豫，大有得，勿疑，朋盍簪。",
        "go",
        "大家因为你聚起来，别怀疑自己。",
        "People have gathered because of you. Don't doubt yourself.",
      ],
      [
        "六五：贞疾，恒不死。",
        "hold",
        "老毛病还在，带着它也能过得不错。",
        "The old trouble is still there, and you can live well with it.",
      ],
      [
        "上六：冥豫，成有渝，无咎。",
        "mend",
        "玩昏了头也不晚，今天改就没事。",
        "You got carried away. Change it today, and no harm's done.",
      ],
    ],
  },
];
