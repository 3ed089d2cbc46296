/*
 * Holds fixed advice for older readers as bilingual pairs, Chinese first and English second, so
 * swapping the two strings would still compile but show the wrong language. Control never runs
 * through here: a caller picks an entry by key from a Record, which demands one for each member of
 * its key type, or takes one of the single passages at the end. Words in braces, such as {wish} or
 * {gift}, are plain characters that must be replaced before display, and both languages need the
 * same ones. In lateCurve, {best} must bring its own preposition, while {worst} follows “from” and
 * precedes 岁, so it has to be bare ages.
 */
import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Purse } from "#/backend/texts/edition/facts";
import type { PartnerStar } from "#/backend/texts/edition/reader";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";

/** What one knows and can pass on, by the pattern. */
export const skills: Record<TenGod, Passage & Summary & Practice> = {
  比肩: {
    summary: [
      "你的手艺是自己练出来的；有人想学，就让人家动手。",
      "You taught yourself what you know. When somebody wants to learn it, let them hold the tools.",
    ],
    text: [
      "你会的那几样，多半是自己一点点练出来的。有人想学，你嫌讲起来麻烦，还是自己动手快，结果人家只学会了看。下回泡杯茶坐下来，把家伙交给想学的人，做坏一个也别起身。到第三个，常常就像样了。",
      "What you can do, you mostly taught yourself. When somebody wants to learn it, explaining takes longer than doing, so you do it, and all they've learned is how to watch. Next time, make yourself a cup of tea, sit down, and hand over the tools. Stay in your chair when the first one's ruined. The third is usually all right.",
    ],
    practice: [
      "你用得最顺手的那件工具，这星期借给一个想学的人。",
      "Lend your favorite tool to somebody who'd like to learn how to use it.",
    ],
    advice: ["rest"],
  },
  劫财: {
    summary: [
      "有你张罗，人就齐了；下一回，换别人洗杯子。",
      "You're the one who gets people together. Next time, let somebody else wash the cups.",
    ],
    text: [
      "你叫得动人，这门本事，很多人一辈子也没学会。一句“都来”，下棋的、唱歌的、打太极的就齐了。热闹散了，杯子是你洗，点心钱也是你垫。聚会的地方轮着来，下一回在别人家，你只带一张嘴去。",
      "You can get people together, and not many can. One call from you, and there are four for cards, or a whole choir. When it's over, you're the one who washes the cups, and you probably paid for the cake. Let the party move around. Next time it's at somebody else's place, and all you bring is your appetite.",
    ],
    practice: [
      "打电话给一个好久没来的老伙伴，说清楚哪天、几点、在谁家。",
      "Call somebody who hasn't come in a while, and tell them the day, the hour and whose place it is.",
    ],
    advice: ["rest"],
  },
  食神: {
    summary: [
      "你手上的味道值得传下去，让想学的人在旁边数一数。",
      "What you make is worth passing on. Let somebody sit next to you and count the spoons.",
    ],
    text: [
      "你手上出来的东西有味道，一锅汤，一件毛衣，一盆花，看得出是你做的。人家来讨教，你说“差不多就行”，这句话教不会人。挑一样拿手的，叫个想学的来，你照平常做，让人家在旁边数：放了几勺，织了几针，隔几天浇一回水。",
      "There's something about what you make, be it soup, a sweater or a row of tomatoes, and people can tell it's yours. When they ask how you do it, you say “about so much,” and that never taught anybody anything. Choose one thing you're good at, and invite one person who'd like to learn. You work the way you always do, and they count: the spoons, the stitches, the days between waterings.",
    ],
    practice: [
      "这星期多做一份，送给最识货的那个人。",
      "Make one more than you need this week, and give it to the person who enjoys it most.",
    ],
    advice: ["speak"],
  },
  伤官: {
    summary: [
      "你眼尖，也会讲；拿自己的洋相教人，最管用。",
      "You see everything and you tell it well. The stories where you were the fool teach best.",
    ],
    text: [
      "一样东西哪里不对，你看一眼就知道，说出来还好笑。年轻人爱听你讲从前，怕听你讲他们。同一个教训，放进你自己出过的洋相里，人家笑着就带走了。下回想指点谁，就从“我那年也闹过这么一回”讲起。",
      "You can see at a glance what's wrong with a thing, and you make people laugh when you say it. The young ones love to hear you talk about the old days, and they're a little afraid of hearing you talk about them. Wrap the lesson in a story where the fool was you, and they'll take it home without noticing. Begin with “I did that once, too.”",
    ],
    practice: [
      "想一件年轻时闹的笑话，讲给今天来看你的人听。",
      "Remember something silly you did when you were young, and tell it to the next person who comes by.",
    ],
    advice: ["hold"],
  },
  偏财: {
    summary: [
      "你认得的人多，一个电话，就帮了两个人。",
      "You know so many people that one call from you helps two of them.",
    ],
    text: [
      "你认得的人多，谁会什么、谁缺什么，你都记得，这份本事不退休。邻居找个好木匠，年轻人找个师傅，你一个电话就牵上了线。别样样都揽，一个月牵成一桩就很好。",
      "You've met a lot of people, and you remember what each of them can do. That doesn't retire. One call from you finds a neighbor a good carpenter, or a young person a first job. Don't take on everybody: one introduction a month is plenty.",
    ],
    practice: [
      "翻翻电话本，给一个三年没联系的人问声好。",
      "Go through your address book, and say hello to somebody you haven't talked to in three years.",
    ],
    advice: ["ask"],
  },
  正财: {
    summary: [
      "你会过日子，也会修东西；修的时候，叫个年轻人来看。",
      "You know how to make things last. The next time you fix something, have a young person watch.",
    ],
    text: [
      "一样东西怎么用得久，一笔钱怎么花得值，你最懂。锅把松了，别人扔掉，你拧两下，又用了十年。现在的年轻人没怎么见过修东西，见了觉得新鲜。每个月留一件坏了的小东西，等有人来，坐到桌边一起拆开看。",
      "You know how to make things last and what they ought to cost. Other people throw out the pan with the loose handle. You tighten a screw and use it for another ten years. Many young people have never seen anything repaired, and they find it exciting. Save one small broken thing a month until somebody comes to visit, and then open it up together at the table.",
    ],
    practice: [
      "家里用得最久的那样东西，把它的年纪告诉一个人。",
      "Find the oldest thing you still use, and tell somebody how old it is.",
    ],
    advice: ["keep"],
  },
  偏官: {
    summary: [
      "越是急事，大家越想听你的；力气活，让给年轻人。",
      "In an emergency, people want to hear from you. Leave the lifting to the young ones.",
    ],
    text: [
      "你见过难的日子，别人慌的时候，你还知道先顾哪一头。所以家里、楼里一有事，电话就打到你这儿。跑腿和搬东西，让给腿脚快的。你遇事总要问的那三句，教给身边的年轻人：人在哪儿，伤着没有，谁离得最近。",
      "You've seen hard times, and when others panic, you still know what comes first. That's why your phone rings whenever something happens in the family or in the building. Leave the running and the lifting to younger legs. What you can give them is the three questions you always ask: Where are they? Is anybody hurt? Who's closest?",
    ],
    practice: [
      "把急救电话和两个能马上赶来的人的号码，写得大大的，贴在门边。",
      "Write down the emergency number and two people who could be there fast, in big letters, and put it up by the door.",
    ],
    advice: ["speak"],
  },
  正官: {
    summary: [
      "老规矩你最懂；讲清楚来历，才有人肯接着守。",
      "You know the old customs. Tell people where they come from, and somebody may keep them.",
    ],
    text: [
      "事情怎么办才周全，你心里清楚：红白喜事送多少，信的开头怎么称呼，过年谁先给谁打电话。年轻人嫌规矩多，因为他们只听见“应该”，没听见缘故。挑三条你舍不得丢的，把来历讲出来，别的随他们改。",
      "You know how things are properly done: what to write when somebody has died, who sits where at a wedding, who gets the first call when there's a baby. Young people find it a nuisance, because they've heard the rule and never the reason. Choose three customs that you'd hate to see go, and tell them where each one comes from. Let them change the rest.",
    ],
    practice: [
      "找一张办喜事的老照片，给年轻人指一指，谁是谁，为什么那样站。",
      "Take out an old wedding picture, and show somebody young who's who and why they're standing like that.",
    ],
    advice: ["speak"],
  },
  偏印: {
    summary: [
      "你懂的那一门很少有人懂；摆一件出来，等人来问。",
      "Few people know what you know. Put a piece of it on the shelf, and wait for somebody to ask.",
    ],
    text: [
      "你钻过的那一门，身边没几个人懂：老收音机，草药，棋谱，或者一条街从前的样子。懂的人少，你也就不讲了，一个人琢磨。从柜子里找一件有来历的，摆到客人看得见的地方，谁问起来，就讲给谁听。",
      "You know a lot about something that hardly anybody around you knows anything about: old radios, herbs, chess openings, or what your street used to look like. So you've stopped talking about it and enjoy it by yourself. Take one thing with a story out of the closet, and put it where visitors will see it. Whoever asks gets the story.",
    ],
    practice: [
      "对着手机讲三分钟你最熟的那样东西，录下来。",
      "Talk into your phone for three minutes about the thing you know best, and save it.",
    ],
    advice: ["speak"],
  },
  正印: {
    summary: [
      "你会教人，来问的也多；定一个下午，别的日子歇着。",
      "You're good at explaining, and people know it. Give them one afternoon a week.",
    ],
    text: [
      "同一件事，别人讲三遍，你讲一遍就懂了，所以谁有难处都来找你。一坐就是半天，人走了，你也累了。定一个下午给来问事的人，别的日子歇着。也请他们教你一样，手机上那个老弄不明白的地方就很合适。",
      "You can explain things. What others have to say three times, people understand from you at once, so they bring you everything, and they stay all afternoon. Then they feel better, and you're worn out. Keep one afternoon a week for visitors with questions, and rest on the others. And have them teach you something in return. That thing on your phone would be a good start.",
    ],
    practice: [
      "下回有人来请教，讲完了，请人家替你念两页书。",
      "The next time you've helped somebody, ask them to read two pages to you.",
    ],
    advice: ["rest"],
  },
};

