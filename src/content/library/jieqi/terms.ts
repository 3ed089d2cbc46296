/*
 * Lists the twenty-four terms season by season, with dates, month branches and the natural signs
 * tied to them, then explains how to read those signs. The four seasons share one shape: a
 * heading, a table of six terms, a short lead-in and a table of pentads for the same six terms in
 * the same order. The closing part draws its examples from those tables, so it relies on their
 * wording. Text goes in as Chinese and English pairs, and " | " divides the cells, which means a
 * cell's own text can't use that mark.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, table } from "#/content/library/write";

/**
 * Spring's term table has six columns, with a "Usually" date the other seasons lack, so a row
 * copied between them needs a cell added or dropped. Longitude starts at 315° and wraps from 345°
 * to 0° inside spring. The branch changes every second row, at the sectional term: Start of Spring
 * and Rain Water are both Yin, then Mao begins. Six terms of three pentads make eighteen a season
 * and 72 a year; 72 × 5 is 360 days, so five days is a rounded length. Mistaken beliefs such as
 * hawks becoming cuckoos stay in the tables, and the last paragraph corrects them.
 */
export const terms: SectionContent = {
  no: "3.3",
  zh: "二十四节气全表",
  blocks: [
    h("3.3.1", "春季", "Spring"),
    table(
      [
        "节气 | 黄经 | 公历日期 | 常在 | 月支 | 含义",
        "Term | Longitude | Date | Usually | Month branch | Meaning",
      ],
      [
        "**立春** | 315° | 2月3-5日 | 2月4日 | 寅 | 春天开始",
        "**Start of Spring** | 315° | Feb 3–5 | Feb 4 | Yin | Spring begins",
      ],
      [
        "**雨水** | 330° | 2月18-20日 | 2月19日 | 寅 | 雪变成雨，地气回暖",
        "**Rain Water** | 330° | Feb 18–20 | Feb 19 | Yin | Snow turns to rain",
      ],
      [
        "**惊蛰** | 345° | 3月5-7日 | 3月6日 | 卯 | 春雷响，冬眠的虫醒来",
        "**Awakening of Insects** | 345° | Mar 5–7 | Mar 6 | Mao | Thunder; sleeping insects wake",
      ],
      [
        "**春分** | 0° | 3月20-22日 | 3月21日 | 卯 | 昼夜等长，春天过半",
        "**Spring Equinox** | 0° | Mar 20–22 | Mar 21 | Mao | Day equals night; spring is half over",
      ],
      [
        "**清明** | 15° | 4月4-6日 | 4月5日 | 辰 | 天清地明，扫墓踏青",
        "**Pure Brightness** | 15° | Apr 4–6 | Apr 5 | Chen | Clear air; graves are swept",
      ],
      [
        "**谷雨** | 30° | 4月19-21日 | 4月20日 | 辰 | 雨水滋润百谷",
        "**Grain Rain** | 30° | Apr 19–21 | Apr 20 | Chen | Rain for the young grain",
      ],
    ),
    p("**春季十八候**：", "**The eighteen pentads of spring:**"),
    table(
      ["节气 | 初候 | 二候 | 三候", "Term | First pentad | Second pentad | Third pentad"],
      [
        "立春 | 东风解冻 | 蛰虫始振 | 鱼陟负冰",
        "Start of Spring | The east wind thaws the ground | Sleeping insects begin to stir | Fish rise and carry the ice on their backs",
      ],
      [
        "雨水 | 獭祭鱼 | 候雁北 | 草木萌动",
        "Rain Water | Otters lay out their fish like offerings | Wild geese fly north | Grass and trees put out buds",
      ],
      [
        "惊蛰 | 桃始华 | 仓庚鸣 | 鹰化为鸠",
        "Awakening of Insects | Peach trees begin to flower | The oriole sings | Hawks turn into cuckoos, or so it seemed",
      ],
      [
        "春分 | 玄鸟至 | 雷乃发声 | 始电",
        "Spring Equinox | The swallows return | Thunder finds its voice | The first lightning",
      ],
      [
        "清明 | 桐始华 | 田鼠化为鴽 | 虹始见",
        "Pure Brightness | The paulownia begins to flower | Voles turn into quail, as people believed | The first rainbows appear",
      ],
      [
        "谷雨 | 萍始生 | 鸣鸠拂其羽 | 戴胜降于桑",
        "Grain Rain | Duckweed begins to grow | The calling cuckoo preens its wings | Hoopoes settle on the mulberry trees",
      ],
    ),

    h("3.3.2", "夏季", "Summer"),
    table(
      ["节气 | 黄经 | 公历日期 | 月支 | 含义", "Term | Longitude | Date | Month branch | Meaning"],
      [
        "**立夏** | 45° | 5月5-7日 | 巳 | 夏天开始",
        "**Start of Summer** | 45° | May 5–7 | Si | Summer begins",
      ],
      [
        "**小满** | 60° | 5月20-22日 | 巳 | 麦粒渐满，还没熟",
        "**Grain Buds** | 60° | May 20–22 | Si | Wheat fills but isn't ripe",
      ],
      [
        "**芒种** | 75° | 6月5-7日 | 午 | 收有芒的麦，种有芒的稻",
        "**Grain in Ear** | 75° | Jun 5–7 | Wu | Cut bearded wheat, plant rice",
      ],
      [
        "**夏至** | 90° | 6月21-22日 | 午 | 白昼最长",
        "**Summer Solstice** | 90° | Jun 21–22 | Wu | The longest day",
      ],
      [
        "**小暑** | 105° | 7月6-8日 | 未 | 天热了，还没到顶",
        "**Minor Heat** | 105° | Jul 6–8 | Wei | Hot, with worse to come",
      ],
      [
        "**大暑** | 120° | 7月22-24日 | 未 | 一年中最热",
        "**Major Heat** | 120° | Jul 22–24 | Wei | The hottest days",
      ],
    ),
    p("**夏季十八候**：", "**The eighteen pentads of summer:**"),
    table(
      ["节气 | 初候 | 二候 | 三候", "Term | First pentad | Second pentad | Third pentad"],
      [
        "立夏 | 蝼蝈鸣 | 蚯蚓出 | 王瓜生",
        "Start of Summer | Mole crickets chirp | Earthworms come up | The wild cucumber vine climbs",
      ],
      [
        "小满 | 苦菜秀 | 靡草死 | 麦秋至",
        "Grain Buds | Sow thistle comes into flower | The delicate grasses wither | The wheat has its autumn",
      ],
      [
        "芒种 | 螳螂生 | 鵙始鸣 | 反舌无声",
        "Grain in Ear | Mantises hatch by the dozen | The shrike begins to call | The mocking thrush falls silent",
      ],
      [
        "夏至 | 鹿角解 | 蜩始鸣 | 半夏生",
        "Summer Solstice | The deer shed their antlers | Cicadas strike up | The crow-dipper herb sprouts in the shade",
      ],
      [
        "小暑 | 温风至 | 蟋蟀居壁 | 鹰始鸷",
        "Minor Heat | Warm winds arrive | Crickets shelter in the walls | Young hawks learn to strike",
      ],
      [
        "大暑 | 腐草为萤 | 土润溽暑 | 大雨时行",
        "Major Heat | Rotting grass turns into fireflies | The soil is damp and the air is steam | Great rains pass through",
      ],
    ),

    h("3.3.3", "秋季", "Autumn"),
    table(
      ["节气 | 黄经 | 公历日期 | 月支 | 含义", "Term | Longitude | Date | Month branch | Meaning"],
      [
        "**立秋** | 135° | 8月7-9日 | 申 | 秋天开始，暑气还在",
        "**Start of Autumn** | 135° | Aug 7–9 | Shen | Autumn begins; the heat stays",
      ],
      [
        "**处暑** | 150° | 8月22-24日 | 申 | “处”是停，暑气停了",
        "**End of Heat** | 150° | Aug 22–24 | Shen | The heat comes to an end",
      ],
      [
        "**白露** | 165° | 9月7-9日 | 酉 | 夜里转凉，草上凝露",
        "**White Dew** | 165° | Sep 7–9 | You | Cool nights, dew on the grass",
      ],
      [
        "**秋分** | 180° | 9月22-24日 | 酉 | 昼夜等长，秋天过半",
        "**Autumn Equinox** | 180° | Sep 22–24 | You | Day equals night; autumn is half over",
      ],
      [
        "**寒露** | 195° | 10月8-9日 | 戌 | 露水更凉，快要成霜",
        "**Cold Dew** | 195° | Oct 8–9 | Xu | Colder dew, close to frost",
      ],
      [
        "**霜降** | 210° | 10月23-24日 | 戌 | 开始见霜",
        "**Frost's Descent** | 210° | Oct 23–24 | Xu | The first frost",
      ],
    ),
    p("**秋季十八候**：", "**The eighteen pentads of autumn:**"),
    table(
      ["节气 | 初候 | 二候 | 三候", "Term | First pentad | Second pentad | Third pentad"],
      [
        "立秋 | 凉风至 | 白露降 | 寒蝉鸣",
        "Start of Autumn | Cool winds arrive | White mist settles at dawn | The autumn cicada sings",
      ],
      [
        "处暑 | 鹰乃祭鸟 | 天地始肃 | 禾乃登",
        "End of Heat | Hawks lay out birds like offerings | Heaven and earth turn grave | The grain is ripe",
      ],
      [
        "白露 | 鸿雁来 | 玄鸟归 | 群鸟养羞",
        "White Dew | Wild geese arrive | Swallows go home | All the birds lay in their stores",
      ],
      [
        "秋分 | 雷始收声 | 蛰虫坯户 | 水始涸",
        "Autumn Equinox | Thunder falls silent | Insects wall up their doors | The waters begin to dry",
      ],
      [
        "寒露 | 鸿雁来宾 | 雀入大水为蛤 | 菊有黄华",
        "Cold Dew | The last wild geese come as guests | Sparrows dive into the sea and become clams | Chrysanthemums turn yellow",
      ],
      [
        "霜降 | 豺乃祭兽 | 草木黄落 | 蛰虫咸俯",
        "Frost's Descent | Wild dogs lay out their prey | Leaves turn yellow and fall | Insects bow their heads and sleep",
      ],
    ),

    h("3.3.4", "冬季", "Winter"),
    table(
      ["节气 | 黄经 | 公历日期 | 月支 | 含义", "Term | Longitude | Date | Month branch | Meaning"],
      [
        "**立冬** | 225° | 11月7-8日 | 亥 | 冬天开始，粮食入仓",
        "**Start of Winter** | 225° | Nov 7–8 | Hai | Winter begins; stores are full",
      ],
      [
        "**小雪** | 240° | 11月22-23日 | 亥 | 开始下雪，还积不住",
        "**Minor Snow** | 240° | Nov 22–23 | Hai | First snow, soon gone",
      ],
      [
        "**大雪** | 255° | 12月6-8日 | 子 | 雪大了，积得住",
        "**Major Snow** | 255° | Dec 6–8 | Zi | Heavier snow that stays",
      ],
      [
        "**冬至** | 270° | 12月21-23日 | 子 | 白昼最短，此后渐长",
        "**Winter Solstice** | 270° | Dec 21–23 | Zi | The shortest day; light returns",
      ],
      [
        "**小寒** | 285° | 1月5-7日 | 丑 | 进入最冷的日子",
        "**Minor Cold** | 285° | Jan 5–7 | Chou | The coldest weeks set in",
      ],
      [
        "**大寒** | 300° | 1月20-21日 | 丑 | 冷到尽头，春天将近",
        "**Major Cold** | 300° | Jan 20–21 | Chou | Deep cold, with spring near",
      ],
    ),
    p("**冬季十八候**：", "**The eighteen pentads of winter:**"),
    table(
      ["节气 | 初候 | 二候 | 三候", "Term | First pentad | Second pentad | Third pentad"],
      [
        "立冬 | 水始冰 | 地始冻 | 雉入大水为蜃",
        "Start of Winter | Water begins to freeze | The ground begins to harden | Pheasants dive into the sea and become oysters",
      ],
      [
        "小雪 | 虹藏不见 | 天气上升地气下降 | 闭塞而成冬",
        "Minor Snow | Rainbows go into hiding | Heaven's breath rises and earth's breath sinks | All is closed, and winter sets in",
      ],
      [
        "大雪 | 鹖鴠不鸣 | 虎始交 | 荔挺出",
        "Major Snow | The night-calling bird falls silent | Tigers begin to mate | Iris blades push up through the cold",
      ],
      [
        "冬至 | 蚯蚓结 | 麋角解 | 水泉动",
        "Winter Solstice | Earthworms curl into knots | Milu deer shed their antlers | Springs stir under the ground",
      ],
      [
        "小寒 | 雁北乡 | 鹊始巢 | 雉始雊",
        "Minor Cold | Wild geese turn toward the north | Magpies begin to build | Pheasants call to each other",
      ],
      [
        "大寒 | 鸡乳 | 征鸟厉疾 | 水泽腹坚",
        "Major Cold | Hens begin to brood | Birds of prey strike hard and fast | Ponds are frozen to the middle",
      ],
    ),

    h("3.3.5", "七十二候怎样读", "Reading the seventy-two pentads"),
    p(
      "五天一候，一个节气有三候，全年七十二候。每候配一件看得见、听得到的事：桃花开了，打雷了，蝉叫了。敦煌发现的古历书，就把候名写在日期旁边。",
      "A pentad is five days. Each term has three, the year seventy-two, and each is named after something you can see or hear: peach blossom, thunder, the first cicada. Almanacs found at Dunhuang, over a thousand years old, note them beside the dates.",
    ),
    p(
      "记的多是两千年前黄河中下游的景象，换到广州或哈尔滨，就对不上日子。可贵的是后来一直有人接着记：1972 年，竺可桢借历代物候记载，推算出中国近五千年的冷暖变化。",
      "The signs belong to the middle and lower Yellow River some two thousand years ago. In Guangzhou, where peach trees may flower in January, or in Harbin, where they wait until May, the days won't fit. What counts is that people went on taking such notes. In 1972 the meteorologist Zhu Kezhen used centuries of them, from plum trees to frozen lakes, to trace five thousand years of warm and cold in China.",
    ),
    p("**记下的事有三类**：", "**What they record falls into three kinds:**"),
    ol(
      ["**草木**：桃始华，菊有黄华", "**Plants:** peach blossom in March, yellow chrysanthemums in October"],
      ["**鸟兽虫鱼**：玄鸟至，寒蝉鸣", "**Animals:** swallows that return, cicadas that sing in the autumn"],
      ["**天气与水土**：雷乃发声，水始冰", "**Weather and water:** the first thunder, the first ice"],
    ),
    p(
      "十八世纪中叶，瑞典的林奈也请人在十八个地点记录草木何时发芽、开花。七十二候比它早了一千多年，只是夹着几条误会，例如“腐草为萤”：萤火虫并不是烂草变的。",
      "In the middle of the eighteenth century the botanist Linnaeus had observers at eighteen places in Sweden note when plants came into leaf and flower. The pentads are well over a thousand years older. They also keep a few mistakes: fireflies lay their eggs in damp grass and don't come from its rotting, and no hawk has ever turned into a cuckoo.",
    ),
  ],
};
