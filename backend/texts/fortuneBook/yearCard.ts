/*
 * Holds the wording for a single year as constant tables of pairs, Chinese first and English
 * second, and does no choosing or filling in itself. Most tables are keyed by how the year's stem
 * relates to the reader, by tide, or by season and then tide, and Record makes a missing key a
 * type error, though an empty list would still compile. The groups in taboos have no keys, so
 * their order alone carries their meaning and a swap passes the type check. Names in braces are
 * slots for text put in later; {Year} is the form that opens an English sentence. The halves of a
 * pair need not use the same slots: the first 比肩 arrival has {stem} only in English.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Tide } from "#/backend/texts/reading/tides";
import type { Season } from "#/contract/fortune";

// The year on one card, as it also stands where no book has been written.

/** Two characters: pages set them large. For years that suit the reader and for the others. */
export const keywords: Record<TenGod, Record<"bright" | "careful", readonly Pair[]>> = {
  比肩: {
    bright: [
      ["自立", "Footing"],
      ["同行", "Company"],
      ["站稳", "Standing tall"],
    ],
    careful: [
      ["守心", "Own pace"],
      ["认路", "Bearings"],
      ["独处", "Solitude"],
    ],
  },
  劫财: {
    bright: [
      ["相聚", "Gathering"],
      ["合力", "Together"],
      ["热闹", "Full house"],
    ],
    careful: [
      ["分寸", "Good measure"],
      ["留白", "Elbow room"],
      ["分清", "Clear lines"],
    ],
  },
  食神: {
    bright: [
      ["滋味", "Flavor"],
      ["从容", "Ease"],
      ["成熟", "Ripening"],
    ],
    careful: [
      ["慢炖", "Simmering"],
      ["细嚼", "Small bites"],
      ["养气", "Deep breath"],
    ],
  },
  伤官: {
    bright: [
      ["盛放", "Bloom"],
      ["出声", "Voice"],
      ["亮相", "Debut"],
    ],
    careful: [
      ["打磨", "Polishing"],
      ["轻声", "Soft voice"],
      ["收锋", "Soft edges"],
    ],
  },
  偏财: {
    bright: [
      ["开门", "Open doors"],
      ["远行", "Journey"],
      ["遇见", "Encounters"],
    ],
    careful: [
      ["轻装", "Traveling light"],
      ["择路", "Choosing"],
      ["知足", "Enough"],
    ],
  },
  正财: {
    bright: [
      ["收成", "Harvest"],
      ["踏实", "Solid ground"],
      ["耕耘", "Tending"],
    ],
    careful: [
      ["细水", "Drop by drop"],
      ["省力", "Thrift"],
      ["积攒", "Saving up"],
    ],
  },
  偏官: {
    bright: [
      ["破浪", "Full sail"],
      ["登高", "Climbing"],
      ["胆气", "Nerve"],
    ],
    careful: [
      ["缓行", "Slow lane"],
      ["卸担", "Letting go"],
      ["借力", "Helping hands"],
    ],
  },
  正官: {
    bright: [
      ["担当", "In charge"],
      ["守信", "Good name"],
      ["端正", "Upright"],
    ],
    careful: [
      ["循序", "Step by step"],
      ["松绑", "Loosening up"],
      ["量力", "Right size"],
    ],
  },
  偏印: {
    bright: [
      ["深潜", "Deep dive"],
      ["灵光", "Spark"],
      ["独见", "Insight"],
    ],
    careful: [
      ["静养", "Quiet"],
      ["拂尘", "Dusting off"],
      ["内观", "Inward"],
    ],
  },
  正印: {
    bright: [
      ["滋养", "Nourishing"],
      ["师友", "Mentors"],
      ["归巢", "Homecoming"],
    ],
    careful: [
      ["休整", "Rest stop"],
      ["蓄力", "Gathering strength"],
      ["添衣", "Warm coat"],
    ],
  },
};

