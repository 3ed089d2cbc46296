/*
 * Walks through one reading from the question to an answer, as a list of blocks built when the
 * module loads. The cards named in the first quote feed all that follows: a table gives their
 * meanings, lists place and compare them, and the closing quotes return to the question. It
 * exports bare blocks whose first heading carries the number, with no section object around them.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * The steps are numbered by hand in bold paragraphs, and they follow the five layers of the
 * summary: card, place, neighbors, pattern, question. The fourth step counts what the three cards
 * show. Pentacles and Wands give earth and fire, the Hermit is the one major card of three and the
 * only one reversed, and the Page is the one court card. Exchanging a card or turning it around
 * therefore changes the table, the lists and the answer, not just the line that names it.
 */
export const workedExample: readonly CultureBlock[] = [
  h("8.4.6", "从头读一次三张牌", "Three cards, read from start to finish"),
  quote(
    p(
      "**问题**：“在这家公司五年了，想换个方向。我现在该留意什么？”**抽到**：星币八、隐者（逆位）、权杖侍从。",
      "**The question:** “After five years in this company I'd like to do something else. What should I pay attention to now?” **The cards:** Eight of Pentacles, the Hermit (reversed), Page of Wands.",
    ),
  ),
  p("**一、先看牌本身**", "**1. The cards alone**"),
  table(
    ["位置 | 牌 | 核心意思", "Place | Card | Core meaning"],
    ["过去 | 星币八 | 埋头练手艺", "Past | Eight of Pentacles | Patient practice of a craft"],
    ["现在 | 隐者（逆位） | 一个人想得太久", "Present | The Hermit, reversed | Brooding alone for too long"],
    ["未来 | 权杖侍从 | 新念头，跃跃欲试", "Future | Page of Wands | A new idea, eager to be tried"],
  ),
  p("**二、放进位置**", "**2. In their places**"),
  ul(
    [
      "**过去**：五年没有白过，本事是一锤一锤敲出来的",
      "**Past:** the five years weren't wasted; a skill was hammered out, stroke by stroke",
    ],
    [
      "**现在**：换方向的事翻来覆去想了很久，没同人商量过",
      "**Present:** the plan has been turned over many times and never shown to anybody",
    ],
    [
      "**未来**：不必一步到位，先当一回新手",
      "**Future:** no need to arrive at once; first comes being a beginner again",
    ],
  ),
  p("**三、牌与牌之间**", "**3. Between the cards**"),
  ul(
    [
      "三幅画里都只有**一个人**：工匠、老人、青年，谁也没有同伴",
      "Each of the three pictures shows **one person alone**: a craftsman, an old man, a youth",
    ],
    [
      "老人手里的灯，照的是自己脚下；青年抬头看着杖上的新芽。从一张到下一张，视线抬了起来",
      "The old man looks down by the light of his lamp. The youth looks up at the new leaves on his staff. From one card to the next, the gaze is lifted",
    ],
  ),
  p("**四、看全局**", "**4. The pattern**"),
  ul(
    [
      "**元素**：有土有火，没有水和风，少的是感受和交谈",
      "**Elements:** earth and fire, no water or air. What is missing is feeling and talk",
    ],
    [
      "**大牌**：三张里一张，正落在“现在”，这一步分量最重",
      "**Major Arcana:** one in three, and it lies on the present, which carries the most weight",
    ],
    [
      "**正逆**：两正一逆，卡住的只有中间",
      "**Orientation:** two upright, one reversed. Only the middle is stuck",
    ],
    [
      "**宫廷牌**：一张侍从，以学徒的身份入场",
      "**Court cards:** one Page, so the way in is as an apprentice",
    ],
  ),
  p("**五、回到问题**", "**5. Back to the question**"),
  quote(
    p(
      "该留意的，是自己想了太久却没有说出口。手艺够用，念头也有。这周先约两个做过那一行的人吃顿饭，再拿一个周末做件小东西试试。",
      "What needs attention is how long this has been thought and never said. The skill is there, and so is the idea. This week, invite two people who know that line of work to lunch. Then take a weekend and make one small thing.",
    ),
  ),
  quote(
    p(
      "⚠️ 这里练的是读法，**不是谁换工作的预言**。换三张别的牌，同一个人也能说出一番有用的话，因为说话的是他自己。",
      "⚠️ This was practice in reading, **not a forecast of anybody's career**. Three other cards might have led the same person to something just as useful, since the thoughts are their own.",
    ),
  ),
];
