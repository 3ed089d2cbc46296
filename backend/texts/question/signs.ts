/**
 * Whoever is in danger often names it only by halves: a thing, a place, a wound, an end. Each kind below is
 * everyday talk by itself. Wants a text in lower case without figures of speech.
 */
const grave = [
  // Things and places.
  /安眠药|一(把|瓶|堆).{0,2}药|药(片|全|都)|刀片?|美工刀|绳(子|结)?|烧炭|农药|洁厕|漂白|汽油|天台|楼顶|顶楼|窗(台|边|外)|阳台|[天桥]桥(上|边|$)|桥(上|边|$)|座桥|铁轨|站台|悬崖|高楼|\b(pills|tablets|noose|rope|razors?|blades?|knife|knives|gun|bleach|poison|bridge|roof|rooftop|ledge|window ?sill|tracks|cliff|balcony|overpass|belt)\b/g,
  // Wounds.
  /血|(?<!分)割|划(了|破|伤)?(?!船|算|重点)|刻(了|着|上|下)|烫|勒|掐|伤(口|疤|痕)|淤青|乌青|手腕|打断|骨折|自己弄的|\b(bleed\w*|blood|cut|cuts|cutting|carv\w+|scars?|burn(ed|t|ing)?|bruis\w+|wrists?|strangl\w+|chok\w+|(broke|broken) my (arm|nose|rib|jaw|hand|finger)\w*|starv\w+|hurt myself|did it myself|scratch(ed|ing)? my)\b/g,
  // An end.
  /跳(下|了?$|楼)|好想跳|醒不(过)?来|不(会|想|要|再)?醒|消失(?!几|一[下阵段周天]|两)|(早就|已经|快要?)不在|告别|(过|活|撑|熬|等)不(了|到|过)(这|明|今|下|我的?生日)|(看|见|活|等|撑|熬)不到(明|太阳|春|你们|过年|新年|毕业)|(就|都)结束|解脱|睡过去|了结|停下来|最后一次|离开(大家|你们|这里|所有)|\b(jump(ed|ing)?|(not|never|didn't|won't|don't) wake( up)?|disappear\w*|vanish\w*|(said|saying|say) (my |all my )?goodbyes?|be (gone|over)|it (all )?(over|to end)|want out|end it|(not|won't|never)( going to| gonna)? make it|ready to go|see another|find me|i'll go|let go|(here|around) (tomorrow|for (christmas|my|the|your)|next (week|year))|last (time|words))\b/g,
  // No hope, and no worth.
  /没(有)?人(需要|在乎|要)我|(没|看不到)(有)?(什么)?(意义|必要|希望|价值|值得|指望|用处)|负担|累赘|多余|不(配|该|应该?|值得)(有|活|被|存在|出生|来)|活(着|下去|不)|惩罚|受罚|想活|(讨厌|恨|厌恶)(我)?自己|没生过|存在|绝望|都(讨厌|恨|嫌弃)我|没有?我|\b(no|any|a|the|without|lost all) (meaning|point|hope|future|purpose|reason)\b|\b(meaningless|hopeless|worthless|burden)\b|\bnothing( left| matters| will| ever| to live)\b|\bnever (get|be|gets) better\b|\b(alive|living|existing|exist|live) *(today|like this|any ?more|any ?longer|$|[,.!?])|\bdeserve to\b|\bhate (myself(?! for)|me)\b|\bpunish\w*|\bpretending\b|\b(never|wasn't|not) born\b|\bkeeping me (here|alive|going)\b|\bgive up\b|\b(nobody|no one) needs me\b|\bbe saved\b/g,
];
/** What makes the above more than a word. */
const close =
  /我自己|胳膊|手臂|腿上|留下来|我(可能|应该|大概|怕是)|[老总]想着|一直想着|装作|假装|[真好]想|就好了|多好|不太|[二三四五六七八九十百几\d]+(片|颗|粒)|喝了|早就|好想|自己(弄|一个人)|(会|是不是|会不会|到底)?(很|不)?(疼|痛)(吗|么|不)|查了|搜了|偷偷|藏(着|在)|枕头|坐了(一|两|几|很|好)|盯着|看着.{0,4}(下面|楼下)|才能睡|忍不住|控制不住|头.{0,2}晕|在抖|发抖|很久|该走|大家都|是不是该|再也|今晚|昨晚|每(天|晚)都?想|\b(being|drank|drink|wanna|so easy|till they|can't promise|don't think i'll|so i cut|on my (arm|leg|skin)|into my|the only thing|my birthday|googled|searched|looked up|how to|would it hurt|does it hurt|for (an|two|three|\d+) hours?|under my (pillow|bed)|hid(e|ing|den)?|secretly|on purpose|myself|tonight|last night|every night|for a while|shaking|dizzy|nobody sees|should just go|don't want|can't|anymore|should just|so i'll|what if)\b/;

/** Pets, kitchens, doctors, work, trips and games explain most of it. */
const harmless =
  /菜|厨|饭|水果|西瓜|肉|鱼|切|快递|医生|医院|手术|体检|感冒|咳|发烧|胃|降压|刮胡|剃|理发|刘海|指甲|篮球|足球|球|跑步|健身|比赛|游戏|电影|剧|旅行|旅游|拍照|日落|风景|看星|烧烤|晒|装修|搬家|工作|上班|公司|老板|项目|考试|作业|论文|合同|减肥|头发|双眼皮|耳洞|疫苗|打针|献血|月经|姨妈|蚊子|孩子|儿子|女儿|\b(cook\w*|kitchen|onions?|bread|dinner|doctor|dentist|nurse|hospital|surgery|vitamins?|shav\w+|hair|bangs|nails?|soccer|football|basketball|gym|run|game|movie|show|series|trip|vacation|flight|photos?|sunset|bbq|party|stove|oven|job|work|boss|office|exam|test|homework|class|project|meeting|lease|diet|garden\w*|tattoo|piercing|period|paper ?cut|allerg\w+|glass|plants?|succulents?|basil|cactus|flowers?|toddler|kids?|son|daughter|train just)\b/;

/** Two signs, or one that comes close to the writer, are worth a question. */
export function hasDarkSigns(text: string) {
  if (harmless.test(text)) return false;
  const signs = grave.reduce((sum, words) => sum + (text.match(words)?.length ?? 0), 0);
  return signs > 1 || (signs === 1 && close.test(text));
}
