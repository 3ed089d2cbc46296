/*
 * Builds the chapter on closeness and living with someone, as a one-scene summary and a longer
 * detail. Nearly all the code is fixed wording: every entry is a Chinese sentence followed by its
 * English counterpart, grouped by the trait of the reader that selects it. At the end, one
 * function takes the reader's traits, narrows each table to the matching group and hands that
 * group to the reader's own `say` helpers, which return the text for the chapter. Names in braces
 * such as `{branch}` stay unfilled in the tables, so both halves of a pair have to use names the
 * reader can supply. The tables are only read.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import { type Chapter, lineOf, type Reader } from "./reader";

// Two people: a scene, what one looks for, a quarrel, a Sunday. Nothing here supposes that there is somebody.

/** By the day branch, the place of whoever is closest; the hour adds its own. */
const scenes: Record<string, readonly Pair[]> = {
  子: [
    [
      "半夜的厨房，两个人站着分一碗面，谁也没开大灯。",
      "A kitchen after midnight: two people sharing one bowl of noodles, standing up, with only the stove light on.",
    ],
    [
      "冬夜的被窝，脚是凉的，有人肯让你捂着。",
      "A winter bed and your cold feet, and someone who lets you warm them.",
    ],
    [
      "夜里回到家，桌上留着一碗汤，碗底压着一张字条。",
      "Home late, and on the table, a bowl of soup with a note under it.",
    ],
    [
      "停了电，两个人点着蜡烛下棋，输的那个去看电闸，谁也不急着赢。",
      "The power's out, and you're playing checkers by candlelight. The loser has to check the fuse, so nobody hurries to win.",
    ],
    [
      "深夜的电话，说了晚安以后，两头都没挂。",
      "A late phone call. You've both said good night, and neither has hung up.",
    ],
  ],
  丑: [
    [
      "雪天的傍晚，炉上炖着东西，两个人各看各的书。",
      "A snowy evening with something on the stove, and two people reading two books.",
    ],
    [
      "一张用了很多年的饭桌，划痕在哪儿，两个人都知道来历。",
      "A table that's been used for years. You both know the story of every scratch.",
    ],
    [
      "冬天的早上，有人先起来，把两辆车的玻璃都刮干净了。",
      "A winter morning. Somebody got up first and scraped the ice off both cars.",
    ],
    [
      "菜市场收摊前，两个人分头去买，回来一看，买了两棵一样的白菜。",
      "Just before the market closes, you split up to shop, and meet again with two identical cabbages.",
    ],
    [
      "门口的雪扫出一条道，不宽，刚好够两个人并着走。",
      "A path shoveled through the snow to the door, just wide enough to walk side by side.",
    ],
  ],
  寅: [
    [
      "天没亮的站台，两个背包靠在一起，车还有十分钟。",
      "A platform before dawn, two backpacks leaning on each other, ten minutes until the train.",
    ],
    [
      "清早的山路，一个走在前面，隔一会儿回头看一眼。",
      "A mountain trail in the morning. One walks ahead and looks back every so often.",
    ],
    [
      "刚认识的两个人走反了方向，发现以后，又多走了一站。",
      "Two people who've just met are walking the wrong way. They notice, and go on for another block.",
    ],
    [
      "新买的帐篷，说明书念了两遍，杆子插错了三回，天黑前总算站住了。",
      "A new tent. You've read the instructions twice and put the poles in wrong three times, and by dark it stands.",
    ],
    [
      "晨跑的两个人，一个快一个慢，在同一棵树下碰头。",
      "Two people out running, one fast and one slow, who meet under the same tree.",
    ],
  ],
  卯: [
    [
      "春天的阳台，两盆花并排放着，浇的人不是同一个。",
      "A balcony in spring with two flowerpots, each watered by somebody different.",
    ],
    [
      "早晨的窗子开着，有人一边刷牙，一边听你讲梦。",
      "An open window in the morning, and someone brushing their teeth while you tell your dream.",
    ],
    [
      "春天的花市，一个挑花，一个拎袋子，谁也没说够了。",
      "A flower market in spring. One chooses, the other carries, and nobody says it's enough.",
    ],
    [
      "一张画铺在地上，两个人各从一头上色，中间那块颜色有点怪，谁也不改。",
      "A big drawing on the floor, colored in from both ends. The middle came out a strange shade, and you both leave it.",
    ],
    [
      "剪头发的围布系上了，拿剪子的那个说“相信我”，坐着的那个闭上了眼。",
      "A towel around the neck, a pair of scissors, and “Trust me.” The one in the chair closes their eyes.",
    ],
  ],
  辰: [
    [
      "下雨的屋檐下，一把伞够两个人，谁也没先提走。",
      "Under the eaves in the rain. There's one umbrella, big enough for two, and neither of you mentions leaving.",
    ],
    [
      "家里的储物间，一半是你的，一半是别人的，中间那箱说不清。",
      "A storage closet, half yours and half somebody else's, and one box in the middle that nobody can assign.",
    ],
    [
      "堵在雨里的车，雨刮器来来回回，车里的话也是。",
      "Stuck in traffic in the rain. The wipers go back and forth, and so does the talk.",
    ],
    [
      "修了一半的柜门，一个扶着，一个拧，说着说着，说到了小时候。",
      "A cupboard door off its hinge. One holds, the other turns the screw, and somehow you're talking about childhood.",
    ],
    [
      "山里起了雾，两个人拉着同一根背包带，一步一步往下走。",
      "Fog in the hills, and two people holding on to one backpack strap, going down step by step.",
    ],
  ],
  巳: [
    [
      "快到中午的灶台前，有人尝了一口，说淡了，又尝一口。",
      "By the stove, shortly before noon. Somebody takes a taste, says it needs salt, and takes another.",
    ],
    [
      "院子里晾着两个人的衣服，风一来，袖子搭到了一起。",
      "Two people's laundry on one line. The wind gets up, and the sleeves link arms.",
    ],
    [
      "满屋子客人，两个人隔着人堆对看一眼，都想早点收桌子。",
      "A house full of guests. You look at each other across the room, both ready to clear the table.",
    ],
    [
      "婚礼上别人在跳舞，两个人躲在厨房门口，分吃一盘没人动的点心。",
      "Everyone's dancing at somebody else's wedding, and you two are by the kitchen door with a plate of cake that nobody had touched.",
    ],
    [
      "天热得睡不着，把席子拖到阳台上，一人半把扇子。",
      "Too hot to sleep, so you've dragged the mattress out to the balcony and take turns with the fan.",
    ],
  ],
  午: [
    [
      "夏天正午的小店，一碗冰，两把勺，吵着谁吃了红豆。",
      "A café at noon in July: one bowl of shaved ice, two spoons, and an argument over the cherries.",
    ],
    [
      "开着车窗的公路，歌放得很响，两个人都唱错了词。",
      "A highway with the windows down. The song is loud, and you both have the words wrong.",
    ],
    [
      "球赛的最后一分钟，一个捂着眼不敢看，一个讲给他听。",
      "The last minute of a game. One of you can't look, and the other tells what's happening.",
    ],
    [
      "公园的草地上，一个讲电影，讲错了结局，另一个没有拆穿。",
      "On the grass in a park, one of you is retelling a movie with the wrong ending, and the other lets it pass.",
    ],
    [
      "夜市的灯底下，一串烤的，你一口，他一口，竹签在谁手里谁去扔。",
      "Under the lights of a street fair, one skewer, bite for bite. Whoever ends up with the stick finds the trash can.",
    ],
  ],
  未: [
    [
      "午后的沙发，一个睡着了，一个把电视调小了声。",
      "An afternoon couch. One of you has fallen asleep, and the other turns down the TV.",
    ],
    [
      "菜园边的小凳子，两个人摘豆子，话有一句没一句。",
      "Two stools by the garden, a bowl of beans to shell, and a word every now and then.",
    ],
    [
      "超市里推着一辆车，一个念单子，一个往车里塞零食。",
      "One shopping cart. One of you reads the list, and the other slips in the cookies.",
    ],
    [
      "生病的下午，一个躺着，一个削苹果，削得很丑，都吃完了。",
      "A sick day. One of you is lying down, and the other peels an apple, very badly, and it all gets eaten.",
    ],
    [
      "收据摊了一桌，两个人对到最后一张，发现是当年的头一张电影票。",
      "Receipts all over the table. You get to the last one, and it's the ticket to the first movie you saw together.",
    ],
  ],
  申: [
    [
      "渡口的长椅，两张去不同地方的票，先一起吃早饭。",
      "A bench at the ferry. You hold tickets to different places, and first you have breakfast.",
    ],
    [
      "搬进新家的头一晚，箱子当桌子，筷子还没找到。",
      "The first night in a new place, with a box for a table, and nobody can find the forks.",
    ],
    [
      "车站的大屏幕底下，两个人仰着头，找同一个站名。",
      "Two people under the big board at a station, looking for the same name.",
    ],
    [
      "陌生城市的地图拿倒了，两个人转着圈看，一起笑出了声。",
      "A map of a strange town, upside down, and two people turning on the spot and laughing.",
    ],
    [
      "一个出差，一个在家，两边同时煮面，手机靠在锅边。",
      "One of you is away and one at home. You're both making noodles, each with a phone propped against the pot.",
    ],
  ],
  酉: [
    [
      "傍晚的梳妆镜里有两张脸，一个在替另一个扣项链。",
      "Two faces in a mirror at dusk, one fastening the other's necklace.",
    ],
    [
      "一瓶留了几年的酒，今晚开，也没有什么特别的理由。",
      "A bottle you've been saving for years, opened tonight for no particular reason.",
    ],
    [
      "出门前，一个已经站在门口，另一个在换第三件外套。",
      "One of you is at the door, and the other is trying on a third jacket.",
    ],
    [
      "两把牙刷插在一个杯子里，今天不知怎么，头碰着头。",
      "Two toothbrushes in one cup, and today, for whatever reason, they've put their heads together.",
    ],
    [
      "试菜的勺子伸过来，你张开嘴，先吹了吹的是他。",
      "A spoon comes toward you for a taste. They'd blown on it first.",
    ],
  ],
  戌: [
    [
      "天黑了，楼道的灯亮着，有人下来接你手里的袋子。",
      "It's dark out, the hallway light is on, and somebody comes down to take the bags from you.",
    ],
    [
      "散步回来的路上，狗走在中间，谁也不赶时间。",
      "On the way back from a walk, with the dog in the middle and nobody in a hurry.",
    ],
    [
      "傍晚的公交车上，旁边的座位放着一个包，替人占着。",
      "On the bus in the evening, there's a bag on the next seat, keeping it free for somebody.",
    ],
    [
      "楼下的车灭了火，人没下来，听完那首歌才一起上楼。",
      "The car's parked and the engine's off, and you both sit there until the song is over.",
    ],
    [
      "一把旧吉他，一个弹，一个在找丢了的拨片，找到了也没打断。",
      "An old guitar. One of you plays, and the other has found the lost pick and doesn't interrupt.",
    ],
  ],
  亥: [
    [
      "夜里的湖边，两个人看同一片黑，看见的东西不一样。",
      "Two people by a lake at night, looking into the same dark and seeing different things.",
    ],
    [
      "熄了灯还在说话，一句比一句慢，最后一句没人接。",
      "Talking with the lights off, slower and slower, until one sentence stays unanswered.",
    ],
    [
      "下雪的夜里，两双鞋在门口滴着水，屋里有人在笑。",
      "A snowy night. Two pairs of boots drip by the door, and somebody's laughing inside.",
    ],
    [
      "长途车的后排，两个人共用一副耳机，有一个已经睡着了，歌还放着。",
      "The back row of a night bus, one pair of earphones between two people. One's asleep, and the music's still on.",
    ],
    [
      "游泳池快关门了，水面很静，两个人浮着，谁也没先上岸。",
      "The pool's about to close, the water is still, and two people float on it, neither the first to get out.",
    ],
  ],
};

