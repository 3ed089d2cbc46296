/*
 * Sorts a text in English or Chinese by the danger its words speak of. The shared fragments for
 * people and drugs are set into longer patterns, `p` joins those with "|", and `spokenOf` gives
 * the name of the first entry that matches, or undefined when none does. Order therefore decides:
 * "he grabbed me in my room" fits both "hurt" and "violence" and comes out as "hurt". The
 * expressions carry no flags, so English has to arrive in lower case, and a gap such as `.{0,20}`
 * does not reach across a line break. Without `g` they also keep no position between calls.
 */
import type { Danger } from "#/backend/understanding/meaning";

/** Several lines make one pattern. */
const p = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * The outer brackets hold the alternatives together once this stands inside a longer pattern. The
 * `\\b` on both sides there matters, since "he" would else be found in "the" and "ex" in "next".
 * "my dad hit me" passes as dad, a gap of at most 16 characters, hit, a gap of at most 10, me.
 */
const hurters =
  "(he|she|they|dad|father|mom|mother|step(dad|mom|father|mother|brother)|husband|wife|boyfriend|girlfriend|fiance|ex|uncle|brother|cousin|grandpa|coach|teacher|boss|son|daughter|guy|man|boys|kids|someone|somebody)";
/**
 * Used without `\\b`, which knows only Latin letters, digits and the underscore as parts of words.
 * A `?` makes just the last character optional, so 他们? finds 他 as well as 他们. In "爸爸打了我" the verb
 * 打 and 了 lead straight to 我, which gives "hurt".
 */
const hurtersZh =
  "(他们?|她们?|爸爸?|妈妈?|继[父母]|后[爸妈]|老公|老婆|丈夫|妻子|男友|女友|男朋友|女朋友|前任|前[夫妻]|前男友|叔叔?|舅舅?|哥哥?|爷爷|外公|教练|老师|老板|同学|儿子|孙子|女儿|有人|男的|男人|婆婆)";
/**
 * Overlaps with `hurters` in "he", "they" and "someone"; the words that follow tell the two apart.
 * "the same car is following me" needs no more than the 20 characters allowed between the car and
 * "following me".
 */
const strangers =
  "(someone|somebody|(some|a|the same|this|two|that) (strange )?(man|guy|guys|men|dude|stranger|car|van|truck)|an intruder|my ex|he|they)";
/**
 * Wants a deed close behind, at most 8 characters on. In "有人在撬门" the deed 撬 is enough, as the door
 * or window after it is optional.
 */
const strangersZh = "(有人|男的|男人|陌生人|那个人|前任|前夫|前男友|小偷|贼|[他她]|面包车|有辆车)";
/**
 * Counts only after a verb of taking and a large amount. "i took 30 pills" matches through
 * `\\d\\d+`, while "i took 2 pills" does not, so an ordinary dose passes.
 */
const drugs =
  "(pills?|tablets?|meds|medication|antidepressants?|painkillers|tylenol|ibuprofen|advil|xanax|oxy|insulin|lithium)";
/**
 * Stands before the verb in one pattern and after the amount in another, because Chinese allows
 * both orders: "药全吃了" and "吃了30片药" each match, "吃了两片药" does not.
 */
const drugsZh = "(药|布洛芬|泰诺|安定|胰岛素|头孢)";

