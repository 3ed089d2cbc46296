import { inEnglish, melodyAt, melodyInEnglish, pairAt } from "#/content/library/pairs";
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";
import { branches } from "#/lore/ganzhi";
import { branchRomanTable } from "#/lore/romanise";

const upTo = (count: number) => Array.from({ length: count }, (_, place) => place);
const row = <Cell>(zh: Cell[], en: Cell[]): [string, string] => [zh.join(" | "), en.join(" | ")];

/** Twelve rows: pairs of one branch stand side by side. */
const sixty = upTo(12).map((first) => {
  const places = upTo(5).map((column) => first + 12 * column);
  const cells = (name: (pair: string) => string) =>
    places.flatMap((place) => [place + 1, name(pairAt(place))]);
  return row(cells(String), cells(inEnglish));
});

const decades = upTo(6).map((decade) => {
  const pairs = upTo(10).map((place) => pairAt(10 * decade + place));
  const [first = ""] = pairs;
  const empty = [10, 11].map((place) => branches[(12 - 2 * decade + place) % 12] ?? "");
  return row(
    [`**${first}旬**`, pairs.join(" "), empty.join("、")],
    [
      `**${inEnglish(first)}**`,
      pairs.map(inEnglish).join(", "),
      empty.map((one) => branchRomanTable[one]).join(", "),
    ],
  );
});

const melodies = upTo(15).map((place) => {
  const both = [place, place + 15];
  const pairs = (at: number) => [pairAt(2 * at), pairAt(2 * at + 1)];
  return row(
    both.flatMap((at) => [pairs(at).join(""), melodyAt(at)]),
    both.flatMap((at) => [pairs(at).map(inEnglish).join(", "), melodyInEnglish(at)]),
  );
});

