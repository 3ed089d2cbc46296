/*
 * Composes the chapter on daily rhythm, from the hour of birth through tiredness and exercise to
 * the evening and sleep. Nearly all of it is tables of alternative lines in Chinese and English,
 * keyed by branch, stem, element or season, with placeholders in braces for the reader's own
 * details. The single function at the end picks the right list for each paragraph by the Reader's
 * chart and hands it to the Reader's say or sayOf, which give back the text. The tables are only
 * read, so the order of the chapter is set in that function and not by the order of the tables.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import type { Season } from "#/contract/fortune";
import { type Chapter, lineOf, type Reader } from "./reader";

// A day from getting up to turning in. It speaks of habits and moods, and leaves illness to doctors.

/** The weather of the month branch. */
const weathers: Record<string, readonly Pair[]> = {
  子: [
    [
      "大雪封门的早晨，暖气片上烤着袜子，谁也不催谁。",
      "Snowed in. Socks drying on the radiator, and nobody in a hurry.",
    ],
    [
      "夜最长的那几天，灯早早点上，身体也想早点收工。",
      "The longest nights of the year. The lamps are lit early, and the body would like to quit early, too.",
    ],
    [
      "窗上结着冰花，牙刷咬在嘴里，脚还不肯离开拖鞋。",
      "Ice flowers on the window, a toothbrush in your mouth, and feet that won't leave their slippers.",
    ],
    [
      "下午四点半天就黑了，路灯一亮，走路的人都缩了缩肩膀。",
      "Dark at half past four. The streetlights come on, and everybody on the sidewalk pulls up their shoulders.",
    ],
    [
      "冷得响的夜里，被子里伸出一只手关灯，又飞快地缩了回去。",
      "A night so cold that it creaks. One hand comes out from the covers, turns off the lamp, and hurries back in.",
    ],
  ],
  丑: [
    [
      "数九天的清晨，哈出一口白气，站一会儿才醒透。",
      "A midwinter morning. Your breath makes a cloud, and it takes a minute to wake all the way up.",
    ],
    [
      "地还冻着，太阳已经早了几分钟，只有身体先知道。",
      "The ground is frozen, and the sun is up a few minutes sooner. The body notices first.",
    ],
    [
      "一年里最冷的几天，早饭要坐着吃，汤要端着喝，出门前先把手焐热。",
      "The coldest week of the year, when breakfast is eaten sitting down and hands are warmed before going out.",
    ],
    [
      "屋檐挂着冰柱，中午滴几下水，身上的懒也跟着化开一点。",
      "Icicles dripping at noon, and a little of your own stiffness dripping with them.",
    ],
    [
      "路上结着薄冰，人人都走得像企鹅，到了屋里才把肩膀放下。",
      "Thin ice on the sidewalk, everybody walking like penguins, and shoulders that come down only indoors.",
    ],
  ],
  寅: [
    [
      "立春以后的第一个晴天，脱了手套，手指慢慢活过来。",
      "The first clear day after a long winter. You take off your gloves, and your fingers come back to life.",
    ],
    [
      "风还冷，背上的太阳是热的，走快一点正好。",
      "A cold wind and a warm sun on your back. Walk a little faster, and it's just right.",
    ],
    [
      "枝头还光着，鼻子先闻见了什么，人站在路口，多吸了一口。",
      "The branches are bare, and your nose has noticed something. You stand at the corner and take another breath.",
    ],
    [
      "午后忽然暖了，毛衣搭在手臂上，回家时又冷得穿回去。",
      "Suddenly warm in the afternoon, with your sweater over your arm, and cold enough to put it on again by evening.",
    ],
    [
      "河边的冰还剩一圈，有人已经脱了帽子，站着让风吹头发。",
      "There's still a rim of ice on the river, and somebody has taken off their hat to let the wind at their hair.",
    ],
  ],
  卯: [
    [
      "春分前后的早上，窗一开，整个人跟着松了一扣。",
      "A mild morning. You open the window, and something in your shoulders opens, too.",
    ],
    [
      "草绿了，人容易醒得早，也容易在下午三点犯困。",
      "The grass is green. You wake up early, and at three in the afternoon you could fall asleep standing.",
    ],
    [
      "满街的柳絮，打了两个喷嚏，还是不想关窗。",
      "Fluff from the poplars all over the street. You've sneezed twice, and you still won't close the window.",
    ],
    [
      "早上的光斜着照进浴室，人对着镜子伸了个很长的懒腰。",
      "Morning light slanting into the bathroom, and a very long stretch in front of the mirror.",
    ],
    [
      "午休时草地上躺满了人，外套垫在底下，谁的鞋都不在脚上。",
      "Lunch hour on the grass, with jackets for blankets and nobody's shoes on.",
    ],
  ],
  辰: [
    [
      "雨水多的时节，空气是润的，走路像走在一块温毛巾里。",
      "Spring rain, and the air so soft that a walk feels like a warm towel.",
    ],
    [
      "春天的尾巴，厚外套收了又拿出来，拿出来又收了。",
      "The tail end of spring. The heavy coat goes into the closet, comes out again, and goes back in.",
    ],
    [
      "一夜雨，早上的鞋还没干，人赖在床上听屋檐。",
      "It rained all night, the shoes are still wet, and you lie in bed listening to the gutter.",
    ],
    [
      "雷在远处滚了一圈，衣服收到一半，天又晴了。",
      "Thunder rolling around in the distance. You've taken in half the laundry, and the sun's out again.",
    ],
    [
      "天一会儿亮一会儿暗，人也跟着，上午想出门，下午想睡觉。",
      "The light comes and goes, and so do you, ready to leave the house at ten and ready for a nap at two.",
    ],
  ],
  巳: [
    [
      "立夏的上午，袖子卷起来，胃口也跟着开了。",
      "An early-summer morning. You roll up your sleeves and notice you're hungry.",
    ],
    [
      "白天一天比一天长，你总觉得还能再做一件事。",
      "The days keep getting longer, and you keep thinking there's time for one more thing.",
    ],
    [
      "下班时天还亮着，脚自己拐去了河边，晚饭晚了半小时。",
      "Still light after work, so your feet took the way along the river, and dinner was half an hour late.",
    ],
    [
      "头一回穿短袖，手臂白得晃眼，风一吹，起了一层小疙瘩。",
      "First short sleeves of the year. Your arms are pale, the breeze is fresh, and you have goose bumps.",
    ],
    [
      "晚饭搬到了外面吃，蚊子还没来，天边有一点粉。",
      "Dinner has moved outdoors, the mosquitoes aren't here yet, and there's a bit of pink in the sky.",
    ],
  ],
  午: [
    [
      "夏至前后，天亮得比闹钟早，人也睡得比平时浅。",
      "Around the solstice, daylight beats the alarm clock, and sleep runs shallow.",
    ],
    [
      "正午的树荫，躺下十分钟，胜过一杯咖啡。",
      "Shade at noon. Ten minutes lying down beats a cup of coffee.",
    ],
    [
      "蝉一叫，话就懒得说，一杯凉白开从嗓子一直凉到脚跟。",
      "The cicadas are going, talking's too much work, and a glass of cool water goes all the way down to your heels.",
    ],
    [
      "太阳落得晚，晚饭后还有一大段亮，楼下的人都不肯回家。",
      "Late sunset, a long bright stretch after dinner, and nobody on the street wants to go home.",
    ],
    [
      "地面烫得站不住，人贴着墙根的影子走，像在走一条细细的河。",
      "The pavement's too hot to stand on, and people walk along the wall in a thin river of shade.",
    ],
  ],
  未: [
    [
      "伏天里，竹席上翻个身，凉快只有那么一小块。",
      "The dog days. You turn over in bed, looking for the one cool spot.",
    ],
    [
      "夏天快过完了，人懒懒的，瓜正甜。",
      "Summer is nearly over. Everyone's sluggish, and the melons are at their best.",
    ],
    [
      "热得睡不沉，半夜起来，光脚站在瓷砖上，凉快了一会儿。",
      "Too hot to sleep. You get up in the night and stand barefoot on the tiles for a while.",
    ],
    [
      "午后一场急雨，蒸起一股土味，人忽然想起要吃晚饭。",
      "A cloudburst in the afternoon, the smell of wet ground, and all at once you're hungry.",
    ],
    [
      "树叶一动不动，话说到一半也不动了，西瓜切开，大家才又醒过来。",
      "Not a leaf is moving, the talk has stopped as well, and it takes a watermelon to wake everybody up.",
    ],
  ],
  申: [
    [
      "立秋后的一阵风，汗收了，话也说得慢了。",
      "The first cool breeze of late summer. You stop sweating, and you start talking more slowly.",
    ],
    [
      "晚上要盖薄被了，睡得比前两个月都沉。",
      "You need a light blanket again, and you sleep better than you have in weeks.",
    ],
    [
      "早晚凉了，中午还热，包里多带一件，走路又轻快起来。",
      "Cool at both ends of the day and hot in the middle. There's a cardigan in your bag and some spring in your step.",
    ],
    [
      "窗外的虫声换了一拨，夜里翻身的次数，少了一半。",
      "Different crickets outside the window, and you turn over half as often.",
    ],
    [
      "早上的风里有了一点书包的味道，人不知不觉走快了几步。",
      "There's something of the first day of school in the morning air, and you find yourself walking faster.",
    ],
  ],
  酉: [
    [
      "秋分前后的黄昏，天高，呼吸也跟着长了一截。",
      "An early fall evening. The sky is high, and your breath gets longer.",
    ],
    [
      "桂花开的那几天，走在街上，人会不知不觉吸一口气。",
      "The week when the whole street smells of blossoms, and you catch yourself taking deep breaths.",
    ],
    [
      "月亮又大又近，晚上出去走一圈，回来手是凉的，心里很静。",
      "A big, close moon. You go out for a short walk and come home with cool hands and a quiet head.",
    ],
    [
      "早晨的雾散得慢，喝完第二杯热的，人才算到齐。",
      "Morning fog that takes its time. It's the second hot drink before all of you has arrived.",
    ],
    [
      "影子拉得长长的，下班路上，人和树都像高了一截。",
      "Long shadows on the way home, and both people and trees seem to have grown.",
    ],
  ],
  戌: [
    [
      "深秋的太阳，不晒也不冷，最适合慢慢走回家。",
      "Fall sun, neither hot nor cold, made for walking home the long way.",
    ],
    [
      "天黑得早了，人想吃点热的，早点坐下来。",
      "It gets dark early. You want something hot, and you want to sit down to it.",
    ],
    [
      "落叶踩着响，人会故意多踩几步，到家鞋底带回来两片。",
      "Leaves that crunch, a few extra steps to make them, and two of them on your soles when you get home.",
    ],
    [
      "毛毯从柜子里拿出来，还有去年的味道，裹上就不想起来。",
      "The wool blanket comes out of the closet smelling of last year, and once you're in it, you stay.",
    ],
    [
      "风里有烤红薯的味道，手插进口袋，摸到了去年的一张票。",
      "Somebody's roasting chestnuts, your hands go into your pockets, and there's a ticket from last year.",
    ],
  ],
  亥: [
    [
      "入冬的头一场冷雨，把领子竖起来，脚步自己会快。",
      "The first cold rain before winter. You turn up your collar, and your feet speed up by themselves.",
    ],
    [
      "夜一长，梦就多，早晨的被子格外有道理。",
      "Long nights, many dreams, and in the morning the blanket makes a very good case.",
    ],
    [
      "天阴了三天，灯从早开到晚，煮东西的时间也长了。",
      "Gray for three days, lamps on from breakfast, and everything on the stove gets to cook longer.",
    ],
    [
      "风把门吹上了，屋里的人互相看一眼，谁也不想出去。",
      "The wind slams the door, the people inside look at each other, and nobody wants to go out.",
    ],
    [
      "热水袋在被子里先占了位子，人钻进去的时候，叹了一口很长的气。",
      "A hot-water bottle has warmed the bed, and getting in comes with a very long sigh.",
    ],
  ],
};

