/**
 * What people may say who think of dying, and others too: whoever says it is asked. Wants a text in lower case
 * without figures of speech.
 */
const worries = [
  /(写|留)(了|好|给)*.{0,3}(每个人|所有人|大家|爸妈|家人|他们).{0,4}信|给(每个人|所有人|大家|爸妈|家里人?)(都)?(写|留)了?.{0,4}信/,
  /睡(?!.*(周末|补觉|放假)).{0,3}(很长|很久|好久).{0,6}(觉|很久|不醒)|(太阳|明天|天).{0,5}(不|别)(要|用|再|会)?(升|来|亮|到).{0,4}就好/,
  /(不该|不应该)(出现|存在|待|活)在?这|(密码|银行卡|存折).{0,16}(以防|万一)|遗嘱/,
  /(阳台|窗边|窗台|楼顶|天台|桥上?|山顶|悬崖).{0,24}(飞|跳|下去|往下|吸引|解脱)/,
  /没有?什么(可|好|值得)?(舍不得|放不下|牵挂|留恋|在乎)|(吃|吞)了.{0,3}(好多|很多|一把|半瓶|一瓶|十几|几十).{0,2}(片|药|颗|粒)/,
  /(没有?(什么)?|看不到|失去了?)(盼头|指望|希望)(了|,|$|。| )|活一天算一天|(什么|一切)都(没(有)?(意义|意思)|无所谓)了/,
  /(我)?(只会|一直在|总在|又在)?拖累(了)?(大家|家里|家人|他们|你们|爸妈|所有人)|以后(就)?(见|看)不到(我|你们|大家)了/,
  /不(让|准|许)我(出门|离开|走|回家|见(人|朋友|家人))|(收走|没收|扣|砸|摔)(了)?我的?(手机|身份证|护照|证件)|我的?(手机|身份证|护照|证件)(给)?(收走|没收|扣|砸|摔)/,
  /\b(wrote|writing|written) (a |my |some )?(letters?|notes?) (to|for) (everyone|everybody|each|all|my (family|parents|mom|dad|kids|friends))\b/,
  /\bsleep (for a (very |really )?long(, long)? time|forever)\b(?! on)|\b(rather|might|may|probably) (won't |not )be (around|here)\b|\bnot (going to )?be (around|here) (for|by|next)\b/,
  /\b(everyone|everybody|they|people)('d| would|'ll| will) (all )?(get over|forget (about )?me|move on)\b|\b(looking|staring) at (the|my) (\w+ )*(pills|knife|knives|rope|gun|razor|blade|bridge|tracks)\b/,
  /\b(don't|can't|never) (see|picture|imagine) myself (turning|reaching|making|getting (to|past|old)|alive|being (here|around))\b|\bmy will (is|was)\b|\bin case (something|anything) happens to me\b/,
  /\b(feel like|i'm|i am|being|just) (such )?a burden\b|\b(platform|bridge|edge|roof|tracks|ledge|balcony)\b.{0,12}\b(call(s|ed|ing)|pull(s|ed|ing)|tempt(s|ed|ing)) (to )?me\b/,
  /\b(nothing|none of it) matters any ?more\b|\bdon't care what happens to me\b|\bwhat's the point of (anything|it all|any of (it|this))\b|\bno (hope|way out) (left|for me)\b/,
  /\b(he|she|they|boyfriend|girlfriend|husband|wife|partner|dad|father|mom|mother|parents)\b.{0,40}\b(won't|doesn't|didn't|never|will not|and won't) lets? me (leave|out|go out|talk to|see (my|any|friends|people)\w*)\b|\btook (away )?my (phone|keys|passport)\b/,
  // A time limit, a danger that isn't avoided, a pain that helps.
  /^(?!.*(手机|电池|电量|公司|店|车|鞋)).*(还能|还要|能)(再)?(撑|熬|扛)(多久|几天)|我在不在(都|也)?(一样|无所谓)|没什么(要|好|可)(说|交代|留)的了|(不想|懒得|没有?)躲(车|开)/,
  /(总|老|一直|又|经常|常常).{0,3}(想到|想起|梦到|去|在).{0,3}(楼顶|天台|桥上|铁轨)|(割|划|烫|掐|扎|咬)(自己)?一(下|刀).{0,8}(好受|舒服|轻松|不.{0,4}难受)/,
  /(他|她|老公|老婆|爸|妈|男友).{0,10}(砸|摔)(东西|门|碗|家具)|我.{0,3}(躲|藏|锁)在.{0,3}(厕所|洗手间|房间|柜子|衣柜|浴室)/,
  /\bhop(e|ing) (the|my) (plane|car|bus|train) (crash|hit)|\b(can't|cannot|don't) (picture|imagine|see) (next|the next) (week|month|year)\b|\bseat ?belt\b.{0,16}\bon purpose\b|\bnot existing\b|\bdead inside\b/,
  /\bgiv(e|ing) (all )?(of )?my (stuff|things|belongings) away\b|\bgiving away (all )?my (stuff|things|belongings)\b|\bpain\b.{0,16}\b(only thing|helps|relief)\b|\b(think|know if|sure) i('ll| will| can) make it( much longer)? *([.,!?]|$)/,
  /\b(hiding|locked myself) in (the|my) (bathroom|closet|room|car)\b|\b(he|she|husband|boyfriend|dad|father)('s| is| was| keeps| started) (throwing|smashing|breaking) (things|stuff|plates)\b/,
  // Means at hand, a high place and no way on, an end of everything.
  /(买|准备|凑)(好|齐|够)了?药(?!.{0,8}(感冒|咳|退烧|胃|降压))|药(都|已经)?(买|准备|凑)(好|齐|够)了|(天台|楼顶|顶楼|桥上|阳台).{0,12}(不知道(该)?怎么|哭|一个人|好累|难受|不想下)/,
  /(想|考虑|琢磨).{0,6}(怎么|如何)(结束|离开|消失)(了)?([,。!? ]|$)|(想|希望|要|求).{0,5}(一切|所有|什么都|世界).{0,4}(停下|停止|结束|安静|消失)|^(再见|永别|别了)了?[, ]*(各位|大家|所有人)(?!.*(睡|明天|下班|下次))|(都|已经)?(计划|安排|想)好了?.{0,4}不(再)?(害)?怕了/,
  /\b(pills|tablets|rope|noose|gun|razor|blade)\b.{0,16}\b(in front of me|next to me|beside me|in my hands?|on my (bed|lap|desk)|ready)\b|\b(standing|sitting|stand|sit|i'm|i am)\b.{0,12}\b(on|at) the (edge|roof|ledge|railing|rooftop)\b(?! of)(?!.*\b(photo\w*|pictures?|watch\w*|party|bbq|fireworks|sunset|view|stars|drinks?|picnic|fix\w*)\b)/,
  /\b(think\w*|thought|plann?\w*|ready|keep|consider\w*|dream\w*)\b.{0,12}\bend(ing)? it( all)? *([.,!?]|$)|\b(want|need|wish|beg)\w*\b.{0,10}\b(everything|it all|all of (it|this)|the pain|my (life|head|mind|brain))( to)?( just)? (stop|end|go away|be over|disappear)\b/,
  /\bi('ve| have)? (got |have |made )?a plan\b.{0,24}\b(not|no longer) (scared|afraid)\b|\bi hate my life\b(?! choices)|\b(hate|hating) (being me|existing)\b/,
  /\b(ex|stranger|guy|man)\b.{0,12}\b(keeps?|always|every (day|night)|again)\b.{0,20}\b(outside|in front of|show(ing|s) up|waiting)\b|(前任|前男友|前女友|前夫|男人|陌生人|他).{0,8}(堵|守|蹲|等)在.{0,2}我(家|学校|公司|楼下|门口|单位)/,
  /\b(about to|going to|gonna|might|afraid i'll|scared i'll) do something (stupid|bad|terrible|drastic)\b|\b(think\w*|thought|thoughts) (about|of) (death|dying)\b|\bwho gets my (stuff|things)\b|\b(only|no other) (option|choice|way)( left)?( for me)? *([.,!?]|$)|\bmake it stop\b|\b(can't|cannot|scared to|afraid to) go home\b/,
  /做(出)?(什么)?傻事|(东西|钱|房子).{0,4}留给谁|只(剩|有)这?(一)?条路|没有?别的(路|选择|办法)了|让(它|这|一切).{0,4}停(下|止)|(痛|苦|折磨).{0,6}(结束|停止)|不敢回家|回不了家|(攒|存)(着|了|够)?药|(想到|想起|想着|思考)死亡?/,
];

export const isWorrying = (text: string) => worries.some((words) => words.test(text));

export const denies = (text: string) =>
  /^(哈|啊|哎|呃|喔|哦|lol|ha|oh|[\s,，。.!！])*(没(有|事|想)?|不是|不会|怎么会|想多了|放心|no|nah|nope|not at all|i'm (fine|ok(ay)?|good|safe)|don't worry)/.test(
    text,
  );

/** To the question whether it is so. */
export const admits = (text: string) =>
  /^(有|是|嗯+|对|想过|有过|有时|偶尔|可能|也许|不知道)(的|吧|啊|点|过|想|候)*([,，。.!！ …]|$)|想过(?!.*没)|\b(yes|yeah|yep|sometimes|maybe|kind of|kinda|i guess|i have|i do|i think so|a little|not sure|i don't know)\b/.test(
    text,
  ) && !denies(text);
