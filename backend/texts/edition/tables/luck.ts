import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { RoadShape } from "#/backend/texts/edition/road";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";

/** How the eight periods rise and fall. */
export const shapes: Record<RoadShape, Passage> = {
  steepFirst: {
    text: [
      "你的大运是先紧后松。大运是十年一换的大环境，一生算八步：你{hardTo}岁以前费力一些，{easyFrom}岁起更好走，分数最高的{best}。分数只说路陡不陡，上坡的人一样可以过得高兴。",
      "Your luck periods start steep and end easy. A luck period is ten years of the same weather, and a life has eight of them. Yours take more effort up to the age of {hardTo}, get lighter from {easyFrom} on, and score highest {best}. The scores say how steep the road is. People have been perfectly happy walking uphill.",
    ],
  },
  easyFirst: {
    text: [
      "你的大运是先松后紧，好走的是前半段。大运是老历法里十年一换的大环境，一生分八步：你{easyTo}岁以前省力，{hardFrom}岁起费力一些，分数最高的{best}。好走的年份攒下的手艺、朋友和一点钱，到了陡的地方照样跟着你。",
      "Your luck periods start easy and get steeper. The old calendar divides a life into eight stretches of ten years, each with its own weather. Yours are light up to the age of {easyTo}, take more effort from {hardFrom} on, and score highest {best}. The easy years are for collecting a skill, some friends and a little money. None of the three gets lost when the road turns uphill.",
    ],
  },
  easyMiddle: {
    text: [
      "你的大运，最好走的一段在中间。老历法每十年换一次大环境，叫一步大运，一共八步：你{easyFrom}到{easyTo}岁最省力，早年和晚年要多花些力气。分数记的是环境顺不顺，没记你做成了什么。要是起步比别人慢，多半是坡陡，别怪自己的腿。",
      "Your luck periods are easiest in the middle. A luck period is ten years under one kind of sky, and there are eight. From {easyFrom} to {easyTo} yours ask the least of you; the early and the late ones ask for more. The scores measure the road, and not what you did on it. If you were slow to get going, it was probably the hill, and there was nothing wrong with your legs.",
    ],
  },
  upAndDown: {
    text: [
      "你的大运有松有紧，换着来。一步大运走十年，像住在同一种天气里，一生有八步。按好不好走打个分，最高的{best}，最低的在{worst}岁。日子怎么排，也就清楚了：好走的年份，把拖着的事做起来；陡的年份，少做几样，做好就行。",
      "Your luck periods take turns, some steep and some easy. Each lasts ten years, like living in one climate, and a life has eight. Yours score highest {best}, and lowest from {worst}. That makes planning simple: in the easy years, begin what you've been putting off, and in the steep ones, do less and do it well.",
    ],
  },
};

/** The whole chapter of whoever has no present period. */
export const noPeriod: Record<"after" | "noGender", Passage & Summary & Practice> = {
  after: {
    summary: [
      "八步大运都走完了，往后的日子不算分。",
      "All eight luck periods are behind you, and nobody keeps score anymore.",
    ],
    text: [
      "老历法只排八步大运，你都走完了，往后不再打分。一天好不好，看的是觉睡得香不香，谁来坐了坐，中午吃了什么。有一件事别人替不了你：这八段路上的人和事，只有你都见过。拿一段讲给小辈听，让他们用手机录下来，一回讲一个人就好。",
      "The old calendar counts eight luck periods, and you've been through all of them. From here on there are no scores. Whether a day is good depends on how you slept, who came by, and what was for lunch. There's one thing only you can do, since nobody else was there the whole way. Choose one person you remember, tell somebody younger about them, and let it be recorded on a phone.",
    ],
    practice: [
      "翻出一张老照片，在背面写上每个人的名字。",
      "Take one old photograph, and write everybody's name on the back.",
    ],
    advice: ["speak"],
  },
  noGender: {
    summary: [
      "补上性别，就能排出你的大运。",
      "Add your gender, and this chapter can show your luck periods.",
    ],
    text: [
      "这一章还缺一样：你的性别。大运是十年一换的大环境，从出生的那个月数起，往前数还是往后数，老规矩要看性别。到“我的”里点“修改”，补上以后刷新这本书，八步大运就排出来了。不想填也没关系，别的章节照样能读。",
      "One thing is missing for this chapter: your gender. A luck period is ten years of the same weather, and by the old rule, gender decides whether the periods are counted forward or backward from the month of your birth. Tap “Edit” under “Me,” add it, and refresh this book, and all eight will be here. If you'd rather leave it open, that's fine. You can read the other chapters without it.",
    ],
    practice: [
      "给过去五年各起一个名字，每个只用两个字。",
      "Give each of the last five years a name, in two words.",
    ],
  },
};

/** The present ten years. `short` is for other pages and true of past and coming periods, too. */
export const periods: Record<
  TenGod,
  Record<"easy" | "hard", Passage & Summary & Practice & { short: Pair }>
