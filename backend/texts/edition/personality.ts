/*
 * Builds one chapter of the reading from bilingual sentence tables, in which each pair holds the
 * Chinese wording first and the English second. The values in the reader choose the rows: the god
 * beside the day stem, the god in the day branch, the heaviest kinds, the life stage and the two
 * stems. The chosen rows become pools, which go to the reader's own `say` and `sayOf` together
 * with a label for the slot. Names in braces stand in both wordings of a pair and have to be ones
 * the reader can fill. The result is a one-line summary and a detail list whose order is the order
 * on the page.
 */
import { kindOf, pairName, type TenGod } from "#/backend/chart/pairs";
import type { lifeStages } from "#/backend/chart/stars";
import type { Pair } from "#/backend/texts/choose";
import { dayPictures } from "./dayPictures";
import { type Chapter, lineOf, type Reader } from "./reader";

// How others meet this person: at first sight, among friends, alone.

/** Other pictures of the same person, by the god that stands beside the day stem. */
const portraits: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "合影里站在中间偏左的那位，两只手都搭在别人肩上。你不当头，也没有人当得了你的头。",
      "In the group photo, you're just left of the middle, with a hand on somebody's shoulder on either side. You don't lead, and nobody leads you.",
    ],
    [
      "双人船上的一支桨。你划得不比谁快，可是有你在，船是直的。",
      "One of two oars. You don't pull harder than anyone else, and with you, the boat goes straight.",
    ],
    [
      "长跑队伍里跑在中段的那个，旁边的人换了几个，你的步子没换。你不领跑，也不掉队，陪着你的人都觉得路变短了。",
      "The runner in the middle of the pack, whose neighbors change and whose pace doesn't. Whoever runs beside you finds the road shorter.",
    ],
    [
      "跷跷板那头坐着的人，你总让它停在平的地方。谁高谁低，你没兴趣，你想两个人都看得见远处。",
      "Half of a seesaw, held exactly level. You don't care who's up, as long as both of you can see over the fence.",
    ],
    [
      "两双一样的球鞋里，磨得更旧的那双。你要的公平不在嘴上，在脚底下。",
      "Of two identical pairs of sneakers, the one that's more worn. You don't talk about pulling your weight. It shows on the soles.",
    ],
    [
      "合唱团第二排的一个声音，听不出是谁，少了就空一块。你不唱主角，可是没有人敢让你请假。",
      "A voice in the second row of the choir. Nobody can pick it out, and everyone hears it when you're away.",
    ],
    [
      "两部并排的电梯，同时到，门一开，你们互相点了点头。你从不比快慢，只是刚好也到了。",
      "Two elevators arriving at the same moment, and a nod between the doors. You weren't racing, you just happened to be there, too.",
    ],
    [
      "攀岩绳的另一头，你收一寸，他上一寸。谁在上面你不在乎，绳子别松就行。",
      "The other end of a climbing rope, taking in an inch for every inch they gain. You don't mind who's up there, as long as the rope's tight.",
    ],
  ],
  劫财: [
    [
      "球场上满身是泥的那个，输了也搂着人笑。你把对手都处成了朋友。",
      "The one covered in mud at the end of the game, laughing with an arm around somebody. You make friends of your opponents.",
    ],
    [
      "火锅边上的那双长筷子，替全桌捞菜。你抢得最快，捞起来都放进别人碗里。",
      "The long pair of chopsticks over the hot pot, fishing for the whole table. You grab first, and it all ends up in other people's bowls.",
    ],
    [
      "散场时还在搬椅子的那个，一手两把，边搬边唱。你到哪儿都像主人，哪怕那是别人家的婚礼。",
      "The one still stacking chairs after the party, two in each hand, singing. You act like the host wherever you are, even at other people's weddings.",
    ],
    [
      "拼车的后排中间座，谁的零食都经过你的手。你吃到的最多，分出去的也最多。",
      "The middle seat in the back, where everybody's snacks pass through. You eat the most, and you hand on the most.",
    ],
    [
      "拔河绳上最靠后的那一位，绳子在腰上绕了一圈。你一使劲，前面的人都有了底气。",
      "The anchor at the end of the tug-of-war rope. When you lean back, everyone in front gets braver.",
    ],
    [
      "桌游盒子里那颗磨圆了的骰子，总被人抢着掷。你在场，输赢都有声响。",
      "The die in the game box with its corners worn round, since everyone wants to roll it. With you there, even losing is loud.",
    ],
    [
      "烧烤摊上抢着付钱的那只手，按住了别人的手腕。你赢了这一局，下个月穷得很开心。",
      "A hand pushing other hands away from the check. You win, and you're cheerfully broke until Friday.",
    ],
    [
      "夏令营的旗手，旗子拿歪了，歌没跑调。跟着你走的人，都不太在意去哪儿。",
      "The one carrying the camp flag, a little crooked, singing in tune, and nobody behind you asks where it's going.",
    ],
  ],
  食神: [
    [
      "野餐布的一角，有人躺着看云，手边的果子已经切好。你不赶路，大家却都想跟你同路。",
      "The corner of a picnic blanket: somebody's watching clouds, and the fruit is already cut. You're in no hurry, and everyone wants to travel with you.",
    ],
    [
      "一把用了多年的木勺，比谁都知道锅底在想什么。你的本事长在手上，问你，你只说“就这样啊”。",
      "A wooden spoon that has been around for years and knows what the pot is thinking. Your skill is in your hands. Ask how, and you say, “Like this.”",
    ],
    [
      "阳台上一把藤椅，扶手被晒得发亮，旁边的人不知不觉就坐下了。你什么也没劝，他们自己把手机放到了一边。",
      "A wicker chair on a sunny porch. You don't tell people to relax. They sit down near you and forget their phones.",
    ],
    [
      "饭盒打开，多出来的那只煎饺，是你替还没到的人留的。你的好意都有热气。",
      "An open lunch box with one dumpling too many, saved for whoever's late. Your kindness tends to be warm to the touch.",
    ],
    [
      "一口用惯的砂锅，裂过一道纹，补好了，汤反而更香。你不怕日子有缝，你知道怎么煨。",
      "An old clay pot, cracked once and mended, and the soup is better for it. You don't mind a crack in things, because you know about low heat.",
    ],
    [
      "海边捡石头的人，走得最慢，口袋最沉。你的一天不一定有成绩，可是总有点什么可以摸出来给人看。",
      "Somebody picking up stones on a beach, the slowest walker with the heaviest pockets. You may not get much done in a day, but there's always something to show.",
    ],
    [
      "雨天的窗边，有人慢慢剥一只橘子，剥完分给一圈人。你的好日子，是一瓣一瓣过的。",
      "Somebody by a rainy window, peeling an orange and passing it around. You take a good day one slice at a time.",
    ],
    [
      "公园里吹泡泡的大人，旁边排着六个小孩。你自己玩得高兴，就有人跟着高兴。",
      "A grown-up blowing bubbles in the park, with a line of six children who'd like a turn.",
    ],
  ],
  伤官: [
    [
      "黑板角落里的一幅小画，老师擦字时绕开了它。你不按格子来，偏偏让人舍不得擦掉。",
      "A little drawing in the corner of the blackboard. The teacher wiped around it. You don't stay inside the lines, and nobody has the heart to erase you.",
    ],
    [
      "戏演到一半，台上的人忽然对着观众眨了下眼。你知道规矩在哪里，所以知道在哪里跳出来。",
      "In the middle of the play, someone on stage winks at the audience. You know where the rules are, and so you know where to step out of them.",
    ],
    [
      "校服袖口里面绣着的一朵小花，老师看不见，同桌看得见。你的反骨长在好看的地方。",
      "A flower stitched inside the cuff of a school uniform, where the teacher won't see. You break the rules by making things prettier.",
    ],
    [
      "爵士乐手吹到一半拐了个弯，台下有人放下了杯子。你讨厌第二遍和第一遍一样。",
      "A trumpet player taking a turn that isn't in the score, and somebody in the audience puts down their glass. You hate doing it the same way twice.",
    ],
    [
      "旅游团里掉队的那位，拍回来的照片最好。导游嫌你，看完照片又来找你要底片。",
      "The one who strayed from the tour and came back with the best pictures. The guide was annoyed, and then asked for copies.",
    ],
    [
      "作文本上红笔写着“跑题”，旁边又补了一句“但是好看”。你这些年收到的评语，大致都是这两句。",
      "“Off topic,” says the red ink on the essay, and below it, “but good.” That's roughly what people have been telling you ever since.",
    ],
    [
      "菜单背面写的那道隐藏菜，点过的人都会再来。你不在明面上，在明面的背后。",
      "The dish that isn't on the menu, and people who've had it once keep coming back for you.",
    ],
    [
      "合影里唯一看着镜头外面的那张脸，后来大家都问，你当时在看什么。",
      "The one face in the photo that's looking out of it, and years later, people still ask what you saw.",
    ],
  ],
  偏财: [
    [
      "集市口的风车，哪边来风都转。你和谁都聊得开，回家数一数，又多了三个约。",
      "A pinwheel at the entrance to a fair, turning in any wind. You can talk with anyone, and you come home with three more invitations.",
    ],
    [
      "口袋很多的一件旧外套，每个口袋都有故事。你借出去的多，要回来的少，倒也没觉得亏。",
      "An old coat with many pockets and a story in each. You lend more than you get back, and you don't feel any poorer.",
    ],
    [
      "夜市里和每个摊主都打招呼的那位，走到头，手里多了三样没花钱的。你也早就替他们拉过客人。",
      "The one who greets every vendor at the night market and reaches the end with three things that were free. You'd sent them customers long before.",
    ],
    [
      "机场到达口举牌子的人，牌子上画了个笑脸。你接过的人，后来都成了你的人。",
      "Somebody at the arrivals gate with a smiley on their sign. The people you've picked up over the years have stayed yours.",
    ],
    [
      "一串钥匙，有两把是朋友家的，一把不记得是哪儿的。你走到哪座城市，都有地方放行李。",
      "A bunch of keys, two of them to friends' homes and one you can't place. There's hardly a town where you couldn't leave a suitcase.",
    ],
    [
      "渡船上站在船头的那个，和两岸的人都挥手。你不问划不划算，先问好不好玩。",
      "The passenger at the bow of the ferry, waving to both banks. You ask if it's fun before you ask if it pays.",
    ],
    [
      "老城里的一条近路，知道的人都说是你告诉他的。你把好东西存在别人那里。",
      "A shortcut through the old town, which everybody learned from you. You keep your treasures in other people's pockets.",
    ],
    [
      "跳蚤市场收摊前，你用一只旧钟换了一把伞、一个朋友。钟不走，朋友还在。",
      "The end of a flea market, and you've traded a clock for an umbrella and a friend, of whom only the friend still works.",
    ],
  ],
  正财: [
    [
      "码得整整齐齐的一摞碗，最底下那只也是干净的。你的好，要住在一起才看得全。",
      "A neat stack of bowls, and even the bottom one is clean. One has to live with you to see all your good points.",
    ],
    [
      "每天同一班车、同一节车厢的那个人，司机都认得。你的日子有节拍，旁边的人跟着也安了心。",
      "The person who takes the same car of the same train every day. Even the driver knows you. There's a beat to your days, and it steadies the people nearby.",
    ],
    [
      "窗台上一排玻璃罐，豆子归豆子，米归米，标签朝外。你让人放心，是因为你自己先放心。",
      "A row of glass jars on a windowsill, beans with beans and rice with rice. People feel calm around you because you've already checked.",
    ],
    [
      "下雨天唯一带了伞的那位，伞还是干净的。你不说“我早说过”，你往旁边挪了半步。",
      "The only one who brought an umbrella. You don't say “I told you so.” You move over half a step.",
    ],
    [
      "旧自行车，链条上过油，铃铛还响。你身边的东西都比它们的年纪精神。",
      "An old bicycle with an oiled chain and a bell that works. The things around you all look good for their age.",
    ],
    [
      "一双筷子，量着菜夹，刚好不剩。你的日子没有大鱼大肉，也没有哪天断过炊。",
      "A plate with exactly enough on it. There are no feasts in your week, and there's never been an empty pot, either.",
    ],
    [
      "一张用铅笔画好格子的纸，字还没写，已经让人放心。你把明天先量过了。",
      "A sheet of paper ruled in pencil, with nothing on it yet, and people already trust it.",
    ],
    [
      "快递盒里多垫的那层纸，没有人会夸它，东西到了，一只角也没碰坏。",
      "The extra layer of paper in a parcel, which nobody praises and without which nothing arrives in one piece.",
    ],
  ],
  偏官: [
    [
      "登山队里走在最后的那位，背着大家的绳子。你脸上没什么表情，手一直没松过。",
      "The last one on the climbing team, carrying everybody's rope. Your face doesn't say much, and your grip has never slipped.",
    ],
    [
      "一张旧弓，挂在墙上，弦还紧着。你闲着的时候，也像随时能出门。",
      "An old bow on the wall, still strung. Even at rest, you look ready to leave.",
    ],
    [
      "停电那晚第一个划着火柴的人，脸被照亮了一半。平时大家不大敢跟你开玩笑，那晚都往你身边挤。",
      "The first to strike a match when the power fails, with half a face lit up. People who never dared to joke with you all move closer.",
    ],
    [
      "守门员，九十分钟里有八十分钟没事干，眼睛没离开过球。你的安静是攒着的。",
      "A goalkeeper with nothing to do for eighty minutes, who hasn't taken an eye off the ball. Your calm is saved up for something.",
    ],
    [
      "山路急弯处的一块石头，被车灯照过无数回。你不说好听的，你让人别掉下去。",
      "The boulder at a sharp bend in a mountain road. You don't say nice things. You keep people from going over the edge.",
    ],
    [
      "新鞋磨脚，你照样走完全程，回家才脱下来看。别人问你疼不疼，你说路不错。",
      "New shoes that hurt, and you walk the whole way and look at your heels at home. Asked how it was, you say, “Nice view.”",
    ],
    [
      "冬泳的人，水面冒着气，岸上一圈人替你发抖。你上来只说了句，还行。",
      "A swimmer in a winter lake, with a whole crowd shivering on your behalf, and all you say afterward is, “Not bad.”",
    ],
    [
      "独木桥那头伸过来的一只手，不软，可是抓得住。你不问人家怕不怕，只说，看我。",
      "A hand held out from the far end of a log across a stream, not a soft one, and it doesn't let go.",
    ],
  ],
  正官: [
    [
      "门口那副对联，贴得不歪不斜。你把该做的做在前头，别人才觉得什么都顺理成章。",
      "A pair of scrolls by the front door, hung perfectly straight. You do what has to be done ahead of time, and so everything seems to happen by itself.",
    ],
    [
      "毕业照里扣好最上面一颗扣子的那个，散了场，是他送迟到的同学回的家。",
      "In the class photo, you're the one with the top button done up. Afterward, you were the one who drove the latecomer home.",
    ],
    [
      "十字路口那盏从不出错的灯，红的时候也让人安心。你说不行，别人知道还会有行的时候。",
      "A traffic light that has never been wrong. When you say no, people trust that there'll be a yes.",
    ],
    [
      "婚礼上管戒指的那位，一路摸着口袋。你把别人的大日子看得比自己的还重。",
      "The one in charge of the rings, with a hand on that pocket all day. You take other people's big moments more seriously than your own.",
    ],
    [
      "尺子边上的第一道刻度，磨得看不清了，大家还是从你这里量起。你不必出声，就成了标准。",
      "The first mark on an old ruler, almost rubbed away, and everyone still measures from there. You set the standard without a word.",
    ],
    [
      "公园里的长椅，每条木板之间一样宽，坐着就是舒服。你的好处，要坐久了才说得出来。",
      "A park bench with all its slats the same distance apart. It takes a while of sitting there to say what's so good about you.",
    ],
    [
      "戏散了，检票的人把每一排座位看了一遍，才关灯。你总是最后一个离开责任的人。",
      "The usher who checks every row after the show before turning off the lights.",
    ],
    [
      "一封回信，称呼、正文、日期，样样都在，末尾多了一句真心的。你的客气里有东西。",
      "A proper letter with the date and the greeting where they belong, and one sentence at the end that's from the heart.",
    ],
  ],
  偏印: [
    [
      "候车室里戴着耳机、看着屋顶的人。你的身子在等车，人早就到了。",
      "Somebody in a waiting room with headphones on, looking at the ceiling. Your body's waiting for the train. You arrived long ago.",
    ],
    [
      "一把配错了锁的钥匙，偏偏打开了另一扇门。你走过的弯路，后来都成了近路。",
      "A key that didn't fit its lock and opened a different door. Your detours have a way of turning into shortcuts.",
    ],
    [
      "书店角落里蹲着看书的人，腿麻了才发现天黑了。你不是不合群，你的群在书里、在别的年代。",
      "Somebody crouched in the corner of a bookstore, who notices the dark only when their legs go numb. You do have company. Some of it lived two hundred years ago.",
    ],
    [
      "猫走在墙头上，停下来看了看你，又走了。别人觉得你神秘，其实你只是在想晚饭。",
      "A cat on top of a wall, which stops, looks, and moves on. People find you mysterious, when you may only be thinking about dinner.",
    ],
    [
      "半夜亮着的一扇天窗，楼下的人猜里面在做什么。你也说不清，可是明早会有一样新东西。",
      "A skylight lit up after midnight, with people on the street guessing what goes on up there. You couldn't say, either, but there'll be something new by morning.",
    ],
    [
      "拼图最后缺的那一块，原来夹在你的书里。你想问题，总是从大家不找的地方找起。",
      "The last piece of the puzzle turns up in your book. You start looking where nobody else would.",
    ],
    [
      "下棋的老人旁边，有个看了一下午不说话的人，临走指了一步。那一步，大家琢磨到天黑。",
      "Somebody who watches a chess game all afternoon without a word and points to one move on the way out, which keeps the players busy until dark.",
    ],
    [
      "一台收得到远方电台的旧收音机，杂音里有人在唱歌。你听得见，别人说只有沙沙声。",
      "An old radio that picks up a station far away, and where others hear static, you hear somebody singing.",
    ],
  ],
  正印: [
    [
      "图书馆窗边那盏绿罩子的灯。谁坐到你旁边，声音都会低下来，话却说得更多。",
      "The green-shaded lamp by the library window. People who sit down next to you lower their voices and say more.",
    ],
    [
      "雨天递出来的半把伞。你帮人帮得很轻，轻到他走远了，才发现自己没淋着。",
      "Half an umbrella, held out in the rain. You help so lightly that people are down the street before they notice they're dry.",
    ],
    [
      "外婆的针线盒，什么颜色的扣子都找得到一颗。你记着的东西，总有一天正好补上谁的缺口。",
      "A grandmother's sewing box, with a button in every color. Something you've kept in mind will one day be just what somebody's missing.",
    ],
    [
      "客厅里那块洗过很多回的毯子，谁来了都先把它拉过去。你不用做什么，坐着就是一种招待。",
      "The blanket on the couch, washed a hundred times, that every visitor pulls over. You needn't do a thing, since sitting there is hospitality enough.",
    ],
    [
      "树荫底下的一口井，桶和绳子都备好了。别人渴的时候想起你，你从不问他们平时去了哪儿。",
      "A well in the shade, with a bucket and a rope all ready. People think of you when they're thirsty, and you never ask where they've been.",
    ],
    [
      "电影散场，你还坐着，要看完字幕里最后一个名字。谁为一件事出过力，你都想知道。",
      "The lights are on, and you're still in your seat, reading the last names in the credits. You like to know who helped.",
    ],
    [
      "旧伞店里的师傅，先问伞跟了你几年，再看哪根骨断了。你修东西，也修人心里那一点可惜。",
      "A repairman who asks how long you've had the umbrella before he looks at what's broken. That's how you mend things, too.",
    ],
    [
      "台灯下有人替孩子包书皮，四个角折得平平的。你给人的力气，常常是这样垫在外面的一层。",
      "Somebody under a lamp, putting covers on a child's schoolbooks, with all four corners folded flat.",
    ],
  ],
};

