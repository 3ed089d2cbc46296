import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

export const workedExample: readonly CultureBlock[] = [
  h("4.5.5", "从头排一卦", "One hexagram from start to finish"),
  quote(
    p(
      "**题目**：子月甲子日，有人问一笔钱能不能到手，摇得**天地否**，初爻发动。",
      "**The case:** in the month of Zi, on a Jia-Zi day, somebody asks whether a sum of money will come in. The coins give **heaven over earth**, *Standstill* (Pi), with the first line moving.",
    ),
  ),
  p("**一、定卦宫**", "**1. The palace**"),
  p(
    "否卦在乾宫，三世卦，五行属**金**。",
    "*Standstill* is the third generation of the Qian palace. Its element is **Metal**.",
  ),
  p("**二、纳甲**", "**2. Najia**"),
  p("下卦坤取前三爻，上卦乾取后三爻：", "Kun below gives its first three lines, Qian above its last three:"),
  table(
    ["爻位 | 取自 | 干支", "Line | Taken from | Stem-branch"],
    ["上爻 | 乾卦上爻 | 壬戌", "Top | Qian, top line | Ren-Xu"],
    ["五爻 | 乾卦五爻 | 壬申", "Fifth | Qian, fifth line | Ren-Shen"],
    ["四爻 | 乾卦四爻 | 壬午", "Fourth | Qian, fourth line | Ren-Wu"],
    ["三爻 | 坤卦三爻 | 乙卯", "Third | Kun, third line | Yi-Mao"],
    ["二爻 | 坤卦二爻 | 乙巳", "Second | Kun, second line | Yi-Si"],
    ["初爻 | 坤卦初爻 | 乙未", "First | Kun, first line | Yi-Wei"],
  ),
  p("**三、安世应**", "**3. Self and response**"),
  p(
    "三世卦，世在三爻，应在上爻。",
    "A third-generation hexagram has its self on the third line and its response on the top one.",
  ),
  p("**四、定六亲**", "**4. The six relations**"),
  table(
    ["爻位 | 干支 | 五行 | 与金的关系 | 六亲", "Line | Stem-branch | Element | To Metal | Relation"],
    ["上爻 | 壬戌 | 土 | 生金 | 父母（应）", "Top | Ren-Xu | Earth | Generates it | Parents (response)"],
    ["五爻 | 壬申 | 金 | 相同 | 兄弟", "Fifth | Ren-Shen | Metal | The same | Siblings"],
    ["四爻 | 壬午 | 火 | 克金 | 官鬼", "Fourth | Ren-Wu | Fire | Controls it | Officials"],
    ["三爻 | 乙卯 | 木 | 金所克 | 妻财（世）", "Third | Yi-Mao | Wood | Controlled by it | Wealth (self)"],
    ["二爻 | 乙巳 | 火 | 克金 | 官鬼", "Second | Yi-Si | Fire | Controls it | Officials"],
    ["初爻 | 乙未 | 土 | 生金 | 父母（动）", "First | Yi-Wei | Earth | Generates it | Parents (moving)"],
  ),
  p("**五、配六神**（甲日从青龙起）", "**5. The six spirits**, from the Azure Dragon on a Jia day"),
  table(
    ["爻位 | 六神 | 六亲 | 干支", "Line | Spirit | Relation | Stem-branch"],
    ["上爻 | 玄武 | 父母 | 壬戌", "Top | Dark Warrior | Parents | Ren-Xu"],
    ["五爻 | 白虎 | 兄弟 | 壬申", "Fifth | White Tiger | Siblings | Ren-Shen"],
    ["四爻 | 螣蛇 | 官鬼 | 壬午", "Fourth | Flying Serpent | Officials | Ren-Wu"],
    ["三爻 | 勾陈 | 妻财 | 乙卯", "Third | Hooked Earth | Wealth | Yi-Mao"],
    ["二爻 | 朱雀 | 官鬼 | 乙巳", "Second | Vermilion Bird | Officials | Yi-Si"],
    ["初爻 | 青龙 | 父母 | 乙未", "First | Azure Dragon | Parents | Yi-Wei"],
  ),
  p("**六、断卦**", "**6. The reading**"),
  ul(
    [
      "**用神**：问财看妻财，即三爻卯木。它正在世爻上，钱离问的人不远。",
      "**Focus line:** money is Wealth, so the third line, Mao Wood. It is also the self line, which puts the money close to whoever asks.",
    ],
    [
      "**月日**：都是子水，水生木，用神旺。子与卯又相刑，到手之前要费些周折。",
      "**Month and day:** both are Zi, Water, and Water feeds Wood, so the line is strong. Zi and Mao also punish each other: some friction on the way.",
    ],
    [
      "**动爻**：初爻未土是仇神，生得动五爻的忌神申金。好在申金在子月不当令，又没有发动，伤不到卯木。",
      "**Moving line:** the first, Wei Earth, is the foe. It feeds the bane, Shen Metal on the fifth line. But Metal is out of season in this month, and at rest.",
    ],
    [
      "**应爻**：甲子旬中戌、亥落空，应爻戌土得不到月日帮扶，是真空。付钱的一方眼下还没有准话。",
      "**Response line:** in the decade of Jia-Zi, Xu and Hai are void, and nothing supports Xu Earth here. The side that is to pay hasn't committed itself.",
    ],
    [
      "**变卦**：初爻变阳，得天雷无妄。否是六合卦，无妄是六冲卦，先谈拢，后松动，说好的事宜早落在纸上。",
      "**Changed hexagram:** the first line turns yang and gives *Without Pretense* (Wuwang). A combination becomes a clash: what has been agreed may loosen, so put it in writing early.",
    ],
    [
      "**应期**：用神静而旺，等卯日或酉日。最近的是三天后的丁卯，其次是九天后的癸酉……",
      "**Timing:** the focus line is strong and at rest, so its days are Mao and You. The nearest are Ding-Mao, three days on, and Gui-You, nine days on …",
    ],
  ),
  quote(
    p(
      "这个例子演示方法，不是预测。铜钱落下的样子与对方付不付款之间，没有已知的因果。它能做的，是让人把自己、对方、时机和变数逐一想过。",
      "This example shows a method; it predicts nothing. No known cause connects the fall of three coins with somebody's payment. What the procedure can do is make a person think in turn about themselves, the other side, the timing and what may change.",
    ),
  ),
];
