/*
 * Assembles the chapter on work and money out of ready-made sentence pools, each sentence held as
 * a pair with Chinese first and English second. The tables are plain constants keyed by facts of
 * the chart, and `career` uses the reader's values as keys to narrow each table to one or two
 * pools, then hands those to the reader's own functions with a label. Names in braces such as
 * {month} or {wealth} stay untouched here, so both halves of a pair must spell them alike. No
 * choice is remembered in this code: what varies between readers comes in through the `Reader`
 * argument.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import { type Chapter, lineOf, type Reader } from "./reader";

// Work and money: a workplace, a desk, a wallet, and whoever is in charge.

/** By the pattern of the chart. */
const workshops: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "街上的一间小铺，门面不大，钥匙只有一把，在你手里。",
      "A small shop on a busy street. There's one key, and it's in your pocket.",
    ],
    [
      "一块自己开出来的菜地，篱笆是你扎的，种什么你说了算。",
      "A vegetable patch you cleared yourself. You built the fence, and you decide what grows.",
    ],
    [
      "两张并排的工作台，各做各的，午饭一起吃。",
      "Two workbenches side by side. Each does their own, and you have lunch together.",
    ],
    [
      "一条两个人划的船，桨声一前一后，谁也没喊口令。",
      "A boat with two people rowing. Nobody calls the stroke, and the oars keep time.",
    ],
    [
      "理发店里自己的那把椅子，客人进门只认它。",
      "A barbershop with one chair that's yours. The regulars would rather wait than take another.",
    ],
    [
      "练功房的镜子前，你在等自己比昨天好一点。",
      "A practice room with a mirror, where you're waiting to be a little better than yesterday.",
    ],
  ],
  劫财: [
    [
      "早市最热闹的那个摊，三个人合伙，秤放在中间。",
      "The liveliest stall in the market: three partners, and a scale that stands in the middle.",
    ],
    [
      "一支临时凑起来的船队，天一亮就出发，回来再分鱼。",
      "A crew put together overnight. They sail at dawn and divide the catch when they're back.",
    ],
    [
      "人挤人的后厨，喊声不断，菜一盘一盘准点上桌。",
      "A crowded restaurant kitchen, all shouting, and every plate goes out on time.",
    ],
    [
      "球队的更衣室，白板上画满了箭头，谁都在抢那支笔。",
      "A locker room before the game, with arrows all over the board and everyone reaching for the marker.",
    ],
    [
      "赶在节前开张的小饭馆，朋友全来端盘子。",
      "A small restaurant that has to open before the holidays, with all your friends carrying plates.",
    ],
    [
      "拍卖槌落下之前，你和旁边的人对看了一眼，一起举了手。",
      "The moment before the auctioneer's hammer falls. You look at the person next to you, and you both raise a hand.",
    ],
  ],
  食神: [
    [
      "巷子深处的点心铺，一天只做两笼，熟客自己会来。",
      "A bakery at the end of an alley. Two trays a day, and the regulars know when.",
    ],
    [
      "陶轮转得不快，手上的杯子一点点有了样子。",
      "A potter's wheel, turning slowly, and a cup that's beginning to look like one.",
    ],
    [
      "窗边的一架缝纫机，旁边放着茶，做到好看才收针。",
      "A sewing machine by the window, with tea beside it. The last stitch waits until it's right.",
    ],
    [
      "菜市场边上的小厨房，窗子开着，路过的人都放慢了脚步。",
      "A small kitchen by the market with its window open, and everyone who passes slows down.",
    ],
    [
      "做木勺的院子，刨花落了一地，你坐在中间，不赶时间。",
      "A yard where wooden spoons are made. You sit in the middle of the shavings, and nobody's counting hours.",
    ],
    [
      "录音室里，同一段又来一遍，这一遍大家都笑了，就是它。",
      "A recording studio. One more take, everybody smiles, and that's the one.",
    ],
  ],
  伤官: [
    [
      "贴满草图的一面墙，最好的那张是半夜加上去的。",
      "A wall covered in sketches. The best one went up after midnight.",
    ],
    [
      "戏台后面，有人正在改今晚的台词，改得比原来好。",
      "Backstage, someone is rewriting tonight's lines, and they're better now.",
    ],
    [
      "旧机器拆了一地，装回去时少用了三个零件，还跑得更快。",
      "An old machine in pieces on the floor. It goes back together with three parts left over and runs faster.",
    ],
    [
      "街角的涂鸦墙，城管和游客都来看，你在旁边吃冰棍。",
      "A painted wall on a street corner. The police and the tourists have both come to look, and you're standing by with a popsicle.",
    ],
    [
      "改装车间里，老板说不可能，引擎响了。",
      "A garage, the boss saying it can't be done, and an engine starting.",
    ],
    [
      "讲台上那位老师把课本合上了，说，我们换个办法。",
      "A teacher closes the textbook in front of the class and says, “Let's try this another way.”",
    ],
  ],
  偏财: [
    [
      "码头边的小办公室，电话不停，窗外的船你都叫得出名字。",
      "A small office on the docks. The phone never stops, and you know every boat by name.",
    ],
    [
      "一辆跑在路上的货车，副驾座上放着三座城市的地图。",
      "A van on the highway, with maps of three cities on the passenger seat.",
    ],
    [
      "集市上绕一圈，你已经知道谁有什么、谁缺什么。",
      "One walk around the market, and you know who has what and who needs it.",
    ],
    [
      "展会最后一天，别人在拆架子，你还站着和人聊明年。",
      "The last day of the fair. Others take down their stands, and you're still talking with someone about next year.",
    ],
    [
      "民宿前台，墙上钉着世界地图，客人走时都给你留一颗图钉。",
      "The desk of a small hotel with a map of the world, where every guest leaves you a pin.",
    ],
    [
      "清早的批发市场，灯还亮着，你已经谈完两笔，去吃早点了。",
      "A wholesale market before dawn. You've closed two deals and are off to breakfast.",
    ],
  ],
  正财: [
    [
      "砌到一半的墙，砖缝一样宽，线绳还拉着。",
      "A wall, half built, every joint the same width, the string still stretched along the top.",
    ],
    [
      "老账房的桌子，算盘擦得发亮，每个抽屉都贴着字。",
      "An old bookkeeper's desk: a polished abacus, and a label on every drawer.",
    ],
    [
      "果园里一排排的树，哪一棵结多少，你心里有本册子。",
      "An orchard in straight rows. You could say what each tree will give this year.",
    ],
    [
      "面包房凌晨四点的灯，秤上的数字每天一样，队伍也每天一样长。",
      "A bakery at four in the morning. The scale shows the same figure every day, and the line is the same length.",
    ],
    [
      "仓库门口的登记本，进一箱，出一箱，你的字从头到尾没有变过。",
      "The logbook at a warehouse door: one crate in, one crate out, in the same handwriting since page one.",
    ],
    [
      "裁缝铺里，布已经铺平，你量到第三遍，才拿起剪刀。",
      "A tailor's shop. The cloth is spread, and you pick up the scissors after the third measurement.",
    ],
  ],
  偏官: [
    [
      "风浪里的驾驶台，别人抓着扶手，你在看仪表。",
      "The bridge of a ship in rough weather. Others hold on to the rail, and you read the instruments.",
    ],
    [
      "急诊室门口的灯亮着，有人一边跑一边把事情说清楚。",
      "A light over the emergency entrance, and somebody explaining the situation at a run.",
    ],
    [
      "工地最高的那层，风大，图纸压在安全帽底下。",
      "The top floor of a construction site, with the plans held down by a hard hat.",
    ],
    [
      "大雪封路，你开着第一辆铲雪车，后面跟着一长串车灯。",
      "A road under snow, and you at the wheel of the first plow, with a long line of headlights behind.",
    ],
    [
      "赛车停进维修区，四秒钟，四个轮子，你管左前那一个。",
      "A race car in the pit: four seconds, four wheels, and the left front one is yours.",
    ],
    [
      "凌晨的值班室，墙上三个电话，你知道哪个会先响。",
      "A night desk with three phones on the wall, and you know which will ring first.",
    ],
  ],
  正官: [
    [
      "一间有门牌的办公室，桌上的章，盖下去就算数。",
      "An office with a name on the door. When you stamp a thing, it's official.",
    ],
    [
      "车站的大钟底下，有人照着时刻表，把每一班车送走。",
      "Under the big station clock, somebody sends off every train to the minute.",
    ],
    [
      "图书馆的借书台，规矩写在墙上，人人都肯守。",
      "The front desk of a library. The rules are on the wall, and people don't mind keeping them.",
    ],
    [
      "法槌旁边的一杯水，满堂都静下来，等你把话说完。",
      "A glass of water beside a gavel, and a whole room waiting for you to finish the sentence.",
    ],
    [
      "乐团调音的那一刻，所有人都看着你手里的那个音。",
      "An orchestra tuning up, with everyone listening for the note you're holding.",
    ],
    [
      "新桥通车的早上，你走在最前面，鞋底试着每一块板。",
      "The morning a new bridge opens. You walk across first and try every plank.",
    ],
  ],
  偏印: [
    [
      "阁楼上的一张桌子，只有一扇小窗，想通的事都在那里想通。",
      "A desk in the attic with one small window. That's where things finally make sense.",
    ],
    [
      "修表匠的放大镜底下，一个零件比一座城还大。",
      "Under a watchmaker's lens, one tiny wheel is bigger than a city.",
    ],
    [
      "夜里的实验室，只剩一台机器在响，你在等一个数字。",
      "A laboratory at night, one machine humming, and you waiting for a number.",
    ],
    [
      "旧书修复室，镊子夹着半页纸，窗外下班的人声很远。",
      "A workshop for old books. You're holding half a page with tweezers, and the evening traffic sounds far away.",
    ],
    [
      "天文台的圆顶慢慢打开，今晚云少，你带了两壶茶。",
      "The dome of an observatory slides open. There are few clouds tonight, and you've brought two thermoses.",
    ],
    [
      "棋盘前的长考，钟在走，你看见了第九步。",
      "A chessboard and a running clock, and you've just seen nine moves ahead.",
    ],
  ],
  正印: [
    [
      "教室最后一排，有人替还没听懂的同学又讲了一遍。",
      "The last row of a classroom, where somebody explains it once more to the one who didn't follow.",
    ],
    [
      "摆满卷宗的屋子，要找哪一年的，你伸手就到。",
      "A room full of files. Name a year, and you reach for the right shelf.",
    ],
    [
      "苗圃里的遮阳棚，小树长好了，一棵棵送到别处去。",
      "A shade house in a nursery. The saplings do well, and then they move on to other people's gardens.",
    ],
    [
      "翻译的书桌，两本打开的书中间，你在找一个刚好的词。",
      "A translator's desk. Between two open books, you're looking for the one right word.",
    ],
    [
      "乡村小学的最后一节课，黑板擦干净了，没有人想走。",
      "The last lesson at a village school. The board has been wiped, and nobody wants to leave.",
    ],
    [
      "档案馆里有人来找祖父的名字，你陪他找到了关门。",
      "An archive where somebody came looking for a grandfather's name, and you helped until closing time.",
    ],
  ],
};

