/*
 * Supplies a block of twenty fortune-stick texts, numbered 41 to 60, as plain data with no logic
 * of its own. Each entry keeps its number, rarity, level and theme outside the language blocks, so
 * one set of values serves both the Chinese and the English text. The two blocks mirror each other
 * field by field: title, poem, interpretation, story and glimpses. A reader of the data can
 * therefore pick a language once and use the same field names afterwards. The import is type-only,
 * so it is erased at compile time and the Sign module is not loaded at run time because of it.
 */
import type { Sign } from "#/backend/texts/sticks/sign";

/**
 * Entries run in ascending order without gaps, so a position here is the number minus 41: number
 * 50 sits at index 9. Inserting or reordering breaks that relation. Every poem has four lines and
 * every glimpses list two items, in matching order across languages, so the second English glimpse
 * renders the second Chinese one; edit them in pairs. Rarity and level vary independently: 45 and
 * 56 are both 妙, yet one is 上 and the other 上上. Quotations inside the texts use curly quotes,
 * since a straight double quote would end the string. The readonly modifier blocks changes to the
 * array at compile time only; it freezes nothing at run time.
 */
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
      glimpses: [
        "天没有塌，饭倒是真的凉了。今天先把热的吃掉，天的事让天去管。",
        "朋友没有笑他，一句一句讲给他听。担心说给人听，就不再是整片天，只是一片云。",
      ],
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
      glimpses: [
        "The sky didn't fall, but dinner did go cold. Eat while it's warm today, and leave the sky to the sky.",
        "His friend didn't laugh but explained it piece by piece. Once it's told, a worry is no longer the whole sky. It's one cloud.",
      ],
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
      glimpses: [
        "捂住耳朵的时候，两只手就做不了别的事了。放下来，手和耳朵都能歇一歇。",
        "钟响了，多数人也只是翻了个身。你怕被听见的那件事，在别人那里也许没有那么响。",
      ],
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
      glimpses: [
        "Hands that cover the ears can't do anything else. Take them down, and both hands and ears get some rest.",
        "The bell rang, and most people just turned over. What you're afraid they'll hear may not be so loud over there.",
      ],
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
      glimpses: [
        "他哭着，手却没有停。勇敢常常就是这个样子，眼睛是湿的，事情照做。",
        "后来走那条路的人，谁也不知道这里埋过什么。你做过的好事，也有不少是这样没有名字的。",
      ],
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
      glimpses: [
        "He was crying, and his hands went on. That's what courage often looks like: wet eyes, and the thing gets done.",
        "Those who took that path later never knew what was buried there. Many of your good deeds have no name on them either.",
      ],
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
      glimpses: [
        "山上看得远，可是山下才有水。站得高的时候，记得问问身边的人渴不渴。",
        "那句劝告其实很短，他只是没有停下来听。今天谁的话说到一半被你接过去了？请他说完。",
      ],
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
      glimpses: [
        "The hill has the view, but the water is below. When you stand high, ask the people beside you if they're thirsty.",
        "The advice was short; he just didn't stop for it. Whose sentence did you finish for them today? Ask them how it really ended.",
      ],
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
      glimpses: [
        "他一支箭也没有造，只挑了一个有雾的早晨。你缺的也许不是力气，是一个合适的时辰。",
        "外面箭如雨下，舱里的人还在喝酒。心里有数的时候，连吵闹都能帮上忙。",
      ],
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
        "What you lack doesn't have to be made; in the right weather it can be borrowed. See what's lying ready near you: tools, notes, or somebody's spare hour.",
      story:
        "Told to supply a hundred thousand arrows in three days, Zhuge Liang sent straw-lined boats drumming through the fog. Cao Cao's archers filled them by morning.",
      glimpses: [
        "He didn't make a single arrow; he chose a foggy morning. What you lack may not be strength, only the right hour.",
        "Arrows rained down outside, and in the cabin they went on drinking. When you know what you're doing, even noise can be useful.",
      ],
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
      glimpses: [
        "劝人搬柴的那一位没有被火熏黑，所以差点没人记得。你身边那个总爱唠叨的人，也许替你挡过很多看不见的火。",
        "火最小的时候，只是一根草的事。今天在你心里闪过的那件小事，趁它还小，看一眼。",
      ],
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
      glimpses: [
        "The man who said to move the wood had no soot on his face, so he was nearly forgotten. Whoever keeps nagging you may have stopped many fires you never saw.",
        "At its smallest, a fire is about a single straw. If some little thing crosses your mind today, look at it while it's little.",
      ],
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
      glimpses: [
        "老马没有看地图，它记得的是自己的蹄印。走过的路都在你身上，慌的时候就信一信它。",
        "肯松开缰绳，才看得见马早就认得路。今天有件事，可以让更熟的人走在前面。",
      ],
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
      glimpses: [
        "The old horse had no map, only the memory of its own hooves. Every road you've walked is in you. Trust it when you panic.",
        "Only with the reins loose could one see that the horse knew the way. Let somebody more experienced go first in something today.",
      ],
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
      glimpses: [
        "苗不是不长，是在他睡着的时候长。你看不见的那几个钟头，事情也没有停。",
        "他是真心疼那些苗，只是手太急。喜欢一样东西，有时要把手收回来，才不会弄疼它。",
      ],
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
      glimpses: [
        "The sprouts did grow, only while he was asleep. In the hours you don't see, things haven't stopped either.",
        "He truly loved those sprouts; his hands were just too fast. Caring for something sometimes means keeping your hands to yourself.",
      ],
    },
  },
  {
    number: 49,
    rarity: "妙",
    level: "上",
    theme: "speak",
    zh: {
      title: "月下追韩",
      poem: ["匹马辞灯出汉营", "萧何连夜觅蹄声", "寒溪水涨留君住", "拜将台高晓日明"],
      interpretation:
        "有的人、有的机会，值得你连夜追出去说一句“请留下”。今天别等合适的时机，直接告诉他，你看重他哪一点。",
      story:
        "韩信在汉营得不到重用，趁夜离去。萧何来不及禀报刘邦，亲自追他回来，又力荐他做大将，后来助汉取得天下。",
      glimpses: [
        "他追出去的时候，连一声招呼都来不及打。真想留住一个人，跑过去就是理由。",
        "走的那个人，也许一路都在听后面有没有马蹄声。你心里有没有一个人，正等着你喊他的名字？",
      ],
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
      glimpses: [
        "He rode off without even taking leave. If you truly want somebody to stay, running after them is reason enough.",
        "The one who left may have been listening for hoofbeats all the way. Is there somebody waiting for you to call their name?",
      ],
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
      glimpses: [
        "以前的人都在堵，他蹲下来看水想往哪里去。今天那份怎么也压不住的心情，也问问它想去哪里。",
        "地图湿了又干，线越画越清楚。你走过的弯路，以后也会变成别人的河道。",
      ],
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
      glimpses: [
        "Others had built dams; he crouched down to see where the water wanted to go. If a feeling won't be held down today, ask it the same.",
        "The map got wet and dried, and its lines grew clearer. The detours you've taken may one day be somebody's channel.",
      ],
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
      glimpses: [
        "笔还回去了，写过的句子没有跟着走。你已经做成的那些，谁也要不回去。",
        "来要笔的人只在梦里，醒来却慌了好久。也许不是没有了，只是该歇一季。",
      ],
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
      glimpses: [
        "The brush went back, but the lines it wrote stayed. What you've already done, nobody can ask you to return.",
        "It was only a dream, and yet the fright lasted. Perhaps nothing is gone. Perhaps this is a season off.",
      ],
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
      glimpses: [
        "没有人听见过那个承诺，树枝却一直替他举着。你说话算数的时候，最先知道的是你自己。",
        "剑给了一个再也收不到的人，所以才有分量。有些事做了没人知道，心里却从此平整了一块。",
      ],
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
      glimpses: [
        "Nobody ever heard that promise, and still the branch held it up. When you keep your word, you're the first to know.",
        "He gave the sword to someone who could no longer take it; that's its weight. Some things nobody sees, and they leave a smooth place inside you.",
      ],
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
      glimpses: [
        "他走得太专心，忘了自己本来就会走。你为了做得更好而变得别扭的那件事，从前是怎么顺手做的？",
        "回家的样子不好看，可灯还是认得他。累的时候，就回到那个不用走得好看的地方去。",
      ],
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
      glimpses: [
        "He concentrated so hard that he forgot he could walk. Something has grown awkward since you began to improve it. How did you do it when it was easy?",
        "It wasn't a pretty way to come home, and the lamp knew him all the same. When you're tired, go where you don't have to walk beautifully.",
      ],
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
      glimpses: [
        "半夜的鸡叫，别人听着心烦，他们听成了开场。同一个声音，换个听法，日子就换了样。",
        "是朋友叫醒的，这一点很要紧。一个人的决心容易睡着，两个人可以轮着醒。",
      ],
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
      glimpses: [
        "Others cursed that midnight rooster; those two heard a curtain going up. The same sound, heard another way, makes a different day.",
        "It matters that a friend woke him. One person's resolve falls asleep; two can take turns.",
      ],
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
      glimpses: [
        "船停下来，不是要他变成别人，只是问一句，你怎么到了这里。今天也让人这样问问你，答得好不好都没关系。",
        "橘树年年红，不是因为没有风雨。你心里那棵也还在，先给它浇点水，给自己吃点热的。",
      ],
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
      glimpses: [
        "The boat didn't stop to make him someone else, only to ask how he came to be here. Let somebody ask you that today. Any answer will do.",
        "The orange trees redden every year, and not for want of storms. The one inside you is still there. Water it, and have something warm yourself.",
      ],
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
      glimpses: [
        "一个弹，一个听，谁也没有解释。和这样的人在一起，沉默也是在说话。",
        "听懂琴的不是乐师，是个砍柴的人。懂你的人，也许不在你以为的那一行里。",
      ],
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
        "With people who understand, you don't have to finish the sentence. Show one of them what you're working on. And once today, listen fully, with no advice ready.",
      story:
        "When Bo Ya played thinking of mountains, Zhong Ziqi said, “High as Mount Tai.” When he thought of water, Ziqi heard rivers. They were friends for life.",
      glimpses: [
        "One played, one listened, and neither explained. With people like that, silence is a way of talking.",
        "It wasn't a musician who understood; it was a man who cut wood. The one who understands you may not be where you're looking.",
      ],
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
      glimpses: [
        "海没有变小，她的翅膀却越飞越有力气。有些事，先改变的是做事的人。",
        "树枝落进海里没有声音，她转身又去取下一根。今天这一根，也不必有响动。",
      ],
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
      glimpses: [
        "The sea got no smaller, but her wings grew strong. Some work changes the worker first.",
        "A twig makes no sound when it meets the sea. She turns and fetches the next. Today's doesn't have to make a splash either.",
      ],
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
      glimpses: [
        "他一路只看着太阳，没看见两岸的树。今天慢下来，看看你跑过的地方都长着什么。",
        "手杖一松手，就成了一片树荫。你放下的那样东西，也会替你遮一遮太阳。",
      ],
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
      glimpses: [
        "He only looked at the sun and never at the trees along the way. Slow down today, and see what grows where you've been running.",
        "Once he let go of it, the staff became shade. Whatever you put down may keep the sun off you, too.",
      ],
    },
  },
  {
    number: 59,
    rarity: "凡",
    level: "中",
    theme: "together",
    zh: {
      title: "鹊桥相会",
      poem: ["一水盈盈隔两边", "年年喜鹊架桥弯", "相逢不必言长短", "先把孩儿抱上肩"],
      interpretation:
        "隔得远的人，见面不用先算账。今天约好下一次见面的日子，写进日历；见到时先抱一抱，别的慢慢说。",
      story: "民间传说，牛郎织女被银河隔开，每年七月初七，喜鹊飞来搭成一座桥，让他们和孩子团聚一次。",
      glimpses: [
        "桥是许多小翅膀搭起来的，一只也撑不住。两个人要见面，有时也靠旁边的人帮一把。",
        "一年只有一晚，谁也舍不得拿来吵架。假如你们也只有今晚，你想先说哪一句？",
      ],
    },
    en: {
      title: "The Magpie Bridge",
      poem: [
        "One shining river, and two shores.",
        "Each year the magpies arch their bridge.",
        "No need to count up who was wrong:",
        "first lift the children to your shoulders.",
      ],
      interpretation:
        "When you meet somebody from far away, don't begin with the accounts. Agree on the next date and write it down. When it comes, hug first and talk later.",
      story:
        "The Cowherd and the Weaver live on two sides of the Milky Way. On the seventh night of the seventh month, magpies form a bridge so that the family can meet.",
      glimpses: [
        "That bridge is made of many small wings; a single bird couldn't hold it. Sometimes two people need the others around them in order to meet.",
        "With one night a year, nobody wastes it on a quarrel. If tonight were the only one, what would you say first?",
      ],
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
      glimpses: [
        "他算得很清楚：山不会再长，人却一代接一代。把眼光放长一点，今天这一筐就不显得少。",
        "笑他的人站着笑，挖山的人弯着腰。等路通了，大家走的是同一条路。",
      ],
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
      glimpses: [
        "His math was right: the mountain won't grow, and people keep coming. Look far enough ahead, and today's basket isn't small.",
        "Some stood and laughed, and some bent down and dug. When the road is open, they'll all walk on it.",
      ],
    },
  },
];
