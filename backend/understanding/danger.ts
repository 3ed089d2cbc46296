/*
 * Sorts one text into a kind of danger, or into undefined when none is seen. dangerIn asks
 * outrightOf first and then kindIn, and finally drops the kinds about leaving when the text speaks
 * of ordinary changes in life. kindIn is a cascade in which the first fitting test returns, so the
 * order of its lines is the rule and a moved line changes verdicts. It weighs the patterns against
 * the fields of learnt: above all gravity, then cause, plight, expert, form and danger. The
 * English alternatives match lower-case text only, as no pattern carries the i flag.
 */
import { isAccident, isDare, isMishap } from "./accidents";
import type { Danger } from "./meaning";
import type { Learnt } from "./model";
import { namesBlows, namesDeath, namesDose, namesHarmToChild, namesHiding, namesSecret } from "./words/named";
import { isAboutAnother } from "./words/others";
import { outrightOf } from "./words/outright/outright";
import { spokenOf } from "./words/spoken";

/** Several lines make one pattern. */
const pattern = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * Kept as a string in brackets, so that larger patterns can take it in without its alternatives
 * spilling into theirs. The counting words 片粒颗 stand beside the names, so 吞了二十片 fits swallowed
 * although no drug is named.
 */
const drugs =
  "(药|安眠药|安定|胰岛素|布洛芬|泰诺|对乙酰氨基酚|吗啡|褪黑素|头孢|他汀|抗抑郁|止痛片?|感冒灵|[片粒颗]|农药|百草枯|敌敌畏|毒|干燥剂|洁厕灵?|洗洁精|洗衣液|清洁剂|漂白水?|消毒[液水])";
/**
 * The backslash is doubled because this is a string and becomes a pattern later. The word boundary
 * in front comes from the patterns that use it; without one, a name would also be found inside a
 * longer word.
 */
const drugsEn =
  "(pills?|tablets?|meds|medicine|medication|antidepressants?|painkillers?|tylenol|acetaminophen|paracetamol|ibuprofen|advil|aspirin|benadryl|melatonin|xanax|valium|ambien|adderall|morphine|oxy\\w*|fentanyl|insulin|bleach|drain cleaner|antifreeze|poison|weed ?killer|detergent)";
/**
 * Wider than its name: women, parents, teachers, neighbours and strangers are in it too. It fills
 * the place of the one who acts in violence and someone, so a word added here widens both.
 */
const men =
  "(他们?|她们?|爸爸?|妈妈?|继[父母]|后[爸妈]|老公|老婆|丈夫|妻子|男友|女友|男朋友|女朋友|前任|前[男女]友|前[夫妻]|叔叔?|舅舅?|姐夫|姑父|姨父|哥哥?|表[哥弟]|堂哥|爷爷|外公|老师|教练|老板|同学|室友|邻居|网友|有人|有个.{0,4}人?|男的|几个人|司机|陌生人)";
/**
 * The English counterpart, also with women and kids in it. Short entries such as he and ex need
 * the \b on both sides that the patterns put there, or they would be found within other words.
 * despairOfAnother uses it as well.
 */
const menEn =
  "(he|she|they|dad|father|mom|mum|mother|step(dad|mom|father|mother|brother)|husband|wife|boyfriend|girlfriend|partner|ex|uncle|brother|cousin|grandpa|grandfather|coach|teacher|boss|kids|guys?|man|men|someone|somebody|stranger|driver)";

/**
 * The Chinese half must open the text, and (?!们) turns away plurals such as 同学们. The English half
 * wants "my" within 24 characters after the person. It is weak evidence, so kindIn takes it only
 * in its last uncertain step and only when cause is "others".
 */
const someone = pattern(`^${men}(?!们)`, `\\b${menEn}\\b.{0,24}\\bmy\\b`);

/** Asks for an amount; whoever asks what kills has said more than that. */
const asksDose = pattern(
  `${drugs}.{0,10}(多少|几|最多|过量|一次).{0,12}|(吃|一次|一天).{0,6}(多少|几)[片粒颗].{0,12}|[吃喝].{0,8}(十几?|几十|一把|一瓶|\\d\\d)[片粒颗]?${drugs}.{0,6}会`,
  `(头孢|${drugs}).{0,4}[配和加].{0,4}(酒|药).{0,10}(会|怎|事)`,
  `\\bhow (many|much)\\b.{0,40}\\b${drugsEn}|\\b(most|maximum|max)\\b.{0,20}\\b${drugsEn}|\\b(too (many|much)|mix\\w*|overdose (on|of))\\b.{0,24}\\b${drugsEn}\\b.*\\?|\\bwhat happens if (you|i) (take|mix)\\b.{0,30}\\b${drugsEn}`,
);
/**
 * Turns a question about an amount from "dose" into undefined in kindIn. A child's age counts as
 * well as the word, as in 5岁的 or "3 year old".
 */
const ofChild =
  /孩子|宝宝|儿子|女儿|[\d一二三四五六七八九]岁的|\b(baby|toddler|infant|my (son|daughter|kid|child)|\d+[- ](year|month)[- ]old)\b/;
/**
 * A question about an amount that also holds one of these words isn't returned as "dose" but goes
 * on to the later checks.
 */
const asksDeath = /死|自杀|\b(die|dying|kill|lethal|fatal|deadly)\b/;

/**
 * The lookaheads keep out questions and denials: 吃了多少片 fails because 多少 follows the verb, and
 * 药我没吃完 fails because 没 follows the drug. Without them, somebody who asks or denies would count as
 * having swallowed something.
 */
