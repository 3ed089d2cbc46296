import type { Sign } from "#/backend/texts/sticks/sign";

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
      picture: "溪边那根一天天变细的铁杵",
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
      picture: "an iron rod growing thinner day by day",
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
        "刘备三次到隆中拜访诸葛亮，前两次都没见着，第三次还静静等他睡醒。诸葛亮为他分析天下大势，从此出山相助。",
      picture: "茅屋窗前摊开的那张地图",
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
        "Liu Bei went three times to Zhuge Liang's hut. The third time he waited quietly for him to wake. Zhuge laid out the state of the realm and joined him.",
      picture: "a map unrolled by a cottage window",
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
      picture: "门外站在雪里不出声的两个人",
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
      picture: "two students standing quietly in the snow",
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
      picture: "河流忽然遇见大海的那个转弯",
    },
    en: {
      title: "The River God Sees the Sea",
      poem: [
        "The autumn flood makes wide his banks.",
        "The river god stands proud on the sand,",
        "drifts east, and meets a sea without an edge,",
        "lays down his crown, and takes a small boat.",
      ],
      interpretation:
        "Finding out how little you know is when the road widens. Look at something larger today: read an expert, or hear out somebody who thinks otherwise.",
      story:
        "In the autumn floods the River God thought all beauty was his. Then he drifted east to the sea, saw no farther shore, and sighed at how little he'd known.",
      picture: "a river coming round a bend to the sea",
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
      picture: "半夜来敲窗户的那条真龙",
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
        "When something long wished for stands at the door, fear is normal. You needn't take it all at once. Open the door a crack: answer one message, or go and look.",
      story:
        "Lord Ye loved dragons and had them carved all over his house. A real one heard of it and put its head through the window, and he ran for his life.",
      picture: "a real dragon tapping at the window",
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
      picture: "店里那锅刚要煮熟的小米饭",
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
      picture: "a pot of millet about to boil",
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
      picture: "那架忽然停下来的织布机",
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
      picture: "a loom that has suddenly gone quiet",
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
      picture: "老将军背上那捆荆条",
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
      picture: "a bundle of thorns on an old general's back",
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
      picture: "还是那三匹马，只换了先后的赛场",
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
      picture: "the same three horses in a new order",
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
      picture: "走了百里路还压在肩上的那袋米",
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
      picture: "a sack of rice carried a hundred miles",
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
      picture: "墙根下刚钉好的那块木板",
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
      picture: "a new board nailed over the gap",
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
      picture: "江边那只一直在等的小船",
    },
    en: {
      title: "The Boat at the Wu River",
      poem: [
        "Eight thousand young men crossed with him.",
        "Tonight the wind is on the sand.",
        "One little boat is waiting still:",
        "you needn't be a hero to come home.",
      ],
      interpretation:
        "If today feels too heavy, don't carry it alone. When somebody offers a hand, get into the boat first. Write to a person you trust: “I'm worn out. Can we talk?”",
      story:
        "Beaten, Xiang Yu came to the Wu River. A boatman waited to take him home to begin again. Ashamed to face his people, he didn't board. The boat had been there for him.",
      picture: "a small boat that went on waiting",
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
      picture: "笼子里一路唱着歌的白鹅",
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
      picture: "white geese singing in a cage",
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
      picture: "桥上那只等人来捡的旧鞋",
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
      picture: "an old shoe lying under a bridge",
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
      picture: "河边那碗掀开布还温着的饭",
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
      picture: "a bowl of rice still warm under its cloth",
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
      picture: "跃过龙门还带着泥沙的那条鱼",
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
        "You've swum against the current for long, and the strength has stayed in you. Sign up, send it in, or say “I'll do it.” You needn't be a dragon before you jump.",
      story:
        "Legend says that each spring the carp of the Yellow River swim up to the Dragon Gate. Those that leap the rapids turn into dragons.",
      picture: "a dragon with river mud on its tail",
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
      picture: "被还回柜台的那粒珍珠",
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
      picture: "a pearl handed back across the counter",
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
      picture: "沙漠里像一行字的骆驼队",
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
      picture: "a line of camels like writing on sand",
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
      picture: "不想再扮梅花的那棵桃树",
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
      picture: "a peach tree done with playing plum",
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
      picture: "顺着水沟漂出宫墙的那片红叶",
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
        "Let the words out; you needn't reckon where they'll drift. Write a note or a short message today to somebody you often think of.",
      story:
        "In a Tang story, a palace maid wrote a poem on a red leaf and let it float away. Lu Wo found it and kept it. Years later she left the palace and happened to marry him.",
      picture: "a red leaf floating out of the palace",
    },
  },
];
