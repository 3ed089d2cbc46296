/*
 * Supplies the texts for the six solar terms of autumn as plain records, in the order of the
 * calendar from early August to late October. Nothing is computed here; the BaseRecord type checks
 * the shape of each record, but not that its languages agree. Chinese and English lists belong
 * together by position: the three pentads, the five customs and the two proverbs each have their
 * translation at the same index. An item added, dropped or moved in one list therefore has to be
 * added, dropped or moved in the other.
 */
import type { BaseRecord } from "./record";

/**
 * Not every field has a counterpart: health is in Chinese only, legendEn in English only, and a
 * poem stays in Chinese with a short English note. meaningEn says more than brief and names the
 * sun's longitude, which grows by 15° from record to record, from 135° to 210°. dateHint is text
 * to be read, a span of days because the exact day shifts with the year, so it can't tell when a
 * term begins. The \n in a poem's content parts its lines, two in some poems and four in others,
 * and is lost where blanks are collapsed.
 */
export const autumnTerms: BaseRecord[] = [
  {
    name: "立秋",
    pinyin: "lì qiū",
    nameEn: "Start of Autumn",
    dateHint: "8月7-9日",
    season: "秋",
    brief: "暑热还在，风里先有一丝凉。",
    meaningEn:
      "Autumn arrives as a first cool thread in the wind, while the dog days go on. The sun reaches 135°, rice and beans form their grain, and one good soaking is worth a month of work.",
    sanhou: ["一候凉风至", "二候白露降", "三候寒蝉鸣"],
    sanhouEn: [
      "First pentad: cool winds arrive",
      "Second pentad: white mist settles at dawn",
      "Third pentad: the autumn cicada sings",
    ],
    customs: ["贴秋膘", "啃西瓜咬秋", "戴楸叶", "悬秤称人", "晒秋"],
    customsEn: [
      "Putting autumn fat back on with a good meat dish",
      "Biting the autumn: the last watermelon of the year",
      "Wearing a catalpa leaf cut into a flower",
      "Weighing yourself again, to see what the summer took",
      "Drying chilies, corn and pumpkins on the roofs (Wuyuan)",
    ],
    health: ["进补别急，先养肠胃", "梨和百合润喉", "西瓜减量", "夜里搭条薄被"],
    legendEn:
      "The Song court let a tree announce the autumn. Before the day a parasol tree was set up below the great hall. When the exact moment came, the court astronomer, in full dress, stepped forward and called out: Autumn has come! At his voice, it is said, one or two leaves let go and drifted down. One leaf falls from the parasol tree, people still say, and the whole world knows that it is autumn.",
    poem: {
      title: "立秋",
      dynasty: "宋",
      author: "刘翰",
      content: "乳鸦啼散玉屏空，一枕新凉一扇风。\n睡起秋声无觅处，满阶梧叶月明中。",
    },
    poemNoteEn:
      "Liu Han wakes on a cool pillow, looks for the sound of autumn, and finds leaves in the moonlight.",
    proverb: ["立秋三场雨，秕稻变成米", "早上立了秋，晚上凉飕飕"],
    proverbEn: [
      "Three rains after the Start of Autumn turn empty husks to rice.",
      "Autumn comes in the morning, and by evening there is a chill.",
    ],
  },
  {
    name: "处暑",
    pinyin: "chǔ shǔ",
    nameEn: "End of Heat",
    dateHint: "8月22-24日",
    season: "秋",
    brief: "暑气到此止步，天高了一层。",
    meaningEn:
      "The heat has come to a stop, though the afternoons have not heard yet. The sun is at 150°, millet and sorghum ripen, and the fishing boats put out again after the summer's closed season.",
    sanhou: ["一候鹰乃祭鸟", "二候天地始肃", "三候禾乃登"],
    sanhouEn: [
      "First pentad: hawks lay out birds like offerings",
      "Second pentad: heaven and earth turn grave",
      "Third pentad: the grain is ripe",
    ],
    customs: ["放河灯", "中元祭祖", "开渔出海", "吃鸭子", "出游迎秋"],
    customsEn: [
      "Setting lamps afloat on the river",
      "Offerings to the ancestors at the Ghost Festival",
      "The fishing fleet leaves harbor together",
      "Eating duck, said to cool what the summer heated",
      "Going out of town to meet the autumn",
    ],
    health: ["每晚早睡一刻钟", "银耳莲藕鸭汤", "出门带件薄外衣", "收起凉席"],
    legendEn:
      "The fifteenth of the seventh month falls close to this term. A Buddhist scripture tells of Mulian, who saw his dead mother starving in the world of ghosts; every bite he sent her turned to burning coals. The Buddha told him to feed the monks with a hundred dishes on this day, and she was set free. Later people put candles in lotus lamps and set them on the river, a little light for those they miss.",
    poem: {
      title: "初秋",
      dynasty: "唐",
      author: "孟浩然",
      content: "不觉初秋夜渐长，清风习习重凄凉。\n炎炎暑退茅斋静，阶下丛莎有露光。",
    },
    poemNoteEn: "Meng Haoran notices that the nights are longer and that the heat has quietly left his hut.",
    proverb: ["处暑满地黄，家家修廪仓", "处暑雨，粒粒皆是米"],
    proverbEn: [
      "At End of Heat the fields are gold, and every house mends its barn.",
      "Rain at End of Heat: every drop a grain of rice.",
    ],
  },
  {
    name: "白露",
    pinyin: "bái lù",
    nameEn: "White Dew",
    dateHint: "9月7-9日",
    season: "秋",
    brief: "清晨的草叶上，有了白色的凉。",
    meaningEn:
      "The nights are cool enough now to leave white dew on the grass. The sun is at 165°, birds gather and fly south, cotton bursts its pods, and summer shirts go back into the drawer.",
    sanhou: ["一候鸿雁来", "二候玄鸟归", "三候群鸟养羞"],
    sanhouEn: [
      "First pentad: wild geese arrive",
      "Second pentad: swallows go home",
      "Third pentad: all the birds lay in their stores",
    ],
    customs: ["喝白露茶", "酿白露米酒", "太湖祭禹王", "收清露", "吃龙眼"],
    customsEn: [
      "Drinking autumn tea, fuller than that of spring",
      "Brewing White Dew rice wine (Hunan)",
      "Honoring Yu the Great on an island in Lake Tai",
      "Gathering dew in a dish before sunrise",
      "Eating longans, one bowl for a warm winter (Fuzhou)",
    ],
    health: ["盖好肚脐肩头脚踝", "早晚一碗热粥", "瓜果别冰着吃", "太阳出来再运动"],
    legendEn:
      "The fishermen of Lake Tai call Yu the Great their Bodhisattva of the Waterways. When he came here to tame the floods, they say, a giant turtle was whipping up the waves. He caught it and pinned it down under a small island in the middle of the lake, and boats have been safe ever since. Every year at White Dew, when the water cools and the fish are fat, the boats gather at his temple there with drums, plays and offerings.",
    poem: {
      title: "诗经·蒹葭",
      dynasty: "先秦",
      author: "佚名",
      content: "蒹葭苍苍，白露为霜。\n所谓伊人，在水一方。\n溯洄从之，道阻且长。\n溯游从之，宛在水中央。",
    },
    poemNoteEn: "A love song from the Book of Songs: reeds white with dew, and someone beyond the water.",
    proverb: ["白露秋分夜，一夜凉一夜", "白露白迷迷，秋分稻秀齐"],
    proverbEn: [
      "From White Dew to the equinox, each night is cooler than the last.",
      "White mist at White Dew, and by the equinox the rice is in full ear.",
    ],
  },
  {
    name: "秋分",
    pinyin: "qiū fēn",
    nameEn: "Autumn Equinox",
    dateHint: "9月22-24日",
    season: "秋",
    brief: "昼夜又平，收成各归其主。",
    meaningEn:
      "Day and night are level again, and from now on the night wins. The sun crosses the equator at 180°; everywhere people reap, plow and sow at once, and China keeps its Harvest Festival.",
    sanhou: ["一候雷始收声", "二候蛰虫坯户", "三候水始涸"],
    sanhouEn: [
      "First pentad: thunder falls silent",
      "Second pentad: insects wall up their doors",
      "Third pentad: the waters begin to dry",
    ],
    customs: ["祭月", "庆丰收节", "竖蛋", "吃秋菜", "送秋牛图"],
    customsEn: [
      "Offerings to the moon",
      "The Chinese Farmers' Harvest Festival",
      "Standing an egg on its end, as at the spring equinox",
      "Eating wild autumn greens (South China)",
      "Giving neighbors a picture of the autumn ox",
    ],
    health: ["早睡早起", "芝麻核桃石榴梨", "螃蟹配姜醋，别贪多", "晴日登高望远"],
    legendEn:
      "By ancient rite the sun was honored at the spring equinox and the moon at the autumn one. In 1530 the Ming built an altar west of Beijing where the emperor bowed to the moon on this night; it is Yuetan Park today. But the equinox wanders through the lunar month, and often there was no moon worth looking at. Ordinary people moved their own thanks to the fifteenth of the eighth month, and so the Mid-Autumn Festival grew.",
    poem: {
      title: "望月怀远",
      dynasty: "唐",
      author: "张九龄",
      content:
        "海上生明月，天涯共此时。\n情人怨遥夜，竟夕起相思。\n灭烛怜光满，披衣觉露滋。\n不堪盈手赠，还寝梦佳期。",
    },
    poemNoteEn:
      "Zhang Jiuling watches the moon rise from the sea and knows that someone far off sees it too.",
    proverb: ["白露早，寒露迟，秋分种麦正当时", "秋分秋分，昼夜平分"],
    proverbEn: [
      "White Dew is too early, Cold Dew too late: sow wheat at the equinox.",
      "Autumn Equinox: day and night share and share alike.",
    ],
  },
  {
    name: "寒露",
    pinyin: "hán lù",
    nameEn: "Cold Dew",
    dateHint: "10月8-9日",
    season: "秋",
    brief: "露水变冷，菊花正黄。",
    meaningEn:
      "The dew is no longer just white; it is cold to the touch. The sun stands at 195°, chrysanthemums open, the last wheat is sown in the north, and late rice fears a single chilly wind.",
    sanhou: ["一候鸿雁来宾", "二候雀入大水为蛤", "三候菊有黄华"],
    sanhouEn: [
      "First pentad: the last wild geese come as guests",
      "Second pentad: sparrows dive into the sea and become clams",
      "Third pentad: chrysanthemums turn yellow",
    ],
    customs: ["重阳登高", "饮菊花酒", "佩茱萸", "吃花糕", "赏红叶"],
    customsEn: [
      "Climbing a hill on the Double Ninth",
      "Drinking chrysanthemum wine",
      "Wearing a sprig of dogwood",
      "Eating layered cakes with nuts and dates",
      "Going to see the red leaves",
    ],
    health: ["凉鞋收起，热水泡脚", "蜂蜜芝麻百合", "颈后膝盖别受风", "中午晒晒太阳"],
    legendEn:
      "Huan Jing of Runan was studying with the wizard Fei Changfang when his teacher warned him: on the ninth of the ninth month disaster will strike your house. Let everyone tie a bag of dogwood to the arm, climb a hill and drink chrysanthemum wine. The family did so. When they came home in the evening, the hens, dogs, oxen and sheep lay dead in their place. Since then people have spent the Double Ninth on a hilltop.",
    poem: {
      title: "暮江吟",
      dynasty: "唐",
      author: "白居易",
      content: "一道残阳铺水中，半江瑟瑟半江红。\n可怜九月初三夜，露似真珠月似弓。",
    },
    poemNoteEn: "Bai Juyi, on the third night of the ninth month: dew like pearls, and a moon like a bow.",
    proverb: ["寒露时节人人忙，种麦摘花打豆场", "吃了寒露饭，单衣汉少见"],
    proverbEn: [
      "At Cold Dew all hands are busy: sow wheat, pick cotton, thresh beans.",
      "After the Cold Dew meal, few men are seen in a single shirt.",
    ],
  },
  {
    name: "霜降",
    pinyin: "shuāng jiàng",
    nameEn: "Frost's Descent",
    dateHint: "10月23-24日",
    season: "秋",
    brief: "霜打过的柿子，最甜。",
    meaningEn:
      "The last term of autumn brings the first frost, and sweetens the persimmons. The sun is at 210°, leaves redden, and whatever cannot bear the cold has to be dug up and carried in.",
    sanhou: ["一候豺乃祭兽", "二候草木黄落", "三候蛰虫咸俯"],
    sanhouEn: [
      "First pentad: wild dogs lay out their prey",
      "Second pentad: leaves turn yellow and fall",
      "Third pentad: insects bow their heads and sleep",
    ],
    customs: ["吃柿子", "赏菊", "霜降进补", "拔萝卜", "过壮族霜降节"],
    customsEn: [
      "Eating persimmons",
      "Going to see the chrysanthemums",
      "A nourishing stew, to be ready for winter",
      "Pulling up the radishes (Shandong)",
      "The Zhuang people's frost festival, with songs and a market (Guangxi)",
    ],
    health: ["栗子山药炖一锅", "柿子别空腹吃", "护膝该拿出来了", "清晨路滑走慢些"],
    legendEn:
      "Long before he founded the Ming dynasty, Zhu Yuanzhang was a beggar boy. One year at Frost's Descent, after two days without food, he came to a ruined village and found a persimmon tree by a broken wall, red with fruit. It saved his life. Years later he passed by again at the head of an army. The tree was still there; he took off his red cloak, hung it over the branches, and made the tree a marquis: the Lord Who Defies the Frost.",
    poem: {
      title: "枫桥夜泊",
      dynasty: "唐",
      author: "张继",
      content: "月落乌啼霜满天，江枫渔火对愁眠。\n姑苏城外寒山寺，夜半钟声到客船。",
    },
    poemNoteEn: "Zhang Ji lies awake on a boat near Suzhou and hears a temple bell through the frosty night.",
    proverb: ["霜降见霜，米谷满仓", "霜降不起葱，越长越要空"],
    proverbEn: [
      "Frost on Frost's Descent, and the barns are full of grain.",
      "Scallions left in the ground after Frost's Descent grow hollow.",
    ],
  },
];
