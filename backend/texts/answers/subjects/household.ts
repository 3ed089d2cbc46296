import type { Subject } from "./subject";

/** Living with each other: who does what, who needs room, and what went missing. */
export const household: readonly Subject[] = [
  {
    name: "help-in-law",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(儿媳妇?|媳妇|女婿).{0,30}(嫌|怪|说我|不让我|不高兴|甩脸|不领情)|(儿媳妇?|女婿).{0,12}(坐月子|刚生)/,
      /\b(daughter|son)[ -]in[ -]law\b.{0,40}\b(complain\w*|criticiz\w*|doesn't (like|want|let)|hates?|won't let|told me)\b/,
    ],
    how: [
      "先别走，问一句：“这几天你最想要我帮哪一样？”",
      "Don't leave yet. Ask, “What would help you most this week?”",
    ],
    means: [
      "嫌的多半是那一样，不是你这个人。刚生完、没睡够的人，说话都冲。",
      "It's mostly about that one thing, and not about you. Somebody with a new baby and no sleep sounds harsh.",
    ],
    watch: [
      "别让儿子两头传话，也别憋着气走。走了，话就停在最难听的那一句。",
      "don't send messages through your child, and don't leave in anger. Then the last thing said is the worst.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我那套是老办法，你照自己的来。洗衣服、买菜归我，行不行？”",
        "“I do it the old way, and you do it yours. Shall I take the laundry and the shopping?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "真累了，就说好日子回去歇几天：“我星期五回去一趟，下个月再来。”说得高高兴兴的。",
        "if you need a rest, name the days, and say it kindly: “I'll go home on Friday and come back next month.”",
      ],
    },
  },
  {
    name: "two-grandmothers",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(我妈|婆婆|丈母娘|岳母|亲家).{0,16}(不对付|合不来|处不来|也要来|不合|见面就吵|互相看不)/,
      /\b(my (mom|mother)|mother[ -]in[ -]law)\b.{0,40}\b(don't get along|can't stand each other|hate each other)\b/,
    ],
    how: [
      "可以来，两位错开：一人一段日子，谁也不用碰上谁。",
      "Yes, and let the two take turns, so that they never have to share a kitchen.",
    ],
    means: [
      "你缺的是一双手，不是一家人和和气气吃顿饭。能帮上忙，就先把自己救出来。",
      "What you need is a pair of hands, not one big happy family. Get help first.",
    ],
    watch: [
      "别替一个说另一个的不是。婆婆那边，让你们家那位自己去讲。",
      "don't speak ill of one to the other. And let each of you talk to your own mother.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“妈，这个月我快撑不住了，你来帮我半个月，就管接孩子和晚饭，行吗？”",
        "“Mom, I'm worn out. Could you come for two weeks, for the school run and dinner?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先花点钱请人帮两个下午，或者跟同班的家长轮着接孩子。",
        "get somebody in for two afternoons, or take turns with another family picking up the children.",
      ],
    },
  },
  {
    name: "nursery-tears",
    matter: "children",
    side: "people",
    howFirst: true,
    moments: ["first-school-day", "tantrums"],
    cues: [
      /(幼儿园|托班|早教|一年级).{0,24}(哭|不肯|不愿意?去|不想去|抱着|闹)|(哭|不肯|不想去|闹).{0,16}(幼儿园|托班)/,
      /\b(preschool|kindergarten|daycare|nursery)\b.{0,40}\b(cr(y|ies|ying)|scream\w*|won't go|clings?|hates?)\b|\b(cr(y|ies|ying)|scream\w*|won't go|clings?)\b.{0,40}\b(preschool|kindergarten|daycare|nursery)\b/,
    ],
    how: ["先别退，再送两三个星期看看。", "Don't take your child out yet. Give it two or three more weeks."],
    means: [
      "门口哭得最凶的，进去一刻钟多半就玩上了。停一停再送，又要从头哭一遍。",
      "Most of those who cry hardest at the door are playing fifteen minutes later. After a break it all begins again.",
    ],
    watch: [
      "一个月还哭，晚上惊醒，或者说有人打他，就停下来，去问清楚。",
      "if it goes on after a month, with bad nights, or if somebody there hurts your child, stop and find out what's wrong.",
    ],
    yes: {
      when: "today",
      text: [
        "门口就说一句固定的话：“吃完点心我来接你。”抱一下就走，准时到。问老师你走了以后哭多久。",
        "say the same sentence at the door each day, “I'll be back after your snack,” hug, and go. Ask the teacher how long the crying lasts.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问园里能不能先送半天，过两个星期再加到一天。",
        "ask whether half days are possible for the first two weeks.",
      ],
    },
  },
  {
    name: "sibling-favored",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(爸|妈|爷爷|奶奶|姥姥|外婆).{0,16}(让着|偏心|偏向|只疼|更疼|更喜欢).{0,10}(弟|妹|哥|姐)?|(弟弟|妹妹).{0,4}(小|还小).{0,6}让着/,
      /\b(mom|mum|dad|parents|grandma)\b.{0,30}\b(likes?|loves?|favou?rs?|prefers?) (my )?(little |big |older |younger )?(brother|sister)\b|\b(favou?rite (child|kid)|always (takes|gets) (his|her) side)\b/,
    ],
    how: [
      "可以生气。等安静的时候，说一件你想要的事。",
      "You may be angry. When it's quiet, name one thing that you'd like.",
    ],
    means: [
      "大人常常觉得你懂事，就先顾小的，不是少喜欢你。你不说，他们真不知道。",
      "Grown-ups look after whoever is loudest or smallest, and think you'll manage. That doesn't mean they love you less. If you don't say it, they don't know.",
    ],
    watch: [
      "别拿弟弟妹妹出气，规矩不是他们定的。",
      "don't take it out on your brother or sister. They didn't make the rule.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“妈妈，我过生日那天，我想自己先切第一块。我老是让，心里也会难过。”",
        "“Mom, on my birthday I'd like to go first. I always give in, and that makes me sad.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "说不出口，就写张纸条放在枕头上，或者先讲给奶奶、老师听。",
        "if that's hard to say, put a note on their pillow, or tell your teacher or an aunt first.",
      ],
    },
  },
  {
    name: "chores",
    matter: "family",
    side: "people",
    howFirst: true,
    moments: ["chores"],
    cues: [
      /^(?!.*(求|难吃|好吃|学做饭)).*(老公|老婆|男友|女友|男朋友|女朋友|对象|家里人|他|她).{0,8}(家务|洗碗|做饭|带娃|不(肯)?帮忙|不干活)|家务.{0,8}(分|谁|都是我)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|he|she|him|her|family)\b.{0,16}\b(help (out )?(more|around|with the)|chores|housework|dishes|clean up|do more|lift a finger)\b|\bdoes? nothing around the house\b/,
    ],
    how: [
      "别求帮忙，把整件事交出去：从买菜到洗锅，都归{他|对方}。",
      "Don't ask for help. Hand over a whole job, such as dinner, from shopping to washing up.",
    ],
    means: [
      "“帮”一下，操心的还是你。一件事从头到尾归一个人，才真的少了一件。",
      "Whoever helps still leaves the thinking to you. You're only rid of a job when somebody else has all of it.",
    ],
    watch: [
      "交出去了就别返工。碗洗得不一样，也是洗了。",
      "once it's handed over, don't do it again yourself. Dishes done differently are done.",
    ],
    yes: {
      when: "week",
      text: [
        "一起把家里的活写成单子，轮流各挑一样，挑完为止。",
        "write down together what has to be done in a week. Then take turns choosing until the list is empty.",
      ],
    },
    no: {
      when: "week",
      text: [
        "一起把家里的活写成单子，轮流各挑一样，挑完为止。",
        "write down together what has to be done in a week. Then take turns choosing until the list is empty.",
      ],
    },
  },
  {
    name: "parent-moves-in",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    moments: ["living-with-parent"],
    cues: [
      /(爸|妈|婆婆|公公|岳母|岳父|父母|老人|爸妈).{0,6}(要|想)?(搬来|搬过来|来|接来|接过来)(跟我们|和我们|一起|同)?(住|长住)([^。]{0,20}(答应|同意|怎么|行吗|要不要))?|(女儿|儿子|弟弟|妹妹|哥哥?|姐姐?|亲戚|表弟|侄子).{0,6}(一家|全家)?.{0,6}(搬来|搬过来|来)(我家|跟我|和我).{0,4}住/,
      /\b(mom|mum|mother|dad|father|parents|mother-in-law|father-in-law|in-laws|grandma|daughter|son|brother|sister|cousin|nephew|niece|uncle|aunt)\b.{0,60}\b(move|moving|live|living|stay) (in )?with (us|me)\b/,
    ],
    how: [
      "你们两个先商量好，再回老人的话。",
      "First agree between the two of you, and then give your answer.",
    ],
    means: [
      "难的很少是人，是没说清的那几样：谁做饭，门关着能不能进，钱怎么算，哪一晚只归你们自己。",
      "It's rarely the person that makes it hard. It's what nobody settled: who cooks, which doors stay shut, who pays for what, and which evening is yours.",
    ],
    watch: [
      "有一个人不愿意，就先别答应。勉强住进来，最难受的是老人。",
      "if one of you is against it, don't say yes yet. Nobody suffers more from a grudging welcome than the one who moves in.",
    ],
    yes: {
      when: "week",
      text: [
        "先说好只试住一个月。三个人一起写五条规矩，老人先写两条。",
        "agree on one month to try it. Write five house rules together, and let the one who moves in begin with two.",
      ],
    },
    no: {
      label: ["想说不，可以这样说", "If it's a no, you could say"],
      text: [
        "“住在一起我怕处不好。我们在附近帮您找一处，我每星期来两回。”",
        "“I'm afraid we'd get on each other's nerves. Let's find you a place nearby, and I'll come twice a week.”",
      ],
    },
  },
  {
    name: "privacy",
    matter: "family",
    side: "people",
    howFirst: true,
    moments: ["snooping"],
    cues: [
      /(妈|爸|爸妈|父母|室友|老公|老婆|男友|女友|男朋友|女朋友|他|她).{0,6}(翻|偷看)我.{0,4}(东西|手机|日记|包|抽屉|房间|聊天)/,
      /\b(mom|mum|dad|parents|roommate|husband|wife|boyfriend|girlfriend|he|she)\b.{0,20}\b(goes?|going|went|looks?|looking|snoops?|snooping|reads?|reading) (through|in|at|around)? ?my (phone|stuff|things|room|diary|texts|journal)\b/,
    ],
    how: [
      "当面说一句：“想知道什么，问我，别翻。”",
      "Say it once, calmly: “If you want to know something, ask me. Don't go through my things.”",
    ],
    means: [
      "翻东西的人，多半是在担心，又不知道怎么开口。担心有道理，翻没有。",
      "People who snoop are mostly worried and don't know how to ask. The worry may be fair. The snooping isn't.",
    ],
    watch: [
      "要是连你跟谁说话、去哪儿都要管，那就不是担心了，告诉一个信得过的人。",
      "if somebody also decides whom you talk to and where you go, that isn't worry. Tell a person you trust.",
    ],
    yes: {
      when: "today",
      text: [
        "换个密码，找一个能锁的盒子，再主动讲一件你愿意讲的事。",
        "change your password and get a box with a lock. Then tell them one thing that you don't mind sharing.",
      ],
    },
    no: {
      when: "today",
      text: [
        "换个密码，找一个能锁的盒子，再主动讲一件你愿意讲的事。",
        "change your password and get a box with a lock. Then tell them one thing that you don't mind sharing.",
      ],
    },
  },
  {
    name: "child-in-trouble",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃|闺女).{0,8}(偷|撒谎|说谎|抽烟|喝酒|打人|打架|作弊|电子烟)/,
      /\b(son|daughter|kids?|child|teen(ager)?|year old)\b.{0,24}\b(weed|pot|vap\w+|drunk|smok\w+|steal\w*|stole|lying|lies|lied|shoplift\w*|cheat(ed|ing)|suspended|caught)\b/,
    ],
    how: [
      "先问为什么，听完，再说后果。",
      "First ask why, and listen to all of it. Talk about consequences afterward.",
    ],
    means: [
      "一上来就骂，下回只会藏得更好。冷静问一句，常常问得出后面那件事：缺钱、怕你、有人带，或者有人逼。",
      "Shouting teaches a child to hide it better. A calm question often brings out what's behind it: friends, fear, a lack of money, or somebody putting on pressure.",
    ],
    watch: [
      "身上有伤、钱常常不见、整天没精神，就别只当是不听话，去找老师和医生。",
      "if there are wounds, money keeps disappearing, or your child is never quite awake, talk to the school and a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "说两句：“我知道了，我很担心。先告诉我是怎么回事。”后果只定一样，跟这件事有关的，比如自己去还、去道歉。",
        "say, “I know, and I'm worried. Tell me how it happened.” Then choose one consequence that has to do with it, such as paying it back or saying sorry in person.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "今晚太生气，就明天说。告诉孩子：“这事我们明天吃完饭谈。”",
        "if you're too angry now, wait a day. Say, “We'll talk about this tomorrow after dinner.”",
      ],
    },
  },
  {
    name: "good-parent",
    matter: "children",
    side: "rest",
    howFirst: true,
    cues: [
      /(是不是|是)(一)?个?(坏|不合格|失败|不称职)的?(妈|爸|父母|家长)|不是个?好(妈|爸)/,
      /\bbe a better (mom|mum|mother|dad|father|parent|grandma|grandpa|stepmom|stepdad)\b|\b(bad|terrible|awful|horrible|good|good enough) (mom|mum|mother|dad|father|parent)\b/,
    ],
    how: ["会这么问的人，多半不是。", "People who ask that are mostly doing better than they think."],
    means: [
      "孩子不用你每次都对，只要错了以后有人回来说一句：“刚才是我不好。”",
      "Children don't need you to be right every time. They need somebody to come back afterward and say, “I was wrong just now.”",
    ],
    watch: [
      "要是动了手，或者怕自己会动手，今天就告诉一个人，去找医生或者社工。",
      "if you've hurt your child, or are afraid you might, tell somebody today: a doctor, a friend, a family service.",
    ],
    yes: {
      when: "tonight",
      text: [
        "睡前问孩子：“今天哪一会儿最好？”听听里面有没有你。",
        "at bedtime ask, “What was the best part of today?” See whether you're in it.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "早点睡。累坏的人，看自己都不顺眼。",
        "go to bed early. Nobody who's worn out thinks well of themselves.",
      ],
    },
  },
  {
    name: "needs-space",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(他|她|对象|男友|女友|男朋友|女朋友|老公|老婆).{0,4}(说)?.{0,4}(想|要|需要)(一个人)?(静静|冷静|静一静|空间|冷静一下|一个人待)/,
      /\b(he|she|boyfriend|girlfriend|husband|wife|partner)\b.{0,12}\b(needs?|wants?|wanted|asked for) (some |more |a little )?(space|time alone|a break|time to think)\b|\b(he|she)\b.{0,24}\bwe (should|could|need to) take (a|some) (break|time)\b/,
    ],
    how: ["给，同时问一句：“哪天我们再聊？”", "Give it, and ask one thing: “When do we talk again?”"],
    means: [
      "有个日子，等就有头，{他|对方}也能真的静下来。没有日子的“静静”，熬的是你。",
      "With a date, waiting has an end, and {he|they} can really have some peace. Without one, it's you who pays for it.",
    ],
    watch: [
      "到了那天还是不肯说清楚，那也是一种回答。",
      "if the day comes and there's still no clear word, that's an answer, too.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“好，我不打扰你。星期天下午我们聊一聊，行吗？”发完就放下手机。",
        "“All right, I'll leave you in peace. Could we talk on Sunday afternoon?” Then put the phone away.",
      ],
    },
    no: {
      when: "today",
      text: [
        "这几天排点自己的事，约两个朋友，别守着手机。",
        "fill these days with something of your own, and see two friends. Don't sit by the phone.",
      ],
    },
  },
  {
    name: "angry-with-me",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(去世|死了|走之前|不在了)).*(他|她|朋友|闺蜜|同事|室友).{0,4}(是不是|是否)?.{0,2}(生我(的)?气|在生气|怪我)(了)?(吗|没|$|\?)/,
      /^(?!.*\b(died|dead|passed|funeral)\b).*\b(is|are) (he|she|they|my (?!boss)\w+( \w+)?) (\w+ )?(mad|angry|upset|annoyed) (at|with) me\b|\b(has |have )?(suddenly |just )?stopped (waving|talking to me|saying hi|speaking to me)\b|\bdid i do something( wrong)?\b/,
    ],
    how: [
      "问一句就知道了：“我是不是哪儿惹你不高兴了？”",
      "Ask, and you'll know: “Did I do something that upset you?”",
    ],
    means: [
      "话少了，也可能是累，是忙，是家里有事。猜三天，不如问一句。",
      "Somebody who's gone quiet may be tired, busy or worried about something else. One question saves you three days of guessing.",
    ],
    watch: ["问完就听，别急着解释。", "once you've asked, listen, and don't explain yourself right away."],
    yes: {
      when: "today",
      text: ["就发这一句，发完去做别的。", "send just that one line, and then do something else."],
    },
    no: {
      when: "today",
      text: ["就发这一句，发完去做别的。", "send just that one line, and then do something else."],
    },
  },
  {
    name: "family-money",
    matter: "family",
    side: "people",
    howFirst: true,
    moments: ["family-money"],
    cues: [
      /(爸|妈|爸妈|父母|家里|婆家|娘家).{0,4}(让|要|叫|逼)我.{0,4}(给|帮|替).{0,8}(出|掏|付|买|还)/,
      /\b(parents|mom|mum|dad|family) (want|wants|expect|expects|asked|ask) me to (pay|help pay|cover|buy|chip in)\b/,
    ],
    how: [
      "先算你自己要用的，剩下的才谈得上帮。",
      "First work out what you need yourself. Only the rest can help anybody.",
    ],
    means: [
      "一家人最伤的，是有人以为是送，有人以为是借。出多少、还不还、别的兄弟姐妹出不出，都摆到桌上说。",
      "What hurts families is when one thinks it's a gift and the other thinks it's a loan. Say how much, whether it comes back, and what the others are giving.",
    ],
    watch: [
      "别替人签贷款、做担保：还不上的时候，债就是你的。成了家的，先跟另一半商量。",
      "don't sign or vouch for anybody's loan: if they can't pay, the debt is yours. If you share your money with somebody, ask them first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我能出这么多，就这一次，多的真没有。”数目想好再开口。",
        "“I can give this much, once, and no more.” Have the figure ready before you talk.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“钱我出不了，别的能帮：看房、算账、搬家，我都来。”",
        "“I can't give money. I can help with the search, the papers and the move.”",
      ],
    },
  },
  {
    name: "envy",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /心里(好|有点|很|真)?(酸|不平衡)|嫉妒|妒忌|眼红(?!的)|羡慕.{0,6}(怎么办|难受)/,
      /\b(jealous of|envy|envious)\b/,
    ],
    how: [
      "酸一下很正常，它在告诉你，你也想要。",
      "That sting is normal. It tells you what you'd like to have yourself.",
    ],
    means: [
      "看清楚是想要哪一样：位置、钱，还是被人看见。那一样，多半有自己的路可以走。",
      "Find out which part it is: the title, the money, or being noticed. For that part there's probably a road of your own.",
    ],
    watch: [
      "别在别人面前说风凉话，传回去，难受的还是你。",
      "keep the sharp remarks to yourself. They get around, and then you feel worse.",
    ],
    yes: {
      when: "today",
      text: [
        "道一声喜，一句就够。然后写下你想要的那一样，和这个月能做的第一步。",
        "say congratulations, in one sentence. Then write down the thing you want, and a first step for this month.",
      ],
    },
    no: {
      when: "today",
      text: [
        "今天先离远一点，少刷那个人的消息。找个朋友，把酸话说完。",
        "keep your distance today, and don't look at their posts. Tell a friend all of it, the petty parts included.",
      ],
    },
  },
  {
    name: "child-at-grandparents",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|娃|宝宝|儿子|女儿).{0,6}(送回|留在|放在|给).{0,8}(老家|爷爷|奶奶|外公|外婆|姥姥|父母|爸妈).{0,4}(带|养|看)?/,
      /\b(send|leave) (my|our|the) (\w+ )?(son|daughter|kids?|child|children|baby)\b.{0,24}\b(grandparents?|grandma|grandpa|my (mom|mum|parents)|his (mom|parents))\b/,
    ],
    how: [
      "能带在身边，就带在身边；不行，先说好哪天接回来。",
      "Keep them with you if there's any way. If there isn't, settle beforehand when they come home.",
    ],
    means: [
      "小的孩子不懂“以后”，只知道你不在。要分开一阵，每天同一个钟点视频，比寄玩具管用。",
      "Small children don't understand “later.” They only know that you're gone. A call at the same hour every day does more than presents.",
    ],
    watch: [
      "先问老人带不带得动，别只听一句“没事”。",
      "ask whether the grandparents are really up to it, and don't stop at “we'll manage.”",
    ],
    yes: {
      when: "week",
      text: [
        "先去住一个星期，你也在。看看孩子跟老人怎么过，再定。",
        "spend a week there together first. See how they get on, and decide afterward.",
      ],
    },
    no: {
      when: "week",
      text: [
        "打听三样：附近的托班、能不能请老人过来住、你们俩谁能调班。",
        "look into three things: daycare nearby, a grandparent who comes to you, and which of you could change shifts.",
      ],
    },
  },
  {
    name: "stolen-parcels",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(快递|包裹|外卖).{0,8}(偷|被拿|丢了|不见)|偷我.{0,2}(快递|包裹|外卖)/,
      /\b(steal\w*|stole|stolen|tak(e|es|ing)|missing)\b.{0,16}\b(packages?|parcels?|deliver(y|ies)|mail)\b|\b(packages?|parcels?|mail)\b.{0,16}\b(stolen|missing|disappear\w*)\b/,
    ],
    how: [
      "先找商家，说没收到；以后改送到驿站或者公司。",
      "Tell the seller that it never came, and have the next one sent to a pickup point.",
    ],
    means: [
      "没到你手里，多半是商家或快递公司补。是谁拿的，抽到什么都不算证据，别先去敲邻居的门。",
      "Until it's in your hands, it's mostly the seller or the carrier who makes up for it. Nothing drawn by chance proves who took it, so don't accuse a neighbor.",
    ],
    watch: [
      "有监控，就请物业或者警察去调，别自己堵人。",
      "if there's a camera, let the building or the police look at it, and don't confront anybody on your own.",
    ],
    yes: {
      when: "today",
      text: [
        "截图送达时间，发给客服。再问一声邻居，有时候是帮你收了。",
        "send the seller a picture of the delivery notice. Then ask the neighbors whether somebody took it in for you.",
      ],
    },
    no: {
      when: "today",
      text: [
        "截图送达时间，发给客服。再问一声邻居，有时候是帮你收了。",
        "send the seller a picture of the delivery notice. Then ask the neighbors whether somebody took it in for you.",
      ],
    },
  },
  {
    name: "child-school",
    matter: "children",
    side: "people",
    cues: [
      /^(?!.*(考上|考得上))(?=.*(孩子|儿子|女儿|娃|宝宝|闺女)).*(国际|私立|民办|公立|重点|寄宿|双语)(学校|小学|初中|高中|中学|幼儿园|的|[,，。?？]|$)|(孩子|儿子|女儿|娃|闺女).{0,20}(转学|住校|择校)/,
      /^(?=.*\b(sons?|daughters?|kids?|child|children|him|her|them)\b).*\b((private|public|international|charter|boarding|montessori|catholic) (school|preschool|kindergarten)|(change|switch|changing|switching) schools)\b/,
    ],
    how: [
      "先把学费算到毕业那一年，再看学校。",
      "Add up what it costs until the last year, then look at the school.",
    ],
    means: [
      "孩子以后记得的，是哪个老师、跟谁同桌。楼新不新，是大人在看。",
      "What children remember is a teacher and whoever sat next to them. The building is for the parents.",
    ],
    watch: [
      "学费只是头一笔，还有校车、活动和年年的涨价。要借钱才上得起的，中途再转走，孩子更难受。",
      "the fees are only the start. There's the bus, the trips and the yearly increase. If it takes a loan, having to leave halfway is harder on a child.",
    ],
    yes: {
      when: "week",
      text: [
        "挑个上课的日子去看一次，找一个在读的家长问：“这一年到底花了多少？”再问学校有没有减免。",
        "visit on an ordinary school day, and ask a parent there what a year really costs. Then ask the school about financial aid.",
      ],
    },
    no: {
      when: "week",
      text: [
        "从省下的钱里拿一小份，问孩子最想学哪一样，就学那一样。",
        "take a small part of what you'd save, and spend it on the one thing your child most wants to learn.",
      ],
    },
  },
  {
    name: "rent-rise",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /降(房)?租|房租.{0,6}(涨|降|加了|要加|贵了)|(涨|加)(房)?租|房东.{0,8}涨/,
      /\brais(e|es|ed|ing) (the|my|our) rent\b|\brent (is |just )?(going|went|goes|gone) up\b|\brent (increase|hike)\b/,
    ],
    how: ["先还个价，再想搬不搬。", "Make a counteroffer before you think about moving."],
    means: [
      "房子空一个月，亏掉的常常比涨的还多。按时交租的人，房东也舍不得换。",
      "An empty month often costs a landlord more than the raise brings in. Somebody who pays on time is worth keeping.",
    ],
    watch: [
      "先翻合同：没到期，一般不能说涨就涨。要搬，也把搬家费、押金和请假都算进去。",
      "look at your lease first. Until it ends, the rent mostly can't change. And count what moving costs: the truck, the deposit, the days off.",
    ],
    yes: {
      when: "week",
      text: [
        "查三套附近差不多的房子租多少，发给房东：“我想接着住，涨到这个数，行吗？”",
        "look up three similar places nearby, and write, “I'd like to stay. Could we agree on this much?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "写下一个数，超过它就搬。这个周末先去看两处，心里就有底了。",
        "write down the number above which you'd leave, and look at two places this weekend.",
      ],
    },
  },
];