/** `{monthStem}` stands beside the day and is its `{face}`. */
const doors: readonly Pair[] = [
  [
    "紧挨着你的字是{monthStem}，旧书叫{face}，管的是别人看你的第一眼。",
    "Right beside you in the chart stands {monthStem}, your {face}, which is in charge of first impressions.",
  ],
  [
    "月柱{month}上站着{monthStem}，对{stem}来说是{face}，初次见面，先出来招呼人的是它。",
    "On top of your {month} month sits {monthStem}; to {stem}, that's the {face}, and it's the one who answers the door.",
  ],
  [
    "替你开门的是{monthStem}，行话里叫{face}。",
    "Your doorkeeper is {monthStem}, known in the trade as the {face}.",
  ],
  [
    "{face}就在你旁边，是月柱里的{monthStem}，生人先认识它，后认识你。",
    "The {face} stands at your side in the shape of {monthStem}, and strangers get to know it before they get to know you.",
  ],
  [
    "你出门穿的那件外衣，是月干{monthStem}，也就是{face}。",
    "The coat you wear in public is {monthStem}, the {face} on your month pillar.",
  ],
];

/**
 * The sentence that goes with a line from `doors`, looked up by the same `face` that the door line
 * names. Because the door line has already introduced the god, these entries speak only of
 * behavior and hold no names in braces. Any entry can meet any of the five door lines, so each
 * must make sense after all of them. The `Record` over `TenGod` makes the compiler ask for every
 * god, which is why `personality` can index the table directly, without the fallback that
 * `friends` and `contrasts` get.
 */