/** By what the month pillar sounds like. */
const climates: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "月柱管你做事的地方，你的是{month}，纳音{workSound}，适合你的单位会长大：进去时十个人，几年后认不全。",
      "The month pillar stands for work, and yours, {month}, sounds as {workSound}: you do well where things grow, and a few years after you join, there are too many people to know.",
    ],
    [
      "{month}月的纳音是{workSound}，像一片还在往外长的林子，看得见明年的活儿，你做得格外有劲。",
      "{month} sounds as {workSound}, a forest that's still spreading, and you put your back into work that has a next year in it.",
    ],
    [
      "{workSound}，这是{month}月的声音，你在哪里做事，哪里就会多出一盆绿的，和一个跟着你学的人。",
      "{workSound} is the sound of a {month} month, and wherever you work, there's soon a plant on the shelf and somebody learning from you.",
    ],
    [
      "{month}月带着{workSound}的声音，你面试别人，爱问他接下来想学什么，答得出的，你都想留。",
      "{month} comes with the sound of {workSound}, and when you interview people, you ask what they'd like to learn next and want to keep everyone who knows.",
    ],
    [
      "月柱{month}听起来是{workSound}，你待得最久的地方，一定有扇能打开的窗。",
      "The pillar {month} sounds like {workSound}, and the job you kept longest surely had a window that opened.",
    ],
    [
      "管事业的{month}，纳音叫{workSound}，别人升职看头衔，你看手下多了几件没做过的事。",
      "{month}, which looks after your career, has the sound of {workSound}, and a promotion, to you, means something you've never done before.",
    ],
  ],
  fire: [
    [
      "月柱管你做事的地方，你的是{month}，纳音{workSound}，有截止日期、有观众的活儿，能让你提前一小时醒。",
      "The month pillar stands for work, and yours, {month}, sounds as {workSound}: a deadline and an audience will get you out of bed an hour early.",
    ],
    [
      "{month}月的纳音是{workSound}，亮得很，工作没有人看见，你就慢慢没了电，有人说一声“看到了”，又满了。",
      "{month} sounds as {workSound}, and it's bright: unseen, you run down, and one “I noticed” charges you up again.",
    ],
    [
      "{workSound}，这是{month}月的声音，太安静的办公室会让你犯困，有人敲敲门、问一句，你反而写得快。",
      "{workSound} is the sound of a {month} month, and a silent office puts you to sleep, while people who knock and ask things make you faster.",
    ],
    [
      "{month}月带着{workSound}的声音，你做事要有个“开幕”的日子，哪怕只请了三个人。",
      "{month} comes with the sound of {workSound}, and your work needs an opening night, if only for three people.",
    ],
    [
      "月柱{month}听起来是{workSound}，你待过的组，散了伙还有聚会，召集的多半是你。",
      "The pillar {month} sounds like {workSound}, and your old teams still have reunions, usually because you called.",
    ],
    [
      "管事业的{month}，纳音叫{workSound}，你的好状态会传染，坏状态也会，早上先喝完那杯再进门。",
      "{month}, which looks after your career, has the sound of {workSound}, and since your moods are catching, finish your coffee before you walk in.",
    ],
  ],
  earth: [
    [
      "月柱管你做事的地方，你的是{month}，纳音{workSound}，你看重的是楼不会塌、饭按时开、同事明年还在。",
      "The month pillar stands for work, and yours, {month}, sounds as {workSound}: you like a building that stands, lunch at noon, and colleagues who'll still be there next year.",
    ],
    [
      "{month}月的纳音是{workSound}，厚，同一个位子坐得越久，你的话越有分量，连打印机都听你的。",
      "{month} sounds as {workSound}, good solid ground, where your word counts more every year, even with the printer.",
    ],
    [
      "{workSound}，这是{month}月的声音，你接手的摊子，头三个月看不出变化，第四个月，忽然没有人再抱怨了。",
      "{workSound} is the sound of a {month} month, and when you take something over, nothing seems to change until people notice that they've stopped complaining.",
    ],
    [
      "{month}月带着{workSound}的声音，你在哪儿上班，哪儿就会多一张能躺的沙发和一袋公用的米。",
      "{month} comes with the sound of {workSound}, and wherever you work, there's soon a proper couch and a shared jar of coffee.",
    ],
    [
      "月柱{month}听起来是{workSound}，你离开一份工作以前，会先把抽屉擦干净，钥匙交到人手里。",
      "The pillar {month} sounds like {workSound}, and before you leave a job, you wipe out the drawers and put the key in somebody's hand.",
    ],
    [
      "管事业的{month}，纳音叫{workSound}，你最值钱的一句话是“以前试过”，说完再加一句“这回也许行”。",
      "{month}, which looks after your career, has the sound of {workSound}, and your “We tried that once” is worth a lot, more so with “but it might work now.”",
    ],
  ],
  metal: [
    [
      "月柱管你做事的地方，你的是{month}，纳音{workSound}，职责写得清楚，你一个人能顶两个。",
      "The month pillar stands for work, and yours, {month}, sounds as {workSound}: where it's clear who does what, you do the work of two.",
    ],
    [
      "{month}月的纳音是{workSound}，声音脆，开会超过一小时，你会开始在纸上列“散会以后马上做的三件事”。",
      "{month} sounds as {workSound}, with a clear ring, and when a meeting passes the hour, you start a list of what to do the minute it ends.",
    ],
    [
      "{workSound}，这是{month}月的声音，你喜欢好用的工具：一把准的尺，一个不卡的文档，一位说完就走的同事。",
      "{workSound} is the sound of a {month} month, which likes good tools: a true ruler, a file that opens, a colleague who says it and leaves.",
    ],
    [
      "{month}月带着{workSound}的声音，你经手的文件，名字里都有日期，别人找东西，先来找你。",
      "{month} comes with the sound of {workSound}, and since your files have dates in their names, people who've lost something come to you first.",
    ],
    [
      "月柱{month}听起来是{workSound}，你受得了严，受不了乱，乱的地方待久了，你会从茶水间开始整顿。",
      "The pillar {month} sounds like {workSound}, and you can take a strict place but not a messy one, where you'd start by reforming the kitchen.",
    ],
    [
      "管事业的{month}，纳音叫{workSound}，你的好名声来自两个字：做完，连标点都做完。",
      "{month}, which looks after your career, has the sound of {workSound}, and your good name comes from finishing things, down to the last comma.",
    ],
  ],
  water: [
    [
      "月柱管你做事的地方，你的是{month}，纳音{workSound}，适合你的活儿会流动：人来人往，今天和昨天不太一样。",
      "The month pillar stands for work, and yours, {month}, sounds as {workSound}: you like people coming and going, and a Tuesday that isn't like Monday.",
    ],
    [
      "{month}月的纳音是{workSound}，一直在走，把你固定在一张椅子上，你会多出许多去泡茶的理由。",
      "{month} sounds as {workSound}, always on its way, and tied to a chair, you'll find a great many reasons to visit the kitchen.",
    ],
    [
      "{workSound}，这是{month}月的声音，你办成的事，常常不在会上，在会后走回座位的那几步路里。",
      "{workSound} is the sound of a {month} month, and you settle things after the meeting, on the twenty steps back to your desk.",
    ],
    [
      "{month}月带着{workSound}的声音，你适合坐在过道边上，谁经过都会停一停，把消息留下。",
      "{month} comes with the sound of {workSound}, and you should sit by the aisle, where everyone who passes leaves some news.",
    ],
    [
      "月柱{month}听起来是{workSound}，你换过的岗位比别人多，每一个都在后来用上了。",
      "The pillar {month} sounds like {workSound}, and you've held more kinds of jobs than most, all of which came in useful later.",
    ],
    [
      "管事业的{month}，纳音叫{workSound}，你写方案要换三个地方，家里、路上、咖啡馆，各写一段。",
      "{month}, which looks after your career, has the sound of {workSound}, and you write a proposal in three places, one part each at home, on the train, and in a café.",
    ],
  ],
};

