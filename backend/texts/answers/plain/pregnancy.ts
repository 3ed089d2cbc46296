/*
 * Holds the replies to questions about pregnancy, from food and late periods to fertility
 * treatment, birth and ending it. The code in plain.ts takes the first entry with a cue that
 * matches, so the narrow ones stand before the broad ones. Questions taken for health or medicine
 * are tried against these cues as well, those of health even before the illness texts, so a loose
 * pattern here takes answers away from there. The last entry has no cues and can't be matched; it
 * is reached by its position, when nothing else fits and the question isn't an everyday one.
 */
import type { PlainText } from "./plainText";

/**
 * Order decides: "should we stop after two failed ivf cycles" fits the entries on failed rounds,
 * on stopping and on conceiving, and gets the first of them. Both patterns are tried whatever the
 * language. They match English in lowercase only, and must stay without the g flag, which would
 * make test() remember its position between questions. Every {cope} ends its paragraph, because it
 * is empty without a known strength and the trim in plainAnswer then removes the space before it.
 * New entries go above the last, or they become the fallback.
 */
export const pregnancy: readonly PlainText[] = [
  {
    cues: [
      /(孕|怀着).{0,12}(吃|喝|泡|染|坐飞机|开车|运动|养猫|做指甲)/,
      /^(?=.*\bpregnan\w*).*\b(eat|drink|sushi|coffee|cheese|wine|fly|dye|hot tub|sauna|exercise|run|paint|cat)\b/,
    ],
    first: [
      "先查一下再说，打给产科问，一分钟就清楚。",
      "Check before you do. Your midwife or doctor can tell you in a minute.",
    ],
    rest: [
      [
        "好些事怀着孕照样能做。不能碰的是酒、烟，还有生的鱼、肉、蛋和没消毒的奶；太烫的澡和桑拿也先不要。{牌}不懂这些，我没有{摇}。",
        "Most of ordinary life goes on. What's out is alcohol, smoking, raw fish, meat and eggs, unpasteurized milk and cheese, and very hot baths. {Coins} don't know about any of that, so I haven't {thrown them}.",
      ],
      [
        "已经吃了、做了一次，多半没事。发烧、肚子疼，或者流血，就今天去看医生。",
        "If it's already happened once, it's probably fine. With a fever, pain or bleeding, see a doctor today.",
      ],
    ],
  },
  {
    cues: [/冻卵|冷冻(卵子|胚胎)/, /\bfreez\w* (my|her|our) (eggs|embryos?)\b/],
    first: [
      "先去生殖科做一次检查，看了数字再定。",
      "See a fertility doctor first, and decide when you have your numbers.",
    ],
    rest: [
      [
        "冻卵是多一次机会，不是保证。冻得越早，以后成的越多。你有几成，抽血加B超就有数，{牌}看不见，我没有{摇}。",
        "Frozen eggs are a chance and no guarantee, and the younger they are, the better it is. A blood test and an ultrasound tell you where you stand. No {card} can, so I haven't {thrown any}.",
      ],
      [
        "带去问四句：按我的年纪，冻几颗才够，要取几次？打针那两个星期会怎样？全部要花多少，每年保管多少？在我住的地方，单身能不能冻，以后怎么用？",
        "Ask: At my age, how many eggs would I need, and how many rounds is that? What are the two weeks of injections like? What does it all cost, with storage? How many of your patients came back, and how many have a child?",
      ],
    ],
  },
  {
    cues: [
      /(月经|大姨妈|例假|经期|体外|没进去|蹭|安全期).{0,10}(会|能).{0,4}(怀孕|怀上)/,
      /\b(can|could|will) (i|you|she|my \w+|a girl) (still )?(get|be|become) pregnant (on|during|if|from|after|without|before|when|while|the first)\b/,
    ],
    first: ["会，有可能。", "Yes, it can happen."],
    rest: [
      [
        "哪几天容易怀上，每个月会变，所以没有一天算得准。{牌}也算不出，我没有{摇}。",
        "The fertile days move from month to month, so no day is safe for certain. {Coins} can't tell either, and I haven't {thrown any}.",
      ],
      [
        "这几天刚发生，又不想怀孕，今天就去问药师紧急避孕药，越早越管用，最晚五天。过三个星期再验一次，就清楚了。",
        "If it was in the last few days and you don't want to be pregnant, ask a pharmacist about the morning-after pill today. The sooner, the better, and five days at most. A test three weeks afterward will tell you for certain.",
      ],
    ],
  },
  {
    cues: [
      /是不是(怀孕|怀上|有了)|怀孕了(吗|没)|推迟|(月经|大姨妈|例假).{0,8}(没来|晚|不来)/,
      /\bam i pregnant\b|\bcould i be pregnant\b|\bperiod('s| is)?\b.{0,16}\blate\b|\bmissed (my|a) period\b/,
    ],
    first: ["验一下就知道，明天早上就能验。", "A test will tell you. You can take one tomorrow morning."],
    rest: [
      [
        "药店里十来块钱，月经晚了的第一天起就准，早上第一次小便最清楚。比{摇卦}准，我没有{摇}。没有怀上，一个星期后还没来，就再验一次，或者去看医生。",
        "They're sold in every drugstore, and from the first day your period is late you can rely on them. That beats {throwing coins}, so I haven't. If it says no and there's still nothing a week later, test again or see a doctor.",
      ],
      [
        "验出来怀上了，也不用当晚决定什么，这星期约医生。要是就这两三天的事，又不想怀孕，今天就去问药师紧急避孕药，越早越管用。",
        "If it says yes, you needn't decide anything that night. See a doctor this week. If it happened in the last few days and you don't want to be pregnant, ask a pharmacist about the morning-after pill today. The sooner, the better it works.",
      ],
      [
        "肚子一边疼得厉害，又流血，又头晕，马上去急诊。",
        "A sharp pain on one side, with bleeding or dizziness, means the emergency room, right away.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(树|花|草|苗|肾|肝|肺|心脏|骨髓|角膜|头发|毛发|数据|手机)).*((试管|移植|胚胎|着床|人工授精)[^。]{0,12}((第?[二两三四五六七八九\d]次|又|都|再次|几次|多次|一直).{0,8}(失败|没(有)?(成|怀|着床|中))|(失败|没成)了?(第?[二两三四五六七八九\d]|好?几)次)|([两三四五六七八九\d]|好?几|多)次(试管|移植)[^。]{0,6}(失败|没(有)?(成|怀|着床|中)))/,
      /\b(second|third|fourth|fifth|another|two|three|four|five|\d) (failed |unsuccessful )?(rounds? of |cycles? of )?(ivf|iui|embryo transfers?|transfers?)\b.{0,24}\b(fail\w*|didn't (work|take)|negative)\b|\bfailed (ivf|iui|transfers?)\b|\b(ivf|iui|transfers?)\b.{0,16}\b(failed|didn't (work|take))\b/,
    ],
    first: [
      "这几天先不定。下次见医生，先问清楚这几次为什么没成。",
      "Not this week. First ask the doctor why it hasn't worked so far.",
    ],
    rest: [
      [
        "一次次等，又一次次落空，换谁都难受。这不是你做错了什么。还有几成，{牌}说不出，我没有{摇}。",
        "To hope that often and lose it each time is hard on anybody, and it's nothing you did wrong. No {card} can tell the odds, so I haven't {thrown any}.",
      ],
      [
        "带去问四句：前几次卡在哪一步？还有什么没查过？下一次打算改哪一样？照我们的情况，再做一次有几成？答不上来，就拷一份病历，再听一家医院的。",
        "Ask four things: At which step did it fail? What haven't we tested yet? What would you change next time? What are our odds now? If there are no answers, take your records to a second clinic.",
      ],
      [
        "**这星期做一件**：两个人各写一个数，最多再做几次，写完再对。歇几个月，或者停下来，都不算没尽力。{cope}",
        "**Do this week:** each of you writes down how many more times at most, and then you compare. A break isn't giving up, and stopping doesn't mean you didn't try hard enough. {cope}",
      ],
    ],
  },
  {
    cues: [
      /(试管|移植|备孕).{0,16}(放弃|停|不做了|算了|还(要|该)?(不要)?(继续|再)|再做一次)|(放弃|停(掉|止)?|继续|再做一次).{0,6}(试管|移植|备孕)/,
      /^(?=.*\b(ivf|iui|embryos?|fertility|transfers?|trying for a baby)\b).*\b(stop\w*|quit\w*|giv\w+ up|done|enough|(one|another|a (third|fourth|fifth|sixth)) (more )?(round|try|cycle|transfer)|keep (going|trying|doing)|continue|call it|failed|(two|three|four|five|six|seven|eight|\d) (failed )?(rounds|cycles|transfers|times))\b/,
    ],
    first: [
      "可以停，也可以先歇三个月再定。",
      "You may stop. You may also take three months off, and decide after that.",
    ],
    rest: [
      [
        "走到这一步，你们已经撑了很久。停下来不是认输，再做一次也不是傻。{牌}替不了你们，我没有{摇}。",
        "You've both been through a lot to get here. Stopping isn't giving in, and another round isn't foolish. No {card} can weigh that for you, so I haven't {thrown any}.",
      ],
      [
        "问医生四句：照我们前几次的结果，再做一次有几成？会换什么做法，还是照旧？歇几个月，要不要紧？换了是您，会停在哪儿？",
        "Ask the doctor: After our results so far, what are the odds of one more? What would you change? Would a few months' rest cost us anything? Where would you stop, in our place?",
      ],
      [
        "**今天做一件**：各拿一张纸，从 0 到 10，写下还想不想再做一次，同时翻开。{cope}",
        "**Do this today:** each of you writes down, from 0 to 10, how much you want another round. Then turn the papers over together. {cope}",
      ],
    ],
  },
  {
    cues: [
      /试管|备孕|怀上|怀得上|怀不上|能怀|好孕|(?<!(肾|肝|心脏?|肺|胰|骨髓|发|角膜|皮肤?|器官|树|花|草|苗|手机|数据|系统).{0,3})移植(?!.{0,10}(树|花|草|苗))/,
      /\b(ivf|ttc|trying (for|to have) (a|another|our) (\w+ )?(baby|child|kid)|conceiv\w*|get(ting)? pregnant|embryo|fertility)\b/,
    ],
    first: [
      "这要看两个人的身体。医院说得出几成，{牌}说不出。",
      "That's up to two bodies. A clinic can give you the odds, and no {card} can.",
    ],
    rest: [
      [
        "所以我没有{摇}。问医生三句：像我们这样的，一次有几成？做几次以后该停下来再想？有什么是我们现在就能改的？",
        "So I haven't {thrown any}. Ask the doctor: What are the odds for a couple like us? After how many tries do we stop and think again? Is there anything we can change now?",
      ],
      [
        "试了一年还没有，两个人都去查；过了三十五岁，半年就去。没怀上，不是因为你太紧张，也不是因为你做错了什么。",
        "If you've been trying for a year, see a doctor, both of you. After 35, go after six months. If it hasn't worked, that isn't because you worried too much, or did something wrong.",
      ],
      [
        "**今天做一件**：两个人约好，等消息的这些天，每晚有一个钟头不提这件事。{cope}",
        "**Do this today:** agree on one hour every evening when neither of you mentions it. {cope}",
      ],
    ],
  },
  {
    cues: [/保胎|保(得|不)?住|孕酮|胎心|胎停|流过产/, /\bmiscarr\w*|\blos(e|ing) the baby\b|\bheartbeat\b/],
    first: [
      "这星期就去产科问，别自己扛到下次产检。",
      "Call your obstetrician this week. Don't carry this until the next checkup.",
    ],
    rest: [
      [
        "能不能保住，{牌}看不见，我没有{摇}。早早没保住的，多半是胚胎自己没长好，跟你累不累、提没提重东西、跟谁生过气，都没有关系。",
        "{Coins} can't see how it'll go, and I haven't {thrown them}. When it ends early, the embryo mostly hadn't formed as it should. It isn't because of a heavy bag, a bad night or a quarrel.",
      ],
      [
        "带去问三句：哪天再查一次？这期间该吃什么药，要不要躺着？出现什么情况，半夜也得来？",
        "Ask: When do we check again? What should I take, and what should I leave out? What means coming in, even at night?",
      ],
      [
        "流血多过月经，肚子疼得直不起腰，或者头晕，别等，马上去急诊。{cope}",
        "If you bleed more than in a period, can't stand up for the pain, or feel faint, go to the emergency room at once. {cope}",
      ],
    ],
  },
  {
    cues: [
      /顺产|剖腹|剖宫|无痛分娩|打无痛|在家生/,
      /\b(c[- ]section|cesarean|natural birth|home birth|epidural|give birth)\b/,
    ],
    first: [
      "跟产科医生一起定，你怎么想也要算进去。",
      "Decide it with your obstetrician. What you want counts, too.",
    ],
    rest: [
      [
        "哪种稳妥，看胎位、孩子多大、你的身体，{牌}看不见，我没有{摇}。两种都有人生得顺，也都要养。",
        "What's safest depends on how the baby lies, its size, and your health. No {card} can see those, so I haven't {thrown any}. Either can go well, and both take time to get over.",
      ],
      [
        "下次产检问四句：照我的情况，您建议哪种，为什么？生到一半会不会换？疼了有什么办法？谁能在里面陪我？",
        "At the next checkup, ask: Which would you advise for me, and why? Could it change halfway? What is there for the pain? Who can be in the room with me?",
      ],
      [
        "流血、破水，或者孩子忽然不怎么动，别等产检，马上去医院。",
        "If you're bleeding, your water breaks, or the baby is suddenly still, don't wait for the checkup. Go to the hospital.",
      ],
    ],
  },
  {
    cues: [
      /打(掉|胎)|留(下|不留)|(孕|怀上|怀了|有了).{0,16}要不要([,，。?？]|$|留|生)|怀.*(生不生|(要不要|该不该)生)|(不要|要不要)(这个)?孩子|(?<!刚|我)流产(?!(了|过|以?后|之后|没多久|不久))|堕胎|人流|引产|两条杠/,
      /\b(abort\w*|(keep|have) (the|this|my) baby|terminat\w*)\b|\bpregnan\w*\b.{0,40}\bkeep it\b|\bkeep it\b.{0,40}\bpregnan/,
    ],
    first: ["这件事由怀孕的人自己和医生定。", "That's for the woman herself and her doctor."],
    rest: [
      [
        "{牌}不能替人决定这个，我没有{摇}。先弄清两件事：现在几周了，哪一天以前几条路都还走得通。所以这个星期就约医生。",
        "No {card} should decide it for her, so I haven't {thrown any}. Two things come first: how many weeks it is, and until when each road is open where she lives. So the appointment is this week.",
      ],
      [
        "带去问：每条路要怎么走，身体要多久恢复，花多少钱，有没有人可以谈一谈？家里人和另一半可以说想法，点头的是怀孕的那个人。有人在逼她，就跟医生单独说。",
        "Questions to take along: What would each road mean for the body, and for how long? What does it cost? Is there somebody to talk to? Partner and family may say what they think. The one who's pregnant decides. If anybody is pushing her, she can see the doctor alone.",
      ],
      [
        "流血，或者肚子疼得厉害，别等预约，马上去急诊。",
        "With bleeding or strong pain, don't wait for the appointment. Go to the emergency room.",
      ],
    ],
  },
  {
    first: ["问产科医生或者助产士，今天就能打电话。", "Ask your midwife or doctor. You can call today."],
    rest: [
      [
        "每个人怀孕都不一样，{牌}看不见你的检查单，我没有{摇}。把想问的写下来，多小的事都算，产检的时候一样样问。",
        "No two pregnancies are alike, and no {card} can see your test results, so I haven't {thrown any}. Write down whatever you'd like to know, however small, and take the list to the next checkup.",
      ],
      [
        "流血、肚子疼得厉害、头疼眼花，或者孩子忽然不怎么动，别等产检，马上去医院。",
        "With bleeding, strong pain, a bad headache with blurred eyes, or a baby that's suddenly still, don't wait. Go to the hospital.",
      ],
    ],
  },
];
