/*
 * Holds a table of self-directed topics such as habits, mood, grief, luck and looks, each pairing
 * patterns that recognize a question with the advice to give for it. Nothing runs here: the array
 * is plain data, and the imported type is erased at compile time. In every entry the cues and each
 * text pair put Chinese first and English second, so a position stands for a language and both
 * halves must be edited together. An entry carries general advice in its how, means and watch
 * texts, then two alternative next steps under yes and no, each with its own time frame.
 */
import type { Subject } from "./subject";

export const self: readonly Subject[] = [
  {
    name: "weight",
    matter: "habits",
    side: "doing",
    howFirst: true,
    moments: ["weight"],
    cues: [
      /减(肥|重)|瘦(下来|身|不下|一点)|能瘦|节食|戒(掉)?(糖|奶茶|甜食|宵夜|零食)/,
      /\b(lose|losing) weight\b|\b(go|be) on a diet\b|\b(stop|quit|give up) (eating )?(sugar|snacking|sweets|junk food)\b|\bovereat\w*|\bget in shape\b/,
    ],
    how: [
      "先改喝的：一个月只喝白水、茶和不加糖的咖啡。",
      "Begin with what you drink: a month of water, tea, and coffee without sugar.",
    ],
    means: [
      "掉得快的，多半回来得也快。留得住的，是你最忙的那个星期也做得到的那一样。",
      "What comes off fast usually comes back fast. What lasts is whatever you could still do in your busiest week.",
    ],
    watch: [
      "别饿着，也别吃网上买的减肥药。要是吃完就想吐掉，或者满脑子都是体重，去看医生，这有办法治。",
      "don't starve yourself, and take no diet pills from the internet. If you make yourself throw up, or think of little else, see a doctor. There's help for it.",
    ],
    yes: {
      when: "today",
      text: [
        "想想下星期哪一顿最难管住，现在就定好那顿吃什么，把菜买回家。",
        "find the meal next week that'll be the hardest. Decide now what you'll have, and buy it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "什么都不减，先加一样：晚饭后走十五分钟，走满七天再上秤。",
        "cut nothing yet, and add something: a fifteen-minute walk after dinner. Weigh yourself after seven of them.",
      ],
    },
  },
  {
    name: "putting-off",
    matter: "habits",
    side: "doing",
    moments: ["putting-off"],
    cues: [
      /拖延|[老总]是拖|(养成|坚持).{0,10}(习惯|下去|下来)|(怎么|如何).{0,4}早起|早上起不来/,
      /\bprocrastinat\w*|\bputting (it|things|everything) off\b|\b(build|form|start) (a|new|good) habits?\b|\bstick to (a|my) \w+|\bget up (earlier|early)\b|\b(block(s|ed|ing)?|keep(s|ing)?|stop(s|ping)?) me from (finish|start|writ|work|do)\w*|\bwriter'?s block\b|\bnever finish (anything|my)\b/,
    ],
    how: ["只做两分钟，到点就可以停。", "Do two minutes of it. After that, you may stop."],
    means: [
      "拖着的多半不是那件事，是开头那一下。动了两分钟，接着做反而比停下来省力。",
      "It's rarely the thing itself that we put off. It's the first moment of it. Two minutes in, going on is easier than stopping.",
    ],
    watch: [
      "新习惯要挂在旧习惯后面，比如刷完牙就做。单给它定个钟点，第三天就忘了。",
      "hang a new habit on an old one, such as right after brushing your teeth. With an hour of its own, it's forgotten by day three.",
    ],
    yes: {
      when: "today",
      text: [
        "把第一步要用的东西摆到眼前：鞋放门口，文件打开，书翻到那一页。",
        "put out what the first step needs: the shoes by the door, the file open, the book at its page.",
      ],
    },
    no: {
      when: "today",
      text: [
        "从清单上划掉一件你其实不打算做的。少欠一件，别的也轻一点。",
        "cross something off your list that you aren't really going to do. With one debt fewer, the others weigh less.",
      ],
    },
  },
  {
    name: "confidence",
    matter: "self",
    side: "people",
    howFirst: true,
    moments: ["not-good-enough"],
    cues: [
      /(坏|不称职|失败)的?(妈妈|爸爸|母亲|父亲|人)吗?|我是不是.{0,3}(废|没用|很差|太差|不行|笨|失败)|自信|自卑|(在乎|在意)别人|别人怎么看我|不够(好|努力)|太(敏感|懒|胖)/,
      /\bam i a (bad|terrible|good) (mother|mom|mum|father|dad|parent|person|friend|wife|husband)\b(?! (for|if|because)\b)|\b(self[- ])?confiden(t|ce)\b|\bself[- ]esteem\b|\bwhat (other )?people think\b|\bcompare myself\b|\bgood enough\b|\binsecure\b|\bam i (too |so )?(sensitive|boring|lazy|ugly|fat)\b/,
    ],
    how: [
      "答应自己一件很小的事，今天就做到。",
      "Promise yourself something tiny, and keep the promise today.",
    ],
    means: [
      "看着有底气的人也怕，只是做过的次数多。底气想不出来，要一次一次攒。",
      "People who look confident are afraid as well. They've just done it more often. It can't be thought up, only added up.",
    ],
    watch: [
      "你在数自己毛病的时候，别人多半在数他们自己的。",
      "while you count your faults, most people around you are busy counting theirs.",
    ],
    yes: {
      when: "today",
      text: [
        "做一件你平时会躲开的小事：会上问一句，先跟人打招呼，退掉那件不合适的衣服。",
        "do something small that you'd usually dodge: ask a question at the meeting, say hello first, take back the shirt that doesn't fit.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "写下今年别人谢过你的三件事，写清是谁、哪天。想不起来，就去问最喜欢你的那个人。",
        "write down three things people thanked you for this year, with the name and the day. If nothing comes to mind, ask whoever likes you best.",
      ],
    },
  },
  {
    name: "smoking",
    matter: "habits",
    side: "doing",
    howFirst: true,
    moments: ["smoking"],
    cues: [
      /^(?!.*(让|劝|叫|逼).{0,6}(戒|别抽|不抽)).*(戒烟|戒了烟|抽烟|吸烟|电子烟|又抽上|一包烟|一天.{0,3}(包|根)|烟瘾)/,
      /\b(quit|stop|give up|giving up|start|started) (smoking|vaping|cigarettes)\b|\bsmok(e|ed|ing) (a pack|again)\b|\bcigarettes?\b|\bnicotine\b|\bvap(e|ing)\b/,
    ],
    how: [
      "定一个两周以内的日子，那天起一根都不抽。",
      "Pick a day within the next two weeks, and from that day on don't smoke at all.",
    ],
    means: [
      "戒不戒不用问{牌}，戒了总是好的。定好日子说停就停，比一根根往下减，戒成的人多；用上戒烟贴，还要多。",
      "Whether to quit is nothing to ask a {card}: it's always worth it. More people make it when they stop on a set day than when they cut down bit by bit, and more again with patches or gum.",
    ],
    watch: [
      "怀孕、心脏不好、平时吃药的，用戒烟贴以前问医生。哪天又抽了一根，前面的也没白戒。",
      "if you're pregnant, have a heart condition or take medicine, ask a doctor before you use patches. And one cigarette doesn't undo the days before it.",
    ],
    yes: {
      when: "today",
      text: [
        "在日历上圈好那一天，告诉两个人。戒烟贴今天就去药店问，别等到那天早上。",
        "circle the day on your calendar and tell two people. Ask at the pharmacy about patches now, and not on the morning you need them.",
      ],
    },
    no: {
      when: "today",
      text: [
        "这几天每点一根，就在烟盒上记一个字：困，闷，躲。哪个字最多，到了那天要对付的就是它。",
        "until that day, put a letter on the pack for every cigarette: T for tired, B for bored, A for getting away from somebody. The one you see most is what you're up against.",
      ],
    },
  },
  {
    name: "late-phone",
    matter: "habits",
    side: "rest",
    moments: ["up-too-late"],
    cues: [
      /(怎么|老是|天天|又|总|戒(掉)?|不)熬夜|(刷|玩)(手机|视频|短视频|抖音|购物车).{0,8}(到|停|少|戒|瘾|控制)|少刷手机|手机上瘾|(?<!孩子)打游戏.{0,4}(到|停不下来)|怎么早睡|睡得太晚/,
      /\b(scrolling|screen time|(delete|quit|get off) (tiktok|instagram|facebook|social media|twitter)|deleted instagram|off my phone|addicted to (my phone|video games))\b|\bstay(ing)? up (too )?late\b|\bi (watched|played|scrolled)\b.{0,16}\b(till|until) \w+/,
    ],
    how: ["把属于你自己的那一小时，挪到晚饭后面。", "Take your hour for yourself right after dinner."],
    means: [
      "刷到两点的人，多半白天没有一刻是自己的。困是真困，就是舍不得这一天这么过去。",
      "People who scroll until two have often had no minute of their own all day. They're tired all right. They just don't want the day to have been only that.",
    ],
    watch: [
      "一次只删一个。一狠心全删了，中午就又都装回来了。",
      "delete one at a time. When everything goes in the morning, most of it is back by lunch.",
    ],
    yes: {
      when: "tonight",
      text: [
        "到设置里，把屏幕调成黑白的。没了颜色，十分钟就觉得没意思了。",
        "go to the settings and turn your screen to black and white. Without color, it gets boring in ten minutes.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "软件留着，只退出登录。下回想刷，得先输一遍密码，够你想一想了。",
        "keep the app, and log out of it. If you have to type your password every time, you get a moment to think.",
      ],
    },
  },
  {
    name: "grief",
    matter: "grief",
    side: "rest",
    howFirst: true,
    moments: ["missing-somebody"],
    cues: [
      /^(?!.*(跟孩子说|介绍|再养)).*((面对|接受).{0,4}(亲人|家人|妈妈|爸爸)?.{0,2}(离世|去世|离开)|(爸爸?|妈妈?|爷爷|奶奶|外公|外婆|姥姥|老伴|狗|猫|仓鼠|兔子|鹦鹉|乌龟|亲人|哥哥?|姐姐?|老公|老婆)(去年|今年|昨天|前天|突然|已经)?(走了(?!丢)|去世|过世|不在了|没了|死了)(?!.{0,4}(朋友|同事))|在那边过得|在天上|听(得|能)?见(我们?)?说话|会不会怪我没|忌日|想我(爸|妈|爷爷|奶奶|外公|外婆)了?(,他走|,她走|$)|很想我(爸|妈|爷爷|奶奶|外公|外婆))/,
      /\b(mom|mum|mother|dad|father|grandma|grandpa|husband|wife|brother|sister|son|daughter|friend|dog|cat|hamster|rabbit|bird|horse|aunt|uncle) (just )?(died|passed away|is gone)\b(?<!friend whose mother died)|\b(grief|mourn\w*)\b|\b(death of|losing) (a parent|my)\b|\b(can|does|is) (my|he|she) (\w+ )?(\w+ )?(hear me|at peace|watch over me)\b|\bwould (he|she) be proud\b|\bsee my (grandma|grandpa|mom|mum|dad) again\b|\bput (him|her|our \w+|my \w+) down this\b|\bi miss my (dad|mom|mum|grandma|grandpa|dog|cat)\b(?!')|\bi lost my (husband|wife|mom|mum|dad|mother|father|son|daughter|brother|sister|baby|dog|cat)\b/,
    ],
    how: [
      "还想说的话，今天就说，说出声来。",
      "Whatever you'd still like to say, say it today, and say it out loud.",
    ],
    means: [
      "走了的听不听得见，谁也不知道，{牌}也不知道。你自己听见了，心里会松一点。",
      "Whether they can hear it, nobody knows, and no {card} does. You'll hear it yourself, and that eases something.",
    ],
    watch: [
      "难过一阵一阵地来，一颗扣子也能勾起来。好些天吃不下、睡不着，或者想跟着走，今天就告诉一个人，再去看医生。",
      "grief comes in waves, and a button in a drawer can set one off. If you can't eat or sleep for days, or you think of following them, tell somebody today, and see a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "去一个以前常一起去的地方坐坐：那条河边，那家面馆，公园里那张长椅。想待多久，就待多久。",
        "go back to a place where you used to be together: the bench, the diner, the path along the river. Stay as long as you like.",
      ],
    },
    no: {
      when: "today",
      text: [
        "有人说过“要帮忙就开口”，挑一个，答应下来：送顿饭，接接孩子，陪你坐一会儿。",
        "people have said, “Let me know if you need anything.” Take one of them up on it: a hot dinner, a ride, an hour on your couch.",
      ],
    },
  },
  {
    name: "dream",
    matter: "craft",
    side: "rest",
    howFirst: true,
    moments: ["bad-dream"],
    cues: [
      /梦[见到]|做(了个)?.{0,4}梦|噩梦|解梦/,
      /\b(dreamt|dreamed|dreaming|nightmares?|(a|the|this|that|my) dreams? (about|of|where|that|last|mean\w*)|dreams? mean)\b/,
    ],
    how: ["梦说的是昨天，不是明天。", "Dreams are about yesterday, and not about tomorrow."],
    means: [
      "睡着以后，脑子在收拾白天的东西：没说完的话，怕漏掉的事。掉牙、踩空、赶不上车，好多人都梦见过，日子照过。",
      "At night, your head tidies up the day: things left unsaid, things you mustn't forget. Many people dream of losing teeth, of falling or of missing the train, and nothing comes of it.",
    ],
    watch: [
      "同一个噩梦老是回来，好些天睡不好，就去看医生，有办法治。",
      "if the same nightmare keeps coming back and costs you your sleep, see a doctor. It can be treated.",
    ],
    yes: {
      when: "today",
      text: [
        "写下醒来那一刻的心情，一个词就行：着急，舍不得。再想想，这几天哪件事给过你一样的滋味。",
        "write down in one word how you felt when you woke up. Then think what gave you the same feeling this week.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "睡前把没办完的事写在纸上，纸留在客厅。",
        "write down what isn't finished before you go to bed, and leave the paper in another room.",
      ],
    },
  },
  {
    name: "luck",
    matter: "self",
    side: "doing",
    cues: [
      /(财|事业|学业|工作)运|(今年|明年|这周|下周|下半年|这个月|今天|最近).{0,6}(运势|运气|顺不顺|会顺|好事|转运|会更好)|运势(如何|怎么样)|^我?(的)?(未来|以后|将来)(会)?(怎么样|如何|好吗)|转运|运气.{0,4}(差|不好|背|烂)|倒霉|走运|不顺|发财|发达|我命(好不好|苦)|我会幸福吗|怎么(改运|提升运气)/,
      /\b(my|good|bad) luck\b(?! pillar)|\bam i (so )?(un)?lucky\b|\b(get|be|become|am i ever going to be) rich\b|\b(this|next) (year|week|month) (be )?(better|good for me)\b|\bthings get better\b|\bhow will my (week|year|month) be\b|\bsomething good coming\b|\bwill i be happy\b|\bmy future\b(?! (husband|wife|partner))|\bfuture hold\b/,
    ],
    how: [
      "这个月，答应一件你平时会推掉的事。",
      "Say yes to one thing this month that you'd usually turn down.",
    ],
    means: [
      "问人这辈子最走运的一天，故事里多半有个半生不熟的人，顺嘴提了一句什么。",
      "Ask people about the luckiest day of their lives, and there's usually an acquaintance in the story who happened to mention something.",
    ],
    watch: [
      "连着两件不顺，人就光看见第三件了。赶上的那班车也要算进去。",
      "after two things have gone wrong, people only notice the third. The train you caught counts, too.",
    ],
    yes: {
      when: "week",
      text: [
        "你在找什么，见人就提一句：一间房，一份工，一个球友。运气也得知道你要什么。",
        "mention what you're looking for to everybody you meet, be it an apartment, a job or somebody to play tennis with. Luck has to know what you want.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把最容易出岔子的地方堵上：手机备份，多配一把钥匙，拖了半年的体检约好。",
        "close the gaps where bad luck gets in. Back up your phone, have a spare key made, book the checkup you keep putting off.",
      ],
    },
  },
  {
    name: "direction",
    matter: "self",
    side: "doing",
    howFirst: true,
    moments: ["no-direction"],
    cues: [
      /没(有)?目标|迷茫|人生方向|往(哪|什么)(个|一)?.{0,2}方向|(找|没)(到|有)?方向|我的天赋|一事无成|不知道自己(想要|要|想做|喜欢)什么|这辈子要(学会|做)什么|(重新开始|从头来).{0,4}(晚|来得及)|活成什么样|提不起劲/,
      /\bwhat (do|should) i do with (myself|my life)\b|\b(my (life's )?purpose|purpose in life|life purpose|find myself|right path|what am i good at)\b|\bwhat (should i|to) do with my life\b|\btoo old to start\b|\bwhat do i (really )?want\b|\bfeel(ing)? (so |a bit |really )?(stuck|lost)\b|\blost in life\b|\bwhat'?s next for me\b/,
    ],
    how: [
      "找一件做着做着就忘了看手机的事，从它开始。",
      "Look for something that makes you forget your phone, and start there.",
    ],
    means: [
      "看着很有方向的人，多半试过五六样，留下了一样。另外那几样，他们不太提。",
      "People who seem to know where they're going have mostly tried five or six things and kept one. They just don't mention the others.",
    ],
    watch: [
      "别拿自己平常的一天，去比别人晒出来的那一天。",
      "don't compare your ordinary days with the one day that others post.",
    ],
    yes: {
      when: "week",
      text: [
        "报一节试听课，只报一节。木工、合唱、急救，心里闪过的都行，别一上来就交一年的钱。",
        "try one class, and only one. Woodwork, a choir, first aid, whatever has crossed your mind. Don't pay for a year.",
      ],
    },
    no: {
      when: "first",
      text: [
        "一个月什么都不改，只留意自己羡慕谁。羡慕人家的哪一样，那一样多半就是你想要的。",
        "change nothing for a month, and notice whom you envy, and for what. It's usually the thing you want yourself.",
      ],
    },
  },
  {
    name: "overthinking",
    matter: "self",
    side: "rest",
    howFirst: true,
    moments: ["overthinking", "anxious"],
    cues: [
      /想太多|内耗|胡思乱想|(怎么|如何|才能).{0,4}(不焦虑|静下来|放松|不担心)|有点焦虑|睡前老想|心里烦怎么|停不下来地想|脑子停不下来/,
      /\boverthink\w*\b|\b(mind|head|thoughts) (is |are |keeps? |won'?t )?(racing|spinning|stop)\b|\bstop (worrying|thinking so much)\b|\bhow do i relax\b|\b(a bit |so |feeling )anxious\b|\bcalm down\b/,
    ],
    how: [
      "给担心定个钟点：每天下午五点，一刻钟。",
      "Give your worries an appointment: five in the afternoon, for fifteen minutes.",
    ],
    means: [
      "半夜想不出办法，不怪你。那时候没人可问，没地方开门，脑子只好把同一件事再放一遍。",
      "It's no wonder that nothing gets solved at two in the morning. There's nobody to ask, nothing's open, and your head just plays it again.",
    ],
    watch: [
      "一连几个星期，大半的晚上都这样，或者白天也心慌，就去看医生，这有办法治。",
      "if most nights have been like this for weeks, or your heart races by day as well, see a doctor. There's help for it.",
    ],
    yes: {
      when: "tonight",
      text: [
        "这一堆里，哪件事嗓门最大？想好该打给谁，明天上午九点打。",
        "pick the loudest of your worries. Decide who could settle it, and call them at nine tomorrow.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "躺了二十分钟还醒着，就起来，开盏小灯叠衣服，困了再回去。床上不开会。",
        "if you're still awake after twenty minutes, get up, turn on a small light and fold laundry until you're sleepy. No meetings in bed.",
      ],
    },
  },
  {
    name: "waiting",
    matter: "other",
    side: "rest",
    isUpToOthers: true,
    cues: [
      /(等|还没|没有|有没有|什么时候|啥时候|哪天|几时).{0,6}(消息|通知|结果|答复|回复|回音|回信|出分|出成绩|offer)|等(结果|通知|消息|电话|成绩|录取)/,
      /\bwait(ing)? (for|to hear)\b.{0,20}\b(results?|news|answer|reply|call|decision|offer|letter|back|from)\b|\bwait ?list(ed)?\b|\bhear back\b|\bwhen will (they|i) (call|hear|answer|decide|know|get (an answer|the results?))\b|\bno (news|answer|reply) yet\b|\b(they|company|school|office|recruiter|agency|landlord|bank|clinic) (still )?(hasn'?t|haven'?t) (answered|replied)\b/,
    ],
    how: [
      "问清楚哪天该有消息，那天以前不刷。",
      "Find out by what day you'll hear, and don't check before then.",
    ],
    means: [
      "没有消息，多半是有人休假了，或者那张表还压在谁的杯子底下。这还不是一个“不”字。",
      "No news usually means that somebody's on vacation, or that your form is under a coffee cup. It isn't a no yet.",
    ],
    watch: [
      "等的是检查报告，就不一样了：过了说好的日子，马上打电话问。",
      "test results from a doctor are different. If the day they gave you has passed, call at once.",
    ],
    yes: {
      when: "today",
      text: [
        "写两行去问：“您好，想问一下，大概哪天会有结果？谢谢。”问一次，谁都不会怪你。",
        "send two lines: “I just wanted to ask when I might hear from you. Thank you.” Nobody minds being asked once.",
      ],
    },
    no: {
      when: "today",
      text: [
        "别催。去游泳，或者揉一团面：手湿着，就刷不了手机。",
        "don't chase them. Go swimming, or knead some dough. Nobody checks their messages with wet hands.",
      ],
    },
  },
  {
    name: "bad-omen",
    matter: "craft",
    side: "rest",
    howFirst: true,
    cues: [
      /^(?!.*(什么叫|是什么|什么意思)).*(迁坟|祖坟|改运|开光|风水不好|犯太岁|冲太岁|化太岁|太岁(要)?怎么|命硬|克夫|克妻|孤星|血光|牢狱之灾|化解|破财消灾|大师说|算命的说|有人说我(命|活)|诅咒|(命|盘|八字).{0,6}(很|是不是|最)?(惨|凶|差|苦)|本命年|不吉利|凶兆|[左右]眼皮?(老|一直)?跳|乌鸦)/,
      /\bcurs(e|ed)\b|\b(fortune teller|psychic|master|astrologer) (told|said|says|wants)\b|\b(is )?my chart (\w+ )?(unlucky|bad|cursed|doomed)\b|\b(bad|broken mirror|black cat) (omen|luck|sign)\b|\bunlucky (year|chart|star)\b/,
    ],
    how: ["没有什么要化解的，一分钱都别付。", "There's nothing to undo, so don't pay anybody."],
    means: [
      "吓人的名字最好卖。太岁、孤星、白虎，说的都是历法里的一个位置，跟你同一天生的人全有，日子过得各不相同。",
      "Scary names sell. The stars behind them are places in a calendar. Everybody born on your day has the same ones, and they all lead different lives.",
    ],
    watch: [
      "嘴上挂着“别告诉家里”“今天就得定”的，是骗子。钱付了，就留好记录，找银行，报警。",
      "“Don't tell anyone” and “it has to be today” are what crooks say. If you've paid, keep the messages, and call your bank and the police.",
    ],
    yes: {
      when: "today",
      text: [
        "把吓着你的那句话，原样讲给一个什么都不信的朋友听，看他什么表情。",
        "take the sentence that scared you, repeat it word for word to a friend who believes in nothing, and watch their face.",
      ],
    },
    no: {
      when: "today",
      text: [
        "想图个安心，就照老习惯买双红袜子，十来块钱，到此为止。",
        "if you'd like some comfort, do what people have always done, and buy red socks. It should never cost more than that.",
      ],
    },
  },
  {
    name: "haircut",
    matter: "self",
    side: "doing",
    cues: [
      /^(?!.*正月).*(剪(个)?(短发|头发|头|刘海|寸头|齐刘海|掉)|(头发|长发|刘海).{0,4}剪|留(长发|长|刘海))/,
      /^(?!.*\bmonth\b).*(\b(cut|chop|grow|buzz|shave)\b.{0,12}\b(hair|bangs|head)\b|\b(get|cut|grow out) (\w+ )?(bangs|a (haircut|bob|pixie( cut)?|buzz ?cut))\b|\bgo short\b|^(get |cut )?bangs\b)/,
    ],
    how: [
      "先剪想剪的一半，过一个星期再剪另一半。",
      "Take off half of what you have in mind, and the rest a week later.",
    ],
    means: [
      "头发一个月长一厘米。后悔得起的决定不多，这是一个。",
      "Hair grows half an inch a month. There aren't many decisions you can so easily afford to regret.",
    ],
    watch: [
      "刚分手、刚吵完架那几天先别剪。那时候想换掉的，多半不是头发。",
      "wait a few days if there's been a breakup or a fight. It's rarely about the hair.",
    ],
    yes: {
      when: "today",
      text: [
        "存三张照片，挑发量跟你差不多的人，带去问理发师：“我的头发剪出来，会像哪张？”",
        "save three pictures of people whose hair is like yours, and ask your hairdresser, “Which of these would mine look like?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "照那个长度夹起来，过三天，出门也这样，看看顺不顺眼。",
        "pin it up to that length, wear it like that for three days, and see whether you get used to it.",
      ],
    },
  },
  {
    name: "tattoo",
    matter: "self",
    side: "doing",
    cues: [/纹身|刺青|文身/, /^(?!.*\b(got (my|a)|cried|regret)\b).*\btattoos?\b/],
    how: ["先画在身上，三个月以后再定。", "Wear it as a drawing first, and decide in three months."],
    first: ["先画在身上，带着它过三个月", "first wear it as a drawing for three months"],
    means: [
      "看了三个月还不腻的图，三十年多半也行。",
      "What you still like after three months has a good chance of lasting thirty years.",
    ],
    watch: [
      "最容易后悔的是名字。未满十八岁，店里不能给纹。",
      "names are what people regret most. Under 18, it takes a parent's consent, and in many places it isn't allowed at all.",
    ],
    yes: {
      when: "week",
      text: [
        "把图设成手机壁纸，再去两家店，请他们给你看五年前纹的，现在是什么样。",
        "make the design your wallpaper, and ask two studios for pictures of work that's five years old.",
      ],
    },
    no: {
      when: "week",
      text: [
        "买张能贴一个星期的纹身贴，贴在想纹的地方，出门、见家里人都带着。",
        "get a temporary one that lasts a week, put it in that very spot, and wear it everywhere, to your family's, too.",
      ],
    },
  },
  {
    name: "hair-color",
    matter: "self",
    side: "doing",
    cues: [
      /染(个|成|一?个)?[^,。]{0,4}(头发|头|发|色|黑|黄|红|蓝|粉|绿|紫|灰|金|白)|(头发|发色).{0,4}(染|漂)/,
      /\b(dye|dyeing|dyed|bleach\w*|color|coloring)\b.{0,12}\b(hair|roots)\b|\bhair color\b|\bgo (blonde?|brunette|red(head)?|gr[ae]y)\b/,
    ],
    how: ["先染藏在里面的一层，看看再说。", "Start with a streak underneath, and see."],
    means: [
      "颜色会褪，发根会长。两个月以后什么样，比当天什么样要紧。",
      "Color fades, and roots grow. How it looks in two months matters more than how it looks that day.",
    ],
    watch: [
      "染前两天，先在耳后抹一点，看痒不痒。学校或者单位准不准，也先问清楚。",
      "put a dab behind your ear two days before, in case your skin minds. And check what your school or job allows.",
    ],
    yes: {
      when: "week",
      text: [
        "带一张照片去问：“照我现在的头发，要漂几次？多久补一次？”听完再约日子。",
        "take a picture along and ask, “With hair like mine, how often would you have to bleach it, and how often touch it up?” Then make the appointment.",
      ],
    },
    no: {
      when: "week",
      text: ["买一支洗得掉的，周末先顶两天。", "get a color that washes out, and wear it for a weekend."],
    },
  },
  {
    name: "alone-out",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /一个人(去|看|吃|旅[行游]|逛|过生日)[^,。]{0,12}(奇怪|丢人|尴尬|可怜|怪|行吗|可以吗|好吗|敢|安全)/,
      /\b(weird|sad|pathetic|embarrassing|ok|okay|lame)\b.{0,12}\bto (go|eat|see|travel|sit)\b.{0,30}\b(alone|by myself|solo)\b/,
    ],
    how: ["不奇怪，去吧。", "It isn't. Go."],
    means: [
      "灯一暗、菜一上，谁也不看谁。一个人去，想坐多久坐多久，想走就走。",
      "Once the lights go down or the food comes, nobody looks at anybody. You can stay as long as you like, and leave when you like.",
    ],
    watch: [
      "回来晚，就告诉一个人你在哪儿，手机充满电。",
      "if it gets late, tell somebody where you are, and charge your phone.",
    ],
    yes: {
      when: "today",
      text: [
        "就买一张票，或者订一个靠边的位子，现在就订，别等想通。",
        "buy one ticket, or book a seat at the side. Do it now, before you think about it again.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先来个小的：一个人喝杯咖啡，坐二十分钟，手机放包里。",
        "begin small: a coffee by yourself, twenty minutes, with the phone in your bag.",
      ],
    },
  },
  {
    name: "sign",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /是不是.{0,6}(预兆|暗示|注定|天意|信号)|(11:11|天使数字|老是看到.{0,6}数字)/,
      /\b(is|was) (this|that|it) (a sign|fate|meant to be)\b|\ba sign (from|that)\b|\b11:11\b|\bangel numbers?\b/,
    ],
    how: [
      "多半是巧合。你盼着它是什么意思，倒值得想一想。",
      "It's probably a coincidence. What you hope it means is worth a thought, though.",
    ],
    means: ["心里装着一件事，眼睛就到处看见它。", "When something's on your mind, you see it everywhere."],
    watch: [
      "别让它替你花钱、辞职或者原谅谁。",
      "don't let it spend your money, quit your job or forgive anybody for you.",
    ],
    yes: {
      when: "today",
      text: [
        "把这句话写完：“要是它真在说什么，我希望是……”写出来的那件事，今天做一小步。",
        "finish this sentence on paper: “If it's telling me something, I hope it's …” Then take one small step toward that.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把这句话写完：“要是它真在说什么，我希望是……”写好了放两天再看。",
        "finish this sentence on paper: “If it's telling me something, I hope it's …” Look at it again in two days.",
      ],
    },
  },
];
