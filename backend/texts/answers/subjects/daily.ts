import type { Subject } from "./subject";

/** Matches and raffles, cars and names: what people ask in passing. */
export const daily: readonly Subject[] = [
  {
    name: "match",
    matter: "other",
    side: "rest",
    cues: [
      /(国足|球队|足球|篮球|湖人|勇士|主队|队|比赛|决赛|电竞|edg|ig|t1).{0,10}(能赢|会赢|赢不赢|赢吗|夺冠|拿冠军|出线|晋级)/,
      /^(?!.*\b(bet|odds|money on)\b).*(\b(will|can|are|is) (the )?[\w ]{2,24} (win|beat|make the playoffs|gonna win|going to win)\b.{0,40}\b(game|match|cup|bowl|series|tonight|season|title|league|final)\b)/,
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
      /改(个)?(名字?|姓)(?!次)|换(个)?名字/,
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
      /(要不要|该不该|想|得|只能|打算)把(我家|家里)?的?(猫|狗|兔子|宠物|它|毛孩子).{0,4}(送人|送走|送给别人)(?!了)|(猫|狗|宠物).{0,10}(养不了|没时间养).{0,12}(怎么办|送|吗)/,
      /\b(should i|should we|have to|need to|thinking of|thinking about) (rehome|rehoming|giv(e|ing) (up|away)|get(ting)? rid of) (my|our|the) (\w+ )?(dog|cat|puppy|kitten|rabbit|pet|bird)\b/,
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
      /^(?!.*[万存贷弟哥]).*(买|换)(一?辆|台|个)?(新)?(车|电车|油车|二手车|新能源|电动车|摩托车?)(?!票|位|险|厘|子配|库|胎)/,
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
      /(和|跟)(网友|朋友|同事|同学|闺蜜|陌生人|男生|女生|别人).{0,4}(合租|一起租|一起住)/,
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
];
