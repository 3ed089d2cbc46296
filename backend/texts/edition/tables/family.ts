/*
 * Supplies the bilingual wording about a reader's family: who was closest, what home taught, and
 * who can help now. Three facts of one chart pick the entries: the stem of the year, the way the
 * year and month pillars get on, and the element the chart is looking for. Each wording is a pair,
 * Chinese first and English second. Names in braces, such as {yearStem} or {nobles}, are ordinary
 * characters inside the strings and have to be replaced before display. The tables hold data only
 * and share no state, so no lookup depends on another.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { ElementKey } from "#/contract/common";

/**
 * One reading of a home. `together` is a whole passage of its own and can carry its own advice; in
 * `homes`, advice is set there and not on the outer level. "rough" and "easy" lead straight to a
 * Home, while "neither" needs a second key, because its texts also speak of the stem on top of the
 * month. That key has to be the month's group, not the year's group that `closest` takes: with
 * peers in the year and wealth in the month, the entries are closest.peers and
 * homes.neither.wealth, whose text speaks of work and wages.
 */
type Home = Passage & Summary & { together: Passage };

/** Who stands closest, by the stem of the year. */
export const closest: Record<KinGroup, Passage> = {
  peers: {
    text: [
      "家里和你最近的，大概是平辈：兄弟姐妹、堂表亲，还有一块儿长大的朋友。年柱讲你出生的那个家，你的年柱上是{yearStem}，和你同类，老书叫{elder}，意思是{elderMeans}。玩具分过，零食分过，大人的注意力也分过。你大方，也特别看重那几样只属于你的东西。把它们收好，剩下的你会给得更痛快。",
      "In your family, the ones closest to you are probably your own generation: brothers and sisters, cousins, the friends you grew up with. The year pillar is the home you were born into, and on yours stands one of your own kind, called {elder} because it {elderMeans}. You shared the toys, the candy and the grown-ups' attention. It made you generous, and particular about the few things that are only yours. Put those somewhere safe, and you'll enjoy giving the rest.",
    ],
    advice: ["keep"],
  },
  output: {
    text: [
      "你和家里人的感情，多半是在饭桌上养出来的。年柱像你长大的那间屋子，你的年柱上是{yearStem}，对你来说是吃喝、说笑和玩心。这样的家拌了嘴，添一双筷子就算和好；只是难处也常被一句玩笑盖过去。饭后留下来陪着洗碗，那时候说的话，常比饭桌上的真。",
      "Your family ties were probably made at the table. The year pillar is the house you grew up in, and yours has {yearStem} on top, which for you means food, jokes and playing around. In such a home nobody apologizes after a fight; somebody sets another plate. Real worries get laughed off, too. The next time somebody jokes about their job or their knees, help with the dishes, and ask how things really are.",
    ],
    advice: ["ask"],
  },
  wealth: {
    text: [
      "你们家疼人，大概不靠说，靠做事。年柱是出生那年的两个字，讲家里的光景；你的年柱上是{yearStem}，对你来说是东西和家用。谁要出远门，包里就多一袋吃的；谁的伞坏了，第二天已经修好。坏处是容易在心里记账，谁出得多，谁来得少。有人拎着东西来，大方收下，过几天告诉他派了什么用场。",
      "In your family, people probably showed love by doing things, and left it at that. The year pillar tells of the household you come from, and yours begins with {yearStem}, which for you stands for groceries, tools and money for the week. There was always a lunch packed, and the button was back on your coat before you knew it was gone. It can turn into bookkeeping, though: who gives more, and who never visits. When they bring you something, take it gladly, and a few days later tell them how you used it.",
    ],
    advice: ["accept"],
  },
  officer: {
    text: [
      "小时候你最想让他点头的，大概是家里要求最严的那一位。年柱说的是你从怎样的家里来，你的年柱上是{yearStem}，对你来说是规矩和期望。事情做成了，头一个想告诉他；没做成，头一个瞒着他。日子一长，家里人只听得到你的好消息。下回跟他们聊天，讲一件还没成的事，问问换了他们会怎么办，你们会近得多。",
      "As a child, you probably cared most about what the strictest person in your family thought. The year pillar shows what kind of home you come from, and yours carries {yearStem}, which for you means rules and expectations. When something worked, that person was the first to know. When it didn't, they were the last. After some years of this, a family gets only your good news. Next time you talk, tell them about something that isn't working yet, and ask what they'd do.",
    ],
    advice: ["ask"],
  },
  resource: {
    text: [
      "你最亲的，大概是从小照顾你的那一位，不一定是父母。年柱讲老家和长辈，你的年柱上是{yearStem}，对你来说是照顾和教导。你爱吃什么，夜里怕什么，有人一直记着。这样长大的人心里踏实，也习惯等着别人来问。这回换你来记：找家里一个人，打听他三样小喜好，下次见面用上一样。",
      "You were probably closest to whoever looked after you when you were small, and that may not have been a parent. The year pillar is about your elders, and on yours is {yearStem}, which for you means care and teaching. Somebody knew what you liked for breakfast and what scared you at night. It gave you a warm start, and the habit of waiting until you're asked. Turn it around: pick one person in the family, find out three small things they like, and use one the next time you meet.",
    ],
    advice: ["ask"],
  },
};

