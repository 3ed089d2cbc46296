/*
 * Holds ready-made replies to questions about gambling, money and large purchases, as plain data
 * with no matching logic of its own. Patterns and texts come in pairs, Chinese first and English
 * second, and a swapped pair would show readers the wrong language. An entry opens with its short
 * verdict in first, and rest adds the reasons and steps paragraph by paragraph. Braced parts such
 * as {line} or {sum|it} are ordinary characters here, so whoever displays a text has to resolve
 * them first. The patterns carry no flags and spell English in lower case, so "IRS" matches only
 * once the question is lower-cased.
 */
import type { PlainText } from "./plainText";

/**
 * Ordered from harmless play to losses to betting in general, and the entries overlap, so a search
 * that takes the first match depends on this order. "打麻将输了五十块" fits the first entry through 块 and
 * also the second through 输了. The lookaheads keep serious cases out of the friendly reply: "poker
 * night, i lost a thousand at poker" is refused by the first entry because "thousand" follows, and
 * the second takes it through "lost" and "poker". In the Chinese patterns, 帮 anywhere in the
 * sentence blocks the broad betting cue and the 赌债 alternative, but not the other signs of loss.
 */
export const gambling: readonly PlainText[] = [
  {
    cues: [
      /(麻将|扑克|斗地主|掼蛋|打牌)(?!.*([千万]|欠|翻本|回本)).{0,24}([几一二两三五]?十?[块元]|小玩|玩玩|输赢)/,
      /\b(poker|cards|bingo|mahjong) (night|with (friends|the girls|the guys|my friends))\b(?!.*\b(thousand|debt|owe)\b)/,
    ],
    first: [
      "朋友之间几十块的输赢，是玩。先定个数，输到那儿就收。",
      "A few coins among friends is a game. Set a limit, and stop when you reach it.",
    ],
    rest: [
      [
        "图的是有人说话，有人惦记你来没来。家里担心的是越玩越大，所以把话说在前头：“一个月就这几回，一回不超过一顿饭的钱。”",
        "You go there for the company. What your family fears is that it grows, so tell them how often, and that it's never more than the price of a meal.",
      ],
      [
        "三样里有一样，就别去了：借钱玩，瞒着家里玩，输了睡不着想赢回来。坐满一个钟头，起来走走。",
        "Stay away if you'd have to borrow, hide it, or lie awake wanting it back. And get up and walk around every hour.",
      ],
    ],
  },
  {
    cues: [
      /戒赌|赌瘾|^(?!.*帮).*赌债|赌输|输(了|掉|的)|回本|赢回来|翻本|又赌/,
      /\b(stop gambling|gambl\w* (away|when|addict\w*|debts?)|gambled|win it back|won it back|lost\b.{0,30}\b(bet\w*|casino|poker|slots|gambling)|if i keep playing)\b/,
    ],
    first: ["输掉的钱，赌不回来。今晚停在这里。", "What's gone can't be won back. Stop here, tonight."],
    rest: [
      [
        "“再来一把就回本”，输得最多的人都是这么输的。{牌}也算不出下一把，我没有{摇}。",
        "“One more and I'm even” is how the biggest losses happen. {Coins} can't tell the next hand either, and I haven't {thrown them}.",
      ],
      [
        "现在做三件，十分钟：删掉软件，退出群；把银行卡和密码交给一个信得过的人管一阵；给他看一眼真实的数目。网上银行里，多半能设每天的限额，往最低设。",
        "Three things now, ten minutes: delete the apps and ask the sites to lock you out. Give your cards to somebody you trust for a while. Tell them the real figure. Your bank can probably block payments to gambling, too.",
      ],
      [
        "这不是没出息，是会上瘾，医院能治。有人催债、威胁你，报警。夜里扛不住，打 {line}，这种电话他们常接。",
        "It isn't weakness. It's an addiction, and there's treatment. If somebody threatens you over debts, go to the police. If the night gets too long, call {line}. They hear this often.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*帮).*(彩票|下注|开奖|赌)/,
      /\b(lottery|bet|on (red|black)|roulette|casino|put (\$?\d\w*|money|it all|everything) on)\b/,
    ],
    first: ["没有人算得出号码，今晚别下注。", "Nobody can work out the numbers. Don't bet tonight."],
    rest: [
      [
        "开出来的是哪一个，跟生日、梦、{牌}都没有关系，我没有{摇}。卖号码的人要是算得准，就不用卖了。",
        "What comes up has nothing to do with birthdays, dreams or {coins}, so I haven't {thrown any}. And anybody who could work it out wouldn't be selling tips.",
      ],
      [
        "买张彩票图个乐，可以，就当一杯奶茶：钱花了，别等它回来。超过一顿饭的数目，就不是乐了。",
        "A lottery ticket for fun is all right, like a cup of coffee: the money is spent, and you don't wait for it to come back. Beyond the price of a meal, it isn't fun anymore.",
      ],
      [
        "**今天做一件**：算算这三个月一共花进去多少，把数目写在纸上，夹进钱包。",
        "**Do this today:** add up what went into it over the last three months. Write the figure on a piece of paper, and keep it in your wallet.",
      ],
    ],
  },
];

/**
 * Two entries in money use this same array, one for putting in everything, savings or half, the
 * other for any mention of these currencies. An edit here changes both replies, so the paragraphs
 * must read well after either opening. "put all my savings in bitcoin" fits both entries, while
 * "should i buy bitcoin" fits only the broader one. It has to stay above money, whose initializer
 * reads it while the module loads; declared further down, it would throw a ReferenceError.
 * Crossing off a zero leaves a tenth: 50,000 becomes 5,000.
 */
const coins: PlainText["rest"] = [
  [
    "它可能涨，也可能一年里跌掉一大半，这种事有过好几回。积蓄是留给失业和生病的，那时候等不到它涨回来。这么大一笔钱，我不替你{摇卦}。",
    "It may go up. It has also lost more than half its value within a year, several times. Savings are for the month you lose your job or get ill, and that month won't wait for the price to recover. With this much at stake, I don't {throw coins}.",
  ],
  [
    "真想买，先留出半年的生活费，再拿一笔全没了也过得去的钱，一分都别借。有人催你快点，或者保证你赚，多半是骗局，先别转账。在中国大陆，这类买卖出了事，钱很难追回来。",
    "If you want some, put aside six months of living costs first. Then use only what you could lose completely, and never borrow for it. If anybody rushes you or promises a profit, it's probably a scam. Send nothing.",
  ],
  [
    "**今天先做一件**：写下你想放的数目，划掉一个零，拿给一个懂钱、又不靠这件事赚钱的人看看。",
    "**Do this today:** write down the sum you had in mind, cross off a zero, and show it to somebody who knows about money and earns nothing from your decision.",
  ],
];

/**
 * Narrow cues stand before the broad ones they overlap, which matters to a first-match search. "my
 * sister never paid me back and wants to borrow again" fits both the old-loan entry and the
 * general lending one below it; "should we refinance our mortgage" fits both the refinancing entry
 * and the house-buying one. Some cues also step aside by lookahead: the general debt entry refuses
 * sentences with 瞒, since hiding money trouble has its own entry further up. The last element has
 * no cues and serves as general advice on money that can fall, so add new entries above it, beside
 * their nearest relatives.
 */
export const money: readonly PlainText[] = [
  {
    cues: [
      /先还(掉)?房贷|提前(把)?(房贷|贷款)?还|(房贷|贷款).{0,12}(提前|一次)(性)?(还|结)(清|掉)?/,
      /\bpay(ing)? (off|down|extra on) (my|our|the) (mortgage|house|home loan)\b|\bextra mortgage payments?\b|\bprepay\w*\b/,
    ],
    first: [
      "先留够半年的生活费，多出来的再拿去还。",
      "Keep six months of living costs. What's left over can go into the loan.",
    ],
    rest: [
      [
        "贷款的利息多半比存款的高，早还就少付。可钱还进去，就拿不出来了，丢了工作、家里有人生病，用得着的是现钱。这么大一笔，我不替你{摇卦}。",
        "The loan mostly costs more than savings earn, so paying early saves interest. But that money is gone into the walls, and if you lose your job or somebody gets ill, you'll need cash. With this much at stake, I don't {throw coins}.",
      ],
      [
        "打给银行问三句：要不要违约金？最少还多少？是少还几年，还是每个月少还一点？少还几年，省的利息多。",
        "Ask the bank: Is there a fee? What's the least I can pay? Do I finish sooner, or pay less each month? Finishing sooner saves more.",
      ],
      [
        "信用卡、网贷还欠着，先还那些，利息高得多。",
        "If you owe anything on a credit card, pay that first. It costs far more.",
      ],
    ],
  },
  {
    cues: [
      /(开|办|存).{0,4}(储蓄(账户|卡)|定期|活期|应急(金|的钱))|该不该存钱/,
      /\b(savings account|emergency fund|rainy[- ]day fund)\b(?!.{0,30}\b(bitcoin|crypto|stocks?|lend|invest)\b)/,
    ],
    first: ["今天就开，先存一笔小的。", "Open it today, and begin with a small sum."],
    rest: [
      [
        "先攒够一个月的开销，再慢慢攒到三个月。这笔钱是留给修车和生病的，不图利息高，图随时拿得出来。这件事不用运气，我没有{摇}。",
        "Save up one month of living costs first, and later three. It's for the broken car and the bad month, so being able to get at it matters more than interest. That takes no luck, so I haven't {thrown any}.",
      ],
      [
        "选没有月费、有存款保险的。发工资那天自动转一笔过去，看不见，就不会花。",
        "Choose one without a monthly fee and with deposit insurance. Have some money moved there on payday. What you don't see, you don't spend.",
      ],
    ],
  },
  {
    cues: [
      /(贷款|借钱).{0,8}(读|上|念)(研|硕士|大学|书|mba)|助学贷款.{0,6}(要不要|该不该|值)/,
      /\b(take out|take|get|borrow|loans?)\b.{0,20}\b(for|to pay for) (a |my |an )?(\w+'?s? )?(degree|master'?s|mba|college|grad school|tuition|phd|law school|med school|nursing school)\b/,
    ],
    first: [
      "借的总数，别超过毕业头一年的收入。",
      "Borrow no more in all than you'd earn in your first year afterward.",
    ],
    rest: [
      [
        "照这个数借，十年左右还得清，日子还过得下去。多出来的，看看能不能边工作边读，或者换一所便宜的。{牌}不会算利息，我没有{摇}。",
        "At that size it can be paid off in about ten years, with room to live. If it takes more, look at studying part time, a cheaper school, or an employer who pays. No {card} can work out interest, so I haven't {thrown any}.",
      ],
      [
        "问三个毕业两年的人：做什么，挣多少，还会不会再读一次？先申请奖学金和政府的贷款，最后才是银行的。",
        "Ask three people who finished two years ago: What do you do? What do you earn? Would you do it again? Apply for grants first, then government loans, and private ones last.",
      ],
    ],
  },
  {
    cues: [
      /(拿|用|把).{0,4}(我|我们|老)?的?(房子?|房产证?|房本).{0,8}(给(他|她|女婿|儿子|弟|哥)|抵押|担保)(?!.*买房)/,
      /\b(put up|use|mortgage|borrow against) (my|our) (house|home)\b.{0,40}\b(son|daughter|brother|sister|friend|his|her|their|business)\b/,
    ],
    first: ["住着的房子不拿去抵押，谁来求都一样。", "Don't put up the home you live in, whoever asks."],
    rest: [
      [
        "生意不成，先没的是你的房子，到那时谁也帮不上谁。留住它，孩子们就还有个地方可回。这么大的事，我不替你{摇}。",
        "If the business fails, your home goes first, and then nobody can help anybody. As long as you have it, your children have somewhere to go. I don't {throw coins} over that.",
      ],
      [
        "可以这样说：“房子不能动，那是我们大家的退路。我能拿出这些，还不还都行。”数目要小到没了也过得去。",
        "You could say, “Not the house. It's what we all fall back on. I can give you this much, and it's all right if it doesn't come back.” Keep it to what you could lose.",
      ],
      [
        "**这星期做一件**：请他们把账本拿来，找一个懂行又不沾亲的人看一遍。今天什么字都别签。",
        "**Do this week:** ask for the books, and have somebody read them who knows business and isn't family. Sign nothing today.",
      ],
    ],
  },
  {
    cues: [
      /(爸|妈|爷爷|奶奶|外公|外婆|老人|公公|婆婆).{0,40}(保健品|养生|床垫|理疗|推销|讲座|送鸡蛋|玉石|净水器)/,
      /\b(mom|mum|mother|dad|father|grandma|grandpa|parents)\b.{0,60}\b(salesm[ae]n|sales(woman|person|people)|door.to.door|miracle|supplements|mattress|infomercial)\b/,
    ],
    first: [
      "先别说是骗子。陪着去一回，再一起等三天。",
      "Don't call it a scam yet. Go along once, and then wait three days together.",
    ],
    rest: [
      [
        "推销的天天来陪着说话，老人买的常常是这份陪。你一骂，就把人推到那边去了。这笔钱不靠运气，我没有{摇}。",
        "What old people often buy is the company. If you're angry, you push them toward the one who's friendly. That isn't for luck to decide, so I haven't {thrown the coins}.",
      ],
      [
        "可以这样说：“东西好，过三天也还在。这几天我陪你去医院问问大夫，用不用得上。”钱先存成取不出来的，大笔的说好两个人一起去取。",
        "You could say, “If it's good, it'll still be there on Friday. Let's ask your doctor first.” And agree that large sums are taken out by two people.",
      ],
      [
        "已经付了的，留好收据和聊天记录，今天就去退。不肯退，打 12315。**这星期做一件**：每天同一个钟点打个电话，说十分钟闲话。",
        "If it's been paid, keep the receipt and ask for the money back today; many places give you some days to change your mind. **Do this week:** call every day at the same hour, just to chat.",
      ],
    ],
  },
  {
    cues: [
      /(店|铺|馆|生意).{0,24}(有人|出).{0,10}[万\d].{0,6}(盘|买|接手|收).{0,8}/,
      /\boffered\b.{0,20}\b(for my|to buy my)\b.{0,12}\b(business|shop|store|bakery|restaurant|cafe)\b/,
    ],
    first: [
      "先算它去年真正落到你手里多少，再看这个价顶得上几年。",
      "First work out what it really paid you last year, and how many of those years the offer is worth.",
    ],
    rest: [
      [
        "自己的工资也要算成本。刚保本的店，卖的是设备、位置和老客人。这么大的事，我不替你{摇卦}。",
        "Count your own wages as a cost. A shop that just breaks even sells its equipment, its place and its regulars. With this much at stake, I haven't {thrown the coins}.",
      ],
      [
        "再问自己一句：要是没人来买，明年你还想开吗？想，就慢慢谈；一听就累，这个价可能就是你的台阶。",
        "Then ask yourself whether you'd like to run it for another year if nobody had asked. If yes, take your time. If the thought makes you tired, this may be your way out.",
      ],
      [
        "**这星期做一件**：再找一个人出价。房租能不能转、押金归谁、欠的货款谁还，写进合同，钱到账再交钥匙。",
        "**Do this week:** get a second offer. Put the lease, the deposit and open bills into the contract, and hand over the keys when the money's there.",
      ],
    ],
  },
  {
    cues: [
      /税务局|补税|欠税|查税|税.{0,6}(通知|来信)/,
      /\b(irs|back taxes|tax (notice|letter|debt|audit)|audited|owe\w*.{0,16}\btax\w*)\b/,
    ],
    first: ["先看清最晚哪天要回复，在那天以前回。", "Find the date on the letter, and answer before it."],
    rest: [
      [
        "先弄清是不是真的：自己打开税务局的官网查，别点信里、短信里的链接。税务局不会叫人买礼品卡，也不会限你一个钟头内转账。",
        "First make sure it's real. Look it up on the tax office's own website, and not through a link or a number in the message. They never want gift cards, and never money within the hour.",
      ],
      [
        "再拿出自己的申报表，对一遍数目。对不上，就写信说明，附上复印件。对得上又一次交不出，就申请分期，很多地方都准。{牌}改不了数目，我没有{摇}。",
        "Then hold it against your own return. If the figure is wrong, say so in writing, with copies. If it's right and too much at once, ask for a payment plan. Most people who ask get one. {Coins} can't change the figure, so I haven't {thrown any}.",
      ],
    ],
  },
  {
    cues: [
      /(车|发动机|变速箱).{0,8}(值得|要不要|该不该|还是).{0,4}(修|换)|(修|换)(车|发动机|变速箱).{0,8}(值|还是|吗)/,
      /\b(fix(ing)?|repair(ing)?|replac(e|ing)) (the|my|our|this|an?) (\w+ )?(car|truck|van|transmission|engine)\b|\b(car|truck|van|transmission|engine)\b.{0,30}\b(fix|repair)(ing|ed)?\b/,
    ],
    first: ["修的钱不到车价的一半，就修。", "Fix it if that costs less than half of what the car is worth."],
    rest: [
      [
        "过了一半，钱多半该留给下一辆。{牌}不懂车，我没有{摇}。再问一家修理店，同一样毛病，报价常常差很多，顺便问一句：一年里还有什么要换？",
        "Beyond that, the money mostly belongs in the next one. {Coins} know nothing about cars, so I haven't {thrown any}. Ask a second shop, since quotes for the same job differ a lot. Ask them, too: What else will be due within a year?",
      ],
      [
        "**今天做一件**：查一下同年份、同里程的车卖多少钱，写在报价单旁边。刹车和轮胎的毛病别拖，修好以前别开。",
        "**Do this today:** look up what the same car sells for, of the same year and mileage, and write it next to the quote. If it's the brakes or the tires, don't drive it until it's done.",
      ],
    ],
  },
  {
    cues: [
      /入股|合(伙|开)[^。]{0,24}([万钱]|投)|加盟|(朋友|闺蜜|同学|室友|同事|[哥弟姐妹舅叔姑姨]|亲戚|发小)[^,。]{0,3}(拉|喊|叫|让|劝|找|想让)我.{0,4}(投|入伙|参股|创业|开店).{0,16}(店|馆|厂|公司|工作室|健身房|酒吧|生意|农场|民宿|万|钱)/,
      /\b(invest|put (money|\$?\d+k?)|buy) in(to)? (a|his|her|their|my (friend|brother|sister|cousin)'?s?) (\w+ )?(restaurant|bar|business|shop|cafe|company|startup|franchise)\b|\bfranchise\b/,
    ],
    first: ["先看账，再说钱。", "See the books before you talk about money."],
    rest: [
      [
        "只出全没了也过得去的数目，一分都别借。店开不开得下去，{牌}不知道，我没有{摇}。",
        "Put in only what you could lose completely, and borrow none of it. No {card} knows whether it'll last, so I haven't {thrown any}.",
      ],
      [
        "问四句：一个月房租、人工、进货各多少？每天要卖出几单才不亏？赔了谁来补？哪天我不想干了，怎么退？答不上来的，就还没到出钱的时候。",
        "Ask four things: What are the rent, the wages and the supplies each month? How many customers a day does it take to break even? Who pays if it doesn't? How do I get out? If there's no answer, it's too early.",
      ],
      [
        "再熟也写合同，写清各占多少、谁说了算，拿给一个不认识他们的律师看。",
        "However close you are, have a contract that says who owns what and who decides, and show it to a lawyer of your own.",
      ],
    ],
  },
  {
    cues: [/(养老金|退休金|年金).{0,14}(一次|按月|分期)/, /\blump sum\b/],
    first: [
      "先要两个数：一次拿多少，按月拿到八十五岁一共多少。",
      "Get two figures: the lump sum, and what the monthly payments add up to by 85.",
    ],
    rest: [
      [
        "选了多半改不了，所以不靠运气，我没有{摇}。按月的，活多久领多久。一次拿的，花完就没了，也最招骗子。",
        "Most people can't change it afterward, so it's nothing for {coins}, and I haven't {thrown any}. Monthly money lasts as long as you do. A lump sum can run out, and it attracts scammers.",
      ],
      [
        "再问三句：物价涨了会不会跟着涨？我走了以后，另一半还领不领？税怎么算？找一个按钟点收费、不卖产品的人看一遍。",
        "Then ask: Does it rise with prices? What would my husband or wife get if I die first? What's the tax? Have it checked by somebody who's paid by the hour and sells nothing.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(还是|哪个|坏了|卖掉|卖了(?!.*买)|要不要卖|该不该卖)).*(二手车|(买|看中|看上).{0,6}(辆|台).{0,4}二手)/,
      /^(?!.*\b(fix\w*|repair\w*|sell(ing)?) )(.*\b(used|second-?hand|pre-?owned) (\w+ )?(car|truck|van|suv|motorcycle)\b)/,
    ],
    first: ["先验车，再谈钱。", "Have it checked before you talk about money."],
    rest: [
      [
        "比别家便宜一大截，总有原因：泡过水、出过大事故、里程调过，或者手续不全。{牌}看不见发动机，我没有{摇}。",
        "If it's much cheaper than the others, there's a reason: a flood, a bad crash, a turned-back odometer, or papers that are missing. {Coins} can't see an engine, so I haven't {thrown any}.",
      ],
      [
        "请一个不认识卖家的修车师傅看一遍，再查出险和保养记录。对方不让验，就别买。验完以前，定金也别付。",
        "Pay a mechanic who doesn't know the seller to look it over, and get the history report. If they won't let you, walk away. No deposit before that.",
      ],
      [
        "**今天做一件**：问卖家一句：“车架号发我，我查一下记录，行吗？”",
        "**Do this today:** ask the seller, “Could you send me the VIN, so I can look up its history?”",
      ],
    ],
  },
  {
    cues: [
      /微商|传销|拉我(做|入伙|投)|被骗|骗子|骗了|稳赚|保证|带单|老师带|群里|杀猪盘|翻倍|年化|联系不上|网友|网上认识|让我(先)?(转|垫|交|充)|(投|理财|项目|平台|赚|利息|入股|加盟).{0,24}(靠谱|能信|可信)吗/,
      /\b(scam\w*|mlm|pyramid scheme|guaranteed|doubles? (my|your) money|telegram|whatsapp|met online|legit|investment safe|too good to be true|she met|he met)\b/,
    ],
    first: ["先别再转一分钱。", "Don't send another cent."],
    rest: [
      [
        "稳赚的事，不会找陌生人来分。催你快点、叫你别告诉家里、让你先交钱才能取钱，有一样就是骗局。是真是假，{牌}看不出来，我没有{摇}。",
        "Nobody shares a sure thing with strangers. If they rush you, ask you to keep it secret, or want a payment before you can withdraw, it's a scam. {Coins} can't tell, and I haven't {thrown them}.",
      ],
      [
        "已经转了，现在就打给银行，说“我被骗了，请拦住这一笔”，然后报警，打 {police}。早半个钟头，追回来的机会大得多。聊天记录、账号、转账单都留着，别删。",
        "If you've paid, call your bank now and say, “I've been scammed. Please stop this payment.” Then tell the police. Half an hour can make the difference. Keep the messages, the account numbers and the receipts.",
      ],
      [
        "过几天会有人说能帮你追回来，先收费。那是同一伙人。上当的聪明人多得很，今晚就告诉一个家里人。",
        "In a few days, somebody may offer to get it back for a fee. That's the same people again. It happens to clever people every day. Tell somebody at home tonight.",
      ],
    ],
  },
  {
    cues: [/担保|保人|共同借款/, /\b(co-?sign\w*|guarantor)\b/],
    first: ["签了字，就等于是你借的。", "If you sign, it's your loan."],
    rest: [
      [
        "对方还不上，银行找的就是你，房子、工资都算在里头。那个人再可靠，也会生病、会丢工作。这些{牌}看不见，我没有{摇}。",
        "If they can't pay, the bank comes to you, and to your wages and your home. The most reliable people fall ill or lose their jobs. No {card} can see that, so I haven't {thrown any}.",
      ],
      [
        "只问自己一句：全部要我来还，我还得起吗？还得起，也让懂的人看过合同再签。还不起，就说：“担保我做不了，我可以帮你一起去问银行。”",
        "Ask yourself one thing: could I pay all of it alone? If so, have somebody who knows about it read the contract first. If not, you can say, “I can't sign for it, but I'll come along to the bank with you.”",
      ],
    ],
  },
  {
    cues: [
      /跑路|不(肯)?退(钱|款|押金|费|定金|我)|退款|退费|押金.{0,6}(不退|退不|能退|要回)|(健身|美容|理发|会员|预付)卡.{0,6}退|(买|网购|下单).{0,20}(坏|假|破|不对).{0,16}(卖家|商家|店家|客服).{0,8}(不理|不回|拉黑|不认|不管|推)/,
      /\b(refund|(deposit|bond) back|(give|get|getting|return)( me)?( back)? (the|my|our) deposit|money back from|keep(ing)? my deposit|contractor (left|disappeared|vanished|took))\b/,
    ],
    first: [
      "付款记录、合同和聊天先存好，今天就去投诉。",
      "Save the receipts and the messages, and file a complaint today.",
    ],
    rest: [
      [
        "要不要得回来，看证据，也看谁去得早，{牌}帮不上，我没有{摇}。给对方写一条：退多少，最晚哪天，过了这天就投诉。别在电话里吵，电话里说的不算数。",
        "It depends on what you can prove, and on how early you are. {Coins} don't help, so I haven't {thrown any}. Write to them: how much, by what day, and that you'll complain after that. Don't argue on the phone, where nothing is on paper.",
      ],
      [
        "刷卡付的，问银行能不能撤回这笔钱。在中国大陆，找消费者协会或者打 12315；人已经跑了，就报警。碰上一样事的人，找到几个，一起去。",
        "If you paid by card, ask your bank to reverse the payment. The consumer office where you live takes complaints. If they've vanished with the money, tell the police. Look for others it happened to, and go together.",
      ],
      [
        "{legal}数目不大的，很多法院有简单的办法，不用请律师。",
        "{legal} For small sums, many courts have a simple way that needs no lawyer.",
      ],
    ],
  },
  {
    cues: [
      /还(钱)?(给)?(我(?!.?(姐|妹|哥|弟|爸|妈|朋友|同学|同事|舅|姨|叔|室友))|回来)|要(钱)?回来|借给.{1,10}(要|还)|去年借给|欠我|怎么开口要|借了我?(的)?(钱|[\d一两三五几]+[百千万]).{0,12}(不还|没还|说没钱)/,
      /\b(get|want) my\b.{0,12}\bback\b|\bowes? me\b|\bpay me back\b|\b(friend|sister|brother|cousin|coworker|roommate|ex)\b.{0,12}\bborrowed\b(?!.{0,12}\b(car|truck|clothes|dress)\b)/,
    ],
    first: ["写下来要：多少钱，哪天还。", "Ask in writing: how much, and by what day."],
    rest: [
      [
        "当面容易变成叙旧，写出来才有凭据：“去年五月借给你的那笔，请在下月十五号以前转给我。一次还不上，我们商量分几次。”{牌}催不动人，我没有{摇}。",
        "Face to face, it turns into a chat about old times. Write, “Please send me what I lent you in May by the 15th. If it's too much at once, let's agree on parts.” That also gives you proof. {Coins} won't make anybody pay, so I haven't {thrown any}.",
      ],
      [
        "借条、转账记录、聊天里承认欠钱的那几句，都存好。没有借条，现在补一张也行。",
        "Keep the note, the transfer, and every message in which they admit it. If there's no note, have one signed now.",
      ],
      [
        "过了日子还没动静，就去问律师，起诉有期限，别拖过去。{legal}",
        "If the day passes and nothing comes, ask a lawyer. There's a time limit for going to court, so don't let it slip by. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(上次|以前|之前|前面|去年|旧账).{0,14}(没还|还没|没影|不还).{0,16}借|又.{0,6}(找|问|跟|向)我借/,
      /\b(still owes?|never paid (me )?back|hasn't paid (me )?back)\b.*\b(borrow|lend|loan|more|again)\b|\b(borrow|lend|loan)\b.*\b(again|still owes?|never paid (me )?back|hasn't paid)\b/,
    ],
    first: ["等上次的还清了，再谈这次。", "Not before the last loan is paid back."],
    rest: [
      [
        "旧的没还又借新的，多半是在补窟窿。{牌}催不动人，我没有{摇}。",
        "A new loan on top of an old one mostly fills a hole. No {card} gets your money back, so I haven't {thrown any}.",
      ],
      [
        "可以这样说：“上次那笔先还我，这次的我再想。”对方要是急，就问出了什么事，陪着想别的办法。",
        "You could say: “Let's settle the last one first.” If it's urgent, ask what has happened, and help to find another way.",
      ],
      [
        "实在想帮，就给一个不指望还的小数，说明是送的，只有这一回。",
        "If you do want to help, give a small sum that you needn't see again. Say that it's a gift, and the only one.",
      ],
    ],
  },
  {
    cues: [
      /借(给(?!.*玩)|钱给)|(该|要|能|可以|想|答应|同意)借(?!口|.{0,3}(银行|网贷)).{1,6}[\d一二两三四五六七八九十百千]万|帮.{1,6}还|借不借|(找|跟|向)我借|想借|开口借|借我的?钱/,
      /\b(lend(?! you)|loan (him|her|them|my \w+)|borrow\b.{0,16}\b(from me|\d)|(thousand|grand|\d{4,}|\d+k)\b.{0,8}\b(off|from|out of) me|wants to borrow|asked (me|us) for (a|an|the)\b.{0,16}\bloan)\b/,
    ],
    first: ["只借回不来也过得去的数目。", "Lend only what you can afford never to see again."],
    rest: [
      [
        "{sum|这笔钱}要是没了，你的日子会变，那就借多了。{他|对方}还不还得上，{牌}{摇}不出来，所以这次不{摇}。",
        "If losing {sum|it} would change your life, it's too much, however fond you are of {who|them}. No {card} can tell whether it'll be paid back, so I haven't {thrown any}.",
      ],
      [
        "先打{他|对方}原来的号码，问一件只有你们俩知道的事：盗了账号来借钱的很多，声音也能造假。再问三句：做什么用？哪天还？拿什么还？答不上来，或者叫你别告诉家里，就先别转。成了家的，跟另一半商量好再答应。",
        "First call the number you've always had, and ask something only {who|the two of you} would know. Many of these messages come from stolen accounts, and voices can be faked. Then ask what it's for, when it'll be paid back, and out of what. If there's no answer, or you're asked to keep it secret, don't send anything. If you share your money with somebody, ask them, too.",
      ],
      [
        "借，就让{他|对方}亲手写借条、签名：两个人的名字、身份证号、金额、哪天还。钱走银行转账，别给现金。不想借这么多，可以说：“{sum|这么多}我拿不出来，{tenth|少一点}可以，不急着还。”",
        "If you lend it, write it down: names, amount, the day it's due, two signatures. Send it by bank transfer, not in cash. If you'd rather not, you can say: “I can't do {sum|that much}. I can do {tenth|a little}, and there's no hurry.”",
      ],
    ],
  },
  {
    cues: [
      /(全部|所有|积蓄|存款|全都?|一半).*(比特币|以太坊|虚拟币|狗狗币|炒币|买币|加密货币|币圈)/,
      /\b(all|everything|savings|half)\b.*\b(bitcoin|crypto\w*|btc|ethereum|dogecoin|memecoins?)\b/,
    ],
    first: ["全部放进去，不要。", "Not all of them, no."],
    rest: coins,
  },
  {
    cues: [
      /比特币|以太坊|虚拟币|狗狗币|炒币|买币|加密货币|币圈/,
      /\b(bitcoin|crypto\w*|btc|ethereum|dogecoin|memecoins?)\b/,
    ],
    first: ["只放全没了也过得去的数目。", "Only what you could lose completely."],
    rest: coins,
  },
  {
    cues: [
      /(怎么|要不要|该不该|能不能|敢).{0,6}(告诉|跟|和|向).{0,8}(说|坦白|讲|交代|摊牌)|(要不要|该不该|怎么|不敢)告诉(老婆|老公|爸|妈|家|父母|媳妇|对象)|瞒着(老婆|老公|家里)|还不知道/,
      /\btell my (wife|husband|partner|parents|family|boyfriend|girlfriend)\b/,
    ],
    first: ["今晚就说，先说数目，再说打算。", "Tonight. Say the figure first, and then your plan."],
    rest: [
      [
        "钱没了，能慢慢补。瞒着的日子越长，对方越会去想，还瞒了什么。{牌}替你开不了这个口，我没有{摇}。",
        "The money can be made up for in time. The longer it's hidden, the more the other one will wonder what else there is. {Coins} can't say it for you, and I haven't {thrown any}.",
      ],
      [
        "等孩子睡了，手机放远。就说三句：“少了多少，是怎么没的，从今天起我先停掉哪一样。”说完别辩解，让对方生气，也别催着原谅。",
        "Wait until the children are asleep, and put the phones away. Three sentences will do: how much is gone, how it happened, and what you're stopping from today. Then don't defend yourself, and don't ask to be forgiven tonight.",
      ],
      [
        "一个人扛不住，打 {line}。要是对方会动手，就先找一个信得过的人在场。",
        "If it gets too much for you, call {line}. And if you're afraid of being hit, have somebody you trust there.",
      ],
    ],
  },
  {
    cues: [
      /(借|刷|用|办)(了)?.{0,4}(花呗|借呗|信用卡|白条|网贷|分期).{0,4}买|分期(付款)?买|买.{1,8}(分期|刷信用卡)/,
      /\b(on credit|credit card (to|for)|buy now,? pay later|klarna|afterpay|in installments)\b/,
    ],
    first: ["别借钱买，先存够再买。", "Don't borrow for it. Save up first."],
    rest: [
      [
        "分期看着每个月只要一点，几样叠在一起，发工资那天就没剩下了。{牌}改不了利息，我没有{摇}。",
        "One small payment a month looks harmless. Three of them, and payday is over by noon. {Coins} can't change the interest, so I haven't {thrown any}.",
      ],
      [
        "真等不了，比如上班要用，就先买二手的。非分期不可，只挑免息的，把“一共要还多少”抄下来，和标价比一比。",
        "If you really can't wait, say for work, buy a used one. If it has to be in installments, take only those without interest, and compare the total with the price on the tag.",
      ],
      [
        "**今天做一件**：从这个月起，先把那笔月供存给自己。存够那天还想要，就去买。",
        "**Do this today:** start paying that monthly sum to yourself. If you still want it on the day you have enough, go and buy it.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(别告诉|该不该说|要不要(说|告诉)|说不说|瞒)).*(欠(了|银行|的钱|款|债)|还(不上|不起|清|债|网贷|信用卡)|信用卡|网贷|花呗|借呗|高利贷|逾期|负债|套现)/,
      /^(?!.*\b(out of|no more|paid off (my|our|all|the)) ([\w ]+ )?debts?\b).*\b(debts?|owe|credit cards?|payday loan|maxed out|behind on|student loans?|pay (it |them )?off)\b/,
    ],
    first: [
      "先打给银行，问能不能分期、能不能缓一缓。",
      "Call the bank first, and ask for smaller payments or a pause.",
    ],
    rest: [
      [
        "银行宁可慢慢收，也不想收不到，这种电话天天有人打。还债靠一笔一笔排，不靠{摇卦}，我没有{摇}。",
        "Banks would rather be paid slowly than not at all, and they get that call every day. Debts are paid off by a list and not by {coins}, so I haven't {thrown any}.",
      ],
      [
        "今晚列一张单子：欠谁，多少，利息几分，哪天到期。房租、水电、吃饭留在最上面，剩下的先还利息最高的。别借新的还旧的，也别信先收钱、包你免债的公司。",
        "Tonight, make a list: whom, how much, what interest, which day. Rent, heat and food stay at the top, and whatever is left goes to the one with the highest interest. Don't borrow to pay, and keep away from companies that want a fee to make it all disappear.",
      ],
      [
        "有人上门威胁，报警。{legal}夜里熬不住，就打 {line}。欠的是钱，不是命。",
        "If anybody threatens you, call the police. {legal} If the nights are bad, call {line}. It's money you owe, and not your life.",
      ],
    ],
  },
  {
    cues: [
      /(延迟|提前|晚几年|早几年).{0,6}(退休|领).{0,8}(养老金|退休金|划算|好)/,
      /\bsocial security\b.{0,60}\b(6\d|70|early|wait|hold off|hang on|now or)\b/,
    ],
    first: [
      "身体好、不缺钱，就晚几年领；等着用，就现在领。",
      "If you're healthy and can live without it, wait. If you need it to pay the bills, take it.",
    ],
    rest: [
      [
        "晚领的，每个月多一截，一直多到老。大约八十岁上下，两种领法加起来差不多。谁能活多久，{牌}看不见，我没有{摇}。父母的寿数也说明不了多少。",
        "Each year you wait, the check grows for the rest of your life. Somewhere around eighty, both ways add up to about the same. No {card} knows how long anybody lives, so I haven't {thrown any}, and your parents' age says less than you'd think.",
      ],
      [
        "有老伴的，两个人一起算：钱多的那一份晚点领，留下的那个人日子宽一些。",
        "If you're married, work it out together. When the bigger check waits, whoever is left one day has more to live on.",
      ],
      [
        "**这星期做一件**：去社保窗口或者官网，把每个年龄能领多少打出来，跟每月的开销放在一起看。",
        "**Do this week:** look up your own figures for 62, 67 and 70 at ssa.gov, and put them next to what you spend in a month.",
      ],
    ],
  },
  {
    cues: [/转贷|置换(房贷|贷款)|商转公|存量房贷/, /\bre-?financ\w*\b|\bre-?mortgag\w*\b/],
    first: [
      "用换贷款的费用，除以每个月省下的钱：得几，就要几个月才回本。",
      "Divide what it costs by what you'd save a month. That's how many months it takes to pay off.",
    ],
    rest: [
      [
        "打算住得比那更久，就值得办。这是算术，{牌}不会算，我没有{摇}。",
        "If you'll stay in the house for longer than that, it's worth it. This is arithmetic, and no {card} can do it, so I haven't {thrown any}.",
      ],
      [
        "**这星期做一件**：找三家银行要书面报价，手续费、提前还款的违约金都写上。年限要是拉长了，再比一比一共还多少利息。",
        "**Do this week:** get three written offers with all fees in them, and ask whether paying off the old loan early costs anything. If the new one runs longer, compare the interest over all the years.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(卖|都买)).*买(这|个|套|一套)?(房|车|学区)|^(?!.*卖).*(学区房|老破小|新房|二手房|公寓).{0,12}万|换车|[买供养]得起|首付|房贷|按揭|贷款|(这套|套)房|提前还/,
      /^(?!.*\b(baby|kid|child)\b).*\b(mortgage|(re)?financ\w*|re-?mortgag\w*|loan|buy (a|an|this|the|my first) (\w+ )?(house|home|apartment|flat|condo|car|place)|down payment|afford (a|an|the|this|that|our|to (buy|keep|live)) (\w+ )?(house|home|apartment|flat|condo|car|truck|place|mortgage|payments?))\b/,
    ],
    first: [
      "先算月供：不超过到手收入的三成，再往下谈。",
      "First work out the monthly payment. More than a third of what you take home is too much.",
    ],
    rest: [
      [
        "还贷要还很多年，中间总有一年会丢工作，或者有人生病。所以付完首付，手里还得剩半年的生活费。这么大一笔钱，我不替你{摇卦}。",
        "You'll be paying for years, and in one of them somebody will be ill or out of work. So after the down payment you should still have six months of living costs. With this much at stake, I don't {throw coins}.",
      ],
      [
        "把合同拿给一个懂行、又不赚你这笔钱的人看，中介和销售都不算。问三句：利率会不会变？一共要还多少？提前还、还不上，各会怎样？",
        "Show the papers to somebody who knows the business and earns nothing from it, which rules out the agent. Ask: Can the interest change? What do I pay altogether? What happens if I pay early, or can't pay?",
      ],
      [
        "**今天做一件**：从这个月起，先按月供的数目存钱，存三个月。日子过得下去，再签。",
        "**Do this today:** start putting that payment aside every month. If you can live on the rest for three months, you can sign.",
      ],
    ],
  },
  {
    first: ["只动全没了也过得去的数目。", "Use only what you could lose completely."],
    rest: [
      [
        "明年是涨是跌，没有人知道，{牌}也不知道。这么大一笔钱，我不替你{摇卦}。三年里用得着的钱，别放进会跌的东西里；借来的钱，一分都别放。",
        "Nobody knows whether it'll be up or down next year, and no {card} does. With this much at stake, I don't {throw coins}. Whatever you may need within three years doesn't belong in anything that can fall, and borrowed money never does.",
      ],
      [
        "已经买了的，问自己一句：今天手里要是现金，我还会买它吗？不会，就一点点换回来，别等回本。睡不着，说明放多了。",
        "If you've already bought it, ask yourself: if I had cash today, would I buy it again? If not, sell a little at a time, and don't wait to break even. If it keeps you awake, it's too much.",
      ],
      [
        "**今天先做一件**：写下数目，拿给一个懂钱、又不靠这件事赚钱的人看看。有人催你今天就定，就更不能今天定。",
        "**Do this today:** write down the sum, and show it to somebody who knows about money and earns nothing from your decision. If anybody says that it has to be today, it mustn't be.",
      ],
    ],
  },
];

/** For whoever is about to spend a lot, and has nothing that could rise or fall. */
export const spending: PlainText = {
  first: [
    "先算一年，再算三年。两样都付得起，再定。",
    "Work out what it costs in a year, and then in three. Decide when you can pay for both.",
  ],
  rest: [
    [
      "付完以后，手里还得剩半年的生活费。这么大一笔钱，我不替你{摇卦}。",
      "Afterward, you should still have six months of living costs. With this much at stake, I don't {throw coins}.",
    ],
    [
      "借钱才付得起，就先别付。要付的话，先问一句：“中途不要了，能退多少？”",
      "If you'd have to borrow for it, wait. If not, ask first, “How much do I get back if I change my mind?”",
    ],
    [
      "**今天先做一件**：写下总数，拿给一个懂钱、又不赚你这笔钱的人看看。",
      "**Do this today:** write down the total, and show it to somebody who knows about money and earns nothing from your decision.",
    ],
  ],
};
