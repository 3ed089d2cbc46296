/*
 * Holds the bilingual text of section 6.1 as plain data that the builders from write turn into
 * content blocks when the module loads. Each of six topics opens with an h, goes on to a source or
 * core claim, and then breaks the idea down in tables, lists or a diagram. The blocks array is the
 * reading order, so a heading owns whatever follows it up to the next h. Nothing is computed or
 * shared here. The first row of the table in summary.ts names the same six topics in the same
 * order, so adding, dropping or moving a topic here means changing that row too.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, table, ul } from "#/content/library/write";

/**
 * Chinese comes first and English second in each pair, and a swap would still type-check as two
 * strings. Table texts mark columns with a spaced bar, so a row needs as many cells as its header
 * in both languages: the element table has four, as in Water, Soaks and sinks, Downward, Rain
 * going into soil. In the cycle diagram the restraining order skips one step of the generating
 * order: wood passes over fire to reach earth, and earth passes over metal to reach water. The two
 * spaces after Generating line its arrows up with the longer word Restraining.
 */
export const foundations: SectionContent = {
  no: "6.1",
  zh: "哲学根基",
  blocks: [
    p(
      "命理的术语背后，几乎都站着一个中国哲学的命题。先认识命题，就不容易被术语唬住。",
      "Behind nearly every term of the destiny arts stands an idea from Chinese philosophy. Meet the idea first, and the term loses its power to intimidate.",
    ),

    h("6.1.1", "阴阳：一座山的两面", "Yin and yang: two sides of one hill"),
    p(
      "**出处**：《周易·系辞上》说“一阴一阳之谓道”。山朝着太阳的一面是阳，背着太阳的一面是阴，说的是同一座山。",
      "**Source:** “One yin, one yang: this is called the Way,” says the Great Commentary on the Book of Changes. The two words meant the shady and the sunny side of a hill, and it is the same hill.",
    ),
    p("**四条原理**：", "**Four principles:**"),
    table(
      ["原理 | 说明 | 在命理中的体现", "Principle | What it says | In the destiny arts"],
      [
        "**对立** | 每样事物都有相反的一面 | 天干、地支各分阴阳",
        "**Opposition** | Everything has its counterpart | Stems and branches are each yin or yang",
      ],
      [
        "**互根** | 少了一方，另一方也不成立 | 天干五合，都是一阴配一阳",
        "**Mutual rooting** | Neither exists without the other | Stems combine in pairs of one yin and one yang",
      ],
      [
        "**消长** | 此进彼退，从不停住 | 五行随四季转强转弱",
        "**Waxing and waning** | As one gains, the other gives way | Elements grow strong and weak with the seasons",
      ],
      [
        "**转化** | 到了极点就回头 | 冬至一阳生，夏至一阴生",
        "**Turning** | At its extreme each becomes the other | Yang is reborn at the winter solstice, yin at the summer one",
      ],
    ),
    p(
      "**要点**：阴阳是两种性质互相补足，**不是好与坏**。没有人会说，夜晚是坏掉的白天。",
      "**The point:** yin and yang complete each other. **They are not good and bad.** Nobody calls night a failed day.",
    ),

    h("6.1.2", "五行：五种作用", "The five elements: five ways of acting"),
    p(
      "**出处**：《尚书·洪范》逐一点名：“一曰水，二曰火，三曰木，四曰金，五曰土。”",
      "**Source:** the “Great Plan” in the Book of Documents counts them off: “first water, second fire, third wood, fourth metal, fifth earth.”",
    ),
    p("**《洪范》怎样形容它们**：", "**How the “Great Plan” describes them:**"),
    table(
      ["五行 | 《洪范》的说法 | 运动方向 | 好比", "Element | In the “Great Plan” | Movement | Like"],
      [
        "**水** | 润下 | 向下 | 雨水渗进泥土",
        "**Water** | Soaks and sinks | Downward | Rain going into soil",
      ],
      ["**火** | 炎上 | 向上 | 火苗往上蹿", "**Fire** | Burns and rises | Upward | A leaping flame"],
      [
        "**木** | 曲直 | 向外 | 新枝寻找阳光",
        "**Wood** | Bends and straightens | Outward | A branch looking for light",
      ],
      [
        "**金** | 从革 | 向内 | 铁水入模成形",
        "**Metal** | Yields and is reshaped | Inward | Molten iron setting in a mold",
      ],
      [
        "**土** | 稼穑 | 居中 | 田里播种收割",
        "**Earth** | Takes seed, gives harvest | Centered | A field through the year",
      ],
    ),
    p("**两个循环**：", "**Two cycles:**"),
    pre(
      "相生：木 → 火 → 土 → 金 → 水 → 木\n相克：木 → 土 → 水 → 火 → 金 → 木",
      "Generating:  wood → fire → earth → metal → water → wood\nRestraining: wood → earth → water → fire → metal → wood",
    ),
    p(
      "**要点**：后世讲五行，讲的是作用与过程，不是五种材料。命盘“缺水”，多喝水补不上。",
      "**The point:** later thinkers took the five as functions and processes, not as stuff. A chart that is “short of water” isn't thirsty, and drinking more won't fill it.",
    ),

    h("6.1.3", "天人合一：同一个节拍", "Heaven and humanity: one rhythm"),
    p(
      "**核心主张**：人和天地遵循同一套秩序。“天人合一”四个字见于北宋张载的《正蒙》，想法比他早一千多年。",
      "**Core claim:** people and the cosmos keep one order. The phrase “heaven and humanity are one” is Zhang Zai's, from the eleventh century. The thought is over a thousand years older.",
    ),
    p("**命理照这个想法做了三件事**：", "**Three things the arts built on it:**"),
    ul(
      [
        "**四柱**：把出生时刻写成干支",
        "**The four pillars:** the moment of birth, written in stems and branches",
      ],
      [
        "**月令**：用节气划分月份，看出生时哪一行当令",
        "**The month command:** solar terms mark off the months, and the month shows which element was in season",
      ],
      [
        "**大运与流年**：出生以后的岁月，也用干支接着读",
        "**Luck periods and years:** time after birth is read in the same signs",
      ],
    ),
    p("**今天怎样看**：", "**How it looks today:**"),
    ul(
      [
        "**世界像身体**：万物彼此牵连；机械的世界观则把它看成可以拆开的零件",
        "**A world like a body:** all parts answer to each other. The mechanical view sees a machine that can be taken apart",
      ],
      [
        "**长处**：人记得自己也在季节里。《黄帝内经》劝人冬天“早卧晚起，必待日光”",
        "**Its value:** people remember that they have seasons too. In winter, says an old medical classic, go to bed early and wait for the sun before you get up",
      ],
      [
        "**局限**：天与人“相应”是类比，**不是因果**",
        "**Its limit:** a correspondence between sky and person is an analogy, **not a cause**",
      ],
    ),

    h("6.1.4", "气：聚散与冷暖", "Qi: gathering and scattering"),
    p(
      "**核心概念**：《庄子·知北游》说：“人之生，气之聚也。聚则为生，散则为死。”万物同是一气，状态不同。",
      "**Core idea:** “Human life is a gathering of qi,” says the Zhuangzi. “Gathered, it is life; scattered, it is death.” All things are one breath in different states.",
    ),
    p("**落到命盘上**：", "**In a chart:**"),
    ul(
      [
        "**五行**：看作气的五种状态，有升有降，有放有收",
        "**The elements:** five states of one qi as it rises, sinks, opens and closes",
      ],
      [
        "**旺相休囚死**：同一行在四季里的五档强弱",
        "**Five seasonal states:** in the course of a year an element is thriving, rising, resting, confined or spent",
      ],
      [
        "**调候**：盘面偏寒、偏暖、偏燥、偏湿，便找能调和的一行",
        "**Adjusting the climate:** where a chart runs cold, hot, dry or damp, readers look for the element that evens it out",
      ],
    ),
    p(
      "**要点**：看状态、看过程，常有人拿它同系统论相比。相似的是眼光；气本身，没有仪器测到过。",
      "**The point:** this is thinking in states and processes, and it is often likened to systems theory. The outlook is similar. Qi itself has never shown on an instrument.",
    ),

    h("6.1.5", "象数思维：看山想到“止”", "Thinking in images: a mountain says “stop”"),
    p("**从看得见的推想看不见的，分三步**：", "**Three steps lead from what is seen to what isn't:**"),
    ul(
      [
        "**取象**：山不动，艮卦便取“止”的意思",
        "**Take an image:** a mountain stays put, so the trigram Gen, the mountain, means stopping",
      ],
      [
        "**比类**：木、春天、东方、青色归在一起",
        "**Sort by likeness:** wood, spring, the east and green belong together",
      ],
      ["**推演**：知道其中一样，推想另一样", "**Infer:** from one member of the class, guess at the next"],
    ),
    p("**它的长处**：", "**Where it is strong:**"),
    ul(
      [
        "**装得下**：连手机也有人替它归了五行",
        "**It holds anything:** even phones have been given an element",
      ],
      [
        "**记得住**：一张图、几句口诀，就能传下去",
        "**It travels light:** a diagram and a few rhymes carry a whole art",
      ],
    ),
    p("**它的短处**：", "**Where it is weak:**"),
    ul(
      [
        "**无法证伪**：怎么归类都说得通，也就从不算错",
        "**It can't be proved wrong:** any way of sorting can be defended, so nothing that happens ever counts against it",
      ],
      ["**容易牵强**：有一点像，就说成有关系", "**It stretches:** a faint likeness soon passes for a link"],
    ),

    h("6.1.6", "中庸与中和", "The mean and central harmony"),
    p(
      "**核心主张**：《中庸》说：“致中和，天地位焉，万物育焉。”先有平衡，才谈得上生长。",
      "**Core claim:** “Let balance and harmony be reached,” says the Doctrine of the Mean, “and heaven and earth take their places, and all things are nourished.” Growth comes after balance.",
    ),
    p("**命理怎样求“中”**：", "**How readers of charts look for it:**"),
    ul(
      [
        "**平衡**：传统最看重五行流通、没有一行独大的盘",
        "**Balance:** the tradition likes best a chart in which all five move and none takes over",
      ],
      [
        "**两派同求**：格局派从月令入手，旺衰派从日主（出生那天的天干）的强弱入手，找的都是中和",
        "**Two schools, one aim:** one starts from the pattern that the birth month sets, the other from the strength of the day stem; both look for harmony",
      ],
      [
        "**病与药**：明代张楠认为，盘中有“病”又有“药”，反而可贵",
        "**Ailment and remedy:** Zhang Nan, in the Ming dynasty, prized a chart that had a flaw together with its cure",
      ],
    ),
    p(
      "**文化意义**：孔子说“过犹不及”。哪一行多到压住其余，都算失衡，代表财富的那一行也不例外。",
      "**What it means:** “Too much is as wrong as too little,” said Confucius. That holds for every element, even the one that stands for wealth.",
    ),
  ],
};
