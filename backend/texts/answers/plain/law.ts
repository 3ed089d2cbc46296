/*
 * Supplies ready-made answers, in Chinese and English, to everyday legal worries such as a
 * scratched car, unpaid rent, custody, a visa or a contract waiting for a signature. It is pure
 * data: an entry pairs patterns that recognise a question with a short verdict in `first` and
 * longer paragraphs in `rest`. Chinese sits at index 0 and English at index 1 in the cues, the
 * verdict and each paragraph, so one language index selects matching parts throughout. Braced
 * tokens such as {legal} or {摇} stay in the strings as they are, since nothing here expands them.
 * Two visa entries share one set of paragraphs and differ in their cues and verdict.
 */
import type { PlainText } from "./plainText";

/**
 * Both visa entries point at this same array, so an edit here changes the answer to a plain visa
 * question and to a refusal alike, and changing it in place at run time would alter both too. That
 * is why the wording has to suit either case: the refusal advice is phrased as “if you've been
 * turned down” instead of assuming it. It must stay above `law`, whose initialiser reads it while
 * the module loads; a `const` read before its own declaration has run throws a ReferenceError.
 */
const visaRest: PlainText["rest"] = [
  [
    "批不批，看的是材料，不看运气，所以我没有{摇卦}。被拒过的，信上写着缺哪一条，照那一条补，比重新写一大篇管用。",
    "It's decided by papers and not by luck, so I haven't {thrown the coins}. If you've been turned down, the letter says why. Answer that one point, and it'll do more than a long new story.",
  ],
  [
    "打包票能过的中介，别信，也别交原件。材料一样样对着官网的单子勾，复印一份留着。",
    "Don't believe anybody who guarantees it, and never hand over your originals. Go through the list on the official website line by line, and keep copies.",
  ],
  [
    "{legal}带去问：我哪一条最弱？补齐要多久？结果没下来以前，我能不能出境、能不能上班？",
    "{legal} Ask: What's the weakest point in my case? How long will it take to mend? Until there's an answer, may I travel, and may I work?",
  ],
];

/**
 * Cues overlap, so position matters to any lookup that stops at the first hit; narrow entries
 * stand before broad ones. “can i break my lease” fits both the lease-ending entry and the later
 * contract entry, which also lists `lease`. “签证被拒” skips the contract entry through `签(?!证)`,
 * fails the first visa entry on `(?!.*拒)` and reaches the second. Patterns opening with `^(?!`
 * inspect just the first line, because `.` stops at a newline. There is no `i` flag: `nda` misses
 * “NDA” unless the text is lowercased first. Lookbehinds drop everyday phrases, so “feel guilty”
 * doesn't count as a police matter.
 */