/** `{palaceStem}` is the main stem in the day branch and the day stem's `{palace}`. */
const seats: readonly Pair[] = [
  [
    "日支是留给最亲近的人的位子，你的是{branch}，里面坐着{palaceStem}，也就是{palace}。",
    "The day branch is the seat kept for whoever is closest to you, and in yours, {branch}, sits {palaceStem}, your {palace}.",
  ],
  [
    "要看你和谁处得久，先看日支{branch}，它藏着{palaceStem}，旧书叫{palace}。",
    "To see who lasts with you, look into the day branch {branch}, which holds {palaceStem}, in the old books the {palace}.",
  ],
  [
    "{day}日，上面的字是你，下面的{branch}是家里，推开门，{palaceStem}在，它是你的{palace}。",
    "In {day}, the upper half is you and the lower half, {branch}, is home, and behind its door is {palaceStem}, your {palace}.",
  ],
  [
    "你身边的位子归{branch}管，里面是{palaceStem}，对你来说是{palace}。",
    "The place beside you belongs to {branch}, and with it to {palaceStem}, which to you means the {palace}.",
  ],
  [
    "说到和你最亲的人，要看{branch}这个字，里面是{palaceStem}，照{day}日的算法，叫{palace}。",
    "For whoever's closest to you, look at the sign {branch}, which holds {palaceStem}, for a {day} day the {palace}.",
  ],
  [
    "{month}月生的你，把家安在{branch}上，家里有{palaceStem}，十神里叫{palace}。",
    "Born in a {month} month, you've made your home on {branch}, together with {palaceStem}, your {palace}.",
  ],
];

