/*
 * Holds the wording for the first eight I Ching hexagrams in the traditional sequence, as plain
 * data with no logic of its own. Each entry pairs the classical Chinese with a one-word advice tag
 * and a modern reading in Chinese and English. Entries carry no hexagram number, so a text can be
 * tied to its hexagram only by its place in the array or by its name. The import is type-only and
 * disappears when compiled, so loading this module runs nothing from "./verse"; the type serves to
 * check the shape of the entries.
 */
import type { HexagramText } from "./verse";

/**
 * Index 0 is hexagram 1, so number = index + 1; inserting, removing or sorting entries shifts
 * this. A judgement or line is a tuple: classical text, tag, Chinese reading, English reading.
 * Lines run from the bottom up, 初, 二, 三, 四, 五, 上, so lines[0] is the lowest. 乾为天 and 坤为地 have a
 * seventh item, 用九 and 用六, for the case where all six lines change; code that assumes six items
 * would drop it or run past the others. In 水雷屯, 初九 六二 六三 gives thunder below and 六四 九五 上六 gives
 * water above, matching the name's upper-then-lower order.
 */
export const from01: readonly HexagramText[] = [
  {
    name: "乾为天",
    en: "Heaven",
    picture: ["六匹好马都上了套，缰绳在你手里。", "Six good horses are harnessed, and you hold the reins."],
    judgement: [
      "元亨利贞。",
      "go",
      "力气够了，别同时往六个方向使。",
      "You have the strength. Don't spend it in six directions at once.",
    ],
    lines: [
      ["初九：潜龙勿用。", "wait", "本事在长，先不急着亮出来。", "The skill is growing. Don't show it yet."],
      [
        "九二：见龙在田，利见大人。",
        "help",
        "有人看得见你了，去见那个说话有分量的人。",
        "You've been noticed. Go and meet the person whose word counts.",
      ],
      [
        "九三：君子终日乾乾，夕惕若厉，无咎。",
        "care",
        "白天尽力做，晚上把漏掉的查一遍。",
        "Work hard by day, and check for gaps at night.",
      ],
      [
        "九四：或跃在渊，无咎。",
        "go",
        "到了跳一下试试的时候，落回原地也不丢什么。",
        "Time for a trial jump. Landing where you started costs nothing.",
      ],
      [
        "九五：飞龙在天，利见大人。",
        "go",
        "位置和本事都对上了，放手去做。",
        "The place and the skill match. Go all the way.",
      ],
      [
        "上九：亢龙有悔。",
        "stop",
        "再往上就没有空气了，见好先停。",
        "There's no air any higher. Stop while it's good.",
      ],
      [
        "用九：见群龙无首，吉。",
        "give",
        "个个都强的时候，谁也不必当头。",
        "When everyone is strong, nobody has to lead.",
      ],
    ],
  },
  {
    name: "坤为地",
    en: "Earth",
    picture: [
      "一大片田，谁来种都肯长，只是不催。",
      "A wide field grows whatever is planted, at its own pace.",
    ],
    judgement: [
      "元亨，利牝马之贞。君子有攸往，先迷后得主，利。西南得朋，东北丧朋。安贞吉。",
      "hold",
      "跟着对的人走，比抢在前面稳当。",
      "Following the right person will serve you better than racing ahead.",
    ],
    lines: [
      [
        "初六：履霜，坚冰至。",
        "care",
        "脚下已经有霜，厚冰就在后头，现在处理最省力。",
        "There's frost underfoot and ice on the way. It's easiest to deal with now.",
      ],
      [
        "六二：直方大，不习，无不利。",
        "hold",
        "照直做就好，不用另学花样。",
        "Do it the straight way. No tricks needed.",
      ],
      [
        "六三：含章可贞，或从王事，无成有终。",
        "give",
        "功劳先不争，把事情做到底。",
        "Leave the credit for later, and see the job through.",
      ],
      [
        "六四：括囊，无咎无誉。",
        "wait",
        "口袋扎紧，这阵子少说一句是一句。",
        "Tie up the bag. For now, the less said the better.",
      ],
      [
        "六五：黄裳，元吉。",
        "hold",
        "本事穿在里面，别人反而放心靠近。",
        "Wear your talent on the inside, and people will come closer.",
      ],
      [
        "上六：龙战于野，其血玄黄。",
        "back",
        "两边都不肯让，打下去谁都带伤。",
        "Neither side gives way. Go on fighting, and both get hurt.",
      ],
      [
        "用六：利永贞。",
        "hold",
        "贵在长久，今天这样，明天也这样。",
        "What counts is lasting: the same tomorrow as today.",
      ],
    ],
  },
  {
    name: "水雷屯",
    en: "Sprouting",
    picture: [
      "芽顶着还没化的冻土，弯着腰往上长。",
      "A shoot pushes against frozen ground, bent but growing.",
    ],
    judgement: [
      "元亨利贞。勿用有攸往，利建侯。",
      "help",
      "开头乱是正常的，先找一两个帮手，再谈走远。",
      "Beginnings are messy. Find a helper or two before you plan the long road.",
    ],
    lines: [
      [
        "初九：磐桓，利居贞，利建侯。",
        "wait",
        "绕着石头打转不算浪费，先站稳。",
        "Circling the rock isn't wasted time. Get your footing.",
      ],
      [
        "六二：屯如邅如，乘马班如。匪寇婚媾，女子贞不字，十年乃字。",
        "wait",
        "来的人没有恶意，只是时候还早，可以不答应。",
        "They mean well, but it's early. You're free not to say yes.",
      ],
      [
        "六三：即鹿无虞，惟入于林中，君子几不如舍，往吝。",
        "back",
        "没有向导就追鹿进林子，不如现在回头。",
        "Chasing a deer into the woods without a guide? Turn back now.",
      ],
      [
        "六四：乘马班如，求婚媾，往吉，无不利。",
        "help",
        "自己走不动，就大方去请人同行。",
        "You can't get there alone, so go and ask for company.",
      ],
      [
        "九五：屯其膏，小贞吉，大贞凶。",
        "care",
        "手里的油不多，先点小灯，别办大宴。",
        "There's only a little oil. Light a small lamp, not a banquet hall.",
      ],
      [
        "上六：乘马班如，泣血涟如。",
        "mend",
        "哭过就下马，这条路走不通，换一条。",
        "Have your cry, get off the horse, and try another road.",
      ],
    ],
  },
  {
    name: "山水蒙",
    en: "The Beginner",
    picture: [
      "山脚刚冒出一股泉水，还不知道往哪边流。",
      "A spring has just broken out at the foot of a hill and doesn't know which way to run.",
    ],
    judgement: [
      "亨。匪我求童蒙，童蒙求我。初筮告，再三渎，渎则不告。利贞。",
      "help",
      "承认不懂，问对一个人，然后真的照做。",
      "Admit what you don't know, ask one good person, and then do what they say.",
    ],
    lines: [
      [
        "初六：发蒙，利用刑人，用说桎梏，以往吝。",
        "hold",
        "刚开始要有规矩，立住了再松开。",
        "Start with firm rules. Loosen them once they hold.",
      ],
      [
        "九二：包蒙吉，纳妇吉，子克家。",
        "give",
        "容得下别人的笨，事情就交得出去。",
        "Be patient with slow learners, and you can hand things over.",
      ],
      [
        "六三：勿用取女，见金夫，不有躬，无攸利。",
        "care",
        "见了亮闪闪的就丢了自己，这笔不划算。",
        "Losing yourself over something shiny is a poor trade.",
      ],
      [
        "六四：困蒙，吝。",
        "help",
        "困在自己的想法里，最缺一个能问的人。",
        "You're stuck inside your own head. What's missing is someone to ask.",
      ],
      [
        "六五：童蒙，吉。",
        "say",
        "像孩子一样直接问，没人会笑你。",
        "Ask as plainly as a child would. Nobody will laugh.",
      ],
      [
        "上九：击蒙，不利为寇，利御寇。",
        "stop",
        "敲醒人可以，下手重了就成了仇。",
        "You can shake someone awake. Shake too hard, and you've made an enemy.",
      ],
    ],
  },
  {
    name: "水天需",
    en: "Waiting",
    picture: [
      "云已经堆满天，雨还没落，先把饭吃好。",
      "The sky is full of clouds and no rain has fallen yet. Have a good meal meanwhile.",
    ],
    judgement: [
      "有孚，光亨，贞吉，利涉大川。",
      "wait",
      "等的时候照常过日子，雨不会因为着急早到。",
      "Live your normal life while you wait. Worry won't bring the rain sooner.",
    ],
    lines: [
      [
        "初九：需于郊，利用恒，无咎。",
        "hold",
        "离事情还远，照平常的节奏过。",
        "It's still far off. Keep your usual rhythm.",
      ],
      [
        "九二：需于沙，小有言，终吉。",
        "wait",
        "有人说闲话，听听就算，站在沙地上别动。",
        "There'll be some talk. Let it pass, and stay where you are.",
      ],
      [
        "九三：需于泥，致寇至。",
        "care",
        "走到泥里等，麻烦自己会找来。",
        "If you wait in the mud, trouble will find you there.",
      ],
      [
        "六四：需于血，出自穴。",
        "back",
        "已经伤到了，先出来，再讲道理。",
        "It's hurting already. Get out first, argue later.",
      ],
      [
        "九五：需于酒食，贞吉。",
        "hold",
        "该准备的都备好了，坐下来吃饭。",
        "Everything is ready. Sit down and eat.",
      ],
      [
        "上六：入于穴，有不速之客三人来，敬之终吉。",
        "help",
        "没请的客人来了，好好招待，里头有转机。",
        "Uninvited guests arrive. Treat them well: one of them brings the answer.",
      ],
    ],
  },
  {
    name: "天水讼",
    en: "Dispute",
    picture: [
      "天往上走，水往下流，两个人背对背各说各的理。",
      "The sky rises and the water sinks: two people argue back to back.",
    ],
    judgement: [
      "有孚窒惕，中吉，终凶。利见大人，不利涉大川。",
      "stop",
      "占着理也别争到最后一句，找个中间人。",
      "Even if you're right, don't fight for the last word. Find someone in between.",
    ],
    lines: [
      [
        "初六：不永所事，小有言，终吉。",
        "stop",
        "吵两句就收，拖长了才伤人。",
        "End it after a few words. It's the length that hurts.",
      ],
      [
        "九二：不克讼，归而逋，其邑人三百户，无眚。",
        "back",
        "赢不了的架先回家，家里人也跟着太平。",
        "You can't win this one. Go home, and everyone there can rest, too.",
      ],
      [
        "六三：食旧德，贞厉，终吉。或从王事，无成。",
        "hold",
        "靠老本也能过，先别添新战场。",
        "What you already have will carry you. Open no new front.",
      ],
      [
        "九四：不克讼，复即命，渝，安贞吉。",
        "mend",
        "回头认个账，心里反而踏实。",
        "Go back and accept the facts. You'll feel steadier for it.",
      ],
      [
        "九五：讼，元吉。",
        "say",
        "把话说到公道人面前，会有个说法。",
        "Put it before somebody fair, and you'll get a fair answer.",
      ],
      [
        "上九：或锡之鞶带，终朝三褫之。",
        "stop",
        "争来的东西，一天里会被人要回去三次。",
        "What you win by fighting will be taken back three times before noon.",
      ],
    ],
  },
  {
    name: "地水师",
    en: "The Army",
    picture: [
      "水藏在地下，一队人安静地跟着一个老练的领头。",
      "Water lies hidden underground, and a column of people follows one seasoned guide.",
    ],
    judgement: [
      "贞，丈人吉，无咎。",
      "hold",
      "人多的事，先定规矩和领头的，再动身。",
      "With many people involved, settle the rules and who leads before anyone moves.",
    ],
    lines: [
      [
        "初六：师出以律，否臧凶。",
        "hold",
        "出门前把规矩讲清，乱着走一定散。",
        "Agree on the rules before you set out. Without them, it falls apart.",
      ],
      [
        "九二：在师中，吉，无咎，王三锡命。",
        "go",
        "站在人群中间带头，上面的人会信你。",
        "Lead from the middle, and those above will trust you.",
      ],
      [
        "六三：师或舆尸，凶。",
        "back",
        "几个人抢着指挥，这车会翻，先撤。",
        "Too many are giving orders. Pull out before the cart tips.",
      ],
      ["六四：师左次，无咎。", "back", "退一步扎营，不算输。", "Camping one step back isn't losing."],
      [
        "六五：田有禽，利执言，无咎。长子帅师，弟子舆尸，贞凶。",
        "say",
        "理由要说在明处，事情交给做过的人。",
        "State your reason openly, and give the job to someone who has done it before.",
      ],
      [
        "上六：大君有命，开国承家，小人勿用。",
        "care",
        "分功劳的时候，看清谁能担事。",
        "When it's time to share the rewards, look at who can carry weight.",
      ],
    ],
  },
  {
    name: "水地比",
    en: "Closeness",
    picture: [
      "雨水贴着地面流，渗进每一道缝。",
      "Rainwater runs close to the ground and sinks into every crack.",
    ],
    judgement: [
      "吉。原筮，元永贞，无咎。不宁方来，后夫凶。",
      "help",
      "想靠近谁，趁早，带着真心去。",
      "If you want to be close to someone, go early and mean it.",
    ],
    lines: [
      [
        "初六：有孚比之，无咎。有孚盈缶，终来有它，吉。",
        "say",
        "真心像满满一罐水，不用漂亮罐子。",
        "Sincerity is a full jug of water. The jug doesn't have to be pretty.",
      ],
      [
        "六二：比之自内，贞吉。",
        "say",
        "从心里愿意的亲近，才不累。",
        "Closeness that comes from inside won't wear you out.",
      ],
      [
        "六三：比之匪人。",
        "back",
        "身边这几位不合适，别因为怕孤单就凑过去。",
        "These aren't your people. Don't join them just because you're lonely.",
      ],
      [
        "六四：外比之，贞吉。",
        "help",
        "往外走一步，靠近比你稳的人。",
        "Take a step outward, toward somebody steadier than you.",
      ],
      [
        "九五：显比，王用三驱，失前禽，邑人不诫，吉。",
        "give",
        "网开一面，想走的让他走，留下的才是你的。",
        "Leave one side of the net open. Whoever stays is really yours.",
      ],
      [
        "上六：比之无首，凶。",
        "care",
        "没有开头的亲近走不远，先问清为什么在一起。",
        "Closeness without a beginning won't last. Ask what brought you together.",
      ],
    ],
  },
];