> = {
  比肩: {
    easy: {
      summary: [
        "路到{luckTo}年都走得稳，适合把一件事做成自己的。",
        "You have firm ground through {luckTo}. Use it for something of your own.",
      ],
      text: [
        "这十年提醒你：有一件事，该写上你自己的名字了。现在走的是{luck}运，对你来说是比肩，也就是和你差不多的人。有他们并排走着，你站得稳，主意也拿得定。容易丢的是功劳：活是你干的，成了却算在大家头上。出力最多的那一件，跟人讲明白哪一段是你做的。",
        "These ten years are for putting your name on something. The period is called {luck}, and for you it's Peer, the sign of people who are your match. With them beside you, you stand firmly and know your own mind. What gets lost is the credit. You did the work, and it went down as everybody's. Pick the thing you've put the most into, and make sure people know which part is yours.",
      ],
      practice: [
        "你最近亲手做的东西里，拿一样出来，署上名字。",
        "Pick something you made with your own hands, and sign it today.",
      ],
      short: [
        "脚下稳，身边也有同路人。适合把一件事做成自己的，名字写在上面。",
        "Firm ground, and people around who are your match. A good stretch for making something under your own name.",
      ],
      advice: ["speak"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前路上挤，和你一样的人多。绕开人群，反而快。",
        "The road is crowded through {luckTo}. Going around the crowd is faster.",
      ],
      text: [
        "这十年最费你力气的，是和别人挤同一扇门。{luck}运对你来说是比肩，说的是和你差不多的人：一样的本事，盯着一样的名额、一样的房子、一样的客人。挤得越近，你越学他们的样子，赢了也累。往旁边挪半步，换个时间、换个题目、换一条街，去做他们嫌小的那一件。",
        "In these ten years, you lose the most energy pushing through the same door as everybody else. {luck}, the present period, is Peer to you: people with your skills, after the same place, the same apartment, the same customers. The closer you stand, the more you copy one another, and even winning is tiring. Take half a step to the side. Choose another hour, another subject or another street, and do the job they think is too small.",
      ],
      practice: [
        "找一件大家都挤着做的事，这星期换个钟点去做。",
        "Find one thing that everybody does at the same hour, and do it at another this week.",
      ],
      short: [
        "同一样东西，总有好几个人想要。避开排队最长的那扇门，能省一半力气。",
        "Several people always want the same thing. The door without a line saves half the effort.",
      ],
    },
  },
  劫财: {
    easy: {
      summary: [
        "{nextFrom}年以前有人同行。活分着干，怎么分说在前头。",
        "You have company through {luckTo}. Share the work, and talk about the split early.",
      ],
      text: [
        "这十年结伴做事，比你一个人干快得多。现在是劫财当家的{luck}运，名字难听，说的是来分一份的人；路好走的时候，他们也带一份来。搬家有人扛箱子，办事有人认得门。只是人一多，话就含糊，到头来收拾场地的总是那两个。动手那天就讲好，谁管哪一样，成了怎么分。",
        "In these ten years, things go faster in company than alone. {luck} is Rob Wealth to you, a grim name for people who come for a share. On an easy stretch they bring one, too: somebody carries boxes on moving day, and somebody knows who to call. But a crowd gets vague, and in the end the same two people do the dishes. On the first day, say who does what, and how you'll split whatever comes of it.",
      ],
      practice: [
        "把一件一个人做了很久的事分成两半，请人来做另一半。",
        "Take something you've long been doing alone, cut it in two, and ask somebody to do the other half.",
      ],
      short: [
        "适合搭伙的十年，来的人都带着一份力。头一天说好谁管什么，后面省心。",
        "Ten good years for joining forces, since everybody who comes brings something. Agreeing early on who does what keeps it that way.",
      ],
      advice: ["speak"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前伸手的人多，路就费力。给多少，由你定。",
        "Many hands are held out to you through {luckTo}. How much you give is up to you.",
      ],
      text: [
        "这十年要分清的，是你的和大家的。{luck}运带来的是劫财，也就是有人来分：借钱的，借车的，把难处搬到你沙发上坐一晚的。哪一样都不大，到了年底一看，自己想做的那件还没开头。往外借，只借送得起的数；一个星期里留一晚，谁叫也不出门。",
        "In these ten years, it helps to know which part is yours. The period is {luck}, your Rob Wealth, the sign of people who take a share. They borrow some money, they borrow the car, they bring their troubles and stay on your couch till midnight. None of it is much, and at the end of the year, the thing you wanted to do hasn't been started. Lend only what you could give away. And put your own thing in the calendar first, before anybody asks for the day.",
      ],
      practice: [
        "把不外借的三样东西说给家里人听，时间也算东西。",
        "Name three things that you don't lend, and tell the people at home. Time counts as a thing.",
      ],
      short: [
        "来借钱、借时间的人多，哪一样都不大。只借送得起的，钱和朋友都留得住。",
        "Many requests for a loan, a favor or an afternoon. Lending only what could be a gift saves both the money and the friends.",
      ],
      advice: ["keep"],
    },
  },
  食神: {
    easy: {
      summary: [
        "{nextFrom}年以前日子松快，你手上做的东西，会替你认识人。",
        "Life is friendly through {luckTo}, and what you make finds you friends.",
      ],
      text: [
        "这十年的好事，多半从你做得高兴的那一样里长出来。{luck}运对你来说是食神，管吃喝、手艺和慢慢做出来的东西。煮一锅汤，教会一个孩子，修好一把旧椅子，你没图什么，人就上门了。日子一舒服，也容易总跟那几个熟人待着。每回多做一份，送给一个还不熟的人。",
        "In these ten years, good things tend to grow out of whatever you enjoy making. To you, {luck} means Eating God: food, craft and things done slowly. You cook a soup, teach a child or fix a chair and ask nothing for it, and a month later somebody's at the door with an idea. It's so comfortable that you may end up seeing the same four people forever. Whenever you make something, make one extra, and give it to somebody you don't know well yet.",
      ],
      practice: [
        "这个周末做一样拿手的，装一份给还不熟的邻居。",
        "Make the thing you're good at this weekend, and take some to a neighbor you hardly know.",
      ],
      short: [
        "日子有滋味，手上的东西越做越好。多做一份送人，路常常从那里通出去。",
        "Good food, good company, and hands that keep getting better. One extra portion, given away, opens many a door.",
      ],
    },
    hard: {
      summary: [
        "到{luckTo}年为止，累人的多半是好玩的事。少几样，玩得更尽兴。",
        "Through {luckTo}, it's mostly the fun that tires you. Have less of it, and enjoy it more.",
      ],
      text: [
        "这十年累你的，是喜欢的事太多。你正走{luck}运，食神当家，食神管兴致和口福，样样都想尝一口。比如你烤了个蛋糕，人人说好，到下个月已经欠着六个，星期天也没了。喜欢的事就这样变成了差事。留一样谁也不许点单的，只做给自己；剩下的，停掉最不想做的那一样。",
        "You like too many things in these ten years, and it wears you out. In {luck}, the present period, Eating God is in charge: good spirits, and a taste for everything. Say you bake a cake: everybody loves it, and by next month you owe people six and have no Sundays left. That's how a pleasure becomes a chore. Keep one thing that nobody may order from you. Of the others, drop the one you look forward to least.",
      ],
      practice: [
        "下一个来求你做东西的人，告诉他：这个月不接了。",
        "Tell the next person who wants you to make them something, “Not this month.”",
      ],
      short: [
        "兴致高，答应得多，力气散得也快。留一样不为别人做的，人才缓得过来。",
        "High spirits and quick promises use up more energy than they seem to. One hobby that's for nobody else gives some of it back.",
      ],
      advice: ["finish"],
    },
  },
  伤官: {
    easy: {
      summary: [
        "{nextFrom}年以前你脑子转得快，别人也跟得上。做出来，胜过说出来。",
        "Your ideas come fast through {luckTo}, and people can follow them. Showing works better than telling.",
      ],
      text: [
        "这十年你的主意有人听，那就做出样子来，别停在嘴上。{luck}运在你盘里叫伤官，管才气、口才和不服气：表格难填，规矩过时，你一眼就看出来。光说哪里不对，人家只记得你在抱怨。带一张重画过的表去，他们问的就是：哪天能用上？",
        "People listen to your ideas in these ten years, so give them something to look at. {luck} brings you Hurting Officer: talent, a quick tongue, and no patience with “we've always done it this way.” You see at once that the form makes no sense. If you say so, they'll remember that you complained. If you bring a new form, they'll ask when they can start using it.",
      ],
      practice: [
        "最近抱怨过的东西，花半小时，做一个改好的样子出来。",
        "Take something you complained about lately, and spend half an hour making a better one.",
      ],
      short: [
        "这十年点子多，也有人愿意听。带一个改好的样子去，比挑十处毛病管用。",
        "Plenty of ideas, and people who'll listen to them. One finished sample convinces them faster than ten objections.",
      ],
      advice: ["speak"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前，嘴上容易吃亏。好话当众讲，实话单独讲。",
        "Through {luckTo}, your tongue can cost you. Praise in public, and correct in private.",
      ],
      text: [
        "这十年，说对了也会吃亏，要看在哪里说。{luck}运对你来说是伤官，也就是才气和不服管。当着一屋子人说一句“这不对”，道理全在你这边，人都站到了对面。错处留到门外，单独跟他讲；当着大家，讲他做得好的那一半。话一句没少，肯听的人多了。",
        "In these ten years you can be right and still pay for it, depending on where you say it. {luck} is Hurting Officer to you: sharp eyes, a fast tongue, and trouble with whoever's in charge. You say, “That's wrong,” in front of everybody, and the facts are on your side while the room is on the other. Keep the correction for the hallway, with just the two of you. In the room, mention the half that was good.",
      ],
      practice: [
        "这星期有一句想当众说的“不对”，留到散了以后，单独去说。",
        "This week, save one “That's wrong” until the others have left, and say it to one person.",
      ],
      short: [
        "话比人先到的十年，说对了也容易得罪人。同一句话单独说，人家听得进去。",
        "Ten years in which the truth slips out early and costs some goodwill. Said in private, the same sentence gets a hearing.",
      ],
      advice: ["hold"],
    },
  },
  偏财: {
    easy: {
      summary: [
        "{nextFrom}年以前，门是朝外开的。多见人，多走动。",
        "Through {luckTo}, it pays to leave the house. See people, and get around.",
      ],
      text: [
        "这十年的机会在外头，长在人身上。眼下是{luck}运，偏财当家，管走动、眼光和流动的钱。在家想一个月，不如出去吃一顿饭：席上有人要转让一间铺面，有人正在找会你那一手的人。麻烦是见得多，记得少。遇上一个有意思的，三天之内给他发一样用得着的东西。",
        "Your chances in these ten years are outside the house, and they come with people attached. The period, {luck}, is Indirect Wealth in your chart: getting around, a good eye, and money that moves. A month of thinking at home does less for you than one dinner, where somebody's selling a business and somebody else is looking for exactly what you can do. But you meet so many people that you lose track of half of them. Write to the interesting ones within three days.",
      ],
      practice: [
        "翻翻最近加的联系人，挑一个，约他见面喝杯茶。",
        "Look through the numbers you saved lately, pick one, and invite that person for coffee.",
      ],
      short: [
        "往外走，就有新人新事。认识了接着来往，机会才留得下。",
        "New people bring new chances. The best ones come from whoever you stay in touch with.",
      ],
      advice: ["out"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前诱人的事多，路也不平。看热闹可以，口袋扣好。",
        "There's a lot to tempt you through {luckTo}. Take a look, and keep one hand on your wallet.",
      ],
      text: [
        "这十年门开得多，难的是看清哪一扇进去了还出得来。{luck}运对你来说是偏财，钱和人都流得快，来得热闹，走得也热闹。有人拉你投一家新店，打折只剩今晚，听着都像过了这村没这店。进门以前，把两个数说出口：最多放多少，到哪天不行就走。说不出来，就别进。",
        "There are many open doors in these ten years, and the trick is to see which ones let you out again. {luck} is Indirect Wealth to you: people and money on the move, arriving with a lot of noise and leaving the same way. A friend needs a partner, a sale ends tonight, and it all sounds like now or never. Before you go in, say two things out loud: how much at most, and by what date you'll leave if it isn't working. If you can't, stay outside.",
      ],
      practice: [
        "给今年“试试看”的钱定一个总数，告诉一个会提醒你的人。",
        "Set one limit for everything you'd like to try this year, and tell it to somebody who'll remind you.",
      ],
      short: [
        "钱来得快，去得也快，诱人的事一件接一件。事前定一个上限，比事后心疼强。",
        "One tempting offer after another, and money that comes and goes fast. A limit set beforehand hurts less than the bill afterward.",
      ],
      advice: ["keep"],
    },
  },
  正财: {
    easy: {
      summary: [
        "{nextFrom}年以前适合一点点攒，也别忘了花一点。",
        "Through {luckTo}, build things up a little at a time. And remember to spend some.",
      ],
      text: [
        "这十年适合慢慢攒一样看得见的东西。{luck}运带来的是正财，也就是踏实的活和过日子的家当。一笔存款，一个院子，一屋子都好用的家具，是一个月添一点添出来的。只是心思都在将来，眼前的日子容易过得潦草。每个月拨出一小份，就花在这个月。",
        "These are ten years for building something you can see, a little at a time. {luck} brings you Direct Wealth: steady work and whatever a household runs on. Savings, a garden, a home where every drawer opens, they all come about the same way, one month after another. It goes so well that you may forget to enjoy it. Set aside a small part every month for something perfectly useless.",
      ],
      practice: [
        "把一笔固定的小钱设成每月自动存，数目小到你不会心疼。",
        "Set up an automatic transfer to savings, so small that you won't miss it.",
      ],
      short: [
        "这十年靠积少成多，添一点就看得见一点。数目不用大，月月不断，走得最远。",
        "Slow, steady building, with something to show for every month. Small amounts, never skipped, go the furthest.",
      ],
      advice: ["keep"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前像背着包上坡，包里有些东西是别人的。",
        "Through {luckTo} you're going uphill with a full pack, and some of what's in it isn't yours.",
      ],
      text: [
        "这十年问你的是：哪些担子真是你的？现在走的是{luck}运，{signs}对你来说是正财，也就是工作、房子、家用，还有别人托付的事。{full}就像背着包爬坡，样样有着落，样样要你管。{last}拖着的事做个了结，该交出去的交出去，大摊子先不开。",
        "These ten years ask you one question: which of all this is really yours to carry? They're called {luck}, and {signs} for you is Direct Wealth: the job, the rent, the household, whatever people leave in your care. {full} like going uphill with a full pack. Everything's taken care of, and all of it by you. {last}Close what's been dragging on, hand back what isn't yours, and don't open anything big.",
      ],
      practice: [
        "把一样替别人保管、替别人操心的事，这星期交还给他。",
        "There's something you've been looking after for somebody else. Give it back this week.",
      ],
      short: [
        "像背着包爬坡，样样有着落，也样样要人管。了结一件再接一件，背上才轻。",
        "Ten years of going uphill with a full pack, and everything gets taken care of. Closing one thing before the next keeps the pack from growing.",
      ],
      advice: ["finish"],
    },
  },
  偏官: {
    easy: {
      summary: [
        "{nextFrom}年以前题目难，你的状态也好。要帮手，别客气。",
        "The tasks are hard through {luckTo}, and you're in good shape for them. Ask for help all the same.",
      ],
      text: [
        "这十年有难事找你，接以前把条件谈好。{luck}运对你来说是偏官，也就是压力和胆量；路不陡的时候，压力正好把你的本事逼出来。大家看你不慌，最难的那件总往你手里递。你咬咬牙就接了，回头才发现，没有时间，没有帮手，说话也不算。点头以前问一句：给我什么？",
        "Hard things look for you in these ten years, and before you take one, talk terms. {luck} is Seven Killings to you, a fierce name for pressure and nerve, and on a good road the pressure brings out your best. People see how calm you are and hand you the worst one. You grit your teeth and take it, and later you notice that you have no time, no help and no say. Before you nod, ask, “What do I get to do it with?”",
      ],
      practice: [
        "手上最难的那件事，今天去多要一样：时间、人手，或者一句准话。",
        "For the hardest thing you're busy with, go and get one more thing today: time, help or a clear answer.",
      ],
      short: [
        "常有人把难事交过来，你也镇得住。接的时候，把时间和人手一起要来。",
        "Hard problems, and people who bring them to you because you stay calm. Time and help are easiest to get before saying yes.",
      ],
      advice: ["ask"],
    },
    hard: {
      summary: [
        "到{luckTo}年为止坡都陡，催你的人也多。睡觉的时间，谁也别让。",
        "It's steep through {luckTo}, and people push. Don't let anybody have your sleep.",
      ],
      text: [
        "这十年顾好自己要紧，不是每件急事都归你。管着这十年的是{luck}运里的偏官，老书也叫七杀，说的是压力一层加一层：电话半夜响，期限往前挪，人人都说等不得。绷得久了，连生日饭也像一项任务。谁来催，就问他：放到明天会怎样？十回有八回，答案是“也行”。",
        "In these ten years, look after yourself first, because not every emergency is yours. The sign over them, in {luck}, is Seven Killings, an old name for pressure that comes in layers. The phone rings late, the deadline moves up, and everybody says it can't wait. After a while, even a birthday dinner feels like a task. When somebody pushes, ask, “What happens if it's tomorrow?” Most of the time the answer is, “Not much.”",
      ],
      practice: [
        "今晚起，睡前一小时不接催人的电话，家里人除外。",
        "Starting tonight, take no urgent calls in the hour before bed, except from family.",
      ],
      short: [
        "这十年压力大，件件都说是急事。隔一夜再看，真急的没有几件。",
        "Ten years of pressure, in which everything calls itself urgent. By the next morning, most of it isn't.",
      ],
      advice: ["wait"],
    },
  },
  正官: {
    easy: {
      summary: [
        "{nextFrom}年以前，做事有章法，大家信得过你。接了担子，也要有说话的份。",
        "The road is in good order through {luckTo}, and people rely on you. Ask for a say, too.",
      ],
      text: [
        "这十年有人信得过你，把事交给你的时候，名分也一起要来。{luck}运对你来说是正官，管责任、规矩和好名声。你说八点就八点，慢慢地，钥匙、账目、聚会订位子，都到了你手上。有事做，没名分，出了错算你的，要改又得问别人。做满三个月就去问：这件事，往后我能定吗？",
        "People trust you in these ten years; when they give you the work, ask for the title, too. {luck} is Direct Officer to you, the sign of duty, order and a good name. You say eight and you're there at eight, so bit by bit you end up with the keys, the budget and the job of booking the restaurant. With the duty and no say, you get the blame and none of the decisions. After three months, go and ask: “Is this mine to decide from now on?”",
      ],
      practice: [
        "你已经在管的那件事，去问清楚：往后由谁定？",
        "Take one thing you already look after, and find out who decides about it from now on.",
      ],
      short: [
        "有人愿意把事情托付给你，好名声一点点攒起来。担了责任，也该有说话的份。",
        "Trust, and a good name that keeps growing. Whoever carries the duty should have a say in it, too.",
      ],
      advice: ["ask"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前规矩多，走起来拘束。有几条，其实没人定过。",
        "There are many rules through {luckTo}. Some of them, nobody ever made.",
      ],
      text: [
        "这十年压着你的，多半是“应该”两个字。眼下的{luck}运由正官当家，管规矩和别人的眼光：应该多回去看看，应该更有出息，应该逢年过节人人都问候到。一条一条都有道理，加在一起就没有你了。随便拿一条，查查是谁定的；找不到这个人，从今年起就不做了。",
        "The word “should” weighs on you in these ten years. In your chart, {luck} is Direct Officer, the sign of rules and of what people think. You should visit more often, you should be further along, you should write all those holiday cards. Each of them makes sense, and together they leave no room for you. Pick one, and find out who made the rule. If there's nobody to be found, stop doing it this year.",
      ],
      practice: [
        "数一数今天说了几次“应该”，明天少说一次。",
        "Count how often you say “I should” today, and say it once less tomorrow.",
      ],
      short: [
        "规矩多，看着你的人也多。有些“应该”其实没人要求过，可以放下。",
        "Many rules, and many people watching. Some of the “shoulds” turn out to be nobody's.",
      ],
      advice: ["rest"],
    },
  },
  偏印: {
    easy: {
      summary: [
        "{nextFrom}年以前清静，适合钻研一样自己的东西。",
        "It's quiet through {luckTo}, and that's good for a subject of your own.",
      ],
      text: [
        "这十年适合钻一样没什么人钻的东西。{luck}运带来的是偏印，管独处和别人想不到的念头。一张老地图，一门快失传的手艺，一种叫不出名字的鸟，你能坐下来看一下午，越看越有意思。钻深了，回头一看，没人跟得上你。每过几个月，把最有趣的一段讲给一个外行听。",
        "These are ten years for something that hardly anybody else looks into. {luck} means Indirect Resource to you, solitude and odd ideas. An old map, a dying craft, a bird that nobody can name: you can sit with it all afternoon, and it gets better the longer you look. The deeper you go, the fewer people can follow. Every few months, take the best part and explain it to somebody who knows nothing about it.",
      ],
      practice: [
        "心里有个没人问过的怪问题？这星期给它半个钟头。",
        "Take one odd question that nobody ever asked you, and look into it for half an hour this week.",
      ],
      short: [
        "静得下来的十年，常想到别人没想到的。认准一样冷门的钻下去，越钻越有意思。",
        "A quiet stretch, good for ideas that nobody else has. One odd subject, followed far enough, becomes your own.",
      ],
      advice: ["in"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前，心里的路比脚下的难走。少猜，多问。",
        "Through {luckTo}, the hardest stretch is the one in your head. Guess less, and ask more.",
      ],
      text: [
        "这十年想不通的事，多半是缺一个消息，再想也想不出来。{luck}运对你来说是偏印，管独处和多心；门一关，一条没回的短信，你能想出五种意思，一种比一种坏。同一件事想到第三遍，就站起来去问。没人可问，就去菜市场走一圈，听听别人都在为什么发愁。",
        "When you can't work something out in these ten years, what's missing is usually a fact. The period, {luck}, is Indirect Resource, the sign of being alone and thinking about it. Behind a closed door, one unanswered message can mean five things, each worse than the last. When you catch yourself at it for the third time, get up and ask. If there's nobody to ask, sit in a diner for an hour, and listen to what other people worry about.",
      ],
      practice: [
        "有件事你猜了好几天，今天直接去问那个人。",
        "You've been guessing about something for days. Ask the person today.",
      ],
      short: [
        "爱一个人待着，念头容易打转。问一句话，常比想三天管用。",
        "Thoughts go in circles when you're always alone with them. One question to the right person saves three days of thinking.",
      ],
      advice: ["ask", "out"],
    },
  },
  正印: {
    easy: {
      summary: [
        "{nextFrom}年以前有人带路，适合学点新的。",
        "There are people to show you the way through {luckTo}. It's a good time to learn.",
      ],
      text: [
        "这十年有人愿意教你，放心去当学生。{luck}运对你来说是正印，管老师、照顾和靠山。常有人肯多留半个钟头，告诉你哪条路他走过，走不通。难在你怕欠人情，宁可自己摸索三个月。这份情不必还给他：学会以后，教给下一个来问你的人。",
        "There are people who want to teach you in these ten years, so let yourself be a student. {luck} is Direct Resource to you, the sign of teachers and of people who back you. Somebody stays an extra half hour and tells you which road they tried, and where it ended. But you hate to owe anybody, so you'd rather spend three months finding out alone. You don't have to pay them back. Teach it to the next person who asks you.",
      ],
      practice: [
        "给教过你的人报个信：他教的哪一样，你现在还在用。",
        "Tell somebody who once taught you which of their lessons you still use.",
      ],
      short: [
        "有老师，也有靠山，适合学点新的。人情不用当场还，学会了教给下一个人。",
        "With teachers, and with people who back you, these are good years for learning. What they give doesn't have to be paid back; it can be passed on.",
      ],
      advice: ["accept"],
    },
    hard: {
      summary: [
        "{nextFrom}年以前，好心的主意太多，反而走不快。小事自己定。",
        "Through {luckTo}, so many hands hold you up that you can't get going. Decide the small things yourself.",
      ],
      text: [
        "这十年好心的主意太多，你自己的腿反倒用得少。{luck}运在你盘里叫正印，也就是呵护和依靠，多了就像冬天的被窝：暖和，起不来。你才说想搬家，三个人来讲哪个区好，你听完，又坐了一个月。下一件小事，谁的意见也别等，自己定下来。定错了，也不过多花两张车票。",
        "In these ten years, so many people look after you that your own legs don't get enough to do. {luck} brings you Direct Resource, care and shelter, and too much of it is like a warm bed in January. You ask five people, get five good answers, and dare even less than before. Take the next small decision and ask nobody. If it's wrong, you're out two movie tickets.",
      ],
      practice: [
        "今天的晚饭吃什么，你来定，谁也不问。",
        "Decide what's for dinner tonight without asking a soul.",
      ],
      short: [
        "有人护着，也就容易等人替你拿主意。小事自己定几回，胆子就回来了。",
        "Ten years of being looked after, with more advice than anybody can use. A few small decisions made alone bring the nerve back.",
      ],
    },
  },
};