/** Whom one does well with. */
const companions: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "你要的是并肩走的人，谁也不拖着谁。对方有自己的朋友、自己的晚上，你反而更放心。",
      "You want someone who walks beside you, with neither one pulling. You feel safer with a person who has friends and evenings of their own.",
    ],
    [
      "你和人亲近，是从抢着付账变成轮流付账的那天开始的。像照镜子一样的人，你爱得快，也吵得快。",
      "For you, closeness begins on the day you stop fighting over the check and take turns. You fall fast for people who are like you, and you argue fast with them, too.",
    ],
    [
      "两个人各有一张书桌，你才睡得香。被人黏着，你会忽然想起阳台该扫了。",
      "You sleep well in a home with two desks. When someone clings, it suddenly occurs to you that the balcony needs sweeping.",
    ],
    [
      "你们会为谁洗碗划拳，划了三局才发现碗已经有人洗了。输赢对你不要紧，要紧的是对方肯玩。",
      "You'd play rock, paper, scissors over the dishes, and by the third round, somebody has done them. It isn't about winning. It's about having a partner who'll play.",
    ],
    [
      "你们各有一本通讯录，有几个名字重着。吵架的时候，谁也不去动那几个，这是默契。",
      "You each have your own friends, and a few of them overlap. In a fight, neither of you calls those. It's an unwritten treaty.",
    ],
    [
      "你喜欢的人，最好有一件事比你强，又不拿出来说。你会偷偷练，练到哪天忽然赢他一回。",
      "You like people who are better at something than you and don't mention it. You'll practice in secret until you beat them once.",
    ],
    [
      "你们过日子像双打，谁离球近谁接。两个人都没接的时候，先笑的那个去捡。",
      "Life with you is like playing doubles: whoever's closer takes it. When nobody does, the first to laugh picks up the ball.",
    ],
  ],
  劫财: [
    [
      "你喜欢热闹的感情：朋友常来，计划常改，冰箱里总有别人的酸奶。两个人独处的晚上要特意留出来，它自己不会来。",
      "You like love with company in it: friends dropping by, plans changing, someone else's yogurt in the fridge. Put the quiet evenings for two on the calendar. They won't turn up by themselves.",
    ],
    [
      "你什么都肯分，连被子也分得不公平。先说好哪几样是各自的，分起来更痛快。",
      "You share everything, the blanket rather unfairly. Agree on the few things that belong to one person, and the sharing gets easier.",
    ],
    [
      "有人和你抢，你才发现自己多想要。没人抢的时候，也记得说出来。",
      "You find out how much you want something when someone else does. Say so on the other days, too.",
    ],
    [
      "你的亲近带着起哄：抢一口，藏一只鞋，半路换个目的地。对方要是还笑得出来，这个人就对了。",
      "Your affection comes with mischief: a stolen bite, a hidden shoe, a new destination halfway there. If they're still laughing, it's the right person.",
    ],
    [
      "你喜欢的人，你的朋友会先喜欢上。回家路上他们投票，你早就投过了。",
      "When you like someone, your friends have to meet them, and on the way home they vote. You voted weeks ago.",
    ],
    [
      "你会把两个人的约会过成五个人的饭局，散了场才牵到手。牵到的那段路，你走得特别慢。",
      "A date with you turns into dinner for five, and you get to hold hands only on the way home. You walk that stretch very slowly.",
    ],
    [
      "你爱说“我们”，说得比“我”多。偶尔问一句“你呢”，对方会很惊喜。",
      "You say “we” more than “I.” Try a “you?” now and then. It'll be a lovely surprise.",
    ],
  ],
  食神: [
    [
      "能一起吃饭的人，你就能一起过日子。你表达喜欢的方式是把最后一块留给对方，嘴上还说饱了。",
      "If you can eat with someone, you can live with them. Your way of saying it is to leave them the last piece and claim you're full.",
    ],
    [
      "你受不了冷着脸的屋子，会先讲个笑话。对方笑了，你的气也就消了一半。",
      "You can't bear a frosty room, so you make a joke. If it gets a laugh, half your own anger is gone.",
    ],
    [
      "你爱人的样子很日常：削好的果子，留着的灯，记住的口味。对方若也看得见这些，你就别无所求。",
      "Your love looks ordinary: cut fruit, a lamp left on, the kind of coffee they like. You need someone who notices.",
    ],
    [
      "你心情好的时候会哼歌，心情不好的时候会煮汤。跟你住久了的人，听声音、闻味道就知道今天怎么样。",
      "You hum when you're happy and make soup when you're not. Whoever has lived with you for a while knows how you are by ear and by nose.",
    ],
    [
      "你记得两个人第一次一起吃的是什么，连剩了几个都记得。日子长了，那道菜会变成一句暗号。",
      "You remember what the two of you ate the first time, and how much was left. Over the years, the name of that dish turns into a password.",
    ],
    [
      "你吵完架会去切水果，切得比平时细。那盘水果一端上来，对方就知道门开了。",
      "After a quarrel, you cut up some fruit, smaller than usual. When the plate appears, the other person knows that the door's open.",
    ],
    [
      "和你在一起的人会变懒一点，也会变胖一点，脸上的皱纹都朝上长。",
      "People who live with you get a little lazier and a little rounder, and all their wrinkles point up.",
    ],
  ],
  伤官: [
    [
      "你要一个接得住话的人。谈得来，别的都好说；谈不来，长得再好看，三顿饭就散了。",
      "You need somebody who can hit the ball back. With good talk, the rest works out. Without it, even a lovely face lasts three dinners.",
    ],
    [
      "你嘴上最不饶的，是你最在乎的人。话出口之前，在舌头上放两秒，效果完全不同。",
      "You save your sharpest lines for the people you care about most. Hold them on your tongue for two seconds, and see what's left.",
    ],
    [
      "被人看穿，你先不服，后来就离不开了。你怕的是无聊，比怕吵架多。",
      "When someone sees through you, you protest, and then you can't do without them. You fear boredom more than fights.",
    ],
    [
      "你写得出很好的情书，也写得出很好的绝交信，有时是同一个晚上。信先放抽屉里，第二天只寄好的那封。",
      "You can write a splendid love letter and a splendid farewell, sometimes on the same night. Put both in a drawer, and in the morning mail the nice one.",
    ],
    [
      "你会给人起一串外号，只有最爱的那个人，你叫他的全名。",
      "You have nicknames for everybody. Only the one you love best gets called by their full name.",
    ],
    [
      "你喜欢看对方跟你唱反调时的眼睛。太快认输的，你反而会替他再辩两句。",
      "You love the look in somebody's eyes when they disagree with you. If they give in too fast, you argue their side for them.",
    ],
    [
      "你送过的最好的礼物都是自己做的，有一点歪。收到的人知道，那点歪是你熬夜熬出来的。",
      "The best presents you've given were homemade and slightly crooked. Whoever got them knows that the crooked part was finished at two in the morning.",
    ],
  ],
  偏财: [
    [
      "你喜欢人，人也喜欢你，所以亲近的那位有时要排队。把一周里固定的一顿饭留给他，谁约都不改。",
      "You like people, and they like you, so the one who matters most sometimes has to stand in line. Keep one dinner a week for them that no other invitation can move.",
    ],
    [
      "你的惊喜多，纪念日反而会忘。对方要是把日子写在冰箱上，你会很感激。",
      "You're full of surprises and you forget anniversaries. You'd be grateful to someone who writes them on the fridge.",
    ],
    [
      "出门在外你话最多，回到家想静一静。先说“给我十分钟”，误会就少了一半。",
      "You do your talking out in the world and come home wanting quiet. Say “Give me ten minutes,” and half the misunderstandings are gone.",
    ],
    [
      "你约会爱选新地方，走错路也算节目。有人陪你迷过一次路还笑得出来，你就想约第二次。",
      "You like to take people somewhere new, and getting lost is part of the program. If someone laughs about it, you'd like a second date.",
    ],
    [
      "你出差带回来的礼物总有点怪，比如一块好看的石头。收着石头的人，你知道他懂。",
      "What you bring back from a trip is always a little odd, like a nice stone. You know that whoever keeps the stone understands.",
    ],
    [
      "你对谁都好，喜欢的那个反而不容易看出来。给他一样别人没有的：你的迟到，或者你的实话。",
      "You're nice to everyone, so it's hard to tell whom you love. Give that person something nobody else gets, such as the truth.",
    ],
    [
      "你会在超市里忽然说“我们去海边吧”，车里还放着冻鱼。跟去的人，这些年没后悔过。",
      "In the middle of the supermarket, you say, “Let's go to the beach,” with frozen fish in the cart. Those who went along never regretted it.",
    ],
  ],
  正财: [
    [
      "你对人好，是看得见的：修好的门锁，加满的油，按时回的消息。甜话少说几句，你也不觉得欠着谁。",
      "Your affection can be inspected: the lock is fixed, the tank is full, messages get answered. If you say fewer sweet things, you don't feel you owe them.",
    ],
    [
      "你愿意慢慢来，先看清对方怎么对服务员、怎么对自己的母亲。认准了，就很少再看别处。",
      "You take your time and watch how a person treats waiters and their own mother. Once you're sure, you rarely look around again.",
    ],
    [
      "两个人的日子，你想得很远，远到十年后的沙发。也问问对方今晚想坐哪儿。",
      "You think far ahead for two, all the way to the couch you'll have in ten years. Ask where they'd like to sit tonight.",
    ],
    [
      "你记着对方的鞋码、血型和那件起球的毛衣。情话你要攒很久才说一句，说出来像报数，可是句句算数。",
      "You know their shoe size, their allergies, and the sweater that's pilling. You save up for a long time to say something tender. It sounds like a report, and you mean every word.",
    ],
    [
      "你先把钥匙配好，再说“常来”。对你来说，后一句只是前一句的说明书。",
      "You have a key made first, and then you say, “Come by anytime.” The second is just the manual for the first.",
    ],
    [
      "你表白像交房：水电通了，灯亮了，才请人进来看。等不及的人走了，等的人住下了。",
      "You declare your love the way one hands over a house: first the lights have to work. Some people couldn't wait, and somebody moved in.",
    ],
    [
      "你们的钱、钥匙、遥控器都有固定的地方，只有拌嘴没有。给它也定个地方，比如阳台。",
      "The keys and the remote have their places in your home, and only the bickering doesn't. Give it one, too, such as the balcony.",
    ],
  ],
  偏官: [
    [
      "吸引你的人多少有点难度。太顺着你的，你会客气；敢和你顶两句的，你才当真。",
      "You're drawn to people who are a bit of work. You're polite to those who always agree, and serious about the one who talks back.",
    ],
    [
      "你护短。外人说他一句不行，你自己能说十句。",
      "You're protective. Nobody outside may say a word against your person. You may say ten.",
    ],
    [
      "感情里你怕示弱，生病了还说“没事，你忙”。下回换成“有空过来一趟”，对方会高兴的。",
      "You hate to look weak in love. Sick in bed, you text, “I'm fine, don't worry.” Try “Could you come over?” They'd be glad to.",
    ],
    [
      "你喜欢一个人，先是和他作对。等他发现你只和他作对，事情就明白了。",
      "When you like someone, you start by disagreeing with them. Once they notice that you disagree with nobody else, it's clear.",
    ],
    [
      "你不说“小心点”，你走到靠马路的那一边。有人几个月才发现，发现那天，她会挽住你。",
      "You don't say “be careful.” You walk on the side by the traffic. It may take somebody months to notice, and that day, they take your arm.",
    ],
    [
      "你把担心说成命令：“吃了没，去吃。”听得懂的人，会先去吃，再回来抱你。",
      "Your worry comes out as an order: “You haven't eaten. Eat.” Somebody who understands will eat, and then come and hug you.",
    ],
    [
      "你在喜欢的人面前会输掉最拿手的那一局，输得很不自然。他看出来了，没说。",
      "You'll lose your best game to somebody you like, not very convincingly. They noticed, and said nothing.",
    ],
  ],
  正官: [
    [
      "你要一个名分清楚、说话算数的人。说好七点，七点零五分你就开始看窗外。",
      "You want someone who means what they say. If it was seven, you start looking out the window at 7:05.",
    ],
    [
      "见家长、订日子这些事，你做起来很自然。别忘了中间那些没什么名目的下午，也是感情。",
      "Meeting the family, setting a date: that all comes naturally to you. The afternoons in between, with no occasion at all, count as well.",
    ],
    [
      "你在人前给对方面子，回家才讲道理。道理讲到第三条，停一停，先抱一下。",
      "You stand by your person in public and bring up your points at home. After the second point, stop and give a hug.",
    ],
    [
      "你牵手要先看看四周，牵上了就不松。时间久了，连过马路的快慢，两个人都一样。",
      "You look around before you take somebody's hand, and then you don't let go. After a while, you even cross the street at the same speed.",
    ],
    [
      "你把重要的日子写进日历，还设两个提醒。浪漫在你这里有个时间，准时也是一种甜。",
      "You put the important dates in your calendar with two reminders. Romance has a starting time with you, and being punctual is a kind of sweetness.",
    ],
    [
      "你把“在一起”看得像一份约，逐条都认。记得加一条附则：可以为了看月亮迟到。",
      "To you, being together is an agreement, and you stand by every clause. Add one: It's all right to be late because of the moon.",
    ],
    [
      "你介绍对方的时候，会把名字说得很清楚。就为那几个字的语气，有人记了你很多年。",
      "When you introduce the one you love, you say the name very clearly. Somebody may remember that tone for years.",
    ],
  ],
  偏印: [
    [
      "你要的人得懂得“别问”。一起待着各想各的，对你来说已经很亲密了。",
      "You need someone who knows when not to ask. Being in one room with two trains of thought is already intimate to you.",
    ],
    [
      "你爱得细，也藏得深，对方常要从你转来的一首歌里猜。猜中了，你会高兴很久。",
      "You love in detail and keep it well hidden. People have to guess from a song you sent. If they guess right, you're happy for days.",
    ],
    [
      "你会记住一个人说话的停顿，却忘了回他的消息。亲近的人知道，这两样都是真的你。",
      "You remember the pauses in how a person talks, and forget to answer their text. Those close to you know that both are true.",
    ],
    [
      "你需要有人敲门，又希望他敲得轻一点。懂的人会在门外放下一杯热茶，说一声就走。",
      "You want somebody to knock, and you'd like it to be a soft knock. Those who understand leave a cup of tea outside the door, say so, and go.",
    ],
    [
      "你会突然问一个没头没尾的问题，比如“鱼会不会渴”。认真想了想才回答的人，你会多看一眼。",
      "You'll ask a question out of nowhere, such as whether fish get thirsty. If somebody thinks about it before answering, you take a second look.",
    ],
    [
      "你喜欢一个人，会先研究他的书架，再研究他的沉默。研究完了，你会搬一把椅子坐到旁边。",
      "When you like someone, you study their bookshelf, and then their silence. After that, you bring a chair and sit down beside it.",
    ],
    [
      "你们之间有几个词，外人查不到意思。哪天吵得厉害，说一个，就都停了。",
      "There are a few words between you that no dictionary has. In the middle of a bad fight, one of them is enough.",
    ],
  ],
  正印: [
    [
      "你喜欢被照顾，也会照顾人，两个人常为谁去拿毯子推让半天。",
      "You like being looked after, and you like looking after people. The two of you can argue for minutes over who gets the blanket.",
    ],
    [
      "对方肯听你把一件小事讲完，你就觉得安全。讲到一半他看手机，你会说“没什么，讲完了”。",
      "You feel safe with someone who hears a small story to the end. If they glance at the phone halfway through, you say, “That's it, never mind.”",
    ],
    [
      "你爱一个人，会先爱上他的来历：老家、旧照片、小时候的外号。",
      "When you love someone, you start with where they come from: the old house, the photo albums, what they were called as a kid.",
    ],
    [
      "你和人熟了以后，会叫对方多穿一件。有人嫌这句话没情调，有人听了一辈子还想听。",
      "Once you're close to somebody, you tell them to take a jacket. Some find it unromantic, and some could listen to it for the rest of their lives.",
    ],
    [
      "你最放松的样子，是靠着一个人打瞌睡。那个人要是一动不动坐到胳膊发麻，你会记一辈子。",
      "You're at your most relaxed dozing off against someone's shoulder. If they sit still until their arm goes numb, you'll remember it for life.",
    ],
    [
      "你记得住对方讲过的每一场梦，有时比他自己还清楚。早饭桌上，你会问那只鲸鱼后来怎么样了。",
      "You remember the dreams people tell you better than they do. At breakfast, you ask what became of the whale.",
    ],
    [
      "你喜欢有人在厨房里弄出一点声音，你在隔壁看书。叫你吃饭的那一声，是你听过最好的情话。",
      "You like to read while somebody clatters about in the kitchen. “Dinner's ready” is the best love poem you know.",
    ],
  ],
};

