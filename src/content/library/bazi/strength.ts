/*
 * Explains how strong a stem is, in section 2.3.3 by season and roots and in 2.3.4 by its twelve
 * stages. Most blocks are fixed text, but the rows of the stage table are worked out when the
 * module loads: each stem's starting branch is found, the twelve branches are walked from there,
 * and the result is joined into a Chinese and a romanized row. Those rows are then spread into the
 * table under a handwritten header. The helper lists must therefore stand above the exported list,
 * which reads them at once.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";
import { type Branch, branches, stems } from "#/lore/ganzhi";
import { branchRomanTable, stemRomanTable } from "#/lore/romanize";

/** The branch in which each stem is born. */
const births = ["亥", "午", "寅", "酉", "寅", "酉", "巳", "子", "申", "卯"] as const;

/** Yang stems walk the branches forward, yin stems backward. */
const stages = stems.map((stem, place): [string, string] => {
  // The place of a stem picks its start from births, so that list must keep the order of stems; a
  // start missing from branches would give -1 and spoil the row. Even places are yang and add the
  // step, odd ones are yin and subtract it. Counting from 12 for yin keeps the sum above zero
  // before the remainder is taken. With 子 as 0, 乙 starts at 午, 6: step 0 gives 18, back to 6, and
  // step 1 gives 17, so 5, 巳. 甲 starts at 亥, 11, and its next step wraps to 0, 子.
  const birth = branches.indexOf(births[place] as Branch);
  const walk = branches.map((_, step) => branches[(birth + (place % 2 ? 12 - step : step)) % 12] ?? "");
  return [
    [`**${stem}**`, ...walk].join("|"),
    [`**${stemRomanTable[stem]}**`, ...walk.map((branch) => branchRomanTable[branch])].join("|"),
  ];
});

/**
 * The stage header has thirteen cells, one for the stem and twelve in walking order, and must
 * match the generated rows: moving a stage name would relabel a whole column. Office is step 3 and
 * Height step 4, so 甲 from 亥 reaches them at 寅 and 卯. The season rows follow the memory rule: in
 * spring Wood thrives, its child Fire rises, its parent Water rests, Metal, which controls it, is
 * confined, and Earth is spent. The forty percent is stated in prose, not read from a setting.
 */
export const strength: readonly CultureBlock[] = [
  h("2.3.3", "旺相休囚死：五行随季节进退", "Five states: elements and seasons"),
  p(
    "同一棵树，春天抽芽，秋天落叶。五行的力量也随季节变化，分成五档。土没有自己的季节，管每季的最后一个月。",
    "A tree that buds in spring drops its leaves in autumn. The elements too are held to gain and lose strength with the season, in five grades. Earth has no season of its own and rules the last month of each.",
  ),
  table(
    ["季节 | 旺 | 相 | 休 | 囚 | 死", "Season | Thriving | Rising | Resting | Confined | Spent"],
    ["**春** | 木 | 火 | 水 | 金 | 土", "**Spring** | Wood | Fire | Water | Metal | Earth"],
    ["**夏** | 火 | 土 | 木 | 水 | 金", "**Summer** | Fire | Earth | Wood | Water | Metal"],
    ["**秋** | 金 | 水 | 土 | 火 | 木", "**Autumn** | Metal | Water | Earth | Fire | Wood"],
    ["**冬** | 水 | 木 | 金 | 土 | 火", "**Winter** | Water | Wood | Metal | Earth | Fire"],
    [
      "**季末月** | 土 | 金 | 火 | 木 | 水",
      "**Last month of a season** | Earth | Metal | Fire | Wood | Water",
    ],
  ),
  p(
    "**口诀**：当令者旺，令生者相，生令者休，克令者囚，令克者死。“令”就是当季的那一行。",
    "**To remember:** the element in season thrives. Its child is rising, its parent rests. What would control it is confined, and what it controls is spent.",
  ),
  p(
    "**一、月令**：八个字里，出生的月支最有分量。本应用给各柱配分时，它一个字占四成，比其余三个地支加起来还多。",
    "**1. The month command.** Of the eight signs the branch of the month weighs most. When this app judges strength, that one sign counts for forty percent, more than the other three branches together.",
  ),
  p(
    "**二、通根**：天干要在地支里找到同类才站得稳，叫有根。对照 1.4.4 的地支藏干，根分三种：",
    "**2. Roots.** A stem stands firm when it finds its own element among the hidden stems of the branches (see 1.4.4). There are three kinds of root:",
  ),
  ul(
    ["**本气根**：最深，如甲木见寅、卯", "**In the principal qi,** the deepest: Jia Wood with Yin or Mao"],
    ["**中气根**：次之，如甲木见亥、辰", "**In the middle qi:** Jia Wood with Hai or Chen"],
    ["**余气根**：最浅，如甲木见未", "**In the residual qi,** the shallowest: Jia Wood with Wei"],
  ),
  p(
    "**三、得令、得地、得势**：日主强不强，合起来看三件事。三样占两样，多半算强。",
    "**3. Season, ground and company.** Three things together decide whether a day master is strong. With two of them it usually counts as such.",
  ),
  table(
    ["因素 | 意思", "Factor | What it means"],
    [
      "**得令** | 月份与日主同类，或者生它，如木生在春、冬",
      "**Season** | The month is of the day master's element, or feeds it, as spring and winter do for Wood",
    ],
    [
      "**得地** | 日主在四个地支里有根",
      "**Ground** | The day master has roots in the branches, the deeper the better",
    ],
    [
      "**得势** | 其余天干里有同类，或有生它的",
      "**Company** | Among the other three stems are peers, or some that feed it",
    ],
  ),

  h("2.3.4", "十二长生：天干的一生", "The twelve stages: the life of a stem"),
  p(
    "长生、沐浴、冠带、临官、帝旺，是从出生到盛年；衰、病、死、墓、绝，是退场；胎、养，是重新孕育。每个天干都这样走过十二个地支。名目里的“病”“死”只说力量大小，与健康和寿命无关。",
    "Birth, Bath, Coming of Age, Office and Height lead up to the prime of life. Then come Waning, Rest, Stillness, Storehouse and the Turning Point, and with Seed and Nurture it begins anew. Every stem passes through the twelve branches like this. The Chinese names are blunter: Rest is “illness” and Stillness “death.” They speak of an element's force, never of anybody's health.",
  ),
  p(
    "**阳干顺着地支走，阴干倒着走**。表里写的是走到那一站时的地支：",
    "**Yang stems walk forward, yin stems backward.** The table gives the branch at which each stage is reached:",
  ),
  table(
    [
      "天干 | 长生 | 沐浴 | 冠带 | 临官 | 帝旺 | 衰 | 病 | 死 | 墓 | 绝 | 胎 | 养",
      "Stem | Birth | Bath | Coming of Age | Office | Height | Waning | Rest | Stillness | Storehouse | Turning Point | Seed | Nurture",
    ],
    ...stages,
  ),
  p("**平时用得最多的是四站**：", "**Four of them do most of the work:**"),
  ul(
    ["**长生**：有了源头，水还很细", "**Birth:** a spring has opened, but it is still a trickle"],
    ["**临官**：又叫禄，能自己站稳", "**Office,** also called the salary: the stem can stand by itself"],
    ["**帝旺**：最强的一站，下一步就要回头", "**Height,** the peak, from which the next step leads down"],
    ["**墓**：又叫库，力量收起来，等着打开", "**Storehouse:** force put away, waiting to be opened"],
  ),
];
