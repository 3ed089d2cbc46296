import type { Subject } from "./subject";

/** Matches and raffles, cars and names: what people ask in passing. */
export const daily: readonly Subject[] = [
  {
    name: "unsafe-car",
    matter: "travel",
    side: "doing",
    howFirst: true,
    cues: [
      /(轮胎|刹车|方向盘?|安全带).{0,12}(磨|秃|坏|软|响|抖|失灵|跑偏|不灵|老化|鼓包)/,
      /\b(tires?|brakes?|steering|seat ?belts?)\b.{0,24}\b(bald|worn|bad|squeal\w*|grind\w*|soft|broken|shak\w*|going out)\b|\b(bald|worn) (tires?|brakes?)\b/,
    ],
    how: ["先修好、换好，再上路。", "Have it fixed before you drive again."],
    means: [
      "路滑的时候，差的就是这一点。省下的钱，一次事故赔不起。",
      "On a wet road this is what makes the difference. What you save now won't pay for one accident.",
    ],
    watch: [
      "已经抖、跑偏、刹不住的，别自己开去修，叫拖车。",
      "if it shakes, pulls to one side or hardly brakes, don't drive it to the garage. Have it towed.",
    ],
    yes: {
      when: "today",
      text: [
        "去修理店量一下还剩多少，问哪两样最急，先换那两样。",
        "have a garage check it, and ask what can't wait. Do that first.",
      ],
    },
    no: {
      when: "today",
      text: [
        "多问两家价，再问能不能分两次付。",
        "ask two more garages for a price, and whether you can pay in two parts.",
      ],
    },
  },
  {
    name: "biting-dog",
    matter: "animals",
    side: "people",
    howFirst: true,
    cues: [
      /咬过人.{0,12}狗|狗.{0,8}咬过.{0,30}(娃|孩子|宝宝|小孩|岁)|(娃|孩子|宝宝|小孩).{0,30}狗.{0,8}(咬过|凶)/,
      /\bdog\b.{0,30}\b(has bitten|bit|bites|bitten)\b.{0,80}\b(baby|toddler|kids?|child|grand\w+|\d[- ]year[- ]old)\b|\b(baby|toddler|kids?|child)\b.{0,80}\bdog\b.{0,30}\b(has bitten|bit|bites|bitten)\b/,
    ],
    how: [
      "别让它跟孩子待在一个屋里，一分钟也不行。",
      "Don't let that dog be in the same room as a small child, not for a minute.",
    ],
    means: [
      "小孩会抓耳朵、抢骨头，狗来不及想。大人在旁边看着，也常常慢一步。",
      "Small children grab ears and bones, and a dog doesn't stop to think. Even with a grown-up beside them, it's often too late.",
    ],
    watch: [
      "已经咬了，哪怕只破一点皮，先用肥皂水冲一刻钟，马上去医院。",
      "if it has happened, even with a small wound, wash it with soap for fifteen minutes and see a doctor at once.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“您来我们特别高兴。狗这几天送去寄养，钱我们出，孩子太小，我不敢赌。”",
        "“We're so glad you're coming. Let us pay for a kennel. The little one is too small for me to risk it.”",
      ],
    },
    no: {
      when: "week",
      text: ["现在就去订寄养，过节那几天最抢手。", "book a kennel now. They fill up before the holidays."],
    },
  },
  {
    name: "drive-tired",
    matter: "travel",
    side: "rest",
    howFirst: true,
    cues: [
      /(开|跑|赶)(大|货|卡|长途|夜)?(车|路|高速|长途)?.{0,40}(困|犯困|眯|打盹|没睡|熬夜|通宵|连续开).{0,60}(还是|赶|走|开|到|吗)|(困|没睡|眯了).{0,30}(公里|高速|开车|上路)|连夜(开|赶|走)/,
      /\b(tired|sleepy|no sleep|haven't slept|nodding off|been up)\b.{0,60}\b(driv(e|ing)|miles|road|haul)\b|\b(driv(e|ing)|miles|haul)\b.{0,60}\b(tired|sleepy|no sleep|haven't slept|nodding off|through the night)\b/,
    ],
    how: ["先睡够了再走。", "Sleep first, and drive when you're rested."],
    means: [
      "困着开车，跟喝了酒开车差不多。晚到半天，赔得起；打一个盹，赔不起。",
      "Driving sleepy is about as bad as driving drunk. You can make up for half a day. You can't make up for three seconds with your eyes closed.",
    ],
    watch: [
      "开窗、放歌、喝浓茶，只顶一小会儿。哈欠连着打，就近停下来。",
      "an open window, music and coffee help for a few minutes. If you keep yawning, stop at the next place.",
    ],
    yes: {
      label: ["可以这样回", "You could write"],
      text: [
        "“我在服务区休息，明天上午出发，大概几点到，路上给您发位置。”发完就关灯。",
        "“I have to rest. I'll leave in the morning and send you my position on the way.” Then turn off the light.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "把车停在亮的地方，锁好门，定个闹钟。醒了先下车走两圈，再上路。",
        "park where it's light, lock the doors, and set an alarm. When you wake up, walk around before you start.",
      ],
    },
  },
  {
    name: "trip-with-illness",
    matter: "travel",
    side: "rest",
    howFirst: true,
    cues: [
      /(血压|心脏|糖尿|膝盖|腿脚?|腰|哮喘).{0,12}(高|不好|疼|病|不行|不利索).{0,40}(玩|旅|爬|坐飞机|出远门)|(玩|旅|爬|坐飞机|出远门).{0,40}(血压|心脏|糖尿|膝盖|腿脚?|腰|哮喘).{0,12}(高|不好|疼|病|不行|不利索)/,
      /\b(trip|travel|cruise|hike|climb|fly|flight)\b.{0,60}\b(blood pressure|bad (knees?|heart|hip|back)|diabet\w*|asthma)\b|\b(blood pressure|bad (knees?|heart|hip|back)|diabet\w*|asthma)\b.{0,60}\b(trip|travel|cruise|hike|climb|fly|flight)\b/,
    ],
    how: ["医生点头就去，走得慢一点。", "Go if your doctor says yes, and take it slowly."],
    means: [
      "要紧的不是去不去，是一天走多少。坐缆车、半天歇在房里，一样算去过。",
      "What matters is how much you do in a day. With the cable car and a rest after lunch, you've still been there.",
    ],
    watch: [
      "药多带三天的，放在随身的包里。胸口闷、头晕、喘不上气，就停下来找医生。",
      "take three extra days of your pills, in your hand luggage. With a tight chest, dizziness or no breath, stop and see a doctor.",
    ],
    yes: {
      when: "today",
      text: [
        "给开药的医生打个电话，问两句：能去几天？哪些不能做？把答复说给不放心的人听。",
        "call your doctor with two questions: how long, and what should I leave out? Tell the answer to whoever worries.",
      ],
    },
    no: {
      label: ["跟一起去的人可以这样说", "You could tell the others"],
      text: [
        "“我去，爬高的那天我在山下喝茶，等你们。”",
        "“I'm coming. On the day of the climb I'll have tea at the bottom and wait for you.”",
      ],
    },
  },
  {
    name: "wont-follow",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(下面|手下|下属|组员|老员工|老资格|带的人|徒弟|店员).{0,40}(不干|不听|不服|顶嘴|敷衍|糊弄|拖着|嗯嗯啊啊|阴奉阳违|阳奉阴违|使唤不动|叫不动|摆老资格)/,
      /\b(team|employee|staff|report|worker|guy)\b.{0,50}\b(won't (listen|do)|ignores me|doesn't (listen|respect|do what)|talks back|older than me)\b/,
    ],
    how: [
      "别治，先单独请教一次：“这件事换了您，会怎么安排？”",
      "Don't fight it. Ask, alone, “How would you go about this?”",
    ],
    means: [
      "老资格的人不怕多干活，怕的是被新来的比下去。给一块归他说了算的事，多半就动了。",
      "People with many years behind them don't mind the work. They mind being passed by. Give them something in which they have the last word.",
    ],
    watch: [
      "别当着大家点名，也别绕过去自己把活干了。干一回，往后就都是你的。",
      "don't call anybody out in front of the others, and don't do the work yourself. Do it once, and it's yours.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这一块您最熟，交给您定。星期四下班前我要看到结果，缺什么您跟我说。”",
        "“You know this best, so it's yours to decide. I need it by Thursday evening. What do you need from me?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说过两回还不动，就把哪天、哪件事写下来，拿去跟你的上司商量。",
        "if nothing moves after two talks, write down what happened and when, and take it to your own boss.",
      ],
    },
  },
  {
    name: "blamed-for-leak",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /(楼下|邻居|物业).{0,16}(说|怪|赖|非说).{0,4}(是)?我(们)?家.{0,10}(漏|渗|泡)/,
      /\b(downstairs|neighbor|below)\b.{0,40}\b(says?|claims?|blames?)\b.{0,40}\b(leak\w*|water|ceiling)\b/,
    ],
    how: ["先别赔。请物业上门，找到漏的那根管子再说。", "Don't pay yet. Have somebody find the pipe first."],
    means: [
      "地是干的，也可能漏在墙里；也可能是公用的管子，那就归物业。没查以前，谁说的都不算。",
      "It can leak inside a wall while your floor is dry. It can also be a pipe that belongs to the building. Until somebody has looked, nobody knows.",
    ],
    watch: [
      "别当场写条子认下来，也别把门一关不理。查的那天，让邻居也在场。",
      "sign nothing, and don't shut the door on them either. Have your neighbor there when it's checked.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“咱们先一起找到漏的地方。真是我家的，我来修，该赔的照单子赔。”",
        "“Let's find the leak together. If it's mine, I'll fix it and pay what the repair costs.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "关掉家里的总阀一个钟头，看水表走不走、楼下还滴不滴。拍下来。",
        "turn off your water for an hour. See whether the meter moves and whether it still drips below. Take pictures.",
      ],
    },
  },
  {
    name: "match",
    matter: "other",
    side: "rest",
    isUpToOthers: true,
    cues: [
      /(国足|球队|足球|篮球|湖人|勇士|主队|队|比赛|决赛|电竞|edg|ig|t1).{0,10}(能赢|会赢|赢不赢|赢吗|夺冠|拿冠军|出线|晋级)/,
      /^(?!.*\b(bet|odds|money on)\b).*(\b(will|can|are|is) (the )?[\w ]{2,24} (win (the|their|our)|win|beat|make the playoffs|gonna win|going to win)\b.{0,40}\b(game|match|cup|bowl|series|tonight|season|title|league|final|championship|playoffs|tournament|trophy)\b)/,
    ],
    how: ["踢完才知道。", "You'll know when it's over."],
    means: ["当然，球不听这个，图个热闹。", "The ball doesn't know that, of course. It's for fun."],
    watch: ["别拿它去下注。", "don't bet on it."],
    yes: {
      when: "today",
      text: [
        "约一个支持对面的人一起看，输的那个买夜宵。",
        "watch it with somebody who's for the others. The loser gets the snacks.",
      ],
    },
    no: {
      when: "today",
      text: [
        "约个人一起看，输了也有人陪你骂两句。",
        "watch it with somebody. If it goes badly, at least you can groan together.",
      ],
    },
  },
  {
    name: "raffle",
    matter: "other",
    side: "rest",
    howFirst: true,
    cues: [
      /^(?!.*(彩票|双色球|大乐透|刮刮乐|赌)).*(抽奖|抽中|抽到(了)?奖)/,
      /^(?!.*\b(lottery|powerball|mega millions|casino|scratch)\b).*\b(raffle|door prize|giveaway|sweepstakes|secret santa)\b/,
    ],
    how: [
      "谁也算不出来，抽的时候笑着上去就好。",
      "Nobody can know that. Just enjoy the moment when they draw.",
    ],
    means: [
      "奖品一件，人一屋子，轮不到是常事。中了，是白得的一份高兴。",
      "There's one prize and a room full of people, so mostly it's somebody else. If it's you, it's a gift.",
    ],
    watch: [
      "说你中了奖、要先交钱才能领的，是骗子。",
      "if somebody says you've won and have to pay first, it's a scam.",
    ],
    yes: {
      when: "today",
      text: ["把号码放在摸得到的口袋里，听见了别发愣。", "keep your number where you can find it."],
    },
    no: {
      when: "today",
      text: [
        "先给自己定个小奖：不管中没中，回家路上买一杯爱喝的。",
        "choose a small prize of your own: something good on the way home, whether you win or not.",
      ],
    },
  },
  {
    name: "spell",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /下(了)?咒|下(了)?降头|下(了)?蛊|中邪|鬼(上身|压床|缠)|被(人)?(诅咒|施法|作法)|小人(作祟|缠身|害我)/,
      /\b(hexed?|put a (curse|hex|spell) on|evil eye|possessed|black magic|jinxed)\b/,
    ],
    how: ["没有人能给你下咒。", "Nobody can put a spell on you."],
    means: [
      "倒霉事凑在一起，人就会想找个原因。多半是累了、睡少了，小错才一个接一个。",
      "When bad things come together, we look for a reason. Mostly it's tiredness, and one small mistake leads to the next.",
    ],
    watch: [
      "谁说能替你化解、要你掏钱，就是骗子。要是老觉得有人要害你，或者听见别人听不见的声音，这几天就去看医生。",
      "whoever offers to take it off for money is a fraud. And if you keep feeling that somebody is after you, or hear what others don't, see a doctor this week.",
    ],
    yes: {
      when: "today",
      text: [
        "把最近的倒霉事写下来，一件一件找原因。找得到的，划掉。再早睡一个钟头。",
        "write down what's gone wrong, and look for an ordinary reason for each. Cross those out. Then go to bed an hour early.",
      ],
    },
    no: {
      when: "today",
      text: [
        "去跟一个让你踏实的人吃顿饭，别一个人在屋里琢磨。",
        "have dinner with somebody who makes you feel safe, and don't brood alone.",
      ],
    },
  },
  {
    name: "new-name",
    matter: "self",
    side: "doing",
    cues: [
      /^(?!.*(孩子|儿子|女儿|娃)).*(改(个)?(名字?|姓)(?!次)|换(个)?名字)/,
      /\bchang(e|ing) my (first |last |sur)?name\b|\b(take|keep) (his|my|her) (last |maiden )?name\b/,
    ],
    how: [
      "先让家里人和朋友叫一个月，再去改证件。",
      "Have your family and friends use it for a month before you change the papers.",
    ],
    means: [
      "名字是别人叫的。听着回不回头，一个月就知道。运气不会跟着名字走，心情会。",
      "A name is for others to call. After a month you'll know whether you turn around. It won't change your luck, but it may well change how you feel.",
    ],
    watch: [
      "身份证、银行卡、学历、社保都要跟着改，先问清要跑几趟。",
      "passport, bank, diplomas and contracts all have to follow. Find out first how much that is.",
    ],
    yes: {
      when: "week",
      text: [
        "把新名字写在外卖单上用几次，再签二十遍看看顺不顺手。",
        "use it for takeout orders, and sign it twenty times to see how it feels.",
      ],
    },
    no: {
      when: "week",
      text: [
        "留着原来的，另取一个小名、笔名，只给你挑的那几个人叫。",
        "keep the old one, and choose another for the few people who may use it.",
      ],
    },
  },
  {
    name: "give-pet-away",
    matter: "animals",
    side: "people",
    howFirst: true,
    cues: [
      /(猫|狗|兔子?|龟|鸟|鹦鹉|仓鼠|宠物).{0,8}(送人|送给别人).{0,4}(合适|行|可以|好)(吗|不)|(要不要|该不该|想|得|只能|打算)把(我家|家里)?的?(猫|狗|兔子|宠物|它|毛孩子).{0,4}(送人|送走|送给别人)(?!了)|(猫|狗|宠物).{0,10}(养不了|没时间养).{0,12}(怎么办|送|吗)/,
      /\b(puppy|dog|cat|kitten|rabbit)\b.{0,80}\b(give|take|bring|send) (him|her|it|them) back\b|\b(should i|should we|have to|need to|thinking of|thinking about) (rehome|rehoming|giv(e|ing) (up|away)|get(ting)? rid of) (my|our|the) (\w+ )?(dog|cat|puppy|kitten|rabbit|pet|bird)\b/,
    ],
    how: [
      "先弄清是哪一样过不下去：钱、时间，还是过敏？",
      "First find out what it is that doesn't work: money, time, or an allergy.",
    ],
    means: [
      "只缺时间，可以请人遛、请人喂；过敏，去问医生有没有办法。真过不下去，替它找个好人家，也是疼它。",
      "For lack of time there are neighbors and sitters, and for an allergy there's a doctor. If it really can't go on, finding it a good home is love, too.",
    ],
    watch: [
      "别放到路边、小区里，它活不下来。也别急着给头一个来要的人。",
      "never just let it go outside. It won't survive. And don't take the first person who answers.",
    ],
    yes: {
      when: "week",
      text: [
        "先问熟人，再问领养站。去新家看一眼，带上它的毯子和病历，说好一个月里可以还回来。",
        "ask friends first, then a shelter. See the new home, send the blanket and the vet's papers along, and agree that it may come back within a month.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个人先寄养两个星期。你要是天天想它，就接回来，把最难的那一样改掉。",
        "find somebody to take it for two weeks. If you miss it every day, bring it back and change what was hardest.",
      ],
    },
  },
  {
    name: "buy-car",
    matter: "money",
    side: "doing",
    howFirst: true,
    cues: [
      /^(?!.*([万存贷弟哥]|给(儿子|女儿|孩子|他|她))).*(买|换)(一?辆|台|个)?(新)?(车|电车|油车|二手车|新能源|电动车|摩托车?)(?!票|位|险|厘|子配|库|胎)/,
      /\b(buy|buying|get|getting|lease|leasing) (a|an|another|my first) (\w+ )?(car|truck|suv|ev|tesla|motorcycle)\b|\b(new|electric) (car )?or (a )?(used|gas|hybrid)\b/,
    ],
    how: [
      "照你平常的一个星期挑，别照一年一次的长途挑。",
      "Choose for your ordinary week, and not for the one long trip a year.",
    ],
    means: [
      "一星期开不到三天的，打车、租车往往更省。天天开、家里能充电，电车省；常跑长途，油车省心。二手的便宜，修起来也要钱。",
      "If you'd drive on fewer than three days a week, cabs and rentals are often cheaper. With a plug at home and daily trips, electric pays. For long roads, gas is simpler. Used costs less to buy and more to mend.",
    ],
    watch: [
      "一个月要花的不只是车贷：油或者电、停车、保险、保养，加起来别超过工资的一成半。",
      "it's not only the payments. With fuel, parking, insurance and repairs, keep it below fifteen percent of what you earn.",
    ],
    yes: {
      when: "week",
      text: [
        "看中的那款，先租一个周末：停一次家门口，装一次平常要装的东西。",
        "rent the one you like for a weekend. Park it at home once, and load what you usually carry.",
      ],
    },
    no: {
      when: "week",
      text: [
        "记一个月的路：去哪儿、几趟、打车多少钱。月底一加，买不买就清楚了。",
        "write down a month of trips and what they cost without a car. Then add it up, and you'll know.",
      ],
    },
  },
  {
    name: "flatmate",
    matter: "home",
    side: "people",
    cues: [
      /^(?!.*(吵|水电)).*(和|跟)(网友|朋友|同事|同学|闺蜜|陌生人|男生|女生|别人).{0,4}(合租|一起租|一起住)/,
      /\b(move in|live|share (a|an) (flat|apartment|house|place)|room) with (a friend|my (best )?friend|friends|a stranger|strangers|a coworker)\b/,
    ],
    how: [
      "先见两面，把房租、客人、打扫这三样说定。",
      "Meet twice, and settle three things: rent, guests and cleaning.",
    ],
    means: [
      "好朋友不一定是好室友。过得下去的两个人，要的是差不多的睡觉时间，差不多的干净。",
      "Good friends don't always make good roommates. What you need in common is bedtime, and what counts as clean.",
    ],
    watch: [
      "合同上要有你的名字，押金转给谁，留个凭据。没见过真人的，先视频，再带个朋友去看房。",
      "your name belongs on the lease, and get a receipt for the deposit. If you've never met, begin with a video call and bring a friend to see the place.",
    ],
    yes: {
      when: "week",
      text: [
        "问对方两句：“上一个室友为什么搬走？”“周末早上你几点起？”",
        "ask two things: “Why did your last roommate leave?” and “When do you get up on a Sunday?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "看看一个人住的小单间，远一点、旧一点的也算进去，比比差多少钱。",
        "look at small places for yourself, a bit older or farther out, and see what the difference really is.",
      ],
    },
  },
  {
    name: "solo-trip",
    matter: "travel",
    side: "doing",
    howFirst: true,
    cues: [
      /^(?!.*(激动|第[一二三四五]天|回来)).*(一个人|独自|自己一个人)(去|出去|到)?.{0,8}(旅行|旅游|自驾|徒步|玩(?!游戏|手机)|穷游)/,
      /\b(solo (trip|travel\w*)|(travel|trip|hike|road trip)\w* (alone|by myself|on my own|solo))\b/,
    ],
    how: [
      "可以去，每天定一个钟点给一个人报平安。",
      "Go, and check in with one person at the same time every day.",
    ],
    means: [
      "一个人出门，想停就停，想走就走，头一天会有点空，第三天就舍不得回来了。",
      "Alone, you stop where you like and leave when you like. The first day may feel empty. By the third you won't want to go home.",
    ],
    watch: [
      "天黑以前到住处，酒别喝到站不稳，没有信号的山和沙漠不要一个人进。",
      "be where you're staying before dark, don't get drunk, and never go alone where there's no signal.",
    ],
    yes: {
      when: "today",
      text: [
        "头一晚的住处先订好，行程和房间号发给一个人。别的空着，路上再说。",
        "book the first night, and send somebody your route and the address. Leave the rest open.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先试一个晚上，去两个钟头能到的地方。睡得好，就订远的。",
        "try one night first, somewhere two hours away. If you sleep well, book the long one.",
      ],
    },
  },
  {
    name: "bad-weather",
    matter: "travel",
    side: "doing",
    howFirst: true,

    cues: [
      /(雨大|大雨|暴雨|台风|大雪|暴雪|大雾|冰雹|结冰|雷暴|洪水).{0,24}(去不去|还去|出车|出不出|出门|开车|上路|爬山|海边|能走|能开|能去|要不要)/,
      /\b(forecast|weather)( \w+){0,3} (awful|terrible|bad|horrible|rain)\b|\b(storm|hurricane|blizzard|heavy rain|snowstorm|icy roads|flood\w*|typhoon|tornado)\b.{0,50}\b(drive|go|travel|leave|beach|hike|work|safe)\b/,
    ],
    how: [
      "看预警，别看运气：橙色、红色就别去。",
      "Go by the weather warning and not by luck. If there's one out, stay.",
    ],
    means: [
      "晚一天走，亏的是钱，或者一顿埋怨。水没过半个车轮，亏的就不止这些。",
      "A day later costs some money or an angry word. Water up to the wheels costs a lot more.",
    ],
    watch: [
      "桥洞、河边、海边别停车。路面的水看不见底，就掉头。",
      "don't stop under bridges, by rivers or at the shore. If you can't see the road under the water, turn around.",
    ],
    yes: {
      when: "today",
      text: [
        "查一下两个钟头以内的雷达图，再问一个正在路上的人。真要去，告诉家里走哪条路、几点到。",
        "look at the radar, and ask somebody who's on the road. If you do go, tell someone your route and when you'll be there.",
      ],
    },
    no: {
      when: "today",
      text: [
        "发一句：“天气不好，改到明天。”多数人松一口气。",
        "write, “The weather's bad. Let's make it tomorrow.” Most people will be relieved.",
      ],
    },
  },
  {
    name: "parking",
    matter: "home",
    side: "people",
    howFirst: true,

    cues: [
      /(车位|停车位|车库|门口).{0,10}(被(人)?占|占了|堵)|堵(了|住)?我(的)?车/,
      /\b(park(s|ed|ing)? in my (spot|space|driveway)|block(s|ed|ing) my (driveway|car|garage)|took my parking)\b/,
    ],
    how: [
      "先拍照，再打挪车电话，别动那辆车。",
      "Take a picture, call whoever runs the parking, and don't touch the car.",
    ],
    means: [
      "多半是贪方便，一个电话就下来了。划一道、贴张骂人的纸，有理的就成了他。",
      "Mostly it's laziness, and one call is enough. With a scratch or a rude note you'd be the one in the wrong.",
    ],
    watch: [
      "急着走就打 122 或者物业，别堵回去，两辆车都走不了。",
      "if you have to leave, call the building or the traffic police. Don't block them in: then nobody gets out.",
    ],
    yes: {
      when: "today",
      text: [
        "在挡风玻璃上夹一张纸：“这是我的车位，请打这个电话，谢谢。”",
        "put a note under the wiper: “This is my spot. Please call me at this number. Thank you.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "老是这样，就请物业装个地锁，或者在地上写车牌号。",
        "if it keeps happening, ask for a lock or have your number painted on the ground.",
      ],
    },
  },
  {
    name: "home-help",
    matter: "home",
    side: "people",
    howFirst: true,

    cues: [
      /(请|找|换)(个)?(阿姨|保姆|钟点工|家政|月嫂|育儿嫂)|(阿姨|保姆|钟点工|月嫂).{0,10}(手脚不|偷|不干净|偷懒|换|辞)/,
      /\b(hire|get|fire|replace) (a |the |my |our )?(nanny|cleaner|housekeeper|maid|babysitter|cleaning lady)\b|\b(nanny|cleaner|housekeeper|babysitter)\b.{0,24}\b(steal\w*|stole|trust|lazy|late)\b/,
    ],
    how: ["先试三次，每次都把要做的写成一张单子。", "Try it three times, with a written list each time."],
    means: [
      "合不合得来，看单子最清楚：做完的打勾，没做的当面说。光靠感觉，两边都委屈。",
      "A list tells you best whether it works: what's done gets a tick, and what isn't, you talk about. With feelings alone, both sides end up hurt.",
    ],
    watch: [
      "少了东西，先把家里找一遍，没看见就别说是谁拿的。带孩子的，查证件、打电话问上一家。",
      "if something's missing, search your home first, and accuse nobody without proof. For children, check the papers and call the last family.",
    ],
    yes: {
      when: "week",
      text: [
        "算一笔账：你一个钟头挣多少，她一个钟头收多少。省下来的钟头，先想好拿来做什么。",
        "compare what an hour of yours earns with what an hour of help costs. And decide what the free hours are for.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先从一星期两个钟头、只做最烦的那一样开始。",
        "begin with two hours a week, for the one chore you hate most.",
      ],
    },
  },
  {
    name: "neuter",
    matter: "animals",
    side: "doing",
    howFirst: true,

    cues: [
      /^(?!.*(回来|做完|之后|以后|刚)).*绝育|(要不要|该不该)给(猫|狗|它).{0,4}(阉|做手术)/,
      /\b(spay|neuter|get (him|her|it) fixed)\b/,
    ],
    how: ["多半该做，哪个月做，问兽医。", "Mostly yes. Ask the vet in which month."],
    means: [
      "做了，跑丢的、打架的、半夜嚎的都少，有几种病也不容易得。它不会觉得少了什么。",
      "Afterward they run away less, fight less and howl less, and some illnesses become rarer. They don't miss anything.",
    ],
    watch: [
      "年纪大、有心脏病、正在发情的，先让兽医查一遍再定。",
      "with an old animal, a weak heart, or one in heat, have the vet check first.",
    ],
    yes: {
      when: "week",
      text: [
        "打电话问三样：要不要空腹，总共多少钱，当天能不能接回家。",
        "call and ask whether it should come on an empty stomach, what it costs in all, and whether it can come home the same day.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先约一次体检，把你不放心的那一样当面问清。",
        "make an appointment for a checkup, and ask about what worries you.",
      ],
    },
  },
  {
    name: "lost-bird",
    matter: "lost",
    side: "doing",
    howFirst: true,

    cues: [
      /(鹦鹉|鸟|八哥|文鸟|玄凤).{0,6}(飞走|飞了|飞出去|丢了|跑了)/,
      /\b(bird|parrot|cockatiel|budgie|parakeet|canary|cockatoo)\b.{0,16}\b(flew|escaped|got out|lost|missing|gone)\b/,
    ],
    how: [
      "把笼子挂到窗外，门开着，放上它爱吃的。",
      "Hang the cage outside with the door open and its favorite food inside.",
    ],
    means: [
      "头一天多半就在附近的树上，饿了会往熟悉的声音飞。清早和傍晚最容易听见它叫。",
      "On the first day it's mostly in a tree close by, and hunger brings it toward voices it knows. Dawn and dusk are best for hearing it.",
    ],
    watch: [
      "别爬树去抓，它会再飞。夜里看清在哪根枝上，天一亮就去。",
      "don't climb after it: it'll fly on. Note the branch at dusk, and be there at first light.",
    ],
    yes: {
      when: "today",
      text: [
        "放它平时听的声音，请邻居抬头看看阳台和空调外机。发到小区群里，带照片。",
        "play the sounds it's used to, ask neighbors to look up at their balconies, and post a picture.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给附近的宠物医院、鸟店各打一个电话。好多鸟是被别人先收留的。",
        "call the vets and pet shops nearby. Many birds are taken in by somebody else first.",
      ],
    },
  },
  {
    name: "papers-in-time",
    matter: "travel",
    side: "doing",
    howFirst: true,

    cues: [
      /(护照|签证|通行证|身份证).{0,10}(过期|到期|来得及|来不及|办得下来)/,
      /\b(passport|visa|id|license)\b.{0,24}\b(expir\w*|in time|on time|renew\w*)\b/,
    ],
    how: [
      "今天就约号，能加急就加急。",
      "Make the appointment today, and pay for the fast way if there is one.",
    ],
    means: [
      "好多国家要护照还剩六个月才让进，没过期也不一定走得了。",
      "Many countries want six months left on your passport, so it may be too short even before it runs out.",
    ],
    watch: [
      "证没到手，机票先订能退的。说花钱就能“内部加急”的中介，别信。",
      "until you have it, book only what can be refunded. And don't trust anybody who sells a secret shortcut.",
    ],
    yes: {
      when: "today",
      text: [
        "上官网查两样：现在办一本要几天，急用要带什么证明。",
        "look up two things on the official site: how long it takes now, and what proof they want if it's urgent.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先问航空公司和住处改期收不收钱，再定改到哪天。",
        "ask the airline and the hotel what a new date would cost, and then decide on one.",
      ],
    },
  },
  {
    name: "late-friend",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(朋友|闺蜜|同学|她|他).{0,6}(老|总是?|每次都?|经常)(迟到|放我鸽子|爽约|临时取消)/,
      /\b(friend|she|he|bestie)('s| is| are)? (always|never|keeps?) (late|cancel\w*|flak\w*|on time|standing me up)\b|\balways late\b/,
    ],
    how: [
      "接着约，约在你一个人等着也舒服的地方。",
      "Keep meeting, but somewhere you don't mind being alone.",
    ],
    means: [
      "迟到的人多半对谁都迟到，不是看轻你。可是你等的时间也是时间，说一回不算小气。",
      "People who are late are mostly late for everybody, and it isn't about you. Still, your time counts, and you may say so.",
    ],
    watch: ["电影、火车、饭店订位，别跟迟到的人绑在一起。", "leave trains and movie tickets out of it."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我等到两点二十，你没到我就先逛去了，来了给我打电话。”说了就照做。",
        "“I'll wait until twenty past, and then I'll start without you. Call me when you're there.” And then do it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "换个见法：你去对方家楼下，或者改成打电话。",
        "meet in another way: at their place, or by phone.",
      ],
    },
  },
  {
    name: "post-online",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(要不要|该不该|能不能)发(个)?(朋友圈|微博|小红书|抖音)|(要不要|该不该|想).{0,4}(退群|退出.{0,6}群)/,
      /\bshould i (post|leave the group chat|delete my (instagram|facebook|account))\b/,
    ],
    how: [
      "放一晚，明天早上还想，再动手。",
      "Leave it until the morning. If you still want to, press the button.",
    ],
    means: [
      "发出去、退出来，都只要一秒，解释起来要一个星期。晚上觉得非做不可的，早上常常忘了。",
      "Posting or leaving takes a second, and explaining it takes a week. What feels urgent at night is often forgotten by breakfast.",
    ],
    watch: [
      "里头有别人的脸、别人的事，先问一声。吓你、骚扰你的，不用等明天，截图，拉黑。",
      "if it shows somebody else's face or story, ask them first. And whoever harasses you can be blocked right now. Take a screenshot first.",
    ],
    yes: {
      when: "today",
      text: [
        "先给一个人看：“这条发出去，你会怎么想？”",
        "show it to one person first: “What would you think if you saw this?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先设成免打扰，或者只给几个人看。一个星期以后再说。",
        "mute it, or show it to a few people only. Look at it again in a week.",
      ],
    },
  },
  {
    name: "temple",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(要不要|该不该|想|适合).{0,4}(去)?(庙里|寺庙?|寺里|教堂|道观|烧香|拜拜|拜佛|求签|请佛像|供佛)/,
      /\bshould i (go to (church|temple|mass)|pray|light a candle)\b/,
    ],
    how: ["想去就去，图个心静。", "Go, if it gives you some peace."],
    means: [
      "坐一会儿，把心里的事从头说一遍，出来多半轻一点。要办的那件事，还得自己去办。",
      "Sit down, go through what's on your mind, and you'll mostly leave a little lighter. What has to be done still has to be done.",
    ],
    watch: [
      "香一份就够。拉着你说有灾、要花大钱化解的，转身就走。",
      "one candle or stick of incense is enough. If somebody tells you of a curse and wants money, walk away.",
    ],
    yes: {
      when: "week",
      text: [
        "挑个人少的早上去，手机关掉，待半个钟头。",
        "go on a quiet morning, turn off your phone, and stay half an hour.",
      ],
    },
    no: {
      when: "today",
      text: [
        "在家也行：点一盏灯，写一句你最盼的事，下面写一件你今天能做的。",
        "home will do, too: light a candle, write down what you hope for, and under it one thing you can do today.",
      ],
    },
  },
  {
    name: "long-way",
    matter: "self",
    side: "doing",

    cues: [
      /(我的)?(梦想|目标|愿望|心愿).{0,6}(能不能|能|会|可以)?.{0,2}(实现|成真|达成)|(要不要|还要|该不该)(再)?(坚持|放弃)(一下|下去)?[吗呢?？]*$/,
      /\b(will|can) my (dreams?|goals?|wish(es)?) (ever )?(come true|work out|happen)\b|\bshould i (give up|keep going|keep trying)[?!. ]*$/,
    ],
    how: ["切出这个月做得完的一块，先做那一块。", "Cut off a piece that fits into this month, and do that."],
    means: [
      "远的那头谁也看不见。看得见的是：上个月你为它花过几个钟头。",
      "Nobody can see the far end. What you can see is how many hours it got last month.",
    ],
    watch: [
      "先定好，到哪一天、花到多少钱就停下来看一眼。有了这条线，坚持就不是硬撑。",
      "set a date and a sum at which you'll stop and look. With a line like that, going on isn't just stubbornness.",
    ],
    yes: {
      when: "week",
      text: [
        "在日历上划三个半小时，只给它，别的都让开。",
        "put three half hours in your calendar that belong to it alone.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问一个走在你前面两年的人：“头一年你差点放弃的是哪一回？”",
        "ask somebody who's two years ahead of you, “When did you nearly give up?”",
      ],
    },
  },
  {
    name: "gut-feeling",
    matter: "self",
    side: "rest",
    howFirst: true,

    cues: [
      /(相信|听|跟着|信).{0,4}(直觉|第六感|感觉走|自己的心)/,
      /\b(trust|follow|listen to) my (gut|intuition|heart|instincts?)\b/,
    ],
    how: ["怕的时候听它，急的时候别听。", "Listen to it when it warns you, and not when it rushes you."],
    means: [
      "觉得一个人、一条路不对劲，多半是看见了什么，还没想明白。觉得“现在不买就没了”，那是别人教你的。",
      "If somebody or some street feels wrong, you've mostly seen something you can't name yet. If it says “now or never,” somebody has taught it that.",
    ],
    watch: [
      "几夜没睡、喝了酒、刚吵完架，直觉不准。",
      "without sleep, after a drink or a fight, it's no use.",
    ],
    yes: {
      when: "today",
      text: [
        "把直觉说的那句写下来，下面写一件能查的事，今天就去查。",
        "write down what it says, and below it one thing you can check. Check that today.",
      ],
    },
    no: {
      when: "today",
      text: [
        "睡一晚。明早第一个念头要是没变，就照它做。",
        "sleep on it. If your first thought in the morning is the same, go with it.",
      ],
    },
  },
  {
    name: "venting",
    matter: "friends",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(倒苦水|吐苦水|诉苦|吐槽|抱怨|负能量|发牢骚).{0,24}(受不了|抑郁|累|烦|怎么(拒绝|办|躲)|不想听|听腻|拉黑)|(天天|老是?|总是?|每天|一直)(找|跟|对|拉着)我(倒苦水|吐苦水|诉苦|吐槽|抱怨|发牢骚)/,
      /\b(vents?|venting|complains?|complaining|dumps?|rants?)\b.{0,20}\b(to|on|at) me\b/,
    ],
    how: [
      "听十分钟，再说一句“我得去忙了”。回回这样，就成了规矩。",
      "Listen for ten minutes, and then say that you have to get on. Do it every time, and it's a rule.",
    ],
    means: [
      "听得再久，事情还是那件事。人家要的是有个人在，不用你把它扛回家。",
      "However long you listen, it stays the same trouble. What helps is that somebody's there. You needn't carry it home.",
    ],
    watch: [
      "话里要是有不想活的意思，就别躲，直接问，再帮着找人。",
      "if it ever sounds like not wanting to live, don't step back. Ask straight out, and get help.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我听着呢。你是想让我出主意，还是说两句就好？我十分钟后有事。”",
        "“I'm listening. Do you want ideas, or just to get it out? I have ten minutes.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "下次约去走路、打球，别坐着聊。人一动起来，话也跟着换。",
        "next time, suggest a walk or a game instead of a chat. Once you're moving, the talk moves, too.",
      ],
    },
  },
  {
    name: "on-stage",
    matter: "self",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(汇报|答辩|述职|ppt)).*((要|让|叫|逼|推)我.{0,6}(上台|表演|唱歌|跳舞|主持|致辞|演节目)|(上台|当众|当着大家).{0,10}(手抖|紧张|发抖|害怕|脑子空白))/,
      /\b(make|making|want|wants|asked|asking) me to (sing|dance|perform|host|go on stage|give a toast)\b|\bstage fright\b/,
    ],
    how: [
      "真不想上，今天就说。要上，就挑最短的，拉一个人一起。",
      "If you really don't want to, say so today. If you do it, keep it short, and take somebody up with you.",
    ],
    means: [
      "手抖，台下看不出来。大家记得的是有人肯上去，不是哪个音跑了。",
      "Nobody down there sees your hands shake. People remember that somebody went up, and not which note was off.",
    ],
    watch: [
      "别拖到前一天才推。那时候找不到人替，只会更使劲劝你。",
      "don't back out the day before. By then nobody else can be found, and they'll talk you into it.",
    ],
    yes: {
      when: "tonight",
      text: [
        "站着，从头到尾来三遍。明天演给一个不会笑你的人看。",
        "do it three times from beginning to end, standing up. Tomorrow, show it to one person who won't laugh.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“上台我真不行。灯光、音响、发奖品，派我一样。”",
        "“I'm no good on a stage. Give me the lights, the music or the prizes.”",
      ],
    },
  },
  {
    name: "behind-others",
    matter: "self",
    side: "rest",
    howFirst: true,
    cues: [
      /(同学|同龄人|同事|朋友|别人|人家|室友)们?(都|全|个个).{0,24}(只有我|就我(一个)?|我(却|还在|还是)).{0,20}(失败|差|没用|没出息|丢人|怎么办|着急|焦虑|落后)|比同龄人.{0,4}(差|慢|落后)/,
      /\b(everyone|everybody|all my friends|my (classmates|friends|peers)) (else )?(is|are|has|have|got)\b.{0,60}\b(i'm (still|the only)|and i\b.{0,30}\b(failure|loser|behind|nothing))|\b(am i|i'm|i feel) (so )?(behind|a failure)\b/,
    ],
    how: [
      "不算失败。你拿自己平常的日子，在比人家发出来的那几天。",
      "No. You're comparing your ordinary days with the few that others post.",
    ],
    means: [
      "人家也有不发的那一半：房租，加班，一个人吃的晚饭。你手里也有他们没有的，只是你看惯了。",
      "They have another half that they don't post: the rent, the late nights, the dinners alone. You have something they don't, too. You're just used to it.",
    ],
    watch: [
      "心里发酸的晚上，别刷朋友圈。过年聚会问起来，一句“挺好的”就够。",
      "on a sore evening, stay off other people's pages. If somebody asks, “I'm fine, thanks” is enough.",
    ],
    yes: {
      when: "today",
      text: [
        "写下三样：现在有、三年前还没有的。",
        "write down three things that you have now and didn't have three years ago.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找其中一个同学聊半个钟头，问一句：“你现在最烦的是哪一样？”",
        "talk to one of them for half an hour, and ask what's hardest at the moment.",
      ],
    },
  },
  {
    name: "noisy-roommate",
    matter: "home",
    side: "people",
    howFirst: true,
    cues: [
      /(室友|舍友|合租的?).{0,24}(半夜|晚上|凌晨|深夜|睡觉|通宵).{0,14}(游戏|开麦|外放|电话|吵|唱|视频|追剧|聊天|键盘|不睡)|(室友|舍友|合租的?).{0,16}(开麦|外放|吵得?我|太吵|很吵)/,
      /\b(room|flat|house)mates?\b.{0,50}\b(loud|noisy|noise|gaming|yell\w*|music|all night|keeps? me (up|awake))\b/,
    ],
    how: [
      "先说定一个钟点，过了就戴耳机、不开麦。说了两回没用，再搬。",
      "First agree on an hour after which it's headphones and no talking. If that fails twice, move.",
    ],
    means: [
      "玩在兴头上的人，听不见自己有多响。白天说，比半夜去敲门好谈。",
      "Somebody in the middle of a game can't hear how loud they are. It's easier to talk about by day than by knocking at two in the morning.",
    ],
    watch: [
      "真要搬，先看合同：要提前几天说，押金退不退，能不能找人接租。",
      "if you do leave, read the lease first: how much notice it takes, what happens to the deposit, and whether somebody may take over your room.",
    ],
    yes: {
      when: "today",
      text: [
        "当面说一句：“我七点要起。十二点以后戴耳机、不开麦，行吗？”",
        "say it in person: “I get up at seven. Could it be headphones and no talking after eleven?”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "戴耳塞睡。过一个星期还是老样子，住校的找宿管换寝室，租房的跟房东说。",
        "sleep with earplugs. If it's the same in a week, ask the dorm for another room, or tell the landlord.",
      ],
    },
  },
  {
    name: "roommate-guest",
    matter: "home",
    side: "people",
    howFirst: true,

    cues: [
      /(室友|合租).{0,14}(男朋友|女朋友|男友|女友|朋友|家人|妈|对象).{0,10}(来住|过夜|留宿|常来|天天来|住(下|进))/,
      /\broom(mate|ie)'?s?\b.{0,20}\b(boyfriend|girlfriend|friend|family|brother|sister|partner)\b.{0,24}\b(stay\w*|sleep\w*|move in|moving in|always here|lives here)\b/,
    ],
    how: [
      "可以说不，给一个你受得了的数：一星期两晚。",
      "You may say no, and name what you can live with: two nights a week.",
    ],
    means: [
      "房租是按几个人算的，厕所和水电也是。说数目，不说人品，就伤不了和气。",
      "The rent was agreed for a certain number of people, and so was the bathroom. If you speak of nights and bills, and not of character, nobody's hurt.",
    ],
    watch: [
      "看一眼合同，多数不许多住一个人。觉得不安全，就不用商量，直接找房东。",
      "look at the lease: most don't allow another person. If you don't feel safe, there's nothing to discuss. Call the landlord.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“一个月太长了，我不习惯。周末来住两晚，我没意见。住得久的话，房租水电我们三个人分。”",
        "“A month is too long for me. Two nights on the weekend are fine. If it's longer, we split rent and bills by three.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "定两条都管用的规矩，写在冰箱上：几点以后安静，客人最多住几晚。你也照着来。",
        "put two rules on the fridge that count for both of you: quiet after which hour, and guests for how many nights.",
      ],
    },
  },
  {
    name: "new-driver",
    matter: "travel",
    side: "doing",
    howFirst: true,

    cues: [
      /(刚拿(到)?驾照|新手|实习期|第一次(开|上)).{0,24}(高速|开车|上路|长途|敢不敢|下雨)/,
      /\b(new driver|just got my license|first time (driving|on the highway))\b.{0,50}\b(highway|freeway|drive|alone|long)\b/,
    ],
    how: ["先找个老司机坐旁边，走一段就下来。", "Take an experienced driver along, and do just one stretch."],
    means: [
      "高速比市区简单，难的是并进去和开出来。这两样练上五回，手心就不出汗了。",
      "The highway is easier than the city. The hard part is getting on and off. After five times your hands stay dry.",
    ],
    watch: [
      "拿证不满一年，上高速要有三年以上的老司机陪着，这是规定。下雨、天黑、困了，都先不上。",
      "in many places new drivers need somebody beside them, so check the rules. Not in rain, not at night, and not when you're tired.",
    ],
    yes: {
      when: "week",
      text: [
        "挑星期天清早，来回一个出口。跟右边车道，离前车远一点，错过出口就开到下一个。",
        "go early on a Sunday, one exit and back. Keep right, leave lots of room, and if you miss the exit, take the next.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这回走国道，或者让别人开去、你开回最后一段。",
        "take the smaller road this time, or let somebody else drive and do the last stretch yourself.",
      ],
    },
  },
  {
    name: "crying-next-door",
    matter: "home",
    side: "people",
    howFirst: true,

    cues: [
      /(隔壁|邻居|楼上|楼下).{0,10}(有人|女的|老人|孩子|小孩)?.{0,4}(哭|惨叫|喊救命|打(孩子|老婆|人)|骂孩子)/,
      /\b(neighbors?|next door|upstairs|downstairs)\b.{0,24}\b(crying|cries|screaming|hitting|beating|yelling at (his|her|their) (kids?|wife|child))\b/,
    ],
    how: [
      "听见打骂、喊救命，现在就报警。只是哭，就去敲一下门。",
      "If you hear blows or calls for help, call the police now. If it's only crying, knock.",
    ],
    means: [
      "一个人半夜哭，最怕的是没人听见。一句“我住隔壁，你还好吗”，有时候就够了。",
      "What's worst about crying at night is that nobody hears. “I live next door. Are you all right?” can be enough.",
    ],
    watch: [
      "别一个人冲进去拉架。报警不用留名字，也不用先有证据。",
      "don't walk into a fight alone. You needn't give your name to the police, and you don't need proof.",
    ],
    yes: {
      when: "today",
      text: [
        "门没开，就塞张纸条：“我住隔壁，需要帮忙就敲墙，几点都行。”",
        "if nobody opens, leave a note: “I'm next door. If you need anything, knock on the wall, at any hour.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "记下是几点、听见什么。老是这样，就告诉居委会或者物业，有孩子的更要说。",
        "note the time and what you heard. If it keeps happening, tell those in charge of the building, and more so if there's a child.",
      ],
    },
  },
  {
    name: "pet-or-flat",
    matter: "animals",
    side: "doing",
    howFirst: true,

    cues: [
      /(房东|邻居|物业|室友|宿管).{0,14}(投诉|不让养|不许养|嫌|二选一|发现|抓).{0,14}(猫|狗|宠物|怎么办|它)?|(猫|狗|宠物).{0,10}被.{0,4}投诉/,
      /\b(landlord|neighbors?|roommate|hoa)\b.{0,24}\b(no pets|complain\w*|get rid of|won't allow|doesn't allow)\b.{0,24}\b(dog|cat|pet|puppy|kitten)?\b/,
    ],
    how: [
      "先问清嫌的是叫、味道还是怕，多半改得了一样。",
      "Find out what it is: the noise, the smell or fear. One of them can mostly be changed.",
    ],
    means: [
      "白天请人遛、地上铺垫子、电梯里拴短一点，一个月就能让人改口。带着改好的样子去谈，比求情管用。",
      "Somebody who walks it at noon, a rug on the floor, a short leash in the elevator: within a month people may change their minds. Go and talk when there's something to show.",
    ],
    watch: [
      "先翻合同写没写不许养。别把它送出去“避两天”，最容易丢。",
      "look at the lease first. And don't hand your pet to somebody for a few days in a hurry: that's how they get lost.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“给您添麻烦了。这一个月我这样改，您看看。到月底还不行，我就找地方搬。”",
        "“I'm sorry for the trouble. Here's what I'll change this month. If it's still no good by the end of it, I'll look for another place.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一边改，一边看能养宠物的房子，先问三家。有了退路，谈起来不慌。",
        "while you mend things, look at three places that allow pets. It's easier to talk when you could leave.",
      ],
    },
  },
  {
    name: "friend-sells",
    matter: "friends",
    side: "people",
    howFirst: true,

    cues: [
      /(朋友|同学|亲戚|同事|闺蜜|表姐|姑姑|阿姨).{0,8}(劝|让|叫|拉|找|推)我.{0,4}(买|办|做|加入).{0,10}(保险|面膜|保健品|课|卡|产品|代理|微商)/,
      /\b(friend|cousin|aunt|coworker|classmate)\b.{0,24}\b(wants me to|keeps trying to|trying to|asked me to) (buy|sell|join|sign up)\b/,
    ],
    how: ["不想买就说不买，别说“我再看看”。", "If you don't want it, say no, and not “I'll think about it.”"],
    means: [
      "“再看看”等于请人下回再来。一句痛快的“不买”，只尴尬一分钟，朋友还能做。",
      "“I'll think about it” is an invitation to ask again. A clear no is awkward for a minute, and then you can be friends again.",
    ],
    watch: [
      "要你拉人、囤货、先交钱的，连见面会也别去。",
      "if you'd have to recruit others, fill your garage or pay first, don't even go to the meeting.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个我不买，以后也不买。饭还是要一起吃的，星期六有空吗？”",
        "“I won't buy it, now or later. But I'd love to have dinner. Are you free on Saturday?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "真用得上，就拿三家比一比，让一个不卖这个的人看看合同。",
        "if you really need it, compare three offers, and have somebody read the contract who doesn't sell it.",
      ],
    },
  },
  {
    name: "pet-training",
    matter: "animals",
    side: "doing",
    howFirst: true,

    cues: [
      /(狗|猫).{0,8}(咬(拖?鞋|东西|家具|沙发|线|我)|抓沙发|老叫|一直叫|乱叫|乱拉|乱尿|拉尿|尿床|尿在|随地|拆家|咬人|扑人|暴冲).{0,16}(训练|怎么办|送|要不要)?/,
      /\b(dog|puppy|cat|kitten)\b.{0,16}\b(pees?|peeing|poops?|pooping|bites?|biting|chews?|destroys?|pulls)\b.{0,40}\b(train\w*|stop|what|how|inside|everywhere)\b/,
    ],
    how: [
      "先自己练两个星期：做对了，三秒钟以内就夸。",
      "Train it yourself for two weeks: praise within three seconds when it gets it right.",
    ],
    means: [
      "骂它，它只学会躲着你做。带去对的地方，多去几趟，做对了给一小口好吃的，学得最快。",
      "Scolding only teaches it to do it behind your back. Take it to the right place often, and give it a tiny treat there.",
    ],
    watch: [
      "本来好好的，忽然乱尿，或者尿里有血，先去看兽医。咬伤过人的，直接请训练师。",
      "if it was clean before and suddenly isn't, see the vet. If it has bitten somebody, get a trainer right away.",
    ],
    yes: {
      when: "today",
      text: [
        "睡醒、吃完、玩完，这三个时候马上带出去。出过错的地方用醋水擦干净，不留味道。",
        "take it out after every nap, meal and game. Clean the old spots with vinegar, so that no smell is left.",
      ],
    },
    no: {
      when: "week",
      text: [
        "要送去学，先去看一堂课：打狗的、不让主人进的，不送。能带着你一起学的才好。",
        "before you send it to a school, watch a class. If they hit dogs or keep owners out, leave. The good ones teach you, too.",
      ],
    },
  },
  {
    name: "posted-me",
    matter: "friends",
    isForAll: true,
    side: "people",
    howFirst: true,

    cues: [
      /(把|将)?我.{0,8}(照片|视频|聊天记录|隐私|丑照|事).{0,8}(发|传|放|挂|晒)(到|在|上)?.{0,4}(网|群|朋友圈|抖音|微博|小红书)|(发|传|挂)(到|在|上)?(网上|群里|朋友圈|抖音|微博|表白墙).{0,12}我的?(照片|视频|聊天|丑照)/,
      /\b(posted|shared|uploaded|put)\b.{0,24}\b(my|of me|about me)\b.{0,24}\b(online|instagram|tiktok|snapchat|facebook|group chat|picture|photo|video)\b|\b(picture|photo|video)s? of me\b.{0,24}\b(online|posted|without)\b/,
    ],
    how: ["先截图，再请对方今天就删。", "Take a screenshot, and then ask for it to be deleted today."],
    means: [
      "你的样子、你的事，发不发由你说了算。删掉最要紧，吵架、绝交都可以放到后面。",
      "Your face and your story are yours to share. Getting it deleted comes first. Whether you're still friends can wait.",
    ],
    watch: [
      "不肯删，就在平台上点举报，再找老师、宿管或者警察。要是没穿衣服的照片，或者有人拿它要钱，现在就报警，别给钱。",
      "if they won't, report it to the site, and tell a teacher or the police. If it's a naked picture, or somebody wants money for it, go to the police now and pay nothing.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你发的那条里有我，我没同意。请现在删掉，删了告诉我一声。”",
        "“I'm in what you posted, and I never said yes to that. Please delete it now and tell me when it's gone.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "告诉一个站在你这边的人，请他帮你看着删没删。这几天别一个人刷评论。",
        "tell somebody who's on your side, and have them check whether it's gone. Don't read the comments alone.",
      ],
    },
  },
  {
    name: "sign-today",
    matter: "money",
    side: "doing",
    howFirst: true,

    cues: [
      /(今天|现在|马上|当场|今晚).{0,4}(签|定|交定金|下单|付款).{0,8}(便宜|优惠|打折|送|减)|(便宜|优惠|打折).{0,10}(签吗|签不签|定不定)/,
      /\b(today only|sign today|if (i|we) (sign|buy|pay) (today|now|tonight)|offer (ends|expires))\b/,
    ],
    how: [
      "今天不签。真便宜的价，明天多半还在。",
      "Not today. A good price will mostly still be there tomorrow.",
    ],
    means: [
      "“只限今天”是用来让你来不及比的。便宜的那些，常常从后面的加项里要回来。",
      "“Today only” is there to keep you from comparing. What you save now often comes back as extras later.",
    ],
    watch: [
      "定金交了多半退不了。合同上要有总价、用什么料、哪天完工、拖一天赔多少。",
      "a deposit is mostly gone for good. The contract has to name the full price, the materials, the last day, and what a delay costs them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“合同我带回家看一晚，明天给你答复。价钱变了，我就再比两家。”",
        "“I'll take the contract home tonight and call you tomorrow. If the price changes, I'll ask two others.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "同一张单子再找两家报价，一项一项对着看，看少了哪几项。",
        "have two others quote for the same list, and see line by line what's missing.",
      ],
    },
  },
  {
    name: "wrong-chat",
    matter: "friends",
    isForAll: true,
    side: "rest",
    howFirst: true,

    cues: [
      /(发错|发到|发进|发在).{0,8}(群|人)(里|了)?|撤回(不了|来不及)|截图发给了(本人|他|她)/,
      /\b(sent|texted|posted) (it |that |this )?(to )?(the )?wrong (person|chat|group|number)\b|\b(sent|texted)\b.{0,30}\b(family|work|group) chat\b.{0,20}\b(by (accident|mistake)|instead|omg|help)\b/,
    ],
    how: ["补一句“发错了，哈哈”，然后把手机放下。", "Add “Wrong chat, sorry!” and put your phone down."],
    means: [
      "越解释，看的人越多。一句带过去，十分钟以后群里就在说别的了。",
      "The more you explain, the more people read it. In ten minutes they'll be talking about something else.",
    ],
    watch: [
      "说了谁的坏话，就单独找那个人，认一句错。",
      "if it was unkind to somebody, apologize to that person alone.",
    ],
    yes: {
      when: "today",
      text: [
        "发张吃的照片把它顶上去。真有人问，就笑着说：“秘密。”",
        "post a picture of your dinner to push it up. If somebody asks, smile and say, “Secret.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "去做十分钟别的事再看手机。你脸红的时候，别人多半没看见。",
        "do something else for ten minutes. While you're blushing, most of them haven't even seen it.",
      ],
    },
  },
  {
    name: "group-gift",
    matter: "money",
    side: "people",
    howFirst: true,

    cues: [
      /(家长群|家委会|班级群|同事|办公室|单位|部门|大家).{0,16}(每(家|人)|都|一起|让).{0,6}(出|交|凑|捐).{0,16}(不想|不出|该不该|要不要|礼物|红包)/,
      /\b(parents|coworkers|office|class|everybody|everyone)\b.{0,40}\b(chip in|collecting|pitch in|contribute)\b/,
    ],
    how: [
      "不想出就不出，私下回一句，别在群里争。",
      "If you don't want to, don't. Say so in private, and not in the group.",
    ],
    means: [
      "心里不愿意的人不止你一个，只是没人先说。少出一点、换成一张孩子画的卡片，也都行。",
      "You aren't the only one, only the first to say so. Less money, or a card made by hand, is fine as well.",
    ],
    watch: [
      "老师收钱收礼是违规的，真为老师好就别送。有人拿孩子吓你，就留下截图去问学校。",
      "teachers mostly mustn't take expensive gifts. If somebody hints that your child will suffer for it, ask the school.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我们家就不参加这次了，孩子自己画了张卡片给老师。”",
        "“We'll sit this one out. Our child has made a card.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先问一句：“学校让收吗？”多半这一句就够了。",
        "ask, “Does the school allow that?” Mostly that's enough.",
      ],
    },
  },
  {
    name: "strange-noise",
    matter: "home",
    side: "doing",
    howFirst: true,

    cues: [
      /(声音?|响|滴水|脚步|敲墙).{0,16}(闹鬼|有鬼|怎么回事|不干净|吓人)|闹鬼/,
      /\b(strange|weird|creepy) (noise|sound)s?\b|\b(house|apartment|room|place) (is|might be) haunted\b/,
    ],
    how: [
      "多半是水管。关掉总阀十分钟，听它还响不响。",
      "It's most likely the pipes. Turn off the water for ten minutes and listen.",
    ],
    means: [
      "白天也在响，只是夜里才听得见。木头、暖气、楼上的脚步，到了晚上都像在屋里。",
      "It's there in the daytime as well, but at night you hear it. Wood, heating and upstairs neighbors all sound as if they were in your room.",
    ],
    watch: [
      "像有人在开门、撬锁，就别去看，锁好房门打 110。只有你一个人听得见、还在跟你说话，就去看医生。",
      "if it sounds like somebody at the lock, don't go and look. Lock yourself in and call the police. And if only you can hear it, and it speaks, see a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "录一段发给房东：“夜里两点开始滴，请来看看水管。”水表在走，就是漏了。",
        "record it and send it to the landlord. If the water meter turns with all taps closed, there's a leak.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "开一盏小灯，放点轻的声音盖过去。明天白天再找。",
        "leave a small light on, and play something quiet. Look for it tomorrow, in daylight.",
      ],
    },
  },
  {
    name: "work-out",
    matter: "self",
    side: "doing",
    howFirst: true,

    cues: [
      /(今天|今晚|明天|现在|该不该|要不要).{0,8}(去)?(健身(?!卡|教练)|跑步|锻炼|游泳馆|瑜伽|撸铁|运动)(?!会|员|鞋)/,
      /\b(go to the gym|work ?out|go for a run|go running)\b.{0,12}\b(today|tonight|tomorrow|or)\b|\bshould i (go to the gym|work ?out|exercise)\b/,
    ],
    how: ["去，只去二十分钟。", "Go, for just twenty minutes."],
    means: [
      "不想动的那天，去了二十分钟，也算没断。多半到了就不想走。",
      "On a lazy day twenty minutes still count. And once you're there, you'll probably stay.",
    ],
    watch: [
      "发烧、拉伤、一夜没睡，今天就歇。",
      "with a fever, a pulled muscle or a night without sleep, rest.",
    ],
    yes: {
      when: "today",
      text: ["现在把鞋穿上，走到门口再决定。", "put on your shoes now, and decide at the door."],
    },
    no: {
      when: "today",
      text: [
        "真不去，就在家走一首歌的时间，再把明天的包收好。",
        "if you stay in, walk around for one song, and pack your bag for tomorrow.",
      ],
    },
  },
  {
    name: "hit-animal",
    matter: "animals",
    side: "rest",
    howFirst: true,

    cues: [
      /(撞|轧|压)(死|到|伤)?(了)?.{0,4}(狗|猫|鸟|兔子|小动物)/,
      /\b(hit|ran over|killed) (a|an|somebody's|the neighbor's) (dog|cat|deer|squirrel|rabbit|bird)\b/,
    ],
    how: [
      "不是你存心的。放不下，是因为你心软。",
      "You didn't mean to. It stays with you because you have a heart.",
    ],
    means: [
      "开久了的人，多半都遇上过。你找过主人，该做的已经做了，剩下的难过会一天天轻下去。",
      "Most people who drive a lot have been through it. You did what you could, and it will weigh less from day to day.",
    ],
    watch: [
      "一闭眼就是那一幕，开车手抖，过了两个星期还这样，就去找医生聊聊。",
      "if you keep seeing it, or your hands shake at the wheel, and it doesn't get better in two weeks, talk to a doctor.",
    ],
    yes: {
      when: "today",
      text: [
        "在附近的群里、宠物医院留句话：哪天、哪条路、什么颜色。主人找来，当面说一声对不起。",
        "leave word with the vets nearby: the day, the road and the color. If the owner gets in touch, say that you're sorry.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给收养流浪动物的地方捐一袋粮。算是替它做的。",
        "give a bag of food to a shelter. Do it in its name.",
      ],
    },
  },
  {
    name: "pet-hides",
    matter: "animals",
    side: "rest",
    howFirst: true,

    cues: [
      /(猫|狗|它).{0,30}(躲(着|在|起来)|不理我|恨我|不亲我|怕我)/,
      /\b(cat|dog|kitten|puppy|it)\b.{0,40}\b(hiding|hides|hates me|ignores me|afraid of me|mad at me)\b/,
    ],
    how: [
      "不恨你，是疼，是怕。让它自己出来。",
      "It doesn't hate you. It's sore or scared. Let it come out by itself.",
    ],
    means: [
      "看过医生、搬过家、来过生人，躲上两三天都平常。你越去抱，它躲得越久。",
      "After the vet, a move or strangers, two or three days of hiding are normal. The more you reach for it, the longer it takes.",
    ],
    watch: [
      "一天一口不吃、伤口红肿、喘气急，今天就打电话给兽医。",
      "if it eats nothing for a day, a wound is swollen, or it breathes fast, call the vet today.",
    ],
    yes: {
      when: "today",
      text: [
        "把水、吃的和猫砂放到它旁边，你坐远一点看书，别盯着它。",
        "put food, water and litter close by, sit at a distance with a book, and don't stare.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "放一件你穿过的衣服在它旁边，灯关暗一点，声音放轻。",
        "leave something you've worn beside it, and keep the room dim and quiet.",
      ],
    },
  },
];