/**
 * Money advice by how the reader handles it, not by how much there is: `none` speaks to somebody
 * who has enough and dislikes thinking about it, so its text is about small charges that go
 * unnoticed, not about poverty. The two languages adapt the examples (red envelopes become
 * birthdays and weddings) but must give the same instruction. In `kept`, both say one or two
 * places, one trusted person told where things are, and passwords kept back; change one side and
 * the other has to follow. These texts have no braces to fill, and as plain Passage entries they
 * carry no summary or practice, unlike `skills`.
 */
export const oldPurses: Record<Purse, Passage> = {
  open: {
    text: [
      "你手松，大家也都知道。红包、份子钱、替人垫的一点，一年下来，不比买菜花得少。年初定一个数，专门用在人情上，用完了就说：“今年的份，已经出门了。”这句话说过一回，第二回就不难了。",
      "You're generous, and everybody knows it. Birthdays, weddings, a little something for somebody until Friday: by December it adds up to as much as the groceries. In January, settle on an amount for gifts and favors. When it's used up, say, “That's all I had for this year.” It's only difficult the first time.",
    ],
    advice: ["keep"],
  },
  kept: {
    text: [
      "你的钱收得稳，就是收得太散：一张老存折，两张卡，书里还夹着几张。哪天急着用，自己都要找半天。并到一两个地方去，收在哪儿，告诉一个你信得过的人；密码不用告诉。",
      "Your money's safe, and it's in too many places: an old savings account, two cards, an envelope behind the encyclopedia. If you needed it in a hurry, even you would have to search. Bring it together in one account, or two at most, and tell one person you trust where the papers are. The passwords stay with you.",
    ],
    advice: ["ask"],
  },
  none: {
    text: [
      "钱的事你不爱多想，够用就好，所以最怕月月悄悄扣钱的东西。一份早就不看的报纸，一个没人用的电话号码，扣了两年，你也不知道。水电费交给自动扣款，每个月定一天，请信得过的人陪你把账单看一遍。",
      "You've never liked to think much about money, and so it's the small charges that get you. There's a newspaper you stopped reading, or a phone line that nobody uses, and both have been paid every month for two years. Let the bills for power and water pay themselves. Then choose one day a month, and go through the statement with somebody you trust.",
    ],
    advice: ["ask"],
  },
};

