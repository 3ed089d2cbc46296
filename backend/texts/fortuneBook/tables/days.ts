/*
 * Holds the short advice shown for single days, each a title and a text in Chinese and English,
 * sorted by the reason a day stands out. Stars, ties, officers and kin groups are records over
 * their key types, so a new key there won't compile until it has a text. The officer 破 has no
 * entry among the good officers; its days have their own list, worded as warnings. Children and
 * teenagers have separate sets, split into good and hard days. No code here ranks one reason above
 * another or picks a day. Titles aren't unique: 适合请教的一天 stands in two tables with different
 * English, so don't use a title as a key.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { DayTexts, GoodOfficer, GoodStar, GoodTie } from "#/backend/texts/fortuneBook/keys";

/** A star of the reader stands on the day. */
export const daysOfStars: Record<GoodStar, DayTexts> = {
  tian_yi: {
    title: ["适合开口的一天", "A good day to ask"],
    text: ["想请人帮忙的事，放在这一天说。", "If there's a favor you've been meaning to ask, ask it today."],
  },
  wen_chang: {
    title: ["适合读写的一天", "A good day for reading and writing"],
    text: [
      "要看的书，要写的信，字很小的那份说明，放在这天。",
      "Keep it for a book, a letter, or something with very small print.",
    ],
  },
  yi_ma: {
    title: ["适合走远的一天", "A good day for a trip"],
    text: [
      "这天你的腿勤。比平常多走一段，去个远一点的地方。",
      "This is one of your traveling days. Go a little farther than usual.",
    ],
  },
  tao_hua: {
    title: ["适合见人的一天", "A good day for meeting people"],
    text: [
      "老历法说，这天你人缘好。有人约，就去。",
      "People like you best on days like this, or so the old books say. If somebody invites you, go.",
    ],
  },
};

/** How the day's branch meets the one of the reader's birthday. */
export const daysOfTies: Record<GoodTie, DayTexts> = {
  combination: {
    title: ["适合讲和的一天", "A good day to make up"],
    text: [
      "这一天的字和你的日子是一对。跟谁有疙瘩，约出来走走。",
      "The sign of this day and the sign of yours are a pair. If something's come between you and somebody, take a walk together.",
    ],
  },
  harmony: {
    title: ["适合搭伙的一天", "A good day to team up"],
    text: [
      "一个人做不来的，约人在这一天一起做。",
      "If it's too much for one person, get somebody to do it with you today.",
    ],
  },
};

/** What the almanac calls the day. */
export const daysOfOfficers: Record<GoodOfficer, DayTexts> = {
  建: {
    title: ["适合出门的一天", "A good day to set out"],
    text: [
      "老黄历的“建”日，出门、见人都合适。想去的地方，这天去。",
      "The almanac likes to see you on the road today. If there's somewhere you'd like to go, go.",
    ],
  },
  除: {
    title: ["适合打扫的一天", "A good day for a clean sweep"],
    text: [
      "理发、扫屋子、看牙医，都放在这天。老辈人管它叫“除”日。",
      "This is the almanac's sweeping day. Get a haircut, tidy a room, or see the dentist.",
    ],
  },
  满: {
    title: ["适合请客的一天", "A good day for a full table"],
    text: [
      "想见的几个人，一次约齐。这天叫“满”，取的就是个满桌。",
      "Its old name is “full.” Get everybody you'd like to see around one table.",
    ],
  },
  平: {
    title: ["适合修补的一天", "A good day to even things out"],
    text: [
      "这天叫“平”。松了的门把手，说重了的话，都补一补。",
      "A level day, people used to say. Fix a loose handle, or a sentence that came out too hard.",
    ],
  },
  定: {
    title: ["适合定下来的一天", "A good day to decide"],
    text: [
      "谈了几回还没定的事，这天定。老黄历就叫它“定”。",
      "If you've talked about it three times, decide it today. The old calendar calls this a day for settling things.",
    ],
  },
  执: {
    title: ["适合埋头做的一天", "A good day to stay with it"],
    text: [
      "“执”是抓住了不放。开了头的，这天往前赶一段。",
      "A day for holding on. Take something you've begun, and get a good part of it done.",
    ],
  },
  危: {
    title: ["适合细活的一天", "A good day for careful work"],
    text: [
      "老黄历写了个“危”字，说的是别爬高。脚踩在平地上，做点要细心的。",
      "The old calendar says to stay off ladders today. Keep your feet on the ground, and do something that needs a steady hand.",
    ],
  },
  成: {
    title: ["适合谈事的一天", "A good day to reach an agreement"],
    text: [
      "签字、入学、搬家，从前都挑“成”日。要谈的事，约在这天。",
      "People used to choose a day like this for signing papers and moving in. If there's something to agree on, meet today.",
    ],
  },
  收: {
    title: ["适合收回来的一天", "A good day to collect"],
    text: [
      "借出去的书，没结的钱，这天去要。“收”日，收的就是这些。",
      "Gathering day, in the old count. Ask for the book you lent, or the money you're owed.",
    ],
  },
  开: {
    title: ["适合开门的一天", "A good day for open doors"],
    text: [
      "新的课，新的店，新认识的人，去看看。这天的名字就叫“开”。",
      "Its old name is “open.” Have a look at a new class, a new place or a new face.",
    ],
  },
  闭: {
    title: ["适合关门的一天", "A good day to stay in"],
    text: [
      "推掉约会，把漏风的窗、漏掉的账补上。这天叫“闭”，门也关上。",
      "The almanac shuts the door today. Stay in, and fix what's drafty: a window, or your accounts.",
    ],
  },
};

