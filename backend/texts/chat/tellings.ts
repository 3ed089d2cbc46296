/*
 * Holds ready-made replies to short things people say in Chinese or English, as data only. Each
 * entry in the table joins a Chinese and an English pattern to replies written in both languages,
 * so a text is tried against the patterns and the entry that fits supplies the answer. Position in
 * the table is priority: a narrow entry has to stand above a broader one that fits the same words.
 * Messages that tell nothing, such as "lol ok", have patterns and replies of their own at the end.
 * No pattern has a flag, so matching keeps no state between calls, but capital letters and curly
 * apostrophes don't fit the English ones.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * One entry of the table. Many patterns overlap, so moving an entry can change the answer. "he was
 * 9" fits the entry marked as being of the dead, whose pattern takes ages 1 to 59, and also the
 * general one on ages right below it. With the two swapped, a child's death would get "Every one
 * of those years counts." "he was 60" fits only the general one. In the same way "i used to love
 * painting" has to meet the entry on lost pleasures before the broad one on "used to", which fits
 * it as well.
 */
type Telling = {
  /** In small letters. The first that fits counts. */
  cues: readonly [zh: RegExp, en: RegExp];
  /**
   * Interchangeable answers, each with the Chinese wording first and the English second, in the
   * same order as the cues. They are fixed sentences that can't repeat what was said, so each has
   * to suit everything that either pattern lets through. The entry on sick pets fits a limping cat
   * as well as a bird that isn't eating, which is why its answer names no animal and says "If it
   * won't eat". The type would allow an empty list, but every entry has at least one pair. Where a
   * second answer begins with "Another one", it only makes sense after the first, so keep that
   * order.
   */
  says: readonly Pair[];
  /** It means this only when somebody has died. */
  isOfTheDead?: true;
};

