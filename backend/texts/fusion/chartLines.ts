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
  ],
  庚: [
    [
      "{day}日的{stem}，像开罐头的那一声，干脆，里面的东西就能吃了。",
      "The {stem} of a {day} day is the snap of a can being opened, after which there's something to eat.",
    ],
    [
      "{day}日{stem}做主，你说“行”就是行，说完就去穿鞋。",
      "With the {stem} of a {day} day in charge, your “okay” means okay, and you're already putting on your shoes.",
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
  ],
  壬: [
    [
      "{day}日的{stem}，像一条跑夜路的长途车，窗外一直在换。",
      "The {stem} of a {day} day is a night bus on a long route, with something new in the window all the time.",
    ],
    [
      "{day}日{stem}做主，你问路问着问着，就和人聊成了朋友。",
      "With the {stem} of a {day} day in charge, you ask for directions and come away with a friend.",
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
      "With {palaceStem} in {branch}, you want company when you're sad, and no lessons.",
    ],
    [
      "{palaceStem}守着{branch}，你和亲近的人抢东西吃，抢完了都高兴。",
      "{palaceStem} minds {branch}, and you steal food from the people you love, who steal it back.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你的喜欢藏不住，会变成一道菜、一句俏皮话。",
      "The day branch {branch} seats {palaceStem}, so affection escapes you as a dish or a quip.",
    ],
    [
      "{branch}里是{palaceStem}，你难过了要说、要唱、要做点什么，闷着才会坏。",
      "With {palaceStem} in {branch}, sadness has to come out as talk or song, and only goes bad when it's kept in.",
    ],
    [
      "{palaceStem}守着{branch}，谁能把你逗笑，谁就离你很近了。",
      "{palaceStem} minds {branch}, and whoever can make you laugh is already close.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你爱一个人，会先看看他的鞋合不合脚。",
      "The day branch {branch} seats {palaceStem}, so when you love someone, you check if their shoes fit.",
    ],
    [
      "{branch}里是{palaceStem}，你的安全感是摸得着的：钥匙，车票，说好的时间。",
      "With {palaceStem} in {branch}, you like security that you can touch: a key, a ticket, a time agreed on.",
    ],
    [
      "{palaceStem}守着{branch}，你难过时会去买菜、擦灶台，手一忙，心就松。",
      "{palaceStem} minds {branch}, and when you're sad, you shop and scrub, and busy hands make a lighter heart.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你把在乎的人和在乎的规矩放在同一个抽屉里。",
      "The day branch {branch} seats {palaceStem}, and you keep the people and the rules that matter in one drawer.",
    ],
    [
      "{branch}里是{palaceStem}，你难过时先问自己该不该难过，这一步可以省掉。",
      "With {palaceStem} in {branch}, you ask yourself if you're allowed to be sad, a step you could skip.",
    ],
    [
      "{palaceStem}守着{branch}，你答应陪谁去医院、去车站，就一定在。",
      "{palaceStem} minds {branch}, and if you've promised to come along to the station, you're there.",
    ],
  ],
  [
    [
      "日支{branch}坐着{palaceStem}，你最想听见的，是有人问一句“你呢”。",
      "The day branch {branch} seats {palaceStem}, and what you most like to hear is “And you?”",
    ],
    [
      "{branch}里是{palaceStem}，你难过时想被裹起来：毯子，旧歌，老地方。",
      "With {palaceStem} in {branch}, you want to be wrapped up when you're sad: a blanket, an old song, the usual place.",
    ],
    [
      "{palaceStem}守着{branch}，你记得每个人难过时爱吃什么，轮到自己，却说随便。",
      "{palaceStem} minds {branch}, so you know everybody's comfort food, and when it's your turn, you say you don't mind.",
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
  ],
  食神: [
    [
      "{month}月立的格局落在{work}，一路要学的是：把喜欢的事，一直喜欢下去。",
      "A {month} month built your chart on the {work}, and the lesson is to go on liking what you like.",
    ],
    [
      "{month}月里{work}当家，你慢慢把日子做成了手艺，记得偶尔也交一次稿。",
      "With the {work} in charge of a {month} month, you've made a craft of daily life, and now and then, something should be handed in.",
    ],
  ],
  伤官: [
    [
      "{month}月立的格局落在{work}，一路要学的是：把话说亮，不把人说暗。",
      "A {month} month built your chart on the {work}, and the lesson is to make the point shine without putting anyone in the shade.",
    ],
    [
      "{month}月里{work}当家，你拆得开许多旧东西，剩下的功课是装回一个新的。",
      "With the {work} in charge of a {month} month, you can take old things apart, and what's left to learn is building a new one.",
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
  ],
  正财: [
    [
      "{month}月立的格局落在{work}，一路要学的是：一砖一瓦之外，也给自己开扇窗。",
      "A {month} month built your chart on the {work}, and the lesson is to put a window in all that brickwork.",
    ],
    [
      "{month}月里{work}当家，你把每天都过得算数，哪天不算，也是一种本事。",
      "With the {work} in charge of a {month} month, you make every day count, and not counting one would be a skill, too.",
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
  ],
};
