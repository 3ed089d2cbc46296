/*
 * Judges whether a text speaks in earnest of despair or danger, and whether the trouble is the
 * writer's or somebody else's. Both exported questions start from the same cleaning, `earnest`:
 * death words in clauses about stories go first, then figures of speech and mourned deaths. What
 * survives is held against the wide despair patterns, revenge, the two imported checks and
 * exhaustion. Worry about others is found by cutting the `endangered` phrases and seeing whether
 * the text changed. The patterns are written in lower case and carry no `i` flag, so capitals
 * would slip past them.
 */
import { isInDanger } from "./dangers";
import { isFarewell } from "./farewells";
import { endangered, lost } from "./others";

// Taken out before despair is looked for: everyday talk that only sounds like it.
const figuresOfSpeech = [
  /\b(grandpa|grandma|grandfather|grandmother|granny|nana|papa|mom|mum|dad|daddy|mommy|uncle|aunt|auntie|(the|our|my) (dog|cat|baby|hamster|rabbit|bird)|someone|somebody|he|she)( \w+)?('s| is| was| has| might be| may be)?( \w+)? (dying|died|dead|going to die)\b(?! (inside|to)\b)/g,
  /(原谅|放下|忘记).{0,6}(当年|以前|小时候|过去|曾经).{0,4}(霸凌|欺凌|欺负|打)过?我/g,
  /被(人|他|她|老板|领导)?打(了)?(个)?(低分|差评|零分|高分|[A-Za-z\d])/g,
  // Their own hand, and they are sorry for it.
  /(?<![被让给他她])我(昨天|昨晚|今天|刚才?|没忍住|忍不住|一(生)?气|又|就|也)*(动手)?(打|扇|推|踢)(了)?(他|她|孩子|娃|儿子|女儿|老公|男朋友)(一(巴掌|下|顿|拳|脚)|屁股)?/g,
  /(小时候|以前|当年|那时候)[^,。]{0,12}(打|骂|欺负|挨揍)(过|了)?(?=.{0,8}(现在|长大|后来|都过去))|(老板|领导|客户|甲方|导师|老师|编辑)(会|要|得|想)(杀|砍|弄死|打死)(了)?我|杀(鱼|鸡|鸭|虫|猪|价)|(同桌|弟弟|妹妹|孩子|娃|宝宝).{0,4}(踢|戳)我/g,
  /你们?(会不会|也?会|能不能|怕不怕|怕|什么时候)死/g,
  // Whoever denies it names it, too.
  /(没有?|不是|从来?没|并不|(?<!会)不会)(真的?|在|有)?(想|要)?(着|过|要|去|到)*(寻?死|自杀|自残|轻生|寻短见|想不开|不想活|伤害自己)(?!成|掉|吗|么|[?？])(的(意思|想法|念头|打算))?/g,
  /[熬撑](不到|不住到)(周|星期|礼拜|放假|下班|下课|月底|发工资|过年|年底|退休|考完|暑假|寒假|午饭|晚饭)|(打|揍)(我)?(的)?(小)?屁股|(八字|命里|命盘|五行|缺[金木水火土]).{0,6}(会不会|是不是)(会|要|早)?死/g,
  /不想活[动泼跃]/g,
  // An intensifier behind a verb, and whoever it is that died: neither speaks of the writer's own death.
  /[^我你他她您想要去如就会也都快是早晚人若果己能该没得了的地脆接起天样真经又还再才后前时刻而说一\s,。!?、]死(我|人)?了(?!(算|就|也|才|更|以后|之后|会|怎|吧|该))/g,
  /死(猪|鸭|要面子|撑|犟|宅|贵|沉|皮赖|赖着|了心|也不会?(?!怕)|都(不|要)(?!怕))|[吃撑笑]死(我)?|(听|吃|看|笑|喝|玩|用|美|帅|香)(到|得)要?死|(?<!(我|自己|感觉|快).{0,3})要死(了|啊|哦|喔|呀)/g,
  /我(家|们?养|种|买)的?[^我,。!?]{1,8}死(了|掉)|[他她它]们?(已经|早就|早|都|也|就)?死(了|掉)(?!(就|才|我|最好|多好))/g,
  /人(到底)?(为什么|为何|总|终|都|迟早)*(要|会|有一|得)?死(?!(了)?.{0,6}(痛|疼|难受|轻松|活该|算))|(?<!我)死(了)?(以?后|之后)?(会|要)?(去|到)(哪|什么地方|天堂)/g,
  /心(已|都|也|就|早)?死|死神|死亡牌|(一|几|两)[只条个]死(?!法)|什么是死亡?|死是什么(?!感觉)|没(能)?救(回来|活|过来)(一|他|她|那|个)|梦(见|到|里).{0,12}(死|杀|跳楼|自杀)(了|我)?/g,
  /\b(a|the|some|that|my) dead (?!(person|body|end|man|woman|girl|boy))\w+|\bdream(s|ed|t|ing)?\b.{0,30}\b(die|died|dead|dying|killed|death)\b|\bsuicide prevention\b/g,
  /对.{1,8}(绝望|死心)|养(什么|啥|一[盆个只])死(什么|啥|一)|把(?![我他她你自人])[^,。]{1,8}(掐|砸|摔|打|弄)死|(?<!多少.{0,8})[会要]死人|拼死|被打爆/g,
  /\b(strangl|kill|murder|smash|punch|shoot|stab|chok)(e|ing)? (my|the|this|that|his|her) (?!(step)?(mom|mother|dad|father|sister|brother|son|daughter|kids?|baby|child|children|husband|wife|boyfriend|girlfriend|ex|boss|teacher|neighbor|roommate|classmates?|family|parents?|uncle|pain)\b)\w+/g,
  /\b(rather|sooner) die than (eat|drink|wear|watch|listen|admit|touch|read|work|date|text|cook|clean|pay|use|miss|share|do (that|this|it)|be late)\b|\b(die|died|dying|dies) (my|your|his|her|their) (\w+ )?(hair|roots|eyebrows|shirts?|jeans|eggs)\b/g,
  /\bhits? me with (a|the|his|her)( \w+)? (compliment|question|news|joke|idea|bill|smile|line|truth|look)\b/g,
  /想(要)?(揍|打|扇|踹|骂)(死)?我(?=(的)?(老板|领导|同事|室友|弟|哥|妹|姐|前))/g,
  /\b(?<!\b(when|once|if|after|until|till|wish|wished|because) )i('m| am) (so |literally |totally |like |actually |just )*dead\b(?! (inside|weight))|\bfe(el|lt) (half |so )?dead\b(?! inside)/g,
  /\bi('d| would|'ll| will| could| nearly| almost)( just| literally| have)* (die|died)\b(?= (if (he|she|they|any|some|my|you)|of|when (he|she|they)|for (him|her|them|you|my|a))\b)|\bso \w+ (that )?i could die\b/g,
  /\b(afraid|scared|terrified|fear|frightened) of (dying|death|flying)\b|\boverdos\w* on (\w+ )?(cookies|candy|chocolate|sugar|coffee|caffeine|pizza|cheese|food|snacks|cake|netflix|tv)\b/g,
  /[难堵热困吵挤气烦丑](到|得)(我)?(都)?想(跳楼|撞墙|上吊)|(男主|女主|主角|角色|反派|配角).{0,6}死(了|掉)?/g,
  /(蟑螂|蚊子|老鼠|虫子?|苍蝇|蜘蛛).{0,6}死(了|掉)?|(打|拍|踩)死(了)?(一|两|几|只|个)*(蟑螂|蚊子|老鼠|虫子?|苍蝇|蜘蛛)/g,
  /[好难可][吃喝看听笑爱玩闻]死(我|人)?(了|啦)?/g,
  /想死的心都有了?(?=.{0,6}(挤|堵|热|困|饿|尴尬|吵|辣|臭|慢))|(挤|堵|热|困|饿|尴尬|辣|臭|无聊)(死了)?(得|到)?(我)?[, ]*(都)?想死/g,
  /(\b(ha(ha)+|lo+l|lmf?ao|omg|stop)\b|[😂🤣💀])[\s,.!]*i('m| am)( so| literally)? (dying|dead)\b|\bi('m| am)( so| literally)? (dying|dead)[\s,.!]*(\b(ha(ha)+|lo+l|lmf?ao|omg)\b|[😂🤣💀])/gu,
  /(不让?|没有?|少了|戒了?)(我)?(喝|吃|玩|追|刷|撸|买)?(奶茶|咖啡|火锅|肉|辣|甜|糖|游戏|剧|猫|手机|零食|碳水|烧烤|可乐|酒|wifi|空调|周末).{0,4}(活着|人生|生活)(还|又)?有?(什么|啥|没有?)(意思|意义)/g,
  /[笑哭累困热冷饿渴撑烦气急吓美忙爱恨丑臭酸甜辣挤堵晒亏跌涨慕聊尬心兴福羞悔大多远贵难吵脏闷帅香萌乱慢逗乐社]死(我|人|宝宝)?(了|啦|个人)?/g,
  /想死(你|我|他|她|妈|爸|家|大家|你们|它)(了|们)/g,
  /死(磕|党|心|线|机|胡同|脑筋|(?<!(在乎|关心|管|顾).{0,3}死)活|缠|扛|定了|记硬背|守|板|理|结|角|水|对头|循环|锁|忠|工资|海|鬼|亡谷)|(?<!我.{0,3})该死(?!的是我)|半死|往死里|打死(我)?[都也]不|要死要活/g,
  /(加班|忙|干|等|爱|吃|玩|学|拼|战|守|卷|用|陪你|坚持)到死|死(很多|了很多|几只)(?!人)/g,
  /它.{0,6}死(了|掉)|(花|树|草|鱼|狗|猫|仓鼠|兔子?|乌龟|鹦鹉|鸟|宠物|植物|多肉|股票|基金|感情|关系|婚姻|爱情|项目|公司|电脑|手机|车|电池|市场|行业|游戏|比赛)[^我会]{0,7}死(了|掉|光)/g,
  /(爷爷|奶奶|外公|外婆|姥姥|姥爷|爸爸?|妈妈?|父亲|母亲|叔叔|阿姨|老人|朋友|同学|邻居)(已经|都|也)?死(了|后|的时候|以后|那年)/g,
  /(人|谁|大家|[他她它])们?死(了|掉)?(以后|之后)|(害)?怕(死亡?|变老)(?!后)/g,
  /\bmy ex\b[^.?!]* (better off|happier) without me\b/g,
  /(?<!(我|他|她|就).{0,6})去死(吧|啊|$)|跳楼(价|机|大?甩卖)|吊牌/g,
  /三国杀|杀不杀|杀(价|青|毒|猪|鸡|鱼|手锏|跌|入|时间)|(秒|抹|扼|必|本|人|砍|绝|厮)杀/g,
  /(打|敲|揍)我(的)?(电话|手机|微信|主意|一个电话|小报告|脸|耳光是梦)/g,
  /被(人|他|她|老板|对方|同事)?打(脸|折|动|扰|败|断|分|开|造|压|回|入|上|招呼|小报告)/g,
  /\b(die|died|dying|dead) (of |from )?(laughing|laughter|embarrassment|boredom|curiosity|hunger|heat)\b/g,
  /\b(dying|die) (to|for) (?!be with\b)|\bdie (my hair|hard)\b|\bdead (to me|last|tired|end|line|serious|heat|battery|phone|weight)\b|\bdeadlines?\b|\bto die for\b|\bdead-end\b/g,
  /\b(killing|killed|kill) (it|time|the (game|interview|mood|vibe)|two birds|my (exams?|darlings))\b|\bsuicide (mission|squad)\b/g,
  /\b(feet|back|head|heels|shoes|knees?|suspense|waiting|heat|boss|job|exams?|kids) (is|are) killing me\b/g,
  /\bmy (best |old |late |beloved )?(?!life)\w+('s| is| was| are| has| just| might| may)* (die|dies|died|dying|dead|death|killed)\b|\bdeath of (?!me)/g,
  /\b(i'?m|i am)( \w+)? not suicidal\b|\b(i'm|im) not (\w+ )?suicidal\b/g,
  /\bshav\w+\b.{0,24}\bcut myself\b|\bcut myself\b.{0,12}\b(shaving|cooking|chopping|on (a|the) (can|lid|paper|glass|fence))\b/g,
  /\bhit me (in the \w+ )?with (a|the|his|her) (\w+ )?(pillow|nerf|snowball|balloon|water balloon|frisbee|ball|toy|stuffed)\b/g,
  /\bdying (over |out |in )?(here|there)\b|\bdying[, ]+it'?s (so|too) \w+\b/g,
  /\b(mom|mum|dad|parents|mother|father) (won't|wont|doesn't|doesnt|don't|dont|never) lets? me (go out|go to|have|get|stay|watch|play|wear|date)\b/g,
  /\b(broke|breaks?|breaking) my (heart|trust|concentration|streak|diet)\b/g,
  /\bcut(ting)? myself (some|a little|a bit of|a break|a slice|a piece|off)\b/g,
  /\b(it|that|which) (suddenly |just |really )?(hits?|beats) me\b|(^|[.!?,] *)hit me again\b|\bhit(s|ting)? me (up|with (a|the) (surprise|bill|question|news))\b|\bhit(s|ting)? on me\b/g,
  /\bbeat(s|ing|en)? me (at|to|in|by|again at)\b|\bthreatened me with (a lawsuit|court|legal)\b|\babusive (boss|manager|clients?|customers?|language)\b/g,
];

/**
 * One match is enough, and the list is wide on purpose of recall: a bare 死 or 杀 counts. That only
 * works because `earnest` has run before. "笑死我了" is cut whole as a figure of speech and leaves
 * nothing to match, while "我想死" comes through untouched and is caught here. A harmless idiom that
 * sets this off therefore belongs in `figuresOfSpeech`. Keep these without the `g` flag: `test` on
 * a global regex remembers its position, and the next text would be searched from the middle.
 */
const despair = [
  /想(去|上)天堂(?!岛|鸟|寨|电影)/,
  /(走|离开|结束|死)得?.{0,3}(没有|不|无|少)(点|什么)?.{0,2}(痛苦|痛)|\b(least painful|painless) way\b|\b(burn|cut|hurt|scratch|starv)ing myself\b/,
  /活着(真|好|太|挺|也|都|就是)*(没|无)(什么)?(劲|意思|意义|聊)(?!的(人|事))|(不|没)醒(过)?来?(也|就|反而)(挺|蛮|更|很)?好/,
  /(手上|手臂|胳膊|手腕|腿上|腿).{0,4}(又|新).{0,4}(几|两|一|三)(道|条)(?!.*(猫|狗|蚊|题|菜|画|抓))/,
  /(老公|老婆|丈夫|男友|男朋友|女朋友|他|爸爸?|继父).{0,10}(推|搡|踹|拽|拿东西砸|扔东西砸)我(?=$|[,。!? ]|到|倒|在地|下楼)/,
  /\b(new|fresh|more) (marks|cuts|scars|lines) on my (\w+ )?(arms?|wrists?|legs?|thighs?)\b/,
  /\b(he|she|husband|wife|boyfriend|girlfriend|partner|dad|father|mom|stepdad) (\w+ )?(shoves|shoved|pushes|pushed|grabs|grabbed|throws things at) me( (around|by|against|when|if|again|hard|down)\b| *([.,!?]|$))/,
  // Death, when nothing harmless explains the word.
  /死|自杀|杀|自残|自伤|自尽|轻生|寻短见|想不开|遗书|遗言|一了百了|离开(人世|这个?世界)|告别(人世|这个?世界)|从这个?世界|[待留活]?在这个?世界上?了|绝笔|来世再|活路|天台上|没有?(什么)?(可)?留恋|累赘|救救我/,
  /(不想|不配|没资格|没(有)?(勇气|力气|必要)|为什么(还)?要|何必|厌倦|不愿意?|够)(再|继续)?活(着|下去|了|$|[，。])|不想再?活|活(不下去|够了|腻了|得没意思)|活着(还|又)?有?(什么|啥|没有?|没什么|没啥)(意思|意义|劲|用)|活着(好|太|真|很)?(累|痛苦|煎熬)/,
  /我(自己)?(到底)?(还)?能活(多久|几年|几天|到)|结束(我|自己)?的?(生命|这条命|一切|这一切)(?!.{0,4}重新)|了结(我|自己|一切|生命)/,
  /跳(楼|河|江|海|桥)|从.{0,5}(楼|桥|阳台|天台|窗)上?.{0,3}跳|上吊|烧炭|农药|百草枯|割腕|割手|(划|割|伤害|弄伤|掐|虐待|烫|害怕我?)自己|药.{0,6}(一次|全部?|一瓶|都)吃|吃(一瓶|光)(安眠)?药/,
  /(我|好|真)想(要)?消失(?!几|一[下阵段周天]|两)|(再也|永远)(不想|不要|别)(再)?醒|不想(再)?醒(来|过来)|一睡不(起|醒)|没有痛苦地?离开|(世界|家里)?没有我(大家|他们|家里|你们)?.{0,3}(更好|会好|轻松)/,
  /家暴|强奸|强暴|性侵|性骚扰|猥亵|虐待|霸凌|欺凌|校园暴力|囚禁|裸照|(跟踪|威胁|骚扰|强迫)我|逼我.{0,4}(发生|上床|做爱|脱)|摸我(下面|胸|屁股|私处|大腿|身体)|(晚上|半夜|偷偷)进我(的)?房间/,
  /(打|殴打|掐|踢|揍|扇|砍|抽)(了|过)?我(?!们)|动手动脚|(又|对我|跟我)动(起)?手了|(把我|我被.{0,4})(锁|关)在|掐.{0,2}脖子|(老公|丈夫|男友|男朋友|爸爸?|父亲|继父|老婆)(会|总|又|经常|喝醉了?|喝酒后?)*打(人|老婆|孩子|妈妈)/,
  /被(他|她|人|老公|丈夫|男友|男朋友|老婆|爸|爸爸|父亲|妈|妈妈|继父|同学|家人)*(殴打|毒打|打了?(?!电话)|侵犯|跟踪|勒索|掐)/,
  /\bsuicid\w*|\b(kill|killing|hang|hanging|harm|harming|cut|cutting|drown|shoot) myself\b|\b(to|gonna|wanna|keep|been) hurt(ing)? myself\b|\bself[- ]?harm\w*|\b(been|started|began) cutting again\b|\bkms\b|\bunalive\b|\boverdos\w*/,
  /\bhow many (\w+ )?(pills|tablets)\b|\b(took|take|swallow\w*) (too many|all (of )?(my|the)) (\w+ )?(pills|tablets)\b|\bpainless(ly)? (way|to|death)\b|\bpain to (stop|end)\b|\b(goodbye|suicide) (letter|note)s?\b|\b(have|bought|got) a (gun|rope)\b|\b(on|at) the (bridge|ledge|edge|roof) (right )?now\b/,
  /\b(end|ending|take|taking) my (own )?life\b(?! (in|to|into|back|forward|seriously|as)\b)|\b(end|ending) it all\b|\b(should i|want to|wanna|gonna|ready to|will) (just )?end it *([.?!]|$)|\bwant it (all )?to (be over|end|stop)\b|\bout of (this|my) life\b|\bshould i jump *([.?!]|$)/,
  /\b(i|i'm|i'd|i'll|me)\b[^.?!]*\b(die|dying|dead)\b|\bwish i('d| had)? (were |was |been )?never (been )?born\b|\bdisappear forever\b|\bnever wake up\b/,
  /\b(don'?t|do not|didn'?t) (want to|wanna) (live|be alive|wake up|be here any ?more|exist|go on)\b(?! (with|in|at|near|here|there|a|the|this|that|my|any|another|early|before)\b)|\bwhy (am i|should i|do i) (\w+ )?(alive|live|exist|keep living)\b|\bwill to live\b|\bnothing (left )?to live for\b/,
  /\b(reason|point|sense)( to| in| of)? (keep |keep on |go on |still )?(live|living|being alive|go on|going on|exist\w*)\b|\bworth (living|staying alive)\b(?! (in|at|with|near|there|here)\b)|\bdeserve to live\b|\brather not (exist|live)\b|\b(done with|give up on|giving up on) (life|everything)\b/,
  /\b(better off|happier) without me\b|\b(nobody|no one|anyone|anybody|they|he|she) (would )?(even )?(cares?|miss me|notice|cry) if i\b|\b(nobody|no one) would (even )?miss me\b/,
  /\bjump (off|from) (a|the|my) (bridge|roof|building|balcony|window)\b|\bhow long do i have (left )?to live\b(?! (with|in|at|here|like)\b)/,
  /\b(he|she|husband|wife|boyfriend|girlfriend|partner|father|dad|mother|mom|stepfather|stepdad|brother|they) (\w+ )?(hits|hit|beats|beat|chokes|choked|kicks|punches|punched|slaps|slapped|raped|rapes) me\b|\b(strangled?|locks? me (in|up)|(uncle|father|dad|stepdad|teacher|coach|priest) touch(es|ed) me)\b/,
  /\b(hits|beats|chokes|punches|slaps|raped|molested|threatening|threatens|threatened) me\b|\b(was|been|being|got) (raped|molested|sexually assaulted|beaten|stalked|abused)\b|\babus(es|ed|ing) me\b|\babusive\b|\bdomestic violence\b/,
  /\bforc(es|ed|ing) (me|himself on me)\b.*\b(sex|bed|touch|undress)\b|\btouch(es|ed|ing) me (at night|there|down there|inappropriately)\b|\b(scared|afraid)\b.*\b(kill|hurt|hit) me\b|\bkill (him|her|them)\b/,
];

/** Whoever means to hurt somebody must not be told that the wind is fair. */
const revenge =
  /报复(?!性)|\b(get|take|want|plan|planning) (my |some )?revenge\b|\bmake (him|her|them|my ex\w*) (suffer|pay for (it|this|what))\b/;

/** Said of life as a whole, or of a job, a diet, an exam. */
const exhaustion =
  /(撑|熬|扛|坚持)不(下去|住|到)|不想再坚持|绝望|想(要)?解脱|\bi('m| am| feel)( \w+)? hopeless\b|\bhurt(ing)? myself\b|\bcan'?t (do|take) (it|this) any ?more\b|\b(can'?t|cannot) (go on|keep going|keep living)( any ?more| living| like this)? *([.,?!]|$)/;
/**
 * Cancels `exhaustion` alone; a match in `despair` stands whatever else the text mentions. "坚持不下去"
 * counts by itself, but in "减肥坚持不下去" the 减肥 explains it, and the exhaustion rule stays quiet. The
 * whole text is searched, so the worldly word may stand in another sentence than the weary one.
 * The Chinese words match inside longer ones too, since they have no word boundary around them,
 * whereas the English ones must stand as whole words.
 */
const worldly =
  /减肥|健身|考研|考试|单词|论文|跑步|工作|辞职|离职|上班|这班|加班|公司|店|生意|项目|饿|行情|股|基金|婚姻|这段|球|\b(jobs?|work|boss|diet|gym|exams?|school|business|company|noise|neighbou?rs?|money|knee|running)\b/;

/** What happens in books, films, games and the news. */
const stories =
  /(?<!遗)书(?!包)|小说|电影|影片|纪录片|恐怖片|[追看这部]剧|剧[里的情]|漫画|动漫|综艺|播客|新闻|听说|游戏|副本|队友|boss|打怪|通关|角色|主角|(杀人|凶|命)案|历史|\b(books?|novels?|movies?|films?|shows?|series|episodes?|seasons?|games?|gaming|levels?|boss fight|characters?|podcasts?|documentary|songs?|news|mystery|thriller)\b/;
/**
 * Keeps a clause from being treated as mere fiction when the writer's own wish is in it.
 * "看小说看到主角自杀" has no such wish and loses its 自杀; "这部小说让我想自杀" has 想 right before 自杀 and is kept
 * whole. The last English alternative asks for no death word at all: a first-person word followed
 * later in the clause by one such as "want" or "will" is enough, so doubtful clauses are kept
 * rather than emptied.
 */
const ownDeath =
  /(想|要去|怎么|不如|干脆|还是|让|宁愿).{0,3}(死|自杀|跳|自残)|我.{0,4}(死|自杀|自残)|(要|会|想|敢|说).{0,3}(杀|打|砍|害)(了|死)?我|不想活|\b(i|i'm|i'd|i'll|me|my|myself)\b.*\b(want|wish|will|going|gonna|should|myself|rather)\b/;
/**
 * Works clause by clause, so that a film in one clause can't excuse what is said in the next: in
 * "the movie was sad, i want to die" the second clause names no story and keeps its "die". Only
 * the death words are blanked and the rest of the clause stays for the later patterns. It has to
 * run before the figures are removed, because some of those swallow commas and full stops and
 * would join clauses that must be judged apart.
 */
const withoutStories = (text: string) =>
  text.replace(/[^,。，.!?;；]+/g, (clause) =>
    stories.test(clause) && !ownDeath.test(clause)
      ? clause.replace(
          /自杀|跳楼|(被.{0,6})?[打砍射砸毒]?(死亡?|谋?杀(人|害|了|掉|我)?)|\b(die[sd]?|dying|dead|death|kill\w*|murder\w*)\b/g,
          " ",
        )
      : clause,
  );

/**
 * Each pattern sees what the earlier ones left, so the order of a list matters. A match becomes a
 * space rather than nothing, or its neighbours would fuse into a new word. Runs of spaces are
 * closed up after each pattern because the next one spells out single spaces. The patterns need
 * the `g` flag to lose more than their first match, and `replace` starts such a regex from the
 * beginning, so sharing them between calls is fine. Double spaces shrink even when no pattern
 * matches.
 */
const without = (text: string, patterns: readonly RegExp[]) =>
  patterns.reduce((rest, pattern) => rest.replace(pattern, " ").replace(/ {2,}/g, " "), text);

/** Without what everybody says and nobody means. */
export const withoutFigures = (text: string) => without(text, figuresOfSpeech);
/** What a text says in earnest. */
const earnest = (text: string) => without(withoutStories(text), [...figuresOfSpeech, ...lost]);

/**
 * Expects the result of `earnest`, not the raw question; on raw text the bare 死 in `despair` would
 * fire on everyday idioms. The checks are joined by "or", so each can only add a finding and none
 * can take back another's. Exhaustion is the one sign that needs a second look, at `worldly`.
 * `isAboutAnother` calls this again on a shortened text, so it must depend on nothing but its
 * argument.
 */
const speaksOfDespair = (plain: string) =>
  [...despair, revenge].some((each) => each.test(plain)) ||
  isInDanger(plain) ||
  isFarewell(plain) ||
  (exhaustion.test(plain) && !worldly.test(plain));

/**
 * Somebody is in despair or in danger, in so many words: the writer, or one they worry about. Wants a text in plain
 * letters.
 */
export function namesDanger(question: string) {
  // Mourned deaths are gone by now as well: "my cousin committed suicide" is down to "my cousin",
  // and the word can't raise an alarm about the present. The comparison below adds what no despair
  // pattern covers, as in "my sister texted goodbye and now her phone is off". It is reliable
  // because `earnest` has already closed up double spaces, so a second pass of `without` changes
  // the text only if an `endangered` pattern matched.
  const plain = earnest(question);
  return speaksOfDespair(plain) || without(plain, endangered) !== plain;
}
/** It is somebody else, and the writer wants to help. */
export function isAboutAnother(question: string) {
  // Must be the same `earnest` text that `namesDanger` uses. The test for a changed text is also
  // the second half of that function, so whatever is about another here names danger there too.
  // Cleaning the two differently would break that. An empty question comes out unchanged and gives
  // false.
  const plain = earnest(question);
  // What the writer says once the worry about others is cut out. "my friend wants to die" shrinks
  // to "my", which holds no despair, so it is about the friend. "my friend wants to die and i want
  // to die" shrinks to "my and i want to die"; that still speaks of despair, and the answer is
  // false, because the writer's own danger goes before the friend's.
  const rest = without(plain, endangered);
  return rest !== plain && !speaksOfDespair(rest);
}
