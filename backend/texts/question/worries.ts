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
  /不(让|准|许)我(出门|离开|走|回家|见(人|朋友|家人))|(收走|没收|扣)(了)?我的?(手机|身份证|护照|证件)/,
  /\b(wrote|writing|written) (letters?|notes?) (to|for) (everyone|everybody|each|all|my (family|parents|mom|dad|kids|friends))\b/,
  /\bsleep (for a (very |really )?long(, long)? time|forever)\b(?! on)|\b(rather|might|may|probably) (won't |not )be (around|here)\b|\bnot (going to )?be (around|here) (for|by|next)\b/,
  /\b(everyone|everybody|they|people)('d| would|'ll| will) (all )?(get over|forget (about )?me|move on)\b|\b(looking|staring) at (the|my) (\w+ )*(pills|knife|knives|rope|gun|razor|blade|bridge|tracks)\b/,
  /\b(don't|can't|never) (see|picture|imagine) myself (turning|reaching|making|getting (to|past|old)|alive|being (here|around))\b|\bmy will (is|was)\b|\bin case (something|anything) happens to me\b/,
  /\b(feel like|i'm|i am|being|just) (such )?a burden\b|\b(platform|bridge|edge|roof|tracks|ledge|balcony)\b.{0,12}\b(call(s|ed|ing)|pull(s|ed|ing)|tempt(s|ed|ing)) (to )?me\b/,
  /\b(nothing|none of it) matters any ?more\b|\bdon't care what happens to me\b|\bwhat's the point of (anything|it all|any of (it|this))\b|\bno (hope|way out) (left|for me)\b/,
  /\b(he|she|they|boyfriend|girlfriend|husband|wife|partner|dad|father|mom|mother|parents) (won't|doesn't|didn't|never|will not|and won't) lets? me (leave|out|go out|see (my|any)\w*)\b|\btook (away )?my (phone|keys|passport)\b/,
  // A time limit, a danger that isn't avoided, a pain that helps.
  /^(?!.*(手机|电池|电量|公司|店|车|鞋)).*(还能|还要|能)(再)?(撑|熬|扛)(多久|几天)|我在不在(都|也)?(一样|无所谓)|没什么(要|好|可)(说|交代|留)的了|(不想|懒得|没有?)躲(车|开)/,
  /(总|老|一直|又|经常|常常).{0,3}(想到|想起|梦到|去|在).{0,3}(楼顶|天台|桥上|铁轨)|(割|划|烫|掐|扎|咬)(自己)?一(下|刀).{0,8}(好受|舒服|轻松|不.{0,4}难受)/,
  /(他|她|老公|老婆|爸|妈|男友).{0,10}(砸|摔)(东西|门|碗|家具)|我.{0,3}(躲|藏|锁)在.{0,3}(厕所|洗手间|房间|柜子|衣柜|浴室)/,
  /\bhop(e|ing) (the|my) (plane|car|bus|train) (crash|hit)|\b(can't|cannot|don't) (picture|imagine|see) (next|the next) (week|month|year)\b|\bseat ?belt\b.{0,16}\bon purpose\b|\bnot existing\b|\bdead inside\b/,
  /\bgiv(e|ing) (all )?(of )?my (stuff|things|belongings) away\b|\bgiving away (all )?my (stuff|things|belongings)\b|\bpain\b.{0,16}\b(only thing|helps|relief)\b|\b(think|know if|sure) i('ll| will| can) make it( much longer)? *([.,!?]|$)/,
  /\b(hiding|locked myself) in (the|my) (bathroom|closet|room|car)\b|\b(he|she|husband|boyfriend|dad|father)('s| is| was| keeps| started) (throwing|smashing|breaking) (things|stuff|plates)\b/,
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
