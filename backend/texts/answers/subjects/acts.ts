/*
 * Finds the advice that fits how a question is asked, rather than its topic. Two tables hold the
 * subjects: one for whole questions such as “who is right,” one for things that somebody might do
 * or feel. questionIn tries the first table on the full text, while actIn tries the second through
 * isAsked, together with what askingIn made of the text. Both stop at the first subject with a
 * fitting cue, so the order of the entries decides whenever two of them fit. Both give undefined
 * when nothing does, and the caller has to be ready for that.
 */
import { askingIn, isAsked } from "#/backend/texts/answers/asking";
import type { Subject } from "./subject";

/** Asked in so many words, whatever the story before it is about. */
const questions: readonly Subject[] = [
  {
    name: "compared",
    matter: "love",
    side: "rest",
    howFirst: true,

    cues: [
      /(她|他|新(女友|男友|女朋友|男朋友)).{0,8}(哪里|哪儿|哪点|什么地方)比我(好|强)/,
      /\bwhat does (he|she|\w+|.{0,40}) have that i (don't|dont|do not)\b|\bwhat's (he|she) got that i\b|\bis (he|she) (prettier|better|hotter|nicer) than me\b/,
    ],
    how: [
      "没有什么是你缺的。换了人，不等于换了更好的。",
      "Nothing that you lack. Being with somebody else doesn't make them better.",
    ],
    means: [
      "人选谁，看的是那阵子自己要什么，不是给你们俩打分。你比的是她最好的照片和你最难过的晚上。",
      "People choose by what they want at that moment, and nobody hands out grades. You're comparing her best picture with your worst evening.",
    ],
    watch: [
      "她的主页，看一次难受一次。今天就屏蔽掉，不用告诉谁。",
      "every look at their pages hurts again. Mute both today. Nobody has to know.",
    ],
    yes: {
      when: "tonight",
      text: [
        "给最了解你的朋友打电话，问一句：“我哪里好？”",
        "call the friend who knows you best, and ask what they like about you.",
      ],
    },
    no: {
      when: "week",
      text: [
        "做一件在一起时你放下了的事。",
        "go back to one thing that you gave up while you were together.",
      ],
    },
  },
  {
    name: "wrong-with-me",
    matter: "self",
    side: "people",
    howFirst: true,
    isForAll: true,

    cues: [
      /我(是不是)?(有问题|不正常|哪里有毛病|有毛病)(吗|么|[?？]|$)|是不是我(有问题|不正常)/,
      /\b(is (something|anything|there something) wrong with me|what('s| is) wrong with me|am i (broken|unlovable|abnormal|normal|weird))\b/,
    ],
    how: [
      "没有。跟别人走得不一样快，不是毛病。",
      "No. Going at another pace than other people isn't a fault.",
    ],
    means: [
      "看得见的都是别人走得顺的那一截。跟你一样的人很多，只是没有人拿出来讲。",
      "You see the part of other people's lives that went smoothly. A lot of them are where you are, and they don't talk about it either.",
    ],
    watch: [
      "要是天天这样想，吃不下、睡不着，或者觉得没有你更好，今天就告诉一个人，再去看医生。",
      "if you think so every day, can't eat or sleep, or feel that others would be better off without you, tell somebody today, and see a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "去一个每星期都见同一群人的地方：合唱、打球、做义工。熟，是见出来的。",
        "join something that meets every week: a choir, a team, a kitchen for others. People get close by seeing each other again.",
      ],
    },
    no: {
      when: "today",
      text: [
        "问一个喜欢你的人：“你最喜欢我哪一点？”把原话记下来。",
        "ask somebody who likes you, “What do you like about me?” and write it down word for word.",
      ],
    },
  },
  {
    name: "refuse",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /怎么(拒绝|推掉|推辞|说不|回绝)/,
      /\bhow (do|can|should|could) (i|we) (politely |nicely )?(say no|refuse|decline|turn (it|this|that|him|her|them) down|get out of|back out)\b/,
    ],
    how: [
      "“谢谢你想到我们，这次不行。”说到这里就停。",
      "“Thank you for thinking of us. We can't.” And then stop.",
    ],
    means: [
      "每多给一个理由，人家就多一个要替你解决的问题。没有理由的“不行”，反倒没法还价。",
      "Every reason you add is a problem that they'll try to solve for you. A no without reasons can't be bargained with.",
    ],
    watch: [
      "别说“我想想”，那听着像答应了一半。",
      "don't say, “Let me think about it.” That sounds like half a yes.",
    ],
    yes: {
      when: "today",
      text: [
        "今天就回，好让人家早点找别人。愿意的话，帮着问一个合适的人。",
        "say it today, while there's time to find somebody else. If you like, offer to help look.",
      ],
    },
    no: {
      label: ["还是来劝，就再说一遍", "If they keep asking, repeat it"],
      text: [
        "“我知道你着急，我们还是不行。”一个字也不用加。",
        "“I know it's hard, and we still can't.” Add nothing.",
      ],
    },
  },
  {
    name: "whom-to-believe",
    matter: "business",
    side: "people",
    howFirst: true,

    cues: [
      /(该|应该)?(信|相信)(谁|哪(一)?个|哪边)/,
      /\bwho (do|should|can) (i|we) (believe|trust)\b|\bwho('s| is) (lying|telling the truth)\b/,
    ],
    how: [
      "先谁都别信。分开问，问同一句：当时一个字一个字是怎么说的？",
      "Neither, for now. Ask each alone, and ask the same thing: what exactly was said and done?",
    ],
    means: [
      "两个人说的常常都是真的，只是各漏了一半。问到钟点、位置、还有谁在，漏的那一半就出来了。",
      "Often both are telling the truth and leaving out half. Ask for the time, the place, and who else was there, and the other half turns up.",
    ],
    watch: [
      "别当着一个人说“我信你”。有人觉得不安全，先护住那个人，再慢慢查。",
      "don't tell either one that you believe them. And if somebody felt unsafe, see to that first and find out the rest later.",
    ],
    yes: {
      when: "today",
      text: [
        "找第三个在场的人问一句，有监控就先存下来。",
        "ask one more person who was there, and save the camera footage if there is any.",
      ],
    },
    no: {
      when: "week",
      text: [
        "查不清，就定一条往后都算数的规矩，两边都告诉。",
        "if you can't find out, make a rule for next time, and tell them both.",
      ],
    },
  },
  {
    name: "who-is-right",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(谁|哪个|哪边)(是|说得|说的)?(对|有理|有道理)(呢|啊|[?？]|$)/,
      /\bwho('s| is) (right|wrong)\b|\b(which|what) of us is (right|wrong)\b/,
    ],
    how: [
      "多半两个都对，要的不是同一样。各说一句：你最在意的是哪一点？",
      "Probably both, about different things. Each of you says what matters most to you in it.",
    ],
    means: [
      "一个要省钱，一个要省力；一个怕吵，一个怕闷。说出来，常常有第三个办法。",
      "One wants to save money, and the other to save their back. Once that's said, there's often a third way.",
    ],
    watch: [
      "别拉孩子和朋友来当裁判，赢了也不好受。",
      "don't make friends or children the judge. Winning that way feels bad, too.",
    ],
    yes: {
      when: "today",
      text: [
        "这回照更在意的那个来，下回换人。写在日历上，免得忘。",
        "this time it goes the way of whoever cares more, and next time the other way. Put it in the calendar.",
      ],
    },
    no: {
      when: "today",
      text: [
        "换过来讲：你替他说理由，他替你说。讲完再定。",
        "swap: you argue for the other side, and they argue for yours. Decide after that.",
      ],
    },
  },
  {
    name: "make-it-up",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,

    cues: [
      /怎么(才能)?(弥补|补偿|挽回|让(他|她|我?爸|我?妈|爸妈)(再|重新)?(信|原谅))/,
      /\bmake (it|this|that) up to\b|\b(earn|win|get) (back )?(his|her|their|my \w+'?s?) trust\b|\b(get|make) (him|her|them) (to )?(trust|forgive) me\b/,
    ],
    how: [
      "先说一句对不起，不带“可是”，再做一件{他|对方}看得见的事。",
      "Say sorry without a “but,” and then do one thing that {he|they} can see.",
    ],
    means: [
      "哭、生气，是因为担心你。要听的不是解释，是以后不一样。信任不是一次还清的，是一个星期一个星期还的。",
      "People cry and shout because they care. They don't want the reasons, they want it to be different. Trust comes back a week at a time.",
    ],
    watch: ["别许大的。许一件小的，天天做到。", "no big promises. Make a small one, and keep it every day."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“对不起，让你难受了。这个月我每天……，你看着。”",
        "“I'm sorry that I hurt you. For the next month I'll … every day, and you can check.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不用人叫，把{他|对方}最烦的那件家务做了，什么也别说。",
        "do the chore that {he hates|they hate} most, without being asked, and say nothing about it.",
      ],
    },
  },
  {
    name: "first-words",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /怎么(跟|和|找)(他|她|那个).{0,10}(搭话|搭讪|说话|聊)|怎么(搭讪|开口认识)/,
      /\bhow (do|can|should) i (talk to(?! my\b)|approach|start (a )?(conversation|talking)|say (hi|hello)|get to know) ?(to |with )?(him|her|them|this|that|the)?\b/,
    ],
    how: [
      "就说一句平常的话，说完就走，别等对方接。",
      "Say one ordinary sentence, and then go back to what you were doing.",
    ],
    means: [
      "让人不舒服的不是搭话，是走不开。你先走，对方就轻松，下次想聊，自己会停下来。",
      "What makes people uneasy isn't a hello. It's not being able to get away. If you leave first, they can choose whether to talk next time.",
    ],
    watch: [
      "戴着耳机、低着头，就是“现在别说话”，等换个时候。答得短、不回问，点个头就算了。",
      "headphones on means “not now,” so wait for the door or the water fountain. If the answer's short and no question comes back, smile and leave it.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“每个星期二都碰到你。我叫……。今天练得怎么样？”",
        "“We're always here on the same day. I'm …, by the way. Have a good one!”",
      ],
    },
    no: {
      when: "first",
      text: ["先点头笑一笑，碰到三次再开口。", "just nod and smile for another week or two. Then it's easy."],
    },
  },
  {
    name: "silly",
    matter: "self",
    side: "people",
    howFirst: true,

    cues: [
      /(都?这(把|个)年纪|\d+岁了?).{0,30}(丢人|笑话|不像话|幼稚|可笑).{0,6}(吗|么|[?？])/,
      /\b(silly|ridiculous|childish|foolish|too old)\b.{0,16}\bat my age\b|\bat my age\b.{0,40}\b(silly|ridiculous|childish|foolish|is it)\b|\bam i (\w+ )?(silly|ridiculous|childish|foolish|pathetic|too old)\b/,
    ],
    how: [
      "不丢人。让你高兴、又不碍着谁的事，哪个年纪都能做。",
      "No. What makes you happy and hurts nobody isn't silly at any age.",
    ],
    means: [
      "说这话的人，多半是替你担心，或者不习惯看见你这样。看惯了，就不说了。",
      "People who say so are mostly worried about you, or not used to seeing you like this. They get used to it.",
    ],
    watch: [
      "只有一样要当真：有人提钱、催你签字，就停一停，先告诉一个信得过的人。",
      "take only one thing seriously: if it costs a lot, or somebody wants you to sign, stop and tell a person you trust.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我最近挺高兴的。你要是担心哪一样，直接告诉我。”",
        "“I'm having a good time. If something about it worries you, tell me what.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "下次就去，穿上你喜欢的那件。回来问问自己：还想再去吗？",
        "go again, in something you like to wear. On the way home, ask yourself whether you'd like another time.",
      ],
    },
  },
  {
    name: "past-choice",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /我(是不是|当初)?.{0,8}(选|来|嫁|辞|搬|走|买|卖).{0,6}(错了?(吗|么|[?？])|是不是错了)/,
      /\b(did (i|we) make (a|the) (\w+ )?(mistake|wrong (choice|decision))|was it a mistake|was i wrong|did (i|we) do the right thing|should (i|we) have (stayed|gone|said|taken|waited|married|left|kept|listened))\b/,
    ],
    how: [
      "当时你是照知道的来选的。现在要问的是：从今天起，你想要什么？",
      "You chose with what you knew then. The better question is what you'd like from here on.",
    ],
    means: [
      "没走的那条路，在心里总是晴天。新的地方、新的日子，头一年最难，多半不是选错了。",
      "In our minds, the sun always shines on the road we didn't take. And the first year of anything new is the hardest, which doesn't make it wrong.",
    ],
    watch: [
      "别在晚上、也别在病了累了的时候给它打分。",
      "don't judge it at night, or when you're ill or tired.",
    ],
    yes: {
      when: "week",
      text: [
        "写下最想念的三样，看哪一样在这边也能有，先去办那一样。",
        "write down the three things you miss most. Find the one that you could have here, too, and begin with it.",
      ],
    },
    no: {
      when: "today",
      text: [
        "在日历上挑半年后的一天。到那天还这么想，再改，不晚。",
        "choose a day in six months. If you still feel this way then, you can change it, and it won't be too late.",
      ],
    },
  },
  {
    name: "their-regret",
    matter: "love",
    side: "rest",
    howFirst: true,

    cues: [
      /(他|她|前任|前男友|前女友|前夫|前妻).{0,6}(会不会|会|后不)(后悔|想我|怀念)/,
      /\b(will|does|would|do) (my ex|he|she)\b.{0,16}\b(regret|miss me|realize|be sorry)\b/,
    ],
    how: [
      "也许会，可你多半看不到。别把日子停在那儿等。",
      "Maybe, and you'd probably never hear of it. Don't keep your life waiting for it.",
    ],
    means: [
      "盼{他|对方}后悔，其实是想有人承认：你很好，这件事不公平。这句话，朋友今天就能对你说。",
      "What we want from their regret is somebody to say that we were worth staying for. A friend can tell you that today.",
    ],
    watch: [
      "别发给{他|对方}看的动态。发完，你会一直等{他|对方}看没看。",
      "don't post things for {him|them} to see. You'd spend the evening checking who has looked.",
    ],
    yes: {
      when: "tonight",
      text: [
        "约一个真心喜欢你的人吃饭，手机放在包里。",
        "have dinner with somebody who really likes you, and leave your phone in your bag.",
      ],
    },
    no: {
      when: "week",
      text: [
        "做一件两个人在一起的时候你总没做成的事。",
        "do something that you never got around to while you were together.",
      ],
    },
  },
  {
    name: "make-them-stop",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /怎么(才能)?(让|叫)(他|她|它|我).{0,12}(别|不再|不要|停)|老是?.{2,12}怎么办/,
      /^(?!.*\b(cat|dog|puppy|kitten|bird|rabbit|squirrels?|mice)\b).*\bhow (do|can|to) (i |we )?(make|get) (him|her|them|it|my \w+|people) (to )?(stop|quit|leave)\b|\b(won't|doesn't|never) stops?\b.{0,60}\b(what|how)\b/,
    ],
    how: [
      "在没发生的时候说，说清你要{他|对方}换成怎么做。",
      "Talk about it while it isn't happening, and say what you'd like instead.",
    ],
    means: [
      "“别这样”只说了一半，人不知道该怎么样。当场发火，有时候反倒更来劲。",
      "“Stop it” is only half a wish. And a big reaction in the middle of it can be just what keeps it going.",
    ],
    watch: [
      "疼、害怕，或者说过了还动手的，就别自己扛，今天告诉一个能管的人。",
      "if it hurts or frightens you, don't handle it alone. Tell somebody today who can step in.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你这样，我挺烦的。下次你先问我一声，我就跟你一起。”",
        "“That bothers me. Next time, ask me first, and then we'll do something together.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "照你想要的做了一回，就当场夸一句。夸一次，顶骂十次。",
        "when it goes right once, say so at once. That works better than ten complaints.",
      ],
    },
  },
  {
    name: "own-fault",
    matter: "self",
    side: "people",
    howFirst: true,

    cues: [
      /我(到底)?(做|说)错了?什么|是不是我(的错|搞砸|毁了|不好)|我是不是(搞砸|毁了|说错|做错)/,
      /\b(what did i do wrong|did i (ruin|mess up|screw up|blow|do something wrong|go too far|overreact)|is it (all )?my fault|am i (the asshole|the bad guy|in the wrong|overreacting))\b/,
    ],
    how: [
      "也许什么都没做错。问一句，比翻旧账快。",
      "Maybe nothing. Asking is quicker than going over it again and again.",
    ],
    means: [
      "别人退一步，常常是因为他们自己的事。想不通的时候，人爱往自己身上找原因。",
      "When somebody pulls back, it's often about something in their own life. In the dark, we all look for the reason in ourselves.",
    ],
    watch: [
      "别先认一堆错，也别先算付出过多少。两样都会让对方不好开口。",
      "don't begin with ten apologies, or with all that you've done for them. Both make it hard to be honest.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我觉得我们之间有点不对。是我做了什么吗？我想听，不争。”",
        "“Something feels different between us. Did I do anything? I'd like to know, and I won't argue.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "真说错了哪一句，就只为那一句道歉，说完去忙自己的。",
        "if there is one thing you'd take back, say sorry for that one, and then go and do something else.",
      ],
    },
  },
  {
    name: "how-long",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(再)?(给|等|熬|忍|撑|试)[^,。]{0,6}多(久|长时间)/,
      /\bhow (long|much longer|much more time) (do|should|can|must) (i|we)\b/,
    ],
    how: [
      "给三个月，今天就把那个日子写下来。",
      "Give it three months, and put the day in both your calendars today.",
    ],
    means: [
      "没有日子的忍，一天比一天长。有了日子，中间可以真心试一试，到那天也真的能谈。",
      "Putting up with something without an end gets heavier every week. With a date, you can honestly try, and honestly talk when it comes.",
    ],
    watch: [
      "这几个月别只数坏的。每周记一样好的、一样受不了的。",
      "don't only count what's bad. Note one good thing and one bad thing every week.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我试三个月。到那天要是还这样，我们一起想别的办法，行吗？”",
        "“I'll give it three months. If I still feel this way then, will you look for another way with me?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "写下哪三样变了你就待得住，先去办最小的那一样。",
        "write down three things that would make it bearable, and begin with the smallest.",
      ],
    },
  },
];

