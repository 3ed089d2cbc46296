/*
 * States what the library will and won't do, then shows it by example. A quoted notice sets out
 * five limits, and a table puts phrases to avoid beside the wording used instead. The first six
 * pairs deal with charts, fate and luck, the last three with tarot cards. The examples apply the
 * writing rules listed in culture/rationalUse.ts.
 */
import type { SectionContent } from "#/content/library/records";
import { ol, p, quote, table } from "#/content/library/write";

/**
 * The quote wraps two blocks, a lead-in paragraph and the ordered list, so that the whole notice
 * stays together. In the table the left cell holds wording that the rules ban, such as 命中注定, and
 * is there on purpose as the bad example. The right cell keeps the subject but drops the verdict:
 * a loss of money this year becomes a link that the tradition draws, and the Tower as disaster
 * becomes a question about what has begun to shake.
 */
export const principles: SectionContent = {
  no: "四",
  zh: "内容原则与声明",
  blocks: [
    p(
      "九篇守同一条线：讲清楚古人怎么想，不替今天的人下结论。哪怕书里的原话很重，转述时也要让人听了不慌。",
      "One rule holds for all nine chapters: they explain what people used to think, and draw no conclusions about anybody alive. Where an old book is harsh, it is retold so that nobody need lie awake over it.",
    ),
    quote(
      p("**请先知道**：", "**Please note:**"),
      ol(
        ["书库是文化读物，供学习和消遣。", "The library is cultural reading, for learning and enjoyment."],
        [
          "书中的学说属于古代哲学与民俗，不是科学。",
          "The teachings in it are ancient philosophy and folklore, not science.",
        ],
        [
          "它不预测未来，不断吉凶，不替人择日择偶，也不指导投资、就医和婚姻。",
          "It makes no predictions, judges no fortunes, picks no dates or partners, and gives no guidance on money, health or marriage.",
        ],
        [
          "重大的决定，不要以这里的任何一句话为据。",
          "No sentence you find here should be the reason for a major decision.",
        ],
        [
          "身体、法律、钱财上的难事，请找医生、律师等专业人士。",
          "For trouble with health, money or the law, see a doctor, a lawyer or another qualified professional.",
        ],
      ),
    ),
    p("**同一件事，换一种说法**：", "**The same point, put differently:**"),
    table(
      ["避免的说法 | 书库的说法", "We avoid | We say"],
      [
        "“你今年会破财。” | “旧说把这样的年份与花销大联系在一起。”",
        "“You will lose money this year.” | “The tradition links years like this one with larger expenses.”",
      ],
      [
        "“你们八字相冲，不能结婚。” | “相冲是旧时的说法，日子看两个人怎么过。”",
        "“Your charts clash, so you can't marry.” | “A clash is an old notion. What counts is how you live together.”",
      ],
      [
        "“五行缺金，该买黄金。” | “缺哪一行，与该买什么没有关系。”",
        "“You lack Metal, so buy gold.” | “Which element is missing has nothing to do with what to buy.”",
      ],
      ["“命中注定。” | “书上有这样一种解释。”", "“It is your fate.” | “One book explains it this way.”"],
      [
        "“不当心就有血光之灾。” | “古书在这里劝人谨慎，平时怎么当心，现在还怎么当心。”",
        "“Beware of bloodshed.” | “The old text advises care at this point: the same care you take on any other day.”",
      ],
      [
        "“付费可以改运。” | “作息、朋友和手艺，都能改变日子，不必花钱请人作法。”",
        "“Pay, and your luck will turn.” | “Sleep, friends and a new skill can change a life. None of them needs a paid ritual.”",
      ],
      [
        "“抽到高塔，要出大事。” | “高塔让人想一想：什么正在松动？”",
        "“The Tower! Disaster is coming.” | “The Tower asks what has begun to shake.”",
      ],
      [
        "“牌说他心里没有你。” | “牌看不见别人的心。你想从他那里听到什么？”",
        "“The cards say he doesn't love you.” | “Cards can't see into anybody. What would you like to hear from him?”",
      ],
      [
        "“死神牌，病好不了。” | “死神牌讲的是结束与更新；病情请问医生。”",
        "“Death: the illness won't heal.” | “The card speaks of endings and renewal. Ask a doctor about the illness.”",
      ],
    ),
  ],
};