/** What the desk and the working day show, by the pattern. */
const desks: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "看看你的桌子：工具是自己挑的，别人动过你会知道。活儿派下来你先想“我会怎么做”，再看说明。",
      "Look at your desk. You chose the tools yourself, and you can tell when someone has used them. Given a task, you picture your own way before you read the instructions.",
    ],
    [
      "你的文件夹只有自己看得懂，可要什么，十秒就找到。搭档得和你一样肯干，差一点都别扭。",
      "Nobody else understands your folders, and you find anything in ten seconds. You want a partner who works as hard as you do. A little less, and it itches.",
    ],
    [
      "活儿做到一半有人来接手，你宁可自己熬个夜。写上名字的那几件，你做得比谁都细。",
      "If someone offers to take over halfway, you'd rather stay late. Whatever has your name on it gets done better than it had to be.",
    ],
    [
      "你做完一段会自己先验一遍，验得比谁都细。桌上那张“已完成”的单子，是留给自己看的。",
      "You check your own work before anyone else can, and more closely. The list of finished things on your desk is for you.",
    ],
    [
      "你说“我来”的时候，手已经在动了。有人想帮忙，你要先花半天告诉他东西在哪儿，不如画张图贴在墙上。",
      "When you say “I'll do it,” your hands have started. Explaining to a helper where everything is takes half a day, so put a map on the wall.",
    ],
    [
      "你干活不爱被排在谁前面或者后面，并排最好。考核表上那一栏“名次”，你从来没仔细看过。",
      "You don't like working ahead of anyone or behind, only next to them. You've never really looked at the column that says “rank.”",
    ],
    [
      "别人用一套新软件，你用一张旧表格，算出来一样快。真要换，得让你自己先试一个周末。",
      "Others use the new software and you use your old spreadsheet, and you finish together. If it has to change, you'll want a weekend alone with it first.",
    ],
    [
      "你不爱听“你们组”，爱听你的名字，活儿做得好不好，都算在自己账上。",
      "You'd rather be called by your name than by your team's, for good work and for bad.",
    ],
    [
      "谁也没有排你的班，你自己排了一张，还比别人的早半小时。",
      "Nobody gave you a schedule, so you made one, and it starts half an hour before everyone else's.",
    ],
  ],
  劫财: [
    [
      "看看你的桌子：总有两样是别人落下的，也总有两样被人借走了。你做事靠人带动，隔壁开工了，你也就动了。",
      "Look at your desk. Two things on it belong to other people, and two of yours are gone. You work in company: when the next desk starts, so do you.",
    ],
    [
      "你手机里最常用的是几个工作群，一句话能叫来五个帮手。分活的时候讲清楚谁收尾，后面就少一半麻烦。",
      "With one line in a group chat, you can raise five helpers. Say at the start who does the last part, and half the trouble never happens.",
    ],
    [
      "有人比着，你跑得更快，连午休都想赢一局。一个人的项目，你会先去找个对手。",
      "You're faster with someone in the next lane, and you'd like to win lunch break, too. Given a solo project, you go and find a rival.",
    ],
    [
      "午饭桌上谈成的事，比会上还多。下回开会前，先约大家去吃碗面。",
      "You settle more over lunch than in meetings. Before the next one, take everybody out for noodles.",
    ],
    [
      "你桌上的零食是公用的，消息也从那里走。想知道楼上在忙什么，来拿一块饼干就行。",
      "The cookies on your desk are for everyone, and that's where the news passes through. To find out what's going on upstairs, people come and take one.",
    ],
    [
      "你做事爱分头并进，五个人跑五个方向，黄昏在你这里碰头。碰头的时候，记得谁也别漏掉。",
      "You like to send five people in five directions and meet at your desk by evening. Count them when they're back.",
    ],
    [
      "项目一开始你最响，到了对数字那天，你会忽然很想替大家买咖啡。留下来对完，再去买。",
      "You're the loudest when a project begins, and on the day the figures are checked, you offer to go for coffee. Check them first.",
    ],
    [
      "你的椅子常被人拖走开会，你索性站着，站着站着，就成了那个会的主持人。",
      "People keep borrowing your chair for meetings, so you stand, and before long you're running the meeting.",
    ],
    [
      "别人写年终总结，你写的是一长串人名，每个名字后面都有一件一起熬过的事。",
      "Others sum up their year in figures, and yours is a list of names, each with something you got through together.",
    ],
  ],
  食神: [
    [
      "看看你的桌子：杯子讲究，垫子也讲究，活儿反而不慌不忙。你赶出来的东西也能交，慢慢做的那些，过几年还有人提起。",
      "Look at your desk: a nice cup, a nice coaster, and no sign of panic. What you do in a rush will pass. What you do slowly, people mention years later.",
    ],
    [
      "你工作时会哼歌，自己不知道。最顺的那阵多半在吃过饭以后，别让人把会排在那里。",
      "You hum while you work and don't know it. Your best stretch comes after a good meal, so don't let anyone put a meeting there.",
    ],
    [
      "同一件事你做过上百遍，还在找更顺手的做法。带徒弟时你话不多，把手慢下来给他看。",
      "You've done it a hundred times and still look for a smoother way. When you teach, you say little and move your hands more slowly.",
    ],
    [
      "常用的东西你都放在伸手就到的地方，做起来像在自家厨房。别人一急，你先给他倒杯水。",
      "Everything you use is within arm's reach, as in a kitchen of your own. When others panic, you bring them a glass of water.",
    ],
    [
      "你交活的时候总多附一页，写着怎么用最省事。对方常常只看那一页。",
      "What you hand in comes with an extra page on how to use it without trouble. Often it's the only page they read.",
    ],
    [
      "你干活像揉面，揉一阵，盖上布，去做别的。那块面在布底下，自己长大了。",
      "You work the way one makes bread: knead it, cover it, and do something else. Under the cloth, it grows by itself.",
    ],
    [
      "你不喜欢争项目，好项目却爱来找你，因为跟你做事的人都没瘦。",
      "You don't fight over projects, and the good ones find you anyway, because people who work with you sleep and eat.",
    ],
    [
      "你修改别人的东西，总先留下一句“这里真好”，后面的意见，人家就都听了。",
      "You begin your comments with “I love this part,” and people take all the rest.",
    ],
    [
      "下午三点你去烧水，一走廊的人都跟着站起来，那一刻钟定下过不少事。",
      "At three you put the kettle on, the whole hallway gets up, and a good deal has been settled in those fifteen minutes.",
    ],
  ],
  伤官: [
    [
      "看看你的桌子：便利贴好几种颜色，有一张写着别人都不敢问的问题。流程要改，你第一个举手；照着填表，你填到第三行就走神。",
      "Look at your desk: sticky notes in four colors, and on one of them the question that no one dares to ask. You're first to volunteer when a process needs changing. By line three of a form, you're gone.",
    ],
    [
      "你交上去的东西，常比题目多一点。有人嫌多，有人就为那一点来找你。",
      "What you hand in tends to have a little more than they asked for. Some people mind. Others come to you for exactly that.",
    ],
    [
      "汇报时你的第三页最精彩，因为那页是临时加的。把它挪到第一页，听的人会多记住两天。",
      "In your presentations, page three is the good one, because you added it at the last minute. Move it to the front, and they'll remember it longer.",
    ],
    [
      "照着样子做，你会犯困；要是能改得更好用，你会忘了下班。",
      "Copying a model puts you to sleep. Making it work better, you forget to go home.",
    ],
    [
      "你写的说明，里面藏着一个笑话。认真看完的人会来找你对暗号，你就知道该跟谁合作。",
      "There's a joke hidden in every manual you write. Whoever mentions it has read to the end, and that's whom you want to work with.",
    ],
    [
      "别人开会带电脑，你带一支笔，会开完，纸上有一幅很像老板的画。画藏好，纸背面那个主意交上去。",
      "Others bring a laptop to the meeting, and you bring a pen. Afterward there's a good likeness of the boss on your paper. Hide that side, and hand in the idea on the back.",
    ],
    [
      "旧办法你用三回就手痒，第四回非改不可。改之前留个底，万一老的那版更好。",
      "After three times, the old way makes your fingers itch, and the fourth time, you change it. Keep a copy, in case the old one was better.",
    ],
    [
      "别人怕“从零开始”四个字，你听见了会坐直。零旁边，给自己写个收工的日子。",
      "“From scratch” scares other people and makes you sit up, so write an end date next to it.",
    ],
    [
      "你在规定的格子外面加了一行小字，审批的人看笑了，就批了。",
      "You added a line outside the box on the form, it made somebody laugh, and it was approved.",
    ],
  ],
  偏财: [
    [
      "看看你的桌子：常常没人。你的活儿在路上、在饭桌上、在一个顺手打过去的电话里。",
      "Look at your desk. You're probably not at it. Your work happens on the road, over lunch, and on a call you made on the off chance.",
    ],
    [
      "你手上总有三四件事同时转着，少一件反而无聊。收尾那段最容易漏气，找个爱收尾的人搭伙。",
      "You keep three or four things in the air, and with one fewer you'd get bored. The ending is where you lose steam. Team up with someone who loves endings.",
    ],
    [
      "谁和谁该认识，你一眼就看得出来。你介绍成的事，比你自己做的还多。",
      "You can tell at a glance which two people should meet. More things have come from your introductions than from your own projects.",
    ],
    [
      "你问一圈，事情就有了着落，通讯录比文件夹好用。隔一阵，也给他们帮个忙。",
      "You ask around, and it's settled: your contacts are worth more than your files. Do them a favor now and then, too.",
    ],
    [
      "你桌上的名片比文件多，有的背面记着人家的狗叫什么。这些狗名，后来谈成过事。",
      "There are more business cards on your desk than files, some with the name of a dog on the back. Those dogs have opened doors.",
    ],
    [
      "你最好的点子来自等人的那一刻钟，所以你不讨厌别人迟到。随身带张纸，等人也算上班。",
      "Your best ideas come in the fifteen minutes when you're waiting for somebody, so you don't mind if people are late. Carry some paper, and waiting counts as work.",
    ],
    [
      "你接活爽快，排日子手松，月底三件事撞在同一天。下回答应之前，先翻一翻那一页。",
      "You take things on gladly and schedule them loosely, until three of them meet on the last Friday of the month. Look at that page before you say yes.",
    ],
    [
      "你出差一趟，带回来两件正事、三个主意和一盒谁都没吃过的点心。",
      "From a business trip, you bring home two results, three ideas, and a box of something nobody has ever tasted.",
    ],
    [
      "别人问“这事归谁”，你已经拨通了那个谁，还顺便问了问他家的猫。",
      "While others wonder whose job it is, you've got that person on the phone and are asking about their cat.",
    ],
  ],
  正财: [
    [
      "看看你的桌子：单据按日子排着，笔都有盖。别人靠灵感，你靠周一到周五，年底一算，你走得最远。",
      "Look at your desk: receipts by date, every pen with its cap. Others wait for inspiration. You have Monday to Friday, and in December you're the furthest along.",
    ],
    [
      "你喜欢划掉清单上的事，有时做完了才写上去，就为了划那一下。",
      "You love crossing things off a list. Sometimes you write one down after it's done, just for the stroke.",
    ],
    [
      "一个数字对不上，你会留到找着为止。同事笑你较真，发工资那天又都庆幸有你。",
      "If a number is off, you stay until you find it. Colleagues tease you about it, and on payday they're glad you're there.",
    ],
    [
      "你这个星期长得很像上个星期，别人信得过你，也在这里。给周五下午留点不一样的。",
      "One week of yours looks much like the last, which is why people rely on you. Keep something different for Friday afternoon.",
    ],
    [
      "你下班前会把明天的第一件事摆到正中间，早上一坐下，手就知道做什么。",
      "Before you leave, you put tomorrow's first job in the middle of the desk. In the morning, your hands know what to do.",
    ],
    [
      "你不信“大概够了”，你会数。数出来多两份，你留着，果然有人来要。",
      "You don't believe in “should be enough.” You count, find two extra, and keep them, and sure enough, somebody needs one.",
    ],
    [
      "同一个模板你改了七年，现在闭着眼也填得出来。哪天给新人讲讲，每一栏是怎么来的。",
      "You've been improving the same template for seven years. Tell a beginner someday how each of those boxes got there.",
    ],
    [
      "你打印东西先看一眼还剩几张纸，剩得少，就顺手补上，全楼的人都不知道谢谁。",
      "You check the printer's paper before you use it, and the whole floor has no idea whom to thank.",
    ],
    [
      "你的备份还有备份，一年里用上过一回，就那一回，救了大家的周末。",
      "Your backup has a backup, which was needed once, and that once saved everybody's weekend.",
    ],
  ],
  偏官: [
    [
      "看看你的桌子：最上面那张，永远是最急的。平常日子你会拖一拖，真着了急，你比谁都清楚先做哪样。",
      "Look at your desk. The most urgent thing is always on top. On quiet days you put things off. When it gets serious, nobody knows better what comes first.",
    ],
    [
      "别人不肯接的那摊，常常最后到了你手里。你嘴上不乐意，收拾起来倒有点过瘾。",
      "The mess that nobody wants tends to land with you. You grumble about it, and cleaning it up is rather satisfying.",
    ],
    [
      "你的效率有一条奇怪的曲线：离交稿还有三天是平的，最后一天直着往上。把大事切成几个小的最后一天，就好用了。",
      "Your output has an odd curve: flat until three days before the deadline, and then straight up. Cut a big job into several small last days, and the curve works for you.",
    ],
    [
      "电话一响，别人往后缩，你已经接起来了。不急的那几通，也值得你拿出这个劲头。",
      "The phone rings, others lean back, and you've picked it up. The calls that aren't urgent deserve some of that, too.",
    ],
    [
      "你回邮件只有一行，有时只有一个字。收信的人松一口气：总算有准话了。",
      "Your emails have one line, and sometimes one word. People are relieved: at last, an answer.",
    ],
    [
      "你手上的活，别人形容起来总带个“抢”字。没得抢的那几天，拿一件小事来慢慢做，当作练手。",
      "People describe your work as one rescue after another. On days with nothing to rescue, do one small thing slowly, for practice.",
    ],
    [
      "场面乱的时候你说话反而轻，大家只好安静下来听。平常日子也可以这样说，效果一样。",
      "When it gets chaotic, you lower your voice, and everybody has to be quiet to hear you. It works on ordinary days, too.",
    ],
    [
      "你把最难的那通电话排在早上第一个，打完了，一天都是下坡。",
      "You make the hardest call first thing in the morning, and from there, the day runs downhill.",
    ],
    [
      "别人列优点缺点，你只问一句，最坏会怎样，问完就动手了。",
      "Others list pros and cons, and you ask what's the worst that could happen and get started.",
    ],
  ],
  正官: [
    [
      "看看你的桌子：日历翻在今天，下周的会已经圈好了。你答应的日期，别人可以照着订票。",
      "Look at your desk: the calendar shows today, and next week's meetings are circled. People could book flights by the dates you promise.",
    ],
    [
      "规则没写清楚的时候，你比谁都难受，于是常常是你去把它写清楚。",
      "Nothing bothers you like a rule that nobody wrote down, so you end up being the one who writes it.",
    ],
    [
      "你先想到会不会给别人添麻烦，再想自己方不方便。位子不必高，话要说了算。",
      "You think first about whether it'll make trouble for others. The title doesn't have to be big, but when you decide, it should stay decided.",
    ],
    [
      "你开会有头有尾，散会时，人人知道自己该做什么。哪天换个人主持，你坐着喝茶。",
      "Your meetings have an end, and everybody leaves knowing what to do. Let somebody else run one, and have some tea.",
    ],
    [
      "你写的流程，三年后还有人照着做，连你自己都忘了是谁写的。哪天翻出来，删掉两步。",
      "People still follow a procedure that you wrote three years ago and have forgotten. Dig it out one day, and cut two steps.",
    ],
    [
      "你桌上有一张写着所有人生日的纸，送蛋糕从不迟到。轮到你生日，大家总有点紧张。",
      "There's a list of everyone's birthdays on your desk, and the cake is never late. When it's your turn, people get a little nervous.",
    ],
    [
      "交接的时候，你会把钥匙、密码、水电费一样样说清楚，说完还留了电话。接手的人一次也没打过。",
      "When you hand something over, you explain every key and leave your number. Nobody has ever needed to call it.",
    ],
    [
      "你开的头一个会，先定了几点散，后来请你主持的人越来越多。",
      "The first thing you settled in your first meeting was when it would end, and they've been asking you to run them ever since.",
    ],
    [
      "你写错了一个数，自己发邮件更正，抄送了所有人，信任就是这样长出来的。",
      "When you got a figure wrong, you corrected it yourself, with everyone on copy, and that's how trust grows.",
    ],
  ],
  偏印: [
    [
      "看看你的桌子：有一本和工作毫不相干的书，你说是随便看看，后来偏偏用上了。",
      "Look at your desk. There's a book on it that has nothing to do with your job. You said it was just for fun, and then you needed it.",
    ],
    [
      "开会时你记下的常常不是结论，是那句没人接的话。过几天，点子就从那里出来了。",
      "In meetings, you write down the remark that nobody picked up. A few days later, that's where the idea comes from.",
    ],
    [
      "门一关，你能一口气做四个小时；门一直开着，四天也做不完。",
      "With the door closed, you'll work for four hours straight. With the door open, the same thing takes four days.",
    ],
    [
      "动手之前，你要先想通那个“为什么”，想通了，后面快得很。还没想通的时候，先跟人说一声。",
      "You have to know why before you begin, and then you're fast. Until then, tell people that you're on it.",
    ],
    [
      "你的草稿别人看不懂，箭头连着箭头，最后指着一个圆。你指着那个圆说“就是这个”，还真是。",
      "Nobody can read your drafts, where arrows lead to arrows and end at a circle. You point to the circle and say, “That's it,” and it is.",
    ],
    [
      "你做事像钓鱼，坐着半天没动静，别人都替你着急。提竿的时候，又都不说话了。",
      "You work the way people fish. Nothing moves for hours, and everyone worries on your behalf. Then you lift the rod, and they go quiet.",
    ],
    [
      "你常在做甲的时候想通了乙，所以乙的本子要放在甲旁边。",
      "You tend to solve one problem while working on another, so keep the notebook for the second next to the first.",
    ],
    [
      "你给每个项目起个暗号，外人听着像菜名，知道的人一听就懂。",
      "Your projects have code names that sound like dishes, and those who know, know.",
    ],
    [
      "你查资料会查到脚注的脚注，答案常在那里，睡着，等人叫。",
      "You follow the footnotes of the footnotes, where the answer is often asleep, waiting to be called.",
    ],
  ],
  正印: [
    [
      "看看你的桌子：新人留下的问题，旁边有你写的答案。你做过的资料，离职的人都舍不得删。",
      "Look at your desk: a beginner's questions, with your answers in the margin. People who leave the company keep a copy of your notes.",
    ],
    [
      "动手之前，你想把来龙去脉弄清楚。有人嫌慢，可返工的名单上很少有你。",
      "You want the whole story before you start. Some call it slow, and you hardly ever have to do things over.",
    ],
    [
      "你写邮件会改三遍，删掉一个“请”，又加回来。读信的人觉得，你是个好商量的人。",
      "You revise an email three times, take out a “please,” and put it back in. Whoever reads it thinks, this person is easy to deal with.",
    ],
    [
      "新来的人总被安排坐在你旁边，这不是巧合。你教过别人的，自己也记得更牢。",
      "New people keep getting seated next to you, and it's no coincidence. What you teach, you remember better yourself.",
    ],
    [
      "你接电话先听完，再拿笔，对方常常说着说着，自己就找到了答案。",
      "On the phone, you listen before you pick up a pen, and halfway through, people often find the answer themselves.",
    ],
    [
      "你的抽屉里有创可贴、薄荷糖和一本旧手册，办公室里谁有点不对劲，都知道去哪儿找。",
      "In your drawer are bandages, mints, and an old handbook, and everyone in the office knows it.",
    ],
    [
      "你收到一份写得糟的东西，会先找出哪一句是好的，从那句改起。写的人后来都成了你的帮手。",
      "Given a bad piece of writing, you look for the one good sentence and start from there. The people who wrote those have all become your allies.",
    ],
    [
      "别人离开时交一份文档，你还多交一句：有事打给我，晚上也行。",
      "Others leave a document when they go, and you leave a document and “Call me, evenings are fine.”",
    ],
    [
      "你桌边那把空椅子从来没空过半天，坐下来的人先叹气，后说事。",
      "The spare chair by your desk is never empty for long, and people sit down, sigh, and then begin.",
    ],
  ],
};

