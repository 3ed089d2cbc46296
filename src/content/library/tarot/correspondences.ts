/*
 * Supplies the closing part of the chapter on the cards: how suit and number combine into a
 * meaning, and how trumps were later matched with alchemy, Hebrew letters and the Tree of Life. It
 * exports a bare list of blocks without a section number or title, because deck.ts spreads it into
 * section 8.3 after the two Arcana lists. The letters come from the same hebrewLetters that
 * majorArcana.ts indexes by card number, so their order is shared: moving one letter changes both
 * the printed list here and the letter column there.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, pre, quote, table } from "#/content/library/write";
import { hebrewLetters } from "./hebrewLetters";

/**
 * Breaks the letters into three lines by slicing from 0, 8 and 16. With twenty-two letters the
 * lines hold 8, 8 and 6, since slice stops at the end without an error when asked for positions 16
 * to 24. A list longer than 24 would lose its tail, as no fourth start is given. Two spaces part
 * the letters within a line.
 */
const letters = [0, 8, 16].map((from) => hebrewLetters.slice(from, from + 8).join("  ")).join("\n");

/**
 * Numbering starts at 8.3.6 because these blocks follow others in the same section. The letters
 * block passes one string for both languages, as there is nothing to translate. The letter order
 * starts with the Fool at 0, so the Emperor at 4 takes the fifth letter and the Star at 17 the
 * eighteenth; the exchange credited to Crowley is told in the closing quote but not applied to the
 * list. The three levels cover cards 1–3, 4–9 and 10–21, which makes 21, and the Fool is the
 * disputed twenty-second.
 */
export const correspondences: readonly CultureBlock[] = [
  h("8.3.6", "元素乘数字", "Element times number"),
  p(
    "小牌不必一张张背。记住四种花色、十个阶段，就能**现推**出四十张的大意：",
    "Nobody has to learn the number cards one by one. Four suits and ten stages are enough to **work out** all forty:",
  ),
  pre("花色 × 数字 = 这张牌的大意", "suit × number = what the card is about"),
  quote(
    p(
      "**宝剑五**：思考与冲突，乘上动荡，就是吵赢了架却输了人。**星币三**：工作，乘上生长，就是几个人合作，手艺得到认可。",
      "**Five of Swords:** conflict times upset, an argument won and a friend lost. **Three of Pentacles:** work times growth, a craft that earns respect among people who build together.",
    ),
  ),
  p(
    "大牌后半段，有些现代作者借**炼金术**的三步来讲。这是后来的比方，十五世纪的画师没有留下这层意思：",
    "For the later trumps, some modern authors borrow the three steps of **alchemy**. It is a comparison made long afterward; the painters of the fifteenth century left no sign of it:",
  ),
  table(
    ["阶段 | 牌 | 炼金的过程 | 颜色", "Stage | Cards | In alchemy | Color"],
    [
      "**黑化** | 13 死神、15 恶魔、16 高塔 | 旧的形体分解 | 黑",
      "**Blackening** | 13 Death, 15 The Devil, 16 The Tower | The old form breaks down | Black",
    ],
    [
      "**白化** | 17 星星、18 月亮 | 洗净，沉淀 | 白",
      "**Whitening** | 17 The Star, 18 The Moon | Washing and settling | White",
    ],
    [
      "**红化** | 19 太阳、20 审判、21 世界 | 合成新的整体 | 红",
      "**Reddening** | 19 The Sun, 20 Judgement, 21 The World | A new whole comes together | Red",
    ],
  ),

  h("8.3.7", "希伯来字母与卡巴拉", "Hebrew letters and the Kabbalah"),
  p(
    "大牌二十二张，希伯来字母二十二个，卡巴拉的**生命之树**上连接十个圆的路径也是二十二条。三个二十二碰在一起，十九世纪的神秘学者认定不是偶然。史料里没有证据：早期的牌出自意大利基督徒的宫廷，看不出与希伯来字母有关。",
    "There are twenty-two trumps, twenty-two Hebrew letters, and twenty-two paths between the ten spheres of the Kabbalists' **Tree of Life**. To the occultists of the nineteenth century this could be no accident. The record offers no support: the early cards were made for Christian courts in Italy, and nothing on them points to Hebrew.",
  ),
  p("字母按顺序配给 0 到 21 号牌：", "In order, the letters go to cards 0 to 21:"),
  pre(letters, letters),
  p(
    "照这样排，路径自上而下，大致落在树的**三层**：",
    "Laid out this way, the paths run down the tree through roughly **three levels**:",
  ),
  table(
    ["层次 | 名称 | 含义 | 大牌", "Level | Name | Meaning | Major Arcana"],
    [
      "神性 | 至上三角 | 万物的源头 | 1—3；愚者归不归这里，各派说法不同",
      "Divine | The supernal triad | The source of things | 1–3; whether the Fool belongs here is disputed",
    ],
    ["心理 | 伦理三角 | 品格与选择 | 4—9", "Psychological | The ethical triad | Character and choice | 4–9"],
    [
      "行动 | 下层各圆 | 在世间经历、成形 | 10—21",
      "Action | The lower spheres | Experience, taking shape in the world | 10–21",
    ],
  ),
  quote(
    p(
      "各派的对应并不一致。最出名的一处，是克劳利把**皇帝与星星的字母对调**。莱维更早，他从魔术师排起，把愚者放在倒数第二。选一套用下去，说明是哪一套，就够了。",
      "The schools don't agree. Best known is Crowley's **exchange of the letters of the Emperor and the Star**. Lévi, before him, had begun with the Magician and put the Fool next to last. Choose one system, say which, and stay with it.",
    ),
  ),
];
