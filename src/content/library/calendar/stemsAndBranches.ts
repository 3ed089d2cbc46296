/*
 * Builds section 1.4, on stems and branches, partly from handwritten text and partly from tables
 * worked out at load time. Three groups of rows (the sixty pairs, the six decades and the thirty
 * melodic elements) are derived from zero-based positions in the sixty-pair cycle, so Chinese and
 * English come from the same places. Each row ends up as a two-language pair of strings, the same
 * shape as the handwritten rows, and is spread into its table in the section constant. The helpers
 * must stand above the row constants, which call them as soon as the module loads.
 */
import { inEnglish, melodyAt, melodyInEnglish, pairAt } from "#/content/library/pairs";
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";
import { branches } from "#/lore/ganzhi";
import { branchRomanTable } from "#/lore/romanize";

/**
 * Counts from zero: upTo(3) gives 0, 1, 2, and upTo(0) an empty array. The callers use these
 * numbers directly as cycle positions, so one is added only where a number is printed.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, place) => place);
/**
 * Joins cells with the same bar that the handwritten rows use, Chinese first. Both lists need as
 * many cells as the table header has columns, and a cell must not contain the bar itself. The type
 * parameter lets numbers and names share a row, since join turns numbers into text; it would turn
 * an undefined cell into nothing at all, without an error.
 */
const row = <Cell>(zh: Cell[], en: Cell[]): [string, string] => [zh.join(" | "), en.join(" | ")];

/** Twelve rows: pairs of one branch stand side by side. */
const sixty = upTo(12).map((first) => {
  // Steps of twelve keep the branch and move the stem on by two. Row 4 holds places 4, 16, 28, 40
  // and 52, which all carry the branch Chen. Five columns are enough because 5 × 12 = 60, so the
  // twelve rows together cover places 0 to 59 once each.
  const places = upTo(5).map((column) => first + 12 * column);
  // Takes the naming function as a parameter so that both languages run over the same places.
  // Flattening gives number, name, number, name: ten cells for the ten header columns. The printed
  // number is one-based, so place 40 shows as 41, which matches the 2024 example in the section's
  // text.
  const cells = (name: (pair: string) => string) =>
    places.flatMap((place) => [place + 1, name(pairAt(place))]);
  // String serves as the do-nothing naming function here: it returns the Chinese pair as it is,
  // while inEnglish rewrites it.
  return row(cells(String), cells(inEnglish));
});

/**
 * One row for each run of ten pairs. Sixty divides evenly by ten, so every run opens on the stem
 * Jia and the six rows use up the cycle without overlap.
 */
const decades = upTo(6).map((decade) => {
  // Decade 3, for example, covers places 30 to 39 and opens with Jia-Wu, as 30 leaves remainder 0
  // by ten and 6 by twelve.
  const pairs = upTo(10).map((place) => pairAt(10 * decade + place));
  // The decade is named after its opening pair. The list has ten entries, so the default is not
  // reached; it keeps the type a plain string.
  const [first = ""] = pairs;
  // Finds the two branches left over after ten have been used. Each decade starts two branches
  // earlier than the one before, because 10 is 2 short of 12, so the start is 12 − 2 × decade and
  // the leftovers lie 10 and 11 steps after it. Decade 0 gives 22 and 23, remainders 10 and 11: Xu
  // and Hai. Decade 3 gives 16 and 17, remainders 4 and 5: Chen and Si. This relies on branches
  // being listed in order from Zi.
  const empty = [10, 11].map((place) => branches[(12 - 2 * decade + place) % 12] ?? "");
  // Three cells per language, in the order of the header. The empty branches are single signs and
  // not pairs, so their English comes from the branch table and not from inEnglish. As map also
  // hands over the index, an optional second parameter added to inEnglish would receive it here.
  return row(
    [`**${first}旬**`, pairs.join(" "), empty.join("、")],
    [
      `**${inEnglish(first)}**`,
      pairs.map(inEnglish).join(", "),
      empty.map((one) => branchRomanTable[one]).join(", "),
    ],
  );
});

/**
 * Thirty names are set out as fifteen rows of two, which keeps the table short.
 */
