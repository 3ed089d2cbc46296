import type { Sign } from "#/backend/texts/sticks/sign";

export const signsFrom61: readonly Sign[] = [
  {
    number: 61,
    rarity: "凡",
    level: "中",
    theme: "begin",
    zh: {
      title: "破釜沉舟",
      poem: ["铁釜沉沉落水声", "三天米饭布囊轻", "回头不见来时渡", "只有前方一片晴"],
      interpretation:
        "犹豫最费力气。真正想好的那件事，今天关掉一条退路：告诉别人日期，或退订那个备选。没想好的，先别砸锅。",
      story:
        "秦末巨鹿之战，项羽渡河后下令凿沉渡船、砸破饭锅，每人只带三天的口粮，表示绝不后退，最终大胜秦军。",
      picture: "沉到河底的那口铁锅",
    },
    en: {
      title: "Sinking the Boats",
      poem: [
        "Iron pots go under with a sound.",
        "Three days of rice weigh next to nothing.",
        "Behind them there's no ferry left,",
        "ahead, one open stretch of light.",
      ],
      interpretation:
        "Hesitating takes the most strength. If your mind is truly made up, close one way back today: name a date, or cancel plan B. If it isn't, keep your pots.",
      story:
        "Before the battle of Julu, Xiang Yu sank his boats, smashed the cooking pots and gave each man food for three days. There was no way back, and they won.",
      picture: "an iron pot at the bottom of the river",
    },
  },
  {
    number: 62,
    rarity: "凡",
    level: "中下",
    theme: "begin",
    zh: {
      title: "郑人买履",
      poem: ["量绳忘在枕头边", "跑转家中市已阑", "店主笑他双脚好", "何妨一试再谈钱"],
      interpretation:
        "答案有时就在你身上，不用回家翻记录。今天少查一次攻略，亲自去试一下：穿一穿，尝一口，走一段。",
      story:
        "《韩非子》说，郑国有人量好脚的尺寸去买鞋，到了集市才发现忘带尺码，跑回家拿，市已散了。人问他为何不用脚试。",
      picture: "忘在枕头边的那根量脚的绳子",
    },
    en: {
      title: "Measuring for Shoes",
      poem: [
        "He left the string beside his pillow,",
        "ran home for it; the market closed.",
        "The cobbler smiles: “You've both your feet.",
        "Why not try on, then talk of money?”",
      ],
      interpretation:
        "Sometimes you carry the answer with you. Read one review less today and try it yourself: put it on, taste it, walk a stretch.",
      story:
        "A man of Zheng measured his feet, forgot the measurement at home, and ran back for it. The market closed. Why not try the shoes on? I trust the measure, he said, not my feet.",
      picture: "a measuring string forgotten by the pillow",
    },
  },
  {
    number: 63,
    rarity: "凡",
    level: "中",
    theme: "release",
    zh: {
      title: "范蠡泛舟",
      poem: ["功成收起旧朝衣", "五月平湖水满堤", "印绶留还君案上", "小船摇入藕花西"],
      interpretation:
        "做成一件事以后，知道什么时候离桌，也是本事。今天把一份已经做完的责任交出去，留半天给没有头衔的自己。",
      story:
        "范蠡帮越王勾践灭吴以后，没有留下做官，乘小船泛游五湖而去。相传他后来经商致富，又多次把钱财分给别人。",
      picture: "摇进荷花深处的那只小船",
    },
    en: {
      title: "Fan Li Sails Away",
      poem: [
        "The work is done; he folds his robe.",
        "The lake in May is full to the brim.",
        "His seal lies on the king's own desk:",
        "a small boat rocks into the lotus.",
      ],
      interpretation:
        "Knowing when to leave the table is a skill as well. Hand over one duty that you've finished, and keep half a day for the person without a title.",
      story:
        "Having helped the king of Yue to victory, Fan Li declined office and sailed off across the lakes. They say he grew rich in trade and gave it away more than once.",
      picture: "a small boat rocking into the lotus",
    },
  },
  {
    number: 64,
    rarity: "凡",
    level: "中",
    theme: "begin",
    zh: {
      title: "昭君出塞",
      poem: ["一曲琵琶出汉关", "红袍落雪过阴山", "他乡学会新歌唱", "边草青青战马闲"],
      interpretation:
        "新地方起初总是冷的。今天学一句当地人的话，认一家小店，或记住一个同事的名字，陌生就少了一寸。",
      story:
        "汉元帝时，宫女王昭君远嫁匈奴呼韩邪单于，一路北上。此后几十年，汉朝与匈奴和睦相处，边境少有战事。",
      picture: "雪地里往北去的那件红袍",
    },
    en: {
      title: "Zhaojun Leaves for the North",
      poem: [
        "One lute song leaves the gates of Han.",
        "Snow on red robes past Mount Yin.",
        "She learns to sing the songs up there:",
        "green border grass, and idle warhorses.",
      ],
      interpretation:
        "New places start out cold. Learn a local phrase, find one small shop, or remember one colleague's name today, and they're an inch less strange.",
      story:
        "Wang Zhaojun left the Han palace to marry the Xiongnu ruler in the far north. For decades after, the border had little war.",
      picture: "a red robe moving north through snow",
    },
  },
  {
    number: 65,
    rarity: "凡",
    level: "中",
    theme: "learn",
    zh: {
      title: "蔡伦造纸",
      poem: ["树皮破网旧麻绳", "捣作浆泥水里盛", "片片揭来窗下晒", "从今万卷过山轻"],
      interpretation:
        "手边的旧东西，换个做法就是新的。今天翻出一样闲置的材料、笔记或旧主意，试着和另一样拼在一起。",
      story:
        "东汉蔡伦改进造纸，用树皮、麻头、破布和旧渔网捣浆抄纸，又轻又便宜。从此读书写字不再只靠竹简和丝绢。",
      picture: "破渔网变成的那张白纸",
    },
    en: {
      title: "Cai Lun Makes Paper",
      poem: [
        "Tree bark, torn nets, and old hemp rope,",
        "pounded to pulp and held in water,",
        "peeled off and dried beneath the window:",
        "ten thousand books cross mountains lightly.",
      ],
      interpretation:
        "Old things near you become new when they're handled differently. Dig out some unused material, notes or an old idea today, and join it to another.",
      story:
        "In the year 105, Cai Lun presented paper made from bark, hemp, rags and fishing nets. It was light and cheap, and books no longer needed bamboo or silk.",
      picture: "white paper made from a torn fishing net",
    },
  },
  {
    number: 66,
    rarity: "凡",
    level: "上",
    theme: "learn",
    zh: {
      title: "神农尝草",
      poem: ["百草青青哪味甘", "神农低首自亲餐", "苦留自己甜留众", "记在心间种在山"],
      interpretation:
        "你试过的苦，可以变成别人的近路。把一条亲身得来的经验写下来，今天发给正要走这段路的人。",
      story:
        "《淮南子》说，远古的人常因误食生病，神农亲自尝遍百草的滋味和泉水的甘苦，教人分辨什么能吃、什么该避开。",
      picture: "山坡上一株一株尝过的青草",
    },
    en: {
      title: "Shennong Tastes the Herbs",
      poem: [
        "So many greens, and which are sweet?",
        "Shennong bends down and tries himself.",
        "The bitter he keeps, the sweet he shares,",
        "learned by heart and planted on the hill.",
      ],
      interpretation:
        "The bitterness you've tasted can be somebody's shortcut. Write down one thing you found out the hard way, and send it to a person about to take that road.",
      story:
        "In early times people often fell ill from what they ate. Shennong tasted every herb and spring himself, and taught them what was good and what to avoid.",
      picture: "green herbs tasted one by one",
    },
  },
  {
    number: 67,
    rarity: "凡",
    level: "中上",
    theme: "speak",
    zh: {
      title: "毛遂自荐",
      poem: ["三载门中少姓名", "今朝起座请同行", "锥尖若入行囊里", "自有锋芒透布明"],
      interpretation:
        "你不说，别人只能猜。今天主动报一次名，用一句话讲清楚你能做什么，再举一个做过的例子，不用谦虚到听不见。",
      story:
        "赵国平原君要带二十人去楚国求援，还缺一人。门客毛遂自荐，说锥子放进口袋才能露出尖来。他最后说动了楚王。",
      picture: "从布袋里露出来的那点锥尖",
    },
    en: {
      title: "Mao Sui Recommends Himself",
      poem: [
        "Three years in the house, hardly a name.",
        "Today he rises: “Take me too.”",
        "Put the awl inside the bag,",
        "and its point will find the light.",
      ],
      interpretation:
        "If you don't say it, others must guess. Volunteer once today. Say in one sentence what you can do and name one thing you've done, loud enough to be heard.",
      story:
        "Lord Pingyuan needed one more man for his mission to Chu. Mao Sui, a guest for three years, put himself forward, and it was he who won over the king.",
      picture: "the point of an awl showing through a bag",
    },
  },
  {
    number: 68,
    rarity: "凡",
    level: "中",
    theme: "together",
    zh: {
      title: "陆绩怀橘",
      poem: ["六岁登堂作小宾", "一弯腰处果纷纷", "主人笑问藏何用", "留与家中老母亲"],
      interpretation:
        "吃到好东西时想起谁，谁就是你心里的人。今天给他带一份回去，或者拍张照片说一句，下次一起来。",
      story:
        "三国时陆绩六岁去见袁术，偷偷藏了三个橘子，告辞行礼时滚落在地。他说想带回去给母亲吃，袁术大为惊奇。",
      picture: "袖子里滚出来的三个橘子",
    },
    en: {
      title: "Oranges for Mother",
      poem: [
        "Six years old, a guest in the hall,",
        "he bows, and fruit rolls everywhere.",
        "The host laughs: “What did you hide those for?”",
        "“My mother's waiting at home.”",
      ],
      interpretation:
        "Whoever you think of when something tastes good is dear to you. Take them some today, or send a picture: next time, together.",
      story:
        "At six, Lu Ji visited Yuan Shu and hid three oranges. They rolled out as he bowed goodbye. He had wanted to take them to his mother.",
      picture: "three oranges rolling out of a sleeve",
    },
  },
  {
    number: 69,
    rarity: "凡",
    level: "中下",
    theme: "learn",
    zh: {
      title: "黔驴技穷",
      poem: ["黔山来客叫声高", "老虎藏身叶里瞧", "只会一蹄招已尽", "闲时多练两三招"],
      interpretation:
        "老办法能用，只是快被看熟了。不必慌，今天花二十分钟学一个新的小招，下周就多一样可以拿出来的。",
      story:
        "柳宗元写过，有人把驴带到贵州，老虎起初怕它的大嗓门，后来发现它除了踢一脚，没有别的本事，就不再怕了。",
      picture: "树叶后面那双越看越明白的眼睛",
    },
    en: {
      title: "The Donkey of Guizhou",
      poem: [
        "A newcomer brays among the hills.",
        "A tiger watches through the leaves.",
        "One kick, and that was all it had:",
        "on quiet days, learn two more moves.",
      ],
      interpretation:
        "The old way works, only people have seen it. No need to panic. Give twenty minutes to one small new trick today, and next week you'll have it ready.",
      story:
        "Liu Zongyuan tells of a donkey brought to Guizhou. Its bray frightened the tiger, until the tiger found that one kick was all it could do.",
      picture: "two eyes watching from behind the leaves",
    },
  },
  {
    number: 70,
    rarity: "凡",
    level: "中上",
    theme: "begin",
    zh: {
      title: "司马光砸缸",
      poem: ["水瓮深深落小童", "众儿惊散各西东", "一人举起石头打", "水带欢声出洞中"],
      interpretation:
        "急的时候，先救人，再心疼缸。今天碰到乱局，只问一句：眼下最要紧的是什么？其余的碎了，都可以再买。",
      story:
        "《宋史》说，司马光七岁时和孩子们玩，有个孩子掉进大水缸，别人都吓跑了，他捧起石头砸破水缸，水流出来，孩子得救。",
      picture: "水缸上砸开的那个洞",
    },
    en: {
      title: "Breaking the Water Jar",
      poem: [
        "A child falls into the deep jar.",
        "The others scatter east and west.",
        "One of them lifts a stone and strikes:",
        "out through the hole come water and laughter.",
      ],
      interpretation:
        "In a hurry, save the child and mourn the jar later. If things get tangled today, ask only what matters most right now. Whatever else breaks can be replaced.",
      story:
        "When Sima Guang was seven, a playmate fell into a great water jar. The others ran away. He took a stone and broke the jar, and the child was saved.",
      picture: "a hole knocked in a great water jar",
    },
  },
  {
    number: 71,
    rarity: "妙",
    level: "上",
    theme: "speak",
    zh: {
      title: "柳毅传书",
      poem: ["牧羊女子立寒滩", "泪写家书托客传", "三叩洞庭门口树", "橘香深处水开帘"],
      interpretation:
        "你替别人带的一句话，可能正是他等了很久的。今天把一直忘了转达的谢意、消息或问候送到，不添油加醋。",
      story:
        "唐人小说里，落第书生柳毅遇见受苦的龙女，替她送信到洞庭湖，按她说的敲响岸边橘树，见到龙君，她终于得救。",
      picture: "湖边那棵敲三下就会开门的橘树",
    },
    en: {
      title: "Liu Yi Carries a Letter",
      poem: [
        "A girl herds sheep on the cold shore;",
        "she gives a traveler her tearful letter.",
        "Three knocks on Dongting's orange tree:",
        "deep in the scent, the water parts.",
      ],
      interpretation:
        "The words you carry for somebody may be what another has long been waiting for. Deliver the thanks, news or greeting you keep forgetting, and add nothing to it.",
      story:
        "In a Tang tale, the student Liu Yi meets a dragon princess in distress, takes her letter to Lake Dongting, knocks on the orange tree as told, and she is saved.",
      picture: "an orange tree that opens a lake",
    },
  },
  {
    number: 72,
    rarity: "天",
    level: "上上",
    theme: "speak",
    zh: {
      title: "凤鸣岐山",
      poem: ["岐山初日照梧桐", "彩羽飞来落碧丛", "只唱寻常三五句", "人间从此是春风"],
      interpretation:
        "不用等到最完美才开口，你平常的声音就很好。今天把心里那几句说给该听的人，轻一点，清楚一点。",
      story:
        "《国语》说，周朝将要兴起时，有凤鸟在岐山鸣叫。后人用“凤鸣岐山”比喻贤德之人出现，好时代就要开始。",
      picture: "梧桐枝上迎着朝阳开口的凤鸟",
    },
    en: {
      title: "The Phoenix Sings on Mount Qi",
      poem: [
        "First sun on Mount Qi's parasol trees.",
        "Bright feathers settle in the green.",
        "It sings a few plain lines, no more,",
        "and spring wind moves among the people.",
      ],
      interpretation:
        "Don't wait until you're perfect to speak; your everyday voice is good. Say those few sentences to the person they're meant for, gently and clearly.",
      story:
        "The Discourses of the States say that a phoenix called on Mount Qi when the house of Zhou was about to rise. It came to mean that good people and good times are near.",
      picture: "a phoenix greeting the sun from a parasol tree",
    },
  },
  {
    number: 73,
    rarity: "凡",
    level: "中下",
    theme: "release",
    zh: {
      title: "歧路亡羊",
      poem: ["一只羊跑众人追", "岔路多如柳叶垂", "择定一条先走下", "黄昏或有小铃归"],
      interpretation:
        "选择太多时，不选最累人。今天把选项删到两个，抛个硬币也行；看它落下时你是松了口气，还是有点失望。",
      story:
        "《列子》说，杨子的邻居丢了一只羊，许多人去追，却没追回来。邻居说，岔路前头还有岔路，不知道它往哪边去了。",
      picture: "柳叶一样多的那些岔路",
    },
    en: {
      title: "The Sheep at the Crossroads",
      poem: [
        "One sheep runs off, and all give chase.",
        "The forks are thick as willow leaves.",
        "Choose one of them and walk it down:",
        "a small bell may come home at dusk.",
      ],
      interpretation:
        "With too many choices, not choosing is what tires you. Cut them down to two, even toss a coin, and notice if you feel relieved or let down when it lands.",
      story:
        "Yang Zhu's neighbor lost a sheep, and a crowd went after it in vain. There were forks within the forks, he said, and nobody knew which way it had gone.",
      picture: "forking paths as many as willow leaves",
    },
  },
  {
    number: 74,
    rarity: "凡",
    level: "下",
    theme: "release",
    zh: {
      title: "南辕北辙",
      poem: ["好马香车快似飞", "南方偏向北边追", "回头一步春风近", "楚水江花等你归"],
      interpretation:
        "走得越快越累时，先看看方向。今天停五分钟，写下你要去哪里、正往哪里走；对不上，就允许自己掉头，不丢人。",
      story:
        "《战国策》说，有人要去南方的楚国，却驾车往北走。别人提醒他，他说马好、钱多、车夫本领高。可这样只会离楚国越远。",
      picture: "路口停下来看方向的那辆马车",
    },
    en: {
      title: "South by the Northern Road",
      poem: [
        "Good horses, a sweet carriage, fast as flight:",
        "southward bound, he races north.",
        "One step back, and the spring wind's nearer.",
        "The river flowers of Chu still wait.",
      ],
      interpretation:
        "When speed only makes you tired, check the direction. Stop for five minutes and write down where you want to be and where you're heading. Turning round is no disgrace.",
      story:
        "A man bound for Chu in the south was driving north. My horses are good, he said, my purse is full, my driver skilled. All this only took him farther away.",
      picture: "a carriage stopping to check the road",
    },
  },
  {
    number: 75,
    rarity: "妙",
    level: "上",
    theme: "hold",
    zh: {
      title: "张骞西行",
      poem: ["匹马西行沙似海", "两番被困又逃开", "归来不带黄金重", "几粒葡萄带土栽"],
      interpretation:
        "绕远的路也会留下种子。把这段耽搁里学到的一样东西写出来，今天就种下去：用一次，或教给一个人。",
      story:
        "汉使张骞出使西域，两次被匈奴扣留，前后十三年才回到长安。他带回远方的见闻，葡萄等作物也随着这条路传来。",
      picture: "从西域带回来的几粒葡萄籽",
    },
    en: {
      title: "Zhang Qian Goes West",
      poem: [
        "One horse heads west; the sand's a sea.",
        "Twice they hold him; twice he's gone.",
        "He brings no heavy gold back home:",
        "a few grape seeds, still in their soil.",
      ],
      interpretation:
        "Detours leave seeds too. Write down one thing you learned from this delay and plant it today: use it once, or teach it to somebody.",
      story:
        "Zhang Qian was sent to the far west, captured twice by the Xiongnu, and came home after thirteen years with news of distant lands. Grapes came by the road he opened.",
      picture: "a few grape seeds from the far west",
    },
  },
  {
    number: 76,
    rarity: "凡",
    level: "中上",
    theme: "speak",
    zh: {
      title: "晏子使楚",
      poem: ["楚人开个小门迎", "晏子停车未肯行", "笑问此门何物走", "高门大扇转时轻"],
      interpretation:
        "有人拿话让你矮一截，不必发火，也不必低头。今天练一句平静的回答：“这样我不太舒服，我们换个说法吧。”",
      story: "晏子个子矮，出使楚国时，楚人让他走大门旁的小门。他说，出使狗国才从狗门进。楚人只好请他走大门。",
      picture: "大门旁边那扇没有人肯走的小门",
    },
    en: {
      title: "Yanzi and the Little Door",
      poem: [
        "For him Chu opens a little door.",
        "Yanzi halts his carriage and won't go in.",
        "He smiles: “What creature uses this?”",
        "How lightly then the great gates turn.",
      ],
      interpretation:
        "If somebody talks down to you, you needn't shout or shrink. Practice one calm reply today: “I'm not comfortable with that. Let's put it differently.”",
      story:
        "Yanzi was short, so Chu made the envoy a small door beside the gate. One enters dog country by the dog's door, he said, and they let him in by the gate.",
      picture: "a little door that nobody should have to use",
    },
  },
  {
    number: 77,
    rarity: "凡",
    level: "中",
    theme: "together",
    zh: {
      title: "孔融让梨",
      poem: ["四岁分梨手最轻", "先挑小个笑盈盈", "哥哥咬下甜汁水", "满院蝉声也好听"],
      interpretation:
        "让一步，是因为心里宽，不是因为不配。今天让出一样你真不在意的；真想要的那一个，也可以大方地说出来。",
      story: "东汉孔融四岁时，和哥哥们一起吃梨，总是拿最小的。大人问他为什么，他说自己年纪小，应该拿小的。",
      picture: "盘子里被先拿走的那只小梨",
    },
    en: {
      title: "Kong Rong and the Pears",
      poem: [
        "Four years old, the lightest hand",
        "picks out the smallest pear and beams.",
        "His brother bites; the juice runs sweet.",
        "How good the cicadas sound today.",
      ],
      interpretation:
        "Giving way comes from a wide heart, not from deserving less. Give up something today that you truly don't mind. If you do want the big pear, you may say so.",
      story:
        "At four, Kong Rong always took the smallest pear when he ate with his brothers. I'm the small one, he said when asked, so I take the small one.",
      picture: "the smallest pear, chosen first",
    },
  },
  {
    number: 78,
    rarity: "凡",
    level: "中上",
    theme: "rest",
    zh: {
      title: "东坡遇雨",
      poem: ["沙湖道上雨飞来", "众客奔逃伞未开", "独有一人吟且走", "山头斜照入怀来"],
      interpretation:
        "雨要下就下，你可以慢慢走。今天遇到扫兴的事，先不赶、不怨，唱两句也行；一会儿回头看，天多半已经亮了。",
      story:
        "苏轼在黄州时，去沙湖途中遇雨，雨具先送走了，同行的人都很狼狈，只有他不在意，写下“一蓑烟雨任平生”。",
      picture: "雨里边走边唱的那双草鞋",
    },
    en: {
      title: "Su Dongpo in the Rain",
      poem: [
        "Rain flies along the Sand Lake road.",
        "The others run; no umbrella's up.",
        "One man alone walks on and hums:",
        "then slanting light comes to meet him.",
      ],
      interpretation:
        "Let it rain if it must; you can walk. When something spoils the day, don't rush and don't curse. Hum a little. By the time you look back, it has often cleared.",
      story:
        "On the way to Sand Lake, Su Shi's party was caught in a shower without raincoats. Everyone fretted but him. He strolled on and wrote a famous song about it.",
      picture: "straw sandals strolling through the rain",
    },
  },
  {
    number: 79,
    rarity: "凡",
    level: "中",
    theme: "release",
    zh: {
      title: "文姬归汉",
      poem: ["胡笳声里雁南飞", "一步回头一步垂", "两处家山都是念", "灯前默写旧书回"],
      interpretation:
        "有些选择，两边都舍不得，这不说明你选错了。今天留一件两边的小东西在身边，再做一件你做得好的事。",
      story:
        "蔡文姬战乱中流落匈奴十二年，生了两个孩子，后来被曹操赎回中原，与孩子分别。她凭记忆写下四百多篇散失的藏书。",
      picture: "灯下一字一字写回来的旧书",
    },
    en: {
      title: "Cai Wenji Comes Home",
      poem: [
        "Reed pipes are playing; geese fly south.",
        "One step, a look back, and one step, tears.",
        "Both lands are home, and both are missed:",
        "by lamplight she writes lost books back.",
      ],
      interpretation:
        "Some choices hurt on both sides, and that doesn't make them wrong. Keep a small thing from each near you today, and do something you do well.",
      story:
        "Carried off in war, Cai Wenji lived twelve years among the Xiongnu. Ransomed, she had to leave two children. From memory she wrote down four hundred lost texts.",
      picture: "lost books written back by lamplight",
    },
  },
  {
    number: 80,
    rarity: "凡",
    level: "中",
    theme: "rest",
    zh: {
      title: "误入桃源",
      poem: ["桃花夹岸小船轻", "洞口微微一点明", "鸡犬相闻人不问", "一壶新酒话阴晴"],
      interpretation:
        "心里那个安静的地方，不用找得很远。今天不带任务走一段没走过的小路，见到喜欢的角落，坐一会儿再回来。",
      story:
        "陶渊明写过，武陵渔人沿溪行船，穿过桃花林和山洞，见到一个与世隔绝的村子，人人安乐。离开后再也找不到路。",
      picture: "山洞尽头那一点微微的光",
    },
    en: {
      title: "The Peach Blossom Spring",
      poem: [
        "Peach trees both sides, a light small boat.",
        "A cave, and in it, one faint gleam.",
        "Dogs, roosters, nobody asks a thing:",
        "new wine, and talk about the weather.",
      ],
      interpretation:
        "The quiet place needn't be far. Walk down a lane you've never taken today with no errand, and when you find a corner you like, sit there a while.",
      story:
        "Tao Yuanming tells of a fisherman who followed peach blossoms through a cave to a happy village the world had forgotten. He left it and never found the way again.",
      picture: "a faint light at the end of a cave",
    },
  },
];
