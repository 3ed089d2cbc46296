import type { PlainText } from "./plainText";

/** What people are owed, and what nobody may do to them. It's the same whatever the question was taken for. */
export const rights: readonly PlainText[] = [
  {
    cues: [
      /(楼[上下]|隔壁|邻居|对门).{0,10}(吵架|打架|打人|打孩子|打老婆|惨叫|哭喊|尖叫)/,
      /\b(neighbou?rs?|next door|upstairs|downstairs)\b.{0,24}\b(screaming|fighting|hitting|beating|being hit)\b/,
    ],
    cantWait: true,
    first: [
      "听见打人、哭喊、求救，现在就打 {police}。",
      "If you hear blows, screams or somebody begging, call {police} now.",
    ],
    rest: [
      [
        "只说地址和你听见的，不用知道是谁的错，也可以请他们别说是你打的。这不是碰运气的事，我没有{摇卦}。",
        "Give the address and what you hear. You needn't know who's at fault, and you can ask them not to mention you. It's no matter of luck, so I haven't {thrown the coins}.",
      ],
      [
        "别自己进去拦。只是嗓门大，就先听着；第二天碰见那个人，单独问一句：“你还好吗？”",
        "Don't go in yourself. If it's only loud voices, keep listening. And the next day, when you meet them alone, ask, “Are you all right?”",
      ],
    ],
  },
  {
    cues: [
      /血压(计)?.{0,10}(每次|每回|老是|总是)?.{0,4}(不一样|忽高忽低|时高时低|不准|差很多)/,
      /\bblood pressure\b.{0,30}\b(different every time|all over the place|up and down|keeps changing)\b/,
    ],
    first: [
      "每次不一样很正常：坐满五分钟，连量两回，记平均的那个数。",
      "That's normal. Sit for five minutes, measure twice, and write down the average.",
    ],
    rest: [
      [
        "早晚各一次，同一只胳膊，手放在心口那么高，别说话，半个钟头内不喝咖啡、不抽烟。一天别量十回，越紧张越高。",
        "Once in the morning and once in the evening, on the same arm, at the height of your heart. No talking, and no coffee or cigarettes for half an hour before. Don't measure ten times a day: worry pushes it up.",
      ],
      [
        "记一个星期，带着本子和血压计去给医生看。药照常吃，别自己加减。",
        "Keep a list for a week, and take it to the doctor along with the device. Don't change your pills on your own.",
      ],
      [
        "超过 180/120，歇五分钟再量还是这样，马上给医生打电话。胸口疼、说话含糊、半边没力气，打 {ambulance}。",
        "If it's above 180/120, and still is after five minutes of rest, call a doctor at once. With chest pain, slurred speech or weakness on one side, call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /(继承|遗产|中奖|拆迁款|赔偿款|年终奖).{0,8}(怎么用|怎么花|拿来做什么|放哪)/,
      /\b(do with|spend|invest|put) (my|the|our|an?) (\w+ )?(inheritance|windfall|settlement|bonus)\b/,
    ],
    first: ["先放半年，什么都别定。", "Put it somewhere safe for six months, and decide nothing yet."],
    rest: [
      [
        "这种钱来的时候，人往往正难过，或者正高兴，两样都不适合做决定。先还利息高的债，再留出半年的生活费。剩下的不着急，这么大一笔，我不替你{摇卦}。",
        "Money like that comes when people are sad or overjoyed, and neither is a good time to decide. Pay off what costs the most interest, and keep six months of living costs. The rest can wait. With this much at stake, I haven't {thrown the coins}.",
      ],
      [
        "问一个懂钱、又不靠这件事赚钱的人：要不要交税？哪几样该先办？忽然来借钱、来推荐投资的，都说“半年以后再谈”。",
        "Ask somebody who knows about money and earns nothing from it: Is there tax to pay? What has to be done first? To everybody who wants a loan or knows an investment, say, “Ask me in six months.”",
      ],
    ],
  },
  {
    cues: [
      /房东.{0,12}(随便|随时|自己|偷偷|不打招呼|没说就).{0,6}(进|开门|来)/,
      /\blandlord\b.{0,24}\b(come|comes|coming|came|walk\w*|enter\w*|let\w* (himself|herself)) (in|into|inside|my|the|without|whenever)\b/,
    ],
    first: ["一般不行，要先跟你说好。", "Mostly not. They have to tell you first."],
    rest: [
      [
        "租出去的房子，住着的是你。着火、漏水这种急事除外。合同里写了什么，先翻一翻，这个不用{摇卦}。",
        "While you rent it, it's your home. Fires and burst pipes are the exception. In many places a day's notice is the rule. See what your lease says; that takes no {coins}.",
      ],
      [
        "发一条消息留个底：“以后要来，请提前一天告诉我。”还是照来，就把日期记下来，去问律师。{legal}",
        "Put it in writing: “Please give me a day's notice before you come in.” If it goes on, note the dates and ask a lawyer. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(要不要|该不该|需要|用不用|怎么).{0,4}(立|写)(个|份)?遗嘱/,
      /\b(do i need|should i (make|write|have)|how do i (make|write)) a will\b/,
    ],
    first: [
      "有孩子、有房子，或者没领证的伴侣，就该立一份。",
      "If you have children, a home, or a partner you aren't married to, yes.",
    ],
    rest: [
      [
        "没有遗嘱，就照法律分，跟你想的未必一样，孩子归谁照顾也由别人定。这不是坏兆头，多半是放进抽屉几十年的一张纸。我没有{摇卦}。",
        "Without one, the law decides who gets what, and a court decides who looks after the children. It's no bad omen, just a paper that mostly lies in a drawer for decades. I haven't {thrown the coins}.",
      ],
      [
        "**这星期做一件**：写下三样：东西给谁，孩子托付谁，谁来办。再去问律师或者公证处，怎样写才算数。{legal}",
        "**Do this week:** write down who gets what, who'd take the children, and who'd see to it all. Then ask a lawyer what makes it valid where you live. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(补贴|养老金|社保|医保|快递|退款|积分|退税|罚款|etc).{0,24}(链接|扫码|二维码|验证码)|(链接|二维码|验证码).{0,24}(真的|骗|能点|点不点|能信|安全)吗?/,
      /\b(text|email|message|link)\b.{0,40}\b(package|toll|refund|benefits?|tax)\b.{0,40}\b(click|link|real|legit|scam)\b|\b(should i|safe to) click\b/,
    ],
    cantWait: true,
    first: [
      "是骗子。别点，也别填卡号和验证码。",
      "It's a scam. Don't click, and don't type in any card number or code.",
    ],
    rest: [
      [
        "真的补贴和退款，不用你点链接去领。拿不准，就去社区、社保窗口，或者打官网上的电话问。",
        "A real office doesn't pay out through a link in a message. If you're not sure, look up their number yourself and ask.",
      ],
      [
        "已经填了，现在就打银行的官方电话，请他们冻结这张卡，再改密码。",
        "If you've already filled it in, call your bank now, have the card blocked, and change your password.",
      ],
    ],
  },
  {
    cues: [
      /(有人|电话|短信|微信).{0,10}(说是|自称|冒充|说我).{0,8}(公安|警察|检察|法院|客服|银行|领导|洗钱|涉嫌|冻结)|安全账户|共享屏幕|弹.{0,6}(中奖|领奖|病毒)|(短信|电话|手机|微信).{0,10}(说我|显示|通知|恭喜)?中(了)?(大)?奖|(打电话|来电|短信|客服).{0,24}(让|叫|要)我.{0,6}(转|汇|打)(钱|账|款|过去)/,
      /\b(call|text|email|message|somebody|someone)\b.{0,30}\b(from the (police|irs|bank|fbi)|sa(ys|id) i owe|warrant for me|gift cards?|wire (them|him|her|it|money)|verify my (account|card|ssn))\b/,
    ],
    cantWait: true,
    first: ["是骗子。挂掉，别转账，别共享屏幕。", "It's a scam. Hang up, and send nothing."],
    rest: [
      [
        "公安不会加微信办案，也没有“安全账户”。拿不准，就自己打 {police} 问。",
        "No office asks for gift cards or a transfer by phone. If you're not sure, call them back on the number on their website.",
      ],
      [
        "已经转了，现在就打银行的官方电话，请他们拦住这一笔。",
        "If you've already paid, call your bank now and ask them to stop it.",
      ],
    ],
  },
  {
    cues: [
      /(我|爸|妈|爷爷|奶奶|外公|外婆|老公|老婆).{0,6}被.{0,6}骗(了|走).{0,6}(钱|[\d一二两三四五六七八九十几百千万]+块?)|(转|汇|打)(了|过去).{0,10}(是|发现|才知道).{0,4}骗/,
      /\b(i|mom|dad|grandma|grandpa)\b.{0,12}\b(was|got|been) scammed\b|\bscammed (me|us|him|her) out of\b/,
    ],
    cantWait: true,
    first: [
      "现在就打银行的官方电话，说“我被骗了，请拦住这一笔”，再报警，打 {police}。",
      "Call your bank now and say, “I've been scammed, please stop the payment.” Then call the police: {police}.",
    ],
    rest: [
      [
        "早半个钟头，追回来的机会就大得多。聊天记录、账号、转账单都留着，别删。",
        "Every half hour counts. Keep the messages, the account number and the receipt.",
      ],
      [
        "过几天会有人说能帮你追回来，先收费，那是同一伙人。上当的聪明人多得很，今晚就告诉一个家里人。",
        "In a few days somebody may offer to get it back for a fee. That's the same people. Plenty of clever people fall for this, so tell somebody at home tonight.",
      ],
    ],
  },
  {
    cues: [
      /怎么(打电话)?报警|报警(电话|打(哪|什么|多少))/,
      /\b(how (do|can)|can|should) i call the police\b/,
    ],
    first: [
      "打 {police}，先说地址，再说出了什么事。",
      "Call {police}. Give the address first, then say what happened.",
    ],
    rest: [
      [
        "现在就有危险，先去有人的地方，再打。",
        "If you're in danger right now, go where there are people first.",
      ],
    ],
  },
  {
    cues: [
      /工伤|(送外卖|跑单|送快递|上班|工地|干活|工作|厂里).{0,10}(摔|撞|伤|砸|骨折).{0,14}(不管|不赔|不认|怎么办|赔)/,
      /\b(hurt|injured|fell|accident)\b.{0,16}\b(at|on the|from) (work|job)\b/,
    ],
    cantWait: true,
    first: ["先去医院，跟医生说清是干活时伤的。", "See a doctor first, and say that it happened at work."],
    rest: [
      [
        "病历、发票、接单记录、现场照片，今天就存好。送外卖的，App 里就能报保险，越早越好。{牌}赔不了医药费，我没有{摇}。",
        "Keep the papers, your hours and pictures of the place. Report it to your employer in writing today. {Coins} pay no bills, so I haven't {thrown any}.",
      ],
      [
        "公司不管，你自己也能去当地人社局申请工伤认定，一年以内都行。{legal}",
        "If they won't deal with it, you can make the claim yourself, and there's a deadline. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(让|叫|逼|劝|要求)我(自己|主动|自愿)?.{0,3}(提|写|签|交|办)?.{0,3}(离职|辞职)(?!在家|带|陪)|劝退|自愿离职/,
      /\b(want\w*|ask\w*|forc\w+|pressur\w+|told|telling|mak\w+) me to (resign|quit|sign (something|(a|my|the) (resignation|severance)\w*))\b/,
    ],
    cantWait: true,
    first: ["先别签，也别自己提离职。", "Don't sign anything yet, and don't resign."],
    rest: [
      [
        "公司要你走，跟你自己要走，差的是补偿和失业金。签了“自愿”，两样都可能没了。这个不靠运气，我没有{摇}。",
        "Being let go and leaving on your own aren't the same: it can cost you your severance and your unemployment money. That's nothing for {coins}, so I haven't {thrown any}.",
      ],
      [
        "可以这样说：“我没有打算离职。公司要是决定不用我，请给我书面通知，写明原因。”合同、考勤、聊天记录都存一份到自己手机里。",
        "You can say, “I'm not planning to resign. If you're letting me go, please put it in writing, with the reason.” Keep your own copies of your contract, your reviews and the messages.",
      ],
      ["今天就去问一句，问完再签字。{legal}", "Ask somebody today, before you sign. {legal}"],
    ],
  },
  {
    cues: [
      /(装修|师傅|施工队|工头|包工).{0,14}(先(付|给|交|打)|预付|全款|一半)/,
      /\b(contractors?|builders?|roofers?|plumbers?|movers?)\b.{0,30}\b(up ?front|in advance|deposit|half|prepay\w*)\b/,
    ],
    first: [
      "先付一成到三成，剩下的做一段付一段。",
      "Pay a small deposit, and the rest as the work gets done.",
    ],
    rest: [
      [
        "先拿了大半的钱，人就不急着来了。{牌}看不出谁可靠，我没有{摇}。",
        "Whoever already has most of the money is in no hurry to show up. No {card} knows who's reliable, so I haven't {thrown any}.",
      ],
      [
        "合同里写清：哪一步做完付多少，最后一成等你验过再付。走银行转账，要收据。再看看他两个月前做完的那一家。",
        "Have it in the contract: which step, which sum, and the last tenth after you've checked everything. Pay by card or transfer, get a receipt, and talk to the last customer.",
      ],
    ],
  },
  {
    cues: [
      /征地|拆迁(?!款)|(占|收|征)(了|用)?我?们?家.{0,8}(地|田|宅基地|院子|房)/,
      /\b(eminent domain|(city|state|county|town) wants (my|our) (land|house|yard|property))\b/,
    ],
    first: ["先看到白纸黑字，再签字。", "Don't sign before you've seen it all on paper."],
    rest: [
      [
        "要看两样：批准的文件，和补偿的标准。哪一样拿不出来，都不用当天答应。同不同意不靠运气，我没有{摇}。",
        "Ask for two papers: the one that allows it, and the one that says how they worked out your compensation. Without both, you needn't agree to anything today. That's nothing for {coins}, so I haven't {thrown any}.",
      ],
      [
        "自己先量一遍，拍照，写上日期。再问问一样情况的邻居，几家一起去谈。",
        "Measure it yourself, and take pictures with the date on them. Talk to neighbors in the same position, and go together.",
      ],
      [
        "有意见要在期限以前提，先问最晚哪天。{legal}",
        "Objections have a deadline, so ask for it first. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(欠|拖欠?|拖着|不发|没发|不给|没给|扣)(了|着)?(我们?|大家)?.{0,8}(工资|薪水|工钱|薪资)|(工资|工钱|薪水).{0,6}(没发|不发|拖|欠|没给|要不回|(?<!给)不给)|讨薪/,
      /\b(unpaid wages|owes? me\b.{0,20}\b(wages|pay|paychecks?|salary)|(boss|employer|company|work)\b.{0,20}\b(hasn't|didn't|won't|not) (pay|paid|paying)( me| us)?)\b/,
    ],
    first: [
      "先把欠的工资要回来，再决定留不留。",
      "Get the pay you're owed first, then decide whether to stay.",
    ],
    rest: [
      [
        "去当地的劳动监察投诉，不花钱，他们会去找老板。考勤、工资条、转账和聊天记录，今天就存好。{牌}要不回工资，我没有{摇}。",
        "The labor office takes complaints for free and talks to your employer. Save your hours, pay slips and messages today. {Coins} can't get you paid, so I haven't {thrown any}.",
      ],
      [
        "一直拖着不发，你可以走，照样能要钱。离职那张纸上写明“因为拖欠工资”，别签“自愿离职”。{legal}",
        "If it drags on, you can leave and still claim it. Write down that you're leaving over unpaid wages, and sign nothing that says otherwise. {legal}",
      ],
    ],
  },
  {
    cues: [
      /催收|(信用卡|网贷|花呗|借呗|贷款|逾期|欠(了)?(钱|债|银行)|还不上).{0,24}(坐牢|抓我|抓人|上门|拘留|犯法|判刑)/,
      /\bdebt collectors?\b|\b(debt|credit card|loan)\b.{0,40}\b(jail|prison|arrest\w*)\b/,
    ],
    first: [
      "单单还不上钱，一般不会坐牢，催收也没有权抓人。",
      "People mostly don't go to jail just because they can't pay, and a debt collector can't arrest anybody.",
    ],
    rest: [
      [
        "今天就打银行或者平台的官方电话，说清难处，问能不能分期、少收利息。别借新的还旧的。",
        "Call the bank today, on its official number. Say what you can pay, and ask for installments and less interest. Don't borrow more to pay it back.",
      ],
      [
        "上门吓唬你、骂家里人，就录下来，打 {police}。真收到法院的信，一定要去。{legal}",
        "If somebody threatens you or your family, record it and call {police}. If a letter comes from a court, do go. {legal}",
      ],
    ],
  },
  {
    cues: [
      /被.{0,8}(撞|追尾|蹭|刮).{0,16}(不赔|不认|不肯|跑了|逃|怎么办|赔)|(对方|司机|保险|人家|邻居).{0,8}(不赔|不肯赔|不认账|赖账)/,
      /\b(hit (me|my car)|rear-?ended)\b.{0,40}\b(won't pay|refuses|drove off|insurance|what do i do)\b/,
    ],
    first: [
      "先报警，要一份事故认定书，赔多少看它。",
      "Report it to the police and get the report. What you're owed depends on it.",
    ],
    rest: [
      [
        "哪里疼，今天就去医院查，病历和发票都留着。车牌、现场、伤处拍下来，旁边店里的监控没几天就盖掉了，今天就去问。",
        "If anything hurts, see a doctor today, and keep the papers. Take pictures of the plate, the place and your injuries. Cameras nearby are wiped within days, so ask today.",
      ],
      [
        "对方不赔，找对方的保险公司，再不行就上法院。别急着私了，也别签字。{legal}",
        "If they won't pay, go to their insurance, and then to court. Don't settle in a hurry, and sign nothing yet. {legal}",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(旅游|度假|去玩)).*(前夫|前妻|孩子(他|她)?(爸|妈)).{0,14}带走.{0,3}(孩子|儿子|女儿|娃)|^(?!.*(旅游|度假|去玩)).*(前夫|前妻|孩子(他|她)?(爸|妈)).{0,6}(带|把|接).{0,3}(孩子|儿子|女儿|娃).{0,6}(出国|国外|移民|外地|搬|[去到][^,。]{1,4}(国|读书|上学))/,
      /\bmy ex\b.{0,20}\b(take|taking|move|moving)\b.{0,20}\b(kids?|son|daughter|children)\b.{0,30}\b(abroad|overseas|out of state|(another|other) (state|country)|across the country)\b/,
    ],
    first: ["先别签，问过律师再定。", "Don't sign anything yet. Ask a lawyer first."],
    rest: [
      [
        "孩子在那边住久了，再想改就难了。也找个安静的时候问问孩子：想不想去，最舍不得什么。别让孩子选边。",
        "Once a child has lived somewhere for a while, it's hard to change. Ask your child, too, in a quiet moment, what's good about it and what would be missed. Just don't ask them to choose between you.",
      ],
      [
        "{legal}带去问：签了字，抚养权会不会变？能不能写明去几年、谁出钱、放假归谁？反悔了怎么办？",
        "{legal} Ask: Does my signature change custody? Can we write down for how long, who pays, and where the holidays are spent? What if it doesn't work out?",
      ],
      [
        "对方催你，就回一句：“我想支持孩子，先把这几条写清楚。”{牌}定不了这个，我没有{摇}。",
        "If you're being rushed, say, “I want what's good for our child. Let's write these things down first.” No {card} can settle that, so I haven't {thrown any}.",
      ],
    ],
  },
  {
    cues: [
      /(赌|博彩).{0,16}(帮|替).{0,6}还|(帮|替).{0,8}还.{0,4}赌债|(哥|弟|姐|妹|爸|老公|老婆|儿子|女儿|叔|舅|男友|女婿).{0,12}赌.{0,16}(要钱|借钱|拿钱|找我|找(我)?(爸|妈)|让我.{0,6}借)/,
      /\bpay\b.{0,16}\b(his|her|their)\b.{0,16}\bgambling\b|\bgambl\w*\b.{0,30}\bpay (it|them|his|her|that)\b/,
    ],
    first: [
      "先别替着还。债还清了，赌还在，很快又会欠下。",
      "Don't pay it for now. If the debt goes and the gambling stays, there'll soon be another.",
    ],
    rest: [
      [
        "先护住家里的：工资卡、房本、身份证自己收好，不签担保，不拿房子抵押。{牌}看不出这次是不是最后一次，我没有{摇}。",
        "Protect what's yours first: your account, your papers, your home. Sign nothing as a guarantor. No {card} can tell whether this was the last time, so I haven't {thrown any}.",
      ],
      [
        "欠谁的、多少、利息多高，写成一张表，拿去问：哪些本来就不用还？{legal}有人上门逼债，打 {police}。",
        "List whom it's owed to, how much, and at what interest, and ask which of it has to be paid at all. {legal} If somebody comes to threaten you, call {police}.",
      ],
      [
        "肯把账全摊开、去看医生戒赌，再坐下来谈怎么还。",
        "Once everything's on the table and there's help for the gambling, you can talk about paying.",
      ],
    ],
  },
  {
    cues: [
      /药.{0,8}(吃完|没了|断了?|用完|不够).{0,14}(没号|挂不|约不|医院|去?哪|怎么|买不|开不)|(没|挂不(到|上)|约不到)号.{0,8}药/,
      /\b(out of|run(ning)? (out|low))\b.{0,20}\b(meds|pills|medication|medicine|prescription)\b/,
    ],
    first: [
      "药别断。今天就带上药盒，去附近的社区医院或药店问。",
      "Don't let it run out. Take the box to a pharmacy today and ask.",
    ],
    rest: [
      [
        "常年吃的药，社区医院多半当天能开，大医院的网上门诊也能续方。",
        "For something you take all the time, a pharmacist can often call the doctor, and many doctors renew by phone.",
      ],
      [
        "实在接不上，问药师一句：这种药停一两天要紧吗？治心脏、癫痫、抑郁的药，还有胰岛素，一天都别自己停。",
        "If there's a gap, ask how much a day without it matters. With insulin, or medicine for the heart, seizures or depression, don't miss even one.",
      ],
    ],
  },
  {
    cues: [
      /(怀孕|孕妇?|周).{0,12}(出血|流血|见红|褐色|肚子.{0,3}[疼痛])|(出血|流血|见红).{0,10}(怀孕|孕|宝宝)/,
      /\b(pregnan\w*|weeks)\b.{0,24}\b(bleed\w*|spotting|blood|cramps)\b/,
    ],
    cantWait: true,
    first: ["今天就去看产科，夜里就去急诊。", "See a doctor today, and at night go to the emergency room."],
    rest: [
      [
        "早孕出一点血，不少人后来都平安。可是宫外孕也这样开始，做了B超才分得清。{牌}看不见，我没有{摇}。",
        "Many who bleed a little early on go on to be fine. But a pregnancy outside the womb begins like that, too, and only a scan can tell. {Coins} can't, so I haven't {thrown any}.",
      ],
      [
        "血跟月经一样多、肚子疼得厉害、肩膀疼或者头晕，打 {ambulance}，别自己开车。",
        "If it's as heavy as a period, or there's strong pain, pain in your shoulder, or you feel faint, call {ambulance}. Don't drive.",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(租客|房客)).*((房东|租房|退租|搬走|搬家|中介).{0,16}押金|押金.{0,12}(房东|中介|租房|房子))/,
      /^(?!.*\btenants?\b).*(\blandlord\b.{0,40}\bdeposit\b|\bdeposit\b.{0,40}\blandlord\b|\bsecurity deposit\b|\bdeposit\b.{0,24}\b(apartment|rental|lease|moved out)\b)/,
    ],
    first: [
      "押金多半要得回来，看的是合同和搬走那天的照片。",
      "You have a good chance if you have the lease and pictures from the day you left.",
    ],
    rest: [
      [
        "今天给房东发一条：“请在下周五前退押金。要扣的，请一项一项列出来。”转账记录、水电结清的单子也存好。{牌}要不回钱，我没有{摇}。",
        "Write to your landlord today: “Please return my deposit by next Friday, or send me a list of what you're keeping, and why.” Save the payment, too. {Coins} can't get it back, so I haven't {thrown any}.",
      ],
      [
        "过了那天还不退，先找街道或者居委会调解，不花钱。再不行就起诉，这种数目的官司几十块钱就能打，不用请律师。{legal}",
        "Most places set a deadline for returning it, often a month. If that passes, small claims court is made for this: it costs little, and you don't need a lawyer. {legal}",
      ],
    ],
  },
  {
    cues: [
      /离职证明.{0,12}(不|没|拖|卡|扣)|(不|没|拖|卡).{0,6}离职证明/,
      /\b(won't|wouldn't|refus\w+ to|didn't|hasn't|never) (give|send|sent|given|gave|issue)\b.{0,24}\b(w-?2|proof of employment|employment (letter|verification))\b/,
    ],
    first: ["公司必须开，走的那天就该给你。", "They owe you that paper. Ask for it in writing."],
    rest: [
      [
        "今天发一条文字：“请在周五前开好离职证明，并办好社保转移。”留好截图。新公司在催，就先给他们看离职申请和工资流水。{牌}开不出证明，我没有{摇}。",
        "Send one line today: “Please send it by Friday.” Keep a copy. If a new employer is waiting, show your last pay slips for now. {Coins} can't print it, so I haven't {thrown any}.",
      ],
      [
        "到期还不给，就去当地劳动监察投诉，大陆打 12333，不花钱。因为这个丢了新工作，可以要公司赔。{legal}",
        "If nothing comes, your state's labor office can help, and with a tax form the tax office can. {legal}",
      ],
    ],
  },
  {
    cues: [
      /(怀孕|备孕|孕妇?|怀上|有了).{0,16}(猫|狗|宠物)|(猫|狗|宠物).{0,16}(怀孕|备孕|孕妇|怀上)/,
      /^(?!.*\b(cat|dog|she) is (pregnant|expecting)\b).*(\b(pregnant|expecting)\b.{0,40}\b(cat|dog|litter box)\b|\b(cat|dog|litter box)\b.{0,40}\b(pregnant|expecting)\b)/,
    ],
    first: ["不用送走，换个人铲屎就行。", "You can keep your pet. Just let somebody else do the litter box."],
    rest: [
      [
        "要防的是弓形虫，它在猫屎和没熟的肉里。猫养在家里、不吃生肉，就很少有。非得自己铲，就戴手套，天天铲，铲完洗手。狗没有这个问题。{牌}帮不上，我没有{摇}。",
        "The worry is toxoplasmosis, which is in cat litter and in undercooked meat. A cat that stays indoors and eats no raw meat rarely has it. If you have to do it yourself, wear gloves, do it daily, and wash your hands. Dogs are no problem there. {Coins} can't help, so I haven't {thrown any}.",
      ],
      [
        "下次产检问一句：“要不要查一下弓形虫？”",
        "At your next checkup, ask, “Should I be tested for toxoplasmosis?”",
      ],
    ],
  },
  {
    cues: [
      /(生完|产后|刚生|坐月子|生了(孩子|宝宝|娃)).{0,14}(哭|抑郁|情绪|低落|不开心|发呆|没精神|不想抱|睡不着)/,
      /\bpostpartum\b|\b(since|after) (the|having the|our|my) baby\b.{0,30}\b(cr(y|ies|ying)|sad|depress\w*|numb|not (her|my)self)\b/,
    ],
    first: [
      "头两个星期很常见。过了还这样，这周就去看医生。",
      "In the first two weeks that's very common. If it lasts longer, see a doctor this week.",
    ],
    rest: [
      [
        "产后抑郁是病，不是矫情，治得好。{牌}看不出来，我没有{摇}。去妇产科、社区医院或者心理科，就说：“生完以后天天哭，有多久了。”",
        "Depression after a birth is an illness, not a weakness, and it can be treated. No {card} can see it, so I haven't {thrown any}. Tell the doctor, “There's been crying every day since the birth, for this long.”",
      ],
      [
        "今晚就让当妈的睡够四个钟头，别人来抱孩子。要是她说不想活，或者怕自己会伤到孩子，一分钟都别让她一个人待着，马上打 {ambulance}。",
        "Tonight, see that the mother gets four hours of sleep in one piece while somebody else has the baby. If there's talk of dying, or fear of hurting the baby, don't leave her alone for a minute, and call {ambulance}.",
      ],
    ],
  },
  {
    cues: [
      /保健品|理疗(床|仪)|养生(讲座|课)|包治|祖传秘方|免费(领|送)?(鸡蛋|体检|旅游)/,
      /\b(miracle (cure|pill|water)|supplement (guy|man|salesman|lady)|free (dinner|lunch) seminar|healing (bed|mat|bracelet))\b/,
    ],
    first: ["先别买。把盒子拍给医生看一眼，再说。", "Don't buy it yet. Show a doctor the box first."],
    rest: [
      [
        "能治病的叫药，盒子上写“国药准字”；保健品不治病，有的还跟你平时吃的药打架。{牌}看不出真假，我没有{摇}。",
        "What cures anything is sold as medicine. Supplements don't, and some clash with your pills. No {card} can tell what's in there, so I haven't {thrown any}.",
      ],
      [
        "叫你“爸妈”、天天来陪你、说今天不买就没了，那是本事，不是孝心。定个规矩：超过一百块的，先给家里人打个电话。已经买了的，收据留好，去退，不退就打 12315。",
        "Somebody who visits every day and says it's the last box today is good at selling. Make it a rule to call one person in the family before you spend more than twenty dollars. If you've already bought it, keep the receipt and ask for your money back.",
      ],
    ],
  },
  {
    cues: [
      /刷单|点赞.{0,4}赚|(先|要).{0,2}垫付|(兼职|工作|入职|面试|招聘|老板|公司)[^。]{0,16}(先交|要交|交了?).{0,6}(押金|保证金|培训费|服装费|体检费|介绍费|钱|块)/,
      /\b(job|employer|recruiter|boss)\b.{0,40}\b(pay|send|deposit|buy)\b.{0,20}\b(upfront|up front|first|for (the )?(training|equipment|uniform)|gift cards?)\b/,
    ],
    first: [
      "别交。要你先掏钱的工作，多半是骗局。",
      "Don't pay. A job that costs you money first is probably a scam.",
    ],
    rest: [
      [
        "正经公司发钱，不收钱。在中国大陆，招人收押金还违法。{牌}看不出真假，我没有{摇}。",
        "Real employers pay you, and take nothing before that. No {card} can tell a fake one, so I haven't {thrown any}.",
      ],
      [
        "回一句：“押金从第一个月工资里扣，行吗？”不肯，就不去。已经交了，留好记录，打 {police}。",
        "Write, “Could you take it out of my first paycheck?” If not, stay away. If you've already paid, keep the messages, and call your bank and {police}.",
      ],
    ],
  },
  {
    cues: [
      /(借|拿|用|要)我?(的)?.{0,3}(身份证|银行卡|手机卡).{0,12}(贷|办|开|注册|用|走账)|(身份证|银行卡|手机卡).{0,6}(借给|租给|借人|借出去)/,
      /\b(use|using|borrow\w*|put)\b.{0,16}\bmy (social|ssn|id|name|credit|bank account)\b.{0,24}\b(loan|car|phone|lease|account|transfer|for)\b/,
    ],
    first: ["别借。签的是你的名字，还钱的就是你。", "Don't. If it's in your name, you're the one who pays."],
    rest: [
      [
        "银行只认名字，不认人情。银行卡、手机卡借出去，要是给人拿去骗钱，你也会被查。{牌}看不出会不会还，我没有{摇}。",
        "A bank goes by the name on the paper. And if your account is used for a scam, the police come to you. No {card} can tell whether it'll be paid back, so I haven't {thrown any}.",
      ],
      [
        "就说：“证件我不外借，这是规矩。要多少钱应急，我看看能帮多少。”已经借了，今天就去查一次征信，把证件要回来。",
        "You can say, “I don't lend my papers to anybody. Tell me how much you need, and I'll see what I can give.” If it's already happened, check your credit report today.",
      ],
    ],
  },
  {
    cues: [
      /(爸|妈|爷爷|奶奶|外公|外婆|姥爷|老人|老伴|[七八九]十|[789]\d岁).{0,16}(还|再|继续|能).{0,4}开车/,
      /\b(dad|father|mom|mother|grandpa|grandma|parents?)\b.{0,24}\b(keep driving|still (drive|drives|driving)|(car )?keys away|stop driving)\b|\btake\b.{0,24}\b(dad|father|mom|mother|grandpa|grandma)'?s?\b.{0,8}\bkeys\b/,
    ],
    first: ["先坐一趟副驾驶，再定。", "Ride along once, and then decide."],
    rest: [
      [
        "看四样：车上有没有新刮痕，红灯看没看见，熟路会不会走错，刹车油门分不分得清。有一样，就先别让开了。这关系到路上别人的命，{牌}说了不算，我没有{摇}。",
        "Look for four things: new scratches, a missed light, getting lost on a familiar road, mixing up the pedals. One of them is enough to stop for now. Other people's lives are at stake, so that's nothing for {coins}, and I haven't {thrown any}.",
      ],
      [
        "拿不准，就请医生查一次眼睛和反应，医生说的，老人听得进去。同时把路安排好：星期几谁接送，买菜、看病怎么去。",
        "If you aren't sure, ask the doctor to check eyes and reactions. It's easier to hear it from a doctor. And have the rides ready first: who drives on which day, to the store, to appointments.",
      ],
    ],
  },
  {
    cues: [
      /整容|隆鼻|垫鼻|双眼皮(手术)?|抽脂|隆胸|丰胸|削骨/,
      /\b(nose job|plastic surgery|boob job|breast (implants|augmentation)|liposuction|facelift|lip fillers?)\b/,
    ],
    first: ["先等半年。半年后还想，再去问医生。", "Wait six months. If you still want it, ask a doctor."],
    rest: [
      [
        "别人一句话刺着你，脸就怎么看怎么不对，过一阵常常就顺眼了。动过的地方改不回来，这个不用{摇卦}。",
        "After one remark a face looks all wrong, and a while later it often doesn't. Surgery can't be taken back, so I haven't {thrown the coins}.",
      ],
      [
        "真要做，只去有执照的医院，别贷款，别去美容院。问三句：最坏会怎样？不满意怎么办？这种手术您做过多少？未满十八岁，要爸妈一起去。",
        "If you go ahead, see a board-certified surgeon and don't borrow for it. Ask: What's the worst that can happen? What if I don't like it? How many of these have you done? Under 18, take a parent along.",
      ],
    ],
  },
  {
    cues: [
      /(老板|领导|上司|主管|经理|客户).{0,12}(摸|搂|抱我|亲我|动手动脚|开房|荤段子|半夜.{0,8}(约我|叫我(出|去|过)|说想我)|别告诉别人)/,
      /\b(boss|manager|supervisor|client)\b.{0,40}\b(touch\w*|grop\w*|hotel room|kiss\w* me|sends? me (nudes|pictures)|don't tell anyone|sweetie|sexual\w*)\b/,
    ],
    cantWait: true,
    first: [
      "别收，也别单独见面。先截图，一条都别删。",
      "Take nothing, and don't meet alone. Save every message first.",
    ],
    rest: [
      [
        "今天就告诉一个信得过的人。要回，就回一句：“工作的事，请在上班时间说。”这不是你招来的，{牌}也说不了什么，我没有{摇}。",
        "Tell somebody you trust today. If you want to answer, write, “Please keep this to work, and to working hours.” You didn't invite it. {Coins} have nothing to add, so I haven't {thrown any}.",
      ],
      [
        "再有下次，书面告诉人事，写清哪天、说了什么、谁看见了。碰了你、吓唬你，打 {police}。{legal}",
        "If it happens again, tell HR in writing: the day, the words, who was there. If you've been touched or threatened, call {police}. {legal}",
      ],
    ],
  },
  {
    cues: [
      /^(?!.*(痴呆|阿尔茨|要回家)).*(爸|妈|父亲|母亲|爷爷|奶奶|外公|外婆|姥姥|姥爷|老伴|老人|公公|婆婆|岳父|岳母).{0,16}(忘事|忘东西|丢三落四|忘.{0,2}关(火|煤气|水)|糊涂了|记不住事|记性.{0,6}(差|不好|不行)|(一句|同样的?).{0,4}(话|问题).{0,4}[问说].{0,3}遍)|(爸|妈|爷爷|奶奶|外公|外婆|老伴|公公|婆婆).{0,24}锅.{0,6}烧(穿|干)/,
      /^(?!.*\b(birthday|anniversary|call|text)\b).*\b(mom|mum|mother|dad|father|grandma|grandpa|grandmother|grandfather|in-law|husband|wife)\b.{0,40}\b(repeat(s|ing) (himself|herself|themselves|the same)|forgetful|forget(s|ting) (things|everything|names|words|where)|memory|(left|leaves|leaving) the (stove|oven) on|(asks|says|tells) .{0,20}\b(again and again|over and over|three times))\b/,
    ],
    cantWait: true,
    first: [
      "陪着去看一次神经内科或者记忆门诊，这星期就约。",
      "Have a doctor look into it, and make the appointment this week.",
    ],
    rest: [
      [
        "可能只是老了，也可能是没睡好、药、甲状腺，有的治得好。真是痴呆的开头，早知道也早有办法。{牌}看不出来，我没有{摇}。",
        "It may just be age, or bad sleep, a pill or the thyroid, and some of that can be cured. If it's the beginning of dementia, it helps to know early. No {card} can tell, so I haven't {thrown any}.",
      ],
      [
        "今天先做一样：灶上换成会自动熄火的，钱包里放一张写着你电话的纸。再记下三件忘掉的事，看医生的时候带去。",
        "Do this much today: see that the stove can shut itself off, and put a card with your number into the wallet. Then write down three things that were forgotten, and take the list to the doctor.",
      ],
      [
        "要是一两天里忽然糊涂、说话含糊，或者半边身子没力气，马上打 {ambulance}。",
        "If the confusion came on within a day or two, or there's slurred speech or a weak side, call {ambulance} right away.",
      ],
    ],
  },
  {
    cues: [
      /(装修|施工|电钻|敲墙|砸墙|工地).{0,24}(报警|投诉|举报|犯法|扰民)|(楼[上下]|邻居|隔壁|广场舞|酒吧|对门).{0,24}(吵|噪音|太响|扰民|敲|响|闹).{0,24}(报警|投诉|举报|犯法)/,
      /\b(neighbou?rs?|upstairs|construction|bar|party)\b.{0,40}\b(noise|noisy|loud|drilling)\b.{0,40}\b(police|cops|report|complain|legal|illegal)\b/,
    ],
    first: [
      "先找物业，问清几点到几点能动工、能出声。",
      "Ask the building manager first during which hours noise is allowed.",
    ],
    rest: [
      [
        "装修多半只许工作日白天，中午和晚上得停，各地钟点不一样。过了钟点还响，你就占理。{牌}管不了电钻，我没有{摇}。",
        "Most places allow drilling on weekdays only, and none of it at night. Once you know the hours, you have something to point to. {Coins} stop no drill, so I haven't {thrown any}.",
      ],
      [
        "录一段声音，记下哪天、几点到几点。物业管不了，在中国大陆打 12345。夜里吵得没法睡，可以报警。",
        "Record it, and write down days and hours. If the manager can't help, call the town's noise line. At night, call the police on their ordinary number.",
      ],
      [
        "白天那几个钟头，问邻居一句：“最响的活哪几天干？”那几天你好出门。",
        "For the daytime, ask the neighbor which days will be the loudest. Those are good days to be out.",
      ],
    ],
  },
  {
    cues: [
      /甲醛|(新房|装修|油漆|新家具).{0,14}(味(道|儿)?.{0,6}(大|重|刺鼻)|能(不能)?住)/,
      /\bformaldehyde\b|\b(fresh paint|new carpet|renovat\w+)\b.{0,40}\b(smell\w*|fumes)\b.{0,40}\b(safe|sleep|live|move in)\b/,
    ],
    first: [
      "味道冲得眼睛、嗓子难受，就先别住。孩子、老人、怀孕的人更别住。",
      "If it stings your eyes or throat, don't sleep there yet. Children, old people and anybody pregnant least of all.",
    ],
    rest: [
      [
        "光闻闻不准，散干净要几个月。关窗十二个钟头，再请有资质的人来测，数字不超标才搬。{牌}闻不出来，我没有{摇}。",
        "Your nose is no measure, and it takes months to clear. Keep the windows shut for twelve hours and have the air tested. Move in when the figure is all right. {Coins} can't smell anything, so I haven't {thrown any}.",
      ],
      [
        "这之前天天开窗，开风扇对着外面吹，柜门都打开。租的房子，把测出来的数发给房东，写明：要么处理，要么退租退押金。",
        "Until then, open the windows every day, point a fan outward, and leave the cupboards open. If you rent, send your landlord the result in writing, and ask for a repair or for your money back.",
      ],
    ],
  },
];
