import type { Subject } from "./subject";

/** Questions that sound like others and want an answer of their own. */
export const close: readonly Subject[] = [
  {
    name: "forgive-dying",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(走之前|临终|快不行了|最后(几天|这段)|病重|去世(之)?前|死(之)?前).{0,16}(原谅|和解|和好)|(原谅|和解|和好).{0,16}(快不行了|临终|病重)/,
      /\b(forgive|make (up|peace) with)\b.{0,30}\b(before (he|she|they|it)\b|dying|death ?bed|hospice|while i can)/,
    ],
    how: ["不用原谅，也可以去见一面。", "You can go and see {him|them} without forgiving anything."],
    means: [
      "原谅不原谅，你以后还有时间想。见面的时间没有那么多。坐一会儿，说一句真话就够，哪怕只是“我来了”。",
      "Forgiving can wait for years. The visit can't. Sit there for a while and say one true thing, even if it's only “I'm here.”",
    ],
    watch: [
      "伤得太深、不想去，也可以不去。没有人有资格替你算这笔账。",
      "if it hurts too much, you may stay away. Nobody else can do that sum for you.",
    ],
    yes: {
      when: "today",
      text: [
        "打个电话，问哪个钟头人最清醒，请一个你信得过的人陪你到门口。",
        "call and ask at what hour {he's|they're} most awake, and have a friend come with you as far as the door.",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下来也行：哪些事还疼，哪些事你还记得他的好。寄不寄，以后再说。",
        "write it down: what still hurts, and what you're glad of. Whether you send it is for later.",
      ],
    },
  },
  {
    name: "tell-of-dying",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么|如何|要不要|该不该).{0,4}(跟|和|对|告诉)(孩子|儿子|女儿|娃|宝宝|小孩).{0,8}(爷爷|奶奶|外公|外婆|姥姥|姥爷|爸爸|妈妈|狗|猫|去世|死|不行了|病重|走了)/,
      /\b(tell|explain to|talk to) (my|the|our) (\w+ )?(kids?|children|son|daughter|\d+ year old|toddler|grandkids)\b.{0,40}\b(dying|died|dead|death|cancer|passed|won't get better|hospice)\b/,
    ],
    how: [
      "用最明白的话说：“他病得很重，医生治不好了，他会死。”",
      "Use plain words: “He's very sick, the doctors can't make him well, and he's going to die.”",
    ],
    means: [
      "别说“睡着了”“去了很远的地方”，小孩会当真，会不敢睡觉，会一直等。说完抱一会儿，等他们问。问得奇怪也好，转头就去玩也好，都正常。你也可以哭。",
      "“Falling asleep” or “going away” frightens children, because they believe it. Then hold them and wait for questions. They may ask strange ones, or go off and play. Both are normal. You may cry, too.",
    ],
    watch: [
      "好多孩子以为是自己不乖害的。说出来：“这不是谁的错，也不会传给你。”",
      "many children think it's their fault. Say it out loud: “Nobody did this, and you can't catch it.”",
    ],
    yes: {
      when: "today",
      text: [
        "想去看的，就带去，先说好会看见什么；不想去的，画张画带过去。",
        "ask whether they'd like to visit. Tell them beforehand what they'll see. If they'd rather not, a drawing can go in their place.",
      ],
    },
    no: {
      when: "today",
      text: [
        "告诉老师一声，这几天有人多看着点。你自己也找个人说说，这阵子不好过。",
        "tell their teacher, so that somebody keeps an eye on them. And find somebody for yourself. This is hard on you, too.",
      ],
    },
  },
  {
    name: "child-hates",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(女儿|闺女|儿子|孩子|娃).{0,8}(讨厌|恨|嫌弃|烦)我|青春期.{0,10}(讨厌|恨|烦)/,
      /\b(son|daughter|teenager|teen|kids?|child|children|stepson|stepdaughter)\b.{0,12}\b(hates?|can't stand|despises?) (me|us)\b/,
    ],
    how: ["多半不是恨你，是在长大。", "It's most likely growing up, and not hate."],
    means: [
      "十几岁的孩子，脾气留给最不会走的那个人。冲你摔门，往往是因为冲你摔得起。",
      "Teenagers keep their worst moods for the person who won't leave. They slam the door on you because it's safe to.",
    ],
    watch: [
      "不吃、不睡、不见朋友，成绩忽然掉下来，那就不只是年纪的事，去看医生。",
      "if there's no eating, no sleeping and no friends anymore, it's more than the age. See a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "问一句跟学习、房间都没关系的话，听完就走，别接建议。",
        "ask one thing that isn't about school or the room. Listen, give no advice, and leave it there.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "端点吃的过去，说一句“我在客厅”，就走开。",
        "bring something to eat, say, “I'm in the living room,” and go.",
      ],
    },
  },
  {
    name: "trust",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(该|能|可以|应该)?(相信|信任)谁|谁.{0,4}(可信|靠得住|值得信)|[他她]?(值得|能不能|可不可以)(相信|信任)/,
      /\bwho (should|can|do) i trust\b|\b(can|should) i trust (him|her|them|my \w+|this \w+)\b|\btrustworthy\b/,
    ],
    how: ["信那个小事上说到做到的人。", "Trust whoever keeps small promises."],
    means: [
      "说好几点到，就几点到；你不在的时候，也不说你的坏话。看这两样，比看一个人多会说话准。",
      "It's somebody who comes when they said they would, and who doesn't gossip to you about others. That says more than kind words.",
    ],
    watch: [
      "催你马上定、叫你别告诉别人的，先别信。",
      "whoever hurries you, or asks you to keep it from everybody else, hasn't earned it yet.",
    ],
    yes: {
      when: "week",
      text: [
        "先托一件小事，或者说一句不要紧的心里话，看它去了哪儿。",
        "ask for one small favor, or tell one small secret, and see what becomes of it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "大事先放一放，找一个跟这件事没有关系的人听听看。",
        "keep the big thing to yourself for now, and ask somebody who has nothing to gain from it.",
      ],
    },
  },
  {
    name: "breakup-lesson",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(分手|失恋|这段感情|上一段).{0,12}(学到|学会|教会|明白|意义|让我)/,
      /\b(learn|lesson|teach|take away)\b[^.?!]{0,24}\b(breakup|break up|relationship|divorce|heartbreak|him|her)\b/,
    ],
    how: [
      "也许只有一样：下一次，哪件事你要早点说出口。",
      "Perhaps just one thing: what you'll say sooner the next time.",
    ],
    means: [
      "分手不是一堂课，你也没有不及格。可是回头看，多半有一个时刻，你心里已经知道了，却没有说。",
      "A breakup isn't a test, and you haven't failed one. But looking back, there's mostly a moment when you already knew, and said nothing.",
    ],
    watch: [
      "刚分开的头几个星期，什么都像是自己的错。那时候下的结论，先别当真。",
      "in the first weeks everything looks like your own fault. Don't believe what you decide then.",
    ],
    yes: {
      when: "week",
      text: [
        "写两行：在一起的时候，哪一样你还想再有；哪一样，再也不要。",
        "write two lines: what you'd like to have again, and what you'll never put up with again.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不总结。约一个朋友吃饭，说点别的。",
        "learn nothing for now. Have dinner with a friend, and talk about something else.",
      ],
    },
  },
  {
    name: "old-anger",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(什么时候|怎么|能|会).{0,6}(不再|不|停止)(生|恨|怨|气).{0,4}(妈|爸|父母|哥|姐|弟|妹)|放不下对.{0,4}(妈|爸|父母).{0,4}(恨|怨|气)/,
      /\b(stop (being|feeling)|still|always|so) (\w+ )?(angry|mad|resentful|furious) (at|with|toward) my (mother|mom|mum|father|dad|parents|sister|brother|family)\b|\b(resent|hate) my (mother|mom|mum|father|dad|parents|sister|brother)\b/,
    ],
    how: [
      "会慢慢变小，多半不会一下子没有。",
      "It'll probably get smaller, bit by bit, rather than stop one day.",
    ],
    means: [
      "气了这么久，下面常常压着一样没得到的东西：一句道歉，一次偏心你。知道是哪一样，气就有了名字，也就轻一点。你不用先原谅谁。",
      "Beneath an old anger there's mostly something you should have had: an apology, or somebody on your side. Once you know what it was, it weighs less. You don't have to forgive anybody first.",
    ],
    watch: [
      "一见面就难受好几天，那就少见，见短一点。这不算不孝。",
      "if you feel bad for days after every visit, make them shorter and fewer. That's allowed.",
    ],
    yes: {
      when: "week",
      text: [
        "写一封不寄的信，开头是：“那时候我需要的是……”",
        "write a letter that you won't send. Begin with, “What I needed back then was …”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说给一个不会劝你“毕竟是一家人”的人听，朋友或者咨询师都行。",
        "tell somebody who won't answer “but it's family”: a friend, or a counselor.",
      ],
    },
  },
  {
    name: "awkward-truth",
    matter: "friends",
    side: "people",
    cues: [
      /(告诉|提醒|跟).{0,8}(口臭|体臭|狐臭|有味|脚臭|身上臭|拉链|牙上)/,
      /\b(he|she|they|coworker|colleague|friend|boss|roommate|boyfriend|girlfriend|husband|wife|mom|dad|somebody|someone|guy)\b.{0,12}\b(smells?|stinks?)\b|\b(bad breath|body odor|b\.?o|spinach in)\b/,
    ],
    how: [
      "私下说，一句就够，别带上“大家”。",
      "Do it in private, in one sentence, and leave the others out of it.",
    ],
    means: [
      "难堪一分钟，好过被人背后说一年。换了你，也想有人告诉你。",
      "It's one awkward minute, against a year of being talked about. You'd want to be told, too.",
    ],
    watch: [
      "有时候是病，或者是家里没法洗衣服。说完别等解释，也别转告别人。",
      "it can come from an illness, or from a broken washing machine. Don't ask for reasons, and don't pass it on.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这话有点不好开口，换了我，我会想知道：你身上有点味道，可能自己闻不出来。”放在快下班的时候说。",
        "“This is awkward, and I'd want to know myself: there's a bit of a smell, and you may not notice it.” Do it at the end of the day.",
      ],
    },
    no: {
      label: ["先不说的话", "If you'd rather not"],
      text: [
        "开窗，换个座位。过两个星期还这样，请一个跟他熟的人去说。",
        "open a window or change seats. If it's the same in two weeks, ask somebody who's closer to them.",
      ],
    },
  },
  {
    name: "lend-things",
    matter: "family",
    side: "people",
    isOfPeople: true,
    cues: [
      /(车|房子|衣服|相机|电脑|包)(能不能|要不要|该不该)?借给|借(我的)?(车|相机|电脑|衣服|包)给?|(找|跟|问)我借(车|相机|电脑|衣服|包)/,
      /\b(borrow\w*|lend\w*|use) (\w+ )?(my|our) (\w+ )?(car|truck|clothes|dress|camera|laptop|tools?|bike|house|apartment|place|ladder|drill|mower|tent|suitcase|trailer|van|boat)\b|\blend (him|her|them|my \w+)? ?(my|our|the) (car|truck|clothes|dress|camera|laptop|tools?|bike|ladder|(late )?(\w+'s )?(watch|ring|necklace|jewelry)|drill|mower|tent|book|suitcase|stroller)\b/,
    ],
    how: [
      "先说好哪天还、弄坏了算谁的。",
      "First agree on when it comes back, and who pays if something happens.",
    ],
    means: [
      "借东西伤感情，多半不是为了东西，是为了没说清的那几句：还的时候油是满的还是空的。",
      "It's rarely the thing itself that people fall out over. It's what nobody said before, such as who fills the tank.",
    ],
    watch: [
      "是车的话，先看保险管不管别人开。上回的事还没说开，先说那一件。",
      "with a car, check whether your insurance covers other drivers. And if last time is still on your mind, talk about that first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“行，星期天晚上六点前还我，油加满。”",
        "“Sure. Back by six on Sunday, please, and with a full tank.”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这回不借，我自己要用。要不我送你过去？”",
        "“Not this time, I need it myself. Could I drop you off somewhere?”",
      ],
    },
  },
  {
    name: "old-machine",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(热水器|冰箱|洗衣机|空调|暖气|锅炉|电脑|旧?车|手机).{0,10}(还能|能)(用|撑|开|跑)(多久|到|过|几年)|(热水器|冰箱|洗衣机|空调|电视|电脑|手机|烤箱).{0,4}坏.{0,8}(修|换)|(热水器|冰箱|洗衣机|空调|电视|电脑|手机|烤箱).{0,12}年.{0,12}(还修|修吗|修不修|要不要(修|换))/,
      /\breplace\b.{0,10}\b(my|our|the)\b.{0,16}\b(fridge|refrigerator|washer|dryer|dishwasher|stove|oven|furnace|boiler|water heater|laptop|tv)\b|\b(fix|repair) (it|her|him|the \w+|my \w+) or (just |maybe )?(get|buy|replace|junk|scrap|sell|dump|trade|find|something|a new)\b|\bworth (fixing|repairing)\b|\b(water heater|furnace|boiler|fridge|refrigerator|washer|dryer|dishwasher|ac|air conditioner|roof|car|truck|laptop|phone|transmission)\b.{0,12}\b(last|make it|hold (up|out)|survive|die)\b/,
    ],
    how: [
      "看它几岁：过了十年，就先把换新的钱备着。",
      "Look at its age. After ten years, have the money for a new one ready.",
    ],
    means: [
      "它什么时候坏，抽到什么都说不准。漏水、有怪声、比以前慢，是快了；一样都没有，多半还能用一阵。",
      "Nothing drawn by chance knows when a machine gives up. Leaks, rust, odd noises or slower work mean soon. With none of those, it probably has some time left.",
    ],
    watch: [
      "闻到煤气味、烧焦味，马上关掉，别等修的人来。",
      "if it smells of gas or of burning, switch it off, leave the room and call for help at once.",
    ],
    yes: {
      when: "week",
      text: [
        "请人来看一次，再问一句：“换了你，是修还是换？”",
        "have it checked once, and ask, “If it were yours, would you repair it or replace it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "找到机身上的牌子，拍下型号和年份，问两家换新的价钱。",
        "find the label, take a picture of the model and the year, and get two prices for a new one.",
      ],
    },
  },
  {
    name: "old-job",
    matter: "work",
    side: "people",
    cues: [
      /(回|重回|返回)(原来的?|以前的?|老|前)(公司|单位|东家|岗位)|吃回头草.{0,6}(公司|工作)|前公司.{0,6}(要我|回去)/,
      /\b(my|the) (old|former|previous|last) (job|boss|company|position|employer)\b.{0,12}\b(back|again|rehire\w*|take me)\b|\b(go|going) back to my (old|former|previous|last) (job|company|employer)\b/,
    ],
    how: ["直接问从前的上司，一条短消息就够。", "Ask your old boss directly. A short message will do."],
    means: [
      "回头的人，公司不用从头教，所以这种事比你想的常见。要紧的是走的时候处得怎么样，现在有没有空位。",
      "Companies take people back more often than you'd think: there's nothing to teach them. What counts is how you left, and whether there's an opening.",
    ],
    watch: [
      "当初为什么走的，那件事现在还在不在？",
      "whatever made you leave may still be there. Ask somebody who stayed.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“最近常想起以前那份活。你们要是缺人，我很愿意聊聊。”",
        "“I've been thinking about my time with you. If you have an opening, I'd love to talk.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约一个还在那儿的同事喝咖啡，问问这阵子变了什么。",
        "have coffee with somebody who still works there, and find out what has changed.",
      ],
    },
  },
  {
    name: "go-to-funeral",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(追悼会|葬礼|告别式).{0,30}(该不该|要不要|能不能|还)去|(要不要|该不该|能不能|去不去).{0,4}(参加|去).{0,12}(葬礼|追悼会|告别式)|(葬礼|追悼会|告别式).{0,6}(要不要去|去不去|该不该去)/,
      /\b(should|do|can) (i|we) (\w+ )?(go|attend|show up|come)\b.{0,40}\b(funeral|memorial|wake|viewing|service)\b/,
    ],
    how: [
      "想去就去，坐后面，待一会儿也算数。",
      "If you want to go, go. Sit at the back, and stay for as long as you like.",
    ],
    means: [
      "家里人多半记得谁来过，不记得谁说了什么。怕自己去了让人为难，就先问一个离他们近的人。",
      "Families remember who came, and hardly anything that was said. If you're afraid of being in the way, ask somebody who's close to them.",
    ],
    watch: [
      "那天不谈旧账，也不谈你们之间的事。",
      "it's no day for old stories, or for what's between you and anybody there.",
    ],
    yes: {
      label: ["见了面可以说", "You could say"],
      text: [
        "“节哀。{他|这个人}对我很好，我一直记得。”",
        "“I'm so sorry. I was always glad to see {him|them}.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "写一张卡片，写一件你记得的小事，寄过去。不去也是一种送别。",
        "write a card with one small thing you remember, and send it. That's a goodbye, too.",
      ],
    },
  },
  {
    name: "apology",
    matter: "friends",
    side: "people",
    cues: [
      /^(?!.*(朋友|闺蜜|室友|同学|爸|妈|老公|老婆|男友|女友|对象)).*(道歉|赔不是|认错)|[他她](会不会|会|能不能|肯不肯|能)原谅我/,
      /^(?!.*\b(friend|bestie|roommate|flatmate|mom|mum|dad|parents|husband|wife|boyfriend|girlfriend)\b).*\b(apologi[sz]e|say (i'm |i am )?sorry)\b|^(?=.*\bi (said|did|called) (something|some things|a|him|her|them)\b.{0,12}\b(awful|mean|horrible|terrible|nasty|stupid|cruel|hurtful|bitch|idiot|names)\b)/,
    ],
    how: [
      "只为你做错的那一部分道歉，后面别跟“可是”。",
      "Apologize for your own part, and don't let a “but” follow.",
    ],
    means: [
      "道歉不等于全是你的错，也不等于对方都对。说完了，就轮到对方，急不来。",
      "It doesn't mean that everything was your fault, or that they were right. Once you've said it, it's their turn, and that may take a while.",
    ],
    watch: [
      "要是每次都是你低头，那就不是道歉的事了。",
      "if it's always you who says sorry, something else is wrong.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“那天我话说重了，对不起。”说到这儿就停。",
        "“I was harsh the other day, and I'm sorry.” Stop there.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先写下来：哪一句是你真想收回的。一句都没有，就先不说。",
        "write down which sentence you'd really take back. If there's none, say nothing yet.",
      ],
    },
  },
  {
    name: "tell-bad-news",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么|咋|如何)(跟|和|告诉|向|对)(家里|爸妈|父母|我?妈|我?爸|老公|老婆|家人).{0,4}(说|讲|开口|交代|坦白)(?!我(喜欢|不结|是))|(作弊|挂科|退学|处分|被抓|被开除|失业|被裁|罚款|没考上).{0,12}(怎么说|告诉|瞒|不敢说)/,
      /\bhow (do|can|should|am) i (going to )?(tell|break it to) (my )?(parents|mom|mum|dad|family|husband|wife)\b.{0,40}\b(fail\w*|cheat\w*|caught|expelled|dropp\w+|lost|suspended|fired|ticket|arrested|crash\w*|broke)\b/,
    ],
    how: [
      "今天就说，先说结果，再说你打算怎么补。",
      "Tell them today. Begin with what happened, and go on with how you'll put it right.",
    ],
    means: [
      "自己说出来，比他们从别人那儿听到好得多。头十分钟最难听，过了就在一起想办法了。",
      "It's far better coming from you than from somebody else. The first ten minutes are the worst. After that you're working on it together.",
    ],
    watch: [
      "别分三次说，一次说完。对方发火的时候，不用顶回去。怕挨打，就先找一个信得过的大人陪着。",
      "don't tell it in installments. If they get loud, you needn't answer back. If you're afraid of being hit, have a grown-up you trust come along.",
    ],
    yes: {
      when: "today",
      text: [
        "先跟好说话的那个说：“有件事我做错了，想先告诉你。”",
        "start with the one who's easier to talk to: “I did something wrong, and I wanted you to hear it from me.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "开不了口，就写成三句话递过去，人坐在旁边等。",
        "if you can't get it out, write it down in three sentences, hand it over, and stay in the room.",
      ],
    },
  },
  {
    name: "siblings-share",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(哥|弟|姐|妹|兄弟|姐妹|他们|老大|老二).{0,6}(一分钱?(都|也)?不(出|掏|给)|不(出钱|管|照顾|出力|掏钱|来看|来陪))|(爸|妈|老人|父母).{0,12}(谁(来)?(照顾|出钱|管)|轮流)|(住院|生病|照顾|陪床|陪护).{0,40}(凭什么|每次都是我|都是我|都推给我|不公平)|医药费.{0,8}(怎么分|谁出|平摊)|(爸|妈|老人|爷爷|奶奶).{0,2}(住院|生病|病了|手术|卧床).{0,16}(哥|弟|姐|妹).{0,8}(没来|不来|没看|不闻不问|没露面|就露|没打(过)?电话)/,
      /\bthe only one (who |that |taking |caring )?(takes? care|cares?|care|looks? after|helps?|for)\b.{0,16}\b(mom|mum|mother|dad|father|parents|grand\w+)\b|\b(brother|sister|siblings?|brothers|sisters)\b.{0,30}\b(won't|doesn't|don't|never|refuses? to|isn't|not) (help\w*|pay\w*(?! (it|me|us|them|him|her))|visit\w*|chip\w* in|do (anything|a thing)|lift a finger)\b|\bsplit (the )?(care|hospital|nursing)\b/,
    ],
    how: ["别问“你怎么不管”，直接分给他一件。", "Don't ask why they don't help. Give them one thing to do."],
    means: [
      "出力的总是同一个人，不全是别人心狠：没人说清，离得远的就当没事。分清了，还是不做，那就不是你的错。",
      "It's nearly always one who does it all. The others tell themselves that it's taken care of. Once it's been said clearly, it's on them and not on you.",
    ],
    watch: [
      "别当着病人的面吵。单子和转账记录都留着，花了多少，一笔一笔写在大家看得见的地方。",
      "don't fight about it at the bedside. Keep the receipts, and list what's been paid where everybody can see it.",
    ],
    yes: {
      when: "week",
      text: [
        "发一条给所有人：“这个月一共多少钱、几天要人。我出这些，你选哪一样：钱，还是周末？”",
        "write to all of them: “This is what it costs this month, and these are the days. I'm doing this much. Which do you take, money or weekends?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "请一个他听得进话的长辈，把大家叫到一起，只谈这个月。",
        "ask an older relative whom they respect to get everybody together, and talk about this month only.",
      ],
    },
  },
  {
    name: "after-birth-help",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /月嫂|月子中心|^(?!.*(儿媳|女婿|闺女|女儿|亲家)).*(伺候|照顾|坐)月子/,
      /\b(night nurse|doula|postpartum help|(help|stay|come) (out )?(after|when|once) the baby (is born|comes|arrives))\b/,
    ],
    how: [
      "你坐月子，你说了算。谁让你睡得着，就请谁。",
      "You're the one recovering, so it's up to you. Have whoever lets you sleep.",
    ],
    means: [
      "来帮忙的人是冲着孩子来的，可头一个月最要人照顾的是你。",
      "Helpers come for the baby. In the first month, you're the one who needs looking after.",
    ],
    watch: [
      "分工先说好：谁夜里起来，谁做饭，谁说了算。这几句让孩子爸去跟他妈说。",
      "settle beforehand who gets up at night, who cooks, and who decides. Whoever's mother it is does the talking.",
    ],
    yes: {
      when: "week",
      text: [
        "这样回：“月子里请了人，您来就只管抱孩子。满月以后，我们最需要您。”",
        "you can say, “We've hired somebody for the first weeks, so you can just enjoy the baby. We'll need you most after that.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把两边都写下来：花多少钱，夜里几个人起得来，你在谁面前敢躺着。看最后一样。",
        "write down both ways: the cost, who'd get up at night, and in front of whom you'd dare to lie down. Go by the last one.",
      ],
    },
  },
  {
    name: "left-pregnant",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /怀(孕|了).{0,14}(他|男友|男朋友|孩子(他)?爸).{0,6}(跑了|走了|不认|不要|消失|分手|不管)/,
      /\bpregnant\b.{0,30}\b(father|dad|he|boyfriend|husband)\b.{0,10}\b(left|gone|ran|doesn't want|won't|wants nothing|disappeared|dumped)\b/,
    ],
    how: ["今天先告诉一个会站在你这边的人。", "Today, tell one person who'll be on your side."],
    means: [
      "他走了，你不用今天就把一辈子想好。接下来怎么办，由你定，医生会把每条路都讲清楚。",
      "He's gone, and you don't have to plan your whole life today. What comes next is your decision, and a doctor will go through every choice with you.",
    ],
    watch: [
      "有些决定有期限，所以这星期就去看医生。孩子的爸爸该出的钱，走了也得出。",
      "some choices have a time limit, so see a doctor this week. And a father owes support, whether he stays or not.",
    ],
    yes: {
      when: "week",
      text: [
        "约一次产科，带那个人一起去，只问：“我有哪几条路，最晚哪天要决定？”",
        "make the appointment, take that person along, and ask, “What are my choices, and by when do I have to decide?”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "今晚别一个人待着，吃点热的。明天一早打电话约医生。",
        "don't be alone tonight, and eat something warm. Call the doctor in the morning.",
      ],
    },
  },
  {
    name: "pet-after",
    matter: "animals",
    side: "rest",
    howFirst: true,
    cues: [
      /(狗|猫|它|兔子?|毛孩子).{0,8}(死|走|没|去世)了?.{0,20}(再(养|买|领|来|接)|还(要|能|该)?养)/,
      /\b(another|new|second) (dog|cat|puppy|kitten|pet|rabbit)\b.{0,40}\b(died|dies|passed|after ours|put down|lost ours)\b|\b(dog|cat|puppy|kitten|pet|rabbit)\b.{0,16}\b(died|passed( away)?|put down|gone)\b.{0,50}\b(another|new) ?(one|dog|cat|puppy|kitten|pet)?\b/,
    ],
    how: [
      "等你想要的是一只新的，而不是原来那只，再去接。",
      "Wait until you want a new one, and not the old one back.",
    ],
    means: [
      "有人隔一个星期，有人隔三年，都不算对不起它。太早，新来的总要被拿去比。",
      "For some that's a week, for others three years, and neither is disloyal. Too early, and the new one is always being compared.",
    ],
    watch: [
      "别让人突然抱一只来当惊喜。家里有孩子的，也问问孩子。",
      "don't let anybody surprise you with one. And if there are children at home, ask them, too.",
    ],
    yes: {
      when: "week",
      text: [
        "去收容所帮半天忙，只抱抱，不带回家。回来的路上就知道了。",
        "help out at a shelter for an afternoon, and take nobody home. On the way back you'll know.",
      ],
    },
    no: {
      when: "week",
      text: [
        "它的东西先别扔，收进一个箱子。哪天你能笑着讲它的糗事，就差不多了。",
        "put its things into a box and keep them. When you can laugh about the silly stories, you're close.",
      ],
    },
  },
  {
    name: "birthday-alone",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /生日.{0,8}(跟谁|和谁|一个人|怎么过|没人|不知道)/,
      /\bbirthday\b.{0,30}\b(alone|by myself|nobody|no one|what (should|do) i do|who (with|to))\b|\b(nobody|no one) to (celebrate|spend) my birthday\b/,
    ],
    how: ["现在就约一个人，只约一顿饭。", "Ask one person now, just for a meal."],
    means: [
      "很多人不是不想来，是不知道你哪天生日。直说不丢人。",
      "Most people would be glad to come. They just don't know the date. It's fine to say so.",
    ],
    watch: [
      "别等人想起来。那天的头一件事，先安排一样你自己喜欢的。",
      "don't wait to be remembered. And plan one thing for the morning that you'd enjoy on your own.",
    ],
    yes: {
      when: "today",
      text: [
        "发一句：“我生日那天想吃顿好的，你来吗？”",
        "write, “I'd like a good dinner on my birthday. Will you come?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一个人过也行：挑一家一直想去的店，给自己买一块蛋糕，白天去。",
        "on your own is fine, too: pick a place you've always wanted to try, go in the daytime, and order the cake.",
      ],
    },
  },
  {
    name: "mind-grandchildren",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(带|看|照看|帮.{0,6}带)(外)?孙(子|女|儿)?(?!悟)|(去|到)(女儿|儿子)(那边|那儿|家).{0,4}带(孩子|娃)/,
      /\b(babysit\w*|look(ing)? after|watch(ing)?|take care of|mind(ing)?) (the |my |our )?(grand(kids|children|son|daughter|baby))\b/,
    ],
    how: [
      "先说好一星期带几天、带到哪天，再答应。",
      "First agree on how many days a week, and until when. Then say yes.",
    ],
    means: [
      "孙辈是福气，也是力气活。说好了天数，你才有日子留给自己，也不会憋出气来。",
      "Grandchildren are a joy, and hard work. With fixed days you keep some for yourself, and nobody ends up resentful.",
    ],
    watch: [
      "怎么喂、怎么管，听孩子爸妈的。自己的药、朋友和每星期出门的那件事，都别断。",
      "feeding and rules are up to the parents. And don't give up your own doctor, your friends, or your weekly outing.",
    ],
    yes: {
      when: "week",
      text: [
        "先试两个星期。试完坐下来，各说一样顺的、一样累的。",
        "try it for two weeks. Then sit down together, and each name one thing that went well and one that was too much.",
      ],
    },
    no: {
      when: "week",
      text: [
        "不想天天带，就说：“星期二、星期四归我，别的日子你们安排。”",
        "if every day is too much, say, “Tuesdays and Thursdays are mine. The other days are yours to arrange.”",
      ],
    },
  },
  {
    name: "ex-writes",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["ex-again"],
    cues: [
      /(前任|前男友|前女友|前夫|前妻|分手.{0,12}[他她]).{0,10}(发(了)?个?|加|又|突然|忽然|联系|找|点赞|打电话).{0,6}(在吗|我|好友|消息|微信|电话|赞)/,
      /\bmy ex\b.{0,16}\b(texted|messaged|called|wants to|reached out|liked|wrote|is (texting|calling)|keeps (texting|calling))\b/,
    ],
    how: [
      "今天不用回。先想好你要什么，再回一句。",
      "You needn't answer today. First know what you want, and then write one line.",
    ],
    means: [
      "一句“在吗”不花力气，说明不了什么。要紧的是当初分开的那件事，变了没有。",
      "A “hey” costs nothing and means little. What counts is whether the thing you broke up over has changed.",
    ],
    watch: [
      "半夜别回，喝了酒别回。以前打过你、吓过你的，就别回，告诉一个朋友。",
      "not at midnight, and not after a drink. If they ever hurt or scared you, don't answer at all, and tell a friend.",
    ],
    yes: {
      when: "today",
      text: [
        "想聊，就回：“在。有什么事吗？”看对方说不说得出来。",
        "if you'd like to talk, write, “Hi. What's on your mind?” Then see whether there's anything.",
      ],
    },
    no: {
      when: "today",
      text: [
        "不想聊，就不回，或者回：“都过去了，祝你好。”然后把提醒关掉。",
        "if you wouldn't, leave it, or write, “That's over for me. Take care.” Then mute the chat.",
      ],
    },
  },
  {
    name: "follow-partner",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(跟|陪|随)(着)?([他她]|男友|女友|男朋友|女朋友|老公|老婆|对象).{0,3}(去|回|到|搬).{1,8}(发展|工作|生活|定居|老家|上班|城市|过)|让我.{0,10}(辞|陪|跟)(?!客户|领导|老板|.{1,4}(喝|吃|玩|逛)).{0,10}(?<!不)(去|回|搬)(?!医院|看病)|让我(跟|陪)([他她]|着).{0,4}(去|过去|回|搬)/,
      /\b(wants|asked|asking|expects) me to (come|move|go|relocate)( along| there| out there| too)?( with (him|her|them))?\s*(?=[.,;?!]|$)|\b(follow|move (away )?with|go with) (him|her|my (boyfriend|girlfriend|husband|wife|partner)) to\b/,
    ],
    how: ["那边也有一样是给你自己的，就去。", "Go if there's something there for you, too."],
    means: [
      "只为一个人搬过去，吵一架就无处可去。有自己的工作、朋友或者一门想学的课，日子才站得稳。",
      "If you move for one person only, every quarrel leaves you with nowhere to go. A job of your own, a friend or a course makes it your city as well.",
    ],
    watch: [
      "钱怎么分、房子写谁的名字、要是不合适怎么回来，走之前说清。",
      "settle before you go who pays for what, whose name is on the lease, and how you'd get back if it doesn't work out.",
    ],
    yes: {
      when: "week",
      text: [
        "先去住两个星期，白天一个人过。晚上再问自己：没有对方，我愿意在这儿吗？",
        "go for two weeks, and spend the days on your own. Then ask yourself: would I like it here without them?",
      ],
    },
    no: {
      when: "week",
      text: [
        "先异地三个月，定好两次见面的日子，把那边的工作找起来。",
        "try three months apart, fix two visits, and start looking for work there.",
      ],
    },
  },
  {
    name: "back-home",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /搬回(爸妈|父母|家|老家|我妈|娘家)|回(爸妈|父母|娘)家(去)?(住|长住)|(女婿|儿子|女儿|儿媳|小叔|小舅子).{0,8}(白吃白住|啃老|赖在(我)?家)/,
      /\bmov(e|ing) back (in )?(with (my |our )?(parents|mom|mum|dad|family|folks)|home)\b/,
    ],
    how: [
      "可以，先说好住到哪一天、每月交多少。",
      "It can work. First agree on a month when you'll leave again, and on what you'll pay.",
    ],
    means: [
      "有个日子，省钱才有个头。没有日子，住着住着，你又变回了十六岁。",
      "With a date, you know what you're saving for. Without one, you're all back to when you were sixteen.",
    ],
    watch: [
      "进门的钟点、谁做饭、带人回来行不行，搬之前说清。",
      "before you move, settle who cooks, how late is late, and whether you may have guests.",
    ],
    yes: {
      when: "week",
      text: [
        "算一算：一年能省下多少，够不够你想要的那件事。写下来，贴在冰箱上。",
        "work out how much you'd save in a year, and what it's for. Put it on the fridge.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先找个人合租。一间便宜的屋子，省得少一点，清静得多。",
        "look for a roommate first. You'd save less, and sleep better.",
      ],
    },
  },
  {
    name: "hosting",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(来|在|到)我家.{0,6}(过年|过节|吃年夜饭|聚会|聚餐|吃饭)|(做|张罗|准备).{0,3}年夜饭/,
      /\b(host(ing)?|having everyone (over|here)|cook(ing)?) (for )?(christmas|thanksgiving|easter|new year\w*|the (holidays|family|in-laws|whole family)|the (christmas|holiday) dinner)\b/,
    ],
    how: ["菜砍掉一半，剩下的分给每个人带一样。", "Cut the menu in half, and have everybody bring one dish."],
    means: [
      "没有人是冲着第六道菜来的。你坐得下来，大家才吃得安心。",
      "Nobody comes for the sixth dish. People relax when you're sitting down.",
    ],
    watch: [
      "别一个人扛到当天才发火。几点散，也提前说。",
      "don't do it all alone and blow up on the day. And say beforehand when it ends.",
    ],
    yes: {
      when: "today",
      text: [
        "在群里发一句：“我做主菜。你们一家带一样，谁带什么，今晚报给我。”",
        "write to everybody: “I'm making the main dish. What are you bringing? Tell me tonight.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "实在不想办，就说：“今年在外面吃，我来订位子，各付各的。”",
        "if it's too much, say, “Let's eat out this year. I'll book the table, and we split the bill.”",
      ],
    },
  },
  {
    name: "things-back",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /借(了|走)?我(的)?.{1,12}(不还|没还|还不还|忘了还)|(东西|相机|衣服|书).{0,8}(要|拿)(不)?回来/,
      /\b(borrowed|has) my\b.{0,30}\b(never|hasn't|won't|didn't|still has\w*)\b/,
    ],
    how: [
      "说个日子去拿：“星期六我要用，下午去你那儿取。”",
      "Name a day: “I need it on Saturday. I'll come by in the afternoon and pick it up.”",
    ],
    means: [
      "多半是忘了。你越不开口，越像是送了。",
      "Most people simply forget. The longer you say nothing, the more it looks like a present.",
    ],
    watch: [
      "别拐弯抹角地提，人家听不出来。弄坏了，就问一句：“怎么赔，你看？”",
      "don't hint, because hints aren't heard. If it's broken, ask, “How shall we settle it?”",
    ],
    yes: {
      when: "today",
      text: ["今天就发那一句，后面别加“不急”。", "send that line now, and don't add “no rush.”"],
    },
    no: {
      when: "week",
      text: [
        "约着见面的时候顺路拿，提前一天提醒一声。",
        "pick it up when you're meeting anyway, and remind them the day before.",
      ],
    },
  },
  {
    name: "when-to-retire",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(该不该|要不要|可以|适合|能不能|是不是该|提前|什么时候).{0,4}退休(?!(后|以后|了).{0,10}(去|做|学|带))/,
      /\b(time (for me )?to|should i|ready to|can i|when (do|should|can) i) (finally )?retire\b|\b(early retirement|retire early)\b(.{0,30}\b(take it|accept|do it))?|\bi should retire\b|\bretire at \d/,
    ],
    how: [
      "钱够花，又知道星期二早上做什么，就可以退。",
      "When the money lasts and you know what you'd do on a Tuesday morning, you can.",
    ],
    means: [
      "钱算得清，难的是日子：没人等你上班了，谁在等你？",
      "The money can be worked out. The days are harder: once nobody expects you at work, who does?",
    ],
    watch: [
      "先问清楚早退、晚退每月差多少，医保怎么接。交了表，多半改不了。",
      "ask first how much more you'd get each month if you waited, and what happens to your health insurance. Most of it can't be changed later.",
    ],
    yes: {
      when: "week",
      text: [
        "请两个星期的假，照退休那样过：不出远门，不赶着做事。看第十天你在干什么。",
        "take two weeks off and live them as if you had retired: no trip, no projects. See what you're doing on day ten.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问公司能不能先一星期做三天。很多人这样退得最舒服。",
        "ask whether you could work three days a week first. Many find that the gentlest way out.",
      ],
    },
  },
  {
    name: "partner-quits",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|丈夫|妻子).{0,6}(想|要|非要|打算|说要).{0,6}(辞(职|了|掉)|裸辞|创业|考公|考研|转行|不干)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|fiance)\b.{0,12}\b(wants|is going|plans|is about) to (quit|leave (his|her|their) job|start (a|his|her|their) (own )?(business|company)|go back to school)\b/,
    ],
    how: [
      "先一起算：只靠一个人的钱，能过几个月？",
      "First do the math together: how many months could you live on one income?",
    ],
    means: [
      "想走的人看见的是出路，留下的人看见的是账单。两样都是真的，放在一张纸上，就不用吵了。",
      "One of you sees the way out, and the other sees the bills. Both are real. On one sheet of paper, there's less to fight about.",
    ],
    watch: [
      "别一口说不，也别嘴上说行、心里记账。家里有孩子或者快要有，先把医保和产假那几个月排稳。",
      "don't say no at once, and don't say yes and keep score. With a baby on the way, settle the insurance and those first months before anything else.",
    ],
    yes: {
      when: "week",
      text: [
        "定个期限和底线：“试到六月。存款少到这个数，就先找份工作。”写下来，两个人都签。",
        "agree on a date and a limit: “We try it until June. If our savings drop to this, you take a job.” Write it down.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先别辞，晚上和周末试三个月。两个人都看得见结果，再定。",
        "try it in the evenings and on weekends for three months first. Decide when you've both seen how it goes.",
      ],
    },
  },
  {
    name: "sell-home",
    matter: "home",
    side: "doing",

    cues: [
      /^(?!.*(让|叫|劝)我).*(房子|房|店面|公寓).{0,10}(卖得?(掉|出|了)|能卖|好卖|卖不(掉|出))/,
      /\bsell (my|our|the) (house|home|apartment|condo|place) (by|this|before|in (spring|summer|fall|winter|time)|fast|quickly|soon)\b|\b(house|home|apartment|condo|place)\b.{0,12}\b(sell|sold|selling)\b(?!.{0,20}\b(and move|or rent)\b)/,
    ],
    how: [
      "照附近刚卖掉的三套来定价，别照自己花了多少来定。",
      "Price it by the last three that sold nearby, and not by what you put into it.",
    ],
    means: [
      "头两个星期看的人最多。过了一个月没人出价，多半是价钱，不是运气。",
      "Most people come in the first two weeks. If there's no offer after a month, it's mostly the price, and not bad luck.",
    ],
    watch: [
      "别先买下一套再等这套卖掉，两头都要供，最熬人。",
      "don't buy the next one before this one is sold. Paying for two is what wears people out.",
    ],
    yes: {
      when: "week",
      text: [
        "请一个没来过的朋友走一遍，只问：“第一眼不喜欢哪儿？”就收拾那一处。",
        "have a friend who's never been there walk through, and ask, “What did you dislike at first sight?” Fix that one thing.",
      ],
    },
    no: {
      when: "week",
      text: [
        "换一组照片：白天拍，窗帘拉开，台面收空。先不降价，看一个星期。",
        "take new pictures: in daylight, curtains open, counters empty. Leave the price as it is for a week, and see.",
      ],
    },
  },
  {
    name: "child-quits",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃|闺女).{0,8}退(出)?.{0,4}(球队|校队|兴趣班|舞蹈队|合唱团|乐队|田径队)|(孩子|儿子|女儿|娃|闺女).{0,10}(不想|不肯|不愿意?|放弃|要停)(?!.{0,2}(上学|学校)).{0,3}(学|练|弹|跳|画|上).{0,8}(琴|舞|画|课|班|棋|球|了)/,
      /\b(son|daughter|kid|child|he|she)\b.{0,12}\b(wants to|wanna|refuses to) (quit|stop|drop|give up|practice) (the )?(piano|violin|guitar|ballet|dance|dancing|soccer|swimming|chess|karate|gymnastics|lessons|practic\w*|baseball|football|basketball|(school )?band|choir|orchestra|scouts)\b/,
    ],
    how: ["把这一期上完，再让孩子自己定。", "Finish the term, and then let your child decide."],
    means: [
      "想停，有时是老师，有时是太难了一阵子，有时是真的够了。问一句“哪一部分最烦”，就听出来了。",
      "Sometimes it's the teacher, sometimes a hard patch, and sometimes it's really enough. Ask, “Which part do you hate most?” and you'll know.",
    ],
    watch: [
      "别算学了几年、花了多少钱。那笔账是大人的。",
      "leave out the years and the money. That's a grown-up's sum.",
    ],
    yes: {
      when: "week",
      text: [
        "跟老师说一声，这个月只练孩子自己挑的。看看还想不想停。",
        "ask the teacher for a month of nothing but what your child picks. See whether it's still no.",
      ],
    },
    no: {
      when: "week",
      text: [
        "说好停半年，琴和鞋都留着。想回来，随时能回来。",
        "agree on a break of six months, and keep whatever it takes. The way back stays open.",
      ],
    },
  },
  {
    name: "broke-theirs",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /把.{1,8}的.{1,8}(弄坏|打碎|打破|摔坏|摔碎|弄丢|洗坏|摔了|打了|弄脏)了?/,
      /\bi (broke|lost|ruined|cracked|spilled on|scratched) (his|her|their|my \w+'?s)\b/,
    ],
    how: ["今天就说，顺口说清你来赔。", "Say so today, and offer to replace it."],
    means: [
      "东西坏了，多半过两天就忘了。瞒着，被发现了，记的就是你瞒着。",
      "A broken thing is forgotten in a week. Finding out that somebody hid it isn't.",
    ],
    watch: [
      "别先买个差不多的偷偷换上。那件也许是谁送的。",
      "don't quietly put a similar one in its place. It may have been a present.",
    ],
    yes: {
      when: "today",
      text: [
        "就说：“我把它弄坏了，对不起。我买个新的，还是你自己挑？”",
        "say, “I broke it, and I'm sorry. Shall I get a new one, or would you rather pick it yourself?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "见不到人，就先发一条，附上照片。别等人家自己看见。",
        "if you won't see them today, send a message with a picture, before they find it.",
      ],
    },
  },
  {
    name: "retired-partner",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老伴|丈夫|老头子?|老婆|爱人).{0,4}退休(了|后|以后|在家).{1,24}/,
      /\b(husband|wife|partner)\b.{0,12}\bretired\b.{4,}/,
    ],
    how: [
      "一人分一块地方、一段钟点，谁也不进谁的。",
      "Give each of you a room and some hours that are only yours.",
    ],
    means: [
      "忙了一辈子的人，忽然没了事管，就来管家里。不是冲着你来的，可你也受不了。",
      "Somebody who ran things for forty years has nothing left to run, so it's your kitchen now. It isn't meant against you, and it still drives you up the wall.",
    ],
    watch: [
      "别一样样顶回去，先把最要紧的一样说定。要是连你出门、花钱、见朋友都要管，就告诉一个信得过的人。",
      "don't fight over everything. Settle the one thing that matters most. If it goes as far as your money, your friends or your going out, tell somebody you trust.",
    ],
    yes: {
      when: "week",
      text: [
        "交一件整的过去，从头到尾归人家管：买菜、阳台，或者接外孙。你不插手。",
        "hand over one whole thing for good, such as the groceries or the garden, and stay out of it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "自己先出门：每星期两个上午，有课，有朋友，雷打不动。",
        "get out yourself: two mornings a week, with a class or a friend, whatever happens.",
      ],
    },
  },
  {
    name: "learn-something",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /(要不要|该不该|想不想|适不适合|能不能)(去)?学(个|点|一下|习)?(外语|英语|日语|法语|韩语|琴|钢琴|吉他|画|跳舞|唱歌|游泳|书法|瑜伽|做饭|烘焙|编程|剪辑)|^(?!.*开车)(?=.*(没天赋|没有天赋|笑话|笑我|手笨|学不会|怕丢人|不好意思|五音不全)).*想(去)?(学|跳|练|唱)/,
      /\bshould i (learn|take up|study) (?!to drive|abroad|law|medicine)\w+|\bwant to (learn|start|try|take up)\b.{1,30}\b(no talent|not talented|too (shy|clumsy|scared)|afraid|laugh\w*|embarrass\w*)\b/,
    ],
    how: [
      "先学一个月，每天二十分钟，学得好不好都不算。",
      "Try it for a month, twenty minutes a day, and don't judge it before that.",
    ],
    means: [
      "天赋是学了一年以后，别人替你说的。刚开始，谁都难看。",
      "Talent is what other people call it after a year. At the beginning, everybody's bad.",
    ],
    watch: [
      "先别买贵的，借一件，或者去试一节课。",
      "don't buy anything expensive yet. Borrow it, or take one trial lesson.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一样最简单的，一支曲子、八个拍子都行，学会了给一个人看。",
        "pick the simplest thing there is, one song or eight steps. When you've got it, show one person.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个也刚开始的人一起去。两个人都不会，就只剩好笑了。",
        "find somebody else who's just starting. When neither of you can do it, it's only funny.",
      ],
    },
  },
  {
    name: "repeat-a-year",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /留级|(再|重)读一年|蹲班/,
      /\brepeat (a|the|this|first|second|third|fourth|fifth|kindergarten)( \w+)?\b|\bh(e|o)ld (him|her|my (son|daughter|kid)) back\b|\bheld back\b/,
    ],
    how: [
      "问学校一句：“第二遍，有哪一样会不一样？”",
      "Ask the school, “What would be different the second time?”",
    ],
    means: [
      "同样的课原样再上一遍，帮不了多少。换了老师、有人单独补，才值得这一年。",
      "The same lessons once more don't help much. A different teacher or extra help can make it worth the year.",
    ],
    watch: [
      "先查视力、听力，也问问是不是读写上有困难，这些常常是原因。别当着孩子的面说“跟不上”。",
      "have eyes and ears checked, and ask about reading difficulties. That's often the cause. And don't say “behind” when your child can hear it.",
    ],
    yes: {
      when: "week",
      text: [
        "约老师，带上作业本，一起列三样：哪些会，哪些不会，这学期谁来帮。",
        "meet the teacher with the schoolbooks on the table. List what your child can do, what not yet, and who'll help this term.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先要三个月的补课，说好哪天再一起看。",
        "ask for three months of extra help first, and set a day to look at it again.",
      ],
    },
  },
  {
    name: "off-to-the-city",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(去|到|留)(上海|北京|深圳|广州|杭州|大城市|外地|外面)(闯|打拼|试试|发展|混)|闯一?闯/,
      /\b(regret|scared of|afraid of|thinking (about|of)) moving to\b/,
    ],
    how: [
      "给自己一年，带上够过三个月的钱，去。",
      "Give it a year, take enough money for three months, and go.",
    ],
    means: [
      "去过的人很少后悔去过，多半后悔的是没给自己定个日子，混着混着就三年。",
      "Few people regret having gone. What they regret is never setting a date to look at how it was going.",
    ],
    watch: [
      "现在这边别闹僵，走之前说一句：“以后有合适的，我还想跟您做。”",
      "leave on good terms, and say before you go, “I'd be glad to work with you again.”",
    ],
    yes: {
      when: "week",
      text: [
        "先投五份那边的工作，拿到一个面试再买票。",
        "apply for five jobs there, and book your ticket when you have an interview.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先请一个星期的假去住，早晚高峰都挤一回，再算一个月要花多少。",
        "spend a week there first. Ride to work at rush hour, and add up what a month would cost.",
      ],
    },
  },
  {
    name: "child-unmarried",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(儿子|女儿|孩子|闺女).{0,14}(不(肯|想|愿意?)?(结婚|谈恋爱|找对象|相亲)|没(有)?(结婚|对象|男朋友|女朋友)|还单身|剩(男|女)|嫁不出去)|催(女儿|儿子|孩子|闺女|[他她])(结婚|找对象|相亲)/,
      /\bmy (son|daughter|kid)\b.{0,40}\b(still single|isn't married|not married|won't (get )?marr(y|ied)|doesn't want to (get )?marr(y|ied)|never (get )?marr(y|ied))\b/,
    ],
    how: ["别催。问问现在过得开不开心。", "Don't push. Ask how happy they are as things are."],
    means: [
      "催得越紧，回家越少，好多家都是这样。婚是孩子自己结，{牌}不替谁定日子。",
      "The more you ask, the less they call. It's like that in many families. It's their life to share or not, and no {card} sets a date for it.",
    ],
    watch: [
      "别背着孩子去约人相亲，也别拿自己的身体说事。",
      "don't set up dates behind their back, and leave your own health out of it.",
    ],
    yes: {
      when: "week",
      text: [
        "一起吃顿饭，这件事一个字都不提。最后说一句：“你怎么过，我都站你这边。”",
        "have a meal together and don't mention it once. At the end, say, “However you live, I'm on your side.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把替孩子操的心分一半给自己：约一个老朋友出去走走。",
        "spend half of that worry on yourself: ask an old friend out for a walk.",
      ],
    },
  },
  {
    name: "time-off",
    matter: "work",
    side: "rest",
    howFirst: true,
    cues: [
      /间隔年|gap ?year|(辞职|裸辞|停薪留职|离职|不上班).{0,8}(旅行|旅游|旅居|去玩|环游|流浪|休息|歇|躺平|一年|半年)|(旅居|环游世界)/,
      /\b(gap year|sabbatical|backpack(ing)?|time off work|year off|months off|travel the world|around the world)\b/,
    ],
    how: [
      "先存够两笔钱：出去花的，和回来以后三个月的。够了就去。",
      "Go once you've saved twice: for the time away, and for three months after it.",
    ],
    means: [
      "很少有人后悔歇过。后悔的多半是走得太急，回来的第一个月就慌了。",
      "Few people regret the time itself. What they regret is having nothing left in the first month back.",
    ],
    watch: [
      "医保、房租和家里人，这三样走之前要有着落。",
      "settle three things before you go: your health insurance, your rent, and whoever counts on you.",
    ],
    yes: {
      when: "week",
      text: [
        "先问公司一句：“能不能停薪留职？”有的公司真的会答应。",
        "ask at work, “Could I take unpaid leave?” Some bosses say yes.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先请两个星期的假，照你想的那样过。过完还想更久，再算钱。",
        "take two weeks first, and live them just as you imagine it. If you want more, do the math.",
      ],
    },
  },
  {
    name: "admission",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(能|会).{0,4}(不(能|会))?(被)?.{0,6}录取|(申请|报).{0,8}(学校|大学|名校).{0,8}(能|会|有)|梦校/,
      /\b(get|getting|accepted|be accepted) (in)?to (my |the |an? )?(dream |first[- ]choice |top |good |ivy |med |law )?(school|college|university|ivy|harvard|stanford|mit|yale)\b|(?<!\bgot (in)?to my )\b(dream|reach) school\b/,
    ],
    how: [
      "谁也说不准。报上它，再报一所你稳进、也愿意去的。",
      "Nobody can tell. Apply, and to one you're sure of and would like, too.",
    ],
    means: [
      "录不录取，看的是分数、材料和那一年有多少人报。{牌}没看过你的材料。",
      "It depends on your grades, your application, and how many others want in this year. No {card} has read any of that.",
    ],
    watch: [
      "没进去，也不说明你不够好：每年都有很多合适的人，名额就那么多。",
      "a no doesn't mean you weren't good enough. There are more good people than places, every year.",
    ],
    yes: {
      when: "week",
      text: [
        "把材料给一个老师看，只问：“哪一处最弱？”就改那一处。",
        "show your application to a teacher and ask, “What's the weakest part?” Then work on that one.",
      ],
    },
    no: {
      when: "week",
      text: [
        "材料已经交了，就去看看第二想去的那所，找出三样你会喜欢的。",
        "if it's all sent off, look at your second choice, and find three things you'd like about it.",
      ],
    },
  },
  {
    name: "late-start",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(\d\d|[二三四五六七八]十.?)岁?了?.{0,6}(去|想|还).{0,16}(太晚|晚不晚|来得及|笑我|还能(学|考|读))|(零基础|没学过|转行|转码).{0,10}(来得及|晚)|(学|练|开始|考).{0,10}(晚不晚|晚了吗|太晚|来得及吗|还来得及)|[三四五六七八]十?\d?岁.{0,4}(还能)?学.{1,8}(吗|晚)/,
      /\blearn(ing)? \w+\b.{0,24}\b(at my age|at (4|5|6|7|8)\d)\b|\btoo (late|old) (for me )?to (learn|start|take up|play|try)\b|\btoo (late|old) (for (a|an|the)\b|(for me )?to (become|be a|go back|change|switch|get into))/,
    ],
    how: ["不晚，今天就能开始。", "No. You can start today."],
    means: [
      "大人学得没有孩子快，可是知道自己为什么学。每天二十分钟，一年以后就能拿出手给朋友看。",
      "Grown-ups learn more slowly than children, and they know what they want it for. With twenty minutes a day, you'll have something to show your friends in a year.",
    ],
    watch: [
      "头一个月别跟人比，也别先买贵的。",
      "in the first month, don't compare yourself with anybody, and don't buy anything expensive.",
    ],
    yes: {
      when: "week",
      text: ["借一套，或者约一节试听课，先碰一次。", "borrow what you need, or book one trial lesson."],
    },
    no: {
      when: "week",
      text: ["借一套，或者约一节试听课，先碰一次。", "borrow what you need, or book one trial lesson."],
    },
  },
  {
    name: "report-theft",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /偷.{0,24}(告诉|跟|报告)(经理|店长|老板|领导)|(举报|告发|揭发).{0,6}(同事|老板|领导|公司)|同事.{0,6}(偷(?!偷|(吃|喝|用|拿|穿)了?我)|拿公司|吃回扣|报假账)/,
      /\b(report|turn in|tell on)\b.{0,24}\b(coworker|colleague|boss|manager|company)\b|\b(coworker|colleague|boss|manager)\b.{0,12}\b(steal\w*|stole)\b/,
    ],
    how: [
      "只报你亲眼看见的，写下来，交给管这件事的人。",
      "Report what you saw yourself, in writing, to whoever is in charge of such things.",
    ],
    means: [
      "写日期、地点、看见了什么，不写你猜的。查是别人的事。知道了一直不说，到后来可能会问到你头上。",
      "Put down the date, the place and what you saw, and leave out what you think. Finding out is somebody else's job. If you say nothing for months, you may be asked why.",
    ],
    watch: [
      "别自己去查、去拍、去翻人家东西，也别先跟同事讲。",
      "don't investigate, don't go through anybody's things, and don't tell the others first.",
    ],
    yes: {
      when: "today",
      text: [
        "写成五行，自己留一份，再看看公司有没有能匿名说的地方。",
        "write it down in five lines and keep a copy. Then see whether your company has a way to report it without your name.",
      ],
    },
    no: {
      when: "today",
      text: [
        "写成五行，先自己收好。怕丢工作，就先问一问律师或者工会。",
        "write it down in five lines and keep it. If you're afraid for your job, ask a lawyer or a union first.",
      ],
    },
  },
  {
    name: "partner-jobless",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|男朋友|女朋友|对象|丈夫|妻子).{0,6}(失业|被裁|丢了工作|没工作|下岗)/,
      /\b(husband|wife|boyfriend|girlfriend|partner|fiance)\b.{0,12}\b(lost (his|her|their) job|laid off|got fired|unemployed|out of work)\b/,
    ],
    how: [
      "这个星期只做两件：去领失业金，一起算能撑几个月。",
      "Two things this week: apply for unemployment, and work out together how many months you can manage.",
    ],
    means: [
      "知道数目，就没有夜里想的那么吓人。丢了工作的人，最怕的往往不是钱，是在你眼里变小了。",
      "The real number is rarely as bad as the one you imagine at night. And people who lose their job are often less afraid about money than about what you think of them.",
    ],
    watch: [
      "别天天问“投了几份”。一星期问一次，约好是哪天。",
      "don't ask about applications every day. Once a week is enough, on a day you've agreed on.",
    ],
    yes: {
      when: "tonight",
      text: [
        "说一句：“这是公司的事，不是你不行。”然后一起吃饭，今晚不谈钱。",
        "say, “That was the company, and not you.” Then have dinner, and leave money for tomorrow.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "说一句：“这是公司的事，不是你不行。”然后一起吃饭，今晚不谈钱。",
        "say, “That was the company, and not you.” Then have dinner, and leave money for tomorrow.",
      ],
    },
  },
  {
    name: "pet-gone",
    matter: "animals",
    side: "rest",
    howFirst: true,
    isForAll: true,
    cues: [
      /(猫|狗|仓鼠|兔子?|鹦鹉|乌龟|龟|金鱼|小鸟|宠物|毛孩子)[^,。?]{0,12}(死了|走了|没了|去世).{0,30}(再(买|养|给你买).{0,4}(就|不就)|不就是|至于(吗|么|嘛)|矫情|大惊小怪|而已)/,
      /\bmy (\w+ )?(dog|cat|puppy|kitten|hamster|rabbit|bird|parrot|fish|turtle|guinea pig)\b.{0,16}\b(died|is dead|passed( away)?|was put down)\b.*\b(just a \w+|only a \w+|get over it|silly|buy (me )?another)\b/,
    ],
    how: [
      "想哭就哭。它是家里的一口子，换一只也不是它。",
      "Cry if you feel like it. That was family, and another one wouldn't be the same.",
    ],
    means: [
      "劝你“再买一只”的人，多半是想让你快点好，不知道你丢的是哪一个。",
      "Whoever tells you to get another mostly wants you to feel better. They don't know whom you've lost.",
    ],
    watch: [
      "别怪自己没早看出来。小动物病了会藏着，医生也常常看不出。",
      "don't blame yourself for not having seen it. Animals hide it when they're ill, even from vets.",
    ],
    yes: {
      when: "today",
      text: [
        "写下它干过的三件傻事，或者画一张它，放在它常待的地方。",
        "write down three silly things it did, or draw it, and put that where it used to sit.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我知道你想让我高兴。我现在只想它，过些时候再说别的。”",
        "“I know that you want to cheer me up. I just miss it right now.”",
      ],
    },
  },
  {
    name: "pet-love",
    matter: "animals",
    side: "rest",
    howFirst: true,
    cues: [
      /(猫|狗|兔子|鹦鹉|仓鼠|主子).{0,4}(爱不爱|喜不喜欢|爱|喜欢|认|讨厌|嫌弃)我/,
      /\b(cat|dog|rabbit|bird|hamster|parrot|puppy|kitten)\b (\w+ )?(love|like|hate|miss|recognize)s? me\b/,
    ],
    how: ["看它睡在哪儿，就知道了。", "Look at where it sleeps."],
    means: [
      "肯在你旁边睡着，肯把背对着你，对动物来说就是最大的信任。慢慢眨眼、叼来破玩具，也都算。",
      "Falling asleep next to you, or turning its back to you, is the greatest trust an animal has to give. A slow blink counts, and so does a chewed toy.",
    ],
    watch: [
      "忽然躲着你、不吃，或者一碰就叫，多半是哪里疼，去看兽医。",
      "if it suddenly hides, won't eat or can't bear to be touched, it's probably in pain. See a vet.",
    ],
    yes: {
      when: "tonight",
      text: [
        "坐到地上，什么都别做，看它几分钟以后过来。",
        "sit on the floor, do nothing, and see how long it takes to come over.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "坐到地上，什么都别做，看它几分钟以后过来。",
        "sit on the floor, do nothing, and see how long it takes to come over.",
      ],
    },
  },
  {
    name: "pregnant-at-work",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(告诉|跟|和|对).{0,8}(老板|领导|公司|主管|上司|同事|人事).{0,8}(怀孕|有了|怀上)|(怀孕|怀上|有喜|有了身孕).{0,20}(告诉|跟.{0,4}说).{0,6}(老板|领导|公司|主管|上司|人事)/,
      /\btell\w* (my |the )?(boss|manager|supervisor|work|job|hr|coworkers?|team)\b.{0,24}\b(pregnant|expecting|having a baby)\b/,
    ],
    how: [
      "考评和加薪先定下来，再说也不迟，别等到看得出来。",
      "Let the review or the raise be settled first, and tell them before it shows.",
    ],
    means: [
      "法律护着怀孕的人，别人的印象却未必公道。先定下的，就不容易再变。",
      "The law protects you. People's impressions aren't always as fair, and what's settled is harder to change.",
    ],
    watch: [
      "要搬重物、碰药水、上夜班的，今天就说，身体要紧。",
      "if you lift heavy things, handle chemicals or work nights, tell them today. Your health comes first.",
    ],
    yes: {
      when: "week",
      text: [
        "查清产假怎么算，再自己去说，别让别人先传过去。带上三样：哪天生，休多久，活交给谁。",
        "look up what leave you're owed. Then say it yourself, with three things ready: the due date, how long you'll be away, and who could take over.",
      ],
    },
    no: {
      when: "week",
      text: [
        "查清产假怎么算，再自己去说，别让别人先传过去。带上三样：哪天生，休多久，活交给谁。",
        "look up what leave you're owed. Then say it yourself, with three things ready: the due date, how long you'll be away, and who could take over.",
      ],
    },
  },
  {
    name: "tell-pregnant",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(告诉|跟|和|对).{0,8}(爸|妈|家里|男友|男朋友|老公|婆婆|朋友|他).{0,6}(怀孕|有了|怀上)/,
      /\btell(ing)? (my|our|the) (parents|mom|mum|dad|mother|father|family|boyfriend|husband|in-laws|friends)\b.{0,24}\b(pregnant|expecting|having a baby)\b/,
    ],
    how: ["先告诉那个会站在你这边的人。", "Begin with the one who'll be on your side."],
    means: [
      "一句就够：“我怀孕了，想先让你知道。”后面的不用一次说完，你也还不用什么都想好。",
      "One sentence will do: “I'm pregnant, and I wanted you to know.” You needn't have a plan yet, and you needn't answer every question that day.",
    ],
    watch: [
      "怕有人发火、逼你，就先告诉医生，或者带一个信得过的大人一起去说。",
      "if you're afraid of anger or pressure, tell a doctor first, or take a grown-up you trust along.",
    ],
    yes: {
      when: "week",
      text: ["挑一顿没有客人的饭，吃完再说。", "pick a meal without guests, and say it afterward."],
    },
    no: {
      when: "week",
      text: [
        "先去看医生，知道几周了，再说也不迟。",
        "see a doctor first. Once you know how far along you are, it's easier to say.",
      ],
    },
  },
  {
    name: "leak",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /漏水|渗水|水管爆|天花板.{0,4}(滴|湿)/,
      /\b(leak(s|ing|y)?|burst pipe|water damage|dripping)\b.{0,30}\b(ceiling|upstairs|roof|pipe|sink|wall|neighbou?r|landlord|pay\w*|fix\w*)\b|\b(ceiling|roof|pipe|sink|wall|toilet|faucet)\b.{0,12}\b(leak(s|ing|y)?|dripping)\b/,
    ],
    how: [
      "先关水，再拍照，然后找物业或者房东。",
      "Turn off the water, take pictures, and call the landlord or the building's office.",
    ],
    means: [
      "多半是谁家的管子漏，谁家赔；公用的管子归物业。有没有保险，也翻出来看看。照片和修理的单子，就是以后要钱的凭据。",
      "Mostly whoever owns the pipe pays, and for shared pipes it's the building. Look at your insurance as well. Pictures and the repair bill are what you'll need to get your money.",
    ],
    watch: [
      "水离插座、电灯近，先拉电闸，别伸手去碰。",
      "if there's water near a socket or a lamp, switch off the power first, and touch nothing.",
    ],
    yes: {
      when: "today",
      text: [
        "把照片发给楼上和物业，写一句：“今天几点开始漏的，请今天来看。”",
        "send the pictures to everybody concerned, with one line: “It began at this time. Please have it looked at today.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "把照片发给楼上和物业，写一句：“今天几点开始漏的，请今天来看。”",
        "send the pictures to everybody concerned, with one line: “It began at this time. Please have it looked at today.”",
      ],
    },
  },
  {
    name: "what-to-wear",
    matter: "friends",
    side: "doing",
    howFirst: true,
    cues: [
      /(葬礼|追悼会|婚礼|面试|相亲|约会|见家长).{0,6}(该|应该)?(穿什么|怎么穿)|(穿什么|怎么穿).{0,6}(葬礼|婚礼|面试|相亲|约会)/,
      /\bwhat (do|should|can|to) (i |we )?wear\b|\bwear\b.{0,24}\bto (an?|the|my) (\w+ )?(interview|wedding|funeral|date)\b|\bwear white to\b/,
    ],
    how: [
      "葬礼穿深色，素净就好；婚礼别穿白的；面试比他们平常穿的整齐一点。",
      "Dark and plain for a funeral, anything but white for a wedding, and for an interview a little neater than they dress every day.",
    ],
    means: [
      "拿不准，就问一个也要去的人，或者看看上次的照片。穿过、坐得下、走得动的，比新买的好。",
      "If you aren't sure, ask somebody else who's going. Something you've worn before, and can sit and walk in, beats something new.",
    ],
    watch: ["新鞋先在家穿一个晚上。", "wear new shoes at home for an evening first."],
    yes: {
      when: "tonight",
      text: [
        "把整套挂出来，扣子、线头、鞋都看一遍。",
        "hang up the whole outfit, and check the buttons and the shoes.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "把整套挂出来，扣子、线头、鞋都看一遍。",
        "hang up the whole outfit, and check the buttons and the shoes.",
      ],
    },
  },
];