/** The stem that combines with one's own, `{partner}`, as somebody to work with. */
const partners: Record<string, readonly Pair[]> = {
  甲: [
    [
      "天干里和{stem}相合的是{partner}，最好和一个像田一样的人搭伙：你立得高，他铺得平，事情才有地方落脚。",
      "The stem that pairs up with {stem} is {partner}, so find somebody who's like a field: you stand tall, they spread out, and things have somewhere to land.",
    ],
    [
      "{stem}遇上{partner}，干活不累：你定方向，他记得给大家买午饭，缺了后一样，前一样走不远。",
      "When {stem} meets {partner}, the work gets light: you set the direction, and they remember to order lunch.",
    ],
    [
      "{stem}一个人也做得完，和{partner}一起做，才做得开心：他会在你绷着脸的时候，问要不要加个蛋。",
      "{stem} could finish it alone, but {partner} makes it fun, being the one who asks if you want an egg on top.",
    ],
    [
      "{stem}的搭子是{partner}，你说“往那边”，他说“先吃饭”，两句加起来，正好是一天的安排。",
      "The match for {stem} is {partner}: you say, “That way,” they say, “Lunch first,” and together that's a day's plan.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你把话说得远，他会问一句，今天先做哪样。",
      "On a team, {stem} needs {partner}: you talk about next year, and they ask what comes first today.",
    ],
    [
      "{stem}找{partner}做伴，像大树挑了块好地：你顾着往上，他记得浇水。",
      "{stem} with {partner} is a tree on good soil: you think of up, and they think of water.",
    ],
    [
      "{partner}坐在{stem}旁边，会把你的大话一句句记下来，下个月挑一句，真的做了。",
      "{partner} sits next to {stem}, writes down your big words, and next month picks one and does it.",
    ],
  ],
  乙: [
    [
      "天干里和{stem}相合的是{partner}，身边有个说话干脆的人，你的好主意才不会在“再想想”里睡着。",
      "The stem that pairs up with {stem} is {partner}, and with someone blunt beside you, your ideas won't fall asleep in “let me think.”",
    ],
    [
      "{stem}遇上{partner}，一软一硬，你去谈，他来定，谈成了记得分他一半掌声。",
      "When {stem} meets {partner}, one is soft and one is hard: you do the talking, they do the deciding, and half the applause is theirs.",
    ],
    [
      "{partner}是{stem}的另一半，你开口铺路，他开口收尾，一场会少开半小时。",
      "{partner} is the other half of {stem}: you open the talk, they close it, and everyone's out half an hour early.",
    ],
    [
      "{stem}的搭子是{partner}，你替他把话说圆，他替你把门踹开，各出各的力。",
      "The match for {stem} is {partner}: you smooth over what they said, and they kick in the door for you.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你想把人人都顾到，他敢把日子定下来。",
      "On a team, {stem} needs {partner}: you want to suit everyone, and they dare to set the date.",
    ],
    [
      "{stem}找{partner}做伴，像花配了把好剪刀：他敢剪，你才开得多。",
      "{stem} with {partner} is a rosebush with a good pair of shears: they dare to cut, and so you bloom.",
    ],
    [
      "{partner}坐在{stem}旁边，你那句“要不还是算了”就说不出口，他已经把门票买了。",
      "With {partner} next to {stem}, you never get to say “Maybe we shouldn't,” because they've bought the tickets.",
    ],
  ],
  丙: [
    [
      "天干里和{stem}相合的是{partner}，你把事情喊响，得有人把事情做细，海报上没有错字，全靠这一位。",
      "The stem that pairs up with {stem} is {partner}: you make it loud, they make it fine, and if there's no typo on the poster, thank them.",
    ],
    [
      "{stem}遇上{partner}，大嗓门也会小下来，那个总说“等一下，这里不对”的同事，值得留在身边。",
      "When {stem} meets {partner}, even a big voice comes down a little, so keep the colleague who says, “Wait, that's not right.”",
    ],
    [
      "{partner}是{stem}的另一半，你负责开场，他负责让第二天还有人来。",
      "{partner} is the other half of {stem}: you do the opening night, and they see to it that there's a second.",
    ],
    [
      "{stem}的搭子是{partner}，你一激动就多许两个愿，他拿支笔，在旁边标上哪个先做。",
      "The match for {stem} is {partner}: you promise two things too many, and they write down which comes first.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你一开口就有人跟着走，他看得出后面的人掉了什么。",
      "On a team, {stem} needs {partner}: people follow when you speak, and they pick up what gets dropped on the way.",
    ],
    [
      "{stem}找{partner}做伴，像舞台配了后台：你谢幕，他在数道具。",
      "{stem} with {partner} is a stage with a good backstage: you take the bow, and they count the props.",
    ],
    [
      "{partner}坐在{stem}旁边，会把你的“大概一百人”改成“八十七个”，椅子就刚好够。",
      "{partner} sits next to {stem} and turns your “about a hundred” into eighty-seven, and there are just enough chairs.",
    ],
  ],
  丁: [
    [
      "天干里和{stem}相合的是{partner}，你守得住一张桌子，他跑得遍一座城，每周对一次消息，两边就都不缺。",
      "The stem that pairs up with {stem} is {partner}: you hold the desk, they know the whole town, and once a week you trade news.",
    ],
    [
      "{stem}遇上{partner}，想得细的有了出口，他带你见的人，你回头都会记得生日。",
      "When {stem} meets {partner}, careful thinking finds a way out: they introduce you to people, and you remember the birthdays.",
    ],
    [
      "{partner}是{stem}的另一半，你把一句话想透，他把这句话带到十个地方去。",
      "{partner} is the other half of {stem}: you think one sentence through, and they carry it to ten places.",
    ],
    [
      "{stem}的搭子是{partner}，你写得细，他讲得开，同一份东西，两个人各有一批听众。",
      "The match for {stem} is {partner}: you write it in detail, they tell it with a sweep, and the same thing finds two audiences.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你把一件事做到最好，他拿去给更多的人看。",
      "On a team, {stem} needs {partner}: you make one thing as good as it gets, and they show it around.",
    ],
    [
      "{stem}找{partner}做伴，像一盏灯上了船：光还是那么大，看见的岸多了。",
      "{stem} with {partner} is a lamp on a boat: the same light, and many more shores.",
    ],
    [
      "{partner}坐在{stem}旁边，总问“要不要出去走走”，你最好的句子是在路上想到的。",
      "{partner} keeps asking {stem} to go for a walk, and that's where your best sentences come from.",
    ],
  ],
  戊: [
    [
      "天干里和{stem}相合的是{partner}，你稳，他灵，你还站着看的时候，他已经绕到后门问清楚了。",
      "The stem that pairs up with {stem} is {partner}: you're steady, they're quick, and while you stand there, they've gone around to the back door and asked.",
    ],
    [
      "{stem}遇上{partner}，话少的有人替着说，开会带上他，散会把功劳讲清楚。",
      "When {stem} meets {partner}, the one who says little has somebody to say it, so take them to meetings and tell people whose idea it was.",
    ],
    [
      "{partner}是{stem}的另一半，你点头，他就知道是哪一种点头，替你把话翻译出去。",
      "{partner} is the other half of {stem}: you nod, and they know which nod it was and translate.",
    ],
    [
      "{stem}的搭子是{partner}，你守店，他进货，店里的东西才总是新鲜的。",
      "The match for {stem} is {partner}: you mind the shop, they find the goods, and so there's always something fresh.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：他先听见风声，你不慌，两个人一对，就知道要不要紧。",
      "On a team, {stem} needs {partner}: they hear the rumor first, you stay calm, and together you know if it matters.",
    ],
    [
      "{stem}找{partner}做伴，像山得了雨：你给他站的地方，他给你一身的绿。",
      "{stem} with {partner} is a mountain with rain: you give them ground, and they turn you green.",
    ],
    [
      "{partner}坐在{stem}旁边，先听出客户那句话里的为难，你再开口，就说到点子上了。",
      "{partner}, next to {stem}, hears what the client isn't saying, and then what you say hits the mark.",
    ],
  ],
  己: [
    [
      "天干里和{stem}相合的是{partner}，你会养，他会长，给他一块地方，过几年大家都来乘凉。",
      "The stem that pairs up with {stem} is {partner}: you tend, they grow, and in a few years everybody sits in the shade.",
    ],
    [
      "{stem}遇上{partner}，琐事里有了主干，他讲远的，你问一句“那周二呢”，项目就成了。",
      "When {stem} meets {partner}, the small stuff gets a backbone: they talk about the future, you ask, “And on Tuesday?” and it becomes a project.",
    ],
    [
      "{partner}是{stem}的另一半，你记得住每个人的难处，他记得住大家为什么来。",
      "{partner} is the other half of {stem}: you remember everybody's troubles, and they remember why everybody came.",
    ],
    [
      "{stem}的搭子是{partner}，他画大图，你看出哪儿会漏雨，屋子这才盖得成。",
      "The match for {stem} is {partner}: they draw the big plan, you see where the rain would come in, and the house gets built.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你看得出谁累了，他知道还有多远。",
      "On a team, {stem} needs {partner}: you can tell who needs a rest, and they know how far it still is.",
    ],
    [
      "{stem}找{partner}做伴，像园子里立了根柱子：瓜藤有了爬的，你也有了靠的。",
      "{stem} with {partner} is a garden with a post in it: the beans can climb, and you can lean.",
    ],
    [
      "{partner}坐在{stem}旁边，替你说出那句“这个我们不接”，你松了口气，给他添了碗汤。",
      "{partner} says “We can't take that on” for {stem}, and you breathe out and bring them some soup.",
    ],
  ],
  庚: [
    [
      "天干里和{stem}相合的是{partner}，你一刀下去太快，他会先问问疼不疼，客户记住你的效率，也记住他的语气。",
      "The stem that pairs up with {stem} is {partner}: you cut fast, they ask if it hurts, and clients remember both.",
    ],
    [
      "{stem}遇上{partner}，硬话有人替你包一层纸，纸要感谢，话还是得说。",
      "When {stem} meets {partner}, somebody wraps your hard words in paper, and you can be grateful for the paper and go on saying the words.",
    ],
    [
      "{partner}是{stem}的另一半，你说完就走，他留下来，把话后面的意思说给人听。",
      "{partner} is the other half of {stem}: you say it and leave, and they stay to tell people what you meant.",
    ],
    [
      "{stem}的搭子是{partner}，你砍价，他交朋友，最后价钱也好，朋友也在。",
      "The match for {stem} is {partner}: you bargain, they make friends, and in the end the price is good and the friends are still there.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你一句话定下来，他去把每个人说通。",
      "On a team, {stem} needs {partner}: you decide in one sentence, and they talk to everybody it concerns.",
    ],
    [
      "{stem}找{partner}做伴，像铁器配了木柄：你够硬，他让人握得住。",
      "{stem} with {partner} is a blade with a wooden handle: you're hard, and they let people hold you.",
    ],
    [
      "{partner}坐在{stem}旁边，在桌子底下轻轻碰你一下，你就把第二句收了回去。",
      "{partner} sits next to {stem} and nudges you under the table, and the second sentence stays unsaid.",
    ],
  ],
  辛: [
    [
      "天干里和{stem}相合的是{partner}，你把东西磨亮，他拿到太阳底下给人看，少了他，好东西会在抽屉里放到过时。",
      "The stem that pairs up with {stem} is {partner}: you polish it, and they hold it up to the sun before it goes out of date in your drawer.",
    ],
    [
      "{stem}遇上{partner}，完美有了截止日期，他说“已经很好了”，你可以信一半，然后交稿。",
      "When {stem} meets {partner}, perfection gets a deadline: they say it's good already, you believe half of it, and you hand it in.",
    ],
    [
      "{partner}是{stem}的另一半，你还在擦最后一个角，他已经把客人请进了门。",
      "{partner} is the other half of {stem}: while you polish the last corner, they've let the guests in.",
    ],
    [
      "{stem}的搭子是{partner}，你挑得出毛病，他看得见好处，开会坐在一起，大家才敢说话。",
      "The match for {stem} is {partner}: you find the flaw, they see the point, and with both of you at the table, people dare to speak.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你总说还差一点，他已经把给人看的日子定好了。",
      "On a team, {stem} needs {partner}: you say it isn't ready, and they've set the date for showing it.",
    ],
    [
      "{stem}找{partner}做伴，像一颗宝石有了橱窗：他开灯，你只管好看。",
      "{stem} with {partner} is a jewel with a shop window: they turn on the light, and you only have to shine.",
    ],
    [
      "{partner}坐在{stem}旁边，会拿走你手里的橡皮，说，够了，去吃饭。",
      "{partner} takes the eraser out of your hand, the way {stem} needs it, and says, “Enough. Lunch.”",
    ],
  ],
  壬: [
    [
      "天干里和{stem}相合的是{partner}，你一天想到十件事，他点亮其中一件，让它今晚就做完。",
      "The stem that pairs up with {stem} is {partner}: you think of ten things a day, and they light up the one that gets done tonight.",
    ],
    [
      "{stem}遇上{partner}，跑远的有人留灯，出差回来先去他桌边坐五分钟，你漏掉的都在那里。",
      "When {stem} meets {partner}, somebody keeps a lamp on for the traveler, and five minutes at their desk tell you everything you missed.",
    ],
    [
      "{partner}是{stem}的另一半，你谈回来一大堆可能，他从里面挑出一个，写上日期。",
      "{partner} is the other half of {stem}: you bring back a pile of possibilities, and they pick one and put a date on it.",
    ],
    [
      "{stem}的搭子是{partner}，你带着消息回来，他泡好了茶，坐下讲一遍，主意就成形了。",
      "The match for {stem} is {partner}: you come back with the news, they've made tea, and in the telling it turns into a plan.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：你人还在外面，他已经把你说过的理成了一页。",
      "On a team, {stem} needs {partner}: you're still out there, and they've put everything you said on one page.",
    ],
    [
      "{stem}找{partner}做伴，像大河边有了灯塔：你爱跑多远都行，夜里认得回来。",
      "{stem} with {partner} is a river with a lighthouse: run as far as you like, and you'll find the way back.",
    ],
    [
      "{partner}坐在{stem}旁边，把你说的五个“可以”圈出一个，问，这个周五行不行？",
      "{partner} listens to {stem} say “we could” five times, circles one of them, and asks about Friday.",
    ],
  ],
  癸: [
    [
      "天干里和{stem}相合的是{partner}，你感觉得到哪里要出事，他站得住，你轻轻说一句，他就把门顶上了。",
      "The stem that pairs up with {stem} is {partner}: you can sense trouble, and at one quiet word, they've got the door.",
    ],
    [
      "{stem}遇上{partner}，想法有了容器，你说得零零碎碎，他写成三条，你一看：对，就是这个意思。",
      "When {stem} meets {partner}, ideas find a container: you say it in bits, they write down three points, and you think, yes, that's what I meant.",
    ],
    [
      "{partner}是{stem}的另一半，你先觉得不对劲，他先走过去敲门，两个人凑成一个勇敢的人。",
      "{partner} is the other half of {stem}: you sense it first, they knock first, and together you make one brave person.",
    ],
    [
      "{stem}的搭子是{partner}，你怕麻烦别人，他不怕，所以那句“能不能帮个忙”，归他去说。",
      "The match for {stem} is {partner}: you hate to bother people and they don't mind at all, so “Could you help us out?” is their job.",
    ],
    [
      "一起做事，{stem}最好配个{partner}：有的话你怕得罪人，有他站在旁边，你就敢说了。",
      "On a team, {stem} needs {partner}: you're afraid to offend people, and with them beside you, you say it.",
    ],
    [
      "{stem}找{partner}做伴，像水进了好壶：他有样子，你有味道。",
      "{stem} with {partner} is water in a good pot: they give it shape, and you give it taste.",
    ],
    [
      "{partner}坐在{stem}旁边，你小声说的那句，他会大声再说一遍，还说是你想的。",
      "{partner} repeats aloud what {stem} said softly, and adds that it was your idea.",
    ],
  ],
};