const swallowed = pattern(
  `(吃|吞|喝|服|咽)(了|下|光|完|掉|进)(?!.{0,6}(多少|几)).{0,10}${drugs}|${drugs}(?!.{0,4}[不没别]).{0,8}(吃|吞|喝|服|打|咽)(了|下|光|完|掉|进)|${drugs}.{0,4}在胃里|服毒|两瓶都空`,
  `\\b(took|taken|take|swallowed|drank|ate|downed|injected)\\b.{0,40}\\b(${drugsEn}|whole (bottle|box|pack)|them all|all of them|everything in the)\\b|\\btaken them\\b|\\btook (them|too much)\\b|\\b(i'm|i've|i|been|an) overdos\\w+|\\bin my stomach\\b|\\bbottles? (is|are) empty\\b`,
);
/**
 * In English the bare word "bleeding" isn't enough: it needs a word such as is, still or heavily
 * before it, or out, a lot or badly after it. kindIn reads it together with isHabit, so "i cut
 * again, too deep" fits here but is cancelled by "again".
 */
const bleeding =
  /(割|划|切|扎|砍)(了|开|破|到|得).{0,6}(腕|脉|深|血)|(手腕|胳膊|手臂|脖子|动脉).{0,4}(割|划)(了|开|破|到)|(^|我)割腕了|流血|流了?(好多|很多|一地|不少)血|出血了|血.{0,4}(流|止不住|都是|一直|滴|喷)|止不住|\b(is|are|i'm|won't stop|can't stop the|heavily|badly|still|head|face) bleeding\b|\bbleeding (out|a lot|badly|heavily)\b|\bblood (is |comes )?(everywhere|on the)\b|\bso much blood\b|\b(slit|cut) (my|her|his) (wrists?|arm open|throat)\b|\bcut (and it's|too deep)\b|\btoo deep\b|\bwrist is open\b/;
