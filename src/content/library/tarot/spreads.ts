/*
 * Builds the blocks of one numbered part about ways of laying out cards, once, when the module
 * loads. Each drawing is a list of lines that draw joins with line breaks and pre then keeps as
 * typed, so every space in the strings counts. Text goes to the helpers as a Chinese string
 * followed by its English one, and the order of the calls in the array is the order of the blocks.
 * Three cards in a row and the cross are kept as constants because more than one drawing uses
 * them.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, pre, quote, table } from "#/content/library/write";

// Of plain letters: drawn lines and corners are as wide as two of them in some fonts, and cards would shift.
const draw = (...lines: string[]) => lines.join("\n");
/**
 * The cards start at columns 0, 9 and 18, and all three lines are 23 characters long. Callers
 * spread these lines into draw and add a caption as the fourth line, so the captions are spaced to
 * these columns. A Chinese character is counted as two columns: 过去 fills 1 to 4, 现在 10 to 13 and
 * 未来 19 to 22. Moving a card means spacing each caption again, in both languages.
 */
const three = ["+---+    +---+    +---+", "| 1 |    | 2 |    | 3 |", "+---+    +---+    +---+"];

/**
 * Holds numbers and no words, so the same string serves as the Chinese and the English drawing.
 * Characters can't lie on top of each other, so the second card, laid across the first, shares a
 * wider box marked 1+2. That box fills columns 8 to 14 and cards 5 and 3 fill 9 to 13, which puts
 * all three on the center column 11. The numbers are the places listed in the table after the
 * drawing, and the advice on reading order names them too, so renumbering a card touches all
 * three.
 */
const cross = draw(
  "         +---+",
  "         | 5 |",
  "         +---+",
  "+---+   +-----+   +---+   +----+",
  "| 4 |   | 1+2 |   | 6 |   | 10 |",
  "+---+   +-----+   +---+   +----+",
  "         +---+",
  "         | 3 |",
  "         +---+",
  "               +---+ +---+ +---+",
  "               | 7 | | 8 | | 9 |",
  "               +---+ +---+ +---+",
);

/**
 * The array has no section number or title around it; its place is given by the number in the
 * first heading. In a table the first pair is the head, and each string is cut at its bars: "10 |
 * **The outcome:** if things go on like this" becomes the cells "10" and "**The outcome:** if
 * things go on like this". A bar inside a cell would therefore open another column. In the drawing
 * for two people "\\" is a single backslash on the page, so that line looks one character longer
 * here than it is.
 */
