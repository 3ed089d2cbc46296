import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// What the pillars say to the same four themes.

/** Character, by the day stem. */
export const stemLines: Record<string, readonly Pair[]> = {
  甲: [
    [
      "{day}日的{stem}，像一根梁，话说出口就压得住。",
      "The {stem} of a {day} day is a beam in the roof, whose word holds weight.",
    ],
    [
      "{day}日{stem}做主，你站着的时候，别人不知不觉也站直了。",
      "With the {stem} of a {day} day in charge, people stand up straighter around you.",
    ],
    [
      "你是{day}日的{stem}，答应过的事，隔几年还记得。",
      "As the {stem} of a {day} day, you still know years later what you promised.",
    ],
    [
      "{day}日生的{stem}，弯腰帮人可以，低头认错，要想一晚上。",
      "The {stem} of a {day} day bends to help at once, and needs a night before it bends in an argument.",
    ],
  ],
  乙: [
    [
      "{day}日的{stem}，像顺着水渠开的花，到哪儿都找得到一点湿土。",
      "The {stem} of a {day} day is a flower along a ditch that finds a bit of damp earth anywhere.",
    ],
    [
      "{day}日{stem}做主，你说“不”的时候带着笑，可是真的是不。",
      "With the {stem} of a {day} day in charge, you say no with a smile, and it's still a no.",
    ],
    [
      "你是{day}日的{stem}，碰了壁不吵，换个时候，再去问一遍。",
      "As the {stem} of a {day} day, you don't argue with a closed door, and ask again another time.",
    ],
    [
      "{day}日生的{stem}，到了新地方，先看看谁可以一起走。",
      "The {stem} of a {day} day comes to a new place and looks for somebody to walk with.",
    ],
  ],
  丙: [
    [
      "{day}日的{stem}，像推开窗的那一下，屋里忽然有了声音。",
      "The {stem} of a {day} day is the moment a window is pushed open and the room fills with sound.",
    ],
    [
      "{day}日{stem}做主，你的好心情会传染，坏心情也没藏住过。",
      "With the {stem} of a {day} day in charge, your good moods are catching, and your bad ones have never stayed hidden.",
    ],
    [
      "你是{day}日的{stem}，好消息在你这里过不了夜。",
      "As the {stem} of a {day} day, you can't keep good news overnight.",
    ],
    [
      "{day}日生的{stem}，走进冷清的屋子，先开灯，再开口。",
      "The {stem} of a {day} day walks into a quiet house, turns on the lights, and starts talking.",
    ],
  ],
  丁: [
    [
      "{day}日的{stem}，像手电筒的光，照到哪儿，哪儿就被看仔细了。",
      "The {stem} of a {day} day is the beam of a flashlight, under which things get looked at properly.",
    ],
    [
      "{day}日{stem}做主，你记得别人随口说过的愿望，过几个月替他办了。",
      "With the {stem} of a {day} day in charge, you remember a wish that somebody mentioned in passing, and months later you make it happen.",
    ],
    [
      "你是{day}日的{stem}，一屋子人说话，你看得见谁还没开口。",
      "As the {stem} of a {day} day, you notice who hasn't said anything yet.",
    ],
    [
      "{day}日生的{stem}，一次只做一件事，那一件会做得很细。",
      "The {stem} of a {day} day does one thing at a time, and that one with great care.",
    ],
  ],
  戊: [
    [
      "{day}日的{stem}，像一块门前的大石头，孩子爬，老人坐，都行。",
      "The {stem} of a {day} day is the big rock by the front door, for children to climb and old people to sit on.",
    ],
    [
      "{day}日{stem}做主，你不常换主意，所以你换的那一次，人人都会听。",
      "With the {stem} of a {day} day in charge, you rarely change your mind, so when you do, everybody listens.",
    ],
    [
      "你是{day}日的{stem}，大家一慌，会先看看你慌不慌。",
      "As the {stem} of a {day} day, you're the one people look at to see whether they should worry.",
    ],
    [
      "{day}日生的{stem}，话到嘴边先放一放，放过了，常常不用说了。",
      "The {stem} of a {day} day lets a remark rest for a while, and then often doesn't need it.",
    ],
  ],
  己: [
    [
      "{day}日的{stem}，像一块松软的菜地，种下去的都会有个交代。",
      "The {stem} of a {day} day is loose garden soil, in which nothing that's planted gets lost.",
    ],
    [
      "{day}日{stem}做主，你听人说话时点头的次数，刚好让人想继续说。",
      "With the {stem} of a {day} day in charge, you nod just often enough to make people go on talking.",
    ],
    [
      "你是{day}日的{stem}，谁怕冷，谁不吃辣，你都记得，也从来不提。",
      "As the {stem} of a {day} day, you know who's always cold and who can't take spice, and never make a point of it.",
    ],
    [
      "{day}日生的{stem}，样样留一点，所以别人缺什么，都来问你。",
      "The {stem} of a {day} day keeps a little of everything, so people come to you for what they're missing.",
    ],
  ],
  庚: [
    [
      "{day}日的{stem}，像一把好用的开瓶器，别人拧了半天的，你一下就开了。",
      "The {stem} of a {day} day is a good can opener: what others struggle with takes you one turn.",
    ],
    [
      "{day}日{stem}做主，你说“行”就是行，说完就去穿鞋。",
      "With the {stem} of a {day} day in charge, your “okay” means okay, and you're already putting on your shoes.",
    ],
    [
      "你是{day}日的{stem}，宁可当面吵，也不在背后说。",
      "As the {stem} of a {day} day, you'd rather argue face to face than talk behind a back.",
    ],
    [
      "{day}日生的{stem}，看见松了的螺丝，手就痒。",
      "The {stem} of a {day} day can't walk past a loose screw.",
    ],
  ],
  辛: [
    [
      "{day}日的{stem}，像一枚别针，小，可是整件衣服靠它撑着样子。",
      "The {stem} of a {day} day is a pin, quite small, and the whole outfit depends on it.",
    ],
    [
      "{day}日{stem}做主，你送出去的东西，包装纸人家都舍不得扔。",
      "With the {stem} of a {day} day in charge, people keep even the wrapping paper of what you give them.",
    ],
    [
      "你是{day}日的{stem}，一句话要挑过词，才肯说出口。",
      "As the {stem} of a {day} day, you choose your words before you let them out.",
    ],
    [
      "{day}日生的{stem}，出门前总要回头，再把衣领理一理。",
      "The {stem} of a {day} day turns back at the door to fix its collar once more.",
    ],
  ],
  壬: [
    [
      "{day}日的{stem}，像坐长途车的人，窗外一直有新东西看，就一直不困。",
      "The {stem} of a {day} day is on a long bus ride, and wide awake as long as there's something new in the window.",
    ],
    [
      "{day}日{stem}做主，你问路问着问着，就和人聊成了朋友。",
      "With the {stem} of a {day} day in charge, you ask for directions and come away with a friend.",
    ],
    [
      "你是{day}日的{stem}，计划写得很大，路上还会再改大一点。",
      "As the {stem} of a {day} day, you make big plans, and on the way they get bigger.",
    ],
    [
      "{day}日生的{stem}，一条路走过两遍，就想看看旁边那条。",
      "The {stem} of a {day} day walks a road twice and then wants to see the one beside it.",
    ],
  ],
  癸: [
    [
      "{day}日的{stem}，像茶杯上的热气，轻轻的，人一靠近就暖了。",
      "The {stem} of a {day} day is steam from a cup of tea, barely there, and warm when you lean in.",
    ],
    [
      "{day}日{stem}做主，你进门不出声，过一会儿，大家都觉得舒服了一点。",
      "With the {stem} of a {day} day in charge, you come in without a sound, and after a while everyone feels a little better.",
    ],
    [
      "你是{day}日的{stem}，别人还没开口，你已经觉出他心情不好。",
      "As the {stem} of a {day} day, you can feel a mood before anybody has said a word.",
    ],
    [
      "{day}日生的{stem}，想事情爱绕远路，绕回来时，多带了一个主意。",
      "The {stem} of a {day} day thinks in detours, and comes back from them with an idea.",
    ],
  ],
};

