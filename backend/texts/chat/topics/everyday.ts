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
    name: ["孩子的作业", "the homework"],
    words:
      /(孩子|儿子|女儿|娃).{0,12}(作业|功课|不(肯|爱|想|愿意?)(学|读书|看书))|(辅导|陪着?写|盯着?|催).{0,6}(作业|功课)|\b(sons?|daughters?|kids?|child(ren)?|boys?|girls?|teenager)\b.{0,30}\b(homework|schoolwork|study)\b/,
    side: "people",
    takes: {
      zen: ["牛不喝水，先别按头，摸摸水凉不凉。", "You can't push a river. Or a child with a math book."],
      warm: [
        "一到写作业就鸡飞狗跳，其实你比谁都不想吼。",
        "Ah, the worst hour of the day. Nobody wants to be the one who has to nag.",
      ],
      savage: ["作业是他的，血压是你的，这买卖不划算。", "Their homework, your blood pressure. Bad deal."],
    },
    steps: [
      [
        "今晚只约十分钟，闹钟一响就停，做到哪儿算哪儿。开了头，第二个十分钟就好谈了。",
        "Tonight, ask for ten minutes only. When the timer rings, they may stop. Once they've started, the next ten are easier to get.",
      ],
      [
        "让孩子自己挑先做哪一科、坐哪张桌子。题目没得选，顺序可以选。",
        "Let them choose which subject comes first and where to sit. They can't pick the homework, but they can pick the order.",
      ],
      [
        "你也拿本书坐在旁边，别看他的本子。快要吼的时候，先去厨房倒杯水。",
        "Sit down next to them with a book of your own, and don't look at their page. When you feel a yell coming, go and get some water first.",
      ],
      [
        "要是天天这样，问问老师。有时候不是不肯，是有一块没听懂，又不好意思说。",
        "If it's like this every day, talk to the teacher. Sometimes \"won't\" is really \"can't, and I'm embarrassed.\"",
      ],
    ],
    asks: [["最容易卡在哪一门？", "Which subject starts the trouble?"]],
  },
  {
    name: ["孩子看屏幕", "the screen time"],
    words:
      /(孩子|儿子|女儿|娃).{0,12}(手机|平板|游戏|ipad|电视|短视频)|\b(sons?|daughters?|kids?|child(ren)?|teenager)\b.{0,40}\b(tablet|ipad|screens?|(on|off) (his|her|their) phones?|video games?|gaming)\b/,
    side: "people",
    takes: {
      zen: ["屏幕太亮，窗外就暗了。慢慢换过来。", "A bright screen makes a dim window. Swap them slowly."],
      warm: ["当那个喊“时间到”的人，真不讨好。", "It's a thankless job, being the one who says time's up."],
      savage: [
        "从孩子手里拿屏幕，跟从猫嘴里拿鱼一样，谁拿谁挨抓。",
        "Taking a screen from a child is like taking a fish from a cat. Somebody gets scratched.",
      ],
    },
    steps: [
      [
        "别在中间拿走。先说“这一局完了就收”，让孩子自己按关机。",
        "Don't take it away in the middle. Say \"when this one's over,\" and let them press the button.",
      ],
      [
        "先想好关了以后干什么：切水果，下楼踢球。后面是空的，谁都不肯放手。",
        "Have the next thing ready: fruit to cut up, a ball outside. Nobody puts a screen down for nothing.",
      ],
      [
        "全家定一个充电的地方，晚上八点，所有屏幕都去那儿睡，包括你的。",
        "Pick one place where every screen in the house sleeps from eight o'clock on. Yours, too.",
      ],
    ],
    asks: [["一天里，什么时候闹得最凶？", "What time of day is the worst for it?"]],
  },
  {
    name: ["家务", "the housework"],
    words:
      /(老公|老婆|他|她|男朋友|女朋友|男友|女友|室友).{0,10}(不(做|干|洗|帮|管|肯).{0,4}(家务|碗|活|忙)|什么都不(做|干|管))|家务.{0,8}(都是我|我一个人|没人)|\b(never|doesn't|won't) (help|clean|cook|do|lift)\b.{0,20}\b(house|dishes|chores|laundry|home|finger)\b/,
    side: "people",
    takes: {
      zen: [
        "灰落在每个人头上，扫帚不该只认一双手。",
        "Dust falls on everyone. The broom shouldn't know only one pair of hands.",
      ],
      warm: [
        "累的不只是活，是每次都得你先看见。",
        "It isn't only the work. It's being the only one who sees it.",
      ],
      savage: ["在家住成酒店，还不给小费。", "Living there like a hotel guest, and not even a tip."],
    },
    steps: [
      [
        "别说“帮帮我”，整块交出去：“厨房归你，从买洗洁精到擦灶台。”交了就别检查。",
        "Don't ask for help, hand over a whole job: \"The kitchen's yours, down to buying the sponges.\" And then don't inspect.",
      ],
      [
        "两个人各写一张单子，这周干过的全写上，换着看。不用吵，纸会说话。",
        "Each of you writes down everything you did this week. Then swap. The paper does the arguing.",
      ],
      [
        "挑一样谁都讨厌的，干脆不做了：花点钱，或者把标准放低。",
        "Take the chore you both hate and get rid of it. Pay someone, or lower the standard.",
      ],
    ],
    asks: [["哪一样最让你冒火？", "Which chore drives you up the wall?"]],
  },
  {
    name: ["催婚", "being pushed to marry"],
    words:
      /催婚|(催|逼)(着)?我?(去)?(结婚|相亲|找对象|生|要孩子)|\b(mom|mum|mother|dad|parents|family|aunts?|relatives|everyone)\b.{0,40}\b(get(ting)? married|grandchildren|grandkids|still single|settle down)\b/,
    side: "people",
    takes: {
      zen: [
        "花期不同，园子里没有谁迟到。",
        "Different trees, different weeks. Nobody in the garden is late.",
      ],
      warm: [
        "回趟家像答辩，题目年年一样，是真的烦。",
        "Going home shouldn't feel like an exam. Least of all the same one every year.",
      ],
      savage: [
        "催你的人，自家饭桌也没见多安静。",
        "Funny how the people who ask are never the ones with quiet dinners.",
      ],
    },
    steps: [
      [
        "备一句不吵架的话，每次都一样：“有好消息，第一个告诉您。”说完就问家里的花开了没有。",
        "Keep one friendly sentence and never change it: \"You'll be the first to know.\" Then ask what's for dinner.",
      ],
      [
        "挑个平常日子，认真说一次：“您一催，我就不敢打电话了。”他们最想要的，其实是你的电话。",
        'On an ordinary day, say it once: "When you ask about that, I stop wanting to call." What they want most is the call.',
      ],
      [
        "回家住三天，别住七天，先买好返程的票。想念比念叨好听。",
        "Stay two days, not five, and book the ride back before you go. Being missed beats being nagged.",
      ],
    ],
    asks: [["家里最爱提这件事的是谁？", "Who brings it up the most?"]],
  },
  {
    name: ["老人家的身体", "their health"],
    words:
      /(爸|妈|爷爷|奶奶|外公|外婆|姥姥|姥爷|父亲|母亲|父母).{0,12}(血压|血糖|血脂|不(肯|愿意?|想)?(吃药|去?医院|看(病|医生)|体检))|\b(mom|mum|dad|mother|father|grand(ma|pa|mother|father)|parents?)\b.{0,30}\b(blood pressure|blood sugar|cholesterol|(won't|refuses to|doesn't) (see a|go to the|take (his|her|their)))\b/,
    side: "people",
    isForExperts: true,
    takes: {
      zen: ["老树不喊疼，要看叶子。", "Old trees don't complain. You have to watch the leaves."],
      warm: [
        "小时候是他们哄你吃药，现在轮到你哄了，还更难哄。",
        "They used to coax you into taking your medicine. Now it's your turn, and they're worse at it than you were.",
      ],
      savage: [
        "犟没有药治，别的有。难就难在，得先过犟这一关。",
        "There's no pill for stubborn. There's one for the rest, if you can get past stubborn.",
      ],
    },
    steps: [
      [
        "道理让医生讲。陪着去一次，进门先说：“药没按时吃，您给讲讲为什么要吃。”",
        "Let the doctor do the persuading. Go along once and say, \"The pills aren't being taken. Could you explain what they're for?\"",
      ],
      [
        "问问不肯的原因：怕花钱，怕副作用，还是怕查出什么？答案不同，劝法也不同。",
        "Ask what's behind the no: the cost, the side effects, or what somebody might find? Each needs a different answer.",
      ],
      [
        "别劝，派个活：每天早上量一次，拍照发给你。有人等着看，就不容易忘。",
        "Don't argue, hand out a job: one reading every morning, sent to you as a photo. People remember when somebody's waiting.",
      ],
    ],
    asks: [["最近一次看医生是什么时候？", "When was the last visit to a doctor?"]],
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
    name: ["生病的毛孩子", "your sick pet"],
    words:
      /(猫|狗狗?|兔子?|仓鼠|宠物).{0,12}(不吃|没吃|吐了|一直吐|拉(稀|肚子)|生病|病了|没精神|瘸)|\b(cat|dog|kitten|puppy|rabbit|pet)\b.{0,30}\b(won't eat|isn't eating|hasn't eaten|not eating|stopped eating|throwing up|vomit\w*|sick|limping)\b/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: [
        "它不会说，你替它说。今天就给兽医打个电话。",
        "They can't say where it hurts, so you'll have to. Call a vet today.",
      ],
      warm: [
        "它不会说话，你就更急了。先给兽医打个电话，别等明天。",
        "They can't tell you what's wrong, and that's the worst of it. Call a vet now, don't wait for tomorrow.",
      ],
      savage: [
        "这个师兄不贫。现在就打给兽医，它们比你还会硬撑。",
        "No jokes on this one. Call a vet now. Animals hide it even better than you do.",
      ],
    },
    steps: [
      [
        "打电话前记三样：从什么时候开始，喝不喝水，吐没吐过。兽医头一句就问这个。",
        "Before you call the vet, note three things: since when, any water, any vomiting. They'll ask that first.",
      ],
      [
        "太晚了也别等，搜一下附近夜里开门的宠物医院。人吃的药，一颗也别喂。",
        "If it's late, look for an emergency vet, some are open all night. And no human medicine, not even half a pill.",
      ],
    ],
    asks: [["它还喝水吗？", "Are they still drinking?"]],
  },
  {
    name: ["上了年纪的毛孩子", "your old friend"],
    words:
      /(猫|狗狗?).{0,10}(老了|走不动|十[一二三四五六七八九几]岁|1\d岁)|\b(cat|dog)\b.{0,16}\b(1\d|(getting|is|so) (very |really )?(old|slow))\b|\b(old|senior) (cat|dog)\b/,
    side: "rest",
    mood: "tender",
    takes: {
      zen: ["步子慢了，路就长了。陪它慢慢走。", "Slower steps make a longer walk. Go at that pace."],
      warm: [
        "看着它慢下来，心会先疼起来。可它今天还在，还认得你的脚步。",
        "Watching them slow down hurts ahead of time. But today they're here, and they know your step.",
      ],
      savage: [
        "这把年纪还有人伺候着，它这辈子赚大了。",
        "Waited on hand and foot at that age. That's a life well played.",
      ],
    },
    steps: [
      [
        "今天节奏听它的：晒多久，闻多久，都行。",
        "Let them set the pace today: how long to sniff, how long to lie in the sun.",
      ],
      [
        "录一小段它平常的样子，打呼也行，摇尾巴也行。以后你会很想听。",
        "Record a minute of something ordinary, the snoring or the tail. You'll be glad to have it.",
      ],
      [
        "慢下来有时候是关节疼，能缓解的。下次问问兽医。",
        "Slow is sometimes just sore joints, and there's help for that. Ask the vet next time.",
      ],
    ],
    asks: [["它年轻的时候，最爱闯什么祸？", "What kind of trouble did they get into when they were young?"]],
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
];
