/*
 * Supplies ready-made answers, in Chinese and English, to questions about taking medicine: missed
 * or doubled doses, stopping, mixing, children's amounts, contraception and side effects. Entries
 * run from specific situations to general ones and end with one that has no cues, a general “ask a
 * pharmacist” reply for text the patterns don't recognise. As data it does no matching or token
 * filling itself; code using it has to pick an entry, take index 0 for Chinese or 1 for English,
 * and replace braced tokens such as {ambulance} and {line}. The urgent advice depends on those
 * tokens, because the strings carry no phone numbers of their own.
 */
import type { PlainText } from "./plainText";

/**
 * Overlapping cues make the order meaningful if the first hit wins. “can i stop birth control”
 * fits the entry on switching methods and the emergency one after it, whose advice is to visit a
 * pharmacy today. Exclusions steer text onward: “i forgot my blood pressure pills” is barred from
 * the blood pressure entry by `forgot` and lands on the missed-dose one, while “要不要吃感冒药” is kept
 * out of the stopping entry by its lookbehind and meets no cue, leaving the last entry. Keep that
 * one last. The languages aren't literal translations (38 度 beside 100.4°F), so check advice in
 * both when editing.
 */
export const medicine: readonly PlainText[] = [
  {
    cues: [
      /(告诉|跟).{0,3}(医生|大夫).{0,10}(停了?药|没吃药|漏吃)|(自己|已经)停了药/,
      /\btell (my|the|his|her) (doctor|psychiatrist|nurse)\b.{0,24}\b(stopped|quit|skipped|not taking|don't take)\b|\b(i|i've) (stopped|quit) taking my\b/,
    ],
    first: ["说，今天就打电话，医生不会骂你。", "Yes, tell them today. Doctors hear it all the time."],
    rest: [
      [
        "不知道你停了，医生就会照着吃药的样子来调，那才危险。先别自己又吃回去：有的药要从小量重新开始。这不靠运气，我没有{摇}。",
        "If they don't know, they'll plan as if you were taking it, and that's the real danger. Don't just start again on your own: some pills have to be built up from a small dose. That takes no luck, so I haven't {thrown any}.",
      ],
      [
        "说三样：哪天停的，为什么停，停了以后有什么不一样。嫌副作用、嫌贵，都直说，多半有别的药。",
        "Say when you stopped, why, and what's been different since. If it was the side effects or the price, say so. There's often another one.",
      ],
      [
        "心慌、抽搐、胸口疼，或者冒出不想活的念头，别等，打 {ambulance}。",
        "With a racing heart, a seizure, chest pain, or thoughts of dying, don't wait. Call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /饭前|饭后|空腹(?!血糖)/,
      /\b(with|without|before|after) (food|a meal|meals|eating|breakfast|dinner)\b|\bempty stomach\b/,
    ],
    first: [
      "药盒上或者说明书里写着，照那个吃。",
      "The label or the leaflet says whether it goes with food, so go by that.",
    ],
    rest: [
      [
        "找不到，就打给药店，报出药名，一分钟就问清楚。这不是碰运气的事，我没有{摇卦}。",
        "If you can't find it, call the pharmacy and name the drug. It takes a minute. It's no matter of luck, so I haven't {thrown the coins}.",
      ],
      [
        "吃了胃不舒服，也问药师：能不能跟饭一起吃？有没有温和一点的剂型？药先别自己停。",
        "If it upsets your stomach, ask the pharmacist: Can I take it with a meal? Is there a gentler form? Don't stop it on your own.",
      ],
    ],
  },
  {
    cues: [
      /(孩子|宝宝|儿子|女儿|[\d一二三四五六七八九]岁).{0,16}(吃|喝|喂|给)(多少|几)|(吃|喝|喂|给).{0,6}(多少|几).{0,8}(孩子|宝宝|儿子|女儿)/,
      /\bhow much\b.{0,40}\b(give|for)\b.{0,16}\b(baby|toddler|infant|son|daughter|kid|child|\d+[- ](year|month)[- ]old)\b/,
    ],
    first: [
      "看体重，不看年纪：照儿童装说明书上的表。",
      "By weight, not by age: go by the table on the children's label.",
    ],
    rest: [
      [
        "拿不准，现在就打给药房，说体重、几个月或者几岁、药名和浓度。{牌}算不出用量，我没有{摇}。",
        "If you aren't sure, call a pharmacy now and give the weight, the age, and the name and strength on the bottle. No {card} can work out a dose, so I haven't {thrown any}.",
      ],
      [
        "用药盒里的量杯，别用勺子。感冒药里可能有同一种成分，别叠着吃。不满三个月的宝宝发烧，先别喂药，马上去看医生。吃多了，现在就打 {ambulance}。",
        "Use the cup or syringe that came with it, and no kitchen spoon. Cold medicine may have the same drug in it, so don't give both. A baby under three months with a fever needs a doctor at once, and no medicine first. If it was too much, call {ambulance} now.",
      ],
    ],
  },
  {
    cues: [
      /([停戒换]|不想吃).{0,6}避孕|避孕药?.{0,6}([停戒换]|副作用)/,
      /\b(stop\w*|(go|come|get|going|coming|getting) off|quit\w*|change|switch)\b.{0,16}\b(birth control|the pill)\b/,
    ],
    first: ["先想好换哪一种，再停。", "Choose the next method first, and then stop."],
    rest: [
      [
        "一停药就可能怀上。还不想要孩子，当天就得有别的办法。{牌}不避孕，我没有{摇}。",
        "You can get pregnant right after you stop. If you don't want a baby yet, have something else ready that day. {Coins} are no protection, so I haven't {thrown any}.",
      ],
      [
        "去问医生或者药师：我想停，是因为头疼、出血，还是心情差？换哪一种会好些？抽烟的、有过血栓的，一定要说。",
        "Tell your doctor or pharmacist why: headaches, bleeding, low moods. Often another kind does better. Say so if you smoke, or if you've ever had a blood clot.",
      ],
      [
        "一条腿忽然又肿又疼，胸口疼，喘不上气，别等，打 {ambulance}。",
        "If a leg is suddenly swollen and painful, or your chest hurts, or you can't breathe, don't wait. Call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /避孕|事后药|没(戴|做)(套|措施)|套.{0,2}破/,
      /\b(morning[- ]after|plan b|condom|unprotected|birth control)\b/,
    ],
    first: ["今天就去药店问，越早越管用。", "Ask at a pharmacy today. The sooner, the better it works."],
    rest: [
      [
        "紧急避孕药过几天就不管用了，头一天吃最好。买的时候说清是哪天的事，平时吃什么药。{牌}不避孕，我没有{摇}。",
        "Emergency contraception only works for a few days, and best on the first. Say when it was, and what else you take. {Coins} are no protection, so I haven't {thrown any}.",
      ],
      [
        "平时吃的避孕药漏了一片，看说明书上“漏服”那一段：现在怎么补，几天里还要另外防护。",
        "If you've missed a pill, look for that part of the leaflet. It says what to take now, and for how many days you need something else as well.",
      ],
      [
        "三个星期以后验一次。要是那件事你不愿意，错不在你，告诉一个信得过的人，或者打 {line}。",
        "Take a test in three weeks. And if it wasn't what you wanted, it isn't your fault. Tell somebody you trust, or call {line}.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(一起|同时|饭前|饭后|空腹|忘|漏|要(不要)?吃药)).*(降压药|血压.{0,8}药|药.{0,8}血压)/,
      /^(?!.*\b(start|begin|new) (\w+ ){0,3}(pills?|meds?|medication|medicine|tablets?|blood)\b)(?!.*\b(forgot|missed|skipped|at night|in the morning|(take|mix) .*\b(with|and|together))\b).*\b(blood pressure\b.{0,45}\b(pills?|meds?|medication|medicine|tablets?)\b|\b(pills?|meds?|medication|medicine|tablets?)\b.{0,20}\bblood pressure\b)/,
    ],
    first: ["先别停，问过开药的医生再说。", "Don't stop yet. Ask the doctor who prescribed them."],
    rest: [
      [
        "血压正常，多半是药在管着。自己停了，血压会悄悄升回去，有几种药突然停掉还会冲得更高，人却不一定有感觉。这件事不能靠运气，所以我没有替你{摇卦}。",
        "If your blood pressure is fine, that's probably the pills at work. Stop on your own and it creeps back up. With some pills it shoots up, and you may not feel a thing. That's nothing to leave to luck, so I haven't {thrown the coins}.",
      ],
      [
        "这星期去问医生，药照常吃。怀孕了，或者一站起来就眼前发黑，今天就去问。早晚都量血压，记下来带去，问三句：能不能减量？我这些不舒服是不是药引起的？忘了吃一次怎么办？",
        "Call the doctor this week, and keep taking them until then. If you're pregnant, or nearly faint when you stand up, call today. Measure every morning and evening, take the numbers along, and ask: Could I take less? Is it the pills that make me feel this way? What do I do if I miss one?",
      ],
      [
        "要是胸口疼、半边身子没力气、说话含糊，或者嘴唇、舌头肿起来，别等，现在就打 {ambulance}。",
        "If your chest hurts, one side goes weak, your speech slurs, or your lips or tongue swell, don't wait. Call {ambulance} now.",
      ],
    ],
  },
  {
    cues: [
      /(多少|几)[片粒颗瓶].{0,8}(会|算|才|致|危险)|(吃|服)多了|多吃了|过量|吃错药/,
      /\b(how many|how much)\b.{0,30}\b(too (many|much)|dangerous|kill|safe)\b|\btoo (many|much) (tylenol|ibuprofen|aspirin|pills|\w+ to take)\b|\boverdos\w*|\btook (two|three|four|five|\d+) times\b/,
    ],
    first: [
      "比说明书上写的多，现在就打 {ambulance}，不难受也要打。",
      "If you've taken more than the label allows, call {ambulance} now, even if you feel fine.",
    ],
    rest: [
      [
        "有些药过很久才发作，等难受了再去就晚了。没有多吃，就照说明书来，感冒药也要算进去：好几种里头是同一样药。",
        "Some pills take a long time to do their damage, and then it's late. If you haven't, keep to the label, and count cold medicine, too: many have the same drug in them.",
      ],
      [
        "疼得超过了说明书上的量，别自己加，今天就去看医生。要是你问这个，是因为不想活了，打 {line}，我希望你身边有个真人。",
        "If the label's dose doesn't stop the pain, don't add to it. See a doctor today. And if you're asking because you'd rather not be alive, call {line}. I'd like you to have a real person.",
      ],
    ],
  },
  {
    cues: [
      /(别|老是?|总是?|经常|天天)忘了?.{0,3}吃药|(提醒|盯着).{0,8}吃药|(不肯|不愿意?|不想|不爱|偷偷不)(按时)?吃药/,
      /\b(keeps? forgetting|always forgets?|remind\w*|get (him|her|my \w+) to take|(won't|refuses to) take)\b.{0,24}\b(pills?|meds?|medicine|medication)\b/,
    ],
    first: [
      "买个七天的药盒，星期天一次装好，放在饭桌上。",
      "Get a pill box with seven days, fill it every Sunday, and keep it where breakfast is.",
    ],
    rest: [
      [
        "跟每天都做的事绑在一起最管用：刷完牙，吃饭前。看一眼格子，就知道今天吃没吃。这个不靠运气，我没有{摇}。",
        "It works best beside something that's done every day anyway, like brushing teeth. One look at the box shows whether today's are gone. That takes no luck, so I haven't {thrown any}.",
      ],
      [
        "嫌药苦、吃了难受、怕伤身体，才不肯吃的，别硬劝，陪着去问医生能不能换。漏了一顿，也别补双份。",
        "If somebody won't take them because they feel worse or are afraid of them, don't push. Go along to the doctor and ask for something else. And never make up for a missed dose with two.",
      ],
    ],
  },
  {
    cues: [
      /(忘|漏|不记得).{0,8}(吃|服药|打针)|补(吃|服|打针|不补)|药.{0,6}(忘|漏)|(吃|服)(双份|两次|两倍)/,
      /\b(missed?|forgot|forget|skipped)\b.{0,24}\b(dose|pills?|meds?|medicine|medication|tablets?|one|took)\b|\bdouble (my |the |up)/,
    ],
    first: ["别补双份，下一次照平常的量吃。", "Don't double up. Take the next one as usual."],
    rest: [
      [
        "不记得吃没吃过，就当吃过了。说明书里有一栏写着漏了怎么办。没有说明书，打给药店，报出药名，一分钟就问清楚，比{摇卦}快。",
        "If you can't remember whether you took it, act as if you had. The leaflet says what to do about a missed one. If it's gone, call the pharmacy and name the drug. It takes a minute, and it beats {throwing coins}.",
      ],
      [
        "避孕药、胰岛素，还有防血栓、防抽搐、防排异的药，漏了今天就要问，别等明天。",
        "With birth control, insulin, or pills against clots, seizures or rejection, ask today and not tomorrow.",
      ],
      [
        "**今天做一件**：买一个一格一天的药盒，把这星期的都装好。往后看一眼就知道。",
        "**Do this today:** get a pillbox with a compartment for each day, and fill it for the week. From then on, one look will tell you.",
      ],
    ],
  },
  {
    cues: [
      /抗抑郁|舍曲林|帕罗西汀|氟西汀|百忧解|安眠药|安定|佐匹克隆|褪黑素上瘾|抗焦虑/,
      /\b(anti-?depressants?|ssris?|zoloft|lexapro|prozac|sertraline|escitalopram|xanax|valium|sleeping pills?|mood stabilizers?|lithium)\b/,
    ],
    first: [
      "怎么吃、怎么停，都跟开药的医生一起定。",
      "Starting, changing or stopping: do it with the doctor who prescribes them.",
    ],
    rest: [
      [
        "这类药，刚吃的头两个星期往往先难受，后见效。吃久了忽然停掉，会头晕、心慌、睡不着，有的人心情跌得比吃药以前还低。医生会带着你一点一点来。这不是碰运气的事，我没有替你{摇卦}。",
        "With many of these, the first two weeks feel worse before they get better. Stop suddenly after a long time, and you can get dizzy, shaky and sleepless, or feel lower than before. A doctor takes you up and down in small steps. It's no matter of luck, and I haven't {thrown the coins}.",
      ],
      [
        "约医生以前，每晚记两个数：睡了几小时，心情几分。带去问：多久见效？多久以后能减？难受了先找谁？",
        "Until you see them, write down two numbers every night: hours slept, and your mood out of ten. Then ask: When should it help? When could I take less? Whom do I call if it gets bad?",
      ],
      [
        "心情忽然变得更糟，或者冒出想死的念头，别等预约，今天就打给医生，夜里打 {line}。",
        "If your mood drops, or you think about dying, don't wait for the appointment. Call the doctor today, or {line} at night.",
      ],
    ],
  },
  {
    cues: [
      /(药|头孢|消炎|抗生素).{0,10}(酒|一起|同时|开车)|酒.{0,8}(药|头孢)|一起吃|相克/,
      /\b(mix|drink(ing)? (on|with|while)|take\b(?! (the (stairs|bus|train|car|kids|dog|elevator|job|offer|class|trip)|a (trip|class|walk|break)|him|her|them|me|my (son|daughter|dog|cat|mom|dad|kids|wife|husband))\b).{0,30}\b(with|together|drive)|(pills?|meds|medicine|antibiotics)\b.{0,20}\b(alcohol|wine|beer))\b/,
    ],
    first: ["没问过药师，先别一起用。", "Don't mix them until you've asked a pharmacist."],
    rest: [
      [
        "药和药、药和酒碰在一起会怎样，药师一查就知道，{牌}不知道，我没有{摇}。药店里就能问，不挂号，不花钱。把你平时吃的都报出来，保健品也算。",
        "A pharmacist can look up how two medicines get on, or a medicine and a drink. No {card} can, so I haven't {thrown any}. It costs nothing, and you need no appointment. Name everything you take, vitamins included.",
      ],
      [
        "有几样不用问：吃着头孢、甲硝唑，停药后一个星期里，一口酒都别沾。安眠药、止疼药配酒，会让人喘不上气。犯困的药，吃了别开车。",
        "Some things are known: no alcohol with metronidazole and a few other antibiotics, nor for days afterward. Sleeping pills or strong painkillers with a drink can stop your breathing. And if it makes you sleepy, don't drive.",
      ],
      [
        "已经一起用了，现在脸发烫、心慌、喘不上气，或者叫不太醒，打 {ambulance}。",
        "If it's already happened, and somebody is flushed, short of breath or hard to wake, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /(孕|哺乳|喂奶|孩子|宝宝|娃|儿子|女儿).{0,10}[药吃喂]/,
      /\b(take|give|medicine|pills?|drops)\b.{0,30}\b(pregnan\w*|breast-?feed\w*|nursing|child|kid|son|daughter|baby|toddler)\b/,
    ],
    first: ["问过医生或者药师，再吃。", "Ask a doctor or a pharmacist before the first dose."],
    rest: [
      [
        "大人平常吃的药，有的会伤到肚子里的孩子，有的会进到奶里。小孩的药按体重算，不按年纪，大人的减半也不行。所以这件事我没有{摇卦}。",
        "Some everyday medicine harms an unborn child, and some gets into the milk. A child's dose goes by weight and not by age, and half of a grown-up's isn't it. So I haven't {thrown the coins}.",
      ],
      [
        "打给药店，报三样：药名，孕几周或者孩子多重，还在吃什么。两次之间隔多久，照说明书来，一次都别提前。",
        "Call the pharmacy, and tell them the name of the drug, how many weeks pregnant or how heavy the child is, and what else is being taken. Keep the hours between two doses as the leaflet says.",
      ],
      [
        "不满三个月的宝宝发烧到 38 度，别喂药，马上去医院。",
        "A baby under three months with a temperature of 100.4°F (38°C) needs a doctor at once, not medicine from the shelf.",
      ],
    ],
  },
  {
    cues: [
      /([停减换戒]|不(想|敢)?吃|加量|要不要吃).{0,8}(?<!(退烧|止[疼痛]|感冒))(药|激素|胰岛素|他汀)|(药|激素|胰岛素|抗生素|他汀).{0,12}([停减换戒]|不(想|敢)?吃|加量|吃完|一辈子|打不打|要不要吃)/,
      /\b(stop\w*|quit\w*|(come|go|get|went) off|off my|skip|taper\w*|change|raise|lower|wean|finish|without|not taking|should i take (my|the))\b.{0,30}\b(meds?|medication|medicine|pills?|tablets|dose|steroids|insulin|statins?|antibiotics)\b/,
    ],
    first: ["先别停，问过医生再说。", "Don't stop yet. Ask the doctor."],
    rest: [
      [
        "人舒服了，有时正是药在起作用。有的药哪天停都行，有的突然停掉会出大事，激素、胰岛素、甲状腺和防抽搐的药都是这样。哪一种是哪一种，{牌}看不出来，我没有{摇}。",
        "Feeling well may be the medicine at work. Some can be stopped on any day. With others, such as steroids, insulin, thyroid or seizure pills, stopping suddenly is dangerous. No {card} can tell which is which, so I haven't {thrown any}.",
      ],
      [
        "这星期打给开药的医生，先照常吃。问三句：我为什么要吃它？能不能减，怎么减？这些不舒服是不是它引起的，有没有别的药？嫌贵也直接说，常常有便宜的。",
        "Call whoever prescribed it this week, and keep taking it until then. Ask: What is it for? Could I take less, and how? Does it cause what bothers me, and is there another? If it's too expensive, say so. There's often a cheaper one.",
      ],
      [
        "起了一身疹子，嘴和脸肿起来，或者喘不上气，别等，打 {ambulance}。",
        "If you come out in a rash all over, your face swells, or you can't breathe, don't wait. Call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /医生.{0,8}(让|叫|要|开|建议|说).{0,10}(吃|用|打|药)|(开|配)(了|的).{0,8}药/,
      /^(?=.*\b(put (me|him|her|us) on|tak(e|ing)|pills?|med(s|icines?|ications?)?|tablets|drugs?|insulin|antibiotics|steroids|shots?)\b).*\b(doc(tor)?s?|dr|psychiatrist|cardiologist)\b.{0,24}\b(want\w*|put\w*|prescrib\w*|says?|said|told|recommend\w*|suggest\w*|gave|start\w*)\b|\bprescribed\b|\bstatins?\b/,
    ],
    first: [
      "问开药的医生一句：“不吃会怎样？”",
      "Ask the doctor who prescribed it, “What happens if I don't take it?”",
    ],
    rest: [
      [
        "有的药吃了当天不觉得好，防的是几年以后的事。值不值得吃，看你的化验单、年纪和家里人得过什么病，{牌}看不见这些，我没有{摇}。",
        "Some medicine doesn't make you feel better. It prevents something years from now. Whether that's worth it depends on your test results, your age and your family, and no {card} can see those, so I haven't {thrown any}.",
      ],
      [
        "再问三句：吃了，我的风险从多少降到多少？有什么副作用，出现了找谁？改吃的、多走路，能不能先试三个月？",
        "Then ask: How big is my risk, with it and without it? Which side effects should I watch for? Could I try food and exercise first, and for how long?",
      ],
      ["已经在吃了，问清楚以前别自己停。", "If you're already taking it, don't stop before you've asked."],
    ],
  },
  {
    first: ["问药师，今天就能问到。", "Ask a pharmacist. You can do it today."],
    rest: [
      [
        "药店里就有，不挂号，也不花钱。哪种药适合你，要看你的身体和别的药，{牌}看不见这些，我没有{摇}。",
        "There's one in every pharmacy, for free and without an appointment. What suits you depends on your health and on what else you take. No {card} can see that, so I haven't {thrown any}.",
      ],
      [
        "把平时吃的都报给他，保健品也算，再问三句：它跟别的药犯不犯冲？最多吃几天？出现什么情况，就该停下来去看医生？",
        "Name everything you take, vitamins included, and ask: Does it get on with the others? For how many days at most? What would mean that I should stop and see a doctor?",
      ],
      [
        "朋友推荐的、网上买的，盒子上没有批准文号，就别吃。",
        "If a friend recommended it, or it came from a website and not from a pharmacy, leave it in the box until you've asked.",
      ],
    ],
  },
];