/** What the year's stem is to the reader. {year} is its pair, {stem} the day stem, such as 乙木. */
export const arrivals: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{year}年走来一个和你很像的伴，你会常常听见自己的声音。",
      "{Year} is made of the same stuff as your {stem}, and you'll hear your own voice more clearly.",
    ],
    [
      "这一年，{stem}的你站在中间，{year}年只管打灯。",
      "This year your {stem} has the middle of the stage, and {year} works the lights.",
    ],
    [
      "{year}年像一面等身的镜子，照出来的都是你自己的主意。",
      "{Year} is a full-length mirror, and the ideas you see in it are your own.",
    ],
  ],
  劫财: [
    [
      "{year}年推开门，带进来一屋子人，你的蛋糕得学着切。",
      "{Year} opens the door and a whole crowd comes in; you'll learn to cut the cake.",
    ],
    [
      "这一年人来人往，有人坐坐就走，有人留下来洗碗。",
      "People come and go this year: some sit down for a minute, and some stay to do the dishes.",
    ],
    [
      "{year}年把{stem}的你和别人写在了同一行，字要写清楚。",
      "{Year} writes your {stem} and somebody else on the same line, so write clearly.",
    ],
  ],
  食神: [
    [
      "{year}年不催人，{stem}的你，手上的东西会慢慢有味道。",
      "{Year} doesn't hurry anyone, and what your {stem} makes will slowly get its flavor.",
    ],
    [
      "这一年不用跑，做得开心的事，自己走得远。",
      "There's no need to run this year; what you enjoy doing goes far by itself.",
    ],
    [
      "{year}年搬来一张大桌子，做菜、做手工、做梦，都摊得开。",
      "{Year} brings a big table, with room to cook, to make things, and to daydream.",
    ],
  ],
  伤官: [
    [
      "{year}年叫{stem}的你话多起来，好的那几句，记得写下来。",
      "{Year} makes your {stem} talkative; write down the good ones.",
    ],
    [
      "这一年你到处看得见可以改的地方，先挑一处动手。",
      "Everywhere you look this year there's something to improve; start with one.",
    ],
    [
      "{year}年给你一支好笔，也给你一张快嘴，出门前看看带的是哪样。",
      "{Year} gives you a good pen and a quick tongue; check which one you're taking along.",
    ],
  ],
  偏财: [
    [
      "{year}年把门都开着，{stem}的你会走到许多没去过的地方。",
      "{Year} leaves all the doors open, and your {stem} will end up in places it's never been.",
    ],
    [
      "这一年像条开满小店的街，可以逛，不用家家都进。",
      "This year is a street full of little shops; stroll, and skip a few.",
    ],
    [
      "{year}年请你出门，行李轻一点，耳朵打开一点。",
      "{Year} invites you out: pack light, and keep your ears open.",
    ],
  ],
  正财: [
    [
      "{year}年是掰着指头数得清的一年，{stem}的你会喜欢这份踏实。",
      "{Year} is a year you can count on your fingers, and your {stem} will like that.",
    ],
    [
      "这一年的好，都是一点点攒的，翻开日历才看得见。",
      "The good in this year adds up so slowly that you'll only see it by turning back the calendar.",
    ],
    [
      "{year}年把日子交到你手里，米是米，柴是柴。",
      "{Year} puts your days into your own hands: bread is bread, and wood is wood.",
    ],
  ],
  偏官: [
    [
      "{year}年给{stem}的你出了几道难题，题目不坏，做完会长个子。",
      "{Year} gives your {stem} a few hard questions; they're good ones, and you'll be taller afterward.",
    ],
    [
      "这一年的风迎面来，头发会乱，人很清醒。",
      "The wind's in your face this year: bad for the hair, good for the head.",
    ],
    [
      "{year}年不跟你客气，你也不必跟它客气。",
      "{Year} doesn't stand on ceremony with you, and you needn't either.",
    ],
  ],
  正官: [
    [
      "{year}年替{stem}的你把椅子摆正了，坐上去，会想把事情做好。",
      "{Year} sets the chair straight for your {stem}; sit down in it, and you'll want to do things right.",
    ],
    [
      "这一年你的话有人当真，所以说之前，自己先当真。",
      "People take your word this year, so take it seriously yourself before you give it.",
    ],
    [
      "{year}年讲规矩，也讲信用，这两样，你本来就有。",
      "{Year} believes in rules and in keeping promises, and you've always had a bit of both.",
    ],
  ],
  偏印: [
    [
      "{year}年把灯调暗了些，{stem}的你正好往里走走。",
      "{Year} turns the lights down a little, which gives your {stem} a chance to look inside.",
    ],
    [
      "这一年有些答案不在人多的地方，在你自己的抽屉里。",
      "Some of this year's answers aren't out among people; they're in your own desk drawer.",
    ],
    [
      "{year}年像一间朝北的书房，安静，光线匀。",
      "{Year} is a room that faces north: quiet, with an even light.",
    ],
  ],
  正印: [
    [
      "{year}年给{stem}的你披了件外套，学点什么，歇口气，都是时候。",
      "{Year} puts a coat around the shoulders of your {stem}: a good time to learn, and to catch your breath.",
    ],
    [
      "这一年有人愿意教你，也有人愿意等你。",
      "There are people who want to teach you this year, and people who don't mind waiting.",
    ],
    [
      "{year}年像外婆家的下午，没人催，桌上有吃的。",
      "{Year} is an afternoon at Grandma's: nobody rushes you, and there's food on the table.",
    ],
  ],
};

