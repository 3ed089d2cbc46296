/*
 * Provides the bilingual readings for hexagrams 17 to 24 of the traditional sequence, 泽雷随 through
 * 地雷复, as a literal built once when the module loads. Importers share that one array, so a change
 * made to an entry at run time would show up for all of them. The readonly modifier makes the
 * compiler reject pushes and index assignments on the outer array, but it freezes nothing at run
 * time. Within an entry, the picture sets the scene, the judgement advises on the hexagram as a
 * whole, and the lines advise on single positions.
 */
import type { HexagramText } from "./verse";

/**
 * Index 0 is hexagram 17, so number = index + 17: 地雷复 at index 7 is 24. A line is identified by
 * the label before the full-width colon, not by the words after it: in 地泽临 both 初九 and 九二 begin
 * with 咸临, and in 风地观 both 六三 and 九五 begin with 观我生. In the label, 九 marks a solid line and 六 a
 * broken one; that character comes second in 初 and 上 labels but first in the middle four. For 山风蛊,
 * 初六 九二 九三 makes wind below and 六四 六五 上九 makes mountain above, so a swapped line would contradict
 * the name.
 */
export const from17: readonly HexagramText[] = [
  {
    name: "泽雷随",
    en: "Following",
    picture: ["天黑了，雷也回到湖里睡觉。", "Night falls, and even the thunder goes to sleep in the lake."],
    judgement: [
      "元亨利贞，无咎。",
      "give",
      "顺着时候走：该歇就歇，该跟就跟。",
      "Go with the hour: rest when it's time to rest, follow when it's time to follow.",
    ],
    lines: [
      [
        "初九：官有渝，贞吉，出门交有功。",
        "go",
        "原来的安排变了，出门见见人，会有收获。",
        "The plan has changed. Go out and meet people; something will come of it.",
      ],
      [
        "六二：系小子，失丈夫。",
        "care",
        "抓住小的，会丢掉大的，两只手只够拿一样。",
        "Hold on to the small one, and you lose the big one. You can't carry both.",
      ],
      [
        "六三：系丈夫，失小子，随有求得，利居贞。",
        "back",
        "选了要紧的，就舍得放下顺手的。",
        "You've chosen what matters, so let the handy one go.",
      ],
      [
        "九四：随有获，贞凶。有孚在道，以明，何咎。",
        "say",
        "跟着得了好处，账目要摊开给人看。",
        "You gained by going along, so lay the books open.",
      ],
      [
        "九五：孚于嘉，吉。",
        "hold",
        "信一个值得信的，就信到底。",
        "You've put your trust in something good. Keep it there.",
      ],
      [
        "上六：拘系之，乃从维之，王用亨于西山。",
        "hold",
        "绑在一起也愿意，这种跟随很少见。",
        "Tied together, and glad of it: that kind of loyalty is rare.",
      ],
    ],
  },
  {
    name: "山风蛊",
    en: "Repair",
    picture: [
      "碗里的菜放久了，长了虫，得有人去洗碗。",
      "Food was left in the bowl too long, and someone has to wash it.",
    ],
    judgement: [
      "元亨，利涉大川。先甲三日，后甲三日。",
      "mend",
      "坏掉的地方已经看见了，挑一处，从今天修起。",
      "You can see what's gone bad. Pick one spot and start today.",
    ],
    lines: [
      [
        "初六：干父之蛊，有子，考无咎，厉终吉。",
        "mend",
        "上一辈留下的毛病，你动手就有救。",
        "It's an old fault, handed down to you. Once you start on it, it can be fixed.",
      ],
      [
        "九二：干母之蛊，不可贞。",
        "give",
        "修得太硬会伤感情，手轻一点。",
        "Fix it too hard, and feelings get hurt. Use a lighter hand.",
      ],
      [
        "九三：干父之蛊，小有悔，无大咎。",
        "mend",
        "改得急了些，有点小后悔，方向没错。",
        "You went a bit fast and regret a little of it. The direction is right.",
      ],
      [
        "六四：裕父之蛊，往见吝。",
        "go",
        "再宽容下去，洞只会越来越大。",
        "Go on overlooking it, and the hole only gets bigger.",
      ],
      [
        "六五：干父之蛊，用誉。",
        "help",
        "修的时候请对帮手，还会有人夸你。",
        "Get the right help for the repair, and people will even praise you for it.",
      ],
      [
        "上九：不事王侯，高尚其事。",
        "back",
        "这摊事可以不接，去做你看重的那件。",
        "You may turn this one down and do what you care about.",
      ],
    ],
  },
  {
    name: "地泽临",
    en: "Drawing Near",
    picture: ["岸上的人俯下身，水面映出他的脸。", "Someone leans over the bank, and the water shows a face."],
    judgement: [
      "元亨利贞。至于八月有凶。",
      "go",
      "机会正在走近，趁热把事办了，别拖到秋天。",
      "The chance is coming closer. Get it done while it's warm, well before fall.",
    ],
    lines: [
      [
        "初九：咸临，贞吉。",
        "say",
        "两边都有感觉，先开口的人不吃亏。",
        "Both sides feel it. Whoever speaks first loses nothing.",
      ],
      [
        "九二：咸临，吉，无不利。",
        "go",
        "心意通了，往前走没有挡着的东西。",
        "You understand each other, and nothing stands in the way.",
      ],
      [
        "六三：甘临，无攸利。既忧之，无咎。",
        "mend",
        "光靠嘴甜不行，发现了就改，来得及。",
        "Sweet talk won't do it. You've noticed, so there's time to change.",
      ],
      [
        "六四：至临，无咎。",
        "say",
        "亲自到场，比发十条消息管用。",
        "Showing up in person beats ten messages.",
      ],
      [
        "六五：知临，大君之宜，吉。",
        "help",
        "用人之长，是你现在最该动的脑筋。",
        "Think about who is good at what, and let them do it.",
      ],
      [
        "上六：敦临，吉，无咎。",
        "give",
        "厚道待人，到头来厚道的是日子。",
        "Be generous with people, and life turns generous in return.",
      ],
    ],
  },
  {
    name: "风地观",
    en: "Watching",
    picture: [
      "风从田野上吹过，站在楼上，草往哪边倒一目了然。",
      "Wind crosses the fields, and from upstairs you can see which way the grass bends.",
    ],
    judgement: [
      "盥而不荐，有孚颙若。",
      "wait",
      "先看，看够了再动手，你也正被人看着。",
      "Watch first and act later. Others are watching you, too.",
    ],
    lines: [
      [
        "初六：童观，小人无咎，君子吝。",
        "care",
        "只看见热闹，再往下看一层。",
        "You've only seen the show. Look one layer deeper.",
      ],
      [
        "六二：窥观，利女贞。",
        "care",
        "从门缝里看，只看得见一条，推开门再说。",
        "Through a crack in the door you see one strip. Open it before you judge.",
      ],
      [
        "六三：观我生，进退。",
        "wait",
        "看看自己这阵子的样子，再定进还是退。",
        "Look at how you've been living lately, then decide which way to go.",
      ],
      [
        "六四：观国之光，利用宾于王。",
        "help",
        "去有光的地方做客，学学人家怎么过。",
        "Be a guest where things go well, and learn how they do it.",
      ],
      [
        "九五：观我生，君子无咎。",
        "mend",
        "别人的样子里有你的影子，先调自己。",
        "You can see yourself in how others act. Adjust your side first.",
      ],
      [
        "上九：观其生，君子无咎。",
        "give",
        "站远了看，个人得失就小了。",
        "From a distance, your own gains and losses look small.",
      ],
    ],
  },
  {
    name: "火雷噬嗑",
    en: "Biting Through",
    picture: [
      "牙缝里卡着一块硬东西，不咬开就合不上嘴。",
      "Something hard is stuck between the teeth, and the mouth won't close until you bite through.",
    ],
    judgement: [
      "亨。利用狱。",
      "go",
      "中间隔着的那件事，挑明，解决，别绕。",
      "Name the thing that's in the way and deal with it. Don't go around.",
    ],
    lines: [
      [
        "初九：屦校灭趾，无咎。",
        "stop",
        "脚上刚吃了点苦头，正好就此打住。",
        "You've only hurt a toe. A good place to stop.",
      ],
      [
        "六二：噬肤灭鼻，无咎。",
        "care",
        "下口太重了，力气收三分。",
        "You bit too hard. Use a little less force.",
      ],
      [
        "六三：噬腊肉，遇毒，小吝，无咎。",
        "care",
        "老肉里有苦味，慢慢嚼，吐掉坏的。",
        "The old meat tastes bitter. Chew slowly and spit out the bad part.",
      ],
      [
        "九四：噬干胏，得金矢，利艰贞，吉。",
        "hold",
        "骨头硬，啃到最后有东西给你。",
        "It's a hard bone, and there's something in it for you at the end.",
      ],
      [
        "六五：噬干肉，得黄金，贞厉，无咎。",
        "care",
        "难啃的快啃完了，别在最后分心。",
        "The tough part is nearly done. Don't lose focus now.",
      ],
      [
        "上九：何校灭耳，凶。",
        "help",
        "耳朵被挡住了，先听听别人劝了你什么。",
        "Your ears are covered. Find out what people have been trying to tell you.",
      ],
    ],
  },
  {
    name: "山火贲",
    en: "Adornment",
    picture: [
      "山脚点起灯，夜里的石头也有了轮廓。",
      "Lamps are lit at the foot of the hill, and even the rocks look good tonight.",
    ],
    judgement: [
      "亨。小利有攸往。",
      "say",
      "样子收拾一下有好处，底子还得靠自己。",
      "It pays to look presentable. What's underneath is still up to you.",
    ],
    lines: [
      [
        "初九：贲其趾，舍车而徒。",
        "hold",
        "放着车不坐，走路去，脚上干净。",
        "Leave the car and walk. Your own feet look good on you.",
      ],
      [
        "六二：贲其须。",
        "help",
        "胡子要长在下巴上，你的好看靠搭对人。",
        "A beard needs a chin. You look your best beside the right person.",
      ],
      [
        "九三：贲如濡如，永贞吉。",
        "hold",
        "光鲜又滋润的时候，别忘了每天要做的那件。",
        "All is bright and fresh. Keep up the one thing you do every day.",
      ],
      [
        "六四：贲如皤如，白马翰如，匪寇婚媾。",
        "say",
        "骑白马来的不是强盗，问清楚再关门。",
        "The rider on the white horse is no robber. Ask before you shut the gate.",
      ],
      [
        "六五：贲于丘园，束帛戋戋，吝，终吉。",
        "give",
        "礼轻一点没关系，心意到了就成。",
        "A small gift is fine. They'll see you mean it.",
      ],
      [
        "上九：白贲，无咎。",
        "stop",
        "妆卸了，素的那张脸最耐看。",
        "Take off the makeup. The plain face is the one that lasts.",
      ],
    ],
  },
  {
    name: "山地剥",
    en: "Peeling Away",
    picture: [
      "墙皮一块块往下掉，房梁还在。",
      "Plaster is coming off the wall piece by piece. The beams still hold.",
    ],
    judgement: [
      "不利有攸往。",
      "back",
      "这阵子别往外冲，把还在的东西护好。",
      "Don't charge out now. Protect what's still standing.",
    ],
    lines: [
      [
        "初六：剥床以足，蔑贞凶。",
        "care",
        "床脚开始松了，今晚就看一眼。",
        "The legs of the bed are coming loose. Check them tonight.",
      ],
      [
        "六二：剥床以辨，蔑贞凶。",
        "help",
        "床板也松了，一个人扶不住，叫人来。",
        "The frame is loose, too. You can't hold it alone, so call someone.",
      ],
      [
        "六三：剥之，无咎。",
        "back",
        "离开那群一起往下掉的人，没有错。",
        "Leave the crowd that's sliding down. There's nothing wrong with that.",
      ],
      [
        "六四：剥床以肤，凶。",
        "stop",
        "已经疼到身上了，手上的事先停。",
        "It's reached your skin. Stop what you're doing.",
      ],
      [
        "六五：贯鱼，以宫人宠，无不利。",
        "hold",
        "把乱的一件件串起来，像串鱼，就顺了。",
        "String the loose things together one by one, like fish on a line.",
      ],
      [
        "上九：硕果不食，君子得舆，小人剥庐。",
        "hold",
        "树上还剩一个大果子，留着，它是种子。",
        "One big fruit is left on the tree. Keep it: it's next year's seed.",
      ],
    ],
  },
  {
    name: "地雷复",
    en: "Return",
    picture: [
      "冬至那天，白昼开始变长，谁也没听见响声。",
      "On the shortest day the light turns around, and nobody hears a thing.",
    ],
    judgement: [
      "亨。出入无疾，朋来无咎。反复其道，七日来复，利有攸往。",
      "mend",
      "好转从很小的地方开始，护着它，别拔苗。",
      "Recovery begins very small. Shelter it, and don't tug at it.",
    ],
    lines: [
      [
        "初九：不远复，无祗悔，元吉。",
        "mend",
        "才走偏几步就回头，这是最好的回头。",
        "You turned back after a few steps. There's no better time.",
      ],
      [
        "六二：休复，吉。",
        "help",
        "跟着好人往回走，路上还轻松。",
        "Walk back beside someone good. It makes the way easy.",
      ],
      [
        "六三：频复，厉无咎。",
        "mend",
        "反复了几次也算数，再回来就是。",
        "You've slipped a few times. Coming back again still counts.",
      ],
      [
        "六四：中行独复。",
        "back",
        "大家往那边，你一个人往回走，走得对。",
        "Everyone's going that way, and you turn back alone. You're right.",
      ],
      [
        "六五：敦复，无悔。",
        "say",
        "老实承认，老实回来，心里不欠账。",
        "Admit it honestly, come back honestly, and you'll owe nothing.",
      ],
      [
        "上六：迷复，凶，有灾眚。用行师，终有大败，以其国君凶，至于十年不克征。",
        "stop",
        "迷路时别加速，先停下问路。",
        "When you're lost, don't speed up. Stop and ask the way.",
      ],
    ],
  },
];
