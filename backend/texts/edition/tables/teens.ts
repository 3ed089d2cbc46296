/*
 * Holds the reading texts addressed to teenagers as one constant, with no logic of its own. A text
 * is reached by chapter and then by a key for the chart's finding: one of ten stems in the opening
 * chapter, one of five relations in personality, career, marriage, family and luck, and a
 * three-way result in learning and health. The wording states that finding as fact, so an entry
 * only reads true for a chart its key describes; the hot health text, for example, says the chart
 * lacks Water. The import is type-only and leaves nothing behind at run time.
 */
import type { ForTeen, Young } from "#/backend/texts/edition/young";

/**
 * Summary, text and practice are pairs, Chinese at index 0 and English at index 1, so edit both
 * together and keep the order. Advice is a list of keys, not prose. In health, the hot and cold
 * texts carry a literal {month} in both languages, which has to be replaced before display;
 * neither has none. The noGender entry in luck covers a reader whose gender is blank, as the
 * ten-year direction can't be counted; it has no practice or advice, so handle their absence. It
 * promises seven other chapters, matching eight top-level keys minus luck, so adding or removing a
 * chapter makes that sentence wrong.
 */
export const teens: Young<ForTeen> = {
  overview: {
    甲: {
      summary: [
        "你有主见，也守得住；当面认不了错，就发条消息。",
        "You know your direction. When an apology won't come out, type it.",
      ],
      text: [
        "你认准一个方向，就会一直往那边长。代表你的甲木，是一棵不爱拐弯的大树：报了八百米，下雨也去练；说了不抄作业，急得掉眼泪也不抄。难的是低头。你心里早知道错了，那句“对不起”就是出不了口。当面说不出，就发条消息，四个字够了：“刚才怪我。”",
        "Once you know where you're going, you keep growing that way. The sign for you is Jia Wood, a tall tree, and it doesn't do corners. You signed up for track, so you run in the rain, and you won't copy homework even when you're close to tears over it. Bending is harder: you know that you were wrong long before you can say so. If it won't come out in person, send a message. “That was my fault” is enough.",
      ],
      practice: [
        "今天跟一个人说：“这件事，你说得对。”",
        "Tell one person today, “You were right about that.”",
      ],
      advice: ["speak"],
    },
    乙: {
      summary: [
        "你学谁像谁，所以坐在谁旁边，值得挑一挑。",
        "You pick up a lot from the people around you, so choose your neighbors well.",
      ],
      text: [
        "跟谁待得久，你就会越来越像谁。代表你的乙木是一根藤，长成什么样，要看旁边有什么可攀。同桌爱画画，你的本子上也有了小人；同桌上课聊天，你也漏听半节。换班、换座位对你是大事，头两个星期不自在，很平常。选社团的时候，找一个你愿意像他的人，坐到旁边去。",
        "You grow to be like the people you sit next to. The sign for you is Yi Wood, a vine, and a vine takes the shape of whatever it climbs. If your neighbor draws, there'll soon be dragons in your notebook. If your neighbor talks, you miss half the lesson, too. A new class is a big thing for you, and two strange weeks at the start are normal. When you choose a club, look for somebody you'd like to be more like, and take the chair next to them.",
      ],
      practice: [
        "跟一个你佩服的同学，学一个小习惯，用一个星期。",
        "Borrow one small habit from a classmate you admire, and keep it for a week.",
      ],
      advice: ["begin"],
    },
    丙: {
      summary: [
        "你让大家高兴；自己没电的日子，也可以说。",
        "You cheer everybody up. On a cloudy day, you're allowed to say so.",
      ],
      text: [
        "你一进门，屋里就暖和起来。代表你的丙火是太阳，对谁都亮：同桌、食堂阿姨、隔壁班叫不出名字的人，都见过你笑。日子长了，大家以为你天天高兴，你也不好意思不高兴。太阳也有阴天，找一个朋友说：“今天我没电了。”要是连着两个星期都提不起劲，去跟学校的心理老师聊聊。",
        "When you come in, the room gets warmer. The sign for you is Bing Fire, the sun, and it shines on everybody: your best friend, the lady in the cafeteria, kids whose names you don't know. After a while, people expect you to be cheerful, and you play along on days when you aren't. Tell one friend, “I'm out of battery today.” If it stays gray for two weeks, talk to the school counselor.",
      ],
      practice: ["今天单独跟一个朋友走一段路，就你们两个。", "Walk somewhere with just one friend today."],
      advice: ["speak"],
    },
    丁: {
      summary: [
        "你专心的时候看得最清楚，要护住那一个钟头。",
        "You see the most when you're left in peace. Protect that hour.",
      ],
      text: [
        "你一次只看一样东西，看得特别清楚。代表你的丁火是一盏灯：几何题里藏着的那条线，朋友没说完的半句话，你都看得见。你最怕打断，手机响一声，要过好一会儿才接得上。写作业以前跟朋友说好，八点半以后再聊，然后把声音关掉。",
        "You look at one thing at a time, and you see it better than anybody. The sign for you is Ding Fire, a lamp: in its light, you find the trick in the geometry problem, and the thing your friend didn't say. What throws you off is being interrupted. One buzz from the phone, and you need ten minutes to get back. Before homework, tell your friends that you'll be around at eight thirty, and turn off the sound.",
      ],
      practice: [
        "给一个朋友写张真的纸条，说一件你留意到的好事。",
        "Write somebody a real note, on paper, about something good you noticed.",
      ],
      advice: ["hold"],
    },
    戊: {
      summary: [
        "大家信得过你；太重的秘密，要交给大人。",
        "People trust you. When a secret's too heavy, hand it to a grown-up.",
      ],
      text: [
        "朋友有了心事，头一个会来找你。代表你的戊土是一座山，昨天这样，今天还这样，跟你说话让人安心。你心里也就存了不少别人的秘密。多数秘密存着就好，有一种别替人守着：有人说想伤害自己，或者正在被人欺负。当天就告诉学校的心理老师，这不是出卖朋友。",
        "When your friends are in trouble, you're the one they come to. The sign for you is Wu Earth, a mountain, and it's the same today as it was yesterday, which calms people down. It also means that you carry a lot of secrets. Most of them are fine where they are. One kind isn't yours to keep: when somebody talks about hurting themselves, or is being hurt. Tell the school counselor that same day. You aren't betraying anybody.",
      ],
      practice: [
        "今天换你来说：跟一个朋友讲一件你自己的烦心事。",
        "Today it's your turn. Tell a friend about something that's bothering you.",
      ],
      advice: ["speak"],
    },
    己: {
      summary: [
        "你很会照顾；答应的事太多，就退掉一件。",
        "You're good at looking after things. When there are too many, give one up.",
      ],
      text: [
        "你照管的东西，多半会越长越好。代表你的己土是园子：同学不会的题，你讲三遍也不叹气；窗台上那盆没人管的绿萝，是你在浇水。园子里种得太满，就会挤。数一数这学期你答应了几件事，哪一件早就没意思了，去说一声：“下学期我不参加了。”",
        "What you look after tends to do well. The sign for you is Ji Earth, a garden. You'll explain a math problem three times without sighing, and the plant on the classroom windowsill is alive because of you. A garden can get too full, though. Count what you've said yes to this semester. If one of those things stopped being fun long ago, tell the people there that you won't be back next semester.",
      ],
      practice: [
        "今天自己的作业写完了，才去给别人讲题。",
        "Today, finish your own homework before you help with anybody else's.",
      ],
      advice: ["finish"],
    },
    庚: {
      summary: [
        "你不怕难；跟朋友断交这种事，隔一夜再说。",
        "Hard things don't scare you. Sleep on it before you end a friendship.",
      ],
      text: [
        "越难的事，你越来劲。代表你的庚金是铁，敲几下，更亮：别人跳过的最后一道大题，你要再试一遍；有人被欺负，你会站出来。铁打成刀，也快得很：吵一架，你就把人拉黑了，第二天看见好笑的，又想发给他。手指停在“删除”上的时候，等到明天早上。",
        "The harder it gets, the more you want to do it. The sign for you is Geng Metal, iron, which gets brighter with every knock. You're still working on the last problem when the others have put down their pens, and you speak up when somebody's being picked on. Iron also cuts fast. After one fight you've blocked your friend, and the next day you see something funny that you'd love to send them. Keep your finger off “Block” until the morning.",
      ],
      practice: [
        "家里有什么小东西坏了？问过大人，自己修修看。",
        "Find something small that's broken at home, ask if you may, and try to fix it.",
      ],
      advice: ["wait"],
    },
    辛: {
      summary: [
        "你看得很细；别人随口一句话，找朋友问个准。",
        "You notice everything. When a remark hurts, check it with an honest friend.",
      ],
      text: [
        "你的眼睛很细，看自己也一样细。代表你的辛金是银子，亮，也容易留下印子。手抄报数你做得最精致；可是有人随口说一句你的头发，你能照三天镜子。说的人大概中午就忘了。去问一个说话实在的朋友：“真有那么怪吗？”听完回答，就不用再问镜子了。",
        "You have a very sharp eye, and you use it on yourself, too. The sign for you is Xin Metal, fine silver, which shines and is easily scratched. Your poster is the neatest in the class. Then somebody says something about your hair, and you check the mirror for three days. They'd probably forgotten it by lunch. Ask an honest friend, “Does it really look that weird?” Then believe your friend and leave the mirror alone.",
      ],
      practice: [
        "今天有一样作业，检查一遍就合上，不再改。",
        "Check one piece of homework once today, close it, and leave it closed.",
      ],
      advice: ["ask"],
    },
    壬: {
      summary: [
        "你样样好奇；定个日子，让人等着看。",
        "You're curious about everything. Set a date, and let somebody wait for it.",
      ],
      text: [
        "你什么都好奇，这一样还没玩够，眼睛已经看着下一样了。代表你的壬水是大河，拐个弯，又有新鲜的：上个月是吉他，这个月是滑板，书桌底下还有半个机器人。没有期限的事，你会一直留到最后那晚。给它定个日子，那头要有人等着，比如跟朋友说：“星期五拿给你看。”",
        "You're curious about everything, and you always have one eye on the next thing. The sign for you is Ren Water, a wide river, and there's something new around every bend. Last month it was the guitar, this month it's a skateboard, and half a robot lives under your desk. Whatever has no date waits until the very last night. Give it a date, with somebody at the other end: “I'll show you on Friday.”",
      ],
      practice: [
        "从没做完的东西里，挑最小的一样，今天收尾。",
        "Take the smallest thing you never finished, and finish it today.",
      ],
      advice: ["finish"],
    },
    癸: {
      summary: [
        "你很懂别人；陪完朋友，也给自己一点时间。",
        "You understand people. After listening to a friend, take some time for yourself.",
      ],
      text: [
        "别人没说出口的，你也听得见。代表你的癸水是细雨，哪儿都渗得进去：班里谁跟谁不说话了，家里谁今天特别累，你放下书包就知道。听得太多，你会分不清哪份难过是自己的。陪完伤心的朋友，去洗个澡，或者下楼走两圈。回来还剩下的那一点，才是你的。",
        "You hear what people don't say. The sign for you is Gui Water, a soft rain that gets in everywhere. You know who isn't speaking to whom before the bell rings, and who had a bad day at home before you've put down your bag. After a while, you can't tell which of the sadness is yours. When you've been with an unhappy friend, take a shower, or walk around the block. Whatever's left after that is your own.",
      ],
      practice: [
        "今晚写三行日记，只写你自己。",
        "Write three lines in a diary tonight, all of them about you.",
      ],
      advice: ["rest"],
    },
  },
  personality: {
    peers: {
      summary: [
        "有伴你就有劲；分数先看自己的。",
        "Company gives you energy. Look at your own paper before you look at theirs.",
      ],
      text: [
        "有人在旁边跑，你就跑得快。你出生那个月的字和你是同类，在老历法里，这是说身边总有差不多大的人。约了伴背单词，你一次也不缺；一个人背，三天就忘了。麻烦在发卷子的时候，你头一眼找的是别人的分数。把写着分数的那一角折起来，看完错题再打开。",
        "You run faster when somebody's running next to you. The sign of your birth month is one of your own kind, which in the old calendar means that there were always others your age around. With a partner, you never skip vocabulary practice. On your own, it lasts three days. The trouble comes when tests are handed back, and you look for everybody else's grade. Fold down the corner with the number, and open it when you've gone through your mistakes.",
      ],
      practice: [
        "约一个同学，今晚同时开始写作业，写完互相说一声。",
        "Start your homework at the same time as a classmate tonight, and text each other when you're done.",
      ],
      advice: ["ask"],
    },
    output: {
      summary: [
        "你说话有意思；开别人的玩笑，当面敢说才发。",
        "You're fun to listen to. Only type a joke about somebody if you'd say it to their face.",
      ],
      text: [
        "你一开口，旁边的人就想听下一句。你出生那个月的字讲的是表达：点子、笑话、意见，哪样也存不住。面对面的时候，你看得见谁没笑；打在群里就看不见了，还可能被人截图。要发一句关于别人的玩笑，就当那个人正坐在你旁边看。",
        "When you start talking, people want to hear the rest. The sign of your birth month is about showing and telling: ideas, jokes and opinions that won't stay inside. Face to face, you can see who isn't laughing. In a group chat you can't, and somebody may take a screenshot. Before you send a joke about a person, imagine that person sitting next to you and reading along.",
      ],
      practice: [
        "讲一件好笑的事，出洋相的是你自己。",
        "Tell a funny story today in which you're the one who messed up.",
      ],
      advice: ["hold"],
    },
    wealth: {
      summary: [
        "你很能办事；小组的活儿，一开始就分好。",
        "You get things done. In a group, divide up the work on the first day.",
      ],
      text: [
        "你会办事，班里有什么活动，最后常常落到你手上。你出生那个月的字讲的是东西和实事，这样的人清楚谁有音箱，买水要多少钱。坏处是小组作业做着做着，组里只剩你一个人了。头一次碰头就把活儿分开，每一份写上名字，你的名字只写一回。",
        "You get things done, which is why the class party usually ends up with you. The sign of your birth month is about practical matters, and people like this know who owns a speaker and what the juice will cost. It goes wrong in group projects, when by the end you're the whole group. At the first meeting, divide up the work and put a name on every part. Yours goes on one.",
      ],
      practice: [
        "有人请你帮忙带东西，叫他一起去拿。",
        "When somebody asks you to bring something, ask them to come along and carry half.",
      ],
      advice: ["speak"],
    },
    officer: {
      summary: [
        "你靠得住；没有十成把握，也可以举手。",
        "You're reliable. You can raise your hand without being completely sure.",
      ],
      text: [
        "事情交给你，别人就不用再惦记了。你出生那个月的字讲的是规矩和要求，这样长大的人记得住哪天交、交几页。可是一怕出错，你就不举手，会的题也让别人答了。下一堂课，找一道有八成把握的，举一回手。要是考试前总是吃不下、睡不着，告诉班主任，这种事老师见得多。",
        "People can leave something with you and forget about it. The sign of your birth month stands for rules and expectations, and whoever grows up with it knows what's due, and how many pages. But when you're afraid of being wrong, your hand stays down, and somebody else gives your answer. In your next class, raise it once when you're only fairly sure. If you can't eat or sleep before tests, tell your homeroom teacher, who has seen it many times.",
      ],
      practice: [
        "今天说一次“这里我没懂”，说给老师或者同学听。",
        "Say “I don't get this part” once today, to a teacher or a classmate.",
      ],
      advice: ["speak"],
    },
    resource: {
      summary: [
        "你想得深；想好了，晚点说也不迟。",
        "You think things through, and it's fine to come back to them later.",
      ],
      text: [
        "你话不多，说出来的，常常是别人没想到的。你出生那个月的字讲的是学习和照顾，这样长大的人习惯先听：听完一圈，心里转两圈，等你想好了，大家已经在说午饭吃什么。晚一点也照样能说，拿这半句开头：“刚才那件事，我又想了想。”",
        "You don't say much, and when you do, it's often something nobody had thought of. The sign of your birth month is about learning and being looked after, and whoever grows up with it listens first. You hear everybody out and think it over twice, and by then they're talking about lunch. You can still say it. Begin with, “About what we said before, I've been thinking.”",
      ],
      practice: [
        "今天有一次，头一个说出你的想法，课上或者饭桌上都行。",
        "Be the first to say what you think once today, in class or at dinner.",
      ],
      advice: ["speak"],
    },
  },
  career: {
    peers: {
      summary: [
        "你喜欢和大家一起练；选你自己也喜欢的那一样。",
        "You like to practice with others. Choose something you'd like without them, too.",
      ],
      text: [
        "你适合一群人一起练的事：球队、合唱、乐队、划船、桌游社。你的格局（老历法给整张盘取的名字）讲的是同类，也就是跟你差不多的人，有人喊一声“走”，你就来劲了。要留心的是，朋友报什么，你容易跟着报；朋友不去了，你也散了。去过三回以后问问自己：要是一个熟人也没有，我还来不来？",
        "You'd enjoy anything that people practice together: a team, a choir, a band, rowing, a board game club. Your pattern, the name that the old books give a whole chart, is about your own kind. When somebody shouts “Let's go!” you have twice the energy. But it's easy to sign up just because your friends do, and to drift away when they quit. After the third time, ask yourself whether you'd come if you didn't know anybody there.",
      ],
      practice: [
        "这个星期，一个人去看一次朋友都没参加的社团。",
        "Visit a club this week that none of your friends belong to.",
      ],
      advice: ["out"],
    },
    output: {
      summary: [
        "你爱做东西；停在好接着做的地方，早点睡。",
        "You like having something to show. Stop at a good place to go on, and get some sleep.",
      ],
      text: [
        "你适合做得出东西来的事：画画、写故事、剪视频、做点心、演戏、编小游戏。老历法给每张盘取个名字，叫格局，你的格局讲的是点子和手艺，心里有了主意，手就痒。最容易丢的是时间，本来只想改一个镜头，一抬头十一点半了。停在你知道下一步怎么做的地方，贴张纸条，明天坐下来就接得上。",
        "You'd enjoy anything that leaves you with something to show: drawing, stories, videos, baking, acting, a little game you coded yourself. The old books give every chart a name, called its pattern, and yours is about ideas and skilled hands. One good idea makes your fingers itch. What you lose is time. You were only going to fix one scene, and now it's eleven thirty. Stop where you know what comes next, and leave a sticky note. Tomorrow you can start right there.",
      ],
      practice: [
        "用二十分钟做一样小东西，时间一到就送人。",
        "Make something small in twenty minutes, and give it away when the time's up.",
      ],
      advice: ["rest"],
    },
    wealth: {
      summary: [
        "你能把事情办成；没意思的，给它找个用处。",
        "You make things happen. If something's dull, find a use for it.",
      ],
      text: [
        "你适合把一件事真的办成：校庆的摊位、旧书交换、全班春游的路线，养好一缸鱼也算。你的格局，也就是老历法给整张盘取的名字，讲的是实事，去街上问一回价，比做十道应用题记得牢。看不出有什么用的，你就拖着。给它也找个用处：记单词，为了看懂一个游戏；练字，为了给摊位写招牌。",
        "You're good at making things happen: a stand at the school fair, a book swap, the route for a class trip, or a tank of healthy fish. Your pattern, as the old books call the name of a whole chart, is about practical things, and one real price tag teaches you more than ten word problems. What you can't see the use of, you put off. Find a use for it, too: Spanish words for a recipe, or neat handwriting for the sign on your stand.",
      ],
      practice: [
        "找一样你用不上的东西，想好谁用得上，问过家里就送去。",
        "Find something you no longer use, think of who'd like it, ask at home, and give it to them.",
      ],
      advice: ["begin"],
    },
    officer: {
      summary: [
        "目标清楚，你就练得好；也别忘了你为什么喜欢。",
        "A clear goal helps you practice. Check now and then that you still enjoy it.",
      ],
      text: [
        "你适合有规则、有级别的事：围棋、武术、跳水、鼓号队、机器人比赛，或者当裁判。老历法给你的盘取的名字，也就是格局，讲的是规矩和要求，目标越清楚，你练得越稳。时间一长，你可能忘了当初为什么喜欢，只记得下一级哪天考。考过一级，就停两个星期：手痒了，接着练；一点也不想，跟家里商量换一样。",
        "You do well with anything that has rules and levels: chess, martial arts, diving, marching band, a robot contest, or being the referee. The old books sort charts by pattern, and yours is about rules and expectations: the clearer the goal, the better you practice. After a while, you may forget why you liked it, and only know when the next exam is. When you've passed a level, take two weeks off. If you miss it, go on. If you don't, talk with your family about trying something else.",
      ],
      practice: [
        "把你一直在练的那样本事，今天只为好玩做一遍。",
        "Do the thing you always practice just for fun today, with all the mistakes you like.",
      ],
      advice: ["rest"],
    },
    resource: {
      summary: [
        "你钻得深；书本以外，也去看看真的。",
        "You go deep. Leave the book now and then, and see the real thing.",
      ],
      text: [
        "你适合能一路钻下去的题目：星星、鸟、古文字、地图、编程、一门没什么人学的外语。你的格局（一张盘在老历法里的名字）讲的是学习，喜欢上一样东西，你会把它的来历全翻出来。只是看得多，碰得少：认得四十种鸟，三十五种只见过照片。找一位懂行的老师，问问附近哪儿能看到真的。",
        "You'd enjoy a subject that goes on and on: stars, birds, old alphabets, maps, coding, a language that hardly anybody takes. Your pattern, which is the name of a whole chart in the old books, is about learning, and once you like something, you want to know all of it. You read more than you touch, though. You can name forty birds, and you've met thirty-five of them only in photographs. Find a teacher who knows the subject, and ask where you could see the real thing.",
      ],
      practice: [
        "用三分钟，把你最近迷上的东西讲给家里一个人听。",
        "Explain your latest subject to somebody at home in three minutes.",
      ],
      advice: ["out"],
    },
  },
  marriage: {
    peers: {
      summary: [
        "你和好朋友很像；多一个人，也不会少了你。",
        "You and your best friend are a lot alike. There's room for a third.",
      ],
      text: [
        "你的好朋友多半像你，连笑点都长在一处。老历法把出生那天的第二个字留给最亲近的人，你的那个字和你是同类。所以朋友跟别人走近了，你会特别难受，像被搬走了一半。留一件只属于你们俩的小事，比如星期三一起走回家；别的日子，试试三个人怎么玩。",
        "Your best friend is probably a lot like you, and laughs at exactly the same spot. The old calendar keeps the second sign of your birthday for whoever's closest to you, and yours is one of your own kind. When your friend gets close to somebody new, it feels as if half of you had moved out. Keep one small thing for just the two of you, like walking home on Wednesdays. On other days, find out what three can do.",
      ],
      practice: [
        "问好朋友一件你从来没问过的事。",
        "Ask your best friend something you've never asked before.",
      ],
      advice: ["accept"],
    },
    output: {
      summary: [
        "你说话直，也好笑；挑毛病的话，私下讲。",
        "You're honest and funny. Save the criticism for when you're alone together.",
      ],
      text: [
        "跟你熟了就不会闷，你有话直说，还说得好笑。出生那天的第二个字，讲你怎样待最要好的人，你的那个字管说话和点子。越熟，你越不留情：唱歌跑了调，衣服穿反了，你当场就指出来。夸人的话当着大家说；挑毛病的话，留到只有你们两个的时候。",
        "Once people know you, they're never bored: you say what you think, and you make it funny. The second sign of your birthday shows how you treat your closest friends, and yours is in charge of talk and ideas. The better you know somebody, the less you hold back. If they sang a wrong note or their sweater's inside out, you say so on the spot. Give your compliments in front of everybody, and keep the corrections for when it's just the two of you.",
      ],
      practice: [
        "当着别人夸一个朋友，夸得具体一点。",
        "Praise a friend in front of others today, and say exactly what you liked.",
      ],
      advice: ["hold"],
    },
    wealth: {
      summary: [
        "你对朋友大方；真朋友，你空着手去也高兴。",
        "You're generous. Good friends are happy to see you with empty hands, too.",
      ],
      text: [
        "你对朋友大方，零食、笔记、整个星期六，都肯拿出来分。出生那天的第二个字讲你和谁亲、怎样亲，你的那个字管的是东西和照料，喜欢谁，就想给谁带点什么。偶尔也空着手去，看看谁照样高兴见你。要是有人逼你请客，或者拿了你的东西不还，别一个人扛，告诉班主任。",
        "You share with your friends: snacks, notes, your whole Saturday. The second sign of your birthday shows what you're like with people you're fond of, and yours is about things and looking after them. When you like somebody, you want to bring them something. Come with empty hands now and then, and see who's just as glad. If anybody makes you pay for them, or takes your things, don't handle it alone. Tell your homeroom teacher.",
      ],
      practice: [
        "今天请朋友教你一样东西，换你来收。",
        "Let a friend teach you something today, so that you're the one who gets.",
      ],
      advice: ["keep"],
    },
    officer: {
      summary: [
        "你对朋友说话算话；不想的时候，可以说不。",
        "Your friends can count on you. When you don't want to, you can say so.",
      ],
      text: [
        "你答应了朋友，下雨也会到。在你的盘里，最亲近的位子上放着规矩和责任，你对朋友很认真。有时候碰上强势的，去哪儿、跟谁玩都由他定，你就一路点头。找件小事说一句“这回我不想”，好朋友听了，最多愣一下。要是有人拿绝交或者你的秘密来吓你，告诉家里你最信得过的大人。",
        "When you've promised a friend something, you're there, even in the rain. In your chart, the seat of the closest people holds rules and duty, and you take friendship seriously. Now and then you meet a friend who decides everything, and you just nod. Pick something small and say, “Not this time.” A good friend will blink, and that's all. If anybody threatens to drop you or to tell your secrets, go to the grown-up at home you trust most.",
      ],
      practice: [
        "今天有一件事由你来定：坐哪儿，或者玩什么。",
        "Decide something today: where you all sit, or what you play.",
      ],
      advice: ["speak"],
    },
    resource: {
      summary: [
        "一两个懂你的朋友就够；网上的，名字和照片别给。",
        "One or two good friends are enough. Online, keep your name and photos to yourself.",
      ],
      text: [
        "你要的是能说心里话的朋友，一两个就够。盘里留给亲近的人的那个字，讲的是懂得和照顾，所以你交朋友慢，交上了就很久。有时候最懂你的那个人在网上，聊得来是好事，真名、学校和照片别给。谁要你瞒着大人，或者想单独见你，当天就把聊天给家里大人看。",
        "You want friends you can really talk to, and one or two are plenty. The sign that your chart keeps for the closest people is about understanding and care, so you take a while to make a friend, and then you keep them. Sometimes the one who gets you is online. Enjoy the talk, and keep your full name, your school and your photos to yourself. If somebody wants to be a secret, or to meet you alone, show a parent the chat that same day.",
      ],
      practice: [
        "给一个朋友发条消息，说一件今天的小事。",
        "Text a friend about one small thing that happened today.",
      ],
      advice: ["speak"],
    },
  },
  family: {
    peers: {
      summary: [
        "家里有人跟你差不多大；不想被比，可以直说。",
        "Somebody in the family is close to your age. If you hate being compared, say so.",
      ],
      text: [
        "家里最懂你的，大概是跟你年纪差不多的人：哥哥姐姐、弟弟妹妹，或者常见面的表亲。你出生那年的字和你是同类，在这样的家里，东西要分，大人的时间也要分。最难受的是被拿来比。挑个谁也没生气的时候，跟大人说：“说我的时候，只说我，行吗？”",
        "The one who understands you best in your family is probably close to your own age: a brother, a sister, a cousin you see a lot. The sign of your birth year is one of your own kind, and in such a home things get shared, and so does the grown-ups' time. Being compared is the worst of it. Pick a moment when nobody's angry, and say, “When it's about me, could it be only about me?”",
      ],
      practice: [
        "叫上一个兄弟姐妹或者表亲，看一集你们小时候爱看的动画。",
        "Watch a cartoon you loved when you were little, together with a brother, a sister or a cousin.",
      ],
      advice: ["speak"],
    },
    output: {
      summary: [
        "你们家爱说笑；认真的事，开口就讲明。",
        "Your family loves a joke. When you're serious, tell them first.",
      ],
      text: [
        "你们家大概爱说笑，什么事到了饭桌上，都能变成段子。你出生那年的字讲的是吃喝和玩心，在这样的家里长大，嘴会很灵。可有时候你说真的，他们也跟着笑。下回在前面加一句：“这回是认真的。”说完看着他们，自己别笑场。",
        "Your family probably likes to laugh, and by dinnertime everything has turned into a funny story. The sign of your birth year is about food, talk and play, and growing up with it makes you quick with words. But sometimes you mean it, and they laugh anyway. Next time, begin with, “This one's serious.” Then look at them, and try not to grin.",
      ],
      practice: [
        "今晚吃饭，问一个大人：你上学时闯过什么祸？",
        "At dinner, ask a grown-up about the most trouble they ever got into at school.",
      ],
      advice: ["speak"],
    },
    wealth: {
      summary: [
        "家里人的心意在手上；想聊天，就趁一起做事。",
        "Your family shows it by doing things. The best talks happen while your hands are busy.",
      ],
      text: [
        "你们家疼人，大概不用嘴，用手：书包里多出来的橘子，夜里有人替你插上的充电器。你出生那年的字，讲的就是家用和忙碌。大人问来问去，都是“吃了没有”“写完没有”，你会以为别的他们不想听。面对面谈心，两边都别扭；晾衣服、坐车的时候说，容易得多。",
        "In your family, people probably show love by doing things: there's an orange in your bag, and somebody plugged in your phone last night. The sign of your birth year is about the household and all there is to do in it. What you hear is “Have you eaten?” and “Is your homework done?” and you may think that nobody wants to know more. Sitting down for a talk is awkward for everyone. Talk in the car, or while you fold the laundry.",
      ],
      practice: [
        "家里哪件活儿谁都不爱干？今天你悄悄干了。",
        "Do the chore that nobody likes today, and don't mention it.",
      ],
      advice: ["speak"],
    },
    officer: {
      summary: [
        "家里对你期望高；考砸了，连下一步一起说。",
        "Your family expects a lot. Bring the bad grade home together with a plan.",
      ],
      text: [
        "家里对你的期望大概不低，你也很想让他们满意。你出生那年的字，讲的是规矩和要求。考得好，你进门就说；考砸了，卷子在书包里过夜。早点拿出来，连下一步一起讲：“错的是这两种题，我明天去问老师。”要是你怕得不敢回家，或者有人打你，告诉一位你信得过的老师。",
        "Your family probably expects a lot from you, and you'd like to make them happy. The sign of your birth year is about rules and standards. A good grade is out before you've taken off your shoes, and a bad one spends the night in your backpack. Take it out early, together with the next step: “I got these two kinds of problems wrong, and I'll ask about them tomorrow.” If you're ever afraid to go home, or if anybody hits you, tell a teacher you trust.",
      ],
      practice: [
        "跟家里讲一件你做得好、却没人打分的事。",
        "Tell your family about something you did well that nobody graded.",
      ],
      advice: ["speak"],
    },
    resource: {
      summary: [
        "家里有人事事替你想；挑一样，接过来自己管。",
        "Somebody at home thinks of everything. Pick one thing, and take it over.",
      ],
      text: [
        "家里大概有人样样替你想着，书包收好了，苹果也削好了。你出生那年的字，讲的是照顾和教导。小时候这很舒服，现在你有时候会烦，烦完又过意不去。挑一样接过来自己管，闹钟、洗球鞋、星期六的早饭都行，跟他们说一声：“这个以后归我。”",
        "Somebody at home probably thinks of everything for you: your bag's packed, and your apple's been cut up. The sign of your birth year is about care and teaching. That was lovely when you were six. Now it sometimes annoys you, and then you feel bad about being annoyed. Take over one thing, such as the alarm clock, your gym clothes or breakfast on Saturdays, and tell them, “This one's mine from now on.”",
      ],
      practice: [
        "今晚给家里一个人端杯热的，问问他今天过得怎么样。",
        "Bring somebody at home a hot drink tonight, and ask how their day was.",
      ],
      advice: ["begin"],
    },
  },
  learning: {
    in: {
      summary: [
        "你记得牢；盖上例题，自己做一遍才算会。",
        "You remember a lot. Cover up the example, and see if you can do it alone.",
      ],
      text: [
        "你听得懂，也记得牢，到了考试，有时候却写不出来。你的盘往里收的多，往外给的少：笔记抄得整整齐齐，例题一看就明白，轮到自己做，第二步就停住了。看懂例题以后，拿本子把它盖上，从头做一遍。停下来的那一步，就是该去问老师的。",
        "You understand things and remember them, and sometimes, in a test, they won't come out. Your chart takes in more than it gives out: your notes are beautiful, every example makes sense, and when it's your turn, you're stuck at step two. Once you've understood an example, cover it up and do it again from the beginning. The step where you stop is the one to ask your teacher about.",
      ],
      practice: [
        "今晚不翻笔记，画一张图，讲清楚今天学的一样东西。",
        "Tonight, draw something you learned today without looking at your notes.",
      ],
      advice: ["begin"],
    },
    out: {
      summary: [
        "你动手就会；题目看完最后一句再动笔。",
        "You learn on your feet. Read the question to the end before you start.",
      ],
      text: [
        "你动起来学得最快，光坐着听，十分钟就走神了。你的盘往外给的多，往里收的少：实验课你头一个做完，应用题却丢了分，因为题目只看了半句。动笔以前，把最后那句问话念出声，考试的时候在心里念。要背的东西，站着背，走着背。",
        "You learn fastest when you're moving, and ten minutes of listening is about your limit. Your chart gives out more than it takes in. You're the first to finish the experiment, and then you lose points on a word problem because you'd read only half of it. Before you write anything, read the last line of the question aloud, or in your head if it's a test. Whatever you have to memorize, memorize it standing up.",
      ],
      practice: [
        "今天最难的那一点，边走边讲，用手机录下来听一遍。",
        "Walk up and down, explain today's hardest point to your phone, and play it back.",
      ],
      advice: ["wait"],
    },
    even: {
      summary: [
        "你哪科都不差；挑一门，往深里多走一步。",
        "You're fine at everything. Choose one subject, and go a step deeper.",
      ],
      text: [
        "你听课行，动手也行，哪一门都过得去。你的盘收进来的和给出去的差不多，没有哪一科逼着你，也没有哪一科特别抓得住你。老师说你还能更好，你却不知道从哪儿好起。挑一门你最不讨厌的，这个月每次多做一道难题，也许做着做着，就喜欢上了。",
        "You can listen and you can do, and no subject gives you real trouble. Your chart takes in about as much as it gives out, so nothing pushes you, and nothing quite grabs you. Teachers say that you could do even better, and you wonder where to begin. Take the subject you mind the least, and do one extra problem each time this month, a hard one. You may find that you like it.",
      ],
      practice: [
        "问一个同学，他最喜欢的那门课好在哪儿。",
        "Ask a classmate what's so good about their favorite subject.",
      ],
      advice: ["begin"],
    },
  },
  health: {
    hot: {
      summary: [
        "你热得快，停得慢；多喝水，睡前一个钟头放下屏幕。",
        "You heat up fast and cool down slowly. Drink water, and put the screen away before bed.",
      ],
      text: [
        "你热得快，急得也快，到了晚上最难的是停下来。你生在{month}，盘里又缺水，在老历法里，水管的就是歇着。人躺下了，脑子还在跟下午那个人吵架。水壶插在书包外面，下了课就喝两口；睡前一个钟头，不看屏幕，也不跟人争。连着两个星期睡不好，去问校医。",
        "You heat up fast and get angry fast, and in the evening it's hard to stop. You were born in {month}, and your chart is short of Water, which is in charge of resting. You're in bed, and your head is still busy winning this afternoon's argument. Keep your water bottle in the outside pocket of your bag, and drink between classes. For the last hour of the day, no screens and no debates. If you sleep badly for two weeks, ask the school nurse.",
      ],
      practice: [
        "今晚洗完澡，在窗边坐五分钟，耳朵里什么也不放。",
        "After your shower tonight, sit by the window for five minutes with nothing in your ears.",
      ],
      advice: ["rest"],
    },
    cold: {
      summary: [
        "你暖得慢；早上见见光，路上走一段。",
        "Mornings are slow for you. Get some light, and walk a little.",
      ],
      text: [
        "你暖得慢，头两节课，人到了，脑子还在路上。你生在{month}，盘里缺火，在老历法里，火管的是劲头。天一冷你就窝着，窝久了，连朋友也懒得见。早上头一件事是拉开窗帘，上学的路，最后一段走着去。要是几个星期都没精神，连喜欢的事也不想做，请家里人陪你去看医生。",
        "You warm up slowly, and in the first two classes of the day, your head hasn't arrived yet. You were born in {month}, and your chart is short of Fire, which gets people going. When it's cold you curl up at home, and after a while you don't even feel like seeing your friends. Open the curtains before you do anything else, and walk the last part of the way to school. If you've had no energy for weeks, even for things you love, ask a parent to take you to a doctor.",
      ],
      practice: ["约一个朋友，吃完午饭出去走两圈。", "Ask a friend to go for a walk with you after lunch."],
      advice: ["out"],
    },
    neither: {
      summary: [
        "你身体不挑冷热，只挑钟点；周末也别差太多。",
        "Your body likes a steady clock, on weekends, too.",
      ],
      text: [
        "冷一点热一点，你都还好，最怕的是作息忽早忽晚。你的盘不偏冷，也不偏热，身体跟着钟点走。平时十点睡，星期六熬到半夜，第二天睡到中午，星期一早上就像刚下飞机。周末可以晚睡一点，起床别晚过一个钟头，困了下午眯一会儿。哪儿疼了好几天，告诉家里大人，去看医生。",
        "A little too hot or too cold, you're fine. What throws you off is a clock that keeps moving. Your chart leans neither way, and your body goes by the time of day. If you're up half the night on Saturday and asleep until noon on Sunday, then on Monday you feel as if you'd just gotten off a plane. Stay up a little on weekends, but don't get up more than an hour late. Take a nap instead. If something hurts for days, tell a parent, and see a doctor.",
      ],
      practice: [
        "看一眼今晚几点关灯，明天照着来。",
        "Notice what time your light goes out tonight, and do the same tomorrow.",
      ],
      advice: ["keep"],
    },
  },
  luck: {
    peers: {
      summary: [
        "这几年朋友最要紧；拿不准的事，走开一分钟想想。",
        "Friends matter most right now. When you aren't sure, step outside for a minute.",
      ],
      text: [
        "这几年，朋友的分量特别重，他们穿什么、听什么，你都想跟上。老历法每十年算一段路，你现在这一段讲的是同类，也就是身边的同龄人。一起做事很带劲；一起起哄，事后睡不着的常常是你。听见“大家都这样”，就说要上厕所，出去想一分钟。真不想待了，打电话叫家里人来接。",
        "In these years, friends count for more than almost anything, and you'd like to wear what they wear and know the songs they know. The old calendar divides life into stretches of ten years, and yours is now about people your own age. Doing things together is great. When everybody's daring somebody to do something stupid, though, you're the one who can't sleep afterward. If you hear “Everybody does it,” go to the bathroom and think for a minute. If you want to leave, call home and have somebody pick you up.",
      ],
      practice: [
        "跟家里说好一个暗号，发出去，就有人来接你，不多问。",
        "Agree on a code word with your family. If you text it, somebody picks you up, no questions asked.",
      ],
      advice: ["wait"],
    },
    output: {
      summary: [
        "这几年适合练本事；好不好，去问懂的人。",
        "It's a good time to build a skill. Ask somebody who knows, and don't count the likes.",
      ],
      text: [
        "这几年，适合练一样拿得出手的本事。老历法说，你现在这十年走的是点子和手艺的路，唱歌、写东西、做视频，学得快，也想让人看见。发到网上，只有十一个赞，你就以为自己不行。去找一个懂的人看，音乐老师，或者会画画的表姐，问一句：“下回我该练哪儿？”",
        "These are good years for getting really good at something. The old calendar calls the ten years you're in a time for ideas and skills. Singing, writing and making videos come quickly now, and you'd like people to notice. Then you post something, it gets eleven likes, and you think you're no good. Show it to somebody who knows, like your music teacher or a cousin who draws, and ask, “What should I practice next?”",
      ],
      practice: [
        "翻出一件你一年前做的东西，看看现在哪儿做得更好了。",
        "Find something you made a year ago, and see what you'd do better now.",
      ],
      advice: ["ask"],
    },
    wealth: {
      summary: [
        "这几年学着管自己的钱和时间，从一样小东西攒起。",
        "Learn to look after your own money and time. Start by saving for one small thing.",
      ],
      text: [
        "这几年，适合学着管自己的东西：零花钱、时间、房间，还有答应过的事。你现在这十年，老历法说讲的是实事。想要的比从前多，鞋、耳机、人人都有的那款水杯，零花钱到月中就见底了。看中一样，算算要攒几个星期；算完了还想要，就从这星期攒起。",
        "These are good years for learning to look after what's yours: your allowance, your time, your room, your promises. In the old calendar, the ten years you're in are about practical things. You want more than you used to, like the shoes, the headphones and the water bottle that everybody has, and by the middle of the month your money's gone. When you see something you'd like, work out how many weeks you'd have to save. If you still want it after that, start this week.",
      ],
      practice: [
        "数一数你的零花钱，说得出上个星期花在哪儿了吗？",
        "Count your allowance. Can you say where last week's went?",
      ],
      advice: ["keep"],
    },
    officer: {
      summary: [
        "这几年担子不轻；太满的那天，拿掉一样。",
        "There's a lot on your shoulders. Take something out of the fullest day.",
      ],
      text: [
        "这几年，别人对你的要求多，作业、考试、比赛，常挤在同一个星期。你现在这十年，老历法说是学着担责任的时候，能长本事，也真的会累。星期天晚上看看下一周，把最满的那天腾出一块来。要是一想到上学就肚子疼，或者觉得怎么做都没用，去找学校的心理老师，别等。",
        "These years ask a lot of you, and homework, tests and tryouts like to land in the same week. The old calendar calls the ten years you're in a time for learning responsibility. You get stronger, and you also really get tired. On Sunday evening, find the fullest day of the week ahead, and take something out of it. If your stomach hurts whenever you think of school, or if it feels as if nothing you do makes a difference, go and see the school counselor. Don't wait.",
      ],
      practice: [
        "今天留半个钟头，不学也不练，爱干什么干什么。",
        "Keep half an hour free today for whatever you like, as long as it isn't practice.",
      ],
      advice: ["rest"],
    },
    resource: {
      summary: [
        "这几年肯教你的人多；主意听完了，自己定。",
        "Lots of people are happy to teach you. Listen, and then decide for yourself.",
      ],
      text: [
        "这几年，身边肯教你的人多，是打底子的好时候。老历法说，你现在这十年讲的是学习和受照顾，书看得进，别人的话也听得进。可听得太多，你会弄不清自己怎么想。有人替你出主意，谢过他，说你想两天；两天以后，把你自己的决定告诉他。",
        "There are good teachers around you in these years, and what you learn now will last. The old calendar calls the ten years you're in a time of learning and being looked after. You take in books easily, and advice as well. With so much advice, though, it's hard to hear what you think yourself. When somebody tells you what to do, thank them, and say that you need two days. Then tell them what you've decided.",
      ],
      practice: [
        "去跟一位老师聊聊，聊考试不考的东西。",
        "Ask a teacher about something that won't be on the test.",
      ],
      advice: ["wait"],
    },
    noGender: {
      summary: [
        "这一章还差一样，填不填，由你。",
        "This chapter is missing one thing. Whether you add it is up to you.",
      ],
      text: [
        "这一章要讲你现在走的这十年，还差一样：性别没有填。老历法靠它来决定这条路往前数，还是往后数。想看全，到“我的”里点“修改”补上；不想填也行，前面七章照样是写给你的。",
        "This chapter is about the ten years you're in now, and it can't be written yet, because your gender isn't filled in. The old calendar needs it to know whether to count forward or backward. If you'd like to read the chapter, tap “Edit” under “Me” and add it. If you'd rather not, that's fine. The other seven chapters are yours either way.",
      ],
    },
  },
};