/** Whether `{peach}`, the branch of the peach blossom star, stands in the chart. */
const blossoms: Record<"open" | "away", readonly Pair[]> = {
  open: [
    [
      "桃花星管人缘，你的落在{peach}，盘里正好有它，所以你招人喜欢常常是顺带的：借支笔，让个座，人家记了很久。",
      "The peach blossom star looks after charm, and yours, {peach}, is right there in the chart, so people take to you in passing: you lend a pen or give up a seat, and they remember.",
    ],
    [
      "{branch}日的桃花是{peach}，开在你的盘里，你随口一句玩笑，有人回家还在想是什么意思。",
      "The peach blossom of a {branch} day is {peach}, in full bloom in your chart: you make a passing joke, and somebody's still wondering about it at home.",
    ],
    [
      "盘里的{peach}是你的桃花，你不用学怎么让人喜欢，该学的是早一点说清楚，哪些好只是客气。",
      "{peach} in your chart is the peach blossom, so you needn't learn how to be liked, only how to tell people early when you're just being nice.",
    ],
    [
      "你带着桃花星，叫{peach}，认识新朋友的场合，站着不动，也会有人过来问你外套挂在哪儿。",
      "You carry the peach blossom star, {peach}: at a party, you stand still, and people come over to ask where the coats go.",
    ],
    [
      "你盘里开着桃花{peach}，合影的时候，总有人悄悄换到你旁边来，你多半没看见。",
      "With the peach blossom {peach} in your chart, somebody always changes places to stand next to you in photos, and you rarely notice.",
    ],
    [
      "{peach}这朵桃花，{branch}日的人随身带着，你笑一下，对方会多解释两句，连快递员也是。",
      "A {branch} day carries its peach blossom, {peach}, wherever it goes: you smile, and people explain more than they had to, even the mailman.",
    ],
    [
      "桃花{peach}就在你的四柱里，你帮谁开过门，谁就觉得那天运气不错。",
      "The peach blossom {peach} stands among your pillars, and whoever you hold a door for thinks it's a lucky day.",
    ],
    [
      "桃花到了盘里，叫{peach}，收到的好意多，记得挑一份，好好地还。",
      "The peach blossom made it into your chart as {peach}, and since so much kindness comes your way, pick one and return it properly.",
    ],
  ],
  away: [
    [
      "桃花星管头一眼，你的在{peach}，盘里没有这个字，缘分来得慢，也来得实：同事，邻居，一起等车的人。",
      "The peach blossom star is about first sight, and yours, {peach}, isn't in the chart, so affection comes to you slowly and in solid form: a colleague, a neighbor, somebody at the same bus stop.",
    ],
    [
      "{branch}日的桃花在{peach}，你盘里不见它，所以你更耐看，第三次见面比第一次好。",
      "A {branch} day has its peach blossom in {peach}, which your chart lacks, and that means you improve with time: the third meeting beats the first.",
    ],
    [
      "你的盘里没有{peach}，也就是没有桃花，有人喜欢你，你常是最后一个知道的，听朋友说了还不信。",
      "Your chart has no {peach} and so no peach blossom: when somebody likes you, you're the last to know, and you don't believe your friends, either.",
    ],
    [
      "桃花叫{peach}，没有落在你的盘里，搭讪你不在行，可是把人送到车站，你会等车开了再走。",
      "The peach blossom, {peach}, stayed out of your chart: flirting isn't your thing, but when you take people to the station, you wait until the train has left.",
    ],
    [
      "盘里缺着桃花{peach}，它就开在日历上，每十二天来一回，那天出门穿得精神一点，没有坏处。",
      "The peach blossom, {peach}, isn't in your chart but on the calendar, every twelve days, and there's no harm in dressing nicely for it.",
    ],
    [
      "没有桃花{peach}来抢话，你喜欢谁，是从记住他怎么喝咖啡开始的。",
      "Without the peach blossom {peach} to do the talking, liking somebody begins, for you, with remembering how they take their coffee.",
    ],
    [
      "{peach}是你的桃花，它不在盘里，在路上，你和人熟起来，常常是因为一起修了点什么。",
      "Your peach blossom, {peach}, isn't in the chart but somewhere on the road, and you get close to people by fixing something together.",
    ],
    [
      "{branch}日的桃花落在别处，叫{peach}，你不会一进门就发光，你是灯关了以后，还看得见的那种。",
      "The peach blossom of a {branch} day, {peach}, fell elsewhere, so you don't light up a room on entering, but you glow when the lamps are out.",
    ],
    [
      "缺了{peach}这朵桃花，你的情书写得像说明书，收到的人却留了很多年。",
      "With no peach blossom {peach}, your love letters read like instructions, and people keep them for years.",
    ],
  ],
};