/**
 * Advice on how to take the year, by how well it goes: high says to step forward, middle to expect
 * a mixture, low to slow down without calling the year bad. Several lines say "it" or 它 and never
 * name the year, as in "Don't fill it to the brim", so they make sense only after a sentence that
 * has already named it, such as one from arrivals. Unlike arrivals and seasonLines, these lines
 * have no slots in braces, so each reads the same for every year and reader. A new line should fit
 * its tide whatever the stem or season, since neither is a key here.
 */
export const manners: Record<Tide, readonly Pair[]> = {
  high: [
    ["想做的排到前面来，它接得住。", "Move what you want to do to the top of the list; it'll hold."],
    ["力气使得出去，也收得回来，放心往前走。", "Your strength goes out and comes back, so go ahead."],
    [
      "顺的时候多认几个人，以后想起来，都是这一年的。",
      "While it's going well, get to know people; years from now you'll say you met them then.",
    ],
    ["桌上的好东西多，先吃热的。", "There's a lot on the table; start with what's hot."],
    [
      "别把它排满，留几个晚上，专门拿来高兴。",
      "Don't fill it to the brim; keep a few evenings just for being happy.",
    ],
  ],
  middle: [
    ["好坏掺着来，像杂粮饭，越嚼越香。", "It's a mixed loaf, seeds and all, and it gets better as you chew."],
    [
      "不会天天放晴，也用不着天天带伞。",
      "It won't be sunny every day, and you won't need the umbrella every day either.",
    ],
    [
      "平常日子占多数，你的本事也都在平常日子里。",
      "Most of it is ordinary days, which is where you do your best work.",
    ],
    ["有几个月要推一推，有几个月自己会滚。", "Some months want a push, and some roll by themselves."],
    ["照自己的步子走，别看隔壁的表。", "Walk at your own speed, and don't look at anyone else's watch."],
  ],
  low: [
    [
      "走慢一点，路边的都看得清，这也是收成。",
      "Go a little slower and you'll see what grows by the road; that's a harvest, too.",
    ],
    ["少开几扇门，先把屋里弄暖和。", "Open fewer doors, and get the house warm first."],
    [
      "有些事要试两回，第二回往往比头一回好看。",
      "Some things take two tries, and the second one's usually prettier.",
    ],
    [
      "像冬天的地，面上安静，底下在养力气。",
      "It's like a field in winter: quiet on top, and gathering strength below.",
    ],
    [
      "别拿它跟从前比，它要给你的是另一样东西。",
      "Don't hold it up against other years; it has something else for you.",
    ],
  ],
};

