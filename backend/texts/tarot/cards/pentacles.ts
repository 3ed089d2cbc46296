import type { CardText } from "./card";

/** From the ace to the king. */
export const pentacles: readonly CardText[] = [
  {
    image: ["一枚星币落进掌心，沉甸甸的。", "A coin drops into the palm, and it has weight."],
    upright: [
      "实在的机会、第一桶金、落地",
      "a solid chance, first earnings, firm ground",
      "机会不大，但摸得着。接住它，第二天就去办手续。",
      "The chance isn't large, but it is real. Catch it, and see to the paperwork tomorrow.",
      "begin steady",
    ],
    reversed: [
      "错过、准备不足、漏财",
      "a missed chance, poor preparation, a leak",
      "星币从指缝里滑走，是手里东西太多。先放下一样。",
      "The coin slips away because your hands are too full. Put one thing down first.",
      "lack wait",
    ],
  },
  {
    image: [
      "两枚星币绕着手转，海上的船也在晃。",
      "Two coins circle in the hands while ships rock on the sea.",
    ],
    upright: [
      "兼顾、周转、灵活",
      "juggling, give and take, agility",
      "两头都不能停，就让它们轮流停。日程上留一格空白。",
      "Neither can stop for good, so let them take turns. Leave one square of the calendar blank.",
      "choose skill",
    ],
    reversed: [
      "顾此失彼、忙乱、对不上的账",
      "a dropped ball, a muddle, numbers that don't add up",
      "已经掉了一个，先别捡。把还在手里的接稳。",
      "One has fallen already, so leave it there. Keep hold of those still in the air.",
      "load excess",
    ],
  },
  {
    image: [
      "三枚星币嵌在拱门上，三个人看一张图纸。",
      "Three coins set in an arch, and three people over one plan.",
    ],
    upright: [
      "协作、手艺、被认可的活",
      "teamwork, craft, work that is noticed",
      "把图纸给别人看一眼。好活是几双手一起做出来的。",
      "Show somebody the plan. Good work is made by more than one pair of hands.",
      "skill guide",
    ],
    reversed: [
      "各做各的、敷衍、没人听",
      "working apart, sloppiness, deaf ears",
      "图纸有三份，所以拱门对不上。今天先坐下来碰一碰。",
      "There are three different plans, so the arch won't meet. Sit down together today.",
      "strife skill",
    ],
  },
  {
    image: [
      "头上一枚，怀里一枚，脚下踩着两枚。",
      "One coin on the head, one in the arms, two under the feet.",
    ],
    upright: [
      "守成、节省、抓得紧",
      "keeping, thrift, a tight grip",
      "守得住是本事，只是抱着星币的手，没法跟人握。",
      "Keeping what you have is a skill, but hands full of coins can't shake another's.",
      "hold steady",
      0,
    ],
    reversed: [
      "松手、舍得、花在值得处",
      "an open hand, generosity, money well spent",
      "钱要流动才叫钱。花在一个你会记得十年的地方。",
      "Money lives by moving. Spend it where you will remember it in ten years.",
      "choose offer",
    ],
  },
  {
    image: ["窗里亮着灯，窗外有人走在雪地里。", "A lit window, and people passing by in the snow."],
    upright: [
      "匮乏、受冷、像被关在门外",
      "hardship, cold, a closed door",
      "难的时候，人只看脚下。抬抬头，那扇亮着的门可以敲。",
      "In hard times people look only at their feet. Raise your head: you may knock at the lighted door.",
      "lack guide",
    ],
    reversed: [
      "熬过难关、有人帮、慢慢回暖",
      "coming through, help, slow warmth",
      "雪停了。受过的人情记下来，以后拿去帮别人。",
      "The snow has stopped. Remember the kindness you were shown, and pass it on someday.",
      "heal hope",
    ],
  },
  {
    image: [
      "一手提着秤，一手把星币放进别人掌心。",
      "One hand holds the scales, and the other lays coins in an open palm.",
    ],
    upright: [
      "给予、公平往来、贵人",
      "giving, fair exchange, a benefactor",
      "该帮的帮，该收的收，两只手才一样有力气。",
      "Give where you should and take where you may, and both hands stay equally strong.",
      "fair offer",
      1,
    ],
    reversed: [
      "附带条件、亏欠、一头给",
      "strings attached, debt, one-sided giving",
      "不要钱的东西往往最贵。接之前，先问清楚要还什么。",
      "What costs nothing is often the dearest. Before you take it, ask what is expected in return.",
      "fair bound",
      -1,
    ],
  },
  {
    image: ["锄头靠在一边，藤上挂着七枚星币。", "The hoe leans aside, and seven coins hang on the vine."],
    upright: [
      "耐心、评估、等收成",
      "patience, assessment, a harvest to come",
      "该浇的都浇了。现在的活，是忍住不去拔它看根。",
      "All that needed water has had it. The work now is not to pull it up to look at the roots.",
      "wait steady",
      1,
    ],
    reversed: [
      "白忙、急着收、投错地方",
      "wasted effort, hurry, the wrong field",
      "一棵不结果的藤，浇得再勤也是叶子。换一块地试试。",
      "A vine that bears nothing gives only leaves, however much you water it. Try another field.",
      "doubt choose",
    ],
  },
  {
    image: ["一锤一锤，第八枚比第一枚亮。", "Stroke by stroke, the eighth coin outshines the first."],
    upright: [
      "用心做事、练习、手艺长进",
      "diligence, practice, growing skill",
      "没有捷径，也不需要。今天这一枚比昨天好一点就行。",
      "There is no shortcut, and you don't need one. Let today's coin be a little better than yesterday's.",
      "skill steady",
    ],
    reversed: [
      "敷衍、重复劳动、过分求全",
      "cut corners, drudgery, perfectionism",
      "同一枚敲了三天，不是它不好，是你不肯放手。",
      "Three days on the same coin: it isn't bad, you just won't let it go.",
      "excess doubt",
    ],
  },
  {
    image: [
      "葡萄熟了，一个人走在园子里也从容。",
      "The grapes are ripe, and one walks the garden alone and at ease.",
    ],
    upright: [
      "自足、成果、享受自己的日子",
      "self-reliance, results, a life of your own",
      "这是你一点点挣来的。不必解释，坐下来吃一颗。",
      "You earned this bit by bit. Explain nothing, sit down, and eat a grape.",
      "nurture whole",
    ],
    reversed: [
      "硬撑体面、依赖、花得太快",
      "kept-up appearances, dependence, fast spending",
      "园子若是借来的，花开得再好也睡不踏实。",
      "In a borrowed garden nobody sleeps soundly, however well it blooms.",
      "hold lack",
    ],
  },
  {
    image: ["三代人和两条狗，都在同一道拱门下。", "Three generations and two dogs under one arch."],
    upright: [
      "家业、长久、根基",
      "legacy, permanence, firm roots",
      "想远一点。这件事十年后还在不在，是现在最好的尺子。",
      "Think further ahead. Whether it will still be there in ten years is the best measure now.",
      "whole steady",
    ],
    reversed: [
      "为钱争执、根基动摇、只顾眼前",
      "quarrels over money, shaky ground, short sight",
      "屋子大了，坐在一起的时候却少。先谈人，再谈钱。",
      "The house has grown, and you sit together less. Talk about people first and money second.",
      "strife hold",
    ],
  },
  {
    image: ["侍从把星币举到光里，看得出神。", "The Page holds a coin to the light and forgets the time."],
    upright: [
      "踏实学习、小机会、肯下功夫",
      "steady learning, a small chance, willing hands",
      "从最小的一份做起。别人看的，是你交得准不准时。",
      "Begin with the smallest piece. What people notice is whether it comes on time.",
      "steady begin",
    ],
    reversed: [
      "心不在焉、半途而废、眼高手低",
      "distraction, giving up halfway, aims above effort",
      "书翻开了，人在别处。把目标改成今天二十分钟。",
      "The book is open, and the reader is elsewhere. Change the goal to twenty minutes today.",
      "doubt wait",
    ],
  },
  {
    image: ["马站着不动，骑士在数还剩几里地。", "The horse stands still while the Knight counts the miles."],
    upright: [
      "可靠、按部就班、耐力",
      "reliability, method, stamina",
      "慢，但是每天都到。这种走法，没有人拦得住。",
      "Slow, but there every day. Nobody can stop a walker like that.",
      "steady order",
    ],
    reversed: [
      "死板、停滞、没了滋味",
      "dullness, stagnation, joyless work",
      "不是你懒，是路走得太熟。换一条路回家试试。",
      "You aren't lazy; you know the road too well. Try another way home.",
      "pause wait",
      -1,
    ],
  },
  {
    image: ["王后抱着星币，像抱一只暖炉。", "The Queen holds her coin like a warm stove."],
    upright: [
      "务实的体贴、会过日子、丰足",
      "practical care, good housekeeping, plenty",
      "让人安心的，往往是一碗热汤和一句“我来”。",
      "What comforts people is often a bowl of soup and the words “Let me.”",
      "nurture steady",
    ],
    reversed: [
      "操劳、忽略自己、算着给的爱",
      "overwork, self-neglect, love kept in a ledger",
      "家里样样齐，就缺你自己的那把椅子。",
      "The house has everything but a chair of your own.",
      "load lack",
    ],
  },
  {
    image: [
      "国王脚边爬满葡萄藤，他不急着摘。",
      "Vines grow around the King's feet, and he is in no hurry to pick.",
    ],
    upright: [
      "富足、稳健、说话算数",
      "wealth, solidity, a word that counts",
      "做大事的人，先把小账管好。你的信用就是本钱。",
      "Whoever does great things keeps small accounts well. Your good name is your capital.",
      "order whole",
    ],
    reversed: [
      "贪多、守财、拿钱压人",
      "greed, miserliness, money as a weapon",
      "什么都有价钱的时候，就没人跟你讲真话了。",
      "When everything has a price, nobody tells you the truth anymore.",
      "hold excess",
    ],
  },
];
