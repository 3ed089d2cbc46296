/*
 * Builds section 4.6 as one constant, in two languages at once. Each call to h, p, pre or table
 * takes the Chinese text first and its English counterpart second, and the results stand in blocks
 * in reading order: three senses of change, eight quoted sentences, a few chosen hexagrams, and
 * the sequence of hexagrams told as a story. The calls run once, when the module is first loaded.
 * The English retells the Chinese more freely than a translation would, so a change of fact has to
 * be made by hand in both strings.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, pre, table } from "#/content/library/write";

/**
 * In a table row a spaced vertical bar parts the cells, and both strings hold as many as the
 * heading pair, two to four here. Line names carry facts: nine marks a yang line, six a yin one,
 * so "nine in the third" fits Tai, which has heaven below. Crossed has yang in places 1, 3, 5 and
 * yin in 2, 4, 6, hence six correct lines; Not Yet Crossed reverses them. The pre block aligns its
 * arrows by padding alone: 11 full-width characters before each in Chinese, 49 narrow ones in
 * English. Reworded text needs its padding counted again.
 */
export const ideas: SectionContent = {
  no: "4.6",
  zh: "卦爻背后的思想",
  blocks: [
    h("4.6.1", "“易”有三义", "Three senses of change"),
    table(
      ["原则 | 含义", "Principle | Meaning"],
      [
        "变易 | 没有一刻停着不动，顺境逆境都会过去",
        "Change | Nothing stands still for a moment; good times pass, and so do bad ones",
      ],
      [
        "简易 | 变化再繁，拆开来只有阴阳两样",
        "Simplicity | However tangled things look, two kinds of line are enough to describe them",
      ],
      [
        "不易 | 变化本身有常，冬去总是春来",
        "Constancy | The pattern of change does not itself change: after winter comes spring",
      ],
    ),
    h("4.6.2", "八句话读懂易理", "Eight sentences to begin with"),
    table(
      ["原文 | 出处 | 含义", "Sentence | Source | Meaning"],
      [
        "**“一阴一阳之谓道”** | 《系辞上》 | 两面交替，缺了哪一面都不成全体",
        "**“One yin, one yang: that is called the Way”** | *Great Commentary*, part one | The whole is made of two sides that take turns; neither does without the other",
      ],
      [
        "**“生生之谓易”** | 《系辞上》 | 不断生出新的，就是变化",
        "**“Life giving life is called change”** | *Great Commentary*, part one | Change means, before all else, that something new keeps arriving",
      ],
      [
        "**“穷则变，变则通，通则久”** | 《系辞下》 | 路走到头才肯变，变了才走得远",
        "**“Exhausted, it changes; changing, it gets through; getting through, it lasts”** | *Great Commentary*, part two | People change when the old road ends, and only then get any further",
      ],
      [
        "**“安而不忘危”** | 《系辞下》 | 平顺的时候，先想好万一怎么办",
        "**“Safe, and yet not forgetful of danger”** | *Great Commentary*, part two | The time to prepare is while things go well",
      ],
      [
        "**“自强不息”** | 乾卦《大象》 | 像天体运行那样不停步",
        "**“Strengthen yourself without rest”** | Image of Qian | Keep going as the sky does, evenly and without a pause",
      ],
      [
        "**“厚德载物”** | 坤卦《大象》 | 像大地那样容得下人",
        "**“With ample virtue, carry all things”** | Image of Kun | Have room for others, as the ground has for whatever stands on it",
      ],
      [
        "**“无平不陂，无往不复”** | 泰卦九三 | 好光景里的提醒：平路前头有坡，失去的也会回来",
        "**“No plain without a slope, no going without a return”** | *Peace* (Tai), nine in the third | A reminder in the middle of good fortune: the road won't stay level, and what is lost may come back",
      ],
      [
        "**“谦谦君子”** | 谦卦初六 | 低处起步；谦卦六爻没有一句凶辞",
        "**“Modest, and modest about it”** | *Modesty* (Qian), first six | Start from a low place. This is the one hexagram without an unlucky word in any of its six lines",
      ],
    ),
    h("4.6.3", "几个要紧的卦", "A few hexagrams that matter"),
    p(
      "**乾与坤**是全书的门户。一卦纯阳，一卦纯阴，其余六十二卦都由这两种爻配成，此刻该进还是该让，是每一卦都在问的事。",
      "**Qian and Kun** are the gate to the book. One is all yang and the other all yin; the remaining sixty-two are mixtures of the two, and their texts keep asking which side should lead at the moment.",
    ),
    table(
      ["卦 | 卦辞 | 核心", "Hexagram | Judgment | Core"],
      [
        "乾 ☰☰ | 元亨利贞 | 主动、开创，像天行不止",
        "Qian ☰☰ | Great success; it pays to be steadfast | To begin and to lead, as the sky sets the pace for everything under it",
      ],
      [
        "坤 ☷☷ | 元亨，利牝马之贞 | 承接、成全，像大地载物",
        "Kun ☷☷ | Great success; it pays to be steadfast as a mare | To receive and to bring to completion, as a field does with seed",
      ],
    ),
    p(
      "**乾卦六爻**借一条龙，讲一个人从无名到得位，再到过头：",
      "**The six lines of Qian** follow a dragon from its hiding place up into the sky, and then one step too far:",
    ),
    table(
      ["爻名 | 爻辞 | 读法", "Line | Text | Reading"],
      [
        "初九 | 潜龙勿用 | 本事还在长，先不出手",
        "First nine | A hidden dragon: do not act | The skill is still growing; no need to show it yet",
      ],
      [
        "九二 | 见龙在田，利见大人 | 开始有人看见，去找能指点的人",
        "Nine in the second | A dragon appears in the field; a good time to see someone great | People begin to notice; look for somebody who can teach you",
      ],
      [
        "九三 | 君子终日乾乾，夕惕若厉，无咎 | 白天用功，夜里仍然警醒",
        "Nine in the third | Active all day, watchful at night as if in danger: no blame | Work hard, and in the evening look over what you did",
      ],
      [
        "九四 | 或跃在渊，无咎 | 试着跳一下，退路还在",
        "Nine in the fourth | Perhaps a leap over the deep: no blame | Give it a try while you can still fall back",
      ],
      [
        "九五 | 飞龙在天，利见大人 | 位置与本事都到了",
        "Nine in the fifth | A dragon flies in the sky; a good time to see someone great | Place and ability have come together",
      ],
      [
        "上九 | 亢龙有悔 | 飞得太高，转身也难",
        "Top nine | A dragon too high has regrets | Gone so high that there is no room to turn around",
      ],
    ),
    p(
      "**既济与未济**排在最末，六爻恰好全反，意思也出人意料：",
      "**The last two hexagrams** are opposites in every line, and their verdicts are not what one would expect:",
    ),
    table(
      ["卦 | 字面 | 爻位 | 启示", "Hexagram | Literally | Places | What it suggests"],
      [
        "63 既济 | 已经渡过河 | 六爻全当位 | “初吉终乱”：事成之后最容易松懈",
        "63 *Crossed* (Jiji) | Already over the river | All six lines correct | Good at first, disorder in the end: success makes people careless",
      ],
      [
        "64 未济 | 还没有渡过 | 六爻全失位 | 样样没有到位，也就样样还能做",
        "64 *Not Yet Crossed* (Weiji) | Not yet over | All six lines misplaced | Where nothing is settled, everything can still be done",
      ],
    ),
    p(
      "编书的人没有把圆满放在最后。**六十四卦停在“未济”**，河还没有过完。",
      "Whoever arranged the book did not close it on completion. **It ends in midstream**, with the far bank still ahead and the next round about to begin.",
    ),
    h("4.6.4", "卦序像一个故事", "The sequence as a story"),
    p(
      "《序卦传》给每一卦找出接在前一卦后面的理由，有的深刻，有的看得出是凑上去的。下面是它的开头。",
      "One of the Ten Wings, the *Xugua*, finds a reason why each hexagram follows the one before. Some of the reasons are deep and some are plainly made to fit. It opens like this:",
    ),
    pre(
      "有天地，然后万物生焉　→ 乾、坤（天与地）\n盈天地之间者唯万物　　→ 屯（刚冒芽）\n物生必蒙　　　　　　　→ 蒙（还幼稚）\n……",
      "Heaven and earth are there, and things are born  → Qian, Kun (heaven and earth)\nWhat fills the space between them is things      → Zhun (sprouting)\nWhat is newly born is bound to be ignorant       → Meng (the beginner)\n…",
    ),
    p(
      "**上经三十卦**，从天地讲到水火；**下经三十四卦**，从男女相感的咸卦讲起，落到人间的聚散成败。两部都从一对开始：先是天与地，后是女与男。",
      "**The upper canon**, hexagrams 1 to 30, runs from heaven and earth to water and fire. **The lower canon**, 31 to 64, starts with the attraction between two people and stays with human affairs: families, quarrels, journeys, loss and gain. Each begins with a pair: heaven and earth, a woman and a man.",
    ),
  ],
};
