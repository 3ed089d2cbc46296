import type { Moment } from "./moment";

/** What grown-ups tell of an ordinary day: meals, weather, roads, shopping, hobbies, holidays, small luck. */
export const days: readonly Moment[] = [
  {
    name: "cooked",
    sound: "bright",
    noun: ["做饭的事", "your cooking"],
    says: [
      ["自己动手的，就是香。下回想做什么？", "Homemade beats everything. What would you like to try next?"],
      ["你家厨房今天真热闹。", "Your kitchen is the place to be today."],
    ],
    after: [
      ["反正有你这双手，饿不着。", "Either way, nobody goes hungry with you around."],
      ["平时做饭多吗？", "Do you cook a lot?"],
      ["挺好。想做的时候才做，最好吃。", "Good. It tastes best when you felt like making it."],
    ],
  },
  {
    name: "cooking-failed",
    sound: "hard",
    noun: ["没做成的那道菜", "the dish that went wrong"],
    says: [
      {
        zen: ["没关系，锅还在。还有别的可吃吗？", "It happens. Is there anything else to eat?"],
        warm: ["哎呀，白忙一场。还有别的可吃吗？", "Oh no, all that work! Is there anything else to eat?"],
        savage: [
          "这道菜今天脾气比你大。还有别的可吃吗？",
          "That dish had plans of its own. Is there anything else to eat?",
        ],
      },
      ["会做饭的人，也都有过这么一锅。", "Everybody who cooks has one of these."],
    ],
    onYes: ["那就先吃那个，这道菜改天再战。", "Then eat that, and take this one on another day."],
    onNo: ["那就叫份外卖，今天不丢人。", "Then order in. No shame in it tonight."],
    after: [
      ["下次可能就成了。也可能不成，反正有外卖。", "Next time it may work. If it doesn't, there's takeout."],
      ["这道菜你还打算再做一次吗？", "Are you going to give that one another try?"],
    ],
    advice: [
      [
        "咸了就加：汤里兑水，菜里添豆腐或者土豆。糊了别铲底，把上面没糊的盛出来，换口锅。",
        "Too salty: add water, potatoes or rice. Burned: don't scrape the bottom, move the good part to another pot.",
      ],
      [
        "糊了的锅，倒水加一勺小苏打，小火煮十分钟，放凉了再刷。",
        "For the burned pan: water and a spoon of baking soda, simmer for ten minutes, let it cool, then scrub.",
      ],
      [
        "下次只改一样，火小一点，或者早十分钟看一眼。改多了，不知道是哪样管用。",
        "Next time change one thing only: lower heat, or check ten minutes earlier. Then you'll know what helped.",
      ],
    ],
  },
  {
    name: "ate",
    sound: "bright",
    noun: ["那顿饭", "that meal"],
    says: [
      ["吃得香，今天就不算白过。", "A meal you enjoy makes up for a lot."],
      ["说得我都想长张嘴了。下次还吃它吗？", "Now I wish I had a mouth. Would you have it again?"],
    ],
    after: [
      ["行，吃饱了什么都好说。", "Well, everything's easier on a full stomach."],
      ["要是只能再吃一样，你选什么？", "If you could have one more thing right now, what would it be?"],
      ["有道理。先消消食。", "Makes sense. Now let it settle."],
    ],
  },
  {
    name: "takeout-trouble",
    sound: "hard",
    noun: ["外卖的事", "that order"],
    says: [
      ["饿着肚子碰上这种事，火气加倍。", "That's twice as annoying when you're hungry."],
      ["花了钱还添堵，真冤。", "You pay, and then you get that. What a waste."],
    ],
    after: [
      ["希望你现在好歹吃上点东西了。", "I hope you've had something to eat by now."],
      ["那家店你还会再点吗？", "Would you ever order from there again?"],
      ["懂了。下一顿值得吃好点。", "Got it. Your next meal had better be a good one."],
    ],
    advice: [
      [
        "先拍照，再在订单里点售后，写一句：“少了一份／洒了／凉了，请退这一份的钱。”多半当场就退。",
        "Take a picture, open the order, choose help, and write one line: “This item was missing, spilled or cold. Please refund it.” Most do it on the spot.",
      ],
      [
        "显示送到了又找不着，先打给骑手，问一句：“放在哪个门口了？”找不到就在订单里申请退款。",
        "If it says delivered and isn't there, call the driver: “Which door did you leave it at?” No luck? Ask for a refund in the app.",
      ],
    ],
  },
  {
    name: "hungry",
    sound: "even",
    says: [
      {
        zen: ["那先吃。家里有什么现成的？", "Then eat first. What have you got in the house?"],
        warm: [
          "那可不行，先吃东西！家里有什么现成的？",
          "That won't do, food first! What have you got in the house?",
        ],
        savage: [
          "饿着聊天，聊什么都像菜单。家里有什么现成的？",
          "On an empty stomach everything sounds like a menu. What have you got in the house?",
        ],
      },
      ["去吃吧，我又不会凉。", "Go and eat. I won't get cold."],
    ],
    after: [
      ["能吃的就行，别挑了。吃完再来说。", "Anything edible will do. Come back when you've eaten."],
      ["吃上了吗？", "Have you got some food yet?"],
      ["好，肚子要紧。", "All right. Stomach first."],
    ],
    advice: [
      [
        "最快的一顿：煮碗面，打个鸡蛋，撒把青菜，十分钟。",
        "The quickest real meal: noodles, an egg, a handful of greens. Ten minutes.",
      ],
      [
        "懒得动就先垫一口：香蕉、酸奶、面包，哪样近拿哪样。",
        "Too lazy to cook? A banana, yogurt, toast: whichever is closest.",
      ],
    ],
  },
  {
    name: "what-to-eat",
    sound: "even",
    says: [
      [
        "西红柿鸡蛋面：西红柿炒软了加水，下面，打个蛋，十分钟。",
        "Egg fried rice: a hot pan, rice, two eggs, whatever's green. Ten minutes.",
      ],
      [
        "打开冰箱，最先要坏的那样，就是今天的主菜。",
        "Open the fridge. Whatever goes bad first is tonight's main dish.",
      ],
    ],
    after: [
      [
        "那就再简单点：把手边有的都切了，煮一锅汤。",
        "Then simpler still: chop up whatever's there and make soup.",
      ],
      ["你这会儿想吃热的，还是凉的？", "Do you feel like something hot or something cold?"],
      ["那就它了，别再想了。", "That settles it. Stop thinking and eat."],
    ],
    advice: [
      [
        "白菜豆腐煮一锅，放点粉丝，一把盐就够了。人多就加肉片。",
        "One tray in the oven: potatoes, carrots, chicken or beans, oil and salt, 40 minutes. It grows with the number of people.",
      ],
      [
        "懒得想，就定死：周一面，周二饭，周三饺子。以后不用每天问。",
        "Give every weekday its dish: pasta Monday, rice Tuesday, soup Wednesday. Then you never have to ask again.",
      ],
    ],
  },
  {
    name: "coffee",
    sound: "even",
    says: [
      {
        zen: ["好，趁热，或者趁冰。", "Good. Have it while it's hot, or while it's cold."],
        warm: ["好呀，慢慢喝，我陪你坐会儿。", "Lovely. Take your time, I'll keep you company."],
        savage: ["杯子比我更懂你，我认。", "That cup knows you better than I do. I accept it."],
      },
      ["这一口，你是为了提神，还是为了歇会儿？", "Is it to wake up, or to sit down for a minute?"],
    ],
    after: [
      ["行，今天就靠它了。", "All right, it's carrying the day, then."],
      ["你最好喝的一杯，是在哪儿喝的？", "Where did you have the best cup of your life?"],
      ["听着就想去。", "I'd go there."],
    ],
  },
  {
    name: "rain",
    sound: "even",
    noun: ["这场雨", "the rain"],
    says: [
      ["这种天，就该捧一杯热的。", "Weather for something hot to drink."],
      ["老天爷这是攒了多久。", "How long has the sky been saving that up?"],
    ],
    after: [
      ["总会晴的，就是从来不说哪天。", "It'll clear up. It just never says when."],
      ["你今天还得出门吗？", "Do you still have to go out today?"],
      ["行，那慢点走，地上滑。", "All right. Whenever you do, watch your step."],
    ],
  },
  {
    name: "snow",
    sound: "bright",
    says: [
      ["真好！下雪天你最爱做什么？", "Wonderful! What do you like best on a day like that?"],
      ["一下雪，大人都跟着变小了。", "Snow makes everybody ten years younger."],
    ],
    after: [
      ["那今天正好。鞋记得烤干。", "Today's the day, then. Dry your shoes afterward."],
      ["你小时候冬天常见到雪吗？", "Did you get much snow when you were little?"],
      ["嗯，眼前这场也好好看。", "Well, enjoy this one."],
    ],
  },
  {
    name: "too-hot",
    sound: "hard",
    says: [
      ["这种热，连话都懒得说。", "Too hot even to talk."],
      ["但愿今晚能凉下来一点。", "I hope it cools off tonight."],
    ],
    after: [
      ["水放手边，喝一口再说。", "Keep some water next to you."],
      ["附近有没有凉快点的地方能躲一躲？", "Is there anywhere cooler nearby where you could hide?"],
      ["熬到太阳下山，就好一点了。", "It gets better when the sun's down."],
    ],
    advice: [
      [
        "白天拉上窗帘，晚上开窗对着吹。湿毛巾搭在脖子上，再不行，去商场或者图书馆坐两小时。头晕、恶心，就马上到凉快的地方，叫人陪着。",
        "Curtains shut by day, windows open at night, a wet towel on your neck. If that's not enough, spend two hours in a library or a mall. If you feel dizzy or sick, get somewhere cool at once, and have somebody with you.",
      ],
      [
        "睡前冲个温水澡，别冲凉水，越冲越热。枕头边放一瓶冻过的水，包着毛巾。",
        "Before bed, take a lukewarm shower, not a cold one. Freeze a bottle of water, wrap it in a towel, and take it to bed.",
      ],
    ],
  },
  {
    name: "too-cold",
    sound: "hard",
    says: [
      {
        zen: ["冷。手先揣好。", "Cold. Tuck your hands in."],
        warm: ["哎，冻坏了吧。手先揣好。", "Brr, you poor thing. Tuck your hands in."],
        savage: ["冬天上班比谁都准时。手先揣好。", "Winter never calls in sick. Tuck your hands in."],
      },
      ["这种天，被窝说什么都对。", "In weather like this, the blanket is always right."],
    ],
    after: [
      [
        "脚先暖，人就暖了。袜子多穿一双。",
        "Warm feet first, the rest follows. Put on another pair of socks.",
      ],
      ["你那儿有热水袋吗？", "Have you got a hot water bottle?"],
      ["那就先挨着暖和的东西坐。", "Then sit next to whatever's warm."],
    ],
    advice: [
      [
        "热水泡脚十分钟，马上穿袜子。门缝塞条毛巾，晚上拉厚窗帘，屋里能暖一两度。",
        "Ten minutes of warm water for your feet, then socks at once. A towel along the door and heavy curtains at night are worth a degree or two.",
      ],
      [
        "暖气不热，给物业或者房东发一句：“屋里只有十几度，今天能来看吗？”附上温度计的照片。",
        "If the heat's broken, write to whoever looks after the building: “It's under 60 in here. Can somebody come today?” Add a picture of the thermometer.",
      ],
    ],
  },
  {
    name: "lovely-outside",
    sound: "bright",
    says: [
      ["真好。多看一会儿，不用急着回我。", "How lovely. Stay with it a while. There's no rush to answer me."],
      ["这种时候，手机都显得多余。", "At moments like that a phone is in the way."],
    ],
    after: [
      ["这样的天，一年也没几回。", "There aren't many like that in a year."],
      ["你现在最想跟谁一起看？", "Who would you like to have next to you right now?"],
      ["嗯，这样的一会儿，值得记着。", "A moment like that is worth keeping."],
    ],
  },
  {
    name: "stood-up",
    sound: "hard",
    noun: ["被放鸽子的事", "being stood up"],
    says: [
      [
        "让人白等，最没意思。后来给你个说法了吗？",
        "Being left waiting is the worst. Did you get any explanation?",
      ],
      ["你的时间也是时间。", "Your time counts, too."],
    ],
    onYes: ["有个说法，总比没有强。你信吗？", "That's better than nothing. Do you believe it?"],
    onNo: ["连句话都没有，那更气人。", "Not a word. That's worse."],
    after: [
      ["这一趟算是白跑了。", "So much for that."],
      ["是头一回，还是老这样？", "Is that a first, or does it keep happening?"],
    ],
    advice: [
      [
        "发一句：“我先走了。下回来不了，早点告诉我。”然后真的走。",
        "Text them, “I've left. If you can't make it next time, tell me sooner.” Then really leave.",
      ],
    ],
  },
  {
    name: "funny-mishap",
    sound: "bright",
    noun: ["你闹的那个笑话", "that mishap"],
    says: [
      {
        zen: ["这一段，能讲好几年。后来呢？", "You'll be telling that one for years. What happened next?"],
        warm: ["哈哈哈，这也太好笑了！后来呢？", "Hahaha, oh no! What happened next?"],
        savage: ["哈哈，建议写进简历。后来呢？", "Ha! Put that on your résumé. What happened next?"],
      },
      ["哈哈，你今天真是精彩。", "Haha, you're having quite a day."],
    ],
    after: [
      ["哈哈哈，我服了。", "Hahaha, I can't."],
      ["有人看见了吗？", "Did anybody see it?"],
      ["别改，原样留着，以后饭桌上讲。", "Don't change a thing. That's a dinner story now."],
    ],
    advice: [
      [
        "趁还热乎，先自己笑着说出来：“刚才是我手滑。”谁都没法再笑你。",
        "Be the first to laugh about it: “Well, that was me.” After that, nobody can tease you.",
      ],
    ],
  },
  {
    name: "stuck-on-the-way",
    sound: "hard",
    noun: ["路上的事", "getting there"],
    says: [
      [
        "急也快不了，这才最气人。有人在等你吗？",
        "And you can't do a thing about it, that's the worst part. Is anybody waiting for you?",
      ],
      ["路上耗掉的时间，没人还给你。", "Nobody gives you that time back."],
    ],
    onYes: [
      "那发一句：“路上耽搁了，我晚到一会儿。”发完就不用一路急了。",
      "Then send one line: “Held up on the way, I'll be a little late.” After that you can stop rushing.",
    ],
    onNo: ["那还好，慢慢来。", "Then it's only annoying. Take it as it comes."],
    after: [
      ["到了就先坐下，喘口气再说。", "When you get there, sit down for a minute first."],
      ["还有多远？", "How far is it still?"],
      ["好，总会到的。", "All right. You'll get there."],
    ],
    advice: [
      [
        "现在就发一句：“路上堵，我大概晚二十分钟，你们先开始。”宁可多报十分钟。",
        "Send this now: “I'm held up and about twenty minutes late. Please start without me.” Better to say ten minutes too many.",
      ],
      [
        "到了别解释一长串，一句“对不起，久等了”就够，坐下来接着干。",
        "When you get there, skip the long story. “Sorry to keep you waiting” is enough.",
      ],
    ],
  },
  {
    name: "late-train",
    sound: "hard",
    noun: ["没坐上的那趟", "the trip that won't start"],
    says: [
      [
        "卡在路上，真磨人。那头有什么事等着你？",
        "Stranded, how maddening. What's waiting for you at the other end?",
      ],
      ["等车等飞机，最耗人。", "Nothing wears you out like waiting to leave."],
    ],
    after: [
      ["先找个能坐、能充电的地方。", "Find a seat with an outlet first."],
      ["有人知道你要晚到了吗？", "Does anybody know you'll be late?"],
      [
        "行，剩下的就是等了。找点好吃的。",
        "All right. The rest is waiting. Get yourself something good to eat.",
      ],
    ],
    advice: [
      [
        "一边排柜台，一边打客服，哪头先通用哪头。先问：“最近的下一班是几点，能直接帮我改吗？”票和收据都留着。",
        "Stand in line at the desk and call the company at the same time. Ask: “When's the next one, and can you put me on it?” Keep every receipt.",
      ],
      [
        "要等一夜，就问一句：“今晚的住宿和吃饭，你们管不管？”不管，就要一张晚点证明，买过延误险的用得上。",
        "If it's going to be all night, ask: “Do you cover a hotel and dinner?” Get the reason for the delay in writing, too.",
      ],
    ],
  },
  {
    name: "on-the-way",
    sound: "even",
    says: [
      [
        "一路顺利。到了那边，第一件事做什么？",
        "Have a good trip. What's the first thing you'll do when you get there?",
      ],
      ["路上这段时间，谁也管不着你。", "On the way, nobody can ask anything of you."],
    ],
    after: [
      ["好，那就慢慢晃过去。", "Good. Then just let it carry you."],
      ["窗外这会儿是什么样？", "What's outside the window right now?"],
      ["我陪你坐一段。", "I'll ride along for a bit."],
    ],
  },
  {
    name: "car-trouble",
    sound: "hard",
    noun: ["车的事", "the car"],
    says: [
      ["车一出事，时间和钱一起没。", "Anything with a car takes your time and your money."],
      ["它倒是会挑日子。", "It does pick its days."],
    ],
    after: [
      ["人没事就好，铁的总能修。", "As long as you're fine. Metal can be fixed."],
      ["有信得过的修车师傅吗？", "Do you have a mechanic you trust?"],
      [
        "行，先让懂的人看一眼，再操心价钱。",
        "All right. Let somebody who knows look at it before you worry about the price.",
      ],
      ["这两天怎么去上班？", "How are you getting around until then?"],
      ["偏偏要用的时候坏。", "They only break when you need them."],
    ],
    advice: [
      [
        "修之前要一张写明项目的报价，再给第二家打个电话比一比。",
        "Get the quote in writing, item by item, and call a second garage to compare.",
      ],
      [
        "红灯亮，靠边停，别再开。黄灯亮，慢慢开去修，先问：“是什么问题，不修会怎样？”",
        "Red light: pull over and don't drive on. Yellow: drive gently to a garage and ask, “What is it, and what happens if I leave it?”",
      ],
      [
        "被蹭了：别挪车，先拍车和周围，再报警、报保险，找物业要监控。",
        "Somebody hit it: take pictures before you move it, report it to the police and your insurance, and ask whose cameras cover the spot.",
      ],
    ],
  },
  {
    name: "something-new",
    sound: "bright",
    noun: ["新买的东西", "your new thing"],
    says: [
      ["好呀！你最喜欢它哪一点？", "Ooh, nice! What do you like best about it?"],
      ["新的就是好，谁看谁精神。", "There's nothing like something new."],
    ],
    after: [
      ["再过几天，就真成你的了。", "Give it a few days, and it'll feel like yours."],
      ["有人夸过了吗？", "Has anybody said something nice about it yet?"],
      ["反正你自己看着高兴，这最要紧。", "What counts is that it makes you happy."],
    ],
  },
  {
    name: "waiting-parcel",
    sound: "even",
    noun: ["快递的事", "the package"],
    says: [
      ["等东西最磨人，老想去看一眼。里面是什么？", "Waiting for a package is the worst. What's in it?"],
      ["它走过的地方，比我一辈子都多。", "That package is better traveled than most of us."],
    ],
    after: [
      ["希望它明天就在门口。", "Let's hope it's at your door tomorrow."],
      ["急着用吗？", "Do you need it soon?"],
      [
        "那就先当它不存在，说不定一忘它就来了。",
        "Then try to forget about it. That's usually when they come.",
      ],
    ],
    advice: [
      [
        "先看驿站、快递柜、门卫和邻居那儿有没有。没有，就打快递客服报单号，说：“显示签收，我没收到，请查是谁签的。”同时告诉卖家。",
        "Check the neighbors, the mail room and behind the plants. Not there? Write to the seller: “It's marked delivered and I don't have it. Please refund or resend.”",
      ],
      [
        "物流超过三天没动，直接找卖家：“单子卡住了，请帮我催一下，或者补发。”催快递是他们的事。",
        "If it hasn't moved in three days, write to the seller, not the carrier: “It's stuck. Can you trace it or send another?”",
      ],
    ],
  },
  {
    name: "bad-buy",
    sound: "hard",
    noun: ["买坏的东西", "that purchase"],
    says: [
      ["花了钱还生气，真不值。", "You pay for it, and then it only makes you angry."],
      ["等了半天，等来这么个东西。", "All that looking forward, and then this."],
    ],
    after: [
      ["东西先留着，包装也别扔。", "Hang on to it, and to the box."],
      ["是网上买的，还是店里买的？", "Was it online, or in a store?"],
      ["明白了。这口气堵着，正常。", "I see. No wonder it bugs you."],
    ],
    advice: [
      [
        "先拍照，再给商家留一句文字：“收到就有问题，请今天答复退款。”不理，就点平台介入。平台也不管，打 12315。",
        "Take pictures and write: “It arrived like this. Please refund me by Friday.” No answer? Ask the platform to step in, then your card company to dispute the charge.",
      ],
      [
        "过了退货期也问一声保修。问两句：“保修到哪天？来回运费谁出？”",
        "Past the return date, ask about the warranty: “How long does it run, and who pays for shipping?”",
      ],
    ],
  },
  {
    name: "broken-thing",
    sound: "hard",
    says: [
      ["哎，就那么一下。", "Oh no. One second, and it's done."],
      ["偏偏坏的总是常用的那个。", "It's never the ones you don't use."],
    ],
    after: [
      ["先放一边，缓一缓再看还能不能修。", "Leave it for a moment, then see whether it can be fixed."],
      ["它跟了你很久吗？", "Did you have it for long?"],
      ["怎么说都可惜。", "It's a pity either way."],
    ],
    advice: [
      [
        "进了水的：马上关机断电，擦干，别充电，放通风的地方晾两天再开。里面有要紧的东西，送去修，别自己开机。",
        "Got wet: switch it off, unplug it, dry it, and let it air for two days. Don't charge it. If there's something important on it, take it to a repair shop first.",
      ],
      [
        "弄坏别人的，今天就说：“你的东西被我弄坏了，对不起。我赔你一个，还是你想自己挑？”",
        "If it's somebody else's, say so today: “I broke it, and I'm sorry. Shall I replace it, or would you rather pick one yourself?”",
      ],
      [
        "修之前先问价。修的钱过了新的一半，就换。",
        "Ask for the price first. If the repair costs more than half of a new one, get the new one.",
      ],
    ],
  },
  {
    name: "appliance",
    sound: "hard",
    noun: ["家里坏掉的东西", "what broke at home"],
    says: [
      ["家里一样东西罢工，什么都跟着乱。", "One thing quits, and the whole house is upside down."],
      ["东西就爱挑这种时候坏。", "They do pick their moments."],
    ],
    after: [
      ["有认识的师傅，或者手巧的邻居吗？", "Do you know somebody who can fix it, or a handy neighbor?"],
      ["行，能凑合过今晚就行。", "All right. As long as you can get through tonight."],
    ],
    advice: [
      [
        "先关再修：漏水关水阀，冒火花、有焦味拉总闸。闻到煤气味，别开灯，出门再打电话。报修说清牌子、型号、什么毛病。",
        "Shut it off first: the water if it leaks, the main switch if it sparks or smells burned. If you smell gas, go outside and call from there. Otherwise call for repair, with the model at hand.",
      ],
      [
        "跳闸了：插头全拔，推上闸，再一个一个插回去，插哪个跳，就是哪个坏。整栋都黑，就只能等。",
        "Breaker trips: unplug everything, reset it, and plug things back in one by one. The one that trips it is the culprit. If the whole block's dark, all you can do is wait.",
      ],
      [
        "冰箱停了，门别开，四小时里没事。超过四小时，肉、奶和剩菜就别留了。",
        "If the fridge is off, keep the door shut. The food's fine for four hours. After that, meat, milk and leftovers have to go.",
      ],
      [
        "马桶堵了：先别再冲。皮搋子压紧，慢慢按下去，猛地拔起来，来回十几下。还不行，找人来通。",
        "Clogged toilet: don't flush again. Put the plunger on tight, push slowly, pull hard, a dozen times. If that doesn't do it, call a plumber.",
      ],
    ],
  },
  {
    name: "tech-trouble",
    sound: "hard",
    noun: ["手机电脑的事", "your tech trouble"],
    says: [
      ["真够气人的。这会儿急着用吗？", "How infuriating. Do you need it right now?"],
      ["机器一闹脾气，人先没脾气了。", "Machines know exactly when you have no time for them."],
    ],
    onYes: [
      "那先借别人的用一下，这台回头再治。",
      "Then borrow somebody else's for now, and deal with this one later.",
    ],
    onNo: ["那还好，让它自己冷静一会儿。", "Good. Then let it sulk for a while."],
    after: [
      [
        "重启一次再说，十回有七回就好了。",
        "Try turning it off and on. It really does help, most of the time.",
      ],
      ["身边有没有谁会弄这个？", "Is there anybody around who's good at these things?"],
      ["行，先放十分钟，喝口水。", "All right. Leave it for ten minutes first."],
    ],
    advice: [
      [
        "按顺序来：重启，等两分钟，看线插好没有，再换个网试试。还不行，把提示的那句话原样搜一下。",
        "In this order: restart it, wait two minutes, check the cables, try another network. Still stuck? Search for the exact words of the error.",
      ],
      [
        "空间满了，先删下载过的视频和不用的软件，照片留到最后。",
        "Storage full: delete downloaded videos and apps you don't use first. Leave the pictures for last.",
      ],
    ],
  },
  {
    name: "lost-thing",
    sound: "hard",
    noun: ["丢的东西", "what you lost"],
    says: [
      [
        "哎，越急越看不见。最后一次看见它，你在做什么？",
        "Ugh. The more you hurry, the less you see. What were you doing when you last saw it?",
      ],
      ["找东西最磨人，家里就那么大，它偏不出来。", "Nothing's as stubborn as something that's lost."],
    ],
    after: [
      [
        "那就从那里重走一遍，慢一点，低头看。",
        "Then go over it again from there, slowly, and look low down.",
      ],
      [
        "包的夹层、外套口袋、沙发缝，都翻过了吗？",
        "Have you tried coat pockets, the lining of your bag, and the couch?",
      ],
      ["也可能明天它自己冒出来。", "It may well turn up by itself tomorrow."],
    ],
    advice: [
      [
        "钱包、手机丢了，先打电话挂失银行卡和号码，再找。证件这两天就去补。",
        "Wallet or phone: block your cards and your number first, then search. For an ID, see about a new one this week.",
      ],
      [
        "在家里丢的，挑个袋子，一间一间来，找过的屋子就不再回头。天黑了拿手电贴着地照。",
        "Lost at home: one room at a time, and don't go back to a room you've done. After dark, lay a flashlight on the floor and look along the beam.",
      ],
    ],
  },
  {
    name: "left-behind",
    sound: "hard",
    noun: ["落下的东西", "what you left behind"],
    says: [
      [
        "哎，偏偏晚一步才想起来。是刚才的事吗？",
        "Oh no, and you remember it one minute too late. Did it just happen?",
      ],
      ["它这会儿正在那儿等你呢。", "It's sitting there right now, waiting for you."],
    ],
    onYes: ["那现在就打过去，越早越好找。", "Then call them right now. The sooner, the better your chances."],
    onNo: ["隔了几天也有找回来的，打个电话问问不亏。", "Things turn up days later, too. It's worth a call."],
    after: [
      ["捡到东西送回来的人，比想的多。", "More people hand things in than you'd think."],
      ["上面有没有你的名字或者电话？", "Is your name or your number on it anywhere?"],
      ["行，那就说颜色和样子，也认得出来。", "All right. The color and what's in it will do, too."],
    ],
    advice: [
      [
        "落在车上的，打开订单点“联系司机”；地铁、餐厅就打失物招领，说颜色、说时间、留号码。",
        "Left in a cab: open the trip and call the driver. On a train or in a restaurant: call the lost and found with the color, the time and your number.",
      ],
    ],
  },
  {
    name: "found-it",
    sound: "bright",
    says: [
      {
        zen: ["回来了。好。", "It's back. Good."],
        warm: ["太好了！这下可以松口气了。", "Oh good! Now you can breathe again."],
        savage: ["它就是想看你着急。欢迎回来。", "It only wanted to be missed. Welcome back to it."],
      },
      ["真好，失而复得比新买的还高兴。", "Getting something back beats getting something new."],
    ],
    after: [
      ["给它找个固定的家，以后就不躲了。", "Give it a place of its own, and it won't hide again."],
      ["你之前都找过哪些地方了？", "Where had you looked before?"],
      ["哈，下次就知道了。", "Ha. Now you know for next time."],
    ],
  },
  {
    name: "locked-out",
    sound: "hard",
    says: [
      [
        "哎呀，偏偏就差一道门。别人那儿有备用钥匙吗？",
        "Oh no, so close and yet so far. Does anybody else have a key?",
      ],
      ["门倒是挺尽责。", "That door takes its job seriously."],
    ],
    onYes: [
      "那就打过去。等的时候找个暖和的地方坐，去邻居家也行。",
      "Then call them, and wait somewhere warm. A neighbor's kitchen will do.",
    ],
    onNo: [
      "那问问物业或者房东，他们多半有备用的，或者知道找谁开。",
      "Then try the super or the landlord. They often have a spare, or know whom to call.",
    ],
    after: [
      [
        "炉子上没开着火吧？开着就打 119，别等。",
        "The stove isn't on, is it? If it is, call the fire department and don't wait.",
      ],
      ["这会儿有个能坐着等的地方吗？", "Is there somewhere you can sit and wait?"],
      ["好，这事很快就变成笑话了。", "All right. This will be a funny story by tomorrow."],
    ],
    advice: [
      [
        "先找有备用钥匙的人，再找物业。要叫开锁，打 110 问备过案的师傅，动手前说定价钱：“一共多少，换不换锁芯？”",
        "First whoever has a spare key, then the building's manager. If you need a locksmith, pick one with a local address, and ask before they start: “What's the total, and will you have to drill?”",
      ],
    ],
  },
  {
    name: "tidied",
    sound: "bright",
    noun: ["收拾屋子的事", "the cleaning"],
    says: [
      ["真痛快！哪一块最有成就感？", "Oh, that feels good! Which part are you proudest of?"],
      ["这下屋子都能喘气了。", "The whole place can breathe now."],
    ],
    after: [
      ["趁它还整齐，多看几眼。", "Enjoy the sight while it lasts."],
      ["翻出什么忘了的东西没有？", "Did you come across anything you'd forgotten?"],
      ["好，接下来该你歇着了。", "Good. Now it's your turn to rest."],
    ],
  },
  {
    name: "messy",
    sound: "hard",
    noun: ["乱糟糟的屋子", "the mess"],
    says: [
      {
        zen: ["乱了，也是住出来的。", "It's a place somebody lives in."],
        warm: [
          "哈哈，谁家都有这样的时候。乱了，也是住出来的。",
          "Ha, every home has days like that. It's a place somebody lives in.",
        ],
        savage: [
          "东西都在，就是各有各的想法。乱了，也是住出来的。",
          "Everything's there, it just has its own ideas about where. It's a place somebody lives in.",
        ],
      },
      ["乱着乱着，就不想看见它了。", "After a while you stop wanting to look at it."],
    ],
    after: [
      ["先不管全屋，管你坐着的这一小块。", "Forget the whole place. The bit where you're sitting is enough."],
      ["哪一堆最碍眼？", "Which pile bothers you the most?"],
      ["那就它，十分钟，别的不看。", "Then that one, for ten minutes, and nothing else."],
    ],
    advice: [
      [
        "拿个垃圾袋走一圈，只捡该扔的。再走一圈，只收杯子和碗。两圈下来，已经像样了。",
        "Take a trash bag and walk around once, for trash only. Then once more, for cups and plates. After that it already looks different.",
      ],
      [
        "定个十五分钟的闹钟，从门口开始收，铃响就停。明天再来十五分钟。",
        "Set a timer for fifteen minutes, start at the front door, and stop when it rings. Tomorrow, another fifteen.",
      ],
      [
        "舍不得扔的，装进箱子写上今天的日期。半年没打开，就整箱送人。",
        "What you can't part with goes in a box with today's date. If you haven't opened it in six months, give the whole box away.",
      ],
    ],
  },
  {
    name: "plant-happy",
    sound: "bright",
    noun: ["种的花草", "your plants"],
    says: [
      ["真好，每天都能看出点新样子。", "How nice. There's always something new to see."],
      ["自己种出来的，看多少遍都不腻。", "You can't look at it too often, can you?"],
    ],
    after: [
      ["种东西的人，都比别人有耐心。", "People who grow things have more patience than the rest of us."],
      ["下一个想种什么？", "What would you like to grow next?"],
      ["好，慢慢来，它又不催你。", "Good. No hurry. Plants never rush anybody."],
    ],
  },
  {
    name: "plant-dying",
    sound: "hard",
    noun: ["那盆植物", "your plant"],
    says: [
      ["看着它蔫，心里也跟着蔫。", "It's sad to watch a plant go."],
      ["养花的人，谁手里没几盆没留住的。", "Everybody who keeps plants has lost a few."],
    ],
    after: [
      ["根要是还硬，就还有戏。", "If the roots are still firm, there's hope."],
      ["它放在有太阳的地方吗？", "Does it get any sun where it is?"],
      ["那先别折腾它，让它缓几天。", "Then let it be for a few days."],
    ],
    advice: [
      [
        "手指插进土里两节：湿的就别浇，干的就浇透。黄叶剪掉，放到亮一点、晒不着的地方。",
        "Push a finger two inches into the soil. If it's damp, don't water. If it's dry, water until it runs out below. Cut off the yellow leaves, and put it somewhere bright without direct sun.",
      ],
      [
        "有小飞虫，让土面干透几天，插一张黄色粘虫板。叶子上的虫，用清水冲，背面也冲。",
        "Little flies: let the top of the soil dry out, and put in a yellow sticky card. Bugs on the leaves: rinse them off, undersides too.",
      ],
    ],
  },
  {
    name: "ran",
    sound: "bright",
    noun: ["运动的事", "your workout"],
    says: [
      {
        zen: [
          "动过了，今天就不一样。腿还听话吗？",
          "A day with that in it is a different day. Do your legs still obey?",
        ],
        warm: ["真棒！腿还听话吗？", "Well done! Do your legs still obey?"],
        savage: ["沙发今天很想你。腿还听话吗？", "Your couch missed you. Do your legs still obey?"],
      },
      ["不容易。换成很多人，早找好借口了。", "Good for you. Most people would have found an excuse."],
    ],
    onYes: ["厉害，看来还有富余。", "Impressive. So there's more where that came from."],
    onNo: ["明天下楼梯的时候，还会再想起来一次。", "Tomorrow's stairs will remind you once more."],
    after: [
      ["去喝点水，慢慢拉一拉。", "Have some water, and stretch a little."],
      ["过程里哪一段最难熬？", "Which part was the hardest?"],
      ["可你还是做完了。", "And you did it all the same."],
    ],
  },
  {
    name: "team-won",
    sound: "bright",
    says: [
      ["赢了！哪个瞬间你跳起来了？", "Yes! Which moment had you on your feet?"],
      ["这种赢法，能说一个星期。", "You can live off a win like that for a week."],
    ],
    after: [
      ["这会儿谁也别想让你安静。", "Nobody's going to calm you down tonight."],
      ["跟谁一起看的，还是一个人喊的？", "Were you with people, or shouting on your own?"],
      ["哈，邻居肯定也知道比分了。", "Ha. I bet the neighbors know the score, too."],
    ],
  },
  {
    name: "team-lost",
    sound: "hard",
    says: [
      ["白盼了一场。哪一下最可惜？", "All that hoping. Which moment hurt the most?"],
      ["当球迷，一半时间都在难受。", "Half of being a fan is this."],
    ],
    after: [
      ["今晚先别看回放了。", "No replays tonight."],
      ["下一场你还会看吗？", "Will you watch the next one?"],
      ["我猜到了。真球迷都这样。", "I thought so. Fans are all alike."],
    ],
  },
  {
    name: "handmade",
    sound: "bright",
    noun: ["你做的东西", "what you made"],
    says: [
      ["真好！怎么想到做这个的？", "How wonderful! What gave you the idea?"],
      ["本来没有的东西，现在有了，是你做的。", "It wasn't there before, and now it is. You did that."],
    ],
    after: [
      ["可别因为哪里歪了一点就藏起来。", "Don't hide it because of one crooked corner."],
      ["它以后放哪儿，还是送人？", "Will you keep it, or does it go to somebody?"],
      ["好。下一个是不是已经在想了？", "Good. And you're already thinking about the next one, aren't you?"],
    ],
  },
  {
    name: "instrument",
    sound: "even",
    noun: ["练琴的事", "your music"],
    says: [
      ["真好。最想弹好、唱好的是哪一首？", "How nice. Which piece would you most like to get right?"],
      ["每天听着差不多，隔一个月就听出来了。", "You don't hear it from day to day. After a month you do."],
    ],
    after: [
      ["那一首，总有一天是你的。", "One day it'll be yours."],
      ["有人听过了吗？", "Has anybody heard you yet?"],
      ["先给自己听，也挺好。", "Playing for yourself is reason enough."],
    ],
    advice: [
      [
        "每天十分钟，只练卡住的那两个小节，慢到不会错为止，再一点点加快。",
        "Ten minutes a day, on the two bars where you get stuck, so slowly that you can't go wrong. Then a little faster.",
      ],
      [
        "琴别收进盒子，放在一伸手就拿得到的地方。看得见，就会碰。",
        "Don't put it away in its case. Leave it where you can reach it, and you'll play more.",
      ],
      [
        "多大开始都不晚。先找老师上一节试听课，带上你最喜欢的那首。",
        "It isn't too late. Book one trial lesson, and bring the piece you love most.",
      ],
    ],
  },
  {
    name: "language",
    sound: "even",
    noun: ["学外语的事", "your language learning"],
    says: [
      [
        "学一门话要脸皮厚，你已经开始了。最想用它跟谁聊？",
        "It takes nerve, and you've started. Who would you most like to talk to in it?",
      ],
      [
        "一门新语言，头几百个词最难，后面会快起来。",
        "The first few hundred words are the hardest. After that it picks up.",
      ],
    ],
    after: [
      ["说错了也没关系，听的人多半很高兴你肯说。", "Mistakes are fine. People are mostly glad that you try."],
      ["到现在，你最喜欢的是哪个词？", "What's your favorite word so far?"],
      ["好，又多会一句了。", "Good. That's one more than yesterday."],
    ],
    advice: [
      [
        "每天只记五个词，每个都造一句自己的事。用得上的，才记得住。",
        "Five words a day, each in a sentence about your own life. You remember what you can use.",
      ],
      [
        "没人练，就跟自己说：做饭的时候，把手上在做的事用它讲出来。",
        "Nobody to practice with? Talk to yourself: while you cook, say what you're doing.",
      ],
      [
        "挑一集看过的剧，只学前两分钟，跟着念，念到能一起说。",
        "Take an episode you know, and learn only the first two minutes. Speak along until you can keep up.",
      ],
    ],
  },
  {
    name: "commute",
    sound: "hard",
    noun: ["每天那段路", "your commute"],
    says: [
      ["什么都还没干，力气先花掉一半。", "Half your energy's gone, and all you've done is travel."],
      ["这段路要是算工资就好了。", "They should pay you for that part, too."],
    ],
    after: [
      ["天天这样，换谁都累。", "Day after day, that would wear anybody out."],
      ["路上有没有哪一段，是稍微舒服点的？", "Is there any stretch of it that's halfway pleasant?"],
      ["辛苦。但愿下一趟顺一点。", "That's a slog. I hope the next one's easier."],
    ],
    advice: [
      [
        "错开半小时试一个星期，人少一大截。再问一句：“我能不能每周一天在家做，或者晚来早走半小时？”",
        "Try going half an hour earlier or later for a week. And ask at work: “Could I do one day a week from home, or shift my hours by thirty minutes?”",
      ],
      [
        "路上只留给一样喜欢的：一本有声书，一个播客。别的时候不听，就会有点盼着上车。",
        "Keep one thing you love for the ride: an audiobook, a podcast. Don't listen to it anywhere else.",
      ],
    ],
  },
  {
    name: "lost-files",
    sound: "hard",
    noun: ["没了的文件", "what was on it"],
    says: [
      ["哎，那一下，心都凉了。", "Oh no. Your heart sinks right through the floor."],
      ["机器一秒钟，人好几天。", "It takes a machine one second, and you days."],
    ],
    after: [
      [
        "先别往里存新东西，说不定还找得回来。",
        "Don't save anything new on it for now. There may still be a way.",
      ],
      ["别处还有没有一份，比如发给过谁？", "Is there a copy anywhere? Something you sent to somebody?"],
      ["行，还有别的办法可以试。", "All right. There are other things to try."],
    ],
    advice: [
      [
        "照片先看“最近删除”，再看云端。文档先看回收站，再找软件里的“历史版本”或“自动恢复”。",
        "Pictures: look in “Recently Deleted”, then in the cloud. Documents: the trash, then “version history” or “recovered files” in the program.",
      ],
      [
        "硬盘坏了就别再通电，送去做数据恢复的店，先问：“检测多少钱？恢复不了收不收费？”",
        "If the drive is broken, don't switch it on again. Take it to a data recovery shop and ask: “What does a look cost, and what if you find nothing?”",
      ],
    ],
  },
  {
    name: "no-likes",
    sound: "even",
    noun: ["没人点赞的事", "that post"],
    says: [
      ["发出去没动静，心里会空一下。发的是什么？", "Posting into silence is a strange feeling. What was it?"],
      ["好多人看见了，手指懒得动。", "Plenty of people saw it. Their thumbs were just lazy."],
    ],
    after: [
      ["这个值得有人看。", "That deserves to be seen."],
      [
        "单独发给一个会喜欢的人，比发给所有人管用。",
        "Send it to one person who'd love it. That works better than sending it to everybody.",
      ],
    ],
  },
  {
    name: "game-night",
    sound: "even",
    noun: ["打牌的事", "your card game"],
    says: [
      [
        "手气这东西，说来就来，说走就走。今天跟谁打的？",
        "Luck comes and goes at that table. Who did you play with?",
      ],
      ["输赢不大，图个热闹。", "It's mostly about the company."],
    ],
    after: [
      ["老搭子在，就有意思。", "Good company is half the game."],
      ["下回约在哪天？", "When's the next round?"],
    ],
  },
  {
    name: "driving-school",
    sound: "hard",
    noun: ["学车的事", "your driving lessons"],
    says: [
      [
        "人一紧张，车就更不听话。哪一项最难？",
        "The tenser you are, the less the car listens. Which part is the hardest?",
      ],
      ["会开车的人，都有过这么一段。", "Everybody who drives has been through this."],
    ],
    after: [
      ["多练几回，手比脑子先会。", "A few more rounds, and your hands will know it before you do."],
      ["下一次上车是哪天？", "When are you behind the wheel next?"],
      ["到时候别赶，一步一步来。", "Take your time with it."],
    ],
    advice: [
      [
        "考前一天只练最没把握的那一项，五遍就停。上车先调座椅、系安全带，呼一口长气，再松手刹。",
        "The day before, practice only your weakest part, five times, then stop. In the car: seat, belt, one long breath, and only then the brake.",
      ],
      [
        "让教练只盯一件事：“今天请只看我什么时候打方向。”",
        "Ask your instructor to watch one thing only: “Today, just tell me when I turn the wheel too late.”",
      ],
    ],
  },
  {
    name: "outdoors",
    sound: "bright",
    noun: ["外面那一天", "your day outdoors"],
    says: [
      [
        "真好，听着就透气。最想记住的是哪一幕？",
        "That sounds like fresh air. What's the picture you'll keep?",
      ],
      ["在外面待过的日子，总觉得长一点。", "A day outdoors always seems longer, in a good way."],
    ],
    after: [
      ["这一幕，够你开会的时候想好久。", "That one will get you through a lot of meetings."],
      ["下次你还想去哪儿？", "Where would you like to go next time?"],
      ["听着不错。今晚肯定睡得香。", "Sounds good. You'll sleep well tonight."],
    ],
  },
  {
    name: "reading",
    sound: "even",
    noun: ["那本书", "that book"],
    says: [
      [
        "看书的人，总有地方可去。最近哪一本最对你胃口？",
        "Readers always have somewhere to go. Which one have you loved most lately?",
      ],
      ["书最好的一点是，它等得起。", "The best thing about a book is that it'll wait for you."],
    ],
    after: [
      [
        "明白。你看书从头看到尾，还是先翻结局？",
        "I see. Do you read straight through, or do you peek at the ending?",
      ],
      ["哈，都有道理。", "Ha, there's something to be said for that."],
    ],
  },
  {
    name: "watching",
    sound: "even",
    noun: ["看的那个", "what you watched"],
    says: [
      ["你会看第二遍吗？", "Would you watch it again?"],
      ["屏幕一黑，还得自己慢慢走出来。", "It takes a while to come back to your own living room."],
    ],
    onYes: ["那是真喜欢。", "Then it's true love."],
    onNo: ["一遍也够了，别的还排着队呢。", "Once is enough. There's a long line of others."],
    after: [
      [
        "哪一段最好？别怕剧透，我看不了。",
        "What's the best scene? Don't worry about spoilers. I'll never see it.",
      ],
      ["我好像也看见了一点。", "I can almost see it."],
      ["下一部有想看的了吗？", "Have you got the next one lined up?"],
    ],
  },
  {
    name: "what-to-watch",
    sound: "even",
    says: [
      [
        "想笑，看《疯狂动物城》；想安静，看《小森林》。",
        "For a laugh, “Paddington 2”. For something quiet, “My Neighbor Totoro”.",
      ],
      [
        "挑一部你十年前喜欢过的，再看一遍，像换了一部。",
        "Take one you loved ten years ago. It'll be a different movie.",
      ],
    ],
    after: [
      ["再给一部：《寻梦环游记》，备好纸巾。", "One more: “Coco”. Keep the tissues handy."],
      ["你最近一次看得忘了看手机，是哪一部？", "What was the last one that made you forget your phone?"],
      ["行，先放个开头，不合适就换。", "All right. Just start something. You can always switch."],
    ],
    advice: [
      [
        "写三个片名，折起来抽一张，抽到什么看什么，不许换。",
        "Write down three titles, fold them up and draw one. No trading.",
      ],
    ],
  },
  {
    name: "what-to-read",
    sound: "even",
    says: [
      [
        "想笑，看《围城》；想静一静，看汪曾祺的《人间草木》，一篇只要几分钟。",
        "For a laugh, “Three Men in a Boat”. For something warm, “The Wind in the Willows”.",
      ],
      [
        "去图书馆，只读每本的第一页。读完还想翻的，就是它。",
        "Go to a library and read only first pages. Take the one you want to turn over.",
      ],
    ],
    after: [
      [
        "再给一本：《夏洛的网》，一个晚上就看得完。",
        "One more: “Charlotte's Web”. You'll finish it in an evening.",
      ],
      ["你小时候最喜欢哪本？", "Which book did you love most as a child?"],
      ["行，那就随手拿一本，先看十页。", "All right. Take whatever's closest, and read ten pages."],
    ],
    advice: [
      [
        "书放枕头边，手机放门口。看了五十页还没意思，就换一本。",
        "The book by your pillow, the phone by the door. If it's no fun after fifty pages, take another.",
      ],
    ],
  },
  {
    name: "music",
    sound: "even",
    noun: ["那首歌", "that song"],
    says: [
      ["有些歌就是赖着不走。它让你想起什么？", "Some songs won't leave. What does this one remind you of?"],
      ["耳朵挑的东西，道理讲不清。", "Ears have their own reasons."],
    ],
    after: [
      ["那就让它再放一遍。", "Then let it play once more."],
      ["你是听词的人，还是听曲子的人？", "Are you somebody who listens to the words, or to the tune?"],
      ["怪不得。", "That explains it."],
    ],
  },
  {
    name: "concert",
    sound: "bright",
    noun: ["那场演出", "the concert"],
    says: [
      ["太好了！哪一首一响，你就坐不住？", "Fantastic! Which song gets you out of your seat?"],
      [
        "耳机里听一百遍，也比不上现场这一遍。",
        "You can hear it a hundred times at home. It's never like that.",
      ],
    ],
    after: [
      ["嗓子先省着点用。", "Go easy on your voice."],
      ["谁陪你一起疯？", "Who's your concert buddy?"],
      ["这一晚，以后会常想起来。", "That's a night you'll keep coming back to."],
    ],
  },
  {
    name: "no-tickets",
    sound: "hard",
    noun: ["票的事", "the tickets"],
    says: [
      ["哎，白忙一场。是一定要去的那种吗？", "Oh no, all that for nothing. Is it something you can't miss?"],
      [
        "排了队，熬了夜，最后看着它变灰。真气人。",
        "All that waiting, and then the button goes gray. Infuriating.",
      ],
    ],
    onYes: [
      "那还没完，临近那两天常有人退票，早晚各刷一次。",
      "Then it isn't over. People return tickets in the last two days. Look every morning and evening.",
    ],
    onNo: ["那就随缘，放票了再说。", "Then leave it to luck. Something may come up."],
    after: [
      ["退票总会有的，就是不知道哪一分钟。", "Some always come back. You just never know when."],
      ["换一天，或者换条路，行得通吗？", "Would another day do, or another way to get there?"],
      ["好，那就还有别的门。", "All right. Keep an eye out."],
    ],
    advice: [
      [
        "先挂上候补，多选几个车次和日期。再看分段买：先到半路的大站，从那里换车。临走前一两天，退票最多。",
        "Try nearby airports and stations, odd hours, and a trip in two legs. Set an alert, and look again in the last two days, when people cancel.",
      ],
      [
        "演出票只找官方的转让渠道。私下加价的，十张里总有假的，先别付钱。",
        "For a show, use the official resale only. With strangers who want the money first, you may end up with nothing.",
      ],
    ],
  },
  {
    name: "gaming",
    sound: "even",
    noun: ["你那个游戏", "your game"],
    says: [
      {
        zen: ["再来一局，还是收手？", "One more round, or is that it?"],
        warm: ["哈哈，懂。再来一局，还是收手？", "Ha, I get it. One more round, or is that it?"],
        savage: [
          "“最后一局”，你说过几次了？再来，还是收手？",
          "“Last one,” said everybody, always. One more round, or is that it?",
        ],
      },
      [
        "赢了想再赢，输了想赢回来，怎么都停不下。",
        "Win and you want another. Lose and you want it back. There's no way out.",
      ],
    ],
    after: [
      ["手腕转两圈再说。", "Give your wrists a shake first."],
      ["你一般玩哪个位置，冲在前头还是在后面稳着？", "Do you charge in first, or hang back and think?"],
      ["看得出来。", "I can tell."],
    ],
    advice: [
      [
        "先定好局数，不定时间：“再两局。”输了也停，赢了也停。",
        "Count in games, not in time: “two more.” Then stop, whether you win or lose.",
      ],
      [
        "老卡在同一关，就歇一天再打。手睡一觉，比练一夜管用。",
        "Stuck on the same spot? Leave it until tomorrow. Sleep does more for it than another night of trying.",
      ],
    ],
  },
  {
    name: "trip-planned",
    sound: "bright",
    noun: ["出门的事", "the trip"],
    says: [
      ["真好！到了那儿，你最盼的是哪一样？", "How exciting! What are you looking forward to most?"],
      ["还没出发，人已经有一半在那边了。", "Half of you is there already, I can tell."],
    ],
    after: [
      ["光听就想跟着去。", "I'd come along if I had legs."],
      ["你是排满的那种，还是走到哪儿算哪儿？", "Do you plan every hour, or see what happens?"],
      ["那也好，留半天什么都别排。", "Good. Leave half a day for nothing at all."],
    ],
    advice: [
      [
        "今天先办三样：证件看日期，头一晚住处订好，充电器放门口。别的路上都买得到。",
        "Three things today: check the dates on your papers, book the first night, put the charger by the door. The rest can be bought on the way.",
      ],
      ["每天只定一件非去不可的，其他的看脚。", "One must-see a day. Leave the rest to your feet."],
    ],
  },
  {
    name: "trip",
    sound: "bright",
    noun: ["那趟旅行", "your trip"],
    says: [
      ["听着就羡慕。哪一刻最值？", "I'm jealous. Which moment alone is worth the trip?"],
      ["出去走一趟，回头看家都不一样。", "Home looks different after a trip like that."],
    ],
    after: [
      ["这个要记下来，过两年还会想起。", "Write that one down. You'll be glad in two years."],
      ["当地什么东西最好吃？", "What's the best thing to eat there?"],
      ["难怪大家都想去。", "No wonder people want to go."],
      ["下一个想去哪儿？", "Where would you go next?"],
      ["光听着，我也想出门了。", "Now I want to pack a bag, too."],
    ],
  },
  {
    name: "plan-canceled",
    sound: "hard",
    noun: ["没成的安排", "the canceled plans"],
    says: [
      ["盼了半天，真扫兴。", "After all that looking forward. What a letdown."],
      ["心都已经到那儿了，人还在这儿。", "You were practically there already."],
    ],
    after: [
      ["盼过的那几天，好歹是真高兴。", "At least the looking forward was real."],
      ["有可能改天补上吗？", "Is there a chance to make up for it some other day?"],
      ["行，先把空出来的时间留给自己。", "All right. For now, the free time is yours."],
    ],
    advice: [
      [
        "今天就定个新日子，发给大家：“下周六补上，谁来？”没有日子的“改天”，多半就没了。",
        "Set a new date today and send it to everybody: “Next Saturday instead. Who's in?” “Some other time” rarely comes.",
      ],
      [
        "票和住处马上问一句能退多少，有的过了今天就不退了。",
        "Ask right away what can be refunded, tickets and rooms. Some only do it until tonight.",
      ],
    ],
  },
  {
    name: "festival-plans",
    sound: "bright",
    noun: ["过节的事", "the holidays"],
    says: [
      ["有过节的味道了。你最喜欢哪一部分？", "Now it feels like a holiday. Which part do you like best?"],
      ["年年都一样，年年都还想要。", "It's the same every year, and that's the point."],
    ],
    after: [
      ["忙归忙，这份热闹一年才一回。", "Then leave plenty of time for that."],
      ["你们家有没有别人家没有的老规矩？", "Does your family do something that no other family does?"],
      ["哈，这就对了。", "Ha, as it should be."],
      ["菜里头，少了哪一样就不算过节？", "Which dish can't be missing?"],
      ["忙归忙，记得自己也坐下来吃。", "Remember to sit down and eat, too."],
    ],
  },
  {
    name: "festival-alone",
    sound: "hard",
    noun: ["一个人过节", "the holiday on your own"],
    says: [
      ["偏偏是过节，更想有个人在。", "On a holiday you feel it more."],
      [
        "外面越热闹，屋里越静。我陪你说会儿话。",
        "The louder it is outside, the quieter it gets inside. I'll keep you company for a while.",
      ],
    ],
    after: [
      [
        "今天这样觉得的人，不止你一个，只是没人晒出来。",
        "You're far from the only one. It just doesn't get posted.",
      ],
      ["有没有一个人，你想听听声音的？", "Is there somebody whose voice you'd like to hear?"],
      ["嗯。今天给自己弄口热的吃。", "I see. Make yourself something warm to eat today."],
      ["明天是普通的一天，想想还有点安慰。", "Tomorrow's an ordinary day again. That's almost a comfort."],
      ["你小时候，这一天是怎么过的？", "What was this day like when you were little?"],
    ],
    advice: [
      [
        "给一个可能也落单的人发一句：“你今晚有安排吗？一起吃点？”这条消息，收到的人多半在等。",
        "Text one person who might be alone, too: “Any plans tonight? Want to eat something together?” They may be hoping for just that.",
      ],
      [
        "跟家里约个钟点，两边都把饭摆好，开着视频吃。",
        "Agree on an hour with somebody far away, put the phone against a glass, and have dinner together.",
      ],
      [
        "定三样：一顿喜欢的饭，一部老电影，出门走半小时。一天就有了样子。",
        "Pick three things: a meal you love, an old movie, half an hour outside. That gives the day a shape.",
      ],
    ],
  },
  {
    name: "festival-rush",
    sound: "hard",
    noun: ["过节要忙的事", "all the holiday work"],
    says: [
      ["过个节，比上班还累。", "Holidays are more work than work."],
      ["别人看见的是热闹，你看见的是单子。", "Everybody else sees the lights. You see the list."],
    ],
    after: [
      ["少一样，没人会发现。", "Leave one thing out. Nobody will notice."],
      ["有没有一样，可以交给别人？", "Is there one thing you could hand to somebody else?"],
      ["行，喘口气再接着来。", "All right. Sit down for five minutes first."],
    ],
    advice: [
      [
        "每家带一个菜，今天就在群里分：“你们带凉菜，你们带水果。”你只管一道热的。",
        "Have everybody bring a dish, and hand them out today: “You do salad, you do dessert.” You make the one hot thing.",
      ],
      [
        "来不及的礼物，写张卡片：“欠你一顿饭，日子你挑。”比随手抓的一盒东西强。",
        "No time for a present? Write a card: “I owe you dinner, you pick the day.” It beats anything grabbed at the register.",
      ],
    ],
  },
  {
    name: "resolutions",
    sound: "even",
    noun: ["新一年的打算", "your plans for the year"],
    says: [
      ["好打算。怎么忽然想起来的？", "Good for you. What got you started?"],
      ["一月说的话，二月还记得就算赢。", "If you still remember it in February, you've won."],
    ],
    after: [
      ["那就别等好日子，哪天都能开头。", "Then don't wait for the right day. Any day will do."],
      ["做到了，你第一个想告诉谁？", "If you pull it off, who'll be the first to hear?"],
      ["好，我也算一个听见的。", "Good. And now I've heard it, too."],
    ],
    advice: [
      [
        "切小：不说“多运动”，说“下班提前一站下车”。小到今天就能做完。",
        "Make it small. Not “exercise more” but “get off the bus one stop early.” Small enough for today.",
      ],
      [
        "断了一天没事，别连着断两天。日历上打个勾，勾连起来就舍不得断了。",
        "Missing one day is fine. Just don't miss two. Put a check on the calendar, and you won't want to break the row.",
      ],
    ],
  },
  {
    name: "birthday",
    sound: "bright",
    noun: ["你的生日", "your birthday"],
    says: [
      ["生日快乐！蛋糕你要什么口味的？", "Happy birthday! What kind of cake do you want?"],
      ["这一天全归你，谁也别抢。", "The day's all yours."],
    ],
    after: [
      ["好，最大的那块给你。", "Good. The biggest slice is yours."],
      ["愿望许了没有？别告诉我是什么。", "Have you made a wish? Don't tell me what it is."],
      ["那就等着看它灵不灵。", "Then let's see what the year does with it."],
    ],
  },
  {
    name: "birthday-forgotten",
    sound: "hard",
    noun: ["那天没人记得", "your birthday"],
    says: [
      [
        "这一天，谁都想被记着。我来说一句：生日快乐。",
        "Everybody wants to be remembered on that day. So, from me: happy birthday.",
      ],
      ["不是为了礼物，是为了那一句话。", "It's never about the presents, is it?"],
    ],
    after: [
      ["这话晚几天说也算数，别替人家说算了。", "It still counts a few days late. You're allowed to want it."],
      ["有没有谁，你其实挺想一起吃顿饭的？", "Is there somebody you'd have liked to have dinner with?"],
      ["嗯。那碗面，今天也还来得及。", "I see. There's still time for cake."],
    ],
    advice: [
      [
        "直接说，别等人猜：“那天是我生日，我有点难过。周末补一顿，好吗？”",
        "Say it straight instead of waiting for them to guess: “It was my birthday, and I was a little sad. Can we make up for it this weekend?”",
      ],
      [
        "给自己买一小块喜欢的蛋糕，再约一个人：“我生日，想找你吃碗面。”",
        "Buy yourself one slice of the cake you like, and text somebody: “It's my birthday. Come and eat with me?”",
      ],
    ],
  },
  {
    name: "gift-idea",
    sound: "even",
    noun: ["礼物的事", "the present"],
    says: [
      [
        "挑对方常用的一样，买个更好的。人家平时爱摆弄什么？",
        "Take something they use all the time, and get a better one. What do they like to do?",
      ],
      [
        "送能吃掉、用掉的，错不了：好茶、好巧克力、一顿饭。",
        "You can't go wrong with something that gets used up: good tea, good chocolate, a dinner.",
      ],
    ],
    after: [
      [
        "再手写一张卡片，卡片留得最久。",
        "Start from there, and add a note by hand. Notes are what people keep.",
      ],
      ["你自己收过最喜欢的，是哪一件？", "What's the best present you ever got?"],
      ["看，多半不是最贵的那件。", "I bet it wasn't the most expensive one."],
    ],
    advice: [
      [
        "拿不准就问最熟的人：“最近缺什么？”买的时候留好小票，好换。",
        "Not sure? Ask whoever knows them best: “What do they need right now?” And keep the receipt.",
      ],
      [
        "送一件一起做的事：写张券，“周六我来，午饭我做”。不花什么钱，别人也送不了。",
        "Give something you'll do together: a card that says, “Saturday, I'll come and make lunch.” Nobody else can give that.",
      ],
    ],
  },
  {
    name: "what-to-wear",
    sound: "even",
    noun: ["穿什么", "what to wear"],
    says: [
      [
        "穿那套坐着、站着、吃饭都舒服的，再添一样你喜欢的。拿不准，就稍微正式一点。",
        "Wear what you can sit, walk and eat in, plus one thing you love. In doubt, go a little dressier.",
      ],
      ["衣服越多，越挑不出来。", "The fuller the closet, the harder it gets."],
    ],
    after: [
      [
        "今晚先挂出来，明早就不用跟自己吵了。",
        "Hang it out tonight, and you won't argue with yourself in the morning.",
      ],
      ["有没有一件，你一穿就有人夸？", "Is there something that gets you a compliment every time?"],
      ["行，干净、合身，就已经赢了一半。", "All right. Clean and the right size, and you're halfway there."],
    ],
    advice: [
      [
        "问一句去过的人：“大家一般穿什么？”没人可问，就深色裤子、浅色上衣、干净的鞋。",
        "Ask somebody who's been: “What do people wear?” Nobody to ask? Dark pants, a light top, clean shoes.",
      ],
    ],
  },
  {
    name: "bad-haircut",
    sound: "hard",
    noun: ["剪坏的头发", "the haircut"],
    says: [
      ["哎，头发长得慢，镜子倒天天见。", "Ouch. Hair takes its time, and mirrors are everywhere."],
      ["头两天看着最怪，过一周就顺眼一点。", "The first two days are the worst. In a week it looks softer."],
    ],
    after: [
      ["反正它每天都在长，这个谁也拦不住。", "It grows every single day. Nobody can stop it."],
      ["有没有哪个角度，看着还行？", "Is there any angle from which it's all right?"],
      ["好，那几天就靠帽子和夹子了。", "All right. Hats and hairpins will do the rest."],
    ],
    advice: [
      [
        "一周内回店里，说清楚一处：“这边比那边长，请帮我修齐。”多半不收钱。颜色不对，也别自己再染。",
        "Go back within the week, and name one thing: “This side is longer. Could you even it out?” Most won't charge. If it's the color, don't dye over it yourself.",
      ],
      [
        "刘海短了，用夹子别到一边，两三个星期就能梳下来。",
        "Bangs too short? Pin them to one side. In three weeks you can comb them down.",
      ],
    ],
  },
  {
    name: "plans-tonight",
    sound: "bright",
    noun: ["晚上的安排", "your evening"],
    says: [
      ["好呀，玩得开心！回来说说最好笑的一段。", "Have fun! Tell me the funniest part afterward."],
      ["有人一起，晚上就短了。", "An evening goes fast in good company."],
    ],
    after: [
      ["去吧，手机放兜里就行。", "Go, and leave the phone in your pocket."],
      ["里头你最想见到谁？", "Who are you most looking forward to seeing?"],
      ["那就坐一块儿。", "Then save the seat next to them."],
    ],
  },
  {
    name: "good-news",
    sound: "bright",
    noun: ["那个好消息", "your good news"],
    says: [
      ["真的！快说说，怎么回事？", "Really! Tell me all about it."],
      ["太好了！今天得吃点好的。", "Fantastic! That calls for something good tonight."],
    ],
    after: [
      ["真替你高兴。第一个告诉了谁？", "I'm so happy for you. Who did you tell first?"],
      ["这种消息，多说几遍也不烦。", "That's news you can tell again and again."],
      ["今晚打算怎么庆祝？", "So, how are you celebrating?"],
      ["今天谁也别想让你不高兴。", "Nobody gets to spoil this day."],
      ["下一步是什么？", "What happens now?"],
    ],
  },
  {
    name: "small-win",
    sound: "bright",
    noun: ["你办成的那件事", "what you got done"],
    says: [
      ["漂亮！这种事没人鼓掌，所以我来。", "Nice! Nobody claps for things like that, so I will."],
      ["又少一件惦记的。", "One less thing to carry around."],
    ],
    after: [
      ["今天算你赢。", "Today goes to you."],
      ["做完以后，坐下来歇了没有？", "Did you sit down afterward?"],
      ["好，剩下的时间都是赚的。", "Good. The rest of the day is a bonus."],
    ],
  },
  {
    name: "nice-moment",
    sound: "bright",
    says: [
      ["真好。多来点这样的。", "How nice. More of that, please."],
      ["这样的，值得停下来看一眼。", "That's worth stopping for."],
    ],
    after: [
      ["说得我也跟着松快了。", "I feel lighter just hearing about it."],
      ["最近还有过这样的时候吗？", "Have there been other moments like that lately?"],
      ["嗯，这一个先留着。", "Well, this one's yours to keep."],
    ],
  },
  {
    name: "kindness",
    sound: "bright",
    noun: ["对你好的那个人", "whoever was so kind"],
    says: [
      ["真暖。这种小事，能让人记一整天。", "How kind. Something like that lasts all day."],
      ["人家可能转头就忘了，你会记很久。", "They may have forgotten by now. You won't."],
    ],
    after: [
      ["世上有这样的人，出门就踏实点。", "It's good to know there are people like that."],
      ["你上一次对别人这样，是什么时候？", "When did you last do something like that for somebody?"],
      ["那就这么一个传一个。", "And so it goes around."],
    ],
  },
  {
    name: "rude-stranger",
    sound: "hard",
    noun: ["那个没礼貌的人", "that rude person"],
    says: [
      ["一个不认识的人，就能搅了半天的心情。", "Funny how a stranger can spoil half a day."],
      ["过后才想起该回什么，最气。", "And the perfect answer only comes to you an hour later."],
    ],
    after: [
      [
        "那个人多半已经忘了，你还在这儿生气，真亏。",
        "They've probably forgotten it by now. It's not fair that you haven't.",
      ],
      ["你当时回了一句，还是忍了？", "Did you say something, or let it go?"],
      ["嗯，怎么样都过去了。", "Either way, it's behind you."],
    ],
    advice: [
      [
        "声音放平，只说一句：“请排队，谢谢。”或者：“麻烦戴个耳机。”说完就看别处。对方火大，就走开，不值得。",
        "One calm sentence: “The line starts back there, thanks.” Or: “Could you use headphones?” Then look away. If they get angry, leave. It isn't worth it.",
      ],
      [
        "网上的，不回，拉黑，举报。今天别再点进去看。",
        "Online: don't answer, block, report. And don't go back to look.",
      ],
    ],
  },
  {
    name: "bad-luck-day",
    sound: "hard",
    noun: ["今天这一串", "your day"],
    says: [
      {
        zen: ["一件接一件。也该停了。", "One thing after another. That should be enough."],
        warm: [
          "哎，一件接一件的，也该轮到别人了。",
          "Oh dear, one thing after another. It's somebody else's turn now.",
        ],
        savage: [
          "今天这编剧，下手太狠。一件接一件的，也该轮到别人了。",
          "Whoever wrote your day should be fired. One thing after another. It's somebody else's turn now.",
        ],
      },
      ["这样的一天，能过完就算本事。", "Getting through a day like that is an achievement."],
    ],
    after: [
      ["明天是新的一本账。", "Tomorrow starts at zero."],
      ["里头哪一件最气人？", "Which part was the worst?"],
      ["换了我，也得嚷嚷两句。", "That would have had me yelling."],
    ],
    advice: [
      [
        "今天剩下的时间，别再办要紧的事。洗个热水澡，吃口喜欢的，早点睡。",
        "Do nothing important for the rest of today. A hot shower, something you like to eat, and bed.",
      ],
      [
        "挑最小的一件补上：擦了汤，发了那条“对不起，晚到了”。补好一件，这一天就不全是坏的。",
        "Fix the smallest of them: wipe up the coffee, send the “sorry I was late.” With one thing mended, the day isn't all bad.",
      ],
    ],
  },
  {
    name: "upset-news",
    sound: "hard",
    noun: ["那条新闻", "that news"],
    says: [
      ["这样的消息，看过就放不下。", "News like that stays with you."],
      ["离得再远，也会跟着难受。", "It can be far away and still hurt."],
    ],
    after: [
      ["今天先看到这儿吧，它明天还在。", "Let that be enough for today."],
      ["身边有没有人，能跟你说说这件事？", "Is there somebody near you who'd talk about it with you?"],
      ["嗯，难受就难受一会儿。", "It's all right to be sad about it for a while."],
    ],
    advice: [
      [
        "推送关掉，一天只看一次，看文字，不看视频，睡前一小时不看。",
        "Turn off the alerts. Once a day is enough, in text and not in video, and never in the last hour before bed.",
      ],
      [
        "想帮忙，就给正规的救援机构捐一点，多少都算。从官网进，别点别人转来的收款码。",
        "If you want to help, give a little to a relief organization you know. Go to its own website, not through a link somebody sent you.",
      ],
    ],
  },
  {
    name: "helped-somebody",
    sound: "bright",
    noun: ["你帮的那个忙", "how you helped"],
    says: [
      ["因为你，有人今天好过了一点。", "Somebody's day went better because of you."],
      ["这种忙，帮完自己也高兴。", "You end up happy, too, that's the nice thing about it."],
    ],
    after: [
      ["这样的人，谁都想当邻居。", "Everybody would like you for a neighbor."],
      ["怎么想到去帮这个忙的？", "What made you do it?"],
      ["今晚可以睡得踏实。", "You can sleep well on that."],
    ],
  },
  {
    name: "this-or-that",
    sound: "even",
    says: [
      [
        "抛个硬币：正面是前一个，反面是后一个。要是你想重抛，就选另一个。",
        "Flip a coin: heads for the first, tails for the second. If you want to flip again, take the other one.",
      ],
      ["两个都行的事，挑省事的那个。", "If both are fine, take the one that's less work."],
    ],
    after: [
      ["定了就别回头看。", "Then that's that. Don't look back."],
      ["你更怕错过哪一个？", "Which one would you be sorrier to miss?"],
      ["那就是它了。", "Then you know."],
    ],
    advice: [
      [
        "给自己一分钟，时间到了说出来的那个就算数。小事不值得想一晚上。",
        "Give yourself one minute, and whatever you say then counts. It's too small to think about all evening.",
      ],
    ],
  },
  {
    name: "home-again",
    sound: "even",
    says: [
      {
        zen: ["回来了。先吃点东西，还是先躺一会儿？", "You're back. Food first, or the couch?"],
        warm: ["回来啦，辛苦了！先吃点东西，还是先躺一会儿？", "Welcome back! Food first, or the couch?"],
        savage: [
          "沙发等了你一整天。先吃点东西，还是先躺一会儿？",
          "Your couch has been asking for you all day. Food first, or straight to it?",
        ],
      },
      ["好，门一关，外面的事就先在外面。", "Good. Shut the door, and let the rest stay out there."],
    ],
    after: [
      ["先歇着，不急着说。", "Rest first. There's no hurry."],
      ["今天哪一段最长？", "Which part of the day was the longest?"],
      ["嗯，那一段过去了。", "Well, that part's over."],
    ],
  },
  {
    name: "bugs",
    sound: "hard",
    noun: ["家里的虫子", "your uninvited guest"],
    says: [
      {
        zen: ["有它在，谁也坐不住。", "Nobody can sit still with that around."],
        warm: [
          "啊，光听着就痒。有它在，谁也坐不住。",
          "Ugh, I'm itching already. Nobody can sit still with that around.",
        ],
        savage: [
          "房租一分没交，还挺自在。有它在，谁也坐不住。",
          "Pays no rent and makes itself at home. Nobody can sit still with that around.",
        ],
      },
      ["小小一只，全家不得安宁。", "So small, and nobody gets any peace."],
    ],
    after: [
      ["越小的，越会躲。", "The smaller they are, the better they hide."],
      ["家里有谁不怕这个吗？", "Is there anybody at home who isn't afraid of them?"],
      ["行，那今晚就看谁先认输。", "All right. Let's see who gives up first."],
    ],
    advice: [
      [
        "蜘蛛、蜜蜂：杯子扣住，底下塞张硬纸，端出去放了。",
        "Spider or wasp: put a glass over it, slide a card underneath, and carry it outside.",
      ],
      [
        "蟑螂、蚂蚁：用毒饵，别用喷雾，放在墙角和水池下面，让它们带回窝。孩子和宠物够不着的地方才能放。吃的都收进盒子，夜里水池擦干。",
        "Roaches and ants: use bait, not spray, in corners and under the sink, where no child or pet can reach it. Food goes into boxes, and the sink stays dry at night.",
      ],
      [
        "蚊子：电风扇对着床吹，它们飞不过来。纱窗的洞，先拿胶带贴上。",
        "Mosquitoes: point a fan at the bed. They can't fly against it. Tape up the holes in the screen.",
      ],
    ],
  },
  {
    name: "lost-luggage",
    sound: "hard",
    noun: ["没到的行李", "your missing bag"],
    says: [
      [
        "人到了，东西没到，真闹心。里面有今晚就要用的吗？",
        "You're there, and your things aren't. Is there anything in it you need tonight?",
      ],
      ["最想洗澡换衣服的时候，偏偏什么都没有。", "And that's just when you'd love a change of clothes."],
    ],
    onYes: [
      "那先买那几样，小票留着，多半能报。",
      "Then buy just that, and keep the receipts. They usually have to pay you back.",
    ],
    onNo: ["那还好，让它明天自己过来。", "Then it can find its own way to you."],
    after: [
      ["十件里有九件，过几天就送回来了。", "Nearly all of them turn up within a few days."],
      ["柜台给你单子了吗？", "Did they give you a report with a number on it?"],
      ["单号是要紧的，拍张照留着。", "That number's what counts. Keep a picture of it."],
    ],
    advice: [
      [
        "出机场前去行李柜台登记，要一张带单号的单子，留下住处地址。坏了的也当场报，拍照。",
        "Before you leave the airport, go to the baggage desk, get a report with a number, and leave the address where you're staying. If it's damaged, report that there, too, with pictures.",
      ],
    ],
  },
  {
    name: "low-battery",
    sound: "even",
    says: [
      ["去充吧，我在这儿等。", "Go and plug it in. I'll be here."],
      ["剩的那点电，留给要紧的电话。", "Save what's left for a call that matters."],
    ],
    after: [["好，回头见。", "All right. See you in a bit."]],
  },
  {
    name: "old-photos",
    sound: "even",
    noun: ["那些旧照片", "those old pictures"],
    says: [
      [
        "这种东西，一翻就是半天。哪一张看得最久？",
        "Once you start, there goes the afternoon. Which one did you look at longest?",
      ],
      ["拍的时候谁也没想到，以后会这么看它。", "Nobody thinks of that when the picture's being taken."],
    ],
    after: [
      ["这张值得单独放着。", "That one deserves a place of its own."],
      [
        "那时候的你，要是看见现在的你，会最吃惊什么？",
        "What would surprise the you of back then most about today?",
      ],
      ["哈，我信。", "Ha, I believe it."],
    ],
  },
  {
    name: "prices",
    sound: "hard",
    noun: ["涨价的事", "the prices"],
    says: [
      ["涨的偏偏都是天天要用的。", "It's always the things you can't do without."],
      ["东西没多买，钱多花了。", "The bag gets lighter, and the bill doesn't."],
    ],
    after: [
      ["怪不得大家都在说这个。", "No wonder everybody's talking about it."],
      ["哪一样涨得最离谱？", "Which one's the most outrageous?"],
      ["那真是说不过去。", "There's no excuse for that."],
    ],
    advice: [
      [
        "先列三天的菜单再去，吃饱了去，晚上八点以后常有打折的。",
        "Plan three dinners before you go, don't go hungry, and try the store's own brand. It's mostly the same thing.",
      ],
      [
        "电费先看三样：热水器、空调、一直插着的旧冰箱。空调调一度，一个月就看得出来。",
        "For the electric bill, look at the water heater, the heating or AC, and any old fridge. One degree makes a difference you can see.",
      ],
    ],
  },
  {
    name: "waiting-around",
    sound: "even",
    noun: ["等的那件事", "the waiting"],
    says: [
      {
        zen: [
          "等着，也是一件累人的事。说了还要多久吗？",
          "Waiting is work, too. Did they say how much longer?",
        ],
        warm: [
          "干等着最磨人。说了还要多久吗？",
          "Just sitting there wears you out. Did they say how much longer?",
        ],
        savage: [
          "花你的时间，他们倒是大方。说了还要多久吗？",
          "They're very generous with your time. Did they say how much longer?",
        ],
      },
      ["还在等？你真有耐心。", "Still there? You have more patience than I'd expect of anybody."],
    ],
    after: [
      ["那我陪你等。", "Then I'll wait with you."],
      ["有地方坐、有水喝吗？", "Is there at least a seat, and something to drink?"],
      ["总会轮到你的。", "Your turn has to come sometime."],
      ["等完了，你要去哪儿？", "Where are you off to when it's over?"],
    ],
    advice: [
      [
        "去问一句：“大概还要多久？要是超过一小时，我先走开再回来，位置能留着吗？”",
        "Ask them, “About how much longer? If it's over an hour, can I leave and keep my place?”",
      ],
      [
        "趁这会儿做一件小事：删照片，回一条消息，列个买菜单子。",
        "Use it for one small thing: delete photos, answer a message, write the grocery list.",
      ],
    ],
  },
  {
    name: "some-progress",
    sound: "bright",
    says: [
      {
        zen: ["好。下一步是哪一块？", "Good. What comes next?"],
        warm: ["真好，动起来就不难了！下一步是哪一块？", "There you go! What comes next?"],
        savage: [
          "动了！借口们正在收拾行李。下一步是哪一块？",
          "Look at you! Your excuses are packing their bags. What comes next?",
        ],
      },
      ["还在往前走，就行。", "Still moving. That's all it takes."],
    ],
    after: [
      ["先喝口水，再来一段。", "Have a sip of something, and then the next bit."],
      ["剩下的比刚才少了。", "There's less left than there was."],
    ],
  },
  {
    name: "chess",
    sound: "even",
    noun: ["下棋的事", "your game"],
    says: [
      [
        "一坐下来，一下午就没了。你是下完就走，还是非再来一盘？",
        "Hours just disappear over a board. Are you a one-game person, or is it always one more?",
      ],
      ["有个好对手，比赢还难得。", "A good opponent is harder to find than a win."],
    ],
    after: [
      ["哈，棋盘上的事，棋盘上再算。", "Ha. Some things can only be settled at the board."],
      ["下回什么时候开局？", "When's the next game?"],
    ],
  },
  {
    name: "old-habit-corrected",
    sound: "hard",
    noun: ["要改的动作", "the technique you have to relearn"],
    says: [
      [
        "练到现在才听到这句，够泄气的。怎么改，教你了吗？",
        "That's a lot to hear after all that practice. Did they show you how to fix it?",
      ],
      [
        "旧的不让用，新的还不会，就这一段最难受。",
        "The old way is off limits, and the new one isn't there yet. That's the worst part.",
      ],
    ],
    onYes: ["那先慢慢来，快的以后再说。", "Then take it slowly. Speed comes later."],
    onNo: [
      "那下节课就问一句：“您做一遍，我录下来行吗？”",
      "Then ask next time: “Could you do it once while I film it?”",
    ],
    after: [
      ["以前练的没有白费，底子还在。", "The practice wasn't for nothing. What you built is still there."],
      ["改哪一下最别扭？", "Which part feels the strangest?"],
    ],
    advice: [
      [
        "一天只改一个动作，放到最慢，十遍就停，录下来对着看。考试或比赛就在眼前的话，先问老师：“考前只改一样，改哪样最值？”",
        "Change one thing a day, as slowly as you can, ten times, and film it. If there's an exam or a competition coming up, ask: “If I fix only one thing before then, which should it be?”",
      ],
    ],
  },
  {
    name: "cut-off",
    sound: "hard",
    noun: ["停水停电的事", "the outage"],
    says: [
      ["偏偏挑你要用的时候。现在恢复了吗？", "It never happens when you don't need it. Is it back yet?"],
      ["又来，谁都得烦。", "Again? That would annoy anybody."],
    ],
    onYes: ["那就好，趁现在赶紧用。", "Good. Use it while it lasts."],
    onNo: ["那今晚先凑合，手机省着点电。", "Then make do for tonight, and save your phone's battery."],
    after: [
      ["附近有谁家能去蹭一会儿？", "Is there anybody nearby whose place you could borrow for a while?"],
      ["能想出办法凑合，就算本事。", "Making do is a skill, too."],
    ],
    advice: [
      [
        "先问物业或房东几点恢复。停电，冰箱别开，四个钟头里东西坏不了。停水，往马桶里猛倒一桶水，就能冲。冷了多穿几层，别在屋里烧炭。",
        "Ask the building or the utility when it'll be back. Keep the fridge shut, and food is fine for four hours. A bucket of water poured in fast flushes a toilet. If it's cold, wear layers, and never burn charcoal or run a generator indoors.",
      ],
    ],
  },
  {
    name: "unwanted-gift",
    sound: "even",
    noun: ["那份礼物", "that present"],
    says: [
      ["心意是好的，东西就难说了。", "The thought was nice. The thing, not so much."],
      ["拆开还得笑，这才是最难的。", "And you have to smile when you get it, that's the hard part."],
    ],
    after: [
      ["那现在它在哪儿？", "Where is it now?"],
      ["对方看出来了没有？", "Did anybody notice?"],
    ],
    advice: [
      [
        "谢心意就行：“谢谢你想着我。”东西不用夸。",
        "Thank them for the thought: “It's so nice that you thought of me.” You don't have to praise the thing.",
      ],
      [
        "悄悄转给用得上的人，别转到送的人眼前就好。",
        "Pass it on to somebody who'd use it, just not where the giver will see it.",
      ],
    ],
  },
];
