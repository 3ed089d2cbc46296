import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

/** What kind of day the almanac's officer makes it. */
export const officerLines: Record<string, readonly Pair[]> = {
  建: [
    [
      "今天是黄历的「建」日，万事起头：第一步迈小一点，反而迈得出去。",
      "The almanac calls this a day of beginnings. Make the first step so small it can't say no.",
    ],
    [
      "黄历今天写着「建」，像新本子的第一页，字可以写得大一点。",
      "The almanac calls this a day of beginnings, like page one of a new notebook. Write big.",
    ],
    [
      "逢「建」的日子适合开头：先写下第一行，结尾会自己找过来。",
      "Beginnings, says the almanac today. Write line one; the ending will find its own way here.",
    ],
  ],
  除: [
    [
      "今天是黄历的「除」日：抽屉、收件箱、心里那点疙瘩，挑一样清掉。",
      "The almanac calls this a day of clearing out: a drawer, an inbox, a grudge. Pick one.",
    ],
    [
      "黄历今天写着「除」，先从过期的调料开始。",
      "It's clearing-out day in the almanac. Start with the spices that expired two years ago.",
    ],
    [
      "逢「除」的日子，拿走一样东西，屋里就多出一样：地方。",
      "The almanac is all for less today. Whatever you let go of leaves room behind.",
    ],
  ],
  满: [
    [
      "今天是黄历的「满」日，数数已经有的，数到一半你会笑。",
      "The almanac calls this a day of plenty. Start counting what you have; losing count is the point.",
    ],
    [
      "黄历今天写着「满」，像盛到碗边的一碗汤，端稳就好，先别添。",
      "A day of plenty in the almanac, like a bowl filled to the brim: carry it level, add nothing.",
    ],
    [
      "逢「满」的日子，日程多半也满，给自己留一格空着。",
      "Plenty is the almanac's word for today. If your calendar agrees, leave one square of it empty.",
    ],
  ],
  平: [
    [
      "今天是黄历的「平」日，没有大起大落，照常过就是好安排。",
      "The almanac calls this an even day: no hills, no potholes. The usual route will do.",
    ],
    [
      "黄历今天写着「平」，看见歪的就扶一扶：画框、坐姿、语气。",
      "Even is the almanac's word for today. Straighten something: a picture frame, your back, a mix-up.",
    ],
    [
      "逢「平」的日子没什么好报告，后来想念的，偏偏是这种日子。",
      "An even day, and the almanac has little to report. Those are the ones we miss later.",
    ],
  ],
  定: [
    [
      "今天是黄历的「定」日，悬着的事挑一件，给它一句准话。",
      "The almanac calls this a day for settling things. Turn one maybe into a yes or a no.",
    ],
    [
      "黄历今天写着「定」，锅里的水不晃了，底就看得见。",
      "Settle, says the almanac, the way tea leaves do. Give it a minute and you'll see through.",
    ],
    [
      "逢「定」的日子，把那个“改天”换成一个日期。",
      'A settling day in the almanac: whatever you\'ve been calling "soon," give it a date.',
    ],
  ],
  执: [
    [
      "今天是黄历的「执」日，认准一件事，抓住了就先别换手。",
      "The almanac calls this a day for holding on. Choose one thing and keep both hands on it.",
    ],
    [
      "黄历今天写着「执」：扶手可以抓紧，话头可以放一放。",
      "A day for holding on, says the almanac. That includes handrails, promises and your temper.",
    ],
    [
      "逢「执」的日子，上星期随口答应的那件事，记起来了吗？",
      "Hold on, says the almanac. It may mean whatever you said yes to last week.",
    ],
  ],
  破: [
    [
      "今天是黄历的「破」日，适合拆：拆纸箱，拆旧习惯，别拆朋友的台。",
      "The almanac calls this a day of breaking: break a habit, break down some boxes, give someone a break.",
    ],
    [
      "黄历今天写着「破」，新规矩先不立，倒可以废掉一条没人守的旧规矩。",
      "A breaking day in the almanac. Make no new rules; retire an old one nobody follows.",
    ],
    [
      "逢「破」的日子，哪里裂了条缝，先往里看一眼，再拿胶水。",
      "Things may crack today, says the almanac. Take a look inside before you reach for the glue.",
    ],
  ],
  危: [
    [
      "今天是黄历的「危」日，这个字原本是站得高：看得远，也看一眼脚下。",
      "The almanac calls this a day of heights: fine view, mind your step.",
    ],
    [
      "黄历今天写着「危」，翻成白话就是：下楼梯别看手机。",
      "A day of heights in the almanac, which these days means no phone on the stairs.",
    ],
    [
      "逢「危」的日子不用怕，把杯子往桌子里面推一推，就算听劝了。",
      "The almanac asks for care today. Push the mug away from the edge of the table, and you've obeyed.",
    ],
  ],
  成: [
    [
      "今天是黄历的「成」日，差一口气的事，把那口气补上。",
      "The almanac calls this a day of completion. Something of yours is at ninety-five percent; you know what.",
    ],
    [
      "黄历今天写着「成」，做完一件就打个响指，算是典礼。",
      "Completion is the almanac's word for today. Finish one thing and snap your fingers: that's the ceremony.",
    ],
    [
      "逢「成」的日子，事情自己往一处凑，你扶一把就行。",
      "Things want to come together today, says the almanac. Give one of them a hand.",
    ],
  ],
  收: [
    [
      "今天是黄历的「收」日，收衣服、收快递、收心，都合适。",
      "The almanac calls this a day of gathering in: the laundry, the packages, your thoughts.",
    ],
    [
      "黄历今天写着「收」，别人的夸奖也在内，大大方方收下。",
      "Gather in, says the almanac, and that includes compliments. Just take it.",
    ],
    [
      "逢「收」的日子像快打烊的菜场，一样样归回筐里，明天好找。",
      "A gathering-in day, like closing time at a market. Put things back where you'll find them.",
    ],
  ],
  开: [
    [
      "今天是黄历的「开」日，窗打开，话也可以说开。",
      "The almanac calls this a day of opening: windows, jars, conversations.",
    ],
    [
      "黄历今天写着「开」，你以为锁着的那扇门，先推推看。",
      "Open, says the almanac. Try the door before you go looking for the key.",
    ],
    [
      "逢「开」的日子，有封一直没拆的信，今天拆开不扎手。",
      "An opening day in the almanac. That envelope you haven't dealt with bites less than usual.",
    ],
  ],
  闭: [
    [
      "今天是黄历的「闭」日，把门带上，跟自己待一会儿。",
      "The almanac calls this a day of closing. Shut a door, gently, and stay on the quiet side of it.",
    ],
    [
      "黄历今天写着「闭」，店有打烊的时候，人也有。",
      "Closed today, says the almanac. Stores do it every night. So can you.",
    ],
    [
      "逢「闭」的日子适合关上几样：多开的窗口，漏风的抽屉，吵了太久的话题。",
      "A closing day in the almanac: tabs, drawers, and one argument that's been open too long.",
    ],
  ],
};

