/*
 * Condenses the chapter on matching into one table of two columns. It states results without their
 * reasons, so the rows have to follow the longer sections: the first repeats what 5.2 tells about
 * rites and birth cards, the second the three routes of 5.1, and the last the line drawn in 5.7. A
 * correction made in one of those sections is only half done until its row here agrees.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * The first argument of `table` is the header pair and the later ones are rows, so a new point is
 * one more pair at the place where it should be read. The two languages agree in content but not
 * word for word. For the branch relations the Chinese cell names them, 六合 and 三合 as kind and 冲, 害,
 * 刑, 破 as unkind, while the English only counts them: 2 + 4 = 6. Adding a relation to the Chinese
 * therefore means changing a number in the English.
 */
export const summary: SectionContent = {
  no: "5.8",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 小结", "Point | In brief"],
      [
        "**来历** | 周代六礼中的问名、纳吉；宋代起帖子上写生辰",
        "**Origins** | Two of the six marriage rites of Zhou times; since the Song, families have exchanged birth times on cards",
      ],
      [
        "**三条路线** | 生肖、纳音、四柱，由粗到细，互不相通",
        "**Three routes** | By animal, by melodic element and by four pillars, from crude to fine",
      ],
      [
        "**地支关系** | 六合、三合为吉，冲、害、刑、破为凶，都由十二支的位置推出",
        "**Branch relations** | Two kind and four unkind ones, all drawn from places on a ring of twelve",
      ],
      [
        "**顺口溜** | “白马怕青牛”六句说的全是六害，出处不明",
        "**The folk verse** | All six lines about the white Horse and its kind describe harms, and nobody knows who made them",
      ],
      [
        "**四柱合婚的核心** | 日干看人，日支看夫妻宫，再看用神能否互补",
        "**Core of four-pillar matching** | Day stems, spouse palaces, and whether each has what the other needs",
      ],
      [
        "**东西四命** | 八宅风水的分组，本为配房子；公式分 2000 年前后",
        "**Life groups** | Part of Eight Mansions feng shui, made for fitting people to houses; the formula changes with births in 2000",
      ],
      [
        "**今天的看法** | 遇见多靠运气，相处可以学",
        "**The modern view** | Meeting is mostly luck; getting along is something that two people can learn",
      ],
      [
        "**最大的风险** | 信了“不合”，不知不觉把它做成真的",
        "**The greatest risk** | That two people believe in a bad match and, without noticing, live it out",
      ],
      [
        "**界线** | 合盘可以聊，可以学，不能拿来定婚事，也不能用来评判谁",
        "**Where the line is drawn** | Good for talk and for learning; never for deciding on a marriage or judging a person",
      ],
    ),
  ],
};
