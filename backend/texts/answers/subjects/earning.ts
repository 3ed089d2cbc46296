import type { Subject } from "./subject";

/** What people in jobs and shops ask beside the great questions. */
export const earning: readonly Subject[] = [
  {
    name: "customer-claims",
    matter: "business",
    side: "people",
    howFirst: true,
    cues: [
      /(客人|顾客|客户|买家).{0,40}(坏|破|丢|脏|烫|退).{0,24}(赔|退)/,
      /\b(customer|client|buyer)\b.{0,60}\b(ruined|damaged|broke|lost|shrank|stained)\b.{0,60}\b(pay|refund|compensat\w*|replace)\b|\b(ruined|damaged|lost) (a|my) (customer|client)'s\b/,
    ],
    how: [
      "先道歉，再看买的时候多少钱、穿用了多久，照折旧后的价赔。",
      "Say sorry first. Then pay what the thing was still worth, by its price and its age.",
    ],
    means: [
      "用过几年的东西，很少按新的赔。请客人拿出购物记录，两边心里都有数。",
      "Used things are seldom paid for as new. Ask for the receipt or the order, and you'll both know where you stand.",
    ],
    watch: [
      "收东西时写过赔偿办法的，照那张单子来。别在店里当着别人吵。",
      "if your ticket says what you pay for damage, go by that. And don't argue in front of others.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“是我们弄坏的，对不起。您找一下购买记录，我先送去修，修不好，咱们照折旧的价赔。”",
        "“We did that, and I'm sorry. Let me try to have it repaired. If that fails, I'll pay what it was worth.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "给坏的地方拍照，再打电话问消费者协会：这种情况一般怎么赔。",
        "take pictures of the damage, and ask your insurance whether it covers this.",
      ],
    },
  },
  {
    name: "unpaid-more",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(压|欠|拖|没结|没给|不给).{0,10}(运费|工钱|工程款|货款|尾款|稿费|工资|钱).{0,40}(再|又|接着|继续|还).{0,8}(拉|干|做|送|接|跑|写|画|帮)/,
      /\b(owes? me|hasn't paid|haven't paid|still waiting (for|to be paid))\b.{0,60}\b(another|next|one more|more work|again|keep working)\b/,
    ],
    how: [
      "先别干，旧账结了一半以上，再接新的。",
      "Not until at least half of what they owe you has been paid.",
    ],
    means: [
      "“下次一起结”，是拿你的钱替他周转。欠得越多，你越不敢走，他越不着急。",
      "“We'll settle it all next time” means that you're lending them money. The more they owe, the harder it is for you to leave.",
    ],
    watch: [
      "单子、聊天记录、签收的照片都留好。他认账的那句话，最好让他发成文字。",
      "keep orders, messages and receipts, and get them to write down what they owe.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“前面的您先结一半，钱到了，我马上出发。”后面别加别的。",
        "“Pay half of what's open, and I'll start as soon as it's there.” Add nothing.",
      ],
    },
    no: {
      when: "today",
      text: [
        "给他一个日子，写成文字发过去。到那天没结，拿着单子去找法律援助，打 12348 不花钱。",
        "set a date and send it in writing. If nothing comes, take your papers to small claims court or free legal aid.",
      ],
    },
  },
  {
    name: "fined",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(扣|罚)了?(我)?.{0,6}([\d一二两三四五六七八九十百千]+(块|元)?|钱|工资|奖金|分|绩效).{0,24}(申诉|投诉|找|说|认|冤|凭什么|合理|怎么办|要不要)|申诉/,
      /\b(docked|fined|deducted|took \$?\d+ (out of|from) my pay)\b|\bappeal (it|this|the)\b/,
    ],
    how: [
      "去申诉，今天就提，只讲那一单是怎么回事。",
      "Appeal, today, and speak only of what happened that one time.",
    ],
    means: [
      "申诉多半有期限，过了就算你认了。不是每回都能要回来，可是提过的人，下次没那么容易被扣。",
      "There's mostly a deadline, and silence counts as a yes. You may not get it all back, but people who appeal are less easily fined again.",
    ],
    watch: [
      "别去找投诉你的客人。话只跟平台、公司说。",
      "leave the customer who complained alone. This is between you and the company.",
    ],
    yes: {
      when: "today",
      text: [
        "凑齐三样再交：时间，通话或聊天记录，当时的照片。话写三行就够。",
        "hand in three things: the time, the messages or calls, and a picture if you have one. Three lines are enough.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问问同事有没有要回来过的，照着他的办法写。",
        "find a coworker who got it back, and write yours the same way.",
      ],
    },
  },
  {
    name: "go-solo",
    matter: "business",
    side: "doing",
    howFirst: true,
    cues: [
      /单干|出师|自立门户|自己(出来|出去)(干|做|单)|(跟着|给)师傅.{0,16}还是/,
      /\b(go|going|strike|set up) (solo|out on my own|on my own)\b|\b(apprentice\w*|journeyman)\b.{0,40}\b(own|stay)\b/,
    ],
    how: [
      "先别走，下了班自己接三单活，从头做到收钱。",
      "Stay for now, and do three jobs of your own after hours, from the first call to the bill.",
    ],
    means: [
      "手艺你有了。单干多出来的是另一半：找客人，报价，催钱，出了错自己赔。三单下来，心里就有底。",
      "You have the craft. On your own there's another half: finding customers, naming a price, and paying for mistakes. After three jobs you'll know.",
    ],
    watch: [
      "别拉师傅的客人，也别瞒着他。好聚好散，往后他忙不过来的活会给你。",
      "don't take your boss's customers, and don't do it in secret. If you part as friends, you'll get the work that's too much for them.",
    ],
    yes: {
      when: "week",
      text: [
        "把三个月的饭钱和工具钱存出来，存够的那天，就是能走的那天。",
        "save enough for three months and your own tools. The day you have it is the day you can go.",
      ],
    },
    no: {
      label: ["跟师傅可以这样说", "You could say"],
      text: [
        "“我想再跟您一年，这一年让我自己带几单，您在后头看着，行吗？”",
        "“I'd like to stay another year. Could I run a few jobs by myself, with you looking on?”",
      ],
    },
  },
  {
    name: "lend-name",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(当|做|挂|担任).{0,10}(法人|法定代表|股东|监事)|(用|借|拿)我的?(名字|名义|身份证|银行卡|营业执照|驾照|资质|证).{0,16}(贷|开|注册|办|买|走账|收款|挂|一下)?|挂靠|挂证|替.{1,6}(背|顶).{0,2}(债|罪|分|包)/,
      /\b(use|borrow|put it in) my (name|id|ssn|bank account|credit|license)\b|\b(straw|nominee) (buyer|director|owner)\b|\bin my name\b.{0,30}\b(loan|company|lease|car)\b/,
    ],
    how: [
      "别答应。出了事，找的是写在纸上的那个人。",
      "Don't. If something goes wrong, they'll come for whoever is on the paper.",
    ],
    means: [
      "公司欠债、欠税、骗了人，第一个被找上门的是你。每个月给的那点钱，不够赔一次。",
      "Debts, taxes, fraud: it would all be yours to answer for. Nothing they pay you a month makes up for that once.",
    ],
    watch: [
      "真朋友不缺这一个名字。身份证、银行卡、手机验证码，一样都别给出去。",
      "a real friend can do without your name. Keep your ID, bank card and codes to yourself.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“挂名的事我不做，谁来找我都一样。别的忙你说。”",
        "“I never lend my name, to anybody. Is there something else I can do for you?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "已经给出去了，就打免费的法律援助 12348，问怎么退出来。",
        "if you've already done it, call free legal aid and ask how to get out.",
      ],
    },
  },
  {
    name: "keep-shop",
    matter: "business",
    side: "doing",
    howFirst: true,
    cues: [
      /(店|馆|铺|生意|工作室|民宿|公司).{0,16}(亏|赔|不赚|没生意|保本).{0,40}(转让|关|撑|坚持|盘出|继续|怎么办)|(转让|关门|关店|盘出去).{0,8}还是.{0,6}(撑|坚持|再|继续)/,
      /\b(shop|store|cafe|restaurant|business|salon|bakery)\b.{0,50}\b(losing money|in the red|barely|break(ing)? even|dead)\b.{0,60}\b(close|sell|keep|hang on|hold on|give up)\b/,
    ],
    how: [
      "先算再撑三个月要赔多少。这笔钱赔得起，才撑。",
      "Work out what three more months would cost. Stay open only if you can afford to lose that.",
    ],
    means: [
      "已经赔掉的，关不关都回不来，别算进去。要看的只有一样：上个月比三个月前好了没有。",
      "What you've lost is gone either way, so leave it out. Only one thing counts: was last month better than three months ago?",
    ],
    watch: [
      "别借钱来撑。转让趁还开着门的时候谈，关了门，设备就只值废铁价。",
      "don't borrow to stay open. And if you sell, do it while the lights are on. A closed shop is worth little.",
    ],
    yes: {
      when: "week",
      text: [
        "两样一起做：挂出去转让，看有没有人问价；同时砍掉卖得最差的三样。",
        "do both: let people know it's for sale, and drop the three things that sell worst.",
      ],
    },
    no: {
      when: "today",
      text: [
        "找房东谈：“这三个月少收一点，我就续；不然我只能转。”空着的铺子，他也怕。",
        "talk to the landlord: “With a lower rent for three months, I can stay.” An empty shop is no good for them either.",
      ],
    },
  },
  {
    name: "competitor",
    matter: "business",
    side: "doing",
    howFirst: true,
    cues: [
      /(隔壁|对面|旁边|附近|楼下|街上).{0,12}([店铺馆摊]|(来|开)了一?家).{0,24}(便宜|降价|抢(客|生意)|一样|\d块)|(同行|对手|竞争).{0,10}(便宜|降价|抢|价格战)|跟着?(他们|人家|它)?降价|打价格战/,
      /\b(competitor|competition|rival|shop next door|new (store|shop|place|restaurant) (opened|across))\b.{0,50}\b(cheaper|price|prices|lower|undercut\w*|customers)\b|\b(match|lower|cut) (my|our|their) prices\b|\b(walmart|amazon|target|costco|home depot|starbucks|big (box|chain)|chain store|another (shop|store|salon|cafe|bakery))\b.{0,40}\b(open(s|ed|ing)?|moving in|coming)\b/,
    ],
    how: [
      "先别全店降价，挑三样客人最常买的，卖得跟对面一样。",
      "Don't cut every price. Match them on the three things people buy most.",
    ],
    means: [
      "客人只记得几样东西的价钱。别的地方，比的是找不找得到、坏了谁管、老板认不认得他。",
      "Customers remember the price of a few things. For the rest they go where they find it quickly, where somebody fixes it, and where they're known.",
    ],
    watch: [
      "别卖得比进价还低。对面本钱厚，你耗不过。",
      "never sell below what you paid. Whoever has more money wins that game.",
    ],
    yes: {
      when: "week",
      text: [
        "去对面买一回东西，写下三样他们做得比你好的，改掉最容易的那样。",
        "buy something over there. Write down three things they do better, and copy the easiest.",
      ],
    },
    no: {
      when: "week",
      text: [
        "给十个老客人各说一件对面做不到的：送货上门，帮忙装好，坏了包换。",
        "tell ten regulars about one thing the others don't do: delivery, fitting, or taking it back.",
      ],
    },
  },
  {
    name: "on-credit",
    matter: "business",
    side: "people",
    howFirst: true,
    cues: [
      /(货款|尾款|定金).{0,16}(发车|发货|先发|开工)|赊(账|欠|着|给)|(老)?(客户|客人).{0,8}(欠|没结).{0,10}(还给不给|要不要|该不该|能不能).{0,4}(发货|供货|做|接)/,
      /\b(customers?|clients?)\b.{0,30}\b(on credit|on a tab|owes?|hasn't paid|behind on)\b.{0,50}\b(keep|still|another|more|ship|deliver|supply)\b/,
    ],
    how: ["旧账结清一半，再发新货。", "Half of the old bill first, then the next delivery."],
    means: [
      "老客户不好意思催，这账就越滚越大，最后钱和人一起没了。说得早，反倒留得住。",
      "With regulars it feels rude to ask, so the sum grows until both the money and the customer are gone. Asked early, most of them stay.",
    ],
    watch: [
      "定个上限，欠到这个数就停，谁来都一样。",
      "set a limit at which deliveries stop, and make it the same for everybody.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“货给你留着。上个月那笔先转一半过来，我今天就发。”",
        "“I've set yours aside. Send me half of last month's, and it goes out today.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "把每一笔的日期和数目对一遍，发给对方确认。回一个“对”字，就是凭据。",
        "send over a list with each date and sum, and ask them to confirm it. A simple “yes” is proof.",
      ],
    },
  },
  {
    name: "staff-raise",
    matter: "business",
    side: "people",
    howFirst: true,
    cues: [
      /(保姆|阿姨|月嫂|钟点工).{0,16}涨.{0,8}(工资|钱)|(员工|店员|伙计|阿姨|手下|师傅|大?厨师?|下属).{0,8}(要|想|提|说)(求)?.{0,4}(涨|加).{0,6}(工资|薪|钱)/,
      /\b(employee|staff|worker|assistant|nanny|cleaner)s?\b.{0,24}\b(wants?|ask(s|ed|ing)( me)?( for)?|demand\w*) (a |more )?(raise|money|pay)\b|\bmy (\w+ )?(employee|worker|stylist|barber|cook|chef|baker|barista|assistant|nanny|sitter|mechanic|driver|cashier|bartender|waiter|waitress|server|technician|tech|receptionist|hire)\b.{0,24}\b(raise|quits?|quitting|walks?|walk out|leaves?|leaving)\b/,
    ],
    how: [
      "先算重新招人要花多少，再定给多少。",
      "Work out what it would cost to replace them, and then name a figure.",
    ],
    means: [
      "来开口的人，多半已经看过别处了。换一个人，要招、要教、要等他出错，常常顶得上两三个月工资。",
      "People who ask have mostly looked around already. Finding and teaching somebody new often costs two or three months' pay.",
    ],
    watch: [
      "给不了就直说给不了，再说什么时候能谈。“再看看”最留不住人。",
      "if you can't, say so, and say when you can talk again. “We'll see” is what makes people leave.",
    ],
    yes: {
      when: "week",
      text: [
        "坐下来问一句：“你想要多少，多出来的你想怎么做？”第二天给准话。",
        "sit down and ask, “How much, and what would you take on for it?” Give your answer the next day.",
      ],
    },
    no: {
      when: "week",
      text: [
        "钱一时加不了，就加别的：多一天休息，早下班一小时，学一样新手艺。",
        "if there's no money now, offer something else: a day off, an earlier evening, or training.",
      ],
    },
  },
  {
    name: "side-work",
    matter: "work",
    side: "doing",
    cues: [
      /^(?!.*(辞|不想干)).*((下班|周末|业余|晚上|空闲).{0,10}(摆摊|摆地摊|兼职|跑(外卖|滴滴|网约车|腿)|代驾|副业|接单|送外卖)|(要不要|该不该|想).{0,4}(做|搞|找)?(副业|兼职|跑外卖|送外卖|跑网约车|跑滴滴|摆(地)?摊))/,
      /\b(side (job|hustle|gig)|second job|drive for (uber|lyft)|deliver(ing)? (food|pizza)|(drive|driving|work|working|do|doing) (for )?(doordash|uber eats)|weekend job)\b/,
    ],
    how: ["先做四个周末，再决定长不长做。", "Try it for four weekends, and then decide."],
    first: ["先只做四个周末", "only for four weekends at first"],
    means: [
      "算钱的时候，油费、摊位费、累了点的外卖都算进去。剩下的除以钟头，才知道值不值。",
      "When you add it up, take off gas, fees, and the takeout you order because you're tired. What's left for each hour tells you whether it's worth it.",
    ],
    watch: [
      "正职的合同有没有写不准兼职，先翻一翻。睡不到六个钟头的那天，就不去。",
      "check whether your main job allows it. And on less than six hours of sleep, stay home.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一个晚上试一回，本钱不超过一天的工资。回来记三个数：几个钟头，花了多少，赚了多少。",
        "try it for one evening, and spend no more than a day's pay on it. Note three figures: the hours, the costs, and what came in.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先看看钱漏在哪儿：翻一个月的账单，退掉两样没在用的。有时候比多干一份活还多。",
        "see where money leaks instead. Go through a month of bills and cancel two things. It can be worth more than a second job.",
      ],
    },
  },
  {
    name: "keep-going",
    matter: "self",
    side: "doing",
    cues: [
      /(自媒体|公众号|视频|直播|短视频|小说|画画|乐队|播客|账号|粉丝|小红书|抖音|b站).{0,24}(坚持|继续|放弃|做下去|还要不要|更新|没人看)|(要不要|还).{0,2}(坚持|继续)(写|拍|更新|画)/,
      /\b(youtube|channel|podcast|blog|novel|band|followers|subscribers|tiktok|instagram|etsy)\b.{0,60}\b(keep (going|at it|doing|posting|writing)|give up|quit|worth it|stop)\b/,
    ],
    how: [
      "再做十期，每期只改一样，然后看数。",
      "Do ten more, change one thing each time, and then look at the numbers.",
    ],
    means: [
      "没人看，常常不是你不行，是头一句、封面、发的钟点没对上。这些改得快，手艺急不来。",
      "When nobody watches, it's often the title, the first sentence or the hour, and not you. Those are quick to change. Skill takes longer.",
    ],
    watch: [
      "别花钱买粉丝，也别为它辞职。房租另有着落，才写得出东西。",
      "don't buy followers, and don't quit your job for it. It's easier to make things when the rent is paid.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一期你自己最喜欢的，换个开头重发一次。再问三个看过的人：看到哪儿走神了？",
        "take the one you like best and put it out again with a new beginning. Ask three people where their mind wandered.",
      ],
    },
    no: {
      when: "week",
      text: [
        "停一个月，什么也不发。第三个星期手痒了，就接着做；一身轻松，就收摊，做过的不白做。",
        "stop for a month. If your hands itch in the third week, go on. If you feel lighter, let it go. What you've learned stays with you.",
      ],
    },
  },
  {
    name: "pay-cut",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*不降薪).*(降薪|减薪|降(我|我们|大家)?的?(工资|薪水|底薪)|工资.{0,4}(降|砍|减))/,
      /\bpay cut\b|\b(cut|cutting|reduc\w+|lower\w*) (my|our|everyone's) (pay|salary|wages|hours)\b/,
    ],
    how: [
      "先别当场签字，问清降多少、降多久、是不是人人都降。",
      "Don't sign on the spot. Ask how much, for how long, and whether it's everybody.",
    ],
    means: [
      "说好哪天恢复、写在纸上的，是一起过难关。没日子、没字据的，就是涨不回来了。",
      "With a date for its end, in writing, it's a hard time you get through together. Without one, it's your new salary.",
    ],
    watch: [
      "工资多半写在合同里，不能一句话就改。真要改，签字以前去问 12333 或者律师。",
      "your pay is mostly part of a contract. Have somebody who knows labor law look at the paper before you sign it.",
    ],
    yes: {
      when: "today",
      text: [
        "发一条文字问：“请把降薪的比例、时间和恢复的日子写给我，我看过再答复。”",
        "ask in writing: “Please send me the amount, the period, and the date when it ends. I'll answer once I've read it.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "一边答应着谈，一边把简历更新好，问两个同行那边在不在招人。",
        "keep talking, and meanwhile bring your résumé up to date and ask two people in your field who's hiring.",
      ],
    },
  },
  {
    name: "probation",
    matter: "work",
    side: "people",
    cues: [
      /^(?!.*没(有)?(过|转|通过)).*(转正(?!缘)|试用期(还剩|快|就要|马上|.{0,10}(过|通过|留|能不能|会不会)))/,
      /\b(?<!n't )(?<!not )(pass|get through|survive|make it through) (my |the )?(probation|trial period)\b|\bprobation (ends?|review)\b/,
    ],
    how: ["这周就问上司：离转正还差哪一样？", "Ask your boss this week what's still missing."],
    means: [
      "留不留人，上司心里多半早有数，只是没人去问。还剩几个星期的时候问，来得及补。",
      "Your boss mostly knows already. Asked with a few weeks to go, there's still time to mend it.",
    ],
    watch: [
      "答应过的事都写下来，哪天交、交了没有。到时候比“我很努力”管用。",
      "write down what you promised and when you delivered it. That counts for more than “I worked hard.”",
    ],
    yes: {
      when: "week",
      text: [
        "写半页纸：来了以后做成的三件事，下个月打算做的一件，谈的时候放在桌上。",
        "put half a page together: three things you got done, and one you'll do next month. Bring it to the talk.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把说好的那一件先做漂亮，别的放慢。同时回两个招聘的消息，心里就不慌。",
        "finish the one thing they're waiting for, and let the rest go slower. Answer two recruiters as well. You'll be calmer.",
      ],
    },
  },
  {
    name: "bonus",
    matter: "work",
    side: "people",
    cues: [
      /年终奖(?!.{0,6}(打赏|花|买|存))|奖金.{0,10}(有没有|会不会|多少|发|没我|几个月)|十三薪/,
      /(?<!\b(with|from|spend|money from) )\b(year-?end|christmas|annual|holiday|my) bonus\b/,
    ],
    how: [
      "去问一句就行：今年按什么算，哪天发。",
      "Just ask: What does it depend on this year, and when is it paid?",
    ],
    means: [
      "奖金多半早就算好了，跟谁昨天给你脸色看没什么关系。",
      "It's mostly been worked out long ago, and has little to do with the look somebody gave you yesterday.",
    ],
    watch: [
      "到账以前别先花掉。要走的话，先看清合同里写没写“离职不发”。",
      "don't spend it before it's there. If you're thinking of leaving, check whether you'd lose it.",
    ],
    yes: {
      when: "week",
      text: [
        "趁上司还没交名单，发一条：“今年这三件是我做的，供您写考评的时候参考。”",
        "before the reviews are written, send your boss a line: “Here are three things I got done this year, in case it helps.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "照没有它来排下个月的钱。来了，就是多的；没来，拿着做成的三件事去谈加薪。",
        "plan next month without it. If it comes, good. If it doesn't, take three things you got done and ask for a raise.",
      ],
    },
  },
  {
    name: "boss-favors",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(领导|老板|上司|经理|主管).{0,4}(让|叫|要|请)我.{0,4}(帮|替|给).{0,8}(孩子|家|私|作文|作业|接送|搬家|买菜|取快递|遛狗|女儿|儿子)/,
      /\b(boss|manager|supervisor)\b.{0,20}\b(asks?|asked|wants?|makes?) me to\b.{0,30}\b(kids?|son|daughter|personal|errands?|dog|house|move|homework|babysit)\b/,
    ],
    how: ["帮一次可以，第二次就说手上有活。", "Once is a favor. The second time, you have work to do."],
    means: [
      "头一回答应得太痛快，就成了你分内的事。拿正事来挡，谁都不难看。",
      "If you say yes too readily, it becomes your job. Work is an excuse that nobody can mind.",
    ],
    watch: [
      "替人写、替人签、替人垫钱的，一次也别帮，出了事算你的。",
      "never write, sign or pay for somebody else. If it goes wrong, it's on you.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“今天下班前要交那份表，恐怕来不及。要不我先放一放那份表？”让对方自己选。",
        "“The report is due tonight. Shall I leave that for now?” Then it's their choice.",
      ],
    },
    no: {
      when: "today",
      text: [
        "这回帮了，就说清是帮忙：“这次我顺路。”下回不顺路，也就说得出口。",
        "if you do it, call it a favor: “I was going that way.” Then you needn't be going that way next time.",
      ],
    },
  },
  {
    name: "toasts",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(让|叫|逼|劝|灌)我?(喝|陪)?.{0,2}酒(?!店)|陪酒|陪(客户|领导|甲方|老板).{0,3}(喝|应酬)|酒桌|(饭局|应酬).{0,10}(喝|酒(?!店))/,
      /\b(pressure[ds]?|pushes|makes?|expected) (me )?to drink\b|\bdrinks? with (clients|the boss|my boss)\b.{0,30}\b(don't|not|have to)\b/,
    ],
    how: [
      "进门就说：“我今晚不能喝。”杯子自己先倒满茶。",
      "Say it as you come in: “I'm not drinking tonight.” And fill your own glass with something else.",
    ],
    means: [
      "第一杯没端，后面就没人惦记你。端了第一杯，就得一杯一杯地解释。",
      "If you turn down the first, people forget about you. If you take it, you'll have to explain every one after it.",
    ],
    watch: [
      "吃了药、要开车、怀孕了，一口都别让。有人硬灌，或者动手动脚，起身就走，走之前告诉一个同事。",
      "with medicine, a car or a pregnancy, not one sip. If somebody insists, or touches you, get up and go, and tell a coworker.",
    ],
    yes: {
      when: "today",
      text: [
        "先跟一个同事说好：你不喝，他替你接一句“她开车”。自己也定好几点走。",
        "ask one coworker to back you up with a simple “She's driving” or “He's driving.” And decide when you'll leave.",
      ],
    },
    no: {
      when: "today",
      text: [
        "能不去就不去，早点说：“今晚家里有事，明天上午我把那件事办好。”",
        "if you can stay away, say so early: “I can't tonight. I'll have that ready tomorrow morning.”",
      ],
    },
  },
  {
    name: "public-service",
    matter: "work",
    side: "doing",
    cues: [
      /^(?!.*(还是|陪[他她])).*(考公(?!里)|考.{0,2}公务员|考编|事业编|国考|省考)/,
      /\b(civil service|government job|federal job|public sector)\b/,
    ],
    how: [
      "先定好最多考几次，今年怎么养活自己。",
      "Decide how many times you'll try, and what you'll live on meanwhile.",
    ],
    means: [
      "考的人多，位置少，考不上说明不了你差。耗人的不是题，是没有头的等。",
      "There are many people and few places, so failing says little about you. What wears people down isn't the exam, but waiting without an end.",
    ],
    watch: [
      "别把工作辞了全天在家背书，一年下来，人比题还难受。保过班、内部名额，都是骗人的。",
      "don't give up your job to study all day. And whoever sells a sure place is lying.",
    ],
    yes: {
      when: "week",
      text: [
        "翻一遍去年的职位表，圈出你能报、报的人又少的三个。再掐着时间做一套真题，看差多少分。",
        "go through last year's openings and mark three that few applied for. Then do one old paper against the clock.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个已经在里面的人吃顿饭，问他平常的星期二怎么过。听完还想，明年再报。",
        "have dinner with somebody who works there, and ask what an ordinary Tuesday is like. If you still want it, there's next year.",
      ],
    },
  },
  {
    name: "jobless-home",
    matter: "work",
    side: "doing",
    cues: [
      /(裸辞|失业|没工作|找不到工作|没找到工作|被裁|投了).{0,40}回(老家|家乡|家)(?!里吃)/,
      /\b(unemployed|laid off|no job|can't find (a job|work)|lost my job)\b.{0,50}\b(move|go|moving|going) (back )?(home|in with my parents|to my home ?town)\b/,
    ],
    how: ["给自己定个日子，到那天还没着落，就回。", "Set a date. If there's nothing by then, go home."],
    first: ["先定好哪天走，那天以前接着找", "set a date first, and keep looking until then"],
    means: [
      "回去不算输，房租省下来，找工作就不用慌。只是有了日子，这几个星期才使得上劲。",
      "Going home isn't losing. Without rent to pay you can look in peace. But with a date in mind, you'll make better use of these weeks.",
    ],
    watch: [
      "手里的钱只剩两个月房租的时候，就是那个日子，别等到借钱。",
      "when you have two months' rent left, that's the date. Don't wait until you have to borrow.",
    ],
    yes: {
      when: "week",
      text: [
        "先别退房，回去住两个星期，见三个在老家上班的同学，问清工资和日子怎么过。",
        "keep your place for now and go for two weeks. Meet three people who work there, and ask about pay and everyday life.",
      ],
    },
    no: {
      when: "week",
      text: [
        "把招聘要求里反复出现的那几个词写进简历，再托三个老同事留意。面试过两次，说明路子是对的。",
        "use the words of the job ads in your résumé, and ask three old coworkers to keep an eye out. Every interview means that you're on the right track.",
      ],
    },
  },
  {
    name: "work-or-family",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(加班|出差|活儿?|单子|跑车|跑长途|值班|项目|出车|轮班).{0,40}(生日|纪念日|婚礼|家长会|毕业典礼|运动会|团圆|陪(老婆|老公|孩子|爸妈))|(生日|纪念日|家长会|毕业典礼).{0,20}(加班|出差|值班|上班|出车)/,
      /\b(shift|overtime|working|business trip|haul|load|gig)\b.{0,80}\b(birthday|anniversary|recital|graduation|wedding|big game)\b/,
    ],
    how: ["先问{who|家里那位}，再回人家的话。", "Ask {who|your family} first, and then give your answer."],
    means: [
      "日子可以早过、晚过。难过的不是你不在，是最后一个才知道。",
      "A day can be celebrated early or late. What hurts isn't that you're away, but being the last to hear of it.",
    ],
    watch: [
      "答应了补过，就当场定日子。“以后补”补不上，比不过还伤人。",
      "if you promise to make up for it, name the day at once. “Some other time” hurts more than nothing.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“有个活儿，能挣多少，要去几天，正好赶上那天。接了，我们就提前过。你说呢？”",
        "“There's a job. It pays this much and takes that long, and it's on that day. We could celebrate before it. What do you think?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "问问派活的人：能不能晚两天走，或者跟人换一趟？问一句不花钱。",
        "ask whether you could start two days later, or swap with somebody. Asking costs nothing.",
      ],
    },
  },
  {
    name: "certificate",
    matter: "study",
    side: "doing",
    cues: [
      /^(?!.*(裸辞|准考证|没考|考过了)).*考(个|一个|下)?[^,。试]{0,6}(证(?!明|据|件)|初级|中级|注会|cpa|教资)/,
      /\b(get|getting|do|take) (a|the|my) (\w+ )?(certificate|certification|license to teach|cpa|pmp)\b/,
    ],
    how: [
      "先翻五份你想要的招聘，看几份写着要它。",
      "Look at five job ads you'd like, and count how many ask for it.",
    ],
    first: [
      "先翻五份你想要的招聘，看几份写着要它",
      "first look at five job ads you'd like, and see how many ask for it",
    ],
    means: [
      "证是敲门用的。五份里有三份要，就值得；一份都没有，不如把时间花在做出一样东西来。",
      "A certificate opens doors. If three of the five ask for it, it's worth it. If none do, make something you can show instead.",
    ],
    watch: [
      "先看报名条件和总花费。说“包过”的培训班，一律别交钱。",
      "check who may take it and what it costs in all. Pay nobody who promises that you'll pass.",
    ],
    yes: {
      when: "week",
      text: [
        "做一套去年的题，不看书。看看差多少分，再倒着排每天学多久。",
        "do last year's paper without studying. See how far off you are, and plan backward from the exam.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问一个已经拿到证的人：它给你带来了什么？答不上来，就先不考。",
        "ask somebody who has it what it's done for them. If they can't say, leave it for now.",
      ],
    },
  },
  {
    name: "boss-gift",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /给(领导|老板|上司|经理|主管).{0,4}(送礼|送东西|送点|买礼物)/,
      /\b(gift|present) for (my|the) (boss|manager)\b/,
    ],
    how: [
      "大家都送，就一起送个小的；没人送，就不送。",
      "If everybody does, join in with something small. If nobody does, don't.",
    ],
    means: [
      "贵的礼，收的人为难，同事看着也不舒服。活干得让人放心，比一盒茶记得久。",
      "An expensive gift makes everybody uneasy, the boss included. Reliable work is remembered longer than a box of tea.",
    ],
    watch: [
      "升职、签字、评奖前后，一样都别送，说不清。",
      "give nothing around a promotion or a decision. It looks like a bribe.",
    ],
    yes: {
      when: "week",
      text: [
        "写张卡片，说一件具体的事：“那次客户改主意，谢谢您替我们挡着。”",
        "write a card about one thing: “Thank you for backing us when the client changed everything.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "过节发一句祝福就够，别群发的那种，带上名字。",
        "a line with good wishes is enough, as long as it's written for that person.",
      ],
    },
  },
  {
    name: "learn-trade",
    matter: "work",
    side: "doing",
    howFirst: true,

    cues: [
      /学(个)?(开)?(挖掘机|叉车|厨师|理发|美发|美容|美甲|电工|焊工|修车|木工|裁缝|月嫂|护理|按摩|推拿|手艺|技术(?!大学))|当(学徒|兵还是)/,
      /\b(learn|train as|become|go to) (a |an )?(trade( school)?|electrician|plumber|welder|mechanic|barber|hairdresser|chef|carpenter|truck driver|forklift)\b/,
    ],
    how: [
      "先跟一个干这行的人待两天，再交学费。",
      "Spend two days with somebody who does it before you pay for a course.",
    ],
    means: [
      "手艺饿不着人，可是腰、手、起早摸黑，都要自己受。看两天就知道你吃不吃得消。",
      "A trade will feed you, but your back, your hands and the early mornings are part of it. After two days you'll know.",
    ],
    watch: [
      "“包就业”“学成月入过万”的先别信。问学校要三个去年毕业的人，打电话问问。",
      "don't believe in guaranteed jobs. Ask the school for three people who finished last year, and call them.",
    ],
    yes: {
      when: "week",
      text: [
        "问三家招工的：要不要证，学徒给不给钱，干满一年拿多少。",
        "ask three places that hire: Do I need a certificate? Are apprentices paid? What does one earn after a year?",
      ],
    },
    no: {
      when: "week",
      text: [
        "先学一个周末的短课，或者去帮忙打下手。手上喜欢，再报长的。",
        "take a weekend course, or help out somewhere. If your hands like it, sign up for more.",
      ],
    },
  },
  {
    name: "humble-job",
    matter: "work",
    side: "rest",
    howFirst: true,

    cues: [
      /(当|做|干)(个)?(保安|保洁|环卫|外卖|快递|服务员|月嫂|家政|司机|搬运|工人).{0,6}(丢人|没面子|没出息|看不起|丢脸)|(看大门|保安|保洁|扫地|送外卖).{0,12}嫌(我)?丢人/,
      /\b(ashamed|embarrass\w*|shame|look down)\b.{0,40}\b(janitor|cleaner|security guard|waiter|waitress|driver|cashier|fast food|warehouse|delivery)\b|\b(janitor|cleaner|security guard|cashier|fast food|warehouse)\b.{0,40}\b(ashamed|embarrass\w*|shameful)\b/,
    ],
    how: ["不丢人。靠自己挣来的饭，吃着踏实。", "No. There's nothing shameful in earning your own bread."],
    means: [
      "笑你的人，不会替你交房租。做得下去的活，看三样：身体受不受得了，钱准不准时，有没有人把你当人看。",
      "Those who laugh won't pay your rent. What matters is whether your body can take it, whether the pay is on time, and whether they treat you well.",
    ],
    watch: [
      "签合同，交保险，夜班问清怎么算钱。押身份证、收服装费的，扭头就走。",
      "get a contract, and ask how nights are paid. If they want a deposit or keep your papers, leave.",
    ],
    yes: {
      when: "week",
      text: [
        "先干一个月。记下哪一样最累，哪一样比想的好。",
        "do it for a month, and note what's hardest and what's better than you thought.",
      ],
    },
    no: {
      when: "today",
      text: [
        "有人问起，就一句：“上着班呢，挺好。你呢？”",
        "if somebody asks, say, “I'm working, and it's fine. And you?”",
      ],
    },
  },
  {
    name: "found-thing",
    matter: "lost",
    side: "doing",
    howFirst: true,

    cues: [
      /(捡到|捡了|拾到|落了?(个)?.{0,4}(包|手机|钱包)).{0,30}(怎么办|还|交|失主|找不到|要不要)|(乘客|客人|顾客).{0,6}(落|忘|丢)(下|了)/,
      /\b(found|left|forgot) (a|an|his|her|their|some) (\w+ )?(wallet|phone|purse|bag|ring|cash|money|envelope)\b.{0,50}\b(what|should|keep|return|owner|give)\b|\bfound (\$|\d+).{0,60}/,
    ],
    how: [
      "交给警察或者平台，当着人数一遍，要张收条。",
      "Hand it in to the police or the company, count it in front of somebody, and get a receipt.",
    ],
    means: [
      "丢的人这会儿正急得一处处找。有了收条，以后谁也说不出少了钱。",
      "Whoever lost it is turning the place upside down right now. With a receipt, nobody can say that something was missing.",
    ],
    watch: [
      "别自己翻手机、试密码，也别在网上晒里面的东西。来认的人，先让他说出里面有什么。",
      "don't go through it, and don't post what's inside. Have whoever claims it tell you what's in there.",
    ],
    yes: {
      when: "today",
      text: [
        "翻一下有没有名片、外卖单上的电话，打一个。没有，就直接交。",
        "look for a number on a card or a receipt and call it. If there's none, hand it in.",
      ],
    },
    no: {
      when: "today",
      text: [
        "在捡到的地方留张条子，只写“捡到东西，请打这个电话”，不写是什么。",
        "leave a note where you found it: “Found something. Please call.” Don't say what it is.",
      ],
    },
  },
  {
    name: "swap-shift",
    matter: "work",
    side: "people",

    cues: [
      /(代班|替班|换班|顶班)(?!主任)(?!行吗)|(同事).{0,8}(让|叫|找|求)我(帮|替)/,
      /\b(cover (a|his|her|my coworker's|their|somebody's) shift|swap shifts?|take (his|her|their) shift)\b/,
    ],
    how: ["帮可以，先说好哪天换回来。", "Yes, if you agree at once on the day you get back."],
    first: ["先说好哪天换回来", "agree first on the day you get back"],
    means: [
      "帮忙不伤人，说不清才伤人。一来一回都写在群里，就没人吃亏。",
      "Helping doesn't hurt. Vague promises do. Put both days in writing, and nobody loses out.",
    ],
    watch: [
      "连上两个班、睡不到六个钟头的那天，别答应，开车、操作机器的更不行。",
      "never after two shifts in a row or less than six hours of sleep, and least of all if you drive or work with machines.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“行，这个星期六我替你，下个星期六你替我，我在群里说一声。”",
        "“Sure. I'll take this Saturday, and you take mine next week. I'll put it in the chat.”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这回不行，我那天有事。你问问他？”不用说是什么事。",
        "“I can't this time. Have you asked the others?” You needn't say why.",
      ],
    },
  },
  {
    name: "keep-staff",
    matter: "business",
    side: "people",
    howFirst: true,

    cues: [
      /(学徒|员工|店员|伙计|师傅|徒弟|老员工|骨干).{0,14}(要走|想走|说走|跳槽|去对面|提离职|辞职).{0,20}(留|涨|怎么办|加)/,
      /\b(employee|staff|worker|apprentice|assistant|barber|cook)\b.{0,24}\b(leav(e|ing)|quit(ting)?|go to (a|the) competitor)\b.{0,40}\b(keep|raise|more money|stay)\b/,
    ],
    how: ["先问为什么走，别一上来就加钱。", "Ask why before you offer money."],
    means: [
      "一半的人走，不是为了钱，是没人教、没盼头、排班不讲理。加了钱、别的不变，三个月以后还是走。",
      "Half of them don't leave for money, but because nobody teaches them, nothing will change, or the hours are unfair. With more money and all else the same, they'll be gone in three months.",
    ],
    watch: [
      "别骂，别扣工资。好聚好散的，过两年会带着手艺回来，也会给你介绍人。",
      "no insults, and pay what's owed. People who leave on good terms come back, or send others.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“你走我舍不得。是钱，是活，还是我？说实话，我改得了的就改。”",
        "“I'd hate to lose you. Is it the money, the work, or me? Tell me honestly. What I can change, I will.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "留不住，就请他带新人两个星期，最后一天请大家吃顿饭。",
        "if you can't keep them, ask for two weeks to train the next one, and take everybody out on the last day.",
      ],
    },
  },
  {
    name: "partner-takes",
    matter: "business",
    side: "people",
    howFirst: true,

    cues: [
      /(合伙|合开|入股|一起开).{0,24}(拿钱|拿货|花钱|不记账|账不清|吃里扒外|偷懒|不干活)/,
      /\b(business partner|co-?owner|cofounder)\b.{0,40}\b(tak(es|ing)|spend(s|ing)|steal\w*|lazy|not working|money out)\b/,
    ],
    how: ["说，带着账本说，别带着火气。", "Say it, with the books in your hand and not in anger."],
    means: [
      "他也许觉得那是自己的钱，你觉得那是偷。没写清工资和分红，两个人就都有理。",
      "To one of you it's his own money, and to the other it's theft. If pay and shares were never written down, you're both right.",
    ],
    watch: [
      "亲兄弟更要写。谈好以前，收款码和公章两个人都看得见，大笔的要两个人点头。",
      "write it down even if you're family. Until then, both of you see the account, and large sums need two yeses.",
    ],
    yes: {
      when: "week",
      text: [
        "对一遍上个月的账，再定三个数：每人每月工资多少，年底怎么分，多少钱以上要商量。",
        "go through last month's books together. Then settle three figures: monthly pay, the shares, and the sum above which you ask each other.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不说是谁，只改规矩：“从这个月起，进出都记在一本上，我也记。”",
        "don't accuse anybody. Change the rule: “From this month on, we both write down every cent, me too.”",
      ],
    },
  },
  {
    name: "empty-promises",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /画(大)?饼|(领导|老板|公司|上司).{0,16}(说|答应|许诺|承诺).{0,24}(还信吗|信吗|没兑现|都没|一直没|又没|能信)/,
      /\b(boss|manager|company)\b.{0,24}\b(promis\w+|keeps? saying|said)\b.{0,60}\b(raise|promotion|next year|soon)\b.{0,40}\b(believe|years?|again|never|still|nothing)\b/,
    ],
    how: ["信写下来的那一句，不信嘴上的。", "Believe what's in writing, and not what's said in passing."],
    means: [
      "说了两年没动，多半不是忘了，是你还没走，就不用给。要一个日子和一个数，答案就出来了。",
      "If nothing has happened in all that time, it's mostly because you're still there anyway. Ask for a date and a figure, and you'll have your answer.",
    ],
    watch: ["别拿辞职吓人，除非手里真有下一份。", "don't threaten to leave unless you have something else."],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“您说的涨薪，我想定个数和日子，写进邮件里，行吗？”",
        "“You mentioned a raise. Could we settle the amount and the date, and put it in an email?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把简历更新好，投两家。有人开了价，你心里就有了底，谈不谈都不慌。",
        "bring your résumé up to date and apply to two places. With a figure from somebody else, you'll be calm either way.",
      ],
    },
  },
  {
    name: "off-early",
    matter: "work",
    side: "rest",

    cues: [
      /(早点?|准时|按时|正点).{0,4}(下班|收工|走人)/,
      /\b(leave|get off|go home|get out) (work |of work )?(early|on time)\b/,
    ],
    how: [
      "现在就问一句：“今天哪件非做完不可？”做完那件就走。",
      "Ask now, “What really has to be done today?” Do that, and go.",
    ],
    means: [
      "活是做不完的，非今天不可的，多半只有一件。",
      "There's always more work. What can't wait until tomorrow is mostly one thing.",
    ],
    watch: [
      "困得睁不开眼，就别开车，也别碰机器。",
      "if you can hardly keep your eyes open, don't drive, and stay away from machines.",
    ],
    yes: {
      when: "today",
      text: [
        "先站起来洗把脸，喝口水，把那一件的头二十分钟做了。",
        "wash your face, drink some water, and do the first twenty minutes of that one thing.",
      ],
    },
    no: {
      when: "today",
      text: [
        "走不早，就定好今晚几点睡，外卖现在就点好。",
        "if it gets late after all, decide now when you'll be in bed, and order dinner ahead.",
      ],
    },
  },
  {
    name: "short-stay",
    matter: "work",
    side: "doing",
    howFirst: true,

    cues: [
      /(刚入职|入职|才(来|干|上班|做)|新工作).{0,10}(天|周|星期|个?月).{0,40}(走|辞|离职|跑路|换)/,
      /\b(just started|only been here|new job)\b.{0,40}\b(weeks?|months?|days)\b.{0,60}\b(quit|leave|leaving|look bad|résumé|resume)\b/,
    ],
    how: [
      "可以走。只做了一两个月的，简历上可以不写。",
      "You can leave. A month or two needn't be on your résumé.",
    ],
    means: [
      "头一个月看见的，多半就是以后的样子。难看的不是走得快，是连着走得快。",
      "What you see in the first month is mostly what it'll be like. One quick exit looks fine. Three in a row don't.",
    ],
    watch: [
      "试用期里要走，提前三天说就行，做了几天就该发几天的钱。加班的记录先存一份。",
      "look up how much notice you owe. You're paid for each day you worked, so keep a record of your hours.",
    ],
    yes: {
      when: "week",
      text: [
        "先问一句：“这样忙，是这阵子，还是一直？”是一直，就一边上班一边投简历，有了下家再走。",
        "ask, “Is it like this now, or always?” If it's always, look around while you're still paid, and leave when you have something.",
      ],
    },
    no: {
      when: "week",
      text: [
        "给它一个月，写下两条：哪两样变了，你就留。到日子照着看。",
        "give it one more month, and write down two things that would have to change. Then look at the list.",
      ],
    },
  },
  {
    name: "old-contact",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /(前同事|前老板|老同学|老朋友|以前的(同事|老板)|当初).{0,40}(好意思|开口|找他|找她|求他|投(个)?简历|还能找)/,
      /\b(old|former|ex) (coworker|colleague|boss|friend|classmate)\b.{0,50}\b(reach out|ask|contact|apply|awkward|embarrass\w*)\b/,
    ],
    how: [
      "好意思。先替人家高兴，再说你现在会什么。",
      "Write. First be glad for them, and then say what you can do.",
    ],
    means: [
      "当初没去，人家多半早忘了。肯回头找他的，说明信得过他，谁听了都不难受。",
      "They've probably forgotten that you once said no. Coming back shows that you trust them, and nobody minds that.",
    ],
    watch: [
      "别一上来就诉苦、就要职位，也别拿旧交情压人。",
      "don't begin with your troubles, and don't ask for a job in the first line.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“看到你们公司做起来了，真替你高兴。我这两年在做这一块，你们要是缺人，我想聊二十分钟。”",
        "“I saw how well your company's doing, and I'm really glad. I've been working on this for two years. If you need somebody, could we talk for twenty minutes?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先给他转一个用得上的东西：一条消息，一个客户。隔几天再开口。",
        "send something useful first, such as a lead or an article. Ask a few days later.",
      ],
    },
  },
  {
    name: "less-favored",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /(老大|领导|老板|上司|经理|老师|导师|师傅).{0,10}(更喜欢|偏心|只(带|夸|找)|冷落|不(找|理|带)我|边缘)|被边缘化/,
      /\b(boss|manager|teacher|coach|supervisor)\b.{0,16}\b(prefers?|likes? (her|him|the new)|favou?rs?|ignores me|favorite)\b|\bsidelined\b/,
    ],
    how: [
      "问上司一句：“接下来三个月，您最想让我做好哪一件？”",
      "Ask your boss, “What's the one thing you'd like me to do really well in the next three months?”",
    ],
    means: [
      "新来的要人带，老大自然往那边多走几趟。是不是冷落你，看派给你的活，不看跟谁说笑。",
      "Somebody new needs more attention. Whether you're being pushed aside shows in the work you get, and not in who's laughing with whom.",
    ],
    watch: [
      "别去跟新来的较劲，也别在背后说。开会不叫你、活被拿走了，就记下日期。",
      "don't compete with the new one, or talk behind their back. If you're left out of meetings or lose your work, write down when.",
    ],
    yes: {
      when: "week",
      text: [
        "挑一件你最拿手的，主动把进展报上去，一星期一次，三句话。",
        "take what you're best at, and report on it without being asked: once a week, in three sentences.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约新来的吃顿午饭。熟了以后，多半发现人家也在怕你。",
        "have lunch with the new one. You may find out that they're afraid of you.",
      ],
    },
  },
  {
    name: "asked-to-cheat",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /(老板|店长|领导|公司|经理|主管|组长|队长|老师)(让|叫|要|逼)我.{0,20}((改|删).{0,4}(记录|数据|报表|成绩)|记录.{0,4}(改|删)|换标签|作假|造假|假账|改日期|过期|撒谎|骗(客|顾|人)|刷单|瞒着客户|开假)/,
      /\b(boss|manager|company|supervisor)\b.{0,16}\b(wants|told|asked|makes?) me to\b.{0,40}\b(lie|fake|relabel|expired|cover up|falsify|backdate|cheat)\b/,
    ],
    how: [
      "别做。就回一句：“这个出了事要算我的，我不敢。”",
      "Don't. Just say, “If that goes wrong, it's on me. I can't do it.”",
    ],
    means: [
      "动手的是谁，出了事先找谁。吃坏了人、查了账，让你做的那位多半说不知道。",
      "Whoever did it is asked first. The one who told you to will mostly have known nothing.",
    ],
    watch: [
      "吩咐你的话留下来：消息截图，或者记下哪天、谁说的。别在店里当众吵。",
      "keep what you were told: a screenshot, or the day and the words. And don't argue about it in front of customers.",
    ],
    yes: {
      when: "today",
      text: [
        "把不能卖的单独收到一边，写上“过期”，拍张照。这样谁也说不着你。",
        "put what can't be sold aside, label it, and take a picture. Then nobody can blame you.",
      ],
    },
    no: {
      when: "week",
      text: [
        "因为这个少排你的班，就开始找下一家，也可以打 12315 举报，不用留名。",
        "if they punish you for it, start looking elsewhere. You can also report it without giving your name.",
      ],
    },
  },
  {
    name: "tell-pay",
    matter: "work",
    side: "people",
    howFirst: true,

    cues: [
      /(问|打听).{0,6}(我)?(的)?(工资|薪水|收入)|(工资|薪水).{0,8}(说实话|告诉(同事|别人|亲戚)|保密)|(跟|告诉)同事.{0,6}(工资|薪水)/,
      /\b(coworkers?|colleague|relatives?|friends?)\b.{0,20}\b(ask(s|ing)?|wants to know)\b.{0,20}\b(i (make|earn)|my salary)\b|\bask\b.{0,16}\b(coworkers?|colleagues?|friends?)\b.{0,10}\bwhat they (make|earn|get paid)\b|\btell\b.{0,20}\b(my salary|what i (make|earn))\b/,
    ],
    how: ["不用说。笑一下：“够吃饭，你呢？”", "You needn't. Smile and say, “Enough for lunch. And you?”"],
    means: [
      "问的人多半是想知道自己拿得少不少。说高了招人酸，说低了自己憋屈，都不划算。",
      "People mostly want to know whether they're paid too little. A high figure makes them jealous, and a low one hurts you.",
    ],
    watch: [
      "有的公司合同里写着不许说，先看一眼。真想一起争取涨薪，就私下约，一起报数。",
      "in some places you're free to talk about it, in some contracts you aren't, so check. If you want to ask for more together, share figures in private.",
    ],
    yes: {
      when: "today",
      text: [
        "再问，就把话还回去：“怎么，你要给我涨啊？”说完接着干活。",
        "if they ask again, say, “Why, are you giving me a raise?” and go on with your work.",
      ],
    },
    no: {
      when: "week",
      text: [
        "你自己也想知道行情，就去看三份招聘上写的数，比问同事准。",
        "if you'd like to know what's usual, look at three job ads. They're more reliable than coworkers.",
      ],
    },
  },
];
