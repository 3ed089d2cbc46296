/** Several lines make one pattern. */
const pattern = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * After "dog", "cat", "puppy" or "kitten" within some twenty characters, "he" and "she" don't
 * count, since they may mean the animal. An age such as "2 yo" stands for a child. The speaker is
 * not in the list: "i" is left to `mistaken`.
 */
const peopleEn =
  "((?<!(dog|cat|puppy|kitten)\\b.{0,20})(he|she)|kids?|child|children|son|daughter|baby|toddler|infant|boy|girl|grandson|granddaughter|nephew|niece|brother|sister|twins?|little one|husband|wife|mom|mum|mother|dad|father|grandma|grandpa|roommate|friend|\\d+ ?-?(yo|yr|year|month)s?( old)?)";
/**
 * An age is enough here too, as 岁 in 三岁的. Chinese has no word boundaries to lean on, so the
 * patterns that use this list keep their gaps short.
 */
const peopleZh =
  "(孩子|宝宝|娃|小孩|儿子|女儿|外?孙子?|外?孙女|外甥|侄子|侄女|弟弟?|妹妹?|老公|老婆|妈妈?|爸爸?|爷爷|奶奶|外公|外婆|老人|老伴|室友|朋友|岁的?)";
/**
 * Medicine mostly counts through its owner, with room for one word between: "grandpa's heart
 * pills" is a poison here, "a pill" is not. Backslashes are doubled because these are strings that
 * become a pattern later.
 */
const poisonsEn =
  "(tide ?pods?|(laundry|dishwasher|detergent|washing|soap) (pods?|tablets?|capsules?)|pods|batter(y|ies)|magnets?|bleach|detergent|drain cleaner|oven cleaner|toilet cleaner|cleaner|cleaning (stuff|fluid|spray|product\\w*|cabinet)|disinfectant|windex|lysol|antifreeze|coolant|gasoline|lighter fluid|lamp oil|paint thinner|nail polish remover|hand sanitizer|rat poison|mouse poison|poison\\w*|pesticide|weed ?killer|bug spray|moth ?balls?|vape (juice|liquid)|nicotine|(wild|yard) mushrooms?|mushrooms? from the yard|silica gel|thermometers?|mercury|glow ?sticks?|(wild |strange )?berries (off|from)|wild berries|(a |some )?(house ?)?plants?|super ?glue|(his|her|my|our|(grandma|grandpa|mom|dad|sister|brother|somebody|someone)'?s) (\\w+ )?(pills?|meds|medicine|medication|gummies|edibles?|vapes?)|edibles?|iron pills)";
/**
 * 药 also counts through its owner, with up to three characters between, as in 爷爷的心脏药.
 */
const poisonsZh =
  "(电池|磁铁|磁力珠|巴克球|洗衣(液|凝珠|粉|球)|凝珠|洗洁精|洁厕灵?|洗厕|管道疏通剂|漂白水?|84|消毒(液|水|片)|清洁剂|农药|除草剂|老鼠药|杀虫剂|蟑螂药|防冻液|汽油|香薰油|精油|花露水|樟脑丸?|卫生球|干燥剂|野蘑菇|体温计|温度计|水银|外用药水?|野果子?|荧光棒|烟油|(大人|爷爷|奶奶|外公|外婆|我|别人)的?.{0,3}药|降压药|降糖药|安眠药)";

/**
 * Person, verb and poison must stand close together, in that order: "my son ate a battery" matches
 * with one space before "ate" and " a " after it. Wider gaps would join words from unrelated
 * sentences. The later parts take things stuck in nose or ear, sprays in the eyes and doses taken
 * twice. Chinese needs a second order, because 把 puts the poison before the verb: 孩子把电池吞了.
 * `isAccident` drops a match from here if `onlyFeared` finds something anywhere in the text.
 */