/**
 * A list with a single entry whose whole text is the placeholder, the same in both languages. It
 * has the shape of the other tables because sayOf is given a list of pairs as its first argument,
 * here together with the weather lines of the birth month. With one entry there is no other
 * wording to fall on, so the variety of the summary comes from the weather lines alone. To change
 * how the summary speaks of the season, edit those lines; anything added around the placeholder
 * here would become part of the text for readers of every month.
 */
const birthdays: readonly Pair[] = [["{birthday}", "{birthday}"]];

/** The hour of birth as one's own hour of the day. `{hour}` is its pillar. */
const hours: Record<string, readonly Pair[]> = {
  子: [
    [
      "你生在{hour}时，一天翻页的当口，夜深了反而清醒，想得最远，也最容易忘了睡。给那阵清醒留半个钟头，然后关灯。",
      "You were born in a {hour} hour, when one day turns into the next, so late at night your head gets clear and you forget to sleep. Give that half an hour, and turn off the light.",
    ],
    [
      "{hour}时在半夜，所以你的电是从里往外充的，独处一会儿，第二天就有人说你气色好。",
      "A {hour} hour lies at midnight, so you charge from the inside, and after an hour alone, people say you look well.",
    ],
    [
      "{hour}时的人，晚饭后会再醒一回，别人道晚安，你刚想起一件有意思的事。记下题目就睡，内容明天还在。",
      "A {hour} person wakes up again after dinner, and when others say good night, you've just thought of something. Write down the title, and the rest will be there tomorrow.",
    ],
    [
      "你出生在{hour}时，早上头一个钟头别跟你谈大事，给你一杯热的，谈什么都行。",
      "Since you were born in a {hour} hour, nobody should discuss anything big with you in the first hour of the day, unless they bring coffee.",
    ],
  ],
  丑: [
    [
      "你生在{hour}时，万籁俱寂，牛在反刍，你也是慢慢消化的人，饭和事情都是。吃完马上开会，两样都没味道。",
      "You were born in a {hour} hour, when everything is still and the cows are chewing, and you digest slowly, too, both food and news. A meeting right after lunch spoils them both.",
    ],
    [
      "{hour}时天还黑着，早起对你算不上苦，难的是起来以后，先别看手机。",
      "In a {hour} hour it's still dark, and for you getting up early isn't the hard part, but leaving the phone alone is.",
    ],
    [
      "{hour}时的人，动得晚，停得也晚，晚上八点你刚热好身。提前告诉自己几点收，不然收不住。",
      "A {hour} person starts late and stops late, and at eight in the evening, you've just warmed up. Decide early on when to quit.",
    ],
    [
      "你出生在{hour}时，一天里最好的点子，来在刷碗和叠衣服的时候，别急着买机器替你做。",
      "Since you were born in a {hour} hour, your best ideas come while you wash up or fold laundry, so think twice before you leave it all to machines.",
    ],
  ],
  寅: [
    [
      "你生在{hour}时，天将亮没亮，力气来得早，清晨一小时能顶下午两小时。用来回消息，就可惜了。",
      "You were born in a {hour} hour, just before first light, and an hour at dawn is worth two after lunch. Don't spend it on email.",
    ],
    [
      "{hour}时，鸟还没叫，你已经醒了一半，睡不回去就起来，别躺着和枕头讲道理。",
      "In a {hour} hour, the birds aren't up and you half are, and if you can't fall back asleep, there's no use arguing with the pillow.",
    ],
    [
      "{hour}时的人，天一亮就想好了一整天，到中午已经做完大半。下午别再给自己加，去晒晒背。",
      "A {hour} person has planned the day by sunrise and done most of it by noon. Don't add to it after lunch. Go sit in the sun.",
    ],
    [
      "你出生在{hour}时，晚上九点一过，说话就只剩骨头，重要的事请人早点来问。",
      "Since you were born in a {hour} hour, your sentences are down to the bones by nine at night, so people should ask early.",
    ],
  ],
  卯: [
    [
      "你生在{hour}时，太阳刚露头，早饭吃得好不好，决定你一上午的脾气，这件事身边的人早就发现了。",
      "You were born in a {hour} hour, as the sun came up, and a decent breakfast decides your mood until noon, as the people around you worked out long ago.",
    ],
    [
      "{hour}时是开门的钟点，起床先拉窗帘，再说话，你这一天就顺了一半。",
      "A {hour} hour is when doors open: curtains first, conversation second, and half the day is won.",
    ],
    [
      "{hour}时的人，靠窗坐就有精神，背着光坐就打盹。进屋先挑椅子，再挑话题。",
      "A {hour} person is lively by a window and dozes off with their back to it. Choose your chair before your subject.",
    ],
    [
      "你出生在{hour}时，一日之计在出门前那十分钟，钥匙、钱包、心情，三样都摸一摸。",
      "Since you were born in a {hour} hour, your day is made in the ten minutes before you leave, when you should check for keys, wallet, and mood.",
    ],
  ],
  辰: [
    [
      "你生在{hour}时，街上正热闹，你要动起来才算醒，走路出门的那天，人会比平时和气。",
      "You were born in a {hour} hour, with the streets already busy, and you aren't awake until you've moved, which makes you nicer on days when you walk.",
    ],
    [
      "{hour}时，人人在赶路，你早上容易把自己排得太满，少排一件，中午就不用叹气。",
      "In a {hour} hour, everyone's on their way, and you pack too much into the morning, so take one thing out, and lunch comes without a sigh.",
    ],
    [
      "{hour}时的人，早上话最多，中午最能吃，傍晚最想一个人。让身边的人照这个表来找你。",
      "A {hour} person talks most in the morning, eats most at noon, and wants to be alone at dusk. Give people that timetable.",
    ],
    [
      "你出生在{hour}时，一坐久就糊涂，站起来走到门口，想要的那个词就回来了。",
      "Since you were born in a {hour} hour, sitting makes you foggy, and the word you were looking for is waiting by the door.",
    ],
  ],
  巳: [
    [
      "你生在{hour}时，上午最亮的那段，脑子最灵的时候多半在十点前后，把难的放在那里，别拿它去填表。",
      "You were born in a {hour} hour, in the bright middle of the morning, and your head is at its best around ten, which is no time for forms.",
    ],
    [
      "{hour}时日头正往上走，你也是越走越快的人，中间坐下来，喝完一整杯茶。",
      "In a {hour} hour the sun is climbing, and you speed up as you go, so sit down once and finish a whole cup of tea.",
    ],
    [
      "{hour}时的人，十一点以前能把一天的难处都看清，十一点以后就看见了午饭。难处请排在前面。",
      "A {hour} person sees every problem clearly until eleven, and after that sees lunch. Put the problems first.",
    ],
    [
      "你出生在{hour}时，下午容易觉得今天白过了，那是上午太满，回头数一数，就不白了。",
      "Since you were born in a {hour} hour, the day seems wasted by late afternoon, only because the morning was so full, so count what's done.",
    ],
  ],
  午: [
    [
      "你生在{hour}时，日头当顶，精神像中午的光，满，也短。歇二十分钟，下午还能再亮一回。",
      "You were born in a {hour} hour, with the sun straight overhead, and your energy is like noon: full and short. Rest for twenty minutes, and you get a second one.",
    ],
    [
      "{hour}时是饭点，你饿的时候别做决定，也别回那封让你皱眉的信。",
      "A {hour} hour is lunchtime, and when you're hungry, it's better not to decide anything or answer the email that made you frown.",
    ],
    [
      "{hour}时的人，最怕中午一个人吃，随便拉个伴，下午的劲头就有了着落。",
      "A {hour} person hates to eat lunch alone, and with anybody at all across the table, the afternoon is safe.",
    ],
    [
      "你出生在{hour}时，晚上散得早，九点以后像关了一半的店。熟客知道，要买的早点来。",
      "Since you were born in a {hour} hour, you're like a shop that's half closed after nine. The regulars know to come early.",
    ],
  ],
  未: [
    [
      "你生在{hour}时，午后的困劲正浓，三点前后你慢下来，那是钟点到了，站起来走一圈就好。",
      "You were born in a {hour} hour, deep in the afternoon lull, so if you slow down around three, it's only the clock, and a walk around the block will fix it.",
    ],
    [
      "{hour}时适合打个盹，你要是睡了午觉，晚上对谁都多一分耐心。",
      "A {hour} hour is made for a nap, and if you take one, everybody gets a more patient you in the evening.",
    ],
    [
      "{hour}时的人，慢下来才听得清别人说什么，所以好消息、坏消息，都请在茶点的时候讲。",
      "A {hour} person has to slow down to hear what's being said, so both good news and bad news should come with tea.",
    ],
    [
      "你出生在{hour}时，上午说“不知道”，下午就知道了，别在午饭前逼自己表态。",
      "Since you were born in a {hour} hour, what you don't know in the morning, you know by three, so don't make up your mind before lunch.",
    ],
  ],
  申: [
    [
      "你生在{hour}时，影子开始变长，你的第二股劲在下午四点来，活动也好，谈事也好，都放在那时候。",
      "You were born in a {hour} hour, as the shadows grow long, and your second wind comes at four, in time for exercise or a good talk.",
    ],
    [
      "{hour}时，活儿做到了尾声，你收工前爱再添一件，添之前先看看自己的肩膀耸没耸。",
      "In a {hour} hour, the work is winding down, and you like to add one more thing, so first check whether your shoulders are up around your ears.",
    ],
    [
      "{hour}时的人，越到下班越精神，别人收包，你在开新的一页。写个标题，合上，明天它会等你。",
      "A {hour} person wakes up as others pack their bags, and starts a new page. Write the heading, close it, and it'll wait.",
    ],
    [
      "你出生在{hour}时，晚饭前那一小时最好说话，想跟你和好的人，多半挑这时候打来。",
      "Since you were born in a {hour} hour, you're easiest to talk to just before dinner, which is when people call to make up.",
    ],
  ],
  酉: [
    [
      "你生在{hour}时，鸟回窝，店点灯，回家那段路对你很要紧，别拿来打电话，让它只是路。",
      "You were born in a {hour} hour, when birds go home and shops turn on their lights, and the way home matters to you too much to fill it with calls.",
    ],
    [
      "{hour}时该收东西了，你睡前把桌面理干净，第二天醒来会轻半斤。",
      "A {hour} hour is for putting things away, and if you clear the table before bed, you'll wake up lighter.",
    ],
    [
      "{hour}时的人，灯一亮，心就软，白天没答应的，晚上会想再商量。给自己留一次改口的机会。",
      "A {hour} person softens when the lamps go on, and reconsiders what they refused by day. Allow yourself one change of mind.",
    ],
    [
      "你出生在{hour}时，晚饭要吃得像一件正事，站着吃的那天，你会觉得今天没过完。",
      "Since you were born in a {hour} hour, dinner should be an occasion, and a day when you eat standing up doesn't feel finished.",
    ],
  ],
  戌: [
    [
      "你生在{hour}时，门上了闩，灯下有人，晚饭后散步二十分钟，是你最便宜的开心。",
      "You were born in a {hour} hour, with the door locked and a light on, and twenty minutes' walk after dinner is the cheapest happiness you have.",
    ],
    [
      "{hour}时，狗都趴下了，你却常在这会儿想起白天那句话。把它讲给人听，或者写下来，它就不跟你上床。",
      "In a {hour} hour, even the dog has lain down, and that's when you remember what somebody said today. Tell it or write it down, and it won't follow you to bed.",
    ],
    [
      "{hour}时的人，要绕着屋子看一圈才坐得下，门、窗、炉子，都看过了，你的话就多起来。",
      "A {hour} person has to go around the house once before sitting down, and once the door and the stove are checked, you start to talk.",
    ],
    [
      "你出生在{hour}时，夜里听得见别人的心事，自己的要到早上才听见。早上留十分钟给它。",
      "Since you were born in a {hour} hour, you can hear other people's worries at night and your own in the morning. Give those ten minutes.",
    ],
  ],
  亥: [
    [
      "你生在{hour}时，人都静了，热闹过后，你要比别人多一段安静才睡得着，早点离席，没有人会怪你。",
      "You were born in a {hour} hour, when people have gone quiet, and after a party, you need more silence than others before you can sleep, so leave early.",
    ],
    [
      "{hour}时是泡脚的钟点，你的一天是从脚开始放松的，拖鞋要挑双好的。",
      "A {hour} hour is for a hot bath, and since you relax from the feet up, your slippers had better be good ones.",
    ],
    [
      "{hour}时的人，躺下以后才开始一天里最好的一段：想东，想西，想着想着笑了。手机放远，别吵它。",
      "For a {hour} person, the best part of the day begins after lying down, thinking of this and that and smiling. Keep the phone away from it.",
    ],
    [
      "你出生在{hour}时，早上要人轻轻地叫，叫一声，走开，你自己会浮上来。",
      "Since you were born in a {hour} hour, you should be woken softly: one word, and leave, and you'll come up by yourself.",
    ],
  ],
};

