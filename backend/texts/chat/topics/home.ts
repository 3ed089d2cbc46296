import type { Topic } from "./topic";

/** Children, parents, pets and who does the dishes. */
export const homeTopics: readonly Topic[] = [
  {
    name: ["吼了孩子", "losing your temper with the kids"],
    words:
      /我?(又|刚|今天|早上|昨天|昨晚)?.{0,4}(吼|骂|凶|打)了(孩子|儿子|女儿|娃)|(对|冲|朝)(孩子|儿子|女儿|娃).{0,4}(吼|发火|发脾气|凶)|\bi (\w+ )?(snapped|yell(ed)?|scream(ed)?|shout(ed)?) at (my|the) (\w+ )?(kids?|sons?|daughters?|child\w*|boys?|girls?|toddler)\b/,
    side: "people",
    takes: {
      zen: [
        "雷打过了，院子还在。现在轮到雨后。",
        "The thunder's over, and the yard is still there. Now comes the quiet part.",
      ],
      warm: [
        "吼完最难受的，往往是吼的那个人。还能补，孩子比我们以为的肯原谅。",
        "It's usually the one who yelled who feels worst. You can mend this. Children forgive faster than we do.",
      ],
      savage: [
        "世上没吼过娃的家长，都还没有娃。",
        "The only parents who've never yelled are the ones without children.",
      ],
    },
    steps: [
      [
        "蹲下来，看着眼睛说：“刚才我声音太大了，不是你的错。”别接“但是”。",
        'Get down to eye level and say, "I was too loud. That wasn\'t your fault." Leave out the "but."',
      ],
      [
        "一起定个暗号，谁快炸了就说，说了两个人都停一分钟。孩子很爱监督大人。",
        "Agree on a silly code word. Whoever says it, both of you stop for a minute. Children love policing adults.",
      ],
      [
        "想想今天那一刻你是饿了，困了，还是赶时间。下回先管那一样。",
        "Were you hungry, tired or late when it happened? Next time, deal with that one first.",
      ],
    ],
    asks: [["那会儿是为了什么事？", "What set it off?"]],
  },
  {
    name: ["孩子的作业", "the homework"],
    words:
      /(孩子|儿子|女儿|娃).{0,12}(作业|功课|不(肯|爱|想|愿意?)(学|读书|看书))|(辅导|陪着?写|盯着?|催).{0,6}(作业|功课)|\b(sons?|daughters?|kids?|child(ren)?|boys?|girls?|teenager)\b.{0,30}\b(homework|schoolwork|study)\b/,
    side: "people",
    takes: {
      zen: ["牛不喝水，先别按头，摸摸水凉不凉。", "You can't push a river. Or a child with a math book."],
      warm: [
        "一到写作业就鸡飞狗跳，其实你比谁都不想吼。",
        "Ah, the worst hour of the day. Nobody wants to be the one who has to nag.",
      ],
      savage: ["作业是他的，血压是你的，这买卖不划算。", "Their homework, your blood pressure. Bad deal."],
    },
    steps: [
      [
        "今晚只约十分钟，闹钟一响就停，做到哪儿算哪儿。开了头，第二个十分钟就好谈了。",
        "Tonight, ask for ten minutes only. When the timer rings, they may stop. Once they've started, the next ten are easier to get.",
      ],
      [
        "让孩子自己挑先做哪一科、坐哪张桌子。题目没得选，顺序可以选。",
        "Let them choose which subject comes first and where to sit. They can't pick the homework, but they can pick the order.",
      ],
      [
        "你也拿本书坐在旁边，别看他的本子。快要吼的时候，先去厨房倒杯水。",
        "Sit down next to them with a book of your own, and don't look at their page. When you feel a yell coming, go and get some water first.",
      ],
      [
        "要是天天这样，问问老师。有时候不是不肯，是有一块没听懂，又不好意思说。",
        "If it's like this every day, talk to the teacher. Sometimes \"won't\" is really \"can't, and I'm embarrassed.\"",
      ],
    ],
    asks: [["最容易卡在哪一门？", "Which subject starts the trouble?"]],
  },
  {
    name: ["孩子看屏幕", "the screen time"],
    words:
      /(孩子|儿子|女儿|娃).{0,12}(手机|平板|游戏|ipad|电视|短视频)|\b(sons?|daughters?|kids?|child(ren)?|teenager)\b.{0,40}\b(tablet|ipad|screens?|(on|off) (his|her|their) phones?|video games?|gaming)\b/,
    side: "people",
    takes: {
      zen: ["屏幕太亮，窗外就暗了。慢慢换过来。", "A bright screen makes a dim window. Swap them slowly."],
      warm: ["当那个喊“时间到”的人，真不讨好。", "It's a thankless job, being the one who says time's up."],
      savage: [
        "从孩子手里拿屏幕，跟从猫嘴里拿鱼一样，谁拿谁挨抓。",
        "Taking a screen from a child is like taking a fish from a cat. Somebody gets scratched.",
      ],
    },
    steps: [
      [
        "别在中间拿走。先说“这一局完了就收”，让孩子自己按关机。",
        "Don't take it away in the middle. Say \"when this one's over,\" and let them press the button.",
      ],
      [
        "先想好关了以后干什么：切水果，下楼踢球。后面是空的，谁都不肯放手。",
        "Have the next thing ready: fruit to cut up, a ball outside. Nobody puts a screen down for nothing.",
      ],
      [
        "全家定一个充电的地方，晚上八点，所有屏幕都去那儿睡，包括你的。",
        "Pick one place where every screen in the house sleeps from eight o'clock on. Yours, too.",
      ],
    ],
    asks: [["一天里，什么时候闹得最凶？", "What time of day is the worst for it?"]],
  },
  {
    name: ["家务", "the housework"],
    words:
      /(老公|老婆|他|她|男朋友|女朋友|男友|女友|室友).{0,10}(不(做|干|洗|帮|管|肯).{0,4}(家务|碗|活|忙)|什么都不(做|干|管))|家务.{0,8}(都是我|我一个人|没人)|\b(never|doesn't|won't) (helps?|cleans?|cooks?|do(es)?|lifts?)\b.{0,20}\b(house|dishes|chores|laundry|home|finger)\b/,
    side: "people",
    takes: {
      zen: [
        "灰落在每个人头上，扫帚不该只认一双手。",
        "Dust falls on everyone. The broom shouldn't know only one pair of hands.",
      ],
      warm: [
        "累的不只是活，是每次都得你先看见。",
        "It isn't only the work. It's being the only one who sees it.",
      ],
      savage: ["在家住成酒店，还不给小费。", "Living there like a hotel guest, and not even a tip."],
    },
    steps: [
      [
        "别说“帮帮我”，整块交出去：“厨房归你，从买洗洁精到擦灶台。”交了就别检查。",
        "Don't ask for help, hand over a whole job: \"The kitchen's yours, down to buying the sponges.\" And then don't inspect.",
      ],
      [
        "两个人各写一张单子，这周干过的全写上，换着看。不用吵，纸会说话。",
        "Each of you writes down everything you did this week. Then swap. The paper does the arguing.",
      ],
      [
        "挑一样谁都讨厌的，干脆不做了：花点钱，或者把标准放低。",
        "Take the chore you both hate and get rid of it. Pay someone, or lower the standard.",
      ],
    ],
    asks: [["哪一样最让你冒火？", "Which chore drives you up the wall?"]],
  },
  {
    name: ["催婚", "being pushed to marry"],
    words:
      /催婚|(催|逼)(着)?我?(去)?(结婚|相亲|找对象|生|要孩子)|\b(mom|mum|mother|dad|parents|family|aunts?|relatives|everyone)\b.{0,40}\b(get(ting)? married|grandchildren|grandkids|still single|settle down)\b/,
    side: "people",
    takes: {
      zen: [
        "花期不同，园子里没有谁迟到。",
        "Different trees, different weeks. Nobody in the garden is late.",
      ],
      warm: [
        "回趟家像答辩，题目年年一样，是真的烦。",
        "Going home shouldn't feel like an exam. Least of all the same one every year.",
      ],
      savage: [
        "催你的人，自家饭桌也没见多安静。",
        "Funny how the people who ask are never the ones with quiet dinners.",
      ],
    },
    steps: [
      [
        "备一句不吵架的话，每次都一样：“有好消息，第一个告诉您。”说完就问家里的花开了没有。",
        "Keep one friendly sentence and never change it: \"You'll be the first to know.\" Then ask what's for dinner.",
      ],
      [
        "挑个平常日子，认真说一次：“您一催，我就不敢打电话了。”他们最想要的，其实是你的电话。",
        'On an ordinary day, say it once: "When you ask about that, I stop wanting to call." What they want most is the call.',
      ],
      [
        "回家住三天，别住七天，先买好返程的票。想念比念叨好听。",
        "Stay two days, not five, and book the ride back before you go. Being missed beats being nagged.",
      ],
    ],
    asks: [["家里最爱提这件事的是谁？", "Who brings it up the most?"]],
  },
  {
    name: ["老人家的身体", "their health"],
    words:
      /(爸|妈|爷爷|奶奶|外公|外婆|姥姥|姥爷|父亲|母亲|父母).{0,12}(血压|血糖|血脂|不(肯|愿意?|想)?(吃药|去?医院|看(病|医生)|体检))|\b(mom|mum|dad|mother|father|grand(ma|pa|mother|father)|parents?)\b.{0,30}\b(blood pressure|blood sugar|cholesterol|(won't|refuses to|doesn't) (see a|go to the|take (his|her|their)))\b/,
    side: "people",
    isForExperts: true,
    takes: {
      zen: ["老树不喊疼，要看叶子。", "Old trees don't complain. You have to watch the leaves."],
      warm: [
        "小时候是他们哄你吃药，现在轮到你哄了，还更难哄。",
        "They used to coax you into taking your medicine. Now it's your turn, and they're worse at it than you were.",
      ],
      savage: [
        "犟没有药治，别的有。难就难在，得先过犟这一关。",
        "There's no pill for stubborn. There's one for the rest, if you can get past stubborn.",
      ],
    },
    steps: [
      [
        "道理让医生讲。陪着去一次，进门先说：“药没按时吃，您给讲讲为什么要吃。”",
        "Let the doctor do the persuading. Go along once and say, \"The pills aren't being taken. Could you explain what they're for?\"",
      ],
      [
        "问问不肯的原因：怕花钱，怕副作用，还是怕查出什么？答案不同，劝法也不同。",
        "Ask what's behind the no: the cost, the side effects, or what somebody might find? Each needs a different answer.",
      ],
      [
        "别劝，派个活：每天早上量一次，拍照发给你。有人等着看，就不容易忘。",
        "Don't argue, hand out a job: one reading every morning, sent to you as a photo. People remember when somebody's waiting.",
      ],
    ],
    asks: [["最近一次看医生是什么时候？", "When was the last visit to a doctor?"]],
  },
  {
    name: ["老人家的记性", "their memory"],
    words:
      /(爸|妈|爷爷|奶奶|外公|外婆|姥姥|姥爷|老人).{0,12}(忘事|记性|糊涂|痴呆|认不(出|得)|不认(识|得)|叫错)|\b(mom|mum|dad|mother|father|grand(ma|pa|mother|father)|parents?)\b.{0,30}\b(forgetting|forgets (things|my|names|who)|forgetful|memory|confused|dementia|alzheimer)/,
    side: "people",
    mood: "tender",
    isForExperts: true,
    takes: {
      zen: ["名字会忘，手的温度忘得慢。", "Names go first. The feel of a hand stays much longer."],
      warm: [
        "眼看着最疼你的人一点点忘事，心里是又酸又慌的。",
        "It's frightening to watch somebody you love lose hold of small things.",
      ],
      savage: [
        "今天不贫。你替两个人记着，辛苦了。",
        "No jokes today. You're remembering for two, and that's hard work.",
      ],
    },
    steps: [
      [
        "约一次医生，带上最近三件忘事的例子和在吃的药。有些原因是治得好的，早看早知道。",
        "Make a doctor's appointment, and bring three recent examples and a list of medicines. Some causes can be treated, so early is good.",
      ],
      [
        "叫错了别纠正，先应一声。对的名字没那么要紧，有人答应才要紧。",
        "When the name comes out wrong, just answer to it. Being right matters less than being answered.",
      ],
      [
        "翻老照片，问年轻时候的事。远的记忆常常还亮着。",
        "Get out the old photos and ask about the early days. Those lights often stay on.",
      ],
    ],
    asks: [["这样多久了？", "How long has it been like this?"]],
  },
  {
    name: ["生病的毛孩子", "your sick pet"],
    words:
      /(猫|狗狗?|兔子?|仓鼠|宠物).{0,12}(不吃|没吃|吐了|一直吐|拉(稀|肚子)|生病|病了|没精神|瘸)|\b(cat|dog|kitten|puppy|rabbit|pet)\b.{0,30}\b(won't eat|isn't eating|hasn't eaten|not eating|stopped eating|throwing up|vomit\w*|sick|limping)\b/,
    side: "rest",
    isForExperts: true,
    takes: {
      zen: [
        "它不会说，你替它说。今天就给兽医打个电话。",
        "They can't say where it hurts, so you'll have to. Call a vet today.",
      ],
      warm: [
        "它不会说话，你就更急了。先给兽医打个电话，别等明天。",
        "They can't tell you what's wrong, and that's the worst of it. Call a vet now, don't wait for tomorrow.",
      ],
      savage: [
        "这个师兄不贫。现在就打给兽医，它们比你还会硬撑。",
        "No jokes on this one. Call a vet now. Animals hide it even better than you do.",
      ],
    },
    steps: [
      [
        "打电话前记三样：从什么时候开始，喝不喝水，吐没吐过。兽医头一句就问这个。",
        "Before you call the vet, note three things: since when, any water, any vomiting. They'll ask that first.",
      ],
      [
        "太晚了也别等，搜一下附近夜里开门的宠物医院。人吃的药，一颗也别喂。",
        "If it's late, look for an emergency vet, some are open all night. And no human medicine, not even half a pill.",
      ],
    ],
    asks: [["它还喝水吗？", "Are they still drinking?"]],
  },
  {
    name: ["上了年纪的毛孩子", "your old friend"],
    words:
      /(猫|狗狗?).{0,10}(老了|走不动|十[一二三四五六七八九几]岁|1\d岁)|\b(cat|dog)\b.{0,16}\b(1\d|(getting|is|so) (very |really )?(old|slow))\b|\b(old|senior) (cat|dog)\b/,
    side: "rest",
    mood: "tender",
    takes: {
      zen: ["步子慢了，路就长了。陪它慢慢走。", "Slower steps make a longer walk. Go at that pace."],
      warm: [
        "看着它慢下来，心会先疼起来。可它今天还在，还认得你的脚步。",
        "Watching them slow down hurts ahead of time. But today they're here, and they know your step.",
      ],
      savage: [
        "这把年纪还有人伺候着，它这辈子赚大了。",
        "Waited on hand and foot at that age. That's a life well played.",
      ],
    },
    steps: [
      [
        "今天节奏听它的：晒多久，闻多久，都行。",
        "Let them set the pace today: how long to sniff, how long to lie in the sun.",
      ],
      [
        "录一小段它平常的样子，打呼也行，摇尾巴也行。以后你会很想听。",
        "Record a minute of something ordinary, the snoring or the tail. You'll be glad to have it.",
      ],
      [
        "慢下来有时候是关节疼，能缓解的。下次问问兽医。",
        "Slow is sometimes just sore joints, and there's help for that. Ask the vet next time.",
      ],
    ],
    asks: [["它年轻的时候，最爱闯什么祸？", "What kind of trouble did they get into when they were young?"]],
  },
];
