import type { Subject } from "./subject";

/** Questions that sound like others and want an answer of their own. */
export const close: readonly Subject[] = [
  {
    name: "tell-of-dying",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么|如何|要不要|该不该).{0,4}(跟|和|对|告诉)(孩子|儿子|女儿|娃|宝宝|小孩).{0,8}(爷爷|奶奶|外公|外婆|姥姥|姥爷|爸爸|妈妈|狗|猫|去世|死|不行了|病重|走了)/,
      /\b(tell|explain to|talk to) (my|the|our) (\w+ )?(kids?|children|son|daughter|\d+ year old|toddler|grandkids)\b.{0,40}\b(dying|died|dead|death|cancer|passed|won't get better|hospice)\b/,
    ],
    how: [
      "用最明白的话说：“他病得很重，医生治不好了，他会死。”",
      "Use plain words: “He's very sick, the doctors can't make him well, and he's going to die.”",
    ],
    means: [
      "别说“睡着了”“去了很远的地方”，小孩会当真，会不敢睡觉，会一直等。说完抱一会儿，等他们问。问得奇怪也好，转头就去玩也好，都正常。你也可以哭。",
      "“Falling asleep” or “going away” frightens children, because they believe it. Then hold them and wait for questions. They may ask strange ones, or go off and play. Both are normal. You may cry, too.",
    ],
    watch: [
      "好多孩子以为是自己不乖害的。说出来：“这不是谁的错，也不会传给你。”",
      "many children think it's their fault. Say it out loud: “Nobody did this, and you can't catch it.”",
    ],
    yes: {
      when: "today",
      text: [
        "想去看的，就带去，先说好会看见什么；不想去的，画张画带过去。",
        "ask whether they'd like to visit. Tell them beforehand what they'll see. If they'd rather not, a drawing can go in their place.",
      ],
    },
    no: {
      when: "today",
      text: [
        "告诉老师一声，这几天有人多看着点。你自己也找个人说说，这阵子不好过。",
        "tell their teacher, so that somebody keeps an eye on them. And find somebody for yourself. This is hard on you, too.",
      ],
    },
    ask: ["孩子多大了，知道多少？", "How old are they, and what do they know so far?"],
  },
  {
    name: "child-hates",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(女儿|儿子|孩子|娃).{0,8}(讨厌|恨|嫌弃|烦)我|青春期.{0,10}(讨厌|恨|烦)/,
      /\b(son|daughter|teenager|teen|kids?|child|children|stepson|stepdaughter)\b.{0,12}\b(hates?|can't stand|despises?) (me|us)\b/,
    ],
    how: ["多半不是恨你，是在长大。", "It's most likely growing up, and not hate."],
    means: [
      "十几岁的孩子，脾气留给最不会走的那个人。冲你摔门，往往是因为冲你摔得起。",
      "Teenagers keep their worst moods for the person who won't leave. They slam the door on you because it's safe to.",
    ],
    watch: [
      "不吃、不睡、不见朋友，成绩忽然掉下来，那就不只是年纪的事，去看医生。",
      "if there's no eating, no sleeping and no friends anymore, it's more than the age. See a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "问一句跟学习、房间都没关系的话，听完就走，别接建议。",
        "ask one thing that isn't about school or the room. Listen, give no advice, and leave it there.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "端点吃的过去，说一句“我在客厅”，就走开。",
        "bring something to eat, say, “I'm in the living room,” and go.",
      ],
    },
    ask: ["最近一次好好说话，是在聊什么？", "The last time you got along, what were you talking about?"],
  },
  {
    name: "trust",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(该|能|可以|应该)?(相信|信任)谁|谁.{0,4}(可信|靠得住|值得信)|[他她]?(值得|能不能|可不可以)(相信|信任)/,
      /\bwho (should|can|do) i trust\b|\b(can|should) i trust (him|her|them|my \w+|this \w+)\b|\btrustworthy\b/,
    ],
    how: ["信那个小事上说到做到的人。", "Trust whoever keeps small promises."],
    means: [
      "说好几点到，就几点到；你不在的时候，也不说你的坏话。看这两样，比看一个人多会说话准。",
      "It's somebody who comes when they said they would, and who doesn't gossip to you about others. That says more than kind words.",
    ],
    watch: [
      "催你马上定、叫你别告诉别人的，先别信。",
      "whoever hurries you, or asks you to keep it from everybody else, hasn't earned it yet.",
    ],
    yes: {
      when: "week",
      text: [
        "先托一件小事，或者说一句不要紧的心里话，看它去了哪儿。",
        "ask for one small favor, or tell one small secret, and see what becomes of it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "大事先放一放，找一个跟这件事没有关系的人听听看。",
        "keep the big thing to yourself for now, and ask somebody who has nothing to gain from it.",
      ],
    },
    ask: ["你心里想到的是哪几个人？", "Whom do you have in mind?"],
  },
  {
    name: "breakup-lesson",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(分手|失恋|这段感情|上一段).{0,12}(学到|学会|教会|明白|意义|让我)/,
      /\b(learn|lesson|teach\w*|take away)\b.{0,24}\b(breakup|break up|relationship|divorce|heartbreak|him|her)\b/,
    ],
    how: [
      "也许只有一样：下一次，哪件事你要早点说出口。",
      "Perhaps just one thing: what you'll say sooner the next time.",
    ],
    means: [
      "分手不是一堂课，你也没有不及格。可是回头看，多半有一个时刻，你心里已经知道了，却没有说。",
      "A breakup isn't a test, and you haven't failed one. But looking back, there's mostly a moment when you already knew, and said nothing.",
    ],
    watch: [
      "刚分开的头几个星期，什么都像是自己的错。那时候下的结论，先别当真。",
      "in the first weeks everything looks like your own fault. Don't believe what you decide then.",
    ],
    yes: {
      when: "week",
      text: [
        "写两行：在一起的时候，哪一样你还想再有；哪一样，再也不要。",
        "write two lines: what you'd like to have again, and what you'll never put up with again.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不总结。约一个朋友吃饭，说点别的。",
        "learn nothing for now. Have dinner with a friend, and talk about something else.",
      ],
    },
    ask: ["哪一个时候，你心里其实已经知道了？", "When did you first know, deep down?"],
  },
  {
    name: "old-anger",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(什么时候|怎么|能|会).{0,6}(不再|不|停止)(生|恨|怨|气).{0,4}(妈|爸|父母|哥|姐|弟|妹)|放不下对.{0,4}(妈|爸|父母).{0,4}(恨|怨|气)/,
      /\b(stop (being|feeling)|still|always|so) (\w+ )?(angry|mad|resentful|furious) (at|with|toward) my (mother|mom|mum|father|dad|parents|sister|brother|family)\b|\b(resent|hate) my (mother|mom|mum|father|dad|parents|sister|brother)\b/,
    ],
    how: [
      "会慢慢变小，多半不会一下子没有。",
      "It'll probably get smaller, bit by bit, rather than stop one day.",
    ],
    means: [
      "气了这么久，下面常常压着一样没得到的东西：一句道歉，一次偏心你。知道是哪一样，气就有了名字，也就轻一点。你不用先原谅谁。",
      "Beneath an old anger there's mostly something you should have had: an apology, or somebody on your side. Once you know what it was, it weighs less. You don't have to forgive anybody first.",
    ],
    watch: [
      "一见面就难受好几天，那就少见，见短一点。这不算不孝。",
      "if you feel bad for days after every visit, make them shorter and fewer. That's allowed.",
    ],
    yes: {
      when: "week",
      text: [
        "写一封不寄的信，开头是：“那时候我需要的是……”",
        "write a letter that you won't send. Begin with, “What I needed back then was …”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说给一个不会劝你“毕竟是一家人”的人听，朋友或者咨询师都行。",
        "tell somebody who won't answer “but it's family”: a friend, or a counselor.",
      ],
    },
    ask: ["最早让你气的是哪一件？", "What's the first thing you remember being angry about?"],
  },
  {
    name: "awkward-truth",
    matter: "friends",
    side: "people",
    cues: [
      /(告诉|提醒|跟).{0,8}(口臭|体臭|狐臭|有味|脚臭|身上臭|拉链|牙上)/,
      /\b(smells?|stinks?|bad breath|body odor|b\.?o|spinach in)\b/,
    ],
    how: [
      "私下说，一句就够，别带上“大家”。",
      "Do it in private, in one sentence, and leave the others out of it.",
    ],
    means: [
      "难堪一分钟，好过被人背后说一年。换了你，也想有人告诉你。",
      "It's one awkward minute, against a year of being talked about. You'd want to be told, too.",
    ],
    watch: [
      "有时候是病，或者是家里没法洗衣服。说完别等解释，也别转告别人。",
      "it can come from an illness, or from a broken washing machine. Don't ask for reasons, and don't pass it on.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这话有点不好开口，换了我，我会想知道：你身上有点味道，可能自己闻不出来。”放在快下班的时候说。",
        "“This is awkward, and I'd want to know myself: there's a bit of a smell, and you may not notice it.” Do it at the end of the day.",
      ],
    },
    no: {
      label: ["先不说的话", "If you'd rather not"],
      text: [
        "开窗，换个座位。过两个星期还这样，请一个跟他熟的人去说。",
        "open a window or change seats. If it's the same in two weeks, ask somebody who's closer to them.",
      ],
    },
    ask: ["你们平时熟不熟？", "How well do you know each other?"],
  },
  {
    name: "lend-things",
    matter: "family",
    side: "people",
    cues: [
      /(车|房子|衣服|相机|电脑|包)(能不能|要不要|该不该)?借给|借(我的)?(车|相机|电脑|衣服|包)给?|(找|跟|问)我借(车|相机|电脑|衣服|包)/,
      /\b(borrow\w*|lend\w*|use) (\w+ )?(my|our) (\w+ )?(car|truck|clothes|dress|camera|laptop|tools?|bike|house|apartment|place)\b|\blend (him|her|them|my \w+) (my|our|the) (car|truck|clothes|dress|camera|laptop|tools?|bike)\b/,
    ],
    how: [
      "先说好哪天还、弄坏了算谁的。",
      "First agree on when it comes back, and who pays if something happens.",
    ],
    means: [
      "借东西伤感情，多半不是为了东西，是为了没说清的那几句：还的时候油是满的还是空的。",
      "It's rarely the thing itself that people fall out over. It's what nobody said before, such as who fills the tank.",
    ],
    watch: [
      "是车的话，先看保险管不管别人开。上回的事还没说开，先说那一件。",
      "with a car, check whether your insurance covers other drivers. And if last time is still on your mind, talk about that first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“行，星期天晚上六点前还我，油加满。”",
        "“Sure. Back by six on Sunday, please, and with a full tank.”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这回不借，我自己要用。要不我送你过去？”",
        "“Not this time, I need it myself. Could I drop you off somewhere?”",
      ],
    },
    ask: ["上一次借出去，怎么样？", "How did it go the last time?"],
  },
  {
    name: "old-machine",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(热水器|冰箱|洗衣机|空调|暖气|锅炉|电脑|旧?车|手机).{0,10}(还能|能)(用|撑|开|跑)(多久|到|过|几年)/,
      /\b(water heater|furnace|boiler|fridge|refrigerator|washer|dryer|dishwasher|ac|air conditioner|roof|car|truck|laptop|phone|transmission)\b.{0,12}\b(last|make it|hold (up|out)|survive|die)\b/,
    ],
    how: [
      "看它几岁：过了十年，就先把换新的钱备着。",
      "Look at its age. After ten years, have the money for a new one ready.",
    ],
    means: [
      "它什么时候坏，抽到什么都说不准。漏水、有怪声、比以前慢，是快了；一样都没有，多半还能用一阵。",
      "Nothing drawn by chance knows when a machine gives up. Leaks, rust, odd noises or slower work mean soon. With none of those, it probably has some time left.",
    ],
    watch: [
      "闻到煤气味、烧焦味，马上关掉，别等修的人来。",
      "if it smells of gas or of burning, switch it off, leave the room and call for help at once.",
    ],
    yes: {
      when: "week",
      text: [
        "请人来看一次，再问一句：“换了你，是修还是换？”",
        "have it checked once, and ask, “If it were yours, would you repair it or replace it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "找到机身上的牌子，拍下型号和年份，问两家换新的价钱。",
        "find the label, take a picture of the model and the year, and get two prices for a new one.",
      ],
    },
    ask: ["它用了几年了？", "How old is it?"],
  },
  {
    name: "old-job",
    matter: "work",
    side: "people",
    cues: [
      /(回|重回|返回)(原来的?|以前的?|老|前)(公司|单位|东家|岗位)|吃回头草.{0,6}(公司|工作)|前公司.{0,6}(要我|回去)/,
      /\b(my|the) (old|former|previous|last) (job|boss|company|position|employer)\b.{0,12}\b(back|again|rehire\w*|take me)\b|\b(go|going) back to my (old|former|previous|last) (job|company|employer)\b/,
    ],
    how: ["直接问从前的上司，一条短消息就够。", "Ask your old boss directly. A short message will do."],
    means: [
      "回头的人，公司不用从头教，所以这种事比你想的常见。要紧的是走的时候处得怎么样，现在有没有空位。",
      "Companies take people back more often than you'd think: there's nothing to teach them. What counts is how you left, and whether there's an opening.",
    ],
    watch: [
      "当初为什么走的，那件事现在还在不在？",
      "whatever made you leave may still be there. Ask somebody who stayed.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“最近常想起以前那份活。你们要是缺人，我很愿意聊聊。”",
        "“I've been thinking about my time with you. If you have an opening, I'd love to talk.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约一个还在那儿的同事喝咖啡，问问这阵子变了什么。",
        "have coffee with somebody who still works there, and find out what has changed.",
      ],
    },
    ask: ["当初是怎么走的？", "How did you leave?"],
  },
];