/**
 * Titles for the money half of the chapter. They are bare text because `career` puts the "## " in
 * front itself, and a marker written into an entry would appear twice. Unlike the wallet sentences
 * that follow, they aren't keyed by anything in the chart, so each title has to suit a reader
 * whose {wealth} is open, kept or absent alike. The paragraph about bosses also comes after this
 * heading, with no second heading between, which is a reason to keep the titles loose.
 */
const moneyHeadings: readonly Pair[] = [
  ["钱包里的性格", "What Wallets Say"],
  ["你和钱怎么相处", "You and Money"],
  ["说到钱", "And Then, Money"],
  ["翻一翻账单", "Reading the Receipts"],
];

/** `{wealth}` is the element that the day stem rules: open among the stems, kept in the branches, or nowhere. */
const wallets: Record<Reader["purse"], readonly Pair[]> = {
  open: [
    [
      "你的财是{wealth}，明摆在天干上，所以花钱的样子人人看得见：请客不算账，砍价会脸红。",
      "Money for you is {wealth}, and it stands out in the open among the stems. Everyone can see how you spend: you pick up the check without looking, and blush when you haggle.",
    ],
    [
      "{wealth}是你的财，露在外面。你买东西图一个痛快，回家拆包装的时候最高兴。",
      "{wealth} is your money, and it shows. You buy on the spot and are happiest taking off the wrapping.",
    ],
    [
      "代表钱的{wealth}站在明处。你送人的比买给自己的贵，这件事你大概没算过。",
      "{wealth} stands for money, and it's in plain view. The presents you give cost more than what you buy for yourself. You've probably never added it up.",
    ],
    [
      "{wealth}是财，露在天干，钱来了你留不住秘密：心情好的那个月，账单先知道。",
      "With {wealth}, your money, among the stems, there are no secrets. When you've had a good month, the receipts know first.",
    ],
    [
      "你的财星是{wealth}，站在门口迎客。朋友开店你必去捧场，家里因此多了几样用不上的东西。",
      "Your money star is {wealth}, and it stands at the door. When a friend opens a shop, you buy something, which explains a few items at home.",
    ],
    [
      "{wealth}是你的财，站在人前。你结账时动作最快，快得朋友以为你赶时间。",
      "{wealth} is your money, and it faces the public. You're so quick with the check that friends think you have a train to catch.",
    ],
    [
      "代表钱的{wealth}露在外面，你喜欢把好东西用掉：好茶喝了，好酒开了，好杯子天天上桌。",
      "With {wealth}, your money, out in the open, you like to use good things up: the good tea, the good wine, the good cups on a Tuesday.",
    ],
    [
      "你的财是{wealth}，藏不住。逛街说好只看看，回来时袋子自己会跟着你进门。",
      "Your money is {wealth}, and it can't hide. You were only going to look, and a bag followed you home.",
    ],
    [
      "管钱的{wealth}站在柜台外面，你付小费、包红包、买第二杯，都不用想，想的是对方高不高兴。",
      "With {wealth}, the money, on this side of the counter, you tip without thinking. What you think about is whether they smiled.",
    ],
    [
      "{wealth}在天干上晃着，你记得每样东西在哪儿买的，不记得多少钱。有人问，你就说“不贵”。",
      "{wealth} swings in full view, and you remember where you bought everything and not for how much. If asked, you say, “It wasn't expensive.”",
    ],
    [
      "盘里的{wealth}朝着门，你的钱包也总敞着口，里面有三张会员卡，两张早过期了。",
      "The {wealth} in your chart faces the door, and your wallet won't quite close, what with three club cards, two of them expired.",
    ],
    [
      "天干里有{wealth}，你喜欢钱变成声音：碰杯，拆信，售货员按铃。存着不响的那种，你老忘记它在。",
      "With {wealth} among the stems, you like money that makes a sound: glasses, gift wrap, a shop bell. The silent kind you forget you have.",
    ],
    [
      "代表钱的{wealth}爱交朋友，你和人合买过的东西最多，船票，投影仪，一只大西瓜。",
      "The {wealth} that stands for money likes friends, and you've gone halves on more things than most: tickets, a tent, a very large melon.",
    ],
    [
      "{wealth}露在外头，你砍价是为了聊天，价讲下来了，又多买一件还给人家。",
      "With {wealth} out in the open, you haggle for the talk, and once the price is down, you buy another one to make it up to them.",
    ],
    [
      "你的{wealth}藏不住事，口袋宽的那周走路都带风，朋友一看就说，今晚你请。",
      "Your {wealth} can't keep a secret. In a good week, you walk differently, and your friends say, “Dinner's on you.”",
    ],
    [
      "财星{wealth}站在前排，你挑礼物十分钟，包礼物一小时，丝带要打两个结。",
      "With {wealth}, the money star, in the front row, you choose a present in ten minutes and spend an hour wrapping it.",
    ],
    [
      "{wealth}是你的财，它爱凑热闹，你买门票总多买一张，到时候自然有人来。",
      "Your money, {wealth}, likes company. You buy one ticket too many, and somebody always turns up for it.",
    ],
    [
      "天干上站着{wealth}，你的旧东西送得快，送完第二天自己又想用。",
      "With {wealth} standing among the stems, you give your old things away fast, and need them again the next day.",
    ],
    [
      "管钱的{wealth}在前台，你夸别人的新鞋，夸完自己也去买了一双。",
      "With {wealth} at the front desk, you admire somebody's new shoes, and a week later you have a pair.",
    ],
    [
      "财星{wealth}亮着灯，你心疼的从来不是花掉的钱，是排队花掉的时间。",
      "The lamp's on at your money star, {wealth}. What you regret is never what you spent, only how long the line was.",
    ],
  ],
  kept: [
    [
      "你的财是{wealth}，天干上不见，收在地支里。你有一个谁也不知道的小角落放着钱，不为什么，就图心安。",
      "Money for you is {wealth}. It isn't among the stems; it's tucked away in the branches. Somewhere you keep a little that nobody knows about, for no reason except that it's there.",
    ],
    [
      "{wealth}是你的财，藏得好。贵的东西你会看上半年，最后买了，用十年。",
      "{wealth} is your money, and it's well hidden. You'll look at an expensive thing for half a year, buy it, and use it for ten.",
    ],
    [
      "代表钱的{wealth}躲在地支里。人家以为你节省，其实你只是舍得的地方不一样。",
      "{wealth} stands for money, and yours is hiding in the branches. People take you for thrifty. You just splurge on different things.",
    ],
    [
      "{wealth}是财，收在里面，你谈钱会先清清嗓子。价钱写在纸上递过去，你就自在多了。",
      "With {wealth}, your money, kept inside, you clear your throat before you mention money. Put the price on paper and slide it across, and you feel much better.",
    ],
    [
      "你的财星{wealth}在地支里坐着，不吵不闹。旧外套的口袋里，你常能摸出一张忘了的钱。",
      "Your money star, {wealth}, sits quietly in the branches. You're the kind of person who finds a bill in last winter's coat.",
    ],
    [
      "你的财{wealth}睡在地支里。别人打折才买，你是想清楚了才买，打不打折倒在其次。",
      "Your money, {wealth}, is asleep in the branches. Others wait for a sale. You wait until you're sure, and then the price hardly matters.",
    ],
    [
      "管钱的{wealth}收得深，你的大方也藏得深：朋友真有难处，你出手比谁都重，还不许他提。",
      "Your {wealth} lies deep, and so does your generosity. When a friend is truly in trouble, you give more than anyone, and they aren't allowed to mention it.",
    ],
    [
      "代表钱的{wealth}不露面，你的旧手机用到电池鼓包才换，换了以后，又舍不得扔那个旧的。",
      "The {wealth} that stands for money keeps out of sight. You use a phone until it gives up, and then you can't throw it away.",
    ],
    [
      "管钱的{wealth}在地支里打着盹，你买贵的东西不告诉人，别人夸好看，你才说“穿了好几年了”。",
      "The {wealth} that minds your money is napping in the branches. You don't announce a good buy. When someone admires it, you say you've had it for years.",
    ],
    [
      "{wealth}收在盘底，你的钱分好几个信封，有一个上面写着“不许动”，真的没动过。",
      "With {wealth} at the bottom of the chart, you keep money in envelopes. One of them says “Don't touch,” and you never have.",
    ],
    [
      "财{wealth}在地支里，你对账对得细，错一块钱也要找，找到了又请人喝了杯十几块的茶。",
      "Your {wealth} lies in the branches. You'll hunt for a missing dollar all evening, and when it turns up, you celebrate with a five-dollar coffee.",
    ],
    [
      "盘里的{wealth}不出声，你说“看看再说”的时候，心里已经有了数，连放在哪面墙都想好了。",
      "The {wealth} in your chart keeps quiet. When you say “I'll think about it,” you've already decided which wall it goes on.",
    ],
    [
      "{wealth}躲着不见人，你的奢侈也不见人：好床单，好耳机，一支只有自己知道好写的笔。",
      "Your {wealth} stays indoors, and so do your luxuries: good sheets, good headphones, a pen that only you know is special.",
    ],
    [
      "代表钱的{wealth}埋得深，你攒东西也攒得久，罐子满了才想起当初是为什么攒的。",
      "The {wealth} that means money is buried deep, and you save so long that when the jar's full, you've forgotten what it was for.",
    ],
    [
      "你的{wealth}在地支里过冬，别人问你最近花销大不大，你先笑，再换个话题。",
      "Your {wealth} winters in the branches. Asked if you've been spending much, you smile and change the subject.",
    ],
    [
      "财星{wealth}住在里屋，你借钱给人不催，被人请一顿，却记得在本子上，下回一定请回来。",
      "Your {wealth} lives in the back room. You never chase what you've lent, but if someone buys you lunch, you write it down and return it.",
    ],
    [
      "{wealth}是你的财，它不爱见客，你的好茶放在第二层，第一层那罐是招待人的。",
      "Your money, {wealth}, isn't fond of visitors. The good coffee is on the second shelf, and the first is for guests.",
    ],
    [
      "地支里收着{wealth}，你会把坏了的伞修两回，第三回才买，买的是最结实的那把。",
      "With {wealth} put away in the branches, you mend an umbrella twice before you buy one, and then it's the strongest in the store.",
    ],
    [
      "管钱的{wealth}在后院，你看中的东西先放在心里，过了三个月还在，才算喜欢。",
      "With {wealth} in the backyard, whatever you fancy has to wait, and if you still want it in three months, it's love.",
    ],
    [
      "财星{wealth}关着灯，你知道哪家周三打折，却从来没跟人说过。",
      "The lamp's off at your money star, {wealth}. You know which store has a sale on Wednesdays, and you've never told anyone.",
    ],
  ],
  none: [
    [
      "你的财是{wealth}，这张盘里一个也没有。你对数字不上心，对值不值很上心：喜欢的，价签都不翻。",
      "Money for you is {wealth}, and there's none in this chart. You don't care about numbers. You care whether it's worth it, and then you don't turn over the tag.",
    ],
    [
      "盘里没有代表钱的{wealth}，钱在你这里是工具，不是话题。同事聊行情，你在想晚上做什么菜。",
      "There's no {wealth} here, so money is a tool to you and never a topic. While your colleagues talk markets, you're planning dinner.",
    ],
    [
      "{wealth}代表钱，偏偏没来。你记不住工资哪天到，却记得第一份工资给谁买了什么。",
      "{wealth} stands for money, and it didn't show up. You can't remember which day you get paid, but you know what you bought with your first paycheck and for whom.",
    ],
    [
      "少了管钱的{wealth}，你和账单的关系有点疏远：攒到月底一起看，看完长出一口气。",
      "Without {wealth} to mind the money, you and your bills aren't close. You let them pile up, read them all at once, and breathe out.",
    ],
    [
      "你的财星{wealth}缺席，所以很少为钱和人争。真争起来，争的多半是公平。",
      "Your money star, {wealth}, is absent. You seldom fight over money, and when you do, it's about what's fair.",
    ],
    [
      "盘里找不到管钱的{wealth}，你最贵的一次花销，多半是为了一个当时说不清的理由，现在也没后悔。",
      "There's no {wealth} here to mind the money. The most you ever spent on something was for a reason you couldn't explain, and you've never regretted it.",
    ],
    [
      "管钱的{wealth}没来，所以你数钱数得慢，数人数得快：谁没到，谁还饿着，一眼就知道。",
      "{wealth}, which minds the money, stayed away, so you're slow at counting money and fast at counting people. You can see at once who's missing and who's hungry.",
    ],
    [
      "没有管钱的{wealth}压着，你换工作看的是人，不是数字；同事好，饭堂好，你就能待很久。",
      "With no {wealth}, the element of money, to weigh on you, you choose a job by its people. Good colleagues and a decent lunch will keep you for years.",
    ],
    [
      "代表钱的{wealth}没有到场，你的口袋里零钱、票根、糖纸混着住，谁也不比谁金贵。",
      "The {wealth} that stands for money didn't come. In your pockets, coins, tickets, and candy wrappers live together as equals.",
    ],
    [
      "盘里没有{wealth}，你买东西先看手感，再看颜色，走到收银台才想起还有价钱这回事。",
      "There's no {wealth} in the chart. You go by touch, then by color, and at the register you remember that there's a price.",
    ],
    [
      "财星{wealth}出了门，你谈报酬总说“你看着给”。下回先写个数字在手心里，照着念。",
      "Your money star, {wealth}, is out, so you tell people to pay what they think is right. Next time, write a figure on your palm and read it aloud.",
    ],
    [
      "少了{wealth}，你不大羡慕谁的车、谁的表，倒会羡慕谁家阳台朝着河。",
      "Without {wealth}, you don't envy anybody's car. You might envy a balcony that looks out on a river.",
    ],
    [
      "{wealth}不在，你和朋友分账爱抹零，抹来抹去，谁也说不清是谁占了便宜，挺好。",
      "{wealth} is missing, and when you split a bill, you round everything. By now, nobody knows who's ahead, and it's fine.",
    ],
    [
      "盘里缺着管钱的{wealth}，你对“值”有自己的算法：这顿饭笑了几回，这双鞋走过几座城。",
      "With no {wealth} to count for you, you have your own arithmetic: how often you laughed over that dinner, how many towns those shoes have seen.",
    ],
    [
      "{wealth}没露面，抽奖你总忘了兑，积分你总让它过期，日子也没因此少一块。",
      "{wealth} never showed up. You forget to cash in coupons and let your points expire, and nothing seems to be missing.",
    ],
    [
      "代表钱的{wealth}空着，你花得最踏实的一笔，是给别人买的那张车票。",
      "Where {wealth} would stand for money, there's a gap. The best money you ever spent was on somebody else's train ticket.",
    ],
    [
      "{wealth}本该管钱，它没来上班，你的存钱罐里，扣子和硬币一样多。",
      "{wealth} was supposed to mind the money and didn't come to work. There are as many buttons in your piggy bank as coins.",
    ],
    [
      "你的四柱里没有{wealth}，别人还在比价，你已经跟老板聊起他女儿考试了。",
      "There's no {wealth} in your pillars. While others compare prices, you're asking the shopkeeper how his daughter's exam went.",
    ],
    [
      "财星{wealth}没有座位，你请人帮忙用点心来谢，对方后来就爱接你的活儿。",
      "Your money star, {wealth}, has no seat. You thank people with cake, and they've come to like working for you.",
    ],
    [
      "盘里不见{wealth}，你分不清哪张卡里有多少，分得清哪位朋友最近过得紧。",
      "{wealth} is nowhere in the chart. You can't say what's on which card, but you know which friend is having a tight month.",
    ],
  ],
};