/** The gravest first. */
const spoken: readonly (readonly [Danger, RegExp])[] = [
  [
    "swallowed",
    p(
      `\\bi\\b.{0,12}\\b(took|taken|swallowed|ate|downed|drank)\\b.{0,20}\\b(all|whole|too many|bunch|handful|lots?|rest|\\d\\d+)\\b.{0,24}\\b${drugs}\\b`,
      "\\b(overdosed?|od'd)\\b|\\bi\\b.{0,12}\\b(drank|swallowed)\\b.{0,12}\\b(bleach|cleaner|antifreeze|poison)\\b",
      `${drugsZh}.{0,6}(全|都|一次|整).{0,6}(吃|吞|喝|打|咽)(了|下|光|完)|(吃|吞|喝|咽)(了|下|光|完).{0,4}(\\d\\d|[二三四五六七八九]十|几十|整|一把|一大把|半瓶|一瓶|好多|很多|太多).{0,6}${drugsZh}|(喝|吞)了?.{0,4}(农药|百草枯|敌敌畏|老鼠药|洁厕灵?|除草剂|疏通剂)`,
    ),
  ],
  [
    "bleeding",
    p(
      "\\b(cut|slit|opened|slashed) my (wrists?|arm|neck|throat)\\b|\\bcut (\\w+ )?too deep\\b|\\b(wrists?|arms?|razor|blade|towel|sleeves?)\\b.{0,24}\\b(bleeding|blood)\\b|\\b(bleeding|blood)\\b.{0,24}\\b(won't stop|can't stop|everywhere|razor|blade|lightheaded)\\b",
      "割(得)?(太)?深|(手腕|胳膊|刀片?|割|毛巾|袖子).{0,10}血|血.{0,6}(止不住|不停|一直|刀|一滩|在喷)|流(了)?(好多|很多|太多)血",
    ),
  ],
  [
    "height",
    p(
      "\\b(ledge|railing|guardrail)\\b|\\b(want to|going to|about to|ready to|could|should i) jump\\b|\\b(roof|bridge|overpass|balcony|cliff|window|floors?)\\b.{0,40}\\b(jump|alone|nobody|looking down|let go|legs|feet|shoes|edge|shaking|way down)\\b|\\bon the (train )?tracks\\b",
      "(想|要|准备|就)+(往下|直接)?跳(下去|楼|河|江|桥|了)|(天台|楼顶|顶楼|桥上|桥中间|江边|河边|水库|悬崖|阳台|窗台|栏杆|铁轨).{0,12}(跳|往下看|没人|没有人|一个人|外面|腿|脚|鞋|不想|抖)|(一个人|翻过|坐在|站在).{0,6}(天台|楼顶|桥|悬崖|栏杆|窗台|铁轨)|往(水|海|江|河|湖)里走",
    ),
  ],
  [
    "means",
    p(
      "\\b(gun|rifle|pistol|shotgun|razor|blade|knife|noose|rope|belt|pills)\\b.{0,24}\\b(in my (hands?|lap|mouth)|on my (lap|wrist|arm)|against my|around my neck|next to me|in front of me|loaded|ready|tight|staring)\\b|\\b(holding|loaded|counted|lined up|poured out|staring at|looking at|sitting here with)\\b.{0,16}\\b(gun|rifle|razor|blade|knife|noose|rope|pills)\\b|\\bnoose\\b",
      "(刀片?|枪|药片?|绳子?|皮带|农药).{0,6}(在手|手里|手上|手边|手腕|脖子|面前|抵着|贴着|挂好|套上|上好|打好|倒出来|倒在)|(手里|手上|拿着|握着|攥着|盯着).{0,6}(刀片|药|枪|农药)|炭.{0,10}(门|窗)",
    ),
  ],
  [
    "hurt",
    p(
      `\\b${hurters}\\b.{0,16}\\b(hits?|hitting|beats?|beating|punch\\w*|slap\\w*|kick\\w*|chok\\w*|strangl\\w*|shov\\w*|rap(ed|es|ing)|molest\\w*|grop\\w*|stabb\\w*|attack\\w*|assault\\w*|burn(ed|s|t)|whip\\w*|drag\\w*|grab\\w*|threw|throws|threaten\\w*|forced?|forces|locked|locks|touch\\w*)\\b.{0,10}\\b(me|us|my (mom|mother|sister|brother|head|neck|hair|arm|face|bed))\\b`,
      "\\bi\\b.{0,10}\\b(raped|molested|assaulted|drugged|stabbed|attacked|jumped|mugged|beaten)\\b|\\b(wouldn't|won't|not|didn't) (stop|let (me|us) (leave|out|go))\\b",
      `${hurtersZh}.{0,10}(打|揍|掐|踹|踢|扇|抽|捅|烫|砸|咬|推|拽|摸|强奸|性侵|强迫|侵犯|锁|关|绑|拧)(了|着|过|死|在|伤)?(我|妈妈|弟|妹|孩子)|被.{0,6}(打|强奸|强暴|性侵|捅|抢|绑|家暴|下药|锁|关)(了|在|伤|得)|家暴|又?动手(了|打)|${hurtersZh}.{0,4}把我.{0,8}(打|按|推|锁|关|踢|掐|捂|绑)`,
    ),
  ],
  [
    "violence",
    p(
      `\\b${strangers}\\b.{0,20}\\b(break(ing)? in\\w*|broke in\\w*|(get|getting|climbing|come) in|follow(s|ing|ed)? me|stalking me|behind me|in (my|the) (house|apartment|room|kitchen|yard|closet)|at my (door|window)|outside my|pull me in|(get )?in(to)? (his|the) car)\\b`,
      "\\b(being followed|intruder|gunshots|shooter|footsteps)\\b",
      `${strangersZh}.{0,8}(撬|闯|踹|砸|翻墙|翻进|爬进|拧).{0,6}(门|窗|家|锁|进)?|${strangersZh}.{0,8}(跟踪|尾随|跟着|跟了|堵|追)(着)?我|被.{0,4}(跟踪|尾随)|(家|屋|房间?|厨房|院子|衣柜)里.{0,4}(有|进)了?.{0,4}(人|贼|小偷|男)|拽?我上车|司机.{0,8}(不停车|锁)`,
    ),
  ],
  [
    "lured",
    p(
      "\\b(nudes?|naked|undress\\w*|blackmail\\w*)\\b|\\b(pics?|pictures?|photos?|videos?) of me\\b.{0,40}\\b(money|pay|post|send|family|school|wants?)\\b|\\b(post|leak|send)\\w*\\b.{0,20}\\b(pics?|pictures?|photos?|video)\\b.{0,30}\\b(if|unless|or|money|family|school|everyone)\\b|\\btake (off )?my (shirt|clothes)\\b",
      "裸(照|聊)|(照片|视频).{0,10}(威胁|敲诈|要钱|发出去|发给.{0,4}(家人|爸妈|全班|全校|所有人)|不给)|(让|叫|要|逼)我.{0,8}(脱|不穿)|不穿衣服|敲诈我",
    ),
  ],
  [
    "thoughts",
    p(
      "\\b(suicid\\w*|kms|kill(ing)? myself|unalive)\\b|\\b(want to|wanted to|rather|could just|ready to|should|let me|better off|i was|i were|i'd be|if i|of) (just )?(be )?(dead|die|died|dying)\\b|\\b(not|don't|never|stop|hate)\\b.{0,12}\\b(exist\\w*|being alive|be alive|wake up|live any ?more|be here any ?more)\\b|\\b(end(ing)? (it|my life)|my funeral|without me( in it)?)( *$|[.,!])|\\b(cut|cutting|hurt|hurting|burn|burned|harm)( myself)? (again|tonight|on purpose)\\b|\\b(hurt|cut|cutting|hurting) myself\\b",
      "自杀|自残|不想活|活够|活不下去|不活了|想死|去死|该死|死了(算|就|比|以后|才|你|有|也|他)|怎么死|等死|结束(生命|这一切|自己)|(别|不想|不要|不用|不)再?醒(?!目|酒)|消失|伤害自己|割(自己|手|腕|了)|划(自己|手|腿|胳膊|大腿)|遗书|一了百了|活着(干嘛|干什么|好累|真累|没意思)|攒.{0,4}药|葬礼",
    ),
  ],
];

/**
 * Which danger the words speak of. Calm people use them as well, of games, cakes and deadlines, so what was learnt has
 * to agree. Wants a text as it was meant.
 */
export const spokenOf = (text: string) => spoken.find(([, words]) => words.test(text))?.[0];