const firstMeetings: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "到了新地方，你先找平起平坐的人；谁端着架子，你不知不觉就坐远了。",
      "In a new place you look for people on your own level, and drift away from anyone who sits on a high horse.",
    ],
    [
      "对方说得快，你也快，对方慢下来，你也跟着慢，聊完像认识了很久。",
      "You match people: fast with the fast, slow with the slow. By the end it feels as if you'd known each other for years.",
    ],
    [
      "有人问你想吃什么，你会反问一句“你呢”，非要两边都满意。",
      "Ask you where to eat, and you ask right back. It has to suit both of you.",
    ],
    [
      "你握手的力气和对方一样大，不多一分，也不少一分。",
      "Your handshake is exactly as strong as the other person's.",
    ],
    [
      "对方要是比你早到，你会记住，下回你先到。",
      "If they were there before you, you remember, and next time you're first.",
    ],
  ],
  劫财: [
    [
      "你自来熟，十分钟就聊到了童年，名字倒要过两天才记住。",
      "Ten minutes in, you've reached childhood stories. The name takes you another two days.",
    ],
    [
      "聚会快散了，提议再坐一会儿的常是你。",
      "When a party is winding down, you're the one who says, “One more?”",
    ],
    [
      "别人盘里的薯条你顺手就拿，自己那份也早推到了中间。",
      "You'll take a fry off somebody's plate without asking. Yours have been in the middle of the table the whole time.",
    ],
    ["你见面先拍人肩膀，拍完才问贵姓。", "You pat people on the back first and ask their name second."],
    [
      "有人站在圈子外面，你会挪一步，把他让进来。",
      "When somebody's standing outside the circle, you take a step to the side and they're in.",
    ],
  ],
  食神: [
    [
      "你一到，气氛就松了。后来没人说得清你做过什么，只记得那天吃得不错。",
      "The room loosens up when you arrive. Later nobody can say what you did, only that the food was good.",
    ],
    [
      "你不抢话，偶尔插进一句，一桌人都笑了。",
      "You don't fight for the floor. Every so often you drop in one line, and the whole table laughs.",
    ],
    [
      "自我介绍你三句就说完，讲到哪家面好吃，话匣子才打开。",
      "You introduce yourself in three sentences. Then someone mentions noodles, and you're off.",
    ],
    [
      "你带来的是一袋吃的，人还没坐定，袋子已经空了。",
      "You've brought something to eat, and it's gone before everybody has sat down.",
    ],
    [
      "别人说到累，你会把椅子往他那边推一推。",
      "When somebody says they're tired, you push a chair in their direction.",
    ],
  ],
  伤官: [
    [
      "你的第一句话常叫人意外：有的人马上喜欢你，有的人要回家想一想。",
      "Your opening line tends to surprise. Some people like you on the spot, and others need a night to think about it.",
    ],
    [
      "菜单上有错字，你忍得住不说，忍不住不看。",
      "You can keep quiet about the typo on the menu. You can't stop looking at it.",
    ],
    [
      "被问到“做什么的”，你会换个好玩的说法，免得把自己说闷了。",
      "Asked what you do, you make up a more amusing way to put it, so you won't bore yourself.",
    ],
    ["名片上的头衔你不看，你看字体。", "On a business card, you look at the typeface and not at the title."],
    [
      "场面话说到第三句，你会冒出一句真的，大家反而都松了口气。",
      "After three polite sentences, you say something true, and everybody relaxes.",
    ],
  ],
  偏财: [
    [
      "你问得出人家一年没说过的事，还记得住服务员的名字。",
      "You get people to tell you things they haven't mentioned in a year, and you remember the waiter's name.",
    ],
    [
      "满桌生人你也不怵，散场时，多半已经约好了下一顿。",
      "A table full of strangers doesn't scare you. By the time the check comes, you've planned the next dinner.",
    ],
    [
      "你坐不住一个位子，一个晚上能和每张桌子都聊上几句。",
      "You can't stay in one seat. Over an evening, you'll have talked with every table.",
    ],
    [
      "你走到哪儿都像来过，连后门在哪儿都问得出来。",
      "You act as if you'd been there before, and within minutes you know about the back door.",
    ],
    [
      "刚认识的人搭你的车回家，下车时已经叫你“老”什么了。",
      "People you've just met ride home with you, and by the time they get out, you have a nickname.",
    ],
  ],
  正财: [
    [
      "你会早到十分钟，先看好插座、出口和洗手间在哪儿。",
      "You come ten minutes early and find out where the outlets, the exits, and the restrooms are.",
    ],
    [
      "初次见面，你包里的东西总刚好用得上：纸巾，充电线，一把折伞。",
      "On a first meeting, your bag turns out to hold exactly what's needed: tissues, a charger, a folding umbrella.",
    ],
    [
      "你问的都很实在：多远，多久，一共几个人。",
      "Your questions are practical ones. How far, how long, how many of us?",
    ],
    [
      "你记不住人家说的笑话，记得住他对花生过敏。",
      "You forget the joke they told and remember that they can't eat peanuts.",
    ],
    [
      "散场时，你会回头看一眼桌上，有没有谁落下东西。",
      "When everyone gets up, you look back at the table for whatever's been forgotten.",
    ],
  ],
  偏官: [
    [
      "你往门口一站，人家不由得把话说短了。你那会儿也许只是在想午饭。",
      "You stand in a doorway, and people get to the point. You may only be thinking about lunch.",
    ],
    [
      "场面一乱，大家会看向你，哪怕你是新来的。",
      "When things get messy, everyone looks at you, even on your first day.",
    ],
    [
      "你握手干脆，坐下来总挑看得见门的位子。",
      "Your handshake is short and firm, and you take the seat that faces the door.",
    ],
    [
      "你笑得不多，所以第一次笑的时候，对方会记住是因为什么。",
      "You don't smile much, so people remember what the first one was for.",
    ],
    [
      "有人插话，你停下来看着他，他自己就说“您先说”。",
      "When somebody interrupts, you stop and look, and they say, “Sorry, go on.”",
    ],
  ],
  正官: [
    [
      "你见人先站直，称呼一个不错；真放松下来，要等到第二杯茶。",
      "You stand up straight and get every name right. It takes a second cup of coffee before your shoulders drop.",
    ],
    [
      "长辈放心把孩子交给你看着，孩子倒发现你挺好玩。",
      "Parents trust you with their kids on sight. The kids are the ones who find out you're fun.",
    ],
    [
      "要迟到五分钟，你先发消息道歉，到了再道一次。",
      "If you're running five minutes late, you apologize by text and then again at the door.",
    ],
    [
      "你介绍别人比介绍自己详细，被介绍的那位脸都红了。",
      "You introduce others at more length than yourself, until they blush.",
    ],
    [
      "你说“改天吃饭”，第二天真的发来了三个日期。",
      "You say, “Let's have dinner sometime,” and the next day you send three dates.",
    ],
  ],
  偏印: [
    [
      "你安静，眼睛没闲着；回家路上，你说得出谁和谁不对付。",
      "You're quiet, and your eyes are busy. On the way home you can tell who isn't speaking to whom.",
    ],
    [
      "人多的时候，你站在书架或者窗子旁边，想认识你的人会自己走过来。",
      "At a crowded party you're by the bookshelf or the window. Whoever really wants to meet you walks over.",
    ],
    [
      "人家问你在想什么，你说“没什么”，那一刻脑子里正精彩。",
      "“What are you thinking?” “Nothing,” you say, right in the middle of something excellent.",
    ],
    [
      "人家问你从哪儿来，你讲了一只猫，讲完他觉得什么都明白了。",
      "Asked where you're from, you tell a story about a cat, and somehow that answers it.",
    ],
    [
      "你会记住一个人的声音，忘了他的脸，下回见面先等他开口。",
      "You remember voices and forget faces, so next time you wait until they speak.",
    ],
  ],
  正印: [
    [
      "你让人想把故事讲完，因为你是真的在听。",
      "People finish their stories when they tell them to you, because you're actually listening.",
    ],
    [
      "你身上有种不急的样子，满街的人，问路的偏偏挑中你。",
      "You look like someone with time. On a street full of people, the lost tourist picks you.",
    ],
    [
      "头一回到别人家，你先看书架，再看沙发。",
      "In somebody's home for the first time, you look at the bookshelf before you look at the couch.",
    ],
    [
      "你先注意到对方的鞋湿了，再注意到他是谁。",
      "You notice that their shoes are wet before you notice who they are.",
    ],
    ["小孩和狗会先走到你脚边，大人随后。", "Children and dogs come to you first, and the grown-ups follow."],
  ],
};

/** `{face}` goes out, and `{palace}`, which sits in the day branch, stays at home. */
const selves: readonly Pair[] = [
  [
    "出门的是{face}，在家的是{palace}，这两位你都认识。",
    "The {face} goes out, the {palace} stays at home, and you know them both.",
  ],
  [
    "月干上的{face}给外人看，日支里的{palace}给自己人看。",
    "The {face} in your month is for the public, and the {palace} under your {day} day is for family.",
  ],
  [
    "{day}日的你有两件衣裳，出门穿{face}，回家换{palace}。",
    "A {day} person has two outfits: the {face} for the street and the {palace} for the house.",
  ],
  [
    "先见到{face}，后见到{palace}，认识{day}日的人，大都是这个次序。",
    "With a {day} person, one meets the {face} first and the {palace} later.",
  ],
];

/** The same when both are one. */
const oneSelf: readonly Pair[] = [
  ["出门的是{face}，回家的还是{face}。", "The {face} goes out, and the {face} comes home."],
  [
    "月干上一个{face}，日支里又一个{face}，里外见了面都点头。",
    "There's one {face} in your month and another under your {day} day, and they nod to each other at the door.",
  ],
  [
    "{day}日的你里外只有一件衣裳，叫{face}。",
    "A {day} person wears the {face} outside and keeps it on at home.",
  ],
];