/**
 * Stands in for the table of hours when the chart has no hour pillar. With no branch to look up,
 * this is a plain list and not a table by branch. No entry here uses {hour}, and new ones
 * shouldn't either, since this list is reached exactly when there is no pillar to name. It fills
 * the same paragraph under the same label, so the chapter keeps its length and order whether or
 * not the hour is known. Each entry has to make sense alone, and suggests a way to find one's own
 * rhythm, such as noting for a week when one is awake without coffee.
 */
const unknownHours: readonly Pair[] = [
  [
    "你没有填时辰，就自己找找看：一天里哪个钟点不用咖啡也清醒？连记七天，那就是你的时辰。",
    "Your birth hour isn't filled in, so look for it yourself. At what time of day are you awake without coffee? Note it for a week. That's your hour.",
  ],
  [
    "时辰空着，一天的节奏就由你自己来认：是早晨的人，还是半夜的人，冰箱的灯最清楚。",
    "With no birth hour on record, find your own rhythm: the light in the fridge knows whether you're a morning person or a midnight one.",
  ],
  [
    "不知道时辰，也有个办法：想想放长假的第三天，没有闹钟，你几点醒，几点饿。",
    "Without a birth hour, there's another way: on the third day of a long vacation, with no alarm, when do you wake up, and when are you hungry?",
  ],
  [
    "这里本来该讲你出生的钟点。先空着，今晚留意一下，几点开始你说话变慢。",
    "This is where your birth hour would speak. Until then, notice tonight at what time you start talking more slowly.",
  ],
  [
    "时辰还空着，哪天问问家里人，你出生时是吵醒了谁，还是赶上了哪顿饭。",
    "With the hour still missing, ask your family someday whether you woke somebody up or came just in time for a meal.",
  ],
  [
    "没有时辰，就看周末：不设闹钟的那天，你是上午想动，还是晚上想动，力气就在那头。",
    "Without an hour, go by the weekend: on a day with no alarm, see whether you feel like moving in the morning or at night.",
  ],
];