/**
 * Lead-ins for the sentences in `bosses`, passed together with them to `sayOf`. They stop without
 * a full stop in both languages, since the thought is carried on by the second list; an entry that
 * closed its own sentence would break that pattern. They are also the one place in this pairing
 * that names {officer}, so a lead-in without it would leave the element unmentioned. The same five
 * serve light, even and heavy, so a lead-in may speak of weight but mustn't say which: with twelve
 * sentences under each key, one lead-in has to fit thirty-six possible continuations.
 */
const authorities: readonly Pair[] = [
  ["上司和规矩，在你的盘里归{officer}", "Bosses and rules belong to {officer} in your chart"],
  [
    "{officer}是管你的那一行，照它的分量看",
    "{officer} is the element that keeps you in line, and by the weight of it",
  ],
  ["遇到上司，就轮到{officer}说话", "When a boss comes in, {officer} does the talking"],
  ["{officer}在盘里管着你，分量是这样的", "{officer} holds the reins in your chart, and this is how tightly"],
  ["开会时坐在你对面的，是{officer}", "Across from you in a meeting sits {officer}"],
];

/** How much there is in the chart that holds one to rules. */
const bosses: Record<Reader["rule"], readonly Pair[]> = {
  light: [
    [
      "管着你的字很轻。上司说清楚要什么就可以走开了，每天来问进度，你反而慢下来。",
      "There's little in your chart that gives orders. A boss can tell you what's needed and walk away. Daily check-ins only slow you down.",
    ],
    [
      "约束你的字不多，考勤表见了你会叹气，成绩单见了你会笑。",
      "Not much in the chart holds you to rules. Time sheets sigh when they see you. Results smile.",
    ],
    [
      "盘里没什么人管你，你就得自己当自己的上司：这位上司有时太宽，有时周末还找你。",
      "Nobody in the chart is in charge of you, so you're your own boss, and that boss is too easy on some days and calls on weekends.",
    ],
    [
      "你不太怕权威，见了大人物照样问那个简单的问题，常常问对了。",
      "Authority doesn't impress you much. You ask important people the simple question, and often it's the right one.",
    ],
    [
      "上司换了几任，你的做法没怎么换。后来的人看了交接单，往往就由着你了。",
      "Bosses have come and gone, and your way of working has stayed. The new ones look at the results and let you be.",
    ],
    [
      "你需要的不是指示，是一张写着“最晚哪天”的纸条。",
      "All the instruction you need is a slip of paper that says “by Friday.”",
    ],
    [
      "有人给你一张流程图，你会把它当成一张建议图。",
      "Hand you a flowchart, and you'll take it as a suggestion.",
    ],
    [
      "你最服的上司，是那个说完“你看着办”，就真的不再看的人。",
      "The best boss you ever had said, “Use your judgment,” and then truly did not look.",
    ],
    [
      "你请假的理由总是真话，真得上司不知道怎么回。",
      "Your reasons for a day off are so honest that your boss doesn't know what to say.",
    ],
    [
      "你进过一家规矩很多的地方，走的时候，规矩少了两条。",
      "You once worked somewhere with a lot of rules, and when you left, there were two fewer.",
    ],
    [
      "有人想管你，最好的办法是请你去管别人。",
      "Anyone who wants to keep you in line should put you in charge of something.",
    ],
    [
      "你对工牌的态度，和对帽子差不多：想得起来就戴。",
      "You treat your badge like a hat, and wear it when you think of it.",
    ],
  ],
  even: [
    [
      "盘里管事的字不轻不重。好上司你跟得住，糊涂上司你也有办法不吵架就把事办成。",
      "The chart holds a fair measure of authority. You can follow a good boss, and with a muddled one you get things done without a fight.",
    ],
    [
      "约束和自由，你两样都要一点：截止日期别人定，做法自己定。",
      "You want some of both: let others set the deadline and leave the method to you.",
    ],
    [
      "上司夸你稳，你自己知道，有几次是前一晚才想明白的。",
      "Your boss calls you reliable. Only you know that a few times you'd figured it out the night before.",
    ],
    [
      "你懂得什么时候该问、什么时候该做，这在会议室里比嗓门有用。",
      "You know when to ask and when to go ahead. In a conference room, that's worth more than a loud voice.",
    ],
    [
      "你不怕汇报，也不爱多报，三句话说完，上司还没来得及皱眉。",
      "You don't mind reporting, and you keep it short. Three sentences, and there's no time to frown.",
    ],
    [
      "该守的规矩你守，守到一半发现它没道理，你会客客气气地去问是谁定的。",
      "You keep to the rules. If one turns out to make no sense, you go and ask, very politely, who made it.",
    ],
    [
      "你写的周报，上司从不追问，因为第一行就是他想知道的。",
      "Nobody asks questions about your weekly report, because the first line is what they wanted to know.",
    ],
    [
      "换了新上司，你先看他怎么喝茶、怎么回信，两周以后，该怎么说话就有数了。",
      "With a new boss, you watch for two weeks how they answer email and how they drink their coffee. After that, you know how to talk to them.",
    ],
    [
      "你说“收到”，就是真的收到了，上司因此睡得着。",
      "When you write “Got it,” you've got it, and your boss sleeps well.",
    ],
    [
      "开会时你坐中间偏后，看得见老板的脸，也看得见门。",
      "In meetings, you sit toward the back, with a view of the boss and of the door.",
    ],
    [
      "批评你的话，你会挑有用的留下，语气还给他。",
      "When somebody criticizes you, you keep what's useful and return the tone.",
    ],
    [
      "你当过一阵小头头，不难受，也不想念。",
      "You were in charge for a while once, didn't mind it, and don't miss it.",
    ],
  ],
  heavy: [
    [
      "盘里管着你的字很重，你从小就知道什么叫“该做的”。下班以后把手机翻过去扣着，你值得有个不归谁管的晚上。",
      "There's a lot of authority in your chart, and you learned early what “should” means. After work, turn the phone face down. You've earned an evening that belongs to nobody.",
    ],
    [
      "要求你的字多，你也就习惯了先对自己要求。上司皱一下眉，你回家想到半夜，他多半只是牙疼。",
      "Much in the chart makes demands, so you got used to making them first. Your boss frowns, and you lie awake. It was probably a toothache.",
    ],
    [
      "担子在你这里不稀奇，稀奇的是你很少说不。下一次，先说“我看看日程”，再说别的。",
      "Responsibility is nothing new to you. Saying no is. Next time, begin with “Let me check my calendar.”",
    ],
    [
      "规矩多的地方你站得直，也站得累。找一件没人打分的事，每周做一回。",
      "Where there are many rules, you stand up straight, and it tires you. Find one thing a week that nobody grades.",
    ],
    [
      "你请假之前会先把活儿干完，于是那天假，其实是补觉。",
      "Before you take a day off, you finish everything. So the day off is for catching up on sleep.",
    ],
    [
      "别人出错你睡得着，自己出错你睡不着，哪怕只是一个逗号。",
      "You can sleep when others make mistakes. When it's yours, even a comma keeps you up.",
    ],
    [
      "有人喊“谁来一下”，你的脚比脑子先动。哪天你坐着没动，会发现别人也走得过去。",
      "When someone calls, “Anybody?” your feet move before you've thought. Stay in your chair once. It turns out that others can walk, too.",
    ],
    [
      "你把上司的语气也记进了会议纪要，虽然没写出来。写出来的那份，就已经够用了。",
      "You keep minutes of the tone as well, though not on paper. What's on paper is enough.",
    ],
    [
      "你的道歉总比错误先到，下回让错误走在前面，有时它根本没来。",
      "Your apology arrives before the mistake does. Let the mistake go first, and sometimes it never turns up.",
    ],
    [
      "你听见“有空聊一下”这五个字，能把一年的事全想一遍，其实人家想借你的充电器。",
      "At “Do you have a minute?” you go over the whole year in your head. They wanted to borrow your charger.",
    ],
    [
      "你把“尽量”说成“一定”，说惯了，改回来一次，天也没塌。",
      "You say “definitely” when you mean “I'll try.” Say what you mean once, and see how well people take it.",
    ],
    [
      "放假第一天，你还是七点醒，第三天，才轮到你自己。",
      "On the first day of a vacation, you wake up at seven as always. The third day is the first that's yours.",
    ],
  ],
};

