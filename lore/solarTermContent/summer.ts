/*
 * Supplies the six summer records, which the index places straight after spring, so they take
 * positions 6 to 11 in the merged content. The test derives the season from that position: 6 / 6
 * and 11 / 6 both round down to 1, which selects 夏. Moving a record to another season's array
 * therefore breaks the calendar order even if its own season field is right. Each name should
 * occur once across the four arrays, since the merge builds an object and a repeated key keeps
 * only the later record.
 */
import type { BaseRecord } from "./record";

/**
 * Several texts here sit right at the limits the test sets. The poem title 晓出净慈寺送林子方 has the full
 * nine characters, and the second proverb of 夏至 has fifteen, counted as 7 + 1 + 7 with its comma,
 * so neither can grow. A poem's line break falls after a couplet, not after each verse: 大暑 has
 * eight verses on four lines, the other five poems have four verses on two. In 赤日几时过，清风无处寻。 the
 * part before the full stop is 5 + 1 + 5 = 11 characters, within the allowed 9 to 15.
 */
export const summerTerms: BaseRecord[] = [
  {
    name: "立夏",
    pinyin: "lì xià",
    nameEn: "Start of Summer",
    dateHint: "5月5-7日",
    season: "夏",
    brief: "樱桃红了，夏天在门外站定。",
    meaningEn:
      "Summer is announced, though only the far south can feel it. The sun reaches 45°, whatever was sown in spring has grown tall, and the weeds have grown even faster.",
    sanhou: ["一候蝼蝈鸣", "二候蚯蚓出", "三候王瓜生"],
    sanhouEn: [
      "First pentad: mole crickets chirp",
      "Second pentad: earthworms come up",
      "Third pentad: the wild cucumber vine climbs",
    ],
    customs: ["立夏称人", "斗蛋", "吃乌米饭", "尝三鲜", "喝七家茶"],
    customsEn: [
      "Weighing everyone in the family on a big steelyard",
      "Egg fights: knock two boiled eggs together, the whole one wins",
      "Eating rice dyed black with leaves",
      "Tasting the first cherries, fava beans and green plums",
      "Brewing one pot from tea begged of seven neighbors",
    ],
    health: ["中午补个小觉", "莲子黄瓜新蚕豆", "出汗后喝温水", "别对着空调吹"],
    legendEn:
      "After lunch on this day families south of the Yangtze hang a great steelyard from a beam and weigh everyone, from the baby to the grandmother. The story goes that when the kingdom of Shu had fallen, its last ruler was kept in Luoyang. The chieftain Meng Huo had promised to look after him, so he came every year on this day and put him on the scales. To avoid trouble the court fed its prisoner well on rice with peas.",
    poem: {
      title: "客中初夏",
      dynasty: "宋",
      author: "司马光",
      content: "四月清和雨乍晴，南山当户转分明。\n更无柳絮因风起，惟有葵花向日倾。",
    },
    poemNoteEn:
      "Sima Guang, historian of the Song, finds early summer in one flower that leans toward the sun.",
    proverb: ["立夏三天遍地锄", "立夏不下，犁耙高挂"],
    proverbEn: [
      "Three days into summer, there is a hoe in every field.",
      "No rain at the Start of Summer, and the plow hangs idle on the wall.",
    ],
  },
  {
    name: "小满",
    pinyin: "xiǎo mǎn",
    nameEn: "Grain Buds",
    dateHint: "5月20-22日",
    season: "夏",
    brief: "麦粒将满未满，恰好。",
    meaningEn:
      "The wheat is nearly full, and nearly is the point. The sun stands at 60°; in the north the grains swell, in the south the paddies fill with water, and there is no term called Completely Full.",
    sanhou: ["一候苦菜秀", "二候靡草死", "三候麦秋至"],
    sanhouEn: [
      "First pentad: sow thistle comes into flower",
      "Second pentad: the delicate grasses wither",
      "Third pentad: the wheat has its autumn",
    ],
    customs: ["祭车神", "动三车", "祈蚕", "吃苦菜", "看麦梢黄"],
    customsEn: [
      "Offerings to the spirit of the waterwheel",
      "Starting up the three wheels: water, oil press and silk reel",
      "Praying for the silkworms on their birthday",
      "Eating bitter greens",
      "Daughters go home to ask how the wheat is ripening (Shaanxi)",
    ],
    health: ["苦瓜冬瓜绿豆", "少油少甜少冰", "被褥趁晴晒", "忙到八分就歇"],
    legendEn:
      "In the temple of a duke of Lu, Confucius saw a vessel that hung crooked. It had stood beside the ruler's seat, said the keeper, as a warning. Confucius had a pupil pour in water. Empty, it leaned; half full, it hung straight; full to the brim, it tipped over and spilled everything. Is there anything, he sighed, that is full and does not overturn? The calendar has Minor Heat and Major Heat, but after Grain Buds it leaves the cup unfilled.",
    poem: {
      title: "乡村四月",
      dynasty: "宋",
      author: "翁卷",
      content: "绿遍山原白满川，子规声里雨如烟。\n乡村四月闲人少，才了蚕桑又插田。",
    },
    poemNoteEn:
      "Weng Juan finds no one idle in the fourth month: the silkworms are done, and the rice is waiting.",
    proverb: ["小满小满，麦粒渐满", "小满不满，麦有一险"],
    proverbEn: [
      "Grain Buds, Grain Buds: the wheat fills out bit by bit.",
      "If the grain is not filling by now, the wheat is at risk.",
    ],
  },
  {
    name: "芒种",
    pinyin: "máng zhòng",
    nameEn: "Grain in Ear",
    dateHint: "6月5-7日",
    season: "夏",
    brief: "一边收麦，一边插秧。",
    meaningEn:
      "Two urgent jobs share one name: cut the bearded wheat, plant the late rice. The sun reaches 75°, plums ripen, and along the Yangtze the long rains are about to set in.",
    sanhou: ["一候螳螂生", "二候鵙始鸣", "三候反舌无声"],
    sanhouEn: [
      "First pentad: mantises hatch by the dozen",
      "Second pentad: the shrike begins to call",
      "Third pentad: the mocking thrush falls silent",
    ],
    customs: ["饯送花神", "煮青梅", "安苗祈丰收", "打泥巴仗", "包粽子赛龙舟"],
    customsEn: [
      "Seeing off the flower spirits",
      "Stewing green plums with sugar",
      "Settling the seedlings: steamed dough shaped like crops (Anhui)",
      "Mud fights among newlyweds and friends after planting (Guizhou)",
      "Wrapping rice dumplings and racing dragon boats",
    ],
    health: ["酸梅汤放温再喝", "大汗擦干再洗澡", "食物当天吃完", "按时吃饭，午间躺一躺"],
    legendEn:
      "When Grain in Ear had come, the flowers were over, and girls gave their spirits a farewell party. In Dream of the Red Chamber the young ladies weave tiny carriages from petals and willow twigs, fold banners out of silk, and tie them to every tree until the whole garden flutters. Only Lin Daiyu slips away from the fun. She buries the fallen petals and sings over them the most famous lament in the novel.",
    poem: {
      title: "时雨",
      dynasty: "宋",
      author: "陆游",
      content: "时雨及芒种，四野皆插秧。\n家家麦饭美，处处菱歌长。",
    },
    poemNoteEn:
      "Lu You, home in his village, hears songs from the water while every field is planted with rice.",
    proverb: ["芒种不种，再种无用", "芒种忙，麦上场"],
    proverbEn: [
      "What is not planted at Grain in Ear need not be planted at all.",
      "Grain in Ear is busy: the wheat goes to the threshing floor.",
    ],
  },
  {
    name: "夏至",
    pinyin: "xià zhì",
    nameEn: "Summer Solstice",
    dateHint: "6月21-22日",
    season: "夏",
    brief: "白昼最长，影子最短。",
    meaningEn:
      "This is the longest day, and from here the light begins to shrink. The sun stands at 90°, over the Tropic of Cancer, yet the real heat is still to come, stored up in the ground.",
    sanhou: ["一候鹿角解", "二候蜩始鸣", "三候半夏生"],
    sanhouEn: [
      "First pentad: the deer shed their antlers",
      "Second pentad: cicadas strike up",
      "Third pentad: the crow-dipper herb sprouts in the shade",
    ],
    customs: ["吃夏至面", "尝新麦", "祭地", "送扇子和脂粉", "数夏九九"],
    customsEn: [
      "Eating cool noodles",
      "Tasting the new wheat",
      "The emperor's sacrifice to the Earth, at an altar north of Beijing",
      "Giving fans and face powder against the heat",
      "Counting off nine times nine days of summer",
    ],
    health: ["午睡二十分钟", "凉面配姜丝蒜末", "正午少晒太阳", "心躁时数十次呼吸"],
    legendEn:
      "At Dengfeng in Henan stands a stone where, they say, the Duke of Zhou measured the noon shadow of a pole eight feet high. On this day it was only a foot and a half long, and he concluded that he had found the center of the world. Tang astronomers rebuilt the stone so cleverly that at noon on the solstice its shadow falls wholly on its own base. Local people call it the tower without a shadow.",
    poem: {
      title: "夏至日作",
      dynasty: "唐",
      author: "权德舆",
      content: "璇枢无停运，四序相错行。\n寄言赫曦景，今日一阴生。",
    },
    poemNoteEn: "Quan Deyu sends word to the blazing sun: today the first breath of the dark is born.",
    proverb: ["吃过夏至面，一天短一线", "夏至不锄根边草，如同养下毒蛇咬"],
    proverbEn: [
      "After the solstice noodles, each day is shorter by a thread.",
      "Leave a weed at the root now, and you are raising a snake.",
    ],
  },
  {
    name: "小暑",
    pinyin: "xiǎo shǔ",
    nameEn: "Minor Heat",
    dateHint: "7月6-8日",
    season: "夏",
    brief: "热才起头，先把心静下来。",
    meaningEn:
      "The heat has begun in earnest, but it has not reached its peak. The sun is at 105°, the plum rains end, and the first of the three hottest stretches of the year is close.",
    sanhou: ["一候温风至", "二候蟋蟀居壁", "三候鹰始鸷"],
    sanhouEn: [
      "First pentad: warm winds arrive",
      "Second pentad: crickets shelter in the walls",
      "Third pentad: young hawks learn to strike",
    ],
    customs: ["尝新米", "六月六晒书晒衣", "头伏吃饺子", "吃藕", "吃伏羊"],
    customsEn: [
      "Tasting the first new rice, with a bowl for the ancestors",
      "Airing books and clothes on the sixth of the sixth month",
      "Dumplings on the first of the dog days",
      "Eating lotus root",
      "Mutton soup in the heat, to sweat it out (Xuzhou)",
    ],
    health: ["冷气调到二十六度", "睡时盖住肚子", "清晨傍晚再活动", "话慢一点说"],
    legendEn:
      "On the way home from India, the story says, the monk Xuanzang lost his scriptures in a river. He fished them out and spread them page by page on the rocks, and the day they dried was the sixth of the sixth month. Ever since, temples have opened their libraries on that day to air the books. Families carry out quilts, winter coats and wedding clothes as well: an hour in this sun, and no moth will touch them for a year.",
    poem: {
      title: "晓出净慈寺送林子方",
      dynasty: "宋",
      author: "杨万里",
      content: "毕竟西湖六月中，风光不与四时同。\n接天莲叶无穷碧，映日荷花别样红。",
    },
    poemNoteEn: "Yang Wanli sees a friend off at West Lake, where green lotus leaves run on to meet the sky.",
    proverb: ["小暑大暑，上蒸下煮", "小暑热得透，大暑凉飕飕"],
    proverbEn: [
      "Minor Heat, Major Heat: steamed from above, boiled from below.",
      "If Minor Heat is scorching, Major Heat will be cool.",
    ],
  },
  {
    name: "大暑",
    pinyin: "dà shǔ",
    nameEn: "Major Heat",
    dateHint: "7月22-24日",
    season: "夏",
    brief: "热到尽头，庄稼却长得正欢。",
    meaningEn:
      "These are the hottest days of the year, and the rice loves them. The sun stands at 120°, storms come nearly every afternoon, and farmers start before dawn for a few cool hours.",
    sanhou: ["一候腐草为萤", "二候土润溽暑", "三候大雨时行"],
    sanhouEn: [
      "First pentad: rotting grass turns into fireflies",
      "Second pentad: the soil is damp and the air is steam",
      "Third pentad: great rains pass through",
    ],
    customs: ["送大暑船", "喝伏茶", "吃仙草", "晒伏姜", "吃半年圆"],
    customsEn: [
      "Sending a painted boat out to sea with the summer's illnesses (Taizhou)",
      "Free herb tea for passers-by at the roadside",
      "Eating grass jelly (Guangdong)",
      "Sunning ginger with brown sugar",
      "Half-year rice balls, pink and white (Taiwan)",
    ],
    health: ["每小时喝几口温水", "正午前后不出门", "独居老人多问一声", "头晕恶心立刻降温"],
    legendEn:
      "People once believed that fireflies were born of rotting grass. In the Jin dynasty a poor boy named Che Yin often had no oil for his lamp, so on summer nights he caught a few dozen fireflies, put them in a bag of white silk, and read by their light. He rose to be a minister. We know today that the insects only lay their eggs in damp grass, but a bag of fireflies still stands for anyone who studies hard with little.",
    poem: {
      title: "大暑",
      dynasty: "宋",
      author: "曾几",
      content:
        "赤日几时过，清风无处寻。\n经书聊枕籍，瓜李漫浮沉。\n兰若静复静，茅茨深又深。\n炎蒸乃如许，那更惜分阴。",
    },
    poemNoteEn:
      "Zeng Ji finds no breeze anywhere, so he dozes among his books while melons float in cool water.",
    proverb: ["大暑不暑，五谷不鼓", "大暑不割禾，一天少一箩"],
    proverbEn: [
      "If Major Heat is not hot, the grain will not fill.",
      "Rice left uncut at Major Heat loses a basket a day.",
    ],
  },
];