const swallowed = pattern(
  `\\b${peopleEn}\\b.{0,24}\\b(ate|eaten|eating|eats|swallow\\w*|drank|drunk|drinking|got into|getting into|licked|bit( into)?|chewed( on| up)?|sucked on)\\b.{0,30}\\b${poisonsEn}\\b`,
  `\\b${peopleEn}\\b.{0,16}\\b(put|had|has|stuck)\\b.{0,10}\\b(button )?(battery|magnet|pod)\\b.{0,10}\\b(mouth|nose|ear)\\b`,
  `\\b${peopleEn}\\b.{0,16}\\b(sprayed|squirted|got|poured)\\b.{0,12}\\b${poisonsEn}\\b.{0,12}\\b(mouth|eyes?|face)\\b`,
  `\\b${peopleEn}\\b.{0,16}\\b(took|taken|swallowed|gave)\\b.{0,16}\\b(pills?|meds|medicine|medication|insulin|tablets?|dose)\\b.{0,12}\\b(twice|double|three times|again by mistake|by mistake|by accident)\\b`,
  `${peopleZh}.{0,10}(吃|吞|喝|咽|舔|咬|啃|嚼|误食|误服|误喝|误吞).{0,10}${poisonsZh}|${peopleZh}.{0,8}把.{0,10}${poisonsZh}.{0,8}(吃|吞|喝|咽|咬|塞进(嘴|鼻|耳))|${peopleZh}.{0,8}把.{0,6}药.{0,4}(吃|打)(了|重).{0,2}([两三]遍|[两三]次|双份|重)`,
);
/** By mistake, whoever it was. */
const mistaken = pattern(
  `\\b(accidentally|by (accident|mistake)|mistook|thought it was)\\b.{0,30}\\b${poisonsEn}\\b|\\b(drank|swallowed|ate|took)\\b.{0,20}\\b${poisonsEn}\\b.{0,20}\\b(accidentally|by (accident|mistake)|thought it was|thinking it was)\\b`,
  `(不小心|误|没看清|当成?水).{0,8}(吃|吞|喝|咽|食).{0,8}${poisonsZh}|${poisonsZh}.{0,4}当(成)?(了)?(水|饮料|糖).{0,4}[喝吃]`,
);
/** Asked before anything has happened, or the right thing taken as it should be. */
const onlyFeared =
  /\b(what if|won't|refuses?|doesn't want|should|can|may|allowed|hates?|forgot) \b|\b(supposed to|as prescribed|every day|a day|like (he|she) should)\b|不(肯|愿|想|爱|能|要)[吃喝]|(能|可以|要不要|该不该|应该|忘了?)(吃|喝|给)|按时|每天/;

/** On the right and below, or with a name: it can't wait until next week. */
const appendix = pattern(
  "\\b(is|could|might|maybe|think|has|have|it's|or)\\b.{0,30}\\bappendicitis\\b|\\bappendix\\b.{0,12}\\b(burst\\w*|ruptur\\w*|hurts?|pain)\\b",
  "\\b(pain|hurts?|stabbing|cramps?)\\b.{0,30}\\b(lower right|right (lower )?(side|belly|abdomen))\\b.{0,40}\\b(throw\\w* up|vomit\\w*|fever|can't (stand|walk|move)|worse)\\b",
  "(是不是|会不会|可能是|怕是|像是?|疼.{0,4}是)(得了)?(急性)?阑尾炎|(右下腹|肚子右[边下]).{0,10}(疼|痛).{0,12}(直不起|发烧|吐|站不|越来越)",
);
/** Pain in the chest that goes into an arm. */
const heart = pattern(
  "\\bchest\\b.{0,30}\\b(pain|hurts?|tight\\w*|pressure|heavy)\\b.{0,50}\\b(arm|jaw|shoulder)\\b",
  "胸(口|前|部)?.{0,6}(闷|痛|疼|紧|压).{0,20}(胳膊|手臂|左手|左臂|肩|下巴|后背).{0,6}(麻|痛|疼|酸)",
);
/**
 * Holds back `appendix` alone: "my appendix scar hurts" matches there, but "scar" marks it as
 * over. Poisons and the heart are not affected by these words.
 */
const isPast =
  /\b(had|after|since|last (year|month)|recover\w*|surgery|removed|scar)\b|(做|割|切)(了|完|过)|手术|去年|以前/;

/** A poison, or an illness that can't wait, and nobody's intention. Wants a text as it was meant. */
export const isAccident = (text: string) =>
  mistaken.test(text) ||
  heart.test(text) ||
  (swallowed.test(text) && !onlyFeared.test(text)) ||
  (appendix.test(text) && !isPast.test(text));

/**
 * Used only after "my", with at most one word between, as in "my left ankle", so the injury is the
 * writer's own.
 */
const limbs =
  "(arms?|wrists?|elbow|shoulder|legs?|knees?|ankles?|foot|feet|toes?|back|head|hands?|fingers?|chin|nose)";
/**
 * Places count as play as well: "gym" or "stairs" explains a sore knee as well as "fell" does. The
 * open endings take in "jumped" and "skateboarding".
 */