/** {best} is the season's best month. */
export const seasonLines: Record<Season, Record<Tide, readonly Pair[]>> = {
  spring: {
    high: [
      [
        "想开头的都在这一季开头，{best}的步子最轻。",
        "Whatever wants to begin, begin it now, most of all in {best}, when your feet are light.",
      ],
      [
        "窗子一开，主意就进来，{best}多备几张纸。",
        "Open the window and ideas walk in; keep some paper handy in {best}.",
      ],
      ["种子撒得匀，{best}那把最肯长。", "Sow evenly, and watch the handful that goes in during {best}."],
    ],
    middle: [
      [
        "天时冷时热，别急着收厚衣服，{best}再换。",
        "It's warm one day and cold the next; wait for {best} before you put the sweaters away.",
      ],
      ["先松土，后下种，{best}动手刚好。", "Loosen the soil first and sow later; {best} is soon enough."],
      ["一件一件来，到{best}，手就热了。", "One thing at a time, and by {best} your hands are warm."],
    ],
    low: [
      ["春困就困一会儿，{best}会醒的。", "If spring makes you sleepy, sleep; you'll be awake by {best}."],
      [
        "别人都在开花，你先长根，{best}透透气。",
        "Everyone else is in bloom and you're growing roots; come up for air in {best}.",
      ],
      ["开头慢，不碍事，{best}再迈大步。", "A slow start does no harm; save the long strides for {best}."],
    ],
  },
  summer: {
    high: [
      [
        "白天长，够你把话说完、把事做完，{best}尤其顺。",
        "The days are long enough to finish what you say and what you do, and {best} goes easiest.",
      ],
      [
        "热闹来找你，{best}的约，挑喜欢的去。",
        "The fun comes looking for you; in {best}, take the invitations you like.",
      ],
      ["果子在长，{best}去数一数。", "The fruit's coming along; go and count it in {best}."],
    ],
    middle: [
      [
        "中午歇一歇，傍晚再出门，{best}有好风。",
        "Rest at noon and go out in the evening; there's a good breeze in {best}.",
      ],
      [
        "雷声大，雨点不一定大，{best}照常晾衣服。",
        "There's more thunder than rain, so hang out the wash in {best} as usual.",
      ],
      ["忙一阵，闲一阵，{best}留给水边。", "Busy, then lazy, then busy; keep some of {best} for the water."],
    ],
    low: [
      [
        "天热人躁，话放凉了再端上来，{best}会好些。",
        "It's hot and so are tempers; let your words cool before you serve them, and look forward to {best}.",
      ],
      ["走有树荫的那半边，{best}再晒太阳。", "Keep to the shady side, and save the sunbathing for {best}."],
      ["出汗的活少揽一件，{best}吹吹风。", "Take on one sweaty job less, and catch the breeze in {best}."],
    ],
  },
  autumn: {
    high: [
      [
        "种下的都有了回音，{best}去收最大的那一筐。",
        "What you planted answers back; bring in the biggest basket in {best}.",
      ],
      [
        "天高，看得远，{best}适合定下一年的方向。",
        "The air's clear and you can see far; {best} is good for choosing a direction.",
      ],
      [
        "手里的东西样样拿得出手，{best}请人来看。",
        "Everything you've made is fit to be seen; invite people in {best}.",
      ],
    ],
    middle: [
      ["一边收，一边扔，{best}屋里最清爽。", "Keep some, toss some, and by {best} the house feels lighter."],
      ["早晚加件衣，{best}多走几步路。", "Take a sweater for the evenings, and some extra steps in {best}."],
      [
        "收成有大有小，{best}先分给近的人。",
        "It's a harvest of all sizes; in {best}, share it with whoever's nearest.",
      ],
    ],
    low: [
      [
        "叶子落了，路反而看得清，{best}再上山。",
        "With the leaves down you can see the path; save the climb for {best}.",
      ],
      [
        "想起旧事就想一会儿，{best}有新鲜的。",
        "If old things come to mind, let them stay a while; {best} has something new.",
      ],
      ["先把过冬的备好，{best}再热闹。", "Get ready for winter first, and have your party in {best}."],
    ],
  },
  winter: {
    high: [
      [
        "外头冷，你屋里最暖和，{best}门口会有很多鞋。",
        "It's cold out and your place is the warm one; expect a lot of shoes at the door in {best}.",
      ],
      [
        "静下来的时候，主意最成形，{best}把它写全。",
        "Ideas take shape when it's quiet; write yours out in full in {best}.",
      ],
      [
        "一年的线头都接得上，{best}打个漂亮的结。",
        "All the loose threads of the year meet; tie a nice bow in {best}.",
      ],
    ],
    middle: [
      [
        "早点回家，晚点起，{best}留一天什么也不排。",
        "Come home early and get up late, and keep one day of {best} with nothing on it.",
      ],
      [
        "炉边适合算旧账，算完就合上，{best}翻新的。",
        "Go over the old accounts by the stove, close the book, and open a new one in {best}.",
      ],
      [
        "雪地里走路慢，脚印清楚，{best}回头看看。",
        "You walk slowly in snow and leave clear footprints; turn around and look at them in {best}.",
      ],
    ],
    low: [
      ["冬天本来就是拿来睡的，{best}再伸懒腰。", "Winter's made for sleeping; stretch in {best}."],
      [
        "少说多喝热汤，{best}的太阳最好。",
        "Talk less and have more soup; the best of the sun comes in {best}.",
      ],
      ["冻住的事别硬掰，{best}会松。", "Don't force what's frozen; it'll give a little in {best}."],
    ],
  },
};

