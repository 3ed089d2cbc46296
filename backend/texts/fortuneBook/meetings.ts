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
    ],
  },
};

export const noMeeting: readonly Pair[] = [
  ["{month}从你的八字旁边走过，没有惊动谁。", "{Month} walks past your chart without waking anyone."],
  ["{month}和你各忙各的，遇见了点个头。", "{Month} has its own business and you have yours; a nod will do."],
  ["{month}对你不推也不拉，快慢都由你。", "{Month} neither pushes nor pulls; the speed is up to you."],
];
