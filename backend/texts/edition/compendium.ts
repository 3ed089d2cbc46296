/*
 * Holds the stock of sentences for the closing page and hands over the lists that fit a reader.
 * Each entry is a Pair, Chinese first and English second, with its names still open in braces: a
 * line for a pillar leaves room for that pillar's name, and a line on the balance for both {most}
 * and {least}. Nothing is filled in or picked here, so whoever uses the lists has to do both. A
 * new line needs the same placeholders in both languages, or one reader would lose the name that
 * the other one sees.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Reader } from "./reader";

// The last page: one line for each pillar, and one for the balance between them.

const lines = {
  year: [
    [
      "桌上放一张老照片，{year}年前后的最好。",
      "Keep an old photo on your desk, from around the {year} year if you can.",
    ],
    [
      "每年回一趟老地方，替{year}年的自己看看。",
      "Go back to the old place once a year, and look around for the child of the {year} year.",
    ],
    [
      "过节的时候，讲一件{year}年前后的家里事。",
      "On holidays, tell a family story from around the {year} year.",
    ],
    [
      "学会一道老菜，要{year}年就有人会做的那种。",
      "Learn an old recipe that somebody could already cook in the {year} year.",
    ],
    [
      "{year}年的你怕黑也好，爱哭也好，都别笑他。",
      "If the child of the {year} year was afraid of the dark, or quick to cry, don't laugh.",
    ],
    [
      "有人叫你的小名，就慢慢答应，那是{year}年的声音。",
      "Answer to your childhood name without hurrying, since it's a voice from the {year} year.",
    ],
    [
      "从{year}年起就认识你的人，每个月问候一位。",
      "Once a month, say hello to somebody who has known you since the {year} year.",
    ],
    [
      "找出一样比{year}年还老的东西，用一用它。",
      "Find something at home that's older than the {year} year, and use it.",
    ],
    [
      "把{year}年那会儿的街名写下来，看看还记得几条。",
      "Write down the streets you knew around the {year} year, and see how many there are.",
    ],
    [
      "听一首{year}年前后家里常放的歌，从头听到尾。",
      "Play a song that was on at home around the {year} year, all the way through.",
    ],
    [
      "问一位长辈，{year}年的冬天冷不冷。",
      "Ask one of your elders whether it was cold in the winter of the {year} year.",
    ],
    [
      "学家里人说一句老话，学得像，{year}年的人会笑。",
      "Say one of the family sayings in the right voice, and whoever remembers the {year} year will laugh.",
    ],
    [
      "家里的照片背面，补上名字和“{year}年”。",
      "Write the names on the backs of family photos, with “{year}” where it belongs.",
    ],
    [
      "路过小学门口，替{year}年来的那个孩子看一眼。",
      "When you pass a school, take a look on behalf of the child who came in the {year} year.",
    ],
    [
      "别人讲起童年，你也讲一段，{year}年的故事也该有人听。",
      "When others tell stories of their childhood, add one of yours from the {year} years.",
    ],
  ],
  month: [
    ["{month}月的活儿，一天只开一个头。", "In the work of a {month} month, begin one thing a day."],
    [
      "收工时说一句“今天到这里”，{month}月的你听得见。",
      "When you're done, say, “That's it for today,” so that the {month} in you can hear it.",
    ],
    [
      "每周给{month}月的自己留半天，什么也不赶。",
      "Give the {month} in you half a day a week with nothing to catch up on.",
    ],
    [
      "先做难的那件，再喝茶，{month}月的人吃这一套。",
      "Do the hard one first and have tea after, which works for a {month} month.",
    ],
    [
      "把手上的事讲给外行听，{month}月的功夫就不会白费。",
      "Explain your work to an outsider, and what a {month} month gave you won't be wasted.",
    ],
    [
      "做完一样，就替{month}月的自己画个圈。",
      "Whenever something's finished, draw a circle for the {month} in you.",
    ],
    [
      "桌面理清，再谈理想，{month}月生的人，手边清爽，心里才定。",
      "Clear the desk before you talk of dreams, since a {month} month thinks best with nothing in the way.",
    ],
    [
      "一件事卡住了，先去洗杯子，{month}月的脑子喜欢绕个弯。",
      "When you're stuck, go and wash a cup, since a {month} mind likes a detour.",
    ],
    [
      "把最锋利的那个钟头，留给{month}月最想做的那件事。",
      "Keep your sharpest hour for what the {month} in you most wants to do.",
    ],
    [
      "谁夸了你的活儿，抄下来，替{month}月的自己存着。",
      "When somebody praises your work, write it down and save it for the {month} in you.",
    ],
    [
      "下班路上换一条街，告诉{month}月的自己：那边关门了。",
      "Take another street home from work, and tell the {month} in you that the shop is closed.",
    ],
    [
      "每个月教会自己一个快捷键，{month}月的手会谢你。",
      "Learn one shortcut a month, and your {month} hands will thank you.",
    ],
    [
      "帮过你的同事，年底写张卡片，{month}月的人记得清。",
      "Write a card at the end of the year to a colleague who helped, as a {month} person remembers.",
    ],
    [
      "开会前写下自己想说的那一句，{month}月的你就不会忘在路上。",
      "Before a meeting, write down your one sentence, so that the {month} in you doesn't leave it in the hall.",
    ],
    [
      "旧工具修一修再用，{month}月的手认得它。",
      "Have the old tool repaired, because your {month} hands know it.",
    ],
    [
      "下班以前，替{month}月的自己关掉一个再也不会看的窗口。",
      "Before you stop for the day, close one window that the {month} in you will never look at again.",
    ],
    [
      "别人问你忙什么，挑最有意思的那件讲，{month}月的活儿值得讲。",
      "When people ask what you're doing, tell them the most interesting part, for the work of a {month} month deserves it.",
    ],
    [
      "每逢换季，给{month}月的手艺添一样新料。",
      "With every new season, give your {month} skills one new material to work with.",
    ],
    [
      "生气时写的信先存着，等{month}月的你喝完水再看。",
      "Save the letter you wrote in anger until the {month} in you has had a glass of water.",
    ],
    [
      "找一个比你年轻的人，请他改改{month}月的老办法。",
      "Ask somebody younger to improve one of your old {month} ways.",
    ],
    [
      "一个月里挑一天，把{month}月最擅长的事免费做给朋友。",
      "Once a month, do for a friend, as a gift, what the {month} in you does best.",
    ],
    [
      "椅子调高一点，灯调低一点，{month}月的肩膀会谢你。",
      "Raise the chair a little and lower the lamp, and your {month} shoulders will be grateful.",
    ],
    [
      "事情做成了，先去吃顿好的，{month}月的你还欠自己几顿。",
      "When it's worked out, go and have a good dinner, because you still owe the {month} in you a few.",
    ],
  ],
  day: [
    [
      "每天有十分钟，谁也不许来找{day}日的你。",
      "For ten minutes a day, nobody may look for the {day} in you.",
    ],
    ["照镜子的时候，对{day}日的自己点个头。", "When you pass a mirror, nod to the {day} in you."],
    ["每晚夸{day}日的自己一句，要具体。", "Praise the {day} in you every evening, and be specific."],
    [
      "喜欢的东西拿出来用，{day}日的人不必等贵客。",
      "Use the things you love, since a {day} person needn't wait for company.",
    ],
    [
      "黄历每六十天有一个{day}日，那天翻一页这本书。",
      "Every sixty days, the calendar comes around to {day}, and that's a day for a page of this book.",
    ],
    ["说“好”之前停一停，问问{day}日的自己。", "Before you say yes, stop and ask the {day} in you."],
    [
      "心里有两个声音，就让{day}日的自己投那关键的一票。",
      "When you're of two minds, the {day} in you has the deciding vote.",
    ],
    [
      "出门前问一句：今天有没有一件事，是为{day}日的你做的？",
      "Before you leave the house, ask what today holds for the {day} in you.",
    ],
    [
      "给{day}日的自己留一把好椅子，别堆衣服。",
      "Keep one good chair for the {day} in you, and don't put laundry on it.",
    ],
    [
      "谁叫错了你的名字，笑着改过来，{day}日的人值得被叫对。",
      "If somebody gets your name wrong, correct them with a smile, for a {day} person deserves the right one.",
    ],
    [
      "累的那天，准{day}日的自己只做一件事，做完就算满分。",
      "On a tired day, let the {day} in you do a single thing and get full marks for it.",
    ],
    [
      "镜子、照片、别人的话，三样都只看见{day}日的一角。",
      "Mirrors, photos, and other people's words each show one corner of a {day} person.",
    ],
    [
      "想笑的时候别忍，{day}日的你，笑起来最好认。",
      "Don't hold back a laugh, which is how people recognize a {day} person.",
    ],
    ["冬天给{day}日的自己买双好袜子，不用等打折。", "Buy the {day} in you a good pair of socks this winter."],
    [
      "拒绝过别人以后，不必解释三遍，{day}日的你说一遍就够。",
      "Once you've said no, the {day} in you needn't explain it three times.",
    ],
  ],
  hour: [
    [
      "睡前把明天的杯子放好，{hour}时生的人，早上见了它就肯起来。",
      "Set out tomorrow's cup before bed, since the sight of it gets a {hour} person up.",
    ],
    [
      "教会一个人一样小本事，算是{hour}时的回礼。",
      "Teach somebody one small skill, as a thank-you for your {hour} hour.",
    ],
    [
      "想对晚辈说的话，写在书的空白处，落款写{hour}时。",
      "Write what you'd tell the young in the margin of this book, and sign it with your hour, {hour}.",
    ],
    [
      "以后想住在哪里，{hour}时的你早有主意，写下来。",
      "Write down where you'd like to live one day, which the {hour} in you has long known.",
    ],
    [
      "出生的那个钟点，{hour}时，每天停下来看看天。",
      "At the hour when you were born, {hour}, stop every day and look at the sky.",
    ],
    [
      "每个季节给{hour}时的自己一个没有用处的下午。",
      "Every season, give the {hour} in you one useless afternoon.",
    ],
    [
      "把做了一半的事收个尾，{hour}时的你会睡得香。",
      "Finish one half-done thing, and the {hour} in you will sleep well.",
    ],
    [
      "手机放到另一间屋去睡，{hour}时的你不必值班。",
      "Let your phone sleep in another room, for the {hour} in you isn't on duty.",
    ],
    [
      "给几年后的自己寄个包裹，里面放一样{hour}时的你舍不得的小东西。",
      "Pack a small box for yourself in a few years, with something in it that the {hour} in you is fond of.",
    ],
    [
      "晚饭以后，留一盏灯，留一个不赶的{hour}时。",
      "After dinner, leave one lamp on, and leave the {hour} in you unhurried.",
    ],
    [
      "种一棵比你活得久的树，{hour}时的人会常去看它。",
      "Plant a tree that'll outlive you, which a {hour} person will visit often.",
    ],
    [
      "孩子问你问题，先别查，和{hour}时的自己一起猜。",
      "When a child asks you something, don't look it up at once, but guess along with the {hour} in you.",
    ],
    [
      "写好的愿望，放进冬天的大衣口袋，让{hour}时的你自己发现。",
      "Put a wish into the pocket of your winter coat, for the {hour} in you to find.",
    ],
    [
      "一天只数一件好事，数完就睡，{hour}时的账这样记。",
      "Count one good thing a day and go to sleep, which is how a {hour} person keeps accounts.",
    ],
  ],
  unknown: [
    [
      "时辰空着，就把每天最清醒的钟点留给{day}日的自己。",
      "With no birth hour on record, keep your clearest hour of the day for the {day} in you.",
    ],
    [
      "问到了自己的时辰，请告诉你的人喝杯茶，替{day}日记上。",
      "When you've found out your birth hour, buy tea for whoever told you, and write it next to {day}.",
    ],
    [
      "不知道生在几点，{day}日的人就每个钟点都善待自己。",
      "Without a birth hour, a {day} person should be kind to themselves at every hour.",
    ],
    [
      "时柱那一格先空着，{day}日的你困了就睡，不用看钟点。",
      "The hour stays blank for now, so the {day} in you may go to bed whenever you're tired.",
    ],
    [
      "不用急着补时辰，先把{day}日的晚饭吃得慢一点。",
      "There's no hurry about the birth hour, so let the {day} in you have a slow dinner first.",
    ],
    [
      "时柱空着，当它是一扇窗，{day}日的你想看多远就看多远。",
      "Take the blank hour for a window, through which the {day} in you may look as far as it likes.",
    ],
    [
      "给空着的那一柱挑个喜欢的钟点，{day}日的人可以先借来用。",
      "Pick an hour you like for the blank pillar, and the {day} in you can borrow it for now.",
    ],
    [
      "翻翻家里的老本子，说不定哪一页写着{day}日的那个钟点。",
      "Look through the old notebooks at home, where somebody may have written down the hour of that {day} day.",
    ],
  ],
  balance: [
    [
      "{most}多，就分给人；{least}少，就慢慢添。",
      "There's plenty of {most}, so give some away. There's little {least}, so add it slowly.",
    ],
    [
      "每年学一点{least}，不用赶，{most}会等它。",
      "Learn a little {least} every year. There's no hurry, and {most} will wait.",
    ],
    [
      "让{most}出力，让{least}做主，轮着来。",
      "Let {most} do the lifting and {least} have a say, and take turns.",
    ],
    [
      "{most}替你说话，{least}替你听话，两样都要用。",
      "{most} does your talking and {least} your listening, and you need them both.",
    ],
    [
      "留个角落给{least}，它来得晚，坐得久；{most}自己会找地方。",
      "Keep a corner for {least}, which comes late and stays long. {most} finds its own seat.",
    ],
    [
      "忙的时候靠{most}，歇的时候请{least}来坐坐。",
      "Rely on {most} when you're busy, and when you rest, ask {least} in.",
    ],
    [
      "{most}说“快”，{least}说“等等”，听完两边再走。",
      "When {most} says hurry and {least} says wait, hear them both before you go.",
    ],
    [
      "{most}跑得快，{least}走得稳，出门前问一声，今天该听谁的。",
      "{most} runs and {least} walks, so ask at the door which of them has the day.",
    ],
    [
      "家里请客，{most}管热闹，{least}管最后一个走的人。",
      "At your parties, let {most} do the talking and {least} see the last guest out.",
    ],
    ["买东西时听{most}的，退东西时听{least}的。", "Shop with {most}, and return things with {least}."],
    [
      "{least}像一盆慢性子的花，浇少一点，别断，{most}在旁边不许催。",
      "{least} is a slow plant: water it lightly and often, and tell {most} not to hurry it.",
    ],
    [
      "写信的时候，让{most}打草稿，让{least}改最后一遍。",
      "Let {most} write the first draft of a letter and {least} read it over.",
    ],
    [
      "交朋友不妨找{least}足的人，他们也正想认识{most}足的你。",
      "Make friends with people who have {least} to spare, since they could use some {most}.",
    ],
    [
      "{most}是你的右手，{least}是左手，偶尔换只手端杯子。",
      "{most} is your right hand and {least} your left, so now and then, switch the cup.",
    ],
    [
      "早上交给{most}，睡前的一刻钟交给{least}。",
      "Give the morning to {most} and the last quarter of an hour to {least}.",
    ],
    [
      "有了主意，先让{most}高兴一晚，第二天请{least}来看。",
      "When you have an idea, let {most} celebrate tonight and show it to {least} tomorrow.",
    ],
    [
      "吵架时先出声的是{most}，先递台阶的可以是{least}。",
      "In a quarrel, {most} speaks first, and {least} could be the first to make up.",
    ],
    [
      "屋子里{most}的东西够了，下回添一样，替{least}挑。",
      "There's enough of {most} around the house, so let {least} choose the next thing you buy.",
    ],
    [
      "走路跟着{most}，走到岔口，站一站，等{least}跟上来。",
      "Walk with {most}, and at each fork, wait until {least} has caught up.",
    ],
    [
      "旅行的时候，{most}定去哪儿，{least}定什么时候坐下。",
      "On a trip, {most} picks the place and {least} decides when to sit down.",
    ],
    [
      "{least}说话轻，要把{most}的音量调小，才听得见。",
      "{least} speaks softly, and you'll only hear it with {most} turned down.",
    ],
  ],
} satisfies Record<string, readonly Pair[]>;

/**
 * Gives five whole lists, in a fixed order: year, month, day, hour, balance. Callers can rely on
 * the position, because a reader without a birth hour still gets a fourth list. That one,
 * `unknown`, speaks of {day} where the hour's lines speak of {hour}, so it never asks for a name
 * that the chart doesn't have. The lists differ in length, 14 pairs for the hour but 8 for
 * `unknown`, so an index has to be worked out from the length of the list it's meant for. They are
 * the shared arrays themselves, not copies, which is why the type is readonly throughout.
 */
export const compendiumOf = ({ hour }: Reader): readonly (readonly Pair[])[] => [
  lines.year,
  lines.month,
  lines.day,
  hour ? lines.hour : lines.unknown,
  lines.balance,
];
