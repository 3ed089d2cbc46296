import type { Pair } from "#/backend/texts/choose";

/** Why a day is bright: a noble star, a branch that pairs or sides with one's own, or its elements alone. */
export type Reason = "noble" | "pair" | "side" | "plain";

// Titles also stand in sentences like 今日…，宜助人缘事缘 and "… today — a good day for meeting people". {month} is
// the chapter, such as 申月 or "the Monkey month", {day} the day's pair.

export const brightTitles: Record<Reason, readonly Pair[]> = {
  noble: [
    ["有贵人搭手", "A helping hand"],
    ["路上有人指路", "A good guide"],
    ["帮手就在旁边", "Help close by"],
    ["一问就有答案", "A good answer"],
    ["有人替你留门", "An open door"],
  ],
  pair: [
    ["两边合得来", "Common ground"],
    ["话能谈拢", "An easy yes"],
    ["碰上对的人", "The right company"],
    ["一拍就合", "Two who agree"],
    ["有胳膊可挽", "An arm to take"],
  ],
  side: [
    ["有人同路", "Company on the road"],
    ["搭得上顺风车", "A ride your way"],
    ["人手齐了", "All hands on deck"],
    ["朋友在场", "Friends in the room"],
    ["有人替你和声", "Good harmony"],
  ],
  plain: [
    ["心里透亮", "A clear head"],
    ["脚下轻快", "Light feet"],
    ["光线正好", "Good light"],
    ["手上有劲", "Strong hands"],
    ["开口就顺", "The right words"],
  ],
};