/** What to say yes to. */
export const invitations: Record<KinGroup, Passage> = {
  peers: {
    text: [
      "该答应的，是跟同辈一起做的事：老同学吃饭，合唱团，几个人包一辆车去看花。你的盘先要{wish}，{wish}和你同类，说的是跟你差不多的人。请你一个人坐到台上去的，听着体面，坐着累。去以前数一数，有没有两个是你愿意挨着坐的。",
      "Say yes to what you'd do with people of your own kind: lunch with people you went to school with, a choir, four of you sharing a car to see the cherry blossoms. Your chart wants {wish} first, the same element as you, and it stands for people much like yourself. Being put on a stage alone sounds like an honor and feels like a hard chair. Before you go, count the people you'd like to sit next to. Two is enough.",
    ],
    advice: ["out"],
  },
  output: {
    text: [
      "该答应的，是用得上你的手和你的嘴的事：教几个孩子写毛笔字，带一锅汤去，给街坊讲一段从前。{wish}是你的盘头一样想要的，在你身上，它就是把心里的东西拿出来。只要你坐着凑数的，可以在家听收音机。答应的时候说好，讲多久，做几份。",
      "Say yes to what needs your hands or your stories: showing some children how to bake bread, cooking for the block party, telling the neighbors what used to stand on the corner. What your chart wants most is {wish}, and in you it's the part that makes things and gives them away. If they only need somebody to fill a chair, stay home with the radio. When you accept, agree on how long you'll talk and how many you'll cook for.",
    ],
    advice: ["begin"],
  },
  wealth: {
    text: [
      "该答应的，是当天就看得见用处的事：给社区花园管一小块地，把旧玩具修好送人，帮邻居收一个包裹。你的盘盼着{wish}，对你来说，{wish}是落到手里的结果。要你先交钱的，不管来的人多客气，都说：“我跟家里人、朋友商量了再回你。”真是好事，不怕等三天。",
      "Say yes to what's useful the same day: looking after a small bed in the community garden, fixing old toys for somebody, taking in a neighbor's package. Your chart would like more {wish}, which to you means results that you can hold in your hand. If you're asked to pay first, however polite they are, say, “I'll talk it over with somebody and let you know.” A good thing will still be good in three days.",
    ],
    advice: ["wait"],
  },
  officer: {
    text: [
      "该答应的，是说得清哪天、几点、做什么的事：每周二上午去图书馆整理书，楼里有人争停车位，请你去听一听。对你最有帮助的是{wish}，在你的盘里，它说的是规矩和责任。有人等着你，你那天起得也精神。说不清要做到几时的，别应。",
      "Say yes to what has a day, an hour and a purpose: Tuesday mornings at the library, or hearing both sides when two neighbors argue about parking. The element that helps you most is {wish}, which in your chart stands for order and responsibility. When somebody's expecting you, you get up in better spirits. If nobody can tell you how long it'll go on, let it go.",
    ],
    advice: ["keep"],
  },
  resource: {
    text: [
      "该答应的，是有人教、有人陪的事：社区的课，读书会，年轻人说要教你用新手机。你的盘最想要{wish}，对你来说，{wish}就是老师和照顾。要你一个人跑前跑后张罗的，推掉也不欠谁。拿不准，就问一句：那天谁来接我？",
      "Say yes to what comes with a teacher or with company: a class in the neighborhood, a book club, a young person who wants to show you the new phone. Your chart asks for {wish} most, and to you that means being taught and looked after. If you'd have to organize it all on your own, you can turn it down and owe nobody anything. When in doubt, ask who's picking you up.",
    ],
    advice: ["ask"],
  },
};