/** How tiredness shows first, by the element that there is most of. */
const tired: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "连藏着的也算上，{most}最重，{least}最轻，你累了先是急：电梯门关得慢，也要按两下。发现自己在按第二下，就该歇了。",
      "{most} weighs most in your chart and {least} least, and tiredness first shows as impatience: you press the elevator button twice. The second press means it's time for a break.",
    ],
    [
      "{most}重、{least}轻的人累了会僵，脖子先知道。把胳膊举过头顶，打一个很大的哈欠，不用管谁看见。",
      "With so much {most} and so little {least}, you get stiff when you're tired, and your neck is the first to say so. Reach up high and yawn as wide as you can. Let them look.",
    ],
    [
      "你身上{most}多{least}少，忙起来停不住，躺下了腿还想走。睡前慢慢走两圈，哄它一下。",
      "There's a lot of {most} in you and little {least}. Even lying down, your legs want to go on. Take two slow laps around the living room and talk them into it.",
    ],
    [
      "{most}多、{least}少，你累的样子是同时开三件事，一件也不肯放。合上两件，剩下的那件会轻下来。",
      "With plenty of {most} and not much {least}, you look tired when you've started three things and won't let go of any. Close two, and the third gets lighter.",
    ],
    [
      "{day}日的盘里{most}这么多，你走路快，吃饭也快，连发呆都发得很快。挑一样慢下来，别的会跟着慢。",
      "With all the {most} in a {day} chart, you walk fast, eat fast, and even daydream fast. Slow down at one of them, and the others follow.",
    ],
    [
      "{most}一多，你累了爱叹气，自己听不见，旁边的人都数到三了。下一口气叹得长一点，叹完站起来。",
      "With this much {most}, you sigh when you're tired and don't hear it. Others have counted three. Make the next one long, and then get up.",
    ],
    [
      "你累的时候说话会抢在别人前头，那是{most}在往外顶，{least}拉不住它。喝口水，水在嘴里的时候，别人就说完了。",
      "When you're tired, you talk over people. That's {most} pushing and {least} unable to hold it. Take a sip of water, and they'll finish while it's in your mouth.",
    ],
    [
      "{most}压着{least}，你坐不住，腿在桌子底下抖。别按住它，带它下楼走一圈。",
      "{most} outweighs {least}, and your knee bounces under the table. Don't hold it down. Take it for a walk around the block.",
    ],
    [
      "你快没电的时候，会忽然想报名学点什么，那是{most}在找出口。先睡一觉，早上还想学，就是真的。",
      "When you're running low, you suddenly want to sign up for a class, which is {most} looking for a way out. Sleep on it. If you still want to in the morning, it's real.",
    ],
    [
      "{least}那么少，没人替{most}踩刹车，你常走到家门口才觉得脚疼。到家先脱鞋，再回消息。",
      "With so little {least}, nothing slows {most} down, and you notice your feet at your own front door. Shoes off first, messages second.",
    ],
    [
      "你累了，话头就多，一句没完又接一句，{most}在抽枝，{least}来不及修。挑一句说完，别的留到明天。",
      "When you're tired, every sentence starts another, with {most} putting out shoots and {least} too slow to prune. Finish one, and save the rest.",
    ],
    [
      "{most}足，{least}少，你一累就嫌屋子小，想开门，想开窗，想搬家。开窗就够了。",
      "With {most} to spare and {least} running short, the room seems too small when you're tired, and you want to move out. Try opening a window.",
    ],
    [
      "你困的时候会越走越快，像要赶在{most}用完以前到家。慢一步，{least}也想跟上。",
      "The sleepier you are, the faster you walk, as if {most} might run out on the way. Slow down, and let {least} catch up.",
    ],
    [
      "{least}压不住{most}，你睡前最后一刻还在列明天的事。列到第三条，笔就放下。",
      "{least} can't hold {most} down, and you're still making lists at lights-out. Put the pen down after the third item.",
    ],
    [
      "累到头了，你反而说“我不累”，说得还挺响，那是{most}在替你逞强。谁听见这句，就该替你关灯。",
      "At the very end of your strength, you announce that you're fine, and that's {most} showing off. Whoever hears it should turn off your lamp.",
    ],
  ],
  fire: [
    [
      "连藏着的也算上，{most}最重，{least}最轻，你累了反而更兴奋，话多，笑得响，躺下才发现心还在跳舞。散场前十分钟就开始慢下来。",
      "{most} weighs most in your chart and {least} least. When you're tired, you get louder and funnier, and lying down, you find your heart's still dancing. Begin to slow down ten minutes before the party ends.",
    ],
    [
      "{most}重、{least}轻的人不怕忙，怕冷场。没人说话的下午你最没劲，打个电话就好了。",
      "With so much {most} and so little {least}, you can take being busy. What drains you is a flat afternoon with no one to talk to. One phone call fixes it.",
    ],
    [
      "你身上{most}多{least}少，累了脸先红，嗓子先哑。把音量调小一格，别人照样听得见。",
      "There's a lot of {most} in you and little {least}. Tired, you get a red face and a hoarse voice. Turn yourself down a notch. They can still hear you.",
    ],
    [
      "{most}多、{least}少，你的疲倦藏在好兴致底下，要到周一早上才露头。周日晚上别再约人了。",
      "With plenty of {most} and not much {least}, your tiredness hides under a good mood and comes out on Monday morning. Keep Sunday nights free.",
    ],
    [
      "{day}日的盘里{most}这么多，你累不累要问手机：到了深夜还在连发五条，就是该睡了。",
      "With all the {most} in a {day} chart, you can read your tiredness off your phone. Five messages in a row after midnight mean bed.",
    ],
    [
      "{most}一多，你越累越不肯散，总说再坐五分钟。替自己约一个会先走的朋友，跟着他走。",
      "With this much {most}, the more tired you are, the less you want to go home. Make friends with somebody who leaves early, and leave with them.",
    ],
    [
      "你累的时候买东西最快，那是{most}想要一点亮。放进购物车，明早再看。",
      "When you're tired, you shop fast, because {most} wants something shiny. Put it in the cart and look again in the morning.",
    ],
    [
      "{most}压着{least}，你累了会把小事讲成大事，讲得很精彩。听见自己用了三个“太”，就去洗澡。",
      "{most} outweighs {least}, and when you're tired, small things become great drama. Once you've said “totally” three times, go take a shower.",
    ],
    [
      "你快没电的时候，灯会一盏一盏全开着，{most}怕暗。反过来，一盏一盏地关，人也跟着静下来。",
      "When you're running low, every lamp in the house is on, since {most} doesn't like the dark. Turn them off one at a time, and you'll quiet down with them.",
    ],
    [
      "{least}那么少，{most}烧到哪里算哪里，你常在车上就睡着了。出门前，给回家的路留一点劲。",
      "With so little {least}, {most} burns until it's gone, and you fall asleep on the ride home. Save something for the way back.",
    ],
    [
      "你累了，主意反而多，全是半夜才好笑的那种，{most}在放烟花。写一个，睡一个。",
      "When you're tired, you have ideas that are only funny at midnight, as {most} lets off fireworks. Write one down, and sleep on it.",
    ],
    [
      "{most}足，{least}少，你说完再见还要在门口聊二十分钟。下回先把外套穿上，人会热得想走。",
      "With {most} to spare and {least} running short, you say goodbye and talk for twenty minutes at the door. Put your coat on first, and you'll get too warm to stay.",
    ],
    [
      "你困的时候眼睛特别亮，谁也看不出来，{most}最会这一手。自己知道就好，悄悄先回。",
      "Your eyes shine when you're sleepy, a trick of {most}, and nobody can tell. You can, so slip away.",
    ],
    [
      "{least}盖不住{most}，你一累就把一句玩笑开过了头。第二天补一句“昨晚是困的”，人家会笑。",
      "{least} can't cover {most}, and when you're tired, one joke goes too far. Say the next day that it was the hour talking.",
    ],
    [
      "累到头了，你会忽然安静，满屋子的人都回头看你，{most}灭得太快。别解释，去喝口水。",
      "At the very end of your strength, you fall silent, and the whole room turns around, because {most} went out so fast. Don't explain, just get some water.",
    ],
  ],
  earth: [
    [
      "连藏着的也算上，{most}最重，{least}最轻，你累了就往沙发里沉，什么都说“明天吧”。先站起来五分钟，再决定是不是真的明天。",
      "{most} weighs most in your chart and {least} least. Tired, you sink into the couch, and everything becomes “tomorrow.” Stand up for five minutes, and then decide if it really is.",
    ],
    [
      "{most}重、{least}轻的人心里有事，会去翻冰箱。饿和烦长得很像，喝口茶，等一等，就分得出来。",
      "With so much {most} and so little {least}, a worry sends you to the fridge. Hunger and worry look alike. Have some tea, wait a bit, and you can tell them apart.",
    ],
    [
      "你身上{most}多{least}少，累了会反复想同一件事。出门换条路走，脑子也跟着换条路。",
      "There's a lot of {most} in you and little {least}. When you're tired, one thought goes round and round. Take a different street, and your head will, too.",
    ],
    [
      "{most}多、{least}少，你累得慢，歇得也慢，一个周末不够用。提前订好假期里什么也不做的那天。",
      "With plenty of {most} and not much {least}, you tire slowly and recover slowly, and a weekend won't do it. Put one day of nothing into your next vacation, in advance.",
    ],
    [
      "{day}日的盘里{most}这么多，你心里一堵就想睡觉。先睡也行，醒来把那件事说给人听，别再盖回去。",
      "With all the {most} in a {day} chart, you want to sleep when something weighs on you. Go ahead. Just tell somebody about it when you wake up.",
    ],
    [
      "{most}一多，你累了会把所有人的事都记在心上，自己的却想不起来。写张单子，第一行写自己的名字。",
      "With this much {most}, you remember everybody's errands when you're tired and none of your own. Write a list with your name on the first line.",
    ],
    [
      "你累的时候最怕有人问“吃什么”，那是{most}不想再动了。定好一个累的晚上专用的菜，不用想。",
      "When you're tired, the worst question is “What's for dinner?” because {most} doesn't want to move again. Have one dish for such evenings, and don't think.",
    ],
    [
      "{most}压着{least}，你坐下来就起不来，外套也不脱。先脱外套，剩下的慢慢说。",
      "{most} outweighs {least}, and once you sit down, you stay there with your coat on. Take off the coat. The rest can wait.",
    ],
    [
      "你快没电的时候，会开始整理不需要整理的东西，{most}想摸到一点实在的。摸够了，就去躺着。",
      "When you're running low, you tidy what was tidy, because {most} wants something solid to hold. Hold it for a while, and then lie down.",
    ],
    [
      "{least}那么少，{most}容易结成块，你一累，肩膀和话都是硬的。热水冲一冲，两样都会化开。",
      "With so little {least}, {most} goes lumpy, and both your shoulders and your words get hard. Hot water softens the two of them.",
    ],
    [
      "你累了，步子变沉，话变短，碗筷放下时却特别轻，{most}怕吵着谁。今天让别人收桌子。",
      "When you're tired, your steps get heavy, and still you set the plates down softly, since {most} doesn't want to disturb. Let somebody else clear the table today.",
    ],
    [
      "{most}足，{least}少，你一累就吃昨天吃过的、看昨天看过的。也行，只是把灯换到另一边。",
      "With {most} to spare and {least} running short, you repeat yesterday's dinner and yesterday's show. That's fine, but try the other end of the couch.",
    ],
    [
      "你困的时候答应得最多，因为{most}不想再商量。先点头说“我记下了”，别说“我来”。",
      "You agree to most things when you're sleepy, since {most} would rather not discuss it. Say “I've noted it,” and not “I'll do it.”",
    ],
    [
      "{least}推不动{most}，你坐在床边，袜子脱了一只，想了半小时。另一只，现在就脱。",
      "{least} can't get {most} to budge, and you've sat on the bed for half an hour with one sock off. Take off the other one.",
    ],
    [
      "累到头了，你会说起很久以前的累，一件一件，{most}都存着。讲给人听，别讲给天花板听。",
      "At the very end of your strength, you remember every other time you were tired, because {most} keeps them all. Tell a person and not the ceiling.",
    ],
  ],
  metal: [
    [
      "连藏着的也算上，{most}最重，{least}最轻，你累了就挑剔起来：杯子没放正，谁的键盘太响。忽然看什么都不顺眼，多半是困了。",
      "{most} weighs most in your chart and {least} least, and when you're tired, you get picky: the cup's in the wrong place, somebody types too loudly. If everything's suddenly annoying, you probably need sleep.",
    ],
    [
      "{most}重、{least}轻的人，累了不吭声，回答越来越短。身边的人要是只听到“嗯”，那是你在说“我想歇会儿”。",
      "With so much {most} and so little {least}, you go quiet when you're tired, and your answers shrink. When all that's left is “Mm,” you mean “I need a rest.”",
    ],
    [
      "你身上{most}多{least}少，肩膀总像挂着衣架。每到整点，把它放下来一回。",
      "There's a lot of {most} in you and little {least}, and your shoulders sit as if there were a hanger in your coat. Let them drop once an hour.",
    ],
    [
      "{most}多、{least}少，你连休息也要排得整齐。留一段不写进日程的空白，别问它有什么用。",
      "With plenty of {most} and not much {least}, even your rest has a schedule. Leave one blank that isn't in the calendar, and don't ask what it's for.",
    ],
    [
      "{day}日的盘里{most}这么多，你累的时候话短、步子重、关门响。听见自己关门响，就坐下喝杯热的。",
      "With all the {most} in a {day} chart, you get short words, heavy steps, and a loud way with doors. When you hear the door, sit down and have something hot.",
    ],
    [
      "{most}一多，你累了会把桌子擦第二遍。抹布放下，那张桌子早就干净了。",
      "With this much {most}, you wipe the table twice when you're tired. Put down the cloth. It was clean the first time.",
    ],
    [
      "你累的时候听不得嚼东西的声音，那是{most}绷得太紧。戴上耳机，什么也不放。",
      "When you're tired, you can't bear the sound of chewing, because {most} is strung too tight. Put on headphones, and play nothing.",
    ],
    [
      "{most}压着{least}，你一累就想把话说死，“从来”“永远”都出来了。这两个词一露面，就改天再谈。",
      "{most} outweighs {least}, and when you're tired, it's all “always” and “never.” If one of those turns up, talk about it another day.",
    ],
    [
      "你快没电的时候，反而会答应得特别干脆，{most}只想早点了结。先说“明早回你”，早上的你公道得多。",
      "When you're running low, you agree to things very crisply, since {most} only wants it over with. Say you'll answer in the morning, when you're much fairer.",
    ],
    [
      "{least}那么少，{most}没人磨圆，你累了连枕头都嫌不平。拍两下，翻个面，算它赢。",
      "With so little {least}, nothing rounds off {most}, and even the pillow has corners. Pat it, turn it over, and let it win.",
    ],
    [
      "你累了，会把一句话说得像通知，{most}替你省了语气。在后面添个“好吗”，屋里就暖两度。",
      "When you're tired, you talk in announcements, because {most} saves on tone. Add “all right?” at the end, and the room gets warmer.",
    ],
    [
      "{most}足，{least}少，你再困也要把被角拉平，拉平了，人也醒了。今晚让它皱着。",
      "With {most} to spare and {least} running short, you smooth the blanket until you're wide awake. Leave the wrinkles in tonight.",
    ],
    [
      "你困的时候数数最准，时钟、台阶、别人说了几次“那个”，{most}停不下来。换成数呼吸，数到哪儿算哪儿。",
      "When you're sleepy, you count everything, from stairs to other people's “ums,” and {most} won't stop. Count breaths, and lose your place.",
    ],
    [
      "{least}润不了{most}，你一累，嗓子干，耐心也干。先喝水，再开口，次序别反。",
      "{least} can't oil {most}, so when you're tired, your throat is dry, and your patience, too. Drink first and speak second.",
    ],
    [
      "累到头了，你会一个人把活儿全收过来，嫌别人做得慢，那是{most}在硬撑。交出去一样，随它做成什么样。",
      "At the very end of your strength, you take the work away from everyone slower, which is {most} being stubborn. Hand one thing back, however it turns out.",
    ],
  ],
  water: [
    [
      "连藏着的也算上，{most}最重，{least}最轻，你累了会走神，钥匙放进冰箱，话说到一半忘了开头。别责怪自己，先去躺一会儿。",
      "{most} weighs most in your chart and {least} least. Tired, you drift: keys in the fridge, sentences without an end. Don't scold yourself. Go lie down.",
    ],
    [
      "{most}重、{least}轻的人夜里想得多。床头放个本子，想到就写，写完告诉自己：它睡在纸上了。",
      "With so much {most} and so little {least}, you think at night. Keep a notepad by the bed, write it down, and tell yourself that it sleeps on the paper now.",
    ],
    [
      "你身上{most}多{least}少，别人的坏心情容易沾到你。进家门先洗把脸，像把外套挂起来。",
      "There's a lot of {most} in you and little {least}, and other people's moods rub off. Wash your face when you get home, as if you were hanging up a coat.",
    ],
    [
      "{most}多、{least}少，你一懒起来像潮退，叫也叫不动。那就随它退，约好一个涨回来的钟点。",
      "With plenty of {most} and not much {least}, your energy goes out like the tide, and calling it won't help. Let it go, and agree on a time for it to come back.",
    ],
    [
      "{day}日的盘里{most}这么多，你累了会什么都想看一点，什么都看不进去。把屏幕扣过来，看看窗外那盏灯。",
      "With all the {most} in a {day} chart, you scroll through everything when you're tired and take in nothing. Turn the screen over, and look at the light across the street.",
    ],
    [
      "{most}一多，你累了会答非所问，人家问几点，你说好啊。那就别聊了，回家。",
      "With this much {most}, you answer the wrong question when you're tired. They ask what time it is, and you say, “Sure.” Go home.",
    ],
    [
      "你累的时候会把同一页书读四遍，{most}在字上面漂过去了。合上它，这一页明天还在。",
      "When you're tired, you read one page four times while {most} floats over the words. Close the book. The page will be there tomorrow.",
    ],
    [
      "{most}压着{least}，你一累就翻旧消息，越翻越往上。翻到去年的时候，把手机放远一点。",
      "{most} outweighs {least}, and when you're tired, you scroll up through old messages. By the time you've reached last year, put the phone out of reach.",
    ],
    [
      "你快没电的时候，澡会越洗越长，{most}回到水里就不想出来。行，那就让它多待五分钟。",
      "When you're running low, your showers get longer, because {most} is back in its element. Fine. Give it five more minutes.",
    ],
    [
      "{least}那么少，{most}没有岸，你常熬到自己也说不清为什么还醒着。给夜晚修一道岸：灯一关，就算靠了港。",
      "With so little {least}, {most} has no banks, and you stay up without knowing why. Build one: when the lamp goes off, you're in port.",
    ],
    [
      "你累了，坐在哪儿就化在哪儿，{most}找着低处就不走。起身以前，先动动脚趾。",
      "When you're tired, you melt into whatever you're sitting on, because {most} has found its level. Before you get up, move your toes.",
    ],
    [
      "{most}足，{least}少，你一累就觉得谁都比你清楚该怎么办。等睡醒了再问，你常常也清楚。",
      "With {most} to spare and {least} running short, everybody seems to know better than you when you're tired. Ask again after some sleep, and you'll know, too.",
    ],
    [
      "你困的时候会把一首歌循环到天黑，{most}在里面打转。换一首有鼓点的，转就停了。",
      "When you're sleepy, you play one song until dark, with {most} going around in it. Something with drums will let you out.",
    ],
    [
      "{least}拦不住{most}，你一累，眼泪和笑都离得近。旁边的人不用劝，递张纸就行。",
      "{least} can't hold {most} back, and when you're tired, tears and laughter are both close by. People needn't say anything, only pass a tissue.",
    ],
    [
      "累到头了，你会听不见别人叫你，连叫三声，{most}已经漂远了。第三声以后，就别再接新的事。",
      "At the very end of your strength, people call you three times, and {most} has drifted off. After the third, take on nothing new.",
    ],
  ],
};

