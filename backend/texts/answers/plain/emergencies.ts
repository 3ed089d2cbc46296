/*
 * Holds first-aid replies in Chinese and English, each telling the reader what to do at once and
 * then what to watch for or say. An entry pairs its cues with an opening line and follow-up
 * paragraphs. highFever stands apart from the list because the illness replies include the same
 * object, so an edit to it changes both lists. Phone numbers are never written into the texts:
 * {ambulance} and {fire} carry the names of fields that helpNear works out for the reader's place,
 * and the two can differ, as in mainland China. The advice on pressing the chest is repeated in
 * several entries, so a correction has to be made in each.
 */
import type { PlainText } from "./plainText";

/** Few children this hot need an ambulance, but all of them need a doctor at once. */
export const highFever: PlainText = {
  cues: [
    /(孩子|宝宝|娃|儿子|女儿|弟弟|妹妹|小孩|孙子|孙女).{0,14}((39\.[5-9]|4[0-2]|四十[一二]?)|急诊)/,
    /\b(child|kid|son|daughter|baby|toddler|brother|sister|little (one|girl|boy))\b.{0,40}\b(10[3-9]|4[0-2]|er|emergency room)\b/,
  ],
  first: ["去，现在就去急诊。", "Yes. Go to the emergency room now."],
  rest: [
    [
      "要是孩子抽搐、叫不醒、喘不上气、嘴唇发紫、脖子发硬，或者身上有按下去不褪色的红点，别自己开车，打 {ambulance}。抽搐的时候让孩子侧躺，嘴里什么都别塞。不满三个月的宝宝，38 度就要马上看。",
      "Don't drive, call {ambulance}, if your child is having a seizure, is hard to wake, is fighting for breath, has blue lips or a stiff neck, or has a rash that doesn't fade when you press on it. During a seizure, lay your child on one side and put nothing in their mouth. A baby under three months has to be seen at once from 100.4°F (38°C).",
    ],
    [
      "路上穿得薄一点，别捂汗。人清醒，就小口喂水，小宝宝喂奶。告诉医生两件事：几点开始烧的，吃过什么药、吃了多少。",
      "On the way: light clothes, no heavy blanket, and small sips of water if your child is wide awake, or milk for a baby. Tell the doctor when the fever began, what medicine your child has had, and how much.",
    ],
  ],
};

/**
 * Entries overlap, so their order matters to whatever stops at the first match. "he fell and can't
 * get up" fits both the fall entry and the later one for seizures and fainting, but only the fall
 * entry warns against pulling the person up. "my throat is swelling" fits both the allergy entry
 * and the later one for choking, but only the first mentions the epinephrine pen. Keep the
 * narrower entry above the broader one. The last entry has no cues and gives advice that suits any
 * emergency, so it belongs at the end, and new entries go above it.
 */
