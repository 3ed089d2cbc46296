import type { Subject } from "./subject";

/** What people ask in their later years, and those who worry about them. */
export const laterLife: readonly Subject[] = [
  {
    name: "festival-alone",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*要不要.{0,4}去)(?=.*(过年|春节|中秋|除夕|年三十|过节|元旦|年夜饭)).*((就|只)剩(下)?我|我(就|又|要|得)?一个人|自己(一个人)?过|冷冷清清|没人陪|(儿子|女儿|孩子们?).{0,8}不(能)?回(来|家))/,
      /\b(christmas|thanksgiving|new year'?s?( eve)?|easter|the holidays)\b.{0,30}\b(alone|by myself|on my own|nobody|no one)\b|\b(alone|by myself|on my own)\b.{0,16}\b(christmas|thanksgiving|new year'?s?|easter|the holidays)\b/,
    ],
    how: [
      "今天就约一个那天也没人陪的人，一起吃顿饭。",
      "Ask somebody today who'll be alone as well, and have dinner together.",
    ],
    means: [
      "难熬的多半是那一晚上，热闹都是别人的。桌上多一双筷子，就是过节了。",
      "It's mostly the one evening that's hard, when everybody else seems to be at a party. With a second plate on the table, it's a holiday.",
    ],
    watch: [
      "别说“你们玩你们的，不用管我”。家里人会当真。",
      "don't tell your family, “Don't worry about me.” They'll believe you.",
    ],
    yes: {
      when: "today",
      text: [
        "跟远处的家里人约好那天几点打视频，一边吃一边说。",
        "set a time with your family for a video call that day, and eat while you talk.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问问社区、老同事有没有聚餐。想一个人过也行，买几样自己爱吃的，早早睡。",
        "ask whether there's a dinner at your community center or church. If you'd rather be alone, buy what you like best and go to bed early.",
      ],
    },
  },
  {
    name: "learn-late",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /(眼睛|眼)花.{0,10}学|老年大学.{0,10}(跟不上|学不会|怕|笑)|^(?!.*(孩子|儿子|女儿|娃|宝宝|孙|驾照|学车|开车|转行|工作|考研|考证|留学|学历|本科)).*(([4-9]\d|[四五六七八九]十.?)岁?了?|把年纪|年纪大|退休|老了|老头|老太).{0,24}(学|练|画画|弹|跳舞|唱歌|书法|游泳).{0,20}(晚|得会|不会|学会|来得及|[成行]吗|笑|丢人|丢脸|还能|得动|难|要不要|该不该)/,
      /^(?!.*\b(son|daughter|kids?|career|job|degree|drive|driving)\b).*(\b(i'm|i am|at|turning|turned) [4-9]\d\b.{0,60}\b(learn|take up|pick up|lessons|start (playing|painting|dancing|singing))\b|\btoo old to (learn|start|take up|pick up)\b)/,
    ],
    how: [
      "学得会，就是慢一点。先去试听一节。",
      "You can still learn it. It only takes a little longer, so begin with a single lesson.",
    ],
    means: [
      "这样的班里，多半都是从零开始的，没人赶着考试。每天二十分钟，比星期天练两个钟头管用。",
      "Most people in such a class begin from nothing, and nobody has an exam to pass. Twenty minutes a day does more than two hours on Sunday.",
    ],
    watch: [
      "贵的先别买，借一件用着。哪儿疼就歇一天，别硬练。",
      "don't buy anything expensive yet, borrow it. If something hurts, take a day off.",
    ],
    yes: {
      when: "week",
      text: [
        "给社区或者老年大学打个电话，问哪个班收新手，能不能先坐进去听一次。",
        "call a community center, and ask which class takes beginners and whether you can sit in once.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先在家跟着视频学最简单的一样，学会了给一个人看。还想学，下个月再报名。",
        "learn the simplest piece from a video first, and show one person. If you want more, sign up next month.",
      ],
    },
  },
  {
    name: "own-money-late",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /^(?=.*(退休|养老金|[六七八]十|老姐妹|老哥们)).*(儿子|女儿|孩子|老伴|儿媳|女婿)们?.{0,6}(说|嫌|骂|不让|反对|不同意|觉得).{0,8}(浪费|乱花|瞎花|不值|瞎折腾|冤枉钱)/,
      /^(?=.*\b(retired|pension|social security|[67]\d)\b).*\b(son|daughter|kids|children|husband|wife)\b.{0,24}\b(waste|wasting|too much money|silly|ridiculous)\b/,
    ],
    how: [
      "花吧。自己挣的钱，花在自己身上不叫浪费。",
      "Go ahead. Your own money, spent on yourself, isn't wasted.",
    ],
    means: [
      "他们多半不是心疼钱，是怕你被骗、怕你累着。跟谁去、花多少、哪天完，说一遍就放心了。",
      "They mostly aren't counting your money. They're afraid that you'll be cheated or worn out. Tell them with whom, how much and until when.",
    ],
    watch: [
      "先留出半年的家用和看病的钱。便宜得出奇的团，都要从购物里赚回去，别报。",
      "keep half a year's living costs and something for the doctor. Tours that cost next to nothing make it up in the shops, so leave those.",
    ],
    yes: {
      when: "week",
      text: [
        "写一行数：一个月进多少，花多少，这件事花多少。拿给他们看一眼，就不用争了。",
        "write one line: what comes in each month, what goes out, and what this costs. Show it to them, and there's nothing left to argue about.",
      ],
    },
    no: {
      when: "first",
      text: [
        "先花一回小的：近一点的，短一点的。高高兴兴回来，下回没人拦你。",
        "try it small: closer, or shorter. Come back happy, and nobody will stop you the next time.",
      ],
    },
  },
  {
    name: "sell-for-child",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?=.*(儿子|女儿|孩子|闺女|女婿|孙子))(?=.*(首付|婚房|买房|彩礼|开店|还债|房贷|留学)).*((卖|抵押).{0,6}(房|屋)|(房|屋)子?.{0,4}(卖|抵押)|养老钱|棺材本|退休金|积蓄|存款|老本)/,
      /\b(son|daughter|kids?|child)\b.{0,60}\b(down payment|buy a house|wedding|debts?)\b.{0,60}\b(my|our) (savings|pension|retirement|house|home)\b|\b(my|our) (savings|pension|retirement|house|home)\b.{0,40}\b(son|daughter|kids?|child)('s)?\b.{0,20}\b(down payment|house|wedding|debts?)\b/,
    ],
    how: [
      "先把自己养老的那份留够，剩下的才谈给不给。",
      "First set aside what you'll need yourself. Only the rest is up for discussion.",
    ],
    means: [
      "孩子手头紧，还能再挣。你到了八十岁，就只有现在留下的这些。",
      "Your child can still earn. At eighty, you'll have what you keep now.",
    ],
    watch: [
      "给了就当是送的。要写上名字、要算借的，趁现在说，白纸黑字。",
      "treat it as a gift, because it may never come back. If it's a loan, or your name belongs on the deed, put that in writing now.",
    ],
    yes: {
      when: "week",
      text: [
        "写一张纸：一年花多少，看病留多少，老了住哪儿。算完再说得出能拿多少。",
        "write down what you spend in a year, what you'd need if you fell ill, and where you'd live. Then you know what you can give.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这份我要留着养老。我能出的就这么多，别的你们慢慢攒。”",
        "“This part is for my old age. That's what I can give you, and the rest is yours to save.”",
      ],
    },
  },
  {
    name: "elder-drives",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?=.*([6-9]\d|[六七八九]十|岁数|年纪|老了|眼睛|腿脚|劝|不放心|担心|摔|拦)).*(爸|妈|爷爷|奶奶|外公|外婆|老伴|公公|婆婆|岳父|岳母|老人).{0,20}(还|非要|天天|坚持|偏要|老是|总).{0,6}(骑|开).{0,6}(车|摩托|三轮|老头乐)/,
      /\b(dad|father|mom|mum|mother|grandpa|grandma|grandfather|grandmother)\b.{0,60}\b(still driv\w*|shouldn't (be )?driv\w*|stop (him |her )?(from )?driving|give up (the |his |her )?(car|keys|driving|license))\b/,
    ],
    how: [
      "先跟着走一趟，看清是哪儿让你不放心，再谈换什么走。",
      "Go along for one ride first, and see what worries you. Then talk about how else to get around.",
    ],
    means: [
      "一下子不让碰车，等于把菜场、棋友、医院一起拿走。先有了别的走法，人才肯放手。",
      "Taking the keys takes away the shops, the friends and the doctor as well. People let go once there's another way to get there.",
    ],
    watch: [
      "这一年摔过、蹭过、迷过路，或者吃的药让人犯困，就别慢慢谈，先问医生还能不能上路。",
      "after a fall, a scrape or getting lost this year, or with pills that make them drowsy, don't take your time. Ask the doctor whether it's still safe.",
    ],
    yes: {
      when: "week",
      text: [
        "先换掉最险的那一段：天黑不走，早晚高峰不走，大路你来送。",
        "begin with the riskiest part: nothing after dark, no rush hour, and on the big roads you drive.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“不是嫌你老，我是怕接到那个电话。菜我来买，你去找朋友，我送。”",
        "“It isn't your age. I'm afraid of that phone call. I'll do the shopping, and I'll drive you to your friends.”",
      ],
    },
  },
];