/**
 * What somebody would do, whatever it is about: tell it, agree to it, go there. For questions that no subject fits, and
 * found in the sentence that asks.
 */
const acts: readonly Subject[] = [
  {
    name: "offend",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /会不会(得罪|生气|怪我|多想|不高兴|介意|记仇|伤了?他|伤了?她|觉得我)/,
      /\b(be|get) (mad|angry|upset|offended|hurt)\b.{0,12}(if|\?|$)/,
    ],
    how: ["说得早、说得客气，多半不会。", "Probably not, if you say it early and kindly."],
    means: [
      "让人不高兴的，往往不是那句“不”，是拖到最后一天才说。早说一天，人家就多一天另找办法。",
      "What annoys people is seldom the no, but hearing it on the last day. The earlier you say it, the more time they have.",
    ],
    watch: ["理由给一个就够，给三个像借口。", "one reason is enough. Three sound like excuses."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我先跟您说一声，免得您后来才知道。这回我想这样，不是冲着您。”",
        "“I'd like you to hear this early, and from me. It has nothing to do with you.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先做一件小的：帮一个钟头的忙，带一点吃的。意思到了，就不欠什么。",
        "do something small instead: an hour of help, or something to eat. Then nobody feels turned down.",
      ],
    },
  },
  {
    name: "two-wishes",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(老伴|老公|老婆|对象|男友|女友|男朋友|女朋友|他|她)(就|总|一直)?(想|要|说要)[^,，。]{2,24}[,，。]?(可|但|可是|但是)?我(舍不得|不想|却想|更想|想(?!问|知道))/,
      /\b(husband|wife|partner|he|she) wants to\b.{3,60}\b(i (want|don't want|'d rather|can't leave|love it))\b/,
    ],
    how: ["别二选一，先一年分两段过。", "Don't choose one. Split the year, and try both."],
    means: [
      "春秋两季住一头，冬夏住另一头，谁的念想都不用扔。过完一年，两个人多半会往同一边靠。",
      "Spend a part of it here and a part of it there, and nobody has to give up anything. After a year you'll probably lean the same way.",
    ],
    watch: [
      "头一年哪边的房子都别卖、别退。看病方便不方便，也要算进去。",
      "sell and cancel nothing in the first year. And find out how far the nearest doctor is.",
    ],
    yes: {
      when: "week",
      text: [
        "各写三样：那边最想要的，这边最舍不得的。交换着念，看哪几样能带过去。",
        "each of you writes down three things: what you'd love over there, and what you'd miss here. Swap lists, and see what can come along.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先去住一个月，照平常过日子：买菜，看病，下雨天也在。回来再谈。",
        "live there for one ordinary month, rainy days included. Talk when you're back.",
      ],
    },
  },
  {
    name: "behind-my-back",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /趁我(不在|睡|出差|上班)|背着我|瞒着我|没(告诉|跟)我(说|商量)?|不跟我(说|商量)|(把|将)我.{1,12}(送|扔|卖|放|给|动|拿|删|丢)(了|掉|给|走)/,
      /\b(behind my back|without (asking|telling) me|didn't (ask|tell) me|while i was (out|away|at work|asleep))\b/,
    ],
    how: [
      "说。就说一句：“这件事，你该先问我。”",
      "Say it, in one sentence: “You should have asked me first.”",
    ],
    means: [
      "让人难受的多半不是那件事，是没把你算进去。说的是这一句，就不用吵东西值多少、谁更不容易。",
      "What hurts is mostly not the thing itself, but that you weren't counted in. If you say that, you needn't argue about anything else.",
    ],
    watch: [
      "正在气头上，先出去走半个钟头再回来说。怕对方发火动手，就别一个人说。",
      "if you're furious, walk for half an hour first. And if you're afraid of the reaction, don't do it alone.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我知道了，心里挺难受的。以后我的事、家里的事，先跟我说一声，行吗？”",
        "“I found out, and it hurt. When it's about me or about us, will you tell me first?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先告诉一个站在你这边的人，听你说完。明天再决定怎么开口。",
        "tell somebody who's on your side, and have them listen. Decide tomorrow how to bring it up.",
      ],
    },
  },
  {
    name: "motive",
    matter: "love",
    side: "people",
    howFirst: true,

    cues: [
      /^是(想|因为|真|心|喜欢|讨厌|对我|怕|不|故意|单纯|客气|关心)[^,。]{0,8}还是/,
      /\b(is|was) (he|she|it) (just |only )?(being )?\w+ or (just |only )?\w+/,
    ],
    how: [
      "猜不出来。先照好的那种接着，再当面问一句。",
      "You can't guess that. Take it kindly for now, and ask.",
    ],
    means: [
      "同一件事，往坏里想能想一夜，往好里想也能。问出来的，才是真的。",
      "You can lie awake with the worst reading or with the best. Only an answer is real.",
    ],
    watch: [
      "别拿话去试探，也别偷看手机。试出来的，两个人都不舒服。",
      "no tests and no looking through phones. Whatever you find that way, you'll both feel bad.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你这几天对我挺好的，我心里一暖。怎么想起来的？”",
        "“You've been kind these days, and I noticed. What made you think of it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先回一件同样小的好事，看{他|对方}接不接。",
        "do something equally small in return, and see what comes back.",
      ],
    },
  },
  {
    name: "take-sides",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(投|站|帮|听|信)(哪(一)?(边|家|个|方)|谁)|选(哪(一)?(边|方)|谁)/,
      /\b(whose side|which side|who (should|do) i (vote|listen|side))\b/,
    ],
    how: [
      "谁说得清怎么做、花多少钱、做不到怎么办，就选谁。",
      "Take the one who can say how, for how much, and what happens if it fails.",
    ],
    means: [
      "吵得响的不一定有理。把两边的话写下来，骂人的划掉，剩下多的那边，多半更靠得住。",
      "Loud isn't right. Write down what each side says, cross out the insults, and see who has more left.",
    ],
    watch: [
      "没想清楚以前，谁来拉你都说“我还在看”。熟人之间，选了谁也不用到处讲。",
      "until you know, say, “I'm still thinking.” And nobody needs to hear what you chose.",
    ],
    yes: {
      when: "today",
      text: [
        "问两边同一句：“一年以后没做到，怎么办？”",
        "ask both the same thing: “And if it hasn't worked in a year?”",
      ],
    },
    no: {
      when: "today",
      text: ["找一个两边都不沾的人，听听他怎么看。", "ask somebody who has nothing to do with either."],
    },
  },
  {
    name: "owe-or-not",
    matter: "money",
    side: "people",
    howFirst: true,

    cues: [
      /(退|赔|付)不(退|赔|付)|(要不要|该不该)(退|赔|付|出)(钱|款|给|一半)?|谁(来)?(出钱|付钱|赔|买单)/,
      /\bshould (i|we) (refund|pay (her|him|them)|reimburse|split|cover)\b|\bwho (should pay|pays)\b/,
    ],
    how: [
      "先看当初怎么说的：说好的照办，没说的一人担一半。",
      "Go by what you agreed. What you never talked about, you share half and half.",
    ],
    means: [
      "谁变的卦，谁多担一点，这不算小气。能转手的先转手，少亏一点，两个人都好说话。",
      "Whoever changed the plan carries a little more. If it can be sold on, do that first. With less to lose, it's easier to talk.",
    ],
    watch: [
      "没拿到手以前别先转钱。没见过面的人催得紧，就走平台，留好聊天记录。",
      "don't send money ahead. If it's somebody you've never met, go through the site and keep the messages.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我先把它转出去，卖了多少都给你。卖不掉的部分，我们一人一半，行吗？”",
        "“Let me try to sell it, and you get whatever it brings. What's left, we split. All right?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "回一句：“我查一下能不能退，明天告诉你。”先问卖家，再说两个人的事。",
        "say, “I'll find out whether it can be returned and tell you tomorrow.” Ask the seller first.",
      ],
    },
  },
  {
    name: "renew",
    matter: "money",
    side: "doing",
    howFirst: true,

    cues: [/续(不续|费|卡|约|订|期)|办(不办|卡|会员|年卡)/, /\b(renew|membership|subscription)\b/],
    how: [
      "先按次付一个月，数数去了几回，再定。",
      "Pay by the visit for a month, count how often you went, and then decide.",
    ],
    means: [
      "办卡的那天，人人都以为自己会天天去。按次算贵一点，可是不去的那些天不用付。",
      "On the day we sign up, we all think we'll go every day. By the visit costs more, but you don't pay for the days you stay home.",
    ],
    watch: [
      "别一次交一年。店关了、人走了，钱多半要不回来。",
      "never pay for a year at once. If the place closes, the money is mostly gone.",
    ],
    yes: {
      when: "week",
      text: [
        "问清能不能暂停、能不能转给别人、退多少。答不上来，就不办。",
        "ask whether you can pause, pass it on or get money back. If they can't say, leave it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "要是为了见一个人才去，就约那个人喝杯东西，比办卡便宜。",
        "if you go there to see somebody, invite them for a drink. It's cheaper.",
      ],
    },
  },
  {
    name: "tell-how",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /怎么(开口)?(告诉|跟.{1,10}(说|讲|开口|提)|和.{1,10}(说|讲|开口|提)|对.{1,10}(说|讲|开口)|向.{1,10}(说|开口|提))/,
      /\bhow (do|should|can|would) (i|we) (tell|say|break|explain|bring up|let .{1,16} know)\b/,
    ],
    how: [
      "先把那件事说出来，一句话。缘由放在后面。",
      "Say the thing itself first, in one sentence. The reasons come after it.",
    ],
    means: [
      "绕得越久，听的人想得越坏。听清楚了，多半比你怕的好说话。",
      "The longer the run-up, the worse the things people imagine. Most of them take it better than you fear.",
    ],
    watch: [
      "别在群里说，别在赶时间的时候说，也别让{他|对方}从别人那儿先听见。",
      "not in a group chat, and not when somebody has to leave. And see that {he doesn't|they don't} hear it from others first.",
    ],
    yes: {
      label: ["可以这样开头", "You could begin with"],
      text: [
        "“有件事我想亲口告诉你。”停一下，然后就说。",
        "“There's something I'd like you to hear from me.” Take a breath, and say it.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把那句话写下来，删到十个字以内，念两遍。",
        "write that sentence down, cut it to ten words, and say it aloud twice.",
      ],
    },
  },
  {
    name: "tell",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /说还是不说|说不说|问不问|(要不要|该不该|应该|能不能)(也|再|还|去|主动|当面|直接)?(告诉|说|讲|问|找(主任|领导|经理|老板|老师|人事|hr|物业|房东|他谈|她谈)|提醒|挑明|开口|坦白|(跟|和|对).{1,8}(说|讲|谈|提|问))|告诉.{1,6}吗|怎么(跟|和|对|向).{1,10}(说|开口|讲|提)/,
      /\bshould (i|we) (just |really |even |still )?(tell|say|ask|mention|bring|warn|admit|confess|talk|speak)\b|\bhow (do|should|can) (i|we) (tell|ask|say|bring)\b/,
    ],
    how: [
      "说。单独说，先说你看见的，再问一句。",
      "Yes. Do it in private: first what you saw, and then a question.",
    ],
    means: [
      "忍着，事情不会自己停；一上来就怪，对方只顾着还嘴。把看见的摆出来，才谈得下去。",
      "If you keep quiet, it won't stop by itself. If you begin with blame, you'll get blame back. What you saw is something you can both talk about.",
    ],
    watch: [
      "气头上别发长消息。怕对方发火动手，就别一个人去说。",
      "no long messages while you're angry. And if you're afraid of the reaction, don't go alone.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“有件事我憋了几天，想跟你说清楚。你听完，再告诉我是怎么回事。”",
        "“Something's been on my mind for days. Let me say it, and then tell me how you see it.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先写下来，只写时间和事情，骂人的字都划掉。明早再看一遍，还想说，就说。",
        "write it down first, only what happened and when. Read it again in the morning. If you still want to say it, do.",
      ],
    },
  },
  {
    name: "agree",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /同意(吗|不|$)|(要不要|该不该|能不能|是否|是不是该)(同意|答应|接受|支持|点头)|让不让|答不答应|答应(吗|他|她)/,
      /\bshould (i|we) (agree|accept|say yes|allow|support|approve|let)\b/,
    ],
    how: ["先去见一见、看一看，再答同意不同意。", "See it for yourself before you say yes or no."],
    means: [
      "没见过的时候，心里装的都是别人的说法。看过一眼，过不去的那一条常常就换了个样子。",
      "Until then you only know what it sounds like. Once you've seen it, what bothers you is often something else.",
    ],
    watch: [
      "有人催你当场点头，就说“我明天答你”。要签字、要出钱的，先给懂的人看。",
      "if somebody wants an answer on the spot, say, “Tomorrow.” And show papers to somebody who understands them.",
    ],
    yes: {
      when: "week",
      text: [
        "把放不下的那一条写成一句：“要是……，我就放心了。”拿去问，看做不做得到。",
        "put what worries you into one sentence: “I'd be fine with it if …” Then ask whether that's possible.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先回一句：“这件事我要想几天，不是不理你。”免得对方先伤了心。",
        "say, “I need a few days for this. It isn't a no.” Then nobody's hurt in the meantime.",
      ],
    },
  },
  {
    name: "believe",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(还|该|能|可以|我)?(信(吗|不信|他|她|了)|相信.{0,6}吗)|靠谱吗|是真的吗|是不是(在)?(骗|忽悠|画饼)/,
      /\b(should|can|do) (i|we) (still |really )?(believe|trust)\b|\bis (it|this|that|he|she) (for real|legit|lying)\b/,
    ],
    how: ["别看说过什么，看做过什么。", "Go by what was done, and not by what was said."],
    means: [
      "信不信，不用今天定。把从前答应过的往回数三件，兑现了几件，答案多半就在里面。",
      "You needn't decide today. Think of the last three promises, and count how many were kept.",
    ],
    watch: [
      "叫你别告诉别人、叫你先给钱的，一个字都别信。",
      "if you're asked to keep it secret, or to pay first, don't believe a word.",
    ],
    yes: {
      when: "today",
      text: [
        "要一个日子：“哪天？”说得出日子的，才往下等。",
        "ask for a date. If there's none, there's nothing to wait for.",
      ],
    },
    no: {
      when: "week",
      text: [
        "照“没有这回事”来安排自己的事。真来了，是多出来的。",
        "plan as if it weren't going to happen. If it does, it's a bonus.",
      ],
    },
  },
  {
    name: "part-with",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(卖|扔|丢|送)不(卖|扔|丢|送)|(要不要|该不该)(把.{1,10})?(卖掉?|扔掉?|丢掉|处理掉?)|舍不得(扔|卖|丢|$)/,
      /\bshould (i|we) (sell|throw|get rid of|give away|toss|donate)\b/,
    ],
    how: ["先收起来三个月，别今天就定。", "Put it away for three months, and don't decide today."],
    means: [
      "卖了、扔了，要不回来；放着，只占一个角落。三个月里一次也没想起它，就可以放手了。",
      "Once it's gone, it's gone. Kept in a corner, it costs nothing. If you haven't thought of it once in three months, you can let it go.",
    ],
    watch: [
      "别人催你的，不用当天就照办。值钱的，先问两家的价。",
      "you needn't do it today because somebody wants you to. And ask two people what it's worth.",
    ],
    yes: {
      when: "today",
      text: [
        "挑最舍不得的一样留在手边，其余的装箱，写上日期。",
        "keep the piece you love most, box up the rest, and write the date on it.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个先放我这儿，到暑假我自己来定。这段时间我先把那件事补上来。”",
        "“Let me keep it until summer, and then I'll decide. Until then I'll take care of the other thing first.”",
      ],
    },
  },
  {
    name: "go-there",
    matter: "travel",
    side: "people",

    cues: [
      /^(?!.*(单位|公司|外地|外派|项目|岗位|[当做].{1,3}(长|主任))).*(去不去|去还是不去)|(要不要|该不该|能不能|想不想)(去|参加|赴)/,
      /\bshould (i|we) (still |even |really )?(go|attend|join|show up|visit)\b/,
    ],
    how: ["去，先定好几点走。", "Go, and decide beforehand when you'll leave."],
    means: [
      "进门前那一会儿最难，坐下来就好了。有个走的钟点，心里就不慌。",
      "The worst part is before the door. Once you sit down, it's easier, and with a time to leave you won't feel trapped.",
    ],
    watch: [
      "先想好怎么回来。要是那里有让你害怕的人，就不去，用不着解释。",
      "know how you'll get home. And if somebody there frightens you, stay away. You owe no explanation.",
    ],
    yes: {
      when: "today",
      text: [
        "找一个一起去的人，说好几点碰头、几点走。",
        "find somebody to go with, and agree on when you'll meet and when you'll leave.",
      ],
    },
    no: {
      when: "today",
      text: [
        "早点回一句：“这次来不了，下回找你。”越晚说越难开口。",
        "write early: “I can't make it this time. Let's meet another day.” It gets harder the longer you wait.",
      ],
    },
  },
  {
    name: "go-on",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /还(跑|做|干|写|练|学|读|上|开|养|追|处|熬|拼|坚持)(不(跑|做|干|写|练|学|读|上|开|养|追|处)|吗|下去)|(要不要|该不该)(再)?(继续|撑|熬)/,
      /\bshould (i|we) (keep|continue|carry on|go on|stick)\b/,
    ],
    how: [
      "先减一半，试两个星期，再定要不要全停。",
      "Cut it in half for two weeks, and then decide whether to stop.",
    ],
    means: [
      "硬撑和全停中间，还有一大截。减下来，才看得出累你的是哪一样。",
      "There's a lot of room between pushing on and giving up. With half of it gone, you'll see what it was that wore you out.",
    ],
    watch: [
      "身体在提醒你的，看不清、胸闷、头晕，先去检查，开车和上高处的活这几天就停。",
      "if it's your body that complains, such as your eyes, chest or head, get it checked first, and don't drive or climb until then.",
    ],
    yes: {
      when: "week",
      text: [
        "把最累的那一段先拿掉，记下睡得怎么样、少了多少钱。两个星期后看这张纸来定。",
        "drop the hardest part of it. Note how you sleep and what you lose by it, and decide by that in two weeks.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个停下来过的人，问：“头一个月你是怎么过的？”",
        "ask somebody who stopped, “What was the first month like?”",
      ],
    },
  },
  {
    name: "step-in",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /管不管|帮不帮|(要不要|该不该|能不能)(去|也)?(管|劝|拦|插手|帮|出面|出手)/,
      /\bshould (i|we) (step in|interfere|intervene|get involved|help|say no|stop (him|her|them))\b/,
    ],
    how: ["先问一句“要我帮忙吗”，人家点头了再动手。", "Ask, “Would you like some help?” and wait for a yes."],
    means: [
      "没请你就管，好心也像挑错。问过了再帮，帮的才是那一处。",
      "Help that nobody asked for feels like criticism. After a question it lands where it's needed.",
    ],
    watch: [
      "有人挨打，或者孩子、老人没人看着，就不用等谁点头，现在就去，或者报警。",
      "if somebody's being hurt, or a child or an old person is alone, don't wait for a yes. Go now, or call the police.",
    ],
    yes: {
      when: "week",
      text: [
        "说清你能帮哪一样、到几点：“星期六下午我有空，可以陪你去。”",
        "say what you can do, and for how long: “I'm free on Saturday afternoon. I could come along.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先退一步，隔一个星期问一声：“那件事后来怎么样了？”",
        "step back for now, and in a week ask, “How did that turn out?”",
      ],
    },
  },
  {
    name: "fall-out",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /撕破脸|翻脸|绝交|(跟|和|找).{1,4}(闹|吵|算账|理论|摊牌)|骂回去|报复|断绝来往/,
      /\b(confront|call (him|her|them) out|fall out with|have it out|end the friendship|cut (him|her|them) off|get back at)\b/,
    ],
    how: [
      "先要回你要的那一样，脸以后再撕。",
      "Get what you want from them first. You can still fall out afterward.",
    ],
    means: [
      "吵赢了痛快一晚上，事情还在那儿。先想清楚要哪一样：删掉、道歉，还是还回来。",
      "Winning the fight feels good for an evening, and the thing is still there. Decide what you want: an apology, something deleted, or something back.",
    ],
    watch: [
      "截图和照片先存好。隐私、照片被发到网上，可以叫平台删，也可以报警。",
      "keep screenshots. If it's about private pictures or details online, the site has to take them down, and the police can help.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这件事让我很难受。今天之内请你改过来，改了，我们再谈别的。”",
        "“That hurt me. Please put it right today. Then we can talk about the rest.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先出门走两圈，回来把要说的砍到两句，再去找人。",
        "walk around the block first, and cut what you want to say down to two sentences.",
      ],
    },
  },
  {
    name: "switch",
    matter: "self",
    side: "doing",

    cues: [/换不换|(要不要|该不该|想|是不是该)(换|转)(?!运)/, /\bshould (i|we) (switch|change|replace)\b/],
    how: [
      "先写下最受不了的那一条，看换了还在不在。",
      "Write down what bothers you most, and see whether it would be gone.",
    ],
    means: [
      "换了地方，毛病有一半会跟着走。那一条真会消失，才值得折腾。",
      "Half of our troubles move along with us. If that one stays behind, it's worth the effort.",
    ],
    watch: ["新的没定下来，旧的先别退。", "don't give up the old one before you have the new."],
    yes: {
      when: "week",
      text: [
        "去新的那边待上半天，别的不看，就看那一条。",
        "spend half a day with the new one, and look at nothing but that.",
      ],
    },
    no: {
      when: "week",
      text: [
        "拿那一条去问现在这边：“这个能不能改？”给一个月。",
        "ask where you are now whether that one thing could be changed, and give it a month.",
      ],
    },
  },
  {
    name: "begin",
    matter: "self",
    side: "doing",

    cues: [
      /(要不要|该不该|能不能|可不可以|适合|想)(去|自己|开始|也)?(学|做|开|试|报|养|弄|搞|请|装|办|练|写)(?!手术|完|梦)/,
      /\bshould (i|we) (start|try|learn|begin|make|build|get into|sign up|take up|organize|host)\b/,
    ],
    how: ["先试最小的一回。", "Try it once first, as small as you can."],
    means: [
      "没做以前，难的、好的都是猜的。做过一回，你就比现在清楚得多。",
      "Until you've done it, both the good and the bad are guesses. After one try you'll know a lot more.",
    ],
    watch: [
      "要先交一大笔钱、签一年的，等试过再说。",
      "if it takes a lot of money or a year's contract, try it somewhere else first.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一天，花不超过半天和一顿饭的钱，做一回。",
        "take one day, and spend no more than half of it and the price of a meal.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先看别人做一回，问一句：“这里头最烦的是哪一样？”",
        "watch somebody else do it, and ask what the most annoying part is.",
      ],
    },
  },
  {
    name: "wait-for",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [/等不等|(要不要|该不该|还)(再)?等|等下去/, /\bshould (i|we) (still |just )?wait\b/],
    how: ["可以等，等到哪天，今天就定下来。", "You can wait, but decide today until when."],
    means: [
      "没有日子的等最熬人。有了日子，中间的天就还是你的。",
      "Waiting without an end is the worst kind. With a date, the days until then belong to you.",
    ],
    watch: ["别为了等，把别的门都关上。", "don't close every other door while you wait."],
    yes: {
      when: "today",
      text: [
        "写下日期，后面写一句：“到那天还没有，我就……”",
        "write down the date, and after it, “If there's nothing by then, I'll …”",
      ],
    },
    no: {
      when: "today",
      text: [
        "问清楚：“大概哪天有准信？”答不上来，就按没有来安排。",
        "ask when you'll know for certain. If nobody can say, plan as if it were a no.",
      ],
    },
  },
  {
    name: "objection",
    matter: "family",
    side: "people",
    howFirst: true,

    cues: [
      /(爸妈|爸|妈|家里|他|她|老婆|老公|媳妇|儿子|女儿|男友|女友|男朋友|女朋友|孩子|婆婆|朋友)(们)?(都|又|就|非)?(说|觉得|嫌|怕|不同意|反对|不让|不支持|不赞成)/,
      /\b(mom|mum|dad|parents|family|wife|husband|son|daughter|kids|boyfriend|girlfriend|friends?)\b.{0,8}\b(says?|thinks?|is against|are against|won't let|doesn't want|don't want)\b/,
    ],
    how: [
      "先问反对的人最担心哪一样，把那一样办妥，再去做。",
      "Ask whoever is against it what worries them most. Take care of that one thing, and then do it.",
    ],
    means: [
      "反对的话听着像全盘不行，拆开来，多半只怕一样：花钱，出事，或者丢人。",
      "It sounds like a no to everything. Mostly it's one fear: money, an accident, or what people will say.",
    ],
    watch: [
      "赌气去做，做成了也没人陪你高兴。瞒着去做，更是。",
      "if you do it out of spite, or in secret, nobody will be glad with you when it works.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想试试。你最不放心的是哪一样？我们先说好，不行我就停。”",
        "“I'd like to try. What worries you most? Let's agree on that first, and if it goes wrong, I'll stop.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先做一个月，做最小的一份，拿做出来的样子去谈。",
        "do the smallest part of it for a month, and let the result speak for you.",
      ],
    },
  },
  {
    name: "feels-hurt",
    matter: "self",
    side: "people",
    howFirst: true,

    cues: [
      /难受|委屈|不是滋味|心酸|心里酸|难过|寒心|失落|想哭/,
      /\b(hurts?|hurt|sad|upset|left out|heartbroken|disappointed)\b/,
    ],
    how: ["先说给一个站在你这边的人听，今天就说。", "Tell somebody who's on your side, and do it today."],
    means: [
      "难受不用先讲道理。有人听完，你才看得清自己要什么：一句道歉，一个解释，还是抱一下。",
      "You don't need good reasons to be hurt. Once somebody has listened, you'll see what you want: an apology, an explanation, or a hug.",
    ],
    watch: [
      "好几个星期都这样，吃不下、睡不着，就去看医生，别硬扛。",
      "if it goes on for weeks, and you can't eat or sleep, see a doctor.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“你不用帮我想办法，听我说十分钟就行。”", "“You needn't fix it. Just listen for ten minutes.”"],
    },
    no: {
      when: "today",
      text: [
        "写下来也行：发生了什么，我当时最想听到哪句话。那句话，就是你要去要的。",
        "or write it down: what happened, and what you'd have liked to hear. That's what you can ask for.",
      ],
    },
  },
  {
    name: "feels-afraid",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(我|就是|又|有点|很|挺)(怕|担心|不放心|发愁)|拿不准|心里没底/,
      /\b(afraid|scared|worried|worry|nervous|not sure)\b/,
    ],
    how: [
      "把最怕的那一件写下来，后面写上：真来了，我怎么办。",
      "Write down what you're most afraid of, and after it what you'd do if it happened.",
    ],
    means: [
      "怕在心里没有边，写在纸上就一行。后面那句写得出来，事情就做得；写不出来，就先去问懂的人。",
      "In your head fear has no edges. On paper it's one line. If you can finish the sentence, go ahead. If you can't, ask somebody who knows.",
    ],
    watch: [
      "别半夜想，也别一次全押上。钱和时间都先拿出一小份。",
      "not at night, and not everything at once. Begin with a little of your money and time.",
    ],
    yes: {
      when: "week",
      text: [
        "先做一个月、先交一期，到日子看一眼，再定下一步。",
        "do it for a month, or pay for one part only. Look at it then, and decide on the next.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问一个走过这条路的人：“你当初怕的，后来来了吗？”",
        "ask somebody who's been there, “What you were afraid of, did it happen?”",
      ],
    },
  },
];