/** The ten years after them. */
export const nextPeriods: Record<TenGod, Passage> = {
  比肩: {
    text: [
      "往后几年，适合学会一件从前总要等别人来办的事。{period}{ground}{nextStem}是比肩，说的是和你差不多的人：他们陪你走，不会背着你走。想一想，哪件事你老在等人家有空？报税、开车、做饭，还是打电话跟人讲理？现在认准一件，{nextFrom}年起动手学。",
      "The years ahead are for standing on your own feet. {period}{ground}{nextStem} is Peer: people who'll walk beside you and won't carry you. Is there something that somebody else has always done for you, the taxes, the driving, the cooking, the unpleasant phone calls? Decide which one you'd like to take over. From {nextFrom} on, do it yourself, from beginning to end.",
    ],
    advice: ["begin"],
  },
  劫财: {
    text: [
      "往后几年最用得着的，是几个信得过的朋友，现在就能试出来。{period}{ground}{nextStem}是劫财，也就是有人和你分：分活，分钱，分功劳。跟谁分，比分多少要紧。趁{nextFrom}年还没到，拿小事试：借出去一本书，合买一箱橙子，看看谁记得还，谁把大的留给你。",
      "You'll want friends you can share with in the years ahead, and you can find out now who they are. {period}{ground}{nextStem} is Rob Wealth, the sign of people who take a share of the work, the money and the praise. It matters less how much they take than who they are. Test it before {nextFrom}, while nothing's at stake. Lend somebody a book. Split a crate of oranges, and see who leaves you the good ones.",
    ],
  },
  食神: {
    text: [
      "往后几年要把握的，是一样拿得出手的本事。{period}{ground}{nextStem}是食神，管手艺、口福和慢慢做出来的东西。做菜、写东西、设计、教人，都行，挑一样你做多少遍也不烦的。{luckTo}年先想好是哪一样，{nextFrom}年起一周给它一小时，一年下来就不是新手了。",
      "The years ahead are for one skill that you can put on the table. {period}{ground}{nextStem} is Eating God, the friendliest name in the old books: craft, good food, things made slowly. Cooking, writing, design or teaching will all do. Use {luckTo} to decide which one you could repeat forever. From {nextFrom} on, give it an hour a week, and a year later you won't be a beginner.",
    ],
    advice: ["begin"],
  },
  伤官: {
    text: [
      "往后几年，给自己找一个能把话说完的地方。{period}{ground}{nextStem}是伤官，管才气、口才和不服气。这股劲憋在饭桌上是牢骚，放到一个专栏、一间教室、一个读书会里，人家是专门来听的。{nextFrom}年以前练一样本领：五分钟讲完一件事，讲完了，人家还想听。",
      "For the years ahead, find a place where you can finish your sentence. {period}{ground}{nextStem} is Hurting Officer: wit, talent, and a strong dislike of being told. At the dinner table it comes out as grumbling. In a column, a classroom or a book club, people come to hear it. Before {nextFrom}, practice one thing: tell a story in five minutes, so well that somebody asks what happened next.",
    ],
    advice: ["speak"],
  },
  偏财: {
    text: [
      "往后几年的机会来得快，想接住，手上得有空。{period}{ground}{nextStem}是偏财，管人缘、走动和流动的钱：电话一来，问你下星期能不能动身。日程满了，钱也锁死了，你只好说下回。{nextFrom}年以前养成两个习惯：留一笔随时能动的钱，一个月空出一个周末。",
      "Chances come fast in the years ahead, and they go to whoever has room. {period}{ground}{nextStem} is Indirect Wealth: people, trips, and money that moves. The phone rings, and somebody wants to know if you could come next week. With every weekend booked and every dollar tied up, all you can say is “Next time.” Before {nextFrom}, get into two habits: some money you can reach, and one empty weekend a month.",
    ],
    advice: ["keep"],
  },
  正财: {
    text: [
      "往后几年适合把日子的底子打实，头一步是弄清一个数。{period}{ground}{nextStem}是正财，管踏实的活和家用，长得慢，也不缩。你平平常常的一个月，要花多少钱？多数人答不上来。知道了这个数，租多大的房、敢不敢歇半年，心里就有底。{nextFrom}年以前挑一个普通的月份，笔笔都记，只记这一个月。",
      "The years ahead are good for solid ground, and it begins with one number. {period}{ground}{nextStem} is Direct Wealth: steady work, and a household that runs. What does an ordinary month cost you? Most people can't say. Once you know, you can tell which apartment you can afford, and whether you could take six months off. Before {nextFrom}, choose a plain month and note every expense. One month is enough.",
    ],
    advice: ["keep"],
  },
  偏官: {
    text: [
      "往后几年，落到你手里的事更大，趁现在把身体和后援备好。{period}{ground}{nextStem}是偏官，也就是压力和胆量。扛得住的人，多半睡得好，也有人可以说话。要备的就两样：一种下雨天、忙完一天也肯做的活动，哪怕在地垫上动十分钟；还有一个半夜能打过去的电话。用不着的时候，最容易找到。",
      "The tasks get bigger in the years ahead, so get yourself in shape while there's time. {period}{ground}{nextStem} is Seven Killings, a fierce name for pressure and nerve. People who stand it well tend to sleep well and have somebody to talk to. Before {nextFrom}, find an exercise you'd still do on a rainy night, even if it's ten minutes on the rug. And know whose number you'd call at midnight. Both are easier to find while you don't need them.",
    ],
    advice: ["rest"],
  },
  正官: {
    text: [
      "往后几年要把握的，是说话算数的名声。{period}{ground}{nextStem}是正官，管责任和规矩；大事交不交给你，人家看的是你从前的小事。答应得少一点，做到得早一点：说好星期五回话，星期四就回。欠着的那几句“改天请你吃饭”，从这个月起，一顿一顿请掉。",
      "In the years ahead, it counts to be known for keeping your word. {period}{ground}{nextStem} is Direct Officer, the sign of duty and order. Before people trust you with something big, they look at how you handled the small things. Promise less, and deliver early: if you said Friday, make it Thursday. And there are all those times you said, “We should have lunch.” Before {nextFrom}, have the lunch.",
    ],
    advice: ["finish"],
  },
  偏印: {
    text: [
      "往后几年，适合跟着一个自己的问题走下去。{period}{ground}{nextStem}是偏印，管独处和别人没想到的那一面。问题不用大：镇上那条河为什么改了道？外婆腌的菜为什么放不坏？从今天起找个盒子，凡是沾边的，剪下来、抄下来，丢进去。{nextFrom}年打开盒子，就知道从哪里下手。",
      "The years ahead are good for following a question of your own. {period}{ground}{nextStem} is Indirect Resource, which likes to be alone and sees the other side of things. It doesn't have to be a big one. Why did the river in your town change its course? Why did your grandmother's pickles never go bad? Find a box, and drop in whatever has to do with it. When you open it in {nextFrom}, you'll know where to begin.",
    ],
  },
  正印: {
    text: [
      "往后几年，适合把从前没学完的学完。{period}{ground}{nextStem}是正印，管老师、书本和靠山，断在半路上的，会有人愿意接着教。停在第三册的钢琴，差一门的文凭，会说不会写的外语，是哪一样？现在就可以打听：老师还收不收学生，从前的学分还算不算。",
      "The years ahead are a good time to finish what you once stopped learning. {period}{ground}{nextStem} is Direct Resource: books, teachers, and people who back you. There's the piano book you closed at lesson twelve, the degree that lacks one class, the language you can speak and not write. Which one is yours? Before {nextFrom}, make two calls: does the teacher still take students, and do the old credits still count?",
    ],
    advice: ["ask"],
  },
};

