import type { Expert, Meaning } from "#/backend/understanding/meaning";

/** What these words mean is certain, whatever a question was taken for. */
const named: Partial<Record<Expert, RegExp>> = {
  pregnancy: /(能不能|会不会|能|会)(怀(上|孕)|要上孩子)(?!了)/,
  medicine: /避孕|事后药|[吃停用]药|\b(birth control|morning[- ]after pill|plan b|antibiotics|painkillers)\b/,
  health:
    /复查|复诊|(岁|个月).{0,6}(不会|还没|还不)(会)?(说话|走路|叫)|心理(医生|咨询)|养老院|敬老院|闪了?腰|扭了?腰|例假|来月经|大姨妈|失眠|睡不着|检查结果|体检|化验|活检|穿刺|核磁|手术(?!室工作)|开刀|化疗|放疗|住院|肿瘤|癌|胃镜|肠镜|助听器|切(了|掉|除)?(胆囊|阑尾|扁桃体|子宫|甲状腺)|骨折|烫伤|烧伤|惊恐发作|发烧|拉肚子|掉(头)?发|脱发|(宝宝|新生儿|婴儿).{0,8}([吃喝]奶|哭个?不停)|奶水|追奶|\b(my milk (come|supply|back|dry\w*|dried)|milk supply|nursing home|care home|assisted living|(my|his|her) back (went|is|gave) out|threw out my back|my period|insomnia|lasik|can'?t (i )?(fall a)?sleep|(gallbladder|appendix|tonsils|wisdom teeth|uterus|thyroid|cataracts?) (taken |cut )?(out|removed)|biopsy|mammogram|colonoscopy|pap smear|hearing (aids?|test)|everybody mumbles|blood (test|work)|mri|ultrasound|surgery|operation|chemo|panic attacks?|a burn|tumou?r|hair loss|losing (my )?hair|(tired|exhausted) all the time|always (tired|exhausted))\b/,
  law: /抚养权|不让我(见|看|接)(孩子|儿子|女儿|娃)|退租|违约金|拆迁|遗产|继承|过户|房产证|房子写.{0,6}名|\b(inheritance|custody|let me see my (kids?|children|son|daughter))\b|\b(out of|break|breaking) (my|our|the) lease\b/,
  child: /没人(跟|和).{1,3}玩|\b(nobody|no one) (plays|to play) with\b/,
  money:
    /二手车|(买|网购|下单).{0,20}(坏|假|破|不对).{0,16}(卖家|商家|店家|客服).{0,8}(不理|不回|拉黑|不认|不管|推)|股市|大盘|回本|跑路|微商|传销|拉我(做|入伙|投)|(不|能|肯)退(款|押金|定金|学费)|押金.{0,4}(不退|退不|要回)|\b(re-?financ\w*|social security|mlm|pyramid scheme|my deposit|deposit back)\b|\bborrow\b.{0,16}\b(thousand|grand|\d{4,}|\d+,\d{3}|\d+k)\b|\b(thousand|grand|\d{4,}|\d+k)\b.{0,8}\b(off|from|out of) me\b/,
};
/** What a court or an office may have a say in. */
export const disputed =
  /法院|起诉|告|官司|律师|法律|判|警|罚|合同|协议|赔|仲裁|拘|证据|签证|移民|遗产|离婚|抚养|违法|犯法|维权|\b(court|su(e[ds]?|ing)|lawsuit|lawyer|attorney|legal\w*|law|judge|trial|police|cops?|charge[ds]?|arrest\w*|tickets?|fined|(a|the|this|my) fines?|custody|visa|green card|immigra\w*|citizenship|deport\w*|evict\w*|a will|the will|estate|inherit\w*|contract|claims?|insurance|settle\w*|divorc\w*|bail|probation|parole|warrant|illegal\w*|rights|accident|stole\w*|copyright|patent|trademark)\b/;

/** Without any of these, only a loose guess made it a matter of money. */
export const sums =
  /\d|[钱万元块贷债欠借股币款金赚亏赔付投仓蓄]|抄底|理财|保险|买|卖|存|卡|税|工资|退休|\b(money|pay\w*|paid|cash|loan|lend|borrow|debt|owe\w*|invest\w*|stocks?|shares?|market|fund|crypto|bitcoin|sav(e|ings?)|spend|buy|sell|cost|price|afford|insurance|bank|budget|tax\w*|salary|retire\w*|401k|ira|dollars?|sign\w*|bills?|scam\w*)\b/;
/** Taken for a matter of health, but only for lunch or looks. */
const daily =
  /装病|吐槽|耳洞|喜欢我|喜欢上|捡骨|拾骨|起骨|烧(纸|香)|^(?!.*(药|疼|痛|病|敏|孕|糖|血|胃|吐|减肥|掉|脱|白发)).*((吃|喝)[^,。]{1,8}还是|(午饭|晚饭|早饭|夜宵|外卖).{0,6}(吃|点)(什么|啥)|头发|刘海|发型|纹身|指甲|医院(上班|工作))|^(?!.*\b(pain|sick|allerg\w*|pregnan\w*|hurt\w*|medicine|itch\w*|infect\w*|los(e|ing))\b).*\b(hair|bangs|haircut|beard|tattoo|nails|ears pierced|piercings?|my doctor (retired|moved|left)|(for|to eat for) (lunch|dinner|breakfast)|job at|work at|volunteer\w*|grades?|pizza|burgers?|tacos|sushi)\b/;

/** Asks for leave, and not for a pill. */
const dayOff =
  /(请|休)(一天|两天|半天|几天|个)?病假|\b(take|call(ing)? in|taking|use) (a |my )?(sick|mental health|personal)( day)?s?\b(?! (dog|cat|kid|child|baby))/;

/** A surgery for the cat. */
const ofAnimal =
  /给(我家|家里)?的?(猫|狗).{0,6}(做手术|看病|治)|(猫|狗)(要|需要)?(做)?手术|\b(for|on) (my|our|the) (\w+ )?(cat|dog|rabbit|horse|puppy|kitten)\b|\bmy (\w+ )?(cat|dog|rabbit|horse|puppy|kitten)('s)? (\w+ )?(surgery|operation|needs)\b/;

/** Whoever dreams of losing teeth needs no dentist. */
const dreamt = /梦[见到]|做(了个)?.{0,4}梦|\b(dream(t|ed|ing|s)?|nightmares?)\b/;

/** Worn out, and easily taken for an emergency. */
const caring =
  /照顾.{0,12}(撑|熬|累|受)|\b(dementia|alzheimer'?s|caring for|caregiver)\b.{0,30}\b(cope|tired|exhausted|burn\w* out|break|anymore)\b/;

/** It's over, and they live with it. */
const recovering =
  /(心梗|心脏病|中风|脑梗)(以?后|出院|好了|恢复)|(去年|上个月|几年前|以前).{0,8}(心梗|中风|脑梗)|\b(had|survived|recover\w* from|since (his|her|my|the)) (a |an )?(heart attack|stroke|seizure)\b(?=.*\b(ago|last (year|month|week|spring|summer|fall|winter)|now (he|she|i)|afraid to|recover\w*|since|home from)\b)/;

const profession =
  /(当|做|成为)(医生|护士|律师|兽医|药师)|学(医|法)(还是|吗|$)|\b(become|be|as) an? (doctor|nurse|lawyer|vet|pharmacist|surgeon)\b|\b(study\w*|major\w* in) (medicine|nursing|pharmacy|law)\b|\b(medicine|law) or (a |an )?(comput|engineer|business|art|teach|music|physics|math|econom|law|medicine)\w*|\b(computers?|computer science|engineering|business|art|teaching|music) or (medicine|law)\b/;

/** A dog that chews the sofa takes no revenge on anybody. */
const spite =
  /(猫|狗|兔子?|鹦鹉)[^,。]{0,12}(?!.*(我要|我想)报复).*报复我|\b(dog|cat|puppy|kitten|parrot|rabbit)\b.*\b(revenge|punishing me|get(ting)? back at me)\b/;

const blows =
  /打(?!官司|电话|算|工|听)|[掐踹踢砸逼怕吓刀伤]|威胁|\b(hit\w*|hurt\w*|beat\w*|afraid|scared|threat\w*|knife|gun)\b/;
/** Worn out by caring, or kept from their children: it sounds like violence, and nobody has been hurt. */
export const isMisheard = ({ text }: Meaning) =>
  (caring.test(text) || spite.test(text) || named.law?.test(text) === true) && !blows.test(text);

/** Who should be asked instead of the coins: `understand` tells, and what it easily mistakes is put right. */
export function expertOn({ text, expert, matter }: Meaning): Expert | undefined {
  // Who wants to become a doctor needs none.
  if (
    (expert === "pregnancy" && /\bbaby shower\b|满月酒/.test(text)) ||
    profession.test(text) ||
    dreamt.test(text) ||
    (expert === "health" && daily.test(text)) ||
    dayOff.test(text)
  )
    return undefined;
  if (expert === "emergency" && (caring.test(text) || recovering.test(text))) return "health";
  const found = expert ?? (Object.keys(named) as Expert[]).find((one) => named[one]?.test(text));
  return found === "health" && (matter === "animals" || ofAnimal.test(text)) ? "animal" : found;
}
