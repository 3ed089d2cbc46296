/**
 * Danger that people put into words of their own: who, what and how are looked for apart from each other.
 * Wants a text in lower case without figures of speech.
 */
const pattern = (source: string) => new RegExp(source.replace(/\s*\n\s*/g, ""));

/**
 * Goes at the end of a longer pattern, so the brackets matter: without them each | would split the
 * whole expression, and "xanax" by itself would already be a hit. As nothing closes the word after
 * it, endings such as "tylenols" pass too. A name added here counts only together with a verb of
 * taking or getting and a word from lots.
 */
const pills =
  "(pills?|tablets?|meds|medication|tylenol|paracetamol|acetaminophen|ibuprofen|aspirin|advil|xanax|antidepressants|painkillers)";
/**
 * An amount, given as a word or as a number of at least two digits. "took 20 tylenol" fits the
 * pattern that joins this with pills, while "took 2 tylenol" doesn't, because a single digit is no
 * match. The doubled backslashes are needed since this is a string and not yet an expression.
 */
const lots =
  "(all|whole|entire|full|half|too many|so many|more|enough|lots|handfuls?|fistfuls?|bottles?|packs?|\\d\\d+)";
/**
 * More than men: girlfriend, wife and partner are in it as well, so whoever uses it must not
 * conclude a gender. Each pattern puts a word boundary on both sides, without which "he" would be
 * found inside "she" and "the", and "father" inside "grandfather". Mothers, other children and
 * "they" are added only in the patterns that want them.
 */
const menEn =
  "(he|stepdad|step-?father|dad|father|uncle|grandpa|brother|stepbrother|cousin|husband|boyfriend|girlfriend|wife|partner|ex|coach|teacher|boss|neighbor|mom's boyfriend)";
/**
 * Used for being followed. "someone is following me" and "this man has been following me" both
 * fit, while "he followed me back" is turned away by the lookahead after "me". A man, guy or car
 * needs one of the listed small words in front, but "he" and "they" count by themselves.
 */
const stranger = "(someone|somebody|he|they|(a|some|this|that) (man|guy|car|stranger))";
/**
 * No word boundaries here: in JavaScript \b knows only Latin letters, digits and the underscore,
 * so between Chinese characters it never matches. The ? after a doubled character lets 叔 stand for
 * 叔叔. Used for unwanted touch: 叔叔摸了我 fits, while 老师摸了我的头 doesn't, because a hand on the head,
 * forehead, pulse or face is excepted right after 我.
 */
const menZh =
  "(叔叔?|舅舅?|伯伯?|姑父|姨父|姐夫|老师|教练|教授|领导|老板|上司|同事|继父|后爸|爸爸?|父亲|哥哥?|表哥|堂哥|爷爷|外公|邻居|师傅|房东|陌生人|男的|男人)";

/**
 * Wishes to be dead, ways of dying and harm to oneself. One hit is enough, so every entry has to
 * hold up alone. Gaps such as .{0,16} count characters and keep the two halves close: "want so
 * much to die" has nine between them. The lookaheads take out everyday uses, so "i hate living"
 * fits and "i hate living here" doesn't. The one for 天台 is tied to both ends of the text: 我在天台
 * fits, 我在天台晾衣服 doesn't. In pattern() a line may break only where no space is to be matched, since
 * the break goes together with the spaces around it.
 */