/**
 * Titles for the quarrel paragraph. They are picked without looking at `tie`, so any of them may
 * stand above a clash, a combination or the `none` case where no branch interferes. A new title
 * therefore has to suit a couple that hardly argues as well as one that argues daily. The entries
 * are bare text: `marriage` puts the `## ` in front, and a marker written here would appear twice.
 * They also carry no braces and no closing punctuation, unlike the paragraphs they introduce.
 */
const quarrelHeadings: readonly Pair[] = [
  ["吵架的时候", "When You Quarrel"],
  ["一次争执", "One Argument"],
  ["碰杯，也碰过额头", "Bumping Heads"],
  ["不高兴的那半小时", "The Bad Half Hour"],
];

/** How the day branch stands to `{facing}`, the branch of another pillar. */
const quarrels: Record<Reader["tie"], readonly Pair[]> = {
  clash: [
    [
      "日支{branch}和{pillar}的{facing}相冲，像两扇对着开的门。你们争的常是同一件小事：几点出门，窗开不开。先定下一扇门归谁管，就少响几回。",
      "Your day branch {branch} clashes with {facing} in the {pillar} pillar, like two doors that open into each other. It's often the same small thing: when to leave, whether the window stays open. Decide who's in charge of which door, and there'll be less banging.",
    ],
    [
      "日支{branch}对着{pillar}的{facing}，一个要动，一个要静。吵起来你想立刻说清楚，对方想先走开，或者正好反过来。约好“半小时后回来”，这架就吵得完。",
      "{branch} faces {facing} in the {pillar} pillar: one wants to move and one wants to stay put. In a fight, one of you needs to settle it now, and the other needs to leave the room. Agree on “back in half an hour,” and the fight can end.",
    ],
    [
      "{pillar}的{facing}隔着桌子冲{branch}，所以你的感情有动静。搬一次家，换一次沙发，争执常跟着旧家具一起走了。",
      "{facing} in the {pillar} pillar sits across the table from {branch} and kicks it. Your love life makes some noise. When you change the furniture, the old argument often leaves with the couch.",
    ],
    [
      "隔着{pillar}，{facing}和日支{branch}你来我往，谁也不肯先坐下。吵到第三句，换个地方接着说，走着吵，比站着吵短得多。",
      "Across the {pillar} pillar, {facing} and your day branch {branch} go back and forth, and neither will sit down first. At the third sentence, go for a walk. Arguments are much shorter on foot.",
    ],
    [
      "{pillar}的{facing}一动，日支{branch}就要站起来，你们常在出门前五分钟吵。把钥匙和话都提前一晚放到门口，路上就只剩天气可聊。",
      "When {facing} in the {pillar} pillar stirs, your day branch {branch} gets to its feet, usually five minutes before you have to leave. Put the keys and the question by the door the night before.",
    ],
    [
      "日支{branch}和{pillar}的{facing}像两块同极的磁铁，越近越顶。吵的时候各退到屋子一头，隔着客厅说，声音大一点，意思反而软。",
      "{branch} and {facing} from the {pillar} pillar are like two magnets that push each other off. Argue from opposite ends of the room, where you have to speak up and mean it less.",
    ],
    [
      "{pillar}的{facing}冲着{branch}，你吵完会想搬家、想剪头发、想买张票。先把头发剪了，别的隔天再说。",
      "With {facing} in the {pillar} pillar against {branch}, a fight makes you want to move out, cut your hair, or buy a ticket. Start with the hair. The rest can wait a day.",
    ],
    [
      "{branch}对{facing}，中间隔着{pillar}这条街，你们谁也不让谁先过。定个单双号：单日听你的，双日听他的，吵架会少一半。",
      "{branch} and {facing} meet in the middle of the street, over by the {pillar} pillar, and neither will let the other pass. On odd days, you go first, and on even days, they do.",
    ],
    [
      "{branch}和{pillar}的{facing}像一架跷跷板，这头落下，那头就弹起来。谁先坐稳，谁就先说一句软的。",
      "{branch} and {facing} in the {pillar} pillar are on a seesaw, and when one comes down, the other flies up. Whoever lands first should say something soft.",
    ],
    [
      "盘里{pillar}的{facing}老来撞日支{branch}，你们翻脸快，翻回来也快，邻居总以为听错了。",
      "{facing} in the {pillar} pillar keeps bumping into {branch}, so you fall out fast and make up fast, and the neighbors think they misheard.",
    ],
  ],
  combination: [
    [
      "日支{branch}和{pillar}的{facing}是相合的一对，你舍不得真吵。不高兴了你会格外客气，懂你的人听见“您先请”，就知道坏了。",
      "Your day branch {branch} and {facing} in the {pillar} pillar are a natural pair, and you hate to quarrel. When you're upset, you turn very polite. Whoever knows you hears “No, after you” and gets worried.",
    ],
    [
      "日支{branch}挽着{pillar}的{facing}，和气是你的长处，也是你咽下话头的原因。一个月说出来一句小的，就不会攒成大的。",
      "{branch} goes arm in arm with {facing} in the {pillar} pillar. Keeping the peace is your gift, and it's why you swallow things. Say one small thing a month, and it won't add up to a big one.",
    ],
    [
      "{pillar}的{facing}把日支{branch}拉得近，你吵到一半会心软，先去倒茶。杯子递过去，事情就过去了，道理却没讲完，记得改天讲完。",
      "{facing} in the {pillar} pillar holds {branch} close, so halfway through an argument you soften and bring a glass of water. That ends it. What you wanted to say is still unsaid; come back to it another day.",
    ],
    [
      "{pillar}的{facing}一伸手，日支{branch}就跟着走了，所以你道歉常常道得太早。先弄清自己错在哪里，那句对不起才有人肯收。",
      "{facing} in the {pillar} pillar holds out a hand, and your day branch {branch} goes along. You apologize too early. Find out first what for, and it'll be accepted.",
    ],
    [
      "{pillar}的{facing}和日支{branch}分不开，你不高兴也照样替对方盛饭，只是盛得特别满。对方要是看懂了那碗饭，就会放下筷子来问你。",
      "{facing} in the {pillar} pillar and your day branch {branch} can't be parted, so even when you're cross, you serve them dinner, just rather a lot of it. Somebody who can read that plate will put down the fork and ask.",
    ],
    [
      "日支{branch}被{pillar}的{facing}挽着，你常分不清哪句气话是自己的，哪句是替别人说的。吵之前先问一声：这件事，我真的在意吗？",
      "With {facing} from the {pillar} pillar on its arm, {branch} can't always tell whose anger it's carrying. Before you argue, ask yourself if you really mind.",
    ],
    [
      "{branch}和{pillar}的{facing}一合，架就吵不起来，只剩叹气。叹到第二声，坐到对方旁边去，别坐对面。",
      "Since {branch} and {facing} in the {pillar} pillar belong together, there's never a real fight, only sighing. At the second sigh, sit down next to them and not across.",
    ],
    [
      "有{pillar}的{facing}牵着，日支{branch}总先说“算了”。算了的那几件，写在一张纸上，年底两个人一起看，多半会笑。",
      "Held by {facing} in the {pillar} pillar, {branch} is the first to say “Forget it.” Keep a list of what you forgot, and read it together in December. Most of it will be funny.",
    ],
    [
      "{branch}向着{pillar}的{facing}，你吵架时会替对方把理由也说了，说得比他还好。让他自己说，哪怕说得差一点。",
      "{branch} leans toward {facing} in the {pillar} pillar, so in a quarrel you make the other side's case, better than they could. Let them try it themselves.",
    ],
    [
      "盘里{pillar}的{facing}总来拉日支{branch}的袖子，你们吵到一半，会为了看同一只鸟停下来。停了，就别再接着吵。",
      "{facing} in the {pillar} pillar keeps tugging at the sleeve of {branch}, and you'll stop in the middle of a fight to look at a bird. Leave it at the bird.",
    ],
  ],
  harmony: [
    [
      "日支{branch}和{pillar}的{facing}同在一个局里，像合过很多次唱。你们吵不久，因为总有一方先笑出来。要当心的是把外人的意见也带回家，一桌坐了四个人。",
      "Your day branch {branch} sings in the same group as {facing} in the {pillar} pillar. Your quarrels don't last, because somebody laughs. Just leave other people's opinions outside, or there will be four at the table.",
    ],
    [
      "日支{branch}和{pillar}的{facing}凑得成一伙，所以你不高兴的时候，会先去找朋友说。说给当事人听，能省下两天。",
      "{branch} and {facing} in the {pillar} pillar belong to one crowd, and when you're upset, you tell a friend first. Tell the person it's about, and you'll save two days.",
    ],
    [
      "有{pillar}的{facing}在旁边帮腔，日支{branch}吵架爱讲“大家都说”。换成“我觉得”，对方就听得进去。",
      "With {facing} in the {pillar} pillar to back it up, {branch} likes to argue that “everyone says so.” Say “I feel” instead, and you'll be heard.",
    ],
    [
      "{pillar}的{facing}和日支{branch}唱同一个调，争起来也像在排练。要是发现两个人说的是同一句话，就一起停下来，去吃宵夜。",
      "{facing} in the {pillar} pillar and your day branch {branch} sing in one key, so even a quarrel sounds like a rehearsal. When you notice that you're both saying the same thing, stop, and go get a snack.",
    ],
    [
      "日支{branch}和{pillar}的{facing}是一队的，你吵架时会不自觉地拉票，连孩子和猫都拉。让他们回屋去，这一局只许两个人上场。",
      "{branch} and {facing} in the {pillar} pillar are on one team, so in a quarrel you start collecting votes, even the cat's. Send everyone out. Only two may play.",
    ],
    [
      "{pillar}的{facing}替日支{branch}打着拍子，你们吵得有来有回，像事先排过。想让它早点完，就故意唱错一句。",
      "{facing} in the {pillar} pillar keeps time for {branch}, and your arguments go back and forth as if by score. To end one early, come in wrong on purpose.",
    ],
    [
      "有{pillar}的{facing}在，日支{branch}生不了整晚的气，十点一过，就想起有件好笑的事要讲。讲吧，道歉夹在笑话后面，一样算数。",
      "With {facing} in the {pillar} pillar, {branch} can't stay angry all evening. Around ten, you remember something funny. Tell it. An apology tucked in behind a joke still counts.",
    ],
    [
      "{branch}和{facing}隔着{pillar}搭着肩，你怕的不是吵，是冷场。对方要是需要安静，那不是不理你，给他一盏灯的工夫。",
      "{branch} and {facing} have their arms around each other across the {pillar} pillar, and what you dread isn't a fight but silence. If somebody needs quiet, it isn't about you. Give them half an hour.",
    ],
    [
      "{branch}跟着{pillar}的{facing}起哄，你们吵架爱翻出一堆成语和电影台词。哪句最好，谁说的谁洗碗。",
      "{branch} and {facing} in the {pillar} pillar egg each other on, and your fights are full of movie lines. Whoever has the best one does the dishes.",
    ],
    [
      "盘里{pillar}的{facing}给日支{branch}撑腰，你道理多，朋友也多，就是忘了桌子对面只坐着一个人。",
      "{facing} in the {pillar} pillar backs up {branch}, so you have plenty of arguments and plenty of friends, and forget that there's only one person across the table.",
    ],
  ],
  friction: [
    [
      "日支{branch}和{pillar}的{facing}有点磨，像鞋里的一粒沙。大事你们不吵，吵的是牙膏从哪儿挤。把沙子倒出来就好，不用扔鞋。",
      "Your day branch {branch} rubs against {facing} in the {pillar} pillar, like a grain of sand in a shoe. You don't fight about big things. You fight about the toothpaste. Shake out the sand and keep the shoe.",
    ],
    [
      "日支{branch}碰上{pillar}的{facing}，话里容易带刺，自己还不觉得。吵完回想，你后悔的多半是语气，那就单为语气道个歉。",
      "When {branch} meets {facing} from the {pillar} pillar, words grow little thorns, and you don't notice. Afterward it's usually the tone you regret, so apologize for the tone.",
    ],
    [
      "{pillar}的{facing}总在日支{branch}耳边嘀咕，你会把三天前的一句话翻出来问。当天问，只要一分钟；隔三天，要一个晚上。",
      "{facing} in the {pillar} pillar keeps muttering in {branch}'s ear, and you bring up a sentence from three days ago. Asked the same day, it takes a minute. After three days, it takes the evening.",
    ],
    [
      "{pillar}的{facing}爱戳日支{branch}的旧伤，一件衣服没收，能说到三年前。立个规矩：旧账只在晴天的下午翻。",
      "{facing} in the {pillar} pillar likes to poke your day branch {branch} where it's sore, and a wet towel leads back to three years ago. Make a rule: old accounts are opened on sunny afternoons only.",
    ],
    [
      "{pillar}的{facing}蹭着日支{branch}，你们为同一个杯子放哪儿说过十几回。再买一个一样的，一人放一处，这道题就解了。",
      "{facing} in the {pillar} pillar rubs against {branch}, and you've been over where that cup belongs a dozen times. Buy a second one. Problem solved.",
    ],
    [
      "日支{branch}旁边有{pillar}的{facing}，你最容易被小声音点着：咂嘴，抖腿，翻袋子。说的时候只说那个声音，别说那个人。",
      "With {facing} from the {pillar} pillar next to {branch}, little noises set you off: a spoon, a knee, a bag of chips. Complain about the noise and not about the person.",
    ],
    [
      "{branch}和{pillar}的{facing}不大对付，吵起来像剥洋葱，一层底下又一层。剥到流眼泪就停，剩下的明天下锅。",
      "{branch} and {facing} in the {pillar} pillar don't quite get along, and your fights are like peeling an onion. Stop when your eyes water, and cook with what you have.",
    ],
    [
      "日支{branch}让{pillar}的{facing}硌了一下，你嘴上说没事，关柜门的声音不是这么说的。柜门响第二下，就坐下来，把事说了。",
      "{facing} in the {pillar} pillar has given {branch} a nudge, and you say you're fine, while the cupboard doors say otherwise. After the second door, sit down and tell them.",
    ],
    [
      "{branch}和{pillar}的{facing}像两件料子，蹭久了起静电，一碰就噼啪一下。各自喝杯水，电就放掉了。",
      "{branch} and {facing} in the {pillar} pillar are like two fabrics that build up static, and then there's a spark. A glass of water each, and it's gone.",
    ],
    [
      "盘里{pillar}的{facing}老绊日支{branch}的脚，你们最容易在周日傍晚吵，为的是明天。把明天的包先收拾好，傍晚就还是傍晚。",
      "{facing} in the {pillar} pillar keeps tripping up {branch}, most often on Sunday evenings, over Monday. Pack Monday's bag early, and it stays Sunday.",
    ],
  ],
  none: [
    [
      "日支{branch}四周安静，没有谁来冲，也没有谁来合。你吵架像下围棋，一句隔很久才来一句。对方以为没事了，你还在想第三手。",
      "Nothing clashes with your day branch {branch}, and nothing ties it down. You argue the way people play chess, with long pauses. The other one thinks it's over, and you're planning your third move.",
    ],
    [
      "{branch}自己坐着，不受旁边的字拉扯。你不高兴了会去做家务，碗越洗越响。听得懂碗声的人，值得留下。",
      "{branch} sits by itself, and no other branch pulls at it. When you're angry, you do the dishes, louder and louder. Keep the person who understands the dishes.",
    ],
    [
      "没有哪个字来惹{branch}，你很少先挑起争执，只是会忽然不说话。沉默超过一顿饭，就写张纸条贴在门上。",
      "No other branch bothers {branch}, so you seldom start a fight. You just go quiet. When the silence has lasted longer than a meal, put a note on the door.",
    ],
    [
      "日支{branch}清清静静，你不擅长吵架，常常第二天早上刷牙时，才想出昨晚该回的那句。别急着去补，先记下来，多半用不上了。",
      "Your day branch {branch} has peace and quiet, so you're no good at fights. The perfect answer comes to you the next morning, over your toothbrush. Write it down. You probably won't need it.",
    ],
    [
      "{branch}在盘里没有对头，所以你以为两个人天生就该没事。真有了事，你会愣住，愣住的时候先拉住对方的手，话慢慢找。",
      "{branch} has no opponent in the chart, so you assume that two people just get along. When they don't, you freeze. Take their hand first, and look for the words after.",
    ],
    [
      "日支{branch}不受谁管，你生气的时候会去散步，一散就是两小时。出门前说一句“我会回来吃饭”，这架就吵不大。",
      "Nothing leans on {branch}, and when you're angry, you go for a walk, a long one. Say “I'll be back for dinner” on your way out, and it stays a small fight.",
    ],
    [
      "四周没有字来帮{branch}，也没有字来惹它，你吵架讲证据，讲到后来像在开会。把第三条证据换成一句“我有点难过”。",
      "Nobody helps {branch} and nobody provokes it, so you argue with evidence, like a meeting. Replace your third point with “I'm a bit sad about it.”",
    ],
    [
      "日支{branch}独门独院，别人的脾气飘不进来，你的也飘不出去。隔一阵子开开窗，告诉对方里面是晴是雨。",
      "{branch} lives in a house of its own, where no one's temper blows in and yours doesn't blow out. Open a window now and then, and say what the weather's like inside.",
    ],
    [
      "{branch}在盘里清闲，你吵架没有经验，开头总说“我不是在生气”。换成“我有一点生气”，后面就好说了。",
      "{branch} leads a quiet life in the chart, so you've no practice and begin every fight with “I'm not angry.” Say “I'm a little angry,” and the rest is easier.",
    ],
    [
      "盘里没有谁跟{branch}抬杠，你就自己跟自己抬，一个人把两边的话都想完了。挑一句，说出声来。",
      "Nobody in the chart argues with {branch}, so you argue with yourself and think through both sides in silence. Pick one sentence, and say it aloud.",
    ],
  ],
};