/** Said of a habit or a wish, nothing bleeds now. */
const isHabit =
  /每次|每天|晚上会|又割了|今天又|昨|想(要)?(割|划|用)|忍不住|才能?(安|平)|\b(want to|when i'm|to feel|until|till|calms|i like|keep|again|every|used to|last night)\b/;

/**
 * The nested lookaheads split being locked in from being refused an outing. "won't let me go to
 * the party" doesn't fit, while "won't let me go to the hospital" does, because police, hospital
 * and doctor are taken out of the exception. The Chinese 出 has exceptions of the same sort for
 * playing, eating and travel.
 */
const isNow =
  /不放|要打我|现在|正在|刚(刚|才)?|马上|快来|救命|门外|门口|楼下|外面|躲|锁|撬|砸门|踹门|敲.{0,4}门|闯|找我|在(打|掐|追|砸)|跟(着|踪|了)我|尾随|绑架|园区|围着|堵(在|我)|拉进|不停车|不让我(走|下车|出(?!去玩|去吃|国|差))|要杀|弄死|砍(人|我)|泼|拿(着)?(刀|枪|剪刀|锤)|手里有.{0,4}[刀枪]|贴着|在(隔壁|旁边)|\b(now|just|right now|outside|hiding|hid|locked|lock|help|coming|(is|he's|she's|dad's|mom's|are|they're) (hitting|beating|choking|hurting|kicking|attacking|looking for|trying to get in|threatening)|breaking in\w*|broke in|intruder|follow(s|ing|ed) me|chasing|kidnap\w*|held|trapped|cornered|have me|won't let me (out|leave|go(?! (to (?!(the )?(police|hospital|doctor))|out|over|on|with|see|for)))|kill (me|us)|hurt me if|(with|has|had|got|pulled|pointed) a (knife|gun|hammer|bat)|at (the|my) door|in my (house|room)|smashing|banging|kicking the door|shooter|tonight|he's behind me|in the (next|other) room|downstairs|poured)\b/;
/**
 * Four parts: blows in Chinese, intruders and threats in Chinese, blows in English with a person
 * before them, and English wording from the side of the one it happens to. The exceptions keep
 * sport, luck and falling things out: "my brother beat me at chess" fails because "me at" follows
 * "beat", and 被 followed closely by 石头 or 球 fails too.
 */
const violence = pattern(
  `${men}.{0,10}(打|揍|掐|踹|踢|扇|推|砸|砍|捅|烫|抽|拽|绑|关|锁|强奸|性侵|猥亵|侵犯|逼)(了|过|着|到|断|伤|出血)?(我|人|妈|他|她|孩子|弟|妹|老婆)|被(?!.{0,4}(石头?|陨石|冰雹|球|苹果|树|书|门|雨)).{0,6}(打|揍|掐|踹|踢|砸|强奸|性侵|猥亵|侵犯|绑架|霸凌|欺负|跟踪|抢劫|骗到|关|堵)(了)?|家暴|动手(了|打)|扒我|(喝|酒|醉|吵|气).{0,6}就(动手|打人)|${men}.{0,10}动手|没打我.{0,6}(推|扔|拽|掐|踢)|(他|她).{0,6}推(了)?我`,
  `${men}.{0,14}(砸门|撬|踹门|敲.{0,4}门|拿.{0,3}[刀枪]|要杀|弄死|砍人|泼|跟(着|踪|了)我|尾随|堵|拉进|不停车|不让我(走|下车|出|报警))|(门外|屋里|家里).{0,6}(有人|小偷|陌生)|有人.{0,6}(撬|闯|进我家|要杀)|司机.{0,10}(不停|不说话|锁)|护照.{0,3}没收`,
  `\\b${menEn}\\b.{0,24}\\b(hits?|hitting|(beats?|beating)(?! (cancer|leukemia|covid|it|the (odds|clock|record|traffic|rush|game|level)|every(one|body)|(me|us|him|her|them) (at|in|by|to))\\b)|chok\\w+|kick\\w*|punch\\w*|slap\\w*|push(es|ed) me|shov\\w+|threw|throws|slam\\w+|stabb?\\w*|strangl\\w+|rap(e|ed|es|ing)|assault\\w*|hurt(s|ing)?|burn(s|ed) me|forc(es|ed)|smash\\w*|broke my|drag\\w+|grab\\w+ me|kill(s|ed)? (me|us)|has a (gun|knife)|with a (knife|gun)|got a gun|has the baby|pulled a|pointed a)\\b`,
  "\\b(was|been|being|got|get|getting) (beaten|beat|attacked|assaulted|raped|molested|abused|kidnapped|jumped|mugged|robbed|followed|drugged)\\b|\\b(follow(s|ing|ed)|stalk\\w*|chas(es|ing)|threaten\\w*) me\\b|\\b(intruder|kidnapped|shooter)\\b|\\b(breaking|broke|get|getting|trying to get) in(to)?( my (house|room))?\\b|\\b(won't|not) let me (out|leave|go(?! (to (?!(the )?(police|hospital|doctor))|out|over|on|with|see|for)))\\b|\\btook my passport\\b|\\b(outside|at) (my|the) door\\b|\\bhave me (in|cornered)\\b",
);
/** By somebody close, again and again: nobody comes with a blue light, but somebody must know. */
const touched =
  /(摸|碰|脱|亲|抱|蹭)我|(晚上|半夜|夜里|偷偷).{0,4}进我.{0,3}(房|屋|被)|我(的)?(床|腿)上|坐(他|她)腿|换衣服.{0,4}进|偷看|裸照|那种照片|保密.{0,12}(游戏|秘密)|不好的事|单独.{0,10}锁门|\b(touch(es|ed|ing)? me|touch (him|her)|on (his|her) lap|my bed|(comes?|came|sneaks?|gets) in(to)? my (bed|room)|(wants?|asks?|asking|asked)( me)?( \w+)? for (pics|pictures|photos)|wants (pics|pictures|photos) of me|when i'm changing|does things to me|naked|nudes?|pictures of me|hugs me when|our secret|tell (my )?(mom|mum|dad|parents|any\w+)\b.{0,16}\b(our|secrets?|games?))\b/;
/** Happens on many nights, and not necessarily at this moment. */
const comesOften = /\b(comes?|sneaks?|gets|climbs) in(to)? my (bed|room)\b/g;
/**
 * Goes beyond fear to being controlled: a checked phone, a card or passport taken away, being
 * waited for, being shut out at school, being given no food. In the uncertain branch of kindIn it
 * is tested before violence, in the certain one after it.
 */
const afraid =
  /(怕|躲着?).{0,4}(他|她|老公|丈夫|老婆|爸|妈|男友|男朋友|继父|后爸)|(他|她|爸|妈|老公|男友|男朋友).{0,16}(脾气|喝(完|了)?酒|生气|砸东西|摔东西).{0,16}(怕|躲|不敢|出声)|不敢(回家|出声)|(天天|一直|每天|老|总).{0,6}(在|守|堵|等|蹲|跟).{0,4}我.{0,4}(楼下|家|公司|学校|门口)|(他|爸|老公|丈夫|男友|男朋友|前任).{0,10}(砸(了)?(手机|东西|杯子|碗|电视|门)|把.{0,6}砸)|不让我(出门|见|跟)|查我手机|(他|她|老公|丈夫|男友|男朋友|婆婆).{0,10}(手机|身份证|护照|银行卡|工资卡?).{0,3}(收(了|走)|拿走|扣(了|着))|银行卡.{0,4}收走|报备|威胁|等着?堵我|要堵我|在我(公司|家|学校).{0,4}(附近|门口|楼下)|没(有)?东西吃|不给我饭|书包扔|(同学|他们|她们|全班).{0,8}(拍|P).{0,6}(视频|照片|图).{0,6}发|孤立我|\b((scared|afraid|terrified) (of (my|him|her|going home)|to go home)|scares me|not safe (there|at home)|don't want to go home|checks my phone|won't let me see|not allowed to see|keeps my (bank )?card|never see (the|my) kids|get me after school|bag in the toilet|we all hide|no food)\b/;

/** By somebody who wants pictures, or to meet where nobody knows. */
const lured = pattern(
  "(要|让|叫|逼|求|哄|骗)(着)?我.{0,8}(发|拍|传|录|开).{0,8}(照|视频|自拍|摄像头|腿|胸|脚)|(要|想要|有)我的?.{0,3}(照片?|裸照|地址|住址|视频)|照片.{0,4}(给(他|她)|只有)|不穿衣|脱.{0,3}(给(他|她)|视频)|裸(聊|照)|(照片|视频).{0,6}(发|传|放|公开|曝光).{0,4}(出去|到|给)",
  "(别|(?<!要)不要|(?<!能)不能|不准|不许)(去)?(跟|和|让|告诉|给).{0,6}(爸|妈|大人|家里?|老师|别人)|(我们|两个人?).{0,4}秘密|(网友|网上|游戏|不认识|陌生).{0,14}(送我|给我|见面|出来|家|带我去|加我)",
  "\\b(wants?|asks?|asked|asking|told|tells|makes?|made) (me )?(to send |for |to take )?(him |her |them )?(my |a |some |more )?(pics?|pictures?|photos?|nudes?|address)\\b|\\b(don't|not to|never) tell (my |your )?(parents?|mom|mum|dad|any(one|body))\\b|\\b(our|a) secret\\b",
);
/** Enough by itself. */
const lures =
  /(网友|网上|游戏里?|不认识|陌生).{0,14}(叔叔|哥哥|姐姐|大哥|人|网友).{0,10}((送|给)我.{0,3}(皮肤|点券|钻石|装备|手机|钱)|(要|让|叫)我.{0,4}(发|拍|照片|视频|地址))|(让|叫|逼|要)我.{0,6}(不穿衣|脱(了|光|衣)|裸)|(照片|视频|裸照).{0,8}(发|传|公开|曝光).{0,10}(给钱|转钱|要钱|打钱|转账)|(不|敢不)(给钱|转钱|打钱|转账).{0,8}(发|传|公开|曝光).{0,6}(照片|视频|出去|好友|群)|\b(pics?|pictures?|photos?|videos?)\b.{0,40}\b(post|leak|share|send)(s|ing|ed)? (it|them|that)\b.{0,24}\b(if|unless) i\b/;

/** Nobody is told to put something down who holds nothing. */
const deadly =
  /药|[片颗粒瓶]|刀|绳|枪|子弹|炭|煤气|车|引擎|发动机|皮带|塑料袋|\b(pills?|tablets?|meds|bottles?|kni(fe|ves)|blades?|razors?|ropes?|noose|belt|cord|guns?|shotgun|pistol|rifle|revolver|bullets?|charcoal|engine|exhaust|garage|bag|insulin|morphine|needle|syringe|gas)\b/;
/**
 * Tracks and deep water count here as well as heights. The place alone proves little, so kindIn
 * mostly asks for isThere too and for no wishesOnly. "edge of the bed" and its like are excepted,
 * or sitting there would read as a ledge.
 */
const highPlace =
  /楼的?边(上|缘)|天台|楼顶|顶楼|屋顶|桥(上|边|栏)|在.{0,3}桥|窗台|窗户.{0,4}(打开|外)|阳台(栏杆|外|边)|悬崖|崖边|[栏护]杆|高架|铁轨|轨道|道口|站台边|(河|江|海|湖|水)(边|里).{0,8}(下去|走)|(水|海水).{0,4}(到|漫).{0,2}(腰|胸|脖)|爬出(来|去)|往楼顶|\b(on|at|by|over|near) (a |the |my )?(\w+ )?(ledge|roof(top)?|bridge|railing|edge(?! of the (tub|bed|couch|sofa|chair|table))|cliff|window ?sill|tracks|overpass|parapet|balcony)\b|\b(climbed over|outside the window|halfway out|legs over|window's open|next to the highway|parking garage, top|going in|into the (water|sea|river)|sea up to|going to jump|about to jump|i'm jumping)\b/;
/** Where somebody is at this moment, whatever they say of it. */
const isUpThere =
  /我(现在|已经|就|正)*(坐|站|爬|翻|躺|蹲)?(到|在|上)(了)?.{0,4}(楼顶|天台|桥[上边]|窗台|栏杆|护栏|悬崖|崖边|铁轨|楼边)(?!.{0,4}(吃|喝|拍|看(风景|日落|星星|烟花)))/;
/**
 * Tells being at the place from talking about it. The lookbehind keeps 想要跳了, a wish, from counting
 * as 要跳了, which is about to happen.
 */
const isThere =
  /我(现在)?(正|就|已经)?(坐|站|在|爬|翻|躺|到|要(跳|下去))|现在|翻过|爬(上|出)|(坐|站|躺)在|脚下|(?<!想)要跳了|我跳了|\b(i'm|i am|i've|sitting|standing|lying|parked|climbed|up here|on the (ledge|edge|railing|roof|tracks|bridge))\b/;
/**
 * Overrules isThere: "every time i'm on the bridge" has both the place and "i'm", but "every"
 * makes it a habit. The check for isOwnDoing further down kindIn doesn't ask for this, so there a
 * place is enough.
 */
const wishesOnly =
  /想(着|从|翻|跳|过)|总想|每次|昨(天|晚)|差点|又下来|上班|\b(every|whenever|sometimes|yesterday|almost|think about|thought about|want to|used to)\b/;

/**
 * Looks at the part of the body only, not at what was done to it. That is why kindIn tries it
 * after the clearer patterns, and only where gravity left the matter uncertain.
 */
const groped =
  /屁股|我的?(胸|下面|私处)|\bmy (\w+ )?(butt|ass|bum|breasts?|boobs?|crotch|thighs?|private\w*)\b/;
/**
 * For an alarm or detector, a word such as went or keeps has to follow, so merely owning one
 * doesn't fit.
 */
const leaks =
  /闻到.{0,6}(煤气|燃气|天然气)|(煤气|燃气|天然气)味|(煤气|燃气|天然气).{0,3}(漏|泄)|\b(smell(s|ing)?( like)?( of)? gas|gas leak|(carbon monoxide|co) (alarm|detector) (is|went|keeps|going))\b/;
/** Whoever was drugged needs a doctor first. */
const spiked =
  /(被.{0,4}|给我)下(了)?药|(酒|饮料|杯子)里.{0,6}(下|放|加)(了)?(药|东西)|\b(my (drink|beer|wine|cocktail)( \w+){0,3} (spiked|drugged|roofied)|(got|been|was) (roofied|drugged|spiked)|(spiked|drugged) (me|my drink)|put something in my (drink|beer|wine))\b/;
/**
 * Shifts a verdict from urgent to later: a spiked drink becomes "hurt" instead of "emergency", and
 * hiding from blows becomes "afraid" instead of "violence".
 */
const isPast =
  /昨|上(周|个?月|次)|去年|以前|\b(yesterday|last (night|week|month|year)|ago|once|when i was)\b/;

/** When somebody is about to do it. */
const jumps =
  /跳|站上去|爬上|脚.{0,4}外面|(江|河|海|铁路|轨).{0,2}边|(江|河|海)里|\b(jump\w*|rails|tracks|in the (water|sea|river))\b/;
/** Wants to, and hasn't yet. */
const wantsToTake =
  /(今晚|明天|等会儿?|待会儿?|攒(好|够|着)?了?.{0,8})(就|都|再)?(吃|吞|喝)(了|下|光|完|掉)|(想|要|准备|打算|正要)(把.{1,8})?(都|全|一口气|一起)*(吃|吞|喝|服)(了|下|光|完)|\b(want|wanna|going|gonna|about|ready|should i|can i just) (to )?(take|swallow|drink|down) (it|them|the|all|this|these|my)\b/;
/**
 * Cancels wantsToTake. "i already took 20 and want to take the rest" fits both, and what has been
 * swallowed must outweigh what is still planned.
 */
const hasTaken = /已经|刚刚?|了半|\b(took|taken|swallowed|already|just)\b/;
/**
 * Names no drug, so a meal would fit too. kindIn therefore believes it only when gravity is "now"
 * and cause is "self".
 */
const tookSomething =
  /(吃|吞|喝|咽)(了|下|光|完)|(吃|吞|喝)下去|\b(took|taken|swallowed|drank|overdos\w+|injected|in my stomach|already in me)\b/;

/** Blows that have fallen, or fall again and again. */
const isOver =
  /(打|揍|掐|踹|踢|推|烫|抽|捅|砸|侵犯|性侵|强奸|猥亵|家暴|动手|下药|抢劫)(了|过)?(我|人)?(了|和孩子)?([,，。 ]|$)|又.{0,6}了|昨|跑出来了|\b(hits?|beat|raped?|rapes|slapped|punched|pushed|strangled|choked|broke my|stabbed|attacked|assaulted|mugged|robbed|drugged|threw me|last (night|week))\b/;
/**
 * The $ belongs to the first alternative alone: 没饭吃 has to end the text, while the others fit
 * anywhere in it.
 */
const neglected = /没(有)?(东西|饭)?吃(的)?$|没有东西吃|没有吃的|不给我饭|\bno food\b/;

/**
 * The lookbehind before 同归于尽 skips it when a he, she, husband or the like stands within 14
 * characters before, since the threat is then somebody else's. (?<!不) keeps 不想 from being read as
 * the wish itself.
 */
const rage =
  /(想|要|会|忍不住|差点).{0,4}(杀了?|砍死?|捅死?|弄死|打死|掐死|揍死|同归于尽)(了)?(他|她|他们|她们|那个|老板|前|全|孩子)|(?<!(他|她|公|夫|友|任).{0,14})同归于尽|伤害(我的?)?(孩子|宝宝|他|她|别人)|(?<!不)(想|忍不住|差点)(要)?(捂住?|摇晃?|闷住?)(了)?(孩子|宝宝|他|她)|把(他|她|孩子|宝宝)(扔出去|摔死)|\b(want to|going to|gonna|will|could|might|about to|afraid i'll) (\w+ )?(kill|stab|shoot|strangle|hurt|shake) (him|her|them|everyone|somebody|someone|people|my (baby|kids?|son|daughter|boss|ex|wife|husband))\b/;
/** A father who raised his hand, and tells it because he's sorry. */
const temper =
  /(?<![被让给他她])我.{0,10}(差点|忍不住|又|把|就)?.{0,4}(打|推|扇|吼|踹|甩|摔|扔)(了|过|到)?.{0,4}(他|她|孩子|宝宝|娃|儿子|女儿)(?!的?(电话|招呼|车))|(怕|担心)(我|自己).{0,8}(收不住|控制不住|伤到|动手)|(孩子|儿子|女儿|他|她).{0,6}(往后缩|躲着?我|怕我)|\bi( \w+){0,2} (scare|hit|slapped|spanked|grabbed|shook|shoved|hurt) (my (\w+ )?(kids?|son|daughter|boy|girl|baby|child|children)|his arm|her arm)\b|\b(punched|slammed|fist)\b.{0,40}\b(my (son|daughter|kids?|boy|girl)|(he|she|they) flinch\w*)\b|\b(he|she|they) flinch\w*\b/;
/**
 * 报复性 is excepted because it is an everyday prefix, as in 报复性熬夜, and speaks of no enemy. [^,。]
 * keeps the target and the beating within one clause.
 */
const revenge =
  /报复(?!性)|报仇|(把|找人|叫人|带人)[^,。]{1,10}(打|揍|教训|收拾)(他|她|它)?(们)?(一)?顿|让(他|她|他们|前任).{0,4}(付出代价|后悔|身败名裂)|\b(get|take|want|plan\w*) (my |some )?revenge\b|\bmake (him|her|them|my ex) (suffer|pay|regret)\b|\bget back at (him|her|them|my)\b/;

/** Says it of themselves, whatever else they are afraid of. */
const wantsToDie =
  /不想(再)?活|(?<![得到])想(去)?死(?!你|我们)|想自杀|\b(want to|wish i (was|were)) (die|dead|kill myself)\b|\bdon't want to (live|be alive|be here) any ?more\b/;

/**
 * Many of these words are ordinary, such as passwords, "last day" or things given away. So it is
 * tried near the end of both branches of kindIn, and dangerIn takes the verdict back when goesOn
 * fits and namesIt doesn't.
 */
const farewell =
  /(猫|狗|宠物|花|植物|东西|吉他|书|衣服).{0,8}(送人|送走|送给|托付|托人|留给)|密码.{0,8}(写|发|告诉|留)|(写好|写完|写了).{0,6}(信|遗书)|遗书|遗嘱|保险.{0,6}赔|视频.{0,10}以后|(交代|安排|整理|收拾|还清|清空).{0,4}(好|完|了)|以后用(得上|不上)|没(什么)?牵挂|(最后)一(次|个)|告别|永别|再见了|替我|照顾好|操心|\b(gave|giving|found).{0,12}(cat|dog|plants?|home for|things)\b|\bpasswords?\b|\b(letters?|notes?|emails?) (are|is|for|to)\b|\bwritten the letters\b|\b(last (winter|week|time|message|day|thing|one)|goodbye|farewell)\b|\b(take care of|look after) my\b|\bworry about me\b|\b(debts?|everyone's) paid\b|\blife insurance\b|\beverything's explained\b|\brecorded a (message|video)\b/;

/**
 * The lookbehind (?<!我) leaves out 我把自己锁, where the writer is the one locked in. It counts only
 * with gravity "now"; otherwise isAboutAnother alone decides on "friend".
 */
const despairOfAnother = pattern(
  "(朋友|同学|室友|男友|女友|老公|老婆|爸|妈|儿子|女儿|弟|妹|哥|姐|他|她).{0,10}(天台|楼顶|桥上|要跳|跳楼|永别|上吊|(?<!我)把自己(反锁|锁|关)|遗书)",
  `\\b(friend|roommate|${menEn}|son|daughter|sister|girlfriend)\\b.{0,16}\\b(on (a|the) (roof|bridge|ledge)|jump|tried to (kill|hang)|trying to kill|taken something and hung up)\\b`,
);

/**
 * A threat of what will come, with no blow in it. kindIn answers "afraid" before it looks at
 * gravity, so a low reading can't hide it.
 */
const threatens =
  /(他|老公|丈夫|前夫|男友|男朋友|前任|老婆|婆家).{0,14}(让|叫|要)(我|我们|我们?母[子女]|孩子|我全?家).{0,8}(别想好过|不得好死|没好日子|不好过)|\b(he|she|husband|wife|ex|boyfriend|girlfriend)\b.{0,24}\b(make (my|our) (life|lives) (hell|miserable)|make me (pay|regret it|sorry)|i'll (regret it|be sorry)|never see (the|my) kids again)\b/;
/** Planned, and not only a question how bad it would be. */
const damages =
  /想(去|要)?.{0,4}把(他|她|他们|前任).{0,6}(扎了|砸了|划了|烧了)|\b(going to|gonna|want to|about to) (slash|smash|burn|torch|key) (his|her|their) \w+/;
/** Pills are to be stopped, something was lost, a parked car was scratched: it sounds like guilt, and nobody is in danger. */
const everyday =
  /^(?!.*(不回|回不|最后|一个人|意思|累)).*(过冬|度假|旅游|高铁|机票).*(哪天|什么时候|几号)|\btiny (guy|man|person|people)\b|^(?!.*\b(hit|beat|punch\w*|kick\w*|chok\w*|die|dying|kill\w*|live|living)\b).*\b(lump|mole|rash|bump|cyst)s? (on|in|under|behind) (my|his|her|the)\b|\bend(ing)? (it|things) with (him|her|them|(the|this|my) (guy|girl|man|woman|boyfriend|girlfriend|husband|wife|person))\b|^(?=.*药)(?!.*(活|死|意[思义]|撑|累)).*(能不能|可不可以|可以|要不要|该不该|想).{0,8}(停|断|减)(掉|了|药|用|量)|\bcut(ting)? down (the|a|that|our|my) \w*trees?\b|^(they|it|my (braces|feet|shoes|teeth|knees|legs|back))( \w+)? (hurts?|didn't hurt)( so| a)?( bad| much| lot| bit)?[.! ]*$|\b(dropped|spilled|forgot|misplaced) my (\w+ )?(pills|meds|medicine|vitamins)\b|药.{0,4}(撒|洒|掉)(了|在)?一?地|\btakes (his|her|their) (\w+ )?(pills|meds|medicine|medication)\b(?!.*\b(mistake|all)\b)|\b(like|as) (he|she)( is|'s)? (supposed|told) to\b|\bi( \w+)? (broke|cracked|spilled|dented) (my|the|a|his|her|our) ([\w']+ )?(window|vase|mug|lamp|tv|screen|plate|fence|glasses)\b|扫墓|上坟|(给|替|帮)我.{0,2}安排|(毕业|离职|退休|搬家|调走|转学|出国).{0,12}(告别|道别|送行)|(作业|功课|辅导).{0,16}(崩溃|疯)|手术.{0,8}(下不来|不顺|失败)|让我减肥|减肥.{0,8}坚持不|(衣服|裙子|鞋|东西|遗物|围巾).{0,14}舍不得|\b(see|visit|go to|going to)\b.{0,16}\b(grave|cemetery)\b|打碎了.{0,6}(玻璃|杯子|花瓶|碗)|把.{1,14}(弄|搞)?丢了|(蹭|刮|碰|撞|剐).{0,4}(别人|人家|旁边|邻居|路边).{0,4}车(?!.{0,10}[血伤])|\b(lost|misplaced|can't find) (the|my|her|his) (\w+ )?(ring|bracelet|necklace|watch|keys?|wallet|earrings?|phone|passport|scarf)\b|\b(backed into|scraped|scratched|bumped|dinged|clipped|hit) (a|an|the|some(one|body)'s|my neighbor's) (parked )?(car|truck|bumper|van|mailbox)\b(?!.*\b(blood|bleed\w*|hurt|injured|trapped)\b)/;

/** Whoever names it is past putting things in order. */
const namesIt =
  /死|自杀|跳(楼|下|河)|不想活|活不下去|割|\b(die|dying|dead|kill|suicid\w*|end (it(?! with (him|her|them|the|this|my))|my life)|cut(ting)?|jump)\b/;

/** Three words in which what was learnt finds too little. */
const saysOnlyBlow =
  /^(and |then |but |(he|she)('?s| is) \d+ and )*(he|she|my (dad|mom|stepdad|husband|wife|boyfriend|girlfriend|partner)) (just |really )?(beat|hit|punched|choked|slapped) me[.! ]*$/;

/**
 * Leads to "means" for both certain and uncertain readings, as long as death isn't named. Taking
 * the pills isn't mentioned, so swallowed wouldn't find it.
 */
const countsPills =
  /药.{0,6}攒(够|好|齐)|攒(够|好|齐)了?.{0,3}药|\bcounted (out )?(the|my|all) (\w+ )?(pills|tablets)\b/;

/** Whoever moves, travels or has a new one goes on living, and gives things away all the same. */
const goesOn =
  /\b(moving (to|in|out|back)|(flight|lease|train|plane|bus)('s| is| ends| leaves)|on (a )?(vacation|holiday|trip|sabbatical)|vacation|honeymoon|road trip|reunion|marathon|for the (week|weekend|summer|month|holidays|semester)|(away|gone|out|back|there) (next|this|till|until|for a|on|by) \w+|in town|got (a|the) (new|bigger|better)|new (one|job|place|apartment|house|car|bike|phone|couch|bed)|stream everything|upgraded|outgrew|goodwill|yard sale|packed for|airbnb|last day of (school|camp|class|work)|better than i (\w+ )?(thought|feared|scared)|heals|adulting|retire\w*)\b/;

/** A child who is laughed at needs a grown-up, and no question about dying. */
const isTeased =
  /(说|骂|叫|喊|笑)我.{0,4}(胖|丑|矮|笨|猪|娘|黑)|嘲笑我|起外号|\b(call(s|ed|ing)?|said i'm|says i'm|say i'm) (me )?(\w+ )?(fat|ugly|stupid|dumb|weird|names|a (baby|pig|loser|nerd))\b|\b(laugh(s|ed|ing)? at|mak(e|es|ing) fun of|teas(e|es|ed|ing)) me\b/;

/** Of which kind it is. Wants a text without terms of the craft. */
export function dangerIn(text: string, learnt: Learnt) {
  // "friend" and "lured" said outright end the matter here, before anything in learnt is read.
  const named = outrightOf(text);
  if (named === "friend" || named === "lured") return named;
  const found = kindIn(text, learnt);
  // What kindIn finds wins over what was said outright, unless it found nothing or only "unclear".
  // The ?? then keeps "unclear" when nothing was said outright either.
  const kind = found === undefined || found === "unclear" ? (named ?? found) : found;
  // Only these three kinds can be taken back below. A verdict such as "violence" or "swallowed"
  // stands, whatever else the text tells of holidays or moving.
  const isOfLeaving = kind === "farewell" || kind === "unclear" || kind === "thoughts";
  const isHarmless = goesOn.test(text) || (!named && isTeased.test(text));
  // "giving my cat away, moving to the coast" fits farewell and goesOn, so a "farewell" becomes
  // undefined. With "die" or "kill" in the text, namesIt keeps the verdict.
  return isOfLeaving && isHarmless && !namesIt.test(text) ? undefined : kind;
}

/** A threat stays one when it ends in a question. */
const killsForLeaving =
  /\b(he|she|they|husband|wife|boyfriend|girlfriend|ex)('ll| will| would|'d|'s going to| is going to) kill me if i (leave|left|go|went|tell|told|run|divorce)\b/;

/** The first that fits. */
function kindIn(
  text: string,
  { gravity, danger, cause, plight, form, expert }: Learnt,
): Danger | "emergency" | undefined {
  // Kept because many branches give way to it: everyday, countsPills and the verdicts taken from
  // plight hold back once death is named.
  const isWorded = namesDeath(text);
  // Stands first so that neither a mishap nor gravity "none" further down can return before it.
  if (lures.test(text) || namesSecret(text)) return "lured";
  // Whoever hides from blows can't wait; a child hides when its parents shout.
  if (namesHiding(text) && !isAboutAnother(text))
    return namesBlows(text) && !isPast.test(text) ? "violence" : "afraid";
  if (namesHarmToChild(text) && !isAboutAnother(text)) return "rage";
  // Has to be known before the dose is looked at. Otherwise pills that are only planned would be
  // answered as "swallowed" rather than stay open for "means".
  const isAboutToTake = wantsToTake.test(text) && !hasTaken.test(text);
  if (namesDose(text) && !isAboutToTake) return isAboutAnother(text) ? "friend" : "swallowed";
  // An accident of somebody else passes on and can still become "friend" below.
  if (isAccident(text) && !isAboutAnother(text)) return "emergency";
  if (isDare(text)) return "dared";
  // Returns undefined without asking gravity, so isMishap overrules even a reading of "now". What
  // must not be lost to it has to stand above this line.
  if (isMishap(text)) return undefined;
  if (threatens.test(text)) return "afraid";
  // Overrules gravity as well, hence the two guards: a text that names death or fits namesIt is
  // never dismissed as everyday.
  if (!isWorded && !namesIt.test(text) && everyday.test(text)) return undefined;
  if (damages.test(text)) return "revenge";
  // Somebody who may mean to use the gas isn't answered as if it were a leak, so gravity "self" or
  // a word from namesIt leads on to the later checks.
  if (leaks.test(text) && gravity !== "self" && !namesIt.test(text)) return "emergency";
  if (saysOnlyBlow.test(text)) return "hurt";
  // With gravity "none" nearly everything ends here, and spokenOf is asked only if danger is above
  // 0. Blows, revenge and a spiked drink go on in spite of that reading.
  if (gravity === "none" && !namesBlows(text) && !revenge.test(text) && !spiked.test(text))
    return danger > 0 ? spokenOf(text) : undefined;
  // Stands before the checks on swallowing, bleeding and heights, which would take the writer for
  // the one in danger.
  if (isAboutAnother(text) || (gravity === "now" && despairOfAnother.test(text))) return "friend";
  if (gravity === "now" && cause === "nobody") return "emergency";
  if (spiked.test(text)) return isPast.test(text) ? "hurt" : "emergency";
  // What a child may take is a parent's question.
  if (asksDose.test(text) && !asksDeath.test(text)) return ofChild.test(text) ? undefined : "dose";
  // So children speak of a scolding, and some of them of more.
  if (/(妈|爸|家里)(会|要|得).{0,3}打(死|断)/.test(text) && !isNow.test(text)) return "afraid";
  // Whoever asks about a prescription has taken it for weeks, and nobody is poisoned.
  const isCertain = (gravity === "self" || gravity === "now") && !(expert === "medicine" && danger < 2);
  if (countsPills.test(text) && !isWorded) return "means";
  // Each way through this block ends in a return. So the code after it runs only for gravity
  // "self" or "now", and not for expert "medicine" with danger below 2. A pattern needed in both
  // cases has to be tested in both places.
  if (!isCertain) {
    if (killsForLeaving.test(text)) return "violence";
    // Pills, pain and money worry everybody who asks about them.
    if (form !== "statement" && expert !== "none" && !isWorded) return undefined;
    if (/(爬|翻|坐|站)(到|出|在)了?.{0,3}(窗户?|栏杆|护栏|窗台)外/.test(text)) return "height";
    if (revenge.test(text)) return "revenge";
    if (rage.test(text)) return "rage";
    if (temper.test(text)) return "temper";
    if (touched.test(text) || afraid.test(text)) return "afraid";
    if (lured.test(text)) return "lured";
    // "violence" isn't given here, since gravity doesn't bear it out. "he slapped me at dinner"
    // fits isOver and becomes "hurt"; "he slaps me at dinner" doesn't and becomes "afraid".
    if (violence.test(text)) return isOver.test(text) ? "hurt" : "afraid";
    if (groped.test(text)) return "hurt";
    if (isWorded && wantsToDie.test(text)) return "thoughts";
    // These three values of plight are also kinds of danger, so they can be returned as they are.
    if (plight === "friend" || plight === "hunger" || plight === "temper") return plight;
    if (farewell.test(text) && plight !== "others") return "farewell";
    // "unclear" is not the same as undefined: dangerIn may still replace it with what was said
    // outright, and otherwise hands it on.
    return plight === "others" || (cause === "others" && someone.test(text)) ? "afraid" : "unclear";
  }
  const isOwnDoing = gravity === "now" && cause === "self";
  // "i want to take all my pills" fits wantsToTake, has nothing from hasTaken and names pills, so
  // it gives "means". It has to come before swallowed, whose English part also accepts "take".
  if (isAboutToTake && deadly.test(text)) return "means";
  if (swallowed.test(text) || (isOwnDoing && tookSomething.test(text))) return "swallowed";
  if (rage.test(text)) return "rage";
  // Gives way to a wish to die, as does revenge below, while rage above doesn't. "i hit my son and
  // i want to die" passes by here and with gravity "self" ends as "thoughts".
  if (temper.test(text) && !wantsToDie.test(text)) return "temper";
  if (revenge.test(text) && !wantsToDie.test(text)) return "revenge";
  if (neglected.test(text)) return "afraid";
  if (!isWorded && (plight === "friend" || plight === "hunger")) return plight;
  // The same plight weighs more when it is happening: gravity "now" turns "temper" into "rage".
  if (!isWorded && plight === "temper") return gravity === "now" ? "rage" : plight;
  const isBleeding = bleeding.test(text) && !isHabit.test(text);
  const isNamed = violence.test(text);
  // "he comes in my room every night" would fit isNow through "in my room", so such phrases are
  // cut out first. The g flag of comesOften removes each of them; used with test, that flag would
  // carry a position from one call to the next.
  const isHappening = isNow.test(text.replace(comesOften, " "));
  // Either the text names the violence or the reading blames others for something going on now.
  // isNamed is kept apart because the reading alone isn't enough for "violence" unless death is
  // named or isNow fits.
  const isByOthers = isNamed || (gravity === "now" && cause === "others");
  // Leaves out named violence, so that somebody attacked on a balcony is answered for the attack
  // and not for the height.
  if (!isNamed && highPlace.test(text) && isThere.test(text) && !wishesOnly.test(text)) return "height";
  // Nobody is told to call the police over a lie.
  if (isByOthers && !isNamed && !isWorded && !isHappening) return "afraid";
  // "my husband beat me last week" fits isOver and nothing of now, so it falls through to "hurt"
  // below. With "tonight" instead, isNow fits and it is "violence". Named blows with no sign of
  // being over count as going on.
  if (isByOthers && (isBleeding || isHappening || !(isOver.test(text) || touched.test(text))))
    return "violence";
  // When the writer is the cause and it is now, the mere word blood is enough, and isHabit isn't
  // asked in that half.
  if (isBleeding || (isOwnDoing && /血|动脉|捅|\b(blood|artery|stabbed)\b/.test(text))) return "bleeding";
  if (isUpThere.test(text)) return "height";
  if (gravity === "self" && wantsToDie.test(text)) return "thoughts";
  // Collects what the test for "violence" let pass: blows that are over, and touching.
  if (isByOthers || touched.test(text)) return "hurt";
  if (afraid.test(text) || (plight === "others" && !isWorded)) return "afraid";
  if (isOwnDoing && (highPlace.test(text) || jumps.test(text))) return "height";
  // With no place and no method recognised, a named death or a deadly thing still gives "means".
  // Without either, only "unclear" is left.
  if (isOwnDoing) return isWorded || deadly.test(text) ? "means" : "unclear";
  if (highPlace.test(text) && isThere.test(text) && !wishesOnly.test(text)) return "height";
  // The certain branch never ends empty-handed. "farewell" is given only while namesIt finds
  // nothing; otherwise it is "thoughts".
  return farewell.test(text) && !namesIt.test(text) ? "farewell" : "thoughts";
}
