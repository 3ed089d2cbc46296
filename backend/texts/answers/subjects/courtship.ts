import type { Subject } from "./subject";

/** Getting to know each other, and the questions that come up on the way. */
export const courtship: readonly Subject[] = [
  {
    name: "who-pays",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /约会.{0,12}(谁|该不该).{0,4}(买单|付钱|请客|付)|第一次.{0,8}(AA|aa|买单)/,
      /\b(who|should (i|he|she)|do (i|we)) (should |has to )?(pay|pays|split)\b.{0,24}\b(date|check|bill|dinner)\b|\bsplit the (bill|check) on\b/,
    ],
    how: [
      "谁约的谁付，另一个说一句“下回我来”。",
      "Whoever asked pays. The other one says, “The next one's on me.”",
    ],
    means: [
      "没人算得清谁该付。看得出来的是，另一个有没有当成应该的。",
      "There's no rule that everybody knows. What people notice is whether it's taken for granted.",
    ],
    watch: [
      "谁付了钱，都不等于对方欠了什么。拿这个来逼你的人，别再见。",
      "nobody owes anything for a dinner. If somebody hints that you do, don't meet again.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“今天我来，你请咖啡。”", "“I've got this one. You get the coffee.”"],
    },
    no: {
      when: "first",
      text: [
        "手头紧，就约不花钱的：散步、看展、逛市场。",
        "if money's tight, suggest something that costs little: a walk, a market, a free concert.",
      ],
    },
  },
  {
    name: "show-phone",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(给|让)(他|她|男友|女友|老公|老婆|对象|男朋友|女朋友)看.{0,4}手机|(他|她|男友|女友|老公|老婆|对象|男朋友|女朋友)要(看|查)(我)?(的)?手机/,
      /\b(let|show|give)\b.{0,24}\b(see|look at|check|go through|have)?\b ?my (phone|texts|messages|password|passcode)\b|\bwants to (see|check|go through) my (phone|texts|messages)\b/,
    ],
    how: [
      "你自己乐意才给，不给也不是心里有鬼。",
      "Only if you'd do it gladly. Saying no doesn't mean that you're hiding something.",
    ],
    means: [
      "看过一次，往往还想看下一次。真正的问题是{他|对方}在怕什么，那要问，不要翻。",
      "One look is mostly followed by the next. What helps is to ask what {he's|they're} afraid of.",
    ],
    watch: [
      "不给就发火、要密码、看你在哪儿、不许你见朋友，这是管着你，不是在乎你。告诉一个信得过的人。",
      "anger when you say no, asking for passwords, tracking you, keeping you from friends: that's control, not love. Tell somebody you trust.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我没什么要瞒的，聊天我想自己留着。你担心的是哪一样？”",
        "“I've nothing to hide, and I'd like to keep my chats to myself. What's worrying you?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说好两件让彼此安心的事：晚归说一声，跟谁出去说一声。",
        "agree on two things that put you both at ease, such as a text when one of you is late.",
      ],
    },
  },
  {
    name: "parents-against",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(男友|女友|男朋友|女朋友|对象).{0,12}(爸|妈|爸妈|父母|家里).{0,5}不(太|怎么)?(喜欢|满意|待见)[他她]|(爸|妈|爸妈|父母|家里)(好像|都)?(不同意|不太?喜欢|反对|看不上|不满意)(我)?(的)?(男友|女友|男朋友|女朋友|对象|他|她|我们|这门亲)/,
      /\bmy (parents|mom|mum|mother|dad|father|family) (don'?t|doesn'?t|hates?|dislikes?|(is|are) against|disapproves?|can'?t stand)\b.{0,12}\b(my (boyfriend|girlfriend|fianc[eé]e?|partner)|who i'?m (dating|seeing)|him|her|us)\b/,
    ],
    how: [
      "可以接着处。先问爸妈一句：“你们最不放心哪一件事？”",
      "You can go on. Ask your parents, “What's the one thing that worries you most?”",
    ],
    means: [
      "“就是不喜欢”没法谈，具体的一件事才能谈：工作，脾气，还是离得太远。",
      "“We just don't like it” can't be answered. One particular thing can: the job, the temper, the distance.",
    ],
    watch: [
      "要是好几个疼你的人都担心{他|对方}的脾气、钱或者管着你，就认真听一回。",
      "if several people who love you are afraid for you, because of a temper, money or control, take it seriously.",
    ],
    yes: {
      when: "week",
      text: [
        "约一顿短的，一起包饺子、修东西，别面对面审。",
        "have them meet for something short with work to do, such as cooking. Nobody likes an interview.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不争，一个月不提。你过得好，他们看得见。",
        "stop arguing for a month. Let them see that you're doing well.",
      ],
    },
  },
  {
    name: "wedding-size",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(想|要).{0,4}(大办|办大|简单办|小办|不办|旅行结婚).{0,16}(他|她|我|爸妈|家里|对方).{0,4}(想|要|不想|不同意)/,
      /\b(big|huge|large|fancy)\b.{0,24}\bwedding\b.{0,30}\b(small|tiny|simple|quiet|elope)\b|\b(small|simple|quiet) (wedding|one)\b.{0,30}\b(big|huge|large)\b|\belop(e|ing)\b/,
    ],
    how: [
      "各写三样少了会难过的，就照这六样来办。",
      "Each of you writes down three things you'd miss. Build the day around those six.",
    ],
    means: [
      "一个怕冷清，一个怕当众站着，都不是钱的事。分成两场也行：登记只有几个人，另一天请客。",
      "One is afraid of a quiet day, and the other of a hundred eyes. It can be two days: a few people for the vows, and a party later.",
    ],
    watch: [
      "谁出钱谁说了算，这话先挑明。借钱办的排场，婚后要还。",
      "if parents pay, ask first what they expect for it. And don't borrow for one day.",
    ],
    yes: {
      when: "week",
      text: [
        "先写名单：半年里你们俩都会打电话的人。多半就是该来的人数。",
        "make the list first: people whom one of you has called in the last half year. That's mostly the right size.",
      ],
    },
    no: {
      when: "week",
      text: [
        "去看两个场地，一大一小，各站五分钟。",
        "look at two places, one big and one small, and stand in each for five minutes.",
      ],
    },
  },
  {
    name: "forgot-the-day",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(他|她|老公|老婆|男友|女友|男朋友|女朋友|对象)(又)?(忘了?|没记住|不记得)(我们?的?)?(生日|纪念日|情人节|结婚)/,
      /\b(he|she|husband|wife|boyfriend|girlfriend|partner) (totally |completely )?(forgot|didn'?t remember|missed|forgets)\b.{0,16}\b(birthday|anniversary|valentine'?s|mother'?s day|date night)\b/,
    ],
    how: [
      "你没有小题大做。今天就说：“你忘了，我挺难过的。”",
      "You're not overreacting. Say it today: “You forgot, and I was sad.”",
    ],
    means: [
      "忘了日子，不等于忘了你。可你不说，{他|对方}就不知道这一天对你有多重。",
      "Forgetting a date isn't forgetting you. But if you don't say it, {he|they} won't know how much it matters.",
    ],
    watch: [
      "别等着看{他|对方}什么时候想起来，等得越久，火越大。",
      "don't wait to see whether it comes back by itself. That only makes you angrier.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“星期六补过吧，你来安排，我什么都不管。”",
        "“Let's do it on Saturday instead. You plan it, and I'll just show up.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "明年的日子一起存进两个人的手机，提前一个星期响。",
        "put next year's date into both phones, with a reminder a week before.",
      ],
    },
  },
  {
    name: "friends-ex",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(跟|和)(朋友|闺蜜|兄弟|室友)(的)?(前任|前男友|前女友).{0,8}(在一起|约会|谈|交往)|喜欢上.{0,4}(朋友|闺蜜|兄弟|室友)的前/,
      /\b(date|dating|see|seeing|go out with|kissed?|sleep with|crush on|like|into)\b.{0,10}\bmy (\w+ )?(friend|sister|brother|cousin|roommate|bestie)'?s ex\b/,
    ],
    how: ["先问你的朋友，趁什么都还没发生。", "Ask your friend first, before anything happens."],
    means: [
      "分手很久、分得平和，多半说得通。从别人嘴里听来，就很难原谅。",
      "If it's long over, most people can live with it. What they can't forgive is hearing it from others.",
    ],
    watch: [
      "朋友要是还在难过，就得选一样。别两头瞒着。",
      "if your friend is still hurting, you may have to choose. Don't hide it from either of them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“有件事我想先问你：我跟他挺聊得来，你会难受吗？说实话。”",
        "“I'd like to ask you before anything happens. Your ex and I get along. Would it hurt you? Be honest.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先放一个月不见，看看是真喜欢，还是只是近。",
        "stay away for a month, and see what's left of it.",
      ],
    },
  },
  {
    name: "age-gap",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(比我|我比[他她])(大|小)(了)?[\d一二三四五六七八九十]+(多)?岁.{0,10}(合适|行|能|可以|好|吗)|年龄差|差[\d一二三十]+岁/,
      /\b\d+ years (older|younger)\b.{0,40}\b(work|okay|ok|weird|too much|problem|bad|wrong|last)\b|\bage (gap|difference)\b/,
    ],
    how: [
      "大人之间可以，只要接下来五年想过的日子差不多。",
      "Between grown-ups it can, if you want the same things from the next five years.",
    ],
    means: [
      "差的不是岁数，是一个想安顿、一个还想闯。孩子、工作、住哪儿，先对一遍。",
      "It's rarely the number that parts people. It's that one wants to settle down and the other wants to get going. Compare notes on children, work and where to live.",
    ],
    watch: [
      "没满十八岁的，不行，对方是大人就更不行，去告诉一个信得过的大人。钱和朋友都由一个人说了算，也要当心。",
      "if one of you is under eighteen, no. And be careful when the older one decides about money and friends.",
    ],
    yes: {
      when: "week",
      text: [
        "各写一句：五年以后的星期天想怎么过。换着看。",
        "each of you writes down what a Sunday should look like in five years. Then swap.",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟{他|对方}的朋友吃顿饭，再带{他|对方}见见你的。看两边坐不坐得住。",
        "have dinner with each other's friends. See whether you're both at ease.",
      ],
    },
  },
  {
    name: "date-a-parent",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(对象|他|她|男方|女方).{0,6}(带(着)?(个|两个)?(孩子|娃)|有(个)?孩子).{0,16}(能|要不要|该不该|可以|合适|处|谈|嫁|娶)/,
      /\b(date|dating|see|seeing|marry|go out with)\b.{0,16}\b(someone|somebody|a (man|woman|guy|girl|single (mom|dad|mother|father)|widower|widow)) (with|who has) (\w+ )?(kids?|children|a (son|daughter|child))\b|\b(date|dating) a single (mom|dad|mother|father)\b/,
    ],
    how: [
      "可以，只要有些晚上你排第二，也不委屈。",
      "Yes, if you can be second on some evenings and not mind.",
    ],
    means: [
      "孩子不是要跟你抢人，是先来的。肯慢慢来的人，过一年常常多出一个小朋友。",
      "The child isn't a rival, and was there first. People who take it slowly often gain a small friend within a year.",
    ],
    watch: [
      "别急着见孩子，也别急着当爸当妈。处稳了半年再见不迟。",
      "don't meet the child too early, and don't play the parent. After half a year it's soon enough.",
    ],
    yes: {
      when: "week",
      text: [
        "问一句：“平常的一个星期，孩子几天在你这儿？”照着排你们的日子。",
        "ask which days the child is there, and plan your evenings around them.",
      ],
    },
    no: {
      when: "week",
      text: [
        "你不想跟孩子一起过，就早点说，这没有错。",
        "if you don't want to live with children, say so early. There's nothing wrong with that.",
      ],
    },
  },
  {
    name: "forgive-affair",
    matter: "love",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(原谅|原不原谅).{0,6}(出轨|劈腿|外遇)|(出轨|劈腿|外遇)(了)?.{0,12}(原谅|过下去|给.{0,4}机会)/,
      /\b(forgive|take (him|her|them) back|stay with|give (him|her) another chance|get over)\b.{0,30}\b(cheat\w*|affair|unfaithful|infidelity)\b|\b(cheated( on me)?|had an affair)\b.{0,50}\b(forgive|take (him|her) back|stay|leave|another chance)\b/,
    ],
    how: [
      "这个星期不用定。先看两样：{他|对方}有没有全说出来，那边断没断。",
      "You needn't decide this week. First see two things: whether you've been told everything, and whether it's over.",
    ],
    means: [
      "原谅不是一天的事，也不等于留下。有人原谅了还是走，有人留下，用了两年。",
      "Forgiving takes longer than a day, and it isn't the same as staying. Some forgive and leave. Some stay, and it takes two years.",
    ],
    watch: [
      "别为了孩子或者面子马上点头，也别今晚就发到朋友圈。去做一次身体检查。",
      "don't say yes quickly for the children's sake, and don't tell everybody tonight. And get yourself tested.",
    ],
    yes: {
      when: "week",
      text: [
        "找一位婚姻咨询师，三个人坐下来谈一次，再想下一步。",
        "see a couples counselor together once, and think about the next step after that.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "分开睡几晚，或者去姐妹、朋友家住两天。能睡着，才想得清。",
        "sleep apart for a few nights, or stay with a friend. You'll think better once you've slept.",
      ],
    },
  },
  {
    name: "ex-pictures",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /^(?!.*(他|她|老公|老婆|男友|女友|男朋友|女朋友|对象).{0,12}(留着|没删|存着)).*((删|留).{0,6}(前任|前男友|前女友|他|她|我们).{0,4}(照片|合照|聊天记录|微信)|(前任|前男友|前女友).{0,4}(照片|合照|聊天记录).{0,6}(删|留))/,
      /\b(delete|keep|get rid of|throw (away|out)|burn)\b.{0,10}\b(my ex'?s|(his|her|our) (old )?|pictures? (of|with) my ex|photos? (of|with) my ex).{0,10}(pictures?|photos?|texts?|letters?|messages?|number)?\b/,
    ],
    how: [
      "先挪到一个看不见的文件夹，三个月以后再定。",
      "Move them into a folder you don't see, and decide in three months.",
    ],
    means: [
      "今天删，夜里可能后悔；天天看得见，又好不了。",
      "Delete them today, and you may want them back tonight. See them every day, and it won't heal.",
    ],
    watch: [
      "私密的照片，两边都删掉，也请{他|对方}删。有人拿它吓你，留证据，报警。",
      "private pictures should go for good, on both phones. If anybody threatens you with them, keep the proof and go to the police.",
    ],
    yes: {
      when: "today",
      text: [
        "请一个朋友坐旁边，十分钟挪完，然后出去吃饭。",
        "have a friend sit with you, do it in ten minutes, and go out to eat.",
      ],
    },
    no: {
      when: "first",
      text: [
        "换一张新的锁屏，明天早上就不一样。",
        "change your lock screen. Tomorrow morning will feel different.",
      ],
    },
  },
  {
    name: "money-fights",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["couple-money"],
    cues: [
      /(跟|和)?(老公|老婆|他|她|对象|男友|女友).{0,8}(为|因为)(了)?钱.{0,4}(吵|闹)|(老|总|天天)(为|因为)钱吵/,
      /\b(fight\w*|argu\w+|disagree\w*|quarrel\w*)\b.{0,10}\b(about|over) (the )?(money|spending|bills|finances)\b/,
    ],
    how: [
      "三份：一份管家用，两个人各留一份，怎么花都不用解释。",
      "Make it three pots: one for the household, and one for each of you that needs no explaining.",
    ],
    means: [
      "吵的是钱，争的多半是别的：一个怕不够，一个怕被管。",
      "It's rarely about the sum. One is afraid of running out, and the other of being told what to do.",
    ],
    watch: [
      "刷完卡、发完火的时候别谈。有人欠了债瞒着，就先把账全摊开。",
      "don't talk right after a purchase or a fight. If there are hidden debts, everything goes on the table first.",
    ],
    yes: {
      when: "week",
      text: [
        "每月一号，喝着茶对二十分钟账，只看数，不翻旧账。",
        "twenty minutes on the first of each month, with coffee: only the figures, and nothing from last year.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先说好一个数，超过它才要商量，不到的谁也不问。",
        "agree on a sum above which you ask each other. Below it, nobody comments.",
      ],
    },
  },
  {
    name: "partner-earns-more",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老婆|老公|女友|男友|她|他|对象)(挣|赚)(的|得)?(钱)?比我多|(?<!(同事|新人|新来的|同学|朋友|邻居)[^,。]{0,5})(工资|收入)比我高/,
      /\b(wife|husband|girlfriend|boyfriend|partner|he|she) (earns|makes) (\w+ )?more (money )?than (me|i do)\b/,
    ],
    how: [
      "说出来：“我有点不是滋味，不是怪你。”多半说完就轻了一半。",
      "Tell {him|them}: “It bothers me a little, and it isn't your fault.” Said aloud, it's half as heavy.",
    ],
    means: [
      "一家人的钱谁多谁少，过几年常常会换。你撑起的那些，工资单上看不见。",
      "Who earns more often changes over the years. And much of what you do for the two of you is on no payslip.",
    ],
    watch: [
      "别拿花钱来找平，也别在别人面前拿{他|对方}开玩笑。",
      "don't make up for it by spending, and no jokes about it in front of others.",
    ],
    yes: {
      when: "week",
      text: [
        "家用按各自挣的比例出，剩下的各归各。",
        "pay for the household in proportion to what you earn, and keep the rest for yourselves.",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下三件家里离了你不行的事。",
        "write down three things that wouldn't work at home without you.",
      ],
    },
  },
  {
    name: "dating-break",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(相亲|约会|交友软件|探探).{0,10}(歇|停|卸载|不想|累)|(要不要|该不该).{0,4}(继续|再)(相亲|用.{0,4}软件)/,
      /\b(take|need|taking) a break\b.{0,10}\b(from )?(dating|tinder|hinge|bumble|the apps|men|women)\b|\b(back on|delete|quit|off) (tinder|hinge|bumble|the (dating )?apps|dating apps)\b/,
    ],
    how: [
      "一想到要聊天就累，那就歇一个月。还有点好奇，就只留一个软件。",
      "If the thought of another chat makes you tired, take a month off. If you're still curious, keep one app and no more.",
    ],
    means: [
      "累的时候，谁看着都不对。歇够了再看，人还是那些人，你不一样了。",
      "When you're worn out, nobody seems right. After a rest they're the same people, and you aren't.",
    ],
    watch: [
      "别半夜刷。没见过面就提钱、教你投资的，马上拉黑。",
      "no scrolling at midnight. And block anybody who talks about money or investments before you've met.",
    ],
    yes: {
      when: "week",
      text: [
        "把省下来的三个晚上给朋友，或者去一个每星期都见得着人的地方。",
        "give those evenings to friends, or to something where you see the same people every week.",
      ],
    },
    no: {
      when: "week",
      text: [
        "一天最多看十分钟，聊三天就约见面，白天，半个钟头。",
        "ten minutes a day at most, and after three days of writing, meet for half an hour in the daytime.",
      ],
    },
  },
  {
    name: "own-up-affair",
    matter: "love",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(我)(出轨|劈腿|亲了别人|吻了别人|跟别人).{0,20}(告诉|坦白|说|瞒)|(告诉|坦白).{0,8}(出轨|劈腿|吻了|亲了)/,
      /\b(tell|confess|admit|come clean|hide)\b.{0,40}\b(i (cheated|kissed|slept with|had an affair)|(about )?(the|my|a) (kiss|affair|one[- ]night stand|cheating))\b|\bi (cheated( on)?|kissed (someone|somebody|another)|slept with (someone|somebody))\b.{0,60}\b(tell|confess|admit|know|hide)\b/,
    ],
    how: [
      "说，自己说，别等别人先开口。说之前先断干净。",
      "Yes. Say it yourself, before somebody else does, and end it first.",
    ],
    means: [
      "瞒着，往后每次好好相处都带着刺。说了会很难，可{他|对方}有权知道自己跟谁在一起。",
      "Hidden, it sits between you on every good day. It'll be hard to hear, but {he has|they have} a right to choose with open eyes.",
    ],
    watch: [
      "别用细节换自己轻松，也别说“都怪喝了酒”。做一次身体检查。{他|对方}动过手，就先顾自己安全。",
      "leave out the details, and don't blame the drinks. Get tested if there's any reason to. If {he has|they have} ever hurt you, your safety comes first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我做了一件对不起你的事。我亲了别人，已经断了。你想问什么，我都照实说。”",
        "“I did something that hurts you. I kissed somebody, and it's over. Ask me anything, and I'll tell you the truth.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先弄清楚你要的是什么：留下，还是走。别让{他|对方}替你猜。",
        "first be clear with yourself whether you want to stay. Don't leave {him|them} to guess that as well.",
      ],
    },
  },
  {
    name: "cancels-dates",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(他|她|对方).{0,6}(又|总|老|两次|好几次|连着).{0,6}(取消|放鸽子|改期|爽约)/,
      /\b(he|she|they)\b.{0,4}\b(keeps? )?(cancel\w*|flaked|flakes|bailed|rescheduled|canceling)\b.{0,16}\b(twice|again|two times|three times|last minute|our|on me|every)\b/,
    ],
    how: [
      "这次别再提议了，让{他|对方}来定日子。",
      "Don't suggest another day. Leave the next one to {him|them}.",
    ],
    means: [
      "真有事又想见你的人，取消的时候会顺手说个新日子。没说，也是答案。",
      "Somebody who has to cancel and wants to see you names another day in the same breath. If not, that's an answer, too.",
    ],
    watch: [
      "别替{他|对方}找理由，也别发长长的一段去问。",
      "don't make up excuses for {him|them}, and don't send a long message.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: ["“没事。你哪天方便，跟我说一声。”", "“No problem. Tell me when it suits you.”"],
    },
    no: {
      when: "tonight",
      text: [
        "那个空出来的晚上，约一个从不放你鸽子的人。",
        "give the free evening to somebody who always turns up.",
      ],
    },
  },
  {
    name: "cancel-tonight",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /(今晚|今天|明天|周末)(的)?(约会|聚会|饭局|聚餐).{0,10}(取消|不想去|推掉|要不要去|还去吗)|(取消|推掉)(今晚|今天|明天)?(的)?(约会|聚会|饭局)/,
      /\b(cancel|skip|bail on|get out of|call off)\b.{0,6}\b(my |our |the |tonight'?s )?(date|dinner|drinks|plans|party|lunch|coffee)\b.{0,8}(\b(tonight|today|tomorrow|on \w+day)\b)?/,
    ],
    how: ["去一个钟头，想走就走。", "Go for an hour. You may leave after that."],
    means: [
      "出门前最不想去，坐下来多半就好了。你在意的那一点，别人几乎看不见。",
      "It's worst just before you leave the house. And whatever you see in the mirror, hardly anybody else will.",
    ],
    watch: [
      "发烧、难受，或者对那个人心里发毛，就别去，不用解释。",
      "with a fever, or a bad feeling about the person, stay home. You needn't explain.",
    ],
    yes: {
      when: "first",
      text: [
        "现在就说好几点走，回家的车也想好。",
        "say now until when you can stay, and know how you'll get home.",
      ],
    },
    no: {
      label: ["可以这样发", "You could write"],
      text: [
        "“今晚我状态不行，星期四可以吗？”取消的时候，带上新的日子。",
        "“I'm not up to it tonight. How about Thursday?” If you cancel, offer another day.",
      ],
    },
  },
  {
    name: "first-love",
    matter: "love",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(初恋|旧情人|老情人|从前的(男|女)朋友).{0,12}(找我|联系|加我|见面|重新|出现)/,
      /\b(first love|old flame|high school sweetheart|ex from (college|high school)|old (boyfriend|girlfriend))\b/,
    ],
    how: [
      "可以聊一次，先想好：你想见的是{他|对方}，还是二十岁的自己？",
      "You can write back. First ask yourself whom you'd like to see again: {him|them}, or yourself at twenty.",
    ],
    means: [
      "老照片里没有房租，也没有吵架。见一面喝杯茶，多半就分得清。",
      "Old pictures show no rent and no quarrels. One cup of coffee mostly tells you which it is.",
    ],
    watch: [
      "哪一边还有伴，就别瞒着。没见面就提钱、提难处的，多半是冒名的骗子，先打个视频。",
      "if either of you has a partner, don't do it in secret. And if money comes up before you've met, it's probably somebody using the name. Ask for a video call.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“看到你的名字，吓了一跳，也挺高兴。这些年过得怎么样？”",
        "“What a surprise to see your name. How have the years been?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不想翻出来，就不回。回忆留着，不用对方也在场。",
        "if you'd rather leave it, leave it. You can keep the memory without the person.",
      ],
    },
  },
  {
    name: "meet-their-kids",
    matter: "love",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(见|认识)(他|她|对方|男友|女友)的?(孩子|儿子|女儿|娃)/,
      /\bmeet(ing)? (his|her|their|my (boyfriend|girlfriend|partner)'s) (kids?|children|son|daughter)\b/,
    ],
    how: [
      "处满半年、两个人都打算往下走，再见。",
      "After about half a year, when you're both sure you want to go on.",
    ],
    means: [
      "孩子容易亲近人，也容易再失去一次。晚一点见，对谁都没有坏处。",
      "Children get attached quickly, and then they'd lose somebody again. Waiting a little harms nobody.",
    ],
    watch: [
      "头一回别当着孩子搂抱，也别带大礼物。孩子不理你，很正常。",
      "the first time, no kissing in front of them and no big presents. If they ignore you, that's normal.",
    ],
    yes: {
      when: "week",
      text: [
        "约一个钟头的冰淇淋或者公园，你就是“爸爸的朋友”。",
        "an hour in the park with ice cream is enough. You're a friend of their parent's, and no more yet.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我很想认识他们，也不着急。你觉得什么时候他们准备好了？”",
        "“I'd love to meet them, and there's no hurry. When do you think they'll be ready?”",
      ],
    },
  },
  {
    name: "own-past",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(告诉|坦白|说).{0,8}(以前|过去|前任|谈过几个|睡过|几个(男|女)朋友)|(谈过几个|几段感情).{0,8}(说|告诉)/,
      /\b(tell|told)\b.{0,24}\b(how many (people|men|women|guys|partners)|my (past|number|body count|exes))\b/,
    ],
    how: [
      "数目不用报，跟健康有关的要说。",
      "You don't owe anybody a number. What matters for your health, yes, say that.",
    ],
    means: [
      "知道了几个，什么也说明不了，只会让人去比。你从那几段里学到了什么，倒值得讲。",
      "A number explains nothing and only makes people compare. What you learned from it is worth telling.",
    ],
    watch: [
      "拿你的过去来羞辱你、翻来覆去审你的人，问题在他那儿。",
      "if somebody uses your past to shame you, or keeps questioning you, the trouble isn't your past.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“以前的事，要紧的我都会告诉你。几个人，我不想拿来数。我们俩都去做个检查，好吗？”",
        "“I'll tell you anything that matters for us. I don't count people. Shall we both get tested?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先想清楚{他|对方}为什么问：怕比不过，还是怕你还惦记谁。回答那一样。",
        "ask yourself why {he asks|they ask}: fear of being compared, or of somebody you still miss. Answer that.",
      ],
    },
  },
  {
    name: "partners-friend",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|他|她).{0,6}(有个|的)(异性|女性|男性)?(女|男|异性)(朋友|闺蜜|兄弟|同事).{0,20}/,
      /\b(husband|boyfriend|partner|fianc[eé])'?s (female|girl|woman|lady) (friend|best friend|coworker)\b|\b(wife|girlfriend|partner|fianc[eé]e)'?s (male|guy|man) (friend|best friend|coworker)\b|\b(he|she) has a (female|male) best friend\b/,
    ],
    how: [
      "看瞒不瞒。你都知道、也见得着，多半就是朋友。",
      "Look at what's hidden. If you know about it and could come along, it's probably just a friend.",
    ],
    means: [
      "让人不安的不是有这么个人，是你觉得自己被放在了外面。",
      "It's rarely the friend that hurts. It's the feeling of being left outside.",
    ],
    watch: [
      "别去查手机，也别逼着二选一。删聊天记录、见面不说，那才要坐下来谈。",
      "no searching phones, and no “her or me.” Deleted chats and secret meetings are another matter, and then you need to talk.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想认识认识她。星期六叫她来家里吃饭，好吗？”",
        "“I'd like to get to know her. Shall we have her over on Saturday?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说出你缺的那一样：一个只归你们俩的晚上。",
        "say what you're missing, such as an evening that's only for the two of you.",
      ],
    },
  },
  {
    name: "works-too-much",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|他|她|对象|男友|女友).{0,8}(天天|总|老|一直|只顾)(是)?(加班|工作|忙).{0,20}/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she)\b.{0,8}\b(works? (all the time|too much|constantly|every weekend|late every)|is always (working|at work)|workaholic|never home)\b/,
    ],
    how: [
      "别要“多陪陪我”，要一个固定的晚上。",
      "Don't ask for more time. Ask for one evening a week that nothing may move.",
    ],
    means: [
      "“多一点”谁都会点头，然后照旧。“星期三七点，手机放门口”，做没做到看得见。",
      "Everybody says yes to “more,” and nothing changes. “Wednesday at seven, phones by the door” either happens or doesn't.",
    ],
    watch: [
      "先弄清是为什么：怕丢饭碗，缺钱，还是不想回家。三样要三种谈法。",
      "find out first what it's about: fear for the job, money, or not wanting to come home. Each needs another talk.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想你了。星期三晚上归我，行吗？我来做饭，你只管到。”",
        "“I miss you. Can Wednesday night be mine? I'll cook. You just turn up.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "你的晚上也别空等：约朋友，报一门课。有人等得太久，就不等了，{他|对方}也该知道。",
        "don't spend the other evenings waiting. See friends, take a class. And say that you won't wait forever.",
      ],
    },
  },
];