/** How somebody of each day stem likes to move. */
const moves: Record<string, readonly Pair[]> = {
  甲: [
    [
      "动一动的话，{stem}喜欢往上够：爬楼，投篮，把最高那层书架擦一遍，都算。",
      "When it comes to moving, {stem} likes to reach up: stairs, a basketball hoop, or dusting the top shelf will all do.",
    ],
    [
      "{stem}坐久了会缩，站到门框底下，双手往上推一推，像要把屋顶顶高一寸。",
      "{stem} shrinks from sitting, so stand in a doorway and push up against the frame as if you could raise the roof an inch.",
    ],
    [
      "{stem}走路爱挑大路，背挺直，手甩开，走到第三个路口，烦心事就跟不上了。",
      "{stem} likes a wide road, a straight back, and swinging arms, and by the third corner, your worries can't keep up.",
    ],
    [
      "{stem}做什么都想做全套，其实每天只做头一节也行，树也是从头一枝长起的。",
      "{stem} wants to do the whole program, but the first exercise alone will do, since trees start with one branch, too.",
    ],
    [
      "{stem}走熟了一条路，就不爱换，那就天天走它，走到沿路的人都认得你。",
      "{stem} doesn't like to change its route, so take the same one every day, until people along it know you.",
    ],
    [
      "{stem}适合陪别人练，你站在前面做，后面的人就跟着直起了腰。",
      "{stem} makes a good example: when you stand up straight, the people behind you do, too.",
    ],
    [
      "{stem}不爱蹲着忙，那就把活儿挂高一点，晾衣服、擦窗、换灯泡，样样伸展。",
      "{stem} doesn't like to crouch, so choose the high jobs, such as windows, laundry lines, and light bulbs.",
    ],
    [
      "{stem}练上一个月，会忽然停三天，第四天照常出门，就不算断。",
      "After a month, {stem} stops for three days, and if you go out on the fourth, it doesn't count as quitting.",
    ],
  ],
  乙: [
    [
      "动一动的话，{stem}喜欢缠和绕：跳绳，跳舞，在人多的集市里穿来穿去。",
      "When it comes to moving, {stem} likes to wind and weave: jumping rope, dancing, or slipping through a crowded market.",
    ],
    [
      "{stem}不爱一个人练，找个伴，边走边说，走完才发现已经五千步。",
      "{stem} doesn't like to exercise alone, so take a friend along and talk, and you'll be surprised at the distance.",
    ],
    [
      "{stem}练什么都要有个花样，同一套动作做到第四遍，你会自己添两个。",
      "{stem} needs variety, and the fourth time through a routine, you've added two moves of your own.",
    ],
    [
      "{stem}一听见音乐，脚就不归自己管了，那就别管，当它是今天的功课。",
      "When there's music, {stem}'s feet act on their own, so let them, and call it a workout.",
    ],
    [
      "{stem}适合把锻炼藏进别的事里，比如走着去见朋友。",
      "{stem} does well with exercise hidden in something else, such as walking to see a friend.",
    ],
    [
      "{stem}身子软，别人掰不动的地方，你弯得下去，每天早上弯一回，给自己看。",
      "{stem} bends where others can't, so do it once every morning, just to enjoy it.",
    ],
    [
      "{stem}换一双好看的鞋，就多了半个月的劲，劲快没了，换副鞋带也行。",
      "A pretty pair of shoes keeps {stem} going for two weeks, and after that, new laces will do.",
    ],
    [
      "{stem}跟着别人学动作最快，站在第二排，看前面的人怎么转。",
      "{stem} learns by watching, so stand in the second row and see how the first one turns.",
    ],
  ],
  丙: [
    [
      "动一动的话，{stem}喜欢有太阳、有对手、有人喊加油，输赢回家路上就忘了。",
      "When it comes to moving, {stem} wants sun, an opponent, and somebody cheering, and has forgotten the score by the time it's home.",
    ],
    [
      "{stem}不适合关在屋里数次数，把同一套动作搬到户外，你会多做一倍。",
      "{stem} isn't made for counting repetitions indoors, and out in the open, you'll do twice as many.",
    ],
    [
      "{stem}动起来像在过节，叫上三五个人，踢什么、打什么，都无所谓。",
      "When {stem} exercises, it's a holiday: call a few people, and any ball will do.",
    ],
    [
      "{stem}出汗的时候最好看，也最好说话，有事求你的人，应该挑这时候来。",
      "{stem} is at its friendliest in a sweat, which is the time to ask you for a favor.",
    ],
    [
      "{stem}早上最有劲，拉开窗帘先动十分钟，再看手机。",
      "{stem} has the most energy in the morning, so move for ten minutes before you look at your phone.",
    ],
    [
      "{stem}一个人练会无聊，把窗打开，让街上的人都算观众。",
      "{stem} gets bored alone, so open the window and count the whole street as your audience.",
    ],
    [
      "{stem}喜欢带头，那就当那个早上在群里喊一声“走不走”的人。",
      "{stem} likes to lead, so be the one who asks every morning who's coming along.",
    ],
    [
      "{stem}冲得快，忘了喝水，把杯子放在看得见的地方。",
      "{stem} rushes off and forgets to drink, so leave a bottle where you can see it.",
    ],
  ],
  丁: [
    [
      "动一动的话，{stem}喜欢小而准：拉伸，投飞镖，跟着一首歌慢慢做完一套操。",
      "When it comes to moving, {stem} likes it small and exact: stretching, darts, or a slow routine to one song.",
    ],
    [
      "{stem}晚上才想动，晚饭后绕小区两圈，看看谁家的灯亮着。",
      "{stem} feels like moving in the evening, so take two laps after dinner and see whose windows are lit.",
    ],
    [
      "{stem}怕的是大汗淋漓，喜欢的是微微发热，做到手心暖了，就可以停。",
      "{stem} would rather be warm than soaked in sweat, so you may stop when your hands are warm.",
    ],
    [
      "{stem}练的是手上的巧劲：颠乒乓球，转笔，叠纸，练到忘了时间，肩膀也松了。",
      "{stem} likes nimble hands, so bounce a ball on a paddle or fold paper until you forget the time and your shoulders let go.",
    ],
    [
      "{stem}喜欢一个人慢慢来，把灯关小，跟着呼吸伸展一遍。",
      "{stem} likes to take its time alone, so turn down the lights and stretch along with your breath.",
    ],
    [
      "{stem}一次做十五分钟就够，做完留点余味，明天还想来。",
      "Fifteen minutes are enough for {stem}, with a little left over, so that you'll want to come back.",
    ],
    [
      "{stem}喜欢数着自己的脚步走，数乱了就从一开始，走到家刚好忘了烦什么。",
      "{stem} likes to count steps and start over when it loses count, and by the time you're home, you've forgotten what was wrong.",
    ],
    [
      "{stem}练瑜伽也好，擦杯子也好，要的是那一点专心，手稳了，气就匀了。",
      "For {stem}, it may be yoga or polishing glasses, since what does you good is the attention.",
    ],
  ],
  戊: [
    [
      "动一动的话，{stem}喜欢慢而远：背个包走一下午，走到看得见全城的地方坐下。",
      "When it comes to moving, {stem} likes it slow and long: an afternoon with a backpack, up to where you can see the whole town.",
    ],
    [
      "{stem}起身最难，起来了就不难，把鞋放在门口，鞋尖朝外，就等于走了一半。",
      "For {stem}, getting up is the hard part, so put your shoes by the door, and you're halfway there.",
    ],
    [
      "{stem}搬得动重的，跑不了快的，那就搬：书，花盆，朋友家的沙发。",
      "{stem} would rather lift than run, so lift: books, flowerpots, a friend's couch.",
    ],
    [
      "{stem}站着比坐着舒服，接电话、看风景、等人，能站就站。",
      "{stem} feels better standing than sitting, so stand for the phone, the view, and the friend who's late.",
    ],
    [
      "{stem}要有个实在的去处，走去买菜，再走回来，就不觉得是锻炼。",
      "{stem} likes a solid destination, and walking to the store and back doesn't feel like exercise.",
    ],
    [
      "{stem}站桩、撑墙、扛米，越不动的越在行，动得少，照样出汗。",
      "{stem} is best at exercises that hardly move, such as leaning on a wall, and they make you sweat all the same.",
    ],
    [
      "{stem}练什么都要有个老地方，那块草地被你踩出了印，就是成绩。",
      "{stem} needs a regular spot, and the dent you've left in the grass is your score.",
    ],
    [
      "{stem}慢热，头十分钟别下结论，第十一分钟，腿自己会说还行。",
      "{stem} takes a while to warm up, so don't judge before the eleventh minute.",
    ],
  ],
  己: [
    [
      "动一动的话，{stem}喜欢有收成的：翻地，揉面，推着车去把菜买回来。",
      "When it comes to moving, {stem} likes to have something to show for it: digging, kneading, or fetching the groceries on foot.",
    ],
    [
      "{stem}不必去健身房，把家里的活儿做得大一点，弯腰弯到底，就是一节课。",
      "{stem} needs no gym: do the housework in big movements, bend all the way down, and that was a class.",
    ],
    [
      "{stem}为别人动起来最快，替邻居遛一回狗，两边都高兴。",
      "{stem} moves fastest for somebody else, so walk a neighbor's dog, and you'll both be happy.",
    ],
    [
      "{stem}走路爱看脚下，认得每一棵野草，这样走一小时，也不觉得是在锻炼。",
      "{stem} looks at the ground on a walk and knows every weed, and an hour of that doesn't feel like exercise.",
    ],
    [
      "{stem}动起来像串门，走到谁家算谁家，坐一会儿，再走回来。",
      "A walk suits {stem} best with somebody at the end of it, so go and see a friend, sit a while, and walk back.",
    ],
    [
      "{stem}爱边走边捡：一片叶子，一颗石子，口袋满了就往回走。",
      "{stem} picks things up on the way, a leaf or a stone, and turns around when the pockets are full.",
    ],
    [
      "{stem}蹲得住，拔草、擦地、系孩子的鞋带，一天下来，腿比谁都有劲。",
      "{stem} is good at crouching, and weeding, scrubbing, and small shoelaces make strong legs.",
    ],
    [
      "{stem}跟着锻炼的节目做，常做到一半去收衣服，收完回来接着做，也算数。",
      "Halfway through a workout video, {stem} gets up to take in the laundry, and if you come back, it all counts.",
    ],
  ],
  庚: [
    [
      "动一动的话，{stem}喜欢短而狠：冲一段坡，劈几块柴，出一身汗就收工。",
      "When it comes to moving, {stem} likes it short and hard: sprint up a hill, split some wood, and be done.",
    ],
    [
      "{stem}的脾气一多半在胳膊里，搬搬东西，捶捶枕头，说话就好听了。",
      "Most of {stem}'s temper sits in the arms, so carry something or punch a pillow, and you'll be better company.",
    ],
    [
      "{stem}喜欢听见响：球落地，拳到靶，脚步踩在台阶上，一声一声，心就齐了。",
      "{stem} likes to hear it land: a ball, a glove, a foot on the stairs, one beat after another.",
    ],
    [
      "{stem}喜欢有个目标摆在前面：那根电线杆，那块石头，冲过去，摸一下，走回来。",
      "{stem} likes a target, so pick a lamppost, run to it, touch it, and walk back.",
    ],
    [
      "{stem}喜欢数得清的，今天二十下，明天二十一下，慢慢往上加。",
      "{stem} likes numbers that go up: twenty today, and twenty-one tomorrow.",
    ],
    [
      "{stem}练得凶，也要练会停，听见自己喘，就走两步，再来。",
      "{stem} goes hard and has to learn to stop, so when you hear yourself panting, walk a little.",
    ],
    [
      "{stem}讨厌花架子，一根绳、一面墙、一双鞋，就够你练一年。",
      "{stem} hates fancy equipment, and a rope, a wall, and a pair of shoes will last you all year.",
    ],
    [
      "{stem}生闷气的时候别坐着，去把车洗了，洗完车亮，人也亮。",
      "When {stem} is fuming, it shouldn't sit, so wash the car, and you'll both look better.",
    ],
  ],
  辛: [
    [
      "动一动的话，{stem}喜欢好看的：姿势对不对，你比次数更在意，那就对着镜子做五个漂亮的。",
      "When it comes to moving, {stem} likes it beautiful: you care more about form than numbers, so do five perfect ones in front of a mirror.",
    ],
    [
      "{stem}怕吵怕挤，挑清早没人的操场，走在最里面那条线上。",
      "{stem} hates noise and crowds, so go to the track early in the morning and keep to the inside lane.",
    ],
    [
      "{stem}先挑鞋，再挑路，鞋舒服了，你能走到天黑。",
      "{stem} chooses the shoes before the route, and in good shoes, you'll walk until dark.",
    ],
    [
      "{stem}练得少而准，一个平衡站住十秒，比乱动十分钟见效。",
      "{stem} does little and does it well, and ten seconds of perfect balance beat ten minutes of flailing.",
    ],
    [
      "{stem}动起来要有音乐，曲子挑对了，步子自己会准。",
      "{stem} wants the right music, and then the steps take care of themselves.",
    ],
    [
      "{stem}爱记录，小本子上一格一格填得整齐，哪天空着，就画朵花。",
      "{stem} likes to keep a record in neat little boxes, and on a day off, you may draw a flower in one.",
    ],
    [
      "{stem}怕热也怕出丑，那就关上门，拉好帘子，跟着音乐做一套谁也看不见的。",
      "{stem} hates to look silly, so close the door and the curtains and do the one nobody will ever see.",
    ],
    [
      "{stem}动作要领听一遍就懂，做三遍就挑自己的毛病，第四遍闭上眼睛做。",
      "{stem} gets the idea at once and finds fault by the third try, so do the fourth with your eyes closed.",
    ],
  ],
  壬: [
    [
      "动一动的话，{stem}喜欢没有终点：游泳，骑车，沿着河走到想回头为止。",
      "When it comes to moving, {stem} likes it without a finish line: swimming, cycling, or following a river until you feel like turning around.",
    ],
    [
      "{stem}在跑步机上会觉得被骗了，换一条没走过的路，同样的三公里就短了。",
      "On a treadmill, {stem} feels cheated, and on a road you don't know, the same two miles are shorter.",
    ],
    [
      "{stem}动着想得最清楚，带个难题出门，别带答案。",
      "{stem} thinks best in motion, so take a hard question out with you, and leave the answer at home.",
    ],
    [
      "{stem}一个人游，一个人跑，都不闷，因为脑子里一直有人说话。",
      "{stem} can swim or run alone and never gets bored, since there's always a conversation going on inside.",
    ],
    [
      "{stem}在屋里闷了一天，晚上一定要出去走走，走多远，看心情。",
      "After a day indoors, {stem} has to go out in the evening, as far as it feels like going.",
    ],
    [
      "{stem}跟水亲，淋浴、泳池、下雨天的操场，哪样都能让你多动十分钟。",
      "{stem} gets along with water, and a pool or a wet running track is good for ten extra minutes.",
    ],
    [
      "{stem}练什么都三分钟热度，那就备四样，轮着热。",
      "{stem} is keen on everything for three weeks, so have four things and take turns.",
    ],
    [
      "{stem}爱跟着车流、人流、河流走，顺着走出去，逆着走回来，刚好一身汗。",
      "{stem} likes to go with the flow, so let it take you out, and the way back will be your workout.",
    ],
  ],
  癸: [
    [
      "动一动的话，{stem}喜欢轻的：雨后慢慢走，躺着抬抬腿，跟着呼吸数到二十。",
      "When it comes to moving, {stem} likes it light: a slow walk after rain, leg lifts lying down, or twenty quiet breaths.",
    ],
    [
      "{stem}累在心里的时候多，先让脚动起来，脑子会跟在后面松开。",
      "{stem} gets tired in the mind more than in the body, so let the feet go first, and the head will follow.",
    ],
    [
      "{stem}不用定目标，跟着一首慢歌晃到它唱完，就是今天的份。",
      "{stem} needs no goals: sway along to one slow song, and that was today's share.",
    ],
    [
      "{stem}下雨天反而想出门，撑把伞，走得比晴天远。",
      "{stem} feels like going out in the rain, and gets further under an umbrella than on a sunny day.",
    ],
    [
      "{stem}累了不用硬撑，站起来伸伸腰，也算动过了。",
      "{stem} needn't push when it's tired, since getting up for a good stretch counts, too.",
    ],
    [
      "{stem}早上身子沉，先在床上动动脚趾，再动动手指，一样一样叫醒。",
      "{stem} is heavy in the morning, so wake yourself up piece by piece, toes first and then fingers.",
    ],
    [
      "{stem}跟着别人的节奏容易累，戴上耳机，走自己的慢板。",
      "{stem} gets tired at other people's pace, so put on headphones and walk to your own slow tune.",
    ],
    [
      "{stem}动得轻，可是天天动，像滴水，一年下来，你比年初轻快。",
      "{stem} moves lightly and does it every day, like dripping water, and by December, you'll feel the difference.",
    ],
  ],
};

