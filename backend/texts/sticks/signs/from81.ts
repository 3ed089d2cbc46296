/*
 * Holds twenty fortune signs, numbers 81 to 100 in ascending order, as plain literals with no
 * logic of their own. Each entry retells one old Chinese story or saying and carries it twice,
 * once under zh and once under en, so a reader of either language gets a complete sign. The
 * number, rarity, level and theme sit outside the two language blocks and are therefore shared by
 * both. The import is type-only, so it vanishes when compiled and loading these texts pulls in
 * nothing else.
 */
import type { Sign } from "#/backend/texts/sticks/sign";

/**
 * The annotation checks every literal against Sign at compile time, and readonly stops importers
 * from adding, removing or reordering entries through this type. Numbers are written by hand and
 * run without gaps, so within this array number n sits at index n - 81: sign 93 is at index 12.
 * Both languages keep the same shape, four poem lines and two glimpses, and tell the same story,
 * so edit them as a pair. Quotations inside the texts use curly quotes; a straight double quote
 * would end the string literal.
 */
export const signsFrom81: readonly Sign[] = [
  {
    number: 81,
    rarity: "凡",
    level: "下",
    theme: "speak",
    zh: {
      title: "扁鹊见桓公",
      poem: ["扁鹊来时话很轻", "君侯摆手道安宁", "三番劝过风吹去", "早问良医早放晴"],
      interpretation:
        "身体或心里有个小信号，已经提醒过你几次。今天就约个时间去看看，或告诉家人一声；早点问，事情常常还小。",
      story:
        "《韩非子》说，名医扁鹊几次告诉蔡桓公有病在身，趁早好治。桓公觉得自己没事，不肯听，等到难受时已经来不及了。",
      glimpses: [
        "医生说得那么轻，是不想吓着他。关心你的人，常常也用很轻的声音，今天留神听一句。",
        "早一点问不是胆小，是给自己多留几条路。小事最怕有人理它，一理就更小了。",
      ],
    },
    en: {
      title: "The Doctor's Three Warnings",
      poem: [
        "Bian Que comes and speaks quite softly.",
        "The duke just waves: “I'm feeling fine.”",
        "Three times the wind takes the words away.",
        "Ask early, and the sky clears early.",
      ],
      interpretation:
        "Some small signal from body or mind has reminded you more than once. Make an appointment today, or tell your family. Asked early, it's mostly a small matter.",
      story:
        "The physician Bian Que told Duke Huan several times that he was ill and easy to cure. The duke felt well and wouldn't listen until it was too late.",
      glimpses: [
        "The doctor spoke softly so as not to frighten him. People who care about you often use a low voice as well. Listen for one today.",
        "Asking early isn't timid; it keeps more roads open. Small troubles hate attention: they shrink under it.",
      ],
    },
  },
  {
    number: 82,
    rarity: "凡",
    level: "中",
    theme: "hold",
    zh: {
      title: "勾践尝胆",
      poem: ["一枚苦胆挂床头", "起坐先尝再下楼", "莫把苦心都作恨", "扶犁先看稻花稠"],
      interpretation:
        "记得苦，是为了把日子过好，不是为了一直苦下去。今天做一件让自己变强的小事，然后认真吃点甜的。",
      story:
        "越王勾践战败后回国，把苦胆挂在座位旁，坐卧饮食都尝一尝，提醒自己不忘。他亲自耕种，与百姓同甘共苦，国家终于复兴。",
      glimpses: [
        "苦只尝一口，尝完就下地干活。记性是用来走路的，不是用来坐在那里难过的。",
        "他把苦胆挂在床头，也把稻子种在门外。苦的旁边，记得放一样会长的东西。",
      ],
    },
    en: {
      title: "King Goujian Tastes Gall",
      poem: [
        "A bitter gall hangs by his bed;",
        "he tastes it first, then starts the day.",
        "Don't let it all turn into hate:",
        "hold the plow, look how thick the rice blooms.",
      ],
      interpretation:
        "We remember the bitter to live better, not to stay bitter. Do one small thing today that makes you stronger, and then enjoy something sweet.",
      story:
        "Defeated, King Goujian of Yue hung a gallbladder by his seat and tasted it daily so as not to forget. He plowed with his own hands, and his country recovered.",
      glimpses: [
        "One taste of bitterness, and off to the field. Memory is for walking with, and not for sitting there in sorrow.",
        "He hung the gall by his bed, and he planted rice outside the door. Beside something bitter, keep something that grows.",
      ],
    },
  },
  {
    number: 83,
    rarity: "妙",
    level: "上",
    theme: "speak",
    zh: {
      title: "弦高犒师",
      poem: ["十二肥牛一路铃", "忽逢秦甲过孤城", "从容献上君王礼", "一个商人退万兵"],
      interpretation:
        "你比自己想的更会临场应变。今天遇到突然的事，先微笑，慢半拍，用手边有的东西接住它，再赶紧告诉该知道的人。",
      story:
        "秦军要偷袭郑国，郑国商人弦高在路上遇见，假称奉国君之命，送上十二头牛慰劳，又派人回国报信。秦军以为郑国有备，就退了。",
      glimpses: [
        "他赶着牛，本来是去做买卖的，那天却做成了一件更大的事。手边寻常的东西，在对的时候也能派上大用场。",
        "一个人站在大军前面，先稳稳地行了个礼。脸上稳住了，心就跟着稳了。",
      ],
    },
    en: {
      title: "Xian Gao's Twelve Oxen",
      poem: [
        "Twelve fat oxen, bells all the way,",
        "then suddenly the troops of Qin.",
        "He calmly offers them: “My king's regards.”",
        "One merchant turns ten thousand back.",
      ],
      interpretation:
        "You're quicker on your feet than you think. If something surprises you today, smile, take half a beat, meet it with what's at hand, and tell those who need to know.",
      story:
        "Qin's army was marching to surprise Zheng. The merchant Xian Gao met it, presented his oxen as a royal gift, and sent word home. Thinking Zheng was ready, Qin withdrew.",
      glimpses: [
        "He was on his way to sell those oxen and ended up doing something greater. Ordinary things can do a lot at the right moment.",
        "Alone before an army, he first made a calm bow. Steady your face, and your heart will follow.",
      ],
    },
  },
  {
    number: 84,
    rarity: "凡",
    level: "上",
    theme: "together",
    zh: {
      title: "伯乐相马",
      poem: ["盐车沉重过高坡", "瘦马低头汗似河", "有客脱衣来盖上", "仰天一叫震山阿"],
      interpretation:
        "被看见的那一刻，人会有力气。今天对一个默默出力的人，说出你看见了什么，越具体越好；你也值得站到懂行的人面前。",
      story:
        "《战国策》说，一匹千里马老了，拉着盐车上太行山，累得走不动。伯乐见了，脱下衣服盖在它身上，马仰头长鸣。",
      glimpses: [
        "衣服不重，盖上去的时候，马却抬起了头。有时候人要的不是帮手，是有人看见他累。",
        "它拉着盐车，也还是千里马。今天做着不合身的活，不说明你只能做这个。",
      ],
    },
    en: {
      title: "Bo Le and the Salt Cart",
      poem: [
        "A heavy salt cart climbs the slope.",
        "The thin horse hangs its head and streams.",
        "A stranger lays his coat on it:",
        "it lifts its head and shakes the hills.",
      ],
      interpretation:
        "Being seen gives strength. Tell somebody who works quietly what you've noticed, the more precisely the better. You too deserve to stand before people who know.",
      story:
        "An old thoroughbred was hauling salt up the Taihang Mountains and could go no farther. Bo Le wept and covered it with his coat, and it raised its head and neighed.",
      glimpses: [
        "A coat weighs little, and the horse lifted its head. Sometimes we don't need help so much as somebody who sees that we're tired.",
        "Even in front of a salt cart it was a thoroughbred. If today's work doesn't fit you, that doesn't mean it's all you can do.",
      ],
    },
  },
  {
    number: 85,
    rarity: "凡",
    level: "中上",
    theme: "together",
    zh: {
      title: "千里鹅毛",
      poem: ["天鹅洗罢入云间", "只剩白毛在手边", "千里迢迢还送上", "轻轻一片重如山"],
      interpretation:
        "礼物轻一点没关系，心意到了就重。今天把那件准备了半截的小东西送出去，附上一句你自己的话。",
      story:
        "相传唐代有位使者带天鹅进京，路上替它洗澡，天鹅飞走，只落下一根羽毛。他如实写诗说明，把羽毛送到，仍受到厚待。",
      glimpses: [
        "他本来可以找个借口不去，却带着一根羽毛走完了剩下的路。把实话也放进礼物里，礼物就重了。",
        "天鹅飞走了，心意没有飞走。没能送成的那份大礼，小小地送一次也行。",
      ],
    },
    en: {
      title: "A Feather from Afar",
      poem: [
        "The swan, fresh washed, is in the clouds.",
        "One white feather stays in his hand.",
        "He brings it still, a thousand miles,",
        "so light, and weighing like a hill.",
      ],
      interpretation:
        "A gift may be light if the thought has weight. Hand over that small half-ready thing today, with one sentence of your own.",
      story:
        "A Tang envoy, it's said, let his swan bathe on the way to court, and it flew off. He delivered the one feather left and a poem that told the truth, and was well received.",
      glimpses: [
        "He could have found an excuse and stayed away. He brought one feather instead. Put the truth into a gift, and it gains weight.",
        "The swan flew off; the kindness didn't. If you couldn't give the great present, give a small one.",
      ],
    },
  },
  {
    number: 86,
    rarity: "妙",
    level: "上",
    theme: "rest",
    zh: {
      title: "太白邀月",
      poem: ["一壶春酒坐花前", "客未来时月到肩", "影在地边随我舞", "三人同醉不须钱"],
      interpretation:
        "一个人的时候也可以热闹。今晚不急着找人填满空档，泡杯喝的，放首歌，和自己好好待一会儿。",
      story:
        "李白有诗《月下独酌》，写他在花间独自饮酒，没有人陪，就举杯邀请月亮，加上自己的影子，正好凑成三个人。",
      glimpses: [
        "没有客人，他就把杯子举给了月亮。孤单这件事，有时换个说法，就成了请客。",
        "影子不会说话，可一直跟着跳。今晚也让身体动一动，它陪了你一整天。",
      ],
    },
    en: {
      title: "Li Bai Invites the Moon",
      poem: [
        "A jug of spring wine among flowers.",
        "No guest, but moonlight on my shoulder.",
        "My shadow dances at my feet:",
        "three of us drunk, and nothing to pay.",
      ],
      interpretation:
        "You can be good company for yourself. Don't rush to fill the gap tonight. Make something warm to drink, put on a song, and stay a while with the one who's there.",
      story:
        "In “Drinking Alone by Moonlight,” Li Bai has nobody to drink with, so he lifts his cup to the moon, and with his shadow they are three.",
      glimpses: [
        "There were no guests, so he raised his cup to the moon. Loneliness, put another way, can be a party.",
        "A shadow doesn't talk, but it kept on dancing. Let your body move a little tonight. It has been with you all day.",
      ],
    },
  },
  {
    number: 87,
    rarity: "凡",
    level: "中上",
    theme: "together",
    zh: {
      title: "雪中送炭",
      poem: ["风雪敲门夜正长", "阶前一担炭成筐", "不知送者名和姓", "炉火红红满面光"],
      interpretation:
        "帮忙要趁冷的时候。想一想最近谁有点难，今天送一样马上用得上的：一顿饭、一小时，或一句“我在”。",
      story:
        "《宋史》说，宋太宗时有一年大雪严寒，他派人给京城里孤苦贫困的人送去钱、米和木炭，让他们熬过寒冬。",
      glimpses: [
        "送炭的人没有等雪停。最暖的帮忙，常常就是来得早了一点。",
        "一筐炭烧不了整个冬天，却够过最冷的那一夜。你能给的哪怕不多，也可以刚好够。",
      ],
    },
    en: {
      title: "Charcoal in the Snow",
      poem: [
        "Snow knocks; the night is long.",
        "On the step there stands a basket of charcoal.",
        "Nobody knows the giver's name;",
        "the stove glows red on every face.",
      ],
      interpretation:
        "Help counts when it's cold. Think who's having a hard time and bring something they can use at once: a meal, an hour, or “I'm here.”",
      story:
        "One bitter, snowy winter, Emperor Taizong of Song had money, rice and charcoal taken to the poor and lonely people of his capital.",
      glimpses: [
        "Whoever brought the charcoal didn't wait for the snow to end. The warmest help is often just a little early.",
        "One basket won't last all winter, but it gets a family through the coldest night. What you can give may be little, and just enough.",
      ],
    },
  },
  {
    number: 88,
    rarity: "凡",
    level: "中",
    theme: "release",
    zh: {
      title: "退避三舍",
      poem: ["当年一诺在心间", "战鼓无声退远川", "让过几程天地阔", "恩情还罢再扬鞭"],
      interpretation:
        "退一步，有时是为了把话说清、把情还清。今天的争执里先让一次，说明这是还你的；之后该坚持的再坚持。",
      story:
        "晋文公流亡时受楚王款待，答应日后若两军相遇，先退九十里。城濮之战，他果真退兵三舍，守住了承诺，也打了胜仗。",
      glimpses: [
        "他退的时候，队伍是整齐的。知道自己为什么退，退也有退的样子。",
        "多年前许下的一句话，他记得比谁都清楚。还清了，往前的步子才轻。",
      ],
    },
    en: {
      title: "Retreating Ninety Li",
      poem: [
        "A promise from those years still holds:",
        "the drums fall silent; they draw back.",
        "A few days' march, and the world is wide.",
        "The kindness is repaid; now ride.",
      ],
      interpretation:
        "A step back can settle a debt and clear the air. Give way once in today's argument, and say that you owed them this. After that, stand where you need to stand.",
      story:
        "In exile, Duke Wen of Jin promised the king of Chu to draw back ninety li if their armies ever met. At Chengpu he kept his word, and then he won.",
      glimpses: [
        "His ranks stayed in order as they drew back. When you know why you're giving way, you can do it in style.",
        "He remembered that old promise better than anybody. Once it was kept, the way forward felt light.",
      ],
    },
  },
  {
    number: 89,
    rarity: "凡",
    level: "中上",
    theme: "learn",
    zh: {
      title: "王冕画荷",
      poem: ["牛背书包雨后天", "一湖荷叶水珠圆", "三张画坏重磨墨", "湖里花残纸上妍"],
      interpretation:
        "画坏的那几张都算数。今天把上次没做好的再做一遍，只改一处；身边就有好老师，比如雨后的一片叶子。",
      story:
        "元末王冕少时替人放牛。《儒林外史》写他雨后见湖中荷花好看，就学着画，起初不像，画了三个月，荷花像刚从湖里摘来。",
      glimpses: [
        "前几张画得不像，荷花也没有生气，第二天照样开。你练的那样东西，也会等着你。",
        "没有先生教，他就请一池荷花当先生。今天挑一样东西，多看三分钟，它会教你一点。",
      ],
    },
    en: {
      title: "Wang Mian Paints the Lotus",
      poem: [
        "Schoolbag on a buffalo, after rain;",
        "a lake of leaves with beads of water.",
        "Three sheets are spoiled; he grinds new ink:",
        "the lake fades, and the paper blooms.",
      ],
      interpretation:
        "The spoiled sheets count. Do over what didn't work last time and change one thing only. Good teachers are near: a leaf after rain will do.",
      story:
        "Wang Mian herded cattle as a boy. The novel The Scholars tells how he saw lotus after rain and began to paint them, badly for a while. In three months they looked freshly picked.",
      glimpses: [
        "The first sheets looked nothing like it, and the lotus didn't mind. It bloomed again the next day. What you're practicing will wait for you too.",
        "He had no teacher, so he asked a pond of lotus. Look at one thing three minutes longer today. It will teach you something.",
      ],
    },
  },
  {
    number: 90,
    rarity: "凡",
    level: "中",
    theme: "speak",
    zh: {
      title: "触龙说赵",
      poem: ["老臣慢步到宫前", "先问君家饭可甜", "说到孩儿同落泪", "难题化在手炉边"],
      interpretation:
        "难谈的事，从关心对方开始，就不那么难了。今天先问一句吃得好不好、睡得好不好，听完，再说你想说的那件。",
      story:
        "赵太后不肯让小儿子去齐国做人质，谁劝就骂谁。老臣触龙先聊饮食起居，再谈怎样才算疼爱孩子，太后自己想通了。",
      glimpses: [
        "他走得慢，屋里的火气也就跟着慢了下来。今天进门以前，也慢三步。",
        "说到后来，两个人说的是同一件心事。谈不下去的时候，找找你们都疼的那个人。",
      ],
    },
    en: {
      title: "Chu Long Talks to the Queen",
      poem: [
        "The old man slowly comes to court",
        "and asks her first, “Are you eating well?”",
        "They speak of children, and both weep:",
        "by the hand-warmer the trouble melts.",
      ],
      interpretation:
        "Hard talks get easier when they begin with care. Ask first today how they're eating and sleeping, listen to the answer, and then say what you came to say.",
      story:
        "The queen of Zhao wouldn't send her youngest son away as a hostage. Old Chu Long chatted about food and health, then about loving one's children, and she agreed.",
      glimpses: [
        "He came in slowly, and the anger in the room slowed down with him. Take three slow steps before you go in today.",
        "In the end, both were talking about the same care. When a talk gets stuck, look for the person you both love.",
      ],
    },
  },
  {
    number: 91,
    rarity: "凡",
    level: "下下",
    theme: "speak",
    zh: {
      title: "烽火戏诸侯",
      poem: ["一笑烽烟万马来", "诸侯摇首下高台", "真烟起处无人信", "信字如苗慢慢栽"],
      interpretation:
        "信任伤过，还能一点点种回来。今天不做大保证，只把一件小事说到做到；要是有句玩笑伤了人，轻轻说声对不起。",
      story:
        "《史记》说，幽王为了逗褒姒一笑，点起报警的烽火，诸侯赶来才知道受骗。后来敌人真的来了，再点烽火，没有人肯信。",
      glimpses: [
        "烽火台下，草也会重新长出来。不被相信的日子不好过，可每守住一次小约定，就绿一寸。",
        "那一笑很短，后来的路很长。你要是也有一件后悔的事，不用一次补完，今天补一点就好。",
      ],
    },
    en: {
      title: "The Beacon Fires",
      poem: [
        "A laugh, a beacon, and ten thousand horses;",
        "the lords go down and shake their heads.",
        "When true smoke rises, none believe.",
        "Trust is a seedling: plant it slowly.",
      ],
      interpretation:
        "Trust that was hurt can grow back. Make no great vows today; keep one small word. If a joke of yours has stung somebody, say sorry, gently.",
      story:
        "To make Bao Si laugh, King You of Zhou lit the alarm beacons, and his lords came for nothing. When enemies really came, he lit them again, and nobody believed him.",
      glimpses: [
        "Grass grows back, even below the beacon tower. Not being believed is hard, but every small promise you keep turns another inch green.",
        "The laugh was short, and the road after it long. If you regret something too, you don't have to make up for it all at once. A little today will do.",
      ],
    },
  },
  {
    number: 92,
    rarity: "凡",
    level: "中",
    theme: "begin",
    zh: {
      title: "周处除害",
      poem: ["乡里逢他绕路逃", "深山射虎水擒蛟", "回村听见敲锣贺", "才把长弓换纸毫"],
      interpretation:
        "听到不好听的真话，先疼一下，然后就自由了。今天改一个别人提过两次的小毛病，从最容易的那个开始。",
      story:
        "晋代周处年轻时横行乡里，和猛虎、蛟龙并称三害。他除掉虎和蛟回来，发现乡人正庆贺他死了，这才悔悟，拜师改过。",
      glimpses: [
        "锣鼓敲得那么高兴，他站在村口，忽然长大了。让人难堪的那一刻，有时是最好的一位老师。",
        "能打老虎的力气，后来用来读书了。你那股让人头疼的劲，换个地方使，就是本事。",
      ],
    },
    en: {
      title: "Zhou Chu and the Three Plagues",
      poem: [
        "The village has three plagues; he's one.",
        "He kills the tiger, then the dragon,",
        "comes home to gongs: they think he's dead.",
        "So he trades his bow for paper and brush.",
      ],
      interpretation:
        "An unwelcome truth stings, and then it frees you. Change one small habit that people have mentioned twice, beginning with the easiest.",
      story:
        "Villagers counted wild young Zhou Chu as a plague beside a tiger and a river dragon. He killed both and found people celebrating his own death. He changed his life.",
      glimpses: [
        "The gongs sounded so cheerful, and there at the gate he suddenly grew up. An embarrassing moment is sometimes the best of teachers.",
        "The strength that beat a tiger went into books. That stubborn energy of yours is a talent once it's pointed elsewhere.",
      ],
    },
  },
  {
    number: 93,
    rarity: "凡",
    level: "上",
    theme: "speak",
    zh: {
      title: "破镜重圆",
      poem: ["镜破城倾各半边", "相期灯市小摊前", "街头忽有人来问", "两片铜光恰好圆"],
      interpretation:
        "断开的线索，还有一头在对方手里。今天给失去联系的人留一句话，不问为什么，只说你还记得哪一件小事。",
      story:
        "南朝陈亡国时，徐德言和妻子乐昌公主各拿半面铜镜，约定正月十五在市上卖镜相寻。后来两半镜子对上，夫妻团聚。",
      glimpses: [
        "镜子分开的时候，没有人知道还能不能合上，可他们约好了日子。有个日子，心就有地方等。",
        "半面镜子照不全一张脸，却认得出另外半面。也有人认得你缺的那一角。",
      ],
    },
    en: {
      title: "The Broken Mirror",
      poem: [
        "The city falls; each keeps one half.",
        "They'll meet at a stall on Lantern Night.",
        "Somebody stops and asks the price:",
        "two bits of bronze, and it is round.",
      ],
      interpretation:
        "The other end of a broken thread is still in somebody's hand. Leave a line today for a person you lost touch with. Don't ask why; say what small thing you remember.",
      story:
        "When the state of Chen fell, Xu Deyan and his wife each kept half a mirror, to be offered for sale at the Lantern Festival. The halves met, and so did they.",
      glimpses: [
        "When the mirror was broken, nobody knew if it would ever be whole, but they had agreed on a day. With a date, the heart has somewhere to wait.",
        "Half a mirror doesn't show a whole face, but it knows its other half. Somebody recognizes the piece that you're missing, too.",
      ],
    },
  },
  {
    number: 94,
    rarity: "凡",
    level: "中",
    theme: "hold",
    zh: {
      title: "曾子杀猪",
      poem: ["娘去街头儿要随", "哄他归后肉香飞", "父亲挽袖真开灶", "小小一言不可亏"],
      interpretation:
        "随口说的话，孩子和朋友都会当真。今天想起一句“改天”，把它变成具体的日子，或者老实说这次做不到。",
      story:
        "《韩非子》说，曾子的妻子上街，哄孩子说回来杀猪给他吃。她回来说只是玩笑，曾子却真杀了猪，说不能教孩子骗人。",
      glimpses: [
        "孩子不一定记得那顿肉，却会记得父亲真的生了火。你说到做到的样子，有人正在看。",
        "最容易忘的，是哄人的话。翻一翻最近说过的“下次”，哪一句还有人在等？",
      ],
    },
    en: {
      title: "Zengzi Keeps a Promise",
      poem: [
        "She's off to market; the boy wants to come.",
        "“Stay, and there'll be pork tonight.”",
        "His father rolls his sleeves and lights the stove:",
        "a little word is still a word.",
      ],
      interpretation:
        "Children and friends believe what we say in passing. Recall one “some other time,” and give it a date today, or say honestly that you can't.",
      story:
        "Zengzi's wife told their crying son that there would be pork when she came back. It was only talk, but Zengzi cooked the pig. Children, he said, learn from us.",
      glimpses: [
        "The boy may forget the meal, but not that his father really lit the stove. Somebody is watching how you keep your word.",
        "The words we forget fastest are the ones that calmed someone down. Look through your recent “next times.” Who's still waiting for one?",
      ],
    },
  },
  {
    number: 95,
    rarity: "凡",
    level: "中",
    theme: "rest",
    zh: {
      title: "空城抚琴",
      poem: ["城门大敞扫街忙", "楼上先生一炷香", "指下无风弦不乱", "尘烟退到远山旁"],
      interpretation:
        "越是四面都在催，越先把自己的呼吸调匀。今天开口或回消息以前，慢慢喝一口水，再用平常的声音说话。",
      story:
        "《三国演义》里，司马懿大军压境，诸葛亮城中无兵，便大开城门，让人扫街，自己在城楼上焚香弹琴。司马懿疑有埋伏，退兵而去。",
      glimpses: [
        "琴声传出去很远，手心里说不定也有汗。稳不是不怕，是怕着也把曲子弹完。",
        "城门越是关紧，外面的人越想进来。今天有人追问你，不妨大大方方，把门开着说。",
      ],
    },
    en: {
      title: "The Empty City",
      poem: [
        "Gates wide open; they sweep the street.",
        "Upstairs, one man and incense smoke.",
        "Under his fingers not a string is troubled:",
        "the dust withdraws to distant hills.",
      ],
      interpretation:
        "When everything is pushing, steady your own breath first. Before you speak or reply today, drink a slow sip of water, and then use your ordinary voice.",
      story:
        "In Romance of the Three Kingdoms, Zhuge Liang, without troops, opens his gates and plays the zither on the wall. Sima Yi suspects a trap and leads his army away.",
      glimpses: [
        "The music carried far, and perhaps his palms were wet. Being calm isn't being unafraid. It's playing to the end anyway.",
        "The tighter a gate is shut, the more people want to get in. If somebody presses you today, try talking with the gates open.",
      ],
    },
  },
  {
    number: 96,
    rarity: "凡",
    level: "中",
    theme: "release",
    zh: {
      title: "许由洗耳",
      poem: ["天下推来不动情", "颍河洗耳水清清", "牵牛老友朝前去", "走到滩头草更青"],
      interpretation:
        "不是每个好机会都归你。今天对一件看着风光、其实不想做的事说声谢谢、不去，然后留意自己有没有松一口气。",
      story:
        "《高士传》说，尧想把天下让给许由，他不愿听，到颍水边洗耳朵。朋友巢父牵牛来喝水，嫌水脏，就把牛牵到上游去。",
      glimpses: [
        "他不是看不起那件大事，只是知道自己要什么。拒绝得清楚，比答应得勉强更让人放心。",
        "河水把那句话带走了，耳朵里又是鸟叫。今天听多了的那些，也去洗一洗，哪怕只是洗个脸。",
      ],
    },
    en: {
      title: "Xu You Washes His Ears",
      poem: [
        "They offer him the world; he isn't moved.",
        "He rinses his ears in the clear Ying.",
        "A friend leads his calf farther on:",
        "up by the shallows, the grass is greener.",
      ],
      interpretation:
        "Not every fine offer is yours. Say “thank you, no” today to something that looks splendid and that you don't want, and notice if you breathe more easily.",
      story:
        "When Emperor Yao offered him the realm, Xu You went to wash his ears in the river. His friend Chaofu led his calf upstream, away from that water.",
      glimpses: [
        "He didn't look down on that great office; he just knew what he wanted. A clear no is more reassuring than a reluctant yes.",
        "The river carried the words off, and he heard birds again. Rinse away what you've heard too much of today, if only by washing your face.",
      ],
    },
  },
  {
    number: 97,
    rarity: "凡",
    level: "中上",
    theme: "rest",
    zh: {
      title: "梅妻鹤子",
      poem: ["孤山三百树寒梅", "客至童儿放鹤飞", "湖上主人抬眼望", "轻摇一桨暗香回"],
      interpretation:
        "喜欢清静不是孤僻，是知道自己怎么充电。今天给朋友一个找得到你的暗号，其余时间安心做自己的事。",
      story:
        "宋代林逋隐居西湖孤山，种梅养鹤，终身不娶。他常乘小船出游，有客来时，童子放鹤飞起，他看见了就划船回来。",
      glimpses: [
        "鹤一飞，他就知道该回家了。你也可以有这样一只鹤：一个不常响、响了就一定接的铃声。",
        "三百棵梅树，够一个人忙一整年。有事可忙，有花可等，清静就不会变成冷清。",
      ],
    },
    en: {
      title: "Plum Trees and a Crane",
      poem: [
        "Three hundred winter plums on Lone Hill.",
        "A guest! The boy lets fly the crane.",
        "Out on the lake his master looks up:",
        "one stroke, and he rows home through scent.",
      ],
      interpretation:
        "To like quiet isn't to shun people; you know how you recharge. Give friends one sure way to reach you, and be at peace with your own things the rest of the day.",
      story:
        "The poet Lin Bu lived by West Lake with his plum trees and cranes. When a guest came while he was out in his boat, a boy let a crane fly, and he rowed home.",
      glimpses: [
        "When the crane flew up, he knew it was time to go home. Have a crane of your own: a ringtone that's rare and always answered.",
        "Three hundred plum trees keep a man busy all year. With work to do and blossoms to wait for, quiet doesn't turn into loneliness.",
      ],
    },
  },
  {
    number: 98,
    rarity: "凡",
    level: "中",
    theme: "learn",
    zh: {
      title: "文王演易",
      poem: ["羑里高墙七度春", "几根蓍草数晨昏", "门虽锁住天难锁", "六画排开一片云"],
      interpretation:
        "暂时动不了的日子，正好把想法理清楚。今天用一张纸，画出眼前这件事的几种走法，不选，只是看见。",
      story: "《史记》说，周文王被商纣王囚禁在羑里。相传他在狱中七年推演八卦，写成了《周易》的卦辞。",
      glimpses: [
        "墙很高，他看的是墙上面那片天。出不去的日子里，心可以先出去走一圈。",
        "几根草秆排来排去，排出了许多条路。觉得只剩一条路的时候，再排一次。",
      ],
    },
    en: {
      title: "King Wen Casts the Changes",
      poem: [
        "Seven springs within Youli's walls;",
        "by yarrow stalks he counts the days.",
        "A door can be locked, but not the sky:",
        "six lines laid out, and there's a cloud.",
      ],
      interpretation:
        "Days when you can't move are good for getting things clear. Take a sheet of paper and draw the ways this could go. Don't choose yet; just see them.",
      story:
        "King Wen of Zhou was held captive at Youli by the last king of Shang. Tradition says that he worked out the sixty-four hexagrams there.",
      glimpses: [
        "The walls were high; he looked at the sky above them. On days when you can't get out, let your mind take a walk first.",
        "A few stalks, laid this way and that, made many roads. When only one seems left, lay them out again.",
      ],
    },
  },
  {
    number: 99,
    rarity: "凡",
    level: "中上",
    theme: "speak",
    zh: {
      title: "王勃作序",
      poem: ["少年路过赣江秋", "满座推辞笔未收", "写到落霞孤鹜句", "主人含笑下高楼"],
      interpretation:
        "机会递过来时，先接住再紧张。今天有人问“谁来”，就说我试试；准备不用周全，写好第一句就能往下走。",
      story:
        "王勃路过南昌，正逢滕王阁盛宴。主人请宾客作序，众人推辞，他却提笔就写。写到“落霞与孤鹜齐飞”，满座叹服。",
      glimpses: [
        "大家都在客气，只有他当真了。别人递过来的那支笔，也许真的是想让你写。",
        "他不过是路过，却把名字留在了那座楼上。今天顺路遇见的事，也值得好好做。",
      ],
    },
    en: {
      title: "Wang Bo Writes the Preface",
      poem: [
        "A youth comes by the Gan in autumn.",
        "All guests decline the brush; he doesn't.",
        "Then, “sunset clouds fly with a lone wild duck”:",
        "their host comes down the stairs and smiles.",
      ],
      interpretation:
        "When a chance is passed to you, take it first and be nervous after. If somebody asks who'll do it, say you'll try. One good first sentence is preparation enough.",
      story:
        "At a feast in the Pavilion of Prince Teng, all the guests politely declined to write the preface. Young Wang Bo took the brush, and the hall was amazed.",
      glimpses: [
        "Everyone was being polite, and he alone took it seriously. The brush you're offered may really be meant for you.",
        "He was only passing through, and his name has stayed with that tower. What you meet on the way today deserves your best as well.",
      ],
    },
  },
  {
    number: 100,
    rarity: "凡",
    level: "上",
    theme: "release",
    zh: {
      title: "青牛出关",
      poem: ["函谷清晨紫气浓", "青牛缓步载仙翁", "守关求下五千字", "留在人间看不穷"],
      interpretation:
        "走以前，留一点有用的给后来的人。今天把一件事交接清楚，写成几行说明；写完合上，轻轻松松出门去。",
      story:
        "《史记》说，老子见周朝衰落，西行出关。守关的尹喜请他写下所学，他留下五千多字，就是《道德经》，然后离去。",
      glimpses: [
        "他什么也没带走，只留下一卷书。轻轻松松离开的人，多半把该说的都说了。",
        "要是没有人在关口开口求他，那五千字就不会有。遇见懂得多的人，记得问一声再放他走。",
      ],
    },
    en: {
      title: "The Ox Leaves the Pass",
      poem: [
        "At Hangu, dawn and purple mist.",
        "An old man rides his slow dark ox.",
        "The keeper asks; he leaves five thousand words:",
        "the world hasn't finished reading yet.",
      ],
      interpretation:
        "Before you go, leave something useful to those who come after. Hand one matter over properly today in a few written lines. Then close the folder and step out lightly.",
      story:
        "Leaving the declining house of Zhou, Laozi came to the pass. Its keeper begged him to write down what he knew. He wrote the Daodejing and rode on.",
      glimpses: [
        "He took nothing along and left one book. Those who go lightly have mostly said what they had to say.",
        "If nobody at the pass had asked, those five thousand words wouldn't exist. When you meet somebody who knows a lot, ask before you let them go.",
      ],
    },
  },
];