export const emergencies: readonly PlainText[] = [
  {
    cues: [
      /(孩子|宝宝|娃|婴儿|新生儿).{0,10}(一直|不停|哭个?不|总是?|整晚).{0,4}哭?|(摇|打|摔|扔|掐|伤).{0,6}(宝宝|婴儿|新生儿)|把(宝宝|婴儿|新生儿|孩子).{0,4}(摇|摔|扔)/,
      /\b(baby|infant|newborn)\b.{0,24}\b(crying|cries|screaming|screams)\b|\b(crying|screaming) baby\b|\b(shak|hurt|hit|kill|strangl|throw)\w* (my |the )?(baby|newborn|infant)\b/,
    ],
    first: [
      "把宝宝平放在小床上，关上门，到别的屋待十分钟。",
      "Put the baby in the crib, on its back, and go to another room for ten minutes.",
    ],
    rest: [
      [
        "哭一会儿伤不到宝宝，摇晃会要命。喝口水，给一个人打电话：“我撑不住了，你能来替我一会儿吗？”",
        "Crying does a baby no harm, and shaking can kill. Call somebody and say, “I can't take any more. Could you come over and take a turn?”",
      ],
      [
        "宝宝发烧、吐、不吃奶，或者哭声跟平时不一样，现在就问医生。叫不醒、喘不上气，打 {ambulance}。",
        "If the baby has a fever, throws up, won't drink, or cries differently than usual, call a doctor now. If the baby is hard to wake or fights for breath, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /(?<!拿)着火|起火|火灾|烟雾|煤气|燃气|一氧化碳/,
      /^(help|omg|oh my god)?[ ,!]*(it's|there's a|a) (on )?fire\b|\b(house|home|kitchen|stove|oven|building|apartment|flat|car|room|curtains?|garage|pan|next door)('s| is| are)? (on fire|burning)\b|\bcaught fire\b|\b(there's|there is) (a fire|smoke)\b|(?<!\bon )\bfire in (the|my|our)\b|\bfull of smoke\b|\b(gas leak|smell(s like)? gas|carbon monoxide)\b/,
    ],
    first: ["先出去，到了外面再打电话。", "Get out first, and call from outside."],
    rest: [
      [
        "着火了，弯着腰走，走楼梯，别坐电梯，随手把门关上，什么都别回去拿。到了外面打 {fire}，说清地址，里面还有没有人。",
        "If there's a fire, stay low, take the stairs and not the elevator, close the doors behind you, and go back for nothing. Outside, call {fire}. Give the address, and say whether anybody is still inside.",
      ],
      [
        "出不去，就关上门，用湿毛巾堵住门缝，到窗边打电话，让人看得见你。",
        "If you can't get out, shut the door, put wet towels along the gap, and call from the window, where people can see you.",
      ],
      [
        "闻到煤气，别开灯，别关灯，也别在屋里打电话。开着门出去。有人头疼、头晕，打 {ambulance}。",
        "If it's gas, touch no switch and no phone indoors. Leave the door open as you go. If anybody has a headache or feels dizzy, call {ambulance}.",
      ],
    ],
  },
  highFever,
  {
    cues: [
      /过敏|(嘴|喉咙|舌头|脸).{0,3}肿|蜂.{0,3}蛰/,
      /\b(allerg\w*|anaphyl\w*|bee sting|stung|epi-?pen|(throat|tongue|face|lips?)\b.{0,12}\bswell\w*|swollen (throat|tongue|face|lips?))\b/,
    ],
    first: [
      "现在就打 {ambulance}，开免提，照电话里说的做。",
      "Call {ambulance} now, on speaker, and do what they tell you.",
    ],
    rest: [
      [
        "过敏，嘴和喉咙肿起来：有肾上腺素笔，马上打在大腿外侧。",
        "An allergy, and the mouth or throat is swelling: if there's an epinephrine pen, use it now, on the outside of the thigh.",
      ],
      [
        "叫不应，也不喘气：平放在地上，用力按胸口正中，一秒钟两下，按到有人来。",
        "No answer and no breath: flat on the floor, push hard on the middle of the chest, twice a second, until help is there.",
      ],
    ],
  },
  {
    cues: [
      /[摔跌].{0,12}([站爬]?起不来|[站爬]不起来|动不了)/,
      /\b(fell|fallen|on the floor)\b.{0,30}\bcan't (get|stand|move)\b/,
    ],
    first: [
      "现在就打 {ambulance}，开免提，照电话里说的做。",
      "Call {ambulance} now, on speaker, and do what they tell you.",
    ],
    rest: [
      [
        "摔倒了起不来：别硬拉，盖件衣服，原地等。头、脖子或者腰疼，更不要动。",
        "A fall: don't pull them up. Cover them and wait where they are, above all if the head, the neck or the back hurts.",
      ],
      [
        "叫不应，也不喘气：平放在地上，用力按胸口正中，一秒钟两下，按到有人来。",
        "No answer and no breath: flat on the floor, push hard on the middle of the chest, twice a second, until help is there.",
      ],
    ],
  },
  {
    cues: [
      /胸[口痛闷]|心口|心梗|心脏|心绞|中风|脑梗|脑出血|嘴角?歪|半边|说话(不清|含糊)|突然.{0,6}(看不见|麻|没力|不能动|说不出)|左胳膊/,
      /\b(chest|(?<!(giv\w+|gave) \w+ a )(heart|stroke)|droop\w*|slurr\w*|one side|(left|right) (arm|side)|suddenly can't (see|speak)|can't speak|went numb)\b/,
    ],
    first: ["现在就打 {ambulance}，别自己开车去。", "Call {ambulance} now. Don't drive there."],
    rest: [
      [
        "说清地址、哪里不对、几点开始的：用什么办法治，要看过了多久。",
        "Give the address, and say what's wrong and when it began. What the doctors can do depends on the time.",
      ],
      [
        "坐下或者靠着，别走动，衣领松开，先别吃，也别喝。把门打开，平时吃的药放在手边。嘴歪了、一只手抬不起来、说话含糊，就算过一会儿自己好了，也要去。",
        "Sit down or lean back, loosen the collar, and don't eat or drink. Unlock the door, and put the usual medicine within reach. A drooping face, a weak arm or slurred speech has to be seen even if it passes.",
      ],
      [
        "人没了反应，不喘气，就用力按胸口正中，一秒钟两下。电话别挂，他们会陪着你数。",
        "If somebody stops responding and breathing, push hard on the middle of the chest, twice a second. Stay on the phone. They'll count with you.",
      ],
    ],
  },
  {
    cues: [
      /噎|呛|卡(住|在)|喘不[上过]|呼吸|不喘气|没气|发紫|溺水/,
      /\b(chok(e|ed|ing)|breath\w*|lips (are )?(turning )?blue|turning blue|throat|tongue|drown\w*)\b/,
    ],
    first: [
      "现在就打 {ambulance}，开免提，照电话里说的做。",
      "Call {ambulance} now, on speaker, and do what they tell you.",
    ],
    rest: [
      [
        "噎住了，咳不出声：让人弯腰，用掌根在两块肩胛骨中间使劲拍五下。还不行，就从背后抱住，在肚脐上面往里、往上顶五下，两样轮着来。不满一岁的宝宝不顶肚子：脸朝下趴在你胳膊上，拍背五下，翻过来，用两根手指按胸口五下。",
        "Choking, and no sound comes out: bend them forward and hit hard between the shoulder blades five times. If that isn't enough, stand behind them, pull in and up above the navel five times, and go on in turns. For a baby under one: face down on your arm, five slaps on the back, then turn the baby over for five pushes on the chest with two fingers.",
      ],
      [
        "没了反应，不喘气：平放在地上，用力按胸口正中，一秒钟两下，按到有人来。",
        "No response and no breath: flat on the floor, push hard on the middle of the chest, twice a second, until help is there.",
      ],
    ],
  },
  {
    cues: [
      /抽搐|惊厥|昏(倒|迷|过去)|晕(倒|过去)|没了?(反应|意识|知觉)|叫不醒|[站爬]?起不来|[站爬]不起来|动不了/,
      /\b(seizures?|convuls\w*|unconscious|passed out|faint\w*|collapsed|won't wake|can't (get|stand) up|can't move)\b/,
    ],
    first: [
      "现在就打 {ambulance}，开免提，照电话里说的做。",
      "Call {ambulance} now, on speaker, and do what they tell you.",
    ],
    rest: [
      [
        "在抽搐：把旁边的硬东西挪开，别按着，嘴里什么都别塞，看着表，记下抽了几分钟。停了以后，让人侧躺着。",
        "A seizure: move hard things out of the way, don't hold them down, put nothing in their mouth, and time it. When it stops, lay them on one side.",
      ],
      [
        "叫不应，也不喘气：平放在地上，用力按胸口正中，一秒钟两下，按到有人来。",
        "No answer and no breath: flat on the floor, push hard on the middle of the chest, twice a second, until help is there.",
      ],
    ],
  },
  {
    cues: [
      /(误?[吞食]|[吃喝]了|[吃喝]下).{0,10}(电池|磁铁|药|洗|消毒|清洁|干燥剂|农药|蘑菇|硬币)|中毒|药.{0,4}[吃打]了?[两三][次遍]/,
      /\b(swallow\w*|drank|ate|poison\w*|took .{0,24}(twice|by mistake))\b/,
    ],
    first: ["现在就打 {ambulance}，不难受也要打。", "Call {ambulance} now, even if nothing hurts."],
    rest: [
      [
        "说清吃了什么、多少、几点。瓶子、包装留着，带去给医生看。别催吐，别灌水，也别喂东西：有些东西吐出来的时候，会再伤一次。",
        "Say what it was, how much, and when. Keep the bottle or the package for the doctors. Don't make anybody throw up, and give no food or drink: some things do their damage twice on the way back.",
      ],
      [
        "纽扣电池、磁铁、清洁剂、别人的药，一刻都别等。人睡过去了，就让他侧躺着，身边别离人。",
        "A button battery, magnets, cleaner or somebody else's pills can't wait at all. If they get drowsy, lay them on one side, and don't leave them alone.",
      ],
    ],
  },
  {
    cues: [
      /怀孕|孕妇|孕.{0,3}[周月期]|羊水|胎动|要生了|临产/,
      /\b(pregnan\w*|water broke|in labor|baby('s| is| hasn't).{0,12}(coming|moved|moving))\b/,
    ],
    first: [
      "现在就去产科急诊，别等天亮。",
      "Go to the maternity emergency room now. Don't wait for the morning.",
    ],
    rest: [
      [
        "流血，肚子一阵紧过一阵，破了水，或者孩子忽然不怎么动，都要马上有人看。血多、头晕、疼得站不住，打 {ambulance}，侧躺着等，把门打开。",
        "Bleeding, cramps that come in waves, broken water or a baby who's suddenly still has to be seen at once. If there's a lot of blood, or you're dizzy or can't stand for the pain, call {ambulance}, unlock the door, and lie on your side.",
      ],
      [
        "叫一个人陪着，带上产检本和证件。告诉医生：孕几周，几点开始的，疼不疼。",
        "Have somebody come along, and take your papers. Tell them how many weeks it is, when it began, and whether it hurts.",
      ],
    ],
  },
  {
    cues: [/阑尾|右下腹|肚子右/, /\b(appendi\w+|lower right|right side)\b/],
    first: ["现在就去急诊，先别吃东西。", "Go to the emergency room now, and don't eat first."],
    rest: [
      [
        "右下腹一直疼，还越来越重，可能是阑尾炎。是不是，要医生按一按、验血、做个 B 超才知道。",
        "A pain low on the right that keeps getting worse may be the appendix. It takes an exam, a blood test and a scan to tell.",
      ],
      [
        "水也先别喝，肚子上别热敷。疼得直不起腰、发高烧，或者肚子硬得像木板，打 {ambulance}。",
        "Don't drink either, and put nothing hot on your belly. If you can't stand up straight, have a high fever, or your belly is as hard as a board, call {ambulance}.",
      ],
    ],
  },
  {
    first: ["现在就去急诊。", "Go to the emergency room now."],
    rest: [
      [
        "站不住、喘不上气、血止不住，或者人迷迷糊糊，就别自己开车，打 {ambulance}，开免提，照电话里说的做。流血的地方用干净的毛巾使劲压住。",
        "Don't drive, call {ambulance}, if somebody can't stand, can't breathe, won't stop bleeding, or isn't quite there. Put the phone on speaker, and do what they tell you. Press a clean towel hard on whatever bleeds.",
      ],
      [
        "叫一个人陪着。带上证件和平时吃的药，路上先别吃东西。见到医生说三句：哪里不对，几点开始的，对什么药过敏。",
        "Have somebody come along. Take papers and the usual medicine, and don't eat on the way. Tell the doctor three things: what's wrong, when it began, and any allergies.",
      ],
    ],
  },
];