export const spreads: readonly CultureBlock[] = [
  h("8.4.4", "常用牌阵", "Common spreads"),

  h("", "每日一张", "One card for the day"),
  pre(
    draw("+---+", "| 1 |  今天留意什么", "+---+"),
    draw("+---+", "| 1 |  What to watch for today", "+---+"),
  ),
  p(
    "早上抽一张，写一句话；晚上回来看，那句话在哪里用上了。坚持一个月，比背一本书认得牢。",
    "Draw it in the morning and write a line about it. In the evening, see where the line came in. A month of this teaches more than a manual.",
  ),

  h("", "三张牌", "Three cards"),
  p("**时间线**，看一件事怎样走到今天：", "**A timeline,** for how something came to where it is:"),
  pre(draw(...three, " 过去     现在     未来"), draw(...three, " Past   Present   Future")),
  p("**情势分析**，适合手上正有难题的时候：", "**An analysis,** for a problem on your desk:"),
  pre(draw(...three, " 处境     行动     结果"), draw(...three, "Issue   Action   Outcome")),
  p(
    "**二选一**，上面两条路，下面是此刻的自己：",
    "**A choice:** two roads above, and below them where you are now:",
  ),
  pre(
    draw(
      "+---+    +---+",
      "| 1 |    | 2 |",
      "+---+    +---+",
      " 甲路     乙路",
      "    +---+",
      "    | 3 |",
      "    +---+",
      "     眼下",
    ),
    draw(
      "+---+    +---+",
      "| 1 |    | 2 |",
      "+---+    +---+",
      "Road A   Road B",
      "    +---+",
      "    | 3 |",
      "    +---+",
      "     Now",
    ),
  ),

  h("", "凯尔特十字", "The Celtic Cross"),
  p(
    "韦特 1910 年把它印进手册，称作“古老的凯尔特方法”。同凯尔特人有什么关系，他没有交代，也没有人查到。第二张**横压在第一张上**：",
    "Waite printed it in his handbook of 1910 as “an ancient Celtic method.” What it has to do with the Celts he didn't say, and nobody has found out. The second card is **laid across the first**:",
  ),
  pre(cross, cross),
  table(
    ["位置 | 含义", "Place | Meaning"],
    ["1 | **现状**：事情的中心", "1 | **The present:** the heart of the matter"],
    ["2 | **关口**：横在面前的东西", "2 | **The crossing:** what lies across the way"],
    ["3 | **根基**：底下的缘由", "3 | **The root:** what it grew from"],
    ["4 | **过去**：刚刚走过的", "4 | **The past:** what has just gone by"],
    ["5 | **头顶**：心里一直想着的", "5 | **The crown:** what is on your mind"],
    ["6 | **近前**：接下来几周", "6 | **What comes next:** the coming weeks"],
    ["7 | **自己**：你在其中的姿态", "7 | **Yourself:** where you stand in it"],
    ["8 | **身边**：别人与环境", "8 | **Around you:** people and circumstances"],
    ["9 | **盼与怕**：常常是同一件", "9 | **Hopes and fears:** often the same thing"],
    ["10 | **走向**：照这样下去", "10 | **The outcome:** if things go on like this"],
  ),
  p(
    "先读 1 到 6，把事情讲成一段话；再用 7 到 9 作背景，最后才看 10。也有人把后四张竖着排在右边，读法一样。",
    "Read 1 to 6 first and tell them as one story. Then take 7 to 9 as the background, and only then look at 10. Some lay the last four in a column at the right. They are read the same way.",
  ),

  h("", "两个人的关系", "Two people"),
  pre(
    draw(
      "+---+      +---+",
      "| 2 |      | 3 |",
      "+---+      +---+",
      " 对方       往后",
      "     \\    /",
      "     +---+",
      "     | 1 |",
      "     +---+",
      "  眼下的关系",
    ),
    draw(
      " +---+      +---+",
      " | 2 |      | 3 |",
      " +---+      +---+",
      "Partner     Future",
      "      \\    /",
      "      +---+",
      "      | 1 |",
      "      +---+",
      "The two of us now",
    ),
  ),
  quote(
    p(
      "“对方”那一张，读的是**你眼里的对方**。别用它指认第三个人，别用它查忠诚，也别断言会合会分。可以问：我们最近在哪里走岔了？有什么话，我还没说？",
      "The partner's card shows **the partner as you see them**. Don't use it to name a third person, to test loyalty or to announce how things will end. Ask instead: where did we lose step lately? What haven't I said?",
    ),
  ),

  h("", "其他牌阵", "Other spreads"),
  table(
    ["牌阵 | 张数 | 用处", "Spread | Cards | Good for"],
    [
      "两条路 | 5 | 每条路各看两步，一张看自己",
      "Two roads | 5 | Two steps along each road, and one card for you",
    ],
    ["本月 | 4 | 一周一张", "The month | 4 | A card a week"],
    [
      "七个能量中心 | 7 | 借印度的脉轮，从头到脚问一遍自己",
      "Seven energy centers | 7 | The chakras, borrowed from India, as a check from head to foot",
    ],
    [
      "生命之树 | 10 | 照卡巴拉的十个圆摆，慢慢看一件大事",
      "The Tree of Life | 10 | Ten spheres, for one large subject and a free evening",
    ],
    [
      "一年之轮 | 12 或 13 | 一月一张，第十三张看全年",
      "The year's wheel | 12 or 13 | A card a month, and a thirteenth for the whole",
    ],
  ),
];