/**
 * One fitting cue is enough, and the earliest subject wins: 该信谁，谁对？ fits both whom-to-believe and
 * who-is-right, and gets whom-to-believe. The whole text is searched, so a phrase in the story
 * counts as much as one in the question, and cues here must stay narrow. Text has to be in lower
 * case, with straight apostrophes, for the English cues to fit. Some cues turn cases away on
 * purpose: “how do i get my dog to stop barking” finds nothing, because make-them-stop excludes
 * animals, and “how do i talk to my boss” isn't taken for first-words, which is about speaking to
 * somebody new.
 */
export const questionIn = (text: string) => questions.find(({ cues }) => cues.some((cue) => cue.test(text)));

/** What is asked counts: a story mentions many other things that people do. */
export function actIn(text: string) {
  // Worked out once, before the search, and handed to isAsked with every cue, so that all of them
  // are judged against the same result. Inside the callback it would be worked out again for each
  // cue that is tried.
  const asking = askingIn(text);
  // The order of the table matters here. “How should i tell him” fits the cues of both tell-how
  // and tell, and tell-how has to come first, or its advice on wording would give way to advice on
  // whether to speak at all. In the same way, “should i keep my membership” fits renew before
  // go-on. The broadest cues stand at the end: objection needs little more than 我妈说, and
  // feels-hurt and feels-afraid need a single word such as “sad” or “worried.” Moved up, they
  // would take questions from the subjects that name an act. Put a new subject before any broader
  // one that it overlaps with.
  return acts.find(({ cues }) => cues.some((cue) => isAsked(cue, text, asking)));
}
