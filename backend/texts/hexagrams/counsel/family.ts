/*
 * Holds the advice for questions about parents, children and siblings, in the same shape as the
 * other matters and again without logic. A reader of the table goes from the move to `says`, `act`
 * or `leave`, then to one pair and to its language: `family.stop.leave[0][1]` is "settling who's
 * right tonight." The lists aren't linked with each other, so nothing in the data ties the first
 * sentence of `says` to the first of `act`. A line that only makes sense after a certain other
 * line would therefore depend on something the table doesn't express.
 */
import type { Counsel } from "./counsel";

/**
 * The two languages of a pair carry the same advice but not always the same picture: making
 * dumplings together on Sundays is simply cooking together in English. A change to one half has to
 * be carried over by meaning, not word for word. Among the moves, `wait` gives the others a few
 * days, while `stop` breaks off a quarrel for an evening; `back` steps out from between two
 * people, while `give` lets them have their way. Spoken phrases are quoted inside the strings, so
 * the English ones need single-quoted literals or escapes.
 */
export const family: Counsel = {
  wait: {
    says: [
      [
        "家里人转弯慢，话已经听进去了，给他们几天。",
        "Families turn slowly. They heard you; give them a few days.",
      ],
      [
        "孩子也好，老人也好，催出来的都是表面上的“好”。",
        'Push a child or a parent, and all you\'ll get is an "all right" on the surface.',
      ],
    ],
    act: [
      ["这几天不提那件事，一起吃顿饭。", "Don't bring it up for a few days. Have a meal together."],
      [
        "寄一点他们爱吃的回去，不附带话题。",
        "Send home something they like to eat, with no message attached.",
      ],
    ],
    leave: [
      ["一天问三次“想好了没有”。", "asking three times a day if they've decided."],
      ["替他们做的决定。", "deciding for them."],
    ],
  },
  go: {
    says: [
      [
        "那通一直没打的电话，接通了也就三分钟。",
        "The call you've been putting off will take about three minutes.",
      ],
      [
        "别等过节，平常日子回去一趟，话反而好说。",
        "Don't wait for the holidays. On an ordinary day, talking is easier.",
      ],
    ],
    act: [
      ["今天打个电话，先问他们吃了什么。", "Call them today, and start by asking what they had for dinner."],
      ["定下这个月回去的日子，告诉他们。", "Set a date for a visit this month, and tell them."],
    ],
    leave: [
      ["等对方先低头。", "waiting for them to give in first."],
      ["“等忙完”。", '"when things are less busy."'],
    ],
  },
  hold: {
    says: [
      [
        "家里的安心来自重复：同一张桌子，同一句“回来啦”。",
        'A home feels safe because things repeat: the same table, the same "you\'re back."',
      ],
      [
        "你一直在做的那些没人夸，可少一天大家都会觉出来。",
        "Nobody praises what you do every day. If you skipped it once, everyone would notice.",
      ],
    ],
    act: [
      [
        "给家里定一件每周都做的小事，比如周日一起包饺子。",
        "Start one small weekly habit at home, such as cooking together on Sundays.",
      ],
      ["今天照常做那顿饭，多摆一双筷子。", "Cook as usual today, and set one extra place."],
    ],
    leave: [
      ["非要他们说出来的那句谢谢。", "needing to hear them say thank you."],
      ["和别人家比。", "comparing yours with other families."],
    ],
  },
  back: {
    says: [
      [
        "大人之间的事让他们自己谈，你不用站在中间当桥。",
        "Let them settle it between themselves. You don't have to be the bridge.",
      ],
      ["爱家里人，也可以有一扇自己的门。", "You can love your family and still have a door of your own."],
    ],
    act: [
      ["说清哪一件事以后由你自己决定。", "Name one thing that you'll decide for yourself from now on."],
      ["这周有一天，不回复家里的争论。", "For one day this week, don't answer the family argument."],
    ],
    leave: [
      ["替每个人着急。", "worrying on everyone's behalf."],
      ["两边传话。", "carrying words back and forth."],
    ],
  },
  help: {
    says: [
      [
        "家里有个人说话大家都听，请他开口。",
        "There's one person everybody in the family listens to. Ask them to speak.",
      ],
      [
        "照顾家人别一个人包下来，兄弟姐妹和邻居都算人手。",
        "Don't do all the caring alone. Siblings and neighbors have hands, too.",
      ],
    ],
    act: [
      ["把要做的事列出来，分一件给别人。", "List what has to be done, and hand one thing to somebody else."],
      ["请兄弟姐妹分一天的班。", "Ask a sibling to take one day."],
    ],
    leave: [
      ["“算了，还是我来吧”。", '"never mind, I\'ll do it."'],
      ["一个人的委屈。", "suffering in silence."],
    ],
  },
  care: {
    says: [
      [
        "餐桌上的一句玩笑，有人记到现在，留意那个不说话的。",
        "Somebody still remembers a joke made at the table. Watch the one who's gone quiet.",
      ],
      [
        "钱、房子、老人的事，亲兄弟也先写清楚。",
        "Money, houses, care for the old: even among siblings, write it down first.",
      ],
    ],
    act: [
      ["单独问一问家里最安静的那个人。", "Talk alone with the quietest person in the family."],
      ["把家里重要的文件放到一个袋子里。", "Put the family's important papers into one folder."],
    ],
    leave: [
      ["当着外人说家里人。", "criticizing family in front of others."],
      ["饭桌上谈钱。", "talking money at dinner."],
    ],
  },
  mend: {
    says: [
      [
        "老毛病是一代传一代的，到你这里可以换个说法。",
        "The old pattern was handed down for generations. With you, it can sound different.",
      ],
      [
        "当年没得到的，别向孩子讨，也别再向父母讨。",
        "What you didn't get back then, don't collect it from your children, and not from your parents either.",
      ],
    ],
    act: [
      ["为从前一句重话，说声对不起。", "Say you're sorry for one harsh thing you once said."],
      ["翻出一张老照片，发给闹别扭的那位。", "Find an old photo, and send it to the one you fell out with."],
    ],
    leave: [
      ["“都是为你好”。", '"it\'s for your own good."'],
      ["谁先挑起来的。", "who started it."],
    ],
  },
  give: {
    says: [
      [
        "让他们按自己的笨办法做一回，你在旁边递碗就好。",
        "Let them do it their own clumsy way, and just pass the bowls.",
      ],
      [
        "道理在你这边，屋里的暖气在让步那边。",
        "You may be right. The warmth in the house comes from giving way.",
      ],
    ],
    act: [
      ["这次听他们的，小事也算。", "Do it their way this once, even if it's something small."],
      ["陪他们看一集他们爱看的。", "Watch one episode of what they like, with them."],
    ],
    leave: [
      ["在饭桌上讲道理。", "winning arguments over dinner."],
      ["改他们几十年的习惯。", "changing the habits of a lifetime."],
    ],
  },
  say: {
    says: [
      [
        "你们家的人都不说想念，总得有个人开头。",
        'Nobody in your family says "I miss you." Somebody has to start.',
      ],
      [
        "别说“你总是”，说“那天我有点难过”，门就不会关上。",
        'Skip "you always." Say "that day I was a little sad," and the door stays open.',
      ],
    ],
    act: [
      [
        "对家里一个人，说一件你一直感谢的事。",
        "Tell one person in your family something you've always been grateful for.",
      ],
      ["今晚说一句“有你们真好”，说完就盛饭。", 'Tonight, say "I\'m glad I have you," then pass the rice.'],
    ],
    leave: [
      ["托别人带话。", "sending messages through others."],
      ["阴阳怪气的那句。", "the sarcastic remark."],
    ],
  },
  stop: {
    says: [
      [
        "这个话题每次都在同一处吵起来，今天走到那里就换台。",
        "It always turns into a fight at the same point. When you get there today, change the channel.",
      ],
      [
        "管得太细，家会变成办公室，先松一天。",
        "Manage every detail, and home becomes an office. Let it go for a day.",
      ],
    ],
    act: [
      ["觉得声音要高了，就去厨房倒杯水。", "When voices begin to rise, go get a glass of water."],
      ["把家庭群静音一晚。", "Mute the family chat for one evening."],
    ],
    leave: [
      ["今晚就要分出对错。", "settling who's right tonight."],
      ["临睡前的说教。", "lectures at bedtime."],
    ],
  },
};
