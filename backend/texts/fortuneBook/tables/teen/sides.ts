/*
 * Holds the teenagers' passages for the four sides of life, as one nested table without logic. A
 * lookup goes from the side to the kin group, then to easy or hard, and ends at a list of
 * alternatives from which one passage is taken. The side decides the subject, the group gives the
 * cause or the flavor, and easy or hard sets the tone. Each passage holds its Chinese and English
 * text and, in many cases, advice tags that put the suggested action into a form code can read.
 */
import type { SidesByGroup } from "#/backend/texts/fortuneBook/keys";

/**
 * For teenagers, career means school, wealth means belongings and allowance, and love means
 * friends. wealth is both a side and a group, so teenSides.wealth.wealth is a valid path. Each
 * list holds four passages: 4 sides × 5 groups × 2 × 4 makes 160. A passage without a tag leaves
 * advice out, so reading it can give undefined; when the text changes, check that its tags still
 * fit. The languages aren't word for word: twenty 块 stands beside ten dollars. Keep the thresholds
 * for getting help equal in both, such as two weeks of hoarseness before seeing a doctor.
 */
export const teenSides: SidesByGroup = {
  career: {
    peers: {
      easy: [
        {
          text: [
            "学习上，有同学一起最顺。三个人分三节课，每人讲一节给另外两个听，考试前都省力。",
            "School goes best in company. Split three chapters among three friends, and let each of you teach one to the others.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "学习上跟人比一比，你越比越高兴。和同桌打个赌：谁后背出这一课，谁擦一星期黑板。",
            "A little competition does you good. Bet the kid next to you that you'll know the poem first. Whoever loses cleans the board for a week.",
          ],
        },
        {
          text: [
            "同学有不会的都来问你，讲着讲着，你自己也更清楚了。讲到哪儿卡住，就在那儿画个圈，回家查。",
            "Classmates bring you their questions, and explaining makes things clearer to you, too. Circle the spot where you get stuck, and look it up at home.",
          ],
        },
        {
          text: [
            "小组作业正顺，因为你们各有一手。这回换你做从来没做过的那份，请会的人带一次。",
            "Group work goes well, because everybody's good at something. Take the part you've never done, and let whoever's good at it show you once.",
          ],
          advice: ["begin", "ask"],
        },
      ],
      hard: [
        {
          text: [
            "学习有点费劲，因为你老在看别人的进度。这个月不打听分数，只数自己的：从前错过的题，又会了几道？",
            "School's a bit hard, mostly because you keep checking how far the others are. Don't ask for anybody's grade this month. Count the old mistakes you no longer make.",
          ],
        },
        {
          text: [
            "一起学习不太顺，聊的比做的多。说好前二十五分钟谁也不出声，剩下的时间随便聊。",
            "Studying together isn't working: there's more talk than math. Agree on twenty-five silent minutes, and after that, talk all you like.",
          ],
        },
        {
          text: [
            "学习上有件事让你为难，有人想抄你的作业。可以这么回：“抄不行，放学我陪你做一遍。”",
            "Somebody wants to copy your homework, and it's hard to refuse a friend. Try, “You can't copy it, but I'll do it with you after school.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "座位周围有点吵，听课老断线。下了课跟老师商量换个位子，一句就够：“这儿我听不清。”",
            "It's noisy where you sit, and you lose the thread. Talk to the teacher after class about another seat. One reason is enough: “I can't hear well here.”",
          ],
          advice: ["speak"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "学习很顺，点子也多。作文、海报、实验报告，挑一样做得跟谁都不同，交以前对一遍要求。",
            "School goes well, and you're full of ideas. Pick an essay, a poster or a report, and do it like nobody else. Check the instructions before you hand it in.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "上台发言正顺，你一开口，大家就抬头。报名讲一回，题目不用念，从一件真事讲起。",
            "You're good in front of the class right now. Volunteer for a talk, skip the title, and begin with something that really happened.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "写东西很顺手，笔比平时快。给校报投一篇，就写你最近笑得最厉害的那一回。",
            "Writing comes easily. Send something to the school paper, like the story of the last time you couldn't stop laughing.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你讲题讲得清楚，自己也越讲越明白。把刚弄懂的一道录成一分钟，发给请假的同学。",
            "You explain things well, and you understand them better afterward. Record one minute about a problem you've just solved, and send it to a classmate who was out sick.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "上课容易走神，心里有另一台节目在演。本子边上留一条空白，想到什么记两个字，下了课接着想。",
            "It's hard to listen, because there's a better show on in your head. Leave a margin in your notebook, give each idea one word, and go back to them after class.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "学习上粗心丢的分有点多，会的也写错了。交卷前留三分钟，只查一样：你最常犯的那种错。",
            "You lose points on things you know. Save the last three minutes of a test, and check for just one thing: the mistake you make most often.",
          ],
        },
        {
          text: [
            "跟老师有点顶，总觉得那个要求没道理。下了课去问一句：“这样做，是为了练什么？”",
            "You and a teacher don't agree about some rule. Go up after class and ask, “What is this good for?” There may be an answer.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "作业想做得跟谁都不一样，改来改去，最基本的倒没写完。先做出能交的一份，好点子放进第二稿。",
            "You want your homework to be special, and the plain parts don't get done. Write the plain version first, and save the great idea for the second draft.",
          ],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "学习上，用得着的东西你记得最牢。把课上学的拿出来用一回：按比例做双份煎饼，或者用英语看懂一段游戏说明。",
            "You remember whatever you can use. Try something from class in real life: double a pancake recipe, or work out a discount in your head.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "要动手的课，你最拿手：实验、美术、烹饪。下了课留下来帮老师收器材，能见到柜子里平时不拿出来的。",
            "You're at your best in classes where you use your hands. Stay and help clean up the lab, and you'll see what's in the cupboards.",
          ],
        },
        {
          text: [
            "时间安排得好，作业做完还有空。拿半个钟头学一样学校不教的，比如变一个纸牌魔术。",
            "You plan your time well, and there's some left after homework. Spend half an hour on something that school doesn't teach, like a card trick.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "每天走一小步，你走得很稳。从下次测验往回数，一天一页，最后一晚空着。",
            "You're good at doing a little at a time. Count back from your next test, one page a day, and leave the last evening empty.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "学习上杂事太多，要交的、要带的混成一团。用一个颜色最显眼的文件夹，只装明天的，睡前看一眼。",
            "School is full of bits and pieces right now: forms, materials, things to hand in. Get one bright folder, keep only tomorrow's papers in it, and look inside before bed.",
          ],
        },
        {
          text: [
            "报的班太多，哪样都只碰了一下。数数这星期有几天放学能直接回家，少于两天，就跟家里商量停一样。",
            "You've signed up for too much, and you only get a taste of each thing. Count the days when you go straight home after school. If it's fewer than two, talk with your family about dropping something.",
          ],
          advice: ["finish"],
        },
        {
          text: [
            "上课有点没意思，你老想问“这个考不考”。挑一节不考的课听到底，把最怪的那一点带回家，吃饭时讲。",
            "School's a bit dull, because you keep wondering what'll be on the test. Listen to one lesson that won't be, and bring the strangest part home for dinner.",
          ],
        },
        {
          text: [
            "哪样作业都不难，加在一起就吃不消。先写下每样要多久，做完再写用了多久，看看是谁在偷时间。",
            "None of the homework is hard, but there's a lot of it. Write down how long each thing should take, and then how long it took. You'll see which one is stealing your evening.",
          ],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "学习稳稳的，考试也不太慌。趁这时候碰一碰你最怕的那一科，就从上回错的那道题开始。",
            "School's steady, and tests don't scare you much. It's a good time for the subject you like least. Begin with the last thing you got wrong.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "老师交代的事，你办得稳，说不定会请你带个头。组长、课代表，做满一个学期，喜不喜欢就知道了。",
            "Teachers have noticed that they can rely on you. If you're asked to lead a group, do it for one semester. By then, you'll know if you like it.",
          ],
          advice: ["accept"],
        },
        {
          text: [
            "复习有条有理，心里有底。自己出一份五道题的小卷子，跟同学换着考。",
            "Your studying is in good order. Write a little test of your own, five questions long, and trade with a classmate.",
          ],
        },
        {
          text: [
            "上课跟得上，要求也清楚。再给自己加一条：题答完了，检查一遍才抬头。",
            "You're keeping up, and you know what's expected. Add one rule that's only for you: check your answers before you look up.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "作业和考试挤在一块儿，学习很吃力。问问老师哪一样能晚两天交，问得早，多半好商量。要是愁得吃不下饭，告诉班主任。",
            "Tests and homework all come at once, and it's uphill. Ask if one thing can wait two days. If you ask early, the answer's often yes. If you're too worried to eat, tell your homeroom teacher.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "一到考试前夜，就慌得想把整本书重看一遍。只看你打过问号的地方，看完睡觉，睡着了也在帮你记。",
            "The night before a test, you panic and want to read the whole book again. Look only at the places you marked, and go to bed. Sleep helps you remember.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "挨了老师一句批评，一天都没心思听课。把它换成明天做得到的一件事：“字太乱”，就是每行少写两个字。",
            "One criticism from a teacher can spoil your whole day. Turn it into something you can do tomorrow. “Messy” could mean two words fewer on every line.",
          ],
        },
        {
          text: [
            "一被点名，脑子就空了。备一句话垫着：“我只想到一半，先说这一半行吗？”",
            "When a teacher calls on you, your mind goes blank. Have a sentence ready: “I've got half of it. Can I start there?”",
          ],
          advice: ["speak"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "书看得进，课也听得进，学习正顺。跟一位老师说说你喜欢什么，请他推荐一本考试不考的书。",
            "Books and lessons both go in easily. Tell a teacher what you're interested in, and ask for a book that nobody will test you on.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "记性正好，背什么都快。趁现在背一样你自己喜欢的：一首歌，一段台词，圆周率的二十位。",
            "Your memory's in great shape. Use it for something you like: a song, a speech from a movie, or twenty digits of pi.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你问得出好问题，老师也爱答。课上来不及问的那个，放学写在纸条上递过去。",
            "You ask good questions, and teachers enjoy them. If there isn't time for one in class, hand it in on a slip of paper.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "学得进去，还有工夫好奇。挑一位你佩服的人，查查他在你这个年纪，功课怎么样。",
            "You understand things, and there's time left to wonder. Choose somebody you admire, and find out how they did in school at your age.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "学习提不起劲，书翻开十分钟了，还是那一页。挑最短的那道题做掉，做完就可以停，不过你多半停不下来。",
            "It's hard to get going, and you've been on the same page for ten minutes. Do the shortest problem there is. After that you may stop, but you probably won't want to.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "学习上有点等着人教，老师停在哪儿，你就停在哪儿。自己往后翻一页，看得懂的划出来，剩下的拿去问。",
            "You wait to be taught, and where the teacher stops, you stop. Turn one more page on your own, underline what makes sense, and ask about the rest.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "想得太久，动笔太晚，一个作文题看了半个钟头。随便写三句坏开头，划掉最坏的两句，接着写。",
            "You think for so long that the page stays empty. Write three bad first sentences, cross out the worst two, and go on from there.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "课上听懂了，过两天又没了。睡前合上书，说出今天学的三样；说不出的那样，明早看一眼。",
            "You get it in class, and two days later it's gone. Before bed, close the book and name three things you learned. In the morning, look up the one you couldn't name.",
          ],
        },
      ],
    },
  },
  wealth: {
    peers: {
      easy: [
        {
          text: [
            "东西够用，还能和朋友换着玩：漫画、球拍、桌游。借出去的时候，给拿着它的朋友拍张照，就忘不了。",
            "You have what you need, and so do your friends, so swap comics, games or a racket. When you lend something, take a photo of your friend holding it.",
          ],
        },
        {
          text: [
            "跟朋友合用东西，现在很好商量。一套桌游两家轮着放，哪个星期归谁，写在盒盖里面。",
            "Sharing works well right now. Let a board game live at two homes, yours and a friend's, and write the weeks inside the lid.",
          ],
        },
        {
          text: [
            "你的东西用得仔细，也用得久。找出天天在用的最老的一样，看看朋友里有没有更老的。",
            "You take good care of what you have. Find the oldest thing that you still use every day, and see if any of your friends can beat it.",
          ],
        },
        {
          text: [
            "东西借出去，都好好地回来了。跟朋友凑个小书架，一人两本，看完给下一个人写句话。",
            "What you lend comes back in one piece. Start a shelf with your friends: two books each, and a note inside for the next reader.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "别人有的你也想要，零花钱就不够了。等一个星期，听听班里还有没有人提起那样东西。",
            "Your friends have it, you want it, and your allowance won't stretch. Wait a week, and see if anybody still talks about it.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "借出去的东西没回来，你又不好意思要。这么说就行：“那本书我星期四要用，明天帮我带来吧。”",
            "Something you lent hasn't come back, and it's awkward to ask. Say, “I need that book on Thursday. Could you bring it tomorrow?”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "跟朋友出去，花得比你想的多。出门前就说：“我今天只带了二十块。”常常有人跟着松口气。",
            "Going out with friends costs more than you'd like. Before you leave, say, “I've only got ten dollars today.” Somebody else is usually relieved.",
          ],
          advice: ["keep", "speak"],
        },
        {
          text: [
            "大家凑份子，数目有点高，你不好意思开口。先问一个人：“你觉得贵吗？”这么想的多半不止你。",
            "Everybody's chipping in, and it's more than you'd like. Ask one person, “Isn't that a lot?” You probably aren't the only one who thinks so.",
          ],
          advice: ["ask"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "旧东西到你手里，又有了新样子。找一件穿腻的T恤，问过家里，剪两刀，画几笔，全班就你有。",
            "Old things turn into new ones in your hands. Find a T-shirt you're tired of, ask at home, and get the scissors and a marker. Nobody else will have one like it.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "礼物你自己做得出来，零花钱就省下了。这个周末做三张贺卡放着，谁过生日都来得及。",
            "You can make your own presents, and save your allowance. Make three cards this weekend, and you're ready for the next birthdays.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "你的房间可以换个样子了，一分钱也不用花。挪一件家具，或者把一面墙上贴的全换掉。",
            "Your room's ready for a new look, and it doesn't have to cost anything. Move one piece of furniture, or change everything on one wall.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "坏了的东西，你多半修得好：书包带，耳机套，掉了的扣子。看一遍视频，先拿旧的练手。",
            "You can fix more than you think: a strap, a button, a wobbly shelf. Watch one video, and practice on something old.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "零花钱走得快，多半变成了零食。把一个星期的包装纸留着，星期天摆开看看，哪几样的味道你还记得。",
            "Your allowance goes fast, most of it on snacks. Keep the wrappers for a week, lay them out on Sunday, and see which ones you remember enjoying.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "一高兴就想买，到手三天又忘了。把想要的截个图存在一起，月底打开，不想要的删掉。",
            "You want things in a rush, and three days later you've forgotten them. Save a picture of each one. At the end of the month, delete whatever you no longer want.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "游戏里抽卡、买皮肤，零花钱一晚上就没了。付钱以前问家里一声；要是已经花多了，今天就告诉爸爸或妈妈。",
            "Skins and loot boxes can eat a whole allowance in one evening. Ask at home before you pay for anything in a game. If you've already spent too much, tell a parent today.",
          ],
          advice: ["keep", "ask"],
        },
        {
          text: [
            "材料买了一堆，想做的还没做，零花钱先见底了。把那袋翻出来，只用里面有的，做成一样。",
            "You bought all the materials, and now there's no allowance left, and nothing made. Get out the bag, and make one thing with what's in it.",
          ],
          advice: ["keep"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "东西管得好，零花钱也有剩。给剩下的取个名字，“露营”或者“奶奶的生日”，就不会一不留神花掉。",
            "You're on top of your things, and there's some allowance left. Give it a name, like “camping” or “Grandma's birthday,” and you won't spend it by accident.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "你会挑东西，买得值。想买一样大的，就看三家的价钱，还要找一个用过的人问问。",
            "You know what things are worth. When you're saving for something big, look at three prices, and talk to somebody who owns one.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "用不着的东西，现在换得出去。问过家里，约几个同学，每人带三样来交换，谁也不带钱。",
            "It's a good time for a swap. Ask at home, and get some friends together. Everybody brings three things, and nobody brings money.",
          ],
        },
        {
          text: [
            "什么东西值多少，你心里有数。家里要买大件，去帮着比一比，说说你选哪个，为什么。",
            "You have a good eye for what things cost. When your family buys something big, help compare, and say which one you'd take and why.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "这阵子容易丢东西：水杯、外套、一只耳机。写上名字和班级，再去失物招领处看看，说不定早就在那儿等你了。",
            "Things go missing right now: a bottle, a jacket, one earbud. Put your name on what's left, and visit the lost and found. Some of it may be waiting there.",
          ],
        },
        {
          text: [
            "谁欠谁一杯奶茶，越算越糊涂。今天把它抹平：“以前的都不算了，从现在起各买各的。”",
            "Who owes who a snack? Nobody knows anymore. End it today: “Let's forget the old ones. From now on, everybody buys their own.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "书包一天比一天重，一半是用不着的。今晚全倒出来，只放回明天要用的，背上试试。",
            "Your backpack gets heavier every week, and half of what's in it isn't needed. Empty it tonight, put back only what you need tomorrow, and try it on.",
          ],
        },
        {
          text: [
            "想要的那样在打折，倒计时一跳，你就急。明天多半还有别的折扣，睡一觉再说。",
            "The thing you want is on sale, and the countdown makes you nervous. There'll be another sale, so wait until tomorrow.",
          ],
          advice: ["wait"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "你的东西有条有理，家里都看在眼里。想晚一点交手机，或者多一点零花钱，现在去商量，带上一个理由。",
            "Your things are in order, and people at home have noticed. If you'd like more phone time or a bigger allowance, ask now, and bring a good reason.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "东西交给你保管，丢不了。主动管一样吧，家里的备用钥匙，或者班里的篮球。",
            "Things are safe with you. Offer to be in charge of something, like the spare key at home or the basketballs at school.",
          ],
          advice: ["accept"],
        },
        {
          text: [
            "零花钱花得有计划。跟家里做个实验：一星期领一次，改成一个月领一次，看看月底还剩多少。",
            "You plan your spending well. Ask for an experiment: an allowance once a month instead of every week. See what's left on the last day.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "手机看多久，你自己管得住。把你的办法告诉家里，请他们一个星期不来查，看看行不行。",
            "You can manage your own screen time. Tell your family how you do it, and ask them not to check for a week.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "手机和零花钱，家里管得有点紧。被收走的那一刻别吵，第二天问清楚：“我做到什么，就可以拿回来？”",
            "The rules about your phone and your money feel tight. Don't argue at the moment it's taken away. Ask the next day, “What do I have to do to get it back?”",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "东西容易摔坏、弄丢，越怕越不敢说。今天就说，连你能做的一起说：“我用零花钱出一部分。”",
            "If something expensive gets broken or lost, it's harder to tell with every day. Say it today, and add what you can do: “I can pay for part of it.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "学校不让带的东西，你有点不服气。找两个同学，挑一条你们想改的，写上理由，交给班主任。",
            "Some rules about what you can bring to school seem pointless. With two classmates, choose one you'd change, write down why, and take it to your homeroom teacher.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "班里的公用东西归你管，你老怕弄丢。放回去的时候拍张照，什么时候，在哪儿，都有了。",
            "You look after something that belongs to the whole class, and you worry about losing it. Take a photo when you put it back. Then you know where it was, and when.",
          ],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "常有人把用过的好东西传给你，一台旧相机，一把吉他。收下，请那个人教你头一课。",
            "People pass good things on to you, like an old camera or a guitar. Say yes, and ask them for the first lesson, too.",
          ],
          advice: ["accept", "ask"],
        },
        {
          text: [
            "你的旧本子，现在看最有意思。翻一翻三年前的作文，把让你笑出声的那一页留好。",
            "Your old notebooks are fun to read right now. Look through what you wrote three years ago, and keep the page that makes you laugh out loud.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "想用什么，多半借得到，不用买。去图书馆问问，除了书还能借什么，有的地方连望远镜也借。",
            "Whatever you need, you can probably borrow it. Ask at the library what they lend besides books. Some of them have telescopes.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "家里有些老东西，比新的有意思。找一样比你年纪大的，问清楚怎么用，用上一天。",
            "Some of the old things at home are better than the new ones. Find something that's older than you, ask how it works, and use it for a day.",
          ],
          advice: ["ask"],
        },
      ],
      hard: [
        {
          text: [
            "什么都舍不得扔，抽屉满了，要用的倒找不着。装一袋一年没碰过的，问问家里谁用得上。",
            "You can't part with anything, the drawers are full, and you can't find what you need. Fill a bag with things you haven't touched in a year, and ask at home who could use them.",
          ],
        },
        {
          text: [
            "东西都是别人替你买好的，你倒说不清自己喜欢哪样。下回买鞋，问清楚能花多少，自己挑。",
            "Things are bought for you before you know whether you like them. The next time you need shoes, ask how much they can cost, and choose them yourself.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "心情一低，就想买点什么。试试不花钱的：摸摸狗，泡个脚，给奶奶打个电话。",
            "When you're feeling low, you want to buy something. Try something free: pet a dog, take a hot bath, or call your grandmother.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "屋里乱，你又提不起劲收，找件干净衣服要翻半天。只清床上这一块，今晚躺得舒服就算赢。",
            "Your room's a mess, and you can't face it. Clear the bed, and nothing else. If you can lie down comfortably tonight, you've won.",
          ],
        },
      ],
    },
  },
  love: {
    peers: {
      easy: [
        {
          text: [
            "和朋友很合拍，一个眼神就懂。约一个不看手机的下午，骑车、打球、瞎逛，都行。",
            "You and your friends hardly need words right now. Plan an afternoon without phones: bikes, a ball, or just walking around.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "朋友凑得齐，人越多越好玩。拍一部三分钟的短片吧，每人演两个角色。",
            "Your friends all have time, so do something that needs a crowd. Make a three-minute movie, and let everybody play two parts.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "老朋友这个月特别亲。约一个好久没见的老同学，带上一张那时候的合影。",
            "Old friends feel close this month. Meet a classmate you haven't seen in ages, and bring a picture of the two of you.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "跟这几个朋友在一起，谁也不用装。提一个你们小时候玩的游戏，看谁头一个答应。",
            "You and your friends don't have to pretend. Suggest a game you all loved when you were little, and see who says yes first.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "朋友之间有点较劲，谁被叫上、谁没被叫上，都成了大事。漏掉的要是你，直接问一个人：“下回算我一个，行吗？”",
            "There's some rivalry among your friends, and it matters a lot who's invited. If you're the one left out, ask one of them, “Can I come next time?”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "跟朋友拌嘴有点多，谁都想赢。吵到第三句，问一声：“我们到底在吵什么？”",
            "You and your friends argue a lot, and everybody wants to win. After the third sentence, ask, “What are we actually fighting about?”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "朋友一起哄，你就不好拒绝。备一句现成的：“我家里不让。”家里人很乐意背这个锅。",
            "It's hard to say no when the whole group says yes. Keep an excuse ready: “My parents won't let me.” Parents don't mind being blamed.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "好朋友一交新朋友，你心里就发酸。跟新来的那个单独聊五分钟，找一样你们俩都喜欢的。",
            "It stings when your best friend makes a new friend. Talk to the new one alone for five minutes, and find something that you both like.",
          ],
          advice: ["speak"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "大家爱听你说话，你跟谁都聊得开。去找那个总坐在边上的同学，问问他耳机里在放什么。",
            "People like listening to you, and you can talk with anybody. Go over to the kid who always sits at the edge, and ask what's playing in those headphones.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "跟朋友凑在一起，主意一个接一个。挑最傻、又伤不着人的那个，这个周末真的做出来。",
            "When you and your friends get together, the ideas keep coming. Take the silliest one that can't hurt anybody, and do it this weekend.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你总能把朋友逗笑。今天换个位子当观众，请话最少的那个讲一段，笑得大声一点。",
            "You make your friends laugh. Be the audience today: ask the quietest one for a story, and laugh in the right places.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "有你在，谁都不拘束。碰上新来的同学，带他认认路：哪个窗口的饭香，哪个楼梯最快。",
            "You make people feel at ease. If somebody's new, show them around: the good line in the cafeteria, the fastest stairs.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "话说得快，容易伤到朋友。说重了，当天就去找他：“刚才那句我收回。”发个表情不算。",
            "Words slip out, and a friend gets hurt. If it happens, find them the same day and say, “I take that back.” An emoji doesn't count.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "同学间的闲话传得快，最后容易算到你头上。听见了，就问一句：“你问过他本人吗？”别往下传。",
            "Gossip travels fast, and in the end it may be blamed on you. When you hear some, ask, “Did you check with her?” and let it stop there.",
          ],
        },
        {
          text: [
            "群里容易吵起来，字打出来，比说出来凶。看见第二句气话，就写：“明天当面讲。”",
            "Group chats turn into fights, because words look angrier than they sound. After the second angry message, write, “Let's talk tomorrow.”",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "你替朋友出头，话说得比他自己还重。先问一声：“要我帮你说，还是什么都不说？”",
            "When you stand up for a friend, you go further than they would. Ask first, “Do you want me to say something, or nothing at all?”",
          ],
          advice: ["ask"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "朋友多，来往也热闹。谁快过生日了？几个人合送一样，你负责打听他真正想要什么。",
            "There are lots of friends around, and there's always something going on. If a birthday's coming up, get a few people together for one present, and find out what's really wanted.",
          ],
        },
        {
          text: [
            "你跟谁都处得来，别的班也有熟人。有两个人喜欢同一样东西，却不认识，你去给他们牵个线。",
            "You get along with everybody, even in other classes. Find two people who love the same thing and have never met, and introduce them.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "朋友有事，你正好帮得上。有人请了病假，就把作业送过去，在门口聊五分钟。",
            "You can be a real help to your friends. If somebody's out sick, take the homework over, and stay at the door for a chat.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "大家聚会，数你安排得周到。这回把选地方的事，交给从来没选过的那个人。",
            "You're the one who makes plans work. This time, let somebody choose the place who never gets to.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "跟朋友约得太满，两件事撞在了同一天。早点告诉其中一个，顺便说好改到哪天，人家就不会多想。",
            "You've made too many plans with too many friends, and two are on the same day. Tell one of them early, and suggest another day in the same message.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "朋友找你，多半是要帮忙，你有点累了。这星期答应两回，第三个人来问，就说：“下星期行吗？”",
            "Lots of friends need something from you, and it's tiring. Say yes twice this week. Ask the third one, “Can it wait until next week?”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "跟朋友坐在一起，却各看各的手机。吃饭时把手机摞成一摞，谁忍不住去拿，谁收拾桌子。",
            "You're sitting with your friends, and everybody's on the phone. Pile up the phones at lunch. Whoever reaches for one clears the table.",
          ],
        },
        {
          text: [
            "你替朋友做了不少，他好像没看见。别在心里记账，只说一件：“上回我等了你半个钟头。”",
            "You do a lot for your friends, and nobody seems to notice. Don't keep score. Name one thing: “I waited half an hour for you last time.”",
          ],
          advice: ["speak"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "朋友信得过你，吵了架也来找你评理。两边都听，谁的话也不替他传，陪他们坐下来自己讲。",
            "Your friends trust you, and when they fight, they want you to be the judge. Listen to both, carry no messages, and sit with them while they talk.",
          ],
        },
        {
          text: [
            "你守时，嘴也严，有人想跟你再熟一点。平时会推掉的邀请，这回去一次。",
            "You're on time and you can keep a secret, and somebody would like to know you better. Say yes to an invitation that you'd usually turn down.",
          ],
          advice: ["accept"],
        },
        {
          text: [
            "跟别的年级的同学也聊得来。找一个问问：在这个学校，你最高兴自己做了哪件事？",
            "You get along with students from other grades, too. Ask one of them, “What are you glad you've done at this school?”",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "朋友有要紧事，先想到你，因为你说到做到。有人想跟你搭伴练点什么，就定一个固定的钟点。",
            "You keep your word, so people like to have you on their side. If a friend wants to practice with you, agree on a regular time.",
          ],
          advice: ["accept"],
        },
      ],
      hard: [
        {
          text: [
            "和同学相处有点累，有些话听了难受。要是有人总针对你，别回骂，截个图，当天拿给班主任看。这不是你的错。",
            "Getting along with people at school is tiring, and some remarks hurt. If somebody keeps picking on you, don't answer. Take a screenshot, and show your homeroom teacher the same day. It isn't your fault.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "你对朋友有点严，人家晚到五分钟，你也往心里去。今天放过一件小事，一个字也不提。",
            "You're a bit strict with your friends, and when they're five minutes late, it hurts. Let one small thing go today, without a word.",
          ],
          advice: ["accept"],
        },
        {
          text: [
            "人一多，你就怕说错话，干脆不出声。挨着最随和的那个坐，只跟他聊。要是怕得不想上学，告诉学校的心理老师。",
            "In a crowd, you're afraid of saying the wrong thing, so you say nothing. Sit next to the friendliest person, and talk with just that one. If you're too scared to go to school, tell the school counselor.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "见完朋友，你老在想自己哪句说错了。想想昨天别人说错了什么，想不起来吧？你的，他们也想不起来。",
            "After you've been with friends, you go over everything you said. Try to remember one silly thing that somebody else said yesterday. You can't, and neither can they.",
          ],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "和朋友说得上心里话。今天换个问法，不问“还好吗”，问：“你今天哪一分钟最开心？”",
            "You and your friends can really talk right now. Instead of “How are you?” ask, “What was the best minute of your day?”",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "有朋友，有家里人，你心里很踏实。请一个朋友来家里吃晚饭，让他们互相认识。",
            "You have good people around you, at home and at school. Invite a friend to dinner, and let them all get to know each other.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "跟朋友安安静静待着，就很舒服。约一个人去图书馆，各看各的，回来的路上换着讲。",
            "Quiet company is the best kind right now. Go to the library with a friend, read different books, and tell each other about them on the way home.",
          ],
        },
        {
          text: [
            "比你小的孩子爱找你，你也有耐心。跟一个低年级的讲讲，你刚上学时怕什么，后来怎么不怕了。",
            "Younger kids come to you, and you're patient with them. Tell one of them what scared you when you started school, and how it stopped.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "你想一个人待着，朋友却以为你生气了。发一句：“我没事，想静两天。”要是过了一个星期还是谁也不想见，去找学校的心理老师聊聊。",
            "You'd like to be alone, and your friends think you're mad at them. Text them, “I'm fine, I just need some quiet.” If you still don't want to see anybody after a week, talk to the school counselor.",
          ],
          advice: ["in", "speak"],
        },
        {
          text: [
            "你在等朋友来叫你，等着等着，周末过完了。星期四就发一句：“星期六下午有空吗？”",
            "You wait for your friends to ask you, and then the weekend's over. On Thursday, send one message: “Are you free on Saturday?”",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "朋友的难过，你全装进自己心里。问一句：“要我出主意，还是陪着就好？”事情太重，就陪他去找心理老师。",
            "You carry your friends' troubles around with you. Ask, “Do you want advice, or just company?” If it's something serious, go to the school counselor together.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "朋友的消息，你想好了才回，一想就是三天。先回一个字：“在。”剩下的慢慢想。",
            "You like to think before you answer a text, and three days go by. Send one word now: “Hi.” The rest can come later.",
          ],
          advice: ["speak"],
        },
      ],
    },
  },
  health: {
    peers: {
      easy: [
        {
          text: [
            "身体有劲，跟人一起动最痛快。找个伴，每星期定一天打球或者跑步，下雨就改成跳绳。",
            "You have plenty of energy, and it's more fun with company. Choose a day for basketball or a run with a friend, and a plan for when it rains.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "身体状态好，球场上手脚都听话。教一个怕体育课的同学一个动作，你自己也会做得更准。",
            "You're in good shape, and it shows in PE. Teach one move to a classmate who hates sports, and yours will get better, too.",
          ],
        },
        {
          text: [
            "睡得好，白天精神足。跟一个朋友比比看，谁能连着五天按时关灯。",
            "You're sleeping well. Dare a friend: who can turn the light off on time, five nights in a row?",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "精力用不完，正好学一样两个人才练得成的：双打，接力，两人三足。",
            "You have energy to spare. Learn something that takes two: doubles, a relay, a three-legged race.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "容易累，因为你不肯比别人早停。跑到说不出一句整话，就慢下来。扭了、撞了，当场告诉体育老师。",
            "You get tired because you won't stop before the others do. When you can't say a whole sentence while you run, slow down. If you twist or hit something, tell your PE teacher right away.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "老拿个子、身材跟别人比，饭也吃不香。长个儿有早有晚，差两三年都平常。要是因为这个不敢吃饭，告诉校医。",
            "You compare your body with everybody else's, and it spoils your lunch. People grow at different times, sometimes years apart. If you've started skipping meals because of it, tell the school nurse.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "别人熬夜，你也陪着，第二天一起打哈欠。在群里说声“我睡了”，关机，看看谁跟着下线。",
            "Everybody stays up, so you do, too, and the next day you all yawn. Write “Good night” in the chat, turn off your phone, and see who follows.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "大家比谁睡得少，你也跟着少睡。今晚当睡得最多的那个，明天比比谁的脸色好。",
            "Your friends brag about how little they sleep, and you join in. Be the one who slept the most tonight, and compare faces tomorrow.",
          ],
          advice: ["rest"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "吃得香，心情也好。学一样早饭，煎蛋、三明治都行，明天做两份，看谁先来闻。",
            "You're eating well, and you're in a good mood. Learn to make one breakfast, like eggs or a good sandwich, and make enough for two tomorrow.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "身体轻快，总想哼两句、扭两下。放三首歌收拾房间，歌停了，活儿也停。",
            "You feel light, and you'd like to sing and dance. Put on three songs and tidy your room. When the music stops, you can stop, too.",
          ],
        },
        {
          text: [
            "胃口好，什么都想尝一口。吃一样你从前说“不喜欢”的，看看舌头改主意了没有。",
            "Your appetite's good. Taste something you've always said you didn't like, and see if your tongue has changed its mind.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "舌头正灵，吃什么都香。闭着眼尝三种水果，给每种找一个词，“好吃”不算。",
            "Everything tastes good. Try three kinds of fruit with your eyes closed, and find a word for each. “Nice” doesn't count.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "睡得晚，白天就没精神，好笑的视频总有下一个。打开以前定好看几个，最后一个站着看。",
            "You're up too late, and you feel it the next day. There's always one more funny video. Decide how many before you start, and watch the last one standing up.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "说得多，喊得多，嗓子容易哑。喝点温的，下回看比赛就鼓掌。哑了两个星期还不好，请家里人带你去看医生。",
            "With all that talking and shouting, you get hoarse. Drink something warm, and at the next game, clap. If your voice isn't back in two weeks, ask a parent to take you to a doctor.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "零食当了饭，到下午就没力气。薯片倒一碗出来，袋子留在厨房，午饭好好吃。",
            "You fill up on snacks, and by the afternoon you have no energy. Put some chips in a bowl, leave the bag in the kitchen, and eat a real lunch.",
          ],
        },
        {
          text: [
            "玩到兴头上，你觉不出累，一停下来腿就软了。开始以前吃点东西，半场坐一回。",
            "When you're having fun, you don't notice that you're tired until your knees give way. Eat something before you start, and sit down once in the middle.",
          ],
          advice: ["rest"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "身体不错，走多远都不嫌累。挑一个平时坐车去的地方，跟家里说一声，走着去。",
            "You feel fit, and you could walk for miles. Choose a place where you usually get a ride, tell somebody at home, and go on foot.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "手脚有力气，干活也算运动。帮家里拎菜、擦窗户，晚上看看自己睡得多沉。",
            "You're strong, and chores count as exercise. Carry the groceries or wash the windows, and see how well you sleep.",
          ],
        },
        {
          text: [
            "身体正舒服，水也要跟上。倒一杯放在作业旁边，写完一页喝一口。",
            "You feel good, and a little water keeps it that way. Put a glass next to your homework, and take a sip after every page.",
          ],
        },
        {
          text: [
            "身上有劲，路也熟。周末排一条骑车的路线，讲给家里听，头盔戴好。",
            "You're fit, and you know your way around. Plan a bike route for the weekend, tell your family where it goes, and wear your helmet.",
          ],
          advice: ["out"],
        },
      ],
      hard: [
        {
          text: [
            "一忙，吃饭就没了准点，肚子先不高兴。书包里放个苹果、两片面包，午饭坐下来吃。老是肚子疼，就去找校医。",
            "You're so busy that you eat at odd times, and your stomach complains. Keep an apple and some crackers in your bag, and sit down for lunch. If it hurts often, see the school nurse.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "跑来跑去，脚最先累。看看是不是鞋小了，你这个年纪，半年就可能大一号。挤脚就告诉家里大人。",
            "You're on your feet all day, and they hurt. Check your shoes: at your age, feet can grow a whole size in half a year. If they're tight, tell a parent.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "放学后事情一样接一样，写着作业就困了。挑一天，到家就躺十五分钟，定个闹钟。",
            "After school it's one thing after another, and you fall asleep over your homework. One day this week, lie down for fifteen minutes when you get home. Set an alarm.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "累在赶路上，从这一样赶到下一样。放学回家的路，挑一段慢慢走，什么也不听。",
            "What tires you is rushing from one thing to the next. Choose one stretch of the way home, and walk it slowly, with nothing in your ears.",
          ],
          advice: ["rest"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "作息很准，身体也跟着舒服。趁哪儿都不疼，请家里人约一次查眼睛、看牙，去得最快。",
            "You keep regular hours, and your body likes it. Ask at home for a checkup for your eyes and teeth. It's quickest when nothing hurts.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "你能坚持，身体也看得出来。俯卧撑、跳绳、拉伸，挑一样，每天只比昨天多一下。",
            "You stick to things, and your body shows it. Choose push-ups, jump rope or stretching, and do just one more than the day before.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "睡得安稳，考试前也一样，这不容易。有朋友睡不好，告诉他你睡前都做些什么。",
            "You sleep well even before a test, and not everybody can. If a friend has trouble sleeping, tell them what you do before bed.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "坐得直，睡得准，身体很给面子。奖它一回：这个周末，有一天不上闹钟。",
            "You sit up straight and go to bed on time, and your body's grateful. Reward it: no alarm on one day this weekend.",
          ],
          advice: ["rest"],
        },
      ],
      hard: [
        {
          text: [
            "压力一大，身体就有话说：头疼，肚子疼，睡不着。今晚书包收好就不再打开，听两首歌。连着一个星期这样，请家里人带你去看医生。",
            "When there's too much pressure, your body says so, with headaches, a stomachache or bad nights. Tonight, close your bag and leave it closed. If it goes on for a week, ask a parent to take you to a doctor.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "绷得太紧，肩膀都快碰到耳朵了。下了课，把肩膀耸到最高，数三下，放掉，来五回。",
            "You're so tense that your shoulders are up at your ears. Between classes, pull them up as high as you can, count to three, and drop them. Do it five times.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "不舒服也硬撑，怕落下功课。发烧就在家歇着，请同学把作业拍给你。身上有什么不好意思说的，告诉校医。",
            "You go to school sick because you don't want to miss anything. With a fever, stay home, and have a classmate send you the homework. If something about your body is embarrassing to mention, tell the school nurse.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "心里一紧，呼吸就短。上台前、考试前，吸气数到四，呼气数到六，来五回。",
            "When you're nervous, you breathe in short little gulps. Before a test or a talk, breathe in while you count to four, and out while you count to six, five times over.",
          ],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "睡得沉，早上脑子也清楚。周末空出一个上午，在床上看书，看到肚子饿为止。",
            "You sleep well and wake up with a clear head. Keep one weekend morning free, and read in bed until you're hungry.",
          ],
          advice: ["in", "rest"],
        },
        {
          text: [
            "休息得好，梦也多。床头放个小本子，醒来记一句，攒够十个梦，编成一个故事。",
            "You're well rested, and you dream a lot. Keep a notebook next to your bed. When you've collected ten dreams, make one story out of them.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "身体有人照顾，歇一晚就缓过来了。去问问家里，你生病时喝的那碗汤，是怎么做的。",
            "You're well looked after, and one good night puts you right. Ask at home how to make the soup that you always get when you're sick.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "累了你知道歇，缓得也快。找一种用不着手机的歇法：画两笔，泡个澡，听听外面。",
            "You know when to rest, and you bounce back quickly. Find a way of resting that needs no phone: a drawing, a bath, the sounds outside.",
          ],
          advice: ["rest"],
        },
      ],
      hard: [
        {
          text: [
            "坐得太久，脖子和眼睛都累。换一门功课，就站起来，找找窗外最远的东西。看黑板要眯眼，告诉家里大人。",
            "You sit too much, and your neck and eyes are tired. Between two subjects, get up and find the farthest thing you can see from the window. If you squint at the board, tell a parent.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "早上醒了还赖着，越躺越没劲。今晚把闹钟放到站起来才够得着的地方。",
            "You wake up and stay in bed, and it only makes you more tired. Tonight, put your alarm where you have to stand up to reach it.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "晚上想得多，躺了半天还醒着。起来坐到椅子上，翻几页无聊的书，困了回床上。两个星期都这样，告诉家里大人，去看医生。",
            "You lie awake with a busy head. Get up, sit in a chair with a boring book, and go back to bed when you're sleepy. If it lasts two weeks, tell a parent, and see a doctor.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "在屋里待了一天，头昏昏的。写作业以前下楼走十分钟，哪怕只是倒个垃圾。",
            "A day indoors makes your head foggy. Before homework, go out for ten minutes, even if it's only to take out the trash.",
          ],
        },
      ],
    },
  },
};
