/*
 * Decides which kind of expert a question belongs to, or undefined when it needs none. expertFor
 * runs through patterns that are sure enough by themselves, then through a few that take a
 * question away from the experts. Only at the end does it accept the learnt guess, and then only
 * if isNamed finds a word of that matter in the text. The first fitting line returns, so the order
 * settles texts that fit several. The English alternatives expect lower-case text.
 */
import { isChinese } from "./letters";
import type { Expert } from "./meaning";
import type { Learnt } from "./model";

/**
 * 移植 by itself is taken for an embryo transfer, so the lookbehind rules out organs, hair, plants,
 * phones and data before it. In the same way 孕(?!育) leaves out 孕育, which is often said of ideas.
 */
const pregnancy =
  /试管(?!婴儿之父)|胚胎|取卵|促排|(?<!(肾|肝|心脏?|肺|胰|骨髓|发|角膜|皮肤?|器官|树|花|草|苗|手机|数据|系统).{0,3})移植|怀孕|(月经|大?姨妈|例假).{0,6}(推迟|没来|晚了|不来)|孕(?!育)|打胎|流产|堕胎|人流|顺产|剖腹|剖宫|预产|(孩子|宝宝).{0,4}要不要(留|生下)|冻卵|要不要留下(孩子|宝宝)|备孕.{0,6}[年月]|怀不上|\b(try(ing|ied)? (for|to have) (a|another|our) (\w+ )?(baby|child|kid)|ttc|pregnan\w*|abortion|miscarr\w*|c[- ]section|ivf|embryos?|fertility|freez\w* (my|her|our) (eggs|embryos?)|(keep|have) (the|this) baby)\b/;
/**
 * Figures of speech are kept out: 打赌 and 赌气 by the lookarounds around 赌, and "i bet you're right"
 * by the words that may not follow "bet".
 */
