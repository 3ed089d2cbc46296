import type { Subject } from "./subject";

/** A home, a car, an animal, a sport: what people would like to have or to begin. */
export const leisure: readonly Subject[] = [
  {
    name: "pet-at-my-age",
    matter: "animals",
    side: "doing",
    howFirst: true,
    cues: [
      /(我)?(这(把|个)年纪|[六七八]十\d?多?岁|年纪大|老了).{0,16}(养|领养)(个|只|一只|条)?(狗|猫)/,
      /\b(puppy|dog|cat|kitten|pet)\b.{0,16}\b(at my age|at (6|7|8)\d|i'?m (6|7|8)\d|too old)\b|\b(too old|at my age|i'?m (6|7|8)\d)\b.{0,30}\b(get|have|adopt)?\b.{0,10}\b(puppy|dog|cat|kitten|pet)\b/,
    ],
    how: [
      "可以养，挑一只已经稳重的大狗大猫，别从小的养起。",
      "It isn't foolish. Take a calm grown one, and not a puppy.",
    ],
    means: [
      "小狗要陪你十五年，头一年还天天拆家。成年的温和，收容所里等的也多半是它们。",
      "A puppy may live fifteen years, and spends the first one chewing your chairs. Shelters are full of gentle older animals who've already learned everything.",
    ],
    watch: [
      "先找好一个人，肯写下来：你住院或者不在了，它跟谁。",
      "first find somebody who'll take it if you're in the hospital or no longer here, and have it in writing.",
    ],
    yes: {
      when: "week",
      text: [
        "去收容所当两个下午的义工，牵出去走走，看腿脚和心情。",
        "spend two afternoons at a shelter walking dogs, and see how your knees and your heart like it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先帮邻居遛，或者替人临时照看几个星期。",
        "walk a neighbor's dog first, or foster one for a few weeks.",
      ],
    },
  },
  {
    name: "debt-or-save",
    matter: "money",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(先)?(还(贷|债|助学贷款|信用卡|花呗|房贷)).{0,10}还是(先)?(存|攒|投|买)|(存|攒)(钱)?还是(先)?还/,
      /\b(pay (off|down)|paying off)\b.{0,30}\b(loans?|debts?|card|mortgage)\b.{0,12}\bor\b.{0,12}\b(sav(e|ing)|invest\w*|put)\b|\b(save|invest)\b.{0,24}\bor\b.{0,12}\bpay (off|down)\b/,
    ],
    how: [
      "先留一个月的生活费，再还利息最高的那一笔，剩下的才存。",
      "Keep a month's living costs aside, pay off whatever has the highest interest, and save after that.",
    ],
    means: [
      "存款的利息，追不上信用卡的。利息低的助学贷款，照常还就行，可以一边还一边攒。",
      "Savings never earn what a credit card costs. A student loan at low interest can run on as planned while you save.",
    ],
    watch: [
      "先问清提前还收不收费。别借新的还旧的。",
      "ask whether paying early costs anything, and don't borrow to pay.",
    ],
    yes: {
      when: "today",
      text: [
        "把每一笔的利息写在一张纸上，从高到低排。",
        "write each debt with its interest on one sheet, the highest first.",
      ],
    },
    no: {
      when: "week",
      text: [
        "发工资那天自动转走两份：一份还，一份存，小一点也算。",
        "on payday, let two small sums go out by themselves: one to the loan, one to savings.",
      ],
    },
  },
  {
    name: "marry-or-house-first",
    matter: "love",
    side: "doing",
    howFirst: true,
    cues: [
      /先(结婚|领证|买房|要孩子|买车)还是(先)?(结婚|领证|买房|要孩子|买车)/,
      /^(?=.*\bfirst\b)(?=.*\b(married|marry|wedding)\b)(?=.*\b(house|home|apartment|baby|kids?|car)\b).*\bor\b/,
    ],
    how: [
      "哪样先都行，要紧的是钱和名字先说清。",
      "Either can come first, as long as you settle the money and the names before.",
    ],
    means: [
      "婚礼可以小，房子不能将就。真想结婚，登记只要一个上午，不必等房子。",
      "A wedding can be small, and a home has to fit. If you want to be married, it takes a morning at the registry, and no house.",
    ],
    watch: [
      "没结婚就一起买，谁出多少、分开了怎么办，写下来，两个人都签。",
      "if you buy before you marry, put on paper who paid what and what happens if you part.",
    ],
    yes: {
      when: "week",
      text: [
        "各写一个数：婚礼最多花多少，首付还差多少。放在一起看。",
        "each of you writes down two numbers: the most a wedding may cost, and what's missing for the down payment.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先照有房贷的日子过三个月，把那笔钱存起来，看紧不紧。",
        "live for three months as if you already had the mortgage, and save that money.",
      ],
    },
  },
  {
    name: "rent-or-buy",
    matter: "home",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(租房?|买房?)(好)?还是(租|买)(房)?|该(租|买)房还是/,
      /\b(rent|renting) or (buy|buying|own)\b|\b(buy|buying) or (rent|renting)\b|\b(keep|continue) renting\b/,
    ],
    how: [
      "会住满五年，首付又不是最后一笔钱，就买。不然先租。",
      "Buy if you'll stay five years and the down payment isn't your last money. Otherwise, rent.",
    ],
    means: [
      "买房头几年的钱，大半花在手续和利息上，住得短就亏。租房不是白扔钱，是花钱买搬走的自由。",
      "In the first years, most of what you pay goes into fees and interest, so a short stay costs you. Rent isn't wasted. It buys you the freedom to leave.",
    ],
    watch: [
      "月供加上物业、维修和税，别超过收入的三分之一。合同让一个不拿佣金的人看看。",
      "mortgage, taxes and repairs together shouldn't take more than a third of your income. Have somebody without a commission look at the papers.",
    ],
    yes: {
      when: "week",
      text: [
        "把月供和房租的差价存三个月。不难受，就可以看房了。",
        "save the difference between your rent and the mortgage for three months. If it doesn't hurt, start looking.",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟房东谈一份长一点的合同，墙刷成你喜欢的颜色。",
        "ask your landlord for a longer lease, and paint a wall.",
      ],
    },
  },
  {
    name: "landlord-sells",
    matter: "home",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /房东(要|想|把)?.{0,4}(卖房|卖掉|把房子卖|房子卖)/,
      /\blandlord\b.{0,16}\b(sell(s|ing)?|sold|put.{0,12}on the market)\b/,
    ],
    how: [
      "先看合同到哪天。多半换了房东，合同还算数。",
      "Look up when your lease ends. In most places it stays valid with a new owner.",
    ],
    means: [
      "所以不用今晚就搬，有时间好好找。新房东有时就想留个按时交租的人。",
      "So you needn't leave tonight, and you have time to look around. Some buyers are glad to keep a tenant who pays.",
    ],
    watch: [
      "没到期叫你搬，别急着答应，也别签字，先问租客的法律援助。押金在谁手里，也问清楚。",
      "if you're told to go early, agree to nothing and sign nothing before you've asked tenant legal aid. And ask who holds your deposit.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“请问交房大概是哪个月？合同和押金会一起转给新房东吗？”",
        "“When do you expect to sell? Will my lease and my deposit go over to the new owner?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "慢慢看起来：列三样非有不可的，一星期看两套。",
        "start looking without a hurry: three things you must have, and two places a week.",
      ],
    },
  },
  {
    name: "fix-or-new-car",
    matter: "money",
    side: "doing",
    howFirst: true,
    cues: [
      /(修|换)(车|老车|旧车).{0,8}还是(换|买|修)|(老车|旧车|车).{0,8}(修|换).{0,4}(划算|值)/,
      /\b(get rid of|sell|scrap|junk|keep|fix)\b.{0,12}\b(old )?(car|truck|van)\b.{0,30}\b(failed inspection|breaks? down|broke down|needs|repairs?|miles)\b|\b(fix|repair|keep)\b.{0,12}\b(my |the |our )?(old )?(car|truck|van)\b.{0,20}\bor\b.{0,12}\b(get|buy|new|another|replace)\b|\bworth (fixing|repairing) (my|the|our) (\w+ )?(car|truck|van)\b/,
    ],
    how: [
      "修一次的钱超过车价的一半，就别修了。",
      "If the repair costs more than half of what the car is worth, let it go.",
    ],
    means: [
      "老车一年修一回，也常常比新车的月供便宜。一个月坏一回，就是另一笔账。",
      "Even an old car with one repair a year is mostly cheaper than payments on a new one. One that breaks down every month isn't.",
    ],
    watch: [
      "刹车、车架锈穿这种，先别开。报价多问一家。",
      "with bad brakes or a rusted frame, don't drive it. And get a second quote.",
    ],
    yes: {
      when: "today",
      text: [
        "查一查它现在卖得掉多少钱，再跟修理单比。",
        "look up what it would sell for today, and hold that against the bill.",
      ],
    },
    no: {
      when: "week",
      text: [
        "真要换，先把往后的月供存三个月，看吃不吃力。",
        "if you'd rather have another one, put the monthly payment aside for three months first and see how it feels.",
      ],
    },
  },
  {
    name: "join-a-gym",
    matter: "habits",
    side: "doing",
    howFirst: true,
    cues: [
      /(办|买).{0,4}(健身卡|年卡|健身房)|健身房.{0,8}(办|值|要不要|划算)/,
      /^(?!.*\b(cancel|quit|leave|end|stop|drop)\b).*(\b(join|get|sign up (for|at)|buy)\b.{0,10}\b(a |the )?(gym|gym membership|fitness (club|studio))\b(?! (bag|clothes|shoes|buddy))|\bgym membership\b)/,
    ],
    how: [
      "先单次去三回，都去了，再办月卡，别办年卡。",
      "Go three times on day passes first. If you did, sign up by the month, and not for a year.",
    ],
    means: [
      "一月份人最多，二月份就空了。留下来的，多半是离家近、有伴的。",
      "In January it's packed, and by March it's empty. Those who stay mostly live nearby and go with somebody.",
    ],
    watch: [
      "签字以前看怎么退，口头答应的不算。",
      "read how to cancel before you sign. What they say at the desk doesn't count.",
    ],
    yes: {
      when: "today",
      text: [
        "定两个固定的钟点，写进日历，约一个人一起。",
        "put two fixed hours into your calendar, and ask somebody along.",
      ],
    },
    no: {
      when: "today",
      text: [
        "从不花钱的开始：每天晚饭后走二十分钟，走满两个星期。",
        "begin with what's free: twenty minutes of walking after dinner, for two weeks.",
      ],
    },
  },
  {
    name: "sport-late",
    matter: "self",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /([四五六七八]十\d?多?岁?|[4-8]\d岁?).{0,10}(学|练|开始|跑)(游泳|跑步|马拉松|骑车|滑雪|瑜伽|太极|跳舞|健身)/,
      /\b(learn|start|take up|run|try|begin)\b.{0,10}\b(to )?(swim(ming)?|run(ning)?|marathon|skiing|ski|yoga|tai chi|danc(e|ing)|lifting|weights|cycling|tennis|climbing|karate|surf(ing)?)\b.{0,16}\b(at|i'?m|turning) (4|5|6|7|8)\d\b/,
    ],
    how: [
      "能学。先让医生看一眼心脏和膝盖，再从比你想的少一半开始。",
      "You can. Have a doctor check your heart and knees, and then begin with half of what you think you can do.",
    ],
    means: [
      "身体到八十岁还在长力气，只是长得慢。头三个月要的是次数，不是劲头。",
      "Muscles still grow at eighty, only more slowly. For the first three months it's about how often, and not about how hard.",
    ],
    watch: [
      "胸口闷、头晕、喘不上来，马上停，当天去看。",
      "with a tight chest, dizziness or no breath, stop at once and see a doctor the same day.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个给大人开的初学班，有教练，人不多。",
        "look for a beginners' class for grown-ups, with a coach and few people.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先在家门口走两个星期，每天一样的钟点。",
        "walk for two weeks first, every day at the same hour.",
      ],
    },
  },
  {
    name: "finish-college",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(没(读完|念完|毕业)|肄业|辍学).{0,16}(遗憾|晚|还能|来得及|补)/,
      /\b(never finished|didn'?t finish|dropped out of|finish(ing)?|go back and finish) (college|high school|university|my degree|school)\b.{0,60}\b(too late|bothers? me|regret|still|worth|again|now|go back)\b/,
    ],
    how: [
      "不晚。给原来的学校打个电话，问从前的学分还算几个。",
      "It isn't too late. Call your old school and ask how many of your credits still count.",
    ],
    means: [
      "很多学校有给大人的晚课和网课，班上比你大的也有。差的常常比你想的少。",
      "Many schools have evening and online classes for grown-ups, and you won't be the oldest. Often less is missing than you think.",
    ],
    watch: [
      "便宜又认得的学校才报，别信“交钱就有文凭”。",
      "look for a school that's accredited and affordable. If you can buy the degree, nobody will accept it.",
    ],
    yes: {
      when: "week",
      text: ["先上一门你当年喜欢的课，就一门。", "sign up for a single class, one you'd enjoy."],
    },
    no: {
      when: "week",
      text: [
        "要的不是那张纸，就去旁听，或者去图书馆借那本一直想读的书。",
        "if it isn't the paper you miss, sit in on a lecture, or borrow the book you always meant to read.",
      ],
    },
  },
  {
    name: "return-thing",
    matter: "money",
    side: "doing",
    howFirst: true,
    cues: [
      /(退|换)(货|掉)?.{0,10}(穿过|用过|拆了|吊牌|衣服|鞋|裙子)|(穿(过|了)|用(过|了)|拆封).{0,14}(能|可以|要不要)?退/,
      /\b(return|take back|bring back|exchange)\b.{0,6}\b(the|this|that|my|a|these|those)\b.{0,16}\b(dress|shoes|shirt|jacket|coat|jeans|boots|phone|tv|couch|sofa|mattress|sweater|toy|thing)\b/,
    ],
    how: [
      "没穿过、吊牌还在，今天就退。穿出去过的，就留下或者转卖。",
      "Unworn and with the tags on, take it back today. If you've worn it out, keep it or sell it secondhand.",
    ],
    means: [
      "退货有期限，放着放着就过了。坏的东西不一样，用过也能退。",
      "Return dates pass quickly. If it's faulty, that's another matter, and you can return it even after wearing it.",
    ],
    watch: ["小票和付款记录先找出来。", "find the receipt or the payment first."],
    yes: { when: "today", text: ["放到门口，跟钥匙摆在一起。", "put it by the door, next to your keys."] },
    no: {
      when: "today",
      text: [
        "拍两张照片挂到二手平台，写明穿过一次。",
        "take two pictures and put it up for sale as “worn once.”",
      ],
    },
  },
  {
    name: "move-in-with-child",
    matter: "home",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(搬(去|到|进)|住(到|进|去)).{0,4}(儿子|女儿|闺女|孩子)(家|那儿|那边|楼下)/,
      /\bmove in(to)?\b.{0,8}\b(with )?(my|our) (son|daughter|kids?|children)\b('s)?.{0,10}/,
    ],
    how: ["先住一个月，自己的房子留着，再定。", "Try it for a month, and keep your own place until then."],
    means: [
      "住得好不好，看有没有自己的门、自己的锅、自己的朋友。离得近，不等于天天一桌吃饭。",
      "It works best with a door, a stove and friends of your own. Living close by doesn't have to mean dinner together every day.",
    ],
    watch: [
      "出多少钱、带几天孩子、以后走不动了怎么办，写下来，别的孩子也知道。",
      "write down what you'd pay, how often you'd babysit, and what happens if you need care. Let your other children know, too.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想来，也想留点自己的地方。星期几你们不用管我，星期几一起吃？”",
        "“I'd love to come, and I'd like a life of my own. Which evenings are ours, and which are just yours?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "看看他们附近有没有小一点的房子，走路十分钟最好。",
        "look for something small nearby. Ten minutes on foot is ideal.",
      ],
    },
  },
  {
    name: "miss-old-home",
    matter: "home",
    side: "rest",
    howFirst: true,
    cues: [
      /(想念|怀念|想).{0,4}(老房子|以前的家|旧家|从前住的).{0,16}(搬错|后悔|是不是错)?|搬(家)?(了)?.{0,6}后悔/,
      /\b(miss|regret leaving|homesick for) (my|our|the) (old )?(house|home|place|apartment|neighborhood|town)\b|\bwas moving a mistake\b|\bregret moving\b/,
    ],
    how: [
      "多半不是搬错了，是还没住熟。等过了四季再说。",
      "Probably not. It isn't home yet, that's all. Give it all four seasons.",
    ],
    means: [
      "想念的常常是几样小东西：厨房的光，打招呼的邻居。有的能在新地方再长出来。",
      "What we miss is mostly small: the light in the kitchen, the neighbor who waved. Some of it can grow again.",
    ],
    watch: ["别天天在网上看那套房子。", "don't keep looking up the old address online."],
    yes: {
      when: "week",
      text: [
        "挑一家店，每星期同一个钟点去，去到有人认得你。",
        "choose one café or shop and go at the same hour each week, until somebody knows your name.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约从前的邻居喝杯茶，带一盆那边的花回来种。",
        "have coffee with an old neighbor, and bring back a cutting from the garden.",
      ],
    },
  },
  {
    name: "awaiting-approval",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(?<!(公司|领导|老板|单位|上司)[^,。]{0,3})(申请|投标|报价|贷款).{0,10}(能不能|会不会|能|会).{0,4}(批|过|中|下来|租到|买到)/,
      /\b(will|do you think) (we|i|they|our|my)\b.{0,24}\b(get|approved?|accept\w*)\b.{0,30}\b(applied for|application|our offer|my offer|the loan|mortgage|lease|bid)\b/,
    ],
    how: [
      "今天再问一句还缺什么材料，同时看着第二家。",
      "Ask today whether anything's missing from your papers, and keep a second one in sight.",
    ],
    means: [
      "定的人看的是材料全不全、谁先到，不看运气。",
      "It's decided by complete papers and by who came first, and not by luck.",
    ],
    watch: [
      "没签字以前，别退掉现在的，也别交押金。",
      "don't give up what you have, and pay no deposit, before it's signed.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“我们很喜欢这里，材料都交了。还需要什么，今天就能补上。”",
        "“We'd love to have it. If you need anything else from us, we can send it today.”",
      ],
    },
    no: {
      when: "today",
      text: ["再投一家。有两个在等，心就不悬在一处。", "apply for one more. It's easier to wait for two."],
    },
  },
  {
    name: "always-late",
    matter: "habits",
    side: "doing",
    howFirst: true,
    cues: [
      /(我)?(老|总|经常|天天|每次)(是)?迟到.{0,10}(怎么|改|办)|怎么.{0,6}不迟到/,
      /\b(stop being|always|keep being|quit being)\b ?(so )?late\b/,
    ],
    how: [
      "倒着算：把几点到，改成几点穿鞋。",
      "Count backward, and set an alarm for putting on your shoes, and not for being there.",
    ],
    means: [
      "迟到的人多半不懒，是按最顺的一回来算时间。量一次真的：从起身到坐下，常常多出十五分钟。",
      "People who are late aren't lazy. They plan for the best day they ever had. Time it once, from the couch to the chair, and it's mostly fifteen minutes more.",
    ],
    watch: ["出门前“再弄一件小事”，就是那一件。", "“just one more thing” before you leave is the thing."],
    yes: {
      when: "today",
      text: [
        "今晚把钥匙、包和明天的衣服放在门口。",
        "put keys, bag and tomorrow's clothes by the door tonight.",
      ],
    },
    no: {
      when: "week",
      text: [
        "一星期只守一个点：上班那个。别的先随它。",
        "choose one appointment a day that you'll be early for, and let the others be.",
      ],
    },
  },
  {
    name: "pet-and-move-abroad",
    matter: "animals",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(出国|移民|搬去国外|回国).{0,16}(猫|狗|宠物).{0,10}(怎么办|带)|(带|托运)(猫|狗|宠物).{0,6}(出国|飞机)/,
      /\bmov(e|ing) (abroad|overseas|to another country)\b.{0,30}\b(dog|cat|pet|rabbit)\b|\b(dog|cat|pet)\b.{0,24}\b(abroad|overseas|on a plane)\b/,
    ],
    how: [
      "先问兽医，它受不受得了这趟路。受得了，就带上。",
      "Ask the vet first whether it can take the trip. If it can, it goes along.",
    ],
    means: [
      "对老猫老狗来说，家就是你。路上难受一天，好过天天在门口等。",
      "For an old animal, home is you. One hard day of travel is better than waiting at a door.",
    ],
    watch: [
      "疫苗、芯片、隔离，有的国家要提前半年办，今天就查。飞机上别给安眠药，除非兽医说行。",
      "vaccines, a chip and quarantine can take half a year, so look it up today. No sedatives on a plane unless the vet says so.",
    ],
    yes: {
      when: "week",
      text: [
        "把航空箱放在客厅，里面铺它的毯子，让它自己睡进去。",
        "put the travel crate in the living room, with its blanket inside, and let it move in by itself.",
      ],
    },
    no: {
      when: "week",
      text: [
        "走不了，就找它早就认识、喜欢的人家，先去住几个周末。",
        "if it can't go, look for somebody it already knows and loves, and begin with weekends there.",
      ],
    },
  },
  {
    name: "stray-cat",
    matter: "animals",
    side: "doing",
    howFirst: true,
    cues: [
      /(喂|养|收留).{0,6}(流浪|野)(猫|狗)|(流浪|野)(猫|狗).{0,12}(喂|养|收留|怎么办)/,
      /\b(feed|adopt|keep|take in)\b.{0,10}\b(the|a|this|that)? ?stray\b|\bstray (cat|dog|kitten)\b/,
    ],
    how: [
      "可以喂，每天同一个钟点，再带去看有没有芯片。",
      "Yes, at the same hour every day. And have a vet check it for a chip, because somebody may be looking for it.",
    ],
    means: [
      "喂了它就会等你，还会带朋友来。早点做绝育，比喂十碗饭还管用。",
      "Once you feed it, it'll count on you, and bring friends. Having it neutered helps more than a hundred bowls.",
    ],
    watch: [
      "别喂牛奶。被咬了、抓破了，冲水十五分钟，当天去看医生。",
      "no milk. If it bites or scratches you, wash it for fifteen minutes and see a doctor the same day.",
    ],
    yes: {
      when: "today",
      text: ["拍张照片贴在小区里，问问是谁家的。", "take a picture and ask around the neighborhood."],
    },
    no: {
      when: "today",
      text: [
        "养不了，就打给附近的救助站，他们知道怎么接。",
        "if you can't, call a shelter nearby. They know how to pick it up.",
      ],
    },
  },
  {
    name: "dog-bit-somebody",
    matter: "animals",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(我家|我的|我们家)?(狗|狗狗).{0,4}(咬|扑)(了|伤|到)?.{0,4}(人|邻居|快递|路人|客人|别人)/,
      /\bmy (\w+ )?(dog|puppy)\b.{0,4}\b(bit|bites|nipped|attacked|jumped on|snapped at)\b.{0,8}\b(a|an|the|my|our|some\w*)\b ?(\w+ )?(mailman|neighbor|man|woman|guy|lady|person|stranger|driver|jogger|visitor|friend|guest|dog|one)?/,
    ],
    how: [
      "今天就去找那个人：道歉，留电话，把疫苗本给他看。",
      "Go to them today: say sorry, leave your number, and show that your dog is vaccinated.",
    ],
    means: [
      "被咬的人最怕的是狂犬病。你先说清楚，人家心里就松一半，事情也小得多。",
      "What people fear most is rabies. If you tell them first, it's a much smaller matter for both of you.",
    ],
    watch: [
      "伤口冲水十五分钟，当天看医生，钱你出。很多地方要上报，你的保险也许能赔，问一句。",
      "the wound needs fifteen minutes of water and a doctor the same day, and you pay. In many places it has to be reported, and your insurance may cover it.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我家狗咬了您，真对不起。疫苗都打过，这是本子。我陪您去看，钱我来付。”",
        "“My dog bit you, and I'm so sorry. Here are its papers. Please see a doctor, and send me the bill.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "往后在门口就拴好，戴上嘴套，请训犬师看一次它怕什么。",
        "from now on, leash and muzzle before the door opens, and have a trainer find out what frightens it.",
      ],
    },
  },
  {
    name: "first-credit-card",
    matter: "money",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(办|要不要|该不该).{0,4}(信用卡|花呗)(?!.{0,6}(还|欠|逾期))/,
      /\b(get|apply for|open|need) (a|my first|another) (credit card|store card)\b/,
    ],
    how: [
      "办一张就够，没有年费的，每个月全额还清。",
      "One is enough, without a yearly fee, and paid off in full every month.",
    ],
    means: [
      "这样用，它不花你一分钱，还替你攒信用。只还最低那一档，一双鞋要还好几年。",
      "Used that way, it costs nothing and builds your credit. Pay only the minimum, and a pair of shoes takes years.",
    ],
    watch: [
      "别用它取现金，也别为了送的礼品多办一张。",
      "never take cash out with it, and don't get a second one for the free gift.",
    ],
    yes: {
      when: "today",
      text: [
        "设好自动全额还款，额度先要小的。",
        "set it to pay the full balance automatically, and ask for a low limit.",
      ],
    },
    no: {
      when: "week",
      text: [
        "已经有欠着的，先把那张还完，再说新的。",
        "if you already owe something on a card, pay that off first.",
      ],
    },
  },
  {
    name: "ripped-off",
    matter: "money",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(修车|修理|装修|师傅|店家|商家).{0,10}(坑|宰|多收|乱收费|骗)(了)?(我)?/,
      /\b(mechanic|plumber|contractor|repair\w*|electrician|dentist|store|shop|garage|movers?|they)\b.{0,10}\b(ripped me off|overcharged( me)?|cheated me|charged me (too much|twice|double))\b|\bripped off\b/,
    ],
    how: [
      "先要一张写明零件和工时的单子，再问第二家值多少。",
      "Ask for a bill that lists parts and hours, and have a second place tell you what it's worth.",
    ],
    means: [
      "有了两个数，你就不是在吵架，是在对账。很多店这时候就退一部分了。",
      "With two numbers you're comparing bills, and not having a fight. Many places give something back at that point.",
    ],
    watch: [
      "换下来的旧零件和照片都留着。刷卡付的，可以找银行申请退款，有期限。",
      "keep the old parts and take pictures. If you paid by card, the bank can dispute the charge, but only for a while.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这一项别家是一半的价。您看是退一些，还是跟我讲讲贵在哪儿？”",
        "“Another shop charges half for this. Would you refund part of it, or show me where the difference comes from?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "谈不拢，就写下经过，去消费者投诉那边。数目大的，走小额法庭。",
        "if that leads nowhere, write it all down for your consumer protection office. For larger sums there's small claims court.",
      ],
    },
  },
  {
    name: "bored-life",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /(生活|日子)(太|很|好|真)?(无聊|没劲|没意思|一成不变|乏味)/,
      /\b(bored|boring)\b.{0,8}\b(with|of)? ?(my|this) (life|routine|days|marriage)\b|\bstuck in a rut\b/,
    ],
    how: ["别换掉一切，先换掉星期二。", "Don't change everything. Change Tuesdays."],
    means: [
      "日子闷，常常不是事情少，是每件都猜得到。一星期有一个晚上猜不到，别的几天也会松一点。",
      "Life gets dull when you can guess all of it. One evening a week that you can't guess makes the others lighter, too.",
    ],
    watch: [
      "做什么都没滋味、睡不好，拖了几个星期，去看医生。",
      "if nothing tastes of anything, and that's gone on for weeks, see a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "坐一趟没坐过的公交到终点，吃那里的第一家店。",
        "take a bus you've never taken to the last stop, and eat at the first place you see.",
      ],
    },
    no: {
      when: "today",
      text: [
        "问一个过得有劲的朋友：“你这星期盼着哪一样？”借来用。",
        "ask a friend who seems to enjoy life, “What are you looking forward to this week?” Borrow it.",
      ],
    },
  },
  {
    name: "dog-in-bed",
    matter: "animals",
    side: "rest",
    howFirst: true,
    cues: [
      /(狗|猫)(能不能|可以|要不要)?.{0,4}(睡|上)(床|一起)|(让|跟|和)(狗|猫).{0,4}(睡|上床)/,
      /\b(dog|cat|puppy|pet|kitten)\b.{0,10}\b(sleep|sleeps|on|in)\b.{0,10}\b(the|our|my|your) bed\b/,
    ],
    how: ["你们都睡得好，就让它上来。", "If everybody sleeps well, yes."],
    means: [
      "它不会因此就当老大，那是老说法。狗要的是暖和，还有你。",
      "It won't think it's the boss. That's an old tale. It likes the warmth, and you.",
    ],
    watch: [
      "有小宝宝、过敏、它护着床咬人，就不行。驱虫按时做，床单勤换。",
      "not with a baby in the bed, an allergy, or a dog that growls over its spot. Keep up the flea and worm treatment.",
    ],
    yes: {
      when: "week",
      text: [
        "教一声“下去”，叫了就下，奖一块饼干。",
        "teach it “off,” with a treat, so that the bed stays yours.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "把它的窝放在你床边，搁一件你穿过的旧衣服。",
        "put its own bed next to yours, with an old shirt of yours in it.",
      ],
    },
  },
  {
    name: "travel-alone-of-couple",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|他|她|老伴).{0,6}(不(想|爱|喜欢|肯)(去|出门|旅行|旅游)).{0,10}(我想|我爱)?/,
      /\b(husband|wife|partner|boyfriend|girlfriend|he|she)\b.{0,6}\b(doesn'?t (want|like) to|hates to|won'?t|refuses to) travel\b/,
    ],
    how: [
      "你去。跟朋友去，或者报个团，每晚打个电话。",
      "Go without {him|them}, with a friend or a small group, and call every night.",
    ],
    means: [
      "两个人不必爱同一样。憋着不去，回头会怨{他|对方}；去了回来，还有故事讲。",
      "You needn't love the same things. Stay home, and you'll resent it. Go, and you'll come back with stories.",
    ],
    watch: [
      "先问一句怕的是什么：钱，膝盖，还是飞机。有的一解决，{他|对方}就去了。",
      "first ask what it's about: money, knees, or planes. Sometimes that can be solved, and then there are two of you.",
    ],
    yes: { when: "week", text: ["订一个三天的，先试试看。", "book three days somewhere, as a trial."] },
    no: {
      when: "week",
      text: [
        "找一个两小时车程的地方，{他|对方}肯去的那种，住一晚。",
        "find a place two hours away that {he'd|they'd} like, and stay one night.",
      ],
    },
  },
  {
    name: "windfall",
    matter: "money",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(奖金|年终奖|红包|一笔钱|中了?奖|退税|遗产).{0,12}(怎么(花|用|安排)|花在哪|干什么|做什么)/,
      /\bwhat (should|do|can) (i|we) do with\b.{0,20}\b(bonus|tax refund|refund|inheritance|extra money|the money|windfall|settlement)\b/,
    ],
    how: [
      "分三份：一份还债，一份存着，一份今年就高兴地花掉。",
      "Make it three parts: one for debts, one for later, and one to enjoy this year.",
    ],
    means: [
      "全存了会憋不住，全花了会后悔。分开放，两样都有。",
      "Save it all, and you'll feel cheated. Spend it all, and you'll regret it. This way you get both.",
    ],
    watch: [
      "先放两个星期再动，别告诉太多人。忽然来教你投资的，多半冲着这笔钱。",
      "leave it alone for two weeks, and don't tell many people. Anybody who suddenly has an investment for you has probably heard of it.",
    ],
    yes: {
      when: "today",
      text: ["先把利息最高的那笔债还掉一块。", "pay off a piece of whatever costs you the most interest."],
    },
    no: {
      when: "week",
      text: [
        "没有债，就先攒够三个月的开销，再去挑那样想了很久的东西。",
        "without debts, fill up three months of living costs first, and then get the thing you've wanted for a long time.",
      ],
    },
  },
  {
    name: "downsize",
    matter: "home",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(孩子|儿女).{0,8}(走了|搬走|大了|不在家).{0,12}(房子|家)(太大|卖)|(房子)(太大).{0,10}(卖|换小|搬)/,
      /\b(kids|children|they)('re| are|'ve| have)? ?(gone|grown|moved out|left|out of the house)\b.{0,40}\b(sell|downsize|smaller|too big)\b|\b(sell|downsize|keep)\b.{0,12}\b(house|home)\b.{0,30}\b((kids|children) (are|have) (gone|grown|left|moved)|too big for)\b|\bdownsiz\w+\b/,
    ],
    how: [
      "先关上用不着的几间，过一个冬天再定。",
      "Close the rooms you don't use, live in the rest for one winter, and then decide.",
    ],
    means: [
      "你会知道自己到底要多大，也会知道舍不得的是哪一间。",
      "You'll know how much room you need, and which room you'd miss.",
    ],
    watch: [
      "把税、搬家费和新房子的价一起算，有时候换小并不省钱。楼梯和看病远不远，也算进去。",
      "count taxes, moving and the price of the smaller place. It doesn't always save money. And think of stairs, and of the way to the doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "请孩子们来把自己的箱子领走，那是最重的一半。",
        "have the children pick up their own boxes. That's the heaviest half.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把空出来的一间变成你一直想要的：画室，缝纫间，客房。",
        "turn one empty room into something you always wanted: a studio, a sewing room, a place for guests.",
      ],
    },
  },
];
