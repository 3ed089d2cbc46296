/*
 * Holds sentence templates for how a month meets a chart, as data without logic. Each entry is a
 * Chinese and English pair sharing one image, so edit both halves together. dayMeetings is keyed
 * by the kind of tie, and its Record type makes the compiler demand a list for every DayTie;
 * otherMeetings is keyed by pillar, then by easy or rough. Lists differ in length (friction has 11
 * entries, clash 10, the other pillars 8), so a picker must use the list's own length. Only
 * dayMeetings uses {own}, and English writes possession as "the soup of {own}", which keeps the
 * inserted phrase whole.
 */
import type { DayTie } from "#/backend/chart/ties";
import type { Pair } from "#/backend/texts/choose";

// How the month's branch meets the chart. {month} is the month, such as 申月 or "the Monkey month", {own} one's
// day, such as 你的寅日 or "your Tiger day"; {Month} and {Own} begin a sentence.

export const dayMeetings: Record<DayTie, readonly Pair[]> = {
  clash: [
    [
      "{month}坐在{own}对面，像跷跷板，那头一动，你这头也坐不住。",
      "{Month} sits across from {own} like the other end of a seesaw: when it moves, so do you.",
    ],
    [
      "{month}和{own}面对面，说好的日子容易改，改完常常更合适。",
      "{Month} faces {own}, so dates may shift, often to a better one.",
    ],
    [
      "{month}正冲着{own}，家里的桌椅，你大概都想挪一遍。",
      "{Month} stands right opposite {own}; you may feel like moving all the furniture.",
    ],
    [
      "对面来了{month}，{own}等不及计划，先出了门。",
      "With {month} coming the other way, {own} is out the door before the plan is.",
    ],
    [
      "{month}朝着{own}直直走来，侧一侧身，肩膀就碰不着。",
      "{Month} walks straight toward {own}; turn a little sideways, and nobody gets bumped.",
    ],
    [
      "{month}隔着桌子看着{own}，早想换掉的东西，趁这股劲换。",
      "{Month} looks at {own} across the table: if there's something you've wanted to change, here's the push.",
    ],
    [
      "{month}和{own}隔着一张网打球，球老往你没站的那头去。",
      "{Month} and {own} are on two sides of a net, and the ball keeps landing where you aren't.",
    ],
    [
      "{month}要开窗，{own}要关窗，开一半，两边都有风。",
      "{Month} wants the window open and {own} wants it shut; halfway gives both of you some air.",
    ],
    [
      "{own}往东，{month}往西，在半路换个眼神，各走各的。",
      "{Own} is going one way and {month} the other; nod as you pass.",
    ],
    [
      "{month}把{own}的棋盘转了半圈，从对面看，路多出来一条。",
      "{Month} turns the board around on {own}, and from the other side there's one more move.",
    ],
  ],
  combination: [
    [
      "{month}和{own}是一对，商量什么都容易谈拢。",
      "{Month} and {own} are a pair, and talking things over goes easier.",
    ],
    [
      "{month}伸出胳膊，{own}挽了上去，走哪儿都有个伴。",
      "{Month} takes {own} by the arm, and wherever you go there's company.",
    ],
    [
      "{own}等的就是{month}，两片拼图，咔哒一声。",
      "{Own} has been waiting for {month}: two pieces of a puzzle, one click.",
    ],
    [
      "{month}和{own}合得来，要是有谁还没和好，你先开口。",
      "{Month} gets along with {own}; if there's someone to make up with, go first.",
    ],
    [
      "{month}一来，{own}就有了搭档，两个人的活别一个人做。",
      "When {month} comes, {own} has a partner, so don't do a two-person job alone.",
    ],
    [
      "{month}和{own}像茶叶和热水，等一等，味道就出来。",
      "{Month} and {own} are tea and hot water: give it a few minutes.",
    ],
    [
      "{month}把手套的另一只给{own}送来了，这下两只手都暖。",
      "{Month} turns up with the other glove of {own}, and now both hands are warm.",
    ],
    [
      "{own}哼个调，{month}就知道是哪首，事情不用说两遍。",
      "{Own} hums three notes and {month} knows the song, so you won't have to say things twice.",
    ],
    ["{month}和{own}共一把伞，步子自己就齐了。", "{Month} and {own} share an umbrella, and fall into step."],
    [
      "{month}是{own}找了很久的那颗纽扣，颜色都对。",
      "{Month} is the button that {own} had been missing, and even the color's right.",
    ],
  ],
  harmony: [
    [
      "{month}和{own}同路，走着走着，多了几个伴。",
      "{Month} is headed the same way as {own}, and others fall in along the road.",
    ],
    [
      "{month}站在{own}这边，举手的时候，不会只有你一个。",
      "{Month} takes the side of {own}; when hands go up, yours won't be the only one.",
    ],
    [
      "{month}替{own}扶着梯子，最高那一格，这回够得着。",
      "{Month} holds the ladder for {own}: you can reach the top shelf.",
    ],
    [
      "{own}碰上{month}，像在外地听见了乡音。",
      "For {own}, {month} is like hearing your hometown accent in a strange city.",
    ],
    [
      "{month}跟着{own}合唱，你不用唱得很大声。",
      "{Month} sings along with {own}, so you don't have to sing loud.",
    ],
    [
      "{month}给{own}占了座，晚到几分钟也有地方坐。",
      "{Month} has saved {own} a seat; you can even be a little late.",
    ],
    [
      "{month}轻轻推了{own}一把，跟着走，不用抢先。",
      "{Month} gives {own} a friendly push; go along, no need to run ahead.",
    ],
    [
      "{own}在{month}里有熟人，想找帮手，先翻翻老名字。",
      "{Own} has friends in {month}: if you need help, start with the old names on your list.",
    ],
    [
      "{month}给{own}递工具，你手一伸，要的那把就到了。",
      "{Month} hands {own} the tools: you reach out, and there's the right one.",
    ],
    [
      "{month}在前头开路，{own}跟着，草已经踩平了。",
      "{Month} goes ahead of {own}, and the grass is already trodden down.",
    ],
  ],
  friction: [
    [
      "{month}和{own}蹭着肩膀走，小误会当天说开，就不留印子。",
      "{Month} rubs shoulders with {own}; clear up the small things the same day, and they leave no mark.",
    ],
    [
      "{month}踩了{own}一脚，它没看见，你也不必记着。",
      "{Month} steps on the toes of {own}; it wasn't looking, and you needn't keep count.",
    ],
    [
      "{month}和{own}讲着两种方言，慢点讲，都听得懂。",
      "{Month} and {own} speak two dialects: talk slower, and it works.",
    ],
    [
      "{month}和{own}像两把不配套的椅子，照样坐得成一桌。",
      "{Month} and {own} are chairs that don't match, and you can still have dinner on them.",
    ],
    [
      "{month}像件扎人的毛衣，套在{own}身上，旁人无心的一句话，你会多想一圈。",
      "{Month} is a scratchy collar for {own}: a careless word may stay with you longer than it should.",
    ],
    [
      "{own}和{month}卡在一道门里，谁先退半步，谁先过去。",
      "{Own} and {month} are stuck in one doorway; whoever steps back first gets through first.",
    ],
    [
      "{month}比{own}快了半拍，跟不上就不跟，曲子还会绕回来。",
      "{Month} plays half a beat ahead of {own}; let it, the tune comes around again.",
    ],
    [
      "{own}刚放下的东西，{month}就给挪了地方，找不着的时候，先别怪人。",
      "{Month} keeps misplacing what {own} puts down; look twice before you blame anybody.",
    ],
    [
      "{month}和{own}盖一床被子，各拽一头，说一声就匀了。",
      "{Month} and {own} share one blanket and both pull; say a word, and there's enough.",
    ],
    [
      "{month}和{own}排队排岔了，笑一下，让一个，队就顺了。",
      "{Month} and {own} each think they were first in line; smile, let one go, and it moves again.",
    ],
    [
      "{month}往{own}的汤里多放了一撮盐，添点水，还是好汤。",
      "{Month} has put too much salt in the soup of {own}; add some water, and it's still soup.",
    ],
  ],
  same: [
    [
      "{month}和{own}长着一张脸，老习惯会回来看你，好的留下吃饭。",
      "{Month} has the same face as {own}: old habits come to visit, and the good ones may stay for dinner.",
    ],
    [
      "{month}是{own}的镜子，看谁不顺眼，先照一照。",
      "{Month} is a mirror for {own}: what bothers you in others may look familiar.",
    ],
    [
      "{own}在{month}里遇见了自己，一个人待着也不闷。",
      "In {month}, {own} runs into itself, and you're good company.",
    ],
    [
      "{month}和{own}同名，有人一喊，两边都答应，当心一件事做两遍。",
      "{Month} and {own} share a name: somebody calls and both answer, so don't do the same job twice.",
    ],
    [
      "{month}把{own}描粗了一层，长处短处都看得更清。",
      "{Month} traces over {own} with a thicker pen, the good lines and the others.",
    ],
    [
      "到了{month}，{own}像回到母校，哪条走廊通哪儿，都记得。",
      "In {month}, {own} is back at its old school and knows all the hallways.",
    ],
    [
      "{month}和{own}撞了杯，两边都说“你先喝”。",
      '{Month} and {own} reach for the same glass, and both say "you first."',
    ],
    [
      "{own}在{month}里听见自己的回声，想听好的，就说好的。",
      "In {month}, {own} hears its own echo, so say what you'd like to hear.",
    ],
    [
      "{month}照着{own}又画了一张，看看哪一笔，这回想改。",
      "{Month} draws {own} all over again; see which line you'd like to change this time.",
    ],
    [
      "{month}穿着{own}的旧鞋来了，走哪条路，脚先知道。",
      "{Month} comes along in the old shoes of {own}, and the feet know where they're going.",
    ],
  ],
};

