/*
 * Holds canned advice, in Chinese and English, for questions about running a business and handling
 * small sums of money. Nothing here runs beyond building one array at load time: the patterns in
 * cues recognise a question, and the other texts of the same entry are the advice that goes with
 * it. Wherever two strings or two patterns stand together, Chinese comes first and English second,
 * so swapping a pair would put the wrong language in that slot. The yes and no branches give
 * different next steps, with when naming a time for each. Neighbouring entries overlap in wording,
 * so their patterns have to be changed with each other in mind.
 */
import type { Subject } from "./subject";

/**
 * The patterns carry no i flag, so English matches only in lower case, and no g flag, so repeated
 * tests keep no position. A leading ^(?!...) rejects the whole question: “客户拖着尾款不给” fails under
 * customers because of 尾款, and matches owed instead. Some overlap stays: “my friend wants to open
 * a cafe” matches both partner and own-business. Digit limits keep sums small: “owes me $50”
 * matches owed, “owes me 5000” doesn't, since \d{1,3} must end at a word boundary. English how and
 * means start with a capital, while watch, first and the yes and no texts start in lower case;
 * keep that in new entries.
 */
export const business: readonly Subject[] = [
  {
    name: "partner",
    matter: "business",
    side: "people",
    cues: [
      /合伙|散伙|拆伙|入股/,
      /\b(friend|sister|brother|cousin|sister-in-law|brother-in-law|coworker)s? (wants? to|asked me to|and i want to) (start|open|run) (a|an|our) (\w+ ){0,3}(business|shop|store|company|cafe|restaurant|bakery|salon)\b|\bbusiness partner\b|\bpartner (with|up)\b|\btake on a partner\b|\bco-?founder\b/,
    ],
    how: [
      "账写清楚，两个人都签字，然后再讲交情。",
      "Put the money on paper, with both your names under it. The friendship comes after that.",
    ],
    means: [
      "散伙时吵的，就是开头不好意思问的那几句。",
      "What partners fight about in the end is what they were too polite to ask at the start.",
    ],
    watch: [
      "一个出钱、一个出力，日子久了，两边都觉得自己亏。说好一个钟头算多少。",
      "when one puts in money and the other time, both feel cheated after a while. Agree on what an hour is worth.",
    ],
    yes: {
      when: "week",
      text: [
        "两个人分开写三个数，再放到一起看：出多少钱，出多少时间，想拿多少。",
        "each of you writes down three numbers alone: how much money, how many hours, how big a share. Then compare.",
      ],
    },
    no: {
      when: "first",
      text: [
        "一起做一件小的，一个周末的摊，或者一单活。看谁迟到，谁收尾，谁记账。",
        "do one small job together, a weekend stall or a single order. See who's late, who cleans up and who keeps the receipts.",
      ],
    },
  },
  {
    name: "own-business",
    matter: "business",
    side: "doing",
    moments: ["starting-business"],
    cues: [
      /^(?!.*(安慰|劝|简历|(同事|朋友|同学|老公|老婆).{0,4}创业)).*(创业|(?<![新刚])开(个|家|间|一家)?.{0,4}(店|馆|公司|工作室)(?!什么时候|吃)|加盟|摆摊|副业|做(自媒体|电商|跨境|餐饮|服装|外贸)|适合做什么生意|盘下来|当老板|自由职业|接私活|卖.{1,4}还是卖|店开在|项目能做|开(民宿|网店|超市))/,
      /\b(start|open|launch)(ing)? (an?|my|my own|our own) (\w+ )?(business|company|shop|store|bakery|cafe|café|restaurant|bookshop|startup|studio|location)\b|\bown business\b|\bwhat business\b|\bfreelanc\w+|\bside (hustle|job|gig)\b|\bfood truck\b|\bbe my own boss\b/,
    ],
    how: ["找到十个肯掏钱的人，再去租店面。", "Find ten people who'll pay for it before you rent anything."],
    means: [
      "朋友说好，是客气。有人掏第二回钱，才算数。",
      "Friends say they like it to be nice. It counts when somebody pays a second time.",
    ],
    watch: [
      "要借钱、要交加盟费才开得起来的，账先拿给懂行又不赚你钱的人看。",
      "if it takes a loan or a franchise fee, show the figures to somebody who knows the trade and earns nothing from your decision.",
    ],
    yes: {
      when: "week",
      text: [
        "定一个周末，一样东西，一个价钱，卖一回试试。每个客人都问一句：“还缺什么，你会再来？”",
        "sell one thing at one price for one weekend. Ask every customer what would bring them back.",
      ],
    },
    no: {
      when: "week",
      text: [
        "去一家跟你想的差不多的店坐两个钟头，数数进来几个人、几个掏了钱，再拿房租比一比。",
        "sit for two hours in a place like the one you have in mind. Count who comes in and who pays, and hold that against the rent.",
      ],
    },
  },
  {
    name: "customers",
    matter: "business",
    side: "people",
    moments: ["slow-business"],
    cues: [
      /^(?!.*(尾款|欠款|拖着|不给)).*(生意.{0,6}(差|淡|不好|好转|冷清|怎么样)|客户|老?客人|(签|谈)下.{0,4}(单|客户)|没人(来|买|看(?!见|到)))/,
      /^(?!.*\b(paid|invoice|pay|scream\w*|yell\w*)\b).*(\b(customers?|clients?)\b|\bbusiness is (slow|bad|dead)\b|\bgrow my business\b|\bwill my (shop|store|business|cafe|restaurant)\b|\bnobody came to the opening\b)/,
    ],
    how: [
      "把来过的人请回来，比找新客人省钱。",
      "Bring back the people who've bought from you before. It's cheaper than finding new ones.",
    ],
    means: [
      "老客人不来、客户不回话，很少是生气，是忙忘了。",
      "Customers who stay away or don't answer are rarely angry. You've slipped their mind.",
    ],
    watch: ["降价招来的人，涨回去就走。", "people who come for a lower price leave when it goes up again."],
    yes: {
      when: "today",
      text: [
        "挑五个老客人，叫着名字一个个发，别群发：“上次你喜欢的那样又有了，给你留着？”",
        "write to five old customers, one by one and by name: “What you liked last time is back. Shall I keep some for you?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "站到店对面看十分钟，当自己头一回来：看得出卖什么、多少钱吗？网店就用别人的手机搜一次。",
        "stand across the street for ten minutes as if you'd never been here. Can you tell what's for sale, and for how much? If you sell online, look yourself up on somebody else's phone.",
      ],
    },
  },
  {
    name: "owed",
    matter: "money",
    side: "people",
    moments: ["owed-money"],
    cues: [
      /(欠|借)了?我.{0,4}[百千块]|(欠|借).{0,6}([一二两三四五六七八九几]百|\d{2,3}块|饭钱|几十).{0,12}|尾款|拖.{0,3}款|aa制|垫(的|了).{0,3}钱|那[一两三几]百块/,
      /\b(owes? me|ask for my) (\$|£|€)?\d{1,3}\b|\bmy \d{1,3} (dollars|bucks|pounds|euros) back\b|\bpays? (his|her|their) share\b|\bsplit(ting)? the bill\b/,
    ],
    how: ["挑明哪一笔、哪一天要，一句话说完。", "Say which money and by what day, in one sentence."],
    means: [
      "欠小钱的人多半真忘了，记着的只有你。",
      "People who owe a little have usually forgotten it. You're the only one keeping count.",
    ],
    watch: [
      "别在别人面前提，也别暗示。暗示了两边都难受，钱还是不来。",
      "don't bring it up in front of others, and don't hint. Hints annoy you both, and the money stays where it is.",
    ],
    yes: {
      when: "today",
      text: [
        "发一句：“上次垫的钱，周五前转我行吗？”后面别加“不急”，你说不急，人家就真不急了。",
        "write, “Could you send me what I paid for you by Friday?” Leave out “no rush.” They'd believe you.",
      ],
    },
    no: {
      when: "first",
      text: [
        "这回算了，就真算了。下次吃饭，点菜以前就说各付各的。",
        "let it go this time, and mean it. Next time, say “separate checks” before anybody orders.",
      ],
    },
  },
  {
    name: "saving",
    matter: "money",
    side: "doing",
    moments: ["cannot-save"],
    cues: [
      /^(?!.*给自己买).*(没(有)?(存款|积蓄)|存(下|点|得下|不住|不下)?钱|攒.{0,3}钱|月光|没钱了|钱.{0,3}留不住|又花超|工资.{0,4}(没了|花光)|怎么(理财|省钱)|乱花钱|忍不住买)/,
      /\bno savings\b|\b(save|saving|put aside) (a little|some|more|money|up)\b|\bspend(ing)? (less|too much|on takeout)\b|\bspent too much\b|\bi budget\b|\bkeep money\b|\b(i'?m|am i|i am) (always |so )?broke\b|\bpayday\b(?! loan)/,
    ],
    how: [
      "发工资那天转走一笔，剩下的才是能花的。",
      "Move some of it away on payday, and live on what's left.",
    ],
    means: [
      "月底想不起来花在哪儿的，大都是手机上点两下就付掉的。",
      "The money you can't account for at the end of the month usually left in two taps on your phone.",
    ],
    watch: [
      "什么都省，到第三个星期会一口气花回来。最舍不得的那一样，留着。",
      "if you cut everything, you'll make up for it in week three. Keep the one thing you'd miss most.",
    ],
    yes: {
      when: "today",
      text: [
        "设一笔自动转账，发工资第二天走，数目小到你不心疼。三个月以后再加一点。",
        "set up a transfer for the day after payday, so small that it doesn't hurt. In three months, make it a little more.",
      ],
    },
    no: {
      when: "today",
      text: [
        "翻翻付款记录，找出去得最勤的那家店，不看贵不贵。这个星期少去一次。",
        "look through your payments for the place where you pay most often, cheap or not. Go there once less this week.",
      ],
    },
  },
  {
    name: "purchase",
    matter: "money",
    side: "doing",
    cues: [
      /^(?!.*(太岁|红绳|转运|手串|开光)).*(买不买|(要不要|该不该|值得|能不能|想)买(?!上?房|股|基金|黄金|币|理财|车|保险|下)|换(个)?手机|值得买|买.{1,6}还是(?!股|黄金|基金|新房|二手房|买房))/,
      /\b(should i|do i) (buy|get|need) (the|this|these|those|a new|new) (?!house|home|car|stock|gold|apartment|flat|dog|cat|puppy|kitten|job)\w+|\btoo much for (a|an|this)\b|\bworth (it\?|the money|buying)/,
    ],
    how: ["放三天。三天后还想得起它的样子，就买。", "Wait three days. If you can still picture it, buy it."],
    first: ["先放三天", "wait three days first"],
    means: [
      "拿价钱除以会用的次数：只用两回的便宜货，算下来最贵。",
      "Divide the price by how often you'll use it. The cheap one you use twice is the expensive one.",
    ],
    watch: [
      "“只剩最后两件”的倒计时，明天还会从头再走一遍。",
      "the countdown on the page will start over tomorrow.",
    ],
    yes: {
      when: "today",
      text: [
        "搜一下二手卖多少。价钱跌得少，东西就经用；跌得多，就买二手的。",
        "look up what it sells for secondhand. If it keeps its price, it's well made. If it doesn't, buy a used one.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把家里最像它的那一件找出来，这个星期天天用。",
        "find whatever you own that's most like it, and use it every day this week.",
      ],
    },
  },
];
