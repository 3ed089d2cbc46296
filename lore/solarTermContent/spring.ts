/*
 * Supplies the six spring records that open the merged content, each with its short Chinese texts
 * and their English counterparts. The index spreads this array before the other three, then uses
 * each record's name to look up the long Chinese texts and the English health tip and lay them
 * over it. The name is therefore a join key and must match the calendar's spelling exactly. Array
 * order becomes key order in the merged object, so 立春 has to stay first and the rest must follow
 * the calendar.
 */
import type { BaseRecord } from "./record";

/**
 * Chinese and English lists run in the same order: the third custom of 立春, 戴春幡, is the third
 * English line about silk banners. Insert, move or delete in both at once, and keep three pentads,
 * five customs, four health tips and two proverbs per term. Health has no English list here
 * because healthEn is joined later by name. The sun's position in meaningEn grows by 15° a term,
 * from 315° at 立春 to 345° at 惊蛰, then starts again at 0° at 春分 and ends at 30° at 谷雨.
 */
export const springTerms: BaseRecord[] = [
  {
    name: "立春",
    pinyin: "lì chūn",
    nameEn: "Start of Spring",
    dateHint: "2月3-5日",
    season: "春",
    brief: "东风初到，一年从这里重新数起。",
    meaningEn:
      "Spring begins on the calendar well before it can be felt. The sun reaches 315°, the soil softens under the frost, and farmers sort their seed and mend their tools for the year.",
    sanhou: ["一候东风解冻", "二候蛰虫始振", "三候鱼陟负冰"],
    sanhouEn: [
      "First pentad: the east wind thaws the ground",
      "Second pentad: sleeping insects begin to stir",
      "Third pentad: fish rise and carry the ice on their backs",
    ],
    customs: ["鞭春牛", "吃春饼咬春", "戴春幡", "迎春神句芒", "贴宜春字"],
    customsEn: [
      "Whipping the clay ox, to set the plowing going",
      "Biting the spring: thin pancakes rolled around fresh greens",
      "Wearing little silk banners and swallows in the hair",
      "Welcoming Goumang, the spirit of spring",
      "Posting the words Fair Spring on the door",
    ],
    health: ["早起散步，衣带宽松", "多吃韭菜、豆芽、春笋", "下身晚减衣", "少动怒，多舒展"],
    legendEn:
      "Two thousand years ago the court went out to the eastern suburbs to meet the spring, and towns set an ox of clay and a plowman outside the gate to tell everyone that the season had turned. Later a man dressed as Goumang, the spirit of spring, struck the ox with a bright whip until it broke. People scrambled for the pieces: a lump of that clay, thrown on your own field, promised a good year.",
    poem: {
      title: "立春偶成",
      dynasty: "宋",
      author: "张栻",
      content: "律回岁晚冰霜少，春到人间草木知。\n便觉眼前生意满，东风吹水绿参差。",
    },
    poemNoteEn:
      "Zhang Shi, a Song philosopher, sees the east wind ruffle green water on the first day of spring.",
    proverb: ["立春一年端，种地早盘算", "立春晴，雨水匀"],
    proverbEn: [
      "The year begins with the Start of Spring, so plan your fields early.",
      "A clear Start of Spring means well-spaced rain.",
    ],
  },
  {
    name: "雨水",
    pinyin: "yǔ shuǐ",
    nameEn: "Rain Water",
    dateHint: "2月18-20日",
    season: "春",
    brief: "雪化作雨，细细落进土里。",
    meaningEn:
      "Snow turns to rain, and the rain is soft enough to sink in. With the sun at 330°, winter wheat and rapeseed turn green again, and farmers spread fertilizer ahead of the next shower.",
    sanhou: ["一候獭祭鱼", "二候候雁北", "三候草木萌动"],
    sanhouEn: [
      "First pentad: otters lay out their fish like offerings",
      "Second pentad: wild geese fly north",
      "Third pentad: grass and trees put out buds",
    ],
    customs: ["回娘屋送罐罐肉", "拉保保认干亲", "爆糯谷占稻色", "填仓节添新粮", "元宵观灯"],
    customsEn: [
      "Married daughters take home a pot of stewed meat (Sichuan)",
      "Finding a child a godparent by stopping a passer-by (Sichuan)",
      "Popping glutinous rice to foretell the harvest (South China)",
      "Topping up the grain jars on Granary Day",
      "Walking out to see the Lantern Festival lights",
    ],
    health: ["早餐喝小米山药粥", "少吃生冷油腻", "护好腿脚和后背", "湿鞋湿袜及时换"],
    legendEn:
      "The first five days are named after the otter. When the ice breaks up it catches more fish than it can eat and lays them side by side on the bank, as if making an offering. The Tang poet Li Shangyin was famous for poems full of learned allusions, and he wrote with open books spread all around him. Song readers teased him as an otter with its fish, and a writer who piles up quotations is still called one today.",
    poem: {
      title: "春夜喜雨",
      dynasty: "唐",
      author: "杜甫",
      content:
        "好雨知时节，当春乃发生。\n随风潜入夜，润物细无声。\n野径云俱黑，江船火独明。\n晓看红湿处，花重锦官城。",
    },
    poemNoteEn: "Du Fu, living in Chengdu, thanks a night rain that knows its season and makes no sound.",
    proverb: ["春雨贵如油", "雨水有雨庄稼好"],
    proverbEn: ["Spring rain is as precious as oil.", "Rain on the day of Rain Water, good crops all year."],
  },
  {
    name: "惊蛰",
    pinyin: "jīng zhé",
    nameEn: "Awakening of Insects",
    dateHint: "3月5-7日",
    season: "春",
    brief: "春雷一响，地下的都醒了。",
    meaningEn:
      "The first thunder is said to wake everything that slept underground. The sun stands at 345°, peach trees flower, and in the north the soil has thawed deep enough to harrow.",
    sanhou: ["一候桃始华", "二候仓庚鸣", "三候鹰化为鸠"],
    sanhouEn: [
      "First pentad: peach trees begin to flower",
      "Second pentad: the oriole sings",
      "Third pentad: hawks turn into cuckoos, or so it seemed",
    ],
    customs: ["吃梨", "炒豆吃炒虫", "蒙鼓皮", "祭白虎", "二月二剃龙头"],
    customsEn: [
      "Eating a pear to soothe the throat",
      "Roasting beans until they jump like insects in the pan",
      "Stretching new skins on drums, in honor of the thunder god",
      "Feeding the paper White Tiger, to keep quarrels away (Guangdong)",
      "A haircut on the day the dragon raises its head",
    ],
    health: ["梨生吃蒸煮都好", "晨起伸臂转腰", "午间闭眼一刻钟", "花粉多时戴口罩"],
    legendEn:
      "The term was once called Opening of the Burrows. Then, in the second century BC, a prince named Liu Qi became emperor of the Han, and Qi was the very word for opening. No one might write the name of a ruler, so the scribes put jing, to startle, in its place, and a door gently opened became a crash of thunder. The old name had already traveled with the calendar, and Japan prints it to this day.",
    poem: {
      title: "观田家",
      dynasty: "唐",
      author: "韦应物",
      content: "微雨众卉新，一雷惊蛰始。\n田家几日闲，耕种从此起。",
    },
    poemNoteEn:
      "Wei Yingwu of the Tang hears the first thunder and knows the farmers' few days of rest are over.",
    proverb: ["过了惊蛰节，春耕不能歇", "惊蛰不耙地，好比蒸馍走了气"],
    proverbEn: [
      "Once the insects wake, the spring plowing cannot rest.",
      "Fields left unharrowed now lose moisture like a steamer losing steam.",
    ],
  },
  {
    name: "春分",
    pinyin: "chūn fēn",
    nameEn: "Spring Equinox",
    dateHint: "3月20-22日",
    season: "春",
    brief: "昼夜一样长，春天刚好过半。",
    meaningEn:
      "Day and night are equal, and spring is half over. The sun crosses the equator at 0°, swallows come back to last year's eaves, and the winter wheat begins to shoot up.",
    sanhou: ["一候玄鸟至", "二候雷乃发声", "三候始电"],
    sanhouEn: [
      "First pentad: the swallows return",
      "Second pentad: thunder finds its voice",
      "Third pentad: the first lightning",
    ],
    customs: ["竖蛋", "放风筝", "吃春菜", "送春牛图", "粘雀子嘴"],
    customsEn: [
      "Standing an egg on its end",
      "Flying kites in the first steady wind",
      "Eating wild spring greens in a clear soup (South China)",
      "Giving neighbors a picture of the spring ox and the farming dates",
      "Sticky rice balls set out in the fields to glue the sparrows' beaks",
    ],
    health: ["冷热搭配，不大补", "菠菜春笋正当季", "睡醒时辰固定", "放风筝，看远处"],
    legendEn:
      "The dark bird of old songs is the swallow. A lady called Jiandi was bathing by a river when a swallow dropped an egg; she swallowed it and bore Xie, from whom the kings of Shang were descended. Heaven bade the dark bird come down and bear the Shang, says the Book of Songs. So when the swallows returned, the king went out of the city to pray for children, and a nest under the roof is good luck still.",
    poem: {
      title: "春分日",
      dynasty: "五代宋初",
      author: "徐铉",
      content:
        "仲春初四日，春色正中分。\n绿野徘徊月，晴天断续云。\n燕飞犹个个，花落已纷纷。\n思妇高楼晚，歌声不可闻。",
    },
    poemNoteEn:
      "Xu Xuan, who served the Southern Tang and then the Song, sees the spring divided down the middle.",
    proverb: ["春分麦起身，一刻值千金", "春分有雨是丰年"],
    proverbEn: [
      "At the equinox the wheat stands up, and every quarter hour is gold.",
      "Rain at the Spring Equinox makes a year of plenty.",
    ],
  },
  {
    name: "清明",
    pinyin: "qīng míng",
    nameEn: "Pure Brightness",
    dateHint: "4月4-6日",
    season: "春",
    brief: "天清地明，想念与踏青同行。",
    meaningEn:
      "A day for the dead and for fresh air, both at once. The sun is at 15°, everything looks washed, and families sweep the graves, then walk out over the new grass.",
    sanhou: ["一候桐始华", "二候田鼠化为鴽", "三候虹始见"],
    sanhouEn: [
      "First pentad: the paulownia begins to flower",
      "Second pentad: voles turn into quail, as people believed",
      "Third pentad: the first rainbows appear",
    ],
    customs: ["扫墓祭祖", "踏青", "吃青团", "插柳戴柳", "荡秋千"],
    customsEn: [
      "Sweeping the graves and remembering the family's dead",
      "Walking out over the new grass",
      "Eating green rice balls colored with mugwort",
      "Putting willow twigs on the door and in the hair",
      "Playing on swings",
    ],
    health: ["青团难消化，尝一两个", "鞋要合脚，水要带够", "春茶淡饮", "想念谁，就说一说"],
    legendEn:
      "Prince Chong'er of Jin was starving in exile when his follower Jie Zitui cut flesh from his own leg to make him soup. After nineteen years abroad the prince became a duke and rewarded everyone but Jie, who had gone into the hills with his mother. To bring him out the duke set fire to the woods, and Jie died holding on to a tree. In remorse the duke forbade all fires on these days. The cold meals have merged with Qingming, the day of graves.",
    poem: {
      title: "清明",
      dynasty: "唐",
      author: "杜牧",
      content: "清明时节雨纷纷，路上行人欲断魂。\n借问酒家何处有？牧童遥指杏花村。",
    },
    poemNoteEn: "Du Mu asks a herdboy the way to an inn in the drizzle; every schoolchild knows these lines.",
    proverb: ["清明前后，种瓜点豆", "植树造林，莫过清明"],
    proverbEn: [
      "Around Pure Brightness, plant your melons and beans.",
      "For planting trees, no time is better than Pure Brightness.",
    ],
  },
  {
    name: "谷雨",
    pinyin: "gǔ yǔ",
    nameEn: "Grain Rain",
    dateHint: "4月19-21日",
    season: "春",
    brief: "雨生百谷，春天最后一程。",
    meaningEn:
      "The last term of spring brings the rain that raises the hundred grains. With the sun at 30°, rice seedlings go into the paddies, the last spring tea is picked, and peonies open.",
    sanhou: ["一候萍始生", "二候鸣鸠拂其羽", "三候戴胜降于桑"],
    sanhouEn: [
      "First pentad: duckweed begins to grow",
      "Second pentad: the calling cuckoo preens its wings",
      "Third pentad: hoopoes settle on the mulberry trees",
    ],
    customs: ["喝谷雨茶", "赏牡丹", "吃香椿", "渔家祭海", "祭仓颉"],
    customsEn: [
      "Drinking tea picked on the very day",
      "Going to see the peonies",
      "Eating the young leaves of the toon tree",
      "Fishing villages make offerings to the sea before the boats go out",
      "Honoring Cangjie, who invented writing",
    ],
    health: ["薏米赤豆煮粥", "香椿先焯水再吃", "别久坐湿凉石阶", "微汗即止"],
    legendEn:
      "Cangjie, scribe to the Yellow Emperor, studied the tracks of birds and beasts and made from them the first written signs. On that day, an old book says, millet fell from the sky like rain and the ghosts wept in the night. People in Baishui, in Shaanxi, believe that this was the first Grain Rain. Every year on this day they carry offerings to his temple, to give thanks both for bread and for memory.",
    poem: {
      title: "谢中上人寄茶",
      dynasty: "唐",
      author: "齐己",
      content:
        "春山谷雨前，并手摘芳烟。\n绿嫩难盈笼，清和易晚天。\n且招邻院客，试煮落花泉。\n地远劳相寄，无来又隔年。",
    },
    poemNoteEn:
      "The monk Qi Ji thanks a friend for tea that was picked on a spring hill just before this day.",
    proverb: ["清明断雪，谷雨断霜", "谷雨有雨棉花肥"],
    proverbEn: [
      "Pure Brightness ends the snow, Grain Rain ends the frost.",
      "Rain on Grain Rain fattens the cotton.",
    ],
  },
];
