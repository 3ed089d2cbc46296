/*
 * Presents the ten gods in sections 2.3.1 and 2.3.2, and works out the large lookup table instead
 * of spelling it out. A small function turns the positions of two stems into a Chinese and English
 * name; it is run for every pair of stems when the module loads, and the results become rows of
 * text. The exported list places those rows under a header made from the same stems, between
 * handwritten tables that explain the relations, the images and the relatives. A name changed in
 * the source list changes the lookup table only.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";
import { stems } from "#/lore/ganzhi";
import { stemRomanTable } from "#/lore/romanize";

// Two for each relation between elements, in the order in which each one feeds the next.
const gods = [
  ["比肩", "Peer"],
  ["劫财", "Rob Wealth"],
  ["食神", "Eating God"],
  ["伤官", "Hurting Officer"],
  ["偏财", "Indirect Wealth"],
  ["正财", "Direct Wealth"],
  ["七杀", "Seven Killings"],
  ["正官", "Direct Officer"],
  ["偏印", "Indirect Resource"],
  ["正印", "Direct Resource"],
] as const;

/** What a stem is to the day master; both from 0 for 甲. */
function godOf(day: number, stem: number) {
  // Halving drops the polarity and leaves the element, 0 to 4 in generating order, so the
  // difference says how many steps the other stem lies ahead: 0 the same, 1 generated, 2
  // controlled, 3 controlling, 4 generating. Adding 5 matters because the remainder of a negative
  // number stays negative in JavaScript and would miss the list. Jia with Geng, 0 and 6: 8 leaves
  // 3, the sum of places is even, so entry 6, Seven Killings. Turned round, 6 and 0: 2, entry 4,
  // Indirect Wealth. For places 0 to 9 the entry stays within 0 to 9.
  const relation = ((stem >> 1) - (day >> 1) + 5) % 5;
  return gods[2 * relation + ((day + stem) % 2)] ?? ["", ""];
}

/**
 * Kept in the order of stems, because these names label the rows by position and also serve as the
 * English column heads. They must exist before the rows below are built, as those read them right
 * away. Each day master gets ten cells in that same order, so the diagonal reads Peer throughout.
 * The row for Jia runs through the gods in their listed order; the one for Yi swaps the two of
 * every pair, starting with Rob Wealth, Peer, since its polarity is the other one.
 */
const romans = stems.map((stem) => stemRomanTable[stem]);
const allGods = stems.map((stem, day): [string, string] => {
  const row = stems.map((_, other) => godOf(day, other));
  return [
    [`**${stem}**`, ...row.map(([zh]) => zh)].join("|"),
    [`**${romans[day]}**`, ...row.map(([, en]) => en)].join("|"),
  ];
});

/**
 * The small relation table mirrors the function: its rows are relations 0 to 4, its columns same
 * and different polarity. In a list item, the entries after the two texts are themselves pairs and
 * form an inner list. The lookup header needs eleven cells, a label and ten stems, to fit the
 * generated rows. Among the relatives, brother and sister trade places between the two charts,
 * because the god of the same polarity goes to the sibling of the same sex. Father, for a Jia day
 * master, is Wu: controlled, same polarity, Indirect Wealth.
 */
