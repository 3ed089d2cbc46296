import type { SideLines } from "./sides";

// What one's body and sleep may feel like under each ten god: things to notice, never a treatment.

export const healthLines: SideLines = {
  比肩: {
    bright: [
      [
        "一个人走路最舒服，步子多大，脑子说了算。",
        "You walk best alone, at exactly the speed of your own thoughts.",
      ],
      [
        "{when}要是醒得比闹钟早，就躺着听一会儿鸟。",
        "{when}if you wake before the alarm, lie there and listen to the birds.",
      ],
      [
        "{when}身体说话很老实，饿就是饿，困就是困。",
        "{when}your body's being honest: hungry means hungry, and tired means tired.",
      ],
      [
        "{when}上楼先走楼梯试试，有劲的时候，你会忘了还有电梯。",
        "{when}try the stairs; with this much energy, you'll forget there's an elevator.",
      ],
      [
        "{when}站着坐车的时候，看看自己站得稳不稳，你多半不用扶。",
        "{when}notice how you stand on the bus; you hardly need the rail.",
      ],
      [
        "{when}照自己的钟吃饭睡觉，过几天，看着会像刚休完假。",
        "{when}eat and sleep by your own clock, and in a few days you'll look as if you'd been on vacation.",
      ],
      [
        "{when}光着脚在地板上站一会儿，十个脚趾都会来报到。",
        "{when}stand barefoot on the floor for a minute, and all ten toes will report for duty.",
      ],
      [
        "{when}早点出门走走，街上只有你和鸟，都挺精神。",
        "{when}go out early, when the only ones on the street are you and the birds, all in good spirits.",
      ],
      [
        "{when}试试单脚站着穿袜子，你比自己想的稳。",
        "{when}try putting on a sock standing on one leg; you're steadier than you think.",
      ],
      [
        "{when}洗热水澡的时候，给后背多留一分钟，它平常最没人管。",
        "{when}give your back an extra minute under the hot water; it gets the least attention.",
      ],
      [
        "{when}挑一条只有你知道的路，走到头再回来。",
        "{when}walk to the end of a road only you know about, and back.",
      ],
      [
        "{when}听听自己走路的声音，左脚和右脚，不一样响。",
        "{when}listen to your own footsteps; the left one and the right one don't sound the same.",
      ],
      [
        "你知道自己几点最清醒，好觉和好书，都照着它排。",
        "You know at what hour you're most awake, and you plan around it.",
      ],
      [
        "{when}靠着墙站直，后脑勺也碰着墙，数十下。",
        "{when}stand against the wall, head and heels, and count to ten.",
      ],
      [
        "{when}一个人吃顿安静的早饭，听得见自己嚼东西。",
        "{when}have breakfast alone, so quietly that you can hear the toast.",
      ],
      [
        "{when}在家门口跳两下，看看今天的腿是什么脾气。",
        "{when}jump up and down twice at the front door, and find out what your legs are like today.",
      ],
      [
        "你的步子有自己的节拍，换了新鞋也没变。",
        "Your walk has its own beat, and new shoes don't change it.",
      ],
      [
        "{when}自己定个终点，到了就拍一下那根柱子。",
        "{when}choose a post for your finish line, and slap it when you get there.",
      ],
    ],
    careful: [
      [
        "{when}你会硬撑，撑到别人先开口问你怎么了。",
        "{when}you'll push on until somebody else asks if you're all right.",
      ],
      [
        "别和去年的自己比脚力，那位穿的是另一双鞋。",
        "Don't race last year's you; that one had different shoes.",
      ],
      ["牙关咬着，读到这一行才知道。", "You're clenching your jaw and didn't know it until this line."],
      [
        "没人会赶你去睡，这个人只好由你自己来当。",
        "Nobody's going to send you to bed; you'll have to be that person.",
      ],
      ["那箱重东西，本来该搬两趟的。", "That heavy box was really two trips."],
      [
        "{when}你说“再坚持一下”，已经坚持了三下。",
        '{when}you say "just a bit more," and that was three bits ago.',
      ],
      [
        "你说不渴，也许只是太忙，没听见。",
        "You say you aren't thirsty; you may just be too busy to hear it.",
      ],
      [
        "{when}拎重东西之前，先看看旁边有没有人闲着。",
        "{when}before you lift something heavy, see who's standing around.",
      ],
      [
        "{when}人家都坐下了，你还站着，说不累；椅子是空的。",
        "{when}everybody's sitting down and you say you're fine; there's a chair.",
      ],
      [
        "你照着年轻时的饭量点了菜，胃已经搬了家。",
        "You've ordered for the person you were at twenty, who isn't coming.",
      ],
      [
        "{when}鞋带松了半条街，你懒得弯腰；弯一下，也算活动。",
        "{when}your shoelace has been loose for two blocks; bend down, it counts as a stretch.",
      ],
      [
        "自己给自己定的规矩，自己可以放一天假。",
        "You made the rule yourself, so you can give yourself the day off from it.",
      ],
    ],
  },
  劫财: {
    bright: [
      [
        "{when}有人喊你出门活动，就去吧，嫌早的是你，回来最高兴的也是你。",
        "{when}say yes if somebody drags you out to exercise; you'll complain about the hour and come back the happiest.",
      ],
      [
        "打球也好，跳舞也好，人越多，你越晚觉得累。",
        "The more people on the trail or the dance floor, the later you notice you're tired.",
      ],
      [
        "{when}找人笑一场，笑到肚子疼，也算练过了。",
        "{when}find someone to laugh with until your stomach hurts; it counts as exercise.",
      ],
      [
        "{when}约个邻居，晚饭后走一圈，两个人约好了，下雨也断不了。",
        "{when}ask a neighbor along for an after-dinner walk; with two of you, even rain won't stop it.",
      ],
      [
        "{when}你是走到最后还有力气的那个，替人拎个包吧。",
        "{when}you're the one with energy left at the end of the day, so carry somebody's bag.",
      ],
      [
        "{when}找人一起跑，前半程你跟着他，后半程，他跟着你。",
        "{when}run with somebody, the first mile at their pace and the second at yours.",
      ],
      [
        "{when}听见音乐就跟着动两下，你的脚比你先想好。",
        "{when}move a little whenever you hear music; your feet decide before you do.",
      ],
      [
        "{when}和孩子比比谁跑得快，喘得像风箱，笑得也像。",
        "{when}race a kid around the yard, until you're both wheezing and laughing.",
      ],
      [
        "{when}约个朋友坐下泡泡脚，看水凉了谁先起来。",
        "{when}soak your feet with a friend, and see who gets up first.",
      ],
      [
        "{when}爬坡的时候让朋友走在前面，他在坡顶一喊，你就忘了累。",
        "{when}let a friend go up the hill ahead of you; when they call from the top, you'll forget you're tired.",
      ],
      [
        "{when}跟邻居借条狗，遛一圈，两边都高兴。",
        "{when}borrow somebody's dog for a walk, and make three of you happy.",
      ],
      [
        "{when}叫上几个人去水里泡着，谁也别比谁快。",
        "{when}go swimming with friends, and don't let anyone count laps.",
      ],
      [
        "有人打哈欠，你也打；有人大笑，你也笑，屋里的气就换过了。",
        "Somebody yawns and so do you, somebody laughs and so do you, and that's how a room gets aired.",
      ],
      [
        "{when}约人去抢个清早的球场，赢了输了都去吃早饭。",
        "{when}get up early for a game with friends, and go to breakfast whoever wins.",
      ],
      [
        "{when}和家里人轮流出一个动作，大家跟着做。",
        "{when}take turns inventing a stretch that everyone else has to copy.",
      ],
      [
        "{when}去人多的广场站一会儿，跟着最后一排动动手脚。",
        "{when}if people are dancing in the park, join the last row.",
      ],
      [
        "一群人爬山，你不是最快的，可是每张照片里你都在笑。",
        "You're never first up the hill, and you're laughing in all the pictures.",
      ],
      [
        "{when}跟朋友约好，谁先打哈欠，谁就可以宣布散场。",
        "{when}agree with your friends that whoever yawns first gets to end the evening.",
      ],
    ],
    careful: [
      ["一场饭接一场饭，你的胃想请天假。", "After a week of dinners out, your stomach would like a day off."],
      [
        "谁都不好意思先走；先走的那个，早上气色最好。",
        "Nobody wants to be first to leave; the one who does looks best in the morning.",
      ],
      [
        "人一多你就忘了渴，到家才灌下一大杯。",
        "In company you forget you're thirsty until you're home at the kitchen sink.",
      ],
      ["不必赢的那几场，膝盖都记着。", "Your knees remember every race you didn't have to win."],
      [
        "吵了一整天，找间没有音乐的屋子，让耳朵也回家。",
        "After a loud day, find a room without music and let your ears come home.",
      ],
      [
        "{when}陪人熬夜，最后睡的是你，头一个被叫醒的也是你。",
        "{when}you're the last to bed because of them and the first to be woken by them.",
      ],
      [
        "{when}别人盘子里的，你都只尝了一口，一共尝了六口。",
        "{when}you only take one bite of everybody's plate, and there are six people at the table.",
      ],
      [
        "{when}连着几晚有约，就挑一晚早点回家，洗头，睡觉。",
        "{when}after a few nights out in a row, pick one for going home and washing your hair.",
      ],
      [
        "{when}别人喊再来一局，你的腰喊的是别的；听后头那位。",
        "{when}they're shouting for one more game, and your back's saying something else; listen to your back.",
      ],
      [
        "为了凑人数去的那一场，站在边上拍手也算到了。",
        "You only came to make up the numbers; standing by and clapping is also coming.",
      ],
      [
        "{when}空调开多少度，一屋子人争了半天，你自己带件外套。",
        "{when}the whole room's arguing about the thermostat; bring a sweater.",
      ],
      [
        "约好一起早睡的朋友，半夜发来一条笑话。",
        "The friend who promised to go to bed early, too, has sent you a joke at midnight; laugh at breakfast.",
      ],
    ],
  },
  食神: {
    bright: [
      [
        "{when}吃得香，睡得沉，最先知道的是裤腰。",
        "{when}you're eating well and sleeping well, and your jeans are the first to hear about it.",
      ],
      [
        "{when}靠着窗眯十分钟，醒来又是一个早晨。",
        "{when}shut your eyes by the window for ten minutes, and it's a second morning.",
      ],
      [
        "{when}有一顿慢慢嚼，你会吃出米的甜。",
        "{when}chew one meal slowly, and find out that bread is sweet.",
      ],
      [
        "别人在走路，你在晃悠，肩膀自己就下来了。",
        "You stroll instead of walk, and your shoulders come down by themselves.",
      ],
      [
        "{when}在热水里泡到手指起皱，出来脾气都会好。",
        "{when}stay in the tub until your fingers wrinkle, and you'll come out in a better mood.",
      ],
      [
        "{when}晒着太阳剥橘子，疗养院也就这样了。",
        "{when}peeling an orange in the sun: that's the whole spa.",
      ],
      [
        "{when}找把摇椅坐坐，晃到脑子里只剩下晃。",
        "{when}find a rocking chair, and rock until there's nothing in your head but rocking.",
      ],
      [
        "{when}早上喝碗热粥，从里往外暖，脾气也会软。",
        "{when}have a bowl of porridge in the morning; it warms you from the inside out, temper included.",
      ],
      [
        "{when}想打哈欠就打个大的，打完人会清爽。",
        "{when}if you have to yawn, make it a big one, and feel rinsed.",
      ],
      [
        "{when}吃完别急着站起来，这也算散步的一部分。",
        "{when}stay at the table for a while after eating, and count it as the first part of the walk.",
      ],
      [
        "{when}炖点什么，让它在灶上慢慢响，你在旁边打个盹。",
        "{when}put something on to simmer, and doze off to the sound of it.",
      ],
      ["{when}靠在窗边，等一朵云走出画面。", "{when}lie by the window until one cloud has crossed it."],
      [
        "你吃东西的样子，让旁边的人也饿了。",
        "You enjoy your food so much that people at the next table order it, too.",
      ],
      [
        "{when}挑一种水果，闭着眼吃，猜猜是哪天熟的。",
        "{when}eat a piece of fruit with your eyes closed, and slowly.",
      ],
      [
        "{when}把脚架在栏杆上，喝完一整杯东西再放下来。",
        "{when}put your feet up on the railing, and leave them there for the whole glass.",
      ],
      ["{when}煎个蛋，火小一点，煎到边上发脆。", "{when}fry an egg, slowly, until the edges are crisp."],
      [
        "你笑的时候肚子先动，那里大概住着你的好脾气。",
        "When you laugh, your belly starts it, and that's probably where your good temper lives.",
      ],
      [
        "{when}去太阳底下剪剪指甲，慢慢剪，一只手一首歌。",
        "{when}sit in the sun and do nothing with both hands.",
      ],
    ],
    careful: [
      [
        "{when}嘴不饿，是手闲着，于是又拆了一包。",
        "{when}you aren't hungry; your hands are bored, and there's a bag of chips.",
      ],
      [
        "{when}椅子太舒服，两集看成了五集；站起来，剧情会等你。",
        "{when}the chair's too good and two episodes become five; stand up, the show will wait.",
      ],
      ["夜宵吃得晚，梦也跟着加班。", "Eat late, and your dreams work the night shift."],
      [
        "{when}说是散步，散到了甜品店；回来走远路吧。",
        "{when}you set out for a walk, and it leads to ice cream; go home the long way.",
      ],
      ["“从明天起”这几个字，你说得很顺口。", '"Starting tomorrow" has been a favorite phrase of yours.'],
      [
        "{when}晚饭太香，你和沙发达成了协议。",
        "{when}dinner's so good that you and the couch come to an agreement.",
      ],
      [
        "看得见的零嘴，就留不住；给它换到高一格。",
        "What stands in sight gets eaten; give the cookies a higher shelf.",
      ],
      [
        "{when}零嘴倒进小碗里吃，吃完了就是吃完了。",
        "{when}put the snacks in a small bowl, so that there's an end to them.",
      ],
      [
        "{when}第二碗是因为好吃，第三碗是因为碗还在手里。",
        "{when}the second helping was because it's good, and the third because you were still holding the spoon.",
      ],
      [
        "被窝太暖，早上就短了一截；把厚袜子放在床边。",
        "The bed's so warm that the morning keeps getting shorter; put thick socks beside it.",
      ],
      [
        "{when}你把散步的鞋买得很软，它还没见过外面。",
        "{when}your new walking shoes are wonderfully soft and have never been outside.",
      ],
      [
        "下午那块蛋糕是两个人分的，另一个人只吃了草莓。",
        "You shared the cake, in the sense that somebody else had the strawberry.",
      ],
    ],
  },
  伤官: {
    bright: [
      [
        "{when}脑子转得快，腿动起来，它转得更顺。",
        "{when}your mind's quick, and it works better when your legs are moving.",
      ],
      [
        "{when}在厨房里跳两步，要是被人撞见，就跳完一首。",
        "{when}dance two steps in the kitchen, and if you get caught, finish the song.",
      ],
      [
        "{when}一路唱着歌回家，进门的时候，人会轻几斤。",
        "{when}sing all the way home, and feel ten pounds lighter at the door.",
      ],
      [
        "{when}换个好玩的法子出汗，就不觉得在锻炼。",
        "{when}find a new way to break a sweat, one that's too much fun to be exercise.",
      ],
      [
        "{when}把心里的话写满一页纸，那一晚会睡得沉。",
        "{when}fill a page with what's on your mind, and sleep like a stone.",
      ],
      ["{when}伸懒腰别收着，像猫那样，连声音也带上。", "{when}stretch like a cat, noises included."],
      [
        "{when}一肚子话没处说，就去说给河听，回来胃口会好。",
        "{when}tell a river everything, and come home hungry.",
      ],
      [
        "{when}换只手刷牙试试，全身都觉得新鲜。",
        "{when}brush your teeth with the other hand; your whole body will find it interesting.",
      ],
      [
        "{when}给人讲个笑话，讲到一半自己先笑了也行，对身体好。",
        "{when}tell somebody a joke, and never mind if you laugh before the end; it does you good.",
      ],
      [
        "{when}跟着视频学支舞，只学会开头也行，跳它个滚瓜烂熟。",
        "{when}learn a dance from a video, if only the first thirty seconds, by heart.",
      ],
      [
        "{when}对着浴室的墙唱一首难的，高音也别躲。",
        "{when}sing something difficult in the shower, high notes and all.",
      ],
      [
        "{when}想个怪名字，送给你天天做的那套动作。",
        "{when}make up a stretch of your own, and give it a ridiculous name.",
      ],
      [
        "你一笑就弯腰，一弯腰，背也松了。",
        "You bend over when you laugh, and your back's grateful for every joke.",
      ],
      [
        "{when}把要争的理先拿去跑一圈，剩下的再回来说。",
        "{when}take an argument for a run, and bring back what's left of it.",
      ],
      [
        "{when}倒着走一小段，看看路像不像新的。",
        "{when}walk backward for a bit, and see the street as if it were new.",
      ],
      ["{when}放一首老歌，把吸尘器当舞伴。", "{when}put on an old song, and dance with the vacuum cleaner."],
      [
        "你坐不住的那条腿，一直在替你打鼓。",
        "That leg of yours that never keeps still has been playing the drums for years.",
      ],
      [
        "{when}把今天的心情走出来，生气就踏步，高兴就颠着走。",
        "{when}walk the way you feel: stamp if you're mad, and skip if you aren't.",
      ],
    ],
    careful: [
      [
        "{when}话说多了，嗓子发哑；剩下的留着，它们不会过期。",
        "{when}your voice is getting hoarse; the rest of what you have to say will keep.",
      ],
      [
        "{when}一有主意就睡不着，先关灯，它认得你家的门。",
        "{when}ideas keep you up; turn off the light, they know where you live.",
      ],
      ["头低得太久，脖子想提醒你，上面还有天。", "Your neck would like to remind you that there's a sky."],
      [
        "一急，气就停在胸口，往下送一送。",
        "When you're irritated your breath stops at the collar; send it lower.",
      ],
      [
        "{when}玩的时候心里有个数，不然隔天下楼，得侧着身子。",
        "{when}don't overdo the fun, or you'll go down the stairs sideways the next day.",
      ],
      [
        "{when}脑子已经到了第三条街，身子还在找鞋。",
        "{when}your head's three streets ahead, and your body's still looking for its shoes.",
      ],
      [
        "{when}兴头上你忘了吃饭，饿了又忘了好脾气。",
        "{when}you forget to eat because it's going so well, and then forget your manners because you haven't eaten.",
      ],
      ["{when}话到嗓子眼的时候，先喝口温水。", "{when}take a sip of something warm before you say it."],
      [
        "{when}你说话的时候手舞足蹈，茶杯已经躲过两回了。",
        "{when}you talk with both hands, and the teacup has had two narrow escapes; put it farther off.",
      ],
      [
        "夜里脑子开演唱会，你是唯一的观众，可以先退场。",
        "Your mind's giving a concert at midnight and you're the only one there; you may leave early.",
      ],
      [
        "{when}嫌慢，三步并两步下了楼；最后那一级，留给两只脚。",
        "{when}you're taking the stairs two at a time; give the last one both feet.",
      ],
      [
        "你嫌健身的音乐难听，嫌了一个钟头，也没动。",
        "You've spent the hour being annoyed by the music at the gym; hum your own.",
      ],
    ],
  },
  偏财: {
    bright: [
      [
        "{when}在外头跑了一天，带回来的力气比带出去的还多。",
        "{when}you're on your feet all day and come home with more energy than you took.",
      ],
      [
        "去没走过的街上转转，比闭着眼还养眼。",
        "A walk down a street you don't know rests your eyes better than closing them.",
      ],
      [
        "{when}提前一站下车走回家，路上也许会带回一束花。",
        "{when}get off one stop early and walk home; it may include flowers.",
      ],
      [
        "{when}把枕头换到床的另一头，睡得会像住旅馆。",
        "{when}turn the pillow to the other end of the bed, and sleep as if you were on vacation.",
      ],
      [
        "{when}去水边站站，风一吹，心事会散一半。",
        "{when}go and stand by some water, and let the wind carry off half of what you're thinking.",
      ],
      [
        "{when}你坐不住，起来，坐下，再起来，攒成了好几里路。",
        "{when}you can't sit still, and it adds up to miles.",
      ],
      [
        "{when}找个高处吹吹风，像关了机又重新打开。",
        "{when}find a high place with some wind; it's like being switched off and on again.",
      ],
      [
        "{when}坐车时闭上眼歇一歇，设个闹钟，别坐过站。",
        "{when}close your eyes on the train for a bit, with an alarm set for your stop.",
      ],
      [
        "{when}骑车找段缓缓的下坡，别踩，让风替你梳头。",
        "{when}take a bicycle to a gentle hill, coast down, and let the wind do your hair.",
      ],
      [
        "{when}换一家早点铺子，一整天都像在旅行。",
        "{when}have breakfast in a new place, and the whole day feels like travel.",
      ],
      [
        "{when}沿着河走，走到哪座桥，就从哪座桥回来。",
        "{when}walk along the river to the next bridge, and come back on the other side.",
      ],
      [
        "{when}找一处能看见很多屋顶的地方，站够十分钟。",
        "{when}find a spot from which you can see a lot of roofs, and stay ten minutes.",
      ],
      [
        "你逛一个早市，走的路比别人练一早上还多。",
        "One farmers' market, and you've walked more than most people do in a gym.",
      ],
      [
        "{when}把回家的路分成三段，快走，慢走，边走边看。",
        "{when}go home in three parts: fast, slow, and looking into windows.",
      ],
      ["{when}跟着一只猫走，它停你也停。", "{when}follow a cat down the street, and stop when it does."],
      [
        "{when}在热闹的路口找张椅子，坐着看人来人往，眼睛去走路。",
        "{when}sit down where a lot of people pass, and let your eyes do the walking.",
      ],
      [
        "你一到新地方，先找高的、有风的那头，站上去就精神了。",
        "In a new place you always look for the high end with the breeze, and it wakes you right up.",
      ],
      [
        "{when}去坐坐船，摆渡的那种也行，什么也不用踩。",
        "{when}take a ferry, a short one, and let something else do the moving.",
      ],
    ],
    careful: [
      [
        "{when}行程太满，午饭都是站着吃的；挑一顿坐下。",
        "{when}the schedule's so full that you eat every lunch standing up; sit down for one.",
      ],
      [
        "{when}水杯总落在头一站，跟着你跑的只有包。",
        "{when}you leave your water bottle at the first stop every time.",
      ],
      [
        "{when}回到家一句话也不剩，不是生气，是没电了。",
        "{when}you come home without a word left; you're not upset, you're out of battery.",
      ],
      ["晚上那场可去可不去，你的脚已经投了票。", "That last event is optional, and your feet have voted."],
      [
        "东一口西一口，临睡才想起来，没吃晚饭。",
        "A bite here and a bite there, and at bedtime you remember you never had dinner.",
      ],
      [
        "{when}在外头哪张床都睡得着，回来倒要哄；先把箱子收了。",
        "{when}you've slept anywhere but at home; unpack the suitcase first.",
      ],
      [
        "{when}一天赶了四个地方，你的脚想知道，现在是第几个。",
        "{when}you're in four places in one day, and your feet would like to know which one this is.",
      ],
      [
        "{when}出门多的日子，包里放双厚袜子，脚会谢你。",
        "{when}if you're out all day, put thick socks in your bag; your feet will thank you.",
      ],
      [
        "{when}早饭在车上，午饭在路上，晚饭要不要试试桌上。",
        "{when}breakfast was in the car and lunch was on the street; try dinner at a table.",
      ],
      [
        "你把周末排得比平日还满，周一看着像张床。",
        "Your weekend's so full that Monday looks like a place to lie down; cross out one thing.",
      ],
      [
        "{when}包越背越斜，看看是哪样东西，陪你走了一个月没露过面。",
        "{when}your bag's pulling you to one side; take out whatever's been riding along for weeks.",
      ],
      [
        "哪儿都想去，脚底先起了泡；挑近的那处，坐着看。",
        "You want to see everything, and your heels have seen enough; pick what's closest, and look at it sitting down.",
      ],
    ],
  },
  正财: {
    bright: [
      [
        "{when}到点就困，到点就醒，家里人拿你对表。",
        "{when}you get sleepy on time and wake up on time; the household sets its clocks by you.",
      ],
      [
        "{when}天天走的那条路，挑棵树看看，它胖了多少。",
        "{when}pick one tree on your usual walk, and see how much weight it has put on.",
      ],
      [
        "{when}早饭坐下来吃，一整个上午都会跟着慢下来。",
        "{when}eat breakfast sitting down, and the whole morning will slow to your speed.",
      ],
      [
        "睡前叠好第二天的衣服，人好像也叠平了。",
        "You lay out the next day's clothes, and something in you gets folded, too.",
      ],
      ["附近有张长椅，差不多算是你的了。", "There's a bench in the neighborhood that's more or less yours."],
      [
        "{when}擦一回地，擦出一身汗，地板和你都会亮。",
        "{when}scrub the floor until you're sweating, and both of you will look better.",
      ],
      [
        "{when}睡前拍平枕头，掖好被角，像给一天盖个章。",
        "{when}smooth the pillow and tuck in the corners, as if you were putting a stamp on the day.",
      ],
      [
        "{when}提着菜走回家，两只手一样沉，就当练了力气。",
        "{when}carry the groceries home, the same weight in each hand, and call it training.",
      ],
      [
        "{when}到了那个钟点，你伸手关灯，手自己认得开关。",
        "{when}you reach for the lamp at the usual hour, and your hand finds the switch by itself.",
      ],
      [
        "{when}浇花、扫地、倒垃圾，做上一圈，腰也转开了。",
        "{when}water the plants, sweep, and take out the trash; your back will have had its exercise.",
      ],
      [
        "{when}给水壶、水杯、自己，同一个钟头里都添上水。",
        "{when}water the plants, fill the kettle, and have a glass yourself.",
      ],
      [
        "{when}把常走的那段楼梯数一数，往后闭着眼也踏实。",
        "{when}count the steps on your own stairs; you'll be surer of them in the dark.",
      ],
      [
        "你的午觉短得像个逗号，醒来，句子接着往下写。",
        "Your naps are commas: short, and then the sentence goes on.",
      ],
      [
        "{when}早十分钟关灯，把这十分钟攒到周末，看看多出什么。",
        "{when}turn the light off ten minutes early for a week, and see what that adds up to.",
      ],
      [
        "{when}把枕套、床单一起换了，早点躺下去闻一闻。",
        "{when}change the sheets, and go to bed early for the smell.",
      ],
      [
        "{when}把洗好的衣服一件件抖开，抖得胳膊都舒展了。",
        "{when}hang up the laundry, and give every shirt a good shake first.",
      ],
      [
        "你吃饭不快不慢，跟你同桌的人，胃也跟着安稳。",
        "You eat neither fast nor slow, and whoever's at your table starts doing it, too.",
      ],
      [
        "{when}走到信箱，再走回来，多绕一棵树。",
        "{when}walk to the mailbox, and come back the long way around a tree.",
      ],
    ],
    careful: [
      [
        "{when}腿坐麻了，天也黑了；给椅子放个假。",
        "{when}your leg's asleep and it's dark out; give the chair a break.",
      ],
      [
        "你把休息排在所有事情后头，可是所有事情没有后头。",
        "You've scheduled rest for after everything, and everything has no after.",
      ],
      [
        "眼睛发干，就找最远的那栋楼，看一会儿。",
        "When your eyes are dry, look at the farthest building you can find.",
      ],
      [
        "同一样早饭吃了三个星期，舌头想出趟门。",
        "Three weeks of the same breakfast; your tongue would like to travel.",
      ],
      [
        "睡不着，别数还没做的事，数楼下开过去的车。",
        "If you can't sleep, don't count your chores; count the cars going by.",
      ],
      [
        "{when}饭好了，你说等五分钟，胃听过这句话。",
        "{when}it's time to eat and you say five more minutes; your stomach has heard that one before.",
      ],
      [
        "{when}手上老是那一个动作；换只手，它会谢你。",
        "{when}your hand's been doing the same thing for hours; switch, and it'll thank you.",
      ],
      [
        "{when}每坐一个钟头，起来倒杯水，顺便看看窗外。",
        "{when}get up once an hour for a glass of water and a look out the window.",
      ],
      [
        "{when}你站着把饭吃完了，因为顺手，顺的是擦灶台的手。",
        "{when}you're eating at the counter because you're wiping it anyway; sit down, the crumbs can wait.",
      ],
      [
        "什么都按点，连累也得等到九点；今天让它早点下班。",
        "Everything in your day has its time, and being tired isn't until nine; let it come early.",
      ],
      [
        "{when}弯腰捡了一天的东西，让地板自己待一晚。",
        "{when}you've been picking things up all day; leave the floor alone for one night.",
      ],
      [
        "体重秤每天说一个数，你每天给它一个表情；歇两天，都歇歇。",
        "The scale gives you a number every morning and you give it a face; take a few days off from each other.",
      ],
    ],
  },
  偏官: {
    bright: [
      [
        "{when}早上用冷水拍拍脸，人一下就站直了。",
        "{when}start the day with cold water on your face, and you'll stand up straight.",
      ],
      ["{when}有股劲没处使，给它一段上坡。", "{when}you've got some fight to spare; give it a hill."],
      [
        "{when}出一身透汗，再看看肩上那块东西还在不在。",
        "{when}work up a real sweat, and see if you can still find the weight you were carrying.",
      ],
      [
        "到了要紧关头，你的手很稳，这是好多年练出来的。",
        "Your hands are steady when it counts; you've practiced that for years.",
      ],
      [
        "{when}你比自己以为的能走，一回头，出发的地方看不见了。",
        "{when}you can walk farther than you think; turn around, and the start's out of sight.",
      ],
      [
        "{when}揉一团面，剁一盘馅，胳膊累了，脑子就静了。",
        "{when}punch a pillow or knead some bread; your mind's quieter when your arms are tired.",
      ],
      [
        "{when}迎着风走一段，头发会乱，心里会理顺。",
        "{when}walk into the wind for a while; it'll ruin your hair and straighten out your thoughts.",
      ],
      [
        "{when}最后那层楼，也走上去吧，没人看见，你看见了。",
        "{when}take the last flight of stairs, too; nobody will see it but you.",
      ],
      [
        "{when}找间空屋子喊一嗓子，连回声都会精神。",
        "{when}find an empty room and shout once; even the echo will feel better.",
      ],
      [
        "{when}先睡个整觉，难题常常会少一半。",
        "{when}get one full night's sleep, and see how many of your problems are left.",
      ],
      [
        "{when}搬一样重的、搬得动的东西，从这头到那头，喘口气再搬回来。",
        "{when}chop, dig, scrub or carry something until you're pleasantly out of breath.",
      ],
      [
        "{when}天没亮就出门走走，看着路灯一盏一盏灭掉。",
        "{when}go out before it's light, and watch the streetlights go off.",
      ],
      ["越到后半程，你的步子越稳。", "The longer the road, the steadier you walk."],
      [
        "{when}找段没人的海边、河边或者操场，放开跑一次。",
        "{when}find a beach, a field or an empty track, and run as fast as you did as a kid.",
      ],
      [
        "{when}把最重的那袋米自己拎上楼，放下时哼一声也行。",
        "{when}carry the heaviest bag up yourself; you're allowed to groan when you put it down.",
      ],
      [
        "{when}跟一间屋子较个劲，扫干净了，就躺在地板中间。",
        "{when}clean one room as if you were angry with it, and then lie down in the middle of the floor.",
      ],
      [
        "别人说“歇会儿吧”，你说“到那棵树”，到了，真的就歇。",
        'They say "let\'s rest" and you say "at that tree," and at the tree you do.',
      ],
      [
        "{when}对着枕头捶十下，再把它拍松，躺上去。",
        "{when}give your pillow ten good punches, fluff it up, and lie down on it.",
      ],
    ],
    careful: [
      [
        "肩膀快提到耳朵边了，放下来，就现在。",
        "Your shoulders are up by your ears; let them down, right now.",
      ],
      [
        "你把“累”翻译成“还行”，身体不同意这个译法。",
        'You translate tired as "fine," and your body doesn\'t agree with the translation.',
      ],
      [
        "临睡那个钟头别谈难事，它明早还在原处。",
        "Keep hard subjects out of the last hour before bed; they'll be there in the morning.",
      ],
      [
        "{when}老是撞到桌角；桌子没动，是你走快了。",
        "{when}you keep bumping into the table; it hasn't moved, you've sped up.",
      ],
      ["第三杯咖啡下去，还是困，只是困得比较快。", "By the third coffee you're still tired, only faster."],
      [
        "{when}手是凉的，话是烫的；先把手捂热。",
        "{when}your hands are cold and your words are hot; warm the hands first.",
      ],
      [
        "{when}你走得飞快，像后头有人追；回头看看，没有。",
        "{when}you're running as if somebody were after you; turn around, there's no one.",
      ],
      [
        "{when}想硬撑的时候，先坐下数十口气，再看要不要撑。",
        "{when}before you push on, sit down for ten breaths, and then see.",
      ],
      [
        "{when}你把休息当成对手，想一口气赢了它。",
        "{when}you're trying to rest as fast as you can; it doesn't work that way, lie down again.",
      ],
      [
        "走路都在赶，赶到了，又在那儿等；下回，把等的那几分钟走掉。",
        "You rush to get there, and then you wait; next time, spend those minutes walking slower.",
      ],
      [
        "{when}拳头握着睡了一夜，早上先张开手，再张开眼。",
        "{when}you've slept with your fists closed; in the morning, open your hands first and then your eyes.",
      ],
      [
        "你说忙完这阵就好，这阵已经过了两个生日。",
        "You'll rest when this is over, and it's been going on for two birthdays; rest on a Thursday.",
      ],
    ],
  },
  正官: {
    bright: [
      [
        "{when}早饭、正事、散步、上床，排着队来，谁也没挤谁。",
        "{when}your day stands in line: breakfast, work, walk, bed, nobody pushing.",
      ],
      [
        "{when}坐直了写几行字，连字都会好看。",
        "{when}sit up straight, and see if even your handwriting improves.",
      ],
      [
        "早睡几天，镜子里那个人，看着很可信。",
        "After a few early nights the person in the mirror looks trustworthy.",
      ],
      [
        "{when}说好每天走一圈，走到第十天，腿自己会去开门。",
        "{when}you promised yourself a daily walk; by the tenth day your legs open the door themselves.",
      ],
      [
        "晚上九点，你让屏幕都下了班，它们没有意见。",
        "You send the screens home at nine, and they don't object.",
      ],
      [
        "{when}到点就站起来伸个懒腰，过几天，旁边的人也会跟着伸。",
        "{when}stretch at the same time every day, and soon the people next to you will, too.",
      ],
      [
        "{when}排队的时候，悄悄踮二十下脚，没人看得出来。",
        "{when}do twenty heel raises while you wait in line; nobody will know.",
      ],
      [
        "{when}把椅子调高一格，整个下午都会坐直。",
        "{when}raise your chair by an inch, and the whole afternoon sits up.",
      ],
      [
        "{when}试试闹钟响第一声就起来，早上会长出一截。",
        "{when}try getting up at the first ring; the morning turns out to be longer.",
      ],
      [
        "{when}右手边放杯水，喝完就倒满，守它一整天。",
        "{when}keep a glass of water at your right hand, and refill it all day long.",
      ],
      [
        "{when}把一周的早饭写在纸上，早上就不用想了。",
        "{when}write down a week of breakfasts, so there's nothing to decide in the morning.",
      ],
      ["{when}等红灯的时候，把肩膀往后转三圈。", "{when}roll your shoulders three times at every red light."],
      ["你站得直，衣服也高兴，看着像新熨过。", "You stand up straight, and your shirt looks ironed."],
      [
        "{when}跟自己约个每周的钟头，谁来约都说有人了。",
        "{when}keep one hour a week for yourself, and tell everybody it's taken.",
      ],
      [
        "{when}出门前对着镜子把肩膀摆平，像挂一幅画。",
        "{when}level your shoulders in the mirror as you'd level a picture.",
      ],
      [
        "{when}定一个收工的信号，关灯也好，换鞋也好，天天一样。",
        "{when}have a signal that the day's over, like changing your shoes, and use it every evening.",
      ],
      [
        "你的作息准得连楼下的狗都知道，几点该等你。",
        "Your days are so regular that the neighbor's dog knows when to wait for you.",
      ],
      [
        "{when}端一杯水走过整间屋子，一滴也不洒。",
        "{when}carry a full glass across the room without spilling, and feel your back go straight.",
      ],
    ],
    careful: [
      [
        "{when}在外头端着，回家把腰带、头发和表情，一样一样松开。",
        "{when}you've been proper all day; at home, loosen the belt, the hair and the face.",
      ],
      [
        "{when}手表说你没睡好，你才觉得累；先问自己，再问手表。",
        "{when}the watch says you slept badly, and suddenly you feel it; ask yourself before you ask the watch.",
      ],
      ["规矩一多，歇着也像在交作业。", "With enough rules, even resting turns into homework."],
      ["太当心的时候，人会忘了眨眼；眨吧。", "When you're being careful you forget to blink; go ahead."],
      [
        "你怕迟到，一路小跑；早十分钟出门，心跳也跟得上。",
        "You run because you hate being late; leave ten minutes sooner, and your pulse gets there with you.",
      ],
      [
        "{when}你坐得笔直，回到家，连沙发都问你怎么了。",
        "{when}you sit so straight all day that at home the couch asks what's wrong.",
      ],
      [
        "{when}还差两百步，你在厨房转圈；睡吧，没人查。",
        "{when}you're two hundred steps short and walking circles around the kitchen; go to bed, nobody's counting.",
      ],
      [
        "{when}挑一顿饭，不看时间，也不看手机，慢慢吃完。",
        "{when}eat one meal without looking at the time or the phone.",
      ],
      [
        "{when}别人都没走，你也不好意思走，椅子都替你困了。",
        "{when}nobody's leaving, so you aren't either, and even your chair's tired; go first.",
      ],
      [
        "领口扣到了最上头，话也是，气也是，先解开一颗。",
        "Your collar's buttoned to the top, and so are you; undo one.",
      ],
      [
        "{when}你照着表格睡觉，睡着以前，在心里打了个勾。",
        "{when}you're going to bed by the chart; leave tonight's box empty, and just sleep.",
      ],
      [
        "体面的鞋站了一天，脚在里头写了一封投诉信。",
        "You've been in your good shoes all day, and your feet have written a letter of complaint; read it in slippers.",
      ],
    ],
  },
  偏印: {
    bright: [
      [
        "{when}晚上只留一盏灯，呼吸会慢得和它一样。",
        "{when}leave one lamp on at night, and let your breathing slow to match.",
      ],
      ["{when}你睡得很深，梦还带情节。", "{when}you sleep deep, and the dreams have a plot."],
      [
        "{when}要是碰上下雨，就别出门，让自己像茶叶一样泡开。",
        "{when}if it rains, stay in, and open up like tea leaves.",
      ],
      [
        "{when}一个人去看场早场电影，出来还是大白天，像逃了一回课。",
        "{when}go to a matinee alone, and come out to daylight, feeling as if you'd played hooky.",
      ],
      [
        "{when}慢慢做几个叫不出名字的动作，做到浑身都暖。",
        "{when}do some slow stretches that have no name, until you're warm all over.",
      ],
      [
        "{when}静静坐一会儿，先听见冰箱，再听见自己。",
        "{when}sit still until you hear the refrigerator, and then yourself.",
      ],
      [
        "{when}关了灯，在黑里坐着，把那杯水喝完。",
        "{when}turn off the lights, and finish your glass of water in the dark.",
      ],
      [
        "{when}下午在地板上躺一会儿，看看桌子的背面。",
        "{when}lie down on the floor in the middle of the afternoon, and look at the underside of the table.",
      ],
      [
        "{when}泡澡的时候把耳朵沉到水面下，世界就关小了声。",
        "{when}let your ears sink under the bathwater, and the world turns itself down.",
      ],
      [
        "{when}走慢一点，像在雾里走那样，很适合你。",
        "{when}walk slowly, as if there were fog; it suits you.",
      ],
      [
        "{when}挑一段路，只用鼻子走，看看谁家在煎鱼。",
        "{when}go around the block by nose, and find out who's frying onions.",
      ],
      [
        "{when}把手机放到另一间屋子，看看你们谁先想谁。",
        "{when}put your phone in another room, and see which of you gets lonely first.",
      ],
      [
        "你发呆发得很好，回来的时候，眼睛是亮的。",
        "You're good at staring into space, and you come back with bright eyes.",
      ],
      [
        "{when}盯着鱼缸、炉火或者雨，看到忘了几点。",
        "{when}watch fish, or a fire, or rain, until you've lost track of the time.",
      ],
      [
        "{when}听一段很慢的曲子，听到能数出它歇了几次。",
        "{when}listen to something so slow that you can count the rests.",
      ],
      [
        "{when}摸黑洗个手，看看水是什么样的。",
        "{when}wash your hands in the dark, and notice what water's like.",
      ],
      [
        "别人数羊，你在脑子里逛一条老街，走到第三家就睡着了。",
        "Others count sheep; you walk down a street you used to live on, and you're asleep by the third house.",
      ],
      [
        "{when}找把平时不坐的椅子坐坐，看看屋子换了什么样。",
        "{when}sit in a chair you never use, and see what the room looks like from there.",
      ],
    ],
    careful: [
      [
        "半夜三点的念头都大一号，天亮了重新量。",
        "Thoughts at 3 a.m. are all oversized; measure them again in daylight.",
      ],
      [
        "想事情想得手都凉了，去洗几个碗，水是热的。",
        "When you think too much your hands get cold; wash some dishes, the water's warm.",
      ],
      [
        "{when}午饭忘了吃，因为在查一个词是打哪儿来的。",
        "{when}you miss lunch because you're looking up where a word comes from.",
      ],
      [
        "窗帘好几天没拉开，花和你都有点蔫。",
        "The curtains haven't been open in days, and you and the plants both show it.",
      ],
      [
        "白天那一觉睡得太好，夜里只好和天花板见面。",
        "The nap was so good that you'll be meeting the ceiling at night.",
      ],
      [
        "{when}你睡了，脑子没睡，在改一封三年前的信。",
        "{when}you're asleep, and your mind's up, rewriting a letter from three years ago.",
      ],
      [
        "屋子太静，心跳就响；开扇窗，让街上的声音进来。",
        "A very quiet room makes your heartbeat loud; open a window, and let the street in.",
      ],
      [
        "{when}中午出门走十分钟，影子也想出来透透气。",
        "{when}go out at noon for ten minutes; your shadow would like a walk, too.",
      ],
      [
        "{when}你在网上查自己为什么困，查到了两点。",
        "{when}you've been reading about why you're tired, and it's two in the morning; there's your answer.",
      ],
      [
        "几天没跟人说话，嗓子像没上油的门；去买个菜，说声早。",
        "After days of not talking your voice creaks like a door; go buy some bread, and say good morning.",
      ],
      [
        "{when}看书看得忘了换姿势，那条腿以为自己是别人的。",
        "{when}you've been reading so long that one leg thinks it belongs to somebody else; get up and introduce yourself.",
      ],
      [
        "味道你尝出来了，饱没饱，没留意；慢半口。",
        "You noticed every spice and not that you were full; go half a bite slower.",
      ],
    ],
  },
  正印: {
    bright: [
      [
        "{when}被子晒过，枕头拍松，第二页还没翻，你就睡着了。",
        "{when}sun-dried sheets, a fluffed pillow, and you're gone before the second page.",
      ],
      [
        "{when}有人叫你带件外套，就带上，他多半说得对。",
        "{when}if someone tells you to take a sweater, take it; they're usually right.",
      ],
      ["{when}喝第一口汤的时候，把眼睛闭上。", "{when}close your eyes over the first spoonful of soup."],
      ["歇着这件事你有天分，躺下就会。", "You have a gift for rest: you lie down, and it works."],
      [
        "{when}听一个老故事，听着听着困了，这是最好的一种困。",
        "{when}you get sleepy over an old story, which is the best kind of sleepy.",
      ],
      [
        "{when}连着睡够几天，看着会像出了趟远门回来。",
        "{when}sleep enough for a few days, and you'll look as if you'd been away.",
      ],
      [
        "{when}把拖鞋拿到太阳底下晒晒，再把脚伸进去。",
        "{when}put your slippers out in the sun, and then your feet in them.",
      ],
      [
        "{when}自己替自己掖好被角，多大年纪都管用。",
        "{when}tuck yourself in properly, corners and all; it works at any age.",
      ],
      [
        "{when}喝一碗热汤，喝到额头冒汗，和小时候一样。",
        "{when}have a bowl of soup hot enough to put a little sweat on your forehead, the way it used to.",
      ],
      [
        "{when}靠着墙坐一会儿，抱着膝盖，什么人也不用当。",
        "{when}sit on the floor for a while, hug your knees, and be nobody in particular.",
      ],
      [
        "{when}去坐坐小时候坐过的那种木椅子，脚够得着地了。",
        "{when}sit on a swing, and find out that your feet reach the ground now.",
      ],
      [
        "{when}照家里的老办法泡个脚，听他们再讲一遍为什么。",
        "{when}soak your feet the way they did it at home, and remember who told you to.",
      ],
      ["哪儿有块毯子，你就在哪儿睡得着。", "Give you a blanket, and you can sleep anywhere."],
      [
        "{when}煮点粥，稀稠随你，守着它，什么也别看。",
        "{when}make oatmeal the slow way, and do nothing but stir.",
      ],
      [
        "{when}问问家里人，你小时候怎么哄才肯睡，照着来一遍。",
        "{when}ask how they used to get you to sleep, and try it.",
      ],
      [
        "{when}抱着枕头坐一会儿，抱紧一点，它不介意。",
        "{when}hug a pillow for a while, and don't hold back.",
      ],
      ["你靠在哪儿，哪儿就像是专门做给你靠的。", "Whatever you lean on looks as if it had been made for it."],
      [
        "{when}把最软的那件旧衣服找出来，专门用来什么也不干。",
        "{when}get out your softest old shirt, and keep it for doing nothing in.",
      ],
    ],
    careful: [
      [
        "有时候越睡越困，拉开窗帘，就醒了一半。",
        "Sometimes more sleep makes you sleepier; open the curtains, and you're half awake.",
      ],
      [
        "{when}碗里一直有人添，你不好意思说饱了。",
        "{when}they keep refilling your plate, and you're too polite to be full.",
      ],
      [
        "{when}你在替别人发愁；摸摸自己的额头，抹平它。",
        "{when}you're worrying on somebody's behalf; feel your forehead, and smooth it out.",
      ],
      [
        "{when}窝得太久，一站起来，膝盖先应了一声。",
        "{when}you've been curled up so long that your knees answer when you stand.",
      ],
      [
        "懒得动，就只把鞋穿上，剩下的脚会想办法。",
        "If you don't feel like moving, just put your shoes on; your feet will take it from there.",
      ],
      [
        "{when}大家都吃上了，你站在灶边，扒了两口。",
        "{when}you feed everybody and eat two bites standing at the stove.",
      ],
      [
        "{when}懒觉睡过了头，人木木的，去门外站一会儿。",
        "{when}you've slept so long that you're numb with it; go stand outside for a minute.",
      ],
      [
        "{when}别人劝你再吃一口，可以说“真的饱了”。",
        "{when}when people offer you more, try saying that you're really full.",
      ],
      [
        "{when}吃得清淡了三天，第四天半夜，你和一包薯片坦白了。",
        "{when}three days of sensible eating, and at midnight you've told everything to a bag of chips; have a real dinner.",
      ],
      [
        "大家让你多歇歇，歇得骨头都软了；去帮人提个袋子。",
        "Everyone tells you to rest, and you're rested to the bone; go carry somebody's groceries.",
      ],
      [
        "{when}你等着有人来说“去睡吧”，等到了片尾；这句话，自己也能说。",
        "{when}you're waiting for someone to send you to bed, and the credits are rolling; send yourself.",
      ],
      [
        "软和的衣服穿了一个星期，人也成了一团；换条带扣子的裤子。",
        "After a week in soft clothes you're a soft heap yourself; put on something with buttons.",
      ],
    ],
  },
};