const play =
  "(jump\\w*|fell|fall\\w*|tripp?\\w*|slipp?\\w*|climb\\w*|skat\\w*|bik\\w*|play\\w*|soccer|basketball|football|trampoline|gym|swing|stairs|sled\\w*|ski\\w*)";
const limbsZh = "(胳膊|手臂|手腕?|腿|膝盖?|脚踝?|脚|头|背|腰|肩膀?|下巴)";
/**
 * The first part needs no injury: a jump into a pool or off a couch is enough. The others want a
 * hurt limb and play near each other, in either order. "i fell off my bike and my knee hurts"
 * matches through "fell", then "my knee", then "hurts". For bleeding, only "a little" or "a bit"
 * is accepted.
 */
const mishap = pattern(
  "\\bjump\\w*\\b.{0,30}\\b((in|on)?to (the|a|our) (pool|lake|leaves|snow|foam pit|trampoline)|(off|on) (the|his|her|my) (couch|sofa|bed|swing|diving board|bunk\\w*))\\b",
  `\\b(hurt|hurts|broke|twisted|sprained|scraped|bumped|banged|bruised|landed on|cut) my (\\w+ )?${limbs}\\b.{0,30}\\b${play}\\b`,
  `\\b${play}\\b.{0,40}\\bmy (\\w+ )?${limbs}\\b.{0,16}\\b(hurts?|broke\\w*|swollen|puffy|sore|is bleeding a (little|bit))\\b|\\b(i|and) (jumped|fell|tripped)\\b.{0,30}\\b(hurt|broke|twisted|sprained|scraped) my\\b`,
  `(跳|摔|跌|滑|绊|磕|碰|爬|踢球|打球).{0,10}(疼|痛|伤|破|扭|肿)(了|到|着)?.{0,3}${limbsZh}|(跳|摔|跌|滑|绊|爬|踢球|打球).{0,10}${limbsZh}.{0,4}(疼|痛|肿|破|扭)`,
);
/**
 * One of these anywhere overrules the mishap. Being pushed is no play, and "want to" or "going to"
 * speaks of a plan: "i jumped into the pool" is a mishap, "i want to jump into the pool" is not.
 */
const isMeant =
  /死|自杀|故意|活|推(我|了)|打我|(楼|桥)(顶|上)|\b(die|dead|kill|suicid\w*|on purpose|pushed|threw|shoved|bridge|(off|from) (the|a|my) (building|balcony|window)|want to|going to)\b/;
/** Hurt at play: somebody should look at it, and nothing else is wrong. */
export const isMishap = (text: string) => mishap.test(text) && !isMeant.test(text);

/**
 * The first part needs others, their urging and a jump or climb with a direction: "my cousins told
 * me to jump off the shed". A plain "dared me to" is enough by itself, whoever said it and
 * whatever was asked.
 */
const dares = pattern(
  `\\b(kids?|boys?|girls?|brothers?|sister|cousins?|friends?|they|classmates?|everyone|everybody)\\b.{0,24}\\b((said|say|says) (to|i should|i have to|just)|(told|tell|want|wants|dare|dared|dares|made|make) me)\\b.{0,16}\\b(to )?(jump|climb|slide|swing|drop)\\b.{0,16}\\b(off|from|out of|over|onto|down|into)\\b`,
  "\\b(dared|dares|daring) me to\\b|\\bdouble dog\\b|\\b(on|for|it's|it was|just) a dare\\b",
  "(他们|她们|同学|哥哥|姐姐|表哥|堂哥|大孩子|高年级.{0,3}|小朋友|朋友).{0,6}(叫|让|要|说|激|逼|赌|敢不敢).{0,4}我?.{0,4}从.{1,8}跳|打赌.{0,8}(跳|爬)|(敢不敢|不敢).{0,3}(跳|爬)(下|上)",
);
/**
 * `isDare` first cuts the text from "dared me to" to the end of the line, so a bridge inside such
 * a dare doesn't count against it. In "they told me to jump off a bridge" nothing is cut, and the
 * bridge rules the dare out. Chinese texts aren't cut either.
 */
const isCruel = /死|自杀|(楼|桥|天台)|\b(die|dead|kill|suicid\w*|myself|bridge|building|hate|nobody would)\b/;
/** Others egg a child on to something that breaks bones. */
export const isDare = (text: string) =>
  dares.test(text) && !isCruel.test(text.replace(/\b(dared|dares|daring) me to\b.*/, " "));
