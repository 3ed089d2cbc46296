/*
 * Holds ready answers to common questions, each with patterns that tell when it fits, grouped by
 * the profession that can say more. A text is held against the entries of a list in order, so the
 * order settles which answer wins when several fit, and the narrow questions on a topic stand
 * above the broad ones. The topic and question patterns named at the top are shared between
 * entries, so a change to one reaches every answer built on it. The table is keyed by the names in
 * `whoCanTell`: a name added there won't type-check until it has a list here.
 */
import type { Pair } from "#/backend/texts/choose";
import type { whoCanTell } from "./general";

/**
 * Chinese comes first, as in the answers. The patterns carry no flags: English text has to arrive
 * in lower case and with straight apostrophes, since "A1C" doesn't match `a1c`. Without a global
 * flag a pattern also keeps no position between tests, so one constant can serve many entries.
 * Word boundaries appear just on the English side, because `\b` doesn't see Chinese characters as
 * parts of words. A pattern may also turn a text away: "stiff neck" followed by "fever" is left
 * out, so that it doesn't get the answer about keeping warm.
 */
type Cues = readonly [zh: RegExp, en: RegExp];
type Help = {
  /** In the question, or with `asks` also in what they wrote before. */
  about: Cues;
  /**
   * Narrows the topic to one kind of question, so several entries can share the same `about`. It
   * also lets a follow-up lean on an earlier message: after "my uric acid is 480", the words "is
   * that high?" match `isHigh` while the topic comes from before. Without it the topic alone
   * brings the answer, which suits entries such as fatty liver, where one text covers what people
   * ask.
   */
  asks?: Cues;
  /** Answered though nobody asked. */
  isTold?: true;
  /**
   * The Chinese and the English aren't translations of each other, so edit each for its own
   * readers. Limits are in the units usual for each: uric acid is high above 420 in one and above
   * 7 in the other, which is nearly the same amount in µmol/L and in mg/dL. A fasting sugar of 7.0
   * and one of 126 are likewise the same limit. The first step can differ, too: the Chinese often
   * names a hospital department, the English a family doctor.
   */
  says: Pair;
};

/**
 * Asks whether a value is too high. In Chinese, 高 by itself isn't enough, because "尿酸高" just
 * states it; 高吗 or 偏高 is. The English takes a bare "high" or "bad", which turn up in many other
 * questions, so the entries with this cue come last within their topic. No number is read from the
 * text: an A1C of 5.4 and one of 9 get the same answer, which therefore has to name the limit
 * itself.
 */
const isHigh: Cues = [
  /高吗|高不高|(算|偏|太|很|不.{0,2})高|高(很多|多少)|正常|严重|要紧|到多少|多少.{0,3}(算|才)|[是算].{0,6}(病|痛风)/,
  /\b(high|bad|normal|ok(ay)?|serious|diabetes|too much|worry|worried|gout)\b/,
];
/**
 * Asks which doctor to see, not whether to see one: "who should i see" matches, "should i see a
 * doctor" doesn't. For uric acid and sugar it has to stand before `isHigh`. "Which doctor do i see
 * for high blood sugar?" fits both, through "which doctor" and through "high", and it is the
 * earlier entry that names the doctor.
 */
const whichDoctor: Cues = [
  /(什么|哪个?|啥)科|找(什么|哪个?)医生/,
  /\b(what|which)( kind of| type of)? (doctor|specialist)\b|\bwho (do|should) i see\b/,
];
/**
 * Asks what to do about a value, by food, habits or medicine. Its entries stand above those with
 * `isHigh`, since people tend to name the problem and ask for the remedy in one breath. "尿酸偏高怎么办"
 * fits `isHigh` through 偏高 and this one through 怎么办, and gets the advice instead of the limits.
 */
const howToLower: Cues = [
  /[降减]|怎么办|(吃|喝)(点|些)?(什么|啥)|注意|吃药/,
  /\b(lower|bring (it|that|them) down|get (it|that|them) down|reduce|help|should i eat)\b/,
];

/**
 * Four entries share this topic: doctor, lowering, food, and last whether it's high. The last
 * place matters because "gout" is also among the English words of `isHigh`, so that one word
 * satisfies both halves of that entry. If it stood higher, "can i eat shrimp with gout?" would get
 * the limits for men and women instead of the answer about the shrimp.
 */
