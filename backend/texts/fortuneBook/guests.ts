import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/** What the month's stem does with the day stem: {guest} and {own}, such as 庚金 and 乙木, Geng Metal and Yi Wood. */
export const guests: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{guest}和你的{own}一个模子里出来，这个月，你多了一个自己。",
      "{guest} is cut from the same cloth as your {own}: this month there are two of you.",
    ],
    [
      "来做客的是{guest}，和你的{own}一样脾气，好商量，也好顶嘴。",
      "The visitor is {guest}, with the same temper as your {own}: easy to agree with, and easy to argue with.",
    ],
    [
      "{guest}走在你的{own}旁边，不帮忙，也不碍事，你就是会走快一点。",
      "{guest} walks beside your {own}, neither helping nor in the way, and you go a little faster for it.",
    ],
    [
      "你的{own}见了{guest}，像照镜子，衣领歪了也看得见。",
      "Your {own} looks at {guest} as into a mirror, and straightens its collar.",
    ],
    [
      "{guest}和你的{own}说一种话，有些事，不用从头解释。",
      "{guest} and your {own} speak one language, and some things needn't be explained from the start.",
    ],
    [
      "{guest}和你的{own}并排站着量身高，谁也不肯脱鞋。",
      "{guest} and your {own} stand back to back to see who's taller, and neither takes off its shoes.",
    ],
    [
      "你的{own}在{guest}那里看见自己的笔迹，连错字都一样。",
      "Your {own} finds its own handwriting in {guest}, spelling mistakes included.",
    ],
    [
      "{guest}来敲门，你的{own}还没开口，它先说了“我也是”。",
      '{guest} knocks, and before your {own} can say a word it says, "Me, too."',
    ],
    [
      "{guest}和你的{own}穿了同一件衣服来，索性站一块儿拍张照。",
      "{guest} shows up in the same outfit as your {own}; you may as well take a picture together.",
    ],
    [
      "{guest}和你的{own}在路口碰上，都往左让，又都往右让。",
      "{guest} and your {own} meet on the sidewalk, both step left, and then both step right.",
    ],
    [
      "你的{own}哼了上半句，{guest}在隔壁接了下半句。",
      "Your {own} hums the first half of a tune, and {guest} finishes it next door.",
    ],
    [
      "{guest}跟你的{own}下棋，下成和棋，约了明天再来。",
      "{guest} and your {own} play to a draw, and agree to go again tomorrow.",
    ],
    [
      "{guest}跟你的{own}报了同一个名，点名的时候，两个都喊“到”。",
      '{guest} has the same name as your {own}, and at roll call you both say "here."',
    ],
    [
      "{guest}和你的{own}各撑各的船，划着划着，桨声齐了。",
      "{guest} and your {own} each row their own boat, and after a while the oars keep time.",
    ],
  ],
  劫财: [
    [
      "{guest}是你{own}的兄弟，什么都要分一半，也什么都替你抬一半。",
      "{guest} is a brother to your {own}: it takes half of everything, and carries half of everything.",
    ],
    [
      "{guest}挨着你的{own}一坐，桌上就热闹了。",
      "{guest} plops down beside your {own}, and the table gets loud.",
    ],
    [
      "{guest}跟你的{own}太熟，进来不敲门，出去不还伞。",
      "{guest} knows your {own} too well: it doesn't knock, and it doesn't return umbrellas.",
    ],
    [
      "{guest}和你的{own}看中同一条凳子，挤一挤，都坐得下。",
      "{guest} and your {own} want the same seat; scoot over, and there's room.",
    ],
    [
      "{guest}给你的{own}带来一群朋友，零食多备一点。",
      "{guest} brings your {own} a bunch of friends; stock up on snacks.",
    ],
    [
      "{guest}跟你的{own}换了饭盒，换来的那盒更香。",
      "{guest} and your {own} trade lunches, and you get the better one.",
    ],
    [
      "你的{own}刚坐下，{guest}就把椅子往一块儿拼。",
      "Your {own} has just sat down, and {guest} is already pushing the tables together.",
    ],
    [
      "{guest}拉着你的{own}去凑热闹，路上先说好几点回来。",
      "{guest} drags your {own} along to see what's going on; agree on a time to be home.",
    ],
    [
      "{guest}先吃了你{own}碗里的肉，又把自己的鱼夹了过来。",
      "{guest} eats from the plate of your {own}, and then gives you the best thing on its own.",
    ],
    [
      "{guest}借了你{own}的自行车，还回来的时候，气打足了。",
      "{guest} borrows the bicycle of your {own}, and brings it back with air in the tires.",
    ],
    [
      "你的{own}要走大路，{guest}说它知道一条近的，半信就好。",
      "Your {own} would take the main road, and {guest} knows a shortcut; believe half of it.",
    ],
    [
      "{guest}把你{own}的歌点走了，话筒倒是递过来一起唱。",
      "{guest} steals the song your {own} was going to sing, and then shares the microphone.",
    ],
    [
      "{guest}把你{own}的被子卷走了一半，倒也不冷，就是挤。",
      "{guest} takes half the blanket from your {own}; it isn't cold, just crowded.",
    ],
    [
      "你的{own}攒了一罐糖，{guest}来了，全楼的孩子都来了。",
      "Your {own} has a jar of candy, and {guest} comes by with every child in the building.",
    ],
  ],
  食神: [
    [
      "你的{own}碰上{guest}，像种子落进暖土，过些日子就有动静。",
      "Your {own} meets {guest} the way a seed meets warm soil: give it some time.",
    ],
    [
      "{guest}是你的{own}开出来的花，不用催，看着就好。",
      "{guest} is your {own} in bloom; no need to hurry it.",
    ],
    [
      "有{guest}在，你的{own}想做点好吃的、好看的，那就做。",
      "With {guest} around, your {own} feels like making something good to eat or nice to look at; do.",
    ],
    [
      "{guest}从你的{own}里长出来，不费劲的事，这个月做得最好。",
      "{guest} grows out of your {own} by itself: what costs you no effort is what you do best now.",
    ],
    [
      "{guest}把你的{own}领到太阳底下，坐着，也算正事。",
      "{guest} leads your {own} out to a sunny spot, where sitting counts as something to do.",
    ],
    [
      "你的{own}到了{guest}跟前，肩膀就松了，手就想动。",
      "In front of {guest}, your {own} drops its shoulders and wants something to do with its hands.",
    ],
    [
      "{guest}给你的{own}围上围裙，糊一点也香。",
      "{guest} ties an apron around your {own}, and even slightly burnt smells good.",
    ],
    [
      "{guest}跟着你的{own}学走路，走得慢，一路都有东西看。",
      "{guest} learns to walk from your {own}: slowly, with something to look at all the way.",
    ],
    [
      "{guest}拉着你的{own}坐到门槛上，剥豆子，看人来人往。",
      "{guest} sits down with your {own} on the front steps to shell peas and watch people go by.",
    ],
    [
      "你的{own}哼着歌，{guest}在旁边打拍子，谁也不赶时间。",
      "Your {own} hums and {guest} taps along, and nobody has a train to catch.",
    ],
    [
      "{guest}是你{own}放出去的风筝，线松一点，它自己会飞。",
      "{guest} is a kite that your {own} has let go up; give it some string, and it does the rest.",
    ],
    [
      "{guest}把你{own}的手艺端上了桌，转眼盘子就空了。",
      "{guest} carries what your {own} has made to the table, and the plate comes back empty.",
    ],
    [
      "{guest}躺在你{own}的树荫里吹口哨，叶子也跟着晃。",
      "{guest} lies whistling in the shade of your {own}, and the leaves sway along.",
    ],
    [
      "你的{own}教{guest}包饺子，包得歪歪扭扭，煮出来一个没破。",
      "Your {own} teaches {guest} to make dumplings; they look terrible, and not one falls apart.",
    ],
  ],
  伤官: [
    [
      "{guest}是你{own}的小喇叭，心里想的，一不留神就响了。",
      "{guest} is a small trumpet for your {own}: what you think is out before you know it.",
    ],
    [
      "{guest}叫你的{own}坐不住，看见菜单都想改两笔。",
      "{guest} makes your {own} itch to improve things, starting with the menu.",
    ],
    [
      "你的{own}一碰上{guest}，主意比话快，话比脑子快。",
      "When your {own} meets {guest}, the ideas are faster than the words, and the words are faster than you.",
    ],
    [
      "{guest}给你的{own}递了盒蜡笔，要填的表格先收好。",
      "{guest} hands your {own} a box of crayons; keep them off the forms.",
    ],
    [
      "{guest}撺掇你的{own}上台，台词自己编。",
      "{guest} talks your {own} into going on stage, and you make up the lines.",
    ],
    [
      "{guest}在窗台上放鞭炮，你的{own}睡是睡不着了，写点什么吧。",
      "{guest} sets off firecrackers on the windowsill of your {own}; there'll be no sleep, so write something.",
    ],
    [
      "你的{own}教会了{guest}说话，它现在老插嘴。",
      "Your {own} taught {guest} to talk, and now it interrupts.",
    ],
    [
      "{guest}把你的{own}梳好的头发揉乱了，反倒好看。",
      "{guest} musses the hair of your {own}, and it's an improvement.",
    ],
    [
      "{guest}替你的{own}把标点全改成了感叹号，寄出去以前改回几个。",
      "{guest} turns every period your {own} writes into an exclamation point; change a few back before you send it.",
    ],
    [
      "{guest}在你{own}的墙上画了扇窗，画得跟真的一样。",
      "{guest} paints a window on the wall of your {own}, and you can nearly feel the breeze.",
    ],
    ["你的{own}说悄悄话，{guest}给配上了回声。", "Your {own} whispers, and {guest} adds an echo."],
    [
      "{guest}把你{own}的拼图倒了一地，有几块拼出了新花样。",
      "{guest} tips the puzzle of your {own} onto the floor, and some of it lands as a different picture.",
    ],
    [
      "{guest}拿你的{own}编了个顺口溜，听着刺耳，倒是押韵。",
      "{guest} has made up a rhyme about your {own}; it isn't polite, but it scans.",
    ],
    [
      "{guest}把你{own}的伞画成了一朵花，下雨天，谁都看得见你。",
      "{guest} paints the umbrella of your {own}, and now everyone can see you in the rain.",
    ],
  ],
  偏财: [
    [
      "{guest}是你的{own}够得着的果子，长在邻居墙头上，先打声招呼。",
      "{guest} is fruit that your {own} can reach, on a branch over the neighbor's fence; say hello first.",
    ],
    [
      "{guest}把你的{own}叫出了门，钥匙带上，伞也带上。",
      "{guest} calls your {own} outside; take your keys, and an umbrella.",
    ],
    [
      "你的{own}见了{guest}，脚底发痒，想去没去过的地方。",
      "{guest} gives your {own} itchy feet, and there are streets you haven't seen.",
    ],
    [
      "{guest}像个集市，你的{own}爱逛，逛累了记得坐下。",
      "{guest} is a street market, and your {own} loves those; sit down now and then.",
    ],
    [
      "{guest}替你的{own}推开一扇侧门，外头有风，也有人。",
      "{guest} opens a side door for your {own}: there's a breeze out there, and people.",
    ],
    [
      "{guest}冲着你的{own}吹了声口哨，船已经解了缆。",
      "{guest} whistles for your {own}, and the boat's about to leave.",
    ],
    [
      "你的{own}在{guest}里东看西看，口袋里装满了小石子。",
      "Your {own} wanders around in {guest} and comes home with its pockets full of pebbles.",
    ],
    [
      "{guest}给了你的{own}一张没写地址的请帖，先出门再说。",
      "{guest} sends your {own} an invitation with no address on it; just start walking.",
    ],
    [
      "{guest}在你的{own}跟前摊开一张地图，上面画着好些小旗。",
      "{guest} unfolds a map in front of your {own}, with little flags all over it.",
    ],
    [
      "你的{own}跟着{guest}上了一趟慢车，站站都想下去看看。",
      "Your {own} and {guest} are on a slow train, and every stop looks worth getting off at.",
    ],
    [
      "{guest}朝你的{own}扔过来一个球，接着，再扔回去。",
      "{guest} tosses your {own} a ball; catch it, and toss it back.",
    ],
    [
      "{guest}是阵风，把你{own}的帽子吹到了隔壁街，去捡的路上有意思。",
      "{guest} blows the hat of your {own} into the next street, and it's a nice walk to go get it.",
    ],
    [
      "{guest}请你的{own}尝一口，只尝一口，一条街就这么尝完了。",
      "{guest} offers your {own} just a taste, and that's how you get to the end of the street.",
    ],
    [
      "你的{own}在{guest}的码头上，看见好几条船，都还有位子。",
      "Your {own} stands on the dock of {guest}, and several boats have seats left.",
    ],
  ],
  正财: [
    [
      "{guest}归你的{own}照看，米缸、阳台、抽屉，样样看得见。",
      "{guest} is what your {own} looks after: the shelves, the plants, the drawers.",
    ],
    [
      "{guest}把一串钥匙交到你的{own}手里，哪把开哪扇，一试就知道。",
      "{guest} puts a ring of keys into the hands of your {own}, and you find the right one soon enough.",
    ],
    [
      "你的{own}和{guest}过日子，慢，可是样样有着落。",
      "Your {own} and {guest} keep house together: slowly, and everything finds its place.",
    ],
    [
      "有{guest}在，你的{own}想把东西数一数，数完心里很静。",
      "With {guest} around, your {own} likes to count things, and feels calm afterward.",
    ],
    [
      "{guest}让你的{own}踩在实地上，一步一个印子。",
      "{guest} gives your {own} firm ground, and every step leaves a print.",
    ],
    [
      "{guest}替你的{own}打算盘，声音很轻，数目都对。",
      "{guest} keeps the books for your {own}, quietly, and the sums come out.",
    ],
    [
      "你的{own}把{guest}一块一块垒起来，晚上看看，是堵墙了。",
      "Your {own} lays {guest} brick by brick, and in the evening there's a wall.",
    ],
    [
      "{guest}给你的{own}留了饭，用盘子扣着，还是热的。",
      "{guest} has saved dinner for your {own}, under a plate, still warm.",
    ],
    [
      "{guest}给你的{own}量好了尺寸，做出来的东西都合身。",
      "{guest} takes the measurements of your {own}, and whatever gets made fits.",
    ],
    [
      "你的{own}天天给{guest}浇一瓢水，忽然有一天，够乘凉了。",
      "Your {own} waters {guest} a little every day, until one day there's shade.",
    ],
    [
      "{guest}在你{own}的灶上坐着一锅，火小，可是没灭过。",
      "{guest} is a pot on the stove of your {own}, on a low flame that never goes out.",
    ],
    [
      "{guest}把散了一地的珠子交给你的{own}，一颗一颗穿回去。",
      "{guest} hands your {own} a bowl of loose beads, and you string them one by one.",
    ],
    [
      "{guest}替你的{own}把柴劈好了，码得齐齐的，够烧一阵。",
      "{guest} has stacked firewood for your {own}, neatly, and enough for a while.",
    ],
    [
      "你的{own}数着{guest}的步子走，到家的时候，正好一千。",
      "Your {own} counts its steps along {guest}, and gets home on exactly a thousand.",
    ],
  ],
  偏官: [
    [
      "{guest}朝你的{own}迎面走来，步子很大，你也站直些。",
      "{guest} comes toward your {own} with long steps; stand up straight.",
    ],
    [
      "{guest}是你{own}的教练，话不好听，动作都对。",
      "{guest} is a coach for your {own}: not polite, and mostly right.",
    ],
    [
      "{guest}推了你的{own}一把，茶洒了一点，人醒了。",
      "{guest} gives your {own} a push: some tea is spilled, and you're awake.",
    ],
    [
      "你的{own}遇上{guest}，像逆风骑车，低一点，稳一点。",
      "{guest} is a headwind for your {own}: get down low, and keep pedaling.",
    ],
    [
      "{guest}给你的{own}出了道难题，先挑会做的那一问。",
      "{guest} hands your {own} a hard question; begin with the part you know.",
    ],
    [
      "{guest}在门外擂鼓，你的{own}去开了门，它就不擂了。",
      "{guest} is drumming outside the door of your {own}; open, and it stops.",
    ],
    [
      "你的{own}和{guest}掰手腕，输赢不要紧，胳膊有劲了。",
      "Your {own} arm-wrestles {guest}, and whoever wins, the arm gets stronger.",
    ],
    [
      "{guest}把你的{own}扔进水里，你想起来，自己会游泳。",
      "{guest} throws your {own} into the water, and you remember that you can swim.",
    ],
    [
      "{guest}吹哨子，你的{own}起跑，先把鞋带系紧。",
      "{guest} blows the whistle and your {own} is off; tie your shoes first.",
    ],
    [
      "{guest}是道陡坡，你的{own}换个低挡，慢慢上。",
      "{guest} is a steep hill for your {own}; shift down, and take it slow.",
    ],
    [
      "{guest}把你的{own}从暖被窝里拎出来，外头正好日出。",
      "{guest} pulls your {own} out of a warm bed, just in time for the sunrise.",
    ],
    [
      "你的{own}被{guest}盯着，字写得比平时工整。",
      "With {guest} looking over its shoulder, your {own} writes a neater hand.",
    ],
    [
      "{guest}把球踢得很高，你的{own}退两步，接得住。",
      "{guest} kicks the ball high; your {own} takes two steps back, and has it.",
    ],
    [
      "{guest}给你的{own}穿上一双重靴子，脱下来那天，走路像飞。",
      "{guest} puts your {own} in heavy boots, and the day they come off you'll fly.",
    ],
  ],
  正官: [
    [
      "{guest}替你的{own}画了条线，线里面，地方够大。",
      "{guest} draws a line around your {own}, and there's plenty of room inside it.",
    ],
    [
      "有{guest}看着，你的{own}会扣好扣子再出门。",
      "With {guest} watching, your {own} buttons up before it goes out.",
    ],
    [
      "{guest}给你的{own}留了个座，不前不后，看得清楚。",
      "{guest} shows your {own} to a seat, not too far front, with a good view.",
    ],
    [
      "{guest}和你的{own}约法三章，守住一章，也不错。",
      "{guest} and your {own} agree on three rules; keep one, and you're doing fine.",
    ],
    [
      "{guest}帮你的{own}把日子排成了队，一件一件叫号。",
      "{guest} has your {own} take a number, and things come up one at a time.",
    ],
    [
      "{guest}给你的{own}对了表，从此不用猜钟点。",
      "{guest} sets the watch of your {own}, and there's no more guessing the time.",
    ],
    [
      "你的{own}在{guest}面前站队，轮到你的时候，话已经想好了。",
      "Your {own} waits in line for {guest}, and by the time it's your turn you know what to say.",
    ],
    [
      "{guest}给你的{own}发了顶帽子，戴正就行，不用太紧。",
      "{guest} hands your {own} a cap; wear it straight, not tight.",
    ],
    [
      "{guest}替你的{own}把闹钟、日历、手表调到了同一分钟。",
      "{guest} sets every clock in the house of your {own} to the same minute.",
    ],
    [
      "你的{own}走在{guest}修好的台阶上，一级一级，高矮都一样。",
      "{guest} has built stairs for your {own}, and each step is as high as the last.",
    ],
    [
      "{guest}请你的{own}在名册上签个名，字写大一点也行。",
      "{guest} asks your {own} to sign the guest book; you may write large.",
    ],
    [
      "{guest}站在路口，给你的{own}打了个手势，轮到你走了。",
      "{guest} is directing traffic, and waves your {own} through.",
    ],
    [
      "{guest}给你的{own}发了张准考证，座位在窗边，笔有两支。",
      "{guest} has a seat for your {own} at the exam, by the window, with two pencils.",
    ],
    [
      "你的{own}问{guest}能不能进，它说，鞋擦一擦就行。",
      "Your {own} asks {guest} if it may come in; yes, if it wipes its shoes.",
    ],
  ],
  偏印: [
    [
      "{guest}在你的{own}背后放了盏灯，照的是别人不看的角落。",
      "{guest} puts a lamp behind your {own}, and it lights the corner nobody looks at.",
    ],
    [
      "{guest}养你的{own}，用的是一个人、一本书、一个下午。",
      "{guest} feeds your {own} on odd things: one book, one afternoon, nobody around.",
    ],
    [
      "你的{own}靠着{guest}，话少了，听见的多了。",
      "Leaning on {guest}, your {own} talks less and hears more.",
    ],
    [
      "{guest}给你的{own}留了扇小门，太吵的时候，从那里走开。",
      "{guest} keeps a back door for your {own}; when it gets loud, that's the way out.",
    ],
    [
      "{guest}往你的{own}口袋里塞了张字条，要安静下来才读得懂。",
      "{guest} slips a note into the pocket of your {own}, and you'll need some quiet to read it.",
    ],
    [
      "{guest}替你的{own}在门上挂了块牌子：请轻轻敲。",
      "{guest} hangs a sign on the door of your {own}: please knock softly.",
    ],
    [
      "你的{own}跟着{guest}走进一条小巷，巷子里有家旧书店。",
      "Your {own} follows {guest} into an alley, and there's a secondhand bookstore in it.",
    ],
    [
      "{guest}只对你的{own}说了半句，另外半句，你夜里自己想起来。",
      "{guest} tells your {own} half a sentence, and the other half comes to you at night.",
    ],
    [
      "{guest}递给你的{own}一副旧眼镜，戴上，字缝里还有字。",
      "{guest} hands your {own} an old pair of glasses, and now there's writing between the lines.",
    ],
    [
      "你的{own}在{guest}那里有一张图书证，借多久都不催。",
      "Your {own} has a library card with {guest}, and nothing's ever overdue.",
    ],
    [
      "{guest}教你的{own}下盲棋，棋盘收起来了，棋还在走。",
      "{guest} teaches your {own} to play chess without a board, and you're still playing on the way home.",
    ],
    [
      "{guest}给你的{own}留了阁楼上的一间，梯子可以自己收。",
      "{guest} gives your {own} the room in the attic, with a ladder you can pull up.",
    ],
    [
      "{guest}和你的{own}对坐着不说话，炉子上的水替你们说。",
      "{guest} and your {own} sit without talking, and the kettle does it for you.",
    ],
    [
      "你的{own}在{guest}的井里看见一颗星，抬头找，真有。",
      "Your {own} sees a star in the well of {guest}, looks up, and there it is.",
    ],
  ],
  正印: [
    [
      "{guest}像外婆看着你的{own}，先问吃了没有，再问别的。",
      "{guest} looks at your {own} the way a grandmother does: first of all, have you eaten?",
    ],
    [
      "{guest}浇着你的{own}，像园子里忘了关的水管，你只管长。",
      "{guest} runs for your {own} like a hose left on in the garden; all you have to do is grow.",
    ],
    ["{guest}替你的{own}撑着伞，不用跑。", "{guest} holds an umbrella over your {own}; no need to run."],
    [
      "有{guest}在背后，你的{own}敢坐下来，从头学一样东西。",
      "With {guest} behind it, your {own} dares to sit down and learn something from scratch.",
    ],
    [
      "{guest}给你的{own}披了件外套，口袋里还有颗糖。",
      "{guest} puts a coat around your {own}, with a piece of candy in the pocket.",
    ],
    [
      "{guest}替你的{own}拧亮了床头灯，书翻到了该翻的那页。",
      "{guest} turns on the bedside lamp for your {own}, and the book's open at the right page.",
    ],
    [
      "你的{own}走累了，{guest}那里有条长椅，坐多久都行。",
      "Your {own} is tired from walking, and {guest} has a bench; stay as long as you like.",
    ],
    [
      "你的{own}掉了颗扣子，{guest}收着，正穿针呢。",
      "{guest} has kept the button your {own} lost, and is threading the needle.",
    ],
    [
      "{guest}把你{own}小时候的画裱起来，挂在了走廊上。",
      "{guest} has framed a picture your {own} drew as a child, and hung it in the hall.",
    ],
    [
      "你的{own}念错了一个字，{guest}没笑，陪着又念了一遍。",
      "Your {own} gets a word wrong, and {guest} doesn't laugh, but reads it along with you again.",
    ],
    [
      "{guest}守在你的{own}床边讲故事，讲到好听的地方，灯就暗了。",
      "{guest} tells your {own} a bedtime story, and turns the light down at the best part.",
    ],
    [
      "{guest}替你的{own}捂着耳朵，雷过去了才松手。",
      "{guest} holds its hands over the ears of your {own} until the thunder has passed.",
    ],
    [
      "{guest}给你的{own}织了件毛衣，袖子留长了，等你长。",
      "{guest} has knitted your {own} a sweater, with sleeves to grow into.",
    ],
    [
      "你的{own}回来晚了，{guest}没问去哪儿，先把汤热上。",
      "Your {own} comes home late, and {guest} doesn't ask, but warms up the soup.",
    ],
  ],
};