export const tenGods: readonly CultureBlock[] = [
  h("2.3.1", "十神：十种关系", "The ten gods: ten relations"),
  p(
    "十神不是神，是日主同其他天干的十种关系。先看五行谁生谁、谁克谁，再看阴阳相同还是不同，十个名字就推得出来。比如日主甲木遇到庚金：金克木，两个都属阳，便是七杀；换成属阴的辛金，就是正官。",
    "They aren't gods. They are ten ways in which another stem can relate to the day master. Ask first which element generates or controls the other, then whether both are yang or both yin. Say the day master is Jia, yang Wood, and meets Geng, yang Metal. Metal cuts Wood and both are yang, so Geng is the Seven Killings. Xin, the yin Metal, would be the Direct Officer.",
  ),
  table(
    ["与日主的关系 | 阴阳相同 | 阴阳不同", "Relation to the day master | Same polarity | Different polarity"],
    ["**五行相同** | 比肩 | 劫财", "**The same element** | Peer | Rob Wealth"],
    ["**日主生它** | 食神 | 伤官", "**The day master generates it** | Eating God | Hurting Officer"],
    ["**日主克它** | 偏财 | 正财", "**The day master controls it** | Indirect Wealth | Direct Wealth"],
    [
      "**它克日主** | 七杀（偏官） | 正官",
      "**It controls the day master** | Seven Killings | Direct Officer",
    ],
    ["**它生日主** | 偏印 | 正印", "**It generates the day master** | Indirect Resource | Direct Resource"],
  ),
  ul(
    [
      "**“正”与“偏”**：财、官、印各分两种，阴阳不同的叫正，相同的叫偏。这是分类，不是褒贬。",
      "**Direct and indirect:** wealth, officer and resource come in two kinds. Of different polarity they are called direct, of the same, indirect. The words sort the gods and pass no judgment on them.",
    ],
    [
      "**四个名字听着吓人**，传统也看重它们的长处：",
      "**Four names sound alarming,** and the tradition values something in each:",
      ["七杀：压力逼出来的胆识", "Seven Killings: courage that comes from pressure"],
      ["伤官：不肯照搬的才气", "Hurting Officer: talent that won't copy others"],
      ["劫财：肯同人分担的义气", "Rob Wealth: a readiness to share risks with friends"],
      ["偏印：耐得住冷清的钻研", "Indirect Resource: patience for lonely study"],
    ],
  ),
  p(
    "**查表**：左边一列找到日主，横着走到另一个天干，就是它的十神。",
    "**To look one up,** find the day master on the left and go across to the other stem.",
  ),
  table([["日主", ...stems].join("|"), ["Day master", ...romans].join("|")], ...allGods),

  h("2.3.2", "十神各说什么", "What each of them speaks of"),
  p(
    "名字取自旧时的官府和家庭：管你的叫官，养你的叫印，你能支配的叫财。官府早已不在，被管、被养、有所支配，人人都还经历。",
    "The names come from the world of officials and families. What governs you is the officer, what feeds you the resource (the word means an official seal), and what you command is wealth. The mandarins are gone. Being governed, being cared for and having something of one's own are as familiar as ever.",
  ),
  table(
    [
      "十神 | 与日主 | 传统象征 | 今天的读法",
      "Ten god | To the day master | Traditional image | Read today as",
    ],
    [
      "**比肩** | 同类，阴阳同 | 兄弟、朋友 | 自主，平等相处",
      "**Peer** | Same element, same polarity | Brothers and friends | Independence; meeting others on an equal footing",
    ],
    [
      "**劫财** | 同类，阴阳异 | 分财的人 | 竞争心，敢冒险",
      "**Rob Wealth** | Same element, other polarity | Those who want a share | Rivalry; a taste for risk",
    ],
    [
      "**食神** | 所生，阴阳同 | 口福、寿星 | 从容表达，会享受",
      "**Eating God** | Generated, same polarity | Good food and long life | Ease, enjoyment, an unhurried way of saying things",
    ],
    [
      "**伤官** | 所生，阴阳异 | 顶撞上官的人 | 创意，不服陈规",
      "**Hurting Officer** | Generated, other polarity | The one who talks back | Ideas of one's own; impatience with rules",
    ],
    [
      "**偏财** | 所克，阴阳同 | 流动的钱财 | 机会，交游广",
      "**Indirect Wealth** | Controlled, same polarity | Money that comes and goes | An eye for openings; a wide circle of friends",
    ],
    [
      "**正财** | 所克，阴阳异 | 俸禄、田产 | 固定收入，踏实",
      "**Direct Wealth** | Controlled, other polarity | Salary and land | Steady income; reliability",
    ],
    [
      "**七杀** | 克我，阴阳同 | 武职、强敌 | 压力，决断",
      "**Seven Killings** | Controlling, same polarity | Soldiers and strong enemies | Pressure, and the nerve to decide under it",
    ],
    [
      "**正官** | 克我，阴阳异 | 官职、名声 | 规则，责任",
      "**Direct Officer** | Controlling, other polarity | Office and good name | Respect for rules; a sense of responsibility",
    ],
    [
      "**偏印** | 生我，阴阳同 | 冷门学问 | 钻研，独处",
      "**Indirect Resource** | Generating, same polarity | Out-of-the-way learning | Deep study, often alone; unusual interests",
    ],
    [
      "**正印** | 生我，阴阳异 | 母亲、印信 | 学习，受人照顾",
      "**Direct Resource** | Generating, other polarity | Mother; the seal of office | Learning; being looked after by others",
    ],
  ),
  p(
    "**六亲也从十神里找**，男女取法不同：",
    "**Relatives have their gods too,** other ones in a woman's chart than in a man's:",
  ),
  table(
    ["亲人 | 男命 | 女命", "Relative | In a man's chart | In a woman's chart"],
    ["**母亲** | 正印 | 正印", "**Mother** | Direct Resource | Direct Resource"],
    ["**父亲** | 偏财 | 偏财", "**Father** | Indirect Wealth | Indirect Wealth"],
    ["**配偶** | 正财 | 正官", "**Spouse** | Direct Wealth | Direct Officer"],
    ["**儿子** | 七杀 | 伤官", "**Son** | Seven Killings | Hurting Officer"],
    ["**女儿** | 正官 | 食神", "**Daughter** | Direct Officer | Eating God"],
    ["**兄弟** | 比肩 | 劫财", "**Brother** | Peer | Rob Wealth"],
    ["**姐妹** | 劫财 | 比肩", "**Sister** | Rob Wealth | Peer"],
  ),
  quote(
    p(
      "**各家取法并不一致**。有人父母都看印，子女都看食神、伤官。妻子归“财”、丈夫归“官”，更是旧家庭的眼光。家里人好不好，盘上看不出来。",
      "**Schools differ,** and each has cases to show for it. Some read both parents from the resource and all children from what the day master generates. To file a wife under “wealth” and a husband under “officer” is how an old household saw the world. And no chart shows whether your family is kind to you.",
    ),
  ),
];