const melodies = upTo(15).map((place) => {
  // The right half runs fifteen places ahead of the left, so the order goes down the left columns
  // from 0 to 14 and then down the right from 15 to 29.
  const both = [place, place + 15];
  // Each name belongs to two neighboring pairs. Name 5 covers places 10 and 11, Jia-Xu and Yi-Hai,
  // the years 1994 and 1995 in the text; name 29 covers 58 and 59, the end of the cycle.
  const pairs = (at: number) => [pairAt(2 * at), pairAt(2 * at + 1)];
  // Each half gives two cells, its pairs and its name, so a row fills the four header columns. The
  // Chinese pairs are run together as in the rhyme, while the romanized ones need a comma to stay
  // readable.
  return row(
    both.flatMap((at) => [pairs(at).join(""), melodyAt(at)]),
    both.flatMap((at) => [pairs(at).map(inEnglish).join(", "), melodyInEnglish(at)]),
  );
});

/**
 * Some handwritten text repeats what the generated tables show and has to be kept in step by hand:
 * the rhyme quotes the first four melodic names, and the 2024 example gives pair 41. In the branch
 * table the first hidden stem shares the branch's own element, which is what 1.4.4 calls the
 * principal qi. The generated rows are spread because table takes each row as an argument of its
 * own.
 */
