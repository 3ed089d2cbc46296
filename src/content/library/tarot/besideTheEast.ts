/*
 * Sets tarot beside the Eastern arts as one section of bilingual text, built once when the module
 * loads. Each helper call takes the Chinese wording first and the English second, and a heading
 * puts its number before both. The blocks run in reading order: a table of differences, a table
 * matching questions to methods, a table of shared ideas, then the reasons for keeping the two
 * systems apart. Later parts lean on earlier ones, since the warning against reading suits through
 * the five elements assumes the two sets of symbols have already been compared. No function or
 * changing state is involved, so an edit here is an edit of wording.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * A table row is one pair of strings, and the bar divides each string into cells. Both halves of a
 * pair must have as many cells as the heading pair: three in the first three tables, two in the
 * last. A bar added inside a sentence would therefore read as an extra cell. The figures in the
 * first table hang together: 22 and 56 give 78 cards, while 10 stems and 12 branches give 60 pairs
 * rather than 120, because both advance together and meet again after 60 steps, which is also the
 * sixty-year round in the row on time.
 */
export const besideTheEast: SectionContent = {
  no: "8.5",
  zh: "塔罗与东方命理并排看",
  blocks: [
    p(
      "一边从生辰或铜钱出发，照规则推演；一边从画面出发，让人开口。放在一起看，是为了认清各自的脾气，不分高下。下面说的“合用”，也只是传统上的分工，不保证灵验。",
      "One side starts from a birth date or a throw of coins and follows rules. The other starts from a picture and gets people talking. They are set side by side here to show the temper of each, with no prize to award. Where a table says that one “fits,” it means the customary division of labor, and promises nothing.",
    ),
    h("8.5.1", "两套符号", "Two sets of symbols"),
    table(
      ["角度 | 东方命理 | 西方塔罗", "Dimension | The Eastern arts | Western tarot"],
      [
        "**基本符号** | 干支、五行、卦爻 | 图画、花色、数字",
        "**Basic symbols** | Stems and branches, elements, lines | Pictures, suits, numbers",
      ],
      [
        "**数目** | 10 干配 12 支，成 60 组 | 22 加 56，共 78 张",
        "**How many** | 10 stems and 12 branches make 60 pairs | 22 and 56 make 78 cards",
      ],
      [
        "**结构** | 生克、合冲，照规则一步步推算 | 编号、位置，连成一段可以讲的故事",
        "**Structure** | Relations worked out step by step | Numbers and places that make a story",
      ],
      [
        "**起点** | 出生或起卦的时刻，同一时刻同一张盘 | 洗牌的随机，下一次就不同",
        "**Starting point** | A moment of birth or of asking | The chance of a shuffle, different every time",
      ],
      [
        "**时间** | 循环，六十年一轮 | 一条线，多半只谈眼前",
        "**Time** | Rounds of sixty years | A line, and mostly the present",
      ],
      [
        "**对应** | 五行配四时、方位、脏腑 | 四元素配花色、星座",
        "**Correspondences** | Five elements, seasons, directions, organs | Four elements, suits, the zodiac",
      ],
    ),
    h("8.5.2", "想问什么，用哪一套", "Which one for which question"),
    table(
      ["想问什么 | 合用的 | 缘由", "What you want to ask | What fits | Why"],
      [
        "一生的性情与格局 | 八字 | 从生辰出发，盘定了就不变",
        "Character over a lifetime | Bazi | It starts from the birth date, and the chart never changes",
      ],
      [
        "十年一段的起伏 | 八字看大运 | 大运十年一换，正好分段",
        "Ups and downs by decade | Bazi with luck periods | They change every ten years, which gives the chapters",
      ],
      [
        "一件具体的事 | 六爻 | 一事一卦，规则细，边界清楚",
        "One definite matter | Six lines | One cast for one matter, with detailed rules",
      ],
      [
        "心里乱，理不出头绪 | 塔罗 | 画面容易引出话来，不必先懂理论",
        "Tangled thoughts | Tarot | Pictures draw out words, and no theory is needed",
      ],
      [
        "两个人的相处 | 塔罗或合盘 | 牌谈眼下的感受，合盘谈旧时的说法",
        "Getting along with someone | Tarot or synastry | Cards for how it feels now, synastry for the old lore",
      ],
      [
        "今天提醒自己一句 | 单张塔罗 | 一分钟就够",
        "A reminder for today | A single card | It takes a minute",
      ],
      [
        "什么时节做什么 | 节气 | 跟着太阳走，日子年年可查",
        "What to do in which season | The solar terms | They follow the sun, and anyone can check the dates",
      ],
    ),
    p("**落到用处上**：", "**In practice:**"),
    quote(
      p(
        "想看**结构与周期**，读东方各篇；想理清**眼下和选择**，翻几张牌。两边都不替人作决定。",
        "For **structure and cycles**, turn to the Eastern chapters. For **the present and its choices**, turn a few cards. Neither decides for you.",
      ),
    ),
    h("8.5.3", "相通的几个念头", "Ideas they share"),
    p(
      "两套学问没有同一个祖先，却在几处想到了一起：",
      "They have no common ancestor, yet in a few places they arrived at the same thought:",
    ),
    table(
      ["念头 | 东方 | 西方", "Idea | In the East | In the West"],
      [
        "天与人相应 | 天人合一 | “上面如此，下面也如此”",
        "Heaven mirrors humanity | One rhythm of heaven and people | “As above, so below”",
      ],
      [
        "对立相成 | 阴与阳 | 女祭司身旁的黑白两柱",
        "Opposites need each other | Yin and yang | The High Priestess's two pillars",
      ],
      [
        "到头就转弯 | 否极泰来 | 命运之轮",
        "Every extreme turns | *Standstill* gives way to *Peace* | The Wheel of Fortune",
      ],
      [
        "借图像思考 | 立象以尽意 | 图画牌",
        "Thinking in images | The figures of the *Changes* | The picture cards",
      ],
      ["适度 | 中和 | 节制", "Measure | The mean | Temperance"],
    ),
    quote(
      p(
        "相似，说明人在哪里都要面对变化，证明不了两套说法都灵。",
        "The likeness shows that people everywhere have to live with change. It doesn't show that either system can see ahead.",
      ),
    ),
    h("8.5.4", "为什么不混着用", "Why they shouldn't be blended"),
    p(
      "“你八字缺火，难怪抽不到权杖。”牌和八字这样拼着讲，听上去很深，其实两边的规则都不作数了：",
      "“No Fire in your chart? No wonder the Wands stay away.” It sounds profound when cards and charts are woven together like this, and the rules of both stop counting:",
    ),
    table(
      ["混用的做法 | 问题", "The mixture | What goes wrong"],
      [
        "用五行解释四种花色 | 四元素里有风，没有木和金，硬配总要丢一块；“土”字相同，意思也不同",
        "Reading the suits through the five elements | The four have air, and no wood or metal, and even “earth” means something else",
      ],
      [
        "抽牌决定八字的用神 | 用神由月令和全局推出，一抽就成了碰运气",
        "Drawing a card to settle a chart's key element | It follows from the season and the whole chart, and can't be left to luck",
      ],
      [
        "排了盘再抽牌“验证” | 总能找到说得通的那一句，验不出真假",
        "Drawing cards to “confirm” a chart | Some phrase will always fit, so nothing is tested",
      ],
    ),
    p(
      "一次只用一套，照它自己的规则用到底，用完合上。想听另一种说法，换一天，把问题重新写一遍再问。",
      "Use one at a time, by its own rules to the end, and then put it away. If you'd like another view, write the question out afresh on another day.",
    ),
  ],
};
