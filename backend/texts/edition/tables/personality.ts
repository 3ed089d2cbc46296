import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";

/** By the stem of the month, which shows how one grew up. */
export const faces: Record<TenGod, Passage & Summary> = {
  比肩: {
    summary: [
      "不用人催，你自己就跑起来；有些路，慢慢走也行。",
      "You're at your fastest next to somebody else. Not everything you do has to be a race.",
    ],
    text: [
      "你的劲头，多半是跟身边的人比出来的。月柱（出生那个月的两个字）讲成长的环境，你的月柱顶上是{monthStem}，叫比肩，就是肩并着肩：兄弟、同学、邻居家的孩子，个头都差不多。这样长大的人不用催，看看旁边，自己就跑起来了。只是到现在还在看：人家快了，你就觉得自己慢。挑一样不记分的事，打球不数球，唱歌不怕走调。",
      "You run faster with somebody next to you, probably because there always was somebody. The month pillar, the two characters of the month you were born in, describes the air you grew up in. At the top of yours stands Peer, one of your own kind: a brother, a classmate, the kid next door, all about your height. One look to the side, and you sped up. You still look. When somebody else does well, you feel slow, even on a good day. Find one thing to do without keeping score, like tennis with no points or singing off-key.",
    ],
  },
  劫财: {
    summary: [
      "机会露个头，你就看见了；有些东西，不抢也有。",
      "You see your chance before anybody else does. Some things you'd get without running.",
    ],
    text: [
      "你手快，多半是在人多的地方练出来的。出生的那个月，老书写成两个字，叫月柱，讲你小时候身边的人；你的月柱上头是{monthStem}，叫劫财，意思是有人和你分。一桌人吃饭，手慢的夹不着，你就学会了看准再伸筷子。如今菜够了，你还是吃得快。每天让一回，夹菜、排队、进电梯，让别人走前面，看看少了什么。",
      "You're quick, and you probably learned it in a crowd. The month pillar, the two characters of the month you were born in, describes the people you grew up with. On top stands Rob Wealth, an old name for somebody who wants a share of what's yours. At a full table, slow hands stay empty, so you learned to see your moment and take it. There's plenty now, and you still eat fast. Once a day, at the buffet, in line or at the elevator, let somebody go first, and see whether you've missed anything.",
    ],
    advice: ["wait"],
  },
  食神: {
    summary: [
      "别人要练的，你玩着就会了；你自己倒没当回事。",
      "What others have to practice, you do for fun, and you've never thought much of it.",
    ],
    text: [
      "小时候大概有人由着你慢慢玩，所以你到现在做事也不慌。月柱是出生那个月的两个字，也讲家里的气氛；你的月柱上头坐着{monthStem}，叫食神，说的是吃、玩，还有手里正做着的东西。这样长大的人，拿手的事做起来不费劲，就以为谁都会，随手送了人。有人夸你，说声谢谢就停，别补一句“随便弄弄”。",
      "Somebody probably let you play for as long as you liked, and you're still happiest with something in your hands. The month pillar, two characters for the month of your birth, keeps the mood of those years. At the top of yours sits Eating God, in charge of food, play and whatever your hands are making. What such a child does best never feels like work. So you think that everybody can do it, and you give it away. When somebody praises you, say thank you and stop there. Leave out “Oh, it was nothing.”",
    ],
  },
  伤官: {
    summary: [
      "你总能想出更好的办法，就是听不得“一向如此”。",
      "You usually find a better way, and you can't stand hearing that it's always been done like this.",
    ],
    text: [
      "你不肯照搬，大概是小时候问“凭什么”问惯了。月柱（出生那个月的两个字）讲人是怎么长大的，你的月柱顶上是{monthStem}，叫伤官，说的是聪明，也是爱跟规矩顶牛。规矩多、道理少的地方，孩子会一条一条自己查，所以你总有新办法，也总有一场小架要吵。碰上讨厌的规矩，问清它是为了什么，有道理，就省下一架。",
      "You were probably the child who asked, “Who says?” and you still won't do a thing just because everybody does. At the top of your month pillar, the two characters for the month of your birth, stands Hurting Officer: clever, funny, and suspicious of every rule. Where there are many rules and few reasons, a child learns to check each one. That's why you find better ways, and why some people find you difficult. When a rule annoys you, ask what it's for. A good reason saves you an argument.",
    ],
    advice: ["ask"],
  },
  偏财: {
    summary: [
      "你跟谁都聊得来，就是不大会过没事的日子。",
      "You can talk to anybody. An empty afternoon is another matter.",
    ],
    text: [
      "从小身边人来人往，你大概没来得及学会怕生。出生那个月的两个字叫月柱，讲孩子眼里的世界；你的月柱顶上是{monthStem}，叫偏财，也就是机会和打交道：今天来客，明天出门，东西换来换去。你到哪儿都能坐下来聊，难的是没事的那一天，你会以为哪里不对，给自己找一件。闲得发慌就躺十分钟，也许你只是累了。",
      "With people coming and going all through your childhood, you probably never got around to being shy. The month pillar, the two characters of your birth month, shows the world as a child saw it. At the top of yours stands Indirect Wealth, the sign of chances and of dealing with people: guests today, a trip tomorrow. You can sit down next to anybody and start talking. What's hard is a day when nothing happens. You think something's wrong, and you go looking for something to do. Lie down for ten minutes first. You may just be tired.",
    ],
    advice: ["rest"],
  },
  正财: {
    summary: [
      "交给你的事，谁都放心；你欠自己的，是几个午觉。",
      "People can rely on you. What you owe yourself is a few naps.",
    ],
    text: [
      "你做事踏实，这一手大概是跟着大人干活学来的。月柱（出生那个月的两个字）讲你长大的那些日子，你的月柱顶上是{monthStem}，叫正财，也就是一分力气换一分东西：碗洗完了才能玩。这样的孩子长大了靠得住，只是事情没做完，坐着都不安心。每星期留一样不用先挣到的好东西，比如一个午觉，活儿没完也照睡。",
      "You do things properly, and you probably learned it over chores, next to somebody bigger. The month pillar, the two characters of the month you were born in, shows what kind of days you grew up in. At the top of yours stands Direct Wealth, something earned for something done: first the dishes, then the game. People can count on a child like that. But now you can't sit down until everything's done, and everything never is. Once a week, enjoy something you haven't earned, such as a nap with the dishes still in the sink.",
    ],
    advice: ["rest"],
  },
  偏官: {
    summary: [
      "你对别人松，对自己紧；真出了急事，你反而最稳。",
      "You're easy on others and hard on yourself, and when things go wrong, you're the calm one.",
    ],
    text: [
      "你的利落，像是从小被要求出来的。月柱（出生那个月的两个字）讲成长的环境，你的月柱顶上是{monthStem}，对{stem}来说叫偏官，也就是要求和压力。这样长大的人，很早就学会准时、手快、不给人添麻烦，急事来了也不慌。代价是总觉得自己做得不够好。动手之前，先写下做到哪一步算好；到了那一步，就停。",
      "You're quick and reliable, probably because somebody expected it of you early. The month pillar describes the air you grew up in, and at the top of yours stands Seven Killings, a fierce old name for pressure and high demands. Children raised under it learn to be on time, to be fast, and not to be a bother. They also learn to think that it's never quite enough. Before you start something, write down what “good enough” looks like. When you get there, stop.",
    ],
    advice: ["rest"],
  },
  正官: {
    summary: [
      "大家信得过你；你自己喜欢什么，也该算一票。",
      "People trust you to do the right thing. What you'd like deserves a vote, too.",
    ],
    text: [
      "你懂分寸，大概是因为很小就有人把规矩讲给你听。月柱是出生那个月的两个字，讲大人怎么教孩子；你的月柱上头是{monthStem}，叫正官，也就是秩序和责任：几点回家，见人怎么叫，都有说法。懂事的孩子常被夸，夸久了，点个菜也要先看大家的意思。每星期有一件小事不问谁，坐哪儿、看什么、穿不穿那件红毛衣，照自己想的来。",
      "You know how to behave, probably because somebody explained the rules to you early. The month pillar, two characters for the month of your birth, tells how you were raised. At the top of yours stands Direct Officer, the sign of order and duty: when to be home, and what to say to whom. Well-behaved children get praised, and after enough praise, they can tell you what everybody else would like for lunch, and not what they'd like themselves. Once a week, decide some little thing without asking: where to sit, what to watch, whether to wear the red coat.",
    ],
  },
  偏印: {
    summary: [
      "你想到的，常常没人想到；难的是讲给他们听。",
      "You think of things that nobody else thinks of. Getting them across is the hard part.",
    ],
    text: [
      "你看事情的角度和别人不同，多半是一个人待出来的。月柱（出生那个月的两个字）讲小时候的日子，你的月柱顶上是{monthStem}，叫偏印，说的是独处，和一些冷门的心思。没人陪的下午，孩子自己解闷，自己猜大人的意思，猜着猜着，就看见了事情的背面。讲给别人听就难了：人家一愣，你就说“算了”。别算了，问他卡在哪一句。",
      "You see things from an angle of your own, and you probably found it while you were alone. The month pillar, the two characters of your birth month, is about your childhood. At the top of yours stands Indirect Resource, the sign of odd ideas and of time by oneself. On a long afternoon with nobody around, a child works out what the grown-ups really mean, and gets used to looking behind things. Then you try to explain what you saw. Somebody looks puzzled, and you say, “Never mind.” Ask where you lost them instead.",
    ],
    advice: ["ask"],
  },
  正印: {
    summary: [
      "你对人有耐心，也帮得快，有时候帮早了一步。",
      "You're patient with people and quick to help, sometimes a moment too quick.",
    ],
    text: [
      "你有耐心，像是从前有人一遍一遍教过你。月柱（你出生的月份，写作两个字）讲谁在你身边，你的月柱顶上是{monthStem}，叫正印，也就是老师和照顾你的人。问了有人答，摔了有人扶，你也这样待人：别人刚低头看鞋带，你已经蹲下去替他系好了。他谢谢你，第二天还是不会系。看人卡住了，数到十再伸手，他也许正要学会。",
      "You probably got your patience from somebody who never minded explaining a thing twice. The month pillar, two characters for the month you were born in, shows who was near you. At the top of yours stands Direct Resource, the sign of teachers and of everyone who looked after you. You treat people the same way. Somebody frowns at a form, and you've filled it out for them. They thank you, and next year they still can't do it. When somebody's stuck, count to ten before you help. They may be just about to get it.",
    ],
    advice: ["wait"],
  },
};

