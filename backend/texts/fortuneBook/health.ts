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
        "{when}你醒得比闹钟早，躺着听了一会儿鸟。",
        "{when}you wake before the alarm and lie there listening to the birds.",
      ],
      [
        "{when}身体说话很老实，饿就是饿，困就是困。",
        "{when}your body's being honest: hungry means hungry, and tired means tired.",
      ],
      [
        "{when}楼梯一口气走了上去，到门口才想起有电梯。",
        "{when}you're at the top of the stairs before you remember the elevator.",
      ],
      ["{when}公交车急刹，一车人都晃，你没晃。", "{when}the bus brakes, everyone sways, and you don't."],
      [
        "{when}照自己的钟吃饭睡觉，有人问你是不是刚休完假。",
        "{when}you eat and sleep by your own clock, and people ask if you've been on vacation.",
      ],
      [
        "{when}你光脚站在地板上，十个脚趾都来报到。",
        "{when}you stand barefoot on the floor, and all ten toes report for duty.",
      ],
      [
        "{when}大清早的街上，只有你和鸟，都挺精神。",
        "{when}it's early, and the only ones on the street are you and the birds, all in good spirits.",
      ],
      [
        "{when}你发现自己能单脚站着，把袜子穿上。",
        "{when}you find that you can put on a sock standing on one leg.",
      ],
      [
        "{when}热水冲下来，你想起自己还有个后背。",
        "{when}the hot water runs down your back, and you remember that you have one.",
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
    ],
  },
  劫财: {
    bright: [
      [
        "{when}有人拖你出门活动，出门时嫌早的是你，回来最高兴的也是你。",
        "{when}someone drags you out to exercise; you complain about the hour and come back the happiest.",
      ],
      [
        "打球也好，跳舞也好，人越多，你越晚觉得累。",
        "The more people on the trail or the dance floor, the later you notice you're tired.",
      ],
      ["{when}笑到肚子疼，也算练过了。", "{when}you laugh until your stomach hurts; count it as exercise."],
      [
        "{when}和邻居约了晚饭后走一圈，下雨也没断。",
        "{when}you and a neighbor have an after-dinner walk going, and rain doesn't stop it.",
      ],
      [
        "{when}大家都走不动了，你还腾得出手，拎别人的包。",
        "{when}everyone's worn out, and you still have an arm for somebody else's bag.",
      ],
      [
        "{when}前半程你跟着别人跑，后半程，别人跟着你。",
        "{when}you run the first mile at their pace, and they run the second at yours.",
      ],
      [
        "{when}广场上放着音乐，你的脚比你先加入。",
        "{when}there's music in the square, and your feet join in before you do.",
      ],
      [
        "{when}你追着一个小孩跑了两圈，喘得像风箱，笑得也像。",
        "{when}you chase a kid around twice, and you're both wheezing and laughing.",
      ],
      [
        "{when}和朋友坐着泡脚，水凉了，谁也没起来。",
        "{when}you and a friend sit with your feet in the water until it's cold, and neither gets up.",
      ],
      [
        "{when}有人在坡顶喊你，等你想起来累，已经到了。",
        "{when}somebody calls from the top of the hill, and you're up there before you think of being tired.",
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
    ],
  },
  食神: {
    bright: [
      [
        "{when}吃得香，睡得沉，最先知道的是裤腰。",
        "{when}you're eating well and sleeping well, and your jeans are the first to hear about it.",
      ],
      [
        "{when}靠着窗眯了十分钟，醒来又是一个早晨。",
        "{when}ten minutes with your eyes shut by the window, and it's a second morning.",
      ],
      [
        "{when}难得细嚼慢咽一回，你吃出了米的甜。",
        "{when}you chew slowly for once and find out that bread is sweet.",
      ],
      [
        "别人在走路，你在晃悠，肩膀自己就下来了。",
        "You stroll instead of walk, and your shoulders come down by themselves.",
      ],
      [
        "{when}在热水里泡到手指起皱，出来脾气都好了。",
        "{when}you stay in the tub until your fingers wrinkle, and come out in a better mood.",
      ],
      [
        "{when}晒着太阳剥橘子，疗养院也就这样了。",
        "{when}peeling an orange in the sun: that's the whole spa.",
      ],
      [
        "{when}你在摇椅上晃着，晃到脑子里只剩下晃。",
        "{when}you rock in the chair until there's nothing in your head but rocking.",
      ],
      [
        "{when}一碗粥喝下去，从里往外暖，脾气也软了。",
        "{when}a bowl of porridge warms you from the inside out, and your temper goes soft, too.",
      ],
      [
        "{when}你打了个大哈欠，眼泪都出来了，人清爽了。",
        "{when}you yawn until your eyes water, and feel rinsed.",
      ],
      [
        "{when}吃完了你没急着站起来，这也算散步的一部分。",
        "{when}you stay at the table for a while after eating, and count it as the first part of the walk.",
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
    ],
  },
  伤官: {
    bright: [
      [
        "{when}脑子转得快，腿动起来，它转得更顺。",
        "{when}your mind's quick, and it works better when your legs are moving.",
      ],
      [
        "{when}在厨房里跳了两步，被人撞见，干脆跳完了一首。",
        "{when}you dance two steps in the kitchen, get caught, and finish the song.",
      ],
      [
        "{when}一路唱着歌回家，进门的时候，人轻了几斤。",
        "{when}you sing all the way home and get out of the car feeling ten pounds lighter.",
      ],
      [
        "{when}你找到一种新的出汗法子，一点不觉得在锻炼。",
        "{when}you find a new way to break a sweat, and it doesn't feel like exercise.",
      ],
      [
        "{when}心里的话写满一页纸，那一晚睡得像块石头。",
        "{when}you fill a page with what's on your mind and sleep like a stone.",
      ],
      ["{when}伸懒腰别收着，像猫那样，连声音也带上。", "{when}stretch like a cat, noises included."],
      [
        "{when}一肚子话，你说给河听了，回来胃口很好。",
        "{when}you tell the river everything, and come home hungry.",
      ],
      [
        "{when}你换了只手刷牙，全身都觉得新鲜。",
        "{when}you brush your teeth with the other hand, and your whole body finds it interesting.",
      ],
      [
        "{when}笑话讲到一半，你自己先笑得直不起腰。",
        "{when}you laugh at your own joke before you get to the end, and have to sit down.",
      ],
      [
        "{when}你跟着视频学了支舞，只学会开头，跳得滚瓜烂熟。",
        "{when}you learn one dance from a video, the first thirty seconds, by heart.",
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
        "{when}玩起来没数，隔天下楼，是侧着身子下的。",
        "{when}you overdo it for fun and go down the stairs sideways the next day.",
      ],
      [
        "{when}脑子已经到了第三条街，身子还在找鞋。",
        "{when}your head's three streets ahead, and your body's still looking for its shoes.",
      ],
      [
        "{when}兴头上你忘了吃饭，饿了又忘了好脾气。",
        "{when}you forget to eat because it's going so well, and then forget your manners because you haven't eaten.",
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
        "{when}提前一站下车，走回来的那段路上，多了一束花。",
        "{when}you get off one stop early, and the walk home includes flowers.",
      ],
      [
        "{when}枕头换到床的另一头，睡得像住旅馆。",
        "{when}you turn the pillow to the other end of the bed and sleep as if you were on vacation.",
      ],
      [
        "{when}有人拉你去水边，风一吹，心事散了一半。",
        "{when}someone takes you to the water, and the wind carries off half of what you were thinking.",
      ],
      [
        "{when}你坐不住，起来，坐下，再起来，攒成了好几里路。",
        "{when}you can't sit still, and it adds up to miles.",
      ],
      [
        "{when}你上楼顶吹了会儿风，像关了机又重新打开。",
        "{when}you stand on a rooftop in the wind, and it's like being switched off and on again.",
      ],
      [
        "{when}你在车上睡着了，一睁眼，正好到站。",
        "{when}you fall asleep on the train and wake up exactly at your stop.",
      ],
      [
        "{when}骑着车下坡，你没踩，风替你梳了头。",
        "{when}you coast downhill on a bicycle, and the wind does your hair.",
      ],
      [
        "{when}换了家早点铺子，一整天都像在旅行。",
        "{when}you have breakfast in a new place, and the whole day feels like travel.",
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
    ],
  },
  正财: {
    bright: [
      [
        "{when}到点就困，到点就醒，家里人拿你对表。",
        "{when}you get sleepy on time and wake up on time; the household sets its clocks by you.",
      ],
      [
        "{when}天天走同一条路，你看出来了，有棵树胖了一圈。",
        "{when}same walk every day, and you notice that one of the trees has put on weight.",
      ],
      [
        "{when}早饭坐着吃，一整个上午都跟着慢下来。",
        "{when}you eat breakfast sitting down, and the whole morning slows to your speed.",
      ],
      [
        "睡前叠好第二天的衣服，人好像也叠平了。",
        "You lay out the next day's clothes, and something in you gets folded, too.",
      ],
      ["附近有张长椅，差不多算是你的了。", "There's a bench in the neighborhood that's more or less yours."],
      [
        "{when}擦地擦出一身汗，地板和你都亮了。",
        "{when}you scrub the floor until you're sweating, and both of you look better.",
      ],
      [
        "{when}你拍平枕头，掖好被角，像给一天盖了章。",
        "{when}you smooth the pillow and tuck in the corners, and the day's been stamped.",
      ],
      [
        "{when}提着菜走回家，两只手一样沉，正好练了力气。",
        "{when}you carry the groceries home, the same weight in each hand, and call it training.",
      ],
      [
        "{when}到了那个钟点，你伸手关灯，手自己认得开关。",
        "{when}you reach for the lamp at the usual hour, and your hand finds the switch by itself.",
      ],
      [
        "{when}浇花、扫地、倒垃圾，一圈下来，腰也转开了。",
        "{when}you water the plants, sweep, and take out the trash, and your back's had its exercise.",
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
    ],
  },
  偏官: {
    bright: [
      [
        "{when}冷水拍在脸上，人一下站直了。",
        "{when}cold water on your face, and you're standing up straight.",
      ],
      ["{when}有股劲没处使，给它一段上坡。", "{when}you've got some fight to spare; give it a hill."],
      [
        "{when}出了一身透汗，肩上那块东西找不着了。",
        "{when}you work up a real sweat and can't find the weight you were carrying.",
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
        "{when}迎着风走了一段，头发全乱了，心里倒理顺了。",
        "{when}you walk into the wind, and it ruins your hair and straightens out your thoughts.",
      ],
      [
        "{when}最后那层楼，你也走上去了，没人看见，你看见了。",
        "{when}you take the last flight of stairs, too; nobody sees it but you.",
      ],
      [
        "{when}你对着空屋子喊了一嗓子，连回声都精神。",
        "{when}you shout once in an empty room, and even the echo sounds better.",
      ],
      [
        "{when}睡了个整觉，难题少了一半。",
        "{when}you sleep through the night, and half of your problems are gone.",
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
    ],
  },
  正官: {
    bright: [
      [
        "{when}早饭、正事、散步、上床，排着队来，谁也没挤谁。",
        "{when}your day stands in line: breakfast, work, walk, bed, nobody pushing.",
      ],
      ["{when}坐直了写字，连字都好看了。", "{when}you sit up straight, and even your handwriting improves."],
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
        "{when}你到点就站起来伸个懒腰，现在一屋子人跟着伸。",
        "{when}you stretch at the same time every day, and now the whole room does it.",
      ],
      [
        "{when}排着队，你悄悄踮了二十下脚。",
        "{when}you do twenty heel raises waiting in line, and nobody knows.",
      ],
      [
        "{when}你把椅子调高了一格，整个下午都坐直了。",
        "{when}you raise the chair by an inch, and the whole afternoon sits up.",
      ],
      [
        "{when}闹钟响了一声你就起来了，它有点失落。",
        "{when}you get up at the first ring, and the alarm clock's a little disappointed.",
      ],
      [
        "{when}右手边放杯水，喝完就倒满，你守了一整天。",
        "{when}you keep a glass of water at your right hand and refill it all day long.",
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
    ],
  },
  偏印: {
    bright: [
      [
        "{when}屋里只留一盏灯，你的呼吸慢得和它一样。",
        "{when}one lamp on, and your breathing slows to match.",
      ],
      ["{when}你睡得很深，梦还带情节。", "{when}you sleep deep, and the dreams have a plot."],
      [
        "{when}外头下雨，你没出门，整个人像茶叶一样泡开了。",
        "{when}it rains, you stay in, and you open up like tea leaves.",
      ],
      [
        "{when}一个人看了场早场电影，出来还是大白天，像逃了一回课。",
        "{when}you go to a matinee alone and come out to daylight, feeling as if you'd played hooky.",
      ],
      [
        "{when}慢慢做了几个叫不出名字的动作，浑身都暖了。",
        "{when}you do some slow stretches that have no name, and you're warm all over.",
      ],
      [
        "{when}静静坐着，先听见冰箱，再听见自己。",
        "{when}you sit still until you hear the refrigerator, and then yourself.",
      ],
      [
        "{when}你关了灯，坐在黑里，把那杯水喝完。",
        "{when}you turn off the lights and finish your glass of water in the dark.",
      ],
      [
        "{when}大下午的，你躺在地板上，看见了桌子的背面。",
        "{when}you lie down on the floor in the middle of the afternoon and see the underside of the table.",
      ],
      [
        "{when}你把耳朵沉到水面下，世界关小了声。",
        "{when}you let your ears sink under the bathwater, and the world turns itself down.",
      ],
      ["{when}起了雾，你慢慢走，觉得很合适。", "{when}there's fog, you walk slowly, and it suits you."],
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
    ],
  },
  正印: {
    bright: [
      [
        "{when}被子晒过，枕头拍松，第二页还没翻，你就睡着了。",
        "{when}sun-dried sheets, a fluffed pillow, and you're gone before the second page.",
      ],
      [
        "{when}有人叫你带件外套，你带了，风就来了。",
        "{when}someone tells you to take a sweater, you take it, and the wind comes up.",
      ],
      [
        "{when}喝第一口汤的时候，你闭上了眼睛。",
        "{when}you close your eyes over the first spoonful of soup.",
      ],
      ["歇着这件事你有天分，躺下就会。", "You have a gift for rest: you lie down, and it works."],
      [
        "{when}听一个老故事，听着听着困了，这是最好的一种困。",
        "{when}you get sleepy over an old story, which is the best kind of sleepy.",
      ],
      [
        "{when}人家说你像出了趟远门回来，你只是睡够了。",
        "{when}you look as if you'd been away; you've just been sleeping.",
      ],
      [
        "{when}你把脚伸进晒热的拖鞋，叹了口气，好的那种。",
        "{when}you put your feet into slippers the sun has warmed, and sigh, the good kind.",
      ],
      [
        "{when}有人替你掖了掖被角，你没醒，可是知道。",
        "{when}somebody tucks you in; you don't wake up, and you know it anyway.",
      ],
      [
        "{when}一碗热汤喝完，额头冒出一层细汗，和小时候一样。",
        "{when}a bowl of hot soup puts a little sweat on your forehead, the way it used to.",
      ],
      [
        "{when}你靠着墙，抱着膝盖，什么人也不用当。",
        "{when}you sit on the floor hugging your knees, and needn't be anybody.",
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
    ],
  },
};