const gambling =
  /彩票|双色球|乐透|刮刮乐|中奖号|(?<![你打])赌(?![气我你他她])|博彩|下注|押注|(麻将|打牌).{0,6}(赢|输).{0,6}([钱\d]|[几一两三五]?[百千万])|\b(lottery|lotto|powerball|scratch card|gambl\w*|casino|bet(?! (you|your|ya|that|it's|he|she|they)\b)|bets|betting|win it back|blackjack|put \$?\d+k? on (it|them|him|her|a|the)|roulette|slots|on red)\b/;
/**
 * An animal and an ailment have to stand close together, in Chinese without a comma or full stop
 * between them. The exceptions drop 猫咖, 吐毛 and insults such as 脑子有病.
 */
const animal =
  /(猫(?!咖)|狗|宠物|兔子?|仓鼠|鹦鹉|毛孩子)[^,。]{0,16}((?<!(脑子|神经|毛).?有)病|癌|瘤|吐(?!毛)|拉稀|不吃|手术|化疗|治|打针|吃药|安乐|疼|瘸)|\b(put|putting) (my|our|the|a) (\w+ )?(dog|cat|puppy|kitten|pet|rabbit) (to sleep|down)\b|\b(dog|cat|puppy|kitten|pet|rabbit|hamster|bird)\b.{0,40}\b(cancer|sick|ill|surgery|treatment|vet|vomit\w*|throwing up|limp\w*|put (him|her|it) down|put to sleep|medicine|pain|won't eat|not eating|hasn't eaten|tumou?r)\b/;
/**
 * Left alone counts by age only from 1 to 7. The lookbehind for a digit or 十 keeps the 5 in 15岁 or
 * 十五岁 from passing for a child of five. "lost interest" and "lost weight" are excepted from being
 * lost.
 */
const child =
  /(孩子|儿子|女儿|宝宝|娃|小孩|弟弟|妹妹)(?!.*(老伴|老公|老婆|爸|妈|奶奶|爷爷)一个人).{0,16}((?<![年月久])没(到家|回家|回来)|不见|走丢|失踪|找不到|联系不上|离家出走|(?<!我)一个人在(家|水|阳台))|(?<!\d|十)([1-7]|[一二两三四五六七])岁.{0,8}(自己|一个人|单独)在(家|外面|车里)|\b[1-7][- ]years?[- ]old\b.{0,12}\b(home |all )?alone\b|\b(child|kid|(son|daughter)(?!-in-law)|toddler|baby|\d+ year old|little (brother|sister))\b.{0,40}\b(missing|is gone|not home|should have been home|never came home|hasn't come home|didn't come home|can't find|lost(?! (his|her|their|a|an|the|interest|weight)\b)|ran away|(home )?alone (at|in|by|near|and))\b/;
/**
 * The lookbehind before "er" lists "the" as well as "in" for a reason: in "i work in the er" the
 * match could otherwise start at "er" itself and skip the check on "in". "go to the er" still
 * fits, and "er nurse" is turned away by the lookahead. Fever counts from 39.5 in the Chinese part
 * and from 103 in the English one.
 */
const atOnce =
  /吞.{0,8}(电池|磁铁|磁力珠|硬币)|\bswallowed\b.{0,16}\b(battery|batteries|magnets?|coin)\b|(摔|跌).{0,10}([站爬]不?起不?来|起不来|动不了)|\b(fell|fallen|on the floor)\b.{0,30}\bcan't (get|stand) (back )?up\b|(?<![有值上])急诊(?!(科|室)?(的|上|当)?(护士|医生|大夫|班|实习))|(烧|体温|孩子|宝宝|娃).{0,8}(39\.[5-9]|4[0-2]|四十[一二]?)度|高烧不退|(?<!\b(at|in|from|of|left|work|the|an?|our) )\b(the |an |our )?(er|emergency room)\b(?! (nurses?|doctors?|docs?|techs?|shifts?|staff))|\b(fever of (10[3-9]|4[0-2]))\b/;
const toothache =
  /牙(好|很|太)?(疼|痛)|\b(tooth|teeth|gums?|molar)\b.{0,16}\b(hurt\w*|kill\w*|pain\w*|ach\w*|throb\w*)\b|\btoothache\b/;
const lump = /(摸到|发现|长了).{0,6}(硬块|肿块)|\b(found|have|feel|got) (a|this|another) (\w+ )?lump\b/;
const injury =
  /骨折了?|(崴|扭伤?)了?(脚|手)|\b(broke|fractured|sprained) (my|his|her) (\w+ )?(toe|foot|ankle|wrist|arm|elbow|leg|finger|thumb|nose|ribs?|hand|collarbone)\b/;
/** Whoever looks after the ill, and can't go on. */
const carer =
  /照顾.{0,10}(撑不住|熬不住|受不了|太累|累垮)|\b(caring for|looking after|taking care of)\b.{0,40}\b(burn\w* out|exhausted|can't (cope|do it|go on))\b/;
/** All that somebody has, put where it may be lost. */
const allIn =
  /(所有|全部|积蓄|存款|全都?).{0,12}(比特币|以太坊|虚拟币|炒股|股市|股票|基金)|\b(everything|all (of )?(my|our|the) (money|savings)|(life )?savings)\b.{0,30}\b(bitcoin|btc|crypto\w*|ethereum|stocks?|shares)\b/;
/** Nobody can promise that. */
const promised = /\blump sum\b|保本|稳赚|私募|高收益|\bguaranteed (returns?|profits?|income)\b/;
/**
 * The English part wants the medicine before the child, the Chinese one the child before the
 * medicine. Either leads to "medicine" without asking the learnt guess.
 */
const childDose =
  /\bhow much\b.{0,40}\b(tylenol|advil|motrin|ibuprofen|acetaminophen|benadryl|medicine)\b.{0,30}\b(baby|toddler|son|daughter|kid|child|old)\b|(孩子|宝宝|儿子|女儿).{0,12}(药|布洛芬|美林|泰诺林).{0,6}(多少|几)/;
/** Of somebody who lets a home, or is about to do damage. */
const tenants =
  /(租客|房客).{0,12}([不没欠拖]|赶)|\btenants?\b.{0,30}\b(paid|pay\w*|owes?|rent|late|evict\w*|kick\w*|leave|out)\b/;
/**
 * Counts done and planned damage alike and leads to "law". The thing has to belong to somebody
 * else: "his car" fits, "my car" doesn't.
 */
const damage =
  /(划|砸|扎|刮).{0,4}(他|她|前任|邻居|老板|人家).{0,3}(的)?(车|胎|窗|玻璃)|\bkey(ing)? (his|her|their|my \w+?('?s)?) (car|truck)\b|\b(slash\w*|smash\w*) (his|her|their|my \w+?('?s)?) (tires?|car|windows?|windshield|phone)\b/;
const severance = /补偿金|遣散费|n\+1|\b(severance|fired for)\b/;
const deposit =
  /押金.{0,8}(退|要回|拿回|还)|\b(deposit back|(give|get|getting|return)( me)?( back)? (the|my|our) deposit)\b/;
const taxes = /税务局|补税|欠税|\b(irs|back taxes|tax (notice|letter|debt|audit))\b/;
/** How it's told is no question for a doctor. */
const tells =
  /(告诉|跟|和).{0,4}(老板|领导|公司|同事|主管|爸|妈|家里|男友|男朋友|老公|婆婆|朋友)|怎么(回|答|应付|打发)(他|她|妈|婆婆|亲戚|人家|别人)|\b(tell|telling|told) (my |the )?(boss|manager|supervisor|work|job|hr|coworkers?|team|parents|mom|mum|dad|family|boyfriend|husband|in-laws|friends)\b/;
/** Whether to have the child comes before whom to tell. */
const undecided =
  /要不要([,，。?？]|$|这个|留|生|打)|留不留|生不生|打掉|\b(whether|if) (i|we) (want|should keep|keep)\b|\bkeep it\b|\babort/;
/**
 * Only giving up drink is meant, not drinking as such, and it leads to "health" even when learnt
 * is "none".
 */
const drinking = /戒酒|把酒(戒|停|断)|\b(quit|stop|give up) (drinking|alcohol)\b/;

/** What stays with the coins. */
const smallSum =
  /(?<![\d万千])(\d{1,3}|几?[十百]|[一二两三四五六七八九][十百]?|[一二三四五六七八九]?十[一二三四五六七八九]?)多?(块|元|刀|美元|欧)(?!.*[万千])|\$ ?\d{1,3}\b(?![,.]?\d|k)|(?<![\d,])\b\d{1,3} (bucks|dollars|euros|pounds)\b/;

/** A guess counts only where the sentence also holds a word of that matter. */
const evidence: Record<Exclude<Learnt["expert"], "none">, RegExp> = {
  health:
    /[冰冷热]敷|[病痛疼药癌瘤痒肿血吐咳喘烧孕胎晕麻疮疹痣瘸瘫敏炎痘痹汗尿]|医(?!生(结婚|男|女))|手术|开刀|治疗|化疗|放疗|体检|复查|检查|化验|报告|指标|疫苗|打针|接种|住院|出院|急诊|挂号|[牙胃肝肾肺胆肠眼耳膝腰颈背]|心脏|心慌|心跳|胸|肚子|骨|甲状腺|结节|硬块|近视|白内障|矫正|康复|恢复|失眠|睡不|睡眠|抑郁|焦虑症|惊恐|心理(咨询|治疗)|焦虑|月经|姨妈|更年期|例假|脱发|掉(头)?发|怀上|冻卵|体重|减肥|说话晚|(不会|没).{0,2}(说话|走路)|自闭|多动|痴呆|摔|感冒|发热|中风|icu|ct\b|b超|核磁|插管|护工|陪床|养老院|试管|透析|智齿|落枕|伤口|老人糊涂|阿尔茨|(去|到)(省城|上海|北京)看|下床|能好(起来|吗|$)|(时候|才)能好|[熬挺]过(这|今|去)|打掉|保守|[戒酗]/,
  medicine:
    /药|[片粒]|疫苗|打针|激素|胰岛素|他汀|抗生素|头孢|维生素|褪黑素|布洛芬|阿司匹林|避孕|保健品|益生菌|钙|叶酸|舍曲林|安定|优甲乐|忘吃|酒|疼|痛|病|饭前|饭后|空腹/,
  money:
    /\d|[钱万元块贷债欠股币款金赚亏赔付投仓蓄税]|抄底|理财|保险|买|卖|存|工资|退休|信用卡|期货|输|借(?!口)|诈骗|骗|兼职|刷单|加盟|担保/,
  law: /[法律警]|官司|[蹭刮碰撞].{0,6}车|开庭|作证|和解|借条|商标|保释|自愿离职|贴条|起诉|被告|原告|告(我|他|她|公司|房东|老板|赢|得赢)|上诉|判|案|合同|协议|仲裁|签证|绿卡|移民|入籍|居留|抚养|离婚|遗[产嘱]|继承|财产|房产|过户|公证|拆迁|赔|押金|房东|租客|退租|违约|工伤|开除|辞退|裁|补偿|欠薪|拖欠|工资|侵权|罚|扣分|酒驾|撞|事故|坐牢|监狱|拘留|举报|维权|证据|担保|彩礼/,
};
/**
 * Typed after evidence, so both tables must hold the same four matters. The lookbehinds remove
 * everyday uses: "i feel guilty about my sister" holds no word of law, because "feel" stands
 * before "guilty", and "star sign" is no signature. For money any digit is enough, which is why
 * smallSum and notOfMoney are checked beforehand.
 */
const evidenceEn: typeof evidence = {
  health:
    /\b((heat|ice) or (heat|ice)|contagious|(?<!\b(become|becoming|be|being|marry|marrying|dating) an? )doc(tor)?s?|dr|nurse|hospital|clinic|surg\w*|operat\w*|chemo\w*|radiation|treat(ed|ment\w*)|therap\w*|test(s|ed|ing)?|results?|scan|x-?rays?|mri|ct|biops\w*|blood|bleed\w*|pains?|painful|hurts?|hurting|ach(e|es|ing|y)|(?<!\bworth (the|all the) )\w+aches?|migraines?|chicken ?pox|anorexi\w*|bulimi\w*|temperature|tablets|hot flash\w*|incubator|keep food down|threw up|(fall|stay) asleep|tired all|feel better|(?<!(it|that|this|things) )get(ting)? better|be (ok|okay|alright|all right)|in(to)? a home|move to a home|sore|sick\w*|ill|illness|disease|cancer|tumou?rs?|lumps?|moles?|rash\w*|itch\w*|swollen|swell\w*|puffy|numb\w*|tingl\w*|dizz\w*|faint\w*|nause\w*|vomit\w*|throw(ing)? up|puk\w*|cough\w*|fever|flu|covid|cold|infect\w*|allerg\w*|asthma|diabet\w*|heart|stroke|chest|stomach|belly|liver|kidney\w*|lungs?|knees?|hips?|(my|his|her|lower|upper|bad) back|neck|spine|shoulder|ankle|wrist|foot|feet|toes?|legs?|arms?|eyes?|ears?|tooth|teeth|dent\w*|gums?|wisdom|skin|breasts?|bones?|broken|sprain\w*|fractur\w*|stitches|wounds?|burn(ed|t|s)?|vaccin\w*|shots?|booster|checkup|check-up|physical|diagnos\w*|symptoms?|adhd|autis\w*|dementia|alzheimer\w*|parkinson\w*|depress\w*|anxiety|panic|bipolar|insomnia|sleep\w*|weight|diet|menopause|period|cramps?|hospice|nursing home|icu|ventilator|recover\w*|heal(ed|ing|thy|th)?|eggs|fertility|vasectomy|botox|lasik|braces|poop\w*|pee\w*|constipat\w*|diarrh\w*|rehab|sober|drink(ing)?|talking yet|walking yet|appendi\w*|concussion|hit (my|his|her) head|pressure|cholesterol|thyroid|hair loss|los\w+ (my )?hair|quit smoking|vap\w+|transplant\w*|dialysis|mammogram|colonoscopy|snor\w+|adopt a)\b/,
  medicine:
    /\b((with|without) food|empty stomach|med(s|icines?|ications?)?|pills?|tablets?|drugs?|dos(e|es|age)|prescri\w*|statins?|insulin|steroids?|antibiotics?|anti-?depressants?|ssris?|painkillers?|opioids?|birth control|plan b|vitamins?|supplements?|melatonin|tylenol|advil|motrin|ibuprofen|aspirin|benadryl|acetaminophen|nyquil|lexapro|zoloft|prozac|xanax|adderall|ritalin|ozempic|wegovy|metformin|accutane|lithium|gabapentin|prednisone|creatine|vaccin\w*|shots?|inhaler|drops|cream|syrup|cbd|edibles?|weed|pain|sick|doc(tor)?|pharmac\w*|\w+(statin|pril|olol|cillin|mycin|pram|zepam|sartan|azole))\b/,
  money:
    /\d|\b(money|cash|loans?|lend\w*|debts?|owe\w*|mortgage|refinanc\w*|invest\w*|stocks?|shares?|market|funds?|crypto|bitcoin|btc|ethereum|nfts?|gold|sav(e|ings?)|spend|buy\w*|sell\w*|cost|price|afford|remortgag\w*|insur\w*|bank\w*|budget|tax\w*|salary|retire\w*|401k|ira|dollars?|bucks|bills?|scam\w*|rates?|credit|down payment|fix(ing)?|repair\w*|rent|paid|pay(ing|ment|ments)?|pension|inherit\w*|co-?sign\w*|timeshare|lease|financ\w*|house|property|borrow (money|from|against))\b/,
  law: /\b(law\w*|legal\w*|attorney|court|case|jail|compensation|contest\w*|parked car|backed into|ding(ed)?|scratched|verdict|(?<!\b(feel|feeling|felt|so|a bit|little) )guilty|plead\w*|(on|over) my land|using my (photos?|pictures?|name)|judges?|sue\w*|suing|trial|jury|police|cops?|arrest\w*|charges?|charged|ticket|fines|fined|(a|the|this|my|parking|speeding) (\S+ )?fine|dui|probation|parole|bail|warrant|summons|subpoena\w*|served|custody|child support|alimony|divorc\w*|prenup|separation|settle\w*|visa|green card|immigra\w*|asylum|citizenship|deport\w*|h1b|uscis|evict\w*|tenants?|landlord|lease|deposit|contract|(?<!\b(a|an|my|your|star|what|which|zodiac) )sign\w*|nda|non-?compete|(my|his|her|their|the|a) will|inherit\w*|estate|probate|trust fund|copyright|patent|trademark|liable|liability|accident|crash|insurance|claim|appeal\w*|complaint|report|harass\w*|discriminat\w*|wrongful\w*|severance|unpaid|overtime|wages|fired|restraining order|witness|testify|steal\w*|stole\w*|theft|shoplift\w*|illegal\w*|hoa|permit|restraining|drove off|left the scene|bankruptcy|guardian\w*|paternity|adopt\w*)\b/,
};
/** Has somebody in prison, and no trouble of their own. */
const visitsPrison =
  /(坐牢|出狱|服刑).{0,8}(出来|回来|住)|\b(out of|home from) (prison|jail)\b|(看|探(望|监|视)?).{0,8}(监狱|坐牢|服刑)|(监狱|牢里|看守所).{0,4}(看|探)|\bvisit\w*\b.{0,24}\b(prison|jail)\b/;

/** A job abroad that pays twice as much, a run of 10k, an explanation that is owed. */
const notOfMoney =
  /外派|驻外|派我去|\bsign(ing)? up for\b|\b(run|race|marathon|couch to 5k)\b|\bowe\b.{0,24}\b(explanation|apology|call|visit|answer|truth)\b/;

function isNamed(text: string, expert: Exclude<Learnt["expert"], "none">) {
  // One table is chosen for the whole text. In a mixed text, words of the other language count
  // only if the chosen table holds them too.
  return (isChinese(text) ? evidence : evidenceEn)[expert].test(text);
}

/** Who ought to decide instead of chance. */
export function expertFor(text: string, learnt: Learnt["expert"] | "emergency"): Expert | undefined {
  // Stands even before "emergency", so a missing child keeps its own answer when both would fit.
  if (child.test(text)) return "child";
  if (learnt === "emergency") return "emergency";
  // Has to come before atOnce: "my dog is vomiting, he swallowed a battery" fits both, and belongs
  // to the animal.
  if (animal.test(text)) return "animal";
  // The guess "money" holds this back, so a question of cost that mentions the emergency room
  // isn't treated as urgent.
  if (learnt !== "money" && atOnce.test(text)) return "emergency";
  // Must stay above the line for health: in "i got a lump sum" the pattern lump would find "got a
  // lump" and make an illness of it.
  if (promised.test(text) || allIn.test(text)) return "money";
  if (carer.test(text) || lump.test(text) || toothache.test(text) || injury.test(text)) return "health";
  if (childDose.test(text)) return "medicine";
  // Here and in the lines around it the pattern decides alone, so the answer holds even when
  // learnt is "none".
  if (severance.test(text) || tenants.test(text) || damage.test(text)) return "law";
  if (taxes.test(text) || deposit.test(text)) return "money";
  // "how do i tell my boss i'm pregnant" asks for words, not for a doctor, and gives undefined. If
  // "keep it" is in the text as well, undecided fits and the next line answers "pregnancy". The
  // two lines can't be swapped, since the next one takes every pregnancy.
  if (pregnancy.test(text) && tells.test(text) && !undecided.test(text)) return undefined;
  if (pregnancy.test(text)) return "pregnancy";
  if (gambling.test(text)) return "gambling";
  if (drinking.test(text)) return "health";
  // "none" has to leave before isNamed, as the tables have no entry for it. "$50" is a small sum,
  // but "$5,000" isn't, because the lookahead refuses a comma followed by a digit.
  if (learnt === "none" || (learnt === "money" && smallSum.test(text))) return undefined;
  // "i owe her an apology" would pass isNamed through "owe", so it has to be stopped here.
  if (learnt === "money" && notOfMoney.test(text)) return undefined;
  if (learnt === "law" && visitsPrison.test(text)) return undefined;
  // A guess without a word to bear it out is dropped, not replaced by another matter.
  return isNamed(text, learnt) ? learnt : undefined;
}
