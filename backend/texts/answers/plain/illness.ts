/*
 * Holds the replies to everyday questions about health, from sprains and check-ups to surgery,
 * caring for somebody and waiting for results. Most entries go the same way: a direct answer, the
 * reason why no draw was made, questions to take to a doctor, and the signs that mean going sooner
 * or calling {ambulance}. highFever is borrowed from the emergency replies, so a very hot child
 * gets the same words in both lists. Braces with a bar hold two wordings, as in {he wants|they
 * want}, and the sentence around them has to read correctly with either one.
 */
import { highFever } from "./emergencies";
import type { PlainText } from "./plainText";

/**
 * Narrow entries stand above broad ones that share their words, which matters wherever the first
 * match wins. "我儿子烧到40度" fits highFever and the later entry for sick children; with 38.6 only the
 * later one fits. Cues that begin with ^(?! give up a text if a listed word occurs anywhere in its
 * line, leaving it to a later entry. "my dad needs a hearing aid" fails the first hearing entry
 * because of "dad" and reaches the one written for relatives. "should i have surgery" likewise
 * skips the entry for a settled operation and reaches the one about choosing treatment. The last
 * entry has no cues and fits any complaint.
 */
export const illness: readonly PlainText[] = [
  {
    cues: [
      /(要不要|该不该|需要|有必要).{0,8}(体检|肠镜|胃镜|筛查|查一查|两癌|乳腺(检查|b超)|复查)|没(什么)?(感觉|症状|不舒服).{0,10}(要查|体检|肠镜|筛查)/,
      /\b(need|should i|do i|worth|necessary|skip|put off)\b.{0,24}\b(colonoscopy|mammogram|physical|check-?up|screening|pap smear|skin check|prostate (exam|test)|bone density)\b/,
    ],
    first: [
      "去做。这种检查就是给没有感觉的人做的。",
      "Yes, have it done. Those tests are made for people who feel fine.",
    ],
    rest: [
      [
        "早查出来的，多半好治，等有感觉了就晚一些。从几岁开始、隔几年一次，看年龄和家里人得过什么，{牌}不知道，我没有{摇}。",
        "What's found early is mostly easy to treat. When to begin and how often depends on your age and your family, and no {card} knows that, so I haven't {thrown any}.",
      ],
      [
        "问医生三句：我这个年纪该查哪几样？有没有轻松一点的办法？结果几天出来？怕的话，叫个人陪你去。",
        "Ask your doctor: Which ones are due at my age? Is there an easier kind? When do I hear the result? If you're nervous, take somebody along.",
      ],
      [
        "有血、瘦得快、摸到硬块，就别等排期，这星期去。",
        "With blood, a lump, or weight loss you can't explain, don't wait for a routine date. Go this week.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(爸|妈|爷爷|奶奶|他|她)).*(听不清|耳背|耳朵(不好|背)|助听器|听力)/,
      /^(?!.*\b(dad|mom|father|mother|he|she|husband|wife|grand\w+)\b).*\b(hearing aids?|hard of hearing|everybody mumbles|can'?t hear (people|the tv|well|conversations?)|hearing (test|is getting))\b/,
    ],
    first: ["先去测听力，这个星期就约。", "Have your hearing tested first. Make the appointment this week."],
    rest: [
      [
        "觉得谁说话都含糊，多半是高音听不见了，这很常见。早一点戴，脑子就还认得那些声音。有时候只是耳垢，取出来就好。{牌}听不见，我没有{摇}。",
        "When everybody seems to mumble, it's mostly the high sounds that have gone, which is very common. The earlier you do something, the better your brain keeps up. Sometimes it's only wax. No {card} can hear, so I haven't {thrown any}.",
      ],
      [
        "问三句：能试戴几个星期？不合适退不退？以后调音收不收钱？头几天会觉得吵，每天多戴一个钟头。",
        "Ask: Can I try them for some weeks? Can I return them? What do adjustments cost? The first days are loud, so wear them an hour longer each day.",
      ],
      [
        "一只耳朵忽然听不见了，今天就去看医生，晚了难治。",
        "If one ear goes deaf suddenly, see a doctor today. It can't wait.",
      ],
    ],
  },
  {
    cues: [
      /(膝盖?|脚踝?|腰|肩膀?|跟腱|小腿|胯).{0,8}(疼|痛|酸).{0,16}(还能|能不能|可以|要不要).{0,6}(跑|练|打球|爬山|跳|运动|健身)/,
      /^(?=.*\b(hurts?|sore|aches?|pain)\b).*\b(can|should|ok(ay)?|do) (i|to) (\w+ )?(keep (on )?)?(run(ning)?|train(ing)?|work(ing)? out|exercis\w+|play(ing)?|hik(e|ing)|danc(e|ing)|lift(ing)?|jog(ging)?|swim(ming)?)\b/,
    ],
    first: [
      "先停两个星期，换成不疼的：骑车、游泳、走平路。",
      "Take two weeks off from it, and do something that doesn't hurt, such as swimming, cycling or walking on the flat.",
    ],
    rest: [
      [
        "运动的时候疼，第二天还疼，就是练多了。歇够了再回去，从原来的一半开始，一星期加一点。{牌}看不见骨头和筋，我没有{摇}。",
        "If it hurts while you do it and still hurts the next day, it was too much. Afterward, go back to half of what you did, and add a little each week. No {card} can see into a joint, so I haven't {thrown any}.",
      ],
      [
        "两个星期没好转，就去看骨科或者运动医学科，问两句：伤的是哪一样？哪些动作能照做？",
        "If it's no better after that, see a doctor and ask: What exactly is it? Which movements are still fine?",
      ],
      [
        "肿了、卡住、使不上劲、一踩就软，这几天就去看。",
        "If it's swollen, locks, gives way or can't carry your weight, go within the next few days.",
      ],
    ],
  },
  {
    cues: [
      /(血脂|血糖|尿酸|胆固醇|血压|痛风|脂肪肝|甘油三酯).{0,24}(不能|还能|能不能|可不可以|可以|戒|忌).{0,6}(吃|喝|碰)/,
      /\b(cholesterol|blood sugar|uric acid|gout|triglycerides|prediabet\w*|fatty liver)\b.{0,40}\b(eat|drink|give up|never have|allowed)\b/,
    ],
    first: [
      "多半不用戒光，少吃一点，隔几天吃一回。",
      "You mostly needn't give it up for good. Have less of it, and less often.",
    ],
    rest: [
      [
        "肥的挑掉，旁边多放一盘菜，饮料换成水。比戒掉一道菜管用的，是每天走半个钟头、少喝酒。{牌}看不懂化验单，我没有{摇}。",
        "Trim the fat, put more vegetables beside it, and drink water. Half an hour's walk a day and less alcohol do more than giving up one dish. {Coins} can't read a lab report, so I haven't {thrown any}.",
      ],
      [
        "带着报告去问医生：我这个数要不要吃药？哪几样真的碰不得？隔多久再查？痛风正疼着，就先别碰酒、海鲜和内脏。",
        "Take the report to your doctor and ask: Do I need medicine at this level? What should I really leave out? When do we test again? While gout hurts, leave out alcohol, seafood and liver.",
      ],
    ],
  },
  {
    cues: [
      /耳背|耳朵.{0,4}(背|聋|不好使)|听力.{0,4}(下降|不好|差)|助听器/,
      /\bhearing aids?\b|\bhard of hearing\b|\bgoing deaf\b/,
    ],
    first: [
      "先陪着去查一次听力，再说戴不戴。",
      "Have the hearing tested first, and go along. Then talk about a hearing aid.",
    ],
    rest: [
      [
        "不肯戴，多半是嫌显老，或者上一副太吵。好些店能先试戴，调几回才顺耳。这个不靠运气，我没有{摇}。",
        "Whoever won't wear one mostly feels old in it, or the last one was too loud. Many shops let you try one first, and it takes a few visits to set it right. That's nothing for luck, so I haven't {thrown any}.",
      ],
      [
        "在家别喊，喊了更糊。走到跟前，脸对着脸，一句一句慢慢说，电视先关小。",
        "At home, don't shout, it only blurs the words. Come close, face to face, speak slowly, and turn the TV down.",
      ],
      [
        "一只耳朵忽然听不见，今天就去看医生，拖几天就难治了。",
        "If one ear goes deaf all of a sudden, see a doctor today. After a few days it's hard to treat.",
      ],
    ],
  },
  {
    cues: [
      /(崴|扭)(了|伤)?(一下)?(脚|手腕|膝)|(脚|手腕|膝盖?).{0,4}(崴|扭)/,
      /\b(twisted|sprained|rolled) (my |an? |his |her )?(ankle|wrist|knee|foot)\b/,
    ],
    first: [
      "走得了四步，先歇着；走不了，今天就去拍片子。",
      "If you can take four steps on it, rest it. If you can't, have it X-rayed today.",
    ],
    rest: [
      [
        "头两天隔着毛巾冰敷，一次十五分钟，坐着就把它垫高。绑带别勒到发麻。这件事{牌}看不出来，我没有{摇}。",
        "For two days, put ice on it through a towel, fifteen minutes at a time, and keep it up when you sit. A bandage mustn't make it go numb. No {card} can look inside, so I haven't {thrown any}.",
      ],
      [
        "按着骨头就疼、形状不对，或者过了一个星期还肿，去看医生。",
        "If it hurts when you press on the bone, looks crooked, or is still swollen after a week, see a doctor.",
      ],
    ],
  },
  {
    cues: [
      /会不会传染|传染(吗|多久|几天)|多久.{0,4}(不传染|能上班)/,
      /\bcontagious\b|\bgive it to (my|the|others|anybody)\b/,
    ],
    first: [
      "退烧满一天，人也好转了，再出门。",
      "Stay home until you've had no fever for a full day and feel better.",
    ],
    rest: [
      [
        "感冒、流感，头三四天最容易传给别人。洗手，开窗，杯子毛巾分开用。这有章可循，不用{摇卦}，我没有{摇}。",
        "Colds and the flu spread most in the first three or four days. Wash your hands, air the room, and keep your own cup and towel. There are rules for that, so I haven't {thrown the coins}.",
      ],
      [
        "家里有小宝宝、老人或者病人，多隔几天，再打给药店或者医生问一句。",
        "With a baby, an old person or somebody ill at home, wait a few days longer, and ask a pharmacist or a doctor.",
      ],
    ],
  },
  {
    cues: [/肠胃炎|拉肚子|上吐下泻|诺如/, /\b(stomach (flu|bug)|diarrhea|food poisoning|norovirus)\b/],
    first: [
      "先小口喝水，不吐了再吃白粥、馒头、香蕉。",
      "Small sips first. When they stay down, toast, rice and bananas.",
    ],
    rest: [
      [
        "药店的口服补液盐比白水好。油的、辣的、牛奶和酒，等两天。止泻药先问药师。{牌}管不了肚子，我没有{摇}。",
        "Rehydration salts from the pharmacy beat plain water. Leave out fat, spice, milk and alcohol for two days, and ask a pharmacist before you take anything to stop it. No {card} settles a stomach, so I haven't {thrown any}.",
      ],
      [
        "带血、高烧、一天没有尿，或者喝什么都吐，今天就去看医生。小宝宝和老人更要早去。",
        "With blood, a high fever, no pee all day, or nothing staying down, see a doctor today. Babies and old people need one sooner.",
      ],
    ],
  },
  {
    cues: [
      /(正常|标准)的?血压|血压.{0,6}(多少|几).{0,4}(正常|算高)/,
      /\b(normal|good|healthy) blood pressure\b|\bwhat should my blood pressure be\b/,
    ],
    first: [
      "低于 120/80 最好，常年超过 140/90 就算高。",
      "Below 120 over 80 is best, and 140 over 90 again and again is high.",
    ],
    rest: [
      [
        "坐五分钟再量，早晚各一次，记一个星期，带去问医生：我这个年纪，该到多少？量一次说明不了什么，{牌}更不行，我没有{摇}。",
        "Sit for five minutes, measure every morning and evening, and write it down for a week. Then ask your doctor: What should mine be? One reading says little, and a {card} says less, so I haven't {thrown any}.",
      ],
      [
        "超过 180/120，又胸口疼、头疼得厉害、说话含糊，现在就打 {ambulance}。",
        "Above 180 over 120 with chest pain, a terrible headache or slurred speech, call {ambulance} now.",
      ],
    ],
  },
  {
    cues: [/[冰冷热]敷/, /\b(heat|ice) or (heat|ice)\b/],
    first: [
      "刚伤着、肿着，先冰敷；没肿、只是发僵，就热敷。",
      "If it's fresh or swollen, ice. If it's only stiff, warmth.",
    ],
    rest: [
      [
        "隔着毛巾敷，一次十五分钟，能动就慢慢动一动。这件事不用{摇卦}，所以我没有{摇}。",
        "Keep a towel between it and your skin, fifteen minutes at a time, and move gently when you can. That needs no luck, so I haven't {thrown the coins}.",
      ],
      [
        "过了几天还不见好，去问医生。腿发麻、没力气，或者憋不住尿，马上去急诊。",
        "If it's no better in a few days, ask a doctor. If a leg goes numb or weak, or you can't hold your water, go to the emergency room now.",
      ],
    ],
  },
  {
    cues: [/(闪|扭)了?(着|到)?腰|腰(闪|扭)/, /\bback (went|is|gave) out\b|\bthrew out my back\b/],
    first: ["今天别开长途，也别一直躺着。", "Don't drive far today, and don't stay in bed either."],
    rest: [
      [
        "疼起来踩不稳刹车，就不安全。在家慢慢走动，热敷，止疼药照说明书吃，多半几天就松。{牌}治不了腰，我没有{摇}。",
        "If it hurts to brake hard, it isn't safe to drive. Walk around a little, keep it warm, and take a painkiller as the label says. It's mostly better within days. {Coins} can't mend a back, so I haven't {thrown any}.",
      ],
      [
        "一个星期没有好转，或者疼到脚上去，看医生。",
        "See a doctor if it's no better after a week, or if the pain runs down into your foot.",
      ],
      [
        "腿没力气、下身发麻，或者忽然憋不住、尿不出，马上去急诊。",
        "A weak leg, numbness between your legs, or trouble with bladder or bowels means the emergency room, right away.",
      ],
    ],
  },
  {
    cues: [
      /(例假|月经|姨妈|经期).{0,12}(能|可以|会不会|会|来不来|赶上|撞上|推迟)|(会|能).{0,6}来(例假|月经|姨妈)/,
      /\b(my|on (my|a)|get my) period\b(?!.*\b(late|missed|pregnan\w*)\b)/,
    ],
    first: [
      "前后差几天都正常，把用的东西带上就好。",
      "A few days either way are normal, so pack what you need.",
    ],
    rest: [
      [
        "看看上两次是哪天来的，比{摇卦}准，我没有{摇}。游泳、泡温泉，用棉条或者月经杯就可以；头晕、肚子疼，就上来歇着。",
        "The dates of your last two tell you more than {coins}, so I haven't {thrown any}. Swimming and hot springs are fine with a tampon or a cup. If you feel faint, get out and rest.",
      ],
      [
        "想往后推，提前两个星期问医生，别自己找药吃。",
        "If you'd like to put it off, ask a doctor two weeks ahead, and don't take anything on your own.",
      ],
    ],
  },
  {
    cues: [
      /(血压|血糖|糖尿|心脏|痛风|脂肪肝|胃病|手术后|术后).{0,16}(喝(点|两|一|几)?(酒|杯|口)|能喝)/,
      /\b(blood pressure|diabet\w*|heart|gout|liver|surgery)\b.{0,30}\b(drink|beers?|wine|alcohol)\b/,
    ],
    first: ["今晚最好不喝，要喝先问过药师。", "Better not tonight, or ask a pharmacist first."],
    rest: [
      [
        "酒会跟不少药犯冲，也会让血压和血糖乱跳。你的身体受不受得了，{牌}看不见，我没有{摇}。",
        "Alcohol gets in the way of many medicines, and sends blood pressure and sugar up and down. No {card} can see what you can take, so I haven't {thrown any}.",
      ],
      [
        "有人劝酒，说一句“在吃药”就够了，没有人会再劝。药照常吃，别为了喝酒停一顿。",
        "“I'm on medication” ends every discussion at the table. And don't skip a dose to be able to drink.",
      ],
      [
        "喝了以后胸口疼、头疼得厉害、说话含糊，打 {ambulance}。",
        "If your chest hurts, your head is splitting or your speech slurs afterward, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /阑尾|右(下|边).{0,4}(腹|肚子).{0,6}疼|肚子右边.{0,4}疼/,
      /\bappendi(x|citis)\b|\bpain\b.{0,12}\b(right|lower) (side|belly|abdomen)\b/,
    ],
    first: ["今天就去看医生，别等明天。", "See a doctor today. Don't wait until tomorrow."],
    rest: [
      [
        "阑尾炎常从肚脐附近疼起，过几个钟头挪到右下边，走路、咳嗽更疼。是不是，要医生按过、查过才知道，{牌}看不出来，我没有{摇}。",
        "Appendicitis often begins around the navel, moves to the lower right within hours, and hurts more when you walk or cough. A doctor has to press and test. No {card} can tell, so I haven't {thrown any}.",
      ],
      ["看医生以前先别吃东西，也别热敷。", "Until then, eat nothing, and put nothing hot on it."],
      [
        "疼得越来越厉害、发烧、一直吐，或者肚子硬得像板，马上去急诊，打 {ambulance}。",
        "If it's getting worse, with a fever, vomiting or a belly as hard as a board, go to the emergency room now, or call {ambulance}.",
      ],
    ],
  },
  {
    cues: [/化疗/, /\bchemo(therapy)?\b/],
    first: [
      "这要看病情，得由病人和主治医生一起定。",
      "That depends on the illness, so it's for the patient and the doctor to decide together.",
    ],
    rest: [
      [
        "同样是化疗，有的为了治好，有的为了多一些日子，有的为了少疼一点。值不值得，先要知道是哪一种。{牌}看不见这些，我没有{摇}。",
        "Chemo can be meant to cure, to gain time, or to ease pain. Whether it's worth it begins with knowing which. {Coins} can't see any of that, and I haven't {thrown them}.",
      ],
      [
        "下次见医生，带一个人、一支笔，问四句：做化疗是为了什么，不做会怎样？平常的一天会变成什么样，难受了有什么办法？除了化疗还有什么路？最晚哪天要决定？想再听一位医生的意见，也直接说，这很平常。",
        "Take somebody along to the next appointment, and a pen. Ask: What is it meant to do, and what happens without it? What would an ordinary day be like, and what helps when it's bad? What else is possible? When do we have to decide? You can ask for a second opinion, too. Doctors are used to it.",
      ],
      [
        "我不知道你是替自己问，还是替家里人问。哪一种都不好熬。今晚找个人说说话，不谈病也行。",
        "I don't know whether you're asking for yourself or for somebody you love. It's hard either way. Talk to someone tonight, about this or about anything else.",
      ],
    ],
  },
  {
    cues: [
      /(哪天|什么时候|几号|何时).{0,6}(手术|开刀|剖腹?产?)|(手术|开刀|剖腹产).{0,6}(哪天|几号|挑|选)/,
      /\b(best|good|which|what) (day|date|time)\b.{0,12}\b(operation|surgery|c[- ]section)\b|\bwhen should (i|we|she|he) (schedule|have) (my |the |her |his |a )?(operation|surgery|c[- ]section)\b/,
    ],
    first: ["医生定的那天就是好日子。", "The day your doctor sets is the right one."],
    rest: [
      [
        "医生挑日子，看的是身体，还有那天谁在手术室。{牌}看不见这些，我没有{摇}。医生给了几天让你选，就选有人能来陪的那天。",
        "Doctors choose it by your health, and by who's in the operating room. No {card} knows that, so I haven't {thrown any}. If they offer you several days, take the one when somebody can be with you.",
      ],
      [
        "问清三件事，写下来贴在冰箱上：平时吃的药哪些要停？几点起不能吃喝？回家以后，出现什么情况要马上回来？",
        "Find out three things and put them on the fridge: Which pills have to stop? From when is there no eating or drinking? Back home, what means returning at once?",
      ],
    ],
  },
  {
    cues: [/^(?!.*(要不要|该不该|做不做|还是|用不用)).*胆囊/, /^(?!.*\b(should|or)\b).*\bgallbladder\b/],
    first: [
      "手术会怎样，主刀医生最清楚。我能帮你把这一周过好。",
      "{His|The} surgeon knows best what to expect. I can help you get through the week.",
    ],
    rest: [
      [
        "切胆囊是很常做的手术，多数人几天就能回家。担心什么，直接问医生，别一个人上网查到半夜。{牌}看不见病，我没有{摇}。",
        "Taking out a gallbladder is a very common operation, and most people are home within days. If something worries you, ask the surgeon instead of the internet at midnight. {Coins} can't see inside anybody, so I haven't {thrown them}.",
      ],
      [
        "问清三件事，写下来贴在冰箱上：平时吃的药哪些要停？几点起不能吃喝？出院以后，出现什么情况要马上回来？",
        "Find out three things and put them on the fridge: Which pills have to stop? From when is there no eating or drinking? Back home, what means coming straight back?",
      ],
      [
        "**今天做一件**：找一个人，手术那天陪你一起等。{cope}",
        "**Do this today:** ask somebody to wait with you on the day. {cope}",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(要不要|该不该|做不做|还是|用不用|能不能不|需要|要(做)?手术吗)).*(手术|开刀|搭桥|支架)/,
      /^(?!.*\b(should|or|worth|like surgery|without (an |any )?(surgery|operation))\b).*\b(surgery|operation|operate|transplant|bypass)\b/,
    ],
    first: [
      "手术会怎样，主刀医生最清楚。我能帮你把这几天过好。",
      "{His|The} surgeon knows best what to expect. I can help you get through these days.",
    ],
    rest: [
      [
        "顺不顺利，要看身体和手术，{牌}看不见，我没有{摇}。担心什么，直接问医生：“最怕出现的是哪一样，真出现了你们怎么办？”听过一遍，夜里就少猜一点。",
        "How it goes depends on the body and on the operation. {Coins} can't see either, and I haven't {thrown them}. Ask the surgeon, “What worries you most about it, and what would you do then?” Once you've heard the answer, there's less to imagine at night.",
      ],
      [
        "问清三件事，写下来贴在冰箱上：平时吃的药哪些要停？几点起不能吃喝？出院以后，出现什么情况要马上回来？",
        "Find out three things and put them on the fridge: Which pills have to stop? From when is there no eating or drinking? Back home, what means coming straight back?",
      ],
      [
        "**今天做一件**：找一个人，手术那天陪你一起等。{cope}",
        "**Do this today:** ask somebody to wait with you on the day. {cope}",
      ],
    ],
  },
  {
    cues: [
      /(该不该|要不要|用不用|值不值得?).{0,6}(告诉|瞒|说).{0,12}(病|癌|瘤)|(告诉|瞒着).{0,8}(得的是|得了|病情|癌|真相)/,
      /\btell (him|her|them|my \w+|grandma|grandpa|mom|mum|dad)\b.{0,24}\b(cancer|ill|sick|dying|diagnosis|the truth)\b/,
    ],
    first: ["先问{who|病人}自己想知道多少。", "First find out how much {he wants|they want} to know."],
    rest: [
      [
        "很多人心里早就有数，只是看家里人不说，也就不问。说不说，该听{他|病人}的，不该听{牌}的，我没有{摇}。",
        "Many people have guessed, and don't ask because nobody in the family talks about it. That's for {him|them} to decide, and not for {coins}. I haven't {thrown any}.",
      ],
      [
        "挑个人少的下午，问一句：“检查的事，你想让医生跟你说细一点，还是让我们去听？”然后照着{他|病人}的回答做。想知道，就请医生来说，你坐在旁边。不想知道，过些日子再问一次，人会变。",
        "On a quiet afternoon, ask, “About the tests: would you like the doctor to explain it all to you, or shall we listen for you?” Then do what {he says|they say}. If {he wants|they want} to know, let the doctor tell {him|them}, and sit close by. If not, ask again in a while. People change their minds.",
      ],
      [
        "**今天做一件**：跟家里人说好，谁也别编。问到了答不上来，就说“我陪你去问医生”。",
        "**Do this today:** agree at home that nobody makes anything up. Whoever is asked and can't answer says, “Let's ask the doctor together.”",
      ],
    ],
  },
  {
    cues: [
      /养老院|敬老院|护理院|护工|保姆.{0,4}照顾/,
      /\b(nursing home|care home|assisted living|in a home|to a home|live with us)\b/,
    ],
    first: ["先问{who|老人}自己想怎么住。", "Ask {who|the one it's about} first."],
    rest: [
      [
        "住哪儿都有住得好的，也有住不惯的，看的是夜里有没有人、饭合不合口、你们多久去一次。这要一家人坐下来算，不能{摇卦}，我没有{摇}。",
        "People can be well or unhappy in either place. It depends on who's there at night, on the food, and on how often you come. That takes a family around a table and not {coins}, so I haven't {thrown any}.",
      ],
      [
        "去看两家，挑吃晚饭的钟点，不打招呼去。问三句：夜里几个人值班？摔了怎么办？能不能先住两个星期？留在家里的话，也写下来：谁负责哪天，谁来替。",
        "Visit two places, at dinnertime and unannounced. Ask: Who's on duty at night? What happens after a fall? Can one stay for two weeks first? If it's to be at home, write that down, too: who takes which day, and who steps in.",
      ],
      [
        "照顾人的那个要是已经撑不住了，就不算不孝，该换手了。",
        "And if whoever does the caring is worn out, that isn't a lack of love. It's time for more hands.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(孩子|宝宝|娃)).*(不肯.{0,4}(看|去|吃药|住院|检查|治)|不(吃药|听医生)|劝.{0,8}(医院|体检|看病|检查|住院)|(讳疾|硬扛|不去看))/,
      /\b(get|persuade|convince) (him|her|my \w+)\b.{0,12}\b(doctor|hospital|checkup|tested)\b|\b(won't|refuses to) (take|see|go)\b/,
    ],
    first: ["别劝看病，说个日子，陪着去。", "Don't argue. Name a day, and go along."],
    rest: [
      [
        "不肯去的人，多半是怕查出什么，也怕给你添麻烦。道理都懂，再讲一遍，只会更硬。",
        "People who won't go are mostly afraid of what might turn up, or of being a bother. They know all the arguments, and hearing them again makes them stubborn.",
      ],
      [
        "换一句：“我星期四也要去量血压，你陪我去。”或者请医生打个电话，同一句话，医生说就管用。药不肯吃，先问是哪里不舒服，回去跟医生换一种。",
        "Try, “I'm having my blood pressure taken on Thursday. Come with me.” Or ask the doctor to call: the same words weigh more from there. If it's about pills, find out what's unpleasant about them. Often there's another kind.",
      ],
      [
        "胸口疼、说话含糊、喘不上气，就别商量了，打 {ambulance}。",
        "With chest pain, slurred speech or trouble breathing, don't discuss it. Call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /^(?=.*(痴呆|阿尔茨海默|失智|糊涂|老年痴呆|记性)).*(认(得|识|出|不出|不得)|记得|忘了)(不)?(出|得)?(我|自己的)/,
      /^(?=.*\b(dementia|alzheimer'?s|memory)\b).*\b(recogni[sz]e|know who i am|know me|remember|forg[eo]t\w*) ?(me|us|my name|who (i|we))?\b/,
    ],
    first: [
      "就算叫不出名字，你在身边，{他|对方}多半还是会安心。",
      "Even without your name, your voice still does {him|them} good.",
    ],
    rest: [
      [
        "名字常常先走，熟悉的感觉走得最慢。哪天好、哪天不好，谁也说不准，{牌}也不知道，我没有{摇}。",
        "Names often go first, and the feeling for people last. It changes from day to day, and no {card} knows which kind it'll be, so I haven't {thrown any}.",
      ],
      [
        "别考“我是谁”。进门就说：“妈，我是小文，来看你了。”叫错了名字，就应着。带一张老照片，或者放一首从前的歌。",
        "Don't ask, “Do you know who I am?” Say your name as you come in, and that you're glad to be there. If you're taken for somebody else, go along with it. Bring an old picture, or a song from back then.",
      ],
      [
        "要是没认出来，你会难过，那不丢人。看完了，约个人一起吃饭，别一个人开车回家就算了。",
        "If you aren't recognized, that hurts. Plan something for afterward: a walk, or dinner with somebody who'll listen.",
      ],
    ],
  },
  {
    cues: [
      /(怎么|如何|怎样).{0,4}(照顾|照料|陪护)|照顾.{0,10}[年月天]了|糊涂了|(老年)?痴呆|阿尔茨海默|失智/,
      /\b(care|caring) for\b|\blook(ing)? after\b|\btak(e|ing) care of\b|\b(dementia|alzheimer'?s)\b/,
    ],
    first: ["先找一个能换手的人。", "Find somebody who can take turns with you."],
    rest: [
      [
        "照顾病人是长路，垮得最早的常常是照顾的那个。怎么照顾，问管{他|病人}的医生和护士，他们天天教人：怎么翻身，怎么喂饭，怎么防摔。{牌}不会这些，我没有{摇}。",
        "It's a long road, and the one who breaks down first is often the one who does the caring. How to do it, ask the nurses: how to lift, how to feed, how to prevent a fall. They teach it every day. {Coins} can't, so I haven't {thrown any}.",
      ],
      [
        "人糊涂了，别纠正。闹着要回家，就说“好，喝完这杯茶就走”，陪着走一圈。门口、灶台、药，收好锁好。",
        "If {he's|somebody's} confused, don't correct {him|them}. To “I want to go home,” say, “All right, after this cup of tea,” and take a turn around the block. Lock up the medicine, and watch the stove and the door.",
      ],
      [
        "**今天做一件**：问一个家里人：“星期六下午你来三个钟头，行吗？”那三个钟头出门去，别在家洗衣服。",
        "**Do this today:** ask somebody in the family, “Could you come for three hours on Saturday?” Spend them outside, and not on the laundry.",
      ],
    ],
  },
  {
    cues: [/(惊恐|恐慌)(发作)?|突然.{0,4}心慌.{0,6}(怕|死)/, /\bpanic( attacks?)?\b|\bpanicking\b/],
    first: ["它会过去的，多半十来分钟，最多半个钟头。", "It will pass, usually in ten minutes or so."],
    rest: [
      [
        "难受是真的，可是不会要命。脚踩实地面，慢慢呼气，比吸气长一倍。数出声来：看得见的五样东西，摸得到的四样，听得见的三样。",
        "It feels terrible, and it won't kill you. Put both feet on the floor, and breathe out twice as long as you breathe in. Say out loud five things you can see, four you can touch and three you can hear.",
      ],
      [
        "第一次这样，或者胸口疼、左胳膊发麻，别自己猜，打 {ambulance}，让医生先排除心脏。",
        "If it's the first time, or your chest hurts or an arm goes numb, don't guess. Call {ambulance}, and let them rule out your heart.",
      ],
      [
        "来过两次以上，就去看医生，这有办法治。去之前记下来：几点来的，来之前在做什么。",
        "If it's come more than once, see a doctor. It can be treated. Note down when it came, and what you were doing before.",
      ],
    ],
  },
  {
    cues: [
      /(陪|照顾|帮).{0,8}抑郁|(女友|男友|女朋友|男朋友|老婆|老公|妻子|丈夫|妹妹|姐姐|弟弟|哥哥|儿子|女儿|孩子|妈妈?|爸爸?|朋友).{0,8}抑郁/,
      /\b(wife|husband|partner|girlfriend|boyfriend|sister|brother|son|daughter|mother|mom|mum|father|dad|friend)\b.{0,16}\bdepress\w*|\bdepressed (wife|husband|partner|girlfriend|boyfriend|sister|brother|son|daughter|friend)\b/,
    ],
    first: ["陪着就好，不用把{他|人}劝开心。", "Be there. You needn't cheer {him|them} up."],
    rest: [
      [
        "抑郁是病，不是想不开。“多出去走走”“你要坚强”，听着像在说{他|人家}不努力。",
        "Depression is an illness. “Just get out more” sounds as if {he|they} hadn't tried.",
      ],
      [
        "说小事，一起做：“我去买菜，你陪我走到路口？”不去，也没关系，明天再问。约医生、取药，你可以代劳。{他|人家}说起想死，别岔开，直接问是不是在想自杀，然后陪着打 {line}。",
        "Offer small things, and do them together: “I'm off to buy bread. Walk me to the corner?” If it's a no, ask again tomorrow. You can make the appointment and fetch the medicine. If {he mentions|they mention} dying, don't change the subject. Ask straight out, and call {line} together.",
      ],
      [
        "你也会累。找一个人，每星期听你说一次。",
        "It wears you out, too. Find somebody who'll listen to you once a week.",
      ],
    ],
  },
  {
    cues: [
      /抑郁|双相|焦虑症|强迫症|多动症?|adhd|自闭/,
      /\b(depress\w*|bipolar|adhd|ocd|autis\w*|anxiety disorder)\b/,
    ],
    first: ["别自己猜，医生一个钟头就能说清楚。", "Don't guess. A doctor can tell you in an hour."],
    rest: [
      [
        "网上的题谁做都像。{牌}也分不出是病还是累，我没有{摇}。要是一连两个星期，大半天都提不起劲，爱做的事也不想做，就值得去看。",
        "Online, everybody has everything. {Coins} can't tell an illness from a hard year either, and I haven't {thrown them}. If you've had no joy in anything for most of the day, for two weeks, that's worth an appointment.",
      ],
      [
        "这星期就约。每晚记两个数：睡了几小时，心情几分。带去，从这句话说起：“我跟以前不一样了，是从……开始的。”",
        "Make it this week. Write down two numbers every night: hours slept, and your mood out of ten. Take them along, and begin with, “I'm not the way I used to be. It started when …”",
      ],
      [
        "要是想到死，今天就打 {line}，别等预约。",
        "If you think about dying, call {line} today, and don't wait for the appointment.",
      ],
    ],
  },
  {
    cues: [
      /智齿.{0,12}(一次|一起|同时|分(两|几)次)|(一次|一起|同时).{0,6}拔.{0,6}智齿/,
      /\b(all (four|4|three|3)|both)\b.{0,16}\bwisdom teeth\b|\bwisdom teeth\b.{0,20}\b(at once|all at|one at a time|same time)\b/,
    ],
    first: [
      "多数人分两次：先拔一边，好了再拔另一边。",
      "Many people have them all out at once, asleep. Otherwise it's one side at a time.",
    ],
    rest: [
      [
        "这样总有一边能吃饭。问牙医三句：哪颗离神经近？能不能打了麻药一次做完？一共多少钱？{牌}拍不了片子，我没有{摇}。",
        "Ask the dentist: Are any of them close to the nerve? What would you do if they were yours? What will it cost? No {card} can take an X-ray, so I haven't {thrown any}.",
      ],
      [
        "拔完头两天吃凉的、软的，别用吸管，别抽烟，请个人陪你回家。",
        "For the first two days eat soft, cool things, use no straw, and don't smoke. Have somebody take you home.",
      ],
      [
        "过了三天反而更疼、发烧、血止不住，就回去看。咽口水、喘气都费劲，打 {ambulance}。",
        "If it hurts more after three days, won't stop bleeding, or you have a fever, go back. If it's hard to swallow or to breathe, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /(胃|肠|宫腔|喉)镜.{0,20}(不敢|没敢|害怕|我怕|好怕|推|拖|躲)|(怕|不敢)(去)?做.{0,3}(胃|肠|宫腔|喉)镜/,
      /\b(colonoscopy|endoscopy)\b.{0,60}\b(scared|afraid|terrified|nervous|put(ting)? (it )?off|cancel\w*|chicken\w*|postpon\w*|reschedul\w*)\b|\b(scared|afraid|terrified|nervous)\b.{0,20}\b(colonoscopy|endoscopy)\b/,
    ],
    first: ["这次别推了，问医生能不能做无痛的。", "Keep the appointment, and ask to be asleep for it."],
    rest: [
      [
        "打了药睡一觉，醒来就做完了。该查的查清楚，心里才放得下；真有什么，早几个月知道，办法多得多。这件事我没有{摇}。",
        "You doze off, and when you wake up it's done. Whatever they find, a few months earlier means more that can be done about it. That's nothing to leave to luck, so I haven't {thrown any}.",
      ],
      [
        "**今天做一件**：请一个人陪你去。到了先跟护士说：“我怕，前两次没敢来。”这话他们常听。",
        "**Do this today:** ask somebody to go with you. Tell the nurse, “I'm scared, and I've put this off.” They hear it every day.",
      ],
      [
        "吐血、大便发黑，或者疼得直不起腰，别等那天，今天就去急诊。",
        "If you throw up blood, your stool is black, or the pain doubles you over, don't wait for the day. Go to the emergency room.",
      ],
    ],
  },
  {
    cues: [
      /牙.{0,6}([疼痛肿酸]|出血|发炎)|[蛀补拔洗种看]牙|牙(医|龈|洞|套)|智齿|根管|矫正/,
      /\b(toothache|(to|see|call|find|need) (a|the|my) dentist|root canal|cavity|cavities|braces|gums?|wisdom (tooth|teeth)|dental)\b|\b(tooth|teeth)\b.{0,20}\b(hurt\w*|ach\w*|kill\w*|pain\w*|pulled|taken out|chipped|cracked|broke\w*|filled)\b/,
    ],
    first: ["这星期去看牙医，越拖越贵。", "See a dentist this week. Teeth get more expensive by the month."],
    rest: [
      [
        "该补、该拔，还是再看看，拍张片子就清楚了。{牌}拍不了片子，我没有{摇}。带去问三句：不处理会怎样？有没有便宜一点的做法？一共多少钱？",
        "Whether it has to be filled, pulled or watched, an X-ray will show. No {card} can take one, so I haven't {thrown any}. Ask: What happens if we do nothing? Is there a cheaper way? What will it cost altogether?",
      ],
      [
        "今晚疼得睡不着：用温水漱口，脸上隔着毛巾敷点冰，止疼药照说明书吃，别往牙上抹酒。",
        "If it keeps you up tonight: rinse with warm water, hold something cold to your cheek, and take a painkiller as the label says.",
      ],
      [
        "脸肿起来、发烧、张不开嘴，今天就去。连咽口水、喘气都费劲，打 {ambulance}。",
        "If your face swells, you have a fever or can't open your mouth, go today. If it's hard to swallow or to breathe, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /失眠|睡不着|睡不好|睡眠|醒得早|半夜醒/,
      /\b(insomnia|awake|wake up at|sleep(ing)? (badly|better|problems?|schedule)|((can|could)(no|n')t|trouble|hard to|how (do|can) i|help me).{0,16}(sleep|asleep))\b/,
    ],
    first: [
      "每天同一个钟点起床，周末也一样，先做两个星期。",
      "Get up at the same time every day, weekends included, for two weeks.",
    ],
    rest: [
      [
        "睡着这件事催不来，起床的钟点你说了算。醒着躺了二十分钟，就起来坐到暗一点的地方，困了再回去。白天不补觉，下午不喝咖啡和浓茶。",
        "You can't order yourself to sleep, but when you get up is up to you. If you've been awake for twenty minutes, get up, sit somewhere dim, and go back when you're sleepy. No naps, and no coffee after lunch.",
      ],
      [
        "一个星期有三晚睡不好，过了一个月还这样，就去看医生。带上这两个星期的记录：几点躺下，几点起来，白天困不困。打呼噜打到憋气的，也要去查。这些比{摇卦}管用，我没有{摇}。",
        "If it's three bad nights a week for more than a month, see a doctor. Take along what you've noted: when you lay down, when you got up, how the day was. Loud snoring with pauses needs a checkup, too. All this beats {throwing coins}, so I haven't.",
      ],
      [
        "自己别加安眠药，也别靠酒：睡得着，睡不沉。",
        "Don't add pills on your own, and don't drink to fall asleep. It's sleep without rest.",
      ],
    ],
  },
  {
    cues: [/烧伤|烫/, /\b(burn(ed|t)?|scald\w*) (on|my|his|her|a|myself)\b|\ba burn\b/],
    first: ["用流动的凉水冲，冲满二十分钟。", "Hold it under cool running water for twenty minutes."],
    rest: [
      [
        "别用冰，别抹牙膏、酱油，粘住的衣服别撕。戒指、手表趁没肿先摘下来。冲完盖一层干净的保鲜膜。",
        "No ice, no butter, no toothpaste, and don't pull off what sticks. Take off rings before it swells. Afterward, cover it loosely with clean plastic wrap.",
      ],
      [
        "比手掌大，起了大水泡，或者烫在脸上、手上、关节和下身，今天就去医院。小孩和老人，小一点也去。皮肤发白、发黑，或者反而不疼，打 {ambulance}。",
        "See a doctor today if it's bigger than a palm, has large blisters, or is on the face, a hand, a joint or the genitals, and in any case with a small child or an old person. If the skin is white or black, or doesn't hurt at all, call {ambulance}.",
      ],
    ],
  },
  highFever,
  {
    cues: [
      /(烧|感冒|咳|拉肚子|吐|生病|病).{0,14}(送|去|上|回)(不送|不去)?.{0,3}(幼儿园|学校|上学|托班|上课)|(烧|感冒|咳|拉肚子|吐|病).{0,12}(能上学|上学吗|(幼儿园|学校).{0,3}不收)/,
      /\b(fever|sick|threw up|throwing up|vomit\w*|cough\w*|cold|flu|ill)\b.{0,60}\b(send|go|back) (him |her |them |my \w+ )?(back )?to (school|daycare|preschool|kindergarten)\b/,
    ],
    first: [
      "不吃退烧药，一整天没烧，再送。没满一天，明天在家。",
      "Only after a full day without a fever, and without medicine for it. Until then, stay home.",
    ],
    rest: [
      [
        "吐和拉肚子，停了两天再去。只剩一点咳嗽、流鼻涕，吃得下、玩得动，可以去，跟老师说一声。",
        "After throwing up or diarrhea, wait two days. With just a runny nose or a little cough, and an appetite, school is fine. Tell the teacher.",
      ],
      [
        "明天早上先量一次，再看两样：早饭吃不吃，有没有力气闹。家里没人，今晚就问好谁能来半天。",
        "Take the temperature tomorrow morning, and look at two things: breakfast, and whether there's any energy for nonsense. If nobody can stay home, ask tonight who could come for half a day.",
      ],
      [
        "又烧起来、蔫得不理人、半天没有尿，今天就去看医生。{牌}不看病，我没有{摇}。",
        "If the fever comes back, or there's no interest in anything or no pee for half a day, see a doctor today. {Coins} are no doctor, so I haven't {thrown them}.",
      ],
    ],
  },
  {
    cues: [/奶水|没奶|没有奶|堵奶|追奶|母乳/, /\b(my milk|breast ?milk|milk supply|breast-?feed\w*)\b/],
    first: [
      "今天就问产科的护士，奶水的事多半有办法。",
      "Call your midwife or a breastfeeding counselor today. Most of the time there's a way.",
    ],
    rest: [
      [
        "奶是越吸越多的：喂得勤一点，喂完再吸几分钟。够不够，看宝宝的尿布和体重，{牌}看不见，我没有{摇}。",
        "Milk follows demand: feed more often, and pump for a few minutes afterward. Whether it's enough shows in wet diapers and on the scale. No {card} can see that, so I haven't {thrown any}.",
      ],
      [
        "喂不了，或者不想再喂，奶粉也养得好孩子，不欠谁一个解释。",
        "If it doesn't work, or you've had enough, formula raises healthy children, too. You owe nobody an explanation.",
      ],
      [
        "宝宝尿布老是干的、叫不太醒，或者你发烧、胸口又红又硬，今天就去看医生。",
        "If diapers stay dry or the baby is hard to wake, or if you have a fever and a hard, red breast, see a doctor today.",
      ],
    ],
  },
  {
    cues: [
      /(孩子|宝宝|娃|儿子|女儿|弟弟|妹妹|小孩|孙子|孙女).{0,16}(烧|咳|拉肚子|吐|吃奶|喝奶|哭个?不停|疹|水痘|肚子疼|感冒)|(烧|咳|拉肚子).{0,8}(孩子|宝宝)/,
      /^(?!.*\b(lying|lied|faked|faking|pretend\w*)\b).*\b(child|kid|son|daughter|baby|toddler|little (one|girl|boy))\b.{0,30}\b(fever|temperature|cough\w*|rash|throwing up|vomit\w*|diarrh\w*|chickenpox|cold|sick|ill|ear)\b/,
    ],
    first: ["看孩子的精神，比看体温要紧。", "Look at how your child is, more than at the thermometer."],
    rest: [
      [
        "肯喝水、能玩一会儿、尿得出来，就在家歇着，小口多喝，明天给医生看看。",
        "If they drink, play a little and wet a diaper or go to the bathroom, let them rest at home, give small sips often, and see the doctor tomorrow.",
      ],
      [
        "今天就去医院：烧过了三天，八个钟头没有尿，吐得喝不进水，蔫得不理人。不满三个月的宝宝，38 度就马上去。",
        "Go to a doctor today if the fever has lasted three days, there's been no pee for eight hours, nothing stays down, or your child is limp and takes no interest. A baby under three months has to be seen at once from 100.4°F (38°C).",
      ],
      [
        "叫不醒、抽搐、喘不上气、嘴唇发紫、脖子发硬，或者身上有按下去不褪色的红点，打 {ambulance}。{牌}不看病，我没有{摇}。",
        "Hard to wake, a seizure, trouble breathing, blue lips, a stiff neck or a rash that doesn't fade when you press on it: call {ambulance}. {Coins} are no doctor, so I haven't {thrown them}.",
      ],
    ],
  },
  {
    cues: [
      /(需要|用|要|该)(去)?复查(吗|么)|(复查|复诊|复检|随访|体检|产检).{0,20}(不去|不做|算了|拖|往后推|跳过|有必要|用不用去|要不要去|还(要|用|得)去)|(不想|懒得|不敢|能不能不|可以不|不去).{0,4}(复查|复诊|复检|随访)/,
      /\b(skip|miss|cancel|put off|postpone|really need)\b.{0,24}\b(follow-?up|check-?up|scan|screening)\b/,
    ],
    first: ["去，就照医生定的日子去。", "Go, and on the date your doctor set."],
    rest: [
      [
        "隔一阵再看一次，为的是看它变没变。多半没变，那就放下心来；真变了，这时候发现也好治。{牌}看不见，我没有{摇}。",
        "A second look after a while is there to see whether anything has changed. Mostly nothing has, and you can stop worrying. If it has, this is a good time to find it. No {card} can see that, so I haven't {thrown any}.",
      ],
      [
        "今天就把号约上，写进日历。上次的片子和报告都带去，要摆在一起比。",
        "Book it today, and put it in your calendar. Take the last pictures and the report along, so that they can be compared.",
      ],
      [
        "没到日子就越来越疼、瘦得快，或者哪里出血，别等，这星期就去；喘不上气，马上去急诊。{cope}",
        "If before then the pain grows, you lose weight or bleed anywhere, don't wait, go this week. If you can't get your breath, go to the emergency room. {cope}",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(爸|妈|爷爷|奶奶|老公|老婆)(得|查出|的病)).*(结节|息肉|指标|体检|查出|囊肿).{0,24}(要不要|该不该|怎么|用不用)(先)?(告诉|跟).{0,3}(爸|妈|家里|父母|老公|老婆|孩子)/,
      /\b(lump|nodule|cyst|polyp|abnormal|test results?)\b.{0,60}\b(should i|do i|when do i|how do i) tell (my |the )?(parents|mom|dad|family|husband|wife|kids)\b/,
    ],
    first: [
      "先问过医生，带着准话再告诉家里。",
      "See the doctor first, and tell your family once you know what it is.",
    ],
    rest: [
      [
        "只说“查出个东西”，谁听了都睡不着。“医生说了，半年后再看一次”，就吓不着人。这件事{牌}看不见，我没有{摇}。",
        "“They found something” keeps everybody awake. “The doctor wants another look in six months” doesn't. {Coins} can't see any of that, so I haven't {thrown any}.",
      ],
      [
        "这个星期就约医生。问三句：这是什么？要不要治？多久再查？",
        "Make the appointment this week, and ask: What is it? Does it need treatment? When do we look again?",
      ],
      [
        "一个人等得心慌，就先告诉一个稳得住的人，请他陪你去。家里要是问起来，就照实说，别编。",
        "If waiting alone is hard, tell one calm person now, and ask them to come along. And if your family asks, tell the truth.",
      ],
    ],
  },
  {
    cues: [
      /第一次.{0,10}(妇科|男科|泌尿科|肛肠科)|(妇科|男科|泌尿科|肛肠科).{0,16}(陪|尴尬|害怕|紧张|不好意思|怕)/,
      /\b(first|nervous|embarrassed|scared)\b.{0,40}\b(gynecologist|gyno|obgyn|urologist|pap smear)\b|\b(gynecologist|gyno|obgyn|urologist)\b.{0,40}\b(nervous|embarrassed|scared|come with me|alone)\b/,
    ],
    first: [
      "想有人陪就叫上，检查的时候可以只有你和医生。",
      "Take somebody along if you like. For the exam itself it can be just you and the doctor.",
    ],
    rest: [
      [
        "医生天天看，不会觉得有什么。你可以要一位同性别的医生，也可以随时说“等一下”。这件事用不着{摇卦}。",
        "Doctors see this every day and think nothing of it. You may ask for one of your own sex, and you can say “wait” at any time. There's no need to {throw coins} for that.",
      ],
      [
        "去之前写两行：哪里不舒服，从哪天开始。来月经的，记下上一次是哪天。穿好脱的裤子。",
        "Write down two things beforehand: what bothers you, and since when. If you have periods, note when the last one began. Wear something that's easy to take off.",
      ],
      [
        "疼得直不起腰、血止不住，或者发高烧，今天就去急诊。",
        "If the pain doubles you over, the bleeding won't stop, or you have a high fever, go to the emergency room today.",
      ],
    ],
  },
  {
    cues: [
      /(报告|体检|化验|检查|b超|ct).{0,16}(偏[高低]|箭头|加号|阳性|异常|超标|不正常|说|显示|指标)|指标.{0,6}[高低]/,
      /\b(results?|report|blood (test|work)|labs?|scan)\b.{0,24}\b(high|low|abnormal|positive|elevated|say|says|shows?)\b/,
    ],
    first: ["带着报告去问医生，这个星期就去。", "Take the report to a doctor this week."],
    rest: [
      [
        "一个箭头、一个加号，单看说明不了多少：没睡好、跑过步、水喝少了，都会动。也有真要管的，分得清的是医生，{牌}不行，我没有{摇}。",
        "One value by itself says little. A bad night, a run or too little water can change it. Some do matter, and a doctor can tell which. No {card} can, so I haven't {thrown any}.",
      ],
      [
        "带去问三句：这一项最常见的原因是什么？要不要再查一次，隔多久？这段时间吃的、做的，要改哪一样？前两年的报告也带上，医生要看它是不是一直在变。",
        "Ask: What's the most common reason for this? Should it be tested again, and when? Is there anything I should change until then? Take last year's report along, too. Doctors look at what has changed.",
      ],
      [
        "报告上写着“尽快就诊”，或者医院打电话来催，今天就去。{cope}",
        "If it says “urgent,” or the clinic has called you about it, go today. {cope}",
      ],
    ],
  },
  {
    cues: [
      /结果|报告|化验|活检|复查|确诊/,
      /\b(results?|biopsy|scan|mri|test(s|ed)? (come|came|back|will)|waiting (for|on))\b/,
    ],
    first: [
      "结果没出来，谁都不知道。先把等的这几天过好。",
      "Until the results are in, nobody knows. Let's get you through the wait.",
    ],
    rest: [
      [
        "{牌}看不见化验单，我没有{摇}。问清楚哪天出，谁打电话来，过了那天你打给谁。问明白了，就不用一天看十次手机。",
        "{Coins} can't see a lab report, so I haven't {thrown them}. Find out which day it'll be, who'll call, and whom you call if nobody does. Then you needn't check your phone ten times an hour.",
      ],
      [
        "结果别一个人夜里看。带一个人去听，问三句：这说明什么？还要查什么？接下来哪天再来？",
        "Don't open it alone at night. Take somebody along to hear it, and ask: What does this mean? What else has to be checked? When do I come back?",
      ],
      [
        "**今天做一件**：给等的那个晚上安排点事，手里有活的那种：包饺子，理抽屉，去朋友家。{cope}",
        "**Do this today:** plan something for the evening before, with work for your hands: dumplings, a drawer, a friend's kitchen. {cope}",
      ],
    ],
  },
  {
    cues: [
      /会好|能好|好起来|好不好得|治好|挺过|熬过|康复|恢复|出院|下床|醒过来|保胎|保住|没事吗|icu|(查出|确诊|得了|患).{0,8}[癌症病]/,
      /\b(get better|feel better|getting better|recover\w*|make it|survive|be (ok|okay|alright|all right|fine)|come (home|out)|pull through|wake up|icu|live|diagnosed|(has|have|with) (\w+ )?cancer)\b/,
    ],
    first: [
      "病会怎么走，管床的医生最清楚。我陪你把这几天理一理。",
      "The doctors know best how this may go. I can help you with the days until then.",
    ],
    rest: [
      [
        "{牌}看不见身体里的事，说好说坏都是骗你，所以我没有{摇}。直接问医生：“下一步看哪一样？哪天能看出好转？我们能做什么？”听不懂，就请他换一句说。",
        "{Coins} can't see inside anybody. Whatever they said would be a lie, so I haven't {thrown them}. Ask the doctor: What are you watching for next? When would we see a change? What can we do? If you don't understand the answer, ask for plainer words.",
      ],
      [
        "**今天做一件**：找一个人替大家报信，别让每个亲戚都来问你。省下来的力气，留着坐在床边。{cope}",
        "**Do this today:** let one person pass on the news, so that the whole family doesn't call you. Keep your strength for the bedside. {cope}",
      ],
      [
        "想{摇一卦}，就问：这几天我怎么照顾好自己？",
        "If you'd like to {throw the coins}, ask: How do I look after myself this week?",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(手术|开刀|捐|癌症?(小朋友|孩子|儿童|病人|患者))).*(肿块|硬块|结节|肿瘤|癌|痣|息肉|阴影|便血|大便.{0,4}血|血尿|肺上有)/,
      /\b(lumps?|cancer|tumou?rs?|mole|nodule|polyp|shadow|spot on|blood in)\b/,
    ],
    first: ["先去查，这个星期就约。", "Get it looked at. Make the appointment this week."],
    rest: [
      [
        "这样去查的人，多数查出来不是癌。真是的话，早一个月，办法也多得多。隔着衣服谁也看不出来，{牌}也不行，我没有{摇}。",
        "Most people who have something like this checked don't have cancer. For those who do, a month earlier makes a lot of difference. Nobody can tell from the outside, and no {card} can, so I haven't {thrown any}.",
      ],
      [
        "去之前写下来：什么时候发现的，有没有变大，家里有没有人得过。带一个人去，问三句：最可能是什么？怎么查清楚？哪天知道结果？",
        "Before you go, write down when you noticed it, whether it has grown, and who in the family has had something similar. Take somebody along, and ask: What is it most likely to be? How do we find out? When will I know?",
      ],
      [
        "今晚别再搜了。搜一个钟头，只会多怕一个钟头。{cope}",
        "And no more searching tonight. An hour of that is just another hour of fear. {cope}",
      ],
    ],
  },
  {
    cues: [
      /手术|开刀|保守|治疗|放疗|激光|近视手术|打石膏|中医|西医|治不治|换(医生|医院)|省城|插管|抢救/,
      /\b((?<!like )surgery|operation|lasik|replace(d|ment)|treatment|(physical|hormone|speech) therapy|physio|radiation|chiropractor|hospice|dialysis|second opinion)\b/,
    ],
    first: [
      "这要看病情，得由病人和医生一起定。",
      "That depends on the illness, so it's for the patient and the doctor to decide together.",
    ],
    rest: [
      [
        "同一种病，两个人可以选两条路，都没有错。选哪条，要看病到了哪一步，也看这个人最怕什么。{牌}看不见这些，我没有{摇}。",
        "Two people with the same illness can take different roads, and both be right. It depends on how far it has gone, and on what this person minds most. {Coins} can't see any of that, and I haven't {thrown them}.",
      ],
      [
        "带一个人、一支笔去，问四句：不治会怎样？每条路有几成把握，最坏的是什么？要恢复多久？最晚哪天决定？再问医生一句：“换了是您家里人，您怎么选？”",
        "Take somebody along, and a pen. Ask: What happens if we wait? What are the chances either way, and what's the worst? How long is the recovery? By when do we have to decide? And one more: “What would you choose for your own family?”",
      ],
      [
        "拿不准，就再听一位医生的。这很平常，谁也不会见怪。",
        "If you're in doubt, hear a second doctor. It's quite normal, and nobody will mind.",
      ],
    ],
  },
  {
    cues: [
      /(岁|个月).{0,6}(不会|还没|还不|不肯)(会)?(说话|走路|叫人|叫妈|开口)|不会说话|说话(晚|迟)/,
      /\b(not|isn't|doesn't|hasn't) (talk\w*|walk\w*|speak\w*|said a word)\b|\bspeech delay\b/,
    ],
    first: [
      "这个月就带去儿童保健科看看，早看不吃亏。",
      "Have it looked at this month. Early is never wrong.",
    ],
    rest: [
      [
        "晚开口的孩子，不少后来一样会说。有的是耳朵听不清，有的要人带着练，越早越容易。{牌}分不出是哪一种，我没有{摇}。",
        "Many late talkers catch up on their own. Some can't hear well, and some need help, which works best early. No {card} can tell which it is, so I haven't {thrown any}.",
      ],
      [
        "去之前拍一段平常玩的视频，记三样：叫名字回不回头，会不会用手指东西，听不听得懂“拿鞋子来”。",
        "Take a short video of an ordinary day along, and note three things: turning to their name, pointing, and understanding “bring me your shoes.”",
      ],
      [
        "在家少放手机，蹲下来说短句，说完等五秒，让孩子来得及接。",
        "At home, switch off the screens, get down to their height, use short sentences, and wait five seconds for an answer.",
      ],
    ],
  },
  {
    cues: [
      /心理(医生|咨询|治疗|科)|精神科|咨询师/,
      /\b(therap(y|ist)|counsell?or|psychologist|psychiatrist)\b/,
    ],
    first: ["想去就可以去，不用等到撑不住。", "If you'd like to, do. You needn't wait until you can't cope."],
    rest: [
      [
        "睡不好、吃不下、提不起劲，过了两个星期，就该去。去一次不等于有病，也不等于要吃药。{牌}听不了你说话，我没有{摇}。",
        "If you've slept badly, eaten little or cared for nothing for two weeks, it's time. One visit doesn't make you ill, and doesn't have to end in pills. {Coins} can't listen, and I haven't {thrown any}.",
      ],
      [
        "医院的精神科或心理科能用医保。头一句就说：“这阵子我过得不好，从什么时候开始的……”",
        "Your family doctor can tell you where to go. Begin with, “I haven't been well, and it started when …”",
      ],
      ["夜里等不到那天，打 {line}。", "If a night is too long to wait, call {line}."],
    ],
  },
  {
    cues: [/发烧|发热|高烧|低烧|烧了.{0,4}[天度]|还在烧/, /\b(fever|temperature)\b/],
    first: [
      "烧过三天，或者过了 39 度，今天就去看医生。",
      "After three days, or over 102°F, see a doctor today.",
    ],
    rest: [
      [
        "还没到，就在家睡，多喝水，别捂汗。退烧药照说明书吃，别跟感冒药一起，里面常是同一种成分。{牌}量不了体温，我没有{摇}。",
        "Before that, sleep, drink plenty, and keep the blankets light. Take fever medicine as the label says, and not with cold medicine: it's often the same drug. {Coins} are no thermometer, and I haven't {thrown any}.",
      ],
      [
        "喘不上气、脖子发硬、人迷糊、身上起紫点，马上去急诊。",
        "Trouble breathing, a stiff neck, confusion or purple spots mean the emergency room, right away.",
      ],
    ],
  },
  {
    cues: [/感冒|着凉|流鼻涕|鼻塞|咳嗽|嗓子/, /\b(a cold|runny nose|sore throat|cough\w*|the flu)\b/],
    first: [
      "不发烧，戴上口罩照常过；发烧，就在家睡一天。",
      "Without a fever, put on a mask and go ahead. With one, stay in bed for a day.",
    ],
    rest: [
      [
        "多半一个星期自己会好。几种感冒药别一起吃，里面常是同一种成分。{牌}治不了感冒，我没有{摇}。",
        "It's mostly over in a week. Don't mix cold medicines: they often hold the same drug. {Coins} can't cure a cold, and I haven't {thrown any}.",
      ],
      [
        "喘不上气、胸口疼、烧过三天，或者两个星期还在咳，去看医生。",
        "See a doctor if it's hard to breathe, your chest hurts, the fever lasts three days, or you're still coughing after two weeks.",
      ],
    ],
  },
  {
    cues: [/疫苗|打针还是|接种/, /\b(vaccin\w*|shots?|jab|booster)\b/],
    first: ["多半该打，先问一句适不适合你。", "Probably yes. Just ask whether it suits you."],
    rest: [
      [
        "疫苗给谁打、几岁打，是照着很多人的结果定的，比{摇卦}准，我没有{摇}。胳膊酸一两天、有点发烧，都平常。",
        "Who gets which one, and when, is based on a great many people. That beats {throwing coins}, so I haven't. A sore arm or a slight temperature for a day or two is normal.",
      ],
      [
        "打之前告诉护士三件事：对什么过敏，现在有没有发烧，是不是怀着孕或者在吃压低免疫力的药。打完在那儿坐半个钟头再走。",
        "Tell the nurse three things before: any allergies, a fever today, and whether you're pregnant or take something that weakens your defenses. Stay for fifteen minutes afterward.",
      ],
    ],
  },
  {
    cues: [
      /(要不要|用不用|该不该|需要|应该|还用).{0,6}(医院|看医生|去看|就医|查|检查|做胃镜|体检|挂号|住院)|能等|(要紧|严重|有事)吗|拖/,
      /\b(see a doctor|go to (the |a )?(doctor|hospital|er)|get (tested|checked|an? \w+ ?scan|an mri)|doctor or|checkup|serious|should i worry|wait it out|normal to)\b/,
    ],
    first: ["去。拿不准的时候，就该去。", "Go. If you're wondering, that's reason enough."],
    rest: [
      [
        "白跑一趟，亏半天；该去没去，亏的可能就多了。要不要紧，得医生摸过、听过才知道，{牌}不行，我没有{摇}。",
        "If it's nothing, you've lost an afternoon. If it's something, you've gained a lot. A doctor has to look and listen, and no {card} can, so I haven't {thrown any}.",
      ],
      [
        "这星期就约。去之前写三行：什么时候开始的，什么时候更厉害，试过什么。问医生：最可能是什么？多久没好，我就该回来？",
        "Make the appointment this week. Before you go, write three lines: when it began, when it's worst, what you've tried. Ask: What is it most likely to be? If it isn't better by when, do I come back?",
      ],
      [
        "疼得忽然厉害起来、高烧、喘不上气、手脚没力气，别等那天，打 {ambulance}。",
        "If it suddenly gets much worse, or you have a high fever, can't breathe, or an arm or leg goes weak, don't wait for the day. Call {ambulance}.",
      ],
    ],
  },
  {
    first: ["这个星期去看医生。", "See a doctor this week."],
    rest: [
      [
        "同样不舒服，原因能有十种，有的歇两天就好，有的要早治。得看过、听过、查过才分得出来，{牌}不行，我没有{摇}。",
        "The same trouble can have ten causes. Some are gone in two days, and some need treating early. It takes a doctor to tell them apart. No {card} can, so I haven't {thrown any}.",
      ],
      [
        "去之前写三行：什么时候开始的，什么时候更厉害，试过什么。带去问三句：最可能是什么引起的？在家能做什么？多久没好，就该回来？",
        "Before you go, write three lines: when it began, when it's worst, what you've tried. Then ask: What's the likely cause? What can I do at home? If it isn't better by when, do I come back?",
      ],
      [
        "疼得忽然厉害起来、高烧不退、喘不上气、手脚没力气，今天就去急诊。",
        "If it suddenly gets much worse, or there's a high fever, trouble breathing or a weak arm or leg, go to the emergency room today.",
      ],
    ],
  },
];
