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
    [
      "{day}日给了你{stem}，比你小的人遇上事，先想到来问你。",
      "A {day} day gave you {stem}, and people younger than you come to you first.",
    ],
    [
      "生在{day}日，你的{stem}爱往高处看，家里的书架也顶着天花板。",
      "Your {stem}, from a {day} day, likes to look up, and your bookshelves go all the way to the ceiling.",
    ],
    [
      "{stem}配上{day}日，你不插队，也看不惯别人插队。",
      "With {stem} on a {day} day, you don't cut in line, and you can't stand to see it done.",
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
    [
      "{day}日给了你{stem}，搬到哪儿，不出一个月，你就知道哪家早点好吃。",
      "A {day} day gave you {stem}, and within a month of moving anywhere, you know the best place for breakfast.",
    ],
    [
      "生在{day}日，你的{stem}看着像在让路，走几步再看，人已经到了。",
      "Your {stem}, from a {day} day, seems to be letting others pass, and gets there with them.",
    ],
    [
      "{stem}配上{day}日，你认识的人里，总有一个认识你要找的人。",
      "With {stem} on a {day} day, you always know somebody who knows the person you need.",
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
    [
      "{day}日给了你{stem}，进了电梯，你会跟不认识的人说早。",
      "A {day} day gave you {stem}, and you say good morning to strangers in the elevator.",
    ],
    [
      "生在{day}日，你的{stem}做事敞着门，谁路过都能看一眼。",
      "Your {stem}, from a {day} day, works with the door open, and anyone may look in.",
    ],
    [
      "{stem}配上{day}日，你答应得快，因为那一刻真的觉得都来得及。",
      "With {stem} on a {day} day, you say yes quickly, since at that moment, there seems to be time for everything.",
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
    [
      "{day}日给了你{stem}，屋里静下来，你的主意才最好。",
      "A {day} day gave you {stem}, and your best ideas come when the house is quiet.",
    ],
    [
      "生在{day}日，你的{stem}不照一整条街，只照眼前这一个人。",
      "Your {stem}, from a {day} day, doesn't light up the whole street, only the person in front of you.",
    ],
    [
      "{stem}配上{day}日，你说话轻，要紧的那句，人家回到家还在想。",
      "With {stem} on a {day} day, you speak softly, and people are still thinking about it when they get home.",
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
    [
      "{day}日给了你{stem}，朋友家的备用钥匙，都放在你这儿。",
      "A {day} day gave you {stem}, and your friends keep their spare keys with you.",
    ],
    [
      "生在{day}日，你的{stem}不凑热闹，热闹散了，大家到你这儿坐坐。",
      "Your {stem}, from a {day} day, skips the party, and afterward, people come and sit with you.",
    ],
    [
      "{stem}配上{day}日，别人劝你三回，你点点头，照旧。",
      "With {stem} on a {day} day, you listen to good advice three times, nod, and carry on as before.",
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
    [
      "{day}日给了你{stem}，别人快养死的花，到你窗台上又活了。",
      "A {day} day gave you {stem}, and plants that others have given up on recover on your windowsill.",
    ],
    [
      "生在{day}日，你的{stem}会把剩菜做成一道新菜，还挺好吃。",
      "Your {stem}, from a {day} day, turns leftovers into something new, and it's good.",
    ],
    [
      "{stem}配上{day}日，你不爱出头，可是少了你，那顿饭就张罗不起来。",
      "With {stem} on a {day} day, you stay in the background, and without you, there'd be no dinner.",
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
    [
      "{day}日给了你{stem}，朋友去退一件难退的东西，会叫上你。",
      "A {day} day gave you {stem}, and friends take you along when they have something difficult to return.",
    ],
    [
      "生在{day}日，你的{stem}听不惯绕弯子，会先问一句“所以呢”。",
      "Your {stem}, from a {day} day, has no patience for detours, and wants to know what to do now.",
    ],
    [
      "{stem}配上{day}日，你嘴上不饶人，朋友搬家那天，你头一个到。",
      "With {stem} on a {day} day, you don't mince words, and when a friend moves, you're the first to show up.",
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
    [
      "{day}日给了你{stem}，一盒糖里，最好看的那颗你留到最后。",
      "A {day} day gave you {stem}, and you save the prettiest candy in the box for last.",
    ],
    [
      "生在{day}日，你的{stem}看得见细处，谁剪了头发，你头一个发现。",
      "Your {stem}, from a {day} day, has an eye for detail, and is the first to notice a haircut.",
    ],
    [
      "{stem}配上{day}日，你宁可空着手，也不买将就的那一件。",
      "With {stem} on a {day} day, you'd rather go home with nothing than with the second best.",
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
    [
      "{day}日给了你{stem}，你的朋友里，做什么的都有。",
      "A {day} day gave you {stem}, and you have a friend in every line of work.",
    ],
    [
      "生在{day}日，你的{stem}一高兴，就加菜、加人、加椅子。",
      "Your {stem}, from a {day} day, celebrates by adding a dish, a guest, and a chair.",
    ],
    [
      "{stem}配上{day}日，你坐不住的时候，到水边走一圈，就想明白了。",
      "With {stem} on a {day} day, you think best by the water, even if it's only a fountain.",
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
    [
      "{day}日给了你{stem}，你记得梦，也记得梦里有谁。",
      "A {day} day gave you {stem}, and you remember your dreams and who was in them.",
    ],
    [
      "生在{day}日，你的{stem}一点一滴地做，没人看见动静，东西已经成了。",
      "Your {stem}, from a {day} day, works drop by drop, and nobody notices until it's done.",
    ],
    [
      "{stem}配上{day}日，你猜谜不看提示，放一会儿，答案自己来。",
      "With {stem} on a {day} day, you leave a riddle alone for a while, and the answer comes by itself.",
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
    [
      "{palaceStem}住在{branch}里，吵架你不躲，吵完还想一起去吃夜宵。",
      "{palaceStem} lives in the day branch {branch}, so you don't run from a fight, and want to go out for a snack together afterward.",
    ],
    [
      "你的日支{branch}收着{palaceStem}，别人替你拿的主意，再好，你也要自己想一遍。",
      "Your day branch, {branch}, holds {palaceStem}, and even a good decision has to be yours before you like it.",
    ],
    [
      "因为{branch}里的{palaceStem}，你跟老朋友半年不见，一见面，就接着上回说。",
      "Because of {palaceStem} in the day branch {branch}, you and an old friend can skip half a year and pick up where you left off.",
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
    [
      "{palaceStem}住在{branch}里，你心里怎么样，家里人听你哼什么歌就知道。",
      "{palaceStem} lives in the day branch {branch}, and your family can tell your mood by what you hum.",
    ],
    [
      "你的日支{branch}收着{palaceStem}，你越喜欢谁，越爱逗谁，逗过头了，马上去哄。",
      "Your day branch, {branch}, holds {palaceStem}, so you tease the people you love, and make up for it at once if it went too far.",
    ],
    [
      "因为{branch}里的{palaceStem}，看见一朵好看的云，你总要拍给谁看看。",
      "Because of {palaceStem} in the day branch {branch}, you can't see a beautiful cloud without sending it to somebody.",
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
    [
      "{palaceStem}住在{branch}里，说好带的东西你从不忘，这就是你的情话。",
      "{palaceStem} lives in the day branch {branch}, and you never forget what you said you'd bring, which is your way of being tender.",
    ],
    [
      "你的日支{branch}收着{palaceStem}，灯泡坏了，你当晚就换，换完心里也亮了。",
      "Your day branch, {branch}, holds {palaceStem}, and changing a light bulb can do you more good than a long talk.",
    ],
    [
      "因为{branch}里的{palaceStem}，甜话可以少听几句，冰箱里要给你留一份。",
      "Because of {palaceStem} in the day branch {branch}, you can do without sweet words, as long as somebody saves you a plate.",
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
    [
      "{palaceStem}住在{branch}里，再难过你也按时起床，只是那杯茶喝得慢一点。",
      "{palaceStem} lives in the day branch {branch}, and even on sad days, you get up on time, and just take longer over your tea.",
    ],
    [
      "你的日支{branch}收着{palaceStem}，你喜欢说话算数的人，谁有一次没来，你记得。",
      "Your day branch, {branch}, holds {palaceStem}, so you like people who keep their word, and you remember the one time they didn't.",
    ],
    [
      "因为{branch}里的{palaceStem}，你要哭，会先看看有没有人在，其实有人在更好。",
      "Because of {palaceStem} in the day branch {branch}, you check whether anybody's there before you cry, though it's better if somebody is.",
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
    [
      "{palaceStem}住在{branch}里，别人跟你说的心事，你会想一夜，第二天回一句暖的。",
      "{palaceStem} lives in the day branch {branch}, so you sleep on what people have told you, and answer with something kind the next day.",
    ],
    [
      "你的日支{branch}收着{palaceStem}，谁替你把被角掖好，你对他就气不起来。",
      "Your day branch, {branch}, holds {palaceStem}, and you can't stay angry with somebody who tucks you in.",
    ],
    [
      "因为{branch}里的{palaceStem}，心事你先写下来，再想要不要给人看。",
      "Because of {palaceStem} in the day branch {branch}, you write down what you feel first, and then decide who gets to read it.",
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
    [
      "格局里的{work}来自{month}月，你不服输，哪天输了也睡得香，就算学成了。",
      "The {work} of your {month} month hates to lose, and the day you lose and sleep well, you'll have learned it.",
    ],
    [
      "{work}跟着{month}月来，你的主意谁也拉不动，难的是自己动一动。",
      "Your {month} month runs on the {work}: nobody can budge you, so the hard part is to budge yourself.",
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
    [
      "格局里的{work}来自{month}月，你见不得朋友为难，难的是先看看自己手里还剩什么。",
      "The {work} of your {month} month can't see a friend in trouble, and the hard part is to check first what you have left.",
    ],
    [
      "{work}跟着{month}月来，你一热心就报了名，值得练的是隔一夜再点头。",
      "Your {month} month runs on the {work}, so you sign up on impulse, and it's worth practicing to sleep on it.",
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
    [
      "格局里的{work}来自{month}月，你做什么都不慌，难的是别人慌的时候，陪他快走几步。",
      "The {work} of your {month} month is never in a hurry, and the hard part is to walk faster for somebody who is.",
    ],
    [
      "{work}跟着{month}月来，你有一手好本事，值得练的是说一声“这是我做的”。",
      "Your {month} month runs on the {work}: you have a skill, and it's worth practicing to say, “I made this.”",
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
    [
      "格局里的{work}来自{month}月，你不爱照着菜谱做，难的是先照着做一遍，再改。",
      "The {work} of your {month} month won't follow a recipe, and the hard part is to follow it once before you change it.",
    ],
    [
      "{work}跟着{month}月来，谁在装，你听得出来，值得练的是听出来了，也给他留把椅子。",
      "Your {month} month runs on the {work}: you can tell who's pretending, and it's worth practicing to offer them a chair anyway.",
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
    [
      "格局里的{work}来自{month}月，新鲜事你总头一个知道，难的是给旧事也收个尾。",
      "The {work} of your {month} month hears of everything new, and the hard part is to finish what's old.",
    ],
    [
      "{work}跟着{month}月来，你请客大方，值得练的是也让别人请你一回。",
      "Your {month} month runs on the {work}, so you like to treat people, and it's worth practicing to be treated.",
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
    [
      "格局里的{work}来自{month}月，你的东西样样有地方，难的是客人放错了，你也笑得出来。",
      "The {work} of your {month} month has a place for everything, and the hard part is to smile when a guest puts it somewhere else.",
    ],
    [
      "{work}跟着{month}月来，你心里有本账，值得练的是跟朋友在一起，就把它合上。",
      "Your {month} month runs on the {work}: you keep good accounts, and it's worth practicing to close the book among friends.",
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
    [
      "格局里的{work}来自{month}月，你扛得住事，难的是说一声“这个有点重”。",
      "The {work} of your {month} month can carry a lot, and the hard part is to say, “This is heavy.”",
    ],
    [
      "{work}跟着{month}月来，你决定得快，值得练的是给旁边的人一分钟跟上。",
      "Your {month} month runs on the {work}, so you decide fast, and it's worth practicing to give others a minute to catch up.",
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
    [
      "格局里的{work}来自{month}月，你很少迟到，难的是哪天迟到了，也原谅自己。",
      "The {work} of your {month} month is hardly ever late, and the hard part is to forgive yourself when you are.",
    ],
    [
      "{work}跟着{month}月来，你先问该不该，值得练的是也问一句想不想。",
      "Your {month} month runs on the {work}, so you ask what you should do, and it's worth practicing to ask what you'd like.",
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
    [
      "格局里的{work}来自{month}月，你有自己的一套，难的是别人没看懂，再耐心讲一遍。",
      "The {work} of your {month} month has its own method, and the hard part is to explain it a second time.",
    ],
    [
      "{work}跟着{month}月来，你一个人待得住，值得练的是有人敲门，也出去坐坐。",
      "Your {month} month runs on the {work}: you're good at being alone, and it's worth practicing to come out when somebody knocks.",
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
    [
      "格局里的{work}来自{month}月，你爱先看书，难的是合上书，弄脏一回手。",
      "The {work} of your {month} month likes to read about it, and the hard part is to close the book and get your hands dirty.",
    ],
    [
      "{work}跟着{month}月来，你替人想得周到，值得练的是让他自己试一回。",
      "Your {month} month runs on the {work}, so you think ahead for everyone, and it's worth practicing to let them find out for themselves.",
    ],
  ],
};