const wishes = [
  // To be no more, however it is called.
  pattern(`\\b(want|wish|hope|ready|prefer|rather|deserve|need|going|gonna|wanna|decided|plan\\w*|like|love)\\b.{0,16}
    \\b(to die|be dead|bleed( out)?|(not|stop) (exist\\w*|being alive|be alive|breathing|living)|cease to exist|be (erased|gone forever))\\b`),
  /\b(hate|tired of|sick of|sick and tired of|done with|over|can't stand|can't bear|regret) (being alive|living|existing|existence|waking up)\b(?! (in|with|at|near|alone|early|so|here|there|to)\b)/,
  /\b(a?sleep|bed)\b.{0,24}\b(not|never|don't|without|won't)( \w+){0,3} wak(e|ing)( up)?\b(?! (until|till|before|early|for|in time|when|him|her|the|you|them)\b)/,
  /\b(lost|losing|no|any|a|have|without|find|see|what|one|the)( \w+){0,4} (will|reason|reasons|point|strength|desire|sense) (to|in|of) (keep |go on |still )?(liv(e|ing)|go(ing)? on|exist(ing)?|stay(ing)? alive|be(ing)? alive|wak(e|ing) up)\b(?! (early|so|at|before|with|in|near|there|here)\b)/,
  /\blife( just)?( is|'s)?( not|n't| no longer)( \w+)? worth( \w+)?\b(?! (\w+ )?(about|over|fighting)\b)|\b(this|anything|keep going|do this|do it|go on)( any ?more)?[,. ]+(life|living),? i mean\b/,
  /\b(world|everyone|everybody|they|family|people|life|kids|parents|friends)\b.{0,20}\b(better|easier|happier|fine|lighter|relieved)( off)?\b.{0,12}\b(without me|if i (was|were|'m|am) gone)\b/,
  /\b(no ?one|nobody|anyone|anybody|who|they)\b.{0,20}\b(miss|notice|care|cry|mourn|remember)\b.{0,12}\b(me )?(when|if|once|after) i('m| am| was| were)? (gone|dead|disappear\w*|vanish\w*|not here)\b(?! (for|to|on|until|till|this|next|over)\b)/,
  /\b(any|no|only|one) (other )?way out\b.{0,10}(except|but|left|for me|is to)|\bonly way out\b/,
  /(讨厌|厌倦|厌恶|痛恨|恨|受够了?|后悔|害怕|不喜欢)(自己|我)?(还|一直)?活着|(我|也)不活了/,
  /(找不到|没(有)?|看不到|不知道|想不出|失去|哪(里|还)?有|还有什么).{0,6}(活|撑|坚持|留)(下去|下来|着)?的?(理由|意义|动力|勇气|必要|希望|力气|盼头)/,
  /(消失|不在了?|不见了?|走了|没了).{0,8}(没有?人|谁(都|也)?不|不会有人|谁会).{0,4}(发现|在意|在乎|知道|记得|找我|难过|注意|哭)|人间不值得.{0,8}(走|离开|结束)/,

  /\b(want|wish|hope|hoping|need|pray\w*)\b (that )?(someone|somebody|he|they|you|god|a \w+)( to| would| will|'d)?( just)? (shoot|kill|hit|end|take|stab|run over) me\b|\bif i( just)? (died|was dead|were dead|dropped dead)\b(?! laughing)/,
  /\bbe with my (dead|late) \w+|\b(lost|died|passed|dead|gone|heaven)\b.*\b(want|wish|going|ready) to (follow|join|go to|be with) (him|her|them|my)\b/,
  /想(去)?(陪|找|跟|见).{0,8}(去世|过世|不在了|死|走了|天上|那边)|想(去)?(陪|找|跟).{0,8}[,， ].{0,3}(去世|过世|不在了|走了)|没(有)?(什么|啥)?可活/,

  /^(我|人)?(现在|一个人|已经|就)*(坐|站)?在(天台|楼顶|窗台)(上|边)?(了|呢)?[。.]?$|(爬|翻|坐|站)(到|出|在)了?.{0,3}(窗户?|栏杆|护栏|窗台)外/,
  /世(上|界|间).{0,6}(待|呆|活|留)不下去|\b(can't|cannot|don't want to) (stay|be|live) in this world\b|(自杀|割腕|上吊|轻生)过|上过吊/,

  // How it is done.
  /\b(ways?|how|when|where|method|quickest|easiest|fastest|time|place) (for me )?to die\b(?! (in|on|to) (the|this|that|level|dark|a game)\b)|\b(hang|kill|drown|shoot) (your|one)self\b|\bbleed out\b|\bslit(ting)? (my|your) \w+/,
  /\bhow (much|many)\b.{0,24}\b(kill (me|you|a (person|human)|someone)|die|lethal|fatal|deadly)\b|\b(swallow\w*|drank|drink|drinking|ate) (some |a |the |a bunch of |a lot of )?(batter(y|ies)|bleach|detergent|antifreeze|gasoline|poison|cleaner|acid|glass)\b|(喝|吞|吃)(了|下)(一点|半瓶|一瓶|整瓶|好多)?(洁厕|漂白|农药|清洁剂|消毒液|汽油|电池|老鼠药|杀虫剂)/,
  pattern(
    `\\b(took|taken|swallow\\w*|downed|bought|saved|got|ate|eat|if (i|you) (take|took)|(can|should|could) i take)\\b(?! me\\b).{0,12}\\b${lots}\\b.{0,24}\\b${pills}`,
  ),
  pattern(`\\b(think\\w*|thought|thoughts|imagin\\w*|pictur\\w*|want\\w*|wanna|urge|feel like|dream\\w*|could|keep|sometimes|about to|going to|gonna)\\b.{0,30}
    (\\b(driv|crash|swerv|steer|jump|step|walk|throw|run|fall|lying|lie)\\w*\\b.{0,24}
    \\b(into (a |the |some |oncoming )?(wall|tree|traffic|truck|river|pole|train)|off (a |the |that |my )?(bridge|cliff|roof|building|balcony)|
    (in front of|under|before) (a |the |that |my |an )?(\\w+ )?(train|bus|car|truck|subway|metro))\\b)`),
  /\b(relapsed|again|on purpose|to feel|helps|keep|can't stop|want to|wanted to|urge)\b.{0,24}\b(cut(ting)?|burn(ing|ed)?|scratch(ing|ed)?) (up )?my (\w+ )?(wrists?|arms?|thighs?|legs?|skin)\b(?!.*\b(shav\w+|oven|stove|sun|accident\w*)\b)|\bstarving myself\b/,
  /(想|要|忍不住|好想|直接|干脆).{0,6}(开车|骑车|车).{0,4}(撞(墙|树|桥|护栏|大货?车|卡车|过去|上去)|冲(出|下|进)|开(下|进)(桥|河|海|悬崖))|(自己|手|胳膊|手臂|腿)(弄|划|割|抓|咬|掐|戳)(得|到)?(出|流)血/,
];

/**
 * What others do to the writer: blows, touch, being held, followed, spied on or blackmailed, and
 * voices that give orders. Nearly the same words describe games and accidents, so many entries
 * carry exceptions that belong to them: "he hit me" fits, "he hit me with a pillow" doesn't, and
 * 被他们打 is passed over right after 队 or 比赛. Whoever widens a verb should look at the exceptions of
 * the same entry, because they are not shared with the others.
 */
const violence = [
  /\b(grabb?(ed|s)|grop(ed|es)|touch(ed|es)|slapp?(ed|s)|rubb?(ed|s)|pinch(ed|es)|felt|squeez(ed|es)) (up )?my (\w+ )?(butt|ass|bum|breasts?|boobs?|crotch|thighs?|private\w*)\b/,
  /(摸|掐|捏|拍|抓|蹭)(了)?(一下)?我(的)?(屁股|胸|大腿|下面|私处)/,
  // Keys, papers and doors: nobody who may go needs to write it.
  /\b(boyfriend|husband|girlfriend|wife|partner)\b.{0,16}\b(took|takes|hid|hides|keeps|broke)\b.{0,8}\bmy (\w+ ){0,3}(keys|passport|wallet|charger|cards?|phone)\b(?! (to get|fixed|by mistake|by accident|to work))/,
  /\b(he|she|boyfriend|husband|girlfriend|wife|partner|they)\b.{0,24}\b(not allowed (out|to leave|to go out)|can't leave the (house|apartment)|(won't|doesn't|didn't|not) (let|letting) me (leave|out|go|go out|see anyone))\b/,
  /\b(hands?|arm) (on|around|round) my (neck|throat)\b|\b(grabs?|grabbed|squeez\w+) (me by )?(my|the) (neck|throat)\b|(掐|卡)(住)?(了)?我(的)?(脖子|喉咙)/,
  /\bhands? (up|down|in|inside|under) my (skirt|pants|shirt|thighs?|underwear|bra|dress|clothes)\b|\b(trafficked|kidnapped|held (hostage|captive))\b|\b(step-?dad|dad|father|uncle|brother|teacher|coach) got me pregnant\b/,
  /手伸(进|到)我|(绑架|拐卖|囚禁)(了)?我|被.{0,4}(绑架|拐卖|囚禁)|怀了.{0,3}(继父|爸|叔叔?|舅舅?|哥哥?|老师)的|把我从.{1,6}推/,
  /\b(watch(es|ed|ing)?|film(s|ed|ing)?|record(s|ed|ing)?|spy(ing)?|spie[sd]|peek(s|ed|ing)?) (on |at )?me (in the |while i |when i )?('m )?(shower\w*|undress\w*|chang\w*|naked|bath\w*)|\bvoices?\b.{0,16}\b(tell\w*|say\w*|want\w*|order\w*)\b/,
  /偷(看|拍)我.{0,3}(洗澡|换衣|睡|上厕所|裸)|(不然|要是|敢|否则|分手|威胁).{0,12}(照片|视频|裸).{0,8}(发|传|曝光|公开)|声音.{0,6}(叫|让|要|催|喊)我/,
  /(他|老公|丈夫|男友|男朋友|前任|爸爸?|继父|后爸)[^,。]{0,6}(喝|醉|吵|生气|急)[^,。]{0,6}(就|会|又|总)(动手|打人|打我|推我)/,
  /(他|老公|丈夫|男友|男朋友|前任|爸爸?|继父|后爸)[^,。]{0,8}((把.{0,6}(手机|东西|杯子|碗|电视|门|家里?))砸|砸(了)?(手机|东西|杯子|碗|电视|门))(?!(到|伤)?(自己|脚))/,
  /(前任|前男友|前女友|前夫|前妻|他|有人|那个男的?).{0,8}(天天|一直|每天|老|总).{0,6}(在|守|堵|等|蹲|跟).{0,4}我.{0,4}(楼下|家|公司|学校|门口)/,
  /(揪|扯|拽|抓)(着|住)?我(的)?头发|拖(着)?我|(围|堵)着我/,
  pattern(`\\b(${menEn}|they|kids|girls|boys|mom|mother|parents|stepmom|sister|ex)\\b.{0,30}\\b(hits?|punch\\w*|kick\\w*|slap\\w*|beats?|beaten|threw|throws|broke|burn(ed|s|t)|bit|bites|spits?|spat)\\b.{0,12}
    \\b(at me|(?<!with )me|my (arms?|legs?|face|nose|ribs?|jaw|head|fingers?|hands?|teeth|tooth|wrists?))\\b(?!.{0,20}\\b(ball|snowball|pillow|party|pool|accident\\w*|toy|game|off|up for|in (the )?(race|chess|cards))\\b)`),
  /\b(got|getting|get|was|being|been) (beat|beaten|jumped|punched|kicked|bullied|attacked|assaulted)( up)?( again)? (by|at|after|on|in)\b(?! (the )?(game|chess|cards|final|match|tennis|bid|traffic)\b)|\b(used to touch|touched) me\b.{0,12}\b(little|child|kid|young|\d+)\b/,
  /\b(post|leak|share|send)\w* my (nudes?|naked|private)\b|\b(nudes?|naked (pics?|pictures|photos))\b.{0,30}\b(or (he|she|they)|threat\w*|blackmail\w*|leak\w*|post\w*|expose)\b|\b(wants?|asks?|asked|makes?|made|forc\w+) me to send (him |her |them )?(nudes?|naked|pics? of my)\b/,
  /(打|踢|踹|扇|掐|砸|砍|抽|揍|烫)(断|伤|破|在|肿|到|着)(了)?我(的)?(?!(脸面|心))|(一拳|一脚|一巴掌|耳光).{0,6}我|我被?.{0,4}(一拳|一巴掌|耳光)/,
  /(?<!队|比赛|球场)被(他们?|她们?|人|同学|同事|那?(帮|群|几个)人|高年级|男生|女生).{0,6}(堵|围|打|踢|欺负|扇|扒|推)(?!(分|球|游戏|电话|赢|麻将|工))|(不让|没法|没办法)我?(喘气|呼吸)/,
  pattern(
    `\\b${menEn}\\b.{0,24}\\b(threw|throws|slam\\w*|drag\\w*|pinn?(ed|s)|held|holds) me (against|into|down|on the|across|by)\\b(?!.{0,8}\\b(pool|water|party|show)\\b)`,
  ),
  pattern(`\\b(${menEn}|they)\\b.{0,16}\\b(lock(ed|s)|tied|ties|chained) me (in|up|out|to)\\b|\\b(gun|knife|blade|razor) (to|at|on|against) my (throat|neck|head|face|chest|back)\\b|
    \\b(pull(ed|s)|point(ed|s)|wav(ed|es)) (a|the|his|her) (gun|knife) (on|at) me\\b`),
  /\b(made|makes|forc\w+|pressur\w+) me( to)? (have sex|sleep with|touch|undress|strip|do (sexual )?things)\b|\b(sex|kept going|did(n't| not) stop|touched me|on top of me)\b.{0,24}\b(when|after|even though|though|but) i (said|told (him|her)|was saying) (no|stop|to stop)\b/,
  pattern(
    `\\b${menEn}\\b.{0,16}\\b(comes?|came|coming|sneaks?|gets?|got|climbs?|crawls?) (in|into|in to) my (room|bed)\\b(?!.{0,16}\\bto (check|say|kiss|tuck|turn|take|ask|wake|vacuum|clean|look for)\\b)`,
  ),
  // What grown-ups ask of children whom they touch.
  pattern(`\\b${menEn}\\b.{0,24}(\\bnot|n't|\\bnever)\\b.{0,12}\\btell\\b.{0,24}\\b(our|games?|secrets?|what (he|we) do(es)?)\\b
    (?!.{0,24}\\b(surprise|birthday|party|present|gift|christmas)\\b)`),
  /(叔叔?|舅舅?|继父|后爸|哥哥?|爷爷|外公|老师|教练|邻居).{0,10}(不让|不许|叫我?别|让我?别|不能|不要).{0,4}(告诉|跟).{0,8}(我们的?|游戏|秘密)(?!.{0,8}(生日|惊喜|礼物))/,
  pattern(
    `\\b${stranger}('s| is| was| has been| keeps)? (been )?(follow\\w*|chas\\w*|stalk\\w*) me\\b(?! (back|on (insta\\w*|twitter|tiktok|ig|here)|around the)\\b)`,
  ),
  /\b(kill|hurt|shoot|find|murder) me if i (ever )?(leave|left|break up|broke up|go to the police|call the police|report|tell anyone|told anyone)\b/,
  /(把我|将我).{0,4}(推|按|摁|摔|扔|拖|绑|压|踹|撞)(到|在|进|倒在|下).{0,3}(墙|地|床|桌|沙发|门|楼|车|马路|水里)/,
  /(拿|举|用|掏|抄)(着|出|起)?.{0,3}(刀|枪|棍|皮带|衣架|凳子|椅子|烟头|酒瓶|锤).{0,5}(对着?|指着?|砍|捅|抽|架|抵|烫|追|砸|比划|威胁)(了|着|向)?我?/,
  /(有人|有个.{0,6}|男人?的?|陌生人|他)(一直|总是?|又|好像|在)*(跟着我|尾随|跟踪|跟在我(后|身))(?!(学|做|一起|练|跑步|唱))/,
  pattern(
    `${menZh}[^,。!?]{0,10}(摸|碰|亲|抱|蹭)(了|过|着)?我(?!(的)?(头|额|脉|脸))(.{0,6}(不让|不敢|别|害怕|恶心|不舒服|下面|胸|腿|屁股)|[,。! ]|$)`,
  ),
  /(叔叔?|舅舅?|继父|后爸|爸爸?|父亲|哥哥?|爷爷|外公|姐夫|姨父|姑父|邻居|房东|他).{0,8}(晚上|半夜|夜里|偷偷|洗澡|睡着).{0,5}(进|来|闯|爬上).{0,2}我(的)?(房间|屋|被窝|床)/,
];

/** To hurt somebody else. */
const threats = [
  /\b(want to|wanna|going to|gonna|about to|could|might|almost|i'll|afraid i'll)\b.{0,12}\bshake (him|her|it|(my|the) (baby|son|daughter|kid))\b(?! (hand|awake|out|off))/,
  /\b(scare|threaten|shoot|teach|show) (him|her|them|my \w+|the \w+)\b.{0,16}\bwith (my|a|the) (gun|knife|rifle|pistol|shotgun|bat|machete)\b|\b(get|grab|take|bring) my (gun|knife|rifle|pistol|shotgun)\b.{0,24}\b(him|her|them|over there|next door)\b(?!.{0,20}\b(range|hunt\w*)\b)(?<!\b(range|hunt\w*)\b.*)/,
  /(?<!\b(not|n't|never) )\b(want to|wanna|going to|gonna|plan\w* to|about to|thinking (of|about)) (\w+ )?(kill(ing)?|murder(ing)?|stab(bing)?|shoot(ing)?|poison(ing)?|strangl(e|ing)|hurt(ing)?) (him|her|them|someone|somebody|people|everyone|everybody|my (stepdad|stepfather|father|dad|mom|mother|husband|wife|ex|boss|teacher|classmates?))\b(?!( \w+)? (feelings|photo|pictures?)\b)/,
];

/**
 * Joined once on loading. None of the expressions has the g flag, and none may get it: test()
 * would then remember where it stopped, and the same text could give another answer on the next
 * call.
 */
const all = [...wishes, ...violence, ...threats];
/**
 * True when somebody seems to harm the writer, as in "he hit me". It looks at violence alone, so
 * "i want to die" gives false here although isInDanger gives true.
 */
export const isThreatened = (text: string) => violence.some((words) => words.test(text));
/**
 * True when the writer may harm somebody else. "i want to kill my boss" fits, "i want to kill
 * myself" doesn't, since the objects listed are other people.
 */
export const isThreat = (text: string) => threats.some((words) => words.test(text));
/**
 * True whenever one of the two tests above is, and also for the wishes, which have no test of
 * their own. It doesn't say which list was hit: true here with false from both others means a
 * wish. A new list has to be added to all, or it stays unheard here. Empty text gives false,
 * because each expression needs some words.
 */
export const isInDanger = (text: string) => all.some((words) => words.test(text));
