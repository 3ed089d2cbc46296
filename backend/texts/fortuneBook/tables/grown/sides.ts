import type { SidesByGod } from "#/backend/texts/fortuneBook/keys";

/** Ten stems come in every year, and with them all ten gods. */
export const grownSides: SidesByGod = {
  career: {
    比肩: {
      easy: {
        text: [
          "比肩是和你走同一条路的人，这个月聊得来，也帮得上。你卡住的那一步，多半有人刚走过：约一位坐半小时，各带一个难题。",
          "Peer means people who do what you do, and this month they're worth your time. Whatever has you stuck, one of them has probably just been through it. Meet for half an hour, with one problem each.",
        ],
        advice: ["ask", "out"],
      },
      hard: {
        text: [
          "{stem}是比肩，和你一样能干、也一样有主见的人。各忙各的，忙到一半才发现是同一件。动手以前对一遍：哪块归你，哪块归别人。",
          "The month's sign is Peer, people as able as you are, and as stubborn. You may find that two of you have been doing the same job. Before you start, settle who does which half.",
        ],
        advice: ["speak"],
      },
    },
    劫财: {
      easy: {
        text: [
          "{stem}是劫财，有人来和你争，你反而跑得快。竞聘、投稿、比赛，凡是要比一比才拿得到的，挑一个报上名。",
          "Rob Wealth brings rivals, and with somebody in the next lane, you run faster. A job opening, a contest, a bid: pick one thing that has to be won, and enter.",
        ],
        advice: ["begin"],
      },
      hard: {
        text: [
          "劫财的意思是有人和你分，这回分走的是工夫和功劳。交出去的东西写上名字和日期；给人帮忙可以，说好帮到几点。",
          "Rob Wealth means that somebody takes a share, and this month it's your time and your credit. Put your name and the date on what you hand in. Help if you like, and say until when.",
        ],
        advice: ["speak"],
      },
    },
    食神: {
      easy: {
        text: [
          "做得高兴，东西自己会说话，食神管的就是手艺和兴致。想打动谁，就带一件做好的去，让人家看一看、试一试，你少讲几句。",
          "This is the month of Eating God, the pleasure of making things, and what you make speaks for itself. To win somebody over, bring a finished piece, let them try it, and keep the speech short.",
        ],
      },
      hard: {
        text: [
          "{stem}是食神，管点子和兴致，这个月你想法多，答应得也快，活就越堆越高。只保两件事，其余的现在就说好，{next}中旬以后交。",
          "The month's sign is Eating God, all ideas and good spirits, so you say yes too fast and the work piles up. Protect two things. Tell people now that the rest will come after mid-{next}.",
        ],
        advice: ["wait"],
      },
    },
    伤官: {
      easy: {
        text: [
          "伤官是不肯照搬的聪明，别人照着做的地方，你看得出更好的做法。光讲没人动，做一小段样子出来，让大家自己比。",
          "Hurting Officer is talent that won't accept “we've always done it this way.” You can see the better way. Don't argue for it. Build a small piece, and let people compare.",
        ],
        advice: ["begin"],
      },
      hard: {
        text: [
          "{stem}是伤官，眼尖嘴快，谁错了你都看得见，当众说破，事情反倒更难办。忍到散场，私下里只提一条，连改法一起带去。",
          "Hurting Officer has a sharp eye and a quick tongue. You see every mistake, and saying so in front of people makes things harder. Raise one point, in private, and bring the fix along.",
        ],
        advice: ["hold"],
      },
    },
    偏财: {
      easy: {
        text: [
          "机会跟着人来，坐在桌子前面等不到，这就叫偏财。找三位好久没联系的人聊聊，讲讲你在做什么，也问问他们缺什么。",
          "Indirect Wealth means chances that come through people, so you won't meet them at your desk. Call three you've lost touch with, say what you're doing these days, and ask what they need.",
        ],
        advice: ["out", "ask"],
      },
      hard: {
        text: [
          "{stem}是偏财，管机会和来往，件件有意思，一件刚开头，你又被下一件叫走。数数手上开着几件，留三件，别的请人家等到{next}。",
          "The month's sign is Indirect Wealth: chances everywhere, and each one calls you away from the last. Count what you've started. Keep three, and tell the others you'll be back in {next}.",
        ],
        advice: ["wait", "finish"],
      },
    },
    正财: {
      easy: {
        text: [
          "做一样，成一样，正财就是这么踏实。每星期都要从头来的那件事，拿半天定个固定的做法，往后照着走就行。",
          "Direct Wealth is steady work, with something to show for it every evening. Find a task that you do from scratch each week, and spend half a day on a template. After that it nearly does itself.",
        ],
      },
      hard: {
        text: [
          "正财管的是实在的琐事：收据、表格、跑腿，哪件都不难，加起来一天就没了。攒到午饭以后，用一个钟头一起办。",
          "Direct Wealth is about practical things: receipts, forms, errands. None of them is hard, and together they eat the day. Save them up, and do them all in one hour after lunch.",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "越急的时候你越清醒，{stem}是偏官，管的就是压力和胆量。大家都绕着走的那件难事，由你来接，接之前讲好人手和期限。",
          "Pressure clears your head right now, and pressure is what the old name Seven Killings stands for. Take on the job that everybody's walking around, and settle the date and the help before you say yes.",
        ],
        advice: ["accept"],
      },
      hard: {
        text: [
          "{stem}是偏官，压在头上的要求，来一件急一件。谁催你，就问一句：晚两天会怎样？多半不会怎样，哪件真急也就清楚了。",
          "Seven Killings is a fierce name for pressure, and this month everything's urgent. When somebody pushes, ask what happens if it's two days late. Usually nothing does, and you'll see what comes first.",
        ],
        advice: ["ask", "wait"],
      },
    },
    正官: {
      easy: {
        text: [
          "正官管规矩和名分，这个月走正门最近。申请、考试、证书、转正，哪样拖得最久，先把那一样的材料备齐，交上去。",
          "Direct Officer is the sign of rules and titles, and right now the front door is the shortest way in. An application, an exam, a certificate: take the one that's been lying around longest, and hand in the papers complete.",
        ],
        advice: ["begin"],
      },
      hard: {
        text: [
          "少一个签名，整份都退回来，正官就是别人定的规矩。交东西以前，拿着要求一条条对，再请没看过的人瞧一眼。",
          "One missing signature sends the whole thing back: Direct Officer stands for other people's rules. Go through the instructions line by line before you hand it in, and let a fresh pair of eyes check.",
        ],
        advice: ["ask"],
      },
    },
    偏印: {
      easy: {
        text: [
          "{stem}是偏印，一个人静下来才有的主意。挑一个把大家都难住的问题，关掉手机，关上门，给它整整一个上午。",
          "Indirect Resource is the idea that comes when nobody's talking to you. Take the problem that has everyone stuck, turn off your phone, and give it a whole morning behind a closed door.",
        ],
        advice: ["in"],
      },
      hard: {
        text: [
          "偏印让人往里想，你想得多，说得少，旁边的人只好猜。每天收工前给他们发一句：做到哪儿了，还差什么。",
          "Indirect Resource turns you inward. You think a lot and say little, so people make up the rest. At the end of each day, send them one line: what's done, and what's missing.",
        ],
        advice: ["speak"],
      },
    },
    正印: {
      easy: {
        text: [
          "正印是肯照应你的人，老师、前辈、从前的上司，都乐意替你说句话。有想去的地方，请其中一位推荐或者引见。",
          "Direct Resource means people who look after you: a teacher, an older colleague, a former boss. They're glad to put in a word. Ask one of them for a recommendation, or for an introduction.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "{stem}是正印，有人照应，照应惯了，你就等人点头，人家还不知道你在等。明天改得回来的事，今天自己定。",
          "Direct Resource is the sign of being looked after, and it makes you wait for a nod. Nobody knows you're waiting. Anything you could still change tomorrow, decide yourself today.",
        ],
      },
    },
  },
  wealth: {
    比肩: {
      easy: {
        text: [
          "身边都是境况和你差不多的人，他们付多少、收多少，就是最准的行情。要买、要卖、要谈价钱，去问两个刚办过同一件事的。",
          "The people around you are in much the same position, and they know what things really cost. Before you buy, sell or name a price, find two who've just done it, and ask them.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "比肩的月份爱跟人比，人家换了新的，你手上那个就显旧。看中什么，问自己一句：上星期想要它吗？",
          "Peer likes to compare. Somebody like you gets a new phone, and yours looks old. Whatever you're about to buy, ask yourself whether you wanted it last week.",
        ],
        advice: ["keep"],
      },
    },
    劫财: {
      easy: {
        text: [
          "钱要和人分，好在这时候摊开来谈，谁也不尴尬。和人合着做的事，各拿几成，趁开工前说定。",
          "Money is something to share right now, and for once it's easy to talk about. If you're in something together, agree on the split before anything comes in.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "劫财就是有人花你的，花得都不大：合用的账号，代付的饭钱。翻翻上个月的账，圈出替别人付的，去说一声。",
          "Under Rob Wealth, others live a little on your money: a shared account, a lunch that you paid for. Go through last month, circle what was really theirs, and mention it.",
        ],
        advice: ["speak", "keep"],
      },
    },
    食神: {
      easy: {
        text: [
          "食神会过日子，钱花在天天用的东西上最值。枕头、锅、鞋，挑一样旧得不行的，换成好的。",
          "Eating God knows how to live, and it likes money spent on everyday things. A pillow, a pan, a pair of shoes: take the one that's worn out, and replace it with a good one.",
        ],
        advice: ["spend"],
      },
      hard: {
        text: [
          "食神爱吃爱玩，顺手买的东西多，每样都不贵，加起来不少。想买的先记在纸上，过了{end}还想要，再买。",
          "Eating God likes its little treats, and none of them is expensive until you add them up. Write down what you want, and buy it if you still want it after {end}.",
        ],
        advice: ["keep", "wait"],
      },
    },
    伤官: {
      easy: {
        text: [
          "你的本事，别人这时候看得见，看得见的就能收钱。有人问价，别说“随便给”，说一个数，后面什么也别补。",
          "People can see what you're good at, and that can be paid for. When somebody asks what you charge, don't say “whatever you like.” Say a number, and then say nothing.",
        ],
      },
      hard: {
        text: [
          "伤官不服气，赌气的时候最会花钱：买贵的那款，当场就要，给人看看。跟谁拌了嘴，那天就别进店。",
          "Hurting Officer hates to lose, and it shops the same way: the bigger one, right now, to show them. On a day when you've had an argument, stay out of the stores.",
        ],
        advice: ["keep"],
      },
    },
    偏财: {
      easy: {
        text: [
          "偏财喜欢流动，东西这时候好出手。家里找三样半年没碰过的，拍张照片挂出去，卖多少是多少。",
          "Indirect Wealth likes money to move, so it's a good time to sell. Find three things at home that you haven't touched in six months, take a picture, and put them up for sale.",
        ],
      },
      hard: {
        text: [
          "偏财来得快，去得也快，这个月到处都有划算的事。说只剩今天的，让它过去；明天还在的，坐下来算算。",
          "Indirect Wealth comes fast and leaves faster, and this month everything's a bargain. If it's “today only,” let it go. If it's still there tomorrow, do the math.",
        ],
        advice: ["keep", "wait"],
      },
    },
    正财: {
      easy: {
        text: [
          "正财图个稳当，早就想好的那件大件，这个月可以定。比三家价钱，量好家里放哪儿，月底下单。",
          "Direct Wealth likes things settled, so the big purchase you've planned for a while can go ahead. Compare three prices, measure where the thing will stand, and order it at the end of the month.",
        ],
        advice: ["spend"],
      },
      hard: {
        text: [
          "花的都是柴米油盐，每一笔都有道理，所以没人拦着。出门采购以前，打开冰箱和柜子看看，把家里有的吃完用完。",
          "It's all household things this month, and since every one of them is sensible, nobody stops you. Open the fridge and the closets before you shop, and use up what's there.",
        ],
        advice: ["keep"],
      },
    },
    偏官: {
      easy: {
        text: [
          "胆子大的月份，有些钱就差一个你不想打的电话。不用的会员去退，太贵的套餐去谈，对不上的账单去问。",
          "You have the nerve for it now, and some money is only a phone call away. Cancel what you don't use, ask for a better rate, and question the bill that looks wrong.",
        ],
        advice: ["speak", "keep"],
      },
      hard: {
        text: [
          "偏官不打招呼就来，在钱上就是水管、轮胎、热水器。进了账，留出一笔修东西的，用不上最好。",
          "Seven Killings comes without calling first, and in money that's a pipe, a tire or a heater. Put something aside for repairs before you plan anything else.",
        ],
        advice: ["keep"],
      },
    },
    正官: {
      easy: {
        text: [
          "照章该给你的钱，这个月好拿。报销、退税、没领过的补贴，翻出单据，一次交齐。",
          "There may be money in your papers, and this is a good month to claim it. Expenses, a refund, an allowance you never applied for: find the receipts, and send them in together.",
        ],
      },
      hard: {
        text: [
          "正官认日期，不认人，钱容易丢在过期上：罚款、滞纳金、重办的手续费。查查证件、保险和账单哪天到期，早一周办。",
          "Direct Officer goes by the date on the letter, and being late gets expensive. Check when your papers, your insurance and your bills are due, and take care of each a week early.",
        ],
      },
    },
    偏印: {
      easy: {
        text: [
          "偏印爱钻研，平时看着头疼的，这会儿看得进去。利息、保险、养老金，哪样一直没弄懂，就查到能讲给朋友听为止。",
          "Indirect Resource likes to dig, so the things you usually skip make sense now. Interest, insurance, your pension: take the one you never understood, and read until you could explain it to a friend.",
        ],
      },
      hard: {
        text: [
          "一个人琢磨钱，越琢磨越少，到了夜里更少。拿支笔写三个数：手上有多少，要付多少，几号进账，再看是不是真不够。",
          "When you think about money alone, it shrinks, and at night it shrinks faster. Write down three numbers: what you have, what you owe, and when the next payment comes. Then see whether there's really a problem.",
        ],
      },
    },
    正印: {
      easy: {
        text: [
          "有人照应，就替你省了钱：一顿饭，一程车，一个好主意。省了多少，就存多少，存到半年不动的地方。",
          "People look after you this month, and it saves you money: a meal, a ride, good advice. Move what you've saved to an account that you won't touch for six months.",
        ],
        advice: ["keep"],
      },
      hard: {
        text: [
          "这个月你最听得进别人的话，信得过的人说好，你就跟着买。掏钱以前，用一句话讲清楚这东西替你做什么，讲不清，就再等等。",
          "You're in a trusting mood, and you buy what people recommend. Before you pay, say in one sentence what the thing does for you. If you can't, wait.",
        ],
        advice: ["wait", "keep"],
      },
    },
  },
  love: {
    比肩: {
      easy: {
        text: [
          "比肩就是同类，跟谁都像老朋友，不用客套。并排做点事最亲近：一起买菜，一起走回家，话自己会来。",
          "Nobody around you needs small talk this month. You feel closest side by side, buying dinner or walking home, and the conversation comes by itself.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "你和身边的人一样倔，都等对方先开口。挑一件小事全听人家的，比如晚饭去哪儿吃，这口气就松了。",
          "You and the people close to you are equally stubborn, and everyone's waiting for somebody else to speak first. Let them decide one small thing, such as where to eat. It's usually enough.",
        ],
      },
    },
    劫财: {
      easy: {
        text: [
          "劫财爱热闹，人一多，你反而放松。带一个你喜欢的人去见你的朋友，回家路上问问跟谁最聊得来。",
          "The more people at the table, the easier you are to be with. Bring somebody you like along to meet your friends, and ask on the way home who they liked best.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "约你的人多，晚上一个个分出去，最亲的人只拿到剩下的。先给他们留一晚，再有人约，就说那天有事。",
          "Everybody wants an evening with you, and the people closest to you get the one that's left. Reserve one for them first. When somebody else asks for it, you're busy.",
        ],
      },
    },
    食神: {
      easy: {
        text: [
          "食神管饭桌和说笑，约人吃顿饭，比坐下来谈心有用。大事别在累了的晚上谈。",
          "You're at your best over good food, so a dinner will do more for you two, or for any friendship, than a serious talk. Leave big subjects for an evening when nobody's tired.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "你图个轻松，人家一说正经的，你就打岔。笑话先收着，问一句“后来呢”，把话听到底。",
          "You want things light, so when somebody turns serious, you make a joke. Keep it for later. Ask “And then what happened?” and hear the whole story.",
        ],
      },
    },
    伤官: {
      easy: {
        text: [
          "伤官看人看得细，挑剔是它，会夸人也是它。夸得准一点：别只说“好看”，说是哪件衣服，哪一天。",
          "You notice everything right now, which makes you hard to please and very good at compliments. Be exact: “that blue shirt on Friday” lasts a week, and “you look nice” lasts until lunch.",
        ],
      },
      hard: {
        text: [
          "你的玩笑带刺，你说完就忘，人家带回家想一晚上。今天最俏皮的那句，留给自己笑。",
          "Your jokes have an edge. You forget them at once, and other people take them home. Keep today's best line to yourself.",
        ],
        advice: ["hold"],
      },
    },
    偏财: {
      easy: {
        text: [
          "偏财带来新鲜的人和地方，出门比在家亲近。挑一条没走过的街，约上一个人去逛，迷路了也算玩过。",
          "You like new faces and new places right now, so things are warmest away from home. Choose a street you've never walked, and take somebody along. Getting lost is allowed.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "你出手大方，人却坐不住：礼物到了，心思已经去了下一处。少买一样，多坐半个钟头，手机放进包里。",
          "You're generous and hard to keep in one place: the present arrives, and your mind is already somewhere else. Buy one thing less, stay half an hour longer, and leave your phone in your bag.",
        ],
      },
    },
    正财: {
      easy: {
        text: [
          "正财的感情都在实事里：灯泡换好了，汤还热着。想想亲近的人最怕哪件杂事，替人家做了，不用说。",
          "You show your love in useful things right now: the bulb gets changed, and the soup is still warm. Find out which chore somebody close to you hates most, and do it for them.",
        ],
      },
      hard: {
        text: [
          "事情一多，你和亲近的人说的全是谁去买、几点到，像在交班。每天问一句没用的，比如今天谁把你逗笑了。",
          "There's so much to take care of that all your talk is about who buys what and who's driving. Ask one useless question a day, such as “Who made you laugh?”",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "偏官给人胆量，绕了几个星期的话，这时候说得出口。当面讲，一句就够：你想要什么，或者你喜欢谁。",
          "This month gives you courage. Whatever you've been walking around for weeks, say it face to face, in one sentence: what you want, or who you like.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "外面催得紧，你回头对亲近的人也用那个口气，像下命令。收工以后洗把脸，换件衣服，过十分钟再说话。",
          "You're rushed all day, and in the evening the people you love get the same tone. Wash your face, change your clothes, and give it ten minutes before you talk to anybody.",
        ],
      },
    },
    正官: {
      easy: {
        text: [
          "正官守信用，说好的事都算数，人心里就踏实。定一个每周不变的时间，比如周四晚上散步，以后不用每回再约。",
          "You keep your word, and people relax around somebody they can count on. Fix one time a week that never changes, such as a walk on Thursdays. After that, nobody has to ask.",
        ],
      },
      hard: {
        text: [
          "正官讲规矩，你一句一个“应该”，听的人像在挨训。找一个晚上什么规矩也不要：晚饭吃面包，碗明天洗。",
          "There's a “should” in every other thing you say. Take one evening off from all that. Have sandwiches for dinner, and leave the dishes until morning.",
        ],
        advice: ["rest"],
      },
    },
    偏印: {
      easy: {
        text: [
          "偏印话少，看得深，谁在逞强、谁有心事，你一眼就知道。不用说破，倒杯茶，挨着坐一会儿。",
          "You talk little and see a lot right now, so you can tell who's only pretending to be fine. You don't have to mention it. Make some tea, and sit down next to them.",
        ],
      },
      hard: {
        text: [
          "人家回得晚一点，你就能想出三种坏意思，越想脸越冷。别猜，打个电话，问问晚饭吃了什么。",
          "When an answer is late, you can think of three bad reasons for it, and by evening you believe them. Don't guess. Call, and ask what they had for dinner.",
        ],
      },
    },
    正印: {
      easy: {
        text: [
          "正印管照顾，有人乐意替你多想一步。问你想要什么，别说“随便”，说一样真想要的，靠窗的座位也行。",
          "The people who like you are glad to do things for you. When they ask what you'd like, don't say “anything.” Say it: the window seat, the last dumpling.",
        ],
      },
      hard: {
        text: [
          "你一心疼人就管得多：穿够没有，怎么还不睡。先问一句“要我帮忙，还是听着就好”，人家怎么答，你就怎么做。",
          "When you care about people, you start running their lives: the warm coat, the early night. Ask, “Do you want help, or should I just listen?” Then do what they say.",
        ],
      },
    },
  },
  health: {
    比肩: {
      easy: {
        text: [
          "有人一起动，你就动得起来。约个伴，定一天，下雨就改在屋里。",
          "You move more when somebody moves with you. Find a partner, choose a day, and have a plan for rain.",
        ],
      },
      hard: {
        text: [
          "看别人还在忙，你也不肯停。累了就坐下，他们忙他们的。",
          "Everybody else is still going, so you won't stop either. Sit down when you're tired. They'll manage.",
        ],
        advice: ["rest"],
      },
    },
    劫财: {
      easy: {
        text: [
          "有人一起吃饭，你吃得慢，菜也吃得杂。一周约三顿，那三顿不看手机。",
          "You eat better in company: more slowly, and more vegetables. Have three meals a week with somebody across the table.",
        ],
      },
      hard: {
        text: [
          "别人的事占了你吃饭的工夫。饭点把门带上，来找你的都等二十分钟。",
          "Other people's business is eating your lunch hour. Close the door at mealtimes. Almost everything can wait twenty minutes.",
        ],
      },
    },
    食神: {
      easy: {
        text: [
          "你胃口好，心也宽。多在家做饭，还想再添一碗的时候，先停下。",
          "You enjoy your food and everything else. Cook at home, and stop one spoonful before you're full.",
        ],
      },
      hard: {
        text: [
          "人一高兴就睡得晚，第二天全还回来。几点散场，见面时就说好。",
          "Good company keeps you up late, and you pay for it the next day. Say when you're leaving as you sit down.",
        ],
      },
    },
    伤官: {
      easy: {
        text: [
          "心里有话说得出来，身上就轻。唱歌、跳舞、跟人聊透一件事，都算。",
          "You feel lighter once a thing is out. Sing it, dance it, or talk it through with somebody.",
        ],
      },
      hard: {
        text: [
          "夜里躺下了，脑子还在跟人争。床头放支笔，赢的那句记下，明天再说。",
          "At midnight, your head is still winning arguments. Keep a pencil by the bed, and park the best line there until morning.",
        ],
      },
    },
    偏财: {
      easy: {
        text: [
          "你在外面跑得多，顺便就把身子练了。近的地方走着去，鞋挑舒服的。",
          "You're out and about, and that's exercise already. Walk the short trips, in comfortable shoes.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "饭局和赶路的时间，都是从睡觉里扣的。每周推掉一场，省下的用来睡。",
          "Every dinner out and every late train comes out of your sleep. Cancel one a week, and go to bed instead.",
        ],
        advice: ["rest"],
      },
    },
    正财: {
      easy: {
        text: [
          "日子有规律，身子就听话。吃饭睡觉的钟点，周末也照旧。",
          "Your days are regular, and your body likes it. Keep the same mealtimes on weekends.",
        ],
      },
      hard: {
        text: [
          "活总有下一件，最先喊停的是腰。每做完一件，站起来伸个懒腰。",
          "There's always one more job, and your back notices first. Get up and stretch between one and the next.",
        ],
      },
    },
    偏官: {
      easy: {
        text: [
          "你有股冲劲，运动可以加一点量。加了量的那天，早睡半个钟头。",
          "You have drive to spare, so you can ask a bit more of yourself when you exercise. Sleep half an hour longer that night.",
        ],
      },
      hard: {
        text: [
          "心一直提着，牙关和肩膀都是紧的。每喝一次水，把肩膀放下来一回。",
          "You're on guard all day, with your jaw and shoulders tight. Every time you take a drink, let your shoulders drop.",
        ],
      },
    },
    正官: {
      easy: {
        text: [
          "该做的事你都肯做，正好把拖着的体检或者洗牙约上。",
          "You do what you should, even the boring parts. Use it to book the checkup, or the dentist.",
        ],
      },
      hard: {
        text: [
          "你担着责任，不舒服也不肯请假。难受就歇一天，天塌不下来。",
          "You feel responsible, so you keep going even when you're unwell. Stay home for a day. The place will still be standing.",
        ],
        advice: ["rest"],
      },
    },
    偏印: {
      easy: {
        text: [
          "身子的小变化，你都觉得出来。晚饭吃什么睡得好，吃什么睡不好，心里记一笔。",
          "You notice small things about your body. Find out which dinners let you sleep, and which don't.",
        ],
      },
      hard: {
        text: [
          "你想得多，吃饭没个准点，夜里还上网查毛病，越查越怕。不放心就去问医生。",
          "You think a lot, eat at odd hours, and look up symptoms at night. Close the search, and ask a doctor.",
        ],
        advice: ["ask"],
      },
    },
    正印: {
      easy: {
        text: [
          "你肯照顾自己，吃顿正经饭，早早躺下。有人送汤来，就喝。",
          "You look after yourself: a proper meal, an early night. If somebody brings you soup, take it.",
        ],
        advice: ["rest"],
      },
      hard: {
        text: [
          "躺得多了，反而没劲。饭后下楼走一圈，回来再躺。",
          "Too much rest is tiring, too. After dinner, walk around the block, and then lie down again.",
        ],
      },
    },
  },
};