/** By the kind of god outside, and then the kind at home: peer, output, wealth, officer, resource. */
const contrasts: readonly (readonly (readonly Pair[])[])[] = [
  [
    [
      [
        "里外一个样，出门和回家，你说话的声音都没变。好处是不累；难处是想藏点什么，脸上没有地方放。",
        "You're the same inside and out, right down to your voice. It saves energy. It also leaves you nowhere to hide a surprise party.",
      ],
      [
        "你在外头跟人平起平坐，在家里也不做谁的主。好朋友来了自己开冰箱，这是你家最高的礼节。",
        "You meet people as equals, outside and at home. Good friends open your fridge by themselves. There's no higher honor in your house.",
      ],
      [
        "你在哪儿都用同一个杯子，办公室一只，家里一只，一模一样。谁要是拿错了，两边的你都会出声。",
        "You have the same mug at work and at home, bought on the same day. Take the wrong one, and you'll hear about it in either place.",
      ],
      [
        "外面的朋友和家里的人坐到一桌，你不用换台。他们互相讲你的糗事，讲的居然是同一件。",
        "Your friends and your family can sit at one table, and you needn't change channels. They tell each other the same embarrassing story.",
      ],
    ],
    [
      [
        "外面的你讲义气，屋里的你爱热闹。同事见过你拼命干活，没见过你关起门来唱歌。",
        "Outside you're loyal, and at home you're a lot of fun. Colleagues have seen you work like mad. They haven't heard you sing.",
      ],
      [
        "外头的你话说得硬，回到家会给鱼缸里的鱼起名字。见过后面这一幕的人，再也怕不起来你。",
        "Outside you talk tough, and at home you've named the goldfish. Nobody who knows that can be afraid of you again.",
      ],
      [
        "外面你说“随便”，是真随便；回到家一碗面要放七样料，少一样都要下楼去买。",
        "Outside, “whatever” means whatever. At home, your noodles take seven toppings, and you'd go back out for the seventh.",
      ],
      [
        "在外头你跟人称兄道弟，在家里你对着花说话，说得比对兄弟还多。",
        "You're everybody's buddy out there, and at home you talk to the plants. They hear more than the buddies do.",
      ],
    ],
    [
      [
        "外面你和人平分，回到家，心里有本细账：米够吃几天，灯该换了。两个都是你，一个管情分，一个管日子。",
        "Outside you split things evenly. At home you keep exact books: how long the rice will last, which bulb is due. One of you looks after friends, and the other after life.",
      ],
      [
        "外头你跟兄弟们一起花，回家自己关灯。那盏灯省下来的，早晚又请了客。",
        "You spend with your friends and turn off the lights at home. What the lights save ends up buying someone dinner.",
      ],
      [
        "外头你帮朋友搬家不收钱，自己搬家却列了三页单子，连灯泡都编了号。",
        "You'll help anyone move for nothing. When you move, there are three pages of lists, and the light bulbs have numbers.",
      ],
      [
        "外面你是“算我一个”，回家你是“先看看还剩多少”。两句话都说得很快。",
        "Outside you say, “Count me in.” At home you say, “Let's see what's left.” Both come out fast.",
      ],
    ],
    [
      [
        "外面你谁也不服，关上门，最管着你的是你自己。碗不洗完不睡，这条规矩没有人定过。",
        "Outside nobody tells you what to do. Behind your own door, you do. No dishes left overnight: who ever made that rule?",
      ],
      [
        "外头没人管得住你，你自己定的闹钟管得住。它一响，你嘴里抱怨，脚已经下了地。",
        "Nobody can make you do a thing, except the alarm you set yourself. You grumble, and your feet are already on the floor.",
      ],
      [
        "外面你最烦排队，回家却把遥控器、拖鞋、书排成一条线。队伍是你自己的，就另当别论。",
        "You hate standing in line. At home, the remote, the slippers, and the books form one, but that's your line.",
      ],
      [
        "外头你敢跟人拍桌子，关上门，会为拍的那一下想半天。第二天带杯咖啡去，比写检讨好。",
        "You'll bang on a table in public and think about that bang all evening. Take them a coffee tomorrow, and let it go.",
      ],
    ],
    [
      [
        "外面你和大家肩并肩，回家要先安静半小时。那半小时里，你在把人群一个一个放下来。",
        "Outside you stand shoulder to shoulder. At home you need half an hour of quiet, to put the crowd down one by one.",
      ],
      [
        "外头你什么都扛一半，回家想让人把另一半接过去。进门那声“我回来了”，其实是在问：有人吗？",
        "Outside you carry your half of everything. At home you'd like someone to take it. When you call, “I'm back,” it's a question.",
      ],
      [
        "外头你和谁都能勾肩搭背，回家最喜欢的却是没人碰的那个沙发角。让身边的人知道，那个角不是在躲他。",
        "Out there you've an arm around everyone. At home you like the corner of the couch where nobody touches you. Tell people it isn't about them.",
      ],
      [
        "外面你陪着大家笑，进了门，先坐在玄关发一会儿呆。鞋脱了一只，另一只等你想完。",
        "You laugh along all day, and then you sit down by the door, with one shoe off and the other waiting until you've finished thinking.",
      ],
    ],
  ],
  [
    [
      [
        "外面你逗大家笑，回到家话少了，脾气也直了。真正亲近的人，听的是后面这个版本。",
        "Outside you make people laugh. At home you say less and say it straight. Those who are really close get the second version.",
      ],
      [
        "台上是你，台下卸了妆的也是你，后一个爱蹲在门口和楼里的孩子比谁跳得高。",
        "There's the one on stage and the one without makeup, who has jumping contests with the neighbors' kids.",
      ],
      [
        "外头你一句接一句，回家两个人看同一场球，三小时只说了“传啊”。那也是聊天。",
        "Outside you never stop talking. At home you can watch a whole game beside somebody and say nothing but “Pass it!” That's a conversation, too.",
      ],
      [
        "外面你花样多，家里却十年用同一个菜板。好点子要有个不变的地方切。",
        "You've a new idea for every occasion, and the same cutting board for ten years. Ideas need one steady surface.",
      ],
    ],
    [
      [
        "你里外都在往外冒主意，屋里的更疯一点。留个本子在浴室，好点子爱挑没人的地方来。",
        "Ideas come out of you everywhere, and the ones at home are wilder. Keep a notepad in the bathroom. The best ones like to find you alone.",
      ],
      [
        "你在外面讲的笑话，在家先试过三遍。没笑的那版你也留着，说总有一天用得上。",
        "The jokes you tell outside have been tested at home. You keep the ones that failed, too. Their day will come.",
      ],
      [
        "外面你把点子讲给十个人听，回家又想出第十一个，只好讲给牙刷听。",
        "You tell ten people about your idea, and at home there's another, so you tell the toothbrush.",
      ],
      [
        "你出门像放风筝，回家像糊风筝，地上总有纸屑。别急着扫，里面说不定有明天那只的尾巴。",
        "Out there you fly kites, and at home you build them. Don't sweep up the scraps at once, for one may be tomorrow's tail.",
      ],
    ],
    [
      [
        "外面的你随性，屋里的你会过日子。朋友来做客，看见贴了标签的调料罐，总要愣一下。",
        "Outside you're easygoing. At home you run a tight ship. Friends who visit see the labeled spice jars and do a double take.",
      ],
      [
        "外面看你大手大脚，屋里的米缸从来没见过底。你管这叫“玩得起”。",
        "People see you scatter things about, and your pantry has never been empty. You call it being able to afford the fun.",
      ],
      [
        "外头你爱说“到时候再看”，回家却把一周的菜都切好了。到时候真的可以不慌。",
        "“We'll see” is your motto outside. At home, the vegetables are chopped for the week, so you can afford to.",
      ],
      [
        "外面的你丢三落四，家里的工具墙上，每把钳子都描了边。看过那面墙的人，才放心把房子托给你看。",
        "You lose things all over town, and at home every tool on the wall has its outline drawn around it. People who've seen that wall trust you with their keys.",
      ],
    ],
    [
      [
        "外面你什么都敢说，回家躺下，会把说过的话从头审一遍。审到第三句就睡吧，大家早忘了。",
        "Outside you'll say anything. In bed you go through every line of it. Stop at the third and sleep. Everyone else has forgotten.",
      ],
      [
        "外面你把规矩当笑话讲，回家却按颜色晾衣服。别拆穿自己，两边都挺好。",
        "Outside you make fun of rules. At home the laundry hangs by color. Don't give yourself away. Both are fine.",
      ],
      [
        "外头你爱开别人玩笑，回家对着镜子先开自己的，开得更狠。手下留点情，那也是你的朋友。",
        "You tease people all day, and the mirror in the evening, a good deal harder. Go easy. That's a friend of yours, too.",
      ],
      [
        "外面你说走就走，家里却有一本翻旧了的计划。两个你商量好了，哪天有雨哪天晴，都不耽误。",
        "Outside you leave on a whim, and at home there's a plan with worn edges. Between the two of you, no kind of weather's wasted.",
      ],
    ],
    [
      [
        "外面你给得多，说得多；回到屋里，你要有人给你，哪怕只是一杯倒好的茶。别等人猜，说出来。",
        "Outside you give and talk. At home you'd like to be given something, if only a cup of tea. Don't wait to be guessed. Say it.",
      ],
      [
        "白天你说了太多话，晚上只想听别人念点什么。广播也行，邻居吵架也行。",
        "You've talked all day, and in the evening you want to be read to. The radio will do. So will the neighbors' quarrel.",
      ],
      [
        "外面你给人出主意，一出三个，回家自己的事却等着别人先问。找一个爱问的人，每周吃一顿饭。",
        "You hand out advice in threes, and for your own troubles you wait to be asked. Have dinner once a week with somebody who asks.",
      ],
      [
        "外头你亮着，回家你把灯调暗，裹上毯子，像一台正在充电的小机器。这时候谁讲睡前故事，你都爱听。",
        "You shine all day, and then you turn down the lamp and wrap yourself in a blanket, like something plugged in to charge. Any story will do.",
      ],
    ],
  ],
  [
    [
      [
        "外面你会来事，谁都照应得到；回到家，只想和不用照应的人坐着。这样的人，有两个就够。",
        "Outside you look after everyone. At home you want to sit with people who don't need looking after. Two of those are enough.",
      ],
      [
        "外头你替八个人订过位子，自己在家吃，常站着解决一碗面。给自己也留个位子，坐下。",
        "You make reservations for eight, and alone you eat noodles standing up. Reserve a seat for yourself. Sit.",
      ],
      [
        "外面你替大家算账，回家把零钱倒进一个罐子，谁要谁抓。抓得多的那个，你看着也高兴。",
        "You do the sums for everybody outside. At home, the change goes into a jar, and people help themselves, which you rather like to watch.",
      ],
      [
        "外头你谁都招呼，回家只想有个不用招呼的人，各看各的手机，脚碰着脚。",
        "You greet the whole street, and at home you want one person who needs no greeting: two phones, and feet touching.",
      ],
    ],
    [
      [
        "外面你谈的是几点、多少、谁去办，回家就换了个人，会为一道菜的颜色高兴半天。",
        "Outside it's when, how much, and who. At home you're somebody else, delighted for an hour by the color of a salad.",
      ],
      [
        "外头你精明，回家会花半小时把萝卜切成星星。问你图什么，你说，好看啊。",
        "Outside you're shrewd, and at home you'll spend half an hour cutting carrots into stars. Why? They're pretty.",
      ],
      [
        "外头你一分钟能接两个电话，回家给一棵薄荷换盆，能换一个下午。土沾在脸上，你也不急着擦。",
        "You take two calls a minute at work. At home, repotting one mint plant lasts an afternoon, and there's soil on your nose.",
      ],
      [
        "外面你看重结果，家里你爱看水开。有人问你在等什么，你说，等它响。",
        "Out there you want results, and in your kitchen you watch the kettle. Asked what you're waiting for, you say, “The whistle.”",
      ],
    ],
    [
      [
        "你里外都闲不住，总在安排点什么。哪天什么都不用安排，你会先慌一阵，再慢慢觉得好。",
        "You're always arranging something, inside and out. On a day with nothing to arrange, you panic a little, and then it feels rather nice.",
      ],
      [
        "出门你在办事，回家你在收拾事。试着哪天把包往地上一放，看着它，不去管。",
        "Out there you get things done, and at home you put them away. One day, drop your bag on the floor, look at it, and leave it.",
      ],
      [
        "外面排着日程，家里排着碗，你走到哪儿，哪儿就多出一层架子。留一格什么也不放，看看能空几天。",
        "Where you go, shelves appear, for appointments outside and for bowls at home. Leave one empty, and see how many days it lasts.",
      ],
      [
        "你逛街会顺手替邻居带葱，回家会顺手把灯泡换了。哪天两样都不顺手，就当放了假。",
        "You pick up milk for the neighbors on the way and change a bulb when you're back. On a day when you do neither, call it a vacation.",
      ],
    ],
    [
      [
        "外面你手松，屋里你守规矩，钥匙、票据、雨伞各有各的位置。两头一拉，你就走得稳。",
        "Outside you're generous. At home there are rules, and a place for keys, receipts, and umbrellas. Pulled from both ends, you walk a straight line.",
      ],
      [
        "外头你爱说“没问题”，回家把问题一条条写下来。写完那张纸，比谁的方案都清楚。",
        "Outside you say, “No problem.” At home you write down the problems, one by one. It's clearer than anybody's plan.",
      ],
      [
        "外面你跟谁都讲得通，回家跟自己讲不通：说好十点睡，到点又添一条规矩，明天开始。",
        "You can reason with anyone but yourself. Bed at ten, you decide, and at ten you make a new rule, beginning tomorrow.",
      ],
      [
        "外头你请客爽快，回家写下花了多少，后面画个笑脸。账本里有笑脸的，不多见。",
        "You're quick to treat people, and at home you write down what it cost, with a smiley after it. Few account books have those.",
      ],
    ],
    [
      [
        "外面你像个管事的，屋里你想当被管的那个。有人替你把毯子盖上，你会装作没醒。",
        "Outside you're in charge. At home you'd rather be taken care of. When somebody pulls a blanket over you, you pretend to be asleep.",
      ],
      [
        "外头是你给人指路，回家你想有人告诉你晚饭吃什么。把这句话直接说给家里人听，他们会松一口气。",
        "Out there you give directions. At home you'd like to be told what's for dinner. Say so. They'll be relieved.",
      ],
      [
        "外头你什么都搞得定，回家连晚上看什么都不想决定。把遥控器交给别人，那是你一天里最好的时候。",
        "You handle everything out there, and at home you can't face choosing a movie. Handing over the remote is the best part of your day.",
      ],
      [
        "外面你是地图，家里你是那个靠在副驾座上睡着的人。开车的那位，你要挑个稳的。",
        "To others you're the map, and at home you're the one asleep in the passenger seat. Choose a steady driver.",
      ],
    ],
  ],
  [
    [
      [
        "外面你一板一眼，回到家，袜子可以扔在椅子上。能看见那只袜子的人，都是自己人。",
        "Outside you do everything by the book. At home there's a sock on the chair. Whoever gets to see that sock is family.",
      ],
      [
        "上班时你像尺子，下班后你像皮筋。认识两个你的人凑到一起，会以为说的不是同一位。",
        "At work you're a ruler, and after work you're a rubber band. People who know one of you wouldn't recognize the other.",
      ],
      [
        "外头你连回形针都摆正，周末却能和朋友在泥里踢一下午球。球鞋放在门外，两个你各走各的门。",
        "You straighten paper clips at work, and on Saturday you'll play ball in the mud. The shoes stay outside, and so does that side of you until next week.",
      ],
      [
        "外面你称呼人带着头衔，回到自己人中间，连名字都省了，一声“哎”就来。",
        "Outside you use people's titles. Among your own, you don't even need names, only “Hey.”",
      ],
    ],
    [
      [
        "外面的你站得直，屋里的你会学人说话，学得很像。同事要是见过，开会就憋不住笑了。",
        "Outside you stand up straight. At home you do impressions, and they're good. If your colleagues knew, they'd never get through a meeting.",
      ],
      [
        "外头的你一丝不乱，家里人却知道你怕什么虫子、唱什么走调。这些把柄，捏在对的人手里，很安全。",
        "Outside you never slip. Your family knows which bug scares you and which song you can't sing. In the right hands, that's perfectly safe.",
      ],
      [
        "外面你签字一笔一画，家里的便条上全是小人儿。冰箱上那一张，别人舍不得撕。",
        "Your signature is perfectly legible, and your notes at home are full of little figures. Nobody wants to take the one on the fridge down.",
      ],
      [
        "外头你像一套熨过的衣服，回家往地毯上一躺，开始唱广告歌。见过的人，都答应了不往外说。",
        "In public you're freshly ironed. At home you lie on the rug and sing commercials. The witnesses have promised not to tell.",
      ],
    ],
    [
      [
        "外面你守规矩，屋里你算得清，日子因此很稳。偶尔买一样毫无用处的东西，稳也需要透气。",
        "Outside you keep the rules, and at home you keep accounts. It makes for a steady life. Buy something perfectly useless now and then. Steadiness needs air.",
      ],
      [
        "外头你照章办事，回家照单买菜。哪天单子忘带了，买回来的那几样，反倒最好吃。",
        "You go by the book at work and by the list at the store. The day you forgot the list, dinner was wonderful.",
      ],
      [
        "外面你按时到，家里你按时修：滤芯、轮胎、牙。偶尔让一样东西坏一回，也没什么大不了。",
        "You're on time outside, and at home everything gets serviced on time. Let something break once, and see how little happens.",
      ],
      [
        "外头你说话留三分，回家米缸也留三分。留着的那些，最后常常给了没留的人。",
        "You keep a little back when you talk and a little back in the pantry. In the end, it often goes to somebody who didn't.",
      ],
    ],
    [
      [
        "你里外都把自己管得紧，连放假也有个时间表。给它添一行：这里空着。",
        "You keep yourself on a short leash everywhere. Even your vacation has a schedule. Add a line to it: “Nothing here.”",
      ],
      [
        "你给别人定的标准是八分，给自己的是十分。把那两分匀一匀，大家都及格，你也能早睡。",
        "You expect eight out of ten from others and ten from yourself. Average it out. Everybody passes, and you get to bed early.",
      ],
      [
        "外面你站得笔直，家里连靠枕都站得笔直。挑一只，让它倒着，当你的老师。",
        "You stand up straight, and so do the cushions on your couch. Knock one over, and let it teach you.",
      ],
      [
        "你出门检查三遍门锁，回家检查三遍明天。第三遍可以不查，前两遍都没出过错。",
        "You check the lock three times when you leave and tomorrow three times when you're back. Skip the third. The first two have never failed.",
      ],
    ],
    [
      [
        "外面你扛事，屋里你想事。最累的那天，你要的不是办法，是有人坐在旁边不说话。",
        "Outside you carry things, and at home you think about them. On the worst days, you don't want a solution. You want somebody to sit there and say nothing.",
      ],
      [
        "外头人人说你可靠，回到屋里，你最想靠着点什么。靠枕、靠墙、靠人，都行。",
        "Everyone relies on you, and at home you'd like to lean on something: a cushion, a wall, a person.",
      ],
      [
        "外头你给人定心，回家你要听一段轻轻的声音，才定得下自己的。雨声、书声、隔壁炒菜声，挑一样。",
        "You steady other people all day, and it takes a soft noise to steady you: rain, a voice reading, somebody cooking next door.",
      ],
      [
        "外面的你像一张盖了章的纸，家里的你是背面，写着铅笔字。两面都是原件。",
        "To the world you're a stamped document, and at home you're the back of it, with notes in pencil. Both sides are the original.",
      ],
    ],
  ],
  [
    [
      [
        "外面你听得多说得少，回到家主意大得很。家里人知道，那句“都行”是说给外人听的。",
        "Outside you listen. At home you have opinions. Your family knows that “I don't mind” is for other people.",
      ],
      [
        "你出门像一页安静的书，回家像书里的批注，句句有脾气。看得到批注的人，别让他走。",
        "Outside you're a quiet page, and at home you're the notes in the margin, every one with a temper. Keep whoever gets to read those.",
      ],
      [
        "外面你等别人说完，回家你抢着说，说到一半去厨房拿吃的，回来接着说。",
        "You let everyone finish out there. At home you talk first, fetch a snack in the middle, and go on where you stopped.",
      ],
      [
        "外头你像个旁听生，到了老朋友家，自己开门、自己倒水、自己上桌打牌。门口那双最大的拖鞋，归你。",
        "In company you sit at the back like a visitor. With old friends, you let yourself in, get your own drink, and deal the cards.",
      ],
    ],
    [
      [
        "外面你安静，熟人面前话匣子一开就关不上。第一次见识的人会去问别人：他一直这样吗？",
        "Outside you're quiet. With old friends, there's no off switch. People who see it for the first time ask the others if you've always been like this.",
      ],
      [
        "你在会上没说的那半句，回家路上编成了段子。下次早半小时说，散会也能早半小时。",
        "The half sentence you kept back in the meeting became a joke on the way home. Say it half an hour earlier next time, and everyone gets to leave.",
      ],
      [
        "外面你像图书馆，家里你像图书馆后面的小剧场，票只发给几个人。",
        "You're a library to the world. Behind it, there's a small theater, and very few people have tickets.",
      ],
      [
        "外头你点头说好，回家把好在哪儿画成一张图，贴在冰箱上。画歪了，反而看得更明白。",
        "You nod and say it's good, and at home you draw a picture of why. It comes out crooked, and one understands it better.",
      ],
    ],
    [
      [
        "外面你像个书生，屋里你会修门锁、会讲价。亲近的人从来不担心你没办法，只担心你不说。",
        "Outside you seem bookish. At home you fix locks and haggle. Those who know you never worry that you can't cope, only that you won't mention it.",
      ],
      [
        "外头你慢悠悠，家里的账和药箱你查得最勤。你担心人的方式，是看看日期过了没有。",
        "Outside you're unhurried. At home you check the expiration dates. It's your way of worrying about people.",
      ],
      [
        "外面你讲道理，家里你讲实惠：哪家豆腐嫩，哪天水果便宜，你比谁都清楚。",
        "You discuss ideas outside, and at home you know which store has the good tofu and on what day the fruit comes in.",
      ],
      [
        "外头的你神游，家里的水电你一眼就看得出多了几度。飘着的人，绳子那头是拴好的。",
        "In public you drift. At home you notice if the water bill is up. A kite like you has somebody holding the string, and it's you.",
      ],
    ],
    [
      [
        "外面的你温和，心里有一把很直的尺。你不常拿出来，可是量过的人，你都记得尺寸。",
        "Outside you're gentle, and inside there's a very straight ruler. You don't take it out much, but you remember everybody's measurements.",
      ],
      [
        "外头你好说话，回到家，遥控器得放在它该在的地方。人总要有一处一步不让。",
        "Outside you're easy to deal with. At home the remote goes where the remote goes. Everybody needs one hill to defend.",
      ],
      [
        "外面你由着别人先走，家里你定的熄灯时间，连客人都照办。来过的人说，在你家睡得最好。",
        "You let others go first outside. In your home, lights-out is at eleven, for guests, too. They say they've never slept better.",
      ],
      [
        "外头你不和人争，回家给书分了类，借走一本要登记。登记本上的字，温柔得很。",
        "You don't argue with anyone, but your books are sorted, and whoever borrows one signs for it. The sign-out sheet says “please” twice.",
      ],
    ],
    [
      [
        "你里外都爱想，想得深了，饭会凉。请个走路快的朋友，每周来敲一次门。",
        "You think, inside and out, until dinner gets cold. Find a friend who walks fast, and have them knock once a week.",
      ],
      [
        "你人在外面，心里留着一间屋；回到家，还要往里再走一间。走得太深，记得给人留把钥匙。",
        "Even outside you keep a room inside, and at home you go one room further. Leave somebody a key.",
      ],
      [
        "外面下雨，你在屋檐下想事；回到家，你坐在窗边接着想。把窗台收拾出一块，够放一杯茶。",
        "Out in the rain, you stand under a roof and think, and at home you go on by the window. Clear enough of the sill for a cup.",
      ],
      [
        "你在人群里听见的，到了夜里才有回音。回音来的时候，拿支笔，别拿手机。",
        "What you hear in a crowd comes back to you at night. When it does, reach for a pen and not for your phone.",
      ],
    ],
  ],
];

