/*
 * Describes everyday troubles as data: a pattern that recognizes each one, a first reaction in
 * three voices, small steps to take and a question to ask back. The texts are pairs with the
 * Chinese first and the English second. The patterns have no i flag and their English is in lower
 * case, so they fit text in lower case. They have no g flag either, so testing one leaves no
 * position behind for the next test. The setback is exported by itself and is also the first entry
 * of the list, as one shared object, so a change to it shows in both places.
 */
import type { Topic } from "./topic";

/** An exam, an interview or a driving test that is over and went badly. */
export const setback: Topic = {
  name: ["这次没过", "this setback"],
  words:
    /^(?!.*(要是|万一|如果|怕|会不会|\b(if|afraid|scared|going to|gonna|will)\b)).*((面试|考试|考研|高考|中考|考公|考编|笔试|答辩|科目[一二三四]|驾照|驾考|路考|雅思|托福|四级|六级).{0,8}(没(有)?(过|通过|考上|考好|成|戏)|挂|砸|失败|被拒|凉了|不及格)|没(有)?(考上|考过|考好)|考(砸|得(很|太)?(差|烂))|落榜|(?<!没)挂科了|不及格|\b(failed|flunked|bombed|messed up|blew|didn'?t pass)\b.{0,20}\b(interview|exams?|test|finals?|midterms?|class|course|quiz|bar)\b|\b(interview|exam|test|midterm)\b.{0,16}\b(went (really |so )?(bad|badly|terribly)|was a disaster)\b|\bdidn'?t get the job\b|\bturned me down\b)/,
  side: "doing",
  takes: {
    zen: ["这扇门没开。手还在，路也还在。", "That door stayed shut. It isn't the only one on the street."],
    warm: [
      "哎，又准备又盼，等来一个“没过”，谁都会蔫一会儿。今天先不用打起精神。",
      "Oh no. All that work and all that hoping, and then a no. You don't have to bounce back today.",
    ],
    savage: [
      "没过啊。行，今天准你骂三句，第四句收费。",
      "So it's a no. You get three free swear words. The fourth one costs.",
    ],
  },
  steps: [
    [
      "趁还记得，把卡住你的那一处写下来，就写一处。下回只练它，不用从头来。",
      "While it's fresh, write down the one spot where it went wrong. Next time, practice that, not everything.",
    ],
    [
      "今晚什么都别改，吃顿热的，早点睡。明天上午再去查下一次是哪天。",
      "Fix nothing tonight. Eat something hot and go to bed. Tomorrow morning, look up the next date.",
    ],
    [
      "找个后来成了的人，问问他是第几次才成的。答案常常比你想的大。",
      "Ask somebody who made it how many tries it took. The number's usually bigger than you'd think.",
    ],
    [
      "去问一句：“我差在哪里？”对方肯答，你就赚到了；不答，也没少什么。",
      "Ask them, \"What was missing?\" If they tell you, you've gained something. If they don't, you've lost nothing.",
    ],
  ],
  asks: [
    ["是哪一处卡住了，你心里有数吗？", "Do you know where it went wrong, or did it come out of nowhere?"],
    ["下一次机会是什么时候？", "When's the next chance?"],
  ],
};

/**
 * Much of each pattern is there to keep the wrong texts out. The setback refuses a text with "if"
 * or fear in it: 没考上 matches, 要是没考上 doesn't. The debt must be the writer's own: 我欠他钱 matches, 他欠我钱
 * doesn't. The forgotten day likewise skips 老公忘了我们的纪念日, where somebody else forgot. Gaps such as
 * .{0,8} keep the two halves of a phrase close together, and widening them lets unrelated words
 * meet. In the step about heavy drinking, the doctor comes before stopping because stopping at
 * once can be dangerous, so that order has to survive rewording.
 */
export const everydayTopics: readonly Topic[] = [
  setback,
  {
    name: ["升职的事", "the promotion"],
    words:
      /(升职|晋升|加薪|涨薪|评优|名单).{0,8}(没(有)?我|没轮到|没份|没(有)?成|不是我|给了|黄了)|没(有)?(升(职|上)|评上|轮到我|给我(升|加))|\b(didn'?t|did not|never) get (the|a|that|my) (promotion|raise)\b|\bpassed over\b|\bpromoted (him|her|someone|somebody|the new|my)\b/,
    side: "doing",
    takes: {
      zen: ["秤在别人手里，分量还在你身上。", "Somebody else held the scale. The weight is still yours."],
      warm: [
        "活干了这么久，名字却是别人的，换谁心里都堵。",
        "You put in the work, and somebody else gets the title. Of course that stings.",
      ],
      savage: ["连你都没看见，上面该配副眼镜了。", "They overlooked you? Somebody up there needs glasses."],
    },
    steps: [
      [
        "约领导谈一刻钟，只问一句：“下次要升，我还差哪两样？”回答记下来，发给他确认。",
        'Ask your boss for fifteen minutes and one answer: "Which two things would get me there next time?" Then send it back in writing.',
      ],
      [
        "把这一年做成的事列十行，带上数字。下次谈话用得上，改简历也用得上。",
        "List ten things you got done this year, with numbers. They'll do for the next talk with your boss, or for your résumé.",
      ],
      [
        "给自己定个期限，比如半年。到那天还是空话，就去外面问问价。",
        "Give it a date, say six months. If it's still only talk by then, find out what you're worth elsewhere.",
      ],
    ],
    asks: [["他们给了你什么理由？", "What reason did they give you?"]],
  },
  {
    name: ["下班后的消息", "messages after work"],
    words:
      /(老板|领导|客户|公司|群里|工作).{0,8}(下班|周末|半夜|晚上|休息).{0,10}(消息|微信|电话|找我|@我)|(下班|周末|半夜|休息).{0,8}(老板|领导|客户|公司).{0,8}(消息|微信|电话|找我|@我)|\b(boss|manager|work|clients?|coworkers?)\b.{0,24}\b(text\w*|call\w*|messag\w+|email\w*)\b.{0,16}\b(weekends?|after (hours|work)|at night|vacation|days? off|sundays?)\b/,
    side: "people",
    takes: {
      zen: ["关不上的门，只是墙上一个洞。", "A door that never closes is only a hole in the wall."],
      warm: ["人到家了，心还在待命，等于没下班。", "If you're always on call, you never really get home."],
      savage: [
        "他打字十秒，你的周末没了。这买卖他当然爱做。",
        "Ten seconds of typing, and your Saturday's gone. No wonder they keep doing it.",
      ],
    },
    steps: [
      [
        "这个周末，看见了也等到晚上再回；下个周末，等到周一早上九点。别人是照着你的回复学规矩的。",
        "This weekend, let it wait until evening. Next weekend, until Monday at nine. People learn your hours from when you answer.",
      ],
      [
        "挑个平常日子说一句：“周末我不常看消息，急事请打电话。”值得打电话的事，少得惊人。",
        "On a quiet weekday, say, \"I don't check messages on weekends. If it's urgent, call me.\" You'd be amazed how little is worth a call.",
      ],
      [
        "把工作群静音，周日晚上看一次。只看，不回。",
        "Mute the work chats and look once, on Sunday evening. Look, don't answer.",
      ],
    ],
    asks: [["要是周一再回，真会出什么事吗？", "What would really happen if you answered on Monday?"]],
  },
  {
    name: ["被抢的功劳", "the credit for your work"],
    words:
      /抢(我的?)?功|我(做|写|想)?的(活|方案|功劳|想法|点子|成果|创意).{0,8}(说成|当成|算成|算(他|她)|拿去|署)|\b(took|takes|taking|steals?|stole|got|gets) (all )?(the |my )?(credit|ideas?)\b/,
    side: "people",
    takes: {
      zen: ["影子借去了，还得跟着你走。", "Somebody borrowed your shadow. It still walks at your heels."],
      warm: [
        "活是你熬出来的，掌声给了别人，这口气谁咽得下。",
        "You did the work and somebody else took the bow. I'd be upset, too.",
      ],
      savage: [
        "搬别人的砖，盖自己的牌坊，手倒是不嫌累。",
        "Funny how they were never around for the work, only for the applause.",
      ],
    },
    steps: [
      [
        "下次汇报前，先在群里发一句：“这部分我做好了，明天我来讲。”名字先到，功劳就跑不了。",
        "Before the next meeting, post it yourself: \"My part's done, I'll walk you through it tomorrow.\" Get your name there first.",
      ],
      [
        "当着大家补一个只有你知道的细节：“做这块的时候，我试过三种办法。”谁做的，一听就明白。",
        'In front of everyone, add a detail that only you know: "When I built this, I tried three ways." They\'ll work out whose it is.',
      ],
      [
        "私下问一句：“昨天那段，怎么没提我？”语气平一点，然后闭嘴，等回答。",
        'Ask them in private, quite calmly: "Why didn\'t you mention me yesterday?" Then say nothing, and wait.',
      ],
    ],
    asks: [["你的上级知道是你做的吗？", "Does your boss know it was you?"]],
  },
  {
    name: ["这次检查", "the check-up"],
    words:
      /结节|肿块|囊肿|息肉|复查|化验|活检|(检查|体检)(的)?(结果|报告)|\b(lump|biopsy|mammogram|mri|ct scan|(test|scan|blood) results)\b/,
    side: "rest",
    mood: "tender",
    isForExperts: true,
    takes: {
      zen: ["还没有名字的东西，夜里看着最大。", "Things without a name look biggest at night."],
      warm: [
        "悬着的时候最难熬，比有答案还累。我陪你等。",
        "Not knowing is the hardest part. I'll wait with you.",
      ],
      savage: [
        "师兄看星，不看片子。可陪人等，我在行。",
        "I read stars, not scans. But I'm very good at waiting with people.",
      ],
    },
    steps: [
      [
        "把搜索页面关了，它看什么都像大病。想问的写成三条，留给医生：这是什么，要做什么，多久再查。",
        "Close the search page, it thinks everything is the worst thing. Write down three questions for the doctor instead: what is it, what do we do, when do we look again.",
      ],
      [
        "今晚就约好一个人陪你去。两双耳朵，才记得全医生说的话。",
        "Ask somebody tonight to come along. Two pairs of ears catch more than one.",
      ],
      [
        "今晚找一件占手又占脑子的事：包饺子，拼图，看一部看过的老片子。",
        "Tonight, do something that needs your hands and your head: a puzzle, a pie, a movie you already know by heart.",
      ],
    ],
    asks: [["哪天见医生？", "When do you see the doctor?"]],
  },
  {
    name: ["房租", "the rent"],
    words:
      /涨.{0,2}房?租|房租.{0,6}(涨|贵|太高)|\brent\b.{0,12}\b(up|high|insane|crazy|increase|hike)\b|\b(rais(e|ed|es|ing)|increas\w+) (my|the|our) rent\b/,
    side: "doing",
    takes: {
      zen: [
        "屋檐是别人的，睡在下面的是你。值得谈一谈。",
        "It's their roof, but you're the one who sleeps under it. That's worth a talk.",
      ],
      warm: [
        "每个月最大的那笔又变大了，难怪心里一沉。",
        "The biggest bill of the month just got bigger. No wonder your stomach dropped.",
      ],
      savage: ["墙皮没多一块，价钱倒长个儿了。", "Same walls, same dripping tap, new price. Impressive."],
    },
    steps: [
      [
        "先查查附近一样的房子租多少，再去谈：“我续签一年，少涨一半行不行？”空一个月，房东亏得更多。",
        'Look up what places like yours go for, and then make an offer: "I\'ll sign for another year if you halve the increase." An empty month costs a landlord more.',
      ],
      [
        "翻出合同看两行：租到哪天，涨价怎么写的。没到期，多半不能说涨就涨。",
        "Get out your lease and read two lines: when it ends, and what it says about increases. They often can't just change the price halfway.",
      ],
      [
        "算两个数：搬一次家花多少，一年多付多少。哪个小，就照哪个来。",
        "Work out two numbers: what moving would cost, and what the increase costs in a year. Go with the smaller one.",
      ],
    ],
    asks: [["合同到哪天？", "When does your lease run out?"]],
  },
  {
    name: ["月底这几天", "the days until payday"],
    words:
      /吃土|撑(不)?到(月底|发工资)|没钱吃饭|(月底|发工资).{0,6}没钱|花超了|超支|\bbroke (until|till|this)\b|\b(until|till|before) payday\b|\boverspent\b|\bspent too much\b/,
    side: "doing",
    takes: {
      zen: ["米缸见底的时候，每一粒都听得见响。", "Near the bottom of the jar, you can hear every grain."],
      warm: [
        "一边数日子一边数钱，是挺累人的。咱们一天一天来。",
        "Counting the days and the coins at once is tiring. Let's take it a day at a time.",
      ],
      savage: [
        "工资像客人，坐坐就走，碗还是你洗。",
        "Your paycheck dropped by, ate everything and left you the dishes.",
      ],
    },
    steps: [
      [
        "剩下的钱除以剩下的天数，就是每天能花的。取成现金，看得见，花得慢。",
        "Divide what's left by the days that are left. That's your number for each day. Take it out in cash, it goes more slowly when you can see it.",
      ],
      [
        "先翻翻冰箱和柜子，把已经有的几顿写下来：米，鸡蛋，面条。常常比你以为的多三天。",
        "Go through the kitchen and write down the meals you already own: rice, eggs, that can at the back. It's usually three days more than you thought.",
      ],
      [
        "马上要扣款的那家，打个电话问能不能挪到发工资以后。提前说，多半肯。",
        "Call whoever's about to charge you and ask to move the date past payday. They often say yes if you call first.",
      ],
    ],
    asks: [["离发工资还有几天？", "How long until payday?"]],
  },
  {
    name: ["欠的钱", "the debt"],
    words:
      /信用卡.{0,8}(还|欠|刷爆|逾期)|还不(上|起)|逾期|网贷|负债|(?<![他她])欠了?(?!我).{0,6}(钱|债|万)|\bdebts?\b|\bcredit cards?\b.{0,20}\b(max\w*|owe|pay|bill)\b|\bmaxed out\b|\bi owe\b.{0,16}(\d|\b(money|bank|grand)\b)/,
    side: "doing",
    isForExperts: true,
    takes: {
      zen: [
        "黑屋子里，什么都像老虎。先点灯，数清楚有几只。",
        "In a dark room, everything's a tiger. Light the lamp and count them.",
      ],
      warm: [
        "欠着钱，睡觉都不踏实。你肯说出来，就不是一个人扛着了。",
        "Owing money follows you to bed. Now that you've said it, you aren't carrying it alone.",
      ],
      savage: [
        "利息不睡觉，咱们也别装睡。来，算账。",
        "Interest never sleeps, so let's not play dead. Numbers, please.",
      ],
    },
    steps: [
      [
        "今天就打给银行，问能不能分期。逾期之前开口，比逾期以后好谈得多。",
        "Call the bank today and ask to pay in parts. It goes much better before a missed payment than after.",
      ],
      [
        "列一张表：欠谁，多少，利息几分。每笔先还最低的，多出来的都给利息最高的那笔。",
        "Make a list: who, how much, what rate. Pay the minimum on each, and put anything extra toward the highest rate.",
      ],
      [
        "别借新的还旧的。那张卡，先从手机里解绑。",
        "Don't borrow to pay back what you borrowed. And take that card off your phone.",
      ],
    ],
    asks: [["是一笔，还是好几笔？", "Is it one debt or several?"]],
  },
  {
    name: ["手机", "your phone"],
    words:
      /(?<![他她子公婆友].{0,6})((刷|玩)(了)?(一)?(晚上|整?天|夜)?的?(手机|短视频)|刷到(半夜|凌晨|.{1,2}点))|手机.{0,4}(上瘾|停不下|放不下)|放不下手机|\b(on|addicted to|glued to) my phone\b|\bdoom ?scroll\w*|\bscreen time\b|\bscrolling\b/,
    side: "doing",
    takes: {
      zen: ["灯亮着，飞虫就来。把灯挪远一点。", "Moths come to a lamp. Move the lamp."],
      warm: [
        "那东西做出来就是让人放不下的，不怪你意志不坚。",
        "It's built to be hard to put down. That isn't weakness, that's a building full of engineers.",
      ],
      savage: ["说好刷五分钟，拇指都练出肌肉了。", '"Five more minutes," said your thumb, two hours ago.'],
    },
    steps: [
      [
        "今晚把充电器放到厨房去。想刷就站着刷，站不了多久的。",
        "Charge it in the kitchen tonight. If you want to scroll, you'll have to do it standing up. Nobody lasts long.",
      ],
      [
        "把屏幕调成黑白的，设置里就有。糖纸没了颜色，手就不那么馋。",
        "Turn the screen gray, it's in the settings. Candy's less tempting without the wrapper.",
      ],
      [
        "别光删，要换：原来那个位置，放一个你想多用的，看书听歌都行。拇指会自己走老路。",
        "Don't just delete the app, put something else in its spot: a book, a puzzle, some music. Your thumb goes there anyway.",
      ],
      [
        "买个最便宜的闹钟，手机就没理由上床了。",
        "Get a cheap alarm clock. Then the phone has no business in your bedroom.",
      ],
    ],
    asks: [["一天里，哪会儿最容易拿起来？", "When do you reach for it most?"]],
  },
  {
    name: ["新工作", "the new job"],
    words:
      /新(工作|公司|单位).{0,8}(第一(天|周)|刚|入职|报到|上班)|(第一(天|周)|刚|明天|下周)(去|到)?(新公司|新单位|上班|入职|报到)|入职|\bfirst (day|week)\b.{0,12}\b(work|job|office)\b|\b(start(ed|ing)?|start) (my|a|the) new job\b/,
    side: "doing",
    isEvent: true,
    takes: {
      zen: ["新院子，先认门，再认人。", "A new yard. First the gates, then the names."],
      warm: [
        "新地方头几天最累，连打印机在哪儿都得问。",
        "The first days are the most tiring. You even have to ask where the bathroom is.",
      ],
      savage: [
        "放心，头一天只考一题：记不记得自己的工位。",
        "Relax. There's only one test on day one: finding your way back to your desk.",
      ],
    },
    steps: [
      [
        "头一周只求两样：记住五个名字，问清一件事找谁。活儿后面有的是。",
        "In the first week, aim for two things: five names, and who to ask about what. The work will still be there.",
      ],
      [
        "中午问旁边那位一句：“你们一般去哪儿吃？”十次有九次，会叫上你。",
        'At noon, ask whoever sits next to you, "Where does everyone eat?" Nine times out of ten, they\'ll take you along.',
      ],
      [
        "今晚把衣服和包放门口，路线查好，早点睡。明早少动脑子。",
        "Put your clothes and your bag by the door tonight, look up the way, go to bed early. Leave nothing to think about in the morning.",
      ],
    ],
    asks: [["是做什么的？", "What will you be doing there?"]],
  },
  {
    name: ["那阵噪音", "the noise"],
    words:
      /(邻居|楼上|楼下|隔壁|室友).{0,10}(吵|(叫|哭|响|跑).{0,4}(晚|夜|去)|装修|打游戏|放歌|音乐|半夜|跺|唱|打呼)|\b(neighbou?rs?|roommates?|flatmates?|upstairs|next door)\b.{0,30}\b(loud|nois[ey]|music|drill\w*|bark\w*|part(y|ies|ying)|stomp\w*|snor\w+|gam(es|ing))\b/,
    side: "people",
    takes: {
      zen: ["墙太薄，把两家的日子缝在了一起。", "A thin wall sews two households together."],
      warm: [
        "在自己屋里都不得安静，是真的会把人磨毛。",
        "Not having any quiet in your own home would wear anyone down.",
      ],
      savage: ["人家开演唱会，你买的还是墙角票。", "A free concert, and you never even wanted a ticket."],
    },
    steps: [
      [
        "挑个不吵的时候去说，只谈钟点：“十点以后能不能轻一点？”谈钟点，比谈素质管用。",
        'Go when it\'s quiet, and talk about hours, not manners: "Could it stop at ten?" People can say yes to a number.',
      ],
      [
        "记三天：几点开始，几点停。真要找物业或房东，一张表比一肚子气有用。",
        "Write down for three days when it starts and stops. If you have to go to the landlord, a list works better than a temper.",
      ],
      [
        "今晚先顾自己：耳塞，再开个风扇。均匀的声音能盖住不匀的。",
        "For tonight, earplugs and a fan. A steady sound covers a jumpy one.",
      ],
    ],
    asks: [["你们当面说过吗？", "Have you talked about it face to face?"]],
  },
  {
    name: ["要走的那个人", "the goodbye"],
    words:
      /(朋友|闺蜜|兄弟|同事|室友|邻居).{0,8}(要走了|搬走|要搬|出国|离开|去(外地|国外))|\b(friends?|bestie|roommate|neighbor|coworker)( is|'s)? (moving|leaving|moved)( away)?\b/,
    side: "people",
    takes: {
      zen: ["送到路口就好，路会接着送。", "Walk them to the corner. The road will do the rest."],
      warm: [
        "最常见的人忽然要坐车才见得到，心里是会空一块的。",
        "Somebody you could always just drop in on. Of course that leaves a gap.",
      ],
      savage: [
        "以后蹭饭得买票了，这损失可不小。",
        "Now you'll need a ticket to raid their fridge. That's a real loss.",
      ],
    },
    steps: [
      [
        "走之前就把下次见面定下来，哪天，去哪儿。有了日子，“再见”才是真的再见。",
        'Fix the next visit before they go, with a date. Then "see you" means exactly that.',
      ],
      [
        "送一样天天用得上的小东西，杯子或者钥匙扣。想起你，不用专门找时间。",
        "Give them something small for every day, a mug or a key ring. Then they needn't make time to think of you.",
      ],
      [
        "把你们常说的废话搬到语音里，走路的时候发。近不近，看的是废话多不多。",
        "Keep the silly talk going in voice messages, while you walk. Friends stay close through nonsense, not news.",
      ],
    ],
    asks: [["你们最常一起做什么？", "What did you two always do together?"]],
  },
  {
    name: ["丢了的东西", "what you lost"],
    words:
      /进(了)?贼|被偷|遭窃|\bbroken into\b|\bstole my\b|(钱包|手机|钥匙|身份证|护照|耳机|包|银行卡)(又|好像|刚刚?)?(丢了|不见了|找不(到|着)|被偷|落在)|(丢了|弄丢|找不到)(我的?)?(钱包|手机|钥匙|身份证|护照|耳机|包|银行卡)|\b(lost|can'?t find|misplaced|left) my (\w+ )?(wallet|phone|keys?|passport|purse|bag|id|cards?|earbuds|ring)\b|\b(stole|took) my (wallet|phone|purse|bag|bike)\b/,
    side: "doing",
    isForExperts: true,
    takes: {
      zen: [
        "先站住。东西和人，都怕乱走。",
        "Stand still first. Things and people both get lost by rushing about.",
      ],
      warm: [
        "一摸口袋是空的，那一下心都凉了。来，一样一样来。",
        "That moment when the pocket's empty. Okay. One thing at a time.",
      ],
      savage: [
        "东西长腿，比师兄的还长。先别骂自己，先止损。",
        "It's got longer legs than I have. Don't scold yourself yet, there are things to do.",
      ],
    },
    steps: [
      [
        "先把里面的银行卡和支付都挂失冻结，五分钟的事。做完这个，再慢慢找。",
        "First, freeze the cards and anything you pay with. It takes five minutes. Then look for it in peace.",
      ],
      [
        "倒着走一遍：最后一次用它是在哪儿？给那家店、那趟车打个电话。",
        "Walk it backward: where did you last use it? Call that shop, or that bus line.",
      ],
      [
        "证件不见了就去报个失，要一张回执。以后有人冒用，它替你说话。",
        "If your ID is gone, report it and keep the paper. It speaks for you if anybody uses your name.",
      ],
    ],
    asks: [["最后一次用它，是在哪儿？", "Where did you last have it?"]],
  },
  {
    name: ["锻炼这件事", "exercising"],
    words:
      /(健身|跑步|锻炼|运动|瑜伽).{0,12}(没去|不想|坚持|懒|放弃|去了[一两三几]次)|(没|不想|懒得)(去)?(健身|跑步|锻炼|运动)|\b(skip(ped|ping)?|haven'?t been to|stopped going to|never go to) the gym\b|\b(can'?t|don'?t|never|too lazy to) (\w+ )?(exercise|work out)\b/,
    side: "doing",
    takes: {
      zen: ["鞋在门口。今天只走到鞋那儿。", "Your shoes are by the door. Today, go as far as the shoes."],
      warm: [
        "开头那几次最难，身体还不认识这件事呢。",
        "The first few times are the hardest. Your body hasn't been introduced yet.",
      ],
      savage: [
        "健身房谢谢你，全靠你这样的会员发工资。",
        "The gym thanks you. Members like you pay for the mirrors.",
      ],
    },
    steps: [
      [
        "只要求自己换好鞋出门，走到路口就可以回来。多半你会多走一段。",
        "All you have to do is put your shoes on and go to the corner. You may turn back there. You probably won't.",
      ],
      [
        "挂在一件天天做的事后面：刷完牙，蹲十下。不用另找时间，也就不用下决心。",
        "Hang it on something you do anyway: brush your teeth, ten squats. No extra time, no willpower.",
      ],
      [
        "约一个人，说好几点在哪儿。放自己鸽子容易，放别人的难。",
        "Arrange to meet somebody there. It's easy to stand yourself up, and much harder to do it to a friend.",
      ],
    ],
    asks: [
      ["有没有哪种动起来，你其实不讨厌？", "Is there any kind of moving about that you don't actually mind?"],
    ],
  },
  {
    name: ["头发和皮肤", "your hair and skin"],
    words:
      /头发.{0,6}(掉|少|稀|白)|(掉|脱)(头)?发|发际线|秃|(长|爆|冒)(了)?.{0,3}痘|湿疹|\bhair( is|'s)? (falling|thinning|coming out)|\b(losing|lost) (my|so much) hair\b|\b(acne|eczema|breakouts?|breaking out)\b/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: ["树也落叶，根照样喝水。", "Trees drop things, too, and go on drinking."],
      warm: [
        "别人看不出来的，你照镜子第一眼就看见了。这种愁，很磨人。",
        "Nobody else notices, and it's the first thing you see in the mirror. That's tiring.",
      ],
      savage: [
        "师兄头上就一颗星，一根都没有，照样见人。",
        "I've got one star up there and not a single hair. I still go out.",
      ],
    },
    steps: [
      [
        "挂个皮肤科，比买十瓶东西便宜。进门先说从哪天开始，最近睡得怎样，吃过什么药。",
        "See a skin doctor, it's cheaper than ten bottles of something. Say when it began, how you've slept and what you've been taking.",
      ],
      [
        "每个月同一天、同一盏灯下拍一张。天天照镜子看不准，照片才说实话。",
        "Take one picture a month, same day, same light. Mirrors exaggerate. Photos are better at arithmetic.",
      ],
      [
        "这两周先管睡觉和吃饭：早睡半小时，每顿有蛋有肉或者豆腐。身体缺东西，先省这里。",
        "For two weeks, look after sleep and food: half an hour earlier, some protein with every meal. When the body runs short, it saves up here first.",
      ],
    ],
    asks: [["是最近忽然这样，还是慢慢来的？", "Did it start suddenly, or has it crept up on you?"]],
  },
  {
    name: ["看牙", "the dentist"],
    words:
      /牙(又|好|很)?(疼|痛|齿)|看牙|拔牙|智齿|补牙|牙医|\b(dentist|toothache|wisdom (tooth|teeth)|root canal|my tooth)\b/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: [
        "牙不会自己想通，椅子倒是很好躺。",
        "A tooth never changes its mind. The chair, at least, leans back.",
      ],
      warm: [
        "怕看牙的人多着呢，怕的多半是那个声音。",
        "Half the world is scared of the dentist. It's mostly the sound.",
      ],
      savage: ["你躲得过牙医，躲不过冰水。", "You can hide from the dentist. You can't hide from ice cream."],
    },
    steps: [
      [
        "今天就约最早的号，进门先说一句：“我很怕，疼了我就举手，您停一下。”他们天天听，会停的。",
        'Book the first slot they have, and say at the door, "I\'m scared. If I raise my hand, please stop." They hear it every day, and they do stop.',
      ],
      [
        "带上耳机，挑一首比钻头响的。只约检查，不约治疗，第一步就小多了。",
        "Take headphones and something louder than a drill. Book only a look, not the repair. That makes the first step smaller.",
      ],
      [
        "要是脸肿了或者发烧，就别等预约了，今天就去急诊。",
        "If your face is swollen or you have a fever, don't wait for an appointment. Go to an emergency room today.",
      ],
    ],
    asks: [["疼了几天了？", "How long has it hurt?"]],
  },
  {
    name: ["戒不掉的那口", "that habit"],
    words:
      /酒.{0,4}喝(得)?.{0,3}多|喝(得)?太多.{0,2}酒|酗酒|\bdrink(ing)? (too much|a lot|every (night|day))\b|戒(烟|酒|糖|奶茶|咖啡|不掉|不了)|(奶茶|甜食|烟|可乐).{0,6}(停不下|上瘾|一天[两三四五几])|\bquit(ting)? (smoking|drinking|sugar|vaping|coffee|soda|weed|cigarettes)\b|\bcan'?t stop (eating|smoking|drinking|vaping|snacking)\b|\bcravings?\b/,
    side: "doing",
    isForExperts: true,
    takes: {
      zen: ["馋是一阵风，来得急，走得也快。", "A craving is a gust. It comes hard, and it doesn't stay."],
      warm: [
        "戒一样东西，像跟老朋友断了来往，手都不知道往哪儿放。",
        "Giving something up is like losing an old friend. Your hands don't know where to go.",
      ],
      savage: [
        "它又没腿，每次都是你去找它的。",
        "It hasn't got legs, you know. You're the one who keeps visiting.",
      ],
    },
    steps: [
      [
        "馋劲上来，先拖十分钟：喝杯冰水，下楼走一圈。多半没等到十分钟，它就走了。",
        "When it hits, put it off for ten minutes: cold water, once around the block. It usually leaves before the ten are up.",
      ],
      [
        "别在家里放。想要就得穿鞋出门去买，懒，这回能帮上你。",
        "Don't keep any at home. If you want it, you'll have to put your shoes on. For once, laziness is on your side.",
      ],
      [
        "看看是哪个钟点最馋，给那个钟点换一样东西：刷牙，嗑瓜子，给人打电话。",
        "Find out which hour is the worst, and give that hour something else: your toothbrush, sunflower seeds, a phone call.",
      ],
      [
        "试了几回都戒不下来，就找医生帮一把，不丢人。喝酒喝得多的，先问医生再停，突然停会出事。",
        "If you've tried a few times, talk to a doctor, there's real help. With heavy drinking, do that first: stopping all at once can be dangerous.",
      ],
    ],
    asks: [["一天里哪会儿最馋？", "What time of day is it worst?"]],
  },
  {
    name: ["没叫上你的那次", "being left out"],
    words:
      /(没|没有|不)(叫|喊|约|带|邀请|请)(上)?我(?!吃药)|就我不知道|(把)?我(被)?(排除|落下了|晾)|\b(without|didn't (invite|ask|include|tell)) me\b|\bleft (me )?out\b|\bwasn't invited\b/,
    side: "people",
    takes: {
      zen: ["门里的笑声，隔着门听最响。", "Laughter is always loudest through a closed door."],
      warm: [
        "被漏掉的感觉，多大了都会酸一下。不是你小气。",
        "Being left out stings at any age. You aren't being petty.",
      ],
      savage: [
        "没叫你？那他们的聚会少了个最会吐槽的，亏了。",
        "They went without you? Then nobody there was funny. Their loss.",
      ],
    },
    steps: [
      [
        "挑最熟的那个，轻轻问一句：“看你们玩得挺开心，下次叫上我呀。”多半是没想到，不是不想。",
        "Pick the one you know best and keep it light: \"That looked fun, count me in next time.\" Usually they didn't think. It's rarely that they didn't want you.",
      ],
      [
        "这周你来约一次，两个人就够。等着被叫的人，常常忘了自己也能喊人。",
        "Be the one who asks this week, just one person. People who wait to be invited forget that they can do the inviting.",
      ],
      [
        "今晚别再刷他们的照片了，照片里没有尴尬和冷场。",
        "Stop looking at the pictures tonight. Nobody posts the awkward silences.",
      ],
    ],
    asks: [["里面你最在意的是谁？", "Whose invitation did you miss the most?"]],
  },
  {
    name: ["你忘了的那个日子", "the day you forgot"],
    words:
      /(^|[^他她友公婆])我?(又|把|居然|竟然)?忘(了|记)(我?(老婆|老公|女朋友|男朋友|女友|男友|妈|爸|爸妈|朋友|闺蜜)的?|我们的?)(生日|.{0,4}纪念日)|(生日|纪念日)我(给|又|居然)?忘了|\bi (\w+ )?forgot (about )?(my \w+'?s?|our|her|his) (\w+ )?(birthday|anniversary)\b/,
    side: "people",
    takes: {
      zen: ["日子过去了，话还没过期。", "The day has passed. The words are still good."],
      warm: [
        "你心里一沉，说明你在乎。晚到的心意也是心意，快去。",
        "That sinking feeling means you care. Late is still much better than never.",
      ],
      savage: [
        "师兄替你默哀三秒。好了，起来补救。",
        "Three seconds of silence for you. Right, up you get. You've got work to do.",
      ],
    },
    steps: [
      [
        "别解释，先认：“我忘了，是我不好。今天起，这个周末归你。”理由说得越多，越像借口。",
        "Don't explain, own it: \"I forgot, and I'm sorry. This weekend is yours.\" The more reasons you give, the more they sound like excuses.",
      ],
      [
        "补一样只有你知道的：对方随口提过的那家店，那首歌。贵的补不了忘，细的可以。",
        "Make up for it with something only you'd know: that place they once mentioned, that song. Expensive won't fix forgetting. Attentive might.",
      ],
      [
        "现在就把所有要紧的日子写进日历，提前一周响。当着面写。",
        "Put every date that matters in your calendar now, with a week's warning. Do it where they can see you.",
      ],
    ],
    asks: [["对方现在是生气，还是不说话？", "Are they angry, or have they gone quiet?"]],
  },
];
