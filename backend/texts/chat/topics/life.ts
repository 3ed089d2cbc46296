import type { Topic } from "./topic";

/**
 * A mention of an ex vetoes the whole match: "my ex got engaged" contains "got engaged" but isn't
 * the writer's good news. The leading ^ makes that veto hold. Without it the engine could retry
 * from the second letter, where "my ex" is no longer ahead, and succeed. Some Chinese endings are
 * tied to the end of the message to keep questions out. "考上北大" matches, with 北 filling the gap and
 * 大 closing the text, while "考上大学要多少分", which asks what score is needed, doesn't. A plain "考上了"
 * counts anywhere in the sentence.
 */
export const goodNews: Topic = {
  name: ["这个好消息", "the good news"],
  mood: "light",
  words:
    /^(?!.*(\b(my|his|her) ex\b|前任|前男友|前女友)).*(通过了|被(夸|表扬)|夸了我|考上(了|.{1,8}(大|大学|研究生|了)$)|升官了|录取了|上岸了|升职了|加薪了|成功了|搞定了|拿到了?.{0,6}offer|好消息|太开心|好开心|很开心|真高兴|好高兴|好幸福|订婚|求婚成功|\bsaid (good|great|nice) job\b|\bpraised me\b|\b(i (got (it|in|the job|a (raise|job|place))|passed|won|made it|did it)|good news|great news|got (the job|in|accepted|promoted|engaged)|so happy|i'?m (really |so |very )?happy|promoted|best day|i (nailed|aced|killed) (it|my \w+|the \w+)|got into (college|university|\w+ school))\b|\b(i'm|i am|we're|we are) getting married\b|月结婚(了|啦)?$|我(们)?(要|快)结婚了)/,
  side: "people",
  takes: {
    zen: ["花开了。", "It's in bloom."],
    warm: [
      "哇！等一下，我把围巾放下，这得好好听。",
      "Oh! Hold on, let me put my knitting down. I want to hear this properly.",
    ],
    savage: [
      "可以啊！师兄允许你得意到今晚十二点。",
      "Well, look at you! You may be insufferable until midnight.",
    ],
  },
  steps: [
    [
      "先别急着想下一件。把今天是怎么来的写三行，往后哪天灰心了，翻出来看。",
      "Don't move on to the next thing yet. Write down in three lines how you got here. You'll want it on a gray day.",
    ],
    [
      "告诉那个最早信你的人。这个消息，他值得第一个听。",
      "Tell whoever believed in it first. They've earned it.",
    ],
    [
      "今晚吃点好的，平时舍不得点的那道。",
      "Eat something good tonight, the one you never let yourself order.",
    ],
  ],
  asks: [
    [
      "知道的那一刻，你在哪儿，第一个反应是什么？",
      "Where were you when you heard, and what was the first thing you did?",
    ],
    ["接下来这一小时，打算怎么庆祝？", "How are you going to celebrate the next hour?"],
  ],
};

/**
 * The lookbehinds separate being forgotten from doing the forgetting. "They forgot my birthday"
 * matches, but "i forgot my birthday" doesn't, because "i " stands right before "forgot". In
 * Chinese, 忘了 is refused when 我 comes up to two characters before it, so "生日他忘了" matches and
 * "妈妈生日我忘了" doesn't. The cheerful birthday entry in lifeTopics overlaps with this one: "没人记得我的生日"
 * satisfies both patterns, here through 没人 and there through 我的生日. Code that takes the first match
 * therefore has to try this topic before the list, or a lonely message gets the party reply. Both
 * share the same name, so the name can't tell them apart.
 */
export const forgottenBirthday: Topic = {
  name: ["生日", "your birthday"],
  words:
    /生日.{0,20}(没人|没有(一个)?人|都忘|(?<!我.{0,2})忘了|一个人过)|(没人|没有(一个)?人|都忘).{0,12}生日|\bbirthday\b.{0,60}\b(nobody|no one|forgot|alone|by myself)\b|\b(nobody|no one)\b.{0,40}\bbirthday\b|(?<!\bi )\bforgot (about )?(it was )?my birthday\b/,
  side: "rest",
  mood: "tender",
  takes: {
    zen: [
      "生日快乐。这一句晚了点，可它是给你的。",
      "Happy birthday. It comes late in the day, and it's for you.",
    ],
    warm: [
      "先补上最要紧的：生日快乐。没人记得的生日，一个人扛过来，挺委屈的。",
      "First things first: happy birthday. Getting through one that nobody remembered is a lonely business.",
    ],
    savage: [
      "生日快乐！他们的记性归他们，蜡烛归你。",
      "Happy birthday! Their memory is their problem. The candle is yours.",
    ],
  },
  steps: [
    [
      "今天还没过完。去楼下买一块最小的蛋糕，自己吹一次，愿望不用分给谁。",
      "The day isn't over. Get the smallest cake you can find and blow out one candle. You needn't share the wish.",
    ],
    [
      "给一个你喜欢的人发：“今天我生日，跟我说句好听的。”开口要来的祝福，也是真的。",
      'Write to somebody you like: "It\'s my birthday, say something nice." A wish you asked for counts just as much.',
    ],
  ],
  asks: [
    ["要是今天能重来一小时，你想跟谁过？", "If you could have one hour of today again, who'd be there?"],
  ],
};

/**
 * 还是 means "or" between two options but "still" after a pronoun, so the lookbehind refuses it at
 * the start of the message and after characters such as 我, 可 or 但. "去北京还是上海" matches: 京 comes
 * before it, and 上海 runs to the end. "我还是想他" doesn't. The looser wording sits in hints, apart from
 * words, and has guards of its own. "Should i quit" fits, but "what should i do" is refused
 * because it asks for ideas, not for a choice between two things. Likewise 该 counts only without 应
 * before it, so "该辞职吗" fits. "Decided" fits neither pattern, since that choice is already made.
 */
export const decision: Topic = {
  name: ["这个选择", "this choice"],
  words:
    /(?<!^|[我你他她它可但说])还是.{1,20}(好|呢|[?？]|$)|选(哪|择)|两难|拿不定主意|\b(go|leave|quit|stay|take it) or (not|stay|go|leave)\b|\btorn between\b|\bcan'?t (decide|make up my mind)\b|\bwhich one\b|\bdecision\b/,
  hints:
    /该不该|要不要|(去|买|说|回|分|换|选|接|删|留|借)不(去|买|说|回|分|换|选|接|删|留|借)|(?<!应)该.{1,12}吗|还(要)?(见|去|联系|等|回|留|继续|信).{0,4}(吗|么)|纠结|犹豫|值不值|(?<!\b(what|how|when|where|who) )should i\b|\bdecid(e|ing)\b/,
  side: "doing",
  takes: {
    zen: [
      "岔路口也可以坐一坐，两条路都不会跑。",
      "One may sit down at a fork. Neither road is going anywhere.",
    ],
    warm: [
      "难选，往往是因为两边都有你舍不得的东西。",
      "It's hard because there's something on each side that you'd miss.",
    ],
    savage: [
      "你心里早有答案了，来找师兄盖章的吧。",
      "You've already decided. You just want somebody to stamp it.",
    ],
  },
  steps: [
    [
      "抛个硬币，别看正反，看它在空中那一秒，你盼着哪一面。",
      "Toss a coin. Ignore how it lands, and notice what you were hoping for while it was in the air.",
    ],
    [
      "先问哪一个还能反悔。能反悔的，今天就试；不能反悔的，再睡三晚。",
      "Ask which of them you could undo. If you can undo it, try it today. If you can't, sleep on it three times.",
    ],
    [
      "假装已经选了第一个，过一整天；明天换第二个。身体会比清单先投票。",
      "Pretend for a whole day that you've picked the first. Tomorrow, the second. Your body votes before your list does.",
    ],
    [
      "想想要是朋友拿这件事来问你，你会脱口而出哪一句？",
      "If a friend brought you exactly this, what would you blurt out?",
    ],
  ],
  asks: [
    ["如果没人会评价你，你选哪个？", "If nobody would ever comment on it, which would you take?"],
    ["两边各有一样你舍不得的，是什么？", "What would you miss about each?"],
  ],
};

/**
 * Patterns here can overlap, so position matters to code that stops at the first match. "又吃夜宵了"
 * fits both the overeating entry and, through 夜宵, the one about what to eat; the overeating entry
 * comes first, and swapping them would offer more food. Moving and travel are kept apart by a
 * lookahead instead: "出国" counts as a move unless 玩, 旅 or 度假 follows, so "出国玩" is left to the trip
 * entry. Stems such as "pregnan" and "emigrat" have no closing \b on purpose, to accept endings
 * like "pregnancy"; adding one would stop them matching. The entries marked isForExperts include a
 * step that points to a check-up or a doctor, so keep that step when editing them.
 */
export const lifeTopics: readonly Topic[] = [
  {
    name: ["肚子里的孩子", "the baby"],
    words: /怀孕|有喜|备孕|两条杠|\bpregnan|\bexpecting a baby\b/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: [
        "种子先在土里待着，不急着见人。",
        "A seed stays in the ground a while. There's no hurry to be seen.",
      ],
      warm: [
        "哇，这么大的事。开心和害怕，可以并排坐着。",
        "Oh, that's big. Happy and scared can sit side by side.",
      ],
      savage: ["等等，这么大的消息，师兄先坐稳。", "Wait. For news that size, I need a chair."],
    },
    steps: [
      [
        "先告诉那个你最想告诉的人，一句就够：“有件事，想让你第一个知道。”",
        "Tell the one person you most want to tell. One sentence is enough: \"There's something I'd like you to know first.\"",
      ],
      [
        "约一次检查，把想问的都写在手机里。问题有了地方放，夜里就不来找你。",
        "Make an appointment, and keep your questions in a note on your phone. They'll bother you less at night once they have somewhere to live.",
      ],
      [
        "没准备好也正常，这件事谁都是边做边学。今天只要吃好、睡好。",
        "Nobody's ready. Everyone learns it on the way. Today, just eat and sleep well.",
      ],
    ],
    asks: [["知道的那一刻，你在哪儿？", "Where were you when you found out?"]],
  },
  {
    name: ["今晚的月亮", "the moon"],
    mood: "light",
    words: /月亮|月色|晚霞|流星|\b(full |the )moon\b|\bsunset\b|\bshooting star\b/,
    side: "rest",
    takes: {
      zen: ["它慢慢走到那儿的，谁也没催。", "It got there slowly. Nobody rushed it."],
      warm: ["说不定想你的人，也正抬头呢。", "Somebody who misses you may be looking up, too."],
      savage: ["它亮它的，我头上这颗也不差。", "Show-off. My star's not bad, either."],
    },
    steps: [
      [
        "关灯看一分钟，别拍，拍出来都是个白点。",
        "Turn off the lamp and look for a minute. Don't take a picture, it'll only be a white dot.",
      ],
    ],
    asks: [["上次这样抬头看，是和谁一起？", "Who was with you the last time you looked up like that?"]],
  },
  {
    name: ["吃多了", "that late dinner"],
    words:
      /又吃(了)?.{0,4}(夜宵|宵夜|炸鸡|火锅|蛋糕|泡面)|吃(多|撑)了|暴食|\bate (a|the) whole\b|\bovera?te\b|\bbing(e|ed|ing) (on|eat)/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: ["吃都吃了，就让它好吃过。", "It's eaten. Let it have been good."],
      warm: ["吃了就吃了，先喝口温水，不许骂自己。", "It's done. Have some warm water, and no scolding."],
      savage: ["至少没浪费，这点我敬你。", "At least nothing went to waste. I respect that."],
    },
    steps: [
      [
        "明早照常吃早饭。饿着去补，到了晚上会连本带利要回来。",
        "Have a normal breakfast tomorrow. If you starve to make up for it, the night will collect with interest.",
      ],
      [
        "要是常常停不下来，吃完又很难受，跟医生聊聊，这不是嘴馋。",
        "If you often can't stop and feel awful afterward, talk to a doctor. That isn't greed.",
      ],
    ],
    asks: [["是饿，还是今天太累了？", "Were you hungry, or was it that kind of day?"]],
  },
  {
    name: ["下雪", "the snow"],
    mood: "light",
    words: /下雪|雪人|打雪仗|\bsnow(ed|ing|s|man|ball)?\b/,
    side: "rest",
    takes: {
      zen: ["雪落下来，什么都不解释。", "Snow comes down and explains nothing."],
      warm: ["下雪啦！我把鼻子贴在玻璃上看呢。", "Snow! I've got my nose against the window."],
      savage: ["多深？师兄腿短，得先问清楚。", "How deep? With my legs, I have to ask."],
    },
    steps: [
      [
        "找一块没人踩过的，去踩第一脚。明天就没有了。",
        "Find a patch nobody's walked on, and be the first. It'll be gone tomorrow.",
      ],
      [
        "拍一张，发给住在南方的朋友，气气他。",
        "Take a picture and send it to a friend somewhere warm, out of spite.",
      ],
    ],
    asks: [["出去踩了没有？", "Have you been out in it yet?"]],
  },
  {
    name: ["生日", "your birthday"],
    mood: "light",
    words:
      /(我|今天|明天|过).{0,4}生日|\bmy birthday\b|\bbirthday (today|tomorrow|party|to me)\b|\bi('m| am) turning \d\d\b/,
    side: "people",
    takes: {
      zen: ["年轮又多了一圈，树没说话。生日快乐。", "One more ring. The tree says nothing. Happy birthday."],
      warm: [
        "生日快乐呀！我给你留了最大的那块蛋糕。",
        "Happy birthday! I saved you the piece with the flower on it.",
      ],
      savage: ["又大一岁？放心，看着也就大了半岁。", "Another year older? Don't worry, it looks like half."],
    },
    steps: [
      ["许愿的时候说具体点。“更好”不好送货。", 'Wish for something specific. "Better" is hard to deliver.'],
      [
        "给今年的自己写一句话，夹在书里，明年今天再看。",
        "Write this year's you one line, put it in a book and read it a year from now.",
      ],
    ],
    asks: [["这一年里，哪件事你最想留着？", "What would you like to keep from this past year?"]],
  },
  {
    name: ["吃什么", "what to eat"],
    mood: "light",
    words:
      /吃什么|(做|煮|炒)什么(菜|饭|好)|好饿|饿了|夜宵|\bwhat (should|do|can) i (eat|have for|cook)\b|\bhungry\b/,
    hints: /(做|点|吃)(晚|午|早)饭|外卖|\b(make|cook|order|for|skip(ped)?) (dinner|lunch|breakfast)\b/,
    side: "rest",
    takes: {
      zen: [
        "饿了，就吃饭。这一句，经里也这么写。",
        "Hungry? Eat. The scrolls say the same, at greater length.",
      ],
      warm: ["先吃饭，天大的事也等你吃完。", "Food first. Everything else can wait until you've eaten."],
      savage: ["人生大事，你终于问对人了。", "At last, a question that matters."],
    },
    steps: [
      [
        "我替你定：一碗热汤面，加个蛋。不想选的时候，热的总没错。",
        "I'll decide for you: noodle soup with an egg in it. When you can't choose, hot is never wrong.",
      ],
      [
        "挑冰箱里最绿的那样，加最咸的那样，再加一碗饭。成了。",
        "Take the greenest thing in your fridge, the saltiest thing, and some rice. Done.",
      ],
      [
        "点上回吃完笑了的那家，别再翻评论了。",
        "Order from the place that made you smile last time, and stop reading reviews.",
      ],
    ],
    asks: [["家里有鸡蛋吗？", "Have you got eggs?"]],
  },
  {
    name: ["搬家", "the move"],
    words:
      /搬家|搬到|搬去|租房|移民|出国(?!玩|旅|度假)|留学|换个?城市|\b(moving|move) (to|out|in|house|abroad|away|apartments?)\b|\bmoving (next|this|on|in|tomorrow|soon)\b|\banother (city|country|town)\b|\bnew (apartment|flat|house)\b|\bemigrat|\bstudy abroad\b/,
    side: "doing",
    isEvent: true,
    takes: {
      zen: ["候鸟走的时候，不带巢。", "Birds travel without the nest."],
      warm: [
        "换地方住，连开关在哪儿都要重新学，累是正常的。",
        "A new place means learning where every light switch is. Of course it's tiring.",
      ],
      savage: [
        "搬一次家，才知道自己养了多少没用的东西。",
        "Nobody knows how much junk they own until they have to carry it.",
      ],
    },
    steps: [
      [
        "先收一个“第一晚”的袋子：床单、充电器、牙刷、一包面。别的箱子可以慢慢拆。",
        "Pack a first-night bag: sheets, charger, toothbrush, something to eat. The other boxes can take their time.",
      ],
      [
        "到了先找三样：买菜的地方，散步的地方，能坐着发呆的地方。",
        "When you get there, find three places: one to buy food, one to walk, one to sit and stare.",
      ],
      [
        "决定之前，先去住一个普通的星期二。旅游看见的城市，和下雨天去办事的城市，不是同一座。",
        "Before you decide, spend an ordinary Tuesday there. The city on vacation and the city in the rain with errands are two different places.",
      ],
    ],
    asks: [["是想离开这里，还是想去那里？", "Is it that you want to leave, or that you want to be there?"]],
  },
  {
    name: ["旅行", "the trip"],
    mood: "light",
    words: /旅行|旅游|出(去|国)玩|机票|自驾|\b(trip|travel(l?ing)?|vacation|holiday|flight)\b/,
    side: "rest",
    isEvent: true,
    takes: {
      zen: ["路在鞋底下，不在地图上。", "The road is under your shoes, not on the map."],
      warm: [
        "出门玩呀！光是收拾行李的那晚，就够开心的了。",
        "A trip! Half of the fun is the night you pack.",
      ],
      savage: [
        "攻略做了八十页，到那儿还不是找厕所。",
        "Eighty pages of planning, and you'll spend it looking for a bathroom.",
      ],
    },
    steps: [
      [
        "每天只定一件事，别的交给肚子和天气。",
        "Plan one thing a day, and leave the rest to your stomach and the weather.",
      ],
      [
        "行李减掉三分之一。那件“万一用得上”的，从来没用上过。",
        "Take a third out of your bag. Nobody has ever needed the just-in-case sweater.",
      ],
    ],
    asks: [["和谁去？最想看见什么？", "Who's coming along, and what do you most want to see?"]],
  },
  {
    name: ["你喜欢的这件事", "this thing you love"],
    mood: "light",
    words:
      /想当(画家|作家|歌手|演员|导演|厨师|设计师)|(喜欢|爱|最近在|在学).{0,4}(画画?|水彩|唱歌|看书|读书|写(字|东西|小说)|电影|音乐|弹|吉他|钢琴|跑步|爬山|打球|游泳|钓鱼|游戏|做饭|烘焙|摄影|拍照|种花|织)|\b(love|like|enjoy|into|started|used to|learning( to)?) (to )?(play(ing)? (the )?)?(draw\w*|paint\w*|sing\w*|read\w*|writ\w+|movies|music|guitar|piano|run\w*|hik\w+|swim\w*|fish\w*|gam\w+|cook\w*|bak\w+|photo\w*|garden\w*|knit\w*|danc\w+)\b/,
    side: "doing",
    takes: {
      zen: ["说到这个，你的话像水找到了路。", "When you speak of that, the water finds its way."],
      warm: ["一说到这个，你整个人都亮了一格。", "You lit up a little when you said that."],
      savage: ["哟，原来你也有不发愁的时候。", "Oh, so there is something you don't worry about."],
    },
    steps: [
      [
        "这礼拜留一个钟头给它，用笔写进日历，不许擦。",
        "Give it one hour this week, and write that hour in ink.",
      ],
      ["做一样难看的，送给一个不会笑你的人。", "Make a bad one, and give it to somebody who won't laugh."],
      [
        "找一个也在玩这个的小圈子，去坐一次，不说话也行。",
        "Find a few people who do it, too, and go and sit with them once. You needn't say a word.",
      ],
    ],
    asks: [
      ["上一次做它做到忘了时间，是什么时候？", "When did you last lose track of time over it?"],
      ["是谁带你喜欢上它的？", "Who got you into it?"],
    ],
  },
];