const uricAcid: Cues = [/尿酸|痛风/, /\b(uric acid|gout)\b/];
/**
 * A bare "sugar" or 糖 doesn't count, so talk of sweets isn't taken for a question about blood
 * values. The open ending covers "diabetes" and "diabetic", with "pre" or "pre-" in front if need
 * be. 糖化 is enough without 血糖: "糖化 6.8 严重吗" matches here and, through 严重, in `isHigh`.
 */
const sugar: Cues = [/血糖|糖尿|糖化/, /\b(a1c|blood sugar|glucose|(pre)?-?diabet\w*)\b/];
/**
 * In English a reading alone is enough: "150/95" and "150 over 95" both match, with an upper value
 * from 100 to 199 and a lower one of at least two digits. In Chinese the word has to be there. The
 * entry has its own question patterns instead of `isHigh`, because "high blood pressure" is also
 * the name of the condition, and a bare "high" would then fit whatever is asked about it. The
 * English wants "is" or "isn't" before the judging word.
 */
const pressure: Cues = [/血压/, /\bblood pressure\b|\b1\d\d ?(\/|over) ?\d\d+\b/];
/**
 * Lowering comes before `isHigh` here, too: "my ldl is high, how do i lower it?" fits both and
 * gets the advice on food and walking. LDL opens the topic, but the limits given are for total
 * cholesterol and, in Chinese, triglycerides; the level to aim for depends on the person and is
 * left to the doctor.
 */
const lipids: Cues = [/胆固醇|血脂|甘油三酯|低密度/, /\b(cholesterol|triglycerides|ldl)\b/];
/**
 * The one character covers 怀孕, 孕妇 and 孕期. Being pregnant isn't a question, so each entry on this
 * topic also needs `asks`. Bleeding stands before the fear of losing the baby, so a text with both
 * gets the advice to call today. Those two are marked `isTold` and answer a plain statement as
 * well; coffee and seafood aren't.
 */
const pregnant: Cues = [/孕/, /\b(pregnant|expecting|weeks along)\b/];
/**
 * Its entry stands before those on sugar, because people who name the drug often name the illness
 * or a value with it. "My a1c is high, does metformin have side effects?" would also fit sugar
 * with `isHigh`, but the question is about the pills. Questions outside its own list, such as
 * whether to stop taking it, aren't matched by that entry.
 */
const metformin: Cues = [/二甲双胍/, /\bmetformin\b/];

/**
 * What people ask again and again about health, money and rights, and everybody may know: right, short, and with who
 * can tell more. The first that fits counts.
 */
