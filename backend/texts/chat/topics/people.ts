/*
 * Holds bilingual advice about family, friends, pets, illness and bereavement, as constant data: a
 * pattern to recognise each subject, then remarks in three tones, steps and questions as Chinese
 * and English pairs. Loss and illness are exported singly and the everyday subjects as one array,
 * so a caller can test the two grave ones first. That order matters because 我爸爸去世了 fits the loss
 * pattern and also the plain 爸爸 of the family entry. Some entries add hints, a second pattern of
 * looser words kept apart from the main one, so a reader can give it less weight. English is
 * matched in lower case only.
 */
import type { Topic } from "./topic";

/**
 * Phrases about death often have harmless twins, so several alternatives carry exclusions. 爸爸走了
 * matches, while 爸爸走了两圈 doesn't, because the lookahead after 走了 refuses a number followed by a
 * distance or time. "my grandma died" matches through the general "my ... died" form, but "my
 * phone died" is stopped by the list of devices and plants; a new everyday thing that can "die"
 * belongs in that list. "killed himself laughing" is refused in the same way. All three tones stay
 * gentle here, even savage, which drops its joke, so whichever tone is picked, a grieving reader
 * isn't teased. Keep that when editing.
 */
export const loss: Topic = {
  name: ["失去的那一位", "the one you lost"],
  words:
    /(?<!原地)去世|过世|离世|猝死|(?<!我.{0,3})自杀(了|走了)|病人.{0,4}(走|没)了|(他|她|它|外公|外婆|爷爷|奶奶|爸爸?|妈妈?)(已经|都|早就)不在了|\b(he|she|they)('s| is| are|'re) gone now\b|(爷爷|奶奶|外公|外婆|老伴儿?|爸爸?|妈妈?|猫|狗)(也|都|已经|刚刚?|昨天|昨晚|今天|今早|上周|上个月)?走了(?![一两几](步|圈|路|公里|小时|段))|葬礼|追悼|忌日|流产|(猫|狗|宠物).{0,4}(死|走|没)了|\b(killed|hanged) (him|her)self\b(?! laughing)|\b(grandma|grandpa|grandmother|grandfather|granny)( has| just)? died\b|\btook (his|her) own life\b|\bto suicide\b|\bpassed away\b|\bfuneral\b|\bgrie(f|ving)\b|\bmiscarriage\b|\bmy (?!(phone|car|battery|laptop|computer|wi-?fi|internet|tablet|watch|plants?|tv|bike|headphones?|engine|mac|ipad|sourdough|cactus|basil|character|connection|mic|camera|lamp)\b)\w+ (just )?died\b|\bput (him|her|my \w+) to sleep\b|\blost my (mom|mum|dad|mother|father|grand\w+|brother|sister|son|daughter|baby|dog|cat|friend|husband|wife)\b/,
  side: "rest",
  mood: "tender",
  takes: {
    zen: [
      "灯灭了，屋里还暖着。坐一会儿，我陪着。",
      "The lamp is out, and the room is still warm. Sit a while. I'm here.",
    ],
    warm: [
      "真抱歉，你失去了这么重要的一位。不用急着好起来。",
      "I'm so sorry. Somebody that important is gone, and you don't have to be all right soon.",
    ],
    savage: [
      "今天师兄不贫嘴。很抱歉，这个真的很疼。",
      "No jokes from me today. I'm sorry. This one really hurts.",
    ],
  },
  steps: [
    [
      "把你最怕忘记的一件小事写下来：一句口头禅，一种笑法。写下来，就不用一直攥着了。",
      "Write down the one small thing you're afraid of forgetting: a phrase, a way of laughing. Then you needn't hold on so tightly.",
    ],
    [
      "今天做一顿你们一起吃过的饭，多摆一双筷子也没关系。",
      "Cook something you used to eat together. It's all right to set one more place.",
    ],
    [
      "有人问“需要什么吗”，就说一件具体的：“明天陪我去买菜。”他们也想有件事可做。",
      'When people ask what you need, name something real: "Come shopping with me tomorrow." They\'re hoping for something to do.',
    ],
    [
      "悲伤不排队，好几天没事，忽然在超市里就来了。来了就让它过去，你没有退步。",
      "Grief doesn't keep appointments. You're fine for days, and then it finds you in the supermarket. Let it pass. You haven't gone backward.",
    ],
  ],
  asks: [
    ["愿意跟我说说吗，是什么样的一位？", "Would you like to tell me about them?"],
    ["你最常想起的是哪个画面？", "Which picture comes back most often?"],
  ],
};