/**
 * Titles for the second half of the chapter, which takes in the moon, the night and the closing
 * words. They are written without any marker, because health puts “## ” in front of the chosen
 * one; an entry that brought its own would end up with two. They use no placeholders, so any of
 * them suits any reader. The paragraphs beneath are chosen separately from the title, so a new
 * title should stay general enough for whatever moon and night lines follow it, as “Evenings”
 * does, and shouldn't promise a particular piece of advice.
 */
const eveningHeadings: readonly Pair[] = [
  ["天黑以后", "After Dark"],
  ["把一天放下来", "Putting Down the Day"],
  ["睡前的一小时", "The Last Hour"],
  ["晚上怎么过", "Evenings"],
];

/** Which season asks more of one, seen from the season of birth. */
const turns: Record<Season, readonly Pair[]> = {
  spring: [
    [
      "{month}月生的人，春天是老家，秋天像出远门，九月起，晚上早一点回屋。",
      "If you were born in a {month} month, spring is home and fall feels like being away, so from September on, be indoors a little earlier.",
    ],
    [
      "{month}月的人喜欢往外伸展，阴雨连着下的日子最难熬，家里备一盏亮一点的灯。",
      "A {month} month likes to stretch, and weeks of rain are the hardest, so keep one really bright lamp.",
    ],
    [
      "生在{month}月，你一开春就活过来，别在头一个晴天就把力气用完。",
      "Born in a {month} month, you come alive with the first warm day, which is no reason to spend all your strength on it.",
    ],
    [
      "{month}月的人，夏天一到就想把事情全做完，七月里留一个什么也不种的星期。",
      "At the first heat, a {month} month wants to get everything done, so leave one week of July unplanted.",
    ],
    [
      "生在{month}月，你怕的是闷，不是冷，冬天也每天开一回窗，数到三十再关。",
      "Born in a {month} month, you mind stuffiness more than cold, so open a window every day in winter, and count to thirty.",
    ],
    [
      "{month}月生的人，换季那几天话多觉少，把晚上的灯早关一刻钟，人就跟上来了。",
      "When the seasons change, people from a {month} month talk more and sleep less, and fifteen minutes of darkness earlier will even it out.",
    ],
  ],
  summer: [
    [
      "{month}月生的人，夏天当家，冬天容易犯懒，天冷的时候，中午出门晒一刻钟太阳。",
      "People born in a {month} month run the summer and slow down in winter, so when it's cold, go out at noon for fifteen minutes of sun.",
    ],
    [
      "{month}月的人热得快，凉下来也要时间，从人堆里回来，先坐一会儿，再接着说话。",
      "A {month} month heats up fast and takes a while to cool, so when you come home from a crowd, sit for a bit before you go on talking.",
    ],
    [
      "生在{month}月，你冬天会想念阳台，那就在屋里留一张朝南的椅子。",
      "Born in a {month} month, you miss the porch all winter, so keep one chair by a south window.",
    ],
    [
      "{month}月的人，一入秋就想给谁都打电话，一天打一个，打到过年正好。",
      "When fall comes, a {month} month wants to call everybody, so call one person a day, and you'll be done by New Year's.",
    ],
    [
      "生在{month}月，你的劲头跟着日头走，冬天把要紧的事往上午挪一挪。",
      "Born in a {month} month, you follow the sun, so in winter, move what matters to the morning.",
    ],
    [
      "{month}月生的人，阴天会无缘无故地没精神，穿件亮色的，先骗过镜子。",
      "A {month} month droops on gray days for no reason, so put on something bright and fool the mirror first.",
    ],
  ],
  autumn: [
    [
      "{month}月生的人，秋天头脑最清楚，春天反而心浮，三四月里，少答应两件事。",
      "People born in a {month} month think most clearly in the fall and are all aflutter in spring, so in March and April, say yes to two things fewer.",
    ],
    [
      "{month}月的人爱干爽，黄梅天会连心情一起发潮，那几周，多换一次床单。",
      "A {month} month likes it dry, and muggy weather makes your mood damp, too, so change the sheets once more in those weeks.",
    ],
    [
      "生在{month}月，你习惯把话收着，天一高，就约个人出去走走，把话也晾一晾。",
      "Born in a {month} month, you keep things folded, so when the sky's high and blue, take a walk with somebody and air them.",
    ],
    [
      "{month}月的人，最热的那几天会和什么都过不去，把难谈的事留到天凉。",
      "In the hottest weeks, a {month} month quarrels with everything, so save hard conversations for cooler air.",
    ],
    [
      "生在{month}月，你到了年底会忽然念旧，翻完那盒照片，记得也拍一张新的。",
      "Born in a {month} month, you turn nostalgic toward the end of the year, and once you're through the box of photos, take a new one.",
    ],
    [
      "{month}月生的人，春天总觉得大家吵，早上出门前，先自己待五分钟。",
      "In spring, everyone seems loud to a {month} person, so have five minutes to yourself before you go out.",
    ],
  ],
  winter: [
    [
      "{month}月生的人，冬天睡得香，夏天睡得碎，热天把晚饭提早一点，夜就长了。",
      "People born in a {month} month sleep well in winter and in bits and pieces in summer, so on hot days, have dinner earlier.",
    ],
    [
      "{month}月的人耐得住冷，耐不住吵，夏天出门，给耳朵留一段没有声音的路。",
      "A {month} month can stand cold better than noise, so in summer, give your ears one quiet stretch of the way.",
    ],
    [
      "生在{month}月，你养精神靠的是攒，别人放假出去玩，你可以放心在家睡一天。",
      "Born in a {month} month, you store up strength, and while others spend the holiday out, you may sleep through a day of it with a clear conscience.",
    ],
    [
      "{month}月的人，春天醒得慢，别人都换了单衣，你再裹两周，没什么不好意思。",
      "A {month} month wakes up late in spring, and if others are in shirtsleeves, you may keep your coat for another two weeks.",
    ],
    [
      "生在{month}月，大太阳底下你容易没主意，要拿主意的事，等到傍晚。",
      "Born in a {month} month, you can't decide things in the blazing sun, so wait until evening.",
    ],
    [
      "{month}月生的人，最怕夏天的聚会一场接一场，去一场，躲一场，谁也不会数。",
      "A {month} person dreads one summer party after another, so go to every second one, since nobody's counting.",
    ],
  ],
};

