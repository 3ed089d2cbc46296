import type { SidesByGod } from "#/backend/texts/fortuneBook/keys";

/** So that next year's book isn't this year's. */
export const grownSidesOfEvenYears: SidesByGod = {
  career: {
    比肩: {
      easy: {
        text: [
          "比肩就是和你一样上心的人。把最烦的那一步演给对方看，常常演到一半，自己就找到毛病了。",
          "Peer means somebody who cares about the work as much as you do. Show them the step that annoys you most. Halfway through, you'll often find the mistake yourself.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "{stem}是比肩，大家本事差不多，谁也不服谁。别争哪个办法好，各做一小份，星期五摆在一起看。",
          "The month's sign is Peer: everybody's good, and nobody's convinced. Don't argue about the best way. Let each of you do a small piece, and compare them on Friday.",
        ],
      },
    },
    劫财: {
      easy: {
        text: [
          "劫财带来手快的队友，分头去办，一天顶三天。早上花十分钟分好，下午四点碰头，各报一句。",
          "Rob Wealth brings quick people, and together you cover a lot of ground. Take ten minutes in the morning to divide things up, and meet again at four.",
        ],
      },
      hard: {
        text: [
          "{stem}是劫财，谁都来跟你借：借资料，借充电器，借你一个下午。桌上放张纸，借走的写明几点还。",
          "Under Rob Wealth, people borrow: your notes, your charger, your afternoon. Keep a slip of paper on the desk, and write down when each of them comes back.",
        ],
        advice: ["keep"],
      },
    },
    食神: {
      easy: {
        text: [
          "食神不赶工，慢下来反而出好活。挑一件平时草草交差的，这回多给它一个下午。",
          "Eating God won't be rushed, and slow is the right speed now. Take something you usually just get over with, and give it an extra afternoon.",
        ],
      },
      hard: {
        text: [
          "{stem}是食神，图舒服，难办的那件就天天排到明天。早上坐下来先做它二十分钟，再去泡茶。",
          "Eating God likes to be comfortable, so the difficult thing keeps moving to tomorrow. Give it the first twenty minutes of the day, before the coffee.",
        ],
      },
    },
    伤官: {
      easy: {
        text: [
          "{stem}是伤官，再闷的事，你讲出来也有人听。没人肯上台的那一场，你去，十分钟就收。",
          "Hurting Officer can talk, and people stay awake for it. If there's a presentation that nobody wants to give, give it, and stop after ten minutes.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "伤官嫌规矩笨，嫌着嫌着，就漏掉要紧的一步。先照着做，哪条笨、笨在哪儿，记下来，月底一起交上去。",
          "Hurting Officer finds the rules stupid, and then it skips the one that matters. Follow them for now, keep a note of what's wrong, and hand it in at the end of the month.",
        ],
        advice: ["hold"],
      },
    },
    偏财: {
      easy: {
        text: [
          "偏财耳朵灵，别人当牢骚听的，你听得出机会。这个月谁抱怨“怎么没有人做这个”，记下来，想想你能不能做。",
          "Indirect Wealth hears an opening where others hear grumbling. When somebody says, “Why does nobody do this?” think about whether you could.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "{stem}是偏财，人在外面跑，活在桌上堆。一周留两个不见人的上午，专门收尾。",
          "Indirect Wealth keeps you on the move while things pile up on your desk. Keep two mornings a week without any meetings, and use them to finish.",
        ],
        advice: ["finish"],
      },
    },
    正财: {
      easy: {
        text: [
          "{stem}是正财，做成多少，数得出来。记个数：几单，几页，几个人。谈下一步的时候带上它。",
          "Direct Wealth is work that can be counted. Keep count: orders, pages, people. Take the number along when you talk about what's next.",
        ],
      },
      hard: {
        text: [
          "正财的活离了你就停，因为只有你知道东西在哪儿。贴上标签，写明白怎么用，你才走得开。",
          "Direct Wealth gives you work that stops when you do, because only you know where everything is. Label it, and write down how it's used. Then you can take a day off.",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "偏官是压力，也是胆量，平时不敢打扰的人，现在敢了。给说了算的那位写三行字，约一刻钟。",
          "Seven Killings is pressure, and it's nerve as well. Write three lines to the person who decides, the one you've never dared to bother, and ask for fifteen minutes.",
        ],
        advice: ["speak", "ask"],
      },
      hard: {
        text: [
          "{stem}是偏官，一个人喊急，一屋子跟着急。接起电话先呼一口气，说得慢一点，对方多半也慢下来。",
          "The old name Seven Killings stands for pressure, and pressure is catching. Breathe out before you pick up the phone, and talk a little slower than they do.",
        ],
      },
    },
    正官: {
      easy: {
        text: [
          "{stem}是正官，你说的话有人当真。哪件事一直各做各的，写三条规矩贴出去，大家会照着来。",
          "Direct Officer is the sign of rules, and right now people listen to yours. If everybody does a thing differently, write down three rules, and put them on the wall.",
        ],
      },
      hard: {
        text: [
          "正官是说上面有人看着，你一紧张就多做，越多越慢。问清楚要几页，多一页也别写。",
          "Direct Officer means that somebody's looking over your shoulder, and so you do too much. Ask how many pages they want, and don't write one more.",
        ],
        advice: ["ask"],
      },
    },
    偏印: {
      easy: {
        text: [
          "偏印看得见事情的背面。把那道老难题倒过来问：要是存心办砸，该怎么办？答案反着做就是了。",
          "Indirect Resource sees the back of things. Turn an old problem around: if you wanted it to fail, what would you do? Now do the opposite.",
        ],
      },
      hard: {
        text: [
          "{stem}是偏印，想到了第十步，头一步还没迈。定二十五分钟的闹钟，这段时间只许动手，不许查资料。",
          "Indirect Resource is ten steps ahead and hasn't taken the first. Set a timer for twenty-five minutes, in which you may do things, and not look them up.",
        ],
        advice: ["begin"],
      },
    },
    正印: {
      easy: {
        text: [
          "{stem}是正印，学什么都进得去。单位出钱的课，同事的一手绝活，挑一样去学。",
          "Direct Resource is the sign of learning, and things stay in your head now. Take the course that's on offer, or have a colleague show you the trick you've always admired.",
        ],
        advice: ["begin"],
      },
      hard: {
        text: [
          "正印护着你，难的那一步总有人代劳，日子久了，手就生了。挑一件别人常替你做的，这回自己来。",
          "Direct Resource protects you, and somebody else always does the difficult part. Take one thing that's usually done for you, and do it yourself.",
        ],
      },
    },
  },
  wealth: {
    比肩: {
      easy: {
        text: [
          "同伴之间，省钱的路子一说就多。跟两个朋友换一换：各讲一样今年买得最值的。",
          "People in your position know tricks that you don't. Trade with two friends: each of you tells the others the best thing you've bought this year.",
        ],
      },
      hard: {
        text: [
          "朋友花多少，你也跟着花多少。出门以前心里定个数，到了数，就说明天要早起。",
          "When your friends spend, you spend. Set a number before you go out, and when you reach it, say that you have to be up early.",
        ],
        advice: ["keep"],
      },
    },
    劫财: {
      easy: {
        text: [
          "{stem}是劫财，喜欢东西换个主人。用不着的工具、课本、小孩衣服，拿去跟人换你要的。",
          "Rob Wealth likes things to change hands. Take what you don't need, such as tools, books or baby clothes, and swap it for something that you do.",
        ],
      },
      hard: {
        text: [
          "可能有人来借钱，话都说得急。只借丢了也不心疼的数，多的就说你手上也紧。",
          "Somebody may ask you for a loan, and it'll sound urgent. Lend only what you could lose without minding. For the rest, say that things are tight for you, too.",
        ],
        advice: ["keep"],
      },
    },
    食神: {
      easy: {
        text: [
          "食神管吃，吃得好不一定贵。上馆子常点的那道菜，学着在家做，做四回就赚回来了。",
          "Eating God loves dinner, and dinner doesn't have to be expensive. Learn to cook the dish you always order. After four times, you're ahead.",
        ],
      },
      hard: {
        text: [
          "心情一好，看什么都觉得自己配得上。出门只带一天的钱，付款码和卡都歇一歇。",
          "In a good mood, you think you deserve everything in the window. Take enough cash for the day, and give your card a rest.",
        ],
        advice: ["keep"],
      },
    },
    伤官: {
      easy: {
        text: [
          "伤官手痒，爱拆爱改，这时候省得下钱。坏了的拉链、椅子、自行车，照着视频修一修。",
          "Hurting Officer likes to take things apart, and that can save you money. A zipper, a chair, a bike: find a video, and try to fix it before you buy a new one.",
        ],
      },
      hard: {
        text: [
          "{stem}是伤官，图新鲜，旧的还好好的，就想换。把旧的擦干净，再用一个星期看看。",
          "Hurting Officer gets bored with what it has, even if it works. Clean the old one, use it for another week, and then see.",
        ],
        advice: ["keep", "wait"],
      },
    },
    偏财: {
      easy: {
        text: [
          "偏财看得懂行情。想买的那一样，隔三天看一回价，落下来就买。",
          "Indirect Wealth has a feel for prices. Look at the thing you want every few days, and buy it when it comes down.",
        ],
      },
      hard: {
        text: [
          "钱这儿放一点，那儿放一点，哪处也没数清，偏财就是这样。找个晚上全加起来，写成一个数。",
          "Indirect Wealth leaves a little money everywhere, and you've lost count. Take one evening, and add it all up to a single number.",
        ],
      },
    },
    正财: {
      easy: {
        text: [
          "正财一点一点来，也一点一点留得住。把每月自动存的数加上一点，少到你觉不出来。",
          "Direct Wealth comes in steadily, and it likes to stay. Raise what you save automatically each month, by so little that you won't notice.",
        ],
        advice: ["keep"],
      },
      hard: {
        text: [
          "最会溜走的是零碎的月费，一笔十来块，谁也不看。把自动扣款念一遍，说不出用处的就停掉。",
          "It's the small monthly fees that add up, because nobody looks at them. Read the list aloud, and stop whatever you can't explain.",
        ],
        advice: ["keep"],
      },
    },
    偏官: {
      easy: {
        text: [
          "胆子大，做事也干脆，适合了结旧账。挑最小的一笔欠款，一次还清，心里就少一件事。",
          "You have the nerve to get things over with. Take your smallest debt, and pay all of it this month. That's one thing less to think about.",
        ],
      },
      hard: {
        text: [
          "偏官样样叫你马上决定，广告也是。凡是带倒计时的页面，先关掉，明天再打开。",
          "Seven Killings wants an answer now, and so does every ad. If there's a countdown on the page, close it, and open it again tomorrow.",
        ],
        advice: ["wait", "keep"],
      },
    },
    正官: {
      easy: {
        text: [
          "正官照章办事，照章的人不吃亏。发票和保修卡都收进一个信封，封面写上哪年到期。",
          "Direct Officer does things properly, and it pays off. Put your receipts and warranties in one envelope, with the dates they expire on the front.",
        ],
      },
      hard: {
        text: [
          "来路不清楚的钱别碰：没有合同的，不开票的，听着太好的。拿不准，就请懂行的人先看一遍。",
          "Keep away from money that comes without papers: no contract, no receipt, and a very good story. If you aren't sure, let somebody who knows read it first.",
        ],
        advice: ["keep"],
      },
    },
    偏印: {
      easy: {
        text: [
          "{stem}是偏印，冷门的东西里看得出价值。家里压箱底的那件，拍张照，请懂的人看看。",
          "Indirect Resource sees value where nobody else is looking. Take a picture of the oddest old thing you own, and show it to somebody who knows.",
        ],
      },
      hard: {
        text: [
          "一钻进爱好里，钱就没了数：再添一个镜头，再收一套书。这个月只用手上有的。",
          "When you're deep into something, it's easy to overspend: one more lens, one more set of books. This month, use only what you have.",
        ],
        advice: ["keep"],
      },
    },
    正印: {
      easy: {
        text: [
          "过来人一句话，能省你好几年的冤枉钱。买大件、签长约以前，去问一位你信得过的。",
          "One word from somebody who's been there can save you a lot of money. Before a big purchase or a long contract, ask a person you trust.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "{stem}是正印，心软，谁说得可怜就给谁。每个月定一个帮人的数，用完了，就等下个月。",
          "Direct Resource is softhearted, and a sad story opens your wallet. Set an amount for helping people. When it's gone, it's gone until next month.",
        ],
        advice: ["keep"],
      },
    },
  },
  love: {
    比肩: {
      easy: {
        text: [
          "比肩是同类，你们连笑的地方都一样。把那个只有你们懂的老笑话，再讲一遍。",
          "You and the people close to you laugh at the same things. Tell the old joke that nobody else understands.",
        ],
      },
      hard: {
        text: [
          "各忙各的，一天说不上三句，也没人觉得不对。吃晚饭的时候，手机都放到另一间屋去。",
          "Everybody's busy with their own things, you hardly talk, and nobody notices. Leave the phones in another room at dinner.",
        ],
      },
    },
    劫财: {
      easy: {
        text: [
          "劫财爱热闹，热闹里最看得出谁对你好。散场以后，陪那个留下来洗杯子的人走一段。",
          "You're in the mood for a crowd, and a crowd shows you who's really nice. After the party, walk home with the one who stayed to wash the glasses.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "朋友多，话也传得多，传到最亲的人那里就变了味。要紧的事，自己先去说。",
          "You have many friends, and they talk. Before the people closest to you hear it from somebody else, tell them yourself.",
        ],
        advice: ["speak"],
      },
    },
    食神: {
      easy: {
        text: [
          "食神图个舒服，在一起舒不舒服，比去哪儿要紧。找个晚上什么也不安排，和你喜欢的人各看各的书。",
          "You're comfortable to be with, and that's half of love. Spend an evening with somebody you like, and plan nothing: two books, one couch.",
        ],
        advice: ["in"],
      },
      hard: {
        text: [
          "你懒得动，见面总在老地方，话也总是那几句。下回换对方挑地方，你只管去。",
          "You've grown a little lazy: the same place, the same talk. Let somebody else choose next time, and just show up.",
        ],
      },
    },
    伤官: {
      easy: {
        text: [
          "伤官有趣，大家爱听你说。讲一件你自己出丑的事，比笑别人好笑，也更亲近。",
          "You're funny right now, and people like to be near you. Tell a story in which you're the fool. It brings them closer than any joke about others.",
        ],
      },
      hard: {
        text: [
          "你在心里给人打分，脸上藏不住。想出三样他做得好的，再开口说那一样不好的。",
          "You're grading people, and it shows on your face. Think of three things they do well before you mention the one they don't.",
        ],
        advice: ["hold"],
      },
    },
    偏财: {
      easy: {
        text: [
          "偏财大方，送东西不用等过节。想想你喜欢的那个人上个月随口提过什么，买来放在桌上。",
          "You're in a generous mood, and nobody has to wait for a birthday. What did somebody you like mention last month, just in passing? Get it, and leave it on their table.",
        ],
        advice: ["spend"],
      },
      hard: {
        text: [
          "你对谁都热络，最亲的人分不清自己排第几。下回聚会，当着大家的面，先给他留座。",
          "You're warm with everybody, and the people closest to you can't tell where they stand. Next time you're all together, save them a seat first.",
        ],
      },
    },
    正财: {
      easy: {
        text: [
          "正财踏实，日子过得顺手，心就近。挑一样松了、歪了的小东西，两个人一起修好。",
          "Small jobs bring people closer right now. Find something loose or crooked, and fix it together.",
        ],
      },
      hard: {
        text: [
          "你忙着把事办好，忘了旁边还站着人。出门以前抱一下，或者拍拍肩，三秒钟就够。",
          "You're so busy getting things done that you forget who's standing next to you. Before you leave, a hug or a hand on the shoulder takes three seconds.",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "偏官护得住人，谁受了委屈，你第一个站出来。站完了问一句他想怎么办，别替他办。",
          "When somebody's treated badly, you're the first to stand up for them. Afterward, ask what they'd like to do. Don't do it for them.",
        ],
      },
      hard: {
        text: [
          "你绷着，听什么都像在怪你。先把对方的话说一遍：“你是说……对吗？”多半不是那个意思。",
          "You're tense, and everything sounds like blame. Say it back first: “Do you mean …?” Most of the time, they don't.",
        ],
        advice: ["ask"],
      },
    },
    正官: {
      easy: {
        text: [
          "正官给人名分。介绍身边人的时候，说清楚他是你的谁，比如“这是我最好的朋友”，他会记很久。",
          "People like to know what they are to you. When you introduce somebody, say it: “This is my oldest friend.” They'll remember it.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "你要面子，错了也不肯先开口。写张纸条压在杯子底下，三个字就行：“我错了。”",
          "You care how things look, so you won't be the first to apologize. Put a note under their cup. “I was wrong” is long enough.",
        ],
      },
    },
    偏印: {
      easy: {
        text: [
          "偏印懂得安静，待在一起不说话，也不尴尬。去散个长步，谁也不用找话题。",
          "You can be silent with somebody right now, and it isn't awkward. Take a long walk with somebody, and let nobody look for a subject.",
        ],
      },
      hard: {
        text: [
          "你退开一步，想看看有没有人追上来。没人追，多半是没看见。明说就好：“我有点闷，晚上陪我坐坐。”",
          "You take a step back to see if anybody follows. Mostly, they haven't noticed. Say it instead: “I'm a bit low. Will you sit with me tonight?”",
        ],
        advice: ["ask"],
      },
    },
    正印: {
      easy: {
        text: [
          "正印会照顾人，长辈也愿意跟你说心里话。问问他们，二十岁的时候喜欢过谁。",
          "You're a good listener right now, and older people open up to you. Ask one of them who they had a crush on at twenty.",
        ],
      },
      hard: {
        text: [
          "有人样样替你安排好，你反倒觉得闷。别摆脸色，挑一件说：“这件让我自己来。”",
          "Somebody arranges everything for you, and it's getting a little tight. Don't sulk. Choose one thing, and say, “Let me do this one myself.”",
        ],
        advice: ["speak"],
      },
    },
  },
  health: {
    比肩: {
      easy: {
        text: [
          "你跟得上，也不掉队。散步挑个比你快一点的伴。",
          "You keep up easily. Walk with somebody who's a little faster than you.",
        ],
      },
      hard: {
        text: [
          "你嘴上说不累，哈欠比你老实。打到第三个，就收工。",
          "You say you aren't tired, and your yawns say otherwise. Stop at the third one.",
        ],
        advice: ["rest"],
      },
    },
    劫财: {
      easy: {
        text: [
          "人一多，你最肯动。找个球队，找个舞队，找群遛狗的也行。",
          "You move best in a crowd. Find a team, a dance class, or some people with dogs.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "晚上找你的人多，觉就睡得碎。一周挑两晚，手机静音。",
          "Too many people want your evenings. Put your phone on silent two nights a week.",
        ],
        advice: ["rest"],
      },
    },
    食神: {
      easy: {
        text: [
          "吃得下，也睡得着。每顿多添一样绿的，别的照旧。",
          "You eat well and sleep well. Add something green to every meal, and leave the rest as it is.",
        ],
      },
      hard: {
        text: [
          "嘴比胃快，吃完才觉得撑。碗换小一号，添饭要站起来添。",
          "Your mouth is faster than your stomach. Use a smaller bowl, and get up for seconds.",
        ],
      },
    },
    伤官: {
      easy: {
        text: [
          "脑子快，身子也想跟上。学一个新动作，一个舞步，或者换只手拍球。",
          "Your head is quick, and your body would like to be. Learn a dance step, or bounce a ball with the other hand.",
        ],
      },
      hard: {
        text: [
          "话说多了，嗓子和肩膀都紧。说满一个钟头，就安静十分钟，喝点温的。",
          "You talk until your throat is dry. After an hour of it, be quiet for ten minutes, with something warm to drink.",
        ],
        advice: ["rest"],
      },
    },
    偏财: {
      easy: {
        text: [
          "换个地方，人就有精神。周末找一条没走过的路，走到身上发热。",
          "A change of place wakes you up. Find a path you don't know, and walk until you're warm.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "东奔西跑，最乱的是吃饭。包里放一小袋坚果，过了饭点先垫一口。",
          "You're all over the place, and so are your meals. Carry a bag of nuts, and don't wait until you're starving.",
        ],
      },
    },
    正财: {
      easy: {
        text: [
          "你肯按部就班，正好养个小习惯：每天同一个时候，拉五分钟筋。",
          "You're good at routines. Stretch for five minutes at the same time every day.",
        ],
      },
      hard: {
        text: [
          "坐得太久，腿先不答应。以后接电话，都站起来走着接。",
          "Your legs are tired of sitting. Whenever you're on the phone, get up and walk.",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "你扛得住，缓得也快。少坐一回电梯，走到喘就歇。",
          "You're tough, and you recover fast. Take the stairs once a day, and stop when you're out of breath.",
        ],
      },
      hard: {
        text: [
          "一急就忘了吃饭，饿着的人最爱发火。抽屉里备点吃的。",
          "When it's urgent, you forget to eat, and then you get angry. Keep something in your drawer.",
        ],
      },
    },
    正官: {
      easy: {
        text: [
          "你守时，身子也认钟点。起床的时间定下来，周末最多晚一个钟头。",
          "You're punctual, and your body can learn it, too. Get up at a fixed time, an hour later at most on weekends.",
        ],
      },
      hard: {
        text: [
          "在人前端了一天，腰背最累。回到家，先在地上躺平五分钟。",
          "You hold yourself straight for other people, and your back pays. At home, lie flat on the floor for five minutes.",
        ],
        advice: ["rest"],
      },
    },
    偏印: {
      easy: {
        text: [
          "你静得下来，夜里就睡得深。睡前听一段没有词的曲子。",
          "You can be quiet, and so you sleep deeply. Before bed, listen to something without words.",
        ],
      },
      hard: {
        text: [
          "你越晚越清醒，第二天就懵。每晚比前一晚早十分钟关灯，早到十一点为止。",
          "You get brighter as it gets later, and pay in the morning. Turn off the light ten minutes earlier each night, down to eleven.",
        ],
        advice: ["rest"],
      },
    },
    正印: {
      easy: {
        text: [
          "有人照应，你也肯歇。洗个热水澡，早点把手机关了。",
          "You're looked after, and you let yourself rest. Take a warm bath, and turn your phone off early.",
        ],
        advice: ["rest"],
      },
      hard: {
        text: [
          "歇得多，胃口反而差。出门买菜，走着去，走着回。",
          "The more you rest, the less you feel like eating. Walk to the store and back.",
        ],
      },
    },
  },
};