export const law: readonly PlainText[] = [
  {
    cues: [
      /(蹭|刮|碰|倒车).{0,12}(车|人家).{0,16}(走了|开走|没留|没人看见|没告诉)/,
      /\b(hit|backed into|dinged?|scratched|bumped)\b.{0,20}\b(car|truck|bumper)\b.{0,24}\b(left|leave|drove|note|nobody saw|tell|lot)\b/,
    ],
    first: [
      "现在就回去留电话，找不到车主就打 {police}。",
      "Go back and leave your number, or tell the police today.",
    ],
    rest: [
      [
        "自己说出来，多半只是赔一次漆，保险也管。被查出来，就成了肇事逃逸。停车场差不多都有监控，这个不用{摇卦}。",
        "If you come forward, it's mostly a paint job, and your insurance helps. If you're found, it's a hit and run. Most parking lots have cameras, so this takes no {coins}.",
      ],
      [
        "纸条上写三样：名字、电话、“我碰到了您的车，对不起”。拍下两辆车，再打给保险公司。",
        "Write down your name, your number and “I hit your car, I'm sorry.” Take pictures of both cars, and call your insurance.",
      ],
      [
        "碰到的是人，现在就打 {police}，再找律师。",
        "If it was a person, call {police} now, and then a lawyer.",
      ],
    ],
  },
  {
    cues: [
      /(租客|房客).{0,12}([不没欠拖]|赶)/,
      /\btenants?\b.{0,30}\b(paid|pay\w*|owes?|rent|late|evict\w*|kick\w*|leave|out)\b/,
    ],
    first: [
      "先书面催一次，写清欠多少、哪天前付。别换锁。",
      "Send a written notice first: how much, and by what day. Don't change the locks.",
    ],
    rest: [
      [
        "自己把人赶走、断水断电，在很多地方都犯法，最后可能是你赔。{牌}收不来房租，我没有{摇}。",
        "In many places only a court can put a tenant out. If you lock the door or cut the power yourself, you may be the one who pays. {Coins} can't collect rent, so I haven't {thrown any}.",
      ],
      [
        "先打个电话问出了什么事。丢了工作的人，分几次付，常常比空两个月再找人划算。谈好了就写下来，两边签名。",
        "Call and ask what happened. If a job was lost, taking it in parts often costs you less than two empty months. Put what you agree on in writing.",
      ],
      [
        "到了那天还不付，就去问律师：通知怎么送才算数，要等几天？{legal}",
        "If the day passes, ask a lawyer: What kind of notice counts here, and how long do I have to wait? {legal}",
      ],
    ],
  },
  {
    cues: [
      /(划|砸|扎|刮).{0,4}(他|她|前任|邻居|老板|人家).{0,3}(的)?(车|胎|窗|玻璃)/,
      /\bkey(ing)? (his|her|their|my \w+?('?s)?) (car|truck)\b|\b(slash\w*|smash\w*) (his|her|their|my \w+?('?s)?) (tires?|car|windows?|windshield|phone)\b/,
    ],
    first: ["别动手，赔钱的会是你。", "Leave it alone. You'd be the one who pays."],
    rest: [
      [
        "弄坏别人的东西，要赔，也可能被抓，到处都有摄像头。这个不用{摇卦}。气是真的，多半也气得有道理。",
        "It's a crime, there are cameras everywhere, and paint is expensive. Your anger is real, and you probably have a reason for it. I haven't {thrown the coins}.",
      ],
      [
        "**今晚做一件**：把想说的全写下来，一句都别客气，也别发。然后打给一个站你这边的人，出门走一圈，走另一条街。",
        "**Do this tonight:** write down everything you'd like to say, as rude as you want, and don't send it. Then call somebody who's on your side, and go for a walk on another street.",
      ],
    ],
  },
  {
    cues: [/补偿金|赔偿金|遣散费|n\+1|(裁|辞|离职).{0,8}(赔|补偿)/, /\bseverance\b/],
    first: [
      "先看合同和工龄，当场什么都别签。",
      "That depends on your contract and your years there. Sign nothing on the spot.",
    ],
    rest: [
      [
        "在中国大陆，公司裁你，多半是干满一年补一个月工资。别的地方各不一样。{牌}算不出来，我没有{摇}。",
        "In the USA no law sets a sum. One or two weeks' pay for every year is common, and asking for more is, too. Elsewhere the law often names a minimum. {Coins} can't work it out, so I haven't {thrown any}.",
      ],
      [
        "{legal}带去问：按我的工龄该补多少？没休的假和奖金算不算？签了还能不能领失业金？",
        "{legal} Ask: How much is usual for my years? Do unused vacation and the bonus count? If I sign, can I still get unemployment?",
      ],
    ],
  },
  {
    cues: [
      /抚养权|抚养费|探视|孩子(归|判给)|不让我(见|看|接)(孩子|儿子|女儿|娃)/,
      /\b(custody|child support|visitation|see (the|my) (kids?|children|son|daughter))\b/,
    ],
    first: ["先问律师，第一句就问最晚哪天要办。", "Ask a lawyer, and ask about the deadline first."],
    rest: [
      [
        "孩子跟谁，法官看的是这一年谁在带：谁做饭，谁接送，谁带去看病。{牌}说了不算，我没有{摇}。",
        "Judges look at who has been looking after the children this year: who cooks, who does the school run, who takes them to the doctor. {Coins} have no say in it, so I haven't {thrown any}.",
      ],
      [
        "从今天起记日历：哪天谁带，做了什么。老师、医生的消息都留着。孩子别藏起来，也别让孩子选边，这两样最伤孩子，也最伤你这一边。",
        "Keep a calendar from today: which day, with whom, doing what. Save the messages from school and the doctor. Don't hide the children, and don't make them choose. Both hurt them, and your case as well.",
      ],
      [
        "{legal}带去问：我最该准备哪几样？没判下来以前怎么安排？能不能不上法庭谈好？",
        "{legal} Ask: What do I need most? What holds until there's a decision? Could we settle it without a court?",
      ],
    ],
  },
  {
    cues: [
      /警察|公安|派出所|笔录|传唤|拘留|坐牢|案底|酒驾|保释|逮捕|自首|交警|撞了?(人|车)|肇事/,
      /\b((?<!call the )police|arrest\w*|charges|jail|prison|plead|(?<!\b(feel|feeling|felt|so|a bit|little) )guilty|dui|bail|testify|drove off|warrant)\b/,
    ],
    first: ["先找律师，见到律师以前别急着解释。", "Get a lawyer, and don't explain anything before that."],
    rest: [
      [
        "叫你去，要去，不去更麻烦。去之前问清两样：是以什么身份叫我去，要带什么。笔录看完再签，写得不对，就请他们改。会怎么判，{牌}猜不出来，我没有{摇}。",
        "If you're told to come, do come. Ask first whether you're a witness or a suspect. You can say, politely, that you'd like to speak to a lawyer before you answer, and read whatever you're asked to sign. {Coins} can't guess a judge, so I haven't {thrown any}.",
      ],
      [
        "撞了车或者撞了人走掉的，现在就回头报警，晚一个钟头重一分。",
        "If you hit something or somebody and drove off, call the police now. Every hour makes it worse.",
      ],
      [
        "今晚把事情按时间写下来，只给律师看，别发到网上。{legal}",
        "Tonight, write down what happened, hour by hour. It's for your lawyer and for nobody else. {legal}",
      ],
    ],
  },
  {
    cues: [
      /退租|提前.{0,4}(退(房|吗|掉)|搬走)|违约金|房东.{0,6}(赶|不让住)/,
      /\b((get|getting) out of|break|breaking|end|ending) (my|our|the|a) lease\b/,
    ],
    first: [
      "先看合同里退租那一条，再去跟房东谈。",
      "Read what the lease says about leaving early, and then talk to your landlord.",
    ],
    rest: [
      [
        "多半写着要提前几天说、赔多少，{牌}改不了合同，我没有{摇}。你找得到人接着住，房东常常肯少收。",
        "It usually says how much notice you have to give, and what it costs. {Coins} can't change that, so I haven't {thrown any}. If you bring the next tenant yourself, many landlords ask for less.",
      ],
      [
        "谈好了就写下来，两边签字：哪天交房，押金退多少，哪天退。搬走那天每间屋拍张照片。",
        "Put what you agree on in writing, signed by both: the day you hand over the keys, how much of the deposit comes back, and when. Take a picture of every room as you leave.",
      ],
      [
        "屋里没暖气、漏水，一直没人修，也许就不用赔。{legal}",
        "If there's no heat or something leaks and nobody mends it, you may not have to pay at all. {legal}",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*((不|没|没有)(给|跟|和)?.{0,2}签|是(什么|啥))).*(签(?!证)|合同(?!到期|期)|协议)/,
      /^(?!.*\b(tattoo|permission|field trip|slip)\b).*\b(sign|contract|nda|prenup|settle(ment)?|lease)\b/,
    ],
    first: [
      "今天别签，带回家，请律师看过再说。",
      "Don't sign today. Take it home, and have a lawyer read it.",
    ],
    rest: [
      [
        "真急的合同很少，催你当场签的，多半是怕你看懂。里面写了什么，{牌}看不见，我没有{摇}。",
        "Few papers are truly urgent. Whoever wants your name on the spot may be afraid that you'll understand it. No {card} can read the small print, so I haven't {thrown any}.",
      ],
      [
        "可以说：“我带回去看看，星期五答复您。”看的时候圈三处：我要给出去什么？反悔了赔多少？口头答应我的，写进去没有？",
        "You can say, “I'll take it with me and answer by Friday.” Mark three places: What do I give up? What does it cost to get out? Is everything in it that they promised me?",
      ],
      [
        "公司叫你签“自愿离职”，签了，补偿可能就没了。{legal}",
        "If it's a resignation that your company wants, signing may cost you your severance. {legal}",
      ],
    ],
  },
  {
    cues: [/^(?!.*拒).*签证/, /^(?!.*\b(denied|refused|letter)\b).*\bvisa\b/],
    first: [
      "能不能过，看的是材料。今天先对一遍清单。",
      "That's up to your papers. Go through the list today.",
    ],
    rest: visaRest,
  },
  {
    cues: [
      /签证|拒签|移民局|居留|绿卡|遣返/,
      /\b(visa|immigration|green card|asylum|deport\w*|residence permit)\b/,
    ],
    first: ["先看信上写的最晚哪天，再找律师。", "Look up the deadline in the letter, and then see a lawyer."],
    rest: visaRest,
  },
  {
    cues: [
      /律师|法院|起诉|官司|开庭|仲裁|辞退|解雇/,
      /\b((?<!(like an?|full) )lawyer|court|sue|suing|lawsuit|judge|evict\w*|fire me)\b/,
    ],
    first: ["先问律师，第一句就问最晚哪天要办。", "Ask a lawyer, and ask about the deadline first."],
    rest: [
      [
        "有理的人也会输，常常是因为过了日子，或者东西没留下。法官怎么想，{牌}猜不出来，我没有{摇}。",
        "People who are right lose, too, mostly because a date has passed or a paper is gone. {Coins} can't guess a judge, so I haven't {thrown any}.",
      ],
      [
        "今晚把事情按时间写成一页，合同、转账、聊天记录、照片放进一个文件夹，一样都别删。对方来电话，就请他写下来。",
        "Tonight, write down what happened on one page, by date. Put the contract, the payments, the messages and the pictures in one folder, and delete nothing. If the other side calls, ask them to put it in writing.",
      ],
      [
        "{legal}带去问三句：赢面有多大？要花多少钱、多少时间？有没有不打官司的办法？",
        "{legal} Ask: What are my chances? What will it cost, in money and in months? Is there a way without a court?",
      ],
    ],
  },
];
