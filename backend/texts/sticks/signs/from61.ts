/*
 * Holds twenty fortune signs, numbers 61 to 80, as plain data with no logic. Each entry pairs
 * language-neutral fields (number, rarity, level, theme) with a Chinese and an English block of
 * the same shape: a title, a four-line poem, an interpretation, a story and two glimpses. The two
 * blocks share one sign but are not literal translations: number 65 gives the year 105 in the
 * English story only, so a change of meaning in one has to be weighed and worded separately in the
 * other. The import is type-only and erased when compiled, so loading this module does not load
 * the sign module.
 */
import type { Sign } from "#/backend/texts/sticks/sign";

/**
 * Entries run in ascending order without gaps, so an entry's index is its number minus 61: number
 * 75 sits at index 14. Inserting, removing or reordering entries breaks that match unless the
 * numbers change too. Rarity and level are set independently: 66 and 71 are both "上", yet 66 is
 * "凡" and 71 is "妙". The annotation makes the compiler check every literal against Sign, and
 * readonly blocks writes to the array through this name at compile time only; nothing is frozen at
 * run time. Speech inside the texts uses curly quotes, which need no escaping within double-quoted
 * strings.
 */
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
      glimpses: [
        "锅一沉，就没有人再商量吃什么了。你那件想了很久的事，占地方的也许不是事情，是备用的锅。",
        "带上三天的饭，说明他也算过，不是乱来。真有决心的人，心里都有一本账。",
      ],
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
      glimpses: [
        "Once the pots were gone, nobody discussed the menu. What takes up room in your long-considered plan may be the spare pots.",
        "Three days of food means that he had done the math. People who are truly determined keep accounts.",
      ],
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
      glimpses: [
        "脚就在那里，一直等着有人问它一声。你想查的那个答案，身体可能早就知道了。",
        "绳子量得很准，可鞋是穿来走路的。数字都对，心里却不对的时候，多问心里一句。",
      ],
    },
    en: {
      title: "Measuring for Shoes",
      poem: [
        "He left the string beside his pillow,",
        "ran home for it; the market closed.",
        "The cobbler smiles: “You've both your feet.",
        "Why not try them on, then talk money?”",
      ],
      interpretation:
        "Sometimes you carry the answer with you. Read one review less today and try it yourself: put it on, taste it, walk a stretch.",
      story:
        "A man of Zheng measured his feet, forgot the measurement at home, and ran back for it. The market closed. Why not try the shoes on? I trust the measure, he said, not my feet.",
      glimpses: [
        "His feet were there all the time, waiting to be asked. The answer you want to look up may be something your body knows.",
        "The string was exact, but shoes are for walking. When the numbers are right and the feeling isn't, ask the feeling one more question.",
      ],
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
      glimpses: [
        "官印留在桌上，没有人追得上那只小船。走得漂亮的人，都是自己先合上门的。",
        "湖那么大，他只要荷花边上一小块。够用的那个数，你心里有没有？",
      ],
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
      glimpses: [
        "With his seal left on the desk, nobody could catch that little boat. Those who leave well close the door themselves.",
        "The lake was huge, and he wanted only a corner by the lotus. Do you know how much is enough for you?",
      ],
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
      glimpses: [
        "琵琶还是那把琵琶，弹的曲子慢慢变了。去新地方可以带一样旧的东西，让它陪你学新的。",
        "雪落在红袍上，远远就看得见。在陌生的地方，你不必把自己的颜色藏起来。",
      ],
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
      glimpses: [
        "It was the same lute, and its songs slowly changed. Take one old thing along to a new place, and let it keep you company while you learn.",
        "Snow on a red robe can be seen from far away. Among strangers you don't have to hide your color.",
      ],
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
      glimpses: [
        "破渔网不知道自己能变成纸。你手里那些用旧了的本事，也还没试过别的样子。",
        "先捣碎，再晒干，才有一张平平的白。最近觉得自己碎碎的？说不定正在中间那一步。",
      ],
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
      glimpses: [
        "The torn net had no idea it could be paper. Those worn skills of yours haven't tried another shape yet either.",
        "It's pounded first and dried after, and then there's a smooth white sheet. Do you feel in pieces lately? You may be at the middle step.",
      ],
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
      glimpses: [
        "他把苦记在自己舌头上，别人就不用再尝。你吃过的亏，也可以这样有用。",
        "满山都是草，他一株一株来。不认识的事情太多的时候，今天认识一株就行。",
      ],
    },
    en: {
      title: "Shennong Tastes the Herbs",
      poem: [
        "So many greens, and which are sweet?",
        "Shennong bends down to taste each one.",
        "The bitter he keeps, the sweet he shares,",
        "learned by heart and planted on the hill.",
      ],
      interpretation:
        "The bitterness you've tasted can be somebody's shortcut. Write down one thing you found out the hard way, and send it to a person about to take that road.",
      story:
        "In early times people often fell ill from what they ate. Shennong tasted every herb and spring himself, and taught them what was good and what to avoid.",
      glimpses: [
        "He kept the bitterness on his own tongue so that others didn't have to taste it. What went wrong for you can be of use like that.",
        "The hill was full of herbs, and he took them one by one. When there's too much you don't know, get to know one today.",
      ],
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
      glimpses: [
        "三年里锥子一直在，只是没有放进袋子。没人看见你，有时只是因为你站在袋子外面。",
        "他说“带上我吧”的时候，旁边有人在笑。笑声早就停了，那句话留到今天。",
      ],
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
      glimpses: [
        "The awl had been there for three years, only never in the bag. If nobody notices you, perhaps you're simply standing outside it.",
        "When he said “Take me along,” some of them smirked. The smirks are long gone, and people still quote the sentence.",
      ],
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
      glimpses: [
        "橘子滚出来的那一刻，他一定脸红了。因为惦记谁而出的丑，日后想起来都是甜的。",
        "六岁的孩子，先把好吃的分了一份出去。你小时候也这样疼过一个人，今天还可以。",
      ],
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
      glimpses: [
        "He must have blushed when the oranges rolled out. If we make fools of ourselves because we're thinking of somebody, it's sweet to remember.",
        "A child of six put the best aside for someone else. You once loved a person like that too, and you still can.",
      ],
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
      glimpses: [
        "老虎看了好几天才靠近。别人打量你的那几天，正好够你悄悄多学一样。",
        "它叫得那么响，也许是因为自己也怕。心里发虚的时候，与其大声，不如去练一练。",
      ],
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
      glimpses: [
        "The tiger watched for days before it came near. While others size you up, there's time to learn one more thing quietly.",
        "Perhaps it brayed so loudly because it was frightened. When you feel unsure, practice does more than volume.",
      ],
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
      glimpses: [
        "别的孩子不是坏，只是吓着了。慌乱里有一个人先动手，大家就都回过神来，今天可以是你。",
        "缸碎了，没有人去数它值多少钱。分得清什么能再买、什么不能，事情就不难选。",
      ],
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
      glimpses: [
        "The other children weren't bad, only frightened. When one person moves, everyone wakes up. It could be you today.",
        "Nobody added up the price of the jar. Once you know what can be bought again and what can't, the choice isn't hard.",
      ],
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
      glimpses: [
        "他自己也正失意，还是接过了那封信。替别人跑一趟，有时也就跑出了自己的死胡同。",
        "敲三下树，水就开了，像敲一扇普通的门。看着不可能的地方，也许只是还没有人去敲。",
      ],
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
      glimpses: [
        "He had just failed himself, and he took the letter anyway. Running an errand for somebody sometimes leads out of one's own dead end.",
        "Three knocks on a tree, and the lake opened like any door. What looks impossible may only be something nobody has knocked on.",
      ],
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
      glimpses: [
        "它没有唱得很长，山下的人却都停了手。对的时候说的话，短短几句就够。",
        "凤凰先挑好了落脚的树。开口以前，也给自己找一棵：一个让你觉得安稳的人，或者地方。",
      ],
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
      glimpses: [
        "It didn't sing for long, and everyone below put down their work. At the right moment, a few sentences are enough.",
        "The phoenix first chose its tree. Before you speak, find one for yourself: a person or a place that makes you feel safe.",
      ],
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
      glimpses: [
        "追的人很多，缺的不是腿，是一句“我们先走这条”。今天这句话，可以由你来说。",
        "岔路前头又有岔路，站着看，只会越看越多。走上一条以后，别的路就自己安静了。",
      ],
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
      glimpses: [
        "There were plenty of legs in that chase. What was missing was someone to say, “Let's try this one.” It could be you today.",
        "Standing there, you only see more and more forks. Once you're on one of the paths, the others go quiet.",
      ],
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
      glimpses: [
        "马好、钱足、车夫能干，他样样都有，只差一次回头。你也不缺什么，也许只差停一停。",
        "有人在路边好心说了一句，他没有听。最近谁也这样轻轻提醒过你？那一句还来得及。",
      ],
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
        "When speed only makes you tired, check the direction. Stop for five minutes and write down where you want to be and where you're heading. Turning around is no disgrace.",
      story:
        "A man bound for Chu in the south was driving north. My horses are good, he said, my purse is full, my driver skilled. All this only took him farther away.",
      glimpses: [
        "Good horses, money, a skilled driver: he had it all, except one look back. You don't lack much either, perhaps only a pause.",
        "Somebody at the roadside meant well, and he didn't listen. Who has reminded you gently of late? It isn't too late for that sentence.",
      ],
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
      glimpses: [
        "去的时候他找的是盟友，带回来的却是一整个远方。计划落空的那一趟，口袋里常常还有别的东西。",
        "被留住的那些年，他没有忘记自己是来做什么的。你停在半路的时候，也可以只记住这一句。",
      ],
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
      glimpses: [
        "He went to find allies and came home with a whole new horizon. When a plan fails, there's often something else in the pocket.",
        "In all the years they held him, he never forgot what he had come for. When you're stuck halfway, that's the one thing to remember.",
      ],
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
      glimpses: [
        "他没有骂人，只问这扇门是给谁走的。一个好问题，比一句气话更能把门打开。",
        "门开得矮，矮的不是他。别人给你的尺寸，你不必照着长。",
      ],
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
        "If somebody talks down to you, you don't have to shout or shrink. Practice one calm reply today: “I'm not comfortable with that. Let's put it differently.”",
      story:
        "Yanzi was short, so Chu made the envoy a small door beside the gate. One enters dog country by the dog's door, he said, and they let him in by the gate.",
      glimpses: [
        "He didn't insult anyone; he asked who used that door. A good question opens more doors than an angry word.",
        "The door was small; he wasn't. You don't have to grow to the size that others give you.",
      ],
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
      glimpses: [
        "他拿小的，脸上没有一点委屈，所以大家都吃得香。要是让得不情愿，下回可以不让。",
        "一盘梨有大有小，院子里的高兴却不分大小。今天和谁分着吃点东西吧。",
      ],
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
      glimpses: [
        "He took the small one without a trace of self-pity, and so everyone enjoyed the pears. If you give way and mind it, next time you may say no.",
        "There were large pears and small ones, and the happiness was all one size. Share something to eat with somebody today.",
      ],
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
      glimpses: [
        "同一场雨，有人淋成了狼狈，有人淋成了一首词。下不下由天，怎么走由你。",
        "他回头再看来时的路，风雨和晴天都不要紧了。今天难堪的那一会儿，到晚上也只是一句闲话。",
      ],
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
      glimpses: [
        "The same rain made some people miserable and one a poem. Whether it falls is up to the sky. How you walk is up to you.",
        "When he looked back, neither the rain nor the sunshine mattered much. By tonight, today's awkward moment will be small talk.",
      ],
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
      glimpses: [
        "胡笳和书卷，她两样都带着。想念两个地方的人，心只是比别人多了一间屋。",
        "书散了，她把记得的写回来。丢掉的那些里，你还记得多少？记得的，就还是你的。",
      ],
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
      glimpses: [
        "She carried both, the reed pipe and the books. A heart that misses two places simply has one room more than others.",
        "The books were lost, so she wrote down what she remembered. How much do you remember of what you've lost? That much is still yours.",
      ],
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
      glimpses: [
        "他不是找到的，是忘了路才遇见的。今天走神的那一会儿，也许正往好地方去。",
        "洞口只有一点光，起初窄得刚够一个人过。通往安静的门都不大，手里的东西要先放下几样。",
      ],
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
        "The quiet place doesn't have to be far. Walk down a lane you've never taken today with no errand, and when you find a corner you like, sit there a while.",
      story:
        "Tao Yuanming tells of a fisherman who followed peach blossoms through a cave to a happy village the world had forgotten. He left it and never found the way again.",
      glimpses: [
        "He didn't find it; he came upon it when he forgot the way. If your mind wanders today, it may be heading somewhere good.",
        "There was only a gleam, and the cave was just wide enough for one. Doors to quiet places are small. You have to put a few things down first.",
      ],
    },
  },
];