/**
 * Lead-ins to the Sunday line. Each names `{branch}` and stops without a closing mark in either
 * language, while the lines in `sundays` are finished sentences, so a new entry should keep that
 * open shape. The lead-in is chosen apart from the line it introduces, and that line may belong to
 * any of the five elements. It can therefore promise a day of rest but not what happens on it: a
 * mention of guests would fit the fire lines and contradict the earth line about going nowhere.
 */
const weekends: readonly Pair[] = [
  ["日支{branch}歇下来是这样", "This is your day branch, {branch}, at rest"],
  ["给日支{branch}放一天假", "Give your day branch, {branch}, a day off"],
  [
    "没有闹钟的那天，日支{branch}是这样过的",
    "With no alarm set, a day goes like this for your day branch, {branch}",
  ],
  ["{branch}也要休息，它休息的样子你认得", "Even {branch} has to rest, and you know what that looks like"],
  [
    "一星期里，日支{branch}等的是这一天",
    "This is the day that your day branch, {branch}, waits for all week",
  ],
];

/** A day without plans, by the element of the day branch. */
const sundays: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "合你心意的周日，是出门没有目的地：看见一条没走过的街，两个人就拐进去。",
      "Your kind of Sunday has no destination. You see a street you've never walked down, and the two of you turn in.",
    ],
    [
      "周日你想添点新东西：一盆香草，一家刚开的店，一张两个人都没听过的唱片。",
      "On Sundays you like something new: a pot of basil, a place that just opened, a record neither of you knows.",
    ],
    [
      "难得的周日，你最高兴的是早起去逛花市，抱着东西慢慢走回来。",
      "On a good Sunday, you're up early for the flower market, and you carry it all home on foot.",
    ],
    [
      "周日的计划你只写一半，另一半留给路上看见的东西，比如一棵开了花的树。",
      "You plan half of a Sunday and leave the other half to whatever turns up, such as a tree in bloom.",
    ],
  ],
  fire: [
    [
      "合你心意的周日，家里有人来，锅里有东西，谁走的时候都说“下回还来”。",
      "Your kind of Sunday has people in the house and something in the oven, and everybody leaves saying, “Let's do this again.”",
    ],
    [
      "周日你想做点让人笑的事：临时看场电影，把早饭吃成晚饭。",
      "On Sundays you want to laugh: a movie on a whim, pancakes at six in the evening.",
    ],
    [
      "难得的周日，你会把窗帘全拉开，放着歌收拾屋子，收拾到一半跳起来。",
      "On a good Sunday, you open all the curtains, put on music to clean, and end up dancing with the broom.",
    ],
    [
      "周日早上你是那个掀被子的人，嘴里喊着天气太好，不能浪费。",
      "On Sunday morning, you're the one who pulls off the covers and announces that the weather's too good to waste.",
    ],
  ],
  earth: [
    [
      "合你心意的周日，是哪儿也不去：睡到自然醒，一锅粥，两个人把旧照片理到一半。",
      "Your kind of Sunday goes nowhere: sleep in, make soup, get halfway through sorting the old photos.",
    ],
    [
      "周日你喜欢照老样子过：同一家早点摊，同一条河边，坐同一张长椅。",
      "You like your Sundays the same: the same diner, the same walk, the same bench.",
    ],
    [
      "难得的周日，你想做一顿费工夫的饭，要两个人才包得完的那种。",
      "On a good Sunday, you want to cook something slow, like dumplings, which takes two people to finish.",
    ],
    [
      "周日的中午，你喜欢锅里咕嘟着，窗外有人喊孩子回家吃饭。",
      "At noon on a Sunday, you like to hear a pot simmering and some neighbor calling the kids in.",
    ],
  ],
  metal: [
    [
      "合你心意的周日，上午把屋子收拾清爽，下午就可以理直气壮地什么都不干。",
      "Your kind of Sunday starts with a tidy house, so that you can do nothing all afternoon with a clear conscience.",
    ],
    [
      "周日你想安静地做一件精细的事：拼图，熨衬衫，磨一壶咖啡。有人在旁边，不说话也好。",
      "On Sundays you like quiet, careful work: a puzzle, a shirt to iron, coffee ground by hand. Company is welcome, and it needn't talk.",
    ],
    [
      "难得的周日，你会去看一个展，一幅画前站很久，出来只说一句话，说得很准。",
      "On a good Sunday, you go to a museum, stand in front of one painting for ages, and afterward say a single sentence about it. It's exactly right.",
    ],
    [
      "周日你会把一周的票据理完，然后奖励自己一块很贵的点心，一个人吃一半，给别人留一半。",
      "On Sundays you sort the week's papers and reward yourself with a very good pastry. You eat half and save half for someone.",
    ],
  ],
  water: [
    [
      "合你心意的周日，要靠着河边过，哪怕只是个喷泉。话可以说得没头没尾。",
      "Your kind of Sunday happens near water, and a fountain will do. The talk can wander.",
    ],
    [
      "周日你爱赖床，讲讲昨晚的梦，讲着讲着又睡着了。",
      "On Sundays you stay in bed and talk about last night's dreams until you fall back into one.",
    ],
    [
      "难得的周日，你想跟人一起看雨，或者看一部不用看懂的老电影。",
      "On a good Sunday, you watch the rain with someone, or an old movie that you don't have to follow.",
    ],
    [
      "周日下了雨，你反而松一口气：好了，今天谁也不用去哪儿了。",
      "If it rains on Sunday, you're relieved. Good. Now nobody has to go anywhere.",
    ],
  ],
};