export const stemsAndBranches: SectionContent = {
  no: "1.4",
  zh: "干支全谱",
  blocks: [
    h("1.4.1", "二十二个字", "Twenty-two signs"),
    p(
      "十个天干，十二个地支，一共二十二个字。中国人用它们给时间编号，至少三千年没有断过。",
      "Ten stems and twelve branches, twenty-two signs in all. The Chinese have numbered time with them for at least three thousand years without a gap.",
    ),
    p(
      "一个干配一个支，得到六十对，从**甲子**开始，到**癸亥**结束，再从头来。所以六十岁叫“花甲”，走完了一整圈。",
      "A stem and a branch make a pair, and there are sixty, from **Jia-Zi** to **Gui-Hai**. Then it starts anew. That is why sixty is a special birthday: one round is done.",
    ),
    p(
      "商代王室用它记日，汉代起也用它记年。甲骨上有一片刻满了六十干支，像小学生的九九表。",
      "The Shang kings named days with it, and from the Han on years too. One oracle bone carries all sixty in rows, like a schoolchild's multiplication table.",
    ),
    p(
      "**它们从哪里来，没有定论**。两种说法最常见：",
      "**Where they came from is unsettled.** Two explanations are the most common:",
    ),
    table(
      ["说法 | 理由", "Explanation | Why"],
      [
        "**记数说** | 十干像手指，用来数一旬十天；十二支对应一年十二次月圆",
        "**Counting** | Ten stems for the ten days of a week, like fingers; twelve branches for the full moons of a year",
      ],
      [
        "**生长说** | 《史记·律书》把二十二个字解释成草木由萌芽到收藏的过程",
        "**Growth** | The *Records of the Grand Historian* reads the signs as stages of a plant, from sprout to store",
      ],
    ),
    h("1.4.2", "十天干", "The ten stems"),
    table(
      [
        "天干 | 阴阳 | 五行 | 方位 | 季节 | 身体 | 常用意象",
        "Stem | Polarity | Element | Direction | Season | Body | Usual image",
      ],
      [
        "**甲** | 阳 | 木 | 东 | 春 | 头 | 大树",
        "**Jia** | yang | Wood | East | Spring | Head | A tall tree",
      ],
      [
        "**乙** | 阴 | 木 | 东 | 春 | 颈 | 花草藤蔓",
        "**Yi** | yin | Wood | East | Spring | Neck | Grass and vines",
      ],
      [
        "**丙** | 阳 | 火 | 南 | 夏 | 肩 | 太阳",
        "**Bing** | yang | Fire | South | Summer | Shoulders | The sun",
      ],
      ["**丁** | 阴 | 火 | 南 | 夏 | 心 | 灯烛", "**Ding** | yin | Fire | South | Summer | Heart | A lamp"],
      [
        "**戊** | 阳 | 土 | 中 | 季末 | 胁 | 高山",
        "**Wu** | yang | Earth | Center | Season's end | Flanks | A mountain",
      ],
      [
        "**己** | 阴 | 土 | 中 | 季末 | 腹 | 田园",
        "**Ji** | yin | Earth | Center | Season's end | Belly | A field",
      ],
      ["**庚** | 阳 | 金 | 西 | 秋 | 脐 | 刀斧", "**Geng** | yang | Metal | West | Autumn | Navel | An axe"],
      ["**辛** | 阴 | 金 | 西 | 秋 | 股 | 珠玉", "**Xin** | yin | Metal | West | Autumn | Thighs | A jewel"],
      ["**壬** | 阳 | 水 | 北 | 冬 | 胫 | 江海", "**Ren** | yang | Water | North | Winter | Shins | A river"],
      [
        "**癸** | 阴 | 水 | 北 | 冬 | 足 | 雨露",
        "**Gui** | yin | Water | North | Winter | Feet | Rain and dew",
      ],
    ),
    p(
      "**口诀**：甲乙东方木，丙丁南方火，戊己中央土，庚辛西方金，壬癸北方水。",
      "**To remember:** the stems come in twos. Wood in the east, Fire in the south, Earth in the middle, Metal in the west, Water in the north.",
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
        "**Mao** | yin | Wood | Rabbit | Awakening of Insects to Clear and Bright | 5–7 | East | Yi",
      ],
      [
        "**辰** | 阳 | 土 | 龙 | 清明至立夏 | 7—9 | 东南 | 戊乙癸",
        "**Chen** | yang | Earth | Dragon | Clear and Bright to Start of Summer | 7–9 | Southeast | Wu, Yi, Gui",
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
        "地支从**子**数起，一年却从**寅**月开始。",
        "The branches begin with **Zi**, but the year begins with the month of **Yin**.",
      ],
      ["子时跨过半夜，从 23 点到 1 点。", "The hour of Zi lies across midnight, from 23 to 1 o'clock."],
      [
        "民间算生肖多从春节换，八字一律从**立春**换。",
        "People change the animal at New Year; charts change the year at the **Start of Spring**.",
      ],
    ),
    h("1.4.4", "地支里藏着天干", "Stems inside the branches"),
    p(
      "一个月里气候在变：立春后十来天，风里还有冬天。古人把这层意思写成**地支藏干**，按轻重分三级：",
      "Weather changes within a month; for days after the Start of Spring the wind still smells of winter. The tradition wrote this down as **hidden stems**, in three grades:",
    ),
    table(
      ["层级 | 名称 | 约占 | 说明", "Grade | Name | Share | What it is"],
      [
        "第一 | 本气 | 六成 | 与地支同一五行，说话最响",
        "First | Main qi | 60% | The branch's own element, and the loudest",
      ],
      [
        "第二 | 中气 | 三成 | 多与三合局有关",
        "Second | Middle qi | 30% | Mostly owed to the three harmonies",
      ],
      [
        "第三 | 余气 | 一成 | 上个季节留下的尾巴",
        "Third | Residual qi | 10% | What the season before left behind",
      ],
    ),
    p("**以寅为例**：", "**Take Yin:**"),
    ul(
      ["本气**甲**木：寅是春天的开头。", "Main qi, **Jia** Wood: spring begins here."],
      [
        "中气**丙**火：寅午戌三合火局，火从这里长起。",
        "Middle qi, **Bing** Fire: with Wu and Xu it forms the harmony of Fire, which is born here.",
      ],
      [
        "余气**戊**土：前面是丑月的土。",
        "Residual qi, **Wu** Earth: the earthy month of Chou has just passed.",
      ],
    ),
    h("1.4.5", "六十甲子", "The sixty pairs"),
    p(
      "干支同时往前走，各走各的圈。十与十二的最小公倍数是六十，所以六十步后两个圈一起回到起点。",
      "Stem and branch step forward together, each on its own ring. The least common multiple of ten and twelve is sixty, and after sixty steps both rings are back at the start.",
    ),
    table(
      [
        "序 | 干支 | 序 | 干支 | 序 | 干支 | 序 | 干支 | 序 | 干支",
        "No. | Pair | No. | Pair | No. | Pair | No. | Pair | No. | Pair",
      ],
      ...sixty,
    ),
    p(
      "**窍门**：阳干只配阳支，阴干只配阴支，所以没有“甲丑”。横着读，同一行的生肖相同，隔十二年见一次。",
      "**A hint:** yang goes with yang and yin with yin, so there is no “Jia-Chou”. Each row has one animal, which returns every twelve years.",
    ),
    h("1.4.6", "六旬与旬空", "Six decades and their empty branches"),
    p(
      "十个天干走完一轮叫一旬，地支却有十二个，每旬总有两个轮不到，称为**旬空**，也叫空亡。",
      "Ten stems make one decade, but there are twelve branches, so two of them always miss their turn. They are called **empty**.",
    ),
    table(["旬 | 十对干支 | 旬空", "Decade | Its ten pairs | Empty branches"], ...decades),
    h("1.4.7", "三十纳音", "Thirty melodic elements"),
    p(
      "六十甲子两两一组，配上三十个有画面的名字，叫**纳音五行**。生在甲戌、乙亥年，就是“山头火”。",
      "The sixty pairs, taken by twos, have thirty names like small pictures: the **melodic elements**. Whoever was born in a year Jia-Xu or Yi-Hai has “Fire on the Mountain Top”.",
    ),
    table(["干支 | 纳音 | 干支 | 纳音", "Pairs | Melodic element | Pairs | Melodic element"], ...melodies),
    p("**旧时学童背的歌诀，开头是**：", "**The old rhyme for pupils begins:**"),
    quote(
      p(
        "甲子乙丑海中金，丙寅丁卯炉中火，戊辰己巳大林木，庚午辛未路旁土……",
        "Jia-Zi and Yi-Chou, gold in the sea; Bing-Yin and Ding-Mao, fire in the stove; Wu-Chen and Ji-Si, trees of the great forest; Geng-Wu and Xin-Wei, earth by the road …",
      ),
    ),
    p(
      "纳音是隋唐以前的老方法留下的，那时看命以年为主。今天多当作一个好记的名字，不参与看旺衰。",
      "They belong to an older way of reading, which started from the year. Today most readers keep them as a name that is easy to remember, and leave them out when judging strength.",
    ),
  ],
};
