import type { Subject } from "./subject";

/** Grown children, old parents, and whoever comes after a loss. */
export const kin: readonly Subject[] = [
  {
    name: "keepsake",
    matter: "family",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(首饰|遗物|东西|手表|镯子|戒指|照片|相册).{0,16}(拿走|拿了|分|独吞|没给我|不给我)|(留|要)(个|一个|一件)?(念想|纪念)/,
      /\b(jewel\w*|ring|watch|things|photos?|belongings)\b.{0,40}\b(took|kept|won't give|everything)\b|\bkeepsake\b|\bsomething to remember\b/,
    ],
    how: ["开口，只要一样，说清楚是哪一样、为什么。", "Ask. Name one thing, and say why it's that one."],
    means: [
      "说“你都拿走了”，接下来就是算账。说“我想要妈做饭时戴的那只镯子”，多半给得出来。",
      "“You took everything” begins a quarrel. “I'd love the ring she wore when she cooked” is easy to say yes to.",
    ],
    watch: [
      "别在群里说，也别让另一半替你去要。值钱的怎么分，另找一天谈。",
      "not in the family chat, and not through your husband or wife. Who gets what it's worth is for another day.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“东西你收着，我不争。我就想要那一件，想她的时候能拿出来看看。”",
        "“Keep the rest, I won't fight over it. I'd like just this one, for the days when I miss her.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约着一起看老照片，一人讲一件从前的事。话说到那儿，再提那一样。",
        "look at old photos together first, and each tell a story. Then bring it up.",
      ],
    },
  },
  {
    name: "childs-partner",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(闺女|女儿|儿子|孩子)[^,。]{0,4}(找|谈|处|交|带)了?(个|一个)?[^,。]{0,8}(对象|男朋友|女朋友|男友|女友|离过婚|外地).{0,60}(松口|同意|答应|反对|拦|看不上|不满意|不乐意|意见|坎|怎么办|接受)/,
      /\btell my (son|daughter)\b.{0,16}\b(girlfriend|boyfriend|wife|husband|fianc\w+)\b.{0,10}\b(is|was|are)\b|\bmy (son|daughter)('s| is| has)? .{0,16}\b(boyfriend|girlfriend|fianc\w+|dating|marrying)\b.{0,60}\b(don't (like|approve|trust)|not good enough|object|approve|accept|against|blessing)\b/,
    ],
    how: [
      "请来家里吃顿饭，看看两个人怎么相处，再说话。",
      "Have them over for dinner and watch how the two treat each other. Then say something.",
    ],
    means: [
      "条件会变，待人的样子不大会变。你硬拦，孩子忙着护那个人，就看不见毛病了。",
      "Money comes and goes, and kindness mostly stays. If you stand in the way, your child is busy defending, and sees no faults.",
    ],
    watch: [
      "你们老两口先说好，别一个唱红脸一个唱白脸。真看见动手、骗钱，才直说。",
      "agree between the two of you first. Speak up plainly only if there are blows or lies about money.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“日子是你们过，我们就想知道一件事：遇上难处，你们打算怎么办？”",
        "“It's your life. There's one thing we'd like to know: what will you two do when it gets hard?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把不放心的写下来，只留一条，挑孩子心情好的时候问。别的先放着。",
        "write down what worries you, keep only one point, and ask about it on a good day.",
      ],
    },
  },
  {
    name: "speak-or-bear",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /说(呢|出来)?还是(不说|忍|算了|憋着)|忍(着|呢|下去|忍)?还是(说|翻脸|吵)|忍不忍|要不要忍/,
      /\b(say something or|speak up or|bring it up or|let it (go|slide) or)\b/,
    ],
    how: ["说，就今天，只说这一件。", "Say it, today, and only this one thing."],
    means: [
      "忍下来的不会没有，会攒着，哪天为一个碗爆出来。一次说一件，谁都下得来台。",
      "What you swallow doesn't go away. It adds up, until you shout about a cup. One thing at a time is easy to hear.",
    ],
    watch: [
      "婆家、娘家的事，让亲生的那一个去说。怕对方发火动手，就先找人陪着。",
      "with in-laws, let the one who grew up there do the talking. If you're afraid of the reaction, have somebody with you.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个是我的，我还在用。下回要拿，先问我一声。”说完就说别的。",
        "“There's one small thing I'd like to be different, and I'd rather say so than be annoyed.” Then name it, and talk about something else.",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下要说的那一句，砍到十五个字。砍得下来，就说得出口。",
        "write down what you'd say, and cut it to ten words. Then it's easy to say.",
      ],
    },
  },
  {
    name: "remarry-and-children",
    matter: "family",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(孩子|儿子|女儿|儿女|子女|娃).{0,10}(反对|不同意|不接受|不让|闲话|介意|不认|不高兴|讨厌).{0,12}(再婚|再找|改嫁|老伴|新?(男|女)(朋)?友|后妈|后爸|继父|继母|跟别人|约|跳舞)|(约我|再婚|老伴|改嫁|新(男|女)友).{0,24}(孩子|儿子|女儿|儿女|子女).{0,8}(反对|不同意|不接受|闲话|介意|不高兴|怎么(想|看|说))/,
      /\b(kids?|children|son|daughter)\b.{0,24}\b(don't|doesn't|won't|not|against|mad|upset|hates?|gossip|mind)\b.{0,32}\b(remarry\w*|marry again|dat(e|ing)|new (boyfriend|girlfriend|partner|husband|wife)|seeing (someone|somebody))\b|\b(dat(e|ing)|remarry\w*|asked me (out|to)|new (boyfriend|girlfriend|partner))\b.{0,60}\bwhat (will|would) (my|the) (kids|children|son|daughter)\b/,
    ],
    how: [
      "想去就去，再亲口告诉孩子，别让他们从别人那儿听来。",
      "Go if you'd like to, and tell your children yourself before somebody else does.",
    ],
    means: [
      "孩子怕的多半是两样：你被人骗，从前的家没人记得了。先问他们怕哪一样，再说你一个人吃晚饭是什么滋味。",
      "Children are mostly afraid of two things: that somebody will use you, and that the old family will be forgotten. Ask which one it is. Then tell them what it's like to eat dinner alone.",
    ],
    watch: [
      "钱和房子先各管各的，说清楚了，孩子就放心一半。",
      "keep money and house apart for now. Say so, and half of the worry is gone.",
    ],
    yes: {
      when: "week",
      text: [
        "给孩子打个电话：“有人约我出去走走，我挺高兴的，想让你第一个知道。”",
        "call and say, “Somebody's asked me out, I'm enjoying it, and I wanted you to hear it first.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约在人多的地方，白天，一两个钟头。孩子愿意见了，再带来吃饭。",
        "begin with an hour or two in the daytime, among people. Introduce them to your children when they're ready.",
      ],
    },
  },
  {
    name: "parent-alone",
    matter: "family",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(爸|妈|父母|爷爷|奶奶|外公|外婆|老人|婆婆|公公).{0,16}(接(到|来|过来)|搬(到|来)).{0,8}(城|我家|家里|身边|这边|一起|住)|把(爸|妈|父母|爷爷|奶奶|外公|外婆|老人|婆婆|公公).{0,4}接|(爸|妈|爷爷|奶奶|外公|外婆|老人).{0,8}(一个人|独自|自己)(在|住).{0,60}(接|放心|怎么办|搬)/,
      /\b(mom|mum|mother|dad|father|parents|grandma|grandpa)\b.{0,30}\b(lives?|living|is|be|all) (alone|by (her|him)self|on (her|his) own)\b|\b(bring|move) (my )?(mom|mum|mother|dad|father|parents) (in|closer|here|to live)\b/,
    ],
    how: [
      "先接来住一个月，老屋留着，再问住得惯不惯。",
      "Try a month first, keep the old place, and then ask how it was.",
    ],
    means: [
      "老人离不开的往往不是房子，是楼下打招呼的那几个人。来了没有熟人，比一个人住还冷清。",
      "What old people miss is seldom the house. It's the three neighbors who say hello. Without anybody to talk to, a full house can be lonelier than an empty one.",
    ],
    watch: [
      "要是摔过、走丢过、忘过关火，就别等一个月，这个星期就安排人陪。",
      "after a fall, a lost way home or a pot left on the stove, don't wait a month. Have somebody there this week.",
    ],
    yes: {
      when: "today",
      text: [
        "打个电话，别问“要不要来”，问：“来住到月底，帮我看看家里缺什么？”",
        "call, and don't ask, “Do you want to move?” Ask, “Would you come until the end of the month?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "跟家里人排个表，每天有一个人打电话，每个月有一个人回去住两天。",
        "make a list with the family: who calls on which day, and who visits each month.",
      ],
    },
  },
  {
    name: "family-house",
    matter: "home",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /^(?!.*搬(去|到|过去)).*((老家|老屋|老宅|老房子|祖屋|爸|妈|父母|爷爷|奶奶|外公|外婆).{0,10}(房|屋|宅|院子).{0,12}(卖|拆|出租|租出去|留着|处理)|卖.{0,4}(老家|老屋|老宅|老房子|祖屋))/,
      /\b(sell|keep|rent out)\b.{0,16}\b((my|our|her|his) (parents?'?s?|mom'?s|mum'?s|mother'?s|dad'?s|father'?s|grand\w+'?s?)|the family|childhood) (old )?(house|home|place|farm|cabin)\b/,
    ],
    how: [
      "先问过住过那屋的每一个人，再谈卖不卖。",
      "Ask everybody who's lived there before you talk to a buyer.",
    ],
    means: [
      "舍不得的多半不是房子，是心里有个地方可以回。这句话没让人说完，价钱再好也会落下埋怨。",
      "What's hard to give up is mostly not the house, but having somewhere to go back to. If nobody got to say so, even a good price leaves a grudge.",
    ],
    watch: [
      "名字在谁那儿、几个人有份、一年要贴多少修理费，先弄清楚。字别急着签。",
      "find out whose name it's in, who has a share, and what it costs each year. Sign nothing in a hurry.",
    ],
    yes: {
      when: "week",
      text: [
        "一起回去住一晚，各挑一样想留下的东西。走的时候再问一句：“现在你怎么想？”",
        "spend a night there together, and let each of you choose one thing to keep. On the way home ask, “How do you feel about it now?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说好先不动，定个日子再谈，比如明年这个时候。中间问问能不能租出去。",
        "agree to leave it for now, and set a date to talk again. Until then, see whether it could be rented out.",
      ],
    },
  },
  {
    name: "child-far",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(女儿|闺女|儿子|孩子)(?!.{0,12}(放学|走丢|失踪|离家)).{0,24}((不|没|都没|从不|很少)(回|接|打|联系|来)(过)?(一?个)?(我|家里|微信|消息|信息|电话|家)|不想理我|没(个)?(消息|音信|音讯))/,
      /\b(son|daughter|kids?|children)\b(?!.{0,24}\b(missing|home from school)\b).{0,40}\b((never|hardly ever|rarely|doesn't|don't|won't|didn't|hasn't|haven't|not) (\w+ )?(calls?|called|text(ed|s)?|writes?|visits?|visit(ed)?|repl(y|ied)|answer(ed|ing)?)( me| us| back)?)\b/,
    ],
    how: [
      "多半是忙，不是不想理你。你先发一条，别等。",
      "It's most likely a full life, and nothing against you. Write first.",
    ],
    means: [
      "出门在外的孩子，把家当成不用惦记也在的地方。这是放心，只是不好受。是不是谈恋爱了，{牌}看不见，问急了，他们也不说。",
      "Children who've left think of home as the place that's always there. That's trust, even if it doesn't feel like it. No {card} knows what keeps them busy, and asking won't bring it out.",
    ],
    watch: [
      "平时天天回，忽然几天没音信，电话也不接，就去问室友、同事或者辅导员，今天就问。",
      "if you usually hear from them every day, and now calls go unanswered as well, ask a roommate or a friend today.",
    ],
    yes: {
      when: "today",
      text: [
        "发一张家里的照片，不带问号：“今天炖了你爱吃的汤，给你留着一碗的位置。”",
        "send a picture from home, without a question: “Made your favorite tonight. There's a chair here for you.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说定一个固定的钟点，比如星期天晚饭后十分钟。有了钟点，谁也不用等。",
        "agree on a fixed time, such as ten minutes on Sunday evening. Then nobody has to wait.",
      ],
    },
  },
  {
    name: "childs-marriage",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(儿子|女儿|闺女|老[大二三]|小两口|儿媳妇?|女婿|孩子).{0,12}(闹离婚|要离婚|离婚|分居|感情不好|两口子.{0,6}(吵|打)).{0,16}(劝|管|插手|帮|怎么办|说)/,
      /\bmy (\w+ )?(son|daughter)('s| and (his|her))\b.{0,30}\b(marriage|divorc\w*|wife|husband|fighting|splitting|separat\w*)\b.{0,40}\b(should i|do i|stay out|step in|say|work (it|things) out|stay together|make it|split up|get(ting)? divorced|how can i help|how do i help|support (her|him))\b/,
    ],
    how: [
      "可以去，去听，别去劝。离不离，让他们俩自己定。",
      "Go and listen, and leave the advice at home. Whether they part is for the two of them.",
    ],
    means: [
      "你劝和，他们会觉得你不懂；你劝离，和好以后你最难做。最帮得上的，是把孩子接来过个周末，让他们俩把话说完。",
      "Talk them into staying, and they'll say you don't understand. Talk them into leaving, and you'll regret it when they make up. What helps most is a free weekend, so that they can talk.",
    ],
    watch: [
      "有人动了手，就不是两口子的事了：先让挨打的那个住到你家。",
      "if somebody has been hit, it's no longer between the two of them. Whoever was hurt stays with you.",
    ],
    yes: {
      when: "week",
      text: [
        "单独见自己的那一个，只说一句：“你怎么定，家里都有你的饭。”说完就听。",
        "see your own child alone and say one thing: “Whatever you decide, there's a place for you here.” Then listen.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不上门，发一条：“周末把孩子放我这儿吧，你们俩歇歇。”",
        "don't drop in. Write, “Leave the kids with me this weekend, and get some rest.”",
      ],
    },
  },
  {
    name: "child-own-way",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(儿子|女儿|闺女|孩子)[^,。]{0,6}(要|想|非要|打算|喜欢)(?!不|买|吃|玩|离婚|谈)[^,。]{2,14}[,。]?.{0,24}(我|我们|他爸|她爸|全家)?.{0,4}(不同意|舍不得|不放心|不赞成|拦|该不该支持|要不要支持|同意吗|支持吗|让不让|要不要让|该不该让)/,
      /\bmy (son|daughter|kid|grandson|granddaughter) wants to (join|enlist|marry|become|be an?|move to|skip college|drop out|travel)\b|^(?!.*\b(quit|stop|drop|give up) (\w+ )?(piano|violin|guitar|ballet|dance|soccer|swimming|chess|karate|gymnastics|lessons|baseball|football|basketball)\b).*\bmy (\w+ )?(son|daughter|kid|teen(ager)?|(yr|year)s?[- ]old)\b.{0,16}\b(wants (to|a|an)|is going to|plans to)\b.{4,60}\b(should i|do i|sign the|against it|worried|let (him|her)|support|stop (him|her)|talk (him|her) out)\b/,
    ],
    how: [
      "先让孩子把打算讲完，再说你担心哪一样。",
      "Hear the whole plan first, and then name the one thing that worries you.",
    ],
    means: [
      "一上来就反对，孩子忙着跟你争，就顾不上想清楚了。问细一点，想得不周到的地方，他们自己会看见。",
      "If you're against it from the start, they'll be busy fighting you instead of thinking. Ask about the details, and they'll find the holes themselves.",
    ],
    watch: [
      "“我是为你好”先收起来。能商量的是钱、时间和退路，别拿亲情来换。",
      "leave out “it's for your own good.” You can discuss money, time and a way back. Your love isn't part of the deal.",
    ],
    yes: {
      when: "week",
      text: [
        "问三句：第一年怎么过？钱从哪儿来？不顺的话，回头走哪条路？听完隔一天再答。",
        "ask three things: What does the first year look like? Who pays for it? What if it doesn't work out? Answer a day later.",
      ],
    },
    no: {
      when: "week",
      text: [
        "一起去见一个正走在这条路上的人，你们俩各问各的。",
        "visit somebody together who does just that. Each of you asks their own questions.",
      ],
    },
  },
  {
    name: "unfair-parents",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /重男轻女|(爸|妈|父母|爷爷|奶奶|公婆|婆婆).{0,6}(偏心|偏向|只(疼|管|给|爱)|都给了?(弟|哥|姐|妹|小叔|大伯)|(房|钱).{0,8}(给|留给)(了)?(我)?(弟|哥|姐|妹|小叔|大伯))/,
      /\b(mom|mum|mother|dad|father|parents|in-laws)\b.{0,30}\b(favou?rs?|prefers?|plays? favou?rites|gives? (everything|all|more) to|left everything to|favou?rite (is|has always been|child|kid|son|daughter))\b/,
    ],
    how: [
      "按你愿意给的那一份给，别拿它去换公平。",
      "Do what you're willing to do, and don't use it to buy fairness.",
    ],
    means: [
      "偏心是真的，你的委屈也是真的。可是多出钱、多出力，换不来一句“你也一样”，往往只换来更多的活。",
      "It's unfair, and you're right to be hurt. But doing more won't earn you the words “you matter as much.” Mostly it earns you more work.",
    ],
    watch: [
      "房子、遗产、赡养这些，法律有规矩，不由谁的嘴说了算。要签字之前，先问律师。",
      "for houses, wills and the care of parents there are laws. Ask a lawyer before you sign anything away.",
    ],
    yes: {
      when: "week",
      text: [
        "写下你愿意做的三件事，每月多少钱、几次。以后就照这个做，多的请兄弟姐妹来。",
        "write down three things that you'll do, how often and for how much. Whatever is more than that goes to your brother or sister.",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑家里只有你们俩的时候说：“那件事我一直难过。”不算账，也不等道歉。",
        "find a moment alone with them and say, “That's hurt me for a long time.” Don't count, and don't wait for an apology.",
      ],
    },
  },
  {
    name: "holiday-money",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(第一次|头一回|上门).{0,20}(红包|见面礼)|给.{0,8}压岁钱(?!还)|压岁钱.{0,4}(给|包|多少)|(过年|过节|生日|中秋|每月|每个月).{0,6}给.{0,10}(爸|妈|父母|老人|公婆|岳父|岳母|孩子|侄).{0,8}(钱|多少|红包|生活费)|给.{0,4}(爸|妈|父母|老人|公婆).{0,4}(多少|几[千百]|红包|生活费)/,
      /\bhow much (money )?(should|do) (i|we) (give|spend on) (my |our |the )?(\w+ )?(parents|mom|dad|kids|nieces?|nephews?|grandkids|in-laws)\b/,
    ],
    how: ["给你给完不心疼的数，年年差不多就好。", "Give what you won't miss, and about the same every year."],
    means: [
      "多的那一年没人记得，少的那一年大家都看得出来。两边的老人，数目要一样。",
      "Nobody remembers the year you gave more, and everybody notices the year you gave less. Both sides of the family get the same.",
    ],
    watch: [
      "成了家的，先跟另一半对好数，别各给各的。",
      "if you share your money with somebody, agree on it first.",
    ],
    yes: {
      when: "today",
      text: [
        "列一张单子：几个人，每人多少，加起来是几天的工资。超过半个月，就都减一点。",
        "make a list of who gets how much, and add it up. If it's more than two weeks' pay, take a little off everybody.",
      ],
    },
    no: {
      when: "today",
      text: [
        "今年手头紧，就包个小的，再写一句话放进去。红包会花掉，那张纸留得住。",
        "if it's a tight year, give little and put a few written words with it. They'll keep the words.",
      ],
    },
  },
  {
    name: "grandchild-rules",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孙子|孙女|外孙|外孙女).{0,10}(不听话|惯坏|能不能管|该不该管|要不要管|打|骂|玩手机|不吃饭|顶嘴)/,
      /\bgrand(son|daughter|kids?|children)\b.{0,30}\b(rude|spoiled|misbehav\w*|won't listen|discipline|screen|phone)\b/,
    ],
    how: [
      "大规矩听孩子爸妈的，在你家里，你可以定两条。",
      "The big rules are their parents'. In your own home you may have two of yours.",
    ],
    means: [
      "孩子不怕两家规矩不一样，怕的是大人当着他的面争。",
      "Children can live with different rules in different houses. What they can't stand is grown-ups fighting over them.",
    ],
    watch: [
      "别当着孩子说他爸妈不会教。也别动手，打了只学会躲你。",
      "never run down the parents in front of the child. And don't hit: all it teaches is to keep away from you.",
    ],
    yes: {
      when: "week",
      text: [
        "跟他爸妈对好两条，比如吃饭不看手机、九点上床，写下来贴冰箱上。",
        "agree on two rules with the parents, such as no phone at meals and bed at nine, and put them on the fridge.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先不讲道理，派个活：剥豆子，浇花，去楼下买葱。有活干的孩子，脾气小一半。",
        "don't explain. Give them a job: shelling peas, watering plants, fetching the mail. A child with a job is half as cross.",
      ],
    },
  },
  {
    name: "stepfamily",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /继子|继女|(再婚|新|现在)的?(老公|老婆|丈夫|妻子).{0,10}(我(的)?(女儿|儿子|孩子|娃))/,
      /\b(step(son|daughter|kids?|children))\b/,
    ],
    how: [
      "先别争名分，做那个说话算数的大人。",
      "Never mind what you're called. Be the grown-up who keeps promises.",
    ],
    means: [
      "孩子跟谁亲，心里都装着另一个爸妈。逼着改口、逼着亲热，只会躲得更远。一年两年都算快的。",
      "A child who grows close to somebody new feels disloyal to somebody else. Pushing makes it worse. A year or two is quick.",
    ],
    watch: [
      "管教的话，先让亲生的那一个去说。要是有人打孩子、吓孩子，或者碰得不对劲，先带孩子离开，别等解释。",
      "leave the scolding to the parent by birth. And if somebody hits, scares or touches the child in a wrong way, take the child away first and listen later.",
    ],
    yes: {
      when: "week",
      text: [
        "定一件只有你们俩的小事：星期六早上去买豆浆，或者一起修那辆自行车。",
        "begin something that's only for the two of you: pancakes on Saturday, or mending that bike.",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟另一半说好三件事：谁管作业，谁管零花钱，吵起来谁先停。孩子面前口径一样。",
        "agree with your partner on three things: homework, pocket money, and who stops first in a fight. Then say the same in front of the child.",
      ],
    },
  },
  {
    name: "siblings-fight",
    matter: "children",
    side: "people",
    howFirst: true,

    cues: [
      /(姐姐|哥哥|老大|两个孩子|俩孩子|俩娃|两个娃|兄弟俩|姐妹俩|弟弟|妹妹|老二|二胎).{0,10}(老|总|天天|一直)?(打架|吵架|抢(?!我|了我)|吃醋|欺负(弟|妹))(?!.{0,4}离婚)/,
      /\bmy (\w+ )?(kids|children|boys|girls|sons|daughters|twins)\b.{0,16}\b(fight\w*|argu\w*|hit each other|jealous)\b/,
    ],
    how: [
      "先分开，不审案子，等气消了再说。",
      "Part them first, and hold no trial until they've cooled down.",
    ],
    means: [
      "你一判，就有一个输家，下回还得赢回来。多半抢的不是玩具，是你。",
      "As soon as you judge, somebody has lost and needs to win the next one. Mostly they aren't fighting over the toy, but over you.",
    ],
    watch: [
      "别说“你是大的，要让着小的”。动了牙、动了硬东西，就站到中间，当场停。",
      "don't say “you're the older one.” With teeth or hard things, step in between at once.",
    ],
    yes: {
      when: "week",
      text: [
        "每个孩子一星期有二十分钟，只跟你，不带另一个。做什么由他挑。",
        "give each of them twenty minutes a week alone with you, and let them choose what to do.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给他们一件要两个人才做得成的事：抬一筐衣服，铺一张床。做成了，一起夸。",
        "give them a job that takes two, such as carrying the laundry or making a bed. Praise them together.",
      ],
    },
  },
  {
    name: "exam-at-home",
    matter: "children",
    side: "people",
    howFirst: true,

    cues: [
      /(孩子|儿子|女儿|孙子|孙女|外孙|弟弟|妹妹|娃).{0,10}(高考|中考|考试|考研|期末).{0,24}(送|陪|打扰|做什么|帮|说什么|怎么办|紧张)/,
      /\bmy (\w+ )?(son|daughter|kid|grand\w+|brother|sister)\b.{0,24}\b(exams?|finals|sats?)\b.{0,40}\b(help|bother|disturb|do for|say to|support)\b/,
    ],
    how: ["问一句要什么，别的都跟平常一样。", "Ask what they need, and keep everything else as always."],
    means: [
      "这几天最帮忙的，是家里不变样：照常的饭，照常的说话，没有人踮着脚走路。",
      "What helps most now is a home like any other week: the usual food, the usual talk, and nobody on tiptoe.",
    ],
    watch: [
      "别换新菜，别补新药，也别说“考不好没关系”。听的人只记得“考不好”。",
      "no new dishes, no new pills, and no “it's all right if you fail.” All they'll hear is “fail.”",
    ],
    yes: {
      when: "today",
      text: [
        "发一句：“想吃什么，哪天给你送到门口？”放下就走，不进去坐。",
        "write, “What would you like to eat, and when shall I leave it at the door?” Then really leave it at the door.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把准考证、笔、闹钟三样交给大人管，孩子只管睡觉。",
        "take over the alarm, the pens and the papers, so that all they have to do is sleep.",
      ],
    },
  },
  {
    name: "remembrance",
    matter: "grief",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(忌日|周年|冥寿|祭日).{0,12}(回去|回不去|回家|做什么|怎么过|要不要)/,
      /\banniversary of (his|her|my \w+'?s?) (death|passing)\b|\b(a|one|two|\w+) years? since (he|she|my \w+) (died|passed)\b.{0,40}\b(what|how|should|go)\b/,
    ],
    how: [
      "回得去就回；回不去，在你那儿点盏灯也算。",
      "Go if you can. If you can't, a candle where you are counts as well.",
    ],
    means: [
      "惦记的人在哪儿，那天就在哪儿。做一道他们爱吃的菜，讲一件他们的笑话，都是过。",
      "The day is wherever somebody remembers. Cook what they liked, or tell a funny story about them.",
    ],
    watch: [
      "那天心里会沉，前后几天也会。重要的事往后挪一挪，别一个人熬到半夜。",
      "the day will be heavy, and so may be the days around it. Put off what's important, and don't sit up alone.",
    ],
    yes: {
      when: "today",
      text: [
        "给也记得这一天的那个人打个电话，约好那晚再通一次话。",
        "call somebody who remembers the date, too, and agree to talk again that evening.",
      ],
    },
    no: {
      when: "today",
      text: [
        "挑一张照片摆出来，旁边放一样他们爱吃的。下次回去，再去看一眼。",
        "put up a picture with something they liked to eat beside it. You can visit another time.",
      ],
    },
  },
  {
    name: "their-number",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /^(?!.*前(女友|男友|任|妻|夫)).*((爸|妈|爷爷|奶奶|外公|外婆|老伴|老公|老婆|他|她)的?(手机号?|号码|微信号?|账号|话费).{0,30}(停|注销|销号|留着|别交|交话费))/,
      /\b(cancel|turn off|disconnect|keep paying for) (his|her|my (late )?(mom|mum|mother|dad|father|husband|wife|son|daughter|brother|sister|grand\w+)'?s) (phone|number|account|voicemail)\b/,
    ],
    how: ["先别停，等语音和照片都存下来再说。", "Don't cancel it yet. Save the messages and pictures first."],
    means: [
      "一个月没有多少钱，停了就找不回来了。好多人留着，就为了打过去听一声。",
      "It costs little each month, and once it's gone, it's gone. Many people keep it just to hear that voice.",
    ],
    watch: [
      "银行卡、社保要是绑着这个号，先解开，再谈停不停。有人拿这个号来借钱，是骗子。",
      "bank and other accounts may be tied to the number, so change those first. And if somebody asks for money from it, it's a scam.",
    ],
    yes: {
      when: "week",
      text: [
        "把最想留的那几条语音存到两个地方，请一个懂手机的人帮你。",
        "save the messages you love in two places, and have somebody help you who's good with phones.",
      ],
    },
    no: {
      when: "week",
      text: [
        "换成最便宜的套餐，定一年以后的今天再看一次。",
        "move it to the cheapest plan, and look at it again in a year.",
      ],
    },
  },
  {
    name: "new-mother",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(老婆|媳妇|妻子|她|爱人)(刚)?(生完|生了|产后|坐月子).{0,16}(脾气|哭|烦|不理|发火|不开心|变)/,
      /\b(wife|girlfriend|partner|she)\b.{0,30}\b(since|after) (the |our )?(baby|birth)\b.{0,30}\b(angry|cr(y|ies|ying)|mad|moody|different|snaps?|distant)\b/,
    ],
    how: ["今晚你带孩子，让她先睡够一整觉。", "Take the baby tonight, and let her sleep through."],
    means: [
      "不是她变了，是没睡过一个整觉，身上还疼，又没有一刻是自己的。先补觉，再说道理。",
      "She hasn't changed. She hasn't slept, she's sore, and no minute is her own. Sleep comes first, and talking later.",
    ],
    watch: [
      "要是她两个星期了还老哭、觉得自己没用，或者说不想活、怕伤着孩子，就带她去看医生，后一种今天就去。",
      "if she's still in tears after two weeks, or feels worthless, see a doctor with her. If she speaks of dying or of hurting the baby, go today.",
    ],
    yes: {
      when: "today",
      text: [
        "别问“要我帮什么”，整块接过来：今晚的奶、尿布、碗，都归你。",
        "don't ask what you can do. Take over one whole thing: tonight's bottles, diapers and dishes are yours.",
      ],
    },
    no: {
      when: "today",
      text: [
        "坐到她旁边说一句：“这些天辛苦你了，哪一刻最难熬？”听完，别出主意。",
        "sit down next to her and ask, “Which moment was the hardest today?” Then listen, and solve nothing.",
      ],
    },
  },
  {
    name: "friends-choice",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(闺蜜|朋友|兄弟|同学|姐妹|表姐|表妹|表哥|表弟).{0,6}(要嫁|要娶|要结婚|闪婚|要辞职|要跟|要借钱|要投|要整容|要复合).{0,24}(拦|劝|说|提醒|怎么办)/,
      /\b(friend|bestie|cousin|sister|brother) is (moving in with|marrying|getting back with|engaged to) (a |an |the |her |his |some)\b|\b(friend|bestie|cousin|sister|brother)\b.{0,20}\b(marry\w*|getting married|quitting|getting back with|moving in with)\b.{0,50}\b(stop (her|him|them)|say something|tell (her|him|them)|warn)\b/,
    ],
    how: ["说一次，说完就站到{他|对方}那边。", "Say it once, and then be on {his|their} side."],
    means: [
      "拦是拦不住的，拦急了，以后出了事也不敢来找你。说一次你担心什么，话就到了。",
      "You can't stop it. Push too hard, and nobody will come to you when it goes wrong. Say once what worries you, and you've been heard.",
    ],
    watch: [
      "只说你看见的事，别骂那个人。要是有人打过她、骗过她的钱，就说得重一点，多说几次。",
      "speak of what you saw, and don't insult anybody. If there's been violence or a lie about money, be clear, and say it more than once.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我替你高兴，也有一件事不放心：你们才认识一个月。你要是哪天变主意，几点给我打电话都行。”",
        "“I'm happy for you, and one thing worries me: it's all so quick. If you ever change your mind, call me, at any hour.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "约出来吃顿饭，多问少说：“你最喜欢他哪一点？最拿不准的是什么？”",
        "have dinner, and ask more than you say: “What do you like best about it? What are you least sure of?”",
      ],
    },
  },
  {
    name: "parent-wont-listen",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(爸|妈|爷爷|奶奶|外公|外婆|公公|婆婆|老伴)(?!.*我(想|该)死).{0,16}(偷吃|偷着吃|偷偷(吃|喝|抽)|不肯(去医院|看病|吃药|体检)|不听医生|不忌口|非要干活)|(老公|老婆|爸|妈|公公|婆婆|老伴).{0,14}(脂肪肝|血压|血糖|尿酸|痛风|胃病|肝硬化|糖尿病).{0,12}(还|照样|天天|偷)/,
      /\b(mom|mum|mother|dad|father|grandpa|grandma|husband)\b.{0,24}\b(won't (see a doctor|take (his|her) (pills|meds|medicine)|stop (smoking|drinking|eating))|refuses to|sneaks|keeps (eating|smoking|drinking))\b/,
    ],
    how: [
      "别盯着人，改家里的东西，再请医生去说。",
      "Change what's in the house instead of watching over them, and let the doctor do the talking.",
    ],
    means: [
      "你一说，就像在管人，脸上挂不住。同一句话从医生、老朋友嘴里出来，就听得进。",
      "From you it sounds like being told off. The same words from a doctor or an old friend are easier to take.",
    ],
    watch: [
      "忽然很渴、很困、说胡话，手脚冰凉出冷汗，或者胸口疼，今天就去急诊，别等{他|对方}点头。",
      "sudden thirst, sleepiness, confusion, cold sweat or chest pain mean the emergency room today, whatever they say.",
    ],
    yes: {
      when: "week",
      text: [
        "约一次复查，你陪着去，先把你看见的写给医生：“请您跟我妈说说这一条。”",
        "make an appointment and go along. Hand the doctor a note beforehand: “Please talk about this one.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不说“不许吃”，换一样端上去：小份的、不那么甜的、一起吃的。",
        "don't forbid it. Put something else on the table: smaller, less sweet, and eaten together.",
      ],
    },
  },
  {
    name: "old-trip",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(爷爷|奶奶|外公|外婆|姥姥|姥爷|爸|妈|老人).{0,10}(想(回|去)|要回|要去).{0,8}(老家|看看|一趟|走走|旅游).{0,24}(折腾|身体|带不带|年纪|让不让|能不能)/,
      /\b(grandpa|grandma|grandfather|grandmother|dad|mom|father|mother)\b.{0,30}\b(wants to (see|visit|go back|go home|travel))\b.{0,50}\b(too old|too much|take (him|her)|health|safe)\b/,
    ],
    how: [
      "问过医生能坐车，就带去，走得慢一点。",
      "If the doctor says the journey is all right, go, and go slowly.",
    ],
    means: [
      "老人说“想去看看”，往往想了很久才开口。累两天能歇回来，没去成会惦记好几年。",
      "When old people say they'd like to see a place, they've mostly thought about it for a long time. Two tiring days pass. Not having gone stays.",
    ],
    watch: [
      "药带双份，路上两个钟头歇一回，先看好那边最近的医院。",
      "take twice the medicine, stop every two hours, and know the nearest hospital.",
    ],
    yes: {
      when: "week",
      text: [
        "问一句：“到了那儿，你最想看哪一样？”就为那一样去，别的不赶。",
        "ask, “What would you like to see most?” Go for that one thing, and skip the rest.",
      ],
    },
    no: {
      when: "week",
      text: [
        "真去不了，就托老家的人拍一段视频：那条街，那棵树，那几个老邻居喊一声名字。",
        "if it can't be done, have somebody there film it: the street, the tree, and the neighbors saying hello.",
      ],
    },
  },
  {
    name: "child-broke",
    matter: "children",
    side: "people",
    howFirst: true,

    cues: [
      /(儿子|女儿|孩子|娃).{0,10}(把|弄|摔|打|砸|踢).{0,14}(坏|碎|破|烂)(了)?.{0,16}(赔|怎么办|道歉|两|几|钱)/,
      /\bmy (son|daughter|kid|child)\b.{0,16}\b(broke|cracked|smashed|damaged)\b.{0,40}\b(pay|owe|cost|replace|sorry)\b/,
    ],
    how: [
      "照修理的单子赔，让孩子自己去说对不起。",
      "Pay what the repair costs, and have your child say sorry in person.",
    ],
    means: [
      "能修就赔修的钱，修不好才赔旧的那个值多少，不是买新的价。说清楚了，两家还能见面。",
      "If it can be mended, you owe the repair. If not, you owe what it was worth used, and not the price of a new one. Said clearly, everybody can still say hello.",
    ],
    watch: [
      "别当着人打骂孩子。也别私下一吓就转钱，先看东西，留个收据。",
      "don't shout at your child in front of them. And look at the thing first, and keep a receipt.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“实在对不起。我们一起拿去修，多少钱我来付，孩子想当面跟你道个歉。”",
        "“We're so sorry. Let's take it to be repaired, and I'll pay. My child would like to apologize in person.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "跟孩子说好出一小份：几个星期的零花钱，或者帮家里干几回活。",
        "agree on a small share for your child: some pocket money, or a few chores.",
      ],
    },
  },
  {
    name: "adopted",
    matter: "children",
    side: "people",
    howFirst: true,

    cues: [
      /(告诉|跟|瞒).{0,6}(孩子|儿子|女儿|他|她).{0,10}(领养|抱养|不是(我们|我)?亲生|收养)|(领养|抱养|收养|不是亲生).{0,20}(告诉|说|瞒)/,
      /\btell\b.{0,24}\b(adopted|donor|not (his|her|their) (real|biological))\b|\badopted\b.{0,24}\btell\b/,
    ],
    how: [
      "告诉，越早越好，用小时候就听得懂的话。",
      "Tell them, the sooner the better, in words for their age.",
    ],
    means: [
      "从小就知道的孩子，把它当自己的故事。长大了从别人嘴里听到的，难受的不是身世，是被瞒了这么久。",
      "Children who've always known it take it as their own story. Those who hear it late are hurt by the silence, and not by the fact.",
    ],
    watch: [
      "别挑吵架、生日、考试前说。说完会反复问，问一百遍也照实答。",
      "not in a fight, and not before a birthday or an exam. They'll ask again and again. Answer truthfully each time.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你是别的妈妈生的，我们去接你的那天，是我们家最高兴的一天。你什么时候想问，都可以问我。”",
        "“Another mother gave birth to you, and the day we brought you home was our happiest. You can ask me anything, at any time.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先找一个走过这一步的家庭，或者儿童心理老师，把要说的话练一遍。",
        "talk to a family that's done it, or to a counselor, and practice the words once.",
      ],
    },
  },
  {
    name: "child-misses",
    matter: "grief",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(走后|走了|去世|不在了|过世|离世).{0,30}(儿子|女儿|孩子|他|她).{0,14}(想|找|要|问)(妈|爸|奶奶|爷爷|外婆|外公)/,
      /\b(died|passed|gone|lost)\b.{0,60}\b(son|daughter|kids?|child|he|she)\b.{0,16}\b(misses|asks (for|about|where)|wants|cries for) (his |her |their )?(mom|mommy|mum|dad|daddy|mother|father|grandma|grandpa)\b/,
    ],
    how: ["接一句“我也想她”，就够了。", "“I miss them, too” is all you have to say."],
    means: [
      "孩子不是来要办法的，是想知道还能不能提。你肯一起想，他就不用一个人藏着。你哭了也没关系。",
      "Your child doesn't want a solution, but to know whether it may be mentioned. If you remember along, there's nothing to hide. You may cry, too.",
    ],
    watch: [
      "别说“别想了”“你要坚强”。要是他老说想去找妈妈、几个星期不吃不睡，就带去看儿童心理医生。",
      "leave out “be strong.” If your child speaks of going to be with them, or doesn't eat or sleep for weeks, see a counselor for children.",
    ],
    yes: {
      when: "tonight",
      text: [
        "睡前问一句：“你最记得她哪件事？”你也讲一件，好笑的最好。",
        "at bedtime ask, “What do you remember best?” Then tell something yourself, and best of all something funny.",
      ],
    },
    no: {
      when: "week",
      text: [
        "一起做个盒子：一张照片，一件她的小东西，一张他画的画。想了就打开看。",
        "make a box together, with a picture, something small of theirs, and a drawing. Open it whenever you like.",
      ],
    },
  },
  {
    name: "put-down",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(领导|老板|老师|主管|经理|同学|同事)).*((当着|在).{0,10}(面|饭桌上|亲戚|群里).{0,8}(说我|数落|骂我|损我|贬|笑我|让我难堪|下不来台|揭我的?短|拿我开玩笑|拿我跟))/,
      /\b(mother-in-law|in-laws|aunt|uncle|sister|brother|mom|mum|mother|dad|father|husband|wife)\b.{0,40}\b(puts? me down|makes? fun of me|criticiz\w+ me|insult\w* me|embarrass\w* me|mocks? me)\b.{0,40}\b(front of|dinner|family|everyone|everybody|friends)\b/,
    ],
    how: [
      "当场只回一句，不重，笑着说，说完就忙别的。",
      "Answer with one line, lightly and with a smile, and then turn to something else.",
    ],
    means: [
      "顶回去，一屋子人看你们吵。忍着，下回还说。一句人人听得见的实话，就够了。",
      "Snap back, and the whole room watches a fight. Say nothing, and it happens again. One calm line that everybody hears is enough.",
    ],
    watch: [
      "别在饭桌上拉人评理。要谈，改天单独谈。",
      "don't ask the table to take sides. If you want to have it out, do it another day, alone.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“我们就是这么过的，挺好。您尝尝这个菜。”", "“It works for us. Have you tried the fish?”"],
    },
    no: {
      when: "week",
      text: [
        "单独说一次：“有意见您跟我一个人说，我听得进去。”开不了口，就让你另一半去说。",
        "say it in private, once: “If something bothers you, tell me when we're alone, and I'll listen.” If you can't, let your partner say it.",
      ],
    },
  },
  {
    name: "turn-away-guests",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(室友|舍友)).*(亲家|亲戚|公婆|婆婆|公公|岳父|岳母|小姑|小叔|姑姑|舅舅|表.|堂.|朋友|同学|老乡).{0,24}(来|到)(我|我们)?家?.{0,10}(住|过年|借住).{0,24}(不方便|拒绝|不想|不愿|推掉|婉拒|回绝|住不下|就[一两]间|没地方)/,
      /\b(in-laws|relatives|cousin|aunt|uncle|friends?|family|parents)\b.{0,40}\b(stay|staying|visit|sleep)\b.{0,60}\b(no room|don't want them|say no|too small|get out of it)\b/,
    ],
    how: [
      "先说欢迎，再说住处：“家里睡不下，我给你们订了旁边的旅馆。”",
      "Welcome them first, and then say where they'll sleep: “We haven't the room, so I've booked you a place around the corner.”",
    ],
    means: [
      "人家想的是见面，多半不是你家那张床。地方一说定，谁都不难堪。",
      "They want to see you, and hardly need your couch. Once that's settled, nobody's embarrassed.",
    ],
    watch: [
      "趁票还没买就说。等人出了门再说，就成了赶人。",
      "say so before they buy tickets. Later, it sounds like being sent away.",
    ],
    yes: {
      when: "today",
      text: [
        "跟家里人先对好词，谁的亲戚谁打电话。",
        "agree on the words at home, and let each of you call your own side.",
      ],
    },
    no: {
      when: "week",
      text: [
        "实在推不掉，就说好来几天、睡哪间，再派一件活：买菜，或者接孩子。",
        "if there's no way around it, settle how many nights and which bed, and give them a job, such as the groceries.",
      ],
    },
  },
  {
    name: "home-from-college",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(儿子|女儿|孩子|闺女|弟弟|妹妹).{0,12}(大学|放假|寒假|暑假|回家过年).{0,16}(睡到|躺|手机|不出门|不说话|不理|游戏|熬夜)/,
      /\b(son|daughter|kid)\b.{0,40}\b(home (from|for)|back from) (college|uni\w*|school|the (holidays|break)|break)\b.{0,60}\b(sleeps?|noon|phone|room|games|rude|slams?)\b/,
    ],
    how: [
      "头一个星期随孩子睡，只说好一件事：每天一顿饭坐在一起吃。",
      "Let them sleep for a week, and ask for one thing: a meal together every day.",
    ],
    means: [
      "在外头绷了几个月，一到家就散了架，多半是这样。摔门摔的，是那句听过很多遍的话。",
      "After months of keeping it together, they fall apart at home. What makes doors slam is the sentence they've heard too often.",
    ],
    watch: [
      "饭也不吃、谁都不见，过了两个星期还这样，就轻轻问一句在学校过得怎么样。",
      "with no appetite and no friends for over two weeks, ask gently how things really are at college.",
    ],
    yes: {
      when: "today",
      text: [
        "别叫起床。做一样闻得见香的，十二点喊一声“吃饭”，桌上不提成绩。",
        "skip the wake-up call. Cook something that smells good, call “lunch” at twelve, and leave grades out of it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "交一件你干不了的活：教你用一个软件，或者把年货扛上楼。",
        "give them a job that you can't do: teach you an app, or carry the heavy shopping.",
      ],
    },
  },
  {
    name: "older-child-clings",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(二胎|二宝|老二|弟弟|妹妹|小宝).{0,12}(出生|生了|来了|以后|之后).{0,8}(老大|大宝|大的).{0,24}(黏|尿|哭|闹|发脾气|吃醋|打|不肯|变)|(老大|大宝).{0,12}(吃醋|嫉妒|欺负).{0,8}(老二|二宝|弟弟|妹妹)/,
      /\b(since|after) the (new )?baby\b.{0,60}\b(clingy|clings|wets?|tantrums?|jealous|hits?|regress\w*)\b|\b(older|oldest|first) (one|child|son|daughter|kid)\b.{0,40}\bjealous\b.{0,20}\bbaby\b/,
    ],
    how: [
      "每天留十分钟，只归老大，小的交给别人抱。",
      "Keep ten minutes a day for the older one alone, with the baby in somebody else's arms.",
    ],
    means: [
      "又黏人又尿床，不是学坏了，是在问：我还是不是你的宝宝？过几个星期，多半自己会好。",
      "Clinging and wet sheets aren't naughtiness. They ask, “Am I still your baby, too?” It mostly passes within weeks.",
    ],
    watch: [
      "别说“你是大的，要懂事”，也别为尿床骂。尿的时候疼，或者一直喝水，去看医生。",
      "leave out “you're the big one now,” and don't scold over a wet bed. If it hurts, or they're thirsty all day, see a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "让老大来挑：今晚讲哪一本，谁来关灯。讲的时候，手机放在门外。",
        "let the older one choose the story and turn off the light. Leave your phone outside.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给一件真能帮上忙的小事：递尿布，挑小的穿哪件。做完说一声“多亏有你”。",
        "give them a real job, such as handing you a diaper, and say that you couldn't have done it without them.",
      ],
    },
  },
  {
    name: "diapers",
    matter: "children",
    side: "doing",
    howFirst: true,
    cues: [
      /(孩子|宝宝|娃|儿子|女儿|小孩|[两二三四五]岁).{0,20}(尿不湿|纸尿裤|尿裤子|尿床|不肯坐马桶|不会自己(尿|上厕所)|戒尿布)|如厕训练/,
      /\b(potty|toilet)[- ]?train\w*\b|\b(still in diapers|wets? the bed|bed-?wetting|won't use the (potty|toilet))\b/,
    ],
    how: [
      "白天先脱掉，一个星期只练一样：吃完饭、睡醒了，去坐三分钟。",
      "Leave the diaper off by day, and practice one thing for a week: three minutes on the potty after meals and naps.",
    ],
    means: [
      "三岁多还没学会的很多，跟聪不聪明没有关系。夜里不尿要更晚，五岁还尿床也常见。",
      "Plenty of children aren't there at three and a half, and it says nothing about how bright they are. Dry nights come later still. At five, many wet the bed.",
    ],
    watch: [
      "尿湿了别骂，一骂就憋着。本来好好的忽然又尿，尿的时候疼，或者一天到晚要喝水，去看医生。",
      "don't scold over an accident, or they'll hold it in. If a dry child starts again, it hurts, or they're thirsty all day, see a doctor.",
    ],
    yes: {
      when: "today",
      text: [
        "带孩子去挑几条自己喜欢的小内裤。湿了一起换，换完接着玩。",
        "let your child choose some underpants. When they get wet, change them together and go on playing.",
      ],
    },
    no: {
      when: "week",
      text: [
        "去问幼儿园：老师天天帮这个忙。书包里放三条裤子，写上名字。",
        "ask the preschool. The teachers help with this every day. Pack three spare pairs, with the name in them.",
      ],
    },
  },
  {
    name: "shy-grandchild",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(孙女|孙子|外孙|小孩|侄子|侄女|外甥|孩子|娃).{0,12}((跟|和)我不亲|不(跟|和)我亲|躲着?我|见了?我就(躲|哭)|不让我抱|不认我|不要我抱|认生)/,
      /\b(grandson|granddaughter|grandchild(ren)?|grandkids?|niece|nephew|stepson|stepdaughter)\b(?!, my\b)[^.?!]{0,40}\b(shy|hides?|cries|scared|won't (hug|come|talk)|doesn't (like|know|want( me| to (hug|see|come|talk|play|sit|visit)))\b)/,
    ],
    how: [
      "先别伸手抱。坐到地上玩你自己的，等孩子过来。",
      "Don't reach out. Sit on the floor, play by yourself, and wait.",
    ],
    means: [
      "躲你不是不喜欢你，是还不熟。小孩认的不是辈分，是谁陪着玩过。",
      "Hiding isn't dislike. They just don't know you well yet. Children don't go by family, but by who has played with them.",
    ],
    watch: [
      "别说“不亲我就不给糖”，也别让爸妈推着去叫人。越催，躲得越远。",
      "don't bargain with candy, and don't let the parents push. The more they're urged, the farther they hide.",
    ],
    yes: {
      when: "week",
      text: [
        "想一件只有你们俩做的事：喂楼下的鸟，捏一只面团小狗。回回来都做。",
        "find one thing that only the two of you do, such as feeding the birds. Do it on every visit.",
      ],
    },
    no: {
      when: "week",
      text: [
        "见不着面，就每个星期发一段十秒的视频：学一声猫叫，变一个小戏法。",
        "if you live apart, send a ten-second video every week: a cat noise, or a little trick.",
      ],
    },
  },
  {
    name: "guest-too-long",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(住|赖)(在)?我(们)?(家|这|那).{0,40}(搬走|甩脸|受不了|怎么(说|办)|不走|夹在中间|开口)/,
      /\b(staying|living|lives|moved in) with (me|us)\b.{0,60}\b(move out|leave|too long|tired of|fed up)\b/,
    ],
    how: [
      "别说“搬走”，说一个日子，再一起找住处。",
      "Don't say “move out.” Name a date, and look for a place together.",
    ],
    means: [
      "没有日子，每个人都在忍；有了日子，剩下的这几个星期反倒好过。",
      "Without an end everybody just puts up with it. With a date, the weeks that are left get easier.",
    ],
    watch: [
      "先跟家里那位对好一句话，别让谁夹在中间传。有人躲着挨打才来的，先保她安全，别催。",
      "agree on it with your partner first, so that nobody stands in the middle. If somebody came to you to be safe, don't hurry them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想让你过得稳当。到五一，我们一起给你找个近一点的房子，孩子照样来吃饭。”",
        "“I want you to be settled. By May, let's find you a place close by, and you'll still come for dinner.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先定两条大家都喘得过气的：每星期有一晚家里只有你们俩，饭钱和家务一人一份。",
        "for now, agree on two things: one evening a week for the two of you, and a share of food and housework for everybody.",
      ],
    },
  },
  {
    name: "child-smokes",
    matter: "children",
    side: "people",
    howFirst: true,

    cues: [
      /(儿子|女儿|孩子).{0,8}(抽烟|喝酒|电子烟|吸烟)/,
      /\bmy (\w+ )?(son|daughter|kid|teen\w*)\b.{0,16}\b(?<!that i )(smok(es|ing)|vap\w+|drinks|is drinking|cigarettes)\b/,
    ],
    how: [
      "聊，别动手。先问头一根是谁给的。",
      "Talk, and keep your hands to yourself. Begin with who gave them the first one.",
    ],
    means: [
      "打一顿，他只学会躲着你抽。你难得在家，这一回坐下来说话，他会记很久。",
      "After a beating they only learn to hide it. If you listen this once, they'll remember it.",
    ],
    watch: [
      "还不到十八岁，不许卖烟给他，店家和学校都可以去说。戒不掉，就一起去问医生。",
      "shops mustn't sell to minors, and you can tell them so. If it's hard to stop, see a doctor together.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我看见了，我不打你。你跟我说说，抽的时候是什么感觉？”",
        "“I've seen it, and I'm not going to shout. What's it like for you when you do it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "你自己也抽，就跟他一起停：定一天，两个人都把烟扔了。",
        "if you smoke yourself, stop together: choose a day, and both of you throw them out.",
      ],
    },
  },
  {
    name: "their-plants",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(走了?|去世|不在了).{0,24}(花|盆栽|植物|鱼|鸟|菜园).{0,24}(养|死|送|浇)/,
      /\b(died|passed|late (husband|wife))\b.{0,60}\b(plants?|garden|orchids?|roses|fish)\b.{0,40}\b(dying|give|keep|water)\b/,
    ],
    how: ["送出去几盆，留一盆最好养的给自己。", "Give some of them away, and keep the one that's easiest."],
    means: [
      "花养死了，不是你没把他照顾好。换个会养的人，它们还开，你路过看得见。",
      "A plant that dies doesn't mean that you've let anybody down. With somebody who has the knack, they'll go on blooming, and you can visit.",
    ],
    watch: [
      "都舍不得，就先不送，请邻居来教你浇两回水。",
      "if you can't part with any, don't. Ask a neighbor to show you how much water they need.",
    ],
    yes: {
      when: "week",
      text: [
        "请懂花的邻居来挑，说一句：“开花的时候叫我来看。”",
        "let a neighbor with green fingers choose, and say, “Call me when it blooms.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "剪一枝插在水里，放在你吃饭看得见的地方。",
        "put a cutting in a glass of water where you have your meals.",
      ],
    },
  },
];