/**
 * Closing sentences, drawn from one pool for every reader, with `{day}` as the one name to fill
 * in. Since no trait selects them, they must hold for a reader with a partner and for one without,
 * and several address both. Their place in the chapter matters too: the one for people on their
 * own points back to “that Sunday”, which makes sense only after the Sunday paragraph, and others
 * speak of finishing or reading aloud “this chapter”. Moving this paragraph up, or dropping the
 * Sunday one, would leave those references hanging.
 */
const endings: readonly Pair[] = [
  [
    "身边有人也好，没有也好，{day}日的人，先把自己这顿饭吃好。",
    "With or without somebody beside you, a {day} person should have a good dinner first.",
  ],
  [
    "{day}日的感情不赶进度，走到哪一步，就把哪一步过好。",
    "Love on a {day} day keeps no schedule, so whatever stage you've reached, live in that one.",
  ],
  [
    "谁合适，命盘不替你挑；{day}日只告诉你，什么时候你最像自己。",
    "A chart won't choose for you, and a {day} day only tells you when you're most yourself.",
  ],
  [
    "这一章适合念出声来，念给谁听，{day}日的你自己定。",
    "This chapter is good for reading aloud, and who gets to listen is for a {day} person to decide.",
  ],
  [
    "要是现在一个人，{day}日的周末也照样可以过成上面那样。",
    "If you're on your own right now, a {day} person can still have that Sunday.",
  ],
  [
    "{day}日的心意，说出口的不到一半，今晚说一句，算替这一章收尾。",
    "Less than half of what a {day} person feels gets said, so say one thing tonight to finish this chapter.",
  ],
  [
    "两个人也好，一个人也好，{day}日的灯，总要有一盏是为自己留的。",
    "For two or for one, a {day} person should leave one lamp on for themselves.",
  ],
  [
    "{day}日的你不必等到生日，才收一束花，自己买也算。",
    "A {day} person needn't wait for a birthday to have flowers, and buying them yourself counts.",
  ],
  [
    "有一天你会把这章讲给谁听，{day}日的故事，从中间讲起也行。",
    "Someday you'll tell somebody this chapter, and the story of a {day} day may begin in the middle.",
  ],
  [
    "要紧的话别攒着，{day}日那天想到的，那天就发出去。",
    "Don't save up what matters, and what a {day} person thinks of today can be sent today.",
  ],
];

