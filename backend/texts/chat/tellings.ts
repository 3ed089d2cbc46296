import type { Pair } from "#/backend/texts/choose";

type Telling = {
  /** In small letters. The first that fits counts. */
  cues: readonly [zh: RegExp, en: RegExp];
  says: readonly Pair[];
};

/** What people tell of their lives in half a sentence, and what fits it whatever comes before or after. */
export const tellings: readonly Telling[] = [
  // News
  {
    cues: [
      /(是)?良性|没查出(什么|问题)|(指标|结果|报告).{0,4}(正常|没问题|没事)|虚惊一场|治好了|康复了|出院了/,
      /\b(benign|all clear|cancer[- ]free|in remission|false alarm)\b|\b(tests?|results?|scans?) (came back |is |are |was |were )?(clear|clean|fine|normal|good|negative)\b/,
    ],
    says: [["太好了，可以松一口气了！", "What a relief! That's wonderful news."]],
  },
  {
    cues: [/(还清|还完).{0,6}(贷款|债|房贷|欠款|花呗)?了?|无债一身轻/, /\b(paid off|debt[- ]free)\b/],
    says: [
      [
        "恭喜！那么多个月的坚持，今天起都是你自己的了。",
        "Congratulations! That took years of discipline, and now the money's your own.",
      ],
    ],
  },
  {
    cues: [
      /(戒(烟|酒|糖|游戏)).{0,6}(天|周|星期|个月|年)了?/,
      /\b(quit|gave up|stopped) (smoking|drinking|vaping|sugar)\b.{0,20}\b(ago|now|days?|weeks?|months?|years?)\b|\b(weeks?|months?|years?) sober\b/,
    ],
    says: [
      [
        "真了不起！头几个星期最难，你过来了。",
        "Well done! The first weeks are the hardest, and you're doing it.",
      ],
    ],
  },
  {
    cues: [
      /(姐|妹|哥|弟|朋友|闺蜜|儿子|女儿|同学|表.|堂.)(要|快|下.{1,2})?(要)?(结婚|订婚|办婚礼)了?/,
      /\b(sister|brother|friend|son|daughter|cousin|mom|dad|niece|nephew)('s| is| are|s are)? ?(just )?(getting married|got engaged|engaged)\b/,
    ],
    says: [["喜事呀！愿那天热热闹闹的。", "How lovely! I hope it'll be a happy day for everybody."]],
  },
  {
    cues: [
      /我们(要|快|就要)(有宝宝|有孩子|当爸妈|当爸爸妈妈)了/,
      /\bwe('re| are) (having|expecting) (a baby|twins)\b/,
    ],
    says: [["恭喜你们！这可是大消息。", "Congratulations to you both! That's big news."]],
  },
  {
    cues: [/结婚.{0,4}(周年|纪念日)|(今天|明天)是.{0,6}纪念日/, /\b(our|my) (\w+ )?(wedding )?anniversary\b/],
    says: [
      [
        "这个日子有分量。愿你今天过得舒心。",
        "That's a date with a lot in it. I hope the day is kind to you.",
      ],
    ],
  },
  {
    cues: [
      /(得|拿|发)(了|到)(一)?(个|朵|张|颗)?.{0,4}(小红花|奖状?|星星|贴纸|满分)|(老师|教练|老板|领导|客户)(今天)?(夸|表扬)(了)?我|夸我/,
      /\bi got (a|an|my) (\w+ )?(star|sticker|medal|trophy|prize|award|a|a\+|hundred|100)\b|\b(teacher|coach|boss|mom|dad)\b.{0,20}\b(said|says|thinks)\b.{0,24}\b(good|great|proud|nice|beautiful|the best)\b/,
    ],
    says: [
      ["真棒！这是你自己挣来的。", "Well done! You earned that."],
      ["又一个！今天的你真厉害。", "Another one! You're doing great."],
    ],
  },
  // Work
  {
    cues: [
      /^我(是|在做|做)(一?(个|名))?(护士|医生|护工|老师|教师|消防员|急救员|社工|幼师|月嫂|保姆)/,
      /^(yeah,? |well,? )?i('m| am) an? (\w+ )?(nurse|doctor|paramedic|emt|teacher|caregiver|carer|social worker|firefighter|aide)\b/,
    ],
    says: [["这一行累，可是好多人都靠着你们。", "That's hard work, and a lot of people depend on it."]],
  },
  {
    cues: [
      /(上了|连上|连着上|值了|刚下|下了).{0,8}(小时|夜班|大夜|通宵|白班|晚班)|夜班/,
      /\b(\d+|double|long|night|overnight|late|extra|back to back)[- ]?(hours?|hrs?|h)?[- ]?shifts?\b|\bworst shift\b/,
    ],
    says: [
      [
        "这一班可真长。先坐下来，脚也歇一歇。",
        "That's a long time on your feet. I hope you get to sit down now.",
      ],
      ["又是这么一班，身体都记着呢。", "Another one like that! Your body will want that rest."],
    ],
  },
  {
    cues: [
      /(人手|人)(不够|不足|太少)|缺人|忙不过来|忙疯|忙死/,
      /\b(short[- ]?staffed|understaffed|not enough (people|staff|nurses)|nobody to cover|swamped|slammed)\b/,
    ],
    says: [["活多人少，谁都撑得辛苦。", "Too much work and too few people: that wears everybody out."]],
  },
  {
    cues: [
      /(明天|一会儿|待会|早上|凌晨|晚上)?.{0,3}[\d一二三四五六七八九十]+点.{0,4}(又)?(要|得)(上班|起床|起来|回去|到岗|接班)|(明天|待会)(又|还)(要|得)(上班|早起|值班)/,
      /\b(have to|got to|need to|must) (go back|be back|get up|work|be there|be up|go in)\b.{0,16}(\b(tomorrow|again|early)\b|\bat \d)/,
    ],
    says: [["那没剩多少时间了，能睡就先睡。", "That's soon. I hope you get some sleep before then."]],
  },
  {
    cues: [
      /(砍|减|扣)(了)?(我)?(们)?(的)?(工时|工资|奖金|排班|薪水)|降薪/,
      /\bcut (my|our) (hours|pay|shifts?|salary|bonus)\b/,
    ],
    says: [
      [
        "钱少了，心里也不踏实。这不是你的错。",
        "That's less money and more worry, and it isn't your doing. I'm sorry.",
      ],
    ],
  },
  {
    cues: [
      /^(就是|只是|没事[，, ]*)?(就是)?(有点)?累(而已|罢了)/,
      /\b(just|only) (really |very |so |a bit )?(tired|exhausted|worn out)\b/,
    ],
    says: [["那就早点歇着，别的明天再说。", "Then I hope you get some rest soon. Everything else can wait."]],
  },
  // The body
  {
    cues: [
      /脚(好|很|又|都|真)?(疼|痛|酸|肿)|站(了)?一(整)?天/,
      /\b(my )?(feet|foot|legs?) (hurts?|ache|are (killing me|sore|swollen)|is sore)\b/,
    ],
    says: [["坐下来，把脚垫高一会儿。", "Put your feet up for a while, higher than your heart if you can."]],
  },
  {
    cues: [
      /(不|没)(太|怎么)?(饿|想吃)|没(什么)?胃口|吃不下/,
      /\b(not|isn't|never) (really |very |that )?hungry\b|\bno appetite\b|\b(haven't|don't|can't) (really |even )?(eaten|eat)( much| anything)?\b/,
    ],
    says: [
      ["那就吃点小的：半碗粥，一片面包，也算。", "Then something small will do: toast, soup, half a banana."],
    ],
  },
  {
    cues: [/(不|没)(怎么)?(疼|痛)(了)?[。！!~ ]*$/, /\b(didn't|doesn't|don't) (even |really )?hurt\b/],
    says: [["那就好。", "Good, I'm glad."]],
  },
  {
    cues: [/睡得(还)?(很|挺|不错|好|香)|睡了个好觉/, /\bslept (fine|well|ok|okay|great|good|like)\b/],
    says: [["那就好，睡够了，什么都好办一点。", "Good. Everything's easier after a night's sleep."]],
  },
  {
    cues: [/(癌|肿瘤|白血病)/, /\b(leukemia|cancer|tumou?r|als|dementia|alzheimer'?s)\b/],
    says: [["这个病太狠了。", "That's a terrible illness."]],
  },
  {
    cues: [
      /安宁(病房|疗护)|临终|时间不多了|放弃治疗/,
      /\b(hospice|not much time left|palliative|weeks to live|months to live)\b/,
    ],
    says: [
      [
        "这段日子太重了。坐在旁边握着手，就已经很多了。",
        "I'm so sorry. Sitting there and holding a hand is already a lot.",
      ],
    ],
  },
  {
    cues: [/(握|拉|牵)着?.{0,6}手/, /\b(held|holding|hold) (\w+ ){1,3}hand\b/],
    says: [["那只手，对方会记得。", "That will have meant a lot."]],
  },
  {
    cues: [/吐(了)?(我|在我).{0,4}身/, /\b(threw up|puked|peed|spit up) on me\b/],
    says: [["天哪。希望旁边就有干净衣服。", "Oh no. I hope there were clean clothes within reach."]],
  },
  // Family and friends
  {
    cues: [
      /(孩子|儿子|女儿|他|她|他们|闺女)(们)?(每|都|会|常|周|星期|天天).{0,6}(打电话|来电话|视频)/,
      /\b(kids?|son|daughter|he|she|they|grandkids|mom|dad|sister|brother)s? (always |usually |still )?calls?( me)?( on| every| once| when|[.! ]*$)/,
    ],
    says: [["有人惦记着打来，真好。", "It's good that there's a call to look forward to."]],
  },
  {
    cues: [
      /(都|总|老)?说(自己|他们|他|她)?(都)?(挺好|没事|还好|很好)/,
      /\b(says?|said) (that )?(they|he|she|it)('re|'s| are| is| was) (fine|ok|okay|good)\b/,
    ],
    says: [["“挺好”两个字，里头能装很多东西。", "People say that, and it can mean a lot of things."]],
  },
  {
    cues: [
      /(家里|屋里|房子|屋子)(今晚|现在)?(好|太|真|很|这么|特别)?(安静|冷清|空)/,
      /\b(house|home|apartment|place|it)('s| is| feels)? (\w+ )?(quiet|empty|silent)\b/,
    ],
    says: [["屋里静下来，晚上就显得特别长。", "An evening gets long when the house is that quiet."]],
  },
  {
    cues: [
      /(整理|收拾|清理|翻).{0,6}(东西|遗物|衣服|柜子|车库|阁楼|房间|屋子)/,
      /\b(sorting|cleaning out|going through|packing up|clearing out|clearing)\b/,
    ],
    says: [
      ["这种活慢，不用一天做完。", "That's slow work, and it needn't be finished in a day."],
      ["一次一个抽屉就够了。", "One drawer at a time is plenty."],
    ],
  },
  {
    cues: [
      /(把|将).{1,10}(送|给)(了)?(我)?(孙子|孙女|外孙|儿子|女儿|侄子|邻居|朋友)/,
      /\b(gave|given) .{1,24} to (my|our|the|a) (grand\w+|son|daughter|niece|nephew|neighbou?r|friend|sister|brother)\b/,
    ],
    says: [["到了用得上的人手里，挺好。", "It's in good hands there."]],
  },
  {
    cues: [
      /想(我)?(妈|爸|奶奶|爷爷|外婆|外公|他|她|家)(妈|爸)?(了|的)?[。~！! ]*$/,
      /\bmiss (my|him|her|them)\b/,
    ],
    says: [
      ["想一个人，说明那份好是真的。", "Of course you do."],
      ["想了就说，不用忍着。", "You can say so as often as you feel it."],
    ],
  },
  {
    cues: [
      /(抢|拿)(走)?(了)?我的?.{0,6}(玩具|乐高|积木|笔|零食|娃娃|手机|书)/,
      /\b(he|she|they|brother|sister) (took|stole|broke|grabbed) my\b/,
    ],
    says: [
      [
        "那不公平。先说“请还给我”，不还，就叫大人来。",
        "That isn't fair. Say “Please give it back,” and if that doesn't work, get a grown-up.",
      ],
    ],
  },
  {
    cues: [
      /(哥哥?|弟弟?|姐姐?|妹妹?)(好|很|真|太|总是|老是?)?(坏|讨厌|烦|欺负我)/,
      /\b(brother|sister)('s| is) (so |really |being )?(mean|annoying|a jerk|the worst)\b/,
    ],
    says: [["家里有这么一位，有时候真气人。", "That's no fun, and you can't even get away from each other."]],
  },
  {
    cues: [/(跟|向|和)我(说|道)(了)?(对不起|歉)|道歉了/, /\b(said|says) (\w+ )?sorry\b|\bapologized\b/],
    says: [["肯道歉就好，说这句话不容易。", "I'm glad. That isn't easy to say."]],
  },
  {
    cues: [
      /(朋友|闺蜜|同学|哥们).{0,6}(搬|转学|去)(走|了|到|去)?/,
      /\b(friend|bestie|cousin|neighbou?r) (\w+ )?(moved|is moving|moves)\b/,
    ],
    says: [["少了一个能随时叫出来的人，是会空一块。", "That leaves a gap, even if you stay friends."]],
  },
  {
    cues: [/(有|交)了?新(的)?朋友/, /\b(has|have|got|made) new friends\b/],
    says: [["听着有点酸吧，这很平常。", "That can sting a little, even when you wish somebody well."]],
  },
  {
    cues: [
      /我们(还|还是|一直)(会)?(一起|常|联系|聊天|打游戏)/,
      /\bwe still (play|talk|text|call|hang|see|write|meet)\b/,
    ],
    says: [["还连着，就是好的。", "It's good that you've kept that up."]],
  },
  {
    cues: [/(心|人)(是)?(好|不坏)的?$|没有?恶意|好心/, /\bmeans? well\b|\bheart'?s in the right place\b/],
    says: [["有这份心，别的就好说。", "That counts for a lot."]],
  },
  {
    cues: [
      /(邻居|朋友|同事|女儿|儿子|有人).{0,4}(送|带|端|拿)(了|来).{0,10}(汤|菜|饭|花|饺子|水果|吃的|粥)?/,
      /\b(neighbou?r|friend|somebody|someone|daughter|son|coworker|sister|she|he|they) (\w+ )?(brought|dropped off|left|made me|sent)\b.{0,20}\b(soup|food|flowers|tulips|roses|dinner|cake|pie|casserole|cookies|groceries|card)\b/,
    ],
    says: [
      ["有人想着你，真好。", "That was kind of them."],
      ["身边有这样的人，难得。", "It's good to have people who think of such things."],
    ],
  },
  {
    cues: [
      /(奶奶|爷爷|外婆|外公|朋友|姨|舅舅|表.).{0,4}(明天|今天|周末|要|下周)(要)?来/,
      /\b(grandma|grandpa|friend|aunt|uncle|cousins?|kids|grandkids)('s| is| are)? (coming|visiting)\b/,
    ],
    says: [["真好，愿你们玩得开心。", "How nice! I hope you have a good time together."]],
  },
  {
    cues: [
      /搬(过)?去?(跟|和)(她|他|他们|女儿|儿子).{0,3}住|(让|叫)我搬/,
      /\bwants me to (move|come live|come and live)\b/,
    ],
    says: [["这是大事，不用急着答应。", "That's a big step, and you needn't answer at once."]],
  },
  {
    cues: [/自己的(厨房|家|床|屋子|窝)/, /\b(like|love|prefer|want) my own \w+/],
    says: [
      [
        "自己的地方，东西都在手边，是舒服。",
        "Having your own place, with everything where you put it, is worth a lot.",
      ],
    ],
  },
  {
    cues: [/(去|到)(了)?(墓|坟|陵园)|扫墓|上坟/, /\b(cemetery|(his|her|the|their) grave)\b/],
    says: [["去看看，心里会近一点。", "It's good that you went."]],
  },
  {
    cues: [
      /(狗|猫).{0,6}(还|一直|天天)?(在)?(门口|等|找)/,
      /\b(dog|cat)\b.{0,16}\b(waits?|waiting|looks? for|looking for)\b/,
    ],
    says: [
      [
        "它也在想。多摸摸它，你们俩都好过一点。",
        "Animals miss people, too. A long scratch behind the ears helps you both.",
      ],
    ],
  },
  // Little things
  {
    cues: [
      /我(家)?(有|养了)(一)?(只|条|个)?.{0,4}(仓鼠|狗|猫|兔子|乌龟|鱼|鹦鹉|鸟)/,
      /\b(i|we) (have|got|'ve got) (a|an|two|three) (\w+ )?(hamster|dog|cat|puppy|kitten|rabbit|bunny|turtle|fish|parrot|bird|guinea pig)s?[.! ]*$/,
    ],
    says: [["真好！它叫什么名字？", "Lucky you! What's its name?"]],
  },
  {
    cues: [
      /(它|他|她)?(的)?名字(是|叫)|^(它|他|她)叫/,
      /\b(his|her|its|it's|their) names? (is|are|was)\b|^(he|she|it)('s| is) (called|named)\b/,
    ],
    says: [["这名字好听。", "That's a good name."]],
  },
  {
    cues: [
      /^我(今年)?(才|快)?([4-9]|1[0-2]|[四五六七八九十]|十[一二])岁(了|半)?[。！!~ ]*$/,
      /^i('m| am) (only |almost )?([4-9]|1[0-2])( and a half)?( years old)?[.! ]*$/,
    ],
    says: [["这个年纪真好！", "That's a fine age to be!"]],
  },
  {
    cues: [
      /(掉|换)(了)?(一)?(颗|个)?(门)?牙/,
      /\b(i )?lost (a|my|another) (\w+ )?tooth\b|\bmy tooth (fell|came) out\b/,
    ],
    says: [["恭喜！新的那颗已经在路上了。", "Congratulations! The next one is already on its way."]],
  },
  {
    cues: [/(开|留)(了|着)?(一?盏)?(小)?(夜)?灯/, /\bthere('s| is) a (\w+ )?light\b|\bnight ?light\b/],
    says: [["有灯就好，让它亮着。", "Good. Leave it on for as long as you like."]],
  },
  {
    cues: [
      /(叫|喊)(我|我们)?吃饭|饭(做)?好了|开饭/,
      /\b(dinner|lunch|breakfast|supper|food)('s| is) (almost )?ready\b/,
    ],
    says: [["快去吃，别等凉了。", "Then go and eat while it's hot."]],
  },
  {
    cues: [
      /^(又)?(是|吃|做了?|煮了?|包了?).{0,5}(面|饺子|粥|汤|火锅|米饭|披萨|馄饨|蛋糕)(又)?[。！!~ ]*$|会做(煎饼|饺子|蛋糕|好吃的)/,
      /\b(it's|makes?|made|baked|bakes?|having) (\w+ )?(\w+ )?(pancakes|cookies|cake|pie|lasagna|pizza|soup|bread|noodles|dumplings|pasta|stew|tacos|chicken)\b/,
    ],
    says: [
      ["听着就香。", "I can't taste anything, but that sounds good."],
      ["热的吃下去，人就舒服了。", "Something warm always helps."],
    ],
  },
  {
    cues: [
      /(手机|电量).{0,6}(没电|\d+%|百分之)/,
      /\b(phone|battery)('s| is)? (is )?(at |on |about )?(\d+ ?%|dying|almost dead|low)/,
    ],
    says: [["那先充电，我等得起。", "Then plug it in first. I can wait."]],
  },
  {
    cues: [/(在|坐)(上)?(公交|地铁|火车|高铁|车)上?/, /\bon (the|a|my) (bus|train|subway|plane|way)\b/],
    says: [["那一路平安，最好有个座。", "Have a good trip, and I hope you've got a seat."]],
  },
  {
    cues: [
      /^我?在(我)?(爸|妈|奶奶|外婆|爷爷|姥姥|家|学校|公司|医院|朋友)(爸|妈)?(家|那|这)?(里|儿|呢)?[。~！! ]*$/,
      /^i('m| am) (at|in|over at) (my |the |a )?[\w']+( [\w']+)?( house| place| office)?[.! ]*$/,
    ],
    says: [["好，愿你在那儿待得舒服。", "All right. I hope it's comfortable there."]],
  },
  {
    cues: [
      /(上学|学校|上课).{0,4}(没意思|没用|好烦|无聊|没劲)/,
      /\b(school|class|homework)('s| is)( so| really| just)? (pointless|boring|dumb|stupid|useless|lame)\b/,
    ],
    says: [
      [
        "有些课是真长。今天有没有一节还能听的？",
        "Some school days never end. Was any class halfway bearable?",
      ],
    ],
  },
  {
    cues: [
      /(这里|这儿|家里)?(没什么|没有什么|没)(好玩|可玩|可做|事做)/,
      /\bnothing (to do|fun|going on|on tv)\b/,
    ],
    says: [
      [
        "那就挑一样平时没空做的，做五分钟看看。",
        "Then pick something you never have time for, and give it five minutes.",
      ],
    ],
  },
  {
    cues: [/(我)?(老|上年纪|上了岁数)了/, /\bgetting old(er)?\b|\bfeel(ing)? old\b/],
    says: [["老是一天天来的，经验也是。", "It happens one day at a time, and so does getting wiser."]],
  },
  {
    cues: [
      /以前(总|老|常|会|都|每)|那时候|当年/,
      /(?<!get |got |getting )\bused to (?!hit|beat|hurt|yell|it\b|that\b|cut)/,
    ],
    says: [
      ["这样的画面，留得住。", "That's a picture to hold on to."],
      ["听你说，像在眼前。", "You tell it so that one can see it."],
    ],
  },
  {
    cues: [
      /^(是啊|嗯|对)?[，,。 ]*(快|都|整整|有)?([二三四五六七八九]?十[一二三四五六七八九]?|\d{2})(多)?年(了)?[。~！! ]*$/,
      /^(yeah|yes|yep|almost|nearly|about|for|over)?[., ]*\d\d years?( now| ago| this \w+)?[.! ]*$/,
    ],
    says: [["这么多年，是很长的一段。", "That's a long time."]],
  },
  {
    cues: [
      /^(他|她)(才|只有|还)(不到)?[\d一二三四五六七八九十]+岁/,
      /^(s?he) was (only |just )?([1-9]|[1-5]\d)( years old)?[.! ]*$/,
    ],
    says: [["太小了，太早了。", "That's far too young."]],
  },
  {
    cues: [
      /^(他|她|它)(都|已经|今年)?[\d一二三四五六七八九十]+岁了?/,
      /^(s?he|it)('s| is| was) (almost |nearly )?\d+( years old)?[.! ]*$/,
    ],
    says: [["这一岁一岁的，都算数。", "Every one of those years counts."]],
  },
  // To the mascot
  {
    cues: [
      /(胡扯|扯淡|瞎说|瞎编|骗人的|忽悠)|(你)?(说话)?(像|跟).{0,6}(鸡汤|签文|算命的|机器人)|你(好|真|有点)(怪|奇怪|尬)/,
      /\b(bs|bullshit|nonsense|baloney|crap)\b|\byou('re)? (sound|talk)\w* like\b|\byou're (kinda |kind of |so |a bit |pretty )?(weird|strange|odd|cringe|creepy)\b|\bfortune cookie\b/,
    ],
    says: [
      ["这话公道。我少说两句，多听两句。", "Fair enough. I'll talk less and listen more."],
      ["有道理，我毕竟是本会说话的日历。", "You've got a point. I'm a calendar that talks, after all."],
      ["行，这一条算你赢。", "All right, you win that one."],
    ],
  },
];

/** To "lol ok", "whatever", "it's fine": nothing was told, and nothing needs to be asked. */
export const acknowledged = [
  /^(((哈|嘿|呵|h)+|笑死|好吧?|行吧?|哦|噢|嗯+|算了|随便|没事|没什么|就这样|也行|还行吧|知道了|ok|是吧|也是|不知道(是谁)?)[，,。.！!~ ]*){1,3}$/,
  /^((lol|haha+|ok(ay)?|k|kk|fine|whatever|it's fine|it's ok(ay)?|sure|alright|all right|i guess( so)?|never ?mind|good|cool|yeah|yep|yup|no idea( who| why)?|dunno|i don't know|eh|meh|nah|nope|no|right|true|hm+|oh|ah|wow|nice)[,.! ]*){1,3}$/,
] as const;
export const acknowledging: readonly Pair[] = [
  ["好。我在这儿。", "All right. I'm around."],
  ["行，想起什么再说。", "Okay. Tell me if anything comes to mind."],
  ["好的，不急。", "That's fine by me."],
  ["嗯，那就这样。", "Fair enough."],
  ["没问题。", "No problem."],
  ["好，听你的。", "As you like."],
];