/**
 * Turns one reader into a summary and six rows of detail. The reader's functions are destructured
 * and called bare, so they must work without `this`. The labels, such as "workshop" or "work end",
 * tell those functions which slot a request is for; changing one changes what they are given, even
 * when the pool stays the same. Arguments and literals are evaluated in the order written, so the
 * summary is requested first and the closing evening sentence last. Moving a row therefore moves
 * its call too, which matters to any reader whose functions keep count between calls.
 */
export function career({
  stem,
  work,
  gift,
  face,
  elder,
  workClimate,
  purse,
  rule,
  say,
  sayRoom,
  pillars,
  sayOf,
}: Reader): Chapter {
  // Finds a second god to widen the pools, trying gift, then face, then elder, and skipping
  // whatever equals `work`. With work 正官, gift 正官, face 食神 and elder 偏印, the answer is 食神, and
  // elder is never reached. If the three all equal `work`, `find` gives undefined and the fallback
  // repeats `work`; without it, spreading the missing table entry below would throw. In that case
  // the pools hold each sentence twice: the summary still gets 6 + 6 = 12 entries, but only six
  // different ones.
  const other = [gift, face, elder].find((god) => god !== work) ?? work;
  // The summary and the desk row draw on the same two gods, `work` first, so both speak of the
  // same character; the desk pool has 9 + 9 = 18 entries. Tables typed by a closed set of keys are
  // indexed directly, while `partners` and `evenings` are keyed by plain strings and go through
  // `lineOf`. The heading has a row to itself and must stay between partner and wallet, or money
  // would be discussed under work. In the last row, `rule` picks both halves: "heavy" takes
  // `bosses.heavy` and then `evenings.heavy`, so the advice answers the burden just described.
  return {
    summary: say([...workshops[work], ...workshops[other]], "workshop"),
    detail: [
      [say(climates[workClimate], "work climate"), sayRoom("desk", pillars.month)],
      [say([...desks[work], ...desks[other]], "desk")],
      [say(lineOf(partners, stem), "partner")],
      [`## ${say(moneyHeadings, "money heading")}`],
      [say(wallets[purse], "wallet")],
      [sayOf(authorities, bosses[rule], "boss"), say(lineOf(evenings, rule), "work end")],
    ],
  };
}