/** Feelings, by the kind of god in the day branch: peer, output, wealth, officer, resource. */
export const heartLines: readonly (readonly Pair[])[] = [
  [
    [
      "日支{branch}坐着{palaceStem}，你要的是能并排坐着、谁也不让谁的人。",
      "The day branch {branch} seats {palaceStem}, so you want somebody to sit beside who gives as good as they get.",
    ],
    [
      "{branch}里是{palaceStem}，你难过时想要的是有人陪着难过，不是有人教。",
      "With {palaceStem} in the day branch {branch}, you want company when you're sad, and no lessons.",
    ],
    [
      "{palaceStem}守着{branch}，你和亲近的人抢东西吃，抢完了都高兴。",
      "{palaceStem} is at home in the day branch {branch}, and you steal food from the people you love, who steal it back.",
    ],
    [
      "日支{branch}带着{palaceStem}，你受了委屈不用人哄，只想听一句“换了我也生气”。",
      "The day branch {branch} comes with {palaceStem}, and when you've been hurt, you'd rather hear “I'd be angry, too” than be soothed.",
    ],
    [
      "{branch}里有个{palaceStem}，你喜欢谁，就想跟他学一样本事。",
      "There's {palaceStem} in the day branch {branch}, and when you like people, you want to learn what they're good at.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你的喜欢藏不住，会变成一道菜、一句俏皮话。",
      "The day branch {branch} seats {palaceStem}, so affection escapes you as a dish or a quip.",
    ],
    [
      "{branch}里是{palaceStem}，你难过了要说、要唱、要做点什么，闷着才会坏。",
      "With {palaceStem} in the day branch {branch}, sadness has to come out as talk or song, and only goes bad when it's kept in.",
    ],
    [
      "{palaceStem}守着{branch}，谁能把你逗笑，谁就离你很近了。",
      "{palaceStem} is at home in the day branch {branch}, and whoever can make you laugh is already close.",
    ],
    [
      "日支{branch}带着{palaceStem}，你一高兴，就想做点什么分给大家。",
      "The day branch {branch} comes with {palaceStem}, and when you're happy, you make something and hand it around.",
    ],
    [
      "{branch}里有个{palaceStem}，心事两天没处说，你连饭都吃不香。",
      "There's {palaceStem} in the day branch {branch}, and after two days with nobody to tell, food has no taste.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你爱一个人，会先看看他的鞋合不合脚。",
      "The day branch {branch} seats {palaceStem}, so when you love someone, you check if their shoes fit.",
    ],
    [
      "{branch}里是{palaceStem}，你的安全感是摸得着的：钥匙，车票，说好的时间。",
      "With {palaceStem} in the day branch {branch}, you like security that you can touch: a key, a ticket, a time agreed on.",
    ],
    [
      "{palaceStem}守着{branch}，你难过时会去买菜、擦灶台，手一忙，心就松。",
      "{palaceStem} is at home in the day branch {branch}, and when you're sad, you shop and scrub, and busy hands make a lighter heart.",
    ],
    [
      "日支{branch}带着{palaceStem}，说好的事忽然变了，你要难过好一阵。",
      "The day branch {branch} comes with {palaceStem}, and when a plan falls through, it takes you a while to get over it.",
    ],
    [
      "{branch}里有个{palaceStem}，心里一乱，你就先把桌子理出一角。",
      "There's {palaceStem} in the day branch {branch}, and you calm down by clearing one corner of the table.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你对越亲的人，要求越高，对自己最高。",
      "The day branch {branch} seats {palaceStem}, so you expect most of the people who are closest, and more than that of yourself.",
    ],
    [
      "{branch}里是{palaceStem}，你难过时先问自己该不该难过，这一步可以省掉。",
      "With {palaceStem} in the day branch {branch}, you ask yourself if you're allowed to be sad, a step you could skip.",
    ],
    [
      "{palaceStem}守着{branch}，你答应陪谁去医院、去车站，就一定在。",
      "{palaceStem} is at home in the day branch {branch}, and if you've promised to come along to the doctor or the station, you're there.",
    ],
    [
      "日支{branch}带着{palaceStem}，心里再乱，答应了的那顿饭，你还是会去。",
      "The day branch {branch} comes with {palaceStem}, and however you feel, you'll keep a dinner date.",
    ],
    [
      "{branch}里有个{palaceStem}，别人说你一句重话，你会先查查自己是不是真错了。",
      "There's {palaceStem} in the day branch {branch}, and a harsh word sends you checking whether it's true.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你最想听见的，是有人问一句“你呢”。",
      "The day branch {branch} seats {palaceStem}, and what you most like to hear is “And you?”",
    ],
    [
      "{branch}里是{palaceStem}，你难过时想被裹起来：毯子，旧歌，老地方。",
      "With {palaceStem} in the day branch {branch}, you want to be wrapped up when you're sad: a blanket, an old song, the usual place.",
    ],
    [
      "{palaceStem}守着{branch}，你记得每个人难过时爱吃什么，轮到自己，却说随便。",
      "{palaceStem} is at home in the day branch {branch}, so you know everybody's comfort food, and when it's your turn, you say you don't mind.",
    ],
    [
      "日支{branch}带着{palaceStem}，有人记得你上回说过的话，你就安心了。",
      "The day branch {branch} comes with {palaceStem}, and you feel safe with people who remember what you said last time.",
    ],
    [
      "{branch}里有个{palaceStem}，累了，你会想回小时候的家，想一想也好。",
      "There's {palaceStem} in the day branch {branch}, and when you're tired, you go back to the house you grew up in, if only in your mind.",
    ],
  ],
];