/** What home still does to one, and how to be together, by how year and month get on. */
export const homes: Record<"rough" | "easy", Home> & { neither: Record<KinGroup, Home> } = {
  rough: {
    summary: [
      "看脸色是在家里学会的，现在可以慢慢放下了。",
      "You learned at home to read every face in the room. You can slowly stop.",
    ],
    text: [
      "你会看脸色、打圆场，大概是在家里学的。年柱像祖辈，月柱像父母，你的这两柱互相别着劲：家里常有两套规矩，孩子夹在中间，就学会了两头说好话。坏处是别人一叹气，你就以为是自己的错。叹气的人，常常只是累了。",
      "You probably learned at home to read faces and keep the peace. The year pillar stands for grandparents and the month pillar for parents, and in your chart the two rub against each other. In such families there are often two sets of rules, and a child in the middle learns to be nice to both sides. The price is that when anybody sighs, you think it's your fault. Most people who sigh are just tired.",
    ],
    together: {
      text: [
        "一家人坐下来吃饭，别当裁判。有人抱怨，说一句“我听见了”就够，用不着当场给办法。每个月固定一天打电话，十分钟也行，比攒到过年再说容易。",
        "When the family sits down to dinner, don't be the judge. If somebody complains, “I hear you” is enough; you don't have to fix it before dessert. And call on the same day every month, even for ten minutes. It's easier than saving it all up for the holidays.",
      ],
      advice: ["hold"],
    },
  },
  easy: {
    summary: [
      "家里人多半想到一处；你有别的想法，也还是一家人。",
      "Your family tends to agree. You still belong to it when you don't.",
    ],
    text: [
      "你容易相信人，这份底气大概是家里给的。年柱像祖辈，月柱像父母，你的这两柱是相合的：这样的家里，大人多半一条心，孩子不用挑边。别人对你好一回，你就当他是自己人。坏处是听不惯反对的话，人家说一声“我不同意”，你听成了“我不喜欢你”。人家多半只是不同意。",
      "Trusting people comes easily to you, and it probably began at home. The year pillar stands for grandparents and the month pillar for parents, and yours go well together. In such families the grown-ups mostly pull the same way, and no child has to take sides. You walk into a new place and treat people like cousins. What you never learned to hear is a friendly no. Somebody says, “I disagree,” and you hear, “I don't like you.” Usually they just disagree.",
    ],
    together: {
      text: [
        "有自己的打算，趁大家还没说定就讲出来。和气的家里，最难的是头一个说不：过节去哪里、谁来住几天，一桌人都点头，你也点了，回去的路上才后悔。讲的时候带上另一个办法：“今年我想在自己家过，初三去看你们。”他们想要的是见到你，哪天都行。",
        "When you have plans of your own, say so before everybody has agreed on theirs. In a family that gets along, the hardest thing is to be the first to say no. Whose place for the holidays? The whole table nods, you nod with it, and you regret it in the car. Bring an alternative: “I'd like to stay home this year. Can I come and see you that Sunday?” They want to see you. The date matters less than you think.",
      ],
      advice: ["speak"],
    },
  },
  neither: {
    peers: {
      summary: [
        "你有事总是办完了才说；自己办得了的，也可以故意请家里帮一把。",
        "You and your family let one another be. To be closer, ask for a small favor.",
      ],
      text: [
        "有事自己先办，办完了才说，你这个习惯大概是跟家里学的。年柱像祖辈，月柱像父母，你的这两柱不冲也不合，各过各的；月柱顶上又是和你平起平坐的字，家里多半早早就把你当半个大人。于是你搬家、改行、交了新朋友，他们往往事后才知道。他们其实想关心，只是每回都晚了一步。",
        "You make up your own mind, and your family probably hears about it afterward. The year pillar stands for grandparents, the month pillar for parents, and yours neither clash nor combine: each generation went its own way. On top of the month stands an equal, so you may have been treated as half a grown-up early on. People from such homes move to another town, change careers or fall in love, and mention it at the next holiday. The family does care. It just finds out last.",
      ],
      together: {
        text: [
          "想和家里人亲近一点，就请他们帮个小忙，挑你自己也办得了的。问问那道汤放多少盐，借一把好用的剪刀，请人陪你去挑一副眼镜，都行。人总爱往用得着自己的地方跑，比收到礼物跑得勤。",
          "If you'd like to be closer to your family, ask them for a small favor, and choose one you don't really need. Ask how long that chicken goes in the oven. Borrow the good scissors. Take somebody along when you choose new glasses. People like to be needed, even more than they like presents.",
        ],
        advice: ["ask"],
      },
    },
    output: {
      summary: [
        "你们家各忙各的，也算在一起；一年里挑一样，大家一起做。",
        "In your family, everybody does their own thing, side by side. Once a year, make one thing together.",
      ],
      text: [
        "家里大概教会了你一种亲近：一屋子人，各忙各的，谁也不嫌谁吵。在盘里，年柱是祖辈的位子，月柱是父母的位子，你的这两处不冲也不合；月柱顶上那个字，对你来说是手艺和爱好。这样的家里，一个拉琴，一个修表，一个趴在地上拼图，到了晚上，人人都觉得今天是一起过的。只是真正一起做的事不多，翻翻照片，拍到的净是后脑勺。",
        "You probably learned at home that being close means sharing a room, each busy with something else. Grandparents belong to the year pillar and parents to the month pillar. Yours neither clash nor combine, and on top of the month stands the sign of hobbies and handiwork. In such families, one plays the violin, one repairs a clock, one's on the floor with a puzzle, and they'd all say they spent the day together. There's just little that you made together. The photos show the backs of heads.",
      ],
      together: {
        text: [
          "每年挑一样东西，全家一起做，一人管一段。年历就很好：一个挑照片，一个写字，一个记得住谁哪天生日。不用凑到一张桌上，也不用一天做完，各人在自己那儿做好，寄给你来拼。拼成了，一家挂一本，看上一整年。",
          "Once a year, make something that takes all of you. A calendar is perfect: one chooses the photos, one does the lettering, and one knows everybody's birthday. You don't need to sit at the same table or finish it in a day. Let each of them do their part at home and send it to you. Then everybody gets a copy for the kitchen wall, and has the rest of you around until December.",
        ],
      },
    },
    wealth: {
      summary: [
        "你怕打扰家里人，他们也怕打扰你。想起来就打，两分钟也行。",
        "You don't want to disturb them, and they don't want to disturb you. Call anyway, for two minutes.",
      ],
      text: [
        "你总怕打扰家里人，这多半是从小养成的。老书拿年柱讲祖辈，拿月柱讲父母，你的这两柱不冲也不合，各管各的日子；月柱顶上那个字，对你来说是干活和挣钱。大人手里总有事，孩子就学会了挑时候开口。到现在你拿起电话，想想人家也许正在吃饭，又放下了。那一头也在想，你大概正忙。",
        "You're always a little afraid of disturbing your family, and it probably began early. In a chart, grandparents have the year pillar and parents the month pillar. Yours neither clash nor combine, so each generation looked after its own affairs, and on top of the month stands the sign of work and wages. The grown-ups had their hands full, and a child learned to wait for a good moment. You still do. You pick up the phone, think that they may be having dinner, and put it down. They're thinking the same about you.",
      ],
      together: {
        text: [
          "想起家里谁，就马上打过去，别等合适的时候。开口先报个数：“就两分钟。”人家在炒菜，你就听两分钟炒菜；真不方便，他会说，说了也不是嫌你。到了两分钟，真的挂掉，下回手上再忙，他也敢接。",
          "When you think of somebody in the family, call right then. Don't wait for a good time. Begin with, “I only have two minutes.” If they're frying onions, listen to the onions. If it doesn't suit them, they'll say so, and it won't be about you. After two minutes, do hang up. Next time they'll answer with their hands full, because they know it's short.",
        ],
        advice: ["speak"],
      },
    },
    officer: {
      summary: [
        "家里出了事，你准在；没事的日子，也去坐坐。",
        "They can count on you when something's wrong. Go and see them when nothing is.",
      ],
      text: [
        "家里有事，你总是头一个到；没事，他们就不大见得着你。年柱好比祖辈，月柱好比父母，你的这两柱不冲也不合，平常各走各的；可是月柱顶上坐着责任，真有事，谁也不推。这样的家多半靠得住：搬家、手术、办丧事，一个电话，人就齐了。只是日子久了，谁想见你一面，得等哪样东西先坏掉。",
        "When something's wrong at home, you're the first to arrive. When nothing is, they don't see much of you. Grandparents are read from the year pillar, parents from the month pillar. Yours neither clash nor combine, so in ordinary weeks everybody goes their own way. But on top of the month sits duty. Such families are usually there when it counts: a move, an operation, a funeral, and one call brings everyone. It's just that whoever would like to see you has to wait for something to break.",
      ],
      together: {
        text: [
          "挑一个什么事也没有的日子，去坐一个钟头。不是谁的生日，不带东西，也不修东西。他们会问出了什么事，你就说：“没事，来喝杯茶。”头一回大家都有点不自在，去到第三回，就有人给你留着你爱吃的了。住得远，打个视频也算。",
          "Choose a day when nothing's the matter, and drop in for an hour. It's nobody's birthday, you've brought nothing, and you aren't there to fix anything. They'll ask what happened. Say, “Nothing. I wanted a cup of coffee.” The first time will feel a little odd to everybody. By the third, there'll be cake. If they live far away, a video call counts.",
        ],
        advice: ["out"],
      },
    },
    resource: {
      summary: [
        "你样样都说“都行”；下回家里人问你，就挑一样。",
        "You tell your family that anything's fine. The next time they ask, pick something.",
      ],
      text: [
        "家里要定个什么，你总说“都行”，大概因为从小两种做法都见过。祖辈看年柱，父母看月柱，你的这两柱不冲也不合；月柱顶上那个字，管的是谁来带你、教你。一位说苹果要削皮，一位说皮最有营养，谁也没去说服谁。两边的好处你都知道，选一边反倒难了。年年过生日都有人问你想吃什么，到今天也没问出来。",
        "When your family has something to decide, you say, “Either's fine,” probably because you grew up with two ways of doing everything. Grandparents stand in the year pillar, parents in the month pillar. Yours neither clash nor combine, and on top of the month is the sign of whoever raised and taught you. One peeled your apples, the other said the peel was the best part, and nobody tried to win. You know what's good about each. They ask every year what you'd like for your birthday, and they still don't know.",
      ],
      together: {
        text: [
          "和家里人在一起，由你来挑一回。“今年包韭菜馅的。”挑错了，也不过是一顿饺子。你让来让去，是不想叫人为难，结果为难的换成了另一个人。先从吃什么练起，练熟了，再说过年在谁家过。",
          "With your family, be the one who picks. “Let's have the apple pie.” If it turns out to be the wrong choice, it's still pie. You leave it open to make it easy for them, and then somebody else has to decide. Begin with dessert, and work your way up to the holidays.",
        ],
        advice: ["speak"],
      },
    },
  },
};