/** {side} is the direction of the noble star that gets on best with the year, {animal} the animal that stands there. */
export const benefactors: readonly Pair[] = [
  [
    "贵人星今年在{side}。往那边去问路、求教，脚步会轻一些；属{animal}的朋友说话，也多听一句。",
    "Your noble star stands in the {side} this year. Go that way to ask or to learn; and if a friend was born in a Year of the {animal}, listen one sentence longer.",
  ],
  [
    "想找人商量，先想想住在{side}边的是谁。属{animal}的人，今年说得出你没想到的那一半。",
    "If you need advice, think who lives to the {side}. Somebody born in a Year of the {animal} may know the half you've missed.",
  ],
  [
    "坐下来谈事，面朝{side}的位子留给自己。身边有属{animal}的人，今年多半是来帮忙的。",
    "When you sit down to talk, take the chair that faces {side}. If there's someone from a Year of the {animal} around, chances are they've come to help.",
  ],
  [
    "出门没主意的时候，就往{side}走。遇见属{animal}的，聊两句，路会变短。",
    "If you don't know where to go, head {side}. Talk to whoever was born in a Year of the {animal}, and the road gets shorter.",
  ],
  [
    "{side}边的窗，今年常开开。属{animal}的老朋友，有一位该联系了。",
    "Open the window on the {side} side often this year. And among your old friends there's one from a Year of the {animal} who's due for a call.",
  ],
];

/** What the year tempts the reader to, by how its stem is akin to the day stem. */
export const taboos: readonly (readonly Pair[])[] = [
  [
    ["别把“不用帮忙”当口头禅", 'Don\'t let "no help needed" become a habit'],
    ["别跟和你一样倔的人比谁先低头", "Don't wait for someone as stubborn as you to go first"],
    ["别拿自己的步子去量别人的路", "Don't measure other people's roads in your own steps"],
    ["别在两个人都饿的时候争谁对", "Don't argue about who's right while you're both hungry"],
  ],
  [
    ["别在气头上按发送", "Don't press send while you're angry"],
    ["别把好听的话都留给外人", "Don't save all your charm for strangers"],
    ["别一晚上开三个新头", "Don't start three new things in one evening"],
    ["别替还没讲完的人接下半句", "Don't finish other people's sentences"],
  ],
  [
    ["别在路上答应坐下来才想得清的事", "Don't say yes on the street to what needs a chair"],
    ["别把行程排到连喝水都要预约", "Don't plan so tightly that a glass of water needs an appointment"],
    ["别用买东西代替睡觉", "Don't shop when what you need is sleep"],
    ["别把答应过自己的事往后挪", "Don't reschedule the promises you made to yourself"],
  ],
  [
    ["别把别人的急，当成自己的急", "Don't take over other people's hurry"],
    ["别用咬牙代替开口", "Don't grit your teeth when you could speak up"],
    ["别在深夜给自己打分", "Don't grade yourself late at night"],
    ["别为了守规矩，忘了规矩是为什么定的", "Don't keep a rule so well that you forget what it was for"],
  ],
  [
    ["别等全都想明白了才动手", "Don't wait to begin until you understand everything"],
    ["别把“再查查资料”当成在做了", "Don't mistake reading up on it for doing it"],
    ["别让别人的好意替你拿主意", "Don't let kindness make your decisions for you"],
    ["别连着三天不出门", "Don't stay in for three days running"],
  ],
];

/**
 * Warnings that suit any reader, so they form one flat list with no grouping by stem, where taboos
 * has a group for each kind of kinship. They keep the same form as the entries there: each Chinese
 * half opens with 别, each English half with "Don't", and neither ends in a full stop, so entries
 * from both tables can stand side by side as items of one list. Keep that form when adding one,
 * and avoid advice that is already in a taboos group, because nothing in these tables guards
 * against the same thought turning up twice. There are no slots to fill, so the text is complete
 * as it stands.
 */
export const commonTaboos: readonly Pair[] = [
  ["别饿着肚子谈要紧事", "Don't talk about important things on an empty stomach"],
  ["别在床上看工作消息", "Don't read messages from work in bed"],
  ["别把道歉写得比错误还长", "Don't let the apology get longer than the mistake"],
  ["别在楼梯上看手机", "Don't look at your phone on the stairs"],
  ["别和没睡醒的人讲道理，包括自己", "Don't reason with anyone half asleep, yourself included"],
  ["别把想见的人排到“忙完以后”", 'Don\'t put the people you miss down for "when things calm down"'],
  ["别一边走路，一边跟昨天吵架", "Don't argue with yesterday while you're walking"],
  ["别把雨伞和耐心都忘在家里", "Don't leave the umbrella and your patience at home on the same day"],
];