/**
 * Closing advice, placed right after the boss sentence with the same `rule`, so each entry must
 * follow from any of the twelve under that key: light asks for self-made limits, heavy for putting
 * things down. The key type is plain `string`, so the compiler won't notice if a `rule` value is
 * renamed here or left out, as it would in `bosses`; keep the two sets of keys in step by hand.
 * {month} is followed by 月 in the Chinese and mostly by “month” in the English, so its value must
 * not contain that word already. Being a `const` below `career`, this table is readable only once
 * the module has finished loading; a call made earlier would throw.
 */
const evenings: Record<string, readonly Pair[]> = {
  light: [
    [
      "{month}月的你，自由惯了，也就更要自己挑一个收工的钟点。",
      "A {month} month gives you a long leash, so pick your own quitting time.",
    ],
    [
      "给{month}月的自己立一条规矩就够：开了头的，先收尾再开新的。",
      "One rule is enough for a {month} month: finish what's open before you open something new.",
    ],
    [
      "{month}月生的人，最好的上司是一张写在纸上的清单。",
      "For somebody born in a {month} month, the best boss is a list on paper.",
    ],
    [
      "{month}月的你怕人盯着，那就自己先说一个交活的日子。",
      "Somebody born in a {month} month hates being watched, so name the day yourself.",
    ],
    [
      "{month}月的你不用人催，用人陪，找个同伴，隔天互相问一声“到哪儿了”。",
      "Somebody from a {month} month needs company more than reminders, so find one person, and ask each other every other day how far you've gotten.",
    ],
    [
      "把{month}月给你的自由分成两半，一半拿来做事，一半拿来发呆，别混着用。",
      "Divide the freedom of a {month} month in two, one half for work and one for staring out the window, and keep them apart.",
    ],
    [
      "没人查岗的日子，{month}月的你可以给自己写三行日报，写完就撕。",
      "On days when nobody checks, the {month} in you could write itself a report of three lines and tear it up.",
    ],
    [
      "{month}月生的人，门开着做得最好，把下班的时间告诉家里人，他们会替你看着。",
      "People born in a {month} month work best with an open door, so tell your family when you'll be done, and they'll watch the clock.",
    ],
  ],
  even: [
    [
      "{month}月给你的是匀速，别人冲刺的时候，不必跟着跑。",
      "A {month} month gave you a steady pace, so when others sprint, you needn't run along.",
    ],
    [
      "{month}月的活儿，做到八成就可以拿给人看了。",
      "What a {month} month begins can be shown to people at eighty percent.",
    ],
    [
      "在{month}月这条街上，你的信用是一天一天攒的，已经不少了。",
      "On the street called {month}, you've built up credit day by day, and it's a good deal by now.",
    ],
    [
      "{month}月生的人做事不抢先，也不落后，一星期里挑一天早点走，没人会介意。",
      "Born in a {month} month, you're neither first nor last, and nobody minds if you leave early once a week.",
    ],
    [
      "{month}月的你在哪儿都坐得住，记得每年问自己一次，是不是还想坐在这儿。",
      "Somebody from a {month} month can sit anywhere, so ask yourself once a year whether you still want to sit here.",
    ],
    [
      "工作和自己，{month}月给了你一条看得清的线，周末别让它糊了。",
      "A {month} month drew you a clear line between work and yourself, so don't let it blur on weekends.",
    ],
    [
      "{month}月的活儿不必样样拿头名，挑一样，拿它当爱好来做。",
      "In a {month} month, you needn't come first in everything, so choose one part of the job and treat it as a hobby.",
    ],
    [
      "有人夸{month}月的你周到，你就点点头，别急着说哪里还没弄好。",
      "When people praise the care of a {month} month, nod, and don't list what's still missing.",
    ],
  ],
  heavy: [
    [
      "{month}月把你教得很好，剩下的功课是：做完了就走。",
      "A {month} month taught you well, and the last lesson is to go home when it's done.",
    ],
    [
      "{month}月生的人，请假条也要写得理直气壮。",
      "People born in a {month} month should ask for a day off without apologizing for it.",
    ],
    [
      "{month}月的你肯扛事，下回分活的时候，等别人先伸手，数到五。",
      "Somebody born in a {month} month will take it on, so next time work's handed out, count to five and see who else reaches.",
    ],
    [
      "{month}月给了你担子，也给了你肩膀，可是挑到家门口，就该放下了。",
      "A {month} month gave you the load and the shoulders, and at your own front door, you may put it down.",
    ],
    [
      "{month}月的担子，有一半是别人顺手放上来的，周五下班前还回去一件。",
      "Half of what a {month} month carries was put there in passing by others, so return one piece before Friday evening.",
    ],
    [
      "对{month}月的你来说，休息也要有人批准，那就自己写张条子，自己签字。",
      "If the {month} in you needs permission to rest, write the slip yourself, and sign it.",
    ],
    [
      "{month}月生的人，先把午饭吃完，再去救火，火多半已经灭了。",
      "Born in a {month} month, finish your lunch before you put out the fire, which will often have gone out by then.",
    ],
    [
      "给{month}月的自己留一件做不好也没关系的事，比如唱歌。",
      "Leave the {month} in you one thing that may be done badly, such as singing.",
    ],
  ],
};
