import type { CardText } from "./card";

/** From the ace to the king. */
export const wands: readonly CardText[] = [
  {
    image: ["一根木杖冒出新叶。", "A single staff puts out new leaves."],
    upright: [
      "灵感、起势、热情",
      "a spark, a first push, enthusiasm",
      "念头热的时候就动手，哪怕只做十分钟。火种不怕小，怕晾着。",
      "Act while the idea is warm, even for ten minutes. A spark may be small, but it mustn't be left out in the cold.",
      "begin drive",
    ],
    reversed: [
      "点不着的火、三分钟热度、拖延",
      "a damp spark, short-lived zeal, delay",
      "火没起来，是柴太湿。先睡够，先减掉一件事，再点一次。",
      "The fire won't catch because the wood is damp. Sleep enough, drop one task, then light it again.",
      "wait doubt",
    ],
  },
  {
    image: ["两根杖之间，正好看得见远处。", "Between two staffs lies a clear view of the distance."],
    upright: [
      "规划、眼界、选路",
      "planning, vision, a choice of roads",
      "世界比脚下这块大。先选好往哪边看，再去买票。",
      "The world is larger than the ground you stand on. Choose where to look, then buy the ticket.",
      "choose begin",
    ],
    reversed: [
      "不敢出门、计划空转、怕未知",
      "staying in, endless planning, fear of the unknown",
      "地图画得再细，也替不了出门。把计划砍到只剩第一步。",
      "The finest map can't replace the walk. Cut the plan down to its first step.",
      "wait worry",
    ],
  },
  {
    image: [
      "三根杖立在岸边，船已经出去了。",
      "Three staffs stand on the shore, and the ships are already out.",
    ],
    upright: [
      "扩展、等回音、远方的机会",
      "expansion, awaited news, chances far away",
      "你派出去的船正在回来的路上。趁这几天，把码头清干净。",
      "The ships you sent are on their way back. Use these days to clear the pier.",
      "drive hope",
    ],
    reversed: [
      "进展慢、合作落空、期待太满",
      "slow progress, a lost partner, high hopes",
      "船晚了，不等于沉了。先问一声，再改计划。",
      "A late ship isn't a sunken one. Ask first, then change the plan.",
      "wait lack",
    ],
  },
  {
    image: ["四根杖搭成门，门上挂着花。", "Four staffs make a gate hung with flowers."],
    upright: [
      "落脚、庆贺、归属",
      "a home, celebration, belonging",
      "有一处地方、一群人，能让你松下肩膀。去那里坐一坐，把好事说出来。",
      "There is a place where your shoulders drop. Go and sit there for a while, and tell them the good news.",
      "joy steady",
    ],
    reversed: [
      "家里不宁、不合群、推迟的喜事",
      "unrest at home, not fitting in, a postponed feast",
      "门还没搭稳，就急着请客。先把自己人安顿好。",
      "The guests are invited before the gate stands firm. Settle your own people first.",
      "strife wait",
    ],
  },
  {
    image: ["五根杖撞在一起，谁也没真想伤人。", "Five staffs clash, though nobody means to wound."],
    upright: [
      "竞争、各说各话、磨合",
      "competition, cross talk, rough edges",
      "吵得热闹，是因为大家都在乎。定一条规矩，再让一个人先说。",
      "It is loud because everybody cares. Agree on one rule, then let one person speak first.",
      "strife order",
    ],
    reversed: [
      "回避冲突、内耗、讲和",
      "avoided conflict, inner friction, truce",
      "火药味散了一半，另一半在你心里。挑最小的一件，先讲和。",
      "Half the smoke has cleared, and the other half is inside you. Make peace over the smallest thing first.",
      "heal strife",
    ],
  },
  {
    image: ["一根杖戴着花环，走在五根前面。", "One staff wears a wreath and leads the other five."],
    upright: [
      "得胜、被看见、好消息",
      "victory, recognition, good news",
      "成绩站得住，就大方接下掌声，也点名谢谢抬你的人。",
      "The result will stand, so take the applause, and name those who carried you.",
      "joy drive",
    ],
    reversed: [
      "没人喝彩、虚荣、掉队",
      "missing applause, vanity, falling behind",
      "没有人鼓掌的时候，事情的好坏并没有变。先问自己满不满意。",
      "Without applause the work is neither better nor worse. Ask first whether you are satisfied.",
      "doubt lack",
    ],
  },
  {
    image: ["一根杖在高处，挡住底下六根。", "One staff on high ground holds off six below."],
    upright: [
      "守住立场、顶住压力、胆气",
      "a firm stand, pressure, nerve",
      "你站的位置好，才会有人来推。脚下不让，语气可以让。",
      "They push because you stand in a good place. Yield in your tone and not with your feet.",
      "order strife",
    ],
    reversed: [
      "招架不住、退让、疑心",
      "too many fronts, giving way, suspicion",
      "六处同时起火，你只有一桶水。选一处救，其余的请人帮忙。",
      "Six fires at once, and you have one bucket. Save one place and call for help with the others.",
      "load worry",
    ],
  },
  {
    image: ["八根杖一齐飞过天空。", "Eight staffs fly across the sky together."],
    upright: [
      "加速、消息、说走就走",
      "speed, messages, a sudden departure",
      "停了很久的事忽然一起动。话说短，决定做快，电话放在身边。",
      "Long-stalled things move all at once. Speak briefly, decide quickly, and keep the phone at hand.",
      "drive offer",
    ],
    reversed: [
      "误会、忙中出错、迟到的消息",
      "crossed wires, hasty mistakes, late news",
      "发出去之前再读一遍。这几天出的错，多半错在快了五分钟。",
      "Read it once more before you send it. Most mistakes these days come five minutes too early.",
      "wait excess",
    ],
  },
  {
    image: ["八根杖围成墙，第九根握在手里。", "Eight staffs form a wall, and the ninth stays in the hand."],
    upright: [
      "坚守、带伤的警觉、最后一段",
      "persistence, wary wounds, the last stretch",
      "你累，也挺住了。再守一小段，但今晚让别人替你站一班岗。",
      "You are tired, and you have held out. Hold a little longer, but let somebody else stand guard tonight.",
      "steady load",
    ],
    reversed: [
      "防备太重、精疲力尽、硬撑",
      "heavy defenses, exhaustion, stubbornness",
      "敌人早走了，你还端着。把杖放下，看看手上的茧。",
      "The enemy left long ago, and your arms are still raised. Put down the staff and look at your hands.",
      "load hold",
    ],
  },
  {
    image: ["十根杖抱在一个人怀里，挡住了路。", "Ten staffs in one pair of arms hide the road."],
    upright: [
      "负担、责任太多、快到了",
      "a burden, too many duties, nearly there",
      "每一根都是你答应过的，可没人说要一次背完。今天还回去两根。",
      "You agreed to each of them, but nobody said to carry them all at once. Give two back today.",
      "load choose",
    ],
    reversed: [
      "卸担、学会说不、压到极限",
      "setting it down, learning to say no, strain",
      "肩膀已经替你做了决定。把不该你扛的，放回它主人门口。",
      "Your shoulders have decided for you. Leave what isn't yours at its owner's door.",
      "heal load",
    ],
  },
  {
    image: ["侍从盯着杖头的新芽，眼睛发亮。", "The Page studies the new bud on his staff with shining eyes."],
    upright: [
      "好奇、好消息、新手的胆子",
      "curiosity, good tidings, a beginner's courage",
      "不懂也敢举手，这就是你现在最大的本钱。",
      "You dare to raise your hand without knowing the answer, and that is your best asset now.",
      "begin speak",
    ],
    reversed: [
      "三天热度、闹脾气、空想",
      "fickleness, sulking, daydreams",
      "主意一天换三个，哪个都没见过第二天。挑一个，养一星期。",
      "Three ideas a day, and none lives to see the next. Pick one and feed it for a week.",
      "doubt excess",
    ],
  },
  {
    image: ["骑士的马前蹄离地，已经等不及了。", "The Knight's horse has its front hooves in the air."],
    upright: [
      "冲劲、冒险、说干就干",
      "drive, adventure, action",
      "趁这股劲把最难的一段跑完，只是起跑前看一眼脚下。",
      "Use this energy for the hardest stretch, but glance at the ground before you start.",
      "drive begin",
    ],
    reversed: [
      "鲁莽、虎头蛇尾、火气",
      "rashness, unfinished business, temper",
      "马跑得比主意快。勒一下缰绳，先把昨天那件事收尾。",
      "The horse runs faster than the plan. Draw the reins and finish yesterday's business first.",
      "excess strife",
    ],
  },
  {
    image: ["王后坐得舒展，谁来都不怯。", "The Queen sits at ease and fears no visitor."],
    upright: [
      "自信、热心、感染力",
      "confidence, warmth, magnetism",
      "你把自己站稳了，别人就会围过来。开口邀请，别等人猜。",
      "When you stand firmly, people gather around you. Invite them aloud and don't wait to be guessed.",
      "nurture drive",
    ],
    reversed: [
      "嫉妒、逞能、累了的热心",
      "jealousy, showing off, tired warmth",
      "你照亮了所有人，却忘了自己也要添柴。这周少答应一场局。",
      "You gave light to everybody and forgot that your own fire needs wood. Accept one invitation less this week.",
      "load doubt",
    ],
  },
  {
    image: [
      "国王拿杖指了指远处，众人便动身。",
      "The King points his staff at the horizon, and people set out.",
    ],
    upright: [
      "远见、带头、敢担当",
      "vision, leadership, daring",
      "说清楚要去哪里，再让别人用自己的办法走过去。",
      "Say where you are going, then let others walk there in their own way.",
      "order drive",
    ],
    reversed: [
      "霸道、急躁、说大话",
      "a heavy hand, impatience, big promises",
      "嗓门大，不等于方向对。先兑现一句小话。",
      "A loud voice doesn't make the direction right. Keep one small promise first.",
      "excess order",
    ],
  },
];