/** Who can help. */
export const helpers: Record<ElementKey, Passage & Practice> = {
  wood: {
    text: [
      "帮得上你的，是有耐心、肯看你慢慢长的人。能补你的是木，木就是生长；老历法另外给你配了贵人，是{nobles}，遇见了不妨多聊两句。有耐心的人不给现成的答案，只问“后来呢”，过一个月还问。一次别想问完，隔一阵再去，带上新长出来的那一点。",
      "The people who can help you are the patient kind, who like to watch things grow. Growing is Wood, the element your chart is looking for. The old calendar also gives everybody “noble people,” who are said to bring luck, and yours were born in the years of {nobles}; if you meet one, stay for a chat. Patient people won't hand you the answer. They ask, “And then?” and a month later they ask again. Don't try to get it all in one visit. Come back, and bring whatever has grown.",
    ],
    practice: [
      "想起一位帮过你的人，今天发句话过去，说清楚那回帮了你什么。",
      "Think of somebody who once helped you. Write to them today, and say what it was that helped.",
    ],
    advice: ["ask"],
  },
  fire: {
    text: [
      "帮得上你的，是热心、认识人多的那一位。火又热又亮，正是你用得着的：你话还没讲完，他已经在替你打电话了。按老历法，{nobles}也是你的贵人，当个有趣的线索就好。热心的人帮得快，忘得快，你的事也传得快。开口以前想好两样：请他做什么，哪些话别往外讲。",
      "Look for help from the warm, loud one who knows everybody. That's Fire in person, and your chart could use some: before you've finished your sentence, they're on the phone for you. The old calendar says that people born in the years of {nobles} bring you luck, and calls them your “noble people.” It's a nice hint and no more. Warm people help fast and forget fast, and they talk. Tell them exactly what you need, and which part stays between the two of you.",
    ],
    practice: [
      "下回见到家里人，当面夸一句，夸得具体些：哪道菜，哪件事。",
      "The next time you see somebody from your family, praise one thing to their face, and be exact: which dish, which deed.",
    ],
    advice: ["ask"],
  },
  earth: {
    text: [
      "帮得上你的，是说了就到的人。对你有帮助的是土，土最实在：别人带来一番道理，这样的人带来一个工具箱。老历法给你配的贵人是{nobles}，别的属相也有工具箱，照样可以请。只是别让他猜。“有空帮帮我”，他听不懂；“星期六上午十点，搬一个柜子，管午饭”，他准时到。",
      "The people who can help you are the ones who show up. Earth, the element your chart is looking for, is the practical one: where others bring advice, Earth people bring a toolbox. The old calendar names those born in the years of {nobles} as your “noble people,” who bring you luck. Other years have toolboxes, too. Just don't make anybody guess. “Could you help me sometime?” gets you a nod. “Saturday at ten, one wardrobe, lunch included” gets you a friend with a van.",
    ],
    practice: [
      "家里有一样坏了很久的小东西，这个周末把它修好。",
      "There's something small at home that has been broken for ages. Fix it this weekend.",
    ],
    advice: ["ask"],
  },
  metal: {
    text: [
      "帮得上你的，是肯当面说你哪里不对的人。能帮你的是金，金懂得取舍：东西拿给他看，他说“后半截不要”，你难受一晚上，早上发现他说得对。老历法说你的贵人是{nobles}，不过说实话这件事，哪个属相都会。请教的时候只问一样，听完道谢，别急着解释。",
      "The person who can help you is the one who tells you what's wrong, and says it to your face. That takes Metal, the element that cuts, and your chart is looking for it. They read your work for a minute and say, “You don't need the second half.” You're hurt until the next morning, and then you see it. The old calendar says that luck comes to you through people born in the years of {nobles}, your “noble people,” but honesty comes in every year. Ask one question, write down the answer, and don't defend yourself.",
    ],
    practice: [
      "找出一样从家里借来的东西，这星期还回去，附一张字条。",
      "Find something you once borrowed from your family. Return it this week, with a note.",
    ],
    advice: ["ask"],
  },
  water: {
    text: [
      "帮得上你的，是话不多、想得深的人。老历法给每个日子配了贵人，你的是{nobles}；不必照着属相交朋友{shared}。这样的人不会抢着帮忙，你得先开口，带一个说得清的问题去。",
      "The people who can help you talk little and think twice, which is the way of Water. The old calendar also gives everybody “noble people,” who are said to bring luck, and yours were born in the years of {nobles}. You don't have to ask anyone for a birth certificate{shared}. Quiet people won't push their help on you. Ask first, and bring one clear question.",
    ],
    practice: [
      "请一个家里人讲一件你没听过的往事，从头听到尾，不插话。",
      "Ask somebody in your family for a story you've never heard, and listen to the end without a word.",
    ],
    advice: ["ask"],
  },
};