/** What the day's stem is to the reader. */
export const daysOfGroups: Record<KinGroup, DayTexts> = {
  peers: {
    title: ["适合见朋友的一天", "A good day for friends"],
    text: ["好久没见的那一位，约在这天。", "There's somebody you haven't seen in ages. Make it today."],
  },
  output: {
    title: ["适合给人看的一天", "A good day to show it"],
    text: [
      "做好了一直没拿出来的，这天给一个人看。",
      "You've made something and kept it in a drawer. Show it to one person today.",
    ],
  },
  wealth: {
    title: ["适合谈价钱的一天", "A good day for money matters"],
    text: [
      "要买的大件，要谈的数目，放在这天。",
      "If there's a big purchase or a sum to talk about, keep it for today.",
    ],
  },
  officer: {
    title: ["适合办正事的一天", "A good day for official things"],
    text: ["要交的表，要盖的章，这天去办。", "Forms, stamps, appointments: do them today."],
  },
  resource: {
    title: ["适合请教的一天", "A good day to learn something"],
    text: [
      "一直没弄懂的事，这天去问懂的人。",
      "There's something you've never understood. Ask a person who does.",
    ],
  },
};

/**
 * Good days with no reason named: neither text mentions a star, a sign or the almanac, so they can
 * stand on a day that none of the keyed tables above describes. Keep new entries that general, or
 * they'll claim something about the day that may not hold. The first one says that things take
 * less effort than usual, so the list suits favorable days and not breaking ones. It's a plain
 * list, not a record, so entries are found by position and the compiler won't notice if one is
 * removed; with two entries, the valid positions are 0 and 1, and a counter has to wrap by the
 * list's length.
 */
export const otherDays: readonly DayTexts[] = [
  {
    title: ["适合动手的一天", "A good day to get it done"],
    text: [
      "这天比平常省力。最难的那一步，放在这天。",
      "Things take less effort than usual. Do the hardest part today.",
    ],
  },
  {
    title: ["适合想清楚的一天", "A good day to think it over"],
    text: [
      "拿不准的事，写成两列：去，不去。写完多半就清楚了。",
      "Take something you can't decide, and write two columns: yes and no. By the end you'll probably know.",
    ],
  },
];

/** Days that break their month, in the order of the year. */
export const breakDays: readonly DayTexts[] = [
  {
    title: ["宜拆不宜立", "For clearing out, not for starting"],
    text: [
      "老黄历上逢“破”的一天：清旧箱子正好，约会先问一声还算不算数。",
      "The old calendar calls this a breaking day: fine for clearing out a closet. If you have an appointment, check that it's still on.",
    ],
  },
  {
    title: ["宜看不宜签", "For reading, not for signing"],
    text: [
      "这天逢“破”。要签的字，先读一遍，过一夜再签。",
      "It's no day for closing a deal. Read what you have to sign, and sign it tomorrow.",
    ],
  },
  {
    title: ["宜修不宜赶", "For repairs, not for rushing"],
    text: [
      "老黄历劝人这天别开新工。修修旧的：松了的扣子，漏气的轮胎。",
      "The old calendar says to leave new work alone today. Fix something: a loose button, a flat tire.",
    ],
  },
];

