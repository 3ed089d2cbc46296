import type { Subject } from "./subject";

/** How to behave with people who mean well, or who won't go away: on the phone, at the table, in a group. */
export const manners: readonly Subject[] = [
  {
    name: "old-classmates",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(组织|发起|前任|初恋|买单|付钱|请客|太贵)).*(同学|战友|校友)(聚)?会.{0,24}(去不去|去吗|要不要去|该不该去|要不要参加|不想去|不敢去|混得)/,
      /^(?!.*\b(without|husband|wife|ex|pay)\b).*(\b(class|school|college) reunion\b.{0,60}\b(should i|do i|go|skip)\b|\b(should i|do i) (\w+ )?(go to|skip) (my|the) (\w+ )?(class|school|college)? ?reunion\b)/,
    ],
    how: ["去，就为想见的那两三个人。", "Go, for the two or three people you'd like to see."],
    means: [
      "比来比去的，也就头半个钟头。后来说的，都是谁当年被罚站。",
      "People compare for the first half hour. After that it's about who got caught doing what in tenth grade.",
    ],
    watch: [
      "问起工作，一句就够：“老样子，你呢？”有人拉你投资、买保险，笑笑走开。",
      "if they ask about work, “Same as ever, and you?” will do. If somebody wants to sell you something, go and get a drink.",
    ],
    yes: {
      when: "today",
      text: [
        "先跟最想见的那个人约好，一起到，一起走。",
        "write to the one you'd most like to see, and arrive and leave together.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这次不去，就单独约那个人吃顿饭。想见的见到了，不算错过。",
        "skip it, and ask that one person to dinner instead. Then you haven't missed much.",
      ],
    },
  },
  {
    name: "prepaid-card",
    matter: "money",
    side: "doing",
    howFirst: true,
    cues: [
      /(充|存|办)[^,。]{0,8}(送|打[\d一二两三四五六七八九]).{0,16}(充|存|办|划算|值|靠谱)|(理发|美容|美甲|洗车|推拿|按摩|奶茶|早教|洗衣|足疗)[^,。]{0,14}(让|叫|劝|要)我.{0,4}(充|存|办卡|办.{0,4}年卡)/,
      /\b(prepay|prepaid|pay up ?front|buy a package)\b.{0,40}\b(salon|spa|massage|barber|car wash|sessions?|visits?|treatments?|haircuts?)\b|\b(salon|spa|massage|barber|car wash)\b.{0,40}\b(prepay|prepaid|up ?front|package)\b/,
    ],
    how: ["只充两三次就花得完的数。", "Pay ahead for two or three visits, and no more."],
    means: [
      "送的那部分，要等你花完才算数。店一关门，剩下的多半要不回来。",
      "The bonus only counts once you've used it up. If the place closes, what's left is mostly gone.",
    ],
    watch: [
      "“今天最后一天”，下个月多半还有。写着“概不退款”的，别签。",
      "“Only today” usually comes back next month. And sign nothing that says “no refunds.”",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“我先来两次，满意了再充。”", "“I'll come twice first. If I like it, I'll buy the package.”"],
    },
    no: {
      when: "today",
      text: [
        "算一算：平常一个月去几回，这笔钱要多久花得完。超过三个月，就按次付。",
        "work out how long it would last at the rate you really go. If that's more than three months, pay by the visit.",
      ],
    },
  },
  {
    name: "will-boss-agree",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(跟|向|找|和)(公司|领导|老板|单位|上司|主管|经理)(申请|提出?|要求|商量).{0,14}(会|能|肯)(不会|不能|不肯)?(批|同意|答应|准|通过)/,
      /\b(will|would|think) (my |the )?(boss|manager|company|employer)\b.{0,10}\b(approve|agree|say yes|let me|allow|go for)\b/,
    ],
    how: [
      "先只提三个月试一试，这样好答应得多。",
      "Ask for a three-month trial. That's much easier to agree to.",
    ],
    means: [
      "上头怕的多半不是这件事，是活没人接、有事找不到人。你先把这两样答了，话就好谈。",
      "They mostly aren't against it. They're afraid of work left undone, and of not reaching you. Answer that before they ask.",
    ],
    watch: [
      "别拿“别的公司都可以”开头，也别在对方赶时间的时候提。",
      "don't begin with what other companies do, and don't ask in passing.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想先试三个月，活不会落下，每星期五跟您对一次。不行，我就换回来。”",
        "“I'd like to try it for three months. We'd check every Friday how it's going, and if it doesn't work, I'll go back.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "写三行：对公司有什么好处，活谁接，不行了怎么收。带着这三行去谈。",
        "write three lines: what's in it for them, who covers what, and how to undo it. Take them along.",
      ],
    },
  },
  {
    name: "wedding-of-acquaintance",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(前任|前男友|前女友|前夫|前妻|多少|伴郎|伴娘|[哥弟姐妹爸妈舅叔姑姨伯]|亲戚|侄|外甥)).*((结婚|婚礼|喜酒|满月酒|升学宴|寿宴|请帖|请柬).{0,14}(不熟|没(怎么)?(联系|来往|说过话)|好(几|多)年没)|(不熟|没(怎么)?(联系|来往)|好(几|多)年没).{0,16}(结婚|婚礼|喜酒|满月酒|升学宴|寿宴|请帖|请柬)).{0,24}(去|参加|随|怎么办)/,
      /\b(wedding|baby shower|housewarming)\b.{0,40}\b(barely|hardly|don't really) know\b|\b(barely|hardly|don't really) know\b.{0,40}\b(wedding|baby shower|housewarming)\b/,
    ],
    how: ["不熟可以不去，早点回一句祝福就够了。", "You needn't go. Say so early, with a warm line."],
    means: [
      "请帖常常是照着名单发的，少一个人，没人会记着。反过来想：你办喜事，会不会请对方？",
      "Many invitations go out by the list, and nobody will hold an empty chair against you. Would you invite them to yours?",
    ],
    watch: [
      "天天见面的，随一份最小的，人情就到了。别为了面子借钱。",
      "if you see them every day, a small card or a share in the group present is plenty.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“恭喜恭喜！那天我来不了，祝你们和和美美。”",
        "“Congratulations! I can't make it that day, but I wish you both all the best.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "想去看看热闹，就约上一个也去的人，吃完饭就走。",
        "if you'd like to go, find somebody else who's going, and leave after dinner.",
      ],
    },
  },
  {
    name: "child-home-for-holidays",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(我(们)?(要不要|该不该|不想|不敢|能不能|去)|(带|陪|领)(着)?(孩子|娃|儿子|女儿)|离家出走|公婆|婆家)).*(儿子|女儿|闺女|孩子们?|孙子|孙女|外孙女?|儿女|小两口)(?!.{0,6}(放学|走丢|失踪)).{0,30}((过年|春节|中秋|国庆|除夕|元旦|年夜饭).{0,14}(回来|回家|回不回|能回|会回|肯回)|(回来|回家|回不回|能回|会回|肯回).{0,6}(过年|春节|中秋|国庆|除夕|元旦|吃年夜饭))/,
      /^(?!.*\b(should (i|we)|can i|take|bring) ).*\b(will|is|are|does|do|would|think)\b.{0,24}\b(son|daughter|kids|children|grandson|granddaughter|grandkids|grandchildren|he|she|they)\b.{0,24}\b(come|coming|be|make it|visit|visiting)\b( back)?( home)? (for|at|this|over) (christmas|thanksgiving|new year'?s?|easter|the holidays)\b/,
    ],
    how: [
      "别等消息，今晚就打电话问一句：“今年哪天放假？”",
      "Don't wait to hear. Call tonight and ask, “When do you get off work this year?”",
    ],
    means: [
      "在外面的孩子不回来，常常不是不想家，是怕一进门就被问：挣多少、几时结婚、几时生。",
      "Grown children who stay away mostly miss home. What they dread is the questions at the door: the job, the money, the wedding.",
    ],
    watch: [
      "别说“你不回来，我这个年怎么过”。听了这句，更难开口。",
      "leave out “It won't be a holiday without you.” It makes the next call harder.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“回来就吃顿饭、睡个懒觉，什么都不问你。票不好买，晚几天也算过年。”",
        "“Just come and eat and sleep late. No questions. If tickets are bad, a week later is fine, too.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "今年回不来，就说定另一个日子：你过去住两天，或者开春再聚。有个日子，心里就不空。",
        "if it can't be this time, settle on another day: you go there, or they come in spring. A date makes the waiting easier.",
      ],
    },
  },
  {
    name: "new-job-well",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /^(?!.*(要不要|该不该|想走|辞|被骗|怀孕|还是|没(过|通过))).*(拿到了?offer|offer.{0,3}(拿到|到手|来了)|新(工作|公司|单位|岗位|同事|领导)|入职|换了?(个|份)?工作|(这|下)(份|个)工作).{0,24}(顺利吗|顺不顺利|能适应|会适应|适应(得了|吗)|会好吗|怎么样吗?[?？]?$|干得(好|了|来|长)|待得(住|久|下去)|做得(好|来|久|长)|好相处|好不好相处|合得来|能做好|能干好)/,
      /\b(new|next|this) (job|role|position|boss|team|coworkers)\b.{0,24}\b(go well|work out|be (ok|okay|good|a good fit|nice|fun)|fit in|like me)\b|\b(will|do you think) i.{0,16}\b(fit in|do well|be happy|settle in|last)\b.{0,12}\b(at|in) (my|the|this) new (job|role|position|team|company|office)\b/,
    ],
    how: [
      "头一个月多问，少急着露一手，就顺了一大半。",
      "Ask a lot in the first month and prove little. That's most of it.",
    ],
    means: [
      "刚来的人，问什么都不算笨。过了三个月再问，就难开口了。",
      "Nobody thinks a newcomer's question is stupid. In three months the same question is harder to ask.",
    ],
    watch: [
      "别说“我以前那边不是这么做的”。先照这里的做法做一遍，再提。",
      "no “At my old place we did it differently.” Do it their way once, and then suggest something.",
    ],
    yes: {
      when: "week",
      text: [
        "约上司谈十分钟，问一句：“三个月以后，您看到什么，会觉得人招对了？”答案记下来。",
        "in your first week, ask your boss, “What would you need to see in three months to be glad you hired me?” Write the answer down.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个来了一两年的同事吃顿午饭，问：“你刚来的时候，最想早点知道哪件事？”",
        "have lunch with somebody who's been there a year or two, and ask, “What do you wish you'd known in your first week?”",
      ],
    },
  },
  {
    name: "has-new-best-friend",
    matter: "friends",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(好朋友|闺蜜|最好的朋友|好姐妹).{0,10}(有了|交了|跟|和).{0,6}(新的?(好|最好的)?(朋友|闺蜜)|别人(玩|好|更好)|另一个)/,
      /\b(best friend|bestie)\b.{0,16}\b(has|got|found|made) (a |another )?(new )?(best friend|bestie|friend)\b|\breplaced me\b/,
    ],
    how: [
      "这星期单独约一次，做你们俩从前老做的那件事。",
      "This week, ask your friend to do the thing that you two always did.",
    ],
    means: [
      "多了一个朋友，不等于少了你。心里酸，是因为你在乎。",
      "A new friend doesn't cancel an old one. It stings because you care.",
    ],
    watch: [
      "别让人选边，也别说新朋友的坏话。一说，就真的要选了。",
      "don't make anybody choose, and say nothing bad about the new one.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想你了。星期六就咱们俩，行吗？下回三个人一起也可以。”",
        "“I miss you. Could it be just us on Saturday? Next time we can all go.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "也去跟一个平时不太说话的人坐一次。朋友不用只有一个。",
        "sit with somebody you hardly know for once. You can have more than one friend, too.",
      ],
    },
  },
  {
    name: "said-while-drunk",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(喝(多|醉|高)了|酒后|醉了|断片).{0,16}(说错|乱说|说了|失态|骂了|发了|丢人|出丑)/,
      /\b(drunk|wasted|hungover|had too much to drink)\b.{0,50}\b(said|texted|posted|embarrass\w*|told|yelled|did)\b/,
    ],
    how: [
      "今天就说一句：“昨天喝多了，那句话不该说，对不起。”",
      "Say it today: “I drank too much, and I shouldn't have said that. I'm sorry.”",
    ],
    means: [
      "说完就停。越解释，大家把那句话看得越大。",
      "Then stop. The more you explain, the bigger it gets.",
    ],
    watch: [
      "伤到哪一个人，就单独再说一遍。要是常常喝到记不清，先把酒放一放，去跟医生聊聊。",
      "if it hurt one person, tell that one in private, too. And if you often can't remember the evening, talk to a doctor about the drinking.",
    ],
    yes: {
      when: "today",
      text: [
        "能撤的撤掉，撤不掉的别去数谁看见了。",
        "delete what can be deleted, and don't count who saw the rest.",
      ],
    },
    no: {
      when: "week",
      text: [
        "下回先定好喝到几杯，请一个朋友到点拉你走。",
        "next time, decide on the number of drinks beforehand, and have a friend take you home.",
      ],
    },
  },
  {
    name: "visits-too-long",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /(邻居|隔壁|楼上|楼下|对门|老太太|大爷|阿姨).{0,16}(总|老|天天|每天)来(我|我们)?家.{0,12}(坐|聊|待|串门|蹭)?.{0,16}/,
      /\b(neighbor|old (lady|man))\b.{0,20}\b(comes over|drops by|visits|stays)\b.{0,20}\b(every day|all the time|for hours|too (long|often|much))\b/,
    ],
    how: [
      "给个固定的日子：“星期三下午您来，我泡好茶等您。”",
      "Offer a fixed day: “Come on Wednesday afternoon, I'll have tea ready.”",
    ],
    means: [
      "天天来，多半是怕一个人待着。有个准日子可盼，别的日子就坐得住。",
      "Whoever comes every day is mostly afraid of an empty home. With a day to look forward to, the others are easier.",
    ],
    watch: [
      "别装不在家。老人会以为出了事，或者以为得罪了你。",
      "don't pretend to be out. An old person will worry, or think you're angry.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我三点得做事了，您再坐十分钟，我送您到门口。”",
        "“I have to get to work at three. Stay for ten more minutes, and I'll see you to the door.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "问问社区有没有老人活动，头一回陪着去。",
        "ask whether there's a group for older people nearby, and go along the first time.",
      ],
    },
  },
  {
    name: "skip-team-event",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(团建|年会|公司聚餐|部门聚餐|公司活动|拓展).{0,16}(不想|不去|能不能不|推掉|怎么推|非要)/,
      /\b(team[- ]building|company (party|retreat|picnic|dinner|event)|office party|work (party|retreat|event))\b.{0,50}\b(don'?t want|skip|get out of|do i have to|hate|have to go)\b|\b(skip|get out of|miss)\b.{0,16}\b(team[- ]building|company (party|retreat|picnic|dinner)|office party)\b/,
    ],
    how: [
      "可以不去全程：早点说，挑一段露个面。",
      "You needn't do all of it. Say so early, and come for one part.",
    ],
    means: [
      "没人数你待了几个钟头，记得的是你来过、笑过。",
      "Nobody counts the hours. They remember that you came and laughed.",
    ],
    watch: [
      "别前一天才说，也别编病。算上班、算考勤的，先问清楚不去怎么办。",
      "don't wait until the day before, and don't invent an illness. If it counts as working time, ask what happens if you don't go.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“过夜我来不了，家里有事。白天那顿饭我到，照片我来拍。”",
        "“I can't stay overnight. I'll be there for lunch, and I'll take the pictures.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "真去的话，找一个聊得来的同事一起坐，到点就回房睡觉。",
        "if you do go, sit with one person you like, and go to bed when you've had enough.",
      ],
    },
  },
  {
    name: "pet-and-allergy",
    matter: "animals",
    side: "people",
    howFirst: true,
    cues: [
      /^(?=.*(猫|狗|兔|宠物))(?=.*(养|领养|买)).*(室友|老公|老婆|男友|女友|妈|爸|孩子|女儿|儿子|家里人?|对象).{0,8}(?<!我)过敏/,
      /^(?=.*\b(get|adopt|want|have)\b)(?=.*\b(cat|dog|kitten|puppy|pet)\b).*\b(roommate|husband|wife|boyfriend|girlfriend|mom|dad|son|daughter|kid|partner)\b.{0,10}\b(is |are )?allerg\w+/,
    ],
    how: [
      "先别接回来。请{who|过敏的那位}去有猫狗的朋友家坐两个钟头，看看会怎样。",
      "Don't bring one home yet. Have {who|whoever is allergic} spend two hours with a friend's animal first.",
    ],
    means: [
      "过敏有轻有重，躲不开的是天天住在一起。接回来再送走，最苦的是它。",
      "Some people sneeze, and others can't breathe, and at home there's no getting away. An animal that has to leave again suffers most.",
    ],
    watch: [
      "喘过的、有哮喘的，就别试了，先问医生。没有哪一种猫狗是保证不过敏的。",
      "with asthma, don't try it at all before asking a doctor. And no breed is safe for everybody.",
    ],
    yes: {
      when: "week",
      text: [
        "去收容所帮半天忙，或者替朋友照看几天，先过过瘾。",
        "help out at a shelter for half a day, or look after a friend's.",
      ],
    },
    no: {
      when: "first",
      text: [
        "想家里有个伴，鱼和乌龟不掉毛。",
        "if you'd like company at home, fish and turtles have no fur.",
      ],
    },
  },
  {
    name: "partner-hid-debt",
    matter: "money",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(老公|老婆|丈夫|妻子|对象|男友|女友|领完证|结婚(后|以后)|他|她).{0,14}(欠(?!我)|负债|网贷|信用卡).{0,16}(没告诉我|瞒着我|没跟我说|才知道|才发现)|(发现|才知道).{0,6}(老公|老婆|他|她).{0,10}(欠|负债|网贷)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|fianc[eé]e?|he|she)\b.{0,30}\b(hid|hiding|never told me about|secret|didn'?t tell me about)\b.{0,24}\b(debts?|loans?|credit cards?)\b/,
    ],
    how: [
      "先别替{他|对方}还。今晚一起把账列全：欠谁，多少，哪天到期。",
      "Don't pay it yet. Tonight, list all of it together: who, how much, and by when.",
    ],
    means: [
      "瞒着，多半是怕你走。数目全摆出来，你才知道面对的是钱，还是谎话。",
      "People hide debts because they're afraid of losing you. Once it's all on the table, you'll know whether it's about money or about lies.",
    ],
    watch: [
      "别签担保，别用你的名字借新的。结婚以前自己欠的，一般归自己还，拿不准先问律师。",
      "sign nothing, and borrow nothing in your name. Whether any of it is yours to pay, a lawyer can tell you.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我生气的不是这笔钱，是你没告诉我。今天全说出来，我们再想怎么办。”",
        "“I can live with the debt. What hurts is that you didn't tell me. Let's hear all of it today.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "两个人都查一次征信，打印出来放在一起看。",
        "each of you gets a credit report, and you read them side by side.",
      ],
    },
  },
  {
    name: "unthanked-carer",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(伺候|照顾|照料).{0,24}(夸(大嫂|别人|弟媳|小姑|她|他)|不领情|没一句(好话|谢)|没人(说|看见|谢)|应该的|还嫌|挑剔)/,
      /\b(take|taking|took) care of\b.{0,50}\b(never (says )?thank|ungrateful|praises (my|the|his|her)|no thanks|not even a thank)\b/,
    ],
    how: ["这个星期就要一天歇，别等着人夸。", "Ask for a day off this week, and don't wait to be thanked."],
    means: [
      "天天在身边的，老人看惯了；难得来的，才夸得出口。心里有数，嘴上没有，这样的老人很多。",
      "Whoever is there every day is taken for granted, and the rare visitor gets the praise. It's unfair, and very common.",
    ],
    watch: [
      "累到想发火、一碰就哭的时候，当天就换人，别硬撑。",
      "when you're close to shouting or to tears, hand over that same day.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "对家里人说：“星期天你们来一天，药和饭我写在纸上。”",
        "tell the family, “You take Sunday. I'll write down the pills and the meals.”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "打给一个看得见的人，说十分钟，不用讲道理。",
        "call somebody who knows what you do, and complain for ten minutes.",
      ],
    },
  },
  {
    name: "parents-call-it-waste",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(给|带|请|陪)(我)?(爸妈|爸|妈|父母|老人|爷爷|奶奶|公婆|外婆).{0,16}(拍|买|换|去|吃|装|订|照).{0,24}(浪费|乱花钱|太贵|嫌贵|舍不得|不肯|不要)/,
      /\b(treat|take|buy|get) (my )?(mom|dad|parents|grandma|grandpa)\b.{0,50}\b(waste of money|too expensive|won'?t let me|refuses?|says no)\b/,
    ],
    how: [
      "先定好日子付了钱，再告诉他们。钱花了，他们就肯了。",
      "Book it and pay first, and tell them afterward. Once it's paid for, they'll come.",
    ],
    means: [
      "嫌浪费的，多半是心疼你挣钱不容易。真去了，回来会跟邻居讲上半年。",
      "“Waste of money” mostly means “you work hard for it.” Afterward they'll tell the neighbors for months.",
    ],
    watch: [
      "别报真价，也别买最贵的。要他们天天用、天天学的东西，先问过再买。",
      "it needn't be the most expensive one. And ask first if it's something they'd have to use every day.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“钱付过了，退不了。就当陪我，我想跟你们一起。”",
        "“It's paid for. Do it for me, I'd love to have you there.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "还是不肯，就换个不花钱的：在家门口，请邻居按一下手机，也是全家福。",
        "if it's still a no, find a way that's free. Time together is what counts.",
      ],
    },
  },
  {
    name: "asked-what-i-earn",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(相亲|对象|亲戚|姑|姨|舅|同学|媒人|婆婆|丈母娘|邻居).{0,16}(问|要|看).{0,8}(工资(?!卡)|收入|存款|挣多少|赚多少|房产证)/,
      /\b(date|aunt|uncle|relatives?|cousin|neighbor|in-laws?|mother-in-law)\b.{0,24}\b(ask\w*|wants to (know|see))\b.{0,16}\b(what i (make|earn)|how much (money )?i (make|earn|have)|my (salary|income|pay|savings))\b/,
    ],
    how: ["说个大概就行，单子不用给看。", "Give a rough idea if you like. Nobody needs to see a pay slip."],
    means: [
      "多数人问的是“过得稳不稳”，不是那个数。答这一句，就够了。",
      "Most people want to know whether you're doing all right. Answer that.",
    ],
    watch: [
      "才认识就要看流水、房产证，或者劝你投钱的，别再见了。",
      "somebody you've just met who wants bank papers, or knows a great investment, isn't worth a second dinner.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“够花，每个月还能存一点。你呢，忙不忙？”",
        "“Enough to live on, and a little to save. How about you, busy these days?”",
      ],
    },
    no: {
      label: ["不想说，可以这样", "If you'd rather not, you could say"],
      text: [
        "“这个等熟一点再聊。先说说你平时喜欢干什么？”",
        "“Let's keep that for later. What do you do on weekends?”",
      ],
    },
  },
  {
    name: "pay-for-grandchild",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(孙子|孙女|外孙女?).{0,24}(我(来)?(出钱|掏钱|给买|交钱)|(我|老两口).{0,4}出)/,
      /\b(my )?(grandson|granddaughter|grandkids?|grandchild(ren)?)\b.{0,60}\b(should i|can i|i('d| could| want to)) (pay|offer|buy)\b/,
    ],
    how: [
      "先私下问孩子爸妈。他们点头，你就出一部分。",
      "Ask the parents first, in private. If they say yes, pay a part of it.",
    ],
    means: [
      "嫌贵的人，有时是怕欠你，有时是怕没人接送。问一句，就知道帮哪样。",
      "“Too expensive” may mean that they hate to owe you, or that nobody can drive. Ask which it is.",
    ],
    watch: [
      "别先答应孩子，再让爸妈做坏人。先学三个月，琴租一台就行。",
      "don't promise it to the child first and leave the parents to say no. Three months are enough to begin with, and most things can be rented.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“学费我出一半，接送我也行。你们觉得合适，咱们就试三个月。”",
        "“I could pay half, and do the driving. If you like the idea, let's try it for three months.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "他们还是不肯，就把钱存着，陪孩子唱唱歌、听听琴。",
        "if it's still a no, put the money aside, and listen to music together.",
      ],
    },
  },
  {
    name: "weaning",
    matter: "children",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /断奶(?!.*(猫|狗))/,
      /\b(wean\w*|stop (breast ?feeding|nursing))\b(?!.*\b(puppy|kitten|off (my|the|his|her) (meds?|pills|medication))\b)/,
    ],
    how: [
      "可以慢慢断：每隔三五天少喂一顿，睡前那顿留到最后。",
      "You can do it slowly: drop one feed every few days, and keep the one at bedtime for last.",
    ],
    means: [
      "她哭的是习惯，也是想你抱。奶少了，抱可以多一点。",
      "The crying is about habit, and about you. There can be less milk and more holding.",
    ],
    watch: [
      "生病、长牙、刚换人带的那几天别断。不满一岁，先问医生换什么奶。胸口又硬又烫、还发烧，今天就去看。",
      "not while your child is ill or has a new sitter. Under a year, ask the doctor what to give instead. If a breast is hard and hot and you have a fever, see a doctor today.",
    ],
    yes: {
      when: "tonight",
      text: ["睡前那一会儿，换个人抱着讲故事。", "let somebody else do the bedtime story and the cuddling."],
    },
    no: {
      when: "first",
      text: [
        "你还不想断，就接着喂，不用听别人的。",
        "if you aren't ready either, go on. It's nobody else's business.",
      ],
    },
  },
  {
    name: "vouch-for",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(亲戚|弟媳|表弟|表哥|表妹|表姐|小舅子|侄子|外甥|朋友|同学|弟弟|妹妹|哥|姐).{0,10}(找|托|求|让)我.{0,8}(介绍|找|推荐|内推|安排).{0,4}(工作|进(我们)?公司|岗位|活)/,
      /\b(asked|wants|begging) me to (refer|recommend|get) (him|her|them)\b.{0,20}(\b(job|work|company|position|hired)\b)?|\b(vouch for|put in a good word)\b/,
    ],
    how: [
      "简历可以帮着递，胸脯别拍，行不行让公司看。",
      "Pass on the résumé, promise nothing, and let the company decide.",
    ],
    means: [
      "推荐了又做不好，两边都会怪你。只说实话，就怪不到你。",
      "If you praise somebody and it goes wrong, both sides will blame you. If you've only said what's true, they can't.",
    ],
    watch: [
      "别让{他|对方}进你自己的组，更别替{他|人家}干活。",
      "not on your own team, and never do the work for {him|them}.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“简历发我，我递给人事。后面看面试，我说不上话。”",
        "“Send me your résumé and I'll hand it in. After that it's up to them.”",
      ],
    },
    no: {
      label: ["不想帮，可以这样说", "If you'd rather not, you could say"],
      text: [
        "“我们这儿现在不招人。我帮你看看简历怎么改，行吗？”",
        "“I can't do that one. I'd be glad to go over your résumé, though.”",
      ],
    },
  },
  {
    name: "one-purse",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /工资(卡)?.{0,6}(上交|交给|归(她|他|老婆|老公)管)|上交工资|(婚后|结婚以?后|两个人|夫妻).{0,6}(谁管钱|钱(要不要)?放一起)/,
      /\b(joint (bank )?account|combine (our )?(finances|money|accounts)|(hand|give|turn) over my (paycheck|pay|salary))\b/,
    ],
    how: [
      "别全交，也别全不交：开一个家用的账户，两个人按收入放钱。",
      "Neither all nor nothing: open one account for the house, and each put in a share of what you earn.",
    ],
    means: [
      "想管钱，多半是想心里有数。账看得见，卡在谁手里就没那么要紧。",
      "Whoever wants the card mostly wants to know where you stand. Once both can see the numbers, it matters less who holds it.",
    ],
    watch: [
      "每个人留一份不用报账的。一块钱都得伸手要，日子长不了。",
      "each of you keeps some that needs no explaining. Nobody should have to ask for every coffee.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“账我们一起看。家用的放一处，各自再留一点零花，行吗？”",
        "“Let's look at it together. One account for the house, and some for each of us. All right?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把上个月花的一起列出来：房子，吃的，孩子，各自的。列完就知道该放多少。",
        "list last month's spending together: home, food, children, yourselves. Then you'll know how much has to go in.",
      ],
    },
  },
  {
    name: "less-desire",
    matter: "love",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(对(老公|老婆|丈夫|妻子|他|她|男友|女友).{0,6}(没|提不起|一点).{0,4}(兴趣|欲望|性趣)|不想((跟|和).{1,3})?(同房|过夫妻生活|亲热|做爱)|性冷淡|无性婚姻)/,
      /\b(no (interest in|desire for) (sex|my (husband|wife|partner))|(lost|low|no) (my )?(sex drive|libido)|never want sex|don'?t want (to have )?sex|sexless)\b/,
    ],
    how: [
      "这很常见。先跟{他|对方}说一句：“我是累，我还爱你。”",
      "That's very common. Tell {him|them}, “I'm worn out. I still love you.”",
    ],
    means: [
      "睡得少、刚生完孩子、压力大、吃着药，身体都会先关掉这一样。歇过来，多半会回来。",
      "Too little sleep, a new baby, stress and some pills all switch it off first. With rest it mostly returns.",
    ],
    watch: [
      "谁也不欠谁，不想就说不想。要是对什么都没兴趣、天天想哭，或者会疼，这个星期去看医生。",
      "nobody owes it to anybody. If nothing at all interests you, you cry most days, or it hurts, see a doctor this week.",
    ],
    yes: {
      when: "tonight",
      text: [
        "先抱十分钟，说好就到这儿。没有后面那一步，人才松得下来。",
        "hold each other for ten minutes, and agree that it ends there. It's easier to relax that way.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请人带半天孩子，两个人出去吃顿饭，别谈家务。",
        "have somebody take over at home for half a day, go out to eat, and don't talk about chores.",
      ],
    },
  },
  {
    name: "compared-with-ex",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(拿我(和|跟|与)|总说|老说).{0,4}(他|她)?的?(前任|前女友|前男友|前妻|前夫).{0,10}(比|好)/,
      /\b(compar(es|ing) me (to|with) (his|her|their) ex|talks about (his|her|their) ex (all the time|constantly))\b/,
    ],
    how: [
      "下回{他|对方}一比，当场就说：“别拿我跟别人比，我不舒服。”",
      "The next time it happens, say at once, “Please don't compare me. It hurts.”",
    ],
    means: [
      "有的人是顺口，没觉得伤人。说一次就改的，不用往心里去。",
      "Some people do it without thinking. If once is enough, don't worry.",
    ],
    watch: [
      "说了几回还这样，还专挑你的短处比，那就是看低你，想想还要不要听下去。",
      "if it goes on, and always makes you look small, that's contempt. Ask yourself how long you want to hear it.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你想要我改哪一样，直接说那一样，别提别人。”",
        "“If there's something you'd like me to do, say that, and leave your ex out of it.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "别去翻那个人的主页。比下去，输赢都难受。",
        "don't look up the ex's pages. You'd feel bad either way.",
      ],
    },
  },
  {
    name: "unequal-gift-money",
    matter: "friends",
    side: "rest",
    howFirst: true,
    cues: [
      /(随|包|给)了?.{0,6}[\d一二两三四五六七八九][百千万\d].{0,16}(只|才|就).{0,3}(随|包|给|回)了?我?|(份子钱?|礼金|红包).{0,16}(计较|不对等|少了|比我少)/,
      /\b(gave|spent) (her|him|them|\$?\d+).{0,40}\bonly (gave|got|spent)\b|\bcheap (wedding )?gift\b/,
    ],
    how: [
      "别计较，也别提。下回照{他|对方}给的数还。",
      "Let it go, and don't bring it up. Next time, give what {he|they} gave.",
    ],
    means: [
      "那阵子{他|对方}手头怎么样，你不一定知道。差的这点钱，换不来一句好听的话，倒能换走一个朋友。",
      "You may not know how tight money was just then. Bringing it up won't get you the difference, and it may cost you a friend.",
    ],
    watch: [
      "要是回回都这样，难受的就不是钱。往后少花一点，见面照旧。",
      "if it's like this every time, it isn't about the money. Spend a little less on presents, and see each other as before.",
    ],
    yes: {
      when: "today",
      text: [
        "想三件{他|对方}帮过你的事，写下来。写得出来，这笔就平了。",
        "write down three things {he has|they've} done for you. If you can, you're even.",
      ],
    },
    no: {
      when: "first",
      text: [
        "写不出来，就把这位从“最好的”挪到“认识的”，不用告诉谁。",
        "if you can't, think of {him|them} as somebody you know. Nobody has to hear of it.",
      ],
    },
  },
  {
    name: "gifts-without-party",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(不办(婚礼|酒席?|婚宴)|旅行结婚).{0,24}(份子|红包|礼金|亲戚)|(份子钱?|礼金).{0,6}(收回来|怎么收)/,
      /\b(eloped?|eloping|no wedding|not having a wedding|skipp?(ing)? the wedding)\b.{0,50}\b(gifts?|relatives|family|party)\b/,
    ],
    how: [
      "等孩子们回来，请走得近的亲戚吃顿便饭，就够了。",
      "When they're back, have the closest relatives to dinner. That's enough.",
    ],
    means: [
      "随出去的份子，不只靠婚礼收回来：满月、搬家、你过寿，人家都会来。",
      "What you gave over the years comes back in other ways: a baby, a new home, a big birthday.",
    ],
    watch: [
      "别拿份子钱去劝孩子办婚礼。日子是他们的，账是你的。",
      "don't talk them into a wedding because of the presents. It's their day.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“孩子们旅行结婚，回来请大家吃顿饭，人来就好。”",
        "“They got married on their trip. We'd love to have you over for dinner, and please bring nothing.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "问孩子们愿不愿意露个面，坐一个钟头。愿意，就定日子。",
        "ask the two of them whether they'd come for an hour. If they would, set a day.",
      ],
    },
  },
  {
    name: "buyer-wants-refund",
    matter: "money",
    side: "doing",
    howFirst: true,
    cues: [
      /(二手|闲鱼|转转|买家).{0,24}(退款|退货|退钱|瑕疵)/,
      /\b(buyer|sold (it|a|an|my|him|her|them)|marketplace|ebay)\b.{0,60}\b(refund|money back|(wants to|can they) return)\b/,
    ],
    how: [
      "先要照片。你没写明的毛病，退一部分；写明了的，不退。",
      "Ask for pictures first. If you hadn't mentioned the flaw, pay back a part. If you had, you needn't.",
    ],
    means: [
      "二手的东西，看的是你当时怎么写的。翻出那段描述，两边都好说话。",
      "With used things it comes down to what your ad said. Look it up, and quote it.",
    ],
    watch: [
      "别离开平台私下转钱，也别先退款后收货。东西到手，拍了开箱视频，再退。",
      "keep to the platform, and pay nothing back before the thing is in your hands. Film yourself opening the box.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“麻烦拍一下瑕疵的地方。要是我没写清楚，我退你一部分，你看行吗？”",
        "“Could you send me a picture? If I missed that, I'll pay back a part of it. Would that be all right?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "谈不拢，就请平台的客服来定，把聊天和描述都交上去。",
        "if you can't agree, let the platform decide, and hand in the ad and your messages.",
      ],
    },
  },
  {
    name: "join-with-bad-knees",
    matter: "friends",
    side: "doing",
    howFirst: true,
    cues: [
      /^(?=.*(膝盖|腰|腿|脚|关节|肩膀?|老寒腿).{0,4}(不好|不行|疼|痛|有伤|受过伤)).*(跳舞|广场舞|爬山|跑步|打球|徒步|瑜伽|健身|骑车|太极|游泳)/,
      /^(?=.*\b(bad|sore|my) (knees?|back|hips?|ankles?|shoulders?)\b).*\b(invited|asked|friends? (want|wants)|join|should i)\b.{0,40}\b(hik\w+|dance|dancing|run|pickleball|tennis|yoga|bike|walk)\b/,
    ],
    how: [
      "去，只做不疼的那几样，半个钟头就歇。",
      "Go, do only what doesn't hurt, and rest after half an hour.",
    ],
    means: [
      "去是为了见人，跟不跟得上没人看。动一动，关节反而松一点。",
      "You go for the company, and nobody's watching how well you keep up. Gentle movement is mostly good for joints.",
    ],
    watch: [
      "不跳、不蹲、不急转。第二天还肿、还疼，就先停，问过医生再去。",
      "no jumping, no deep bends, no quick turns. If it's still swollen or sore the next day, stop and ask a doctor.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我去，不过我站后排，歇的时候给你们看包。”",
        "“I'm in, but I'll take it slow, and I'll watch the bags when I need a break.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "这阵子正疼，就不动，去坐着聊天，散了一起吃碗面。",
        "if it hurts right now, skip the exercise and come for the coffee afterward.",
      ],
    },
  },
  {
    name: "partner-wants-to-buy",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|丈夫|媳妇).{0,4}(想|要|非要|打算).{0,14}(买|换|花).{0,12}(手机|游戏机|车(?!位)|包|表|相机|电脑|显卡|鞋|手办|无人机|渔具|装备)/,
      /\bmy (husband|wife|boyfriend|girlfriend|partner)\b.{0,6}\b(wants to|is going to|insists on) (buy\w*|spend\w*|get\w*)\b.{0,40}\b(console|phone|truck|motorcycle|boat|car|bag|watch|bike|gaming|tv|guitar)\b/,
    ],
    how: [
      "别拦，先一起分：该存的存好，家里用的留好，剩下的随{他|人家}花。",
      "Don't forbid it. Put aside your savings and what the house needs, and what's left is {his|theirs} to spend.",
    ],
    means: [
      "拦下来的东西会一直惦记着。有个数，谁也不用看谁的脸色。",
      "What's forbidden is never forgotten. With a fixed sum, nobody has to ask.",
    ],
    watch: [
      "要借钱、分期才买得起的，先等等，够了再买。",
      "if it takes a loan, it can wait until there's enough.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“奖金咱们分三份：存的，家里的，各自玩的。你那份买什么我都不说。”",
        "“Let's make three piles: savings, the house, and fun for each of us. I won't say a word about yours.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "你也说一样自己想了很久的。两样摆在一起，就知道先买哪样。",
        "name something that you've wanted for a long time, too. Side by side, it's easier to see which comes first.",
      ],
    },
  },
  {
    name: "sleep-apart",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /分(房|床|开|被)(间)?睡(?!了?.{0,3}[几两一二三四五六七八九十\d](年|个月))/,
      /\b(separate (bedrooms|beds|rooms)|sleep(ing)? (apart|in (separate|different|another|the (guest|other|spare)) (beds?|bedrooms?|rooms?)))\b/,
    ],
    how: [
      "可以分，先说清是为了都睡好，睡前照样一起待半个钟头。",
      "You can. Say that it's so you both sleep, and keep the half hour before bed for each other.",
    ],
    means: [
      "睡不好，白天就容易为小事吵。不少感情好的也分着睡，只是没人讲。",
      "Tired people quarrel over nothing. Plenty of happy couples sleep apart, they just don't talk about it.",
    ],
    watch: [
      "打呼打到憋住气的，先去医院查。要是分房是因为不想说话，那就先说话。",
      "loud snoring with pauses needs a doctor first. And if it's really about not talking, begin with the talking.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我这阵子睡得太差了，想先分一个星期试试。周末还睡一起，好吗？”",
        "“I've been sleeping so badly. Could we try a week in two rooms, and the weekend together?”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先试试耳塞，或者两床被子，早睡的那个先睡半个钟头。",
        "try earplugs or two blankets first, and let the light sleeper go to bed half an hour earlier.",
      ],
    },
  },
  {
    name: "phone-taken",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /手机.{0,3}被.{0,6}(没收|收走|拿走|收了|锁)|(没收|收走|拿走)了?我的?手机|把我的?手机.{0,2}(没收|收走|收了|拿走|锁)/,
      /\b(took|taken|confiscated|takes) (away )?my phone\b/,
    ],
    how: [
      "直接问收手机的那个人：“我做到哪一样，就能拿回来？”",
      "Ask whoever took it, “What do I have to do to get it back?”",
    ],
    means: [
      "找别人去要，只会变成两个大人吵架，手机还在抽屉里。说定了一件事，就有日子可等。",
      "If you go to somebody else, you'll have two grown-ups fighting, and the phone stays in the drawer. With one thing agreed, there's a day to look forward to.",
    ],
    watch: [
      "别偷偷拿回来，也别借同学的用。被发现一次，就要多等一个月。",
      "don't sneak it back, and don't borrow a friend's. If that comes out, you'll wait another month.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个星期作业我八点前写完，周末能不能用一个钟头？做不到你再收走。”",
        "“If my homework's done by eight all week, could I have it for an hour on the weekend? If not, you keep it.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "有事要联系同学，就先借家里的电话，打完还回去。",
        "if you have to reach a friend, ask for a family phone, and give it right back.",
      ],
    },
  },
  {
    name: "favor-for-boss",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(领导|老板|主管|经理|上司).{0,4}(让|叫|找|要|喊)我.{0,10}(他家|她家|帮他|帮她|私事|接(他|她)?(的)?孩子|搬家|代购|接送|遛狗)/,
      /\bmy (boss|manager|supervisor)\b.{0,16}\b(asked|wants|expects) me to\b.{0,40}\b((his|her|their) (house|home|kids?|dog|place|apartment|dry cleaning)|babysit|help (him|her|them) move)\b/,
    ],
    how: [
      "可以去半天，答应的时候就说好几点走。不想去，就说那天家里有事。",
      "Go for half a day if you like, and say when you'll leave. If you'd rather not, you have plans that day.",
    ],
    means: [
      "去一次是人情，回回都去就成了份内的活。第一回怎么答应的，后面就照着来。",
      "Once is a favor. Every time is a second job, and the first time sets the rule.",
    ],
    watch: [
      "去不去都别指望换来升职。要垫钱的，当场说清谁出。",
      "don't expect a promotion for it, and if it costs money, settle beforehand who pays.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“星期六上午我能来，中午得走，家里等我吃饭。”",
        "“I can come on Saturday morning. I have to leave at noon.”",
      ],
    },
    no: {
      label: ["不想去，可以这样说", "If you'd rather not, you could say"],
      text: [
        "“这个周末家里早就定了事，来不了，您多叫两个人。”",
        "“I'm sorry, I already have plans this weekend. I hope you find enough hands.”",
      ],
    },
  },
  {
    name: "insulted-in-public",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(老板|领导|主管|经理|客户|老师|男友|女友|老公|老婆)).*((群里|网上|评论区?|微博|弹幕|朋友圈|直播间).{0,8}(骂|怼|喷|嘲讽|嘲笑|挖苦|网暴)(了)?(我|人)|网友.{0,4}(骂|喷|嘲笑)|回骂|骂回去|回怼|怼回去|对骂)/,
      /\b(insult(s|ed)|trash(es|ed)|attack(s|ed)|bash(es|ed)|troll(s|ed)|mock(s|ed)) me\b.{0,30}\b(online|group chat|comments?|facebook|nextdoor|instagram|tiktok|reddit)\b|\b(trolls?|haters?|(mean|rude|nasty) comments?)\b.{0,40}\b(reply|respond|answer|ignore|delete)\b/,
    ],
    how: [
      "别骂回去。说得有道理的那一点，答一句；剩下的不回。",
      "Don't hit back. If there's a point in it, answer that in one sentence, and leave the rest.",
    ],
    means: [
      "吵给一群人看，谁也赢不了，截图却会留很久。不接话的那一个，看的人都记得。",
      "Nobody wins a quarrel with an audience, and the screenshots stay. People remember who kept their temper.",
    ],
    watch: [
      "威胁你，或者把你的住址、孩子发出来的，先截图，找管群的人，再报警。",
      "if somebody threatens you, or posts your address or your children, take a screenshot, tell whoever runs the place, and then the police.",
    ],
    yes: {
      label: ["可以这样回", "You could answer"],
      text: [
        "“这一点是我没做好，我改。别的私下说，谢谢。”",
        "“You're right about that part, and I'll take care of it. Let's talk about the rest in private.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "设成免打扰，到明天早上再看。那时候还想回，就写短一点。",
        "mute it until tomorrow morning. If you still want to answer then, keep it short.",
      ],
    },
  },
  {
    name: "more-than-wanted",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /^(?!.*(孩子|孙|宝宝|娃|钱|保健品|药|相亲)).*(妈妈?|爸爸?|爸妈|父母|婆婆|丈母娘|岳母|奶奶|外婆).{0,4}(非要|总是?|老是?|一直|每次|每个月|又|硬).{0,4}(给|往|塞|寄|带).{0,14}(菜|塞满|吃的|东西|特产|蛋|腊|米|油|肉|水果|衣服|被子)/,
      /\b(mom|mum|mother|dad|parents|mother-in-law|grandma|aunt)\b.{0,6}\b(keeps?|always|insists on) (giving|sending|bringing|buying|packing|dropping off|gives?|sends?|brings?|buys?) (me|us)\b(?!.{0,10}\b(money|cash|advice|a hard time|calls|pills))/,
    ],
    how: [
      "收下，再说一句最爱哪样，下回就会只带那样。",
      "Take it, and say which thing you like best. Next time it'll be that.",
    ],
    means: [
      "吃不吃得完是小事。还能给你带点什么，他们心里踏实。",
      "Whether you use it all hardly matters. They like to know that they can still do something for you.",
    ],
    watch: [
      "多出来的分给邻居、同事，别放坏了硬吃，也别当着面扔。",
      "pass on what's too much. Don't keep it until it spoils, and don't throw it out in front of them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个我留一半就够了，您也留点。下回我想要您做的那个，一小份就好。”",
        "“Half of it is plenty, keep the rest for yourselves. Next time I'd love a little of the one you make best.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "用上的那天拍张照发过去。一张照片，能让人高兴好几天。",
        "send a picture on the day you use it. It'll make them happy for days.",
      ],
    },
  },
  {
    name: "relatives-online",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(?<!前)(妈|爸|爸妈|婆婆|公公|岳母|丈母娘|亲戚|姑|姨|老板|领导|同事).{0,4}(想|要|非要)?(加|关注)了?(我|老公|老婆|男友|女友|对象)?.{0,6}(微信|好友|朋友圈|抖音|微博|小红书)|把.{0,3}(妈|爸|婆婆|亲戚|老板|领导|同事).{0,2}屏蔽|(屏蔽|不(给|让)).{0,6}(妈|爸|婆婆|亲戚|老板|领导|同事).{0,4}(看)?.{0,3}朋友圈/,
      /\b(mom|mum|dad|mother-in-law|boss|manager|coworker|aunt|parents|relatives?|teacher)\b.{0,16}\b((friend|follow) request|(follow(ed)?|add(ed)?|friended) (me|my)\b.{0,20}\b(on|insta\w*|facebook|tiktok)|wants to (follow|add|friend) (me|my))/,
    ],
    how: [
      "加可以，能看到多少自己定：先分好组，再通过。",
      "Accepting is fine, and you decide how much there is to see. Make a list first.",
    ],
    means: [
      "拒绝一次，人家会记很久。分了组，两边都舒服。",
      "People remember being turned down. With a list, everybody's comfortable.",
    ],
    watch: [
      "被加的是家里另一个人，就先问{他|对方}愿不愿意，别替{他|人家}答应。",
      "if it's somebody else's page, ask {him|them} first, and don't say yes for {him|them}.",
    ],
    yes: {
      when: "today",
      text: [
        "翻一遍最近的照片，不想给看的那几条，先设成只给朋友看。",
        "go through your latest pictures, and set the ones they needn't see to friends only.",
      ],
    },
    no: {
      label: ["不想加，可以这样说", "If you'd rather not, you could say"],
      text: [
        "“那上面我不怎么看，有事打电话，我接得快。”",
        "“I'm hardly ever on there. Call me, that's much quicker.”",
      ],
    },
  },
  {
    name: "idle-teammate",
    matter: "study",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(小组|组队|同组|组员|队友|搭档).{0,20}(没|不)(怎么)?(干|做|动|回|参与|出力|写|交)|(小组|我们组|组员|队友).{0,20}(划水|搭便车|摸鱼|装死)(.{0,16}(说|老师|怎么|换|踢))?/,
      /\b(group (project|assignment|work)|lab partner|project partner|teammates?)\b.{0,50}\b((does|do|did|has|have|is|are|was|were)(n'?t| not) (do\w*|help\w*|work\w*|answer\w*|repl\w+|show\w*|contribut\w*)|did nothing|does nothing|slack\w*|(won'?t|never) (do|help|answer|reply|show)\w*)/,
    ],
    how: [
      "先在群里点名给一件，写上日子。过了那天还没动，就告诉老师。",
      "First give them one part by name, with a day. If nothing has come by then, tell the teacher.",
    ],
    means: [
      "谁哪天交什么，写在群里，就用不着告状，给老师看一眼就清楚。",
      "With names and days in writing you needn't accuse anybody. The teacher can see it.",
    ],
    watch: [
      "别把那一份悄悄替人做了。老师只会以为是大家一起做的。",
      "don't quietly do their part as well. It'll look as if everybody had worked.",
    ],
    yes: {
      label: ["在群里可以这样写", "You could write"],
      text: [
        "“第三部分你来，周三晚上发我，行吗？有哪里不会，现在就说。”",
        "“Could you take part three and send it by Wednesday night? If you're stuck, say so now.”",
      ],
    },
    no: {
      label: ["跟老师可以这样说", "You could tell the teacher"],
      text: [
        "“我们组有一部分没有人交，我先交自己的，可以吗？”",
        "“One part of our project hasn't come in. May I hand in mine?”",
      ],
    },
  },
  {
    name: "others-feed-pet",
    matter: "animals",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /^(?!.*([拉]稀|吐|抽|没精神|不吃|中毒|疼|瘸|巧克力|葡萄|洋葱)).*(总|老|乱|偷偷|随便|一直|天天|大爷|大妈|奶奶|阿姨|邻居|保安|有人).{0,3}(喂|给)我(们)?家?的?(小)?(狗|猫)/,
      /^(?!.*\b(vomit\w*|throw\w* up|sick|limp\w*|poison\w*|while (i|we)|away|vacation)\b).*\b(keeps? (feeding|giving|slipping)|(always|secretly) (feeds|gives|slips)) (my|our) (dog|cat|puppy|kitten)\b/,
    ],
    how: [
      "搬出兽医来：“医生说它肠胃弱，只能吃自己的。”",
      "Blame the vet: “I'm told to keep it to its own food.”",
    ],
    means: [
      "喂它的人是喜欢它。话从医生那儿来，谁的面子都在。",
      "Whoever feeds it is fond of it. If the rule comes from the vet, nobody has to feel told off.",
    ],
    watch: [
      "煮过的骨头会扎破肠子，巧克力、葡萄和洋葱有毒。已经吃了这些，或者吐了、没精神，马上打给兽医。",
      "cooked bones splinter, and chocolate, grapes and onions are poison. If it has had any, or throws up or seems weak, call a vet at once.",
    ],
    yes: {
      label: ["给一小袋它能吃的", "Hand over a bag of its own treats"],
      text: [
        "“它可喜欢您了。想喂就喂这个，一天两颗。”",
        "“It loves seeing you. If you'd like to give it something, take these, two a day.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "给它挂个小牌子：“请别喂我，我会肚子疼。”路过的时候，绳子收短一点。",
        "put a tag on its collar: “Please don't feed me, I get a stomachache.” And keep the leash short when you pass.",
      ],
    },
  },
  {
    name: "quiet-relative",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(女婿|儿媳妇?|亲家|公公|岳父|丈人|姐夫|妹夫|嫂子|继子|继女|侄子|外甥).{0,6}(不爱(跟我)?说话|不(怎么)?(跟我)?说话|话(很|太|特别)?少|内向|闷)|(见面|吃饭|来家里|在一起|饭桌上).{0,6}(就|都|总是?|老是?)?(冷场|没话(说|讲|聊))/,
      /\b(son-in-law|daughter-in-law|father-in-law|mother-in-law|brother-in-law|stepson|stepdaughter|nephew|niece)\b.{0,12}\b(never (talks|says)|(is )?(so|very|really|too) (quiet|shy)|(barely|hardly|doesn'?t) (talks?|speaks?|says?))\b|\bawkward silences?\b/,
    ],
    how: [
      "别找话说，找件事一起做：包饺子、修盏灯、下盘棋。",
      "Don't look for topics. Find something to do together: cook, fix a lamp, play cards.",
    ],
    means: [
      "话少的人，手上有活就开口了。面对面坐着等，谁都说不出来。",
      "Quiet people talk when their hands are busy. Facing each other and waiting, nobody can.",
    ],
    watch: [
      "别当着大家说“你怎么不说话”。这一句，能让人再安静一年。",
      "never say, “You're so quiet,” in front of everybody. It's good for another year of silence.",
    ],
    yes: {
      when: "week",
      text: [
        "想一件{他|人家}拿手的事，下次来，请{他|人家}帮个小忙。",
        "think of something {he's|they're} good at, and ask for a little help with it next time.",
      ],
    },
    no: {
      when: "first",
      text: [
        "问问最熟的那个人：“最近迷什么？”照着问一句，就够聊一顿饭。",
        "ask whoever knows {him|them} best what {he's|they're} into lately. One question about that is enough for a dinner.",
      ],
    },
  },
  {
    name: "college-far-away",
    matter: "study",
    side: "people",
    howFirst: true,
    cues: [
      /^(?=.*(志愿|大学|录取|报考))(?=.*(离家远|外地|外省|远的|太远|去远|离家近|留在本地|省内|本省))(?=.*(爸|妈|家里|父母)).*(不同意|反对|不让|不放心|不许|非要|非让|想让|舍不得)/,
      /\b(college|university)\b.{0,40}\b(out of state|far (away|from home)|across the country|another state)\b.{0,60}\b(parents|mom|dad|family)\b|\b(parents|mom|dad)\b.{0,30}\b(want me to|don'?t want me to|won'?t let me|(is|are) against)\b.{0,40}\b(college|university)\b.{0,30}\b(far|near|close|local|home|out of state)\b/,
    ],
    how: [
      "可以往远处报。先把爸妈怕的三件事答好：花多少钱，多久回来一次，病了找谁。",
      "You can go far away. First have three answers ready: what it costs, how often you'll be home, and who's there if you get ill.",
    ],
    means: [
      "“太远了”后面，多半是舍不得。听见你也想过这些，他们就松了一半。",
      "Behind “too far” there's mostly “we'll miss you.” Once they hear that you've thought of it, half of the fight is over.",
    ],
    watch: [
      "只为了离家远去挑学校，念的又不喜欢，四年会很长。",
      "don't choose a place only because it's far. Four years of the wrong subject are long.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一所远的、一所近的，跟爸妈一起比三样：课表，学费，坐车要几个钟头。",
        "take one that's far and one that's near, and compare them with your parents: the courses, the cost, the hours on the road.",
      ],
    },
    no: {
      when: "first",
      text: [
        "最想去的填在前面，后面也填两所近的。录取了再谈，比空着吵容易。",
        "apply to both kinds. It's easier to talk about once there's a letter on the table.",
      ],
    },
  },
  {
    name: "life-story",
    matter: "family",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /写(一?本|个|点)?(我的|自己的)?(回忆录|自传|家史|一辈子)|把.{0,6}(一辈子|经历|往事|过去的事).{0,4}写(下来|成书|出来)/,
      /\bwrit(e|ing) (down )?(my |a |his |her |our )?(memoirs?|autobiography|life story|family history|memories)\b/,
    ],
    how: [
      "写得出来。从一顿饭、一条路写起，别从出生写起。",
      "You can. Begin with one meal or one street, and not with the day you were born.",
    ],
    means: [
      "家里人想看的，是你平时怎么说话。错几个字，没有关系。",
      "Your family wants to hear you the way you talk. Spelling doesn't matter.",
    ],
    watch: [
      "写到别人不光彩的事，先想想他们的孩子会看到。",
      "before you tell what somebody else did wrong, remember that their children may read it.",
    ],
    yes: {
      when: "today",
      text: [
        "打开手机录音，讲十分钟你最早记得的一件事。请一个年轻人帮你打成字。",
        "record yourself for ten minutes, telling the first thing you remember. Somebody younger can type it up.",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑十张老照片，每张背面写三行：谁，在哪儿，后来怎么样了。",
        "take ten old pictures, and write three lines on the back of each: who, where, and what became of them.",
      ],
    },
  },
  {
    name: "leave-when-new",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(住院|手术|生病|病假|产假|陪产|婚假|丧假)).*((刚入职|试用期|新工作|刚上班|刚转正|才来).{0,16}(请|休)(个|年|事|几天|两天|一天)*假|(不敢|不好意思|怎么|敢不敢).{0,6}请.{0,3}假|请.{0,3}假.{0,16}(敢不敢|不敢|怎么开口|不好意思))/,
      /\b(new job|just started|probation|first (month|weeks))\b.{0,60}\b(days? off|time off|vacation|pto)\b|\bask(ing)? (my boss |my manager )?for (a |some |the )?(days?|time|friday|week|vacation) off\b/,
    ],
    how: [
      "可以开口，提前两个星期说，连手上的活交给谁一起讲。",
      "Go ahead and ask, two weeks before, and say in the same breath who'll cover your work.",
    ],
    means: [
      "怕的不是新人请假，是活没人接，前一天晚上才听说。",
      "Nobody minds that you're new. They mind hearing of it the night before, with nobody to step in.",
    ],
    watch: [
      "先看合同：还没有年假，就请事假，少拿一天工资。别装病，照片一发就露馅。",
      "look up whether you've earned any vacation yet. If not, ask for an unpaid day. And don't call in sick: somebody always sees the pictures.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“十五号我想请一天假。手上的活十四号交完，有急事打我电话。行吗？”",
        "“I'd like to take the fifteenth off. My work will be done the day before, and you can call me. Would that be all right?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "没批下来，就问一句：“下个月哪几天方便？”再照着定。",
        "if it's a no, ask which days next month would suit them, and plan around those.",
      ],
    },
  },
  {
    name: "asked-to-serve",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(叫|让|请|选|推|喊)我(去|来|出来)?(当|做|干|进).{0,3}(楼(栋)?长|会长|业委会|家委会?|群主|村(长|干部)|社区|理事|委员|志愿者?队)|(业委会|家委会?|居委会).{0,10}(推|选|找)我/,
      /\b(asked|wants?|wanted|nominated|begging) me to (be|run|join|lead|chair|serve on|become|take over)\b.{0,20}\b(pta|hoa|board|committee|council|treasurer|secretary|chair\w*|president|room (parent|mom)|scout\w*)\b/,
    ],
    how: [
      "先问清两样：一个星期几个钟头，得罪人的事归谁。答得上来，再答应。",
      "Ask two things before you say yes: how many hours a week, and who does the unpleasant part.",
    ],
    means: [
      "肯做的人少，所以会一直找你。答应半年，比答应“先做着”容易脱身。",
      "Few people are willing, so they'll keep asking the same ones. Six months are easier to end than “for now.”",
    ],
    watch: [
      "要管钱的，找个人一起签字，每一笔都贴出来。",
      "if there's money in it, have a second person sign, and let everybody see the books.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我先做半年。收费和调解的事，你们出面，行吗？”",
        "“I'll do it for six months. Could somebody else handle fees and complaints?”",
      ],
    },
    no: {
      label: ["不想做，可以这样说", "If you'd rather not, you could say"],
      text: [
        "“谢谢看得起我，这个我做不来。跑个腿、贴个通知，随时叫我。”",
        "“Thank you for thinking of me, but no. If you need a hand for an afternoon, call me.”",
      ],
    },
  },
  {
    name: "post-after-long",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(朋友圈|抖音|小红书|微博).{0,6}([一二三四五六几半两\d]+(年|个月)|很久|好久)(都)?没发|发(个|张)?自拍.{0,10}(突兀|奇怪|尴尬|矫情|丢人|自恋)|(很久|好久|[一二三几半\d]+年)没发.{0,2}(朋友圈|抖音|小红书|微博)/,
      /\b(haven'?t posted (in|for)|post(ing)? (a selfie|(a )?(picture|pic|photo)s? of myself))\b/,
    ],
    how: ["不突兀，发吧，配一句话就够。", "It isn't strange at all. Post it, with one line."],
    means: [
      "人家刷到你，想的是“好久没见”。没有人数你多久没发。",
      "People will think, “Oh, how nice to see you.” Nobody counts how long it's been.",
    ],
    watch: ["发完把手机放下，别盯着数赞。", "put the phone away afterward, and don't count the likes."],
    yes: {
      label: ["可以这样写", "You could write"],
      text: ["“好久没发了，今天天气好。”", "“It's been a while. The light was nice today.”"],
    },
    no: {
      when: "today",
      text: [
        "先发给两个朋友看看。他们一笑，你就敢发了。",
        "send it to two friends first. Once they smile, the rest is easy.",
      ],
    },
  },
  {
    name: "fibbed-about-chores",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /说.{0,4}(作业|功课|卷子|练琴|练字|牙|房间).{0,6}(写完|做完|练|刷|看完|收拾|忘带).{0,10}(其实|可是|但).{0,4}(没|不)/,
      /\b(told|said to)\b.{0,20}\b(mom|dad|mum|parents|teacher)\b.{0,30}\b(homework|practiced|brushed|cleaned my room)\b.{0,30}\b(didn'?t|haven'?t|hadn'?t|not|lied?)\b/,
    ],
    how: [
      "现在就去说一句：“其实还没做完，我这就去做。”",
      "Go and say it now: “It isn't done yet, I'll finish it now.”",
    ],
    means: [
      "心慌，是因为得一直记着那句谎话。说出来，就不用记了。",
      "You feel bad because you have to keep remembering what you said. Once it's out, you don't.",
    ],
    watch: [
      "怕说了会挨打，就先告诉奶奶、姑姑或者老师，请她陪你说。",
      "if you're afraid of being hit, tell a grandparent, an aunt or a teacher first, and have them with you.",
    ],
    yes: {
      when: "today",
      text: [
        "先做最短的那一样，做完拿给爸爸妈妈看。",
        "do the shortest piece first, and show it to your mom or dad.",
      ],
    },
    no: {
      when: "today",
      text: [
        "太多了做不完，就请大人帮你跟老师说一声，明天补。",
        "if it's too much for one evening, ask a grown-up to write to your teacher.",
      ],
    },
  },
  {
    name: "tell-before-they-go",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /^(?=.*(喜欢|暗恋|心动))(?=.*(出国|搬走|毕业|离开|调走|离职|要走|去外地|转学)).*(说|表白|告诉)/,
      /\b(like|love|crush on|feelings for)\b.{0,50}\b(mov(es|ing) (away|to)|leav(es|ing)|graduat\w+|going abroad)\b.{0,50}\b(tell|say|confess)\b|\b(mov(es|ing) away|leav(es|ing))\b.{0,40}\btell (him|her|them) (how i feel|i (like|love))\b/,
    ],
    how: [
      "说，走以前说，不要{他|对方}当场回答。",
      "Tell {him|them} before {he goes|they go}, and don't ask for an answer.",
    ],
    means: [
      "听见有人喜欢自己，多半是高兴的。走了以后再想“要是说了”，想得更久。",
      "Most people are glad to hear that they're liked. “If only I'd said it” lasts longer than a no.",
    ],
    watch: [
      "别挑送行那天，也别当着别人。{他|对方}有对象了，就好好道个别。",
      "not on the last day, and not in front of others. If there's somebody already, just say a good goodbye.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你走以前我想说一句：我喜欢你，有一阵子了。你不用回答，我就是想让你知道。”",
        "“Before you go, I'd like you to know that I like you, and have for a while. You needn't say anything.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约{他|对方}单独吃顿饭，说“走以前聚一聚”。坐下来，你就知道说不说了。",
        "ask {him|them} to dinner, just the two of you, before the move. Once you sit there, you'll know.",
      ],
    },
  },
  {
    name: "no-result-on-scale",
    matter: "habits",
    side: "doing",
    howFirst: true,
    cues: [
      /(健身|运动|跑步|锻炼|减肥|节食|瑜伽).{0,14}(没瘦|不瘦|没掉|没(什么)?(变化|效果)|不掉秤|反而胖|又胖|反弹|体重.{0,2}(不动|不变|没动))/,
      /\b(working out|gym|running|exercis\w+|diet\w*)\b.{0,50}\b(haven'?t lost|not losing|no (weight loss|results|change|difference)|lost nothing|gained|scale (hasn'?t|won'?t|isn'?t))\b/,
    ],
    how: [
      "坚持，不过别看秤，量腰围，再看爬楼喘不喘。",
      "Keep going, but leave the scale. Measure your waist, and notice how you climb stairs.",
    ],
    means: [
      "头几个月长了肌肉，秤上看不出来。动得多了，人也会不知不觉多吃一点。",
      "In the first months you build muscle, and the scale doesn't show the difference. People also eat a little more without noticing.",
    ],
    watch: [
      "别再往下减饭。总是累、怕冷、月经乱了，去看医生，查一下甲状腺。",
      "don't eat less and less. If you're always tired or cold, or your periods change, see a doctor and have your thyroid checked.",
    ],
    yes: {
      when: "week",
      text: [
        "记三天吃的喝的，饮料和“就尝一口”都算。改最常出现的那一样。",
        "write down three days of food and drink, sips and bites included. Change the one thing that comes up most.",
      ],
    },
    no: {
      when: "week",
      text: [
        "练烦了，就换一样你会盼着去的：跳舞、打球、爬山。",
        "if you're bored, switch to something you'd look forward to: dancing, a ball game, a hill.",
      ],
    },
  },
  {
    name: "class-election",
    matter: "study",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(竞选|选|当).{0,4}(班长|班委|学习委员|队长|学生会|课代表).{0,14}(没人(投|选)|落选|选不上|不敢|胆小|一票)|(没人|没有人)(投|选)我/,
      /\b(run(ning)? for|be) (class |school )?(president|student council|captain)\b.{0,40}\b(nobody|no one|lose|won'?t vote|won'?t win)\b/,
    ],
    how: ["报名吧，先想好一件你当了班长要做的事。", "Run for it, and decide on one thing that you'd do."],
    means: [
      "同学记不住口号，记得住“我想把图书角弄好”。没选上，大家也知道你肯做事。",
      "People forget slogans, and remember “I'd like to fix up the reading corner.” Even if you lose, they'll know that you care.",
    ],
    watch: [
      "别送东西换票，也别说别人不好。",
      "don't give out candy for votes, and say nothing bad about the others.",
    ],
    yes: {
      when: "today",
      text: [
        "把那件事写成三句话，讲给爸爸妈妈听一遍。",
        "put it into three sentences, and say them to your mom or dad.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这次先不选，就跟老师要一件小事来管，下回大家都认得你。",
        "if not this time, ask your teacher for one small job. Next time everybody will know you.",
      ],
    },
  },
  {
    name: "child-came-out",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(儿子|女儿|孩子|弟弟|妹妹).{0,8}出柜|(儿子|弟弟).{0,10}(喜欢男|是同性恋)|(女儿|妹妹).{0,10}(喜欢女|是同性恋)/,
      /\bmy (son|daughter|kid|child|teen\w*|brother|sister)\b.{0,16}\b(came out|is gay|is a lesbian|is bi|is trans|told (me|us) (he|she|they)('s|'re| is| are) (gay|bi|trans|a lesbian))\b/,
    ],
    how: [
      "今天就说一句：“谢谢你告诉我，我一样爱你。”别的慢慢来。",
      "Say it today: “Thank you for telling me. I love you just the same.” The rest can wait.",
    ],
    means: [
      "肯告诉你，是因为信得过你。这句话在心里练了多久，你想不到。",
      "Telling you took trust, and probably months of practice.",
    ],
    watch: [
      "这不是病，用不着治，也不是谁没教好。没问过本人，别告诉亲戚。",
      "it's no illness, it needs no cure, and nobody did anything wrong. Tell no relatives without asking first.",
    ],
    yes: {
      label: ["可以这样问", "You could ask"],
      text: [
        "“这段时间，你一个人是怎么过来的？我能帮上什么？”",
        "“What has it been like, keeping this to yourself? What would help?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "心里乱，就先跟一个嘴严的朋友说，别在孩子面前哭。",
        "if you're upset, talk to a friend who can keep it quiet, and not in front of your child.",
      ],
    },
  },
  {
    name: "coming-out",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /出柜(.{0,12}(说|讲|合适))?|(跟|和|告诉|让).{0,4}(爸妈|家里|父母|妈|爸).{0,6}我(是|喜欢)(男|女|同|gay|les)/,
      /\bcom(e|ing) out to (my|the)\b|\btell (my )?(parents|mom|mum|dad|family) (that )?i'?m (gay|bi|lesbian|trans|queer)\b/,
    ],
    how: [
      "挑一个平常日子，先告诉最稳得住的那一个人。",
      "Pick an ordinary day, and begin with the one who stays calm.",
    ],
    means: [
      "过节人多话杂，谁都下不来台。一个人先懂了，下一次就是两个人一起说。",
      "On a holiday there are too many people and too many feelings. Once one of them understands, there are two of you.",
    ],
    watch: [
      "说了可能没地方住、没人交学费，就先等一等：备好落脚的地方，再开口。",
      "if it could cost you your home or your tuition, wait until you have somewhere to go.",
    ],
    yes: {
      label: ["可以这样开头", "You could begin"],
      text: [
        "“有件事我想让你知道，因为你对我很重要。你不用马上说什么。”",
        "“I want you to know something about me, because you matter to me. You needn't say anything yet.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "先跟一个已经走过这一步的朋友聊聊。不急，哪天说都是你的事。",
        "talk to a friend who has done it. There's no hurry, and the day is yours to choose.",
      ],
    },
  },
];