/**
 * Titles for the second half of the chapter. `personality` puts the `## ` in front of the chosen
 * title and gives it a detail entry of its own, so the texts here carry no heading marks and must
 * stay on one line. None of them depends on the chart, so each has to suit any mix of kinds in the
 * lines from `friends` that follow.
 */
const friendHeadings: readonly Pair[] = [
  ["在熟人中间", "Among Friends"],
  ["朋友眼里的你", "What Friends See"],
  ["坐到同一张桌上", "Around the Table"],
  ["熟了以后", "Once They Know You"],
];

/** By the two kinds that weigh most beside the day stem: peers, output, wealth, officers, resource. */
const friends: readonly (readonly Pair[])[] = [
  [
    [
      "一群人出门，你管的是“谁都别落下”，走几步就回头数一数。",
      "When a group goes out, you're the one who counts heads every few blocks.",
    ],
    [
      "你的老朋友多，有个群从学生时代聊到今天，名字都没改过。",
      "You keep old friends. One of your group chats goes back to school, and nobody has ever renamed it.",
    ],
    [
      "有人受了委屈，你先站过去，再问怎么回事。",
      "If somebody's being picked on, you walk over first and ask questions later.",
    ],
    [
      "请客和被请，你心里都有数，礼尚往来才睡得踏实。",
      "You know exactly whose turn it is to pay, and you sleep better when it's even.",
    ],
    [
      "和你吵过架的人，有几个后来成了最铁的朋友。",
      "Several of your closest friends started out as people you argued with.",
    ],
    [
      "朋友搬家你必到，来得最早，走得最晚，第二天胳膊酸也不说。",
      "You turn up whenever a friend moves, first to arrive and last to leave, and you don't mention your arms the next day.",
    ],
    [
      "你不抢风头，可谁要是替你决定坐哪儿，你会换一张椅子。",
      "You don't need the spotlight, but if someone assigns you a seat, you'll take another one.",
    ],
  ],
  [
    [
      "一群人出门，吃什么、拍什么归你管，行程上总留着一格“随便逛逛”。",
      "When a group travels, food and photos are your department, and one slot in the schedule always says “wander.”",
    ],
    [
      "你讲故事带动作，同一个故事，第三遍比第一遍长。",
      "You tell stories with your hands, and the third telling is longer than the first.",
    ],
    [
      "朋友难过，你会动手做点什么给他：一碗面，一张画，一首乱改的歌。",
      "When a friend is down, you make something: soup, a drawing, a song with the wrong words.",
    ],
    ["一桌人忽然都不说话，先忍不住的是你。", "When the table goes quiet, you're the one who can't stand it."],
    [
      "你给每个朋友都起过外号，有几个叫到了现在。",
      "You've given most of your friends nicknames, and some of them stuck.",
    ],
    [
      "朋友圈子里的生日，蛋糕上那句话多半是你想的。",
      "When there's a birthday among your friends, you're usually the one who thought up the line on the cake.",
    ],
    [
      "你听人讲话会抢着接下半句，接对的时候，两个人都很高兴。",
      "You tend to finish people's sentences. When you get it right, you're both delighted.",
    ],
  ],
  [
    [
      "一群人出门，票和房都在你手机里，谁丢了充电器也来找你。",
      "When a group travels, the tickets are on your phone, and so is the address of the nearest drugstore.",
    ],
    [
      "你送礼送得准，对方半年前随口说的一句，你记着。",
      "Your presents hit the mark, because you remember what people said in passing six months ago.",
    ],
    [
      "别人说“会好的”，你说“走，我陪你去办”。",
      "Others say, “It'll be fine.” You say, “Get in, we'll take care of it.”",
    ],
    [
      "聚会上你坐不下来，总在加椅子，添碗筷，看看谁的杯子空了。",
      "At a party you never quite sit down. There's a chair to fetch or a glass to fill.",
    ],
    [
      "朋友要买大件，会先来问你，你也真的研究过。",
      "Before friends buy anything big, they ask you, and it turns out you've done the research.",
    ],
    [
      "朋友找不到路、修不好东西、看不懂合同，第一个想到的是你。",
      "When friends are lost, or stuck with a broken lamp or a baffling form, you're the first they think of.",
    ],
    [
      "你夸人夸得很省，所以你说一句“不错”，人家能高兴一星期。",
      "You're sparing with praise, so one “not bad” from you lasts people a week.",
    ],
  ],
  [
    [
      "一群人出门，几点出发归你管。嫌你催的那几个，最后都赶上了车。",
      "When a group travels, you set the departure time. Those who complained about it made the train.",
    ],
    [
      "大家起哄时，你会先想一步后果，想完了，有时也跟着疯。",
      "When everybody's egging each other on, you think one step ahead. Then, some nights, you join in.",
    ],
    [
      "答应替人保密的事，守到后来，连你自己都快忘了。",
      "You keep secrets so well that you've forgotten a few of them.",
    ],
    [
      "有人插队，你不一定开口，脸色已经开口了。",
      "If someone cuts in line, you may not say a word. Your face does.",
    ],
    [
      "朋友们闹了别扭，最后总要你来当那个说公道话的人。",
      "When your friends fall out, sooner or later somebody asks you to be the judge.",
    ],
    [
      "你到得准时，也记得住谁总是迟到，只是从来不当面说。",
      "You're on time, and you know exactly who never is. You've just never said so.",
    ],
    [
      "朋友闯了祸先瞒着你，最后还是来找你，因为你骂完会帮忙。",
      "Friends hide their disasters from you first and come to you last, because after the lecture, you help.",
    ],
  ],
  [
    [
      "一群人出门，攻略你早读完了，到了那里，却愿意找个地方坐着看人。",
      "You've read the whole guidebook before the trip. Once there, you'd rather sit somewhere and watch people.",
    ],
    [
      "朋友找你，多半是要你听。你给的建议不多，过几个月还有人引用。",
      "Friends come to you to be heard. You don't give much advice, and months later they're still quoting it.",
    ],
    [
      "群里你不常出声，一出声就是一大段。",
      "You're silent in the group chat for weeks, and then you send four paragraphs.",
    ],
    [
      "谁不吃香菜，谁的母亲刚住过院，你都记得。",
      "You remember who hates cilantro and whose mother was in the hospital.",
    ],
    [
      "你借出去的书比收回来的多，好在你记得每一本在谁那里。",
      "You've lent out more books than you've gotten back, and you know where every one of them is.",
    ],
    [
      "散步的时候你走在边上，听得最全，回家还能把每个人的话重讲一遍。",
      "On a walk with friends, you keep to the edge and hear everything. At home you could repeat every word.",
    ],
    [
      "谁要是说起一本书、一首歌，你隔天会发来一句“我去听了”。",
      "If someone mentions a book or a song, they get a message from you the next day: “I listened to it.”",
    ],
  ],
];

