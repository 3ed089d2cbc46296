/*
 * Explains how a hexagram is obtained: by three coins, by the clock, by yarrow stalks or by spoken
 * numbers. The coin method comes first and in full, because its table fixes the convention that
 * the text says the app's own coin cast follows. The other methods are set against it, by their
 * arithmetic or by their odds. One numbered heading covers the whole run. The headings below it
 * have an empty number, so no pointer can lead to them.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * In the coin table an odd count of inscribed sides is yang and an even one yin, while the
 * extremes 3 and 0 move. Each extreme has one chance in eight, the two in sixteen quoted under
 * yarrow. Counting blanks turns n into 3 − n, which reverses the table. In the clock example 15
 * leaves 7, Gen; 24 leaves 0 by eight, read as 8, Kun, and 0 by six, read as 6, the top line. Gen
 * over Kun is Bo. If one number changes, redo the sums in both languages.
 */
export const castingMethods: readonly CultureBlock[] = [
  h("4.5.1", "起卦", "Casting"),
  h("", "三枚铜钱摇卦", "Shaking three coins"),
  p(
    "**三枚铜钱**：大小一样就行。合在掌心，心里只想一件事，摇匀了掷下。",
    "**Three coins** of the same kind will do. Hold them in cupped hands, keep one question in mind, shake and let them fall.",
  ),
  p("**先说定两件事**：", "**Two things are settled first:**"),
  ul(
    [
      "**看哪一面**：这里数有字的一面。用现代硬币也可以，先认定哪一面算“字”。",
      "**Which side counts.** Here it is the side with the writing. With modern coins, simply decide which side that is.",
    ],
    [
      "**掷六次**：第一次得初爻，依次往上记，第六次得上爻。",
      "**Six throws.** The first gives the bottom line, the sixth the top.",
    ],
  ),
  p(
    "**数字面，得一爻**。表中的旧称很有年头，唐初贾公彦为《仪礼》作疏时已经在用：",
    "**Count the inscribed sides** and note the line. The old names really are old: Jia Gongyan uses them in a commentary of the seventh century.",
  ),
  table(
    ["字面 | 结果 | 爻性 | 旧称 | 记号", "Inscribed | Result | Nature | Old name | Mark"],
    ["3 | 老阳 | 阳，将变为阴 | 重 | ○", "3 | Old yang | Yang, about to turn yin | *Chong*, doubled | ○"],
    ["2 | 少阴 | 阴，不变 | 拆 | ⚋", "2 | Young yin | Yin, at rest | *Chai*, split | ⚋"],
    ["1 | 少阳 | 阳，不变 | 单 | ⚊", "1 | Young yang | Yang, at rest | *Dan*, single | ⚊"],
    ["0 | 老阴 | 阴，将变为阳 | 交 | ✕", "0 | Old yin | Yin, about to turn yang | *Jiao*, crossed | ✕"],
  ),
  quote(
    p(
      "老阳、老阴是动爻，“老”是走到了头，该变了。把动爻换成相反的爻，就得到变卦；六爻都不动，只看本卦。",
      "Old lines are moving lines: they have gone as far as they can and are about to change. Turn each into its opposite and you have the changed hexagram. If nothing moves, there is only the one you cast.",
    ),
  ),
  p(
    "《增删卜易》等书数的是**背面**，三背为重，三字为交，与上表相反。两套都通行，选定一套就不要中途换。应用里的摇卦依上表计算。",
    "Some classics count the **blank side**, so that three blanks make old yang and the table is reversed. Both conventions are in use; what matters is to keep to one. The coin cast in this app follows the table.",
  ),
  h("", "梅花易数：按时间起卦", "Plum blossom: casting by the clock"),
  p(
    "梅花易数不用铜钱，用**先天数**：乾一、兑二、离三、震四、巽五、坎六、艮七、坤八。年支和时支也化作数字，子为一，亥为十二。",
    "The plum-blossom method needs no coins. It turns the moment into **Earlier Heaven numbers**, Qian 1 to Kun 8. The branches of year and hour count too, from Zi as 1 to Hai as 12.",
  ),
  p(
    "**三次求余**：年支、农历月、日相加，除以八，余数是上卦；再加时支，除以八，余数是下卦；同一个和除以六，余数是动爻。",
    "**Three remainders** do the rest. Add year branch, lunar month and day and divide by eight: the remainder is the upper trigram. Add the hour branch and divide by eight again for the lower one. Divide that same sum by six for the moving line.",
  ),
  p(
    "**余数为零**：除以八时当作八，除以六时当作六。例如午年三月初五申时：7＋3＋5＝15，余 7，上卦艮；加申时 9 得 24，余 0，下卦坤；24 除以 6 也余 0，上爻动。得山地剥。",
    "**A remainder of zero** counts as eight when you divide by eight, and as six when you divide by six. Take a year of Wu, third month, fifth day, hour of Shen: 7 + 3 + 5 = 15 leaves 7, so Gen is above. With 9 for the hour it is 24, which leaves 0, so Kun is below; and by six it leaves 0 again, so the top line moves. The hexagram is *Peeling Away* (Bo).",
  ),
  quote(
    p(
      "梅花易数自成一家，看体卦与用卦的生克，一般不装纳甲。不要把它的规则与六爻混着用。",
      "This is a system of its own. It weighs one trigram against the other and normally does without stems and branches, so its rules and those of six-line reading shouldn't be mixed.",
    ),
  ),
  h("", "大衍筮法：蓍草起卦", "The yarrow-stalk method"),
  p(
    "蓍草数一卦要十八变，慢得多，**机会也不同**：铜钱得老阳、老阴各占十六分之二，蓍草得老阳占十六分之三，老阴只有十六分之一。",
    "Eighteen counts for one hexagram take a good deal longer, and **the odds are different**. Coins give old yang and old yin two chances in sixteen each. With yarrow, old yang has three and old yin only one.",
  ),
  h(
    "",
    "数字、报数与时刻：不用铜钱也不用蓍草的几种变体",
    "Numbers, spoken numbers and clock time: variants without coins or stalks",
  ),
  p(
    "报两个数，各除以八，余数定上卦与下卦；两数之和除以六，余数定动爻。也有人直接取钟点的时与分。",
    "Say two numbers. Divided by eight, they leave the upper and the lower trigram; their sum divided by six leaves the moving line. Some people simply take the hour and minute from a clock.",
  ),
];
