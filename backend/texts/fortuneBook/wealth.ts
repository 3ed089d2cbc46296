import type { SideLines } from "./sides";

// How one deals with what one has under each ten god: habits to notice and small things to do, never advice on
// money.

export const wealthLines: SideLines = {
  比肩: {
    bright: [
      [
        "{when}和朋友各付各的，两个人都吃得更香。",
        "{when}you and a friend split the bill down the middle, and dinner tastes better for both of you.",
      ],
      [
        "别人都说好的，你看看就放下；自己看中的，一眼就认得。",
        "You'll walk past what everyone recommends and know your own thing at first sight.",
      ],
      [
        "{when}家里有两把一样的剪刀，想想该把另一把送给谁。",
        "{when}if you own two of the same thing, think of who should have the other.",
      ],
      [
        "{when}自己动手修好一样东西，再逢人就讲。",
        "{when}fix something yourself, and then tell everyone, including the mailman.",
      ],
      [
        "过日子要用多少，你心里有数，走路都稳当些。",
        "You know what your life costs, and knowing it puts something solid under your feet.",
      ],
      [
        "{when}把那件旧外套穿出去，它比你以为的好看。",
        "{when}wear the old coat again; it looks better than you think.",
      ],
      [
        "{when}把车胎补好，出去兜一圈，铃也按两下。",
        "{when}patch the bicycle tire and ride around the block, ringing the bell.",
      ],
      [
        "{when}穿上自己挑的那双鞋，走路都有主见。",
        "{when}put on the shoes you chose yourself; even your walk will have an opinion.",
      ],
      [
        "朋友买了大的，你看看自己那个小的，刚刚好。",
        "A friend buys the big one; you look at your small one, and it fits.",
      ],
      [
        "{when}把工具一把把挂回墙上，再站着看一会儿。",
        "{when}hang the tools back on the wall, one by one, and stand there admiring it.",
      ],
      [
        "{when}列一列家里自己会修的东西，比你想的长。",
        "{when}list everything in the house that you know how to fix; it's longer than you think.",
      ],
      [
        "{when}照自己的尺寸改一件衣服，别人穿不了，正好。",
        "{when}have one thing altered to fit you and nobody else.",
      ],
      [
        "别人问你那件东西哪儿买的，你说，用了九年了。",
        "People ask where you got it, and you get to say you've had it nine years.",
      ],
      [
        "{when}跟朋友约一天，两个人都不花钱，看看能玩到几点。",
        "{when}spend a day with a friend on which neither of you pays for anything, and see how late it gets.",
      ],
      [
        "{when}把冰箱里剩的都端出来，凑成一桌，看看像谁家的菜。",
        "{when}put everything from the fridge on the table, and see whose cooking it turns into.",
      ],
      [
        "{when}认认真真写张“我不缺的东西”，贴在柜门里头。",
        "{when}make a list of what you don't need, and hang it inside the closet door.",
      ],
      [
        "你那辆旧车的脾气，只有你懂，它也只听你的。",
        "Nobody else can start your old car, and it wouldn't go for them anyway.",
      ],
      [
        "{when}去熟悉的店里，只买单子上那三样，昂着头走出来。",
        "{when}go into your favorite store for three things, and walk out with three things.",
      ],
    ],
    careful: [
      [
        "{when}朋友换了新的，你那个忽然就旧了，可它一直好好的。",
        "{when}a friend gets a new one and yours looks old, though it was fine the day before.",
      ],
      [
        "为了争口气买回来的东西，如今在最高那层架子上，盒子还没拆。",
        "What you bought to prove a point is on the top shelf, still in its box.",
      ],
      ["样样自己动手，省下一张单子，花掉一个星期天。", "Doing it yourself saves a bill and costs a Sunday."],
      ["两个人合买的东西，先说好放在谁家。", "If you buy it together, decide first whose house it lives in."],
      [
        "你怕问价显得小气；问了，也没人记得你问过。",
        "You don't like to ask the price; ask, and nobody will remember you did.",
      ],
      [
        "{when}搬柜子叫个人搭手，别让它在楼梯拐角过夜。",
        "{when}let someone help with the cabinet, or it'll spend the night on the stairs.",
      ],
      [
        "两个人都说“算我的”，账单在中间等凉了。",
        'Both of you say "it\'s on me," and the check lies there getting cold.',
      ],
      [
        "{when}想买一件跟朋友一样的，先借他的用两天。",
        "{when}before you get what your friend has, borrow theirs for two days.",
      ],
      [
        "{when}你和朋友抢着买了同一件，出门前先通个气。",
        "{when}you and a friend have bought the same thing again; call each other before the next party.",
      ],
      [
        "自己挑的，再不合适也不肯退；收据还在，它不会笑你。",
        "You chose it, so you won't take it back; the receipt isn't going to laugh at you.",
      ],
      [
        "{when}为了不欠人情，你多买了一套；借一借，也是来往。",
        "{when}you bought your own so as not to owe anyone; borrowing is a way of visiting, too.",
      ],
      [
        "一个人吃饭也点了三道，筷子有点忙不过来。",
        "You're eating alone and ordered three dishes; the fork can't keep up.",
      ],
    ],
  },
  劫财: {
    bright: [
      [
        "{when}和人吃饭多点一道，末了人人提一盒回家。",
        "{when}order one dish too many with friends, and send everyone home with a box.",
      ],
      [
        "{when}把借来的伞还回去，再带上一袋橘子。",
        "{when}return the umbrella you borrowed, with a bag of oranges.",
      ],
      [
        "{when}和人拼一辆车，省下的那份力气，可以拿来聊天。",
        "{when}share a ride, and spend what you save on talk.",
      ],
      [
        "{when}多出来的那几只碗先别送人，请几个人来吃饭。",
        "{when}don't give away the extra plates yet; have people over and use them.",
      ],
      [
        "{when}你和朋友在柜台前抢着付账，抢得都挺高兴。",
        "{when}you and a friend will wrestle over the check, and both of you will enjoy it.",
      ],
      [
        "{when}清出一箱东西送人，屋子往外宽了一圈。",
        "{when}give away one box of things, and the room gains a foot on every side.",
      ],
      [
        "{when}有把好椅子没人坐，就问问邻居要不要。",
        "{when}if you have a good chair that nobody sits in, ask the neighbors.",
      ],
      [
        "{when}和朋友换着穿、换着看，谁的柜子都像新的。",
        "{when}swap coats and books with a friend, and both closets will look new.",
      ],
      [
        "{when}多出来的票送个人，散场一起吃碗面。",
        "{when}give away an extra ticket, and have noodles together afterward.",
      ],
      [
        "{when}大家都用的东西，就大家凑份子，零钱也堆得成小山。",
        "{when}if it's for everyone, let everybody chip in; even coins make a mountain.",
      ],
      [
        "{when}把看完的书放到楼下，写上“请拿走”。",
        '{when}put the books you\'ve read out by the steps, with a sign that says "take one."',
      ],
      [
        "{when}几家合买一箱水果，在楼道里分，分着分着就聊上了。",
        "{when}split a crate of fruit with the neighbors, and stay to talk while you're dividing it.",
      ],
      [
        "你家的椅子坐过很多人，每一把都坐得很值。",
        "A lot of people have sat on your chairs, and every chair was worth it.",
      ],
      [
        "{when}约人一起做顿大的，一人带一样，谁也不亏。",
        "{when}have everyone bring a dish, and it's a feast that nobody paid for.",
      ],
      [
        "{when}和邻居合用一架梯子，写上两家的名字。",
        "{when}share a ladder with the neighbors, and paint both names on it.",
      ],
      [
        "{when}把派不上用场的锅借给正好要请客的人，锅会带着菜回来。",
        "{when}lend your biggest pot to someone who's having a party; pots like that come home full.",
      ],
      [
        "谁家有什么，你门儿清，所以谁也不用买第二把电钻。",
        "You know who owns what on the whole street, and so nobody has to buy a second drill.",
      ],
      [
        "{when}把硬币凑到一起，请大家吃根冰棍，不论天气。",
        "{when}empty the coin jar on ice cream for everyone, whatever the weather.",
      ],
    ],
    careful: [
      [
        "借出去的那点小数目，不好意思提，就一直在心里占着地方。",
        "The small sum you can't bring yourself to ask for weighs more on you than on them.",
      ],
      [
        "{when}人一多你就大方，走到半路才算起来。",
        "{when}you're generous in company and do the math on the way home.",
      ],
      [
        "大家一起买便宜，可你本来没打算买。",
        "It's cheaper if you all buy one; you weren't going to buy one.",
      ],
      [
        "{when}家里的东西长了脚，先想想是谁借走了。",
        "{when}things in your house have grown legs; ask who borrowed them.",
      ],
      [
        "{when}倒计时在屏幕上跳，你的心也跟着跳；去阳台站一会儿，它自己会停。",
        "{when}the countdown on the page makes your heart race; step away, and it runs out by itself.",
      ],
      [
        "{when}借出去三样，回来两样，第三样在谁那儿，你也想不起来了。",
        "{when}you lend out three things, two come back, and you can't remember who has the third.",
      ],
      [
        "别人都点了，你也点，端上来才想起自己不饿。",
        "Everyone orders, so you order, and when it comes you remember that you aren't hungry.",
      ],
      [
        "{when}借出去的东西，写张条子贴在冰箱上。",
        "{when}put a list on the refrigerator of what you've lent to whom.",
      ],
      [
        "说好轮流请，轮到谁，只有你记得；下回请他记。",
        "You take turns paying, and you're the only one who remembers whose it is; let somebody else keep track.",
      ],
      [
        "{when}朋友拉你入伙的那件事，先问清楚，散伙的时候怎么散。",
        "{when}if a friend wants you to go in on something, ask how you'd get out of it.",
      ],
      [
        "{when}大家凑着买的礼物，你多垫了一份，趁人还没忘，说一声。",
        "{when}you put in somebody's share of the present; mention it while they still remember.",
      ],
      [
        "人多的时候，你的口袋也跟着热闹；带个小一点的钱包。",
        "When there's a crowd, your wallet joins in; bring a smaller one.",
      ],
    ],
  },
  食神: {
    bright: [
      [
        "{when}好好吃一顿，过了一个星期，还咂摸得出味道。",
        "{when}treat yourself to a good meal, one that you can still taste a week later.",
      ],
      [
        "{when}做个好玩的小东西，做两个，有人来问就送他一个。",
        "{when}make something for fun, and make two, in case somebody asks.",
      ],
      [
        "{when}菜场里你挑得慢，挑回家的，一片叶子也没剩。",
        "{when}you take your time at the market, and everything you bring home gets eaten.",
      ],
      [
        "{when}给旧椅子换张坐垫，看看谁来抢着坐。",
        "{when}put a new cushion on the old chair, and see who gets there first.",
      ],
      [
        "{when}翻翻旧口袋，要是有张票根，就想想那一晚值不值。",
        "{when}go through your old pockets, and if there's a ticket stub, think back to that night.",
      ],
      [
        "窗台上那盆葱，省不下几块钱，省下了很多趟下楼。",
        "The scallions on the windowsill save pennies and a great many trips to the store.",
      ],
      [
        "{when}把菜刀磨一磨，切根黄瓜都像过节。",
        "{when}sharpen the good knife, and slicing a cucumber feels like a holiday.",
      ],
      [
        "{when}吃剩饭也铺张桌布，就像请客。",
        "{when}put a cloth on the table, and even the leftovers look like company.",
      ],
      [
        "{when}阳台上长出来的那点东西，摘下来送一圈。",
        "{when}go around giving away whatever's grown on your balcony, even if it's only mint.",
      ],
      [
        "{when}一壶茶喝了一下午，没有比这更划算的。",
        "{when}one pot of tea lasts all afternoon; you can't beat the price.",
      ],
      [
        "{when}把常去的那家小馆子的名字，写给三个嘴馋的人。",
        "{when}tell three hungry people the name of your favorite little restaurant.",
      ],
      [
        "{when}拿手边的材料做点心，样子怪一点，味道不怪。",
        "{when}bake with whatever's in the cupboard; it may look odd and taste fine.",
      ],
      [
        "同样一碗面，你会多放一把葱花，日子就这么贵起来。",
        "It's the same bowl of noodles, with a handful of something green on top, and that's how you get rich.",
      ],
      [
        "{when}翻出那套好碟子，装两块饼干，下午就像样了。",
        "{when}get out the good plates for two cookies, and call it an afternoon.",
      ],
      [
        "{when}照着老味道做一罐酱，贴上标签，写好日子。",
        "{when}make a jar of something, and write the date on a nice label.",
      ],
      [
        "{when}把午饭装进一只好看的盒子，坐到窗边去吃。",
        "{when}pack your lunch in a box you like, and eat it by a window.",
      ],
      [
        "你家的好东西不多，样样都有香味。",
        "You don't own many good things, but every one of them smells of something.",
      ],
      [
        "{when}去尝一样从没吃过的，只买一口的量。",
        "{when}try something you've never eaten, and buy just one bite of it.",
      ],
    ],
    careful: [
      [
        "{when}犒劳自己的理由越来越小，起先是忙完了，后来是星期二。",
        "{when}your reasons for a treat are shrinking: it used to be a finished project, now it's Tuesday.",
      ],
      ["饿着肚子逛超市，推车里一半是零嘴。", "Shop hungry, and half the cart is snacks."],
      [
        "{when}买了整套的新家伙，伸手拿的还是旧的那一把。",
        "{when}you buy the full set of tools and reach for the old one anyway.",
      ],
      [
        "{when}外卖的单子攒了一抽屉，锅在柜子里想你。",
        "{when}the takeout receipts are piling up, and the pots are asking about you.",
      ],
      [
        "{when}收藏夹里躺着四十样喜欢的，隔几天再翻，还喜欢的剩三样。",
        "{when}you've saved forty things you love; look again in a few days, and there are three.",
      ],
      [
        "{when}菜买多了，冰箱里那根芹菜，和你已经很熟了。",
        "{when}you've bought too much, and by now you and the celery are old friends.",
      ],
      [
        "“反正都来了”，这句话跟着你进了三家店。",
        '"Since we\'re here anyway" has followed you into three stores.',
      ],
      [
        "{when}先看看冰箱里有什么，再想晚上吃什么。",
        "{when}look into the refrigerator before you decide what's for dinner.",
      ],
      [
        "{when}咖啡、点心、再来一杯，它们都很小，就是走得很齐。",
        "{when}a coffee, a muffin, another coffee: they're all small, and they travel in a pack.",
      ],
      [
        "你买的是那张照片里的早餐，家里的早餐还是那样。",
        "What you bought was the breakfast in the picture, and breakfast is the same as ever.",
      ],
      [
        "{when}调料瓶子排成了队，有两瓶，连你也不记得是做什么菜买的。",
        "{when}there's a jar on the spice shelf that you bought for one recipe; cook it again, or let it go.",
      ],
      [
        "为了舒服买的枕头，是第四个了，脖子还是那个脖子。",
        "It's your fourth comfortable pillow, and the neck is still the same.",
      ],
    ],
  },
  伤官: {
    bright: [
      [
        "{when}推销的话还没讲到一半，你已经把东西放回了架上。",
        "{when}you can hear a sales pitch coming; it's back on the shelf before they finish.",
      ],
      [
        "{when}拿件旧衬衫剪两刀，说不定成了你穿得最勤的一件。",
        "{when}take the scissors to an old shirt; it may become the one you wear most.",
      ],
      [
        "花一样的钱，你总能玩出别人没想到的下午。",
        "For the same money you'll come up with a better afternoon than anyone.",
      ],
      [
        "{when}找一本没人听说过的小书，当晚就读完。",
        "{when}find an odd little book that nobody's heard of, and finish it that night.",
      ],
      [
        "{when}沙发挪到另一面墙，什么也没买，像搬了次家。",
        "{when}move the couch to the other wall, and you've redecorated for nothing.",
      ],
      [
        "{when}有不满意的地方，好好写一条留言，讲理的话有人听。",
        "{when}if something's wrong with what you bought, write it down politely; reasonable complaints get read.",
      ],
      [
        "{when}家里那块旧木板，想想能改成什么。",
        "{when}look at that old board at home, and think of what it could become.",
      ],
      [
        "{when}去旧衣店翻翻，有的怪外套，只有你穿着像样。",
        "{when}look through a thrift store; some strange jackets only work on you.",
      ],
      [
        "{when}还价的时候开个玩笑，两边都高兴。",
        "{when}make a joke of your haggling, and both sides will be happy.",
      ],
      [
        "{when}换一盏灯，整间屋子就像换了个季节。",
        "{when}change one lamp, and the whole place is in another season.",
      ],
      [
        "{when}把礼物用旧地图包起来，人家会舍不得拆。",
        "{when}wrap a present in an old map, and they'll hate to tear it.",
      ],
      [
        "{when}想个不花钱的周末，玩法写成一张菜单。",
        "{when}plan a weekend that costs nothing, and write it up like a menu.",
      ],
      [
        "一样东西本来干什么的，你从来不管，花瓶插着锅铲，很好看。",
        "You never cared what a thing was meant for; the vase is full of wooden spoons, and it looks great.",
      ],
      [
        "{when}给坏了一个角的东西画上一笔，像是本来就那样。",
        "{when}paint over the chipped corner so that it looks as if you'd planned it.",
      ],
      [
        "{when}把旧T恤剪成抹布，印着字的那块，留给自己。",
        "{when}cut up old T-shirts for rags, and keep the one with the good slogan.",
      ],
      [
        "{when}用一卷彩色胶带，把出门的箱子贴得谁也拿不错。",
        "{when}put colored tape on your suitcase, so that nobody else takes it home.",
      ],
      [
        "别人买来的是成套的，你配出来的那套，人家来问牌子。",
        "Other people buy the set; you put yours together from odd pieces, and get asked for the brand.",
      ],
      [
        "{when}编个理由庆祝星期三，花费不超过一根香蕉。",
        "{when}invent a holiday for a Wednesday, and keep the budget to one banana.",
      ],
    ],
    careful: [
      [
        "图便宜买的那一件，修到第三回，你就想起来当初为什么便宜了。",
        "You'll remember why the cheap one was cheap the third time you fix it.",
      ],
      [
        "心烦的晚上，手指头下单比脑子快。",
        "On a bad evening your thumb buys things before you've been consulted.",
      ],
      [
        "为争一个理，搭进去的比那件东西还多；理又不会跑，歇歇再说。",
        "You can spend real money winning an argument; it will keep without you.",
      ],
      [
        "你样样爱买特别的，天天用的还是那只最普通的杯子。",
        "You like everything a bit special, and the mug you use daily is the plain one.",
      ],
      [
        "要退的箱子在门口站了一个星期，它也想走。",
        "The return has been standing by the door for a week; it wants to go, too.",
      ],
      [
        "{when}一阵风买来的那样东西，还在门后站着，替它找个新主人。",
        "{when}last year's craze is standing behind the door; find it a new owner.",
      ],
      [
        "为什么值这个价，你能讲得头头是道，讲到最后，自己也信了。",
        "You can explain to anyone why it's worth it, and by the end you believe it yourself.",
      ],
      [
        "{when}看中一件怪东西，先想好它在家里站哪儿。",
        "{when}if you fall for something odd, decide first where it would stand.",
      ],
      [
        "{when}你嫌原来那个丑，换了；新的好看，就是不好用。",
        "{when}you replaced it because it was ugly; the new one's a beauty and doesn't work as well.",
      ],
      [
        "评语写得太精彩，写完发现，又花了一个晚上在那件东西上。",
        "Your complaint is so well written that the thing has now cost you an evening, too.",
      ],
      [
        "{when}兴头上学的那门手艺，工具买齐了，先拿一样出来做做看。",
        "{when}you've got all the tools for the new hobby; take out one, and make something.",
      ],
      [
        "你看穿了广告，笑完了，还是买了。",
        "You saw right through the ad, had a good laugh, and ordered it anyway.",
      ],
    ],
  },
  偏财: {
    bright: [
      [
        "{when}翻翻去年的外套口袋，要是有钱，就当去年的你请客。",
        "{when}check last year's coat pockets; if there's a bill, last year's you is buying the coffee.",
      ],
      [
        "{when}拐进一家没去过的小店，看看有没有你早就不找了的东西。",
        "{when}wander into a little shop; it may have what you'd given up looking for.",
      ],
      [
        "请人吃饭你最会挑地方，不贵，可是大家念叨很久。",
        "You know the place to take people: it isn't expensive, and they talk about it for years.",
      ],
      [
        "{when}送走一样用不上的，再问问谁有你缺的那样。",
        "{when}pass on one thing you don't use, and ask around for the one you need.",
      ],
      [
        "箱子里你总空着一角，回来时，最有意思的就装在那一角。",
        "You always leave a corner of the suitcase empty, and it comes home the most interesting part.",
      ],
      [
        "你讲价像拉家常，临走，老板多塞了一把葱。",
        "You haggle the way other people chat, and leave with an extra handful of something.",
      ],
      ["{when}去没走过的街上，找碗面吃。", "{when}look for noodles on a street you've never walked down."],
      [
        "{when}要是朋友急着找一样东西，想想谁家多一个。",
        "{when}if a friend needs something in a hurry, think of who has two.",
      ],
      [
        "{when}把用过的车票夹进书里，往后每翻到一回，就又去了一回。",
        "{when}keep an old train ticket as a bookmark, and go there again each time you open the book.",
      ],
      [
        "{when}请大家喝一圈，一下午都会有人冲你招手。",
        "{when}buy a round for everybody, and people will wave at you all afternoon.",
      ],
      [
        "{when}出门带个空袋子，路边要是有好东西，装得下。",
        "{when}take an empty bag along, in case you run into something good.",
      ],
      [
        "{when}拿一样你会的，换一样别人会的，不用找零。",
        "{when}trade something you can do for something they can do; no change needed.",
      ],
      [
        "你知道哪天菜新鲜，哪家肯切一半，这是走出来的学问。",
        "You know which day the bread's fresh and who'll sell you half a loaf, and you learned it on foot.",
      ],
      [
        "{when}请从外地来的朋友吃点本地才有的。",
        "{when}treat someone from out of town to what you can only get here.",
      ],
      [
        "{when}坐车坐到终点，看看那里卖什么。",
        "{when}ride the bus to the last stop, and see what they sell there.",
      ],
      [
        "{when}翻翻包底，把散着的零钱花在头一个卖唱的人那里。",
        "{when}collect the change from the bottom of your bag, and give it to the next musician you pass.",
      ],
      [
        "你买东西从不空手走，老板讲的那段故事，也一起带回来了。",
        "You never come home from a store with only the thing; there's always a story, too.",
      ],
      [
        "{when}带一罐自己家的，去换别人家的一罐。",
        "{when}take a jar of yours next door, and come back with a jar of theirs.",
      ],
    ],
    careful: [
      ["“就这一次”，这阵子你说过好几次了。", 'You\'ve said "just this once" a few times lately.'],
      [
        "从手机里付出去的钱没有声音；偶尔用一回现金，听个响。",
        "Money leaves a phone without a sound; pay cash now and then, just to hear it.",
      ],
      [
        "{when}出门带了三样，回来剩两样，想想落在了哪张桌上。",
        "{when}you leave with three things and come home with two; think back to the last table.",
      ],
      [
        "{when}看见打折的牌子，你绕开了，绕了一圈又回来了。",
        "{when}you'll walk past the sale sign, around the block, and back to the sale sign.",
      ],
      [
        "礼送得太重，人家收着也不踏实；下回小一点，附张字条。",
        "Too big a present makes people nervous; next time go smaller and add a note.",
      ],
      [
        "{when}太顺的时候，口袋好像没有底；伸手进去摸一摸。",
        "{when}it's going so well that your pockets seem bottomless; put a hand in and feel.",
      ],
      ["{when}那家店，你本来只是进去问个路。", "{when}you only go into that store to ask the way."],
      [
        "{when}出门只带一只小包，装不下的，就不带回家。",
        "{when}take only a small bag along, and bring home nothing that doesn't fit.",
      ],
      [
        "{when}纪念品买了一串，发现谁也不缺钥匙圈；下回带故事。",
        "{when}you've brought back souvenirs, and nobody needed another key ring; next time, bring a story.",
      ],
      [
        "会员卡攒了一叠，没有一家记得你。",
        "You're a member of a dozen stores, and not one of them knows your name.",
      ],
      [
        "{when}“顺便”这两个字，在小票上占了一半。",
        "{when}half of what's on the receipt was \"while I'm here.\"",
      ],
      [
        "逛了半个城，要买的那样还是没买；下回把它写在手上。",
        "You've been in half the stores in town and still don't have what you went out for; next time, write it on your hand.",
      ],
    ],
  },
  正财: {
    bright: [
      [
        "{when}理一个抽屉，看看电池、胶带、蜡烛，还够用多久。",
        "{when}tidy one drawer, and see how many batteries and candles you already own.",
      ],
      [
        "东西到你手里都耐用，那双鞋换个底，还能走很远。",
        "Things last in your hands; with new heels those shoes have years to go.",
      ],
      [
        "每一笔去了哪儿，你都讲得出来，讲的时候还有点得意。",
        "You can say where it all went, and you're a little proud of it.",
      ],
      ["{when}三顿的剩菜凑成一锅，味道居然不坏。", "{when}leftovers from three dinners make one good soup."],
      [
        "{when}翻到记账本去年的同一页，读着像日记。",
        "{when}look up the same month in last year's checkbook: it reads like a diary.",
      ],
      [
        "{when}数数罐子里的硬币，够不够换一把花。",
        "{when}count the coins in the jar, and see if they make a bunch of flowers.",
      ],
      [
        "{when}灯泡、滤网、电池，一样样换好，屋子会像松了口气。",
        "{when}change the bulb, the filter and the batteries, and hear the house sigh.",
      ],
      [
        "{when}给旧毛衣补补袖口，暖和的还是那些线。",
        "{when}mend the cuffs of an old sweater; it's still the same wool keeping you warm.",
      ],
      [
        "{when}把米缸装满，心里也会跟着满一格。",
        "{when}fill up the pantry, and something in you fills up, too.",
      ],
      [
        "{when}小票你看了一眼，没错；每回都没错，你每回都看。",
        "{when}you check the receipt, and it's right; it's always right, and you always check.",
      ],
      [
        "{when}把衣柜里的衣架都朝一个方向挂，半年后看看，哪些没转过身。",
        "{when}turn all the hangers one way, and after a season see which ones never moved.",
      ],
      [
        "{when}给家里的大物件记个生日，哪年来的，写在背后。",
        "{when}write on the back of the big things in the house the year they came.",
      ],
      [
        "半块肥皂贴着新的一块，接着用，你管这叫过日子。",
        "You stick the end of the old soap to the new one, and you call that living well.",
      ],
      [
        "{when}挑三样每天都要摸的东西，把它们换成好用的。",
        "{when}choose three things you touch every day, and make them good ones.",
      ],
      [
        "{when}把厨房的台面清出一尺，看看这一尺能做多少事。",
        "{when}clear one foot of the kitchen counter, and see how much you can do with it.",
      ],
      ["{when}把鞋擦一遍，从最旧的那双擦起。", "{when}polish all your shoes, starting with the oldest pair."],
      [
        "你记得每样东西的价钱，也记得买它那天的天气。",
        "You remember what everything cost, and what the weather was like when you got it.",
      ],
      [
        "{when}把清单写在旧信封背面，买完，连信封一起扔掉。",
        "{when}write the shopping list on the back of an old envelope, and be done with both.",
      ],
    ],
    careful: [
      [
        "{when}为省一点，多走了两条街，到家腿酸得什么也不想做。",
        "{when}you'll cross town to save a little and get home too tired to enjoy it.",
      ],
      [
        "每月自己扣掉的那几样里，有一样你去年就没再打开过。",
        "One of those little monthly charges is for something you haven't opened since last year.",
      ],
      [
        "好毛巾留给客人，客人一直没来；拿出来自己用吧。",
        "You're saving the good towels for guests who haven't come; use them.",
      ],
      [
        "{when}数目在脑子里转个不停，写到纸上，它就坐下了。",
        "{when}the figures go round and round in your head; on paper they sit still.",
      ],
      [
        "账算得太细，连人家多夹的那一筷子也记进去了。",
        "You can count so closely that you charge people for their second helping.",
      ],
      [
        "{when}为了凑单多买的那一样，到现在也不知道自己来干什么。",
        "{when}you add one more thing for the free shipping, and it still doesn't know what it's here for.",
      ],
      [
        "好东西舍不得用，留着留着，就过了日子。",
        "You've been saving the good chocolate for a special day, and it's about to expire.",
      ],
      [
        "{when}省了这么久，挑一样小东西，只图自己高兴。",
        "{when}after all that saving, get yourself one small thing just because you like it.",
      ],
      [
        "{when}比了五家，省了一点点，五家的样子倒都记住了。",
        "{when}you compared five stores and saved a little; the afternoon isn't on the receipt.",
      ],
      [
        "塑料袋里装着塑料袋，最里头那个，装着你外婆的习惯。",
        "There's a bag full of bags in the kitchen, and in the innermost one lives your grandmother.",
      ],
      [
        "{when}灯关得太勤，家里人都练出了夜眼，留一盏。",
        "{when}you turn off lights so fast that people are learning to see in the dark; leave one on.",
      ],
      [
        "打算留到特别日子的那瓶，日子来过好几回了。",
        "The bottle you were saving for a special day has seen several of them go by.",
      ],
    ],
  },
  偏官: {
    bright: [
      [
        "吃的住的排前头，别的都到后面去站着，你分得很干脆。",
        "Rent, food, everything else: you put things in line and don't blink.",
      ],
      [
        "{when}把那件占地方的大家伙抬下楼，上来时脚步都会轻。",
        "{when}carry that big useless thing down the stairs at last, and come up lighter.",
      ],
      [
        "{when}练练那句“不用了，谢谢”，三秒钟就够。",
        '{when}practice saying "no, thank you"; three seconds are enough.',
      ],
      [
        "{when}认一认家里的总闸在哪儿，哪天用得上。",
        "{when}find out where the main valve is, for the day you need it.",
      ],
      [
        "{when}该付的你付得快，心疼也短，吃晚饭前就忘了。",
        "{when}you pay for what has to be paid and are done regretting it by supper.",
      ],
      [
        "假如明天就搬家，你真正离不开的，两只手就拿得下。",
        "If you had to move tomorrow, what you couldn't do without would fit in two hands.",
      ],
      ["{when}该讲的价，讲一讲，不用脸红。", "{when}ask for a better price, without blushing."],
      [
        "{when}给手电筒换好电池，放回老地方。",
        "{when}put fresh batteries in the flashlight, and put it back where it lives.",
      ],
      [
        "{when}那间谁也不敢开门的储物间，你一口气就清得空。",
        "{when}clear out the closet nobody dares to open, in one go.",
      ],
      [
        "{when}家里哪样东西闹脾气，先看看插头。",
        "{when}if something at home acts up, look at the plug first.",
      ],
      [
        "{when}跟一张拖了很久的单子约好，坐下来，二十分钟了结。",
        "{when}make a date with the bill you've been ignoring, and be done in twenty minutes.",
      ],
      [
        "{when}试着只带一个小包过周末，缺什么，回来再说。",
        "{when}go away for the weekend with one small bag, and see what you miss.",
      ],
      [
        "东西坏在半路，你有根绳子，有卷胶带，就到家了。",
        "It breaks down on the way, and with some string and a roll of tape you get it home.",
      ],
      [
        "{when}有样东西你和它斗了几年，换掉，今天就和平。",
        "{when}replace the thing you've been fighting with for years, and enjoy the peace.",
      ],
      [
        "{when}把“再想想”的购物车清空，一样也不留，轻快得很。",
        "{when}empty the online cart you've been thinking about for weeks; it's surprisingly pleasant.",
      ],
      [
        "{when}当面问一句“这里头都包了什么”，问完再点头。",
        "{when}ask \"what's included?\" and nod only when you've heard the answer.",
      ],
      [
        "搬家那天，别人找剪刀，你口袋里就有一把。",
        "On moving day everyone's looking for the scissors, and they're in your pocket.",
      ],
      ["{when}留出一个架子，什么也不放，守住它。", "{when}keep one shelf completely empty, and defend it."],
    ],
    careful: [
      [
        "压力一大，你会买个大件谢谢自己，送到的时候，人已经睡着了。",
        "Under pressure you buy yourself something big, and you're asleep when it's delivered.",
      ],
      [
        "门口那摞信，你天天绕着走；拆开第一封，剩下的就矮了。",
        "You've been walking around that pile of mail; open one, and the rest gets shorter.",
      ],
      [
        "{when}东西专挑最忙的那天坏；先找说明书，再骂它。",
        "{when}something breaks on the worst possible day; find the manual before you swear at it.",
      ],
      [
        "赶时间的那几天，同一条街，你付了两回停车费。",
        "In a rushed week you'll pay for parking twice on the same street.",
      ],
      [
        "为“万一”买的东西占了一整个柜子，万一一直没来。",
        "What you bought for the worst case fills a whole closet; the worst case never called.",
      ],
      [
        "{when}你多付了钱买时间，回头找，时间也不知道放哪儿了。",
        "{when}you pay extra to save time, and then can't find the time you saved.",
      ],
      [
        "急着用的，总在最底下那个箱子里；不急的时候，贴张条。",
        "What you need in a hurry is always in the bottom box; label it when you aren't in one.",
      ],
      [
        "{when}累的时候别逛店，先睡一觉，再看还想不想要。",
        "{when}don't shop when you're tired; sleep first, and see if you still want it.",
      ],
      [
        "{when}忙得没空退货，那件不合身的，就成了你的。",
        "{when}you've been too busy to return it, so it's yours now, sleeves and all; put it by the door.",
      ],
      [
        "排最长的队，买最急的票，急的那个人，上周就知道要去。",
        "You're paying extra for a last-minute ticket to something you've known about for weeks.",
      ],
      [
        "{when}一口气扔了六袋，第七袋里有张有用的纸；慢半袋。",
        "{when}you're throwing things out at a great rate; look through the last bag, there's a paper in it you need.",
      ],
      [
        "你用新东西打赏自己扛过来的每一周，柜子也在扛。",
        "You reward yourself for every hard week, and now the closet's having one.",
      ],
    ],
  },
  正官: {
    bright: [
      [
        "{when}该交的、该还的，都写在日历上，你睡得也像那本日历一样平。",
        "{when}the due dates are on your calendar, and you sleep like it.",
      ],
      [
        "{when}把单子按日子夹好，往后要哪张，一抽就是哪张。",
        "{when}put your receipts in order, and pull out the right one on the first try.",
      ],
      [
        "一件合身的衣服，比三件打折的更让你站得直。",
        "One jacket that fits does more for your posture than three on sale.",
      ],
      [
        "{when}借来的笔用完还回去，小事也有人看在眼里。",
        "{when}return the pen you borrowed; people notice such things.",
      ],
      [
        "{when}借的书还有一天到期，已经放在门口的鞋柜上了。",
        "{when}the library book is by the door a day before it's due.",
      ],
      [
        "说好一人一半，零头你也分得让人舒服。",
        "Half is half with you, and you do the odd cents so nicely that nobody minds.",
      ],
      [
        "{when}把证件收进一个袋子，往后全家都会来问你。",
        "{when}put all the documents into one folder, and the whole family will come to you.",
      ],
      [
        "{when}把借来的盘子洗干净还回去，里头放一把核桃。",
        "{when}return the borrowed plate, washed, with a handful of walnuts on it.",
      ],
      [
        "{when}挑张表慢慢填，填得端端正正，连那张纸都显得贵。",
        "{when}take your time over a form, until even the paper looks expensive.",
      ],
      ["{when}一双擦亮的鞋，替你多说了一句话。", "{when}a pair of polished shoes puts in a word for you."],
      [
        "{when}把家里的钥匙配一把，交给一个靠得住的人。",
        "{when}have a spare key made, and give it to someone reliable.",
      ],
      [
        "{when}挑个晚上，和家里人把要买的大件排个先后。",
        "{when}sit down with whoever you live with, and put the big purchases in order.",
      ],
      [
        "人家把东西借给你，从来不说“小心点”。",
        'When people lend you something, they never add "be careful with it."',
      ],
      [
        "{when}收据夹进说明书里，放回同一个抽屉。",
        "{when}tuck the receipt into the manual, and put both back in the same drawer.",
      ],
      [
        "{when}把家里人的尺码写在一张小卡片上，放进钱包。",
        "{when}write down everyone's sizes on a small card, and keep it in your wallet.",
      ],
      [
        "{when}按说好的数、说好的日子，把借的还了，再请杯茶。",
        "{when}return what you borrowed on the day you said, and bring something for the tea.",
      ],
      [
        "你的伞用了六年，还是原来那一把。",
        "You've had the same umbrella for six years, and people find that hard to believe.",
      ],
      [
        "{when}给常坏的那样东西找个靠得住的师傅，记下电话。",
        "{when}find a good repair person for the thing that always breaks, and write down the number.",
      ],
    ],
    careful: [
      [
        "为面子买的那一件，穿着它，得一直吸着肚子。",
        "The jacket you bought to impress people only fits while you hold your breath.",
      ],
      [
        "{when}表填到最后一格，才看见第一格写错了；先用铅笔。",
        "{when}you reach the last box of the form and see the mistake in the first; start in pencil.",
      ],
      [
        "别人家的标准，量不出你家该有几把椅子。",
        "Other people's standards can't tell you how many chairs your kitchen needs.",
      ],
      ["滞纳金这种东西，多半是日历没翻页惹的。", "Late fees are mostly a calendar that nobody turned."],
      [
        "{when}收到一盒点心，你想了三天该回什么，点心都软了。",
        "{when}you can't enjoy a box of cookies for wondering what to send back.",
      ],
      [
        "{when}谁送过什么，你记得比生日还牢；松一松，人家没记。",
        "{when}you keep track of who gave what to whom; relax, they don't.",
      ],
      [
        "{when}你挑了最稳妥的那一款，回家才发现，不喜欢它的颜色。",
        "{when}you buy the sensible one, and at home you find that you don't like the color.",
      ],
      [
        "{when}送礼就送合用的，不用送体面的。",
        "{when}give something useful instead of something impressive.",
      ],
      [
        "{when}别人都那么穿，你也买了一身，坐下的时候，它不太同意。",
        "{when}you bought what everyone wears there, and it objects when you sit down.",
      ],
      [
        "红包该包多少，你问了六个人，得了六个数；挑中间那个。",
        "You asked six people what one gives at a wedding, and got six answers; take the one in the middle.",
      ],
      [
        "{when}条款你读到第九页，读得很认真，东西还没打开。",
        "{when}you're on page nine of the terms, and the box isn't open yet.",
      ],
      [
        "客厅布置给客人看，你自己总坐在厨房。",
        "The living room's for company, and you always sit in the kitchen; move the good chair.",
      ],
    ],
  },
  偏印: {
    bright: [
      [
        "{when}去旧货摊前站半天，带走一样谁也说不出用处的东西。",
        "{when}spend an hour at a flea market, and take home something nobody can identify.",
      ],
      ["{when}一个人的晚饭，你拿出了最好的那只碗。", "{when}dinner for one, and you take out the good bowl."],
      [
        "抽屉最里头有个小玩意儿，你一下想起来是谁送的。",
        "At the back of a drawer is a little thing, and suddenly you know who gave it to you.",
      ],
      [
        "{when}人人都在买的，你看了一眼，觉得自己那只旧的更顺眼。",
        "{when}you look at what everyone's buying and like your old one better.",
      ],
      [
        "为一门没人懂的爱好花钱，你不解释，也用不着解释。",
        "You spend on a hobby nobody gets, and you don't owe anyone an explanation.",
      ],
      ["卡包里最值的一张，是图书证。", "Your library card is the best card in your wallet."],
      ["{when}一张旧唱片，几块钱，整整一个晚上。", "{when}one old record, a few dollars, one whole evening."],
      [
        "{when}留意别人不要的木箱，它是很好的书架。",
        "{when}look out for a crate that nobody wants; it makes a fine bookshelf.",
      ],
      [
        "{when}翻翻小时候的铁盒子，看看每样宝贝还认不认得。",
        "{when}open your old tin box, and see if you still know why each treasure is in it.",
      ],
      [
        "你不爱逛街，可是哪家店有那种本子，你知道。",
        "You don't like shopping, but you know which store has that one notebook.",
      ],
      [
        "{when}找出一件谁都不知道你有的东西，拿出来用一天。",
        "{when}take out something nobody knows you own, and use it for a day.",
      ],
      [
        "{when}去看一场没什么人的展，票根夹进书里。",
        "{when}see a show that hardly anyone goes to, and keep the ticket in a book.",
      ],
      [
        "你的书按只有你懂的次序排着，要哪本，闭着眼拿。",
        "Your books stand in an order only you understand, and you can find any of them in the dark.",
      ],
      [
        "{when}学一个老法子，糨糊、补锅、磨刀，都算。",
        "{when}learn one old way of doing things, like darning, or sharpening a knife.",
      ],
      [
        "{when}挑个雨天去旧书店，买一本封面最难看的。",
        "{when}go to a secondhand bookstore when it rains, and buy the one with the ugliest cover.",
      ],
      [
        "{when}把攒着的那些小纸片铺在地上，看看它们想说什么。",
        "{when}spread out all the little papers you've kept, and see what you were saving them for.",
      ],
      [
        "你有一件穿了十年的毛衣，洞在哪儿，只有你知道。",
        "You've got a ten-year-old sweater with a hole only you know about.",
      ],
      [
        "{when}记一记哪样东西你一直没换过，它就是你的样子。",
        "{when}notice what you've never replaced; that's what you really like.",
      ],
    ],
    careful: [
      [
        "半夜下的单，收到的时候，像是陌生人寄来的。",
        "What you order at midnight arrives like a present from a stranger.",
      ],
      [
        "丢了也懒得去问；去问吧，它就在失物招领的筐里。",
        "You'd rather lose it than ask; ask, it's sitting in the lost and found.",
      ],
      [
        "{when}书买得比看得快，架子先开口了。",
        "{when}you're buying books faster than you read them, and the shelf has begun to complain.",
      ],
      [
        "越不敢看，那个数目越吓人；看了，很普通。",
        "The less you look, the scarier it gets; look, and it's an ordinary number.",
      ],
      [
        "东西坏了，你蹲下来研究它为什么坏，忘了先关掉。",
        "When something breaks you study it with interest; switch it off first.",
      ],
      [
        "{when}你研究了两个星期哪一款最好，旧的那个一直在旁边干活。",
        "{when}you've spent two weeks finding out which one is best, and the old one has been working all along.",
      ],
      [
        "{when}说明书收得太好，好到找不着了。",
        "{when}you've put the manual in such a safe place that it's gone.",
      ],
      [
        "{when}旧的那个要是还能用，就再陪它一阵。",
        "{when}if the old one still works, keep it company for a while longer.",
      ],
      [
        "{when}你为一个冷门的零件找了三个晚上，店里有，就在拐角。",
        "{when}you've spent three evenings looking for an odd little part; the hardware store around the corner has it.",
      ],
      [
        "旧线留着，怕哪天用得上，可谁也认不出是接什么的。",
        "You keep the old cables in case, and nobody can tell anymore what they're for.",
      ],
      [
        "{when}囤的纸够写三本书，先写一页。",
        "{when}you've got enough nice notebooks for three novels; write a page.",
      ],
      [
        "人家送的你不喜欢，又收得很好；转送给喜欢它的人吧。",
        "You don't like it and you've kept it beautifully; pass it on to someone who does.",
      ],
    ],
  },
  正印: {
    bright: [
      [
        "{when}去看看长辈，走的时候，手里多半会多一袋菜。",
        "{when}visit somebody older; you'll probably leave with a bag of tomatoes.",
      ],
      [
        "{when}花点时间把破的地方补好，补过的那一块，常常最好看。",
        "{when}take the time to mend it; the mend is often the prettiest part.",
      ],
      [
        "{when}把被子拿出去晒晒，晚上会觉得自己挺富有。",
        "{when}hang the quilt out in the sun, and feel rich at night.",
      ],
      [
        "{when}替没来的人留一份，告诉他在哪儿拿。",
        "{when}keep one back for whoever couldn't come, and tell them where it is.",
      ],
      ["花在课上、书上的钱，你从来疼不了多久。", "Money for a class or a book never hurts you for long."],
      [
        "{when}家里那口老锅，谁来了都夸，你就再讲一遍它的来历。",
        "{when}everyone admires the old pot, and you get to tell its story again.",
      ],
      ["{when}给家里寄个箱子，装满他们爱吃的。", "{when}send a box home, full of what they like to eat."],
      [
        "{when}试试家里人的旧大衣，袖子长一点，正好。",
        "{when}try on an old coat from the family closet: a little long in the sleeves, and just right.",
      ],
      [
        "{when}给旧书包张书皮，四个角折得方方正正。",
        "{when}wrap an old book in brown paper, neat corners and all.",
      ],
      [
        "{when}去图书馆坐靠窗的位子，谁坐都不要钱。",
        "{when}take the seat by the library window; it's free, in every sense.",
      ],
      [
        "{when}问问家里人，哪样旧东西想留给谁，听听来历。",
        "{when}ask about one old thing in the family, and write its story on a card.",
      ],
      [
        "{when}煮一锅能冻起来的汤，留给哪天太累的自己。",
        "{when}make soup for the freezer, for some evening when you're too tired to cook.",
      ],
      [
        "你的针线盒是个饼干盒，里头真的是针线。",
        "Your sewing things live in a cookie tin, as sewing things should.",
      ],
      [
        "{when}把小了的衣服洗好叠好，送给正在长的孩子。",
        "{when}wash and fold what's been outgrown, and give it to a kid who's growing.",
      ],
      [
        "{when}把家传的那道菜写下来，“少许”两个字，问清楚是多少。",
        '{when}write down a family recipe, and find out how much "a little" is.',
      ],
      [
        "{when}去谢谢那件陪你最久的家具，给它上点蜡。",
        "{when}wax the piece of furniture that's been with you longest.",
      ],
      [
        "你家总多一双拖鞋，谁来都合脚。",
        "There's always a spare pair of slippers at your place, and they fit everyone.",
      ],
      [
        "{when}把孩子的画、老人的字，挑一张装进相框。",
        "{when}frame something a child drew, or a note in an old person's hand.",
      ],
    ],
    careful: [
      [
        "舍不得扔的纸箱里，装着舍不得扔的线。",
        "You're keeping a box because it's full of cables, and the cables because you have a box.",
      ],
      [
        "收到的礼物不合用，也不必供着，心意已经到了。",
        "A gift you can't use has done its job; you may let it go.",
      ],
      [
        "{when}总觉得家里缺样东西，先去看看柜子第二层。",
        "{when}you feel the house is missing something; look on the second shelf first.",
      ],
      [
        "{when}给全家都买了，轮到自己，你说“我不用”。",
        "{when}you buy for the whole family and say \"I'm fine\" when it's your turn.",
      ],
      [
        "盼着有人替你跑一趟的那件小事，自己去，也就半个钟头。",
        "The errand you hope somebody will do for you takes half an hour.",
      ],
      [
        "{when}给什么你都说“够了够了”，回家的路上有点饿。",
        "{when}you say \"that's plenty\" to everything you're offered, and go home a little hungry.",
      ],
      [
        "{when}样样旧东西都有故事，柜门有点关不上了。",
        "{when}every old thing has its story, and the closet door won't close.",
      ],
      [
        "{when}挑一样留着没用的，拍张照，再送走。",
        "{when}take a picture of one thing you keep for no reason, and then give it away.",
      ],
      [
        "{when}冰箱门上的优惠券，一半早过了期；揭下来，门还是白的。",
        "{when}half the coupons on the refrigerator have expired; take them down and see what color the door is.",
      ],
      [
        "长辈塞给你的东西推不掉，先收下，再悄悄帮他用。",
        "They won't let you leave without taking something; take it, and bring some of it back as dinner.",
      ],
      [
        "{when}给将来备的毯子，已经够一个班的人睡午觉。",
        "{when}you've put by enough blankets for a whole kindergarten's nap; give two away.",
      ],
      [
        "生病时的粥、下雨天的伞，你都替人备着，自己的伞漏了两年。",
        "You've got an umbrella for everyone who might need one, and your own has leaked for two years.",
      ],
    ],
  },
};