/**
 * How to end the day, by the element that is wished for, whereas the lines on tiredness go by the
 * element there is most of. One chapter can thus describe the tiredness of metal and then offer
 * the comforts of fire. Each line names {wish} in both languages, and its advice fits the key it
 * is filed under: plants and open windows for wood, lamps and warm feet for fire, fixed places for
 * earth, clear endings for metal, baths and rain for water. The halves needn't match word for
 * word: under earth, the Chinese peels oranges and folds towels, the English just folds towels.
 */
const nights: Record<ElementKey, readonly Pair[]> = {
  wood: [
    [
      "{wish}让你松下来。睡前做几个慢动作，像树把枝子放低，比翻手机管用。",
      "{wish} loosens you up. A few slow stretches before bed, like a tree letting down its branches, do more than your phone.",
    ],
    [
      "对你有益的是{wish}，所以卧室里可以有一盆活的东西，睡前看它一眼，今天就算交代了。",
      "{wish} is good for you, so keep something green in the bedroom. Look at it last thing, and the day's been signed off.",
    ],
    [
      "{wish}是你的补给。晚上想一件明年想做的事，别算怎么做，只是想想。",
      "{wish} is what you run on. In the evening, think of one thing you'd like to do next year. Don't work out how. Just think of it.",
    ],
    [
      "夜里把{wish}请进屋：开一会儿窗，让树的声音进来，再关上睡。",
      "Let some {wish} in at night: open the window, listen to the trees, close it, and sleep.",
    ],
    [
      "让{wish}陪你收工：给明天起一个名字，比如“把窗修好的那天”，然后睡。",
      "Let {wish} see you off: give tomorrow a name, such as “the day the window got fixed,” and go to sleep.",
    ],
    [
      "{wish}能把你从一天里领出来，睡前读两页讲植物、讲远方的书，别读讲成功的。",
      "{wish} leads you out of the day, so read two pages about plants or far places before bed, and none about success.",
    ],
    [
      "{wish}喜欢慢慢伸展，夜里把窗帘留一条缝，让明早的光替你开头。",
      "{wish} likes to unfold slowly, so leave a gap in the curtains, and let the morning begin for you.",
    ],
    [
      "睡前给{wish}五分钟：光脚在屋里走几步，脚趾一个一个张开。",
      "Give {wish} five minutes before bed: walk around barefoot, and spread your toes one by one.",
    ],
    [
      "把今天学会的一样小东西说给自己听，{wish}就当是浇过水了。",
      "Tell yourself one small thing you learned today, and {wish} counts as watered.",
    ],
    [
      "有{wish}在，夜就不用那么整齐，衣服搭在椅背上也睡得着。",
      "With {wish} around, a night needn't be neat, and you can sleep with your clothes over the chair.",
    ],
    [
      "临睡把{wish}放到耳边：听一段林子里的鸟叫，听到分不清有几只。",
      "Let {wish} have your ears at bedtime: play birdsong from some forest until you can't tell how many there are.",
    ],
    [
      "给{wish}松松土，把今天最较劲的那件事改成“明天再试试”。",
      "Loosen the soil around {wish} by changing the day's toughest problem to “I'll try again tomorrow.”",
    ],
  ],
  fire: [
    [
      "{wish}让你松下来。点一盏黄灯，讲一件今天好笑的事，讲给人听，讲给猫听都行。",
      "{wish} loosens you up. Light a warm lamp and tell somebody the funniest thing that happened today. The cat will do.",
    ],
    [
      "对你有益的是{wish}，夜里手脚要暖。热茶也好，厚袜子也好，暖了，心就不乱跑。",
      "{wish} is good for you, so keep your hands and feet warm at night. With tea or thick socks, your mind stops running around.",
    ],
    [
      "{wish}是你的补给。睡前回想一张对你笑过的脸，比数羊快。",
      "{wish} is what you run on. Before you sleep, think of a face that smiled at you today. It's faster than sheep.",
    ],
    [
      "夜里给自己留一点{wish}：一盏小灯，一段笑得出来的节目，看完就关，不看下一集。",
      "Keep a little {wish} for the night: a small lamp and one episode of something funny. One.",
    ],
    [
      "{wish}能把你从一天里领出来，睡前给喜欢的人发一句晚安，发完就放下手机。",
      "{wish} leads you out of the day, so send good night to somebody you like, and then put the phone down.",
    ],
    [
      "让{wish}陪你收工：挑今天最暖的一刻，在心里放大，放到占满整个屋顶。",
      "Let {wish} see you off: take the warmest moment of the day and enlarge it until it covers the ceiling.",
    ],
    [
      "{wish}喜欢有人说话，夜里给远处的朋友留一段语音，他明早听见，正好当早饭。",
      "{wish} likes a voice, so leave a message for a friend far away, who'll have it for breakfast.",
    ],
    [
      "睡前给{wish}五分钟：把脚放进热水里，看水汽怎么往上走。",
      "Give {wish} five minutes before bed: put your feet in hot water, and watch the steam go up.",
    ],
    [
      "把今天说过的最得意的一句，再在心里说一遍，{wish}会跟着你笑。",
      "Say the best line you had today once more in your head, and {wish} will laugh along.",
    ],
    [
      "有{wish}在，夜里醒了也不怕黑，摸到灯绳，亮一下，再睡。",
      "With {wish} around, you can wake up in the dark, find the switch, look at the room, and go back to sleep.",
    ],
    [
      "临睡把{wish}捂在手心里：两只手搓热了，贴在眼睛上，数十下。",
      "Hold {wish} in your hands at bedtime: rub them warm, put them over your eyes, and count to ten.",
    ],
    [
      "给{wish}添一根小柴，想想明天要见的人里，最想见的是哪一个。",
      "Put one more stick on the {wish} by thinking of whom you most look forward to seeing tomorrow.",
    ],
  ],
  earth: [
    [
      "{wish}让你松下来。睡前把明天的衣服放好，碗洗了，门锁了，身体看见这些就肯躺下。",
      "{wish} loosens you up. Lay out tomorrow's clothes, do the dishes, lock the door. Once your body has seen that, it'll lie down.",
    ],
    [
      "对你有益的是{wish}，所以就寝的钟点最好别换。连着三晚准时，你会觉得自己重新有了分量。",
      "{wish} is good for you, so keep one bedtime. After three nights in a row, you'll feel there's more to you again.",
    ],
    [
      "{wish}是你的补给。晚上做一件用手的小事，剥橘子，叠毛巾，心就落了地。",
      "{wish} is what you run on. Do one small thing with your hands in the evening, like folding towels, and your mind comes down to earth.",
    ],
    [
      "夜里靠{wish}安神：睡前摸一摸明天要穿的鞋，鞋头朝外，放好，明天就有了着落。",
      "Let {wish} settle you at night. Set out tomorrow's shoes, toes toward the door, and tomorrow has a place to stand.",
    ],
    [
      "{wish}能把你从一天里领出来，睡前把被子压好四个角，像给一封信封口。",
      "{wish} leads you out of the day, so tuck in all four corners of the blanket, as if you were sealing a letter.",
    ],
    [
      "让{wish}陪你收工：摸摸墙，摸摸桌子，告诉自己，它们明天都还在这里。",
      "Let {wish} see you off: touch the wall, touch the table, and tell yourself that they'll both be here tomorrow.",
    ],
    [
      "{wish}喜欢有着落，夜里把钥匙、眼镜、水杯放回老地方，三声轻响，一天就关好了。",
      "{wish} likes things in their place, so put down the keys, the glasses, and the cup, and after three small sounds, the day's closed.",
    ],
    [
      "睡前给{wish}五分钟：平躺着，从脚跟到后脑勺，数数有几处挨着床。",
      "Give {wish} five minutes before bed: lie flat, and count the places where you touch the mattress.",
    ],
    [
      "把明天的早饭先想好，{wish}有了盼头，就肯睡了。",
      "Decide on tomorrow's breakfast, and {wish}, with something to look forward to, will let you sleep.",
    ],
    [
      "有{wish}在，床单就该用旧的，洗软了的那条，比新的更像家。",
      "With {wish} around, use the old sheets, which have been washed soft and feel more like home than new ones.",
    ],
    [
      "临睡让{wish}压一压：厚一点的被子，不用多暖，沉沉的就好。",
      "Let {wish} weigh you down at bedtime, with a blanket that's more heavy than warm.",
    ],
    [
      "给{wish}一个交代，把今天吃过的三顿饭想一遍，想到晚饭，人就困了。",
      "Report to {wish} by going over today's three meals, and by dinner, you'll be yawning.",
    ],
  ],
  metal: [
    [
      "{wish}让你松下来。睡前把没完的事写成三行，合上本子，那一声“啪”就是下班铃。",
      "{wish} loosens you up. Write what's unfinished in three lines and close the notebook. That little clap is the closing bell.",
    ],
    [
      "对你有益的是{wish}，所以屋里要清爽：窗开一条缝，枕边只留一样东西。",
      "{wish} is good for you, so keep the room clear: the window open a crack, and one single thing on the nightstand.",
    ],
    [
      "{wish}是你的补给。晚上挑一段没有词的音乐，听完整，中间不做别的。",
      "{wish} is what you run on. Pick a piece of music without words and hear it to the end, doing nothing else.",
    ],
    [
      "夜里靠{wish}收心：把今天分成“做完的”和“明天的”两堆，没有第三堆。",
      "Let {wish} close the day. Sort it into two piles, “done” and “tomorrow.” There's no third pile.",
    ],
    [
      "{wish}能把你从一天里领出来，睡前深深吐一口气，吐到底，像把灯拧灭。",
      "{wish} leads you out of the day, so breathe out all the way before you sleep, as if you were turning down a lamp.",
    ],
    [
      "让{wish}陪你收工：桌上只留一本书、一支笔，别的收进抽屉，连同那句没说好的话。",
      "Let {wish} see you off: leave one book and one pen on the table, and put the rest in the drawer, along with that thing you said badly.",
    ],
    [
      "{wish}喜欢一个干脆的句号，夜里对自己说“今天到此为止”，说出声，就别再补了。",
      "{wish} likes a clean ending, so say “That's all for today” aloud, and don't add to it.",
    ],
    [
      "睡前给{wish}五分钟：只听一种声音，钟也好，风扇也好，别的都让它过去。",
      "Give {wish} five minutes before bed: listen to one sound, a clock or a fan, and let the others pass.",
    ],
    [
      "把床头那摞书减到一本，{wish}看着清爽，眼皮就重了。",
      "Cut the pile by your bed down to one book, and with so little to look at, {wish} lets your eyelids drop.",
    ],
    [
      "有{wish}在，夜里凉一点反而好睡，被子盖严，鼻尖留在外头。",
      "With {wish} around, a cool room is best: blanket up to your chin, and your nose outside.",
    ],
    [
      "临睡让{wish}替你关门：房门、柜门、心里那扇，一扇一扇，都轻轻的。",
      "Let {wish} close up at bedtime: the bedroom door, the closet door, and the one in your head, all very softly.",
    ],
    [
      "给{wish}留一件清楚的小事：明天头一个电话打给谁，别的不想。",
      "Leave {wish} one clear thing, which is whom you'll call first tomorrow, and nothing else.",
    ],
  ],
  water: [
    [
      "{wish}让你松下来。洗个慢一点的澡，把今天从头想到尾，想到哪里睡着都可以。",
      "{wish} loosens you up. Take a slow bath and go through the day from the start. You may fall asleep at any point.",
    ],
    [
      "对你有益的是{wish}，所以晚上少定规矩，灯一盏一盏地关，话一句一句地少。",
      "{wish} is good for you, so go easy on rules at night. Turn off the lamps one by one, and let the words thin out.",
    ],
    [
      "{wish}是你的补给。睡前听一会儿雨声，窗外没有，就借录音的。",
      "{wish} is what you run on. Listen to the rain before you sleep. If there's none outside, a recording will do.",
    ],
    [
      "夜里顺着{wish}走：想哭就哭一会儿，想笑就笑一会儿，枕头都接得住。",
      "Go with {wish} at night. Cry a little or laugh a little. The pillow can take either.",
    ],
    [
      "{wish}能把你从一天里领出来，睡前想一条认得的河，从上游慢慢漂下去。",
      "{wish} leads you out of the day, so think of a river you know, and drift down it from the top.",
    ],
    [
      "让{wish}陪你收工：喝半杯温的，闭上眼，想到什么都点点头，不留它过夜。",
      "Let {wish} see you off: drink something warm, close your eyes, and nod to every thought without asking it to stay.",
    ],
    [
      "{wish}喜欢没有形状的时间，夜里留半个钟头，不看钟，想起什么做什么。",
      "{wish} likes time without a shape, so keep half an hour without a clock, and do whatever comes to mind.",
    ],
    [
      "睡前给{wish}五分钟：关了灯，坐在床沿，听听楼里的水管在说什么。",
      "Give {wish} five minutes before bed: sit on the edge of it in the dark, and hear what the pipes are saying.",
    ],
    [
      "把一件想不通的事折成小船，在心里放走，{wish}会带它去下游。",
      "Fold whatever you can't work out into a paper boat, in your mind, and {wish} will take it downstream.",
    ],
    [
      "有{wish}在，睡不着也别数时间，翻个身，当自己在漂。",
      "With {wish} around, don't count the hours when you can't sleep, just turn over and pretend you're floating.",
    ],
    [
      "临睡让{wish}带路：想一条下雨的街，你撑着伞，没有要去的地方。",
      "Let {wish} lead the way at bedtime: think of a street in the rain, with you under an umbrella and nowhere to be.",
    ],
    [
      "给{wish}腾个空碗，把今天听来的别人的事倒出去，只留自己的那一口。",
      "Empty the bowl for {wish} by pouring out what you heard of other people's troubles, and keep only your own sip.",
    ],
  ],
};