/** For readers who have no use for what an almanac is asked. */
export const daysOfTheYoung: Record<"child" | "teen", Record<"good" | "hard", readonly DayTexts[]>> = {
  child: {
    good: [
      {
        title: ["请客人的好日子", "A good day for a guest"],
        text: [
          "请一个小朋友来家里，玩你最拿手的游戏。",
          "Invite a friend, and play the game you're best at.",
        ],
      },
      {
        title: ["学本领的好日子", "A good day to learn a trick"],
        text: [
          "吹口哨，打响指，翻跟头：挑一样，请会的人教你。",
          "Whistling, snapping your fingers, a somersault: choose one, and find somebody who can show you.",
        ],
      },
      {
        title: ["出远门的好日子", "A good day for a trip"],
        text: [
          "请大人带你去一个没去过的地方，坐公交车也算。",
          "Ask a grown-up to take you somewhere new. A bus ride counts.",
        ],
      },
      {
        title: ["说谢谢的好日子", "A good day to say thank you"],
        text: [
          "想想谁帮过你，去跟他说，要说清楚帮了什么。",
          "Think of somebody who helped you. Tell them thank you, and say what for.",
        ],
      },
      {
        title: ["问问题的好日子", "A good day for questions"],
        text: [
          "攒三个“为什么”，吃晚饭的时候一起问。",
          "Save up three questions, and ask them all at dinner.",
        ],
      },
    ],
    hard: [
      {
        title: ["慢慢走的一天", "A day to go slowly"],
        text: ["鞋带系紧一点，下楼扶着栏杆。", "Tie your shoes well, and hold on to the railing."],
      },
      {
        title: ["修玩具的一天", "A day for repairs"],
        text: [
          "坏了的玩具都找出来，和大人一起修一个。",
          "Find all the broken toys, and fix one of them with a grown-up.",
        ],
      },
      {
        title: ["早点睡的一天", "A day for an early bedtime"],
        text: [
          "今天不赶，吃完晚饭就洗澡，听个短故事。",
          "Don't rush today. Take your bath right after dinner, and then hear a short story.",
        ],
      },
    ],
  },
  teen: {
    good: [
      {
        title: ["适合约朋友的一天", "A good day to see a friend"],
        text: [
          "想认识谁，就问他放学走哪条路。",
          "If there's somebody you'd like to know, ask which way they walk home.",
        ],
      },
      {
        title: ["适合上场的一天", "A good day to step forward"],
        text: ["比赛、演出、举手发言，挑一样。", "A match, a show, a raised hand in class: choose one."],
      },
      {
        title: ["适合请教的一天", "A good day to ask"],
        text: [
          "把最不懂的那道题带去，问会的人。",
          "Take the question you understand least to somebody who can do it.",
        ],
      },
      {
        title: ["适合讲和的一天", "A good day to make up"],
        text: [
          "跟谁闹了别扭，当面说一句“算了吧，打球去”。",
          "If you've fallen out with somebody, say, “Forget it. Want to play?”",
        ],
      },
      {
        title: ["适合试新东西的一天", "A good day to try something new"],
        text: [
          "一个没去过的社团，一道没做过的菜。",
          "Try a club you've never been to, or a dish you've never cooked.",
        ],
      },
    ],
    hard: [
      {
        title: ["宜收拾，不宜开头", "For tidying up, not for starting"],
        text: [
          "老黄历上逢“破”的一天：理书包，清桌面，新的明天再说。",
          "The old calendar calls this a breaking day: clean out your bag and your desk, and leave new things for tomorrow.",
        ],
      },
      {
        title: ["宜检查，不宜赶", "For checking, not for rushing"],
        text: [
          "出门早十分钟。要交的东西，再看一遍名字写了没有。",
          "Leave ten minutes early, and see if your name's on what you hand in.",
        ],
      },
      {
        title: ["宜早睡", "For an early night"],
        text: [
          "这天容易拌嘴，话留到明天说。",
          "People argue easily on days like this. Save it for tomorrow.",
        ],
      },
    ],
  },
};