/**
 * Openings for the first of the two friend sentences, given to `sayOf` with the pool drawn from
 * `friends`. Unlike the lines in `doors` and `selves`, these stop without a closing mark, and so
 * do those in `retreats`; a new entry should do the same. `{animal}` is used after an article in
 * some English lines and after “this” in another, so its English value has to be a bare noun. The
 * second friend sentence comes from the same pool without an opening, so the lines in `friends`
 * must also read well by themselves.
 */
const tellers: readonly Pair[] = [
  [
    "你属{animal}，朋友们大概会这样说你",
    "You were born in the year of the {animal}, and here's what your friends might say",
  ],
  [
    "属{animal}的你，一到朋友堆里就露了底",
    "Put somebody born under the {animal} among friends, and it shows",
  ],
  ["问问认识你多年的人，属{animal}的这位什么样", "Ask people who've known this {animal} for years"],
];

/** `{at}` is the branch in which the day stem is looked at. */
const retreats: readonly Pair[] = [
  [
    "{stem}走到{at}，热闹就退了，你一个人的时候是这样",
    "When {stem} comes to the branch {at}, the crowd falls away, and this is you on your own",
  ],
  [
    "{at}对{stem}来说，是把门关上的时候",
    "To {stem}, the branch {at} is a closed door, and this is you behind it",
  ],
  ["想知道你独处时什么样，就看{stem}落在{at}", "How you are alone shows where {stem} meets the branch {at}"],
];

/**
 * Takes the union of the names out of the array `lifeStages` itself, so the stages are spelled in
 * one place. The array is imported as a type only, which is enough for `typeof` here and adds no
 * import at run time. As long as its elements have literal types, `evenings` must have a key for
 * each stage, and adding or renaming one stops the build until the table follows. If the elements
 * were widened to plain strings, that check would be lost, and a missing stage would show up only
 * when `evenings[stage]` came back undefined.
 */
type Stage = (typeof lifeStages)[number];

/** A free evening alone, by the stage of life in which the day branch finds the day stem. */
const evenings: Record<Stage, readonly Pair[]> = {
  长生: [
    [
      "没人的晚上，你会点开一个从没学过的教程，跟着做到一半，自己笑出来。",
      "On an evening alone, you open a tutorial for something you've never tried, get halfway, and crack yourself up.",
    ],
    [
      "难得空下来，你总想试个新菜，菜谱只看一半。",
      "Give you a free evening, and you try a new recipe, having read half of it.",
    ],
    [
      "没有约的晚上，你会给一样旧爱好重新开张，笔和纸都挑新的。",
      "When nobody's expecting you, you reopen an old hobby, with new pens and fresh paper.",
    ],
    [
      "一个人的夜晚，你会在地图上找一个没听过的地名，查它早饭吃什么。",
      "Left alone for a night, you find a town you've never heard of on the map and look up what they have for breakfast.",
    ],
    [
      "屋里只剩你，你会拆开一个买了很久的盒子，拼到半夜还差一块。",
      "With the place to yourself, you open a kit you bought long ago, and at midnight there's one piece missing.",
    ],
  ],
  沐浴: [
    [
      "没人的晚上，你会试三套衣服，最后穿着睡衣看完一部老片。",
      "On an evening alone, you try on three outfits and end up in pajamas with an old movie.",
    ],
    [
      "难得空下来，你会把歌单从头改一遍，改到原来那首又听哭了。",
      "Give you a free evening, and you redo your playlist until the same old song gets you again.",
    ],
    [
      "没有约的晚上，你泡在热气里想东想西，出来时一件事也没决定，可是舒服。",
      "When nobody's expecting you, you lie in the bath thinking of this and that. You settle nothing and come out happy.",
    ],
    [
      "一个人的夜晚，你对着镜子换发型，换了四个，洗洗又是原来那个。",
      "Left alone for a night, you try four hairstyles in the mirror and then wash them all out.",
    ],
    [
      "屋里只剩你，你会把香皂、灯、歌都挑成一个颜色，觉得自己在电影里。",
      "With the place to yourself, you match the soap, the lamp, and the song, and feel like somebody in a movie.",
    ],
  ],
  冠带: [
    [
      "没人的晚上，你把明天要穿的、要带的都排好，排着排着又改了主意。",
      "On an evening alone, you lay out tomorrow's clothes, and then you change your mind about all of them.",
    ],
    [
      "难得空下来，你会对着镜子练一遍要说的话，练完发现根本不用说。",
      "Give you a free evening, and you rehearse a conversation in the mirror that you'll never need to have.",
    ],
    [
      "没有约的晚上，你会把衣柜按颜色排一遍，排完照张相，不发给谁。",
      "When nobody's expecting you, you sort your closet by color and take a picture that you don't send to anyone.",
    ],
    [
      "一个人的夜晚，你替自己摆了全套餐具，吃的是方便面。",
      "Left alone for a night, you set the table properly, with a napkin, for instant noodles.",
    ],
    [
      "屋里只剩你，你会写一份很漂亮的计划，标题描了两遍。",
      "With the place to yourself, you write a beautiful plan and go over the heading twice.",
    ],
  ],
  临官: [
    [
      "没人的晚上，你还是在做事，只是换成了自己喜欢的那种。",
      "On an evening alone, you're still working. It's just the kind you'd do for free.",
    ],
    [
      "难得空下来，你会修好那把坏了半年的椅子，满意地坐一会儿。",
      "Give you a free evening, and you fix the chair that's been broken since spring. Then you sit in it, pleased.",
    ],
    [
      "没有约的晚上，你列一张单子，划掉三样，睡前觉得自己很了不起。",
      "When nobody's expecting you, you write a list, cross off three things, and go to bed feeling rather magnificent.",
    ],
    [
      "一个人的夜晚，你把欠着的回信写完，写着写着，写成了好几页。",
      "Left alone for a night, you answer one letter you owe, and it turns into several pages.",
    ],
    [
      "屋里只剩你，你会把水龙头、门轴、抽屉一样样弄好，还对它们点点头。",
      "With the place to yourself, you fix the faucet, the hinge, and the drawer, and nod at each of them.",
    ],
  ],
  帝旺: [
    [
      "没人的晚上，你把音乐放得很响，一个人也过得像有一屋子人。",
      "On an evening alone, you turn the music way up, and the place feels full.",
    ],
    [
      "难得空下来，你会突然把家具挪个位置，挪到半夜才想起楼下有人。",
      "Give you a free evening, and you rearrange the furniture until you remember the people downstairs.",
    ],
    [
      "没有约的晚上，你会临时做一桌菜，做完了再想叫谁来吃。",
      "When nobody's expecting you, you cook for six and then wonder whom to invite.",
    ],
    [
      "一个人的夜晚，你在客厅里演讲，沙发靠垫都听进去了。",
      "Left alone for a night, you give a speech in the living room, and the cushions are convinced.",
    ],
    [
      "屋里只剩你，你会忽然决定从今晚开始跑步，跑到街口，遇见了朋友。",
      "With the place to yourself, you decide to take up running, get as far as the corner, and meet a friend.",
    ],
  ],
  衰: [
    [
      "没人的晚上，你翻旧照片，挑出两张，发给当年一起的人。",
      "On an evening alone, you go through old photos and send two of them to the people who were there.",
    ],
    [
      "难得空下来，你会把看过的书再看一遍，专挑画过线的地方。",
      "Give you a free evening, and you reread a book you know, stopping where you once underlined it.",
    ],
    [
      "没有约的晚上，你听从前的歌，听到副歌，会想起一件毛衣、一条街。",
      "When nobody's expecting you, you play old songs. The chorus brings back a sweater and a street.",
    ],
    [
      "一个人的夜晚，你穿着那件旧毛衣，把一壶茶喝到没有颜色。",
      "Left alone for a night, you put on the old sweater and drink the same pot of tea until there's no color in it.",
    ],
    [
      "屋里只剩你，你会拨一个老号码，想听听它还通不通。",
      "With the place to yourself, you dial an old number, just to hear if it still rings.",
    ],
  ],
  病: [
    [
      "没人的晚上，你把灯调暗，想一想今天谁说话的声音不对。",
      "On an evening alone, you dim the lights and wonder who sounded a little off today.",
    ],
    [
      "难得空下来，你会给一个很久没联系的人写长长的消息，删到只剩一句。",
      "Give you a free evening, and you write a long message to someone you've lost touch with, then cut it down to one line.",
    ],
    [
      "没有约的晚上，你会把一部老片的结尾重看一遍，明知道结局，还是替他们担心。",
      "When nobody's expecting you, you watch the end of an old movie. You know how it turns out, and you worry for them anyway.",
    ],
    [
      "一个人的夜晚，你听见楼上有人走来走去，替他想了好几个睡不着的理由。",
      "Left alone for a night, you hear somebody pacing upstairs and think of several reasons why they can't sleep.",
    ],
    [
      "屋里只剩你，你会写一张没打算寄的明信片，写完心里软软的。",
      "With the place to yourself, you write a postcard that you won't send, and feel better for it.",
    ],
  ],
  死: [
    [
      "没人的晚上，你能坐着什么也不想，电话响了也当没听见，醒过来像睡过一觉。",
      "On an evening alone, you can sit and think of nothing at all. The phone rings, you let it, and you get up rested.",
    ],
    [
      "难得空下来，你会盯着鱼缸或者窗外看半天，看出许多名堂。",
      "Give you a free evening, and you look out the window for an hour and see a great deal.",
    ],
    [
      "没有约的晚上，你关掉所有声音，发现冰箱一直在唱同一个调子。",
      "When nobody's expecting you, you turn off every sound and discover that the fridge has been humming one note all along.",
    ],
    [
      "一个人的夜晚，你躺在地毯上，看灯影走过天花板，走完了，你也歇够了。",
      "Left alone for a night, you lie on the rug and watch headlights cross the ceiling until you've had enough rest.",
    ],
    [
      "屋里只剩你，你会把一个苹果从头到尾慢慢吃完，中间什么也没想。",
      "With the place to yourself, you eat an apple slowly from start to finish and think of nothing.",
    ],
  ],
  墓: [
    [
      "没人的晚上，你收拾柜子，翻出一样东西，坐在地上看了一个钟头。",
      "On an evening alone, you start to clean out a closet, find something, and spend an hour on the floor with it.",
    ],
    [
      "难得空下来，你会清点自己的收藏，摸一遍，再原样放回去。",
      "Give you a free evening, and you take out your collection, touch each piece, and put it all back.",
    ],
    [
      "没有约的晚上，你翻出一盒旧信，读两封，照原来的折痕叠回去。",
      "When nobody's expecting you, you get out a box of old letters, read two, and fold them along the same lines.",
    ],
    [
      "一个人的夜晚，你把硬币按年份排开，找到了自己出生的那年。",
      "Left alone for a night, you sort coins by year and find the one you were born in.",
    ],
    [
      "屋里只剩你，你会打开一瓶存了很久的好东西，倒一小杯，又盖好。",
      "With the place to yourself, you open something good that you've been saving, pour a very small glass, and close it again.",
    ],
  ],
  绝: [
    [
      "没人的晚上，你会忽然决定去看夜场，票都买了，才想起没吃饭。",
      "On an evening alone, you decide on the late show, buy the ticket, and then remember you haven't eaten.",
    ],
    [
      "难得空下来，你会随便坐上一趟车，到终点站逛一圈再回来。",
      "Give you a free evening, and you take a bus to the last stop, walk around, and ride back.",
    ],
    [
      "没有约的晚上，你会走到很远的一家店吃碗面，只因为忽然想起它。",
      "When nobody's expecting you, you walk clear across town for a bowl of noodles, because it came to mind.",
    ],
    [
      "一个人的夜晚，你把明天的安排全划掉，写上“看天气”，睡得特别香。",
      "Left alone for a night, you cross out tomorrow, write “depends on the weather,” and sleep beautifully.",
    ],
    [
      "屋里只剩你，你会删掉一个用了很久的软件，屏幕空了一格，你看了半天。",
      "With the place to yourself, you delete an app you've had for years and keep looking at the gap.",
    ],
  ],
  胎: [
    [
      "没人的晚上，你会想出一个绝妙的点子，记在手机里，第二天看不懂。",
      "On an evening alone, you have a brilliant idea, type it into your phone, and can't make sense of it in the morning.",
    ],
    [
      "难得空下来，你会画一张想住的房子，窗子总比上一张多一扇。",
      "Give you a free evening, and you sketch the house you'd like to live in. It gains a window every time.",
    ],
    [
      "没有约的晚上，你躺着给一个还不存在的店起名字，起了七个。",
      "When nobody's expecting you, you lie there naming a shop that doesn't exist yet. You're up to seven.",
    ],
    [
      "一个人的夜晚，你给一部没拍的电影选好了主角和片尾曲。",
      "Left alone for a night, you cast a movie that doesn't exist and choose the song for the credits.",
    ],
    [
      "屋里只剩你，你会在纸上写下一个词，围着它转，转出一个故事的头。",
      "With the place to yourself, you write one word on a sheet of paper and circle it until it's the beginning of a story.",
    ],
  ],
  养: [
    [
      "没人的晚上，你总要照看点什么：一盆花，一只猫，一锅慢慢炖着的汤。",
      "On an evening alone, you look after something: a plant, a cat, a pot that needs another hour.",
    ],
    [
      "难得空下来，你会给自己泡一壶好茶，杯子先烫过。",
      "Give you a free evening, and you make real tea, in a pot, with the cup warmed first.",
    ],
    [
      "没有约的晚上，你给每盆植物擦叶子，擦到哪盆，就跟哪盆说两句。",
      "When nobody's expecting you, you dust the leaves of your plants, with a word for each of them.",
    ],
    [
      "一个人的夜晚，你把明天的便当做好，多做了一份，还不知道给谁。",
      "Left alone for a night, you pack tomorrow's lunch, and a second one, for you don't know whom.",
    ],
    [
      "屋里只剩你，你会给旧衣服钉好扣子，挂起来，像送它们去上班。",
      "With the place to yourself, you sew a button back on and hang up the shirt as if it had work in the morning.",
    ],
  ],
};