/** Where the month meets another pillar: where one comes from, one's work and equals, what is still ahead. */
export const otherMeetings: Record<"year" | "month" | "hour", Record<"easy" | "rough", readonly Pair[]>> = {
  year: {
    easy: [
      [
        "{month}和你的来处打了个招呼，老家那边，有人正说起你。",
        "{Month} nods to where you come from: somebody back home is talking about you, kindly.",
      ],
      [
        "{month}牵着老朋友的手来了，远处的人，像是搬近了几条街。",
        "{Month} brings old friends by the hand, and people far away feel a few streets closer.",
      ],
      [
        "{month}对长辈格外客气，那些讲过很多遍的故事，这回你有耐心听到底。",
        "{Month} is kind to the elders, and you may find the patience to hear an old story to the end.",
      ],
      [
        "{month}翻开了旧相册，找个认得照片里人的，一起看。",
        "{Month} opens the old photo album; look at it with someone who knows the names.",
      ],
      [
        "{month}从老地方给你寄了张明信片，回一张，三行就行。",
        "{Month} sends a postcard from an old address; three lines back will do.",
      ],
      [
        "{month}路过你长大的那条街，替你看了一眼，树还在。",
        "{Month} has been by the street you grew up on, and the tree's still there.",
      ],
      [
        "{month}带来一道老味道，尝出来是谁做的，就给谁打个电话。",
        "{Month} brings back a taste from long ago; if you know whose cooking it was, call them.",
      ],
      [
        "{month}认得你的老姓老名，远房亲戚问好，多聊一句。",
        "{Month} knows your family name, so if a distant cousin says hello, stay on the line.",
      ],
    ],
    rough: [
      [
        "{month}碰了碰你的来处，长辈的话，听一半，留一半。",
        "{Month} bumps into where you come from; with the elders, it's fine to agree with half.",
      ],
      [
        "{month}里，老家的事一来就是几件，一件一件答。",
        "In {month}, news from home comes in a bunch; answer one at a time.",
      ],
      [
        "{month}和老家隔着点什么，要是买回去的票，买能改签的。",
        "{Month} puts a little something between you and home: if you're booking a trip, take the ticket you can change.",
      ],
      [
        "{month}里要是一大家子聚会，谁来谁不来，早点问。",
        "If the family gets together in {month}, ask early who's coming.",
      ],
      [
        "{month}来敲旧门，想起从前的事，别在半夜回信。",
        "{Month} knocks at an old door; if the past comes up, don't answer it at midnight.",
      ],
      [
        "{month}和你的老照片对不上号，家里人记得的，各有各的版本。",
        "{Month} doesn't match the old photographs: everyone in the family remembers it differently, and that's fine.",
      ],
      [
        "{month}拽了拽你的老根，回去也好，不回也好，先说一声。",
        "{Month} tugs at your roots; go home or don't, but let them know which.",
      ],
      [
        "{month}里，长辈和你各有各的钟点，约在两边都醒着的时候。",
        "In {month}, you and the elders keep different hours; call when you're both awake.",
      ],
    ],
  },
  month: {
    easy: [
      [
        "{month}和你手上的事搭得上，一起干活的人，会先替你想到下一步。",
        "{Month} gets on with your work: the people beside you are a step ahead, in a good way.",
      ],
      [
        "{month}在你桌上点了盏灯，手里的活，看得更清。",
        "{Month} turns on a lamp over your desk, and what's on it is easier to see.",
      ],
      [
        "{month}对得上老搭档的暗号，兄弟姐妹也好，旧同事也好，一个电话就够。",
        "{Month} knows the old password: with a brother, a sister or a former teammate, one call is enough.",
      ],
      [
        "{month}顺着毛摸，一起做事的人都好说话些。",
        "{Month} has a light hand, and the people you work with are easier to talk to.",
      ],
      [
        "{month}给你的活添了双手，分出去的，回来时是好好的。",
        "{Month} lends you a pair of hands; what you pass on to others comes back done.",
      ],
      [
        "{month}跟你手上的活步子一样大，搭着它走，省力。",
        "{Month} takes steps the size of yours, so work goes along without much pushing.",
      ],
      [
        "{month}把你桌上的线头理顺了一半，另一半，找同事一起理。",
        "{Month} has untangled half of what's on your desk; do the other half with a colleague.",
      ],
      [
        "{month}在你干活的地方多开了扇门，进进出出都方便。",
        "{Month} opens a second door where you work, and it's easier to get in and out.",
      ],
    ],
    rough: [
      [
        "{month}推了你的日程一把，空出半天来接着它。",
        "{Month} gives your schedule a shove; keep half a day blank to catch it.",
      ],
      [
        "{month}里，两个人会伸手拿同一支笔，谁写谁看，先说清楚。",
        "In {month}, two people reach for the same pen; settle who writes and who reads.",
      ],
      [
        "{month}一阵风吹乱了你的桌子，捡纸的时候，会捡到早先丢的那张。",
        "{Month} blows across your desk, and the papers fly; picking them up, you'll find the one you'd lost.",
      ],
      [
        "{month}绊了你手上的事一下，忙里出的错，当场改最省事。",
        "{Month} trips up your work a little: a slip made in a hurry is cheapest to fix on the spot.",
      ],
      [
        "{month}爱唱反调，少说一句“不是”，多问一句“怎么讲”。",
        '{Month} likes to argue; trade one "no" for one "how come?"',
      ],
      [
        "{month}把你桌上的两张纸换了个位置，交出去以前，看一眼页码。",
        "{Month} has switched two pages on your desk; check the numbers before you hand it in.",
      ],
      [
        "{month}来得比你早，坐了你的椅子，换张椅子，活还是你的。",
        "{Month} got in before you and took your chair; take another, the work's still yours.",
      ],
      [
        "{month}里，你和搭档用的不是一本日历，开头先对一对。",
        "In {month}, you and your partner at work seem to use different calendars; compare them early.",
      ],
    ],
  },
  hour: {
    easy: [
      [
        "{month}惦记着你手上正做的那样东西，可以拿出来见见人了。",
        "{Month} asks after the thing you've been making: show it to somebody.",
      ],
      [
        "{month}挨着你的以后坐下了，往后想怎么过，说来听听。",
        "{Month} sits down next to your plans; say out loud how you'd like to live later on.",
      ],
      [
        "{month}给你的晚上添了把柴，睡前那一两个钟头，归你自己。",
        "{Month} puts a log on the fire of your evenings; the last hour or two is yours.",
      ],
      [
        "{month}疼小孩，要是有一个来拉你的袖子，就跟着去看看。",
        "{Month} is kind to children: if one pulls at your sleeve, go and look.",
      ],
      ["{month}翻出了你收着的种子，挑一颗种下。", "{Month} finds the seeds you put away; plant one."],
      [
        "{month}替你的打算吹了口气，火苗高了一点，添根细柴。",
        "{Month} blows on the spark of a plan you have; give it some kindling.",
      ],
      [
        "{month}问你老了想住在哪儿，答得越细越好玩。",
        "{Month} asks where you'd like to live when you're old; the more details, the more fun.",
      ],
      [
        "{month}让你的夜晚长了一寸，拿来做没人催的那件事。",
        "{Month} makes your evenings an inch longer; spend it on what nobody's waiting for.",
      ],
    ],
    rough: [
      [
        "{month}把你的以后吵醒了，想得睡不着的话，写下来，再关灯。",
        "{Month} wakes up your plans: if they keep you awake, too, write them down and turn off the light.",
      ],
      [
        "{month}爱改主意，往后的打算，先用铅笔写。",
        "{Month} changes its mind a lot; keep your plans in pencil.",
      ],
      [
        "{month}里，小辈有小辈的道理，听完再讲你的。",
        "In {month}, the younger ones have their reasons; hear them first.",
      ],
      [
        "{month}叫人手痒，快做完的东西，别急着拆了重来。",
        "{Month} makes your fingers restless; don't take apart what's nearly finished.",
      ],
      [
        "{month}催你交稿，慢一天，好一截。",
        "{Month} wants you to hand it in; one more day will make it better.",
      ],
      [
        "{month}把你往后的地图折反了，翻过来，还是那几条路。",
        "{Month} has folded the map of your plans the wrong way; turn it over, the roads are the same.",
      ],
      [
        "{month}爱在夜里提问题，天亮了再答，答案短一半。",
        "{Month} likes to ask its questions at night; answer in the morning, and it'll take half as long.",
      ],
      [
        "{month}让你惦记还没影的事，先做今天晚饭。",
        "{Month} has you worrying about things that aren't there yet; dinner is, so start with that.",
      ],
    ],
  },
};