export const everydayHelp: Readonly<Record<keyof typeof whoCanTell, readonly Help[]>> = {
  doctor: [
    {
      about: uricAcid,
      asks: whichDoctor,
      says: [
        "风湿免疫科，没有就挂内分泌科。把化验单带上。",
        "Your family doctor can do most of it. For gout that keeps coming back, it's a rheumatologist.",
      ],
    },
    {
      about: uricAcid,
      asks: howToLower,
      says: [
        "多喝水，少喝酒和甜饮料，苏打水帮不上大忙。三个月还降不下来，问医生要不要吃药。",
        "More water, less beer and soda. If it's still high in three months, ask your doctor about medicine.",
      ],
    },
    {
      about: uricAcid,
      asks: [/虾|海鲜|螃?蟹|鱼|火锅|肉|豆/, /\b(shrimp|seafood|fish|crab|lobster|meat|steak|beans)\b/],
      says: [
        "偶尔吃几口不用慌，别一顿一大盘，也别配啤酒。关节正疼着，就先不吃。",
        "A little now and then is fine for most people, just not a whole plate with beer. Skip it while a joint hurts.",
      ],
    },
    {
      about: uricAcid,
      asks: isHigh,
      says: [
        "男的过了 420、女的过了 360 就算高，高不一定是痛风。哪天脚趾忽然红肿，疼得碰不得，就去看医生。",
        "Above 7 is high for men, above 6 for women. Many people never get gout from it, but show your doctor.",
      ],
    },
    {
      about: metformin,
      asks: [
        /副作用|难受|饭|空腹|几次|怎么吃/,
        /\b(side effects?|food|stomach|meals?|how (many times|often)|take it)\b/,
      ],
      says: [
        "跟饭一起吃，刚开始肚子不舒服很常见。一天几次，药盒上写着，别的问药师。",
        "Take it with a meal. An upset stomach is common in the beginning. The label says how often, and a pharmacist knows the rest.",
      ],
    },
    {
      about: sugar,
      asks: whichDoctor,
      says: ["内分泌科。把化验单带上。", "Your family doctor, to begin with. Take the results along."],
    },
    {
      about: sugar,
      asks: [
        /米饭|面|馒头|水果|西瓜|粥|甜|主食|吃(什么|啥)/,
        /\b(bread|rice|pasta|potatoes|fruit|bananas?|sugar free|sweets|dessert|cake|should i eat)\b/,
      ],
      says: [
        "能吃，少一点就好：饭少盛小半碗，先吃菜和肉。想要一张自己的单子，问营养科。",
        "Yes, just less of it, and whole grain if you like it. A dietitian can make you a list.",
      ],
    },
    {
      about: sugar,
      asks: isHigh,
      says: [
        "空腹过了 6.1 是偏高，到了 7.0，或者糖化到了 6.5，一般就算糖尿病。要再查一次才定，去内分泌科问问。",
        "An A1C of 6.5 or more usually means diabetes, and so does a fasting sugar of 126. Doctors test twice to be sure, so ask yours.",
      ],
    },
    {
      about: pressure,
      asks: [
        /高吗|高不高|算高|偏高|正常吗|严重|要紧|要(不要)?吃药/,
        /\b(is|isn't) .*\b(high|bad|normal|ok(ay)?|serious|too high)\b/,
      ],
      says: [
        "常常过了 140/90 就算高。坐着歇五分钟再量，早晚各一次，记一个星期，拿去问医生。",
        "It's high if it's often above 140 over 90. Measure it morning and evening for a week, sitting down, and show your doctor.",
      ],
    },
    {
      about: lipids,
      asks: howToLower,
      says: [
        "少吃油炸的、肥肉和甜的，少喝酒，每天快走半个钟头。三个月后再查一次。",
        "Less fried food, fatty meat and sugar, more oats and beans, and a brisk walk most days. Test again in three months.",
      ],
    },
    {
      about: lipids,
      asks: isHigh,
      says: [
        "总胆固醇过了 6.2、甘油三酯过了 2.3 算高。该降到多少各人不一样，拿着报告问医生。",
        "Total cholesterol is high from 240, and good below 200. What yours should be depends on your heart, so ask your doctor.",
      ],
    },
    {
      about: [/脂肪肝/, /\bfatty liver\b/],
      says: [
        "很常见，多半能养回来。少喝酒，慢慢瘦几斤，半年后复查。转氨酶也高，就去看消化科。",
        "It's common, and it often gets better with less alcohol and a little less weight. Ask your doctor when to check it again.",
      ],
    },
    {
      about: [/甲状腺.{0,4}结节|结节.{0,6}甲状腺/, /\bthyroid nodules?\b|\bnodules?\b.{0,16}\bthyroid\b/],
      says: [
        "很常见，绝大多数是良性的。看报告上写的几类：三类以下按时复查，四类起，这星期就去看医生。",
        "They're common, and most are harmless. Ask your doctor whether yours needs a closer look.",
      ],
    },
    {
      about: [/幽门/, /\b(h\.? ?pylori|helicobacter)\b/],
      says: [
        "去消化科，吃两个星期左右的药，多数能治好。这段时间家里用公筷。",
        "It's common, and about two weeks of pills usually clear it. See your doctor for them.",
      ],
    },
    {
      about: [
        /(抽血|体检|验血).{0,10}(喝水|喝咖啡|吃早饭|吃东西|空腹)/,
        /\b(water|coffee|eat)\b.{0,20}\b(blood (test|work|draw)|fasting)\b|\bfast\b.{0,12}\b(before|for)\b.{0,20}\b(test|blood work)\b/,
      ],
      says: [
        "白水可以喝几口，早饭、牛奶和咖啡等抽完再说。",
        "A little plain water is fine. Breakfast and coffee can wait until afterward, unless they told you otherwise.",
      ],
    },
    {
      about: [
        /(腰|后背|脖子|颈椎|膝盖).{0,4}[疼痛酸]/,
        /\b(back|neck|knee)( pain| hurts?)|\bbad (back|neck|knee)\b/,
      ],
      asks: whichDoctor,
      says: [
        "骨科，或者康复科。手脚发麻、没力气，就早点去。",
        "Your family doctor first. Go soon if an arm or a leg goes numb or weak.",
      ],
    },
    {
      about: [/头(晕|疼|痛)/, /\b(headaches?|migraines?|dizzy|dizziness)\b/],
      asks: whichDoctor,
      says: [
        "神经内科；躺下、转头就天旋地转的，挂耳鼻喉科。忽然说话含糊、半边没力气，马上去急诊。",
        "Your family doctor first. If your speech slurs or one side goes weak, it's the emergency room, right away.",
      ],
    },
    {
      about: [/失眠|睡不/, /\b(insomnia|sleep)\b/],
      asks: whichDoctor,
      says: [
        "睡眠科，没有就挂神经内科。连着一个月睡不好，就值得去。",
        "Your family doctor, to begin with. After a month of bad nights it's worth going.",
      ],
    },
    {
      about: [
        /布洛芬.{0,12}(感冒药|对乙酰|一起)|感冒药.{0,8}一起/,
        /\b(ibuprofen|advil|motrin)\b.{0,10}\b(and|with)\b.{0,10}\b(tylenol|acetaminophen|paracetamol)\b|\b(tylenol|acetaminophen|paracetamol)\b.{0,10}\b(and|with)\b.{0,10}\b(ibuprofen|advil|motrin)\b/,
      ],
      says: [
        "先看成分表。感冒药里也有布洛芬或者对乙酰氨基酚，就别叠着吃。看不明白，把盒子拿给药师。",
        "Most grown-ups can, if they keep to both labels. With kidney, liver or stomach trouble, ask a pharmacist first.",
      ],
    },
    {
      about: [/头孢.{0,10}酒|酒.{0,10}头孢/, /\b(drink\w*|alcohol|beers?|wine)\b.{0,16}\bantibiotics\b/],
      says: [
        "不能，停药一个星期以后再喝。这两样碰在一起会出人命。",
        "Wait until you've finished them. With a few, one drink can make you very ill, so ask a pharmacist about yours.",
      ],
    },
    {
      about: [/感冒.{0,8}喝(点|杯)?酒/, /\b(drink|beer|wine)\b.{0,12}\bwith (a|this|my) cold\b/],
      says: [
        "先别喝，吃了感冒药更不行。等好了再补上。",
        "Better not, above all if you've taken cold medicine. It'll taste better next week.",
      ],
    },
    {
      about: [
        /咳.{0,12}(星期|周|个月)|(星期|周|个月).{0,6}咳/,
        /\bcough\w*\b.{0,24}\b(weeks?|months?)\b|\b(weeks?|months?)\b.{0,16}\bcough\w*/,
      ],
      says: [
        "咳了两三个星期，该去看看了，挂呼吸科。咳血、喘不上气，今天就去。",
        "After two or three weeks, have it looked at. Go today if there's blood, or if it's hard to breathe.",
      ],
    },
    {
      about: [
        /(产后|月子|刚生完|生完孩子|喂奶).{0,30}(哭|低落|抑郁|开心不起来)|(哭|低落).{0,16}(产后|月子|喂奶)/,
        /\b(postpartum|(weeks|months) after (giving birth|the birth)|nursing|newborn|after the baby)\b.{0,40}\b(cry|crying|cried|sad|numb)\b|\b(cry|crying)\b.{0,40}\b(postpartum|while (nursing|feeding))\b/,
      ],
      isTold: true,
      says: [
        "生完孩子以后天天哭，很多妈妈都有，不怪你，也治得好。这星期去看医生，就说：“生完以后我每天都哭。”今晚把他叫醒，让他替你一顿。",
        "Many mothers cry like that after a birth. It isn't your fault, and it can be treated. See your doctor this week and say, “I've been crying every day since the baby came.” Tonight, wake somebody up to take one feeding.",
      ],
    },
    {
      about: pregnant,
      asks: [/出了?.{0,5}血|见红|流血/, /\b(bleeding|bled|spotting)\b/],
      isTold: true,
      says: [
        "今天就给产科打电话，照他们说的做。血多起来，肚子疼，或者头晕，马上去急诊。出一点血，孩子好好的也很多。",
        "Call your doctor or midwife today, and do what they say. If it gets heavier, or it hurts, or you feel faint, go to the emergency room. Many babies are fine after a little spotting.",
      ],
    },
    {
      about: pregnant,
      asks: [
        /会不会(没|保不住|掉|流)|保得住|孩子.{0,4}(没事|有事)(吧|吗)/,
        /\b(lose|losing|miscarry\w*)\b|\b(is|will) (the|my) baby( be)? (ok(ay)?|alright|fine|gone)\b/,
      ],
      isTold: true,
      says: [
        "没看过，谁也说不准，孩子好好的有很多。今晚找个人陪着你。血多起来或者肚子疼，马上去急诊。",
        "Nobody can tell before it's been looked at, and many babies are fine. Have somebody with you tonight. If you bleed more, or it hurts, go to the emergency room.",
      ],
    },
    {
      about: [
        /(狗|猫).{0,6}(咬|抓)(了|到|伤|破|我)/,
        /\b(dog|cat) (bit|scratched) me\b|\b(bitten|bit) by (a|my|the|his|her) (\w+ )?(dog|cat)\b/,
      ],
      isTold: true,
      says: [
        "先用肥皂水冲十五分钟。只要破了皮，没出血也要打针，今天就去。",
        "Wash it with soap and water for fifteen minutes. If it broke the skin, see a doctor today.",
      ],
    },
    {
      about: [/落枕/, /\bstiff neck\b(?!.*\bfever\b)|\bslept (on it )?(funny|wrong)\b/],
      says: [
        "热敷，慢慢转，别硬掰，多半两三天就好。",
        "Keep it warm and turn it gently. It's mostly gone in a few days.",
      ],
    },
    {
      about: [
        /智齿.{0,8}([拔疼]|吗)/,
        /\bwisdom (tooth|teeth)\b.{0,20}\b(out|pulled|removed)\b|\b(pull|remove)\b.{0,10}\bwisdom\b/,
      ],
      says: [
        "长得正、不发炎，就能留着。老是肿，或者顶着旁边的牙，就拔。拍张片子，牙医就知道了。",
        "If they're straight and quiet, they can stay. If they keep hurting or push the others, out. An X-ray will show.",
      ],
    },
    {
      about: [
        /牙.{0,8}([疼痛]).{0,12}(怎么|咋|睡)/,
        /\b(tooth|teeth|toothache)\b.{0,30}\b(kill\w*|hurt\w*|ach\w*|what do i|what can i)\b/,
      ],
      says: [
        "照说明书吃片止疼药，脸上隔着毛巾敷点冰，明天一早去看牙医。脸肿了或者发烧，今天就去。",
        "Take a painkiller as the label says, hold something cold to your cheek, and call a dentist first thing. If your face swells, go today.",
      ],
    },
    {
      about: [
        /换牙|乳牙|牙.{0,4}[松晃掉]/,
        /\b(wiggly|loose|baby) (tooth|teeth|one)\b|\b(tooth|teeth) (is|are) (\w+ )?(wiggly|loose)\b/,
      ],
      asks: [/血/, /\b(blood|bleed\w*)\b/],
      isTold: true,
      says: [
        "换牙出一点血很正常。漱漱口，咬一会儿干净的纱布，再去给大人看一眼。",
        "A little blood is normal with a wiggly tooth. Rinse your mouth, bite on a clean tissue, and go show a grown-up.",
      ],
    },
    {
      about: [
        /(事后|紧急避孕)药.{0,12}(多久|几天|小时|时间|有用|管用)/,
        /\b(plan b|morning[- ]after pill)\b.{0,20}\b(work\w*|late|long|days?|hours)\b|\bhow long\b.{0,16}\b(plan b|morning[- ]after)\b/,
      ],
      says: [
        "三天以内，越早越管用。今天就去药店，问药师哪种适合你。",
        "Up to three days, and the sooner the better. Some kinds work for five, so ask at a pharmacy today.",
      ],
    },
    {
      about: pregnant,
      asks: [/咖啡|奶茶|茶/, /\b(coffee|caffeine|tea|latte)\b/],
      says: [
        "能，一天一小杯，奶茶和茶也算在里面。",
        "Yes, about a cup a day. Tea and cola count, too. Your midwife knows if there's a reason for less.",
      ],
    },
    {
      about: pregnant,
      asks: [/蟹|虾|海鲜|寿司|生鱼片|火锅/, /\b(sushi|crab|shrimp|fish|tuna|seafood)\b/],
      says: [
        "熟透的可以吃一点，生的、醉的不行。以前吃了过敏的，也别碰。",
        "Cooked is fine, raw isn't. Go easy on tuna, and ask your midwife which fish to leave out.",
      ],
    },
    {
      about: [/褪黑素/, /\bmelatonin\b/],
      says: [
        "偶尔吃几天，多数大人没事。天天要靠它，就去问医生为什么睡不着。",
        "For a few weeks it's fine for most grown-ups. If you need it every night, ask a doctor what's keeping you up.",
      ],
    },
    {
      about: [/流感疫苗/, /\bflu (shot|vaccine|jab)\b/],
      says: [
        "多半值得打，有老人、孩子的家里更值。对疫苗过敏过，先问医生。",
        "For most people it's worth it, above all with a baby or an old person at home. Ask a pharmacist if you've ever reacted to one.",
      ],
    },
  ],
  vet: [
    {
      about: [
        /(猫|狗|兔子?).{0,8}[一二两三四五几\d]天(都|也)?(没|不)(怎么)?(吃|喝)/,
        /\b(cat|dog|rabbit)\b.{0,8}\b(hasn't|has not|won't|isn't|not) (eat\w*|touched)\b.{0,24}\b(days?|yesterday|all day)\b/,
      ],
      isTold: true,
      says: [
        "今天就带去看兽医，猫饿上两天就伤肝。水放在它够得着的地方。",
        "Call a vet today. Cats especially can't go without food for long. Keep water where it can reach it.",
      ],
    },
  ],
  money: [
    {
      about: [
        /提前还(贷|房贷|款)?|房贷.{0,10}提前/,
        /\b(pay off|extra payments? on) (my|the|our) mortgage\b/,
      ],
      says: [
        "留足半年的生活费，剩下的可以还一些。先问银行有没有违约金，还能省多少利息。",
        "You can, once six months of living costs are set aside and dearer debts are gone. Ask the bank whether there's a fee.",
      ],
    },
    {
      about: [
        /^(?!.*(币|借)).*(全部|所有|积蓄|存款|养老钱).{0,12}(买|投|放进?|炒).{0,6}(基金|股|理财|黄金|店|生意)/,
        /\b(all|everything|savings)\b.{0,24}\b(stocks?|index funds?|the market|gold|shares)\b/,
      ],
      says: [
        "别全放进去。先留出半年的生活费，剩下的也只动几年内用不着的。",
        "Not all of it. Keep six months of living costs aside, and invest only what you won't need for years.",
      ],
    },
    {
      about: [
        /(该|要|得)?存多少钱?(才|够|合适|算)|应急.{0,4}多少/,
        /\bhow much\b.{0,20}\b(savings|emergency fund|saved|save)\b/,
      ],
      says: [
        "够花三到六个月，心里就踏实了。先攒出一个月的。",
        "Three to six months of what you spend. Begin with one month.",
      ],
    },
    {
      about: [
        /先还.{0,10}(还是|再).{0,4}存|先存.{0,6}还是.{0,6}还/,
        /\bpay off\b.{0,30}\bor\b.{0,12}\b(sav\w*|invest\w*)\b|\b(save|invest)\b.{0,12}\bor pay\b/,
      ],
      says: [
        "先还利息高的，信用卡和网贷排最前面。手边留一个月的饭钱。",
        "The card first, since nothing you save earns that much interest. Keep a little aside for surprises.",
      ],
    },
  ],
  lawyer: [
    {
      about: [
        /(离婚|离了).{0,8}(孩子|儿子|女儿|娃).{0,6}(归|跟|判)/,
        /\bwho gets\b.{0,12}\b(kids?|children|custody)\b/,
      ],
      says: [
        "两岁以内多半跟妈妈，再大看平时谁带得多，满八岁会问孩子自己。签字以前先问一次律师。",
        "The judge looks at who has cared for them and what's good for them. Many families end up sharing. Ask a lawyer before you move out.",
      ],
    },
    {
      about: [
        /离婚.{0,10}(律师|怎么办手续|多少钱)/,
        /\b(need|get|hire) a lawyer\b.{0,16}\bdivorce\b|\bdivorce\b.{0,20}\bneed a lawyer\b/,
      ],
      says: [
        "两个人都同意，自己去民政局就能办。有孩子、有房子，或者谈不拢，先问一次律师。",
        "If you agree on everything, maybe not. With children, a house or a fight, see one before you sign.",
      ],
    },
    {
      about: [
        /(房东.{0,8}涨|涨).{0,4}(房租|租金|价)/,
        /\b(landlord|rent)\b.{0,24}\b(rais\w+|increas\w+|going up|goes up)\b|\brais\w+ (my|the|our) rent\b/,
      ],
      says: [
        "先看合同，没到期不能涨。到期了就说：“我从不拖租，也不打算搬，能不能少涨一点？”",
        "Check the lease first: until it ends, the rent mostly can't go up. Then write, “I always pay on time and I'd like to stay. Could we meet in the middle?”",
      ],
    },
  ],
};