/** Who is close, with or without a partner. */
export const companions: Record<PartnerStar, Passage> = {
  steady: {
    text: [
      "跟你合得来的，多半是话不多、说到做到的人，老伴也好，老朋友也好。盘里有个字代表跟你亲近的人，你的是稳当的那种。这样的人，好到让你忘了道谢：伞是谁叫你带的，座位是谁替你留的，日子一久就看不见了。今天看见一样，就说一样。",
      "The people who suit you talk little and do what they say, whether it's somebody you've shared a life with or an old friend. The sign for those close to you is of the steady kind. Such people are so reliable that you forget to thank them. After a few years, you no longer see who told you to take an umbrella, and who kept you a seat. Notice one of these things today, and say so.",
    ],
    advice: ["speak"],
  },
  fiery: {
    text: [
      "走近你的，常是主意大、来得快的人：电话里刚说完，人已经在楼下按铃了。亲近的人在盘里也有一个字，你的那个爱热闹。有他们在，日子不闷，就是你常常要小跑才跟得上。给他们一个准话：上午随时来，下午我要睡一会儿。",
      "The people who come close to you are often quick and full of plans: you've hardly hung up, and they're at the door. The sign for those close to you is of the lively kind. With them around, it's never dull, but you have to trot to keep up. Tell them how it works: mornings, anytime; after lunch, you're asleep.",
    ],
    advice: ["rest"],
  },
  both: {
    text: [
      "你身边两种人都留得住：一种替你记着吃药，一种拉你出门看花。亲近的人在盘里有两个字，一个稳当，一个热闹，你的两个都露在外面。别嫌前一种闷，也别怪后一种不记事。觉得累的那天找前一种，觉得闷的那天找后一种。",
      "You get along with two kinds of people: the ones who remember your pills, and the ones who drag you out dancing. Both signs for those close to you, the steady one and the lively one, stand openly in your chart. Don't scold the first for being dull or the second for forgetting. On a tired day, call the first kind. On a dull day, call the second.",
    ],
    advice: ["ask"],
  },
  fieryFirst: {
    text: [
      "你先注意到的，总是人堆里最热闹的那位；处得最久的，常常是旁边那个安静的。这两种人，盘里各有一个字，你的是热闹的露着，稳当的藏着，要过好些年才看得出来。想一想，谁从来没有大声说过要帮你，却回回都到了。今天打电话给这个人。",
      "You've always noticed the liveliest person in the room first, and the one who lasted was often sitting quietly next to them. Of the two signs for those close to you, your chart shows the lively one and keeps the steady one hidden, so it takes years to see. Who never made a speech about helping you, and came every time? Call that person today.",
    ],
    advice: ["ask"],
  },
  none: {
    text: [
      "跟你亲近的人，多半是先做了很久的朋友。代表伴侣的字，在你的盘里没有露出来，所以感情来得慢，也不声张，人走到门口，你心里才舍不得。趁人家还没穿外套，就把下一回定下来：哪天来，吃什么。",
      "The people closest to you were probably friends for a long time first. The sign for a partner doesn't show in your chart, so affection comes slowly and doesn't announce itself, and you only notice it when somebody's already at the door. Before they have their coat on, settle the next time: which day, and what you'll eat.",
    ],
    advice: ["speak"],
  },
};