export const brightLines: Record<Reason, readonly Pair[]> = {
  noble: [
    [
      "{month}里的这个{day}日，帮得上你的人离得最近，问一句，省你琢磨三天。",
      "On this {day} day of {month}, the one who can help is close; ask once, and save yourself three days of guessing.",
    ],
    [
      "{month}最肯帮你的一天是{day}，卡住的那件事，带着去见个人。",
      "{day} is the kindest day of {month}: take what you're stuck on along, and go see someone.",
    ],
    [
      "到了{month}的{day}日，有人的一句闲话，正好是你要的答案。",
      "On the {day} day of {month}, somebody's passing remark may be the answer you were after.",
    ],
    [
      "{day}在{month}里替你留着门，不好意思求的事，这天求。",
      "{day} holds the door for you in {month}; if there's a favor you're shy about, this is the day.",
    ],
    [
      "{month}过到{day}这天，你会发现，帮过的人都还记得你。",
      "When {month} comes to {day}, you'll find that the people you once helped remember it.",
    ],
    [
      "{day}那天，{month}里最难找的那个人，正好有空。",
      "On {day}, the person in {month} who's hardest to get hold of happens to be free.",
    ],
    [
      "{month}里拿不准的事，留到{day}，找个过来人，请他喝杯茶。",
      "If you're unsure of something in {month}, keep it for {day}, and buy tea for someone who's been there.",
    ],
    [
      "逢到{day}，{month}会派人来敲门，多备一个杯子。",
      "On {day}, {month} sends somebody to knock at your door; have a second cup ready.",
    ],
    [
      "{month}里的{day}日，适合把地图摊开，总有人凑过来指给你看。",
      "On the {day} day of {month}, unfold your map in public; somebody will lean over and point.",
    ],
    [
      "{day}是{month}里最好开口的一天，问路、问价、问近况，都行。",
      "{day} is the best day of {month} for asking: the way, a favor, how they've been.",
    ],
    [
      "{month}到了{day}，去见见那个总说“有事找我”的人。",
      'When {month} gets to {day}, go see whoever keeps saying "let me know if you need anything."',
    ],
    [
      "{day}这天，{month}把伞递到你手边，接着，道声谢。",
      "On {day}, {month} holds out an umbrella to you; take it, and say thanks.",
    ],
    [
      "{month}的{day}日，要是有人主动搭话，停下来听完，多半用得上。",
      "If someone speaks to you first on the {day} day of {month}, stop and hear them out.",
    ],
    [
      "{day}在{month}里像个熟门熟路的向导，跟着走一段。",
      "{day} knows its way around {month}; walk along with it for a while.",
    ],
    [
      "{month}里有封介绍信要写，有个人要引见，都放在{day}。",
      "If you need an introduction in {month}, ask for it on {day}.",
    ],
  ],
  pair: [
    [
      "{month}的{day}日和你的日子是一对，要商量的，约在这天商量。",
      "The {day} day of {month} makes a pair with yours: whatever needs talking over, talk it over then.",
    ],
    [
      "{day}一到，{month}就好说话了，先开口的人不吃亏。",
      "When {day} comes, {month} turns easy to talk to, and whoever speaks first loses nothing.",
    ],
    [
      "{month}里挑一天见面，就挑{day}，坐下来就不想走。",
      "If you're choosing a day in {month} to see someone, choose {day}; you'll both stay longer than planned.",
    ],
    [
      "{month}有个{day}日，适合和好，也适合说好。",
      "There's a {day} day in {month} that's good for making up, and for making plans.",
    ],
    [
      "{day}在{month}里等你，带上那个总跟你合得来的人。",
      "{day} is waiting for you in {month}; bring the one you always get along with.",
    ],
    [
      "{month}的请帖，填{day}这一天，来的人会比请的多。",
      "Put {day} on the invitation if you're having people over in {month}; more will come than you asked.",
    ],
    [
      "到{day}这天，{month}里拧着的那件事，自己会松一扣。",
      "On {day} the thing that's been twisted up all through {month} loosens by a turn.",
    ],
    [
      "{month}里有话要当面讲，{day}的茶最好喝。",
      "If there's something to say face to face in {month}, the tea tastes best on {day}.",
    ],
    [
      "{month}里要搬桌子、唱二重唱，都等{day}，两个人正好。",
      "If you've got a table to move or a duet to sing in {month}, wait for {day}; it takes two.",
    ],
    [
      "{day}和{month}说好了，给你留张双人桌，想想请谁。",
      "{day} has reserved a table for two in {month}; think about whom to ask.",
    ],
    [
      "{month}的{day}日，话说到一半，对面就点头了。",
      "On the {day} day of {month}, they'll be nodding before you're through.",
    ],
    [
      "{day}给{month}打了个漂亮的结，要订的、要约的，系在这天。",
      "{day} ties a neat bow on {month}; if there's something to agree on, agree then.",
    ],
    [
      "{month}里想跟谁重新开始，就借{day}的椅子坐下。",
      "If you'd like to start over with someone in {month}, pull up a chair on {day}.",
    ],
    [
      "{day}是{month}递过来的一只手，握一握再说别的。",
      "{day} is a hand that {month} holds out to you; shake it before you talk.",
    ],
    [
      "{month}的{day}日，两个人分一副耳机，听到的是同一首。",
      "On the {day} day of {month}, share your headphones with someone.",
    ],
  ],
  side: [
    [
      "{month}的{day}日站在你这边，要请人帮忙搬东西、出主意，都请在这天。",
      "The {day} day of {month} is on your side: if you need backs to lift or heads to think, invite them then.",
    ],
    [
      "{day}给{month}添了几双手，一个人做不动的，这天就动了。",
      "{day} brings {month} a few more hands, and what you couldn't budge alone will move.",
    ],
    [
      "{month}走到{day}，路上的人和你同一个方向，搭个话。",
      "When {month} gets to {day}, people are going your way; strike up a conversation.",
    ],
    [
      "{month}里人最齐的一天是{day}，合影趁这天拍。",
      "{day} is when everybody's there in {month}, so take the group picture.",
    ],
    [
      "{day}替{month}起了个调，你跟着唱就行。",
      "{day} gives {month} the pitch, and all you have to do is join in.",
    ],
    [
      "{day}这天，{month}的队伍里有你的位子，别站在边上看。",
      "On {day} there's a place for you in the line-up of {month}; don't just watch.",
    ],
    [
      "{month}要出远门，就在{day}动身，路上不会冷清。",
      "If you're going anywhere in {month}, leave on {day}, and you won't be lonely on the way.",
    ],
    [
      "{day}给{month}凑齐了一桌人，吃什么都行。",
      "{day} fills the table in {month}, and it hardly matters what's for dinner.",
    ],
    [
      "{month}里有桩事要多几个人点头，就挑{day}去问。",
      "If you need a few people to say yes in {month}, ask them on {day}.",
    ],
    [
      "{day}是{month}里的顺风，骑车的、跑腿的，都快一点。",
      "{day} is a tailwind in {month}, for bicycles and for errands.",
    ],
    [
      "{month}过到{day}，群里一声招呼，回的人比平时多。",
      "Call for company on the {day} day of {month}, and more people than usual will answer.",
    ],
    [
      "{day}在{month}的合唱里替你留了个声部，张嘴就是。",
      "{day} has kept you a part in the choir of {month}; just open your mouth.",
    ],
    [
      "{day}把{month}的几条小路并成了一条，碰上谁，就一起走。",
      "On {day} the small paths of {month} run together; walk with whoever you meet.",
    ],
    [
      "{month}到{day}这天，路口都有人等你，慢点走也赶得上。",
      "On {day}, people wait for you at the corners of {month}, even if you're slow.",
    ],
    [
      "{day}在{month}里敲了敲锣，想看热闹的、想帮忙的，都来了。",
      "{day} rings the dinner bell in {month}; see who comes, and put them to work.",
    ],
  ],
  plain: [
    [
      "{month}最轻快的一天是{day}，早点起，别把它睡掉。",
      "{day} is the lightest day of {month}; get up early and don't sleep through it.",
    ],
    [
      "{month}的{day}日，你的脑子像刚擦过的窗，难写的那一页留给它。",
      "On the {day} day of {month} your mind's a clean window: save it the page that's hard to write.",
    ],
    [
      "{day}在{month}里最合你的脾气，挑一件想了很久的，就在这天起头。",
      "No day of {month} suits you like {day}; take something you've had in mind for a long time and begin.",
    ],
    [
      "{month}里有个{day}日，走路带风，把要跑的腿都跑了。",
      "In {month} there's a {day} day with the wind at your back, so run every errand that needs running.",
    ],
    [
      "到{month}的{day}这天，话会自己排好队，要讲要写，都趁它。",
      "On the {day} day of {month} the words line up by themselves; speak then, or write.",
    ],
    [
      "{month}里想试新鞋，就在{day}试，走到哪儿算哪儿。",
      "If you've got new shoes to try in {month}, try them on {day}, and see how far they go.",
    ],
    [
      "逢着{day}，{month}的天好像高了一截，抬头做事。",
      "On {day} the sky of {month} seems a little higher; work with your head up.",
    ],
    [
      "{month}把最亮的一扇窗开在{day}，要看细的，那天看。",
      "{Month} opens its brightest window on {day}; if something needs a close look, look then.",
    ],
    [
      "{month}的{day}日，照出来的相片都好看，多拍两张。",
      "Have your picture taken on the {day} day of {month}; it's a good day for your face.",
    ],
    [
      "{day}是{month}的星期天，不管它落在星期几。",
      "{day} is the Sunday of {month}, whatever day of the week it falls on.",
    ],
    [
      "{month}里，{day}的步子最合你的脚，走远一点也不累。",
      "Of all the days in {month}, {day} walks at your pace; go a little farther.",
    ],
    [
      "{day}给{month}开了个好头，哪怕已经过了半个月。",
      "{day} feels like the first page of {month}, even in the middle of it.",
    ],
    [
      "{day}在{month}里像一双刚晒过的鞋，穿上就想出门。",
      "{day} is a pair of sun-warmed shoes in {month}: put it on, and go out.",
    ],
    [
      "{month}里有张白纸，叫{day}，头一笔怎么画都好看。",
      "{day} is a clean sheet in {month}; make the first mark, any mark.",
    ],
    [
      "{day}那天，{month}把椅子都摆正了，坐下就能做事。",
      "On {day}, {month} has your chair pulled out and your light on; sit down and begin.",
    ],
  ],
};