/** What the old lists favor, put into a day of ours. Burials stay unmentioned. */
export const doingLines: Partial<Record<Doing, readonly Pair[]>> = {
  祭祀: [
    [
      "今天也宜「祭祀」：给老照片擦擦灰，跟里面的人说说近况。",
      "Today also favors honoring ancestors: dust off an old photo and fill them in on the news.",
    ],
    [
      "今天也宜「祭祀」：照外婆的法子做一道菜，就当请她来过了。",
      "Today also favors honoring ancestors, and a family recipe does that nicely.",
    ],
    [
      "今天也宜「祭祀」：爷爷常挂在嘴边的那句话，今天用上一回。",
      "Today also favors honoring ancestors. Quote your grandfather once today, tone of voice included.",
    ],
  ],
  会友: [
    [
      "今天也宜「会友」：不用凑齐一桌，两个人两碗面就成局。",
      "Today also favors seeing friends. Two people and one order of fries make a quorum.",
    ],
    [
      "今天也宜「会友」：老是说“改天”的那位，今天就是改天。",
      'Today also favors seeing friends, and "we should get together sometime" has to land on some day.',
    ],
    [
      "今天也宜「会友」：老朋友的好处，是不用从头讲起。",
      "Today also favors seeing friends, above all the kind who don't need the backstory.",
    ],
  ],
  订盟: [
    [
      "今天也宜「订盟」：一个做饭一个洗碗，说好了就是盟约。",
      'Today also favors making agreements. "You cook, I do the dishes" is a treaty too.',
    ],
    [
      "今天也宜「订盟」：跟自己约一件事，别约五件。",
      "Today also favors making agreements. Strike one deal with yourself, not five.",
    ],
    [
      "今天也宜「订盟」：拉个钩吧，幼稚，可是管用。",
      "Today also favors making agreements, and pinky swears are underrated.",
    ],
  ],
  祈福: [
    [
      "今天也宜「祈福」：默念一个人的名字，愿他今天顺顺当当。",
      "Today also favors prayers: think of one person and wish them an easy day.",
    ],
    [
      "今天也宜「祈福」：愿望别许太大，先许一个好觉。",
      "Today also favors prayers. A small one will do, such as a good night's sleep.",
    ],
  ],
  交易: [
    [
      "今天也宜「交易」：拿一盒饺子换邻居一把青菜，两家都赚。",
      "Today also favors trade: your cookies for the neighbor's tomatoes, and everybody wins.",
    ],
    [
      "今天也宜「交易」：闲在你家的东西，也许有人正到处找。",
      "Today also favors trade. What sits idle at your place may be on somebody's wish list.",
    ],
    [
      "今天也宜「交易」：用一首好歌，换一个好故事。",
      "Today also favors trade: one good song for one good story.",
    ],
  ],
  开市: [
    [
      "今天也宜「开市」：没有铺子，就让搁了很久的小计划开张。",
      "Today also favors opening a business. No store? Open the project you've been sitting on.",
    ],
    [
      "今天也宜「开市」：大声说一句自己会什么，不算吹牛，算吆喝。",
      "Today also favors opening a business, so put up a sign: tell someone what you're good at.",
    ],
  ],
  入学: [
    [
      "今天也宜「入学」：花十分钟看一样你完全不懂的东西，看完还是不懂也行。",
      "Today also favors starting studies. Spend ten minutes on something you know nothing about.",
    ],
    [
      "今天也宜「入学」：最好的老师也许才十二岁，请他教你一样新玩意儿。",
      "Today also favors starting studies, and the best teacher around may be twelve years old.",
    ],
  ],
  嫁娶: [
    [
      "今天也宜「嫁娶」：家里不办喜事，也可以当着别人的面夸身边那位一句。",
      "Today also favors weddings. None on your calendar? Say something nice to someone in front of witnesses.",
    ],
    [
      "今天也宜「嫁娶」：喜糖不一定要等喜事，先吃一颗。",
      "Today also favors weddings. You don't need one to have cake.",
    ],
  ],
  立券: [
    [
      "今天也宜「立券」：该签的那张纸，读到最后一行，再用好笔签上。",
      "Today also favors signing papers. Read to the last line, then use the good pen.",
    ],
    [
      "今天也宜「立券」：口头说好的事写成一行字，以后少一场口舌。",
      "Today also favors signing papers: put that handshake deal into one written line.",
    ],
  ],
  求医: [
    [
      "今天也宜「求医」：那个一直没约的检查，今天打个电话约上。",
      "Today also favors checkups: make the appointment you keep meaning to make.",
    ],
    [
      "今天也宜「求医」：顺便问问爸妈，药还够不够。",
      "Today also favors checkups. Other people's count too, so ask your parents about theirs.",
    ],
  ],
  修造: [
    [
      "今天也宜「修造」：有颗螺丝晃了半年，今天轮到它了。",
      "Today also favors repairs. That wobbly handle has had its fun.",
    ],
    [
      "今天也宜「修造」：灯泡、拉链、一段冷下来的交情，先修哪个都行。",
      "Today also favors repairs: a lightbulb, a zipper, a friendship that went quiet.",
    ],
  ],
  纳财: [
    [
      "今天也宜「纳财」：掏掏去年的大衣口袋，常有惊喜。",
      "Today also favors collecting money. Start with last winter's coat pockets.",
    ],
    [
      "今天也宜「纳财」：有人欠你一杯咖啡，今天提一句。",
      "Today also favors collecting money, and somebody does owe you a coffee.",
    ],
  ],
  求职: [
    [
      "今天也宜「求职」：不打算换工作，也给简历添一行新的。",
      "Today also favors job hunting. Even if you're staying put, add one line to your résumé.",
    ],
    [
      "今天也宜「求职」：找个你羡慕的行当，问问人家一天到底在忙什么。",
      "Today also favors job hunting: ask someone with a job you envy what they actually do all day.",
    ],
  ],
  入宅: [
    [
      "今天也宜「入宅」：一把椅子挪半米，就像搬了新家。",
      "Today also favors settling in. Move one chair, then see who sits there.",
    ],
    [
      "今天也宜「入宅」：给屋里添一样让你想早点回家的东西。",
      "Today also favors settling in. Make one corner of your place worth hurrying home to.",
    ],
  ],
  拆卸: [
    [
      "今天也宜「拆卸」：墙上那张过期的日历，可以退休了。",
      "Today also favors taking things down. Last year's calendar is ready to retire.",
    ],
    [
      "今天也宜「拆卸」：把麻烦拆成零件，一样样摆在桌上看。",
      "Today also favors taking things down, so take the problem down to its parts and lay them on the table.",
    ],
  ],
  扫舍: [
    [
      "今天也宜「扫舍」：床底下那只袜子，今天可以回家了。",
      "Today also favors house cleaning. The other sock is under the bed.",
    ],
    [
      "今天也宜「扫舍」：擦亮一块玻璃就够了，剩下的交给太阳。",
      "Today also favors house cleaning. One window is plenty; the sun does the rest.",
    ],
  ],
  出行: [
    [
      "今天也宜「出行」：去不了远方，就去没走过的那条街。",
      "Today also favors travel. If not far, then down a street you've never taken.",
    ],
    [
      "今天也宜「出行」：早十分钟出门，路就变成了风景。",
      "Today also favors travel. Leave ten minutes early and the road turns into scenery.",
    ],
  ],
  上任: [
    [
      "今天也宜「上任」：给自己封个官，比如今晚的厨房总管。",
      "Today also favors taking up a post. Appoint yourself head of dinner.",
    ],
    [
      "今天也宜「上任」：群里那件没人管的小事，你来当一天组长。",
      "Today also favors taking up a post. Something small needs someone in charge, and you'd be good at it.",
    ],
  ],
  沐浴: [
    ["今天也宜「沐浴」：洗个热水澡，唱歌不收费。", "Today also favors bathing. Singing is included."],
    [
      "今天也宜「沐浴」：换条新毛巾，澡就洗出了新意。",
      "Today also favors bathing. Bring out the good towel.",
    ],
  ],
  纳畜: [
    [
      "今天也宜「纳畜」：自己没养猫狗，摸摸邻居家的也算。",
      "Today also favors taking in animals. Petting someone else's counts.",
    ],
    [
      "今天也宜「纳畜」：家里有毛孩子的，今天多陪它玩五分钟。",
      "Today also favors taking in animals. If one has already taken you in, five extra minutes of play.",
    ],
  ],
  栽种: [
    [
      "今天也宜「栽种」：葱根插进水杯，三天就有回音。",
      "Today also favors planting: stand a scallion root in a glass and give it three days.",
    ],
    [
      "今天也宜「栽种」：埋下一颗果核，忘掉它，等它来提醒你。",
      "Today also favors planting. Bury a seed, forget about it, and let it remind you.",
    ],
  ],
  安床: [
    [
      "今天也宜「安床」：换条干净床单，今晚就像住进了好酒店。",
      "Today also favors placing a bed. Fresh sheets are the easy version.",
    ],
    [
      "今天也宜「安床」：枕头拍松，充电器请到客厅去睡。",
      "Today also favors placing a bed. Fluff the pillow and let the charger sleep in the living room.",
    ],
  ],
  补垣: [
    [
      "今天也宜「补垣」：墙不用补，把不想答应的事挡在外头就行。",
      "Today also favors mending walls, including the one around your free evening.",
    ],
    [
      "今天也宜「补垣」：哪扇窗漏风，塞条毛巾，屋里就暖了一度。",
      "Today also favors mending walls. Find the draft, stuff a towel in it, enjoy the extra degree.",
    ],
  ],
};