/**
 * The last paragraph of the chapter, which sets its tips apart from medicine. Each entry points to
 * a doctor or a checkup by itself, and a new one has to do so too, since no other paragraph is
 * there to say it. Each also carries one personal detail, either {birthYear} or {birthday}, and
 * the same one in both languages. The Chinese lines write 年 after {birthYear} themselves, so the
 * word filled in has to be the bare year, or the character would appear twice. No table key is
 * involved: the list is the same for all charts.
 */
const endings: readonly Pair[] = [
  [
    "这里讲的是习惯，不是病，{birthYear}年用到今天的身体哪里不对，就去看医生。",
    "This is about habits, and if anything's wrong with the body you've had since {birthYear}, see a doctor.",
  ],
  [
    "命盘看不出病来，{birthday}生的人不舒服的时候，也是医生说了算。",
    "A chart can't see illness, and when somebody born on {birthday} doesn't feel well, the doctor has the say.",
  ],
  [
    "把这一章当成一位从{birthYear}年唠叨到今天的朋友；真不舒服，听医生的。",
    "Take this chapter as a friend who has been fussing over you since {birthYear}, and if you're really unwell, listen to a doctor.",
  ],
  [
    "以上是过日子的小节，看病的事，交给医生，体检可以就定在{birthday}前后。",
    "These are small matters, and the large ones belong to your doctor, so have your checkup around {birthday}.",
  ],
  [
    "{birthYear}年出厂的身体没有说明书，有医生，有疑问就去问。",
    "A body from {birthYear} comes without a manual but not without doctors, so ask one when you're in doubt.",
  ],
  [
    "这一章管的是作息，不管病痛，{birthday}出生的人，哪里疼就让医生看哪里。",
    "This chapter is about routines, not pain, and somebody born on {birthday} should show a doctor where it hurts.",
  ],
  [
    "书里的小办法，舒服了就留着，不舒服就停，{birthYear}年的身体自己会投票，拿不准就问医生。",
    "Keep the tips that feel good and drop the others, for a body from {birthYear} has a vote, and a doctor has the final one.",
  ],
  [
    "命盘讲的是脾气，不是病历，{birthday}那天顺便约个体检，两件事就分清了。",
    "A chart describes a temper and isn't a medical record, so book a checkup for your {birthday}, and the two won't get mixed up.",
  ],
];

/**
 * Each inner array of detail is one paragraph, so tiredness and the change of seasons run on
 * together while the heading stands alone. A chart without an hour takes the general list; one
 * with a 午 hour reads the lines under 午. Each call passes its own label, and a new paragraph
 * should bring another. Tables keyed by element or season are checked by the compiler for missing
 * keys, but those for months, hours and stems are keyed by plain strings, so a forgotten or
 * mistyped character there would still compile. The moon lines come ready from the Reader and must
 * follow the evening heading.
 */
export function health({ stem, month, hour, season, most, wish, moon, say, sayOf }: Reader): Chapter {
  return {
    summary: sayOf(birthdays, lineOf(weathers, month), "weather"),
    detail: [
      [say(hour ? lineOf(hours, hour) : unknownHours, "hour")],
      [say(tired[most], "tired"), say(turns[season], "turn")],
      [say(lineOf(moves, stem), "move")],
      [`## ${say(eveningHeadings, "evening heading")}`],
      [say(moon, "moon")],
      [say(nights[wish], "night")],
      [say(endings, "health end")],
    ],
  };
}