/** The present years, with a wish for those after them. */
export const latePeriods: Record<KinGroup, Passage & Summary & Practice & { wish: Pair }> = {
  peers: {
    summary: [
      "这几年多见见老伙伴，来几个算几个。",
      "See your old friends in these years, and be glad of whoever comes.",
    ],
    text: [
      "这几年，最养人的是同辈的老伙伴。你说起哪首歌、哪条街，他们不用问就知道。可是有的搬远了，有的身体不好，要等人齐，就总也聚不成。每月定一天，来几个算几个。",
      "In these years, it's people of your own age who do you good. They know the songs and the street names, and you don't have to explain. But some have moved away, and some aren't well, and if you wait until everybody can come, nobody will. Fix a day of the month, and be glad of whoever's there.",
    ],
    wish: [
      "再往后几年，许一个愿：认识一个新朋友，年纪大小都行。",
      "And make a wish for the years after that: one new friend, of any age.",
    ],
    practice: [
      "找一首你们那时候都会唱的歌，在电话里放给老朋友听。",
      "Find a song that everybody knew when you were young, and play it to a friend over the phone.",
    ],
    advice: ["begin"],
  },
  output: {
    summary: [
      "这几年做喜欢的事，做到还想做的时候停手。",
      "Do what you enjoy in these years, and stop while you'd still like to go on.",
    ],
    text: [
      "这几年，适合做你喜欢的事，慢一点也没人催。一高兴就坐得太久，第二天，腰要来算账。每回做到还想再做一会儿的时候停手，明天就有个盼头。",
      "These are years for what you enjoy, at any speed you like. When it's going well, you sit too long, and the next day your back sends the bill. Stop while you'd still like to go on, and you'll have something to get up for.",
    ],
    wish: [
      "往后的愿望，挑一样送得出手的：一条围巾，一本相册，一首录下来的歌。",
      "As for a wish for the years ahead, choose something that can be given away: a scarf, an album, a song you've recorded.",
    ],
    practice: [
      "手上做着的那一样，想好送给谁，把名字贴在上面。",
      "Decide who'll get the thing you're working on, and put the name on it.",
    ],
    advice: ["rest"],
  },
  wealth: {
    summary: [
      "这几年管的东西多；一个月送走一抽屉，日子就轻了。",
      "You have a lot to look after now. Give away a drawer a month, and your days get lighter.",
    ],
    text: [
      "这几年，要你经手的东西多：房子，证件，柜子里几十年的家当。样样有用，样样要管，管着管着，一天就过去了。每个月清一个抽屉，趁别人用得上的时候送出去。",
      "These years put a lot into your hands: the home, the papers, and forty years of closets. All of it's useful, and all of it needs looking after, and by then the day is over. Clear one drawer a month, and give things away while somebody can still use them.",
    ],
    wish: [
      "往后的愿望可以很小：家里不管找什么，一分钟就找到。",
      "Your wish for the years ahead can be a small one: to find anything in the house in under a minute.",
    ],
    practice: [
      "今天把一样好东西，送给夸过它的那个人。",
      "Give one nice thing today to the person who once admired it.",
    ],
    advice: ["spend"],
  },
  officer: {
    summary: [
      "这几年事情排得满；每周留一天，谁也不给。",
      "Your calendar is full these days. Keep one day a week, and give it to nobody.",
    ],
    text: [
      "这几年，日历上的格子填得满：复查，吃药，谁家的喜事要到。样样有道理，可是一星期下来，没有一天是自己的。每周圈出一天，谁约都说“那天有事”。",
      "These years fill up the calendar: checkups, pills, other people's celebrations. There's a good reason for each of them, and at the end of the week, none of the days was yours. Circle one day a week, and tell whoever asks that you're busy.",
    ],
    wish: [
      "再给往后几年许个愿，挑一个还想去看一眼的地方，近的就好，说给愿意陪你去的人听。",
      "Then make a wish for the years ahead: one place you'd like to see again, not too far. Say it to somebody who'd come along.",
    ],
    practice: [
      "到了圈出来的那天，早饭慢慢吃，吃完再想做什么。",
      "On the day you've circled, eat a slow breakfast, and decide afterward what the day is for.",
    ],
    advice: ["rest"],
  },
  resource: {
    summary: ["这几年有人想帮你，就说“好”。", "When somebody wants to help you in these years, say yes."],
    text: [
      "这几年，适合让人照顾一点。有人要替你拎菜，有人给你让座，你总说“不用不用”。应一声“好”，人家也高兴。省下来的力气，看书，听戏，想想从前。",
      "These are years for letting people do things for you. Somebody offers to carry your bag or gets up to give you a seat, and you say, “No, no, I'm fine.” Say yes. They'd like to. Spend what you've saved on books, music and old memories.",
    ],
    wish: [
      "往后几年的愿望，就许这个：把一件只有你记得的事，讲给一个记性好的人。",
      "And here's a wish for the years ahead: tell something that only you remember to somebody with a good memory.",
    ],
    practice: [
      "下一个给你让座、开门的人，问问人家叫什么。",
      "The next time somebody holds a door for you, ask their name.",
    ],
    advice: ["accept"],
  },
};