/**
 * The main pattern mostly wants a relative or pet close to a sign of illness: 爸爸昨天住院了 matches
 * because only two characters separate 爸爸 from 住院, and up to eight are allowed. 病(?!毒) keeps
 * 妈妈的电脑有病毒 out, and the word list before "dying" does the same for "my phone is dying". The hints
 * catch a bare doctor or hospital, which doesn't say who is ill. Their lookarounds drop sentences
 * where the writer is the doctor or the patient: 我是医生 and 医生让我多睡 give no hint, 陪他去看医生 does. As
 * with loss, even the savage remark is kind and should stay so.
 */
export const familyIllness: Topic = {
  name: ["家里的病人", "the one who's ill"],
  words:
    /(猫|狗|宠物|兔子?|仓鼠|爸|妈|爷爷|奶奶|外公|外婆|阿公|阿嬷|老公|老婆|丈夫|妻子|孩子|儿子|女儿|宝宝|弟弟|妹妹|哥哥|姐姐|朋友).{0,8}(住院|手术|病(?!毒)|癌|发烧|化疗|icu|中风|心梗|不行了|病危|治不好)|陪(护|床)|照顾病人|\bmy \w+?('?s| is| was| has| had)( \w+)? (sick|ill|cancer|surgery|a stroke|a fever|dementia|in (the )?(hospital|icu))\b|\bmy (?!(phone|car|battery|laptop|computer|plants?|engine|bike)\b)\w+( \w+)?('s| is) dying\b|\bmy \w+ (just )?had a (heart attack|stroke|seizure|bad fall)\b|\b(in a coma|on life support|doesn't have long)\b|\bcaregiv/,
  hints:
    /(?<!(是|我的))医生(?!.{0,3}(给|让|说|叫|帮)我)|医院|(?<!(\bis|'s|'m|\bam|\bbe|\bbecome) a |\bmy )\bdoctor\b(?! (gave|told|says?|said|wants?))|\bhospital\b/,
  side: "rest",
  mood: "tender",
  takes: {
    zen: ["守夜的灯，也要有人添油。", "A lamp that keeps watch needs oil, too."],
    warm: [
      "家里有人病着，你的心也一直悬着。先坐下，喝口水。",
      "With somebody ill, you never quite put your feet down. Sit for a moment. Have some water.",
    ],
    savage: [
      "今天不贫。你在撑着一家人，师兄看见了。",
      "No jokes. You're holding everybody up, and I can see it.",
    ],
  },
  steps: [
    [
      "下次见医生，只问三件：现在最要紧的是什么，接下来做什么，出现什么情况要马上来。写在手机里，问完照着念一遍。",
      "Next time you see the doctor, ask three things: what matters most now, what comes next, and what should bring us back at once. Write it down and read it back.",
    ],
    [
      "列一张排班表发到家里群里，每个空格写一件具体的事。“帮帮忙”没人接，“周四晚上送饭”有人接。",
      'Send the family a list of slots, each with one real task. Nobody answers "help out." Somebody will answer "bring dinner on Thursday."',
    ],
    [
      "今天离开病房半小时，去有太阳的地方吃点热的。你倒下了，才真的没人照看。",
      "Leave the room for half an hour today, and eat something warm where there's daylight. If you go down, too, there's nobody left.",
    ],
    [
      "不知道说什么的时候，就念报纸，剥橘子，握着手。病人记得的多半是这些。",
      "When you don't know what to say, read them the paper, peel an orange, hold a hand. That's mostly what people remember.",
    ],
  ],
  asks: [
    ["今晚有人能替你一会儿吗？", "Can anybody take over from you for a while tonight?"],
    ["医生今天怎么说？", "What did the doctor say today?"],
  ],
};

/**
 * Order runs from narrow to broad here too. 儿子搬走了 fits "the quiet house" and also the bare 儿子 of
 * "your child", and 给弟弟转钱 fits "saying no" as well as 弟弟 under "your family", so the specific
 * entries come first for a reader that takes the first match. isPeople marks the three entries
 * whose patterns accept a bare word for a person or a bond. For friends, plain 朋友 is only a hint,
 * since 男朋友 contains it too; 和朋友吵架了 reaches the main pattern. In the pet entry a lookbehind
 * refuses 热狗, 累成狗 and 单身狗, where 狗 isn't an animal, while 我家狗 still matches.
 */
export const peopleTopics: readonly Topic[] = [
  {
    name: ["说“不”这件事", "saying no"],
    words:
      /(不敢|不会|不好意思|没办法|怎么|学不会).{0,4}(说不(?=[,。!?了]|$)|说“不”|拒绝)|(来|又|找我|跟我|向我)借钱|讨好型?|老好人|给(我)?(弟|哥|妹|姐|他们|家里)弟?.{0,3}(转|打|寄)钱|\b(say(ing)?|said) no\b|\bpeople[- ]pleas|\b(borrow|lend) (some |more )?money\b|\basks? (me )?for money\b|\b(sent?|send(ing)?|lend|lent) (him|her|them|my \w+) (the |some |more )?money\b/,
    side: "people",
    takes: {
      zen: ["井天天借水给人，也要有盖上的时候。", "Even a well that gives to everyone has a lid."],
      warm: [
        "总是你在给，却没人问你够不够。我来问：你自己还够吗？",
        "You keep giving, and nobody asks whether you've got enough. So I'm asking.",
      ],
      savage: [
        "你这不叫大方，叫自动取款机，还不收手续费。",
        "That isn't generosity, that's an ATM. With no fees.",
      ],
    },
    steps: [
      [
        "下次先别答应，只说：“我看看，明天回你。”隔一夜，“不”就没那么难出口了。",
        "Next time, don't answer on the spot. Say, \"Let me check, I'll tell you tomorrow.\" A no is easier after a night's sleep.",
      ],
      [
        "定一个数，到了就停：“这个月我能帮到这儿。”钱也行，次数也行。说的是数字，不是感情。",
        'Set a limit, in money or in favors, and stop there: "This is what I can do this month." You\'re talking about a number, not about love.',
      ],
      [
        "对方哭的时候，可以心疼，不必改口。“我知道你难，我这次真的不行。”说完，陪她坐着就好。",
        "When they cry, you can feel for them and still not change your answer. \"I know it's hard. I can't this time.\" Then just stay with them.",
      ],
    ],
    asks: [["要是这次没答应，你最怕听到哪句话？", "If you'd said no, what were you afraid you'd hear?"]],
  },
  {
    name: ["孩子离了家", "the quiet house"],
    words:
      /(儿子|女儿|孩子).{0,8}(在(国外|外地|外面|北京|上海|深圳)|一年回来|搬出去|搬走|离家|去外地|上大学|不(打|来)电话|不回家)|空巢|孩子们?(都|也)?大了|\bmy (son|daughter|kids?)( \w+)? (moved out|left (home|for college)|never calls?|doesn'?t call)\b|\bempty nest/,
    side: "rest",
    takes: {
      zen: ["鸟飞走了，巢还朝着那边。", "The bird has flown. The nest still faces that way."],
      warm: [
        "饭还是会多煮一碗，对吧？想一个人就是这样的。",
        "You still cook for one more, don't you? That's what missing someone looks like.",
      ],
      savage: [
        "养大了就跑，这叫教育成功，气人吧。",
        "You raised them well, and they left. That's what success looks like. Annoying, isn't it?",
      ],
    },
    steps: [
      [
        "发一张照片过去，一盘菜、一朵花都行，别问吃了没。照片不用回答，所以常常有人回。",
        "Send a photo, a dish or a flower, without a question. It doesn't need an answer, and so it often gets one.",
      ],
      [
        "约一个固定的时间通话，比如周日晚饭后，十分钟。有约的电话，谁都不欠谁。",
        "Agree on a time to call, say Sunday after dinner, ten minutes. Then nobody owes anybody.",
      ],
      [
        "把那间空出来的房间，留一个角落给自己：一把椅子，一样二十年没碰的东西。",
        "Take one corner of that empty room for yourself: a chair, and something you haven't touched in twenty years.",
      ],
    ],
    asks: [
      ["家里哪个时候最安静？", "When is the house at its quietest?"],
      ["有孩子以前，你的周末是怎么过的？", "What did you do on weekends before there were children?"],
    ],
  },
  {
    name: ["孩子", "your child"],
    words:
      /孩子|儿子|女儿|宝宝|娃|带娃|叛逆|\bmy (\w+ )?(son|daughter|kids?|child|children|baby|toddler|teenager)\b|\bparenting\b/,
    isPeople: true,
    side: "people",
    takes: {
      zen: ["种花的人浇水，不拉叶子。", "A gardener waters. Nobody pulls at the leaves."],
      warm: [
        "当家长的，一边累着，一边还担心自己做得不够。你已经很上心了。",
        "Parents are tired and still worry that they aren't doing enough. You clearly care a lot.",
      ],
      savage: [
        "孩子不听你的？那是跟你学的，你小时候也这样。",
        "Won't listen to you? Ask your own parents where that comes from.",
      ],
    },
    steps: [
      [
        "今天留十分钟，只跟着他玩，不教，不纠正。很多话会自己从那十分钟里掉出来。",
        "Give them ten minutes today in which you follow their game and correct nothing. Things fall out of those ten minutes by themselves.",
      ],
      [
        "把“你怎么又……”换成“我看见……”：“我看见书包还在地上。”听起来像事，不像罪名。",
        'Swap "Why do you always" for "I see": "I see your bag is on the floor." It sounds like a bag, not a crime.',
      ],
      [
        "你先去睡一觉。缺觉的大人，看什么都像大事。",
        "Get some sleep yourself first. Everything looks like a crisis to a tired parent.",
      ],
    ],
    asks: [["孩子多大了？最近是哪件事让你上火？", "How old are they, and what set it off this time?"]],
  },
  {
    name: ["家里人", "your family"],
    words:
      /爸爸?|妈妈?|父母|父亲|母亲|家里人?|婆婆|岳母|公公|亲戚|哥哥|弟弟|姐姐|妹妹|\b(parents?|mom|mum|mother|dad|father|family|in-laws|mother-in-law|brother|sister|relatives)\b/,
    isPeople: true,
    side: "people",
    takes: {
      zen: [
        "老树的根，有的在土里，有的绊脚。",
        "An old tree has roots in the ground, and a few to trip over.",
      ],
      warm: ["越是亲的人，一句话越能扎到最里面。", "The closer people are, the deeper one remark can go."],
      savage: [
        "家人最会按你的按钮，因为按钮就是他们装的。",
        "Family knows how to push your buttons. They installed them.",
      ],
    },
    steps: [
      [
        "打电话之前，先给自己定个长度，比如十五分钟。好好地挂掉，胜过吵着说完。",
        "Before you call, decide how long, say fifteen minutes. Better to hang up kindly than to talk until it breaks.",
      ],
      [
        "他们念叨的那句话，翻译一下多半是“我担心你”。回答后面那句就行。",
        'Whatever they keep repeating, it usually translates as "I worry about you." Answer that one.',
      ],
      [
        "不想谈的事，备一句客气的关门话：“这件事我自己来，您放心。”说完就问问家里的花。",
        "For what you won't discuss, keep one polite way to close the door: \"I've got this one, don't worry.\" Then ask about the garden.",
      ],
      [
        "问他们一件年轻时候的事。你会多认识一个人，他们会少操一点心。",
        "Ask them about something from when they were young. You'll meet somebody new, and they'll forget to worry for a while.",
      ],
    ],
    asks: [
      ["最近一次，是哪句话让你不舒服？", "What was the last thing they said that stung?"],
      ["家里谁最懂你？", "Who in the family gets you best?"],
    ],
  },
  {
    name: ["朋友", "your friend"],
    words:
      /闺蜜|死党|室友|绝交|(和|跟)(我)?(最好的)?朋友.{0,6}(吵|闹|断|疏远|不说话)|\b(best friend|bestie|roommates?|flatmates?|friendship)\b/,
    hints: /朋友|兄弟|\bfriends?\b/,
    isPeople: true,
    side: "people",
    takes: {
      zen: [
        "两条船同行一段，又各自转弯。水都记得。",
        "Two boats travel together and then turn. The water remembers both.",
      ],
      warm: [
        "和朋友闹别扭，连个能吐槽的人都少了一个。",
        "Falling out with a friend means you lose the very person you'd complain to.",
      ],
      savage: [
        "成年人的友谊，全靠“改天约”三个字续命。",
        'Grown-up friendship runs on four words: "We should meet sometime."',
      ],
    },
    steps: [
      [
        "发一张只有你俩懂的旧照片，什么也别说。门就开了一条缝。",
        "Send an old photo that only the two of you get, with no words. That's a door, slightly open.",
      ],
      [
        "把“改天”换成一个时间：“周四晚上，老地方？”",
        'Turn "sometime" into a time: "Thursday night, the usual place?"',
      ],
      [
        "先道你那一半的歉，只道一半。留一半给对方，也是尊重。",
        "Apologize for your half, and only your half. Leaving them theirs is a kind of respect.",
      ],
    ],
    asks: [
      ["你们是怎么认识的？", "How did you two meet?"],
      ["这里面，你最在意哪一点？", "What part of it bothers you most?"],
    ],
  },
  {
    name: ["想家", "being homesick"],
    words: /想家|\bhomesick\b|\bmiss home\b|\bnew (city|town)\b|\b(just )?moved here\b|\bjust moved to\b/,
    hints: /老家|外地|人生地不熟/,
    side: "rest",
    takes: {
      zen: [
        "月亮从窗口走过，先经过家里，再到你这儿。",
        "The moon went past your old window first, and then came here.",
      ],
      warm: [
        "在外面久了，有时候一个味道就能把人打倒。",
        "When you've been away for a while, one smell can knock you over.",
      ],
      savage: [
        "想家又不敢打电话，怕一开口就露馅，对吧。",
        "You miss home, and you don't call, because your voice would give you away. Right?",
      ],
    },
    steps: [
      [
        "今晚照着家里的做法煮一样东西，打视频让他们指挥。",
        "Cook one thing tonight the way they do at home, and let them direct you by video.",
      ],
      [
        "在这里找一样“你的”：一家早点铺，一棵树，一条下班绕路的街。",
        "Find one thing here that's yours: a breakfast place, a tree, a longer way home.",
      ],
    ],
    asks: [["最想念家里的哪个味道？", "Which taste of home do you miss most?"]],
  },
  {
    name: ["家里的毛孩子", "your pet"],
    mood: "light",
    words: /猫|(?<![成像如条热累舔忙单身])狗狗?|宠物|铲屎|\b(my|a|the) (cat|dog|kitten|puppy|pet)\b/,
    side: "rest",
    takes: {
      zen: ["猫不解释，也没有人误会它。", "A cat explains nothing, and nobody misunderstands it."],
      warm: ["一说到它，你的话都软了。", "Your voice goes soft the moment you mention them."],
      savage: ["先说清楚，你俩谁是主子？", "Let's be clear about one thing: which of you is in charge?"],
    },
    steps: [
      [
        "今天陪它玩到它先走开为止。你会发现自己也歇过来了。",
        "Play until it's the one who walks away. You'll find you've had a rest, too.",
      ],
      [
        "拍一张它最丑的睡相存着，哪天不顺了翻出来看。",
        "Take a picture of the silliest way they sleep, and save it for a bad day.",
      ],
    ],
    asks: [["你是猫派还是狗派？", "Cats or dogs, if you had to choose?"]],
  },
];
