import type { Subject } from "./subject";

/** What children and students ask. */
export const young: readonly Subject[] = [
  {
    name: "blame-another",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(说是|说成).{0,6}(弟|妹|哥|姐|同学|同桌|猫|狗|别人|同事).{0,4}(弄|干|做|打|摔|碰)|(赖给|推给|怪到|赖在).{0,6}(弟|妹|哥|姐|同学|同桌|猫|狗|别人|同事)/,
      /\b(blame|say|tell (them|her|him|mom|dad))\b.{0,16}\b(brother|sister|dog|cat|somebody else|someone else|coworker)\b.{0,12}(\b(did|broke|lost)\b|\?|$)/,
    ],
    how: ["别推给别人，自己说，今天就说。", "Don't blame anybody else. Say it was you, and say it today."],
    means: [
      "东西坏了，气一阵就过去了。让别人替你挨骂，两个人都会记很久。",
      "People soon get over a broken thing. When somebody else is scolded for it, you'll both remember.",
    ],
    watch: [
      "怕挨打，就先告诉另一个信得过的大人，请他陪你一起说。",
      "if you're afraid of being hit, tell another grown-up first, and ask them to come along.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“是我不小心弄坏的，对不起。我想帮忙补上，我能做什么？”",
        "“I broke it by accident, and I'm sorry. What can I do to make up for it?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "当面说不出口，就写一张纸条，放在那样东西旁边。",
        "if you can't say it, write a note and put it beside the broken thing.",
      ],
    },
  },
  {
    name: "wear-to-school",
    matter: "study",
    side: "doing",
    isForAll: true,
    howFirst: true,
    cues: [
      /(穿|戴|扎|涂|背).{1,14}(去|到|来)(上学|学校|幼儿园|上课)|(上学|去学校|学校里).{0,6}(能|可以|可不可以).{0,4}(穿|戴|涂)/,
      /\bwear\b.{1,40}\b(to|at) (school|kindergarten|class)\b/,
    ],
    how: ["学校让穿，你又喜欢，就穿！", "If your school allows it and you like it, wear it!"],
    means: [
      "喜欢的衣服会让一天都开心。有人笑，多半是因为没见过，第二天就忘了。",
      "A favorite thing to wear makes the whole day better. If somebody laughs, it's because it's new to them. By tomorrow they'll have forgotten.",
    ],
    watch: [
      "有体育课的那天，挑能跑能跳的。宝贝的、贵的小东西放在家里。",
      "on a gym day, take something you can run in. And leave what's precious at home.",
    ],
    yes: {
      when: "tonight",
      text: [
        "先穿上给家里人看看，再问一句：“明天学校有没有什么活动？”",
        "put it on for your family, and ask whether anything special is on at school tomorrow.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "不能穿全套，就带一小样：发夹、袜子、书包上的挂件。周末再穿全套出门。",
        "if you can't wear all of it, take one small piece: a hair clip, the socks, something on your bag. The rest is for the weekend.",
      ],
    },
  },
  {
    name: "ask-parents",
    matter: "family",
    side: "people",
    isForAll: true,
    howFirst: true,
    cues: [
      /^(?!.*(狗|猫|宠物|兔子|仓鼠)).*(爸爸?|妈妈?|爸妈|爷爷|奶奶|外婆|家里)(会不会|能不能|会|肯|肯不肯)(给我买|让我|同意我|答应我|带我去|给我)/,
      /^(?!.*\b(dog|puppy|cat|kitten|pet|hamster)\b).*\b(will|would|can) (my )?(mom|mum|mommy|dad|daddy|parents|grandma) (ever |please )?(let me|buy me|get me|say yes|take me)\b/,
    ],
    how: [
      "问之前先想好两句：为什么想要，你愿意做什么来换。",
      "Before you ask, have two things ready: why you'd like it, and what you'll do for it.",
    ],
    means: [
      "大人不答应，常常是怕三样：太贵，耽误睡觉，没几天就扔一边。你先说怎么不会这样，就好谈多了。",
      "When grown-ups say no, they're mostly thinking of money, sleep, or a toy that's forgotten in a week. Tell them first why that won't happen.",
    ],
    watch: [
      "别在他们累了、赶时间的时候问，也别当着客人问。",
      "don't ask when they're tired, in a hurry, or have guests.",
    ],
    yes: {
      when: "today",
      text: [
        "吃完饭帮忙收碗，再说：“我有件想要的东西，能听我讲一分钟吗？”",
        "help with the dishes after dinner, and then say, “There's something I'd like. Could you listen for a minute?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "要是说不行，就问：“什么时候可以？要我先做到什么？”记下来，贴在墙上。",
        "if it's a no, ask, “When could I? What would I have to do first?” Write that down and put it on the wall.",
      ],
    },
  },
  {
    name: "told-to-parents",
    matter: "study",
    side: "people",
    isForAll: true,
    howFirst: true,
    cues: [
      /^(?!.*(儿子|女儿|孩子|娃)).*((叫|请|找|喊)家长|老师.{0,6}(告诉|打电话给|跟)我?(爸|妈|家里))/,
      /\b(teacher|principal|school)\b.{0,20}\b(call|tell|email) my (parents|mom|mum|dad)\b/,
    ],
    how: ["你先自己说，就今天，赶在老师前面。", "Tell them yourself, today, before the teacher does."],
    means: [
      "从你嘴里听到，和从电话里听到，是两回事。先说的那个，大人会觉得你有担当。",
      "It's one thing to hear it from you, and another to get a call. Whoever speaks first has shown some courage.",
    ],
    watch: [
      "要是回家会挨打，先别一个人说：找老师、姑姑或者奶奶陪着你。",
      "if you might get hit for it, don't do it alone. Have a teacher, an aunt or a grandparent with you.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“今天学校有件事，是我不对。我想先跟你讲，再说我打算怎么补。”",
        "“Something happened at school, and it was my fault. I want to tell you first, and then how I'll make up for it.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "说不出口，就写张纸条放在桌上，坐在旁边等他们看完。",
        "if you can't say it, write it down, put it on the table, and sit there while they read.",
      ],
    },
  },
  {
    name: "left-out",
    matter: "friends",
    side: "people",
    isForAll: true,
    howFirst: true,
    cues: [
      /(同桌|同学|好朋友|小伙伴|他们|她们|大家).{0,8}(不(跟|和|带|让|理)我(玩|踢|打球|跳|一起|了)|都?不理我)/,
      /\b(she|he|they|my (best )?friends?|the (other )?(kids|girls|boys))\b.{0,12}\b(won't|doesn't|don't|don't want to|stopped) (play|playing|sit|sitting) with me\b/,
    ],
    how: ["明天换一个人问：“要不要一起玩？”", "Tomorrow, ask somebody else: “Want to play?”"],
    means: [
      "不是你不好。朋友有时候会跑去跟别人玩几天，又跑回来。这几天有别人一起，就没那么难受。",
      "There's nothing wrong with you. Friends sometimes go off with others for a while and come back. Until then it's easier with somebody beside you.",
    ],
    watch: [
      "别拿零食和玩具去换。要是他们天天躲你、笑你、推你，今天就告诉老师和家里人。",
      "don't buy friends with candy or toys. And if they laugh at you or push you, tell your teacher and your family today.",
    ],
    yes: {
      when: "today",
      text: [
        "单独问那个朋友一句：“我是不是哪儿让你不开心了？”听完，该道歉就道歉。",
        "ask that friend alone, “Did I do something that made you sad?” If you did, say sorry.",
      ],
    },
    no: {
      when: "today",
      text: [
        "看看谁也常常一个人，明天坐到他旁边去。",
        "think of somebody else who's often alone, and sit next to them tomorrow.",
      ],
    },
  },
  {
    name: "missed-award",
    matter: "study",
    side: "rest",
    isForAll: true,
    howFirst: true,
    cues: [
      /(没(有)?|就我没|只有我没).{0,6}(拿|得|评|选|入|中)(到|上|了)?.{0,4}(奖|三好|优秀|名额|选)|落选/,
      /\b(didn't|did not|never) (get|win|make) (the|a|an|any) (\w+ )?(scholarship|award|prize|team|cut|lead|solo)\b|\b(passed over|only one who didn't get)\b/,
    ],
    how: [
      "不是。名额就那么几个，没轮到，不等于你差。",
      "It doesn't say that you're no good. There were a few places, and more people than that.",
    ],
    means: [
      "身边的人正好都有，才显得只有你没有。今天难过，就难过一天，不用装没事。",
      "It hurts more because the people around you got one. Be sad about it today. You needn't pretend.",
    ],
    watch: [
      "别拿一张名单给自己打分，也别在群里装大方，累。",
      "don't let a list grade you, and don't act cheerful in the group chat. It's tiring.",
    ],
    yes: {
      when: "week",
      text: [
        "去问管这件事的老师：“我离线差在哪一项？”多半只差一样，下回好补。",
        "ask whoever was in charge, “What was I missing?” Mostly it's one thing, and you'll have it next time.",
      ],
    },
    no: {
      when: "today",
      text: [
        "请一个真心替你着急的朋友吃碗面，把委屈说完。",
        "have a meal with a friend who's on your side, and say how unfair it feels.",
      ],
    },
  },
  {
    name: "join-in",
    matter: "friends",
    side: "people",
    isForAll: true,
    cues: [
      /(要不要|该不该|能不能|想|去不去|可以).{0,4}(参加|加入|报名|竞选|去|上|当)(?!(妈|爸|兵|医|老师|律师|警|公务)).{0,14}(社团|学生会|班长|班委|课代表|表演|晚会|年会|合唱|志愿|义工|老年大学|球队|乐队|俱乐部|读书会|广场舞|比赛|运动会)/,
      /\b(should i|thinking of|want to) (join|do|enter|sign up for|run for|try out for|volunteer)\b.{0,40}\b(frat\w*|sorority|talent show|spelling bee|science fair|5k|club|choir|team|council|president|band|group|show|committee|class|shelter|church|drama|play)\b/,
    ],
    how: ["先问清一个星期要花几个晚上。", "First find out how many evenings it takes."],
    means: [
      "名头过几个月就没人提了，留下的是一起忙过的那几个人。想跟他们待在一起，就值得。",
      "Nobody will remember the title. What stays is the people you did it with. If you'd like to spend time with them, it's worth it.",
    ],
    watch: [
      "别一口气答应最忙的那个位置。考试、赶活的那几个星期怎么办，先说好。",
      "don't begin with the busiest job of all, and agree on what happens in the weeks when you have no time.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个做过的人，问哪一样最烦。听完还想，就报名。",
        "ask somebody who's done it what the worst part is. If you still want to, sign up.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这回先去帮一次忙，或者当一回观众。看着心痒，下次还来得及。",
        "help out once, or sit in the audience. If you itch to be part of it, there's a next time.",
      ],
    },
  },
  {
    name: "study-abroad",
    matter: "study",
    side: "doing",
    isForAll: true,
    cues: [
      /^(?!.*(孙|儿子|女儿|孩子)).*((出国|去(美国|英国|澳洲|日本|德国|加拿大|新加坡|香港|国外|韩国|法国)).{0,4}(留学|读书|读研|读博|上学|念书)|留学|申请出国)/,
      /\b(study|studying|studies|semester|exchange year|college|master'?s|degree) (abroad|overseas|in (england|the uk|germany|france|japan|canada|australia|america|the us))\b/,
    ],
    how: [
      "先算清两年的钱，再找三个正在那边读的人聊。",
      "Work out the money for the whole time, and talk to three people who are studying there now.",
    ],
    means: [
      "头半年最难的不是课，是病了没人煮粥。撑得过这半年，后面多半舍不得走。",
      "In the first months the hard part isn't the classes, but being ill with nobody to make you soup. Most people who get through that don't want to leave.",
    ],
    watch: [
      "家里要卖房、借钱才读得起的，先看有没有奖学金、能不能先读一年交换。中介催你交定金，别急。",
      "if your family would have to borrow or sell a home, look for scholarships or an exchange year first. Don't let an agency rush you.",
    ],
    yes: {
      when: "week",
      text: [
        "列出三所学校的截止日期、总花费和语言要求，最早的那一天写进日历。",
        "list the deadline, the total cost and the language test for three schools, and put the earliest date in your calendar.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先在这边试一试：考一次语言，听一门那边学校的网课。还想去，明年再申。",
        "try it from home first: take the language test, and one online course from a school there. If you still want to go, apply next year.",
      ],
    },
  },
  {
    name: "driving-test",
    matter: "study",
    side: "doing",
    isForAll: true,
    cues: [
      /科目[一二三四]|路考|倒车入库|考驾照|驾考|(报|学|上)驾校/,
      /\b(driving|driver'?s|road) test\b|\blearn(ing)? to drive\b|\bdriving lessons\b/,
    ],
    how: [
      "只练老出错的那一项，考前一天把考场的路线走一遍。",
      "Practice only what keeps going wrong, and drive the route the day before.",
    ],
    means: [
      "挂过几次的人多得很。挂你的往往不是手，是慌，慌就踩快了。",
      "Plenty of people fail more than once. It's seldom the hands. It's nerves, and nerves have a heavy foot.",
    ],
    watch: [
      "别花钱找人“打招呼”，那是骗子。前一晚没睡好，上车先坐一分钟再点火。",
      "don't pay anybody who promises you a pass. And before you start the engine, sit there for a minute.",
    ],
    yes: {
      when: "week",
      text: [
        "请教练把你扣分的地方说成三句口诀，写在手背上，练的时候念出声。",
        "ask your instructor to put your mistakes into three short rules, and say them out loud as you drive.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先看看这两个月每周抽不抽得出两个半天。断断续续地练，最费钱。",
        "see whether you have two half days a week for the next two months. Lessons with long gaps cost the most.",
      ],
    },
  },
  {
    name: "copy-homework",
    isForAll: true,
    matter: "study",
    side: "people",
    howFirst: true,

    cues: [
      /(借|抄)我(的)?作业|作业.{0,6}(抄|借给)|(让|要)我.{0,6}(帮|替).{0,6}(写作业|考试|作弊|传答案)/,
      /\b(copy|copying|copied|cheat off) (my|off my|off me|from me)\b|\b(wants|asked|asks) (me )?(for|to see|to copy|to do) (my|his|her|their) (homework|answers)\b/,
    ],
    how: ["不给抄，可以教。", "Don't let them copy. Offer to explain it."],
    means: [
      "抄了这回，下回还得找你，老师一看两份一样，你也说不清。教会一题，才是真帮忙。",
      "After one time comes the next, and two identical pages get you both in trouble. One thing explained is a real favor.",
    ],
    watch: [
      "要是不给就不跟你玩，或者吓你，就告诉老师或者爸妈。这不叫告状。",
      "if they threaten you, or won't be friends without it, tell a teacher or your parents. That isn't snitching.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我不借，不过你哪题不会？课间我讲给你听。”",
        "“I'd rather not. Which one are you stuck on? I'll show you at recess.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "说一句“我怕老师看出来”，就去做别的。不用解释第二遍。",
        "say, “The teacher would notice,” and go do something else. You needn't explain it twice.",
      ],
    },
  },
  {
    name: "taken-thing",
    isForAll: true,
    matter: "study",
    side: "people",
    howFirst: true,

    cues: [
      /(同桌|同学|后桌|前桌).{0,6}(偷|拿|抢)(了)?(我的?)|借给?了?.{0,4}(同桌|同学).{0,24}(说没借|不承认|不还|赖账)/,
      /\b(kid|boy|girl|classmate|friend)\b.{0,16}\b(stole|took) my (eraser|pencil|pen|toy|cards?|book|hat|scooter|backpack)\b/,
    ],
    how: [
      "先问一句：“我的东西在你那儿吗？”不还，就告诉老师。",
      "First ask, “Have you got my thing?” If it doesn't come back, tell the teacher.",
    ],
    means: [
      "有时候是拿错了，有时候是忘了还。先问，就不会冤枉人。",
      "Sometimes it's a mix-up, and sometimes they forgot. If you ask first, you won't blame anybody wrongly.",
    ],
    watch: [
      "别去翻人家的书包，也别拿他的东西来换。老是这样，回家跟爸妈说。",
      "don't search their bag or take something of theirs. If it keeps happening, tell your parents, too.",
    ],
    yes: {
      when: "today",
      text: [
        "等下课，两个人的时候问，声音小一点，给他一个还回来的机会。",
        "ask when it's just the two of you, and quietly, so that it's easy to give back.",
      ],
    },
    no: {
      when: "today",
      text: [
        "在自己的东西上写名字、贴个贴纸。下回一看就知道是谁的。",
        "put your name or a sticker on your things. Next time everybody can see whose they are.",
      ],
    },
  },
  {
    name: "grow-tall",
    isForAll: true,
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(我|孩子|儿子|女儿).{0,6}(能不能|能|会不会|会|还能)?长(到|高|个)(?!大)/,
      /\bwill i (get|be|grow) (any )?tall(er)?\b|\bhow tall will i\b|\bgrow taller\b/,
    ],
    how: ["谁也说不准，长个子自己挑时候。", "Nobody can say. Growing picks its own time."],
    means: [
      "有人小学就窜起来，有人高中才开始。睡够、吃饱、多跑跳，是你能做的三样。",
      "Some shoot up in grade school, others at sixteen. Sleep, food and running around are your part of it.",
    ],
    watch: [
      "增高药、增高鞋垫都别买。一年长不到四五厘米，或者比同学矮一大截，让家里带去看医生。",
      "don't buy pills for it. If a child grows less than two inches in a year, have a doctor take a look.",
    ],
    yes: {
      when: "today",
      text: [
        "在门框上划一道线，写上日期，三个月以后再量。",
        "make a mark on a doorframe with the date, and measure again in three months.",
      ],
    },
    no: {
      when: "tonight",
      text: ["早睡一个钟头，就从今晚算起。", "go to bed an hour earlier, starting now."],
    },
  },
  {
    name: "still-pet",
    matter: "animals",
    isForAll: true,
    side: "people",
    howFirst: true,

    cues: [
      /(仓鼠|兔子|鹦鹉|乌龟|小鸡|小鸭|金鱼|鱼|猫|狗|小鸟).{0,8}((?<![走跑爬])不动了|一动不动|叫不醒|不会动|翻肚皮?|硬了)/,
      /\b(hamster|bunny|rabbit|guinea pig|turtle|fish|bird|cat|dog|kitten|puppy)\b.{0,16}\b(isn't moving|not moving|doesn't move|won't wake up|won't move|is stiff|upside down)\b/,
    ],
    how: ["叫个大人，现在一起去看看它。", "Get a grown-up, and go and look together now."],
    means: [
      "天冷的时候，仓鼠会睡得很沉，像不会醒。也有可能它死了。看肚子有没有一起一伏，就知道了。哪一种都不是你的错。",
      "When it's cold, small animals can sleep so deeply that they seem dead. It may also have died. Watch whether its belly goes up and down. Whichever it is, it isn't your fault.",
    ],
    watch: [
      "别摇它，也别用热水。还有呼吸，就放在暖和的手心里，给兽医打电话。",
      "don't shake it, and no hot water. If it's breathing, keep it warm in your hands and call a vet.",
    ],
    yes: {
      when: "today",
      text: [
        "要是它走了，找个小盒子，铺上它睡惯的棉花，跟它说再见。想哭就哭。",
        "if it has died, find a little box, put its bedding in, and say goodbye. It's all right to cry.",
      ],
    },
    no: {
      when: "today",
      text: [
        "要是它醒了，把小窝搬到暖和的地方，喂一点水，再让它自己待着。",
        "if it wakes up, move its home to a warm place, give it some water, and let it be.",
      ],
    },
  },
  {
    name: "change-class",
    matter: "study",
    isForAll: true,
    side: "people",
    howFirst: true,

    cues: [
      /(老师|班主任).{0,8}(针对|讨厌|不喜欢|看不惯|总说|总骂)我?.{0,16}(换班|转班|转学|怎么办|行吗)|想(换班|转班)/,
      /\bteacher\b.{0,16}\b(hates me|picks on me|doesn't like me|is mean to me)\b|\b(switch|change) (class|classes|teachers)\b/,
    ],
    how: [
      "先记下三次：哪天，说了什么，再让爸妈去谈。",
      "Write down three times when it happened, and have your parents talk to the school.",
    ],
    means: [
      "“总是针对我”老师会说没有。说得出哪天哪句话，就有人听了。谈完还这样，再换班也不迟。",
      "“The teacher hates me” is easy to deny. A day and a sentence aren't. If nothing changes after that, you can still switch.",
    ],
    watch: [
      "打你、当着全班羞辱你、不让你上厕所，这些不用等三次，今天就告诉家里。",
      "if you're hit, shamed in front of everybody, or kept from the bathroom, don't wait for three times. Tell your family today.",
    ],
    yes: {
      when: "today",
      text: [
        "找一个对你好的老师，课后说一句：“我在某某课上很难受，能跟您说说吗？”",
        "find a teacher who's kind to you, and say after class, “I feel awful in one of my classes. Could I tell you about it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "这星期先做好一件让那位老师挑不出毛病的事：作业早交一天，坐前一排。看有没有不一样。",
        "for one week, do one thing perfectly: homework a day early, or a seat in front. See whether anything changes.",
      ],
    },
  },
  {
    name: "want-sibling",
    matter: "family",
    isForAll: true,
    side: "people",
    howFirst: true,

    cues: [
      /(想要|想有)(一?个)?(弟弟|妹妹|哥哥|姐姐)|(妈妈|爸爸).{0,6}(会|能)?(再)?生(个)?(弟弟|妹妹|宝宝)(?!气)/,
      /\b(want|wish (i|for)|have|get) (had )?a (little |baby |big )?(brother|sister)\b/,
    ],
    how: [
      "这件事爸爸妈妈定，你可以告诉他们你想。",
      "That's for your parents to decide, and you can tell them you'd like it.",
    ],
    means: [
      "大人要想的有很多：身体、钱、睡不睡得了觉。他们说不，不是因为你不够好。",
      "They have a lot to think about: health, money and sleep. If it's a no, it isn't because of you.",
    ],
    watch: [
      "别一天问一遍，有时候这件事会让大人心里难过。",
      "don't ask every day. Sometimes it's a sad subject for grown-ups.",
    ],
    yes: {
      when: "today",
      text: [
        "说一句：“我有时候一个人玩，有点闷。”他们就知道你要的是伴。",
        "say, “I'm bored when I play alone.” Then they'll know that you want company.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约表弟表妹、邻居家的孩子来玩一下午，当一回哥哥姐姐。",
        "invite a cousin or a neighbor's kid for an afternoon, and be the big one for a while.",
      ],
    },
  },
  {
    name: "resit",
    matter: "study",
    side: "doing",
    howFirst: true,

    cues: [
      /复读|二本|三本|专科.{0,6}还是|调剂|滑档|落榜/,
      /\b(retake (the )?(year|senior year)|gap year or college|safety school|second choice (school|college)|waitlist(ed)?)\b/,
    ],
    how: [
      "先写下同样的一年里，哪两样会不一样。写不出来，就去读。",
      "Write down two things that would be different the second time. If you can't, take the place you have.",
    ],
    means: [
      "再来一次，多半多考二三十分，也多一年没有周末。学校差一档，专业喜欢，四年以后常常追得回来。",
      "A second try mostly brings some more points and a year without weekends. With a subject you like, a lesser school can be made up for later.",
    ],
    watch: [
      "先查清最晚哪天要答复、学籍怎么算。累到睡不着、吃不下的，先歇，别急着再来。",
      "find out by when you have to answer. And if you can't eat or sleep, rest before you decide on another round.",
    ],
    yes: {
      when: "week",
      text: [
        "给两个人各打一个电话：一个复读过的，一个正在那所学校读的，都问：“你后悔哪一样？”",
        "call two people, one who tried again and one who's at that school now. Ask both, “What do you regret?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "翻翻那个专业的课表，看转专业、考研的名额有多少。门开着几扇，心里就有数了。",
        "look at the courses there, and at how many switch or go on to a better school. Then you'll know how many doors stay open.",
      ],
    },
  },
  {
    name: "hid-it",
    matter: "family",
    isForAll: true,
    side: "people",
    howFirst: true,

    cues: [
      /(打碎|弄坏|弄丢|摔[坏裂碎]|藏(起来|在)|撒谎|骗了).{0,24}(发现|知道|骂我|打我)(吗|么|[?？]|$)|(妈妈?|爸爸?|奶奶|爷爷)的.{1,8}(打碎|弄坏|弄丢|摔[坏裂碎]).{0,40}(说|认|告诉|瞒)/,
      /\b(broke|lost|hid|lied)\b.{0,50}\b(find out|notice|be mad|get in trouble)\b/,
    ],
    how: [
      "多半会。所以今天你先说，比被找出来好得多。",
      "Probably. So tell them today. That's much better than being found out.",
    ],
    means: [
      "碎了的东西，大人气一会儿就过去了。藏起来的那几天，最难受的是你自己。",
      "Grown-ups are cross about a broken thing for a little while. Hiding it is what makes you feel bad for days.",
    ],
    watch: [
      "碎片别用手去拿。怕说了会挨打，就先告诉奶奶、姑姑或者老师，请她陪你说。",
      "don't touch broken glass. If you're afraid of being hit, tell a grandparent, an aunt or a teacher first, and have them with you.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“对不起，是我弄坏的，我太怕了才没说。我帮你一起收拾。”",
        "“I'm sorry. I broke it, and I was too scared to say so. I'll help you clean up.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "说不出口，就画张画、写张纸条，放在那样东西旁边，然后坐在旁边等。",
        "if you can't say it, write it on a piece of paper, put it next to the thing, and wait there.",
      ],
    },
  },
  {
    name: "race",
    matter: "study",
    isForAll: true,
    side: "doing",
    howFirst: true,

    cues: [
      /跑(进|到)?(第一|前[一二三五十\d])|([0-9]{1,2}00|[四八]百|一千)米(?!.*想死)|(运动会|体育课|跳绳|游泳).{0,16}(第一|前三|拿奖|赢|及格|名次)/,
      /\b(win|finish|come in|place in)\b.{0,16}\b(first|top (three|3)|a medal|the race)\b|\b(race|track meet|field day|swim meet)\b.{0,30}\b(win|first|fast)\b/,
    ],
    how: [
      "头一圈别冲，跟在前面的人后面，最后一百米再使劲。",
      "Don't sprint at the start. Stay behind the first ones, and give it everything at the end.",
    ],
    means: [
      "开头跑最快的，多半最后掉下来。名次要看别人，跑法是你自己的。",
      "Those who begin fastest mostly fall back. Your place depends on others, but how you run is up to you.",
    ],
    watch: [
      "跑前一个钟头别吃饱，鞋带打两个结。头晕、胸口疼，马上停下来告诉老师。",
      "no big meal in the hour before, and a double knot in your laces. If you feel dizzy or your chest hurts, stop and tell the teacher.",
    ],
    yes: {
      when: "tonight",
      text: [
        "早点睡，明早吃点不油的。跑之前慢跑两分钟，把腿活动开。",
        "go to bed early, and jog for two minutes before the race to warm up.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先跟自己比：记下上次跑了多久，明天快一秒就算赢。",
        "race against yourself: remember your last time, and one second faster is a win.",
      ],
    },
  },
  {
    name: "letter-to-santa",
    matter: "family",
    isForAll: true,
    side: "rest",
    howFirst: true,

    cues: [
      /圣诞老人.{0,16}(信|收到|来吗|送|知道)|给圣诞老人/,
      /\b(letter|write|wrote) to santa\b|\bsanta\b.{0,16}\b(get my|know)\b/,
    ],
    how: [
      "写吧，请爸爸妈妈帮你寄，他们知道往哪儿送。",
      "Write it, and ask your parents to send it. They know where it goes.",
    ],
    means: [
      "信里写一样最想要的，再写一件你今年做过的好事。画张画，看信的人会笑。",
      "Put in the one thing you'd like most, and one good thing you did this year. Add a drawing. It makes whoever reads it smile.",
    ],
    watch: [
      "太大的、会动的礼物，有时候装不进袜子。",
      "very big presents, and live ones, don't always fit into a stocking.",
    ],
    yes: {
      when: "tonight",
      text: [
        "写好了念给家里人听一遍，再装进信封，写上你的名字。",
        "read it aloud to your family, put it in an envelope, and write your name on it.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "来不及寄，就把信放在窗台上，旁边放一块饼干。",
        "if it's too late for the mail, leave it on the windowsill with a cookie.",
      ],
    },
  },
  {
    name: "end-of-world",
    matter: "self",
    isForAll: true,
    side: "rest",
    howFirst: true,

    cues: [
      /世界末日|地球(会|要)(爆炸|毁灭)|外星人.{0,6}(来|打)/,
      /\b(end of the world|world (is )?(going to )?end|apocalypse)\b/,
    ],
    how: [
      "不是真的。明天早上太阳照样出来。",
      "No, that isn't true. The sun will come up tomorrow as always.",
    ],
    means: [
      "这样的话，一百年里有人说过好多回，一回都没来。说的人有时候自己也害怕。",
      "People have said that many times in the last hundred years, and it never happened. Some who say it are scared themselves.",
    ],
    watch: [
      "睡前别看吓人的视频，看了会在脑子里转。",
      "no scary videos before bed. They go around in your head.",
    ],
    yes: {
      when: "tonight",
      text: [
        "问问爸爸妈妈：“你们小时候听过末日吗？后来呢？”他们多半会笑。",
        "ask your parents whether they heard that as children, and what happened. They'll probably laugh.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "想一件明天要做的好玩的事，讲给家里人听，再睡。",
        "think of something fun for tomorrow, tell your family about it, and go to sleep.",
      ],
    },
  },
  {
    name: "tell-on-friend",
    matter: "friends",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(告诉|跟)(老师|爸妈|大人).{0,8}(朋友|同学|同桌).{0,6}(作弊|偷|抄|逃课|抽烟)/,
      /\b(tell|snitch|rat) on (my|a) (\w+ )?(brother|sister|friend|cousin|classmate)\b|\b(tell|report)\b.{0,10}\b(my |the )?(teacher|principal|mom|dad|parents|school)\b.{0,12}\b(on )?my (\w+ )?(friend|classmate|bestie)\b.{0,16}\b(cheat\w*|stole|steal\w*|copied|skipp\w*|vap\w*|smok\w*)/,
    ],
    how: [
      "先跟朋友说：“我看见了，你自己去说吧。”给{他|对方}两天。",
      "Talk to your friend first: “I saw it. You should tell the teacher yourself.” Give it two days.",
    ],
    means: [
      "自己说出来，事情小得多，朋友也多半还是朋友。",
      "If your friend owns up, it's a much smaller thing, and you can stay friends.",
    ],
    watch: [
      "要是有人会受伤，或者朋友自己有危险，就别等，今天告诉大人。那不是告状。",
      "if somebody could get hurt, don't wait. Tell a grown-up today. That isn't snitching.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我不想骗老师，也不想丢了你这个朋友。要不要我陪你去？”",
        "“I don't want to lie, and I don't want to lose you. Do you want me to come along?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不敢说，就先问问爸妈或者姑姑会怎么办，不用说名字。",
        "if you don't know what to do, ask a parent or an aunt what they'd do. You can leave out the name.",
      ],
    },
  },
  {
    name: "new-baby-love",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(妈妈|爸爸|爸妈|他们).{0,12}(弟弟|妹妹|小宝宝|二胎).{0,16}(还(爱|喜欢|疼|要)我|不(爱|要|喜欢|疼)我)/,
      /\b(new )?(baby|little (brother|sister)|sibling)\b.{0,30}\b(still (love|like|want|care about) me|love me (less|anymore|any more)|forget (about )?me|replace me)\b/,
    ],
    how: [
      "会的，一样多。爱不是一块蛋糕，多一个人不会少一块。",
      "Yes, just as much. Love isn't a cake: nobody's piece gets smaller.",
    ],
    means: [
      "头几个月，小宝宝老哭，大人会很累、很忙。忙不是不爱你。",
      "In the first months babies cry a lot, and grown-ups are tired and busy. Busy doesn't mean that they love you less.",
    ],
    watch: [
      "心里难受别憋着，也别在宝宝身上撒气，去跟妈妈爸爸说。",
      "if you feel sad or angry, don't keep it in. Go and tell them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“妈妈，每天留十分钟给我一个人，好不好？”",
        "“Can we have ten minutes every day, just you and me?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "画一张你们全家的画，把小宝宝也画上，贴在冰箱上。",
        "draw your whole family, with the baby in it, and put it on the fridge.",
      ],
    },
  },
  {
    name: "too-dumb",
    matter: "study",
    side: "rest",
    howFirst: true,
    isForAll: true,
    cues: [
      /(是不是|我)(太)?(笨|蠢|不是(读书|学习)的料|脑子不(好|行))/,
      /\b(am i|i'?m) (just |too |so |really )*(dumb|stupid|not smart enough|not cut out)\b/,
    ],
    how: [
      "不笨。一次没考好，说的是怎么学的，不是脑子好不好。",
      "No. One bad grade tells you how you studied, and not how smart you are.",
    ],
    means: [
      "光看书会觉得都会了，合上书才知道。换个练法，下一次常常就差很多。",
      "Reading it again feels like knowing it. Closing the book shows what you know. People who change how they practice often do much better the next time.",
    ],
    watch: [
      "有人天天说你笨，那是他不对。做什么都提不起劲，就跟信得过的人说说。",
      "if somebody keeps calling you dumb, they're wrong to do it. And if nothing's any fun anymore, tell somebody you trust.",
    ],
    yes: {
      when: "week",
      text: [
        "拿着卷子去问老师：“我从哪一块补起？”只补那一块。",
        "take the test to your teacher and ask, “Where should I begin?” Work on just that.",
      ],
    },
    no: {
      when: "today",
      text: [
        "找一道错题，讲给别人听。讲到卡住的地方，就是要补的地方。",
        "explain one problem you got wrong to somebody else. Where you get stuck is where to start.",
      ],
    },
  },
  {
    name: "quit-team",
    matter: "habits",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /^(?!.*(孩子|儿子|女儿|娃|闺女)).*((能不能|可以|想|要不要)(不(踢|打|学|练|跳|弹)了|退(出)?.{0,4}(球队|校队|社团|兴趣班|舞蹈队|合唱团|乐队|田径队)))/,
      /\b(can|should|do|may) i (quit|stop|drop|leave) (the )?(soccer|football|basketball|baseball|softball|hockey|swim\w*|track|band|choir|orchestra|ballet|dance|gymnastics|karate|wrestling|volleyball|tennis|cheer\w*|scouts|chess|the team)\b/,
    ],
    how: [
      "可以。先说清是哪一样不好玩了，这一季打完再停。",
      "Yes, you can. Finish the season if it isn't making you miserable, and say which part stopped being fun.",
    ],
    means: [
      "不喜欢了不等于没用。有时候是太累，有时候是想试别的。",
      "Not liking it anymore doesn't make you a quitter. Some people need a rest, and some want to try something else.",
    ],
    watch: [
      "有人笑你、骂你、碰你让你不舒服，那就不用等，今天告诉家里人。",
      "if somebody there laughs at you, screams at you, or touches you in a way you don't like, don't wait for anything. Tell your family today.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“爸，我有话想跟你说，不是在球场上说的那种。我不想再踢了，我还想跟你一起玩别的。”",
        "“Can we talk, not at practice? I don't want to play anymore. I'd still like to do something with you.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先问能不能一星期少去一次，看看会不会又想去。",
        "ask whether you could go once less a week, and see if you start to miss it.",
      ],
    },
  },
  {
    name: "am-i-failing",
    matter: "study",
    side: "doing",
    howFirst: true,
    isForAll: true,
    cues: [
      /(会不会|要)(挂科|挂了|不及格)|(这门|这科).{0,8}(挂|不及格)(吗|怎么办)/,
      /\b(am i|will i|gonna|going to|i'?m) (going to |gonna )?(fail|flunk|failing|flunking) (\w+ ){0,3}(stats|statistics|calc\w*|math|algebra|geometry|physics|chem\w*|bio\w*|econ\w*|history|english|spanish|french|class|course|grade|semester)\b/,
    ],
    how: [
      "算一算：期末要考多少分才过？去问老师，今天就问。",
      "Work it out: which grade do you need on the final? Ask your teacher this week.",
    ],
    means: [
      "怕的时候觉得全完了，算出来常常只差十几分，补两章就够。",
      "When you're scared, it all seems lost. On paper it's often a few points, and two chapters can bring them.",
    ],
    watch: [
      "别躲着不去上课，那才真会挂。能退的课，看清哪天截止。",
      "don't stop going to class. That's what really makes people fail. And look up the last day to drop it.",
    ],
    yes: {
      when: "today",
      text: [
        "圈出老考的三样，今晚做第一样。",
        "circle the three things that always come up, and do the first one tonight.",
      ],
    },
    no: {
      when: "week",
      text: ["找老师答疑，带上一道你真不会的题。", "go to office hours with one problem you truly can't do."],
    },
  },
  {
    name: "told-major",
    matter: "study",
    side: "people",
    howFirst: true,
    cues: [
      /(告诉|跟)(爸妈|父母|家里|我爸|我妈).{0,10}(转专业|换专业|退学|挂科|不想读)/,
      /\btell (my )?(parents|mom|dad|family)\b.{0,20}\b(chang\w+ (my )?major|switched (my )?major|dropp\w+ (out|a class)|failed out|not going to (med|law|grad) school|don'?t want to be a)\b/,
    ],
    how: [
      "说，带着打算一起说：换成什么，几时毕业，花多少钱。",
      "Yes, and bring the plan along: what it is now, when you'll finish, what it costs.",
    ],
    means: [
      "爸妈怕的多半是你没想好。三个答得出来的数，比一场大道理管用。",
      "Parents are mostly afraid that you haven't thought it through. Three clear answers do more than a speech.",
    ],
    watch: ["别等账单或者成绩单先到家。", "don't let the bill or the transcript get home before you do."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我换了专业，还是按时毕业。我讲给你们听为什么，讲完你们再问。”",
        "“I've changed my major, and I'll still finish on time. Let me tell you why, and then ask me anything.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先跟好说话的那个讲，请他陪你去跟另一个说。",
        "tell the easier one first, and ask for help with the other.",
      ],
    },
  },
  {
    name: "share-room",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(跟|和)(弟弟|妹妹|哥哥|姐姐|宝宝).{0,8}(一个|同一个|共用|睡一)(房间|屋|间|张床)/,
      /\bshare (my|a) (room|bedroom|bed)\b.{0,12}\bwith\b.{0,10}\b(brother|sister|baby|sibling|cousin|grandma)\b/,
    ],
    how: [
      "可能得分，可你能要一块只归你的地方。",
      "Maybe you do. But you can ask for a corner that's only yours.",
    ],
    means: [
      "家里就那么多房间，不是因为你不重要。一个架子、一道帘子、一张不许碰的桌子，就好多了。",
      "There are only so many rooms, and that isn't about you. A shelf, a curtain or a desk nobody may touch helps a lot.",
    ],
    watch: [
      "睡不好、没法写作业，就告诉爸妈，换个法子。有人碰你让你不舒服，马上说。",
      "if you can't sleep or do homework, say so. If anybody touches you in a way you don't like, tell somebody at once.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我愿意一起住。能不能给我一个带锁的盒子，八点到九点屋里归我？”",
        "“I'll share. Can I have a box with a lock, and the room to myself from seven to eight?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "画一张房间的图，写上哪边是谁的，拿给爸妈看。",
        "draw the room, mark whose side is whose, and show it to your parents.",
      ],
    },
  },
  {
    name: "cheated-on-test",
    matter: "study",
    side: "rest",
    howFirst: true,
    isForAll: true,
    cues: [
      /我.{0,6}(考试|测验|作业).{0,6}(作弊|抄了|偷看).{0,20}|我作弊了/,
      /\bi (cheated|copied|peeked)\b.{0,10}\b(on|in|during|at|from)\b.{0,6}\b(a|the|my|an)\b.{0,12}\b(test|exam|quiz|paper|homework|final|midterm)\b/,
    ],
    how: [
      "去跟老师说，自己去说，比被发现好得多。",
      "Go and tell your teacher yourself. That's far better than being found out.",
    ],
    means: [
      "难受说明你不是那样的人。说完会丢几分，换回来的是晚上睡得着。",
      "You feel bad because it isn't like you. It may cost you some points, and you'll sleep again.",
    ],
    watch: [
      "在大学里，先问清学校怎么处理，找导师陪你去。别拉同学下水。",
      "in college, find out the rules first, and ask your advisor to come along. Don't name anybody else.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“上次考试我抄了第三题。是我不对，我想重做一份。”",
        "“I copied number three on the test. That was wrong, and I'd like to take it again.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先告诉一个信得过的人，再把那一章真的学会。",
        "tell somebody you trust first, and then really learn that chapter.",
      ],
    },
  },
  {
    name: "curfew",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(门禁|晚(点|一点)(回家|回来)|几点回家).{0,12}(爸妈|妈|爸|商量|说|同意|偷偷)?/,
      /\bcurfew\b|\bstay out (late|later|past)\b|\bsneak (out|in)\b(?!.{0,20}\b(brother|sister|son|daughter)\b)/,
    ],
    how: [
      "去要，别溜。说清去哪儿、跟谁、怎么回来。",
      "Ask, and don't sneak. Say where, with whom, and how you'll get home.",
    ],
    means: [
      "大人怕的不是十点，是不知道你在哪儿。按时回来三次，第四次就好商量。",
      "They aren't afraid of ten o'clock. They're afraid of not knowing. Be on time three times, and the fourth talk is easy.",
    ],
    watch: [
      "要是在外面害怕了，几点都打电话叫人来接，先回家再说别的。",
      "if you're ever scared out there, call to be picked up, at any hour. The talking can wait until you're home.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“星期六能不能十一点？小林妈妈送我们，十点半我发个消息。”",
        "“Could it be eleven on Saturday? Sam's mom drives us, and I'll text you at ten thirty.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "这次不行，就问：“要怎么样，下次就可以？”",
        "if it's a no, ask, “What would make it a yes next time?”",
      ],
    },
  },
  {
    name: "no-partner",
    matter: "friends",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /(没人|没有人|谁都不).{0,4}(跟|和|愿意跟|想跟)我.{0,4}(一组|搭档|同桌|组队|坐)/,
      /\b(nobody|no one|noone)\b.{0,8}\b(wants to|will|picks?|chose|chooses)\b.{0,10}\b(be my partner|work with me|sit with me|me for (the|their) (team|group))\b|\b(always|last) picked last\b/,
    ],
    how: [
      "下次先问一个也常常剩下的人：“我们一组？”",
      "Next time, ask somebody who's often left over, too: “Want to work together?”",
    ],
    means: [
      "大家只是抓最近的那个，不是在选谁好。你先开口，就不用等了。",
      "People grab whoever's closest. It isn't a list of who's best. If you ask first, you needn't wait.",
    ],
    watch: [
      "要是他们笑你、躲你，今天就告诉老师和家里人，那不是你的错。",
      "if they laugh at you or move away, tell your teacher and your family today. It isn't your fault.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“老师，下次能不能您来分组？”",
        "“Could you choose the groups next time?” You can ask your teacher that in private.",
      ],
    },
    no: {
      when: "today",
      text: [
        "想一样你会做的：画图、计时、讲笑话。明天带着它去。",
        "think of something you're good at, such as drawing or keeping time, and offer that tomorrow.",
      ],
    },
  },
  {
    name: "late-major",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(大[二三四]|现在).{0,6}(转|换)专业.{0,6}(晚|来得及|还能)/,
      /\b(too late|late)\b.{0,10}\b(to )?(change|switch|pick)\b.{0,6}\bmajors?\b/,
    ],
    how: [
      "多半来得及。先问导师：已经修的学分还算几个，要多读几个学期？",
      "Probably not. Ask your advisor how many credits would still count, and how many semesters it adds.",
    ],
    means: [
      "多一年，比三十年做不喜欢的事短。有时候加一个辅修，就够你去找想做的工作。",
      "One more year is short against thirty in the wrong job. Sometimes a minor is enough to get you there.",
    ],
    watch: [
      "奖学金和签证有没有期限，先查清。",
      "find out first whether your aid or your visa has an end date.",
    ],
    yes: {
      when: "week",
      text: [
        "去旁听新专业最难的那门课，别听最有趣的。",
        "sit in on the hardest class of the new major, and not the most fun one.",
      ],
    },
    no: {
      when: "week",
      text: [
        "留在原来的专业，就选一门最近你想做的课，下学期开始。",
        "if you stay, choose one class next term that leads toward what you'd like to do.",
      ],
    },
  },
];