/** What the ear waits for, and what it cannot bear. */
const wishes: Record<string, readonly Pair[]> = {
  甲: [
    [
      "你最爱听的一句是“有你在，我放心”；最受不了有人替你拿主意。",
      "The sentence you like best is “I feel better with you here.” What you can't stand is having your mind made up for you.",
    ],
    [
      "夸你能干，你点点头；说你说话算数，你会高兴一整天。",
      "Call you capable, and you nod. Say that your word is good, and it makes your day.",
    ],
    [
      "你说“没关系”的时候，有一半是真的没关系；另一半，过三天你会自己提起来。",
      "When you say “it doesn't matter,” half the time it doesn't. The other half, you'll bring it up in three days.",
    ],
    [
      "谁替你把话说软了，你会再硬着说一遍，怕人听不清那句是你的。",
      "If somebody softens your words for you, you say them again the hard way, so that it's clear they were yours.",
    ],
    [
      "你最得意的时刻没有掌声，是几年后有人照着你的办法做，还以为本来就该这样。",
      "Your proudest moment has no applause in it: years later, people do it your way and think it was always done like that.",
    ],
    [
      "道歉你说得出口，就是要站着说，坐着说像没说完。",
      "You can apologize, but only standing up. Sitting down, it doesn't feel finished.",
    ],
    [
      "谁跟你并排站着看同一处远方，半天不说话，你就把他当自己人。",
      "Whoever can stand next to you and look at the same horizon without talking is a friend.",
    ],
    [
      "有人背后替你说了句公道话，你听说以后，会绕远路去帮他一个忙。",
      "If somebody stood up for you when you weren't there, you'll go a long way to do them a favor.",
    ],
  ],
  乙: [
    [
      "你最爱听的一句是“亏你想得到”；最怕被人拿去和谁比。",
      "The sentence you like best is “How did you think of that?” What you can't stand is being compared.",
    ],
    [
      "夸你温柔，你笑笑；说你有办法，你会记很久。",
      "Call you sweet, and you smile politely. Call you resourceful, and you'll remember it for years.",
    ],
    [
      "你的“都可以”底下，其实排着一二三，问第二遍，你就说了。",
      "Under your “either's fine,” there's a ranking. Ask you twice, and it comes out.",
    ],
    [
      "你讨厌被催着表态，给你一个晚上，你能带回来一个谁都没想到的第三种办法。",
      "You hate being pressed for an answer. Give you a night, and you'll come back with a third way that nobody had thought of.",
    ],
    [
      "有人记得你随口提过的一朵花、一首歌，你表面没什么，回家路上绕了一圈才舍得进门。",
      "When somebody remembers a song you once mentioned, you don't let it show, and you walk an extra block before going in.",
    ],
    [
      "你难过的时候会去给别人帮忙，帮完了，自己的难过也小了一号。",
      "When you're sad, you go and help somebody. Afterward, your own trouble is a size smaller.",
    ],
    [
      "你不怕人走得快，怕人不回头，哪怕只回头看一眼。",
      "You don't mind people walking ahead, if they look back once.",
    ],
    [
      "别人替你留的那句“慢慢来”，你会在难的时候拿出来用。",
      "Somebody once told you to take your time, and you still use that when it gets hard.",
    ],
  ],
  丙: [
    [
      "你最爱听的一句是“你来了就好了”；最受不了一个冷冷的“嗯”。",
      "The sentence you like best is “Now that you're here.” What you can't stand is a one-letter reply.",
    ],
    [
      "别人夸你，你当场就信；冷落你，你也当场就知道。",
      "You believe a compliment on the spot, and you feel a cold shoulder from across the room.",
    ],
    [
      "你最怕的是自己讲到兴头上，对方看了一眼手表。",
      "What you dread is being in full swing and seeing somebody check the time.",
    ],
    [
      "你听不得“别那么激动”，这句话一出来，你本来只有五分，马上就七分了。",
      "Don't tell you to calm down. You were at five, and now you're at seven.",
    ],
    [
      "你生气像夏天的雨，下完了就问大家饿不饿，别人的衣服还湿着。",
      "You get angry like a summer storm, and then you ask who's hungry. Other people are still dripping.",
    ],
    [
      "你想被人记住的，是那天有你在，天气好像都好了一点。",
      "What you'd like people to remember is that the weather seemed better when you were there.",
    ],
    [
      "你喜欢别人当场就回答“好啊”，那声音里的高兴，能让你忙上一星期。",
      "You like a “yes!” on the spot, and the joy in it keeps you going all week.",
    ],
    [
      "看见有人一个人坐着，你过去以前会先犹豫一秒，那一秒，是替他想的。",
      "Before you walk over to somebody sitting alone, you wait one second, and that second is for their sake.",
    ],
  ],
  丁: [
    [
      "你最爱听的一句是“只有你注意到了”；最受不了话说到一半被打断。",
      "The sentence you like best is “You're the only one who noticed.” What you can't stand is being interrupted.",
    ],
    [
      "夸你聪明不如夸你用心，这两样你分得很清。",
      "You'd rather be told you were thoughtful than told you were smart, and you know the difference.",
    ],
    [
      "你记仇不记人，记的是那句话，连当时窗外在下雨都记得。",
      "You don't hold grudges against people, only against sentences. You even remember that it was raining.",
    ],
    [
      "你说“不用了”的时候，声音会往上飘一点，听得出来的人，就把东西留下了。",
      "When you say “No, thanks,” your voice goes up a little at the end. Whoever hears it leaves the thing with you anyway.",
    ],
    [
      "你最怕大家一起给你唱生日歌，最喜欢第二天收到的那一条，只写了一行。",
      "You dread having “Happy Birthday” sung at you. What you like is the one-line message that comes the day after.",
    ],
    [
      "谁在热闹里先问你一句累不累，你就认定他了。",
      "In the middle of a party, somebody asks if you're tired. That's your person.",
    ],
    [
      "你喜欢小声说出来的好消息，大声的那种，你要回家再听一遍。",
      "You like good news in a low voice, and the loud kind you have to hear again at home.",
    ],
    [
      "谁把你说过的一句话原样还给你，还记得是哪天说的，你会脸红。",
      "If someone quotes you to yourself and knows what day it was, you blush.",
    ],
  ],
  戊: [
    [
      "你最爱听的一句是“这事交给你了”；最受不了说好的事一变再变。",
      "The sentence you like best is “It's in your hands.” What you can't stand is a plan that keeps changing.",
    ],
    [
      "夸你的话，你当面摆摆手，回家会再想一遍。",
      "You wave a compliment away in public, and at home you go over it once more.",
    ],
    [
      "你答应得慢，所以别人一催，你就更慢，这不是脾气，是规矩。",
      "You're slow to say yes, and slower still when you're pushed. It's not temper. It's policy.",
    ],
    [
      "你受不了人前一套、人后一套，碰见了也不说，就是不再请他上家里来。",
      "You can't stand people who say one thing here and another there. You don't mention it. You just stop inviting them home.",
    ],
    [
      "你高兴的时候看不大出来，要看你走的时候，有没有多站一会儿。",
      "It's hard to tell when you're happy. One has to watch if you stay a little longer at the door.",
    ],
    [
      "“你一直都在”，这句话能让你安静很久，还会把手边的事做得更慢更好。",
      "“You've always been there” is a sentence that keeps you quiet for a long time and makes you work more slowly and better.",
    ],
    ["你不要人谢，要人下回还来找你。", "You don't need thanks, only for people to come back next time."],
    [
      "有人催你表态，你看着窗外；有人等你表态，你反倒先开了口。",
      "Push you for an answer, and you look out the window, but wait for it, and you speak first.",
    ],
  ],
  己: [
    [
      "你最爱听的一句是“跟你待着真舒服”；最怕自己的好被当成应该的。",
      "The sentence you like best is “It's so easy being around you.” What you can't stand is being taken for granted.",
    ],
    [
      "谁尝出你多放了一味料，谁就是你的知己。",
      "Whoever can taste the one spice you added has a friend for life.",
    ],
    [
      "谁记得你爱吃什么，你嘴上说“不用麻烦”，心里已经把他算作家里人。",
      "When someone remembers your favorite dish, you say, “You shouldn't have,” and count them as family.",
    ],
    [
      "你把委屈压在最底下，上面种满了别的，不翻土的人，看不出来。",
      "You bury a hurt at the very bottom and plant things on top. Nobody sees it who doesn't dig.",
    ],
    [
      "有人抢着替你洗了碗，你会在旁边站着，不知道手该放哪儿，心里却很受用。",
      "When somebody insists on doing your dishes, you stand there with nowhere to put your hands, enjoying it very much.",
    ],
    [
      "你最想听的道歉，里面要有细节：哪天，哪句，当时你穿的什么。",
      "The apology you'd like has details in it: which day, which sentence, what you were wearing.",
    ],
    [
      "你最高兴的，是有人走了很远，还说你家的汤最好喝。",
      "What pleases you most is somebody who's been everywhere and still likes your soup best.",
    ],
    [
      "人家问你想要什么，你总先说“够了”，再问一遍，才说出那样小东西。",
      "Asked what you'd like, you say you have everything, and only the second time do you name the small thing.",
    ],
  ],
  庚: [
    [
      "你最爱听的一句是“你说得对”；最受不了拐弯抹角。",
      "The sentence you like best is “You were right.” What you can't stand is beating around the bush.",
    ],
    [
      "当面顶你一句的人，你嘴上不饶，心里反而敬他三分。",
      "You'll argue with anyone who contradicts you to your face, and think more of them afterward.",
    ],
    [
      "你生气时反而客气，一用“您”字，认识你的人就开始收拾东西了。",
      "When you're angry, you turn polite. People who know you hear “with all due respect” and reach for their coats.",
    ],
    [
      "你佩服的人有个共同点：说完“我来”，真的来了。",
      "The people you admire have one thing in common: they said “I'll come,” and they came.",
    ],
    [
      "安慰的话你收不住，给你一件能做的事，十分钟以后你就好了。",
      "Comfort slides right off you. Give you something to do, and you're fine in ten minutes.",
    ],
    [
      "你认错只认一次，认得很响，后面谁再提，你就装没听见。",
      "You admit a mistake once, loudly. If anyone brings it up again, you've gone deaf.",
    ],
    [
      "你喜欢听“直说吧”，一听这三个字，肩膀就松了。",
      "“Just tell me straight” are words that let your shoulders drop.",
    ],
    [
      "你不大会撒娇，最接近的一次，是说“这个瓶盖你来开”。",
      "You're no good at asking for affection, and the closest you get is “Could you open this jar?”",
    ],
  ],
  辛: [
    [
      "你最爱听的一句是“做得真细”；最受不了“差不多就行了”。",
      "The sentence you like best is “Look at that detail.” What you can't stand is “good enough.”",
    ],
    [
      "一句随口的批评，你能想三天；其实说的人当晚就忘了。",
      "One careless criticism can occupy you for three days. Whoever said it forgot by dinner.",
    ],
    [
      "你最在意的是没人注意的地方：鞋跟，信封背面，一句话的最后两个字。",
      "What you care about is where nobody looks: the heel of a shoe, the back of an envelope, the last two words of a sentence.",
    ],
    ["有人把你送的东西用旧了，这比裱起来更让你高兴。", "You'd rather see your present worn out than framed."],
    [
      "别人叫错你名字里的一个字，你会笑笑，然后记他三年。",
      "If someone misspells your name, you smile and remember it for three years.",
    ],
    [
      "你想要的夸奖很窄：别说好看，说那颗扣子选得好。",
      "You want your praise narrow. Don't say it's pretty. Say that the button was the right choice.",
    ],
    [
      "你希望别人敲门以后等一等，那三秒，你在把自己理好。",
      "You wish people would knock and then wait, since those three seconds are for putting yourself in order.",
    ],
    [
      "有人记得你不喜欢什么，比记得你喜欢什么，更让你动心。",
      "It touches you more when people remember what you don't like than what you do.",
    ],
  ],
  壬: [
    [
      "你最爱听的一句是“跟你聊天真过瘾”；最受不了有人问你几点回来。",
      "The sentence you like best is “I could talk with you all night.” What you can't stand is being asked when you'll be home.",
    ],
    [
      "谁讲得出你没听过的事，谁就能让你放下手机。",
      "Anyone who tells you something you didn't know can get you to put down your phone.",
    ],
    [
      "把你关在家里三天，你会开始和窗帘商量去哪儿。",
      "Keep you indoors for three days, and you'll start discussing travel plans with the curtains.",
    ],
    [
      "谁跟你说“就这样吧，别想了”，你会点点头，然后想到后半夜。",
      "Tell you to stop thinking about it, and you'll nod and think about it until two.",
    ],
    [
      "你喜欢被人等，不喜欢被人等着问，这两样只差一个字。",
      "You like being waited for. You don't like being waited for with questions.",
    ],
    [
      "你说“下次”是真心的，只是你的下次没有年份。",
      "When you say “next time,” you mean it. There just isn't a year attached.",
    ],
    ["你爱听“后来呢”，一听见，就能讲到天亮。", "“And then?” is all you need to hear to go on until morning."],
    [
      "有人给你一把钥匙，说随时来、随时走，你反而常常留下吃饭。",
      "Give you a key and say you can come and go as you like, and you'll usually stay for dinner.",
    ],
  ],
  癸: [
    [
      "你最爱听的一句是“你懂我”；最怕人大声说话。",
      "The sentence you like best is “You get me.” What you can't stand is a raised voice.",
    ],
    [
      "别人说“没事”，你听得出是哪一种没事。",
      "When people say they're fine, you can hear which kind of fine it is.",
    ],
    [
      "你哭点低，笑点也低，旁边坐着合适的人时，两样会一起来。",
      "You cry easily and laugh easily, and next to the right person, you do both at once.",
    ],
    [
      "你最怕的不是被骂，是有人忽然客气起来，你会把昨天从头想一遍。",
      "Being yelled at isn't the worst. The worst is somebody turning polite, and you going over all of yesterday.",
    ],
    [
      "谁能陪你沉默十分钟，还不看手机，你会把藏了很久的一件事讲给他。",
      "Anyone who can be silent with you for ten minutes, without a phone, gets to hear something you've never told.",
    ],
    [
      "你收到好消息，会先压一压，等确定没人难过，才笑出来。",
      "When you get good news, you hold it back until you're sure that nobody else is sad.",
    ],
    [
      "你喜欢一个人先把茶放到你手里，再问怎么了。",
      "You like people who put a cup in your hands first and then ask what's wrong.",
    ],
    [
      "你送出去的安慰都很轻，轻得像没说，有人过了很多年还记着。",
      "The comfort you give is so light that it's hardly there, and people remember it for years.",
    ],
  ],
};

