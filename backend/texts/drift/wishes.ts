import type { Pair } from "#/backend/texts/choose";

/** What the app itself wishes whoever pulls the bottle out. */
export const officialWishes: readonly Pair[] = [
  [
    "愿你今晚洗完澡，头发很快就干，被子白天刚晒过。",
    "May your hair dry quickly tonight, and may the sheets still smell of the sun.",
  ],
  ["愿你赶到站台的时候，车门刚好打开。", "May the doors open just as you reach the platform."],
  [
    "愿你找了很久的那样东西，自己从旧外套的口袋里掉出来。",
    "May the thing you've been looking for drop out of the pocket of an old coat.",
  ],
  [
    "愿你今天点的那碗面，汤是烫的，葱花放得很多。",
    "May the noodles you order today come steaming, with too many scallions.",
  ],
  [
    "愿你惦记的老朋友，这会儿刚好打下你的名字。",
    "May the old friend you've been thinking of be typing your name right now.",
  ],
  [
    "愿你在闹钟响之前醒来，然后想起今天不用早起。",
    "May you wake before the alarm, and then remember that it's your day off.",
  ],
  [
    "愿明天的风从背后吹来，路口的绿灯一个接一个。",
    "May the wind be behind you tomorrow, and the lights turn green one after another.",
  ],
  [
    "愿你说出口的那句“对不起”，换回来一句“吃饭了没”。",
    "May your “I'm sorry” be answered with “Have you eaten yet?”",
  ],
  [
    "愿你种的那盆东西，在你快要放弃的早上冒出芽来。",
    "May whatever you planted come up on the very morning you meant to give up on it.",
  ],
  [
    "愿你忙完抬头的时候，窗外还剩一点晚霞。",
    "May there be a little sunset left when you finally look up from your work.",
  ],
  [
    "愿你下次搬家，箱子上的字都写对了，杯子一只也没碎。",
    "May every box be labeled right the next time you move, and not one cup be broken.",
  ],
  [
    "愿你等的那封信不长，第一句就是好消息。",
    "May the letter you're waiting for be short, with the good news in its first line.",
  ],
  [
    "愿你今天有一段路可以慢慢走，手里还捧着半个热红薯。",
    "May part of your way today be slow, with half a hot sweet potato in your hands.",
  ],
  [
    "愿你修了三次的那个东西，第四次一按就亮。",
    "May the thing you've fixed three times light up on the fourth.",
  ],
  ["愿你在人很多的地方，看见有人远远地朝你招手。", "May somebody wave to you from far off in a crowd."],
  ["愿你今晚的梦，醒来还记得，而且很好笑。", "May you remember tonight's dream, and may it be a funny one."],
  [
    "愿你带了伞却没用上，帽子也没被风吹走。",
    "May you carry an umbrella for nothing, and keep your hat on in the wind.",
  ],
  [
    "愿你打开冰箱，看见一盒忘了的酸奶，还没过期。",
    "May you find a forgotten yogurt in the fridge, still good until tomorrow.",
  ],
  [
    "愿你问路时碰见一个热心人，他恰好也往那边走。",
    "May the person you ask for directions be going the same way.",
  ],
  [
    "愿你犹豫很久才发出去的那句话，马上就有了回音。",
    "May the message you took so long to send be answered at once.",
  ],
  ["愿你家楼下那只猫，今天肯让你摸一下。", "May the cat on your street let you pet it today."],
  [
    "愿你翻开一本旧书，看见自己多年前写下的日期，笑了一下。",
    "May you open an old book, find a date in your own handwriting, and smile.",
  ],
  [
    "愿你坐的那趟夜车准点，醒来天刚亮，站台上有人等你。",
    "May your night train be on time, the sky just getting light, and somebody on the platform.",
  ],
  ["愿你这个月的账单，比你估的少一点。", "May this month's bill be a little less than you feared."],
  ["愿你煮的那个鸡蛋，蛋黄正好是你喜欢的样子。", "May your boiled egg turn out exactly the way you like it."],
  [
    "愿你今天去的地方，有人叫得出你的名字，也记得你不吃香菜。",
    "May somebody today know your name, and remember that you don't like cilantro.",
  ],
  ["愿你排的那一队，走得比隔壁快。", "May your line move faster than the one next to it."],
  [
    "愿你终于扫到柜子后面，扫出一颗小时候的弹珠。",
    "May you sweep behind the cupboard at last and find a marble from your childhood.",
  ],
  [
    "愿你在厨房里哼歌，隔壁有人接上了下一句。",
    "May you hum in the kitchen, and may somebody next door know the next line.",
  ],
  [
    "愿你一个人搬不动的那张桌子，有人放下包就过来抬。",
    "May somebody put down their bag and take the other end of that heavy table.",
  ],
  [
    "愿冬天第一口热茶不烫嘴，夏天最后一块西瓜留给你。",
    "May winter's first tea not burn your tongue, and summer's last slice of melon be yours.",
  ],
  ["愿你今天写错的字，都在交出去之前被你看见。", "May you catch every typo today just before you hit send."],
  ["愿你给自己放的那半天假，没有一个电话打进来。", "May nobody call during the half day you've taken off."],
  [
    "愿你随便走进一家小店，吃到想再来一次的味道。",
    "May you walk into some little place by chance and want to come back.",
  ],
  [
    "愿你晾出去的衣服，在下雨前五分钟全收好了。",
    "May you bring in the laundry five minutes before the rain.",
  ],
  [
    "愿你晚归的时候，楼道的灯自己亮了，还有一扇窗没熄。",
    "May the stairway light come on by itself when you're late, with one window still lit.",
  ],
  [
    "愿你送出去的礼物被拆开时，听见一声“你怎么知道”。",
    "May your present be unwrapped with a “How did you know?”",
  ],
  [
    "愿你今天犯的错很小，小到明天就能当笑话讲。",
    "May today's mistake be so small that it makes a good story tomorrow.",
  ],
  [
    "愿你练的那支曲子，今晚能从头弹到尾，只错一个音。",
    "May you play that piece from beginning to end tonight, with only one wrong note.",
  ],
  [
    "愿你从海边捡回来的石头，干了以后还是那么好看。",
    "May the stone you took home from the beach be just as pretty when it's dry.",
  ],
  [
    "愿你不舒服的那天，有人替你削好了一只苹果。",
    "May somebody peel you an apple on the day you're not feeling well.",
  ],
  [
    "愿你收到一张旧照片，里面的人都在笑，你也在。",
    "May somebody send you an old photo in which everybody is laughing, you too.",
  ],
  ["愿你常坐的那个靠窗位置，今天正好空着。", "May your usual seat by the window be free today."],
  [
    "愿你拖了很久的那件小事，动手以后只花了十分钟。",
    "May the little chore you've been putting off take only ten minutes.",
  ],
];