/** With other people, by the pattern. */
export const company: Record<TenGod, Passage> = {
  比肩: {
    text: [
      "你跟谁说话都是一个调子，对门卫和对校长一样。老书把你的盘叫建禄格，说的是自己站得住的人，所以你不巴结谁，也不占谁便宜。为难的是想对你好的人：请你一顿，你第二天就请回来，人家还没来得及高兴。下回有人请客，说声谢谢，一个月里不许还。",
      "You talk to everybody in the same tone, from the head of the company to the kid at the register. Your pattern, Establishment of Lu, belongs to people who stand on their own feet, so you don't flatter anybody and don't owe anybody. It's hard on those who'd like to be nice to you: they buy you dinner, and you've paid it back before they could enjoy it. Next time, let them, and don't return the favor for a month.",
    ],
  },
  劫财: {
    text: [
      "朋友受了委屈，头一个站起来的是你。你的盘是{pattern}，同类多，出手快，谁动了你的人，就像动了你。痛快是痛快，只是你往往听了一头就上了阵；等你替他吵完，他们俩已经和好，剩你一个还在生气。站起来以前，先问一句：“后来呢？”",
      "When somebody wrongs a friend of yours, you're the first one on your feet. Your pattern is called {pattern}, an old name for people who share everything, enemies included. You're a good friend to have. But you tend to march off after half the story. By the time you've said your piece, the two of them have made up, and only you are still angry. Before you get up, ask, “And then what happened?”",
    ],
    advice: ["ask"],
  },
  食神: {
    text: [
      "有你在，大家吃得香，坐得久。食神格带来口福和好心情，你不用招呼，人自己就往厨房里凑。可一桌人说说笑笑，站着的总是你，自己那碗早凉了。再请客，说好一人带一个菜，你只管摆筷子，摆完就坐下。",
      "People eat better and stay longer when you're around. Your pattern, Eating God, likes company at the table, and guests end up in your kitchen without being asked. While they're laughing, you're on your feet, and your own plate went cold some time ago. The next time you have people over, ask each of them to bring a dish. Your job is to put out the forks and sit down.",
    ],
    advice: ["ask"],
  },
  伤官: {
    text: [
      "场面一冷，大家就等你开口。伤官格的人藏不住话，别人憋了半天的，你一句就说破，满屋子都笑。只有被你说中的那个，笑完了，回到家还在想。同一个人，一个晚上只逗一回；第二天见了他，先夸一句。",
      "When a party goes quiet, people look at you. Your pattern, Hurting Officer, can't let a good line go, and in one sentence you say what everybody has been thinking. The whole room laughs. The one you were right about laughs, too, and is still thinking about it at midnight. Tease the same person only once in an evening, and have something nice to say to them the next day.",
    ],
  },
  偏财: {
    text: [
      "在人堆里，你是记得住人、也舍得给的那一个。偏财格的记性长在人身上：谁在找房子，谁不吃香菜，哪两个朋友早该认识，你都有数。你送得最多的是时间，朋友还以为你从来不累。下回赴约，进门就说好几点走，到点就走，没人会怪你。",
      "In any group, you're the one who remembers people and gives freely. Your pattern, Indirect Wealth, has a memory for who's looking for an apartment, who can't stand cilantro, and which two friends should have met years ago. What you give most of is time, and your friends think you never get tired. Say when you're leaving as you walk in, and then leave. Nobody will mind.",
    ],
    advice: ["rest"],
  },
  正财: {
    text: [
      "你对人的好，都在手上。正财格的人记得住实在的东西：谁家水龙头漏，谁的门关不严，你来的时候，扳手和螺丝都带着。修好了，你擦擦手就走，人家想跟你说的话还在嘴边。下回先坐下喝茶：龙头滴了一个月，不差这一刻钟。",
      "You're kind with your hands. Your pattern, Direct Wealth, keeps track of useful things: whose faucet drips, and whose door won't close. When you come by, you have the wrench and the screws with you. Then it's fixed, you wipe your hands and go, and whatever they wanted to tell you has to wait. Have the coffee first. The faucet has been dripping for a month, and it can drip for another fifteen minutes.",
    ],
  },
  偏官: {
    text: [
      "你一安静，别人就以为你在生气。偏官说的是压力，偏官格的人把它带在脸上：眼神直，话短，心里不过在想末班车几点、谁还没吃饭。不熟的人这时候不敢搭话，熟的人知道，真出了事，该站到你旁边去。进门头五分钟，说一件不要紧的，堵车、天气、楼下的猫，大家的肩膀就松下来了。",
      "When you go quiet, people think you're angry. Your pattern, Seven Killings, stands for pressure, and you wear it on your face: a straight look and few words, while you're only wondering when the last train leaves and who hasn't eaten. Strangers don't dare to talk to you then. Friends know who to stand next to when there's trouble. For the first five minutes, talk about something that doesn't matter, like the traffic or the neighbor's cat, and watch everybody's shoulders come down.",
    ],
  },
  正官: {
    text: [
      "别人在你面前，会不知不觉坐直。正官格的人走到哪儿，哪儿就有了规矩：分钱、保管钥匙、劝架，大家都找你。敬重是敬重，他们也只把整理好的那一面给你看，狼狈的事都说给别人听去了。想走近一点，就约他们做件会弄脏手的事：包饺子、腌咸菜、给花换盆，做着做着，谁也坐不直。",
      "People sit up a little straighter when you come in. Your pattern, Direct Officer, brings order into a room, so you're the one who holds the keys, splits the bill and settles the argument. They respect you, and they show you the tidy side of their lives. The messy stories go to somebody else. If you'd like to hear them, do something messy together. Nobody sits up straight with flour on their hands.",
    ],
  },
  偏印: {
    text: [
      "人一多，你就挑靠边的椅子。偏印格的心思走小路，先看后说：你坐上半天才开口，那句话第二天还有人在传。不熟的人看不出你听得入神，以为你不喜欢他们。去人多的地方，早到半小时，趁屋里只有三四个人，先和他们说上话，后面怎么安静都行。",
      "In a crowd, you take the chair at the edge. Your pattern, Indirect Resource, takes the side roads, and it likes to look before it speaks. It may be an hour before you say anything to the whole table, and then it gets quoted the next day. People who don't know you can't tell that you're enjoying yourself. They think you don't like them. Come half an hour early, while there are only three or four people to talk to. After that, you can be as quiet as you please.",
    ],
  },
  正印: {
    text: [
      "心里有事的人，头一个打给你。正印格的人像老师，也像家里那个照顾人的：谁的事你都记得前因后果，也从不笑话谁。只是认识了十年，他们说得出你的好，说不出你最近在愁什么。人家问“你呢”，别再说“老样子”，讲一件这星期的事，越小越好。",
      "When something's wrong, you're the one people call. Your pattern, Direct Resource, looks after people: you remember how each story began, and you never laugh at the wrong moment. But after ten years, your friends can say what's good about you, and not what's been worrying you lately. When they ask, “And you?” don't say, “Same as ever.” Tell them one thing that happened this week. The smaller, the better.",
    ],
  },
};