/** Speech, by the weight of `{output}`, the element that the day stem feeds. */
export const voiceLines: Record<"light" | "even" | "heavy", readonly Pair[]> = {
  light: [
    [
      "往外说的{output}生在{month}月，很轻，话少，所以每句都有人等。",
      "{output}, which speaks for you, is light in a {month} month: you say little, and people wait for it.",
    ],
    [
      "你{month}月的{output}不多，想法要在心里放熟了才肯出来，别人以为你没意见。",
      "There isn't much {output} in a {month} month, and your ideas ripen indoors, while others think you have none.",
    ],
    [
      "{month}月里代你开口的{output}很安静，你写下来的，比说出来的好一倍。",
      "The {output} that talks for you in a {month} month is quiet, and you're twice as good on paper.",
    ],
    [
      "{month}月的{output}轻，你不爱抢话，可是散会时，总有人来问你怎么看。",
      "With so little {output} in a {month} month, you never fight for the floor, and after the meeting, someone always asks what you think.",
    ],
    [
      "{month}月给你的{output}少，人多时你听得多，回家路上才想好该说什么。",
      "With little {output} from a {month} month, you listen in a crowd, and know what to say on the way home.",
    ],
    [
      "说话归{output}管，它在{month}月里淡淡的，你夸人只夸一句，人家能记很久。",
      "{output} looks after your words, and it's faint in a {month} month: you pay one compliment, and people keep it for years.",
    ],
  ],
  even: [
    [
      "往外说的{output}在{month}月里不多不少，你知道什么时候开口，也知道什么时候喝茶。",
      "{output}, which speaks for you, is in good measure in a {month} month: you know when to talk and when to drink your tea.",
    ],
    [
      "你{month}月的{output}刚好，讲一件事，三分钟，有头有尾。",
      "A {month} month gave you just enough {output} for a story of three minutes with a beginning and an end.",
    ],
    [
      "{month}月里代你开口的{output}很匀，上台不抖，下台也不飘。",
      "The {output} that talks for you in a {month} month is steady: no shaking on stage, and no floating afterward.",
    ],
    [
      "{month}月的{output}匀，你传话不走样，所以两边都爱托你带话。",
      "With an even share of {output} from a {month} month, you pass on messages without changing them, so both sides trust you with theirs.",
    ],
    [
      "{month}月给你的{output}够用，开会轮到你，你说完，大家就知道下一步了。",
      "With a fair share of {output} from a {month} month, you say your part in a meeting, and people know what comes next.",
    ],
    [
      "说话归{output}管，它在{month}月里平平稳稳，你吵架也能把一句话说完整。",
      "{output} looks after your words, and it's steady in a {month} month: even in a quarrel, you finish your sentences.",
    ],
  ],
  heavy: [
    [
      "往外说的{output}生在{month}月，很重，你脑子里总有下一句排着队。",
      "{output}, which speaks for you, is heavy in a {month} month, and there's always a next sentence standing in line.",
    ],
    [
      "你{month}月的{output}多，不说就难受，说了又嫌说多，散步时讲给树听也行。",
      "There's a lot of {output} in a {month} month: not talking hurts, and afterward you've said too much, so try it on the trees.",
    ],
    [
      "{month}月里代你开口的{output}嗓门大，你打个招呼，整条走廊都知道你来了。",
      "The {output} that talks for you in a {month} month is loud, and when you say hello, the whole hallway knows.",
    ],
    [
      "{month}月的{output}重，你随手写的东西，别人截了图存着。",
      "With so much {output} from a {month} month, even what you jot down gets saved by other people.",
    ],
    [
      "{month}月给你的{output}足，你打电话会站起来，走着讲完。",
      "With plenty of {output} from a {month} month, you get up during a phone call and finish it walking.",
    ],
    [
      "说话归{output}管，它在{month}月里很旺，你讲一件事，手也跟着讲。",
      "{output} looks after your words, and it's strong in a {month} month: when you tell a story, your hands tell it, too.",
    ],
  ],
};