/**
 * Each trait of the reader opens one table: `palace` the companions, `blossom` the open or away
 * lines, `tie` the quarrels, `branchKind` and `wish` the Sundays. Those tables are typed by their
 * exact keys, so a missing group fails to compile; `scenes` is keyed by plain string, and a
 * missing or mistyped sign there gets no such check. `{facing}` and `{pillar}` belong to the
 * quarrels with another branch. The `none` lines use `{branch}` alone, and a new one should do the
 * same, as that case has no opposing branch to name.
 */
export function marriage({
  branch,
  palace,
  blossom,
  tie,
  branchKind,
  wish,
  hour,
  yearBranch,
  say,
  sayOf,
  sayRoom,
  pillars,
}: Reader): Chapter {
  // The summary draws on the scenes of two signs, the day branch and the hour, with the year
  // branch standing in when the hour is null or undefined. Day 子 with hour 午 gives five scenes
  // each, ten to choose from; without an hour, a year of 丑 supplies the second five. If both signs
  // are equal, the same five are listed twice. The Sunday pool works alike: earth and water make
  // eight lines, earth twice only four different ones. Spreading builds a new array, so the shared
  // tables stay unchanged. In `detail`, the heading has its own inner list and must stay directly
  // before the quarrel text.
  return {
    summary: say([...lineOf(scenes, branch), ...lineOf(scenes, hour ?? yearBranch)], "scene"),
    detail: [
      [sayOf(seats, companions[palace], "companion"), sayRoom("pair", pillars.day)],
      [say(blossoms[blossom], "blossom")],
      [`## ${say(quarrelHeadings, "quarrel heading")}`],
      [say(quarrels[tie], "quarrel")],
      [sayOf(weekends, [...sundays[branchKind], ...sundays[wish]], "sunday")],
      [say(endings, "marriage end")],
    ],
  };
}