/**
 * Lines for a month that has no tie to tell of. They name only the month, so no word for {own} is
 * needed to fill them. In every entry the month opens the sentence: Chinese uses {month}, while
 * English uses {Month} for the capital letter. With "The Monkey month" filled in, the first entry
 * reads "The Monkey month walks past your chart without waking anyone." A new entry should stay as
 * neutral as these, promising neither help nor trouble, because the easy and rough lists above
 * already carry those meanings.
 */
export const noMeeting: readonly Pair[] = [
  ["{month}从你的八字旁边走过，没有惊动谁。", "{Month} walks past your chart without waking anyone."],
  ["{month}和你各忙各的，遇见了点个头。", "{Month} has its own business and you have yours; a nod will do."],
  ["{month}对你不推也不拉，快慢都由你。", "{Month} neither pushes nor pulls; the speed is up to you."],
  [
    "{month}在你门口放下一份报纸，就走了，看不看由你。",
    "{Month} leaves a newspaper at your door and goes on; read it or don't.",
  ],
  [
    "{month}和你是同一趟车上的人，坐得不远，都看窗外。",
    "{Month} is on the same bus as you, a few seats away, looking out the other window.",
  ],
  ["{month}没给你带话，想做什么，照自己的意思。", "{Month} has no message for you, so do as you like."],
  [
    "{month}是一张白纸，没有格子，写大写小都行。",
    "{Month} is a blank sheet without lines: write as large as you please.",
  ],
  [
    "{month}在对岸走，你在这边走，中间的水很平。",
    "{Month} walks along the far bank and you along this one, and the water between is calm.",
  ],
];