/** What takes long to learn, by the god of the pattern. */
export const taskLines: Record<TenGod, readonly Pair[]> = {
  比肩: [
    [
      "{month}月立的格局落在{work}，一路要学的是：自己站稳，也让旁边的人站稳。",
      "A {month} month built your chart on the {work}, and the lesson is to stand on your own feet and leave room for the feet beside you.",
    ],
    [
      "{month}月里{work}当家，你的路是自己踩出来的，难的是哪天愿意走别人修好的。",
      "With the {work} in charge of a {month} month, you trod your own path, and the hard part is taking one that somebody else has paved.",
    ],
    [
      "{month}月给你的格局是{work}，你习惯自己来，要学的是把一件事交给别人，还睡得着。",
      "A {month} month gave you the {work}: you do things yourself, and what you learn is to hand one over and still sleep.",
    ],
  ],
  劫财: [
    [
      "{month}月立的格局落在{work}，一路要学的是：分得痛快，也留得住。",
      "A {month} month built your chart on the {work}, and the lesson is to share gladly and keep something back.",
    ],
    [
      "{month}月里{work}当家，人来人往里，你要认出哪几位会陪你到散场。",
      "With the {work} in charge of a {month} month, people come and go, and you learn to tell who'll stay until the end.",
    ],
    [
      "{month}月给你的格局是{work}，你朋友多，约会多，要学的是先做留给自己的那一件。",
      "A {month} month gave you the {work}: with so many friends and plans, what you learn is to do your own thing first.",
    ],
  ],
  食神: [
    [
      "{month}月立的格局落在{work}，一路要学的是：把喜欢的事，一直喜欢下去。",
      "A {month} month built your chart on the {work}, and the lesson is to go on liking what you like.",
    ],
    [
      "{month}月里{work}当家，你喜欢慢慢做，功课是到了日子，就拿出来给人看。",
      "With the {work} in charge of a {month} month, you like to take your time, and the task is to show people the result when it's due.",
    ],
    [
      "{month}月给你的格局是{work}，你会过舒服的日子，要学的是碰上不舒服的那段，也不绕开。",
      "A {month} month gave you the {work}: you know how to make life pleasant, and what you learn is not to walk around the part that isn't.",
    ],
  ],
  伤官: [
    [
      "{month}月立的格局落在{work}，一路要学的是：把话说亮，不把人说暗。",
      "A {month} month built your chart on the {work}, and the lesson is to make the point shine without putting anyone in the shade.",
    ],
    [
      "{month}月里{work}当家，哪里不好你一眼就看见，功课是接着说出怎样会更好。",
      "With the {work} in charge of a {month} month, you see at once what's wrong with a thing, and the task is to go on and say what would be better.",
    ],
    [
      "{month}月给你的格局是{work}，你脑子快，嘴也快，要学的是等别人讲完，再讲你那个更好的。",
      "A {month} month gave you the {work}: you think fast and talk fast, and what you learn is to let others finish before you offer the better idea.",
    ],
  ],
  偏财: [
    [
      "{month}月立的格局落在{work}，一路要学的是：到处是路，挑一条走到头。",
      "A {month} month built your chart on the {work}, and the lesson is to take one of all those roads to its end.",
    ],
    [
      "{month}月里{work}当家，你认识半座城的人，功课是让其中几位真的认识你。",
      "With the {work} in charge of a {month} month, you know half the town, and the task is letting a few of them know you.",
    ],
    [
      "{month}月给你的格局是{work}，你手上总有好几样事，要学的是哪几样可以放下。",
      "A {month} month gave you the {work}: you always have several things going, and what you learn is which of them to put down.",
    ],
  ],
  正财: [
    [
      "{month}月立的格局落在{work}，一路要学的是：一砖一瓦之外，也给自己开扇窗。",
      "A {month} month built your chart on the {work}, and the lesson is to put a window in all that brickwork.",
    ],
    [
      "{month}月里{work}当家，你每天都想做成点什么，功课是哪天什么也没做，也不怪自己。",
      "With the {work} in charge of a {month} month, you want something to show for every day, and the task is to forgive yourself for a day without.",
    ],
    [
      "{month}月给你的格局是{work}，你样样做得稳，要学的是偶尔试一样没有把握的。",
      "A {month} month gave you the {work}: you're steady in everything, and what you learn is to try something now and then that you aren't sure of.",
    ],
  ],
  偏官: [
    [
      "{month}月立的格局落在{work}，一路要学的是：难关过完，把盔甲挂起来。",
      "A {month} month built your chart on the {work}, and the lesson is to hang up the armor once the battle's over.",
    ],
    [
      "{month}月里{work}当家，你总被派去最难的地方，功课是学会说“这次换个人”。",
      "With the {work} in charge of a {month} month, you get sent where it's hardest, and what you have to learn is “Somebody else this time.”",
    ],
    [
      "{month}月给你的格局是{work}，你越难越来劲，要学的是不难的日子怎么过。",
      "A {month} month gave you the {work}: you're at your best when it's hard, and what you learn is how to spend the easy days.",
    ],
  ],
  正官: [
    [
      "{month}月立的格局落在{work}，一路要学的是：守规矩，也守住自己那点不一样。",
      "A {month} month built your chart on the {work}, and the lesson is to keep the rules and also your own small difference.",
    ],
    [
      "{month}月里{work}当家，人人信得过你，功课是问问自己信不信得过自己。",
      "With the {work} in charge of a {month} month, everyone trusts you, and the task is to ask whether you do.",
    ],
    [
      "{month}月给你的格局是{work}，别人的期待你都接得住，要学的是认出哪一样是你自己想要的。",
      "A {month} month gave you the {work}: you can live up to what people expect, and what you learn is which of it you want yourself.",
    ],
  ],
  偏印: [
    [
      "{month}月立的格局落在{work}，一路要学的是：把一个人想通的事，讲给第二个人听。",
      "A {month} month built your chart on the {work}, and the lesson is to tell a second person what you worked out alone.",
    ],
    [
      "{month}月里{work}当家，你的路偏，风景好，功课是隔一阵给家里寄张照片。",
      "With the {work} in charge of a {month} month, your road is remote and the view is good, and the task is to send home a picture now and then.",
    ],
    [
      "{month}月给你的格局是{work}，你想得深，要学的是想到七成就开口。",
      "A {month} month gave you the {work}: you think things through, and what you learn is to speak up at seventy percent.",
    ],
  ],
  正印: [
    [
      "{month}月立的格局落在{work}，一路要学的是：受过的照顾，换个样子传下去。",
      "A {month} month built your chart on the {work}, and the lesson is to pass on the care you were given, in a form of your own.",
    ],
    [
      "{month}月里{work}当家，你总想再准备一下，功课是带着没准备好的那部分上路。",
      "With the {work} in charge of a {month} month, you'd like to prepare a little longer, and the task is to set out with the unprepared part in your bag.",
    ],
    [
      "{month}月给你的格局是{work}，你会照顾人，要学的是也让别人照顾你。",
      "A {month} month gave you the {work}: you look after people, and what you learn is to let them look after you.",
    ],
  ],
};