export const stemsAndBranches: SectionContent = {
  no: "1.4",
  zh: "干支全谱",
  blocks: [
    h("1.4.1", "二十二个字", "Twenty-two signs"),
    p(
      "十个天干，十二个地支，一共二十二个字。中国人用它们给日子编号，三千年来朝代换了许多，号码没有断过。",
      "Ten stems and twelve branches, twenty-two signs in all. The Chinese have numbered their days with them for some three thousand years. Dynasties came and went, and the count ran on.",
    ),
    p(
      "一个干配一个支，得到六十对，从**甲子**开始，到**癸亥**结束，再从头来。所以六十岁叫“花甲”：出生那年的干支，到这时第一次重来。",
      "A stem and a branch make a pair, and there are sixty, from **Jia-Zi** to **Gui-Hai**. Then it starts anew. That is why sixty is a special birthday: the pair of the year of birth comes around for the first time. (Our letters hide some differences: the stem Wu and the branch Wu are two signs in Chinese, and the branch Yin has nothing to do with yin and yang.)",
    ),
    p(
      "商代王室用它记日，每到一旬末尾，便占问下一旬有没有灾祸；汉代起，它也用来记年。殷墟出土过一片牛骨，六十干支一行行刻在上面，像小学生抄的九九表。历史书里的“甲午”“戊戌”“辛亥”，都是这样记下的年份。",
      "The Shang kings named their days with it and asked the oracle by it: will the next ten days bring trouble? From the Han on it named the years too. One Shang bone carries all sixty in neat rows, like a schoolchild's multiplication table. Chinese history still calls events by such years: the revolution of 1911 is the Xin-Hai Revolution.",
    ),
    p(
      "**它们从哪里来，没有定论**。最早的甲骨用起来已经很熟练，却没有一片说明字义。两种说法最常见：",
      "**Where they came from is unsettled.** The oldest inscriptions already use them as a matter of course, and say nothing about their meaning. Two explanations are the most common:",
    ),
    table(
      ["说法 | 理由", "Explanation | Why"],
      [
        "**记数说** | 十干像十根手指，数一旬十天；十二支对应一年十二次月圆",
        "**Counting** | Ten stems, like ten fingers, for the ten days of the Shang week; twelve branches for the twelve full moons of a year",
      ],
      [
        "**生长说** | 《史记·律书》把二十二个字解释成草木由萌芽到收藏的过程",
        "**Growth** | The *Records of the Grand Historian* reads the signs as stages in the life of a plant, from the first sprout to the store in winter",
      ],
    ),
    h("1.4.2", "十天干", "The ten stems"),
    table(
      [
        "天干 | 阴阳 | 五行 | 方位 | 季节 | 身体 | 常用意象",
        "Stem | Polarity | Element | Direction | Season | Body | Usual image",
      ],
      [
        "**甲** | 阳 | 木 | 东 | 春 | 头 | 大树、栋梁",
        "**Jia** | yang | Wood | East | Spring | Head | A tall tree, a beam",
      ],
      [
        "**乙** | 阴 | 木 | 东 | 春 | 颈 | 花草、藤蔓",
        "**Yi** | yin | Wood | East | Spring | Neck | Grass, flowers and vines",
      ],
      [
        "**丙** | 阳 | 火 | 南 | 夏 | 肩 | 太阳、大火",
        "**Bing** | yang | Fire | South | Summer | Shoulders | The sun, a great fire",
      ],
      [
        "**丁** | 阴 | 火 | 南 | 夏 | 心 | 灯烛、星光",
        "**Ding** | yin | Fire | South | Summer | Heart | A lamp, starlight",
      ],
      [
        "**戊** | 阳 | 土 | 中 | 季末 | 胁 | 高山、堤岸",
        "**Wu** | yang | Earth | Center | Season's end | Flanks | A mountain, a dike",
      ],
      [
        "**己** | 阴 | 土 | 中 | 季末 | 腹 | 田园、湿土",
        "**Ji** | yin | Earth | Center | Season's end | Belly | A field, moist soil",
      ],
      [
        "**庚** | 阳 | 金 | 西 | 秋 | 脐 | 刀斧、矿石",
        "**Geng** | yang | Metal | West | Autumn | Navel | An axe, ore",
      ],
      [
        "**辛** | 阴 | 金 | 西 | 秋 | 股 | 珠玉、首饰",
        "**Xin** | yin | Metal | West | Autumn | Thighs | A jewel, fine metal",
      ],
      [
        "**壬** | 阳 | 水 | 北 | 冬 | 胫 | 江河、大海",
        "**Ren** | yang | Water | North | Winter | Shins | A great river, the sea",
      ],
      [
        "**癸** | 阴 | 水 | 北 | 冬 | 足 | 雨露、泉水",
        "**Gui** | yin | Water | North | Winter | Feet | Rain, dew, a spring",
      ],
    ),
    p(
      "**口诀**：甲乙东方木，丙丁南方火，戊己中央土，庚辛西方金，壬癸北方水。每两个字，前一个属阳，后一个属阴：甲像大树，乙像藤，同是木，性子不同。",
      "**To remember:** the stems come in twos. Wood in the east, Fire in the south, Earth in the middle, Metal in the west, Water in the north. The first of the two is yang, the second yin: the tree and the vine are both Wood, and differ in temper.",
    ),
    h("1.4.3", "十二地支", "The twelve branches"),
    table(
      [
        "地支 | 阴阳 | 五行 | 生肖 | 月份与节气 | 时辰 | 方位 | 藏干",
        "Branch | Polarity | Element | Animal | Month by solar terms | Hours | Direction | Hidden stems",
      ],
      [
        "**子** | 阳 | 水 | 鼠 | 大雪至小寒 | 23—1 | 北 | 癸",
        "**Zi** | yang | Water | Rat | Major Snow to Minor Cold | 23–1 | North | Gui",
      ],
      [
        "**丑** | 阴 | 土 | 牛 | 小寒至立春 | 1—3 | 东北 | 己癸辛",
        "**Chou** | yin | Earth | Ox | Minor Cold to Start of Spring | 1–3 | Northeast | Ji, Gui, Xin",
      ],
      [
        "**寅** | 阳 | 木 | 虎 | 立春至惊蛰 | 3—5 | 东北 | 甲丙戊",
        "**Yin** | yang | Wood | Tiger | Start of Spring to Awakening of Insects | 3–5 | Northeast | Jia, Bing, Wu",
      ],
      [
        "**卯** | 阴 | 木 | 兔 | 惊蛰至清明 | 5—7 | 东 | 乙",
        "**Mao** | yin | Wood | Rabbit | Awakening of Insects to Pure Brightness | 5–7 | East | Yi",
      ],
      [
        "**辰** | 阳 | 土 | 龙 | 清明至立夏 | 7—9 | 东南 | 戊乙癸",
        "**Chen** | yang | Earth | Dragon | Pure Brightness to Start of Summer | 7–9 | Southeast | Wu, Yi, Gui",
      ],
      [
        "**巳** | 阴 | 火 | 蛇 | 立夏至芒种 | 9—11 | 东南 | 丙庚戊",
        "**Si** | yin | Fire | Snake | Start of Summer to Grain in Ear | 9–11 | Southeast | Bing, Geng, Wu",
      ],
      [
        "**午** | 阳 | 火 | 马 | 芒种至小暑 | 11—13 | 南 | 丁己",
        "**Wu** | yang | Fire | Horse | Grain in Ear to Minor Heat | 11–13 | South | Ding, Ji",
      ],
      [
        "**未** | 阴 | 土 | 羊 | 小暑至立秋 | 13—15 | 西南 | 己丁乙",
        "**Wei** | yin | Earth | Goat | Minor Heat to Start of Autumn | 13–15 | Southwest | Ji, Ding, Yi",
      ],
      [
        "**申** | 阳 | 金 | 猴 | 立秋至白露 | 15—17 | 西南 | 庚壬戊",
        "**Shen** | yang | Metal | Monkey | Start of Autumn to White Dew | 15–17 | Southwest | Geng, Ren, Wu",
      ],
      [
        "**酉** | 阴 | 金 | 鸡 | 白露至寒露 | 17—19 | 西 | 辛",
        "**You** | yin | Metal | Rooster | White Dew to Cold Dew | 17–19 | West | Xin",
      ],
      [
        "**戌** | 阳 | 土 | 狗 | 寒露至立冬 | 19—21 | 西北 | 戊辛丁",
        "**Xu** | yang | Earth | Dog | Cold Dew to Start of Winter | 19–21 | Northwest | Wu, Xin, Ding",
      ],
      [
        "**亥** | 阴 | 水 | 猪 | 立冬至大雪 | 21—23 | 西北 | 壬甲",
        "**Hai** | yin | Water | Pig | Start of Winter to Major Snow | 21–23 | Northwest | Ren, Jia",
      ],
    ),
    p("**三处最容易弄混**：", "**Three things are easily mixed up:**"),
    ol(
      [
        "地支从**子**数起，一年却从**寅**月开始。子月在冬至前后，那时白天刚刚开始变长。",
        "The branches begin with **Zi**, around the winter solstice, when the days start to grow. The year begins two months later, with **Yin**.",
      ],
      [
        "子时跨过半夜，从 23 点到 1 点，一半在今天，一半在明天。详见 1.5.3。",
        "The hour of Zi lies across midnight, from 23 to 1 o'clock, half of it today and half tomorrow. See 1.5.3.",
      ],
      [
        "民间算生肖多从春节换，八字从**立春**换。生在两者之间的人，会有两个答案。",
        "Most people change the animal at New Year; charts change the year at the **Start of Spring**. If you were born between the two, you have two answers.",
      ],
    ),
    h("1.4.4", "地支里藏着天干", "Stems inside the branches"),
    p(
      "一个月里气候在变：立春后十来天，风里还有冬天。古人把这层意思写进地支，每支藏着一到三个天干，叫地支藏干。按轻重分三级，所占的比例各书略有不同：",
      "Weather changes within a month; for days after the Start of Spring the wind still smells of winter. The tradition wrote this into the branches: each holds one to three **hidden stems**, in three grades. The shares differ a little from book to book.",
    ),
    table(
      ["层级 | 名称 | 约占 | 说明", "Grade | Name | Share | What it is"],
      [
        "第一 | 本气 | 六成 | 与地支同一五行，说话最响",
        "First | Principal qi | 60% | The branch's own element, and the voice that is heard first",
      ],
      [
        "第二 | 中气 | 三成 | 多与三合局有关",
        "Second | Middle qi | 30% | An element that is on its way in or out, mostly owed to the three harmonies",
      ],
      [
        "第三 | 余气 | 一成 | 上个季节留下的尾巴",
        "Third | Residual qi | 10% | What the season before has left behind, soon to fade",
      ],
    ),
    p("**以寅为例**：", "**Take Yin:**"),
    ul(
      [
        "本气**甲**木：寅是春天的开头。",
        "Principal qi, **Jia** Wood: spring begins here, and the first trees stir.",
      ],
      [
        "中气**丙**火：寅午戌三合火局，火从这里长起。",
        "Middle qi, **Bing** Fire: with Wu and Xu it forms the harmony of Fire. Here Fire is born, long before the summer.",
      ],
      [
        "余气**戊**土：前面是丑月的土。",
        "Residual qi, **Wu** Earth: the month of Chou has just passed, and its earth still clings to the boots.",
      ],
    ),
    h("1.4.5", "六十甲子", "The sixty pairs"),
    p(
      "好比两只齿轮，一只十齿，一只十二齿，一格一格同时往前转。十与十二的最小公倍数是六十，所以六十步后，两只齿轮一起回到起点。",
      "Picture two cogwheels, one with ten teeth and one with twelve. Stem and branch step forward together, each on its own wheel. The least common multiple of ten and twelve is sixty, and after sixty steps both wheels are back at the start.",
    ),
    table(
      [
        "序 | 干支 | 序 | 干支 | 序 | 干支 | 序 | 干支 | 序 | 干支",
        "No. | Pair | No. | Pair | No. | Pair | No. | Pair | No. | Pair",
      ],
      ...sixty,
    ),
    p(
      "**窍门**：阳干只配阳支，阴干只配阴支，所以没有“甲丑”。横着读，同一行的生肖相同，隔十二年见一次。要知道某年的干支，公历年份减 3，除以 60，余数就是序号：2024 − 3 = 2021，余 41，甲辰。",
      "**A hint:** yang goes with yang and yin with yin, so there is no “Jia-Chou,” and of 120 possible pairs only sixty occur. Each row has one animal, which returns every twelve years. To find the pair of a year, take 3 from it and divide by 60; the remainder is the number. For 2024 that is 2021, remainder 41: Jia-Chen.",
    ),
    h("1.4.6", "六旬与旬空", "Six decades and their empty branches"),
    p(
      "十个天干走完一轮叫一旬，地支却有十二个，每旬总有两个轮不到，称为旬空，也叫空亡。占卜的人遇到它，会说事情暂时落不到实处；出了这一旬，空也就填上了。",
      "Ten stems make one decade, but there are twelve branches, so two of them always miss their turn, a different two each time. They are called **empty**. Where a diviner meets one, the matter is said to have nothing to stand on yet. When the decade is over, the gap is filled.",
    ),
    table(["旬 | 十对干支 | 旬空", "Decade | Its ten pairs | Empty branches"], ...decades),
    h("1.4.7", "三十纳音", "Thirty melodic elements"),
    p(
      "六十甲子两两一组，配上三十个有画面的名字，叫纳音五行。叫“音”，是因为古人把干支与宫商角徵羽相配。1994、1995 年是甲戌、乙亥，那两年生的人便是“山头火”。",
      "The sixty pairs, taken by twos, have thirty names like small pictures: the **melodic elements**. The name comes from music, since the old scheme matched each pair with a note. The years 1994 and 1995, for instance, were Jia-Xu and Yi-Hai, and whoever was born in them has “Fire on the Mountain Top.”",
    ),
    table(["干支 | 纳音 | 干支 | 纳音", "Pairs | Melodic element | Pairs | Melodic element"], ...melodies),
    p("**旧时学算命，先背一首歌诀，开头是**：", "**Apprentices learned them by a rhyme, which begins:**"),
    quote(
      p(
        "甲子乙丑海中金，丙寅丁卯炉中火，戊辰己巳大林木，庚午辛未路旁土……",
        "Jia-Zi and Yi-Chou, Metal in the Sea; Bing-Yin and Ding-Mao, Fire in the Furnace; Wu-Chen and Ji-Si, Wood of the Great Forest; Geng-Wu and Xin-Wei, Earth by the Roadside …",
      ),
    ),
    p(
      "纳音是八字成形以前留下的，那时看命以年为主。今天多当作好记的名字，不参与看旺衰。背的时候想着画面走：海底、炉中、林间、路旁、剑锋、山头。",
      "They belong to an older way of reading, from before the eight characters, which started from the year of birth. Today most readers keep them as names that are easy to remember, and leave them out when judging strength. Learn them by the pictures, like a walk: a furnace, a forest, a roadside, a sword, a mountain top.",
    ),
  ],
};
