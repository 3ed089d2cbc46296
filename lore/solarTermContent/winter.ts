/*
 * Supplies the six winter records that close the merged content, at positions 18 to 23 once the
 * three earlier seasons have added six each. The sequence runs across the turn of the year: 立冬 to
 * 冬至 fall in November and December, 小寒 and 大寒 in January. The last two still belong at the end,
 * because the content counts from the start of spring and not from January. Sorting this array by
 * the month in dateHint would put them first and break the order the test expects.
 */
import type { BaseRecord } from "./record";

/**
 * The second pentad of 小雪 has ten characters, the most allowed, and 护腰护膝 under 小寒 has four, the
 * fewest for a health tip. The English proverb about a good snow is 33 characters long, again the
 * minimum, so cutting a word from it fails the test. A couplet may end in a question mark as well
 * as a full stop, which the poem of 小雪 needs for its last line. Only poems must be unique: the tip
 * 中午晒晒后背 stands under both 小雪 and 冬至. The sun moves from 225° to 300° in steps of 15°, one step
 * short of where spring begins.
 */
export const winterTerms: BaseRecord[] = [
  {
    name: "立冬",
    pinyin: "lì dōng",
    nameEn: "Start of Winter",
    dateHint: "11月7-8日",
    season: "冬",
    brief: "收好粮食，也收好自己的力气。",
    meaningEn:
      "Winter means the end of the work: everything is stored away. The sun reaches 225°, the first thin ice forms in the north, and people, like the fields, are allowed to rest.",
    sanhou: ["一候水始冰", "二候地始冻", "三候雉入大水为蜃"],
    sanhouEn: [
      "First pentad: water begins to freeze",
      "Second pentad: the ground begins to harden",
      "Third pentad: pheasants dive into the sea and become oysters",
    ],
    customs: ["补冬", "吃饺子", "开酿黄酒", "迎冬", "香草沐浴"],
    customsEn: [
      "Mending the winter: a rich hot meal for the whole family",
      "Eating dumplings where one season hands over to the next",
      "Starting the year's yellow rice wine (Shaoxing)",
      "The old court rite of meeting the winter in the north",
      "Bathing in chrysanthemum and honeysuckle water (Zhejiang)",
    ],
    health: ["早睡晚起，等太阳", "羊肉配白萝卜", "每天开窗一会儿", "帽子围巾厚袜都别省"],
    legendEn:
      "On the day winter began, says the Book of Rites, the Son of Heaven led his ministers to the northern suburbs to meet it. When he came home he rewarded the families of those who had died for the country and gave help to orphans and widows. The Han emperor Wen is said to have handed out padded jackets. So the season opened with those who feel the cold most, and families still put a hot soup before the old and the young.",
    poem: {
      title: "赠刘景文",
      dynasty: "宋",
      author: "苏轼",
      content: "荷尽已无擎雨盖，菊残犹有傲霜枝。\n一年好景君须记，最是橙黄橘绿时。",
    },
    poemNoteEn:
      "Su Shi tells a friend that the best of the year is now, when oranges turn gold and tangerines are green.",
    proverb: ["立冬补冬，补嘴空", "重阳无雨看立冬，立冬无雨一冬干"],
    proverbEn: [
      "Feed yourself up at the Start of Winter, and fill an empty mouth.",
      "No rain at the Start of Winter, no rain all winter.",
    ],
  },
  {
    name: "小雪",
    pinyin: "xiǎo xuě",
    nameEn: "Minor Snow",
    dateHint: "11月22-23日",
    season: "冬",
    brief: "天欲雪，正好生炉温酒。",
    meaningEn:
      "It is cold enough for snow, but not yet for much of it. The sun stands at 240°, fruit trees get their coats of straw, cabbages go down to the cellar, and lamps are lit early.",
    sanhou: ["一候虹藏不见", "二候天气上升地气下降", "三候闭塞而成冬"],
    sanhouEn: [
      "First pentad: rainbows go into hiding",
      "Second pentad: heaven's breath rises and earth's breath sinks",
      "Third pentad: all is closed, and winter sets in",
    ],
    customs: ["腌寒菜", "做腊肉香肠", "吃糍粑", "晒鱼干", "吃刨汤"],
    customsEn: [
      "Salting cabbage in big jars",
      "Curing bacon and sausages",
      "Eating pounded rice cakes",
      "Drying fish in the sea wind (Taiwan)",
      "Pork feast with the neighbors after the slaughter (Tujia people)",
    ],
    health: ["中午晒晒后背", "黑豆核桃煮粥", "腊味配新鲜菜", "进门先脱外套"],
    legendEn:
      "One snowy day in the fourth century, the statesman Xie An was talking about books with the children of the family when the snow began to drive. What is it like, he asked, all this white confusion? Like salt thrown into the air, said a nephew, more or less. Not as good, said his niece Xie Daoyun, as willow down rising on the wind. Xie An laughed aloud. A woman who writes well is still said to have the gift of the willow down.",
    poem: {
      title: "问刘十九",
      dynasty: "唐",
      author: "白居易",
      content: "绿蚁新醅酒，红泥小火炉。\n晚来天欲雪，能饮一杯无？",
    },
    poemNoteEn:
      "Bai Juyi has new wine, a small red stove and a sky full of snow, and asks a friend to come over.",
    proverb: ["小雪雪满天，来年必丰年", "小雪铲白菜，大雪铲菠菜"],
    proverbEn: [
      "A sky full of snow at Minor Snow brings a year of plenty.",
      "Cut cabbage at Minor Snow and spinach at Major Snow.",
    ],
  },
  {
    name: "大雪",
    pinyin: "dà xuě",
    nameEn: "Major Snow",
    dateHint: "12月6-8日",
    season: "冬",
    brief: "雪落下来，给麦田盖上被子。",
    meaningEn:
      "Snow is likelier now, and it stays. The sun is at 255°, northern rivers freeze over, and the winter wheat sleeps under a white quilt that keeps it warm and waters it in spring.",
    sanhou: ["一候鹖鴠不鸣", "二候虎始交", "三候荔挺出"],
    sanhouEn: [
      "First pentad: the night-calling bird falls silent",
      "Second pentad: tigers begin to mate",
      "Third pentad: iris blades push up through the cold",
    ],
    customs: ["腌肉风干", "看封河", "喝红薯粥", "打雪仗", "吃羊肉进补"],
    customsEn: [
      "Salting meat and hanging it under the eaves",
      "Going to see the frozen river",
      "Sweet potato porridge behind a closed door (Shandong)",
      "Snowball fights",
      "Mutton stew against the cold",
    ],
    health: ["护好头颈和脚", "路滑走小步", "床头放杯水", "烧炉记得留窗缝"],
    legendEn:
      "Wang Huizhi, a son of the great calligrapher, woke one night to find the world white. He called for wine, looked out at the snow, and suddenly missed his friend Dai Kui, who lived far up the river. He took a small boat at once and traveled all night. At Dai's gate, in the morning, he turned around and went home. Why? they asked. I came because I was in the mood, he said, and the mood was satisfied. Why must I see Dai?",
    poem: {
      title: "江雪",
      dynasty: "唐",
      author: "柳宗元",
      content: "千山鸟飞绝，万径人踪灭。\n孤舟蓑笠翁，独钓寒江雪。",
    },
    poemNoteEn: "Liu Zongyuan, far from the capital, draws one old man fishing in a world emptied by snow.",
    proverb: ["瑞雪兆丰年", "冬天麦盖三层被，来年枕着馒头睡"],
    proverbEn: [
      "A good snow promises a good year.",
      "Three quilts of snow on the wheat, and next year you sleep on loaves.",
    ],
  },
  {
    name: "冬至",
    pinyin: "dōng zhì",
    nameEn: "Winter Solstice",
    dateHint: "12月21-23日",
    season: "冬",
    brief: "最长的夜过后，光往回走。",
    meaningEn:
      "After the longest night of the year, the light turns back. The sun stands at 270°, over the Tropic of Capricorn; people count nine times nine days from here until spring.",
    sanhou: ["一候蚯蚓结", "二候麋角解", "三候水泉动"],
    sanhouEn: [
      "First pentad: earthworms curl into knots",
      "Second pentad: milu deer shed their antlers",
      "Third pentad: springs stir under the ground",
    ],
    customs: ["吃饺子", "吃汤圆", "祭祖", "画九九消寒图", "给长辈送鞋袜"],
    customsEn: [
      "Dumplings in the north",
      "Sweet rice balls in the south",
      "Offerings to the ancestors",
      "Coloring one plum petal a day for eighty-one days",
      "Giving shoes and socks to parents and grandparents",
    ],
    health: ["早睡，少应酬", "七八分饱最舒服", "中午晒晒后背", "晚上热水泡脚"],
    legendEn:
      "The physician Zhang Zhongjing came home from office in a bitter winter and saw the poor by the river with frostbitten ears. He put up a tent and a great pot, boiled mutton with warming herbs, chopped it fine, and folded it into pieces of dough shaped like ears. Everyone got a bowl of broth with two of them. They grew warm all over, and their ears healed. That, people say, is why we eat dumplings on the shortest day.",
    poem: {
      title: "小至",
      dynasty: "唐",
      author: "杜甫",
      content:
        "天时人事日相催，冬至阳生春又来。\n刺绣五纹添弱线，吹葭六琯动浮灰。\n岸容待腊将舒柳，山意冲寒欲放梅。\n云物不殊乡国异，教儿且覆掌中杯。",
    },
    poemNoteEn:
      "Du Fu feels the light return at midwinter: willows about to loosen, plum trees about to bloom.",
    proverb: ["冬至不端饺子碗，冻掉耳朵没人管", "干净冬至邋遢年"],
    proverbEn: [
      "No dumplings at the solstice? Then don't complain when your ears drop off.",
      "A dry Winter Solstice, a muddy New Year.",
    ],
  },
  {
    name: "小寒",
    pinyin: "xiǎo hán",
    nameEn: "Minor Cold",
    dateHint: "1月5-7日",
    season: "冬",
    brief: "三九天里，梅花先开了口。",
    meaningEn:
      "It is called minor, yet in the north it is often the coldest time of all. The sun is at 285°, rivers bear a man's weight, and in the south the wintersweet is already in flower.",
    sanhou: ["一候雁北乡", "二候鹊始巢", "三候雉始雊"],
    sanhouEn: [
      "First pentad: wild geese turn toward the north",
      "Second pentad: magpies begin to build",
      "Third pentad: pheasants call to each other",
    ],
    customs: ["喝腊八粥", "泡腊八蒜", "探梅", "吃菜饭", "吃糯米饭"],
    customsEn: [
      "Laba porridge of grains, beans and dried fruit",
      "Pickling garlic in vinegar until it turns green",
      "Going out to look for the first plum blossom",
      "Rice cooked with greens and salted pork (Nanjing)",
      "Sticky rice with sausage (Guangdong)",
    ],
    health: ["护腰护膝", "热粥加姜和红枣", "动到微热就停", "热水袋隔布再用"],
    legendEn:
      "The eighth of the twelfth month often falls in this term. After years of fasting Siddhartha collapsed by a river, and a herd girl revived him with milk and rice. He sat down under a tree and on this day, tradition says, he woke as the Buddha. Monasteries cooked porridge to remember it and shared it with whoever passed. In Song Kaifeng it held seven treasures and five flavors; at home people put in whatever beans and nuts they had.",
    poem: {
      title: "寒夜",
      dynasty: "宋",
      author: "杜耒",
      content: "寒夜客来茶当酒，竹炉汤沸火初红。\n寻常一样窗前月，才有梅花便不同。",
    },
    poemNoteEn: "Du Lei has no wine for his winter guest, only tea, and a plum branch that changes the moon.",
    proverb: ["小寒胜大寒，常见不稀罕", "腊七腊八，冻掉下巴"],
    proverbEn: [
      "Minor Cold colder than Major Cold? Nothing rare about that.",
      "The seventh and eighth of the last month freeze your chin off.",
    ],
  },
  {
    name: "大寒",
    pinyin: "dà hán",
    nameEn: "Major Cold",
    dateHint: "1月20-21日",
    season: "冬",
    brief: "冷到尽头，春天就在隔壁。",
    meaningEn:
      "The last term of the year is the cold at its end. The sun stands at 300°, ice reaches the middle of the ponds, and every house is being swept, for the New Year is close.",
    sanhou: ["一候鸡乳", "二候征鸟厉疾", "三候水泽腹坚"],
    sanhouEn: [
      "First pentad: hens begin to brood",
      "Second pentad: birds of prey strike hard and fast",
      "Third pentad: ponds are frozen to the middle",
    ],
    customs: ["祭灶送灶王", "扫尘", "蒸年糕", "赶年集", "做尾牙"],
    customsEn: [
      "Seeing the Kitchen God off to heaven",
      "Sweeping the whole house",
      "Steaming New Year cakes",
      "Shopping at the last big market of the year",
      "The year-end dinner a boss gives the staff",
    ],
    health: ["糯米红枣驱寒", "少喝一杯酒，多喝汤", "回家温水洗手洗脸", "每晚早点躺下"],
    legendEn:
      "For a year the Kitchen God has sat by the stove and seen everything: who was kind, who wasted food. On the twenty-third or twenty-fourth of the last month he goes up to heaven to report. So families offer him sticky malt candy, to sweeten his words or at least to glue his teeth together. Say good things up there, they ask, and bring good luck back. On New Year's Eve his new picture goes up on the wall.",
    poem: {
      title: "逢雪宿芙蓉山主人",
      dynasty: "唐",
      author: "刘长卿",
      content: "日暮苍山远，天寒白屋贫。\n柴门闻犬吠，风雪夜归人。",
    },
    poemNoteEn:
      "Liu Changqing, a guest on a snowy hill, hears a dog bark at the gate: someone is coming home.",
    proverb: ["大寒见三白，农人衣食足", "过了大寒，又是一年"],
    proverbEn: [
      "Three snowfalls at Major Cold, and the farmer is fed and clothed.",
      "Once Major Cold is past, another year begins.",
    ],
  },
];
