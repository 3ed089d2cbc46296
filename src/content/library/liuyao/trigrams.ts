import type { SectionContent } from "#/content/library/records";
import { h, ol, p, pre, table, ul } from "#/content/library/write";
import { tree, treeEn } from "./trigramTree";

export const trigrams: SectionContent = {
  no: "4.3",
  zh: "爻、卦与它们的象",
  blocks: [
    h("4.3.1", "从太极到六十四卦", "From Taiji to sixty-four hexagrams"),
    pre(
      "无极 → 太极 → 两仪 → 四象 → 八卦 → 六十四卦\n无形 → 浑一 → 阴阳 → 两爻 → 三爻 → 六爻",
      "Wuji → Taiji → two modes → four images → eight trigrams → 64 hexagrams\nwithout form → one whole → yin and yang → two lines → three lines → six lines",
    ),
    table(
      ["层级 | 数目 | 内容", "Level | Number | Content"],
      ["太极 | 1 | 浑然一体，阴阳未分", "Taiji | 1 | One whole, not yet yin and yang"],
      ["两仪 | 2 | 阳、阴", "Two modes | 2 | Yang and yin"],
      [
        "四象 | 4 | 太阳、少阴、少阳、太阴",
        "Four images | 4 | Greater yang, lesser yin, lesser yang, greater yin",
      ],
      ["八卦 | 8 | 乾兑离震巽坎艮坤", "Eight trigrams | 8 | Qian, Dui, Li, Zhen, Xun, Kan, Gen, Kun"],
      ["六十四卦 | 64 | 八卦两两相重", "Hexagrams | 64 | Every trigram upon every trigram"],
    ),
    p(
      "一切都由**爻**搭成。《系辞》说，爻是“效天下之动”，拿来摹仿变动的。它只有阴、阳两种。",
      "Everything is built of **lines**. A line, says the *Great Commentary*, imitates the movement of the world, and it comes in only two kinds:",
    ),
    ul(
      ["**阳爻** ⚊，一画不断，称“九”。", "**The yang line** ⚊ is unbroken and is called nine."],
      ["**阴爻** ⚋，中间断开，称“六”。", "**The yin line** ⚋ is broken in the middle and is called six."],
    ),
    p("**为什么是九和六**，通行两种解释：", "**Why nine and six?** Two explanations are current:"),
    ol(
      [
        "蓍草数到最后，剩三十六根或二十四根时爻要变；四根一数，**得九与六**。",
        "When the yarrow count leaves thirty-six stalks or twenty-four, the line is about to change. Counted by fours, that is **nine or six**.",
      ],
      [
        "一到五之中，**奇数相加得九，偶数相加得六**。",
        "Of the numbers from one to five, **the odd ones add up to nine and the even ones to six**.",
      ],
    ),

    h("4.3.2", "八卦怎样一步步分出来", "How the trigrams branch out"),
    p(
      "每一步都一分为二，三步得八。依次数下来就是**先天数**：乾一、兑二、离三、震四、巽五、坎六、艮七、坤八。",
      "Each step splits in two, and three steps make eight. Counted off in order they give the **Earlier Heaven numbers**: Qian 1, Dui 2, Li 3, Zhen 4, Xun 5, Kan 6, Gen 7, Kun 8.",
    ),
    p(
      "**看图**：从上往下走，最先遇到的是最下面一爻。",
      "**Reading the tree:** the first fork you meet going down is the bottom line of the trigram.",
    ),
    pre(tree, treeEn),

    h("4.3.3", "八卦的形与性", "What each trigram looks like and is"),
    table(
      [
        "卦名 | 符号 | 自下而上 | 自然 | 五行 | 先天数 | 后天方位 | 家人 | 身体",
        "Trigram | Symbol | Lines, bottom up | Nature | Element | Earlier Heaven number | Later Heaven direction | Family | Body",
      ],
      [
        "乾 | ☰ | 阳阳阳 | 天 | 金 | 1 | 西北 | 父 | 首",
        "Qian | ☰ | yang, yang, yang | Heaven | Metal | 1 | Northwest | Father | Head",
      ],
      [
        "兑 | ☱ | 阳阳阴 | 泽 | 金 | 2 | 西 | 少女 | 口",
        "Dui | ☱ | yang, yang, yin | Lake | Metal | 2 | West | Youngest daughter | Mouth",
      ],
      [
        "离 | ☲ | 阳阴阳 | 火 | 火 | 3 | 南 | 中女 | 目",
        "Li | ☲ | yang, yin, yang | Fire | Fire | 3 | South | Middle daughter | Eyes",
      ],
      [
        "震 | ☳ | 阳阴阴 | 雷 | 木 | 4 | 东 | 长男 | 足",
        "Zhen | ☳ | yang, yin, yin | Thunder | Wood | 4 | East | Eldest son | Feet",
      ],
      [
        "巽 | ☴ | 阴阳阳 | 风 | 木 | 5 | 东南 | 长女 | 股",
        "Xun | ☴ | yin, yang, yang | Wind | Wood | 5 | Southeast | Eldest daughter | Thighs",
      ],
      [
        "坎 | ☵ | 阴阳阴 | 水 | 水 | 6 | 北 | 中男 | 耳",
        "Kan | ☵ | yin, yang, yin | Water | Water | 6 | North | Middle son | Ears",
      ],
      [
        "艮 | ☶ | 阴阴阳 | 山 | 土 | 7 | 东北 | 少男 | 手",
        "Gen | ☶ | yin, yin, yang | Mountain | Earth | 7 | Northeast | Youngest son | Hands",
      ],
      [
        "坤 | ☷ | 阴阴阴 | 地 | 土 | 8 | 西南 | 母 | 腹",
        "Kun | ☷ | yin, yin, yin | Earth | Earth | 8 | Southwest | Mother | Belly",
      ],
    ),
    p(
      "记卦形有一首老歌诀，收在《周易本义》里：乾三连，坤六断；震仰盂，艮覆碗；离中虚，坎中满；兑上缺，巽下断。",
      "The shapes have long been learned by heart with a rhyme that stands in Zhu Xi's edition of the *Changes*. It sees bowls, joints and gaps in them.",
    ),
    p("**逐句对照**：", "**Picture by picture:**"),
    ul(
      ["**乾三连**：三画都不断。", "**Qian** ☰ has three lines joined."],
      ["**坤六断**：三画断成六段。", "**Kun** ☷ has three lines broken into six pieces."],
      ["**震仰盂**：像口朝上的盆。", "**Zhen** ☳ is a bowl standing upright."],
      ["**艮覆碗**：像倒扣的碗。", "**Gen** ☶ is a bowl turned over."],
      ["**离中虚**：中间一画是空的。", "**Li** ☲ is hollow in the middle."],
      ["**坎中满**：中间一画是实的。", "**Kan** ☵ is full in the middle."],
      ["**兑上缺**：缺口在上。", "**Dui** ☱ has its gap at the top."],
      ["**巽下断**：断处在下。", "**Xun** ☴ is broken at the bottom."],
    ),

    h("4.3.4", "先天与后天两张图", "Two arrangements: Earlier and Later Heaven"),
    table(
      ["比较 | 先天八卦 | 后天八卦", "Compared | Earlier Heaven | Later Heaven"],
      [
        "出处 | 《说卦》“天地定位”一章 | 《说卦》“帝出乎震”一章",
        "Source | *Shuogua*, “heaven and earth take their places” | *Shuogua*, “the lord comes forth in Zhen”",
      ],
      [
        "次序 | 南乾北坤，东离西坎 | 东震起，顺时针至东北艮",
        "Order | Qian south, Kun north, Li east, Kan west | From Zhen in the east, with the sun, round to Gen",
      ],
      [
        "道理 | 相对的两卦各爻相反 | 依四季推移",
        "Logic | Opposite trigrams are opposite in every line | Follows the seasons",
      ],
      [
        "用处 | 讲原理，起卦取数 | 定方位、时令，风水、九宫",
        "Use | Theory, numbers for casting | Directions, seasons, feng shui",
      ],
    ),
    p(
      "**先天图**把相反的卦放在对面：天对地，水对火。古图以南为上，相对两卦的先天数相加都是九。",
      "**Earlier Heaven** sets opposites face to face: heaven and earth, water and fire. South is at the top, as in the old diagrams, and the numbers of any two trigrams across from each other add up to nine.",
    ),
    pre(
      "　　　　南\n　　兑　乾　巽\n东　离　　　坎　西\n　　震　坤　艮\n　　　　北",
      "              South\n       Dui    Qian   Xun\nEast   Li            Kan   West\n       Zhen   Kun    Gen\n              North",
    ),
    p(
      "**后天图**，方位同上。从东方的震起，顺着春夏秋冬走一圈：",
      "**Later Heaven**, drawn the same way. Start with Zhen in the east and walk through the year, spring to winter:",
    ),
    pre(
      "　　　　南\n　　巽　离　坤\n东　震　　　兑　西\n　　艮　坎　乾\n　　　　北",
      "              South\n       Xun    Li     Kun\nEast   Zhen          Dui   West\n       Gen    Kan    Qian\n              North",
    ),
    p(
      "后天八卦配上**九宫数**：坎一、坤二、震三、巽四、中五、乾六、兑七、艮八、离九。",
      "The Later Heaven trigrams carry the numbers of the **nine palaces**: Kan 1, Kun 2, Zhen 3, Xun 4, the center 5, Qian 6, Dui 7, Gen 8, Li 9.",
    ),
    p(
      "九宫的口诀是“**戴九履一，左三右七，二四为肩，六八为足**”，五居中央。横、竖、斜相加都是十五。",
      "The old verse sees a body: **nine on the head, one underfoot, three at the left and seven at the right, two and four for shoulders, six and eight for feet**. Every row, column and diagonal adds up to fifteen.",
    ),

    h("4.3.5", "万物归类", "A place for everything"),
    p(
      "占卦的人要从八个符号说到具体的人和物，靠的是一张类比表。底本是**《说卦传》**，后人陆续添补。比如问失物得坎，照这张表就该往水边、低处去找。",
      "To get from eight signs to actual people and things, diviners used a table of likenesses. Its core is the ***Shuogua***, and later hands filled it out. Somebody who asked about a lost ring and got Kan, for instance, would be told to look near water or in a low place.",
    ),
    table(
      [
        "卦 | 自然 | 人物 | 身体 | 动物 | 植物 | 器物 | 场所 | 时节 | 性情",
        "Trigram | Nature | People | Body | Animals | Plants | Objects | Places | Season | Quality",
      ],
      [
        "乾 | 天 | 君、父 | 首 | 马 | 木果 | 玉 | 都城 | 秋冬之交 | 健",
        "Qian | Heaven | Ruler, father | Head | Horse | Tree fruit | Jade | Capital | Late fall | Strong",
      ],
      [
        "坤 | 地 | 众人、母 | 腹 | 牛 | — | 布、大车 | 田野 | 夏秋之交 | 顺",
        "Kun | Earth | The many, mother | Belly | Ox | — | Cloth, cart | Fields | Late summer | Yielding",
      ],
      [
        "震 | 雷 | 长男 | 足 | 龙 | 青竹 | 鼓 | 大路 | 春 | 动",
        "Zhen | Thunder | Eldest son | Feet | Dragon | Green bamboo | Drum | Highway | Spring | Moving",
      ],
      [
        "巽 | 风 | 长女 | 股 | 鸡 | 草木 | 绳 | 园林 | 春夏之交 | 入",
        "Xun | Wind | Eldest daughter | Thighs | Rooster | Trees | Rope | Garden | Late spring | Entering",
      ],
      [
        "坎 | 水 | 中男 | 耳 | 猪 | 坚心之木 | 弓、轮 | 沟渠 | 冬 | 陷",
        "Kan | Water | Middle son | Ears | Pig | Hard-cored wood | Bow, wheel | Ditch | Winter | Sinking",
      ],
      [
        "离 | 火 | 中女 | 目 | 雉 | 枯木 | 盔甲 | 窑灶 | 夏 | 附丽",
        "Li | Fire | Middle daughter | Eyes | Pheasant | Dry wood | Armor | Kiln, stove | Summer | Clinging",
      ],
      [
        "艮 | 山 | 少男 | 手 | 狗 | 瓜果 | 石 | 门、小路 | 冬春之交 | 止",
        "Gen | Mountain | Youngest son | Hands | Dog | Melons | Stone | Gate, path | Late winter | Still",
      ],
      [
        "兑 | 泽 | 少女 | 口 | 羊 | — | 缺口之器 | 水边 | 秋 | 悦",
        "Dui | Lake | Youngest daughter | Mouth | Sheep | — | Chipped vessel | Waterside | Fall | Joyous",
      ],
    ),
    p(
      "**地支**也要记：装卦以后，每一爻都落在一支上，断方向、断时间都从这里来。",
      "**The twelve branches** matter too, since every line of a finished hexagram carries one, and with it a direction and a time.",
    ),
    table(
      ["地支 | 方位 | 五行 | 时辰", "Branch | Direction | Element | Double hour"],
      ["子 | 北 | 水 | 23:00–01:00", "Zi 子 | North | Water | 23:00–01:00"],
      ["丑 | 东北偏北 | 土 | 01:00–03:00", "Chou 丑 | North-northeast | Earth | 01:00–03:00"],
      ["寅 | 东北偏东 | 木 | 03:00–05:00", "Yin 寅 | East-northeast | Wood | 03:00–05:00"],
      ["卯 | 东 | 木 | 05:00–07:00", "Mao 卯 | East | Wood | 05:00–07:00"],
      ["辰 | 东南偏东 | 土 | 07:00–09:00", "Chen 辰 | East-southeast | Earth | 07:00–09:00"],
      ["巳 | 东南偏南 | 火 | 09:00–11:00", "Si 巳 | South-southeast | Fire | 09:00–11:00"],
      ["午 | 南 | 火 | 11:00–13:00", "Wu 午 | South | Fire | 11:00–13:00"],
      ["未 | 西南偏南 | 土 | 13:00–15:00", "Wei 未 | South-southwest | Earth | 13:00–15:00"],
      ["申 | 西南偏西 | 金 | 15:00–17:00", "Shen 申 | West-southwest | Metal | 15:00–17:00"],
      ["酉 | 西 | 金 | 17:00–19:00", "You 酉 | West | Metal | 17:00–19:00"],
      ["戌 | 西北偏西 | 土 | 19:00–21:00", "Xu 戌 | West-northwest | Earth | 19:00–21:00"],
      ["亥 | 西北偏北 | 水 | 21:00–23:00", "Hai 亥 | North-northwest | Water | 21:00–23:00"],
    ),
  ],
};