/** What people tell of their lives in half a sentence, and what fits it whatever comes before or after. */
export const tellings: readonly Telling[] = [
  // News
  {
    cues: [
      /(是)?良性|没查出(什么|问题)|(指标|结果|报告).{0,4}(正常|没问题|没事)|虚惊一场|治好了|(手术|开刀|检查).{0,6}(顺利|成功)|康复了|出院了/,
      /\b(surgery|operation|procedure|scan|checkup)\b.{0,8}\b(went|was) (really |very )?(well|fine|ok|great|good)\b|\b(benign|all clear|cancer[- ]free|in remission)\b|\b(tests?|results?|scans?) (came back |is |are |was |were )?(clear|clean|fine|normal|good|negative)\b/,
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
  // All kinds of things
  {
    cues: [/(跟|向|和)(他|她)(表白|说开|说清楚)了/, /\b(told|tell) (him|her|them) how i feel\b/],
    says: [["不管结果怎样，这要很大的胆子。", "That took courage, whatever comes of it."]],
  },
  {
    cues: [
      /(儿子|女儿|孩子|弟弟|妹妹|朋友).{0,12}(出柜|喜欢(男生|女生|同性)|是(同性恋|gay))/,
      /\b(came out|is gay|is trans|is bi|is a lesbian)\b/,
    ],
    says: [
      [
        "肯告诉你，是信得过你。今天抱一抱，说一句“我爱你”就够了。",
        "That took trust. For today, a hug and “I love you” will do.",
      ],
    ],
  },
  {
    cues: [
      /(又)?(是)?一个人(吃|过)(的)?(早饭|午饭|晚饭|饭|生日|节|年)?/,
      /\b(ate|eat|eating|had) (\w+ )?(lunch|dinner|breakfast)? ?(alone|by myself)\b/,
    ],
    says: [["一个人坐一张桌子，桌子就显得大。", "A table gets big when you're the only one at it."]],
  },
  {
    cues: [
      /抢(了)?我的?(功劳|客户|单子|方案)|(拿|用)我的(方案|点子)/,
      /\b(took|taking|stole|gets?) (the |all the )?(credit|my idea)\b/,
    ],
    says: [["活是你干的，心里不平很正常。", "It was your work, and it's fair to mind."]],
  },
  {
    cues: [
      /(开车)?撞(到|了)(一)?(只|头|条)(鹿|狗|猫|兔子|鸟)/,
      /\bhit a (deer|dog|cat|rabbit|raccoon|bird|squirrel)\b/,
    ],
    says: [["吓坏了吧。人都没事吗？", "That's a shock. Is everybody all right?"]],
  },
  {
    cues: [
      /忘(了|记)(我)?(妈|爸|老婆|老公|朋友|女朋友|男朋友|姐|奶奶).{0,3}(生日|纪念日)/,
      /\bi (totally |completely )?forgot (my|his|her|our) (\w+'?s? )?(birthday|anniversary)\b/,
    ],
    says: [["谁都有过。今天打个电话，还算数。", "It happens to everybody. A call today still counts."]],
  },
  {
    cues: [/^(考|面试|体检|审批)?过了[！!]+$/, /^(i |we |she |he )?(passed|did it|made it)!+$/],
    says: [["恭喜恭喜！", "Congratulations!"]],
  },
  {
    cues: [
      /(他|她|床|病人|老人|爸|妈|爷爷|奶奶|孩子).{0,4}摔(了|倒)/,
      /\b(he|she|mom|dad|grandma|grandpa|patient|resident|room \d+|bed \d+) (just )?fell\b(?! (asleep|in love|for|silent))/,
    ],
    says: [["哎呀，希望摔得不重。", "Oh no. I hope it wasn't a bad fall."]],
  },
  {
    cues: [/那首歌|老歌/, /\b(our|his|her|that) (old )?song\b/],
    says: [["一首歌，能把什么都带回来。", "A song can bring everything back."]],
  },
  {
    cues: [
      /(手|眼睛|腿|耳朵|记性).{0,3}不如(以前|从前)/,
      /\b(aren't|isn't|ain't) what (they|it) (were|was|used to be)\b/,
    ],
    says: [["用了这么多年，慢一点也应该。", "After all those years of service, a little slower is allowed."]],
  },
  {
    cues: [
      /(过|是).{0,6}生日|[一二三四五六七八九十百零\d]+岁(了)?生日|(一百|九十|八十).{0,4}岁/,
      /\b(turned|turns|turning) \d+\b|\b(had|it's|having) (a|his|her|my \w+'s) birthday\b/,
    ],
    says: [["这得点根蜡烛。", "That's worth a candle."]],
  },
  {
    cues: [
      /(儿子|女儿|孙子|孙女|闺女|孩子们?).{0,8}(要|明天|周.|星期.|周末|过年|今天)?.{0,3}(回来|回家)/,
      /\b(son|daughter|grandson|granddaughter|kids|family|boys|girls)('s| is| are)? (coming|flying in|driving up)( \w+)?( \w+)?[.! ]*$/,
    ],
    says: [["有人要回来，日子就有盼头。", "That's something to look forward to."]],
  },
  {
    cues: [
      /^我(的名字)?(叫|是)(?!不|什么|谁|他|她)[\u4e00-\u9fff]{2,3}[。！!~ ]*$/,
      /^(hi,? )?(my name is|my name's|call me) \w+[.! ]*$/,
    ],
    says: [["很高兴认识你！", "Nice to meet you!"]],
  },
  {
    cues: [
      /(今天)?(我)?(生病|病)了?.{0,4}(没(去)?(上学|上班)|请假)|请(了)?病假/,
      /\b(i'm|i am|home|out) sick( today| again)?\b|\bcalled in sick\b|\bno school\b.{0,10}\bsick\b/,
    ],
    says: [["那就好好躺着，多喝水，早点好起来。", "Then rest, and drink plenty. Get well soon!"]],
  },
  {
    cues: [
      /第一个没有(他|她|爸|妈|爷爷|奶奶).{0,6}|头一个.{0,6}没有(他|她)/,
      /\bfirst \w+ without (him|her|them|my)\b/,
    ],
    says: [
      [
        "头一个最难过。希望那天有人在你身边。",
        "The first one is the hardest. I hope somebody will be with you.",
      ],
    ],
  },
  {
    cues: [
      /等.{0,6}(检查|化验|体检|活检|病理|报告).{0,4}(结果|出来)?/,
      /\bwaiting (for|on) (my|the|his|her) (\w+ )?(results?|biopsy|scan|labs?|doctor)\b/,
    ],
    says: [
      [
        "等这个最磨人。希望早点有信，是好信。",
        "Waiting for that is the worst part. I hope you hear soon, and that it's good.",
      ],
    ],
  },
  {
    cues: [
      /(罐头|瓶盖|瓶子|罐子).{0,4}(打不开|拧不开)/,
      /\bcan't (open|get) (this|the|a) (jar|lid|bottle)( open| off)?\b/,
    ],
    says: [
      [
        "盖子用热水冲一分钟，再垫块干毛巾拧。",
        "Run hot water over the lid for a minute, then twist it with a dry towel.",
      ],
    ],
  },
  {
    cues: [
      /(手机|屏幕|屏|碗|杯子|眼镜|花瓶|盘子).{0,4}(摔|打)?(碎|裂)了?/,
      /\b(screen|phone|glass|mug|plate|glasses|vase|cup)\b.{0,10}\b(cracked|broke|shattered|broken)\b|\b(cracked|broke|dropped) my (phone|glasses|mug|laptop)\b/,
    ],
    says: [["偏偏是这一样。小心别划着手。", "Of all things! Mind your fingers on the edges."]],
  },
  {
    cues: [
      /(蛋糕|饭|面|菜|冰淇淋|吃的).{0,4}(掉|撒|洒|翻)(在|到)?(地|桌|身)?(上|了)/,
      /\b(fell|dropped|spilled|landed) (it |them |\w+ )?(on|all over) (the|my) (floor|ground|carpet|lap|shirt)\b/,
    ],
    says: [["哎呀！还有一点能抢救的吗？", "Oh no! Could any of it be saved?"]],
  },
  {
    cues: [
      /被.{0,4}(蜜蜂|马蜂|蚊子|虫子).{0,2}(蜇|叮|咬)/,
      /\b(stung|bitten|bit) by (a|an|some)\b|\bbee stung me\b/,
    ],
    says: [
      [
        "哎哟。先把刺刮掉，再冰一会儿。嘴或者喉咙肿起来，马上打急救电话。",
        "Ouch. Scrape out the sting if there is one, and cool it. If your mouth or throat swells, get emergency help at once.",
      ],
    ],
  },
  {
    cues: [
      /(婆婆|岳母|丈母娘|公公|公婆|亲戚).{0,6}(来|要来|过来)?住/,
      /\b(in[- ]laws?|relatives|mother|father|parents)('s| is| are)? (staying|visiting|coming to stay|moving in)\b/,
    ],
    says: [
      [
        "客人一住久，谁都要有个躲清静的地方。",
        "With guests in the house, everybody needs a corner to hide in now and then.",
      ],
    ],
  },
  {
    cues: [
      /(狗|猫|兔子|仓鼠).{0,4}(生|下)了?(小|一窝|崽)/,
      /\b(had|having) (puppies|kittens|bunnies|babies|a litter)\b/,
    ],
    says: [["一屋子小家伙，太热闹了！", "A whole heap of little ones, how lovely!"]],
  },
  {
    cues: [
      /(猫|狗|兔子|仓鼠|鹦鹉)(又|也)?(病|不舒服|不吃|吐)了?/,
      /\b(cat|dog|rabbit|hamster|bird|puppy|kitten)('s| is) (sick|ill|not eating|limping|throwing up)\b/,
    ],
    says: [
      [
        "它说不出哪儿疼，最叫人心疼。不吃东西，今天就带去看。",
        "Poor thing, and it can't say what hurts. If it won't eat, see a vet today.",
      ],
    ],
  },
  {
    cues: [
      /(进|选上|考上)了?.{0,2}(校队|球队|合唱团|乐队)|得(了)?奖/,
      /\b(made|got into|got on) (the|varsity) (team|band|choir|play|squad|cast)\b|\bgot (her|his|their) (driver'?s )?license\b/,
    ],
    says: [["真厉害！今晚该庆祝一下。", "Hurray! That calls for something nice tonight."]],
  },
  {
    cues: [
      /(刚)?搬(来|到)(这|新).{0,10}(不认识|没(有)?朋友)|谁(也|都)不认识/,
      /\b(know nobody|don't know (anyone|anybody|a soul)|new in town)\b/,
    ],
    says: [
      [
        "刚到一个地方都这样。先混熟一家店，从打招呼开始。",
        "It's like that at first everywhere. Begin with one shop where they get to know your face.",
      ],
    ],
  },
  {
    cues: [/(跟|和|冲)我(打招呼|笑|挥手|点头)/, /\b(waved|smiled|winked|nodded) at me\b/],
    says: [["小小一下，能亮半天。", "Little things like that can light up a morning."]],
  },
  {
    cues: [
      /(把|叫)我.{0,4}名字.{0,4}(写|叫|念)错|名字(写|叫|念)错/,
      /\b(spelled|got|said|pronounced) my name wrong\b|\bforgot my name\b/,
    ],
    says: [["名字都不看一眼，是有点扫兴。", "Not even the name! That takes some of the shine off."]],
  },
  {
    cues: [
      /(赶不上|错过|去不了).{0,10}(演出|比赛|生日|家长会|毕业)?(了)?[。！!~ ]*$/,
      /\b(going to|have to|gonna) miss (it|the|her|his|my)\b/,
    ],
    says: [
      [
        "不能两头都在，最难受。晚上让人从头讲给你听。",
        "You can't be in two places, and it hurts. Have them tell you every minute of it tonight.",
      ],
    ],
  },
  {
    cues: [
      /(想)?(要|养)(一)?(只|条)?(狗|猫).{0,6}(不让|不准|不同意|不肯)/,
      /\bwant a (dog|cat|puppy|kitten|hamster|pet)\b.{0,12}\b(no|won't|can't|not)\b/,
    ],
    says: [
      ["先去陪邻居家的玩一会儿，也算半只。", "Then borrow one: ask a neighbor if you may play with theirs."],
    ],
  },
  {
    cues: [
      /(搭|盖|堆|拼|折)了(一)?(个|座|只).{0,8}/,
      /\b(made|built) (a|an|my own) (fort|tent|castle|snowman|robot|tower|treehouse|lego \w+)\b/,
    ],
    says: [["太棒了！里面放得下谁？", "Excellent! Who's allowed inside?"]],
  },
  {
    cues: [
      /(外面|今天)?.{0,4}(大雾|起雾|刮(大)?风|打雷(?!.*吓)|好阴)/,
      /\b(foggy|windy|thunder\w*(?!.*\b(scares?|cat|dog|kids?)\b)|stormy|cloudy|gray out|grey out)\b/,
    ],
    says: [["这种天，最适合待在屋里看外面。", "Good weather for looking at from inside."]],
  },
  {
    cues: [/睡到(了)?(中午|下午|十点|十一点|自然醒)/, /\bslept (in|until|till)\b/],
    says: [["身体要的，就给它。", "Your body must have wanted it."]],
  },
  {
    cues: [
      /(在)?(泡|煮|沏|喝)(杯|点|着)?(茶|咖啡)/,
      /\b(making|having|drinking|made) (some |a cup of |a )?(tea|coffee|cocoa)\b/,
    ],
    says: [["好，给自己留第一口热的。", "Good. Drink it while it's hot."]],
  },
  {
    cues: [
      /(又|都)?(没|缺|用完)(了)?(手套|口罩|床位|药|纸|东西)|(手套|口罩|床位|纸).{0,4}(没了|用完|不够)/,
      /\b(we're |we are |i'm )?(all )?out of (\w+)( again)?[.! ]*$/,
    ],
    says: [
      ["连这个都没有，活还要照干，真气人。", "And you're supposed to manage without. That's maddening."],
    ],
  },
  // Days that go wrong
  {
    cues: [
      /停(电|水|网)|断网|没(网|暖气|热水)|暖气.{0,3}坏/,
      /\b(power|electricity|internet|wi-?fi|water|heat|heating)('s| is| went| has been)? (\w+ )?(out|off|down)\b/,
    ],
    says: [["真耽误事，但愿快点恢复。", "What a nuisance. I hope it's back soon."]],
  },
  {
    cues: [
      /(排队|等)(了)?.{0,6}(小时|半天|好久)|一直占线/,
      /\b(on hold|in line|waiting (room|for an hour|for hours))\b/,
    ],
    says: [["这么等着，一个钟头像三个钟头。", "An hour like that feels like three."]],
  },
  {
    cues: [
      /(花|植物|多肉|绿萝|盆栽).{0,8}(死|蔫|枯|黄)/,
      /\b(plants?|flowers?|succulents?|fern|orchid)\b.{0,20}\b(dying|died|dead|die|wilt\w*|brown)\b/,
    ],
    says: [
      [
        "养花的人都碰上过，多半是水浇多了。",
        "It happens to everybody who keeps plants. Mostly it's too much water.",
      ],
    ],
  },
  {
    cues: [
      /树.{0,8}(砍|锯|倒)/,
      /\bcut(ting)? down (the|our|my|that) .{0,10}tree\b|\btree (fell|came down)\b/,
    ],
    says: [["天天看着的东西没了，心里会空一下。", "It's sad to lose something you look at every day."]],
  },
  {
    cues: [
      /车.{0,6}(被)?(人)?(刮|蹭|划|撞)了/,
      /\b(dented|scratched|keyed|hit|backed into) my (car|truck|bike)\b/,
    ],
    says: [
      [
        "真气人。先拍照，别的慢慢弄。",
        "How annoying. Take pictures first. The rest can be sorted out later.",
      ],
    ],
  },
  {
    cues: [/没(一)?(件|什么)?.{0,3}能穿|没(有)?衣服穿/, /\b(nothing|can't find anything) to wear\b/],
    says: [
      [
        "满满一柜子，就是没有那一件，人人都这样。",
        "A full closet and nothing in it: it happens to everybody.",
      ],
    ],
  },
  {
    cues: [
      /又(是|吃)(泡面|外卖|剩菜|面包|速冻)|(晚饭|午饭).{0,4}(泡面|外卖)/,
      /\b(toast|cereal|ramen|leftovers|takeout|frozen pizza|crackers)\b.{0,12}\b(for (dinner|lunch)|again)\b/,
    ],
    says: [["有些晚上，也就只有这点力气了。", "Some evenings that's as far as it goes."]],
  },
  {
    cues: [/尴尬|社死|丢脸|脚趾/, /\b(awkward|cringe\w*|embarrass\w*|mortif\w*)\b/],
    says: [
      [
        "你记得最清楚，别人多半已经忘了。",
        "You'll remember it the longest. Everybody else has probably forgotten.",
      ],
    ],
  },
  {
    cues: [
      /(厨房|家里|屋里|房间|客厅).{0,6}(乱|打过仗|一团糟|脏)/,
      /\b(kitchen|house|room|place|living room)\b.{0,12}\b(mess|disaster|wreck|pigsty|dirty)\b/,
    ],
    says: [["乱就乱着，它跑不了。", "The mess will wait. It's good at that."]],
  },
  {
    cues: [
      /(明天|以后|回头|待会)再(说|弄|做|收拾|写)/,
      /\b(do|deal with|clean|finish|worry about) (it|that|them|this) (tomorrow|later)\b/,
    ],
    says: [["明天也来得及。", "Tomorrow's soon enough."]],
  },
  {
    cues: [/(涨价|越来越贵|又贵了|太贵)/, /\b(so expensive|prices?|costs? (more|so much)|went up again)\b/],
    says: [["样样都贵一点，加起来就不是一点了。", "A little more for everything adds up to a lot."]],
  },
  {
    cues: [
      /(信|单子|通知|合同|保单|表格).{0,10}(看不懂|不明白)|(银行|税务|保险|医保).{0,6}(来信|寄|通知|的信)/,
      /\b(letter|bill|form|notice|email)s? from (the|my) (bank|irs|insurance|hospital|landlord|city|government|lawyer)\b|\bdon't understand half\b/,
    ],
    says: [
      [
        "这种东西，本来就不是写给人看的。可以打电话让他们一条条讲。",
        "Letters like that are hard for anybody to read. You can call and have them explain it, line by line.",
      ],
      ["看不懂不怪你。", "It isn't you. Nobody writes those to be understood."],
    ],
  },
  // School
  {
    cues: [
      /考(了)?([1-5]\d|\d)分?$|不及格|挂了|考砸|(没|还没|不想)写(作业|完)|作业.{0,4}(没写|没做|好多)/,
      /\b(got|gave me) (a|an) ([1-5]\d|d|f)\b|\b(failed|flunked|bombed) (my|the|a)\b|\b(haven't|didn't) (do|done|start\w*|finish\w*) (my )?homework\b/,
    ],
    says: [["就这一回，说明不了你是谁。", "That's one bad day on paper. It doesn't say who you are."]],
  },
  {
    cues: [
      /(不|没)(骂|打)我.{0,6}不(说话|理)|就是不说话|一句话(也|都)不说/,
      /\b(gets?|goes|went) (all |really |so )?quiet\b|\b(won't|doesn't) say (a word|anything)\b/,
    ],
    says: [["不出声，有时候比骂还响。", "Silence can be louder than shouting."]],
  },
  {
    cues: [
      /喜欢的(人|男生|女生).{0,10}(坐|看|跟我|和我|笑|说话|聊)|暗恋.{0,8}(跟我|和我|看我)/,
      /\bmy crush (sat|talked|smiled|looked|said|texted|waved|asked|is|was)\b/,
    ],
    says: [["那一会儿，心跳得挺响吧！", "Your heart must have been busy!"]],
  },
  {
    cues: [
      /(身上|头发).{0,4}(有|是)(?!.{0,3}(药|汗|臭|消毒)).{0,8}(味|香)|闻起来/,
      /\b(smells|smelled|smelt) (like|of|so good|amazing)\b/,
    ],
    says: [["这种细节，会记很久。", "That's the kind of thing one remembers for years."]],
  },
  {
    cues: [
      /没(有)?人(来|选我|理我|叫我|请我)|(被)?(落下|排挤|孤立)了?|最后一个(被)?选/,
      /\b(nobody|no one) (came|showed up|picked|invited|asked|called|texts?|noticed)\b|\bpicked last\b|\b(left me out|wasn't invited|didn't invite me)\b/,
    ],
    says: [
      ["这滋味不好受，不是你不够好。", "That hurts, and it doesn't mean that anything's wrong with you."],
    ],
  },
  {
    cues: [/来(了)?(大姨妈|例假|月经)/, /\b(got|started) my period\b/],
    says: [
      [
        "偏偏在这时候。问问女老师、校医或者女同学，多半都备着。",
        "What timing. A nurse, a teacher or a friend will have something for you.",
      ],
    ],
  },
  // What makes people glad
  {
    cues: [
      /我(会|学会)(.{1,8})了[！!。]*$/,
      /\bi can (finally )?\w+( \w+){0,4} now\b|\b(first (word|steps?|tooth)|took (her|his) first)\b/,
    ],
    says: [["真棒！今天就表演给人看。", "Well done! That calls for an audience."]],
  },
  {
    cues: [
      /(宝宝|孩子|娃).{0,6}(睡整觉|睡了一整夜|一觉到天亮)/,
      /\b(baby|son|daughter|he|she|kids?)\b.{0,12}\bslept through\b/,
    ],
    says: [["终于！希望你也睡着了。", "At last! I hope you got to sleep, too."]],
  },
  {
    cues: [
      /(明天|下周|周一|后天|今天).{0,6}(新公司|新工作|新学校|入职|开学|报到)/,
      /\b(start|starting|starts?|begin) (a |my |the |at )?(\w+ )?new (job|school|position)\b|\bfirst day (of|at) (work|school|college|my)\b/,
    ],
    says: [
      [
        "祝你顺利！头一天，记住三个名字就够了。",
        "Good luck! On a first day, three names are enough to remember.",
      ],
    ],
  },
  {
    cues: [/(佩服|骄傲|为自己高兴).{0,4}自己|(自己|我)(今天)?(真|挺|很)(棒|厉害|行)/, /\bproud of myself\b/],
    says: [["该的！记住今天这一刻。", "So you should be! Remember this one."]],
  },
  {
    cues: [
      /(看见|看到|碰见|遇到).{0,6}(狐狸|黄鼠狼|松鼠|刺猬|鹿|兔子|猫头鹰|萤火虫|白鹭|鸟)/,
      /\b(saw|spotted|there's|there was) (a|an|two|some) (\w+ )?(fox|deer|owl|hawk|eagle|raccoon|rabbit|hedgehog|squirrel|hummingbird|turtle|whale|heron|butterfly)\b/,
    ],
    says: [["运气真好，它们可不常露面。", "Lucky you! They don't show themselves every day."]],
  },
  {
    cues: [
      /(买|订|换)了(一)?(个|条|件|双|套|块)?新(?!工作|公司|学校|老板).{1,8}|新买了?.{1,8}/,
      /\b(bought|ordered|got|picked out) (\w+ )?(a |some )?new (?!job|boss)\w+/,
    ],
    says: [["添样新的，眼睛也跟着亮一下。", "Something new in the house does the eyes good."]],
  },
  {
    cues: [
      /^(是)?(红|黄|蓝|绿|紫|白|黑|粉|橙|灰|米|棕|咖啡)色?的[。！!~ ]*$/,
      /^(he's |she's |it's |they're |he is |she is |it is )?(bright |dark |light |pale )?(red|yellow|blue|green|purple|white|black|pink|orange|gray|grey|brown|beige)( ones?)?[.! ]*$/,
    ],
    says: [["这颜色不错。", "That's a good color."]],
  },
  {
    cues: [
      /^我(很|好|最|特别|挺)?(喜欢|爱)(?!他|她|你|上|一个|的人)(.{1,8})[。！!~ ]*$/,
      /^i (really |just |kinda )?(like|love) (?!him|her|you|them|a |this|that|my (boss|friend|teacher|best))(\w+ ?){1,3}[.! ]*$/,
    ],
    says: [["喜欢这个，挺好。", "That's a good thing to like."]],
  },
  {
    cues: [
      /(他|她|这人|同事|朋友)(真|太|最)(好|棒|贴心)了?|心好/,
      /\b(he|she|they)('s| is|'re| are) (just |really |honestly )?(the best|so (kind|nice|sweet|good to me)|a (saint|gem|angel|sweetheart))\b/,
    ],
    says: [["身边有这么个人，是福气。", "It's good to have somebody like that around."]],
  },
  {
    cues: [
      /(给|塞给|分给|递给|送)(了)?我.{0,8}(巧克力|糖|半|一杯|水|吃的|奶茶|咖啡|草莓|水果|面包|票|花)/,
      /\b(gave|handed|offered|bought|lent|shared) (me )?(a |an |some |half |one |the |her |his |their )*(\w+ )?(candy|chocolate|bar|coffee|tea|cookie|sandwich|lunch|ride|hug|seat|umbrella|jacket|apple|snack|water|flower)s?\b/,
    ],
    says: [["小小一样，正是时候。", "A small thing, and at the right moment."]],
  },
  {
    cues: [/(他|她)(说|回)(了)?(句)?(谢谢|你好|嗨)/, /\b(he|she|they) said (thanks|thank you|hi|hello)\b/],
    says: [["有来有往，是好事。", "That's friendly. It's how things begin."]],
  },
  // What weighs
  {
    cues: [
      /(化疗|放疗|手术|透析).{0,6}(开始|就要|下周|明天|周)|(开始|要|做)(化疗|放疗|透析)/,
      /\b(chemo|radiation|surgery|operation|treatment|dialysis)\b.{0,16}\b(starts?|begins?|is|tomorrow|monday|tuesday|wednesday|thursday|friday|next)\b|\b(start|starting|have) (chemo|radiation|dialysis|surgery)\b/,
    ],
    says: [["这一天不轻。最好有个人陪着去。", "That's a big day to face. I hope somebody's going along."]],
  },
  {
    cues: [
      /不(认得|认识|记得)(我|人)(是谁)?了|忘了我(是谁|的名字)/,
      /\b(doesn't|didn't|can't) (remember|recognize|know) (me|my name|who i am|us)\b/,
    ],
    says: [["明知道是为什么，听着还是疼。", "That's very hard, even when you know why."]],
  },
  {
    cues: [
      /(朋友|同事|同学|他|她).{0,6}(拿到|得到|抢走|当上)了?我想要的/,
      /\bgot the (job|part|spot|promotion|role|house) (that )?i (wanted|applied for)\b/,
    ],
    says: [["替人高兴，和心里不是滋味，可以都有。", "You can be glad for somebody and still mind."]],
  },
  {
    cues: [
      /(冲|对|朝)(着)?我(吼|喊|骂|嚷|发火)|吼我/,
      /\b(scream|yell|shout)\w*( \w+)? at (me|us|everyone|the whole)\b|\bchewed me out\b/,
    ],
    says: [["谁都不该被这样对待。", "Nobody should be treated like that."]],
  },
  {
    cues: [
      /(站着|愣着|呆着)(听|没动|不动)|没(敢)?(回嘴|吭声|说话)/,
      /\b(just |only )?(stood there|froze|said nothing|didn't say anything)\b/,
    ],
    says: [["那种时候，能站住就不容易。", "Sometimes that's all anybody can do."]],
  },
  {
    cues: [
      /(躲|藏)(在|到|进).{0,10}哭|哭了(一会儿|一场|半天|好久)/,
      /\b(cried|cries|crying|cry) (in|alone|by|all|the whole|myself|behind)\b/,
    ],
    says: [["一个人躲着哭，最难受。", "Crying where nobody sees it is the loneliest kind."]],
  },
  {
    cues: [/怀念(以前|过去|从前|那时候)|回不去了/, /\bmiss (how it|the way|the old|when|those|what we)\b/],
    says: [["有些日子，过去了才知道有多好。", "Some times only show how good they were once they're over."]],
  },
  {
    cues: [
      /(穿|戴|抱|留|盖)着?(他|她|爸|妈|爷爷|奶奶|老伴)的?.{0,2}(旧)?(毛衣|衣服|外套|围巾|表|手表|帽子|枕头|被子)/,
      /\b(wear\w*|wore|kept|keep|keeping|sleep in) (his|her|my (dad|mom|husband|wife)'s) (old )?\w+/,
    ],
    says: [["这样就离得近一点。", "It keeps somebody close."]],
  },
  {
    cues: [
      /(走|离开|不在).{0,3}[一二三四五六七八九十几两半\d]+.{0,2}(年|个月)了/,
      /\b(he|she|they)('s| has|'ve| have) been gone (since|for|a|two|three|almost)\b/,
    ],
    says: [["少一个人的日子，特别长。", "That's a long time to be without somebody."]],
  },
  {
    cues: [
      /(肯定|一定|准)(会)?(嫌|讨厌|喜欢|爱|笑)/,
      /\b(he|she|they|\w+)('d| would) (have|'ve) (\w+ )?(hated?|loved?|laughed?|liked?|said)\b/,
    ],
    says: [["你连对方会说什么都听得见。", "You know exactly what they'd say."]],
  },
  {
    cues: [
      /以前(都|全)?(是)?(他|她|老伴|老公)(管|弄|做|办)/,
      /\b(always|used to) (do|did|handled?|took care of|take care of|paid|pay|fix|fixed) (all|everything|that|it|those|the (bills|taxes|cooking|driving|shopping|laundry|cleaning|paperwork|garden|yard))\b/,
    ],
    says: [["现在都落在你一个人身上，够多的。", "And now it's all on you. That's a lot."]],
  },
  {
    cues: [/我以前(挺|很|可)?(喜欢|爱|盼)/, /\bi used to (really )?(love|like|enjoy|look forward)\b/],
    says: [["喜欢过的东西变了味，挺可惜。", "It's sad when that changes."]],
  },
  {
    cues: [
      /(都|老|总)?(劝|让|叫|说)我(应)?该?(卖|搬|换|辞|离|结|生|减)/,
      /\b(says?|thinks|told me|tells me|keeps? saying|wants? me) (that )?(i should|i need|i have|to sell|to move)\b/,
    ],
    says: [["出主意的人多，过日子的是你。", "Everybody has advice. You're the one who has to live with it."]],
  },
  {
    cues: [
      /我?(还)?没(有)?准备好|^我不想(去|搬|卖|换)[。！!~ ]*$/,
      /\b(i'm |am )?not ready( yet| for (it|that|this))?[.! ]*$/,
    ],
    says: [["那就还没到时候。", "Then it isn't time yet."]],
  },
  {
    cues: [
      /(话|嘴)(太|好|真)(多|碎)|(说|讲)个(没完|不停)/,
      /\btalks? (so|too) much\b|\b(won't|doesn't) stop talking\b/,
    ],
    says: [["人好归人好，听久了也累。", "That's tiring, however nice somebody is."]],
  },
  {
    cues: [/一个人吃不完|做多了/, /\b(too much|can't finish it|cook\w* for one|for one person)\b[.! ]*$/],
    says: [["剩下的明天热一热，还更入味。", "Then tomorrow's dinner is done, too."]],
  },
  {
    cues: [
      /(炖|煮|包|炒|烤|蒸)了.{1,8}/,
      /\b(real|proper|home-?cooked|nice) (dinner|meal|lunch|breakfast)\b/,
    ],
    says: [["肯给自己好好做一顿，真好。", "Good. A proper meal is worth the trouble, even for one."]],
  },
  {
    cues: [
      /(?<!我)(已经|都)(睡|睡着)了[。！!~ ]*$/,
      /\b(is|are|he's|she's|they're) (already |fast |finally |all )?asleep\b/,
    ],
    says: [["那这会儿清静，是你自己的。", "Then this quiet hour is yours."]],
  },
  {
    cues: [
      /(就|只有|只剩)?(我|我们)(和|跟)(猫|狗|咪|毛孩子)/,
      /\bjust (me|us) and the (cat|dog|kids|tv|radio)\b/,
    ],
    says: [["有个伴，屋里就不空。", "That's company, too."]],
  },
  {
    cues: [
      /(爱|喜欢|老|总|天天).{0,2}(听|看|唱|哼)(评剧|京剧|戏|收音机|老歌|新闻|越剧|评书)/,
      /\b\w+ always (did|made|sang|read|watched|played|walked|drove|called|brought|had)\b/,
    ],
    says: [["这样的习惯，最让人惦记。", "Little habits like that stay with you."]],
  },
  // Little steps
  {
    cues: [
      /好(一)?(点|些|多)(儿)?了[。！!~ ]*$|不(怎么)?疼了/,
      /\b(is|feels?|feeling|got|i'm|it's) (a bit |a little |much |so much |way )?better( today| now| this week)?[.! ]*$/,
    ],
    says: [["那就好，慢慢来。", "I'm glad. May it stay that way."]],
  },
  {
    cues: [
      /(在|开始|想)学(.{1,8})[。！!~ ]*$|(奶奶|爷爷|妈|爸|外婆|朋友|老师).{0,3}教(会)?(了)?我/,
      /\b(learning|teaching myself|practicing|taking up) (to )?\w+|\btaught me (how )?to\b/,
    ],
    says: [
      [
        "学东西好。每天十分钟，比周末两个钟头管用。",
        "A fine thing to learn. Ten minutes a day beats two hours on Sunday.",
      ],
      ["学会了就是你的，谁也拿不走。", "Once you can do it, it's yours for good."],
    ],
  },
  {
    cues: [
      /(织|缝|钩)了(一)?(顶|条|件|双).{1,6}|(写|画|编|做|拍)了(一)?(首|幅|篇|张|个|本|段)(歌|诗|画|小说|故事|曲子|视频)/,
      /\b(knitted|sewed|crocheted|carved|knit) (a|an|my|some)\b|\b(wrote|painted|drew|composed|filmed) (a|an|my|this) (\w+ )?(song|poem|story|picture|portrait|book|chapter|video)\b/,
    ],
    says: [["世上多了一样原来没有的东西，是你做的。", "You made something that wasn't there before."]],
  },
  {
    cues: [
      /(上台|当众|会上).{0,6}(发言|讲|演讲)|(发言|演讲|汇报)(完|过)了/,
      /\b(gave|did|finished) (a|my|the) (speech|presentation|toast|talk|eulogy|reading)\b/,
    ],
    says: [["站上去就要胆子，你做到了。", "Well done! That takes nerve."]],
  },
  {
    cues: [/没有?蛀牙/, /\bno cavities\b/],
    says: [["好消息，牙齿也替你高兴。", "Good news! Your teeth deserve the credit, and so do you."]],
  },
  {
    cues: [/为我骄傲|以我为荣/, /\bproud of me\b/],
    says: [["这句话，留着慢慢想。", "That's a sentence to keep."]],
  },
  {
    cues: [
      /(休|放)([一二三四五六七两\d]+)天(假)?|轮休|调休/,
      /\b(\d+|two|three|four|five|six|seven) days off\b/,
    ],
    says: [["好！头一天什么都别排。", "Good! Leave the first one empty."]],
  },
  {
    cues: [
      /把(抖音|微博|小红书|游戏|微信|快手|朋友圈).{0,4}(删|卸|关)/,
      /\b(deleted|quit|uninstalled|got rid of) (instagram|tiktok|facebook|twitter|snapchat|reddit|my (account|apps?))\b/,
    ],
    says: [["好样的。头几天会觉得特别长。", "Good for you. The first few days will feel long."]],
  },
  {
    cues: [/(刷|漆|布置|收拾)成/, /\b(painted|redecorated|rearranged|wallpapered) (the|my|our)\b/],
    says: [["换个样子，屋子像新的一样。", "That makes it feel like another room."]],
  },
  {
    cues: [/纹(了)?(个)?身|打(了)?耳洞/, /\b(got|getting) (a|my|another) (\w+ )?(tattoo|piercing)\b/],
    says: [["那可是一直跟着你的。是什么样的？", "That's one to keep! What does it look like?"]],
  },
  {
    cues: [/(好笑|笑死|笑得|逗死)/, /\b(funny|hilarious|laughed|cracked me up|laughing)\b/],
    says: [
      ["能笑出来就好。", "It's good to have something to laugh about."],
      ["笑一笑，这一天就轻一点。", "A laugh makes a day lighter."],
    ],
  },
  // People
  {
    cues: [
      /(去|要去)?(当兵|参军|入伍)|(离家|去外地)(上|读)(大学|学)|搬出去(住)?了/,
      /\b(enlisted|joined the (army|navy|marines|air force)|(left|leaving|off) (for|to) college|moved out|moving out|shipped out)\b/,
    ],
    says: [["这一步不小，家里人也得慢慢习惯。", "That's a big step, and for everybody at home, too."]],
  },
  {
    cues: [
      /(高考|中考|考研|报志愿|申请大学)/,
      /\b(applying (to|for) college|graduat\w+|college applications?)\b/,
    ],
    says: [["又盼又紧张的一段日子。", "That's an exciting time, and a nervous one."]],
  },
  {
    cues: [
      /(闺蜜|朋友|姐姐?|妹妹?|嫂子|同事|表姐|儿媳妇?)(又|也)?怀孕了/,
      /\b(friend|sister|cousin|coworker|daughter|neighbor|wife's sister|ex)('s| is) (pregnant|expecting|having a baby)\b/,
    ],
    says: [["这可是大消息！", "That's big news!"]],
  },
  {
    cues: [
      /(孩子|娃|儿子|女儿).{0,8}(在|去|跟)(他|她|他们)?(爸|妈)(爸|妈)?(那|家|过)/,
      /\b(kids?|son|daughter|boys|girls|children)('s| is| are|'re)? (with|at) (their|his|her) (dad|mom|mum|father|mother)('s)?\b/,
    ],
    says: [["屋里一下子静了，希望你也能歇一歇。", "The place gets quiet then. I hope some of it's a rest."]],
  },
  {
    cues: [
      /(碰见|遇到|看见|撞见)了?(我)?(的)?前(任|男友|女友|夫|妻)/,
      /\b(saw|ran into|bumped into|met) my ex\b/,
    ],
    says: [["这一下，半天都缓不过来。", "That can turn a whole day upside down."]],
  },
  {
    cues: [/(对我有意思|撩我|跟我暧昧)/, /\b(flirt\w*|hitting on) (with )?me\b/],
    says: [
      [
        "喜不喜欢，你自己最清楚。不喜欢，就明明白白说一次。",
        "You know best whether that's welcome. If it isn't, say so once, plainly.",
      ],
    ],
  },
  {
    cues: [
      /(翻|看|偷看)(了)?我的?(日记|手机|聊天|信)/,
      /\b(found|read|went through|looked through|checks?) my (diary|journal|phone|messages|texts|room)\b/,
    ],
    says: [
      [
        "那是你的东西，你可以说：“我不喜欢这样。”",
        "That was yours, and it's fair to say, “I didn't like that.”",
      ],
    ],
  },
  {
    cues: [/(跟|和)(爸妈|父母)住|啃老/, /\blive (with|at) my (parents|mom|mum|dad)\b/],
    says: [["好多人都这样，房租摆在那儿。", "Plenty of people do. Rent is what it is."]],
  },
  {
    cues: [
      /(态度|脾气)(好|太|真|很)?(差|坏|凶)|(太|真|好)(凶|没礼貌|粗鲁)/,
      /\b(so|really|very|super|kinda) (rude|mean|harsh|strict|intense|cold to me)\b/,
    ],
    says: [["碰上这样的人，是挺堵的。", "That's the last thing anybody needs."]],
  },
  {
    cues: [
      /从来(不|没)(说|讲)?(谢|夸|帮|问)/,
      /\bnever (says? (thanks|thank you|sorry)|thanks me|notices|asks how)\b/,
    ],
    says: [["做了那么多，连一句都没有，是会心凉。", "All that work, and not a word. That gets to people."]],
  },
  {
    cues: [
      /(帮|替)我.{1,10}(了|的)/,
      /\b(helped me|helps me|fixed (it|my \w+) for me|drove me|gave me a hand|carried my|shoveled my)\b/,
    ],
    says: [["肯搭把手的人，难得。", "That was kind. It's good to have somebody who lends a hand."]],
  },
  {
    cues: [
      /(老|总|现在)?(不|没)(怎么)?在家|(老|总)(出差|加班)(不回来)?/,
      /\b(never|hardly|barely|not) (ever )?(home|around|here)( now| anymore| much)?[.! ]*$/,
    ],
    says: [["家里少一个人，晚上就长了。", "Evenings are longer when somebody's missing at home."]],
  },
  {
    cues: [
      /自己(做|煮|弄)(晚饭|饭|早饭|吃的)/,
      /\b(make|cook|made|cooked) (my|our) own (dinner|food|lunch|breakfast)\b/,
    ],
    says: [["会给自己做饭，是本事。", "That's a good thing to know how to do."]],
  },
  // Nuisances
  {
    cues: [
      /(飞机|航班|火车|高铁|地铁).{0,4}(晚点|延误|取消|停运)/,
      /\b(flight|train|bus|plane)\b.{0,10}\b(delayed|late|cancel\w+)\b/,
    ],
    says: [["等车等飞机，一个钟头特别长。", "Waiting around like that makes an hour very long."]],
  },
  {
    cues: [
      /(修|换|补).{0,8}(要|花了?)([一二三四五六七八九十两几\d]+)(百|千|万|块)|(要|花了?)(好几)?(百|千|万)/,
      /\b(mechanic|plumber|dentist|vet|repairs?|fix|bill|tickets?)\b.{0,20}(\$ ?\d+|\b\d+ ?(dollars|bucks|k|pounds|euros)\b|\b(hundred|thousand)\b)/,
    ],
    says: [
      [
        "一下子这么多。先要一张单子，一项项看过再点头。",
        "That's a lot at once. Ask for a list, item by item, before you say yes.",
      ],
    ],
  },
  {
    cues: [
      /(狗|楼上|隔壁|邻居).{0,8}(叫|吵|闹|响)了?.{0,4}(一(整)?晚上?|一夜|半夜|通宵)/,
      /\b(barks?|barking|noise|music|party|hammering|drilling)\b.{0,12}\b(all night|all day|at night|until|every night)\b/,
    ],
    says: [["一夜没睡好，换谁都要冒火。", "That would drive anybody up the wall."]],
  },
  {
    cues: [/蜘蛛|蟑螂|老鼠/, /\b(spider|cockroach|roach|mouse|wasp|bee) in (my|the)\b/],
    says: [
      [
        "拿个杯子扣住，下面插一张硬纸，送到外面去。",
        "A glass over it, a piece of cardboard under it, and out it goes.",
      ],
    ],
  },
  {
    cues: [
      /(头发|发型|刘海).{0,8}(丑|难看|失败|后悔|剪坏)/,
      /\b(hate|don't like|regret|ruined) (my|the) (new )?(hair\w*|bangs|cut)\b|\bbad haircut\b/,
    ],
    says: [
      [
        "看惯要一个星期，长长要一个月，两样都会来的。",
        "It'll look better in a week, and be longer in a month.",
      ],
    ],
  },
  {
    cues: [
      /(薯片|零食|巧克力|蛋糕|瓜子).{0,6}(停不下来|停不住|吃个没完)/,
      /\bcan't stop eating (chips|candy|chocolate|cookies|snacks|\w+)\b/,
    ],
    says: [
      [
        "这种东西就是这么做出来的。倒一小碗，袋子放远一点。",
        "They're made that way. Put some in a bowl, and the bag in another room.",
      ],
    ],
  },
  {
    cues: [/忘(了|记)吃(早|午|晚)?饭/, /\b(forgot to eat|skipped (lunch|breakfast|dinner))\b/],
    says: [["那现在吃一点，不用正经八百。", "Then have something now. It needn't be a proper meal."]],
  },
  {
    cues: [
      /^(但|可)?(是)?我?(最|很|好|真)?(讨厌|不喜欢)(?!我|他|她|你|自己|这个人)(.{1,6})[。！!~ ]*$/,
      /^i (really |kinda )?(hate|can't stand|don't like) (?!him|her|you|them|my|this|that|myself|it|life|everything|everyone|people)\w+( \w+)?[.! ]*$/,
    ],
    says: [["不是样样都得喜欢。", "You needn't like everything."]],
  },
  {
    cues: [
      /(没(时间|空)|来不及)(上|喝|吃|坐).{0,4}|没(上过?厕所|喝(过)?水|坐(下)?过)/,
      /\b(haven't|didn't|no time to) (peed?|pee|sat down|sit|drunk|drink|had a (break|minute))\b|\bno (lunch )?break\b/,
    ],
    says: [
      [
        "身体也得有人管，先去，别的等两分钟。",
        "Your body comes first now. Everything else can wait two minutes.",
      ],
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
      /(朋友|闺蜜|同学|哥们).{0,6}(搬|转学)(走|了|到|去)?/,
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
      /(邻居|对门|隔壁|楼上|朋友|同事|女儿|儿子|有人).{0,5}(送|带|端|拿)(了|来).{0,10}(汤|菜|饭|花|饺子|水果|吃的|粥)?/,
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
      /(我(家)?有|养了)(一)?(只|条|个)?.{0,4}(仓鼠|狗|猫|兔子|乌龟|鱼|鹦鹉|鸟)/,
      /\b(i|we) (have|got|'ve got|adopted) (a|an|two|three) (\w+ )?(hamster|dog|cat|puppy|kitten|rabbit|bunny|turtle|fish|parrot|bird|guinea pig)s?[.! ]*$/,
    ],
    says: [["真好！它叫什么名字？", "Lucky you! What's its name?"]],
  },
  {
    cues: [
      /(它|他|她)?(的)?名字(是|叫)|^(它|他|她)叫|取名叫/,
      /\b(his|her|its|it's|their) names? (is|are|was)\b|^(he|she|it)('s| is) (called|named)\b|\bnamed (her|him|it)\b/,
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
      /\b(it's|makes?|made|making|cooking|baked|baking|bakes?|having) (\w+ )?(\w+ )?(pancakes|cookies|cake|pie|lasagna|pizza|soup|bread|noodles|dumplings|pasta|stew|tacos|chicken)\b/,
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
    isOfTheDead: true,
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
  /^(((哈|嘿|呵|h)+|笑死|好吧?|行吧?|哦|噢|嗯+|算了|随便|没事|没什么|就这样|也行|还行吧|知道了|ok|是吧|也是|也对|有道理|果然|酷|不知道(是谁)?)[，,。.！!~ ]*){1,3}$/,
  /^((lol|haha+|ok(ay)?|k|kk|fine|whatever|it's fine|it's ok(ay)?|sure|alright|all right|i guess( so)?|never ?mind|i'll take it|good|cool|yeah|yep|yup|no idea( who| why)?|dunno|i don't know|eh|meh|nah|nope|no|right|true|fair|figures|hm+|oh|ah|wow|nice)[,.! ]*){1,3}$/,
] as const;
/**
 * Answers to a text that fits one of the two patterns above. None of them asks a question, and
 * each has to suit "whatever" as well as "wow" or "no". Those patterns must cover the whole text
 * with one to three listed words: "lol ok" is two and fits, "ok fine whatever sure" is four and
 * doesn't, and "ok but he left" fails at "but", so real news isn't brushed off here. Empty text
 * doesn't fit, nor does text that begins with a space, because blanks and punctuation are only
 * accepted after a word.
 */
export const acknowledging: readonly Pair[] = [
  ["好。我在这儿。", "All right. I'm around."],
  ["行，想起什么再说。", "Okay. Tell me if anything comes to mind."],
  ["好的，不急。", "That's fine by me."],
  ["嗯，那就这样。", "Fair enough."],
  ["没问题。", "No problem."],
  ["好，听你的。", "As you like."],
];
