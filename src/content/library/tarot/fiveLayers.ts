/*
 * Teaches a way of reading several cards together, moving from the single card outward and back to
 * the question asked. The first table gives one prompt for each of five layers, and the second
 * opens up the fourth layer, where the reader counts what lies on the table.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, table } from "#/content/library/write";

/**
 * This is a bare list of blocks with a heading numbered 8.4.5, so it carries no section title of
 * its own. The first table needs three cells in each string and the second needs two, in both
 * languages. The layer numbers are typed into the cells, and the sentence before the second table
 * refers to the fourth by number, so reordering the layers means changing that sentence too. In
 * the Chinese, the first count means more than half: in a spread of ten, six trumps qualify and
 * five don't.
 */
export const fiveLayers: readonly CultureBlock[] = [
  h("8.4.5", "五层读法", "Reading in five layers"),
  p(
    "初学的人常停在第一层：翻一张，查一条，三条释义摆在那里，彼此不相干。往下还有四层，句子是在那里连起来的。",
    "Beginners tend to stop at the first layer. They turn a card, look it up, and end with three entries that have nothing to say to one another. Four more layers turn the entries into sentences.",
  ),
  p("**由近及远，一层一问**：", "**One question for each:**"),
  table(
    ["层次 | 看什么 | 问自己", "Layer | What it covers | Ask yourself"],
    [
      "**1. 牌本身** | 画面、关键词、正逆 | 我先看见了什么？",
      "**1. The card** | Picture, keywords, which way up | What caught my eye first?",
    ],
    [
      "**2. 位置** | 牌阵给它的题目 | 放在这里，它答的是哪一问？",
      "**2. Its place** | The question the spread gives it | What does it answer here?",
    ],
    [
      "**3. 牌与牌** | 相邻的两张，前后的两张 | 它们帮衬，还是打架？",
      "**3. Card and card** | Neighbors, before and after | Do they help or contradict each other?",
    ],
    [
      "**4. 全局** | 花色、大牌、数字的多少 | 什么多，什么缺？",
      "**4. The pattern** | Counts of suits, trumps, numbers | What is there plenty of, and what is missing?",
    ],
    [
      "**5. 回到问题** | 最初写下的那句话 | 现在我能做哪一件事？",
      "**5. Back to the question** | The sentence you wrote down | What can I do now?",
    ],
  ),
  p("**第四层靠数数**：", "**The fourth layer is counting:**"),
  table(
    ["数到什么 | 可以怎样读", "What you find | How it may be read"],
    ["大牌过半 | 这件事关系到长久的方向", "Mostly Major Arcana | The matter touches a long-term direction"],
    [
      "一种花色独大 | 力气都用在一处，看看缺的那一种",
      "One suit prevails | All effort goes one way; look at the suit that is missing",
    ],
    [
      "几乎全正，或全逆 | 顺着走，或先停下来理一理",
      "Nearly all upright, or all reversed | Carry on, or stop and sort things out",
    ],
    [
      "宫廷牌多 | 牵涉的人多，或者一人分了几个角色",
      "Many court cards | Many people involved, or one person in several roles",
    ],
    [
      "同一个数字重复 | 几件事走到了同一阶段",
      "A number repeats | Several things have reached the same stage",
    ],
  ),
];