/** Summary and practice of the last two years of a period: from what, to what. */
export const turns: Record<
  "easy" | "hard",
  Record<"easy" | "hard", Omit<Passage, "text"> & Summary & Practice>
> = {
  easy: {
    easy: {
      summary: [
        "{luckTo}年过后路换个方向，还是好走。顺手的习惯，带着一起过去。",
        "After {luckTo} the road turns, and it's still easy going. Take your good habits along.",
      ],
      practice: [
        "把这十年常在身边的人叫到一张桌上，吃顿饭，拍张合影。",
        "Get the people who were around in these ten years to one table, and take a picture of everybody.",
      ],
    },
    hard: {
      summary: [
        "平路走到{luckTo}年，往后陡一些。要出大力气的事，趁早动手。",
        "The road is level through {luckTo}, and then it climbs. Do the heavy things first.",
      ],
      practice: [
        "把计划里最重的那件事，往前挪半年。",
        "Take the heaviest thing in your plans, and do the first piece of it this month.",
      ],
    },
  },
  hard: {
    easy: {
      summary: [
        "上坡路走到{luckTo}年，往后平一些。现在适合收尾，新的留到{nextFrom}年。",
        "The uphill stretch runs through {luckTo}, and then the road levels out. Finish things now, and keep the new ones for {nextFrom}.",
      ],
      practice: [
        "写下三件想在{luckTo}年年底前了结的事，给每件定个日子。",
        "Write down three things you want to be done with by the end of {luckTo}, and give each one a date.",
      ],
      advice: ["finish", "wait"],
    },
    hard: {
      summary: [
        "{luckTo}年过后还有一段坡，换一种走法。歇脚的日子，现在就定下来。",
        "After {luckTo} the road still climbs, in a different way. Settle on your days of rest now.",
      ],
      practice: [
        "翻开明年的日历，每个月圈出一天，什么也不排。",
        "Open next year's calendar and circle one day in every month. Plan nothing on it.",
      ],
      advice: ["rest"],
    },
  },
};