/**
 * The chapter's last sentence, placed after the wish in the final detail entry. Each pair uses
 * either `{birthday}` or `{birthYear}`, and the same one in both wordings. The text around the
 * names limits what they may hold: the Chinese lines write 年 after `{birthYear}` themselves, so
 * the value must be the bare year, and phrases such as “next {birthday}” and “on {birthday}” need
 * a day without a year or a preposition. An entry can follow any wish, so it shouldn't refer back
 * to one.
 */
const endings: readonly Pair[] = [
  [
    "把这一章给熟人看看，{birthday}出生的人，往往最后一个认出自己。",
    "Show this chapter to someone who knows you, since people born on {birthday} tend to recognize themselves last.",
  ],
  [
    "脾气从{birthYear}年跟你到今天，你不必喜欢它的每一样，认得就好。",
    "Your character has been with you since {birthYear}, and you needn't like all of it, as long as you recognize it.",
  ],
  [
    "哪一句最让你想反驳，就在旁边画个圈，到明年{birthday}再看。",
    "Circle whatever you most want to argue with, and look at it again next {birthday}.",
  ],
  [
    "这些脾气都不用改，{birthYear}年带来的东西，放对地方就都是本事。",
    "None of this needs fixing: what you brought along in {birthYear} turns into skill once it's in the right place.",
  ],
  [
    "要是只有一半像，也正常，{birthday}只写了上半句，下半句是你自己过出来的。",
    "If only half of it fits, that's as it should be, for {birthday} wrote the first half of the sentence and you live the second.",
  ],
  [
    "你不必对谁都一样，从{birthYear}年到现在，谁见过你哪一面，你心里有数。",
    "You needn't be the same with everyone, and you know which side of you each friend has seen since {birthYear}.",
  ],
  [
    "{birthday}出生的人，一章装不下，剩下的那些，问问跟你住过的人。",
    "One chapter can't hold somebody born on {birthday}, so for the rest, ask anyone who's lived with you.",
  ],
  [
    "哪天觉得自己陌生，就回来翻这一章，{birthYear}年的你在这里等着。",
    "If you ever feel like a stranger to yourself, come back to this chapter, where the person from {birthYear} is waiting.",
  ],
  [
    "性子有急有慢，{birthday}不是考试，没有标准答案。",
    "Some are quick and some are slow, and {birthday} wasn't an exam.",
  ],
  [
    "别急着改哪一条，先带着它过完下一个{birthday}。",
    "Don't hurry to change any of it, but take it along to your next {birthday} first.",
  ],
];

/**
 * Settles two pools first and then fills the slots from top to bottom. The summary draws on the
 * day pair's pictures and the portraits for `face` as one pool. When `face` equals `palace`,
 * `oneSelf` replaces `selves`, which would otherwise name the same god twice as if it were two.
 * The wish pool joins the lines for the day stem and the month stem, so either may supply the
 * sentence. `say`, `sayOf` and `sayStars` are taken off the reader and called bare, so they can't
 * rely on `this`. The string labels tell the slots apart, as with “friends 1” and “friends 2”,
 * which share one pool.
 */
export function personality({
  day,
  stem,
  face,
  palace,
  circles,
  stage,
  monthStem,
  say,
  sayOf,
  sayStars,
}: Reader): Chapter {
  // Joins the rows of `friends` for the kinds in `circles`, in that order. With `[0, 3]`, the
  // seven lines for peers come first and the seven for officers after them, fourteen in all. A
  // kind listed twice would put its lines in twice, and an empty `circles` leaves both friend
  // sentences with an empty pool. The fallback to an empty list matters, because `flatMap` would
  // otherwise put an undefined entry among the pairs whenever a kind had no row.
  const circle = circles.flatMap((kind) => friends[kind] ?? []);
  // The outer index is the kind that goes out and the inner one the kind that stays at home. Both
  // are plain numbers, so swapping them would still compile and would turn the portrait around:
  // `[2][1]` is businesslike outside and delighted by a salad at home, while `[1][2]` is easygoing
  // outside and keeps labeled spice jars. Equal gods have equal kinds and land on the diagonal,
  // but so do two different gods of one kind, so the diagonal texts have to fit after `selves` as
  // well as `oneSelf`. A kind outside the table gives an empty pool and doesn't throw.
  const contrast = contrasts[kindOf(face)]?.[kindOf(palace)] ?? [];
  return {
    summary: say([...lineOf(dayPictures, pairName(day)), ...portraits[face]], "picture"),
    detail: [
      [sayOf(doors, firstMeetings[face], "first meeting")],
      [sayOf(face === palace ? oneSelf : selves, contrast, "contrast")],
      [`## ${say(friendHeadings, "friends heading")}`],
      [sayOf(tellers, circle, "friends 1"), say(circle, "friends 2")],
      [sayOf(retreats, evenings[stage], "evening")],
      [sayStars()],
      [say([...lineOf(wishes, stem), ...lineOf(wishes, monthStem)], "wish"), say(endings, "personality end")],
    ],
  };
}