/** Days that face their month: the almanac calls them 破 and leaves them for taking things down. */
export const breakTitles: readonly Pair[] = [
  ["拆旧的一天", "Taking things down"],
  ["改期也好的一天", "A day to reschedule"],
  ["慢半拍的一天", "Half a beat slower"],
  ["留白的一天", "A day left blank"],
];

export const breakLines: readonly Pair[] = [
  [
    "{month}逢破的日子里，{day}最沉，老黄历说宜拆不宜立，那就拆几个快递箱。",
    "Of the days that break {month}, {day} weighs most; the almanac says take down, don't put up, so flatten some boxes.",
  ],
  [
    "{day}和{month}面对面站着，要定的事挪一天，天不会塌。",
    "{day} stands face to face with {month}; move the decision by a day, and nothing's lost.",
  ],
  [
    "{month}里碰上{day}，别急着签、急着吵，先去扫扫地。",
    "When {day} turns up in {month}, don't sign and don't quarrel; sweep the floor first.",
  ],
  [
    "{month}的{day}日逢破，适合剪头发、扔旧账单、说一声“不”。",
    "{day} is a breaking day in {month}: good for a haircut, for throwing out old bills, and for saying no.",
  ],
  [
    "{month}过到{day}，车会晚点，人会忘事，出门带本书。",
    "Around {day} in {month}, trains run late and people forget; take a book along.",
  ],
  [
    "{day}是{month}里最爱唱反调的一天，计划写两份，用第二份。",
    "{day} is the most contrary day of {month}: make two plans, and use the second.",
  ],
  [
    "逢到{month}的{day}日，旧东西爱坏，正好看看是不是早该换了。",
    "On the {day} day of {month} old things like to break, which tells you what was due anyway.",
  ],
  [
    "{month}里轮到{day}，老黄历劝人别开工，那就把工具擦一擦。",
    "When {month} gets to {day}, the almanac says don't begin anything; clean your tools instead.",
  ],
  [
    "{day}这天和{month}拧着，谁说什么都先“嗯”一声，晚上再想。",
    '{day} and {month} are at odds; whatever anyone says, answer "hm," and think about it in the evening.',
  ],
  [
    "过{month}的{day}日，像过一道窄门，包背在前面，一个一个来。",
    "The {day} day of {month} is a narrow gate: carry your bag in front, and go one at a time.",
  ],
  [
    "{month}轮到{day}，适合拆毛线，重新绕成一个团。",
    "When {month} comes to {day}, unravel something and wind it up again.",
  ],
  [
    "{day}在{month}里像颗松了的扣子，别使劲拽，晚上再缝。",
    "{day} is a loose button on {month}: don't pull at it, sew it on in the evening.",
  ],
  [
    "{month}的{day}日，约好的事多问一句“还算数吗”。",
    "On the {day} day of {month}, ask if the plan still holds before you leave the house.",
  ],
  [
    "{day}那天，{month}打了个喷嚏，桌上的杯子往里挪一挪。",
    "On {day}, {month} sneezes; move the cups in from the edge of the table.",
  ],
  [
    "{month}里的{day}，老黄历写着一个“破”字，正好把旧箱子清了。",
    "The almanac calls {day} a breaking day in {month}, which is a good excuse to empty an old box.",
  ],
  [
    "{day}和{month}谈不拢，你别去劝，出门散个步。",
    "{day} and {month} can't agree; stay out of it, and go for a walk.",
  ],
  [
    "{month}的{day}日，锅碗瓢盆都爱出声，轻拿轻放。",
    "Everything clatters on the {day} day of {month}, so set it down gently.",
  ],
  [
    "{day}在{month}里打了个岔，讲到哪儿了，记一笔再去接电话。",
    "{day} interrupts {month}; write down where you were before you pick up the phone.",
  ],
  [
    "{month}把{day}这天的棋子碰倒了，扶起来，重摆一局。",
    "{month} has knocked over the pieces on {day}; set them up, and play a new game.",
  ],
  [
    "{day}在{month}里是一截断了的粉笔，短是短，还写得出字。",
    "{day} is a broken piece of chalk in {month}: short, and it still writes.",
  ],
];
