import type { Sign } from "#/backend/texts/sticks/sign";

export const signsFrom41: readonly Sign[] = [
  {
    number: 41,
    rarity: "凡",
    level: "中",
    theme: "rest",
    zh: {
      title: "杞人忧天",
      poem: ["有人终日怕天倾", "饭冷茶凉坐不宁", "抬眼白云还在走", "一只麻雀过前庭"],
      interpretation:
        "担心说明你在乎，但它不能替你做事。把怕的事写下来，能做的划一道线，今天做掉一条，剩下的交给窗外的云。",
      story:
        "《列子》说，杞国有个人总怕天塌地陷，愁得吃不下、睡不着。朋友耐心给他讲天地的道理，他才放下心来。",
      picture: "白云底下飞过院子的那只麻雀",
    },
    en: {
      title: "The Man Who Feared the Sky",
      poem: [
        "All day he fears the sky will fall.",
        "The rice goes cold; he can't sit still.",
        "He looks up: white clouds strolling by,",
        "a sparrow crossing the front yard.",
      ],
      interpretation:
        "Worry shows that you care, but it can't do the work. Write down what you fear, underline what can be done, do one of those today, and leave the rest to the clouds.",
      story:
        "A man of Qi was so afraid that the sky would fall that he couldn't eat or sleep. A friend patiently explained how heaven and earth hold, and he was relieved.",
      picture: "a sparrow crossing the yard under white clouds",
    },
  },
  {
    number: 42,
    rarity: "凡",
    level: "下",
    theme: "speak",
    zh: {
      title: "掩耳盗铃",
      poem: ["捂耳人来盗大钟", "满城灯火响声中", "不如放手从头讲", "耳畔回来是晚风"],
      interpretation:
        "有件事你装作没听见，其实它一直在响。今天挑一个会好好听你说话的人，从头讲一遍；说出来，耳朵就能歇歇了。",
      story:
        "《吕氏春秋》说，有人想偷一口大钟，背不动就用锤子砸，钟声大作。他怕别人听见，赶忙捂住了自己的耳朵。",
      picture: "那口越捂耳朵越响的大钟",
    },
    en: {
      title: "Covering One's Ears",
      poem: [
        "Hands on his ears, he steals a bell.",
        "It rings, and lamps light up in town.",
        "Better let go and tell it from the start:",
        "what comes back to the ear is evening wind.",
      ],
      interpretation:
        "There's something you pretend not to hear, and it keeps on ringing. Choose a person who listens well and tell it from the beginning. Your ears can rest after that.",
      story:
        "A man tried to steal a bell too big to carry and struck it with a hammer. It boomed, and so that nobody would hear, he covered his own ears.",
      picture: "a bell that rings louder for covered ears",
    },
  },
  {
    number: 43,
    rarity: "凡",
    level: "上",
    theme: "together",
    zh: {
      title: "叔敖埋蛇",
      poem: ["小儿路见两头蛇", "含泪挥锄土上遮", "只怕后来人再见", "阿娘摸顶笑呵呵"],
      interpretation:
        "自己怕的时候还想着别人，这份心很难得。今天顺手替后来的人挪开一块石头：提醒一句，留个字条，或把路灯报修。",
      story:
        "孙叔敖小时候看见两头蛇，听说见到的人会死，哭着把蛇打死埋了，怕别人再看见。母亲说，心善的人自有好报。",
      picture: "替后来的人铺平的那一小堆土",
    },
    en: {
      title: "The Boy and the Snake",
      poem: [
        "A boy meets a snake with two heads.",
        "In tears he lifts the hoe and buries it,",
        "afraid the next to pass might see.",
        "His mother strokes his hair and smiles.",
      ],
      interpretation:
        "To think of others while you're afraid is rare. Move one stone today for whoever comes next: a word of warning, a note, a call about the broken street lamp.",
      story:
        "Young Sunshu Ao believed that whoever saw a two-headed snake must die. In tears he killed and buried it, to spare the next person. He lived to be chief minister.",
      picture: "a little mound of earth made for the next traveler",
    },
  },
  {
    number: 44,
    rarity: "凡",
    level: "下",
    theme: "learn",
    zh: {
      title: "马谡街亭",
      poem: ["水在山前不肯留", "偏教旗帜上高丘", "王平苦劝无人应", "先问清泉后上楼"],
      interpretation:
        "计划看着漂亮，也要看水从哪里来。今天先停一停，找一个常跟你意见不同的人，请他挑一处毛病，听完再决定。",
      story:
        "《三国演义》里，马谡守街亭，不听王平劝告，把兵马扎在缺水的山上。水源被切断，街亭失守。他熟读兵书，却少问了一句。",
      picture: "山脚下那眼没人守的清泉",
    },
    en: {
      title: "Ma Su on the Hill",
      poem: [
        "Water below the hill; he won't stay there",
        "but has the banners carried up.",
        "Wang Ping's good counsel finds no ear.",
        "First ask about the spring, then climb.",
      ],
      interpretation:
        "A plan can look fine and still lack water. Pause today. Ask somebody who often disagrees with you to find one weak spot, hear them out, and then decide.",
      story:
        "Ordered to hold Jieting, Ma Su camped on a dry hilltop against Wang Ping's advice. The enemy cut off the water, and the pass was lost. He knew every book on war.",
      picture: "a spring left unguarded below the hill",
    },
  },
  {
    number: 45,
    rarity: "妙",
    level: "上",
    theme: "wait",
    zh: {
      title: "草船借箭",
      poem: ["大雾横江看不清", "草船擂鼓近曹营", "舱中饮罢三杯酒", "十万翎毛伴晓晴"],
      interpretation:
        "缺的东西，不一定要自己造，也可以等合适的天气去借。今天看看身边有什么现成的：工具、资料，或别人多出来的时间。",
      story:
        "《三国演义》里，诸葛亮三天要交十万支箭。他趁大雾派草船靠近曹营擂鼓，曹军乱箭射来，天亮时船上插满了箭。",
      picture: "大雾里插满箭羽的草船",
    },
    en: {
      title: "Borrowing Arrows",
      poem: [
        "Fog on the river; nothing to be seen.",
        "The straw boats drum beside Cao's camp.",
        "Below the deck they finish three cups of wine:",
        "at dawn, a hundred thousand feathers.",
      ],
      interpretation:
        "What you lack needn't be made; in the right weather it can be borrowed. See what's lying ready near you: tools, notes, or somebody's spare hour.",
      story:
        "Told to supply a hundred thousand arrows in three days, Zhuge Liang sent straw-lined boats drumming through the fog. Cao Cao's archers filled them by morning.",
      picture: "straw boats full of arrows in the fog",
    },
  },
  {
    number: 46,
    rarity: "凡",
    level: "中",
    theme: "begin",
    zh: {
      title: "曲突徙薪",
      poem: ["灶上红光舔草堆", "客人轻语请搬回", "后来救火人皆醉", "莫忘当初劝者谁"],
      interpretation:
        "趁火还没起，挪开一捆柴最省力。今天做一件不起眼的预防：备份、体检预约、检查插座。再谢谢那个常提醒你的人。",
      story:
        "《汉书》说，有位客人劝主人改弯烟囱、搬远柴草，主人没听，后来真起了火。他摆酒谢救火的人，险些忘了劝过他的那位。",
      picture: "灶边那捆还来得及搬走的柴",
    },
    en: {
      title: "The Bent Chimney",
      poem: [
        "The stove's red light licks at the straw.",
        "“Please move it,” says a guest, so softly.",
        "Later the men who quench the fire get wine.",
        "Remember who it was that spoke.",
      ],
      interpretation:
        "Moving one bundle before there's a fire is the cheapest work there is. Do one dull, careful thing: a backup, a checkup, a loose plug. And thank whoever keeps reminding you.",
      story:
        "A guest advised a man to bend his chimney and move the firewood. He didn't, and the house caught fire. He feasted the helpers and nearly forgot the guest.",
      picture: "a bundle of firewood still easy to move",
    },
  },
  {
    number: 47,
    rarity: "凡",
    level: "中上",
    theme: "together",
    zh: {
      title: "老马识途",
      poem: ["雪掩归途辨不清", "将军解辔放前行", "铃声一路朝南去", "老马心中有旧程"],
      interpretation:
        "你不认得的路，有人走过很多遍。今天去问一位比你年长的人，不问对错，只问他当年是怎么走过来的。",
      story:
        "齐桓公春天出征孤竹，冬天回来时迷了路。管仲说老马认得路，就放开几匹老马走在前面，大军跟着它们找到了归途。",
      picture: "雪地里走在最前面的那匹老马",
    },
    en: {
      title: "The Old Horse Knows",
      poem: [
        "Snow has buried the road home.",
        "The general lets the reins go slack.",
        "The bell moves southward, step by step:",
        "an old horse keeps old miles inside.",
      ],
      interpretation:
        "The road you don't know, somebody has walked many times. Ask an older person today. Not what's right, only how they got through it then.",
      story:
        "Returning from war in winter, Duke Huan's army lost its way. Guan Zhong let some old horses walk ahead, and they led everyone home.",
      picture: "an old horse leading the way through snow",
    },
  },
  {
    number: 48,
    rarity: "凡",
    level: "中下",
    theme: "wait",
    zh: {
      title: "揠苗助长",
      poem: ["日日田头嫌太低", "黄昏把把向天提", "晚风不语苗先睡", "根在泥中自有期"],
      interpretation:
        "你已经够用心了，现在多做反而会伤着它。今天把手背在身后，只浇水、不拔高：少问一次进度，早睡半小时。",
      story:
        "《孟子》说，宋国有人嫌禾苗长得慢，一棵棵往上拔，累了一天，回家说帮苗长高了。儿子跑去一看，苗都枯了。",
      picture: "黄昏田里那些只想好好睡觉的小苗",
    },
    en: {
      title: "Pulling Up the Sprouts",
      poem: [
        "Each day he finds them still too short,",
        "and so at dusk he tugs them skyward.",
        "The wind says nothing; sprouts lie down to sleep.",
        "Down in the mud, roots keep their date.",
      ],
      interpretation:
        "You've cared for it enough; doing more now would hurt. Put your hands behind your back: water it, don't stretch it. Ask about progress once less, and sleep earlier.",
      story:
        "Mencius tells of a man of Song who pulled at his sprouts to help them grow. He came home tired and proud. His son ran to look, and they had withered.",
      picture: "small sprouts that only want to sleep",
    },
  },
  {
    number: 49,
    rarity: "妙",
    level: "上",
    theme: "speak",
    zh: {
      title: "月下追韩",
      poem: ["匹马辞灯出汉营", "萧何连夜趁蹄声", "寒溪水涨留君住", "拜将台高晓日明"],
      interpretation:
        "有的人、有的机会，值得你连夜追出去说一句“请留下”。今天别等合适的时机，直接告诉他，你看重他哪一点。",
      story:
        "韩信在汉营得不到重用，趁夜离去。萧何来不及禀报刘邦，亲自追他回来，又力荐他做大将，后来助汉取得天下。",
      picture: "夜里追出营门的那串马蹄声",
    },
    en: {
      title: "Xiao He Rides After Han Xin",
      poem: [
        "One horse slips from the lamps of Han.",
        "Xiao He rides all night on its sound.",
        "A cold stream rises: “Stay with us.”",
        "Dawn lights the general's high stage.",
      ],
      interpretation:
        "Some people are worth riding after at night to say “Please stay.” Don't wait for the right moment. Tell them today what you value in them.",
      story:
        "Unnoticed in Liu Bang's camp, Han Xin left by night. Xiao He rode after him without even asking leave, brought him back, and had him made commander.",
      picture: "hoofbeats hurrying after a friend by night",
    },
  },
  {
    number: 50,
    rarity: "天",
    level: "上上",
    theme: "hold",
    zh: {
      title: "大禹治水",
      poem: ["三过家门不进门", "怀中图卷水痕新", "江河各自寻归路", "处处炊烟处处村"],
      interpretation:
        "堵不住的，就给它开条路。把压在心里的事分成几条小沟，今天疏通最浅的一条；走了这么远，也记得回家吃顿饭。",
      story:
        "大禹治理洪水十三年，不用堵塞，改用疏导，把水引入大海。相传他三次经过家门，都听得见家人，却没有进去。",
      picture: "怀里那卷被水打湿的地图",
    },
    en: {
      title: "Yu Leads the Flood",
      poem: [
        "Three times he passes home and won't go in.",
        "The map inside his coat is wet.",
        "Each river finds its own way out:",
        "now smoke from kitchens, village after village.",
      ],
      interpretation:
        "What can't be dammed can be given a way out. Split what weighs on you into small channels and clear the shallowest today. And do go home for dinner.",
      story:
        "Yu worked on the great flood for thirteen years, cutting channels to the sea instead of building dams. They say he passed his own door three times.",
      picture: "a map gone soft with river water",
    },
  },
  {
    number: 51,
    rarity: "凡",
    level: "中下",
    theme: "rest",
    zh: {
      title: "江郎才尽",
      poem: ["梦里归还五色毫", "醒来纸上雪萧萧", "从前佳句依然在", "且伴邻翁种小桃"],
      interpretation:
        "写不出、想不出的日子，是地在休耕。今天不逼自己，去做点用手不用脑的事：种点什么，或把桌子擦干净。",
      story:
        "南朝江淹年轻时文章出众。传说他晚年梦见有人讨还一支五色笔，从此再写不出好句子。他早年的名篇一直流传到今天。",
      picture: "梦里还回去的那支五色笔",
    },
    en: {
      title: "Jiang Yan Returns the Brush",
      poem: [
        "In dreams he gives back the five-colored brush",
        "and wakes to paper white as snow.",
        "The lines he wrote are all still there.",
        "Go help the neighbor plant a peach.",
      ],
      interpretation:
        "Days without ideas are a field lying fallow. Don't force it. Do something today for the hands and not the head: plant something, or wipe down your desk.",
      story:
        "Jiang Yan wrote brilliantly when young. Late in life, it's said, he dreamed of returning a five-colored brush, and wrote no more fine lines. The early ones are still read.",
      picture: "a five-colored brush given back in a dream",
    },
  },
  {
    number: 52,
    rarity: "凡",
    level: "上",
    theme: "hold",
    zh: {
      title: "季札挂剑",
      poem: ["徐君爱剑未明言", "我已心中许在先", "再到门前人不见", "轻轻挂向树枝间"],
      interpretation:
        "没说出口的承诺，你自己也听见了。今天兑现一件小小的：答应孩子的、答应朋友的，或者答应过自己的。",
      story:
        "吴国季札出使，路过徐国，看出徐君喜爱他的剑，心里已打算回程相赠。归来时徐君去世，他把剑挂在墓前树上才离开。",
      picture: "墓前树枝上挂着的那把剑",
    },
    en: {
      title: "Jizha Hangs Up His Sword",
      poem: [
        "The lord of Xu admired it, saying nothing.",
        "“In my heart it's already yours.”",
        "He comes again; the man is gone.",
        "He hangs it gently in the tree.",
      ],
      interpretation:
        "A promise you never spoke was still heard, by you. Keep a small one today: to a child, to a friend, or to yourself.",
      story:
        "Prince Jizha saw that the lord of Xu loved his sword and meant to give it to him on the way back. The lord had died by then, so he hung it on a tree by the grave.",
      picture: "a sword left hanging in a tree",
    },
  },
  {
    number: 53,
    rarity: "凡",
    level: "中下",
    theme: "hold",
    zh: {
      title: "邯郸学步",
      poem: ["邯郸街上步如云", "有客来学左右分", "旧步忘时新未会", "家门灯火认归人"],
      interpretation:
        "学别人之前，先记住自己是怎么走的。今天用你最习惯的方式做一件事，不看教程；顺了，再添一点新的。",
      story: "《庄子》说，燕国有位少年听说邯郸人走路好看，就去学。新的没学会，旧的也忘了，最后只好爬着回家。",
      picture: "认得归人脚步的那盏家门灯",
    },
    en: {
      title: "Learning to Walk in Handan",
      poem: [
        "In Handan's streets they walk like clouds.",
        "A stranger learns it, left and right.",
        "The old steps go, the new won't come;",
        "the lamp at home still knows his feet.",
      ],
      interpretation:
        "Before you copy somebody, remember how you walk. Do one thing today the way that comes easiest, with no tutorial. Once it flows, add something new.",
      story:
        "A young man of Yan went to Handan because people there walked so well. He didn't learn it, forgot his own way of walking, and had to crawl home.",
      picture: "a lamp at home that knows your steps",
    },
  },
  {
    number: 54,
    rarity: "凡",
    level: "中上",
    theme: "begin",
    zh: {
      title: "闻鸡起舞",
      poem: ["荒鸡半夜两三声", "踢醒床头好弟兄", "院里霜花随剑转", "舞来天色渐分明"],
      interpretation:
        "一个人起不来，就约个伴。今天和朋友说定一件小事，明早同一时间一起做十分钟，做完互相发个“到”。",
      story:
        "晋代祖逖和刘琨同住，半夜听见鸡叫，祖逖踢醒刘琨说，这不是坏声音，两人就起身舞剑。后来他们都成了名将。",
      picture: "霜地里跟着剑转的那圈脚印",
    },
    en: {
      title: "Up at Cockcrow",
      poem: [
        "At midnight, cockcrow, two or three times.",
        "He kicks his friend awake in bed.",
        "Around their swords the yard's frost turns;",
        "they dance until the sky can see.",
      ],
      interpretation:
        "If you can't get up alone, get a partner. Agree with a friend on ten minutes at the same hour tomorrow morning, and text each other “here” when it's done.",
      story:
        "Zu Ti and Liu Kun shared a room. When a cock crowed at midnight, Zu kicked Liu awake, and they went out to practice with their swords. Both became great generals.",
      picture: "footprints circling in the frost",
    },
  },
  {
    number: 55,
    rarity: "凡",
    level: "下",
    theme: "hold",
    zh: {
      title: "屈子行吟",
      poem: ["散发行吟泽畔风", "渔翁停桨问西东", "江清且把冠缨洗", "橘树年年自在红"],
      interpretation:
        "坚持自己的同时，也要吃饱、睡好、有人说话。今天让一位“渔翁”陪你坐会儿；真的难受，就告诉家人或医生。",
      story:
        "屈原被放逐，在江边行走吟诗。渔父停船劝他，唱道：水清就洗帽带，水浊就洗脚。他写过《橘颂》，赞橘树不移本心。",
      picture: "江边一年一年自己红的橘树",
    },
    en: {
      title: "Qu Yuan by the River",
      poem: [
        "Hair loose, he sings along the marsh.",
        "A fisherman stops rowing: “Where to, friend?”",
        "The water's clear; come, rinse your ribbons.",
        "The orange trees redden every year.",
      ],
      interpretation:
        "While you stay true to yourself, eat, sleep, and have somebody to talk to. Let a fisherman sit with you today. If it really hurts, tell your family or a doctor.",
      story:
        "Banished, Qu Yuan walked singing by the river. An old fisherman stopped and sang to him: wash your hat strings when it's clear, your feet when it's muddy.",
      picture: "orange trees reddening by the river",
    },
  },
  {
    number: 56,
    rarity: "妙",
    level: "上上",
    theme: "together",
    zh: {
      title: "高山流水",
      poem: ["一曲瑶琴对晚山", "樵夫放担坐溪边", "指间才起巍巍意", "他已抬头看远天"],
      interpretation:
        "懂你的人，话不用说完。今天把正在做的东西给这样一个人看看；也试着认真听别人一回，不急着给意见。",
      story:
        "《列子》说，伯牙弹琴，心里想着高山，钟子期就说像泰山；想着流水，子期就说像江河。两人因此成为知音。",
      picture: "琴声才起就抬头看山的那个人",
    },
    en: {
      title: "High Mountain, Flowing Water",
      poem: [
        "One zither plays to the evening hills.",
        "A woodcutter sits down beside the stream.",
        "The fingers barely think of peaks,",
        "and he looks up at distant sky.",
      ],
      interpretation:
        "With people who understand, you needn't finish the sentence. Show one of them what you're working on. And once today, listen fully, with no advice ready.",
      story:
        "When Bo Ya played thinking of mountains, Zhong Ziqi said, “High as Mount Tai.” When he thought of water, Ziqi heard rivers. They were friends for life.",
      picture: "a woodcutter looking up at the right moment",
    },
  },
  {
    number: 57,
    rarity: "凡",
    level: "中",
    theme: "hold",
    zh: {
      title: "精卫填海",
      poem: ["小嘴衔来半寸枝", "东溟浪大笑她痴", "飞来飞去无多话", "又是朝霞满翅时"],
      interpretation:
        "一天只放一根小树枝，也在改变那片海。今天把你那件长久的事做掉最小的一份，做完在日历上画个圈。",
      story: "《山海经》说，炎帝的小女儿在东海淹死，变成一只小鸟精卫，常常衔来西山的树枝和石子，要填平东海。",
      picture: "小鸟嘴里衔着的那根半寸树枝",
    },
    en: {
      title: "Jingwei and the Sea",
      poem: [
        "Her small beak brings an inch of twig.",
        "The eastern waves are tall and laugh.",
        "She flies and flies and says not much:",
        "again the dawn is on her wings.",
      ],
      interpretation:
        "One twig a day also changes the sea. Do the smallest part of your long work today, and circle the date on the calendar.",
      story:
        "In the Classic of Mountains and Seas, the Flame Emperor's daughter drowns in the Eastern Sea and becomes the bird Jingwei, who carries twigs and pebbles to fill it.",
      picture: "an inch of twig in a small bird's beak",
    },
  },
  {
    number: 58,
    rarity: "凡",
    level: "下",
    theme: "rest",
    zh: {
      title: "夸父逐日",
      poem: ["逐日西行渴未休", "黄河饮罢不回头", "手中木杖随风落", "开作桃花处处留"],
      interpretation:
        "你跑得够远了，先喝水，再坐下。今天把一件追着你跑的事推到后天，给身体补一顿饭、一觉好睡，路不会跑掉。",
      story:
        "《山海经》说，夸父追赶太阳，渴极了，喝干黄河和渭水还不够，没走到大泽就倒下了。他丢下的手杖化成了一片桃林。",
      picture: "手杖落地长成的那片桃林",
    },
    en: {
      title: "Kuafu Chases the Sun",
      poem: [
        "He chases the sun and never stops to rest,",
        "drinks up a river and runs on.",
        "The staff slips from his hand at last:",
        "it blossoms into peach trees everywhere.",
      ],
      interpretation:
        "You've run far enough. Drink some water and sit down. Move one thing that is chasing you to the day after tomorrow, eat properly, sleep well. The road will wait.",
      story:
        "Kuafu ran after the sun and drank two rivers dry, yet fell before he reached the great marsh. The staff that he dropped became a forest of peach trees.",
      picture: "a forest grown from a walking stick",
    },
  },
  {
    number: 59,
    rarity: "凡",
    level: "中",
    theme: "wait",
    zh: {
      title: "鹊桥相会",
      poem: ["一水盈盈隔两边", "年年喜鹊架桥弯", "相逢不必言长短", "先把孩儿抱上肩"],
      interpretation:
        "隔得远的人，见面不用先算账。今天约好下一次见面的日子，写进日历；见到时先抱一抱，别的慢慢说。",
      story: "民间传说，牛郎织女被银河隔开，每年七月初七，喜鹊飞来搭成一座桥，让他们和孩子团聚一次。",
      picture: "喜鹊一只挨一只搭起的那座桥",
    },
    en: {
      title: "The Magpie Bridge",
      poem: [
        "One shining river, and two shores.",
        "Each year the magpies arch their bridge.",
        "No need to count up who was wrong:",
        "first lift the children on your shoulder.",
      ],
      interpretation:
        "When you meet somebody from far away, don't begin with the accounts. Agree on the next date and write it down. When it comes, hug first and talk later.",
      story:
        "The Cowherd and the Weaver live on two sides of the Milky Way. On the seventh night of the seventh month, magpies form a bridge so that the family can meet.",
      picture: "a bridge made of magpies, wing to wing",
    },
  },
  {
    number: 60,
    rarity: "妙",
    level: "上上",
    theme: "hold",
    zh: {
      title: "愚公移山",
      poem: ["门前两座大山横", "白发扛锄带晓星", "子子孙孙挑几担", "石头先信路能成"],
      interpretation:
        "大事不靠一口气，靠有人接着做。今天挑走一担就好，再告诉一个人你在做什么，说不定他会拿着筐来。",
      story:
        "《列子》说，年近九十的愚公嫌两座大山挡路，带着儿孙一担担挖。他说子子孙孙没有穷尽，山却不会再高。天帝感动，移走了山。",
      picture: "清早挑出门去的第一担石头",
    },
    en: {
      title: "The Old Man Moves the Mountains",
      poem: [
        "Two mountains stand before his door.",
        "White-haired, he shoulders his hoe by starlight.",
        "Sons and grandsons carry a few loads:",
        "the stones were first to believe in the road.",
      ],
      interpretation:
        "Great things don't take one great breath; they take people who carry on. One basket is enough today. Tell somebody what you're doing. They may bring a basket too.",
      story:
        "At almost ninety, Yugong began digging away two mountains with his family. My children will have children, he said, and the mountains won't grow. Heaven moved them.",
      picture: "the first basket of stones at daybreak",
    },
  },
];