/** What one overlooks, by the heaviest group of the chart. */
export const blindSpots: Record<KinGroup, Record<"weak" | "firm", Passage & Practice>> = {
  peers: {
    weak: {
      text: [
        "你的盲点，是怕落下。盘里和你同类的字不少，撑你的字却不多，人多的地方你才踏实。大家都报名，你也报名；大家都说好吃，你就再添一碗。一个月下来，日子挺满，没有一样是你挑的。答应以前想一想：要是只有我一个人，还去不去？",
        "Your blind spot is that you hate to be left out. There are many of your own kind in your chart and not much to hold you up, so you feel safest in a crowd. Everybody signs up, and so do you. Everybody stays for one more, and so do you. At the end of the month your days were full, and none of it was your idea. Before you say yes, ask yourself whether you'd go alone.",
      ],
      practice: [
        "这星期有一顿饭，吃你一个人最想吃的。",
        "Once this week, eat exactly what you'd choose if nobody else were there.",
      ],
    },
    firm: {
      text: [
        "你的盲点，是以为别人和你一样。盘里和你同类的字最重，看谁都像看自己：你要是爱听直话，就对谁都直说；要是不爱过生日，连人家的也省了。你是好意，对方要的也许正相反。想想他上回真正高兴是为了什么，照那个再来一次。",
        "Your blind spot is thinking that other people are like you. Your own kind weighs the most in your chart, and so you see yourself everywhere. If you like the plain truth, everybody gets it from you. If you don't care about birthdays, you skip everybody else's. You mean well, and they may want the very opposite. Think of the last time you made one of them really happy, and do that again.",
      ],
      practice: [
        "给人送礼、请人吃饭以前，先问他喜欢什么，问完照做。",
        "Before your next gift or invitation, ask what the other person likes, and go with the answer.",
      ],
      advice: ["ask"],
    },
  },
  output: {
    weak: {
      text: [
        "你的盲点，是给得太满。盘里往外给的字最重，补回来的却少。人家问一句，你答三页；人家请你看一眼信，你替他重写了一遍。对方说声谢谢就走了，你累得想哭。先给三分之一，看人家还要不要。",
        "Your blind spot is that you give too much of a good thing. The signs for giving and making weigh the most in your chart, and not much comes in to refill them. Asked for directions, you walk along. Asked to look over a letter, you write a new one. You get a quick thank-you, and you're so worn out that you could cry. Give a third of it, and see whether they want more.",
      ],
      practice: [
        "今天回消息，每条不超过两行。",
        "For one day, give people exactly what they ask for, and nothing extra.",
      ],
      advice: ["hold"],
    },
    firm: {
      text: [
        "你的盲点，是替别人把话说完。盘里爱说爱做的字最重，你又有力气，脑子总比对话快一拍：人家刚说到“我想”，你已经递上三个办法。办法多半是好的，可他要说的也许是另一件事，以后就不说了。开口以前，先把他最后那半句重复一遍，他多半会接着往下讲。",
        "Your blind spot is that you solve things before you've heard the end. The signs for talking and doing weigh the most in your chart, and you have the energy to go with them, so your head is always a beat ahead of the conversation. Somebody says, “I was thinking,” and you hand them three solutions. They're probably good ones. But the sentence was going somewhere else, and next time they won't start it. Before you answer, repeat their last few words. They'll usually go on.",
      ],
      practice: [
        "今天挑一次谈话，只提问，不出主意。",
        "Pick one conversation today in which you only ask questions and offer no solutions.",
      ],
      advice: ["hold", "ask"],
    },
  },
  wealth: {
    weak: {
      text: [
        "你的盲点，是“我来”说得太快。盘里要你操心的事很重，你自己的力气却轻。白天样样接住，到了晚上，耐心用完了，碰上的偏偏是最亲的人。有人开口求你，先别答应，隔一夜再回话，那时候你就知道想不想接了。",
        "Your blind spot is how fast you say “I'll do it.” Your chart is heavy with things to take care of and light on the strength to carry them. All day you catch whatever's thrown, and by evening your patience is gone, just when the people you love come home. When somebody asks you for something, don't answer until the next morning. By then you'll know whether you want to.",
      ],
      practice: [
        "把这句话存进手机，这星期用三次：“我看一眼日程，明天回你。”",
        "Save this sentence on your phone and use it three times this week: “Let me check my calendar and tell you tomorrow.”",
      ],
      advice: ["wait"],
    },
    firm: {
      text: [
        "你的盲点，是什么都要有个用处。盘里最重的是钱和实事，你也忙得过来，日子就排得满满当当：散步顺路买酱油，见朋友顺便还东西，连睡觉都是为了明天。跟你在一起的人，有时弄不清自己是客人，还是今天要办的第四件事。每星期留一个下午，空着手出门。",
        "Your blind spot is that everything has to be good for something. Money and practical things take up the most room in your chart, and you can handle them, so you do. You go out for milk and call it a walk. You drop in on a friend, and it's to return a book. You even sleep for the sake of tomorrow. People with you sometimes wonder whether they're company or the fourth errand of the day. Once a week, go out for an afternoon with nothing to do.",
      ],
      practice: [
        "这星期散一回步，不买东西，不打电话，也不数步数。",
        "Take one walk this week without buying anything, calling anybody or counting your steps.",
      ],
      advice: ["rest"],
    },
  },
  officer: {
    weak: {
      text: [
        "你的盲点，是把别人随口一说当成命令。盘里别人的要求很重，你自己的底气却薄。有人说“这阳台真该扫扫了”，他已经在聊别的，你已经拿起了扫帚。忙到天黑，做的全是别人的“该”，自己那件还没动。再听见这个字，先问：急吗？多半不急。",
        "Your blind spot is that you take a passing remark for an order. Your chart is full of demands, and there's little on your own side to set against them. A rule you can at least argue with. But somebody says, “This porch could use a good sweep,” and they're still talking when you come back with the broom. By evening you've done everybody's “should” except your own. When you hear that word, ask, “Is it urgent?” It usually isn't.",
      ],
      practice: [
        "这星期，把三句“我得”改成“我想”或者“我不想”，看看哪句是真的。",
        "Three times this week, change “I have to” into “I want to” or “I don't want to,” and see which one is true.",
      ],
      advice: ["ask"],
    },
    firm: {
      text: [
        "你的盲点，是没人催的事永远排在最后。盘里责任最重，你也接得住：别人托的、答应过的，一件不落。只有自己想要的那几样，从来没人来查：学游泳，看海，睡一个长长的午觉，一年推一年。给它找个会等你的人，约好哪天在哪儿见，你就会去了。",
        "Your blind spot is whatever nobody asks you to do. Duty weighs the most in your chart, and you're up to it: no promise forgotten, no deadline missed. But nobody checks on the things that only you want, the swimming lessons, the trip to the ocean, the long nap on a Sunday, and they keep moving to next year. Use what works on you. Make a date with somebody who'll be standing there waiting.",
      ],
      practice: [
        "挑一件只有你自己想做的事，今天约个人，定下日子。",
        "Pick something that only you want to do, find somebody to come along, and set the date today.",
      ],
      advice: ["ask"],
    },
  },
  resource: {
    weak: {
      text: [
        "你的盲点，是听了别人的主意，就把自己的扔了。盘里老师和照应的字最重，自己的主心骨却细：人家一开口，你就觉得他比你懂。照着做了半个月，处处别扭，才想起自己原来那个更合适。问人以前，先把你的答案说给他听，再听他的。",
        "Your blind spot is that you ask too many people. Your chart has plenty of teachers and helpers in it, and your own voice is a small one. When something comes up, you call around. Five people have five opinions, all of them sensible. You're more confused than before, and in the end you listen to the loudest. Ask one person, and tell them your own answer before you hear theirs.",
      ],
      practice: [
        "想打电话问人的时候，先把自己的答案写在纸上。",
        "Before you call anybody for advice, put your own answer on paper.",
      ],
      advice: ["ask"],
    },
    firm: {
      text: [
        "你的盲点，是让人等。盘里想事、学东西的字最重，一句回话，你要想周全了才肯给：请柬搁了两个星期，礼物挑到人家过完生日。你是用心，那边只看见没动静，就去问别人了。先回一句“收到了，星期四告诉你”，再慢慢想。",
        "Your blind spot is believing that what you've thought, you've said. The signs for thinking and learning weigh the most in your chart, and you go over things in your head until they're settled. You've thanked people in there, and you've apologized beautifully. They're still waiting to hear from you, and after a while they ask somebody else. When you know what you want to say, send one line. It doesn't have to get any better first.",
      ],
      practice: [
        "想一想谁还在等你的回话，今天回他，一句就行。",
        "Think of somebody who's still waiting for your answer, and send it today. One line will do.",
      ],
      advice: ["speak"],
    },
  },
};