/** What to go deep in for whoever likes a standard to meet. */
export const lateExams: Passage = {
  text: [
    "适合你的，是有章法、一级一级学上去的：书法、太极、桥牌、一门外语。你的盘里{gift}多，它认的是要求和日子：每星期四有课，你天天都会练几下；没人等着看，你总疑心自己练歪了。样样都夸你的老师，教不会你。找一位肯当面改你的，学到能教邻居那一步，就算毕业。",
    "Choose something with levels, and with somebody who corrects you: calligraphy, tai chi, bridge, a language. Your chart has plenty of {gift}, which does best with a standard to meet. With a class every Thursday, you practice a little each day. On your own, you wonder if you're doing it all wrong. A teacher who praises everything can't teach you. Find one who tells you what's off, and when you can show it to a neighbor, you've passed.",
  ],
};

/** Luck periods that took turns, with nothing left to plan for. */
export const lateCurve: Passage = {
  text: [
    "你的大运有松有紧，换着来。一步大运走十年，像住在同一种天气里，一生有八步。按好不好走打个分，最高的{best}，最低的在{worst}岁。分数只量了路，哪几年最难，你自己最清楚。那时候帮过你的人要是还在，这星期打个电话去。",
    "Your luck periods take turns, some steep and some easy. Each lasts ten years, like living in one climate, and a life has eight. Yours score highest {best}, and lowest from {worst}. That's only the road. Which years were really the hardest, you know best. If somebody who helped you then is still around, call them this week.",
  ],
};

/** For whom rest helps most. At night, the phone stays within reach. */
export const lateRest: Practice = {
  practice: [
    "今晚早半小时关灯，过道里留一盏小的。",
    "Turn off the light half an hour earlier tonight, and leave a small one on in the hallway.",
  ],
};

/** Three small things a day for whom water helps. Some old people may not drink much. */
export const lateWater: Passage & Practice = {
  text: [
    "水、午饭、灯，留意这三样就够了。水放在看得见的地方，想起来就喝两口；医生嘱咐少喝的，听医生的。午饭坐到桌边，慢慢吃。睡前一个钟头把灯调暗，不想明天的事。第四件不用加，加了又成了任务。",
    "Water, lunch and light are all you need to watch. Keep water where you can see it and take a sip when you think of it, unless your doctor has told you to drink less. Have lunch at the table, and take your time. An hour before bed, dim the lights and stop planning tomorrow. Don't add a fourth, or it turns into another job.",
  ],
  practice: [
    "明天的第一杯水，今晚就倒好，放在看得见的地方。",
    "Pour tomorrow's first glass of water tonight, and leave it where you'll see it.",
  ],
  advice: ["rest"],
};
