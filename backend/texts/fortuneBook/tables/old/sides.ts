/*
 * Holds ready-written bilingual messages for older readers as pure data, with no logic of its own.
 * A lookup goes down three keys, first the area of life, then one of five groups, then easy or
 * hard, and ends at a list of four interchangeable entries. Each entry pairs a Chinese text with
 * its English counterpart and may add advice tags that sum up what the text suggests doing. Note
 * that "wealth" is a key at both of the upper levels, so the order of the keys matters:
 * career.wealth is about chores and errands, while wealth.career doesn't exist. The import is
 * type-only and leaves nothing at runtime.
 */
import type { SidesByGroup } from "#/backend/texts/fortuneBook/keys";

/**
 * Position carries meaning in text: index 0 is Chinese, index 1 English, and swapping them would
 * still be two valid strings. The two are free renderings, so change both together, and recheck
 * advice, since it must agree with the words. For example, oldSides.wealth.output.hard[0] says to
 * leave money as it is and call somebody trusted, hence ["keep", "ask"]. Tags run from one to
 * three; where none fits, advice is left out rather than set to an empty list, so readers must
 * allow for its absence. "spend" occurs only under wealth's easy lists and "keep" only under its
 * hard ones.
 */
export const oldSides: SidesByGroup = {
  career: {
    peers: {
      easy: [
        {
          text: [
            "手上的事顺，有人搭伴更顺。买菜、学新手机，叫上一个老朋友：一个记性好，一个眼神好，正好凑齐。",
            "Things go well, and better in company. Ask a friend along for the shopping, or for that new phone. One of you has the memory, and the other has the eyes.",
          ],
          advice: ["out", "ask"],
        },
        {
          text: [
            "想做的事做得动，老伙伴也叫得齐。下棋、合唱、打牌，哪样停了很久，由你打电话约第一回。",
            "You have the energy for what you like, and so do your friends. Cards, a choir, a game of chess: if something has been on hold, be the one who calls.",
          ],
          advice: ["out", "speak"],
        },
        {
          text: [
            "做事有精神，有人问一声，就更有劲。找一位差不多年纪的，每天傍晚互相报一报：今天做了什么。",
            "You're in good form, and it lasts longer when somebody asks about it. Agree with a friend your age to tell each other every evening what you did.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "几个人一起办的事，正顺。老邻居、老同学该聚了，你来定日子，椅子让别人搬。",
            "What you do with others goes well. If it's time for the neighbors or your old classmates to get together, you choose the day. Somebody else can carry the chairs.",
          ],
          advice: ["begin", "speak"],
        },
      ],
      hard: [
        {
          text: [
            "做事比平时慢，看别人利索，心里会急。各人有各人的膝盖。照自己的钟点来，上午做一件，下午歇着。",
            "You're slower than usual, and it's annoying to watch how quickly others manage. They have other knees. Keep your own hours: one thing in the morning, and the afternoon off.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "几个人商量的事有点费力，人人都有主意。你那一份办好就行，剩下的让他们去争。",
            "Whatever several people have to decide is hard going, because everyone has an opinion. Do your own part, and let the others argue.",
          ],
          advice: ["hold"],
        },
        {
          text: [
            "凡事自己来，有几样会卡住。拧不开的瓶子、看不清的小字、拉不动的抽屉，攒在一处，谁来做客就交给谁。",
            "You like to do things yourself, and a few of them won't budge. Save up the jar, the small print and the stuck drawer, and hand them all to your next visitor.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "人家样样用手机办，你跟着办就费劲。打听一下哪个窗口还有人坐着，记下钟点，去那儿办。",
            "Everybody does things on the phone now, and it makes them harder for you. Find out where a person still sits behind a counter, and note the hours.",
          ],
          advice: ["ask"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "手巧，兴致也好，拿手的那样该露一露了。做那道菜，修那把椅子，叫个年轻人在旁边看着。",
            "Your hands are good, and you're in the mood to use them. Cook the dish you're known for, or mend a chair, and let somebody young watch how it's done.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你讲起事来有意思，别人爱听。挑一段年轻时候的事，讲给一个人，请他用手机录下来。",
            "You tell things well, and people like to listen. Choose a story from when you were young, and ask somebody to record it.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "想学点新鲜的，现在学得来。写字、种花、一首没唱过的歌，每天上午半小时，图个高兴。",
            "You have the spirit for something new. A plant, a paintbrush, a song you've never sung: half an hour in the morning, just for fun.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "主意来得快，手也跟得上。旧毛衣改个靠垫，改坏了，也不过是件旧毛衣。",
            "You have ideas, and your hands keep up with them. Turn an old sweater into a cushion. If it goes wrong, it was only an old sweater.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "手上的事比平时吃力。你兴致好，答应得快，身子跟不上嘴。一天只做一件，放在早上；搬重的、爬高的，叫人来。",
            "Things around the house are harder than usual. You're in good spirits and quick to say yes, quicker than your knees. Do one thing a day, in the morning, and get help for anything heavy or anything on a ladder.",
          ],
          advice: ["wait", "ask"],
        },
        {
          text: [
            "想做的多，一天装不下。趁早上有精神，做最让你高兴的那件；做不完的，明天它还在。",
            "You have more ideas than hours. While you're fresh, do the one you enjoy most. What doesn't get done today isn't going anywhere.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "替别人操心，比自己做事还累。一句话说一遍就好，听不听由他们，你的花还等着浇水。",
            "Giving advice is tiring, and just now you notice a lot that could be done better. Say it once. Whether they listen is up to them, and you have plants to water.",
          ],
          advice: ["hold"],
        },
        {
          text: [
            "做着这件，想起那件，两件都停在半道上。想起来的先写在纸上，手里的做完了再看。",
            "You start one thing, think of another, and end up with two halves. Write the second one down, and finish what's in your hands.",
          ],
          advice: ["finish"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "家里的事样样顺手，适合慢慢理东西。一天理一个抽屉，有来历的老物件，放张纸条说说它是谁的。",
            "Everyday things go smoothly, so it's a good time to go through the house. One drawer a day, and a note next to anything that has a story.",
          ],
        },
        {
          text: [
            "出门办事顺当，惦记的地方可以去一趟。老街、老学校、从前住过的院子，约个人陪你走走。",
            "Getting out is easier than usual. If there's a street or a school you've been meaning to see again, ask somebody to come along, and go.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "做一样成一样，适合把半截的事做完。织到一半的，种到一半的，理到一半的相册，挑一样。",
            "What you pick up gets done, so pick up something you left halfway: the sweater, the flower bed, the box of photos.",
          ],
          advice: ["finish"],
        },
        {
          text: [
            "屋里哪样该修，你看得最准。走一圈，听听哪扇门响，瞧瞧哪盏灯闪，告诉下一个来看你的人。",
            "You know what needs doing around the house. Go from room to room, listen for the door that creaks, and tell whoever comes by next.",
          ],
          advice: ["ask"],
        },
      ],
      hard: [
        {
          text: [
            "家里的琐事比平时多，样样等着你。取药、交费、换灯泡，挑一样交出去，问问谁顺路。",
            "There's more to see to than usual, and all of it waits for you. The pharmacy, the bills, the light bulb: give one of them away. Somebody's going that way anyhow.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "事情一多，东西就找不着，找来找去最累人。钥匙、眼镜、医保卡，门口放个盘子，都搁在里面。",
            "When there's a lot to do, things go missing, and looking for them is the tiring part. Keep your keys, your glasses and your insurance card in one dish by the door.",
          ],
        },
        {
          text: [
            "找你办事的人多，跑一趟，要歇两天。答应以前先问一声：打个电话能不能办？",
            "People ask you for a lot of errands, and each trip costs a day's rest. Before you say yes, find out whether a phone call would do.",
          ],
          advice: ["in"],
        },
        {
          text: [
            "理东西费力气，因为样样都有来历。一次只理一只鞋盒，盖得上盖子就算完。",
            "Clearing out is hard work, because everything has a story. Take a single shoebox. When the lid closes, you're done.",
          ],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "正经事办得顺，体检、换证、要盖章的，都趁现在。一个上午只办一样，叫个人陪着，办完一起吃午饭。",
            "Official things go well now: a checkup, a new card, a form to sign. Take one in a morning, bring somebody along, and have lunch together afterward.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "你说话有分量，大家愿意听。有件事一直没人提，你来开头，让每个人都说一句。",
            "People listen when you speak. If there's something that nobody has wanted to bring up, bring it up, and let everyone have their say.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "日子有规律，做什么都省力。给每星期定一个不变的约会：星期三喝茶，或者星期五打电话。",
            "A regular week makes everything easier. Give it one date that never changes: tea on Wednesdays, or a phone call on Fridays.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你办事公道，大家服气。要是有两个人为件小事僵住了，去坐一坐，一杯茶喝完，多半就松了。",
            "People know that you're fair. If two of them are stuck over some small thing, go and sit with them for a cup of tea. It often helps.",
          ],
          advice: ["out"],
        },
      ],
      hard: [
        {
          text: [
            "办手续有点费力，少带一张纸，就得再跑一趟。出门以前，请人打电话问清楚要带什么。",
            "Paperwork is tiresome just now, and one missing page means a second trip. Before you go, have somebody call and ask what you need to bring.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "总觉得还有什么该做的没做，人闲着，心不闲。你管事管了大半辈子，划掉一件，看看有没有人发现。",
            "There's always something you feel you should be doing. You've been responsible for a very long time. Drop one thing, and see if anybody notices.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "最费力的是被人催，一急就容易摔着、落下东西。上车、过街、接电话，都按自己的快慢，让他们等。",
            "What makes things hard is being rushed, and that's how people fall. On the bus, on the street, on the way to the phone, take your time. They can wait.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "一天约了两样，你从早上就开始等，光等就累了。一天只约一样，约在你精神最好的钟点。",
            "With two appointments in a day, you're tired from waiting before the first one. Make only one, at your best hour.",
          ],
          advice: ["rest"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "学东西正合适，有人肯慢慢教。视频通话也好，手机挂号也好，请人做两遍给你看，步骤用自己的话记下来。",
            "It's a good time to learn something, because people are patient with you. A video call, a new recipe: have it shown to you twice, and note the steps in your own words.",
          ],
          advice: ["ask", "begin"],
        },
        {
          text: [
            "心里安静，看书、听戏都有味道。找一本年轻时喜欢的，再看一遍，看看它变了没有。",
            "You have the calm for a book, or for music. Find something you loved when you were young, and see whether it has changed.",
          ],
          advice: ["in"],
        },
        {
          text: [
            "想请人搭把手，现在最容易。滴水的龙头、太暗的灯，忍了很久的那件小事，跟手巧的人提一句。",
            "Help is easy to find. A dripping faucet, a lamp that's too dim: mention the small thing you've been putting up with to somebody who's handy.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "从前的事，你记得清楚，写下来正好。先写一道菜，连“盐少许”是几勺也写上。",
            "You remember things clearly, so write some of them down. Begin with a recipe, and say how much “a pinch” really is.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "提不起劲做事，可躺久了，更没劲。每天留一件非起来不可的小事，比如下楼取报纸。",
            "It's hard to get going, and lying down doesn't help for long. Keep one small thing that gets you up every day, such as getting the paper.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "帮你的人一多，这也不让你动，那也不让你碰。告诉他们，哪两样你要接着自己做。",
            "Everybody wants to help, and soon you aren't allowed to do anything. Tell them which two things you'd like to go on doing yourself.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "老想着从前，手上的事就慢了。想起谁，给谁打个电话，说上十分钟，再接着忙。",
            "Your thoughts go back a lot, and whatever you were doing has to wait. When somebody comes to mind, call them, talk for ten minutes, and then carry on.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "说明书看不进去，字小，话又绕。请人念给你听，你只管问：“先按哪个？”",
            "Instructions are a trial just now: small print and long sentences. Let somebody read them out, and keep asking, “And what do I press first?”",
          ],
          advice: ["ask"],
        },
      ],
    },
  },
  wealth: {
    peers: {
      easy: [
        {
          text: [
            "手头宽松，和朋友出去玩一天，花得起。看戏、喝茶、坐车去看花，各付各的，下回才好再约。",
            "There's enough for some fun with friends. A show, a lunch, a day trip: let everybody pay their own way, and it stays easy to ask again.",
          ],
          advice: ["spend", "out"],
        },
        {
          text: [
            "钱够用，拿主意的时候也有人问。要换冰箱、要续保险，找两个刚办过的老朋友，听听他们后悔什么。",
            "You have what you need, and friends to ask. Before you replace the fridge or renew the insurance, find two people who've just done it, and ask what they regret.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "手头有余，想请客就请。每月一回，家常菜就好，四个人一桌，最好说话。",
            "There's some to spare, so have people over if you like. Once a month is plenty, and a table for four is the best size for talking.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "手头宽松，跟人合着买更划算。一箱橘子，一袋米，和邻居一家一半，也省得扛。",
            "Money's easy, and it goes further when you share. Split a crate of oranges with a neighbor, and neither of you has to carry it all.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "随礼和请客一多，钱就紧。数目照自己的来，别问人家给多少。",
            "Presents and invitations have made things a bit tight. Give what suits you, and don't ask what the others gave.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "熟人也会来借钱，多留个心。别当场答应，说“我想两天”，两天以后，多半不用你答了。",
            "Keep an eye on your money, because people you know may ask for some. “Let me think about it for two days” is a complete answer.",
          ],
          advice: ["wait", "keep"],
        },
        {
          text: [
            "手头紧一点，朋友都在买的，你不一定用得着。按摩椅也好，净水器也好，去他们家试三回再说。",
            "Money's a bit short, so look twice at what all your friends are buying. Whether it's a massage chair or a juicer, try theirs three times before you get your own.",
          ],
          advice: ["wait", "keep"],
        },
        {
          text: [
            "人人都说赚了，你手里的钱就坐不住。越是熟人说稳赚，越要放一放，去问一个不买的人。",
            "Everybody seems to be making money, and yours feels idle. When a friend says it can't go wrong, wait, and ask somebody who isn't buying.",
          ],
          advice: ["wait", "keep", "ask"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "钱有富余，可以对自己好一点。天天用的东西里挑一样换成好的：枕头、台灯，或者一双不打滑的鞋。",
            "You can treat yourself a little. Replace one thing that you use every day with a good one: a pillow, a reading lamp, or shoes that don't slip.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "手头有余，花在高兴上最值。买两张票，戏也好，电影也好，另一张给想见的人。",
            "There's some to spare, and it's best spent on a good time. Buy two tickets for something, and give the other one to a person you'd like to see.",
          ],
          advice: ["spend", "out"],
        },
        {
          text: [
            "钱够花，东西也多得用不完。有样好东西自己不用了，送给用得着的人，趁你还能看着他高兴。",
            "You have enough money, and more things than you can use. Give something good to a person who needs it, while you're there to watch them enjoy it.",
          ],
        },
        {
          text: [
            "钱够用，该请人做的就请人做。擦窗，洗窗帘，省下的力气留给高兴的事。",
            "There's enough to pay for a little help. Let somebody do the windows and the curtains, and keep your strength for what you enjoy.",
          ],
          advice: ["spend"],
        },
      ],
      hard: [
        {
          text: [
            "钱上偏紧，守着就好。这个月你好说话，来找你的人也多。电话里催你转钱、买药、投资的，先挂掉，再打给信得过的人问一声。",
            "Money's a bit tight, so just keep things as they are. You're in a giving mood, and people can tell. If a caller wants you to send money, buy a remedy or invest, hang up first, and then call somebody you trust.",
          ],
          advice: ["keep", "ask"],
        },
        {
          text: [
            "钱是零零碎碎走掉的，心情一好就更快。出门带一点现金，花完就回家。",
            "Money leaves in small amounts, and a good mood makes it faster. Take a little cash when you go out, leave the card at home, and come back when it's gone.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "手头紧一点，电视里卖东西的人又太会说话。想买什么，放三天，再请一个人陪你看看。",
            "There's less to spare than usual, and the people who sell things on television are very good at talking. If you want something, wait three days, and let somebody look at it with you.",
          ],
          advice: ["wait", "keep", "ask"],
        },
        {
          text: [
            "你一高兴，手就松，钱走得快。想给谁多少，先在纸上写个数，再去取。",
            "In a generous mood, money runs through your fingers. Write down what you'd like to give, and only then go to the bank.",
          ],
          advice: ["keep"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "家底稳当，正好理清楚钱都放在哪儿。存折、保险、房本记在一页纸上，告诉一个信得过的人，这页纸收在哪里。",
            "Your money is in good order, so put on one page where everything is: accounts, insurance, the deed to the house. Tell one person you trust where the page is kept.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "钱够用，还可以更省心。几年没动过的卡和账户，下回去银行，顺便销掉一个。",
            "Your money's fine, and it could be simpler. If you have a card or an account that you haven't used in years, close it the next time you're at the bank.",
          ],
          advice: ["finish"],
        },
        {
          text: [
            "手头宽松，想添的那件大东西可以添。量好尺寸，让店里送到家、装好、教会你用，再付尾款。",
            "There's room for the big thing you've been thinking about. Measure first, and pay the last part when it has been delivered, set up and explained to you.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "家用稳当，正好看看哪些钱是白付的。请人陪你翻一遍每月自动扣的款，用不着的停掉一样。",
            "Your budget is steady, so look for what you pay and don't use. Go through last month's statement with somebody, and cancel one thing.",
          ],
          advice: ["finish", "ask"],
        },
      ],
      hard: [
        {
          text: [
            "要花钱的地方多，手头偏紧。药、饭菜、房租和水电排在前面，别的多半能晚一个月。",
            "There's a lot to pay for just now. Medicine, food, rent and heating come first. Most other things can wait a month.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "账单多看一眼，这时候容易弄错。数目不对，就打银行卡背面的电话去问，别打短信里的那个。",
            "Look twice at your bills, because there may be mistakes in them. If a number seems wrong, call the one on the back of your card, and never the one in a message.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "钱不算少，操的心比钱多。一星期挑一个下午算账，算完合上本子，别的日子不想它。",
            "Money takes up more of your thoughts than it needs to. Do your accounts on one afternoon a week, close the book, and leave it closed.",
          ],
        },
        {
          text: [
            "修这个，换那个，钱紧在屋子上。会漏水的、会绊人的先修，只是不好看的，可以等。",
            "The house keeps asking for money, and there isn't much to spare. Repair what leaks and what you could trip over. What's only ugly can wait.",
          ],
          advice: ["keep"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "该你得的钱，这时候去问最顺。补贴、优惠、能报的药费，带上单子，叫个人一起听。",
            "It's a good time to ask what you're entitled to: a discount, a refund, help with medical bills. Take your papers, and somebody to listen with you.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "钱上没有急事，正好把心愿写明白。哪样东西留给谁，有事由谁拿主意，写好了，请懂法律的人看一遍。",
            "Nothing is urgent, which is the best time to put your wishes on paper: who gets what, and who decides if you can't. Have somebody who knows the law read it.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "钱够用，数目也清楚。每月给自己留一份零花，怎么花，不用跟谁交代。",
            "You know what you have, and it will do. Keep a little each month that's only for you, and don't explain it to anybody.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "账目清清楚楚，心里就不慌。告诉一个信得过的人：万一你急用钱，该打给谁。",
            "Your accounts are in order. Tell somebody you trust who to call if you ever need money in a hurry.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "自称公安、银行的电话多，钱要看紧。真的不会问你密码，也不会叫你转钱。挂掉，自己去柜台问。",
            "Be careful with money when somebody calls from “the bank” or “the police.” The real ones don't ask for your password, and don't tell you to send money. Hang up, and go and ask in person.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "几样费用赶在一起到期，手头就紧。日子圈在挂历上，一次付一样，付过的打个勾。",
            "Several bills come due together, and that makes things tight. Circle the dates on your wall calendar, pay one at a time, and check it off.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "为了体面花的钱，最容易让自己紧。礼可以轻一点，附上几句亲手写的话，人家留得更久。",
            "Keeping up appearances is expensive, and there isn't much to spare. Give a smaller present, with a few lines in your own handwriting. People keep those longer anyway.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "信封上印着红字的，看了心慌，一慌就乱付。放到明天白天，请人一起拆。",
            "Letters in bold red type make you nervous, and nervous people pay too soon. Leave it until tomorrow, and open it with somebody.",
          ],
          advice: ["wait", "ask"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "手头不缺，还有人想给你添东西。问你缺什么，别说“什么都不缺”，说一样真用得上的。",
            "You're comfortable, and people would like to give you something. When they ask what you need, don't say “nothing.” Name one thing you'd really use.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "钱够用，花在眼睛和耳朵上最值。眼镜几年没换了，去验个光；爱看的报，订一份。",
            "There's enough, and it's best spent on your eyes and ears. If your glasses are a few years old, have them checked, and get the newspaper you like delivered.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "钱不用愁，也不用添什么新的。那只老表、那把旧椅子，送去修好，接着用。",
            "Money's fine, and you don't have to buy anything new. Have the old watch or the old chair repaired, and go on using it.",
          ],
          advice: ["spend"],
        },
        {
          text: [
            "手头不紧，花一点在舒服上。高一寸的椅子，轻一斤的被子，天天都受用。",
            "There's something to spare for comfort. A higher chair or a lighter blanket does you good every single day.",
          ],
          advice: ["spend"],
        },
      ],
      hard: [
        {
          text: [
            "钱紧一点，补品先不添。身体缺什么，问医生，别问卖的人。",
            "There's less to spare than usual, so leave the supplements in the store. Ask your doctor what you need, and not the person who sells it.",
          ],
          advice: ["keep", "ask"],
        },
        {
          text: [
            "想替你管钱的人不少，多留个心。要签字的，请另一个人念给你听，听明白了再签。",
            "Keep an eye on your money, because others would like to decide about it. Before you sign anything, have somebody else read it to you, and sign only what you've understood.",
          ],
          advice: ["wait", "ask"],
        },
        {
          text: [
            "钱的事一到夜里就变大。挑个白天，和信得过的人坐下来，只算一个月：进来多少，出去多少。",
            "Money worries come at night, and they're bad at arithmetic. Sit down with somebody you trust, by day, and work out a single month.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "药和保健品，堆得比用得快，也不便宜。家里有哪些，列张单子，下回看病带给医生看。",
            "Pills and powders pile up faster than you can use them, and they aren't cheap. Make a list of what's at home, and show it to your doctor.",
          ],
          advice: ["keep", "ask"],
        },
      ],
    },
  },
  love: {
    peers: {
      easy: [
        {
          text: [
            "和老朋友最聊得来，话说一半，对方就接上了。约一位出来坐坐，各讲一件年轻时闯的祸。",
            "Old friends are the best company now: you begin a sentence, and they finish it. Meet one of them, and trade stories about the worst trouble you got into when you were young.",
          ],
        },
        {
          text: [
            "和街坊处得热络。楼下碰见了，多站两分钟，问问人家的花，或者狗几岁了。",
            "You get along well with the neighbors. When you meet one at the door, stay two minutes longer, and ask about the roses, or how old the dog is.",
          ],
        },
        {
          text: [
            "和人来往，有个由头就容易。剪一枝花，换人家一枝花，种活了去报个信。",
            "Company is easy when there's a reason for it. Trade a cutting from one of your plants for one of theirs. When it grows, you'll have something to report.",
          ],
        },
        {
          text: [
            "跟同辈人在一起，什么都不用解释。放一首当年的歌，谁忘了词，谁去倒茶。",
            "With people your age, you don't have to explain a thing. Put on a song from back then. Whoever forgets the words makes the tea.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "老朋友之间容易较真，哪年哪月的事也能争起来。让人家讲完，记错了年份，故事一样好听。",
            "Old friends can be stubborn about details, such as which year it was. Let them finish. A story with the wrong date is still a good story.",
          ],
        },
        {
          text: [
            "看见别人家热闹，你心里会空一下。别坐着比，打个电话，给一位也是自己在家的人。",
            "Other people's houses seem fuller than yours, and it stings a little. Call somebody who's probably at home alone, too.",
          ],
        },
        {
          text: [
            "人来得多，你累；人不来，你又盼。一次见一拨，中间空一天。",
            "Visitors come all at once, and then nobody comes. Have them one at a time, with a day of rest in between.",
          ],
        },
        {
          text: [
            "老朋友有的搬远了，有的不在了，心里会空一块。去认识一位新的，年纪差多少都行。",
            "Some old friends have moved, and some are gone, and it leaves a gap. Get to know one new person, of whatever age.",
          ],
          advice: ["begin"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "和人来往很轻松，你一开口，大家就笑。下回打电话，头一句先讲件你闹的笑话。",
            "You make people laugh, and they like to have you around. Begin your next phone call with something silly that happened to you.",
          ],
        },
        {
          text: [
            "年轻人跟你处得来，因为你肯玩。教他们一种老牌，头三盘让着点。",
            "Young people get along with you, because you're willing to play. Teach them an old card game, and let them win the first three rounds.",
          ],
        },
        {
          text: [
            "有人一起吃，饭就香。请一位平常自己吃饭的来，多摆一双筷子就行。",
            "Food tastes better in company. Ask somebody who usually eats alone. All it takes is one more plate.",
          ],
        },
        {
          text: [
            "你肯说好话，人家就爱来。今天碰见谁，挑一样真心喜欢的告诉他：围巾，手艺，笑声。",
            "You say kind things, and people like to be near you. Tell somebody today what you like about them: a scarf, a laugh, their handwriting.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "人一多，你听不清，就光点头，坐着坐着就没意思了。请大家一个一个说，你坐到看得见脸的地方。",
            "In a crowd you miss half of it, and you nod to be polite. Ask people to speak one at a time, and sit where you can see their faces.",
          ],
        },
        {
          text: [
            "和人坐下来，话题老绕到哪里疼。先说三件别的，电视、菜价、谁家的猫，再说身体。",
            "When people come by, the talk soon turns to what hurts. Talk about three other things first: a show, the price of tomatoes, somebody's cat.",
          ],
        },
        {
          text: [
            "你怕忘了要说的，人家没讲完就接过去。手边放张纸，记一个词，等人家讲完。",
            "You're afraid of forgetting what you wanted to say, so you interrupt. Note one word on a piece of paper, and let them finish.",
          ],
        },
        {
          text: [
            "你爱逗人，偶尔有人当了真。补一句“我逗你的”，再把好菜挪到他跟前。",
            "You like to tease, and now and then somebody takes it to heart. Say that you were joking, and pass them the good dish.",
          ],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "和你打交道的人都好说话：卖菜的，理发的，送信的。记住一位的名字，下回叫出来。",
            "People you meet on your errands are good company, too: at the market, at the barber's. Learn one name, and use it next time.",
          ],
        },
        {
          text: [
            "手上有点事做，话就多。请人来一起剥豆子、包饺子，比对坐着喝茶自在。",
            "Talk comes easier when everybody's hands are busy. Shell beans or fold dumplings together, and you'll hear more than over tea.",
          ],
        },
        {
          text: [
            "你和街坊合起来，什么都会。缺什么、会什么，跟他们说一声，换着帮。",
            "Between you and your neighbors, somebody can do everything. Tell them what you need and what you can offer, and trade.",
          ],
        },
        {
          text: [
            "别人缺的，你手边总有：一把葱，一截线，一个电话号码。邻居来借，搬把椅子留他坐坐。",
            "You always have what others are missing: an onion, some thread, a phone number. When a neighbor comes to borrow something, offer a chair, too.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "亲近的人之间一提钱，就容易不痛快。别在饭桌上谈，另找一个上午，把谁出多少说清楚。",
            "Money makes for bad feelings, even among people who love each other. Keep it away from the dinner table, and choose a quiet morning to settle who pays for what.",
          ],
        },
        {
          text: [
            "来往的人多，有些热心过了头。刚认识就谈钱、谈保健品的，聊天可以，钱包别打开。",
            "There are many friendly new faces, and some are a little too friendly. If somebody you've just met talks about money or miracle pills, enjoy the chat, and keep your wallet closed.",
          ],
        },
        {
          text: [
            "别人当你天天有空：看孩子，等快递，喂猫。肯帮的，说好是哪几天，别的日子你有自己的事。",
            "People think you're always free: to watch the children, to wait for a delivery. Say on which days you're happy to. On the others, you have plans.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "来看你的人都在赶时间，椅子没坐热就走了。下回先说好：“什么都别带，多带半个钟头。”",
            "Visitors are always in a hurry. Next time, tell them, “Don't bring anything. Just bring an extra half hour.”",
          ],
          advice: ["speak"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "你说话算数，大家心里踏实。答应过谁的一顿饭、一本书，趁现在兑现一样。",
            "People know that you keep your word. If you've promised somebody a lunch or a book, now is a good time for it.",
          ],
        },
        {
          text: [
            "你懂礼数，和你来往，人家也觉得体面。把那件舍不得穿的好衣服穿上，去赴一个平常的约。",
            "You know how things are done, and people enjoy it. Put on the good clothes you've been saving, for no better reason than a cup of tea with a friend.",
          ],
        },
        {
          text: [
            "谁家有难处，会来找你，因为你沉得住气。先倒杯水，听完；办法晚点再给。",
            "People come to you when something's wrong, because you stay calm. Give them something to drink, and hear it all. Advice can come later.",
          ],
        },
        {
          text: [
            "你礼数周到，隔得远的人也记着你。写张卡片，三行就够，寄给最久没见的那位。",
            "You've always kept in touch, and people remember it. Send a card to whoever you haven't seen in the longest time. Three lines are enough.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "你怕麻烦人，问起来总说“挺好的”，电话就越打越短。下回说一件真事：哪里不方便，谁能搭把手。",
            "You don't want to be any trouble, so you say that all is well, and the calls get shorter. Next time, say one true thing: what's become difficult, and who could help.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "心里记着一笔旧账，见了面就客客气气。想想当初为的是什么；要想半天，下回你先问声好。",
            "There's an old grudge, and it makes you both very polite. Try to remember what it was about. If that takes a while, be the first to say hello.",
          ],
        },
        {
          text: [
            "你讲究，屋子没收拾好就不让人来，结果谁也没来。腾出两把椅子，别的随它乱。",
            "You don't want visitors until the house is tidy, and so nobody visits. Clear two chairs, and let the rest be.",
          ],
        },
        {
          text: [
            "跟年轻人聊天，聊着聊着就成了上课。换一换，请他教你一样，你来提问。",
            "With younger people, a talk can turn into a lesson. Let them teach you something this time, and you ask the questions.",
          ],
          advice: ["ask"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "有人惦记着你，想来看看。告诉人家，你一天里哪个钟点最精神。",
            "People are thinking of you, and they'd like to come by. Tell them at what time of day you're at your best.",
          ],
        },
        {
          text: [
            "安静的来往最合你。请人来看旧照片，一张张告诉人家那是谁，在背面写上名字。",
            "Quiet company suits you best. Ask somebody over to look at old photographs. Tell them who's who, and write the names on the back.",
          ],
        },
        {
          text: [
            "你那儿清静，来的人也跟着松下来。下回有客，什么都不用准备，一起看会儿窗外。",
            "It's peaceful at your place, and your guests feel it. Next time, don't prepare anything. Sit at the window together.",
          ],
        },
        {
          text: [
            "有人肯听，你也讲得从容。挑一条家里的老规矩，说说它是怎么来的。",
            "People like to listen to you, and you take your time. Tell somebody where one of the family's old habits comes from.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "你懒得见人，一天天就静下去了。不用出远门，每天跟一个人说上三句话，店里的人也算。",
            "You don't feel like seeing anybody, and the days get very quiet. Three sentences a day with one person are enough, and the cashier counts.",
          ],
        },
        {
          text: [
            "你心细，人家一句随口的话，能记三天。第二天就问：“你昨天那句，是说我吗？”多半不是。",
            "A careless word can stay with you for days. Ask about it the next morning: “Did you mean me?” Most likely, they didn't.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "一天没开口，话就懒了。早上拿张报纸念出声来，念给窗台上的花听也行。",
            "When you haven't talked to anybody all day, it's hard to begin. Read something aloud in the morning, to the plants if need be.",
          ],
        },
        {
          text: [
            "你等着电话响，等到天都黑了。自己拨过去，没人接就留一句：“没事，就是想你了。”",
            "You wait for the phone to ring, and then it's dark. Call them yourself. If nobody answers, leave a message: “Nothing's wrong. I was thinking of you.”",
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
            "腿脚有劲，有伴走得更稳。约个人一起走，快慢以还能说话为准。",
            "Your legs are willing, and they do better with company. Walk with somebody, no faster than you can talk.",
          ],
        },
        {
          text: [
            "精神不错，别一天用完。今天走多远，明天还走多远。",
            "You have energy, so don't spend it all in one day. Walk as far tomorrow as you did today.",
          ],
        },
        {
          text: [
            "有力气，就放在上午用。下午留给坐着做的事。",
            "You have strength, so use it in the morning, and keep the afternoon for things that can be done in a chair.",
          ],
        },
        {
          text: [
            "身子轻快，有音乐就更轻快。跟大家一起做操，站最后一排也行。",
            "You're light on your feet, and music makes you lighter. Join an exercise group. The back row is fine.",
          ],
          advice: ["out"],
        },
      ],
      hard: [
        {
          text: [
            "容易累，因为做事还是老样子。能坐着做的就坐着做：择菜、叠衣服、穿鞋。",
            "Tiring, because you still do everything the way you always did. Sit down for whatever allows it: the vegetables, the laundry, your shoes.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "力气没有你以为的多，提重东西最费。分两趟拿，或者让店里送。",
            "You have a little less strength than you think, and heavy bags use it up. Make two trips, or have it delivered.",
          ],
        },
        {
          text: [
            "别人走一万步，你跟着走就累。觉得舒服的时候就掉头，回家的路也要力气。",
            "Keeping up with other walkers wears you out. Turn around while it's still pleasant. You have to get back, too.",
          ],
        },
        {
          text: [
            "人家夸你不见老，你一高兴就逞强。要踩着椅子才够得着的，让别人去够。",
            "People say that you never change, and then you want to prove it. Whatever you'd need a chair to reach, let somebody else reach it.",
          ],
          advice: ["ask"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "胃口好，心情也好。菜切小一点，炖软一点，坐下来慢慢吃。",
            "You're eating well, and it shows in your mood. Cut things small, cook them soft, and take your time at the table.",
          ],
        },
        {
          text: [
            "气顺，嗓子也亮。每天坐着唱两段老歌，唱给自己听就行。",
            "You're in good voice. Sit down and sing two old songs a day. Nobody has to hear it.",
          ],
        },
        {
          text: [
            "手指还灵，就让它们有事做：打毛线，洗牌，捏面人。",
            "Your fingers are nimble, so give them something to do: knitting, a deck of cards, a lump of clay.",
          ],
        },
        {
          text: [
            "胃口好，就让眼睛也吃上。一顿饭凑齐三种颜色，红的，绿的，黄的。",
            "You have a good appetite, so give your eyes something, too: three colors on every plate.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "热闹一天，要缓两天。客人走了就躺下，碗筷放着。",
            "A lively day takes you two days to get over. When the guests are gone, lie down, and leave the dishes.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "晚上聊得高兴，夜里就睡不着。八点以后的电话，说一声明早打回去。",
            "A good talk late in the evening keeps you awake. After eight, tell people that you'll call back in the morning.",
          ],
        },
        {
          text: [
            "晚饭吃得太高兴，夜里就睡不稳。好菜中午吃，晚上喝碗粥。",
            "A big dinner keeps you up at night. Have the good things at noon, and soup in the evening.",
          ],
        },
        {
          text: [
            "话说多了，口干，人也乏。手边放杯温水，讲完一段抿一口。",
            "A lot of talking leaves you dry and tired. Keep a glass of water at your elbow, and take a sip after every story.",
          ],
          advice: ["rest"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "手脚闲不住，正好。浇花、择菜、擦桌子，做一样，坐一坐。",
            "You like to be busy, and it's good for you. Water the plants, peel the potatoes, wipe the table, and sit down in between.",
          ],
        },
        {
          text: [
            "身子骨不错，买菜就是锻炼。东西放在小拉车里，空出一只手扶栏杆。",
            "You're in good shape, and shopping is exercise enough. Put the bags in a cart, and keep one hand free for the railing.",
          ],
        },
        {
          text: [
            "身上利索，屋里也摆得顺手些。常用的放在腰和肩膀之间，不用弯，也不用爬。",
            "You get around well, and your shelves can help. Keep what you use every day between your hips and your shoulders.",
          ],
        },
        {
          text: [
            "手上有劲，留住它。看电视的时候捏个软球，左手十下，右手十下。",
            "Your hands are strong, and you can keep them that way. Squeeze a soft ball while you watch television, ten times on each side.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "累在家务上，样样都要擦得发亮。一天只收拾一间屋，别的先关上门。",
            "Housework wears you out, because you want everything to shine. Do one room a day, and close the door on the others.",
          ],
        },
        {
          text: [
            "出门一趟，回来要躺半天。路上哪儿有椅子，先看好，坐一回再走。",
            "One outing costs you the afternoon. Find out where the benches are, and use one on the way.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "最先累的是脚。鞋底磨平了就换，在家也别趿着鞋走。",
            "Your feet get tired first. Replace shoes with worn soles, and don't shuffle around in loose slippers.",
          ],
        },
        {
          text: [
            "一忙起来，吃没吃过药就记不清了。买个七格的药盒，星期天晚上装好，请人看一眼。",
            "On busy days, it's hard to remember whether you took your pills. Get a box with seven compartments, fill it on Sunday evening, and have somebody check it.",
          ],
          advice: ["ask"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "身子还算听话，因为你守时。药在同一个钟点吃，看病的时候把单子带上。",
            "Your body behaves, because you keep regular hours. Take your pills at the same time every day, and bring the list when you see the doctor.",
          ],
        },
        {
          text: [
            "站得稳，正好再练一练。扶着椅背踮脚，一天十下，数着做。",
            "You're steady on your feet, and you can keep it that way. Hold on to a chair, and rise on your toes ten times a day.",
          ],
        },
        {
          text: [
            "你和医生处得来，话也问得清楚。去以前想好三个问题，最要紧的头一个问。",
            "You and your doctor understand each other. Think of three questions before you go, and ask the most important one first.",
          ],
        },
        {
          text: [
            "睡得安稳，因为你熄灯有准点。客人来了也照旧，他们会懂的。",
            "You sleep well, because your light goes out at the same time every night. Keep it that way when there are guests. They'll understand.",
          ],
          advice: ["rest"],
        },
      ],
      hard: [
        {
          text: [
            "心里绷着，躺下也不松。从脚趾起，一处处使劲，再松开，多半到不了额头就睡着了。",
            "You're tense, even in bed. Squeeze your toes and let go, then your calves, and so on upward. Few people get as far as the forehead.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "累了也不肯说，怕给人添事。身上有新的不舒服，别等复查，今天就打给医生。",
            "You're tired, and you don't want to make a fuss. If something new bothers you, don't wait for your next appointment. Call your doctor today.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "走路怕摔，一紧张就更累。拐杖带上，用不着的时候，拎着也行。",
            "Walking is tiring when you're afraid of falling. Take a cane. When you don't need it, you can carry it.",
          ],
        },
        {
          text: [
            "你不愿让人看见你累，坐着也挺得笔直。后腰垫个枕头，该靠就靠。",
            "You don't like to be seen resting, and you sit up as straight as a soldier. Put a pillow behind your back, and lean on it.",
          ],
          advice: ["rest"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "睡得安稳，白天就有精神。夜里起身，先开灯，坐一会儿再站。",
            "You sleep well, and your days are better for it. If you get up at night, turn on the light, and sit for a moment before you stand.",
          ],
        },
        {
          text: [
            "静下来就舒服。找一段书来听，眼睛歇一歇，听完走到厨房再走回来。",
            "Quiet does you good. Listen to a story and rest your eyes, and when it's over, walk to the kitchen and back.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "泡个脚，人就松了。水先用手试，擦干了再站起来。",
            "A footbath is all it takes to relax you. Test the water with your hand, and dry your feet before you stand up.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "早上醒得早，脑子也清亮。别急着起来，先在被子里转转脚腕，一边十圈。",
            "You wake up early, with a clear head. Before you get up, turn your ankles under the blanket, ten times each.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "坐得太久，腿就没劲。电视一放广告，就站起来走两步。",
            "Too much sitting makes your legs weak. Get up and walk a few steps whenever there's a commercial.",
          ],
        },
        {
          text: [
            "白天睡多了，夜里就醒着。午觉定个闹钟，半个钟头就起。",
            "Long naps make for long nights. Set an alarm, and get up after half an hour.",
          ],
        },
        {
          text: [
            "你总说歇歇就好。胸口闷，话说不清，半边身子没劲，歇不好：马上叫救护车。",
            "You think a rest cures everything. It doesn't cure a tight chest, slurred speech or a weak arm: call an ambulance at once.",
          ],
        },
        {
          text: [
            "在屋里待久了，早晚都分不清，夜里就睡不踏实。上午到窗边坐一刻钟，让太阳晒晒手背。",
            "After days indoors, morning and evening feel the same, and you sleep badly. Sit by the window for fifteen minutes before noon, and let the sun shine on your hands.",
          ],
        },
      ],
    },
  },
};
