/*
 * Explains how a cast hexagram is read, as a list of bilingual blocks under heading 4.5.3. The
 * argument builds up step by step: name the roles, choose the focus line, weigh it against month
 * and day, check for void branches, then follow the moving lines. The tables of cycles, clashes
 * and combinations come late, although the earlier parts already use their terms. The list is
 * readonly and has no section number or title of its own, only headings, and those with an empty
 * first argument are subheads without a number.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * The four roles follow from the two cycles in the later table, so these must agree. With Wood as
 * the focus, Water is the source, Metal the bane and Earth the foe, since Earth generates Metal
 * and controls Water. Clashing branches stand six places apart in the twelve, as Zi (1) and Wu
 * (7). In Qian the lines carry Zi, Yin, Chen, Wu, Shen, Xu, so 1 and 4, 2 and 5, 3 and 6 all
 * clash. The void pair is 12 minus 10: a decade from Zi to You leaves Xu and Hai. The Chinese
 * names all eight combination hexagrams, the English just two.
 */
export const readingRules: readonly CultureBlock[] = [
  h("4.5.3", "断卦的要领", "How a hexagram is read"),
  h("", "四个角色", "Four roles"),
  table(
    ["角色 | 定义 | 关系", "Role | Definition | Relation"],
    [
      "用神 | 代表所问之事的爻 | 全卦围着它看",
      "Focus line | Stands for the matter asked about | Everything is read from here",
    ],
    ["原神 | 生用神的爻 | 帮手", "Source line | Generates the focus line | Helps"],
    ["忌神 | 克用神的爻 | 阻力", "Bane line | Controls the focus line | Hinders"],
    [
      "仇神 | 生忌神、克原神的爻 | 暗中添阻",
      "Foe line | Generates the bane, controls the source | Hinders from behind",
    ],
  ),
  h("", "怎样取用神", "Choosing the focus line"),
  table(
    ["所问 | 用神", "Asked about | Focus line"],
    ["长辈、房屋、文书、考试 | 父母", "Elders, houses, papers, exams | Parents"],
    ["兄弟姐妹、朋友、同行 | 兄弟", "Brothers and sisters, friends, rivals | Siblings"],
    ["子女、医药、宠物 | 子孙", "Children, medicine, pets | Children"],
    ["钱财、货物；旧时男子问妻 | 妻财", "Money, goods; in the old books a man's wife | Wealth"],
    [
      "工作、官司、疾病；旧时女子问夫 | 官鬼",
      "Work, lawsuits, illness; in the old books a woman's husband | Officials",
    ],
  ),
  h("", "月建与日辰", "The month and the day"),
  ul(
    [
      "**月建**：起卦那个月的地支，以节气换月。它定各爻在时令里是旺是衰。",
      "**The month branch**, which changes with the solar terms, decides which lines are in season and strong.",
    ],
    [
      "**日辰**：起卦那天的地支。它能生、能克、能冲、能合，六爻全都管到。",
      "**The day branch** can generate, control, clash or combine with any of the six lines.",
    ],
  ),
  quote(
    p(
      "月建与日辰的分量，重过卦里任何一爻。用神得月日相生，有一两爻来克也不怕；月日都来克它，别的爻就很难救。",
      "Month and day outweigh any line of the hexagram. A focus line that both of them feed can stand an attack or two; one that both of them control gets little help from the rest.",
    ),
  ),
  h("", "旬空", "The void"),
  p(
    "十天一旬，只用得上十个地支，剩下两个就是旬空。查法见第一篇 1.4.6。落空的爻暂时使不上力，又分两种：",
    "Ten days use up ten branches, and the two left over are void for that decade (chapter 01, 1.4.6 shows how to find them). A line on a void branch can't act for the time being. There are two cases:",
  ),
  ul(
    [
      "**真空**：爻不动，又得不到月日帮扶，事情多半落空。",
      "**True void:** the line is at rest and neither month nor day supports it. Little is expected of it.",
    ],
    [
      "**假空**：爻旺或发动，过了这一旬照样有用。",
      "**False void:** the line is strong or moving, and comes into its own when the decade is over.",
    ],
  ),
  h("", "动爻与变卦", "Moving lines and the changed hexagram"),
  ul(
    [
      "**动爻**能生克别的爻，是卦里真正在做事的。",
      "**A moving line** can feed or attack the others. It is where something is happening.",
    ],
    [
      "**变爻**只对变出它的那条动爻起作用：回头生是助，回头克是伤。",
      "**The line it turns into** acts on that moving line alone, feeding it or attacking it.",
    ],
    [
      "**静爻**守在原位，等月日来生扶或冲动。",
      "**A line at rest** waits for the month or day to strengthen or stir it.",
    ],
  ),
  p(
    "本卦看**眼下**，变卦看**去向**。动爻太多时头绪也乱，更要盯紧用神。",
    "The hexagram you cast shows **how things stand**, the changed one **where they are going**. With many lines moving the threads tangle, and it is all the more important to keep an eye on the focus line.",
  ),
  h("", "生克冲合", "Generating, controlling, clashing, combining"),
  table(
    ["关系 | 内容", "Relation | Members"],
    ["相生 | 木→火→土→金→水→木", "Generating cycle | Wood → Fire → Earth → Metal → Water → Wood"],
    ["相克 | 木→土→水→火→金→木", "Controlling cycle | Wood → Earth → Water → Fire → Metal → Wood"],
    [
      "六冲 | 子午、丑未、寅申、卯酉、辰戌、巳亥",
      "Six clashes | Zi–Wu, Chou–Wei, Yin–Shen, Mao–You, Chen–Xu, Si–Hai",
    ],
    [
      "六合 | 子丑、寅亥、卯戌、辰酉、巳申、午未",
      "Six combinations | Zi–Chou, Yin–Hai, Mao–Xu, Chen–You, Si–Shen, Wu–Wei",
    ],
    [
      "三合 | 申子辰水、亥卯未木、寅午戌火、巳酉丑金",
      "Three harmonies | Shen–Zi–Chen Water, Hai–Mao–Wei Wood, Yin–Wu–Xu Fire, Si–You–Chou Metal",
    ],
    [
      "三刑 | 寅巳申、丑戌未、子卯；辰午酉亥自刑",
      "Three punishments | Yin–Si–Shen, Chou–Xu–Wei, Zi–Mao; Chen, Wu, You and Hai each with itself",
    ],
  ),
  p(
    "**进神与退神**：动爻有时变出同一五行的另一个地支，等于在原路上进一步或退一步。",
    "**Advancing and retreating:** a moving line may turn into another branch of its own element, which is like taking a step forward or back on the same road.",
  ),
  ul(
    [
      "**化进**：如寅变卯、申变酉，势头渐长。",
      "**Advancing**, as from Yin to Mao or Shen to You, means growing force.",
    ],
    [
      "**化退**：如卯变寅、酉变申，势头渐消。",
      "**Retreating**, as from Mao to Yin or You to Shen, means that it ebbs.",
    ],
  ),
  p(
    "**六冲卦与六合卦**，看初四、二五、三上三对爻的地支：",
    "**Clash and combination hexagrams:** compare the branches of lines 1 and 4, 2 and 5, 3 and 6.",
  ),
  ul(
    [
      "**六冲卦**：三对全冲，有八纯卦、无妄、大壮，主散、主快。",
      "**Clash:** all three pairs clash in the eight pure hexagrams, *Without Pretense* (Wuwang) and *Great Strength* (Dazhuang). Things come apart, or move fast.",
    ],
    [
      "**六合卦**：三对全合，有否、泰、复、豫、困、旅、节、贲，主聚、主久。",
      "**Combination:** all three pairs combine in eight more, among them *Peace* (Tai) and *Standstill* (Pi). Things hold together, and last.",
    ],
  ),
];
