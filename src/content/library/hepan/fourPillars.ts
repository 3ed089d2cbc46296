/*
 * Explains how two full birth charts are compared, from a list of five aspects down to the day
 * pillars, the useful god and the balance of elements, then gathers the results into things to
 * seek and to avoid. The order matters to a reader, since the closing lists use terms settled in
 * the earlier parts. Chart casting appears as instructions in prose and in a small IF/THEN block;
 * the module itself calculates nothing. It exports one constant whose Chinese and English strings
 * travel in pairs and should be changed together.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, pre, quote, table, ul } from "#/content/library/write";

/**
 * The five stem combinations also fit the “controls” row: Jia is Wood and Ji is Earth, and Wood
 * controls Earth, so the more specific combination is listed first. In the helping table each row
 * names the generating element, then the weak one itself: Wood gets Water, Wood. The total of
 * 518,400 is 60 years × 12 months × 60 days × 12 hours; month and hour count 12 because their
 * stems follow from the year and day stems. The seek and avoid lists don't pair by number: seek 2
 * answers avoid 3, and seek 3 answers avoid 2.
 */
export const fourPillars: SectionContent = {
  no: "5.4",
  zh: "四柱合婚",
  blocks: [
    p(
      "四柱合婚把两张完整的命盘摆在一起，年、月、日、时都看。它比属相细得多，争议也多：先看哪一项，各家不同。",
      "Here two complete charts lie side by side, with year, month, day and hour. It is far finer than comparing animals, and more disputed: every school starts somewhere else.",
    ),

    h("5.4.1", "五个方面", "Five things to compare"),
    table(
      ["方面 | 怎么看 | 传统含义", "What | How | Traditional meaning"],
      [
        "**一、年柱** | 比年支与纳音 | 两家人的往来，与长辈的相处",
        "**1. Year pillars** | Branches and melodic elements | How the families get along",
      ],
      [
        "**二、日柱（核心）** | 比日干与日支 | 两个人自己怎样相处",
        "**2. Day pillars (the core)** | Day stems and day branches | How the two themselves get along",
      ],
      [
        "**三、用神** | 看一方所需，另一方有没有 | 能不能互相补益",
        "**3. Useful god** | Whether one has what the other needs | What they can give each other",
      ],
      [
        "**四、五行** | 比两盘的冷暖与多寡 | 性情是互补，还是火上浇油",
        "**4. Five elements** | Warm or cold, plenty or want | Whether tempers balance or feed each other",
      ],
      [
        "**五、神煞** | 看桃花、红鸾一类的名目 | 情分的气氛，只作参考",
        "**5. Auxiliary stars** | Peach Blossom, Red Phoenix and the like | The romantic air; a side note only",
      ],
    ),

    h("5.4.2", "日柱：面对面的两个人", "Day pillars: two people face to face"),
    p(
      "**先看日干**。日干又叫日主，代表本人。两个日主之间的关系，传统上这样读：",
      "**The day stems first.** The stem of the day, or day master, stands for the person. Between two of them the tradition sees:",
    ),
    table(
      ["关系 | 读法", "Relation | Reading"],
      ["**五合** | 彼此吸引，容易走近", "**A combination** | Attraction; they draw close easily"],
      [
        "**五行相同** | 像同伴，一说就懂，也容易争高下",
        "**The same element** | Companions who understand at once, and compete",
      ],
      [
        "**相生** | 一方给，一方受；要留心给的人累不累",
        "**One generates the other** | One gives and one receives; mind that the giver doesn't tire",
      ],
      [
        "**相克** | 一方管，一方被管；能催人上进，也要留余地",
        "**One controls the other** | One sets the bar and the other strives; good, if there is room to breathe",
      ],
    ),
    p(
      "**五合各有一个旧名**，见于《三命通会》：",
      "**The five combinations have old names,** found in the *Sanming Tonghui*:",
    ),
    table(
      ["组合 | 合化五行 | 旧名", "Pair | Combines into | Old name"],
      ["**甲己** | 土 | 中正之合", "**Jia–Ji** | Earth | The upright union"],
      ["**乙庚** | 金 | 仁义之合", "**Yi–Geng** | Metal | The humane and just union"],
      ["**丙辛** | 水 | 威制之合", "**Bing–Xin** | Water | The commanding union"],
      ["**丁壬** | 木 | 淫慝之合（旧称，今不用）", "**Ding–Ren** | Wood | The wanton union (no longer used)"],
      [
        "**戊癸** | 火 | 无情之合（旧称，今不用）",
        "**Wu–Gui** | Fire | The heartless union (no longer used)",
      ],
    ),
    quote(
      p(
        "“淫慝”“无情”是写书人的成见。水火没有品行可言，生在这几天的人，不必替它们背名声。",
        "“Wanton” and “heartless” are the prejudice of the men who wrote the books. Fire and Water have no morals, and nobody born on such a day owes an explanation.",
      ),
    ),
    p(
      "**再看日支**。日支又叫夫妻宫，两个夫妻宫放在一起，传统上这样读：",
      "**Then the day branches.** This place in a chart is called the spouse palace. Two of them together are read like this:",
    ),
    table(
      ["关系 | 读法", "Relation | Reading"],
      ["**六合** | 亲近，家里事有商有量", "**Combination** | Close; household matters get talked over"],
      ["**三合** | 目标一致，能一起做事", "**Harmony** | One aim; good at building something together"],
      [
        "**六冲** | 步调不同，聚散多，新鲜感也多",
        "**Clash** | Different rhythms: partings and reunions, never dull",
      ],
      ["**三刑** | 较真，容易为小事磨", "**Punishment** | Both take things seriously, small things too"],
      ["**六害** | 有话不说，日久生误会", "**Harm** | Things left unsaid grow into misunderstandings"],
    ),

    h("5.4.3", "用神互补", "Useful gods that fit"),
    p(
      "一张盘最需要的五行，叫作用神。火太多，要水来调；木太弱，要水来养。合婚的人接着问：我要的，你那里有没有？",
      "The element that a chart needs most is its useful god. Too much Fire wants Water; so does feeble Wood. Matching then turns to the other chart: do you have what I need?",
    ),
    pre(
      "如果  A 的用神是水，\n而且  B 的命盘里水有力，\n那么  传统认为 B 对 A 有补益。",
      "IF    A's useful god is Water\nAND   Water is strong in B's chart\nTHEN  the tradition holds that B is good for A.",
    ),
    p("**做起来分四步**：", "**It takes four steps:**"),
    ol(
      ["**排盘**：用准确的出生时刻，各排一张命盘。", "**Cast** both charts from exact times of birth."],
      [
        "**断旺衰**：看日主生在什么月份，得多少帮扶。",
        "**Judge the strength** of each day master by its month and its helpers.",
      ],
      [
        "**取用神**：办法见第二篇 2.3.6，两张盘分别取。",
        "**Find each useful god,** as told in chapter 02, section 2.3.6.",
      ],
      [
        "**交换着看**：甲方所需，乙方有没有；再反过来看一遍。",
        "**Look across:** does each chart hold what the other needs?",
      ],
    ),
    p(
      "难在第三步。同一张盘，几位先生取的用神常常不同，后面的“互补”也就跟着变。",
      "The third is the weak one. Readers often name different useful gods for the same chart, and then the perfect complement changes too.",
    ),

    h("5.4.4", "五行互补表", "Which element helps which"),
    table(
      ["偏弱的五行 | 对方宜多见 | 读法", "Weak element | Look for | Reading"],
      [
        "**木** | 水、木 | 树要浇水，也要成林",
        "**Wood** | Water, Wood | A tree wants rain, and a forest around it",
      ],
      [
        "**火** | 木、火 | 火要添柴，聚在一处才旺",
        "**Fire** | Wood, Fire | Flames want fuel, and other flames",
      ],
      ["**土** | 火、土 | 土要晒暖，堆厚了才稳", "**Earth** | Fire, Earth | Soil wants warmth, and depth"],
      [
        "**金** | 土、金 | 矿藏在土里，料足才成器",
        "**Metal** | Earth, Metal | Ore lies in earth; a good tool takes plenty",
      ],
      [
        "**水** | 金、水 | 泉从石间出，汇流才长",
        "**Water** | Metal, Water | A spring rises from rock and lives by its streams",
      ],
    ),
    p(
      "**“命里缺水，找个水旺的”，这话靠得住吗？**",
      "**“You lack Water, so marry someone with plenty.” Is there anything in it?**",
    ),
    p(
      "四柱一共 518,400 种。逐一数过，约有七成在八个字里至少少一种五行。少一行是常态，不是毛病。",
      "Count through all 518,400 possible charts, and about seven in ten lack at least one element among their eight characters. It is the normal case and no defect.",
    ),
    p("**命书自己也不这样推**：", "**The manuals don't reason that way either:**"),
    ul(
      [
        "**藏着的也算**：地支里还有天干，见第一篇 1.4.4。",
        "**Hidden signs count.** Each branch has stems inside it; see chapter 01, section 1.4.4.",
      ],
      [
        "**缺了未必要补**：有的盘少了一行反而清爽，添上才乱。",
        "**A gap doesn't have to be filled.** Some charts are clearer without an element and muddled with it.",
      ],
      [
        "**人不是药**：对方盘里水再多，也不会替你们把话说开。",
        "**A partner isn't a remedy.** All the Water in a chart won't have the conversation for you.",
      ],
    ),

    h("5.4.5", "五宜与五忌", "Five to seek, five to avoid"),
    p(
      "**五宜**，是媒人爱听的五句话。占了几条，两家便觉得踏实：",
      "**Five to seek.** Go-betweens loved to hear these, and a few of them put both families at ease:",
    ),
    table(
      ["宜 | 说明", "Seek | Explanation"],
      [
        "**1. 年命相生** | 两人年柱的纳音，一个生另一个",
        "**1. Years that feed each other** | One melodic element generates the other",
      ],
      ["**2. 日干相合** | 甲己、乙庚等五对", "**2. Day stems that combine** | One of the five pairs"],
      ["**3. 夫妻宫相合** | 日支六合或三合", "**3. Spouse palaces in accord** | A combination or a harmony"],
      ["**4. 用神互补** | 各有对方需要的五行", "**4. Useful gods that fit** | Each has what the other needs"],
      ["**5. 冷暖相济** | 一张偏寒，一张偏暖", "**5. Warm meets cold** | A winter chart beside a summer one"],
    ),
    p("**五忌**，多半是五宜翻过来说：", "**Five to avoid.** Mostly the same list turned over:"),
    table(
      ["忌 | 说明", "Avoid | Explanation"],
      [
        "**1. 属相相冲** | 长辈提得最多，其实只看了年支",
        "**1. Animals that clash** | The one relatives bring up, from the year alone",
      ],
      [
        "**2. 夫妻宫相冲** | 日支正对，步调难齐",
        "**2. Spouse palaces that clash** | Rhythms that are hard to match",
      ],
      [
        "**3. 日干相克** | 又没有别的五行从中调和",
        "**3. Day stems in conflict** | With no third element to mediate",
      ],
      [
        "**4. 喜忌相反** | 一方所需，正是另一方所忌",
        "**4. Opposite needs** | What helps one burdens the other",
      ],
      [
        "**5. 冷暖同偏** | 两张都过热，或都过寒",
        "**5. Both too hot, or both too cold** | Nobody balances anybody",
      ],
    ),
    quote(
      p(
        "**⚠️ 五忌不是判词。**占了几条，不能说明两个人过不好；一条不占，也保不了什么。拿它去拆一门婚事，旧书没有这个本事，旁人也没有这个权利。",
        "**⚠️ None of this is a verdict.** A couple may tick all five and thrive, or tick none and part. The old books can't tell, and nobody has the right to break up a couple in their name.",
      ),
    ),
  ],
};
