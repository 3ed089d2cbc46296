/*
 * Holds a run of twenty fortune signs as plain bilingual data, with no logic, so nothing is
 * computed when the module loads beyond building one array. Each entry joins language-neutral
 * fields (number, rarity, level, theme) to a Chinese and an English text block of the same shape,
 * so code can choose a language once and then read the same keys. The import is type-only and
 * vanishes at runtime, leaving the compiler to check the entries against the shared sign type.
 * Numbers run from 21 to 40 in order without gaps or repeats, while rarity, level and theme follow
 * no sequence.
 */
import type { Sign } from "#/backend/texts/sticks/sign";

/**
 * Position and number differ by 21: index 0 holds sign 21 and index 19 holds sign 40, so inserting
 * or reordering entries breaks that offset. Rarity can't be derived from level: 上上 appears with 天
 * in sign 22 but with 妙 in sign 27. Both languages keep four poem lines and two glimpses, matched
 * by position, so edit them in pairs. Chinese poem lines have seven characters each. Glimpses echo
 * images from the poem or story; sign 38's camels writing thirty years lean on its third poem
 * line, so rewording one affects the other. The readonly array type blocks push and index
 * assignment at compile time only; nothing is frozen.
 */
export const signsFrom21: readonly Sign[] = [
  {
    number: 21,
    rarity: "凡",
    level: "中上",
    theme: "learn",
    zh: {
      title: "铁杵磨针",
      poem: ["铁杵溪头日日磨", "少年停步问婆婆", "灯前要补儿衣袖", "拾起书包过小河"],
      interpretation:
        "中途想放下的那样东西，还可以再拿起来。不用立志，今天只磨一下：读一页，练一遍，或把上次停住的地方找出来。",
      story:
        "相传李白少年时读书半途而废，路过小溪，见一位老妇人在磨铁杵，说要磨成针。他很受感动，回去把书读完了。",
      glimpses: [
        "铁杵每天细一点点，细到看不出来。你也在变，只是天天照镜子的人最后一个知道。",
        "老人不着急，因为她知道针要用来做什么。想清楚是给谁缝那只袖子，磨起来就不觉得久。",
      ],
    },
    en: {
      title: "Grinding an Iron Rod",
      poem: [
        "Each day an iron rod scrapes by the stream.",
        "The boy stops walking. “What's it for?”",
        "“A needle, for my son's torn sleeve.”",
        "He lifts his books and wades back home.",
      ],
      interpretation:
        "What you gave up halfway can be picked up again. No vows are needed, only one stroke today: a page, a round of practice, or finding where you stopped.",
      story:
        "Legend has it that young Li Bai dropped his studies, then met an old woman grinding an iron rod into a needle. He went back and finished his books.",
      glimpses: [
        "The rod gets thinner each day by too little to see. You're changing as well, and whoever looks in the mirror daily is the last to know.",
        "She isn't impatient, because she knows what the needle is for. Be clear whose sleeve you want to mend, and the grinding won't feel long.",
      ],
    },
  },
  {
    number: 22,
    rarity: "天",
    level: "上上",
    theme: "together",
    zh: {
      title: "三顾茅庐",
      poem: ["两回来访两回空", "又踏南阳雪几重", "静候先生春睡醒", "推窗天下在图中"],
      interpretation:
        "值得的人和事，值得你多去一次。把上次没谈成的那件想一想，今天换个更诚恳的说法再约一回，也替对方留足时间。",
      story:
        "《三国演义》里，刘备三次到隆中拜访诸葛亮，前两次都没见着，第三次静静等他睡醒。诸葛亮为他分析天下大势，从此出山相助。",
      glimpses: [
        "前两次没见着人的路，第三次走起来已经熟了。没谈成的那几回都不算白去，你至少认得了门。",
        "他站在门外等人睡醒，没有一点着急的样子。诚意说到底，就是肯把时间交给对方。",
      ],
    },
    en: {
      title: "Three Visits to a Thatched Hut",
      poem: [
        "Twice he has come, and twice found no one.",
        "Again he treads the Nanyang snow.",
        "He waits till the sleeper wakes in spring;",
        "the window opens, and there lies the world.",
      ],
      interpretation:
        "People worth asking are worth asking again. Think of the talk that came to nothing, find a more honest way to put it, and give them time to answer.",
      story:
        "In Romance of the Three Kingdoms, Liu Bei goes three times to Zhuge Liang's hut and waits for him to wake. Zhuge explains the realm to him and joins his cause.",
      glimpses: [
        "After two visits in vain, he knew the road by heart. The talks that came to nothing weren't wasted; at least you've found the door.",
        "He stood outside and let the man sleep. Sincerity, in the end, means being willing to hand somebody your time.",
      ],
    },
  },
  {
    number: 23,
    rarity: "妙",
    level: "上",
    theme: "learn",
    zh: {
      title: "程门立雪",
      poem: ["先生瞑坐客无声", "雪落阶前慢慢平", "醒后推门深几寸", "两人还是立亭亭"],
      interpretation:
        "想学真本事，先给老师一点耐心，也给自己一点。今天向你敬重的人请教一件事，问之前先把自己试过的写好。",
      story:
        "宋代杨时和一位同学去拜见程颐，正遇他闭目静坐，两人不敢惊动，站在一旁等候。程颐醒来时，门外的雪已有一尺深。",
      glimpses: [
        "雪落得很轻，两个人也站得很轻。尊重一个人有时不用说话，不打断就够了。",
        "雪一寸寸厚起来，他们心里那个问题也一点点清楚。先放一放再问，问题会自己变好。",
      ],
    },
    en: {
      title: "Standing in the Snow",
      poem: [
        "The master sits with eyes closed; nobody speaks.",
        "Snow makes the steps outside quite level.",
        "He wakes and opens: inches deep,",
        "and there they stand, the two of them.",
      ],
      interpretation:
        "Real skill asks for patience, with your teacher and with yourself. Ask somebody you respect about one thing today, and note first what you've already tried.",
      story:
        "Yang Shi and You Zuo came to see Cheng Yi and found him resting. They stood and waited without a word. When he woke, the snow at the door was a foot deep.",
      glimpses: [
        "The snow fell softly, and the two stood just as softly. Respect sometimes needs no words; not interrupting is enough.",
        "As the snow rose inch by inch, their question grew clearer. Let yours rest a little before you ask it. Questions improve by themselves.",
      ],
    },
  },
  {
    number: 24,
    rarity: "凡",
    level: "中",
    theme: "learn",
    zh: {
      title: "河伯观海",
      poem: ["秋水来时两岸宽", "河神得意立沙滩", "向东忽见无边海", "放下高冠坐小船"],
      interpretation:
        "发现自己懂得少，是路变宽的时候。今天去看一眼更大的地方：读一篇行家写的，或听一个和你想法不同的人说完。",
      story:
        "《庄子》说，秋天河水涨满，河伯以为天下之美都在自己这里。顺流到了北海，望不到边，才叹自己见得太少。",
      glimpses: [
        "河到了海边并没有变小，只是知道了自己是河。见过更大的，你原来会的一样也没丢。",
        "他叹的那口气里，有一点难为情，也有一点高兴。下次说“这个我不懂”的时候，也可以带着这点高兴。",
      ],
    },
    en: {
      title: "The River God Sees the Sea",
      poem: [
        "The autumn flood has spread his banks.",
        "The river god stands proud on the sand,",
        "drifts east, and meets a sea without an edge,",
        "lays down his crown, and takes a small boat.",
      ],
      interpretation:
        "Finding out how little you know is when the road widens. Look at something larger today: read an expert, or hear out somebody who thinks otherwise.",
      story:
        "In the autumn floods the River God thought all beauty was his. Then he drifted east to the sea, saw no farther shore, and sighed at how little he'd known.",
      glimpses: [
        "The river didn't shrink at the sea; it only learned that it was a river. Having seen something greater, you've lost none of what you could do.",
        "In his sigh there was some embarrassment and some joy. Take a little of that joy along next time you say, “I don't know this.”",
      ],
    },
  },
  {
    number: 25,
    rarity: "凡",
    level: "中下",
    theme: "begin",
    zh: {
      title: "叶公好龙",
      poem: ["雕窗画柱尽飞龙", "夜半龙来叩小棂", "一见真容拔腿跑", "客人摇尾自腾空"],
      interpretation:
        "盼了很久的事真到门口，会怕是正常的。不用一下子全接住，今天只把门开一条缝：回一条消息，或先去看一眼。",
      story:
        "叶公爱龙，家里到处画龙雕龙。天上的真龙听说后来看他，把头探进窗户，叶公却吓得转身就跑。事见《新序》。",
      glimpses: [
        "龙没有恶意，它是听说有人喜欢它才来的。你盼的事要是来了，也多半是冲着你的好来的。",
        "他画了那么多条龙，却没给真龙留一把椅子。盼着什么，就先在日子里给它腾一点地方。",
      ],
    },
    en: {
      title: "Lord Ye and the Dragon",
      poem: [
        "Dragons on each beam, dragons on each sill.",
        "At midnight one comes tapping at the pane.",
        "One look at it and off he runs;",
        "the guest just flicks its tail and flies.",
      ],
      interpretation:
        "When something long wished for stands at the door, fear is normal. You don't have to take it all at once. Open the door a crack: answer one message, or go and look.",
      story:
        "Lord Ye loved dragons and had them carved all over his house. A real one heard of it and put its head through the window, and he ran for his life.",
      glimpses: [
        "The dragon meant no harm; it had heard that somebody loved it. If what you hope for comes, it probably comes because of something good in you.",
        "He'd painted so many dragons and kept no chair for a real one. Whatever you're hoping for, clear a little space for it in your days.",
      ],
    },
  },
  {
    number: 26,
    rarity: "凡",
    level: "中下",
    theme: "rest",
    zh: {
      title: "黄粱一梦",
      poem: ["店里黄粱米未熟", "枕中官印到京都", "醒来锅盖刚刚响", "一碗香甜胜画图"],
      interpretation:
        "你追的那些东西，有的只是看着热闹。今天好好吃一顿热饭，不看手机；吃完再问自己，哪一样是真的想要。",
      story:
        "唐人小说里，卢生在客店枕着道士的枕头睡去，梦中做尽高官、享尽富贵。醒来时，店主蒸的黄粱饭还没有熟。",
      glimpses: [
        "一辈子的风光都梦完了，锅里的饭还没熟。你觉得来不及的事，也许连一顿饭的工夫都还没过完。",
        "醒来的第一样真东西，是一股饭香。今天最实在的那一样是什么？先把它吃到嘴里。",
      ],
    },
    en: {
      title: "The Millet Dream",
      poem: [
        "The inn's millet is still on the fire.",
        "In his dream the seals of office arrive.",
        "He wakes: the lid begins to rattle.",
        "One sweet bowl beats a painted palace.",
      ],
      interpretation:
        "Some of what you chase only looks lively. Eat one warm meal today without your phone, and then ask yourself which of those things you truly want.",
      story:
        "In a Tang tale, Scholar Lu sleeps at an inn and dreams a whole life of rank and riches. When he wakes, the innkeeper's millet isn't even done.",
      glimpses: [
        "A whole splendid life was over, and the rice wasn't done. What you think you're too late for may still be before its first meal.",
        "The first real thing on waking was the smell of cooking. What's the most solid thing about today? Have a bite of that first.",
      ],
    },
  },
  {
    number: 27,
    rarity: "妙",
    level: "上上",
    theme: "begin",
    zh: {
      title: "木兰从军",
      poem: ["机杼声停夜未央", "长鞭骏马好儿郎", "十年踏过关山雪", "又对菱花理旧妆"],
      interpretation:
        "你比自己以为的更能扛事。有件该你出面的，今天先备好一样家伙：一份清单、一双好走的鞋，或一句开场的话。",
      story:
        "《木兰诗》说，木兰不忍年老的父亲出征，买了骏马长鞭，替父从军十余年。立功后她不要官职，只求回家，换上旧时衣裳。",
      glimpses: [
        "织布机停下来的时候，屋里一定很静。每个大决定以前都有这么一小会儿，你最近是不是也听见过？",
        "十年以后，她照的还是那面镜子。走多远都不要紧，你总还认得自己本来的样子。",
      ],
    },
    en: {
      title: "Mulan Goes to War",
      poem: [
        "The loom falls silent late at night.",
        "A long whip, a fine horse: what a lad!",
        "Ten years of snow on mountain passes,",
        "then the old mirror, and her own hair.",
      ],
      interpretation:
        "You can carry more than you think. Something is waiting for you to step forward. Get one tool ready today: a list, a pair of good shoes, or an opening line.",
      story:
        "The Ballad of Mulan tells how she bought a horse and whip and served ten years in her old father's place. She refused all office and asked only to go home.",
      glimpses: [
        "It must have been very quiet when the loom stopped. There's a moment like that before every large decision. Have you heard one lately?",
        "Ten years later it was the same old mirror. However far you go, you'll know your own face.",
      ],
    },
  },
  {
    number: 28,
    rarity: "凡",
    level: "中上",
    theme: "speak",
    zh: {
      title: "廉颇负荆",
      poem: ["白发将军背束荆", "登门认错不高声", "主人扶起同添酒", "窄巷从今并马行"],
      interpretation:
        "一句“是我不对”，比十句解释走得远。今天挑一件小事先认下来，不提对方的错；说完就好，不用等他马上原谅。",
      story:
        "赵国老将廉颇不服蔺相如位高，处处为难他。后来得知对方避让是为了国家，就背着荆条登门请罪，两人成了生死之交。",
      glimpses: [
        "荆条背在自己背上，刺先扎着的是他。肯先疼一下的人，后面的话反而好说。",
        "那条窄巷没有变宽，只是两个人不再争谁先过。你和谁之间也有这么一条巷子？",
      ],
    },
    en: {
      title: "The General's Thorns",
      poem: [
        "White-haired, with thorns tied to his back,",
        "he owns his fault in a quiet voice.",
        "The other lifts him up and pours the wine.",
        "Now two can ride that narrow lane.",
      ],
      interpretation:
        "“I was wrong” travels farther than ten explanations. Admit one small thing today without mentioning their part in it, and don't wait to be forgiven.",
      story:
        "General Lian Po kept insulting Lin Xiangru, who gave way for the country's sake. When Lian understood, he came with thorns on his back, and they became friends for life.",
      glimpses: [
        "The thorns were on his own back, so they pricked him first. Whoever is willing to hurt a little at the start finds the rest easier to say.",
        "The lane didn't get any wider; the two just stopped fighting over who goes first. With whom do you share a lane like that?",
      ],
    },
  },
  {
    number: 29,
    rarity: "凡",
    level: "中上",
    theme: "begin",
    zh: {
      title: "田忌赛马",
      poem: ["城南比赛换先行", "下驷先输不必惊", "还是昨天三匹马", "鼓声两次报君赢"],
      interpretation:
        "手里的东西没变，换个次序就不一样。把今天要做的三件事重新排一排，精神最好的时候，留给最要紧的那件。",
      story:
        "齐国田忌赛马总输。孙膑教他用下等马对上等马，用上等马对中等马，用中等马对下等马，结果三场胜了两场。",
      glimpses: [
        "先输的那一场，是他自己安排的。今天要是非输一样不可，你可以挑：让最不要紧的那样先输。",
        "马还是那几匹，谁也没有突然变快。你也不用变成另一个人，先换一换顺序看看。",
      ],
    },
    en: {
      title: "Tian Ji's Horses",
      poem: [
        "South of the town they change the order.",
        "Let the slowest lose first; don't worry.",
        "They're the same three horses as yesterday,",
        "and twice the drum beats out your name.",
      ],
      interpretation:
        "What you hold hasn't changed; its order can. Rearrange today's three tasks, and give your best hour to the one that matters most.",
      story:
        "Tian Ji kept losing races. Sun Bin had him run his worst horse against the best, his best against the middling, and the middling against the worst. He won two of three.",
      glimpses: [
        "He chose the race he was going to lose. If something has to lose today, you may pick it: let it be what matters least.",
        "They were the same horses, and none of them had become faster. You don't have to become someone else either. Try another order first.",
      ],
    },
  },
  {
    number: 30,
    rarity: "凡",
    level: "中",
    theme: "together",
    zh: {
      title: "子路负米",
      poem: ["百里归家米在肩", "双亲灶下起炊烟", "后来车马万钟粟", "只想当初那碗甜"],
      interpretation:
        "能为家里人做点小事的日子，就是好日子。今天打个电话，问一句吃了没有；或者做一道他们爱吃的菜，一起吃。",
      story:
        "子路年轻时家贫，常从百里之外背米回家奉养父母。后来他在楚国显贵，粮食满仓，却叹息再也不能为父母背米了。",
      glimpses: [
        "一百里路，米越走越沉，脚步却越走越快。回家的路都是这样，你今天也可以往那边走一步。",
        "后来他什么都有了，只少了一个可以背米去的地方。谁让你想起这样一个地方，就给谁一点时间。",
      ],
    },
    en: {
      title: "Zilu Carries Rice",
      poem: [
        "A hundred miles home with rice on his shoulder;",
        "smoke rises where his parents cook.",
        "In later years, with carts and full barns,",
        "he only misses how that bowl was sweet.",
      ],
      interpretation:
        "Days when you can do some small thing for your family are good days. Call and ask if they've eaten, or cook what they like and eat it together.",
      story:
        "When he was poor, Zilu carried rice a hundred li to feed his parents. Rich in later life, he sighed that he could no longer carry rice for them.",
      glimpses: [
        "Over a hundred li the rice got heavier and his steps got faster. Roads home are like that. You could take one step that way today.",
        "Later he had everything except a place to carry rice to. Whoever makes you think of such a place, give them a little of your time.",
      ],
    },
  },
  {
    number: 31,
    rarity: "凡",
    level: "中",
    theme: "begin",
    zh: {
      title: "亡羊补牢",
      poem: ["早起开栏少两头", "墙根破洞冷风飕", "先收眼泪先拿板", "钉到天黑羊不愁"],
      interpretation:
        "已经丢的先不算，还在的要紧。今天找出那个漏风的小洞，钱、时间或睡眠都可以，钉上一块板，今晚就见效。",
      story: "《战国策》里，庄辛劝楚王说：看见兔子再回头叫猎狗，不算晚；丢了羊再去修补羊圈，也不算迟。",
      glimpses: [
        "破洞不大，风却整夜都从那里进来。这阵子睡不好、存不住，说不定也就漏在一个地方。",
        "钉板子的声音，剩下的羊都听得见。你动手收拾的时候，身边的人也会跟着安心。",
      ],
    },
    en: {
      title: "Mending the Pen",
      poem: [
        "At dawn the pen is short two sheep.",
        "Cold wind comes whistling through a hole.",
        "First dry your eyes, then fetch a board:",
        "by nightfall all the rest sleep well.",
      ],
      interpretation:
        "Leave what's lost; look after what's there. Find the small hole today, in your money, your time or your sleep, and nail one board across it.",
      story:
        "Zhuang Xin told the king of Chu: it isn't too late to call the dog when you've seen the hare, nor to mend the pen when a sheep is gone.",
      glimpses: [
        "The hole wasn't large, but the wind came in all night. If sleep or money won't stay lately, there may be only one leak.",
        "The other sheep can hear the hammering. When you begin to put things right, the people around you rest easier too.",
      ],
    },
  },
  {
    number: 32,
    rarity: "凡",
    level: "下下",
    theme: "together",
    zh: {
      title: "项羽乌江",
      poem: ["八千子弟过江东", "此日滩头起晚风", "小小渔船还在等", "回家不必是英雄"],
      interpretation:
        "今天要是觉得撑不住，就不必一个人撑。有人愿意来接你，先上船再说；给信得过的人发一句“我有点累，能聊聊吗”。",
      story:
        "项羽兵败退到乌江边，亭长停好小船，请他渡江重新来过。他觉得没有脸面见江东父老，没有上船。船其实一直在等。",
      glimpses: [
        "船家没有问他输赢，只请他快些上船。真心待你的人也是这样，他们等的是你，不是你的成绩。",
        "江那边还有人，有田，有热饭。天黑的时候看不见对岸，对岸可一直都在。",
      ],
    },
    en: {
      title: "The Boat at the Wu River",
      poem: [
        "Eight thousand young men crossed with him.",
        "Tonight the wind is on the sand.",
        "One little boat is waiting still:",
        "you don't have to be a hero to come home.",
      ],
      interpretation:
        "If today feels too heavy, don't carry it alone. When somebody offers a hand, get into the boat first. Write to a person you trust: “I'm worn out. Can we talk?”",
      story:
        "Beaten, Xiang Yu came to the Wu River. A boatman waited to take him home to begin again. Ashamed to face his people, he didn't board. The boat had been there for him.",
      glimpses: [
        "The boatman didn't ask who had won; he only said, get in. People who care for you are like that. They wait for you, and not for your results.",
        "Across the river there were people, fields and warm meals. In the dark one can't see the other shore, and it's there all the same.",
      ],
    },
  },
  {
    number: 33,
    rarity: "妙",
    level: "上",
    theme: "rest",
    zh: {
      title: "羲之换鹅",
      poem: ["山阴有客爱清波", "道士池塘养好鹅", "写罢经书千百字", "一笼雪羽唱归歌"],
      interpretation:
        "本事不只用来换钱，也可以换一点高兴。今天用你拿手的事，换一样别人觉得没用、你却喜欢的小东西。",
      story:
        "王羲之喜欢鹅。山阴有位道士养了一群好鹅，请他抄写《道德经》来换。他欣然写完，用笼子装着鹅高高兴兴回家了。",
      glimpses: [
        "别人看是一卷字，他看是一笼鹅。值不值，有时只有自己说了算。",
        "写字的时候，他心里大概已经听见鹅叫了。做事时想着一样喜欢的，手会轻快许多。",
      ],
    },
    en: {
      title: "Calligraphy for Geese",
      poem: [
        "A man of Shanyin loved clear ponds.",
        "The Taoist there kept splendid geese.",
        "A thousand characters, and it's done:",
        "a cage of snow sings all the way home.",
      ],
      interpretation:
        "Your skill can earn more than money. Trade it for a bit of joy today: something others call useless, and you happen to love.",
      story:
        "Wang Xizhi adored geese. A Taoist who kept fine ones asked for a copy of the Daodejing in exchange. He wrote it out gladly and carried the geese home.",
      glimpses: [
        "Others saw a scroll of fine writing; he saw a cage of geese. What something is worth is sometimes yours alone to say.",
        "He could probably hear the geese while he was writing. With something you love in mind, the hand moves lighter.",
      ],
    },
  },
  {
    number: 34,
    rarity: "凡",
    level: "上",
    theme: "learn",
    zh: {
      title: "张良进履",
      poem: ["老翁落履在桥阶", "俯首轻轻替上鞋", "五日鸡啼天未亮", "一编书上露痕斜"],
      interpretation:
        "肯弯一次腰，常能看见别人看不见的东西。今天替人做一件不起眼的小事，答应的时间早到十分钟。",
      story:
        "张良在桥上遇见一位老人，老人把鞋丢到桥下，让他捡来穿上。他照做了，又几次天不亮赴约，最后得到一部兵书。",
      glimpses: [
        "弯腰的那一下，他还不知道会有什么书。很多好事的门都开得低，要低一低头才进得去。",
        "老人约了他三次，他一次比一次到得早。被人试着的时候，你也会看清自己有多想要。",
      ],
    },
    en: {
      title: "The Old Man's Shoe",
      poem: [
        "An old man's shoe lies under the bridge.",
        "The youth bends down and puts it on him.",
        "Five days on, before the cock has crowed,",
        "a book is there, with slanting dew.",
      ],
      interpretation:
        "Whoever bends down may see what others miss. Do some small unnoticed thing for somebody today, and be ten minutes early where you're expected.",
      story:
        "An old man dropped his shoe off a bridge and told Zhang Liang to fetch it and put it on him. He did, kept three dawn appointments, and was given a book of strategy.",
      glimpses: [
        "When he bent down, he knew nothing of any book. Many good things have low doors, and you have to duck to get in.",
        "Three times he was told to come, and each time he came earlier. While others test you, you find out how much you want it.",
      ],
    },
  },
  {
    number: 35,
    rarity: "妙",
    level: "上",
    theme: "together",
    zh: {
      title: "一饭千金",
      poem: ["饥坐河边对水纹", "漂娘掀布饭犹温", "后来千两黄金重", "难谢当初半碗恩"],
      interpretation:
        "有人在你最难的时候给过一口热的，今天去道一声谢。也留意身边谁正饿着、累着，你顺手的一碗，他会记得。",
      story:
        "韩信年少贫困，在城下钓鱼，一位漂洗丝绵的老妇见他饿着，分饭给他吃了几十天。他当上楚王，以千金相谢。",
      glimpses: [
        "她给饭的时候没有想过什么千金，所以那碗饭才那么热。今天你给出去的，也别数。",
        "一个人饿着的时候，谁从身边走过，谁停了下来，他都记得。你记得的是谁？",
      ],
    },
    en: {
      title: "A Meal Worth Gold",
      poem: [
        "Hungry, he stares at rings on the river.",
        "She lifts the cloth; the rice is warm.",
        "A thousand gold is heavy, later on,",
        "and lighter than that half a bowl.",
      ],
      interpretation:
        "Somebody gave you something warm when things were hard: thank them today. And notice who is hungry or tired near you. What costs you little, they'll remember.",
      story:
        "Poor young Han Xin was fishing by the wall when a washerwoman saw his hunger and shared her meals for weeks. As king of Chu, he gave her a thousand in gold.",
      glimpses: [
        "She had no gold in mind when she shared her rice; that's why it was so warm. Don't count what you give today.",
        "A hungry person remembers who walked by and who stopped. Whom do you remember?",
      ],
    },
  },
  {
    number: 36,
    rarity: "天",
    level: "上上",
    theme: "begin",
    zh: {
      title: "鱼跃龙门",
      poem: ["春水雷鸣下禹门", "千鳞逆上浪头奔", "纵身一跃云烟散", "犹带泥沙半尺痕"],
      interpretation:
        "你逆流而上已经很久，力气都长在身上了。今天给自己报个名、投一次稿、说一声“我来”，跳的时候不用先变成龙。",
      story:
        "相传黄河的鲤鱼每年春天逆流而上，聚到龙门下，能跃过激流的就化为龙。后人用它说人凭自己的努力更上一层。",
      glimpses: [
        "变成龙以后，尾巴上的泥还在。从哪里来的不用洗掉，那正是你跳得起来的缘故。",
        "它练的不是跳，是每天逆着水走。那一跃只有一瞬，前面的每一天都算在里面。",
      ],
    },
    en: {
      title: "Leaping the Dragon Gate",
      poem: [
        "Spring water thunders through the gate.",
        "A thousand scales swim up the flood.",
        "One leap, and all the mist has gone:",
        "the dragon's tail still shows the mud.",
      ],
      interpretation:
        "You've swum against the current for long, and the strength has stayed in you. Sign up, send it in, or say “I'll do it.” You don't have to be a dragon before you jump.",
      story:
        "Legend says that each spring the carp of the Yellow River swim up to the Dragon Gate. Those that leap the rapids turn into dragons.",
      glimpses: [
        "Even as a dragon it had mud on its tail. You don't have to wash off where you come from. It's the reason you can jump.",
        "It never practiced leaping, only going upstream each day. The leap takes a moment, and all those days are in it.",
      ],
    },
  },
  {
    number: 37,
    rarity: "凡",
    level: "中下",
    theme: "hold",
    zh: {
      title: "买椟还珠",
      poem: ["桂木雕花玉作镶", "珍珠一粒里头藏", "客人付过黄金去", "留下珠光抱走箱"],
      interpretation:
        "好看的包装容易让人忘了里面是什么。花钱、答应或点头以前，问自己一句：我要的是盒子，还是珠子？",
      story:
        "《韩非子》说，楚人用名贵木料做了一只香匣装珍珠去卖。郑国客人很喜欢，买下匣子，却把珍珠还给了他。",
      glimpses: [
        "珍珠还回去的时候，还是一样亮。被人看轻过的那份好，一分也没有少，只是换你自己收着。",
        "匣子太漂亮，香味先开了口。今天哪件事的香味太浓？隔一夜再闻一次。",
      ],
    },
    en: {
      title: "The Box Without the Pearl",
      poem: [
        "Carved cinnamon with jade inlaid,",
        "and hidden deep inside, one pearl.",
        "The buyer pays his gold in full,",
        "leaves the light, and takes the box.",
      ],
      interpretation:
        "Fine wrapping makes us forget what's inside. Before you pay, promise or nod today, ask yourself one thing: do I want the box, or the pearl?",
      story:
        "A man of Chu sold a pearl in a box of scented wood set with jade. A man of Zheng paid the price, kept the box, and gave the pearl back.",
      glimpses: [
        "When the pearl was handed back, it shone as before. Something good in you that was once overlooked hasn't lost anything. Now you're the one who keeps it.",
        "The box was so lovely that its scent did the talking. Does something smell too sweet today? Sleep on it, and sniff again.",
      ],
    },
  },
  {
    number: 38,
    rarity: "凡",
    level: "中上",
    theme: "begin",
    zh: {
      title: "班超投笔",
      poem: ["灯下抄书手已酸", "忽投秃笔望天山", "一行驼影三十载", "写到流沙第几关"],
      interpretation:
        "心里那个更远的地方，可以先在地图上找出来。不必今天就辞行，查一条路线、问一个去过的人，就算动身了。",
      story:
        "东汉班超家贫，靠替官府抄书养家。一天他投笔感叹，男儿当立功异域。后来出使西域三十一年，使各国重新通好。",
      glimpses: [
        "笔扔出去，手空了，眼睛才往远处看。你手里有没有一样东西，让你一直低着头？",
        "骆驼走得慢，却把三十年走成了一行字。往远处去的人，靠的常常不是快。",
      ],
    },
    en: {
      title: "Ban Chao Throws Down His Brush",
      poem: [
        "His hand is sore from copying by lamplight.",
        "He flings the brush and looks toward Tianshan.",
        "One line of camels, thirty years:",
        "how many passes has it written now?",
      ],
      interpretation:
        "You can look up that farther place on a map. No need to leave today. Check one route or ask somebody who has been there, and you're on your way.",
      story:
        "Ban Chao copied documents to feed his family, until he threw down his brush for a larger life. He spent thirty-one years opening the western roads again.",
      glimpses: [
        "Once the brush was gone, his hands were free and his eyes went to the horizon. Is there something in your hand that keeps your head down?",
        "Camels are slow, and they wrote thirty years into one line. Those who go far are often not the fast ones.",
      ],
    },
  },
  {
    number: 39,
    rarity: "凡",
    level: "中下",
    theme: "hold",
    zh: {
      title: "东施效颦",
      poem: ["西施心痛蹙双眉", "邻女学来路上随", "自有春风花满树", "桃红何必扮寒梅"],
      interpretation:
        "别人身上的好，不一定合你的身。今天少看一个让你觉得自己不够好的账号，多做一件你做起来自然又舒服的事。",
      story: "《庄子》说，西施心口疼，皱着眉头走路，看着仍然很美。邻家女子学她捧心皱眉，反倒没有人愿意看。",
      glimpses: [
        "邻家女子也有她自己好看的时候，只是那天忙着学别人。你最自在的时候是什么样子？那就是你的春风。",
        "桃花要是去学梅花，春天就少了一种红。你和别人不一样的那一点，也许正好是这里缺的。",
      ],
    },
    en: {
      title: "The Borrowed Frown",
      poem: [
        "Xi Shi's heart aches; her brows draw in.",
        "The girl next door walks by and frowns.",
        "You have your own spring, your own tree:",
        "why should the peach dress up as plum?",
      ],
      interpretation:
        "What suits somebody else may not be cut for you. Skip one account today that makes you feel less, and do one thing that comes to you naturally.",
      story:
        "The beauty Xi Shi frowned because her heart hurt, and was lovely all the same. A neighbor copied the frown, and people looked away.",
      glimpses: [
        "The girl next door had her own lovely moments; that day she was busy with somebody else's. What are you like when you're most at ease? That's your spring.",
        "If the peach played plum, spring would have one red less. Where you differ from the others may be just what's missing here.",
      ],
    },
  },
  {
    number: 40,
    rarity: "凡",
    level: "中上",
    theme: "speak",
    zh: {
      title: "红叶题诗",
      poem: ["御沟流水带霜红", "一片题诗出禁宫", "莫道无人听此语", "书生拾在柳荫中"],
      interpretation:
        "心里的话先放它出去，会漂到哪里不必算准。今天写一张小纸条、一条留言或一封短信，给一个你常想起的人。",
      story:
        "唐代传说，宫女在红叶上题诗，放进御沟流出宫墙，被书生卢渥拾到收好。后来宫女出宫嫁人，所嫁的正巧是他。",
      glimpses: [
        "叶子漂出宫墙以前，先要有人把字写上去。漂到哪里由水，写不写由你。",
        "捡到叶子的人没有问是谁写的，只是好好收着。也有人收着你随口说过的话，只是你还不知道。",
      ],
    },
    en: {
      title: "The Poem on a Red Leaf",
      poem: [
        "The palace stream runs red with frost.",
        "One leaf slips out, a poem on it.",
        "Don't say that nobody will hear:",
        "a student picks it up beneath the willows.",
      ],
      interpretation:
        "Let the words out; you don't have to know where they'll drift. Write a note or a short message today to somebody you often think of.",
      story:
        "In a Tang story, a palace maid wrote a poem on a red leaf and let it float away. Lu Wo found it and kept it. Years later she left the palace and happened to marry him.",
      glimpses: [
        "Before the leaf could float out, somebody had to write on it. Where it goes is up to the water. Writing it is up to you.",
        "He didn't ask who had written on the leaf; he just kept it safe. Somebody may be keeping a thing you once said in passing.",
      ],
    },
  },
];
